// How every block breaks, and the plain ones that do nothing but that

#include "game/level_objects/blocks.h"

#include <algorithm>
#include <string_view>

#include "game/combat/projectiles.h"
#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/corpse.h"
#include "game/enemies/framework/explosives.h"
#include "game/level_objects/breaking.h"
#include "game/level_objects/sounds.h"
#include "game/player/obj_player.h"
#include "game/presentation/pop_ups.h"
#include "game/progression/toppins.h"
#include "runtime/random.h"

using enum Character;
using enum actor_state;

namespace {

constexpr int cell = 32;

// Time is in frames, added to both the heat and the combo; points are those before heat is
// reckoned in.
struct Pay {
    double time, points;
    int across;  // to its middle, where the number rises
};
constexpr Pay small_pay{10, 10, 16}, big_pay{60, 100, 32};

}  // namespace

void Block::room_start() {
    // Comes through destroyed() as well, which finds the block in the list and stays silent: no
    // pieces, noise or points on a second visit.
    if (remembers(global.saveroom, *this)) instance_destroy(*this);
}

// The list decides whether this is the first time. Kinds that add to this method call it through
// their parent; what they do outside it happens on each visit, what they do in broken() just once.
void Block::destroyed() {
    if (remembers(global.saveroom, *this)) return;
    broken();
    global.saveroom.push_back(id());
}

void Block::broken() {
    const Box box = bbox();
    // Counts the block's area in cells of 32 by 32, and at least one for smaller blocks. A block
    // of 32 by 32 throws 2 pieces and 1 puff; one of 64 by 64 has 4 cells and gives 8 pieces and 3
    // puffs.
    const int cells = std::max(1, box.width() * box.height() / (cell * cell));
    throw_debris(*this, {spr_destroyabledebris, 2 * cells, true});
    leave_smoke(*this, cells > 1 ? 3 : 1);
    remove_decorations(*this);
    play_break_sound();
}

// What the files of blocks share

Point middle_of(const Instance& block) {
    const Box box = block.bbox();
    return {(box.left + box.right) / 2.0, (box.top + box.bottom) / 2.0};
}

void throw_debris(const Instance& block, const Pieces& pieces) {
    const Box box = block.bbox();
    for (int piece = 0; piece < pieces.count; ++piece)
        fling_debris(random_range(box.left, box.right), random_range(box.top, box.bottom), pieces.sprite,
                     pieces.animated);
}

// All pieces start from the middle, while throw_debris scatters them over the whole block.
void drop_debris(const Instance& block, int count, Sprite sprite) {
    const Point middle = middle_of(block);
    for (; count > 0; --count) create_debris(middle.x, middle.y, sprite);
}

void leave_smoke(const Instance& block, int puffs, Sprite smoke) {
    const Box box = block.bbox();
    for (; puffs > 0; --puffs)
        instance_create<obj_parryeffect>(random_range(box.left, box.right), random_range(box.top, box.bottom))
            .sprite_index = smoke;
}

void remove_decorations(const Instance& block) {
    const Box box = block.bbox();
    // Asks once for each cell that the block covers, so 64 by 64 pixels take four calls.
    for (int y = box.top; y < box.bottom; y += cell)
        for (int x = box.left; x < box.right; x += cell) remove_decoration(x, y);
}

obj_sausageman_dead& fly_off(const Instance& block, Sprite remains) {
    const Point middle = middle_of(block);
    auto& body = instance_create<obj_sausageman_dead>(middle.x, middle.y);
    body.sprite_index = remains;
    // Takes the block's width but keeps the side the body faces, hence the multiplication and the
    // absolute value. The height is copied with its sign, so a block hung upside down leaves an
    // upside-down body.
    body.image_xscale *= std::abs(block.image_xscale);
    body.image_yscale = double(block.image_yscale);
    return body;
}

void remove_edited_decoration(const Instance& block) {
    if (room::current() == custom_lvl_room) remove_decoration(block.x, block.y);
}

void play_break_sound() {
    // Stopping both first keeps one noise when many blocks break in the same frame, instead of a
    // pile of them. Use add_break_sound where the noise should join what is already playing.
    audio::stop(sfx_breakblock1);
    audio::stop(sfx_breakblock2);
    add_break_sound();
}

void add_break_sound() { scr_soundeffect(sfx_breakblock1, sfx_breakblock2); }

void show_any_frame(Instance& block) {
    // With one image or none the upper bound is 0, never negative.
    block.image_index = random_range(0, std::max(0, block.image_number() - 1));
}

void pay_for(const Instance& block, double points, double time, double across) {
    gain_time(time);
    const double paid = heat_calculate(points);
    global.collect += paid;
    // The number on screen drops the fraction that the score keeps: 12.5 points show as 12.
    instance_create<obj_smallnumber>(block.x + across, block.y).number = std::to_string(int(paid));
}

void gain_time(double frames) {
    // Heat and combo gain the same time, and neither goes beyond full_time or below 0.
    for (double* time : {&global.heattime, &global.combotime})
        *time = std::clamp(*time + frames, 0.0, full_time);
}

bool beside(const Instance& block, const Instance& other) {
    // Solid blocks touch without overlapping, so the box is shifted one pixel to either side to
    // find a neighbour.
    return overlap(block.bbox_at(block.x + 1, block.y), other.bbox()) ||
           overlap(block.bbox_at(block.x - 1, block.y), other.bbox());
}

bool next_to(const Instance& block, const Instance& other) {
    return beside(block, other) || overlap(block.bbox_at(block.x, block.y + 1), other.bbox()) ||
           overlap(block.bbox_at(block.x, block.y - 1), other.bbox());
}

// In these three states a touch isn't the player's own doing, or he is frozen in place, and the
// block stays.
bool breaks_by_touch(const obj_player& player) { return !is_any(player.state, hitstop, grabbed, hit); }
bool rolls_on_a_ride(const obj_player& player) { return is_any(player.state, trashroll, ratmounttumble); }

namespace {

const OnTouch<obj_destructibles, obj_player> broken_by_player([](obj_destructibles& block,
                                                                 obj_player& player) {
    if (breaks_by_touch(player)) instance_destroy(block);
});
const BrokenBy<obj_destructibles, obj_bombexplosion, obj_canonexplosion, obj_playerexplosion,
               obj_toppinwarriorattack>
    blown_up;

}  // namespace

// Replaces the usual pieces and smoke with one body that flies off, so the decorations and the
// noise have to be seen to here.
void obj_rozudevdestroyable::broken() {
    fly_off(*this, spr_bigdoughblockdead);
    remove_decorations(*this);
    play_break_sound();
}

void obj_destroyable::create() { show_any_frame(*this); }

void obj_destroyable::destroyed() {
    parent::destroyed();
    // Outside broken(), so the decoration goes again on a later visit, when the block is removed
    // in silence.
    remove_edited_decoration(*this);
}

// Score blocks

namespace {

SPRITE(spr_pizzablockdead);
SPRITE(spr_bigpizzablockdead);
SPRITE(spr_destroyable2N);
SPRITE(spr_bigbreakablehalloween_0);
SPRITE(spr_pizzablockdeadN);
SPRITE(spr_bigpizzablockdeadN);
SPRITE(spr_destroyable2Q);
SPRITE(spr_bigbreakablevarn_0);
SPRITE(spr_pizzablockdeadQ);
SPRITE(spr_bigpizzablockdeadQ);
SPRITE(spr_destroyable2V);
SPRITE(spr_bigbreakableV_0);
SPRITE(spr_pizzablockdeadV);
SPRITE(spr_bigpizzablockdeadV);
SPRITE(spr_destroyable2W1);
SPRITE(spr_destroyable2W2);
SPRITE(spr_bigbreakableW1);
SPRITE(spr_bigbreakableW2);
SPRITE(spr_deadjohnsmokeW);
SPRITE(spr_destroyabledebrisW);
SPRITE(spr_smallbreak2TF);
SPRITE(spr_bigbreakableTF);
SPRITE(spr_deadjohnsmokeTF);
SPRITE(spr_smallbreakdebrisTF);
SPRITE(spr_bigbreakdebrisTF);

// An empty or_else means a single look. An empty bursts means that smoke and pieces are used
// instead of one animation.
struct Wrapping {
    Sprite whole, or_else;  // one of two, if there are two
    Sprite bursts;          // one animation, or smoke and pieces
    Pieces pieces = {};
};
struct Taste {
    Character character;
    Wrapping small, big;
    Sprite smoke = {};
};
constexpr Taste tastes[] = {
    {P, {spr_destroyable2, {}, spr_pizzablockdead}, {spr_bigbreakable, {}, spr_bigpizzablockdead}},
    {N,
     {spr_destroyable2N, {}, spr_pizzablockdeadN},
     {spr_bigbreakablehalloween_0, {}, spr_bigpizzablockdeadN}},
    {Q, {spr_destroyable2Q, {}, spr_pizzablockdeadQ}, {spr_bigbreakablevarn_0, {}, spr_bigpizzablockdeadQ}},
    {V, {spr_destroyable2V, {}, spr_pizzablockdeadV}, {spr_bigbreakableV_0, {}, spr_bigpizzablockdeadV}},
    {W,
     {spr_destroyable2W1, spr_destroyable2W2, {}, {spr_destroyabledebrisW, 2, true}},
     {spr_bigbreakableW1, spr_bigbreakableW2, {}, {spr_destroyabledebrisW, 8, true}},
     spr_deadjohnsmokeW},
    {TF,
     {spr_smallbreak2TF, {}, {}, {spr_smallbreakdebrisTF, 5}},
     {spr_bigbreakableTF, {}, {}, {spr_bigbreakdebrisTF, 8}},
     spr_deadjohnsmokeTF},
};

// Gives nullptr for a character without a row, so callers have to check. N_POGO shares the row of
// N.
const Taste* taste_of(Character character) {
    if (character == N_POGO) character = N;
    const Taste* taste = std::ranges::find(tastes, character, &Taste::character);
    return taste == std::end(tastes) ? nullptr : taste;
}

// Q, V, W and TF bring their own look in any case. The others do so only with israrivid set and
// otherwise get N's, so P without it sees the blocks of N.
const Taste* taste_of(const obj_player& leader) {
    if (is_any(leader.character, Q, V, W, TF)) return taste_of(leader.character);
    return leader.israrivid ? taste_of(leader.character) : taste_of(N);
}

}  // namespace

void ScoreBlock::create() {
    // Without a taste the block keeps the sprite from its constructor.
    if (const Taste* taste = taste_of(player1())) {
        const Wrapping& look = big ? taste->big : taste->small;
        sprite_index = look.or_else ? choose(look.whole, look.or_else) : look.whole;
    }
    // Small blocks start on a random frame so that rows of them don't move in step; big ones start
    // together.
    if (!big) show_any_frame(*this);
}

void ScoreBlock::room_start() {
    // Works together with destroyed(): the block goes from the room, but is neither paid for nor
    // put in the list, so it is there again once the challenge is off.
    if (global.varnchallenge) return instance_destroy(*this);
    parent::room_start();
}

void ScoreBlock::destroyed() {
    if (!global.varnchallenge) parent::destroyed();
}

void ScoreBlock::broken() {
    burst();
    pay();
    remove_decorations(*this);
    play_break_sound();
}

void ScoreBlock::burst() const {
    // Those of two players are wrapped for the hero, also where the noise leads.
    const Taste* taste = global.coop ? taste_of(player1().character) : taste_of(player1());
    // Leaves out the show alone; pay() still runs for a character without a row.
    if (!taste) return;
    const Wrapping& look = big ? taste->big : taste->small;
    if (look.bursts) {
        const Point middle = middle_of(*this);
        instance_create<obj_parryeffect>(middle.x, middle.y).sprite_index = look.bursts;
    } else {
        leave_smoke(*this, big ? 3 : 1, taste->smoke);
        throw_debris(*this, look.pieces);
    }
}

// A small block gives 10 points and 10 frames, a big one 100 points and 60 frames. The number
// rises 16 or 32 pixels to the right of the block's origin, its middle.
void ScoreBlock::pay() const {
    const Pay& pay = big ? big_pay : small_pay;
    pay_for(*this, pay.points, pay.time, pay.across);
}

// A room with one of these has forgotten what was broken in the level.
namespace {

// Clears the list on creation, not at room start, because that is where the blocks look themselves
// up in it.
struct obj_saveroom : Marker {
    OBJECT(obj_saveroom, Marker)
    void create() override { global.saveroom.clear(); }
};

}  // namespace

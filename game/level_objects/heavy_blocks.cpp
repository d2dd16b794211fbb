// Blocks that wait for more than an ordinary run or jump. Each looks for its breaker itself, one frame ahead,
// so that nobody is slowed down by what gives way.

#include <vector>

#include "game/combat/projectiles.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/explosives.h"
#include "game/level_objects/breaking.h"
#include "game/level_objects/sounds.h"
#include "game/player/controllers.h"
#include "game/player/obj_player.h"
#include "game/presentation/pop_ups.h"
#include "game/transformations/bomb.h"
#include "game/transformations/rider.h"
#include "runtime/random.h"

using enum Character;
using enum actor_state;

namespace {

SPRITE(spr_supermetalblock);
SPRITE(spr_supermetalblock_debris);
SPRITE(spr_harddoughblockdead);
SPRITE(spr_ghostblock);
SPRITE(spr_ghostblockdebris);
SPRITE(spr_asteroiddebris);
SPRITE(spr_rockdebris1);
SPRITE(spr_rockdebris2);
SPRITE(spr_bombblock);
SPRITE(spr_bombblockdebris);

// The comparison is strict: a movespeed of exactly 16 leaves marble standing.
constexpr double beyond_full_speed = 16;
constexpr double peppers_for_ghosts = 3;
constexpr double asteroid_points = 100, asteroid_time = 10;

// Tests two places: where hsp would take the player this frame, and one step of xscale ahead. With
// a gap of 10 pixels and an hsp of 12 the first already overlaps, so the block is gone before the
// player could be stopped by it. The second catches a player who is flush with the block while hsp
// is 0.
bool runs_into(const obj_player& player, const Instance& block) {
    return overlap(player.bbox_at(player.x + player.hsp, player.y), block.bbox()) ||
           overlap(player.bbox_at(player.x + player.xscale, player.y), block.bbox());
}

// Lifts the block by one pixel instead of lowering the player, so feet resting exactly on its top
// edge count. It doesn't look at vsp; callers have to check the state themselves, or merely
// standing on the block would break it.
bool lands_on(const obj_player& player, const Instance& block) {
    return overlap(block.bbox_at(block.x, block.y - 1), player.bbox());
}

// Takes the pad as a number because most blocks here don't note who broke them; those pass 0.
void crash(const Instance& block, int pad) {
    remove_decorations(block);
    GamepadSetVibration(pad, 1, 1, 0.8);
    camera_shake(20, 40);
    scr_soundeffect(sfx_breakmetal);
}

template <class Effect>
Effect& create_in_middle(const Instance& block) {
    const Point middle = middle_of(block);
    return instance_create<Effect>(middle.x, middle.y);
}

}  // namespace

// Metal. Player 2 lacks some of player 1's ways through it.

bool runs_through_metal(const obj_player& player) {
    // These states count for both players. What follows them is for obj_player1 alone: enough
    // ratmount_movespeed, or a grabdash as character W.
    if (is_any(player.state, mach3, knightpepslopes, shoulderbash, rocket)) return true;
    return is_a<obj_player1>(player) &&
           (player.ratmount_movespeed >= rider_dashes || (player.state == grabdash && player.character == W));
}

namespace {

// A bodyslam has to have built up freefallsmash to metal_breaks_after first, so a short drop lands
// on the metal and stays there. The other states break it at once, ratmountbounce for obj_player1
// alone.
bool lands_through_metal(const obj_player& player) {
    return (player.state == bodyslam && player.freefallsmash >= metal_breaks_after) ||
           is_any(player.state, knightpep, hookshot) ||
           (player.state == ratmountbounce && is_a<obj_player1>(player));
}

}  // namespace

// Says nothing about whether the metal breaks; step() asks it only after a landing that does break
// it.
bool bounces_off_metal(const obj_player& player) {
    return player.state == bodyslam && player.character == M && is_a<obj_player1>(player);
}

void obj_metalblock::step() {
    with<obj_player>([&](obj_player& player) {
        // An earlier player in this same loop may have destroyed the block already. Without this
        // check a second one could still bounce off it, overwrite playerindex and destroy it
        // again.
        if (!alive()) return;
        const bool landed = lands_through_metal(player) && lands_on(player, *this);
        // Each way of breaking needs both the right state and the right contact: a bodyslam beside
        // the block does nothing, nor does a mach3 run across its top.
        if (!landed && !(runs_through_metal(player) && runs_into(player, *this))) return;
        // Only a landing throws the player back up. Whoever runs through keeps state and speed.
        if (landed && bounces_off_metal(player)) {
            player.state = jump;
            player.vsp = -7;
            player.jumpstop = true;  // who pounds holds no jump, which would cut it short
            player.sprite_index = player.spr_jump;
        }
        // Has to be set before the block is destroyed, since break_like_metal() reads it to choose
        // the pad that shakes.
        playerindex = is_a<obj_player1>(player) ? 0 : 1;
        instance_destroy(*this);
    });
}

void obj_metalblock::broken() {
    break_like_metal(spr_metalblockdebris);
    create_in_middle<obj_bangeffect>(*this);
}

// The pieces are a parameter so that the shared crash, shake and rumble can go with other debris
// than spr_metalblockdebris.
void obj_metalblock::break_like_metal(Sprite pieces) {
    throw_debris(*this, {pieces, 8});
    crash(*this, playerindex);
}

namespace {

// Handles the states that break_by_touch covers, on contact; step() handles those that must be
// seen before contact.
const OnTouch<obj_metalblock, obj_player> metal_touched([](obj_metalblock& block, obj_player& player) {
    if (breaks_by_touch(player)) instance_destroy(block);
});

// Too hot for runners: knights and rockets only
struct obj_hotmetalblock : Block {
    OBJECT(obj_hotmetalblock, Block)
    obj_hotmetalblock() { drawn_as(*this, spr_supermetalblock, 1); }

    void step() override {
        with<obj_player>([&](const obj_player& player) {
            // Sliding and flying states are tested sideways, falling ones downwards. Compared with
            // obj_metalblock, mach3, shoulderbash and bodyslam are left out, so those players meet
            // a solid wall.
            if ((is_any(player.state, knightpepslopes, rocket) && runs_into(player, *this)) ||
                (is_any(player.state, knightpep, hookshot) && lands_on(player, *this)))
                instance_destroy(*this);
        });
    }

  protected:
    void broken() override {
        const Point middle = middle_of(*this);
        // obj_metaldebris is reused for its behaviour and just given another picture. The shake
        // and the sound below are those of crash(), but without its rumble.
        for (int piece = 0; piece < 6; ++piece)
            instance_create<obj_metaldebris>(middle.x, middle.y).sprite_index = spr_supermetalblock_debris;
        remove_decorations(*this);
        camera_shake(20, 40);
        scr_soundeffect(sfx_breakmetal);
    }
};

const OnTouch<obj_hotmetalblock, obj_player> hot_metal_touched([](obj_hotmetalblock& block,
                                                                  obj_player& player) {
    if (breaks_by_touch(player)) instance_destroy(block);
});

}  // namespace

// Marble flies off in one piece.

void obj_marbleblock::step() {
    // Looks ahead by hsp alone, without the extra step of xscale that runs_into() takes, so
    // pressing against marble from a standstill does nothing. The state must be mach3 as well;
    // other fast states don't count.
    with<obj_player>([&](const obj_player& player) {
        if (player.state == mach3 && player.movespeed > beyond_full_speed &&
            overlap(player.bbox_at(player.x + player.hsp, player.y), bbox()))
            instance_destroy(*this);
    });
}

void obj_marbleblock::broken() {
    // Called in place of throw_debris(), so there are no separate pieces to choose or count here.
    fly_off(*this, spr_harddoughblockdead);
    create_in_middle<obj_bangeffect>(*this);
    crash(*this, 0);
}

namespace {

// For ghosts that have eaten enough pepper
struct obj_ghostblock : Block {
    OBJECT(obj_ghostblock, Block)
    obj_ghostblock() { drawn_as(*this, spr_ghostblock); }

    void step() override {
        with<obj_player>([&](const obj_player& player) {
            // Being next to the block is enough; neither direction nor speed matters. Both
            // conditions must hold, so a dash with a ghostpepper of 2 changes nothing.
            if (player.ghostdash && player.ghostpepper >= peppers_for_ghosts && next_to(*this, player))
                instance_destroy(*this);
        });
    }

  protected:
    void broken() override {
        throw_debris(*this, {spr_ghostblockdebris, 8});
        create_in_middle<obj_bangeffect>(*this);
        crash(*this, 0);
    }
};

}  // namespace

// Asteroids

void obj_asteroid::broken() {
    // The ten pieces start up to 100 pixels from the middle on either axis, so that they fill the
    // asteroid's area instead of bursting from one point. A negative vsp goes upwards, so all of
    // them are thrown up before they fall.
    const Point middle = middle_of(*this);
    for (int piece = 0; piece < 10; ++piece)
        create_debris(middle.x + irandom_range(-100, 100), middle.y + irandom_range(-100, 100),
                      spr_asteroiddebris)
            .vsp = irandom_range(-14, -6);
    global.collect += asteroid_points;
    // The bonus can't lift heattime above full_time: with 4 missing, an addition of 10 gives 4 and
    // the rest is lost. The points above have no such limit.
    global.heattime = std::clamp(global.heattime + asteroid_time, 0.0, full_time);
    instance_create<obj_smallnumber>(x, y).number = "100";
    ring_anew(global.collectsfx);
}

namespace {

// Rams count only in the rocket state. Explosions have their own rule at the end.
const OnTouch<obj_asteroid, obj_player> rammed([](obj_asteroid& asteroid, obj_player& player) {
    if (player.state == rocket) instance_destroy(asteroid);
});

}  // namespace

// Rocks

namespace {

// Shifts the block by one pixel to each of four sides and visits what it then overlaps, so blocks
// that touch only at a corner aren't neighbours. Something that overlaps more than one of the
// shifted boxes is visited more than once, so act must bear being repeated.
template <class Near, class Do>
void with_neighbours(const Instance& block, Do&& act) {
    for (const Point& side : {Point{1, 0}, {-1, 0}, {0, 1}, {0, -1}})
        with_met<Near>(block, block.x + side.x, block.y + side.y, act);
}

}  // namespace

// Marks the whole connected wall without breaking it yet. It is a flood fill with its own stack
// instead of recursion, so the size of a wall doesn't deepen the call stack. In a row A, B, C
// started at A, B is marked first, and then B's turn marks C.
void scr_rockblock_tag(const Instance& start) {
    std::vector<const Instance*> reached{&start};
    while (!reached.empty()) {
        const Instance& block = *reached.back();
        reached.pop_back();
        with_neighbours<Rock>(block, [&](Rock& next) {
            // The destroy flag doubles as the visited mark. Without this test two neighbours would
            // push each other forever. The start isn't marked up front; it gets the flag only if a
            // neighbour's search finds it.
            if (next.destroy) return;
            next.destroy = true;
            reached.push_back(&next);
        });
    }
}

void Rock::settings(Settings& with) {
    parent::settings(with);
    with.field("timer", timer);
}

// Lets the break travel: each neighbour takes over this rock's timer and breaks when its alarm
// rings, then passes it on in turn. With a timer of 5, three rocks in a row go at 0, 5 and 10. A
// neighbour that is already counting starts over.
void Rock::pass_on() {
    with_neighbours<Rock>(*this, [&](Rock& next) {
        next.timer = timer;
        next.alarm[1] = timer;
    });
}

// The alarm's number is ignored, so whichever alarm is set on a rock breaks it.
void Rock::alarm_rings(int) { instance_destroy(*this); }

// Who leaves doesn't have to wait for the rest of the wall.
void Rock::room_end() {
    // Goes by the mark from scr_rockblock_tag(), not by the alarm. The lookup keeps an id that is
    // already stored from being added twice.
    if (destroy && !remembers(global.saveroom, *this)) global.saveroom.push_back(id());
}

// Passes the break on but tags nothing, unlike the two blocks below, which mark the connected wall
// first.
void obj_rockblock::broken() {
    pass_on();
    drop_debris(*this, 7, spr_rockdebris1);
}

void obj_destructiblerockblock::broken() {
    scr_rockblock_tag(*this);
    pass_on();
    drop_debris(*this, 6, spr_rockdebris2);
}

void obj_tntblock::broken() {
    scr_rockblock_tag(*this);
    instance_create<obj_playerexplosion>(x, y);
    // Unlike pass_on(), this leaves each neighbour its own timer, so rocks around the same block
    // can go at different moments.
    with_neighbours<obj_rockblock>(*this, [](obj_rockblock& rock) { rock.alarm[1] = rock.timer; });
    drop_debris(*this, 6, spr_rockdebris2);
}

// Sets off the bomb of whoever carries one into it

namespace {

struct obj_bombblock : Block {
    OBJECT(obj_bombblock, Block)
    obj_bombblock() { drawn_as(*this, spr_bombblock); }

    void step() override {
        with<obj_player>([&](obj_player& player) {
            // The block doesn't break itself here. It sets off the bomb, and the explosion that
            // follows breaks it through the rule below. A player already showing spr_bombpepend is
            // passed over, so the bomb isn't set off again in each frame of contact.
            if (player.state == bombpep && player.sprite_index != player.spr_bombpepend &&
                next_to(*this, player))
                set_off_bomb(player, is_a<obj_player1>(player) ? 0 : 1);
        });
    }

  protected:
    void broken() override { drop_debris(*this, 4, spr_bombblockdebris); }
};

// A heavy explosion breaks whatever is a Rock, while an obj_bombexplosion has rules only for the
// two kinds named next. A new kind of Rock therefore gets the first rule by itself but needs its
// own line for bombs.
const BrokenBy<Rock, obj_heavyexplosion> rock_blown_up;
const BrokenBy<obj_destructiblerockblock, obj_bombexplosion> weak_rock_blown_up;
const BrokenBy<obj_tntblock, obj_bombexplosion> tnt_blown_up;
const BrokenBy<obj_asteroid, obj_heavyexplosion> asteroid_blown_up;
const BrokenBy<obj_bombblock, obj_bombexplosion, obj_dynamiteexplosion> bomb_block_blown_up;

}  // namespace

// Whoever these kick isn't hurt, but rolls away: a goblin that hops at players, and a bat that hangs from the
// ceiling until one passes below it.

#include "game/combat/attacks.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/roster/flyer.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/player/reach.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

// Both kickers work through the same hitbox, which release() makes and foot refers to. It follows
// its kicker for as long as the throw_ state lasts, sends players it touches into a tumble, and
// notes them in kicked. The kickers read that back: the goblin can't be rolled over or bumped for
// the moment, and the bat knows that it may go home. The bat uses idle for hanging, walk for
// hunting and turn for the flight home.
SPRITE(spr_pepgoblin_walk);
SPRITE(spr_pepgoblin_stun);
SPRITE(spr_pepgoblin_scared);
SPRITE(spr_pepgoblin_kick);
SPRITE(spr_pepgoblin_dead);
SPRITE(spr_pepbat_idle);
SPRITE(spr_pepbat_move);
SPRITE(spr_pepbat_stun);
SPRITE(spr_pepbat_scared);
SPRITE(spr_pepbat_kick);
SPRITE(spr_pepbat_kickhitbox);
SPRITE(spr_pepbat_dead);

constexpr double roll_speed = 10, foot_ahead = 50;
constexpr double hop_frame = 3, hop = -5, kick_pause = 200;

constexpr double sight_across = 150, sight_down = 200;
// Both lie just inside the 80 across and 30 down of the bat's attack, so where it stops it can
// also kick.
constexpr double near_across = 70, near_down = 29;  // of its player it stops
constexpr double flight_speed = 3, home_speed = 5, too_far = 800;

}  // namespace

void obj_pepgoblin_kickhitbox::begin_step() {
    if (!baddieID || baddieID->state != throw_) instance_destroy(*this);
}

void obj_pepgoblin_kickhitbox::step() {
    const obj_baddie* kicker = baddieID.get();
    if (!kicker) return;
    x = kicker->x + ahead * kicker->image_xscale;
    y = double(kicker->y);
    image_xscale = double(kicker->image_xscale);
}

namespace {

const OnTouch<obj_pepgoblin_kickhitbox, obj_player> kicked([](obj_pepgoblin_kickhitbox& foot,
                                                              obj_player& player) {
    if (!foot.baddieID || foot.baddieID->state != throw_) return;  // it may just have been grabbed
    // Returns before kicked is written, so hurting V leaves no mark: the goblin gets no protection
    // from it, and the bat no reason to fly home.
    if (player.character == Character::V) return scr_hurtplayer(player, *foot.baddieID);
    // A set of bits, so number_of() has to give each player a bit of his own. With 1 and 2, both
    // kicked makes 3, and either test still finds its player.
    if (foot.kicked & number_of(player)) return;  // or a wall would hold him there
    // Who is passed over here isn't noted, so the same foot can still kick him if he changes state
    // in time.
    if (!is_within_reach(player) || !scr_transformationcheck(player) ||
        player.sprite_index == player.spr_tumbleend ||
        is_any(player.state, tumble, knightpep, knightpepslopes, parry))
        return;
    player.state = tumble;
    // He rolls the way the kicker looks, no matter from which side he touched the foot.
    player.xscale = double(foot.image_xscale);
    player.movespeed = roll_speed;
    player.vsp = 0;
    player.sprite_index = player.spr_tumble;
    foot.kicked |= number_of(player);
});

struct obj_pepgoblin : obj_baddie {
    OBJECT(obj_pepgoblin, obj_baddie)
    obj_pepgoblin() {
        wear({.walk = spr_pepgoblin_walk,
              .stun = spr_pepgoblin_stun,
              .scared = spr_pepgoblin_scared,
              .dead = spr_pepgoblin_dead});
        hp = 2;
        attack = {.across = 80, .down = 100, .sprite = spr_pepgoblin_kick};
        throws = {.throw_frame = hop_frame, .reset_timer = kick_pause};
    }

    void create() override {}  // looks where it was put to look

    void run_state() override {
        // Worked out anew before each run of the state, so both end by themselves once the foot is
        // gone.
        rollproof = bumpproof = foot && foot->kicked;  // or whoever stood close would roll over it
        parent::run_state();
    }

    bool dares(const obj_player& target) const override { return state == walk && target.state != tumble; }
    void release() override {
        vsp = hop;
        auto& kick = make<obj_pepgoblin_kickhitbox>(foot_ahead);
        kick.baddieID = *this;
        foot = kick;
    }

    Ref<obj_pepgoblin_kickhitbox> foot;
};

struct obj_pepbat : Flyer {
    OBJECT(obj_pepbat, Flyer)
    obj_pepbat() {
        wear({.walk = spr_pepbat_move,
              .idle = spr_pepbat_idle,
              .stun = spr_pepbat_stun,
              .scared = spr_pepbat_scared,
              .dead = spr_pepbat_dead});
        rollproof = true;
        attack = {.across = 80, .down = 30, .sprite = spr_pepbat_kick};
        throws = {.throw_frame = 8, .reset_timer = kick_pause};
    }

    void run_state() override {
        // Has to be remembered in hit, because the foot is destroyed at the start of the step
        // after the kick, before hunt() runs again.
        if (foot && foot->kicked) hit = true;
        bumpproof = state == throw_;  // by whom it has just kicked
        if (state == idle)
            hang();
        else if (state == walk)
            hunt(nearest_player(*this));
        else if (state == turn)
            fly_home();
        else
            parent::run_state();
        // Checked after the states have run, to catch a stun that began just now. When it hunts
        // again, it turns for home.
        if (state == stun) hit = true;
    }

    void hang() {
        hsp = vsp = 0;
        // A scared bat can be in idle as well, so its fright is counted down here, and it sees
        // nobody until that is over.
        if (sprite_index == scaredspr) {
            if (--scaredbuffer <= 0) sprite_index = idlespr;
            return;
        }
        sprite_index = idlespr;
        const obj_player& player = nearest_player(*this);
        // Players level with it or above it don't count, however near they are.
        if (player.y <= y || !is_near(*this, player, sight_across, sight_down - 1)) return;
        hit = false;
        walk_on();
    }

    void hunt(const obj_player& player) {
        hsp = vsp = 0;
        sprite_index = walkspr;
        face(*this, player);
        if (!is_near(*this, player, near_across, near_down)) move_toward(*this, player, flight_speed);
        // Goes on hunting while it has hit nobody, wasn't stunned, and is at most 800 from where
        // it started. Otherwise hit is cleared, so that it doesn't cut the next hunt short.
        if (!hit && distance_to_point(*this, xstart, ystart) <= too_far) return;
        hit = false;
        state = turn;
    }

    void fly_home() {
        sprite_index = walkspr;
        // Straight above or below its start the sign would be 0, and a scale of 0 leaves the
        // picture no width.
        if (x != xstart) image_xscale = sign(xstart - x);
        if (fly_to_start(home_speed)) state = idle;
    }

    bool dares(const obj_player& target) const override { return state == walk && target.state != tumble; }
    void release() override {
        auto& kick = make<obj_pepgoblin_kickhitbox>();
        kick.baddieID = *this;
        // Keeps the hitbox on the bat itself, whichever way it looks.
        kick.ahead = 0;
        kick.sprite_index = kick.mask_index = spr_pepbat_kickhitbox;
        foot = kick;
    }

    bool hit = false;  // somebody, or it was hit: it has had enough and flies home
    Ref<obj_pepgoblin_kickhitbox> foot;
};

}  // namespace

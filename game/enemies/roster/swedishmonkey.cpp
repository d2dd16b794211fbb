// Eats one banana after the other and drops the peels behind its back. Players slip on them.

#include <algorithm>

#include "game/combat/attacks.h"
#include "game/combat/hit_stop.h"
#include "game/common/collision.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/attack.h"
#include "game/player/moves.h"
#include "game/player/reach.h"

using enum actor_state;

namespace {

// A thrower who drops peels, and the peels. look_for_trouble starts his meal as a throw; release
// then tosses a fresh peel behind him and counts it on those he dropped before, which makes the
// older one destroy itself, so about one of his lies there at a time. Two touch rules say what a
// peel does to a player: a common one makes him slip, an elite's hurts him.
SPRITE(spr_swedishmonkey_walk);
SPRITE(spr_swedishmonkey_stun);
SPRITE(spr_swedishmonkey_scared);
SPRITE(spr_swedishmonkey_eat);
SPRITE(spr_swedishmonkey_dead);
SPRITE(spr_bananapeel);
SPRITE(spr_evilbananapeel);

constexpr double slip_up = -11, slip_gain = 2, top_slip_speed = 14;

struct Peel : Actor {
    OBJECT(Peel, Actor)
    explicit Peel(Sprite sprite = {}, double speed = 0) {
        drawn_as(*this, sprite, 0, speed);
        grav = 0.4;
    }
    void step() override {
        // The count is 1 for his newest peel and becomes 2 with the one after it.
        if (banana >= 2) return instance_destroy(*this);
        scr_collide(*this);
        if (grounded) hsp = 0;
    }
    void outside_room() override { instance_destroy(*this); }

    Ref<obj_baddie> baddieID;  // who ate the banana
    int banana = 0;            // peels that he has dropped since, with this one
};

struct obj_slipnslide : Peel {
    OBJECT(obj_slipnslide, Peel)
    obj_slipnslide() : parent(spr_bananapeel) {}
};

// An elite's is poisonous, until he is gone.
struct obj_evilbanana : Peel {
    OBJECT(obj_evilbanana, Peel)
    obj_evilbanana() : parent(spr_evilbananapeel, 0.35) {}
    void step() override {
        // Common peels have no such test, so his last one stays when he is gone.
        if (!baddieID) return instance_destroy(*this);
        parent::step();
    }
    void destroyed() override { instance_create<obj_genericpoofeffect>(x, y); }
};

const OnTouch<obj_slipnslide, obj_player> slips([](obj_slipnslide& peel, obj_player& player) {
    if (!is_within_reach(player)) return;
    // Before the next test, so the peel is used up even by a player whose move keeps him from
    // slipping.
    instance_destroy(peel);
    if (is_any(current_move(player), trashroll, trashjump, cheeseball)) return;
    face_the_way_it_flies(player);
    show(player, player.spr_slipbanan1);
    player.vsp = slip_up;
    // A movespeed of 8 becomes 10, and 13 becomes 14, not 15. Whoever was faster than 14 is slowed
    // down to it.
    player.movespeed = std::min(player.movespeed + slip_gain, top_slip_speed);
    player.hsp = player.movespeed * player.xscale;
    player.state = slipbanan;
});

const OnTouch<obj_evilbanana, obj_player> poisons([](obj_evilbanana& peel, obj_player& player) {
    // While it flies it does nothing and isn't used up.
    if (!peel.grounded) return;
    scr_hurtplayer(player, peel);
    instance_destroy(peel);
});

struct obj_swedishmonkey : obj_baddie {
    OBJECT(obj_swedishmonkey, obj_baddie)
    obj_swedishmonkey() {
        wear({.walk = spr_swedishmonkey_walk,
              .stun = spr_swedishmonkey_stun,
              .scared = spr_swedishmonkey_scared,
              .dead = spr_swedishmonkey_dead});
        hp = 3;
        elite_colors = true;
        throws = {.throw_frame = 15, .reset_timer = 200};
    }

    void look_for_trouble() override {
        if (!can_attack(*this)) return;
        show(*this, spr_swedishmonkey_eat);
        state = throw_;
    }

    void release() override {
        // The two kinds have no common type that ?: could find by itself; the cast makes both
        // sides a Peel.
        Peel& fresh = elite ? static_cast<Peel&>(make<obj_evilbanana>()) : make<obj_slipnslide>();
        // Has to be set before the count below, so that the new peel is counted too: it goes from
        // 0 to 1 and the one before it from 1 to 2.
        fresh.baddieID = *this;
        fresh.hsp = -4 * image_xscale;
        fresh.vsp = -5;
        with<Peel>([&](Peel& peel) {
            if (peel.baddieID.get() == this) ++peel.banana;
        });
    }
};

}  // namespace

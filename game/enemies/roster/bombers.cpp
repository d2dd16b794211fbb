// Who patrols the air, at the height at which it was put: a hen with bombs for whoever walks below, and a
// small saucer that is harmless until somebody kills it.

#include <algorithm>

#include "game/combat/attacks.h"
#include "game/combat/hurtbox.h"
#include "game/combat/projectiles.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/framework/tricks.h"
#include "game/player/moves.h"
#include "game/presentation/sounds.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

SPRITE(spr_kentukybomber_fly);
SPRITE(spr_kentukybomber_stun);
SPRITE(spr_kentukybomber_scared);
SPRITE(spr_kentukybomber_attack);
SPRITE(spr_kentukybomber_dead);
SPRITE(spr_kentukybomb);
SPRITE(spr_kentukybombfire);
SPRITE(spr_miniufo);
SPRITE(spr_miniufo_stun);
SPRITE(spr_miniufo_scared);
SPRITE(spr_miniufo_dead);
SPRITE(spr_warplaser);

constexpr double sight_across = 200, sight_up = 60, sight_down = 400;
constexpr double bomb_speed = 5, bomb_below = 70;
constexpr double burnt_down = 10;  // frame of the fire

struct Patrol : obj_baddie {
    OBJECT(Patrol, obj_baddie)
    Patrol() {
        hp = 2;
        grav = 0;
        grounded = false;
        turner = walks_on_air = true;
    }
    void run_state() override {
        parent::run_state();
        hover(*this);
        if (state == throw_) hsp = vsp = 0;
        if (state != walk && bombreset > 0) ++bombreset;  // it only reloads on patrol
    }
};

// The hen

struct obj_kentukybombfire : Instance {
    OBJECT(obj_kentukybombfire, Instance)
    obj_kentukybombfire() { drawn_as(*this, spr_kentukybombfire, -8, 0.35); }
    void animation_end() override { instance_destroy(*this); }
};

const OnTouch<obj_kentukybombfire, obj_player> burns([](obj_kentukybombfire& fire, obj_player& player) {
    if (fire.image_index < burnt_down) scr_hurtplayer(player, fire);
});

struct obj_kentukybomb : Actor {
    OBJECT(obj_kentukybomb, Actor)
    obj_kentukybomb() {
        drawn_as(*this, spr_kentukybomb, -11);  // seen also where it falls past a crusher
        grav = 0;
    }
    void step() override {
        vsp = bomb_speed;
        scr_collide(*this);
        if (!grounded) return;
        instance_destroy(*this);
        instance_create<obj_kentukybombfire>(x, y);
        if (point_in_camera(x, y, view())) scr_soundeffect(sfx_explosion);
    }
    void outside_room() override { instance_destroy(*this); }
};

struct obj_kentukybomber : Patrol {
    OBJECT(obj_kentukybomber, Patrol)
    obj_kentukybomber() {
        wear({.walk = spr_kentukybomber_fly,
              .stun = spr_kentukybomber_stun,
              .scared = spr_kentukybomber_scared,
              .dead = spr_kentukybomber_dead});
        throws = {.throw_frame = 7, .reset_timer = 100};
    }

    void look_for_trouble() override {
        const obj_player& player = nearest_player(*this);
        if (bombreset > 0 || !is_any(state, walk, idle) || player.x == x ||
            !is_near(*this, player, sight_across, sight_down) || player.y < y - sight_up || is_afraid(*this))
            return;
        show(*this, spr_kentukybomber_attack);
        state = throw_;
    }
    void release() override {  // who has just got up from the floor lays it there
        auto& bomb = make<obj_kentukybomb>(0, bomb_below);
        bomb.y -= std::max(try_solid(bomb, 0, -1, int(bomb_below)), 0);
    }
};

// The saucer. Only a room can have it shoot, with state=129.

struct obj_warplaser : obj_hurtbox {
    OBJECT(obj_warplaser, obj_hurtbox)
    obj_warplaser() { drawn_as(*this, spr_warplaser); }
    void step() override {
        y += 5;
        if (touches<obj_solid>(*this)) instance_destroy(*this);
    }
    void outside_room() override { instance_destroy(*this); }
};

struct obj_miniufo : Patrol {
    OBJECT(obj_miniufo, Patrol)
    obj_miniufo() {
        wear({.walk = spr_miniufo,
              .stun = spr_miniufo_stun,
              .scared = spr_miniufo_scared,
              .dead = spr_miniufo_dead});
        turnmax = 100;
        throws = {.throw_frame = 3, .reset_timer = 100};
    }
    void create() override {}  // sets out to where it was put to look
    void release() override { make<obj_warplaser>(); }
    void leave_body() override {
        parent::leave_body();
        if (!important) instance_create<obj_playerexplosion>(x, y);
    }
};

}  // namespace

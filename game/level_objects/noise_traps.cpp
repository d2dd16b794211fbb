// Pranks: a rock that somebody pushes off a ledge, a fuse for whoever rolls by, and fire from a balloon

#include <algorithm>
#include <cmath>

#include "game/common/collision.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/enemies/roster/enemies.h"
#include "game/level_objects/meat_blocks.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

SPRITE(spr_noisetrap_rock);
SPRITE(spr_noisepushrock);
SPRITE(spr_playerN_jump);
SPRITE(spr_playerN_fall);
SPRITE(spr_noiserock);
SPRITE(spr_noisedynamite);
SPRITE(spr_noisedynamiteexplode);
SPRITE(spr_noisehotair);
SPRITE(spr_noisehotairthrow);
SPRITE(spr_noisematch);

constexpr double notices = 200;  // pixels to either side
constexpr double fall_cap = 12;

constexpr double push_speed = 3, jump_speed = -5;
constexpr double rock_bounces = -5;

constexpr double lets_match_go = 4;  // frame
constexpr double match_ahead = 10, balloon_rises = 5;

// Only the sideways distance counts, at whatever height the player is: 199 pixels away is noticed,
// 200 is not.
bool sees_player(const Instance& self) {
    return any_player([&](const obj_player& player) { return std::abs(player.x - self.x) < notices; });
}

// The rock

struct obj_noiserock : Actor {
    OBJECT(obj_noiserock, Actor)
    obj_noiserock() {
        drawn_as(*this, spr_noiserock);
        grav = 0.8;
    }
    void step() override;

    // Raised by push() and cleared by the rock's own step, so the push has to be renewed every
    // frame.
    bool is_pushed = false;  // in this frame
    bool falling = false, hit = false;
};

void obj_noiserock::step() {
    const bool lies = place_meeting<obj_solid>(*this, x, y + 1);
    // Once begun, a fall lasts until there is ground below or the rock has hit somebody. As hit is
    // not cleared again, a rock squashes only once.
    falling = !lies && !hit && (falling || vsp > 0);
    // Without a fresh push it stops dead, and over the ledge it drops straight down even if still
    // pushed.
    if (!is_pushed || falling) hsp = 0;
    is_pushed = false;
    scr_collide(*this);
}

const OnTouch<obj_noiserock, obj_player> squash([](obj_noiserock& rock, obj_player& player) {
    // A rock that lies still or is being pushed along the ground may touch players without harm.
    if (!rock.falling || rock.vsp <= 0 || !is_within_reach(player)) return;
    rock.hit = true;
    rock.falling = false;
    rock.vsp = rock_bounces;
    instance_create<obj_stompeffect>(player.x, player.y);
    camera_shake(10, 30);
    // Stuns every player within reach, not just the one it landed on.
    with<obj_player>([](obj_player& each) {
        if (!is_within_reach(each)) return;
        each.state = stunned;
        show(each, spr_player_stunned);
    });
});

// Pushes it as soon as somebody comes by, and doesn't stay to watch.
struct obj_noisetrap_rock : Actor {
    OBJECT(obj_noisetrap_rock, Actor)
    obj_noisetrap_rock() {
        drawn_as(*this, spr_noisetrap_rock);
        mask_index = spr_player_mask;
    }
    void step() override;
    void outside_room() override { instance_destroy(*this); }

  private:
    void push();
    void jump_away();

    bool pushing = false, jumpaway = false;
    Ref<obj_noiserock> rock;
};

// Runs through three phases: waiting, pushing and jumping away. The rock's own step decides when
// it falls, and this one reads that through the reference.
void obj_noisetrap_rock::step() {
    // This phase moves by hand and returns before scr_collide, so walls don't hold it and it drops
    // until it is outside the room.
    if (jumpaway) {
        if (ended(*this, spr_playerN_jump)) sprite_index = spr_playerN_fall;
        vsp = std::min(vsp + grav, fall_cap);
        x += hsp;
        y += vsp;
        return;
    }
    // Speed and direction are set once, at first sight. Pushing goes on even if the player leaves
    // again.
    if (!pushing && sees_player(*this)) {
        pushing = true;
        hsp = image_xscale * push_speed;
        sprite_index = spr_noisepushrock;
    }
    if (pushing) push();
    if (rock && (rock->falling || rock->hit)) return jump_away();
    scr_collide(*this);
}

void obj_noisetrap_rock::push() {
    // Looks one step ahead, so the rock gets its speed before the two would overlap. The reference
    // stays when contact is lost, which lets step() still notice that the rock fell.
    auto* ahead = instance_place<obj_noiserock>(*this, x + hsp, y);
    if (!ahead) return;
    ahead->hsp = hsp;
    ahead->is_pushed = true;
    rock = ahead;
}

void obj_noisetrap_rock::jump_away() {
    jumpaway = true;
    // Turns first, as the speed is taken from the new direction: facing 1 becomes -1, with hsp -3
    // and vsp -5.
    image_xscale = -image_xscale;
    hsp = image_xscale * push_speed;
    vsp = jump_speed;
    show(*this, spr_playerN_jump);
}

// The dynamite is all noise.

struct obj_noisedynamite : Instance {
    OBJECT(obj_noisedynamite, Instance)
    obj_noisedynamite() { drawn_as(*this, spr_noisedynamite, -11); }
    void step() override {
        if (!ended(*this, spr_noisedynamiteexplode)) return;
        instance_destroy(*this);
    }
};

const OnTouch<obj_noisedynamite, obj_boulder> set_off([](obj_noisedynamite& stick, obj_boulder& boulder) {
    // Without the sprite test, a boulder that keeps touching the stick would restart the explosion
    // each time.
    if (boulder.active && stick.sprite_index != spr_noisedynamiteexplode)
        show(stick, spr_noisedynamiteexplode);
});

// The match, for hay

struct obj_noisematch : Instance {
    OBJECT(obj_noisematch, Instance)
    obj_noisematch() { drawn_as(*this, spr_noisematch); }
    void step() override {
        // Moves before gravity is added: -2, -1.5, -1 and -0.5 lift it 5 pixels in all before it
        // falls.
        y += vsp;
        vsp = std::min(vsp + 0.5, fall_cap);
    }
    void outside_room() override { instance_destroy(*this); }

  private:
    double vsp = -2;
};

const OnTouch<obj_noisematch, obj_haystack> light([](obj_noisematch& match, obj_haystack& hay) {
    hay.light();
    instance_destroy(match);
});

struct obj_noisehotair : Instance {
    OBJECT(obj_noisehotair, Instance)
    obj_noisehotair() { drawn_as(*this, spr_noisehotair); }
    void step() override;
    void outside_room() override { instance_destroy(*this); }

  private:
    bool goingup = false;
};

// Waits, throws, then rises. The test for goingup comes first, so a balloon that has left doesn't
// throw again.
void obj_noisehotair::step() {
    if (goingup) {
        y -= balloon_rises;
    } else if (sprite_index != spr_noisehotairthrow) {
        if (sees_player(*this)) show(*this, spr_noisehotairthrow);
    } else if (on_last_frame()) {
        sprite_index = spr_noisehotair;
        goingup = true;
    } else if (std::floor(image_index) == lets_match_go) {
        // The rounded index can be 4 for several steps in a row, so this line may be reached
        // repeatedly during one throw.
        instance_create_unique<obj_noisematch>(x - image_xscale * match_ahead, y);
    }
}

}  // namespace

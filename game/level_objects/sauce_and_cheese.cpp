// Sauce that rises in the escape, and cheese that nobody jumps high out of

#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effects.h"
#include "game/effects/sprites.h"
#include "game/level_objects/breaking.h"
#include "game/level_objects/sounds.h"
#include "game/level_objects/spikes.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/reach.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

SPRITE(spr_stickycheese);
SPRITE(spr_stickycheeseprojectile);

// Leaves a pool wherever it has been.
struct obj_risingboilingsauce : obj_boilingsauce {
    OBJECT(obj_risingboilingsauce, obj_boilingsauce)
    obj_risingboilingsauce() { depth = -100; }
    // The alarm keeps itself going: it is set here and again at each ring, so the sauce looks for
    // a gap every 10 frames.
    void create() override { alarm[0] = looks_after; }
    void alarm_rings(int) override {
        // Set before the test below, or the first return would end the looking for good.
        alarm[0] = looks_after;
        // The next look would be too late: a strip of air would stay between this pool and the last one.
        if (place_meeting<obj_boilingsauce>(*this, x, y - looks_after * rises)) return;
        // Reached when no pool would be met 5 pixels higher up, which is 10 frames at half a
        // pixel. The pool takes the same scales, so the column stays as wide as the sauce.
        auto& pool = instance_create<obj_boilingsauce>(x, y);
        pool.image_xscale = image_xscale;
        pool.image_yscale = image_yscale;
    }
    void step() override {
        if (place_meeting<obj_player>(*this, x, y - 1))
            with<obj_player>([](obj_player& player) {
                if (!is_within_reach(player)) return;
                // Taken over only on the way into fireass. Who is burnt again in the air keeps the
                // movespeed he has.
                if (player.state != fireass) player.movespeed = player.hsp;
                player.state = fireass;
                player.vsp = -25;
                show(player, player.spr_fireass);
            });
        if (global.panic) y -= rises;
    }

  private:
    static constexpr int looks_after = 10;  // frames
    static constexpr double rises = 0.5;    // pixels a frame
};

struct obj_stickycheese : Instance {
    OBJECT(obj_stickycheese, Instance)
    obj_stickycheese() { drawn_as(*this, spr_stickycheese); }
    void alarm_rings(int) override { stepped = false; }

    // Slows the jump, ends a climb and makes steps splash. The order matters little to the speed:
    // only a rise is touched, never a fall.
    void hold_back(obj_player& player) {
        const double feet = player.y + 43;
        if (player.vsp < 0) {
            for (int piece = 0; piece < 2; ++piece) create_debris(player.x, feet, spr_slimedebris);
            // Halved at each touch while he rises, so a vsp of -8 becomes -4 and then -2, apart
            // from gravity.
            player.vsp /= 2;
            audio::stop(sfx_jump);
            ring_anew(sfx_splash);
        }
        if (player.state == climbwall) player.state = player.grounded ? normal : jump;
        // Steps splash on frames 0, 4, 8 and so on of the player's picture, and only while he
        // moves.
        if (player.hsp == 0 || int(player.image_index) % 4) return;
        create_debris(player.x, feet, spr_slimedebris);
        // Holds back the sound alone, for 8 frames. The debris above still comes, since one
        // picture frame can last several steps.
        if (stepped) return;
        scr_soundeffect(sfx_splash);
        stepped = true;
        alarm[0] = 8;
    }

  private:
    bool stepped = false;  // heard a moment ago
};

const OnTouch<obj_stickycheese, obj_player> sticks([](obj_stickycheese& self, obj_player& player) {
    if (is_within_reach(player)) self.hold_back(player);
});

// Covers whoever it hits.
struct obj_stickycheeseprojectile : Actor {
    OBJECT(obj_stickycheeseprojectile, Actor)
    obj_stickycheeseprojectile() { drawn_as(*this, spr_stickycheeseprojectile, 0, 0); }
    void create() override { show_any_frame(*this); }
    void step() override {
        x += hsp;
        y += vsp;
        // Tested before grav is added, so the fall can end up to one grav faster than 10. Walls
        // aren't asked about on the way.
        if (vsp < 10) vsp += grav;
        if (!bbox_in_camera(*this, view())) instance_destroy(*this);
    }
};

const OnTouch<obj_stickycheeseprojectile, obj_player> covers([](obj_stickycheeseprojectile& goop,
                                                                obj_player& player) {
    // The goop flies on through a player who is out of reach.
    if (!is_within_reach(player)) return;
    create_debris(goop.x, goop.y, spr_slimedebris);
    player.state = cheesepepjump;
    show(player, player.spr_cheesepepfall);
    instance_destroy(goop);
});

}  // namespace

// Two jetpacks: one throws its player up and can explode sideways once, the other hovers until its fuel is
// used up

#include "game/transformations/jetpacks.h"
#include "game/player/memory.h"

#include <algorithm>

#include "game/combat/projectiles.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/ice.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/running.h"
#include "game/player/states.h"
#include "game/presentation/sounds.h"
#include "game/progression/secret_portals.h"
#include "game/transformations/flight.h"
#include "game/transformations/form_moves.h"
#include "game/transformations/sprites.h"
#include "runtime/random.h"

using enum Character;
using enum actor_state;

namespace {

constexpr double launch = -14, bounce = -11;
constexpr double steering = 0.75;
constexpr double smoke_pause = 8;

constexpr double hover = -6, fuel_launch = -11, hover_steering = 0.5, off_wall = 4;

}  // namespace

void launch_jetpack(obj_player& player) {
    face_the_way_it_flies(player);
    player.vsp = launch;
    player.state = jetpackjump;
    player.sprite_index = spr_player_jetpackstart;
    // Clears a double jump used before the launch. The sprite set here lasts until the first frame
    // of the flight, where fly goes on to the next one.
    player.doublejump = false;
    instance_create<obj_highjumpcloud2>(player.x, player.y).sprite_index = spr_player_firemouthjumpdust;
}

// The pepper that launches whoever bites into it

namespace {

struct obj_pizzapepper : Instance {
    OBJECT(obj_pizzapepper, Instance)
    obj_pizzapepper() {
        drawn_as(*this, spr_pizzapepper, 4);
        alarm[0] = 1;
    }

    void alarm_rings(int) override {
        // Set again before the test below, so that the puffs come back once the pepper does. The
        // next ring is 8 to 15 frames away.
        alarm[0] = 10 + irandom_range(-2, 5);
        if (!visible) return;
        for (int puffs = irandom_range(1, 3); puffs > 0; --puffs)
            create_heatpuff(x + irandom_range(-24, 24), y + irandom_range(0, 40));
    }

    void step() override {
        if (timetovisible > 0) --timetovisible;
        // Visibility is worked out anew in each frame, so hiding the pepper lasts only if
        // timetovisible is set along with it.
        visible = timetovisible == 0;
    }

    double timetovisible = 0;  // frames until it has grown again
};

const OnTouch<obj_pizzapepper, obj_player> eaten([](obj_pizzapepper& pepper, obj_player& player) {
    constexpr double grows_again = 100;
    if (!pepper.visible || !is_within_reach(player)) return;
    ring_anew(global.collectsfx);
    // Hidden at once and not just by the timer, so that a second player who touches it before its
    // next step gets nothing.
    pepper.visible = false;
    pepper.timetovisible = grows_again;
    for (int piece = 0; piece < 6; ++piece) instance_create<obj_slimedebris>(pepper.x, pepper.y);
    launch_jetpack(player);
});

// The jump

template <class Block>
void smash(obj_player& player) {
    // The three probes are built before the loop, so a bounce on the way doesn't change where the
    // last one looks. The second finds a block right in front of a player whose hsp is 0.
    for (const Point& way : {Point{player.hsp, 0}, {player.xscale, 0}, {0, player.vsp}})
        with_met<Block>(player, player.x + way.x, player.y + way.y, [&](Block& block) {
            instance_destroy(block);
            // A rising player is thrown up with -14, another with -11. The speed is read anew for
            // each block: falling onto two at once gives -11 for the first and then -14 for the
            // second.
            player.vsp = player.vsp < 0 ? launch : bounce;
        });
}

void smash_all_round(obj_player& player) {
    smash<obj_iceblock_breakable>(player);
    smash<obj_destructibles>(player);
    // Takes the stronger upward speed, so that burning a block never slows a rise that is faster
    // than -11. The blocks below are tried only if none burned ahead.
    if (burn_away<obj_tntblock>(player, player.xscale) || burn_away<obj_tntblock>(player, 0, 1))
        player.vsp = std::min(player.vsp, bounce);
}

struct RocketDash {
    // goes_on keeps the dash level until its animation ends; bounces outlasts it and is spent at
    // the first wall met in the dash sprite.
    bool goes_on = false, bounces = false;
};
Memory<RocketDash> rocket_dashes;

void fly(obj_player& player) {
    if (player.sprite_index == spr_player_jetpackstart) show(player, spr_player_jetpackmid);
    if (ended(player, spr_player_jetpackmid)) player.sprite_index = spr_player_jetpackend;
    steer_flight(player, steering);
    if (!dash_in_flight(player, player.spr_rockethitwall)) return;
    scr_soundeffect(sfx_explosion);
    instance_create<obj_playerexplosion>(player.x, player.y);
    rocket_dashes[player] = {true, true};
}

bool dashes(const obj_player& player) {
    return rocket_dashes[player].goes_on && player.sprite_index == player.spr_rockethitwall;
}

void dash_level(obj_player& player) {
    player.vsp = 0;
    // Just this flag falls: bounces stays set, so a wall met afterwards can still throw him back
    // up while the sprite is the same.
    if (player.on_last_frame()) rocket_dashes[player].goes_on = false;
}

void meet_wall(obj_player& player) {
    // What can be destroyed is no wall here, since smash_all_round clears it away.
    if (!wall_at(player, player.xscale) || meets<obj_destructibles>(player, player.xscale)) return;
    player.movespeed = 0;
    if (player.sprite_index != player.spr_rockethitwall || !rocket_dashes[player].bounces) return;
    // Clears both flags, which ends the dash and allows one bounce for each.
    rocket_dashes[player] = {};
    player.image_index = 0;
    instance_create<obj_bangeffect>(player.x + 10 * player.xscale, player.y);
    player.vsp = bounce;
}

void leave_smoke(obj_player& player) {
    if (touches<obj_secretportal>(player)) return;
    if (player.punch_afterimage > 0) {
        --player.punch_afterimage;
    } else {
        // punch_afterimage serves as the smoke's countdown in this state, with 4 to 10 frames
        // between puffs.
        player.punch_afterimage = smoke_pause + irandom_range(-4, 2);
        create_heatpuff(player.x - 2 * player.xscale, player.y);
    }
}

void scr_player_jetpackjump(obj_player& player) {
    player.image_speed = 0.35;
    protect_form(player);
    player.landAnim = false;
    // This has to come before the test for a landing: a block that breaks underfoot makes vsp
    // negative, so the player bounces on instead of ending the flight.
    smash_all_round(player);
    if (player.grounded && player.vsp > 0) {  // nothing gave way
        player.state = normal;
        return;
    }
    player.move = held_direction(player);
    player.dir = player.xscale;
    if (!dashes(player)) fly(player);
    // Asked again and not in an else, because fly may just have begun a dash, which then flies
    // level from its first frame.
    if (dashes(player)) dash_level(player);
    // Comes before hsp is worked out, so that a wall stops him in this same frame.
    meet_wall(player);
    player.hsp = player.xscale * player.movespeed;
    leave_flames(player);
    leave_smoke(player);
}

// The one with fuel

void scr_player_noisejetpack(obj_player& player) {
    player.hsp = player.xscale * player.movespeed;
    player.move = held_direction(player);
    // Each burning frame costs one unit of fuel and sets the rise to -6 outright; without fuel or
    // the key he falls.
    const bool burns = player.key_jump2 && player.jetpackfuel > 0;
    player.sprite_index = burns ? spr_playerN_doublejump : spr_playerN_doublejumpfall;
    if (burns) {
        --player.jetpackfuel;
        player.vsp = hover;
    }
    steer_flight(player, hover_steering);
    if (wall_at(player, sign(player.hsp))) {
        // The turn and the new speed reach hsp in the next frame, which then leads away from the
        // wall at 4.
        player.movespeed = off_wall;
        player.xscale = -player.xscale;
    }
    if (player.key_down2) {
        show(player, player.spr_bodyslamstart);
        player.state = freefallprep;
        player.vsp = player.character == P ? -5 : -7;
    } else if (player.grounded && player.vsp > 0) {
        // Whoever lands fast enough goes on running instead of stopping in the normal state.
        player.state = player.movespeed >= full_speed ? mach3 : normal;
        if (player.state == mach3) show(player, player.spr_dashpadmach);
    }
}

const PlayerState states[] = {{jetpackjump, scr_player_jetpackjump, kills | treads},
                              {noisejetpack, scr_player_noisejetpack}};

}  // namespace

void scr_do_noisejetpack(obj_player& player) {
    if (!global.noisejetpack || player.grounded || !player.key_jump || player.walljumpbuffer > 0) return;
    // Uses up the press, so that it can't also count as a remembered jump later.
    forget_jump(player);
    player.state = noisejetpack;
    show(player, spr_playerN_doublejump);
    player.vsp = fuel_launch;
}

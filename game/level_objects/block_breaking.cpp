// Which of a player's moves break which blocks, and on which side. It runs before the player moves, so that a
// way that a move opens is open in the same frame.

#include <algorithm>
#include <cmath>

#include "game/level_objects/blocks.h"
#include "game/level_objects/breaking.h"
#include "game/player/controllers.h"
#include "game/player/obj_player.h"
#include "game/player/player_sprites.h"
#include "game/player/states.h"
#include "game/transformations/rider.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

constexpr double strong = 0.8, soft = 0.6;  // rumble
constexpr int snap = 256;                   // pixels down onto a big block
constexpr double bounce_off_tnt = -11;

// Looks from where the player would be after moving by dx and dy. Blocks that derive straight from
// Block, such as metal, roll or TNT blocks, are found only if B names them.
template <class B = obj_destructibles>
B* block_at(const obj_player& player, double dx, double dy) {
    return instance_place<B>(player, player.x + dx, player.y + dy);
}

// Breaks one block at most, even if several are met. The result tells the caller whether to bounce
// or stop; a rumble of 0 leaves the pad still.
template <class B = obj_destructibles>
bool break_at(const obj_player& player, double dx, double dy, double rumble = 0) {
    B* block = block_at<B>(player, dx, dy);
    if (!block) return false;
    if (rumble > 0) GamepadSetVibration(0, rumble, rumble, 0.5);
    instance_destroy(*block);
    return true;
}

// Spins and dives that break whatever they are next to

bool breaks_all_round(const obj_player& player) {
    return (player.state == jump && player.sprite_index == spr_playerN_noisebombspinjump) ||
           (player.ghostdash && player.sprite_index != player.spr_ghostidle) ||
           is_any(player.state, slipbanan, rideweenie, trickjump, ratmountbounce, pogo);
}

void break_all_round(const obj_player& player) {
    // Each side is tried close by and at the distance of this frame's move, so a fast player
    // doesn't skip a near block. With hsp 8, facing right, that is 1 and 9 pixels ahead.
    const Point sides[] = {{player.xscale, 0},
                           {player.hsp + player.xscale, 0},
                           {0, player.vsp + 1},
                           {0, player.vsp - 1},
                           {0, 1},
                           {0, -1}};
    for (const Point& side : sides) break_at(player, side.x, side.y, strong);
}

// Sideways

bool breaks_ahead(const obj_player& player) {
    return player.ratmount_movespeed == rider_dashes || player.sprite_index == player.spr_barrelroll ||
           has(player.state, rams);
}

void break_special_ahead(const obj_player& player) {
    // These kinds are no obj_destructibles, so the general probes pass them by and each needs its
    // own, tied to the one move that may break it.
    if (player.state == tumble || rolls_on_a_ride(player)) break_at<obj_rollblock>(player, player.xscale, 0);
    if (player.state == mach3 && player.fightball) break_at<obj_fightballblock>(player, player.xscale, 0);
    if (player.state == ratmountattack) break_at<obj_rozudevdestroyable>(player, player.hsp, 0, strong);
}

// Clears the whole way at once
void sweep(const obj_player& player) {
    if (!is_any(player.state, crouchslide, machroll, mach2, punch)) return;
    with_met<obj_destructibles>(player, player.x + player.hsp, player.y, [](obj_destructibles& block) {
        // The test is for the exact type: big blocks of other types, such as big score blocks, are
        // swept away like small ones.
        if (!is_exactly<obj_bigdestructibles>(block)) instance_destroy(block);
    });
}

// Down

void land_lightly(obj_player& player) {
    const bool rat_pounds =
        is_any(player.sprite_index, spr_lonerozudev_groundpoundstart, spr_lonerozudev_groundpound);
    if (player.vsp <= 0 ||
        !(rat_pounds || has(player.state, treads) || (player.state == bombpepup && player.bombup_dir == 1)))
        return;
    // The rat's pounds and bounces look as far as they will fall in this frame, the others one
    // pixel down. At vsp 14 a rat finds a block 10 pixels below, while a tread has to stand right
    // on it.
    const double depth = rat_pounds || player.state == ratmountbounce ? player.vsp : 1;
    // What follows is for fire and the jetpack alone: having broken a block, they also set off TNT
    // at the same spot and are thrown upwards.
    if (!break_at(player, 0, depth, strong) || !is_any(player.state, firemouth, jetpackjump)) return;
    break_at<obj_tntblock>(player, 0, depth, strong);
    player.vsp = std::min(player.vsp, bounce_off_tnt);
    player.jumpstop = false;
}

// Unlike a light landing, this one also counts at vsp 0, when the player has already been stopped
// by the ground.
void land_heavily(obj_player& player) {
    if (player.vsp < 0 || !(is_any(player.state, bodyslam, piledriver, freefallland, ratmountgroundpound) ||
                            (player.state == slipbanan && player.vsp >= 10)))
        return;
    const double depth = player.vsp + 2;
    obj_destructibles* block = block_at(player, 0, depth);
    if (!block) return;
    // Lowers the player pixel by pixel until the big block is right beneath him, so that he meets
    // it where it stood and not from the air. The block is destroyed only afterwards, since the
    // loop needs it to measure by; the count keeps the loop from running on if none is met.
    if (block_at<obj_bigdestructibles>(player, 0, depth))
        for (int left = snap; left > 0 && !block_at<obj_bigdestructibles>(player, 0, 1); --left)
            player.y += 1;
    instance_destroy(*block);
}

void land_on_metal(const obj_player& player) {
    const bool bounces = player.state == ratmountbounce && player.vsp > 0;
    if (!bounces && !is_any(player.state, bodyslam, freefallland, slipbanan)) return;
    if (bounces_off_metal(player)) return;  // the block sees to that, too
    // A pound has to have lasted long enough; the slide and the rat's bounce need no run-up.
    if (player.freefallsmash >= metal_breaks_after || player.state == slipbanan || bounces)
        break_at<obj_metalblock>(player, 0, bounces ? player.vsp + 4 : 1);
}

// Up

void bump_head(obj_player& player) {
    // Up to 0.5 still counts as rising, so a player who hangs almost still under a block can butt
    // it.
    if (player.vsp > 0.5 ||
        !((player.state == bombpepup && player.bombup_dir == -1) || has(player.state, butts)))
        return;
    const bool uppercut = player.state == punch && is_any(player.sprite_index, player.spr_breakdanceuppercut,
                                                          player.spr_breakdanceuppercutend);
    if (!break_at(player, 0, uppercut ? player.vsp : -1, soft)) return;
    // A super jump goes on at 11 upwards, punches and wall climbs keep the speed they had, and any
    // other move stops dead at the block.
    if (player.state == sjump)
        player.vsp = -11;
    else if (!is_any(player.state, punch, climbwall))
        player.vsp = 0;
}

// Each step reads the player anew, so the order matters: a bounce in land_lightly gives the later
// steps a rising player, and land_heavily may lower him, after which metal and sweep are tried
// from the new place.
void break_blocks(obj_player& player) {
    if (breaks_all_round(player)) break_all_round(player);
    break_special_ahead(player);
    if (breaks_ahead(player)) break_at(player, player.hsp, 0, strong);
    if (player.state == hurt && player.thrown) break_at(player, -player.hsp, 0, strong);
    land_lightly(player);
    bump_head(player);
    land_heavily(player);
    land_on_metal(player);
    sweep(player);
}

}  // namespace

void scr_collide_destructibles() {
    break_blocks(player1());
    if (auto* player = first<obj_player2>()) break_blocks(*player);
}

// Spares nothing of that kind, big blocks included, unlike the player's sweep.
void scr_destroy_destructibles(const Instance& self, double dx, double dy) {
    with_met<obj_destructibles>(self, self.x + dx, self.y + dy,
                                [](obj_destructibles& block) { instance_destroy(block); });
}

/*
 * Sends players off at speed: obj_dashpad serves runners, players in a box and riders,
 * obj_ghostdashpad serves ghosts. For the first, run_over_pad turns away whoever can't use the pad
 * now, set_off() places and turns the player and starts the pad's rest, and then one of the three
 * dash functions sets state and speed. That order matters, because dash() and dash_in_box() take
 * their direction from the xscale that set_off() has just written. A ghost pad has no timer; it
 * remembers its users until their dash ends.
 */
#include "game/level_objects/dash_pads.h"

#include <algorithm>
#include <cmath>

#include "game/combat/hit_stop.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/effects/effect_objects.h"
#include "game/level_objects/sounds.h"
#include "game/level_objects/springs.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/transformations/forms.h"
#include "runtime/collision.h"

using enum Character;
using enum actor_state;

namespace {

constexpr double dash_speed = 14, faster_still = 0.5;  // on top of what is faster already
constexpr double above_pad = 14;                       // who stands on the same ground
constexpr double box_dash_frames = 40, rat_dash_frames = 51, rat_rests = 25;
constexpr double ghost_pad_alpha = 0.35;

// Whoever comes right behind his partner dashes, too.
double& rest_for(obj_dashpad& pad, const obj_player& player) { return pad.buffer[is_a<obj_player2>(player)]; }

void set_off(obj_player& player, obj_dashpad& pad) {
    // On a superspring the player keeps its height instead of being put onto the pad.
    if (!touches<obj_superspring>(player)) {
        player.y = pad.y - above_pad;
        lift_out_of_wall(player);  // a slope may end at the pad
    }
    player.vsp = 0;
    player.xscale = player.dir = sign(pad.image_xscale);
    burst(player, particle_dashcloud);
    scr_soundeffect(sfx_dashpad);
    rest_for(pad, player) = pad.rests;
}

void throw_off_costume(const obj_player& player) {
    if (is_any(player.state, trashjump, trashroll)) create_debris(player.x, player.y, spr_player_trashlid);
    if (player.state == animatronic) scatter_costume(player);
}

void dash(obj_player& player) {
    const Sprite running = player.character == N_POGO ? player.spr_crazyrun : player.spr_dashpadmach;
    // Two in a ball roll on as one.
    if (player.character != M && !player.fightball && player.sprite_index != running) show(player, running);
    player.state = mach3;
    // A speed of 10 becomes 14, and 16 becomes 16.5, so a row of pads keeps adding to a run. Here
    // movespeed has no sign; hsp gets the direction from xscale.
    player.movespeed = player.movespeed < dash_speed ? dash_speed : player.movespeed + faster_still;
    player.hsp = player.xscale * player.movespeed;
}

void dash_in_box(obj_player& player) {
    player.boxxeddash = true;
    // In a box movespeed carries the direction itself: facing left, -5 becomes -14 and -15 becomes
    // -15.5.
    player.movespeed = std::abs(player.movespeed) < dash_speed
                           ? player.xscale * dash_speed
                           : player.movespeed + player.xscale * faster_still;
    player.sprite_index = player.spr_boxxedpepwalk;
    player.boxxeddashbuffer = box_dash_frames;
    player.state = boxxedpep;
}

void dash_on_rat(obj_player& player, const obj_dashpad& pad) {
    for (Kind effect : {kind_of<obj_crazyrunothereffect>, kind_of<obj_superdashcloud>})
        instance_create(player.x, player.y, effect).image_xscale = pad.image_xscale;
    player.ratmount_movespeed = dash_speed;
    player.rozudevdash = rat_dash_frames;
    player.state = ratmount;
    // Unlike the other dashes, this one adds nothing to a rider who is at 14 or faster already.
    if (std::abs(player.movespeed) < dash_speed) player.movespeed = pad.image_xscale * dash_speed;
    // This rest belongs to the rider and so holds for other pads too, while rest_for() covers only
    // the pad just used.
    player.gusdashpadbuffer = rat_rests;
}

bool flies_as_ghost(const obj_player& player) { return current_move(player) == ghost; }
bool serves(const obj_ghostdashpad& pad, const obj_player& player) {
    return flies_as_ghost(player) &&
           std::ranges::find(pad.used_by, Ref<obj_player>(player)) == pad.used_by.end();
}

}  // namespace

void obj_dashpad::settings(Settings& with) {
    parent::settings(with);
    with.field("rests", rests);
}

void obj_dashpad::step() {
    scr_collide(*this);
    for (double& left : buffer)
        if (left > 0) --left;
}

const OnTouch<obj_dashpad, obj_player> run_over_pad([](obj_dashpad& pad, obj_player& player) {
    const bool rolls_along =
        player.fightball && player.state == grabbed;  // in a ball that his partner steers
    if (rolls_along || !is_within_reach(player) || is_any(current_move(player), ghost, actor) ||
        rest_for(pad, player) > 0)
        return;
    // A pad that doesn't suit the player returns without set_off(), so it uses up no rest.
    const bool for_runners = pad.sprite_index == spr_dashpad;
    // Riders are asked about first, which lets them use either kind of pad.
    if (player.isrozudev) {
        if (player.gusdashpadbuffer > 0) return;
        set_off(player, pad);
        dash_on_rat(player, pad);
    } else if (player.boxxed && !for_runners) {
        set_off(player, pad);
        dash_in_box(player);
    } else if (!player.boxxed && for_runners) {
        // Has to come before dash(), which overwrites the state that tells whether there is a lid
        // or a costume to throw off.
        throw_off_costume(player);
        set_off(player, pad);
        dash(player);
    }
});

const OnTouch<obj_ghostdashpad, obj_player> fly_over_pad([](obj_ghostdashpad& pad, obj_player& player) {
    if (!serves(pad, player)) return;
    player.ghostdash = true;
    ++player.ghostpepper;
    player.ghostangle = player.xscale > 0 ? 0 : 180;
    rumble(player, 0.6, 0.2);
    pad.visible = false;
    // The touch may last several frames; this entry makes serves() refuse the same ghost until its
    // dash is over. Another pad can still raise ghostpepper in that dash.
    pad.used_by.emplace_back(player);
    for (int piece = 0; piece < 2; ++piece) create_debris(pad.x, pad.y, spr_ghostpaddebris, true);
});

void obj_ghostdashpad::step() {
    // Goes first, as the visibility below depends on the list holding only players who are still
    // dashing.
    std::erase_if(used_by, [](const Ref<obj_player>& each) { return !each || !each->ghostdash; });
    visible = used_by.empty();
    image_alpha = ghost_pad_alpha;
    with<obj_player>([this](const obj_player& player) {
        if (flies_as_ghost(player)) image_alpha = 1;
        // With two ghosts, a pad that one has used stays visible as long as the other can still
        // use it.
        visible |= serves(*this, player);
    });
}

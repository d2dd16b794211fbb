/*
 * Lifts whatever enters an updraft and puts players into anti-gravity bubbles. The work is done by
 * touch handlers that run while two things overlap: those of the updraft pull the vertical speed
 * of players, mounts and enemies towards one shared rising speed, and that of the dispenser swaps
 * the player's state and bubble. The updraft's own methods just keep leaves blowing, begun at room
 * start and carried on by an alarm that sets itself again, and draw the fans.
 */
#include "game/level_objects/air.h"

#include <cmath>

#include "game/combat/attacks.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/sounds.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/transformations/forms.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// Negative is up, so a vsp above this means falling, or rising more slowly than the air.
constexpr double lift = -5;
constexpr int cell = 32, fan_width = 64;

void blow_leaves(const obj_ventilator& ventilator, double height) {
    const Box box = ventilator.bbox();
    for (int leaves = irandom_range(3, 9); leaves > 0; --leaves) {
        auto& leaf = instance_create<obj_ventilatorleaf>(random_range(box.left, box.right),
                                                         height + random_range(-10, 10));
        if (ventilator.carries) leaf.sprite_index = ventilator.carries;
    }
}

// Runs and climbs go on; whoever skids, rolls or pounds is blown off its feet.
void blow_up(obj_player& player) {
    // The turn is read from the sprite, so it has to come before the sprite is replaced below.
    if (shows(player, {player.spr_mach3boost, player.spr_machslideboost})) player.xscale = -player.xscale;
    player.state = jump;
    player.movespeed = 0;
    player.vsp = lift;
    player.grounded = false;
    player.sprite_index = player.spr_machfreefall;
}

// What ends when one lands, which nobody does here
void end_fall(obj_player& player) {
    end_blow_in_air(player);
    const bool recoils =
        player.state == bump && (player.isrozudev || player.sprite_index == player.spr_rockethitwall);
    const bool pounds = player.state == ratmountgroundpound && shows(player, {spr_lonerozudev_groundpound});
    if (recoils || pounds || player.state == slipbanan) player.state = player.isrozudev ? ratmountjump : jump;
}

const OnTouch<obj_ventilator, obj_player> lift_player([](obj_ventilator&, obj_player& player) {
    if (!is_within_reach(player)) return;
    // Whoever already rises faster than the draft keeps his speed. A fall at 12 goes to 7, 2 and
    // -3 on successive touches, gravity aside, and end_fall first runs at -3.
    if (player.vsp > lift) player.vsp = Approach(player.vsp, lift, 5);
    if (player.state == jump) player.sprite_index = player.spr_machfreefall;
    player.jumpstop = true;
    if (is_any(player.state, skid, bodyslam, tumble) && player.sprite_index != player.spr_dive)
        blow_up(player);
    if (player.vsp >= lift && player.vsp < 0) end_fall(player);
    if (!audio::playing(sfx_fan)) scr_soundeffect(sfx_fan);
});

const OnTouch<obj_ventilator, obj_weeniemount> lift_mount([](obj_ventilator&, obj_weeniemount& mount) {
    if (mount.vsp > lift) mount.vsp = Approach(mount.vsp, lift, 5);
});

const OnTouch<obj_ventilator, obj_baddie> lift_enemy([](obj_ventilator&, obj_baddie& enemy) {
    // Enemies take the full speed at once instead of nearing it by steps; one that is held is left
    // to its holder.
    if (enemy.state != grabbed && enemy.vsp > lift) enemy.vsp = lift;
});

}  // namespace

// The updraft

void obj_ventilator::settings(Settings& with) {
    parent::settings(with);
    with.field("carries", carries);
}

void obj_ventilator::room_start() {
    // One row of leaves for each 32 pixels of height, so the draft is already full when the room
    // opens: 96 pixels get three rows.
    for (int height = bbox().top; height < bbox().bottom; height += cell) blow_leaves(*this, height);
    alarm[0] = 1;
}

void obj_ventilator::alarm_rings(int) {
    blow_leaves(*this, bbox().bottom - cell / 2);
    alarm[0] = irandom_range(15, 20);
}

void obj_ventilator::draw() {
    const Box box = bbox();
    // Fans keep their width, so the last one may stick out: a draft 96 wide gets two, at 0 and 64.
    for (int left = box.left; left < box.right; left += fan_width)
        draw::sprite(sprite_index, image_index, left, box.bottom - cell);
}

// The anti-gravity dispenser

void obj_antigrav::step() {
    if (use_collision) scr_collide(*this);
    if (ended(*this, spr_antigrav_activate)) sprite_index = spr_antigrav;
}

const OnTouch<obj_antigrav, obj_player> hand_out_bubble([](obj_antigrav& dispenser, obj_player& player) {
    // Contact lasts for many frames; without the check on the state each of them would hand out
    // another bubble.
    if (player.state == antigrav || !is_within_reach(player)) return;
    player.state = antigrav;
    player.vsp = 0;
    scr_soundeffect(sfx_antigrav1, sfx_antigrav2);
    // Takes away a bubble this player still has, so that he never wears two. The other player's
    // stays.
    with<obj_antigravbubble>([&](obj_antigravbubble& bubble) {
        if (bubble.playerid == Ref<obj_player>(player)) instance_destroy(bubble);
    });
    instance_create<obj_antigravbubble>(player.x, player.y).playerid = player;
    show(dispenser, spr_antigrav_activate);
});

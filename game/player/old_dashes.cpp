// Two dashes of an earlier moveset. No move begins them any more; whoever sets the state by hand gets them
// whole.

#include "game/common/collision.h"
#include "game/common/terrain.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/running.h"
#include "game/player/states.h"

using enum actor_state;

namespace {

constexpr double acceleration = 0.5, top_speed = 10;
constexpr double slowest_cloud = 5;
constexpr double slide_speed = 15;  // out of a face-plant
constexpr int enemies_stunned = 200;

// The speed is applied before it changes, so a new movespeed shows in the next frame. On the
// ground it grows by 0.5 a frame, from 5 to 10 in ten frames, and a higher speed is left alone. In
// the air it becomes 10 at once, whatever it was.
void dash_on(obj_player& player) {
    player.hsp = player.xscale * player.movespeed;
    if (!player.grounded)
        player.movespeed = top_speed;
    else if (player.movespeed < top_speed)
        player.movespeed += acceleration;
}

void bump_effect(const obj_player& player) {
    instance_create<obj_bumpeffect>(player.x + 10 * player.xscale, player.y + 10);
}

void scr_player_dashtumble(obj_player& player) {
    player.landAnim = false;
    player.momemtum = true;
    player.dir = player.xscale;
    dash_on(player);
    if (player.key_jump && player.grounded && !player.key_down) {
        player.jumpstop = false;
        player.vsp = -11;
        player.state = mach2;
        player.sprite_index = player.spr_mach2jump;
    }
    if (player.on_last_frame()) {
        if (!player.grounded) player.sprite_index = player.spr_mach2jump;
        player.state = mach2;
        player.grav = 0.5;
    }
    // Comes last of the three changes of state, so a jump or an ended animation in the same frame
    // gives way to the bump: its hop of -4 replaces the jump's -11. Breakable blocks ahead don't
    // count as a wall.
    if (wall_in_front(player) && !meets<obj_destructibles>(player, player.xscale)) {
        player.jumpstop = true;
        player.state = jump;
        player.vsp = -4;
        player.sprite_index = player.spr_suplexbump;
        bump_effect(player);
    }
    if (player.movespeed > slowest_cloud) kick_up_cloud(player, kind_of<obj_slidecloud>);
    player.image_speed = 0.35;
}

void scr_player_faceplant(obj_player& player) {
    player.move = held_direction(player);
    dash_on(player);
    // Looks a whole frame's travel ahead, with the hsp that dash_on() has just set: at speed 10 a
    // wall less than ten pixels away already counts. Slopes and breakable blocks don't.
    if (meets<obj_solid>(player, player.hsp) && !meets<obj_slope>(player, player.hsp) &&
        !meets<obj_destructibles>(player, player.hsp)) {
        shake_enemies([](obj_baddie& enemy) { enemy.alarm[0] = enemies_stunned; });
        shake_room();
        slam_into_wall(player, 2.5, 3);
        player.image_speed = 0.35;
        bump_effect(player);
    }
    if (player.on_last_frame()) {
        player.image_speed = 0.35;
        player.state = player.key_attack ? mach2 : normal;
        player.grav = 0.5;
    }
    // Overrides the end of the animation above, so down held on the ground wins over mach2 and
    // normal. The 15 it sets also passes the cloud test below in this frame.
    if (player.key_down && player.grounded && player.vsp > 0) {
        player.grav = 0.5;
        player.sprite_index = player.spr_crouchslip;
        player.state = crouchslide;
        player.movespeed = slide_speed;
    }
    if (player.movespeed > slowest_cloud) kick_up_cloud(player, kind_of<obj_dashcloud2>);
}

const PlayerState states[] = {{dashtumble, scr_player_dashtumble},
                              {faceplant, scr_player_faceplant, kills | rams}};

}  // namespace

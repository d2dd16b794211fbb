// Short turns of single levels: a costume, a portal, golf

#include <algorithm>
#include <cmath>

#include "game/common/global.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/baddie.h"
#include "game/player/coop.h"
#include "game/player/memory.h"
#include "game/player/moves.h"
#include "game/player/player_collision.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/states.h"
#include "game/progression/combo.h"
#include "game/progression/pickups.h"
#include "game/transformations/forms.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

constexpr double costume_speed = 4, costume_jump = -11, costume_cut = 10;
constexpr double points_lost = 5, loss_pause = 30;

constexpr double meteor_speed = 20, enemies_hop = -7;
constexpr double bee_speed = 10;
constexpr double ball_speed = 4, fast_ball_speed = 6, ball_speeds_up_after = 35;

// The costume of the animatronic, which costs points to wear

struct Costume {
    double lasts = 360;     // frames
    // At 0 from the start, so the first frame in the costume already costs points. After that a
    // loss comes every 31 frames: 30 to count down and one to lose. Over the 361 frames until it
    // falls apart that makes 12 losses, or at most 60 points.
    double loss_comes = 0;  // in so many frames
};
Memory<Costume> costumes{animatronic};

void lose_points(obj_player& player) {
    // Set before the test for points, or a player without any would come back here in every frame
    // instead of after the pause.
    costumes[player].loss_comes = loss_pause;
    if (global.collect <= 0) return;
    // With 3 points left just those 3 go, and the score stops at 0.
    global.collect = std::max(global.collect - points_lost, 0.0);
    for (int piece = 0; piece < 10; ++piece) create_debris(player.x, player.y, any_small_collectible(), true);
}

void fall_apart(obj_player& player) {
    scatter_costume(player);
    player.state = normal;
}

void scr_player_animatronic(obj_player& player) {
    player.sprite_index = spr_pepanimatronic;
    player.image_speed = 0.35;
    player.move = held_direction(player);
    // This uses the movespeed that the frame before left behind, as it is set further down: from a
    // standstill the first frame with a held direction still gives 0, the second gives 4.
    player.hsp = player.move * player.movespeed;
    // Letting go of the key cuts the rise to a tenth, say from -8 to -0.8. jumpstop lets that
    // happen once in a jump; without it the speed would be divided again in each frame of the
    // rise.
    if (player.vsp < 0 && !player.key_jump2 && !player.jumpstop) {
        player.jumpstop = true;
        player.vsp /= costume_cut;
    }
    remember_jump(player);
    if (player.move != 0) player.xscale = player.move;
    player.movespeed = player.move != 0 ? costume_speed : 0;

    if (costumes[player].lasts > 0)
        --costumes[player].lasts;
    else
        fall_apart(player);
    if (costumes[player].loss_comes > 0)
        --costumes[player].loss_comes;
    else
        lose_points(player);

    // The press was remembered above, so one made shortly before landing can still count. Asking
    // for vsp above 0 keeps a player who is already on his way up from jumping again.
    if (!player.grounded || player.vsp <= 0 || !jump_waits(player)) return;
    forget_jump(player);
    player.vsp = costume_jump;
    player.jumpstop = false;
}

// Out of the escape's portal

void scr_player_portal(obj_player& player) {
    player.mach2 = 0;
    // Until the entrance has played to its end nothing else happens; then the player drops out in
    // the bodyslam state.
    if (!ended(player, spr_pizzaportalentrancestart)) return;
    instance_create<obj_pizzaportalfade>(player.x, player.y);
    make_room_for_partner(player);
    player.state = bodyslam;
    show(player, player.shotgunAnim ? player.spr_shotgunjump3 : player.spr_bodyslamfall);
    player.grav = 0.5;
}

// Golf

void scr_player_golf(obj_player& player) {
    player.landAnim = player.jumpAnim = false;
    player.image_speed = 0.35;
    keep_combo();
    if (player.sprite_index == player.spr_golfidle) {
        if (const double aim = held_direction(player); aim != 0) player.xscale = aim;
        if (player.key_slap2) show(player, player.spr_golfswing);
    }
    // The cast isn't checked, so whatever golfid refers to has to be an Actor. A ball that is gone
    // ends the state before its own state is read.
    const auto* ball = static_cast<const Actor*>(player.golfid.get());
    if (ended(player, player.spr_golfswing) || !ball || !is_any(ball->state, golf, thrown))
        player.state = normal;
}

// Nothing in the game puts a player into the others.

void strike(obj_player& player) {
    player.movespeed = 0;
    with<obj_baddie>([](obj_baddie& enemy) {
        if (!point_in_camera(enemy.x, enemy.y, view())) return;
        enemy.vsp = enemies_hop;
        enemy.hsp = 0;
    });
    camera_shake(10, 30);
    show(player, spr_meteorpep_land);
}

void scr_player_meteorpep(obj_player& player) {  // flies backwards
    player.mach2 = player.vsp = 0;
    player.landAnim = true;
    // The sprites carry the sequence: impact leads to flying, a wall leads to landing through
    // strike, and the end of the landing leads back to normal. Speed across exists just while the
    // flying sprite is shown.
    if (ended(player, spr_meteorpep_impact)) player.sprite_index = spr_meteorpep_flying;
    if (player.sprite_index == spr_meteorpep_flying) {
        if (player.movespeed <= meteor_speed) ++player.movespeed;
        player.hsp = std::floor(-player.xscale * player.movespeed);
    } else {
        player.hsp = 0;
    }
    // He flies backwards, so the wall is looked for behind him. strike changes the sprite, which
    // makes hsp 0 in the next frame and keeps the blow from repeating.
    if (player.hsp != 0 && scr_solid(player, player.x - player.xscale, player.y)) strike(player);
    if (ended(player, spr_meteorpep_land)) player.state = normal;
    player.image_speed = 0.35;
}

Memory<double> stung;  // for so many frames still

void scr_player_bee(obj_player& player) {
    player.image_speed = 0.8;
    player.sprite_index = player.spr_hurtwalk;
    player.movespeed = bee_speed;
    player.hsp = player.xscale * player.movespeed;
    // hsp is already set for this frame, so the turn takes effect in the next one.
    if (meets<obj_solid>(player, player.xscale) && !meets<obj_slope>(player, player.xscale))
        player.xscale = -player.xscale;
    if (stung[player] > 0)
        --stung[player];
    else
        player.state = normal;
}

void scr_player_boulder(obj_player& player) {  // moves twice a frame
    hide(player);
    player.image_speed = 0.35;
    scr_collide_player(player);
}

void scr_player_runonball(obj_player& player) {
    player.move = held_direction(player);
    // With the attack key held he runs where image_xscale points, whatever direction is held.
    player.hsp = (player.key_attack ? player.image_xscale : player.move) * player.movespeed;
    player.jumpstop = false;
    player.vsp = player1().vsp;
    player.sprite_index = spr_player_slipnslide;
    if (!player.key_attack) {
        player.mach2 = 0;
    } else if (player.grounded) {
        // mach2 counts frames on the ground with the key held: from 0, the 35th raises the speed
        // from 4 to 6. In the air both stay as they are, and letting go of the key starts the
        // count again.
        if (player.mach2 < ball_speeds_up_after) ++player.mach2;
        player.movespeed = player.mach2 < ball_speeds_up_after ? ball_speed : fast_ball_speed;
    }
    player.image_speed = 0.35;
}

const PlayerState states[] = {
    {animatronic, scr_player_animatronic},
    {portal, scr_player_portal, stays_put},
    {golf, scr_player_golf},
    {meteorpep, scr_player_meteorpep},
    {bee, scr_player_bee},
    {boulder, scr_player_boulder},
    {runonball, scr_player_runonball},
};

}  // namespace

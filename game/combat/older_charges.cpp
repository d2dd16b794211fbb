// Charges of an earlier moveset: with a partner held out ahead, with the chainsaw, and an older grab dash.
// No move begins them any more; whoever is put into one of them gets through it.

#include <algorithm>

#include "game/common/collision.h"
#include "game/common/terrain.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/states.h"

using enum Character;
using enum actor_state;

namespace {

// Four player states, each run by one function a frame that sets the speed, picks the sprite and
// decides what comes next. In the charge and both chainsaw states hsp is the facing times
// movespeed, so a negative movespeed carries the player backwards. Which stage a move is in is
// read from its sprite, so a changed sprite also changes the flow. At a wall the pogo goes over
// into chainsawbump; the other ways out lead to general states such as normal, jump or mach2.
constexpr double charge_speed = 10, charge_forward = 0.05, most_winded = 2000;
constexpr double jump_speed = -11;
constexpr double dash_speed = 8, dash_top_speed = 12, slowest_cloud = 5;
constexpr double saw_speed = 12, saw_top_speed = 20, saw_acceleration = 0.1;

// A slope lets the player through even where scr_solid finds something, or a charge would bounce
// off every hill.
bool bumps(const obj_player& player, double dx) {
    return scr_solid(player, player.x + dx, player.y) && !meets<obj_slope>(player, dx);
}

// Names no state itself. A caller that needs a certain one sets it after this call, as the pogo
// does.
void bump_into(obj_player& player) {
    bounce_off(player, 2.5, 3);
    player.movespeed = 0;
    instance_create<obj_bumpeffect>(player.x + 10 * player.xscale, player.y + 10);
}

// The enemy or partner held out ahead is let go by itself.
void scr_player_tacklecharge(obj_player& player) {
    if (player.windingAnim < most_winded) ++player.windingAnim;
    player.move = held_direction(player);
    // Still uses the movespeed of the frame before. The next line sets it afresh instead of adding
    // up: 10, or 10.05 while the way ahead is held.
    player.hsp = player.xscale * player.movespeed + rail_carry(player);
    player.movespeed = charge_speed + (player.move == player.xscale ? charge_forward : 0);
    player.sprite_index = player.spr_charge;
    player.image_speed = 0.65;
    cut_jump(player);
    // Cleared on coming down. Asking for vsp > 0 keeps a takeoff, still near the ground, from
    // counting as a landing.
    if (player.grounded && player.vsp > 0) player.jumpstop = false;
    if (player.grounded && jump_waits(player)) {
        show(player, spr_player_secondjump1);
        play_own(player, sfx_jump, sfx_VIZUZ_jump);
        player.vsp = jump_speed;
    }
    remember_jump(player);
    // What can be broken doesn't stop the charge. The return skips the choices below, so no skid
    // or slide follows a bump in the same frame.
    if (bumps(player, player.hsp) && !meets<obj_destructibles>(player, player.hsp)) return bump_into(player);
    if (!player.grounded) return;
    leave_dash_cloud(player, kind_of<obj_dashcloud>);

    // Attack let go while holding ahead goes over to walking; let go with no direction, it skids.
    // Holding back skids even with attack held. The slide comes last and so needs attack held and
    // no holding back.
    if (player.move == player.xscale && !player.key_attack) {
        player.state = normal;
    } else if (player.move == -player.xscale || !player.key_attack) {
        start_skid(player,
                   player.move == -player.xscale ? player.spr_machslideboost : player.spr_machslidestart);
    } else if (player.key_down) {
        player.sprite_index = player.spr_crouchslip;
        player.state = crouchslide;
    }
}

// The grab dash

void scr_player_grabbing(obj_player& player) {
    dash_ahead(player);
    player.image_speed = 0.35;
    // On the ground 8 grows to 12 in four frames; in the air 12 is there at once. Under the Sjump
    // sprite the speed is left alone.
    if (player.sprite_index != spr_player_Sjump)
        player.movespeed = player.grounded ? std::min(player.movespeed + 1, dash_top_speed) : dash_top_speed;
    if (!player.grounded && player.sprite_index == player.spr_suplexdash)
        show(player, player.spr_suplexdashjumpstart);

    // Asking again on the ground starts the dash over. Otherwise one sprite leads to the next: the
    // ground dash ends in normal, while in the air the jump's start runs into the jump and that
    // into a fall.
    if (player.key_chainsaw2 && player.grounded) {
        player.vsp = 0;
        start_grab_dash(player, player.spr_suplexdash, dash_speed);
        player.state = grabbing;
    } else if (ended(player, player.spr_suplexdashjump)) {
        player.sprite_index = player.spr_fall;
        player.state = jump;
    } else if (ended(player, player.spr_suplexdash) || ended(player, spr_player_Sjump)) {
        player.state = normal;
    } else if (ended(player, player.spr_suplexdashjumpstart)) {
        player.sprite_index = player.spr_suplexdashjump;
    }
    // Asked after the endings above, so a wall met as an animation ends still gives the bounce.
    if (wall_in_front(player)) {
        play_own(player, sfx_bump, sfx_VIZUZ_wallimpact);
        return bump_into(player);
    }
    if (player.movespeed > slowest_cloud) kick_up_cloud(player, kind_of<obj_slidecloud>);
    // Holding back breaks the dash off, whatever state was chosen above.
    if (player.move != -player.xscale) return;
    player.image_index = 0;
    if (!player.grounded) player.sprite_index = player.spr_suplexcancel;
    player.state = player.grounded ? normal : jump;
}

// The chainsaw: on its tip as on a pogo stick, and ahead

void scr_player_chainsawpogo(obj_player& player) {
    player.landAnim = true;
    player.image_speed = 0.35;
    player.hsp = player.xscale * player.movespeed;
    if (player.ladderbuffer > 0) --player.ladderbuffer;
    if (player.jumpAnim) bump_head(player);
    // Looks one pixel ahead, not a whole step.
    if (bumps(player, player.xscale)) {
        bump_into(player);
        player.state = chainsawbump;
        return;
    }
    if ((player.sprite_index == spr_player_chainsawpogo1 && player.image_index >= 3) ||
        (player.sprite_index == spr_player_chainsawpogobounce && player.image_index >= 4))
        player.sprite_index = spr_player_chainsawpogo2;
    // Turns the facing and keeps movespeed, so a run of 6 is one of -6 in the next frame.
    if (const double move = held_direction(player); move != 0) player.xscale = move;
    if (player.key_down) return;
    player.sprite_index = spr_player_chainsawair;
    player.state = jump;
}

// The speed has a floor but no ceiling here: 6 becomes 12, 15 stays 15.
void saw_ahead(obj_player& player) {
    leave_effect(player, kind_of<obj_superdashcloud>);
    burst(player, particle_grabcloud);
    show(player, spr_player_chainsawdash);
    player.movespeed = std::max(player.movespeed, saw_speed);
}

void scr_player_chainsawbump(obj_player& player) {
    player.hsp = player.xscale * player.movespeed;
    player.move = held_direction(player);
    // Revving or idling on the ground, the run dies away by 1 a frame; in the air it is kept.
    if (player.grounded && player.movespeed > 0 &&
        shows(player, {spr_player_chainsawrev, spr_player_chainsawidle}))
        --player.movespeed;
    // Idling lasts as long as the key is held and is the stage in which the player can turn.
    // Letting go gives a small hop and the dash's start, whose end calls saw_ahead.
    if (player.sprite_index == spr_player_chainsawidle) {
        if (player.move != 0) player.xscale = player.move;
        if (!player.key_chainsaw) {
            player.vsp = -5;
            show(player, spr_player_chainsawdashstart);
        }
    }
    if (ended(player, spr_player_chainsawrev)) player.sprite_index = spr_player_chainsawidle;
    if (ended(player, spr_player_chainsawdashstart)) saw_ahead(player);

    // Read after saw_ahead, so the dash's first frame already counts. From 12 it takes some eighty
    // frames to reach 20, and the animation quickens from 0.52 to about 0.6.
    const bool saws = player.sprite_index == spr_player_chainsawdash;
    if (saws && player.movespeed < saw_top_speed) player.movespeed += saw_acceleration;
    player.image_speed = 0.4 + (saws ? player.movespeed * 0.01 : 0);
    // Without the sprite test the recoil would begin again in each frame spent near the wall.
    if (meets<obj_solid>(player, player.xscale) && !meets<obj_destructibles>(player, player.xscale) &&
        player.sprite_index != spr_player_chainsawhitwall) {
        camera_shake(10, 30);
        player.vsp = -6;
        // With the facing unchanged this carries the player away from the wall from the next frame
        // on. The animation's end puts it back to 0, or normal would take over a negative speed.
        player.movespeed = -4;
        show(player, spr_player_chainsawhitwall);
    }
    if (!instance_exists<obj_chainsawpuff>()) instance_create<obj_chainsawpuff>(player.x, player.y);

    // Asked first, so a jump wins over an animation that ends in the same frame.
    if (player.key_jump && player.grounded) {
        player.jumpstop = false;
        player.vsp = jump_speed;
        player.state = mach2;
        player.sprite_index = player.spr_mach2jump;
    } else if (ended(player, spr_player_chainsawhit) || ended(player, spr_player_chainsawdash)) {
        player.state = player.key_attack ? mach2 : normal;
    } else if (ended(player, spr_player_chainsawhitwall)) {
        player.state = normal;
        player.movespeed = 0;
    }
}

const PlayerState states[] = {
    {tacklecharge, scr_player_tacklecharge, kills | attacks | leaves_trail | rams | carries},
    {grabbing, scr_player_grabbing, leaves_trail | carries},
    {chainsawpogo, scr_player_chainsawpogo},
    {chainsawbump, scr_player_chainsawbump, kills | leaves_trail | rams | unhurt}};

}  // namespace

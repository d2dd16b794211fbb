// What happens to a player who touches something that turns it into something else, or blows up

#include <cmath>

#include "game/combat/attacks.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/explosives.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/reach.h"
#include "game/transformations/form_moves.h"
#include "game/transformations/forms.h"

using enum Character;
using enum actor_state;

namespace {

constexpr double blast_speed = 14, above_blast = 8;  // pixels to either side of its centre
constexpr double carrying_speed = 6;
constexpr double kicked_up = -9, kicked_ahead = 7, kick_pause = 15;

bool lunges(const obj_player& player) { return is_any(player.state, grabdash, punch, lungeattack); }
// Q has no need to lunge: his run in mach2 grabs things by itself.
bool grabs_running(const obj_player& player) { return player.character == Q && player.state == mach2; }

// The pose in which draws_sword leaves him; struck then ends the wait.
bool waits_for_thunder(const obj_player& player) {
    return player.state == knightpep && player.sprite_index == player.spr_knightpepstart;
}

// In a game for two, the bolt passes through whoever isn't waiting for it while his partner is. If
// both wait or neither does, it takes the one it touches.
const OnTouch<obj_player, obj_thunder> struck([](obj_player& player, obj_thunder& thunder) {
    const obj_player* partner = partner_of(player);
    const bool meant_for_partner = partner && waits_for_thunder(*partner) && !waits_for_thunder(player);
    if (meant_for_partner || !is_within_reach(player)) return;
    // Other moves end with an animation of their own.
    if (is_any(player.state, knightpep, normal)) show(player, player.spr_knightpepthunder);
    rumble(player, 1, 0.9);
    scr_soundeffect(sfx_thunder);
    // Gone at once, so that one bolt strikes one player once.
    instance_destroy(thunder);
    camera_shake(10, 30);
});

// Walking into the stone does nothing: it takes a lunge, or Q's run, with both feet on the ground.
const OnTouch<obj_player, obj_swordstone> draws_sword([](obj_player& player, obj_swordstone& stone) {
    if (!is_within_reach(player) || !player.grounded || stone.sprite_index != spr_swordstone ||
        !(lunges(player) || grabs_running(player)))
        return;
    scr_soundeffect(sfx_sword);
    // He has to stand still from here on, as the start pose lasts until the thunder finds him.
    player.movespeed = player.hsp = player.vsp = 0;
    stone.image_index = 1;
    show(player, player.spr_knightpepstart);
    player.image_speed = 0.35;
    player.state = knightpep;
    explain_form("This is the knight transformation paprikás krumpli", global.tv_knight, "knight");
});

// direction is -1 or 1 and serves as xscale, so he looks the way he flies.
void fly_sideways(obj_player& player, double direction) {
    player.state = bombpepside;
    player.xscale = direction;
    player.movespeed = blast_speed;
    player.sprite_index = player.spr_hurt;
}

// Those already flying from a blast are left out, or each further frame of contact would start
// their flight again. The super jump and its charge are left out, too.
const OnTouch<obj_player, obj_bombexplosion> blown_away([](obj_player& player, obj_bombexplosion& blast) {
    if (!is_within_reach(player) || !scr_transformationcheck(player) ||
        is_any(player.state, bombpepside, bombpepup, sjump, sjumpprep))
        return;
    // Degrees run counter-clockwise from the right, with 90 straight up. A player 30 pixels right
    // of the blast and 40 above it is at about 53, which counts as above.
    const double direction = point_direction(blast.x, blast.y, player.x, player.y);
    const bool above = direction >= 45 && direction < 135;
    // Only from the air is he thrown upwards. On the ground, less than 8 pixels from the centre,
    // he flies left whatever the angle.
    if (above && !player.grounded) {
        player.state = bombpepup;
        player.bombup_dir = -1;
        show(player, player.spr_superspringplayer);
    } else if (player.grounded && std::abs(player.x - blast.x) < above_blast) {
        fly_sideways(player, -1);
    } else if (!above) {
        // The left side reaches from 135 up to but not including 270; the rest goes right. At the
        // same height, a player at x 160 and a blast at 100 give 0, so right.
        fly_sideways(player, direction >= 135 && direction < 270 ? -1 : 1);
    }
});

// Player and bomb keep hold of each other, through bombgrabID and playerid, and both change state
// together. Taking it also lights it.
void pick_up(obj_player& player, obj_pizzagoblinbomb& bomb) {
    player.state = bombgrab;
    show(player, player.spr_haulingstart);
    player.bombgrabID = bomb;
    player.movespeed = carrying_speed;
    bomb.lit = true;
    bomb.state = grabbed;
    bomb.playerid = player;
    explain_form("This is the bomb transformation text kokusz golyo", global.tv_bombpep, "bombpep");
}

const OnTouch<obj_player, obj_pizzagoblinbomb> meets_bomb([](obj_player& player, obj_pizzagoblinbomb& bomb) {
    // This goes for kicks as well as for taking it.
    if (!bomb.grabbable) return;
    if (player.state != boxxedpepspin) {
        const bool takes_it =
            lunges(player) && bomb.state == normal && scr_transformationcheck(player) && !player.cutscene;
        if (takes_it || grabs_running(player)) pick_up(player, bomb);
    } else if (bomb.kickbuffer <= 0) {
        bomb.vsp = kicked_up;
        bomb.movespeed = kicked_ahead;
        bomb.image_xscale = player.xscale;
        // Contact lasts longer than a frame; without the pause the bomb would be kicked anew in
        // each.
        bomb.kickbuffer = kick_pause;
        bomb.lit = true;
        bomb.y -= 1;
    }
});

const OnTouch<obj_player, obj_canongoblinbomb> sets_off_bomb([](obj_player& player,
                                                                obj_canongoblinbomb& bomb) {
    // A bomb on the ground does nothing by touch, nor does one that meets a player who is hurt,
    // taunting or parrying.
    if (player.hurted || bomb.grounded || is_any(player.state, taunting, parry)) return;
    instance_destroy(bomb);
    // Put where the player is, not where the bomb was, so that it touches him and burnt does the
    // hurting.
    instance_create<obj_canonexplosion>(player.x, player.y);
});

const OnTouch<obj_player, obj_canonexplosion> burnt([](obj_player& player, obj_canonexplosion& explosion) {
    scr_hurtplayer(player, explosion);
});

}  // namespace

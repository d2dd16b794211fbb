// What hurts a player comes through here. The first rule that fits decides.

#include <algorithm>

#include "game/combat/attacks.h"
#include "game/combat/hurtbox.h"
#include "game/combat/sounds.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/baddie.h"
#include "game/player/moves.h"
#include "game/player/states.h"
#include "game/presentation/camera.h"
#include "game/progression/level_modes.h"
#include "game/progression/pickups.h"
#include "game/transformations/forms.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum Character;
using enum actor_state;

namespace {

// Frames
constexpr int hurt_lasts = 100, safe_after_hurt = 150;
constexpr int bump_lasts = 60, safe_after_bump = 120;

constexpr double lost_combo_time = 25, lost_points = 50;  // points: for each level of the heat
constexpr int lost_collectibles = 10;
constexpr double panel_trembles = 60;
constexpr int barrel_pieces = 4;

// Also in the frame in which a door or the chaser takes him: he would fall out of the next room. Who cheers
// at a door has given his key, and the door lets nobody in who is thrown out of his pose.
bool is_out_of_reach(const obj_player& player) {
    return global.failcutscene ||
           is_any(player.state, parry, debugstate, golf, slipbanan, taunting, hitstop, door, victory,
                  timesup) ||
           (player.state == grabdash && player.flash);
}

bool shrugs_it_off(const obj_player& player) {
    return has(player.state, unhurt) || (has(player.state, armoured) && !player.cutscene) ||
           (player.state == bombpep && !player.hurted);
}

bool can_be_hurt(const obj_player& player) {
    const bool soft = is_any(player.state, cheesepep, cheesepepstickside, cheesepepstickup);
    return !is_any(player.state, hurt, ratmounthurt, grabbed) && (!player.hurted || soft) && !player.cutscene;
}

void lose_points(const obj_player& player) {
    global.combotime -= lost_combo_time;
    if (auto* camera = first<obj_camera>()) camera->healthshaketime = panel_trembles;
    if (global.pizzadelivery) return;
    global.collect = std::max(0.0, global.collect - lost_points * (global.stylethreshold + 1));
    if (global.collect == 0) return;
    for (int piece = 0; piece < lost_collectibles; ++piece)
        instance_create<obj_pizzaloss>(player.x, player.y).sprite_index = any_small_collectible();
}

void protect(obj_player& player, int hurt_frames, int safe_frames) {
    player.alarm[obj_player::hurt_ends] = hurt_frames;
    player.alarm[obj_player::protection_ends] = safe_frames;
    player.hurted = true;
}

void hurt_rider(obj_player& player) {
    player.state = ratmounthurt;
    player.movespeed = 6;
    player.vsp = -9;
    player.flash = 1;
    cry_out(player);
    player.alarm[obj_player::hurt_ends] = hurt_lasts;
    player.hurted = true;
    instance_create<obj_spikehurteffect>(player.x, player.y);
    lose_points(player);
}

void lose_shield(obj_player& player) {
    player.pizzashield = false;
    instance_create<obj_sausageman_dead>(player.x, player.y).sprite_index = spr_pizzashield_collectible;
    player.hsp = -player.xscale * 4;
    player.vsp = -5;
    player.state = bump;
    show(player, player.spr_bump);
    protect(player, bump_lasts, safe_after_bump);
    cry_out(player);
}

// What it was until now falls apart.
void lose_form(const obj_player& player) {
    if (is_any(player.state, mort, morthook, mortjump, mortattack))
        instance_create<obj_mortflyaway>(player.x, player.y).image_xscale = -player.xscale;
    if (is_any(player.state, barrel, barrelclimbwall, barreljump, barrelslide))
        for (int piece = 0; piece < barrel_pieces; ++piece) create_debris(player.x, player.y, spr_wooddebris);
}

// A ghost is safe in there; an enemy isn't.
void lose_possessed(obj_player& player) {
    Instance* body = player.possessID.get();
    if (!body || !is_a<obj_baddie>(*body)) return;
    instance_destroy(*body);
    player.state = ghost;
}

// A shot that was aimed is turned to where it flies, not mirrored.
double facing(const Instance& source) {
    const bool turned_round = is_a<obj_hurtbox>(source) && lengthdir_x(1, source.image_angle) < 0;
    return sign(source.image_xscale) * (turned_round ? -1 : 1);
}

// The state tells by the sprite. Who has only one turns round, or he would fly back past who hit him.
void show_hurt(obj_player& player, const Instance& source) {
    const bool from_behind = player.xscale == facing(source);
    const bool is_behind = sign(source.x - player.x) == -player.xscale;
    if (from_behind && is_behind && player.spr_hurtjump == player.spr_hurt) player.xscale = -player.xscale;
    show(player, from_behind ? player.spr_hurtjump : player.spr_hurt);
}

void hurt_badly(obj_player& player, const Instance& source) {
    lose_form(player);
    if (instance_exists<obj_hardmode>())  // it gets easier by one level
        global.heatmeter_count = (global.heatmeter_threshold - 1) * global.heatmeter_threshold_count;
    cry_out(player);
    instance_create<obj_bangeffect>(player.x, player.y);
    protect(player, hurt_lasts, safe_after_hurt);
    show_hurt(player, source);
    player.movespeed = 8;
    player.vsp = -14;
    player.state = hurt;
    player.flash = 1;
    instance_create<obj_spikehurteffect>(player.x, player.y);
    lose_points(player);
}

}  // namespace

void cry_out(const obj_player& player) {
    if (player.character != W) return scr_soundeffect(sfx_hurt);
    scr_soundeffect(sfx_VIZUZ_hurt);
    play_if_silent(
        {sfx_VIZUZouch1, sfx_VIZUZouch2, sfx_VIZUZouch3, sfx_VIZUZouch4, sfx_VIZUZouch5, sfx_VIZUZouch6});
}

void scr_hurtplayer(obj_player& player, const Instance& source) {
    if (is_out_of_reach(player)) return;
    if (player.state == ghostpossess) return lose_possessed(player);
    if (player.isrozudev) {
        if (!player.hurted && !player.cutscene) hurt_rider(player);
    } else if (shrugs_it_off(player)) {
        return;
    } else if (player.pizzashield) {
        lose_shield(player);
    } else if (can_be_hurt(player)) {
        hurt_badly(player, source);
    }
}

void scr_hurtplayer(obj_player& player) { scr_hurtplayer(player, player); }

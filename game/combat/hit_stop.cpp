#include "game/combat/hit_stop.h"

#include "game/combat/attacks.h"
#include "game/common/terrain.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/player/moves.h"
#include "game/player/player_collision.h"
#include "game/player/states.h"
#include "runtime/random.h"

using enum Character;
using enum actor_state;

namespace {

constexpr double trembles_by = 4;  // pixels around the spot of the hit
constexpr double bounce = -11;

}  // namespace

void store_move(obj_player& player) {
    player.tauntstoredstate = player.state;
    player.tauntstoredsprite = player.sprite_index;
    player.tauntstoredmovespeed = player.movespeed;
    player.tauntstoredvsp = player.vsp;
}

void resume_move(obj_player& player) {
    player.movespeed = player.tauntstoredmovespeed;
    player.sprite_index = player.tauntstoredsprite;
    player.state = player.tauntstoredstate;
    player.vsp = player.tauntstoredvsp;
}

actor_state current_move(const obj_player& player) {
    return player.state == hitstop ? player.tauntstoredstate : player.state;
}

void tremble(obj_player& player) {
    // A platform takes him along, or he would end up in the air above it.
    if (const auto* platform = player.platformid.get()) player.hitY += platform->vsp;
    player.x = player.hitX + random_range(-trembles_by, trembles_by);
    player.y = player.hitY + random_range(-trembles_by, trembles_by);
    if (scr_solid_player(player, player.x, player.y)) player.y = player.hitY;
    if (scr_solid_player(player, player.x, player.y)) player.x = player.hitX;
}

void stop_trembling(Actor& who) {
    if (!is_any(who.state, hit, hitstop)) return;
    who.x = who.hitX;
    who.y = who.hitY;
}

void stop_for_hit(obj_player& player, double frames) {
    stop_trembling(player);
    // The move that a taunt has interrupted is still stored, and goes on after the stop.
    const bool taunts_now = player.state == taunting && (taunts(player) || super_taunts(player));
    if (player.state != hitstop && !taunts_now) store_move(player);
    player.hitLag = frames;
    player.hitX = player.x;
    player.hitY = player.y;
    player.state = hitstop;
}

void show_hit(const Instance& victim, int pieces) {
    for (int piece = 0; piece < pieces; ++piece) {
        instance_create<obj_slapstar>(victim.x, victim.y);
        instance_create<obj_baddiegibs>(victim.x, victim.y);
    }
    camera_shake(3, 3);
}

namespace {

// Off what it drove into the ground, or dashed into in the air. The W character just falls on.
bool bounces_off(const obj_player& player) {
    if (player.sprite_index == player.spr_piledriverland) return true;
    return player.state == grabdash && player.character != W &&
           shows(player, {player.spr_suplexdashjumpstart, player.spr_suplexdashjump});
}

void end_stop(obj_player& player) {
    player.x = player.hitX;
    player.y = player.hitY;
    resume_move(player);
    if (bounces_off(player)) {
        show(player, player.spr_suplexland);
        player.vsp = bounce;
        player.jumpstop = false;
        player.jumpAnim = true;
        player.state = jump;
    } else if (is_any(player.state, grabdash, finishingblow)) {
        player.state = normal;
    }
}

void scr_player_chainsaw(obj_player& player) {
    player.hsp = player.vsp = 0;
    tremble(player);
    --player.hitLag;

    // Pressed now, done as soon as it can move
    remember_jump(player);
    if (player.key_slap2) {
        player.input_buffer_slap = 0;
        player.input_attack_buffer = 8;
    }
    player.image_speed = 0;
    if (player.hitLag <= 0) end_stop(player);
}

const PlayerState states[] = {{hitstop, scr_player_chainsaw, low | leaves_trail | in_scene | handless}};

}  // namespace

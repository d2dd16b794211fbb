// The duel: each walks to his mark, and both wait for the signal. Whoever shoots first hits. It goes on until
// one of them has had enough. He and the player run a half of it each.

#include "game/bosses/arena/vigilante.h"
#include "game/bosses/framework/round_controller.h"
#include "game/bosses/framework/states.h"
#include "game/combat/projectiles.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/states.h"
#include "runtime/collision.h"
#include "runtime/game.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// Runs the duel as two halves in step, the boss's and the player's, which meet in
// boss.duel_buffer. call_duel sends both to their marks; the player goes over to superattack when
// he stands there, and the boss follows him. The buffer then falls to 0, which brings up the
// signal: the player may now fire, and the boss fires once the signal is gone. Whoever fires sets
// -1, and when the shots are gone the wait begins anew.
SPRITE(spr_duelsignal);

constexpr double called_below = 300;                     // health
constexpr double called_before = 25 * game::frame_rate;  // the end of the last round
constexpr double his_mark = 2.0 / 3, players_mark = 1.0 / 3;
constexpr double wait_at_least = 120;
constexpr int wait_longer = 80;
constexpr double damage = 150, damage_to_him = 350;
constexpr double freeze_frames = 20;

// Not everybody has a pose for it.
Sprite shot_of(const obj_player& player) {
    return player.character == Character::V ? spr_playerV_revolvershoot : player.spr_pistolshot;
}

// Returns whether he stands there.
bool walk_to(Actor& who, double share) {
    const double mark = room::width() * share;
    who.hsp = 0;
    who.movespeed = Approach(who.movespeed, 8, 0.5);
    // The place is set directly, with hsp at 0 so that it adds nothing. Approach stops on the mark
    // itself, so the test for equality below can hold.
    who.x = Approach(who.x, mark, who.movespeed);
    if (who.x == mark) who.movespeed = 0;
    return who.x == mark && who.grounded;
}

void wait_for_signal(obj_vigilantebossOLD& boss) {
    boss.duel_buffer = wait_at_least + irandom_range(0, wait_longer);
}

// Whatever has struck the player, he comes back to his mark. A partner can only watch.
void call_back() {
    with_players([](obj_player& player) {
        // This runs in every frame of the boss's half. The duel states are entered as out_of_reach
        // below, so a player who is already in one is passed over; otherwise he would be sent back
        // to walking each time.
        if (is_within_reach(player) && !is_any(player.state, hit, thrown, hitstop))
            player.state = superattackstart;
    });
}

void boss_vigilante_superattackstart(obj_vigilantebossOLD& boss) {
    const bool stands = walk_to(boss, his_mark);
    boss.image_xscale = boss.side_of_centre();
    boss.sprite_index = !boss.grounded ? boss.fallspr : stands ? boss.idlespr : boss.walkspr;
    call_back();
    // He waits for the player here, since superattack is set by the player's own half once he
    // stands on his mark.
    if (!stands || boss.lastplayerid->state != superattack) return;
    boss.begin(superattack, boss.idlespr);
    wait_for_signal(boss);
}

void be_shot(obj_vigilantebossOLD& boss, obj_shotgunbullet& bullet) {
    obj_player& rival = *boss.lastplayerid;
    instance_destroy(bullet);
    boss.boss_hurt_noplayer(damage_to_him);
    boss.image_xscale = boss.side_of_centre();
    boss.hithsp = boss.hitvsp = 0;
    boss.hitLag = freeze_frames;
    // The 350 of a hit are more than the 300 health below which the duel is called, so one called
    // for his health can end with the first shot.
    if (boss.hp > 0) return;
    boss.boss_destroy(rival);
    boss.x = boss.hitX = room::width() * 0.6;
    rival.x = rival.hitX = room::width() * 0.4;
    if (shot_of(rival)) show(rival, shot_of(rival));
}

void show_signal(obj_vigilantebossOLD& boss) {
    auto& signal = instance_create<obj_cloudeffect>(room::width() / 2.0, room::height() / 2.0);
    signal.sprite_index = spr_duelsignal;
    signal.depth = -100;
    boss.duelinst = signal;
}

void boss_vigilante_superattack(obj_vigilantebossOLD& boss) {
    obj_player& rival = *boss.lastplayerid;
    boss.hsp = 0;
    if (ended(boss, spr_playerV_revolvershoot))
        show(boss, spr_playerV_revolverend);
    else if (ended(boss, spr_playerV_revolverend))
        show(boss, boss.idlespr);
    if (auto* bullet = instance_place<obj_shotgunbullet>(boss, boss.x, boss.y)) return be_shot(boss, *bullet);

    if (rival.state == hit) rival.hithsp = rival.hitvsp = 0;  // shot, he drops where he stands
    call_back();
    // While the player is hit or walking back, the buffer stands still, so no signal comes before
    // both are ready.
    if (rival.state != superattack) return;

    if (boss.duel_buffer > 0) {
        if (--boss.duel_buffer == 0) show_signal(boss);
    } else if (boss.duel_buffer == 0) {
        // The player's chance lasts as long as the signal is there: duelinst is empty once it is
        // gone.
        if (boss.duelinst) return;
        boss.duel_buffer = -1;
        fire_revolver(boss).dmg = damage;
    } else if (!instance_exists<obj_revolvershot>() && !instance_exists<obj_shotgunbullet>()) {
        wait_for_signal(boss);
    }
}

// The player's half. Should the other be gone, he goes on.

obj_vigilantebossOLD* duelist(obj_player& player) {
    obj_vigilantebossOLD* caller = nullptr;
    with<obj_vigilantebossOLD>([&](obj_vigilantebossOLD& boss) {
        if (boss.duels) caller = &boss;
    });
    if (!caller) player.state = normal;
    player.image_speed = 0.35;
    return caller;
}

void scr_player_superattackstart(obj_player& player) {
    const obj_vigilantebossOLD* boss = duelist(player);
    if (!boss) return;
    // Only lastplayerid duels. A partner counts as standing from the start, isn't walked to the
    // mark, faces the boss and doesn't go on to superattack.
    const bool watches = boss->lastplayerid.get() != &player;
    const bool stands = watches || walk_to(player, players_mark);
    player.hsp = 0;
    player.xscale =
        (watches ? player.x > boss->x : player.x > room::width() * players_mark && !stands) ? -1 : 1;
    player.sprite_index = !player.grounded ? player.spr_fall : stands ? player.spr_idle : player.spr_move;
    if (stands && !watches) player.state = superattack;
}

void scr_player_superattack(obj_player& player) {
    obj_vigilantebossOLD* boss = duelist(player);
    if (!boss) return;
    player.hsp = player.movespeed = 0;
    player.xscale = 1;
    if (player.sprite_index != shot_of(player) || player.on_last_frame())
        player.sprite_index = player.spr_idle;
    const bool draws = player.key_slap2 || player.key_shoot2 || player.key_jump;
    // Pressing too soon costs nothing, as the buffer is still above 0. At -1 he is too late: one
    // of the two has fired.
    if (boss->state != superattack || boss->duel_buffer != 0 || !draws) return;
    // The boss fires only at 0, so this takes his shot from him, and one shot falls for each
    // signal.
    boss->duel_buffer = -1;
    if (shot_of(player)) show(player, shot_of(player));
    scr_soundeffect(sfx_gunshot);
    instance_create<obj_shotgunbullet>(player.x + 20, player.y).playerid = player;
}

const PlayerState players[] = {{superattackstart, scr_player_superattackstart, out_of_reach},
                               {superattack, scr_player_superattack, out_of_reach}};

}  // namespace

const StateTable<obj_vigilantebossOLD> vigilante_duel{{superattackstart, boss_vigilante_superattackstart},
                                                      {superattack, boss_vigilante_superattack}};

bool wants_duel(const obj_vigilantebossOLD& boss) {
    if (!boss.important || boss.phase < boss.max_phase || !boss.grounded || boss.hp <= 0) return false;
    // Once called, the duel is taken up again whenever he is back in normal or walk, with no look
    // at health or time.
    if (boss.duels) return true;
    const auto* match = first<obj_bosscontrollerOLD>();
    if (match && match->state != normal) return false;  // the last round hasn't begun
    const bool time_is_short = match && match->frames_left() < called_before;
    return (boss.hp < called_below || time_is_short) && is_within_reach(*boss.lastplayerid);
}

void call_duel(obj_vigilantebossOLD& boss) {
    boss.movespeed = 0;
    boss.begin(superattackstart, boss.idlespr);
    // A later call only sends him back to his mark; call_back fetches the player.
    if (boss.duels) return;
    boss.duels = true;
    boss.clear_away();
    with<obj_player>([](obj_player& player) {
        if (!is_within_reach(player)) return;
        player.movespeed = 0;
        player.state = superattackstart;
    });
    if (auto* match = first<obj_bosscontrollerOLD>()) match->announce("DUEL!!!");
}

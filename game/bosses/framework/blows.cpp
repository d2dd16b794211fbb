// What blows do between bosses and players: both freeze for a moment, and one is flung away.

#include <algorithm>
#include <cmath>

#include "game/bosses/framework/boss.h"
#include "game/bosses/framework/round_controller.h"
#include "game/combat/hit_stop.h"
#include "game/combat/hitboxes.h"
#include "game/combat/sounds.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/presentation/sounds.h"
#include "runtime/collision.h"
#include "runtime/game.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

constexpr double freeze_frames = 8, last_freeze = 3 * game::frame_rate;

constexpr double super_for_hit = 30, super_for_being_hit = 80;

// Speeds with which the struck fly off
constexpr double boss_up = -9, boss_back = 7, faster_each_time = 2;
constexpr double shot_up = -8, shot_back = 15;
constexpr double player_up = -8, player_back = 15;

constexpr double dazed = 100, least_daze = 1, dazed_for_good = 10'000;
constexpr int safe_frames = 15;
constexpr double finishing_frame = 6;  // of its animation
constexpr double arm = 36;

void fill_super(double by) {
    if (auto* match = first<obj_bosscontrollerOLD>()) match->super += by;
}

void freeze(Actor& who, double frames, Point spot) {
    who.x = who.hitX = spot.x;
    who.y = who.hitY = spot.y;
    who.hitLag = frames;
}

void freeze(Actor& who) {
    stop_trembling(who);
    freeze(who, freeze_frames, {who.x, who.y});
}

Point near_the_middle(double right, double down) {
    return {room::width() / 2.0 + right, room::height() / 2.0 + down};
}

void show_blow(const Instance& at, const Instance& victim, int pieces) {
    instance_create<obj_parryeffect>(at.x, at.y);
    show_hit(victim, pieces);
}

void show_punch(obj_player& player) {
    player.state = finishingblow;
    player.sprite_index =
        chance.one_of({player.spr_finishingblow1, player.spr_finishingblow2, player.spr_finishingblow3,
                       player.spr_finishingblow4, player.spr_finishingblow5});
    player.image_index = finishing_frame;
}

// A player's part in a hit that he lands: he stops with it, and a grab ends in a punch.
void hold_for_hit(obj_player& player) {
    if (player.state == grabdash) show_punch(player);
    if (player.state != hitstop) scr_soundeffect(sfx_punch);
    stop_for_hit(player, freeze_frames);
}

void knock_back(obj_player& player, const Instance& by, double side, double daze) {
    scr_soundeffect(sfx_punch);
    if (player.state == playersuperattack) push_out_of_wall(player);
    freeze(player);
    player.xscale = player.hitxscale = side;
    player.sprite_index = player.spr_hurt;
    player.hithsp = player_back;
    player.hitvsp = player_up;
    player.hitstunned = daze;
    player.state = hit;
    show_blow(by, player, 2);
}

// A bell or a super attack may have ended his flight before he landed: then the next blow is a first one.
double daze_left(const obj_player& player) {
    return is_any(player.state, hit, thrown) ? player.hitstunned : 0;
}

// Nobody can move when the last blow has fallen, and nothing more may happen to him.
bool takes_damage(double damage, obj_player& player) {
    auto* match = first<obj_bosscontrollerOLD>();
    if (!match) return true;
    if (match->is_over()) return false;
    match->player_hp -= damage;
    if (match->player_hp <= 0) with<par_boss>([&](par_boss& boss) { boss.lastplayerid = player; });
    return true;
}

// For the last blow
void clear_picture(par_boss& boss) {
    boss.clear_away();
    with<obj_parryeffect>(instance_destroy);  // where both have just been
}

}  // namespace

bool is_parrying(const obj_player& player) {
    return player.state == taunting && !player.parry_inst.names_nobody();
}

// A boss is struck. Who is still free to strike after the last blow changes nothing any more.

void par_boss::boss_hurt(double damage, obj_player& player) {
    if (beaten || playerdestroyed) return;
    count_in_series();
    if (important) hp -= damage;
    if (player.state != playersuperattack) fill_super(super_for_hit);
    hold_for_hit(player);

    freeze(*this);
    face(-player.xscale);
    targetxscale = -player.xscale;
    ++jugglecount;
    movespeed = boss_back + faster_each_time * jugglecount;
    hithsp = -image_xscale * movespeed;
    hitvsp = boss_up;
    state = hit;
    show_blow(*this, player, 3);
}

void par_boss::boss_hurt_noplayer(double damage) {
    if (beaten || playerdestroyed) return;
    count_in_series();
    if (important) hp -= damage;
    if (state != playersuperattack) fill_super(super_for_hit);

    if (state != hit) image_xscale *= -1;  // a shotgun's blast hits in frame after frame
    freeze(*this);
    hithsp = image_xscale * shot_back;
    hitvsp = shot_up;
    state = hit;
    show_blow(*this, *this, 3);
}

void par_boss::count_in_series() {
    if (targetstunned) attack_cooldown = 0;
    targetstunned = true;
}

// A player is struck

void par_boss::player_hurt(double damage, obj_player& player) {
    const bool had_enough = daze_left(player) == least_daze;  // three blows, and he hasn't landed yet
    if (player.inv_frames || is_parrying(player) || had_enough) return;
    hitstate = state;
    hithsp = hsp;
    hitvsp = vsp;
    if (!strike(damage, player)) return;
    player.inv_frames = true;
    player.alarm[obj_player::invincibility_ends] = safe_frames;
}

bool par_boss::strike(double damage, obj_player& player) {
    if (!takes_damage(damage, player)) return false;
    fill_super(super_for_being_hit);
    freeze(*this);
    state = hitstop;
    const double side = sign(x - player.x);
    knock_back(player, *this, side != 0 ? side : -image_xscale,
               daze_left(player) > 0 ? std::max(least_daze, daze_left(player) - dazed / 2) : dazed);
    return true;
}

// The last blow, in the middle of the room, before everybody's eyes

void par_boss::boss_destroy(obj_player& player) {
    beaten = destroyable = thrown = true;
    colliding = true;
    grounded = false;
    global.attackstyle = 0;
    clear_picture(*this);

    scr_soundeffect(sfx_punch);
    show_punch(player);
    stop_for_hit(player, last_freeze);
    freeze(player, last_freeze, near_the_middle(0, 0));
    freeze(*this, last_freeze, near_the_middle(arm * player.xscale, -5));
    face(-player.xscale);
    hithsp = shot_back * player.xscale;
    hitvsp = shot_up;
    state = hit;
    show_blow(*this, player, 3);
}

void par_boss::player_destroy(obj_player& player) {
    playerdestroyed = true;
    clear_picture(*this);
    scr_soundeffect(sfx_punch);
    freeze(*this, last_freeze, near_the_middle(0, 0));
    hitstate = arenaround;
    hithsp = -8 * image_xscale;
    hitvsp = -4;
    state = hitstop;

    freeze(player, last_freeze, near_the_middle(arm * image_xscale, -5));
    player.xscale = player.hitxscale = -image_xscale;
    show(player, spr_player_outofpizza1);
    player.hithsp = player_back;
    player.hitvsp = player_up;
    player.hitstunned = dazed_for_good;
    player.state = hit;
    show_blow(*this, player, 0);
}

// What bosses throw

void obj_bosshitbox::parry() { parried = true; }

double obj_bosshitbox::side_of(const obj_player& player) const {
    return x != player.x ? sign(x - player.x) : double(image_xscale);
}

namespace {

const OnTouch<obj_bosshitbox, obj_player> strikes([](obj_bosshitbox& attack, obj_player& player) {
    if (attack.collisioned || (attack.parryable && is_parrying(player)) || !takes_damage(attack.dmg, player))
        return;
    attack.collisioned = true;
    knock_back(player, attack, attack.side_of(player), dazed);
});

const OnTouch<obj_parryhitbox, obj_bosshitbox> turns([](obj_parryhitbox& box, obj_bosshitbox& attack) {
    if (!attack.parryable) return;
    attack.parry();
    box.parry();
});

const OnTouch<obj_bosshitbox, par_boss> strikes_back([](obj_bosshitbox& attack, par_boss& boss) {
    if (attack.collisioned || !attack.parried) return;
    boss.boss_hurt_noplayer(attack.dmg);
    attack.collisioned = true;
});

}  // namespace

obj_dynamiteexplosion_boss::obj_dynamiteexplosion_boss() { drawn_as(*this, spr_bombexplosion); }

void obj_dynamiteexplosion_boss::create() { scr_soundeffect(sfx_explosion); }

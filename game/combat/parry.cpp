// An attack that meets the first frames of a taunt is turned back, and the player strikes whoever is near.

#include <cmath>

#include "game/combat/attacks.h"
#include "game/combat/hit_stop.h"
#include "game/combat/hitboxes.h"
#include "game/combat/hurtbox.h"
#include "game/combat/sounds.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/baddie.h"
#include "game/enemies/framework/explosives.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/states.h"
#include "game/progression/achievements.h"
#include "game/progression/combo.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// Runs a parry from its window to the counterstrike. During a taunt the player owns an invisible
// box; an attack, bomb or enemy body that touches it is dealt with in its own way and then calls
// the box's parry(). That puts the player into the parry state, which slides back and, for its
// first frames, strikes each enemy within reach. The player and the box refer to each other, the
// box by player number, and the link is cut once the box has been used.
constexpr double parry_max = 8, taunt_to_parry_max = 10;  // frames
constexpr double slide_back = 8, slide_slows = 0.5;
constexpr double reach = 64;  // pixels
constexpr double hit_frames = 5, stun_frames = 100;
constexpr double push_back = 6;
constexpr double kicked_ahead = 6, kicked_up = -5;

}  // namespace

// The window

void watch_for_parry(obj_player& player) {
    // The timer runs down. The box stands while it is 10 or more; at 9 the second test takes it
    // away, and from 8 on none is made.
    if (!player.parry_inst && player.taunttimer > parry_max) {
        auto& box = instance_create<obj_parryhitbox>(player.x, player.y);
        box.player_id = number_of(player);
        box.image_xscale = player.xscale;
        player.parry_inst = box;
    }
    if (player.taunttimer < taunt_to_parry_max) end_parry_window(player);
}

// Does no harm when there is no box, so it can be called in any frame.
void end_parry_window(obj_player& player) {
    if (Instance* box = player.parry_inst.get()) instance_destroy(*box);
    player.parry_inst = {};
}

// Null when the box belongs to player 2 and there is none, so callers must check.
obj_player* obj_parryhitbox::owner() const {
    if (player_id == 2) return first<obj_player2>();
    return &player1();
}

void obj_parryhitbox::step() {
    const obj_player* player = owner();
    // The flash keeps the box alive even after the state has changed.
    if (!player || (!is_any(player->state, grabdash, taunting, actor_state::parry) && !player->flash))
        return instance_destroy(*this);
    x = double(player->x);
    y = double(player->y);
    image_xscale = player->xscale;
}

void obj_parryhitbox::alarm_rings(int) { instance_destroy(*this); }

void obj_parryhitbox::parry() {
    obj_player* player = owner();
    // A box counts for one parry. Others that touch it before it goes are still turned back by
    // their own handlers, but don't start the player's move again.
    if (collisioned || !player) return;
    collisioned = true;
    alarm[0] = die_time;

    player->state = actor_state::parry;
    show(*player, player->isrozudev ? spr_player_ratmountspit
                                    : choose(player->spr_parry1, player->spr_parry2, player->spr_parry3));
    player->image_speed = 0.35;
    player->taunttimer = 20;
    player->movespeed = slide_back;
    // Lets go of the box without destroying it: it stays until its alarm rings after die_time, and
    // ending the window no longer reaches it.
    player->parry_inst = {};
    player->parry_count = parry_max;
    player->flash = 1;
    leave_effect(*player, kind_of<obj_parryeffect>);
}

// What can be parried

void fly_away_from(const Instance& from, Actor& shot) {
    // Keeps the size of the speed and changes its sign. A shot at 100 flying at 6 towards a box at
    // 120 leaves at -6. Exactly level with the box it keeps its direction, and a shot standing
    // there keeps its facing, since a scale of 0 would make it vanish.
    const double side = sign(shot.x - from.x), away = side != 0 ? side : sign(shot.hsp);
    shot.hsp = std::abs(shot.hsp) * away;
    if (away != 0) shot.image_xscale = away;
}

namespace {

const OnTouch<obj_parryhitbox, obj_hurtbox> parries([](obj_parryhitbox& box, obj_hurtbox& attack) {
    // The attack goes first, while the player is still as the attack found them.
    attack.parried(box);
    box.parry();
});

const OnTouch<obj_hurtbox, obj_player> hurts([](obj_hurtbox& attack, obj_player& player) {
    scr_hurtplayer(player, attack);
});

const OnTouch<obj_parryhitbox, obj_canongoblinbomb> turns_cannonball([](obj_parryhitbox& box,
                                                                        obj_canongoblinbomb& ball) {
    ball.image_xscale = -ball.image_xscale;
    box.parry();
});

// One that isn't lit is no attack.
const OnTouch<obj_parryhitbox, obj_pizzagoblinbomb> kicks_bomb([](obj_parryhitbox& box,
                                                                  obj_pizzagoblinbomb& bomb) {
    if (!bomb.lit) return;
    // A bomb lying still has no speed to turn round, so it is kicked off the way the box faces, at
    // 6 and a little upwards.
    if (bomb.hsp == 0) {
        bomb.image_xscale = double(box.image_xscale);
        bomb.movespeed = kicked_ahead;
        bomb.hsp = kicked_ahead * box.image_xscale;
        bomb.vsp = kicked_up;
    } else {
        fly_away_from(box, bomb);
    }
    box.parry();
});

const OnTouch<obj_parryhitbox, obj_baddie> parries_body([](obj_parryhitbox& box, obj_baddie& enemy) {
    if (enemy.strikes_with_body()) box.parry();
});

// The answer

bool can_be_struck(const obj_player& player, const obj_baddie& enemy) {
    // strike() sets the state to hit, which is refused here. That way an enemy isn't struck again
    // in the frames that follow.
    return enemy.parryable && !is_any(enemy.state, hit, grabbed, stun) && distance_to(player, enemy) < reach;
}

void strike(obj_player& player, obj_baddie& enemy) {
    notification_push({notification_parry, enemy, enemy.kind(), room::current()});
    // Faces against the enemy's own facing. With several struck in one frame, the last decides.
    player.xscale = -sign(enemy.image_xscale);
    player.hitLag = hit_frames;
    player.hitX = player.x;
    player.hitY = player.y;

    enemy.grabbedby = number_of(player);
    enemy.hitLag = hit_frames;
    enemy.hitX = enemy.x;
    enemy.hitY = enemy.y;
    enemy.mach3destroy = true;
    enemy.stunned = stun_frames;
    enemy.alarm[Enemy::bang] = 1;
    enemy.state = hit;
    if (!enemy.important) keep_combo();
    instance_create<obj_parryeffect>(enemy.x, enemy.y);
    show_hit(enemy);

    // Replaces this frame's slide, and must come after the turn above, which settles the
    // direction.
    player.hsp = -player.xscale * push_back;
    if (!player.grounded) player.vsp = -push_back;
}

void scr_player_parry(obj_player& player) {
    if (player.on_last_frame()) player.state = player.tauntstoredisrozudev ? ratmount : normal;
    if (!audio::playing(sfx_parry)) scr_soundeffect(sfx_parry);
    player.hsp = -player.xscale * player.movespeed;
    player.image_speed = 0.5;
    // From 8 the slide fades in sixteen frames, 68 pixels in all if no strike breaks in.
    if (player.movespeed > 0) player.movespeed -= slide_slows;

    // Enemies are looked for in eight frames running, so one that comes near a moment late is
    // struck as well.
    if (player.parry_count <= 0) return;
    --player.parry_count;
    with<obj_baddie>([&](obj_baddie& enemy) {
        if (can_be_struck(player, enemy)) strike(player, enemy);
    });
}

const PlayerState states[] = {{parry, scr_player_parry, leaves_trail | backwards}};

}  // namespace

// Which move the Zevod makes, and from where

#include "game/bosses/arena/zevod.h"

#include "game/bosses/framework/round_controller.h"
#include "game/bosses/framework/states.h"
#include "game/bosses/sprites.h"
#include "game/common/utilities.h"
#include "game/effects/effects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/spawners.h"
#include "game/player/player_sprites.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

SPRITE(spr_playerN_idle);
SPRITE(spr_playerN_move);
SPRITE(spr_playerN_bump);
SPRITE(spr_playerN_hurt);
SPRITE(spr_playerN_taunt);
SPRITE(spr_playerN_palette);

// By phase, from the seventh on angry
const std::vector<actor_state> attack_pool[] = {
    {grabdash, jump},
    {skateboard, skateboardturn},
    {grabdash, throwing, bombkick},
    {pogo, bombpogo},
    {jetpackstart, jetpackcancel, jetpackspin},
    {grabdash, jump, skateboard, skateboardturn, throwing, bombkick, pogo, bombpogo, jetpackstart,
     jetpackcancel, jetpackspin},
    {grabdash, jump, skateboard, skateboardturn},
    {grabdash, throwing, bombkick, pogo, bombpogo},
    {jetpackstart, jetpackcancel, jetpackspin},
};
constexpr int first_angry = 6;
constexpr int old_trick = 40;  // in a hundred

// Distances to the player
constexpr double too_near = 300, too_far = 332;
constexpr double walks_up_to = 80, close = 192, far = 200;

// Where an attack begins
enum noise_behaviour { noise_close, noise_far, noise_anywhere };

noise_behaviour behaviour_of(const obj_noisebossOLD& boss) {
    if (is_any(boss.current_attack, skateboard, bombkick)) return noise_far;
    if (is_any(boss.current_attack, grabdash, jetpackspin)) return noise_close;
    return boss.current_attack == jump && boss.is_angry() ? noise_close : noise_anywhere;
}

// A new trick of this phase, or one that the player has seen before
actor_state get_attack(const obj_noisebossOLD& boss) {
    int pool = boss.phase - 1;
    if (irandom_range(0, 100) <= old_trick)
        pool = std::max(irandom_range(0, std::max(0, boss.phase - 2)), boss.is_angry() ? first_angry : 0);
    const auto& attacks = attack_pool[pool];
    return attacks[std::size_t(irandom_range(0, int(attacks.size()) - 1))];
}

void stand(par_boss& boss) {
    boss.hsp = 0;
    step_in_time(boss, false);
}

// Once he goes he goes on to the middle of that range, or he would turn round in every other frame before
// somebody who creeps. Below somebody who hangs above him he stands.
void keep_away(par_boss& boss) {
    constexpr double middle = (too_near + too_far) / 2;
    const double gap = distance_to(boss, boss.target());
    const double toward = boss.side_of_target(), comes = boss.hsp * toward;
    double move = 0;
    if (gap < (comes < 0 ? middle : too_near))
        move = -toward;
    else if (gap > (comes > 0 ? middle : too_far) && boss.distance_across() > boss.normal_spd)
        move = toward;
    keep_distance(boss, move);
    boss.face(sign(boss.hsp));
}

void come_close(par_boss& boss) {
    const double move = boss.distance_across() > walks_up_to ? boss.side_of_target() : 0;
    boss.hsp = move * boss.movespeed;
    boss.movespeed =
        move != 0 ? Approach(boss.movespeed, boss.normal_spd, 0.5) : Approach(boss.movespeed, 0, 0.1);
    boss.face(sign(boss.hsp));
    step_in_time(boss, move != 0);
}

void boss_noise_normal(obj_noisebossOLD& boss) {
    if (boss.attack_cooldown > 0) {
        if (--boss.attack_cooldown == 0) boss.current_attack = get_attack(boss);
        return keep_away(boss);
    }
    // Who stands too near for a run-up gets another attack.
    for (int tries = 0; tries < 21 && behaviour_of(boss) == noise_far && boss.distance_across() < far;
         ++tries)
        boss.current_attack = get_attack(boss);

    const noise_behaviour behaviour = behaviour_of(boss);
    if (behaviour == noise_close)
        come_close(boss);
    else
        stand(boss);
    const double across = boss.distance_across();
    if (behaviour == noise_anywhere || (behaviour == noise_close ? across < close : across >= far))
        start_noise_attack(boss);
}

const StateTable<obj_noisebossOLD> decisions{{normal, boss_noise_normal}};

}  // namespace

obj_noisebossOLD::obj_noisebossOLD() {
    set_phases(9);
    attack_max.assign(9, 25);
    player_hurtstates = {{grabdash, 30}, {chainsawbump, 50}, {mach2, 20}, {mach3, 30}};
    boss_hurtstates = {{punch, 30}, {grabdash, 30}, {crouchslide, 30}, {skateboard, 60},
                       {pogo, 30},  {jetpack, 80},  {jetpackspin, 80}};
    attacks_in = {grabdash,     crouchslide, skateboard,  skateboardturn, pogo,
                  jetpackstart, jetpack,     jetpackspin, throwing};
    trails_in = {grabdash, crouchslide, skateboard, skateboardturn, pogo, jetpack, jetpackspin};

    idlespr = spr_playerN_idle;
    walkspr = spr_playerN_move;
    fallspr = spr_playerN_fall;
    bumpspr = spr_playerN_bump;
    stunfallspr = spr_dead = spr_playerN_hurt;
    parryspr = defeatplayerspr = spr_playerN_taunt;
    vs_picture = spr_vsnoise;
    spr_palette = spr_playerN_palette;
    story_key = "noise2";
}

void obj_noisebossOLD::run_state() {
    if (!decisions.run(*this) && !noise_moves.run(*this)) parent::run_state();
}

// Back on his feet. After a series of hits he doesn't look for a better place first.
void obj_noisebossOLD::decide_attack() {
    current_attack = get_attack(*this);
    start_noise_attack(*this);
}

// Nothing stops him in the middle of a move but his own speed.
void obj_noisebossOLD::player_hurt(double damage, obj_player& player) {
    const actor_state move = state;
    parent::player_hurt(damage, player);
    if (state != hitstop || !is_any(move, skateboard, jetpack)) return;
    camera_shake(3, 3);
    movespeed = 0;
    hitstate = stun;
    hithsp = -image_xscale * 8;
    hitvsp = -4;
}

void obj_noisebossOLD::boss_destroy(obj_player& player) {
    parent::boss_destroy(player);
    auto* match = first<obj_bosscontrollerOLD>();
    if (!fakedeath || !match) return;
    fakedeath = destroyable = false;
    match->announce_second_life();
}

// The pogo stick leaves a trail once it is charged.
void obj_noisebossOLD::alarm_rings(int which) {
    if (state != pogo || pogochargeactive) parent::alarm_rings(which);
}

void obj_noisebossOLD::clear_away() { with<obj_noisebossbomb>(instance_destroy); }

// His helpers can be thrown at him.
const OnTouch<obj_noisebossOLD, obj_baddie> thrown_into_him([](obj_noisebossOLD& boss, obj_baddie& helper) {
    if (boss.invincible || !helper.thrown) return;
    const double way = sign(helper.hsp);
    boss.boss_hurt_noplayer(60);
    instance_destroy(helper);
    if (way == 0) return;
    boss.targetxscale = -way;
    boss.hithsp = 15 * way;
});

void noise_start_round() {
    const auto* match = first<obj_bosscontrollerOLD>();
    if (!match || match->round_count != std::min(match->round_max, 6)) return;
    for (double x : {256, 672}) {
        auto& spawner = instance_create<obj_baddiespawner>(x, 416);
        spawner.content = find_kind("obj_noisey");
        spawner.image_xscale = x < 480 ? 1 : -1;
        create_particle(x, 416, particle_genericpoof);
    }
}

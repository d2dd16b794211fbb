// The Zevod has lent the player a rat, and wants it back. He hops about and leaves traps for it. While it
// hangs in one, up at the ceiling, nothing hurts him. Hit often enough, he aims his traps, hides behind a
// shield, and in the end draws a minigun.

#include <algorithm>
#include <cmath>
#include <utility>

#include "game/bosses/elite/elite.h"
#include "game/combat/attacks.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/state_table.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/projectiles.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/sounds.h"
#include "game/level_objects/sounds.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/transformations/brick.h"
#include "game/transformations/rider.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

SPRITE(spr_playerN_idle);
SPRITE(spr_playerN_hurt);
SPRITE(spr_playerN_land);
SPRITE(spr_playerN_jump);
SPRITE(spr_playerN_fall);
SPRITE(spr_playerN_spin);
SPRITE(spr_playerN_minigunstart);
SPRITE(spr_playerN_minigunidle);
SPRITE(spr_playerN_minigunshoot);
SPRITE(spr_noiseshield);
SPRITE(spr_noisetrap);
SPRITE(spr_noisetrap_flying);
SPRITE(spr_noisetrap_crosshair);

// Frames
constexpr double rests_for = 120, attack_pause = 80, quicker = 10;  // so much for each hit
constexpr double first_attack = 100, shielded_for = 120, open_for = 100;
constexpr double burst_pause = 80, shot_pause = 7, trail_pause = 6;
constexpr int burst = 30;  // bullets

// A hop flies at 25 until its distance asks for more: 0.04 times the distance passes 25 only from
// 650 on, where it gives 26.
constexpr double hop_speed = 25, hop_speed_by_distance = 0.04, fall_cap = 20;
constexpr double highest = -50, lands_below = 100, beside_walls = 32, below_room = 100;
constexpr double sees_across = 500, sees_above = 100, sees_below = 30;

// Traps

constexpr double trap_speed = 6, trap_turns = 4;  // degrees
constexpr int trap_arms = 15, trap_steers_for = 100;
constexpr double aim_speed = 5, aim_gain = 0.1, aim_cap = 30, aims_within = 16;
constexpr int locked_for = 60;

// Takes the rat of whoever steps on it, and lets it hang in the air
struct obj_noisetrap : Instance {
    OBJECT(obj_noisetrap, Instance)
    obj_noisetrap() { drawn_as(*this, spr_noisetrap, -5); }
    void create() override { alarm[0] = trap_arms; }
    // One alarm serves two lives. On the ground it arms the trap after 15 frames. In flight it
    // ends the steering after 100, and the trap then flies straight on until it leaves the room.
    void alarm_rings(int) override { (launched ? steers : armed) = !launched; }
    void step() override {
        if (!launched) return;
        const Instance& prey = player1();
        if (steers)
            image_angle = angle_rotate(image_angle, point_direction(x, y, prey.x, prey.y), trap_turns);
        x += lengthdir_x(trap_speed, image_angle);
        y += lengthdir_y(trap_speed, image_angle);
    }
    void outside_room() override { instance_destroy(*this); }

    void launch() {
        // Arms the trap here as well, because the alarm set below replaces an arming alarm that
        // may not have rung yet.
        launched = armed = true;
        sprite_index = spr_noisetrap_flying;
        alarm[0] = trap_steers_for;
    }

    bool armed = false, launched = false;

  private:
    bool steers = true;
};

// Clearing brick is what shuts the boss off, since is_guarded looks for it. The trapped mark on
// the new obj_brickcomeback makes rat_is_trapped hold back his attacks.
const OnTouch<obj_noisetrap, obj_player> snaps([](obj_noisetrap& trap, obj_player& player) {
    if (!trap.armed || !player.isrozudev || !player.brick) return;
    player.brick = false;
    scr_soundeffect(sfx_spring);
    instance_create<obj_bangeffect>(trap.x, trap.y);
    instance_create<obj_brickcomeback>(trap.x, trap.y).trapped = true;
    instance_destroy(trap);
});

// Goes after the player. Once it has him, its trap takes off.
struct obj_noisetrap_crosshair : Instance {
    OBJECT(obj_noisetrap_crosshair, Instance)
    obj_noisetrap_crosshair() { drawn_as(*this, spr_noisetrap_crosshair, -9, 0); }
    void step() override {
        // The trap may be gone before the aim is finished, snapped shut or swept away by
        // look_for_trouble.
        if (!trapID) return instance_destroy(*this);
        const Instance& prey = player1();
        // Before the lock the speed grows from 5 by 0.1 a step and reaches its cap of 30 after 250
        // steps. Once locked, a step may cover 500 on each axis, so the crosshair clings to the
        // player.
        x = Approach(x, prey.x, locked ? sees_across : spd);
        y = Approach(y, prey.y, locked ? sees_across : spd);
        spd = std::min(spd + aim_gain, aim_cap);
        // Without the test for locked, the alarm would be set anew in every step near the player
        // and would not ring.
        if (!locked && distance_to_pos(x, y, prey.x, prey.y, aims_within, aims_within)) {
            locked = true;
            image_speed = 0.35;
            alarm[0] = locked_for;
        }
        // The trap takes off along its image_angle, so turning it in each step also sets the
        // direction of its launch.
        trapID->image_angle = point_direction(trapID->x, trapID->y, x, y);
    }
    void alarm_rings(int) override {
        if (trapID) trapID->launch();
        instance_destroy(*this);
    }

    Ref<obj_noisetrap> trapID;

  private:
    bool locked = false;
    double spd = aim_speed;
};

// Remembers the trap laid here, so that lay_trap adds no second one and hops prefer the spots that
// are still free.
struct obj_noise_pogospot : Marker {
    OBJECT(obj_noise_pogospot, Marker)
    Ref<obj_noisetrap> trapID;
};

// The Zevod

struct obj_noiseboss : EliteBoss {
    OBJECT(obj_noiseboss, EliteBoss)
    obj_noiseboss() {
        wear({.walk = spr_playerN_idle, .stun = spr_playerN_hurt, .dead = spr_playerN_hurt});
        elitehit = 8;
    }
    void room_start() override;
    void run_state() override;
    void look_for_trouble() override;
    void destroyed() override;
    void clean_up() override { take_rat_back(); }
    void draw_along(Color color) const override;

    bool leaps() const override { return state == jump; }
    bool is_guarded() const override;

    Ref<obj_noise_pogospot> targetspot;  // of this hop, or the last
    // The state he takes on landing. Only a hop that ends in walk can leave traps and lead
    // straight into another hop.
    actor_state lands_as = walk;
    bool placedtraps = false;  // since he was thrown
    double jumpcount = 0;      // landings that still leave a trap
    // All three count frames. The first two run down only in walk; buffer is shared by the other
    // states, so whoever switches to a state that reads it must set it first.
    double jumpbuffer = 0, attackbuffer = first_attack, buffer = 0;
    int shots_left = 0;

  private:
    bool take_rat_back();
    // Names nobody when the player had isrozudev already: then nothing was lent, and nothing is
    // taken back.
    Ref<obj_player1> borrower;
};

// Hops to the nearest spot that has no trap and isn't the last one. If there is none, any other
// spot will do; if there is just one spot, he hops on it again. Without any spot he stays in his
// present state.
void scr_noise_do_jump(obj_noiseboss& boss, actor_state then = walk) {
    using Spot = obj_noise_pogospot;
    const Spot* last = boss.targetspot.get();
    Spot* next = nullptr;
    with<Spot>([&](Spot& spot) {
        if (&spot != last && !spot.trapID && (!next || distance_to(boss, spot) < distance_to(boss, *next)))
            next = &spot;
    });
    if (!next) next = draw_one<Spot>([&](const Spot& spot) { return &spot != last; });
    if (next) boss.targetspot = next;
    if (!boss.targetspot) return;

    const Spot& spot = *boss.targetspot;
    // Hits add to the speed in pairs. With five wasted hits, a hop over 1000 flies at 40 + 2 = 42,
    // one over 300 at 25 + 2 = 27.
    const double speed = std::max(hop_speed, std::floor(hop_speed_by_distance * distance_to(boss, spot))) +
                         std::floor(boss.wastedhits() / 2);
    calculate_jump_velocity_alt(boss, spot.x + 16, spot.y + 16, speed, boss.grav);
    // A hop straight up keeps his facing, because a sign of 0 would squash him to no width.
    if (boss.hsp != 0) boss.image_xscale = sign(boss.hsp);
    boss.lands_as = then;
    boss.state = jump;
    show(boss, spr_playerN_jump);
}

void lay_trap(obj_noise_pogospot& spot) {
    if (!spot.trapID) spot.trapID = instance_create<obj_noisetrap>(spot.x + 16, spot.y);
}

void scr_noise_jump(obj_noiseboss& boss) {
    if (ended(boss, spr_playerN_jump)) show(boss, spr_playerN_fall);
    boss.x = std::clamp<double>(boss.x, beside_walls, room::width() - beside_walls);
    boss.y = std::clamp<double>(boss.y, highest, room::height() + below_room);
    // He lands only while falling, below the height of 100 and out of any solid, with ground
    // within one and a half steps. At a vsp of 10 that means ground 15 below him.
    if (boss.vsp <= 0 || boss.y <= lands_below || scr_solid(boss, boss.x, boss.y) ||
        !scr_solid(boss, boss.x, boss.y + 1.5 * boss.vsp))
        return;
    // Each landing that still counts leaves a trap and starts the next hop, so a jumpcount of 3
    // gives three traps and a fourth hop that ends in walk.
    if (boss.lands_as == walk && boss.jumpcount > 0) {
        if (boss.targetspot) lay_trap(*boss.targetspot);
        --boss.jumpcount;
        return scr_noise_do_jump(boss);
    }
    boss.state = boss.lands_as;
    // Reads the state just set, so it must follow that line.
    boss.buffer = boss.state == shield ? shielded_for : open_for;
    boss.hsp = 0;
    show(boss, spr_playerN_land);
}

// His attacks

void aim_trap(obj_noiseboss&) {
    // Picks the trap nearest to the player, not to the boss, and does nothing while another trap
    // is being aimed or is flying.
    const Instance& prey = player1();
    auto* trap = instance_nearest<obj_noisetrap>(prey.x, prey.y);
    bool busy = instance_exists<obj_noisetrap_crosshair>();
    with<obj_noisetrap>([&](const obj_noisetrap& each) { busy |= each.launched; });
    if (trap && !busy) instance_create<obj_noisetrap_crosshair>(trap->x, trap->y).trapID = *trap;
}

void take_shield(obj_noiseboss& boss) {
    boss.state = shield;
    boss.buffer = shielded_for;
}

void draw_gun(obj_noiseboss& boss) {
    boss.state = pistol;
    show(boss, spr_playerN_minigunstart);
}

void attack(obj_noiseboss& boss) {
    using Attack = void (*)(obj_noiseboss&);
    // Repeated entries weigh the draw. With 4 or 3 hits left the shield comes three times in four;
    // with 2 or fewer the gun comes three times in five, the shield and the trap once each.
    if (boss.elitehit > 4)
        aim_trap(boss);
    else if (boss.elitehit > 2)
        chance.one_of<Attack>({take_shield, take_shield, take_shield, aim_trap})(boss);
    else
        chance.one_of<Attack>({take_shield, aim_trap, draw_gun, draw_gun, draw_gun})(boss);
}

bool rat_is_trapped() {
    bool trapped = false;
    with<obj_brickcomeback>([&](const obj_brickcomeback& rat) { trapped |= rat.trapped; });
    return trapped;
}

// On the ground

void stand(obj_noiseboss& boss) {
    boss.hsp = 0;
    // Lets the landing play to its end; whatever else he was showing gives way to idle at once.
    if (boss.sprite_index != spr_playerN_land || boss.on_last_frame()) boss.sprite_index = spr_playerN_idle;
}

void scr_noise_walk(obj_noiseboss& boss) {
    constexpr double calm_above = 6;  // hits left
    stand(boss);
    if (meets_wall(boss) || (boss.grounded && at_ledge(boss))) boss.image_xscale *= -1;
    // Rest comes first, then a round of hops, then attacks. The rest is set before the hops but
    // counts only in walk, so it begins when he has landed: after two wasted hits it lasts 120 -
    // 20 = 100 frames.
    if (boss.jumpbuffer > 0) {
        --boss.jumpbuffer;
    } else if (!boss.placedtraps) {
        boss.placedtraps = true;
        boss.jumpbuffer = rests_for - quicker * boss.wastedhits();
        // No more landings than spots, as each spot holds one trap.
        boss.jumpcount = std::min<double>(boss.wastedhits() + 1, instance_number<obj_noise_pogospot>());
        scr_noise_do_jump(boss);
    } else if (boss.elitehit <= calm_above && --boss.attackbuffer <= 0) {
        boss.attackbuffer = attack_pause - quicker * boss.wastedhits();
        // The pause has been set anew by now, so an attack due while the rat hangs is dropped, not
        // put off.
        if (!rat_is_trapped()) attack(boss);
    }
}

void scr_noise_punch(obj_noiseboss& boss) {
    boss.hsp = 0;
    if (--boss.buffer <= 0) {
        boss.buffer = trail_pause;
        create_afterimage(boss.x, boss.y, boss.sprite_index, boss.image_number() - 1).xscale =
            boss.image_xscale;
    }
    if (boss.on_last_frame()) boss.state = walk;
}

// Behind his shield, and before it: he hops in between.
void scr_noise_shield(obj_noiseboss& boss) {
    stand(boss);
    // Shield and idle take turns, 120 frames behind the shield and 100 in the open, with a hop
    // after each. Neither leads back to walk from here.
    if (--boss.buffer <= 0) scr_noise_do_jump(boss, boss.state == shield ? idle : shield);
}

void scr_noise_pistol(obj_noiseboss& boss) {
    boss.hsp = 0;
    if (!boss.on_last_frame()) return;
    boss.state = shotgun;
    // The first count in wait_for_target brings this to 0, so he can shoot as soon as someone is
    // in sight.
    boss.buffer = 1;
}

void wait_for_target(obj_noiseboss& boss) {
    boss.hsp = 0;
    boss.sprite_index = spr_playerN_minigunidle;
    const obj_player* target = nullptr;
    with_players([&](const obj_player& player) {
        // At a height of 400 he sees players between 300 and 430. If several are in sight, the
        // last one visited becomes the target.
        if (player.y > boss.y - sees_above && player.y < boss.y + sees_below &&
            std::abs(player.x - boss.x) < sees_across)
            target = &player;
    });
    // The pause runs down even with nobody in sight, so whoever comes late is shot at right away.
    if (--boss.buffer > 0 || !target) return;
    face(boss, *target);
    boss.state = shotgunshoot;
    boss.buffer = 1;
    boss.shots_left = burst;
    show(boss, spr_playerN_minigunshoot);
}

// One that strikes is his sign to get away.
struct obj_noisebullet : obj_enemybullet {
    OBJECT(obj_noisebullet, obj_enemybullet)
};
const OnTouch<obj_noisebullet, obj_player> strikes([](obj_noisebullet& bullet, obj_player& player) {
    // A changed state shows that the hurt took effect. If it didn't, he goes on shooting; if it
    // did, the hop ends in walk and so ends the gun too.
    const actor_state before = player.state;
    scr_hurtplayer(player, bullet);
    if (player.state != before) with<obj_noiseboss>([](obj_noiseboss& boss) { scr_noise_do_jump(boss); });
});

void fire(obj_noiseboss& boss) {
    // The first bullet leaves at once and the others every 7 frames, so the thirtieth follows 203
    // frames after the first. Then he waits 80 before he looks for a target again.
    if (--boss.buffer > 0) return;
    boss.buffer = shot_pause;
    scr_soundeffect(sfx_enemyprojectile);
    boss.make<obj_noisebullet>(32, 10).vsp = irandom_range(-1, 1);
    if (--boss.shots_left > 0) return;
    boss.state = shotgun;
    boss.buffer = burst_pause;
}

// States that aren't listed here fall through to the parent in run_state. Shield and idle share a
// function, which tells them apart by the state.
const StateTable<obj_noiseboss> states{{walk, scr_noise_walk},     {jump, scr_noise_jump},
                                       {punch, scr_noise_punch},   {shield, scr_noise_shield},
                                       {idle, scr_noise_shield},   {pistol, scr_noise_pistol},
                                       {shotgun, wait_for_target}, {shotgunshoot, fire}};

const OnTouch<obj_noiseboss, obj_player> strikes_back([](obj_noiseboss& boss, obj_player& player) {
    // Answers a punch from a player without his rat, and only while he stands in walk.
    if (boss.state != walk || player.state != ratmountpunch || player.brick) return;
    scr_hurtplayer(player, boss);
    // Still punching means that the hurt had no effect, so the boss doesn't spin either.
    if (player.state == ratmountpunch) return;
    boss.state = punch;
    // At 0 the first afterimage comes in the first step of the spin.
    boss.buffer = 0;
    show(boss, spr_playerN_spin);
});

}  // namespace

void obj_noiseboss::room_start() {
    parent::room_start();
    targetspot = instance_nearest<obj_noise_pogospot>(x, y);  // his first hop leads away from it
    obj_player1& player = player1();
    if (player.isrozudev) return;
    borrower = player;
    put_on_rat(player, true);
    player.state = ratmount;
}

// From whoever wins or leaves, even while all sleep
bool obj_noiseboss::take_rat_back() {
    obj_player1* player = borrower.get_even_asleep();
    if (player) put_on_rat(*player, false);
    // Forgetting the player makes a second call harmless: after destroyed has taken the rat,
    // clean_up finds nobody.
    borrower = {};
    return player;
}

void obj_noiseboss::destroyed() {
    parent::destroyed();
    // Only a final defeat takes the rat here, and the player's state is reset only if a rat had
    // been lent.
    if (!alive() && take_rat_back()) player1().state = normal;
}

void obj_noiseboss::run_state() {
    if (!states.run(*this)) parent::run_state();
}

void obj_noiseboss::look_for_trouble() {
    parent::look_for_trouble();
    // Being thrown starts the round over: the traps go, the spots are free again, and after one
    // step of rest in walk he hops anew.
    if (!thrown) return;
    placedtraps = false;
    jumpbuffer = 1;
    with<obj_noisetrap>(instance_destroy);
}

bool obj_noiseboss::is_guarded() const {
    // In walk he can be hurt only once his round of hops has begun, and only while the player has
    // the rat or an obj_brickball is out.
    if (state == walk) return !placedtraps || !(player1().brick || instance_exists<obj_brickball>());
    return is_any(state, shield, pistol, punch);
}

void obj_noiseboss::draw_along(Color color) const {
    constexpr double ahead = 20;
    // The offset follows his facing: 20 to the right at a scale of 1, 20 to the left at -1.
    if (state == shield)
        draw::sprite(spr_noiseshield, 0, x + ahead * image_xscale, y,
                     {.xscale = image_xscale, .color = color});
}

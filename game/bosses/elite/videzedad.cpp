// Videzedad at home, among his marble. He runs into whoever stands near him, and else leaps: wherever he
// comes down, marble falls. With one hit left nobody can touch him any more. He leaps after the player, calls
// for marble once again, and stands right below it.

#include <algorithm>
#include <cmath>

#include "game/bosses/elite/elite.h"
#include "game/bosses/elite/marble.h"
#include "game/combat/attacks.h"
#include "game/combat/sounds.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/state_table.h"
#include "game/common/utilities.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/states.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

SPRITE(spr_videzedad_hurt);
SPRITE(spr_videzedad_jump);
SPRITE(spr_videzedad_groundpound);

// With elitehit at 5, wastedhits() is 3 and the pause is 240 - 30 = 210 frames.
constexpr double stands_for = 240, quicker = 10;  // frames, and so many fewer for each hit
constexpr double sees_marble = 300, bashes_within = 400, bashes_above = 64, bashes_below = 8;
constexpr double bash_speed = 8, crash_stun = 30, impatient = 10;
constexpr double leap_speed = 20, leap_speed_by_distance = 0.04, leaps_above = 184;
constexpr double falls_within = 32, falls_from = 48, first_fall = 11, fall_speed = 20;

struct obj_videzedad : EliteBoss {
    OBJECT(obj_videzedad, EliteBoss)
    obj_videzedad() {
        wear({.walk = spr_videzedad_idle, .stun = spr_videzedad_hurt, .dead = spr_videzedad_hurt});
        elitehit = 9;
    }
    void run_state() override;
    // In bodyslam this is false again, so EliteBoss turns his collision back on and he can find
    // the ground.
    bool leaps() const override { return state == jump; }
    bool is_guarded() const override { return state == shoulderbash || at_last_hit(); }
    // The next frame of walking counts this down to 0, so he acts at once and doesn't wait out his
    // old pause.
    void land_on_feet() override { idle_timer = 1; }

    bool at_last_hit() const { return elitehit <= 1; }

    double idle_timer = stands_for;
    Ref<obj_pepper_groundpoundspot> targetspot;  // of this leap, or the last
    bool awaits_end = false;                     // below the marble that he has called
    Ref<obj_pepper_marbleblock> marbledeathID;
};

// Leaps

obj_pepper_groundpoundspot* next_spot(const obj_videzedad& boss) {
    using Spot = obj_pepper_groundpoundspot;
    // Near his end he follows the first player, and may pick the same spot twice in a row.
    if (boss.at_last_hit()) {
        const Instance& prey = player1();
        return instance_nearest<Spot>(prey.x, prey.y);
    }
    const Spot* last = boss.targetspot.get();
    const auto* marble = instance_nearest<obj_pepper_marbleblock>(boss.x, boss.y);
    // The spot that belongs to the nearest marble comes first, so that he lands where he can run
    // into it. If he has just used that one, a random other spot is drawn; nullptr means that
    // there is no other.
    if (marble && marble->parentID && marble->parentID.get() != last) return marble->parentID.get();
    return draw_one<Spot>([&](const Spot& spot) { return &spot != last; });
}

void videzedad_nearestspot(obj_videzedad& boss) {
    auto* spot = next_spot(boss);
    if (!spot) return;
    boss.targetspot = spot;
    boss.state = jump;
    boss.use_collision = false;  // from now on, or a wall beside him would take his speed
    show(boss, spr_videzedad_jump);
    // Far spots need more speed: 800 pixels give floor(0.04 * 800) = 32, while anything under 525
    // stays at 20. With five wasted hits, floor(5 / 2) adds 2.
    const double speed = std::max(leap_speed, std::floor(leap_speed_by_distance * distance_to(boss, *spot))) +
                         std::floor(boss.wastedhits() / 2);
    calculate_jump_velocity(boss, spot->x + 16, spot->y - leaps_above, speed, boss.grav);
    // Less than 2 pixels a frame sideways counts as straight up, and the whole speed goes into
    // height. scr_videzedad_jump() uses the same limit.
    if (std::abs(boss.hsp) < 2) boss.vsp = -speed;
    if (boss.hsp != 0) boss.image_xscale = sign(boss.hsp);
}

void scr_videzedad_jump(obj_videzedad& boss) {
    if (ended(boss, spr_videzedad_jump)) show(boss, spr_videzedad_fall);
    const Instance* spot = boss.targetspot.get();
    const double from = std::abs(boss.hsp) < 2 ? leaps_above : falls_from;  // straight up he is there at once
    // For a spot at y 400 he starts his fall above y 352, or above 216 after a leap straight up.
    // He must also be out of every wall, because from bodyslam on he collides again.
    if (!spot || std::abs(boss.x - spot->x) > falls_within || boss.y >= spot->y - from ||
        scr_solid(boss, boss.x, boss.y))
        return;
    boss.state = bodyslam;
    show(boss, spr_videzedad_groundpound);
    boss.hsp = 0;
    boss.vsp = first_fall;
    // With vsp already above 0, a grounded left over from before would count as a landing in the
    // next frame.
    boss.grounded = false;
}

void scr_videzedad_freefall(obj_videzedad& boss) {
    // Taken before vsp is overwritten, since the line below would make the second half true in any
    // case.
    const bool lands = boss.grounded && boss.vsp > 0;
    boss.vsp = fall_speed;
    if (!lands) return;
    scr_soundeffect(sfx_groundpound);
    if (point_in_camera(boss.x, boss.y, view())) camera_shake(3, 5);
    boss.state = walk;
    boss.awaits_end = boss.at_last_hit();
    if (boss.awaits_end) return;
    drop_marble_near(boss);
    // The pause was set before he left the ground; a third of it remains, so 210 frames become 70.
    boss.idle_timer = std::floor(boss.idle_timer / 3);
}

// On the ground

void scr_videzedad_walk(obj_videzedad& boss) {
    boss.hsp = 0;
    boss.sprite_index = spr_videzedad_idle;
    // This returns ahead of the timer, so he stays in walk, the state in which resting marble can
    // bury him. The marble is called once he is in view.
    if (boss.awaits_end) {
        if (!boss.marbledeathID && point_in_camera(boss.x, boss.y, view()))
            boss.marbledeathID = drop_marble(boss.x);
        return;
    }
    if (--boss.idle_timer > 0) return;
    // Set before he chooses, as both ways out rely on it: a landing cuts it to a third, and a
    // crash may replace it.
    boss.idle_timer = stands_for - quicker * boss.wastedhits();

    const Instance* target = &nearest_player(boss);
    // Marble closer than 300 pixels goes before a player, even one who stands nearer.
    if (const auto* marble = instance_nearest<obj_pepper_marbleblock>(boss.x, boss.y);
        marble && distance_to(boss, *marble) < sees_marble)
        target = marble;
    // At y 300 he charges at targets between y 236 and 308, both excluded, and less than 400
    // pixels away. For anything else he leaps.
    if (distance_to(boss, *target) >= bashes_within || target->y <= boss.y - bashes_above ||
        target->y >= boss.y + bashes_below)
        return videzedad_nearestspot(boss);
    face(boss, *target);
    boss.state = shoulderbash;
    show(boss, spr_videzedad_shoulderstart);
}

void scr_videzedad_shoulderbash(obj_videzedad& boss) {
    // With three wasted hits he runs at 8 + 3 = 11.
    boss.hsp = boss.image_xscale * (bash_speed + boss.wastedhits());
    if (ended(boss, spr_videzedad_shoulderstart)) show(boss, spr_videzedad_shoulderloop);

    const double ahead = boss.x + boss.hsp;
    auto* marble = instance_place<obj_pepper_marbleblock>(boss, ahead, boss.y);
    // Destructibles ahead don't stop him, even with a wall behind them; otherwise he runs on until
    // marble or something solid is in the way.
    if (place_meeting<obj_destructibles>(boss, ahead, boss.y) || (!marble && !scr_solid(boss, ahead, boss.y)))
        return;
    // Marble starts with 3 hp. The first two crashes leave 2 and 1, and he is ready again after 10
    // frames of walking; the third breaks it, and the full pause set in walk stands.
    if (marble && --marble->hp > 0)
        boss.idle_timer = impatient;
    else if (marble)
        instance_destroy(*marble);  // now he takes a rest
    boss.state = stun;
    boss.stunned = crash_stun;
    boss.hsp = -5 * boss.image_xscale;
    boss.vsp = -8;
}

const StateTable<obj_videzedad> states{{walk, scr_videzedad_walk},
                                       {shoulderbash, scr_videzedad_shoulderbash},
                                       {jump, scr_videzedad_jump},
                                       {bodyslam, scr_videzedad_freefall}};

const OnTouch<obj_videzedad, obj_player> knocks_down([](obj_videzedad& boss, obj_player& player) {
    if (boss.state != shoulderbash) return;
    scr_hurtplayer(player, boss);
    // He leaps away only if the hit took effect, which shows in the player's state. Else he keeps
    // charging.
    if (is_any(player.state, hurt, ratmounthurt)) videzedad_nearestspot(boss);
});

}  // namespace

void obj_videzedad::run_state() {
    // States without an entry, such as stun, go to EliteBoss, which also notes there whether he
    // was thrown.
    if (!states.run(*this)) parent::run_state();
}

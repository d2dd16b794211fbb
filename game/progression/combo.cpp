/*
 * Keeps the combo's count, its timer and the points it has gathered, all of them in global, along
 * with the heat's timer. Kills raise the count and refill the timer; count_combo drains it and
 * sets the count to 0 when it runs out. While a combo runs, watch_combo keeps putting off a camera
 * alarm, and hand_over_combo passes the points to an obj_comboend. forget_combo and close_combo
 * stop the alarm as well as the combo.
 */
#include "game/progression/combo.h"

#include <cmath>

#include "game/common/global.h"
#include "game/common/utilities.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/player/obj_player.h"
#include "game/player/reach.h"
#include "game/presentation/camera.h"
#include "game/presentation/pop_ups.h"
#include "game/progression/fade.h"
#include "game/progression/pickups.h"
#include "runtime/random.h"

using enum actor_state;
using enum obj_camera::Alarm;

namespace {

// At this rate 30 units last 200 frames.
constexpr double timer_drain = 0.15;  // of the combo and the heat, a frame
constexpr double points_per_particle = 10;

bool combo_waits(const obj_player& player) {
    return is_any(player.state, door, tube, taxi, gottreasure, victory, actor, comingoutdoor) ||
           (player.state == knightpep &&
            shows(player, {player.spr_knightpepstart, player.spr_knightpepthunder})) ||
           instance_exists<obj_fadeout>() || in_secret_portal(player);
}

}  // namespace

// What keeps it alive

void keep_combo() { global.combotime = global.heattime = full_time; }

void count_kill() {
    ++global.combo;
    global.combotime = full_time;
}

void reward_kill(double for_combo) {
    constexpr double kill_points = 10;
    // Counted first, so the kill itself raises its price. With a combo of 4 before and a factor of
    // 0.5 it pays 10 + floor(5 * 0.5) = 12.
    count_kill();
    const double points = kill_points + std::floor(global.combo * for_combo);
    global.collect += points;
    global.comboscore += points;
}

void charge_super_taunts() {
    with_players([](obj_player& player) { ++player.supercharge; });
}

void baddie_kill_bonus() {
    global.style += 4;
    keep_combo();
}

// How it ends

void count_combo() {
    obj_player1& player = player1();
    // Compared with the last count seen, so that a combo resting at 5 gets its title once and not
    // in each frame.
    if (global.combo != global.previouscombo) {
        global.previouscombo = global.combo;
        if (global.combo != 0 && std::fmod(global.combo, 5) == 0)
            instance_create<obj_combotitle>(player.x, player.y - 80).title = title_of_combo(global.combo);
    }
    // Doors, cutscenes and fades hold up the combo alone; the heat drains through them.
    if (global.combotime > 0 && !combo_waits(player)) global.combotime -= timer_drain;
    if (global.heattime > 0) global.heattime -= timer_drain;
    if (global.combotime <= 0 && global.combo != 0) {
        // Stored before the count is cleared, because the tally needs the number later.
        global.savedcombo = global.combo;
        global.combotime = 0;
        global.combo = 0;
        with<obj_player>([](obj_player& each) { each.supercharge = 0; });
    }
}

void watch_combo(obj_camera& camera) {
    if (global.combo >= 10) global.DORVELcombo10 = true;
    if (global.combo <= 0) return;
    camera.alarm[combo_over] = 2;  // rings once the combo has been 0 for two frames
    global.savedcombo = global.combo;
}

void hand_over_combo(const obj_camera& camera) {
    // An earlier tally that is still counting is settled first, before the new one appears.
    with<obj_comboend>([](obj_comboend& earlier) { earlier.pay_out_at_once(); });
    auto& tally = instance_create<obj_comboend>(camera.x, camera.y);
    tally.combo = global.savedcombo;
    tally.comboscore = global.comboscore;
    // A fiftieth of the points: 500 give 10.
    tally.combominus = round_even(global.comboscore / 50);
    global.comboscore = global.savedcombo = 0;
}

void forget_combo() {
    global.combotime = global.combo = 0;
    // Stops the alarm that watch_combo set; otherwise it would still ring two frames later.
    if (auto* camera = first<obj_camera>()) camera->alarm[combo_over] = -1;
}

// The running combo isn't dropped: its points, which are in the score already, fly there once more.
void close_combo() {
    if (global.combo <= 0) return;
    forget_combo();
    // One piece for every ten points begun: 45 points make five pieces, at 45, 35, 25, 15 and 5.
    for (double left = global.comboscore; left > 0; left -= points_per_particle)
        create_collect(player1().x + random_range(-60, 60), player1().y - 100 + random_range(-60, 60),
                       any_small_collectible());
    global.comboscore = 0;
}

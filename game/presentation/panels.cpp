/*
 * Holds small panels that lie over the picture or beside player 1: the room's name with the lap
 * banner, the hub's points, the coins and the clock of time attack, along with the test for
 * whether a panel hides somebody. Each panel's steps and alarms change its state, and its drawing
 * shows that with the global totals. The name and the lap banner share one place, so the name
 * gives way.
 */
#include "game/presentation/panels.h"

#include <algorithm>
#include <array>

#include "game/common/global.h"
#include "game/common/number_text.h"
#include "game/common/rooms.h"
#include "game/common/utilities.h"
#include "game/player/coop.h"
#include "game/player/obj_player.h"
#include "game/presentation/camera.h"
#include "game/presentation/sprites.h"
#include "game/progression/save/save_system.h"
#include "game/progression/secret_portals.h"
#include "game/progression/sprites.h"
#include "game/transformations/shotgun.h"
#include "runtime/random.h"

// Player 1 counts wherever he is, the others only while they are in view. Places are given to
// is_behind relative to the view, with the camera's trembling taken out.
bool hides_player(const std::function<bool(const obj_player&, Point in_picture)>& is_behind) {
    View shown = view();
    // Or a panel would tremble with the picture, to and fro, for as long as somebody stands at its edge.
    if (const auto* camera = first<obj_camera>()) {
        shown.x -= camera->trembled.x;
        shown.y -= camera->trembled.y;
    }
    return any_player([&](const obj_player& player) {
        return (is_a<obj_player1>(player) || bbox_in_camera(player, shown)) &&
               is_behind(player, {player.x - shown.x, player.y - shown.y});
    });
}

// The room's name

static constexpr double out_of_sight = -50;

// In the very place where the room's name would be
static bool lap_banner_hangs() {
    const obj_camera* camera = first<obj_camera>();
    return camera && global.lap && camera->yslidelaptimer > 0;
}

static void draw_lap_banner() {
    const obj_camera* camera = first<obj_camera>();
    if (!global.lap || !camera || !camera->visible) return;
    draw::sprite(spr_lap2, camera->image_index, 480, camera->yslidelap);
}

obj_roomname::obj_roomname() {
    persistent = true;
    depth = 1;  // behind what the TV says
}

void obj_roomname::create() {
    x = 500;
    y = out_of_sight;
    global.roommessage = "HELLO!";
}

void obj_roomname::room_start() {
    showtext = !is_any(room::current(), rank_room, timesuproom, Realtitlescreen, hub_loadingscreen,
                       rm_quorbeldisclaimer);
    if (!showtext) {
        y = out_of_sight;  // also if the last room had only just begun
        return;
    }
    message = room::plan().banner.empty() ? global.roommessage : room::plan().banner;
    // Rooms without a name go on with the last one, but a secret's stays its own.
    if (!instance_exists<obj_secretportalstart>()) global.roommessage = message;
    // Comes after the message is stored, so the name is remembered for the rooms that follow even
    // though the banner keeps it from showing.
    if (lap_banner_hangs()) {
        showtext = false;
        y = out_of_sight;
    }
    alarm[0] = 200;
}

void obj_roomname::alarm_rings(int) { showtext = false; }

void obj_roomname::step() {
    // Down from -50 to 30 in 16 frames, back up in 80. The alarm's 200 frames include the way
    // down.
    if (showtext && y < 30) y += 5;
    if (!showtext && y > out_of_sight) y -= 1;
}

void obj_roomname::draw_gui() {
    draw_lap_banner();
    draw::sprite(spr_roomnamebg, 0, 500, y);
    const double room_for_text = 370, width = global.smallfont.width(message);
    // Long names are squeezed: 500 pixels get a scale of 0.74. An empty name has no width, the
    // division gives infinity, and min makes that 1.
    draw::text(global.smallfont, 500, y, message,
               {.align = Align::center, .xscale = std::min(1.0, room_for_text / width)});
}

double bottom_of_room_name() {
    constexpr double below_its_place = 30;
    const auto* name = first<obj_roomname>();
    // How far down the name reaches, for whatever must keep clear of it: 60 when it hangs at 30,
    // and 0 from -30 upwards or without a name.
    return name ? std::max(0.0, name->y + below_its_place) : 0;
}

// The hub's points

obj_snorvtotal::obj_snorvtotal() { drawn_as(*this, spr_snorvtotal, 0, 0.1); }

void obj_snorvtotal::create() {
    global.snorvtotal = global.snorvreduction = 0;
    // The total starts at zero and is saved when the alarm rings, with what has been added until
    // then.
    alarm[0] = 1;
}

void obj_snorvtotal::alarm_rings(int) {
    constexpr std::array floors{Room("tower_1"), Room("tower_2"), Room("tower_3"), Room("tower_4"),
                                Room("tower_5")};
    const auto floor = std::find(floors.begin(), floors.end(), room::current());
    // The place in the list gives the number, so tower_3 is world 3. Rooms that aren't in it count
    // as world 1.
    const int world = floor == floors.end() ? 1 : int(floor - floors.begin()) + 1;
    quick_ini_write_real("SnorvTotal", "world" + std::to_string(world), global.snorvtotal);
}

void obj_snorvtotal::step() {
    if (global.panic) instance_destroy(*this);
}

void obj_snorvtotal::draw_gui() {
    draw::sprite(sprite_index, image_index, 120, 100);
    // Only the display takes off the reduction; the saved total is without it.
    draw::text(global.bigfont, 120, 100, whole(global.snorvtotal - global.snorvreduction),
               {.align = Align::center});
}

// Coins

obj_pizzacoinindicator::obj_pizzacoinindicator() {
    drawn_as(*this, spr_pizzacoin, -100);
    persistent = true;
}

void obj_pizzacoinindicator::step() {
    // Asked before the count goes down, so a show of 1 still gives one frame. A weapon machine
    // keeps the coins visible without any count.
    visible = show > 0 || instance_exists<obj_weaponmachine>();
    if (show > 0) --show;
}

void obj_pizzacoinindicator::draw() {
    const obj_player& player = player1();
    draw::sprite(sprite_index, image_index, player.x - 35, player.y - 60);
    draw::text(global.smallnumber_fnt, player.x + 15, player.y - 60, whole(global.pizzacoin),
               {.align = Align::center});
}

// Time attack

obj_timeattack::obj_timeattack() { persistent = true; }

void obj_timeattack::create() {
    global.timeattack = false;
    global.taseconds = global.taminutes = 0;
}

void obj_timeattack::alarm_rings(int) {
    // Set again before the test, so the alarm keeps ringing every 60 frames while the clock
    // stands, and the clock can go on as soon as it is allowed to.
    alarm[1] = 60;
    if (!global.timeattack || stop) return;
    if (++global.taseconds > 59) {
        global.taseconds = 0;
        ++global.taminutes;
    }
    // Each second costs five points. Fewer than five are left alone, so this can't bring the score
    // below zero; the second score only pays while player 2 is there.
    if (global.collect >= 5) global.collect -= 5;
    if (global.collectN >= 5 && instance_exists<obj_player2>()) global.collectN -= 5;
}

void obj_timeattack::draw_gui() {
    if (!global.timeattack) return;
    // The two offsets are drawn anew each time, so the clock shakes by up to a pixel each way.
    draw::text(global.bigfont, 480 + chance_looks.whole(-1, 1), 450 + chance_looks.whole(-1, 1),
               clock_time(global.taminutes, global.taseconds), {.align = Align::center, .color = c_yellow});
}

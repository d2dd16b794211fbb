#include "game/bosses/framework/timer_controller.h"

#include <algorithm>
#include <cmath>

#include "game/bosses/sprites.h"
#include "game/common/global.h"
#include "game/common/placed.h"
#include "game/common/utilities.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/presentation/panels.h"
#include "game/progression/escape.h"
#include "game/progression/fade.h"
#include "runtime/draw.h"
#include "runtime/game.h"

using enum actor_state;

namespace {

constexpr int pose_frames = 150;
constexpr double nowhere = -100;  // in a room: its first marker is the place
constexpr double clock_left = 257, clock_top = 36, clock_bottom = 466;  // on the screen
constexpr double clock_length = 430, clock_height = 30, clock_edge = 8;
constexpr double fill_width = 23, fill_moves = 0.4;

}  // namespace

obj_bosscontroller::obj_bosscontroller() { show_bell(spr_bosstimer_bell); }

void obj_bosscontroller::settings(Settings& with) {
    parent::settings(with);
    with.field("round_timermax", round_timermax);
    with.field("targetRoom", targetRoom);
}

void obj_bosscontroller::create() {
    if (instance_number<obj_bosscontroller>() > 1) instance_destroy_quietly(*this);
}

// The clock stands still as soon as the boss is gone.
void obj_bosscontroller::step() {
    if (!init) round_timer = round_timermax;
    init = true;
    move_clock();
    if (!bossID && !bossdead) {
        bossdead = true;
        alarm[0] = pose_frames;
        obj_player1& winner = player1();
        show(winner, spr_player_levelcomplete);
        winner.image_speed = 0.35;
        winner.state = arenaintro;
    }
    if (bossdead) return;
    round_timer = std::max(0.0, round_timer - 1);
    if (round_timer > 0) return;
    if (bell_sprite != spr_bosstimer_hitbell) return show_bell(spr_bosstimer_hitbell);
    if (bell_index >= frame_count(bell_sprite) - 1 && !instance_exists<obj_fadeout>()) lose();
}

// Whoever was already in a door as the boss fell doesn't pose behind it, where nobody would end that.
void obj_bosscontroller::room_end() {
    if (bossdead && player1().state == arenaintro) let_steer(player1());
}

// Whoever wants another try stands near the door again, unless a whole level is lost, or an escape.
void obj_bosscontroller::lose() {
    if (global.leveltosave.empty() && !global.panic)
        with<obj_player>([](obj_player& player) {
            player.journey.backtohubroom = player.journey.lastroom;
            player.journey.backtohubstartx = player.journey.backtohubstarty = nowhere;
        });
    run_out_of_time();
}

void obj_bosscontroller::alarm_rings(int) {
    let_steer(player1());
    leave();
}

void obj_bosscontroller::leave() {
    if (!room::exists(targetRoom)) return;
    with<obj_player>([&](obj_player& player) {
        player.journey.targetRoom = targetRoom;
        player.journey.targetDoor = "A";
    });
    instance_create_unique<obj_fadeout>(x, y);
}

// In an escape, its bar hangs below.
void obj_bosscontroller::draw_gui() { global.panic ? draw_clock_above() : draw_clock(clock_bottom); }

// The clock

void obj_bosscontroller::show_bell(Sprite bell) {
    bell_sprite = bell;
    bell_index = 0;
}

void obj_bosscontroller::move_clock() {
    bell_index += 0.35;
    barfill_x = std::fmod(barfill_x + fill_moves, fill_width);
}

void obj_bosscontroller::draw_clock_above() const {
    const auto* banner = first<obj_roomname>();  // hangs in the clock's place at first
    if (!banner || banner->y < 0) draw_clock(clock_top);
}

void obj_bosscontroller::draw_clock(double top) const {
    const double passed = clock_length * (round_timermax - round_timer) / round_timermax;
    const double left = clock_left + clock_edge, end = std::floor(passed) + 6;
    for (double at = barfill_x - fill_width; at < end; at += fill_width) {
        const double from = std::max(0.0, -at), to = std::min(fill_width, end - at);
        draw::sprite_part(spr_bosstimer_barfill, 0, {int(from), 0, int(to), int(clock_height)},
                          left + at + from, top + clock_edge);
    }
    draw::sprite(spr_bosstimer_bar, 0, clock_left, top);
    if (bell_sprite != spr_bosstimer_hitbell)
        draw::sprite(spr_bosstimer_hammer, 0, clock_left + 11 + passed, top + 12);
    draw::sprite(bell_sprite, bell_index, clock_left + 440, top + 21);
}

// The effect of a super attack

obj_finishereffect::obj_finishereffect() { drawn_as(*this, spr_finishereffect, -8); }

void obj_finishereffect::end_step() {
    if (!playerid) return instance_destroy(*this);
    x = double(playerid->x);
    y = double(playerid->y);
}

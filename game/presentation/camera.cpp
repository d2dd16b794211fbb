// The view stands so that the leading player is in the middle, a little low, and moves ahead of it when it
// runs: the faster, the further. A shake comes on top, and may show what lies outside the room: that is
// painted black.

#include "game/presentation/camera.h"

#include <algorithm>
#include <array>
#include <cmath>

#include "game/common/global.h"
#include "game/common/level_facts.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/devtools/custom_level.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/player/coop.h"
#include "game/player/player_sprites.h"
#include "game/presentation/sounds.h"
#include "game/progression/combo.h"
#include "game/progression/fade.h"
#include "game/progression/level_clock.h"
#include "game/progression/secret_portals.h"
#include "runtime/draw.h"
#include "runtime/game.h"
#include "runtime/random.h"

using enum actor_state;
using enum obj_camera::Alarm;

namespace {

constexpr double above_player = 50;            // pixels from the player up to the middle of the view
constexpr double look_ahead_per_speed = 12.5;  // pixels for each pixel per frame
constexpr double full_speed = 16;

// How far apart two may stand before the picture would have to grow
constexpr double coop_zoom_width = 360, coop_zoom_height = 202.5;
constexpr double zoom_speed = 0.035;
constexpr double elsewhere = 200;  // pixels: whoever is set further takes the view along at once

constexpr double leap = 24;            // pixels a frame more than before
constexpr double glide_most = 16;      // pixels a frame
constexpr double glide_share = 0.125;  // of the way, towards its end

constexpr double escape_shake = 2, escape_shake_decay = 3;

void camera_zoom(double level, double speed = -1) {
    if (obj_camera* camera = first<obj_camera>()) {
        camera->targetzoom = std::clamp(level, 0.0, camera->max_zoom);
        if (speed >= 0) camera->zoomspd = speed;
    }
}

void count_down_gate() {
    if (!global.timedgatetimer) return;
    if (global.timedgatetime > 0) {
        --global.timedgatetime;
    } else {
        global.timedgatetime = 0;
        global.timedgatetimer = false;
    }
}

// The view

void lean_to_partner(obj_camera& camera) {
    camera.p2pdistancex = 0;
    const obj_player* leader = camera.player.get();
    const obj_player* partner =
        leader && is_a<obj_player1>(*leader) ? static_cast<obj_player*>(first<obj_player2>()) : &player1();
    if (!global.coop || !leader || !partner || !is_present(*partner)) return;
    camera.p2pdistance = std::abs(leader->x - partner->x);
    camera.p2pdistancex = leader->x >= partner->x ? -camera.p2pdistance / 5 : camera.p2pdistance / 5;
}

void look_ahead(obj_camera& camera, const obj_player& player) {
    constexpr double turn_rate = 8;  // or who has turned round would run on blindly
    double target = 0, rate = 6;
    const bool rushes = std::abs(player.hsp) >= full_speed ||
                        (player.state == hitstop && std::abs(player.tauntstoredmovespeed) >= full_speed);
    if (is_any(player.state, mach2, mach3)) {
        target = player.xscale * player.movespeed * look_ahead_per_speed;
        rate = target * camera.chargecamera < 0 ? turn_rate : 0.3;
    } else if (rushes && !is_any(player.state, climbwall, sjump)) {
        target = player.xscale * std::abs(player.movespeed) * look_ahead_per_speed;
        rate = target * camera.chargecamera < 0 ? turn_rate : 2;
    } else if (player.state == skid) {
        rate = 10;
    }
    camera.chargecamera = Approach(camera.chargecamera, target, rate);
}

// A room that is smaller than the view stands in its middle.
double inside(double start, double length, double room_length) {
    return room_length < length ? (room_length - length) / 2 : std::clamp(start, 0.0, room_length - length);
}

Point in_room(Point start) {
    return {inside(start.x, view().width, room::width()), inside(start.y, view().height, room::height())};
}

// Whole pixels. Where the view stands decides what happens in the game, so its tremble is one of the game's
// own random numbers.
double tremble(const obj_camera& camera) {
    const int most = int(round_even(camera.shake_mag));
    return most ? irandom_range(-most, most) : 0;
}

void place_view(obj_camera& camera, double left, double top) {
    view().x = left + tremble(camera);
    view().y = top + tremble(camera) + tremble(camera);
    camera.trembled = {view().x - left, view().y - top};
}

// Where the view shows all of them, as far as they fit: whoever leads never runs out of the picture.
// The faster he runs, the more he sees of his way.
Point frame(std::initializer_list<const Instance*> shown, double lift, double look_ahead) {
    constexpr Point around_leader{240, 100};
    double left = 1e9, top = 1e9, right = -1e9, bottom = -1e9;
    for (const Instance* one : shown) {
        left = std::min<double>(left, one->x), right = std::max<double>(right, one->x);
        top = std::min<double>(top, one->y), bottom = std::max<double>(bottom, one->y);
    }
    camera_zoom(std::max({1.0, (right - left) / coop_zoom_width, (bottom - top) / coop_zoom_height}),
                zoom_speed);
    const Instance& leader = player1();
    const auto place = [](double middle, double leader, double length, double before, double behind) {
        return std::clamp(middle - length / 2, leader - length + behind, leader - before);
    };
    const double to_left = around_leader.x + std::max(0.0, -look_ahead),
                 to_right = around_leader.x + std::max(0.0, look_ahead);
    return {place((left + right) / 2, leader.x, view().width, to_left, to_right),
            place((top + bottom) / 2 - lift, leader.y, view().height, around_leader.y, around_leader.y)};
}

// Half of the way, as long as nobody loses sight of the player for it
void lean_to_ball(obj_camera& camera, const obj_player& player) {
    constexpr Point most{240, 110};  // pixels
    constexpr double rate = 8;
    Point wanted;
    if (const Instance* ball = camera.targetgolf.get())
        wanted = {std::clamp((ball->x - player.x) / 2, -most.x, most.x),
                  std::clamp((ball->y - player.y) / 2, -most.y, most.y)};
    camera.to_ball = {Approach(camera.to_ball.x, wanted.x, rate), Approach(camera.to_ball.y, wanted.y, rate)};
}

void follow(obj_camera& camera, const obj_player& player, bool at_once) {
    look_ahead(camera, player);
    lean_to_ball(camera, player);
    const bool in_menu = is_any(room::current(), characterselect, rm_levelselect, Realtitlescreen);
    const double lean = in_menu ? camera.p2pdistancex : 0;  // elsewhere the view frames both
    const double left = player.x - view().width / 2 + camera.chargecamera + lean + camera.to_ball.x;
    const double top = player.y - view().height / 2 - above_player + camera.to_ball.y;

    Point aim = in_room({left, top});
    const obj_player2* partner = first<obj_player2>();
    const Instance* ball = camera.targetgolf.get();
    if (!partner || !global.coop || in_menu || !is_present(*partner))
        camera_zoom(1, zoom_speed);
    else if (ball)
        aim = in_room(frame({&player1(), partner, ball}, above_player, camera.chargecamera));
    else
        aim = in_room(frame({&player1(), partner}, 0, camera.chargecamera));

    const Point was = camera.leader_was;
    camera.leader_was = {player.x, player.y};
    // Whoever flies out through a hallway is set onto its floor. Nobody looks for him down there.
    const bool is_out = player.journey.hallway && room_ends();
    if (at_once || (!is_out && std::hypot(player.x - was.x, player.y - was.y) > elsewhere))
        camera.left.begin(aim.x), camera.top.begin(aim.y);
    const Point shown = in_room({camera.left.follow(aim.x), camera.top.follow(aim.y)});
    place_view(camera, shown.x, shown.y);
}

// A level from the editor has regions that the view stays in. What lives outside them sleeps.
void follow_in_custom_level(obj_camera& camera, const obj_player& player) {
    const bool looks_ahead = is_any(player.state, mach3, rideweenie, machroll);
    camera.chargecamera = Approach(camera.chargecamera, looks_ahead ? player.xscale * 100 : 0, 2);

    double width = room::width(), height = room::height();
    const obj_player1& leader = player1();
    if (camera.bound_camera) {
        width = leader.cam_width;
        height = leader.cam_height;
        if (const Instance* region = leader.cam.get()) {
            for (Kind kind : {kind_of<obj_minijohn_hitbox>, kind_of<obj_pepgoblin_kickhitbox>,
                              kind_of<obj_forkhitbox>, kind_of<obj_baddiecollisionbox>, kind_of<obj_baddie>})
                instance_deactivate_all(kind);
            const Box box = region->bbox();
            instance_activate_region({box.left - 64, box.top - 64, box.right, box.bottom});
        }
    }
    const double left =
        player.x - view().width / 2 + camera.chargecamera + camera.p2pdistancex + tremble(camera);
    const double top = player.y - view().height / 2 + tremble(camera);
    view().x = inside(left, view().width, width);
    view().y = inside(top, view().height, height) + tremble(camera);
}

void aim(obj_camera& camera, bool at_once) {
    const obj_player* player = camera.player.get();
    if (!player || is_any(player->state, timesup, gameover)) return;
    if (room::current() == custom_lvl_room)
        follow_in_custom_level(camera, *player);
    else
        follow(camera, *player, at_once);
}

void shake(obj_camera& camera) {
    const obj_player* player = camera.player.get();
    const bool trembles = global.panic || (player && player->sprite_index == spr_player_timesup);
    if (trembles && !instance_exists<obj_ghostcollectibles>()) camera_shake(escape_shake, escape_shake_decay);
    camera.shake_mag = std::max(0.0, camera.shake_mag - camera.shake_mag_acc);
}

void slide_lap_banner(obj_camera& camera) {
    if (!global.lap) return;
    if (camera.yslidelaptimer == 0) {
        --camera.yslidelap;
        return;
    }
    if (!audio::playing(sfx_Lap2)) scr_soundeffect(sfx_Lap2);
    camera.yslidelap = std::min(camera.yslidelap + 1, 20.0);
    --camera.yslidelaptimer;
}

// The camera's picture is the panel with the score.
void choose_panel(obj_camera& camera) { camera.visible = global.panic || facts_of(room::current()).panel; }

}  // namespace

double Glide::follow(double next) {
    const double step = next - aim_;
    const bool leaps = step > std::max(pace_, 0.0) + leap || step < std::min(pace_, 0.0) - leap;
    if (leaps) behind_ += pace_ - step;
    pace_ = Approach(pace_, step, leap);
    aim_ = next;
    behind_ = Approach(behind_, 0, std::clamp(std::abs(behind_) * glide_share, 1.0, glide_most));
    return aim_ + behind_;
}

void obj_camera::create() {
    persistent = true;
    player = player1();
    global.seconds = 59;
    global.minutes = 0;
    global.miniboss = false;
    global.panicbg = true;
    global.wave = global.maxwave = 0;
}

void obj_camera::room_start() {
    const obj_player1& leader = player1();
    x = leader.x;
    y = leader.y;
    shake_mag = shake_mag_acc = 0;
    if (global.coop) camera_zoom(1, 100);
    // Not every way into a room begins in the dark.
    aim(*this, true);
    choose_panel(*this);
}

void obj_camera::alarm_rings(int which) {
    if (which == clock_second) tick_clock();
    if (which == miniboss_over) eject_players();
    if (which == combo_over) hand_over_combo(*this);
}

void obj_camera::step() {
    if (room::current() == editor_room) return;
    image_index += 0.35;  // of the panel's pictures; the camera has none of its own

    player = player1();
    if (collect_shake > 0) collect_shake /= 2;
    if (healthshaketime > 0) --healthshaketime;
    lean_to_partner(*this);
    choose_panel(*this);

    watch_combo(*this);
    watch_clock(*this);
    count_down_gate();
    shake(*this);
    aim(*this, false);
    slide_lap_banner(*this);
}

void obj_camera::draw() {
    if (is_any(room::current(), custom_lvl_room, editor_room)) return;
    const View& shown = view();
    const double right = shown.x + shown.width, bottom = shown.y + shown.height;
    if (shown.y < 0) draw::rectangle(shown.x, shown.y, right, 0, c_black);
    if (shown.x < 0) draw::rectangle(shown.x, shown.y, 0, bottom, c_black);
    if (right > room::width()) draw::rectangle(room::width(), shown.y, right, bottom, c_black);
    if (bottom > room::height()) draw::rectangle(shown.x, room::height(), right, bottom, c_black);
}

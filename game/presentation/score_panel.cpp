/*
 * Counts the points of the run and draws them over a pizza, with the heat, the rank and the
 * inventory slot around it. Once a frame end_step slides the panel, turns the pizza and counts the
 * points, and draw_gui paints what it left, adding a random tremble. The whole panel shares
 * pizzascore_index as its animation clock, so the digits hop in step with the pizza. shown_camera
 * decides for both whether there is anything to do. The number shown leaves out combo points still
 * to be paid, while toppings and rank go by the full points_of_run.
 */
#include "game/presentation/score_panel.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <string>

#include "game/bosses/rooms.h"
#include "game/common/global.h"
#include "game/common/number_text.h"
#include "game/common/palette.h"
#include "game/common/utilities.h"
#include "game/hub/cutscenes/scene.h"
#include "game/player/obj_player.h"
#include "game/presentation/camera.h"
#include "game/presentation/panels.h"
#include "game/presentation/pop_ups.h"
#include "game/presentation/ranks.h"
#include "game/presentation/sprites.h"
#include "game/progression/sprites.h"
#include "runtime/game.h"
#include "runtime/random.h"

// The second player's points count in co-op only. Toppings and rank are measured against this sum.
double points_of_run() { return global.collect + (global.coop ? global.collectN : 0); }

namespace {

constexpr int tremble = 3;                     // pixels, when points are lost
constexpr double panel_x = 121, panel_y = 70;  // the middle of the pizza
constexpr double slide_speed = 15, slid_away = -300;
constexpr double cool_speed = 0.35, speed_per_heat = 0.25;  // of the pizza's frames
constexpr int digit_colors = 4;
constexpr double key_size = 0.5;    // of the one that lies in the level
constexpr double under_flame = 20;  // of the heat's fill, where the first hits wouldn't show

// Null means that the panel is hidden: there is no camera, it is invisible, or the room is a
// boss's or the editor's. Callers must check before they use it.
const obj_camera* shown_camera() {
    const obj_camera* camera = first<obj_camera>();
    return camera && camera->visible && !is_bossroom() && room::current() != editor_room ? camera : nullptr;
}

// A combo's points only count once its tally has paid them out. Some of them may be lost by then.
double points_shown() {
    // With 1000 collected, 200 in the running combo and 150 in a tally still on screen, 650 is
    // shown. Lost points can push this below zero, hence the floor.
    double shown = points_of_run() - global.comboscore;
    with<obj_comboend>([&](const obj_comboend& tally) { shown -= tally.comboscore; });
    return std::max(shown, 0.0);
}

// The digits lie on the pizza and hop with it.
double hop(double frame) {
    // Negative values lift the digits, as y grows downwards. The frame is cut to a whole number
    // and wraps after 11: 8.6 gives entry 8, which is -5, and 12 gives entry 1. It must not be
    // negative, since it becomes an unsigned index.
    constexpr std::array<double, 11> by_frame{0, 1, 1, 1, 0, -1, -2, -3, -5, -2, -1};
    return by_frame[std::size_t(frame) % by_frame.size()];
}

void draw_statistics() {
    double y = 10;
    // Each call moves y on by 15, so the order of the calls is the order on screen. The ten lines
    // end at y 160, where the frame rate goes.
    const auto line = [&](double value, const char* label) {
        draw::text(global.smallfont, 480, y, whole(value) + " " + label, {.align = Align::center});
        y += 15;
    };
    line(global.secretfound, "SECRETFOUND");
    // The comparison turns into a number, so this prints 1 or 0.
    line(global.collect + global.collectN > global.srank, "SRANK");
    line(global.treasure, "TREASURE");
    line(global.lap, "LAP");
    line(global.shroomfollow, "SHROOMFOLLOW");
    line(global.cheesefollow, "CHEESEFOLLOW");
    line(global.tomatofollow, "TOMATOFOLLOW");
    line(global.sausagefollow, "SAUSAGEFOLLOW");
    line(global.pineapplefollow, "PINEAPPLEFOLLOW");
    line(global.combodropped, "COMBODROPPED");
    draw::text(global.smallfont, 480, y, "FPS" + whole(game::measured_frames_per_second()),
               {.align = Align::center});
}

}  // namespace

obj_scorepanel::obj_scorepanel() { persistent = true; }

// Whoever comes back from where it isn't shown would see the last run's for a moment.
void obj_scorepanel::room_start() { count_points(); }

void obj_scorepanel::end_step() {
    const obj_player& player = player1();
    // While the panel is hidden or the game is over, it neither slides nor counts, so lastcollect
    // can fall behind until the next count.
    if (!shown_camera() || player.state == actor_state::gameover) return;
    // Whoever stands under it wants to be seen, and what a scene shows elsewhere, too.
    const bool in_the_way =
        hides_player([](const obj_player&, Point at) { return at.x < 250 && at.y < 169; }) ||
        (scene_plays() && player.state == actor_state::actor && !player.visible);
    // At 15 pixels a frame, the 300 pixels out of the picture take 20 frames, and so does the way
    // back.
    hud_posY = Approach(hud_posY, in_the_way ? slid_away : 0, slide_speed);
    turn_pizza();
    count_points();
}

// New colours are drawn only when the number changes, or the digits would flicker in each frame.
// lastcollect starts at -1, which points_shown can't return, so even a first count of 0 goes
// through.
void obj_scorepanel::count_points() {
    const double now = points_shown();
    if (now == lastcollect) return;
    lastcollect = now;
    // One colour for each character of the number: 1250 gets four, each from 0 to 3.
    colors.resize(whole(now).size());
    for (int& color : colors) color = chance_looks.whole(0, digit_colors - 1);
}

void obj_scorepanel::turn_pizza() {
    const double frames = frame_count(spr_pizzascore);
    // Heat turns the pizza without a pause: a threshold of 2 adds half a frame per step, and fmod
    // keeps what is left over at the wrap. Once the heat is gone, the turn under way is finished
    // at cool_speed and stops at frame 0. The increment sits inside the condition, so a pizza
    // already at rest stays there.
    if (global.stylethreshold > 0)
        pizzascore_index = std::fmod(pizzascore_index + speed_per_heat * global.stylethreshold, frames);
    else if (pizzascore_index != 0 && (pizzascore_index += cool_speed) >= frames)
        pizzascore_index = 0;
}

void obj_scorepanel::draw_gui() {
    const obj_camera* camera = shown_camera();
    if (!camera) return;
    // Full health of 8 is frame 0 and none is frame 8; the clamp keeps odd values within those
    // frames. It comes before the check for gameover, so the bar is still drawn then, and its
    // fixed place neither slides nor trembles.
    if (global.kungfu) draw::sprite(spr_pizzahealthbar, std::clamp(8 - global.hp, 0.0, 8.0), 190, 70);
    if (player1().state == actor_state::gameover) return;

    // The stronger of the two shakes wins; they don't add up. Each axis draws its own offset, and
    // all parts get the same x and y, so the panel trembles as one piece.
    const int shake =
        std::max(int(round_even(camera->collect_shake)), camera->healthshaketime > 0 ? tremble : 0);
    const double x = panel_x + chance_looks.whole(-shake, shake);
    const double y = panel_y + hud_posY + chance_looks.whole(-shake, shake);
    draw_heat(x, y);
    draw_pizza(x, y);
    draw_rank(x + 142, y - 22);
    draw_points(x, y - 56);
    draw_inventory(*camera, x - 80, y + 80);
    if (global.debugstats) draw_statistics();
}

void obj_scorepanel::draw_heat(double x, double y) const {
    const SpriteFacts& fill = facts(spr_heatmeter_fill);
    draw::rectangle(x - 95, y + 24, x - 95 + fill.width, y + 24 + fill.height, empty_slot);
    // A little heat starts at 20 pixels instead of nothing. For a fill 120 wide, a heat of 0.5
    // gives 70, a full one 120, and none leaves the slot empty.
    const double heat = std::clamp(global.stylemultiplier, 0.0, 1.0);
    const int width = heat > 0 ? int(round_even(std::lerp(under_flame, fill.width, heat))) : 0;
    draw::sprite_part(spr_heatmeter_fill, pizzascore_index, {0, 0, width, fill.height}, x - 95, y + 24);
    // Applies to what is drawn until palette_reset, so it is set after the fill and taken back
    // right after the meter.
    palette_use(spr_heatmeter_palette, global.stylethreshold);
    draw::sprite(spr_heatmeter, pizzascore_index, x, y);
    palette_reset();
}

void obj_scorepanel::draw_pizza(double x, double y) const {
    const auto lay = [&](Sprite sprite) { draw::sprite(sprite, pizzascore_index, x, y); };
    // Taken from the full sum, so a topping can appear before the combo that earned it is paid
    // into the number.
    const double reached = points_of_run();
    lay(spr_pizzascore);
    if (global.srank == 0) return;  // there are no ranks here
    // Separate checks instead of a chain: the toppings pile up, and whoever has passed three
    // thresholds sees three of them.
    if (reached >= global.crank) lay(spr_pizzascore_pepper);
    if (reached >= global.brank) lay(spr_pizzascore_pepperoni);
    if (reached >= global.arank) lay(spr_pizzascore_olive);
    if (reached >= global.srank) lay(spr_pizzascore_shroom);
}

// The letter fills from the bottom up as the next rank comes nearer.
void obj_scorepanel::draw_rank(double x, double y) const {
    if (global.srank == 0) return;
    const RankReached reached = rank_reached(points_of_run());
    const int frame = int(reached.rank);
    draw::sprite(spr_ranks_hud, frame, x, y);
    const SpriteFacts& fill = facts(spr_ranks_hudfill);
    // Rows cut off at the top of the letter. With a height of 40 and a progress of 0.25, above is
    // 30 and only the lowest 10 rows show. The same amount is added to y, so these rows stay where
    // they belong in the letter.
    const int above = int(std::floor(fill.height * (1 - reached.progress)));
    draw::sprite_part(spr_ranks_hudfill, frame, {0, above, fill.width, fill.height}, x - fill.origin_x,
                      y - fill.origin_y + above);
}

void obj_scorepanel::draw_points(double x, double y) const {
    const std::string digits = whole(lastcollect);
    // The digits share the width of the whole number evenly: four digits 80 wide stand 20 apart,
    // the first one 40 left of the middle.
    const double width = global.collectfont.width(digits), apart = width / double(digits.size());
    for (std::size_t i = 0; i < digits.size(); ++i) {
        // Before the first count there are no colours yet; the digits then take the first one.
        palette_use(spr_font_collect_palette, i < colors.size() ? colors[i] : 0);
        // The second digit, the fourth and so on stand 5 pixels higher, which gives the row its
        // zigzag, and all of them hop together.
        draw::text(global.collectfont, x - width / 2 + apart * double(i),
                   y + hop(pizzascore_index) - (i % 2 ? 5 : 0), std::string(1, digits[i]));
    }
    palette_reset();
}

void obj_scorepanel::draw_inventory(const obj_camera& camera, double x, double y) const {
    // Slot and key share the camera's frame and the same slight tilt, so the key sits straight in
    // its slot. The slot is drawn even when it is empty.
    draw::sprite(spr_inv, camera.image_index, x, y, {.angle = 1});
    if (global.key_inv) draw::sprite(spr_key, camera.image_index, x, y, {key_size, key_size, 1});
}

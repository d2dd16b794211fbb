/*
 * Moves and paints the combo bubble with its fuse and digits. move_combo changes combo_posY, an
 * offset from the resting height, through three states; burn_fuse lets combofill_x chase the time
 * that is left; draw_combo only reads both and adds the height of the HUD. The offsets for each
 * character serve the drawing and foot_of_combo alike, so the reported foot fits the bubble at
 * rest.
 */
#include "game/presentation/combo_bubble.h"

#include <algorithm>
#include <cmath>
#include <string>

#include "game/common/global.h"
#include "game/common/number_text.h"
#include "game/common/utilities.h"
#include "game/player/obj_player.h"
#include "game/presentation/panels.h"

using enum Character;

namespace {

constexpr double rest_x = 845, rest_y = 197;  // of its middle
constexpr double fuse_start = -56, fuse_length = 115;
constexpr Box window{100, 42, 200, 70};  // of the bubble, through which the fuse is seen
constexpr double gravity = 0.5, lowest = 20, highest = -500;
constexpr double hurry = 30, last_moment = 15;

enum Motion { dropping, settling, holding };

// Some bubbles hang lower than others.
struct Offsets {
    double bubble = 0, fill = 0, count_x = 0, count_y = 0;
};
Offsets offsets_of(Character character) {
    if (character == Q) return {60, 70, 0, 90};
    if (character == W) return {-135, -135, 0, -135};
    if (character == V) return {0, 0, -10, 25};
    if (is_any(character, N, N_POGO)) return {0, 0, 0, 12};
    return {};
}

}  // namespace

double ComboBubble::foot_of_combo() {
    // Leaves out combo_posY, so the answer stays the same while the bubble drops or hops.
    if (global.combotime <= 0 || global.combo == 0) return 0;
    const SpriteFacts& bubble = facts(global.tv_combobubble);
    return rest_y + offsets_of(player1().character).bubble - bubble.origin_y + bubble.height;
}

void ComboBubble::move_combo() {
    combo_posX = Wave(-5, 5, 2, 20);
    combofill_index = std::fmod(combofill_index + 0.35, frame_count(global.tv_combobubblefill));
    if (global.combotime <= 0 || global.combo == 0) {
        // Rises 5 pixels a frame. As the state goes back to dropping, a new combo falls from
        // wherever the bubble has got to.
        combo_posY = Approach(combo_posY, highest, 5);
        combo_vsp = 0;
        combo_state = dropping;
    } else if (combo_state == dropping) {
        combo_posY += combo_vsp;
        combo_vsp += gravity;
        if (combo_posY > lowest) combo_state = settling;
    } else if (combo_state == settling) {
        // From 20 this takes about 59 frames to get below 1, where it snaps to 0; multiplying
        // alone would not end there.
        combo_posY *= 0.95;
        if (combo_posY < 1) {
            combo_posY = combo_vsp = 0;
            combo_state = holding;
        }
    } else if (global.combotime < hurry) {
        combo_posY += combo_vsp;
        if (combo_vsp < 20) combo_vsp += gravity;
        // Each landing starts the next hop: a speed of -1 lifts the bubble 1.5 pixels, -2 lifts it
        // 5.
        if (combo_posY > 0) {
            combo_posY = 0;
            combo_vsp = global.combotime < last_moment ? -2 : -1;
        }
    } else {
        combo_posY = Approach(combo_posY, 0, 10);
    }
}

void ComboBubble::burn_fuse() {
    // With full_time left the end lies 59 pixels right of the bubble's middle, with none 56 left
    // of it.
    const double end = rest_x + combo_posX + fuse_start + fuse_length * global.combotime / full_time;
    combofill_x += (end - combofill_x) / 2;
}

void ComboBubble::draw_combo(double hud_posY, double frame) const {
    const double x = rest_x + combo_posX, y = rest_y + combo_posY + hud_posY;
    const Offsets lower = offsets_of(player1().character);
    const SpriteFacts& bubble = facts(global.tv_combobubble);
    const double left = x - bubble.origin_x, top = y + lower.bubble - bubble.origin_y;
    draw::rectangle(left + window.left, top + window.top, left + window.right, top + window.bottom,
                    empty_slot);
    // Its flame would look out behind the bubble.
    const SpriteFacts& fill = facts(global.tv_combobubblefill);
    const double fill_left = combofill_x - fill.origin_x;
    // Columns of the fuse up to the window's right edge, rounded up so that no gap stays: 150.3
    // pixels of room show 151.
    const int seen = int(std::min<double>(fill.width, std::ceil(left + window.right - fill_left)));
    draw::sprite_part(global.tv_combobubblefill, combofill_index, {0, 0, seen, fill.height}, fill_left,
                      y + lower.fill - fill.origin_y);
    draw::sprite(global.tv_combobubble, frame, x, y + lower.bubble);

    // Each digit stands a little higher than the one behind it.
    double digit_x = x - 64 + lower.count_x, digit_y = y - 12 + lower.count_y;
    const std::string count = whole(global.combo);
    // Runs from the last digit leftward, so the ones keep their place however long the count gets.
    for (auto digit = count.rbegin(); digit != count.rend(); ++digit, digit_x -= 22, digit_y -= 8)
        draw::text(global.combofont2, digit_x, digit_y, std::string(1, *digit));
}

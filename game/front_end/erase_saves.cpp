/*
 * Puts a yes or no question before everything saved is deleted. In coop the partner's input is
 * polled before the screen's own step, and both players then go through the same obey, moving one
 * shared cursor. Confirming YES removes saveData.ini and the three slots, then writes a new
 * saveData.ini with the tasks set back. Confirming NO, or leaving, closes the screen and erases
 * nothing.
 */
#include <algorithm>

#include "game/common/global.h"
#include "game/front_end/menus.h"
#include "game/level_objects/sounds.h"
#include "game/player/key_bindings.h"
#include "game/player/obj_player.h"
#include "game/progression/expo_tasks.h"
#include "game/progression/save/save_system.h"
#include "runtime/files.h"
#include "runtime/window.h"

namespace {

constexpr int slots[] = {1, 2, 3};
constexpr double middle = window::gui_width / 2, title_y = 100, question_y = 200, answers_y = 300,
                 answer_distance = 80;
constexpr double slower = 10;

}  // namespace

void obj_erasegame::step() {
    if (global.coop) partner.poll(true);
    parent::step();
}

// One after the other: nobody chooses what his partner has only just moved to.
void obj_erasegame::answer() {
    if (!obey(input) && global.coop) obey(partner);
}

bool obj_erasegame::obey(const MenuInput& hands) {
    const bool moved = move_cursor(optionselected, hands.across(), 1);
    if (!hands.confirms() && !hands.leaves()) return moved;
    // Leaving counts as no, even with the cursor on YES.
    const bool sure = hands.confirms() && optionselected == 1;
    // erase_all runs just when sure is true; a deletion that fails sounds like a no.
    leave(sure && erase_all() ? sfx_breakblock1 : sfx_breakblock2);
    return true;
}

// True, if nothing is left of any of them
bool obj_erasegame::erase_all() const {
    bool gone = files::remove("saveData.ini");
    // With &= each slot is still tried after an earlier one failed; && would stop there.
    for (int slot : slots) gone &= gamesave_delete(slot);
    scr_initinput();
    scr_initinput2();

    Ini settings;
    for (const ExpoTask& task : expo_tasks) {
        settings.set("DORVEL2019", task.name, "0");
        global.*task.done = false;
    }
    // Has to come after the removal above, which would otherwise take the new file along.
    files::write_ini("saveData.ini", settings);
    with<obj_DORVEL2019achievementmarker>(
        [](obj_DORVEL2019achievementmarker& marker) { marker.shown.fill(false); });
    return gone;
}

void obj_erasegame::leave(Sound noise) {
    close_screen(*this, noise);
    with<obj_player>([](obj_player& player) { player.movespeed = std::max(0.0, player.movespeed - slower); });
}

void obj_erasegame::show() const {
    draw_item(middle, title_y, "CLEAR SAVES.", true, Align::center);
    draw_item(middle, question_y, "ARE YOU SURE?", true, Align::center);
    draw_item(middle - answer_distance, answers_y, "NO", optionselected == 0, Align::center);
    draw_item(middle + answer_distance, answers_y, "YES", optionselected == 1, Align::center);
}

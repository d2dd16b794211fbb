/*
 * Shows which of nine tasks have been reached. The boards, and the marker that raises a badge,
 * both read expo_tasks, where each entry points to its flag in global. The marker loads from the
 * settings which badges were shown before, then raises the others one at a time. A hat that
 * follows player 1 is separate from this.
 */
#include "game/progression/expo_tasks.h"

#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/player/obj_player.h"
#include "game/progression/sounds.h"
#include "runtime/draw.h"
#include "runtime/files.h"

using enum actor_state;

// The names serve twice, as keys in the settings and as the task that a room gives a board, so
// renaming one affects both.
const std::array<ExpoTask, 9> expo_tasks{{
    {"shotgunvarn", &Globals::DORVELshotgunvarn, bg_DORVELvarnshotgun},
    {"dungeonbackup", &Globals::DORVELdungeonbackup, bg_DORVELdungeonbackup},
    {"srank", &Globals::DORVELsrank, bg_DORVELsrank},
    {"varnsrank", &Globals::DORVELvarnsrank, bg_DORVELvarnsrank},
    {"combo10", &Globals::DORVELcombo10, bg_DORVELcombo10},
    {"secret", &Globals::DORVELsecret, bg_DORVELsecret},
    {"knight", &Globals::DORVELknight, bg_DORVELknight},
    {"toppin", &Globals::DORVELtoppin, bg_DORVELtoppin},
    {"treasure", &Globals::DORVELtreasure, bg_DORVELtreasure},
}};

namespace {

constexpr int badge_frames = 250;
constexpr double badge_top = 300, badge_speed = 10;
constexpr double hat_above_head = 40;  // pixels

}  // namespace

void obj_cowboytask::settings(Settings& with) {
    parent::settings(with);
    with.field("task", task);
}

void obj_cowboytask::room_start() {
    for (const ExpoTask& each : expo_tasks)
        if (each.name == task) {
            sprite_index = each.board;
            // The flag picks the frame: 0 while open, 1 when done.
            image_index = global.*each.done;
        }
}

void obj_DORVEL2019achievementmarker::create() {
    const Ini settings = files::read_ini("saveData.ini");
    for (std::size_t i = 0; i < shown.size(); ++i)
        shown[i] = settings.real("DORVEL2019", expo_tasks[i].name, 0) == 1;
}

void obj_DORVEL2019achievementmarker::step() {
    if (picy == hidden) show_next();
    // Exact comparison works because the way from 640 to 300 is 34 whole steps of 10; other values
    // must also divide evenly.
    if (picy == badge_top) up = false;
    if (up) picy -= badge_speed;
}

void obj_DORVEL2019achievementmarker::show_next() {
    for (std::size_t i = 0; i < shown.size(); ++i) {
        if (shown[i] || !(global.*expo_tasks[i].done)) continue;
        shown[i] = up = true;
        sprite = expo_tasks[i].board;
        alarm[0] = badge_frames;
        return scr_soundeffect(sfx_achievement);
    }
}

// Being hidden again is what allows step to look for the next badge.
void obj_DORVEL2019achievementmarker::alarm_rings(int) { picy = hidden; }

void obj_DORVEL2019achievementmarker::draw_gui() {
    if (picy == hidden) return;
    draw::sprite(sprite, 1, 750, picy);
    draw::sprite(bg_cowboytaskcomplete, 0, 750, picy + 70);
}

void obj_cowboyhat::create() { global.cowboyhat = false; }

void obj_cowboyhat::step() {
    const auto& player = player1();
    x = double(player.x);
    y = player.y + facts(player.sprite_index).mask.top - hat_above_head;
    image_xscale = player.xscale;
    visible =
        global.cowboyhat && room::current() != rank_room && !is_any(player.state, knightpep, knightpepslopes);
}

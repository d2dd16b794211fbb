#include "game/progression/save/save_system.h"

#include <cmath>
#include <tuple>
#include <utility>

#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/utilities.h"
#include "game/player/obj_player.h"
#include "game/progression/achievements.h"
#include "game/progression/fade.h"
#include "game/progression/sprites.h"
#include "runtime/files.h"

namespace {

constexpr int retry_frames = 600;   // after a save that failed
constexpr double icon_fade = 0.05;  // a frame
constexpr double icon_lingers = 3;  // in units of alpha: whole for forty frames, then fading for twenty
constexpr double icon_speed = 0.35;

// A slot's text ends with a zero byte. One without it has been cut off. Whoever has earned nothing yet has a
// slot of just that byte.
constexpr char last_byte = '\0';
bool is_whole(std::string_view text) {
    if (text.empty() || text.back() != last_byte) return false;
    text.remove_suffix(1);
    return text.empty() || (Ini::is_sound(text) && Ini::has_only_usable_lines(text));
}

}  // namespace

// What everybody uses

double quick_ini_read_real(std::string_view section, std::string_view key, double otherwise) {
    return slot_ini().real(section, key, otherwise);
}

void quick_ini_write_real(std::string_view section, std::string_view key, double value) {
    Ini ini = slot_ini();
    ini.set(section, key, value);
    set_slot_ini(ini);
}

Ini slot_ini() {
    const auto* system = first<obj_savesystem>();
    return system ? Ini(system->ini_str) : Ini();
}

void set_slot_ini(const Ini& ini) {
    if (auto* system = first<obj_savesystem>()) system->ini_str = ini.to_text();
}

bool story_flag(std::string_view key) { return quick_ini_read_real("cutscene", key, 0) != 0; }
void set_story_flag(std::string_view key) { quick_ini_write_real("cutscene", key, 1); }
bool is_beaten(std::string_view level) { return slot_ini().text("Ranks", level, "none") != "none"; }

// What comes and goes with the story, in any room file
const room::Condition after("after", story_flag),
    until("until", [](std::string_view key) { return !story_flag(key); }), beaten("beaten", is_beaten);

void gamesave_async_load() {
    if (auto* system = first<obj_savesystem>()) system->load(global.currentsavefile);
}
void gamesave_async_save() {
    if (auto* system = first<obj_savesystem>()) system->save();
}
bool gamesave_delete(int slot) {
    auto* system = first<obj_savesystem>();
    return system && system->forget(slot);
}

std::string get_savefile_ini(int slot) { return concat("saveData", slot, ".ini"); }

// The keeper of the text

obj_savesystem::obj_savesystem() {
    persistent = true;
    depth = -400;
}

void obj_savesystem::create() {
    if (instance_number<obj_savesystem>() > 1) instance_destroy(*this);
}

// At the title nobody plays any slot. The room has asked for the first one already.
void obj_savesystem::room_start() {
    if (room::current() != Realtitlescreen) return;
    if (slot_of_text != 0) save();
    ini_str.clear();
    slot_of_text = 0;
}

void obj_savesystem::load(int slot) {
    slot_to_load = slot;
    start_transfer();
}

void obj_savesystem::save() {
    // Without the slot's own text this would put a nearly empty file in the place of the player's progress.
    if (slot_of_text == 0) {
        save_when_loaded = true;
        if (state != loading) load(global.currentsavefile);
        return;
    }
    achievements_save();
    unsaved[slot_of_text] = text_on_disk = slot_ini().to_text();
    disk_failed = false;
    start_transfer();
}

// Saves come first, so that a slot is never read before it is written.
void obj_savesystem::start_transfer() {
    if (state != idle) return;
    if (!unsaved.empty() && !disk_failed) {
        std::tie(slot_on_its_way, text_on_its_way) = *unsaved.begin();
        request = files::start_save(get_savefile_ini(slot_on_its_way), text_on_its_way + last_byte);
        state = saving;
    } else if (slot_to_load != 0) {
        slot_on_its_way = std::exchange(slot_to_load, 0);
        request = files::start_load(get_savefile_ini(slot_on_its_way), is_whole);
        state = loading;
    }
}

void obj_savesystem::file_done(int done, bool worked) {
    if (state == idle || done != request) return;
    if (std::exchange(state, idle) == loading)
        take_text(files::loaded_text(done));
    else
        note_save(worked);
    start_transfer();
}

void obj_savesystem::note_save(bool worked) {
    trace("Save status: ", worked, ", error: ", !worked);
    if (!worked) {
        disk_failed = true;
        alarm[0] = retry_frames;
        return;
    }
    // Unless more has been earned, and a save asked for, meanwhile
    const auto saved = unsaved.find(slot_on_its_way);
    if (saved != unsaved.end() && saved->second == text_on_its_way) unsaved.erase(saved);
}

// No text: the slot is new, or its file can't be read. Such a file is kept beside the new one.
void obj_savesystem::take_text(std::string_view text) {
    const auto newer = unsaved.find(slot_on_its_way);
    std::string whole(newer == unsaved.end() ? text.substr(0, text.find(last_byte)) : newer->second);
    // What was earned before there was a slot belongs to the first that comes.
    if (slot_of_text == 0) whole += "\n" + ini_str;
    ini_str = text_on_disk = Ini(whole).to_text();
    slot_of_text = slot_on_its_way;
    achievements_load();
    if (std::exchange(save_when_loaded, false)) save();
}

void obj_savesystem::alarm_rings(int) {
    disk_failed = false;
    start_transfer();
}

bool obj_savesystem::forget(int slot) {
    if (!files::remove(get_savefile_ini(slot))) return false;  // it waits for a save that is on its way
    unsaved.erase(slot);
    if (slot == slot_of_text) {
        ini_str.clear();
        achievements_load();
    }
    if (state == loading && slot == slot_on_its_way)
        request = files::start_load(get_savefile_ini(slot), is_whole);
    return true;
}

// The game ends, or begins anew: the last chance for what isn't on the disk yet, also for what was earned
// since the last save. The runtime waits for it.
void obj_savesystem::clean_up() {
    if (slot_of_text != 0 && ini_str != text_on_disk) unsaved[slot_of_text] = ini_str;
    for (const auto& [slot, text] : unsaved) files::start_save(get_savefile_ini(slot), text + last_byte);
}

void obj_savesystem::step() {
    icon_alpha = state == idle ? Approach(icon_alpha, 0, icon_fade) : icon_lingers;
    icon_index = std::fmod(icon_index + icon_speed, frame_count(spr_pizzaslice));

    // Both loading rooms are left when there is a slot to play.
    if (state == loading) return;
    if (room::current() == Loadiingroom && first_level != Realtitlescreen) room::go_to(first_level);
    if (room::current() != hub_loadingscreen || instance_exists<obj_fadeout>()) return;
    with<obj_player>([](obj_player& player) {
        player.journey.targetRoom = rm_quorbeldisclaimer;
        player.journey.targetDoor = "A";
    });
    instance_create<obj_fadeout>(x, y);
}

void obj_savesystem::draw_gui() {
    if (icon_alpha > 0)
        draw::sprite(spr_pizzaslice, icon_index, 896, 480, {.alpha = std::min(icon_alpha, 1.0)});
    if (disk_failed)
        draw::text(global.smallfont, 940, 510, "SAVING FAILED", {.align = Align::right, .color = c_red});
}

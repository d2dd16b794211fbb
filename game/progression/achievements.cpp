/*
 * Holds the achievement records in a tracker instance, runs their checks in its step and moves
 * their state to and from the save slot. Timed records are called when their frame count is up,
 * the others for each notification in the queue; both are passed over once unlocked.
 * achievement_unlock marks a record, shows its text and has the viewers in the room pick their
 * frame again. Registering a record needs a tracker that exists already, while pushing, looking
 * up, saving and loading do nothing without one.
 */
#include "game/progression/achievements.h"

#include <utility>

#include "game/common/global.h"
#include "game/player/obj_player.h"
#include "game/presentation/tv.h"
#include "game/progression/save/save_system.h"
#include "runtime/collision.h"

namespace {

constexpr double unlocked_speed = 2, viewer_speed = 3;  // of the text, in pixels a frame

template <class Record>
Record& registered(std::deque<Record>& records, Record record, void (*creation)(achievement_record&)) {
    // The creation function gets the record in its final place, after the move into the deque, so
    // the variables it adds belong to the stored record and not to a copy.
    records.push_back(std::move(record));
    if (creation) creation(records.back());
    return records.back();
}

}  // namespace

achievement_update_record& add_achievement_update(std::string name, int update_rate,
                                                  void (*creation)(achievement_record&),
                                                  void (*update)(achievement_update_record&)) {
    return registered(first<obj_achievementtracker>()->achievements_update,
                      {{std::move(name), false, {}}, update_rate, 0, update}, creation);
}

achievement_notify_record& add_achievement_notify(std::string name, void (*creation)(achievement_record&),
                                                  void (*notified)(achievement_notify_record&,
                                                                   const notification&)) {
    return registered(first<obj_achievementtracker>()->achievements_notify,
                      {{std::move(name), false, {}}, notified}, creation);
}

achievement_variable& achievement_add_variable(achievement_record& record, std::string name, double value,
                                               bool save) {
    // The value is stored twice: achievements_load falls back on the first when the slot has no
    // entry. Adding a name again resets the variable.
    return record.variables[std::move(name)] = {value, value, save};
}

void notification_push(const notification& what) {
    if (auto* tracker = first<obj_achievementtracker>()) tracker->notify_queue.push_back(what);
}

achievement_record* achievement_get_struct(std::string_view name) {
    achievement_record* found = nullptr;
    if (auto* tracker = first<obj_achievementtracker>())
        tracker->with_records([&](achievement_record& record) {
            // Timed records are looked at first, and the first match stays, so a notified record
            // with the same name isn't found.
            if (!found && record.name == name) found = &record;
        });
    return found;
}

void achievement_unlock(std::string_view name, std::string text, Sprite tv_sprite) {
    if (achievement_record* record = achievement_get_struct(name)) {
        record->unlocked = true;
        tv_push_prompt(std::move(text), tvprompt_immediate, tv_sprite, unlocked_speed);
        // The flag is written here because achievements_save writes variables alone;
        // achievements_load looks for it under the same section and key.
        quick_ini_write_real("achievements", name, 1);
        gamesave_async_save();
    }
    // Viewers choose their frame in room_start, so it is called by hand for those already in the
    // room.
    with<obj_achievementviewer>([](obj_achievementviewer& viewer) { viewer.room_start(); });
}

void achievements_save() {
    auto* tracker = first<obj_achievementtracker>();
    if (!tracker) return;
    Ini slot = slot_ini();
    tracker->with_records([&](const achievement_record& record) {
        for (const auto& [name, variable] : record.variables)
            if (variable.save) slot.set("achievements_variables", name, variable.value);
    });
    set_slot_ini(slot);
}

void achievements_load() {
    auto* tracker = first<obj_achievementtracker>();
    if (!tracker) return;
    const Ini slot = slot_ini();
    tracker->with_records([&](achievement_record& record) {
        // A name that isn't in the slot counts as locked, which also clears a flag left from
        // before the load.
        record.unlocked = slot.real("achievements", record.name, 0) != 0;
        // Variables that aren't saved keep the value they have now.
        for (auto& [name, variable] : record.variables)
            if (variable.save)
                variable.value = slot.real("achievements_variables", name, variable.init_value);
    });
}

void obj_achievementtracker::create() {
    // The count includes this instance, so a second tracker removes itself and the first keeps its
    // records.
    if (instance_number<obj_achievementtracker>() > 1) instance_destroy(*this);
}

void obj_achievementtracker::step() {
    for (achievement_update_record& record : achievements_update) {
        if (record.unlocked) continue;
        // With a rate of 60 the first call comes in the 61st step, and then one every 60 steps,
        // since the frame of the call is counted too.
        if (record.frames >= record.update_rate) {
            record.frames = 0;
            record.update_func(record);
        }
        ++record.frames;
    }
    while (!notify_queue.empty()) {
        // Copied and popped before anyone is called: a function may push another notification,
        // which is then handled in this same step.
        const notification next = notify_queue.front();
        notify_queue.pop_front();
        // Checked for each notification, so a record that the first one unlocks doesn't hear of
        // the second.
        for (achievement_notify_record& record : achievements_notify)
            if (!record.unlocked) record.func(record, next);
    }
}

void obj_achievementviewer::settings(Settings& with) {
    parent::settings(with);
    with.field("text", text);
    with.field("achievement", achievement);
    with.field("tv_spr", tv_spr);
}

void obj_achievementviewer::create() { tv_spr = global.tv_barrel; }

void obj_achievementviewer::room_start() {
    const achievement_record* record = achievement_get_struct(achievement);
    // Frame 1 when unlocked, frame 0 when locked or when no record has that name.
    image_index = record && record->unlocked;
}

const OnTouch<obj_achievementviewer, obj_player> viewer_asked([](obj_achievementviewer& self,
                                                                 obj_player& player) {
    if (!player.key_up2) return;
    tv_reset();
    tv_push_prompt(self.text, tvprompt_immediate, self.tv_spr, viewer_speed);
});

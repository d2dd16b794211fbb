#pragma once

#include <deque>
#include <functional>
#include <map>
#include <string>
#include <string_view>

#include "game/common/placed.h"
#include "game/progression/sprites.h"
#include "runtime/room.h"

// An achievement is a record with a function that looks, every so many frames or whenever something notable
// happens, whether it was earned, and then calls achievement_unlock. The game has none yet.

struct achievement_variable {
    double init_value = 0, value = 0;
    bool save = false;  // stays from day to day, under its own name: records with the same name share it
};

struct achievement_record {
    std::string name;
    bool unlocked = false;
    std::map<std::string, achievement_variable, std::less<>> variables;
};

struct achievement_update_record : achievement_record {
    int update_rate = 0, frames = 0;
    void (*update_func)(achievement_update_record&) = nullptr;
};

enum notification_kind { notification_parry = 1 };
struct notification {
    int kind = 0;
    Ref<Instance> enemy;  // whom it happened to
    Kind object = nullptr;
    Room room;
};

struct achievement_notify_record : achievement_record {
    void (*func)(achievement_notify_record&, const notification&) = nullptr;
};

// The creation function runs once, and gives the record its variables.
achievement_update_record& add_achievement_update(std::string name, int update_rate,
                                                  void (*creation)(achievement_record&),
                                                  void (*update)(achievement_update_record&));
achievement_notify_record& add_achievement_notify(std::string name, void (*creation)(achievement_record&),
                                                  void (*notified)(achievement_notify_record&,
                                                                   const notification&));
achievement_variable& achievement_add_variable(achievement_record& record, std::string name, double value,
                                               bool save = false);

void notification_push(const notification& what);
achievement_record* achievement_get_struct(std::string_view name);  // nullptr, if there is none
void achievement_unlock(std::string_view name, std::string text, Sprite tv_sprite);

// Between the records and the text of the slot
void achievements_save();
void achievements_load();

struct obj_achievementtracker : Instance {
    OBJECT(obj_achievementtracker, Instance)
    obj_achievementtracker() {
        persistent = true;
        visible = false;
    }
    void create() override;
    void step() override;

    // Deques: a record keeps its place while others join.
    std::deque<achievement_update_record> achievements_update;
    std::deque<achievement_notify_record> achievements_notify;
    std::deque<notification> notify_queue;

    template <class Do>
    void with_records(Do&& act) {
        for (achievement_record& record : achievements_update) act(record);
        for (achievement_record& record : achievements_notify) act(record);
    }
};

// Tells about an achievement to whoever presses up at it
struct obj_achievementviewer : Instance {
    OBJECT(obj_achievementviewer, Instance)
    obj_achievementviewer() { drawn_as(*this, spr_achievementviewer, 0, 0); }
    void settings(Settings& with) override;
    void create() override;
    void room_start() override;

    std::string text = "Default text", achievement = "fk1";
    Sprite tv_spr;
};

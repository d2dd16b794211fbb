#pragma once

#include <array>

#include "game/common/placed.h"
#include "game/progression/sprites.h"

// Nine goals with a board each in one room, and a badge that rises when one is reached

struct Globals;
struct ExpoTask {
    const char* name;  // in the settings, where a 1 means that its badge has been shown
    bool Globals::*done;
    Sprite board;
};
extern const std::array<ExpoTask, 9> expo_tasks;

struct obj_cowboytask : Instance {
    OBJECT(obj_cowboytask, Instance)
    obj_cowboytask() { drawn_as(*this, bg_DORVELcombo10, 0, 0); }
    void settings(Settings& with) override;
    void room_start() override;

    std::string task = "combo10";
};

struct obj_DORVEL2019achievementmarker : Instance {
    OBJECT(obj_DORVEL2019achievementmarker, Instance)
    obj_DORVEL2019achievementmarker() { depth = -9999; }
    void create() override;
    void alarm_rings(int which) override;
    void step() override;
    void draw() override {}
    void draw_gui() override;

    std::array<bool, 9> shown{};  // in the order of expo_tasks

  private:
    void show_next();

    double picy = hidden;
    bool up = false;
    Sprite sprite = bg_DORVELcombo10;

    static constexpr double hidden = 640;  // below the picture
};

// Sits on the player
struct obj_cowboyhat : Instance {
    OBJECT(obj_cowboyhat, Instance)
    obj_cowboyhat() { drawn_as(*this, spr_cowboyhat, -10); }
    void create() override;
    void step() override;
};

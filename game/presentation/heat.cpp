/*
 * Turns the points in global.style into a level, global.stylethreshold, and keeps the enemies'
 * speed in step with it. The step changes the level first and then calls scr_heatup or
 * scr_heatdown, which read the new level to switch the afterimages at level 2 and have the TV
 * announce the change.
 */
#include "game/presentation/heat.h"

#include "game/common/global.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/baddie.h"
#include "game/presentation/tv.h"

namespace {

constexpr double level_worth = 55, highest_level = 3;
constexpr double rage_level = 2;
constexpr int message_frames = 200;

void tell(const char* message) {
    obj_tv* tv = first<obj_tv>();
    if (!tv) return;
    tv->message = message;
    tv->showtext = true;
    tv->alarm[0] = message_frames;
}

void show_afterimage(bool visible) {
    with<obj_heatafterimage>([&](obj_heatafterimage& image) { image.visible = visible; });
}

}  // namespace

obj_stylebar::obj_stylebar() {
    persistent = true;
    visible = false;  // the score panel shows the heat
}

void obj_stylebar::create() {
    global.style = global.stylethreshold = global.stylemultiplier = 0;
    global.baddiespeed = 1;
}

void obj_stylebar::step() {
    // What exceeds the level is kept: 60 points at level 1 become 5 at level 2.
    if (global.style > level_worth && global.stylethreshold < highest_level) {
        ++global.stylethreshold;
        global.style -= level_worth;
        scr_heatup();
    }
    if (global.style < 0 && global.stylethreshold > 0) {
        --global.stylethreshold;
        global.style += level_worth;
        scr_heatdown();
    }
    // At either end no level is left to pay with, so the points stop at 0 or at 55.
    if (global.stylethreshold <= 0) global.style = std::max(global.style, 0.0);
    if (global.stylethreshold >= highest_level) global.style = std::min(global.style, level_worth);
    // The whole heat as a share from 0 to 1: level 2 with 27.5 points gives 137.5 / 220, or 0.625.
    global.stylemultiplier =
        (global.style + global.stylethreshold * level_worth) / (level_worth * (highest_level + 1));
}

void scr_heatup() {
    ++global.baddiespeed;
    if (global.stylethreshold >= rage_level) show_afterimage(true);
    tell("HEAT UP!!");
}

void scr_heatdown() {
    --global.baddiespeed;
    if (global.stylethreshold < rage_level) show_afterimage(false);
    if (instance_exists<obj_baddie>()) tell("HEAT DOWN...");
}

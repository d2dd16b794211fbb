#pragma once

#include <string>
#include <string_view>

#include "game/placed.h"
#include "game/progression/sprites.h"

// Tells about an achievement to whoever presses up at it
struct obj_achievementviewer : Instance {
    OBJECT(obj_achievementviewer, Instance)
    obj_achievementviewer() { drawn_as(*this, spr_achievementviewer, 0, 0); }

    std::string text = "Default text", achievement = "fk1";
    Sprite tv_spr;
};

void achievement_unlock(std::string_view name, std::string text, Sprite tv_sprite);

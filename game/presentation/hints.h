#pragma once

#include <vector>

#include "game/common/placed.h"
#include "game/presentation/tv.h"

struct obj_tvtrigger;
bool tv_default_condition(const obj_tvtrigger& trigger);  // a player touches it

// Lets the TV say something, once in a run through the level
struct obj_tvtrigger : Marker {
    OBJECT(obj_tvtrigger, Marker)
    void room_start() override;
    void step() override;
    void settings(Settings& with) override;

    std::vector<tv_prompt> prompt_array;
    bool (*prompt_condition)(const obj_tvtrigger&) = tv_default_condition;
};

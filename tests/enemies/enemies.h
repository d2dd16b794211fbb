#pragma once

#include "game/common/global.h"
#include "game/enemies/framework/baddie.h"
#include "runtime/log.h"
#include "tests/play.h"
#include "tests/player/hall.h"

// A long hall with the player near its left end, and whatever enemies a test puts there
struct Enemies : Play {
    static constexpr int high = 12;
    static constexpr double floor = (high + 1) * 32;
    static constexpr double standing = floor - 46;  // where the origin of who stands there is

    void enter_hall(int cells = 80, const std::string& things = "") {
        enter(hall(cells, high, things));
        frames(10);
    }
    // A line of a room file: on the floor, so many pixels from the left
    static std::string thing(std::string_view kind, double x, const std::string& settings = "") {
        return concat(kind, " ", x, ",", standing, " ", settings, "\n");
    }
    // Now, so many pixels ahead of the player
    obj_baddie& place(std::string_view kind, double ahead, double up = 0) {
        return static_cast<obj_baddie&>(instance_create(player().x + ahead, standing - up, find_kind(kind)));
    }

    void fall_onto(const Instance& enemy) {
        player().x = double(enemy.x);
        player().y = enemy.y - 120;
        player().state = actor_state::jump;
        player().sprite_index = player().spr_fall;
        player().vsp = 5;
        player().grounded = false;
    }
};

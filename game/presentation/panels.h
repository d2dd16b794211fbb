#pragma once

#include <functional>
#include <string>

#include "game/common/placed.h"

struct obj_player;

constexpr Color empty_slot = rgb(44, 30, 58);  // of meters, where nothing fills them

// Does anybody in the picture play behind a panel? Then it slides away. Of two who are far apart, one gets
// there also in the middle of a room.
bool hides_player(const std::function<bool(const obj_player&, Point in_picture)>& is_behind);

// Small things that show a number or a text over the game

// The room's name drops in as the room starts.
struct obj_roomname : Instance {
    OBJECT(obj_roomname, Instance)
    obj_roomname();
    void create() override;
    void room_start() override;
    void alarm_rings(int which) override;
    void step() override;
    void draw() override {}
    void draw_gui() override;

    std::string message;
    bool showtext = false;
};

double bottom_of_room_name();  // on the screen; 0 once it is gone

// The points of all levels of a hub room together. Its gates add theirs as the room starts.
struct obj_snorvtotal : Instance {
    OBJECT(obj_snorvtotal, Instance)
    obj_snorvtotal();
    void create() override;
    void alarm_rings(int which) override;
    void step() override;
    void draw() override {}
    void draw_gui() override;
};

// The coins that player 1 has, over its head
struct obj_pizzacoinindicator : Instance {
    OBJECT(obj_pizzacoinindicator, Instance)
    obj_pizzacoinindicator();
    void step() override;
    void draw() override;

    double show = 0;  // frames; whoever gives a coin sets it
};

// The clock of a time attack. Nothing in the game begins one.
struct obj_timeattack : Instance {
    OBJECT(obj_timeattack, Instance)
    obj_timeattack();
    void create() override;
    void alarm_rings(int which) override;
    void draw() override {}
    void draw_gui() override;

    bool stop = false;
};

// Rooms place it, but there is nothing to see of it.
struct obj_bosshealth : Marker {
    OBJECT(obj_bosshealth, Marker)
};

#pragma once

#include "game/common/placed.h"

struct obj_player;

// A gnome's house. Whoever brings him a pizza while it is warm gets a topping for it.
struct obj_gnomecustomer : Instance {
    OBJECT(obj_gnomecustomer, Instance)
    struct Household {
        int gnome_id;    // 0 to 4
        Kind content;    // the topping
        Point doorstep;  // from the house's top left
        Sprite house, spr_idle, spr_happy;
    };
    obj_gnomecustomer();
    explicit obj_gnomecustomer(const Household& household);
    void settings(Settings& with) override;
    void create() override;  // onto the floor below it

    void ring(obj_player& player);

    Household home;
};

#pragma once

#include "game/common/placed.h"

struct obj_player;

constexpr double delivery_hp = 8;  // a full health bar
void start_delivering();           // from now on no hurt costs points

// A gnome's house. Whoever brings him a pizza while it is warm gets a topping for it.
struct obj_gnomecustomer : Instance {
    OBJECT(obj_gnomecustomer, Instance)
    void settings(Settings& with) override;
    void create() override;

    void ring(obj_player& player);

    Kind content = nullptr;    // the topping
    std::size_t gnome_id = 0;  // on the cook's list

  private:
    void stand_on_floor();

    double customer_x = 0, customer_y = 0;  // where he steps out, from the house's top left
    Sprite spr_idle, spr_happy;
};
// clang-format off
struct obj_gnomehouse1 : obj_gnomecustomer { OBJECT(obj_gnomehouse1, obj_gnomecustomer) };
struct obj_gnomehouse2 : obj_gnomecustomer { OBJECT(obj_gnomehouse2, obj_gnomecustomer) };
struct obj_gnomehouse3 : obj_gnomecustomer { OBJECT(obj_gnomehouse3, obj_gnomecustomer) };
struct obj_gnomehouse4 : obj_gnomecustomer { OBJECT(obj_gnomehouse4, obj_gnomecustomer) };
struct obj_gnomehouse5 : obj_gnomecustomer { OBJECT(obj_gnomehouse5, obj_gnomecustomer) };
// clang-format on

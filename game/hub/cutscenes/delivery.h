#pragma once

#include "game/hub/cutscenes/scene.h"
#include "runtime/room.h"

struct obj_gnomecustomer;
struct obj_player;

// Who has had a pizza. It slides in from below when the cook gives the first one, and out when the escape
// begins.
struct obj_gnome_checklist : Instance {
    OBJECT(obj_gnome_checklist, Instance)
    obj_gnome_checklist() { persistent = true; }  // their houses are in other rooms
    void create() override;
    void room_start() override;
    void step() override;
    void draw() override {}
    void draw_gui() override;

  private:
    bool start = true;  // still on its way in
    double yy = 566, alpha = 1;
};

// Somebody has lost his pizza: a taxi takes him back to the cook in that room, who has something to say about
// it.
scene_entry cutscene_back_to_cook(Room kitchen);

// At a customer's door: he is served for this run, steps out and is happy.
scene_entry cutscene_customer_check(const obj_gnomecustomer& house, const obj_player& player);
scene_entry cutscene_customer_create(double x, double y, Sprite idle, Sprite happy, double facing);
scene_entry cutscene_customer_end();

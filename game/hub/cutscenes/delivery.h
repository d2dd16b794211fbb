#pragma once

#include "game/hub/cutscenes/scene.h"

struct obj_gnomecustomer;
struct obj_player;

// Who has had a pizza
struct obj_gnome_checklist : Instance {
    OBJECT(obj_gnome_checklist, Instance)
};

// At a customer's door: he is served for this run, steps out and is happy.
scene_entry cutscene_customer_check(const obj_gnomecustomer& house, const obj_player& player);
scene_entry cutscene_customer_create(double x, double y, Sprite idle, Sprite happy, double facing);
scene_entry cutscene_customer_end();

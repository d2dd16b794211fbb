#pragma once

#include "runtime/instance.h"

// How a kind begins to look; most animations run at this speed.
inline void drawn_as(Instance& self, Sprite sprite, double depth = 0, double speed = 0.35) {
    self.sprite_index = sprite;
    self.depth = depth;
    self.image_speed = speed;
    self.visible = true;
}

SPRITE(spr_marker);
SPRITE(spr_masknull);  // as a mask: touches nothing

// The room_start_turn of what hides or holds enemies: those that were killed in this run must be gone by
// then.
constexpr double after_enemies = 100;

// Stands in a room for others to find; players never see it.
struct Marker : Instance {
    OBJECT(Marker, Instance)
    Marker() {
        sprite_index = spr_marker;
        visible = false;
    }
};

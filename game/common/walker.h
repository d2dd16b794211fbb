#pragma once

#include "game/common/actor.h"
#include "runtime/collision.h"

// What the move-and-collide steps of players, of all other actors and of solids that move are made of

// Which terrain holds an actor
struct Passage {
    bool (*lets_through)(const Instance& self, const Instance& solid) = nullptr;  // none: no solid does
    bool platforms = true;
    bool rails = false;
};

// A mask on its way through a frame: it moves and asks here, and the instance itself is moved once.
struct Walker {
    const Instance& self;
    Passage passage = {};
    double x = self.x, y = self.y;

    Box at(double to_x, double to_y) const { return self.bbox_at(to_x, to_y); }
    bool blocked(double to_x, double to_y) const;
    // Onto a low step ahead, or down to the ground behind an edge, without losing touch
    void step_up_or_down(double direction, int highest);
};

constexpr int rider_height = 46;  // from a moving platform's y up to its rider's

// A platform that moves up or down can press its rider into something: out again, up first.
void free_rider(Actor& self);

template <class T>
bool stands_on(const Actor& self) {
    return !place_meeting<T>(self, self.x, self.y) && place_meeting<T>(self, self.x, self.y + 1);
}

bool meets(const Actor& self, double x, double y, const Instance& other);

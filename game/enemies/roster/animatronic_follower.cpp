// Trails player 1 through the haunted level, and tells how fast the players are: 0, 1 or 2, which fades
// slowly.

#include <algorithm>

#include "game/common/global.h"
#include "game/enemies/sprites.h"
#include "game/player/followers.h"
#include "runtime/collision.h"

namespace {

// Pixels moved in a frame, and what the value loses per frame.
constexpr double fast = 10, very_fast = 15, fades = 0.01;

struct obj_pepanimatronicfollow : obj_followcharacter {
    OBJECT(obj_pepanimatronicfollow, obj_followcharacter)
    obj_pepanimatronicfollow() {
        sprite_index = spr_pepanimatronicfollow;
        yoffset = 0;
    }
    void create() override {
        parent::create();
        global.pepanimatronic = true;
        global.monsterspeed = 0;
    }
    void room_start() override {
        parent::room_start();
        // Whoever clears the flag gets rid of it at the next room start.
        if (!global.pepanimatronic) return instance_destroy(*this);
        // Or the jump from the old room's place would count as speed.
        last = {x, y};
    }
    void end_step() override {
        parent::end_step();
        const double moved = point_distance(x, y, last.x, last.y);
        last = {x, y};
        // Each test adds 1: 9 pixels give 0, 12 give 1, 15 give 2. From 2 it takes about 100 still
        // frames to fade to 1.
        const double speed = (moved >= fast) + (moved >= very_fast);
        global.monsterspeed = std::max(global.monsterspeed - fades, speed);
    }

  private:
    Point last;
};

}  // namespace

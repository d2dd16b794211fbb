/*
 * Answers whether an actor's mask is blocked at a place by solids, one-way platforms, rails or
 * slopes, and moves actors by those answers. Questions about blocking go to one shared cache of
 * the terrain around an earlier box, which is filled again when a box leaves its region or terrain
 * changes. scr_collide moves a Walker up or down and then ahead, copies its place back to the
 * actor, and only then adds gravity, follows a platform and settles whether the actor stands.
 */
#include "game/common/collision.h"

#include <algorithm>
#include <cmath>
#include <vector>

#include "game/common/terrain.h"
#include "game/common/walker.h"
#include "runtime/collision.h"

namespace {

constexpr int actor_step = 3;          // pixels that it walks up or down for each pixel ahead
constexpr double actor_fall_cap = 10;  // gravity adds to speeds below

// The terrain around whoever asked last. An actor asks dozens of times in a frame about places a few pixels
// apart: all of that is answered from one look at the room. It stays right since any change of terrain is
// noticed.
class Surroundings {
  public:
    struct Piece {
        Box box;
        const Instance* instance;
    };
    std::vector<Piece> solids, platforms, slopes, rails, rail_slopes;

    // The lists are shared by everybody, so the result holds only until the next call, which may
    // fill them again for another box.
    static const Surroundings& of(const Box& box) {
        static Surroundings last;
        if (last.changes_ != changes_of(kind_of<Terrain>) || !last.holds(box)) last.look_around(box);
        return last;
    }

    static bool any(const std::vector<Piece>& pieces, const Box& box, const Instance& except) {
        return std::ranges::any_of(
            pieces, [&](const Piece& piece) { return overlap(piece.box, box) && piece.instance != &except; });
    }

  private:
    // A box from 100 to 132 fills a region from 52 to 180, and later boxes within that need no new
    // look.
    static constexpr int margin = 48;  // further than most actors get in a frame

    bool holds(const Box& box) const {
        return region_.left <= box.left && region_.top <= box.top && box.right <= region_.right &&
               box.bottom <= region_.bottom;
    }

    void look_around(const Box& box) {
        region_ = box.grown(margin);
        for (auto* list : {&solids, &platforms, &slopes, &rails, &rail_slopes}) list->clear();
        found_.clear();
        instances_in(region_, kind_of<Terrain>, found_);
        for (Instance* instance : found_)
            if (auto* list = list_for(*instance)) list->push_back({instance->bbox(), instance});
        changes_ = changes_of(kind_of<Terrain>);
    }

    // The first kind that fits decides, so an instance is in one list at most. Other terrain gets
    // null and is left out.
    std::vector<Piece>* list_for(const Instance& instance) {
        if (is_a<obj_solid>(instance)) return &solids;
        if (is_a<obj_platform>(instance)) return &platforms;
        if (is_a<obj_slope>(instance)) return &slopes;
        if (is_a<obj_grindrail>(instance)) return &rails;
        if (is_a<obj_grindrailslope>(instance)) return &rail_slopes;
        return nullptr;
    }

    Box region_;
    unsigned changes_ = ~0u;
    std::vector<Instance*> found_;
};

using Piece = Surroundings::Piece;

const Piece* first_met(const std::vector<Piece>& pieces, const Box& box) {
    const auto met =
        std::ranges::find_if(pieces, [&](const Piece& piece) { return overlap(piece.box, box); });
    return met == pieces.end() ? nullptr : &*met;
}

// Is the box on or below the slope's line at its leading edge, the one on the side to which the slope rises?
// Past the high end the line keeps rising, so that whatever still touches the slope there is inside.
bool below_surface(const Piece& slope, const Box& box) {
    // 1 rises to the right, -1 to the left. Take a 32 by 32 slope at 0, 0 that rises to the right:
    // line is 31 wide and high, and a box whose right is 17 has its edge at 16. The surface there
    // is 31 - 16 = 15, so a bottom of 16 or more is inside.
    const double rises_to = sign(slope.instance->image_xscale);
    const Box line{slope.box.left, slope.box.top, slope.box.right - 1, slope.box.bottom - 1};
    // A slope one pixel wide has no width to divide by and counts as a full block.
    if (line.width() <= 0) return true;
    const int edge = rises_to > 0 ? box.right - 1 : box.left;
    const int start = rises_to > 0 ? line.bottom : line.top;
    const double gradient = rises_to * line.height() / line.width();
    return box.bottom - 1 >= start - round_even(gradient * (edge - line.left));
}

bool inside_slope(const std::vector<Piece>& slopes, const Box& box) {
    const Piece* slope = first_met(slopes, box);
    return slope && below_surface(*slope, box);
}

}  // namespace

// Compares the place with the walker's present y, so that must still be the old one: one-way
// platforms and rails count only for places below it.
bool Walker::blocked(double to_x, double to_y) const {
    const Box box = at(to_x, to_y);
    if (box.empty()) return false;
    const Surroundings& around = Surroundings::of(box);

    if (passage.lets_through) {
        // lets_through runs while this list is walked, so it mustn't ask about a box that makes
        // Surroundings fill its lists again.
        for (const Piece& solid : around.solids)
            if (overlap(solid.box, box) && !passage.lets_through(self, *solid.instance)) return true;
    } else if (Surroundings::any(around.solids, box, self)) {
        return true;
    }

    if (to_y > y) {
        const Box from = at(to_x, y);
        // One-way: only from above, and only by who stood clear of that very platform
        if (passage.platforms)
            for (const Piece& platform : around.platforms)
                if (overlap(platform.box, box) && !overlap(platform.box, from) && platform.instance != &self)
                    return true;
        // Rails catch only feet that land on their raster
        if (passage.rails && (box.bottom - 1) % 16 == 0 && !first_met(around.rails, from) &&
            first_met(around.rails, box))
            return true;
    }
    if (inside_slope(around.slopes, box)) return true;
    return passage.rails && inside_slope(around.rail_slopes, box);
}

// Changes only y; the caller moves x. The smallest step is tried first, which puts the walker
// right on the ground ahead. If that lies two pixels lower, y + 2 is still free at step 1, y + 3
// is blocked at step 2, and y grows by 2. A deeper drop than highest is left to falling.
void Walker::step_up_or_down(double direction, int highest) {
    for (int step = 1; step <= highest; ++step) {
        if (blocked(x + direction, y) && !blocked(x + direction, y - step)) y -= step;
        if (!blocked(x + direction, y) && !blocked(x + direction, y + 1) &&
            blocked(x + direction, y + step + 1))
            y += step;
    }
}

// Tries up to 34 pixels upwards, then goes down from there, ending at most 66 - 34 = 32 pixels
// below the start, even if that isn't free either.
void free_rider(Actor& self) {
    for (int up = 0; up < 34 && scr_solid(self, self.x, self.y); ++up) self.y -= 1;
    for (int down = 0; down < 66 && scr_solid(self, self.x, self.y); ++down) self.y += 1;
}

bool meets(const Actor& self, double x, double y, const Instance& other) {
    return overlap(self.bbox_at(x, y), other.bbox());
}

// Asks from the actor's own place, so one-way platforms count only if y lies below self.y.
bool scr_solid(const Actor& self, double x, double y) { return Walker{self}.blocked(x, y); }

bool check_slope(const Actor& self, double x, double y, Kind kind) {
    const Box box = self.bbox_at(x, y);
    const Instance* slope = instance_in(box, kind, &self);
    return slope && below_surface({slope->bbox(), slope}, box);
}

bool scr_slope(const Actor& self) {
    const Box box = self.bbox_at(self.x, self.y + 1);
    return inside_slope(Surroundings::of(box).slopes, box);
}

// True where the slope rises against the actor's xscale, such as one that rises to the right met
// with xscale -1.
bool scr_solid_slope(const Actor& self, double x, double y) {
    const Box box = self.bbox_at(x, y);
    const Piece* slope = first_met(Surroundings::of(box).slopes, box);
    return slope && below_surface(*slope, box) && sign(slope->instance->image_xscale) != self.xscale;
}

namespace {

// Has to run before the moves, which use up both carries and set them to 0. The second test turns
// down a platform that still touches the actor when he is raised by 3 pixels plus its speed: he
// isn't on top of it.
void board_platform(Actor& self) {
    const auto* platform = instance_place<obj_movingplatform>(self, self.x, self.y + 2);
    if (!platform || meets(self, self.x, self.y - 3 - std::abs(platform->v_velocity), *platform)) return;
    self.platformid = *platform;
    self.hsp_carry = platform->hsp;
    if (std::abs(platform->vsp) > 2) self.vsp_carry = platform->vsp;
}

// Both go in whole strides of the actor's own size while the way is free, and in single pixels near contact.

void move_up_or_down(Actor& self, Walker& walker) {
    const double down = sign(self.vsp + self.vsp_carry);
    const double target = round_even(self.y + self.vsp + self.vsp_carry);
    // One less than the mask's height, so that the masks of two strides share a row and nothing
    // thin slips between them. At least 1, as it is a divisor.
    const double tall = std::max(1, self.bbox().height() - 1);
    self.vsp_carry = 0;
    for (double strides = std::abs(target - self.y) / tall, i = 0; i < strides; ++i) {
        // A stride may pass the target, which is then set exactly. If its end is blocked, single
        // pixels decide, and the target may still be reached with vsp kept.
        if (!walker.blocked(walker.x, walker.y + tall * down)) {
            walker.y += tall * down;
            if (down > 0 ? walker.y < target : walker.y > target) continue;
            walker.y = target;
            return;
        }
        for (double left = std::abs(target - walker.y); left > 0; --left) {
            if (walker.blocked(walker.x, walker.y + down)) {
                self.vsp = 0;
                return;
            }
            walker.y += down;
        }
        return;
    }
}

void move_ahead(Actor& self, Walker& walker) {
    const double ahead = sign(self.hsp + self.hsp_carry);
    const double target = round_even(self.x + self.hsp + self.hsp_carry);
    const double wide = std::max(1, self.bbox().width() - 1);
    self.hsp_carry = 0;
    const bool on_ground = ahead != 0 && walker.blocked(walker.x, walker.y + 1);
    for (double strides = std::abs(target - self.x) / wide, i = 0; i < strides; ++i) {
        // A stride never crosses a ledge or a change of ground
        const double next = walker.x + wide * ahead;
        if (!walker.blocked(next, walker.y) && walker.blocked(next, walker.y + 1) == on_ground) {
            walker.x = next;
            if (ahead > 0 ? walker.x < target : walker.x > target) continue;
            walker.x = target;
            return;
        }
        for (double left = std::abs(target - walker.x); left > 0; --left) {
            // Comes before the test, so that ground rising by up to three pixels isn't a wall. hsp
            // is lost only if the way is still blocked after it.
            walker.step_up_or_down(ahead, actor_step);
            if (walker.blocked(walker.x + ahead, walker.y)) {
                self.hsp = 0;
                break;
            }
            walker.x += ahead;
        }
    }
}

void ride_platform(Actor& self) {
    if (self.platformid.names_nobody()) return;
    const obj_movingplatform* platform = self.platformid.get();
    if (self.vsp < 0 || !platform ||
        !meets(self, self.x, self.y + 12 + 2 * std::abs(platform->v_velocity), *platform)) {
        self.platformid = {};
        self.y = std::floor(self.y);
        return;
    }
    self.grounded = true;
    // Replaces the speed to which gravity was just added, so that it doesn't build up during a
    // ride.
    self.vsp = platform->vsp > 0 ? std::abs(platform->v_velocity) : self.grav;
    self.y = platform->y - rider_height;
    for (int left = self.sprite_height(); left > 0 && !meets(self, self.x, self.y + 1, *platform); --left)
        self.y += 1;
    if (platform->v_velocity != 0) free_rider(self);
}

bool stands(const Actor& self) {
    return scr_solid(self, self.x, self.y + 1) || stands_on<obj_platform>(self) ||
           (place_meeting<obj_movingplatform>(self, self.x, self.y + 1) &&
            !place_meeting<obj_movingplatform>(self, self.x, self.y - 2));
}

}  // namespace

void scr_collide(Actor& self) {
    self.grounded = false;
    board_platform(self);

    Walker walker{self};
    move_up_or_down(self, walker);
    move_ahead(self, walker);
    self.x = walker.x;
    self.y = walker.y;

    // Added after the moves, so it counts from the next call on. The cap is tested before adding:
    // 9.5 with a grav of 1 becomes 10.5 and then grows no more.
    if (self.vsp < actor_fall_cap) self.vsp += self.grav;
    ride_platform(self);
    self.grounded = self.grounded || stands(self);
}

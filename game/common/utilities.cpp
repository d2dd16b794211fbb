/*
 * Small helpers for actors and what surrounds them: choosing instances, probing for free space,
 * testing what the camera sees, and working out turns, waves and throws. Most just return a value;
 * ledge_bump and move_toward shift the instance they are given, and the calculate_jump_velocity
 * pair sets its speeds. As y grows downward, a speed or step upward is negative.
 */
#include "game/common/utilities.h"

#include <cctype>
#include <cmath>

#include "game/common/actor.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "runtime/collision.h"
#include "runtime/game.h"
#include "runtime/random.h"

// Compares just the letters of the room's name: "tower_1" gives "tower". A level name with digits
// or an underscore can therefore match no room.
bool is_room_of(Room room, std::string_view level) {
    std::string letters;
    // The cast matters: isalpha is undefined for negative values, which a plain char can have.
    for (char letter : room.name())
        if (std::isalpha(static_cast<unsigned char>(letter))) letters += letter;
    return letters == level;
}

// Stops at the target instead of passing it: from 5 to 8 by 2 goes to 7, then 8. The step must not
// be negative.
double Approach(double value, double target, double step) {
    return value < target ? std::min(value + step, target) : std::max(value - step, target);
}

namespace {

std::vector<Instance*> all_of(Kind kind) {
    std::vector<Instance*> found;
    with(kind, [&](Instance& instance) { found.push_back(&instance); });
    return found;
}

}  // namespace

Instance* instance_random(Kind kind) {
    const auto all = all_of(kind);
    return all.empty() ? nullptr : all[std::size_t(irandom_range(0, int(all.size()) - 1))];
}

Instance* instance_nearest_random(Kind kind, int n) {
    const auto all = all_of(kind);
    const int size = int(all.size());
    int from_end = irandom_range(0, n);
    if (size < from_end) from_end = size - 1;
    const int place = size - from_end;
    return place >= 0 && place < size ? all[std::size_t(place)] : nullptr;
}

// Rounds the bonus alone, not the sum: 100 at a multiplier of 0.25 becomes 100 + 25.
double heat_calculate(double amount) {
    trace("heat multiplier ", global.stylemultiplier);
    return amount + round_even(amount * global.stylemultiplier);
}

// Probes for free space

int try_solid(const Actor& self, double dx, double dy, int steps) {
    // Starts at 1, so the place where the actor is now isn't tested. The result is the first free
    // step, or -1 if all are blocked.
    for (int step = 1; step <= steps; ++step)
        if (!scr_solid(self, self.x + dx * step, self.y + dy * step)) return step;
    return -1;
}

// True means that the actor is still blocked and stands where it was; false means that it has been
// lifted onto the ledge.
bool ledge_bump(Actor& self, double height) {
    const double x = self.x, y = self.y;
    // Looks upward from a little ahead, over the ledge. try_solid reads the actor's position, so x
    // is moved for the probe and put back right after it.
    self.x += self.xscale * 4;
    const int up = try_solid(self, 0, -1, int(height));
    self.x = x;
    if (up < 0) return true;
    self.y -= up;
    self.x += self.xscale;
    // The way ahead can be free while the actor's new place isn't; then both coordinates go back.
    if (!scr_solid(self, self.x, self.y)) return false;
    self.x = x;
    self.y = y;
    return true;
}

// Counts all free steps, also those beyond a solid one: free, solid, free gives 2. try_solid would
// stop at the first.
int get_solid_difference(const Actor& self, double dx, double dy, int steps) {
    int free = 0;
    for (int step = 1; step <= steps; ++step)
        if (!scr_solid(self, self.x + dx * step, self.y + dy * step)) ++free;
    return free;
}

// The camera

bool point_in_camera(double x, double y, const View& camera) {
    return point_in_camera_ext(x, y, camera, 0, 0);
}

bool point_in_camera_ext(double x, double y, const View& camera, double margin_x, double margin_y) {
    return x >= camera.x - margin_x && x <= camera.x + camera.width + margin_x && y >= camera.y - margin_y &&
           y <= camera.y + camera.height + margin_y;
}

namespace {

// Its mask, or all of its picture if it has none, as what only flies past
Box seen_box(const Instance& self) {
    const Box mask = self.bbox();
    if (!mask.empty() || !self.sprite_index) return mask;
    const SpriteFacts& picture = facts(self.sprite_index);
    // A mirrored picture has its left and right swapped: at x 200 with origin 20, width 100 and
    // scale -1, left is 220 and right 120. That is why the smaller and the larger are sorted out
    // below.
    const double left = self.x - picture.origin_x * self.image_xscale,
                 right = left + picture.width * self.image_xscale,
                 top = self.y - picture.origin_y * self.image_yscale,
                 bottom = top + picture.height * self.image_yscale;
    return {int(std::min(left, right)), int(std::min(top, bottom)), int(std::max(left, right)),
            int(std::max(top, bottom))};
}

}  // namespace

bool bbox_in_camera(const Instance& self, const View& camera, double margin) {
    const Box box = seen_box(self);
    // Right and bottom lie one past the last pixel, hence the - 1. A thing that merely touches the
    // widened edge isn't in view.
    return box.left < camera.x + camera.width + margin && box.right - 1 > camera.x - margin &&
           box.top < camera.y + camera.height + margin && box.bottom - 1 > camera.y - margin;
}

// Angles, waves and throws

double cycle(double value, double low, double high) {
    // Wraps into the range from low up to, but without, high, which must be larger than low. fmod
    // keeps the sign of what it divides, so a negative rest is lifted by one length: -200 in -180
    // to 180 gives a rest of -20, then 340, then 160.
    const double length = high - low;
    const double rest = std::fmod(value - low, length);
    return (rest < 0 ? rest + length : rest) + low;
}

double angle_rotate(double angle, double target, double step) {
    // The difference is wrapped to find the shorter way round: from 350 to 10 it is 20, not -340.
    // With a step of 5 the angle goes to 355, 360 and 365, and then becomes the target itself.
    const double difference = cycle(target - angle, -180, 180);
    if (difference < -step) return angle - step;
    if (difference > step) return angle + step;
    return target;
}

double get_velocity(double distance, double time) { return distance / time; }

void move_toward(Instance& self, const Instance& target, double speed) {
    const double way = point_direction(self.x, self.y, target.x, target.y);
    // The last step is cut to the distance left, so the instance lands on the target instead of
    // swinging about it.
    const double step = std::min(speed, point_distance(self.x, self.y, target.x, target.y));
    self.x += lengthdir_x(step, way);
    self.y += lengthdir_y(step, way);
}

// Tests a rectangle, not a circle: each axis has its own limit, and the limit itself still counts.
bool distance_to_pos(double x1, double y1, double x2, double y2, double dx, double dy) {
    return std::abs(x1 - x2) <= dx && std::abs(y1 - y2) <= dy;
}

double distance_between_points(double x1, double y1, double x2, double y2) {
    return point_distance(x1, y1, x2, y2);
}

double magnitude(double a, double b) { return std::sqrt(std::abs(a) + std::abs(b)); }

double Wave(double from, double to, double period, double offset) {
    return Wave(from, to, period, offset, game::milliseconds());
}

// The offset is a share of the period, which must not be 0. From 0 to 10 with period 2 and no
// offset, it is 5 at the start, 10 after 500 milliseconds and 0 after 1500.
double Wave(double from, double to, double period, double offset, double milliseconds) {
    const double half = (to - from) / 2;
    return from + half + std::sin(2 * pi * (milliseconds / 1000 + period * offset) / period) * half;
}

double get_projectile_angle(double x1, double y1, double x2, double y2, double speed, double gravity) {
    const double across = std::floor(x2 - x1), up = -std::floor(y2 - y1);
    // Straight above or below there is nothing to divide by, so the throw goes straight up.
    if (across == 0) return 90;
    const double square = speed * speed;
    const double root = square * square - gravity * (gravity * across * across + 2 * square * up);
    // The target is out of reach at this speed; throw at 45 degrees to its side instead.
    if (root <= 0) return across > 0 ? 45 : 135;
    // Of the two arcs that hit, adding the root takes the higher. atan knows no left side: a throw
    // to the left comes out as, say, -60, and taking off 180 gives -240, the same direction as
    // 120.
    const double angle = std::atan((square + std::sqrt(root)) / (gravity * across)) / degrees;
    return across < 0 ? angle - 180 : angle;
}

void calculate_jump_velocity(Actor& self, double to_x, double to_y, double speed, double gravity) {
    // The angle comes in degrees, but cos and sin want radians.
    const double angle = get_projectile_angle(self.x, self.y, to_x, to_y, speed, gravity) * degrees;
    self.hsp = speed * std::cos(angle);
    self.vsp = -speed * std::sin(angle);
}

void calculate_jump_velocity_alt(Actor& self, double to_x, double to_y, double speed, double gravity) {
    const double across = to_x - self.x, down = to_y - self.y;
    const double square = speed * speed;
    const double root = square * square - gravity * (gravity * across * across + 2 * down * square);
    // Out of reach: the actor keeps the speeds it had, unlike in calculate_jump_velocity, which
    // sets them anyway.
    if (root <= 0) return;
    double high = pi / 2, low = down < 0 ? -pi / 2 : pi / 2;
    if (across != 0) {
        high = std::atan2(square + std::sqrt(root), gravity * across);
        low = std::atan2(square - std::sqrt(root), gravity * across);
    }
    // The angles give just the sizes here. The side comes from the sign of across, and vsp is made
    // negative, so the actor doesn't start downward even if the target is below.
    self.hsp = std::abs(std::cos(high) * speed * 1.2) * sign(across);
    self.vsp = -std::abs(std::cos(low) * speed);
}

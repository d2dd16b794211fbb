#pragma once

#include <algorithm>
#include <string>
#include <vector>

#include "runtime/instance.h"
#include "runtime/log.h"
#include "runtime/room.h"

// Is this a room of the level or of its secrets? "factory" is factory_1 and factory_12.
bool is_room_of(Room room, std::string_view level);

struct Actor;

// Moves a value toward a target without overshooting it.
double Approach(double value, double target, double step);

// Creates one only where none exists.
template <class T>
T* instance_create_unique(double x, double y) {
    return instance_exists<T>() ? nullptr : &instance_create<T>(x, y);
}

// What only developers want to know: said with --traces 1
inline bool tracing = false;

template <class... Parts>
void trace(const Parts&... parts) {
    if (tracing) log_line(concat(parts...));
}

template <class T, class... More>
void ds_list_add_unique(std::vector<T>& list, const More&... values) {
    const auto add = [&](const T& value) {
        if (std::find(list.begin(), list.end(), value) == list.end()) list.push_back(value);
    };
    (add(values), ...);
}

Instance* instance_random(Kind kind);

// One of the instances at random, counted from the last; sometimes none: callers draw again.
Instance* instance_nearest_random(Kind kind, int n);

double heat_calculate(double amount);  // a reward, raised by the heat

// Probes for free space. The caller's own position comes back unharmed, except where ledge_bump lifts it.

int try_solid(const Actor& self, double dx, double dy, int steps);  // steps to the first free place, or -1
bool ledge_bump(Actor& self,
                double height);  // false: it stepped onto the ledge and runs on; true: a real wall
int get_solid_difference(const Actor& self, double dx, double dy, int steps);

// The camera

bool point_in_camera(double x, double y, const View& camera);
bool point_in_camera_ext(double x, double y, const View& camera, double margin_x, double margin_y);
bool bbox_in_camera(const Instance& self, const View& camera, double margin = 0);

// Angles, waves and throws

struct Vector2 {
    double x = 0, y = 0;
};

double cycle(double value, double low, double high);                     // wrapped into low up to high
double angle_rotate(double angle, double target, double step);           // the short way round
void move_toward(Instance& self, const Instance& target, double speed);  // straight, and no further
double get_velocity(double distance, double time);
bool distance_to_pos(double x1, double y1, double x2, double y2, double dx, double dy);
double distance_between_points(double x1, double y1, double x2, double y2);
double magnitude(double a, double b);  // the root of the sum of both sizes: the ghost's measure of speed
double Wave(double from, double to, double period, double offset);  // by the game's clock
double Wave(double from, double to, double period, double offset, double milliseconds);
double get_projectile_angle(double x1, double y1, double x2, double y2, double speed, double gravity);
void calculate_jump_velocity(Actor& self, double to_x, double to_y, double speed, double gravity);
void calculate_jump_velocity_alt(Actor& self, double to_x, double to_y, double speed, double gravity);

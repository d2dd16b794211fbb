#pragma once

#include <utility>
#include <vector>

#include "runtime/instance.h"

// Who touches whom, and what stands where. Masks are boxes of whole pixels; two meet when they share a pixel.
// Where several are met, the one created first is named.

unsigned changes_of(
    Kind kind);  // differs from the last answer when any of them has moved, come or gone since

void instances_in(const Box& box, Kind kind, std::vector<Instance*>& found);  // in creation order, appended
Instance* instance_in(const Box& box, Kind kind, const Instance* except = nullptr);
bool any_in(const Box& box, Kind kind, const Instance* except = nullptr);

// As if self stood at (x, y)

template <class T>
T* instance_place(const Instance& self, double x, double y) {
    return static_cast<T*>(instance_in(self.bbox_at(x, y), kind_of<T>, &self));
}
inline bool place_meeting(const Instance& self, double x, double y, Kind kind) {
    return any_in(self.bbox_at(x, y), kind, &self);
}
template <class T>
bool place_meeting(const Instance& self, double x, double y) {
    return place_meeting(self, x, y, kind_of<T>);
}
template <class T>
bool touches(const Instance& self) {
    return any_in(self.bbox(), kind_of<T>, &self);
}

// All that self meets at (x, y), in creation order
template <class T, class Do>
void with_met(const Instance& self, double x, double y, Do&& act) {
    std::vector<Instance*> met;
    instances_in(self.bbox_at(x, y), kind_of<T>, met);
    for (Instance* other : met)
        if (other != &self && other->awake()) act(static_cast<T&>(*other));
}

// Shapes in the room

Instance* collision_point(double x, double y, Kind kind, const Instance* except = nullptr);
Instance* collision_line(double x1, double y1, double x2, double y2, Kind kind,
                         const Instance* except = nullptr);
Instance* collision_circle(double x, double y, double radius, Kind kind, const Instance* except = nullptr);
Instance* collision_triangle(Point a, Point b, Point c, Kind kind, const Instance* except = nullptr);

bool point_in_triangle(Point point, Point a, Point b, Point c);
bool box_meets_triangle(const Box& box, Point a, Point b, Point c);

double distance_to(const Instance& a, const Instance& b);  // between their boxes; 0 when they touch
double distance_to_point(const Instance& instance, double x, double y);
double point_distance(double x1, double y1, double x2, double y2);
double point_direction(double x1, double y1, double x2,
                       double y2);  // degrees counter-clockwise, y grows downward
double lengthdir_x(double length, double direction);
double lengthdir_y(double length, double direction);

// A collision event. Stands at the top level of the file that knows the rule:
//
//     const OnTouch<obj_player, obj_thunder> struck([](obj_player& player, obj_thunder& bolt) { ... });
//
// It runs every frame in which the two touch, after the steps, for every derived kind of both. A rule that a
// child has for the same other kind replaces its parent's. Either side may be gone when the next rule runs:
// then it is left out.
struct CollisionRule {
    Kind self, other;
    void (*act)(void* rule, Instance& self, Instance& other);
    void* rule;
};
void add_collision_rule(const CollisionRule& rule);

template <class Self, class Other>
class OnTouch {
  public:
    using Rule = void (*)(Self&, Other&);
    explicit OnTouch(Rule rule) {
        add_collision_rule({kind_of<Self>, kind_of<Other>,
                            [](void* act, Instance& self, Instance& other) {
                                reinterpret_cast<Rule>(act)(static_cast<Self&>(self),
                                                            static_cast<Other&>(other));
                            },
                            reinterpret_cast<void*>(rule)});
    }
};

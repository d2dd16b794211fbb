#pragma once

#include <string_view>
#include <vector>

class Instance;

// What instances of one class have in common. The registry numbers the kinds so that a kind and all that
// derive from it stand next to each other: "is this a kind of that" is two comparisons.
struct KindInfo {
    KindInfo(std::string_view name, KindInfo* parent, Instance* (*make)(), unsigned (*events)());

    bool derives_from(const KindInfo* other) const {
        return other->number <= number && number <= other->last;
    }

    std::string_view name;
    KindInfo* parent;
    Instance* (*make)();
    unsigned (*events)();  // which events its class handles, as bits of Event

    int number = -1, last = -1;
    std::vector<Instance*> instances;  // of this kind and all derived ones, in creation order
    int awake = 0;                     // how many of them are neither destroyed nor asleep
    unsigned changes = 0;              // grows whenever one of them appears, moves, sleeps, wakes or goes
    bool stale = false;                // the collision grid has yet to hear of a change
    bool has_dead = false;             // some of them are to be freed at the end of the frame
};

// A kind is also a value: a box holds the kind that falls out of it. nullptr is no kind.
using Kind = KindInfo*;

template <class T>
inline constexpr Kind kind_of = &T::kind_info;

// A kind of which only T will do, and what derives from it. A room file that names another one gets a line in
// the log.
template <class T>
class KindOf {
  public:
    KindOf(Kind kind = nullptr) : kind_(kind) {}
    operator Kind() const { return kind_; }

  private:
    Kind kind_;
};

Kind find_kind(std::string_view name);  // nullptr, if there is none
const std::vector<Kind>& all_kinds();   // by number

#pragma once

#include <array>
#include <cstdint>
#include <string>
#include <type_traits>
#include <utility>

#include "runtime/color.h"
#include "runtime/kind.h"
#include "runtime/sprite.h"

// Every thing in a room is an instance of a class that derives from Instance:
//
//     struct obj_crate : obj_solid {
//         OBJECT(obj_crate, obj_solid)
//         void destroyed() override { instance_create<obj_splinter>(x, y); }
//     };
//
// It is made with instance_create, never with new, and found by its kind. A child's event replaces its
// parent's unless it calls it.

using InstanceId = std::int64_t;
constexpr InstanceId nobody = -4;

enum class Change : std::uint8_t { place, looks, motion };

// A field that tells its instance when it changes, so that the collision grid, the list of movers and the
// list of animations are right without anybody scanning the room. Reads and writes like a plain T; a copy
// has to name its type (double old_x = x).
template <class T, Change what>
class Tracked {
  public:
    Tracked(Instance& owner, T value) : owner_(owner), value_(value) {}
    Tracked(const Tracked&) = delete;
    Tracked& operator=(const Tracked& other) { return *this = other.value_; }
    inline Tracked& operator=(const T& value);

    operator const T&() const { return value_; }
    explicit operator bool() const requires std::is_class_v<T> { return static_cast<bool>(value_); }
    const T* operator->() const { return &value_; }
    Tracked& operator+=(T by) { return *this = value_ + by; }
    Tracked& operator-=(T by) { return *this = value_ - by; }
    Tracked& operator*=(T by) { return *this = value_ * by; }
    Tracked& operator/=(T by) { return *this = value_ / by; }

    friend bool operator==(const Tracked& a, const T& b) requires std::is_class_v<T> { return a.value_ == b; }
    friend bool operator==(const Tracked& a, const Tracked& b) requires std::is_class_v<T> {
        return a.value_ == b.value_;
    }

  private:
    Instance& owner_;
    T value_;
};

constexpr int alarm_count = 12;

// An alarm set to N rings N frames later; -1 is stopped.
class Alarms {
  public:
    explicit Alarms(Instance& owner) : owner_(owner) { left_.fill(-1); }
    Alarms(const Alarms&) = delete;
    inline int& operator[](int which);
    int operator[](int which) const { return left_[static_cast<std::size_t>(which)]; }

  private:
    friend struct World;
    Instance& owner_;
    std::array<int, alarm_count> left_;
};

// Hands an instance the settings that a room file, the editor or the console gives it by name. A class lists
// its own in settings(), after its parent's.
class Settings {
  public:
    Settings(std::string_view name, std::string_view value) : name_(name), value_(value) {}

    template <class T>
    void field(std::string_view name, T& member) {
        if (name == name_) found_ = true, take(member);
    }
    bool found() const { return found_; }

  private:
    void take(double& member);
    void take(int& member);
    void take(bool& member);
    void take(std::string& member);
    void take(Sprite& member);
    void take(Kind& member, Kind family = nullptr);  // a family: only its members
    template <class T>
    void take(KindOf<T>& member) {
        Kind kind = member;
        take(kind, kind_of<T>);
        member = kind;
    }
    template <Change what>
    void take(Tracked<double, what>& member) {
        double value = member;
        take(value);
        member = value;
    }
    template <Change what>
    void take(Tracked<Sprite, what>& member) {
        Sprite value = member;
        take(value);
        member = value;
    }
    // Any other type says how it reads itself: void read_setting(std::string_view, T&).
    template <class T>
    void take(T& member) {
        read_setting(value_, member);
    }

    std::string_view name_, value_;
    bool found_ = false;
};

template <class T>
Instance* make_instance();
template <class T>
unsigned handled_events();

class Instance {
  public:
    static KindInfo kind_info;

    Instance();
    virtual ~Instance();
    Instance(const Instance&) = delete;
    Instance& operator=(const Instance&) = delete;

    // The events, in the order of a frame and of a life.
    virtual void create() {}
    virtual void game_start() {}  // once, after the first room's creates
    virtual void room_start() {}
    virtual void file_done(int /*request*/, bool /*worked*/) {}
    virtual void begin_step() {}
    virtual void alarm_rings(int /*which*/) {}
    virtual void step() {}
    virtual void outside_room() {}  // every frame in which it stands outside
    virtual void end_step() {}
    virtual void animation_end() {}
    virtual void draw() { draw_self(); }
    virtual void draw_end() {}
    virtual void draw_gui() {}
    virtual void room_end() {}
    virtual void destroyed() {}
    virtual void clean_up() {}  // whenever it ends: destroyed, left behind in a room, or at the game's end

    virtual void settings(Settings& with);
    virtual double room_start_turn() const { return 0; }  // lower turns have their room_start earlier

    Tracked<double, Change::place> x, y;
    double xstart, ystart;     // where it was made
    double xprevious() const;  // where it stood when the last frame ended
    double yprevious() const;

    Tracked<Sprite, Change::looks> sprite_index{*this, {}};
    Tracked<Sprite, Change::place> mask_index{*this, {}};  // none: the shown sprite's box counts
    double image_index = 0;
    double image_speed = 1;  // frames of the picture per frame of the game
    Tracked<double, Change::place> image_xscale{*this, 1}, image_yscale{*this, 1};
    double image_angle = 0;
    double image_alpha = 1;
    Color image_blend = c_white;
    double depth = 0;  // lower is nearer
    bool visible = true;
    bool persistent = false;  // goes along when the room changes

    Tracked<double, Change::motion> hspeed{*this, 0}, vspeed{*this, 0};
    Tracked<double, Change::motion> gravity{*this, 0};  // added to vspeed every frame
    double friction = 0;
    Alarms alarm{*this};

    InstanceId id() const { return id_; }
    Kind kind() const { return kind_; }
    std::uint64_t order() const { return order_; }  // of creation
    bool awake() const { return alive_ && !asleep_; }
    bool alive() const { return alive_; }

    Box bbox() const;  // what its mask covers now
    Box bbox_at(double at_x, double at_y) const;
    int bbox_left() const { return bbox().left; }
    int bbox_top() const { return bbox().top; }
    int bbox_right() const { return bbox().right - 1; }  // the last pixel covered
    int bbox_bottom() const { return bbox().bottom - 1; }

    int image_number() const;    // frames of the sprite shown
    bool on_last_frame() const;  // stays true for several steps at the usual speeds
    int sprite_width() const;    // scaled
    int sprite_height() const;
    void draw_self() const;

  private:
    friend struct World;
    friend class CollisionGrid;
    friend class Alarms;
    template <class, Change>
    friend class Tracked;

    void changing(Change what);

    Kind kind_;
    InstanceId id_;
    std::uint64_t order_;  // of creation
    bool alive_ = true, asleep_ = false;
    bool born_ = false;  // its create has run

    // World's own notes
    std::uint8_t listed_ = 0;  // the lists it stands in already
    std::uint64_t moved_in_ = 0;
    double xprevious_ = 0, yprevious_ = 0;
    Box grid_box_;  // what the collision grid knows it to cover; empty: it is not in there
    bool grid_stale_ = false;
    mutable Box relative_mask_;  // around the origin, for the sprite and the scales that follow
    mutable std::uint64_t mask_key_ = 0;
    mutable double mask_xscale_ = 0, mask_yscale_ = 0;
};

inline bool created_before(const Instance* a, const Instance* b) { return a->order() < b->order(); }

template <class T, Change what>
Tracked<T, what>& Tracked<T, what>::operator=(const T& value) {
    if (!(value_ == value)) {
        owner_.changing(what);
        value_ = value;
    }
    return *this;
}

enum class Event : unsigned {
    file_done,
    begin_step,
    alarm_rings,
    step,
    outside_room,
    end_step,
    animation_end,
    draw,
    draw_end,
    draw_gui,
    count
};

template <class T>
unsigned handled_events() {
    unsigned events = 0;
    // A class that leaves an event alone still has Instance's own, and the type of its address says so.
    auto note = [&]<class Member>(Event event, Member) {
        if (!std::is_same_v<Member, void (Instance::*)()>) events |= 1u << static_cast<unsigned>(event);
    };
    note(Event::begin_step, &T::begin_step);
    note(Event::step, &T::step);
    note(Event::outside_room, &T::outside_room);
    note(Event::end_step, &T::end_step);
    note(Event::animation_end, &T::animation_end);
    note(Event::draw, &T::draw);
    note(Event::draw_end, &T::draw_end);
    note(Event::draw_gui, &T::draw_gui);
    if (!std::is_same_v<decltype(&T::alarm_rings), void (Instance::*)(int)>)
        events |= 1u << static_cast<unsigned>(Event::alarm_rings);
    if (!std::is_same_v<decltype(&T::file_done), void (Instance::*)(int, bool)>)
        events |= 1u << static_cast<unsigned>(Event::file_done);
    return events;
}

template <class T>
Instance* make_instance() {
    return new T;
}

// The first line of every kind of object: its name and its parent.
#define OBJECT(type, parent_type) \
    using parent = parent_type;   \
    KIND_AT(__INCLUDE_LEVEL__, type)

// Registering a kind means compiling its whole class. That happens once: for a class in a source file right
// there, for a class in a header in a file that the build makes (see CMakeLists.txt).
#define REGISTER_KIND(type) \
    KindInfo type::kind_info{#type, &type::parent::kind_info, &make_instance<type>, &handled_events<type>};
#define KIND_HERE(type) \
    static inline KindInfo kind_info{#type, &parent::kind_info, &make_instance<type>, &handled_events<type>};
#define KIND_ELSEWHERE(type) static KindInfo kind_info;
#define KIND_AT(include_level, type) KIND_AT_LEVEL(include_level, type)
#define KIND_AT_LEVEL(include_level, type) KIND_AT_##include_level(type)
#define KIND_AT_0 KIND_HERE
#define KIND_AT_1 KIND_ELSEWHERE
#define KIND_AT_2 KIND_ELSEWHERE
#define KIND_AT_3 KIND_ELSEWHERE
#define KIND_AT_4 KIND_ELSEWHERE
#define KIND_AT_5 KIND_ELSEWHERE
#define KIND_AT_6 KIND_ELSEWHERE
#define KIND_AT_7 KIND_ELSEWHERE
#define KIND_AT_8 KIND_ELSEWHERE
#define KIND_AT_9 KIND_ELSEWHERE

// Making and ending instances

Instance& instance_create(double x, double y, Kind kind);

template <class T>
T& instance_create(double x, double y) {
    return static_cast<T&>(instance_create(x, y, kind_of<T>));
}

void instance_destroy(Instance& instance);          // runs destroyed at once; a second call does nothing
void instance_destroy_quietly(Instance& instance);  // without destroyed

void instance_deactivate(Instance& instance);  // no events, not drawn, not found, until it is woken
void instance_activate(Instance& instance);
void instance_deactivate_all(Kind kind = &Instance::kind_info);
void instance_activate_all(Kind kind = &Instance::kind_info);
void instance_activate_region(const Box& region);

// Finding them. Only what is awake is found.

bool is_a(const Instance& instance, Kind kind);

template <class T>
bool is_a(const Instance& instance) {
    return is_a(instance, kind_of<T>);
}
template <class T>
bool is_exactly(const Instance& instance) {
    return instance.kind() == kind_of<T>;
}

inline bool instance_exists(Kind kind) { return kind->awake > 0; }
inline int instance_number(Kind kind) { return kind->awake; }
Instance* first(Kind kind);  // in creation order; nullptr, if there is none
Instance* instance_nearest(double x, double y, Kind kind);
Instance* instance_with_id(InstanceId id);  // nullptr, if it is gone or asleep
Instance* instance_with_id_even_asleep(InstanceId id);

template <class T>
bool instance_exists() {
    return instance_exists(kind_of<T>);
}
template <class T>
int instance_number() {
    return instance_number(kind_of<T>);
}
template <class T>
T* first() {
    return static_cast<T*>(first(kind_of<T>));
}
template <class T>
T* instance_nearest(double x, double y) {
    return static_cast<T*>(instance_nearest(x, y, kind_of<T>));
}

// Does something with every instance of a kind that is there when it begins.
template <class Do>
void with(Kind kind, Do&& act) {
    // Nothing leaves the list before the frame ends, and what is created meanwhile joins behind the end.
    const std::size_t end = kind->instances.size();
    for (std::size_t i = 0; i < end; ++i)
        if (Instance& instance = *kind->instances[i]; instance.awake()) act(instance);
}
template <class T, class Do>
void with(Do&& act) {
    with(kind_of<T>, [&](Instance& instance) { act(static_cast<T&>(instance)); });
}

// A reference that outlives the event it was taken in. "Names nobody" and "named somebody who is gone" are
// different answers, and some rules of the game tell them apart.
template <class T>
class Ref {
  public:
    Ref() = default;
    Ref(const T* instance) : id_(instance ? instance->id() : nobody) {}
    Ref(const T& instance) : id_(instance.id()) {}
    template <class Derived>
    requires std::is_base_of_v<T, Derived> Ref(const Ref<Derived>& other) : id_(other.id()) {}

    T* get() const { return id_ == nobody ? nullptr : as_named(instance_with_id(id_)); }
    T* get_even_asleep() const {
        return id_ == nobody ? nullptr : as_named(instance_with_id_even_asleep(id_));
    }
    T& operator*() const { return *get(); }
    T* operator->() const { return get(); }
    explicit operator bool() const { return get() != nullptr; }
    bool names_nobody() const { return id_ == nobody; }
    InstanceId id() const { return id_; }
    friend bool operator==(const Ref& a, const Ref& b) { return a.id_ == b.id_; }

  private:
    // A placed thing's number may be another kind's once its room has been redrawn.
    static T* as_named(Instance* found) {
        return found && is_a<T>(*found) ? static_cast<T*>(found) : nullptr;
    }

    InstanceId id_ = nobody;
};

inline int& Alarms::operator[](int which) {
    owner_.changing(Change::motion);
    return left_[static_cast<std::size_t>(which)];
}

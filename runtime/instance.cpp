/*
 * Carries instances from birth to deletion and runs their alarms, movement and animation.
 * World::make() enters a new one in the lists of its kind and all ancestors, and of the events it
 * handles; World::end() marks it dead but leaves it in those lists until free_the_dead() clears
 * them and deletes it. changing() puts instances on the stirring and animated lists, so the steps
 * pass over those at rest. The finding functions rely on the same lists and on each kind's count
 * of awake instances.
 */
#include "runtime/instance.h"

#include <algorithm>
#include <cmath>
#include <cstdlib>

#include "runtime/collision_grid.h"
#include "runtime/draw.h"
#include "runtime/log.h"
#include "runtime/world.h"

namespace {

// Lists that an instance can stand in, as bits of listed_
constexpr std::uint8_t in_stirring = 1, in_animated = 2;

// An instance counts for its kind and for each ancestor, so a parent's number includes its
// children. first() relies on this.
void count(Kind kind, int by) {
    for (; kind; kind = kind->parent) kind->awake += by;
}

}  // namespace

World& world() {
    static World living;
    return living;
}

// Instance

KindInfo Instance::kind_info{"instance", nullptr, &make_instance<Instance>, &handled_events<Instance>};

// Place, kind and id come from world().birth, so derived kinds need no constructor parameters.
// World::make() has to fill it in just before.
Instance::Instance()
    : x(*this, world().birth.x),
      y(*this, world().birth.y),
      xstart(x),
      ystart(y),
      kind_(world().birth.kind),
      id_(world().birth.id),
      order_(world().next_order++),
      xprevious_(x),
      yprevious_(y) {}

Instance::~Instance() = default;

// Must run before the new value is stored, since it saves x and y as the previous place. The bits
// in listed_ keep an instance from being entered twice in a list.
void Instance::changing(Change what) {
    World& now = world();
    // New motion alone hasn't moved anything, so the previous place and the collision grid are
    // left as they are.
    if (what == Change::motion) {
        if (!(listed_ & in_stirring)) {
            listed_ |= in_stirring;
            now.stirring.push_back(this);
        }
        return;
    }
    if (what == Change::looks && !(listed_ & in_animated)) {
        listed_ |= in_animated;
        now.animated.push_back(this);
    }
    // The first change of a frame: this is where it stood when the last one ended.
    if (moved_in_ != now.frame) {
        moved_in_ = now.frame;
        xprevious_ = x;
        yprevious_ = y;
    }
    if (!grid_stale_) {
        grid_stale_ = true;
        collision_grid().note_stale(*this);
    }
}

// The saved place counts only if something changed in this frame. Otherwise it is out of date, and
// the instance stands where it stood.
double Instance::xprevious() const { return moved_in_ == world().frame ? xprevious_ : double(x); }
double Instance::yprevious() const { return moved_in_ == world().frame ? yprevious_ : double(y); }

Box Instance::bbox() const { return bbox_at(x, y); }

Box Instance::bbox_at(double at_x, double at_y) const {
    // Far outside, all places are the same; whole numbers must not overflow on the way there.
    const auto pixel = [](double place) {
        constexpr double far = 1e8;
        return int(round_even(std::clamp(place, -far, far)));
    };
    const Sprite& shape = mask_index ? static_cast<const Sprite&>(mask_index) : sprite_index;
    // The box around the origin is kept until the shape or a scale changes. The angle plays no
    // part in it.
    if (mask_key_ != shape.key() || mask_xscale_ != image_xscale || mask_yscale_ != image_yscale) {
        mask_key_ = shape.key();
        mask_xscale_ = image_xscale;
        mask_yscale_ = image_yscale;
        relative_mask_ = Box();
        if (shape) {
            // A negative scale swaps the edges, and minmax puts them in order: a mask from 2 to 10
            // with origin 4 and scale -1 gives 2 and -6, so the box runs from -6 to 2.
            const SpriteFacts& sprite = facts(shape);
            // In braces: minmax of two values would return references to them, when both are gone.
            const auto [left, right] = std::minmax({(sprite.mask.left - sprite.origin_x) * mask_xscale_,
                                                    (sprite.mask.right - sprite.origin_x) * mask_xscale_});
            const auto [top, bottom] = std::minmax({(sprite.mask.top - sprite.origin_y) * mask_yscale_,
                                                    (sprite.mask.bottom - sprite.origin_y) * mask_yscale_});
            if (!sprite.mask.empty()) relative_mask_ = {pixel(left), pixel(top), pixel(right), pixel(bottom)};
        }
    }
    if (relative_mask_.empty()) return Box();
    // Mask and place are rounded separately, so the box keeps its size wherever between two pixels
    // the instance stands.
    return relative_mask_.moved(pixel(at_x), pixel(at_y));
}

int Instance::image_number() const { return frame_count(sprite_index); }
bool Instance::on_last_frame() const { return std::floor(image_index) == image_number() - 1; }
int Instance::sprite_width() const {
    return int(round_even(facts(sprite_index).width * std::abs(image_xscale)));
}
int Instance::sprite_height() const {
    return int(round_even(facts(sprite_index).height * std::abs(image_yscale)));
}

void Instance::draw_self() const {
    if (sprite_index)
        draw::sprite(sprite_index, image_index, x, y,
                     {image_xscale, image_yscale, image_angle, image_blend, image_alpha});
}

void Instance::settings(Settings& with) {
    with.field("sprite_index", sprite_index);
    with.field("mask_index", mask_index);
    with.field("image_index", image_index);
    with.field("image_speed", image_speed);
    with.field("image_xscale", image_xscale);
    with.field("image_yscale", image_yscale);
    with.field("image_angle", image_angle);
    with.field("image_alpha", image_alpha);
    with.field("depth", depth);
    with.field("visible", visible);
}

// Settings

void Settings::take(double& member) {
    const std::string text(value_);
    char* end = nullptr;
    const double number = std::strtod(text.c_str(), &end);
    // Nothing read, something left over or no finite number: the member keeps its value.
    if (end == text.c_str() || *end || !std::isfinite(number))
        log_line(concat(name_, "=", value_, ": not a number"));
    else
        member = number;
}
void Settings::take(int& member) {
    double number = member;
    take(number);
    // Clamped to what an int can hold before the cast, which cuts off fractions: 3.7 gives 3.
    member = int(std::clamp(number, -2e9, 2e9));
}
void Settings::take(bool& member) {
    if (value_ == "true" || value_ == "false") {
        member = value_ == "true";
        return;
    }
    // Other words are logged by the call below and leave the member as it was; any number but 0
    // means true.
    double number = member;
    take(number);
    member = number != 0;
}
void Settings::take(std::string& member) { member = value_; }
// "none" clears the sprite, while an unknown name is logged and changes nothing.
void Settings::take(Sprite& member) {
    const Sprite named = value_ == "none" ? Sprite() : find_sprite(value_);
    if (named || value_ == "none")
        member = named;
    else
        log_line(concat(name_, "=", value_, ": no such sprite"));
}
// Without a family any kind will do. With one, the named kind must derive from it, or the member
// stays.
void Settings::take(Kind& member, Kind family) {
    const Kind named = value_ == "none" ? nullptr : find_kind(value_);
    if (!named && value_ != "none")
        log_line(concat(name_, "=", value_, ": no such kind of object"));
    else if (named && family && !named->derives_from(family))
        log_line(concat(name_, "=", value_, ": only a kind of ", family->name, " will do"));
    else
        member = named;
}

// World

Instance& World::make(Kind kind, InstanceId id, double x, double y) {
    all_kinds();  // numbers them, the first time
    // The constructor reads this, so it has to be set before the next line.
    birth = {kind, id, x, y};
    Instance& instance = *kind->make();
    by_id.emplace(id, &instance);
    // Being in each ancestor's list lets a loop over a parent kind reach its children too.
    for (Kind ancestor = kind; ancestor; ancestor = ancestor->parent)
        ancestor->instances.push_back(&instance);
    count(kind, 1);
    // One bit for each event, in the order of the handlers lists.
    const unsigned events = kind->events();
    for (std::size_t event = 0; event < handlers.size(); ++event)
        if (events >> event & 1) handlers[event].push_back(&instance);
    // One that handles the end of its animation goes on the animated list at once, even if nothing
    // about its looks ever changes.
    if (events >> unsigned(Event::animation_end) & 1) instance.changing(Change::looks);
    return instance;
}

void World::create(Instance& instance) {
    // Set before create() runs, because animate() passes over instances that aren't born.
    instance.born_ = true;
    instance.create();
}

void World::end(Instance& instance) {
    // A sleeping one was taken off the count when it fell asleep.
    if (!instance.asleep_) count(instance.kind_, -1);
    instance.alive_ = false;
    by_id.erase(instance.id_);
    collision_grid().remove(instance);
    // Deleting waits for free_the_dead(), so references and loops that still meet the instance in
    // this step stay valid.
    dead.push_back(&instance);
}

void World::free_the_dead() {
    if (dead.empty()) return;
    const auto is_dead = [](const Instance* instance) { return !instance->alive(); };
    // First mark each kind that lists a dead instance, then clean each marked one once, however
    // many died.
    for (const Instance* instance : dead)
        for (Kind kind = instance->kind(); kind; kind = kind->parent)
            if (!kind->instances.empty()) kind->has_dead = true;
    // The walk can stop at a kind already cleaned, because the walk that cleaned it went on to its
    // ancestors.
    for (const Instance* instance : dead)
        for (Kind kind = instance->kind(); kind && kind->has_dead; kind = kind->parent) {
            std::erase_if(kind->instances, is_dead);
            kind->has_dead = false;
        }
    for (auto& list : handlers) std::erase_if(list, is_dead);
    std::erase_if(stirring, is_dead);
    std::erase_if(animated, is_dead);
    collision_grid().refresh();
    // Only after all lists are clean, since is_dead looks into the instances themselves.
    for (Instance* instance : dead) delete instance;
    dead.clear();
}

void World::sleep(Instance& instance, bool asleep) {
    // Repeated calls must do nothing, or the count of awake ones would drift.
    if (!instance.alive_ || instance.asleep_ == asleep) return;
    instance.asleep_ = asleep;
    count(instance.kind_, asleep ? -1 : 1);
    if (asleep)
        collision_grid().remove(instance);
    else
        collision_grid().note_stale(instance);
}

void World::ring_alarms() {
    // The list is in the order of changes; sorting makes alarms ring in the order of creation.
    std::sort(stirring.begin(), stirring.end(), created_before);
    // All count down before any rings, so that an alarm set by another's ringing has its full time.
    std::vector<std::pair<Instance*, unsigned>> due;
    for (Instance* instance : stirring) {
        if (!instance->awake()) continue;
        unsigned ringing = 0;
        for (std::size_t which = 0; which < alarm_count; ++which) {
            int& left = instance->alarm.left_[which];
            // An alarm of 2 rings at the second call. One set to 0 drops below 0 here and is
            // switched off without ringing. Sleeping instances don't count down.
            if (left >= 0 && --left <= 0) {
                if (left == 0) ringing |= 1u << which;
                left = -1;
            }
        }
        if (ringing) due.emplace_back(instance, ringing);
    }
    // Asked again before each alarm, because an earlier one may have ended this instance or put it
    // to sleep.
    for (auto [instance, ringing] : due)
        for (int which = 0; which < alarm_count; ++which)
            if (ringing >> which & 1 && instance->awake()) instance->alarm_rings(which);
}

void World::move() {
    const std::size_t end = stirring.size();
    for (std::size_t i = 0; i < end; ++i) {
        Instance& self = *stirring[i];
        if (!self.awake()) continue;
        if (self.gravity != 0) self.vspeed += self.gravity;
        // Friction shortens the speed and keeps its direction: 3 and 4 make a speed of 5, so a
        // friction of 1 leaves 2.4 and 3.2. One no faster than its friction stops.
        if (self.friction != 0) {
            const double speed = std::hypot(self.hspeed, self.vspeed);
            const double left = speed > self.friction ? (speed - self.friction) / speed : 0;
            self.hspeed *= left;
            self.vspeed *= left;
        }
        if (self.hspeed != 0) self.x += self.hspeed;
        if (self.vspeed != 0) self.y += self.vspeed;
    }
    // Takes off what has no speed, gravity or running alarm. Friction alone moves nothing and
    // isn't asked about. The dead stay for free_the_dead().
    std::erase_if(stirring, [](Instance* self) {
        const auto& alarms = self->alarm.left_;
        const bool rests = self->alive() && self->hspeed == 0 && self->vspeed == 0 && self->gravity == 0 &&
                           std::all_of(alarms.begin(), alarms.end(), [](int left) { return left < 0; });
        // With the bit cleared, changing() can list it again.
        if (rests) self->listed_ &= static_cast<std::uint8_t>(~in_stirring);
        return rests;
    });
}

void World::animate() {
    std::sort(animated.begin(), animated.end(), created_before);
    // animation_end() may create instances and so lengthen the list. An index stays good when it
    // grows, and newcomers wait for the next call.
    const std::size_t end = animated.size();
    for (std::size_t i = 0; i < end; ++i) {
        Instance& self = *animated[i];
        if (!self.awake() || !self.born_ || !self.sprite_index || self.image_speed == 0) continue;
        const int frames = self.image_number();
        self.image_index += self.image_speed;
        // Wraps round either way: with 4 frames, 4.5 becomes 0.5 and -0.3 becomes 3.7. This is
        // done before animation_end(), so the handler sees the new index.
        if (self.image_index >= frames || self.image_index < 0) {
            self.image_index = std::fmod(self.image_index, frames);
            if (self.image_index < 0) self.image_index += frames;
            self.animation_end();
        }
    }
    // A single picture needs no animating, unless the kind handles the end of it: even one frame
    // ends each time the index wraps.
    std::erase_if(animated, [](Instance* self) {
        const bool still = self->alive() && self->image_number() <= 1 &&
                           !(self->kind()->events() >> unsigned(Event::animation_end) & 1);
        if (still) self->listed_ &= static_cast<std::uint8_t>(~in_animated);
        return still;
    });
}

// Making and ending

Instance& instance_create(double x, double y, Kind kind) {
    // With no kind given, a plain instance is made and ended at once, so the caller still gets a
    // valid reference, though to a dead one.
    Instance& instance = world().make(kind ? kind : kind_of<Instance>, world().next_id++, x, y);
    if (!kind) {
        log_line("something was to be created without saying what");
        instance_destroy_quietly(instance);
    } else {
        world().create(instance);
    }
    return instance;
}

void instance_destroy(Instance& instance) {
    if (!instance.alive()) return;
    // Ended before its events run, so a handler that destroys the same instance again returns at
    // once.
    world().end(instance);
    instance.destroyed();
    instance.clean_up();
}

void instance_destroy_quietly(Instance& instance) {
    if (!instance.alive()) return;
    world().end(instance);
    instance.clean_up();
}

void instance_deactivate(Instance& instance) { world().sleep(instance, true); }
void instance_activate(Instance& instance) { world().sleep(instance, false); }

void instance_deactivate_all(Kind kind) {
    // The list includes derived kinds, and also the dead, which sleep() passes over.
    for (Instance* instance : kind->instances) world().sleep(*instance, true);
}
void instance_activate_all(Kind kind) {
    for (Instance* instance : kind->instances) world().sleep(*instance, false);
}
void instance_activate_region(const Box& region) {
    // The box is worked out from the instance itself, so it can be had for those asleep and out of
    // the collision grid.
    for (Instance* instance : kind_of<Instance>->instances)
        if (overlap(instance->bbox(), region)) world().sleep(*instance, false);
}

// Finding

bool is_a(const Instance& instance, Kind kind) { return instance.kind()->derives_from(kind); }

Instance* first(Kind kind) {
    // Saves going through a long list in which everything sleeps.
    if (kind->awake == 0) return nullptr;
    for (Instance* instance : kind->instances)
        if (instance->awake()) return instance;
    return nullptr;
}

Instance* instance_nearest(double x, double y, Kind kind) {
    Instance* nearest = nullptr;
    double least = 0;
    with(kind, [&](Instance& instance) {
        const double distance = std::hypot(instance.x - x, instance.y - y);
        // At equal distances the one met first stays. Measured to the instance's x and y, not to
        // its box.
        if (!nearest || distance < least) nearest = &instance, least = distance;
    });
    return nearest;
}

Instance* instance_with_id_even_asleep(InstanceId id) {
    // An ended instance isn't found even before it is deleted, since World::end() takes its id out
    // at once.
    const auto found = world().by_id.find(id);
    return found == world().by_id.end() ? nullptr : found->second;
}

Instance* instance_with_id(InstanceId id) {
    Instance* instance = instance_with_id_even_asleep(id);
    return instance && instance->awake() ? instance : nullptr;
}

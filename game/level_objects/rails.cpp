// Belts, what feeds them, what clears them, and what slows them down for the rest of a run

#include "game/level_objects/rails.h"

#include <algorithm>
#include <array>
#include <cmath>
#include <vector>

#include "game/common/global.h"
#include "game/effects/effects.h"
#include "game/level_objects/air.h"
#include "game/level_objects/dash_pads.h"
#include "game/level_objects/launchers.h"
#include "game/level_objects/springs.h"
#include "game/player/obj_player.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/log.h"

namespace {

SPRITE(spr_conveyorspawner);
SPRITE(spr_conveyordespawner);
SPRITE(spr_railswitchslow);
SPRITE(spr_railswitchnone);
SPRITE(spr_railv);
SPRITE(spr_conveyorend_left);
SPRITE(spr_conveyorend_right);

constexpr int cell = 32;
constexpr double above_spawner = 32;

// What belts carry
const std::array<Kind, 4> items{kind_of<obj_dashpad>, kind_of<obj_antigrav>, kind_of<obj_superspring>,
                                kind_of<obj_pinballlauncher>};

void carry_items(const Instance& rail, double speed) {
    std::vector<Instance*> found;
    // The belt's own box, moved up by a pixel, meets what lies on top of it.
    for (const Kind item : items) instances_in(rail.bbox_at(rail.x, rail.y - 1), item, found);
    // The cast holds only while each kind in items derives from Actor, so a new entry there must
    // do so too. The speed is set, not added, so repeating it each frame doesn't build it up.
    for (Instance* item : found) static_cast<Actor&>(*item).hsp_carry = speed;
}

}  // namespace

// Whoever is carried meets each pixel of the way.
void read_belt_speed(Settings& with, double& maxmovespeed) {
    constexpr double fastest = 100;
    double speed = maxmovespeed;
    with.field("maxmovespeed", speed);
    // Both ends are allowed. Anything else, NaN included, leaves the belt at its former speed and
    // is logged.
    if (speed >= 0 && speed <= fastest)
        maxmovespeed = speed;
    else
        log_line(concat("maxmovespeed=", speed, ": belts run at 0 to ", fastest, " pixels a frame"));
}

// Scales a belt by the share of rail speed that is left: with maxrailspeed 4 and railspeed 3, a
// belt of 3 would run at 2.25. maxrailspeed must not be zero.
double rail_speed_now(double at_full_speed) { return at_full_speed / global.maxrailspeed * global.railspeed; }

// Belts read the global speed only here, so whoever changes it has to set alarm 0 again, as press
// does. The first reading comes from the alarm set in create.
void obj_railparent::alarm_rings(int) {
    movespeed = rail_speed_now(maxmovespeed);
    if (movespeed == 0) image_speed = 0;
}

void obj_railparent::step() { carry_items(*this, dir * movespeed); }

// One picture a cell, with a drum at each end that is free
void obj_railparent::draw() {
    const int cells = int(std::abs(image_xscale));
    const double left = bbox_left(), right = left + cells * cell;
    // A picture mirrored around its left edge extends to the left, so it is shifted by one cell:
    // for a cell from 100 to 132 it is drawn at 132.
    const double turned = dir < 0 ? cell : 0;  // mirrored around its left edge
    for (int i = 0; i < cells; ++i)
        draw::sprite(sprite_index, image_index, left + i * cell + turned, y,
                     {.xscale = dir, .yscale = image_yscale});
    // Belts are solid themselves, so two that adjoin show no drum between them. Multiplying by dir
    // runs the drum's pictures backwards on a belt to the left.
    if (!place_meeting<obj_solid>(*this, x - 1, y))
        draw::sprite(spr_conveyorend_left, dir * image_index, left, y);
    if (!place_meeting<obj_solid>(*this, x + 1, y))
        draw::sprite(spr_conveyorend_right, dir * image_index, right - cell, y);
}

void obj_railparent_slope::step() { carry_items(*this, dir * movespeed); }

namespace {

// Goes round and round, and carries nothing
struct obj_railv : Instance {
    OBJECT(obj_railv, Instance)
    obj_railv() { drawn_as(*this, spr_railv, 0, -1); }
};

// Touched once, it slows all belts down for the rest of the run.
struct obj_railswitchslow : Instance {
    OBJECT(obj_railswitchslow, Instance)
    obj_railswitchslow() { drawn_as(*this, spr_railswitchslow, 0, 0); }
    void room_start() override {
        // A switch used earlier comes back as used, and its active flag keeps it from taking off
        // speed a second time.
        if (remembers(global.saveroom, *this)) look_used();
    }
    void press() {
        // A player who stays on the switch or comes back to it must not slow the belts again.
        if (active) return;
        // Stops at zero: at 0.5 left, another switch gives 0 and not -0.5, which would turn the
        // belts round.
        global.railspeed = std::clamp(speed_after(), 0.0, global.maxrailspeed);
        with<obj_railparent>([](obj_railparent& rail) { rail.alarm[0] = 1; });
        // Sloped belts derive from obj_slope and not from obj_railparent, so the loop above misses
        // them.
        with<obj_railparent_slope>([](obj_railparent_slope& rail) { rail.alarm[0] = 1; });
        global.saveroom.push_back(id());
        look_used();
    }

  protected:
    virtual double speed_after() const { return global.railspeed - 1; }

  private:
    void look_used() {
        active = true;
        image_index = 1;
    }

    bool active = false;  // has been used
};

struct obj_railswitchnone : obj_railswitchslow {
    OBJECT(obj_railswitchnone, obj_railswitchslow)
    obj_railswitchnone() { drawn_as(*this, spr_railswitchnone, 0, 0); }

  protected:
    // Stops all belts at once; the rest of press stays the same.
    double speed_after() const override { return 0; }
};

const OnTouch<obj_railswitchslow, obj_player> pressed([](obj_railswitchslow& self, obj_player&) {
    self.press();
});

// Lays one thing after another on the belt below it.
struct obj_conveyorspawner : Instance {
    OBJECT(obj_conveyorspawner, Instance)
    obj_conveyorspawner() { drawn_as(*this, spr_conveyorspawner, -1); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("objectlist", objectlist);
        with.field("delaymax", delaymax);
        with.field("dir", dir);
    }
    void step() override {
        // The delay starts at zero, so the first thing comes at once. With a delaymax of 50 the
        // next follows 51 frames later: 50 to count down and one to lay it.
        if (delay > 0) {
            --delay;
            return;
        }
        delay = delaymax;
        // Moves on before it picks, so the first thing laid is the second in the list, a
        // superspring by default. The list must not be empty, or this would divide by zero.
        pos = (pos + 1) % objectlist.kinds.size();
        prepare(instance_create(x, y - above_spawner, objectlist.kinds[pos]));
    }

    // Any of the things that belts carry, with commas between them
    struct List {
        std::vector<Kind> kinds{items[0], items[2], items[1], items[3]};
        friend void read_setting(std::string_view text, List& list) {
            std::vector<Kind> kinds;
            for (std::size_t from = 0; from <= text.size();) {
                // Without another comma the piece runs to the end of the text, and the next start
                // lies beyond it, which ends the loop. A comma at the very end leaves an empty
                // piece that is looked up as well.
                const std::size_t comma = std::min(text.find(',', from), text.size());
                const Kind kind = find_kind(text.substr(from, comma - from));
                if (std::ranges::find(items, kind) != items.end())
                    kinds.push_back(kind);
                else
                    log_line(concat("no belt carries ", text.substr(from, comma - from)));
                from = comma + 1;
            }
            // If no name was usable, the former list stays, which keeps it from ever being empty.
            if (!kinds.empty()) list.kinds = kinds;
        }
    };

  private:
    void prepare(Instance& item) const {
        if (is_a<obj_dashpad>(item)) item.image_xscale = dir;
        if (is_a<obj_superspring>(item)) {
            auto& spring = static_cast<obj_superspring&>(item);
            spring.use_collision = true;
            // The spring is made while the room is already running, so its room_start is called by
            // hand.
            spring.room_start();  // takes the looks that springs have in this room
        }
        if (is_a<obj_antigrav>(item)) static_cast<obj_antigrav&>(item).use_collision = true;
        if (is_a<obj_pinballlauncher>(item)) static_cast<obj_pinballlauncher&>(item).use_collision = true;
    }

    List objectlist;
    std::size_t pos = 0;
    double delay = 0, delaymax = 50;  // frames
    double dir = 1;                   // where its dash pads point
};

struct obj_conveyordespawner : Instance {
    OBJECT(obj_conveyordespawner, Instance)
    obj_conveyordespawner() { drawn_as(*this, spr_conveyordespawner, -1); }
    void step() override {
        // Takes at most one thing of each kind a frame; two of the same kind need two frames.
        for (const Kind kind : items)
            if (Instance* item = instance_in(bbox(), kind, this)) {
                create_particle(item->x, item->y, particle_genericpoof);
                instance_destroy(*item);
            }
    }
};

}  // namespace

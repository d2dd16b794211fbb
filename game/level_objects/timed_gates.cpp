// Timed runs. A button opens all timed gates of the room until its time is up, and brings what was placed
// with timedgate=1. What stands in the room for that is a placeholder; the thing itself never appears.

#include "game/level_objects/timed_gates.h"

#include <vector>

#include "game/common/global.h"
#include "game/common/utilities.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/golf.h"
#include "game/player/obj_player.h"
#include "game/presentation/pop_ups.h"
#include "game/transformations/forms.h"
#include "runtime/collision.h"

namespace {

SPRITE(spr_button_idle);
SPRITE(spr_button_goingpressed);
SPRITE(spr_button_pressed);
SPRITE(spr_button_goingidle);

constexpr double before_what_it_replaces = -50;  // room_start_turn

struct obj_timedgatespawn : Marker {
    OBJECT(obj_timedgatespawn, Marker)

    void bring_back() {
        // A thing that is still there isn't made twice. Once it has gone, the next press from an
        // idle button brings a new one.
        if (contentID) return;
        Instance& made = instance_create(x, y, content);
        if (is_a<Enemy>(made)) static_cast<Enemy&>(made).important = true;
        made.image_xscale = image_xscale;
        made.image_yscale = image_yscale;
        // The room's own start is over when a button is pressed, so the new thing gets its
        // room_start() by hand. Importance and mirroring are set before that, so it can already
        // rely on them.
        made.room_start();  // enemies find their feet there
        create_particle(x, y, particle_stepcloud);
        contentID = made;
    }

    // Set by replace_by_placeholders() right after creation, and needed before the first
    // bring_back().
    Kind content = nullptr;

  private:
    Ref<Instance> contentID;
};

// Swaps each thing marked with timedgate for a placeholder that keeps its place, kind and
// mirroring. These are read before the thing is destroyed. The list differs by type, as enemies
// and blocks are remembered separately.
template <class T>
void replace_by_placeholders(std::vector<InstanceId>& memory) {
    with<T>([&](T& thing) {
        if (!thing.timedgate) return;
        ds_list_add_unique(memory, thing.id());  // it goes for good
        auto& placeholder = instance_create<obj_timedgatespawn>(thing.x, thing.y);
        placeholder.content = thing.kind();
        placeholder.image_xscale = thing.image_xscale;
        placeholder.image_yscale = thing.image_yscale;
        instance_destroy_quietly(thing);
    });
}

struct obj_timedgateclock : Instance {
    OBJECT(obj_timedgateclock, Instance)
    obj_timedgateclock() { drawn_as(*this, spr_button_idle); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("time_max", time_max);
    }
    // The clock takes its turn before the things it replaces. On a later visit their ids are
    // already in the lists, and their own room_start could remove them before a placeholder was
    // made.
    double room_start_turn() const override { return before_what_it_replaces; }

    void room_start() override {
        if (global.timedgatetimer) sprite_index = spr_button_pressed;
        replace_by_placeholders<obj_baddie>(global.baddieroom);
        replace_by_placeholders<Block>(global.saveroom);
    }
    void step() override {
        // A run that ends while the button is still going down is noticed a little later, once
        // animation_end() has put in the pressed sprite.
        if (sprite_index == spr_button_pressed && !global.timedgatetimer) show(spr_button_goingidle);
    }
    void animation_end() override {
        if (sprite_index == spr_button_goingpressed) sprite_index = spr_button_pressed;
        if (sprite_index == spr_button_goingidle) sprite_index = spr_button_idle;
    }
    void room_end() override {
        // A run belongs to its room: timer, time and the clock on screen all end here, so nothing
        // carries over to the next one.
        if (!global.timedgatetimer) return;
        global.timedgatetimer = false;
        global.timedgatetime = 0;
        with<obj_clock>([](obj_clock& clock) { instance_destroy_quietly(clock); });
    }

    void press() {
        // Asked before the loop below, which also puts this button down. Touching a button that is
        // down brings nothing back and merely refills the time.
        if (!is_down())
            with<obj_timedgatespawn>([](obj_timedgatespawn& placeholder) { placeholder.bring_back(); });
        // All buttons of the room go down together, whichever was touched. Those already down are
        // left out, or their animation would start over.
        with<obj_timedgateclock>([](obj_timedgateclock& button) {
            if (!button.is_down()) button.show(spr_button_goingpressed);
        });
        global.timedgatetimer = true;
        // The time is set and not added to: with 100 frames left, a button with a time_max of 600
        // makes it 600.
        global.timedgatetime = time_max;
    }
    // Kept apart from press() because a rolling ball starts the run without showing a clock.
    void show_clock() const {
        global.timedgatetimemax = time_max;
        const obj_player1& leader = player1();
        // Without a newly made clock there is nothing to attach, and the one on screen keeps its
        // leader.
        if (obj_clock* clock = instance_create_unique<obj_clock>(leader.x, leader.y))
            clock->objectID = leader;
    }

  private:
    // A button on its way back up counts as up, so it can already start a new run.
    bool is_down() const { return is_any(sprite_index, spr_button_pressed, spr_button_goingpressed); }
    void show(Sprite sprite) {
        sprite_index = sprite;
        image_index = 0;
    }

    double time_max = 0;  // frames
};

const OnTouch<obj_timedgateclock, obj_player> pressed([](obj_timedgateclock& self, obj_player&) {
    self.press();
    self.show_clock();
});
const OnTouch<obj_timedgateclock, obj_pizzaballOLD> rolled_over([](obj_timedgateclock& self,
                                                                   obj_pizzaballOLD&) { self.press(); });

}  // namespace

obj_timedgate::obj_timedgate()
    : Gate({.shut = spr_timedgate, .open = spr_timedgate, .mask = spr_timedgate}) {}

bool obj_timedgate::is_open() const { return global.timedgatetimer; }

bool obj_timedgate::is_free(const Box& place) const {
    // Only these two kinds keep the place from being free. Anything else standing in it doesn't
    // count.
    return !any_in(place, kind_of<obj_player>) && !any_in(place, kind_of<obj_weeniemount>);
}

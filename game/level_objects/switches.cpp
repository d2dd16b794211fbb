// Walls that stand or vanish by a flag of the run. Each looks at its flag in every frame, whoever sets it. A
// wall that is open still shows where it is.

#include <algorithm>
#include <cmath>

#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/breaking.h"
#include "game/level_objects/gates.h"
#include "game/player/obj_player.h"
#include "game/player/reach.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

namespace {

SPRITE(spr_wall);
SPRITE(spr_switchpink);
SPRITE(spr_switchpinksleep);
SPRITE(spr_switchpinktrigger);
SPRITE(spr_switchgreen);
SPRITE(spr_switchgreensleep);
SPRITE(spr_switchgreentrigger);
SPRITE(spr_switchblue);
SPRITE(spr_switchbluesleep);
SPRITE(spr_switchbluetrigger);
SPRITE(spr_switchyellow);
SPRITE(spr_switchyellowsleep);
SPRITE(spr_switchyellowtrigger);
SPRITE(spr_spaceblock_open);
SPRITE(spr_spaceblock_closed);
SPRITE(spr_switchblock_happy);
SPRITE(spr_switchblock_gosad);
SPRITE(spr_switchblock_sad);
SPRITE(spr_switchblock_gohappy);
SPRITE(spr_minipillarwoke);
SPRITE(spr_minipillarsleep);
SOUND(sfx_switch);

constexpr double pause = 60;  // frames off a switch until it works again

// Colour switches: each is switched on once, for the rest of the run. Some walls wait for that, some end with
// it.

struct ColorSwitch {
    // A pointer to a member of Globals, so that one wall class and one trigger class serve all
    // four flags.
    bool Globals::*on;
    Sprite awake, asleep, trigger;
};
// Walls and triggers keep a reference to these, so they must stay at namespace scope, where they
// outlive every object.
constexpr ColorSwitch pink{&Globals::switchpink, spr_switchpink, spr_switchpinksleep, spr_switchpinktrigger};
constexpr ColorSwitch green{&Globals::switchgreen, spr_switchgreen, spr_switchgreensleep,
                            spr_switchgreentrigger};
constexpr ColorSwitch blue{&Globals::switchblue, spr_switchblue, spr_switchbluesleep, spr_switchbluetrigger};
constexpr ColorSwitch yellow{&Globals::switchyellow, spr_switchyellow, spr_switchyellowsleep,
                             spr_switchyellowtrigger};

// A wall that stands while its colour's flag equals stands_when. With false it is there from the
// start and goes when the switch is thrown; with true it appears only then.
struct ColorWall : SwitchedWall {
    OBJECT(ColorWall, SwitchedWall)
    explicit ColorWall(const ColorSwitch& colors = pink, bool stands_when = false)
        : colors(colors), stands_when(stands_when) {
        drawn_as(*this, colors.awake);
    }
    void step() override {
        if (global.*colors.on == stands_when)
            stand(colors.awake, spr_wall);
        else
            step_aside(colors.asleep);
    }

  private:
    const ColorSwitch& colors;
    bool stands_when;
};

// A block that throws its colour's switch by being destroyed. It never turns the flag off again.
struct ColorTrigger : obj_destructibles {
    OBJECT(ColorTrigger, obj_destructibles)
    explicit ColorTrigger(const ColorSwitch& colors = pink) : colors(colors) {
        drawn_as(*this, colors.trigger, 1);
    }
    void destroyed() override {
        parent::destroyed();
        // A second trigger of the same colour still breaks like any block, but changes nothing and
        // makes no switch sound.
        if (global.*colors.on) return;
        global.*colors.on = true;
        if (!audio::playing(sfx_switch)) scr_soundeffect(sfx_switch);
    }

  private:
    const ColorSwitch& colors;
};

// Makes three types for each colour. For pink these are obj_switchpink, which stands until the
// switch is thrown, obj_switchpinksleep, which stands from then on, and obj_switchpinktrigger,
// which throws it. The argument is pasted into the type names and also names the ColorSwitch
// constant, so both must be spelled alike.
#define COLOR_SWITCH(color)                                    \
    struct obj_switch##color : ColorWall {                     \
        OBJECT(obj_switch##color, ColorWall)                   \
        obj_switch##color() : ColorWall(color, false) {}       \
    };                                                         \
    struct obj_switch##color##sleep : ColorWall {              \
        OBJECT(obj_switch##color##sleep, ColorWall)            \
        obj_switch##color##sleep() : ColorWall(color, true) {} \
    };                                                         \
    struct obj_switch##color##trigger : ColorTrigger {         \
        OBJECT(obj_switch##color##trigger, ColorTrigger)       \
        obj_switch##color##trigger() : ColorTrigger(color) {}  \
    };

COLOR_SWITCH(pink)
COLOR_SWITCH(green)
COLOR_SWITCH(blue)
COLOR_SWITCH(yellow)
#undef COLOR_SWITCH

// Space blocks: two sets of which one stands. They close on nobody.

struct SpaceWall : Gate {
    OBJECT(SpaceWall, Gate)
    explicit SpaceWall(bool stands_when = false, Sprite mask = spr_spaceblock_closed)
        : Gate({.shut = spr_spaceblock_closed, .open = spr_spaceblock_open, .mask = mask, .open_alpha = 0.5}),
          stands_when(stands_when) {}
    // Passes over Gate's own drawing and uses that of its base.
    void draw() override { SwitchedWall::draw(); }

  protected:
    // Gate asks this, so the two sets differ only in stands_when. While the flag is true
    // obj_spaceblock is open and obj_reversespaceblock wants to be shut; while it is false they
    // change roles.
    bool is_open() const override { return global.spaceblockswitch != stands_when; }

  private:
    bool stands_when;
};

struct obj_spaceblock : SpaceWall {
    OBJECT(obj_spaceblock, SpaceWall)
};

struct obj_reversespaceblock : SpaceWall {
    OBJECT(obj_reversespaceblock, SpaceWall)
    obj_reversespaceblock() : SpaceWall(true, spr_minipillarwoke) {}
};

// Changes its mood with every touch, and the space blocks change places.
struct obj_spaceblockswitch : Instance {
    OBJECT(obj_spaceblockswitch, Instance)
    obj_spaceblockswitch() { drawn_as(*this, spr_switchblock_happy); }

    // Creating a switch puts the flag back to true, whatever an earlier room left there. That
    // matches the happy face it starts with.
    void create() override { global.spaceblockswitch = true; }
    void step() override {
        // The pause runs only while no player touches the switch. Whoever stays on it presses it
        // once, and it works again 60 frames after he has left.
        if (buffer > 0 && !touches<obj_player>(*this)) --buffer;
    }
    // The two passing moods play once and then settle into the lasting one.
    void animation_end() override {
        if (sprite_index == spr_switchblock_gohappy) sprite_index = spr_switchblock_happy;
        if (sprite_index == spr_switchblock_gosad) sprite_index = spr_switchblock_sad;
    }

    void press() {
        if (buffer > 0) return;
        buffer = pause;
        global.spaceblockswitch = !global.spaceblockswitch;
        // The mood it is changing to counts as its mood, so a press in the middle of the animation
        // still turns it round in step with the flag.
        const bool happy = is_any(sprite_index, spr_switchblock_happy, spr_switchblock_gohappy);
        sprite_index = happy ? spr_switchblock_gosad : spr_switchblock_gohappy;
        // The new animation has to begin at its first frame, not at the one the old sprite had
        // reached.
        image_index = 0;
        const Point middle = middle_of(*this);
        instance_create<obj_bangeffect>(middle.x, middle.y);
    }

  private:
    double buffer = 0;  // frames until it works again
};

// Nothing refers to this object by name: constructing it ties the handler to the two types. The
// handler may run in every frame of a touch, as press itself turns away repeats.
const OnTouch<obj_spaceblockswitch, obj_player> pressed([](obj_spaceblockswitch& self, obj_player&) {
    self.press();
});

// Gone while the janitor follows the player
struct obj_zavozoblock : SwitchedWall {
    OBJECT(obj_zavozoblock, SwitchedWall)
    obj_zavozoblock() { drawn_as(*this, spr_minipillarwoke); }

    // Reads the flag afresh in each frame, so the wall comes back as soon as the flag is cleared.
    void step() override {
        if (global.zavozo)
            step_aside(spr_minipillarsleep);
        else
            stand(spr_minipillarwoke, spr_minipillarwoke);
    }
    // Drawn at the place where it was created, so the picture stays put even if the instance's own
    // position changes.
    void draw() override { draw::sprite(sprite_index, image_index, xstart, ystart); }
};

}  // namespace

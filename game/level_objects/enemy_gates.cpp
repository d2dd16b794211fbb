// Buttons that only enemies press, and the gates that they open: those with the same trigger

#include <cmath>

#include "game/enemies/framework/baddie.h"
#include "game/level_objects/gates.h"
#include "runtime/collision.h"

namespace {

SPRITE(spr_baddiebutton);
SPRITE(spr_baddiebutton_perma);
SPRITE(spr_baddiegate);

struct obj_baddiebutton : Instance {
    OBJECT(obj_baddiebutton, Instance)
    obj_baddiebutton() { drawn_as(*this, spr_baddiebutton, 0, 0); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("trigger", trigger);
    }
    void step() override {
        // Worked out afresh every frame, so the button comes up as soon as the last enemy leaves
        // it.
        active = touches<obj_baddie>(*this);
        image_index = active;
    }

    bool active = false;  // somebody is on it
    // The gate's trigger starts at 1 as well, so a button and a gate left at their defaults belong
    // together.
    double trigger = 1;
};

// Stays down
struct obj_baddiebutton_perma : obj_baddiebutton {
    OBJECT(obj_baddiebutton_perma, obj_baddiebutton)
    obj_baddiebutton_perma() { drawn_as(*this, spr_baddiebutton_perma, 0, 0); }
    void step() override {
        // Once an enemy has pressed it, the parent's step no longer runs, and so nothing here sets
        // active or the pressed frame back.
        if (!active) parent::step();
    }
};

struct obj_baddiegate : Gate {
    OBJECT(obj_baddiegate, Gate)
    obj_baddiegate() : Gate({.shut = spr_baddiegate, .open = spr_baddiegate, .mask = spr_baddiegate}) {}
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("trigger", trigger);
    }

  protected:
    bool is_open() const override {
        // One pressed button with the same trigger opens the gate, however many others are up;
        // with no such button it stays shut. Permanent buttons count too, being obj_baddiebuttons,
        // and hold it open.
        bool open = false;
        with<obj_baddiebutton>(
            [&](const obj_baddiebutton& button) { open |= button.active && button.trigger == trigger; });
        return open;
    }

  private:
    double trigger = 1;
};

}  // namespace

#pragma once

#include <string>

#include "game/effects/sprites.h"
#include "runtime/draw.h"
#include "runtime/instance.h"

struct obj_beartrap;
struct obj_player;

// Short messages right where something happens. Whoever makes one sets what is named here; it removes itself.

// Rises and flashes: what floats up from a pickup or a kill
struct FloatingText : Instance {
    OBJECT(FloatingText, Instance)
    FloatingText();
    void alarm_rings(int which) override;
    void draw_text(const std::string& text, const SpriteFont& font, Color color) const;

    bool negative = false;  // a loss
    bool flash = true;      // drawn white
};

struct obj_smallnumber : FloatingText {
    OBJECT(obj_smallnumber, FloatingText)
    void draw() override;

    std::string number = "1";
};

struct obj_smallletters : FloatingText {
    OBJECT(obj_smallletters, FloatingText)
    void draw() override;

    std::string letters = "A";
};

struct obj_100 : Instance {
    OBJECT(obj_100, Instance)
    obj_100();
    void animation_end() override;
};

// Every fifth hit of a combo has its title, up to the last one: two frames of the sprite each.
double title_of_combo(double combo);
struct obj_combotitle : Instance {
    OBJECT(obj_combotitle, Instance)
    obj_combotitle();
    void step() override;
    void alarm_rings(int which) override;

    double title = 0;

  private:
    double vsp = 0, frame = 0;
};

// Pays the points of a combo that has ended out to the score panel
struct obj_comboend : Instance {
    OBJECT(obj_comboend, Instance)
    obj_comboend();
    void create() override;
    void room_start() override;
    void step() override;
    void alarm_rings(int which) override;
    void draw() override;

    void pay_out_at_once();  // and go

    double combo = 0;
    double comboscore = 0;  // still to pay
    double combominus = 0;  // at a time

  private:
    bool pays_now = true;  // every other frame
    double title_frame = 0;
};

struct obj_graffiticount : Instance {
    OBJECT(obj_graffiticount, Instance)
    obj_graffiticount();
    void animation_end() override;
    void draw() override;
};

// The banner of the escape
struct obj_itspizzatime : Instance {
    OBJECT(obj_itspizzatime, Instance)
    obj_itspizzatime();
    void step() override;
    void draw() override {}
    void draw_gui() override;
};

struct obj_Orarivid : Instance {
    OBJECT(obj_Orarivid, Instance)
    obj_Orarivid();
    void step() override;
    void alarm_rings(int which) override;
    void draw() override {}
    void draw_gui() override;

  private:
    bool leaving = false;
};

// Falls out of the HUD, in the colours of the player who doesn't lead
struct obj_fallingHUDface : Instance {
    OBJECT(obj_fallingHUDface, Instance)
    obj_fallingHUDface();
    void step() override;
    void draw() override {}
    void draw_gui() override;

    Sprite sprite = spr_fallingHUDface;
    double hsp, vsp;
};

// Points at something that is off screen, from the edge of the view
struct obj_objecticontracker : Instance {
    OBJECT(obj_objecticontracker, Instance)
    obj_objecticontracker();
    void end_step() override;
    void draw() override;

    Ref<Instance> objectID;
};

// Up does something here.
struct obj_uparrow : Instance {
    OBJECT(obj_uparrow, Instance)
    obj_uparrow();
    void step() override;

    Ref<obj_player> playerid;
};

// Tells whoever is caught in a trap to press on
struct obj_press : Instance {
    OBJECT(obj_press, Instance)
    obj_press();
    void step() override;

    Ref<obj_beartrap> ID;
};

// The time left of a timed gate or of a delivery, over somebody's head
struct obj_clock : Instance {
    OBJECT(obj_clock, Instance)
    obj_clock();
    void create() override;
    void room_start() override;
    void end_step() override;
    void destroyed() override;

    Ref<Instance> objectID;
    bool timedgate = true;

  private:
    double shown = -1;  // the last frame, to notice when time passes
};

#pragma once

#include "game/common/actor.h"
#include "game/common/placed.h"
#include "game/level_objects/blocks.h"
#include "game/player/followers.h"
#include "game/progression/sprites.h"

// The way back through a level against the clock, and other clocks

// As long as the room allows
void start_escape_clock();
void win_escape_time(double fill);  // never more than there was at the start

void run_out_of_time();  // whoever is in the room has lost

// Breaking it starts the escape.
struct obj_hungrypillar : obj_destructibles {
    OBJECT(obj_hungrypillar, obj_destructibles)
    obj_hungrypillar() { drawn_as(*this, spr_hungrypillar); }
    void create() override;
    void room_start() override;
    void destroyed() override;

  protected:
    void broken() override;
};

// Counts the escape down, from its start until the game ends. global.fill is what is left: 12 a second. The
// clock of minutes and seconds that players read runs beside it, in the camera.
struct obj_chunktimer : Instance {
    OBJECT(obj_chunktimer, Instance)
    obj_chunktimer();
    void create() override;
    void step() override;

    double timer = 4000;  // how much there was at the start: nobody can collect more
};

// Comes for the leading player when the time is up, through all walls and from room to room. It fades in
// before it moves.
struct obj_pizzaface : Instance {
    OBJECT(obj_pizzaface, Instance)
    obj_pizzaface();
    void create() override;
    void room_start() override;
    void alarm_rings(int which) override;
    void step() override;
    void destroyed() override;
    void clean_up() override;

    double maxspeed = 8;

  private:
    bool catches(const obj_player& target) const;
};

// Falls onto whoever was caught
struct obj_timesup : Actor {
    OBJECT(obj_timesup, Actor)
    obj_timesup();
    void create() override;
    void alarm_rings(int which) override;
    void step() override;
};

// The war's own clock. It counts down through all rooms, and who runs out of it has lost.
struct obj_wartimer : Instance {
    OBJECT(obj_wartimer, Instance)
    obj_wartimer();
    void create() override;
    void room_start() override;
    void alarm_rings(int which) override;
    void step() override;
    void draw() override {}
    void draw_gui() override;

    void add(double bonus);  // seconds, one by one, before it counts down again

    double minutes = 0, seconds = 0;

  private:
    void count_down();
    void count_up();
    void run_out();

    double addseconds = 0;
    double slide = 100;  // pixels below its place
    double alpha = 1;
};

// How long a pizza stays warm
struct obj_deliverytimer : Instance {
    OBJECT(obj_deliverytimer, Instance)
    obj_deliverytimer();
    void room_start() override;
    void alarm_rings(int which) override;

    void set(double from_minutes, double from_seconds);
    double left() const { return minutes * 60 + seconds; }

    double most = 0;  // seconds, on its dial

  private:
    double minutes = 1, seconds = 30;
};

// After everything was woken, puts back to sleep what has to wait. Run once more a frame later.
void scr_deactivate_escape();

#pragma once

#include <string>

#include "runtime/instance.h"
#include "runtime/room.h"

// Knows the boss of its room, who registers here as the room starts. By itself it gives the fight against an
// elite one clock for all of it; obj_bosscontrollerOLD replaces that with a match in rounds.
struct obj_bosscontroller : Instance {
    OBJECT(obj_bosscontroller, Instance)
    obj_bosscontroller();

    void create() override;
    void alarm_rings(int which) override;
    void step() override;
    void room_end() override;
    void draw() override {}
    void draw_gui() override;
    void settings(Settings& with) override;

    Ref<Instance> bossID;
    double round_timermax = 7200;  // frames
    Room targetRoom;               // where the winners go on, if the room has no door

  protected:
    // The clock: a hammer rides along a bar, toward a bell.
    void move_clock();
    void draw_clock_above() const;
    void show_bell(Sprite bell);

    double round_timer = round_timermax;
    Sprite bell_sprite;
    double bell_index = 0;

  private:
    void draw_clock(double top) const;
    void leave();
    void lose();

    double barfill_x = 0;
    bool bossdead = false, init = false;
};

// Around the player who begins a super attack
struct obj_finishereffect : Instance {
    OBJECT(obj_finishereffect, Instance)
    obj_finishereffect();
    void end_step() override;
    void animation_end() override { instance_destroy(*this); }

    Ref<Instance> playerid;
};

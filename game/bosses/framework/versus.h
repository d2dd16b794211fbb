#pragma once

#include "game/common/halted_world.h"
#include "runtime/instance.h"

// Who fights whom: both slide in before flames, and the title drops between them.
class VersusIntro {
  public:
    static constexpr int frames = 300;

    void step();
    void draw(Sprite player, Sprite boss, Sprite palette = {}, double colors = 0) const;  // the boss's

  private:
    double playerx = -415, bossx = 960, vsy = -400, flamey = 0;
    int flash = 0;  // frames left of it
};

// Shows that over a room which waits meanwhile
struct obj_vsscreen : Instance {
    OBJECT(obj_vsscreen, Instance)
    obj_vsscreen();
    void room_start() override;
    double room_start_turn() const override { return 1000; }  // all others have begun
    void alarm_rings(int which) override;
    void step() override { intro.step(); }
    void draw() override {}
    void draw_gui() override;
    void room_end() override { room.wake(); }  // whoever goes on doesn't stay asleep
    void destroyed() override { room.wake(); }

  private:
    VersusIntro intro;
    HaltedWorld room;
};

#pragma once

#include "runtime/instance.h"

// Placed things that put time on a clock when somebody breaks or takes them, once in a run. Rooms say how
// much.
struct TimeGiver : Instance {
    OBJECT(TimeGiver, Instance)
    explicit TimeGiver(double minutes = 0, double seconds = 30) : minutes(minutes), seconds(seconds) {}
    void settings(Settings& with) override;
    void room_start() override;
    void destroyed() override;

  protected:
    virtual void give_time() {}

    double minutes, seconds;
};

#pragma once

#include <initializer_list>
#include <vector>

#include "runtime/instance.h"

// Puts the world to sleep and stops its clock, and later wakes just those who were awake: others wait for the
// escape or in an arena, or another halt holds them.
class HaltedWorld {
  public:
    // The save system belongs to these: a save that ends meanwhile has to find it awake, or none would ever
    // begin again.
    void halt(std::initializer_list<Kind> but_these);
    void wake();

  private:
    std::vector<InstanceId> asleep;
};

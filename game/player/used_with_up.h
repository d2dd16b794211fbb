#pragma once

#include "runtime/instance.h"

struct obj_player;

// What players use by holding up says so, at the top level of its file, and an arrow over the player shows
// it:
//
//     const UsedWithUp door(kind_of<obj_door>);
class UsedWithUp {
  public:
    using Condition = bool (*)(const obj_player& player);
    explicit UsedWithUp(Kind kind, Condition now = nullptr);  // none: always
};

bool can_use_something(const obj_player& player);  // it stands there, free to

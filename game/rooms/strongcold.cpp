// Who finds the treasure of this level during the escape has got away.

#include "game/common/global.h"
#include "runtime/room.h"

namespace {

const room::Code safe(Room("strongcold_treasure"), [] { global.panic = false; });

}  // namespace

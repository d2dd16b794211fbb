// The rooms in which every move is tried

#include "game/common/global.h"
#include "game/common/rooms.h"

namespace {

// The boat is there before anybody has seen its scene.
const room::Code launch_boat(playground_3, [] { global.beachcutscene = 1; });

}  // namespace

// Two rooms of the side hub in which somebody isn't welcome

#include "game/progression/escape.h"
#include "runtime/audio.h"
#include "runtime/room.h"

namespace {

ROOM(hub_plindor_room1);
ROOM(hub_plindor_secret_consequences);

const room::Code followed_by_nobody(hub_plindor_room1, [] {
    with(find_kind("obj_fakerarivid"), instance_destroy);
    with<obj_pizzaface>(instance_destroy);
});

const room::Code silent(hub_plindor_secret_consequences, [] { audio::stop_all(); });

}  // namespace

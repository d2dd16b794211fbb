/*
 * Notes the camera region under the player, in the player and the camera alike; without one both
 * get null, the sizes become 0 and everything asleep wakes.
 */
#include "game/devtools/custom_level.h"

#include "game/player/obj_player.h"
#include "game/presentation/camera.h"
#include "runtime/collision.h"

void note_camera_region(obj_player& player) {
    const auto* region = instance_place<par_camera_editor>(player, player.x, player.y);
    player.cam = region;
    player.cam_width = region ? region->width : 0;
    player.cam_height = region ? region->height : 0;
    if (!region) instance_activate_all();  // the camera had put to sleep what lies outside
    if (auto* camera = first<obj_camera>()) camera->bound_camera = region;
}

// States in which a player doesn't steer: doors, gates and scenes show them in a pose or carry them along.
// Whoever puts a player into such a state has set its first sprite and speeds.

#include <algorithm>

#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/states.h"
#include "game/rooms/rooms.h"
#include "runtime/room.h"

using enum actor_state;

namespace {

constexpr double pose_speed = 0.35;

// Waits where it was placed, until somebody starts it.
void scr_player_titlescreen(obj_player& player) {
    if (is_a<obj_player1>(player)) player.targetDoor = "A";
    player.sprite_index = spr_player_idle;
    player.image_speed = pose_speed;
}

// Moved by a scene, but never out of the room.
void scr_player_actor(obj_player& player) {
    if (shows(player, {spr_player_givepizza, spr_player_gnomecutscene2}))
        player.image_index = std::min(player.image_index, player.image_number() - 1.0);
    player.cutscene = true;
    player.movespeed = 0;
    if (player.float_) player.hsp = player.vsp = 0;

    double left = 0, top = 0, right = room::width(), bottom = room::height();
    if (room::current() == custom_lvl_room && player.cam) {
        left = player.cam->x;
        top = player.cam->y;
        right = player.cam_width;
        bottom = player.cam_height;
    }
    player.x = std::min(std::max<double>(player.x, left), right);
    player.y = std::min(std::max<double>(player.y, top), bottom);
}

const PlayerState states[] = {
    {titlescreen, scr_player_titlescreen},
    {actor, scr_player_actor},
};

}  // namespace

#include "game/enemies/roster/enemies.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

namespace {

constexpr double link_length = 24;  // pixels of its chain

}  // namespace

// Toward the player who is chained
void obj_hamkuff::draw_along(Color color) const {
    const Instance* prisoner = playerid.get();
    if (state != actor_state::blockstance || !prisoner) return;
    const bool pulled = sprite_index == spr_hamkuff_chain2;
    const double from_x = x + (pulled ? 7 : 3), from_y = y + (pulled ? 33 : 30);
    const double way = point_direction(from_x, from_y, prisoner->x, prisoner->y + 16);
    const int links = int(point_distance(from_x, from_y, prisoner->x, prisoner->y) / link_length);
    for (int i = 0; i < links; ++i)
        draw::sprite(spr_hamkuff_sausage, image_index, from_x + lengthdir_x(i * link_length, way),
                     from_y + lengthdir_y(i * link_length, way), {.angle = way, .color = color});
}

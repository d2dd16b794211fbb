// Rails catch players who come down on them. They are drawn by the room's tiles.

#include <algorithm>

#include "game/common/collision.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/player/obj_player.h"
#include "game/player/reach.h"
#include "game/transformations/rider.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

// Where the player's origin comes to lie
constexpr double above_rail = 49;
constexpr double slowest_on_slope = 10;
constexpr double highest_lift = 128;  // onto a slope; who is farther below it passes under it

bool can_grind(const obj_player& player) {
    return is_within_reach(player) &&
           !is_any(player.state, tumble, knightpep, knightpepslopes, knightpepbump, taunting, bump);
}

bool comes_down(const obj_player& player) { return player.y > player.yprevious(); }
bool is_below(const obj_player& player) {
    return check_slope(player, player.x, player.y, kind_of<obj_grindrailslope>);
}

// Out of a slope that he has come down in, if there is room on it
bool climbs_onto_slope(obj_player& player, double highest) {
    const double from = player.y;
    while (is_below(player) && from - player.y <= highest) player.y -= 1;
    if (!is_below(player) && !scr_solid(player, player.x, player.y)) return true;
    player.y = from;
    return false;
}

const OnTouch<obj_grindrail, obj_player> land_on_rail([](obj_grindrail& rail, obj_player& player) {
    if (!can_grind(player) || !comes_down(player) || !came_from_above(player, rail.y)) return;
    if (player.isrozudev) return hang_on_rail(player);
    const double from = player.y;
    player.y = rail.y - above_rail;
    if (!climbs_onto_slope(player, highest_lift)) {  // beside it
        player.y = from;
        return;
    }
    face_the_way_it_flies(player);
    player.state = grind;
});

const OnTouch<obj_grindrailslope, obj_player> land_on_slope([](obj_grindrailslope& rail, obj_player& player) {
    const bool runs_up = player.xscale == sign(rail.image_xscale) && player.y < rail.bbox_bottom();
    if (!can_grind(player) || !(comes_down(player) || runs_up) || !scr_transformationcheck(player)) return;
    if (player.isrozudev) return comes_down(player) ? hang_on_rail(player) : void();
    if (!is_below(player)) return;  // its box is empty over the low end
    const double fell = std::max(player.y - player.yprevious(), 0.0);
    if (!climbs_onto_slope(player, highest_lift + fell)) return;
    face_the_way_it_flies(player);
    player.movespeed = std::max(player.movespeed, slowest_on_slope);
    player.state = grind;
});

}  // namespace

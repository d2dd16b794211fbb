/*
 * Moves a solid pixel by pixel through a Walker, first up or down and then sideways, so it stops
 * flush against whatever blocks it. The new place stays in the Walker while riders and climbers
 * are looked up around the old x and y. Players are pushed out last, since that test needs the new
 * place. Riders get the distance as hsp_carry, which another MovingSolid spends in its own
 * begin_step.
 */
#include "game/level_objects/moving_solid.h"

#include <cmath>
#include <utility>

#include "game/common/walker.h"
#include "game/enemies/framework/baddie.h"
#include "game/player/obj_player.h"
#include "game/player/reach.h"

namespace {

constexpr double fall_cap = 10;  // gravity adds to speeds below
constexpr int riders_reach = 2;  // pixels above it

}  // namespace

bool MovingSolid::is_free(double dx, double dy) const { return !Walker{*this}.blocked(x + dx, y + dy); }

void MovingSolid::begin_step() {
    steer();
    Walker walker{*this};
    // The fraction is dropped here: with grav 0.5, a fall from rest goes 0, 0, 1, 1, 2 pixels.
    for (int left = int(std::abs(vsp)); left > 0; --left) {
        if (walker.blocked(walker.x, walker.y + sign(vsp))) {
            vsp = 0;
            break;
        }
        walker.y += sign(vsp);
    }
    rest += hsp + std::exchange(hsp_carry, 0);
    // At hsp 0.4, rest grows to 0.4, 0.8, 1.2; then it moves one pixel and keeps 0.2.
    for (; std::abs(rest) >= 1; rest -= sign(rest)) {
        if (walker.blocked(walker.x + sign(rest), walker.y)) {
            hsp = rest = 0;
            break;
        }
        walker.x += sign(rest);
    }
    grounded = walker.blocked(walker.x, walker.y + 1);
    if (grounded)
        vsp = 0;
    else if (vsp < fall_cap)
        vsp += grav;
    if (walker.x == x && walker.y == y) return;

    carry_riders(walker.x - x);
    carry_climbers(walker.x - x);
    x = walker.x;
    y = walker.y;
    push_players_out();
}

void MovingSolid::carry_riders(double by) const {
    const auto carry = [by](auto& rider) { rider.hsp_carry = by; };
    with_met<obj_player>(*this, x, y - riders_reach, carry);
    with_met<obj_baddie>(*this, x, y - riders_reach, carry);
    with_met<MovingSolid>(*this, x, y - riders_reach, carry);
}

// Who runs up its side would be at its end as soon as it moves away.
void MovingSolid::carry_climbers(double by) const {
    with_met<obj_player>(*this, x - sign(by), y, [by](obj_player& player) {
        if (player.state == actor_state::climbwall && player.xscale == sign(by)) player.x += by;
    });
}

void MovingSolid::push_players_out() const { with_met<obj_player>(*this, x, y, push_out_of_wall); }

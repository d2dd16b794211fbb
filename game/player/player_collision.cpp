/*
 * Moves a player by its speeds one pixel at a time, first up or down and then sideways, so that
 * terrain stops it where they meet. What lets it through depends on its state, and
 * scr_solid_player() tests a single spot by the same rules. After the walk come gravity, the ride
 * on a moving platform, and then grounded and grinding, which the next frame's handler reads.
 */
#include "game/player/player_collision.h"

#include <cmath>

#include "game/combat/hit_stop.h"
#include "game/common/terrain.h"
#include "game/common/walker.h"
#include "game/player/obj_player.h"

namespace {

constexpr int player_step = 4;          // pixels that it walks up or down for each pixel ahead
constexpr double player_fall_cap = 20;  // gravity adds to speeds below

// Ghost walls let ghosts through, and mach-3 walls whoever runs, boosts or was stopped at full speed.
bool lets_through(const Instance& self, const Instance& solid) {
    // The cast holds because passage_of() is given players only, and both its callers walk that
    // same player.
    const auto& player = static_cast<const obj_player&>(self);
    if (is_exactly<obj_ghostwall>(solid)) return player.state == actor_state::ghost;
    if (is_exactly<obj_mach3solid>(solid))
        return current_move(player) == actor_state::mach3 ||
               (player.state == actor_state::skid && player.sprite_index == player.spr_mach3boost);
    return false;
}

Passage passage_of(const obj_player& player) {
    return {.lets_through = lets_through,
            .platforms = player.state != actor_state::ladder,
            .rails = player.state == actor_state::grind};
}

}  // namespace

bool scr_solid_player(const obj_player& player, double x, double y) {
    return Walker{player, passage_of(player)}.blocked(x, y);
}

void scr_collide_player(obj_player& self) {
    self.grounded = false;
    self.grinding = false;
    Walker walker{self, passage_of(self)};

    const double down = self.vsp + self.vsp_carry;
    self.vsp_carry = 0;
    // Only whole pixels are walked and the rest is dropped: a speed of 3.7 moves three, and 0.5
    // none.
    for (int left = int(std::abs(down)); left > 0; --left) {
        if (walker.blocked(walker.x, walker.y + sign(down))) {
            self.vsp = 0;
            break;
        }
        walker.y += sign(down);
    }

    const double ahead = self.hsp + self.hsp_carry;
    self.hsp_carry = 0;
    for (int left = int(std::abs(ahead)); left > 0; --left) {
        walker.step_up_or_down(sign(ahead), player_step);
        if (walker.blocked(walker.x + sign(ahead), walker.y)) {
            self.hsp = 0;
            break;
        }
        walker.x += sign(ahead);
    }
    self.x = walker.x;
    self.y = walker.y;

    // The test comes before the addition, so 19.8 still becomes 20.3. Faster falls are kept, not
    // cut down. On flat ground this lifts a stopped vsp above 0 again, which the landing tests
    // rely on.
    if (self.vsp < player_fall_cap) self.vsp += self.grav;

    if (!self.platformid.names_nobody()) {
        const obj_movingplatform* platform = self.platformid.get();
        if (self.vsp < -1 || !platform || !meets(self, self.x, self.y + 16, *platform) ||
            !meets(self, self.x, self.y + 32, *platform)) {
            self.platformid = {};
            self.y = std::floor(self.y);
        } else {
            self.grounded = true;
            self.vsp = self.grav;
            // A sinking platform's speed is kept for the next walk, which spends it once.
            if (platform->vsp > 0) self.vsp_carry = platform->vsp;
            self.y = platform->y - rider_height;
            if (!meets(self, self.x, self.y + 1, *platform)) self.y += 1;
            if (platform->v_velocity != 0) free_rider(self);
        }
    }

    self.grinding = stands_on<obj_grindrail>(self);
    // Walls that let a player through still carry it: the plain test, not the player's
    self.grounded = self.grounded || scr_solid(self, self.x, self.y + 1) ||
                    (self.vsp > 0 && stands_on<obj_platform>(self)) || self.grinding ||
                    (place_meeting<obj_movingplatform>(self, self.x, self.y + 1) &&
                     !place_meeting<obj_movingplatform>(self, self.x, self.y - 3));
    // Riders keep the fraction in y that they took from their platform.
    if (self.grounded && self.platformid.names_nobody()) self.y = std::floor(self.y);
}

// What moves below a rider keeps his speed at 0.5.
bool has_come_down(const obj_player& player) {
    // With gravity 0.5, vsp on the ground swings between 0.5 and 1: at 0.5 no pixel is walked and
    // it grows, at 1 the ground stops it. More than 0.5 therefore comes up within two frames, but
    // never for a rider, who needs the lower limit.
    return player.grounded && player.vsp > (player.platformid.names_nobody() ? 0.5 : 0);
}

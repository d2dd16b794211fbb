#include "game/bosses/elite/elite.h"

#include "game/bosses/framework/timer_controller.h"
#include "game/common/global.h"

using enum actor_state;

namespace {

constexpr double fall_cap = 20;

}  // namespace

EliteBoss::EliteBoss() {
    elite = keeps_lives = brave = true;
    wallproof = crushproof = bombproof = true;  // he leaps through walls, and blows up things himself
}

// He is back on every visit.
void EliteBoss::room_start() {
    std::erase(global.baddieroom, id());
    with<obj_bosscontroller>([&](obj_bosscontroller& clock) { clock.bossID = *this; });
}

// A wall right behind him ends a throw in the frame in which it begins.
void EliteBoss::run_state() {
    savedthrown |= thrown;
    parent::run_state();
}

void EliteBoss::look_for_trouble() {
    savedthrown = state == stun && (savedthrown || thrown);
    if (savedthrown && grounded && vsp > 0) {
        stunned = 1;
        land_on_feet();
    }
    use_collision = !leaps();
    if (leaps()) {
        x += hsp;
        y += vsp;
        if (vsp < fall_cap) vsp += grav;
    }
    invincible = leaps() || state == stun || is_guarded();
}

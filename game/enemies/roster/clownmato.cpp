// Hops along without a rest. Whoever runs into it bounces off, unhurt and annoyed.

#include <array>

#include "game/common/sound.h"
#include "game/enemies/framework/baddie.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/reach.h"

using enum actor_state;

namespace {

SPRITE(spr_clownmato_walk);
SPRITE(spr_clownmato_bounce);
SPRITE(spr_clownmato_dead);

constexpr double hop = -11;
constexpr double back = 3, up = 4;  // goes who bounces off

struct obj_clownmato : obj_baddie {
    OBJECT(obj_clownmato, obj_baddie)
    obj_clownmato() {
        wear({.walk = spr_clownmato_walk, .dead = spr_clownmato_dead});
        walks_on_air = true;
    }

    void create() override {}  // hops to where it was turned

    void run_state() override {
        if (state != bump) return parent::run_state();
        hsp = vsp = 0;
        if (on_last_frame()) walk_on();
    }

    void look_for_trouble() override {
        if (grounded && !is_any(state, stun, secret)) vsp = hop;
        for (int& left : knocked)
            if (left > 0) --left;
    }

    std::array<int, 2> knocked{};  // either player: frames until they have parted
};

const OnTouch<obj_clownmato, obj_player> knocks_back([](obj_clownmato& tomato, obj_player& player) {
    // Only once, until they have parted: or who stands in a corner would never get out of it.
    int& knocked = tomato.knocked[std::size_t(number_of(player) - 1)];
    const bool again = knocked > 0;
    if (again) knocked = 2;
    const bool unstoppable = player.instakillmove && player.state != mach2;
    if (again || tomato.state != walk || unstoppable || is_any(player.state, bump, hitstop) ||
        !is_within_reach(player))
        return;
    knocked = 2;
    scr_soundeffect(sfx_bump);
    bounce_off(player, back, up);
    player.sprite_index = player.spr_bump;
    tomato.state = bump;
    show(tomato, spr_clownmato_bounce);
});

}  // namespace

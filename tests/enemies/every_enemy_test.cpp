// Each kind of enemy against somebody who presses keys at random

#include <random>

#include "game/player/character.h"
#include "runtime/collision.h"
#include "tests/enemies/enemies.h"

using enum Character;

namespace {

TEST_F(Enemies, whoever_has_met_an_enemy_can_walk_on) {
    constexpr Key keys[] = {left, up, right, down, jump, slap, taunt, shoot, attack};
    constexpr Character players[] = {P, N, V, W, Q, TF, M, N_POGO};
    std::mt19937 random(1);
    std::size_t turn = 0;
    for (Kind kind : all_kinds()) {
        if (!kind->derives_from(kind_of<obj_baddie>) || !kind->name.starts_with("obj_")) continue;
        const Character who = players[turn++ % std::size(players)];
        SCOPED_TRACE(concat(kind->name, " and ", name_of(who)));
        enter_hall(40,
                   thing(kind->name, 600) + thing(kind->name, 900, "elite=1") + thing("obj_shotgun", 400));
        player().character = who;
        scr_characterspr(player());
        for (int step = 0; step < 40; ++step) {
            for (Key key : keys) random() % 4 == 0 ? hold(key) : release(key);
            frames(8);
        }

        for (Key key : keys) release(key);
        with<obj_baddie>(instance_destroy_quietly);
        frames(400);
        const double from = player().x;
        hold(from > 600 ? left : right);
        frames(60);
        release(left);
        release(right);
        EXPECT_GT(std::abs(player().x - from), 30);
    }
}

}  // namespace

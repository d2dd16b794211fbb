// Enemies of each kind against somebody who presses keys at random

#include <algorithm>
#include <random>

#include "game/player/character.h"
#include "runtime/collision.h"
#include "tests/enemies/enemies.h"

using enum Character;

namespace {

// The keys are random but the question is simple: once the enemies are gone and their effects have
// worn off, the player must be able to move. A state that he can't leave fails here.
TEST_F(Enemies, whoever_has_fought_with_one_can_walk_on) {
    constexpr Key keys[] = {left, up, right, down, jump, slap, taunt, shoot, attack};
    constexpr Character players[] = {P, N, V, W, Q, TF, M, N_POGO};
    // With a fixed seed the generator gives the same numbers in each run, so a failure can be
    // repeated.
    std::mt19937 random(1);
    std::size_t turn = 0;
    for (Kind kind : all_kinds()) {
        if (!kind->derives_from(kind_of<obj_baddie>) || !kind->name.starts_with("obj_")) continue;
        // The turn advances for enemies that are tested, not for kinds that are skipped. The ninth
        // enemy meets the first character again.
        const Character who = players[turn++ % std::size(players)];
        SCOPED_TRACE(concat(kind->name, " and ", name_of(who)));
        // Deaths in the last round would otherwise keep enemies out of this one.
        global.baddieroom.clear();
        enter_hall(40,
                   thing(kind->name, 500) + thing(kind->name, 800, "elite=1") + thing("obj_shotgun", 400));
        player().character = who;
        scr_characterspr(player());
        for (int step = 0; step < 40; ++step) {
            for (Key key : keys) random() % 4 == 0 ? hold(key) : release(key);
            const obj_baddie* enemy = first<obj_baddie>();
            // In four of the 40 steps the player is brought back to 50 pixels before an enemy,
            // within the hall, so that they keep meeting.
            if (enemy && step % 10 == 0) player().x = std::clamp(enemy->x - 50, 100.0, 1200.0);
            frames(8);
        }

        for (Key key : keys) release(key);
        with<obj_baddie>(instance_destroy_quietly);
        // Time for stuns and the like to run out before he is asked to walk.
        frames(400);
        const double from = player().x;
        // He goes towards the farther end, where there is room for more than 30 pixels.
        const Key away = from > 600 ? left : right;
        hold(away);
        hold(jump);  // off a wall to which it clings
        frames(5);
        release(jump);
        frames(60);
        release(away);
        EXPECT_GT(std::abs(player().x - from), 30);
    }
}

}  // namespace

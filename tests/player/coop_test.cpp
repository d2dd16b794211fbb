#include "game/player/coop.h"

#include "game/common/global.h"
#include "runtime/input.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

constexpr int start_of_2 = 'P', jump_of_2 = 'L';

// Nothing in the game lets two play yet.
struct Coop : Play {
    Coop() {
        enter(hall(60, 6));
        global.coop = true;
        second().x = player().x + 40;
        second().y = player().y;
        second().state = actor_state::normal;
        frames(3);
    }
    obj_player2& second() { return *first<obj_player2>(); }
    void tap_key(int key) {
        input::press_key(key);
        frames(1);
        input::release_key(key);
    }
};

TEST_F(Coop, player_2_flies_to_the_leader_and_rides_along) {
    player().x += 500;
    tap_key(start_of_2);
    EXPECT_EQ(second().state, actor_state::gotoplayer);
    ASSERT_GE(frames_until([] { return instance_exists<obj_coopplayerfollow>(); }, 60), 20);

    hold(right);
    frames(60);
    EXPECT_FALSE(second().visible);
    EXPECT_NEAR(second().x, player().x, 10);
    const auto* shown = first<obj_coopplayerfollow>();
    EXPECT_LT(shown->x, player().x - 25);
    EXPECT_EQ(shown->sprite_index, second().spr_move) << "in its own looks";

    tap_key(jump_of_2);
    frames(1);
    EXPECT_TRUE(second().visible);
    EXPECT_FALSE(instance_exists<obj_coopplayerfollow>());
    EXPECT_GE(frames_until([&] { return second().vsp < 0; }, 5), 0);
}

TEST_F(Coop, whoever_is_stood_on_with_force_is_squished) {
    second().x = player().x;
    second().y = player().y - 50;
    second().grounded = false;
    second().state = actor_state::freefall;
    frames(1);
    EXPECT_EQ(player().sprite_index, player().spr_squished);
    EXPECT_EQ(player().state, actor_state::stunned);
}

}  // namespace

/*
 * Plays two special modes frame by frame in a small hall: a challenge in which obj_varnexe pursues
 * the player, and a hard mode whose threshold follows the number of kills. Flags in global switch
 * both on, and they are set before the objects that depend on them are created.
 */
#include "game/progression/level_modes.h"

#include "game/common/global.h"
#include "game/enemies/framework/baddie.h"
#include "runtime/log.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

TEST_F(Play, the_challenge_has_a_chaser_that_only_a_grab_dash_throws_back) {
    enter(hall(40, 9, "obj_varnexe 300,274"));
    EXPECT_FALSE(instance_exists<obj_varnexe>()) << "none outside the challenge";

    global.varnchallenge = true;
    auto& chaser = instance_create<obj_varnexe>(300, player().y);
    // It closes in by one pixel a frame, so 20 frames take 20 off its x.
    const double start = chaser.x;
    frames(20);
    EXPECT_EQ(chaser.x, start - 20);
    chaser.x = player().x + 120;
    tap(slap);
    EXPECT_GE(frames_until([&] { return chaser.y < 0; }, 30), 0);
    EXPECT_FALSE(player().hurted);

    ASSERT_GE(frames_until_state(actor_state::normal), 0);
    chaser.x = double(player().x);
    chaser.y = double(player().y);
    frames(2);
    EXPECT_TRUE(player().hurted);
}

TEST_F(Play, the_challenge_ends_at_its_own_mark) {
    global.varnchallenge = true;
    enter(hall(40, 9, "obj_varnlevelend 800,224\nobj_varnchallengedoor 400,224 targetRoom=test_room"));
    EXPECT_FALSE(instance_exists(find_kind("obj_varnlevelend"))) << "P has another way";
    instance_create<obj_varnexe>(0, 0);

    // The mark placed in the hall is already gone, so a new one is created after the switch to N.
    player().character = Character::N;
    instance_create(160, 224, find_kind("obj_varnlevelend"));
    hold(right);
    ASSERT_GE(frames_until_state(actor_state::door, 200), 0);
    EXPECT_FALSE(global.varnchallenge || instance_exists<obj_varnexe>());
    release(right);
    EXPECT_GE(frames_until_state(actor_state::normal, 300), 0);
}

TEST_F(Play, hard_mode_counts_kills) {
    global.hardmode = true;
    enter(hall(40, 9, "obj_hardmode 0,0"));
    EXPECT_TRUE(instance_exists(find_kind("obj_hardmode_ghost")));
    // The steps are uneven: 2 kills reach level 1, 5 reach level 2 and 20 reach level 3.
    for (const auto& [kills, level] : {std::pair{1, 0}, {2, 1}, {5, 2}, {20, 3}}) {
        global.heatmeter_count = kills;
        frames(1);
        EXPECT_EQ(global.heatmeter_threshold, level) << kills;
    }
    global.hardmode = false;
}

}  // namespace

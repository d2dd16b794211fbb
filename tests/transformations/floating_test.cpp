/*
 * These tests check the states in which the player hangs, floats or is held: balloon, bubble, web,
 * costume and string. They enter a state through an object in the room or by setting it, then
 * measure how long it lasts and what leaves it. Durations are compared within a frame or two, so
 * the frames already stepped count.
 */
#include <cmath>

#include "game/common/global.h"
#include "game/level_objects/hazards.h"
#include "game/transformations/forms.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::animatronic, actor_state::antigrav, actor_state::balloon, actor_state::normal,
    actor_state::spiderweb, actor_state::stringfall;

namespace {

// The bare name jump is used for the key in these tests, so the state gets another one.
constexpr auto in_air = actor_state::jump;

struct Floating : Play {};

TEST_F(Floating, a_balloon_carries_for_a_while_and_flies_off) {
    // The hall is 60 cells high because the balloon climbs about 4.5 pixels a frame, which comes
    // to some 1100 in 250 frames.
    enter(hall(40, 60, "obj_balloongrabbable 200,1900"));
    player().x = 200;
    ASSERT_GE(frames_until_state(balloon, 5), 0);
    frames(2);
    const double y = player().y;
    frames(10);
    EXPECT_NEAR(player().y, y - 45, 5);
    // Twelve frames have gone by since he took hold, which makes about 250 in all.
    EXPECT_NEAR(frames_until_state(in_air), 238, 2);
    EXPECT_TRUE(instance_exists<obj_balloongrabbableeffect>());
    EXPECT_NEAR(frames_until([&] { return !instance_exists<obj_balloongrabbableeffect>(); }), 50, 2);
}

TEST_F(Floating, a_bubble_rises_bumps_and_bursts_when_it_is_left) {
    enter(hall(40, 14, "obj_antigrav 200,434\nobj_destroyable 176,224\nobj_destroyable 208,224"));
    player().x = 200;
    ASSERT_GE(frames_until_state(antigrav, 5), 0);
    ASSERT_GE(frames_until([&] { return player().vsp > 5; }, 90), 0);
    // The blocks are at 224, so a turn above 100 shows that he broke through them and bumped
    // against the ceiling.
    EXPECT_LT(player().y, 100) << "off the ceiling, not off the blocks";
    ASSERT_GE(frames_until([&] { return player().vsp < 0; }, 60), 0) << "and up again";
    EXPECT_EQ(instance_number<obj_antigravbubble>(), 1);
    tap(jump);
    EXPECT_EQ(player().state, in_air);
    frames(1);
    EXPECT_FALSE(instance_exists<obj_antigravbubble>());
}

TEST_F(Floating, whoever_leaves_a_bubble_flies_on_to_either_side) {
    for (const Key way : {left, right}) {
        enter(hall(80, 40));
        player().x = 1300;
        player().state = antigrav;
        hold(way);
        frames(30);
        tap(jump);
        frames(3);
        EXPECT_GE(std::abs(player().hsp), 6) << way;
        release(way);
    }
}

TEST_F(Floating, a_web_holds_until_it_is_torn_and_a_spider_mends_it) {
    enter(hall(40, 14, "obj_spiderweb 300,434"));
    // A torn web stays in the room and is merely inactive, so this reference holds until it is
    // mended.
    const auto& web = *first<obj_spiderweb>();
    player().x = 300;
    frames(30);
    EXPECT_EQ(player().state, spiderweb);
    hold(right);
    frames(30);
    EXPECT_EQ(player().x, 300);
    tap(jump);
    EXPECT_EQ(player().state, in_air);
    EXPECT_FALSE(web.active);
    EXPECT_GE(frames_until([&] { return web.active; }), 0);
    // Right is still held, so he has left the place by then and isn't caught again.
    EXPECT_NE(player().state, spiderweb);
}

TEST_F(Floating, a_costume_costs_points_as_long_as_there_are_any) {
    enter(hall(40, 14));
    global.collect = 23;
    player().state = animatronic;
    frames(1);
    EXPECT_EQ(global.collect, 18);
    frames(31);
    EXPECT_EQ(global.collect, 13);
    // 32 frames are already gone of about 361. The points go 23, 18, 13, 8, 3 and then 0, since
    // the last step may not take more than is left.
    EXPECT_NEAR(frames_until_state(normal), 361 - 32, 1);
    EXPECT_EQ(global.collect, 0);
}

TEST_F(Floating, a_hand_that_is_gone_holds_nobody) {
    enter(hall(40, 14));
    player().state = stringfall;
    EXPECT_GE(frames_until_state(normal, 60), 0);
}

}  // namespace

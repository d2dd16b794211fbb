/*
 * These tests follow the player as a chicken: how he becomes one, how he pecks, pulls himself to
 * hooks and runs, and what ends it. Wells, corn, blocks, spikes and hooks are placed in plain
 * halls, and the state is often set directly to skip the way there. A peck starts with a tap of
 * slap, and the direction key held at that moment decides where it goes. The last test instead
 * leaves the state alone and uses a global flag.
 */
#include "game/common/global.h"
#include "game/effects/effects.h"
#include "game/level_objects/blocks.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::mort, actor_state::mortattack, actor_state::morthook, actor_state::mortjump,
    actor_state::normal;

namespace {

struct Chicken : Play {};

TEST_F(Chicken, comes_out_of_a_well_and_stays_until_there_is_corn) {
    enter(hall(40, 14, "obj_well 400,434\nobj_mortgrain 900,434"));
    player().x = 400;
    ASSERT_GE(frames_until_state(mort, 200), 0);
    hold(right);
    ASSERT_GE(frames_until_state(normal, 200), 0);
    // He has to change back near the corn at 900, and not just after some time on the way from
    // 400.
    EXPECT_NEAR(player().x, 880, 60);
    release(right);
    player().x = 400;
    ASSERT_GE(frames_until_state(mort, 200), 0) << "another one";
    hold(right);
    EXPECT_GE(frames_until_state(normal, 200), 0) << "which doesn't stay for ever either";
}

TEST_F(Play, a_well_has_a_chicken_for_each_player) {
    enter(hall(40, 14, "obj_well 400,434"));
    global.coop = true;
    auto& partner = *first<obj_player2>();
    player().x = 400;
    ASSERT_GE(frames_until_state(mort, 200), 0);
    // The first player keeps his chicken but leaves the well, so that what happens there next
    // concerns the partner alone.
    player().x = 800;
    partner.state = normal;
    partner.x = 400;
    partner.y = 434;
    EXPECT_GE(frames_until([&] { return partner.state == mort; }, 200), 0);
}

TEST_F(Chicken, leaves_a_trail_as_it_pecks) {
    // The controller is placed in the room for the trail, whose entries are read from the global
    // list below.
    enter(hall(40, 14, "obj_afterimagecontroller 0,0"));
    player().state = mort;
    frames(2);
    tap(slap);
    frames(8);
    ASSERT_EQ(state(), mortattack);
    EXPECT_FALSE(afterimage_list.empty());
}

TEST_F(Chicken, pecks_in_three_directions) {
    struct Case {
        const char* name;
        Key way;
        double block_x, block_y;
        bool in_air;
    };
    // With the player at 600, a block at 584 is centred on him if it is 32 wide. Downward he
    // starts at 340 in the air, above the block on the floor.
    const Case cases[] = {
        {"ahead", right, 640, 416, false}, {"up", up, 584, 352, false}, {"down", down, 584, 448, true}};
    for (const Case& peck : cases) {
        SCOPED_TRACE(peck.name);
        enter(hall(40, 14,
                   "obj_mortblock " + std::to_string(peck.block_x) + "," + std::to_string(peck.block_y)));
        player().x = 600;
        if (peck.in_air) player().y = 340;
        player().state = peck.in_air ? mortjump : mort;
        hold(peck.way);
        // The direction is held for two frames before the tap, so that it is already down when the
        // peck begins.
        frames(2);
        tap(slap);
        EXPECT_EQ(state(), mortattack);
        EXPECT_GE(frames_until([] { return !first(find_kind("obj_mortblock")); }, 16), 0);
        release(peck.way);
    }
}

TEST_F(Chicken, bounces_off_what_it_pecks_below) {
    for (const char* below : {"obj_destroyable 584,448", "obj_spike 584,448"}) {
        enter(hall(40, 14, below));
        player().x = 600;
        player().y = 300;
        player().state = mortjump;
        // Set as if the second jump were used up, so that the check below shows the bounce gives
        // it back.
        player().doublejump = true;
        frames(6);
        hold(down);
        tap(slap);
        EXPECT_GE(frames_until([&] { return player().vsp < -10; }, 30), 0) << below;
        EXPECT_FALSE(player().doublejump);
        EXPECT_FALSE(player().hurted);
    }
}

TEST_F(Chicken, pulls_itself_to_hooks) {
    enter(hall(40, 14, "obj_morthook 700,300"));
    player().x = 640;
    player().y = 300;
    player().state = mortjump;
    tap(slap);
    ASSERT_GE(frames_until_state(morthook, 15), 0);
    ASSERT_GE(frames_until_state(mortjump, 15), 0);
    // He must end exactly at the hook's x, and not merely near it, before he is flung upward.
    EXPECT_EQ(player().x, 700);
    frames(3);
    EXPECT_LT(player().vsp, -10) << "and no release of a key makes it lower";
}

TEST_F(Chicken, is_gone_after_a_hurt_even_if_its_beak_meets_a_hook) {
    enter(hall(40, 14, "obj_spike 600,434\nobj_morthook 600,330"));
    player().x = 540;
    player().state = mort;
    tap(slap);
    ASSERT_GE(frames_until_state(actor_state::hurt, 15), 0);
    // Here -1 is the wanted result: for 30 frames after the hurt he must not get into the hook's
    // state, although the hook hangs right above the spike.
    EXPECT_EQ(frames_until_state(morthook, 30), -1);
}

TEST_F(Chicken, goes_both_ways_alike) {
    for (const Key way : {left, right}) {
        enter(hall(80, 14));
        player().state = mort;
        player().x = 1200;
        // He faces right in both rounds, so going left includes the turn. Exact speeds are
        // compared, 8 against -8 and then 0, so that a rounding error on one side would show.
        player().xscale = 1;
        hold(way);
        frames(40);
        EXPECT_EQ(player().hsp, way == right ? 8 : -8);
        release(way);
        frames(15);
        EXPECT_EQ(player().hsp, 0);
    }
}

TEST_F(Chicken, helps_who_has_one_along_in_the_older_way) {
    enter(hall(40, 14));
    global.mort = true;
    hold(jump);
    frames(30);
    release(jump);
    // Jump was let go before, so this is a new press in the air, and the speed below -10 comes
    // from a second jump.
    tap(jump);
    EXPECT_LT(player().vsp, -10);
    frames(5);
    tap(jump);
    // A further jump would bring the speed below -10 again, while five frames of flight have
    // already slowed the first one.
    EXPECT_GT(player().vsp, -10) << "once a flight";
}

}  // namespace

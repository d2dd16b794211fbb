/*
 * Lets belts carry players, dash pads and meat blocks, and tries the grinder and the burning hay
 * that share these rooms. A belt runs at 3 pixels a frame unless something slows it, and the
 * distances expected below follow from that. The tests place things on a belt, often move the
 * player out of the way, run a number of frames and compare positions.
 */
#include <string>

#include "game/common/global.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/dash_pads.h"
#include "game/level_objects/launchers.h"
#include "game/level_objects/meat_blocks.h"
#include "game/level_objects/rails.h"
#include "runtime/collision.h"
#include "runtime/game.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

struct Belts : Play {
    // Moves the player without touching speed or state.
    static void put(obj_player& player, double x, double y) { player.x = x, player.y = y; }
};

TEST_F(Belts, slow_down_for_the_rest_of_the_run) {
    enter(hall(40, 8,
               "obj_railh2 640,288 scale 10,1 maxmovespeed=1e12\nobj_railswitchslow "
               "320,224\nobj_railswitchslow 400,224\n"
               "obj_railswitchslow 480,224"));
    frames(2);
    auto& rail = *first<obj_railh2>();
    EXPECT_EQ(rail.movespeed, 3) << "nothing could be carried as fast as the file says";
    // A switch takes off 1.5 and stops at 0: 3, 1.5, 0, and the third finds nothing left to take.
    const double x_of_switch[] = {320, 400, 480}, expected[] = {1.5, 0, 0};
    for (int i = 0; i < 3; ++i) {
        put(player(), x_of_switch[i], 242);
        frames(10);
        EXPECT_EQ(rail.movespeed, expected[i]) << "after switch " << i;
    }
    // The new belt starts at 0 instead of 3, so the slowing is remembered outside the room.
    room::restart();
    frames(3);
    EXPECT_EQ(first<obj_railh2>()->movespeed, 0) << "also in the next room";
}

TEST_F(Belts, let_go_of_whoever_they_have_carried_against_a_wall) {
    for (const bool in_box : {false, true}) {
        enter(hall(40, 8, "obj_railh2 320,288 scale 20,1\nobj_solid 960,160 scale 2,4"));
        // The wall begins at 960, so the belt presses him against it within the 40 frames. Then
        // left alone has to get him more than 50 pixels away, against the belt.
        put(player(), 900, 242);
        if (in_box) {
            // State, flag and sprite belong together; he is only in the box with all three.
            player().state = actor_state::boxxedpep;
            player().boxxed = true;
            player().sprite_index = player().spr_boxxedpepidle;
        }
        frames(40);
        const double at_wall = player().x;
        hold(left);
        frames(40);
        release(left);
        EXPECT_LT(player().x, at_wall - 50) << (in_box ? "in a box" : "on foot");
    }
}

TEST_F(Belts, carry_what_their_spawner_lays_on_them_until_it_is_cleared_away) {
    enter(hall(
        40, 8,
        "obj_railh2 320,288 scale 20,1\nobj_conveyorspawner 400,256 objectlist=obj_dashpad delaymax=500\n"
        "obj_conveyordespawner 800,256"));
    put(player(), 1200, 242);
    frames(20);
    ASSERT_TRUE(instance_exists<obj_dashpad>());
    const double from = first<obj_dashpad>()->x;
    frames(60);
    // 60 frames at 3 pixels make 180.
    EXPECT_NEAR(first<obj_dashpad>()->x - from, 180, 12);
    EXPECT_GE(frames_until([] { return !instance_exists<obj_dashpad>(); }, 120), 0);
}

TEST_F(Belts, move_meat_blocks_half_a_pixel_slower_than_they_run) {
    enter(hall(40, 8, "obj_railh2 320,288 scale 20,1\nobj_meatblock 352,224"));
    put(player(), 1200, 242);
    frames(10);
    auto& meat = *first<obj_meatblock>();
    const double from = meat.x;
    frames(40);
    // 3 less half a pixel is 2.5, and 40 frames of that make 100.
    EXPECT_NEAR(meat.x - from, 100, 3);
    // The middle of the block, with his feet just above its upper edge: his mask reaches 45 pixels
    // below y.
    put(player(), meat.x + 32, meat.y - 46);
    frames(3);
    const double stood = player().x - meat.x;
    frames(40);
    EXPECT_NEAR(player().x - meat.x, stood, 3) << "who stands on it rides along";
}

TEST_F(Belts, take_a_whole_stack_of_meat_along) {
    enter(hall(40, 8, "obj_railh2 320,288 scale 20,1\nobj_meatblock 352,224\nobj_meatblock 352,160"));
    frames(60);
    // The block listed first in the room is the lower one. At 2.5 pixels a frame it comes from 352
    // to about 500.
    const Box lower = first<obj_meatblock>()->bbox();
    EXPECT_GT(lower.left, 450);
    // Looks in the strip right above the lower block. If the upper one had been left behind,
    // nothing would be found there.
    const Instance* upper =
        instance_in({lower.left, lower.top - 32, lower.right, lower.top}, kind_of<obj_meatblock>);
    ASSERT_TRUE(upper);
    EXPECT_NEAR(upper->x, lower.left, 6);
}

TEST_F(Belts, grind_three_weenies_and_no_more) {
    enter(hall(40, 12, "obj_meatgrinder 640,256\nobj_railh2 640,416 scale 12,1"));
    // The pause of 120 frames lets the belt carry each block off before the next weenie falls.
    // Five go in, but only three blocks may come out, and none inside another.
    for (int i = 0; i < 5; ++i) {
        instance_create(672, 150, find_kind("obj_weenie"));
        frames(120);
    }
    EXPECT_EQ(instance_number<obj_meatblock>(), 3);
    with<obj_meatblock>([](const obj_meatblock& block) { EXPECT_FALSE(touches<obj_meatblock>(block)); });
}

TEST_F(Belts, hay_burns_from_stack_to_stack_and_throws_off_who_lands_on_it) {
    // The first two stacks touch, being 64 wide, while the third stands apart and has to stay
    // unburnt.
    enter(hall(40, 8, "obj_haystack 640,224 firetimeinf=1\nobj_haystack 704,224\nobj_haystack 900,224"));
    put(player(), 1200, 242);
    frames(60);
    const auto burning = [](double x) {
        const Instance* hay = instance_in({int(x) + 8, 240, int(x) + 16, 250}, kind_of<obj_haystack>);
        return hay->sprite_index == Sprite("spr_haystackburning");
    };
    EXPECT_TRUE(burning(704)) << "caught from its neighbour";
    EXPECT_FALSE(burning(900));
    // Above the middle of the second stack, so he falls onto hay that has only caught fire from
    // its neighbour.
    put(player(), 736, 150);
    EXPECT_GE(frames_until_state(actor_state::fireass, 60), 0);
    hold(right);
    EXPECT_GE(frames_until_state(actor_state::normal, 300), 0) << "and who steers gets away";

    release(right);
    auto& partner = *first<obj_player2>();
    global.coop = true;
    // Both fall onto the same burning stack. The knight isn't hurt by it, and the partner has to
    // be checked on his own.
    player().state = actor_state::knightpep;
    partner.state = actor_state::normal;
    put(player(), 660, 150);
    put(partner, 660, 150);
    EXPECT_GE(frames_until([&] { return partner.state == actor_state::fireass; }, 60), 0)
        << "a knight beside him doesn't shield him";
}

}  // namespace

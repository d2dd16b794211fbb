/*
 * These tests fly the player as a ghost, and later as a thing that he possesses. As a ghost he
 * moves freely in all directions without weight, passes ghost walls, gains speed from pads and
 * turns back at a tombstone. Most tests set the state directly and steer with held keys, then look
 * at position, pose or the flags that must not outlast the state.
 */
#include <cmath>

#include "game/common/global.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/dash_pads.h"
#include "game/level_objects/possessables.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::ghost, actor_state::ghostpossess, actor_state::normal;

namespace {

struct Ghost : Play {};

TEST_F(Ghost, flies_through_its_walls_until_a_tombstone) {
    enter(hall(40, 14, "obj_ghostwall 480,32 scale 2,14\nobj_tombstone 900,434"));
    player().state = ghost;
    player().y = 300;
    hold(right);
    // Half transparent marks that he is inside the wall, which reaches from 480 to 544. Beyond it
    // he must be opaque again.
    ASSERT_GE(frames_until([&] { return player().image_alpha == 0.5; }, 120), 0);
    ASSERT_GE(frames_until([&] { return player().x > 700; }, 120), 0);
    EXPECT_EQ(player().y, 300) << "it has no weight";
    EXPECT_EQ(player().image_alpha, 1);
    hold(down);
    ASSERT_GE(frames_until_state(normal, 200), 0);
    EXPECT_NEAR(player().x, 900, 8);
}

TEST_F(Ghost, who_wakes_up_in_a_ghost_wall_gets_out) {
    enter(hall(40, 14, "obj_ghostwall 480,32 scale 4,14"));
    player().state = ghost;
    player().x = 560;
    // He spends a few frames in the wall as a ghost first, then loses the state there, and must be
    // put out on either side of 480 to 608.
    frames(3);
    player().state = normal;
    frames(3);
    const double x = player().x;
    EXPECT_TRUE(x < 480 || x > 608) << x;
}

TEST_F(Ghost, dashes_with_pads_and_is_harmless_afterwards) {
    enter(hall(80, 14, "obj_ghostdashpad 400,416\nobj_ghostdashpad 500,416\nobj_tombstone 2000,434"));
    player().state = ghost;
    hold(right);
    ASSERT_GE(frames_until([&] { return player().hsp == 10; }, 120), 0);
    EXPECT_TRUE(player().instakillmove);
    hold(up);
    frames(25);
    // Both keys are held now. Were each axis given the full 10, the speed would be about 14.1.
    EXPECT_NEAR(std::hypot(player().hsp, player().vsp), 10, 0.1) << "no faster across corners";
    release(up);
    hold(down);
    ASSERT_GE(frames_until_state(normal, 300), 0);
    frames(2);
    EXPECT_FALSE(player().instakillmove);

    // The second round leaves the state without a tombstone, so the flag has to be cleared on that
    // way out too.
    player().state = ghost;
    player().ghostdash = true;
    frames(2);
    EXPECT_TRUE(player().instakillmove);
    player().state = actor_state::gotoplayer;  // his partner has run on without him
    frames(2);
    EXPECT_FALSE(player().instakillmove);
}

TEST_F(Ghost, looks_the_way_it_dashes) {
    enter(hall(60, 40));
    struct {
        Key way;
        const char* pose;
    } const ways[] = {{left, "spr_player_ghostdashright"},
                      {up, "spr_player_ghostdashup"},
                      {down, "spr_player_ghostdashdown"},
                      {right, "spr_player_ghostdashright"}};
    for (const auto& [way, pose] : ways) {
        player().x = 1000;
        player().y = 600;
        player().state = ghost;
        player().ghostdash = true;
        player().ghostpepper = 1;
        // Speed left over from the way before would still count in the choice of the pose, so each
        // case starts at rest.
        player().hsp = player().vsp = player().movespeed = 0;
        const double facing = way == left ? -1 : way == right ? 1 : double(player().xscale);
        hold(way);
        frames(25);
        EXPECT_EQ(player().sprite_index, find_sprite(pose)) << pose;
        EXPECT_EQ(player().xscale, facing) << pose;
        release(way);
    }

    // The ceiling stops the upward part while both keys stay held. The pose must then settle on
    // one sprite, not change from frame to frame.
    player().y = 78;  // below the ceiling
    hold(up);
    hold(right);
    frames(25);
    const Sprite pose = player().sprite_index;
    for (int frame = 0; frame < 6; ++frame, frames(1)) EXPECT_EQ(player().sprite_index, pose);
}

TEST_F(Ghost, takes_each_pad_once_also_behind_his_partner) {
    enter(hall(40, 14, "obj_ghostdashpad 400,416"));
    global.coop = true;
    auto& second = *first<obj_player2>();
    second.state = ghost;
    second.x = 400;
    second.y = 434;
    frames(5);
    // Five frames on the pad must raise this by one and not by five.
    EXPECT_EQ(second.ghostpepper, 1);
    player().state = ghost;
    player().x = 400;
    player().y = 434;
    frames(5);
    // The partner still stands on the pad and has taken it, which must not use it up for the other
    // player.
    EXPECT_EQ(player().ghostpepper, 1);
}

// Nothing begins that in the game.
TEST_F(Ghost, sits_in_a_thing_that_it_aims_and_throws_at_a_wall) {
    enter(hall(40, 14, "obj_randomobject 300,430\nobj_destroyable 600,430\nobj_forknight 900,434"));
    auto& elite = *first<obj_baddie>();
    elite.elite = true;
    // An elite that has hits left would normally outlast a blow, which makes the last check on it
    // a strict one.
    elite.elitehit = 3;
    auto& thing = static_cast<obj_possessable&>(*first(find_kind("obj_randomobject")));
    // Both sides need the state and a link to each other, since they are joined by hand here.
    player().state = thing.state = ghostpossess;
    player().possessID = thing;
    thing.playerid = player();
    frames(60);
    EXPECT_EQ(state(), ghostpossess);
    // For the first 60 frames he aims, and the thing has to stay where it is.
    EXPECT_NEAR(thing.x, 300, 1);
    ASSERT_GE(frames_until_state(ghost, 120), 0);
    // The hall is 40 cells or 1280 wide, so beyond 1200 he has come to its far wall, past the
    // block at 600 and the knight at 900.
    EXPECT_GT(player().x, 1200);
    EXPECT_TRUE(player().visible);
    EXPECT_EQ(instance_number(find_kind("obj_destroyable")), 0);
    EXPECT_FALSE(instance_exists<obj_baddie>()) << "not even an elite stops it";
    // The thrown thing is replaced, so exactly one is there again afterwards.
    EXPECT_EQ(instance_number(find_kind("obj_randomobject")), 1) << "back in its place";
}

}  // namespace

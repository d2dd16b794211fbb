/*
 * Checks that followers trail the player along the way it has taken, close the line when one of
 * them is destroyed and come through a restart of the room.
 */
#include "game/progression/toppins.h"

#include "game/common/global.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

struct Followers : Play {
    Followers() { enter(hall(40, 9)); }
};

TEST_F(Followers, trail_the_player_ten_frames_behind_and_at_its_back) {
    auto& follower = instance_create<obj_toppinwarrior>(500, 100);
    frames(10);
    EXPECT_EQ(follower.x, 500) << "it waits for a way to follow";
    // While the player stands, the distance to its back grows by 5 pixels a frame and stops at 25.
    for (const double behind : {5, 10, 15, 20, 25, 25}) {
        frames(1);
        EXPECT_EQ(follower.x, player().x - behind);
    }
    hold(right);
    frames(20);
    const double then = player().x;
    frames(10);
    // Where the player was ten frames ago, less the full 25 pixels.
    EXPECT_EQ(follower.x, then - 25);
}

TEST_F(Followers, close_up_when_one_of_them_goes) {
    auto& one = instance_create<obj_chickenfollow>(100, 100);
    auto& two = instance_create<obj_chickenfollow>(100, 100);
    auto& three = instance_create<obj_chickenfollow>(100, 100);
    EXPECT_EQ(three.followid.get(), &two);
    instance_destroy(two);
    EXPECT_EQ(three.followid.get(), &one);
    // Places count from 0, so the third moves up to 1, and it does so without a frame passing.
    EXPECT_EQ(three.pos, 1);
    EXPECT_TRUE(one.followid.names_nobody());
    EXPECT_EQ(global.followerlist.size(), 2u);
}

TEST_F(Followers, come_along_to_the_next_room) {
    auto& follower = instance_create<obj_toppinwarrior>(500, 100);
    frames(40);
    room::restart();
    frames(1);
    // Asserted before the position is read, as the reference was taken before the restart.
    ASSERT_TRUE(follower.alive());
    EXPECT_NEAR(follower.x, player().x, 1);
}

}  // namespace

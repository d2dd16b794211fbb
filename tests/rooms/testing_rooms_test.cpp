// The rooms in which developers try secrets, talk and escapes work as they should: every portal of the first
// opens in its own way.

#include "game/common/global.h"
#include "game/hub/dialog/dialog.h"
#include "game/player/followers.h"
#include "game/progression/escape.h"
#include "game/progression/secret_portals.h"
#include "tests/route.h"

namespace {

struct TestingRooms : Route {
    // A group is open when every portal in it is active, so one of two is not enough. A group
    // without portals counts as open too, as 0 equals 0.
    bool is_open(int group) {
        int open = 0, all = 0;
        with<obj_secretportal>([&](const obj_secretportal& portal) {
            if (portal.trigger != group) return;
            ++all;
            open += portal.active;
        });
        return open == all;
    }
    void press(Key key) {
        go("_");
        tap(key);
        frames(30);
    }
};

TEST_F(TestingRooms, have_a_portal_for_each_way_to_open_one) {
    play_from(Room("rm_testing"));
    frames(5);
    // Group 2 has to be open from the start and the other seven shut, or the later checks would
    // prove nothing.
    for (int group = 0; group < 8; ++group) EXPECT_EQ(is_open(group), group == 2) << group;

    go("R>1060");
    EXPECT_FALSE(is_open(0)) << "only one was touched";
    go("R>1210");
    EXPECT_TRUE(is_open(0));

    go("R>1600 _");
    tap(slap);
    go("R>1780 _");
    EXPECT_FALSE(is_open(4));
    tap(slap);
    frames(40);
    EXPECT_TRUE(is_open(4));

    go("R>2500 _ J15 D_");
    EXPECT_GE(frames_until([&] { return is_open(1); }, 60), 0);

    // The player stands still for both waits: group 3 opens and shuts again through somebody else.
    ASSERT_GE(frames_until([&] { return is_open(3); }, 1500), 0) << "somebody walks over the plate";
    EXPECT_GE(frames_until([&] { return !is_open(3); }, 1500), 0) << "and on";

    go("R>2880 RJ20 R>3230 RJ20 R>3696");
    press(taunt);
    go("R>3888");
    press(taunt);
    // Two taunts are not enough; the third, further on, opens the group.
    EXPECT_FALSE(is_open(5));
    go("R>4080");
    press(taunt);
    EXPECT_TRUE(is_open(5));
    with(find_kind("obj_totem"), [](const Instance& totem) {
        EXPECT_EQ(totem.sprite_index, Sprite("spr_totemcheese_pep")) << "it mimics the player";
    });

    go("R>4650");
    frames(2);
    EXPECT_TRUE(is_open(6));
    go("R>5380");
    EXPECT_FALSE(is_open(7));
    go("R>5520");
    frames(2);
    EXPECT_TRUE(is_open(7));
    // Whoever may have come along must have left by the time group 7 is open.
    EXPECT_EQ(instance_number<obj_followcharacter>(), 0);

    go("R>5760 RJ25 _");
    EXPECT_GE(frames_until([] { return room::current() == Room("rm_testing2"); }, 200), 0);
}

TEST_F(TestingRooms, remember_who_was_brought) {
    play_from(Room("rm_testing"));
    go("R>2880 RJ20 R>3230 RJ20 R>4600 L<4500");  // the alien comes along, its trigger is further on
    ASSERT_TRUE(is_open(6));
    // Leaves the room and comes back, so that group 6 has to be remembered rather than opened
    // again.
    for (const char* next : {"rm_testing3", "rm_testing"}) {
        room::go_to(Room(next));
        frames(5);
    }
    EXPECT_TRUE(is_open(6)) << "there is no second alien";
}

TEST_F(TestingRooms, hold_somebody_with_something_new_to_say) {
    play_from(Room("rm_testing"));
    go("R>490 _");
    // Starts a talk and returns how many times the loop ran, one for each line. With two lines the
    // counter goes from 1 to 3 and gives 2; if nobody answers it stays at 1 and gives 0.
    const auto lines = [this] {
        tap(up);
        int lines = 1;
        for (; instance_exists<obj_dialogcontroller>(); ++lines) {
            frames(200);
            tap(jump);
            frames(2);
        }
        return lines - 1;
    };
    // The first talk has two lines and the next just one, so the second time something else is
    // said.
    EXPECT_EQ(lines(), 2);
    frames(10);
    EXPECT_EQ(lines(), 1);
}

TEST_F(TestingRooms, give_three_and_a_half_minutes_to_escape) {
    play_from(Room("test_2"));
    go("RA>1850");
    frames(20);
    EXPECT_TRUE(global.panic);
    // For 210 seconds, 2520 makes 12 a second, so the margin of 30 amounts to two and a half
    // seconds.
    EXPECT_NEAR(global.fill, 2520, 30);
}

}  // namespace

/*
 * Plays the janitor from the moment he is found until his door has been opened, between two small
 * rooms whose doors lead to each other. Finding him replaces obj_zavozo with obj_zavozofollow and
 * sets global.zavozo; the door then uses the follower up and stays open until scr_playerreset. The
 * tests place players by coordinates, so the positions in the two room maps and those in the tests
 * have to change together.
 */
#include "game/combat/attacks.h"
#include "game/combat/hit_stop.h"
#include "game/common/global.h"
#include "game/effects/effect_objects.h"
#include "game/player/followers.h"
#include "game/player/reset.h"
#include "game/progression/fade.h"
#include "game/progression/sprites.h"
#include "runtime/input.h"
#include "runtime/random.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

constexpr Room here("test_room"), there("test_there");
constexpr double floor_y = 274;  // of a player that stands

struct Janitor : Play {
    Janitor() {
        room::add(read_room("room test_there\nmap\n" +
                            hall(40, 9,
                                 "obj_zavozodoor 640,224 targetRoom=test_room\nobj_doorC 656,288\n"
                                 "A obj_doorA")));
        enter(hall(40, 9,
                   "obj_zavozodoor 320,224 targetRoom=test_there\nobj_doorC 336,288\nobj_zavozo 960,274"));
    }
    void stand(double x) {
        player().x = x;
        player().y = floor_y;
    }
    void find_him() {
        stand(960);
        frames(60);
    }
    // Gives the door 200 frames to change the room. The 60 frames after that run in either case,
    // so that an arrival is over before the next step of a test.
    bool goes_to(Room room) {
        tap(up);
        const bool went = frames_until([&] { return room::current() == room; }, 200) >= 0;
        frames(60);
        return went;
    }
};

TEST_F(Janitor, is_found_whatever_he_wears) {
    for (int seed = 1; seed < 10; ++seed) {
        // The seed has to be set before the restart, which puts a new janitor into the room.
        chance_looks.seed(std::uint64_t(seed));
        scr_playerreset();
        room::restart();
        frames(1);
        find_him();
        EXPECT_TRUE(global.zavozo);
    }
}

TEST_F(Janitor, comes_down_when_the_escape_takes_his_floor_away) {
    // The pillar holds him at 146, which is 128 above the floor, until panic removes it.
    enter(hall(40, 9, "obj_reverseminipillar 928,192 scale 2,1\nobj_zavozo 960,146"));
    const auto& janitor = *first<obj_zavozo>();
    frames(60);
    EXPECT_EQ(janitor.y, 146);
    global.panic = true;
    frames(60);
    EXPECT_EQ(janitor.y, floor_y);
}

TEST_F(Janitor, opens_his_door_once_for_the_whole_run) {
    stand(352);
    tap(up);
    EXPECT_EQ(player().state, actor_state::normal) << "it is locked";

    find_him();
    EXPECT_FALSE(instance_exists<obj_zavozo>());
    ASSERT_TRUE(instance_exists<obj_zavozofollow>());
    stand(352);
    frames(60);
    EXPECT_NEAR(first<obj_zavozofollow>()->x, player().x, 30) << "he comes along";

    tap(up);
    EXPECT_EQ(player().state, actor_state::victory);
    EXPECT_TRUE(instance_exists<obj_zavozoanim>());
    frames(2);
    EXPECT_FALSE(first<obj_zavozofollow>()->visible) << "he is at his door";
    ASSERT_GE(frames_until([] { return room::current() == there; }, 200), 0);
    frames(60);
    EXPECT_EQ(player().state, actor_state::normal);
    EXPECT_FALSE(instance_exists<obj_zavozofollow>());

    ASSERT_TRUE(goes_to(here)) << "the door that one came out of is open";
    EXPECT_FALSE(instance_exists<obj_zavozo>()) << "he has gone home";
    EXPECT_TRUE(goes_to(there)) << "and so is his own";

    // The reset comes before the room is entered, so that the room is set up for a run in which he
    // has not been found: he is back in his place and the door is locked again.
    scr_playerreset();
    room::go_to(here);
    player().journey.targetDoor = "A";
    frames(60);
    EXPECT_TRUE(instance_exists<obj_zavozo>());
    stand(352);
    EXPECT_FALSE(goes_to(there));
}

TEST_F(Janitor, opens_his_door_to_the_second_player_as_well) {
    global.coop = true;
    find_him();
    // The first player waits far from the door, so it can only be the second one who opens it.
    player().x = 1100;
    obj_player2& second = *first<obj_player2>();
    second.x = 352;
    second.y = floor_y;
    second.state = actor_state::normal;
    frames(2);
    for (const Room next : {there, here, there}) {
        // The door is at 320 in the first room and at 640 in the other, so he stands at 352 or at
        // 672, each time 32 to the right of its x.
        second.x = 352 + 320 * (room::current() == there);
        input::press_key('W');
        EXPECT_GE(frames_until([&] { return room::current() == next; }, 200), 0) << next.name();
        input::release_key('W');
        frames(60);
    }
}

TEST_F(Janitor, is_where_a_fall_ends) {
    find_him();
    stand(500);
    player().y = room::height() + 500;
    // Both conditions are needed: grounded may still hold from before the fall, while the height
    // shows that he is back on the floor.
    ASSERT_GE(frames_until([&] { return player().grounded && player().y == floor_y; }, 300), 0);
    EXPECT_EQ(player().x, 960);
}

TEST_F(Janitor, poses_as_long_as_the_player) {
    find_him();
    auto& janitor = *first<obj_zavozofollow>();
    frames(60);
    tap(taunt);
    frames(2);
    EXPECT_EQ(janitor.sprite_index, spr_zavozo_taunt);
    EXPECT_TRUE(janitor.lock);
    ASSERT_GE(frames_until_state(actor_state::normal, 100), 0);
    hold(left);
    frames(40);
    EXPECT_EQ(janitor.sprite_index, spr_zavozo_keywalk);
    EXPECT_EQ(janitor.image_xscale, -1);
}

TEST_F(Janitor, does_not_tremble_like_a_player_who_hits_somebody) {
    find_him();
    const auto& janitor = *first<obj_zavozofollow>();
    hold(left);
    frames(60);
    stop_for_hit(player(), 5);
    // Looks at each frame, because a turn that lasts for one frame would be gone by the end.
    for (int frame = 0; frame < 30; ++frame) {
        frames(1);
        EXPECT_EQ(janitor.image_xscale, -1) << frame;
    }
}

}  // namespace

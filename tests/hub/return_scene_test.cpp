/*
 * Checks the scene that shows, after a level has been beaten, what this has changed elsewhere.
 * Room code registered below calls return_scene with a story flag, a level and a list of stops; it
 * plays when the slot has a rank for the level and the flag isn't set yet. The fixture builds
 * rooms whose pillars stand until that flag is set. The tests write a rank, enter a room, and look
 * at where the scene went, what it broke and where it put players and view afterwards.
 */
#include "game/hub/cutscenes/return_scene.h"

#include <algorithm>
#include <cmath>

#include "game/common/global.h"
#include "game/level_objects/themed_blocks.h"
#include "game/presentation/camera.h"
#include "game/progression/doors.h"
#include "game/progression/save/save_system.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::normal;

namespace {

ROOM(test_home);
ROOM(test_visited);
ROOM(test_lookout);

// Outlives a single test, so the fixture clears it.
std::vector<Room> seen;  // by the scene

// The second stop names a room that doesn't exist. It has to be left out together with its steps,
// or an empty Room would turn up in `seen`.
const room::Code show_what_changed(test_home, [] {
    return_scene("test", "testlevel",
                 {
                     visit(test_visited, 400, 200,
                           {
                               cutscene_wait(10),
                               [] { seen.push_back(room::current()); },
                               break_all<obj_solidpillar>,
                               cutscene_wait(10),
                           }),
                     visit(Room("nobody_has_drawn_it"), 0, 0, {[] { seen.push_back(Room()); }}),
                 });
});

// Stays in the same room and only moves the view.
const room::Code look_at_change(test_lookout, [] {
    return_scene("test", "testlevel", {look_over(800, 160, {cutscene_wait(10)})});
});

struct ReturnScene : Play {
    ReturnScene() {
        seen.clear();
        enter(hall(40, 9, "obj_savesystem 0,0"));
        room::add(read_room("room test_home\nmap\n" +
                            hall(60, 9, "A obj_doorA\nobj_solidpillar 1500,128 until=test")));
        room::add(read_room("room test_lookout\nmap\n" + hall(90, 9, "A obj_doorA")));
        room::add(read_room("room test_visited\nmap\n" +
                            hall(60, 9, "obj_solidpillar 400,128 until=test\nobj_solid 600,224 after=test")));
    }
    // Changes a copy of the slot and writes it back whole, so a story flag stored earlier is kept.
    void finish_level() {
        Ini slot = slot_ini();
        slot.set("Ranks", "testlevel", "d");
        set_slot_ini(slot);
        come_home();
    }
    // The door is named after go_to but before the frames in which the change takes place. If no
    // scene starts, the wait ends at once; if one hangs in the other room, the last check finds
    // him there.
    void come_home() {
        room::go_to(test_home);
        player().journey.targetDoor = "A";
        frames(2);
        player().state = normal;
        frames_until([] { return !scene_plays(); }, 1200);
        EXPECT_EQ(room::current(), test_home);
    }
};

TEST_F(ReturnScene, shows_once_what_a_level_has_changed) {
    come_home();
    EXPECT_EQ(seen.size(), 0) << "nothing has been beaten";

    finish_level();
    EXPECT_EQ(seen, std::vector{test_visited});
    EXPECT_TRUE(story_flag("test"));
    EXPECT_FALSE(instance_exists<obj_solidpillar>()) << "what it changes at home is to be seen at once";
    EXPECT_EQ(player().state, normal);
    EXPECT_TRUE(player().visible);
    EXPECT_FALSE(player().float_);
    EXPECT_TRUE(player().grounded);
    EXPECT_NEAR(player().x, first<DoorMarker>()->x + 16, 1) << "where the scene found the player";

    // The rank is there again, but now the flag is set, so nothing is shown. The pillar in the
    // visited room stays away because of the flag, not because the scene broke it.
    finish_level();
    EXPECT_EQ(seen.size(), 1) << "tomorrow it is known";
    room::go_to(test_visited);
    frames(2);
    EXPECT_FALSE(instance_exists<obj_solidpillar>());
}

TEST_F(ReturnScene, leads_the_view_back_to_two_who_stand_apart) {
    // finish_level would wait until the scene is over, and here the frames in between are what
    // matters.
    Ini slot;
    slot.set("Ranks", "testlevel", "d");
    set_slot_ini(slot);
    global.coop = true;
    room::go_to(test_lookout);
    frames(1);
    // They stand 300 pixels apart before the scene starts, and each has to be found at his own
    // place afterwards.
    with<obj_player>([](obj_player& player) {
        player.x = is_a<obj_player1>(player) ? 1700 : 1400;
        player.y = 242;
        player.state = normal;
    });
    frames(3);
    ASSERT_TRUE(scene_plays());
    double widest_step = 0, before = view().x;
    // Runs once a frame and keeps the widest move of the view between two frames. A view that
    // jumped back from the lookout instead of gliding would exceed 60.
    const auto is_over = [&] {
        widest_step = std::max(widest_step, std::abs(view().x - before));
        before = view().x;
        return !scene_plays();
    };
    ASSERT_GE(frames_until(is_over, 900), 0);
    EXPECT_LT(widest_step, 60);
    EXPECT_NEAR(player().x, 1700, 1);
    EXPECT_NEAR(first<obj_player2>()->x, 1400, 1);
}

}  // namespace

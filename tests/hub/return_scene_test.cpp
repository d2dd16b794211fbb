#include "game/hub/cutscenes/return_scene.h"

#include "game/level_objects/themed_blocks.h"
#include "game/progression/doors.h"
#include "game/progression/save/save_system.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::normal;

namespace {

ROOM(test_home);
ROOM(test_visited);

std::vector<Room> seen;  // by the scene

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

struct ReturnScene : Play {
    ReturnScene() {
        seen.clear();
        enter(hall(40, 9, "obj_savesystem 0,0"));
        room::add(read_room("room test_home\nmap\n" + hall(60, 9, "A obj_doorA")));
        room::add(read_room("room test_visited\nmap\n" +
                            hall(60, 9, "obj_solidpillar 400,128 until=test\nobj_solid 600,224 after=test")));
    }
    void finish_level() {
        Ini slot = slot_ini();
        slot.set("Ranks", "testlevel", "d");
        set_slot_ini(slot);
        come_home();
    }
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
    EXPECT_EQ(player().state, normal);
    EXPECT_TRUE(player().visible);
    EXPECT_FALSE(player().float_);
    EXPECT_TRUE(player().grounded);
    EXPECT_NEAR(player().x, first<DoorMarker>()->x + 16, 1) << "where the scene found the player";

    finish_level();
    EXPECT_EQ(seen.size(), 1) << "tomorrow it is known";
    room::go_to(test_visited);
    frames(2);
    EXPECT_FALSE(instance_exists<obj_solidpillar>());
}

}  // namespace

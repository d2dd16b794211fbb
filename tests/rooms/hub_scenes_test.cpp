#include "game/common/global.h"
#include "game/common/utilities.h"
#include "game/hub/cutscenes/scene.h"
#include "game/hub/dialog/dialog.h"
#include "game/player/coop.h"
#include "game/progression/doors.h"
#include "game/progression/save/save_system.h"
#include "runtime/data_folder.h"
#include "tests/play.h"

using actor_state::normal;

namespace {

struct Change {
    const char *room, *level, *flag;
};
constexpr Change changes[] = {
    {"hub_entrancelobby", "entrance", "entrance"},
    {"hub_medievallobby", "medieval", "medieval"},
    {"hub_medievallobby", "chateau", "chateau"},
    {"hub_ruinlobby", "ruin", "ruin"},
    {"hub_dungeonlobby", "dungeon", "dungeon"},
    {"hub_plains", "mansion", "mansion"},
    {"hub_island", "forest", "forest"},
    {"hub_island", "beach", "beach"},
    {"hub_wasteland", "desert", "desert"},
    {"hub_farmland", "space", "space"},
    {"hub_farmland", "farm", "farm"},
    {"hub_hole", "graveyard", "graveyard"},
    {"hub_warpath", "war", "war"},
    {"hub_pizzaboypizzpizza", "kidsparty", "kidsparty"},
    {"hub_pub", "ufo", "pinball"},
    {"hub_golf", "minigolf", "golf"},
    {"hub_vodiruvuhall", "street", "street"},
    {"hub_industrialhall", "factory", "factory"},
    {"hub_sewer", "sewer", "sewer"},
    {"hub_freezerlobby", "freezer", "freezer"},
};

// No scene hangs, and all of them give the players back where they took them.
TEST_F(Play, every_beaten_level_changes_the_hub_once_and_keeps_nobody) {
    room::load_folder(data_folder() + "/rooms");
    enter("####\n#A #\n####\nthings\nobj_savesystem 0,0");
    for (const bool two : {false, true})
        for (const Change& change : changes) {
            SCOPED_TRACE(concat(change.flag, two ? " for two" : ""));
            global.coop = two;
            Ini slot;
            slot.set("Ranks", change.level, "d");
            set_slot_ini(slot);
            player().state = normal;
            player().targetDoor = "";
            room::go_to(Room(change.room));
            frames(2);
            const auto* door = first<obj_door>();
            with_players([&](obj_player& player) {
                player.x = door->x + 100;
                player.y = door->y + 50;
                player.state = normal;
                player.visible = true;
            });
            ASSERT_GE(frames_until([&] { return player().grounded; }, 30), 0);
            const Point stood{player().x, player().y};
            bool talked = false;
            const auto is_over = [&] {
                talked |= instance_exists<obj_dialogcontroller>();
                return !scene_plays();
            };
            ASSERT_GE(frames_until(is_over, 2400), 0) << "it hangs";
            EXPECT_FALSE(talked) << "somebody interrupts it";
            frames(2);
            EXPECT_EQ(room::current(), Room(change.room));
            EXPECT_TRUE(story_flag(change.flag));
            with_players([&](const obj_player& player) {
                if (player.state == actor_state::gotoplayer) return;  // it rides along with player 1
                EXPECT_EQ(player.state, normal);
                EXPECT_TRUE(player.visible);
                EXPECT_FALSE(player.float_);
                EXPECT_NEAR(player.x, stood.x, 1);
                EXPECT_NEAR(player.y, stood.y, 1);
            });
            room::restart();
            frames(5);
            EXPECT_FALSE(scene_plays()) << "it plays a second time";
        }
}

}  // namespace

/*
 * Plays the scenes by which the hub answers a beaten level, and watches the view on the pinball
 * machine. For each row of a table, with one player and with two, the first test writes a rank
 * into the slot, enters the hub room and samples the scene until it is over; then it compares
 * flag, place and state with what it noted before. Entering the room again must bring no scene.
 * The second test stands apart and follows the camera's height from frame to frame.
 */
#include <algorithm>
#include <cmath>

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

// The level is the key of the rank that is written, the flag what the story must hold afterwards.
// They mostly agree, but ufo is answered by pinball and minigolf by golf.
struct Change {
    const char *room, *level, *flag;
    // Null where no object is looked for; shown then starts out true.
    const char* shows = nullptr;
};
constexpr Change changes[] = {
    {"hub_entrancelobby", "entrance", "entrance", "obj_solidpillar"},
    {"hub_medievallobby", "medieval", "medieval", "obj_knightplatform"},
    {"hub_medievallobby", "chateau", "chateau", "obj_ghostsoldierNPC"},
    {"hub_ruinlobby", "ruin", "ruin", "obj_bombsellerNPC"},
    {"hub_dungeonlobby", "dungeon", "dungeon", "obj_lavapot"},
    {"hub_plains", "mansion", "mansion"},
    {"hub_island", "forest", "forest", "obj_rozudev"},
    {"hub_island", "beach", "beach", "obj_actor"},
    {"hub_wasteland", "desert", "desert", "obj_solidpillar"},
    {"hub_farmland", "space", "space", "obj_cheeseboat"},
    {"hub_farmland", "farm", "farm", "obj_mort_inline"},
    {"hub_hole", "graveyard", "graveyard"},
    {"hub_warpath", "war", "war", "obj_canonexplosion"},
    {"hub_pizzaboypizzpizza", "kidsparty", "kidsparty", "obj_actor"},
    {"hub_pub", "ufo", "pinball"},
    {"hub_golf", "minigolf", "golf"},
    {"hub_vodiruvuhall", "street", "street"},
    {"hub_industrialhall", "factory", "factory", "obj_laundrymachine"},
    {"hub_sewer", "sewer", "sewer", "obj_hubwater"},
    {"hub_freezerlobby", "freezer", "freezer", "obj_freezerblock"},
};

// No scene hangs, and all of them give the players back where they took them.
TEST_F(Play, every_beaten_level_changes_the_hub_once_and_keeps_nobody) {
    room::load_folder(data_folder());
    enter("####\n#A #\n####\nthings\nobj_savesystem 0,0");
    for (const bool two : {false, true})
        for (const Change& change : changes) {
            SCOPED_TRACE(concat(change.flag, two ? " for two" : ""));
            global.coop = two;
            global.saveroom.clear();  // of what has been broken
            // Built afresh for each row, so it holds a single rank: chateau is tried in
            // hub_medievallobby without medieval in the Ini.
            Ini slot;
            slot.set("Ranks", change.level, "d");
            set_slot_ini(slot);
            player().state = normal;
            player().journey.targetDoor = "";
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
            // Taken only once player 1 has landed, since the fall changes y. Both players were put
            // on the same spot, so one point serves for both.
            const Point stood{player().x, player().y};
            bool talked = false, shown = !change.shows;
            // Looks on while the scene plays, as dialogue and object may be gone by its end; both
            // flags stay true once set. The object counts only in the camera's view with player 1
            // hidden. Should no scene start, the wait ends at once, and the story flag below gives
            // it away.
            const auto is_over = [&] {
                if (!shown)
                    if (const Instance* thing = first(find_kind(change.shows)))
                        shown = bbox_in_camera(*thing, view()) && !player().visible;
                talked |= instance_exists<obj_dialogcontroller>();
                return !scene_plays();
            };
            ASSERT_GE(frames_until(is_over, 2400), 0) << "it hangs";
            EXPECT_FALSE(talked) << "somebody interrupts it";
            EXPECT_TRUE(shown) << "nobody has seen " << change.shows;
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
                if (!change.shows) return;
                EXPECT_NEAR(player.journey.roomstartx, stood.x, 1)
                    << "the room has begun with them elsewhere";
            });
            // The rank still stands in the slot, so this entry differs from the first by the flag
            // that is now set.
            room::restart();
            frames(5);
            EXPECT_FALSE(scene_plays()) << "it plays a second time";
        }
}

TEST_F(Play, the_pinball_machine_takes_players_up_without_a_leap_of_the_view) {
    const Room hall("hub_superpinball2");
    play_from(hall);
    double widest_step = 0, before = view().y;
    // Leaving the room is checked first, so that the view's jump into the next room isn't
    // measured. Heights of 500, 480 and 430 would give steps of 20 and 50, and the wider one
    // breaks the limit of 40.
    const auto is_out = [&] {
        if (room::current() != hall) return true;
        widest_step = std::max(widest_step, std::abs(view().y - before));
        before = view().y;
        return false;
    };
    ASSERT_GE(frames_until(is_out, 900), 0);
    EXPECT_LT(widest_step, 40);
}

}  // namespace

/*
 * Reads rooms from text and compares the resulting plans: things with their places and scales,
 * notes, layers and wall tiles. Most tests pass a literal to read_room, while two drive WallLayer
 * directly, one covering call at a time. Faulty input must be reported on stderr with file name
 * and line and leave the rest of the room readable. The last test checks that reading on another
 * thread gives the same plan.
 */
#include <gtest/gtest.h>

#include <algorithm>
#include <sstream>
#include <thread>

#include "runtime/data_folder.h"
#include "runtime/room.h"
#include "runtime/room_aside.h"
#include "runtime/wall_tiles.h"

namespace {

struct test_crate : Instance {
    OBJECT(test_crate, Instance)
};

// Turns each thing into one line, in the order of the plan, so that comparing the lists also
// checks the order.
std::vector<std::string> placed(const RoomPlan& room) {
    std::vector<std::string> lines;
    for (const PlacedThing& thing : room.things) {
        std::ostringstream line;
        line << thing.kind->name << ' ' << thing.x << ',' << thing.y << ' ' << thing.xscale << ','
             << thing.yscale;
        for (const auto& [name, value] : thing.settings) line << ' ' << name << '=' << value;
        lines.push_back(line.str());
    }
    return lines;
}

using Lines = std::vector<std::string>;

}  // namespace

TEST(ReadRoom, places_what_is_drawn) {
    // The text starts with a byte order mark and has Windows line ends, neither of which may end
    // up in a name or a square. The room's own name wins over that of the path.
    const RoomPlan room = read_room(
        "\xef\xbb\xbfroom entrance_1\r\n"
        "# a remark\r\n"
        "banner WELCOME TO #1\r\n"
        "music mu_entrance\r\n"
        "map\r\n"
        "####  ##\r\n"
        "# é  c #\r\n"
        "#  BB###\r\n"
        "#  BB\r\n"
        "\r\n"
        "things\r\n"
        "# another remark\r\n"
        "é test_crate 0,-64 scale -1,1 elite text=\"two words\"\r\n"
        "c test_crate\r\n"
        "B test_crate 2x2\r\n"
        "test_crate 300.5,-7 scale 2 content=test_crate\r\n",
        "rooms/other.room");
    EXPECT_EQ(room.name, "entrance_1");
    EXPECT_EQ(room.banner, "WELCOME TO #1");
    EXPECT_EQ(room.width, 8 * 32);
    EXPECT_EQ(room.height, 4 * 32);
    ASSERT_EQ(room.notes.size(), 1u);
    EXPECT_EQ(room.notes[0].second, "mu_entrance");
    // Walls are joined into blocks: the left edge below the first row becomes one solid of 1 by 3.
    // The é takes two bytes but one column, so the c after it stands at 5 × 32 = 160. The crate at
    // the é is moved by its 0,-64 from y 32 to -32, and a bare "elite" reads as 1.
    EXPECT_EQ(placed(room), (Lines{"obj_solid 0,0 4,1", "obj_solid 192,0 2,1", "obj_solid 0,32 1,3",
                                   "test_crate 64,-32 -1,1 elite=1 text=two words", "test_crate 160,32 1,1",
                                   "obj_solid 224,32 1,2", "test_crate 96,64 1,1", "obj_solid 160,64 2,1",
                                   "test_crate 300.5,-7 2,2 content=test_crate"}));
}

TEST(ReadRoom, draws_slopes_with_letters) {
    const RoomPlan room = read_room(
        "map\n"
        " /\\ \n"
        "_/\\_\n"
        "\\__/\n");
    // A falling slope is a mirrored one and is placed by its right edge: the one in column 2 gets
    // x 96 and scale -1. A "_" beside a slope stretches it to two squares.
    EXPECT_EQ(placed(room), (Lines{"obj_slope 32,0 1,1", "obj_slope 96,0 -1,1", "obj_slope 0,32 2,1",
                                   "obj_slope 128,32 -2,1", "obj_slope 64,64 -2,1", "obj_slope 64,64 2,1"}));
}

TEST(ReadRoom, lays_tiles_by_their_neighbours) {
    set_sprite_facts({"spr_other_tiles", 65, 32, 32, 0, 0, {}});
    const RoomPlan room = read_room(
        "walls spr_other_tiles\n"
        "map\n"
        "           \n"
        " ### _/\\ ==\n"
        " ######### \n"
        " # ### ### \n"
        " ######### \n");
    ASSERT_EQ(room.layers.size(), 1u);
    // Tiles are listed row by row, 11 to a row as in the map, with -1 for an empty square. The
    // same # gets different tiles: 0 in the middle of a block with walls all round, 40 where it
    // stands alone between the walls above and below.
    const Layer& layer = room.layers[0];
    EXPECT_EQ(layer.name, "Tiles_1");
    EXPECT_EQ(layer.tile_set.name(), "spr_other_tiles");
    // clang-format off
    const std::vector<int> expected = {
        -1, -1, -1, -1, -1, -1, -1, -1, -1, -1, -1,
        -1, 38, 16, 24, -1, 49, 50, 48, -1, 54, 53,  // the platform goes on into the room's edge
        -1, 36, 26,  5, 16, 10, 26,  5, 16, 24, -1,
        -1, 40, -1, 34,  0, 20, -1, 34,  0, 20, -1,
        -1, 35, 16,  8,  0,  1, 16,  8,  0, 20, -1,  // and so does the wall below
    };
    // clang-format on
    EXPECT_EQ(layer.tiles, expected);
}

TEST(ReadRoom, ladders_reach_up_to_the_plank_at_their_top) {
    for (const bool plank_first : {false, true}) {
        WallLayer walls(96, 96, {});
        const PlacedThing plank{find_kind("obj_platform"), 32, 32, 1, 1, {}},
            ladder{find_kind("obj_ladder"), 32, 32, 1, 2, {}};
        // The result must not depend on which comes first. A square holds one tile, so the plank
        // keeps 56 at index 4, and the ladder's top is laid there as a picture; its lower half is
        // tile 57 at index 7.
        walls.cover(plank_first ? plank : ladder, 32, 32);
        walls.cover(plank_first ? ladder : plank, 32, 32);
        const Layer layer = walls.layer();
        EXPECT_EQ(layer.tiles, (std::vector<int>{-1, -1, -1, -1, 56, -1, -1, 57, -1}));
        ASSERT_EQ(layer.pictures.size(), 1u);
        EXPECT_EQ(layer.pictures[0].image_index, 57);
        EXPECT_EQ(layer.pictures[0].y, 32);
    }
}

TEST(ReadRoom, hides_secrets_behind_tiles_and_leaves_others_alone) {
    const Kind solid = find_kind("obj_solid");
    static KindInfo secret("obj_secret_of_this_test", solid, nullptr, nullptr);
    // Taking over the number of obj_solid makes this handmade kind count as a solid, so it is
    // tiled as a wall like its parent.
    secret.number = secret.last = solid->number;  // too late for the registry
    WallLayer walls(96, 96, {});
    EXPECT_TRUE(walls.cover({find_kind("test_crate"), 0, 0, 1, 1, {}}, 64, 64));
    EXPECT_TRUE(walls.empty());
    EXPECT_TRUE(walls.cover({&secret, 32, 32, 1, 1, {}}, 64, 64));
    EXPECT_EQ(walls.layer().tiles, (std::vector<int>{-1, -1, -1, -1, 38, 16, -1, 34, 0}));
}

TEST(ReadRoom, reads_layers) {
    set_sprite_facts({"spr_hills", 1, 960, 540, 0, 0, {}});
    const RoomPlan room = read_room(
        "size 960x540\n"
        "color #102030\n"
        "background Backgrounds_1 depth=500 sprite=spr_hills tiled_across hspeed=-0.5\n"
        "pictures Assets_BG depth=201 hidden\n"
        "spr_hills 320,96 scale -1,1 angle=90 color=#ff0000\n"
        "end\n"
        "tiles Tiles_2 depth=98\n"
        ". 5\n"
        "7\n"
        "end\n"
        "map\n"
        "##\n");
    // The size line wins over the map, which is only two squares wide.
    EXPECT_EQ(room.width, 960);
    EXPECT_EQ(room.color, rgb(16, 32, 48));
    ASSERT_EQ(room.layers.size(), 3u) << "a room with tiles of its own gets no others";
    EXPECT_TRUE(room.layers[0].tiled_across);
    EXPECT_EQ(room.layers[0].hspeed, -0.5);
    EXPECT_EQ(room.layers[0].sprite.name(), "spr_hills");
    EXPECT_FALSE(room.layers[1].visible);
    ASSERT_EQ(room.layers[1].pictures.size(), 1u);
    EXPECT_EQ(room.layers[1].pictures[0].xscale, -1);
    EXPECT_EQ(room.layers[1].pictures[0].blend, c_red);
    // A dot is an empty square, and the short second row is filled up with -1 to the two columns
    // of the longest.
    EXPECT_EQ(room.layers[2].tiles, (std::vector<int>{-1, 5, 7, -1}));
    EXPECT_EQ(room.layers[2].columns, 2);
}

TEST(ReadRoom, complains_with_the_line_and_reads_the_rest) {
    testing::internal::CaptureStderr();
    const RoomPlan room = read_room(
        "size big\n"
        "color red\n"
        "background sky sprite=spr_nobody depth=x\n"
        "map\n"
        "?c_#\n"
        " BB \n"
        "things\n"
        "c test_crate scale big !\n"
        "c obj_solid\n"
        "B test_crate 2x2\n"
        "x obj_nobody\n"
        "obj_slope 0,0 scale 1,3\n"
        "z\n"
        "c test_crate name=\"open\n"
        "test_crate 9,9 999999999x999999999\n",
        "a.room");
    const std::string log = testing::internal::GetCapturedStderr();
    for (const char* place :
         {":1:", ":2:", ":3:", ":5:", ":6:", ":8:", ":9:", ":11:", ":12:", ":13:", ":14:", ":15:"})
        EXPECT_NE(log.find("a.room" + std::string(place)), std::string::npos) << place << '\n' << log;
    // A faulty part falls back or is dropped while the rest stays: the crate with "scale big"
    // keeps scale 1, and the second meaning of c is refused. The 2x2 sign finds only one row of B
    // but still places its crate, and the slope of 1 by 3 is reported yet kept.
    EXPECT_EQ(placed(room), (Lines{"test_crate 32,0 1,1", "obj_solid 96,0 1,1", "test_crate 32,32 1,1",
                                   "obj_slope 0,0 1,3", "test_crate 9,9 1,1"}));
}

TEST(ReadRoom, a_slip_of_the_finger_takes_no_memory) {
    testing::internal::CaptureStderr();
    const RoomPlan room = read_room("map\n" + std::string(50'000, '#') +
                                        "\n"
                                        "##\n"
                                        "things\n"
                                        "obj_solid 0,5 scale 1e18\n"
                                        "obj_solid 1e18,5\n"
                                        "obj_solid -60000,5 scale 2000\n",
                                    "a.room");
    const std::string log = testing::internal::GetCapturedStderr();
    for (const char* place : {"a.room:2:", "a.room:5:", "a.room:6:"})
        EXPECT_NE(log.find(place), std::string::npos) << place << '\n' << log;
    EXPECT_EQ(room.width, 64);
    // The overlong row is dropped but still counts as a row, so the "##" below stands at y 32. A
    // scale of 1e18 becomes 1 and a position of 1e18 becomes 0,0. The last wall is kept whole: it
    // spans x -60000 to 4000 and so crosses the room.
    EXPECT_EQ(placed(room), (Lines{"obj_solid 0,32 2,1", "obj_solid 0,5 1,1", "obj_solid 0,0 1,1",
                                   "obj_solid -60000,5 2000,2000"}));
    ASSERT_EQ(room.layers.size(), 1u);
    EXPECT_LE(room.layers[0].pictures.size(), 10u) << "walls are laid only where the room is";
}

TEST(ReadRoom, another_thread_reads_the_same) {
    room::load_folder(data_folder());
    const Room last = room::all().back();
    while (!read_room_aside(last)) std::this_thread::yield();
    // This has to be a copy, because the room is loaded again on this thread before the two are
    // compared.
    const RoomPlan aside = *room::plan_of(last);
    room::load(room::file(last));
    const RoomPlan& here = *room::plan_of(last);
    EXPECT_EQ(aside.name, here.name);
    // Without this check, two empty plans would pass as equal.
    EXPECT_GT(aside.things.size(), 0u);
    EXPECT_EQ(aside.things.size(), here.things.size());
    EXPECT_EQ(aside.layers.back().tiles, here.layers.back().tiles);
}

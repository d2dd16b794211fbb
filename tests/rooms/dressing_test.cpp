// Rooms that dress themselves: what a runner sees behind him, wherever he is

#include "game/common/looks.h"
#include "game/progression/hidden.h"
#include "game/stand_ins/art/art.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

// Side of one map character in room coordinates: row 10 begins at y 320, column 51 at x 1632.
constexpr int cell = 32;

// Rooms are written as text here. A row is two characters wider than the number given, because
// air() and wall() both add the side walls. rows() ends each row with a newline and wall() does
// not, so a lone wall() needs one after it.
struct Dressing : Play {
    // The map argument runs to the end of the text, so it also carries the things section, which
    // must start on its own line. Passing through a plain hall first means the dressed room is
    // entered by a change of room.
    void visit(const std::string& notes, const std::string& map) {
        room::add(read_room("room test_dressed\n" + notes + "\nmap\n" + map));
        enter(hall(10, 9));
        room::go_to(Room("test_dressed"));
        frames(2);
    }
    static std::string rows(int count, const std::string& row) {
        std::string all;
        for (int i = 0; i < count; ++i) all += row + "\n";
        return all;
    }
    static std::string air(int wide) { return "#" + std::string(std::size_t(wide), ' ') + "#"; }
    static std::string wall(int wide) { return std::string(std::size_t(wide) + 2, '#'); }
};

TEST_F(Dressing, the_distance_stands_on_every_floor) {
    const std::string lower = "#" + std::string(40, ' ') + std::string(20, '#') + "#";
    visit("look medievalhall", wall(60) + "\n" + rows(9, air(60)) +
                                   rows(3, "#" + std::string(50, '#') + std::string(10, ' ') + "#") +
                                   rows(9, air(60)) + rows(2, lower) + wall(60) +
                                   "\nthings\nobj_doorA 64,256\n");
    // Row 10 is the top of the upper floor. The lower floor lies at row 22 on the right and row 24
    // on the left, so a distance may end up to two rows further down: for 22, anywhere from 704 to
    // 768. It must also begin above 544, more than five rows over the floor.
    for (const int floor : {10, 22}) {
        bool stands = false;
        for (const Layer& layer : room::layers())
            stands |= layer.name == "Backgrounds_1" && layer.shown_to >= floor * cell &&
                      layer.shown_to <= (floor + 2) * cell && layer.shown_from < (floor - 5) * cell;
        EXPECT_TRUE(stands) << "in row " << floor;
    }
}

TEST_F(Dressing, no_sky_is_seen_below_the_ground) {
    // The cave fills columns 20 to 31 of rows 13 to 16 and has earth above it. The pit fills
    // columns 40 to 47 of rows 10 to 12 and is open at the top, yet needs a back as well.
    const std::string cave = std::string(20, '#') + std::string(12, ' ') + std::string(30, '#');
    const std::string pit = std::string(40, '#') + std::string(8, ' ') + std::string(14, '#');
    visit("look medieval", wall(60) + "\n" + rows(9, air(60)) + rows(3, pit) + rows(4, cave) +
                               rows(8, wall(60)) + "things\nobj_doorA 64,256\n");
    const Layer& back = *room::layer("Tiles_Back");
    // Tiles are stored row by row, and a negative number means that the square is empty.
    const auto has_back = [&](int x, int y) { return back.tiles[std::size_t(y * back.columns + x)] >= 0; };
    EXPECT_TRUE(has_back(24, 14)) << "in a cave";
    EXPECT_TRUE(has_back(44, 11)) << "in a pit";
    EXPECT_FALSE(has_back(24, 9)) << "above the ground";
    EXPECT_FALSE(room::layer("Assets_Buried")->pictures.empty());
}

TEST_F(Dressing, decorations_keep_their_places_and_leave_doors_alone) {
    const std::string map = wall(90) + "\n" + rows(8, air(90)) +
                            rows(3, "#" + std::string(50, '#') + std::string(40, ' ') + "#") + wall(90) +
                            "\nthings\nobj_doorA 64,192\nobj_door 640,192 targetRoom=tower_1\n"
                            "obj_notice 1100,288 text=\"PLEASE WALK\"\n";
    std::vector<std::pair<double, double>> before;
    for (int visits = 0; visits < 2; ++visits) {
        if (visits == 0) {
            visit("look ruinhall", map);
        } else {  // by somebody who left the last room right where something stands in this one
            player().x = before.front().first;
            player().y = before.front().second;
            room::restart();
            frames(2);
        }
        std::vector<std::pair<double, double>> places;
        for (const Layer::Picture& picture : room::layer("Assets_Decorations")->pictures) {
            places.emplace_back(picture.x, picture.y);
            // The door is placed at 640 and the distance is taken from 690, which keeps 600 to 780
            // free. The sign likewise keeps 990 to 1210 free, and the edge after column 50 keeps
            // 1584 to 1680.
            EXPECT_GT(std::abs(picture.x - 690), 90) << "before the door";
            EXPECT_GT(std::abs(picture.x - 1100), 110) << "behind a sign";
            EXPECT_GT(std::abs(picture.x - 51 * cell), 48) << "over the edge";
        }
        EXPECT_GT(places.size(), 3u);
        if (visits == 0) before = places;
        // The first visit compares the list with itself; the second demands the same coordinates
        // in the same order.
        EXPECT_EQ(places, before);
    }
}

TEST_F(Dressing, a_letter_hides_a_cave_behind_the_walls_around_it) {
    visit("look medieval", wall(30) + "\n" + rows(5, air(30)) +
                               rows(2, "#" + std::string(15, ' ') + "CCCCCC##########") +
                               rows(2, "#" + std::string(15, ' ') + "###CCCCC########") + rows(2, wall(30)) +
                               "things\nobj_doorA 64,192\nC obj_secrettile joined\n");
    // The cave is not a rectangle, so several covers have to act as one. This also keeps hidden()
    // from being true merely because there are no covers.
    ASSERT_GT(instance_number<obj_secrettile>(), 1);
    const auto hidden = [] {
        bool all = true;
        with<obj_secrettile>([&](const obj_secrettile& cover) { all &= cover.alpha == 1; });
        return all;
    };
    EXPECT_TRUE(hidden());
    // Column 18 lies under the upper covers only, as the lower ones begin at column 19, yet all of
    // them must fade.
    player().x = 18 * cell;
    frames(25);
    with<obj_secrettile>([](const obj_secrettile& cover) { EXPECT_EQ(cover.alpha, 0) << "all of it opens"; });
    player().x = 4 * cell;
    frames(25);
    EXPECT_TRUE(hidden());
}

TEST_F(Dressing, a_room_without_walls_has_a_distance) {
    for (const std::string look : {"medieval", "medievalhall", "medievalcellar"}) {
        room::add(
            read_room("room test_dressed\nsize 960x540\nlook " + look + "\nthings\nobj_doorA 64,256\n"));
        enter(hall(10, 9));
        room::go_to(Room("test_dressed"));
        frames(2);
        EXPECT_TRUE(room::layer("Backgrounds_1")) << look;
    }
}

// Whoever mistypes a shape would get somebody else's distance.
TEST_F(Dressing, somebody_can_paint_every_word_of_every_look) {
    testing::internal::CaptureStderr();
    // Each frame of the gate backgrounds and buried things is painted, but just the first of the
    // tiles. The else belongs to the prefix test, not to the loop.
    for (Sprite sprite : all_sprites())
        if (const std::string_view name = sprite.name();
            name.starts_with("spr_gatebg_") || name.starts_with("spr_buried_"))
            for (int frame = 0; frame < frame_count(sprite); ++frame) paint_sprite(facts(sprite), frame);
        else if (name.starts_with("spr_tiles_"))
            paint_sprite(facts(sprite), 0);
    EXPECT_EQ(testing::internal::GetCapturedStderr().find("nobody can paint"), std::string::npos);
}

}  // namespace

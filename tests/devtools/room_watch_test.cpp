/*
 * Checks that a room file saved again while its room is being played replaces the running room. A
 * small room goes to a temporary file, is loaded and entered, and the player walks off. The second
 * save adds one object, which must appear while the player is back at the entrance.
 */
#include "game/devtools/room_watch.h"

#include <unistd.h>

#include <fstream>

#include "game/level_objects/blocks.h"
#include "tests/play.h"

namespace {

TEST_F(Play, a_saved_room_shows_at_once_and_its_players_come_in_again) {
    // Another checkout may run its tests at the same time.
    const std::string name = "test_watched_" + std::to_string(getpid());
    const std::string file = (std::filesystem::temp_directory_path() / (name + ".room")).string();
    const auto save = [&](const char* what, int seconds) {
        std::ofstream(file) << "map\n"
                            << what << R"(
########
things
A obj_doorA 0,-64
d obj_destructibles)";
        // As if some time had passed since the last save
        std::filesystem::last_write_time(
            file, std::filesystem::file_time_type::clock::now() + std::chrono::seconds(seconds));
    };
    save("        \n        \n A      ", 0);
    play_from();
    room::load(file);
    room::go_to(Room(name));
    instance_create<obj_roomwatch>(0, 0);
    frames(40);
    const double arrived = player().x;
    hold(right);
    frames(30);
    release(right);
    EXPECT_GT(player().x, arrived);
    EXPECT_EQ(first<obj_destructibles>(), nullptr);

    // The stamp lies five seconds ahead, so it is later than the first save's however quickly the
    // frames between them ran.
    save("        \n        \n A    d ", 5);
    frames(40);
    EXPECT_NE(first<obj_destructibles>(), nullptr);
    EXPECT_EQ(player().x, arrived);
    EXPECT_EQ(player().state, actor_state::normal);
    // The checks above are EXPECTs, which carry on after a failure, so a failed one still gets
    // here.
    std::filesystem::remove(file);
}

}  // namespace

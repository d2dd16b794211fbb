/*
 * Checks that progress survives from one game to the next: values go into the text of the current
 * slot, gamesave_async_save brings that text to a file, and a restarted game loads it again.
 * obj_savesystem works over several frames, so the fixture's settle finishes the file work and
 * steps frames until it is idle. Tests damage or block the files, ask for several things at once
 * or end the game in between, and the last one kills a whole process again and again while it
 * saves.
 */
#include "game/progression/save/save_system.h"

#include <sys/mman.h>
#include <sys/wait.h>
#include <unistd.h>

#include <atomic>
#include <csignal>
#include <filesystem>
#include <fstream>

#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/enemies/framework/baddie.h"
#include "game/progression/achievements.h"
#include "runtime/files.h"
#include "runtime/game.h"
#include "runtime/input.h"
#include "runtime/random.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

namespace fs = std::filesystem;

struct Saving : Play {
    Saving() { start_game(); }

    // Both objects are created anew here because nothing in the hall brings them, neither at first
    // nor after game::end.
    void start_game() {
        enter(hall(20, 9));
        instance_create<obj_achievementtracker>(0, 0);
        instance_create<obj_savesystem>(0, 0);
    }
    // There is no save before the end, so what changed since the last one survives only if
    // game::end writes it.
    void come_back_tomorrow() {
        game::end();
        start_game();
        load(1);
    }
    void load(int slot) {
        global.currentsavefile = slot;
        gamesave_async_load();
        settle();
    }
    void save() {
        gamesave_async_save();
        settle();
    }
    void settle() {
        // A frame runs before the state is looked at, so that a request just made can be taken up
        // before idle counts as finished.
        do {
            files::finish_all();
            frames(1);
        } while (keeper().state != obj_savesystem::idle);
    }
    obj_savesystem& keeper() { return *first<obj_savesystem>(); }

    static void earn(double points) { quick_ini_write_real("Highscore", "entrance", points); }
    static double earned() { return quick_ini_read_real("Highscore", "entrance", 0); }
    // Reads the file itself, while earned asks the slot in memory. A file that is missing counts
    // as an empty text and gives 0.
    static double on_disk(int slot) {
        return Ini(files::read(get_savefile_ini(slot)).value_or("")).real("Highscore", "entrance", 0);
    }
};

TEST_F(Saving, what_was_earned_is_there_tomorrow_saved_or_not) {
    load(1);
    EXPECT_EQ(earned(), 0) << "a new slot";
    EXPECT_EQ(slot_ini().text("Ranks", "entrance", "none"), "none");
    EXPECT_FALSE(story_flag("beer"));

    earn(12345);
    set_story_flag("beer");
    Ini slot = slot_ini();
    slot.set("Ranks", "entrance", "s");
    slot.set("Secret", "entrance", "3");  // a text here, a number for the gates
    slot.set("Laps", "entrance", 2);
    set_slot_ini(slot);
    EXPECT_EQ(earned(), 12345) << "before any save";
    save();
    earn(99999);

    EXPECT_EQ(on_disk(1), 12345);
    come_back_tomorrow();
    EXPECT_EQ(earned(), 99999) << "the player closed the game before the next save";
    EXPECT_TRUE(story_flag("beer"));
    EXPECT_EQ(slot_ini().text("Ranks", "entrance", "none"), "s");
    EXPECT_EQ(quick_ini_read_real("Secret", "entrance", 0), 3);
    EXPECT_EQ(slot_ini().text("Laps", "entrance", ""), "2");
}

TEST_F(Saving, a_slot_that_was_cut_off_is_not_taken_for_whole) {
    load(1);
    earn(100);
    save();
    earn(200);
    save();
    std::string text = *files::read(get_savefile_ini(1));
    // One byte less is enough to make the file incomplete. It holds 200, so the 100 expected below
    // can only come from the save before it.
    text.resize(text.size() - 1);  // each line of it is still sound
    std::ofstream(fs::path(files::folder()) / get_savefile_ini(1), std::ios::binary) << text;
    instance_destroy_quietly(keeper());  // a game that died
    frames(1);
    instance_create<obj_savesystem>(0, 0);
    load(1);
    EXPECT_EQ(earned(), 100) << "the text before it";
}

TEST_F(Saving, a_damaged_line_is_noticed_and_an_empty_slot_is_none) {
    // Leaves two good saves, 100 and then 200, and puts the given text in place of the newer one.
    // The game is ended first because ending can write the slot again. The closing zero byte marks
    // the text as complete, so that only its content is judged.
    const auto load_after = [&](const std::string& text) {
        fs::remove_all(files::folder());
        load(1);
        earn(100);
        save();
        earn(200);
        save();
        game::end();
        start_game();
        std::ofstream(fs::path(files::folder()) / get_savefile_ini(1), std::ios::binary) << text << '\0';
        load(1);
    };
    // Each text has one broken part: a section head without its name or a bracket, a line without
    // its equals sign, or one without a key. Reading on regardless would give 200 or 0, and
    // falling back to the older save gives 100.
    for (const char* damaged :
         {"]\nentrance=200\n", "_Highscore]\nentrance=200\n", "[Highscore\nentrance=200\n",
          "[Highscore]\nentrance 200\n", "[Highscore]\n=200\n"}) {
        load_after(damaged);
        EXPECT_EQ(earned(), 100) << damaged;
    }
    // An empty text with its end mark is sound, so the older 100 must not be brought back for it.
    load_after("");
    EXPECT_EQ(earned(), 0) << "who went back to the title before there was anything to save";
}

TEST_F(Saving, no_slot_is_ever_written_over_another) {
    load(1);
    earn(100);
    save();
    load(2);
    EXPECT_EQ(earned(), 0);
    earn(200);
    save();

    // Everything asked for at once, in the middle of a save
    earn(201);
    // The save of slot 2 is under way when the current slot becomes 1 and a load and another save
    // are asked for. The running save must still put 201 into slot 2, and the later one must not
    // put 201 into slot 1.
    gamesave_async_save();
    global.currentsavefile = 1;
    gamesave_async_load();
    gamesave_async_save();
    EXPECT_EQ(keeper().state, obj_savesystem::saving);
    settle();
    EXPECT_EQ(earned(), 100);
    save();
    EXPECT_EQ(on_disk(1), 100);
    EXPECT_EQ(on_disk(2), 201);
}

TEST_F(Saving, a_save_before_the_slot_was_loaded_keeps_what_was_in_it) {
    load(1);
    earn(100);
    save();
    game::end();
    start_game();
    // Nothing was loaded since the start, so the save has to join this flag to the 100 already in
    // the file instead of replacing it.
    set_story_flag("beer");
    save();
    EXPECT_EQ(on_disk(1), 100);
    EXPECT_TRUE(story_flag("beer"));
}

TEST_F(Saving, a_save_asked_for_while_one_runs_is_done_after_it_and_at_the_latest_at_the_end) {
    load(1);
    earn(1);
    gamesave_async_save();
    earn(2);
    // No frame runs between the two requests and the end, so game::end has to finish the first and
    // carry out the second, which holds the 2.
    gamesave_async_save();
    game::end();
    EXPECT_EQ(on_disk(1), 2);
    start_game();
}

TEST_F(Saving, a_save_that_failed_is_tried_again) {
    load(1);
    const std::string folder = files::folder();
    // A path that names a plain file can't serve as a folder, so every write below it fails.
    const std::string no_folder = folder + "/file";
    fs::create_directories(folder);
    std::ofstream(no_folder) << "in the way";

    for (const bool at_the_end : {false, true}) {
        earn(at_the_end ? 20 : 10);
        files::set_folder(no_folder);
        save();
        EXPECT_EQ(keeper().state, obj_savesystem::idle) << "the player can go on";
        files::set_folder(folder);
        load(1);
        EXPECT_EQ(earned(), at_the_end ? 20 : 10) << "nothing older takes its place";
        // Either the end of the game writes what failed, or 700 frames are enough for the next
        // try.
        if (at_the_end)
            game::end();
        else
            frames(700), settle();
        EXPECT_EQ(on_disk(1), at_the_end ? 20 : 10);
    }
    start_game();
}

TEST_F(Saving, a_deleted_slot_is_empty) {
    load(1);
    earn(100);
    save();
    gamesave_async_load();  // and its answer must not bring it back
    EXPECT_TRUE(gamesave_delete(1));
    EXPECT_EQ(earned(), 0);
    settle();
    EXPECT_EQ(earned(), 0);
    EXPECT_FALSE(files::exists(get_savefile_ini(1)));
    // A slot without a file counts as deleted, whether it once had one or not.
    EXPECT_TRUE(gamesave_delete(1));
    EXPECT_TRUE(gamesave_delete(3));

    fs::create_directories(files::folder() + "/" + get_savefile_ini(2));
    EXPECT_FALSE(gamesave_delete(2)) << "a folder in its place can't be removed";
}

TEST_F(Saving, a_save_ends_while_the_game_waits_for_a_lost_pad) {
    load(1);
    input::connect_pad(0);
    // The button is pressed first so that the game has a pad in use that it can lose.
    input::press_pad(0, input::pad_face2);
    frames(1);
    input::release_pad(0, input::pad_face2);
    earn(7);
    gamesave_async_save();
    input::disconnect_pad(0);
    frames(1);
    ASSERT_FALSE(first<obj_player1>()) << "all others sleep";
    settle();
    EXPECT_EQ(on_disk(1), 7);
}

TEST_F(Saving, the_slot_knows_its_achievements) {
    // A static can be used in lambdas without a capture. It keeps its value between runs of the
    // test, so it is set to 0 by hand.
    static int calls;
    calls = 0;
    const auto add = [] {
        add_achievement_update(
            "idler", 30,
            [](achievement_record& record) { achievement_add_variable(record, "naps", 1, true); },
            [](achievement_update_record& record) {
                ++calls;
                // The count starts at 1, so three calls bring it to 2, 3 and 4, and the third
                // unlocks. At one call every 30 frames the 200 frames have time for more, which
                // shows that the calls stop.
                if (++record.variables["naps"].value == 4) achievement_unlock("idler", "ZZZ", {});
            });
    };
    load(1);
    add();
    frames(30);
    EXPECT_EQ(calls, 0);
    frames(200);
    EXPECT_EQ(calls, 3) << "nobody asks once it is unlocked";
    settle();
    game::end();
    start_game();
    // Registered before the load this time and after it the first time. The loaded 4 must replace
    // the starting value of 1.
    add();
    load(1);
    EXPECT_TRUE(achievement_get_struct("idler")->unlocked);
    EXPECT_EQ(achievement_get_struct("idler")->variables["naps"].value, 4);
}

TEST_F(Saving, an_achievement_can_wait_for_a_parry) {
    static Kind struck;
    struck = nullptr;
    add_achievement_notify("fencer", nullptr, [](achievement_notify_record&, const notification& what) {
        // Other notifications may arrive in the same frames, so only that of a parry is kept.
        if (what.kind == notification_parry) struck = what.object;
    });
    auto& enemy = instance_create<obj_baddie>(player().x + 30, player().y);
    enemy.parryable = true;
    player().state = actor_state::parry;
    player().parry_count = 2;
    frames(2);
    EXPECT_EQ(struck, kind_of<obj_baddie>);
}

// Plays, saving all the time, until it is killed; then again, from what it finds. The child that gtest starts
// for this has no other threads, so it can fork.
struct Witness {
    // Lies in memory shared by both processes, so it outlives the one that is killed: saved is the
    // last score known to be saved, plays says that loading is done, and lost that a saved score
    // was missing.
    std::atomic<int> saved, plays, lost;
};

void earn_until_killed(Witness& witness) {
    instance_create<obj_savesystem>(0, 0);
    gamesave_async_load();
    const auto& keeper = *first<obj_savesystem>();
    while (keeper.state != obj_savesystem::idle) game::step();
    int points = int(quick_ini_read_real("Highscore", "entrance", 0));
    // The file may be ahead of saved, as the kill can come between the write and the note of it:
    // with 7 noted, 8 is fine and 6 is a loss. The twin is written in the same save, so a
    // difference means a mixed file. This is settled before plays is set, so the parent sees the
    // verdict when it stops waiting.
    if (points < witness.saved || quick_ini_read_real("Highscore", "twin", 0) != points) witness.lost = 1;
    witness.plays = 1;
    for (;;) {
        quick_ini_write_real("Highscore", "entrance", ++points);
        quick_ini_write_real("Highscore", "twin", points);
        gamesave_async_save();
        while (keeper.state != obj_savesystem::idle) game::step();
        // Noted only when the save system is idle again, never before the score can be on disk.
        witness.saved = points;
    }
}

void play_and_kill(int times) {
    // Ordinary memory would be copied by fork, and the parent would not see what the child writes.
    void* shared = mmap(nullptr, sizeof(Witness), PROT_READ | PROT_WRITE, MAP_SHARED | MAP_ANONYMOUS, -1, 0);
    auto& witness = *new (shared) Witness{};
    for (int i = 0; i < times && !witness.lost; ++i) {
        witness.plays = 0;
        const pid_t player = fork();
        if (player == 0) earn_until_killed(witness);
        const int before = witness.saved;
        // Waits until the child has loaded. Every other round also waits for a new save, so the
        // kills hit both the first save of a game and later ones.
        while (!witness.plays || (i % 2 && witness.saved == before)) {
            usleep(100);
            // With WNOHANG the answer is 0 as long as the child runs. Anything else ends the test
            // with 2, which is not the code it expects.
            if (waitpid(player, nullptr, WNOHANG) != 0) _exit(2);  // it ended by itself
        }
        // A random wait of up to 5 milliseconds spreads the kills over all stages of a save.
        usleep(useconds_t(chance.whole(0, 5000)));
        kill(player, SIGKILL);
        // Waits until the child is really gone, so that two never work on the same files.
        waitpid(player, nullptr, 0);
    }
    std::fprintf(stderr, "%s after %d saves\n", witness.lost ? "lost" : "kept", int(witness.saved));
    std::filesystem::remove_all(files::folder());  // nobody else will
    _exit(witness.lost);
}

TEST_F(Play, a_game_killed_while_it_saves_loses_nothing_that_was_saved) {
    // This style starts the test program anew for the death test instead of only forking it.
    GTEST_FLAG_SET(death_test_style, "threadsafe");
    enter(hall(20, 9));
    EXPECT_EXIT(play_and_kill(60), testing::ExitedWithCode(0), "kept");
}

}  // namespace

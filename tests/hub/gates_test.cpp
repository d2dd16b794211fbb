/*
 * Builds a hub with a level gate and a rank sign, a level behind it, and checks what the gate
 * shows, whom it lets in and what a finished level leaves in the save. Progress goes from the save
 * system's ini text into gate and sign when the hub is entered, which is why tests that change it
 * enter the hub again. Walking in resets the run and remembers the way back; finishing the level
 * writes the save that the next start reads. The last test does the same for the old hub, where
 * points open the way.
 */
#include "game/hub/gates.h"

#include "game/common/global.h"
#include "game/progression/escape.h"
#include "game/progression/exit_gate.h"
#include "game/progression/level_end.h"
#include "game/progression/save/save_system.h"
#include "runtime/files.h"
#include "runtime/game.h"
#include "runtime/input.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::crouch;
using actor_state::mach3;
using actor_state::normal;
using actor_state::victory;

namespace {

struct Gates : Play {
    // The save system is placed in a room that is entered first and is still there in the hub,
    // whose own text has none. The level is added before the hub whose gate names it.
    void enter_hub() {
        room::add(read_room("room test_level\nmap\n" + hall(40, 12, "obj_exitgate 80,320\nA obj_doorA")));
        enter(hall(60, 12, "obj_savesystem 0,0"));
        room::add(read_room("room test_hub\nmap\n" +
                            hall(60, 12,
                                 "obj_startgate 800,320 level=entrance targetRoom=test_level\n"
                                 "obj_ranksign 1000,320 levelsign=entrance\nA obj_doorA")));
        go_to_hub();
    }
    // The hub is entered twice: once to have a save system to write to, and again so that gate and
    // sign are made anew from the new text.
    void enter_hub(const std::string& progress) {
        enter_hub();
        first<obj_savesystem>()->ini_str = progress;
        go_to_hub();
    }
    void go_to_hub() {
        room::go_to(Room("test_hub"));
        frames(2);
        player().state = normal;
    }
    // 790 is close enough to the gate at 800. A failed ASSERT only leaves this helper, so the
    // calling test goes on.
    void walk_in() {
        player().x = 790;
        frames(2);
        tap(up);
        ASSERT_NE(frames_until([] { return room::current() == Room("test_level"); }, 200), -1);
        ASSERT_NE(frames_until_state(normal, 200), -1);
    }
    // finish_all waits for the file, and only the step after it lets the game take in what was
    // read.
    static void load_slot() {
        gamesave_async_load();
        files::finish_all();
        game::step();
    }
    obj_startgate& gate() { return *first<obj_startgate>(); }
    obj_ranksign& sign() { return *first<obj_ranksign>(); }
};

TEST_F(Gates, show_what_was_achieved) {
    // Secrets are 2, so two of the three eyes are open. Toppins 1, 3 and 5 are set, so three walk
    // about. Rank s is picture 1 of the sign.
    enter_hub(
        "[Highscore]\nentrance=4200\n[Secret]\nentrance=2\n[Laps]\nentrance=1\n[Ranks]\nentrance=s\n"
        "[Toppin]\nentrance1=1\nentrance3=1\nentrance5=1\n");
    EXPECT_EQ(gate().highscore, 4200);
    EXPECT_EQ(gate().secret_count, "2");
    EXPECT_EQ(gate().laps, "1");
    int open = 0;
    with<obj_startgate_eye>([&](obj_startgate_eye& eye) { open += eye.sprite_index == spr_eye_opened; });
    EXPECT_EQ(open, 2);
    EXPECT_EQ(instance_number<obj_startgate_eye>(), 3);
    EXPECT_EQ(instance_number<obj_hubtoppin>(), 3);
    EXPECT_TRUE(sign().visible);
    EXPECT_EQ(sign().image_index, 1);

    frames(600);
    with<obj_hubtoppin>(
        [](obj_hubtoppin& toppin) { EXPECT_EQ(toppin.bbox_bottom(), 415) << "it walks on the floor"; });
}

TEST_F(Gates, show_nothing_before_the_first_visit) {
    enter_hub();
    EXPECT_EQ(gate().highscore, 0);
    EXPECT_FALSE(first<obj_hubtoppin>());
    EXPECT_FALSE(sign().visible);
}

TEST_F(Gates, lead_into_the_level) {
    enter_hub();
    player().x = 790;
    hold(down);
    frames(5);
    tap(up);
    // Up does nothing for someone who crouches, while the same press at mach3 below is accepted.
    EXPECT_EQ(player().state, crouch);
    release(down);
    frames(30);
    player().state = mach3;
    // Left over from the hub on purpose: both must be back at their starting values once the level
    // has begun.
    global.collect = 700;
    global.combodropped = true;
    tap(up);
    EXPECT_EQ(player().state, victory);
    EXPECT_EQ(player().sprite_index, player().spr_entergate);
    EXPECT_EQ(global.leveltosave, "entrance");
    EXPECT_EQ(player().journey.backtohubroom, Room("test_hub"));
    ASSERT_NE(frames_until([] { return room::current() == Room("test_level"); }, 200), -1);
    EXPECT_NE(frames_until_state(normal, 200), -1);
    EXPECT_EQ(first<obj_exitgate>()->image_index, 0) << "shut behind the player";
    EXPECT_EQ(global.collect, 0) << "what he has found on his way here doesn't count";
    EXPECT_FALSE(global.combodropped);
}

TEST_F(Gates, let_the_second_player_in_as_well) {
    enter_hub();
    global.coop = true;
    player().x = 300;
    obj_player2& second = *first<obj_player2>();
    second.x = 790;
    second.y = double(player().y);
    second.state = normal;
    frames(2);
    // As long as the first player is an actor, the gate refuses the second one as well. His key
    // stays down, so the gate takes him without a new press once the first is normal.
    player().state = actor_state::actor;  // he talks to somebody
    input::press_key('W');
    frames(5);
    EXPECT_EQ(second.state, normal);
    player().state = normal;
    EXPECT_NE(frames_until([] { return room::current() == Room("test_level"); }, 200), -1);
    // The way back leads to where the second player stood, not to 300, where the first was.
    EXPECT_EQ(player().journey.backtohubstartx, 790);
}

TEST_F(Gates, show_tomorrow_what_was_earned_today) {
    enter_hub();
    load_slot();
    walk_in();
    instance_create<obj_hungrypillar>(900, 256);
    instance_destroy(*first<obj_hungrypillar>());
    // These are set after walking in, because entering the level resets the points. Of 700 points
    // 695 are left at the end, still above the 600 for rank s, so the sign shows picture 1.
    global.collect = 700;
    global.secretfound = 1;
    global.srank = 600;
    frames(60);
    tap(up);
    ASSERT_TRUE(first<obj_endlevelfade>());
    // The save has to be on disk before the game ends, since the second half of the test has
    // nothing else to go by.
    files::finish_all();
    game::end();

    // Fresh globals and a newly built hub stand for the next start of the game. The hub is entered
    // once more after loading, so that the gate reads what was loaded.
    global = Globals();
    enter_hub();
    load_slot();
    go_to_hub();
    EXPECT_EQ(gate().highscore, 695) << "a second has cost some points";
    EXPECT_EQ(gate().secret_count, "1");
    EXPECT_TRUE(sign().visible);
    EXPECT_EQ(sign().image_index, 1);
}

TEST_F(Gates, of_the_old_hub_keep_the_points_they_ask_for) {
    enter(hall(60, 12, "obj_savesystem 0,0"));
    room::add(read_room(
        "room hub_room2_old\nmap\n" +
        hall(60, 12, "obj_zavududhub 400,370 maxscore=25000\nobj_zavududblock 700,352\nA obj_doorA")));
    // Tries to open the way with that many points and tells whether the block is gone. He has to
    // stand on the ground before up counts, so the helper waits for him to land. The calls below
    // build on each other: 24999 is one too few and costs nothing, 25000 is taken, and after that
    // the way is open even with 0.
    const auto pay_with = [&](double points) {
        room::go_to(Room("hub_room2_old"));
        frames(2);
        player().state = normal;
        player().x = 400;
        frames_until([&] { return player().grounded; }, 60);
        global.snorvtotal = points;
        tap(up);
        frames(2);
        return !first(find_kind("obj_zavududblock"));
    };
    EXPECT_FALSE(pay_with(24999));
    EXPECT_EQ(global.snorvreduction, 0);
    EXPECT_TRUE(pay_with(25000));
    EXPECT_EQ(global.snorvreduction, 25000);
    EXPECT_TRUE(pay_with(0)) << "it wants them only once";
}

}  // namespace

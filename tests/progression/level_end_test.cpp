/*
 * Plays the end of a level: the rank a run earns, what the save keeps of it, who may leave through
 * the gate, and the way over the rank room to the hub. The fixture sets the four score limits and
 * the level's name in globals, and the tests change further globals before they call finish or
 * press up at the gate. Ranks are checked twice, in global.rank for the run just ended and in the
 * save slot for the best one so far. The last tests cover the gate itself, how it shuts, opens and
 * is lowered.
 */
#include "game/progression/level_end.h"

#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/enemies/framework/explosives.h"
#include "game/player/reset.h"
#include "game/presentation/camera.h"
#include "game/progression/exit_gate.h"
#include "game/progression/fade.h"
#include "game/progression/hallways.h"
#include "game/progression/save/save_system.h"
#include "runtime/files.h"
#include "runtime/game.h"
#include "runtime/input.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::comingoutdoor;
using actor_state::door;
using actor_state::idle;
using actor_state::mach3;
using actor_state::normal;

namespace {

struct LevelEnd : Play {
    LevelEnd() {
        enter(hall(60, 12, "obj_savesystem 0,0\nobj_exitgate 400,320"));
        global.srank = 1000;
        global.arank = 500;
        global.brank = 200;
        global.crank = 100;
        global.leveltosave = "entrance";
    }
    // Looks the gate up on each call, so the result also holds after room::restart.
    obj_exitgate& gate() { return *first<obj_exitgate>(); }
    // Ranks and saves in one call: scr_savescore leaves the run's rank in global.rank and writes
    // the record under leveltosave. Globals that a test sets stay set for its next finish.
    std::string finish() {
        scr_savescore(global.leveltosave, player());
        return global.rank;
    }
    static std::string stored_rank() { return slot_ini().text("Ranks", "entrance", "none"); }
};

TEST_F(LevelEnd, ranks_a_run) {
    // A score has to exceed a limit, not just reach it: 1000 is still an a, 1001 an s. The two
    // players' points are added first, so 600 and 401 make 1001.
    const struct {
        const char* why;
        double collect, partner;
        const char* rank;
    } cases[] = {
        {"above S", 1001, 0, "s"},        {"exactly S", 1000, 0, "a"}, {"both players count", 600, 401, "s"},
        {"above B", 201, 0, "b"},         {"above C", 101, 0, "c"},    {"exactly C", 100, 0, "d"},
        {"nothing collected", 0, 0, "d"},
    };
    for (const auto& each : cases) {
        global.collect = each.collect;
        global.collectN = each.partner;
        EXPECT_EQ(finish(), each.rank) << each.why;
    }
    global.lap = global.treasure = true;
    global.secretfound = 3;
    EXPECT_EQ(finish(), "p") << "whatever the score";
    global.combodropped = true;
    EXPECT_EQ(finish(), "d");
    global.combodropped = global.treasure = false;
    EXPECT_EQ(finish(), "d");
    // Treasure is still false here, which meant a d for the level before.
    global.leveltosave = "exit";
    EXPECT_EQ(finish(), "p") << "all that this level asks for is a combo";
}

TEST_F(LevelEnd, measures_no_level_by_the_one_before_it) {
    scr_playerreset();
    // Against the fixture's limit of 1000 this would be an s. The d shows that those limits no
    // longer count after the reset and the restart.
    global.collect = 5000;
    room::restart();
    frames(5);
    EXPECT_EQ(finish(), "d");
}

TEST_F(LevelEnd, keeps_the_best_of_all_runs) {
    // The rank adds the partner's 50, but the high score below is 700, the first player's points
    // alone.
    global.collect = 700;
    global.collectN = 50;
    global.secretfound = 4;
    global.laps = 1;
    global.treasure = global.tomatofollow = true;
    finish();
    EXPECT_EQ(stored_rank(), "a");
    EXPECT_EQ(global.secretfound, 3);

    // This run is worse in score, secrets and laps, and brings another toppin. Each entry keeps
    // its own best, so the toppins of both runs end up in the record.
    global.collect = 150;
    global.secretfound = 1;
    global.laps = 0;
    global.treasure = global.tomatofollow = false;
    global.cheesefollow = true;
    finish();
    const Ini record = slot_ini();
    EXPECT_EQ(record.real("Highscore", "entrance", 0), 700);
    EXPECT_EQ(record.text("Secret", "entrance", ""), "3");
    EXPECT_EQ(record.text("Laps", "entrance", ""), "1");
    EXPECT_EQ(record.real("Treasure", "entrance", 0), 1);
    // With -1 as the default, a 0 proves that the entry was written and not just absent.
    EXPECT_EQ(record.real("Toppin", "entrance1", -1), 0);
    EXPECT_EQ(record.real("Toppin", "entrance2", 0), 1);
    EXPECT_EQ(record.real("Toppin", "entrance3", 0), 1);
    EXPECT_EQ(stored_rank(), "a");

    global.collect = 2000;
    finish();
    EXPECT_EQ(stored_rank(), "s");
    // A stored value that is no rank must lose even to a d, or the slot could never be corrected
    // by playing.
    quick_ini_write_real("Ranks", "entrance", 7);  // not a rank at all
    global.collect = 0;
    finish();
    EXPECT_EQ(stored_rank(), "d");
}

TEST_F(LevelEnd, without_a_level_leaves_the_save_alone) {
    const std::string before = first<obj_savesystem>()->ini_str;
    global.leveltosave.clear();
    global.collect = 700;
    // The run is still ranked, 700 being above 500; it is just not written anywhere.
    EXPECT_EQ(finish(), "a");
    EXPECT_EQ(first<obj_savesystem>()->ini_str, before);
}

TEST_F(LevelEnd, lets_only_those_go_home_who_stand_at_the_gate_in_the_escape) {
    const struct {
        const char* why;
        void (*change)(obj_player1&);
        bool leaves = false;
    } cases[] = {
        {"standing", [](obj_player1&) {}, true},
        {"running", [](obj_player1& player) { player.state = mach3; }, true},
        {"before the escape", [](obj_player1&) { global.panic = false; }},
        {"in the challenge", [](obj_player1&) { global.panic = false, global.varnchallenge = true; }, true},
        {"crouching", [](obj_player1&) { input::press_key(down), game::step(); }},
        {"in the air", [](obj_player1& player) { player.vsp = -8, player.grounded = false; }},
        {"too far away", [](obj_player1& player) { player.x = 561; }},
        {"while the light comes back",
         [](obj_player1&) {
             // This fade is not removed by the loop, which destroys obj_endlevelfade alone, so the
             // case comes last.
             auto& fade = instance_create<obj_fadeout>(0, 0);
             fade.fadein = true;
             fade.fadealpha = 0.5;
         }},
    };
    for (const auto& each : cases) {
        // Leaving through the gate ends the escape and changes the player's state, so both are set
        // anew for each case.
        global.panic = true;
        global.varnchallenge = false;
        player().x = 400;
        player().y = 370;
        player().vsp = 0;
        player().state = normal;
        frames(3);
        each.change(player());
        tap(up);
        release(down);
        EXPECT_EQ(first<obj_endlevelfade>() != nullptr, each.leaves) << each.why;
        with<obj_endlevelfade>(instance_destroy);
    }
}

TEST_F(LevelEnd, leads_over_the_rank_to_the_hub) {
    global.panic = true;
    global.collect = 700;
    global.combo = 3;
    global.comboscore = 45;
    player().x = 420;
    frames(2);
    tap(up);
    EXPECT_EQ(player().state, door);
    EXPECT_FALSE(global.panic);
    // The combo ends without counting as dropped, which would cost a p, and its 45 points are not
    // added to collect.
    EXPECT_EQ(global.combo, 0);
    EXPECT_FALSE(global.combodropped);
    EXPECT_EQ(global.collect, 700);
    // Waits for pending writes, so that the read below sees the finished file.
    files::finish_all();
    frames(1);
    EXPECT_EQ(Ini(files::read(get_savefile_ini(1)).value_or("")).text("Ranks", "entrance", ""), "a")
        << "it is on the disk at once";

    ASSERT_NE(frames_until([] { return room::current() == rank_room; }, 20), -1);
    EXPECT_FALSE(first<obj_camera>()->visible);
    EXPECT_NE(frames_until([] { return first<obj_rank>() != nullptr; }, 235), -1);
    EXPECT_NEAR(player().x, 480, 2);
    EXPECT_NEAR(player().y, 270, 2);
    EXPECT_FALSE(player().visible);
    EXPECT_EQ(first<obj_rank>()->sprite_index, Sprite("spr_rankA"));
    // Without a button the rank stays for about 500 frames: it is still there after 499 and gone
    // two later.
    frames(499);
    EXPECT_EQ(room::current(), rank_room);
    frames(2);
    EXPECT_EQ(global.collect, 0);
    EXPECT_EQ(player().journey.targetRoom, Room("tower_1"));
    EXPECT_EQ(player().journey.targetDoor, "D");
    EXPECT_TRUE(player().visible);
}

TEST_F(LevelEnd, leads_nowhere_else_whatever_way_a_partner_touches_last) {
    go_to_rank(player(), 235);
    auto& way = instance_create<obj_hallway>(player().x, player().y - 40);
    // The hallway lies on the player and would lead back into this same room. Once the way to the
    // rank has begun, touching it must not start a fade of its own.
    way.targetRoom = room::current();
    frames(3);
    EXPECT_FALSE(first<obj_fadeout>());
    ASSERT_NE(frames_until([] { return room::current() == rank_room; }, 20), -1);
}

TEST_F(LevelEnd, takes_along_who_is_hit_as_he_leaves) {
    global.panic = true;
    player().x = 420;
    frames(2);
    // The explosion is there before up is pressed, so hit and exit meet in the same moment and the
    // door has to win.
    instance_create<obj_canonexplosion>(player().x, player().y);
    tap(up);
    EXPECT_EQ(state(), door) << "or he falls out of the rank's picture";
}

TEST_F(LevelEnd, a_rank_that_was_seen_can_be_left) {
    global.panic = true;
    player().x = 420;
    frames(2);
    tap(up);
    ASSERT_NE(frames_until([] { return first<obj_rank>() != nullptr; }, 260), -1);
    // A press just as the rank appears is ignored. After 100 more frames it counts, long before
    // the rank would go by itself.
    tap(jump);
    frames(2);
    EXPECT_EQ(room::current(), rank_room) << "first it is shown";
    frames(100);
    tap(jump);
    frames(2);
    EXPECT_NE(room::current(), rank_room);
}

TEST_F(LevelEnd, a_gate_shuts_behind_whoever_comes_out_of_it) {
    player().x = 400;
    player().state = comingoutdoor;
    player().sprite_index = player().spr_walkfront;
    player().image_index = 0;
    // Image 0 is the shut gate and image 1 the open one.
    ASSERT_NE(frames_until([&] { return gate().image_index == 0; }, 60), -1);
    EXPECT_EQ(player().sprite_index, player().spr_Timesup);
    EXPECT_NE(frames_until_state(normal, 60), -1);
    room::restart();
    frames(2);
    EXPECT_EQ(gate().image_index, 0);
    global.panic = true;
    frames(1);
    EXPECT_EQ(gate().image_index, 1);
}

TEST_F(LevelEnd, a_hand_lowers_the_gate_where_there_is_none) {
    instance_destroy(gate());
    auto& dropping = instance_create<obj_exitgate>(700, -100);
    dropping.drop = true;
    dropping.drop_y = 320;
    player().x = 700;
    // Without the escape the gate does not move, however long the player stands below it.
    frames(60);
    EXPECT_EQ(dropping.y, -100);
    global.panic = true;
    player().y = 40;
    // Runs once a frame and moves the player as well as testing. He is kept 100 below the gate, to
    // its left, and no lower than 370: with the gate at 100 he is at 200, with the gate at 320 he
    // stays at 370.
    const auto landed = [&] {
        player().x = 600;
        player().y = std::min(370.0, dropping.y + 100);
        return dropping.dropstate == idle;
    };
    ASSERT_NE(frames_until(landed, 600), -1);
    EXPECT_EQ(dropping.y, 320);
}

TEST_F(LevelEnd, the_hand_comes_for_who_has_his_partner_along_too) {
    instance_destroy(gate());
    auto& dropping = instance_create<obj_exitgate>(700, 100);
    dropping.drop = true;
    dropping.drop_y = 320;
    global.coop = global.panic = true;
    auto& partner = *first<obj_player2>();
    partner.state = normal;
    partner.x = 600;
    partner.y = 370;
    // The first player is not in control of himself in this state, so the partner near the gate
    // has to be enough to bring it down.
    player().state = actor_state::gotoplayer;
    EXPECT_NE(frames_until([&] { return dropping.dropstate == idle; }, 600), -1);
}

}  // namespace

/*
 * Draws small halls with colored switches, space blocks or the janitor's block and probes single
 * spots for a wall, so that a block counts as open or closed by what stands in its place. Blocks
 * follow flags in the shared global, which is fresh for each test and carries a thrown color over
 * a room restart. A change takes a frame or more to show, so frames pass between cause and probe.
 */
#include "game/common/global.h"
#include "game/common/terrain.h"
#include "game/enemies/framework/baddie.h"
#include "runtime/collision.h"
#include "runtime/log.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

struct Switches : Play {
    static bool wall_at(int x, int y) { return any_in({x, y, x + 1, y + 1}, kind_of<obj_solid>); }
    static void break_first(const char* kind) { instance_destroy(*::first(find_kind(kind))); }
};

TEST_F(Switches, of_a_color_are_thrown_once_for_the_whole_run) {
    for (const char* color : {"pink", "green", "blue", "yellow"}) {
        SCOPED_TRACE(color);
        // The fixture resets the globals once a test, but four colors share this one, so each gets
        // a fresh set to start from.
        global = Globals();
        enter(hall(20, 9,
                   concat("obj_switch", color, " 320,64 scale 2,1\nobj_switch", color, "sleep 320,128\n",
                          "obj_switch", color, "trigger 480,64\nobj_switch", color, "trigger 480,128\n")));
        EXPECT_TRUE(wall_at(383, 80));
        EXPECT_FALSE(wall_at(330, 140));
        break_first(concat("obj_switch", color, "trigger").c_str());
        frames(1);
        EXPECT_FALSE(wall_at(383, 80));
        EXPECT_TRUE(wall_at(330, 140));
        room::restart();
        frames(2);
        EXPECT_TRUE(wall_at(330, 140));
        // Two triggers are laid out, so there is one left to break here whether or not the first
        // came back with the room.
        break_first(concat("obj_switch", color, "trigger").c_str());
        frames(1);
        EXPECT_TRUE(wall_at(330, 140)) << "a second trigger changes nothing";
    }
}

TEST_F(Switches, for_space_blocks_work_once_a_touch) {
    enter(
        hall(20, 9,
             "obj_spaceblock 320,64 scale 2,1\nobj_reversespaceblock 320,128\nobj_spaceblockswitch 500,200"));
    const auto reverse_stands = [] { return wall_at(330, 140) && !wall_at(330, 80); };
    const auto plain_stands = [] { return !wall_at(330, 140) && wall_at(383, 80); };
    const double aside = player().x;
    EXPECT_TRUE(reverse_stands());
    EXPECT_FALSE(wall_at(0, 40) && !wall_at(10, 40)) << "what is open waits outside the room";

    player().x = 530;
    player().y = 240;
    frames(100);
    EXPECT_TRUE(plain_stands()) << "it stays, however long the touch";
    // After 59 frames away a touch does nothing. The next one begins only four frames later and
    // works, so the early touch hasn't started the wait over.
    player().x = aside;
    frames(59);
    player().x = 530;
    frames(2);
    EXPECT_TRUE(plain_stands()) << "too early";
    player().x = aside;
    frames(2);
    player().x = 530;
    frames(2);
    EXPECT_TRUE(reverse_stands());

    room::restart();
    frames(2);
    EXPECT_TRUE(reverse_stands()) << "a room with a switch always begins like this";
}

TEST_F(Switches, close_space_blocks_on_nobody) {
    enter(hall(20, 9, "obj_spaceblock 320,256 scale 2,2"));
    player().x = 350;
    frames(1);
    // The room holds no switch, so the flag is set by hand. The block puts off closing while the
    // player overlaps it and makes up for it once he is gone.
    global.spaceblockswitch = false;
    frames(10);
    EXPECT_FALSE(wall_at(330, 260)) << "somebody stands there";
    player().x = 100;
    frames(2);
    EXPECT_TRUE(wall_at(330, 260));
}

TEST_F(Switches, of_a_color_push_out_who_stands_where_a_wall_rises) {
    // Nine cells of 32 from y 32 down reach the floor at 320, so he can only be pushed out
    // sideways.
    enter(hall(20, 9, "obj_switchpinksleep 320,32 scale 3,9"));
    player().x = 340;
    frames(2);
    global.switchpink = true;
    frames(2);
    EXPECT_EQ(player().bbox().right, 320);
    hold(left);
    frames(30);
    EXPECT_LT(player().x, 250);
}

TEST_F(Switches, let_the_janitor_open_his_block) {
    enter(hall(20, 9, "obj_zavozoblock 320,64"));
    // The last pass shows that the block closes again once the flag is taken back.
    for (const bool follows : {false, true, false}) {
        global.zavozo = follows;
        frames(1);
        EXPECT_NE(wall_at(330, 80), follows);
    }
}

}  // namespace

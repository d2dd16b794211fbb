/*
 * Checks what scr_playerreset() clears and where it puts the player, and that a change of room
 * with global.levelreset set clears the old run but keeps what the new room has placed. The
 * fixture first fills score, health, flags, lists and followers with values unlike those after a
 * reset, so that anything left out shows. It also sets the place at the hub to which the player is
 * sent back.
 */
#include "game/player/reset.h"
#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/player/followers.h"
#include "game/presentation/camera.h"
#include "game/presentation/pop_ups.h"
#include "game/transformations/rider.h"
#include "runtime/room.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::comingoutdoor, actor_state::knightpep;

namespace {

// Some way into a level
struct Reset : Play {
    Reset() {
        enter(hall(20, 6));
        global.collect = global.comboscore = 500;
        global.combo = 7;
        global.playerhealth = 20;
        global.fill = 3;
        global.panic = global.varnchallenge = global.key_inv = true;
        global.saveroom = global.baddieroom = global.escaperoom = {5, 6};
        instance_create<obj_farmer1follow>(0, 0);
        instance_create<obj_comboend>(0, 0);
        player().state = knightpep;
        player().journey.backtohubstartx = 300;
        player().journey.backtohubstarty = 100;
    }
};

TEST_F(Reset, ends_the_run) {
    scr_playerreset();
    EXPECT_EQ(player().state, comingoutdoor);
    EXPECT_EQ(player().x, 300);
    EXPECT_EQ(player().y, 100);
    EXPECT_EQ(global.collect + global.combo + global.comboscore, 0);
    EXPECT_EQ(global.playerhealth, 100);
    EXPECT_EQ(global.fill, 500);
    // Compared in seconds: 1:59 on the clock is 1 * 60 + 59.
    EXPECT_EQ(global.minutes * 60 + global.seconds, 119);
    EXPECT_FALSE(global.panic || global.varnchallenge || global.key_inv);
    EXPECT_TRUE(global.saveroom.empty() && global.baddieroom.empty() && global.escaperoom.empty());
    EXPECT_TRUE(global.followerlist.empty());
    // Some frames have to pass, because a combo that still counted could bring up the object again
    // after the reset.
    frames(3);
    EXPECT_FALSE(instance_exists<obj_comboend>()) << "and no other one comes to pay the combo out";
}

TEST_F(Reset, takes_the_rat_away_also_from_who_taunts_on_it) {
    player().state = actor_state::normal;
    put_on_rat(player(), true);
    frames(5);
    tap(taunt);
    // While the player taunts, its state no longer tells that it rides, so the reset cannot go by
    // the state alone.
    ASSERT_EQ(state(), actor_state::taunting);
    scr_playerreset();
    frames(3);
    EXPECT_FALSE(player().isrozudev);
}

TEST_F(Reset, spares_what_the_new_room_has_set_up) {
    room::add(
        read_room("room test_desert\nsize 960x540\nthings\nobj_doorA 200,200\nobj_sandparticle 0,0\n"
                  "obj_pepanimatronicfollow 0,0\nobj_solid 0,300 scale 30,1\n"));
    scr_playerreset();  // as a restart does
    // Set after the reset above, which would have cleared these values; what is found cleared
    // below is therefore the work of the room change.
    global.collect = 500;
    global.saveroom = {5};
    global.varnchallenge = true;
    instance_create<obj_comboend>(0, 0);
    // Asks the coming room change for a reset and is used up by it.
    global.levelreset = true;
    player().journey.targetDoor = "A";
    room::go_to(Room("test_desert"));
    frames(2);
    EXPECT_FALSE(global.levelreset);
    EXPECT_TRUE(instance_exists<obj_sandparticle>());
    EXPECT_EQ(instance_number<obj_followcharacter>(), 1) << "who waited there, and nobody from before";
    EXPECT_FALSE(instance_exists<obj_comboend>());
    EXPECT_TRUE(global.saveroom.empty());
    EXPECT_EQ(global.collect, 0);
    EXPECT_TRUE(global.varnchallenge) << "what the level is played as was chosen before";
    // The door's 200 plus 16, half a cell; the place at the hub from the fixture would be 300.
    EXPECT_EQ(player().x, 216) << "at the door of the room, not at the hub's gate";
    EXPECT_EQ(player().state, comingoutdoor);
}

}  // namespace

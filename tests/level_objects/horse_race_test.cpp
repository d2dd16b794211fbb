/*
 * Runs a player against a horse that follows markers up, over and down to a finish, and checks
 * what winning and losing leave behind. The flag global.horse is set while a race runs. Each test
 * starts one by putting the player on the start at 320, then puts him at 1620 to win or at 100 to
 * let the horse win; the blocks behind the finish tell whether the way is open.
 */
#include "game/common/global.h"
#include "runtime/collision.h"
#include "runtime/game.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

Instance* the(const char* kind) { return first(find_kind(kind)); }

// The horse has to go up and over; the finish is far to the right, and the blocks behind it.
const std::string race =
    "obj_racestart 300,416 scale 2,2 spd=7\nobj_horsey 400,446\nobj_horseyup 700,430\n"
    "obj_horseyright 700,200\nobj_horseydown 1200,200\nobj_horseyright 1200,430\n"
    "obj_raceend 1600,384 scale 2,3\nobj_horseyblock 2000,416";

class HorseRace : public Play {
  protected:
    void begin() {
        enter(hall(80, 14, race));
        player().x = 320;
        frames(2);
        ASSERT_TRUE(global.horse);
    }
    void come_back() {
        room::restart();
        frames(3);
    }
};

TEST_F(HorseRace, is_lost_to_a_horse_that_follows_its_markers) {
    begin();
    // The horse starts at 446, and smaller y is higher.
    EXPECT_GE(frames_until([&] { return the("obj_horsey")->y < 300; }, 200), 0) << "it went up";
    player().x = 100;
    EXPECT_GE(frames_until([] { return !global.horse; }, 600), 0);
    EXPECT_EQ(the("obj_horsey")->x, 1632);
    frames(1);
    EXPECT_FALSE(the("obj_objecticontracker")) << "nothing is left to watch";
    player().x = 1620;
    frames(3);
    EXPECT_TRUE(the("obj_horseyblock")) << "too late";
    come_back();
    EXPECT_EQ(the("obj_horsey")->x, 1632);
    player().x = 320;
    frames(3);
    EXPECT_FALSE(global.horse) << "one race a run";
}

TEST_F(HorseRace, can_be_run_again_where_its_start_says_so) {
    std::string with_again = race;
    // Puts again=1 before the speed on the start's line. The position found in race fits the copy
    // too, since nothing has been changed in it yet.
    enter(hall(80, 14, with_again.insert(race.find("spd=7"), "again=1 ")));
    player().x = 320;
    frames(2);
    player().x = 100;
    ASSERT_GE(frames_until([] { return !global.horse; }, 600), 0);
    player().x = 320;
    frames(3);
    EXPECT_TRUE(global.horse);
    EXPECT_LT(the("obj_horsey")->x, 500) << "back at its start";
    EXPECT_GE(frames_until([&] { return the("obj_horsey")->y < 300; }, 200), 0) << "its markers hold again";
    player().x = 1620;
    frames(3);
    EXPECT_FALSE(the("obj_horseyblock"));
}

TEST_F(HorseRace, is_won_at_the_finish_and_the_way_stays_open) {
    begin();
    player().x = 1620;
    frames(3);
    EXPECT_FALSE(global.horse);
    EXPECT_FALSE(the("obj_horseyblock"));
    come_back();
    EXPECT_FALSE(the("obj_horseyblock"));
    // The horse was overtaken early in its run, but after the restart it stands at the finish as
    // if it had arrived.
    EXPECT_EQ(the("obj_horsey")->x, 1632);
}

}  // namespace

/*
 * Checks when a witness shows its remark, image 1, and when it returns to image 0. The player
 * starts at 800, left of the small area some witnesses watch, and is moved or run from there while
 * frames are counted.
 */
#include "runtime/game.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

class Spectators : public Play {
  protected:
    void enter_with(const std::string& things) {
        enter(hall(80, 14, things));
        player().x = 800;
    }
};

TEST_F(Spectators, a_witness_minds_who_comes_in_and_gets_over_it) {
    enter_with("obj_witness 900,300 sprite_index=spr_remark_shhh left=900 top=300 right=1000 bottom=480");
    const Instance& witness = *first(find_kind("obj_witness"));
    frames(30);
    EXPECT_EQ(witness.image_index, 0);
    player().x = 950;
    EXPECT_GE(frames_until([&] { return witness.image_index == 1; }, 10), 0);
    player().x = 800;
    frames(20);
    EXPECT_EQ(witness.image_index, 1) << "there is time to read it";
    EXPECT_GE(frames_until([&] { return witness.image_index == 0; }, 90), 0);
}

TEST_F(Spectators, a_witness_may_mind_only_who_runs) {
    // The watched area spans the whole hall, so where he is cannot decide, only whether he reaches
    // the speed of 9.
    enter_with("obj_witness 900,300 sprite_index=spr_remark_shhh left=0 top=0 right=2560 bottom=480 speed=9");
    const Instance& witness = *first(find_kind("obj_witness"));
    hold(right);
    frames(40);
    EXPECT_EQ(witness.image_index, 0);
    hold(attack);
    EXPECT_GE(frames_until([&] { return witness.image_index == 1; }, 90), 0);
}

TEST_F(Spectators, a_witness_may_mind_only_who_stays) {
    enter_with(
        "obj_witness 900,300 sprite_index=spr_remark_shhh left=900 top=300 right=1000 bottom=480 "
        "patience=40");
    const Instance& witness = *first(find_kind("obj_witness"));
    // He spends 30 frames inside, 30 outside and 30 inside. Without a new count the 60 inside
    // would exceed the patience of 40; with one, about 10 more frames are missing, which the wait
    // below allows for.
    for (const double x : {950, 800, 950}) {
        player().x = x;
        frames(30);
        EXPECT_EQ(witness.image_index, 0) << "he begins to count anew";
    }
    EXPECT_GE(frames_until([&] { return witness.image_index == 1; }, 30), 0);
}

}  // namespace

/*
 * Checks the small things that come up over the game for a while: score numbers, the combo that is
 * paid out, arrows at doors, icons for what is off screen and the clock of a timed gate. The tests
 * enter a hall, create the object or what calls for it, and look at it as frames pass or straight
 * after a call. Objects that remove themselves are watched through a Ref, which turns false when
 * they are gone, since a plain reference must not be read after that.
 */
#include "game/presentation/pop_ups.h"

#include "game/effects/effect_objects.h"
#include "game/progression/doors.h"
#include "game/progression/exit_gate.h"
#include "tests/presentation/stage.h"

namespace {

using PopUps = Stage;

TEST_F(PopUps, a_number_flashes_twice_and_is_gone_after_fifty_frames) {
    enter_hall();
    Ref<obj_smallnumber> number = instance_create<obj_smallnumber>(300, 300);
    std::string flashes;
    // Each pass notes one frame and the loop ends with the number's life, so the string shows its
    // age as well: 5 + 20 + 5 + 20 = 50 frames.
    for (int frame = 0; frame < 60 && number; ++frame) {
        flashes += number->flash ? '*' : '.';
        frames(1);
    }
    EXPECT_EQ(flashes, "*****....................*****....................");
}

TEST_F(PopUps, a_combo_is_paid_out_every_other_frame) {
    enter_hall();
    obj_comboend& tally = instance_create<obj_comboend>(0, 0);
    Ref<obj_comboend> still = tally;
    tally.comboscore = 1000;
    tally.combominus = 20;
    frames(1);
    EXPECT_EQ(tally.comboscore, 980);
    frames(1);
    EXPECT_EQ(tally.comboscore, 980);
    // The 980 left make 49 payments of 20. The first comes with the next frame and the other 48
    // two frames apart, so 1 + 48 * 2 = 97.
    EXPECT_EQ(frames_until([&] { return tally.comboscore == 0; }), 97);
    EXPECT_EQ(frames_until([&] { return !still; }), 50);
}

TEST_F(PopUps, a_combo_that_ends_at_the_exit_gate_was_not_dropped) {
    enter_hall();
    instance_create<obj_exitgate>(player().x, player().y);
    global.style = 30;
    global.stylethreshold = 2;
    global.baddiespeed = 3;
    instance_create<obj_comboend>(0, 0);
    // No frame passes in between, so it is the creation of the tally that judges the combo and
    // resets the other values.
    EXPECT_FALSE(global.combodropped);
    EXPECT_EQ(global.stylethreshold, 0);
    EXPECT_EQ(global.baddiespeed, 1) << "enemies cool down, too";

    global.coop = true;
    first<obj_player2>()->state = actor_state::gotoplayer;
    frames(2);
    instance_create<obj_comboend>(0, 0);
    EXPECT_FALSE(global.combodropped) << "whoever rides along is there, too";
    // From here on a partner at the gate no longer counts, and the player is moved away from it.
    global.coop = false;

    player().x += 400;
    instance_create<obj_comboend>(0, 0);
    EXPECT_TRUE(global.combodropped);
}

TEST_F(PopUps, the_arrow_at_a_door_goes_when_the_player_jumps) {
    enter_hall();
    instance_create<obj_door>(player().x, player().y).targetRoom = room::current();
    instance_create<obj_uparrow>(player().x, player().y);
    // The arrow has to outlast these frames, or its end below would prove nothing about the jump.
    frames(10);
    EXPECT_TRUE(instance_exists<obj_uparrow>());
    tap(jump);
    frames(3);
    EXPECT_FALSE(instance_exists<obj_uparrow>());
}

TEST_F(PopUps, an_arrow_also_shows_a_door_on_a_shelf) {
    enter(hall(40, 12, "obj_platform 320,256 scale 4,1\nobj_door 352,160 targetRoom=test_room"));
    player().x = 384;
    player().y = 200;
    EXPECT_NE(frames_until([] { return instance_exists<obj_uparrow>(); }, 60), -1);
}

TEST_F(PopUps, an_icon_points_from_the_edge_at_what_is_off_screen) {
    enter_hall(120);
    auto& ball = instance_create<obj_slapstar>(0, 0);
    auto& icon = instance_create<obj_objecticontracker>(0, 0);
    icon.objectID = ball;
    // Calls end_step() directly instead of letting frames pass, so the ball stays exactly where it
    // was put.
    const auto look_at = [&](double x, double y = 500) {
        ball.x = x;
        ball.y = y;
        icon.end_step();
    };
    look_at(400);
    EXPECT_FALSE(icon.visible);
    look_at(3000);
    EXPECT_TRUE(icon.visible);
    EXPECT_EQ(icon.x, view().x + view().width - 12 - icon.sprite_width() / 2.0);
    EXPECT_EQ(icon.y, 500);
    look_at(3000, 0);
    EXPECT_GT(icon.y, view().y + 240) << "behind the TV nobody would see it";
}

TEST_F(PopUps, a_clock_runs_down_with_the_gates_time_and_ends_with_it) {
    enter_hall();
    global.timedgatetimer = true;
    global.timedgatetime = global.timedgatetimemax = 120;
    obj_clock& clock = instance_create<obj_clock>(0, 0);
    clock.objectID = player();
    Ref<obj_clock> still = clock;
    frames(1);
    const double full = clock.image_index;
    EXPECT_EQ(full, clock.image_number() - 1);
    frames(60);
    EXPECT_LT(clock.image_index, full);
    EXPECT_GT(clock.image_index, 0);
    // About half of the 120 frames is left here, which fits into the limit of 65.
    EXPECT_NE(frames_until([&] { return !still; }, 65), -1);
}

}  // namespace

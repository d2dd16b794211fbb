/*
 * Checks the enemies that fight at close range: thugs, the robot, the fencer, the rat and the
 * knight. A test places one at a chosen distance, waits for the state that starts its attack and
 * then for the player to be hurt. The number of frames in between is the warning the player gets,
 * so many checks set a lower limit on it. Others set up a stun or a throw by hand to see how an
 * enemy takes it.
 */
#include "game/combat/projectiles.h"
#include "game/enemies/framework/contact_box.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/enemies/framework/projectiles.h"
#include "runtime/room.h"
#include "tests/enemies/enemies.h"

using actor_state::charge, actor_state::chase, actor_state::hurt, actor_state::mach2, actor_state::mach3,
    actor_state::punch, actor_state::rage, actor_state::stun, actor_state::tackle, actor_state::throw_,
    actor_state::tumble, actor_state::walk;

namespace {

TEST_F(Enemies, a_red_thug_draws_back_before_it_lunges) {
    enter_hall();
    player().x = 1000;
    obj_baddie& thug = place("obj_thug_red", 151);
    frames(60);
    EXPECT_EQ(thug.state, walk) << "nobody is near";
    // This brings the distance from 151 down to 149, so the thug's reach has to end between the
    // two.
    player().x += 2;
    ASSERT_GE(frames_until([&] { return thug.state == punch; }, 60), 15);
    ASSERT_GE(frames_until_state(hurt, 60), 0);
    ASSERT_GE(frames_until([&] { return thug.state == chase; }, 60), 0);
    // Far outside the reach at which the thug began, yet it must go on to the left after the
    // player.
    player().x = 400;
    frames(60);
    EXPECT_LT(thug.hsp, 0) << "it doesn't forget";
}

TEST_F(Enemies, a_thug_behind_a_slower_one_does_not_flicker_between_standing_and_walking) {
    enter_hall(120);
    player().x = 600;
    const obj_baddie& rear = place("obj_thug_red", -110);
    place("obj_thug_red", -90);
    int stops = 0;
    hold(right);
    for (int i = 0; i < 200; ++i) {
        if (i == 70) release(right);
        // The sprite is noted before the frame and compared after it, so each change from walking
        // to standing counts once. The rear thug starts 20 behind the front one and could be held
        // up by it.
        const bool walked = rear.sprite_index == rear.walkspr;
        frames(1);
        stops += walked && rear.sprite_index == rear.idlespr;
    }
    EXPECT_EQ(stops, 0);
}

TEST_F(Enemies, a_thug_that_draws_back_on_a_belt_only_rides_along) {
    for (const bool elite : {false, true}) {  // one of those throws a knife first
        enter_hall(80, concat("obj_railh 0,", floor, " scale 80,1 maxmovespeed=4\n"));
        player().x = 1000;
        obj_baddie& thug = place("obj_thug_red", 140);
        thug.elite = elite;
        frames(10);
        ASSERT_EQ(thug.state, elite ? rage : charge);
        // That is the speed of the belt alone, so the thug adds none of its own while it draws
        // back or throws.
        EXPECT_EQ(thug.hsp, -4);
    }
}

TEST_F(Enemies, killing_moves_knock_thugs_back_and_only_full_speed_ends_them) {
    struct Case {
        actor_state state;
        double hp;
        bool survives;
    };
    // At mach3 a thug ends whatever hp it has left, here 2. At mach2 the blow costs one: from 2 it
    // lives on stunned, from 1 it doesn't.
    for (const Case& each : {Case{mach3, 2, false}, {mach2, 2, true}, {mach2, 1, false}}) {
        enter_hall();
        obj_baddie& thug = place("obj_thug_green", 500);
        thug.hp = each.hp;
        player().state = each.state;
        thug.struck_down_by(player());
        EXPECT_EQ(thug.alive(), each.survives) << int(each.state) << " with " << each.hp;
        EXPECT_EQ(thug.state == stun, each.survives);
    }
}

TEST_F(Enemies, a_blue_thug_is_up_again_in_half_the_time) {
    const auto daze = [&](const char* kind) {
        enter_hall();
        obj_baddie& thug = place(kind, 700);
        thug.state = stun;
        // The same value for both kinds: red needs 200 frames, so it loses 0.5 a frame, and blue
        // needs 100, so it loses 1.
        thug.stunned = 100;
        return frames_until([&] { return thug.state != stun; });
    };
    EXPECT_EQ(daze("obj_thug_red"), 200);
    EXPECT_EQ(daze("obj_thug_blue"), 100);
}

TEST_F(Enemies, thugs_throw_from_where_they_stand) {
    const Kind knife = find_kind("obj_robotknife"), junk = find_kind("obj_junkenemy");
    for (const auto& [thug, thrown] : {std::pair{"obj_thug_blue", knife}, {"obj_thug_green", junk}}) {
        SCOPED_TRACE(thug);
        enter_hall();
        player().x = 1000;
        place(thug, 240);
        ASSERT_GE(frames_until([&] { return first(thrown) != nullptr; }, 100), 20) << "without a warning";
        // Moved away before the shot arrives, so that it has to end by itself. Back at 1000 the
        // player must be hit by a later one.
        player().x = 200;
        EXPECT_GE(frames_until([&] { return !first(thrown); }, 400), 10) << "it flies for ever";
        player().x = 1000;
        EXPECT_GE(frames_until_state(hurt, 400), 0);
    }
}

TEST_F(Enemies, a_robot_has_one_attack_and_gives_a_warning) {
    for (const actor_state attack : {tackle, actor_state::slap, throw_, actor_state::mach1}) {
        SCOPED_TRACE(int(attack));
        // The attack is written into the room text, so that the robot has it from its creation.
        enter_hall(40, thing("obj_robot", 660, concat("chosenstate=", int(attack))));
        // The slap is tried from 70 away, the other attacks from 160.
        player().x = attack == actor_state::slap ? 590 : 500;
        const obj_baddie& robot = *first<obj_baddie>();
        ASSERT_GE(frames_until([&] { return robot.state == attack; }, 30), 0);
        EXPECT_GE(frames_until_state(hurt, 200), attack == throw_ ? 15 : 20);
        if (attack != actor_state::mach1) continue;
        EXPECT_GE(frames_until([&] { return robot.state == stun; }, 100), 0) << "only a wall ends its run";
    }
}

TEST_F(Enemies, a_robot_survives_its_first_throw) {
    enter_hall(40, thing("obj_robot", 700));
    // The second throw destroys the robot, so it is held by a Ref that can be asked afterwards.
    const Ref<obj_baddie> robot(*first<obj_baddie>());
    player().x = 200;
    for (const bool survives : {true, false}) {
        // Sets up by hand the state of an enemy that has just been thrown. Both rounds get the
        // same values, so only the throw before can make the difference.
        robot->state = stun;
        robot->stunned = 200;
        robot->thrown = true;
        robot->hsp = robot->hithsp = 8;
        robot->vsp = robot->hitvsp = -6;
        robot->grounded = false;
        frames(80);
        EXPECT_EQ(bool(robot), survives);
    }
}

TEST_F(Enemies, a_fencer_waits_and_then_never_stops) {
    enter_hall(30);
    player().x = 100;
    obj_baddie& fencer = place("obj_fencer", 410);
    frames(60);
    EXPECT_EQ(fencer.state, walk);
    EXPECT_FALSE(instance_exists<obj_forkhitbox>()) << "he only stands there";
    // The distance goes from 410 to 390, which has to be enough to start him.
    player().x = 120;
    frames(2);
    EXPECT_EQ(fencer.state, charge);
    EXPECT_EQ(fencer.hsp, 0) << "he hops first";
    // These two keep the ends of his run. To get below 60 and above 940 he has to pass the player
    // and turn round at least once.
    double leftmost = fencer.x, rightmost = fencer.x;
    for (int frame = 0; frame < 600; ++frame) {
        frames(1);
        leftmost = std::min(leftmost, double(fencer.x));
        rightmost = std::max(rightmost, double(fencer.x));
    }
    EXPECT_LT(leftmost, 60);
    EXPECT_GT(rightmost, 940);
}

TEST_F(Enemies, a_rolling_player_gets_away_below_a_rat) {
    for (const bool rolls : {false, true}) {
        enter_hall();
        player().x = 1000;
        obj_baddie& rat = place("obj_badrat", 180);
        ASSERT_GE(frames_until([&] { return rat.state == punch; }, 100), 40);
        frames(25);
        // Puts the player 60 to the left of the rat in the middle of its attack. Rolling at 12 a
        // frame covers 180 in the 15 frames, enough to come out on the other side.
        player().x = rat.x - 60;
        if (rolls) run_at(12, tumble);
        frames(15);
        EXPECT_EQ(player().hurted, !rolls);
    }
}

TEST_F(Enemies, an_elite_knight_storms_ahead_until_a_wall_stops_him) {
    enter_hall(40, thing("obj_forknight", 400, "elite=1"));
    player().x = 100;
    obj_baddie& knight = *first<obj_baddie>();
    ASSERT_GE(frames_until([&] { return knight.state == rage; }, 100), 0);
    EXPECT_GE(frames_until([&] { return knight.hsp != 0; }, 60), 18);
    // 31 frames must be left, exactly. The check before only asks for at least 18 without
    // movement.
    EXPECT_EQ(frames_until([&] { return knight.state == walk; }, 60), 50 - 18 - 1);
}

}  // namespace

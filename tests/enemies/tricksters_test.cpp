/*
 * Puts single enemies through their attack cycles and checks state, place and timing at each step.
 * The rooms are mostly plain halls; the player is moved by hand to either side of a trigger
 * distance, and frames_until then measures how long the enemy takes to change its state. Lower
 * bounds on these waits protect the warning a player gets, upper bounds catch an enemy that hangs.
 * Each step starts from the state the step before has left, so their order within a test matters.
 */
#include "game/enemies/framework/hitboxes.h"
#include "game/enemies/framework/projectiles.h"
#include "runtime/collision.h"
#include "tests/enemies/enemies.h"

using actor_state::charge, actor_state::chase, actor_state::crouch, actor_state::hurt, actor_state::idle,
    actor_state::punch, actor_state::stun, actor_state::throw_, actor_state::walk;

namespace {

TEST_F(Enemies, a_pickle_stabs_from_right_beside_whoever_it_saw) {
    enter_hall(60, thing("obj_pickle", 700, "elite=1"));
    obj_baddie& pickle = *first<obj_baddie>();
    // This is 230 pixels from the pickle at 700, which is too far; the 180 set below is near
    // enough.
    player().x = 470;
    frames(10);
    EXPECT_EQ(pickle.state, walk) << "too far away";
    player().x = pickle.x - 180;
    frames(2);
    ASSERT_EQ(pickle.state, chase);
    EXPECT_TRUE(pickle.invincible);
    const int warning = frames_until([&] { return pickle.state == throw_; }, 60);
    EXPECT_GE(warning, 38);
    // It has jumped to 16 pixels right of the player and faces left, towards him.
    EXPECT_EQ(pickle.x, player().x + 16);
    EXPECT_EQ(pickle.image_xscale, -1);
    frames(1);
    EXPECT_EQ(instance_number<obj_baddie>(), 2) << "an elite brings a friend";
    EXPECT_GE(frames_until_state(hurt, 20), 3);
    EXPECT_FALSE(pickle.invincible);
}

TEST_F(Enemies, a_frightened_pickle_strikes_back_as_soon_as_it_is_over_it) {
    enter_hall();
    obj_baddie& pickle = place("obj_pickle", 350);
    pickle.bombreset = 200;  // it has just struck
    run_at(12, actor_state::mach3);
    ASSERT_GE(frames_until([&] { return pickle.state == idle; }, 5), 0);
    // The player has to stop running completely, or he would go on frightening it and the wait
    // below would measure something else.
    release(right);
    release(attack);
    player().state = actor_state::normal;
    player().hsp = player().movespeed = 0;
    player().x = pickle.x - 100;
    ASSERT_GE(frames_until([&] { return pickle.state != idle; }, 150), 90);
    EXPECT_EQ(pickle.state, chase);
}

TEST_F(Enemies, a_pickle_that_finds_no_room_comes_back_where_it_was) {
    // The player stands in a shaft one cell wide. The usual place right beside him lies in the
    // wall, so the pickle has to return to the 150 pixels it started from.
    enter(R"(
        ####################
        # #                #
        # #                #
        #A#                #
        ####################)");
    frames(5);
    obj_baddie& pickle = place("obj_pickle", 150);
    pickle.y = double(player().y);
    // Both waits below also end when the pickle is gone, so that the ASSERT_TRUE can name the
    // reason.
    const Ref<obj_baddie> alive(pickle);
    ASSERT_GE(frames_until([&] { return !alive || alive->state == chase; }, 60), 0);
    ASSERT_GE(frames_until([&] { return !alive || alive->state == throw_; }, 60), 0);
    ASSERT_TRUE(alive) << "a wall has crushed it";
    EXPECT_GT(alive->x, player().x + 100);
}

TEST_F(Enemies, a_ninja_drops_its_disguise_and_keeps_its_distance) {
    enter_hall(100, thing("obj_ninja", 1500, "elite=1"));
    obj_baddie& ninja = *first<obj_baddie>();
    // 210 pixels from the ninja, which keeps still; at 1310 it is 190 and the disguise drops.
    player().x = 1290;
    frames(30);
    ASSERT_EQ(ninja.state, idle);
    player().x = 1310;
    frames(2);
    ASSERT_EQ(ninja.state, charge);
    EXPECT_TRUE(ninja.invincible);
    ASSERT_GE(frames_until([&] { return ninja.state == walk; }, 100), 30);
    player().x = 900;
    EXPECT_GE(frames_until([&] { return ninja.state == walk && std::abs(ninja.x - 900) < 241; }, 300), 0);
    int shots = 0;
    ASSERT_GE(frames_until([&] { return ninja.state == punch; }, 250), 0);
    while (ninja.state == punch) {
        const int before = instance_number<obj_enemybullet>();
        frames(1);
        // A shot is a frame after which there are more bullets than before it, so two bullets born
        // in one frame would count once.
        shots += instance_number<obj_enemybullet>() > before;
    }
    EXPECT_EQ(shots, 3);
}

TEST_F(Enemies, limbs_strike_in_a_rhythm_and_only_the_one_in_the_floor_lies_on_it) {
    for (const char* kind : {"obj_fakepeplimb", "obj_fakepeplimb2"}) {
        SCOPED_TRACE(kind);
        enter_hall();
        player().x = 300;
        obj_baddie& limb = place(kind, 210, 100);
        frames(40);
        EXPECT_EQ(limb.state, crouch) << "nobody has come near";
        // The first name has 15 letters, so kind[15] is its closing zero; in the second it is the
        // '2'. Only that second limb may hang above the floor.
        EXPECT_EQ(limb.y < standing - 50, kind[15] == '2');
        // This brings the distance from 210 down to 180, which sets the limb off.
        player().x += 30;
        ASSERT_GE(frames_until([&] { return limb.state == punch; }, 5), 0);
        player().x = 1500;
        ASSERT_GE(frames_until([&] { return limb.state == crouch; }, 100), 40);
        // The player is far away by now: once woken, the limb keeps its beat of exactly 100 frames
        // without him.
        EXPECT_EQ(frames_until([&] { return limb.state == punch; }, 150), 100);
        player().x = double(limb.x);
        player().y = double(limb.y);
        EXPECT_GE(frames_until_state(hurt, 5), 0);
    }
}

}  // namespace

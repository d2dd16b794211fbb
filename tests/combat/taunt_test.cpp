/*
 * Checks the taunting state from its start to its end: it freezes a run or a jump for a fixed time
 * and then hands back the state and speed it interrupted. A shot that arrives in its first frames
 * turns it into a parry, and a charged taunt strikes what is in view. Keys drive the player
 * through Play, while the fixture puts shots and enemies at distances measured from where he
 * stands at that moment. The last tests write the state directly to reach poses that the taunt key
 * isn't used for here.
 */
#include "game/combat/attacks.h"
#include "game/combat/hitboxes.h"
#include "game/combat/hurtbox.h"
#include "game/common/global.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/golf.h"
#include "game/player/player_sprites.h"
#include "game/progression/exit_gate.h"
#include "runtime/collision.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using enum Character;

using actor_state::taunting, actor_state::hit, actor_state::mach3, actor_state::normal, actor_state::parry;

namespace {

// A shot that a parry turns back
struct test_shot : obj_hurtbox {
    OBJECT(test_shot, obj_hurtbox)
    test_shot() { sprite_index = spr_player_mask; }
    // Moves by hsp alone, with no gravity, so the frame of arrival follows from distance and
    // speed: 60 pixels at speed 5 take at most 12 frames.
    void step() override { x += hsp; }
    void parried(const obj_parryhitbox& by) override;
};
void test_shot::parried(const obj_parryhitbox& by) { fly_away_from(by, *this); }

struct Taunt : Play {
    // A positive distance puts the shot to the right of the player, and the speed is negated so
    // that it flies left towards him. With a negative distance it would fly away.
    test_shot& shoot_at_player(double distance, double speed) {
        auto& shot = instance_create<test_shot>(player().x + distance, player().y);
        shot.hsp = -speed;
        return shot;
    }
    obj_baddie& place_enemy(double distance) {
        auto& enemy = instance_create<obj_baddie>(player().x + distance, player().y);
        // Gives the bare enemy a body of the player's size; a negative distance puts it on his
        // left.
        enemy.sprite_index = spr_player_mask;
        return enemy;
    }
};

TEST_F(Taunt, interrupts_a_run_for_20_frames) {
    enter(hall(90, 7));
    hold(attack);
    hold(right);
    ASSERT_GE(frames_until_state(mach3), 0);
    frames(10);
    const double x = player().x;
    tap(taunt);
    // Read while he already taunts: the speed of the run stays stored in movespeed although he
    // stands still.
    const double speed = player().movespeed;
    ASSERT_EQ(state(), taunting);
    EXPECT_EQ(frames_until([&] { return state() != taunting; }), 20);
    EXPECT_EQ(state(), mach3);
    // Twenty frames of running would cover about 20 times the speed. Less than twice the speed
    // leaves room only for the frames at the edges of the taunt.
    EXPECT_LT(player().x, x + 2 * speed);
    frames(1);
    EXPECT_GE(player().movespeed, 12);
    EXPECT_GE(player().hsp, 12);
}

TEST_F(Taunt, hangs_in_the_air_and_falls_on) {
    enter(hall(30, 12));
    hold(jump);
    frames(8);
    const double up = player().vsp;
    tap(taunt);
    // Measured after the tap, because he may still rise during the frame in which the taunt
    // begins.
    const double height_of_taunt = height();
    frames(15);
    EXPECT_NEAR(height(), height_of_taunt, 1);
    ASSERT_GE(frames_until([&] { return state() != taunting; }, 10), 0);
    // The upward speed from before the taunt has to come back; starting again from zero would drop
    // him straight down. The tolerance covers the frames just before and after.
    EXPECT_NEAR(player().vsp, up, 1.1);
}

TEST_F(Taunt, parries_a_shot_in_its_first_frames_only) {
    enter(hall(40, 7));
    for (const bool late : {false, true}) {
        SCOPED_TRACE(late);
        tap(taunt);
        if (late) frames(11);
        // The late shot starts closer so that it still meets the taunt: 11 frames of waiting and
        // at most 7 for 34 pixels at speed 5 make 18, under the 20 that a taunt lasts.
        test_shot& shot = shoot_at_player(late ? 34 : 60, 5);
        // Gives him points to lose, so that an unchanged score shows he wasn't hurt.
        const double points = global.collect = 100;
        ASSERT_GE(frames_until([&] { return state() != taunting || touches<obj_player>(shot); }, 30), 0);
        frames(1);
        EXPECT_EQ(state(), late ? taunting : parry);
        EXPECT_EQ(shot.hsp, late ? -5 : 5);
        frames(1);
        EXPECT_EQ(global.collect, points) << "nothing hurts a taunting player";
        // Otherwise the late shot, which still overlaps him, could hit him once the taunt is over
        // and keep him from getting back to normal.
        instance_destroy(shot);
        ASSERT_GE(frames_until_state(normal, 60), 0);
    }
}

TEST_F(Taunt, a_parry_strikes_whoever_stands_near) {
    enter(hall(40, 7));
    // The one that can't be parried stands nearest of all, so only its flag can spare it, while
    // the far one is spared by distance.
    obj_baddie &near = place_enemy(80), &far = place_enemy(300), &tough = place_enemy(-40);
    tough.parryable = false;
    far.image_xscale = near.image_xscale = -1;
    const double x = player().x;
    tap(taunt);
    // Starts almost on top of him, so even at speed 1 it meets the first frames of the taunt.
    shoot_at_player(20, 1);
    ASSERT_GE(frames_until_state(parry, 10), 0);
    frames(2);
    EXPECT_EQ(near.state, hit);
    EXPECT_TRUE(near.mach3destroy);
    EXPECT_NE(far.state, hit);
    EXPECT_NE(tough.state, hit);
    // He is pushed back to the left and yet goes on facing right.
    EXPECT_LT(player().x, x);
    EXPECT_EQ(player().xscale, 1);
}

TEST_F(Taunt, a_super_taunt_strikes_all_in_view_and_goes_back_to_the_first_move) {
    enter(hall(90, 12));
    obj_baddie &seen = place_enemy(200), &unseen = place_enemy(2000);
    auto& cheese = instance_create<obj_bigcheese>(player().x + 100, player().y);
    cheese.hp = 2;
    player().movespeed = 5;
    tap(taunt);
    frames(3);
    // The charge comes while he already taunts, so pressing up begins a second taunt out of the
    // first. If that one remembered the state it came from, he would return to taunting instead of
    // normal.
    player().supercharged = true;
    global.combotime = 60;  // the charge goes with the combo
    hold(up);
    frames(2);
    release(up);
    EXPECT_EQ(seen.state, hit);
    EXPECT_LT(seen.hp, 0);
    EXPECT_NE(unseen.state, hit);
    // The cheese stands within view too, nearer than the enemy that is struck, and must keep both
    // its points.
    EXPECT_EQ(cheese.hp, 2);
    EXPECT_FALSE(player().supercharged);
    ASSERT_GE(frames_until([&] { return state() != taunting; }, 90), 0);
    EXPECT_EQ(state(), normal);
}

TEST_F(Taunt, ten_kills_charge_both_players) {
    enter(hall(90, 12));
    global.coop = true;
    obj_player& second = *first<obj_player2>();
    second.state = normal;
    second.x = player().x + 60;
    second.y = double(player().y);
    // Each enemy is destroyed as soon as it is made, so the kills count without a blow from either
    // player.
    for (int kill = 0; kill < 10; ++kill) instance_destroy(place_enemy(400 + 40 * kill));
    frames(2);
    EXPECT_TRUE(player().supercharged);
    EXPECT_TRUE(second.supercharged);
    global.combotime = 0;
    frames(3);
    EXPECT_FALSE(player().supercharged);
    EXPECT_FALSE(second.supercharged);
}

TEST_F(Taunt, pays_ten_times_at_the_gate_of_an_escape) {
    enter(hall(20, 7, "obj_exitgate 96,200\n"));
    const auto pay = [&] {
        const double before = global.collect;
        // Keeps the combo alive through each taunt. The 25 frames below outlast the 20 of a taunt,
        // so the next press finds him free to begin again.
        global.combotime = 60;
        tap(taunt);
        frames(25);
        return global.collect - before;
    };
    EXPECT_EQ(pay(), 0) << "outside the escape";
    global.panic = true;
    // Ten taunts pay 25 each, 250 in all, and the eleventh pays nothing. The one made before the
    // escape hasn't used up any of the ten.
    for (int time = 0; time < 10; ++time) EXPECT_EQ(pay(), 25);
    EXPECT_EQ(pay(), 0);
}

// The other poses of the state, for whoever strikes them
TEST_F(Taunt, no_pose_holds_a_player_for_good) {
    for (Character character : all_characters) {
        SCOPED_TRACE(character);
        enter(hall(20, 7));
        player().character = character;
        load_character_sprites(player(), character, true);
        const Sprite poses[] = {
            player().spr_taunt,        player().spr_throw,
            player().spr_bossintro,    player().spr_dab,
            player().spr_machfreefall, character == P ? spr_player_levelcomplete : spr_playerN_victory};
        for (const Sprite& pose : poses) {
            SCOPED_TRACE(facts(pose).name);
            player().state = taunting;
            // Timer and picture are both reset, so no pose inherits what the one before it left
            // over.
            player().taunttimer = 20;
            player().sprite_index = pose;
            player().image_index = 0;
            EXPECT_GE(frames_until_state(normal, 120), 0);
        }
    }
}

TEST_F(Taunt, hanging_up_the_phone_starts_the_escape) {
    enter(hall(20, 7));
    player().state = taunting;
    player().sprite_index = spr_player_phoneidle;
    // Three times the length of an ordinary taunt: this pose doesn't end by the timer but waits
    // for a key.
    frames(60);
    ASSERT_EQ(state(), taunting);
    tap(jump);
    EXPECT_TRUE(global.panic);
    EXPECT_GE(frames_until_state(normal, 90), 0);
}

}  // namespace

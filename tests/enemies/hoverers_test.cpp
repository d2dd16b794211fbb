/*
 * Follows single kinds of enemies through their attacks: kicks, swoops, chains, presents and a
 * ghost that brings others. Most tests place one enemy at a measured distance, wait for its state
 * or the player's to change, and compare what has moved. Where a wait has a lower bound above 0,
 * an attack that comes too early fails as well as one that never comes, so the player is sure to
 * get a warning. Exact positions are compared where an enemy has to return to its place.
 */
#include <cmath>

#include "game/enemies/roster/enemies.h"
#include "game/player/character.h"
#include "game/player/reset.h"
#include "game/transformations/brick.h"
#include "game/transformations/rider.h"
#include "runtime/collision.h"
#include "runtime/room.h"
#include "tests/enemies/enemies.h"

using actor_state::blockstance, actor_state::hurt, actor_state::idle, actor_state::mach3, actor_state::normal,
    actor_state::pogo, actor_state::punch, actor_state::stun, actor_state::tumble, actor_state::walk;

namespace {

TEST_F(Enemies, a_kick_sends_players_rolling_and_only_hurts_v) {
    for (const Character character : {Character::P, Character::V}) {
        enter_hall();
        player().character = character;
        scr_characterspr(player());
        player().x = 1000;
        const Ref<obj_baddie> goblin(place("obj_pepgoblin", 20));
        // The same kick makes V hurt and sends P tumbling. It may not land before the fifth frame.
        ASSERT_GE(frames_until_state(character == Character::V ? hurt : tumble, 60), 5);
        EXPECT_EQ(player().hurted, character == Character::V);
        frames(2);
        EXPECT_LT(player().hsp, 0) << "away from the goblin";
        frames(10);
        EXPECT_TRUE(goblin) << "died of its own kick";
    }
}

TEST_F(Enemies, nobody_dies_of_kicking_a_player_into_a_wall) {
    for (const auto& [kind, up] : {std::pair{"obj_pepgoblin", 0}, {"obj_pepbat", 20}}) {
        enter_hall();
        // This is 15 pixels from the left wall, so the kicked player has nowhere to go and bounces
        // about right beside the kicker, who must survive that.
        player().x = 47;
        const Ref<obj_baddie> kicker(place(kind, 20, up));
        ASSERT_GE(frames_until_state(tumble, 100), 5) << kind;
        frames(30);
        EXPECT_TRUE(kicker) << kind;
    }
}

TEST_F(Enemies, a_bat_has_had_enough_after_one_kick) {
    enter_hall();
    player().x = 1000;
    obj_baddie& bat = place("obj_pepbat", 100, 150);
    const double x = bat.x, y = bat.y;
    // The player starts 50 pixels above the bat. In the two frames that follow he can't fall past
    // it, so it has no reason to attack yet.
    player().y = y - 50;
    frames(2);
    EXPECT_EQ(bat.state, idle) << "nobody is below it";
    ASSERT_GE(frames_until_state(tumble, 200), 30);
    ASSERT_GE(frames_until([&] { return bat.state == idle; }, 200), 0);
    // After its one kick the bat must be back exactly where it hung, not just near it.
    EXPECT_EQ(bat.x, x);
    EXPECT_EQ(bat.y, y);
}

TEST_F(Enemies, a_bat_reaches_whom_it_has_followed_with_its_first_kick) {
    enter_hall();
    obj_baddie& bat = place("obj_pepbat", 100, 60);
    frames(2);
    // Moving 400 pixels off makes the bat follow first, which takes it at least 100 frames. It
    // begins the kick while he is still more than 75 away and has to make up the rest during the
    // kick.
    player().x = bat.x + 400;
    ASSERT_GE(frames_until([&] { return bat.state == actor_state::throw_; }, 200), 100);
    EXPECT_GT(player().x, bat.x + 75) << "it comes on a level";
    EXPECT_GE(frames_until_state(tumble, 40), 20);
}

TEST_F(Enemies, a_ghoul_swoops_in_an_arc_and_comes_back) {
    enter_hall();
    player().x = 1200;
    obj_baddie& ghoul = place("obj_ghoul", -100, 150);
    const double x = ghoul.x, y = ghoul.y;
    ASSERT_GE(frames_until([&] { return ghoul.state == punch; }, 60), 20) << "without a warning";
    // The swoop lasts 44 frames and covers 440 pixels, 10 a frame. It leads from 1100 past the
    // player at 1200 to 1540 and ends at the height where it began, turned back towards him.
    EXPECT_EQ(frames_until([&] { return ghoul.state == idle; }, 60), 44);
    EXPECT_EQ(ghoul.x, x + 440);
    EXPECT_EQ(ghoul.y, y);
    EXPECT_EQ(ghoul.image_xscale, -1);
    EXPECT_TRUE(player().hurted);
}

TEST_F(Enemies, a_thrown_ghoul_bursts_on_the_floor) {
    enter_hall();
    const Ref<obj_baddie> ghoul(place("obj_ghoul", 400, 150));
    ghoul->state = stun;
    ghoul->thrown = true;
    ghoul->stunned = 200;
    ghoul->hsp = 5;
    double lowest = 0;
    // The height is read before each frame, so the last value is that of the ghoul's last moment.
    // If it fell through the floor, the loop would stop as well, but with a value that is too
    // large.
    for (; ghoul && lowest <= standing; frames(1)) lowest = ghoul->y;
    EXPECT_NEAR(lowest, standing, 0);
}

TEST_F(Enemies, a_sign_lets_the_piranhas_out_once) {
    enter_hall(60,
               "obj_piraneapple_sign 700,384\nobj_water 960,416 scale 3,1\nobj_piraneapple_spawn 1000,440\n"
               "obj_piraneapple_spawn 900,440 trigger=2");
    player().x = 700;
    frames(3);
    // One of the two spawns has trigger=2 and must stay quiet when this sign is passed.
    ASSERT_EQ(instance_number<obj_baddie>(), 1);
    const Ref<obj_baddie> fish(*first<obj_baddie>());
    ASSERT_GE(frames_until([&] { return fish->state == walk; }, 100), 20);
    ASSERT_GE(frames_until_state(hurt, 100), 0);

    obj_baddie& body = place("obj_cheeseslime", 0);
    frames(1);
    // The fish has moved on in the meantime, so the body is put at its present place before it is
    // thrown.
    body.x = double(fish->x);
    body.state = stun;
    body.stunned = 100;
    body.thrown = true;
    body.vsp = -2;
    frames(2);
    EXPECT_FALSE(fish);
    player().x = 700;
    frames(5);
    // The one that is left is the thrown body. The player stands at the sign again and no second
    // fish has come.
    EXPECT_EQ(instance_number<obj_baddie>(), 1);
}

// Whoever is put on the chain can get rid of it, by himself and whatever he is.
TEST_F(Enemies, everybody_whom_a_ham_cuff_holds_can_break_its_chain) {
    for (const Character character : all_characters) {
        SCOPED_TRACE(name_of(character));
        enter_hall(100);
        player().character = character;
        scr_characterspr(player());
        player().x = 1500;
        const Ref<obj_baddie> cuff(place("obj_hamkuff", 0));
        frames(5);
        // The cuff leaves this character alone, so it keeps walking and there is nothing to break.
        if (character == Character::M) {
            EXPECT_EQ(cuff->state, walk) << "he couldn't";
            continue;
        }
        ASSERT_EQ(cuff->state, blockstance);
        // He charges up on his pogo stick instead of running, so his charge is awaited rather than
        // mach3.
        if (character == Character::N_POGO) {
            hold(attack);
            hold(left);
            tap(jump);
            ASSERT_GE(frames_until([&] { return player().pogochargeactive; }, 900), 0);
            release(left);
            hold(right);
        } else {
            hold(attack);
            hold(left);
            // The chain has to be long enough for a run-up: he gets to mach3 on it while it keeps
            // him within 300 pixels. Turning round at that speed then breaks it.
            EXPECT_GE(frames_until_state(mach3, 300), 30);
            EXPECT_LT(cuff->x - player().x, 300) << "it holds";
            release(left);
            hold(right);
        }
        EXPECT_GE(frames_until([&] { return !cuff; }, 120), 0);
        release(attack);
        release(right);
    }
}

TEST_F(Enemies, a_piranha_goes_for_a_ham_rather_than_for_players) {
    enter_hall(100);
    player().x = 300;
    const obj_baddie& fish = place("obj_piraneapple", 1600);
    instance_create(2000, fish.y, find_kind("obj_ham"));
    frames(300);
    // The ham lies about 100 pixels from the fish and the player 1600, so it takes a swim right
    // across the hall to hurt him.
    EXPECT_LT(std::abs(fish.x - 2000), 600);
    EXPECT_FALSE(player().hurted);
}

TEST_F(Enemies, a_ham_cuff_lets_go_of_a_skateboarder_who_could_never_break_free) {
    enter_hall();
    const Ref<obj_baddie> cuff(place("obj_hamkuff", 0));
    frames(3);
    ASSERT_EQ(cuff->state, blockstance);
    instance_create(player().x, player().y, find_kind("obj_skateboard"));
    ASSERT_GE(frames_until([&] { return player().skateboarding; }, 5), 0);
    frames(5);
    // The cuff must give way and not the skateboard.
    EXPECT_TRUE(player().skateboarding);
    EXPECT_EQ(cuff->state, walk);
}

TEST_F(Enemies, a_rider_loses_his_rat_to_a_ham_cuff_and_punches_it_free) {
    enter_hall();
    player().x = 1000;
    put_on_rat(player(), true);
    const Ref<obj_baddie> cuff(place("obj_hamkuff", 250));
    frames(3);
    ASSERT_EQ(cuff->state, blockstance);
    EXPECT_FALSE(player().brick);
    ASSERT_TRUE(instance_exists<obj_brickcomeback>());
    frames(60);
    // The rat doesn't come back by itself but stays at the cuff until that is destroyed.
    EXPECT_LT(std::abs(first<obj_brickcomeback>()->x - cuff->x), 50);
    hold(right);
    // He walks up to within 100 pixels first, so that the punch reaches the cuff.
    ASSERT_GE(frames_until([&] { return player().x > cuff->x - 100; }, 100), 0);
    tap(slap);
    ASSERT_GE(frames_until([&] { return !cuff; }, 60), 0);
    release(right);
    EXPECT_GE(frames_until([&] { return player().brick; }, 200), 0);
}

TEST_F(Enemies, a_false_santa_waits_until_his_presents_are_dealt_with) {
    enter_hall(60, "obj_fakesanta 700,200 content=obj_cheeseslime");
    player().x = 700;
    // The santa is an enemy too and is taken off the count.
    const auto dropped = [] { return instance_number<obj_baddie>() - 1; };
    ASSERT_GE(frames_until([&] { return dropped() == 3; }, 900), 300);
    frames(300);
    // He stops at three presents. Another 300 frames, as long as the first three took at least,
    // must not bring a fourth.
    EXPECT_EQ(dropped(), 3);
    instance_destroy(*instance_nearest(0, 480, find_kind("obj_cheeseslime")));
    // With one of them gone the count is 2, so reaching 3 again means that he has dropped a new
    // one.
    EXPECT_GE(frames_until([&] { return dropped() == 3; }, 400), 0);
}

TEST_F(Enemies, who_comes_out_of_a_present_on_a_slope_runs_on) {
    enter_hall(60, "obj_slope 100,160 scale 40,8\nobj_fakesanta 700,100 content=obj_snowman");
    const Kind snowman = find_kind("obj_snowman");
    // Puts the player back before each look, or he would slide down the slope and out of the
    // santa's reach.
    const auto wait_on_slope = [&] {
        player().x = 700;
        player().y = 260;
        return instance_exists(snowman);
    };
    ASSERT_GE(frames_until(wait_on_slope, 600), 100);
    const Instance& runner = *instance_nearest(700, 300, snowman);
    const double x = runner.x;
    frames(20);
    EXPECT_GT(std::abs(runner.x - x), 50);
}

TEST_F(Enemies, what_hunts_players_through_walls_is_knocked_away_and_ends_with_the_run) {
    enter_hall();
    player().x = 1000;
    const auto& hazard = instance_create<obj_necoarc_hazard>(1300, 300);
    ASSERT_GE(frames_until_state(hurt, 300), 60);
    player().state = actor_state::grabdash;
    frames(2);
    // The grab dash sends it more than 500 pixels up within two frames, walls or not.
    EXPECT_LT(hazard.y, player().y - 500);
    room::restart();
    frames(2);
    // It outlasts a restart of the room. Resetting the player is what ends the run and removes it.
    EXPECT_TRUE(instance_exists<obj_necoarc_hazard>());
    scr_playerreset();
    EXPECT_FALSE(instance_exists<obj_necoarc_hazard>());
}

TEST_F(Enemies, the_ghost_of_the_hard_mode_brings_enemies) {
    enter_hall();
    player().x = 1000;
    global.heatmeter_threshold = 2;
    instance_create(1000, 300, find_kind("obj_hardmode_ghost"));
    instance_create(1000, 300, find_kind("obj_hardmode_ghost"));
    // A second ghost gives way to the one that is there, so entering rooms can't pile them up.
    EXPECT_EQ(instance_number(find_kind("obj_hardmode_ghost")), 1);
    ASSERT_GE(frames_until([&] { return instance_exists<obj_baddie>(); }, 500), 100);
    // Important enemies pay neither points nor combo, so the ghost is no endless source of them.
    EXPECT_TRUE(first<obj_baddie>()->important);
}

}  // namespace

/*
 * Checks enemies that spit, drop or throw things, along with a few older kinds and a test dummy.
 * Projectiles are mostly followed by counting the instances of a kind through number_of: the count
 * going up marks the shot, and the count going down marks its end. place puts an enemy at a
 * distance from the player and, if given, at a height, so the player is moved first. Where a scene
 * needs an enemy stunned or a player at full speed, the state is written directly, and a Ref tells
 * whether the enemy has survived.
 */
#include "game/combat/projectiles.h"
#include "game/enemies/framework/projectiles.h"
#include "runtime/collision.h"
#include "runtime/room.h"
#include "tests/enemies/enemies.h"

using actor_state::hurt, actor_state::hit, actor_state::knightpep, actor_state::bump, actor_state::charge,
    actor_state::cheesepep, actor_state::mach3, actor_state::cheeseball, actor_state::normal,
    actor_state::slipbanan, actor_state::stun, actor_state::walk;

namespace {

// Finds the kind by name, for things that are not looked up through a C++ type here.
int number_of(std::string_view kind) { return instance_number(find_kind(kind)); }

TEST_F(Enemies, a_spike_hurts_and_a_big_one_breaks_into_two) {
    enter_hall();
    player().x = 1000;
    place("obj_spitcheese", 200);
    EXPECT_GE(frames_until([&] { return number_of("obj_spitcheesespike") == 1; }, 100), 50);
    EXPECT_GE(frames_until([&] { return player().hurted; }, 100), 0);

    // Starts again in a new hall, so that neither the first cheese nor the injury carries over.
    enter_hall();
    player().x = 1000;
    place("obj_spitcheese", 390).elite = true;
    ASSERT_GE(frames_until([&] { return number_of("obj_bigspitcheesespike") == 1; }, 100), 50);
    // The big spike flies for at least 10 frames. When it breaks there must be exactly two small
    // ones, which last at least 10 frames themselves.
    ASSERT_GE(frames_until([&] { return number_of("obj_bigspitcheesespike") == 0; }, 100), 10);
    EXPECT_EQ(number_of("obj_spitcheesespike"), 2);
    EXPECT_GE(frames_until([&] { return number_of("obj_spitcheesespike") == 0; }, 100), 10);
}

TEST_F(Enemies, players_slip_on_the_newest_peel_of_a_monkey) {
    enter_hall();
    player().x = 1500;
    obj_baddie& monkey = place("obj_swedishmonkey", -600);
    ASSERT_GE(frames_until([&] { return number_of("obj_slipnslide") == 1; }, 100), 40);
    const Ref<Instance> first_peel(*instance_nearest(0, 0, find_kind("obj_slipnslide")));
    // The old peel goes when the next one is thrown, at least 200 frames later, so there is still
    // just one.
    ASSERT_GE(frames_until([&] { return !first_peel; }, 300), 200);
    ASSERT_EQ(number_of("obj_slipnslide"), 1);
    frames(60);

    // Drops the player onto the peel from 40 above in the given state and returns the state he is
    // in one frame later. The peel is used up in either case, even when he does not slip.
    const auto step_on_it = [&](actor_state as) {
        const Ref<Instance> peel(*instance_nearest(0, 0, find_kind("obj_slipnslide")));
        player().state = as;
        player().movespeed = 8;
        player().x = double(peel->x);
        player().y = peel->y - 40;
        frames(1);
        EXPECT_FALSE(peel);
        return state();
    };
    // In the normal state he slips and is flung upwards. As a cheeseball he rolls on unchanged.
    EXPECT_EQ(step_on_it(normal), slipbanan);
    EXPECT_LT(player().vsp, -10);
    // He is moved away so that the monkey can throw a new peel for the next step.
    player().x = 2300;
    ASSERT_GE(frames_until([&] { return number_of("obj_slipnslide") == 1; }, 300), 0);
    frames(60);
    EXPECT_EQ(step_on_it(cheeseball), cheeseball);

    monkey.elite = true;
    player().state = normal;
    player().x = 2300;
    ASSERT_GE(frames_until([&] { return number_of("obj_evilbanana") == 1; }, 300), 0);
    // The banana of an elite monkey does not outlive it by more than a frame.
    instance_destroy(monkey);
    frames(1);
    EXPECT_EQ(number_of("obj_evilbanana"), 0);
}

TEST_F(Enemies, a_slug_coughs_and_an_elite_shoots) {
    for (const bool elite : {false, true}) {
        enter_hall();
        player().x = 1000;
        place("obj_smokingpizzaslice", 70).elite = elite;
        // The elite differs in what it fires, while the warning of at least 30 frames and the harm
        // are checked alike for both.
        const auto comes = [&] {
            return number_of(elite ? "obj_enemybullet" : "obj_smokingprojectile") == 1;
        };
        ASSERT_GE(frames_until(comes, 100), 30);
        EXPECT_GE(frames_until([&] { return player().hurted; }, 60), 0);
    }
}

TEST_F(Enemies, a_slug_wanders_as_it_likes) {
    enter_hall();
    obj_baddie& slug = place("obj_smokingpizzaslice", 1200);
    int steps = 0, turns = 0;
    double facing = slug.image_xscale;
    for (int frame = 0; frame < 3000; ++frame) {
        const double x = slug.x;
        frames(1);
        steps += slug.x != x;
        turns += slug.image_xscale != facing;
        facing = slug.image_xscale;
        ASSERT_EQ(slug.state, walk);
    }
    // It wanders without a fixed pattern, so the bounds are wide: in 3000 frames it must move in
    // more than a tenth of them and rest in more than a tenth.
    EXPECT_GT(steps, 300);
    EXPECT_LT(steps, 2700);
    EXPECT_GT(turns, 1);

    // An image_index below 1 is the very first picture of the turn, so the stun strikes before the
    // turn is done.
    const auto begins_to_turn = [&] { return slug.sprite_index == slug.turnspr && slug.image_index < 1; };
    ASSERT_GE(frames_until(begins_to_turn, 2000), 0);
    slug.state = stun;
    const double x = slug.x = 2000;
    // Being stunned cuts the turn short. The slug must still move off at some later time and not
    // wait for the end of a turn that will never come.
    EXPECT_GE(frames_until([&] { return slug.x != x; }, 3000), 0) << "startled in its turn";
}

TEST_F(Enemies, a_slug_that_rests_on_a_belt_rides_along) {
    // The belt covers the whole length of the hall, so it does not matter where the slug chooses
    // to rest.
    enter_hall(200, concat("obj_railh 0,", floor, " scale 200,1 maxmovespeed=2\n"));
    obj_baddie& slug = place("obj_smokingpizzaslice", 5800);
    ASSERT_GE(frames_until([&] { return slug.sprite_index == slug.idlespr; }, 1500), 0);
    const double x = slug.x;
    frames(10);
    // It is still at rest after 10 frames, so the way it has gone comes from the belt. At a full
    // speed of 2 that would be 20 pixels to the left.
    ASSERT_EQ(slug.sprite_index, slug.idlespr);
    EXPECT_LT(slug.x, x - 10);
}

TEST_F(Enemies, a_bomber_drops_only_on_who_is_below) {
    enter_hall();
    player().x = 1000;
    obj_baddie& hen = place("obj_kentukybomber", 50, 250);
    const double height = hen.y;
    const auto burns = [&] { return number_of("obj_kentukybombfire") == 1; };
    ASSERT_GE(frames_until(burns, 200), 20);
    // Dropping a bomb must not change the height at which it flies.
    EXPECT_EQ(hen.y, height);
    frames(60);
    EXPECT_FALSE(burns());

    player().x = 2300;
    EXPECT_EQ(frames_until([&] { return number_of("obj_kentukybomb") > 0; }, 300), -1);

    // Stunned, it falls to the floor. It then has to climb back to exactly the height it started
    // from, which takes at least 200 frames.
    hen.state = stun;
    hen.stunned = 30;
    ASSERT_GE(frames_until([&] { return hen.grounded; }, 200), 0);
    EXPECT_GE(frames_until([&] { return hen.y == height; }, 500), 200);
}

TEST_F(Enemies, a_bomber_that_gets_up_lays_its_bomb_on_the_floor) {
    enter_hall();
    player().x = 1000;
    obj_baddie& hen = place("obj_kentukybomber", 50);
    hen.state = stun;
    const Kind fire = find_kind("obj_kentukybombfire");
    ASSERT_GE(frames_until([&] { return first(fire); }, 200), 0);
    // y grows downwards, so at most floor means that the fire is not inside the ground, though the
    // hen lay on it when it let go of the bomb.
    EXPECT_LE(first(fire)->y, floor);
}

TEST_F(Enemies, a_dying_saucer_takes_others_along) {
    enter_hall();
    obj_baddie& ufo = place("obj_miniufo", 700, 100);
    // The slime is 20 pixels to the side and 40 below, close enough to be caught when the saucer
    // goes down.
    const Ref<obj_baddie> other(place("obj_cheeseslime", 720, 60));
    frames(5);
    EXPECT_EQ(ufo.state, walk);
    instance_destroy(ufo);
    EXPECT_GE(frames_until([&] { return !other; }, 60), 0);
}

TEST_F(Enemies, a_woken_chicken_runs_away_and_drops_dynamite) {
    enter_hall(120);
    player().x = 500;
    obj_baddie& chicken = place("obj_banditochicken", 600);
    const double x = chicken.x;
    frames(100);
    ASSERT_EQ(chicken.x, x) << "it sleeps";
    // From 600 away it slept on; at 300 it wakes, needs at least 20 frames to get going and then
    // runs to the right, away from him.
    player().x = x - 300;
    ASSERT_GE(frames_until([&] { return chicken.state == charge; }, 60), 20);
    frames(30);
    EXPECT_GT(chicken.x, x + 200);
    ASSERT_GE(frames_until([&] { return number_of("obj_banditochicken_dynamite") == 1; }, 100), 50);
    ASSERT_GE(frames_until([&] { return number_of("obj_canonexplosion") == 1; }, 200), 50);

    // The player is now much further off than when it slept. That it charges again after the stun
    // shows that distance no longer matters once it is awake.
    chicken.state = stun;
    chicken.stunned = 10;
    player().x = 300;
    EXPECT_GE(frames_until([&] { return chicken.state == charge; }, 200), 20) << "it never sleeps again";
}

TEST_F(Enemies, a_cheese_robot_turns_players_into_cheese) {
    enter_hall();
    player().x = 1000;
    place("obj_cheeserobot", 250);
    ASSERT_GE(frames_until_state(cheesepep, 120), 20);
}

TEST_F(Enemies, who_touches_a_cheese_robot_bounces_off_or_breaks_it) {
    enter_hall();
    player().x = 1000;
    const Ref<obj_baddie> robot(place("obj_cheeserobot", 0));
    // Landing on it stuns the robot and sends the player back up.
    fall_onto(*robot);
    ASSERT_GE(frames_until([&] { return robot->state == stun; }, 60), 0);
    EXPECT_LT(player().vsp, 0);

    robot->state = walk;
    robot->bombreset = 1000;
    robot->hsp = robot->vsp = player().vsp = 0;
    robot->x = 1500;
    robot->y = standing;
    // At 20 pixels and in the normal state he bounces off and the robot stays whole.
    player().x = 1480;
    player().y = standing;
    player().state = normal;
    ASSERT_GE(frames_until_state(bump, 60), 0);

    global.combo = 1;
    // A full combotime keeps the combo of 1 alive during the run-up: 300 pixels at 14 a frame are
    // about 22 frames. Breaking the robot then makes it 2 and pays 20.
    global.combotime = full_time;
    const double before = global.collect;
    player().x = 1200;
    player().y = standing;
    run_at(14, mach3);
    ASSERT_GE(frames_until([&] { return !robot; }, 60), 0);
    EXPECT_EQ(global.combo, 2);
    EXPECT_EQ(global.collect, before + 20);
}

TEST_F(Enemies, a_grandpa_punches_everybody_but_knights) {
    enter_hall();
    player().x = 1000;
    const Ref<obj_baddie> grandpa(place("obj_grandpa", 10));
    ASSERT_GE(frames_until_state(hurt, 10), 0);
    ASSERT_GE(frames_until_state(normal, 300), 0);
    // The player has just recovered and is put right back on him. The second punch must come
    // within 10 frames, with no pause after the first.
    player().x = double(grandpa->x);
    EXPECT_GE(frames_until_state(hurt, 10), 0) << "at once again";
    player().x = double(grandpa->x);
    player().y = double(grandpa->y);
    // As a knight he breaks grandpa on touch, within a single frame.
    player().state = knightpep;
    frames(1);
    EXPECT_FALSE(grandpa);
}

TEST_F(Enemies, one_spawner_waits_until_nobody_looks) {
    enter_hall(120, "obj_baddiecameraspawner 600,370 content=obj_cheeseslime");
    player().x = 600;
    frames(200);
    EXPECT_EQ(instance_number<obj_baddie>(), 0);
    // Far from the spawner the enemy comes. The next follows exactly 50 frames after its loss,
    // with the player still away.
    player().x = 2500;
    ASSERT_GE(frames_until([] { return instance_exists<obj_baddie>(); }, 200), 0);
    instance_destroy(*first<obj_baddie>());
    EXPECT_EQ(frames_until([] { return instance_exists<obj_baddie>(); }, 200), 50);
}

TEST_F(Enemies, an_older_tomato_throws_players_up) {
    enter_hall();
    player().x = 1000;
    place("obj_clownmatoOLD", 10, 5);
    frames(1);
    EXPECT_EQ(state(), actor_state::jump);
    EXPECT_LT(player().vsp, -15);
}

TEST_F(Enemies, an_older_squire_gallops_into_the_wall_and_can_then_be_beaten) {
    enter_hall(40);
    player().x = 900;
    const Ref<obj_baddie> squire(place("obj_weeniesquireOLD", -300));
    // Faces it to the right, where the player stands 300 away. It runs him down and goes on until
    // it is stunned.
    squire->image_xscale = 1;
    ASSERT_GE(frames_until([&] { return squire->state == charge; }, 10), 0);
    ASSERT_GE(frames_until([&] { return player().hurted; }, 200), 0);
    ASSERT_GE(frames_until([&] { return squire->state == stun && squire->grounded; }, 200), 0);
    player().x = double(squire->x);
    player().y = double(squire->y);
    player().state = normal;
    run_at(14, mach3);
    // Set again after run_at, so that he is 20 short of the squire and already at full speed. The
    // squire falls, but its mount stays behind.
    player().x = squire->x - 20;
    EXPECT_GE(frames_until([&] { return !squire; }, 5), 0);
    EXPECT_EQ(number_of("obj_weeniemount"), 1);
}

TEST_F(Enemies, an_older_tank_attacks_and_brings_somebody_in_turn) {
    enter_hall();
    player().x = 1000;
    const Ref<obj_baddie> tank(place("obj_tankOLD", 600));
    frames(200);
    ASSERT_EQ(tank->state, actor_state::idle) << "it sleeps";
    // Brings him from 600 to 300 away, which wakes the tank. The slime it calls in comes no sooner
    // than 200 frames later.
    player().x = 1300;
    const auto brings = [] { return number_of("obj_cheeseslime") > 0; };
    ASSERT_GE(frames_until(brings, 900), 200);

    obj_baddie& body = *static_cast<obj_baddie*>(instance_nearest(0, 0, find_kind("obj_cheeseslime")));
    body.x = double(tank->x);
    body.y = double(tank->y);
    // Makes the slime a body that somebody has thrown, right on top of the tank. One such hit is
    // enough to end it and leaves two slices.
    body.state = stun;
    body.stunned = 100;
    body.thrown = true;
    body.vsp = -2;
    EXPECT_GE(frames_until([&] { return !tank; }, 3), 0);
    EXPECT_EQ(number_of("obj_pizzaslice"), 2);
}

TEST_F(Enemies, an_older_tank_leaves_slices_on_every_visit_but_dies_once) {
    enter_hall(80, thing("obj_tankOLD", 1500));
    instance_destroy(*first(find_kind("obj_tankOLD")));
    for (int visit = 0; visit < 2; ++visit) {
        // Enters the same room again. The tank stays gone and leaves no second corpse, yet there
        // are two slices on each visit, neither none nor four.
        room::go_to(room::current());
        frames(2);
        EXPECT_EQ(number_of("obj_tankOLD"), 0);
        EXPECT_EQ(number_of("obj_sausageman_dead"), 0);
        EXPECT_EQ(number_of("obj_pizzaslice"), 2);
    }
}

TEST_F(Enemies, an_older_squire_is_stopped_by_no_taunt_and_an_older_tank_by_no_parry) {
    for (const bool super : {false, true}) {
        SCOPED_TRACE(super);
        enter_hall();
        player().x = 1000;
        const obj_baddie &squire = place("obj_weeniesquireOLD", 80), &tank = place("obj_tankOLD", -80);
        if (super) {
            player().supercharged = true;
            global.combotime = 60;  // the charge goes with the combo
            hold(up);
        }
        tap(taunt);
        // A bullet on the very spot where he has just taunted turns the taunt into a parry.
        if (!super) instance_create<obj_enemybullet>(player().x, player().y);
        frames(3);
        ASSERT_EQ(state(), super ? actor_state::taunting : actor_state::parry);
        EXPECT_NE(squire.state, hit);
        // One line serves both rounds: the supercharged taunt must hit the tank and the parry must
        // not. The squire is hit by neither.
        EXPECT_EQ(tank.state == hit, super);
    }
}

TEST_F(Enemies, bullets_make_a_dummy_reel_until_the_fourth) {
    enter_hall();
    const Ref<obj_baddie> dummy(place("obj_dummyTEST", 400));
    frames(5);
    // Each of the first three bullets makes it stagger for at least 45 frames. The next is fired
    // only once it walks again, so that each one counts as a hit of its own.
    for (int bullet = 0; bullet < 3; ++bullet) {
        instance_create<obj_shotgunbullet>(dummy->x, dummy->y);
        frames(3);
        ASSERT_TRUE(dummy);
        EXPECT_EQ(dummy->state, actor_state::staggered);
        ASSERT_GE(frames_until([&] { return dummy->state == walk; }, 200), 45);
    }
    instance_create<obj_shotgunbullet>(dummy->x, dummy->y);
    frames(3);
    EXPECT_FALSE(dummy);
}

}  // namespace

// The bosses who are fought like enemies, against the clock

#include "game/bosses/elite/elite.h"

#include "game/bosses/elite/marble.h"
#include "game/bosses/framework/timer_controller.h"
#include "game/enemies/framework/contact_box.h"
#include "game/enemies/framework/explosives.h"
#include "game/level_objects/blocks.h"
#include "game/transformations/brick.h"
#include "game/transformations/rider.h"
#include "tests/enemies/enemies.h"

namespace {

// One who just stands there
struct obj_testboss : EliteBoss {
    OBJECT(obj_testboss, EliteBoss)
    obj_testboss() {
        wear({.walk = spr_baddie});
        // The tests count down from these three: 2 is left after one hit taken, still 3 after a
        // mere stun.
        elitehit = 3;
        walks = false;
    }
};

struct Elites : Enemies {
    // The hall has to be entered first, as it is the room in which he is placed. The cast relies
    // on the name in the string and the type being the same kind. The reference goes stale once he
    // is destroyed, so a test in which he may die holds a Ref instead.
    obj_testboss& stand_before(double ahead) {
        enter_hall();
        return static_cast<obj_testboss&>(place("obj_testboss", ahead));
    }
};

TEST_F(Elites, lose_one_hit_to_a_move_that_kills_others) {
    obj_testboss& boss = stand_before(120);
    run_at(13, actor_state::mach3);
    // frames_until gives the number of frames waited, or a negative number if the limit passes
    // first. At least 0 therefore means that it happened in time, and less than 0, as asked
    // further below, that it did not.
    ASSERT_GE(frames_until([&] { return boss.elitehit == 2; }, 120), 0);
    // With the keys still down the player could run into him again and cost him a second hit,
    // which the last line would count.
    release(right);
    release(attack);
    EXPECT_GE(frames_until([&] { return !boss.invincible; }, 120), 0) << "and get up again";
    EXPECT_EQ(boss.elitehit, 2);
}

TEST_F(Elites, are_only_stunned_by_a_rat) {
    obj_testboss& boss = stand_before(300);
    put_on_rat(player(), true);
    fall_onto(boss);
    player().state = actor_state::ratmountjump;
    ASSERT_GE(frames_until([&] { return boss.state == actor_state::stun; }, 60), 0);
    EXPECT_EQ(boss.elitehit, 3);
}

TEST_F(Elites, stand_in_walls_unharmed) {
    const Ref<obj_testboss> boss(stand_before(300));
    instance_create<obj_solid>(boss->x, boss->y);
    frames(5);
    EXPECT_TRUE(boss);
}

TEST_F(Elites, may_have_bombs_sent_after_players) {
    enter_hall(80, thing("obj_videzedad", 2000) + thing("obj_pepperbombspawner", 600));
    EXPECT_GE(frames_until([] { return instance_exists<obj_bombexplosion>(); }, 800), 500);
    EXPECT_LT(std::abs(first<obj_bombexplosion>()->x - player().x), 100);
}

// Whoever fights them here has only keys, too.
struct EliteFight : Play {
    // Starts the game in the playground if there is no player yet. A second call in the same test
    // finds one and just changes the room, with the player as he is by then.
    void begin(const char* room) {
        if (!instance_exists<obj_player1>()) play_from(Room("playground_elites"));
        room::go_to(Room(room));
        frames(2);
        ASSERT_GE(frames_until([] { return instance_exists<obj_player1>(); }), 0) << "behind a splash";
    }
    // Through the door before which he stands
    void be_too_slow_for_videzedad() {
        // A failed ASSERT leaves this function but not the test, so callers wrap the call in
        // ASSERT_NO_FATAL_FAILURE.
        hold(up);
        ASSERT_GE(frames_until([] { return room::current() == Room("floor2_roomvidezedad"); }), 0);
        release(up);
        // The clock is cut down to 10, so that the test need not wait for a whole round to run
        // out.
        first<obj_bosscontroller>()->round_timermax = 10;
        // Two waits, as this room is a stop on the way: the first sees the player arrive, the
        // second sees him leave. The room he is in afterwards is what callers check.
        ASSERT_GE(frames_until([] { return room::current() == timesuproom; }), 0);
        ASSERT_GE(frames_until([] { return room::current() != timesuproom; }), 0);
    }
    EliteBoss* boss() { return first<EliteBoss>(); }
    void go(bool to_right) {
        // The other key goes up first, so that left and right are not held together.
        release(to_right ? left : right);
        hold(to_right ? right : left);
    }
    void stop() {
        release(left);
        release(right);
    }
    void press(Key key) {
        // Meant to be called frame after frame, it taps in one call of nine: a tap sets pause to
        // 8, the next eight calls count it down to 0, and the ninth taps again. It counts calls,
        // not frames.
        if (pause-- <= 0) {
            tap(key);
            pause = 8;
        }
    }
    void leap() {
        if (player().grounded) air = 20;
    }
    void next_frame() {
        // The count goes down before it is compared, so an air of 20 holds the key for 19 frames
        // and lets it go in the 20th. Keys have to be chosen before this call, because the frame
        // runs here.
        --air > 0 ? hold(jump) : release(jump);
        frames(1);
    }
    // Limit of a fight in frames. If the boss still stands by then, the loop ends and the
    // EXPECT_FALSE(boss()) after it fails, instead of the test running on.
    static constexpr int clock = 7200;
    int air = 0;  // frames for which a jump is held
    int pause = 0;
};

TEST_F(EliteFight, one_uppercut_ends_nobody) {
    begin("floor2_roomvidezedad");
    const Ref<EliteBoss> videzedad(*boss());
    const double hits = videzedad->elitehit;
    player().x = 500;
    grab_enemy(player(), *videzedad);
    frames(20);
    hold(up);
    tap(slap);
    // His disappearance ends the wait too, before anything is read from him. The ASSERT then tells
    // that case from a mere hit.
    EXPECT_GE(frames_until([&] { return !videzedad || videzedad->elitehit < hits; }, 120), 0);
    ASSERT_TRUE(videzedad);
    EXPECT_EQ(videzedad->elitehit, hits - 1);
    EXPECT_GE(frames_until([&] { return videzedad->grounded; }, 120), 0) << "and he comes down again";
}

TEST_F(EliteFight, whoever_is_thrown_into_a_corner_is_up_at_once_too) {
    begin("floor2_roomvidezedad");
    const Ref<EliteBoss> videzedad(*boss());
    const double hits = videzedad->elitehit;
    player().x = 1050;
    grab_enemy(player(), *videzedad);
    frames(20);
    tap(slap);
    ASSERT_GE(frames_until([&] { return videzedad->elitehit < hits; }, 60), 0);
    // Guarding and leaping are both good answers. What fails is a boss who does neither for 60
    // frames and could be grabbed again.
    EXPECT_GE(frames_until([&] { return videzedad->is_guarded() || videzedad->leaps(); }, 60), 0)
        << "he waits for the next throw";
}

TEST_F(EliteFight, videzedad_leaps_away_from_a_rider_whom_he_has_run_over) {
    begin("floor2_roomvidezedad");
    put_on_rat(player(), true);
    player().x = 560;
    ASSERT_GE(frames_until_state(actor_state::ratmounthurt), 0);
    EXPECT_TRUE(boss()->leaps());
}

TEST_F(EliteFight, videzedad_leaps_over_the_marble_beside_him) {
    begin("floor2_roomvidezedad");
    const Ref<EliteBoss> videzedad(*boss());
    auto& marble = drop_marble(400);
    marble.parentID = instance_nearest<obj_pepper_groundpoundspot>(0, 0);
    ASSERT_GE(frames_until([&] { return marble.rests(); }, 120), 0);
    frames(2);
    // Both stand at 447, 47 to the right of where the marble was dropped, so the strike meets the
    // player at once and the leap begins close beside the marble.
    videzedad->x = player().x = 447;
    videzedad->y = double(player().y);
    videzedad->image_xscale = 1;
    videzedad->state = actor_state::shoulderbash;  // strikes the player, and leaps away
    EXPECT_GE(frames_until([&] { return !videzedad || videzedad->state == actor_state::bodyslam; }, 200), 0);
    EXPECT_TRUE(videzedad) << "fell out of the room";
}

TEST_F(EliteFight, videzedad_is_thrown_until_marble_ends_him) {
    begin("floor2_roomvidezedad");
    // The keys are chosen anew in each frame. With the boss in hand a slap throws him; if he
    // charges from less than 160 away the player jumps; otherwise the player runs at him and slaps
    // within 200, unless he is invincible.
    for (int frame = 0; frame < clock && boss(); ++frame) {
        const double ahead = boss()->x - player().x;
        stop();
        if (state() == actor_state::grab) {
            press(slap);
        } else if (boss()->state == actor_state::shoulderbash && std::abs(ahead) < 160) {
            leap();
        } else {
            go(ahead > 0);
            if (!boss()->invincible && std::abs(ahead) < 200) press(slap);
        }
        next_frame();
    }
    EXPECT_FALSE(boss());
    frames(1);
    EXPECT_EQ(state(), actor_state::arenaintro) << "a pose";
    begin("floor2_roomvidezedad");
    EXPECT_TRUE(boss()) << "he is back on the next visit";
}

TEST_F(EliteFight, marble_that_ends_videzedad_leaves_the_winner_in_his_pose) {
    begin("floor2_roomvidezedad");
    boss()->state = actor_state::walk;
    boss()->elitehit = 1;
    player().x = boss()->x - 20;
    drop_marble(boss()->x);
    ASSERT_GE(frames_until([&] {
                  // The pointer turns into a bool: while the boss lives both flags are true, so
                  // the player is not hurt before the marble lands. The call that finds no boss
                  // sets both to false, so in the pose he is without them, and the last check
                  // means something.
                  player().inv_frames = player().hurted = boss();
                  return !boss();
              }),
              0);
    frames(10);
    EXPECT_EQ(state(), actor_state::arenaintro);
    EXPECT_LT(frames_until_state(actor_state::hurt, 200), 0) << "as the pose ends";
}

TEST_F(EliteFight, videzedad_runs_into_marble_until_it_is_a_statue) {
    begin("floor2_roomvidezedad");
    EXPECT_GE(frames_until([] { return instance_exists<obj_pepper_marblestatue>(); }, 1200), 0);
    ASSERT_GE(frames_until([&] { return !boss()->invincible; }, 120), 0);
    EXPECT_GE(frames_until([&] { return boss()->invincible; }), 120) << "he takes a rest";
}

TEST_F(EliteFight, zevod_falls_to_the_rat_that_he_has_lent) {
    begin("playground_noise");
    ASSERT_TRUE(player().isrozudev);
    int times_lost = 0;
    bool lost = false;
    for (int frame = 0; frame < clock && boss(); ++frame) {
        const auto* caught = first<obj_brickcomeback>();
        const bool hangs = caught && caught->trapped;
        // A trapped rat has to be reached before the boss. The loop condition has just ruled out a
        // null boss, and the cast gives both branches one type.
        const Instance& target = hangs ? static_cast<const Instance&>(*caught) : *boss();
        const double ahead = target.x - player().x, above = player().y - target.y;
        // Counts catches, not frames: a rat that hangs for 30 frames adds one, because lost is
        // true from the second of them on.
        times_lost += hangs && !lost;
        lost = hangs;
        stop();
        // Near enough is 60 for the trapped rat, 20 if the boss is more than 40 higher or lower,
        // and 200 otherwise. With the boss 150 ahead on the same level the player stands still to
        // shoot, unless he faces away: then the product is negative and he takes a step to turn
        // round.
        if (std::abs(ahead) > (hangs ? 60 : std::abs(above) > 40 ? 20 : 200) || ahead * player().xscale < 0)
            go(ahead > 0);
        if (hangs && std::abs(ahead) < 100) {
            if (player().grounded)
                leap();
            else if (above < 40)
                press(slap);
        }
        if (!hangs && !boss()->invincible && std::abs(above) < 40 && ahead * player().xscale > 0)
            press(shoot);
        next_frame();
    }
    EXPECT_FALSE(boss());
    // There is no boss in another room either, so the loop would also end if the clock had thrown
    // the player out.
    EXPECT_EQ(room::current(), Room("playground_noise")) << "the time has run out";
    EXPECT_FALSE(player().isrozudev);
    // Otherwise a win in which the rat was not trapped once would pass, and freeing it would go
    // untested.
    EXPECT_GT(times_lost, 0);
}

TEST_F(EliteFight, may_be_tried_again_by_who_was_too_slow) {
    play_from(Room("playground_elites"));
    global.coop = true;
    player().x = 640;
    frames(30);
    ASSERT_NO_FATAL_FAILURE(be_too_slow_for_videzedad());
    EXPECT_EQ(room::current(), Room("playground_elites"));
    EXPECT_GE(frames_until_state(actor_state::normal), 0);
    EXPECT_GE(std::abs(player().x - first<obj_player2>()->x), 30) << "one would hide the other";
}

TEST_F(EliteFight, may_not_be_tried_again_in_an_escape) {
    play_from(Room("floor2_room3"));
    global.panic = true;
    player().x = 2750;
    player().y = 780;
    ASSERT_NO_FATAL_FAILURE(be_too_slow_for_videzedad());
    EXPECT_EQ(room::current(), rm_levelselect) << "nothing leads out of the museum any more";
}

TEST_F(EliteFight, whoever_is_in_the_door_as_a_boss_falls_gets_out) {
    begin("floor2_roomvidezedad");
    hold(up);
    ASSERT_GE(frames_until_state(actor_state::door), 0);
    release(up);
    instance_destroy(*boss());
    ASSERT_GE(frames_until([] { return room::current() == Room("playground_elites"); }), 0);
    EXPECT_GE(frames_until_state(actor_state::normal), 0);
}

TEST_F(EliteFight, whoever_comes_from_the_museum_to_videzedad_stays_in_it) {
    play_from(Room("floor2_room3"));
    player().x = 2750;
    player().y = 780;
    hold(up);
    ASSERT_GE(frames_until([] { return room::current() == Room("floor2_roomvidezedad"); }), 0);
    release(up);
    frames(60);
    // The key was let go and is now pressed afresh where he arrived. For 120 frames no door there
    // may take him.
    hold(up);
    frames(120);
    EXPECT_EQ(room::current(), Room("floor2_roomvidezedad")) << "behind him is the playground";
    release(up);
    player().x = 1070;
    frames(30);
    hold(up);
    EXPECT_GE(frames_until([] { return room::current() == Room("floor2_room2"); }), 0);
}

TEST_F(EliteFight, zevod_hops_away_before_he_leaves_a_trap) {
    begin("playground_noise");
    const double stood_at = boss()->x;
    ASSERT_GE(frames_until([] { return instance_exists(find_kind("obj_noisetrap")); }), 0);
    EXPECT_GT(std::abs(boss()->x - stood_at), 100);
}

TEST_F(EliteFight, zevod_keeps_his_rat_when_somebody_leaves) {
    begin("playground_noise");
    EXPECT_TRUE(player().isrozudev);
    frames(60);
    hold(up);
    ASSERT_GE(frames_until([] { return room::current() == Room("playground_elites"); }), 0);
    release(up);
    EXPECT_FALSE(player().isrozudev);
    EXPECT_GE(frames_until_state(actor_state::normal), 0);
}

TEST_F(EliteFight, zevod_takes_his_rat_from_who_taunts_as_he_falls) {
    begin("playground_noise");
    hold(taunt);
    ASSERT_GE(frames_until_state(actor_state::taunting), 0);
    release(taunt);
    instance_destroy(*boss());
    frames(200);
    EXPECT_FALSE(player().isrozudev) << "without a rat no door lets him out";
}

TEST_F(EliteFight, zivivaviz_is_knocked_off_his_spots) {
    begin("boss_vigilante");
    int laps = 0, still = 0, ducks = 0;
    double last_x = player().x;
    for (int frame = 0; frame < clock && boss(); ++frame) {
        const double ahead = boss()->x - player().x, above = player().y - boss()->y;
        stop();
        // Nobody steps more than 1000 to the right in one frame: the player has run out at the
        // left and come in again at the right.
        if (player().x > last_x + 1000) ++laps;
        if (state() == actor_state::grab) {
            press(slap);
        } else {
            go(ahead > 0 && ahead < 1500);  // or he is a lap ahead
            // What is in the way is jumped over, or else ducked under.
            still = std::abs(player().x - last_x) < 1 ? still + 1 : 0;
            // Compared for equality, so one long stop gives one spell of ducking, with the key
            // held for 79 frames. The count must fall to 0 and climb to 50 again before the next.
            if (still == 50) ducks = 80;
            --ducks > 0 ? hold(down) : release(down);
            if (ducks <= 0 && (above > 40 || still > 0)) leap();
            if (!boss()->invincible && std::abs(ahead) < 150 && std::abs(above) < 40) press(slap);
        }
        // Set after the keys are chosen and before the frame runs, so the next round compares
        // positions one frame apart.
        last_x = player().x;
        next_frame();
    }
    EXPECT_FALSE(boss());
    EXPECT_GT(laps, 0);
    EXPECT_GE(frames_until([] { return room::current() == Room("boss_vigilante2"); }), 0);
}

// Thrown off one spot he leaps straight to the next, and somebody lands on his head there.
TEST_F(EliteFight, zivivaviz_runs_on_whenever_he_has_been_struck) {
    begin("boss_vigilante");
    player().x = boss()->x + 100;
    frames(60);
    boss()->x = 3230;
    player().x = boss()->x + 40;
    player().xscale = -1;
    grab_enemy(player(), *boss());
    frames(20);
    tap(slap);
    // The start of the leap has to be awaited first, or the wait for its end would be over before
    // he has left the ground.
    ASSERT_GE(frames_until([&] { return boss()->leaps(); }), 0);
    ASSERT_GE(frames_until([&] { return !boss()->leaps(); }), 0);
    frames(2);

    player().x = double(boss()->x);
    player().y = boss()->y - 90;
    player().state = actor_state::jump;
    player().vsp = 5;
    ASSERT_GE(frames_until([&] { return boss()->state == actor_state::stun; }, 20), 0);
    ASSERT_GE(frames_until([&] { return boss()->state == actor_state::walk; }), 0);
    const double from = boss()->x;
    EXPECT_GE(frames_until([&] { return boss()->x < from - 200; }, 200), 0);
}

// Before one that hangs low he may just have got up, or somebody runs into him and throws him up a little.
TEST_F(EliteFight, zivivaviz_gets_under_all_pillars) {
    for (const bool is_thrown_up : {false, true}) {
        begin("boss_vigilante");
        boss()->x = 4378;
        ASSERT_GE(frames_until([&] { return boss()->leaps(); }), 0);
        ASSERT_GE(frames_until([&] { return !boss()->leaps(); }), 0);
        boss()->x = 3759;
        player().x = 3859;
        boss()->state = actor_state::walk;
        // In the first round he stands still on the ground, in the second he moves at 8 and rises
        // at 5. Speed, vsp and grounded have to change together to make up one situation.
        boss()->movespeed = is_thrown_up ? 8 : 0;
        boss()->vsp = is_thrown_up ? -5 : 0;
        boss()->grounded = !is_thrown_up;
        EXPECT_GE(frames_until([&] { return boss()->x < 3600; }, 300), 0) << is_thrown_up;
    }
}

TEST_F(EliteFight, zivivaviz_leaves_no_potatoes_to_who_has_won) {
    begin("boss_vigilante");
    instance_create(player().x, player().y, find_kind("obj_electricpotato"));
    boss()->elitehit = 0;
    instance_destroy(*boss());
    EXPECT_LT(frames_until_state(actor_state::hurt, 200), 0) << "as the pose ends";
}

TEST_F(EliteFight, zivivaviz_hurts_who_stands_before_his_spots) {
    for (const double spot : {4752, 4048, 3280, 2576, 1872}) {
        begin("boss_vigilante");
        frames(10);
        // For the spot at 4752 the boss is put at 5082 and the player at 5032, between the two. No
        // key is pressed, so it is the boss's way back to the spot that has to hurt him.
        boss()->x = spot + 330;
        player().x = spot + 280;
        EXPECT_GE(frames_until_state(actor_state::hurt, 1200), 0) << spot;
    }
}

}  // namespace

/*
 * Puts enemies that charge, shoot, drive or throw into a hall and checks, frame by frame, how they
 * treat players, one another and the level. A scene is built from text by enter_hall or enter,
 * then positions and states are written straight into the instances. frames lets time pass;
 * frames_until and frames_until_state give the number of frames waited, or a negative number when
 * the limit runs out, so a lower bound on the result checks the warning a player gets as well as
 * the event. ASSERT covers what later steps rest on. An instance that may die during the scene is
 * held in a Ref, which turns false once it is gone.
 */
#include <algorithm>
#include <vector>

#include "game/combat/projectiles.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/enemies/framework/projectiles.h"
#include "game/level_objects/golf.h"
#include "game/level_objects/meat_blocks.h"
#include "runtime/collision.h"
#include "tests/enemies/enemies.h"

using actor_state::bump, actor_state::charge, actor_state::chase, actor_state::fireass, actor_state::hurt,
    actor_state::idle, actor_state::mach3, actor_state::normal, actor_state::rage, actor_state::stun,
    actor_state::throwing, actor_state::thrown, actor_state::walk;

namespace {

TEST_F(Enemies, a_tomato_hops_along_and_throws_back_whoever_touches_it) {
    enter_hall(60, thing("obj_clownmato", 700, "scale -1,1"));
    obj_baddie& tomato = *first<obj_baddie>();
    // Counts the frames spent exactly at standing height. Fewer than 15 of 200 means that it is
    // nearly always in the air. Going from 700 to about 500 in that time makes one pixel a frame,
    // to the left because of scale -1.
    int on_floor = 0;
    for (int frame = 0; frame < 200; ++frame) {
        frames(1);
        on_floor += tomato.y == standing;
    }
    EXPECT_LT(on_floor, 15);
    EXPECT_NEAR(tomato.x, 500, 12);
    ASSERT_GE(frames_until_state(bump, 600), 0);
    EXPECT_LT(player().hsp, 0);
    EXPECT_EQ(tomato.state, bump);
    // The tomato must stay in bump for at least 15 frames before it walks on, and the throw must
    // not count as an injury.
    EXPECT_GE(frames_until([&] { return tomato.state == walk; }, 60), 15);
    EXPECT_FALSE(player().hurted);
}

TEST_F(Enemies, a_tomato_throws_back_both_who_stand_together) {
    enter_hall(60, thing("obj_clownmato", 400, "scale -1,1"));
    global.coop = true;
    auto& second = *first<obj_player2>();
    player().x = second.x = 300;
    second.y = double(player().y);
    second.state = normal;
    // Both stand on the same spot. Once the first is thrown the second has 60 frames to follow, so
    // a tomato that served only one of them would run into the limit.
    ASSERT_GE(frames_until_state(bump, 200), 0);
    EXPECT_GE(frames_until([&] { return second.state == bump; }, 60), 0);
}

TEST_F(Enemies, a_golf_demon_wakes_up_before_it_chases_and_lies_down_for_golfers_only) {
    enter_hall(100, thing("obj_golfdemon", 900));
    const Ref<obj_baddie> demon(*first<obj_baddie>());
    // Exactly 200 away is still too far: the demon is in walk but does not move. At 701 the
    // distance is 199, and it gets up, taking at least 20 frames before the chase begins.
    player().x = 700;
    frames(60);
    ASSERT_EQ(demon->state, walk);
    EXPECT_EQ(demon->x, 900);
    player().x = 701;
    EXPECT_GE(frames_until([&] { return demon->state == chase; }, 60), 20);
    EXPECT_GE(frames_until([] { return instance_exists<obj_cloudeffect>(); }, 25), 0) << "it raises dust";
    ASSERT_GE(frames_until_state(hurt, 60), 0);

    // Even an invincible demon has to go when a struck ball reaches it.
    demon->invincible = true;
    // The ball starts 100 away on the side opposite to image_xscale and is sent towards the demon.
    // At 14 a frame it needs about 8 frames to reach one that stands still, well within the 40
    // allowed.
    auto& ball = instance_create<obj_pizzaball>(demon->x - 100 * demon->image_xscale, standing);
    scr_pizzaball_go_to_thrown(ball, 14 * demon->image_xscale, 1, false);
    EXPECT_GE(frames_until([&] { return !demon; }, 40), 0);
}

TEST_F(Enemies, a_golf_burger_plays_the_ball_that_it_meets_and_lets_go_of_it_when_it_cannot) {
    enter_hall(80, thing("obj_golfburger", 1200) + thing("obj_pizzaball", 1150));
    obj_pizzaball& ball = *first<obj_pizzaball>();
    obj_baddie& burger = *static_cast<obj_baddie*>(first(find_kind("obj_golfburger")));
    ASSERT_GE(frames_until([&] { return burger.state == throwing; }, 60), 0);
    // At least 15 frames lie between the start of the swing and the stroke. The ball then leaves
    // the way the burger faces.
    ASSERT_GE(frames_until([&] { return ball.state == thrown; }, 30), 15);
    EXPECT_EQ(ball.hitspeed, 14);
    EXPECT_EQ(ball.image_xscale, burger.image_xscale);
    ASSERT_GE(frames_until([&] { return burger.state == walk; }, 60), 0);

    ball.x = double(burger.x);
    ball.y = double(burger.y);
    ball.state = walk;
    ASSERT_GE(frames_until([&] { return burger.state == throwing; }, 5), 0);
    // The burger is stunned in the middle of its swing. It has to let go of the ball within two
    // frames, or the ball would stay held by someone who can no longer strike it.
    burger.state = stun;
    burger.stunned = 50;
    frames(2);
    EXPECT_EQ(ball.state, thrown) << "it fell down";
    ASSERT_GE(frames_until([&] { return burger.state == walk && ball.state == walk; }, 300), 0);

    // The wait above left the ball in walk, so only its place has to be set for the third swing.
    ball.x = double(burger.x);
    ball.y = double(burger.y);
    ASSERT_GE(frames_until([&] { return burger.state == throwing; }, 60), 0);
    // With its ball gone in mid-swing the burger must be walking again within 3 frames instead of
    // waiting for the stroke. The reference ball must not be used after this.
    instance_destroy(ball);
    EXPECT_GE(frames_until([&] { return burger.state == walk; }, 3), 0);
}

TEST_F(Enemies, a_car_without_a_driver_turns_at_walls_jumps_off_ramps_and_runs_over_whoever_is_in_its_way) {
    enter_hall(80, thing("obj_motodude", 700) + "obj_slope 900,384\nobj_solid 1500,200 scale 1,8\n");
    // Touching a car puts the player into it, so he is kept far to the left, out of its way.
    player().x = 80;
    const Ref<Instance> car(*first(find_kind("obj_motodude")));
    ASSERT_GE(frames_until([&] { return car->y < standing - 100; }, 100), 0) << "off the ramp";
    ASSERT_GE(frames_until([&] { return car->image_xscale < 0; }, 200), 0);
    // The wall begins at 1500, so the car turns with its x about 20 short of it.
    EXPECT_NEAR(car->x, 1480, 8);
    // The distance counts from the player: 80 + 1250 = 1330, about 150 in front of the car that
    // has just turned back at 1480. The collision ends both, the car as well as the slime.
    const Ref<obj_baddie> enemy(place("obj_cheeseslime", 1250));
    ASSERT_GE(frames_until([&] { return !car; }, 60), 0);
    EXPECT_FALSE(enemy);
}

TEST_F(Enemies, a_car_jumps_off_a_ramp_to_the_left_and_turns_at_its_back) {
    // Mirrored by scale -1, the ramp at 900 is climbed from the right, which is how the car comes
    // from 1000. The ramp at 500 shows its back to a car going left, so the car turns at about
    // 550, 50 short of it. On the way back the first ramp shows its back too, and the car turns at
    // about 850.
    enter_hall(
        80, thing("obj_motodude", 1000, "scale -1,1") + "obj_slope 900,384 scale -1,1\nobj_slope 500,384\n");
    player().x = 80;
    const Instance& car = *first(find_kind("obj_motodude"));
    ASSERT_GE(frames_until([&] { return car.y < standing - 100; }, 60), 0) << "off the ramp";
    ASSERT_GE(frames_until([&] { return car.image_xscale > 0; }, 120), 0);
    EXPECT_NEAR(car.x, 550, 8);
    ASSERT_GE(frames_until([&] { return car.image_xscale < 0; }, 120), 0);
    EXPECT_NEAR(car.x, 850, 8);
}

TEST_F(Enemies, whoever_touches_a_car_drives_on_in_it) {
    enter_hall(80, thing("obj_motodude", 300, "stationned=1 scale -1,1"));
    player().x = 200;
    frames(30);
    EXPECT_EQ(first(find_kind("obj_motodude"))->x, 300);
    // The car disappears when the player takes it over. An unchanged number of debris pieces tells
    // this from a car that was wrecked.
    const std::size_t pieces = debris_list.size();
    hold(right);
    ASSERT_GE(frames_until_state(actor_state::motorcycle, 60), 0);
    // He walked into it to the right, but the car was placed with scale -1, and its direction
    // wins.
    EXPECT_EQ(player().xscale, -1) << "the way it stood";
    EXPECT_FALSE(first(find_kind("obj_motodude")));
    EXPECT_EQ(debris_list.size(), pieces) << "the car is still whole";
}

TEST_F(Enemies, a_soldier_leaves_its_bush_for_whom_it_sees_and_fires_three_shots_at_a_time) {
    enter_hall(100, thing("obj_soldier", 1200) + "obj_solid 1000,300 scale 1,5\n");
    obj_baddie& soldier = *first<obj_baddie>();
    player().x = 850;
    frames(60);
    EXPECT_EQ(soldier.state, idle) << "a wall is between them";
    // Now he is 190 away on the soldier's side of the wall, but 80 above standing height. He drops
    // by himself, and once he is low enough the soldier comes out, no sooner than 20 frames later.
    player().x = 1390;
    player().y = standing - 80;
    frames(5);
    ASSERT_EQ(soldier.state, idle) << "too high up";
    ASSERT_GE(frames_until([&] { return soldier.state == charge; }, 100), 20);
    int shots = 0, pause = 0;
    double pushed = 0;
    // Goes a single frame at a time to measure the gaps between shots. pause starts again from
    // zero with each bullet, so the first value is the time to take aim and the later ones are the
    // distance from shot to shot.
    while (soldier.state == charge) {
        const int before = instance_number<obj_enemybullet>();
        frames(1);
        ++pause;
        // Keeps the strongest push to the left. The player stands to the right, so a negative hsp
        // is the recoil of the shots.
        pushed = std::min(pushed, soldier.hsp);
        if (instance_number<obj_enemybullet>() == before) continue;
        if (shots++ == 0)
            EXPECT_GE(pause, 20) << "nobody could see it coming";
        else
            EXPECT_EQ(pause, 10);
        pause = 0;
    }
    EXPECT_EQ(shots, 3);
    EXPECT_LT(pushed, -3);
    player().x = soldier.x + 300;
    player().y = standing;
    player().hsp = player().vsp = 0;
    // The pause between two bursts is exactly 120 frames, with the player on the floor and 300
    // away.
    EXPECT_EQ(frames_until([&] { return soldier.state == charge; }, 200), 120);
}

TEST_F(Enemies, an_elite_soldier_draws_its_knife_at_close_range_between_two_bursts) {
    enter_hall(100, thing("obj_soldier", 700, "elite=1"));
    const obj_baddie& soldier = *first<obj_baddie>();
    player().x = 600;
    player().hurted = true;
    ASSERT_GE(frames_until([&] { return soldier.state == rage; }, 300), 0);
    // The knife can hurt no sooner than 19 frames after it is drawn, and its hitbox must be gone
    // one frame after rage has ended.
    ASSERT_GE(frames_until([&] { return instance_exists<obj_forkhitbox>(); }, 60), 19);
    ASSERT_GE(frames_until([&] { return soldier.state != rage; }, 60), 0);
    EXPECT_EQ(soldier.state, charge);
    frames(1);
    EXPECT_FALSE(instance_exists<obj_forkhitbox>());
    player().x = soldier.x - 100;
    // Standing close again does not bring the knife at once: at least 99 frames pass first.
    EXPECT_GE(frames_until([&] { return soldier.state == rage; }, 400), 99);
}

TEST_F(Enemies, a_turret_fires_volleys_at_whoever_stands_before_it_and_only_a_shotgun_breaks_it) {
    enter_hall(100);
    player().x = 1000;
    const Ref<Instance> turret(instance_create(900, standing, find_kind("obj_turret")));
    turret->image_xscale = -1;
    frames(60);
    EXPECT_FALSE(instance_exists<obj_enemybullet>()) << "behind it";
    player().x = 300;
    player().hurted = true;
    // The first bullet comes exactly 32 frames after he steps in front of it.
    EXPECT_EQ(frames_until([&] { return instance_exists<obj_enemybullet>(); }, 60), 32);
    int shots = 1;
    // From 32 to 101 inclusive are 70 frames. With the first bullet counted already, they must
    // bring 13 more to make 14.
    for (int frame = 32; frame <= 101; ++frame) {
        const auto newest = [] { return instance_number<obj_enemybullet>(); };
        const int before = newest();
        frames(1);
        shots += newest() > before;
    }
    EXPECT_EQ(shots, 14);

    for (int hits = 0; hits < 3; ++hits) {
        EXPECT_TRUE(turret);
        // Two pellets strike together, as from one shot. The turret still stands after two such
        // pairs and falls with the third.
        for (int pellet = 0; pellet < 2; ++pellet)
            instance_create<obj_shotgunbullet>(turret->x - 10, turret->y);
        frames(20);
        EXPECT_FALSE(instance_exists<obj_shotgunbullet>());
    }
    EXPECT_FALSE(turret);
}

TEST_F(Enemies, a_peasant_hops_and_then_sets_fire_to_whatever_he_meets) {
    enter_hall(100, thing("obj_peasanto", 1200) + "obj_iceblock 960,384\nobj_haystack 700,352\n");
    obj_baddie& peasant = *first<obj_baddie>();
    // He is 50 to the left of the peasant, so the run goes left, through the ice block at 960 and
    // the haystack at 700.
    player().x = 1150;
    player().state = mach3;  // too fast for him
    ASSERT_GE(frames_until([&] { return peasant.state == charge; }, 60), 0);
    player().x = 100;
    player().state = normal;
    EXPECT_TRUE(instance_exists<obj_forkhitbox>()) << "his flame is out as he hops";
    EXPECT_GE(frames_until([&] { return peasant.state == walk; }, 200), 110);
    EXPECT_FALSE(instance_exists(find_kind("obj_iceblock")));
    // The ice is destroyed, while the hay stays as an instance and only changes its sprite.
    EXPECT_NE(first(find_kind("obj_haystack"))->sprite_index, spr_haystack);

    player().x = peasant.x + 120;
    EXPECT_GE(frames_until([&] { return peasant.state == charge; }, 200), 100) << "he takes his time";
    // His flame puts the player into fireass, which must not count as being hurt.
    ASSERT_GE(frames_until_state(fireass, 60), 0);
    EXPECT_FALSE(player().hurted);
}

TEST_F(Enemies, one_farmer_calls_all_who_are_near_and_they_follow_his_eyes) {
    enter_hall(200, thing("obj_farmerbaddie", 1200, "scale -1,1") +
                        thing("obj_farmerbaddie2", 1400, "scale -1,1") +
                        thing("obj_farmerbaddie", 2400, "scale -1,1"));
    std::vector<Ref<obj_baddie>> farmers;
    with<obj_baddie>([&](obj_baddie& farmer) { farmers.push_back(farmer); });
    // The order in which with visits instances is not relied on. Sorted by x, the indexes 0, 1 and
    // 2 mean the farmers at 1200, 1400 and 2400.
    std::ranges::sort(farmers, {}, [](const Ref<obj_baddie>& farmer) { return double(farmer->x); });
    const auto speed = [&](int which) { return std::abs(farmers[which]->hsp); };
    player().x = 900;
    player().hurted = true;
    frames(30);
    EXPECT_EQ(farmers[0]->state, walk) << "nobody is near enough";
    EXPECT_EQ(farmers[0]->x, 1200);
    // From 900 the first farmer is 300 away and stays calm; from 960 it is 240. The second is
    // still 440 away, too far to notice the player alone, so its jump shows that it was called.
    // The third is 1200 from the caller.
    player().x = 960;
    frames(2);
    EXPECT_EQ(farmers[0]->state, actor_state::jump);
    EXPECT_EQ(farmers[1]->state, actor_state::jump);
    EXPECT_EQ(farmers[2]->state, walk) << "too far away to hear it";
    // The two kinds run at different speeds, 8 for the first and 10 for the second.
    ASSERT_GE(frames_until([&] { return speed(0) == 8 && speed(1) == 10; }, 60), 20);

    player().x = 4000;
    // With the player suddenly far behind them, the first runs on at full speed for exactly 32
    // frames before it slows down. The second comes to rest at least 10 frames after the first.
    ASSERT_EQ(frames_until([&] { return speed(0) < 8; }, 60), 32);
    ASSERT_GE(frames_until([&] { return farmers[0]->state == walk; }, 120), 78);
    EXPECT_GE(frames_until([&] { return farmers[1]->state == walk; }, 120), 10);
    EXPECT_FALSE(instance_exists<obj_forkhitbox>());
}

TEST_F(Enemies, a_farmer_turns_round_in_a_dip_between_a_slope_and_a_wall) {
    enter(R"(
        ##############################
        #                            #
        #                            #
        #                _/###########
        #          A   _/#############
        #############_/###############
        ##############################
        things
        obj_farmerbaddie 580,50)");
    const Ref<obj_baddie> farmer(*first<obj_baddie>());
    // Both directions are awaited in turn. Checking only the way back would also pass for a farmer
    // that set out to the right and never met the dip.
    ASSERT_GE(frames_until([&] { return farmer->hsp < 0; }, 60), 0);
    EXPECT_GE(frames_until([&] { return farmer->hsp > 0; }, 60), 0);
}

TEST_F(Enemies, a_farmer_charges_across_a_hole_of_two_blocks) {
    // This kind runs 10 pixels a frame, so ten starts one pixel apart cover each offset at which a
    // stride can meet the edge.
    for (int x = 520; x < 530; ++x) {  // wherever his strides begin
        enter(R"(
            ##############################
            #                            #
            #                            #
            #       A                    #
            ############  ################
            ############  ################
            ##############################
            things
            obj_farmerbaddie2 )" +
              std::to_string(x) + ",82 scale -1,1");
        player().hurted = true;
        const Ref<obj_baddie> farmer(*first<obj_baddie>());
        ASSERT_GE(frames_until([&] { return farmer->state == actor_state::punch; }, 60), 0);
        // With cells of 32 the hole reaches from 384 to 448. Below 360 he is across it.
        EXPECT_GE(frames_until([&] { return farmer->x < 360; }, 30), 0)
            << "turns to and fro in it from " << x;
    }
}

}  // namespace

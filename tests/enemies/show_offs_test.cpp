/*
 * Checks enemies that pose, dance, hide or howl before they strike, and what they leave behind
 * when they are destroyed. Scenes are driven by key input or by writing states and positions into
 * the instances, which skips the lead-up to a situation. As frames_until gives the frames waited
 * or a negative number, its lower bounds pin down how long a player is warned or spared, and its
 * limits how long an enemy may take. Enemies are often put just outside and then just inside the
 * distance at which they react.
 */
#include "game/combat/projectiles.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/corpse.h"
#include "game/enemies/framework/projectiles.h"
#include "runtime/collision.h"
#include "runtime/input.h"
#include "tests/enemies/enemies.h"

using actor_state::taunting, actor_state::chase, actor_state::hurt, actor_state::idle, actor_state::parry,
    actor_state::punch, actor_state::rage, actor_state::stun, actor_state::totem, actor_state::underground,
    actor_state::walk;

namespace {

TEST_F(Enemies, a_pineapple_answers_a_taunt_and_hurts_nobody_meanwhile) {
    enter_hall();
    obj_baddie& pineapple = place("obj_coolpineapple", 300);
    frames(5);
    tap(taunt);
    frames(2);
    ASSERT_EQ(pineapple.state, taunting);
    // At 20 pixels he would be hurt by touch alone, so the 35 frames or more are the time for
    // which the pose spares him. The harm comes back together with walk.
    player().x = pineapple.x - 20;
    EXPECT_GE(frames_until_state(hurt, 60), 35) << "only when its leaves stand on end again";
    EXPECT_EQ(pineapple.state, walk);
}

TEST_F(Enemies, a_posing_pineapple_turns_back_what_flies_at_it) {
    for (const double side : {-1.0, 1.0}) {
        enter_hall();
        player().x = 800;
        obj_baddie& pineapple = place("obj_coolpineapple", 150);
        const Ref<obj_baddie> alive(pineapple);
        frames(2);
        tap(taunt);
        frames(2);
        // The bullet starts 80 away on the given side and faces the pineapple, so both directions
        // are tried by the same code.
        auto& bullet = instance_create<obj_shotgunbullet>(pineapple.x + 80 * side, pineapple.y);
        bullet.image_xscale = -side;
        const Ref<obj_shotgunbullet> shot(bullet);
        frames(4);
        ASSERT_TRUE(alive);
        EXPECT_EQ(alive->state, parry);
        ASSERT_TRUE(shot);
        // Multiplied by side, the distance is positive as long as the bullet is on the side it
        // came from. One that had passed through would give a negative number.
        EXPECT_GT((shot->x - alive->x) * side, 30);

        // A thrown body comes from the right. It starts 40 away at 10 a frame, so it arrives after
        // about 4 of the 5 frames.
        obj_baddie& body = place("obj_cheeseslime", 0);
        body.x = alive->x + 40;
        body.thrown = true;
        body.state = stun;
        body.stunned = 100;
        body.hsp = -10;
        frames(5);
        EXPECT_TRUE(alive) << "a body has knocked it over";
    }
}

TEST_F(Enemies, a_clone_reaches_a_player_who_stands_still) {
    enter_hall();
    obj_baddie& clone = place("obj_rarividclone", 720);
    frames(10);
    EXPECT_EQ(clone.hsp, 0) << "too far away";
    // Brings him from 720 to 620 away, which is near enough for the clone to set out while he
    // stands still.
    player().x += 100;
    ASSERT_GE(frames_until([&] { return clone.state == punch; }, 150), 0);
    // At least 40 frames pass between the start of the punch and the blow.
    EXPECT_GE(frames_until_state(hurt, 100), 40);

    const Ref<obj_baddie> alive(clone);
    instance_destroy(clone);
    // A clone goes up in an explosion and leaves no corpse.
    EXPECT_FALSE(instance_exists<obj_sausageman_dead>());
    EXPECT_TRUE(instance_exists<obj_explosioneffect>());
}

TEST_F(Enemies, a_noisey_that_survives_a_hit_goes_on_in_leaps) {
    enter_hall();
    obj_baddie& noisey = place("obj_noisey", 400);
    frames(20);
    noisey.state = stun;
    noisey.stunned = 100;
    noisey.hp = 1;
    // It was stunned for 100, so walking within 20 frames means that it does not sit out the stun.
    ASSERT_GE(frames_until([&] { return noisey.state == walk; }, 20), 0);
    const double from = noisey.x;
    // One leap is followed from rise to landing. It must climb more than 20 and end more than 20
    // further left, towards the player.
    EXPECT_GE(frames_until([&] { return noisey.y < standing - 20; }, 60), 0);
    EXPECT_GE(frames_until([&] { return noisey.grounded; }, 60), 0);
    EXPECT_LT(noisey.x, from - 20);
}

TEST_F(Enemies, a_cheese_howls_before_it_shoots) {
    enter_hall();
    obj_baddie& cheese = place("obj_indiancheese", 300);
    ASSERT_GE(frames_until([&] { return cheese.state == rage; }, 5), 0);
    // The howl gives at least 68 frames of warning, and after the attack it takes at least 198
    // frames until the next.
    EXPECT_GE(frames_until([&] { return instance_exists<obj_arcprojectile>(); }, 100), 68);
    ASSERT_GE(frames_until([&] { return cheese.state == walk; }, 60), 0);
    EXPECT_GE(frames_until([&] { return cheese.state == rage; }, 300), 198);
}

TEST_F(Enemies, two_cheeses_dance_around_a_totem_and_lightning_strikes_until_they_stop) {
    // The totem and the first cloud share trigger 2, while the second cloud has none and must stay
    // quiet. Three cheeses stand near the totem, but it has room for two.
    enter_hall(80, thing("obj_totem", 1500, "trigger=2") + "obj_totemcloud 300,110 trigger=2\n" +
                       "obj_totemcloud 600,110\n" + thing("obj_indiancheese", 1530) +
                       thing("obj_indiancheese", 1560) + thing("obj_indiancheese", 1570));
    player().x = 900;
    const Kind bolt = find_kind("obj_totemthunder");
    const auto dancers = [] {
        int count = 0;
        with<obj_baddie>([&](const obj_baddie& cheese) { count += cheese.state == totem; });
        return count;
    };
    ASSERT_GE(frames_until([&] { return instance_exists(bolt); }, 200), 60);
    EXPECT_EQ(dancers(), 2);
    EXPECT_EQ(instance_number(bolt), 1) << "the other cloud has no totem";
    frames(150);
    EXPECT_EQ(dancers(), 2) << "they go on";

    // Waits for another bolt, so that there is one to disappear when the dancers are gone.
    ASSERT_GE(frames_until([&] { return instance_exists(bolt); }, 200), 0);
    with<obj_baddie>(instance_destroy);
    frames(2);
    EXPECT_FALSE(instance_exists(bolt));
    // Under the cloud that struck before. 200 frames were enough for a bolt while they danced, so
    // being unhurt shows that the lightning has ended.
    player().x = 300;
    frames(200);
    EXPECT_FALSE(player().hurted);
}

TEST_F(Enemies, a_mini_john_comes_out_of_the_floor_and_punches) {
    for (const bool elite : {false, true}) {
        SCOPED_TRACE(elite);
        enter_hall(60, thing("obj_minijohn", 900, elite ? "state=189 elite=1" : "state=189"));
        obj_baddie& john = *first<obj_baddie>();
        // At 690 he is 210 away and the floor stays closed; at 710 he is 190 away and it opens.
        // The elite answers with rage where the ordinary one punches.
        player().x = 690;
        frames(30);
        ASSERT_EQ(john.state, underground);
        player().x = 710;
        const actor_state attack = elite ? rage : punch;
        ASSERT_GE(frames_until([&] { return john.state == attack; }, 100), 40);
        frames(1);
        // It can be beaten as soon as it attacks, at least 20 frames before its blow lands.
        EXPECT_FALSE(john.invincible);
        EXPECT_GE(frames_until_state(hurt, 200), 20);
        EXPECT_GE(frames_until([&] { return john.state == chase; }, 100), 0);
    }
}

TEST_F(Enemies, a_mini_john_gives_up_its_punch_when_player_2_comes_at_full_speed) {
    constexpr int right_of_2 = 'D', attack_of_2 = 'J';
    enter_hall(80, thing("obj_minijohn", 1250));
    obj_baddie& john = *first<obj_baddie>();
    global.coop = true;
    obj_player2& runner = *first<obj_player2>();
    runner.x = double(player().x);
    runner.y = standing;
    runner.state = actor_state::normal;
    runner.movespeed = 0;
    // The keys stay down, so player 2 gathers speed all through the wait.
    input::press_key(right_of_2);
    input::press_key(attack_of_2);
    ASSERT_GE(frames_until([&] { return john.state == punch; }, 100), 0);
    // He must still be slower than mach3 when the punch begins. Otherwise the punch would not be
    // one that is given up midway, and the idle state one frame after he gets there would prove
    // nothing.
    ASSERT_NE(runner.state, actor_state::mach3);
    ASSERT_GE(frames_until([&] { return runner.state == actor_state::mach3; }, 30), 0);
    frames(1);
    EXPECT_EQ(john.state, idle);
    EXPECT_GE(frames_until([] { return !instance_exists<obj_baddie>(); }, 60), 0) << "and is run over";
}

TEST_F(Enemies, only_a_slam_wakes_a_treasure_guy_and_his_box_pays_three_times) {
    enter_hall(100, thing("obj_treasureguy", 900, "state=189"));
    const Ref<obj_baddie> guy(first<obj_baddie>());
    player().x = 935;
    global.coop = true;
    obj_player2& partner = *first<obj_player2>();
    partner.x = 900;  // stands nearer
    partner.y = standing;
    partner.state = actor_state::normal;
    // Two players standing close by for 30 frames do not wake him.
    frames(30);
    ASSERT_EQ(guy->state, underground);
    // Down pressed in the air turns the jump into a slam. It comes from the player who stands
    // further off, so the guy must not look at the nearest one alone.
    hold(jump);
    frames(20);
    release(jump);
    hold(down);
    ASSERT_GE(frames_until([&] { return guy->state == idle; }, 100), 0);
    release(down);
    ASSERT_GE(frames_until([&] { return guy->state == chase; }, 60), 20) << "he has to get over the shock";
    frames(40);
    EXPECT_EQ(std::abs(guy->hsp), 12);

    const double before = global.collect;
    instance_destroy(*guy);
    // The first reward comes with his death. The box then waits at least 30 frames before it adds
    // anything.
    const double reward = global.collect;
    EXPECT_GT(reward, before);
    frames(29);
    EXPECT_EQ(global.collect, reward);
    double payments = 0;
    // Each round waits up to 60 frames for the score to rise above the last one seen and ends when
    // it does not. The cap of 5 lets a box that pays too often fail the check below instead of
    // keeping the loop going.
    for (double last = reward; payments < 5 && frames_until([&] { return global.collect > last; }, 60) >= 0;
         ++payments)
        last = global.collect;
    EXPECT_EQ(payments, 3);
}

TEST_F(Enemies, the_box_of_a_treasure_guy_who_jumped_at_a_wall_falls_to_the_floor) {
    enter_hall(60, thing("obj_treasureguy", 1600));
    obj_baddie& guy = *first<obj_baddie>();
    player().x = 1500;
    // He is destroyed in mid-leap, more than 80 above standing height, so the box begins in the
    // air and has to fall by itself.
    ASSERT_GE(frames_until([&] { return guy.y < standing - 80; }, 200), 0);
    instance_destroy(guy);
    frames(60);
    const auto& boxes = find_kind("obj_treasureguybox")->instances;
    ASSERT_EQ(boxes.size(), 1);
    EXPECT_EQ(boxes.front()->y, standing);
}

}  // namespace

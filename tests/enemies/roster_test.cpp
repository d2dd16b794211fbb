/*
 * Plays short scenes in a plain hall and checks how single enemies wait, attack, get stunned and
 * recover. A test usually enters a hall, places an enemy at a distance from the player and then
 * lets frames run until a state comes up; the counts serve as lower and upper limits on how long
 * that takes. Distances count from where the player stands at that moment, so he is moved before
 * placing if the spot matters. Rounds of a loop enter the hall anew, which keeps one round's
 * enemies out of the next. Where the player would disturb the scene, he is put far outside the
 * room.
 */
#include "game/combat/hurtbox.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/explosives.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/enemies/roster/enemies.h"
#include "game/transformations/forms.h"
#include "game/transformations/rider.h"
#include "runtime/collision.h"
#include "runtime/room.h"
#include "tests/enemies/enemies.h"

using actor_state::charge, actor_state::hurt, actor_state::idle, actor_state::mach3, actor_state::punch,
    actor_state::rage, actor_state::stun, actor_state::throw_, actor_state::tumble, actor_state::walk;

namespace {

TEST_F(Enemies, one_rolling_weenie_sets_off_the_next) {
    enter_hall();
    obj_baddie &first = place("obj_weenie", 500), &second = place("obj_weenie", 700);
    frames(5);
    // A stunned weenie does not lie still but starts to roll, here to the right, where the second
    // one walks 200 pixels away.
    first.state = stun;
    first.stunned = 200;
    first.image_xscale = 1;
    frames(2);
    EXPECT_EQ(first.state, tumble);
    EXPECT_EQ(second.state, walk);
    ASSERT_GE(frames_until([&] { return second.state == tumble; }, 60), 0);
    ASSERT_GE(frames_until([&] { return first.state == walk; }, 120), 0) << "it gets up";
}

TEST_F(Enemies, a_squire_gallops_into_the_wall_and_leaves_his_mount) {
    // The empty text leaves the hall bare, so the squire runs to the wall of the room. The first
    // character of the text later tells the two rounds apart.
    for (const char* wall : {"", "obj_slope 640,384\n"}) {
        SCOPED_TRACE(*wall ? "the back of a slope" : "the room's wall");
        enter_hall(60, wall);
        player().x = 1000;
        obj_baddie& squire = place("obj_weeniesquire", 310);
        frames(10);
        EXPECT_EQ(squire.state, walk);
        EXPECT_EQ(squire.x, 1310) << "he waits";
        // 310 pixels were too far for him, 290 are near enough, and he has to react in the very
        // next frame.
        player().x += 20;
        frames(1);
        ASSERT_EQ(squire.state, punch);
        ASSERT_GE(frames_until_state(hurt, 60), 0);
        ASSERT_GE(frames_until([&] { return squire.state == stun; }, 100), 0);
        // He gallops left from 1310. The slope at 640 stops him on its right side; without it he
        // has to get further.
        EXPECT_EQ(squire.x > 640, *wall != 0);
        // The fork may still be there when the stun begins, but no longer once its timer has
        // fallen below 79.
        EXPECT_FALSE(instance_exists<obj_forkhitbox>() && squire.stunned < 79);
        instance_destroy(squire);
        EXPECT_EQ(instance_number<obj_weeniemount>(), 1);
    }
}

TEST_F(Enemies, who_waits_in_one_place_does_not_walk_there) {
    for (const auto& [kind, ahead] : {std::pair{"obj_pizzice", 900},
                                      {"obj_robot", 900},
                                      {"obj_weeniesquire", 900},
                                      {"obj_sausageman", 900},
                                      {"obj_thug_red", 50}}) {
        enter_hall();
        obj_baddie& waits = place(kind, ahead);
        waits.movespeed = 0;  // as rooms post people
        frames(70);
        // The standing picture is wanted: with the walking one they would tread on the spot.
        EXPECT_EQ(waits.sprite_index, waits.idlespr) << kind;
    }
}

TEST_F(Enemies, a_boulder_waits_for_the_ground_to_shake) {
    enter_hall(60);
    // Placed 100 pixels up, so that it would show if the boulder fell before its time. The cast is
    // needed because place returns the general enemy type.
    auto& boulder = static_cast<obj_boulder&>(place("obj_boulder", 400, 100));
    const double y = boulder.y;
    // A weak shake, which must leave it where it is; the strong one further down sets it off.
    camera_shake(5, 1);
    frames(20);
    EXPECT_EQ(boulder.y, y);
    camera_shake(20, 40);
    ASSERT_GE(frames_until([&] { return boulder.state == walk; }, 60), 0);
    frames(30);
    EXPECT_EQ(boulder.hsp, 6);
}

TEST_F(Enemies, a_boulder_turns_at_the_pillar_that_is_left_to_the_players) {
    enter_hall(60);
    instance_create(player().x + 800, floor - 160, find_kind("obj_hungrypillar"));
    auto& boulder = place("obj_boulder", 400);
    camera_shake(20, 40);
    ASSERT_GE(frames_until([&] { return boulder.hsp > 0; }, 60), 0);
    // The pillar is 400 pixels away from the boulder. At 6 pixels a frame, turning after 40 to 100
    // frames means after 240 to 600 pixels, so near the pillar.
    EXPECT_GE(frames_until([&] { return boulder.hsp < 0; }, 100), 40);
    // Breaking the pillar would start the escape, so this shows that it still stands.
    EXPECT_FALSE(global.panic);
}

TEST_F(Enemies, dynamite_breaks_the_pillar_only_where_a_player_sees_it) {
    for (double away : {1200.0, 300.0}) {
        enter_hall(60);
        const auto& pillar = instance_create(player().x + away, floor - 160, find_kind("obj_hungrypillar"));
        // The explosion is made right on the pillar in both rounds, so only the distance to the
        // player decides.
        instance_create(pillar.x, pillar.y, find_kind("obj_canonexplosion"));
        frames(5);
        EXPECT_EQ(global.panic, away == 300) << away;
    }
}

TEST_F(Enemies, a_boulder_feels_the_rat_come_down) {
    enter_hall(60);
    const obj_baddie& boulder = place("obj_boulder", 400);
    put_on_rat(player(), true);
    player().y -= 100;
    // He is lifted by hand, so he also has to be marked as off the ground, or there would be no
    // landing to feel.
    player().grounded = false;
    player().state = actor_state::ratmountbounce;
    EXPECT_GE(frames_until([&] { return boulder.state == walk; }, 60), 0);
}

TEST_F(Enemies, boulders_and_golf_balls_feel_player_2_come_down) {
    for (const char* kind : {"obj_boulder", "obj_pizzaball"}) {
        SCOPED_TRACE(kind);
        enter_hall(60);
        global.coop = true;
        obj_baddie& thing = place(kind, 400);
        // Let the thing come to rest first, so that a later change of place can only come from the
        // landing.
        frames(30);
        const double x = thing.x, y = thing.y;
        obj_player& partner = *first<obj_player2>();
        partner.x = player().x + 40;
        partner.y = player().y - 100;
        partner.grounded = false;
        partner.vsp = 10;
        partner.state = actor_state::bodyslam;
        // Either direction counts, since the two kinds need not start off in the same way.
        EXPECT_GE(frames_until([&] { return thing.x != x || thing.y != y; }, 60), 0);
    }
}

TEST_F(Enemies, a_tank_has_one_passenger_out) {
    enter_hall();
    player().x = -2000;  // no player
    obj_baddie& tank = place("obj_tank", 2800);
    // Counts all enemies except the tank itself.
    const auto passengers = [&] { return instance_number<obj_baddie>() - 1; };
    ASSERT_GE(frames_until([&] { return passengers() == 1; }, 60), 0);
    frames(200);
    // A further 200 frames must not bring out a second one while the first is there.
    EXPECT_EQ(passengers(), 1);
    with<obj_baddie>([&](obj_baddie& enemy) {
        if (enemy.id() != tank.id()) instance_destroy(enemy);
    });
    // Taking the passenger away like this does not count as a hit, and the tank then sends out the
    // next.
    EXPECT_EQ(global.combo, 0);
    ASSERT_GE(frames_until([&] { return passengers() == 1; }, 200), 0);
}

TEST_F(Enemies, a_tank_is_soon_up_again_once_it_is_wounded) {
    for (int wounds : {0, 1}) {
        enter_hall();
        player().x = -2000;
        obj_baddie& tank = place("obj_tank", 2800);
        ASSERT_GE(frames_until([&] { return tank.state == walk; }, 60), 0);
        tank.hp -= wounds;
        tank.state = stun;
        tank.stunned = 200;
        // The stun is set to 200 but the wait is only 100. An unhurt tank is therefore still down
        // at the end, and one that has lost a point has to be up early.
        EXPECT_EQ(frames_until([&] { return tank.state == walk; }, 100) >= 0, wounds > 0);
    }
}

TEST_F(Enemies, a_tank_rams_in_the_heat_and_gives_up_at_a_wall) {
    enter_hall(40);
    player().x = 700;
    obj_baddie& tank = place("obj_tank", 300);
    // This is what makes the tank ram; it starts at 1000 and runs left at the player.
    tank.elite = true;
    ASSERT_GE(frames_until([&] { return tank.state == rage; }, 100), 0);
    EXPECT_GE(frames_until_state(hurt, 150), 20);
    // It runs on after hitting him, until the wall stops it.
    ASSERT_GE(frames_until([&] { return tank.state == stun; }, 200), 0);
    EXPECT_GE(frames_until([&] { return tank.state == walk; }, 200), 10);
}

TEST_F(Enemies, a_ramming_tank_climbs_slopes) {
    enter_hall(60, "obj_slope 640,384\n");
    player().x = 900;
    // 900 - 380 puts it at 520, to the left of the slope, so it meets the side that can be
    // climbed.
    obj_baddie& tank = place("obj_tank", -380);
    tank.elite = true;
    ASSERT_GE(frames_until([&] { return tank.state == rage; }, 100), 0);
    EXPECT_GE(frames_until([&] { return tank.x > 700; }, 100), 0);
    // It is past the slope and still ramming; had the slope stopped it like a wall, it would be
    // stunned.
    EXPECT_EQ(tank.state, rage);
}

TEST_F(Enemies, an_ancho_darts_and_drifts_home) {
    enter_hall(40);
    player().x = 700;
    obj_baddie& ancho = place("obj_ancho", 300, 30);
    const double y = ancho.y;
    ASSERT_GE(frames_until([&] { return ancho.state == charge; }, 10), 0);
    EXPECT_GE(frames_until_state(hurt, 80), 15);
    ASSERT_GE(frames_until([&] { return ancho.state == stun; }, 150), 0);
    // With the player gone it has no cause to dart again, and can go back to its height.
    player().x = -3000;
    ASSERT_GE(frames_until([&] { return ancho.state == walk; }, 300), 0);
    // The dart must really have changed its height, or the return would prove nothing.
    EXPECT_NE(ancho.y, y);
    EXPECT_GE(frames_until([&] { return ancho.y == y; }, 100), 0);
    frames(20);
    EXPECT_EQ(ancho.y, y);
}

TEST_F(Enemies, a_scared_ancho_stays_at_its_height) {
    enter_hall(40);
    obj_baddie& ancho = place("obj_ancho", 300);
    ancho.important = true;  // doesn't attack
    frames(5);
    // Taken after a few frames, so that it is the height at which the ancho has settled.
    const double y = ancho.y;
    run_at(12, mach3);
    ASSERT_GE(frames_until([&] { return ancho.sprite_index == ancho.scaredspr; }, 20), 0);
    player().x = -3000;
    ASSERT_GE(frames_until([&] { return ancho.state == walk; }, 200), 0);
    EXPECT_EQ(ancho.y, y);
}

TEST_F(Enemies, who_floats_comes_with_the_escape_where_it_was_put) {
    for (const char* kind : {"obj_ancho", "obj_kentukybomber", "obj_miniufo"}) {
        SCOPED_TRACE(kind);
        enter_hall(40);
        obj_baddie& floater = place(kind, 900, 150);
        const double y = floater.y;
        floater.enter_escape();
        ASSERT_GE(frames_until([&] { return floater.state == walk; }, 60), 10);
        // Coming in takes at least 10 frames, and must not end with the floater dropped to the
        // ground.
        EXPECT_EQ(floater.y, y);
    }
}

TEST_F(Enemies, what_they_shoot_flies_head_first) {
    for (const auto& [shooter, shot] :
         {std::pair{"obj_noisegoblin", "obj_noisegoblin_arrow"}, {"obj_bazookabaddie", "obj_bazooka"}})
        for (const double ahead : {-180, 180}) {
            SCOPED_TRACE(concat(shooter, " at ", ahead));
            enter_hall(40);
            player().x = 600;
            place(shooter, ahead);
            const Kind kind = find_kind(shot);
            ASSERT_GE(frames_until([&] { return first(kind) != nullptr; }, 200), 0);
            const Instance& flying = *first(kind);
            const double x = flying.x;
            frames(2);
            // The horizontal part of where the tip points, from mirroring and turning together. An
            // image_xscale of -1 at angle 0 gives -1, and so does 1 at angle 180.
            const double head = flying.image_xscale * lengthdir_x(1, flying.image_angle);
            EXPECT_EQ(sign(head), sign(flying.x - x));
            // It also has to fly at the player: a shooter at 180 stands to his right, so the tip
            // has to point left.
            EXPECT_EQ(sign(head), -sign(ahead));
        }
}

TEST_F(Enemies, some_are_back_on_the_next_visit) {
    // Written into the room instead of placed, so that the restart has them to bring back.
    enter_hall(40, thing("obj_heavybomb", 700) + thing("obj_pizzaboy", 1000));
    frames(3);
    with<obj_baddie>([](obj_baddie& enemy) {
        EXPECT_EQ(enemy.state, idle);
        instance_destroy(enemy);
    });
    EXPECT_TRUE(instance_exists<obj_heavyexplosion>());
    // Destroying these two earns no combo, although the bomb goes off.
    EXPECT_EQ(global.combo, 0);
    room::restart();
    frames(3);
    EXPECT_EQ(instance_number<obj_baddie>(), 2);
}

TEST_F(Enemies, whoopass_comes_out_when_a_sausage_man_dies) {
    enter_hall(60, thing("obj_sausageman", 700, "whoopass=1"));
    player().x = 1000;
    instance_destroy(*first<obj_baddie>());
    const Kind hand = find_kind("obj_whoophand");
    ASSERT_GE(frames_until([&] { return instance_exists(hand); }, 90), 0);
    // The hand needs at least 10 frames to reach the player, 300 pixels from where the man died.
    ASSERT_GE(frames_until_state(hurt, 100), 10);
    EXPECT_GE(frames_until([&] { return !instance_exists(hand); }, 200), 0);
}

// The parry lets him slide back, just as fast as they come.
TEST_F(Enemies, a_parried_rocket_or_hand_does_not_come_after_its_player) {
    for (const char* kind : {"obj_bazooka", "obj_whoophand"}) {
        SCOPED_TRACE(kind);
        enter_hall(60);
        player().x = 900;
        player().xscale = -1;
        const Instance& flying = instance_create(700, standing, find_kind(kind));
        // Waits until it is less than 60 pixels away, so that the parry meets it.
        ASSERT_GE(frames_until([&] { return flying.x > 840; }, 100), 0);
        tap(taunt);
        ASSERT_GE(frames_until_state(actor_state::parry, 10), 0);
        // -1 means that nothing hit him during the 60 frames after the parry.
        EXPECT_EQ(frames_until_state(hurt, 60), -1);
    }
}

TEST_F(Enemies, a_saucer_lands_before_it_walks) {
    enter_hall();
    obj_baddie& saucer = place("obj_miniufo_grounded", 900, 200);
    frames(5);
    EXPECT_EQ(saucer.sprite_index->name(), "spr_ufogrounded_fall");
    ASSERT_GE(frames_until([&] { return saucer.grounded; }, 100), 0);
    // It comes straight down, without drifting sideways in its fall.
    EXPECT_EQ(saucer.hsp, 0);
    frames(2);
    EXPECT_EQ(saucer.sprite_index->name(), "spr_ufogrounded_land");
    // The landing has to be shown for at least 20 frames before the walk begins.
    ASSERT_GE(frames_until([&] { return saucer.sprite_index == saucer.walkspr; }, 100), 20);
}

}  // namespace

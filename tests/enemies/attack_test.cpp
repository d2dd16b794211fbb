/*
 * Checks how enemies attack from a distance: who they notice and from how far, how long they take
 * to throw, what their shots do, and how elites rage. For most tests face() sets up a new hall
 * with an enemy that stands still, so that the distance to the player stays as given. The outcome
 * is read from the states of enemy and player, such as throw_ and hurt. The tests of the shots
 * create bombs, bullets and rockets directly, without an enemy.
 */
#include "game/common/terrain.h"
#include "game/enemies/framework/explosives.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/enemies/framework/projectiles.h"
#include "tests/enemies/enemies.h"

using actor_state::taunting, actor_state::firemouth, actor_state::hurt, actor_state::idle,
    actor_state::normal, actor_state::rage, actor_state::throw_, actor_state::walk;

namespace {

struct Attack : Enemies {
    // The player stands still so far before an enemy that doesn't walk up to it.
    obj_baddie& face(const char* kind, double distance, double above = 0) {
        // Every call builds a new hall, so loops can call this again and again. An enemy from an
        // earlier call must not be used afterwards.
        enter_hall();
        player().x = 1200;
        obj_baddie& enemy = place(kind, distance);
        enemy.movespeed = 0;
        enemy.y -= above;
        // The reach test tells 20 above from 21, so a raised enemy must not drop in the meantime.
        if (above != 0) enemy.use_collision = false;
        return enemy;
    }
};

TEST_F(Attack, begins_when_a_player_stands_in_reach) {
    const struct {
        const char* kind;
        double across, down;
    } reaches[] = {
        {"obj_pizzagoblin", 400, 20},      {"obj_canongoblin", 400, 20}, {"obj_noisegoblin", 200, 200},
        {"obj_kentukykenny", 400, 20},     {"obj_pizzard", 400, 20},     {"obj_rancher", 400, 100},
        {"obj_miniufo_grounded", 400, 20},
    };
    for (const auto& reach : reaches) {
        SCOPED_TRACE(reach.kind);
        // The reach across is exclusive and the one upwards inclusive. For 400 and 20, an enemy at
        // 398 or -398 attacks and one at 400 doesn't; at 200 it attacks from 20 above but not from
        // 21.
        const struct {
            double distance, above;
            bool attacks;
        } places[] = {{reach.across - 2, 0, true},
                      {-reach.across + 2, 0, true},
                      {reach.across, 0, false},
                      {reach.across / 2, reach.down, true},
                      {reach.across / 2, reach.down + 1, false}};
        for (const auto& place : places) {
            SCOPED_TRACE(concat(place.distance, " ahead, ", place.above, " above"));
            obj_baddie& enemy = face(reach.kind, place.distance, place.above);
            frames(2);
            EXPECT_EQ(enemy.state == throw_, place.attacks);
            if (place.attacks) {
                // An enemy ahead of the player stands to the right and must look left to face it,
                // hence -1.
                EXPECT_EQ(enemy.image_xscale, place.distance > 0 ? -1 : 1);
            }
        }
    }
}

TEST_F(Attack, nobody_sees_a_partner_who_flies_by_or_rides_along) {
    enter_hall(100);
    obj_player2& partner = *first<obj_player2>();
    global.coop = true;
    // The flight starts 1500 ahead and ends at the player, so it leads right past the fencer at
    // 1100.
    partner.x = player().x + 1500;
    partner.y = double(player().y);
    partner.state = actor_state::gotoplayer;
    obj_baddie& fencer = place("obj_fencer", 1100);
    ASSERT_GE(frames_until([&] { return partner.x == player().x; }), 0);
    EXPECT_EQ(fencer.state, walk);

    player().state = actor_state::bombpep;
    obj_baddie& archer = place("obj_noisegoblin", 150);
    frames(5);
    EXPECT_EQ(archer.state, walk) << "it leaves bombs alone";
}

TEST_F(Attack, aims_lower_at_who_is_small) {
    for (const char* kind : {"obj_noisegoblin", "obj_bazookabaddie"}) {
        face(kind, 180);
        player().character = Character::Q;
        // Being hurt is the proof of a hit; a shot that passes over the player would run into the
        // limit of 150 frames.
        EXPECT_GE(frames_until_state(hurt, 150), 0) << kind;
    }
}

TEST_F(Attack, waits_for_as_long_as_a_runner_scares_it) {
    for (const char* kind : {"obj_pizzagoblin", "obj_kentukybomber"}) {
        SCOPED_TRACE(kind);
        obj_baddie& enemy = face(kind, 300);
        run_at(12, actor_state::mach3);
        hold(right);
        hold(attack);
        // At 12 a frame the player covers about 180 of the 300 in these 15 frames, so it is still
        // short of the enemy when it stops.
        for (int frame = 0; frame < 15; ++frame) {
            frames(1);
            EXPECT_EQ(enemy.sprite_index, enemy.scaredspr);
        }
        release(right);
        release(attack);
        player().state = normal;
        EXPECT_GE(frames_until([&] { return enemy.state == throw_; }, 20), 0) << "it has lost its fear";
    }
}

TEST_F(Attack, lets_go_of_one_thing_and_rests) {
    // The first number is compared with a tolerance of 4 frames, the second is a minimum. A rest
    // of 0 only asks that a second shot comes at all.
    const struct {
        const char *kind, *thing;
        int first_frames, rest;  // until it is thrown, and until the next
    } throws[] = {
        {"obj_pizzagoblin", "obj_pizzagoblinbomb", 33, 200},
        {"obj_canongoblin", "obj_canongoblinbomb", 39, 200},
        {"obj_noisegoblin", "obj_noisegoblin_arrow", 53, 200},
        {"obj_kentukykenny", "obj_kentukykenny_projectile", 24, 200},
        {"obj_pizzard", "obj_pizzard_bolt", 19, 100},
        {"obj_rancher", "obj_rancher_bullet", 30, 100},
        {"obj_miniufo_grounded", "obj_enemybullet", 39, 0},
        {"obj_bazookabaddie", "obj_bazooka", 56, 300},
    };
    for (const auto& each : throws) {
        SCOPED_TRACE(each.kind);
        face(each.kind, 180);
        const Kind thing = find_kind(each.thing);
        const auto thrown = [&] { return instance_number(thing) > 0; };
        const auto until_thrown = [&] {
            return frames_until([&] {
                // The player stands in the line of fire through two throws. Clearing the hurt and
                // ending a taunt at every check keeps an earlier hit or pose from changing the
                // wait for the next one.
                player().hurted = false;
                player().state = taunting == player().state ? normal : player().state;
                return thrown();
            });
        };
        EXPECT_NEAR(until_thrown(), each.first_frames, 4);
        EXPECT_EQ(instance_number(thing), 1);
        // thrown() asks whether any such thing exists, so the first one has to go or the second
        // wait would end at once.
        with(thing, [](Instance& shot) { instance_destroy_quietly(shot); });
        EXPECT_GE(until_thrown(), each.rest);
    }
}

TEST_F(Attack, needs_a_clear_view_for_some) {
    for (const auto& [kind, needs_view] : {std::pair{"obj_pizzard", true},
                                           {"obj_rancher", true},
                                           {"obj_miniufo_grounded", true},
                                           {"obj_pizzagoblin", false}}) {
        SCOPED_TRACE(kind);
        obj_baddie& enemy = face(kind, 300);
        // Halfway between the two and twice as high as usual, so that it blocks the view.
        instance_create<obj_solid>(player().x + 150, player().y).image_yscale = 2;
        frames(3);
        // Those who need a view must hold back behind the block; the pizzagoblin must throw all
        // the same.
        EXPECT_EQ(enemy.state != throw_, needs_view);
    }
}

// What they throw

TEST_F(Attack, a_lit_bomb_rolls_and_goes_off_in_time) {
    enter_hall();
    auto& bomb = instance_create<obj_pizzagoblinbomb>(600, 200);
    frames(200);
    ASSERT_TRUE(instance_exists<obj_pizzagoblinbomb>()) << "nobody lit it";
    bomb.lit = true;
    bomb.countdown = 80;
    bomb.movespeed = 5;
    const double x = bomb.x;
    frames(20);
    EXPECT_GT(bomb.x, x + 15);
    EXPECT_EQ(bomb.movespeed, 0);
    // With the 20 frames above that makes 160 for a countdown of 80, so it falls by 0.5 a frame.
    EXPECT_EQ(frames_until([&] { return instance_exists<obj_canonexplosion>(); }), 140);
    EXPECT_FALSE(instance_exists<obj_pizzagoblinbomb>());
    EXPECT_GE(frames_until([&] { return !instance_exists<obj_canonexplosion>(); }, 60), 0);
}

TEST_F(Attack, a_cannon_ball_ends_at_the_wall) {
    enter_hall(40);
    auto& ball = instance_create<obj_canongoblinbomb>(600, standing);
    frames(10);
    // Ten frames at a speed of 10, and the next check shows that it doesn't sink.
    EXPECT_EQ(ball.x, 700);
    EXPECT_EQ(ball.y, standing);
    ASSERT_GE(frames_until([&] { return instance_exists<obj_canonexplosion>(); }, 120), 0);
    // 41 * 32 - 60 = 1252, so a ball that goes off halfway through the hall fails here.
    EXPECT_GT(first<obj_canonexplosion>()->x, 41 * 32 - 60);
}

TEST_F(Attack, shots_hurt_fly_on_and_turn_back_from_a_taunt) {
    for (const bool parried : {false, true}) {
        SCOPED_TRACE(parried ? "parried" : "");
        enter_hall();
        player().x = 600;
        auto& bullet = instance_create<obj_enemybullet>(680, player().y);
        bullet.image_xscale = -1;
        if (parried) tap(taunt);
        // The bullet starts 80 away and flies 8 a frame, which makes 112 in 14 frames, enough to
        // have met the player.
        frames(14);
        EXPECT_EQ(state() == hurt, !parried);
        // A hit doesn't use the bullet up. This has to be an ASSERT, because the next line reads
        // the bullet.
        ASSERT_TRUE(instance_exists<obj_enemybullet>());
        EXPECT_EQ(bullet.hsp, parried ? 8 : -8);
    }
}

TEST_F(Attack, a_rocket_comes_round_again) {
    enter_hall();
    player().x = 1000;
    auto& rocket = instance_create<obj_bazooka>(1400, 100);
    frames(20);
    // The player is now behind the rocket, which must keep to the left for the next 40 frames
    // before it comes back.
    player().x = 1700;  // it flew to the left
    const double x = rocket.x;
    frames(40);
    EXPECT_LT(rocket.x, x);
    ASSERT_GE(frames_until_state(hurt, 500), 0);
    EXPECT_FALSE(instance_exists<obj_bazooka>());
}

TEST_F(Attack, fire_sets_mouths_on_fire) {
    enter_hall();
    instance_create(player().x + 20, player().y, find_kind("obj_kentukykenny_projectile"));
    // The flame touches the player from the start. While hurted is set it has no effect, and it
    // must still be there to work once that is cleared.
    player().hurted = true;
    frames(1);
    EXPECT_NE(state(), firemouth);
    player().hurted = false;
    frames(1);
    EXPECT_EQ(state(), firemouth);
    EXPECT_EQ(player().sprite_index, player().spr_firemouthintro);
}

// Rage

TEST_F(Attack, only_elites_rage_at_whom_they_see_before_them) {
    const struct {
        const char* what;
        double distance, above;
        bool elite, rages;
    } meetings[] = {
        {"near", 150, 0, true, true},       {"no elite", 150, 0, false, false},
        {"too far", 250, 0, true, false},   {"behind it", -150, 0, true, false},
        {"too high", 150, 61, true, false},
    };
    for (const auto& meeting : meetings) {
        SCOPED_TRACE(meeting.what);
        obj_baddie& slime = face("obj_cheeseslime", meeting.distance, meeting.above);
        slime.elite = meeting.elite;
        frames(2);
        EXPECT_EQ(slime.state == rage, meeting.rages);
        if (!meeting.rages) continue;
        // Less than 20 frames would leave the player no time to react; a negative result would
        // mean that it was never hit.
        EXPECT_GE(frames_until_state(hurt, 60), 20) << "there is time to get out of its way";
        ASSERT_GE(frames_until([&] { return slime.state == walk; }, 60), 0);
        // Gives the hitbox one more frame to end after the slime has left its rage.
        frames(1);
        EXPECT_FALSE(instance_exists<obj_baddieragehitbox>());
    }
}

}  // namespace

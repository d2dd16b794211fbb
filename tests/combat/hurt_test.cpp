/*
 * Follows a blow through time: the flight, the end in normal, the protection afterwards and the
 * moment it can hurt again. Where the blow itself is the subject the tests call scr_hurtplayer;
 * for the heavier states they write the player's fields directly and let the frames run. The later
 * tests cover being frozen and flung off a wall, being beaten for good and getting up after being
 * flattened.
 */
#include "game/combat/attacks.h"
#include "game/common/global.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/baddie.h"
#include "game/player/player_sprites.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using enum Character;

using actor_state::hit, actor_state::hurt, actor_state::normal, actor_state::stunned, actor_state::thrown;

namespace {

struct Hurt : Play {};

TEST_F(Hurt, flies_away_from_the_blow_and_is_safe_for_a_while) {
    for (const double source_faces : {1, -1}) {
        SCOPED_TRACE(source_faces);
        enter(hall(60, 12));
        player().x = 900;
        // The enemy stands 500 pixels away so that it cannot touch him. What counts is the way it
        // faces, which is also the way he flies.
        auto& enemy = instance_create<obj_baddie>(1400, player().y);
        enemy.image_xscale = source_faces;
        scr_hurtplayer(player(), enemy);
        ASSERT_EQ(state(), hurt);
        frames(5);
        EXPECT_EQ(sign(player().x - 900), source_faces);
        ASSERT_GE(frames_until_state(normal, 100), 0);
        scr_hurtplayer(player());
        EXPECT_EQ(state(), normal);
        // Protection outlasts the flight by about 80 frames, counted from the return to normal;
        // the blow just before must not have prolonged it.
        EXPECT_NEAR(frames_until([&] { return !player().hurted; }), 80, 1);
        scr_hurtplayer(player());
        EXPECT_EQ(state(), hurt);
    }
}

TEST_F(Hurt, ends_in_the_air_over_a_pit) {
    // A hundred cells are too deep to land in time, so the end has to come from the clock, after
    // about 100 frames.
    enter(hall(20, 100));
    player().y = 500;
    scr_hurtplayer(player());
    EXPECT_NEAR(frames_until([&] { return state() != hurt; }), 100, 1);
}

TEST_F(Hurt, costs_points_by_the_heat) {
    // At heat 3 a blow costs 200 of 500 points and scatters ten pieces; with 30 points the total
    // stops at 0 without any. During a delivery the points stay.
    const struct {
        double points, heat, left;
        bool delivery;
        int pieces;
    } losses[] = {{30, 0, 0, false, 0}, {500, 3, 300, false, 10}, {500, 3, 500, true, 0}};
    for (const auto& loss : losses) {
        SCOPED_TRACE(loss.points);
        enter(hall(20, 7));
        global.collect = loss.points;
        global.stylethreshold = loss.heat;
        global.pizzadelivery = loss.delivery;
        global.combotime = 60;
        scr_hurtplayer(player());
        EXPECT_EQ(global.collect, loss.left);
        // The combo time drops by 25 in all three cases, even where no points are lost.
        EXPECT_EQ(global.combotime, 35);
        EXPECT_EQ(instance_number<obj_pizzaloss>(), loss.pieces);
    }
}

TEST_F(Hurt, spares_the_protected) {
    enter(hall(20, 7));
    for (const actor_state state : {actor_state::parry, actor_state::taunting, actor_state::hitstop,
                                    actor_state::ghost, actor_state::rideweenie, actor_state::knightpep}) {
        player().state = state;
        scr_hurtplayer(player());
        EXPECT_EQ(player().state, state);
    }
    player().state = actor_state::grabdash;
    // The same dash is tried with flash and without, so it is flash that protects him and not the
    // state.
    player().flash = 1;
    scr_hurtplayer(player());
    EXPECT_EQ(state(), actor_state::grabdash);
    player().flash = 0;
    scr_hurtplayer(player());
    EXPECT_EQ(state(), hurt);

    // A shield goes first, even of somebody who is safe already.
    player().state = normal;
    player().pizzashield = true;
    // He was hurt just above and is still protected, yet the shield is used up. The unchanged 100
    // shows that it takes the place of the usual cost.
    global.collect = 100;
    scr_hurtplayer(player());
    EXPECT_EQ(state(), actor_state::bump);
    EXPECT_FALSE(player().pizzashield);
    EXPECT_EQ(global.collect, 100);
}

TEST_F(Hurt, a_heavy_blow_freezes_and_flings_off_walls) {
    enter(hall(20, 12));
    player().x = 100;
    // Writes what a heavy blow would leave behind: the length of the freeze, the place to be held
    // at and the speeds to fly off with.
    player().state = hit;
    player().hitLag = 8;
    player().hitX = player().x;
    player().hitY = player().y;
    player().hithsp = 15;
    player().hitvsp = -8;
    player().hitxscale = 1;
    player().sprite_index = player().spr_hurt;
    EXPECT_EQ(frames_until_state(thrown), 8);
    // He sets off with the hitvsp of -8 and has lost half a unit of it by the first look.
    EXPECT_EQ(player().vsp, -7.5);
    ASSERT_GE(frames_until([&] { return player().hsp > 0; }, 20), 0) << "back off the wall behind it";
    // With hitxscale at 1 he flies left, into the wall close by. It turns him round with half of
    // the 15.
    EXPECT_EQ(player().hsp, 7.5);
    ASSERT_GE(frames_until_state(normal, 300), 0);
    // The protection from a heavy blow is still on when he is back in normal, and gone 16 frames
    // later.
    EXPECT_TRUE(player().inv_frames);
    frames(16);
    EXPECT_FALSE(player().inv_frames);
}

TEST_F(Hurt, who_is_beaten_stays_down) {
    enter(hall(30, 12));
    player().state = thrown;
    // This sprite is what tells a beaten player from one who is merely thrown and would get up
    // again. It has to run on to spr_player_outofpizza4 and stay there.
    player().sprite_index = spr_player_outofpizza1;
    player().vsp = -8;
    player().movespeed = 5;
    frames(200);
    EXPECT_EQ(state(), thrown);
    EXPECT_EQ(player().sprite_index, spr_player_outofpizza4);
    EXPECT_EQ(player().hsp, 0);
}

TEST_F(Hurt, the_flattened_get_up_for_every_character) {
    for (Character character : all_characters) {
        SCOPED_TRACE(character);
        enter(hall(20, 7));
        player().character = character;
        // Loaded before spr_squished is read below, so that the sprite belongs to the character
        // under test.
        load_character_sprites(player(), character, true);
        player().state = stunned;
        player().sprite_index = player().spr_squished;
        player().image_index = 0;
        EXPECT_GE(frames_until_state(normal, 90), 0);
    }
}

}  // namespace

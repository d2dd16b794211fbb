/*
 * Checks the moves that set the other characters apart, by pressing keys for player 1 and reading
 * state, speed, place and sprites as the frames pass. Player 1 is turned into the character once
 * the room has been entered, and a move is then followed from its key to its end. Keys stay down
 * until they are released, so a held attack or down goes on shaping the later steps of a test.
 */
#include "game/combat/hit_stop.h"
#include "game/combat/projectiles.h"
#include "game/level_objects/blocks.h"
#include "game/player/character.h"
#include "game/player/player_sprites.h"
#include "game/transformations/rider.h"
#include "runtime/audio.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using enum Character;

using actor_state::dynamite, actor_state::mach2, actor_state::normal, actor_state::pogo,
    actor_state::revolver, actor_state::shoulderbash;

namespace {

constexpr actor_state in_air = actor_state::jump;

struct OwnMoves : Play {
    // The room comes first, as entering it brings the player who is changed here. The sprites are
    // set after the character because they depend on it.
    void enter_as(Character character, const std::string& things = "") {
        enter(hall(60, 12, things));
        player().character = character;
        scr_characterspr(player());
        frames(2);
    }
};

TEST_F(OwnMoves, M_brakes_before_it_turns) {
    enter_as(M);
    hold(right);
    frames(60);
    EXPECT_EQ(player().hsp, 6);
    release(right);
    hold(left);
    // Braking takes 0.5 a frame: 6 frames bring the speed from 6 to 3, and 6 more bring it to 0,
    // where the turn comes.
    frames(6);
    EXPECT_EQ(player().hsp, 3);
    EXPECT_EQ(player().xscale, 1);
    EXPECT_EQ(frames_until([&] { return player().xscale == -1; }, 30), 6);
    EXPECT_EQ(player().movespeed, 0);

    ASSERT_GE(frames_until([&] { return player().x < 50; }, 120), 0);
    frames(10);
    release(left);
    hold(right);
    // The wall has already taken the speed, so there is nothing to brake away and two frames are
    // enough for the turn.
    frames(2);
    EXPECT_EQ(player().xscale, 1) << "at a wall it stands already";
}

TEST_F(OwnMoves, M_charges_through_blocks_until_a_wall_stops_it) {
    // The metal blocks are stacked from 288 down to the floor at 416, so the charge meets them in
    // a jump too.
    enter_as(M,
             "obj_destroyable2_big 192,352\nobj_metalblock 320,352\nobj_metalblock 320,288\n"
             "obj_solid 640,192 scale 2,7");
    hold(right);
    frames(40);
    EXPECT_EQ(player().hsp, 0);
    hold(attack);
    frames(1);
    EXPECT_EQ(state(), shoulderbash);
    frames(8);
    tap(jump);
    frames(3);
    EXPECT_EQ(state(), shoulderbash) << "it goes on in the air";
    EXPECT_FALSE(player().grounded);
    ASSERT_GE(frames_until_state(normal, 60), 0);
    EXPECT_EQ(player().bbox_right() + 1, 640);
    EXPECT_EQ(instance_number<obj_destructibles>() + instance_number<obj_metalblock>(), 0);
    // Attack and right are still held, and yet the charge must not start over against the wall.
    frames(60);
    EXPECT_NE(state(), shoulderbash) << "there is no way ahead";
}

TEST_F(OwnMoves, M_bounces_off_the_metal_that_it_breaks) {
    enter_as(M, "obj_metalblock 320,352");
    player().x = 352;
    player().y = 200;
    frames(3);
    hold(down);
    // Stopping at the very frame in which the block goes gives the speed of the bounce before
    // later frames change it.
    ASSERT_GE(frames_until([] { return !instance_exists<obj_metalblock>(); }, 60), 0);
    EXPECT_EQ(player().vsp, -7);
    EXPECT_EQ(state(), actor_state::jump);
}

TEST_F(OwnMoves, M_charges_on_after_a_hit) {
    enter_as(M);
    hold(attack);
    frames(3);
    ASSERT_EQ(state(), shoulderbash);
    stop_for_hit(player(), 5);
    release(attack);
    // The 5 frames of the hit stop count here too, so at least 5 more of the charge must follow
    // them. A charge that never ends gives -1 and fails as well.
    EXPECT_GE(frames_until_state(normal, 60), 10);
}

TEST_F(OwnMoves, M_waits_with_his_charge_until_a_secret_portal_lets_him_out) {
    enter_as(M, "obj_secretportalstart 640,200");
    hold(attack);
    // The sound is looked for after each hidden frame, since a charge that starts and breaks off
    // again and again could be missed by a single look at the end.
    while (!player().visible) {
        frames(1);
        ASSERT_FALSE(audio::playing(Sound("sfx_shoulderbash"))) << "it would begin anew each frame";
    }
    EXPECT_GE(frames_until_state(shoulderbash, 240), 0);
}

TEST_F(OwnMoves, M_is_stopped_by_a_passage_that_is_too_low) {
    // The solid reaches from 32 to 384 and leaves 32 pixels above the floor. From 400 at speed 12
    // he gets there in some 25 frames.
    enter_as(M, "obj_solid 700,32 scale 10,11");  // all but the lowest cell
    player().x = 400;
    player().state = actor_state::tumble;
    player().sprite_index = player().spr_tumble;
    player().movespeed = 12;
    EXPECT_GE(frames_until_state(normal, 100), 0);
}

TEST_F(OwnMoves, pogo_bounces_gain_speed_until_the_player_turns) {
    enter_as(N_POGO);
    hold(attack);
    hold(right);
    ASSERT_GE(frames_until_state(pogo, 10), 0);
    // Speed grows in steps of 4, and the charge is on from the second step, 14. Each step is read
    // off the ground, between two bounces.
    for (double speed : {10, 14, 18}) {
        SCOPED_TRACE(speed);
        ASSERT_GE(frames_until([&] { return player().hsp == speed && !player().grounded; }, 60), 0);
        EXPECT_EQ(player().pogochargeactive, speed > 10);
    }
    release(right);
    hold(left);
    ASSERT_GE(frames_until([&] { return player().hsp < 0; }, 60), 0);
    frames(1);
    EXPECT_GT(player().hsp, -1) << "it begins anew";

    release(attack);
    frames(1);
    EXPECT_NE(state(), pogo);
    EXPECT_TRUE(player().pogochargeactive) << "the charge outlives the stick";
    EXPECT_GE(frames_until([&] { return !player().pogochargeactive; }, 100), 0);
}

TEST_F(OwnMoves, pogo_bounces_as_high_as_the_keys_say) {
    enter_as(N_POGO);
    hold(attack);
    double reached[3] = {};
    for (const auto& [key, height_reached] :
         {std::pair{down, &reached[0]}, {up, &reached[1]}, {jump, &reached[2]}}) {
        // Each key is tried from the floor and goes down before the takeoff. The height is read in
        // the first frame without upward speed, which is the top of the bounce.
        ASSERT_GE(frames_until([&] { return player().grounded && height() == 0; }, 120), 0);
        hold(key);
        ASSERT_GE(frames_until([&] { return player().vsp < 0; }, 30), 0);
        ASSERT_GE(frames_until([&] { return player().vsp >= 0; }, 60), 0);
        *height_reached = height();
        release(key);
    }
    EXPECT_LT(reached[0], reached[1]);
    EXPECT_LT(reached[1], reached[2]);
}

TEST_F(OwnMoves, V_shoots_when_slap_is_let_go) {
    enter_as(V);
    hold(slap);
    frames(40);
    EXPECT_EQ(state(), revolver);
    EXPECT_FALSE(instance_exists<obj_shotgunbullet>());
    release(slap);
    frames(1);
    EXPECT_EQ(instance_number<obj_shotgunbullet>(), 1);
    EXPECT_GE(frames_until_state(normal, 60), 10);
    // The state is normal again while the last animation still plays, so state and sprite are
    // checked apart.
    frames(5);
    EXPECT_EQ(player().sprite_index, spr_playerV_revolverend) << "it puts the revolver away";
    EXPECT_GE(frames_until([&] { return player().sprite_index == player().spr_idle; }, 30), 0);
}

TEST_F(OwnMoves, V_shoots_along_a_passage_and_stays_down_in_it) {
    // The solid ends at 384, so the passage is 32 high. Down stays held to the end, through the
    // shot and after it.
    enter_as(V, "obj_solid 192,192 scale 20,6\nobj_destroyable 768,384");
    hold(right);
    hold(down);
    ASSERT_GE(frames_until([&] { return player().x > 400; }), 0);
    release(right);
    tap(slap);
    EXPECT_EQ(looks_of(player()).name(), "spr_playerV_crouchshoot");
    EXPECT_GE(frames_until([] { return !instance_exists<obj_destroyable>(); }, 30), 0);
    EXPECT_GE(frames_until_state(actor_state::crouch, 60), 0);
    EXPECT_EQ(player().sprite_index, player().spr_crouch);
}

TEST_F(OwnMoves, V_runs_on_after_a_shot_in_the_air) {
    enter_as(V);
    hold(attack);
    hold(right);
    frames(40);
    hold(jump);
    frames(8);
    // The bullet is there although tap lets no frame pass after the release, so in the air the
    // shot goes off with the press, unlike the held one on the ground.
    tap(slap);
    EXPECT_EQ(state(), revolver);
    EXPECT_EQ(instance_number<obj_shotgunbullet>(), 1);
    const double speed = player().hsp;
    ASSERT_GE(frames_until_state(mach2, 60), 0);
    EXPECT_EQ(player().hsp, speed);
}

TEST_F(OwnMoves, V_shows_his_revolver_uphill_too) {
    enter(R"(
        ########################
        #                  ####
        #                 /####
        #                /#####
        #               /######
        #              /#######
        #             /########
        #A           /#########
        #######################)");
    player().character = V;
    scr_characterspr(player());
    hold(attack);
    hold(right);
    // Past 440 he has come to the slope. The state must last for five frames after the shot, so
    // the climb may not cut it short.
    ASSERT_GE(frames_until([&] { return player().x > 440; }, 90), 0);
    tap(slap);
    frames(5);
    EXPECT_EQ(state(), revolver);
}

TEST_F(OwnMoves, V_has_one_stick_of_dynamite_at_a_time) {
    enter_as(V);
    tap(shoot);
    EXPECT_EQ(state(), dynamite);
    ASSERT_GE(frames_until_state(normal, 60), 0);
    tap(shoot);
    EXPECT_EQ(state(), normal);
    EXPECT_LE(instance_number<obj_dynamite>(), 1);
    // Clearing the stick away is enough to get the next one, so it is the stick still lying there
    // that holds the throw back.
    with<obj_dynamite>(instance_destroy);
    tap(shoot);
    EXPECT_EQ(state(), dynamite);
}

}  // namespace

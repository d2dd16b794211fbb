/*
 * Follows bombs through all that players do with them: carrying and throwing them, being thrown by
 * them and running with one until it goes off. take_bomb gets a bomb overhead by the usual way,
 * with a dash, and hands it to the test. fly skips the explosion and puts the player straight into
 * a flight. After that the tests press keys, let frames pass and compare positions, states and
 * what is left of the blocks.
 */
#include "game/transformations/bomb.h"

#include "game/common/global.h"
#include "game/enemies/framework/explosives.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"
#include "runtime/log.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

using actor_state::bombgrab, actor_state::bombpep, actor_state::bombpepside, actor_state::bombpepup,
    actor_state::bump, actor_state::normal, actor_state::sjumpland;

struct Bombs : Play {
    // Dashes into a bomb and has it overhead.
    obj_pizzagoblinbomb& take_bomb(const std::string& things = "") {
        // The bomb lies 60 ahead, within reach of the dash. The picture of standing with a load
        // shows that the lifting is over, so that a test can throw at once.
        enter(hall(30, 9, things));
        auto& bomb = instance_create<obj_pizzagoblinbomb>(player().x + 60, player().y + 20);
        tap(slap);
        frames_until(
            [&] { return player().state == bombgrab && player().sprite_index == player().spr_haulingidle; },
            60);
        return bomb;
    }
    void fly(actor_state state, const std::string& things) {
        enter(hall(30, 9, things));
        // Off the floor, so that the flight doesn't begin with touching it.
        player().y -= 60;
        player().state = state;
        player().movespeed = 14;
        player().bombup_dir = -1;
        player().sprite_index = state == bombpepup ? player().spr_superspringplayer : player().spr_hurt;
    }
};

TEST_F(Bombs, are_grabbed_carried_and_thrown) {
    auto& bomb = take_bomb();
    ASSERT_EQ(player().state, bombgrab);
    EXPECT_TRUE(bomb.lit) << "it is lit";

    hold(right);
    // Twenty frames are enough to reach the full speed under a load, while letting go of the key
    // stops him within a single one.
    frames(20);
    EXPECT_EQ(player().movespeed, 8);
    release(right);
    frames(1);
    EXPECT_EQ(player().movespeed, 0);

    player().y -= 60;
    frames(2);
    EXPECT_EQ(player().sprite_index, player().spr_haulingfall) << "nobody stands in the air";
    // Time to land again, so that the throw below starts from the ground.
    frames(30);

    tap(slap);
    EXPECT_EQ(player().sprite_index, player().spr_throw);
    EXPECT_EQ(bomb.state, normal);
    EXPECT_EQ(bomb.movespeed, 9);
    EXPECT_GT(frames_until_state(normal, 60), 0);
}

TEST_F(Bombs, are_thrown_up_or_set_down) {
    auto& thrown = take_bomb();
    hold(up);
    tap(slap);
    EXPECT_EQ(player().sprite_index, player().spr_uppercutfinishingblow);
    EXPECT_LT(thrown.vsp, -15);
    release(up);

    // A low ceiling: seven tiles of 32 from 32 down reach to 256. Overhead, the bomb is inside it,
    // and setting it down has to bring it out below that edge.
    auto& dropped = take_bomb("obj_solid 32,32 scale 30,7");
    tap(down);
    EXPECT_NE(player().state, bombgrab);
    EXPECT_EQ(dropped.state, normal);
    EXPECT_GT(dropped.bbox_top(), 255) << "below the ceiling, though it was held higher";
}

TEST_F(Bombs, that_were_caught_rolling_fly_straight_up) {
    auto& bomb = take_bomb();
    bomb.movespeed = 5;
    hold(up);
    tap(slap);
    // Read after the throw, so that only the flight itself is measured. Any rest of the rolling
    // speed would show as a sideways drift.
    const double x = bomb.x;
    frames(20);
    EXPECT_EQ(bomb.x, x);
}

TEST_F(Bombs, fly_where_who_throws_them_looks) {
    auto& bomb = take_bomb();
    // He first walks to the right, so that the turn and the throw fall into the same frame. The
    // bomb has to follow the new direction.
    hold(right);
    frames(20);
    release(right);
    hold(left);
    tap(slap);  // as he turns
    ASSERT_EQ(player().xscale, -1);
    EXPECT_LT(bomb.hsp, 0);
}

TEST_F(Bombs, fall_to_the_floor_at_a_wall) {
    // The wall stands right in his way from 32 to 320, and he is pressed against it when he sets
    // the bomb down. It must not get stuck there but reach the floor.
    auto& bomb = take_bomb("obj_solid 256,32 scale 1,9");
    hold(right);
    frames(60);
    tap(down);
    EXPECT_GT(frames_until([&] { return bomb.bbox_bottom() >= 319; }, 60), 0);
}

TEST_F(Bombs, let_go_of_who_has_lost_one) {
    auto& bomb = take_bomb();
    // The bomb vanishes from his hands while he is still in the state of carrying it.
    instance_destroy_quietly(bomb);
    const Sprite before = player().sprite_index;
    tap(slap);
    EXPECT_EQ(player().state, normal);
    EXPECT_EQ(player().sprite_index, before) << "there is nothing to throw";
}

TEST_F(Bombs, are_carried_by_one_player_only) {
    auto& bomb = take_bomb();
    auto& second = *first<obj_player2>();
    // The bomb and its new carrier are made to point at each other. The first player still
    // believes he has it and must let go by himself.
    global.coop = true;
    bomb.playerid = second;  // who has taken it out of his hands
    second.bombgrabID = bomb;
    second.state = bombgrab;
    frames(2);
    EXPECT_EQ(player().state, normal);
    EXPECT_EQ(second.state, bombgrab);
}

TEST_F(Bombs, throw_players_level_through_blocks_and_metal_into_the_wall) {
    fly(bombpepside, "obj_destroyable 200,192\nobj_metalblock 256,160\nobj_destroyable 500,192");
    // Taken after fly has lifted him, as the height to be kept is that of the flight.
    const double y = player().y;
    EXPECT_GT(frames_until_state(bump, 200), 0);
    // The sum comes to 3 above the height of the flight, from the bounce at the end. Any sinking
    // on the way would change it.
    EXPECT_EQ(player().y, y - 3 + 0.5 - 0.5) << "level to the end, then off the wall";
    EXPECT_FALSE(instance_exists<Block>());
    EXPECT_LT(player().hsp, 0);
}

TEST_F(Bombs, throw_players_through_the_rats_that_they_wait_at) {
    enter(hall(30, 9, "obj_ratblock 300,256"));
    hold(right);
    // He walks up to the rats and is stopped by them. The flight then starts right at the block,
    // without a run-up.
    frames(60);
    ASSERT_LT(player().x, 300);
    player().state = bombpepside;
    player().movespeed = 14;
    frames(10);
    EXPECT_EQ(player().state, bombpepside) << "they are no wall";
    // The block begins at 300 and is 64 wide, so this is beyond it. Ten frames at a speed of 14
    // are about 140 pixels.
    EXPECT_GT(player().x, 364);
}

TEST_F(Bombs, throw_players_up_through_blocks_to_the_ceiling) {
    fly(bombpepup, "obj_destroyable 80,96\nobj_destroyable 112,96");
    double last = player().y;
    frames(1);
    EXPECT_EQ(player().y, last - 11);
    EXPECT_GT(frames_until_state(sjumpland, 60), 0);
    EXPECT_EQ(player().bbox().top, 32) << "at the ceiling";
}

TEST_F(Bombs, that_players_run_with_go_off_in_the_end) {
    enter(hall(60, 9));
    player().state = bombpep;
    show(player(), player().spr_bombpeprun);
    hold(right);
    // Just before the end: the picture already warns, but nothing has gone off. The explosion is
    // due within the next 12 frames.
    frames(190);
    EXPECT_EQ(player().sprite_index, player().spr_bombpeprunabouttoexplode);
    EXPECT_FALSE(instance_exists<obj_bombexplosion>());
    EXPECT_LE(frames_until([] { return instance_exists<obj_bombexplosion>(); }, 20), 12);
    EXPECT_EQ(player().sprite_index, player().spr_bombpepend);
    EXPECT_GT(frames_until_state(normal, 60), 0);
}

TEST_F(Bombs, that_players_run_with_go_off_at_the_blocks_made_for_it) {
    enter(hall(30, 9, "obj_bombblock 300,256"));
    player().state = bombpep;
    show(player(), player().spr_bombpeprun);
    hold(right);
    EXPECT_GT(frames_until([] { return instance_exists<obj_bombexplosion>(); }, 100), 0);
    // Gives the explosion time to clear the blocks. There must still be just one, and it must not
    // count as a hurt for the player who set it off.
    frames(2);
    EXPECT_FALSE(instance_exists<Block>());
    EXPECT_EQ(instance_number<obj_bombexplosion>(), 1);
    EXPECT_EQ(global.hurtcounter, 0);
}

}  // namespace

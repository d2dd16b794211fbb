/*
 * Plays short scenes in a hall to pin down when blocks become solid, when they vanish and what
 * their breaking pays. A test lays out objects by name and position through enter_hall, then moves
 * the player or sets globals directly and steps frames so that the blocks can react. Solidity is
 * read by probing a point, not from a block's fields. Room restarts within a test show which
 * changes outlast a visit.
 */
#include "game/combat/hitboxes.h"
#include "game/common/global.h"
#include "game/enemies/framework/baddie.h"
#include "game/enemies/framework/explosives.h"
#include "game/level_objects/ice.h"
#include "game/level_objects/rails.h"
#include "game/progression/pickups.h"
#include "runtime/collision.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::knightpep;
using actor_state::knightpepslopes;
using actor_state::normal;
using actor_state::slipnslide;

namespace {

struct ChangingBlocks : Play {
    void enter_hall(const std::string& things) { enter(hall(60, 12, things)); }
    Instance* block(const char* kind) { return first(find_kind(kind)); }
    // Any obj_solid at the point counts, whichever block it belongs to, so callers pick a point
    // well inside: a block at 600,352 is probed at 620,370.
    static bool is_wall(double x, double y) { return collision_point(x, y, kind_of<obj_solid>) != nullptr; }
};

TEST_F(ChangingBlocks, of_the_escape_are_ghosts_before_it) {
    enter_hall(
        "obj_destroyable2_bigescape 600,352\nobj_destroyable2_bigescape 900,352 content=obj_bigcollect");
    EXPECT_FALSE(is_wall(620, 370));
    EXPECT_EQ(block("obj_destroyable2_bigescape")->image_alpha, 0.5);
    player().x = 620;
    frames(2);
    EXPECT_TRUE(block("obj_destroyable2_bigescape")) << "nobody can break a ghost";
    // Out of the block's place before panic makes it solid there.
    player().x = 300;

    global.panic = true;
    frames(1);
    EXPECT_TRUE(is_wall(620, 370));
    // Zeroed right before the break, with no frame in between, so the 10 read below can only come
    // from the break itself.
    global.combotime = 0;
    instance_destroy(*block("obj_destroyable2_bigescape"));
    EXPECT_EQ(global.collect, 100);
    EXPECT_EQ(global.combotime, 10);
    // The first block is gone, so this finds the second, the one with content: the score stays at
    // 100 and an obj_bigcollect appears instead.
    instance_destroy(*block("obj_destroyable2_bigescape"));
    EXPECT_EQ(global.collect, 100);
    EXPECT_TRUE(first<obj_bigcollect>());

    room::restart();
    frames(2);
    EXPECT_FALSE(block("obj_destroyable2_bigescape")) << "broken for the rest of the run";
}

TEST_F(ChangingBlocks, of_the_escape_pay_nothing_in_the_challenge) {
    enter_hall("obj_destroyable2escape 600,352");
    // Another kind of escape block paid 100 in the test above. With varnchallenge on as well, the
    // score stays at 0 and the block is back after a restart.
    global.panic = global.varnchallenge = true;
    frames(1);
    instance_destroy(*block("obj_destroyable2escape"));
    EXPECT_EQ(global.collect, 0);
    room::restart();
    frames(2);
    EXPECT_TRUE(block("obj_destroyable2escape"));
}

TEST_F(ChangingBlocks, of_a_raid_are_there_from_the_next_visit_on) {
    enter_hall(
        "obj_destructible_goblinraid 600,352 escape=1\nobj_explosive_goblinraid 800,352\n"
        "obj_solid_goblinraid 1000,352");
    // Panic in the middle of a visit changes neither block. The same two probes swap their answers
    // only after the restart.
    global.panic = true;
    frames(2);
    EXPECT_FALSE(is_wall(620, 370));
    EXPECT_TRUE(is_wall(1020, 370));
    room::restart();
    frames(2);
    EXPECT_TRUE(is_wall(620, 370));
    EXPECT_FALSE(is_wall(1020, 370));
    instance_create<obj_bombexplosion>(832, 384);
    frames(2);
    EXPECT_FALSE(is_wall(820, 370));
    EXPECT_TRUE(first<obj_canonexplosion>());
}

TEST_F(ChangingBlocks, dough_rises_again_but_never_around_anybody) {
    enter_hall("obj_bigspaceblock 600,352");
    instance_destroy(*block("obj_bigspaceblock"));
    // The delay is bracketed from both sides: still gone after 70 frames, back after 72.
    frames(70);
    EXPECT_FALSE(block("obj_bigspaceblock"));
    frames(2);
    ASSERT_TRUE(block("obj_bigspaceblock"));

    instance_destroy(*block("obj_bigspaceblock"));
    // Stands 20 pixels into the block's place. 200 frames is far beyond the 72 that sufficed
    // above, so it is the player who holds the dough back, and it rises within two frames of his
    // leaving.
    player().x = 620;
    frames(200);
    EXPECT_FALSE(block("obj_bigspaceblock"));
    player().x = 300;
    frames(2);
    EXPECT_TRUE(block("obj_bigspaceblock"));
}

TEST_F(ChangingBlocks, dough_shoves_enemies_aside_when_it_rises) {
    enter_hall("obj_bigspaceblock 600,352");
    instance_destroy(*block("obj_bigspaceblock"));
    // Set down inside the block's place and stunned, so that it is still lying there when the
    // dough rises. Unlike a player, it does not delay the dough.
    auto& slime = static_cast<obj_baddie&>(instance_create(630, 370, find_kind("obj_cheeseslime")));
    slime.state = actor_state::stun;
    slime.stunned = 100;
    ASSERT_NE(frames_until([&] { return block("obj_bigspaceblock") != nullptr; }), -1);
    EXPECT_FALSE(touches<obj_solid>(slime));
    ASSERT_NE(frames_until([&] { return slime.state == actor_state::walk; }), -1);
    // Being clear of the wall is not enough: a slime left wedged would be in its walk state with x
    // unchanged.
    const double x = slime.x;
    frames(60);
    EXPECT_NE(slime.x, x) << "walks on the spot";
}

TEST_F(ChangingBlocks, cheese_crumbles_under_a_player_and_reforms) {
    enter_hall("obj_destructibleplatform 600,250");
    // frames_until gives -1 when the condition was not met within the limit, so here -1 is the
    // wanted result: the platform lasts 100 frames with nobody on it.
    EXPECT_EQ(frames_until([] { return !is_wall(620, 260); }, 100), -1);
    player().x = 630;
    // 46 above the platform's top puts the feet on it, which the grounded check confirms.
    player().y = 250 - 46;
    frames(2);
    EXPECT_TRUE(player().grounded);
    ASSERT_NE(frames_until([] { return !is_wall(620, 260); }, 60), -1);
    player().y = 260;
    player().vsp = 0;
    // Run at every check, this undoes the last frame's fall, so the player stays in the gap for
    // the whole wait.
    const auto hang = [&] {
        player().y = 260;
        player().vsp = 0;
        return is_wall(620, 260);
    };
    EXPECT_EQ(frames_until(hang, 200), -1) << "not around a player";
    player().x = 300;
    EXPECT_NE(frames_until([] { return is_wall(620, 260); }, 120), -1);
}

TEST_F(ChangingBlocks, ice_melts_all_at_once_and_for_good) {
    enter_hall(
        "obj_iceblock 800,352\nobj_iceblock 1000,352\nobj_iceblockslope 1100,384\nobj_collect 820,370\n"
        "obj_instanttemp 500,352");
    // The pickup at 820,370 lies within the ice block at 800,352 and counts as frozen: half
    // transparent and not animated.
    EXPECT_EQ(first<obj_collect>()->image_alpha, 0.5);
    EXPECT_EQ(first<obj_collect>()->image_speed, 0);
    // Moves next to obj_instanttemp at 500. Ice 300 to 600 pixels away from it goes within the
    // same two frames.
    player().x = 540;
    frames(2);
    EXPECT_FALSE(first<obj_iceblock>());
    EXPECT_FALSE(first<obj_iceblockslope>());
    EXPECT_EQ(global.collect, 20);
    EXPECT_EQ(first<obj_collect>()->image_alpha, 1);
    // Away from obj_instanttemp before the restart, so that the missing ice afterwards is
    // remembered and not melted anew. The unchanged 20 shows that it is not paid twice.
    player().x = 300;
    room::restart();
    frames(2);
    EXPECT_FALSE(first<obj_iceblock>());
    EXPECT_EQ(global.collect, 20);
}

TEST_F(ChangingBlocks, ice_and_water_are_slippery) {
    enter_hall("obj_iceblock_breakable 600,352\nobj_wetfloor 1200,384\nobj_iceblock_temp 1500,384");
    player().x = 632;
    player().y = 352 - 46;
    player().state = knightpep;
    // Only the block's own step runs, without a whole frame, so nothing else can have changed the
    // state.
    first<obj_iceblock_breakable>()->step();
    EXPECT_EQ(player().state, knightpepslopes);

    player().state = normal;
    player().x = 1220;
    player().y = 370;
    frames(1);
    EXPECT_EQ(player().state, slipnslide);
    EXPECT_EQ(player().movespeed, 8);

    // The limit is exactly 300: at 299 the block stays, at 300 it goes.
    global.temperature = 299;
    frames(1);
    EXPECT_TRUE(block("obj_iceblock_temp"));
    global.temperature = 300;
    frames(1);
    EXPECT_FALSE(block("obj_iceblock_temp"));
}

}  // namespace

#include "game/level_objects/blocks.h"

#include "game/combat/projectiles.h"
#include "game/global.h"
#include "runtime/log.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

using enum actor_state;

struct Blocks : Play {
    // The player goes on as it is for one frame, beside a block of that kind.
    void meet(const std::string& block, actor_state state, double hsp, double vsp) {
        enter(hall(12, 9, block));
        player().x = 200;
        player().y = 200;
        player().state = state;
        player().hsp = hsp;
        player().vsp = vsp;
    }
};

TEST_F(Blocks, stay_broken_for_the_rest_of_the_run) {
    enter(hall(12, 5, "obj_destroyable 320,160\nobj_metalblock 256,128"));
    instance_destroy(*first<obj_destroyable>());
    instance_destroy(*first<obj_metalblock>());
    EXPECT_EQ(global.saveroom.size(), 2u);

    room::restart();
    frames(2);
    EXPECT_FALSE(instance_exists<Block>());
    EXPECT_EQ(global.saveroom.size(), 2u) << "nothing breaks a second time";

    global.saveroom.clear();  // a new run
    room::restart();
    frames(2);
    EXPECT_EQ(instance_number<Block>(), 2);
}

TEST_F(Blocks, break_under_a_blast) {
    enter(hall(12, 5, "obj_destroyable 320,160\nobj_rollblock 352,160"));
    instance_create<obj_playerexplosion>(350, 170);
    frames(1);
    EXPECT_FALSE(instance_exists<obj_destroyable>());
    EXPECT_TRUE(instance_exists<obj_rollblock>()) << "it wants to be tumbled into";
}

// The player's mask reaches 15 pixels to either side of its origin, from 16 above to 45 below it.
TEST_F(Blocks, give_way_to_the_right_move_on_the_right_side) {
    constexpr const char *ahead = "215,224", *above = "184,152", *below = "184,247";
    const struct {
        const char *block, *where;
        actor_state state;
        double hsp, vsp;
        bool breaks;
        double vsp_after;
    } meetings[] = {
        {"obj_destroyable", ahead, mach2, 10, 0, true, 0},
        {"obj_destroyable", ahead, mach3, 10, 0, true, 0},
        {"obj_destroyable", ahead, normal, 10, 0, false, 0},
        {"obj_bigdestructibles", ahead, mach2, 10, 0, false, 0},
        {"obj_bigdestructibles", ahead, mach3, 10, 0, true, 0},
        {"obj_rollblock", ahead, mach3, 10, 0, false, 0},
        {"obj_rollblock", ahead, tumble, 10, 0, true, 0},
        {"obj_destroyable", above, jump, 0, -6, true, 0},
        {"obj_destroyable", above, sjump, 0, -12, true, -11},
        {"obj_destroyable", above, climbwall, 0, -6, true, -6},
        {"obj_destroyable", above, jump, 0, 2, false, 2},
        {"obj_destroyable", below, freefall, 0, 10, true, 10},
        {"obj_destroyable", below, jump, 0, 10, false, 10},
        {"obj_tntblock", below, firemouth, 0, 5, false, 5},
    };
    for (const auto& meeting : meetings) {
        meet(concat(meeting.block, " ", meeting.where), meeting.state, meeting.hsp, meeting.vsp);
        scr_collide_destructibles();
        EXPECT_EQ(!instance_exists<Block>(), meeting.breaks)
            << meeting.block << " at " << meeting.where << " in state " << int(meeting.state);
        EXPECT_EQ(player().vsp, meeting.vsp_after) << meeting.block << " at " << meeting.where;
    }
}

TEST_F(Blocks, fall_all_at_once_before_a_run_and_one_by_one_before_full_speed) {
    const std::string pile = "obj_destroyable 216,192\nobj_destroyable 216,224";
    for (const bool full_speed : {false, true}) {
        meet(pile, full_speed ? mach3 : mach2, 10, 0);
        scr_collide_destructibles();
        EXPECT_EQ(instance_number<Block>(), full_speed ? 1 : 0);
    }
}

TEST_F(Blocks, draw_a_ground_pound_onto_a_big_one) {
    meet("obj_bigdestructibles 184,260", freefall, 0, 15);
    scr_collide_destructibles();
    EXPECT_FALSE(instance_exists<Block>());
    EXPECT_EQ(player().bbox().bottom, 260) << "it stands where the block's upper edge was";
}

TEST_F(Blocks, of_marble_break_only_beyond_full_speed) {
    for (const double speed : {16.0, 16.5}) {
        meet("obj_marbleblock 220,192", mach3, speed, 0);
        player().movespeed = speed;
        first<obj_marbleblock>()->step();
        EXPECT_EQ(instance_exists<obj_marbleblock>(), speed == 16);
    }
}

TEST_F(Blocks, with_rats_give_way_to_who_is_transformed) {
    constexpr const char *beside = "215,192", *above = "168,120", *below = "168,246";
    const struct {
        const char *block, *where;
        actor_state state;
        bool tumbles, breaks;
    } meetings[] = {
        {"obj_ratblock", beside, mach3, false, false}, {"obj_ratblock", beside, tumble, true, false},
        {"obj_rattumble", beside, tumble, true, true}, {"obj_rattumble", beside, rocket, false, false},
        {"obj_ratblock", beside, rocket, false, true}, {"obj_ratblock", beside, knightpep, false, false},
        {"obj_ratblock", beside, mort, false, false},  {"obj_ratblock", below, barrel, false, true},
        {"obj_ratblock", above, barrel, false, false}, {"obj_ratblock", below, boxxedpepspin, false, true},
        {"obj_ratblock", below, bombpep, false, true},
    };
    for (const auto& meeting : meetings) {
        meet(concat(meeting.block, " ", meeting.where), meeting.state, 0, 0);
        player().sprite_index = meeting.tumbles ? player().spr_tumble : player().spr_idle;
        scr_ratblock_destroy(*first<obj_ratblock>());
        EXPECT_EQ(!instance_exists<obj_ratblock>(), meeting.breaks)
            << meeting.block << " at " << meeting.where << " in state " << int(meeting.state);
    }
    EXPECT_EQ(player().sprite_index, player().spr_bombpepend) << "the bomb went off with the last one";
}

TEST_F(Blocks, that_hide_a_passage_take_their_tiles_along_on_every_visit) {
    enter(R"(
        ##########
        #    SS  #
        #A   SS  #
        ##########
        things
        S obj_secretbigblock 2x2
        )");
    const auto tiles = [] {
        const Layer& walls = *room::layer("Tiles_1");
        return std::count_if(walls.tiles.begin(), walls.tiles.end(), [](int tile) { return tile >= 0; });
    };
    const auto all = tiles();
    instance_destroy(*first<obj_secretbigblock>());
    EXPECT_EQ(tiles(), all - 4);
    room::restart();
    frames(2);
    EXPECT_EQ(tiles(), all - 4);
}

}  // namespace

/*
 * Breaks blocks in the ways the game knows and checks which moves work on which block, what
 * breaking pays and what stays broken. Many tests put the player beside a block in a chosen state,
 * call a single function or step instead of running the game, and look at whether the block is
 * left. Others run whole frames to see chains, blasts, shots and thrown bodies. Broken blocks are
 * remembered in global.saveroom, which keeps them away when the room starts again, so tests clear
 * it to begin a new run.
 */
#include "game/level_objects/blocks.h"

#include <algorithm>

#include "game/combat/projectiles.h"
#include "game/common/global.h"
#include "game/enemies/framework/explosives.h"
#include "game/player/character.h"
#include "runtime/collision.h"
#include "runtime/log.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

using enum actor_state;

struct Blocks : Play {
    // The player goes on as it is for one frame, beside a block of that kind.
    void meet(const std::string& block, actor_state state, double hsp, double vsp) {
        // Entering places the player anew, so position, state and speed are set after it. No frame
        // runs in here: the caller makes the one call that is being tested.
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

    // The remembered blocks are taken away as the room starts. That must not count as breaking, or
    // the list would grow.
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
    // The blast reaches both blocks, yet only the one that gives way to explosions is gone.
    instance_create<obj_playerexplosion>(350, 170);
    frames(1);
    EXPECT_FALSE(instance_exists<obj_destroyable>());
    EXPECT_TRUE(instance_exists<obj_rollblock>()) << "it wants to be tumbled into";
}

// The player's mask reaches 15 pixels to either side of its origin, from 16 above to 45 below it.
TEST_F(Blocks, give_way_to_the_right_move_on_the_right_side) {
    // With the player at 200,200 the mask ends at 215 on the right, begins at 184 on top and ends
    // at 245 below. So the first block touches his front, the second ends at 152 + 32 = 184 right
    // over his head, and the third lies a step below his feet, to be reached by falling.
    constexpr const char *ahead = "215,224", *above = "184,152", *below = "184,247";
    // vsp_after tells what the hit does to him. A plain jump stops at the block, a super jump goes
    // on a little slower, from -12 to -11, and climbing isn't slowed at all. Someone in a jump who
    // is already falling breaks nothing above him.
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
        {"obj_destroyable", below, bodyslam, 0, 10, true, 10},
        {"obj_destroyable", below, jump, 0, 10, false, 10},
        {"obj_tntblock", below, firemouth, 0, 5, false, 5},
    };
    for (const auto& meeting : meetings) {
        meet(concat(meeting.block, " ", meeting.where), meeting.state, meeting.hsp, meeting.vsp);
        // Called directly, so no gravity gets into vsp and the values can be compared exactly.
        scr_collide_destructibles();
        EXPECT_EQ(!instance_exists<Block>(), meeting.breaks)
            << meeting.block << " at " << meeting.where << " in state " << int(meeting.state);
        EXPECT_EQ(player().vsp, meeting.vsp_after) << meeting.block << " at " << meeting.where;
    }
}

TEST_F(Blocks, fall_all_at_once_before_a_run_and_one_by_one_before_full_speed) {
    // Both blocks stand in front of him, one on the other, and his mask is tall enough to touch
    // both. One call clears the pile at mach2, but only one block of it at mach3.
    const std::string pile = "obj_destroyable 216,192\nobj_destroyable 216,224";
    for (const bool full_speed : {false, true}) {
        meet(pile, full_speed ? mach3 : mach2, 10, 0);
        scr_collide_destructibles();
        EXPECT_EQ(instance_number<Block>(), full_speed ? 1 : 0);
    }
}

TEST_F(Blocks, draw_a_ground_pound_onto_a_big_one) {
    // The block's upper edge is at 260, some 15 pixels below his feet and just within reach of his
    // fall. The block breaks, and he is set down on the line where it began.
    meet("obj_bigdestructibles 184,260", bodyslam, 0, 15);
    scr_collide_destructibles();
    EXPECT_FALSE(instance_exists<Block>());
    EXPECT_EQ(player().bbox().bottom, 260) << "it stands where the block's upper edge was";
}

TEST_F(Blocks, of_marble_break_only_beyond_full_speed) {
    // 16 itself is not enough, the next half is. Speed is set as hsp and as movespeed.
    for (const double speed : {16.0, 16.5}) {
        meet("obj_marbleblock 220,192", mach3, speed, 0);
        player().movespeed = speed;
        first<obj_marbleblock>()->step();
        EXPECT_EQ(instance_exists<obj_marbleblock>(), speed == 16);
    }
}

TEST_F(Blocks, with_rats_give_way_to_who_is_transformed) {
    // These blocks are 64 high, so one at 120 ends at 184, right over his head.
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
        // Tumbling is told by the sprite as well as by the state, so both are set to match.
        player().sprite_index = meeting.tumbles ? player().spr_tumble : player().spr_idle;
        // An obj_rattumble is found here as well, being a kind of obj_ratblock.
        scr_ratblock_destroy(*first<obj_ratblock>());
        EXPECT_EQ(!instance_exists<obj_ratblock>(), meeting.breaks)
            << meeting.block << " at " << meeting.where << " in state " << int(meeting.state);
    }
    EXPECT_EQ(player().sprite_index, player().spr_bombpepend) << "the bomb went off with the last one";
}

TEST_F(Blocks, with_rats_pay_more_the_longer_the_combo) {
    for (const int combo : {0, 4}) {
        enter(hall(12, 9, "obj_ratblock 200,64"));
        global.combo = combo;
        // The combo before the hit decides the pay: 15 with none, 15 + 5 * 4 = 35 with four. The
        // same amount goes to the combo's own score.
        global.collect = global.comboscore = 0;
        instance_destroy(*first<obj_ratblock>());
        EXPECT_EQ(global.combo, combo + 1);
        EXPECT_EQ(global.collect, 15 + 5 * combo);
        EXPECT_EQ(global.comboscore, global.collect);
        global.saveroom.clear();
    }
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
    // Counts the cells that show something; an empty cell is negative, and 0 is a tile.
    const auto tiles = [] {
        const Layer& walls = *room::layer("Tiles_1");
        return std::count_if(walls.tiles.begin(), walls.tiles.end(), [](int tile) { return tile >= 0; });
    };
    const auto all = tiles();
    instance_destroy(*first<obj_secretbigblock>());
    // The block covers 2 by 2 cells, so four tiles go with it.
    EXPECT_EQ(tiles(), all - 4);
    // The room comes back with its tiles as drawn, while the block is remembered as broken. The
    // tiles have to be cleared again although nothing breaks this time.
    room::restart();
    frames(2);
    EXPECT_EQ(tiles(), all - 4);
}

// The tiles that are left look as if nothing had ever stood there.
TEST_F(Blocks, leave_clean_edges_where_they_hid_a_passage) {
    // The two drawings differ in the four cells of the block and nowhere else, so once it is
    // broken both rooms must have the same tiles, the edges around the gap included.
    const std::string with_block = R"(
        ##########
        ###SS#####
        #A SS  ###
        ##########
        things
        S obj_secretbigblock 2x2
        )";
    const std::string without_block = R"(
        ##########
        ###  #####
        #A     ###
        ##########
        )";
    enter(without_block);
    // A copy, because entering the next room replaces the layer.
    const std::vector<int> open = room::layer("Tiles_1")->tiles;
    enter(with_block);
    // Without a difference at the start the comparison at the end would prove nothing.
    EXPECT_NE(room::layer("Tiles_1")->tiles, open);
    instance_destroy(*first<obj_secretbigblock>());
    EXPECT_EQ(room::layer("Tiles_1")->tiles, open);
}

TEST_F(Blocks, clear_only_the_layers_that_they_name) {
    // Four cells in each of six rows make 24 tiles, and tile 0 counts as one.
    const auto rows = [](const char* layer) {
        return concat("tiles ", layer,
                      " set=spr_tiles\n0 0 0 0\n0 0 0 0\n0 0 0 0\n0 0 0 0\n0 0 0 0\n0 0 0 0\nend\n");
    };
    const auto left = [](const char* layer) {
        const std::vector<int>& tiles = room::layer(layer)->tiles;
        return std::count_if(tiles.begin(), tiles.end(), [](int tile) { return tile >= 0; });
    };
    room::add(read_room("room tiled\nsize 320x320\n" + rows("Tiles_1") + rows("Tiles_2") +
                        "things\nobj_secretblock 32,32 targettiles=Tiles_2\nobj_tiledestroy 64,32 "
                        "targettiles=Tiles_1,Tiles_2\n"));
    enter(hall(12, 9));
    room::go_to(Room("tiled"));
    frames(2);
    instance_destroy(*first<obj_secretblock>());
    EXPECT_FALSE(instance_exists<obj_tiledestroy>()) << "the marker beside it goes, too";
    // The first layer only loses the tile under the marker. The second loses that one and the one
    // under the block, which names no other layer.
    EXPECT_EQ(left("Tiles_1"), 24 - 1);
    EXPECT_EQ(left("Tiles_2"), 24 - 2);
}

TEST_F(Blocks, uncover_the_edges_that_face_them) {
    // A small block with large and small edges around it, all turned toward it but one
    enter(hall(12, 9,
               "obj_secretblock 160,96\n"
               "obj_solid 128,96\nobj_solid 192,96\nobj_solid 160,64\nobj_solid 160,128\n"
               "obj_cutoffsmall 144,112 image_angle=270\n"
               "obj_cutoffsmall 208,112 image_angle=270\n"  // looks away
               "obj_cutoffsmall 176,80 image_angle=180\n"
               "obj_cutoff 176,160\n"));  // belongs to a large block
    EXPECT_EQ(instance_number<obj_cutoff>(), 4);
    with<obj_cutoff>([](const obj_cutoff& edge) { EXPECT_FALSE(edge.visible); });
    instance_destroy(*first<obj_secretblock>());
    // Two edges come into view: the one on the left at x 144 and the one above at y 80. The one at
    // 208 is turned away and the one at 176,160 has the wrong size, so both stay hidden.
    with<obj_cutoff>([](const obj_cutoff& edge) {
        EXPECT_EQ(edge.visible, edge.x == 144 || edge.y == 80) << edge.x << "," << edge.y;
    });
    // The wall to the left of the gap, on which the edge at 144,112 sits. Without it that edge has
    // to go as well, which leaves three of four.
    instance_destroy(*instance_in({128, 96, 160, 128}, kind_of<obj_solid>));
    frames(1);
    EXPECT_EQ(instance_number<obj_cutoff>(), 3) << "nothing is left for it to end";
}

// However fast and high the player comes, a wall of blocks costs no pixel.
TEST_F(Blocks, never_slow_down_a_run_at_full_speed) {
    constexpr int frames_of_run = 60;
    // Runs through a hall with these blocks in it and notes x after each frame. `from` shifts the
    // start, so that he meets the first block at different distances; a height above 0 starts him
    // in the air and still rising. An empty wall gives the run to compare with.
    const auto track = [&](const std::string& wall, double speed, double from, double height) {
        enter(hall(60, 7, wall));
        player().state = mach3;
        player().sprite_index = player().spr_mach4;
        player().movespeed = speed;
        player().x += from;
        player().y -= height;
        player().vsp = height > 0 ? -3 : 0;
        hold(right);
        hold(attack);
        std::vector<double> places;
        for (int frame = 0; frame < frames_of_run; ++frame) {
            frames(1);
            places.push_back(player().x);
        }
        // Keys still held would already act while the next hall is being entered.
        release(right);
        release(attack);
        return places;
    };
    std::string small, big;
    for (int column = 0; column < 12; ++column)
        for (int row = 0; row < 7; ++row) {
            // 12 columns of 32 pixels, from 480 on, filled from 32 down to 256. The large blocks
            // take every second column and row and start one row higher, at 0, 64, 128 and 192, so
            // they also end at 256 and leave no gap.
            small += concat("obj_destroyable ", 480 + 32 * column, ",", 32 + 32 * row, "\n");
            if (column % 2 == 0 && row % 2 == 0)
                big += concat("obj_destroyable3 ", 480 + 32 * column, ",", 32 * row, "\n");
        }
    for (const double speed : {12.0, 15.5, 19.0})
        for (const double from : {0.0, 5.0, 11.0})
            for (const double height : {0.0, 45.0}) {
                // Each speed, start and height gets its own free run. Comparing 60 places exactly
                // also finds a loss that is made up for later.
                const std::vector<double> free_run = track("", speed, from, height);
                EXPECT_EQ(track(small, speed, from, height), free_run)
                    << speed << " " << from << " " << height;
                EXPECT_EQ(track(big, speed, from, height), free_run) << speed << " " << from << " " << height;
            }
}

TEST_F(Blocks, let_an_uppercut_through_whoever_strikes_it) {
    for (const Character character : {Character::P, Character::N, Character::TF}) {
        enter(hall(12, 9, "obj_destroyable 192,160\nobj_destroyable 192,192"));
        // Under the middle of the two blocks, which reach from 192 to 224.
        player().x = 208;
        player().character = character;
        // The sprites go by the character, so they have to be chosen again after it has changed.
        scr_characterspr(player());
        hold(up);
        tap(Key::slap);
        frames(20);
        release(up);
        EXPECT_FALSE(instance_exists<obj_destroyable>()) << name_of(character);
    }
}

TEST_F(Blocks, pay_with_points_and_time) {
    enter(hall(12, 9, "obj_destroyable2 200,64\nobj_destroyable2_big 300,64"));
    // The small block raises the heat from 55 to 60 and pays 10 points; the large one pays 100
    // more.
    global.heattime = 55;
    instance_destroy(*first<obj_destroyable2>());
    EXPECT_EQ(global.collect, 10);
    EXPECT_EQ(global.heattime, 60);
    EXPECT_EQ(global.combotime, 10);
    instance_destroy(*first<obj_destroyable2_big>());
    EXPECT_EQ(global.collect, 110);
    EXPECT_EQ(global.combotime, 60);

    // Forgetting what was broken would bring the blocks back, were it not for the challenge. They
    // have to leave without paying and without being remembered as broken, so the points stay at
    // 110 and the list stays empty.
    global.saveroom.clear();
    global.varnchallenge = true;
    room::restart();
    frames(2);
    EXPECT_FALSE(instance_exists<ScoreBlock>()) << "the challenge has none";
    EXPECT_EQ(global.collect, 110);
    EXPECT_TRUE(global.saveroom.empty());
}

// Heavy blocks

TEST_F(Blocks, of_metal_give_way_to_speed_and_weight) {
    // The block ahead begins 5 pixels in front of his mask, within reach of the speed of 10 that
    // each meeting has.
    constexpr const char *ahead = "220,192", *below = "168,246";
    const struct {
        const char *block, *where;
        actor_state state;
        double smash;
        bool breaks;
    } meetings[] = {
        {"obj_metalblock", ahead, mach2, 0, false},       {"obj_metalblock", ahead, mach3, 0, true},
        {"obj_metalblock", below, bodyslam, 9, false},    {"obj_metalblock", below, bodyslam, 10, true},
        {"obj_hotmetalblock", ahead, mach3, 0, false},    {"obj_hotmetalblock", ahead, rocket, 0, true},
        {"obj_hotmetalblock", below, knightpep, 0, true}, {"obj_hotmetalblock", below, bodyslam, 20, false},
    };
    for (const auto& meeting : meetings) {
        meet(concat(meeting.block, " ", meeting.where), meeting.state, 10, 0);
        // Set after meet, just before the block's own step reads it.
        player().freefallsmash = meeting.smash;
        first<Block>()->step();
        EXPECT_EQ(!instance_exists<Block>(), meeting.breaks)
            << meeting.block << " at " << meeting.where << " in state " << int(meeting.state);
    }
}

TEST_F(Blocks, of_ghosts_want_three_peppers) {
    for (const double peppers : {2.0, 3.0}) {
        // He is dashing both times, so the number of peppers alone makes the difference: two leave
        // the block standing, the third breaks it.
        meet("obj_ghostblock 215,192", ghost, 0, 0);
        player().ghostdash = true;
        player().ghostpepper = peppers;
        first<Block>()->step();
        EXPECT_EQ(instance_exists<Block>(), peppers == 2);
    }
}

// A square of three by three rocks, 64 pixels apart, from 256,64 to 384,192. The fifth, i = 4, is
// the one in the middle at 320,128.
std::string wall_of_rocks(const char* kind) {
    std::string wall;
    for (int i = 0; i < 9; ++i) wall += concat(kind, " ", 256 + 64 * (i % 3), ",", 64 + 64 * (i / 3), "\n");
    return wall;
}

TEST_F(Blocks, of_rock_crumble_from_one_to_the_next) {
    for (const int pause : {8, 5}) {
        std::string rocks = wall_of_rocks("obj_destructiblerockblock");
        // 8 is what the rocks wait by themselves. For 5 the setting is put in before each line
        // break: it is 8 characters long, so a step of 9 gets past the break just found. That only
        // works for a pause of one digit.
        if (pause != 8)  // which a room can say
            for (std::size_t at = 0; (at = rocks.find('\n', at)) != rocks.npos; at += 9)
                rocks.insert(at, concat(" timer=", pause));
        enter(hall(20, 9, rocks));
        // A point inside the middle rock.
        instance_destroy(*instance_in({330, 140, 331, 141}, kind_of<Rock>));
        // The middle goes first and leaves 8. One pause later its four direct neighbours are gone,
        // and only the corners stand; another pause later those are gone, too.
        const int left_after[] = {8, 4, 0};
        for (const int left : left_after) {
            EXPECT_EQ(instance_number<Rock>(), left);
            frames(pause);
        }
    }
}

TEST_F(Blocks, that_have_begun_to_crumble_are_gone_for_who_comes_back) {
    for (const bool tagged :
         {true, false}) {  // a chain that starts at a plain rock only takes what has fallen
        enter(hall(20, 9, wall_of_rocks(tagged ? "obj_destructiblerockblock" : "obj_rockblock")));
        global.saveroom.clear();
        room::restart();
        frames(2);
        instance_destroy(*instance_in({330, 140, 331, 141}, kind_of<Rock>));
        // Half of the usual pause: the chain has begun, but no neighbour has fallen yet.
        frames(4);
        room::restart();
        frames(2);
        // Of the tagged rocks none comes back, since the whole chain was remembered from the
        // start. Of the plain ones only the middle is missing.
        EXPECT_EQ(instance_number<Rock>(), tagged ? 0 : 8);
    }
}

TEST_F(Blocks, of_dynamite_bring_down_the_rocks_beside_them) {
    enter(hall(20, 9, "obj_tntblock 192,128\n" + wall_of_rocks("obj_rockblock")));
    instance_create<obj_bombexplosion>(200, 140);
    frames(1);
    EXPECT_FALSE(instance_exists<obj_tntblock>());
    EXPECT_TRUE(instance_exists<obj_playerexplosion>());
    // The dynamite has gone off, but the rocks still stand: they start to crumble one after
    // another, not in the frame of the blast.
    EXPECT_EQ(instance_number<Rock>(), 9);
    // The result would be negative if the rocks stayed, and below 8 if they fell before a pause
    // had passed.
    EXPECT_GE(frames_until([] { return !instance_exists<Rock>(); }), 8);
}

// Blocks for one thing only

TEST_F(Blocks, for_shots_break_from_afar) {
    for (const char* block : {"obj_glassblock", "obj_mortblock", "obj_shotgunblock"}) {
        enter(hall(30, 5, concat(block, " 700,160")));
        auto& shot = instance_create<obj_shotgunbullet>(300, 176);
        shot.shotgun = true;
        // This block looks at the picture of the shot and only gives way to that one.
        if (block == std::string_view("obj_mortblock")) shot.sprite_index = Sprite("spr_mortprojectile");
        frames(30);
        EXPECT_FALSE(instance_exists<Block>()) << block;
    }
}

// Whoever stands close to the block throws the body right against it.
TEST_F(Blocks, for_bodies_break_from_near_and_far) {
    // From 765 his mask ends at 780, 20 pixels before the block, so the body has hardly any room
    // to fly. From 600 it has to cross the distance.
    for (const double from : {765.0, 600.0}) {
        enter(hall(40, 9, "obj_cheeseslime 200,274\nobj_enemyblock 800,192 scale 1,2"));
        player().x = 150;
        tap(::slap);
        ASSERT_GE(frames_until_state(grab, 20), 0);
        // He is moved only after he has grabbed the slime, which he then carries along.
        player().x = from;
        frames(10);
        tap(::slap);
        frames(40);
        EXPECT_FALSE(instance_exists<Block>()) << "thrown from " << from;
        global.baddieroom.clear();
    }
}

TEST_F(Blocks, for_two_players_rolled_into_one_let_them_through) {
    // The wall above reaches from 32 down to 256, where the two blocks begin, so the only way on
    // is through them.
    enter(hall(40, 9, "obj_fightballblock 600,288\nobj_fightballblock 600,256\nobj_solid 600,32 scale 1,7"));
    global.coop = true;
    auto& two = *first<obj_player2>();
    run_at(13, mach3);
    // The partner has to be at the same place, grabbed, and both need the flag; only together are
    // they one ball.
    two.x = double(player().x);
    two.y = double(player().y);
    two.state = grabbed;
    player().fightball = two.fightball = true;
    EXPECT_GE(frames_until([&] { return player().x > 700; }, 60), 0) << "state " << int(state());
}

TEST_F(Blocks, open_from_one_side_only) {
    for (const double facing : {1.0, -1.0}) {
        // Mirrored, the block extends to the left of its origin, so both rounds have it between
        // 320 and 384.
        enter(
            hall(20, 5, concat("obj_onewaybigblock ", facing > 0 ? 320 : 384, ",128 scale ", facing, ",1")));
        auto& block = *first<obj_destructibles>();
        // Runs at the block from one side for 20 frames and lets go of the keys, so that the next
        // run starts without them.
        const auto run_at_it = [&](double direction) {
            player().x = direction > 0 ? 200 : 500;
            player().state = mach3;
            player().movespeed = 14;
            player().xscale = direction;
            hold(direction > 0 ? right : left);
            hold(attack);
            frames(20);
            for (const Key key : {left, right, attack}) release(key);
        };
        run_at_it(facing);
        EXPECT_TRUE(block.alive()) << "that side is a wall";
        // 40 pixels in front of the closed side: at 280 for a block that faces right, at 424 for
        // its mirror image. From there a blast must not open it, either.
        instance_create<obj_bombexplosion>(block.x - 40 * facing, 150);
        frames(1);
        EXPECT_TRUE(block.alive());
        player().state = normal;
        run_at_it(-facing);
        EXPECT_FALSE(instance_exists<obj_destructibles>());
        // Well inside the place of the block: no solid part may be left where it stood.
        EXPECT_FALSE(any_in({322, 130, 382, 190}, kind_of<obj_solid>)) << "nothing is left of it";
    }
}

}  // namespace

/*
 * Checks when the things that create enemies do so, how many they allow at a time and what state
 * the newcomers are in. Rooms are drawn by hall, with the spawners and their content given as
 * text. Most scenes then wait for an enemy, destroy it and wait again, because the time to the
 * next one is counted from the loss of the last. Restarting the room shows what is remembered for
 * the whole run.
 */
#include "game/enemies/framework/spawners.h"

#include "game/common/global.h"
#include "game/enemies/framework/explosives.h"
#include "game/enemies/roster/enemies.h"
#include "game/level_objects/blocks.h"
#include "runtime/log.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

struct Spawners : Play {
    // Gives -1 when nobody comes within the limit. An enemy that is already there ends the wait at
    // the start, so kill_all has to come first when the next one is meant.
    int frames_until_enemy(int most = 300) {
        return frames_until([] { return instance_exists<obj_baddie>(); }, most);
    }
    static void kill_all() {
        with<obj_baddie>([](obj_baddie& enemy) { instance_destroy(enemy); });
    }
};

TEST_F(Spawners, send_the_next_enemy_some_time_after_the_last_is_gone) {
    enter(hall(30, 9, "obj_baddiespawner 700,256 content=obj_cheeseslime"));
    const int first_after = frames_until_enemy();
    EXPECT_GT(first_after, 20);
    auto& enemy = *first<obj_baddie>();
    EXPECT_TRUE(enemy.important) << "there is no reward for it";
    EXPECT_EQ(enemy.state, actor_state::stun);
    frames(300);
    EXPECT_EQ(instance_number<obj_baddie>(), 1) << "one at a time";

    kill_all();
    EXPECT_EQ(global.combo, 0);
    // The first wait is 80 frames shorter than the later ones. If it took 40, the second has to
    // take between 117 and 123.
    EXPECT_NEAR(frames_until_enemy() - first_after, 100 - 20, 3);
}

TEST_F(Spawners, without_content_make_nothing) {
    enter(hall(
        30, 9,
        "obj_baddiespawner 700,256\nobj_agressivebaddiespawner 300,256\nobj_baddiespawnernograv 500,256"));
    EXPECT_EQ(frames_until_enemy(), -1);
}

TEST_F(Spawners, that_are_aggressive_go_on_until_four_are_about) {
    enter(hall(60, 9, "obj_agressivebaddiespawner 500,256 content=obj_cheeseslime"));
    EXPECT_GE(frames_until([] { return instance_number<obj_baddie>() == 4; }, 900), 0);
    frames(300);
    EXPECT_EQ(instance_number<obj_baddie>(), 4);
    kill_all();
    player().x = 1800;  // out of sight
    // Gives an enemy that was already on its way time to appear. It is removed as well, so that
    // the wait below sees only what is made while the player is far off.
    frames(60);
    kill_all();
    EXPECT_EQ(frames_until_enemy(), -1);
}

TEST_F(Spawners, of_bombs_light_them) {
    enter(hall(30, 9,
               "obj_spawner_goblinraid 700,256\nobj_baddiespawner 400,256 content=obj_pizzagoblinbomb "
               "countdown=325"));
    frames(60);
    // Holds plain pointers, which is fine as long as no frame runs after they are collected. The
    // bomb of the raid comes first; the second is known by the countdown of 325 from its spawner.
    std::vector<obj_pizzagoblinbomb*> bombs;
    with<obj_pizzagoblinbomb>([&](obj_pizzagoblinbomb& bomb) { bombs.push_back(&bomb); });
    ASSERT_EQ(bombs.size(), 2u);
    EXPECT_TRUE(bombs[0]->lit);
    EXPECT_FALSE(bombs[1]->lit);
    EXPECT_EQ(bombs[1]->countdown, 325);
    EXPECT_EQ(bombs[1]->state, actor_state::normal) << "or nobody could pick it up";
}

TEST_F(Spawners, ambush_a_player_once_a_run) {
    enter(hall(40, 9,
               "obj_supriseenemyarea 320,224 scale 1,3 trigger=1\nobj_supriseenemy 600,288 trigger=1\n"
               "obj_supriseenemy 700,256 trigger=1 content=obj_weenie\nobj_supriseenemy 800,256 trigger=2"));
    frames(30);
    EXPECT_FALSE(instance_exists<obj_baddie>());
    // Steps into the area that begins at 320. It shares trigger 1 with two of the three hidden
    // enemies, so the one with trigger 2 stays away.
    player().x = 330;
    frames(3);
    EXPECT_EQ(instance_number<obj_baddie>(), 2)
        << "also who was drawn into a cell, with its feet in the floor";
    EXPECT_FALSE(first<obj_baddie>()->important) << "these pay like any other";
    // He leaves the area before the restart, so that he enters it anew. Nobody comes this time,
    // because the ambush is remembered beyond the room.
    player().x = 100;
    room::restart();
    frames(2);
    player().x = 330;
    frames(3);
    EXPECT_FALSE(instance_exists<obj_baddie>());
}

TEST_F(Spawners, bring_some_only_with_the_escape) {
    enter(hall(30, 9, "obj_escapeenemy 500,256"));
    frames(20);
    EXPECT_FALSE(instance_exists<obj_baddie>());
    global.panic = true;
    // The first visit during the escape brings the enemy, and the second brings none.
    for (const int expected : {1, 0}) {
        room::restart();
        frames(10);
        EXPECT_EQ(instance_number<obj_baddie>(), expected);
    }
}

TEST_F(Spawners, rain_enemies_but_never_too_many_nor_into_walls) {
    enter(hall(40, 9, "obj_enemyrain 0,0\nobj_solid 32,32 scale 40,4"));
    frames(151);
    ASSERT_EQ(instance_number<obj_baddie>(), 1);
    // The wall starts at 32 and is four cells of 32 high, so it ends at 32 + 4 * 32 = 160.
    EXPECT_GT(first<obj_baddie>()->y, 160) << "below the wall that fills the upper half";
    while (instance_number<obj_baddie>() < 20) instance_create(300, 270, find_kind("obj_heavybomb"));
    // The first enemy took no more than 151 frames, so 300 would bring another if 20 were not the
    // limit.
    frames(300);
    EXPECT_LE(instance_number<obj_baddie>(), 20);
}

TEST_F(Spawners, replace_a_boulder_after_its_time) {
    enter(hall(40, 9, "obj_boulderspawner 600,256"));
    frames(100);
    ASSERT_EQ(instance_number<obj_boulder>(), 1);
    instance_destroy(*first<obj_boulder>());
    // The time runs from the loss of the old boulder, about 400 frames, though the first one is
    // there within 100.
    EXPECT_NEAR(frames_until([] { return instance_exists<obj_boulder>(); }), 400, 5);
}

TEST_F(Spawners, hidden_in_a_secret_block_wait_until_it_breaks) {
    enter(hall(30, 9, "obj_cheeseslime 420,270\nobj_secretbigblock 384,256 scale 1,1"));
    // It lies inside the block. When that breaks it is seen after one frame, but it can be harmed
    // only from the time it walks.
    auto& enemy = *first<obj_baddie>();
    frames(60);
    EXPECT_FALSE(enemy.visible);
    EXPECT_TRUE(enemy.invincible);
    instance_destroy(*first<obj_secretbigblock>());
    frames(1);
    EXPECT_TRUE(enemy.visible);
    EXPECT_GT(frames_until([&] { return enemy.state == actor_state::walk; }), 0);
    EXPECT_FALSE(enemy.invincible);
}

TEST_F(Spawners, let_spikes_drip) {
    enter(hall(30, 9, "obj_baddiespawnernograv 420,64 content=obj_movingspike"));
    const Kind spike = find_kind("obj_movingspike");
    // The second round shows that the spawner goes on once its first spike has broken.
    for (int drop = 0; drop < 2; ++drop) {
        ASSERT_GE(frames_until([&] { return instance_exists(spike); }, 200), 0) << "after " << drop;
        EXPECT_GE(frames_until([&] { return !instance_exists(spike); }, 60), 0) << "it breaks on the floor";
    }
}

}  // namespace

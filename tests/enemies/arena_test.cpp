/*
 * Checks the fight in an arena: when the gates shut, how the waves follow each other and when the
 * gates open for good. Each test builds a hall with a spawn point between two gates and adds the
 * enemies as lines of room text, with the wave they belong to. Enemies who wait for their wave are
 * not active and don't count as instances, so the number of enemies tells which wave is in. Moving
 * the player between the gates begins the fight.
 */
#include "game/enemies/framework/arena.h"

#include "game/common/global.h"
#include "game/common/terrain.h"
#include "runtime/collision.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

struct Arena : Play {
    // Gates at 320 and 960, and the players walk in between
    void enter_arena(const std::string& enemies) {
        enter(
            hall(50, 9, "obj_arenaspawn 640,274\nobj_arenagate 320,160\nobj_arenagate 960,160\n" + enemies));
    }
    // Halfway between the gates, at the same x as the spawn point.
    void start() { player().x = 640; }
    // Looks at one small spot just right of the left gate's position, so it says nothing about the
    // right gate.
    static bool shut() { return any_in({330, 200, 331, 201}, kind_of<obj_solid>); }
    static int enemies() { return instance_number<obj_baddie>(); }
    // Reaches only those who are active, so the waves still to come are left alone.
    static void beat_them() {
        with<obj_baddie>([](obj_baddie& enemy) { instance_destroy(enemy); });
    }
    // Gives the frames it took, or a negative number if the count isn't reached within 400 frames.
    int frames_until_enemies(int count) {
        return frames_until([&] { return enemies() == count; }, 400);
    }
};

TEST_F(Arena, shuts_until_the_last_wave_is_beaten) {
    enter_arena(
        "obj_cheeseslime 500,274 arena=1 wave=0\nobj_cheeseslime 700,274 arena=1 wave=0\n"
        "obj_weenie 800,274 arena=1 wave=1\nobj_sausageman 800,274 arena=1 wave=2\n");
    frames(60);
    EXPECT_EQ(enemies(), 0) << "they wait";
    EXPECT_FALSE(shut());

    start();
    frames(2);
    EXPECT_TRUE(shut());
    // Two slimes in wave 0, then the weenie in wave 1 and the sausageman in wave 2.
    for (const int in_wave : {2, 1, 1}) {
        EXPECT_GE(frames_until_enemies(in_wave), 60) << "out of their portals";
        EXPECT_TRUE(shut());
        beat_them();
    }
    EXPECT_GT(frames_until([] { return !instance_exists<obj_arenaspawn>(); }), 0);
    EXPECT_FALSE(shut());

    room::restart();
    frames(2);
    start();
    frames(100);
    EXPECT_FALSE(shut()) << "it stays won";
    EXPECT_EQ(enemies(), 0);
}

TEST_F(Arena, shuts_no_partner_out) {
    // 250 lies left of the gate at 320 and 1100 right of the one at 960, so the partner is outside
    // on either side and must be brought to the player.
    for (const double behind_or_ahead : {250, 1100}) {
        enter_arena("obj_cheeseslime 500,274 arena=1 wave=0\n");
        global.coop = true;
        auto& partner = *first<obj_player2>();
        partner.state = actor_state::normal;
        partner.x = behind_or_ahead;
        partner.y = player().y;
        start();
        frames(60);
        EXPECT_TRUE(shut());
        EXPECT_EQ(partner.x, player().x) << "from " << behind_or_ahead;
    }
}

TEST_F(Arena, is_begun_by_player_2_as_soon_as_player_1_is_inside) {
    enter_arena("obj_cheeseslime 500,274 arena=1 wave=0\n");
    global.coop = true;
    auto& partner = *first<obj_player2>();
    partner.state = actor_state::normal;
    partner.x = 640;
    partner.y = player().y;
    // Player 1 is left of the gate at 320 while the partner is already inside, so nothing may
    // begin yet.
    player().x = 250;
    frames(60);
    EXPECT_FALSE(shut());
    EXPECT_FALSE(global.arenaactive) << "its clock waits, too";
    player().x = 450;
    frames(2);
    EXPECT_TRUE(shut());
    EXPECT_TRUE(global.arenaactive);
}

TEST_F(Arena, opens_although_somebody_from_the_escape_stands_behind_the_gates) {
    enter_arena("obj_cheeseslime 700,274 arena=1 wave=0\nobj_cheeseslime 1200,274 escape=1\n");
    global.panic = true;
    // Outside the arena, so that only the enemy of the escape is there at first and the fight has
    // not begun.
    player().x = 1100;
    EXPECT_GE(frames_until_enemies(1), 0);
    start();
    ASSERT_GE(frames_until_enemies(2), 0);
    with<obj_baddie>([](obj_baddie& enemy) {
        // The enemy of the escape stays alive, so the gates must open although the number of
        // enemies isn't zero.
        if (!enemy.escape) instance_destroy(enemy);
    });
    frames(60);
    EXPECT_FALSE(shut());
}

TEST_F(Arena, lets_nobody_leap_over_the_fight) {
    enter_arena("obj_cheeseslime 500,274 arena=1 wave=0\n");
    player().x = 400;
    run_at(12, actor_state::mach2);
    hold(jump);
    // 680 is 40 beyond the spawn point, so the player has already leapt past it when the gates are
    // looked at.
    ASSERT_GE(frames_until([&] { return player().x > 680; }, 60), 0);
    EXPECT_TRUE(shut());
}

TEST_F(Arena, lets_enemies_out_of_its_doors_one_after_the_other) {
    // In objectlist a slash ends a wave and a comma separates those who come out in the same wave.
    // Here that gives two enemies, then nobody, then one.
    enter_arena(
        "obj_arenadoor 800,274 objectlist=obj_cheeseslime,obj_weenie/none/obj_cheeseslime\n"
        "obj_arenaspawntimer 500,128 scale 1,6 minutes=0 seconds=2\n");
    for (int visit : {1, 2}) {
        player().x = 510;
        frames(2);
        EXPECT_TRUE(instance_exists(find_kind("obj_arenatimer"))) << "no clock on visit " << visit;
        // The first visit ends without a fight, so the clock has to be there again on the second.
        if (visit == 1) room::restart();  // left before the fight
        frames(2);
    }
    start();
    EXPECT_GT(frames_until_enemies(1), 10);
    EXPECT_TRUE(global.arenaactive);
    frames(300);
    EXPECT_EQ(global.wave_seconds, 0) << "the clock stops there";
    EXPECT_EQ(enemies(), 2);
    beat_them();
    EXPECT_GT(frames_until_enemies(1), 0) << "of the third wave, since nobody comes in the second";
    // Waves count from 0, so 2 is the third one and the empty wave 1 has been passed over.
    EXPECT_EQ(first<obj_arenadoor>()->wave, 2);
    frames(60);
    beat_them();
    EXPECT_GT(frames_until([] { return !instance_exists<obj_arenadoor>(); }), 0);
    EXPECT_FALSE(global.arenaactive);
}

TEST_F(Arena, hides_those_who_wait_again_when_all_have_been_woken) {
    enter_arena("obj_cheeseslime 500,274 arena=1 wave=0\nobj_weenie 800,274 arena=1 wave=1\n");
    // This also wakes the enemies of later waves, who then have to be hidden again.
    instance_activate_all();
    first<obj_arenaspawn>()->hide_waiting_enemies();
    EXPECT_EQ(enemies(), 0);
    start();
    // Fewer than the 60 frames that a portal takes at least, so the first wave is not out by
    // itself yet.
    frames(30);
    instance_activate_all();
    first<obj_arenaspawn>()->hide_waiting_enemies();
    EXPECT_EQ(enemies(), 1) << "this wave is let in at once, the next one isn't";
}

TEST_F(Arena, never_brings_back_who_was_killed) {
    enter_arena("obj_cheeseslime 500,274 arena=1 wave=0\nobj_weenie 800,274 arena=1 wave=1\n");
    start();
    frames_until_enemies(1);
    beat_them();
    // Left of the gates, so that the fight doesn't begin again before start() is called.
    player().x = 100;
    room::restart();  // left before the end
    frames(2);
    EXPECT_FALSE(shut());
    start();
    EXPECT_GT(frames_until_enemies(1), 0);
    EXPECT_EQ(first<obj_baddie>()->wave, 1);
}

}  // namespace

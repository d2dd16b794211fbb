/*
 * Checks how enemies die and what is remembered of it, how they arrive during the escape or out of
 * secret blocks, how long they stay stunned, and what each weapon does to them. Deaths are noted
 * in global.baddieroom, or in global.escaperoom for enemies of the escape, and a room that is
 * entered again leaves out whoever is noted there. Some tests put enemies into the room's own
 * list, so that a restart or the escape creates them, while others place them in the running room.
 * Many are tables of cases that enter a new hall for each row.
 */
#include "game/combat/hitboxes.h"
#include "game/combat/junk.h"
#include "game/combat/projectiles.h"
#include "game/enemies/framework/explosives.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/level_objects/blocks.h"
#include "game/progression/escape.h"
#include "runtime/game.h"
#include "tests/enemies/enemies.h"

using actor_state::taunting, actor_state::hit, actor_state::stun, actor_state::walk;

namespace {

TEST_F(Enemies, stay_dead_for_the_run) {
    // Both are part of the room, so the restart would create both again. What keeps the first one
    // away is the memory of his death.
    enter_hall(40, thing("obj_sausageman", 600) + thing("obj_cheeseslime", 800));
    instance_destroy(*first(find_kind("obj_sausageman")));
    const double points = global.collect;
    EXPECT_EQ(points, 10);
    room::restart();
    frames(2);
    EXPECT_FALSE(instance_exists(find_kind("obj_sausageman")));
    EXPECT_TRUE(instance_exists(find_kind("obj_cheeseslime")));
    EXPECT_FALSE(instance_exists<obj_sausageman_dead>()) << "nobody dies again";
    // Being left out after the restart must not be paid like another death.
    EXPECT_EQ(global.collect, points);
    EXPECT_EQ(global.combo, 1);
}

TEST_F(Enemies, are_worth_what_they_are) {
    const struct {
        const char* what;
        // The lambdas in the table capture nothing, so they convert to plain function pointers.
        void (*prepare)(obj_baddie&);
        double points, combo;
        bool body;
    } deaths[] = {
        {"an ordinary one", [](obj_baddie&) {}, 10, 1, true},
        {"an extra", [](obj_baddie& enemy) { enemy.important = true; }, 0, 0, true},
        {"an elite with hits left", [](obj_baddie& enemy) { enemy.elite = true, enemy.elitehit = 2; }, 0, 0,
         false},
    };
    for (const auto& death : deaths) {
        SCOPED_TRACE(death.what);
        enter_hall();
        // Points and combo outlast a room, so they are cleared before each row to make the numbers
        // exact.
        global.collect = global.combo = 0;
        obj_baddie& enemy = place("obj_sausageman", 300);
        death.prepare(enemy);
        instance_destroy(enemy);
        EXPECT_EQ(global.collect, death.points);
        EXPECT_EQ(global.combo, death.combo);
        EXPECT_EQ(instance_exists<obj_sausageman_dead>(), death.body);
        // This holds for all three rows: a destroyed enemy is remembered even if it paid nothing
        // or left no body.
        EXPECT_TRUE(remembers(global.baddieroom, enemy));
    }
}

TEST_F(Enemies, fly_off_from_whoever_struck_them_also_if_his_partner_is_ahead) {
    enter_hall();
    auto& partner = *first<obj_player2>();
    global.coop = true;
    partner.x = 250;
    partner.y = double(player().y);
    player().x = 600;
    // The enemy stands at 300, with the partner 50 pixels to its left and player 1 300 to its
    // right. The body flies right, away from the nearer of the two.
    instance_destroy(place("obj_sausageman", -300));
    EXPECT_GT(first<obj_sausageman_dead>()->hsp, 0);
}

TEST_F(Enemies, die_of_spikes_walls_sauce_and_falls) {
    // The positions count from the left end of the room. Outside, an up of -400 means 400 pixels
    // below where an enemy stands, which is under the floor. The last row is the control: without
    // a cause nobody dies within the same 40 frames.
    const struct {
        const char* what;
        std::string things;
        double x, up;
        bool dies;
    } ends[] = {
        {"a spike beside it", concat("obj_spike 420,", floor - 32, "\n"), 400, 0, true},
        {"a wall around it", concat("obj_solid 390,", standing - 10, "\n"), 400, 0, true},
        {"sauce", concat("obj_boilingsauce 390,", floor - 16, "\n"), 400, 0, true},
        {"outside the room", "", -300, -400, true},
        {"nothing", "", 400, 0, false},
    };
    for (const auto& end : ends) {
        SCOPED_TRACE(end.what);
        enter_hall(40, end.things);
        // place measures from the player, so his x is taken off to get the position in the table.
        const Ref<obj_baddie> enemy(place("obj_pizzice", end.x - player().x, end.up));
        frames(40);
        EXPECT_EQ(!enemy, end.dies);
    }
}

TEST_F(Enemies, of_the_escape_come_when_a_player_does) {
    enter_hall(80, thing("obj_sausageman", 1500, "escape=1"));
    frames(5);
    EXPECT_FALSE(instance_exists<obj_baddie>());
    player().x = 1400;
    frames(60);
    EXPECT_FALSE(instance_exists<obj_baddie>()) << "not before the escape";
    // The player leaves before the panic begins. Otherwise the enemy would come at once and the
    // next check would say nothing about the distance.
    player().x = 100;
    global.panic = true;
    scr_deactivate_escape();  // a pause changes nothing
    frames(60);
    EXPECT_FALSE(instance_exists<obj_baddie>()) << "not while nobody is near";
    player().x = 1100;
    ASSERT_GE(frames_until([&] { return instance_exists<obj_baddie>(); }, 60), 0);
    // It arrives stunned and needs a moment before it walks.
    EXPECT_EQ(first<obj_baddie>()->state, stun);
    frames(60);
    EXPECT_EQ(first<obj_baddie>()->state, walk);
    EXPECT_EQ(instance_number<obj_baddiecollisionbox>(), 1);
    instance_destroy(*first<obj_baddie>());
    // The death of an enemy of the escape goes into a list of its own.
    EXPECT_EQ(global.escaperoom.size(), 1u);
}

TEST_F(Enemies, that_are_elites_are_so_in_the_escape_too) {
    enter_hall(80, thing("obj_pickle", 900, "elite=1") + thing("obj_pickle", 500, "elite=1 escape=1"));
    global.panic = true;
    // The first pickle is there from the start, the second one comes with the panic. Both must get
    // the hp and the palette of an elite, whichever way they were created.
    ASSERT_GE(frames_until([] { return instance_number<obj_baddie>() == 2; }, 60), 0);
    with<obj_baddie>([](const obj_baddie& pickle) {
        EXPECT_EQ(pickle.hp, 4);
        EXPECT_EQ(pickle.paletteselect, 1);
    });
}

TEST_F(Enemies, of_the_escape_that_are_buried_wait_in_the_floor) {
    enter_hall(80, thing("obj_minijohn", 900, "state=189 escape=1"));
    player().x = 850;
    frames(30);
    EXPECT_FALSE(instance_exists<obj_baddie>());
    // The distance matters twice. At 400 pixels the enemy is created but stays buried, and at 100
    // it comes out.
    player().x = 500;
    global.panic = true;
    frames(60);
    ASSERT_TRUE(instance_exists<obj_baddie>());
    EXPECT_EQ(first<obj_baddie>()->state, actor_state::underground);
    player().x = 800;
    EXPECT_GE(frames_until([] { return first<obj_baddie>()->state != actor_state::underground; }, 100), 0);
}

TEST_F(Enemies, wait_in_secret_blocks_and_jump_out) {
    enter_hall(40,
               concat("obj_secretbigblock 600,", floor - 64, " scale 2,2\n") + thing("obj_sausageman", 632));
    obj_baddie& enemy = *first<obj_baddie>();
    frames(60);
    EXPECT_FALSE(enemy.visible);
    EXPECT_TRUE(enemy.invincible);
    instance_destroy(*first<obj_secretbigblock>());
    frames(2);
    EXPECT_TRUE(enemy.visible);
    // The jump out is a real leap upwards, and the enemy stays invincible at most until it walks.
    EXPECT_LT(enemy.vsp, -6);
    ASSERT_GE(frames_until([&] { return enemy.state == walk; }, 90), 0);
    EXPECT_FALSE(enemy.invincible);
}

TEST_F(Enemies, that_fly_leave_secret_blocks_though_they_never_land) {
    enter_hall(
        40, concat("obj_secretbigblock 600,", floor - 64, " scale 2,2\n") + thing("obj_kentukybomber", 632));
    obj_baddie& enemy = *first<obj_baddie>();
    frames(30);
    ASSERT_EQ(enemy.state, actor_state::secret);
    instance_destroy(*first<obj_secretbigblock>());
    frames(3);
    // A flyer never touches the floor, so leaving the state secret must not wait for a landing.
    // Otherwise it would stay invincible for good.
    EXPECT_NE(enemy.state, actor_state::secret);
    EXPECT_FALSE(enemy.invincible);
}

TEST_F(Enemies, are_as_they_were_after_a_pause) {
    enter_hall(40, thing("obj_cheeseslime", 900, "elite=1"));
    EXPECT_EQ(first<obj_baddie>()->hp, 2);
    EXPECT_EQ(first<obj_baddie>()->paletteselect, 1);
    // An elite gets one hp on top of its 1. If waking up after a pause added it again, three
    // pauses would make 5 of the 2.
    for (int pause = 0; pause < 3; ++pause) {
        scr_deactivate_escape();
        frames(2);
    }
    EXPECT_EQ(first<obj_baddie>()->hp, 2) << "an elite has one more, once";
    EXPECT_EQ(instance_number<obj_baddiecollisionbox>(), 1);
}

// Stunned

TEST_F(Enemies, recover_faster_in_the_heat_and_at_once_from_a_taunt) {
    // All start with 200 on the timer. Some 400 frames in the cold mean that it loses half a point
    // a frame, and some 200 in the heat mean a whole one. An elite is through in 40 at most.
    const struct {
        const char* what;
        double heat;
        bool elite, taunted;
        int least, most;
    } stuns[] = {
        {"cold", 0, false, false, 395, 405},
        {"hot", 3, false, false, 195, 205},
        {"an elite", 0, true, false, 30, 40},
        {"taunted", 0, false, true, 0, 3},
    };
    for (const auto& each : stuns) {
        SCOPED_TRACE(each.what);
        enter_hall();
        obj_baddie& enemy = place("obj_sausageman", 700);
        frames(5);
        enemy.state = stun;
        enemy.stunned = 200;
        enemy.elite = each.elite;
        if (each.taunted) tap(taunt);
        int passed = 0;
        // The limit of 500 lies above the slowest row, so an enemy that never gets up fails the
        // test instead of hanging it.
        for (; enemy.state == stun && passed < 500; ++passed) {
            // The heat is set again before each frame, so that it stays the same whatever the game
            // does to it meanwhile.
            global.stylethreshold = each.heat;
            frames(1);
        }
        EXPECT_GE(passed, each.least);
        EXPECT_LE(passed, each.most);
    }
}

TEST_F(Enemies, elites_with_lives_get_up_after_a_throw) {
    enter_hall();
    const Ref<obj_baddie> enemy(place("obj_sausageman", 400));
    enemy->elite = true;
    enemy->elitehit = 2;
    // Starts a short flight and waits until it ends, either with thrown cleared by the landing or
    // with the enemy dead. The Ref is tested first because a dead enemy has no thrown to read.
    const auto throw_it = [&] {
        enemy->state = stun;
        enemy->stunned = 200;
        enemy->thrown = true;
        enemy->grounded = false;
        enemy->vsp = -6;
        return frames_until([&] { return !enemy || !enemy->thrown; }, 100);
    };
    ASSERT_GE(throw_it(), 0);
    ASSERT_TRUE(enemy);
    // The first landing takes one of the two lives and the second, at 1, kills. In between, the
    // enemy must not be noted as dead, or it would be missing after a restart.
    EXPECT_EQ(enemy->elitehit, 1);
    EXPECT_FALSE(remembers(global.baddieroom, *enemy));
    ASSERT_GE(frames_until([&] { return enemy->state == walk; }), 0);
    ASSERT_GE(throw_it(), 0);
    EXPECT_FALSE(enemy);
}

// Weapons

TEST_F(Enemies, know_each_weapon) {
    // A hit costs one hp and shows the state hit, a death removes the enemy without showing it,
    // and an enemy that lives keeps its hp and never freezes.
    enum class Fate { dies, is_hit, lives };
    struct Case {
        const char* what;
        Kind weapon;
        const char* enemy;
        void (*prepare)(obj_baddie&);
        Fate fate;
    };
    const auto as_it_is = [](obj_baddie&) {};
    const auto invincible = [](obj_baddie& enemy) { enemy.invincible = true; };
    // With 5 hp a hit that takes one can be told from one that takes more.
    const auto elite = [](obj_baddie& enemy) { enemy.elite = true, enemy.elitehit = 2, enemy.hp = 5; };
    const Case cases[] = {
        {"a shot", kind_of<obj_shotgunbullet>, "obj_pizzice", as_it_is, Fate::dies},
        {"a shot", kind_of<obj_shotgunbullet>, "obj_pizzice", invincible, Fate::lives},
        {"a shot", kind_of<obj_shotgunbullet>, "obj_pizzice", elite, Fate::is_hit},
        {"a pistol", kind_of<obj_pistolbullet>, "obj_pizzice", as_it_is, Fate::is_hit},
        {"a player's bomb", kind_of<obj_playerexplosion>, "obj_pizzice", as_it_is, Fate::is_hit},
        {"a bomb", kind_of<obj_bombexplosion>, "obj_pizzice", as_it_is, Fate::dies},
        {"a bomb", kind_of<obj_bombexplosion>, "obj_pizzice", invincible, Fate::dies},
        {"a bomb", kind_of<obj_bombexplosion>, "obj_pizzagoblin", as_it_is, Fate::lives},
        {"a bomb", kind_of<obj_bombexplosion>, "obj_weenie", as_it_is, Fate::lives},
        {"a beak", kind_of<obj_morthitbox>, "obj_pizzice", as_it_is, Fate::dies},
    };
    for (const Case& each : cases) {
        SCOPED_TRACE(concat(each.what, " on ", each.enemy));
        enter_hall();
        obj_baddie& enemy = place(each.enemy, 600);
        each.prepare(enemy);
        frames(3);
        const double hp = enemy.hp;
        Instance& weapon = instance_create(enemy.x, enemy.y, each.weapon);
        // The beak is tested with its player on the spot, while the other weapons work far away
        // from him.
        if (is_a<obj_morthitbox>(weapon)) player().x = double(enemy.x);
        const Ref<obj_baddie> still(enemy);
        int freezes = 0;
        // Two frames, though the weapon may overlap the enemy in both: an hp that fell by 2 would
        // show that it strikes twice.
        for (int frame = 0; frame < 2 && still; ++frame) {
            frames(1);
            if (still) freezes += still->state == hit;
        }
        EXPECT_EQ(!still, each.fate == Fate::dies);
        if (still) {
            EXPECT_EQ(still->hp, each.fate == Fate::is_hit ? hp - 1 : hp);
        }
        EXPECT_EQ(freezes > 0, each.fate == Fate::is_hit);
    }
}

TEST_F(Enemies, fall_to_thrown_junk_only) {
    enter_hall();
    const Ref<obj_baddie> enemy(place("obj_pizzice", 600));
    frames(3);
    auto& junk = instance_create<obj_junk>(enemy->x, enemy->y);
    // Junk that merely lies on the enemy has three frames to do harm and must not.
    frames(3);
    ASSERT_TRUE(enemy);
    junk.thrown = true;
    junk.grounded = false;
    junk.vsp = -5;
    frames(2);
    EXPECT_FALSE(enemy);
}

}  // namespace

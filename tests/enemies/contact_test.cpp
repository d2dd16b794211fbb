/*
 * Plays out what happens when players and enemies touch: stomps, shoves, deadly blows, grabs, and
 * what becomes of a body that is carried or thrown. A test enters a hall, places an enemy some
 * pixels ahead, gives the player the state and speed of the move, and lets frames pass until a
 * condition holds. That wait yields the number of frames or, when its limit runs out, a negative
 * number, hence the many comparisons with 0. An enemy that is to die is held by a Ref, which turns
 * false once the instance is gone. Combo, points and style are read from global because they
 * outlive the enemy.
 */
#include <cmath>

#include "game/common/collision.h"
#include "game/common/terrain.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/one_way_block.h"
#include "game/player/player_sprites.h"
#include "runtime/collision.h"
#include "tests/enemies/enemies.h"

using actor_state::hitstop, actor_state::crouch, actor_state::grab, actor_state::grabbed,
    actor_state::grabdash, actor_state::hit, actor_state::mach2, actor_state::mach3, actor_state::normal,
    actor_state::stun, actor_state::piledriver, actor_state::walk;

namespace {

struct Contact : Enemies {
    // Puts an enemy 70 pixels ahead and dashes into it until it is held. The speed also picks the
    // hold: 9 hauls the enemy overhead, 11 swings it around. With up held it becomes a piledriver,
    // so a caller who wants that must press up before the call. Failing to catch the enemy fails
    // the test but still returns it.
    obj_baddie& seize(double speed = 8, std::string_view kind = "obj_sausageman") {
        obj_baddie& enemy = place(kind, 70);
        player().state = grabdash;
        player().sprite_index = player().spr_suplexdash;
        player().movespeed = speed;
        EXPECT_GE(frames_until([&] { return enemy.state == grabbed; }, 20), 0);
        return enemy;
    }
    // Both keys are still down on return, so that the runner keeps his speed while the caller lets
    // frames pass. State and speed are set directly, which spares the run-up.
    void run_as_player_2(double ahead, double speed, actor_state move) {  // of player 1
        auto& runner = *first<obj_player2>();
        runner.x = player().x + ahead;
        runner.y = double(player().y);
        hold(Key('D'));
        hold(Key('J'));
        runner.state = move;
        runner.movespeed = speed;
    }
};

TEST_F(Contact, a_stomp_bounces_and_stuns) {
    using enum Character;
    // The W character falls in the pose of a bounce.
    for (const auto& [character, high_jump] : {std::pair{P, false}, {P, true}, {W, false}}) {
        SCOPED_TRACE(high_jump ? "jump held" : name_of(character));
        enter_hall();
        player().character = character;
        // The sprites belong to the character, so they are loaded after he has been changed and
        // before fall_onto picks the falling one.
        load_character_sprites(player(), character, true);
        obj_baddie& enemy = place("obj_cheeseslime", 300);
        frames(3);
        fall_onto(enemy);
        if (high_jump) hold(jump);
        // The fall starts at a vsp of 5, so the first negative value is the bounce itself and not
        // the rest of an earlier jump.
        ASSERT_GE(frames_until([&] { return player().vsp < 0; }, 60), 0);
        EXPECT_NEAR(player().vsp, high_jump ? -14 : -9, 0.5);
        EXPECT_EQ(enemy.state, stun);
        EXPECT_GE(enemy.stunned, 99);
        // A stomp stuns without killing, so it must not count towards the combo.
        EXPECT_EQ(global.combo, 0);
        release(jump);
    }
}

TEST_F(Contact, a_tank_shrugs_off_a_stomp) {
    enter_hall();
    obj_baddie& tank = place("obj_tank", 300);
    ASSERT_GE(frames_until([&] { return tank.state == walk; }), 0);
    fall_onto(tank);
    // Whoever rides on the tank is marked important and would be hit first. Moving these riders
    // 300 pixels off leaves the tank itself under the falling player.
    with<obj_baddie>([&](obj_baddie& passenger) {
        if (passenger.important) passenger.x += 300;
    });
    ASSERT_GE(frames_until([&] { return player().vsp < 0; }, 60), 0);
    EXPECT_NE(tank.state, stun);
    // The stomp must not turn the tank round either.
    EXPECT_EQ(tank.xscale, 1);
}

TEST_F(Contact, a_runner_shoves_enemies_aside_and_runs_on) {
    enter_hall();
    obj_baddie& enemy = place("obj_sausageman", 120);
    run_at(9, mach2);
    ASSERT_GE(frames_until([&] { return enemy.state == stun; }, 40), 0);
    EXPECT_GT(enemy.hsp, 8);
    EXPECT_FALSE(enemy.thrown);
    EXPECT_EQ(state(), mach2);
    EXPECT_GE(player().movespeed, 9);
    // The runner lets go and is set back to the left end, so that he can't touch the enemy a
    // second time. What is left of its hp after 60 frames then shows the effect of the shove
    // alone, including the slide and the landing.
    release(right);
    release(attack);
    player().x = 100;
    frames(60);
    ASSERT_TRUE(enemy.alive());
    EXPECT_EQ(enemy.hp, 1);
}

TEST_F(Contact, player_2_shoves_them_aside_as_well) {
    enter_hall();
    global.coop = true;
    obj_baddie& enemy = place("obj_sausageman", 220);
    // The runner starts 100 ahead and the enemy stands 220 ahead, which leaves the same 120 pixels
    // between them as in the test with player 1.
    run_as_player_2(100, 9, mach2);
    ASSERT_GE(frames_until([&] { return enemy.state == stun; }, 40), 0);
    EXPECT_FALSE(enemy.thrown);
}

TEST_F(Contact, player_2_throws_a_robot_while_player_1_runs) {
    enter_hall();
    global.coop = true;
    run_at(9, mach2);
    obj_baddie& robot = place("obj_robot", 820);
    // Again 120 pixels lie between runner and robot. Player 1 is 820 away from it and covers about
    // 360 at a speed of 9 in the 40 frames allowed, so the blow can only be player 2's.
    run_as_player_2(700, 13, mach3);
    ASSERT_GE(frames_until([&] { return robot.state == stun; }, 40), 0);
    // A runner in mach2 merely shoves, one in mach3 throws. Player 1 must still be in mach2 here,
    // or the next check couldn't tell whose state has decided.
    ASSERT_EQ(state(), mach2);
    EXPECT_TRUE(robot.thrown);
}

TEST_F(Contact, who_is_struck_dead_stays_so_when_the_partner_lands_on_him) {
    enter_hall();
    global.coop = true;
    const Ref<obj_baddie> enemy(place("obj_sausageman", 120));
    run_at(13, mach3);
    // In the state hit the enemy is already doomed but still there for some frames. The partner
    // has to land within that time, so he starts just 40 pixels above it, falling at 5. If his
    // stomp turned hit into stun, the enemy would survive.
    ASSERT_GE(frames_until([&] { return enemy->state == hit; }, 30), 0);
    obj_player& partner = *first<obj_player2>();
    partner.x = double(enemy->x);
    partner.y = enemy->y - 40;
    partner.state = actor_state::jump;
    partner.sprite_index = partner.spr_fall;
    partner.vsp = 5;
    partner.grounded = false;
    EXPECT_GE(frames_until([&] { return !enemy; }, 20), 0);
}

TEST_F(Contact, a_partner_who_pounds_the_floor_knocks_nobody_out_of_ones_hands) {
    enter_hall();
    global.coop = true;
    const obj_baddie& held = place("obj_sausageman", 100);
    const obj_baddie& other = place("obj_sausageman", 600);
    frames(5);
    // The dash is set up by hand because seize would place an enemy of its own, and the test needs
    // one to hold and another to be shaken.
    player().state = grabdash;
    player().movespeed = 8;
    ASSERT_GE(frames_until([&] { return held.state == grabbed; }, 30), 0);
    obj_player& partner = *first<obj_player2>();
    // The partner comes down some 300 pixels away from the other enemy, so what stuns that one is
    // the shock of the landing and no touch.
    partner.x = player().x + 200;
    partner.y = player().y - 100;
    partner.state = actor_state::bodyslam;
    partner.vsp = 10;
    partner.freefallsmash = 20;
    partner.grounded = false;
    // This proves that the pound has worked at all. Without it, the held enemy would stay grabbed
    // for no interesting reason.
    ASSERT_GE(frames_until([&] { return other.state == stun; }, 40), 0);
    EXPECT_EQ(held.state, grabbed);
}

TEST_F(Contact, full_speed_kills_and_pays_by_the_combo) {
    for (const int combo : {0, 5}) {
        enter_hall();
        // One kill raises the combo from 0 to 1 and pays 10, or from 5 to 6 and pays 13. The combo
        // time is filled up so that the combo doesn't lapse during the run, and the points start
        // from 0 in both rounds.
        global.combo = combo;
        global.combotime = 60;
        global.collect = 0;
        const Ref<obj_baddie> enemy(place("obj_sausageman", 120));
        run_at(13, mach3);
        ASSERT_GE(frames_until_state(hitstop, 30), 0) << "the blow is felt";
        ASSERT_GE(frames_until([&] { return !enemy; }, 20), 0);
        EXPECT_TRUE(instance_exists<obj_sausageman_dead>());
        EXPECT_EQ(global.combo, combo + 1);
        EXPECT_EQ(global.collect, combo == 0 ? 10 : 13);
        // Hitstop holds the player still during the blow. One frame after the enemy is gone he
        // must have his old state and speed back, or a kill would cost him his run.
        frames(1);
        EXPECT_EQ(state(), mach3);
        EXPECT_GE(player().movespeed, 13);
    }
}

TEST_F(Contact, a_grab_dash_lifts_swings_or_takes_along_up) {
    const struct {
        double speed;
        bool up;
        actor_state then;
        Sprite CharacterSprites::*sprite;
    } grabs[] = {
        {9, false, grab, &CharacterSprites::spr_haulingstart},
        {11, false, grab, &CharacterSprites::spr_swingding},
        {9, true, piledriver, &CharacterSprites::spr_piledriver},
    };
    for (const auto& each : grabs) {
        SCOPED_TRACE(concat(each.speed, each.up ? " up" : ""));
        enter_hall();
        // The key has to be down before the dash connects, since the kind of grab is chosen at the
        // touch.
        if (each.up) hold(up);
        seize(each.speed);
        EXPECT_EQ(state(), each.then);
        // The table holds pointers to members, so the comparison takes the sprite from the set of
        // the character who is playing.
        EXPECT_EQ(player().sprite_index, player().*each.sprite);
        if (each.up) {
            EXPECT_LT(player().vsp, -12);
        }
        release(up);
    }
}

TEST_F(Contact, what_is_thrown_breaks_blocks_bowls_over_enemies_and_ends_at_the_wall) {
    enter_hall(50, thing("obj_destroyable3", 800, "scale 2,2") + thing("obj_cheeseslime", 600) +
                       thing("obj_sausageman", 1000));
    const Ref<obj_baddie> body(seize());
    frames(15);
    tap(slap);
    // The body may break while the loop waits, so the Ref is tested before thrown is read.
    ASSERT_GE(frames_until([&] { return body && body->thrown; }, 20), 0);
    ASSERT_GE(frames_until([&] { return !body; }, 90), 0);
    EXPECT_FALSE(instance_exists<obj_baddie>());
    EXPECT_FALSE(instance_exists<obj_destroyable3>());
    // Two bystanders are bowled over and the body itself breaks at the wall, which makes three
    // kills.
    EXPECT_EQ(global.combo, 3);
    // An enemy's collision box is an instance of its own and has to go with its owner.
    EXPECT_EQ(instance_number<obj_baddiecollisionbox>(), 0);
}

TEST_F(Contact, what_is_thrown_breaks_the_block_that_its_holder_leans_against) {
    enter_hall(50, "obj_bigdestructibles 800,352\n");
    seize();
    player().x = 700;
    hold(right);
    frames(40);
    // The throw is to start with no gap at all, so the player must really have been stopped by the
    // block by now.
    ASSERT_EQ(player().hsp, 0) << "there is the block";
    release(right);
    tap(slap);
    frames(30);
    EXPECT_FALSE(instance_exists<obj_destructibles>());
}

TEST_F(Contact, what_is_thrown_bowls_over_whoever_stands_close_or_at_a_wall) {
    enter_hall(20);
    const double wall = room::width() - 32;
    for (const double from_wall : {16, 30, 200})
        for (const double ahead : {10, 40, 147}) {
            // This leaves out one pair, 200 and 147, which add up to 347.
            if (from_wall + ahead > 300) continue;
            SCOPED_TRACE(concat(ahead, " ahead, ", from_wall, " from the wall"));
            // The hall is entered once for all the pairs, so the player first goes back to where
            // seize has room for an enemy 70 pixels ahead.
            player().x = 100;
            seize();
            frames(15);
            // With 30 from the wall and 40 ahead, the player stands 70 pixels from the wall and
            // the victim 30. The fist and the body have to catch it even where there is hardly any
            // way to fly.
            player().x = wall - from_wall - ahead;
            const Ref<obj_baddie> victim(place("obj_cheeseslime", ahead));
            // Idle keeps the victim from walking out of the measured distance.
            victim->state = actor_state::idle;
            tap(slap);
            frames(40);
            EXPECT_FALSE(victim);
            // Leftovers go without points or a body, so that they don't get in the way of the next
            // pair.
            with<obj_baddie>(instance_destroy_quietly);
        }
}

TEST_F(Contact, what_is_thrown_right_at_a_block_breaks_it) {
    for (std::string_view kind : {"obj_destructibles", "obj_bigdestructibles"})  // no fist breaks these
        for (double gap : {0, 20}) {
            SCOPED_TRACE(concat(kind, " ", gap));
            enter_hall();
            const Ref<obj_baddie> body(seize());
            frames(15);
            // The block appears after the grab, because in the way of the dash it would have
            // stopped it. A gap of 0 puts its edge one pixel beyond the player's box, so they
            // touch without overlapping.
            const Ref<Instance> block(
                instance_create(player().bbox_right() + 1 + gap, floor - 64, find_kind(kind)));
            tap(slap);
            EXPECT_GE(frames_until([&] { return !body; }, 150), 0) << "it hangs in there";
            EXPECT_FALSE(block);
        }
}

TEST_F(Contact, what_is_thrown_right_at_the_wall_of_a_one_way_block_breaks_there) {
    // A scale of -1 mirrors the block about its origin. That is why the second one is placed 64
    // further right: both cover the same ground and differ in the side that is open.
    for (const auto& [block, breaks] : {std::pair{"obj_onewaybigblock 800,352\n", false},
                                        {"obj_onewaybigblock 864,352 scale -1,1\n", true}}) {
        SCOPED_TRACE(block);
        enter_hall(60, block);
        const Ref<obj_baddie> body(seize());
        frames(15);
        player().x = 780;
        tap(slap);
        EXPECT_GE(frames_until([&] { return !body; }, 150), 0);
        EXPECT_EQ(!instance_exists<obj_onewaybigblock>(), breaks);
    }
}

TEST_F(Contact, is_dropped_or_flung_by_what_its_holder_does) {
    const struct {
        const char* what;
        actor_state holder;
        bool flung;
    } moves[] = {{"a crouch", crouch, false},
                 {"a hurt", actor_state::hurt, false},
                 {"a parry", actor_state::parry, true}};
    for (const auto& move : moves) {
        SCOPED_TRACE(move.what);
        enter_hall();
        obj_baddie& enemy = seize();
        frames(15);
        EXPECT_LT(enemy.y, player().y - 30) << "carried overhead";
        player().state = move.holder;
        // Without the key the player would stand up again at once and the crouch would not last
        // long enough to drop anything.
        if (move.holder == crouch) hold(down);
        frames(1);
        release(down);
        EXPECT_EQ(enemy.state, stun);
        EXPECT_EQ(enemy.thrown, move.flung);
        if (move.flung) {
            // A parry flings the enemy the way the player faces, to the right here, while the
            // other two moves just let it fall.
            EXPECT_EQ(enemy.hsp, 25);
        } else {
            EXPECT_GE(frames_until([&] { return enemy.state == walk; }), 100) << "it gets up unharmed";
        }
    }
}

// An enemy is wider than a player.
TEST_F(Contact, is_put_down_alive_where_only_a_player_fits) {
    // At 47 the player's origin is 15 pixels from the wall, which ends at 32, and at 175 it is 15
    // from the block, which fills 128 to 160. The slope begins at 288, so 290 is right at its
    // foot.
    const struct {
        const char* where;
        double x, facing;
    } places[] = {{"at a wall", 47, -1},
                  {"with the back to it", 47, 1},
                  {"with the back to a block", 175, 1},
                  {"uphill", 290, 1},
                  {"downhill", 290, -1}};
    for (const auto& place : places) {
        SCOPED_TRACE(place.where);
        enter(R"(
            ####################
            #                  #
            #                  #
            #                  #
            #          /########
            #         /#########
            # A b    /##########
            ####################
            things
            b obj_destroyable)");
        player().x = place.x;
        // He is dropped from above and lands on whatever is there, so one height serves for the
        // flat floor and for the slope.
        player().y = 140;
        player().xscale = place.facing;
        ASSERT_GE(frames_until([&] { return player().grounded; }, 60), 0);
        const Ref<obj_baddie> enemy(instance_create<obj_baddie>(player().x, player().y));
        tap(slap);
        ASSERT_GE(frames_until_state(grab, 20), 0);
        frames(15);
        hold(down);
        frames(2);
        release(down);
        ASSERT_TRUE(enemy) << "crushed";
        EXPECT_FALSE(scr_solid(*enemy, enemy->x, enemy->y));
        const double x = enemy->x;
        // An enemy that overlaps nothing can still be wedged in. Covering 20 pixels shows that it
        // is free.
        EXPECT_GE(frames_until([&] { return std::abs(enemy->x - x) > 20; }), 0) << "it walks away";
    }
}

TEST_F(Contact, a_throw_at_a_near_wall_stays_on_this_side_of_it) {
    enter_hall();
    obj_baddie& enemy = seize();
    frames(15);
    // The room ends at 82 * 32 = 2624 and its wall takes the last 32, so the player stands at
    // 2568, 24 pixels from the wall.
    player().x = 82 * 32 - 56;  // the wall is nearer than the fist reaches
    tap(slap);
    // Looks at the frames between the slap and the release, when the body is moved along with the
    // fist and could be pushed into the wall or behind the player.
    for (int frame = 0; frame < 12 && enemy.alive() && !enemy.thrown; ++frame) {
        frames(1);
        EXPECT_FALSE(touches<obj_solid>(enemy));
        EXPECT_GE(enemy.x, player().x - 1);
    }
}

TEST_F(Contact, a_piledriver_ends_it) {
    enter_hall();
    hold(up);
    const Ref<obj_baddie> enemy(seize());
    release(up);
    // The limit is long because the pair first rises and then has to come all the way down.
    ASSERT_GE(frames_until_state(hitstop, 200), 0);
    EXPECT_EQ(enemy->state, hit);
    ASSERT_GE(frames_until([&] { return !enemy; }, 20), 0);
    EXPECT_EQ(global.combo, 1);
    EXPECT_LT(player().vsp, 0) << "and off it goes";
}

// A swing that meets a wall flings its load at it: it must not hang there.
TEST_F(Contact, a_body_flung_at_a_wall_breaks) {
    enter_hall(30);
    player().x = 600;
    // At 14 the grab is a swing. Holding right then carries it on to the wall.
    const Ref<obj_baddie> enemy(seize(14));
    hold(right);
    ASSERT_GE(frames_until([&] { return !enemy; }, 200), 0);
    release(right);
}

TEST_F(Contact, a_body_flung_at_a_block_that_it_breaks_falls_behind_it) {
    // The blocks are 64 high and stacked, so the body can't pass over the lower one.
    enter_hall(60, "obj_enemyblock 600,352\nobj_enemyblock 600,288\n");
    player().x = 200;
    const Ref<obj_baddie> thug(seize(16, "obj_thug_red"));
    hold(right);
    // Punch is the state in which the swing lets go of its load.
    ASSERT_GE(frames_until_state(actor_state::punch, 100), 0);
    EXPECT_GE(frames_until([&] { return !thug; }, 60), 0) << "no move reaches it as long as it flies";
    release(right);
}

TEST_F(Contact, a_blast_that_does_nothing_to_a_boulder_is_one_good_hit) {
    enter_hall();
    const obj_baddie& boulder = place("obj_boulder", 500);
    frames(3);
    const double style = global.style;
    instance_create(boulder.x, boulder.y, find_kind("obj_dynamiteexplosion"));
    frames(20);
    // The blast overlaps the boulder for several frames but must be counted once. A gain for each
    // frame would add up to more than 4.
    EXPECT_EQ(global.style, style + 4);
}

TEST_F(Contact, who_has_shoved_somebody_aside_can_shoot_a_robot_all_the_same) {
    enter_hall();
    // Shoving leaves thrown false and a shot must set it. A mach2 left in tauntstoredstate must
    // not make the bullet pass for a shove.
    player().tauntstoredstate = mach2;  // that was before he stopped
    const obj_baddie& robot = place("obj_robot", 500);
    frames(3);
    instance_create(robot.x - 10, robot.y, find_kind("obj_shotgunbullet"));
    ASSERT_GE(frames_until([&] { return robot.state == stun; }, 20), 0);
    EXPECT_TRUE(robot.thrown) << "or it would never lose a life";
}

TEST_F(Contact, who_is_taunted_to_his_feet_can_be_shoved_again) {
    enter_hall();
    obj_baddie& enemy = place("obj_sausageman", 120);
    run_at(9, mach2);
    ASSERT_GE(frames_until([&] { return enemy.state == stun; }, 40), 0);
    frames(2);
    tap(taunt);
    ASSERT_GE(frames_until([&] { return enemy.state == walk; }, 30), 0);
    // The enemy is moved away while the player still taunts, so that the second run has a distance
    // to cover and a fresh touch at its end.
    enemy.x = player().x + 200;
    ASSERT_GE(frames_until([&] { return state() != actor_state::taunting; }, 60), 0);
    run_at(9, mach2);
    // Whatever the first shove has left on the enemy must be gone once a taunt brings it to its
    // feet, or the second run would pass through it.
    EXPECT_GE(frames_until([&] { return enemy.state == stun; }, 60), 0);
}

}  // namespace

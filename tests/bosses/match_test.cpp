// Matches against bosses, from the bell to the way back to the four doors

#include "game/bosses/framework/boss.h"
#include "game/bosses/framework/round_controller.h"
#include "game/bosses/rooms.h"
#include "game/combat/attacks.h"
#include "game/common/global.h"
#include "game/common/terrain.h"
#include "game/player/character.h"
#include "game/player/moves.h"
#include "game/player/player_collision.h"
#include "game/progression/save/save_system.h"
#include "game/transformations/rider.h"
#include "runtime/collision.h"
#include "runtime/input.h"
#include "tests/play.h"

using State = actor_state;

namespace {

// Stands where it is, until a test tells it to strike
struct obj_sandbag : par_boss {
    OBJECT(obj_sandbag, par_boss)
    obj_sandbag() {
        set_phases(2);
        attack_max = {30, 60};
        // What a hit costs: 30 to the boss for a grab dash, 100 to the player for a punch. The
        // sums in the tests follow from these, such as 1500 - 3 * 100 = 1200.
        player_hurtstates = {{State::grabdash, 30}};
        boss_hurtstates = {{State::punch, 100}};
        attacks_in = {State::punch};
        story_key = "sandbag";
        idlespr = walkspr = fallspr = stunfallspr = spr_dead = defeatplayerspr = Sprite("spr_playerN_idle");
    }
    // Standing and punching are replaced, so that it does not move by itself. Other states, such
    // as being thrown or going to the corner, stay with par_boss, as they are what the tests are
    // about.
    void run_state() override {
        if (state == State::normal || state == State::punch)
            hsp = 0;
        else
            parent::run_state();
    }
    // Goes back to normal instead of choosing a strike, so a punch comes when a test sets the
    // state by hand.
    void decide_attack() override { state = State::normal; }
};

struct Match : Play {
    void begin_fight() {
        enter(R"(
            ##############################
            #                            #
            #                            #
            #                            #
            #                            #
            #                            #
            #                            #
            #                            #
            #                            #
            #                            #
            #                            #
            #                            #
            #                            #
            #     A            B         #
            ##############################
            things
            B obj_sandbag 16,-14
            obj_bosscontrollerOLD 0,0
            obj_savesystem 0,0
            )");
        match().round_max = 2;
        // Until the bell nobody can fight, so this returns once the match is in its normal state.
        // It has to be called before match(), boss() and join(), which dereference what it has
        // brought into the room.
        ASSERT_GE(frames_until([&] { return match().state == State::normal; }), 0);
    }
    obj_bosscontrollerOLD& match() { return *first<obj_bosscontrollerOLD>(); }
    // Not to be called once the boss is gone, as there is nothing to dereference then. The test of
    // the last blow asks instance_exists instead.
    obj_sandbag& boss() { return *first<obj_sandbag>(); }

    obj_player2& join(double x) {
        global.coop = true;
        auto& partner = *first<obj_player2>();
        partner.state = State::normal;
        partner.x = x;
        partner.y = double(player().y);
        return partner;
    }

    void stand_beside_boss() {
        player().x = boss().x - 20;
        player().y = double(boss().y);
        player().xscale = 1;
    }
    void hit() {
        // A blow would be wasted on a boss in the air or invincible, or from a player who is not
        // free yet. He is placed after the wait and not before, because the boss may have been
        // thrown elsewhere in the meantime.
        frames_until([&] { return boss().grounded && !boss().invincible && state() == State::normal; });
        stand_beside_boss();
        tap(slap);
        frames(10);
    }
    bool is_back(int most = 800) {
        return frames_until([] { return room::current() == hub_zavududarena; }, most) >= 0;
    }
};

TEST_F(Match, begins_in_the_corners) {
    begin_fight();
    // On the map the boss stands in column 19 of 30, short of four fifths, which is column 24. It
    // must have gone to its corner before the bell.
    EXPECT_LE(player().x, room::width() / 5);
    EXPECT_GE(boss().x, room::width() * 4 / 5);
    EXPECT_EQ(state(), State::normal);
}

TEST_F(Match, whoever_jumps_into_the_bell_just_stands_at_the_next) {
    begin_fight();
    // The jump begins less than ten frames before the end of the round, so that the bell finds the
    // player in the air. The ASSERT below makes sure of it.
    ASSERT_GE(frames_until([&] { return match().frames_left() < 10; }, 2700), 0);
    hold(jump);
    ASSERT_GE(frames_until([&] { return match().state == State::arenaround; }), 0);
    release(jump);
    ASSERT_FALSE(player().grounded);
    ASSERT_GE(frames_until([&] { return match().state == State::normal; }), 0);
    frames(5);
    EXPECT_EQ(player().sprite_index, player().spr_idle) << "he lands again";
}

TEST_F(Match, a_grab_sends_the_boss_flying_and_each_one_faster) {
    begin_fight();
    const double health = boss().hp;
    hit();
    EXPECT_EQ(boss().hp, health - 30);
    EXPECT_GT(boss().hsp, 0);
    const double speed = boss().hsp;
    ASSERT_GE(frames_until([&] { return boss().vsp > 0; }), 0);
    player().x = boss().x - 20;
    player().y = double(boss().y);
    // Cleared by hand, so that the second grab counts in the middle of the flight and not just
    // after a landing.
    boss().invincible = false;
    start_grab_dash(player(), player().spr_suplexdash, 8);
    frames(12);
    EXPECT_GT(std::abs(boss().hsp), speed);
    EXPECT_GE(frames_until([&] { return boss().grounded && boss().state == State::normal; }), 0);
}

TEST_F(Match, a_strike_costs_the_players_health_but_not_one_after_another) {
    begin_fight();
    stand_beside_boss();
    boss().state = State::punch;
    frames(3);
    EXPECT_EQ(match().player_hp, 1400);
    EXPECT_EQ(state(), State::hit);
    EXPECT_GE(frames_until([&] { return state() == State::normal; }), 0);
    EXPECT_EQ(match().player_hp, 1400);
}

TEST_F(Match, three_strikes_are_the_most_before_he_lands) {
    begin_fight();
    stand_beside_boss();
    boss().state = State::punch;
    ASSERT_GE(frames_until_state(State::hit, 3), 0);
    // The boss is moved onto the player in each frame of his flight, so it can strike whenever it
    // is allowed to. Three punches take 1500 down to 1200; a fourth would leave 1100.
    ASSERT_GE(frames_until([&] {
                  boss().x = double(player().x);
                  boss().y = double(player().y);
                  return state() == State::normal;
              }),
              0);
    EXPECT_EQ(match().player_hp, 1200);
}

TEST_F(Match, who_ends_his_flight_with_a_super_attack_can_be_struck_again) {
    begin_fight();
    match().super = 1000;
    stand_beside_boss();
    boss().state = State::punch;
    // Ends when three strikes are used up and the player is still flying, which is when the super
    // attack has to cut the flight short.
    ASSERT_GE(frames_until([&] {
                  boss().x = double(player().x);
                  boss().y = double(player().y);
                  return match().player_hp == 1200 && state() == State::thrown;
              }),
              0);
    tap(shoot);
    ASSERT_EQ(state(), State::playersuperattack);
    ASSERT_GE(frames_until([&] { return state() == State::normal && boss().state == State::normal; }), 0);
    stand_beside_boss();
    boss().state = State::punch;
    frames(3);
    // The count of strikes has begun again. If it had not, he would still be spared and stay at
    // 1200.
    EXPECT_EQ(match().player_hp, 1100);
}

TEST_F(Match, a_taunt_in_time_turns_a_strike_back) {
    begin_fight();
    const double health = boss().hp;
    stand_beside_boss();
    // The taunt comes first and the punch right after it, so that the strike falls into the
    // taunt's first frames.
    tap(taunt);
    boss().state = State::punch;
    frames(3);
    EXPECT_EQ(match().player_hp, 1500);
    EXPECT_EQ(boss().hp, health - 30);
    EXPECT_EQ(state(), State::parry);
    EXPECT_GE(frames_until([&] { return boss().vsp < 0 && boss().hsp == 0; }), 0) << "straight up";
    EXPECT_GE(frames_until([&] { return state() == State::normal; }), 0);
}

// Most hits throw it, and it has to land first.
TEST_F(Match, is_won_by_the_last_blow) {
    begin_fight();
    // Two hits of 30 are needed: 50 goes to 20 and then below 0. hit() itself waits for the boss
    // to land in between.
    boss().hp = 50;
    hit();
    hit();
    ASSERT_GE(frames_until([&] { return boss().beaten; }), 0);
    EXPECT_LE(std::abs(player().x - room::width() / 2.0), 6) << "before everybody's eyes";
    EXPECT_EQ(match().player_hp, 1500);
    ASSERT_GE(frames_until([&] { return !instance_exists<obj_sandbag>(); }), 0);
    EXPECT_TRUE(story_flag("sandbag"));
    EXPECT_TRUE(is_back(300));
    frames(5);
    EXPECT_EQ(state(), State::normal);
    EXPECT_EQ(player().sprite_index, player().spr_idle) << "he lands at the four doors";
}

TEST_F(Match, nobody_turns_into_the_hero_for_the_last_blow) {
    for (const Character who : {Character::V, Character::M, Character::W, Character::Q})
        for (const bool wins : {true, false}) {
            // Four characters and two outcomes make eight matches. The character changes after the
            // start, so scr_characterspr has to follow to give him sprites of his own before the
            // health of one side is set to 0.
            begin_fight();
            player().character = who;
            scr_characterspr(player());
            (wins ? boss().hp : match().player_hp) = 0;
            frames(30);
            // Names beginning with spr_player_ are the hero's sprites, so a pose chosen without
            // regard to the character shows up here.
            EXPECT_FALSE(looks_of(player()).name().starts_with("spr_player_")) << who << wins;
        }
}

TEST_F(Match, is_lost_when_the_health_runs_out) {
    begin_fight();
    // Exactly the cost of one punch, so a single strike brings him to 0.
    match().player_hp = 100;
    stand_beside_boss();
    boss().state = State::punch;
    EXPECT_TRUE(is_back());
    EXPECT_FALSE(story_flag("sandbag"));
}

// A partner may still be free to strike, and both may fall at once.
TEST_F(Match, has_one_last_blow) {
    begin_fight();
    match().player_hp = 0;
    // The loss is settled within three frames, and only then is the boss drained as well. The
    // earlier outcome has to stand: the match ends and sets no story flag.
    ASSERT_GE(frames_until([&] { return boss().playerdestroyed; }, 3), 0);
    boss().boss_hurt(boss().hp, player());
    EXPECT_TRUE(is_back());
    EXPECT_FALSE(story_flag("sandbag"));

    begin_fight();
    // Both run out in the same frame. Who wins is not asked, just that the match comes to an end.
    match().player_hp = boss().hp = 0;
    EXPECT_TRUE(is_back());
}

// A boss who is already in the air when he has had enough comes down first.
TEST_F(Match, nobody_loses_to_a_boss_who_falls_for_good) {
    begin_fight();
    // Marked as thrown, the boss is not beaten as its health runs out, but when it lands. The test
    // happens in the frames between the two.
    boss().thrown = true;
    boss().boss_hurt(boss().hp, player());
    match().player_hp = 10;
    frames(20);
    ASSERT_FALSE(boss().beaten);
    instance_create<obj_dynamiteexplosion_boss>(player().x, player().y);
    EXPECT_GE(frames_until([&] { return boss().beaten; }), 0);
    EXPECT_TRUE(is_back());
    EXPECT_TRUE(story_flag("sandbag"));
}

// Two play

TEST_F(Match, the_last_blow_is_between_the_boss_and_who_struck_or_took_it) {
    enum { parry, super_attack, hitbox };
    for (const int how : {parry, super_attack, hitbox}) {
        begin_fight();
        auto& partner = join(boss().x - 30);
        // A false trail: the player is entered as the last one to touch the boss. An ending that
        // went by this alone would bring the wrong one to the middle.
        boss().lastplayerid = player();
        (how == hitbox ? match().player_hp : boss().hp) = 10;
        if (how == parry) {
            partner.key_taunt2 = true;
            scr_dotaunt(partner);
            boss().state = State::punch;
        } else if (how == super_attack) {
            match().super = 1000;
            input::press_key(int(global.keysN.key_shoot));
        } else {
            instance_create<obj_dynamiteexplosion_boss>(partner.x, partner.y);
        }
        ASSERT_GE(frames_until([&] { return boss().beaten || boss().playerdestroyed; }), 0);
        // The partner's key was pressed and not released, so it would still be down in the next
        // match.
        input::forget_all();
        EXPECT_NEAR(partner.x, room::width() / 2.0, 50) << how;
        EXPECT_LT(player().x, room::width() / 4.0) << how;
    }
}

TEST_F(Match, two_in_one_corner_stand_side_by_side) {
    begin_fight();
    ASSERT_GE(frames_until([&] { return boss().phase == 2; }, 2800), 0);
    for (const double x : {300, 150, 48}) {
        player().x = x;
        // Both start from the very same x: in the open, nearer the corner, and close to the wall
        // at 48. Within 50 frames they have to be 30 apart.
        const auto& partner = join(x);
        frames(50);
        EXPECT_GE(std::abs(partner.x - player().x), 30) << x;
    }
}

TEST_F(Match, whoever_cannot_get_to_his_corner_stands_before_what_is_in_the_way) {
    begin_fight();
    ASSERT_GE(frames_until([&] { return boss().phase == 2; }, 2800), 0);
    // The block lies at the height of his feet, between the player at 460 and the corner on the
    // left.
    instance_create<obj_solid>(384, player().bbox_bottom() - 31);
    player().x = 460;
    frames(60);
    EXPECT_GT(player().x, 400);
    EXPECT_EQ(player().sprite_index, player().spr_idle);
    EXPECT_EQ(player().xscale, 1);
}

TEST_F(Match, a_boss_waits_between_players_in_both_corners) {
    begin_fight();
    player().x = 100;
    join(room::width() - 100);
    boss().state = State::arenaround;
    frames(100);
    const double there = boss().x;
    EXPECT_NEAR(there, room::width() / 2.0, 10);
    // Seven more frames without a change show that the boss has come to rest and does not sway
    // about the middle.
    frames(7);
    EXPECT_EQ(boss().x, there);
}

TEST_F(Match, a_boss_on_its_way_out_of_its_corner_does_not_turn_to_the_wall) {
    begin_fight();
    player().x = 100;
    boss().x = room::width() - 60;
    // The round ends while it leaves the right corner at a speed of 3. It has to stop without
    // turning, since turning would face it to the wall.
    boss().hsp = -3;
    boss().face(-1);
    boss().state = State::arenaround;
    frames(2);
    EXPECT_EQ(boss().hsp, 0);
    EXPECT_EQ(boss().image_xscale, -1);
}

TEST_F(Match, a_boss_between_two_players_does_not_waver) {
    begin_fight();
    player().x = 100;
    auto& partner = join(700);
    boss().x = 390;
    frames(2);
    // The players are at 100 and 700. At 410 the partner is nearer, 290 against 310, and at 420 it
    // is 280 against 320, yet the boss keeps to the player it chose at 390. At 600 it is 100
    // against 500, and then it changes over.
    for (const double x : {410, 390, 420}) {
        boss().x = x;
        frames(1);
        EXPECT_EQ(&boss().target(), &player());
    }
    boss().x = 600;
    frames(1);
    EXPECT_EQ(&boss().target(), &partner);
}

// As soon as the meter is full, both press it.
TEST_F(Match, a_partner_keeps_out_of_a_super_attack) {
    begin_fight();
    join(player().x + 20);
    match().super = 1000;
    hold(shoot);
    input::press_key(int(global.keysN.key_shoot));
    frames(30);
    input::forget_all();
    EXPECT_EQ(state(), State::playersuperattack);
}

TEST_F(Match, a_super_attack_ends_when_the_partner_takes_the_last_blow) {
    begin_fight();
    const auto& partner = join(player().x + 200);
    match().super = 1000;
    tap(shoot);
    ASSERT_GE(frames_until([&] { return player().superattackstate == State::punch; }), 0);
    match().player_hp = 10;
    instance_create<obj_dynamiteexplosion_boss>(partner.x, partner.y);
    ASSERT_GE(frames_until([&] { return boss().playerdestroyed; }), 0);
    frames(30);
    EXPECT_EQ(state(), State::normal);
    EXPECT_NEAR(boss().x, room::width() / 2.0, 50);
    EXPECT_TRUE(is_back());
}

// The round after the last one is decided by who has lost less.
TEST_F(Match, goes_through_its_rounds_and_ends_on_time) {
    for (const bool wins : {true, false}) {
        begin_fight();
        EXPECT_GE(frames_until([&] { return boss().phase == 2; }, 2800), 0);
        EXPECT_EQ(state(), State::actor) << "back to the corner";
        EXPECT_EQ(boss().state, State::arenaround) << "it may still begin an attack";
        EXPECT_GE(frames_until([&] { return match().state == State::normal; }), 0);
        // Nobody has struck, so the boss has lost nothing. With 1500 the player has not either,
        // and the tie goes to him; with 700 he has lost more, and the boss wins.
        match().player_hp = wins ? 1500 : 700;
        EXPECT_GE(frames_until([&] { return boss().beaten || boss().playerdestroyed; }, 2800), 0);
        EXPECT_EQ(boss().beaten, wins);
        EXPECT_TRUE(is_back());
    }
}

TEST_F(Match, a_full_meter_gives_a_super_attack) {
    begin_fight();
    const double health = boss().hp;
    match().super = 990;
    tap(shoot);
    EXPECT_NE(state(), State::playersuperattack);
    frames(60);
    match().super = 1000;
    tap(shoot);
    EXPECT_EQ(state(), State::playersuperattack);
    EXPECT_EQ(match().super, 0);
    ASSERT_GE(frames_until([&] { return player().superattackstate == State::grab; }), 0);
    // Taken as the attack reaches its grab, since the hop back is measured from there.
    const double struck_at = player().x;
    ASSERT_GE(frames_until([&] { return state() == State::normal; }), 0);
    EXPECT_LT(player().x, struck_at - 32) << "he hops back";
    EXPECT_EQ(boss().hp, health - 280);
    EXPECT_EQ(match().super, 0) << "it doesn't fill itself";
    EXPECT_GE(frames_until([&] { return boss().state == State::normal; }), 0);
}

// Some bosses fly through walls, and can be seized in the middle of one.
TEST_F(Match, a_super_attack_leaves_nobody_in_a_wall) {
    begin_fight();
    boss().x = room::width() - 10;
    match().super = 1000;
    tap(shoot);
    ASSERT_EQ(state(), State::playersuperattack);
    ASSERT_GE(frames_until([&] { return player().superattackstate == State::punch; }), 0);
    frames(30);
    EXPECT_GT(boss().x, player().x + 20) << "he would hide it";
    ASSERT_GE(frames_until([&] { return state() == State::normal && boss().state == State::normal; }), 0);
    EXPECT_FALSE(scr_solid_player(player(), player().x, player().y));
    EXPECT_LT(boss().x, room::width() - 32);
}

TEST_F(Match, whoever_trembles_at_a_wall_stays_out_of_it) {
    begin_fight();
    player().x = 48;
    player().hitstunned = 0;
    boss().x = 60;
    boss().y = double(player().y);
    boss().state = State::punch;
    ASSERT_GE(frames_until_state(State::hit, 3), 0);
    // Asked in each frame of the hit and not just after it, because the trembling shifts him to
    // and fro and a single frame inside the wall is enough to fail.
    for (; state() == State::hit; frames(1)) EXPECT_FALSE(scr_solid_player(player(), player().x, player().y));
}

TEST_F(Match, a_super_attack_can_end_it) {
    begin_fight();
    // Far less than the 280 that a whole super attack costs, so the health runs out before the
    // attack has run its course.
    boss().hp = 40;
    match().super = 1000;
    tap(shoot);
    EXPECT_GE(frames_until([&] { return boss().beaten; }), 0);
    EXPECT_TRUE(is_back());
}

}  // namespace

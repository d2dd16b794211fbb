// What only some of them do: Videzedad's boxing match, the Zivivaviz's honour and duel, Za Vudud's tricks

#include "game/bosses/arena/vigilante.h"
#include "game/bosses/arena/zevod.h"
#include "game/bosses/framework/round_controller.h"
#include "game/bosses/rooms.h"
#include "game/combat/attacks.h"
#include "game/combat/projectiles.h"
#include "game/common/global.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/corpse.h"
#include "game/player/character.h"
#include "game/player/reach.h"
#include "game/transformations/rider.h"
#include "runtime/collision.h"
#include "runtime/input.h"
#include "tests/play.h"

namespace {

using State = actor_state;

// Plays the fights with the game's own frame loop: a test opens an arena, bends one condition such
// as phase, health or position, and lets frames pass until a state shows up. The accessors look up
// the first instance on each call, so a test that opens several arenas in a loop doesn't carry a
// reference from one room into the next.
struct Rivals : Play {
    // Returns void because ASSERT needs that. A failed ASSERT leaves this function, not the test
    // that called it.
    void begin_fight(Room arena, int phase) {
        // The hub comes first because a won fight leads back there, and several tests wait for
        // that room.
        play_from(hub_zavududarena);
        room::go_to(arena);
        frames(2);
        ASSERT_GE(frames_until([&] { return match().state == State::normal; }), 0);
        // Sets the phase by hand once the round is running, without playing the earlier rounds.
        // The controller's round_count stays as it was, so a test about the change of rounds sets
        // it too.
        boss().phase = phase;
    }
    obj_bosscontrollerOLD& match() { return *first<obj_bosscontrollerOLD>(); }
    par_boss& boss() { return *first<par_boss>(); }
    obj_vigilantebossOLD& vigilante() { return *first<obj_vigilantebossOLD>(); }

    // In phase 6 with 290 health he calls for the duel without waiting for the clock. On return
    // both he and the player are in superattack, and the signal is still to come.
    void call_for_duel() {
        begin_fight(boss_vigilante2, 6);
        boss().hp = 290;
        ASSERT_GE(frames_until([&] { return boss().state == State::superattack; }), 0);
        EXPECT_EQ(state(), State::superattack);
    }
    // duel_buffer runs down to 0, and that is the moment to shoot. frames_until gives a negative
    // number when the condition isn't met in time, hence the comparison with 0.
    bool signal_comes() {
        return frames_until([&] { return vigilante().duel_buffer == 0; }) >= 0;
    }

    // Frames in which nothing of the state hurts, before one that does
    int warning_before(State blow) {
        // Lives outside the lambda because the count has to last from frame to frame.
        int warned = 0;
        frames_until(
            [&] {
                // Renewed on each frame, so that no hit on the player cuts the boss's move short.
                player().inv_frames = true;
                // Charge adds a frame, the blow keeps the count, any other state starts it again.
                // Charge for 10 frames, a return to normal, then charge for 22 and the blow gives
                // 22, not 32.
                warned = boss().state == State::charge ? warned + 1 : boss().state == blow ? warned : 0;
                // A blow without charge before it leaves the count at 0, so the wait goes on to
                // the next one.
                return warned > 0 && boss().state == blow;
            },
            6000);
        return warned;
    }
    // Puts the player 40 pixels off on the side the boss faces, at his height. It places him once
    // and doesn't hold him there.
    void stand_before_boss() {
        player().x = boss().x + 40 * boss().image_xscale;
        player().y = double(boss().y);
    }
};

// The super attack: he flies to a wall, gathers his strength, and comes for the player.
struct FistMatch : Rivals {
    // Taunts at the last moment of the flight: first the piledriver must have begun, then he must
    // be less than 90 pixels away. The parry has to show within 12 frames, so that a later fist
    // match for another reason doesn't count.
    void parry_super_attack() {
        begin_fight(boss_videzedad, 6);
        boss().hp = 500;
        ASSERT_GE(frames_until([&] { return boss().state == State::piledriver; }, 900), 0);
        ASSERT_GE(frames_until([&] { return boss().distance_across() < 90; }), 0);
        tap(taunt);
        ASSERT_GE(frames_until_state(State::fistmatch, 12), 0);
    }
};

TEST_F(Rivals, wear_other_colours_than_a_player_who_looks_like_them) {
    play_from(hub_zavududarena);
    frames(2);
    auto& partner = *first<obj_player2>();
    scr_characterspr(partner);
    // Enters the room anew for each comparison, so the boss is created under the value that
    // global.coop has at that time. Both the palette sprite and the chosen row must agree to count
    // as alike.
    const auto look_alike = [&](Room arena) {
        room::go_to(arena);
        frames(2);
        return boss().spr_palette == partner.spr_palette && boss().paletteselect == partner.paletteselect;
    };
    EXPECT_TRUE(look_alike(boss_noise)) << "nobody plays him yet";
    // The turning point of the test: the same boss in the same room may share the partner's
    // colours before this and must not afterwards.
    global.coop = true;
    EXPECT_FALSE(look_alike(boss_noise));
    // Kept as a number because the boss is destroyed on the next line, while his body and a later
    // guest are still compared with it.
    const double worn = boss().paletteselect;
    instance_destroy(boss());
    const auto& body = *first<obj_sausageman_dead>();
    EXPECT_TRUE(body.usepalette && body.paletteselect == worn) << "to the end";
    EXPECT_FALSE(look_alike(boss_vigilante2));
    EXPECT_EQ(instance_create<obj_noisebossOLD>(400, 400).paletteselect, worn) << "also as somebody's guest";
}

TEST_F(FistMatch, ends_by_itself_and_costs_both) {
    parry_super_attack();
    const double health = match().player_hp;
    // Slaps on even passes and rests on odd ones, which makes 50 separate presses. A key held down
    // throughout would be one press.
    for (int frame = 0; frame < 100; ++frame) frame % 2 == 0 ? tap(slap) : frames(1);
    EXPECT_LT(boss().hp, 500);
    EXPECT_LT(match().player_hp, health);
    // Bounds the loss from above, while the line before asks for some loss: both are hurt, but the
    // player by less than 100 in the whole exchange.
    EXPECT_GT(match().player_hp, health - 100) << "his punches are put off";
    // No key is pressed from here on, so the match has to end without the player's help.
    ASSERT_GE(frames_until_state(State::normal), 0);
    EXPECT_EQ(boss().state, State::normal);
}

TEST_F(FistMatch, is_held_before_the_wall_not_in_it) {
    begin_fight(boss_videzedad, 6);
    boss().hp = 500;
    ASSERT_GE(frames_until([&] { return boss().state == State::piledriver; }, 900), 0);
    // Moved only after the flight has begun, so that he comes for the player at the left wall. The
    // player faces that wall, and a boss held in front of him would end up inside it; he has to be
    // held on the right instead.
    player().x = 47;
    player().xscale = -1;
    ASSERT_GE(frames_until([&] { return boss().distance_across() < 90; }), 0);
    tap(taunt);
    ASSERT_GE(frames_until_state(State::fistmatch, 12), 0);
    EXPECT_GT(boss().x, player().x);
}

TEST_F(FistMatch, can_be_won) {
    parry_super_attack();
    // Leaves so little health that the slaps finish him before the match ends by itself.
    boss().hp = 20;
    ASSERT_GE(frames_until([&] {
                  // The condition itself plays the game: each check slaps and lets a frame pass
                  // before it looks at beaten.
                  tap(slap);
                  frames(1);
                  return boss().beaten;
              }),
              0);
    EXPECT_GE(frames_until([] { return room::current() == hub_zavududarena; }), 0);
}

TEST_F(FistMatch, lets_the_player_go_when_something_else_strikes_the_boss) {
    parry_super_attack();
    // Damage that comes from no player. The player must come free within two frames, or he would
    // stay in fistmatch with nobody opposite.
    boss().boss_hurt_noplayer(30);
    frames(2);
    EXPECT_EQ(state(), State::normal);
}

TEST_F(FistMatch, is_over_when_something_strikes_the_player) {
    parry_super_attack();
    instance_create<obj_dynamiteexplosion_boss>(player().x, player().y);
    frames(4);
    // The other direction of the test before: here the player is knocked out of the match, and the
    // boss must let go as well.
    EXPECT_NE(boss().state, State::fistmatch);
    EXPECT_GE(frames_until_state(State::normal), 0);
}

TEST_F(Rivals, super_attack_that_nobody_parries_hurts_and_stops) {
    begin_fight(boss_videzedad, 6);
    boss().hp = 500;
    ASSERT_GE(frames_until([&] { return boss().state == State::piledriver; }, 900), 0);
    ASSERT_GE(frames_until([&] { return state() == State::hit; }), 0);
    // An exact value, so a change to the starting health or to the damage of this attack shows up
    // here.
    EXPECT_EQ(match().player_hp, 1300);
    EXPECT_GE(frames_until([&] { return boss().state == State::stun; }), 0);
}

TEST_F(Rivals, wind_up_long_enough_to_be_seen) {
    begin_fight(boss_videzedad, 1);
    EXPECT_GE(warning_before(State::shoulderbash), 20);
    // Goes on in the same fight, with only the phase changed. The loop below opens a new fight for
    // each of its eight pairs of phase and blow.
    boss().phase = 5;
    EXPECT_GE(warning_before(State::supershoulderbash), 20);
    for (const int phase : {4, 6})
        for (const State blow : {State::punch, State::millionpunch, State::uppunch, State::grabdash}) {
            begin_fight(boss_vigilante2, phase);
            // Started by hand, because waiting for him to choose this blow could take long. The
            // count begins right after it, so the first charge frames are included.
            start_attack(vigilante(), blow);
            EXPECT_GE(warning_before(blow), 20) << phase;
        }
}

TEST_F(Rivals, videzedad_leaps_high_before_he_hovers_above_who_is_at_his_feet) {
    begin_fight(boss_videzedad, 5);
    const double ground = boss().y;
    // Drags the player along beneath the boss on each frame, so that he is at his feet whatever
    // the boss does.
    const auto hovers = [&] {
        player().inv_frames = true;
        player().x = double(boss().x);
        return boss().state == State::freefallprep;
    };
    ASSERT_GE(frames_until(hovers, 2000), 0);
    // y grows downwards, so being high means a smaller y: at least 100 pixels above where he stood
    // at the start.
    EXPECT_LT(boss().y, ground - 100);
}

TEST_F(Rivals, a_dash_needs_a_run_up_before_the_kick) {
    begin_fight(boss_vigilante2, 2);
    stand_before_boss();
    start_dash(vigilante(), false, false);
    // The player is already within reach at 40 pixels, yet the kick has to wait 20 frames. A kick
    // that never comes gives a negative number and fails too.
    EXPECT_GE(frames_until([&] { return boss().state == State::crouchslide; }), 20);
}

TEST_F(Rivals, a_dash_at_somebody_near_does_not_run_past_him_before_the_kick) {
    begin_fight(boss_vigilante2, 1);
    player().x = boss().x + 60 * boss().image_xscale;
    start_dash(vigilante(), false, false);
    ASSERT_GE(frames_until([&] { return boss().state == State::crouchslide; }), 0);
    // The player is still on the side the boss faces, which means that the boss hasn't run past
    // him. The kick must then land within 10 frames.
    EXPECT_EQ(boss().side_of_target(), boss().image_xscale);
    EXPECT_GE(frames_until_state(State::hit, 10), 0);
}

TEST_F(Rivals, stand_still_while_the_player_presses_against_a_wall) {
    begin_fight(boss_vigilante2, 4);
    boss().x = 700;
    // Longer than the 70 frames played here, so no attack moves him and what is left is his
    // walking.
    boss().attack_cooldown = 1000;
    player().x = room::width() - 47;
    hold(right);
    // Lets him settle at his distance before x is noted. After that he must not move at all,
    // although the player's run key is down.
    frames(10);
    const double x = boss().x;
    frames(60);
    EXPECT_EQ(boss().x, x);
}

TEST_F(Rivals, stand_in_their_corner_when_they_can_get_no_further_away) {
    for (const Room arena : {boss_vigilante2, boss_noise}) {
        begin_fight(arena, 1);
        boss().attack_cooldown = 1000;
        // Near the right wall with the player 200 pixels to his left, he could only back off into
        // the wall. He should show his idle sprite there, not walk on the spot.
        boss().x = room::width() - 60;
        player().x = boss().x - 200;
        frames(60);
        EXPECT_EQ(boss().sprite_index, boss().idlespr) << arena.name();
    }
}

TEST_F(Rivals, fly_away_from_a_shotgun) {
    begin_fight(boss_vigilante2, 1);
    player().character = Character::V;
    player().shotgunAnim = true;
    player().x = boss().x - 80;
    player().xscale = 1;
    tap(shoot);
    ASSERT_GE(frames_until([&] { return boss().state == State::stun; }, 60), 0);
    // The player shoots from the left, so away from him means a positive speed.
    EXPECT_GT(boss().hsp, 0);
}

TEST_F(Rivals, are_struck_by_the_shoulder_of_m) {
    begin_fight(boss_vigilante2, 1);
    player().character = Character::M;
    player().x = boss().x - 150;
    hold(right);
    hold(attack);
    const double health = boss().hp;
    EXPECT_GE(frames_until([&] { return boss().hp < health; }, 60), 0);
}

TEST_F(Rivals, are_struck_by_the_rider_too) {
    for (const Key key : {attack, slap}) {
        begin_fight(boss_vigilante2, 1);
        put_on_rat(player(), true);
        let_steer(player());
        player().x = boss().x - 250;
        const double health = boss().hp;
        hold(right);
        hold(key);
        EXPECT_GE(frames_until([&] { return boss().hp < health; }, 60), 0);
        // Keys stay held until released, and the next pass opens a new fight to try the other key
        // alone.
        release(right);
        release(key);
    }
}

TEST_F(Rivals, million_punches_leave_time_to_get_away) {
    begin_fight(boss_vigilante2, 4);
    start_attack(vigilante(), State::millionpunch);
    ASSERT_GE(frames_until([&] { return boss().state == State::millionpunch; }), 0);
    // Steps in only when the punches have begun, so the loss measured below is theirs and not that
    // of the wind-up.
    stand_before_boss();
    const double health = match().player_hp;
    frames(60);
    EXPECT_LT(match().player_hp, health);
    // Sixty frames in their midst must cost something, but less than 200.
    EXPECT_GT(match().player_hp, health - 200);
}

TEST_F(Rivals, fall_past_who_runs_out_from_under_them) {
    begin_fight(boss_vigilante2, 4);
    start_attack(vigilante(), State::groundpunchstart);
    // Keeps the player right beneath him until he drops, so that he comes down on that spot.
    const auto falls = [&] {
        player().x = double(boss().x);
        return boss().state == State::bodyslam;
    };
    ASSERT_GE(frames_until(falls), 0);
    frames(1);
    // Out of the way one frame into the fall. The boss then has to reach the floor within 15
    // frames; a hit on the player would lead to another state.
    player().x += 60;
    EXPECT_GE(frames_until([&] { return boss().state == State::freefallland; }, 15), 0) << "struck him";
}

TEST_F(Rivals, a_gun_costs_honour_from_the_next_round_on) {
    for (const int phase : {3, 4}) {
        begin_fight(boss_vigilante2, phase);
        instance_create<obj_shotgunbullet>(player().x, player().y);
        frames(2);
        EXPECT_TRUE(vigilante().honor);
        // honor holds for the running round and nexthonor for the one to come. The same bullet
        // leaves nexthonor true in phase 3 and makes it false in phase 4.
        EXPECT_EQ(vigilante().nexthonor, phase == 3);
    }
    // Still the fight of phase 4 from the last pass. Ending the round by hand makes honor take
    // over the false from nexthonor.
    boss().state = State::arenaround;
    frames(2);
    EXPECT_FALSE(vigilante().honor);
}

TEST_F(Rivals, sticks_go_off_by_the_key_of_whoever_they_are_thrown_at) {
    begin_fight(boss_vigilante2, 1);
    // Waits for a stick that he throws himself, since the test is about whom it was thrown at.
    ASSERT_GE(frames_until([] { return instance_exists<obj_dynamite>(); }, 2000), 0);
    tap(shoot);
    EXPECT_FALSE(instance_exists<obj_dynamite>());
    EXPECT_TRUE(instance_exists<obj_dynamiteexplosion_boss>());
}

TEST_F(Rivals, throw_a_runner_back_who_meets_a_shot) {
    begin_fight(boss_vigilante2, 1);
    // Starts 15 pixels to the right and flies left, so after one frame it has passed the player.
    // He must still face right, where it came from.
    instance_create<obj_revolvershot>(player().x + 15, player().y).image_xscale = -1;
    frames(1);
    ASSERT_EQ(state(), State::hit);
    EXPECT_EQ(player().xscale, 1) << "though it is behind him by now";
}

TEST_F(Rivals, leave_nothing_flying_through_the_picture_of_the_last_blow) {
    begin_fight(boss_vigilante2, 1);
    instance_create<obj_dynamite>(player().x + 200, 100);
    // Takes exactly the health he has left, so this is the last blow.
    boss().boss_hurt(boss().hp, player());
    frames(2);
    ASSERT_TRUE(boss().beaten);
    EXPECT_FALSE(instance_exists<obj_dynamite>());
    // Passes when there is no flash at all. One that is left must lie near the middle of the
    // room's height, where the last picture is shown.
    with<obj_parryeffect>([](const obj_parryeffect& flash) {
        EXPECT_LT(std::abs(flash.y - room::height() / 2.0), 50) << "that of the blow before";
    });
}

TEST_F(Rivals, whoever_shoots_first_wins_the_duel) {
    call_for_duel();
    // A press before the signal fires nothing and doesn't lose the duel either: the shot after the
    // signal still wins.
    tap(slap);
    frames(2);
    EXPECT_FALSE(instance_exists<obj_shotgunbullet>()) << "too early";
    ASSERT_TRUE(signal_comes());
    tap(shoot);
    ASSERT_GE(frames_until([&] { return boss().beaten; }, 60), 0);
    // Shooting in the duel is no breach of honour, unlike a shot in the round.
    EXPECT_TRUE(vigilante().nexthonor);
    EXPECT_GE(frames_until([] { return room::current() == hub_zavududarena; }), 0);
}

TEST_F(Rivals, a_duel_that_ends_on_time_leaves_no_signal_before_the_last_blow) {
    call_for_duel();
    ASSERT_TRUE(signal_comes());
    boss().boss_destroy(player());
    EXPECT_FALSE(vigilante().duelinst);
}

TEST_F(Rivals, whoever_only_holds_jump_is_shot_and_gets_another_chance) {
    call_for_duel();
    const double health = match().player_hp;
    // Held down from before the signal, so there is no new press when it comes. That counts as not
    // shooting and costs 150.
    hold(jump);
    ASSERT_TRUE(signal_comes());
    ASSERT_GE(frames_until_state(State::hit, 90), 0);
    EXPECT_EQ(match().player_hp, health - 150);
    release(jump);
    // duel_buffer above 0 means a new countdown is running, not the rest of the old one.
    ASSERT_GE(frames_until([&] { return state() == State::superattack && vigilante().duel_buffer > 0; }), 0);
    // Enough to survive the shot, which beat him at 290 in the test above. Here it leaves 350, and
    // he calls for the duel again.
    boss().hp = 700;
    ASSERT_TRUE(signal_comes());
    tap(jump);
    ASSERT_GE(frames_until([&] { return boss().state == State::hit; }, 60), 0);
    EXPECT_EQ(boss().hp, 350);
    ASSERT_GE(frames_until([&] { return boss().state == State::superattack; }), 0) << "once more";
}

TEST_F(Rivals, who_is_struck_on_the_way_to_his_mark_still_gets_there) {
    begin_fight(boss_vigilante2, 6);
    boss().hp = 290;
    // superattackstart is the way to the mark and superattack the duel itself. The explosion
    // interrupts the first, and the second must still follow.
    ASSERT_GE(frames_until_state(State::superattackstart), 0);
    instance_create<obj_dynamiteexplosion_boss>(player().x, player().y);
    ASSERT_GE(frames_until_state(State::hit, 3), 0);
    EXPECT_GE(frames_until([&] { return boss().state == State::superattack; }), 0);
}

TEST_F(Rivals, a_partner_watches_the_duel_and_goes_home_too) {
    begin_fight(boss_vigilante2, 6);
    global.coop = true;
    auto& partner = *first<obj_player2>();
    // Coop is switched on after the room was entered, so the partner is put into play and beside
    // the player by hand.
    partner.state = State::normal;
    partner.x = double(player().x);
    partner.y = double(player().y);
    boss().hp = 290;
    ASSERT_GE(frames_until([&] { return boss().state == State::superattack; }), 0);
    partner.state = State::normal;  // a stray shot has struck him
    frames(2);
    EXPECT_EQ(partner.state, State::superattackstart);
    ASSERT_TRUE(signal_comes());
    tap(shoot);
    ASSERT_GE(frames_until([] { return room::current() == hub_zavududarena; }), 0);
    frames(60);
    EXPECT_EQ(state(), State::normal);
    EXPECT_EQ(partner.state, State::normal);
    // Both must be free to move again and stand apart, not on top of each other.
    EXPECT_GE(std::abs(partner.x - player().x), 40) << "side by side";
}

TEST_F(Rivals, whoever_rides_along_leaves_the_duel_to_his_partner) {
    begin_fight(boss_vigilante2, 6);
    global.coop = true;
    auto& partner = *first<obj_player2>();
    partner.state = State::normal;
    // Whoever this names fights the duel, and the other one watches in superattackstart.
    boss().lastplayerid = partner;
    boss().hp = 290;
    ASSERT_GE(frames_until([&] { return partner.state == State::superattack; }), 0);
    EXPECT_EQ(state(), State::superattackstart);
    // Once the partner is no longer able to duel, the watching player has to take his place.
    partner.state = State::gotoplayer;
    EXPECT_GE(frames_until_state(State::superattack), 0);
}

TEST_F(Rivals, za_vudud_is_cornered_between_two_players) {
    begin_fight(boss_zavudud, 1);
    global.coop = true;
    auto& partner = *first<obj_player2>();
    partner.state = State::normal;
    partner.y = double(player().y);
    player().x = 260;
    partner.x = 700;
    // 220 pixels from the one and 240 less 20 from the other, so neither side is the better one to
    // flee to. He must leave normal and do something.
    boss().x = 480;
    EXPECT_GE(frames_until([&] { return boss().state != State::normal; }), 0) << "he ran to and fro";
}

TEST_F(Rivals, no_duel_begins_between_two_rounds) {
    begin_fight(boss_vigilante2, 5);
    match().round_count = 5;
    // Longer than the 2800 frames waited, so neither kind of attack gets in the way and the clock
    // ends the round.
    boss().attack_cooldown = vigilante().normalattack_cooldown = 9999;
    ASSERT_GE(frames_until([&] { return boss().phase == 6; }, 2800), 0);
    frames(2);
    EXPECT_FALSE(vigilante().duels);
}

TEST_F(Rivals, a_duel_begins_when_time_is_short) {
    begin_fight(boss_vigilante2, 6);
    EXPECT_GE(frames_until(
                  [&] {
                      // Refilled on each frame so that the player can't lose before time runs
                      // short. The boss's health isn't lowered here, and the lower bound of 1000
                      // rules out a duel right at the start.
                      match().player_hp = match().player_hpmax;
                      return state() == State::superattack;
                  },
                  2700),
              1000);
}

}  // namespace

/*
 * Sends the player through portals between a level and a secret room and checks what is counted,
 * remembered, heard and drawn on the way. enter_level registers the secret room and enters a hall
 * with the things under test, step_into puts the player on a portal, and gets_to waits for the
 * room to change. Portals belong to their room and are looked up again after each change, while
 * the count of secrets and touched triggers outlast it. The later tests turn to rules that open
 * portals, groups to be touched, hidden things and covers over tiles.
 */
#include "game/progression/secrets.h"

#include <cmath>

#include "game/combat/sounds.h"
#include "game/common/global.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/blocks.h"
#include "game/player/followers.h"
#include "game/player/player_sounds.h"
#include "game/player/reset.h"
#include "game/presentation/music.h"
#include "game/progression/hidden.h"
#include "game/progression/pickups.h"
#include "game/progression/secret_portals.h"
#include "game/transformations/rider.h"
#include "runtime/input.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

constexpr int right_of_2 = 'D';
constexpr Room secret_room("test_secret"), level_room("test_room");

struct Secrets : Play {
    // The secret room must be known before a portal can lead there. It has an arrival portal at x
    // 200, the way back at 900, a door A, and two prizes worth 10 and 100 between them.
    void enter_level(const std::string& things) {
        room::add(read_room("room test_secret\nmap\n" +
                            hall(40, 9,
                                 "obj_secretportalstart 200,200\nobj_secretportal 900,260 secret=1\n"
                                 "A obj_doorA\nobj_collect 400,290\nobj_bigcollect 500,250")));
        enter(hall(40, 9, "obj_secretmanager 0,0\n" + things));
    }
    // Stays in the way of whoever is put there
    void step_into(const Instance& portal) {
        player().x = double(portal.x);
        player().y = double(portal.y);
        frames(1);
    }
    bool gets_to(Room room) {
        return frames_until([&] { return room::current() == room; }, 200) != -1;
    }
};

TEST_F(Secrets, a_portal_leads_to_a_secret_and_back_and_counts_once) {
    enter_level("obj_secretportal 700,260 targetRoom=test_secret depth=-6");
    instance_create<obj_chickenfollow>(100, 100);
    step_into(*first<obj_secretportal>());
    frames(25);
    EXPECT_EQ(player().scale_xs, 0) << "it is swallowed";
    ASSERT_TRUE(gets_to(secret_room));
    EXPECT_TRUE(first<obj_ghostcollectibles>());
    // Entering counts nothing. The secret is counted on the way back.
    EXPECT_EQ(global.secretfound, 0);
    ASSERT_NE(frames_until([&] { return player().scale_xs == 1 && player().grounded; }), -1);
    EXPECT_TRUE(player().visible);

    // Visits the places of the two prizes in turn, which makes 10 + 100 = 110 and two entries in
    // the list of ghosts.
    player().x = 400;
    frames(10);
    player().x = 500;
    frames(2);
    EXPECT_EQ(global.collect, 110);
    EXPECT_EQ(first<obj_ghostcollectibles>()->collectiblelist.size(), 2u);

    step_into(*first<obj_secretportal>());
    ASSERT_TRUE(gets_to(level_room));
    EXPECT_EQ(global.secretfound, 1);
    // He comes out where he went in, at the x of the level's portal.
    EXPECT_EQ(player().x, 700);
    EXPECT_FALSE(first<obj_secretportal>()) << "the way out stands in its place";
    EXPECT_EQ(first<obj_secretportalstart>()->depth, -6) << "also before a wall that hides others";
    ASSERT_NE(frames_until([&] { return !first<obj_secretportalstart>(); }), -1);

    // The portal is there again after the restart, but standing on it for 100 frames must neither
    // change the room nor the count.
    room::restart();
    frames(60);
    EXPECT_EQ(global.secretfound, 1);
    step_into(*first<obj_secretportal>());
    frames(100);
    EXPECT_EQ(room::current(), level_room) << "it stays shut";
}

TEST_F(Secrets, nobody_is_heard_inside_a_portal) {
    enter_level("obj_secretportal 700,260 targetRoom=test_secret");
    step_into(*first<obj_secretportal>());
    ASSERT_TRUE(gets_to(secret_room));
    frames(10);
    ASSERT_FALSE(player().visible);
    // All three keys are tapped while he is still hidden, which the checks of visible before and
    // after make sure of.
    for (const Key key : {taunt, slap, shoot}) {
        tap(key);
        frames(2);
    }
    ASSERT_FALSE(player().visible);
    for (const Sound sound : {sfx_taunt, sfx_punch, sfx_suplexdash}) EXPECT_FALSE(audio::playing(sound));
    EXPECT_FALSE(first<obj_taunteffect>());
}

TEST_F(Secrets, nor_is_a_rider_who_holds_his_keys) {
    for (const Key key : {slap, jump}) {
        SCOPED_TRACE(int(key));
        enter_level("obj_secretportal 700,260 targetRoom=test_secret");
        put_on_rat(player(), true);
        step_into(*first<obj_secretportal>());
        ASSERT_TRUE(gets_to(secret_room));
        frames(5);
        // The key goes down while he is hidden and stays down until he has his full size, so it
        // must have no effect in any frame between.
        hold(key);
        while (player().scale_xs < 1) {
            frames(1);
            ASSERT_EQ(player().movespeed, 0);
            ASSERT_FALSE(audio::playing(sfx_suplexdash) || audio::playing(sfx_jump)) << player().scale_xs;
        }
        release(key);
    }
}

TEST_F(Secrets, a_portal_swallows_both_who_come_at_once) {
    enter_level("obj_secretportal 700,260 targetRoom=test_secret");
    global.coop = true;
    // Placed on the portal by hand before the next frame, so that both touch it in the same one.
    auto& partner = *first<obj_player2>();
    partner.state = actor_state::normal;
    partner.x = 700;
    partner.y = 260;
    step_into(*first<obj_secretportal>());
    frames(25);
    EXPECT_EQ(player().scale_xs, 0);
    EXPECT_EQ(partner.scale_xs, 0);
    ASSERT_TRUE(gets_to(secret_room));
    ASSERT_NE(frames_until([&] { return player().scale_xs == 1; }), -1);
    EXPECT_GT(std::abs(partner.x - player().x), 30) << "nobody would see him";
    input::press_key(right_of_2);
    // Here -1 is the good answer: in 60 frames of the partner walking right, the player was never
    // stunned.
    EXPECT_EQ(frames_until([&] { return state() == actor_state::stunned; }, 60), -1) << "squished";
    input::release_key(right_of_2);
}

TEST_F(Secrets, a_portal_takes_nobody_along_who_is_carried) {
    enter_level("obj_secretportal 700,260 targetRoom=test_secret\nobj_cheeseslime 200,290");
    // Walks and grabs the slime on the way, so that he holds it when he is put on the portal.
    hold(right);
    tap(slap);
    ASSERT_NE(frames_until_state(actor_state::grab, 30), -1);
    release(right);
    step_into(*first<obj_secretportal>());
    frames(25);
    // y grows downwards, so a greater y means that the slime has dropped below the portal.
    EXPECT_GT(first<obj_baddie>()->y, first<obj_secretportal>()->y)
        << "it would hover over the closed portal";
}

TEST_F(Secrets, a_portal_swallows_a_rider_with_his_aura) {
    enter_level("obj_secretportal 1100,245 targetRoom=test_secret");
    put_on_rat(player(), true);
    player().state = actor_state::ratmount;
    // He dashes into the portal from afar instead of being put there, because the aura belongs to
    // a running dash.
    hold(right);
    hold(attack);
    ASSERT_NE(frames_until([&] { return player().scale_xs == 0; }), -1);
    ASSERT_TRUE(first<obj_chargeeffect>()) << "he still holds the dash";
    EXPECT_FALSE(first<obj_chargeeffect>()->visible) << "it would hang in the air without him";
}

TEST_F(Secrets, the_great_prize_leads_out_too) {
    enter_level("obj_secretportal 700,260 targetRoom=test_secret");
    step_into(*first<obj_secretportal>());
    ASSERT_TRUE(gets_to(secret_room));
    ASSERT_NE(frames_until([&] { return player().scale_xs == 1 && player().grounded; }), -1);
    // The prize pays its 1000 and ends the visit without the way back, and the secret is counted
    // as usual.
    instance_create<obj_giantcollect>(player().x, player().y);
    ASSERT_TRUE(gets_to(level_room));
    EXPECT_EQ(global.secretfound, 1);
    EXPECT_EQ(global.collect, 1000);
}

TEST_F(Secrets, whoever_was_arrested_in_a_secret_room_gets_out_of_it) {
    enter_level("obj_secretportal 700,260 targetRoom=test_secret");
    step_into(*first<obj_secretportal>());
    ASSERT_TRUE(gets_to(secret_room));
    frames(120);
    // The last room is now the secret room itself. A portal that simply led to the last room would
    // keep him there.
    player().journey.lastroom = secret_room;  // as the police car leaves it
    room::restart();
    frames(120);
    step_into(*first<obj_secretportal>());
    EXPECT_TRUE(gets_to(level_room));
    EXPECT_EQ(global.secretfound, 1);
}

TEST_F(Secrets, whoever_left_by_a_door_may_go_back_and_earn_it) {
    enter_level("obj_secretportal 700,260 targetRoom=test_secret");
    // Used across room changes, so unlike the portals it has to outlive its room.
    const auto& music = instance_create<obj_music>(0, 0);
    step_into(*first<obj_secretportal>());
    ASSERT_TRUE(gets_to(secret_room));
    EXPECT_TRUE(music.secret);
    // Back in the level without the portal, the secret is not counted, the music returns to
    // normal, and the portal must still let him in.
    player().journey.targetDoor = "A";  // as doors leave it
    room::go_to(level_room);
    frames(60);
    EXPECT_FALSE(music.secret);
    EXPECT_EQ(global.secretfound, 0);
    step_into(*first<obj_secretportal>());
    EXPECT_TRUE(gets_to(secret_room));
}

TEST_F(Secrets, whom_a_partner_takes_away_from_the_portal_hears_no_secret) {
    enter_level("obj_secretportal 700,260 targetRoom=test_secret");
    const auto& music = instance_create<obj_music>(0, 0);
    step_into(*first<obj_secretportal>());
    // Five frames are too few for the journey, so the restart comes while he is being swallowed.
    frames(5);
    room::restart();  // the partner has found a way out
    frames(3);
    EXPECT_FALSE(music.secret);
}

TEST_F(Secrets, whoever_began_in_a_secret_room_gets_out_of_its_portal) {
    enter_level("");
    // Without a last room the way back has nowhere to lead. He is expected at the arrival portal
    // of the same room instead, which is at 200 and so below 300, while the way back is at 900.
    player().journey.lastroom = {};
    player().journey.targetRoom = secret_room;
    room::go_to(secret_room);
    frames(120);
    step_into(*first<obj_secretportal>());
    ASSERT_GE(frames_until([&] { return player().x < 300; }, 200), 0);
    EXPECT_GE(frames_until([&] { return player().visible && player().scale_xs == 1 && player().grounded; }),
              0);
}

TEST_F(Secrets, rules_open_portals_until_the_run_is_reset) {
    enter_level(
        "obj_secretportal 700,260 trigger=1 active=0\nobj_secrettrigger 300,260 trigger=1 counts=1\n"
        "obj_secretblock 700,260");
    auto& portal = *first<obj_secretportal>();
    secret_close_portalID(portal);
    // The first call answers true and uses the answer up. Only scr_playerreset makes it true
    // again, as the end of the test shows.
    ASSERT_TRUE(first_room_of_run());
    EXPECT_FALSE(first_room_of_run()) << "another room of the level has the same rules";
    // Ties trigger 1 to portal 1. Touching the trigger fulfils the rule, but the portal opens only
    // when no block covers it any more.
    secret_add([](obj_secretmanager&) {
        if (secret_check_trigger(1)) secret_open_portal(1);
    });
    frames(5);
    EXPECT_FALSE(portal.active);
    player().x = 300;
    frames(2);
    EXPECT_TRUE(secret_check_trigger(1));
    EXPECT_EQ(first<obj_secretmanager>()->touchedtriggers, 1);
    EXPECT_FALSE(portal.active) << "a block still covers it";
    instance_destroy_quietly(*first<obj_secretblock>());
    frames(2);
    EXPECT_TRUE(portal.active);
    // The portal is active at once, but needs some frames to reach its idle picture.
    EXPECT_NE(frames_until([&] { return portal.sprite_index == spr_secretportal_idle; }), -1);

    room::restart();
    frames(2);
    EXPECT_TRUE(secret_check_trigger(1)) << "what was triggered stays so";
    scr_playerreset();
    EXPECT_TRUE(first_room_of_run());
}

TEST_F(Secrets, everything_of_a_group_must_be_touched) {
    enter_level(
        "obj_touchall 300,260 trigger=0\nobj_touchall 500,260 trigger=0\nobj_touchall 700,260 trigger=1");
    EXPECT_FALSE(secret_check_touchall()) << "nothing is asked for";
    // Asks for two touched objects of group 0 and one of group 1.
    secret_add_touchall_requirement(0, 2);
    secret_add_touchall_requirement(1, 1);
    // Being at 300 twice counts once, so group 0 has one of its two while group 1 is complete.
    // Only the visit to 500 fulfils both.
    for (const double place : {300, 300, 700}) {
        player().x = place;
        frames(1);
    }
    EXPECT_FALSE(secret_check_touchall());
    player().x = 500;
    frames(1);
    EXPECT_TRUE(secret_check_touchall());
}

TEST_F(Secrets, hidden_things_sleep_until_they_are_found) {
    // Scaled by 3, the hidden object covers both prizes. They sleep, and first does not find them,
    // until the trigger with the same number is touched.
    enter_level(
        "obj_bigcollect 700,250\nobj_escapecollect 740,250\nobj_hiddenobject 690,240 scale 3,3 trigger=2\n"
        "obj_hiddenobjecttrigger 300,260 trigger=2");
    EXPECT_FALSE(first<obj_bigcollect>());
    player().x = 300;
    frames(1);
    ASSERT_TRUE(first<obj_bigcollect>());
    EXPECT_LT(first<obj_bigcollect>()->image_alpha, 0.1);
    // Found things fade in from almost nothing and are opaque within 45 frames.
    frames(45);
    EXPECT_EQ(first<obj_bigcollect>()->image_alpha, 1);
    EXPECT_LT(first<obj_escapecollect>()->image_alpha, 1) << "nobody can take it before the escape";
    room::restart();
    frames(1);
    EXPECT_TRUE(first<obj_bigcollect>());
}

TEST_F(Secrets, a_cover_takes_its_tiles_out_of_the_layer) {
    // The tiles are 32 pixels wide, so a cover at 32,0 with scale 2,1 lies over the second and
    // third of the top row. The 3 and 4 there become -1, the mark of an empty cell, while the 5
    // beside them and the whole lower row stay.
    room::add(
        read_room("room test_covered\nsize 960x540\ntiles Tiles_Secret1 depth=-5 set=spr_tiles\n"
                  ". 3 4 5\n. 3 4 5\nend\nthings\nobj_secrettile 32,0 scale 2,1\n"
                  "obj_secrettile 500,300\n"));
    enter(hall(10, 9));
    room::go_to(Room("test_covered"));
    frames(1);
    EXPECT_EQ(room::layer("Tiles_Secret1")->tiles, (std::vector{-1, -1, -1, 5, -1, 3, 4, 5}));
    EXPECT_EQ(instance_number<obj_secrettile>(), 1) << "one that covers nothing goes";
}

}  // namespace

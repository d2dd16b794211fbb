/*
 * Plays scenes with two players and checks that neither stays held, hidden, stuck in a wall or
 * left behind after what the other one does. Tests set places and states directly or press keys,
 * then run frames until something happens, often with a limit so that a hang fails the test.
 * Player 2 can ride along with player 1: he is then invisible himself, and obj_coopplayerfollow is
 * seen in his place. The last test presses keys at random for both and watches for the same
 * troubles over 20,000 frames.
 */
#include "game/player/coop.h"

#include "game/combat/attacks.h"
#include "game/common/global.h"
#include "game/common/utilities.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/dash_pads.h"
#include "game/player/character.h"
#include "game/player/minor_objects.h"
#include "game/player/moves.h"
#include "game/player/player_collision.h"
#include "game/player/reset.h"
#include "game/progression/exit_gate.h"
#include "game/progression/hallways.h"
#include "game/progression/pickups.h"
#include "game/progression/taxi.h"
#include "game/transformations/forms.h"
#include "runtime/input.h"
#include "runtime/random.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

constexpr int start_of_2 = 'P', jump_of_2 = 'L', up_of_2 = 'W';

// Coop is switched on only when the room is already there, so player 2 is placed by hand, 40
// pixels to the right of player 1, and put into the normal state. The three frames let both
// settle. Tests that enter a room of their own place him again where it matters.
struct Coop : Play {
    Coop() {
        enter(hall(60, 6));
        global.coop = true;
        second().x = player().x + 40;
        second().y = player().y;
        second().state = actor_state::normal;
        frames(3);
    }
    obj_player2& second() { return *first<obj_player2>(); }
    void tap_key(int key) {
        input::press_key(key);
        frames(1);
        input::release_key(key);
    }
    // Sends the two at each other from 200 pixels apart. At 8 pixels a frame each, the gap shrinks
    // by 16 a frame, so they meet after about 12 frames, well within the 30 allowed.
    void roll_into_ball() {  // player 1 leads it
        second().x = player().x + 200;
        second().xscale = -1;
        for (obj_player* each : {static_cast<obj_player*>(&player()), static_cast<obj_player*>(&second())}) {
            each->state = actor_state::grabdash;
            each->sprite_index = each->spr_suplexdash;
            each->movespeed = 8;
            // Runs inside the loop, so player 1 is already dashing for a frame when player 2
            // begins, and the order of the two is fixed.
            frames(1);
        }
        // frames_until gives the number of frames it took, or a negative number when the limit
        // runs out, so 0 or more means that it came in time.
        ASSERT_GE(frames_until([&] { return player().fightball && second().fightball; }, 30), 0);
    }
};

TEST_F(Coop, whoever_fell_out_comes_back_beside_his_partner) {
    // Far below the room he is caught in the state actor, and he must be back to normal within 120
    // frames.
    player().y = room::height() + 1000;
    ASSERT_GE(frames_until([&] { return state() == actor_state::actor; }, 10), 0);
    ASSERT_GE(frames_until([&] { return state() == actor_state::normal; }, 120), 0);
    EXPECT_EQ(second().x, player().x - 40) << "on one spot the first one hides the second";

    // The hallway lies where the partner would usually be put, to the left, so he has to go to the
    // right instead.
    instance_create<obj_hallway>(player().x - 60, player().y - 32);
    second().x = double(player().x);
    make_room_for_partner(second());
    EXPECT_EQ(second().x, player().x + 40) << "a way out would take both away";
}

TEST_F(Coop, player_2_flies_to_the_leader_and_rides_along) {
    player().x += 500;
    tap_key(start_of_2);
    EXPECT_EQ(second().state, actor_state::gotoplayer);
    // The lower limit of 20 frames shows that he really flies the distance and isn't simply set
    // down beside the leader.
    ASSERT_GE(frames_until([] { return instance_exists<obj_coopplayerfollow>(); }, 60), 20);

    hold(right);
    frames(60);
    // While he rides, his hidden self stays on the leader and only the follower trails behind.
    // That is why the two places are checked apart.
    EXPECT_FALSE(second().visible);
    EXPECT_NEAR(second().x, player().x, 10);
    const auto* shown = first<obj_coopplayerfollow>();
    EXPECT_LT(shown->x, player().x - 25);
    EXPECT_EQ(shown->sprite_index, second().spr_move) << "in its own looks";

    tap_key(jump_of_2);
    frames(1);
    EXPECT_TRUE(second().visible);
    EXPECT_FALSE(instance_exists<obj_coopplayerfollow>());
    EXPECT_GE(frames_until([&] { return second().vsp < 0; }, 5), 0);
    // He must come off at the follower's place. If he came off at his hidden self he would
    // suddenly appear on top of the leader.
    EXPECT_LE(second().x, player().x - 40) << "where he is seen";
}

TEST_F(Coop, nobody_stays_in_a_menu_or_a_pose_that_the_partner_leaves_behind) {
    enter(hall(60, 6, "obj_optiondoor 320,128\nobj_treasure 900,178"));
    player().x = 352;
    tap(up);
    frames(3);
    ASSERT_EQ(state(), actor_state::actor);
    // The restart comes while player 1 is still in the menu's state. Unless that state ends with
    // the room, he stands in the new one with no menu to leave.
    room::restart();  // the other one has found a way out
    frames(3);
    EXPECT_EQ(state(), actor_state::normal);

    player().x = 900;
    frames(3);
    ASSERT_EQ(state(), actor_state::gottreasure);
    room::restart();
    frames(3);
    EXPECT_EQ(state(), actor_state::normal);
    EXPECT_EQ(global.collect, 3000) << "it was found all the same";
}

TEST_F(Coop, nobody_runs_about_behind_a_menu_that_the_partner_has_opened) {
    enter(hall(60, 6, "obj_optiondoor 320,128"));
    global.coop = true;
    // This time player 2 is at the door and opens it with his own up key, while player 1 stands
    // free in the hall.
    second().x = 352;
    second().y = player().y;
    second().state = actor_state::normal;
    frames(3);
    tap_key(up_of_2);
    ASSERT_EQ(second().state, actor_state::actor);
    const double x = player().x;
    // Twenty frames with a direction held must not move player 1 at all, so the places are
    // compared exactly.
    hold(right);
    frames(20);
    EXPECT_EQ(player().x, x);
}

TEST_F(Coop, the_flag_over_the_leader_comes_once_a_run) {
    // A restart counts as coming into the next room. Ten frames later the flag must both exist and
    // be visible, since a hidden one would tell nobody anything.
    const auto is_shown_in_next_room = [&] {
        room::restart();
        frames(10);
        const auto* flag = first<obj_coopflag>();
        return flag && flag->visible;
    };
    EXPECT_TRUE(is_shown_in_next_room());
    frames(200);
    EXPECT_FALSE(is_shown_in_next_room());
    // Begins a new run, after which the flag is due once more.
    scr_playerreset();
    EXPECT_TRUE(is_shown_in_next_room());
}

TEST_F(Coop, whoever_is_stood_on_with_force_is_squished_but_for_ghosts) {
    using enum actor_state;
    // The ghost comes first because that round leaves player 1 as he was. The second round ends
    // with him stunned, and the sprite checked after the loop belongs to it.
    for (actor_state state : {ghost, normal}) {
        player().state = state;
        second().x = player().x;
        second().y = player().y - 50;
        // Player 2 has to be in the air above him, or the body slam would be over before it meets
        // anybody.
        second().grounded = false;
        second().state = bodyslam;
        frames(1);
        EXPECT_EQ(player().state, state == ghost ? ghost : stunned);
    }
    EXPECT_EQ(player().sprite_index, player().spr_squished);
}

// What one does to the other, who always comes free again
TEST_F(Coop, one_carries_throws_and_drives_the_other_into_the_ground) {
    using enum actor_state;
    // Starts player 1's dash by hand and waits until he holds player 2. This works only if player
    // 2 is close enough and no longer protected by an earlier blow, so later calls first wait 130
    // frames and put him 40 pixels away.
    const auto seize = [&] {
        player().state = grabdash;
        player().sprite_index = player().spr_suplexdash;
        player().movespeed = 8;
        ASSERT_GE(frames_until([&] { return second().state == grabbed; }, 30), 0);
        ASSERT_EQ(player().state, grab);
    };
    // Being visible is asked for as well as the normal state, because someone who is free but
    // unseen is still lost to his player. It answers with a bool, since an ASSERT can't stand in a
    // function that returns a value.
    const auto comes_free = [&] {
        return frames_until([&] { return second().state == normal && second().visible; }, 200) >= 0;
    };
    seize();
    frames(30);
    // Whoever is carried hangs 40 pixels above the one who holds him.
    EXPECT_EQ(second().y, player().y - 40);

    tap(Key::slap);
    frames_until([&] { return second().state == hurt; }, 60);
    // Noted when the throw lands him in the state hurt, so the 60 pixels below measure the flight
    // and not the carrying.
    const double thrown_from = second().x;
    EXPECT_TRUE(comes_free());
    EXPECT_GT(second().x, thrown_from + 60) << "he flies on the way the thrower looks";

    frames(130);
    second().x = player().x + 40;
    player().israrivid = false;  // the noise holds him overhead
    seize();
    frames(30);
    // Lifted off the floor and marked as in the air, so that down turns the hold into a
    // piledriver.
    player().y -= 100;
    player().grounded = false;
    hold(down);
    frames(2);
    release(down);
    ASSERT_EQ(player().state, piledriver);
    frames_until([&] { return player().sprite_index == player().spr_piledriverland; }, 120);
    frames(2);
    EXPECT_EQ(second().y, player().y) << "they land together";
    ASSERT_GE(frames_until([&] { return second().state == hurt; }, 120), 0);
    EXPECT_LT(player().vsp, -7) << "and bounces off him";
    frames(5);
    EXPECT_LT(player().vsp, -4) << "however soon he let go of jump";
    EXPECT_TRUE(second().flash);
    EXPECT_TRUE(comes_free());

    frames(130);
    second().x = player().x + 40;
    seize();
    frames(30);
    // Start sends player 2 off to the leader, even out of the leader's own hands. Player 1 must
    // then stop holding, or he would go on carrying nobody.
    tap_key(start_of_2);
    frames(2);
    EXPECT_EQ(state(), normal) << "his hands are empty";
}

// The flight breaks blocks. It must end there, or whoever was punched once breaks them with every later hurt.
TEST_F(Coop, whoever_is_punched_breaks_blocks_only_in_that_flight) {
    using enum actor_state;
    player().x = second().x - 20;
    hold(up);
    tap(Key::slap);
    release(up);
    // The order matters: first the flight has to begin, then it has to be over. Only after both
    // can the next hurt show whether anything of the punch is left.
    for (const actor_state next : {hurt, normal})
        ASSERT_GE(frames_until([&] { return second().state == next; }, 200), 0);
    frames(130);  // he is protected for a while
    second().xscale = -1;
    // The block stands 52 pixels to the left of player 2, and ten frames of an ordinary hurt must
    // leave it whole.
    instance_create<obj_destructibles>(second().x - 52, second().y);
    scr_hurtplayer(second());
    ASSERT_EQ(second().state, hurt);
    frames(10);
    EXPECT_TRUE(instance_exists<obj_destructibles>());
}

TEST_F(Coop, the_leaders_taste_leaves_alone_what_a_room_has_dressed_up) {
    const Sprite bacon("spr_baconcollect");
    enter(hall(20, 6, "obj_collect 320,100 sprite_index=spr_baconcollect"));
    EXPECT_EQ(first<obj_collect>()->sprite_index, bacon);
}

TEST_F(Coop, the_boom_box_plays_for_whoever_dances) {
    // Only player 2 dances, by holding his up key, so the box can't come from anything that player
    // 1 does.
    input::press_key(up_of_2);
    frames(60);
    EXPECT_TRUE(instance_exists<obj_beatbox>());
}

TEST_F(Coop, two_dashes_roll_on_as_a_ball_until_a_wall_parts_them) {
    using enum actor_state;
    roll_into_ball();
    auto& pad = instance_create<obj_dashpad>(player().x + 100, player().y + 14);
    // Points the way the ball rolls, so the pad speeds it up from 8 to at least 14 instead of
    // turning it.
    pad.image_xscale = player().xscale;
    instance_create(player().x + 400, player().y, find_kind("obj_hamkuff"));  // can't hold what can't turn
    ASSERT_GE(frames_until([&] { return player().movespeed >= 14; }, 60), 0);
    frames(2);
    EXPECT_TRUE(player().fightball && second().fightball) << "over a dash pad";
    EXPECT_EQ(player().sprite_index, player().spr_fightball);
    frames(40);
    EXPECT_TRUE(player().fightball);
    EXPECT_NEAR(player().x, second().x, 16);

    // The same pad is set down 60 pixels ahead and now points against them. The ball turns round
    // on it and rolls back to the left wall, which is why the end is expected at less than 200.
    pad.x = player().x + 60;
    pad.image_xscale = -player().xscale;
    EXPECT_GE(frames_until([&] { return player().state == bump && second().state == bump; }, 400), 0);
    EXPECT_LT(player().x, 200) << "the pad has turned them round";
    EXPECT_EQ(second().hsp, player().hsp) << "both bounce off the wall";
    EXPECT_GE(frames_until([&] { return player().state == normal && second().state == normal; }, 100), 0);
}

TEST_F(Coop, a_ball_rolls_also_out_of_an_uppercut_on_the_spot) {
    using enum actor_state;
    second().x = player().x + 80;
    second().xscale = -1;
    hold(up);
    tap(Key::slap);
    release(up);
    ASSERT_GE(frames_until([&] { return player().vsp > 4; }, 60), 0);
    // Player 2 starts only when player 1 is already falling faster than 4, so that he meets him
    // late in the uppercut.
    tap_key('K');
    ASSERT_GE(frames_until([&] { return player().fightball; }, 60), 0);
    EXPECT_GE(frames_until([&] { return state() == bump && second().state == bump; }, 300), 0) << "at a wall";
}

TEST_F(Coop, a_ball_ends_when_one_is_struck_out_of_it) {
    roll_into_ball();
    // Only player 2's state is changed. Player 1 has to notice by himself that the other half of
    // the ball is gone, stop looking like one and move away from their common place.
    second().state = actor_state::hit;
    frames(30);
    EXPECT_FALSE(player().fightball);
    EXPECT_GT(std::abs(player().x - second().x), 50) << "goes his own way";
    EXPECT_NE(player().sprite_index, player().spr_fightball);
}

TEST_F(Coop, a_sausage_waits_for_whoever_is_taken_off_it) {
    using enum actor_state;
    // A grab and a body slam both take player 1 off the sausage, and each must leave exactly one
    // mount behind.
    for (const actor_state blow : {grabdash, bodyslam}) {
        SCOPED_TRACE(int(blow));
        player().state = rideweenie;
        second().x = double(player().x);
        second().y = player().y - 60;
        second().vsp = 12;
        second().state = blow;
        EXPECT_GE(frames_until([&] { return player().state != rideweenie; }, 20), 0);
        EXPECT_EQ(instance_number<obj_weeniemount>(), 1);
        // Clears the mount away, or the next round would count two and somebody might ride off on
        // it.
        with<obj_weeniemount>(instance_destroy);
        ASSERT_GE(frames_until([&] { return player().state == normal && second().state == normal; }, 400), 0);
        frames(200);  // until nothing protects them any more
    }
    second().state = rideweenie;
    // Leaving the sausage to fly to the partner must leave a mount behind just as a blow does.
    go_to_partner(second());
    EXPECT_EQ(instance_number<obj_weeniemount>(), 1);
}

TEST_F(Coop, whoever_is_carried_gets_free_with_a_jump_or_in_the_end) {
    using enum actor_state;
    // Both rounds first see that he is still held after 60 frames. With the jump key he is then
    // free within 80 frames, without it he is let go within 300.
    for (const bool jumps : {true, false}) {
        second().x = player().x + 40;
        second().y = player().y;
        player().state = grabdash;
        player().sprite_index = player().spr_suplexdash;
        player().movespeed = 8;
        ASSERT_GE(frames_until([&] { return second().state == grabbed; }, 30), 0);
        frames(60);
        ASSERT_EQ(second().state, grabbed);
        if (jumps) tap_key(jump_of_2);
        EXPECT_GE(frames_until([&] { return second().state == normal; }, jumps ? 80 : 300), 0);
        frames(1);
        // One frame after coming free, the pressed jump has carried him into the air. Whoever was
        // merely let go just stands there.
        EXPECT_EQ(second().state, jumps ? actor_state::jump : normal);
        frames(150);  // nothing takes him until then
        EXPECT_EQ(player().state, normal);
    }
}

TEST_F(Coop, two_go_on_together_after_a_fall_of_either) {
    // The two cases end in different places. When player 1 falls he is put back near the door and
    // player 2 has to follow him there; when player 2 falls he comes back to player 1, who stays
    // around 700.
    for (obj_player* fallen : {static_cast<obj_player*>(&player()), static_cast<obj_player*>(&second())}) {
        player().x = 700;
        second().x = 500;
        frames(5);
        fallen->y = room::height() + 400;
        frames(3);
        ASSERT_EQ(fallen->state, actor_state::actor);
        frames(150);
        EXPECT_TRUE(player().visible && second().visible);
        EXPECT_NEAR(player().x, second().x, 40);
        EXPECT_EQ(player().x < 200, fallen == &player()) << "back at the door, or where he was";
    }
}

TEST_F(Coop, two_who_fall_one_after_the_other_are_both_back_at_once) {
    player().x = second().x = 700;
    // The different depths, 60 and 400 pixels below the room, have them caught one after the
    // other. Nobody may come back beside a partner who is himself still falling.
    player().y = room::height() + 60;
    second().y = room::height() + 400;
    frames(3);
    ASSERT_EQ(second().state, actor_state::actor);
    frames(150);
    EXPECT_LT(player().x, 200);
    EXPECT_LT(player().y, room::height());
    EXPECT_TRUE(player().visible && second().visible);
}

TEST_F(Coop, at_any_speed_both_are_in_the_picture) {
    // A long hall is needed: 200 frames at a speed of 30 cover 6000 pixels.
    enter(hall(400, 6));
    second().state = actor_state::normal;
    tap_key(start_of_2);
    ASSERT_GE(frames_until([] { return instance_exists<obj_coopplayerfollow>(); }, 60), 0);
    run_at(30, actor_state::mach3);
    for (int frame = 0; frame < 200; ++frame) {
        // Set again before each frame, so the speed stays at 30 whatever the run itself would make
        // of it.
        player().movespeed = 30;
        frames(1);
        ASSERT_TRUE(bbox_in_camera(player(), view()) &&
                    bbox_in_camera(*first<obj_coopplayerfollow>(), view()))
            << "frame " << frame;
    }
}

// He flies through everything, and nothing on the way keeps him.
TEST_F(Coop, player_2_arrives_wherever_he_was_left) {
    // The pizza box at 640 and the wall at 1000 both lie on the straight way from 100 to 1500.
    enter(hall(60, 6, "obj_boxofpizza 640,170\nobj_solid 1000,32 scale 2,6"));
    second().x = 100;
    player().x = 1500;
    second().state = actor_state::gotoplayer;
    EXPECT_GE(frames_until([] { return instance_exists<obj_coopplayerfollow>(); }, 120), 0);

    // The one he flies to falls out of the room meanwhile.
    with<obj_coopplayerfollow>(instance_destroy);
    second().x = 100;
    player().y = room::height() + 400;
    frames(3);
    ASSERT_EQ(state(), actor_state::actor);
    EXPECT_EQ(second().state, actor_state::gotoplayer);
    EXPECT_GE(frames_until([] { return instance_exists<obj_coopplayerfollow>(); }, 200), 0);
}

TEST_F(Coop, a_tall_one_jumps_off_into_the_open) {
    enter(hall(60, 6, "obj_solid 64,144 scale 4,1"));  // player 1 has to crouch below it
    second().character = Character::M;
    // The character alone changes no looks. This call gives him the sprites that belong to it.
    scr_characterspr(second());
    second().state = actor_state::gotoplayer;
    ASSERT_GE(frames_until([] { return instance_exists<obj_coopplayerfollow>(); }, 60), 0);
    tap_key(jump_of_2);
    frames(3);
    EXPECT_TRUE(second().visible);
    // He comes off beside a leader who fits below the slab only by crouching. His own body must
    // still end up in a free place.
    EXPECT_FALSE(scr_solid_player(second(), second().x, second().y));
}

TEST_F(Coop, whoever_is_struck_out_of_the_partners_hands_is_not_left_in_the_floor) {
    using enum actor_state;
    player().state = grabdash;
    player().sprite_index = player().spr_suplexdash;
    player().movespeed = 8;
    ASSERT_GE(frames_until([&] { return second().state == grabbed; }, 30), 0);
    frames(30);
    tap(Key::slap);
    ASSERT_EQ(second().state, grabbed);
    EXPECT_FALSE(scr_solid_player(second(), second().x, second().y)) << "held out before the fist";
    // Moved down by hand so that the blow meets him at the height of the floor. After the bounce
    // and two frames he must be clear of it.
    second().y += 14;
    bounce_off(second(), 3, 4);
    frames(2);
    EXPECT_FALSE(scr_solid_player(second(), second().x, second().y));
}

TEST_F(Coop, a_gate_that_shuts_behind_one_leaves_the_other_outside) {
    enter(hall(60, 6, "obj_factorysensor 640,160\nobj_factorygate 800,110"));
    second().state = actor_state::normal;
    // Player 2 stands where the gate comes down, while player 1 is well past it. The gate has to
    // move him out of its way, and a changed x proves that it did close.
    second().x = 820;
    second().y = player().y;
    player().x = 1000;
    frames(60);
    EXPECT_FALSE(scr_solid_player(second(), second().x, second().y));
    EXPECT_NE(second().x, 820) << "it has shut";
}

TEST_F(Coop, a_chainsaw_lets_go_of_both) {
    enter(hall(60, 6, "obj_chainsaw 400,178"));
    second().state = actor_state::normal;
    // Both are put on the saw in the same place. Either could be left in the hitstop if only one
    // of them were let go.
    for (obj_player* each : {static_cast<obj_player*>(&player()), static_cast<obj_player*>(&second())}) {
        each->x = 400;
        each->y = player().y;
    }
    ASSERT_GE(frames_until_state(actor_state::hitstop, 10), 0);
    frames(60);
    EXPECT_EQ(state(), actor_state::normal);
    EXPECT_EQ(second().state, actor_state::normal);
}

TEST_F(Coop, both_take_the_taxi) {
    enter(hall(60, 9, "obj_taxi 400,270 targetRoom=test_room\nobj_stopsign 1200,270"));
    // He is already riding along when the taxi is called. The follower must then go, and he must
    // be himself again when they arrive.
    second().state = actor_state::gotoplayer;
    ASSERT_GE(frames_until([] { return instance_exists<obj_coopplayerfollow>(); }, 120), 0);
    player().x = 400;
    hold(up);
    ASSERT_GE(frames_until_state(actor_state::taxi, 10), 0);
    release(up);
    EXPECT_FALSE(instance_exists<obj_coopplayerfollow>()) << "nobody stays behind";
    ASSERT_GE(frames_until([&] { return state() == actor_state::normal; }, 600), 0);
    EXPECT_TRUE(player().visible && second().visible);
    EXPECT_EQ(second().state, actor_state::normal);
    EXPECT_EQ(std::abs(second().x - player().x), 40) << "nobody hides the other";
}

TEST_F(Coop, both_are_seen_when_a_level_begins) {
    // The second round adds a wall beside the gate, so one of the two sides is taken. Player 2
    // must still be 40 pixels away, and not inside the wall.
    for (const char* wall : {"", "\nobj_solid 32,32 scale 1,9"}) {
        for (obj_player* each : {static_cast<obj_player*>(&player()), static_cast<obj_player*>(&second())})
            each->state = actor_state::comingoutdoor;
        enter(hall(60, 12, std::string("obj_exitgate 96,320") + wall));
        ASSERT_TRUE(second().visible);
        EXPECT_EQ(std::abs(second().x - player().x), 40);
        EXPECT_FALSE(scr_solid_player(second(), second().x, second().y));
    }
}

TEST_F(Coop, both_are_seen_when_they_come_out_of_a_door) {
    // With both in this state the room lets them step out at one and the same spot. Sixty frames
    // later they must stand apart.
    for (obj_player* each : {static_cast<obj_player*>(&player()), static_cast<obj_player*>(&second())})
        each->state = actor_state::comingoutdoor;
    room::go_to(room::current());
    frames(60);
    EXPECT_TRUE(second().visible);
    EXPECT_EQ(std::abs(second().x - player().x), 40);
}

TEST_F(Coop, both_are_seen_back_at_a_gate_of_the_hub) {
    enter(hall(60, 12, "obj_startgate 96,320 level=entrance targetRoom=test_room"));
    // No frame is run after entering, so both have to be in their places as soon as the room is
    // there.
    EXPECT_TRUE(second().visible);
    EXPECT_EQ(std::abs(second().x - player().x), 40);
}

// There is no floor, and whoever is held when the hub's scene begins never gets free.
TEST_F(Coop, nobody_jumps_off_while_the_rank_is_shown) {
    enter(hall(60, 12, "obj_exitgate 400,320"));
    player().x = 400;
    frames(2);
    // With panic on, up at the exit gate ends the level and leads to the rank room.
    global.panic = true;
    tap(up);
    ASSERT_GE(frames_until([] { return room::current() == rank_room; }, 30), 0);
    // Elsewhere these two keys send player 2 to the leader and let him jump off. Here both players
    // must stay in the state door, however long the rank is shown.
    tap_key(start_of_2);
    tap_key(jump_of_2);
    frames(200);
    EXPECT_EQ(state(), actor_state::door);
    EXPECT_EQ(second().state, actor_state::door);
    EXPECT_NEAR(second().x, player().x, 200) << "both stand on the stage";
}

// Both press anything, for a long time, and now and then seek each other.
TEST_F(Coop, nobody_stays_held_hidden_or_in_a_wall) {
    enter(R"(
        ############################################################
        #                                                          #
        #          ###                     #####                   #
        #                                                          #
        #      ==                                        ====      #
        #               ####                     ##                #
        #          #                             ##      ###       #
        #          #                  _/##\      ##                #
        # A        #                _/#####\     ##                #
        ############################################################)");
    second().x = player().x + 40;
    second().y = player().y;
    second().state = actor_state::normal;
    // A fixed seed draws the same keys in each run, so a failure can be met again at the frame it
    // names.
    Random hands(7);
    constexpr int keys[] = {left, right, up,  down, jump, slap, taunt, attack,    'D',
                            'A',  'W',   'S', 'L',  'K',  'J',  'O',   start_of_2};
    const auto press = [](int key, bool on) { on ? input::press_key(key) : input::release_key(key); };
    // holds counts how often somebody was seized. The other three count frames in a row and go
    // back to 0 as soon as the trouble is over.
    int holds = 0, held_for = 0, hidden_for = 0, in_wall_for = 0;
    for (int frame = 0; frame < 20'000; ++frame) {
        // Each round of 200 frames starts with no key down, so nothing pressed at random in one
        // round reaches into the next.
        if (frame % 200 == 0) input::forget_all();
        // For the first 100 frames of a round both walk towards each other, and slap is pressed
        // five times, at 0, 20, 40, 60 and 80. For the other 100, one key drawn at random is
        // flipped on every sixth frame.
        if (frame % 200 < 100) {
            const bool to_right = second().x > player().x;
            press(right, to_right);
            press(left, !to_right);
            press('A', to_right);
            press('D', !to_right);
            press(slap, frame % 20 == 0);
            press('K', frame % 30 == 0);
        } else if (frame % 6 == 0) {
            const int key = keys[hands.whole(0, std::size(keys) - 1)];
            // Flips the key instead of tapping it, so it stays down until it is drawn again or the
            // round ends. This gives long holds and several keys at once.
            press(key, !input::held(key));
        }
        frames(1);

        bool held = false, hidden = false, in_wall = false;
        for (const obj_player* each :
             {static_cast<obj_player*>(&player()), static_cast<obj_player*>(&second())}) {
            // Whoever is flying to his partner passes through walls, so he is left out of all
            // three checks.
            if (each->state == actor_state::gotoplayer) continue;
            held |= each->state == actor_state::grabbed;
            hidden |= !each->visible;
            // Whoever is carried hangs where the other one holds him, which may be in a wall for a
            // while. Only those who move by themselves must be clear of it.
            in_wall |= each->state != actor_state::grabbed && scr_solid_player(*each, each->x, each->y);
        }
        // Counts a hold in its first frame only, while held_for is still 0 from the frame before.
        // It has to stand above the line that raises held_for.
        holds += held && held_for == 0;
        held_for = held ? held_for + 1 : 0;
        hidden_for = hidden ? hidden_for + 1 : 0;
        in_wall_for = in_wall ? in_wall_for + 1 : 0;
        // Short spells are allowed, since throws, doors and falls hide or hold somebody for a
        // moment. What fails is 600 frames held, 120 hidden or 30 in a wall without a break.
        ASSERT_TRUE(held_for < 600 && hidden_for < 120 && in_wall_for < 30)
            << "frame " << frame << ", states " << int(player().state) << " and " << int(second().state);
    }
    EXPECT_GT(holds, 20) << "or it shows nothing";
    // Lets go of the keys that are still down, so that they don't reach the next test.
    input::forget_all();
}

}  // namespace

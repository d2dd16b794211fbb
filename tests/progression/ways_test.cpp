/*
 * Plays the ways between rooms frame by frame: doors, hallways to the side and through floor or
 * ceiling, pitfalls, pizza boxes and key doors. The usual course is to draw two halls, stand the
 * player at a way, press a key, wait for the fade and the change of room, and check his place,
 * state and speed. In co-op the partner is taken along, and what he was doing mustn't pull both
 * back. Used doors, taken keys and broken blocks are remembered until scr_playerreset ends the
 * run.
 */
#include "game/combat/hitboxes.h"
#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/enemies/framework/explosives.h"
#include "game/front_end/menus.h"
#include "game/level_objects/blocks.h"
#include "game/player/character.h"
#include "game/player/coop.h"
#include "game/player/player_sprites.h"
#include "game/player/reset.h"
#include "game/progression/fade.h"
#include "game/progression/hallways.h"
#include "runtime/collision.h"
#include "runtime/input.h"
#include "runtime/keys.h"
#include "runtime/log.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using enum Character;

using namespace std::string_literals;
using actor_state::climbwall, actor_state::comingoutdoor, actor_state::bodyslam, actor_state::mach3,
    actor_state::normal, actor_state::sjump;

namespace {

// Without anybody who strikes it
struct lasting_blow : obj_swordhitbox {
    // The empty step replaces that of obj_swordhitbox, so the blow stays where a test puts it.
    OBJECT(lasting_blow, obj_swordhitbox)
    void step() override {}
};

constexpr Room here("test_room"), there("test_there");

// Two halls that are alike but for what stands in them. Their floors lie at y = 320; a player on one stands
// at 274.
struct Ways : Play {
    // Tests call this repeatedly, so adding test_there has to replace the room of that name from
    // the call before. It is added before the first hall is entered, since a way to an unknown
    // room stays shut.
    void draw(const std::string& things_here, const std::string& things_there) {
        room::add(read_room("room test_there\nmap\n" + hall(40, 9, things_there + "\nA obj_doorA")));
        enter(hall(40, 9, things_here));
    }
    // Clears the speed left over from an earlier case but leaves the state alone. A test that
    // needs a speed or a state has to set it afterwards.
    void stand(double x, double y = 274) {
        player().x = x;
        player().y = y;
        player().hsp = player().vsp = 0;
    }
    // Puts both players on the floor in co-op, the partner at 500 and the player at x, by default
    // 200 to his right. The partner is set to normal so that he stands by himself and doesn't ride
    // along.
    obj_player2& stand_apart(double x = 700) {
        auto& partner = *first<obj_player2>();
        global.coop = true;
        stand(x);
        partner.x = 500, partner.y = 274;
        partner.state = normal;
        return partner;
    }
    int frames_until_in(Room room, int most = 200) {
        return frames_until([&] { return room::current() == room; }, most);
    }
    // Goes by the distance covered and not by the state, since being stuck can look normal. He
    // needs 40 pixels to the left within 120 frames, so there has to be room on that side.
    bool can_walk() {
        hold(left);
        const double x = player().x;
        const int walked = frames_until([&] { return player().x < x - 40; }, 120);
        release(left);
        return walked >= 0;
    }
};

// One runs through the first, and takes his partner along, who runs at the other.
const std::string way_there = "obj_hallway 800,192 scale 1,4 targetRoom=test_there\nobj_doorC 784,288\n";
const std::string way_back = "obj_hallway 400,192 scale -1,4 targetRoom=test_room\nobj_doorC 400,288\n";
// The second player's keys are pressed by their codes through input::press_key, as hold and tap
// serve the first player.
constexpr int left_of_2 = 'A', attack_of_2 = 'J', jump_of_2 = 'L';

// The marker obj_doorC is where somebody arrives, 16 to the right and 64 below the corner of the
// door. The two doors lead to each other, so a test can go there and back.
const std::string door_here = "obj_door 320,224 targetRoom=test_there\nobj_doorC 336,288\n";
const std::string door_there = "obj_door 640,224 targetRoom=test_room\nobj_doorC 656,288\n";

TEST_F(Ways, let_out_of_the_options_who_still_holds_up) {
    draw("obj_optiondoor 320,224", "");
    stand(352);
    hold(up);
    frames(5);
    ASSERT_TRUE(instance_exists<obj_option>());
    // Up is still held while the menu closes, and the door mustn't open it again at once.
    tap(Key(input::escape_key));
    frames(5);
    EXPECT_FALSE(instance_exists<obj_option>());
}

TEST_F(Ways, a_hallway_to_a_room_that_nobody_has_drawn_is_shut) {
    enter(hall(40, 9, "obj_hallway 960,224 scale 1,3 targetRoom=test_nowhere"));
    stand(800);
    hold(right);
    hold(attack);
    frames(200);
    EXPECT_LT(player().x, 960);
}

TEST_F(Ways, who_falls_into_a_hallway_runs_on_before_the_wall_behind_it) {
    // The hallway starts at 800 and the wall at 832. At 20 pixels a frame he would be at the wall
    // within two frames, long before the room changes, and would lose his run there.
    draw(way_there + "obj_solid 832,32 scale 1,9\n", "");
    stand(700, 150);
    run_at(20, mach3);
    ASSERT_NE(frames_until([] { return instance_exists<obj_fadeout>(); }, 30), -1);
    while (room::current() == here) {
        EXPECT_EQ(state(), mach3);
        frames(1);
    }
}

TEST_F(Ways, a_door_leads_through_the_dark_in_exactly_12_frames) {
    draw(door_here, door_there);
    stand(352);
    tap(up);
    ASSERT_TRUE(instance_exists<obj_fadeout>());
    // The darkness is reached in steps of a fraction, whose sum needn't be exactly 1, hence the
    // small tolerance.
    const auto dark = [] { return first<obj_fadeout>()->fadealpha > 0.999; };
    // Counted from the tap: not yet dark after 9 frames, dark after 10, still the old room after
    // 11, the new one after 12. It takes 11 more for the dark to be gone.
    frames(9);
    EXPECT_FALSE(dark());
    frames(1);
    EXPECT_TRUE(dark());
    frames(1);
    EXPECT_EQ(room::current(), here);
    frames(1);
    EXPECT_EQ(room::current(), there);
    EXPECT_TRUE(dark()) << "the change itself can't be seen";
    // The marker stands at 656, and whoever comes out of a door is put 16 to its right.
    EXPECT_EQ(player().x, 672);
    EXPECT_EQ(player().y, 274);
    EXPECT_EQ(player().state, comingoutdoor);
    frames(10);
    EXPECT_TRUE(instance_exists<obj_fadeout>());
    frames(1);
    EXPECT_FALSE(instance_exists<obj_fadeout>());
    EXPECT_LT(frames_until_state(normal), 30);
}

TEST_F(Ways, doors_take_only_who_stands_in_front_and_may_pass) {
    struct Case {
        const char* why;
        // The lambdas capture nothing, so they fit a plain function pointer; they reach the
        // globals directly. A case that says nothing about enters expects the door to refuse.
        void (*change)(obj_player1&, obj_door&);
        bool enters = false;
    };
    const Case cases[] = {
        {"nothing in the way", [](obj_player1&, obj_door&) {}, true},
        {"running", [](obj_player1& player, obj_door&) { player.state = mach3; }, true},
        {"a pixel too low", [](obj_player1&, obj_door& door) { door.y -= 1; }},
        {"in a jump", [](obj_player1& player, obj_door&) { player.vsp = -5; }},
        {"locked", [](obj_player1&, obj_door& door) { door.locked = true; }},
        {"leads nowhere", [](obj_player1&, obj_door& door) { door.targetRoom = Room("no_such_room"); }},
        {"a blocked way before the escape", [](obj_player1&, obj_door& door) { door.john = true; }, true},
        {"blocked by the escape", [](obj_player1&, obj_door& door) { door.john = global.panic = true; }},
        {"nailed up", [](obj_player1&, obj_door& door) { instance_create<obj_doorblocked>(door.x, door.y); }},
        {"a horse race", [](obj_player1&, obj_door&) { global.horse = true; }},
        {"on the way already", [](obj_player1&, obj_door&) { instance_create<obj_fadeout>(0, 0); }},
    };
    for (const Case& each : cases) {
        SCOPED_TRACE(each.why);
        // Cases switch on panic or the horse race, which would otherwise shut the door for those
        // after them.
        global = Globals();
        draw(door_here, door_there);
        stand(352);
        // The change comes after stand, which would clear the speed of the jump, and right before
        // the tap, so that no frame passes in which he could land.
        each.change(player(), *first<obj_door>());
        tap(up);
        EXPECT_EQ(player().state == actor_state::door, each.enters);
    }
}

TEST_F(Ways, whoever_holds_up_at_a_door_goes_through_it_once) {
    draw(door_here, door_there);
    stand(352);
    hold(up);
    ASSERT_GE(frames_until_in(there), 0);
    // He comes out in front of the door that leads back, with up still held. The 300 frames are
    // far more than a passage takes, so -1 means that he stayed.
    EXPECT_EQ(frames_until_in(here, 300), -1);
    release(up);
    // One frame with the key up, so that the tap counts as a new press.
    frames(1);
    tap(up);
    EXPECT_GE(frames_until_in(here), 0);
}

TEST_F(Ways, doors_look_used_until_the_run_ends) {
    draw(door_here, door_there);
    EXPECT_EQ(first<obj_door>()->sprite_index, spr_door);
    // The door he arrives at has to look used as well, though he hasn't entered it: after the
    // first pass that is the one in the other room.
    for (Room next : {there, here}) {
        stand(first<obj_door>()->x + 32);
        tap(up);
        ASSERT_GE(frames_until_in(next), 0);
        EXPECT_EQ(first<obj_door>()->sprite_index, spr_doorvisited);
        frames(40);
    }
    scr_playerreset();
    room::restart();
    // Arriving at door C would mark it as used again, as the loop has shown. He is sent to A, so
    // the door is seen untouched.
    player().journey.targetDoor = "A";
    frames(1);
    EXPECT_EQ(first<obj_door>()->sprite_index, spr_door);
}

TEST_F(Ways, a_way_into_its_own_room_begins_it_anew) {
    for (const char* way : {"obj_door 320,224", "obj_hallway 352,288", "obj_pitfall 352,288"}) {
        SCOPED_TRACE(way);
        draw(way + " targetRoom=test_room\nobj_doorC 900,288\n"s, "");
        // The marker stands far from the way, at 900, so the way has to be told its letter.
        first<Way>()->targetDoor = "C";
        // The name of the room doesn't change here, so this block serves as the sign: it isn't
        // part of the drawn room, and its Ref becomes empty once the room has begun anew.
        auto& newcomer = instance_create<obj_solid>(0, 0);
        const Ref<obj_solid> left_behind(newcomer);
        stand(352);
        tap(up);
        ASSERT_GE(frames_until([&] { return !left_behind; }, 60), 0);
        // A hallway puts him 100 beyond the marker, at 1000, the others 16, at 916. The suffix s
        // makes this a comparison of text and not of pointers.
        EXPECT_EQ(player().x, way == "obj_hallway 352,288"s ? 1000 : 916);
        frames(40);
        EXPECT_EQ(player().state, normal);
    }
}

TEST_F(Ways, a_run_goes_on_through_side_hallways) {
    for (double side : {1, -1}) {
        SCOPED_TRACE(side);
        const std::string scale = side > 0 ? " scale 1,4" : " scale -1,4";
        draw("obj_hallway 800,192" + scale + " targetRoom=test_there\nobj_doorC 784,288\n",
             "obj_doorC 640,288");
        // He starts 200 before the hallway on either side: at 600 when running right, at 1000 when
        // running left.
        stand(800 - side * 200);
        player().state = mach3;
        player().movespeed = 14;
        player().xscale = side;
        hold(attack);
        hold(side > 0 ? right : left);
        ASSERT_GE(frames_until([] { return instance_exists<obj_fadeout>(); }, 60), 0);
        for (int dark = 0; dark < 11; ++dark) {
            EXPECT_EQ(player().x, 800) << "it is held until it is dark";
            frames(1);
        }
        frames(1);
        ASSERT_EQ(room::current(), there);
        // 100 beyond the marker in the direction of the run: 740 to the right, 540 to the left.
        EXPECT_EQ(player().x, 640 + side * 100);
        frames(1);
        EXPECT_EQ(player().state, mach3);
        // Multiplied by side, the speed is positive in the direction of the run, so one check
        // serves for both.
        EXPECT_GE(player().hsp * side, 14);
        release(attack);
        release(side > 0 ? right : left);
    }
}

TEST_F(Ways, nobody_drops_out_of_a_hallway_whose_marker_hangs_above_the_floor) {
    // The marker there hangs at 224 instead of 288. His height is checked right at the change of
    // room, before he could have fallen to the floor.
    draw(way_there, "obj_hallway 432,192 scale -1,4 targetRoom=test_room\nobj_doorC 400,224");
    stand(700);
    hold(right);
    ASSERT_GE(frames_until_in(there), 0);
    EXPECT_EQ(player().y, 274);
}

TEST_F(Ways, nor_does_who_comes_out_of_a_door) {
    draw(door_here, "obj_door 640,224 targetRoom=test_room\nobj_doorC 656,256");
    stand(352);
    tap(up);
    ASSERT_GE(frames_until_in(there), 0);
    EXPECT_EQ(player().y, 274);
}

TEST_F(Ways, nobody_seizes_the_partner_whom_he_takes_along) {
    draw(way_there, "obj_doorC 240,288\n");
    const obj_player2& partner = stand_apart(730);
    hold(right);
    // The grab begins so close to the hallway that it is still going on in the other room, where
    // both arrive at the same place.
    tap(slap);
    ASSERT_GE(frames_until_in(there), 0);
    ASSERT_EQ(player().state, actor_state::grabdash);
    frames(15);
    EXPECT_EQ(partner.state, normal);
}

TEST_F(Ways, whoever_is_taken_along_does_not_take_his_partner_back) {
    draw(way_there, way_back);
    stand_apart();
    hold(right);
    // Both are put down beside the way back, which lies to the left, so a partner who still holds
    // left would take them there at once.
    input::press_key(left_of_2);
    ASSERT_GE(frames_until_in(there), 0);
    frames(60);
    EXPECT_EQ(room::current(), there);

    input::release_key(left_of_2);
    // The key has to be seen up before it is pressed anew; only a fresh press counts as his own
    // wish.
    frames(2);
    input::press_key(left_of_2);
    EXPECT_GE(frames_until_in(here), 0) << "unless he wants to";
}

TEST_F(Ways, nor_does_who_was_about_to_dash_the_other_way) {
    // This wall stands in the first room, at 448 to 480. It stops the partner, who starts at 500
    // and holds left, so he is still pushing that way when he is taken along.
    draw(way_there + "obj_solid 448,192 scale 1,4\n", way_back);
    const obj_player2& partner = stand_apart();
    hold(right);
    input::press_key(left_of_2);
    ASSERT_GE(frames_until_in(there), 0);
    input::press_key(attack_of_2);
    frames(60);
    EXPECT_EQ(room::current(), there);
    EXPECT_EQ(partner.hsp, 0) << "nor does he run off inside, while he holds the way out";
}

TEST_F(Ways, nor_does_who_was_rolling_or_pecking_the_other_way) {
    using S = actor_state;
    draw(way_there, way_back);
    for (actor_state state : {S::barrelslide, S::boxxedpepspin, S::mortattack, S::rocketslide}) {
        SCOPED_TRACE(int(state));
        obj_player2& partner = stand_apart(790);
        partner.state = state;
        partner.xscale = -1;
        // Three of the states carry the direction in the sign of movespeed. The rocket gets a
        // positive speed and is turned by xscale alone.
        partner.movespeed = state == S::rocketslide ? 12 : -12;
        partner.boxxedspinbuffer = 25;
        partner.image_index = 0;
        hold(right);
        ASSERT_GE(frames_until_in(there), 0);
        release(right);
        frames(60);
        ASSERT_EQ(room::current(), there);
        // The halls aren't drawn again, so each case has to be brought back to the first one
        // before the next begins.
        room::go_to(here);
        frames(2);
    }
}

TEST_F(Ways, nor_does_whom_he_has_struck_the_other_way) {
    using S = actor_state;
    draw(way_there, way_back);
    for (actor_state state : {S::hurt, S::ratmounthurt, S::tackle}) {
        SCOPED_TRACE(int(state));
        obj_player2& partner = stand_apart(790);
        partner.state = state;
        partner.sprite_index = partner.spr_hurt;
        // He faces right but is thrown backwards, to the left, so xscale is opposite to that of
        // the test above.
        partner.xscale = 1;
        partner.movespeed = 15;
        partner.vsp = -10;
        hold(right);
        ASSERT_GE(frames_until_in(there), 0);
        release(right);
        frames(60);
        ASSERT_EQ(room::current(), there);
        room::go_to(here);
        frames(2);
    }
}

TEST_F(Ways, nor_does_who_falls_back_through_the_floor) {
    // The hole in the ceiling leads up to one in the floor. The player moves aside to the right,
    // while the partner who came with him may drop back into the hole and would take both down.
    draw("obj_verticalhallway 608,64 scale 4,-1 targetRoom=test_there\nobj_doorC 608,32\n",
         "obj_verticalhallway 608,288 scale 4,1 targetRoom=test_room\nobj_doorC 608,288\n");
    auto& partner = *first<obj_player2>();
    global.coop = true;
    partner.x = 400, partner.y = 274;
    partner.state = normal;
    stand(640, 150);
    player().state = actor_state::jump;
    player().jumpstop = true;
    player().vsp = -16;
    hold(right);
    ASSERT_GE(frames_until_in(there), 0);
    frames(90);
    EXPECT_EQ(room::current(), there);
    EXPECT_EQ(partner.state, normal);
    release(right);
}

TEST_F(Ways, nor_does_he_strike_the_partner_to_whom_he_comes_back) {
    using S = actor_state;
    for (actor_state does : {S::punch, S::grabdash, S::bodyslam}) {
        SCOPED_TRACE(int(does));
        draw("obj_verticalhallway 608,64 scale 4,-1 targetRoom=test_there\nobj_doorC 608,32\n",
             "obj_verticalhallway 608,288 scale 4,1 targetRoom=test_room\nobj_doorC 608,288\n"
             "obj_solid 768,256 scale 6,1\n");
        global.coop = true;
        join_coop(player());
        auto& partner = *first<obj_player2>();
        partner.x = 400, partner.y = 274;
        stand(640, 150);
        player().state = S::jump;
        player().jumpstop = true;
        player().vsp = -16;
        ASSERT_GE(frames_until_in(there), 0);
        frames(5);
        // The ledge that starts at 768 has its top at 256, so he stands on it at 210, just as he
        // stands at 274 on the floor at 320.
        stand(800, 210);
        player().state = normal;
        // The partner is put right above the hole, which reaches from 608 to 736, and falls into
        // it with his attack going on.
        partner.x = 672, partner.y = 220;
        partner.state = does;
        partner.vsp = 10;
        // Past 750 he can only be beside the player again: the hole has given him back instead of
        // changing the room.
        ASSERT_GE(frames_until([&] { return partner.x > 750; }, 30), 0) << "beside him again";
        frames(2);
        EXPECT_EQ(player().state, normal);
    }
}

TEST_F(Ways, nobody_runs_out_of_a_room_whose_neighbour_is_not_drawn) {
    draw("obj_hallway 800,160 scale 1,5 targetRoom=nowhere\n", "");
    stand(400);
    hold(right);
    hold(attack);
    frames(150);
    EXPECT_LT(player().x, 800);
    // The lower bound shows that he did reach the hallway and was stopped by it, not by something
    // earlier.
    EXPECT_GT(player().x, 750);
}

TEST_F(Ways, falls_and_wall_runs_go_on_through_vertical_hallways) {
    // Through the floor there, and out of the ceiling here
    const std::string floor =
        "obj_verticalhallway 480,224 scale 4,1 targetRoom=test_there\nobj_doorC 480,224\n";
    const std::string ceiling =
        "obj_verticalhallway 960,64 scale 4,-1 targetRoom=test_room\nobj_doorC 960,32\n";
    draw(floor, ceiling);
    stand(528, 120);
    player().state = actor_state::jump;
    player().vsp = 9;
    ASSERT_GE(frames_until_in(there), 0);
    // He went in 48 from the left edge of the hole at 480, and comes out 48 from that of the
    // other, at 960.
    EXPECT_EQ(player().x, 960 + 48) << "as far across as it went in";
    EXPECT_GE(player().vsp, 9);
    EXPECT_LT(player().y, 150) << "out of the ceiling";

    draw("obj_solid 608,32 scale 1,9\n" + floor, "obj_solid 1088,32 scale 1,9\n" + ceiling);
    room::go_to(there);
    frames(1);
    // The walls stand at the right edge of both holes, 608 and 1088. He climbs 15 before the one,
    // at 1073, and has to go on 15 before the other, at 593.
    stand(1073, 120);
    player().state = climbwall;
    player().xscale = 1;
    player().wallspeed = 12;
    hold(attack);
    hold(right);
    ASSERT_GE(frames_until_in(here), 0);
    EXPECT_EQ(player().state, climbwall);
    EXPECT_EQ(player().x, 593) << "against the same wall";
    EXPECT_LE(player().vsp, -11);
    release(attack);
    release(right);

    // Against the wall beside the hole, with none beside the one that he comes out of
    draw("obj_solid 608,32 scale 1,9\n" + floor, ceiling);
    stand(593, 150);
    player().state = climbwall;
    player().xscale = 1;
    // A negative wallspeed lets him slide down the wall, into the hole in the floor.
    player().wallspeed = -8;
    hold(attack);
    ASSERT_GE(frames_until_in(there), 0);
    // The hole ends at 1088. Staying below that means that he wasn't moved over to the outer wall
    // of the hall to go on climbing there.
    EXPECT_LT(player().x, 1088) << "the wall of the room is none that he was climbing";
    frames(1);
    EXPECT_EQ(player().state, actor_state::mach2) << "he runs on";
    release(attack);

    // Without a marker of its own it shares the letter of a hallway to the side.
    draw("obj_verticalhallway 480,224 scale 4,1 targetRoom=test_there",
         "obj_verticalhallway 960,64 scale 4,-1\nobj_hallway 128,192 scale -1,4 targetRoom=test_room");
    stand(528, 120);
    player().state = actor_state::jump;
    player().xscale = -1;
    ASSERT_GE(frames_until_in(there), 0);
    EXPECT_EQ(player().x, 960 + 48);
    EXPECT_EQ(player().xscale, -1) << "he falls on as he came";
}

// Each way, with whatever it takes to use it, for everybody
TEST_F(Ways, nobody_is_stuck_after_any_of_them) {
    struct Case {
        const char* way;
        double x, y;
        actor_state state;
        Key key;
        // Where he arrives unless a case brings its own: a plain marker on the floor, with nothing
        // else to hinder or help him.
        const char* there = "obj_doorC 640,288";
    };
    const Case cases[] = {
        {"obj_door 320,224", 352, 274, normal, up},
        {"obj_door 320,224", 352, 274, mach3, up},
        {"obj_keydoor 320,224", 352, 274, normal, up},
        {"obj_keydoor 320,224 sprite_index=spr_doorvisited", 352, 274, normal, up},  // and no door behind it
        {"obj_hallway 352,288", 352, 274, normal, right},
        {"obj_verticalhallway 320,288 scale 4,1", 352, 274, actor_state::jump, right},
        {"obj_pitfall 352,288", 352, 274, actor_state::skid, right},
        {"obj_boxofpizza 352,350", 352, 274, bodyslam, down},
        {"obj_boxofpizza 352,350", 352, 274, bodyslam, down,  // out of a ceiling
         "obj_solid 512,96 scale 8,2\nobj_boxofpizza 672,130 scale 1,-1\nobj_doorC 640,160"},
        {"obj_solid 256,192 scale 6,2\nobj_boxofpizza 352,226 scale 1,-1", 352, 274, actor_state::jump, up},
        {"obj_solid 256,192 scale 6,2\nobj_boxofpizza 352,226 scale 1,-1", 352, 274, sjump, up},
    };
    for (Character character : all_characters)
        for (const Case& each : cases) {
            SCOPED_TRACE(std::string(name_of(character)) + " through " + each.way + " in state " +
                         std::to_string(int(each.state)));
            draw(each.way + " targetRoom=test_there targetDoor=C"s, each.there);
            player().character = character;
            // The new character gets a frame of his own before the player is placed, so that
            // nothing it sets replaces the state of the case.
            frames(1);
            // Only the key doors need the key; the other ways get it too, which spares a field in
            // the table.
            global.key_inv = true;
            stand(each.x, each.y);
            player().state = each.state;
            // Set after stand, which has just cleared the speed. The ways in the ceiling and the
            // hole in the floor need him off the ground.
            if (is_any(each.state, actor_state::jump, sjump)) player().vsp = -9;
            if (each.state == actor_state::jump) hold(jump);  // else it wouldn't rise for long
            hold(each.key);
            // Kept in a variable, so that the keys are let go before he arrives and aren't what
            // moves him there.
            const int until_fade = frames_until([] { return instance_exists<obj_fadeout>(); }, 60);
            release(each.key);
            release(jump);
            ASSERT_GE(until_fade, 0);
            ASSERT_GE(frames_until_in(there), 0);
            frames(90);
            EXPECT_TRUE(can_walk()) << "state " << int(player().state) << " at " << player().x << ", "
                                    << player().y;
        }
}

TEST_F(Ways, a_box_keeps_out_who_has_come_out_of_it_until_he_lets_go_of_down) {
    draw("obj_boxofpizza 352,350 targetRoom=test_there\nobj_doorK 336,288",
         "obj_boxofpizza 352,350 targetRoom=test_room\nobj_doorK 336,288");
    stand(352);
    hold(down);
    ASSERT_GE(frames_until_in(there), 0);
    EXPECT_EQ(frames_until_in(here), -1);
    release(down);
    frames(10);
    hold(down);
    EXPECT_GE(frames_until_in(here), 0);
}

TEST_F(Ways, a_key_opens_one_door_for_the_whole_run) {
    draw("obj_key 480,240\nobj_key 560,240\nobj_keydoor 320,224 targetRoom=test_there\nobj_doorC 336,288",
         door_there);
    stand(352);
    tap(up);
    EXPECT_FALSE(instance_exists<obj_fadeout>()) << "without a key";

    stand(480);
    // In a tube he passes over the key for 30 frames and mustn't take it.
    player().state = actor_state::tube;
    frames(30);
    EXPECT_FALSE(global.key_inv) << "from inside a tube";
    player().state = normal;
    // He has to be shown again by hand, since he is taken out of the tube without its own end.
    player().visible = true;

    for (double x : {480, 560}) {
        stand(x);
        frames(60);
    }
    EXPECT_TRUE(global.key_inv);
    // The first key is in hand when he reaches the second, which therefore has to stay for later.
    EXPECT_EQ(instance_number<obj_key>(), 1) << "one at a time";

    stand(352);
    tap(up);
    EXPECT_FALSE(global.key_inv);
    EXPECT_EQ(player().sprite_index, player().spr_victory) << "up held makes nobody dance in front of it";
    ASSERT_GE(frames_until_in(there), 0);
    frames(60);
    stand(672);
    tap(up);
    ASSERT_GE(frames_until_in(here), 0);
    // The key he took stays away and the one he left is still there, so the room remembers each
    // key by itself.
    EXPECT_EQ(instance_number<obj_key>(), 1);
    EXPECT_EQ(first<obj_keydoor>()->sprite_index, spr_doorvisited);
    frames(60);
    tap(up);
    // He has no key now; the door has to stay open from the first time.
    EXPECT_GE(frames_until_in(there, 20), 0) << "through the open door";
}

TEST_F(Ways, whoever_rides_along_rides_on_through_a_door_that_a_key_opens) {
    draw("obj_keydoor 320,224 targetRoom=test_there", door_there);
    obj_player2& partner = stand_apart(352);
    go_to_partner(partner);
    // He has to be riding along before the door is opened, or there would be nobody to lose.
    ASSERT_GE(frames_until([] { return instance_exists<obj_coopplayerfollow>(); }), 0);
    global.key_inv = true;
    tap(up);
    ASSERT_EQ(player().state, actor_state::victory);
    input::press_key(jump_of_2);  // he can't get off into the cheering, and be left in the doorway
    frames(2);
    input::release_key(jump_of_2);
    ASSERT_GE(frames_until_in(there), 0);
    frames(60);
    EXPECT_EQ(partner.state, actor_state::gotoplayer);
    EXPECT_TRUE(instance_exists<obj_coopplayerfollow>());
}

TEST_F(Ways, a_key_is_not_lost_when_a_shield_is_hit_at_its_door) {
    draw("obj_keydoor 320,224 targetRoom=test_there", door_there);
    global.key_inv = player().pizzashield = true;
    stand(352);
    tap(up);
    // The key is spent with the tap, so a hit that broke off the cheering now would leave him with
    // neither a key nor a way through.
    frames(8);
    instance_create<obj_canonexplosion>(player().x, player().y);
    EXPECT_GE(frames_until_in(there), 0);
}

TEST_F(Ways, what_is_gone_stays_gone_until_the_run_ends) {
    const std::string things =
        "obj_destroyable 640,288\nobj_metalblock 704,256\nobj_doorblocked 800,224\nobj_breakabledoor "
        "900,224\n"
        "obj_key 1000,240";
    // One of each kind is drawn, so 5 means all there and 0 all gone.
    const auto count = [] {
        return instance_number<obj_destructibles>() + instance_number<obj_metalblock>() +
               instance_number<obj_doorblocked>() + instance_number<obj_breakabledoor>() +
               instance_number<obj_key>();
    };
    const auto visit = [&](Room room) {
        room::go_to(room);
        frames(1);
    };
    draw(things, "");
    ASSERT_EQ(count(), 5);
    auto& sword = instance_create<lasting_blow>(900, 224);
    // The blow gets the shape of a block, so that it covers the breakable door it was put on.
    sword.mask_index = spr_solid;
    instance_destroy(*first<obj_destructibles>());
    instance_destroy(*first<obj_metalblock>());
    stand(1000);
    // Panic clears the blocked door. In the same frame the blow breaks the other door and the
    // player takes the key he stands on.
    global.panic = true;
    frames(1);
    EXPECT_EQ(count(), 0);
    EXPECT_TRUE(instance_exists<obj_bombexplosion>());

    // Switched off before he comes back, so that the blocked door stays away because it is
    // remembered and not because of the panic.
    global.panic = false;
    visit(there);
    visit(here);
    EXPECT_EQ(count(), 0);
    EXPECT_FALSE(instance_exists<obj_bombexplosion>()) << "only the first time";

    scr_playerreset();
    visit(here);
    EXPECT_EQ(count(), 5);
}

TEST_F(Ways, the_dark_at_a_golden_door_starts_the_game_anew) {
    draw("obj_goldendoor 320,224", "");
    stand(352);
    // A target is set on purpose: the golden door has to win over it and lead to the start of the
    // game.
    player().journey.targetRoom = there;
    instance_create<obj_fadeout>(0, 0);
    // One frame more than the 12 that an ordinary door takes until the room changes.
    frames(13);
    EXPECT_EQ(room::current(), Room("test_start"));
}

}  // namespace

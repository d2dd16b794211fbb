// Being hunted: who is noticed, who is caught, and what becomes of him

#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/enemies/roster/hunters.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/progression/hallways.h"
#include "game/progression/secret_portals.h"
#include "runtime/room.h"
#include "tests/enemies/enemies.h"

using actor_state::actor, actor_state::animatronic, actor_state::crouch, actor_state::fireass,
    actor_state::intro, actor_state::introidle, actor_state::monsterchase, actor_state::normal;

namespace {

const Room first_room("kidsparty_floor1_1"), second_room("kidsparty_floor1_2");

// Two rooms of the first floor. The player has come from the first into the second.
struct Monsters : Enemies {
    // Goes through both rooms in turn so that a test begins in second_room with first_room as the
    // room before it. The things end up in second_room alone. Tests call this several times, and
    // the rooms are then added anew with other things.
    void enter_haunted_hall(const std::string& things = "") {
        enter(hall(20, high));
        add(first_room, "");
        add(second_room, things);
        go(first_room);
        // Set by hand before the second change of rooms; this is where a caught player is expected
        // to be thrown back to.
        player().journey.lastroom = first_room;
        go(second_room);
        frames(10);
    }
    static void add(Room room, const std::string& things) {
        room::add(read_room(
            concat("room ", room.name(), "\nmonsters_walk\nmap\n", hall(80, high, things), "A obj_doorA\n")));
    }
    // The extra frame lets the change of rooms take effect, so callers can look at the new room at
    // once.
    void go(Room room) {
        room::go_to(room);
        frames(1);
    }
    // Puts a monster at standing height, so many pixels to the right of the player, or to the left
    // if negative. The place is worked out once, from where the player is now, so tests that move
    // him first get another place.
    template <class T = obj_robotmonster>
    T& put(double ahead) {
        return instance_create<T>(player().x + ahead, standing);
    }
};

TEST_F(Monsters, let_players_pass_until_a_scream_wakes_them) {
    enter_haunted_hall(concat("obj_soundtrap 800,", floor - 32, "\n"));
    auto& monster = put(300);
    hold(right);
    // frames_until gives the number of frames it took, or -1 if the condition did not come true
    // within the limit. Comparing with 0 therefore means no more than "it happened".
    ASSERT_GE(frames_until([&] { return player().x > monster.x + 100; }), 0);
    EXPECT_EQ(monster.state, introidle);
    // The trap at 800 does this to him. It is the first noise in the test, as walking past the
    // monster has left it in introidle.
    ASSERT_GE(frames_until_state(fireass), 0);
    release(right);
    EXPECT_TRUE(scr_monster_audio_check());
    EXPECT_EQ(monster.state, intro);
    // The limit of 120 and the lower bound of 60 together frame the head start: the intro has to
    // last between one and two times 60 frames.
    EXPECT_GE(frames_until([&] { return monster.state == monsterchase; }, 120), 60)
        << "nobody could get away";
    EXPECT_GE(frames_until_state(actor), 0);
}

// Also if the parked second player would be nearer
TEST_F(Monsters, hunt_whoever_plays_across_the_whole_room) {
    enter_haunted_hall();
    player().x = 2400;
    // 2400 - 1900 puts the monster at 500, so it has to cross most of the room.
    put(-1900).wake();
    EXPECT_GE(frames_until_state(actor), 0);
}

TEST_F(Monsters, throw_whom_they_catch_back_into_the_room_before) {
    enter_haunted_hall();
    auto& monster = put(200);
    monster.wake();
    ASSERT_GE(frames_until_state(actor), 0);
    // The key is held from the moment he is caught. It must not move him out of the catch, yet it
    // has to work again as soon as he is let go in the other room.
    hold(right);
    // An exact count: the change of rooms comes 150 frames after the catch, neither sooner nor
    // later.
    EXPECT_EQ(frames_until([] { return room::current() == first_room; }, 200), 150);
    frames(60);
    EXPECT_GT(player().x, 150) << "it plays on";
}

TEST_F(Monsters, throw_who_comes_out_of_a_secret_back_to_the_door_before_it) {
    const Room cake("kidsparty_floor2_3"), secret("kidsparty_secret1");
    play_from(cake);
    // Goes in and out again: from cake through its portal into the secret, then through the
    // secret's portal back to cake. The portal is looked up anew each time because it belongs to
    // the room just entered.
    for (const Room next : {secret, cake}) {
        const auto& portal = *first<obj_secretportal>();
        player().x = double(portal.x);
        player().y = double(portal.y);
        ASSERT_GE(frames_until([&] { return room::current() == next; }), 0);
        // Wait until the arrival is over, or the next step would move a player who is still coming
        // out of the portal.
        ASSERT_GE(frames_until([] { return !instance_exists<obj_secretportalstart>(); }), 0);
    }
    const double caught_at = player().x;
    put(0).wake();
    ASSERT_GE(frames_until_state(actor), 0);
    ASSERT_GE(frames_until_state(normal), 0);
    // He came out at the portal and was caught there. More than 500 pixels away from it means that
    // he was moved to another place, not merely released.
    EXPECT_GT(std::abs(player().x - caught_at), 500);
}

TEST_F(Monsters, end_nothing_but_time_and_points_in_the_escape) {
    enter_haunted_hall();
    auto& monster = put(200);
    global.panic = true;
    global.collect = 1000;
    monster.wake();
    ASSERT_GE(frames_until_state(actor), 0);
    // Checked in the very frame of the catch: the monster does not stay with its victim but is
    // back in its place and asleep, ready to be woken again.
    EXPECT_EQ(monster.state, introidle);
    EXPECT_EQ(monster.x, monster.xstart) << "it waits where it came in";
    // The catch takes its usual 150 frames, but then leads to animatronic in the same room instead
    // of to the room before. That state costs him at least 300 frames more, and points.
    EXPECT_EQ(frames_until_state(animatronic, 200), 150);
    EXPECT_EQ(room::current(), second_room);
    EXPECT_GE(frames_until_state(normal, 500), 300);
    EXPECT_LT(global.collect, 1000);
}

// He is let go on the spot, with a noisy floor below him.
TEST_F(Monsters, sleep_on_in_the_escape_while_somebody_stands_in_their_place) {
    enter_haunted_hall();
    // At distance 0 the monster and the player share one place, which is what keeps it asleep at
    // the first wake.
    auto& monster = put(0);
    global.panic = true;
    monster.wake();
    EXPECT_EQ(monster.state, introidle);
    player().x += 200;
    // No frame passes between the two calls, so the distance of 200 is all that differs.
    monster.wake();
    EXPECT_EQ(monster.state, intro);
}

TEST_F(Monsters, catch_two_who_play_together) {
    enter_haunted_hall();
    global.coop = true;
    obj_player2& partner = *first<obj_player2>();
    partner.x = player().x - 60;
    partner.y = double(player().y);
    // The second player is there from the start, but parked. Only a playing state together with
    // global.coop makes him take part.
    partner.state = normal;
    frames(2);
    auto& monster = put(150);
    monster.wake();
    ASSERT_GE(frames_until([&] { return monster.state == monsterchase; }, 120), 0);
    partner.state = actor_state::comingoutdoor;  // nothing can take him yet
    ASSERT_GE(frames_until_state(actor), 0);
    // The first catch must not settle things for both: the partner still has to be taken within 60
    // frames, before the room changes.
    EXPECT_GE(frames_until([&] { return partner.state == actor; }, 60), 0);
    ASSERT_GE(frames_until([] { return room::current() == first_room; }, 200), 0);
    frames(5);
    EXPECT_EQ(player().state, normal);
    EXPECT_EQ(partner.state, normal);
    // Both arrive at the same door, so they have to be set apart by at least 30 pixels.
    EXPECT_GE(std::abs(player().x - partner.x), 30) << "one would hide the other";
}

TEST_F(Monsters, that_belong_to_the_escape_wait_for_it_and_then_like_any_other) {
    enter_haunted_hall(thing("obj_robotmonster", 500, "escape=1"));
    // Asks for the general kind, so that no monster of whatever sort may be there before the
    // escape.
    EXPECT_FALSE(instance_exists<obj_monster>());
    global.panic = true;
    ASSERT_GE(frames_until([] { return instance_exists<obj_monster>(); }, 60), 0);
    // The escape brings it in but does not set it on anybody; it still has to be woken.
    EXPECT_EQ(first<obj_monster>()->state, introidle);
}

// Whoever begins in the room has no other to go back to, and nobody is caught on his way out.
TEST_F(Monsters, never_leave_anybody_frozen) {
    enter_haunted_hall();
    // An empty room stands for having no room before. The catch then has to end in this same room,
    // with the player free again.
    player().journey.lastroom = {};
    put(60).wake();
    ASSERT_GE(frames_until_state(actor, 200), 0);
    ASSERT_GE(frames_until_state(normal, 200), 0);
    // A few frames more, to show that he stays free and is not caught anew at once.
    frames(5);
    EXPECT_EQ(room::current(), second_room);
    EXPECT_EQ(state(), normal);

    // The passage lies right on the player and the monster is put there too, so leaving and being
    // caught compete. Leaving has to win, and he must be able to walk afterwards.
    auto& way_out = instance_create<obj_hallway>(player().x, player().y);
    way_out.targetRoom = first_room;
    put(0).wake();
    ASSERT_GE(frames_until([] { return room::current() == first_room; }, 200), 0);
    frames(30);
    hold(right);
    frames(30);
    EXPECT_GT(player().hsp, 0);
}

TEST_F(Monsters, see_ahead_but_neither_far_up_nor_below_cover) {
    enter_haunted_hall(concat("obj_solid 400,", floor - 64, " scale 4,1\n"));
    auto& monster = put(0);
    const struct {
        const char* where;
        double ahead, up;
        bool seen;
    } places[] = {{"before it", 290, 0, true},    {"too far", 310, 0, false},
                  {"behind it", -50, 0, false},   {"above it", 50, 190, true},
                  {"on a ledge", 50, 210, false}, {"deep below", 50, -2000, true}};
    // No frame runs in this loop, so a player put into the air or below the floor stays there
    // while he is looked for. The pairs enclose the limits: 290 is seen and 310 is not, 190 above
    // is seen and 210 is not. Downwards even 2000 is no hindrance.
    for (const auto& [where, ahead, up, seen] : places) {
        player().x = monster.x + ahead;
        player().y = monster.y - up;
        EXPECT_EQ(scr_monster_detect(monster, player()), seen) << where;
    }
    // The block reaches from 400 to 528 and leaves 32 pixels free above the floor. At 460 he is
    // below it, at 560 beside it. From 300 both are within reach, 160 and 260 away, so only the
    // cover makes the difference.
    player().x = 460;
    player().y = standing;
    monster.x = 300;
    player().state = crouch;
    // The state alone does not change his outline while no frame runs, so the crouching mask is
    // set here as well.
    player().mask_index = player().spr_crouch;
    EXPECT_FALSE(scr_monster_detect(monster, player())) << "it ducks below a gap of one cell";
    player().x = 560;
    EXPECT_TRUE(scr_monster_detect(monster, player())) << "it ducks in the open";
}

TEST_F(Monsters, hunt_in_four_ways) {
    const std::string step = concat("obj_solid 900,", floor - 32, "\n");
    // Brings a monster into its chase and then lets it run for 200 frames. The player becomes
    // untouchable but stays where he is, to the left of the obstacle, so the monster's final place
    // shows whether it got past. Takes any kind, hence the auto parameter.
    const auto waits_for = [&](auto& monster) {
        monster.wake();
        frames_until([&] { return monster.state == monsterchase; }, 120);
        player().state = actor_state::titlescreen;  // out of reach
        frames(200);
    };
    enter_haunted_hall(step);
    auto& robot = put(1400);
    waits_for(robot);
    // The step is one cell wide, from 900 to 932. The robot comes from the right and has to stay
    // on that side.
    EXPECT_GT(robot.x, 930) << "a step stops the robot";

    enter_haunted_hall(step);
    auto& blob = put<obj_blobmonster>(1400);
    waits_for(blob);
    EXPECT_LT(blob.x, 900) << "the blob climbs over it";

    // Unlike the step, this wall stands over the full height of the hall, so that nobody could get
    // past by climbing.
    enter_haunted_hall(concat("obj_solid 900,32 scale 1,", high, "\n"));
    auto& puppet = put<obj_puppetmonster>(1100);
    waits_for(puppet);
    EXPECT_LT(puppet.x, 900) << "the puppet comes through walls";

    enter_haunted_hall();
    auto& hillbilly = put<obj_hillbillymonster>(600);
    hillbilly.wake();
    // Wait for its full speed to the left, since only then does it have a slide to show.
    ASSERT_GE(frames_until([&] { return hillbilly.hsp == -8; }, 300), 0);
    // Now the player is behind it. At 8 pixels a frame, more than 40 pixels further left means
    // that it kept going for over five frames before it could turn.
    player().x = hillbilly.x + 60;
    player().state = actor_state::titlescreen;
    const double x = hillbilly.x;
    frames(20);
    EXPECT_LT(hillbilly.x, x - 40) << "it slides past who doubles back";
}

TEST_F(Monsters, are_stopped_by_barricades_until_the_escape) {
    for (const bool escape : {false, true}) {
        // Set before the hall is built, so that the barricade comes into being with the escape
        // already on or off.
        global.panic = escape;
        enter_haunted_hall(concat("obj_solid_goblinraid 900,32 scale 1,", high, "\n"));
        player().state = actor_state::titlescreen;  // out of reach
        auto& robot = put(1100);
        // Sets the chase directly, without wake and its intro, so all 200 frames are left for the
        // way to the barricade.
        robot.state = monsterchase;
        frames(200);
        EXPECT_EQ(robot.x < 900, escape);
    }
}

TEST_F(Monsters, of_cheese_wait_where_a_passage_is_too_low_to_climb) {
    // The upper block ends at floor - 96 and the step's top is at floor - 32, which leaves 64
    // pixels above the step, against 96 in front of it.
    enter_haunted_hall(concat("obj_solid 900,", floor - 32, "\nobj_solid 900,", floor - 128, " scale 9,1\n"));
    player().state = actor_state::titlescreen;
    auto& blob = put<obj_blobmonster>(1000);
    blob.state = monsterchase;
    // Here -1 is the wanted result: for 200 frames the blob must not fall out of its chase, though
    // it cannot get on.
    EXPECT_EQ(frames_until([&] { return blob.state != monsterchase; }, 200), -1);
    EXPECT_LT(blob.x, 970) << "at the step";
}

// It both hears and sees somebody, who is out of reach above it.
TEST_F(Monsters, that_climb_to_the_ceiling_hang_from_it_head_down) {
    enter_haunted_hall();
    auto& blob = put<obj_blobmonster>(200);
    frames(10);
    blob.state = actor_state::patrol;
    // It stands to the right of the player, so it has to be turned left to see him.
    blob.image_xscale = -1;
    player().state = actor_state::titlescreen;
    scr_soundeffect(sfx_groundpound);
    // Both at once: high up, and still or again in the chase, so that a blob merely on its way up
    // does not count.
    ASSERT_GE(frames_until([&] { return blob.y < 200 && blob.state == monsterchase; }, 100), 0);
    EXPECT_EQ(blob.yscale, -1);
}

TEST_F(Monsters, of_the_older_make_find_players_by_themselves) {
    for (const char* kind : {"obj_robotmonsterOLD", "obj_blobmonsterOLD", "obj_hillbillymonsterOLD"}) {
        SCOPED_TRACE(kind);
        enter_haunted_hall();
        // Nobody calls wake here. The older kinds are made by name and only turned towards the
        // player, 350 pixels to their left.
        instance_create(player().x + 350, standing, find_kind(kind)).image_xscale = -1;
        EXPECT_GE(frames_until_state(actor, 300), 40);
    }
    enter_haunted_hall();
    auto& robot = instance_create(player().x + 120, standing, find_kind("obj_robotmonsterOLD"));
    EXPECT_EQ(frames_until_state(actor, 60), -1) << "one can sneak up behind it";
    // It may have walked during the 60 frames, so it is put back to the same distance. Now only
    // its direction and the jump differ from before.
    robot.x = player().x + 120;
    robot.image_xscale = -1;
    hold(jump);
    EXPECT_GE(frames_until([] { return instance_exists(find_kind("obj_robotmonsterhand")); }, 100), 0)
        << "it reaches up for who jumps";
    EXPECT_TRUE(robot.alive());
}

TEST_F(Monsters, of_the_older_make_don_t_walk_out_of_the_room_through_its_floor) {
    std::string room = hall(60, high);
    // Cuts three cells out of the last line of the map, which begin 20 characters before its end.
    // That makes a hole in the floor, to the right of where the monsters start.
    room.replace(room.find("\nthings") - 20, 3, "   ");
    for (const char* kind : {"obj_robotmonsterOLD", "obj_blobmonsterOLD"}) {
        SCOPED_TRACE(kind);
        enter(room);
        // A Ref turns false once its instance is gone, where a plain reference would dangle if the
        // monster fell out of the room.
        const Ref<Instance> monster(instance_create(1200, standing, find_kind(kind)));
        // A vanished monster also ends the wait; the assertion further down then tells that apart
        // from one that turned back.
        EXPECT_GE(frames_until([&] { return !monster || monster->image_xscale < 0; }, 100), 60);
        frames(100);
        ASSERT_TRUE(monster);
        EXPECT_EQ(monster->y, standing);
    }
}

TEST_F(Monsters, look_into_a_room_from_above) {
    enter_haunted_hall("obj_puppetsafezone 0,0 scale 10,20\n");
    // The safe round comes first because its puppet goes away. The one left after the loop is
    // therefore that of the second round, which found the player.
    for (const bool safe : {true, false}) {
        const Ref<obj_puppetmonster> puppet(put<obj_puppetmonster>(800));
        puppet->state = actor_state::patrol;
        player().x = safe ? 200 : 600;
        // Waits for either ending, leaving or attacking. Both have to take at least 200 frames.
        ASSERT_GE(frames_until([&] { return !puppet || puppet->state == monsterchase; }, 900), 200);
        EXPECT_EQ(bool(puppet), !safe);
    }
    EXPECT_LT(first<obj_puppetmonster>()->y, 200) << "it hangs from the ceiling";
}

// The tracker

TEST_F(Monsters, come_when_they_hear_something) {
    enter_haunted_hall(concat("obj_monstertrackingrooms 0,0\nobj_hallwaymonster 2200,", floor - 128,
                              " scale 1,4\nobj_hallwaymonster 200,", floor - 128, " scale 1,4\n"));
    auto& tracker = *first<obj_monstertrackingrooms>();
    const auto& robot = tracker.monster_pos[0];
    frames(100);
    // The position counts rooms, and this room is 1. A hundred quiet frames must not bring the
    // robot nearer.
    ASSERT_EQ(robot.x, 3) << "two rooms away, beyond the next";
    scr_soundeffect(sfx_groundpound);
    // One loud sound is enough to bring it in, but only after some 200 frames.
    EXPECT_GE(frames_until([] { return instance_exists<obj_robotmonster>(); }, 210), 190);
    auto& monster = *first<obj_robotmonster>();
    EXPECT_EQ(monster.state, actor_state::investigate);
    // It has to use the doorway at 2200 and not the one at 200, as it was in a room with a higher
    // number.
    EXPECT_GT(monster.x, 2000) << "from the side on which it was";
    player().state = actor_state::titlescreen;  // out of reach
    frames(700);
    EXPECT_EQ(robot.x, 1) << "it stays with the players";

    go(first_room);
    EXPECT_FALSE(instance_exists<obj_robotmonster>());
}

TEST_F(Monsters, stand_in_their_doorway_also_beside_those_that_come_with_the_escape) {
    enter_haunted_hall(concat("obj_monstertrackingrooms 0,0\nobj_doorMonster 1000,", floor - 32, "\n",
                              thing("obj_robotmonster", 2000, "escape=1")));
    EXPECT_FALSE(instance_exists<obj_robotmonster>());
    // The tracker's position has to outlast the restart, which builds the room's things anew and
    // puts the robot into the doorway.
    first<obj_monstertrackingrooms>()->monster_pos[0] = {1, 0};  // this room
    room::restart();
    frames(1);
    ASSERT_TRUE(instance_exists<obj_robotmonster>());
    // 1000 + 32 is the doorway; the robot that belongs to the escape would be at 2000.
    EXPECT_NEAR(first<obj_robotmonster>()->x, 1032, 0);
}

TEST_F(Monsters, are_woken_again_and_again_in_the_escape_but_give_a_head_start) {
    enter_haunted_hall("obj_monstertrackingrooms 0,0\n");
    auto& monster = put(400);
    global.panic = true;
    // The test never calls wake; the tracker does it, after no less than 360 frames.
    EXPECT_GE(frames_until([&] { return monster.state == intro; }, 500), 360);
    ASSERT_GE(frames_until_state(actor, 300), 60);
    ASSERT_GE(frames_until_state(animatronic, 300), 0);
    // Counted from the release into animatronic, so that a caught player gets the same head start
    // again.
    EXPECT_GE(frames_until([&] { return monster.state == intro; }, 600), 360);
}

// Guards

TEST_F(Monsters, are_called_by_a_guard_some_time_after_he_has_seen_somebody) {
    enter_haunted_hall(thing("obj_patroller", 500) + concat("obj_monstergate 2000,", floor - 160, "\n"));
    obj_baddie& guard = *first<obj_baddie>();
    auto& monster = put(1500);
    const auto& gate = *first(find_kind("obj_monstergate"));
    player().x = 100;
    ASSERT_GE(frames_until([&] { return guard.hsp != 0; }), 0);
    frames(60);
    // The alarm is not running, so the guard has walked for 60 frames without noticing the player
    // at 100.
    EXPECT_EQ(std::as_const(guard.alarm)[5], -1);
    // Multiplied by the guard's direction, so that the player appears in front of him whichever
    // way he walks.
    player().x = guard.x + 150 * guard.image_xscale;
    frames(2);
    player().x = 100;  // he hides again
    // Two frames in sight are enough, and hiding does not call it off: the monster wakes exactly
    // 300 frames later.
    EXPECT_EQ(frames_until([&] { return monster.state == intro; }, 400), 300);
    EXPECT_NEAR(guard.hsp, 0, 0);
    frames(20);
    // It began at floor - 160, so it has risen by more than 40 pixels.
    EXPECT_LT(gate.y, floor - 200) << "the gate rises";

    for (Sprite face : {player().spr_taunt, Sprite(spr_player_ratmounttaunt)}) {
        // Puts the monster back to waiting, so that the next intro can only come from the taunt.
        monster.wait_again();
        player().state = normal;
        frames(100);
        player().state = actor_state::taunting;
        player().sprite_index = face;
        EXPECT_LE(frames_until([&] { return monster.state == intro; }, 20), 2)
            << "a taunt is reported at once";
    }
}

TEST_F(Monsters, are_called_by_cameras_that_turn_to_and_fro) {
    enter_haunted_hall("obj_camerapatrol 1000,200\n");
    obj_baddie& camera = *first<obj_baddie>();
    player().x = 100;
    // First reach the start of a turn to the right; a count begun in the middle would come out too
    // short.
    frames_until([&] { return camera.image_xscale > 0; }, 250);
    EXPECT_EQ(frames_until([&] { return camera.image_xscale < 0; }, 250), 200);
    EXPECT_EQ(camera.x, 1000);
    EXPECT_EQ(camera.y, 200);
}

// A super taunt strikes all enemies in view, and the gate would stay shut for good.
TEST_F(Monsters, are_called_by_a_camera_in_the_floor_even_after_a_super_taunt) {
    enter_haunted_hall(
        concat("obj_camerapatrol 300,", floor + 20, "\nobj_monstergate 600,", floor - 160, "\n"));
    const auto& gate = *first(find_kind("obj_monstergate"));
    player().supercharged = true;
    hold(up);
    tap(taunt);
    ASSERT_GE(frames_until([&] { return !player().supercharged && state() == normal; }), 0);
    // Without up, the second taunt is an ordinary one, the kind the camera has to report.
    release(up);
    tap(taunt);
    frames(20);
    EXPECT_LT(gate.y, floor - 200);
}

}  // namespace

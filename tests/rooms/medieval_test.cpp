// Who wears the castle's armour always gets on.

#include "game/enemies/framework/explosives.h"
#include "game/player/character.h"
#include "game/player/reset.h"
#include "tests/play.h"

namespace {

using Medieval = Play;

// Whoever only jumps twice, and steps back from what stops him
TEST_F(Medieval, leaves_no_clumsy_knight_before_a_gate) {
    // Each row is one gate: the room, the door he comes in by, the way he runs, and the room that
    // has to be reached. The rows form two walks: 3 to 3b to 4 rightwards, and 9b to 9 to 7
    // leftwards.
    constexpr struct {
        const char *room, *door;
        Key to;
        const char* next;
    } rooms[] = {{"medieval_3", "C", right, "medieval_3b"},
                 {"medieval_3b", "D", right, "medieval_4"},
                 {"medieval_9b", "K", left, "medieval_9"},
                 {"medieval_9", "J", left, "medieval_7"}};
    play_from();
    for (const auto& [room, door, to, next] : rooms) {
        player().journey.targetDoor = door;
        room::go_to(Room(room));
        frames(2);
        // The armour is put on by hand once the room has run two frames, and its idle sprite with
        // it, since setting the state alone leaves sprite_index as it was.
        player().state = actor_state::knightpep;
        player().sprite_index = player().spr_knightpepidle;
        const Key back = to == right ? left : right;
        const auto is_through = [&] { return room::current() == Room(next); };
        // One try takes at most 22 + 2 + 22 + 50 + 8 = 104 frames, so a knight who is stuck gives
        // up after 40 of them, or 4160 frames. Each wait ends early once the next room is reached.
        for (int tries = 0; tries < 40 && !is_through(); ++tries) {
            hold(to);
            // The first jump is followed by 2 frames without the key, so that the second press
            // comes right after it; the 50 after the second give him time to come down and walk
            // on.
            for (const int rest : {2, 50}) {
                hold(jump);
                frames_until(is_through, 22);
                release(jump);
                frames_until(is_through, rest);
            }
            release(to);
            hold(back);
            frames_until(is_through, 8);
            release(back);
        }
        EXPECT_TRUE(is_through()) << room << ": stuck at " << player().x << ", " << player().y;
    }
}

// Behind the priests, only runners get on
TEST_F(Medieval, takes_the_armour_also_from_who_jumps_over_its_priests) {
    constexpr struct {
        const char *room, *door;
        double x;
        Key to;
        const char* next;
    } rooms[] = {{"medieval_3b", "E", 4100, right, "medieval_4"},
                 {"medieval_7", "H", 150, left, "medieval_6"}};
    play_from();
    for (const auto& [room, door, x, to, next] : rooms) {
        player().journey.targetDoor = door;
        room::go_to(Room(room));
        frames(2);
        player().x = x;
        player().y -= 32;  // the floor may be higher there
        player().state = actor_state::knightpep;
        hold(to);
        hold(jump);
        // A negative result means that the room was not reached in time. The check below would
        // then tell nothing about the next room, so the test stops.
        ASSERT_GE(frames_until([&] { return room::current() == Room(next); }), 0) << room;
        // Both keys stay held for these frames, so he has to lose the armour while still running
        // and jumping.
        frames(60);
        EXPECT_NE(state(), actor_state::knightpep) << next;
        release(jump);
        release(to);
    }
}

// Below the throne, and whoever plays gets through. M taunts only in a jump.
TEST_F(Medieval, opens_its_last_hall_for_a_cannonball_sent_back) {
    constexpr double before_cannon = 3200, behind_rats = 3900;
    play_from();
    for (const Character who : {Character::P, Character::N, Character::V, Character::M, Character::W}) {
        // The last character is still in medieval_10, so the next one is set up in the room before
        // it and then enters the hall afresh.
        room::go_to(Room("medieval_9b"));
        frames(2);
        scr_playerreset();
        player().character = who;
        scr_characterspr(player());
        player().journey.targetDoor = "K";
        room::go_to(Room("medieval_10"));
        frames(2);
        player().x = before_cannon;
        player().state = actor_state::normal;
        const auto is_through = [&] { return player().x > behind_rats; };

        const auto ball_comes = [&] {
            // There may be no ball yet, hence the test for null. With the player at 3200, a ball
            // at 3259 is near enough, while one at 3260 is too far and one at 3199 has already
            // passed.
            const auto* ball = first<obj_canongoblinbomb>();
            return ball && ball->x > player().x && ball->x - player().x < 60;
        };
        ASSERT_GE(frames_until(ball_comes), 0) << who;
        if (who == Character::M) tap(jump);
        tap(taunt);
        // The ball gets these frames to fly back before the player starts to walk the 700 to
        // behind_rats.
        frames(60);
        hold(right);
        EXPECT_GE(frames_until(is_through), 0) << who << " stuck at " << player().x << ", " << player().y;
        release(right);
    }
}

}  // namespace

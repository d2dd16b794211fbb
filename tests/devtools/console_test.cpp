/*
 * Works the developer console in two ways: typed text goes through the input layer, as from a
 * keyboard, while run() takes a whole line and returns its answer. Travel takes time, so tests
 * wait for the room and then for the player's normal state. The rest checks that a change of
 * character in the midst of another state never leaves the player stuck in it.
 */
#include "game/devtools/console.h"

#include "runtime/game.h"
#include "runtime/input.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

constexpr int f5 = 116;

TEST_F(Play, the_console_leads_anywhere_and_the_game_hears_nothing_of_it) {
    play_from(characterselect);
    input::press_key(f5);
    frames(1);
    input::release_key(f5);
    auto& console = *first<obj_console>();
    ASSERT_TRUE(console.open);
    // Tab completes entr to entrance_, as far as the names agree, and the 8 finishes it. The
    // backspace must take away ü whole, although it is two bytes in UTF-8. The line break runs the
    // command.
    input::write("room entr\t8 ü\bC\n");
    frames(1);
    EXPECT_EQ(console.said.back(), "> room entrance_8 C");
    ASSERT_GE(frames_until([] { return room::current() == Room("entrance_8"); }, 200), 0);
    EXPECT_GE(frames_until_state(actor_state::normal, 100), 0);

    for (const auto& [line, answer] : {std::pair{"room nowhere A", "Room nowhere not found"},
                                       {"room entrance_1", "At which door? room entrance_1 A"},
                                       {"character M", "Character M not found"},
                                       {"character", ""}})
        EXPECT_EQ(console.run(line), answer);
    console.run("character V");
    EXPECT_EQ(player().character, Character::V);
    // Changing the character also puts the player into a pose, which is why a scene's actor state
    // must be left alone below.
    EXPECT_EQ(state(), actor_state::taunting);
    player().state = actor_state::actor;
    console.run("character N");
    EXPECT_EQ(state(), actor_state::actor) << "a scene would wait for him for ever";
    input::write("\"\t\b\n\"roo\t8\n");  // a quotation mark may still be open
    frames(1);
    EXPECT_EQ(console.said.back(), "At which door? room 8 A");
    input::write("\x1b");
    frames(1);
    EXPECT_FALSE(console.open);

    // The same key closed the console a moment ago without reaching the game. Now that the console
    // is shut it pauses, and then no player exists for the commands to work on.
    tap(Key(27));
    ASSERT_GE(frames_until([] { return !instance_exists<obj_player>(); }, 60), 0);
    for (const char* line : {"room tower_1 A", "character V"})
        EXPECT_EQ(console.run(line), "Nobody moves while the game is paused");
}

TEST_F(Play, whom_the_console_changes_while_he_brakes_comes_to_rest) {
    enter(hall(60, 6));
    hold(right);
    hold(attack);
    frames(60);
    release(right);
    release(attack);
    // Long enough after the release for the brakes to be on, yet before he stands; the assertion
    // below makes sure of it.
    frames(16);
    ASSERT_EQ(state(), actor_state::skid);
    instance_create<obj_console>(0, 0).run("character V");
    EXPECT_GE(frames_until_state(actor_state::normal, 100), 0);
}

TEST_F(Play, whom_the_console_changes_while_something_holds_him_is_let_go) {
    using enum actor_state;
    for (const auto& [holds, things] :
         {std::pair{tube,
                    "obj_tubeenter 768,416 hsp=1 vsp=0\nobj_tuberight 1088,416\nobj_tubeexitmach 1408,416"},
          {trashstart, "obj_trash 800,434"},
          {bump, "obj_grabbiehand 800,434"},
          {stringfall, "obj_stringycheese 800,320"},
          {hitstop, "obj_chainsaw 800,434"}}) {
        SCOPED_TRACE(things);
        enter(hall(80, 14, things));
        // Puts him where the thing is; for the tube that is between its entrance at 768 and the
        // first bend at 1088.
        player().x = 800;
        ASSERT_GE(frames_until_state(holds, 90), 0);
        // Hitstop is short, so it gets a single frame, while the others are left to take a firm
        // hold. The assertion after it proves that the change falls within the hold.
        frames(holds == hitstop ? 1 : 12);
        ASSERT_EQ(state(), holds);
        instance_create<obj_console>(0, 0).run("character V");
        EXPECT_EQ(player().character, Character::V);
        hold(right);
        // Being normal isn't enough: he must also stand on the ground. The long limit leaves time
        // for a fall or a walk.
        EXPECT_GE(frames_until([&] { return state() == normal && player().grounded; }, 1000), 0)
            << int(state());
        release(right);
        // Closes this round's game, so that the next thing in the list starts with a fresh one.
        game::end();
    }
}

TEST_F(Play, the_console_leads_out_of_the_title) {
    play_from(Realtitlescreen);
    first<obj_console>()->run("room entrance_1 A");
    ASSERT_GE(frames_until([] { return room::current() == Room("entrance_1"); }, 200), 0);
    EXPECT_GE(frames_until_state(actor_state::normal, 100), 0);
}

}  // namespace

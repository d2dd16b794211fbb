/*
 * Opens the pause with simulated keys and pads and checks what the game looks like afterwards:
 * whether the world goes on unchanged, when a pause is refused, and where restart and exit lead.
 * The tests enter a room, let it settle, and then go through the fixture, where pause() opens the
 * menu and choose() walks down from its top item. Item 0 resumes, 2 restarts the level and 3
 * leaves. Journeys, partner and level records are set by hand beforehand, because they decide
 * where a choice leads.
 */
#include <algorithm>
#include <cmath>
#include <sstream>

#include "game/common/global.h"
#include "game/front_end/menus.h"
#include "game/front_end/sounds.h"
#include "game/hub/cutscenes/scene.h"
#include "game/player/controllers.h"
#include "game/player/coop.h"
#include "game/presentation/music.h"
#include "game/progression/fade.h"
#include "game/progression/save/save_system.h"
#include "runtime/files.h"
#include "runtime/game.h"
#include "runtime/input.h"
#include "runtime/random.h"
#include "tests/play.h"

namespace {

constexpr Key start = Key(27);
// Counted in frames, not in rooms.
constexpr int rooms_to_settle = 40;

ROOM(entrance_1);
ROOM(entrance_2);

struct Pause : Play {
    obj_pause& menu() { return *first<obj_pause>(); }
    bool paused() { return menu().pause; }
    void press(Key key, int then = 1) {
        tap(key);
        frames(then);
    }
    // Waits up to 20 frames for the menu to report a pause and then 15 more before anything is
    // chosen. A failed assertion in here leaves this helper and not the test that called it.
    void pause() {
        press(start);
        ASSERT_GE(frames_until([&] { return paused(); }, 20), 0);
        frames(15);
    }
    // Counts from the top, so it needs a menu that has just been opened: choose(2) presses down
    // twice and then jump. On a cursor that has already moved it would land further down.
    void choose(int item) {
        for (int i = 0; i < item; ++i) press(down);
        press(jump);
    }
    // What a player can tell of the world, and what decides how it goes on
    std::string world() {
        std::ostringstream told;
        for (const Instance* each : kind_of<Instance>->instances) {
            // The pause menu and the save system may differ between two runs that are otherwise
            // alike, and dead instances no longer matter.
            if (is_a<obj_pause>(*each) || is_a<obj_savesystem>(*each) || !each->alive()) continue;
            told << each->kind()->name << each->awake() << ' ' << each->x << ' ' << each->y << ' '
                 << each->hspeed << ' ' << each->image_index << ' ' << each->image_alpha;
            for (int i = 0; i < alarm_count; ++i) told << ' ' << std::as_const(each->alarm)[i];
            told << '\n';
        }
        told << global.fill << ' ' << global.combotime << ' ' << global.heattime << ' '
             << game::milliseconds();
        // Position, gain and paused state of the music go in as well, so a tune that ran on or
        // stayed quiet after a pause shows up as a difference.
        if (const auto* music = first<obj_music>())
            for (Voice voice : {music->musicID, music->secretmusicID, music->pillarmusicID})
                told << '\n' << audio::position(voice) << ' ' << audio::gain(voice) << audio::paused(voice);
        return told.str();
    }
};

// Plays the same stretch twice, once straight through and once with a pause in the middle, and
// compares the two descriptions as text. Both runs need the same start, which is why the globals
// are replaced and the room is entered anew each time.
TEST_F(Pause, leaves_the_world_as_it_was) {
    const auto play = [&](bool with_pause) {
        global = Globals();
        play_from(entrance_1);
        frames(rooms_to_settle);
        repeated_chance.end();  // it goes by frames, and one of them has more
        // Both generators start from the same seed, so the runs draw the same numbers as long as
        // the pause draws none of its own.
        chance.seed(3);
        chance_looks.seed(3);
        global.panic = true;
        global.combotime = global.heattime = full_time;
        // A sound that was paused before the menu opened must still be paused after it closes;
        // otherwise the returned text gets an addition and the comparison fails.
        const Voice silent = audio::play(mu_pause, {.loop = true});
        audio::pause(silent);
        hold(right);
        frames(30);
        if (with_pause) input::press_key(start);
        // This frame passes in both runs, with or without the key, so that they stay equally long.
        frames(1);
        input::release_key(start);
        int asleep = 0;
        // Counts 60 frames of play; frames spent in the pause go to asleep instead. The limit of
        // 200 keeps a menu that never closes from hanging the test.
        for (int played = 0; played < 60; ++played) {
            frames(1);
            for (; paused() && asleep < 200; ++asleep) {
                // The direction is let go during the pause and held again from count 61, so the
                // world wakes with the same key down as in the run without a pause.
                if (asleep == 0) release(right);
                if (asleep == 60) hold(jump);  // on RESUME
                if (asleep == 61) release(jump), hold(right);
                frames(1);
            }
        }
        EXPECT_EQ(asleep > 60, with_pause);
        // Jump goes down at count 60, so the menu has fewer than 40 frames to close.
        EXPECT_LT(asleep, 100);
        release(right);
        return world() + (audio::paused(silent) ? "" : " and there is a sound that nobody wanted");
    };
    const std::string without = play(false);
    EXPECT_EQ(play(true), without);
}

TEST_F(Pause, waits_until_nothing_hangs_in_the_air) {
    play_from(entrance_1);
    frames(rooms_to_settle);
    // Tells whether the start key opened a pause. If it did, jump on the top item closes it again,
    // so the next attempt begins in play.
    const auto pauses = [&] {
        press(start, 15);
        const bool did = paused();
        if (did) press(jump, 30);
        EXPECT_FALSE(paused());
        return did;
    };
    EXPECT_TRUE(pauses());
    // A step that returns false never finishes. Handed to keep_playing it must not block the
    // pause, while the same step handed to play_scene must.
    keep_playing({[] { return false; }});
    EXPECT_TRUE(pauses()) << "somebody who bars the way does so for ever";
    play_scene({[] { return false; }});
    EXPECT_FALSE(pauses());
    // The scene would never end by itself, so its handler is removed before the next condition is
    // tried.
    with<obj_cutscene_handler>(instance_destroy);

    first<obj_savesystem>()->state = obj_savesystem::saving;
    EXPECT_FALSE(pauses());
    first<obj_savesystem>()->state = obj_savesystem::idle;

    instance_create<obj_option>(0, 0);
    frames(2);
    EXPECT_FALSE(pauses()) << "the press closes the options and does no more";
    EXPECT_FALSE(instance_exists<obj_option>());
    EXPECT_TRUE(pauses());
}

// Starts the restart from entrance_2, so that arriving in entrance_1 proves a real change of room.
// The second round leaves from there to tower_1.
TEST_F(Pause, leads_back_to_the_start_of_the_level_and_out_of_it) {
    play_from(entrance_1);
    frames(rooms_to_settle);
    global.leveltosave = "entrance";
    global.leveltorestart = entrance_1;
    room::go_to(entrance_2);
    frames(rooms_to_settle);
    constexpr InstanceId used = 1;
    for (int item : {2, 3}) {
        global.collect = 500;
        global.saveroom = {used};
        player().journey.targetRoom = entrance_2;
        // Six frames after the key the pause may still be on its way; the fade is created in that
        // gap, with targetRoom pointing to entrance_2.
        press(start, 6);
        instance_create<obj_fadeout>(0, 0);  // it must not carry the player off after all
        ASSERT_GE(frames_until([&] { return paused(); }, 20), 0);
        frames(15);
        choose(item);
        const Room wanted = item == 2 ? entrance_1 : tower_1;
        ASSERT_GE(frames_until([&] { return room::current() == wanted; }, 30), 0);
        // The room is checked again after 120 frames, since a leftover fade could carry the player
        // off late.
        frames(120);
        EXPECT_EQ(room::current(), wanted);
        EXPECT_EQ(state(), actor_state::normal);
        EXPECT_TRUE(player().visible);
        EXPECT_EQ(global.collect, 0);
        EXPECT_EQ(std::ranges::count(global.saveroom, used), 0);
        EXPECT_FALSE(audio::playing(mu_pause));
        EXPECT_TRUE(audio::playing(first<obj_music>()->musicID));
    }
    // The hub is no level.
    global.baddieroom = {used};
    pause();
    // Restart has no level to go back to here: the menu stays open and the room stays, but
    // baddieroom is emptied all the same.
    choose(2);
    frames(30);
    EXPECT_TRUE(paused());
    EXPECT_EQ(room::current(), tower_1);
    EXPECT_TRUE(global.baddieroom.empty());
}

// The press that leaves must not choose a level, too.
TEST_F(Pause, leads_from_the_hub_over_the_levels_to_the_title_and_no_further) {
    play_from(tower_1);
    frames(rooms_to_settle);
    pause();
    choose(3);
    frames(100);
    ASSERT_EQ(room::current(), rm_levelselect);
    EXPECT_EQ(state(), actor_state::titlescreen);
    pause();
    choose(3);
    frames(200);
    EXPECT_EQ(room::current(), Realtitlescreen);
}

TEST_F(Pause, leads_to_the_levels_also_from_a_hub_that_one_has_come_back_to) {
    play_from(entrance_1);
    frames(rooms_to_settle);
    global.leveltosave = "entrance";
    with<obj_player>([](obj_player& each) {  // as its gate wrote it
        each.journey.backtohubroom = tower_1;
        each.journey.backtohubstartx = 640;
        each.journey.backtohubstarty = 1170;
    });
    // The first exit goes from the level to the hub stored in journey, the second from that hub to
    // the level choice. The stored hub must not send the player back to tower_1 again.
    for (const Room next : {tower_1, rm_levelselect}) {
        pause();
        choose(3);
        frames(60);
        EXPECT_FALSE(instance_exists(find_kind("obj_technicaldifficulty"))) << "nobody is lost";
        frames(60);
        ASSERT_EQ(room::current(), next);
    }
}

TEST_F(Pause, restarts_at_the_door_also_who_was_walking_into_a_hallway) {
    play_from(entrance_1);
    frames(rooms_to_settle);
    global.leveltorestart = entrance_1;
    double begins_at[2];
    // The flag serves as the index: the start without a hallway goes to begins_at[0], the one with
    // it to begins_at[1]. Restarting has to ignore the hallway, or the two positions differ.
    for (bool in_hallway : {false, true}) {
        player().journey.hallway = in_hallway;
        player().journey.hallwaydirection = -1;
        pause();
        choose(2);
        frames(120);
        begins_at[in_hallway] = player().x;
    }
    EXPECT_EQ(begins_at[0], begins_at[1]);
}

TEST_F(Pause, leaves_no_partner_unseen) {
    for (const int item : {2, 3}) {  // restart, exit
        SCOPED_TRACE(item);
        play_from(entrance_1);
        frames(120);
        global.coop = true;
        first<obj_inputAssigner>()->player_input_device[1] = keyboard_device;
        global.leveltosave = "entrance";
        global.leveltorestart = entrance_1;
        frames(120);
        // This reference is used again after the change of room, so the test relies on the same
        // partner going along.
        obj_player2& partner = *first<obj_player2>();
        partner.state = actor_state::gotoplayer;
        partner.x = player().x;
        partner.y = player().y;
        // Waits until the follower exists, so that the pause catches the partner in the middle of
        // being carried.
        ASSERT_GE(frames_until([] { return instance_exists<obj_coopplayerfollow>(); }, 60), 0);
        pause();
        choose(item);
        frames(300);
        EXPECT_FALSE(paused());
        EXPECT_TRUE(partner.visible || partner.state == actor_state::gotoplayer) << int(partner.state);
        // The state and the follower belong together: a partner in gotoplayer without a follower
        // would stay unseen, and a follower without that state would have nobody to carry.
        EXPECT_EQ(partner.state == actor_state::gotoplayer, instance_exists<obj_coopplayerfollow>());
        EXPECT_EQ(std::abs(partner.x - player().x), 40) << "side by side, not one upon the other";
    }
}

TEST_F(Pause, leads_from_the_rooms_before_play_to_the_title) {
    play_from(characterselect);
    frames(rooms_to_settle);
    // These differ from the values expected at the end, so the checks prove that the title resets
    // them.
    player().character = Character::N;
    player().paletteselect = 5;
    global.coop = true;
    pause();
    choose(3);
    frames(5);
    EXPECT_EQ(room::current(), Realtitlescreen);
    EXPECT_EQ(state(), actor_state::titlescreen);
    EXPECT_EQ(player().character, Character::P);
    EXPECT_EQ(player().paletteselect, 1);
    EXPECT_FALSE(global.coop);
}

TEST_F(Pause, outlasts_a_pad_that_is_pulled_out) {
    play_from(entrance_1);
    frames(rooms_to_settle);
    const auto tap_pad = [&](int button, int then) {
        input::press_pad(2, button);
        frames(1);
        input::release_pad(2, button);
        frames(then);
    };
    input::connect_pad(2);
    tap_pad(input::pad_face2, 5);
    tap_pad(input::pad_start, 30);
    ASSERT_TRUE(paused());
    // Losing the pad takes the menu away but doesn't wake the world. Start on the returned pad
    // brings the menu back, and obj_player1 stays absent until face1 resumes.
    input::disconnect_pad(2);
    frames(10);
    EXPECT_FALSE(instance_exists<obj_pause>());
    input::connect_pad(2);
    tap_pad(input::pad_start, 5);
    ASSERT_TRUE(instance_exists<obj_pause>());
    EXPECT_FALSE(instance_exists<obj_player1>()) << "the pause goes on";
    // Taken while paused: the game's clock has to move on once play resumes.
    const double before = game::milliseconds();
    tap_pad(input::pad_face1, 30);
    EXPECT_TRUE(instance_exists<obj_player1>());
    EXPECT_GT(game::milliseconds(), before);
}

}  // namespace

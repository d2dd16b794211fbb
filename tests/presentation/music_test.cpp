/*
 * Checks which track plays in which room, where it goes on, and how it gives way to secrets, the
 * pillar and the escape. Tracks are picked by room name, so the tests walk through rooms made up
 * under those names and compare voices, positions and gains. Flags such as secret are set before
 * the room change that reacts to them. Positions are in seconds and 60 frames make one.
 */
#include "game/presentation/music.h"

#include "game/progression/escape.h"
#include "tests/presentation/stage.h"

namespace {

// The music object is put into the first hall alone. The rooms that go makes have none, so it has
// to live on through the changes, and voices can be compared across them.
class Music : public Stage {
  protected:
    Music() {
        enter(hall(60, 18, "obj_music 0,0"));
        frames(1);
    }
    obj_music& music() { return *first<obj_music>(); }

    void go(const char* name, const std::string& things = "") {
        room::add(read_room("room " + std::string(name) +
                            "\nsize 2000x540\nthings\nobj_doorA 100,300\nobj_solid 0,400 scale 63,1\n" +
                            things));
        room::go_to(Room(name));
        frames(1);
    }
    double position() { return audio::position(music().musicID); }
};

TEST_F(Music, rooms_of_one_track_play_on_and_others_go_on_where_it_was) {
    go("badland_1");
    const Voice first_track = music().musicID;
    EXPECT_TRUE(audio::playing(first_track));
    frames(120);
    go("badland_8a");
    EXPECT_EQ(music().musicID, first_track);
    // A room name without a track of its own leaves the music as it is.
    go("nowhere_in_particular");
    EXPECT_EQ(music().musicID, first_track);
    const double reached = position();
    EXPECT_GT(reached, 2);
    go("badland_9");
    EXPECT_FALSE(audio::playing(first_track));
    EXPECT_NEAR(position(), reached, 0.1);

    go("dungeon_9");
    // Two seconds in, so that a position carried over to the next track would show up clearly as
    // more than 0.1.
    frames(120);
    go("dungeon_1");
    EXPECT_LT(position(), 0.1);
    go("rank_room");
    EXPECT_EQ(music().musicID, no_voice);
}

TEST_F(Music, a_secret_has_its_own_and_the_rooms_waits_for_the_players) {
    go("saloon_1");
    frames(100);
    const Voice track = music().musicID;
    const double reached = position();
    music().secret = true;
    go("saloon_secret1");
    EXPECT_TRUE(audio::paused(track));
    EXPECT_EQ(music().secretmusic, Sound("mu_saloonsecret"));
    // The secret's track starts as far in as the room's track had come, while that one is paused.
    EXPECT_NEAR(audio::position(music().secretmusicID), reached, 0.1);
    frames(100);
    music().secret = false;
    music().secretend = true;
    go("saloon_2");
    EXPECT_FALSE(audio::paused(track));
    // 100 frames have gone by in the secret, so being back at the old position proves that the
    // track stood still meanwhile.
    EXPECT_NEAR(position(), reached, 0.1);
    EXPECT_EQ(music().secretmusicID, no_voice);
}

TEST_F(Music, of_a_secret_is_over_when_the_time_is) {
    go("saloon_1");
    music().secret = true;
    go("saloon_secret1");
    run_out_of_time();
    frames(3);
    EXPECT_EQ(room::current(), timesuproom);
    EXPECT_FALSE(audio::playing(music().secretmusicID));
}

TEST_F(Music, the_pillar_is_heard_when_it_is_seen_and_only_one_of_it) {
    go("medieval_1", "obj_hungrypillar 1800,300\n");
    const Voice once = music().pillarmusicID;
    go("medieval_10", "obj_hungrypillar 1800,300\n");
    EXPECT_FALSE(audio::playing(once));
    EXPECT_EQ(audio::gain(music().pillarmusicID), 0);
    // From 1700 the pillar at 1800 is in view. The two voices then swap gains of 0 and 0.6 in a
    // slow fade, which 130 frames are enough for.
    player().x = 1700;
    frames(130);
    EXPECT_NEAR(audio::gain(music().pillarmusicID), 0.6, 0.01);
    EXPECT_NEAR(audio::gain(music().musicID), 0, 0.01);
    player().x = 100;
    frames(130);
    EXPECT_NEAR(audio::gain(music().pillarmusicID), 0, 0.01);
    EXPECT_NEAR(audio::gain(music().musicID), 0.6, 0.01);
}

TEST_F(Music, the_escape_and_its_second_lap_have_their_own) {
    go("medieval_1");
    global.panic = true;
    frames(1);
    EXPECT_EQ(music().music, global.panicmusic);
    go("medieval_3");
    EXPECT_EQ(music().music, global.panicmusic);
    global.lap = true;
    frames(1);
    EXPECT_EQ(music().music, global.lapmusic);
    // Taking the lap flag back doesn't bring the first escape track back.
    global.lap = false;
    frames(1);
    EXPECT_EQ(music().music, global.lapmusic);

    global.panic = false;
    // In this room the escape leaves the track alone, so the voice must stay the same one.
    go("exit_1");
    const Voice track = music().musicID;
    global.panic = true;
    frames(2);
    EXPECT_EQ(music().musicID, track);
}

TEST_F(Music, bends_with_a_transformation) {
    go("medieval_1");
    const auto pitch_in = [&](actor_state state) {
        player().state = state;
        // The music alone is stepped, so the player's own step can't leave the state before the
        // pitch has followed it.
        music().step();
        music().step();
        return audio::pitch(music().musicID);
    };
    EXPECT_EQ(pitch_in(actor_state::boxxedpep), 1.25);
    EXPECT_EQ(pitch_in(actor_state::knightpep), 0.75);
    EXPECT_EQ(pitch_in(actor_state::normal), 1);
}

}  // namespace

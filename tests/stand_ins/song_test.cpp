/*
 * Reads songs from short recipes and looks at the bars, with a row of signs for each voice, and at
 * the notes made from them. The critic is then given one good tune and variations that are each
 * spoilt in one place. The last test leaves the small recipes behind: it loads the real assets and
 * compares the lengths of the music in rooms of the same level.
 */
#include <tuple>

#include "game/stand_ins/song.h"

#include <gtest/gtest.h>

#include "game/assets.h"
#include "game/common/level_facts.h"
#include "game/stand_ins/critic.h"

namespace {

Song read(const std::string& recipe, const std::string& name = "mu_test") {
    Song song;
    // An empty answer means that the recipe was understood. A fault fails the test, but the song
    // is returned all the same.
    EXPECT_EQ(read_song({name, 1, 60, "song key C major " + recipe}, song), "");
    return song;
}

// The signs of a row, bar by bar
std::string row_of(const Song& song, Row row) {
    std::string text;
    for (const Bar& bar : song.bars) text += (text.empty() ? "" : " ") + bar.signs[row];
    return text;
}

TEST(Song, a_hook_goes_along_with_the_chords_and_is_answered) {
    const Song song = read("lead banjo answer oboe chords 14511451 lead 3.5. 6--- 4.2. 1---");
    // The hook is two bars long. It comes back four steps higher, 3 as 7 and 6 as a, then as it
    // was written, and the other two bars close the tune.
    EXPECT_EQ(row_of(song, lead), "3.5. 6--- 7.9. a--- 3.5. 6--- 4.2. 1---");
    EXPECT_EQ(row_of(song, answer), ".... ..8. .... ..a. .... ..8. .... ..a.");
    EXPECT_EQ(row_of(read("chords 1451 lead 3.5. 6---"), lead), "3.5. 6--- 3.5. 6---");
}

TEST(Song, parts_come_in_their_order_and_have_from_the_first_what_they_dont_say) {
    const Song song = read("A chords 1 lead banjo 1 answer oboe 3 bass 1.5. B chords 45 lead 2");
    std::string parts;
    for (const Bar& bar : song.bars) parts += bar.part;
    // A has one chord and B has two, and both are played twice: two bars of A, four of B. Bar 2 is
    // therefore the first of B, which has no bass of its own.
    EXPECT_EQ(parts, "AABBBB");
    EXPECT_EQ(song.bars[2].signs[bass], "1.5.");

    const std::vector<Note> tune = notes_of(song, lead);
    EXPECT_EQ(tune[0].with->name, "banjo");
    EXPECT_EQ(tune[1].with->name, "oboe") << "who answered has the tune when it comes back";
    EXPECT_EQ(notes_of(song, answer)[1].with->name, "banjo");
    EXPECT_EQ(notes_of_second_voice(song).size(), 3u) << "and not alone";
    EXPECT_EQ(notes_of(read("form A^A chords 1 lead 1"), lead)[1].pitch, 62);
}

TEST(Song, tracks_that_share_a_tune_differ_in_what_each_says_for_itself) {
    const std::string recipe =
        "groove polka lead banjo chords 11 lead 1.3. mu_b groove waltz lead oboe mu_c lead horn";
    // What stands before the first track name holds for all of them, what follows a name for that
    // track alone. So mu_a keeps polka and banjo, and mu_b takes waltz and oboe.
    const Song first = read(recipe, "mu_a"), second = read(recipe, "mu_b");
    EXPECT_EQ(row_of(first, lead), row_of(second, lead));
    EXPECT_NE(row_of(first, bass), row_of(second, bass));
    EXPECT_EQ(notes_of(first, lead)[0].with->name, "banjo");
    EXPECT_EQ(notes_of(second, lead)[0].with->name, "oboe");
}

TEST(Critic, names_what_is_wrong_and_is_silent_about_a_good_tune) {
    const SoundFacts good{"mu_good", 1, 57,
                          "song key G major groove polka lead banjo answer xylophone "
                          "A chords 14511451 lead cc.cc.d. b.d.f... e.d.c.9. 8.8.8... "
                          "B chords 41254151 lead bdfdbdfd caca8aca c.d.e.c. f---...."};
    // The tune is itself in the list it is compared with and must not be taken for a copy.
    EXPECT_EQ(faults_in_tune(good, {good}), std::vector<std::string>{});

    const auto change = [&](const std::string& from, const std::string& to) {
        SoundFacts changed = good;
        changed.name = "mu_other";
        // The text has to occur in the recipe, or replace throws as find gives npos. Only its
        // first occurrence changes.
        changed.recipe.replace(changed.recipe.find(from), from.size(), to);
        return changed;
    };
    for (const auto& [from, to, fault] :
         {std::tuple{"G major", "Bb major", "has no E"},
          {"e.d.c.9. 8.8.8...", "e.d.1.9. 8.8.8...", "leap of more than an octave"},
          {"bdfdbdfd caca8aca", "cc.cc.d. b.d.f...", "same rhythm"},
          {"8.8.8...", "b-------", "grates"},
          {"41254151", "41254156", "doesn't lead back"},
          {"polka", "boogie", "has the tune of mu_good"}}) {
        std::string all;
        for (const std::string& said : faults_in_tune(change(from, to), {good})) all += said + "; ";
        // One change may bring other faults with it, so it is enough that the expected one is
        // among them.
        EXPECT_NE(all.find(fault), all.npos) << to << ": " << all;
    }
}

// Or a track that takes over in the middle would begin somewhere else in its tune.
TEST(Tracks, that_go_on_in_another_room_fit_into_what_played_before) {
    load_assets();
    const auto level_of = [](Room room) {
        // The name up to the first underscore or digit, so tower_finalhallway belongs to tower.
        return room.name().substr(0, room.name().find_first_of("_0123456789"));
    };
    for (Room room : room::all()) {
        if (!facts_of(room).music_goes_on || level_of(room) == "boss")
            continue;  // no way leads to another boss
        for (Room other : room::all()) {
            if (other.name() == "tower_finalhallway") continue;  // one leaves it in the escape only
            const Sound here = facts_of(room).music, there = facts_of(other).music;
            if (level_of(other) != level_of(room) || !there) continue;
            // The longer by the shorter, whichever room has it. Lengths of 64 and 32 give 2 and
            // fit; 48 and 32 give 1.5 and don't.
            const double times = std::max(audio::length(here), audio::length(there)) /
                                 std::min(audio::length(here), audio::length(there));
            EXPECT_NEAR(times, std::round(times), 0.002) << here.name() << " and " << there.name();
        }
    }
}

}  // namespace

/*
 * Tests the sounds made from recipes in two ways. A recipe is first only read, and the answer is
 * the part that has no meaning, or nothing if all is well. Then recipes are turned into samples,
 * which are measured for length, loudness, differences between names and the step from the end
 * back to the beginning.
 */
#include "game/stand_ins/sound.h"
#include "runtime/data_folder.h"

#include <gtest/gtest.h>

#include <algorithm>
#include <cmath>

namespace {

TEST(StandInSound, every_recipe_in_the_data_has_a_meaning) {
    audio::load_sound_facts(data_folder());
    EXPECT_GT(audio::all_facts().size(), 100u);
    for (const SoundFacts& sound : audio::all_facts()) EXPECT_EQ(fault_in_recipe(sound), "") << sound.name;
}

TEST(StandInSound, what_has_no_meaning_is_named) {
    // The first pair spells out its type, and the others follow it. The words are right in some
    // recipes and the whole is not: form AB asks for a part B that is never written.
    for (const auto& [recipe, fault] : {std::pair{"sine 440 loudly", "loudly"},
                                        {"sine 440>", "sine 440>"},
                                        {"sine 440>300,200", "sine 440>300,200"},
                                        {"sine 440 + horn 200", "horn 200"},
                                        {"noise 900 volume", "volume without its value"},
                                        {"saw 200 says hello", "says hello"},
                                        {"song key H major chords 1", "key H"},
                                        {"song key C major", "a song without chords"},
                                        {"song key C major chords 1 lead pulse 1x", "1x"},
                                        {"song key C major chords 18", "chords 18"},
                                        {"song key C major chords 1 groove waltzer", "groove waltzer"},
                                        {"song key C major form AB chords 1", "form AB"},
                                        {"song key C major chords 1 drums k.s.k.s.k", "k.s.k.s.k"},
                                        {"song key C major chords 1 lead 1.1.*0", "1.1.*0"}})
        EXPECT_EQ(fault_in_recipe({"sfx", 1, 1, recipe}), fault);
}

TEST(StandInSound, a_sound_is_as_long_as_its_facts_say_and_never_too_loud) {
    for (const char* recipe :
         {"", "sine 40 pluck", "noise 800>200 + square 100,200,300 from 0.1 lasts 9",
          "saw 200>300 says aou hold wobble 10 1 flutter 9",
          "song key any minor chords 15 bass saw 1.8. chop sine 1... drums k.s. lead pulse c---"}) {
        SCOPED_TRACE(recipe);
        const SoundWave wave = stand_in_sound({"sfx", 1, 0.5, recipe});
        // Half a second at 44100 samples a second makes 22050 for each channel, even where the
        // recipe asks for a part that lasts 9.
        EXPECT_EQ(wave.samples.size(), 22050u * std::size_t(wave.channels));
        const float peak =
            std::abs(*std::max_element(wave.samples.begin(), wave.samples.end(),
                                       [](float a, float b) { return std::abs(a) < std::abs(b); }));
        EXPECT_GT(peak, 0.1f);
        EXPECT_LT(peak, 0.95f);
    }
}

TEST(StandInSound, voices_that_share_a_line_differ) {
    const auto voice = [](const char* name, const char* recipe) {
        return stand_in_sound({name, 1, 0.2, recipe}).samples;
    };
    // The name decides how a sound with vary comes out. Without that word, two names must give
    // exactly the same samples.
    EXPECT_NE(voice("ouch1", "saw 440 vary 5"), voice("ouch2", "saw 440 vary 5"));
    EXPECT_EQ(voice("ouch1", "saw 440"), voice("ouch2", "saw 440"));
}

TEST(StandInSound, music_goes_round_without_a_seam) {
    const SoundWave wave = stand_in_sound(
        {"mu", 1, 1.5,
         "song key D minor chords 14 bass saw 1--- chop saw 1--- lead square 8---c--- a---d-f-"});
    const auto jump = [&](std::size_t from, std::size_t to) {
        return std::abs(wave.samples[to] - wave.samples[from]);
    };
    float usual = 0;
    // The samples of the two channels alternate, so steps of two stay within one channel. The
    // largest step inside the music is the measure for the one from its last sample back to its
    // first.
    for (std::size_t i = 2; i < wave.samples.size(); i += 2) usual = std::max(usual, jump(i - 2, i));
    EXPECT_LE(jump(wave.samples.size() - 2, 0), usual);
}

}  // namespace

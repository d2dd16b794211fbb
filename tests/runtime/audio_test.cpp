/*
 * Checks sound as the game sees it, counted in frames, and as a device plays it. The fixture
 * writes its own sounds.txt and installs tone as the maker of waves, so the expected lengths and
 * gains can be worked out from the few lines there, at 60 frames a second. The first tests need no
 * device: playing, fading and pausing go on with audio::frame alone. The later ones open a device
 * that plays into nothing, or one that hands the mix to the test, and there real time counts too,
 * as waves are made while frames go on.
 */
#include "runtime/audio.h"
#include "runtime/audio_device.h"
#include "runtime/data_folder.h"

#include <gtest/gtest.h>

#include <atomic>
#include <chrono>
#include <cstdlib>
#include <filesystem>
#include <fstream>
#include <random>
#include <sstream>
#include <thread>

namespace {

SOUND(sfx_second);
SOUND(sfx_half);
SOUND(mu_tune);
SOUND(sfx_frog_hops);
SOUND(sfx_toad);
SOUND(sfx_mayfly);
SOUND(nobody_described);

// Atomic because waves can be made on another thread while the test runs its frames.
std::atomic<int> waves_made = 0;

SoundWave tone(const SoundFacts& sound) {
    ++waves_made;
    SoundWave wave{8000, 1, {}};
    // A square wave with a period of 20 samples, which is 400 a second at a rate of 8000. A sound
    // of half a second gets 4000 samples.
    for (int i = 0; i < int(sound.length * 8000); ++i) wave.samples.push_back(i % 20 < 10 ? 0.1f : -0.1f);
    return wave;
}

struct Audio : testing::Test {
    // The random number keeps test runs that go on at the same time out of each other's folders.
    std::filesystem::path folder =
        std::filesystem::temp_directory_path() / ("vornhald_audio_" + std::to_string(std::random_device()()));

    Audio() {
        std::filesystem::create_directories(folder);
        // The order of the lines counts, as the first pattern that fits is taken: sfx_*hop* has to
        // stand before sfx_*. The facts of sfx_half go on in an indented line after a remark. The
        // lengths of sfx_toad and sfx_mayfly are too long and too short to be accepted.
        std::ofstream(folder / "sounds.txt") << "# what there is\n"
                                                "sfx_second gain 0.5 length 1 square 440\n"
                                                "\n"
                                                "sfx_half gain 1  # short\n"
                                                "    length 0.5\n"
                                                "sfx_broken gain loud length 2\n"
                                                "sfx_toad gain 1 length 9999999999\n"
                                                "sfx_mayfly gain 1 length 0.00001\n"
                                                "mu_tune gain 0.8 length 2\n"
                                                "sfx_*hop* gain 0.3 length 0.25 sine 200\n"
                                                "sfx_* gain 0.4 length 0.1\n";
        audio::load_sound_facts(folder);
        audio::set_maker(tone);
        // Gains that an earlier test has set for whole sounds would otherwise last into this one.
        audio::stop_all_and_forget();
        audio::set_master_gain(1);
    }
    // Facts, maker and folder belong to the whole program and not to this object, so each is put
    // back for the tests that follow.
    ~Audio() override {
        audio::close();
        audio::stop_all();
        audio::set_maker(nullptr);
        audio::set_sound_folder("");
        audio::load_sound_facts(data_folder());  // the game's tests need theirs
        std::filesystem::remove_all(folder);
    }
};

void frames(int count) {
    while (count-- > 0) audio::frame();
}

// Stops at 1000 frames, so that a loop, which does not end by itself, gives 1000 instead of
// hanging the test.
int frames_until_over(Voice voice) {
    int count = 0;
    for (; audio::playing(voice) && count < 1000; ++count) audio::frame();
    return count;
}

TEST_F(Audio, a_sound_lasts_as_long_as_its_facts_say) {
    struct Case {
        Sound sound;
        audio::Play how;
        int frames;
    };
    // One second is 60 frames: twice the pitch halves it to 30, half the pitch doubles it to 120,
    // and a start at 0.75 leaves 15. A sound without any facts lasts one second.
    for (const Case& played :
         {Case{sfx_second, {}, 60}, Case{sfx_half, {}, 30}, Case{sfx_second, {.pitch = 2}, 30},
          Case{sfx_second, {.pitch = 0.5}, 120}, Case{sfx_second, {.from = 0.75}, 15},
          Case{nobody_described, {}, 60}, Case{sfx_second, {.loop = true}, 1000}})
        EXPECT_EQ(frames_until_over(audio::play(played.sound, played.how)), played.frames);

    const Voice voice = audio::play(sfx_second);
    frames(30);
    audio::pause(voice);
    // A paused voice still counts as playing, but its place does not move: 30 frames before the
    // pause and 30 after it make up the whole second.
    frames(100);
    EXPECT_TRUE(audio::playing(voice) && audio::playing(sfx_second) && audio::paused(voice));
    EXPECT_NEAR(audio::position(voice), 0.5, 1e-9);
    audio::resume(voice);
    EXPECT_EQ(frames_until_over(voice), 30);
}

TEST_F(Audio, a_sound_without_a_line_of_its_own_gets_the_first_that_fits) {
    EXPECT_EQ(audio::length(sfx_frog_hops), 0.25);
    EXPECT_EQ(audio::facts(sfx_frog_hops).name, "sfx_frog_hops");
    EXPECT_EQ(audio::facts(sfx_frog_hops).recipe, "sine 200");
    // Its own line is refused for its length, so the gain comes from sfx_* and is not the 1
    // written there.
    EXPECT_EQ(audio::gain(sfx_toad), 0.4);
    EXPECT_EQ(audio::gain(sfx_mayfly), 0.4);
}

TEST_F(Audio, a_loop_starts_anew_and_keeps_its_place_when_it_is_moved) {
    // A start beyond the end wraps around: 5.5 in a tune of 2 seconds is 1.5. Another second leads
    // to 2.5, which is 0.5, and later 1.9 and 12 frames make 2.1, which is 0.1.
    const Voice tune = audio::play(mu_tune, {.loop = true, .from = 5.5});
    EXPECT_NEAR(audio::position(tune), 1.5, 1e-9);
    frames(60);
    EXPECT_NEAR(audio::position(tune), 0.5, 1e-9);
    audio::set_position(tune, 1.9);
    frames(12);
    EXPECT_NEAR(audio::position(tune), 0.1, 1e-9);
}

TEST_F(Audio, a_fade_is_even_and_a_new_one_starts_where_the_old_one_is) {
    const Voice tune = audio::play(mu_tune, {.loop = true});
    EXPECT_EQ(audio::gain(tune), 0.8);
    // The fade takes 120 frames, so after 60 it is halfway from 0.8 to 0. The next one sets out
    // from that 0.4 and is at 0.7 halfway to 1.
    audio::set_gain(tune, 0, 2000);
    frames(60);
    EXPECT_NEAR(audio::gain(tune), 0.4, 1e-9);
    audio::set_gain(tune, 1, 1000);
    EXPECT_NEAR(audio::gain(tune), 0.4, 1e-9);
    frames(30);
    EXPECT_NEAR(audio::gain(tune), 0.7, 1e-9);
    frames(30);
    EXPECT_EQ(audio::gain(tune), 1);
    audio::set_gain(tune, 0.5, 1000);
    audio::set_gain(tune, -3);  // at once, and the fade is forgotten
    // If the fade to 0.5 were still alive, these frames would raise the gain again. The -3 has
    // become 0.
    frames(2);
    EXPECT_EQ(audio::gain(tune), 0);
}

TEST_F(Audio, a_sounds_own_gain_counts_for_what_starts_later) {
    const Voice before = audio::play(sfx_second);
    audio::set_gain(sfx_second, 0.7);
    EXPECT_EQ(audio::gain(before), 0.5);
    EXPECT_EQ(audio::gain(audio::play(sfx_second)), 0.7);
    // A gain given to play replaces the sound's own and is not multiplied with it, or this would
    // be 0.14.
    EXPECT_EQ(audio::gain(audio::play(sfx_second, {.gain = 0.2})), 0.2);
    audio::stop_all_and_forget();
    EXPECT_EQ(audio::gain(sfx_second), 0.5);
}

TEST_F(Audio, when_voices_run_out_the_least_and_oldest_gives_way) {
    const Voice tune = audio::play(mu_tune, {.loop = true, .priority = 10});
    const Voice oldest = audio::play(sfx_second), next = audio::play(sfx_second);
    // With the tune and the two before, this makes 64 voices, and the next one has to take
    // somebody's place. The tune is older but has a higher priority, so the older of the two plain
    // sounds goes. A priority of 0 is below all of them and gets no voice.
    for (int i = 0; i < 61; ++i) audio::play(sfx_second, {.priority = 2});
    const Voice one_more = audio::play(sfx_half);
    EXPECT_TRUE(audio::playing(one_more) && audio::playing(next) && audio::playing(tune));
    EXPECT_FALSE(audio::playing(oldest));
    EXPECT_EQ(audio::play(sfx_half, {.priority = 0}), no_voice);
}

TEST_F(Audio, what_has_ended_can_be_changed_without_effect) {
    const Voice ended = audio::play(sfx_second);
    audio::stop(ended);
    const Voice other = audio::play(sfx_second);
    // The second voice started after the first had ended, so a stale number must not reach it. The
    // other numbers belong to no voice at all.
    for (const Voice voice : {ended, no_voice, Voice(-4), Voice(0)}) {
        audio::stop(voice);
        audio::pause(voice);
        audio::set_gain(voice, 0);
        audio::set_position(voice, 0.5);
        EXPECT_FALSE(audio::playing(voice));
        EXPECT_EQ(audio::position(voice), 0);
    }
    EXPECT_TRUE(audio::playing(other));
    EXPECT_EQ(audio::gain(other), 0.5);
}

// Everything that a game does with sound, as a text of what it is told about it
std::string told_about_a_run(int milliseconds_a_frame) {
    audio::stop_all_and_forget();
    std::ostringstream told;
    const Voice tune = audio::play(mu_tune, {.loop = true, .priority = 10});
    Voice step = no_voice;
    for (int frame = 0; frame < 300; ++frame) {
        if (frame % 40 == 0) step = audio::play(sfx_half, {.pitch = 1 + frame / 200.0});
        if (frame == 50) audio::set_pitch(tune, 1.5);
        // The sound begun in frame 80 has played 10 of its 21 or so frames, so the pause catches
        // it midway as well as the tune.
        if (frame == 90) audio::pause_all();
        if (frame == 110) audio::resume_all();
        if (frame == 150) audio::set_position(tune, 0.3);
        if (frame == 170) audio::set_gain(tune, 0.1, 500);
        if (frame == 230) audio::stop(step);
        audio::frame();
        told << audio::playing(step) << audio::playing(sfx_half) << audio::paused(tune) << ' '
             << audio::position(tune) << ' ' << audio::gain(tune) << '\n';
        // Gives a device real time to make waves and play them. What is told counts in frames, so
        // the sleep must not change it.
        std::this_thread::sleep_for(std::chrono::milliseconds(milliseconds_a_frame));
    }
    return told.str();
}

TEST_F(Audio, a_run_is_the_same_with_and_without_a_device) {
    const std::string without = told_about_a_run(0);
    // The 0 keeps a driver that is already chosen in the environment.
    setenv("ALSOFT_DRIVERS", "null", 0);
    if (!audio::open()) GTEST_SKIP() << "not even a device that plays into nothing";
    waves_made = 0;
    EXPECT_EQ(told_about_a_run(2), without);
    EXPECT_EQ(waves_made, 2);  // each sound's once
}

TEST_F(Audio, music_plays_on_until_its_successor_is_made) {
    setenv("ALSOFT_DRIVERS", "null", 0);
    if (!audio::open()) GTEST_SKIP() << "not even a device that plays into nothing";
    // Made this slowly, a wave needs many rounds of 2 milliseconds, so there is a gap that the
    // music before has to fill.
    audio::set_maker([](const SoundFacts& sound) {
        std::this_thread::sleep_for(std::chrono::milliseconds(60));
        return tone(sound);
    });
    const auto play = [](Sound sound) { return audio::play(sound, {.loop = true, .priority = 10}); };
    // Frames until the second is heard. Until then the first has to be, and not for long after.
    const auto hand_over = [](Voice first, Voice second) {
        int count = 0;
        while (!audio_device::is_heard(second) && count++ < 1000) {
            EXPECT_TRUE(first == no_voice || audio_device::is_heard(first)) << count;
            std::this_thread::sleep_for(std::chrono::milliseconds(2));
            audio::frame();
        }
        // One frame after the second is heard, the first has to be silent.
        frames(1);
        EXPECT_FALSE(audio_device::is_heard(first));
        return count;
    };
    const Voice first = play(mu_tune);
    hand_over(no_voice, first);
    const Voice second = play(sfx_second);
    audio::stop(first);
    // More than three frames show that the second really was late, and that the first was heard
    // after its stop. The same is asked below of a voice that is paused.
    EXPECT_GT(hand_over(first, second), 3);
    const Voice secret = play(sfx_half);
    audio::pause(second);
    EXPECT_GT(hand_over(second, secret), 3);
    audio::stop(secret);
    frames(1);
    EXPECT_FALSE(audio_device::is_heard(secret)) << "nothing follows, so nothing fills in";
}

TEST_F(Audio, waves_that_play_are_never_let_go) {
    setenv("ALSOFT_DRIVERS", "null", 0);
    if (!audio::open()) GTEST_SKIP() << "not even a device that plays into nothing";
    waves_made = 0;
    audio::set_maker([](const SoundFacts& sound) {  // two of these are more than is kept in store
        ++waves_made;
        // The rate makes the samples last as long as the facts say: for the tune of 2 seconds it
        // is 3,500,000.
        const int rate = int(7'000'000 / sound.length);
        return SoundWave{rate, 1, std::vector<float>(7'000'000)};
    });
    for (const Sound sound : {mu_tune, sfx_second, sfx_half, mu_tune}) {
        const Voice loop = audio::play(sound, {.loop = true, .priority = 10});
        for (int count = 0; !audio_device::is_heard(loop) && count < 2000; ++count) {
            std::this_thread::sleep_for(std::chrono::milliseconds(2));
            audio::frame();
        }
        EXPECT_TRUE(audio_device::is_heard(loop));
        frames(3);
    }
    // Four loops of three sounds: the tune still plays when it is asked for again, so its wave
    // must still be there and is not made a second time.
    EXPECT_EQ(waves_made, 3);
}

// The loudest sample of the next frames
float loudest_of(const std::function<void()>& begin, int count = 20) {
    float loudest = 0;
    // The device hands over each mix, and samples below zero count by their size. It has to be
    // open before begin starts any sound.
    EXPECT_TRUE(audio_device::open_for([&](const std::vector<float>& mix) {
        for (const float sample : mix) loudest = std::max(loudest, std::abs(sample));
    }));
    begin();
    frames(count);
    audio::stop_all();
    return loudest;
}

TEST_F(Audio, equal_sounds_that_begin_in_one_frame_are_as_loud_as_one) {
    const auto play = [](int count, double gain) {
        while (count-- > 0) audio::play(sfx_second, {.gain = gain});
    };
    const float once = loudest_of([&] { play(1, 1); });
    // Without this, silence would pass the next check, as 0 equals 0.
    EXPECT_GT(once, 0.05);
    // Seven at half the gain and one at full gain, all in one frame, must be as loud as the full
    // one alone.
    EXPECT_EQ(loudest_of([&] { play(7, 0.5), play(1, 1); }), once);
    // Three frames are 400 samples, just 20 periods of the tone, so the peaks of both sounds fall
    // together and add up.
    const float later = loudest_of([&] { play(1, 1), frames(3), play(1, 1); });
    EXPECT_GT(later, once * 1.5) << "one that begins later is another";
}

TEST_F(Audio, a_mix_that_would_be_too_loud_is_turned_down) {
    const float loudest = loudest_of([] {
        // Each tone of 0.1 would reach 1.2, and the three together 3.6. The mix has to stay within
        // 1 without becoming quiet.
        for (const Sound sound : {sfx_second, sfx_half, mu_tune}) audio::play(sound, {.gain = 12});
    });
    EXPECT_GT(loudest, 0.8);
    EXPECT_LE(loudest, 1);
}

TEST_F(Audio, a_file_of_its_name_replaces_the_maker_and_tells_the_length) {
    constexpr unsigned char quarter_second_at_8000[44] = {
        'R', 'I', 'F', 'F', 0xc4, 0x0f, 0,   0,   'W', 'A',  'V',  'E',  'f', 'm',  't',
        ' ', 16,  0,   0,   0,    1,    0,   1,   0,   0x40, 0x1f, 0,    0,   0x80, 0x3e,
        0,   0,   2,   0,   16,   0,    'd', 'a', 't', 'a',  0xa0, 0x0f, 0,   0};
    std::ofstream wav(folder / "sfx_second.wav", std::ios::binary);
    wav.write(reinterpret_cast<const char*>(quarter_second_at_8000), 44);
    // A quarter of a second at 8000 a second is 2000 samples, with two bytes for each.
    wav << std::string(4000, '\0');
    wav.close();
    std::ofstream(folder / "sfx_half.ogg") << "no sound at all";

    audio::set_sound_folder(folder);
    EXPECT_EQ(audio::length(sfx_second), 0.25);
    // A file that cannot be read as sound leaves the length from sounds.txt as it is.
    EXPECT_EQ(audio::length(sfx_half), 0.5);
    audio::set_sound_folder("");
    EXPECT_EQ(audio::length(sfx_second), 1);
}

}  // namespace

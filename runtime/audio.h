#pragma once

#include <string>
#include <vector>

#include "runtime/asset.h"

using Sound = Asset<struct SoundTag>;

// Declares a sound's name. Its gain and length stand in data/sounds/.
#define SOUND(name) inline constexpr Sound name(#name)

// A sound while it plays. A number is never used again, so one that is kept too long names nothing.
using Voice = int;
constexpr Voice no_voice = -1;

struct SoundWave {
    int rate = 44100, channels = 1;
    std::vector<float> samples;  // interleaved
};

// What is known of a sound before it is heard. The length is gameplay.
struct SoundFacts {
    std::string name;
    double gain = 1;
    double length = 1;   // seconds
    std::string recipe;  // the rest of its line, for the maker
};

// Sounds are timed by the game's own frames, not by the device: "is it playing" has the same answer with and
// without one, and in every run. The device follows.
namespace audio {

bool open();  // false, with a line in the log, without a device; the rest works all the same
void close();
void stop_all_and_forget();  // for a new game
void frame();                // 1/60 s passes

struct Play {
    bool loop = false;
    int priority = 1;  // of 64 voices at once, the least and then the oldest gives way
    double gain = -1;  // -1: the sound's own
    double pitch = 1;
    double from = 0;  // seconds
};
Voice play(Sound sound, const Play& how = {});  // no_voice, if all that play matter more

void prepare(Sound sound);  // makes its wave now, since it will soon have to be there at once

// What has ended, or never was, can be stopped, paused and changed without effect.
void stop(Voice voice);
void stop(Sound sound);
void stop_all();
void pause(Voice voice);  // its fade waits too
void resume(Voice voice);
void pause_all();
void resume_all();

bool playing(Voice voice);  // a paused one plays
bool playing(Sound sound);
bool paused(Voice voice);

double gain(Voice voice);
void set_gain(Voice voice, double gain, double fade_milliseconds = 0);
double pitch(Voice voice);
void set_pitch(Voice voice, double pitch);
double position(Voice voice);  // seconds
void set_position(Voice voice, double seconds);

double gain(Sound sound);
void set_gain(Sound sound, double gain);  // for what starts from now on
double length(Sound sound);               // seconds
void set_master_gain(double gain);

// Reads the "name gain G length S recipe" lines of all files about sounds below a folder; see data/sounds/.
// One that begins with a space goes on with the line before it. Several names may share a line, joined by
// commas. In a name, * stands for anything: the first such name that fits counts for a sound that is named
// nowhere. One that no line fits gets a line in the log and lasts a second.
void load_sound_facts(const std::string& folder);
const SoundFacts& facts(Sound sound);
std::vector<SoundFacts> all_facts();  // of all names, those with a * too

// A sound comes from the OGG or WAV file of its name, which then also gives its length, else from the maker,
// else it is silent. The maker runs beside the game, on a thread of its own.
void set_sound_folder(const std::string& folder);
void set_maker(SoundWave (*maker)(const SoundFacts& sound));

}  // namespace audio

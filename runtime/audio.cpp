/*
 * Keeps the list of playing voices and moves it on frame by frame, whether or not a device is
 * there to be heard. Playing a sound looks up its facts, and at first use its file, and adds a
 * voice; each frame hands the voices to the device, then ages them and drops those that have
 * ended. The facts come from the files that load_sound_facts reads, or are made up at first use
 * for a name found in none. A change of facts, folder or maker also makes the device forget its
 * waves, which it makes anew through loader_of.
 */
#include "runtime/audio.h"

#include <algorithm>
#include <cmath>
#include <filesystem>
#include <fstream>
#include <functional>
#include <map>
#include <sstream>

#include "runtime/audio_device.h"
#include "runtime/data_files.h"
#include "runtime/game.h"
#include "runtime/log.h"
#include "runtime/wave_file.h"

namespace audio {
namespace {

constexpr std::size_t most_voices = 64;
// Seconds. A damaged line or file can promise any.
constexpr double shortest = 0.01, longest = 120, longest_file = 1200;
// The lower bound is above 0 so that a voice always moves on and comes to its end; the upper one
// limits how far a frame can carry it.
constexpr double lowest_pitch = 1.0 / 256, highest_pitch = 255;

struct Playing : VoiceState {
    double length = 1;
    // Must equal gain when nothing fades, since advance copies it over gain in each frame that
    // isn't paused.
    double faded_gain = 1;  // where a fade leads
    double fade_frames = 0;
    bool paused_alone = false;  // and stays so when all go on
};

struct KnownSound {
    SoundFacts facts;
    // Kept apart because a file's length overwrites the one in facts. When the folder changes,
    // look_for_file starts again from this.
    double described_length = 1;  // without a file
    double gain = 1;              // the game may change it
    std::string file;             // replaces the maker's wave
    bool looked_for_file = false;
};

// New voices go to the back and erasing keeps the order. play relies on it to find the oldest
// among equals.
std::vector<Playing> voices;  // the oldest first
Voice last_voice = 0;
double master = 1;

std::map<std::uint64_t, KnownSound> sounds;
std::vector<SoundFacts> kinds_of_sounds;  // lines whose name has a star
std::string sound_folder;
SoundWave (*wave_maker)(const SoundFacts&) = nullptr;

void look_for_file(KnownSound& sound) {
    sound.looked_for_file = true;
    sound.file.clear();
    sound.facts.length = sound.described_length;
    if (sound_folder.empty()) return;
    for (const char* ending : {".ogg", ".wav"}) {
        const std::string path = sound_folder + "/" + sound.facts.name + ending;
        if (!std::filesystem::exists(path)) continue;
        // An OGG file wins over a WAV file of the same name. One that can't be read, or that is
        // longer than longest_file, gets a line in the log, and the next ending is tried.
        if (const double length = wave_file_length(path); length > 0 && length <= longest_file) {
            sound.facts.length = length;
            sound.file = path;
            return;
        }
        log_line(concat(path, " can't be read"));
    }
}

bool fits(std::string_view pattern, std::string_view name) {
    if (pattern.empty()) return name.empty();
    if (pattern[0] != '*')
        return !name.empty() && name[0] == pattern[0] && fits(pattern.substr(1), name.substr(1));
    // A star either stands for nothing more or swallows one letter and stays. For "a*c" and "abc",
    // "c" doesn't fit "bc", so the star takes the b, and then "c" fits "c".
    return fits(pattern.substr(1), name) || (!name.empty() && fits(pattern, name.substr(1)));
}

KnownSound describe(const SoundFacts& facts) { return {facts, facts.length, facts.gain, "", false}; }

KnownSound describe(std::string_view name) {
    const auto kind = std::find_if(kinds_of_sounds.begin(), kinds_of_sounds.end(),
                                   [&](const SoundFacts& kind) { return fits(kind.name, name); });
    SoundFacts facts;
    if (kind != kinds_of_sounds.end())
        facts = *kind;
    else
        log_line(concat("no line in data/sounds for ", name));
    // Replaces the pattern's name with the sound's own, from which the path of its file is built.
    facts.name = name;
    return describe(facts);
}

// Describes a sound that no line names at its first use, and looks for a file once until the
// folder changes. The reference stays good while others are added, as a map doesn't move its
// entries, but not beyond load_sound_facts, which clears them.
KnownSound& known(Sound sound) {
    auto found = sounds.find(sound.key());
    if (found == sounds.end()) found = sounds.emplace(sound.key(), describe(sound.name())).first;
    if (!found->second.looked_for_file) look_for_file(found->second);
    return found->second;
}

Playing* find(Voice id) {
    const auto voice =
        std::find_if(voices.begin(), voices.end(), [&](const Playing& voice) { return voice.id == id; });
    return voice == voices.end() ? nullptr : &*voice;
}

void jump(Playing& voice, double seconds) {
    seconds = std::max(seconds, 0.0);
    // Needs length and loop to be set. A loop wraps: 5 seconds into one of 2 seconds is 1. Past
    // the end of any other sound the position stays, and the next advance that isn't paused ends
    // the voice.
    voice.position = voice.origin = voice.loop ? std::fmod(seconds, voice.length) : seconds;
    // The device compares this count with its own to tell a jump from mere drift, and seeks at
    // once.
    ++voice.jumps;
}

// Equal sounds that begin in one frame would only add up to a louder one, and soon to one that is too loud.
bool in_unison(const VoiceState& one, const VoiceState& other) {
    // Gain is left out on purpose: frame keeps the louder of two voices that match here.
    return one.sound == other.sound && one.position == other.position && one.pitch == other.pitch &&
           one.paused == other.paused && !one.loop && !other.loop;
}

// True once the voice has come to its end
bool advance(Playing& voice) {
    if (voice.paused) return false;
    if (voice.fade_frames > 1) {
        // Dividing what is left by the frames left gives a straight line. From 1 to 0 in 4 frames
        // it goes 0.75, 0.5, 0.25, and the last frame sets the goal exactly.
        voice.gain += (voice.faded_gain - voice.gain) / voice.fade_frames;
        --voice.fade_frames;
    } else {
        voice.gain = voice.faded_gain;
    }
    voice.position += voice.pitch / game::frame_rate;
    // Sixty sixtieths may add up to a little less than one.
    constexpr double next_to_nothing = 1e-6;
    if (voice.position < voice.length - next_to_nothing) return false;
    // What goes beyond the end is carried over, so a loop keeps time: 2.01 in one of 2 seconds
    // becomes 0.01.
    if (voice.loop) voice.position = std::max(0.0, std::fmod(voice.position, voice.length));
    return !voice.loop;
}

// A line that begins with a space goes on with the one before. Answers with how many were read.
int read_entry(std::istream& file, std::string& entry) {
    int lines = 0;
    entry.clear();
    // An empty line or a mere remark still counts as a line read, so 0 means the end of the file
    // and the caller's line numbers stay right.
    for (std::string line; (lines == 0 || file.peek() == ' ') && std::getline(file, line); ++lines)
        entry += line.substr(0, line.find('#'));
    return lines;
}

void read_facts(const std::filesystem::path& path, Descriptions& described) {
    std::ifstream file(path);
    std::string line;
    for (int number = 1, lines; (lines = read_entry(file, line)) > 0; number += lines) {
        std::istringstream words(line);
        SoundFacts facts;
        std::string names;
        if (!(words >> names)) continue;
        std::string gain, length;
        words >> gain >> facts.gain >> length >> facts.length;
        // The negated comparison turns away a NaN as well, which a plain "less than" would let
        // through.
        if (!words || gain != "gain" || length != "length" || facts.gain < 0 || !(facts.length >= shortest) ||
            facts.length > longest) {
            log_line(concat(path.filename().string(), ":", number, ": not \"name gain G length S\""));
            continue;
        }
        std::getline(words >> std::ws, facts.recipe);
        std::istringstream each(names);
        // Each name of the list goes into the same facts, so "a,b gain 1 length 2" stores two
        // sounds that differ only in name.
        while (std::getline(each, facts.name, ',')) {
            if (!described.is_first(facts.name, concat(path.string(), ":", number))) continue;
            if (facts.name.find('*') != std::string::npos)
                kinds_of_sounds.push_back(facts);
            else
                sounds[Sound(facts.name).key()] = describe(facts);
        }
    }
}

}  // namespace

bool open() {
    if (!audio_device::open()) {
        log_line("no sound device: the game plays on in silence");
        return false;
    }
    audio_device::set_master_gain(master);
    return true;
}

void close() { audio_device::close(); }

void stop_all_and_forget() {
    stop_all();
    // Undoes what set_gain changed during the last game; facts still hold the gain that was read.
    for (auto& [key, sound] : sounds) sound.gain = sound.facts.gain;
}

void frame() {
    static std::vector<VoiceState> heard;
    heard.clear();
    for (const Playing& voice : voices) {
        const auto same = std::find_if(heard.begin(), heard.end(),
                                       [&](const VoiceState& other) { return in_unison(voice, other); });
        if (same == heard.end())
            heard.push_back(voice);
        else
            same->gain = std::max(same->gain, voice.gain);
    }
    // The device follows before time moves on, so a new voice is first seen where it begins, and
    // not a frame later.
    audio_device::follow(heard);
    std::erase_if(voices, advance);
}

Voice play(Sound sound, const Play& how) {
    if (!sound) return no_voice;
    if (voices.size() >= most_voices) {
        const auto least =
            std::min_element(voices.begin(), voices.end(),
                             [](const Playing& a, const Playing& b) { return a.priority < b.priority; });
        // Equal priority is enough to take a place. With 64 voices of priority 1, a new one of 1
        // replaces the oldest, and one of 0 is refused.
        if (least->priority > how.priority) return no_voice;
        voices.erase(least);
    }
    const KnownSound& played = known(sound);
    Playing voice;
    voice.id = ++last_voice;
    voice.sound = sound;
    voice.loop = how.loop;
    voice.priority = how.priority;
    voice.length = played.facts.length;
    // Both are set, or the first advance would pull the gain to the default of faded_gain.
    voice.gain = voice.faded_gain = how.gain < 0 ? played.gain : how.gain;
    voice.pitch = std::clamp(how.pitch, lowest_pitch, highest_pitch);
    jump(voice, how.from);
    voices.push_back(voice);
    return voice.id;
}

void prepare(Sound sound) { audio_device::prepare(sound); }

void stop(Voice voice) {
    std::erase_if(voices, [&](const Playing& playing) { return playing.id == voice; });
}
void stop(Sound sound) {
    std::erase_if(voices, [&](const Playing& playing) { return playing.sound == sound; });
}
void stop_all() { voices.clear(); }

void pause(Voice voice) {
    if (Playing* found = find(voice)) found->paused = found->paused_alone = true;
}
void resume(Voice voice) {
    if (Playing* found = find(voice)) found->paused = found->paused_alone = false;
}
void pause_all() {
    for (Playing& voice : voices) voice.paused = true;
}
void resume_all() {
    // What was paused by its own number stays so; the rest go on.
    for (Playing& voice : voices) voice.paused = voice.paused_alone;
}

bool playing(Voice voice) { return find(voice) != nullptr; }
bool playing(Sound sound) {
    return std::any_of(voices.begin(), voices.end(),
                       [&](const Playing& voice) { return voice.sound == sound; });
}
bool paused(Voice voice) {
    const Playing* found = find(voice);
    return found && found->paused;
}

double gain(Voice voice) {
    const Playing* found = find(voice);
    return found ? found->gain : 0;
}

void set_gain(Voice voice, double gain, double fade_milliseconds) {
    Playing* found = find(voice);
    if (!found) return;
    found->faded_gain = std::max(gain, 0.0);
    // At 60 frames a second, 500 milliseconds make 30 frames. Without a fade the gain changes
    // right here, so that asking for it gives the new value in the same frame.
    found->fade_frames = fade_milliseconds * game::frame_rate / 1000;
    if (found->fade_frames <= 0) found->gain = found->faded_gain;
}

double pitch(Voice voice) {
    const Playing* found = find(voice);
    return found ? found->pitch : 1;
}
void set_pitch(Voice voice, double pitch) {
    if (Playing* found = find(voice)) found->pitch = std::clamp(pitch, lowest_pitch, highest_pitch);
}

double position(Voice voice) {
    const Playing* found = find(voice);
    return found ? found->position : 0;
}
void set_position(Voice voice, double seconds) {
    if (Playing* found = find(voice)) jump(*found, seconds);
}

double gain(Sound sound) { return known(sound).gain; }
void set_gain(Sound sound, double gain) { known(sound).gain = std::max(gain, 0.0); }
double length(Sound sound) { return facts(sound).length; }

void set_master_gain(double gain) {
    master = std::max(gain, 0.0);
    audio_device::set_master_gain(master);
}

void load_sound_facts(const std::string& folder) {
    // Gains set by the game go with the old entries. Voices that already play keep the length they
    // copied when they began.
    sounds.clear();
    kinds_of_sounds.clear();
    Descriptions described;
    for (const auto& file : files_about("sounds", folder)) read_facts(file, described);
    audio_device::forget_waves();
}

const SoundFacts& facts(Sound sound) { return known(sound).facts; }

std::vector<SoundFacts> all_facts() {
    std::vector<SoundFacts> all = kinds_of_sounds;
    // Doesn't look for files, so a sound not used so far still shows the length from its line.
    for (const auto& [key, sound] : sounds) all.push_back(sound.facts);
    return all;
}

void set_sound_folder(const std::string& folder) {
    sound_folder = folder;
    // Only marks them. The files are looked for when each sound is next used, which also renews
    // its length.
    for (auto& [key, sound] : sounds) sound.looked_for_file = false;
    audio_device::forget_waves();
}

void set_maker(SoundWave (*maker)(const SoundFacts& sound)) {
    wave_maker = maker;
    audio_device::forget_waves();
}

}  // namespace audio

std::function<SoundWave()> loader_of(Sound sound) {
    const audio::KnownSound& known = audio::known(sound);
    // Everything is captured by value, because the device runs this on another thread while the
    // game may change the tables.
    return [file = known.file, facts = known.facts, maker = audio::wave_maker] {
        SoundWave wave = !file.empty() ? read_wave_file(file) : maker ? maker(facts) : SoundWave{};
        // Cuts the wave or fills it up with silence to the length the game counts with, so that
        // both end and loop together. One second at 44100 is 44100 samples, or 88200 in stereo;
        // without file and maker it is all silence.
        const auto frames = static_cast<std::size_t>(std::llround(facts.length * wave.rate));
        wave.samples.resize(frames * static_cast<std::size_t>(wave.channels));
        return wave;
    };
}

#include "game/stand_ins/music.h"

#include <array>
#include <sstream>

#include "game/stand_ins/synthesizer.h"
#include "runtime/random.h"

using synth::rate;
using synth::Tone;

namespace {

constexpr double loudness = 0.068;  // well below the effects
constexpr double lead_volume = 0.5, bass_volume = 0.6, chop_volume = 0.16, drum_volume = 0.7;
constexpr double lead_brightness = 3200, bass_brightness = 700, chop_brightness = 1800;  // hertz
constexpr double echo_beats = 0.75, echo_volume = 0.3;
constexpr int middle_c = 60;  // notes count half tones

// Reading

struct Part {
    Tone tone = Tone::triangle;
    std::vector<std::string> bars;
};

struct Song {
    int key = 0;  // half tones above C
    std::array<int, 7> scale{};
    std::string chords;  // one a bar, by the step of the scale they stand on
    double swing = 0;    // how much later the second half of a beat comes, in beats
    Part lead, bass, chop;
    std::string drums, hats;

    int bars() const { return int(chords.size()); }
    // In harmonic minor the seventh above a chord is a half tone off its root.
    bool sours_with_sevenths() const { return scale[2] == 3 && scale[6] == 11; }
    int chord(int bar) const { return chords[std::size_t(bar)] - '0'; }
};

constexpr struct Scale {
    std::string_view name;
    std::array<int, 7> steps;
} scales[] = {
    {"major", {0, 2, 4, 5, 7, 9, 11}},    {"minor", {0, 2, 3, 5, 7, 8, 10}},
    {"dorian", {0, 2, 3, 5, 7, 9, 10}},   {"phrygian", {0, 1, 3, 5, 7, 8, 10}},
    {"lydian", {0, 2, 4, 6, 7, 9, 11}},   {"mixolydian", {0, 2, 4, 5, 7, 9, 10}},
    {"harmonic", {0, 2, 3, 5, 7, 8, 11}}, {"gypsy", {0, 1, 4, 5, 7, 8, 11}},
};

// Answers with what has no meaning.
std::string read_key(std::istringstream& words, const std::string& song_name, Song& song) {
    constexpr std::string_view keys[] = {"C", "Db", "D", "Eb", "E", "F", "Gb", "G", "Ab", "A", "Bb", "B"};
    std::string key, scale;
    words >> key >> scale;
    const auto found = std::find(std::begin(keys), std::end(keys), key);
    if (found == std::end(keys) && key != "any") return "key " + key;
    song.key = key == "any" ? int(Sound(song_name).key() % 12) : int(found - std::begin(keys));
    if (song.key > 6) song.key -= 12;
    const Scale* known = synth::named(scales, scale);
    if (!known) return "scale " + scale;
    song.scale = known->steps;
    return "";
}

std::string read_song(const SoundFacts& sound, Song& song) {
    std::istringstream words(sound.recipe);
    std::string word, tone, fault;
    words >> word;  // "song"
    Part* part = nullptr;
    while (fault.empty() && words >> word) {
        if (word == "lead" || word == "bass" || word == "chop") {
            part = word == "lead" ? &song.lead : word == "bass" ? &song.bass : &song.chop;
            words >> tone;
            part->tone = synth::tone_named(tone).value_or(Tone::triangle);
            if (!synth::tone_named(tone)) fault = word + " " + tone;
        } else if (word == "key") {
            fault = read_key(words, sound.name, song);
        } else if (word == "chords") {
            words >> song.chords;
            if (song.chords.find_first_not_of("1234567") != std::string::npos)
                fault = word + " " + song.chords;
        } else if (word == "swing") {
            words >> song.swing;
        } else if (word == "drums") {
            words >> song.drums;
        } else if (word == "hats") {
            words >> song.hats;
        } else if (part && word.find_first_not_of("123456789abcdefg-.") == std::string::npos) {
            part->bars.push_back(word);
        } else {
            fault = word;
        }
    }
    return fault.empty() && song.chords.empty() ? "a song without chords" : fault;
}

// Notes

struct Note {
    double beat, beats;
    int pitch;
};

// The first step of the scale is the key's own note, the eighth the same an octave higher.
int pitch_of(const Song& song, int step) {
    const int from_octave_below = step + 6;
    return middle_c - 12 + song.key + 12 * (from_octave_below / 7) +
           song.scale[std::size_t(from_octave_below % 7)];
}

double swung(double beat, double swing) {
    const double whole = std::floor(beat), part = beat - whole, middle = 0.5 + swing;
    return whole + (part < 0.5 ? part * middle / 0.5 : middle + (part - 0.5) * (1 - middle) / 0.5);
}

// Calls play(beat, sign, bar) for every sign of a row, however many make a bar.
template <class Play>
void each_sign(const Song& song, const std::vector<std::string>& bars, Play play) {
    for (int bar = 0; bar < song.bars() && !bars.empty(); ++bar) {
        const std::string& signs = bars[std::size_t(bar) % bars.size()];
        for (std::size_t i = 0; i < signs.size(); ++i)
            play(swung(4 * (bar + double(i) / double(signs.size())), song.swing), signs[i], bar);
    }
}

// A note lasts until the next sign that isn't a hold.
template <class Pitch>
std::vector<Note> notes_of(const Song& song, const Part& part, Pitch pitch) {
    std::vector<Note> notes;
    bool sounds = false;
    const auto end_at = [&](double beat) {
        if (sounds) notes.back().beats = beat - notes.back().beat;
    };
    each_sign(song, part.bars, [&](double beat, char sign, int bar) {
        if (sign == '-') return;
        end_at(beat);
        const int step = sign >= 'a' ? sign - 'a' + 10 : sign - '0';
        sounds = sign != '.';
        if (sounds) notes.push_back({beat, 0, pitch(step, bar)});
    });
    end_at(4.0 * song.bars());
    return notes;
}

// Playing

// A loop of sound. What rings beyond its end is heard at its beginning, so it goes round without a seam.
struct Loop {
    std::vector<double> samples;

    explicit Loop(std::size_t size) : samples(size) {}
    void add(std::size_t at, double value) { samples[at % samples.size()] += value; }
};

void play_note(Loop& loop, const Note& note, double beat_seconds, Tone tone, double brightness,
               double volume) {
    const double lasts = note.beats * beat_seconds * 0.92, rings = 0.06;
    const double hertz = 440 * std::exp2((note.pitch - 69) / 12.0);
    const auto from = std::size_t(note.beat * beat_seconds * rate),
               count = std::size_t((lasts + rings) * rate);
    synth::Oscillator oscillator;
    synth::Filter soft;
    soft.tune(brightness);
    for (std::size_t i = 0; i < count; ++i) {
        const double time = double(i) / rate;
        const double comes = std::min(time / 0.004, 1.0),
                     goes = std::min((lasts + rings - time) / rings, 1.0);
        const double wobble = 0.006 * std::clamp(time - 0.2, 0.0, 1.0) * std::sin(2 * pi * 5.5 * time);
        soft.put(oscillator.next(tone, hertz * (1 + wobble)));
        loop.add(from + i, soft.low * volume * comes * goes * (0.45 + 0.55 * std::exp(-5 * time)));
    }
}

constexpr struct Drum {
    char sign;
    double pitch, falls_to, lasts, skin, wires, wires_pitch;
} drums[] = {
    {'k', 300, 44, 0.22, 1, 0.3, 3000},     // kick
    {'s', 210, 160, 0.17, 0.4, 1.1, 1900},  // snare
    {'c', 1, 1, 0.13, 0, 0.6, 1300},        // clap
    {'t', 170, 80, 0.25, 0.7, 0.05, 900},   // tom
    {'h', 1, 1, 0.04, 0, 0.9, 7500},        // hat
    {'o', 1, 1, 0.18, 0, 0.6, 7000},        // open hat
    {'w', 820, 760, 0.05, 0.35, 0, 1000},   // wood
};

void play_drum(Loop& loop, const Drum& drum, double seconds, Random& random) {
    synth::Oscillator skin;
    synth::Filter wires;
    wires.tune(drum.wires_pitch, 0.9);
    const auto from = std::size_t(seconds * rate), count = std::size_t(drum.lasts * rate);
    for (std::size_t i = 0; i < count; ++i) {
        const double part = double(i) / double(count), comes = std::min(1.0, double(i) / 40);
        wires.put(random.real(-1, 1));
        const double pitch = drum.falls_to + (drum.pitch - drum.falls_to) * std::exp(-9 * part);
        const double sound = drum.skin * skin.next(Tone::sine, pitch) + drum.wires * wires.band;
        loop.add(from + i, drum_volume * sound * comes * (1 - part) * (1 - part));
    }
}

// The lead stands a little to the left and is answered from the right.
SoundWave mix(const Loop& middle, const Loop& lead, double echo_seconds) {
    const std::size_t size = middle.samples.size(), delay = std::size_t(echo_seconds * rate) % size;
    SoundWave wave{rate, 2, {}};
    wave.samples.reserve(2 * size);
    for (std::size_t i = 0; i < size; ++i) {
        const double now = lead.samples[i], first = lead.samples[(i + size - delay) % size],
                     second = lead.samples[(i + 2 * (size - delay)) % size];
        wave.samples.push_back(float(middle.samples[i] + 0.85 * now + echo_volume * echo_volume * second));
        wave.samples.push_back(float(middle.samples[i] + 0.65 * now + echo_volume * first));
    }
    return wave;
}

}  // namespace

SoundWave stand_in_music(const SoundFacts& sound) {
    Song song;
    if (!read_song(sound, song).empty()) return {};

    const double beat_seconds = sound.length / (4 * song.bars());
    const auto size = std::size_t(std::llround(sound.length * rate));
    Loop middle(size), lead(size);

    const auto in_key = [&](int step, int) { return pitch_of(song, step); };
    for (const Note& note : notes_of(song, song.lead, in_key))
        play_note(lead, note, beat_seconds, song.lead.tone, lead_brightness, lead_volume);

    const auto below_chord = [&](int step, int bar) {
        const int chord = song.chord(bar);
        return pitch_of(song, step + chord - 1 - (chord > 2 ? 7 : 0)) - 12;
    };
    for (const Note& note : notes_of(song, song.bass, below_chord))
        play_note(middle, note, beat_seconds, song.bass.tone, bass_brightness, bass_volume);

    for (const int above : {0, 2, 4, 6}) {
        if (above == 6 && song.sours_with_sevenths()) continue;
        const auto close_to_the_others = [&](int, int bar) {
            const int pitch = pitch_of(song, song.chord(bar) + above);
            return pitch > middle_c + 9 ? pitch - 12 : pitch;
        };
        for (const Note& note : notes_of(song, song.chop, close_to_the_others))
            play_note(middle, note, beat_seconds, song.chop.tone, chop_brightness, chop_volume);
    }

    Random random(1);
    // The end of every eighth bar is a fill on the snare.
    std::vector<std::string> drum_bars(8, song.drums);
    if (song.drums.size() >= 8)
        drum_bars.back().replace(song.drums.size() * 3 / 4, std::string::npos, "ssss", 0,
                                 song.drums.size() / 4);
    for (const std::vector<std::string>& rows : {drum_bars, {song.hats}})
        each_sign(song, rows, [&](double beat, char sign, int) {
            for (const Drum& drum : drums)
                if (drum.sign == sign) play_drum(middle, drum, beat * beat_seconds, random);
        });

    SoundWave wave = mix(middle, lead, echo_beats * beat_seconds);
    synth::even_out(wave.samples, 2, loudness);
    return wave;
}

std::string fault_in_song(const SoundFacts& sound) {
    Song song;
    return read_song(sound, song);
}

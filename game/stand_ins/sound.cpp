/*
 * Makes the samples of a sound from its recipe. A recipe for a song is handed on to
 * stand_in_music; any other is split at its plus signs into layers, which read_layer checks and
 * fills in. play then makes each layer by itself, from an oscillator or filtered noise through a
 * mouth and a softening filter, and stand_in_sound adds them up in one channel and evens out the
 * sum. fault_in_recipe uses the same readers, but makes no sound.
 */
#include "game/stand_ins/sound.h"

#include <sstream>

#include "game/stand_ins/music.h"
#include "game/stand_ins/synthesizer.h"
#include "runtime/random.h"

using synth::rate;

namespace {

constexpr double loudness = 0.17;
constexpr double brightness = 6500;  // hertz; little is heard above it, so that no effect is shrill

// How a layer's volume goes, by the part of its time that is over
struct Course {
    std::string_view name;
    // Takes a part from 0 to 1, whatever the layer's length in seconds.
    double (*volume)(double part);
    double edge;  // seconds in which it comes and goes, so that it doesn't click
};
// The first one is what a layer gets if it names none.
constexpr Course courses[] = {
    {"fall", [](double part) { return (1 - part) * (1 - part); }, 0.003},
    {"pluck", [](double part) { return std::exp(-6 * part) * (1 - part); }, 0.002},
    {"hold", [](double) { return 1.0; }, 0.015},
    {"swell", [](double part) { return std::sin(pi * std::pow(part, 0.7)); }, 0.003},
};

struct Layer {
    std::optional<synth::Tone> tone;  // none: noise
    // In hertz. They have to be above zero, since along divides one by another.
    std::vector<double> pitches;
    bool stepped = false;
    const Course* course = courses;
    // From and lasts are in seconds; a lasts of 0 means up to the end of the sound.
    double volume = 1, from = 0, lasts = 0;
    double wobbles = 0, wobble_depth = 0;  // a second; in half tones
    double flutters = 0;                   // a second
    double varies = 0;                     // half tones up or down, by the sound's name
    double sharpness = 0.8;                // of noise
    std::string vowels;
};

// For settings with a single number, a row in this table is enough for read_layer to know them.
constexpr struct Setting {
    std::string_view name;
    double Layer::*value;
} settings[] = {
    {"volume", &Layer::volume},    {"from", &Layer::from},       {"lasts", &Layer::lasts},
    {"flutter", &Layer::flutters}, {"sharp", &Layer::sharpness}, {"vary", &Layer::varies},
};

// "220>440>330" glides, "220,440,330" steps
bool read_pitches(const std::string& text, Layer& layer) {
    // The first sign between two numbers decides between gliding and steps, and the others must
    // agree: 220>440,330 is refused. So are an empty text and one that ends in a sign, because the
    // loop then runs out without a last number.
    std::istringstream numbers(text);
    for (double pitch; numbers >> pitch;) {
        if (pitch <= 0) return false;
        layer.pitches.push_back(pitch);
        const char sign = char(numbers.get());
        // Nothing follows the number, which is the only good end.
        if (!numbers) return true;
        const bool first = layer.pitches.size() == 1, steps = sign == ',';
        if ((sign != '>' && !steps) || (!first && steps != layer.stepped)) return false;
        layer.stepped = steps;
    }
    return false;
}

// Answers with what has no meaning.
std::string read_layer(const std::string& text, Layer& layer) {
    std::istringstream words(text);
    std::string tone, pitches;
    words >> tone >> pitches;
    layer.tone = synth::tone_named(tone);
    // Noise is no tone to tone_named, so its layer keeps an empty tone, and that is how play
    // recognizes it.
    if ((!layer.tone && tone != "noise") || !read_pitches(pitches, layer)) return tone + " " + pitches;

    for (std::string word; words >> word;) {
        if (const Course* course = synth::named(courses, word))
            layer.course = course;
        else if (const Setting* setting = synth::named(settings, word))
            words >> layer.*setting->value;
        else if (word == "wobble")
            words >> layer.wobbles >> layer.wobble_depth;
        else if (word == "says")
            words >> layer.vowels;
        else
            return word;
        // A value that is missing or is no number has made the stream fail. Reaching the end of
        // the text after a good value has not.
        if (!words) return word + " without its value";
    }
    if (layer.sharpness <= 0) return "sharp 0";
    return layer.vowels.find_first_not_of("aeiou") == std::string::npos ? "" : "says " + layer.vowels;
}

// The value at a part (0 to 1) of the way through a row of values
double along(const std::vector<double>& values, double part, bool stepped) {
    // The row must not be empty; a single value holds throughout. Steps get equal shares of the
    // time: of three, the second is heard from a third to two thirds.
    const double last = double(values.size()) - 1;
    if (stepped) return values[std::size_t(std::min(part * (last + 1), last))];
    const double place = part * last;
    const auto before = std::size_t(std::min(place, last)), after = std::min(before + 1, values.size() - 1);
    // Glides by ratio and not by difference, as pitch is heard: halfway from 220 to 440 is about
    // 311, not 330.
    return values[before] * std::pow(values[after] / values[before], place - double(before));
}

// A throat and a mouth: two resonances make a vowel.
constexpr struct Vowel {
    char letter;
    double throat, mouth;
} spoken[] = {{'a', 760, 1200}, {'e', 450, 1900}, {'i', 300, 2300}, {'o', 460, 820}, {'u', 320, 650}};

// The vowels of a layer are spread over its time and glide into each other. Both rows grow
// together, so throat and mouth are always at the same vowel. Without vowels the sound goes
// through unchanged.
class Mouth {
  public:
    explicit Mouth(const std::string& vowels) {
        for (const char letter : vowels)
            for (const Vowel& vowel : spoken)
                if (vowel.letter == letter) {
                    throats_.push_back(vowel.throat);
                    mouths_.push_back(vowel.mouth);
                }
    }
    double speak(double sound, double part) {
        if (throats_.empty()) return sound;
        throat_.tune(along(throats_, part, false), 7);
        mouth_.tune(along(mouths_, part, false), 9);
        throat_.put(sound);
        mouth_.put(sound);
        return throat_.band + 0.6 * mouth_.band + 0.04 * sound;
    }

  private:
    std::vector<double> throats_, mouths_;
    synth::Filter throat_, mouth_;
};

// lasts must be above zero, as it is a divisor. The softening comes after the mouth, and the
// loudest sample ends up at the layer's volume, however much the filters took away.
std::vector<double> play(const Layer& layer, double lasts, Random& random) {
    std::vector<double> samples(std::size_t(lasts * rate));
    synth::Oscillator oscillator;
    synth::Filter around, soft;
    soft.tune(brightness);
    Mouth mouth(layer.vowels);
    // Whole flutters only: a sound that is started again and again then goes on as if it were one.
    const double flutters = std::round(layer.flutters * lasts) / lasts;
    // Drawn once, so the whole layer is shifted by the same amount.
    const double varied = layer.varies * random.real(-1, 1);
    // Not zero, so that a silent layer can still be divided by it.
    double loudest = 1e-9;
    for (std::size_t i = 0; i < samples.size(); ++i) {
        const double time = double(i) / rate, part = time / lasts;
        const double wobble = layer.wobble_depth * std::sin(2 * pi * layer.wobbles * time);
        const double pitch = along(layer.pitches, part, layer.stepped) * std::exp2((wobble + varied) / 12);
        double sound;
        if (layer.tone) {
            sound = oscillator.next(*layer.tone, pitch);
        } else {
            around.tune(pitch, layer.sharpness);
            around.put(random.real(-1, 1));
            sound = around.band;
        }
        soft.put(mouth.speak(sound, part));
        const double edges = std::min({time / layer.course->edge, (lasts - time) / layer.course->edge, 1.0});
        // Swings between 0.3 and 1, beginning at the low end.
        const double flutter = flutters > 0 ? 0.65 - 0.35 * std::cos(2 * pi * flutters * time) : 1;
        samples[i] = soft.low * layer.course->volume(part) * edges * flutter;
        loudest = std::max(loudest, std::abs(samples[i]));
    }
    for (double& sample : samples) sample *= layer.volume / loudest;
    return samples;
}

std::string read_layers(const SoundFacts& sound, std::vector<Layer>& layers) {
    // A sound without a recipe gets a short rising one. Layers read before a fault stay in the
    // list.
    std::istringstream recipe(sound.recipe.empty() ? "pulse 440>660 lasts 0.2" : sound.recipe);
    for (std::string text; std::getline(recipe, text, '+');) {
        Layer layer;
        if (std::string fault = read_layer(text, layer); !fault.empty()) return fault;
        layers.push_back(layer);
    }
    return "";
}

// The space belongs to the test; it also makes sure that the recipe is long enough for read_song
// to cut off its first word.
bool is_music(const SoundFacts& sound) { return sound.recipe.starts_with("song "); }

}  // namespace

SoundWave stand_in_sound(const SoundFacts& sound) {
    if (is_music(sound)) return stand_in_music(sound);

    SoundWave wave{rate, 1, std::vector<float>(std::size_t(std::llround(sound.length * rate)))};
    std::vector<Layer> layers;
    read_layers(sound, layers);
    // The noise comes from the sound's name. The layers draw from it in turn, so a change to one
    // can alter those after it.
    Random random(Sound(sound.name).key());
    for (const Layer& layer : layers) {
        // A layer is cut off where the sound ends: in one second, from 0.3 and lasts 2 leave 0.7.
        // One that begins at the end or later is left out.
        const double left = sound.length - layer.from,
                     lasts = layer.lasts > 0 ? std::min(layer.lasts, left) : left;
        if (lasts <= 0) continue;
        const std::vector<double> samples = play(layer, lasts, random);
        const auto from = std::size_t(layer.from * rate);
        // Start and length are rounded separately, so the last samples could otherwise fall just
        // outside the wave.
        for (std::size_t i = 0; i < samples.size() && from + i < wave.samples.size(); ++i)
            wave.samples[from + i] += float(samples[i]);
    }
    synth::even_out(wave.samples, 1, loudness);
    return wave;
}

std::string fault_in_recipe(const SoundFacts& sound) {
    std::vector<Layer> layers;
    return is_music(sound) ? fault_in_song(sound) : read_layers(sound, layers);
}

#pragma once

#include <algorithm>
#include <cmath>
#include <optional>
#include <string_view>
#include <vector>

#include "runtime/geometry.h"

// What effects and music are made of. A wave goes from -1 to 1.
namespace synth {

constexpr int rate = 44100;

// The entry of a table that has this name, or nullptr
template <class Table>
auto* named(const Table& table, std::string_view name) {
    const auto found = std::find_if(std::begin(table), std::end(table),
                                    [&](const auto& entry) { return entry.name == name; });
    return found == std::end(table) ? nullptr : &*found;
}

enum class Tone { sine, triangle, saw, square, pulse };

inline std::optional<Tone> tone_named(std::string_view name) {
    constexpr std::string_view names[] = {"sine", "triangle", "saw", "square", "pulse"};
    for (int i = 0; i < 5; ++i)
        if (names[i] == name) return Tone(i);
    return std::nullopt;
}

class Oscillator {
  public:
    double next(Tone tone, double hertz) {
        const double step = hertz / rate, at = phase_;
        phase_ += step;
        phase_ -= std::floor(phase_);
        switch (tone) {
            case Tone::sine:
                return std::sin(2 * pi * at);
            case Tone::triangle:
                return 1 - 4 * std::abs(at - 0.5);
            case Tone::saw:
                return 2 * at - 1 - rounded(at, step);
            case Tone::square:
                return pulse(at, step, 0.5);
            case Tone::pulse:
                return pulse(at, step, 0.25);
        }
        return 0;
    }

  private:
    static double pulse(double at, double step, double width) {
        const double after = at >= width ? at - width : at - width + 1;
        return (at < width ? 1 : -1) + rounded(at, step) - rounded(after, step) + 1 - 2 * width;
    }

    // Takes the edge off a jump at 0. A hard one would whistle in tones that belong to no note.
    static double rounded(double at, double step) {
        if (at < step) return -(at / step - 1) * (at / step - 1);
        if (at > 1 - step) return ((at - 1) / step + 1) * ((at - 1) / step + 1);
        return 0;
    }

    double phase_ = 0;
};

// Lets through what lies below, around or above a pitch
class Filter {
  public:
    void tune(double hertz, double sharpness = 0.7) {
        const double g = std::tan(pi * std::clamp(hertz, 10.0, 0.45 * rate) / rate);
        damping_ = 1 / sharpness;
        a1_ = 1 / (1 + g * (g + damping_));
        a2_ = g * a1_;
        a3_ = g * a2_;
    }
    void put(double in) {
        const double v3 = in - second_;
        band = a1_ * first_ + a2_ * v3;
        low = second_ + a2_ * first_ + a3_ * v3;
        first_ = 2 * band - first_;
        second_ = 2 * low - second_;
        high = in - damping_ * band - low;
    }
    double low = 0, band = 0, high = 0;

  private:
    double first_ = 0, second_ = 0, a1_ = 1, a2_ = 0, a3_ = 0, damping_ = 1;
};

// Brings the loudest stretch of so many seconds to the same loudness for every sound, as the ear hears it: it
// makes little of bass. What then stands out above the rest is bent down, never cut, which also lets small
// speakers hint at the bass.
inline void even_out(std::vector<float>& samples, int channels, double loudness, double seconds = 0.1,
                     double from_hertz = 350) {
    constexpr double straight = 0.55, room = 0.35, most_bent = 1.5;
    Filter ear;
    ear.tune(from_hertz, 0.5);
    const std::size_t window = std::size_t(rate * seconds) * std::size_t(channels);
    std::vector<float> leaving(samples.size() - std::min(window, samples.size()));  // the window again
    double sum = 0, loudest = 0, peak = 0;
    for (std::size_t i = 0; i < samples.size(); ++i) {
        ear.put(samples[i]);
        const float heard = float(ear.high * ear.high);
        if (i < leaving.size()) leaving[i] = heard;
        sum += heard;
        if (i >= window) sum -= leaving[i - window];
        loudest = std::max(loudest, sum);
        peak = std::max(peak, std::abs(double(samples[i])));
    }
    if (loudest <= 0) return;
    const double scale = std::min(loudness / std::sqrt(loudest / double(window)), most_bent / peak);
    for (float& sample : samples) {
        const double wanted = sample * scale, size = std::abs(wanted);
        const double bent = size <= straight ? size : straight + room * std::tanh((size - straight) / room);
        sample = float(std::copysign(bent, wanted));
    }
}

}  // namespace synth

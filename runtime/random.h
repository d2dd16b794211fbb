#pragma once

#include <cmath>
#include <cstdint>
#include <initializer_list>

// A small, fast source of random numbers. The same seed gives the same run.
class Random {
  public:
    explicit Random(std::uint64_t seed = 1) { this->seed(seed); }

    void seed(std::uint64_t seed) { state_ = seed * 2862933555777941757u + 3037000493u; }

    std::uint64_t bits() {  // splitmix64
        std::uint64_t z = (state_ += 0x9e3779b97f4a7c15u);
        z = (z ^ (z >> 30)) * 0xbf58476d1ce4e5b9u;
        z = (z ^ (z >> 27)) * 0x94d049bb133111ebu;
        return z ^ (z >> 31);
    }

    double real(double low, double high) {  // low up to, but not including, high
        return low + (high - low) * (static_cast<double>(bits() >> 11) * 0x1.0p-53);
    }

    int whole(int low, int high) {  // both ends included
        if (high < low) return whole(high, low);
        return low + static_cast<int>(bits() % (static_cast<std::uint64_t>(high - low) + 1));
    }

    template <class T>
    T one_of(std::initializer_list<T> choices) {
        return choices.begin()[whole(0, static_cast<int>(choices.size()) - 1)];
    }

  private:
    std::uint64_t state_ = 0;
};

inline Random chance;        // decides what happens in the game
inline Random chance_looks;  // decides only how it looks: drawing may use it and change nothing

// Written keys are to meet the same luck whatever came before them, and however much of it somebody else has
// drawn: while this is on, each frame of a room has a chance of its own.
class RepeatedChance {
  public:
    void begin(std::uint64_t seed) { seed_ = seed, on_ = true; }
    void end() { on_ = false; }

    void enter_room() { frame_ = 0, next_frame(); }
    void next_frame() {
        if (on_) chance.seed(seed_ + ++frame_ * 1000003);
    }

  private:
    bool on_ = false;
    std::uint64_t seed_ = 0, frame_ = 0;
};
inline RepeatedChance repeated_chance;

inline double random_range(double low, double high) { return chance.real(low, high); }
inline int irandom_range(int low, int high) { return chance.whole(low, high); }

template <class T, class... More>
T choose(T first, More... more) {
    return chance.one_of<T>({first, static_cast<T>(more)...});
}

#pragma once

#include <string_view>

#include "game/stand_ins/synthesizer.h"

// How a note sounds
struct Instrument {
    std::string_view name;
    synth::Tone tone;
    double loudness = 1;             // so that all are as loud
    double comes = 0.004;            // seconds until it is there
    double fades = 5, stays = 0.45;  // how fast, a second, and the part that doesn't
    double overtones = 0,
           bite = 0;  // how many are heard (0: as its place in the band has it), and more at first
    double second = 0, volume = 0;  // another tone: how many times as high, and its volume
    double wobble = 0.006;          // part of the pitch
    double scoops = 0;              // half tones below its pitch at which it begins
    double breath = 0;
    double body = 0;  // hertz at which its wood or brass rings along
};

const Instrument* instrument_named(std::string_view name);  // nullptr, if there is none

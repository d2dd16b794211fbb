/*
 * Looks up, by name, the numbers that shape a sound. Each row starts with the name, a basic tone
 * and its loudness, and goes on in the order given above the table. A row may stop early, and what
 * it leaves out takes the defaults of Instrument, but nothing in the middle can be skipped: oboe
 * writes a breath of 0 only to reach its body of 1500. A number inserted or dropped would shift
 * all that follow it in the row.
 */
#include "game/stand_ins/instruments.h"

using synth::Tone;

namespace {

// After the loudness: comes, fades, stays, overtones, bite, second, volume, wobble, scoops, breath, body
constexpr Instrument instruments[] = {
    // plain
    {"sine", Tone::sine, 1.2},
    {"triangle", Tone::triangle, 1.5},
    {"saw", Tone::saw, 1.5},
    {"square", Tone::square, 0.88},
    {"pulse", Tone::pulse, 1},
    // blown
    {"clarinet", Tone::square, 0.7, 0.018, 3, 0.75, 5, 1, 0, 0, 0.004, 0.7, 0.01},
    {"recorder", Tone::triangle, 1.1, 0.025, 2, 0.85, 9, 0, 2, 0.12, 0.004, 0.2, 0.05},
    {"oboe", Tone::pulse, 0.62, 0.03, 2, 0.85, 7, 0.5, 3, 0.25, 0.008, 0.3, 0, 1500},
    {"bassoon", Tone::pulse, 0.77, 0.02, 5, 0.5, 6, 1, 0, 0, 0.004, 0.3, 0, 480},
    {"saxophone", Tone::saw, 1.1, 0.02, 3, 0.75, 5, 1.5, 2, 0.3, 0.009, 1, 0.04, 1000},
    {"trumpet", Tone::saw, 1.2, 0.015, 4, 0.65, 6, 2, 0, 0, 0.006, 0.4, 0, 1900},
    {"trombone", Tone::saw, 0.92, 0.03, 3, 0.75, 5, 1.5, 0, 0, 0.004, 2, 0, 650},
    {"horn", Tone::saw, 0.93, 0.05, 1.5, 0.8, 2.5, 0.8, 0, 0, 0.003, 0.3, 0, 420},
    {"accordion", Tone::pulse, 0.54, 0.03, 1, 0.95, 9, 0, 1.008, 0.9, 0, 0, 0, 2600},
    {"harmonica", Tone::square, 0.66, 0.02, 2, 0.85, 8, 0, 2.01, 0.5, 0.012, 0.5, 0.03, 2100},
    {"organ", Tone::sine, 0.68, 0.01, 0, 1, 0, 0, 2, 0.6, 0.002},
    // plucked and struck
    {"guitar", Tone::saw, 1.9, 0.003, 4, 0.08, 4, 3, 0, 0, 0.002, 0, 0, 240},
    {"banjo", Tone::pulse, 1.2, 0.002, 9, 0.03, 6, 2, 2, 0.3, 0, 0, 0, 1100},
    {"mandolin", Tone::saw, 1.4, 0.002, 6, 0.05, 7, 2, 1.005, 0.8, 0},
    {"harpsichord", Tone::pulse, 1.2, 0.002, 4, 0.05, 14, 1, 2, 0.5, 0, 0, 0, 4200},
    {"piano", Tone::triangle, 1.2, 0.002, 3.5, 0.08, 8, 1, 1.006, 0.9, 0},
    {"musicbox", Tone::sine, 1.5, 0.002, 4, 0, 0, 0, 5.4, 0.25, 0},
    {"glockenspiel", Tone::sine, 1.4, 0.001, 4, 0, 0, 0, 2.76, 0.45, 0},
    {"vibraphone", Tone::sine, 1.1, 0.003, 1.8, 0, 0, 0, 4, 0.3, 0.004},
    {"marimba", Tone::sine, 2, 0.002, 9, 0, 0, 0, 4, 0.4, 0},
    {"xylophone", Tone::triangle, 2.7, 0.001, 14, 0, 0, 0, 3, 0.7, 0},
    // bowed and sung
    {"cello", Tone::saw, 0.79, 0.07, 1, 0.9, 5, 0, 1.003, 0.6, 0.009, 0.2, 0, 330},
    {"fiddle", Tone::saw, 1.2, 0.035, 1, 0.9, 9, 0, 2, 0.2, 0.011, 0.6, 0, 3000},
    {"hurdygurdy", Tone::saw, 0.69, 0.02, 1, 0.95, 10, 0, 0.5, 0.5, 0.002, 0.2, 0, 1250},
    {"theremin", Tone::sine, 0.83, 0.06, 0, 1, 0, 0, 2, 0.1, 0.016, 3},
};

}  // namespace

// Uses the same lookup as groove_named, so an unknown name gives nullptr here too. The table is
// constant and lasts as long as the program.
const Instrument* instrument_named(std::string_view name) { return synth::named(instruments, name); }

#pragma once

#include <array>
#include <string>
#include <vector>

#include "game/stand_ins/instruments.h"
#include "runtime/audio.h"

// A tune with its band, as a recipe that begins with "song" tells it

enum Row { lead, answer, bass, chop, drums, hats, rows };

// A bar as it is played
struct Bar {
    char part;
    int chord;   // the step of the scale that it stands on
    int times;   // that its part was played before
    int higher;  // half tones
    std::array<std::string, rows> signs;
    std::array<const Instrument*, rows> played_by;
};

struct Song {
    int key = 0;  // half tones above C
    std::array<int, 7> scale{};
    double swing = 0;  // how much later the second half of a beat comes, in beats
    std::vector<Bar> bars;
};

// Answers with what in the recipe has no meaning; empty, if all of it has.
std::string read_song(const SoundFacts& sound, Song& song);

// The first step of the scale is the key's own note, the eighth the same an octave higher. In half tones; 60
// is middle C.
int pitch_of(const Song& song, int step);

// A bar has four beats, whatever one would count in it.
struct Note {
    double beat, beats;
    int pitch;
    const Instrument* with;
    int bar;
    bool on_the_beat;
};
std::vector<Note> notes_of(const Song& song, Row row);  // of lead, answer or bass
std::vector<Note> notes_of_chords(const Song& song,
                                  int above);               // the note that many steps above the chord's own
std::vector<Note> notes_of_second_voice(const Song& song);  // below the lead, when its part comes back

struct Stroke {
    double beat;
    char drum;
    double accent;
};
std::vector<Stroke> strokes_of(const Song& song, Row row);  // of drums or hats

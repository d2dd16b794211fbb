#pragma once

#include <string_view>
#include <vector>

#include "game/stand_ins/art/canvas.h"

namespace art {

// One frame of something to paint.
struct Moment {
    std::string_view name;  // of the sprite; its other words tell what the thing is doing
    int frame = 0, frames = 1;
    double width = 32, height = 32;  // of the space to paint in
    double beat = 0;                 // from 0 to 1, and back to 0 after the last frame
    double progress = 1;             // from 0 in the first frame to 1 in the last

    bool says(std::string_view word) const;  // whether the name has the word in it
    double wave(double times = 1, double phase = 0) const {
        return std::sin((beat * times + phase) * 2 * pi);
    }
};

// Something that can be painted, and the words by which sprites call it.
struct Motif {
    std::string_view words;  // separated by blanks; of all motifs, the one with the longest match is painted
    void (*paint)(Drawing&, const Moment&);
    // The size it was drawn for. It is scaled to fit and stands on the lower edge. 0: it fills any size.
    double width = 0, height = 0;
};

bool says(std::string_view text, std::string_view word);                   // whatever the case of the letters
std::size_t longest_match(std::string_view text, std::string_view words);  // how long; 0: none

const std::vector<Motif>& blocks();
const std::vector<Motif>& fixtures();
const std::vector<Motif>& gadgets();
const std::vector<Motif>& pickups();
const std::vector<Motif>& effects();
const std::vector<Motif>& hud();
const std::vector<Motif>& panels();
const std::vector<Motif>& pop_ups();
const std::vector<Motif>& shots();
const std::vector<Motif>& escape();

}  // namespace art

#pragma once

#include <string_view>

#include "game/stand_ins/art/canvas.h"
#include "game/stand_ins/art/table.h"
#include "runtime/sprite.h"

namespace art {

// One frame of something to paint.
struct Moment {
    Moment(const SpriteFacts& sprite, int frame);

    std::string_view name;  // of the sprite; its other words tell what the thing is doing
    int frame, frames;
    double width, height;  // of the space to paint in
    double beat;           // from 0 to 1, and back to 0 after the last frame
    double progress;       // from 0 in the first frame to 1 in the last

    bool says(std::string_view word) const { return art::says(name, word); }
    double wave(double times = 1, double phase = 0) const {
        return std::sin((beat * times + phase) * 2 * pi);
    }
};

// Something that can be painted, and the words by which sprites call it.
struct Motif {
    std::string_view words;
    void (*paint)(Drawing&, const Moment&);
    // The size it was drawn for. It is scaled to fit and stands on the lower edge. 0: it fills any size.
    double width = 0, height = 0;
};

// Two round ones; look is where to, up to 1 in each direction.
void paint_eyes(Drawing& drawing, Point middle, double apart, double size, Point look = {});

// Letters that rise from who sleeps
void paint_snore(Drawing& drawing, const Moment& moment, Point from, int letters, double size);

}  // namespace art

#pragma once

#include "game/stand_ins/art/motif.h"

namespace art {

inline void reflections(Drawing& d, const Moment& m) {  // of a window, in the curve of the jar
    for (double x : {0.07, 0.13, 0.9}) {
        const double left = m.width * x, wide = x == 0.07 ? 46 : 18;
        d.polygon({{left, 0}, {left + wide, 0}, {left + wide - 30, m.height}, {left - 30, m.height}},
                  rgb(255, 255, 255))
            .detail()
            .see_through(0.35);
    }
}

}  // namespace art

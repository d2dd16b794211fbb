/*
 * Strokes one line through a left corner, a middle and a right corner; a positive down sags it, a
 * negative one arches it.
 */
#include "game/stand_ins/art/faces.h"

namespace art {

void paint_bend(Drawing& drawing, Point middle_of_corners, double half_width, double down, double thickness,
                Color color) {
    drawing
        .stroke(curve({middle_of_corners + Point{-half_width, 0}, middle_of_corners + Point{0, down},
                       middle_of_corners + Point{half_width, 0}}),
                {thickness}, color)
        .detail();
}

}  // namespace art

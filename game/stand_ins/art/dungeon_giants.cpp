#include "game/stand_ins/art/motif.h"

// Who is large enough to be run over in the depth of the dungeon. A cell is 32 pixels.
namespace art {

namespace {

constexpr double cell = 32;
constexpr Color hide = rgb(206, 62, 54), horn = rgb(242, 222, 176), maw = rgb(104, 40, 66);

Point at(double x, double y) { return {x * cell, y * cell}; }

// A stump of ivory with rings around it
void tooth(Drawing& d, double left, double top, double right, double bottom, double taper) {
    d.part();
    d.polygon({at(left, top), at(right, top), at(right - taper, bottom), at(left + taper, bottom)}, cream, 9)
        .depth(14);
}

// The left half of his face, from the tip of a horn to his upper lip; the other one is its mirror image. It
// goes on beyond the picture where both meet, or there would be a line down his nose.
void devil_face(Drawing& d, const Moment&) {
    const double middle = 46;
    d.outline = 3;
    tooth(d, 21, 27, 25, 37, 0.4);
    d.part();
    const Shape& face = d.polygon({at(0, 11), at(13, 11), at(14, 12), at(20, 12), at(22, 10), at(26, 10),
                                   at(28, 12), at(middle, 12), at(middle, 28), at(0, 28)},
                                  hide, 2)
                            .flat();
    d.ellipse(at(8, 22), 150, 110, lit(hide, 0.16)).detail().on(face);
    for (const double y : {14.6, 15.8})  // he frowns
        d.stroke(curve({at(33, y), at(39, y + 0.7), at(middle, y)}), {5}, shaded(hide)).detail().on(face);
    d.box(0, 27 * cell, middle * cell, 28 * cell, shaded(hide, 0.4)).detail().on(face);

    d.part();  // an eyebrow, an eye below it that looks at John, and half a nose
    const Shape& eye = d.ellipse(at(29, 19.4), 168, 118, cream).depth(14);
    d.circle(at(31.4, 21), 46, honey).detail().on(eye);
    d.ellipse(at(31.5, 21.1), 15, 36, ink).detail().on(eye);
    d.polygon({at(20, 14), at(36, 18.4), at(35, 20), at(20, 17)}, ink, 12).flat();
    d.part();
    d.blob({at(40, 19.5), at(38, 24.5), at(41, 26.4), at(middle + 2, 26.4), at(middle + 2, 19)},
           shaded(hide, 0.12))
        .flat();
    d.ellipse(at(41.4, 24.7), 36, 22, ink).detail();

    d.part();
    const Shape& spike = d.polygon({at(0, 0), at(2, 0), at(14, 12), at(0, 16)}, horn, 2).depth(22);
    for (int ring = 0; ring < 5; ++ring)
        d.line_to(at(-1, 4.4 + ring * 2.5), at(4.6 + ring * 2.3, 2.4 + ring * 2.4), 5, shaded(horn))
            .detail()
            .on(spike);
}

// Half of his chin, with a tooth that stands up from it
void devil_jaw(Drawing& d, const Moment&) {
    const double middle = 46;
    d.outline = 3;
    tooth(d, 4, 3.6, 6, 0, 0);
    d.part();
    const Shape& chin =
        d.polygon({at(0, 3), at(middle, 3), at(middle, 12), at(30, 12), at(8, 8)}, hide, 10).flat();
    d.box(0, 3 * cell, middle * cell, 3.7 * cell, shaded(hide, 0.4)).detail().on(chin);
    d.part();
    d.blob({at(13, 3.1), at(middle + 2, 3.1), at(middle + 2, 5.4), at(20, 4.6)}, rose).flat();
    d.part();
    d.polygon({at(36, 7), at(middle, 6.4), at(middle, 13), at(42, 13)}, ink, 16).flat();
}

// Dark enough that whoever runs over his tongue is seen
void devil_maw(Drawing& d, const Moment& m) {
    d.outline = 0;
    d.box(0, 0, m.width, m.height, maw).fade(shaded(maw, 0.5)).flat();
}

const Table<Motif> pictures{
    {"kitchendevil_face", devil_face, 1408, 1184},
    {"kitchendevil_jaw", devil_jaw, 1408, 384},
    {"kitchendevil_maw", devil_maw},
};

}  // namespace

}  // namespace art

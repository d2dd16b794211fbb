/*
 * Paints six kinds of post, and the frame says which. Each kind starts with the envelope, which
 * fills nearly the whole picture and would cover whatever came before it, and then adds its own
 * marks. Sizes come from the width and height set here and not from the Moment, so the picture has
 * to be 18 by 4 cells.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What one climbs through in the mail van. All of it should have arrived last week.
namespace art {

namespace {

constexpr Color paper = rgb(250, 238, 212), kraft = rgb(206, 160, 108), wax = rgb(196, 48, 58);
constexpr double width = 18 * cell, height = 4 * cell;

void address(Drawing& d, Color pen) {
    // The lines end at 0.6, 0.55 and 0.5 of the width, each a little shorter than the one above.
    for (int line = 0; line < 3; ++line)
        d.line_to({width * 0.32, 48.0 + line * 18}, {width * (0.6 - line * 0.05), 48.0 + line * 18}, 2.5, pen)
            .detail();
}

void stamp(Drawing& d, Color color) {
    d.box(width - 84, 18, width - 26, 78, cream, 3).flat();
    // Six units smaller on every side than the cream box, which leaves that much as the stamp's
    // border.
    d.box(width - 78, 24, width - 32, 72, color, 2).detail();
    d.circle({width - 55, 46}, 12, lit(color, 0.6)).detail();
    for (int ring = 0; ring < 2; ++ring)
        d.stroke(curve({{width - 150, 30.0 + ring * 14},
                        {width - 120, 38.0 + ring * 14},
                        {width - 90, 30.0 + ring * 14}}),
                 {2.2}, slate)
            .detail();
}

void envelope(Drawing& d, Color color) { d.box(2, 2, width - 2, height - 2, color, 5).depth(9); }

void mail(Drawing& d, const Moment& m) {
    switch (m.frame) {
        case 0:  // a letter
            envelope(d, paper);
            address(d, slate);
            stamp(d, sea);
            break;
        case 1:  // its back
            envelope(d, rgb(236, 204, 198));
            d.line_to({6, 6}, {width / 2, 82}, 2.4, shaded(rose, 0.3)).detail();
            d.line_to({width - 6, 6}, {width / 2, 82}, 2.4, shaded(rose, 0.3)).detail();
            // The seal hides the point at 82 where the two lines of the flap meet.
            d.part();
            d.circle({width / 2, 80}, 25, wax).depth(6);
            d.circle({width / 2, 80}, 14, shaded(wax)).flat();
            break;
        case 2:  // by air
            envelope(d, rgb(224, 236, 246));
            // Each bar is 10 high, so with tops at 7 and at height - 17 both rows keep 7 units
            // from their edge.
            for (int i = 0; i < 19; ++i)
                for (const double y : {7.0, height - 17})
                    d.polygon(
                         {{i * 30.0 + 6, y}, {i * 30.0 + 20, y}, {i * 30.0 + 14, y + 10}, {i * 30.0, y + 10}},
                         i % 2 ? red : sea)
                        .detail();
            address(d, sea);
            stamp(d, red);
            break;
        case 3:  // a parcel
            envelope(d, kraft);
            // The upright strings at 0.3 and 0.7 leave the middle to the word, which starts at
            // 0.36.
            for (const double x : {0.3, 0.7})
                d.line_to({width * x, 4}, {width * x, height - 4}, 4, cream).detail();
            d.line_to({4, height / 2}, {width - 4, height / 2}, 4, cream).detail();
            paint_text(d, "FRAGILE", {width * 0.36, 74}, 32, brick);
            break;
        case 4:  // from the seaside
            envelope(d, sky);
            d.circle({width * 0.2, 44}, 24, lemon).detail();
            // The sea has to come before the boat, or it would cover the hull, which lies from 74
            // to 90.
            d.box(6, 74, width - 6, height - 6, teal).detail();
            d.polygon({{width * 0.55, 72}, {width * 0.6, 20}, {width * 0.68, 72}}, cream).detail();
            d.polygon({{width * 0.52, 74}, {width * 0.71, 74}, {width * 0.67, 90}, {width * 0.55, 90}}, brick)
                .detail();
            break;
        // Takes frame 5 and any number without a case, so there is always something to see.
        default:  // from somebody who misses you
            envelope(d, rgb(250, 176, 190));
            // The circles reach 15 + 18 = 33 out from the middle and the triangle 32, so the three
            // join into one heart.
            for (const double side : {-1.0, 1.0}) d.circle({width / 2 + side * 15, 52}, 18, red).detail();
            d.polygon({{width / 2 - 32, 58}, {width / 2 + 32, 58}, {width / 2, 96}}, red, 2).detail();
    }
}

const Table<Motif> pictures{{"express_mail", mail}};

}  // namespace

}  // namespace art

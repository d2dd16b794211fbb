/*
 * Paints an auction in three pictures: the frames on the wall, the man with the hammer, and a
 * sign. The first two place their shapes through an InRoom with its own origin, so their numbers
 * can be compared with each other. The auctioneer moves with the wave of the moment, the sign
 * changes with its frame, and the frames stand still.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Going, going, gone: three pictures under the hammer, and who bids goes through them.
namespace art {

namespace {

using half::InRoom;

constexpr Color gilt = rgb(240, 186, 78), coat = rgb(116, 50, 92);

void frames(Drawing& d, const Moment&) {
    constexpr InRoom in{38, 3};
    // Top and bottom bound the opening that one goes through. The openings get higher up from lot
    // to lot, and the frame is built from what is left above and below.
    constexpr struct {
        double x, top, bottom;  // of its canvas
        const char* says;
    } lots[] = {{47, 21, 25, "GOING"}, {69, 17, 22, "GOING"}, {97, 13, 19, "GONE!"}};
    for (const auto& lot : lots) {
        // These points are really spans: x is where a piece of frame begins and y where it ends.
        // The second lot gives 3 to 17 and 22 to 25.
        for (const Point wall : {Point{3, lot.top}, Point{lot.bottom, 25}}) {
            // The first opening reaches down to 25, so its lower piece would run from 25 to 25.
            // Without this it would be drawn with no height.
            if (wall.x >= wall.y) continue;
            d.part();
            const Shape& carved = in.box(d, lot.x, wall.x, lot.x + 2, wall.y, gilt, 3).depth(6);
            // Beads sit one unit in and then every two. The piece from 22 to 25 gets a single one,
            // at 23, because 25 is no longer below the end.
            for (double y = wall.x + 1; y < wall.y; y += 2) {
                d.circle(in(lot.x + 1, y), 9, shaded(gilt, 0.22)).detail().on(carved);
                d.circle(in(lot.x + 1, y), 4, lit(gilt, 0.5)).detail().on(carved);
            }
        }
        d.part();  // hangs where one looks before it
        in.box(d, lot.x - 8, lot.top - 4.4, lot.x - 0.6, lot.top - 1.4, cream, 8).depth(5);
        // Centred on 4.3 to the left of the frame, halfway between the sign's edges at 8 and 0.6.
        paint_centred(d, lot.says, in(lot.x - 4.3, lot.top - 3.8), 26, red);
    }
}

void auctioneer(Drawing& d, const Moment& m) {
    constexpr InRoom in{72, 3};
    // The lower half of the wave is cut off, so he rests for that long between blows. This one
    // number drives mouth, sleeve and hammer, which keeps them in step.
    const double strikes = std::max(0.0, m.wave());
    d.part();
    d.blob(in({{74, 26}, {75, 18}, {79, 15}, {89, 15}, {93, 18}, {94, 26}}), coat).depth(16);
    d.polygon(in({{81, 15}, {87, 15}, {84, 20}}), cream, 3).flat();
    d.part();
    d.blob(
         in({{78, 11}, {78.4, 6.4}, {84, 4}, {89.6, 6.4}, {90, 11}, {87.6, 15.4}, {84, 16.4}, {80.4, 15.4}}),
         skin)
        .depth(12);
    d.part();  // a wig
    d.blob(in({{76.6, 14},
               {76.4, 8},
               {79, 4.4},
               {84, 3.2},
               {89, 4.4},
               {91.6, 8},
               {91.4, 14},
               {89, 13},
               {88.6, 8.4},
               {84, 6.6},
               {79.4, 8.4},
               {79, 13}}),
           smoke)
        .depth(8);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.ellipse(in(84 + side * 2.4, 9.8), 15, 17, cream).depth(3);
        d.circle(in(84 + side * 2.4 - 0.3, 10), 7, ink).detail();
    }
    // His mouth opens with the blow, from 6 at rest to 20 at a full strike of 1.
    d.ellipse(in(84, 13.8), 18, 6 + strikes * 14, brick).flat();
    d.part();
    d.stroke({in(92, 20), in(95.6, 15 + strikes * 3)}, {20, 15}, coat).depth(6);
    d.part();
    // The near end sinks by 3 like the hand, the far end by 8 like the hammer's head, so the
    // handle tips over without coming loose from either.
    d.line_to(in(95.6, 15.4 + strikes * 3), in(90.4, 9 + strikes * 8), 5, cocoa).depth(2);
    d.part();
    d.line_to(in(88.4, 10.4 + strikes * 8), in(92.4, 7.4 + strikes * 8), 16, tan).depth(6);
}

// Who goes through a picture has bought it.
void sold(Drawing& d, const Moment& m) {
    // Frame 1 is the announcement. Whatever other frame comes along shows the sale.
    const bool begins = m.frame == 1;
    d.box(4, 4, m.width - 4, m.height - 6, cream, 7).depth(6);
    paint_centred(d, begins ? "AUCTION" : "SOLD TO YOU!", {m.width / 2, 22}, 28, red);
    paint_centred(d, begins ? "BID WITH YOUR HEAD" : "3 HOLES, 900 EACH", {m.width / 2, 66}, 17, ink);
}

const Table<Motif> pictures{
    {"medieval_frames", frames}, {"medieval_auctioneer", auctioneer}, {"medieval_sold", sold}};

}  // namespace

}  // namespace art

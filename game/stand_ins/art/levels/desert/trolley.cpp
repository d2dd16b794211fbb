/*
 * Paints a trolley in separate motifs: its wire side, its solid end, the child in it and what he
 * shouts. The trolley is laid out in room coordinates through InRoom, the child in plain numbers
 * of his own picture. He alone moves, by the wave and the beat.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The storage room is somebody's shopping, and his youngest sits in it. The key is what keeps him quiet.
namespace art {

namespace {

using half::cell, half::InRoom;

constexpr Color green = rgb(132, 186, 96), plastic = rgb(206, 62, 60);

void wires(Drawing& d, const Moment&) {
    constexpr InRoom in{16, 12};
    d.outline = 2;
    // The lower ends lean towards the middle: the wire at 48 ends at 49.6, the one at 51 ends at
    // 50.
    for (double x = 18; x < 87; x += 3)  // one looks through the wires
        d.line_to(in(x, 14), in(x + (x < 50 ? 1.6 : -1), 31), 2.2, smoke).flat();
    for (double y = 17; y < 31; y += 3.4) d.line_to(in(17.4, y), in(87, y), 2.2, smoke).flat();
    d.part();
    d.line_to(in(17, 14), in(87, 14), 7, steel).depth(4);
}

void end_of_trolley(Drawing& d, const Moment&) {
    constexpr InRoom in{76, 14};
    d.outline = 2;
    // Kept by reference, since the bright strip along the top edge is laid on it.
    const Shape& end =
        footing(d, in({{76, 31}, {86, 21}, {86, 14}, {107, 14}, {107, 31}}), plastic, 2).depth(14);
    d.polygon(in({{86, 14}, {107, 14}, {107, 15}, {86, 15}}), lit(plastic, 0.5)).detail().on(end);
    d.part();
    in.box(d, 89, 17.6, 104, 22, cream, 5).depth(4);
    paint_centred(d, "PIZZAMART", in(96.5, 18.8), 1.8 * cell, plastic);
    d.part();  // what one gets back in the end
    in.box(d, 94, 24, 99.4, 29, slate, 5).depth(5);
    in.box(d, 96.2, 25, 97, 28, ink, 1).detail();
}

void junior(Drawing& d, const Moment& m) {
    d.outline = 4;
    // One value moves feelers, hands and mouth, so that they sob in time; the hands take it three
    // times over.
    const double sob = 5 * m.wave(2);
    d.part();
    d.blob({{70, 400}, {96, 262}, {190, 226}, {290, 262}, {318, 400}}, grape).depth(18);
    // Everything in pairs is written as 194 plus or minus an offset, so one number changes both
    // sides.
    for (const double side : {-1.0, 1.0}) {  // he wants it back
        d.part();
        const Point hand{194 + side * (168 + 8 * m.wave()), 236 + sob * 3};
        d.stroke(curve({{194 + side * 86, 300}, {194 + side * 140, 300}, hand}), {22, 20, 17}, grape)
            .depth(6);
        d.part();
        d.circle(hand, 23, green).depth(5);
        d.part();
        d.stroke(curve({{194 + side * 46, 66}, {194 + side * 64, 38}, {194 + side * 82, 30 + sob}}), {7, 6},
                 green);
        d.circle({194 + side * 84, 28 + sob}, 13, honey).depth(4);
    }
    d.part();
    d.ellipse({194, 156}, 138, 112, green).depth(20);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.circle({194 + side * 54, 128}, 38, cream).flat();
        // The 10 is not multiplied by side, so both pupils sit to the left instead of mirroring
        // each other.
        d.circle({194 + side * 54 - 10, 144}, 15, ink).detail();
        for (int i = 0; i < 2; ++i) {
            // The second tear runs half a round behind the first: at beat 0.25 they are at 0.25
            // and 0.75 of their way, 22.5 and 67.5 below the start.
            const double way = std::fmod(m.beat + i * 0.5, 1);
            d.ellipse({194 + side * (92 + 40 * way), 150 + 90 * way}, 9, 13, ice).flat();
        }
    }
    d.part();
    const Shape& mouth = d.ellipse({194, 214}, 52, 30 + sob, brick).flat();
    // The tooth begins at 180, above the mouth's upper edge at 184 when sob is 0, and so has to be
    // tied to the mouth.
    d.box(180, 180, 208, 198, cream, 3).detail().on(mouth);  // his first one
    d.part();
    d.polygon({{136, 262}, {252, 262}, {236, 344}, {152, 344}}, cream, 14).depth(8);
}

void mine(Drawing& d, const Moment&) { paint_speech(d, "MY KEY!", {10, 10}, 44, {270, 136}); }

const Table<Motif> pictures{{"desert_trolleywires", wires, 1136, 304},
                            {"desert_trolleyend", end_of_trolley, 496, 272},
                            {"desert_junior", junior, 392, 400},
                            {"desert_mykey", mine, 352, 144}};

}  // namespace

}  // namespace art

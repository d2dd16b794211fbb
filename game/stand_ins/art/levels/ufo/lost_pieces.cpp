/*
 * Paints a passenger in four loose pieces, and once more put together in the wrong order. The
 * first three pieces take their points in cells of the room through cell_of, each with the row at
 * which its own picture begins; the other two pictures count in pixels. A loose piece calls torn
 * along its cut after painting the limb, so that the sparks lie on top of it. The table gives each
 * painter its sprite name and size.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A passenger whom the teleporters have sent to three platforms at once, and how he looks when he has
// arrived. Players roll over each of his pieces. The first three begin at the 13th column of the room.
namespace art {

namespace {

constexpr Color white = rgb(255, 255, 255), neon = rgb(255, 63, 164), green = rgb(126, 220, 120),
                trousers = rgb(70, 92, 190);

// Where he ends, for now
void torn(Drawing& d, Point from, Point to, const Moment& m) {
    d.part();
    // i / 11.0 runs from 0 to 1, so the first and the last of the twelve sparks sit at the two
    // ends of the cut. scatter(i) gives a spark its own phase in the wave, and scatter(i, m.frame)
    // picks its size anew with the frame, which makes it flicker.
    for (int i = 0; i < 12; ++i) {
        const Point spark = blend(from, to, i / 11.0) + Point{0, 7 * m.wave(1, scatter(i))};
        d.circle(spark, 5 + 5 * scatter(i, m.frame), i % 2 ? neon : white).detail();
    }
}

// Column 13 is the left edge of all three pictures, and row is the top of the one being painted.
// With row 8 the heel at (15, 18) becomes at(2, 10).
Point cell_of(double x, double y, double row) { return at(x - 13, y - row); }

void lost_feet(Drawing& d, const Moment& m) {
    const auto in = [](double x, double y) { return cell_of(x, y, 8); };
    d.outline = 3;
    for (const double heel : {15.0, 27.0}) {
        d.part();
        const Shape& leg =
            d.polygon({in(heel + 1.6, 9), in(heel + 6, 9), in(heel + 6.4, 16.4), in(heel + 1.4, 16.4)},
                      trousers)
                .depth(14);
        for (int i = 0; i < 3; ++i)
            d.line_to(in(heel + 2.6 + i * 1.2, 8.6), in(heel + 2.4 + i * 1.3, 17), 2, shaded(trousers, 0.2))
                .detail()
                .on(leg);
        torn(d, in(heel + 1.6, 9), in(heel + 6, 9), m);
        d.part();
        // The leg reaches down to 16.4, while the shoe starts at 16 and is painted later, so it
        // hides the lower end of the leg.
        const Shape& shoe = footing(d,
                                    {in(heel, 18), in(heel, 17.8), in(heel + 2, 16), in(heel + 6, 16),
                                     in(heel + 10, 18), in(heel + 10, 18.2), in(heel, 18.2)},
                                    red, 5)
                                .depth(8);
        d.line_to(in(heel, 17.9), in(heel + 10, 17.9), 6, white).detail().on(shoe);
        for (int i = 0; i < 3; ++i)
            d.line_to(in(heel + 4 + i * 1.1, 16.3 + i * 0.3), in(heel + 4.7 + i * 1.1, 16.9 + i * 0.2), 3,
                      white)
                .detail();
    }
}

void lost_belly(Drawing& d, const Moment& m) {
    const auto in = [](double x, double y) { return cell_of(x, y, 26); };
    const double wave = m.wave();
    d.outline = 3;
    for (const double side : {-1.0, 1.0}) {  // it feels its way
        d.part();
        d.stroke(curve({in(21 + side * 3, 33.8), in(21 + side * 6, 31),
                        in(21 + side * (5.6 + wave * 0.5), 28.6)}),
                 {14}, green)
            .depth(4);
        // The fingers start where the curve of the arm ends. Both have to use the same expression,
        // or the fingers come off the arm as soon as the wave moves it.
        for (int i = -1; i < 2; ++i)
            d.line_to(in(21 + side * (5.6 + wave * 0.5), 28.6),
                      in(21 + side * (5.6 + wave * 0.5) + i * 0.7, 27.6), 6, green);
    }
    d.part();
    const Shape& shirt =
        footing(d, {in(15, 36.2), in(15, 36), in(18, 33), in(24, 33), in(27, 36), in(27, 36.2)}, honey, 8)
            .depth(12);
    // Five stripes, at 16 to 25.6. They run from row 32 to 37, past the upper and the lower edge
    // of the shirt, and on(shirt) ties them to it.
    for (double x = 16; x < 27; x += 2.4) d.line_to(in(x, 32), in(x, 37), 9, white).detail().on(shirt);
    d.part();
    d.ellipse(in(21, 35), 42, 24, green).depth(5);
    d.circle(in(21, 35), 6, shaded(green, 0.5)).detail();
    torn(d, in(18.2, 32.8), in(23.8, 32.8), m);
}

void lost_head(Drawing& d, const Moment& m) {
    const auto in = [](double x, double y) { return cell_of(x, y, 44); };
    d.outline = 3;
    for (const double side : {-1.0, 1.0}) {
        d.line_to(in(21 + side * 1.4, 50), in(21 + side * 2.6, 48.2), 4, ink);
        d.circle(in(21 + side * 2.6, 48), 9, neon);
    }
    d.part();
    const Shape& head =
        footing(d, {in(15, 54.2), in(15, 54), in(19, 50), in(23, 50), in(27, 54), in(27, 54.2)}, green, 8)
            .depth(12);
    for (const double side : {-1.0, 1.0}) d.ellipse(in(21 + side * 4, 53.4), 20, 11, rose).detail().on(head);
    d.part();
    paint_eyes(d, in(21, 51.8), 32, 25, {0.3 * m.wave(), -0.9});
    // max cuts off the negative half of the wave, so the mouth opens from 7 and doesn't get
    // flatter than that.
    d.ellipse(in(21, 53.5), 18, 7 + 5 * std::max(0.0, m.wave(2)), brick).flat();
    torn(d, in(15.6, 54.1), in(26.4, 54.1), m);
    d.part();
    paint_speech(d, "ARE THOSE MY FEET UP THERE?", in(24, 45), 24, in(23.6, 49.6));
}

// It has drawn a number.
void lost_hand(Drawing& d, const Moment& m) {
    d.outline = 3;
    d.box(4, 124, 188, 138, tan, 4).depth(4);
    for (const double x : {20.0, 172.0}) d.line_to({x, 138}, {x, 158}, 5, slate);
    d.part();
    d.stroke({{96, 118}, {96, 84}}, {20, 17}, green).depth(5);
    // The fingers stand 11 apart at the palm and 18 apart at the tips, and i * 0.2 makes them move
    // one after another. The tips sway around 50, behind the sheet that is painted later and
    // reaches down to 54.
    for (int i = 0; i < 4; ++i)
        d.line_to({80.0 + i * 11, 80}, {68.0 + i * 18, 50 + 4 * m.wave(1, i * 0.2)}, 8, green);
    torn(d, {76, 122}, {116, 122}, m);
    d.part();
    d.box(44, 8, 148, 54, white, 4).depth(4);
    paint_centred(d, "4711", {96, 20}, 24, brick);
}

// All there, if not in this order
void mended(Drawing& d, const Moment& m) {
    d.outline = 3;
    for (const double x : {92.0, 164.0}) {  // his legs are on top
        // The legs end at 130, well inside the shirt, which is painted over them and has its top
        // at 160 - 54 = 106.
        d.line_to({x, 60}, {x, 130}, 18, trousers).depth(5);
        d.part();
        d.blob({{x - 20, 62}, {x - 20, 34}, {x + 8, 26}, {x + 44, 46 + 5 * m.wave(1, x)}, {x + 40, 62}}, red)
            .depth(5);
        d.part();
    }
    d.part();
    const Shape& shirt = d.ellipse({128, 160}, 78, 54, honey).depth(10);
    for (int i = 0; i < 5; ++i)
        d.line_to({68.0 + i * 30, 100}, {68.0 + i * 30, 220}, 6, white).detail().on(shirt);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke(curve({{128 + side * 70, 160}, {128 + side * 104, 200}, {128 + side * 100, 300}}), {12},
                 green)
            .depth(4);
        d.ellipse({128 + side * 100, 306}, 20, 12, green);
    }
    d.part();
    d.ellipse({128, 246}, 70, 50, green).depth(10);
    // Only the order of the parts is turned round. The face itself is upright, with the eyes at
    // 238 and the mouth below them at about 272.
    paint_eyes(d, {128, 238}, 26, 20, {-0.6, 0.2});
    d.line_to({110, 274}, {146, 270}, 4, ink).detail();
    d.part();
    paint_speech(d, "FEELS FINE.", {250, 170}, 24, {196, 250});
}

const Table<Motif> pictures{{"spr_ufo_lostfeet", lost_feet, 832, 336},
                            {"spr_ufo_lostbelly", lost_belly, 512, 336},
                            {"spr_ufo_losthead", lost_head, 1088, 336},
                            {"spr_ufo_losthand", lost_hand, 192, 160},
                            {"spr_ufo_mended", mended, 512, 320}};

}  // namespace

}  // namespace art

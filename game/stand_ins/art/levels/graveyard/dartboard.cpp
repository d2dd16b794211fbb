/*
 * Paints a dartboard with a sore face, the eyes that go on it, the dart and the prizes and targets
 * of the stall around it. The board is worked out from angles around its centre, while both darts
 * stuck in the room use room coordinates through a converter of their own. Its face is painted
 * without eyes, since those are a separate picture that changes with the frame. The first dart,
 * the second one and the cans finish with mould on an upper edge whose points repeat the shape's
 * own.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/levels/graveyard/mould.h"

// Whoever was meant to be hit here, the board was: in the forehead. One leaves along the dart.
namespace art {

namespace {

using half::InRoom;

// These are a dark violet and a worn grey, and they stand in for real black and white throughout
// the file.
constexpr Color black = rgb(58, 46, 74), white = rgb(196, 180, 170);
constexpr Color dull_red = rgb(150, 62, 84), dull_green = rgb(74, 118, 108), brass = rgb(212, 164, 84);

void itself(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    constexpr int fields = 20;
    constexpr double step = 360.0 / fields;
    // Paints one piece of a ring between two distances from the centre. Field i is centred on i *
    // 18 degrees, so field 0 runs from -9 to 9. The outer edge gets an extra corner halfway,
    // pushed out by 0.3 percent, because a straight edge at 330 would sink to about 326 there and
    // the board would look angular.
    const auto field = [&](int i, double from, double to, Color color) {
        const double left = (i - 0.5) * step, right = left + step;
        d.polygon({middle + towards(left) * from, middle + towards(left) * to,
                   middle + towards(left + step / 2) * to * 1.003, middle + towards(right) * to,
                   middle + towards(right) * from},
                  color)
            .detail();
    };
    d.outline = 5;
    d.line = mix(ink, black, 0.4);
    d.circle(middle, m.width / 2 - 6, black).depth(18);
    for (int i = 0; i < fields; ++i) {
        // The long field has to come first, as both narrow rings lie on top of it. Colours
        // alternate by i, which closes neatly around the board only while the number of fields is
        // even.
        field(i, 60, 330, i % 2 ? white : shaded(black, 0.2));
        field(i, 306, 330, i % 2 ? dull_green : dull_red);
        field(i, 190, 210, i % 2 ? dull_green : dull_red);
        // The numbers stand at 356, outside the fields that end at 330. The 15 taken off the
        // height is half the letter size.
        const Point number = middle + towards(i * step) * 356;
        const std::string_view six = "6";
        paint_centred(d, six, number - Point{0, 15}, 30, white);
    }
    d.part();
    // This disc covers the inner ends of the fields, so their start at 60 is never seen.
    d.circle(middle, 168, white).depth(14);
    d.ellipse(middle + Point{0, 34}, 20, 26, dull_red).flat();
    for (const double side : {-1.0, 1.0})
        d.ellipse(middle + Point{side * 108, 36}, 26, 17, mix(dull_red, white, 0.4)).detail();
    d.stroke(curve({middle + Point{-58, 112}, middle + Point{-30, 92}, middle + Point{0, 104},
                    middle + Point{30, 90}, middle + Point{58, 110}}),
             {5}, black)
        .detail();
    // Back to plain ink before he speaks, or the bubble would take over the softened line of the
    // board.
    d.line = ink;
    paint_speech(d, "OW.", middle + Point{176, 60}, 40, middle + Point{62, 104});
}

// They try to see what is stuck there.
void eyes(Drawing& d, const Moment& m) {
    d.outline = 4;
    for (const double x : {50.0, 174.0}) {
        d.part();
        d.circle({x, 48}, 40, cream).flat();
        // The pupils squint: 112 lies halfway between the eyes, and each pupil moves 22 percent of
        // the way there, to about 63.6 and 160.4. They sit at 24, well above the centres at 48,
        // and sway a little.
        d.circle(Point{x + (112 - x) * 0.22 + 4 * m.wave(), 24 + 3 * m.wave(2)}, 15, ink).detail();
    }
    // In the first two frames the lids are painted over the open eyes, with the same centre and
    // radius. They use the colour of the face in itself, so they look like part of it.
    if (m.frame < 2) {
        for (const double x : {50.0, 174.0}) d.circle({x, 48}, 40, white).flat();
        for (const double x : {50.0, 174.0}) d.line_to({x - 34, 52}, {x + 34, 52}, 4, ink).detail();
    }
}

void dart(Drawing& d, const Moment&) {
    constexpr InRoom in{39, 10};
    d.outline = 4;
    // its flights, and who has thrown it
    for (const double side : {-1.0, 1.0}) {
        d.part();
        const Shape& flight =
            footing(d, in({{72, 29}, {76, 29.6 + side * 5.4 - 1}, {89, 36 + side * 5.4}, {86, 36.4}}),
                    side < 0 ? red : shaded(red, 0.2), 8)
                .depth(8);
        d.line_to(in(75, 30 + side * 2.4), in(88, 36.4 + side * 2.6), 6, honey).detail().on(flight);
    }
    d.part();
    // The shaft falls 1 for every 2 across, from 14 at 43 to 36 at 87. The barrel's upper edge
    // lies on the same line, 17.5 at 50, so the way along the dart has no step in it.
    d.polygon(in({{43, 14}, {87, 36}, {87, 39.1}, {43, 17.1}}), mix(cocoa, black, 0.3)).flat();
    d.part();
    const Shape& barrel =
        footing(d, in({{50, 17.5}, {70, 27.5}, {70, 30.6}, {49.6, 20.4}}), brass, 5).depth(10);
    // The grooves move 2 across and 1 down each time, the slope of the shaft.
    for (int i = 0; i < 9; ++i)
        d.line_to(in(51.6 + i * 2, 18 + i), in(50.8 + i * 2, 21.4 + i), 2, shaded(brass, 0.4))
            .detail()
            .on(barrel);
    d.part();
    footing(d, in({{39.4, 13}, {44, 14.4}, {43.6, 16.6}}), steel, 2).flat();
    d.part();
    grow_mould(d, in({{43, 14}, {87, 36}}));
}

// The second throw was better.
void another(Drawing& d, const Moment&) {
    constexpr InRoom in{60, 18};
    d.outline = 3;
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.polygon(in({{64, 19.2}, {64 + side * 2.2, 18.4}, {64 + side * 2.2, 21}, {64, 22.4}}),
                  side < 0 ? honey : shaded(honey, 0.2), 3)
            .depth(4);
    }
    d.part();
    in.box(d, 63, 22, 65, 25.4, teal, 4).depth(6);
    d.part();
    // Just the flat end of this dart, from 63 to 65, carries mould; the flights beside it don't.
    grow_mould(d, in({{63, 22}, {65, 22}}));
}

void cans(Drawing& d, const Moment& m) {
    d.outline = 3;
    const Color paints[] = {brick, teal, honey};
    for (int i = 0; i < 3; ++i) {
        // The cans are 16 high and stacked from the bottom up, starting 17, 33 and 49 above the
        // lower edge. The mould below uses that 49, so another can or another height changes it
        // too.
        const double y = m.height - 17 - i * 16;
        d.part();
        d.box(6, y, m.width - 6, y + 16, paints[i], 4).depth(6);
        d.line_to({8, y + 8}, {m.width - 8, y + 8}, 2.4, cream).detail();
    }
    d.part();
    grow_mould(d, {{8, m.height - 49}, {m.width - 8, m.height - 49}});
}

// The only one who hasn't been hit yet
void outlaw(Drawing& d, const Moment& m) {
    const double w = m.width, x = w / 2;
    d.outline = 4;
    for (const double side : {10.0, w - 10}) d.line_to({side, -4}, {side, 100}, 2, steel).flat();
    d.part();
    d.box(4, 96, w - 4, m.height - 4, rgb(226, 200, 148), 5).depth(8);
    paint_centred(d, "NOT HIM", {x, 103}, 17, brick);
    d.part();
    d.circle({x, 166}, 25, cream).flat();
    for (const double side : {-9.0, 9.0}) d.circle({x + side, 165}, 6, ink).detail();
    for (const double side : {-6.0, 0.0, 6.0}) d.line_to({x + side, 180}, {x + side, 187}, 1.4, ink).detail();
    // The hat comes last so that it covers the top of his head, which begins at 141.
    d.polygon({{x - 40, 150}, {x - 18, 144}, {x - 15, 126}, {x + 15, 126}, {x + 18, 144}, {x + 40, 150}},
              cocoa, 5)
        .flat();
}

// First prize, for whoever gets through him
void bear(Drawing& d, const Moment& m) {
    constexpr double x = 64, h = 236;
    // He is drawn around x = 64 and then enlarged by a third. That moves his middle to about 85.3,
    // which the shift takes off again, so he hangs at half the width whatever the width is.
    d.place = d.place.at({m.width / 2 - x * 4 / 3, 0}).scaled(4 / 3.0);
    const Color plush = rgb(180, 112, 158);
    d.outline = 4;
    d.line_to({x, -6}, {x, 60}, 3, steel).flat();
    // The ears come before the head, which hides their inner halves.
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.circle({x + side * 34, 84}, 17, plush).depth(5);
    }
    d.part();
    d.blob({{x - 44, h - 24}, {x - 40, h - 92}, {x, h - 112}, {x + 40, h - 92}, {x + 44, h - 24}, {x, h - 7}},
           plush)
        .depth(14);
    d.ellipse({x, h - 52}, 24, 34, lit(plush, 0.4)).detail();
    d.part();
    d.circle({x, 116}, 44, plush).depth(12);
    d.ellipse({x, 130}, 20, 14, lit(plush, 0.4)).detail();
    d.ellipse({x, 124}, 7, 5, ink).detail();
    // Two crossed strokes for each eye, 14 wide and 14 high, around points 17 to either side of
    // the nose.
    for (const double side : {-17.0, 17.0})  // nobody has won it for a while
        for (const double turn : {-1.0, 1.0})
            d.line_to({x + side - 7, 106 - turn * 7}, {x + side + 7, 106 + turn * 7}, 2.4, ink).detail();
}

void missed(Drawing& d, const Moment&) {
    d.outline = 2;
    for (const double x : {9.0, 24.0}) {
        const Color color = x < 10 ? red : honey;
        d.part();
        d.polygon({{x, 12}, {x - 6, 2}, {x, 5}, {x + 6, 2}}, color, 1).flat();
        d.line_to({x, 10}, {x, 33}, 3, brass).flat();
    }
}

const Table<Motif> pictures{{"spr_dartboard_missed", missed},   {"spr_dartboard_itself", itself},
                            {"spr_dartboard_eyes", eyes},       {"spr_dartboard_dart", dart},
                            {"spr_dartboard_another", another}, {"spr_dartboard_cans", cans},
                            {"spr_dartboard_outlaw", outlaw},   {"spr_dartboard_bear", bear}};

}  // namespace

}  // namespace art

// Who lives in the houses, and takes up more room than he pays for

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

namespace art {

namespace {

constexpr Color hair = rgb(150, 74, 52), horn = rgb(244, 200, 120), hide = rgb(240, 190, 96),
                spot = rgb(176, 104, 56);

// One runs through somebody's hair, and so does a comb.
void hair_behind(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    // Set before the first shape, so that it holds for the ground and for the strands on it;
    // nothing below sets it again.
    d.outline = 0;
    d.box(-4, -4, w + 4, h + 4, hair).fade(shaded(hair, 0.25)).detail();
    // The strands stand w / 62 apart, begin 10 left of the picture and run 6 past its upper and
    // lower edge, so that their ends stay out of sight. At a width of 620 that makes steps of 10,
    // from -10 to 620. Every third takes the shaded colour, the two between them the lit one.
    for (int i = 0; i < 64; ++i) {
        const double x = i * w / 62 - 10, sway = 10 * scatter(i, 3);
        d.stroke(curve({{x, -6}, {x + 12 + sway, h * 0.3}, {x - 4, h * 0.62}, {x + 14, h + 6}}), {3, 5, 5, 3},
                 i % 3 ? lit(hair, 0.12) : shaded(hair, 0.22))
            .detail();
    }
}

void comb(Drawing& d, const Moment&) {
    constexpr half::InRoom in{30, 2};
    d.part();
    // The reference is used again after more shapes have gone into the drawing, so a shape has to
    // stay where it is while others are added. Other pictures here lean on the same rule.
    const Shape& spine = in.box(d, 31, 3, 108, 8, horn, 16).depth(10);
    for (int i = 0; i < 12; ++i) d.circle(in(36 + i * 6.2, 5.4), 7, lit(horn, 0.4)).detail().on(spine);
    // Whole teeth stand 34 apart and start at 7, one unit inside the spine, so that no gap shows
    // at the root.
    for (const double x : {33.0, 67.0, 101.0}) {
        d.part();
        footing(d, in({{x, 7}, {x + 4, 7}, {x + 4, 17}, {x, 17}}), horn, 4).depth(9);
    }
    d.part();  // one of its teeth has given up
    // The stub stands at 50, halfway between the teeth at 33 and 67, and its lower edge jumps
    // between 8.4 and 9.6 to look broken. What came off lies further down, from 48 to 56.
    footing(d, in({{50, 7}, {54, 7}, {54, 9}, {53, 8.4}, {52, 9.6}, {51, 8.6}, {50, 9.4}}), horn, 2).depth(4);
    d.part();
    footing(d, in({{48, 15.4}, {49, 15}, {56, 15}, {56, 18.2}, {48, 18.2}}), horn, 5).depth(8);
}

// He was small when he moved in. The ladder came later.
void giraffe(Drawing& d, const Moment& m) {
    constexpr half::InRoom in{3, 4};
    // The inner two legs are darker, as they are on his far side. The test below compares doubles
    // exactly, which works because both sides are the same literals: change a number here and it
    // has to change there. The legs start at 68, inside the body that follows.
    for (const double x : {8.0, 11.4, 26.0, 29.4}) {
        d.part();
        d.stroke(in({{x + 1, 68}, {x + 1, 75.8}}), {15, 12}, shaded(hide, x == 11.4 || x == 26 ? 0.2 : 0.0))
            .depth(5);
    }
    d.part();
    const Shape& body =
        d.polygon(in({{7, 66}, {12, 63}, {26, 62}, {32, 64}, {32, 70}, {28, 72}, {9, 72}, {7, 70}}), hide, 24)
            .depth(12);
    d.part();
    const Shape& neck = d.polygon(in({{17, 66}, {18.6, 10}, {23.4, 10}, {25.6, 66}}), hide, 6).depth(9);
    for (int i = 0; i < 34; ++i) {
        // This is a point of the picture already, so the corners added to it count in the
        // picture's units and not in those of the room. The last spot sits at 14 + 33 * 1.6 =
        // 66.8, just past the end of the neck, which is why they are tied to it.
        const Point at = in(18.2 + 4.8 * scatter(i, 2), 14 + i * 1.6);
        d.polygon({at + Point{-13, -7}, at + Point{4, -12}, at + Point{14, 2}, at + Point{2, 11},
                   at + Point{-12, 7}},
                  spot, 5)
            .detail()
            .on(neck);
    }
    for (int i = 0; i < 9; ++i)
        d.circle(in(9.4 + i * 2.6, 65 + 5 * scatter(i, 5)), 14, spot).detail().on(body);
    d.part();  // his head, as far from his feet as he is from the rent
    for (const double x : {19.4, 21.6}) {
        d.line_to(in(x, 8), in(x - 0.3, 5.4), 4, hide);
        d.circle(in(x - 0.3, 5.2), 7, spot);
    }
    d.part();
    d.polygon(in({{18, 7.4}, {23, 7}, {29, 10}, {29.4, 12.4}, {27, 13.4}, {19, 12.6}}), hide, 16).depth(8);
    d.ellipse(in(28, 11.6), 16, 13, lit(hide, 0.4)).flat();
    d.circle(in(28.6, 11), 2.6, bark).detail();
    d.part();
    paint_eyes(d, in(23.4, 9.4), 9, 8, {0.9, 0.3 * m.wave()});
    d.line_to(in(28, 12.6), in(30.4 + 0.4 * m.wave(), 13.4), 4, rose);
}

void sleeper(Drawing& d, const half::InRoom& in, double floor, Color blanket, Color face, Color cap,
             const Moment& m) {
    // The floor goes into the wave, so the bunks pass 2.6, 4.42, 6.24 and 8.32 and don't breathe
    // in step. The factor 4 has to stay below the 5 of the open mouth, or its height could reach
    // zero when the wave is at -1.
    const double breath = 4 * m.wave(1, floor * 0.13);
    d.part();
    in.box(d, 2, floor - 3.4, 11, floor, cream, 14).depth(6);
    d.part();
    d.circle(in(7, floor - 5), 44, face).depth(8);
    for (const double side : {-1.0, 1.0})
        d.line_to(in(7 + side * 1.2 - 0.5, floor - 5), in(7 + side * 1.2 + 0.5, floor - 4.8), 2.6, ink)
            .detail();
    d.ellipse(in(7.4, floor - 3.4), 7, 5 + breath, brick).flat();
    d.part();
    d.polygon(in({{4, floor - 6}, {5, floor - 8.4}, {10, floor - 9}, {14, floor - 6.6}, {10, floor - 6.2}}),
              cap, 10)
        .depth(5);
    d.circle(in(14.2, floor - 6), 9, cream);
    d.part();
    // Two points over the chest rise with the breath. The feet and the lower edge don't, so the
    // blanket stays on the bed.
    d.blob({in(10, floor), in(12, floor - 4) + Point{0, -breath}, in(26, floor - 5.4) + Point{0, -breath},
            in(40, floor - 3.4), in(46, floor - 4.6), in(48, floor)},
           blanket)
        .depth(9);
}

// A bunk bed for four. Whoever comes home late sleeps on top.
void bunks(Drawing& d, const Moment& m) {
    constexpr half::InRoom in{0, 5};
    constexpr struct {
        double floor;
        Color blanket, face, cap;
    } all[] = {
        {20, teal, skin, red}, {34, grape, tan, honey}, {48, rust, skin, mint}, {64, sea, tan, orchid}};
    for (const auto& each : all)
        sleeper(d, in, each.floor, mix(each.blanket, cream, 0.2), each.face, each.cap, m);
}

void mattresses(Drawing& d, const Moment&) {
    constexpr half::InRoom in{0, 5};
    // The same floors as the upper three in bunks, and the same corner of the room: move one and
    // the other has to follow. The points are used as spans here, from x to y, which leaves the
    // stretch from 50 to 58 open.
    for (const double floor : {20.0, 34.0, 48.0})
        for (const Point part : {Point{1, 50}, Point{58, 79}}) {
            d.part();
            const Shape& mattress = in.box(d, part.x, floor, part.y, floor + 1.3, cream, 7).depth(5);
            for (double x = part.x; x < part.y; x += 2)
                in.box(d, x, floor, x + 0.8, floor + 2, sky, 0).detail().on(mattress);
            // The board begins 0.2 above the lower edge of the mattress, so that nothing shows
            // between them.
            d.part();
            in.box(d, part.x, floor + 1.1, part.y, floor + 2, cocoa, 2).depth(3);
        }
}

// Left in, and forgotten
void curler(Drawing& d, const Moment& m) {
    // The body follows the size of the picture, but the holes don't: the last is at 78 with a
    // radius of 5, so the picture has to be wider than 83.
    d.box(1, 1, m.width - 1, m.height - 1, rose, 18).depth(9);
    for (int i = 0; i < 4; ++i)
        for (const double y : {20.0, 42.0}) d.circle({18 + i * 20.0, y}, 5, shaded(rose, 0.3)).detail();
}

const Table<Motif> pictures{{"street_hair", hair_behind}, {"street_curler", curler},
                            {"street_comb", comb},        {"street_giraffe", giraffe},
                            {"street_bunks", bunks},      {"street_mattresses", mattresses}};

}  // namespace

}  // namespace art

/*
 * Paints a giant anglerfish as separate pictures: the body, an eye that blinks, a swaying lamp,
 * the inside of the throat, and the river falling out behind. Body, throat and waterfall use the
 * numbers of one and the same room, each counted from its own corner, so their edges meet when the
 * pictures are laid over one another. Within a picture the order goes from back to front, and
 * roots of teeth and spines are hidden by what is painted after them. Eye, lamp and waterfall
 * change with the moment; body and throat don't.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// An anglerfish as large as a house, from its teeth to where the river leaves it again
namespace art {

namespace {

constexpr Color scales = rgb(58, 74, 112), belly = rgb(92, 104, 138), gums = rgb(196, 74, 104),
                throat_red = rgb(96, 34, 66), bile = rgb(126, 196, 120), glow = rgb(160, 244, 214),
                old_wood = rgb(150, 104, 82);

// One corner for each picture, all within the same room. The river in the body ends at x 164, and
// there the waterfall begins; the throat fills the mouth between head and jaw. Moving a shape in
// one picture means looking at its neighbour.
constexpr half::InRoom fish{52, 1}, inside{52, 18}, fall{164, 47};

// Wide is half the width at the root, and the tip sits 0.3 of it to the right, so the tooth leans
// a little: at x 73 with 1.3 the root goes from 71.7 to 74.3 and the tip is at 73.39.
void fang(Drawing& d, double x, double root, double tip, double wide) {
    d.part();
    d.polygon({fish(x - wide, root), fish(x + wide, root), fish(x + wide * 0.3, tip)}, cream, 3).depth(5);
}

void angler(Drawing& d, const Moment&) {
    // Its tail, which nobody comes past
    footing(d,
            {fish(160, 24), fish(176, 12), fish(183, 10), fish(177, 24), fish(184, 38), fish(176, 40),
             fish(162, 36)},
            shaded(scales, 0.2), 14)
        .depth(12);
    for (int ray = 0; ray < 4; ++ray)
        d.line_to(fish(164, 27 + ray * 2), fish(178, 14 + ray * 7.6), 2, lit(scales, 0.2)).detail();
    d.part();
    for (int spine = 0; spine < 6; ++spine) {
        // The spines follow the head's upper edge, flat at 4 up to x 122 and then falling 1 for
        // every 2, as the outline does from (122, 4) to (166, 26). The one at 127 stands at 6.5.
        // Their feet reach below that edge, where the head painted next covers them.
        const double x = 100 + spine * 9.0, y = x < 122 ? 4 : 4 + (x - 122) / 2;
        footing(d, {fish(x - 3, y + 2), fish(x + 2, y - 2.6), fish(x + 4, y + 3)}, shaded(scales, 0.1), 4)
            .depth(4);
    }
    // Painted before the head, whose lower edge at 20 hides the roots at 19.4.
    for (const double x : {69.0, 73.0, 77.0, 81.0}) fang(d, x, 19.4, x == 73 ? 27 : 24, 1.3);
    d.part();
    const Shape& head =
        footing(d,
                {fish(64, 17), fish(68, 10), fish(76, 6), fish(84, 4), fish(122, 4), fish(166, 26),
                 fish(167, 34), fish(166, 42), fish(120, 42), fish(100, 23), fish(92, 20), fish(66, 20)},
                scales, 12)
            .depth(30);
    d.stroke({fish(66, 19.4), fish(92, 19.4), fish(100, 22.4), fish(120, 41.4), fish(165, 41.4)}, {8}, gums)
        .detail()
        .on(head);
    for (int spot = 0; spot < 44; ++spot) {
        // The spots are strewn over a plain rectangle that is larger than the head. A point such
        // as (90, 38) lies in the open mouth, so they depend on being drawn on the head.
        const Point at = fish(86 + 76 * scatter(spot, 1), 6 + 34 * scatter(spot, 2));
        const double size = 3 + 6 * scatter(spot, 3);
        d.circle(at, size * 2.2, glow).detail().on(head).see_through(0.12);
        // Every third spot glows, beginning with number 0; the others are just lighter scales. The
        // faint ring around them is 2.2 times as large.
        d.circle(at, size, spot % 3 ? lit(scales, 0.2) : glow).detail().on(head);
    }
    for (int gill = 0; gill < 3; ++gill)
        d.stroke(
             curve({fish(126 + gill * 5, 16 + gill * 2), fish(130 + gill * 5, 25), fish(127 + gill * 5, 34)}),
             {3, 7, 3}, shaded(scales, 0.5))
            .detail()
            .on(head);
    d.part();
    d.blob({fish(138, 27), fish(150, 24), fish(158, 31), fish(155, 37), fish(146, 36)}, shaded(scales, 0.15))
        .depth(10);  // a fin that doesn't get it anywhere
    // Two teeth that are in the way
    d.part();
    // The upper tooth comes after the head and stops at 33, one short of the jaw at 34. The lower
    // one comes before the jaw, which covers its root.
    footing(d, {fish(84.4, 17), fish(88.6, 17), fish(88, 31), fish(87.4, 33), fish(85.6, 33), fish(85, 31)},
            cream, 7)
        .depth(12);
    d.part();
    footing(d,
            {fish(53.6, 36), fish(54, 32), fish(54.6, 30.8), fish(55.5, 30.8), fish(56, 32), fish(56.6, 36)},
            cream, 3)
        .depth(6);
    d.part();
    const Shape& jaw = footing(d,
                               {fish(52.6, 35), fish(54, 34), fish(90, 34), fish(106, 50), fish(164, 50),
                                fish(164, 55), fish(108, 55.4), fish(60, 39.4), fish(54, 37.6)},
                               belly, 3)
                           .depth(20);
    d.stroke({fish(54, 34.6), fish(89.8, 34.6), fish(105.8, 50.6), fish(164, 50.6)}, {10}, gums)
        .detail()
        .on(jaw);
    const Shape& river = d.polygon({fish(112, 50), fish(164, 50), fish(164, 52.4), fish(111, 52.4)}, bile, 0)
                             .detail()
                             .fade(mix(bile, sea, 0.6))
                             .on(jaw);
    // Seventeen ripples, 3.1 apart and at three heights in turn; the last one ends at 163.6, just
    // before the river does.
    for (int wave = 0; wave < 17; ++wave)
        d.line_to(fish(112 + wave * 3.1, 50.5 + wave % 3 * 0.5),
                  fish(114 + wave * 3.1, 50.5 + wave % 3 * 0.5), 2, ice)
            .detail()
            .on(river);
    d.part();  // somebody's sofa
    fish.box(d, 152.2, 47, 155.8, 49.6, shaded(teal, 0.15), 6).depth(7);
    d.part();
    fish.box(d, 152, 49, 156, 50.2, teal, 3).depth(7);
    for (const double x : {151.8, 155.0}) fish.box(d, x, 48.5, x + 1.2, 50.2, lit(teal, 0.15), 4).depth(3);
}

// It has been wondering for a while what that was.
void eye(Drawing& d, const Moment& m) {
    const Point at{m.width / 2, m.height / 2};
    // The blink hides a jump: up to frame 3 the pupil is at (-34, 18) from the middle, and from
    // frame 5 on at (20, 34). Frame 4 shows neither.
    const bool blinks = m.frame == 4;
    d.circle(at, 108, shaded(scales, 0.45));
    d.part();
    d.circle(at, 88, blinks ? shaded(scales, 0.15) : lemon).depth(12);
    if (blinks) {
        paint_bend(d, at + Point{0, 6}, 80, 24, 7);
        return;
    }
    const Point look = Point{-34, 18} + Point{m.frame > 4 ? 54.0 : 0, m.frame > 4 ? 16.0 : 0};
    d.circle(at + look, 32, ink).detail();
    d.circle(at + look + Point{-11, -11}, 9, cream).detail();
    d.part();
    // The heavy lid is painted last to cut off the top of the eye. Its edge slants from 20 above
    // the middle on the left to 52 above it on the right, which stays clear of the pupil in both
    // places.
    d.polygon({at + Point{-104, -92}, at + Point{104, -110}, at + Point{104, -52}, at + Point{-104, -20}},
              scales, 12)
        .depth(7);
}

void lamp(Drawing& d, const Moment& m) {
    const double sway = 10 * m.wave();
    const Point bulb{310 + sway, 560};
    // The rings lie on top of one another, so the light gathers towards the bulb: a point 80 away
    // is under all four, one 250 away only under the largest.
    for (const double size : {300.0, 220.0, 150.0, 92.0})
        d.circle(bulb, size, glow).detail().soft(30).see_through(0.13 + 0.02 * m.wave(2));
    d.part();
    // Only the last point hangs from the bulb. The others stay where they are, so the rod bends at
    // its end when the lamp sways.
    d.stroke(curve({{1440, 230}, {1220, 80}, {900, 60}, {560, 110}, {360, 260}, bulb + Point{0, -60}}, 9),
             {24, 18, 14, 11, 8, 6}, scales)
        .depth(7);
    d.part();
    d.blob({bulb + Point{-52, 8}, bulb + Point{-34, -50}, bulb + Point{34, -50}, bulb + Point{52, 8},
            bulb + Point{0, 60}},
           lemon)
        .depth(10);
    d.circle(bulb + Point{-14, -14}, 16, cream).detail();
}

// What it has swallowed so far: a rowing boat, a sofa, and the sign that had warned of it
void throat(Drawing& d, const Moment&) {
    d.outline = d.inner_outline = 0;
    const Shape& flesh =
        d.polygon({inside(66, 19), inside(92, 19), inside(100, 22), inside(120, 41), inside(166, 41),
                   inside(166, 52), inside(105, 52), inside(89, 36), inside(70, 36), inside(74, 27)},
                  mix(gums, throat_red, 0.55))
            .fade(throat_red);
    for (int rib = 0; rib < 15; ++rib) {
        // The ribs follow the flesh. Up to x 100 they start at 21, then they go down with the roof
        // until 41; below, they stay one above the slanting floor until 52. The first, at 92, goes
        // from 21 to 38, the one at 118 from 39.1 to 52.
        const double x = 92 + rib * 5.2, high = x < 100 ? 21 : std::min(41.0, 22 + (x - 100) * 0.95),
                     low = std::min(52.0, x - 54);
        d.stroke(curve({inside(x, high), inside(x + 2, (high + low) / 2), inside(x, low)}), {7, 4, 7},
                 mix(gums, throat_red, 0.25))
            .detail()
            .on(flesh);
    }
    d.outline = 1.2;
    for (const double x : {58.6, 62.0, 65.6, 69.4, 74.0}) {
        d.part();
        d.polygon({inside(x - 1.1, 34.6), inside(x + 1.1, 34.6), inside(x - 0.2, x == 62 ? 28.4 : 31)}, cream,
                  3)
            .depth(5);
    }
    d.part();
    d.blob({inside(123, 46), inside(131, 47), inside(139, 45.4), inside(136, 50), inside(126, 50)}, old_wood)
        .depth(7);
    d.line_to(inside(130, 47), inside(132, 42.4), 3, old_wood);
}

// The stomach's river on its way down
void cascade(Drawing& d, const Moment& m) {
    d.outline = d.inner_outline = 0;
    std::vector<Point> top, bottom;
    for (int i = 0; i <= 12; ++i) {
        const double out = i / 12.0;
        // Sideways the water goes evenly, downwards with the square of out, which gives the curve
        // of something falling. Halfway, the upper edge is at (179, 53.35), though it ends at
        // (194, 67.6).
        top.push_back(fall(164 + 30 * out, 48.6 + 19 * out * out));
        bottom.push_back(fall(164 + 13 * out, 50.6 + 17.4 * out * out));
    }
    std::vector<Point> sheet = top;
    // The lower edge is added backwards, so the outline goes down one side and up the other
    // instead of crossing itself.
    sheet.insert(sheet.end(), bottom.rbegin(), bottom.rend());
    const Shape& water = d.polygon(sheet, mix(sky, teal, 0.3)).see_through(0.8);
    for (int line = 0; line < 9; ++line) {
        // The nine lines fan out between the two edges: the first reaches 14 and ends at 68 like
        // the lower edge, the last reaches 29.5 and ends at 67.6 like the upper one.
        const double reach = 14 + 15.5 * line / 8;
        for (int drop = 0; drop < 4; ++drop) {
            // Four drops a quarter of the way apart, with another start for each line so they
            // don't fall in rows. What passes 1 begins again at the top, and after 4 beats a drop
            // is back where it was.
            const double from = std::fmod(scatter(line) + drop / 4.0 + m.beat / 4, 1);
            const auto along = [&](double out) {
                return fall(164 + reach * out, 50.4 - 1.6 * line / 8 + (17.6 + line * 0.15) * out * out);
            };
            d.stroke({along(from), along(from + 0.06), along(from + 0.12)}, {2, 4, 2}, ice)
                .detail()
                .on(water);
        }
    }
    // The foam covers the foot of the water from x 176 to 195.2. Without its sign the wave can
    // only lift a puff, by 0.5 at a wave of 1, and the share for each puff keeps them out of step.
    for (int puff = 0; puff < 13; ++puff)
        d.circle(fall(176 + puff * 1.6, 67.8 - 0.5 * std::abs(m.wave(1, puff * 0.37))),
                 9 + 7 * scatter(puff, 4), cream)
            .detail()
            .see_through(0.85);
}

const Table<Motif> pictures{{"spr_plageangler", angler},
                            {"spr_plageanglereye", eye},
                            {"spr_plageanglerlamp", lamp},
                            {"spr_plageanglerthroat", throat},
                            {"spr_plagecascade", cascade}};

}  // namespace

}  // namespace art

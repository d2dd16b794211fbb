// A suburb of gnomes, and what they leave lying about in it.

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Mixed from the shared palette, so a change to cocoa, bark or the others carries through to
// whatever is painted with these.
constexpr Color wood = mix(cocoa, bark, 0.4), cap = mix(red, orange, 0.35), stem = mix(cream, tan, 0.25);
constexpr Color cloth = mix(sea, teal, 0.4), straw = mix(honey, tan, 0.4);

// Who lives here: a hat, a nose and a beard, 60 high, with his feet at 0,0
void gnome(Drawing& d, Color hat, Color coat, double nod = 0) {
    // The feet are at 0 and up is negative, so callers move d.place to where he stands before they
    // call. Only the tip of the hat takes the nod; the brim stays on his head.
    d.box(-13, -24, 13, 0, coat, 6).depth(6);
    d.part();
    d.blob({{-11, -32}, {0, -36}, {11, -32}, {8, -14}, {0, -6}, {-8, -14}}, cream).depth(3);
    d.polygon({{-14, -32}, {14, -32}, {3 + nod, -62}}, hat, 4).depth(5);
    d.circle({2, -29}, 4, skin).flat();
    d.part();
}

void toadstool(Drawing& d, Point foot, double size) {
    // The place is kept and put back at the end. Without that, the second toadstool of a pair
    // would be set down relative to the first and shrunk by its size as well.
    const Placement before = d.place;
    d.place = d.place.at(foot).scaled(size);
    d.polygon({{-5, 0}, {5, 0}, {4, -16}, {-4, -16}}, stem, 2).depth(3);
    d.part();
    d.blob({{-18, -14}, {-13, -27}, {0, -32}, {13, -27}, {18, -14}}, cap).depth(5);
    for (const Point dot : {Point{-8, -20}, Point{2, -26}, Point{9, -18}}) d.circle(dot, 2.6, cream).detail();
    d.part();
    d.place = before;
}

// Beside the road

void toadstools(Drawing& d, const Moment& m) {
    const double x = m.width / 2, h = m.height;
    toadstool(d, {x - 14, h}, 1.2);
    toadstool(d, {x + 18, h}, 0.7);
}

void signpost(Drawing& d, const Moment& m) {
    const double x = m.width / 2, h = m.height;
    d.box(x - 5, 14, x + 5, h + 4, wood, 2).depth(5);
    d.part();
    for (int arm = 0; arm < 20; ++arm) {  // and not a word on any
        // Even arms point left and odd ones right, 8.4 apart, so the last of the twenty is at
        // 181.6. The length varies with the scatter, but the inner end always starts 10 behind the
        // post's middle.
        const double y = 22 + arm * 8.4, to = arm % 2 ? 1 : -1, out = 34 + 34 * scatter(arm, 3);
        // The test for 2 comes first, so arm 12 gets the cap colour although it also divides by 3.
        // Arms 0, 3, 6, 9, 15 and 18 are left for the greener mix.
        const Color paint = arm % 5 == 2 ? cap : arm % 3 ? straw : mix(leaf, straw, 0.4);
        d.polygon({{x - to * 10, y - 4},
                   {x + to * out, y - 4 + scatter(arm) * 6 - 3},
                   {x + to * (out + 8), y + scatter(arm) * 6 - 3},
                   {x + to * out, y + 4 + scatter(arm) * 6 - 3},
                   {x - to * 10, y + 4}},
                  paint, 1)
            .depth(3);
        d.part();
    }
}

void letterbox(Drawing& d, const Moment& m) {
    const double x = m.width / 2, h = m.height;
    d.line_to({x, h + 2}, {x, h - 34}, 3, wood);
    d.part();
    d.blob({{x - 18, h - 32}, {x - 18, h - 52}, {x, h - 60}, {x + 18, h - 52}, {x + 18, h - 32}}, cap)
        .depth(5);
    d.box(x - 10, h - 50, x + 10, h - 46, ink).detail();
    // The letter's lower edge is at h - 47, inside the slot, and its top 4 above the slot, so it
    // seems to stick out.
    d.box(x - 7, h - 54, x + 9, h - 47, cream, 1).flat();
}

void sunflower(Drawing& d, const Moment& m) {
    // The stalk's foot uses the plain middle while its tip, the petals and the heart share this
    // swaying x. That keeps the flower on its stalk.
    const double x = m.width / 2 + 3 * m.wave(), h = m.height;
    d.stroke(curve({{m.width / 2, h + 2}, {m.width / 2 - 3, h - 40}, {x, 24}}), {2.6}, moss);
    d.ellipse({m.width / 2 + 9, h - 26}, 9, 4, leaf, -20).flat();
    d.part();
    for (int petal = 0; petal < 10; ++petal)
        d.circle(Point{x, 22} + towards(petal * 36) * 13, 5.5, honey).flat();
    d.circle({x, 22}, 9, cocoa).flat();
}

void fence(Drawing& d, const Moment& m) {
    // Pales are 10 wide and 16 apart, which leaves gaps of 6. The rail comes after them and runs 4
    // past both edges.
    for (double x = 7; x < m.width; x += 16)
        d.polygon({{x - 5, m.height + 2}, {x - 5, 12}, {x, 5}, {x + 5, 12}, {x + 5, m.height + 2}}, cream, 1)
            .depth(3);
    d.box(-4, 18, m.width + 4, 23, shaded(cream, 0.12)).flat();
}

void thistle(Drawing& d, const Moment& m) {
    const Point heart{m.width / 2, m.height - 9};
    // Seven spikes fan out evenly from 96 to 264, with the middle one at 180. The odd ones are
    // longer and red, the even ones shorter and rose.
    for (int i = 0; i < 7; ++i)
        d.stroke({heart, heart + towards(96 + i * 28) * (i % 2 ? 21 : 17)}, {4, 0.4}, i % 2 ? red : rose)
            .flat();
    d.part();
    d.circle(heart, 7, grape).depth(3);
}

// Their houses are what mushrooms and shoes have left over.
void house(Drawing& d, const Moment& m) {
    const Color roofs[] = {cap, cloth, orchid, honey}, walls[] = {cream, mix(cream, honey, 0.35), ice, mint};
    // Roof and wall use the same index, so there are four fixed pairs and no free mixing: frame 5
    // gives the second roof with the second wall. Both lists must keep four entries to match the
    // remainder.
    const Color roof = mix(roofs[m.frame % 4], moss, 0.15), wall = mix(walls[m.frame % 4], moss, 0.12);
    const double w = m.width, h = m.height, x = w / 2;
    // The wall starts at 84, above the roof's lower edge, so the roof painted after it hides the
    // seam.
    d.box(22, 84, w - 22, h + 4, wall, 4).depth(12);
    d.part();
    d.blob({{4, 96}, {30, 46}, {x - 10, 16}, {x + 26, 8}, {w - 26, 50}, {w - 4, 96}, {x, 108}}, roof)
        .depth(12);
    d.part();
    d.ellipse({x, h - 30}, 22, 36, wood).depth(5);
    d.circle({x + 12, h - 28}, 3, honey).detail();
    d.part();
    // Windows hang at a fixed 138 from the top, while the door is measured from the bottom, so
    // another picture height would change the space between them.
    for (const double side : {-1.0, 1.0}) {
        d.circle({x + side * 54, 138}, 15, lemon).flat();
        d.line_to({x + side * 54 - 14, 138}, {x + side * 54 + 14, 138}, 1.4, wood).detail();
        d.line_to({x + side * 54, 124}, {x + side * 54, 152}, 1.4, wood).detail();
        d.part();
    }
    d.box(w - 62, 20, w - 46, 60, brick, 1).depth(3);
}

// Washing day

void underpants(Drawing& d, const Moment& m) {
    // The wind pulls harder the lower it gets: the legs move by all of blown, the fork by half,
    // the dots by 0.4 and the waist not at all, since the pegs hold it.
    const double x = m.width / 2, blown = 5 * m.wave();
    const Color paint = std::array{cream, rose, sky}[std::size_t(m.says("spotted") ? 1
                                                                 : m.says("blue")  ? 2
                                                                                   : 0)];
    d.polygon({{x - 22, 4},
               {x + 22, 4},
               {x + 25 + blown, 38},
               {x + 7 + blown, 42},
               {x + blown / 2, 26},
               {x - 9 + blown, 42},
               {x - 27 + blown, 38}},
              paint, 4)
        .depth(5);
    // Dots go on every pair. Only the spotted one needs them in cream; the others get the cap
    // colour.
    for (const Point dot : {Point{-12, 14}, Point{2, 18}, Point{13, 12}, Point{-16, 28}, Point{17, 30}})
        d.circle(Point{x + blown * 0.4, 0} + dot, 2.6, m.says("spotted") ? cream : cap).detail();
    for (const double side : {-18.0, 18.0}) d.line_to({x + side, -2}, {x + side, 7}, 2, wood).flat();
}

void bush(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.blob({{4, h + 4},
            {8, h * 0.5},
            {w * 0.3, 10},
            {w * 0.52, 20},
            {w * 0.74, 8},
            {w - 8, h * 0.5},
            {w - 4, h + 4}},
           moss)
        .depth(8);
    // Only the pupils follow the wave. At a wave of 1 a pupil's rim is 2 + 2.4 = 4.4 from the
    // middle of the eye, still inside the white of 6.
    for (const double side : {-9.0, 9.0}) {  // somebody sits in it
        d.circle({w / 2 + side, h * 0.55}, 6, cream).detail();
        d.circle({w / 2 + side + 2 * m.wave(), h * 0.55}, 2.4, ink).detail();
    }
}

// The party

void cake(Drawing& d, const Moment& m) {
    const double x = m.width / 2, h = m.height;
    // Each tier is 24 narrower than the one below, so they are 80, 56 and 32 wide. They are 26
    // high but rise by 24, which makes them overlap by 2. The top one ends at h - 74, where the
    // candles stand; another tier would mean moving those too.
    for (int tier = 0; tier < 3; ++tier)
        d.box(x - 40 + tier * 12, h - 26 - tier * 24, x + 40 - tier * 12, h - tier * 24,
              tier % 2 ? cream : rose, 3)
            .depth(5);
    d.part();
    for (const double at : {-10.0, 0.0, 10.0}) {
        d.line_to({x + at, h - 74}, {x + at, h - 88}, 2, sky).flat();
        d.ellipse({x + at, h - 93 + m.wave()}, 2.6, 4.4, lemon).flat();
    }
}

void bunting(Drawing& d, const Moment& m) {
    d.stroke(curve({{-4, 4}, {m.width / 2, 20}, {m.width + 4, 4}}), {1.6}, wood).flat();
    const Color flags[] = {cap, honey, teal, orchid, sky};
    for (int i = 0; i < 7; ++i) {
        // A parabola that follows the string: x at the middle gives 16, and the sag fades towards
        // 0 at both edges. A middle flag hangs from 21, close to the string's own 20 there.
        const double x = 10 + i * (m.width - 20) / 6, sag = 16 * (1 - std::pow(x / m.width * 2 - 1, 2));
        d.polygon({{x - 8, 5 + sag}, {x + 8, 5 + sag}, {x + 2 * m.wave(1, i * 0.2), 26 + sag}}, flags[i % 5],
                  1)
            .flat();
    }
}

void sweeper(Drawing& d, const Moment& m) {  // out of a skylight
    const double x = m.width / 2, h = m.height;
    d.line_to({x + 14, h - 10}, {x + 26 + 7 * m.wave(), 20}, 2.4, wood);
    d.polygon({{x + 16 + 7 * m.wave(), 26},
               {x + 38 + 7 * m.wave(), 22},
               {x + 34 + 9 * m.wave(), 5},
               {x + 18 + 9 * m.wave(), 7}},
              straw, 2)
        .depth(3);
    d.part();
    // He stands 10 below the edge, so his feet are out of the picture. The place is not put back,
    // so whatever is added after him would be drawn from his feet.
    d.place = d.place.at({x - 6, h + 10});
    gnome(d, cap, cloth, 3 * m.wave());
}

// Indoors

void stove(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.box(6, h - 64, w - 6, h + 4, slate, 4).depth(8);
    d.part();
    d.box(20, h - 48, w - 20, h - 12, ink, 5).flat();
    // The five flames fill the opening: the first starts at 24 and the last ends at w - 24, which
    // is 4 inside the oven door on either side.
    for (int flame = 0; flame < 5; ++flame)
        d.polygon({{24.0 + flame * (w - 56) / 4, h - 13},
                   {32.0 + flame * (w - 56) / 4, h - 13},
                   {28.0 + flame * (w - 56) / 4, h - 32 - 6 * m.wave(1, flame * 0.3)}},
                  flame % 2 ? orange : honey, 2)
            .flat();
    d.part();
    d.blob({{w / 2 - 26, h - 66}, {w / 2 - 24, h - 92}, {w / 2 + 24, h - 92}, {w / 2 + 26, h - 66}}, steel)
        .depth(6);
    // Two puffs half a beat apart. Each climbs 12 and starts again from the bottom when the
    // remainder wraps: at beat 0.75 one is at h - 109 and the other at h - 103.
    for (const double puff : {0.0, 0.5})
        d.circle({w / 2 + 6 * m.wave(1, puff), h - 100 - 12 * std::fmod(m.beat + puff, 1)}, 6, smoke)
            .detail()
            .see_through(0.6);
}

void baking(Drawing& d, const Moment& m) {  // a rack of trays, and the fire below
    const double w = m.width, h = m.height;
    // The fire is painted before the trays, so they stand in front of it. Each flame is 2 wider
    // than its eighth on both sides, which leaves no gaps at the foot.
    for (int flame = 0; flame < 8; ++flame)
        d.polygon({{flame * w / 8 - 2, h + 2},
                   {(flame + 1) * w / 8 + 2, h + 2},
                   {(flame + 0.5) * w / 8, h - 30 - 12 * m.wave(1, flame * 0.37)}},
                  flame % 2 ? rust : orange, 3)
            .detail()
            .see_through(0.8);
    for (int tray = 0; tray < 3; ++tray) {
        const double y = 26 + tray * 36;
        d.box(0, y, w, y + 4, steel).flat();
        for (double x = 18; x < w - 8; x += 38) d.ellipse({x, y - 4}, 15, 6, tray % 2 ? honey : tan).flat();
    }
}

void clerk(Drawing& d, const Moment& m) {  // the same one behind each window
    const double w = m.width, h = m.height;
    d.box(6, 6, w - 6, h, wood, 4).depth(5);
    d.part();
    const Shape& inside = d.box(14, 14, w - 14, h - 12, shaded(lemon, 0.15), 2).flat();
    d.part();
    // The gnome needs a place of his own, but the counter after him is measured from the window
    // again, so the old place comes back first. The counter has to follow him, as it is what
    // covers his feet.
    const Placement frame = d.place;
    d.place = d.place.at({w / 2, h - 2}).scaled(1.15);
    gnome(d, cloth, brick, 2 * m.wave());
    d.place = frame;
    d.box(4, h - 16, w - 4, h, shaded(wood), 2).flat();
    // Both ends take the same wave, so the arm keeps its length of 10 while it goes up and down.
    d.line_to({w / 2 + 22, h - 30 + 10 * m.wave()}, {w / 2 + 22, h - 20 + 10 * m.wave()}, 5, brick)
        .on(inside);
}

void reader(Drawing& d, const Moment& m) {  // a mole at home
    const double x = m.width / 2, h = m.height;
    d.blob({{x - 46, h + 2},
            {x - 48, h - 58},
            {x - 28, h - 74},
            {x - 12, h - 40},
            {x + 34, h - 34},
            {x + 40, h + 2}},
           brick)
        .depth(8);
    d.part();
    d.blob({{x - 20, h - 12}, {x - 22, h - 50}, {x - 6, h - 66}, {x + 16, h - 50}, {x + 20, h - 12}}, slate)
        .depth(7);
    d.circle({x + 15, h - 50}, 5, rose).flat();
    for (const double eye : {0.0, 11.0}) d.circle({x - 4 + eye, h - 55}, 4.4, ice).flat();
    d.part();
    // Only the upper edge of the page moves; the lower corners and the printed lines stay where
    // they are.
    d.polygon({{x - 2, h - 40 + m.wave()}, {x + 40, h - 46 + m.wave()}, {x + 42, h - 14}, {x, h - 10}}, cream,
              1)
        .depth(3);
    for (int line = 0; line < 4; ++line)
        d.line_to({x + 6, h - 34 + line * 6.0}, {x + 34, h - 38 + line * 6.0}, 1, steel).detail();
}

// By the water

void angler(Drawing& d, const Moment& m) {
    const double h = m.height;
    d.box(6, h - 14, 40, h, wood, 2).depth(3);
    d.part();
    // Put back after the gnome, because rod and line are measured from the picture's corner and
    // not from his feet.
    const Placement before = d.place;
    d.place = d.place.at({22, h - 10});
    gnome(d, leaf, straw, 2 * m.wave());
    d.place = before;
    d.stroke(curve({{28, h - 28}, {64, h - 66}, {m.width - 12, h - 72}}), {2}, wood).flat();
    // Starts exactly where the rod ends, and only the lower end swings. If the rod's tip is moved,
    // this point has to go with it.
    d.line_to({m.width - 12, h - 72}, {m.width - 12 + 3 * m.wave(), h + 2}, 0.8, cream).detail();
}

void reeds(Drawing& d, const Moment& m) {
    for (int i = 0; i < 6; ++i) {
        const double x = 10 + i * (m.width - 20) / 5, top = 12 + 30 * scatter(i, 2);
        d.stroke({{x, m.height + 2}, {x + 4 * m.wave(1, i * 0.1), top}}, {2, 1}, moss).flat();
        // Every second reed carries a head. It repeats the sway and the top of its stem exactly,
        // otherwise it would drift off the tip.
        if (i % 2) d.ellipse({x + 4 * m.wave(1, i * 0.1), top}, 3.4, 9, cocoa).flat();
    }
}

// In the hills

void ski_lift(Drawing& d, const Moment& m) {
    const double x = m.width / 2, h = m.height;
    d.line_to({x, h + 4}, {x, 16}, 5, slate);
    d.line_to({x - 30, 18}, {x + 30, 18}, 3, slate);
    d.part();
    d.line_to({x + 28, 18}, {x + 28, 52}, 1.6, wood).flat();
    d.box(x + 14, 50, x + 44, 58, cap, 2).depth(3);
    // Sets him on the seat, which spans 50 to 58. At 0.62 he is about 38 high, and the place stays
    // changed, so he has to come last.
    d.place = d.place.at({x + 29, 54}).scaled(0.62);
    gnome(d, honey, cloth, 3 * m.wave());
}

// What is collected

void statue(Drawing& d, const Moment& m) {
    const Color hats[] = {cap, cloth, honey, leaf};
    // A gnome is 62 high, so dividing by 64 fits him in with a little to spare: a picture 128 high
    // doubles him to 124.
    d.place = d.place.at({m.width / 2, m.height}).scaled(m.height / 64);
    gnome(d, hats[m.frame % 4], std::array{sea, brick, moss, grape}[std::size_t(m.frame % 4)]);
}

void throne(Drawing& d, const Moment& m) {
    const double x = m.width / 2, h = m.height;
    d.box(x - 15, h - 46, x + 15, h, honey, 3).depth(5);
    d.box(x - 10, h - 40, x + 10, h - 16, brick, 2).flat();
    d.box(x - 17, h - 16, x + 17, h - 9, lemon, 2).flat();
    d.part();
    for (const double side : {-12.0, 0.0, 12.0}) d.circle({x + side, h - 49}, 3.6, cap).flat();
}

// What is slid under and climbed over: it is stretched to its place, so it has no round things.

constexpr Color shade = mix(moss, night, 0.5);

void trunk(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.box(0, 0, w, h, mix(wood, shade, 0.25)).depth(10);
    for (int groove = 0; groove < 6; ++groove) {
        // Starts somewhere in the left half. Even from the very middle a groove ends at 0.95 of
        // the width, so it stays on the trunk.
        const double y = 14 + groove * (h - 20) / 6, from = w * 0.5 * scatter(groove);
        d.line_to({from, y}, {from + w * 0.45, y + 3}, 1.6, shaded(wood, 0.5)).detail();
    }
    // Comes last so that the moss lies over the bark.
    d.box(0, 0, w, 7, moss).detail();
}

void hedge(Drawing& d, const Moment& m) {
    d.box(0, 0, m.width, m.height, mix(moss, shade, 0.35)).depth(8);
    // Indexes that divide by 5 become flowers, which makes 7 among 27 leaves. The middles keep 6
    // away from top and bottom.
    for (int i = 0; i < 34; ++i) {
        const Point at{m.width * scatter(i, 1), 6 + (m.height - 12) * scatter(i, 2)};
        d.ellipse(at, 7, 4, i % 5 ? mix(leaf, moss, 0.4) : rose, 40 * scatter(i)).detail();
    }
}

void shelves(Drawing& d, const Moment& m) {  // of a kitchen
    const double w = m.width, h = m.height;
    d.box(0, 0, w, h, wood).depth(8);
    for (int row = 0; row < 3; ++row)
        for (int column = 0; column < 4; ++column) {
            const double x = 8 + column * (w - 10) / 4, y = 14 + row * (h - 16) / 3;
            d.box(x, y, x + (w - 10) / 4 - 8, y + (h - 16) / 3 - 7, shaded(wood, 0.55)).detail();
            const Color goods[] = {ice, honey, rose, mint};
            // Leaves one compartment bare in each row, one further along each time: the second in
            // the top row, the third in the middle one, the fourth at the bottom.
            if ((row * 3 + column) % 4 != 1)
                d.box(x + 7, y + 9, x + (w - 10) / 4 - 16, y + (h - 16) / 3 - 7,
                      mix(goods[(row + column) % 4], wood, 0.35))
                    .detail();
        }
    d.box(-2, 0, w + 2, 8, lit(wood, 0.25)).detail();
}

void crates(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    for (int i = 0; i < 2; ++i) {
        // The height is a double, so halving it loses nothing. Each crate takes one half, and its
        // slanted board runs from 0.42 to 0.1 of the full height, inside that half.
        const double y = i * h / 2;
        d.box(0, y, w, y + h / 2, mix(tan, shade, 0.3)).depth(6);
        d.line_to({w * 0.08, y + h * 0.42}, {w * 0.92, y + h * 0.1}, 5, mix(cocoa, shade, 0.2)).detail();
        d.box(0, y, w, y + 8, mix(cocoa, shade, 0.2)).detail();
        d.box(0, y + h / 2 - 7, w, y + h / 2, mix(cocoa, shade, 0.2)).detail();
    }
}

void canopy(Drawing& d, const Moment& m) {  // a tent, a market stall, or a float of the parade
    const double w = m.width, h = m.height;
    // Camp and stall are asked for by name; the float matches neither and gets orchid with cream.
    const Color one = m.says("camp") ? moss : m.says("stall") ? cap : orchid;
    const Color other = m.says("camp") ? mix(moss, straw, 0.4) : cream;
    for (int i = 0; i < 8; ++i)
        d.box(i * w / 8, 0, (i + 1) * w / 8, h, mix(i % 2 ? one : other, shade, 0.25)).detail();
    // Each scallop is as wide as the stripe below it and takes the same colour, only less shaded.
    // They must come before the valance, which covers their upper halves and leaves 9 hanging out.
    for (int i = 0; i < 8; ++i)
        d.ellipse({(i + 0.5) * w / 8, h * 0.32}, w / 16, 9, mix(i % 2 ? one : other, shade, 0.05)).detail();
    d.box(0, 0, w, h * 0.32, mix(one, shade, 0.1)).detail();
    d.box(0, 0, w, 7, honey).detail();
}

void boulder(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.box(0, 0, w, h, mix(slate, shade, 0.3)).depth(12);
    for (int crack = 0; crack < 4; ++crack) {
        // The cracks stand at 0.15, 0.37, 0.59 and 0.81 of the width. Their upper ends vary, but
        // all pass the middle height and stop at 0.85.
        const double x = w * (0.15 + 0.22 * crack);
        d.stroke({{x, h * scatter(crack, 4) * 0.5}, {x + 9, h * 0.5}, {x - 4, h * 0.85}}, {1.8},
                 shaded(slate, 0.5))
            .detail();
    }
    d.box(0, 0, w, 8, leaf).detail();
}

void sticks(Drawing& d, const Moment& m) {  // a beaver's work
    d.box(0, 0, m.width, m.height, shaded(cocoa, 0.45)).flat();
    for (int i = 0; i < 26; ++i) {
        const Point at{m.width * scatter(i, 5), 8 + (m.height - 14) * scatter(i, 6)};
        // Half a stick, laid off both ways from its middle, so a whole one is 0.32 of the width
        // long. Angles lie around 90, up to 20 to either side.
        const Point half = towards(70 + 40 * scatter(i, 7)) * (m.width * 0.16);
        d.line_to(at - half, at + half, 3.4, i % 3 ? mix(tan, cocoa, 0.5) : mix(cocoa, bark, 0.4)).flat();
    }
}

// Names that share one string share one function. Canopy tells its three apart by asking the
// Moment for words from these names, so renaming camp or stall here means changing the question
// there.
const Table<Motif> pictures{
    {"spr_gnomewoodtoadstools", toadstools},
    {"spr_gnomewoodsignpost", signpost},
    {"spr_gnomewoodletterbox", letterbox},
    {"spr_gnomewoodsunflower", sunflower},
    {"spr_gnomewoodfence", fence},
    {"spr_gnomewoodhouse", house},
    {"spr_gnomewoodunderpants", underpants},
    {"spr_gnomewoodbush", bush},
    {"spr_gnomewoodcake", cake},
    {"spr_gnomewoodbunting", bunting},
    {"spr_gnomewoodsweeper", sweeper},
    {"spr_gnomewoodstove", stove},
    {"spr_gnomewoodbaking", baking},
    {"spr_gnomewoodclerk", clerk},
    {"spr_gnomewoodreader", reader},
    {"spr_gnomewoodangler", angler},
    {"spr_gnomewoodreeds", reeds},
    {"spr_gnomewoodskilift", ski_lift},
    {"spr_gnomewoodstatue", statue},
    {"spr_gnomewoodthrone", throne},
    {"spr_gnomewoodthistle", thistle},
    {"spr_gnomewoodslab_trunk", trunk},
    {"spr_gnomewoodslab_hedge", hedge},
    {"spr_gnomewoodslab_kitchen", shelves},
    {"spr_gnomewoodslab_crates", crates},
    {"spr_gnomewoodslab_camp spr_gnomewoodslab_stall spr_gnomewoodslab_float", canopy},
    {"spr_gnomewoodslab_boulder", boulder},
    {"spr_gnomewoodslab_sticks", sticks}};

}  // namespace

}  // namespace art

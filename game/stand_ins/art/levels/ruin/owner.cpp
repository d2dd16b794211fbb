// Whose villa it was. He comes home when the pillar breaks, and finds his columns gone.

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/skyline.h"

namespace art {

namespace {

constexpr Color flesh = rgb(236, 176, 134), toga = rgb(250, 240, 222), plaster = rgb(238, 230, 206);

// He looks over the terrace, and can't believe it.
void owner(Drawing& d, const Moment& m) {
    // One number moves the whole temper. At 0.08 the brows fall by 0.96 cells towards the nose
    // instead of 0.8, and the upper lip rises from 6.8 to 6.72. The teeth further down take off
    // the same rage, so they stay 0.1 below the lip.
    const double rage = m.wave(2) * 0.08;
    d.part();
    d.blob({at(1, 12.4), at(2, 10), at(7, 8.8), at(15, 8.8), at(20, 10), at(21, 12.4)}, toga).depth(20);
    d.stroke(curve({at(4, 9.8), at(9, 10.8), at(16, 12)}), {14}, shaded(rose, 0.1)).flat();
    d.part();
    d.box(8.6 * cell, 7.4 * cell, 13.4 * cell, 9.8 * cell, shaded(flesh, 0.15), 20).depth(8);
    // Neck and ears come before the head, which covers their inner parts: the ears are centred at
    // x 6.4 and 15.6, and the head reaches from 6.8 to 15.2.
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.ellipse(at(11 + side * 4.6, 5), 22, 34, flesh).depth(8);
    }
    d.part();
    d.blob({at(6.8, 4), at(7.4, 1.8), at(11, 0.9), at(14.6, 1.8), at(15.2, 4), at(14.8, 7), at(12.8, 8.9),
            at(9.2, 8.9), at(7.2, 7)},
           flesh)
        .depth(22);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        const Point eye = at(11 + side * 1.9, 4.3);
        d.circle(eye, 30, cream).flat();
        // side * -4 turns each pupil towards the nose, and 12 puts it low in the eye: he looks
        // down at what is in front of him.
        d.circle(eye + Point{side * -4, 12}, 9, ink).detail();
        d.line_to(at(11 + side * 3.1, 2.9 - rage), at(11 + side * 0.7, 3.7 + rage), 11, cocoa).flat();
        for (int i = 0; i < 5; ++i) {  // a laurel wreath, in case there is dinner
            d.part();
            // The square bends the wreath around the head: the first leaf is at y 1, the fifth at
            // 1 + 16 * 0.09 = 2.44, and each is turned 14 degrees further than the one before. It
            // isn't called leaf, because that would hide the colour needed in the next line.
            const Point leaf_at = at(11 + side * (0.5 + i * 0.95), 1 + i * i * 0.09);
            d.ellipse(leaf_at, 22, 10, i % 2 ? leaf : moss, side * (20 + i * 14)).flat();
        }
    }
    d.part();
    d.blob({at(10.3, 5.9), at(11, 4.3), at(11.7, 5.9), at(11, 6.3)}, shaded(flesh, 0.12)).depth(6);
    d.part();
    d.blob({at(9.2, 7.9), at(9.6, 6.8 - rage), at(12.4, 6.8 - rage), at(12.8, 7.9), at(11, 8.3)}, brick)
        .flat();
    d.box(9.9 * cell, (6.9 - rage) * cell, 12.1 * cell, 7.2 * cell, cream, 3).detail();
    if (!m.says("examines")) paint_speech(d, "MY COLUMNS!", at(15.6, 2.2), 40, at(13, 7.2));
}

// He drums with his fingers: one jumps over that.
void owners_hand(Drawing& d, const Moment& m) {
    d.part();
    d.blob({at(0.5, 1), at(3, 0.1), at(5.4, 0.4), at(6, 2), at(5.2, 3), at(1, 2.6)}, flesh).depth(12);
    for (int i = 0; i < 4; ++i) {
        // Each finger gets the wave with its own shift, so they tap one after another. max() cuts
        // off the negative half: a finger then rests with its tip at y 2.7 instead of sinking
        // through the table. At a wave of 1 the tip is at 2.2, while the knuckle stays where it
        // is.
        const double lifted = std::max(0.0, m.wave(1, -i * 0.2)) * 0.5;
        d.part();
        d.stroke(
             curve({at(1.4 + i * 1.1, 1), at(0.9 + i * 1.1, 1.9 - lifted), at(0.8 + i * 1.1, 2.7 - lifted)}),
             {18, 15}, flesh)
            .depth(6);
        d.ellipse(at(0.7 + i * 1.1, 2.7 - lifted), 8, 9, cream).detail();
    }
    d.part();
    // The ring leaves out lifted, since it sits at the root of the third finger, x 3.6, which
    // doesn't move. It is drawn last to lie over that finger.
    d.box(3.5 * cell, 0.5 * cell, 4.2 * cell, 1.1 * cell, honey, 6).depth(3);
    d.circle(at(3.85, 0.5), 10, red).flat();
}

// ankle is the y at which the leg ends, in cells. The hem of the toga is drawn last and hides the
// upper end. The lowest hair reaches y 6.3, so a smaller ankle than that would leave hairs in the
// air.
void shin(Drawing& d, double ankle) {
    d.part();
    d.polygon({at(2.4, 0), at(5.2, 0), at(4.6, ankle), at(2.6, ankle)}, flesh, 6).depth(16);
    // Both ends ask for scatter(i), so a hair keeps its slant and length wherever it lands.
    for (int i = 0; i < 9; ++i)
        d.line_to(at(2.9 + scatter(i) * 1.6, 2 + i * 0.5), at(3.05 + scatter(i) * 1.6, 2.3 + i * 0.5), 2,
                  cocoa)
            .detail();
    d.part();
    d.blob({at(1.4, 0), at(6.4, 0), at(6.8, 1.5), at(5, 1.1), at(3.6, 1.7), at(2.4, 1.1), at(1, 1.5)}, toga)
        .depth(8);
}

// Shared by foot and hurt_foot, which differ here just in the colour of the toe. The sole comes
// last, over the lower ends of the straps and the edge of the foot.
void sandal(Drawing& d, Color toe) {
    d.part();
    d.blob(
         {at(2.4, 7.4), at(4.8, 7.2), at(6.2, 8.8), at(7.6, 9.3), at(7.7, 10.5), at(1.6, 10.5), at(1.8, 8.8)},
         flesh)
        .depth(14);
    d.part();
    d.blob({at(6.4, 9.3), at(7, 8.5), at(8, 8.9), at(8.1, 10.3), at(6.6, 10.5)}, toe).depth(10);
    d.ellipse(at(7.6, 9.1), 9, 7, cream).detail();
    d.part();
    for (const double x : {3.0, 4.4, 5.8})
        d.stroke(curve({at(x, 10.4), at(x + 0.3, 9.2), at(x - 0.6, 8)}), {7}, rust).flat();
    d.box(1.3 * cell, 10.4 * cell, 8.2 * cell, 10.9 * cell, rust, 6).depth(4);
}

// Down in the dig stands the rest of him. Whoever runs into his toe
void foot(Drawing& d, const Moment&) {
    // Has to come before the drawing, as it moves what follows. sandal() is laid out to stand
    // below a shin, with its top at y 7.2; six cells up, it runs from 1.2 to 4.9 and fits a
    // picture without a leg.
    d.place = d.place.at(at(0, -6));
    sandal(d, flesh);
}

// leaves it like this.
void hurt_foot(Drawing& d, const Moment& m) {
    // Eleven cells to the right make room for the words. The speech below counts from there too,
    // so its x of -10.8 comes out 0.2 cells from the left edge.
    d.place = d.place.at(at(11, 0));
    shin(d, 7.6);
    sandal(d, m.wave(2) > 0 ? red : rose);
    d.part();
    // 90 degrees lie between the two turns, so the strips make a cross on the toe.
    for (const double turn : {-35.0, 55.0}) d.ellipse(at(7.3, 9.4), 20, 6, cream, turn).flat();
    paint_speech(d, "MIND MY TOE!", at(-10.8, 2.2), 34, at(1.6, 1.4));
}

// All that has kept its shape in three thousand years
void duck(Drawing& d, const Moment& m) {
    // Moves everything drawn after it, so the duck bobs as one piece, wreath and all.
    d.place = d.place.at(at(0, m.wave() * 0.1));
    d.part();
    d.blob({at(1.8, 5), at(3, 4.2), at(5, 4.4), at(7.6, 3.4), at(8.6, 3), at(8.2, 5.6), at(6.8, 7.1),
            at(3, 7.1), at(1.6, 6.2)},
           lemon)
        .depth(22);
    d.part();
    d.blob({at(4, 5.1), at(5.6, 4.7), at(7.4, 4.9), at(6.2, 6.3), at(4.6, 6.1)}, honey).depth(8);
    d.part();
    d.blob({at(0.1, 3), at(1.5, 2.5), at(1.7, 3.7), at(0.4, 3.8)}, orange).depth(7);
    d.part();
    d.circle(at(3, 2.8), 58, lemon).depth(16);
    d.circle(at(2.4, 2.4), 15, cream).flat();
    d.circle(at(2.25, 2.45), 7, ink).detail();
    for (int i = 0; i < 5; ++i) {
        d.part();
        // i % 4 is zero for the first and the last leaf, which stay at y 1.3 while the three
        // between them rise to 0.95. The turns go from 60 to -60 degrees, so the wreath arches
        // over the head.
        d.ellipse(at(1.8 + i * 0.62, 1.3 - (i % 4 ? 0.35 : 0)), 13, 7, i % 2 ? leaf : moss, 60 - i * 30)
            .flat();
    }
}

// For the secrets: a bust of each emperor, and what is left of him when somebody has gone through
void bust(Drawing& d, const Moment& m) {
    const bool holed = m.says("holed");
    // Divides the 128 wide picture into eighths, with x 4 in the middle. Radii and line widths
    // don't go through it and stay in plain units.
    const auto by = [](double x, double y) { return Point{x * 16, y * 16}; };
    d.outline = 1.4;
    d.box(14, 106, 114, 128, shaded(plaster, 0.2), 2).depth(5);
    d.part();
    const Shape& chest =
        d.blob({by(1, 6.7), by(1.6, 5), by(4, 4.3), by(6.4, 5), by(7, 6.7)}, plaster).depth(8);
    d.part();
    const Shape& head =
        d.blob({by(2.3, 2), by(4, 0.3), by(5.7, 2), by(5.5, 4), by(4, 5.1), by(2.5, 4)}, plaster).depth(8);
    if (holed) {
        // The lower hole reaches from y 58 to 114, across the seam: the head ends near 82 and the
        // chest begins near 69. Drawn on one shape alone, it would stop at that shape's edge or be
        // covered, so all three marks go on both.
        for (const Shape* each : {&chest, &head}) {
            d.ellipse(by(4, 3), 20, 20, ink).detail().on(*each);
            d.ellipse(by(4, 5.4), 17, 28, ink).detail().on(*each);
            d.line_to(by(1.8, 4.2), by(6.2, 4.2), 7, ink).detail().on(*each);
        }
        // No face and no wreath for this one: there is a hole where they would be.
        return;
    }
    for (const double x : {3.3, 4.7}) {
        d.circle(by(x, 2.5), 8, cream).flat();
        d.circle(by(x - 0.2, 2.6), 3.5, ink).detail();  // to where it ticks
    }
    d.ellipse(by(4, 4), 6, 5, ink).detail();
    if (m.says("newest")) {  // the one who has broken all the others
        // The outer two sit lower, at 1.6 instead of 0.9, so the row follows the top of the head.
        // The return below keeps the wreath off it.
        for (int i = 0; i < 5; ++i) d.circle(by(2.6 + i * 0.7, i % 4 ? 0.9 : 1.6), 13, red).flat();
        paint_centred(d, "YOU", {64, 82}, 18, brick);
        return;
    }
    for (const double side : {-1.0, 1.0})
        for (int i = 0; i < 3; ++i) {
            d.part();
            d.ellipse(by(4 + side * (0.5 + i * 0.6), 0.8 + i * 0.35), 9, 4.5, moss, side * (20 + i * 18))
                .flat();
        }
}

void stand_here(Drawing& d, const Moment& m) {
    // The arrow stands at a fixed x 36, but the board and its words follow m.width: the two line
    // up in a picture 72 wide. The board is drawn afterwards and covers the arrow's upper edge.
    d.polygon({{14, 50}, {58, 50}, {36, 86}}, cream, 3).depth(3);
    d.box(3, 3, m.width - 3, 54, cream, 6).flat();
    paint_centred(d, "STAND HERE", {m.width / 2, 17}, 21, brick);
}

// What a ball of cheese has to know before it may roll in the street, and how it did
void driving_test(Drawing& d, const Moment& m) {
    const bool over = m.frame == 1, on_foot = m.says("onfoot");
    // Nothing at all is drawn here, so on foot the picture stays empty until frame 1, which then
    // says LOST THE CAR. Without "onfoot" the test is announced first, and frame 1 says NO BRAKES.
    if (on_foot && !over) return;
    d.box(4, 4, m.width - 4, m.height - 4, cream, 6).depth(5);
    paint_centred(d, over ? "FAILED:" : "DRIVING TEST", {m.width / 2, 18}, 24, over ? red : ink);
    const char* failed = on_foot ? "LOST THE CAR" : "NO BRAKES";
    paint_centred(d, over ? failed : "YOU'RE THE CAR", {m.width / 2, 54}, 18, brick);
}

void low_bridge(Drawing& d, const Moment& m) {
    const double middle = m.width / 2, low = 196;
    const Shape& pier = d.box(middle - 34, -10, middle + 34, low, plaster, 4).depth(9);
    // The stripes start before the pier's left side and end beyond its right one, and their feet
    // are 4 below its edge, so that the slanted pattern fills the whole width. on(pier) ties them
    // to it.
    for (int i = -2; i < 5; ++i)
        d.line_to({middle - 50 + i * 28, low + 4}, {middle - 26 + i * 28, low - 30}, 7, ink)
            .detail()
            .on(pier);
    d.part();
    d.box(4, 84, m.width - 4, 134, lemon, 6).depth(5);
    paint_centred(d, "LOW BRIDGE", {middle, 98}, 22, ink);
}

void u_turn(Drawing& d, const Moment&) {
    d.line_to({104, 190}, {104, 256}, 9, steel).depth(4);
    d.part();
    d.circle({104, 104}, 98, cream).depth(8);
    d.circle({104, 104}, 86, sea).flat();
    d.stroke(curve({{140, 158}, {140, 90}, {104, 56}, {68, 90}, {68, 120}}), {11}, cream).flat();
    d.polygon({{38, 116}, {98, 116}, {68, 160}}, cream, 3).flat();
}

// It hangs from the ceiling and counts: all eyes are on it.
void tick(Drawing& d, const Moment& m) {
    d.line_to({64, 0}, {64, 150}, 4, bark);
    d.part();
    d.circle({64, 212}, 52, m.progress > 0.8 ? red : slate).depth(14);
    d.part();
    d.circle({64, 212}, 34, cream).flat();
    for (int i = 0; i < 12; ++i)
        d.line_to(Point{64, 212} + towards(i * 30) * 26, Point{64, 212} + towards(i * 30) * 30, 2, ink)
            .detail();
    // One full turn while progress goes from 0 to 1: the angle is 180 at the start, 90 after a
    // quarter and -180 at the end. At a length of 24 the hand stops short of the marks, which
    // begin at 26.
    d.line_to({64, 212}, Point{64, 212} + towards(180 - m.progress * 360) * 24, 4, red).detail();
}

const Table<Motif> pictures{
    {"ruin_tick", tick, 128, 288},       {"ruin_bustdead", bust, 128, 128},
    {"ruin_owner", owner, 1120, 416},    {"ruin_ownershand", owners_hand, 208, 104},
    {"ruin_ownersfoot", foot, 272, 160}, {"ruin_ownersfoothurt", hurt_foot, 512, 352},
    {"ruin_duck", duck, 288, 240},       {"ruin_bust", bust, 128, 128},
    {"ruin_bustholed", bust, 128, 128},  {"ruin_bustnewest", bust, 128, 128},
    {"ruin_standhere", stand_here},      {"ruin_drivingtest", driving_test},
    {"ruin_lowbridge", low_bridge},      {"ruin_uturn", u_turn, 208, 256},
};

// What stands in the distance. The museum: frames, and vases that nobody may touch
void gallery(Drawing& d, double width, double height, bool near, Color color) {
    // row() calls the painter with a number i, and each piece is drawn around its own origin: y 0
    // is the floor, and up is negative. The return inside ends just this one piece, not the row.
    row(d, width, height, near ? 5 : 6, near ? 1 : 1.1, [&](int i) {
        if (near) {
            const double half = 20 + 10 * scatter(i, 3);
            d.box(-30, -52, 30, 9, lit(color, 0.1)).detail();
            d.box(-36, -58, 36, -48, lit(color, 0.2)).detail();
            d.blob({{-10, -130},
                    {10, -130},
                    {8, -118},
                    {half, -90},
                    {10, -58},
                    {-10, -58},
                    {-half, -90},
                    {-8, -118}},
                   shaded(color, 0.12))
                .detail();
            return;
        }
        // Different second numbers for scatter() keep width and height from going up and down
        // together. Each frame is 96 high, since high hangs on low; what varies is how far up it
        // is and how wide.
        const double wide = 46 + 24 * scatter(i, 4), low = -90 - 50 * scatter(i, 5), high = low - 96;
        d.box(-wide, high, wide, low, lit(color, 0.3)).detail();
        d.box(-wide + 9, high + 9, wide - 9, low - 9, shaded(color, 0.08)).detail();
        d.circle({0, high + 46}, 18, lit(color, 0.12)).detail();  // whoever that was
        d.blob({{-34, low - 9}, {-20, low - 30}, {20, low - 30}, {34, low - 9}}, lit(color, 0.12)).detail();
    });
}

// The baths: towels on a line, and mirrors
void towels(Drawing& d, double width, double height, bool near, Color color) {
    if (near) {
        // This box counts from the top of the picture, the towels below count from the floor.
        // Their upper edge at -187 is the middle of the line, so change both together.
        d.box(-4, height - 190, width + 4, height - 184, shaded(color, 0.12)).detail();
        row(d, width, height, 7, 1, [&](int i) {
            const double wide = 22 + 14 * scatter(i, 3), low = -96 + 50 * scatter(i, 4);
            d.box(-wide, -187, wide, low, lit(color, i % 2 ? 0.22 : 0.06)).detail();
            for (const double y : {low - 18, low - 10})
                d.box(-wide, y, wide, y + 4, shaded(color, 0.1)).detail();
        });
        return;
    }
    row(d, width, height, 5, 1.1, [&](int i) {
        d.ellipse({0, -170}, 44, 58, lit(color, 0.26)).detail();
        d.ellipse({0, -170}, 35, 48, lit(color, 0.44)).detail();
        d.blob({{-46, -70}, {46, -70}, {30, -40}, {-30, -40}}, lit(color, 0.3)).detail();
        d.box(-7, -44, 7, 9, lit(color, 0.22)).detail();
        if (i % 2)
            d.stroke(curve({{16, -70}, {20, -96}, {2, -94}, {0, -84}}), {4}, shaded(color, 0.1)).detail();
    });
}

// The temple: they all walk to the same cheese.
void procession(Drawing& d, double width, double height, bool near, Color color) {
    if (near) {
        d.box(-4, height - 60, width + 4, height + 4, shaded(color, 0.05)).detail();
        row(d, width, height, 12, 1, [&](int i) {
            const Color sign = lit(color, 0.18);
            // The three signs take turns, so twelve places show the same group four times.
            if (i % 3 == 0) d.polygon({{-16, -16}, {16, -16}, {16, -42}}, sign).detail();
            if (i % 3 == 1) d.circle({0, -30}, 12, sign).detail();
            if (i % 3 == 2)
                d.stroke({{-16, -22}, {-8, -38}, {0, -22}, {8, -38}, {16, -22}}, {3}, sign).detail();
        });
        return;
    }
    row(d, width, height, 6, 1.25, [&](int i) {
        const Color figure = lit(color, i == 5 ? 0.4 : 0.2);
        // The cheese takes the last of the six places. If the count given to row() changes, this
        // number has to go with it, or the cheese is lost or ends up among the walkers.
        if (i == 5) {
            d.polygon({{-44, 0}, {40, 0}, {40, -90}}, figure, 3).detail();
            for (const Point hole : {Point{10, -22}, {26, -50}}) d.circle(hole, 8, color).detail();
            return;
        }
        // Seen from the side, but for the eye and the shoulders
        d.blob({{-14, -150}, {10, -156}, {44, -136}, {12, -126}, {-12, -130}}, figure).detail();
        d.circle({-10, -158}, 13, figure).detail();
        d.circle({10, -143}, 4, color).detail();
        d.polygon({{-30, -124}, {28, -124}, {12, -70}, {22, -40}, {-22, -40}, {-10, -70}}, figure).detail();
        d.stroke({{26, -120}, {40, -96}, {58, -112}}, {5}, figure).detail();
        for (const double x : {-12.0, 12.0}) d.stroke({{x, -44}, {x, 4}, {x + 16, 4}}, {6}, figure).detail();
        d.stroke(curve({{-20, -50}, {-44, -40}, {-50, -70}}), {3}, figure).detail();
    });
}

// The tombs: whoever stands there is wrapped up well, and nibbled at.
void tombs(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 4 : 6, near ? 1 : 1.15, [&](int i) {
        if (near) {
            for (int k = 0; k < 3; ++k) {
                const double x = -54 + k * 54;
                d.blob({{x - 17, -4}, {x - 22, -40}, {x - 9, -62}, {x + 9, -62}, {x + 22, -40}, {x + 17, -4}},
                       shaded(color, 0.1 + 0.03 * k))
                    .detail();
                d.circle({x, -70}, 13, lit(color, 0.12)).detail();
                for (const double side : {-9.0, 9.0}) d.circle({x + side, -82}, 6, lit(color, 0.12)).detail();
            }
            return;
        }
        d.blob({{-46, 9}, {-46, -170}, {-30, -206}, {30, -206}, {46, -170}, {46, 9}}, shaded(color, 0.1))
            .detail();
        d.blob({{-28, 6}, {-34, -96}, {-20, -172}, {20, -172}, {34, -96}, {28, 6}}, lit(color, 0.3)).detail();
        for (const double side : {-1.0, 1.0}) {
            d.circle({side * 19, -172}, 11, lit(color, 0.3)).detail();
            d.ellipse({side * 9, -146}, 4, 2, color).detail();
        }
        // Seven bandages, from y -118 to -16. i belongs to the whole figure, so all its bandages
        // slant the same way, and its neighbour's the other way.
        for (double y = -118; y < 0; y += 17)
            d.line_to({-30, y + (i % 2 ? 6 : -6)}, {30, y + (i % 2 ? -6 : 6)}, 2.4, lit(color, 0.1)).detail();
    });
}

// The name chooses the painter; near then chooses between the two layers that each of them knows
// how to draw.
const Table<Skyline> skylines{
    {"tombs", tombs}, {"gallery", gallery}, {"towels", towels}, {"procession", procession}};

}  // namespace

}  // namespace art

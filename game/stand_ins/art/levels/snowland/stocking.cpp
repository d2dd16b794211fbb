/*
 * Draws a giant stocking in section, hanging between a mantelpiece and a hearth, and separately a
 * pair of kicking legs, a gift and a speech text. The large picture is made by four helpers that
 * share one conversion from room coordinates and have to run in a fixed order, since each paints
 * over the one before. The legs and the gift use their picture's own coordinates. The table at the
 * end gives each drawing its name.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Hung up by somebody with large feet. Down the leg, and out at the hole in its toe.
namespace art {

namespace {

constexpr Color wool = rgb(214, 66, 62), inner = rgb(150, 46, 66), fluff = rgb(250, 250, 255),
                board = rgb(150, 96, 66), soot = rgb(92, 70, 86), ember = rgb(255, 150, 70);
constexpr half::InRoom in{-8, 8};

// Divides the way between from and to into count equal pieces and puts a stripe in the middle of
// each: from y 28 to 58 with six stripes they lie at 30.5, 35.5 and so on up to 55.5. across
// reaches out to both sides of the middle, so a stripe is twice as long as it. All points are
// expected in picture coordinates, already converted.
void stripes(Drawing& d, const Shape& on, Point from, Point to, Point across, int count, Color color) {
    for (int i = 0; i < count; ++i) {
        const Point middle = blend(from, to, (i + 0.5) / count);
        d.line_to(middle - across, middle + across, 9, color).detail().on(on);
    }
}

void mantel(Drawing& d) {
    d.part();
    const Shape& shelf = in.box(d, -9, 20, 42, 24, board, 3).depth(8);
    for (const double y : {21.4, 22.8})
        d.line_to(in(-8, y), in(42, y + 0.2), 1.5, shaded(board)).detail().on(shelf);
    for (int i = 0; i < 6; ++i) {
        // Six garlands, 8.2 apart and 8.4 wide, so that each overlaps the next by 0.2. The last
        // ends at 41.4, just before the shelf does at 42.
        const double x = -8 + i * 8.2;
        d.part();
        d.stroke(curve({in(x, 24), in(x + 4.2, 26.6), in(x + 8.4, 24)}), {10}, moss).depth(3);
        // The balls lie on a straight line and are then let down by a sine, so that they follow
        // the sag: by about 20 for the outer two and 32 for the inner two. The drop is added after
        // the conversion and counts in picture units.
        for (int k = 1; k < 5; ++k)
            d.circle(blend(in(x, 24.4), in(x + 8.4, 24.4), k / 5.0) + Point{0, 34 * std::sin(k / 5.0 * pi)},
                     7, k % 2 ? honey : red)
                .flat();
    }
    d.part();  // a candle, as thick as a tree
    // Stands on the shelf: its lower edge and the shelf's upper one are both at y 20.
    in.box(d, 20, 17, 22, 20, fluff, 4).depth(6);
    d.stroke({in(20.4, 17.2), in(20.5, 18.4)}, {5}, fluff).flat();
    d.line_to(in(21, 16.4), in(21, 17), 2, ink).detail();
    d.blob(in({{21, 13.6}, {21.8, 15.6}, {21, 16.6}, {20.2, 15.6}}), honey).flat();
}

void sock(Drawing& d) {
    d.part();
    const Shape& outside = d.polygon(in({{41, 22},
                                         {59, 22},
                                         {59, 51},
                                         {92, 51},
                                         {99, 53},
                                         {102, 57},
                                         {102, 68},
                                         {98, 70},
                                         {54, 70},
                                         {46, 67},
                                         {41, 58}}),
                                     wool, 16)
                               .depth(14);
    // Down the leg, and below it along the foot, where the stripes stand upright. The lining
    // further down repeats both calls with the same points, so its stripes continue these; change
    // them in pairs.
    stripes(d, outside, in(50, 28), in(50, 58), {200, 0}, 6, fluff);
    stripes(d, outside, in(62, 60), in(90, 60), {0, 260}, 5, fluff);
    d.part();
    d.polygon(in({{96, 50}, {103, 50}, {103, 71}, {95, 71}}), honey, 2).detail().on(outside);
    d.polygon(in({{40, 56}, {50, 70}, {40, 71}}), honey, 2).detail().on(outside);
    d.part();
    // The way through, painted over the outside as if the front had been cut open. It goes on to x
    // 102.4 between y 60 and 64, a little past the toe at 102, and that opens the hole.
    const Shape& hollow = d.polygon(in({{44, 21},
                                        {54, 21},
                                        {54, 56},
                                        {98, 56},
                                        {98, 60},
                                        {102.4, 60},
                                        {102.4, 64},
                                        {58, 64},
                                        {44, 50}}),
                                    inner, 1)
                              .flat();
    stripes(d, hollow, in(50, 28), in(50, 58), {200, 0}, 6, lit(inner, 0.2));
    stripes(d, hollow, in(62, 60), in(90, 60), {0, 260}, 5, lit(inner, 0.2));
    // Loose threads above and below the hole.
    for (const double y : {58.4, 59.4, 64.6})
        d.stroke(curve({in(101.4, y), in(103, y + 0.5), in(104, y - 0.3)}), {3}, honey);
    d.part();
    // The fluffy rim. Its balls have their centres left of 44 and right of 55, and so leave the
    // opening from 44 to 54 free.
    for (double x = 40.6; x < 44; x += 1.5)
        for (const double y : {21.0, 23.0}) d.circle(in(x, y), 20, fluff).depth(4);
    for (double x = 55.2; x < 60; x += 1.5)
        for (const double y : {19.0, 21.0, 23.0}) d.circle(in(x, y), 20, fluff).depth(4);
    d.part();  // for whom it is
    d.polygon(in({{61, 26}, {84, 24}, {85, 37}, {62, 39}}), cream, 4).depth(8);
    d.line_to(in(59, 22), in(62, 27), 3, bark);
    // Text from here on is written in the label's own coordinates, beginning at its corner. The
    // third number is the change of y for each unit of x: the label rises by 2 over a width of 23,
    // which is about -0.086.
    d.place = Placement{1, 0, -0.086, 1, in(62.4, 27.6)};
    paint_text(d, "DEAR SANTA,", {0, 4}, 30, brick);
    paint_text(d, "ANYTHING BUT", {0, 58}, 30, ink);
    paint_text(d, "SOCKS", {0, 104}, 44, ink);
    // Back to the plain placement, or whatever is drawn after the sock would be slanted and
    // shifted too.
    d.place = {};
}

void filling(Drawing& d) {
    d.part();  // a tangerine
    in.box(d, 68, 61, 70, 64.2, orange, 14).depth(6);
    d.polygon(in({{69, 61.2}, {70.4, 60.2}, {69.8, 61.4}}), leaf, 2).flat();
    d.part();  // a stick of rock
    const Shape& rock = in.box(d, 82, 55, 84, 63, fluff, 8).depth(5);
    // Each stripe starts and ends 0.4 outside the stick and is set on it, so that the slanted ends
    // don't show.
    for (double y = 55; y < 64; y += 1.8) d.line_to(in(81.6, y + 1), in(84.4, y), 6, red).detail().on(rock);
}

void hearth(Drawing& d) {
    d.part();
    const Shape& back = in.box(d, 101, 42, 157, 64, soot, 0).flat();
    // Bricks of 4.5 by 1.6 on a grid of 5 by 2; the wall shows between them as mortar. Odd rows
    // are shifted by 2.4, about half a brick. The last brick in a row runs past the wall's right
    // edge at 157, which is why they are all set on the wall.
    for (int row = 0; row < 11; ++row)
        for (int i = 0; i < 12; ++i)
            in.box(d, 101.3 + i * 5 + (row % 2) * 2.4, 42.2 + row * 2, 105.8 + i * 5 + (row % 2) * 2.4,
                   43.8 + row * 2, shaded(soot, 0.1 + 0.16 * scatter(i, row)), 2)
                .detail()
                .on(back);
    // Nine flames on the floor at y 64, their tips between 59 and 56 if scatter stays between 0
    // and 1. The logs follow, since they lie in front.
    for (int i = 0; i < 9; ++i) {
        const double x = 113.6 + i * 1.5, high = 2 + 3 * scatter(i);
        d.blob(in({{x, 64}, {x - 0.9, 62}, {x, 61 - high}, {x + 0.9, 62}}), i % 2 ? ember : honey)
            .detail()
            .see_through(0.8);
    }
    for (const Point end : {Point{118.9, 63.2}, Point{121.1, 63.2}, Point{120, 61.8}}) {
        d.part();
        d.circle(in(end.x, end.y), 17, cocoa).depth(5);
        d.circle(in(end.x, end.y), 9, tan).detail();
        d.circle(in(end.x, end.y), 4, cocoa).detail();
    }
}

// The toe reaches over the left edge of the hearth, so the hearth comes first. The filling lies in
// the hollow of the sock and has to come after it.
void stocking(Drawing& d, const Moment&) {
    d.outline = 3;
    hearth(d);
    mantel(d);
    sock(d);
    filling(d);
}

// The rest of him is still in the chimney.
void stuck(Drawing& d, const Moment& m) {
    d.outline = 3;
    // Begins 20 units above the picture, so that its upper edge cuts him off and no outline closes
    // him there.
    d.blob({{20, -20}, {236, -20}, {226, 60}, {180, 96}, {76, 96}, {30, 60}}, red).depth(14);
    for (const double side : {-1.0, 1.0}) {
        // Opposite phases for the two legs. The foot swings by the full kick and the knee by 0.4
        // of it, at 22 by 8.8, so the leg bends; fur and boot are placed from the foot and go
        // along.
        const double kick = m.wave(1, side / 4) * 22;
        const Point knee{128 + side * 44 + kick * 0.4, 150}, foot{128 + side * 40 + kick, 216};
        d.part();
        d.stroke({{128 + side * 42, 70}, knee, foot}, {38, 32, 28}, red).depth(9);
        d.part();
        d.ellipse(foot + Point{0, 6}, 34, 14, fluff).flat();
        d.part();
        d.blob({foot + Point{-28, 8}, foot + Point{28, 8}, foot + Point{32, 36}, foot + Point{62, 46},
                foot + Point{60, 64}, foot + Point{-28, 64}},
               ink)
            .depth(6);
    }
}

void gift(Drawing& d, const Moment&) {
    const Shape& box = d.box(2, 10, 62, 62, teal, 4).depth(9);
    d.line_to({32, 8}, {32, 64}, 5, lemon).detail().on(box);
    d.line_to({0, 36}, {64, 36}, 5, lemon).detail().on(box);
    d.part();
    // One loop of the bow, mirrored by the sign of side.
    for (const double side : {-1.0, 1.0})
        d.blob({{32, 12}, {32 + side * 20, 0}, {32 + side * 22, 14}}, lemon);
}

void words(Drawing& d, const Moment& m) {
    paint_speech(d, m.says("home") ? "NOT YOU AGAIN!" : "PUSH!", {30, 6}, 40, {m.width - 4, 108});
}

const Table<Motif> pictures{{"snowland_stocking", stocking},
                            {"snowland_stuck", stuck},
                            {"snowland_gift", gift},
                            {"snowland_stucksays", words}};

}  // namespace

}  // namespace art

/*
 * Paints the things a storm throws about: two hats, a weathercock with its lettered block, a
 * windsock with its lining, a gate adrift, a bolt of lightning and a scrap of cloud. Painters lay
 * down a large base shape first and then tie details to it with on(), so the returned Shape is
 * needed until the last of its details is drawn. The windsock and its lining share one table of
 * rings, and the weathercock and the cloud share one way of filling a dark shape with billows.
 * Only the compass, the gate and the lightning read the Moment, and so can change from one drawing
 * to the next.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What the storm plays with in April: somebody's hat, a windsock, the weathercock of the town hall, and
// lightning that holds still for once.
namespace art {

namespace {

using half::at, half::cell;

constexpr Color felt = rgb(70, 58, 92), gilt = rgb(244, 186, 70), thunder = rgb(72, 70, 108);

// Takes its width and height in cells, not units. One ellipse is placed for every three cells of
// width, so 69 cells give 23 of them. The second number given to scatter() keeps the draws for
// place, height and shade apart; height starts at 0.35 of the shape, which leaves its upper edge
// mostly plain.
void billows(Drawing& d, const Shape& on, double wide, double high) {
    for (int i = 0; i < int(wide); i += 3)
        d.ellipse(at(i + scatter(i, 1) * 2, high * (0.35 + 0.6 * scatter(i, 2))), 44, 26,
                  scatter(i, 3) < 0.5 ? lit(thunder, 0.1) : shaded(thunder, 0.2))
            .detail()
            .on(on);
}

void hat(Drawing& d, const Moment&) {
    d.outline = 2;
    const Shape& crown =
        d.polygon({at(10, 2), at(28, 2), at(28, 15), at(32, 17), at(32, 18), at(10, 18)}, felt, 1).depth(16);
    d.box(10 * cell, 2 * cell, 28 * cell, 2.6 * cell, lit(felt, 0.4)).detail().on(crown);
    d.polygon({at(12, 3.4), at(14, 3.4), at(14, 12.4), at(12, 12.4)}, lit(felt, 0.22)).detail().on(crown);
    // The band widens at its right end to follow the crown's own slope from (28, 15) to (32, 17).
    d.polygon({at(10, 13.4), at(28, 13.4), at(28, 15), at(32, 17), at(10, 17)}, red).flat().on(crown);
    d.part();
    d.box(0, 17 * cell, 40 * cell, 18 * cell, felt, 4).depth(5);
    d.part();
    d.box(16 * cell, 5 * cell, 26 * cell, 11.6 * cell, cream, 3).depth(3);  // somebody has been quick
    paint_text(d, "FOUND", {17.6 * cell, 5.8 * cell}, 26, ink);
    paint_text(d, "ONE HAT", {17.5 * cell, 8.6 * cell}, 18, red);
}

// The local using declaration hides the half-sized at and cell of this file. The 34 by 7 cells
// here fill 1088 by 224 units, which is 32 units a cell, against 16 for the hat's 40 by 18 in 640
// by 288.
void bowler(Drawing& d, const Moment&) {  // painted as large as it is
    using art::at, art::cell;
    d.outline = 3;
    const Shape& dome =
        d.polygon({at(5, 6), at(11, 0), at(23, 0), at(29, 6), at(29, 7), at(5, 7)}, cocoa).depth(18);
    d.polygon({at(9, 4), at(12.4, 0.8), at(14.6, 0.8), at(11, 4.6)}, lit(cocoa, 0.35)).detail().on(dome);
    d.box(4 * cell, 4.6 * cell, 30 * cell, 6 * cell, ink).detail().on(dome);
    d.polygon({at(25, 5.3), at(27.4, 4.5), at(27.4, 6)}, honey, 4).flat().on(dome);
    d.part();
    d.box(0, 6 * cell, 34 * cell, 7 * cell, cocoa, 8).depth(8);
}

// What the weathercock says about the way home
void compass(Drawing& d, const Moment& m) {
    using art::cell;
    constexpr std::string_view answer = "NOPE";
    d.outline = 3;
    const Shape& block = d.box(0, 0, 5 * cell, 3 * cell, steel, 4).depth(8);
    d.box(0, 0, 5 * cell, 9, lit(steel, 0.6)).detail().on(block);
    // The frame number picks the letter: 0 gives N and 3 gives E. It has to stay within the word,
    // since substr throws when the start lies past the end.
    paint_text(d, answer.substr(std::size_t(m.frame), 1), {1.7 * cell, 0.6 * cell}, 60, gilt);
}

// The way out, on its way out
void gate(Drawing& d, const Moment& m) {
    d.outline = 3;
    // Drawn before d.place is changed, so the wind keeps to the picture's own coordinates and does
    // not rock with the gate.
    for (int i = 0; i < 4; ++i) {  // the wind that has it
        const double y = 60 + i * 66, from = 300 + 50 * m.wave(1, i * 0.3);
        d.stroke(curve({{from, y}, {from + 60, y - 10}, {from + 120, y}}), {3}, smoke)
            .detail()
            .see_through(0.7);
    }
    // From here on coordinates are relative to the point (190, 170) and tilt with it, which is why
    // the shapes below use negative numbers. The wave swings the tilt around -8 degrees, so the
    // gate leans the same way for most of its rocking.
    d.place = d.place.at({190, 170}).turned(-8 + 7 * m.wave());
    d.part();
    d.polygon({{-150, 92}, {150, 92}, {118, 128}, {40, 142}, {-20, 124}, {-96, 140}}, bark, 8).depth(10);
    d.box(-156, 84, 156, 100, orange, 4).flat();
    d.part();
    d.line_to({118, 84}, {118, -56}, 6, ink);
    d.polygon({{100, -88}, {136, -88}, {130, -52}, {106, -52}}, lemon, 3);
    d.part();
    // Builds the outline from the two bottom corners, then over the top from left to right in 12
    // steps. For a width of 86, step 0 is (-86, -30), step 6 is the crown at (0, -116) and step 12
    // is (86, -30). Using the same centre for 86 and 62 leaves a wall 24 units thick at the sides
    // and at the crown.
    const auto arch = [](double wide) {
        std::vector<Point> edge{{wide, 86}, {-wide, 86}};
        for (int i = 0; i <= 12; ++i)
            edge.push_back(Point{0, -30} + Point{-std::cos(i * pi / 12), -std::sin(i * pi / 12)} * wide);
        return edge;
    };
    d.polygon(arch(86), red).depth(12);
    d.part();
    const Shape& opening = d.polygon(arch(62), night).flat();
    // The bars start at -96, a little above the opening's crown at -92, so that no gap shows
    // there. They stand at -40, -13, 14 and 41.
    for (double x = -40; x < 60; x += 27) d.line_to({x, -96}, {x, 86}, 4, steel).detail().on(opening);
    d.line_to({-62, 10}, {62, 10}, 4, steel).detail().on(opening);
    d.part();
    d.box(-70, -44, 70, 4, cream, 5).depth(4);
    paint_centred(d, "GATE", {0, -36}, 32, red);
}

// The extent of one ring in cells, with top measured downwards from the upper edge of the picture.
struct Ring {
    double from, to, top;
};
// Runs from the wide mouth on the right to the tip on the left. A ring ends where the one before
// it began and sits two cells lower; both painters count on five entries and alternate the colours
// by index.
constexpr Ring rings[] = {{51, 65, 1}, {37, 51, 3}, {23, 37, 5}, {9, 23, 7}, {0, 9, 9}};

void windsock(Drawing& d, const Moment&) {
    d.outline = 2;
    for (int i = 0; i < 5; ++i) {
        const auto& [from, to, top] = rings[i];
        const Color color = i % 2 ? cream : red;
        const Shape& ring = d.box(from * cell, top * cell, to * cell, (top + 3) * cell, color, 2).depth(8);
        d.box(from * cell, top * cell, to * cell, (top + 0.5) * cell, lit(color, 0.5)).detail().on(ring);
        d.part();
    }
    d.box(63.6 * cell, 0.6 * cell, 65 * cell, 4.2 * cell, slate, 4).depth(4);
}

// Reads the same rings as windsock(), so the two pictures line up when placed over each other. The
// lining begins one cell below a ring's top and reaches down to 13, the full height of the
// picture.
void inside_windsock(Drawing& d, const Moment&) {
    for (int i = 0; i < 5; ++i) {
        const auto& [from, to, top] = rings[i];
        d.box(from * cell, (top + 1) * cell, to * cell, 13 * cell, mix(i % 2 ? cream : red, night, 0.55))
            .detail();
        // Starting two cells in keeps the lower end of the first fold, at x - 2, on the ring's own
        // edge.
        for (double x = from + 2; x < to; x += 4)
            d.line_to(at(x, top + 2.6), at(x - 2, 12.6), 1.2, mix(i % 2 ? cream : red, night, 0.4)).detail();
    }
}

void weathercock(Drawing& d, const Moment&) {
    d.outline = 2;
    // The dark outline behind the bird carries its whole upper profile. The feathers and the body
    // repeat those points, so moving a step here without moving it there lets the dark colour show
    // or cuts into the gold.
    const Shape& whole =
        d.polygon({at(0, 15), at(10, 15), at(10, 11), at(20, 11), at(20, 7), at(30, 7), at(34, 11),
                   at(48, 11), at(56, 3), at(65, 3), at(65, 6), at(69, 6), at(69, 23), at(0, 23)},
                  thunder)
            .depth(5);
    billows(d, whole, 69, 23);
    for (int i = 0; i < 3; ++i) {  // its tail, a feather a step
        d.part();
        // Follows the steps of the outline: feather 0 starts at (0, 15), feather 1 at (10, 11) and
        // feather 2 at (20, 7).
        const double x = i * 10, y = 15 - i * 4;
        const Shape& feather =
            d.polygon({at(x, y), at(x + 10, y), at(38, 12 + i), at(36, 18), at(x + 6, y + 3.6), at(x, y + 3)},
                      i % 2 ? shaded(gilt, 0.2) : gilt, 3)
                .depth(7)
                .on(whole);
        d.line_to(at(x + 1, y + 1.5), at(36, 15), 1.6, shaded(gilt, 0.45)).detail().on(feather);
    }
    d.part();
    const Shape& body = d.polygon({at(30, 7), at(34, 11), at(48, 11), at(56, 3), at(65, 3), at(65, 9),
                                   at(62, 14), at(54, 19), at(40, 19.4), at(31, 15)},
                                  gilt, 5)
                            .depth(16)
                            .on(whole);
    d.blob({at(38, 12.6), at(50, 12.4), at(47, 16.6), at(40, 17.4), at(35, 15)}, shaded(gilt, 0.2))
        .flat()
        .on(body);
    for (int i = 0; i < 3; ++i)
        d.stroke(curve({at(38 + i, 13.6 + i), at(43, 14.6 + i), at(48 - i, 13.4 + i)}), {1.8}, lit(gilt, 0.5))
            .detail()
            .on(body);
    for (int i = 0; i < 4; ++i)
        d.circle(at(56.5 + i * 2.5, 3.4), 1.5 * cell, red).flat().on(whole);  // its comb
    d.polygon({at(64.4, 6), at(69, 6), at(69, 7), at(64.4, 9)}, orange, 1).depth(4);
    d.ellipse(at(63.6, 10.8), 13, 26, red).flat().on(whole);
    d.circle(at(61.4, 6.9), 1.2 * cell, cream).flat();
    d.circle(at(62, 7), 0.6 * cell, ink).detail();
    for (const double x : {44.0, 49.0}) d.line_to(at(x, 19), at(x, 22.4), 5, slate).flat();
    d.part();
    d.polygon({at(14, 21), at(60, 21), at(60, 20), at(66, 21.5), at(60, 23), at(60, 22), at(14, 22)}, steel)
        .depth(3);
}

void lightning(Drawing& d, const Moment& m) {
    d.outline = 2;
    const Shape& cloud = d.polygon({at(0, 10), at(6, 10), at(14, 2), at(26, 2), at(34, 10), at(41, 10),
                                    at(49, 18), at(63, 18), at(68, 23), at(68, 27), at(0, 27)},
                                   thunder)
                             .depth(8);
    billows(d, cloud, 68, 27);
    d.part();
    // Even frames are lemon and odd ones cream, so the bolt flickers without changing shape.
    const Color flash = m.frame % 2 ? cream : lemon;
    // Its upper edge from (26, 2) to (68, 23) is the cloud's own, point for point; the way back
    // runs lower and gives the bolt its thickness.
    const Shape& bolt =
        d.polygon({at(20, 2), at(26, 2), at(34, 10), at(41, 10), at(49, 18), at(63, 18), at(68, 23),
                   at(68, 26.4), at(60.6, 20.6), at(46.4, 20.6), at(38.4, 12.8), at(31, 12.8)},
                  flash)
            .depth(5);
    d.stroke({at(23, 2.6), at(32.6, 11.2), at(40, 11.2), at(48, 19.2), at(62, 19.2), at(67.6, 24.4)}, {4},
             cream)
        .detail()
        .on(bolt);
    // Whose idea this was
    for (const double x : {8.5, 16.5}) {
        d.circle(at(x, 11.4), 1.5 * cell, cream).flat();
        d.circle(at(x + 0.6, 11.8), 0.7 * cell, ink).detail();
        // The brows slope in opposite directions, both lower towards the middle, which makes the
        // face frown.
        d.line_to(at(x - 1.8, x < 10 ? 8.8 : 10.2), at(x + 1.8, x < 10 ? 10.2 : 8.8), 4, ink).detail();
    }
    d.ellipse(at(13, 16.6), 26, 18, ink).detail();
    for (int i = 0; i < 3; ++i)
        d.stroke(curve({at(16, 16 + i), at(20, 15.4 + i * 1.3), at(25 + i, 16.2 + i * 1.6)}), {3}, ice)
            .detail()
            .see_through(0.7);
}

// What he has to slide under, at the last bend
void scrap_of_cloud(Drawing& d, const Moment&) {
    const Shape& scrap = d.box(2, 2, 5 * cell - 2, 2 * cell - 2, smoke, 2).depth(5);
    for (const double x : {1.2, 2.8, 4.0}) d.circle(at(x, 1), 12, lit(smoke, 0.4)).detail().on(scrap);
}

const Table<Motif> pictures{
    {"gale_hat", hat, 640, 288},
    {"gale_bowler", bowler, 1088, 224},
    {"gale_compass", compass, 160, 96},
    {"gale_gate", gate, 448, 320},
    {"gale_sock", windsock, 1040, 208},
    {"gale_lining", inside_windsock, 1040, 208},
    {"gale_cock", weathercock, 1104, 368},
    {"gale_bolt", lightning, 1088, 432},
    {"gale_scrap", scrap_of_cloud, 80, 32},
};

}  // namespace

}  // namespace art

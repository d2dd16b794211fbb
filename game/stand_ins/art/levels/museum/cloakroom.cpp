/*
 * Builds the cloakroom pictures from polygons, strokes, circles and lettering, one function for
 * each picture. Outlines are given in room cells and go through an InRoom constant for each thing;
 * the near and far halves of one thing share that constant, so they line up with each other. A
 * function usually lays down a shape with piece(), keeps the reference and ties finer marks to it
 * with on(), so the shape has to come before its marks. Only cap, mincer, lenses and pocket_watch
 * read the Moment and change with time; the others take it unnamed to fit the table. The table at
 * the end ties each function to the name of its picture.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What was left in the museum's cloakroom, and is run over, under and through. Each thing has a far side,
// which lies behind the players, and a near one, which is the ground.
namespace art {

namespace {

using half::InRoom;

constexpr Color velvet = rgb(184, 50, 58), gold = rgb(250, 208, 80), rubber = rgb(244, 236, 214),
                leather = rgb(164, 96, 58), ivory = rgb(255, 244, 214);

// The common way to add a solid shape: every outline gets the same depth of 8 here. Callers keep
// the returned reference while they add further shapes and then pass it to on(), so it has to stay
// good while the drawing grows. The outline is taken by value because it is moved into the
// polygon.
const Shape& piece(Drawing& d, std::vector<Point> outline, Color color, double roundness = 2) {
    return d.polygon(std::move(outline), color, roundness).depth(8);
}

void stitches(Drawing& d, Point from, Point to, Color color) {
    // The cast cuts down, so a line shorter than 9 gives zero; the loop then never runs and
    // nothing is divided by zero.
    const int many = static_cast<int>(length(to - from) / 9);
    for (int i = 0; i < many; ++i)
        d.line_to(blend(from, to, (i + 0.2) / many), blend(from, to, (i + 0.7) / many), 1, color).detail();
}

// What its owner was given in return
void number(Drawing& d, Point middle, std::string_view digits) {
    // The tag opens a part of its own, so callers need not do so before they call this.
    d.part();
    d.circle(middle, 24, gold).depth(5);
    d.circle(middle - Point{0, 17}, 3, ink).detail();
    paint_text(d, digits, middle - Point{15, 7}, 19, ink);
}

// A lost shoe

constexpr InRoom shoe{42, 1};

void shoe_inside(Drawing& d, const Moment&) {
    const Shape& canvas = piece(
        d,
        {shoe(44, 16), shoe(48, 15.2), shoe(50, 18), shoe(53, 19.2), shoe(56, 18), shoe(58, 15), shoe(63, 15),
         shoe(72, 19), shoe(77, 18), shoe(90, 22), shoe(110, 26), shoe(110, 41), shoe(44, 41)},
        shaded(velvet, 0.42), 8);
    // The threads run from y 12 to y 42 while the canvas lies between 15 and 41, and the last
    // begins at x 114.2, past its edge at 110. They overshoot on purpose of covering it fully, and
    // on() ties them to the canvas.
    for (int i = 0; i < 28; ++i)
        d.line_to(shoe(44 + i * 2.6, 12), shoe(40 + i * 2.6, 42), 0.8, shaded(velvet, 0.5))
            .detail()
            .on(canvas);
    d.circle(shoe(54.5, 32), 50, shaded(rubber, 0.28)).detail();
    std::vector<Point> star;
    // Ten corners, 36 degrees apart, take turns between a radius of 41 and one of 17, which makes
    // a star with five points. The count has to stay even, or two corners of the same kind would
    // meet where the outline closes.
    for (int i = 0; i < 10; ++i)
        star.push_back(shoe(54.5, 32) + towards(180 + i * 36) * (i % 2 ? 17.0 : 41.0));
    d.polygon(star, shaded(sea, 0.3)).detail();
    // Side mirrors each loop and each loose end about x 87. The last point of the loose end also
    // adds side to its y, so the left one stops at 18.6 and the right one at 20.6, and the two
    // don't hang quite alike.
    for (const double side : {-1.0, 1.0}) {  // the bow, up to its knot
        d.part();
        d.stroke(curve({shoe(87, 15), shoe(87 + side * 4, 9.5), shoe(87 + side * 8.5, 10.5),
                        shoe(87 + side * 6, 15), shoe(87, 16)}),
                 {7, 8, 8, 8, 7}, rubber);
        d.stroke(curve({shoe(87, 17), shoe(87 + side * 2, 18.6), shoe(87 + side * 4.4, 19.6 + side)}),
                 {6, 6, 5}, rubber);
    }
}

void shoe_outside(Drawing& d, const Moment&) {
    d.part();
    piece(d, {shoe(43, 15), shoe(48, 15), shoe(48, 41), shoe(43, 41)}, velvet, 3);
    // A box is given by its edges and not by points, so each edge is taken from a converted point:
    // the x of one and the y of another. The zero in each call is only a filler for the coordinate
    // that is dropped.
    d.box(shoe(43.6, 0).x, shoe(0, 18).y, shoe(47.4, 0).x, shoe(0, 26).y, rubber, 4).flat();
    stitches(d, shoe(47.5, 15.6), shoe(47.5, 40), rubber);
    d.part();
    piece(d,
          {shoe(58, 14), shoe(60, 14), shoe(63, 16), shoe(63, 40), shoe(60, 40), shoe(60, 16), shoe(58, 16)},
          shaded(velvet, 0.2), 3);
    d.part();
    const Shape& upper =
        piece(d,
              {shoe(58, 14), shoe(64, 14), shoe(72, 18), shoe(74, 18), shoe(76, 17), shoe(77, 17),
               shoe(85, 21), shoe(90, 21), shoe(98, 25), shoe(105, 25), shoe(105, 30), shoe(97.4, 30),
               shoe(89, 26), shoe(84, 26), shoe(76.4, 22), shoe(71, 23), shoe(63, 19), shoe(58, 18.2)},
              velvet, 1);
    for (int i = 0; i < 10; ++i) {
        // The lace holes follow the slope of the upper: y grows by 0.31 for each cell of x. The
        // first is at (65.4, 14.9) and the last at (91.5, 23.0), so a change to the upper's
        // outline needs a new slope here as well.
        const double x = 65.4 + i * 2.9, y = 14.9 + (x - 65.4) * 0.31;
        d.line_to(shoe(x, y), shoe(x + 2.4, y + 3.4), 3.4, rubber).flat().on(upper);
        d.circle(shoe(x + 2.2, y + 3), 3.5, gold).flat();
    }
    d.part();  // its toe, and the mouth below it
    piece(d,
          {shoe(98, 25), shoe(100, 25), shoe(104, 23), shoe(108, 23), shoe(110, 24), shoe(111, 24),
           shoe(111, 40), shoe(104, 40), shoe(104, 31), shoe(100, 29.6)},
          rubber, 3);
    for (int i = 0; i < 6; ++i)
        d.line_to(shoe(104.4, 29 + i * 2.0), shoe(110.6, 29 + i * 2.0), 1.5, shaded(rubber, 0.25)).detail();
    d.part();
    piece(d, {shoe(86, 0), shoe(88, 0), shoe(88, 20), shoe(86, 20)}, rubber, 4);
    for (int i = 0; i < 13; ++i)
        d.line_to(shoe(86.1, 2 + i * 1.4), shoe(87.9, 1.4 + i * 1.4), 1, shaded(rubber, 0.3)).detail();
    d.part();
    piece(d, {shoe(42, 41), shoe(114, 41), shoe(115, 42.4), shoe(113, 44), shoe(43, 44)}, rubber, 3);
    d.box(shoe(42.6, 0).x, shoe(0, 42.2).y, shoe(114, 0).x, shoe(0, 42.8).y, velvet).detail();
    d.part();  // what has been in there all day
    d.blob({shoe(87, 41), shoe(87, 37.3), shoe(88.6, 37), shoe(90.8, 37.1), shoe(91, 41)}, smoke).depth(8);
    number(d, shoe(45.5, 33), "47");
}

// A glove that points back

constexpr InRoom glove{28, 1};
constexpr Color wool = rgb(238, 148, 62);

// Covers a rectangle with small V-shaped stitches, in rows one cell apart and columns 1.5 cells
// apart. The bounds are cells of the glove and not points, and the right and bottom ones are left
// out. The rectangle may be larger than the shape, as the stitches are tied to it with on(). The
// number of strokes grows with the area: the hand alone, 24 by 28 cells, takes 16 times 28, or
// 448.
void knitted(Drawing& d, const Shape& on, double from, double to, double top, double bottom) {
    for (double y = top; y < bottom; y += 1)
        for (double x = from; x < to; x += 1.5) {
            const Point stitch = glove(x, y);
            d.stroke({stitch, stitch + Point{6, 6}, stitch + Point{12, 0}}, {1.2, 1.2, 1.2},
                     shaded(wool, 0.2))
                .detail()
                .on(on);
        }
}

void pointing_glove(Drawing& d, const Moment&) {
    d.part();  // the fingers that don't point
    // From the lowest finger to the highest. Each is 4.4 cells high and they are 3.4 apart, so
    // neighbours overlap by one cell and no gap shows between them. The tips reach further left
    // the higher they are: x is about 52.3, 49.9 and 47.6.
    for (const double y : {42.6, 39.2, 35.8}) {
        d.part();
        const Shape& finger = d.box(glove(47 + (y - 35) * 0.7, 0).x, glove(0, y - 2).y, glove(72, 0).x,
                                    glove(0, y + 2.4).y, shaded(wool, 0.14), 26)
                                  .depth(8);
        knitted(d, finger, 46, 72, y - 2, y + 2);
    }
    d.part();
    const Shape& hand = piece(d,
                              {glove(82, 46), glove(82, 37), glove(86, 36), glove(86, 18), glove(90, 18),
                               glove(100, 23), glove(106, 23), glove(106, 46)},
                              wool, 1);
    knitted(d, hand, 82, 106, 18, 46);
    d.part();
    const Shape& thumb = piece(d,
                               {glove(66, 34), glove(66, 15), glove(71, 15), glove(71, 36), glove(75, 37),
                                glove(75, 46), glove(64, 46)},
                               wool, 3);
    knitted(d, thumb, 63, 76, 15, 46);
    d.part();
    const Shape& finger = piece(
        d, {glove(29, 35.4), glove(32, 34), glove(32, 28), glove(66, 28), glove(68, 34), glove(32, 34.4)},
        wool, 3);
    knitted(d, finger, 29, 68, 28, 35);
    d.part();  // its cuff
    piece(d, {glove(106, 23), glove(110, 21), glove(114, 21), glove(120, 24), glove(120, 46), glove(106, 46)},
          velvet, 1);
    for (int i = 0; i < 6; ++i)
        d.line_to(glove(107.6 + i * 2.1, 24), glove(107.6 + i * 2.1, 46), 2.5, shaded(velvet, 0.25)).detail();
    d.part();  // a sleeve, and what it is buttoned with
    piece(d, {glove(120, 24), glove(150, 24), glove(150, 46), glove(120, 46)}, slate, 1);
    for (int i = 0; i < 9; ++i)
        d.line_to(glove(121 + i * 4, 25), glove(117 + i * 4, 46), 1, shaded(slate, 0.25)).detail();
    d.part();
    piece(d, {glove(128, 1), glove(134, 1), glove(134, 23), glove(128, 23)}, leather, 8);
    for (const double y : {9.0, 14.0}) d.circle(glove(131, y), 9, shaded(leather, 0.5)).detail();
    d.line_to(glove(131, 9), glove(131, 14), 4, rubber).detail();
    number(d, glove(95, 32), "48");
    // Loose threads in the gap between the thumb, which ends at x 75, and the hand, which starts
    // at x 82. The i % 2 moves the middle of every second thread one cell to the left, so that
    // they don't look combed.
    for (int i = 0; i < 8; ++i)  // torn
        d.stroke({glove(75, 37 + i), glove(76.4 - i % 2, 37.4 + i), glove(76.8, 38.4 + i)}, {2, 1.5, 1}, wool)
            .detail();
}

// A button that nobody may press

constexpr InRoom console{8, 22};

void inside_the_button(Drawing& d, const Moment&) {
    const Shape& dark = piece(d,
                              {console(36, 24), console(50, 24), console(50, 33), console(84, 33),
                               console(84, 38), console(36, 38)},
                              night, 1);
    // The spring takes two passes: steel rings first, then slightly smaller dark ones 0.3 of a
    // cell higher. What is left of each steel ring is mainly its lower edge, which reads as one
    // turn of a coil. Both loops need the same count and the same step of 1.6.
    for (int i = 0; i < 7; ++i) d.ellipse(console(43, 26.6 + i * 1.6), 62, 9, steel).detail().on(dark);
    for (int i = 0; i < 7; ++i) d.ellipse(console(43, 26.3 + i * 1.6), 58, 7, night).detail().on(dark);
    // Three wires with one shared curve, each 0.8 of a cell below the one before. As only y
    // differs between them, they keep their distance and never cross. The first pair is spelled
    // out because the type of the others is taken from it.
    for (const auto& [y, color] : {std::pair{33.8, velvet}, {34.6, gold}, {35.4, sea}})
        d.stroke(curve({console(50, y), console(58, y + 1), console(66, y - 0.4), console(76, y + 0.8),
                        console(84, y)}),
                 {2}, color)
            .detail()
            .on(dark);
}

void button(Drawing& d, const Moment&) {
    d.part();
    piece(d,
          {console(10, 32), console(34, 32), console(34, 34), console(36, 38), console(84, 38),
           console(84, 44), console(10, 44)},
          steel, 3);
    for (const double x : {11.6, 32.0}) d.circle(console(x, 33.6), 8, slate).flat();
    paint_text(d, "PLEASE DON'T", console(13, 35), 30, ink);
    // Slanted warning stripes: each is 1.3 cells wide, its foot is 1.3 further left than its top,
    // and the step is 2.6, so as much steel shows as paint. Even ones are gold and odd ones ink.
    // The last ends at x 82.5, just inside the panel's edge at 84.
    for (int i = 0; i < 18; ++i)
        d.polygon({console(37 + i * 2.6, 41), console(38.3 + i * 2.6, 41), console(37 + i * 2.6, 43),
                   console(35.7 + i * 2.6, 43)},
                  i % 2 ? ink : gold)
            .detail();
    d.part();
    piece(d, {console(49, 32), console(62, 32), console(62, 33), console(49, 33)}, steel, 1);
    d.part();
    piece(d,
          {console(34, 34), console(34, 25), console(36, 23), console(37, 23), console(37, 36),
           console(39, 38), console(36, 38)},
          velvet, 3);
    piece(d, {console(49, 33), console(49, 23), console(50, 23), console(52, 25), console(52, 33)}, velvet,
          3);
    d.line_to(console(34.9, 25.4), console(34.9, 31), 4, lit(velvet, 0.5)).detail();
}

// Its cap is blocks of two cells, and each has a letter.
void cap(Drawing& d, const Moment& m) {
    // One letter is shown for each frame, so there should be six frames, 0 to 5. Frame 6 would
    // give an empty text, and anything above it makes substr throw.
    constexpr std::string_view letters = "DON'T!";
    // This picture is drawn in its own points from the corner and not through an InRoom, and it
    // fills the 64 by 64 that the table gives for it. The two sizes have to be changed together.
    d.box(0, 0, 64, 64, velvet, 2).depth(10);
    paint_text(d, letters.substr(m.frame, 1), {16, 12}, 46, ivory);
}

// A machine that must not be fed

constexpr InRoom machine{28, 0};

void mincer(Drawing& d, const Moment& m) {
    d.part();
    const Shape& body =
        piece(d,
              {machine(32, 30), machine(32, 16), machine(35, 16), machine(41, 22), machine(49, 22),
               machine(49, 3), machine(69, 3), machine(69, 28), machine(71, 28), machine(71, 32),
               machine(69, 32), machine(69, 38), machine(28, 38)},
              slate, 2);
    d.line_to(machine(32.6, 16.6), machine(32.6, 28), 4, lit(slate, 0.4)).detail().on(body);
    // Three rows of rivets. The upper two start at x 50.6, as the body is only 49 to 69 wide up
    // there; the lowest starts at 31, where the base reaches out to the left.
    for (const double y : {5.0, 19.5, 36.5})
        for (int i = 0; i < 7; ++i)
            d.circle(machine((y > 30 ? 31 : 50.6) + i * 2.8, y), 4, shaded(slate, 0.4)).detail().on(body);
    d.part();
    piece(d,
          {machine(49, 0), machine(89, 0), machine(89, 12), machine(69, 12), machine(69, 3), machine(49, 3)},
          shaded(slate, 0.25), 1);
    d.part();  // it watches who comes, and it is hungry
    paint_eyes(d, machine(59, 9.4) - Point{0, 6}, 92, 74, {-0.25, 0.2 * m.wave()});
    d.part();
    footing(d, {machine(52, 14), machine(66, 14), machine(64, 18), machine(54, 18)}, night, 6).flat();
    for (int i = 0; i < 6; ++i)
        d.polygon({machine(52.8 + i * 2.1, 14), machine(54.7 + i * 2.1, 14), machine(53.7 + i * 2.1, 15.8)},
                  ivory)
            .flat();
    d.part();  // what it has been fed goes through here
    // The lumps below follow this same path by their own sums, so a corner moved here has to be
    // moved there too.
    const std::vector<Point> gut{machine(47, 21), machine(59, 21), machine(59, 31), machine(71, 31)};
    d.stroke(gut, {19, 19, 19, 19}, ice).flat();
    for (int i = 0; i < 6; ++i) {
        // The path is 12 cells across, 10 down and 12 across again, 34 in all, and the six lumps
        // are spread evenly over it, about 5.67 cells apart. While beat goes from 0 to 1, each
        // lump moves to where the next one began, so the round can start again without a jump.
        const double way = (i + m.beat) * 34 / 6;  // in cells
        // Each leg adds way to the number that makes it begin where the last one ended: at 12 the
        // lump is at (59, 21), and at 22 at (59, 31). At 34 it would be at (71, 31), the end of
        // the gut.
        const Point lump = way < 12   ? machine(47 + way, 21)
                           : way < 22 ? machine(59, 9 + way)
                                      : machine(37 + way, 31);
        d.circle(lump, 12, rose).detail();
    }
    d.part();  // its crank
    // The crank makes one whole turn over all frames, so the step after the last frame would be
    // the first one again. The 360.0 keeps the division from cutting the angle down to whole
    // degrees.
    const Point axle = machine(40, 30), hand = axle + towards(360.0 * m.frame / m.frames) * 52;
    d.circle(axle, 64, shaded(slate, 0.35)).flat();
    d.line_to(axle, hand, 8, steel).depth(4);
    d.circle(axle, 13, steel).depth(4);
    d.circle(hand, 15, velvet).depth(5);
    d.part();
    piece(d, {machine(86, 12), machine(89, 12), machine(89, 31), machine(86, 29)}, steel, 1);
    d.part();
    piece(d,
          {machine(73, 38), machine(81, 38), machine(80, 40), machine(80, 45), machine(74, 45),
           machine(74, 40)},
          steel, 2);
    number(d, machine(64, 35), "3");
}

// A suitcase that nobody has ever unpacked

constexpr InRoom suitcase{16, 1};

void lining(Drawing& d, const Moment&) {
    constexpr Color silk = rgb(118, 92, 128);
    const Shape& inside =
        piece(d, {suitcase(22, 4), suitcase(93, 4), suitcase(93, 43), suitcase(22, 43)}, silk, 2);
    for (int i = 0; i < 36; ++i)
        d.line_to(suitcase(23 + i * 2, 4), suitcase(23 + i * 2, 43), 5, shaded(silk, 0.14))
            .detail()
            .on(inside);
    for (int i = 0; i < 3; ++i) {  // pockets
        d.part();
        // The pockets start at x 30, 51 and 72 and are 14 wide, which leaves 7 cells of lining
        // between them.
        const double x = 30 + i * 21;
        piece(d, {suitcase(x, 33.6), suitcase(x + 14, 33.6), suitcase(x + 14, 42), suitcase(x, 42)},
              shaded(silk, 0.28), 4);
        stitches(d, suitcase(x + 0.6, 34.8), suitcase(x + 13.4, 34.8), lit(silk, 0.3));
    }
}

// Draws a pile of folded things as stripes of two colours. The corners give the outline, in
// points; the four bounds give the area for the stripes, in cells, and have to be matched to the
// outline by hand. Callers let left and right reach a cell past the outline, and on() ties the
// stripes to the pile.
void layers(Drawing& d, const std::vector<Point>& corners, double left, double right, double top,
            double bottom, Color first, Color second) {
    d.part();
    const Shape& pile = piece(d, corners, first, 4);
    // Stripes are one cell high, and the first colour is left to show above each of them. From 16
    // to 19 there is one stripe, at 17 to 18; from 26 to 31 there are two, at 27 and at 29.
    for (double y = top + 1; y < bottom; y += 2)
        d.box(suitcase(left, 0).x, suitcase(0, y).y, suitcase(right, 0).x, suitcase(0, y + 1).y, second)
            .detail()
            .on(pile);
}

void luggage(Drawing& d, const Moment&) {
    layers(d, {suitcase(34, 16), suitcase(92, 16), suitcase(92, 19), suitcase(34, 19)}, 33, 93, 16, 19, ivory,
           sky);
    layers(d, {suitcase(24, 26), suitcase(26, 28), suitcase(82, 28), suitcase(82, 31), suitcase(24, 31)}, 23,
           83, 26, 31, mint, ivory);
    d.part();  // socks, rolled up
    const Shape& socks =
        piece(d, {suitcase(56, 16), suitcase(60, 12), suitcase(64, 12), suitcase(64, 16)}, velvet, 3);
    for (const double x : {59.0, 61.4, 63.8})
        d.line_to(suitcase(x, 11), suitcase(x - 1.6, 17), 5, gold).detail().on(socks);
    d.part();  // a belt
    piece(d, {suitcase(50.6, 19), suitcase(54.4, 19), suitcase(54.4, 23), suitcase(50.6, 23)},
          shaded(leather, 0.3), 1);
    d.part();
    piece(d, {suitcase(50, 22), suitcase(55, 22), suitcase(55, 27), suitcase(50, 27)}, gold, 4);
    d.box(suitcase(51.2, 0).x, suitcase(0, 23.2).y, suitcase(53.8, 0).x, suitcase(0, 25.8).y, night, 2)
        .flat();
    d.part();
    // The leather comes in two pieces, which leave the case open on the left between y 31 and 36
    // and on the right between 10 and 16. The contents are drawn before it, so its rim goes on
    // after their ends.
    piece(d,
          {suitcase(18, 2), suitcase(96, 2), suitcase(96, 10), suitcase(92, 10), suitcase(92, 5),
           suitcase(24, 5), suitcase(24, 31), suitcase(18, 31)},
          leather, 3);
    d.part();
    piece(d,
          {suitcase(18, 36), suitcase(24, 36), suitcase(24, 40), suitcase(26, 42), suitcase(90, 42),
           suitcase(92, 40), suitcase(92, 16), suitcase(96, 16), suitcase(96, 46), suitcase(18, 46)},
          leather, 3);
    for (const double x : {34.0, 76.0})
        for (const double y : {2.0, 42.0}) {
            d.part();
            d.box(suitcase(x, 0).x, suitcase(0, y + 0.2).y, suitcase(x + 4, 0).x, suitcase(0, y + 2.8).y,
                  gold, 4)
                .depth(5);
        }
    stitches(d, suitcase(19, 45), suitcase(95, 45), lit(leather, 0.4));
    stitches(d, suitcase(18.9, 6), suitcase(18.9, 30), lit(leather, 0.4));
    number(d, suitcase(57, 44), "49");
}

// Glasses that somebody is looking for

constexpr InRoom glasses{46, 1};

void lenses(Drawing& d, const Moment& m) {
    // Each pair holds the middle of a lens and its half width in cells, as the two are not the
    // same size. The glass is 1.1 cells smaller than the velvet below it on every side, and that
    // ring is the rim.
    for (const auto& [x, wide] : {std::pair{62.6, 11.8}, {93.6, 13.8}}) {
        d.part();
        const Point middle = glasses(x, 15.4);
        d.ellipse(middle, wide * half::cell, 12.4 * half::cell, velvet).flat();
        const Shape& glass =
            d.ellipse(middle, (wide - 1.1) * half::cell, 11.3 * half::cell, rgb(206, 232, 236)).flat();
        d.ellipse(middle + Point{0, 16}, 130, 92, ivory).flat().on(glass);
        // The eye looks from side to side: as wave goes from -1 to 1, the iris moves from 52 to 16
        // points left of the middle. The pupil and the glint are placed from the iris and so move
        // with it.
        const Point iris = middle + Point{-34 + 18 * m.wave(), 22};
        d.circle(iris, 58, teal).detail().on(glass);
        d.circle(iris, 30, ink).detail().on(glass);
        d.circle(iris + Point{-16, -18}, 11, ivory).detail().on(glass);
        d.line_to(middle + Point{-60, -150}, middle + Point{-130, 10}, 8, ivory)
            .detail()
            .see_through(0.6)
            .on(glass);
    }
}

void frame(Drawing& d, const Moment&) {
    d.part();  // their case
    // The top edge of the case follows the top of the frame one cell lower, as in (56, 24) here
    // and (56, 23) there. If one of them is reshaped, the other has to follow.
    const Shape& box = piece(
        d,
        {glasses(48, 15), glasses(51, 15), glasses(51, 19), glasses(56, 24), glasses(64, 28), glasses(94, 28),
         glasses(102, 24), glasses(108, 18), glasses(118, 18), glasses(118, 40), glasses(48, 40)},
        sea, 4);
    // The lines lean 10 cells to the left on their way down, so they have to start and end well
    // outside the case to reach all its corners: the last one runs from x 141.6 to 131.6, while
    // the case ends at 118.
    for (int i = 0; i < 40; ++i)
        d.line_to(glasses(48 + i * 2.4, 14), glasses(38 + i * 2.4, 41), 1, shaded(sea, 0.2)).detail().on(box);
    d.part();
    piece(d, {glasses(48, 14),     glasses(51, 14),     glasses(51, 18),    glasses(56, 23),
              glasses(64, 27),     glasses(74, 27),     glasses(74, 20),    glasses(80, 20),
              glasses(80, 27),     glasses(94, 27),     glasses(102, 23),   glasses(108, 17),
              glasses(118, 17),    glasses(118, 19.4),  glasses(109, 19.4), glasses(103, 25.4),
              glasses(94.6, 29.6), glasses(63.4, 29.6), glasses(54.6, 25),  glasses(48, 18.6)},
          velvet, 1);
    d.line_to(glasses(74.8, 21), glasses(74.8, 26), 3, lit(velvet, 0.5)).detail();
    number(d, glasses(83, 34), "50");
}

// A fur that still has an appetite

constexpr InRoom fox{30, 6};
constexpr Color fur = rgb(232, 118, 48), throat = rgb(150, 52, 66);

// Strews short hairs over a rectangle given in cells of the fox, all of them combed to the left
// and slightly down. There is one for every two square cells, so the body, 82 by 18, gets 738.
// Marks that should lie over the fur, such as the ivory patches, are added after this call.
void tufts(Drawing& d, const Shape& on, double from, double to, double top, double bottom) {
    const int many = static_cast<int>((to - from) * (bottom - top) * 0.5);
    for (int i = 0; i < many; ++i) {
        // The two calls differ in their second argument so that x and y are scattered apart from
        // each other. With the same one, the roots would all fall on a single diagonal of the
        // rectangle.
        const Point root = fox(from + (to - from) * scatter(i, 2), top + (bottom - top) * scatter(i, 3));
        d.stroke({root, root + Point{-7, 5}, root + Point{-16, 6}}, {2.4, 2, 0.6}, shaded(fur, 0.2))
            .detail()
            .on(on);
    }
}

void swallowed(Drawing& d, const Moment&) {
    const Shape& gullet = piece(d,
                                {fox(64, 23), fox(71, 21), fox(79, 23), fox(79, 19), fox(98, 18),
                                 fox(112, 20), fox(121, 17), fox(118, 24), fox(120, 31), fox(64, 34)},
                                throat, 10);
    // The ribs run from y 17 to 33 and each bulges 1.4 cells to the right halfway down. They
    // ignore the uneven outline of the gullet and rely on on() to be tied to it.
    for (int i = 0; i < 15; ++i)
        d.stroke(curve({fox(66 + i * 3.4, 17), fox(67.4 + i * 3.4, 25), fox(66 + i * 3.4, 33)}), {5, 6, 5},
                 shaded(throat, 0.22))
            .detail()
            .on(gullet);
}

void fox_fur(Drawing& d, const Moment&) {
    d.part();
    const Shape& body = piece(d,
                              {fox(32, 38), fox(40, 34), fox(47, 27), fox(52, 27), fox(57, 22), fox(65, 22),
                               fox(65, 33), fox(78, 33), fox(78, 30), fox(122, 30), fox(125, 31),
                               fox(124, 34), fox(112, 36), fox(84, 38), fox(70, 41), fox(44, 41)},
                              fur, 1);
    tufts(d, body, 40, 122, 23, 41);
    d.polygon({fox(30, 40), fox(30, 34), fox(40.4, 33), fox(43, 32), fox(42, 35), fox(45, 35), fox(43, 38),
               fox(46, 39), fox(44, 42)},
              ivory)
        .detail()
        .on(body);
    d.polygon({fox(78, 29), fox(123, 29), fox(123, 31.4), fox(78, 31.4)}, rose).detail().on(body);
    d.part();
    const Shape& head = piece(d,
                              {fox(79, 16), fox(83, 16), fox(83, 18), fox(87, 18), fox(93, 12), fox(98, 12),
                               fox(98, 17), fox(106, 17), fox(114, 13), fox(124, 13), fox(124, 18),
                               fox(115, 18.6), fox(107, 22.4), fox(95, 23), fox(90, 24), fox(79, 24)},
                              fur, 1);
    tufts(d, head, 79, 122, 12, 24);
    d.polygon({fox(100, 23), fox(107, 20.4), fox(115, 16.6), fox(124, 16.4), fox(124, 19), fox(107, 24)},
              ivory)
        .detail()
        .on(head);
    d.part();  // ears
    footing(d, {fox(87, 18), fox(92, 8), fox(98, 17)}, fur, 5).depth(8);
    d.polygon({fox(90, 16), fox(92.3, 10.6), fox(95.4, 16)}, shaded(fur, 0.6), 3).detail();
    d.part();
    d.circle(fox(103, 18.6), 17, lemon).flat();
    d.ellipse(fox(103.4, 18.6), 4, 14, ink).detail();
    d.ellipse(fox(123, 13.6), 20, 15, ink).flat();
    // The upper teeth climb towards the nose along with the jaw: 0.72 of a cell up for every 2.5
    // to the right, from (108.5, 21.6) to (121, 18).
    for (int i = 0; i < 6; ++i) {
        const Point root = fox(108.5 + i * 2.5, 21.6 - i * 0.72);
        footing(d, {root, root + Point{24, -8}, root + Point{14, 26}}, ivory, 1).flat();
    }
    d.part();
    footing(d, {fox(119, 30.2), fox(119, 26), fox(121, 26), fox(121, 30.2)}, ivory, 4).depth(5);
    d.part();
    piece(d, {fox(90, 19), fox(95, 19), fox(95, 29), fox(90, 29)}, rose, 9);
    number(d, fox(74, 37), "51");
}

// A cap to play over

constexpr InRoom head{26, 25};

void baseball_cap(Drawing& d, const Moment&) {
    d.part();
    const Shape& crown = piece(d,
                               {head(27, 31), head(31, 27), head(33, 26), head(40, 26), head(42, 27),
                                head(44, 29), head(47, 30.5), head(46, 34), head(27, 34)},
                               sea, 3);
    // The seams all start at the top of the crown, at x 36.5. The middle point is pushed outwards
    // by 0.3 of the seam's spread, so the outer ones bulge: for x 30 it is 31.3 and not the
    // halfway 33.25. For x 36.5 the push is zero and the seam is straight.
    for (const double x : {30.0, 36.5, 43.0})
        d.stroke(curve({head(36.5, 26), head((36.5 + x) / 2 + (x - 36.5) * 0.3, 28), head(x, 34)}),
                 {1.5, 1.5, 1.5}, shaded(sea, 0.3))
            .detail()
            .on(crown);
    d.circle(head(36.5, 30.4), 34, ivory).flat();
    for (const double side : {-1.0, 1.0})
        d.stroke(curve({head(36.5 + side * 1.7, 28.9), head(36.5 + side * 0.9, 30.4),
                        head(36.5 + side * 1.7, 31.9)}),
                 {2, 2, 2}, velvet)
            .detail();
    d.part();
    piece(d,
          {head(44, 29), head(50, 32), head(58, 32), head(59, 32.8), head(57, 33.8), head(49, 33.8),
           head(43, 31)},
          velvet, 3);
}

// A watch that has all the time in the world: both hands go backwards

constexpr InRoom watch{13, 18};

void pocket_watch(Drawing& d, const Moment& m) {
    const Shape& lid = piece(d,
                             {watch(14, 27), watch(16, 26), watch(21, 21), watch(25, 19), watch(33, 19),
                              watch(37, 21), watch(42, 26), watch(44, 27), watch(44, 35), watch(14, 35)},
                             gold, 2);
    const Point axle = watch(29, 32);
    d.ellipse(axle, 12.4 * half::cell, 11.4 * half::cell, ivory).flat().on(lid);
    for (int hour = 0; hour < 12; ++hour) {
        const Point way = towards(hour * 30);
        // The marks use different lengths for x and y because the dial is wider than it is high.
        // Those at 0, 3, 6 and 9 are twice as thick as the rest.
        d.line_to(axle + Point{way.x * 168, way.y * 154}, axle + Point{way.x * 186, way.y * 170},
                  hour % 3 ? 3 : 6, ink)
            .detail()
            .on(lid);
    }
    // The long hand makes a whole turn in one beat, while the short one below moves 30 degrees,
    // the distance between two marks, as on a real watch.
    d.line_to(axle, axle + towards(180 + 360 * m.beat) * 140, 5, ink).detail().on(lid);
    d.line_to(axle, axle + towards(150 + 30 * m.beat) * 92, 8, velvet).detail().on(lid);
    d.circle(axle, 11, velvet).detail().on(lid);
}

// The functions above have no names outside this file, so a new one can be used only once it has a
// line here. The far half of a thing has the name of the near one with _far at its end; the glove,
// cap, mincer, ballcap and watch have no far half. Only the cap states a size.
const Table<Motif> pictures{
    {"museum_shoe", shoe_outside},
    {"museum_shoe_far", shoe_inside},
    {"museum_glove", pointing_glove},
    {"museum_pushbutton", button},
    {"museum_pushbutton_far", inside_the_button},
    {"museum_cap", cap, 64, 64},
    {"museum_mincer", mincer},
    {"museum_luggage", luggage},
    {"museum_luggage_far", lining},
    {"museum_glasses", frame},
    {"museum_glasses_far", lenses},
    {"museum_ballcap", baseball_cap},
    {"museum_watch", pocket_watch},
    {"museum_fox", fox_fur},
    {"museum_fox_far", swallowed},
};

}  // namespace

}  // namespace art

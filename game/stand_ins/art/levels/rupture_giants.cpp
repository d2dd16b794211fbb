/*
 * Draws the farm's giant animals, and some things around them, each as a picture of its own.
 * Outlines are given in cells through at(), and the sizes in the closing table follow from them at
 * 32 units to a cell. Parts are laid down from back to front, so the order of the calls decides
 * what covers what. The animals that show an eye draw it open through eye(); sleep is a separate
 * picture, asleep, whose lid takes its colour from the animal named in the moment. Two drawings
 * also change with the moment's words: the egg and the elephant.
 */
#include "game/stand_ins/art/ground.h"

// The larger animals of the torn farms. They sleep while one runs in over them, and are awake on the way
// home.
namespace art {

namespace {

// Several of these are shared. A new shorn changes the sow, her piglets and her eyelid along with
// the sheep, and hide is also the eyelid of whoever asleep does not know by name. Here scales and
// sacking serve eyelids only.
constexpr Color feathers = rgb(244, 226, 200), beak = rgb(244, 176, 66), comb = rgb(222, 72, 74),
                shell = rgb(250, 236, 212), chick = rgb(250, 208, 84), wool = rgb(240, 232, 224),
                shorn = rgb(240, 172, 166), muzzle = rgb(128, 106, 132), straw = rgb(226, 182, 92),
                scales = rgb(112, 168, 74), hide = rgb(140, 146, 178), cloth = rgb(206, 70, 92),
                gold = rgb(248, 200, 84), cow_white = mix(cream, mix(cream, orchid, 0.3), 0.12),
                patch = rgb(78, 62, 84), mud = rgb(138, 92, 82), worm_pink = rgb(232, 142, 146),
                spine = rgb(128, 92, 78), melted = rgb(250, 206, 98), crust = rgb(206, 138, 74),
                pepperoni = rgb(208, 86, 66), snout_tan = rgb(232, 192, 146), sacking = rgb(226, 190, 138);

void eye(Drawing& d, Point place, double size, const Moment& m) {
    d.part();
    d.circle(place, size, cream);
    // The pupil's size and its lift grow with the eye, but its sideways sway is 5 whatever the
    // size. In the sow's eye of 16 that is nearly a third, in the doorman's of 54 less than a
    // tenth, so big eyes seem steadier.
    d.circle(place + Point{5 * m.wave(), -size * 0.3}, size * 0.45, ink).detail();  // up, at who is on it
}

void hen(Drawing& d, const Moment& m) {
    // The comb comes before the body, whose back then covers the lower part of it.
    for (const auto& [x, y, size] : {std::array{6.4, 2.7, 30.0}, {7.8, 2.1, 40.0}, {9.4, 2.6, 32.0}})
        d.circle(at(x, y), size, comb).depth(6);
    d.part();
    const Shape& body = d.polygon({at(0.6, 9), at(6, 3), at(10, 3), at(14, 7), at(22, 7), at(25, 4),
                                   at(28, 4), at(28, 8), at(30, 9), at(30, 10), at(0.6, 10)},
                                  feathers, 4)
                            .depth(24);
    // Odd rows start 0.9 further on, half the step of 1.8, so that the feathers overlap like roof
    // tiles.
    for (int row = 0; row < 3; ++row)
        for (double x = 12.2 + row % 2 * 0.9; x < 27; x += 1.8)
            d.stroke(
                 curve({at(x, 7.7 + row * 0.7), at(x + 0.6, 8.1 + row * 0.7), at(x + 1.2, 7.7 + row * 0.7)}),
                 {3}, shaded(feathers, 0.3))
                .detail()
                .on(body);
    for (const double x : {25.4, 26.4, 27.4})
        d.line_to(at(x, 4.5), at(x - 0.8, 7), 4, shaded(feathers, 0.3)).detail().on(body);
    d.part();
    d.polygon({at(0, 9), at(3, 6), at(5.2, 7.6), at(3.6, 9)}, beak, 3).depth(12);
    d.line_to(at(0.6, 8.9), at(4.6, 7.9), 4, shaded(beak, 0.4)).detail();
    d.part();
    d.ellipse(at(5.4, 8.9), 26, 32, comb).depth(6);
    d.part();
    d.blob({at(14.5, 8.2), at(18, 7.6), at(23, 8), at(22, 9.2), at(17, 9.6)}, shaded(feathers, 0.1)).depth(8);
    d.part();
    // The outline starts and ends on the bottom row, 10, and the loop fills in the ragged top from
    // left to right. Points must stay in that order or the nest crosses itself.
    std::vector<Point> nest{at(0.4, 10)};
    for (double x = 3.6; x < 29.6; x += 0.8) {
        // A straw's tip, then a dip halfway to the next one. The seed comes from x alone, so the
        // nest keeps its shape from one moment to the next; times 5, a step of 0.8 moves it by
        // about 4, and neighbours get different seeds.
        nest.push_back(at(x, 9.3 - 0.5 * scatter(int(x * 5), 4)));
        nest.push_back(at(x + 0.4, 9.2));
    }
    nest.push_back(at(30, 10));
    d.polygon(nest, straw, 1).depth(6);
    eye(d, at(6.9, 5.2), 25, m);
}

// Whole, and hatched
void egg(Drawing& d, const Moment& m) {
    const Shape& round =
        d.polygon({at(0, 3), at(3, 0), at(5, 0), at(8, 3), at(7.6, 4), at(0.4, 4)}, shell, 4).depth(22);
    for (const auto& [x, y, size] :
         {std::array{2.2, 2.4, 10.0}, {3.6, 0.9, 8.0}, {6.0, 2.2, 12.0}, {5.0, 3.2, 8.0}})
        d.circle(at(x, y), size, shaded(shell, 0.18)).flat().on(round);
    // The shell and its spots are the same either way. The hole and the chick are only laid on
    // top, so the whole egg can stop here.
    if (m.says("whole")) return;
    d.part();
    d.polygon({at(1.5, 2), at(2.3, 1.4), at(3, 2), at(3.8, 1.3), at(4.6, 2), at(5.4, 1.4), at(6.4, 2),
               at(6, 3.1), at(5.2, 2.8), at(4.4, 3.3), at(3.4, 2.8), at(2.6, 3.2)},
              cocoa, 2);
    d.part();
    d.ellipse(at(4, 2.3 + 0.1 * m.wave()), 46, 25, chick).depth(8);
    for (const double x : {3.3, 4.7}) d.circle(at(x, 2.15 + 0.1 * m.wave()), 6, ink).detail();
    d.polygon({at(3.75, 2.3), at(4.25, 2.3), at(4, 2.75)}, beak, 1).detail();
}

// Somebody was called away in the middle of it.
void sheep(Drawing& d, const Moment& m) {
    const Shape& body = d.polygon({at(5, 7.6), at(6, 1), at(7, 0), at(11, 0), at(13, 2), at(20, 2), at(22, 0),
                                   at(26, 0), at(26, 6), at(28, 7), at(28, 7.6)},
                                  shorn, 3)
                            .depth(22);
    // These marks keep to the bare strip between the two fleeces, from 13 to about 20.
    for (double x = 13.5; x < 20; x += 1.6)
        d.line_to(at(x, 2.8), at(x + 0.3, 6.8), 3, shaded(shorn, 0.16)).detail().on(body);
    d.part();
    const Shape& fleece = d.polygon({at(20.2, 2), at(22, 0), at(26, 0), at(26, 6), at(28, 7), at(28, 7.6),
                                     at(20.6, 7.6), at(21.2, 6.4), at(20.2, 5.2), at(21, 3.8)},
                                    wool, 5)
                              .depth(20);
    // The limit is on where a curl starts, and a curl is 1 wide, so it can end beyond it. On the
    // rear fleece, 21.6 to 25.4 puts the last start of the first row at 24.8 and its end at 25.8,
    // just inside the edge at 26. Odd rows are shifted by half a step.
    const auto curls = [&](double from, double to, const Shape& on) {
        for (int row = 0; row < 4; ++row)
            for (double x = from + row % 2 * 0.8; x < to; x += 1.6)
                d.stroke(curve({at(x, 1.7 + row * 1.5), at(x + 0.5, 1.1 + row * 1.5),
                                at(x + 1, 1.7 + row * 1.5)}),
                         {4}, shaded(wool, 0.25))
                    .detail()
                    .on(on);
    };
    curls(21.6, 25.4, fleece);
    d.part();
    const Shape& hair = d.polygon({at(5.4, 1.6), at(7, 0), at(11, 0), at(13, 2), at(12.4, 3.6), at(13, 5),
                                   at(12, 6.2), at(12.4, 7.6), at(6, 7.6)},
                                  wool, 5)
                            .depth(20);
    curls(7.4, 12, hair);
    d.part();
    d.polygon({at(0, 7), at(6, 1), at(8, 2.6), at(7.6, 5.4), at(5, 7.6), at(0, 7.6)}, muzzle, 5).depth(14);
    d.line_to(at(0.9, 6.9), at(2.9, 6.7), 4, shaded(muzzle, 0.4)).detail();
    d.part();
    d.ellipse(at(8.8, 3.8), 46, 19, muzzle, 30).depth(6);
    eye(d, at(5.6, 3.5), 23, m);
}

// Between the head and the rear half, which stand in the road below: that one leads through her.
void cow(Drawing& d, const Moment& m) {
    const Shape& skin = d.polygon({at(0, 0), at(20, 0), at(32, 6), at(32, 7.9), at(29, 8.2), at(29, 16),
                                   at(4, 16), at(0, 14)},
                                  cow_white, 3)
                            .depth(24);
    // The whole part of x seeds the last number, so 12.5 counts as 12. Two patches starting in the
    // same column would get the same one.
    for (const auto& [x, y, wide, high] : {std::array{4.0, 3.0, 110.0, 74.0},
                                           {12.5, 1.2, 96.0, 62.0},
                                           {10.0, 10.0, 120.0, 84.0},
                                           {20.4, 6.2, 106.0, 92.0},
                                           {2.0, 11.0, 70.0, 60.0},
                                           {27.4, 4.2, 74.0, 40.0},
                                           {25.0, 12.4, 62.0, 74.0}})
        d.ellipse(at(x, y), wide, high, patch, 20 * scatter(int(x), 2)).detail().on(skin);
    d.part();
    d.blob({at(14.4, 13.6), at(20.6, 13.6), at(20, 15.6), at(15, 15.6)}, rose).depth(10);
    for (const double x : {15.6, 17.5, 19.4}) d.ellipse(at(x, 15.6 + 0.1 * m.wave()), 13, 22, rose).depth(4);
}

// What she has been looking at all day
void hay(Drawing& d, const Moment&) {
    std::vector<Point> heap{at(0, 6), at(12, 0), at(32, 0)};
    // Runs from right to left, because the outline has just come along the top to the right-hand
    // corner. It gives the heap a ragged lower edge and stops short of 0, where the outline closes
    // at its first point.
    for (double x = 32; x > 0.6; x -= 0.6) {
        heap.push_back(at(x, 6.2 + 0.5 * scatter(int(x * 5), 6)));
        heap.push_back(at(x - 0.3, 6));
    }
    const Shape& stack = d.polygon(heap, straw, 1).depth(14);
    // Three different second numbers for scatter keep across, down and direction apart; with the
    // same one, the straws would line up. One in three is light, the others dark: 50 and 100.
    for (int i = 0; i < 150; ++i) {
        const Point from = at(32 * scatter(i, 1), 6 * scatter(i, 2));
        d.line_to(from, from + towards(360 * scatter(i, 4)) * 26, 3,
                  i % 3 ? shaded(straw, 0.22) : lit(straw, 0.4))
            .detail()
            .on(stack);
    }
    d.part();
    d.line_to(at(24, 1.2), at(27.4, 5), 7, cocoa);  // a fork stands in it
    // The tines start on a line square to the handle. The handle goes 3.4 across and 4 or so down,
    // so half a cell to the right goes with 0.45 up: they start at (26.9, 5.45), (27.4, 5) and
    // (27.9, 4.55).
    for (const double side : {-0.5, 0.0, 0.5})
        d.line_to(at(27.4 + side, 5 - side * 0.9), at(28.4 + side, 6 - side * 0.9), 4, slate);
}

// Facing right, its trunk on the ground; the calf is the same, but smaller.
void elephant(Drawing& d, const Moment& m) {
    const bool calf = m.says("calf");
    // In cells: the length of the back, the length of the head, and the row the feet stand on.
    const double back = calf ? 5 : 9, head = calf ? 3 : 5, low = calf ? 5 : 9;
    // Columns from tail to trunk, each resting on the one before. The grown one gets 13, 18, 21
    // and 33, the calf 9, 12, 15 and 19. The trunk falls from row 3 to the ground, two cells along
    // for each one down, which is where the last term comes from. The final column and low + 0.5
    // are the picture's size, 33 by 9.5 or 19 by 5.5, so a change here needs new sizes in the
    // table.
    const double brow = 2 + back + 2, face = brow + head, trunk = face + 3, end = trunk + (low - 3) * 2;
    const double size = calf ? 0.5 : 1;
    d.stroke(curve({at(2.2, 2.6), at(1.2, 3.4), at(1.4 + 0.3 * m.wave(), low - 1.4)}), {7, 5, 9},
             shaded(hide));
    d.part();
    const Shape& skin =
        d.polygon({at(0, low), at(2, low - 1), at(2, 2), at(2 + back, 2), at(brow, 0), at(face, 0),
                   at(trunk, 3), at(end, low), at(end, low + 0.5), at(0, low + 0.5)},
                  hide, 4)
            .depth(24);
    // Adding 1.4 across and 0.7 down keeps the creases on the trunk's own slope of one in two. The
    // grown one gets eight, the calf two.
    for (double x = trunk + 0.6, y = 3.3; x < end - 1; x += 1.4, y += 0.7)
        d.line_to(at(x, y + 0.15), at(x - 0.5, y + 1.2), 3, shaded(hide, 0.25)).detail().on(skin);
    for (const double x : {2.4, 2 + back * 0.75})
        for (int toe = 0; toe < 3; ++toe)
            d.ellipse(at(x + 0.5 + toe * size, low + 0.2), 14 * size, 15 * size, cream);
    d.part();
    d.polygon({at(3, 2), at(1 + back, 2), at(0.8 + back, 2 + 4.4 * size), at(3.2, 2 + 4.4 * size)}, cloth, 3)
        .depth(10);
    for (double x = 3.5; x < 0.8 + back; x += 0.9) d.circle(at(x, 2 + 4.4 * size), 11 * size + 2, gold);
    d.part();
    d.blob({at(brow - 1.8 * size, 1.8), at(brow + 2.2 * size, 1), at(brow + 3 * size, 1 + 3.4 * size),
            at(brow + size + 0.2 * m.wave(), 1.4 + 6 * size), at(brow - 2.2 * size, 1 + 4.6 * size)},
           shaded(hide, 0.14))
        .depth(12);
    d.part();
    d.stroke(curve({at(face + 0.4, 3.2), at(face + 1.2 * size, 3.6 + 2.2 * size),
                    at(face + 3.6 * size, 3.6 + 3 * size)}),
             {15 * size + 3, 12 * size, 4}, cream);
    // Not simply halved for the calf: 25 becomes 19.5, which leaves it with large eyes for its
    // size.
    eye(d, at(face - 0.6 * size, 1.2 + size), 14 + 11 * size, m);
}

void worm(Drawing& d, const Moment& m) {
    const Shape& skin = d.polygon({at(0, 4), at(3, 1), at(8, 1), at(11, 4)}, worm_pink, 5).depth(18);
    for (double x = 1.4; x < 7; x += 0.9)
        d.stroke(curve({at(x, 0.9), at(x + 0.4, 2.4), at(x, 4)}), {3}, shaded(worm_pink, 0.2))
            .detail()
            .on(skin);
    d.stroke(curve({at(8.4, 3.2), at(9.1, 3.5), at(9.8, 3.3)}), {4}, shaded(worm_pink, 0.55)).detail();
    eye(d, at(8, 2.1), 22, m);
}

// One of its coils hangs out of the ceiling.
void worm_coil(Drawing& d, const Moment&) {
    const Shape& skin =
        d.polygon({at(0, 0), at(6, 0), at(6, 5), at(5.2, 6), at(0.8, 6), at(0, 5)}, worm_pink, 9).depth(18);
    // The bands sag by 0.45, half the distance between them, and run from edge to edge of the
    // coil.
    for (double y = 0.5; y < 5.6; y += 0.9)
        d.stroke(curve({at(0, y), at(3, y + 0.45), at(6, y)}), {3}, shaded(worm_pink, 0.2)).detail().on(skin);
}

void hedgehog(Drawing& d, const Moment& m) {
    const std::vector<Point> back{at(0.4, 7), at(2, 6), at(2, 4), at(5, 1), at(14, 1), at(16, 3)};
    // Begins at the third point, so the rump below (2, 4) stays without spines. The test is
    // written as i + 1 because the body also reads the point after.
    for (std::size_t i = 2; i + 1 < back.size(); ++i) {
        const Point way = back[i + 1] - back[i];
        // Spines about 26 wide, rounded to a whole number so that they fill the stretch exactly.
        // At 32 to a cell, the top from (5, 1) to (14, 1) is 288 long and gets 11. A stretch
        // shorter than 13 would get none, and the loop would then never divide by zero.
        const double steps = std::round(length(way) / 26);
        for (double k = 0; k < steps; ++k) {
            const Point foot = back[i] + way * (k / steps), next = back[i] + way * ((k + 1) / steps);
            // One spine ends where the next begins, so there are no gaps. The tip sits a fifth of
            // the way along, then 5 back and 15 up, leaning away from the snout. The body comes
            // later and covers the feet.
            d.polygon({foot, blend(foot, next, 0.2) + Point{-5, -15}, next}, shaded(spine, 0.2), 1).depth(3);
        }
    }
    d.part();
    std::vector<Point> outline = back;
    // The snout goes into a copy, not into back itself, or the loop above would have grown spines
    // along it.
    for (Point more : {at(20, 5), at(22, 7)}) outline.push_back(more);
    const Shape& body = d.polygon(outline, spine, 3).depth(22);
    for (int i = 0; i < 42; ++i) {
        const Point foot = at(2.6 + 12.6 * scatter(i, 3), 2.2 + 4.2 * scatter(i, 8));
        d.line_to(foot, foot + Point{-9, -17}, 3, lit(spine, 0.3)).detail().on(body);
    }
    d.part();
    d.polygon({at(15.2, 2.9), at(16, 3), at(20, 5), at(22, 7), at(14.4, 7), at(15.4, 5)}, snout_tan, 4)
        .depth(12);
    d.part();
    d.circle(at(21.2, 6.5), 15, ink);
    for (const double x : {5.0, 12.5}) d.ellipse(at(x, 6.9), 34, 9, snout_tan);
    eye(d, at(16.6, 4.3), 22, m);
}

// The last doorman never sleeps. He carries the pillar, and nobody hops over him.
void doorman(Drawing& d, const Moment& m) {
    const Shape& cheese =
        d.polygon({at(1.4, 1.4), at(36.6, 1.4), at(20.4, 26.6), at(17.6, 26.6)}, melted, 22).depth(40);
    for (const auto& [x, y, size] : {std::array{6.6, 5.2, 62.0},
                                     {31.2, 6.0, 68.0},
                                     {12.2, 14.4, 56.0},
                                     {25.0, 15.6, 52.0},
                                     {18.6, 20.6, 50.0}})
        d.circle(at(x, y), size, pepperoni).detail().on(cheese);
    d.part();
    // Laid over the cheese, whose top edge at 1.4 disappears behind a crust that reaches down to
    // 2.
    d.polygon({at(0, 0), at(38, 0), at(38, 1.3), at(36, 2), at(2, 2), at(0, 1.3)}, crust, 10).depth(26);
    for (double x = 2; x < 37; x += 3.4) d.ellipse(at(x, 0.9), 26, 8, shaded(crust, 0.16)).flat();
    d.part();
    // Everything in pairs on his face is mirrored about column 19, the middle of a picture 38
    // cells wide: the eyes below stand 2.5 to either side of it.
    for (const double side : {-1.0, 1.0})
        d.stroke(curve({at(19, 6.5), at(19 + side * 1.8, 7.1), at(19 + side * 3.2, 6.4)}), {13, 11, 3},
                 cocoa);
    d.part();
    for (const double side : {-1.0, 1.0})
        d.polygon({at(19, 9.8), at(19 + side * 4.4, 8.1), at(19 + side * 4.4, 11.5)}, comb, 12).depth(14);
    d.circle(at(19, 9.8), 34, shaded(comb, 0.2));
    for (const double x : {16.5, 21.5}) eye(d, at(x, 3.8), 54, m);
}

void sow(Drawing& d, const Moment& m) {
    const Shape& body =
        d.polygon({at(0, 4), at(2, 2), at(4, 2), at(6, 0), at(18, 0), at(22, 4)}, shorn, 3).depth(20);
    for (const auto& [x, y, size] : {std::array{8.4, 1.0, 40.0}, {15.6, 1.6, 52.0}, {18.6, 3.0, 30.0}})
        d.ellipse(at(x, y), size, size * 0.6, mud).flat().on(body);
    d.part();
    d.ellipse(at(0.9, 3.3), 20, 15, shaded(shorn, 0.12));
    for (const double x : {0.7, 1.1}) d.ellipse(at(x, 3.3), 3, 5, mud).detail();
    d.part();
    d.polygon({at(4.6, 1.7), at(7.2, 1.9), at(6.0, 3.5)}, shaded(shorn, 0.12), 6).depth(5);
    for (int i = 0; i < 4; ++i) {
        // Without the sign of the wave, a piglet only ever rises from row 3.45 and never sinks
        // below it. The shift of a quarter from one to the next keeps the four from moving
        // together.
        const Point piglet = at(9.2 + i * 2.1, 3.45 - 0.08 * std::abs(m.wave(1, i * 0.25)));
        d.part();
        d.ellipse(piglet, 27, 15, lit(shorn, 0.35)).depth(5);
        d.circle(piglet + Point{-19, -7}, 12, lit(shorn, 0.35));
        d.circle(piglet + Point{-22, -9}, 2.5, ink).detail();
    }
    eye(d, at(3.2, 2.9), 16, m);
}

// Over an eye
void asleep(Drawing& d, const Moment& m) {
    // The first name that fits wins. Without any, the lid is hide, as the elephant and her calf
    // need. An animal of another colour needs a line here, or it sleeps under a grey lid.
    const Color lid = m.says("hen")         ? feathers
                      : m.says("sheep")     ? muzzle
                      : m.says("crocodile") ? scales
                      : m.says("scarecrow") ? sacking
                      : m.says("tractor")   ? shaded(gold, 0.2)
                      : m.says("sow")       ? shorn
                      : m.says("hedgehog")  ? snout_tan
                                            : hide;
    d.circle({40, 152}, 29, lid).depth(6);
    d.stroke(curve({{16, 154}, {40, 168}, {64, 154}}), {4, 5, 4}, shaded(lid, 0.55)).detail();
    for (int i = 0; i < 3; ++i) {
        // Three letters, a third of the way apart, each starting again at the bottom after a whole
        // beat. At beat 0 they stand at 0, 1/3 and 2/3, with sizes 7, 11 and 15. After a third of
        // a beat each has taken the next one's place.
        const double rise = std::fmod(m.beat + i / 3.0, 1), size = 7 + 12 * rise;
        // Rises from 112 towards 20, drifting right with a slight weave. Near the top the size is
        // almost 19, so the letter's upper edge comes to about 1 and still fits in the picture.
        const Point z{66 + 44 * rise + 6 * std::sin(rise * 9), 112 - 92 * rise};
        d.part();
        d.stroke(
            {z + Point{-size, -size}, z + Point{size, -size}, z + Point{-size, size}, z + Point{size, size}},
            {4, 4, 4, 4}, cream);
    }
}

// Sizes are cells times 32: the hen's 30 by 10 make 960 by 320, the sheep's 7.6 rows make 243. The
// hay is 6 deep but gets 7, for its fringe and the fork's tines. The elephant stands here twice,
// and its two sizes must agree with what the word calf selects in the drawing.
const Table<Motif> pictures{{"rupture_gianthen", hen, 960, 320},
                            {"rupture_giantegg", egg, 256, 128},
                            {"rupture_giantsheep", sheep, 896, 243},
                            {"rupture_wormhead", worm, 352, 128},
                            {"rupture_wormcoil", worm_coil, 192, 192},
                            {"rupture_hedgehog", hedgehog, 704, 224},
                            {"rupture_giantdoorman", doorman, 1216, 864},
                            {"rupture_giantsow", sow, 704, 128},
                            {"rupture_hay", hay, 1024, 224},
                            {"rupture_cowbody", cow, 1088, 512},
                            {"rupture_giantelephant", elephant, 1056, 304},
                            {"rupture_giantcalf", elephant, 608, 176},
                            {"rupture_asleep", asleep, 144, 192}};

}  // namespace

}  // namespace art

/*
 * Draws the obstacles of a golf course and the people around it, each as a function that adds
 * shapes to a Drawing from back to front. Most take the coordinates of their room and subtract the
 * corner of their own picture, so that pieces drawn apart, such as the camel and its neck, still
 * fit together. Cells are the half-sized ones here; spout, fan and hedge use plain drawing units.
 * What moves is worked out afresh from the moment, with nothing remembered between calls. The
 * table at the end gives each function its name and canvas size.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The golf course behind the museum: on each hole lies something that isn't to be played through.
namespace art {

namespace {

using half::at, half::cell;

constexpr Color sea_blue = rgb(78, 118, 160), pale_belly = rgb(232, 226, 206), gullet = rgb(92, 38, 58),
                tongue = rgb(226, 118, 124), ink_fish = rgb(150, 92, 150), camel_hair = rgb(212, 158, 92),
                spray = rgb(226, 244, 246);

// Room cells to picture: the picture's corner is at (30, 2), so the jaw's tip at (34, 16) lands 4
// cells in and 14 down. Shapes that belong to the whale have to go through this, or they drift
// away from the outline.
constexpr Point in_whale(double x, double y) { return at(x - 30, y - 2); }

// Its inside is the room's: a jaw to slide down, a belly, and a hole in its back.
std::vector<Point> whales_outline() {
    // One line goes around everything without crossing itself: down the jaw from (34, 16) to (50,
    // 32), along the belly's floor, back along its ceiling at 22, up and over the head, and along
    // the back to the tail. The belly is thus a bay in the outline, open between x 50 and 57. The
    // hole in the back isn't part of the line; belly() paints it.
    const auto p = in_whale;
    std::vector<Point> line = {p(34, 16), p(50, 32), p(84, 32), p(84, 22), p(57, 22),
                               p(57, 20), p(59, 18), p(86, 18), p(102, 26)};
    // Only the underside is rounded. The edges above stay out of curve(), which would bend the
    // straight floors and slopes.
    const std::vector<Point> keel =
        curve({p(105, 27), p(98, 34.6), p(82, 39), p(60, 39.4), p(45, 35), p(36, 26.4), p(31.6, 17.4)});
    line.insert(line.end(), keel.begin(), keel.end());
    return line;
}

void flukes(Drawing& d) {
    const auto p = in_whale;
    d.part();
    // The tail's root at (100.5, 26.6) lies inside the body, which whale() draws afterwards and
    // which hides it.
    d.stroke(curve({p(100.5, 26.6), p(104.6, 23.4), p(105.6, 17)}), {26, 19, 12}, sea_blue).depth(8);
    d.part();
    for (const double side : {-1.0, 1.0})
        d.blob({p(105.6, 18.6), p(105.6 + side * 2, 14.4), p(105.6 + side * 4.6, 13.2),
                p(105.6 + side * 3.4, 17)},
               shaded(sea_blue, 0.08))
            .depth(6);
}

void keel_lines(Drawing& d, const Shape& body) {
    const auto p = in_whale;
    // The pale patch reaches down to 43, well below the keel's lowest point at 39.4, so that
    // on(body) gives it the body's own edge.
    d.blob({p(29, 18), p(39, 26.6), p(50, 33.8), p(84, 33.4), p(100, 30.6), p(98, 41), p(50, 43), p(28, 32)},
           pale_belly)
        .detail()
        .on(body);
    for (int i = 0; i < 5; ++i)
        d.stroke(curve({p(33 + i * 0.4, 21 + i * 2.3), p(47 + i, 34.4 + i), p(66, 34.8 + i),
                        p(95 - i * 2, 33 + i * 1.2)}),
                 {2, 2, 2}, shaded(pale_belly, 0.22))
            .detail()
            .on(body);
}

void belly(Drawing& d) {
    const auto p = in_whale;
    d.part();
    // Fills the bay that the outline leaves, with the same corners at 84 and 50; the slanting left
    // side from (57, 22) to (50, 32) is the way in from the mouth.
    const Shape& inside =
        d.polygon({p(57, 22), p(84, 22), p(84, 32), p(50, 32)}, gullet).fade(shaded(gullet, 0.3));
    for (int i = 0; i < 5; ++i)
        d.stroke(curve({p(63 + i * 4.6, 22), p(65.4 + i * 4.6, 27), p(63 + i * 4.6, 32)}), {7, 9, 7},
                 lit(gullet, 0.14))
            .detail()
            .on(inside);
    // The hole runs from the back at 18 to 22.3, a little past the ceiling at 22, so that no seam
    // shows between it and the belly.
    d.polygon({p(66, 18), p(70, 18), p(70, 22.3), p(66, 22.3)}, gullet).detail();
    d.polygon({p(65.4, 17.9), p(70.6, 17.9), p(70, 18.7), p(66, 18.7)}, spray, 3).flat();
}

// It has swallowed a ball before. Whatever is in its belly comes out at the top.
void whale(Drawing& d, const Moment&) {
    const auto p = in_whale;
    flukes(d);
    d.part();
    // The body has to exist before its markings can be put on it, and belly() comes after both,
    // because it paints over the back for the hole.
    keel_lines(d, footing(d, whales_outline(), sea_blue, 3).depth(14));
    belly(d);
    d.part();
    // The tongue's upper side follows the jaw and then the floor at 32, up to x 74.
    footing(d, {p(34.6, 16.7), p(50, 32), p(74, 32), p(72, 33), p(49.4, 33.2), p(34.4, 18.2)}, tongue, 3)
        .depth(4);
    for (int i = 0; i < 9; ++i)
        d.line_to(p(57.6 + i * 0.9, 22), p(57.6 + i * 0.9, 22.9), 4, pale_belly).flat();
    d.part();
    d.circle(p(61.8, 20), 17, cream).flat();
    d.circle(p(61.4, 20.2), 8, ink).detail();
    d.stroke(curve({p(59.9, 18.9), p(61.8, 18.5), p(63.6, 19.2)}), {4, 4, 4}, shaded(sea_blue, 0.4)).detail();
}

void spout(Drawing& d, const Moment& m) {
    // Water gets no outlines. Both widths belong to the drawing, so they are set before the first
    // shape and hold for the ones that follow.
    d.outline = d.inner_outline = 0;
    // The two jets mirror each other around x 128. Their feet stand still, and the further a point
    // is from them, the more it sways: 8 units, then 12.
    for (const double side : {-1.0, 1.0})
        d.stroke(curve({{128 + side * 10, 412},
                        {128 + side * 14, 160},
                        {128 + side * 56, 60 + 8 * m.wave()},
                        {128 + side * 104, 130 + 12 * m.wave()}}),
                 {16, 15, 13, 10, 6}, spray)
            .detail()
            .see_through(0.75);
    for (int i = 0; i < 12; ++i) {
        // Each drop has its own start and goes round with the beat: 0.7 at beat 0.5 gives 1.2,
        // which wraps to 0.2, and the drop is at 400 - 70 = 330. A whole beat brings it back to
        // where it was, so the loop has no jump.
        const double rises = std::fmod(scatter(i) + m.beat, 1.0);
        // The spread grows as the drop climbs, and at the top it is twice what it is at the foot.
        d.circle({128 + (scatter(i, 1) - 0.5) * 60 * (1 + rises), 400 - rises * 350}, 7, cream)
            .detail()
            .see_through(0.8);
    }
}

// Up to its belly in the water. Balls float through below it.
void camel(Drawing& d, const Moment&) {
    const auto p = [](double x, double y) { return at(x - 37, y - 9); };
    d.part();
    d.stroke(curve({p(43.4, 22.4), p(39.4, 21.6), p(38.6, 24.2)}), {6, 4, 5}, shaded(camel_hair, 0.2));
    d.circle(p(38.6, 24.4), 9, bark);
    d.part();
    // All slopes are one down for one along, from (41, 25) up to (51, 15) and from (88, 12) down
    // to (101, 25). The flat saddle at 18 lies between the humps, and the rug starts on it.
    const Shape& body = footing(d,
                                {p(41, 25), p(51, 15), p(53, 15), p(56, 12), p(62, 12), p(68, 18), p(76, 18),
                                 p(82, 12), p(88, 12), p(101, 25)},
                                camel_hair, 3)
                            .depth(16);
    // The middles of the two flat hump tops, 56 to 62 and 82 to 88.
    for (const double hump : {59.0, 85.0}) {
        d.ellipse(p(hump, 11.6), 62, 26, shaded(camel_hair, 0.28)).detail().on(body);
        for (int i = -3; i <= 3; ++i)
            d.stroke({p(hump + i * 1.1, 12.4), p(hump + i * 1.2 + 0.3, 14.4)}, {7, 2},
                     shaded(camel_hair, 0.28))
                .detail()
                .on(body);
    }
    for (int i = 0; i < 9; ++i)
        d.stroke(curve({p(45 + i * 6.2, 23.6), p(46.4 + i * 6.2, 24.3), p(47.8 + i * 6.2, 23.6)}), {2, 2, 2},
                 shaded(camel_hair, 0.25))
            .detail()
            .on(body);
    d.part();
    const Shape& rug =
        footing(d, {p(67.6, 18), p(76.4, 18), p(77.6, 22.6), p(66.4, 22.6)}, brick, 3).depth(6);
    // The stripes overrun the rug, which widens downwards, so on(rug) cuts them to its width at
    // each height.
    for (const double y : {19.2, 21.4}) d.line_to(p(66, y), p(78, y), 4, honey).detail().on(rug);
    for (int i = 0; i < 8; ++i) d.line_to(p(67 + i * 1.43, 22.6), p(67 + i * 1.43, 23.3), 3, honey).flat();
}

// It looks back, and chews.
void camels_neck(Drawing& d, const Moment& m) {
    // Same room as the camel, but another corner. Move the camel there and this has to move along.
    const auto p = [](double x, double y) { return at(x - 91, y - 2); };
    const Color hair = shaded(camel_hair, 0.06);
    // The neck starts at (93, 20.6), inside the body, whose back is at 17 there, so that no gap
    // shows between the two pictures.
    d.stroke(curve({p(93, 20.6), p(100, 23), p(106, 18), p(106.4, 8)}), {52, 46, 36, 27}, hair).depth(10);
    d.part();
    d.ellipse(p(107.6, 4.4), 7, 15, hair, 20);
    d.part();
    d.blob({p(108.6, 5), p(106, 4), p(102, 6.2), p(99.6, 8), p(100, 10), p(104, 10.4), p(108.4, 9.4)}, hair)
        .depth(6);
    d.part();
    const double chews = 5 * m.wave();
    // The lower jaw alone moves, five units to either side. The shift is added after p(), as it is
    // in drawing units and not in cells.
    d.ellipse(p(101.6, 10) + Point{chews, 3}, 30, 9, lit(hair, 0.1)).depth(3);
    d.line_to(p(99.8, 7.8), p(100.4, 8.4), 2.5, ink).detail();
    d.circle(p(104.8, 6), 12, cream).flat();
    d.circle(p(104.4, 6.2), 5.5, ink).detail();
    d.stroke({p(103.6, 5.2), p(106.2, 5)}, {6, 6}, shaded(hair, 0.2)).detail();
}

// Eight arms, three balloons in each
void octopus(Drawing& d, const Moment& m) {
    const auto p = [](double x, double y) { return at(x - 44, y - 18); };
    constexpr double middle = 85, floor = 31;
    d.part();
    const Shape& head =
        d.blob({p(middle - 7, 31), p(middle - 7.4, 26), p(middle - 4.6, 21.6), p(middle, 20.3),
                p(middle + 4.6, 21.6), p(middle + 7.4, 26), p(middle + 7, 31)},
               ink_fish)
            .depth(16);
    // Spots, with separate seeds for place, height and size.
    for (int i = 0; i < 7; ++i)
        d.circle(p(middle - 4 + scatter(i) * 8, 21.6 + scatter(i, 1) * 2.6), 5 + 5 * scatter(i, 2),
                 shaded(ink_fish, 0.15))
            .detail()
            .on(head);
    // Height grows downwards, so the -0.9 turns the eyes up to the strings while they wander from
    // side to side.
    paint_eyes(d, p(middle, 25.8), 44, 22, {0.5 * m.wave(), -0.9});  // it counts them
    d.stroke(curve({p(middle - 1.6, 29), p(middle, 29.6), p(middle + 1.6, 29)}), {3, 3, 3}, ink).detail();
    for (int arm = 0; arm < 8; ++arm) {
        // The tips are 9 cells apart, from 53.5 to 116.5, and lie evenly around the middle at 85;
        // the first four arms go left. The phase arm * 0.3 keeps the arms from swaying in step.
        const double tip = 53.5 + arm * 9, side = arm < 4 ? -1 : 1, sways = 0.5 * m.wave(1, arm * 0.3);
        const Point hand = p(tip + sways, 23.6);
        // The upper ends are fixed at the tip and 3 cells to either side, so that all 24 strings
        // are evenly spaced, from 50.5 to 119.5. Only the hand sways, and the arm is drawn over
        // the knot.
        for (int i = -1; i <= 1; ++i) d.line_to(hand, p(tip + i * 3.0, 20), 1.2, cream).detail();
        const double out = std::abs(tip - middle);
        d.part();
        // From the head down to the floor, halfway along it, then up to the hand. For arm 0 the
        // distance is 31.5, so the bend is at 85 - 4 - 15.75 = 65.25. Odd arms lie 0.3 lower.
        d.stroke(curve({p(middle + side * 4, 29),
                        p(middle + side * (4 + out * 0.5), floor - 0.9 + 0.3 * (arm % 2)),
                        p(tip + side * 2.2, 28.4), p(tip + side * 0.6, 25), hand,
                        p(tip - side * 1.6 + sways, 24.4)}),
                 {30, 24, 19, 15, 11, 7}, arm % 2 ? ink_fish : lit(ink_fish, 0.1))
            .depth(6);
    }
}

constexpr Point in_tower(double x, double y) { return at(x - 20, y - 1); }

// Four cells along, one down over two, and again
void slide_of(Drawing& d, Point from, double way, int drops) {
    std::vector<Point> top;
    // Runs once more than there are drops, so the slide ends on a flat stretch: from (21, 14) with
    // six drops, the last one goes from (57, 20) to (61, 20). The step after it is computed but
    // not added.
    for (int i = 0; i <= drops; ++i) {
        top.push_back(in_tower(from.x, from.y));
        from.x += 4 * way;
        top.push_back(in_tower(from.x, from.y));
        from = {from.x + 2 * way, from.y + 1};
    }
    // There along the top and back along the same points 3.9 cells lower, which closes the band at
    // an even height. The index is tested before it is lowered, so the unsigned count reaches 0
    // without wrapping.
    std::vector<Point> band = top;
    for (std::size_t i = top.size(); i-- > 0;) band.push_back(top[i] + Point{0, 3.9 * cell});
    d.part();
    const Shape& chute = d.polygon(band, honey).depth(10);
    // Only now may the points move, since the band has taken its copy. They become the line along
    // the chute.
    for (Point& point : top) point.y += 1.1 * cell;
    // Round brackets matter: they make as many widths of 3 as there are points, where braces would
    // make a list of two numbers.
    d.stroke(top, std::vector<double>(top.size(), 3), shaded(honey, 0.35)).detail().on(chute);
}

// Striped, with a slide that winds around it
void tower(Drawing& d, const Moment& m) {
    const auto p = in_tower;
    d.line_to(p(48, 4), p(48, 1.4), 3, cream);
    d.polygon({p(48.1, 1.4), p(52, 2.2 + 0.2 * m.wave()), p(48.1, 3)}, brick, 2);
    d.part();
    // The lower left corner is cut off behind the third slide: at x 36 the cut is at about 47.3,
    // and the slide covers 46 to 49.9.
    const Shape& body =
        d.polygon({p(40, 10), p(56, 10), p(65.6, 50), p(42, 50), p(31.6, 45.4)}, cream).depth(20);
    // Each stripe is 3.2 high and they repeat every 6.4, so brick and cream are equally wide. They
    // climb 3 cells to the right and overrun the tower on both sides.
    for (int i = 0; i < 7; ++i)
        d.polygon({p(26, 12 + i * 6.4), p(70, 9 + i * 6.4), p(70, 12.2 + i * 6.4), p(26, 15.2 + i * 6.4)},
                  brick)
            .detail()
            .on(body);
    for (const Point window : {Point{48, 12.4}, {47, 27.4}, {49, 42.6}}) {
        d.part();
        d.ellipse(p(window.x, window.y), 24, 30, night).flat();
        d.line_to(p(window.x, window.y - 1.8), p(window.x, window.y + 1.8), 2, cream).detail();
    }
    d.part();
    d.blob({p(38, 10), p(40.6, 6), p(48, 3.6), p(55.4, 6), p(58, 10)}, grape).depth(10);
    // The slides go right, left and right again, 15 cells further down each time. They come last,
    // since they pass in front of the tower.
    slide_of(d, {21, 14}, 1, 6);
    slide_of(d, {76, 29}, -1, 6);
    slide_of(d, {21, 44}, 1, 6);
}

// Somebody has lost more than his ball.
void club(Drawing& d, const Moment&) {
    const auto p = [](double x, double y) { return at(x - 42, y - 18); };
    // Shaft, grip and the line along them all fall one cell for two along: 17 over 34 here. Keep
    // that slope when moving a point, or the grip sticks out.
    const Shape& shaft = footing(d, {p(44, 20), p(78, 37), p(77.4, 38.6), p(43.6, 21.6)}, steel, 3).depth(6);
    d.line_to(p(56, 26.6), p(77, 37.1), 2, cream).detail().on(shaft);
    d.part();
    const Shape& grip =
        footing(d, {p(43.4, 19.7), p(55.6, 25.8), p(54.8, 28), p(42.6, 21.8)}, teal, 4).depth(6);
    for (int i = 0; i < 8; ++i)
        d.line_to(p(44.6 + i * 1.4, 20.2 + i * 0.7), p(43.2 + i * 1.4, 22.6 + i * 0.7), 2.5, night)
            .detail()
            .on(grip);
    d.part();
    // The head is drawn over the shaft's lower end, and its upper side is level at 36 from x 77.6
    // to 99.6.
    const Shape& head = d.blob({p(75.4, 36.2), p(77.6, 36), p(94, 36), p(99.6, 36), p(101.4, 39),
                                p(99.6, 43.4), p(91, 45.8), p(81, 44.4), p(75.4, 40.4)},
                               brick)
                            .depth(18);
    for (int i = 0; i < 5; ++i)
        d.line_to(p(96.4, 37.8 + i * 1.2), p(100.6, 37.8 + i * 1.2), 2, shaded(brick, 0.4)).detail().on(head);
    d.ellipse(p(86.4, 41), 46, 22, honey).flat();
    d.stroke(curve({p(84, 40.4), p(86.4, 42), p(88.8, 40.4)}), {3, 3, 3}, brick).detail();
}

// They look over the hedge, and their eyes go with the ball: to the right, and back.
void fan(Drawing& d, const Moment& m) {
    // A straight swing there and back: -1 at beat 0, 0 at 0.25, 1 at 0.5, and -1 again at 1, so it
    // repeats without a jump.
    const double look = 1 - std::abs(m.beat - 0.5) * 4;
    const bool lady = m.says("lady"), glasses = m.says("glasses");
    const Color face = lady ? rgb(236, 176, 150) : glasses ? rgb(196, 138, 104) : rgb(226, 160, 124);
    // At most 16 units to either side. The parts turn the head by moving unequally: ears 0.6
    // against the look, eyes once, nose twice and the cap's peak 3.4 times with it. The face
    // itself stays still.
    const double turn = look * 16;
    d.part();
    for (const double side : {-1.0, 1.0})
        d.ellipse({192 + side * 104 - turn * 0.6, 208}, 20, 30, face).depth(5);
    d.part();
    d.blob({{92, 400}, {84, 220}, {110, 124}, {192, 96}, {274, 124}, {300, 220}, {292, 400}}, face).depth(18);
    d.part();
    // With both words the face and hat are the lady's, and the glasses are still drawn below.
    if (lady) {
        d.ellipse({192, 126}, 168, 28, rose).depth(8);
        d.part();
        d.blob({{112, 124}, {120, 62}, {192, 36}, {264, 62}, {272, 124}}, rose).depth(9);
        d.circle({250 - turn, 104}, 20, lemon).depth(4);
    } else if (!glasses) {
        d.blob({{92, 160}, {104, 84}, {192, 56}, {280, 84}, {292, 160}}, teal).depth(12);
        d.ellipse({192 + turn * 3.4, 162}, 96, 14, teal).depth(5);
    } else {
        // The .0 keeps the sums double: a plain int variable inside the braces would be a
        // narrowing error.
        for (int i = 0; i < 3; ++i)
            d.stroke(curve({{120.0 + i * 50, 112}, {146.0 + i * 50, 70}, {176.0 + i * 50, 100}}), {7, 5, 3},
                     bark);
    }
    d.part();
    paint_eyes(d, {192 + turn, 224}, 88, 30, {look * 0.7, 0.5});
    if (glasses) {
        // The lenses sit 44 to either side, half of the 88 given to paint_eyes, and share its
        // middle, so they have to change together. The first point is repeated to close the ring.
        for (const double side : {-1.0, 1.0})
            d.stroke(curve({{192 + turn + side * 44 - 40, 224},
                            {192 + turn + side * 44, 184},
                            {192 + turn + side * 44 + 40, 224},
                            {192 + turn + side * 44, 264},
                            {192 + turn + side * 44 - 40, 224}}),
                     {4, 4, 4, 4, 4}, night)
                .detail();
    }
    d.part();
    d.ellipse({192 + turn * 2, 276}, 24, 20, shaded(face, 0.1)).depth(5);
    d.stroke(curve({{160 + turn, 322}, {192 + turn, 330}, {224 + turn, 322}}), {4, 4, 4}, lady ? brick : ink)
        .detail();
}

void hedge(Drawing& d, const Moment&) {
    // Reaches 6 units past the picture on both sides and below, so that its ends stay out of
    // sight.
    d.box(-6, 30, 390, 70, moss).flat();
    for (int i = 0; i < 9; ++i) d.circle({8.0 + i * 46, 34}, 28, i % 2 ? leaf : moss).depth(7);
}

void numeral(Drawing& d, const Shape& block, Point middle, int number) {
    // middle is already in drawing units; the strokes of the number are in cells around it.
    const auto p = [&](double x, double y) { return middle + at(x, y); };
    std::vector<Point> lines[] = {
        {p(-2, -2.4), p(0.4, -4.4), p(0.4, 4.4)},
        curve({p(-2.4, -2.4), p(-1, -4.2), p(1.4, -4.2), p(2.4, -2.2), p(0.6, 1), p(-2.4, 4.4)}),
        curve({p(-2.2, -3.6), p(0, -4.5), p(2.2, -3.2), p(1.6, -1.2), p(-0.2, -0.4), p(2.2, 0.8), p(2.4, 3.2),
               p(0, 4.6), p(-2.4, 3.6)})};
    // The foot of the 2 is added after curve(), which keeps its corner sharp.
    lines[1].push_back(p(2.8, 4.4));
    // number has to be 1, 2 or 3, as it picks the line directly.
    const std::vector<Point>& line = lines[number - 1];
    d.stroke(line, std::vector<double>(line.size(), 15), cream).detail().on(block);
}

// The winners have kicked, and nobody else.
void podium(Drawing& d, const Moment&) {
    const auto p = [](double x, double y) { return at(x - 36, y - 22); };
    // Left, right and top are in room cells, and a smaller top is a higher block. The winner's
    // comes last, so that its sides at 62 and 88 lie over its neighbours'.
    constexpr struct {
        double left, right, top;
        Color color;
        int place;
    } blocks[] = {{38, 62, 37, rgb(186, 112, 66), 3},
                  {88, 114, 32, rgb(146, 156, 178), 2},
                  {62, 88, 24, rgb(232, 180, 64), 1}};
    for (const auto& [left, right, top, color, place] : blocks) {
        d.part();
        const Shape& block =
            footing(d, {p(left, top), p(right, top), p(right, 50), p(left, 50)}, color, 2).depth(16);
        d.polygon({p(left, top), p(right, top), p(right, top + 1.2), p(left, top + 1.2)}, lit(color, 0.35))
            .detail()
            .on(block);
        const Point middle = p((left + right) / 2, top + 7.4);
        for (const double side : {-1.0, 1.0})  // laurels
            for (int i = 0; i < 7; ++i) {
                // Seven leaves a side, from 24 to 150 degrees, which leaves the wreath open by 48
                // degrees at one end and 60 at the other.
                const double angle = side * (24 + i * 21);
                d.ellipse(middle + towards(angle) * 98, 18, 8, shaded(color, 0.25), 90 - angle + side * 24)
                    .detail()
                    .on(block);
            }
        numeral(d, block, middle, place);
    }
}

// Sizes are in drawing units, 16 to the cell: the whale's 1280 by 608 are 80 by 38 cells, from the
// corner that in_whale subtracts. Whoever shifts a corner or lets a shape grow has to check them.
const Table<Motif> pictures{
    {"museum_golf_podium", podium, 1280, 448}, {"museum_golf_hedge", hedge, 384, 64},
    {"museum_golf_fan", fan, 384, 416},        {"museum_golf_club", club, 976, 464},
    {"museum_golf_tower", tower, 928, 832},    {"museum_golf_octopus", octopus, 1344, 224},
    {"museum_golf_camel", camel, 1088, 288},   {"museum_golf_camelneck", camels_neck, 320, 400},
    {"museum_golf_whale", whale, 1280, 608},   {"museum_golf_spout", spout, 256, 416},
};

}  // namespace

}  // namespace art

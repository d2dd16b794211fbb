/*
 * Paints the goods of a shop for giants, from a hat with a rabbit to a slipper with its box, one
 * function to a picture. The large ones are laid out in room coordinates, each with its own origin
 * under the name in_room, so their outlines can be compared with the ground that is run on.
 * Mattress, princess and pea count in pixels and have a fixed size in the table. Things are
 * layered by the order of the calls: what is inside or behind comes first, then what holds or
 * hides it. Movement comes from the Moment, by its wave or its frame number.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A department store in which everything is for giants. Each floor's bargain swallows the runner, and the
// floor below gets him.
namespace art {

namespace {

constexpr Color brass = rgb(244, 184, 74), silk = rgb(58, 50, 92), lining = rgb(190, 62, 92),
                green_pea = rgb(126, 200, 92), enamel = rgb(238, 240, 250), oak = rgb(150, 92, 78),
                fur = rgb(112, 88, 176);

// An upside-down top hat, open for whoever runs up its side. The rabbit was there first.
void top_hat(Drawing& d, const Moment& m) {
    // Takes the picture's corner, room position (35, 24), off each point. The other pictures have
    // origins of their own, so points can't be carried from one function to another without their
    // in_room.
    constexpr auto in_room = [](double x, double y) { return at(x - 35, y - 24); };
    d.outline = 3;
    const Shape& inside =
        d.polygon({in_room(39, 27), in_room(49, 27), in_room(49, 36), in_room(39, 36)}, shaded(lining, 0.3))
            .fade(shaded(lining, 0.6))
            .flat();
    for (double x = 40; x < 49; x += 1.3)
        d.line_to(in_room(x, 27), in_room(x, 36), 3, shaded(lining, 0.5)).detail().on(inside);
    // Added on both sides with the side's sign, so the tips of the ears part and meet while their
    // roots stay where they are.
    const double cross = m.wave() * 3;
    for (const double side : {-1.0, 1.0}) {
        d.part();
        const Point root = in_room(43 + side * 0.8, 30.6);
        d.stroke(curve({root, root + Point{side * 8, -60}, root + Point{side * (22 + cross), -128}}),
                 {15, 17, 9}, cream);
        d.stroke(curve({root + Point{0, -20}, root + Point{side * 9, -62}, root + Point{side * 20, -112}}),
                 {6, 7, 3}, rose)
            .detail();
    }
    d.part();
    // Head after ears, so that it covers their roots.
    d.ellipse(in_room(43, 31.6), 56, 48, cream).depth(8);
    for (const double side : {-1.0, 1.0}) {
        const Point eye = in_room(43 + side * 0.7, 31.3);
        d.circle(eye, 11, ink).detail();
        d.circle(eye + Point{3, -4}, 3, cream).detail();
        // The outer end is 22 above the eye and the inner one 14, so the brows slope down to the
        // nose and the rabbit looks cross.
        d.line_to(eye + Point{side * 16, -22}, eye + Point{-side * 11, -14}, 3.4, ink).detail();
        d.line_to(in_room(43 + side * 0.8, 32.4), in_room(43 + side * 2.4, 32.1 + side * 0.1), 1.4, smoke)
            .detail();
    }
    d.ellipse(in_room(43, 32.1), 8, 6, rose).flat();
    // A box wants four plain numbers, so each is taken from a point of which the other half is
    // thrown away. The 0 in it means nothing.
    d.box(in_room(42.7, 0).x, in_room(0, 32.7).y, in_room(43.3, 0).x, in_room(0, 33.3).y, enamel, 2).flat();
    d.part();  // its near side, and a band of silk
    // A cup in one outline: walls from 38 to 40 and from 48 to 50, a floor from 36 to 38, and
    // nothing between, so the rabbit drawn before stays visible. The inner corner is cut off on
    // the left, from (40, 34) to (42, 36), and square on the right.
    footing(d,
            {in_room(38, 27), in_room(40, 27), in_room(40, 34), in_room(42, 36), in_room(46, 36),
             in_room(48, 36), in_room(48, 27), in_room(50, 27), in_room(50, 38), in_room(38, 38)},
            silk, 4)
        .depth(8);
    for (const double x : {38.0, 48.0}) {
        const Point from = in_room(x, 28.6), to = in_room(x + 2, 30.4);
        d.box(from.x, from.y, to.x, to.y, lining, 1).flat();
    }
    d.part();  // the brim curls outwards
    // The second stroke mirrors the first about x = 44: 36 and 52, 37 and 51, 40 and 48. Change
    // them in pairs.
    d.stroke(curve({in_room(36, 27.9), in_room(37, 27.3), in_room(40, 27.25)}), {5, 7, 7}, lit(silk, 0.2));
    d.stroke(curve({in_room(52, 27.9), in_room(51, 27.3), in_room(48, 27.25)}), {5, 7, 7}, lit(silk, 0.2));
}

// A bath, and who fills it
void bath(Drawing& d, const Moment& m) {
    constexpr half::InRoom in_room{44, 42};
    d.outline = 2;
    const Color rubber = rgb(255, 214, 74);
    d.part();  // water as high as a tap drips
    in_room.box(d, 44.6, 58, 114, 60, enamel, 4).depth(5);
    // The loop counts in fractions, so x is multiplied before it is cut to a whole number;
    // otherwise bubbles that share a whole number would get the same scatter.
    for (double x = 47; x < 113; x += 1.7)
        d.circle(in_room(x + scatter(int(x * 10)) * 0.8, 58.5), 7 + 5 * scatter(int(x * 7)), cream).detail();
    d.part();  // the duck: a tail, a back to run up, and a neck
    const Shape& body = footing(d,
                                {in_room(61.4, 58.4), in_room(61.6, 58), in_room(68, 52), in_room(71, 52),
                                 in_room(72, 51), in_room(81, 51), in_room(82.6, 54), in_room(81, 58.4)},
                                rubber, 4)
                            .depth(12);
    d.stroke(curve({in_room(66, 55), in_room(70, 57.3), in_room(76, 56.4), in_room(78, 53.6)}), {2, 4, 4, 2},
             shaded(rubber, 0.3))
        .detail()
        .on(body);
    d.part();
    // The beak begins at 80 and the head, which comes next, reaches to 81, so the seam disappears
    // under it.
    footing(d,
            {in_room(80, 48.6), in_room(84.6, 48.2), in_room(85, 49.2), in_room(84, 50.4), in_room(80, 51)},
            orange, 6)
        .depth(4);
    d.line_to(in_room(80.6, 49.7), in_room(84.4, 49.3), 1.4, rust).detail();
    d.part();
    in_room.box(d, 72, 46, 81, 52.6, rubber, 12).depth(9);
    d.ellipse(in_room(73.6, 47.6), 11, 7, lit(rubber, 0.6), -20).detail();
    d.part();
    // One frame of the round, the last, has the eye shut. If there is just one frame, it is that
    // one.
    const bool blinks = m.frame == m.frames - 1;
    const Point eye = in_room(78.2, 48.4);
    if (blinks) {
        d.line_to(eye + Point{-13, 0}, eye + Point{13, 0}, 3, ink).detail();
    } else {
        d.circle(eye, 15, cream);
        d.circle(eye + Point{-6, -6 + m.wave() * 2}, 7, ink).detail();  // at who stands on its head
    }
    // Drawn last, over the line where the duck meets the water. The 26 bubbles go from 58 to
    // 84.25, and each gets its own phase, so they don't swell together.
    for (int i = 0; i < 26; ++i) {  // foam around it
        const double x = 58 + i * 1.05;
        d.part();
        d.circle(in_room(x, 58.2), 8 + 6 * scatter(i, 3) + m.wave(1, scatter(i)), cream).depth(3);
    }
}

// Who runs into its bell comes out of the mouthpiece.
void tuba(Drawing& d, const Moment& m) {
    constexpr half::InRoom in_room{28, 58};
    d.outline = 2.2;
    const double breath = m.wave() * 1.5;
    // Draws a tube and then its shine: the same way again, moved up and to the left by 0.35 of the
    // width and 0.14 as wide. For 13 that is 4.55 and 1.82. The way is taken by value because its
    // corners are moved for the second stroke. Both lists of radii are made as long as the way,
    // one for each point.
    const auto pipe = [&](std::vector<Point> way, double wide) {
        d.part();
        std::vector<double> radii(way.size(), wide);
        d.stroke(way, radii, brass).depth(wide * 0.7);
        for (Point& corner : way) corner = corner - Point{wide * 0.35, wide * 0.35};
        d.stroke(way, std::vector<double>(way.size(), wide * 0.14), lit(brass, 0.6)).detail();
    };
    pipe(curve({in_room(50, 72), in_room(50, 79), in_room(44, 79.5), in_room(39, 79), in_room(38.6, 72),
                in_room(39, 66)}),
         13);
    pipe(curve({in_room(46, 72), in_room(46, 76), in_room(42.6, 76), in_room(42.6, 70), in_room(42.6, 66)}),
         9);
    // The pipe that is run through, from the bell at the right over the top and down to the
    // mouthpiece. It comes after the two thinner ones, so it crosses in front of them, and it
    // alone swells with the breath.
    pipe(curve({in_room(53, 69.5), in_room(48.4, 69.5), in_room(47, 68.4), in_room(47, 65.4),
                in_room(45.4, 64), in_room(36.6, 64), in_room(35, 65.6), in_room(35, 82), in_room(35, 89)}),
         15 + breath);
    for (const double x : {38.4, 40.8, 43.2}) {  // valves; one is down
        d.part();
        in_room.box(d, x, 66, x + 1.6, 73, lit(brass, 0.25), 5).depth(5);
        // Only 40.8 lies between 40 and 42, so the middle valve sits 0.8 lower. Cap and stem are
        // both measured from top and go down with it.
        const double top = x > 40 && x < 42 ? 65.4 : 64.6;
        in_room.box(d, x + 0.5, top, x + 1.1, 66.2, smoke, 2).flat();
        in_room.box(d, x - 0.1, top - 0.5, x + 1.7, top, enamel, 4).depth(2);
    }
    d.part();  // the bell
    const Shape& bell = d.polygon({in_room(51, 67.8), in_room(54, 66.4), in_room(57, 63.4), in_room(58, 62.4),
                                   in_room(58, 74.8), in_room(57, 74), in_room(54, 72), in_room(51, 71)},
                                  brass, 5)
                            .depth(12);
    // The dark mouth goes from 67 to 71, and the two pieces of rim below leave the same stretch
    // open. Move one and the other has to follow.
    d.polygon({in_room(53, 67), in_room(58, 67), in_room(58, 71), in_room(53, 71)}, shaded(rust, 0.55))
        .detail()
        .on(bell);
    d.stroke(curve({in_room(54, 66.6), in_room(56.4, 64.8), in_room(57.6, 63.2)}), {1, 3, 1}, lit(brass, 0.6))
        .detail()
        .on(bell);
    d.part();
    in_room.box(d, 57.5, 62, 58.2, 67, lit(brass, 0.3), 4).depth(3);
    in_room.box(d, 57.5, 71, 58.2, 75, lit(brass, 0.3), 4).depth(3);
    d.part();  // the mouthpiece
    // Covers the end of the pipe, which stops at 89, between 87 and 90.
    d.polygon({in_room(34, 87), in_room(36, 87), in_room(37, 90), in_room(33, 90)}, enamel, 3).depth(5);
}

void giant_bed(Drawing& d, const Moment&) {
    constexpr auto in_room = [](double x, double y) { return at(x - 50, y - 84); };
    d.outline = 3;
    for (const double x : {57.0, 76.6}) {
        d.part();
        d.line_to(in_room(x, 90), in_room(x, 91.6), 14, oak).depth(6);
    }
    d.part();
    const Shape& sheet =
        footing(d, {in_room(56, 88), in_room(77, 88), in_room(77, 91), in_room(55, 91)}, enamel, 6).depth(8);
    for (double x = 57; x < 77; x += 2)
        d.line_to(in_room(x, 88), in_room(x, 91), 3, lit(sky, 0.3)).detail().on(sheet);
    d.part();  // a blanket, of which a corner hangs down to run up
    // After the sheet and before pillow and post, so it lies on the one and under the others.
    const Shape& blanket =
        footing(d,
                {in_room(52, 92), in_room(56, 88), in_room(58, 88), in_room(60, 87), in_room(66, 87),
                 in_room(68, 88), in_room(69, 88), in_room(69, 90), in_room(60, 90.6), in_room(57, 92)},
                lining, 2)
            .depth(10);
    for (int i = 0; i < 9; ++i)
        for (int row = 0; row < 5; ++row) {
            // Odd rows are moved by one unit, half the distance between two patches, which makes
            // the diamonds alternate. The grid is wider than the blanket, so each patch is bound
            // to it by on().
            const Point patch = in_room(53.4 + i * 2 + row % 2, 87.7 + row * 0.95);
            d.polygon(
                 {patch + Point{0, -11}, patch + Point{11, 0}, patch + Point{0, 11}, patch + Point{-11, 0}},
                 row % 2 ? rgb(255, 199, 168) : honey)
                .detail()
                .on(blanket);
        }
    d.part();
    d.blob({in_room(70, 88.1), in_room(72.6, 88), in_room(75.8, 88.1), in_room(76, 89.2), in_room(73, 89.6),
            in_room(70, 89.2)},
           cream)
        .depth(5);
    d.part();
    const Point left = in_room(76, 86), right = in_room(78, 92);
    d.box(left.x, left.y, right.x, right.y, oak, 6).depth(9);
}

// Lives under the bed, and is afraid of what runs through there.
void monster(Drawing& d, const Moment& m) {
    constexpr auto in_room = [](double x, double y) { return at(x - 97, y - 80); };
    d.outline = 3;
    const Shape& coat =
        d.polygon({in_room(98, 84), in_room(106, 84), in_room(106, 91), in_room(98, 91)}, fur, 8).depth(12);
    // Hairs start a little inside the coat, and the line of 5 by 12 pixels leads down from there.
    for (int i = 0; i < 60; ++i) {
        const Point from = in_room(98.3 + 7.4 * scatter(i), 85 + 5.4 * scatter(i, 1));
        d.line_to(from, from + Point{5, 12}, 1.8, shaded(fur, 0.25)).detail().on(coat);
    }
    for (const double side : {-1.0, 1.0}) {
        d.part();
        const Point eye = in_room(102 + side * 1.7, 86.4);
        d.circle(eye, 40, cream).depth(5);
        // Both eyes get the same wave without the side's sign, so they look the same way and don't
        // squint.
        d.circle(eye + Point{m.wave() * 14, 22}, 11, ink).detail();
        // Here the inner end is the higher one, 54 against 40, the reverse of the rabbit's brows:
        // it is afraid.
        d.line_to(eye + Point{side * 38, -40}, eye + Point{-side * 18, -54}, 5, shaded(fur, 0.5)).detail();
    }
    d.part();
    d.box(in_room(99.4, 0).x, in_room(0, 88.6).y, in_room(104.6, 0).x, in_room(0, 90.2).y, ink, 16).flat();
    for (int i = 0; i < 8; ++i) {  // they chatter
        // In odd frames both rows draw back by 0.12 from 89.4, which opens a gap of 0.24; in even
        // frames they meet. The teeth are 0.5 wide and 0.56 apart.
        const double x = 99.8 + i * 0.56, open = m.frame % 2 ? 0.12 : 0;
        const Point upper = in_room(x, 88.7), lower = in_room(x + 0.5, 89.4 - open);
        d.box(upper.x, upper.y, lower.x, lower.y, cream, 3).flat();
        d.box(upper.x, in_room(0, 89.4 + open).y, lower.x, in_room(0, 90.1).y, cream, 3).flat();
    }
    d.part();  // the bed
    const Point left = in_room(97.4, 81.6), right = in_room(106.6, 84.4);
    d.box(left.x, left.y, right.x, right.y, oak, 4).depth(8);
    d.part();
    d.box(left.x + 12, in_room(0, 80.2).y, right.x - 12, in_room(0, 82.4).y, lining, 12).depth(7);
    // After the bed, or the fingers would be behind its edge. They reach to 84.5, just past the
    // wood's 84.4.
    for (const double side : {-1.0, 1.0}) {  // hands that hold on to it
        d.part();
        for (int finger = 0; finger < 3; ++finger)
            d.line_to(in_room(102 + side * 3 + finger * 0.5 - 0.5, 83.4),
                      in_room(102 + side * 3 + finger * 0.5 - 0.5, 84.5), 8, fur)
                .depth(3);
    }
}

// Left end, middle and right end, in three colours
void mattress(Drawing& d, const Moment& m) {
    constexpr Color ticking[] = {rose, rgb(126, 178, 224), rgb(250, 204, 110)};
    // The frame holds two choices: the remainder by 3 is the piece, the quotient the colour. Frame
    // 5 is a right end in the second colour, and from frame 9 on it starts again.
    const int part = m.frame % 3;
    // Only a real end stops inside the 64 pixels and shows its round corners; on the other sides
    // the box runs 20 past the edge, so pieces join without a seam. The stripes help: they are 16
    // apart and begin at 8, so the last, at 56, is 16 from the next piece's first.
    const Shape& cover =
        d.box(part == 0 ? 2 : -20, 3, part == 2 ? 62 : 84, 61, ticking[m.frame / 3 % 3], 16).depth(8);
    for (int i = 0; i < 4; ++i)
        d.line_to({8.0 + i * 16, 0}, {8.0 + i * 16, 64}, 2.6, cream).detail().on(cover);
    d.line_to({-20, 32}, {84, 32}, 2, shaded(ticking[m.frame / 3 % 3], 0.35)).detail().on(cover);
    d.circle({32, 32}, 5, cream).flat();
}

// She has noticed. Her head is in the floor above.
void princess(Drawing& d, const Moment& m) {
    const double kick = m.wave() * 12;
    for (const double side : {-1.0, 1.0}) {
        d.part();
        // The knees move apart and together, but both feet go the same way, one rising while the
        // other sinks. With a kick of 12 the left foot is at (46, 144) and the right at (90, 132).
        const Point knee{80 + side * 20 + kick * side * 0.4, 96},
            foot{80 + side * 22 - kick, 138 - side * kick * 0.5};
        d.stroke({{80 + side * 16, 50}, knee, foot}, {9, 8, 7}, skin);
        d.stroke({foot + Point{-2, 4}, foot + Point{13, 8}}, {8, 6}, ice).depth(3);
    }
    d.part();
    const Shape& gown =
        d.blob({{50, -8}, {110, -8}, {138, 62}, {112, 76}, {80, 68}, {48, 76}, {22, 62}}, rose).depth(9);
    for (const double x : {52.0, 80.0, 108.0})
        d.line_to({80 + (x - 80) * 0.5, 0}, {x, 72}, 2, lit(rose, 0.5)).detail().on(gown);
    d.part();
    // Each piece is 22 wide and the next starts 19 further on, so the hem of the ceiling has no
    // holes. The tips hang to 10, 16 and 22 in turn.
    for (int i = 0; i < 6; ++i)  // plaster
        d.polygon({{24.0 + i * 19, -4}, {46.0 + i * 19, -4}, {36.0 + i * 19, 10.0 + i % 3 * 6}}, enamel, 2)
            .depth(3);
}

void pea(Drawing& d, const Moment&) {
    d.circle({48, 50}, 42, green_pea).depth(12);
    d.ellipse({34, 32}, 12, 8, lit(green_pea, 0.6), -30).detail();
    paint_eyes(d, {50, 46}, 24, 9, {0, -1});
    d.stroke(curve({{36, 64}, {50, 74}, {64, 64}}), {2.6}, ink).detail();
}

// Of glass; the other one was lost.
void slipper(Drawing& d, const Moment&) {
    constexpr auto in_room = [](double x, double y) { return at(x - 74, y - 31); };
    const Color glass = rgb(170, 222, 244);
    d.outline = 3;
    const Shape& shoe =
        d.polygon({in_room(75, 38.2), in_room(76, 38), in_room(86, 33), in_room(88, 33), in_room(88, 38.2),
                   in_room(87, 38.2), in_room(86.4, 35.6), in_room(84, 36), in_room(80, 38.2)},
                  glass, 3)
            .fade(lit(glass, 0.5))
            .depth(10);
    for (const double x : {78.0, 81.0, 84.0})
        d.line_to(in_room(x, 39), in_room(x + 2.4, 33), 5, cream).detail().see_through(0.6).on(shoe);
    d.part();
    d.polygon({in_room(78, 36), in_room(79, 35.2), in_room(80, 36), in_room(79, 37.2)}, rose, 3).depth(4);
    d.part();  // and its box
    const Point left = in_room(88, 36), right = in_room(92, 38);
    // The box is 4 narrower than its lid on either side and starts 8 below the lid's top. The lid
    // is 20 high and comes second, so it covers the upper 12.
    d.box(left.x + 4, left.y + 8, right.x - 4, right.y, rose, 2).depth(7);
    d.part();
    d.box(left.x, left.y, right.x, left.y + 20, lit(rose, 0.4), 3).depth(5);
    paint_text(d, "LEFT", {left.x + 32, left.y + 29}, 22, enamel);
}

// The three with a size are those drawn in pixels; those in room coordinates name none.
const Table<Motif> pictures{
    {"city_tophat", top_hat},
    {"city_rubberduck", bath},
    {"city_tuba", tuba},
    {"city_giantbed", giant_bed},
    {"city_monster", monster},
    {"city_mattress", mattress, 64, 64},
    {"city_princess", princess, 160, 160},
    {"city_pea", pea, 96, 96},
    {"city_slipper", slipper},
};

}  // namespace

}  // namespace art

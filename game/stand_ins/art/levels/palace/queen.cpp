/*
 * Paints the queen's head with its long tongue, a tile of her teeth, a chart of her insides and
 * her beating heart. The head and the chart are laid out through two different in_room origins,
 * the teeth and the heart in picture points. In both large pictures the order matters: bodies come
 * first, then hollows are painted over them, and details go on last. The Moment shuts her eye and
 * drives the heart, while teeth and chart stay still.
 */
#include "game/stand_ins/art/ground.h"

// She receives lying down, with her tongue out, and is shown cut open, as on a doctor's chart.
namespace art {

namespace {

constexpr Color powder = rgb(250, 232, 224), tongue = rgb(196, 48, 70), flesh = rgb(140, 44, 66),
                hollow = rgb(244, 186, 172), gown = rgb(58, 110, 138), gold = rgb(245, 213, 71),
                hair = rgb(236, 232, 240);

constexpr half::InRoom in_room{11, 12};

void tongue_like_a_carpet(Drawing& d) {
    d.part();
    // The upper edge is the path along which she receives: flat at 42, a slope from 36 to 48, then
    // flat at 36, level with the floor of her mouth.
    const Shape& carpet =
        d.polygon({in_room(12, 42), in_room(36, 42), in_room(48, 36), in_room(88, 36), in_room(88, 39),
                   in_room(50, 40), in_room(40, 44.6), in_room(15, 44.6), in_room(12.4, 43.6)},
                  tongue, 3)
            .depth(8);
    d.stroke({in_room(13, 43.9), in_room(40, 43.9), in_room(50, 39.2), in_room(62, 39.2)}, {2.4}, gold)
        .detail()
        .on(carpet);
    for (int i = 0; i < 30; ++i)
        d.ellipse(in_room(14 + i * 0.75, 42.9 + i % 2 * 0.3), 3.4, 2, lit(tongue, 0.3)).detail().on(carpet);
    // These tufts rise 0.65 for every 1.3 across, the same slope as the tongue's between 36 and
    // 48, so they keep an even distance from its edge.
    for (int i = 0; i < 9; ++i)
        d.ellipse(in_room(38 + i * 1.3, 41.8 - i * 0.65), 3.4, 2, lit(tongue, 0.3)).detail().on(carpet);
    d.part();  // the stud
    d.circle(in_room(34, 41), 17, gold).depth(5);
    d.ellipse(in_room(33.7, 40.6), 5, 3, cream).detail();
}

void head(Drawing& d, const Moment& m) {
    d.part();  // a wig that would fill a bed
    for (int row = 0; row < 3; ++row)
        for (int i = 0; i < 9; ++i) {
            // The i * i term makes each row drop faster towards the back: in the lowest row the
            // first curl is at 20.4 and the ninth at 29.52. Rows stand 2.2 apart and the highest
            // goes first, so lower curls overlap it.
            const Point at =
                in_room(70 + i * 2.5 + row * 0.9, 20.4 + i * i * 0.13 + i * 0.1 - (2 - row) * 2.2);
            d.circle(at, 31, hair).depth(7);
            d.stroke(curve({at + Point{-12, 4}, at + Point{0, -12}, at + Point{12, 2}, at + Point{2, 8}}),
                     {2.2}, shaded(hair, 0.22))
                .detail();
        }
    d.part();
    // Head and jaw are two shapes with a gap from 32.6 to 36, which becomes the open mouth. Both
    // references are kept for the cheeks further down, so the Drawing must not move earlier
    // shapes.
    const Shape& face = d.polygon({in_room(62, 32), in_room(62, 31), in_room(58, 31), in_room(57.9, 28),
                                   in_room(62, 26), in_room(62.4, 22.4), in_room(70, 21), in_room(84, 23),
                                   in_room(90, 30), in_room(90, 32.6), in_room(62, 32.6)},
                                  powder, 6)
                            .depth(9);
    const Shape& chin = d.polygon({in_room(61, 36), in_room(62, 36), in_room(90, 36), in_room(90, 46),
                                   in_room(78, 45), in_room(70, 44), in_room(63, 44), in_room(61.6, 40)},
                                  powder, 6)
                            .depth(9);
    d.ellipse(in_room(72, 41), 40, 24, mix(powder, rose, 0.45)).detail().on(chin);
    d.ellipse(in_room(73, 29), 40, 22, mix(powder, rose, 0.45)).detail().on(face);
    d.ellipse(in_room(59.4, 30.5), 6, 4, shaded(powder, 0.5)).detail();
    d.circle(in_room(69, 38.6), 4, ink).detail();  // a beauty spot

    d.part();  // lips
    d.stroke(curve({in_room(61.4, 31.6), in_room(63, 31.2), in_room(66, 31.6)}), {7, 9, 3}, red);
    d.stroke(curve({in_room(61.2, 36.8), in_room(63, 37), in_room(66, 36.6)}), {7, 9, 3}, red);

    d.part();
    // The last frame is the blink. The eye's height falls from 21 to 3 and the pupil from 8 to
    // 0.8; the + 1 keeps the white from becoming too thin. If there were just one frame, it would
    // count as the last and the eye would be shut.
    const double open = m.frame == m.frames - 1 ? 0.1 : 1;
    d.ellipse(in_room(66.4, 26.4), 22, 20 * open + 1, cream).flat();
    d.circle(in_room(65.6, 26.8), 8 * open, ink).detail();
    d.stroke(curve({in_room(64.6, 23.9), in_room(66.6, 23), in_room(69, 24)}), {4, 5, 3}, brick);
    for (int i = 0; i < 3; ++i)
        d.line_to(in_room(65 + i, 25.1), in_room(64.6 + i * 1.2, 24.4), 1.6, ink).detail();

    d.part();  // and a crown that is too small
    d.polygon({in_room(71, 15.4), in_room(70.4, 12.6), in_room(72.4, 14), in_room(74, 12.2),
               in_room(75.6, 14), in_room(77.6, 12.6), in_room(77, 15.4)},
              gold, 1)
        .depth(4);
}

void inside_the_mouth(Drawing& d) {
    // Fills the gap between head and jaw, and begins at 31, above the head's lower edge at 32.6,
    // so no seam is left.
    const Shape& mouth =
        d.polygon({in_room(64, 31), in_room(92, 31), in_room(92, 36), in_room(64, 36)}, shaded(hollow, 0.1))
            .detail();
    for (int i = 0; i < 6; ++i)
        d.ellipse(in_room(67 + i * 4.2, 31), 30, 9, shaded(hollow, 0.24)).detail().on(mouth);
    d.stroke({in_room(64, 32), in_room(64.6, 31), in_room(92, 31)}, {5}, tongue).flat();
    // Teeth are 1.3 wide and 1.5 apart, standing on the mouth's floor at 36. The fourth, from 70.7
    // to 72, is gold.
    for (int i = 0; i < 5; ++i)  // back teeth, one of them gold
        d.box(in_room(66.2 + i * 1.5, 34.9).x, in_room(0, 34.9).y, in_room(67.5 + i * 1.5, 0).x,
              in_room(0, 36).y, i == 3 ? gold : cream, 4)
            .flat();
    d.part();
    d.blob({in_room(82, 31), in_room(84, 31), in_room(83.8, 33), in_room(84.1, 34.4), in_room(83, 35),
            in_room(81.9, 34.4), in_room(82.2, 33)},
           tongue)
        .depth(5);
}

void queen(Drawing& d, const Moment& m) {
    // The mouth follows the head because it is painted into the gap there.
    head(d, m);
    tongue_like_a_carpet(d);
    inside_the_mouth(d);
}

// Upper teeth: they fly up with her jaw.
void teeth(Drawing& d, const Moment&) {
    // Overlaps the 64 by 128 picture by six on each side, so gum colour fills it to the border and
    // shows in the gaps between the teeth.
    d.box(-6, -6, 70, 134, tongue).detail();
    for (int row = 0; row < 2; ++row)
        for (int i = 0; i < 2; ++i) {
            d.part();
            // Two columns and two rows, each tooth 31 by 62. The gold one is at the lower left.
            d.box(1 + i * 31, 1 + row * 64, 32 + i * 31, 63 + row * 64, row == 1 && i == 0 ? gold : cream, 9)
                .depth(6);
        }
}

namespace chart {

constexpr half::InRoom in_room{85, 28};

// Paints a wall along the outline and then the hollow, which covers the part of the wall lying
// inside. corners must not be empty, since its first point is read.
void cavity(Drawing& d, std::vector<Point> corners) {
    std::vector<Point> lining = corners;
    // The stroke is not closed by itself, so the first point is added again; without it one side
    // would lack a wall.
    lining.push_back(corners.front());
    d.part();
    d.stroke(lining, {8}, tongue).flat();
    d.part();
    // The move comes last, after the copy has been made, because corners may not be relied on
    // afterwards.
    d.polygon(std::move(corners), hollow).detail();
}

void legs(Drawing& d) {
    // The same leg twice, five units apart. She lies on her back, so the feet point upwards, with
    // shoes above the ankles.
    for (const double x : {0.0, 5.0}) {
        d.part();
        d.stroke(curve({in_room(152 + x, 44), in_room(158 + x, 39), in_room(159 + x, 32)}), {34, 26, 17},
                 cream)
            .depth(8);
        d.part();
        d.polygon({in_room(157.4 + x, 32.6), in_room(157.6 + x, 29), in_room(162 + x, 28.4),
                   in_room(165 + x, 29.4), in_room(161 + x, 32.6)},
                  red, 5)
            .depth(6);
    }
}

void ruff(Drawing& d) {
    // The frill is in two pieces, from 29.6 upwards and from 38 downwards. The space between them
    // is left free for the gullet, which opens from 31 to 36.
    for (int i = 0; i < 5; ++i) {
        d.part();
        d.ellipse(in_room(88.6 + i % 2 * 0.6, 29.6 - i * 1.3), 44, 15, hair).depth(5);
    }
    for (int i = 0; i < 9; ++i) {
        d.part();
        d.ellipse(in_room(87.6 + i % 2 * 0.6, 38 + i * 1.3), 34, 15, hair).depth(5);
    }
}

void skin_and_ribs(Drawing& d) {
    d.part();
    const Shape& dress =
        d.blob({in_room(89, 30), in_room(104, 29), in_room(124, 31), in_room(146, 36), in_room(162, 40),
                in_room(168.5, 50), in_room(168, 62), in_room(168, 70), in_room(160, 75), in_room(130, 76.5),
                in_room(104, 74), in_room(92, 66), in_room(88.6, 50)},
               gown)
            .depth(16);
    for (int i = 0; i < 60; ++i) {
        // Fifteen columns and four rows, with every other row shifted by 2.7, half a step. Diamond
        // 16 is the second of the second row, at 98.1, 45.
        const Point at = in_room(90 + i % 15 * 5.4 + i / 15 % 2 * 2.7, 31 + i / 15 * 14);
        d.polygon({at + Point{0, -9}, at + Point{6, 0}, at + Point{0, 9}, at + Point{-6, 0}}, gold)
            .detail()
            .on(dress);
    }
    d.part();
    // Laid over the dress and slightly smaller, so gown and diamonds remain as a rim around the
    // cut.
    const Shape& meat = d.blob({in_room(89, 31), in_room(104, 31.4), in_room(122, 34.4), in_room(146, 40),
                                in_room(162, 42.6), in_room(166, 52), in_room(166, 66), in_room(164, 71.6),
                                in_room(130, 73), in_room(106, 70), in_room(91, 66), in_room(88.4, 48)},
                               flesh)
                            .flat();
    for (int i = 0; i < 7; ++i)
        d.stroke(curve({in_room(101 + i * 4, 32 + i * 0.8), in_room(103.5 + i * 4, 35 + i * 0.6),
                        in_room(102 + i * 4, 38.6 + i * 0.1)}),
                 {6, 6, 3}, cream)
            .flat()
            .on(meat);
}

void bowels(Drawing& d, const Moment&) {
    // The legs go before the dress, which covers their upper ends; the cavities come after all the
    // flesh they are cut into.
    legs(d);
    skin_and_ribs(d);
    ruff(d);
    cavity(d, {in_room(87, 31), in_room(112, 31), in_room(112, 34), in_room(120, 34), in_room(120, 37),
               in_room(128, 37), in_room(128, 63), in_room(99, 63), in_room(99, 61), in_room(88, 50),
               in_room(88, 36), in_room(87, 36)});
    // One outline for the whole winding passage: right along 45 to 50, back left along 54 to 59,
    // down near 132 to 140, and out to both sides along 64 to 68.
    cavity(d, {in_room(127, 45), in_room(136, 45), in_room(136, 42), in_room(150, 42), in_room(150, 45),
               in_room(157, 45), in_room(157, 59), in_room(140, 59), in_room(140, 64), in_room(144, 64),
               in_room(144, 61), in_room(158, 61), in_room(158, 64), in_room(172, 64), in_room(172, 68),
               in_room(116, 68), in_room(116, 64), in_room(132, 64), in_room(132, 54), in_room(150, 54),
               in_room(150, 50), in_room(127, 50)});
    // These two boxes open doors by painting over walls, the first at the gullet's entrance and
    // the second between stomach and bowel. They have to follow both cavities, or the walls would
    // be drawn shut again. Each stops 0.1 short above and below, to leave the ceiling and the
    // floor alone.
    d.box(in_room(86.4, 0).x, in_room(0, 31.1).y, in_room(89, 0).x, in_room(0, 35.9).y, hollow).detail();
    d.box(in_room(126, 0).x, in_room(0, 45.1).y, in_room(129, 0).x, in_room(0, 49.9).y, hollow).detail();
    for (int i = 0; i < 8; ++i) {  // as a bowel goes
        // Runs from 131 to 159. The upper passage gets rings below 157, the middle one just
        // between 134 and 157 because it starts at 132, and the lowest gets one each time, shifted
        // by four.
        const double x = 131 + i * 4;
        if (x < 157)
            d.stroke(curve({in_room(x, 45.2), in_room(x + 0.7, 47.5), in_room(x, 49.9)}), {2.4},
                     shaded(hollow, 0.2))
                .detail();
        // Bends the other way from the rings above, as this stretch leads back to the left.
        if (x > 134 && x < 157)
            d.stroke(curve({in_room(x, 54.2), in_room(x - 0.7, 56.5), in_room(x, 58.9)}), {2.4},
                     shaded(hollow, 0.2))
                .detail();
        d.stroke(curve({in_room(x + 4, 64.2), in_room(x + 4.7, 66), in_room(x + 4, 67.9)}), {2.4},
                 shaded(hollow, 0.2))
            .detail();
    }
    d.part();  // a gallstone
    d.blob({in_room(142, 50.1), in_room(142, 48.5), in_room(142.6, 48), in_room(143.4, 48),
            in_room(144, 48.5), in_room(144, 50.1)},
           moss)
        .depth(5);
    // The ceiling steps down towards the right, so the last two folds start at 38 and not 33: at
    // 121 the ceiling is already at 37.
    for (int i = 0; i < 6; ++i)  // folds
        d.stroke(curve({in_room(91 + i * 6, i < 4 ? 33 : 38), in_room(94 + i * 6, 42),
                        in_room(91.6 + i * 6, 48 + i % 2 * 4)}),
                 {5}, shaded(hollow, 0.09))
            .detail();
    // Three series of scatter give x, y and size. For values from 0 to 1 the spots stay between
    // 101 and 127 across and 38 and 59 down, inside the stomach.
    for (int i = 0; i < 40; ++i)
        d.circle(in_room(101 + scatter(i) * 26, 38 + scatter(i, 1) * 21), 2 + scatter(i, 2) * 4,
                 lit(hollow, 0.35))
            .detail();
}

}  // namespace chart

void heart(Drawing& d, const Moment& m) {
    // Negative halves of the wave are cut to zero, so the heart swells and then rests at its own
    // size and never shrinks below it. At a wave of 1 it is 1.12 times as large.
    const double beats = 1 + std::max(0.0, m.wave()) * 0.12;
    // Puts the origin in the middle of the 128 by 128 picture before scaling, so the heart, drawn
    // around 0, 0, grows evenly to all sides. At its fullest the body reaches 46 * 1.12 = 51.5
    // from the middle, within the 64 there are.
    d.place = d.place.at({64, 64}).scaled(beats, beats);
    d.part();
    d.blob({{0, -24}, {22, -44}, {46, -26}, {36, 10}, {0, 46}, {-36, 10}, {-46, -26}, {-22, -44}}, red)
        .depth(10);
    d.stroke({{8, -34}, {12, -56}}, {7, 6}, sea);
    d.ellipse({-22, -20}, 9, 6, cream, -30).detail();
}

const Table<Motif> pictures{
    {"palace_queen", queen, 1312, 544},
    {"palace_teeth", teeth, 64, 128},
    {"palace_bowels", chart::bowels, 1392, 784},
    {"palace_heart", heart, 128, 128},
};

}  // namespace

}  // namespace art

// Up two beans that have grown overnight, and past the nose of the one who lives there

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Paints two beanstalks with leaves to stand on, and the giant behind them. He is split between
// the two pictures: his nose, and the mist he stands in, belong to the beanstalks, while the rest
// of him is in the other one, which has no nose. What joins them is room position 66, the middle
// of the nose in one and of the face in the other, so a change to either has to be made in both.
// Each picture has its own origin, and mixing up stalks and tall would put a shape in the wrong
// place.
constexpr half::InRoom stalks{18, 2}, tall{46, 2};
constexpr Color green = mix(leaf, moss, 0.35), mist = mix(cream, ice, 0.35), face = mix(skin, rose, 0.15),
                ginger = mix(orange, rust, 0.35), coat = mix(brick, grape, 0.4);

void big_leaf(Drawing& d, const half::InRoom& room, double stem, double tip, double y) {
    d.part();
    // Which way the leaf points, so one outline serves both sides. With stem 26 and tip 21 it is
    // -1, and the upper edge runs 26, 23.5, 21.6, 20.6: the leaf reaches 0.4 past its tip.
    const double far = tip > stem ? 1 : -1;
    d.blob(room({{stem, y - 0.2},
                 {stem + far * 2.5, y - 0.1},
                 {tip - far * 0.6, y - 0.1},
                 {tip + far * 0.4, y + 0.5},
                 {stem + far * 3, y + 1.6},
                 {stem, y + 1.1}}),
           leaf)
        .depth(5);
    d.line_to(room(stem, y + 0.5), room(tip - far, y + 0.5), 1.4, shaded(leaf, 0.35)).detail();
}

void stalk(Drawing& d, const half::InRoom& room, double left, double top, double bottom) {
    d.part();
    room.box(d, left, top, left + 5, bottom, green, 8).depth(14);
    // A band's low end is at y + 2.6, so stopping 3 above the bottom keeps it on the stalk. From
    // 16 to 74 that makes 13 bands, the last at 67.4.
    for (double y = top + 1; y < bottom - 3; y += 4.2)  // it has turned as it grew
        d.stroke(curve({room(left + 0.4, y + 2.6), room(left + 2.5, y + 1.8), room(left + 4.6, y)}), {2.6},
                 shaded(green, 0.25))
            .detail();
}

void beanstalk(Drawing& d, const Moment& m) {
    d.outline = 2;
    // Eight puffs. Their unevenness is seeded by x and not by the moment, so the mist holds still
    // from frame to frame.
    for (double x = 46; x < 90; x += 5.6) {  // what he stands in up to his chest
        d.part();
        d.circle(stalks(x + 2, 26.4 + scatter(static_cast<int>(x))), 56, mist).depth(6);
    }
    d.part();
    stalks.box(d, 44, 24, 92, 28, mist, 14).flat();
    d.part();
    for (const double side : {-1.0, 1.0})
        d.circle(stalks(66 + side * 3.6, 19.6), 36, mix(face, rose, 0.35)).depth(8);
    stalks.box(d, 62, 2, 70, 23, mix(face, rose, 0.2), 9).depth(16);
    // The nostrils are all that moves in this picture: both widen on the same wave.
    for (const double side : {-1.0, 1.0})
        d.ellipse(stalks(66 + side * 2, 21.8), 13 + 2 * m.wave(), 7 + 2 * m.wave(), shaded(face, 0.6))
            .detail();
    stalk(d, stalks, 26, 16, 74);
    stalk(d, stalks, 41, 24, 80);
    d.part();
    for (const double lean : {-3.0, 0.0, 3.4})
        d.stroke(curve({stalks(28.5, 73), stalks(28.5 + lean, 75.4), stalks(28 + lean * 1.6, 77)}), {4, 2},
                 green);
    d.blob(stalks({{24, 16.4}, {25, 12.6}, {28.6, 11}, {32, 13}, {33, 16.4}}), leaf).depth(6);
    // A stem is the edge of a stalk: 41 and 26 are left edges, and 31 is 26 plus a stalk's width
    // of 5.
    big_leaf(d, stalks, 41, 37, 54);
    big_leaf(d, stalks, 31, 36, 37);
    big_leaf(d, stalks, 26, 21, 48);
    big_leaf(d, stalks, 26, 20.4, 28);
    big_leaf(d, stalks, 26, 22, 64);
    for (const Point bean : {Point{24, 40}, Point{23.4, 57}, Point{37.4, 66}, Point{38, 33}}) {
        d.part();
        d.stroke(curve({stalks(bean.x, bean.y), stalks(bean.x + 1.6, bean.y + 2.4),
                        stalks(bean.x + 1, bean.y + 5)}),
                 {8}, mix(leaf, lemon, 0.3))
            .depth(3);
    }
}

void giant(Drawing& d, const Moment& m) {
    d.outline = 2;
    // Legs and boots come before the coat, whose hem hides the tops of the trousers.
    for (const double x : {52.0, 70.0}) {
        tall.box(d, x, 58, x + 12, 78, mix(sea, slate, 0.4), 6).depth(12);
        d.part();
        d.blob(tall({{x - 2, 80}, {x - 2, 75}, {x + 4, 72.6}, {x + 13, 73}, {x + 13.4, 80}}), bark).depth(14);
        tall.box(d, x - 2, 78.6, x + 13.4, 80, ink, 4).flat();
        d.part();
    }
    d.blob(tall({{48, 30}, {66, 26}, {86, 30}, {89, 46}, {86, 61}, {66, 64}, {49, 61}, {46.6, 46}}), coat)
        .depth(26);
    d.part();
    tall.box(d, 47.6, 54, 88, 58, bark, 4).depth(5);
    tall.box(d, 62, 53, 72, 59, honey, 6).depth(6);
    tall.box(d, 64, 54.6, 70, 57.4, bark, 4).flat();
    for (const double y : {44.0, 49.0}) d.circle(tall(67, y), 12, honey).depth(4);
    d.part();
    // The beard starts at 26 and the face, painted after it, ends at 27, so the chin covers the
    // seam.
    d.blob(tall({{50, 26}, {84, 26}, {82, 36}, {74, 40}, {67, 44}, {59, 40}, {52, 35}}), ginger).depth(16);
    d.part();  // he smells somebody
    tall.box(d, 50, 1, 82, 27, face, 60).depth(22);
    d.part();
    for (const double side : {-1.0, 1.0}) {
        const Point eye = tall(66 + side * 8.6, 11.4);
        d.circle(eye, 40, cream).flat();
        // The offset isn't multiplied by side, so both pupils shift together and he looks down at
        // one spot.
        d.circle(eye + Point{-12 + 10 * m.wave(), 18}, 15, ink).detail();
        // The outer end is at 5.6 and the inner one at 8, lower down: that makes the frown.
        d.stroke({tall(66 + side * 12.6, 5.6), tall(66 + side * 5.2, 8)}, {13}, ginger).flat();
    }
    d.part();
    d.blob(tall({{49, 8}, {50, 1}, {82, 1}, {83, 8}, {78, 4}, {66, 3}, {54, 4}}), ginger).depth(5);
}

const Table<Motif> overnight{{"spr_farmbeanstalk", beanstalk}, {"spr_farmgiant", giant}};

}  // namespace

}  // namespace art

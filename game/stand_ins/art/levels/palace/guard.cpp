/*
 * Paints a palace guard as one tall still picture, and his face as three separate overlays: stern,
 * laughing, and laughing as a reflection. The pictures table at the end ties each name to a
 * function and a size; the function gets a Drawing to add shapes to and a Moment to animate by.
 * The guard is built from his legs up to his hat in coordinates that in_room turns into picture
 * points, while the faces use picture points directly, centred on x 112. Just the two laughing
 * faces read the Moment.
 */
#include "game/stand_ins/art/ground.h"

// He mustn't move a muscle, and nobody has said anything about the one that laughs.
namespace art {

namespace {

constexpr Color coat = rgb(224, 72, 70), gold = rgb(245, 213, 71), bearskin = rgb(96, 84, 104),
                trousers = rgb(92, 100, 140), skin_ = rgb(250, 208, 176), belt = rgb(252, 248, 240);

// Body positions pass through this, but radii, stroke widths and small offsets do not. A change
// here moves the points and leaves those sizes as they were.
constexpr half::InRoom in_room{142, 4};

void legs(Drawing& d) {
    for (const double x : {158.0, 174.0}) {
        d.part();
        // A box wants its edges one by one, so each is converted with a zero for the other axis,
        // which works as long as in_room keeps x and y apart. The trousers start at 48, two units
        // above the tunic's hem at 50, and end at 58.4, below the boot tops at 51, so neither
        // joint shows a gap.
        d.box(in_room(x, 0).x, in_room(0, 48).y, in_room(x + 8, 0).x, in_room(0, 58.4).y, trousers, 3)
            .depth(10);
        d.box(in_room(x + 6, 0).x, in_room(0, 48).y, in_room(x + 6.6, 0).x, in_room(0, 57.6).y, coat)
            .detail();
    }
    // Both boots are one shape moved along and point the same way: 152 to 168 and 169 to 185,
    // which leaves one unit free between them.
    for (const double x : {152.0, 169.0}) {  // polished until one can see one's face in them
        d.part();
        // The reference is held while more shapes are added and is then handed to on(), so it
        // relies on the Drawing keeping earlier shapes where they are.
        const Shape& boot =
            d.polygon({in_room(x + 7, 51), in_room(x + 16, 51), in_room(x + 16, 60), in_room(x, 60),
                       in_room(x - 0.4, 56), in_room(x + 2, 53), in_room(x + 6, 52.4)},
                      shaded(bearskin, 0.2), 12)
                .depth(8);
        d.ellipse(in_room(x + 14, 53.4), 6, 22, lit(bearskin, 0.5)).detail().on(boot);
        d.box(in_room(x, 0).x, in_room(0, 59.2).y, in_room(x + 16, 0).x, in_room(0, 60).y, ink)
            .detail()
            .on(boot);
    }
}

void tunic(Drawing& d) {
    d.part();
    const Shape& cloth = d.polygon({in_room(150, 34), in_room(156, 28), in_room(184, 28), in_room(190, 34),
                                    in_room(193.2, 34), in_room(193.2, 44), in_room(191, 47),
                                    in_room(185, 50), in_room(155, 50), in_room(149, 47)},
                                   coat, 2)
                             .depth(15);
    // The two belts run from shoulder to hem and cross at 170, 39, on the middle line that the
    // buckle and the buttons also keep to.
    d.stroke({in_room(158, 28), in_room(182, 50)}, {14}, belt).detail().on(cloth);
    d.stroke({in_room(182, 28), in_room(158, 50)}, {14}, belt).detail().on(cloth);
    d.box(in_room(148, 0).x, in_room(0, 45).y, in_room(192, 0).x, in_room(0, 47.4).y, belt)
        .detail()
        .on(cloth);
    d.part();
    d.box(in_room(167, 0).x, in_room(0, 44.4).y, in_room(173, 0).x, in_room(0, 48).y, gold, 5).depth(5);
    // Buttons land at 36.4, 39.1 and 41.8; a fourth at 44.5 would run into the buckle, which
    // starts at 44.4.
    for (int i = 0; i < 3; ++i) {
        d.part();
        d.circle(in_room(170, 36.4 + i * 2.7), 9, gold).depth(3);
    }
    d.part();
    d.polygon({in_room(159, 28), in_room(163, 26), in_room(163.4, 28.6), in_room(159, 28.6)}, gold).flat();
    for (const double side : {-1.0, 1.0}) {  // epaulettes
        // Mirrors the shoulder about 170, which gives centres at 156.6 and 183.4.
        const double x = 170 + side * 13.4;
        d.part();
        d.box(in_room(x - 3.4, 0).x, in_room(0, 28).y, in_room(x + 3.4, 0).x, in_room(0, 29.5).y, gold, 6)
            .depth(4);
        // Eleven threads start 0.6 apart and end 0.62 apart, so the fringe spreads a little: six
        // units wide at the top, 6.2 at the bottom.
        for (int i = 0; i < 11; ++i)
            d.line_to(in_room(x - 3 + i * 0.6, 29.5), in_room(x - 3.1 + i * 0.62, 31.4), 2.6, gold).flat();
    }
}

void hat(Drawing& d) {
    d.part();
    d.box(in_room(163.2, 0).x, in_room(0, 19).y, in_room(176.8, 0).x, in_room(0, 31.4).y, skin_, 34)
        .depth(10);
    d.part();
    const Shape& fur = d.polygon({in_room(163, 8), in_room(177, 8), in_room(177, 21), in_room(174, 22.4),
                                  in_room(166, 22.4), in_room(163, 21)},
                                 bearskin, 5)
                           .depth(13);
    // The second argument of scatter picks another series, so x and y do not move together. With
    // values from 0 to 1 the hairs start between 163.4 and 176.4, just inside the fur's sides at
    // 163 and 177.
    for (int i = 0; i < 190; ++i) {
        const Point at = in_room(163.4 + scatter(i) * 13, 8.4 + scatter(i, 1) * 13);
        // Each hair falls 11 points and leans outwards by a twentieth of its distance from the
        // middle, so those at 170 hang straight.
        d.line_to(at, at + Point{(at.x - in_room(170, 0).x) * 0.05, 11}, 1.3, lit(bearskin, 0.2))
            .detail()
            .on(fur);
    }
    d.part();  // somebody has moved in up there
    d.blob({in_room(171.7, 8.1), in_room(172, 6.2), in_room(174, 6.2), in_room(174.4, 8.1)}, cocoa).depth(4);
    // Even straws rise from 7.8 to 7 and odd ones fall from 7.1 to 7.7, so neighbours cross like a
    // woven nest.
    for (int i = 0; i < 7; ++i)
        d.line_to(in_room(171.6 + i * 0.4, 7.8 - i % 2 * 0.7), in_room(172.3 + i * 0.4, 7 + i % 2 * 0.7), 1.4,
                  honey)
            .detail();
    for (const double x : {172.6, 173.4}) d.ellipse(in_room(x, 6.3), 5, 6, ice).flat();
}

void guard(Drawing& d, const Moment&) {
    legs(d);
    tunic(d);
    hat(d);
}

// Drawn around the middle of his face

void chin_strap(Drawing& d) {
    d.stroke(curve({{12, 44}, {26, 108}, {112, 138}, {198, 108}, {212, 44}}), {4}, gold).flat();
}

// Adds features but no skin, so it needs a face behind it. The eyes stand 36 to either side of
// 112, and the strap ends 100 to either side.
void as_ordered(Drawing& d, const Moment&) {
    for (const double x : {76.0, 148.0}) {
        d.part();
        d.ellipse({x, 56}, 17, 15, cream).flat();
        d.circle({x, 56}, 6, ink).detail();
        d.line_to({x - 18, 36}, {x + 18, 36}, 4, bark).flat();
    }
    d.part();
    d.ellipse({112, 78}, 15, 18, mix(skin_, rose, 0.5)).depth(4);
    d.line_to({88, 112}, {136, 112}, 3.4, brick).flat();
    chin_strap(d);
}

void laughs(Drawing& d, const Moment& m) {
    // Added to the y of brows, eyes, nose and mouth alike, so the face shakes as one piece. The
    // tears are left out and fall on their own.
    const double shakes = m.wave() * 4;
    for (const double x : {76.0, 148.0}) {
        // Sends the tears outwards: left from the left eye, right from the right.
        const double side = x < 112 ? -1 : 1;
        d.part();
        d.stroke(curve({{x - 18, 62 + shakes}, {x, 44 + shakes}, {x + 18, 62 + shakes}}), {4.4}, ink).flat();
        d.stroke(curve({{x - 18, 30 + shakes}, {x, 20 + shakes}, {x + 18, 30 + shakes}}), {4}, bark).flat();
        // Two tears share one path, half a beat apart; a phase above 1 has 1 taken off and starts
        // again at the eye. At beat 0.75 the first is at 0.75 and the second, at 1.25, wraps to
        // 0.25, which for the right eye means x 180.5 and y 66. One is taken off once at most, so
        // this counts on beat staying between 0 and 1.
        for (int i = 0; i < 2; ++i)  // tears
            d.ellipse({x + side * (24 + (m.beat + i * 0.5 - (m.beat + i * 0.5 > 1 ? 1 : 0)) * 34),
                       56 + (m.beat + i * 0.5 - (m.beat + i * 0.5 > 1 ? 1 : 0)) * 40},
                      5, 7, sky)
                .flat();
    }
    d.part();
    d.ellipse({112, 74 + shakes}, 16, 17, mix(skin_, rose, 0.7)).depth(4);
    d.part();
    const Shape& mouth = d.blob({{70, 94 + shakes},
                                 {112, 100 + shakes},
                                 {154, 94 + shakes},
                                 {144, 128 + shakes},
                                 {112, 140 + shakes},
                                 {80, 128 + shakes}},
                                brick)
                             .flat();
    d.ellipse({112, 134 + shakes}, 26, 14, rose).detail().on(mouth);
    d.box(78, 92 + shakes, 146, 104 + shakes, cream, 3).detail().on(mouth);
}

// As his boots show him, to whoever runs home between them
void mirrored(Drawing& d, const Moment& m) {
    d.part();
    // Unlike the two plain faces this one brings its own skin and fur, darkened towards the
    // bearskin colour. Both must come before laughs, which adds the features on top and keeps the
    // reflection in step with the real face.
    d.ellipse({112, 84}, 104, 72, mix(skin_, bearskin, 0.3)).flat();
    d.blob({{30, 44}, {44, 8}, {112, 0}, {180, 8}, {194, 44}, {112, 30}}, bearskin).flat();
    laughs(d, m);
}

// Nothing here refers to this table again, and nothing outside can name it, so building it has to
// be what makes the pictures known. Longer names stand before the shorter ones they begin with;
// keep that order, since a search by prefix would otherwise stop at palace_guard.
const Table<Motif> pictures{
    {"palace_guardface_mirrored", mirrored, 224, 160},
    {"palace_guardface_laughs", laughs, 224, 160},
    {"palace_guardface", as_ordered, 224, 160},
    {"palace_guard", guard, 832, 912},
};

}  // namespace

}  // namespace art

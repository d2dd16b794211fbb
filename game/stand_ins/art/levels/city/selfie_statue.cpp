/*
 * Draws the statue three times over: as large as a room with a shocked face, cut down to robe and
 * head for posing, and small on the screen of a telephone. The first two share robe() and head(),
 * which work in the room's half cells through on_statue, and each puts its own face on afterwards.
 * The telephone has plain picture coordinates and a little figure of its own. Later shapes cover
 * earlier ones, so statue() depends on the order in which it calls its parts.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The town's statue has got itself a telephone on a stick, and whoever runs up the stick runs into the
// picture. What she then looks like is shown by the escape.
namespace art {

namespace {

constexpr Color copper = rgb(112, 188, 168), old_copper = rgb(66, 132, 128), granite = rgb(196, 160, 172),
                gold = rgb(250, 202, 92), lips = rgb(214, 84, 106);

// The room position that becomes the picture's upper left corner. Numbers given to on_statue are
// therefore the room's, and changing this pair shifts whatever is drawn through it.
constexpr half::InRoom on_statue{32, 10};

void pedestal(Drawing& d) {
    d.part();
    const Shape& block = on_statue.box(d, 36, 44, 76, 60, granite, 0).depth(12);
    // Three seams, at 46.4, 49 and 51.6. The next would be at 54.2, where the shop has begun.
    for (double y = 46.4; y < 54; y += 2.6)
        d.line_to(on_statue(36, y), on_statue(76, y), 1.4, shaded(granite, 0.2)).detail().on(block);
    d.part();
    on_statue.box(d, 35, 44, 77, 45.6, lit(granite, 0.3), 3).flat();
    d.part();  // the shop, through which all exits lead
    const Shape& shop = on_statue.box(d, 36, 54, 76, 60, rgb(112, 74, 106), 0).flat();
    for (const double y : {55.6, 57.4})
        d.line_to(on_statue(38, y), on_statue(74, y), 2, tan).detail().on(shop);
    for (int i = 0; i < 30; ++i) {  // of herself, in three sizes
        // Odd ones stand on the upper shelf and even ones on the lower, a tenth above its line.
        // The size goes round in threes, so both shelves get all three sizes: number 5 is on the
        // upper one, its body reaching up to -17 and its head at -21.
        const Point foot = on_statue(39 + i * 1.16, i % 2 ? 55.5 : 57.3);
        d.line_to(foot + Point{0, -3}, foot + Point{0, -11.0 - i % 3 * 3}, 3.6, copper).detail().on(shop);
        d.circle(foot + Point{0, -15.0 - i % 3 * 3}, 3.4, copper).detail().on(shop);
    }
    d.part();
    on_statue.box(d, 44, 47.4, 68, 52.4, night, 6).depth(4);
    paint_text(d, "EXIT THROUGH", on_statue(47.4, 48), 28, lemon);
    paint_text(d, "THE GIFT SHOP", on_statue(47, 50.3), 28, lemon);
}

void robe(Drawing& d) {
    d.part();
    const Shape& cloth =
        d.polygon(on_statue({{46, 44}, {46, 27}, {48, 25}, {60, 25}, {62, 28}, {62, 44}}), copper, 3)
            .depth(12);
    // The folds fan out from x 53, starting half as far from it as they end: the first runs from
    // 50.3 at the chest to 47.6 at the hem, growing thicker on its way.
    for (double x = 47.6; x < 62; x += 2.1)
        d.stroke(curve({on_statue(53 + (x - 53) * 0.5, 28), on_statue(x - 0.5, 36), on_statue(x, 44)}),
                 {2, 4, 6}, shaded(copper, 0.2))
            .detail()
            .on(cloth);
    d.part();  // once this was a book of laws
    on_statue.box(d, 48, 33, 54, 38, gold, 3).depth(4);
    paint_text(d, "LIKES", on_statue(50.2, 33.8), 13, brick);
    d.part();
    // The forearm comes after the book, to lie across it.
    d.stroke(on_statue({{47.6, 30}, {48.4, 36.6}, {52, 37.6}}), {15, 13, 10}, copper).depth(5);
}

void arm_and_stick(Drawing& d) {
    d.part();
    d.polygon(on_statue({{60, 28}, {74, 28}, {75, 29.4}, {74, 31}, {60, 31.6}}), copper, 3).depth(6);
    d.part();
    d.polygon(on_statue({{74, 28}, {84, 18}, {104, 18}, {104, 20}, {87.1, 20}, {78, 29.1}, {74.8, 29.6}}),
              night, 3)
        .flat();
    d.line_to(on_statue(75.4, 27.6), on_statue(84.4, 18.7), 1.6, steel).detail();
    d.part();
    // The fingers follow the stick upwards and are drawn after it, so that the hand closes round
    // it.
    for (int i = 0; i < 4; ++i) d.ellipse(on_statue(73 + i * 0.9, 29.8 - i * 0.7), 9, 15, copper, 40);
}

// It takes away all wrinkles, and whoever runs on with his head up.
void ring_light(Drawing& d) {
    d.part();
    on_statue.box(d, 91, 12, 94, 17, night, 3).flat();
    // Circles from large to small, each leaving a rim of the one before. The cream left between 34
    // and 18 is the light.
    d.circle(on_statue(92.5, 14.5), 38, night).flat();
    d.circle(on_statue(92.5, 14.5), 34, cream).detail();
    d.circle(on_statue(92.5, 14.5), 18, night).detail();
    d.circle(on_statue(92.5, 14.5), 14, rgb(250, 226, 214)).detail();
}

// There is no face on it yet. Both faces expect their eyes at x 54.6 and 59.6, so moving this
// outline means moving those too.
void head(Drawing& d) {
    d.part();
    d.polygon(on_statue({{46, 30}, {46, 18}, {62, 18}, {62, 22}, {63, 25}, {62, 29}, {57, 31}, {50, 31}}),
              copper, 5)
        .depth(10);
    for (double y = 20; y < 30; y += 1.7)
        d.stroke(curve({on_statue(46.6, y), on_statue(48.6, y + 0.8), on_statue(50, y + 0.2)}), {4, 4},
                 old_copper)
            .detail();
    d.part();
    on_statue.box(d, 46, 18, 62, 20, gold, 2).depth(3);
}

// Her hat has points. One of them is in the way.
void crown(Drawing& d) {
    for (const double x : {47.0, 50.0, 59.0, 61.4}) {
        d.part();
        // The tips lean away from x 54: the point at 47 ends at 45.88, the one at 61.4 at about
        // 62.58.
        d.polygon(on_statue({{x - 0.5, 18.4}, {x + (x - 54) * 0.16, 14.4}, {x + 0.5, 18.4}}), gold, 1).flat();
    }
    d.part();
    d.polygon(on_statue({{54, 18.4}, {54, 15}, {57, 15}, {57, 18.4}}), gold, 2).depth(4);
}

void shocked_face(Drawing& d, const Moment& m) {
    for (const double x : {54.6, 59.6}) {
        const Point eye = on_statue(x, 23.4);
        d.ellipse(eye, 25, 30, cream).flat();
        // Sideways and up and down follow different waves, so the pupils tremble instead of
        // sliding along one line.
        d.circle(eye + Point{6 + m.wave(2) * 2, m.wave(3)}, 6, ink).detail();
        d.line_to(eye + Point{-18, -38}, eye + Point{18, -44}, 4, old_copper).detail();
    }
    d.ellipse(on_statue(58.4, 28.2), 19, 26, brick).flat();
    d.ellipse(on_statue(58.4, 29.2), 11, 9, rose).detail();
}

// Stairs for visitors, and the door in her hair
void inside(Drawing& d) {
    d.part();
    const Shape& shaft = on_statue.box(d, 47.6, 20, 54, 44, shaded(old_copper, 0.45), 0).flat();
    for (double y = 21; y < 44; y += 1.5)
        d.line_to(on_statue(48, y + 1), on_statue(54, y), 2.4, old_copper).detail().on(shaft);
    d.part();
    on_statue.box(d, 45.4, 20, 48, 26, rgb(255, 224, 150), 2).flat();
}

void statue(Drawing& d, const Moment& m) {
    d.outline = 3;
    pedestal(d);
    robe(d);
    arm_and_stick(d);
    ring_light(d);
    // The crown goes before the head, whose gold band then covers the feet of the points. The face
    // goes last, because the left eye is wide enough to reach over the edge of the shaft that
    // inside() has cut.
    crown(d);
    head(d);
    inside(d);
    d.part();
    shocked_face(d, m);
}

// For as long as nobody runs into the picture, and through her
void posing(Drawing& d, const Moment& m) {
    d.outline = 3;
    // The shared parts are placed as if the picture began at (32, 10), but this one begins at (45,
    // 17). The hem's left corner, 14 half cells across and 34 down, thus comes to 1 and 27.
    d.place = d.place.at({(32 - 45) * half::cell, (10 - 17) * half::cell});
    robe(d);
    head(d);
    // The wink takes the last frame, so with a single frame she would wink all the time.
    const bool winks = m.frame == m.frames - 1;
    d.part();
    for (const double x : {54.6, 59.6}) {
        const Point eye = on_statue(x, 23.6);
        // Of the two eyes, the one at 59.6 winks. It gets a curved line and skips the white, the
        // pupil and the heavy lid below.
        if (winks && x > 56) {
            d.stroke(curve({eye + Point{-15, 0}, eye + Point{0, 6}, eye + Point{15, 0}}), {3, 3}, ink)
                .detail();
            continue;
        }
        d.ellipse(eye, 19, 15, cream).flat();
        d.circle(eye + Point{8, -3}, 7, ink).detail();
        footing(d, {eye + Point{-22, -16}, eye + Point{22, -16}, eye + Point{20, -4}, eye + Point{-20, -3}},
                old_copper, 4)
            .flat();
    }
    d.part();  // a kiss for all who follow her
    d.ellipse(on_statue(59.4, 27.6), 15, 9, lips).flat();
    d.ellipse(on_statue(59.6, 29), 13, 8, lips).flat();
    d.circle(on_statue(55.6, 27), 12, rose).detail().see_through(0.5);
}

void telephone(Drawing& d, const Moment&) {
    d.outline = 3;
    d.box(4, 4, 188, 316, ink, 20).depth(8);
    d.part();
    const Shape& screen = d.box(18, 26, 174, 276, ice, 6).flat();
    d.box(60, 190, 134, 290, copper, 16).detail().on(screen);
    d.ellipse({97, 146}, 50, 62, copper).detail().on(screen);
    // The tips are 21 apart but the feet 18, which spreads the points: the first leans left to 54,
    // the last right to 138.
    for (int i = 0; i < 5; ++i)
        d.polygon({{58.0 + i * 18, 100}, {54.0 + i * 21, 52}, {70.0 + i * 18, 100}}, gold, 2)
            .detail()
            .on(screen);
    for (const double x : {80.0, 116.0}) {
        d.ellipse({x, 136}, 12, 9, cream).detail();
        d.circle({x - 3, 136}, 5, ink).detail();
    }
    d.ellipse({97, 174}, 13, 9, lips).detail();
    d.circle({96, 296}, 9, slate).flat();
    d.part();
    paint_text(d, "LIVE", {24, 34}, 19, red);
}

// The posing picture has to hold what is left after its shift, and the robe and head end just
// inside it.
const Table<Motif> pictures{
    {"city_statueoftown", statue, 1184, 816},
    {"city_statueposing", posing, 288, 448},
    {"city_selfie", telephone, 192, 320},
};

}  // namespace

}  // namespace art

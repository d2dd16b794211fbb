// An ear of corn. Everybody is eating it: a worm, a crow, and whoever runs through it.

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Paints a corn cob with passages eaten through it, a single kernel, and a scarecrow with his arm
// held out. The cob starts as one slab of eaten flesh, and patches of kernels are laid back on
// top; what they leave bare is the way through. The husk, the steps, the worm and the crow are
// then placed by the same room positions, so moving a patch means moving whoever stands beside it.
// The scarecrow has an origin of his own, and the kernel simply fills whatever size it is given.
constexpr half::InRoom room{14, 2};
constexpr Color corn = mix(honey, lemon, 0.35), husk = mix(leaf, mint, 0.25), eaten = mix(tan, honey, 0.3),
                feathers = mix(ink, night, 0.6);

void kernels(Drawing& d, const Shape& on, double left, double top, double right, double bottom) {
    // One kernel in the middle of each 2 by 2 cell: 40 to 66 by 30 to 34 gives 13 times 2, so 26.
    // The grid knows only the rectangle, and the slanted corner of the right patch is left to
    // on().
    for (double y = top; y < bottom; y += 2)
        for (double x = left; x < right; x += 2)
            d.ellipse(room(x + 1, y + 1), 13.4, 13, lit(corn, 0.25 * scatter(static_cast<int>(x + 57 * y))))
                .on(on)
                .detail();
}

void leaves(Drawing& d) {
    // The husk's flat top at 20 is what the crow stands on, and its underside at 24 meets the top
    // of the cob.
    d.polygon(room({{26, 24}, {26, 20}, {122, 20}, {122, 24}}), husk, 6).depth(8);
    for (double y = 21; y < 24; y += 0.9)
        d.line_to(room(30, y), room(118, y), 1.2, shaded(husk, 0.18)).detail();
    d.part();
    d.blob(room({{40, 20.4}, {30, 19}, {20, 12}, {15, 13}, {18, 20}, {26, 26}, {36, 24}}), husk).depth(12);
    d.stroke(curve({room(38, 21.6), room(28, 20.4), room(18, 14.4)}), {1.6}, shaded(husk, 0.2)).detail();
    d.part();
    d.blob(room({{116, 21}, {124, 19}, {130, 12}, {133, 13}, {131, 21}, {124, 25}}), husk).depth(10);
    for (int i = 0; i < 9; ++i)  // its hair
        d.stroke(curve({room(26.4, 25 + i), room(22 - scatter(i) * 2, 26 + i * 0.9),
                        room(18 + 3 * scatter(i, 3), 23.4 + i * 1.5)}),
                 {1.6}, mix(orange, tan, 0.5))
            .detail();
}

void cob(Drawing& d) {
    const Shape& flesh =
        d.polygon(room({{26, 24}, {122, 24}, {122, 30}, {132, 40}, {26, 40}}), eaten, 3).flat();
    // Small empty sockets over the whole slab. This has to come before the patches, which cover
    // most of them again.
    for (double y = 25; y < 40; y += 2)  // where somebody was
        for (double x = 28; x < 124; x += 2)
            d.circle(room(x + 1, y + 0.4), 5, shaded(eaten, 0.14)).on(flesh).detail();
    d.part();
    // The patches leave three passages: above them from 24 to 30, below the left ones from 34 to
    // 40, and a shaft between 66 and 72 that joins the two. The darker corn underneath shows
    // between the kernels.
    const Shape& right =
        d.polygon(room({{72, 30}, {122, 30}, {132, 40}, {72, 40}}), shaded(corn, 0.25), 3).flat();
    kernels(d, right, 72, 30, 132, 40);
    d.part();
    const Shape& middle = room.box(d, 40, 30, 66, 34, shaded(corn, 0.25), 5).flat();
    kernels(d, middle, 40, 30, 66, 34);
    d.part();
    const Shape& end = room.box(d, 26, 24, 40, 34, shaded(corn, 0.25), 5).flat();
    kernels(d, end, 26, 24, 40, 34);
}

void worm(Drawing& d, const Moment& m) {
    d.part();
    // He stands on the floor of the lower passage, at 40, under the middle patch that ends at 34.
    room.box(d, 56, 37, 59, 40, mix(leaf, lemon, 0.45), 18).depth(7);
    d.line_to(room(56.2, 38.7), room(58.8, 38.7), 1.2, moss).detail();
    d.part();
    paint_eyes(d, room(57.2, 37.8), 12, 6, {-1, 0.2 * m.wave()});
    d.polygon(room({{56.3, 39}, {57.9, 39}, {57.1, 39.8}}), cream, 1).flat();  // it has tied itself a bib
}

void crow(Drawing& d, const Moment& m) {
    d.part();
    d.polygon(room({{71, 20}, {81, 10}, {104, 10}, {104, 16}, {100, 20}}), feathers, 2).depth(20);
    d.part();
    d.blob(room({{76, 18.6 - 0.6 * m.wave()}, {83, 12.4}, {92, 11.6}, {96, 13.6}, {90, 17.4}}),
           shaded(feathers, 0.4))
        .depth(8);
    d.part();
    d.polygon(room({{95, 11}, {100, 6}, {111, 6}, {115, 10}, {115, 16}, {112, 19.4}, {101, 19.4}, {95, 15}}),
              feathers, 3)
        .depth(14);
    d.part();
    // The beak hangs through the husk into the upper passage and stops at 29, one unit above the
    // kernels.
    d.polygon(room({{103, 19}, {113, 19}, {112, 26}, {109.6, 29}, {106.4, 29}, {104, 26}}), orange, 5)
        .depth(12);
    d.line_to(room(108, 20.6), room(108, 28.4), 2, shaded(orange)).detail();
    d.part();
    for (const double x : {88.0, 93.0}) d.line_to(room(x, 19), room(x + 1.4, 21.4), 6, orange);
    d.part();
    d.circle(room(109.6, 10.6), 26, cream).flat();
    d.circle(room(109 + 0.5 * m.wave(), 11.6), 9, ink).detail();
    // He blinks in the last frame of each round. The lid has the eye's centre and size and must
    // come after the pupil to hide it.
    if (m.frame == m.frames - 1) d.circle(room(109.6, 10.6), 26, shaded(feathers, 0.2)).flat();
}

void ear_of_corn(Drawing& d, const Moment& m) {
    d.outline = 2;
    cob(d);
    d.part();
    leaves(d);
    // They stick out from the right patch into the shaft, 3 units apart.
    for (const double y : {31.0, 34.0, 37.0}) {  // steps, for whoever can't run up
        d.part();
        room.box(d, 69.8, y, 72, y + 0.6, husk, 2).depth(3);
    }
    worm(d, m);
    crow(d, m);
}

void kernel(Drawing& d, const Moment& m) {
    // Measured from the picture's own size, with a margin of 2, so the kernel fits whatever width
    // and height it gets.
    d.box(2, 2, m.width - 2, m.height - 2, corn, 20).depth(8);
    d.ellipse({m.width / 2 - 8, 18}, 11, 6, lit(corn, 0.7), -15).detail();
}

// All the crows know him. He has been told to hold out his arm until somebody relieves him.
void scarecrow(Drawing& d, const Moment& m) {
    constexpr half::InRoom beside{124, 20};
    const Color straw = mix(honey, cream, 0.25), coat = mix(sea, slate, 0.35),
                pumpkin = mix(orange, honey, 0.2);
    // Added to the crown of his head, the hat, the eyes and the mouth, but not to the chin at
    // 27.8: he nods without coming off his neck. A wave of 1 lowers them by 0.15.
    const double nod = 0.15 * m.wave();
    d.outline = 2;
    beside.box(d, 142.6, 24, 143.4, 38, cocoa, 2).depth(3);
    d.part();  // what he stands in
    d.blob(beside({{141, 38},
                   {141.6, 37},
                   {144.4, 37},
                   {145, 38},
                   {145, 39.4},
                   {144.4, 40},
                   {141.6, 40},
                   {141, 39.4}}),
           pumpkin)
        .depth(8);
    for (const double x : {142.0, 143.0, 144.0})
        d.line_to(beside(x, 37.5), beside(x, 39.6), 1.4, shaded(pumpkin, 0.25)).detail();
    d.part();
    d.polygon(
         beside(
             {{141, 28}, {145.6, 28}, {146.4, 35}, {144.6, 34.2}, {143, 35.4}, {141.6, 34.2}, {140.2, 35}}),
         coat, 3)
        .depth(9);
    for (const double y : {30.0, 32.0}) d.circle(beside(143.2, y), 4, honey).flat();
    d.part();  // the sleeve, and the arm
    beside.box(d, 126, 28.2, 142, 29.1, cocoa, 3).depth(3);
    d.polygon(beside({{131, 28.1}, {142, 28.1}, {142, 30.6}, {131, 30}}), coat, 2).depth(5);
    // The straws leave the cuff within 1 unit of height and end spread over 2, so they fan out.
    for (int i = 0; i < 5; ++i)
        d.line_to(beside(131, 28.7 + i * 0.25), beside(129.6 - 0.4 * scatter(i), 28.5 + i * 0.5), 2, straw)
            .flat();
    d.part();
    // The hand comes after the arm and covers its end at 126.
    d.blob(beside({{126.4, 28.2}, {125, 28}, {124.4, 28.8}, {125, 29.8}, {126.6, 29.6}}), cream).depth(3);
    d.part();  // his head
    d.blob(beside({{141.4, 25 + nod}, {143.4, 23.6 + nod}, {145.4, 25 + nod}, {145, 27.8}, {141.8, 27.8}}),
           straw)
        .depth(7);
    d.polygon(beside({{139.8, 24.6 + nod},
                      {142, 24 + nod},
                      {142.6, 21 + nod},
                      {144.8, 21.4 + nod},
                      {145, 24 + nod},
                      {147, 24.6 + nod}}),
              brick, 3)
        .depth(5);
    for (const double x : {142.4, 144.2})
        for (const double turn : {45.0, 135.0})
            d.line_to(beside(x, 25.7 + nod) - towards(turn) * 4, beside(x, 25.7 + nod) + towards(turn) * 4,
                      1.8, ink)
                .detail();
    d.stroke(curve({beside(142.2, 27.2 + nod), beside(143.3, 26.7 + nod), beside(144.4, 27.2 + nod)}), {1.8},
             ink)
        .detail();
}

const Table<Motif> lunch{
    {"spr_farmcorncob", ear_of_corn}, {"spr_farmkernel", kernel}, {"spr_farmscarecrow", scarecrow}};

}  // namespace

}  // namespace art

/*
 * Paints the giant spider as separate pictures, from leg, shin and slipper to the body with its
 * face, a hat and a web, and lists them by name and size in the table at the end. Where a detail
 * belongs to a larger shape, the painter keeps the reference to that shape and hands it to on().
 * Later shapes lie over earlier ones, so the order of the calls decides what is hidden. Only the
 * body looks at the Moment, for its roving pupils and the blink; the other pictures are the same
 * in each frame.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/motif.h"

// The spider that the whole hall of mirrors belongs to. One runs over its knees, so each outline is that of
// the ground below.
namespace art {

namespace {

constexpr Color fur = rgb(112, 52, 108), stocking = rgb(240, 186, 84), glove = rgb(250, 244, 226),
                felt = rgb(58, 44, 96), plush = rgb(240, 112, 140);

void leg(Drawing& d, const Moment&) {
    d.outline = 3;
    // The knee is flat from x 256 to 352, and on each side the top falls 255 within 254, about 45
    // degrees.
    const Shape& limb =
        d.polygon({{2, 258}, {256, 3}, {352, 3}, {606, 258}, {606, 380}, {352, 128}, {256, 128}, {2, 380}},
                  fur)
            .depth(14);
    for (int i = 0; i < 4; ++i)
        for (const double side : {-1.0, 1.0}) {
            // Each pair of stripes lies 62 further out and 62 lower than the one before, which
            // follows the slope: for i = 3 they start at x 46 and 562 with y 206. They are 200
            // high while the limb is about 125 thick, so they depend on on(limb).
            const double x = 304 + side * (72 + i * 62), y = 20 + i * 62;
            d.polygon({{x, y - 40}, {x + side * 30, y - 10}, {x + side * 30, y + 190}, {x, y + 160}},
                      stocking)
                .detail()
                .on(limb);
        }
    d.ellipse({304, 66}, 42, 40, shaded(fur, 0.25)).detail().on(limb);  // a patch on the knee
    for (int i = 0; i < 8; ++i) {
        // Eight stitches, 45 degrees apart, cross the rim of the patch, with 7 inside and 7
        // outside the radius of 42.
        const Point stitch = Point{304, 66} + towards(i * 45) * 42;
        d.line_to(stitch - towards(i * 45) * 7, stitch + towards(i * 45) * 7, 2, glove).detail();
    }
}

void shin(Drawing& d, const Moment&) {
    const Shape& limb = d.polygon({{8, 0}, {88, 0}, {68, 254}, {28, 254}}, shaded(fur, 0.2)).depth(8);
    // Four stripes, from y 20, 84, 148 and 212. They span the full width of 96 although the shin
    // narrows from 80 to 40.
    for (double y = 20; y < 250; y += 64) d.box(0, y, 96, y + 30, shaded(stocking, 0.25)).detail().on(limb);
}

void slipper(Drawing& d, const Moment&) {
    d.outline = 2.8;
    d.box(2, 3, 158, 92, plush, 9).depth(10);
    d.part();
    d.box(2, 80, 158, 95, cream, 7).flat();
    d.part();
    d.ellipse({70, 12}, 58, 10, glove).flat();
    for (const double x : {112.0, 138.0}) {  // it is a rabbit
        d.part();
        d.ellipse({x, 22}, 8, 20, plush, x < 120 ? -14 : 14);
    }
    d.circle({112, 52}, 5, ink).detail();
    d.circle({140, 52}, 5, ink).detail();
    d.ellipse({126, 64}, 6, 4, glove).detail();
}

void spider(Drawing& d, const Moment& m) {
    d.outline = 4;
    // Moves the origin 64 to the right. The body can then count from 0 to 1344 with its middle at
    // 672, and a stump fits on each side: 64 + 1344 + 64 is the width of 1472 in the table.
    d.place = d.place.at({64, 0});
    for (const double x : {-62.0, 1342.0}) d.box(x, 130, x + 64, 222, shaded(fur, 0.2), 4).depth(14);
    d.part();
    const Shape& body =
        footing(d,
                {{2, 130}, {256, 3}, {1088, 3}, {1342, 130}, {1342, 226}, {896, 540}, {448, 540}, {2, 226}},
                fur, 6)
            .depth(40);
    for (int i = 0; i < 150; ++i) {
        // The place depends on the number of the hair and not on the frame. Hairs lean outwards
        // from the middle: by -10 at x 72, by 10 at x 1272.
        const Point hair{scatter(i, 1) * 1344, 20 + scatter(i, 2) * 500};
        d.line_to(hair, hair + Point{(hair.x - 672) / 60, 16}, 2.4, shaded(fur, 0.3)).detail().on(body);
    }
    const bool blinks = m.frame == m.frames - 1;
    constexpr struct {
        double x, y, size;
    } eyes[] = {{90, 170, 74}, {238, 140, 46}, {340, 190, 32}, {232, 250, 24}};
    for (const auto& eye : eyes)
        for (const double side : {-1.0, 1.0}) {
            const Point at{672 + side * eye.x, eye.y};
            d.part();
            // The two larger pairs, 74 and 46, shut in the last frame, while those of 32 and 24
            // stay open. A sagging line replaces the whole eye, so the ball and the pupil are
            // skipped.
            if (blinks && eye.size > 40) {
                d.stroke(curve({at - Point{eye.size, 0}, at + Point{0, 14}, at + Point{eye.size, 0}}), {5},
                         ink)
                    .flat();
                continue;
            }
            const Shape& ball = d.circle(at, eye.size, glove).flat();
            // With a wave between -1 and 1 the pupil stays inside the ball: its centre is at most
            // 0.49 of the size away and its radius is 0.42, together 0.91.
            const Point pupil = at + Point{m.wave() * eye.size * 0.45, eye.size * 0.2};
            d.circle(pupil, eye.size * 0.42, ink).detail().on(ball);
            d.circle(pupil - Point{eye.size * 0.14, eye.size * 0.16}, eye.size * 0.12, glove).detail();
        }
    d.part();
    const Shape& mouth =
        d.blob({{520, 300}, {672, 330}, {824, 300}, {770, 400}, {672, 426}, {574, 400}}, rgb(64, 18, 48))
            .flat();
    for (const double x : {600.0, 708.0})
        d.polygon({{x, 290}, {x + 40, 290}, {x + 20, 372}}, glove, 3).detail().on(mouth);
    for (const double side : {-1.0, 1.0}) {  // dressed for dinner
        d.part();
        footing(d, {{672, 484}, {672 + side * 120, 440}, {672 + side * 120, 530}}, brick, 10).depth(10);
    }
    d.part();
    // Comes last, to hide where the two halves of the bow meet.
    d.circle({672, 484}, 24, honey);
}

// Lifted to whoever passes
void hat(Drawing& d, const Moment&) {
    d.outline = 3;
    const Shape& cone = d.polygon({{64, 228}, {256, 36}, {384, 36}, {576, 228}}, felt).depth(20);
    // As wide as the picture, though the cone is narrower here, hence on(cone).
    d.polygon({{0, 170}, {640, 170}, {640, 212}, {0, 212}}, honey).detail().on(cone);
    d.part();
    d.box(290, 162, 350, 220, lemon, 6).flat();
    d.box(304, 176, 336, 206, felt, 3).detail();
    d.part();
    d.box(2, 225, 638, 254, felt, 10).depth(6);
    for (const double x : {34.0, 606.0})
        for (const double finger : {-16.0, 0.0, 16.0}) {
            d.part();
            d.line_to({x + finger, 232}, {x + finger, 246}, 7, glove);
        }
}

void web(Drawing& d, const Moment&) {
    d.outline = 0;
    for (int i = 0; i < 12; ++i)
        d.line_to({192, 192}, Point{192, 192} + towards(i * 30) * 186, 1.6, cream).detail().see_through(0.5);
    // Six rings, from 30 to 170. Each thread is bent 12% towards the middle, and the twelfth ends
    // at 360 degrees, where the first began.
    for (double ring = 30; ring < 180; ring += 28)
        for (int i = 0; i < 12; ++i) {
            const Point from = Point{192, 192} + towards(i * 30) * ring,
                        to = Point{192, 192} + towards(i * 30 + 30) * ring;
            d.stroke(curve({from, blend(blend(from, to, 0.5), {192, 192}, 0.12), to}), {1.4}, cream)
                .detail()
                .see_through(0.5);
        }
}

// The sizes belong to the coordinates above, so a painter and its row change together.
const Table<Motif> pictures{{"chateau_leg", leg, 608, 384},        {"chateau_shin", shin, 96, 256},
                            {"chateau_slipper", slipper, 160, 96}, {"chateau_spider", spider, 1472, 544},
                            {"chateau_hat", hat, 640, 256},        {"chateau_web", web, 384, 384}};

}  // namespace

}  // namespace art

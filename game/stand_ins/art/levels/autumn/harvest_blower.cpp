/*
 * Paints a leaf blower from outside, its straining face, the fans within it and a heap of leaves.
 * The outside goes through a coordinate helper, and the other three use plain coordinates that fit
 * the sizes in the table. Only the face and the fans change with the moment; the heap looks
 * random, but takes its places from the leaf's number alone.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// It blows whatever lies around out of the garden. So don't lie around.
namespace art {

namespace {

constexpr Color shell = rgb(62, 150, 98), nozzle = rgb(58, 54, 76), cheek = rgb(240, 132, 110);

constexpr half::InRoom in_garden{60, 8};

void leaf_blower(Drawing& d, const Moment&) {
    const Shape& pipe =
        footing(d, {in_garden(111.6, 12), in_garden(114, 13), in_garden(114, 44), in_garden(111.6, 46)},
                nozzle, 2)
            .depth(5);
    // Ridges stick out past the pipe on both sides, 111 to 115 against 111.6 to 114, and are tied
    // to it with on.
    for (double y = 16; y < 45; y += 3)
        d.line_to(in_garden(111, y), in_garden(115, y), 2, lit(nozzle, 0.25)).detail().on(pipe);
    d.part();
    const Shape& body = footing(d,
                                {in_garden(66, 30), in_garden(72, 30), in_garden(72, 20), in_garden(100, 20),
                                 in_garden(100, 13), in_garden(104, 12), in_garden(104, 39),
                                 in_garden(72, 39), in_garden(72, 45), in_garden(66, 45)},
                                shell, 2)
                            .depth(16);
    d.polygon({in_garden(100, 13), in_garden(104, 12), in_garden(104, 39), in_garden(102, 39),
               in_garden(102, 21), in_garden(100, 20)},
              nozzle)
        .detail()
        .on(body);
    for (double y = 15; y < 38; y += 3)
        d.line_to(in_garden(100, y), in_garden(104, y), 2, lit(nozzle, 0.25)).detail().on(body);
    for (double y : {40.0, 41.6, 43.2})  // where one would hold it
        d.line_to(in_garden(66.8, y), in_garden(71.2, y), 4, shaded(shell, 0.45)).detail().on(body);
    // The corners need x from one point and y from another, as the helper takes both at once; the
    // zeros are only fillers.
    d.box(in_garden(67, 0).x, in_garden(0, 32).y, in_garden(70.4, 0).x, in_garden(0, 35).y, red, 4)
        .detail()
        .on(body);
    d.part();
    d.stroke(curve({in_garden(76, 21), in_garden(73, 15), in_garden(79, 13), in_garden(80, 16)}), {3}, cream);
    d.box(in_garden(78.6, 0).x, in_garden(0, 15.6).y, in_garden(82, 0).x, in_garden(0, 17).y, brick, 4);
}

// All it has, up its own nose
void blower_face(Drawing& d, const Moment& m) {
    // Turns a wave from -1 to 1 into 0 to 1, and drives the whole face. At full puff the cheeks
    // grow from 116 to 138 across while the mouth tightens from 52 to 42, so they can't fall out
    // of step.
    const double puff = 0.5 + 0.5 * m.wave();
    for (double side : {-1.0, 1.0}) {
        d.part();
        d.ellipse({440 + side * 210, 380}, 116 + puff * 22, 104 + puff * 22, cheek).depth(18);
        // Only the 210 is mirrored. Both highlights sit 36 to the left of their cheek's middle, as
        // if lit from one side.
        d.ellipse({404 + side * 210, 340}, 26, 16, lit(cheek, 0.5)).detail();
    }
    d.part();
    for (double side : {-1.0, 1.0}) {  // eyes shut
        // side mirrors the offsets about 440, the middle of the 880 wide picture. The strokes run
        // out, in and out again, so the points of both eyes face the nose.
        const Point eye = {440 + side * 140, 190};
        d.stroke({eye + Point{side * 62, -40}, eye + Point{side * -34, 0}, eye + Point{side * 62, 40}}, {10},
                 ink)
            .detail();
        d.stroke({eye + Point{side * 76, -96}, eye + Point{side * -40, -62 + puff * 8}}, {13},
                 shaded(shell, 0.55))
            .detail();
    }
    d.part();
    d.ellipse({440, 408}, 52 - puff * 10, 40 - puff * 8, brick).depth(6);
    d.ellipse({440, 408}, 24 - puff * 6, 18 - puff * 5, ink).detail();
}

void blower_inside(Drawing& d, const Moment& m) {
    d.outline = 0;
    const Shape& dark = d.box(0, 0, 1280, 224, shaded(nozzle, 0.4)).flat();
    for (double x : {250.0, 640.0, 1030.0}) {
        for (int blade = 0; blade < 5; ++blade) {
            // Five blades 72 apart fill the circle. When the beat has grown by 1, a blade stands
            // where its neighbour stood, so going back to 0 doesn't show. With another number of
            // blades both 72s must change.
            const Point tip = towards(blade * 72 + m.beat * 72) * 94;
            d.line_to({x, 112}, Point{x, 112} + tip, 17, shaded(steel, 0.45)).detail().on(dark);
        }
        d.circle({x, 112}, 24, shaded(steel, 0.6)).detail();
    }
}

void leaf_heap(Drawing& d, const Moment&) {
    constexpr Color colors[] = {orange, red, honey, rust, rgb(238, 122, 40)};
    for (int i = 0; i < 130; ++i) {
        // The sine caps the heap, highest in the middle and nothing at the ends, and the root
        // lifts leaves towards that cap: across 0.5 with a second value of 0.25 gives 95 of 190,
        // at (240, 181). The root needs values that aren't negative.
        const double across = scatter(i), high = std::sin(across * pi) * 190 * std::sqrt(scatter(i, 1));
        const Point at = {20 + across * 440, 276 - high};
        if (i % 26 == 0) d.part();
        // The 5 is the number of colors and must change with the list, or the index runs past its
        // end.
        d.ellipse(at, 19, 10, colors[i % 5], scatter(i, 2) * 180).depth(3);
    }
    paint_eyes(d, {250, 214}, 44, 16, {1, 0});  // hopes to be overlooked
}

const Table<Motif> pictures{
    {"autumn_leafblower", leaf_blower},
    {"autumn_blowerface", blower_face, 880, 600},
    {"autumn_blowerinside", blower_inside, 1280, 224},
    {"autumn_leafheap", leaf_heap, 480, 288},
};

}  // namespace

}  // namespace art

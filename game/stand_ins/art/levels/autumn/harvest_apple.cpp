/*
 * Paints an apple cut in two along a slanting tunnel, the dark inside of that tunnel, and a worm
 * before and after its meal. The three apple pictures share one coordinate helper, because the
 * near half, the far half and the hollow have to fit together along the cut. The worm's two
 * pictures use plain coordinates with sizes set in the table, and share one head that is told
 * whether it is full. Bodies come first and faces last, so what is painted later lies on top.
 */
#include "game/stand_ins/art/ground.h"

// An apple as large as the cellar, and who is in it. One dives in beside the stalk; on the way home half of
// it is in somebody else.
namespace art {

namespace {

constexpr Color skin_red = rgb(208, 44, 52), pulp = rgb(255, 236, 178), worm_green = rgb(150, 204, 84);

constexpr half::InRoom in_room{8, 4};

// Its ends are corners, and what lies between is round.
std::vector<Point> contour(std::vector<Point> corners, const std::vector<Point>& round) {
    // The corners stay as given and the smoothed points follow them, so round must begin near the
    // last corner and end where a straight closing edge to the first is wanted. For the apple that
    // is from (92, 46) round to (13, 12), then straight along the top to (46, 12). The corners
    // come by value because the list is extended and handed back.
    for (Point on_line : curve(round)) corners.push_back(on_line);
    return corners;
}

void shine(Drawing& d, const Shape& on) {
    d.stroke(curve({in_room(13.6, 32), in_room(13, 24), in_room(15.4, 17.4)}), {9, 15, 8},
             lit(skin_red, 0.45))
        .detail()
        .on(on);
    // The second argument asks scatter for another series, so that height doesn't follow from x.
    // For values from 0 to 1 the specks land between 14 and 72 across and 16 and 54 down, some
    // beyond the outline, and so they are tied to the body.
    for (int speck = 0; speck < 34; ++speck)
        d.circle(in_room(14 + scatter(speck) * 58, 16 + scatter(speck, 1) * 38), 2.6, lit(skin_red, 0.35))
            .detail()
            .on(on);
}

void apple(Drawing& d, const Moment&) {
    // The edge from (46, 12) to (80, 46) is the cut: 34 across and 34 down. The pulp, the bites
    // and the pips below are placed along this slope, and apple_rest and apple_hollow are fitted
    // to it.
    const Shape& body = d.polygon(contour({in_room(46, 12), in_room(80, 46)},
                                          {in_room(92, 46), in_room(87, 53.4), in_room(72, 58.6),
                                           in_room(51, 56.6), in_room(31, 58.8), in_room(16, 52),
                                           in_room(9.4, 38), in_room(8.6, 23), in_room(13, 12)}),
                                  skin_red)
                            .fade(shaded(skin_red, 0.28))
                            .depth(22);
    shine(d, body);
    // where one slides
    d.polygon({in_room(46, 12), in_room(80, 46), in_room(92, 46), in_room(92, 48.4), in_room(79, 48.4),
               in_room(44.6, 14.4), in_room(43, 12)},
              pulp)
        .detail()
        .on(body);
    // Steps 2.5 both ways, so the row keeps to the slope and ends at (79.1, 47.5), giving the pulp
    // a scalloped edge.
    for (int bite = 0; bite < 14; ++bite)
        d.circle(in_room(46.6 + bite * 2.5, 15 + bite * 2.5), 15, pulp).detail().on(body);
    // x less y is about 32 for these, against 34 on the cut, which keeps them just inside the
    // pulp. A new pip should hold to that.
    for (Point pip : {Point{53.4, 21.4}, {57.6, 25.4}, {66, 33.8}})
        d.ellipse(in_room(pip.x, pip.y), 11, 6, bark, 45).detail().on(body);
    d.part();
    // Lifts only the left end of the line over both eyes, to 25.1 against 25.6 on the right.
    const double sleepy = 0.5;  // its face: it feels something
    for (double x : {23.0, 33.0}) {
        d.ellipse(in_room(x, 29), 34, 38, cream).depth(5);
        d.ellipse(in_room(x + 0.9, 29.4), 13, 16, ink).detail();
        d.stroke(curve({in_room(x - 2.6, 25.6 - sleepy), in_room(x, 24.6), in_room(x + 2.6, 25.6)}), {5},
                 shaded(skin_red, 0.5))
            .detail();
    }
    d.part();
    d.stroke(
         curve({in_room(22, 38.6), in_room(25, 37), in_room(28, 38.8), in_room(31, 37), in_room(34, 38.6)}),
         {5}, shaded(skin_red, 0.6))
        .detail();
    d.part();
    d.polygon({in_room(44, 12.4), in_room(44, 9), in_room(43.4, 7), in_room(45.4, 6.4), in_room(46, 9),
               in_room(46, 12.4)},
              cocoa, 2)
        .depth(5);
    d.part();
    const Shape& leaf_shape =
        d.blob({in_room(44.4, 8), in_room(38, 4.6), in_room(31, 5.6), in_room(36, 9), in_room(42, 9.4)}, leaf)
            .depth(6);
    d.stroke(curve({in_room(44, 8), in_room(38, 7), in_room(33, 6)}), {2}, shaded(leaf))
        .detail()
        .on(leaf_shape);
}

// What the worm hasn't had yet
void apple_rest(Drawing& d, const Moment&) {
    // Its slanting edge from (58, 17) to (81, 40) runs beside the cut in apple, 7 further right at
    // the same height. That gap is the tunnel, so moving either edge changes how wide it is.
    const Shape& rest =
        d.polygon(contour({in_room(89, 41), in_room(89, 45), in_room(84, 45), in_room(84, 41.4),
                           in_room(81, 40), in_room(58, 17), in_room(58, 12)},
                          {in_room(86, 12), in_room(92.4, 17), in_room(95, 28), in_room(93, 41)}),
                  skin_red)
            .fade(shaded(skin_red, 0.2))
            .depth(20);
    d.polygon({in_room(57, 12), in_room(61, 12), in_room(61.4, 16), in_room(84, 38.6), in_room(91, 39),
               in_room(91, 46), in_room(82, 46), in_room(57, 18)},
              pulp)
        .detail()
        .on(rest);
    d.stroke(curve({in_room(90.6, 34), in_room(91.2, 26), in_room(89, 18)}), {6, 11, 6}, lit(skin_red, 0.45))
        .detail()
        .on(rest);
    for (int speck = 0; speck < 16; ++speck)
        d.circle(in_room(66 + scatter(speck) * 24, 14 + scatter(speck, 1) * 18), 2.6, lit(skin_red, 0.35))
            .detail()
            .on(rest);
}

void apple_hollow(Drawing& d, const Moment&) {
    d.outline = 0;
    // Starts on the near half's cut, but at (88, 41) it already lies behind the far half, so no
    // background shows along that side of the tunnel.
    const Shape& inside = d.polygon({in_room(46, 12), in_room(58, 12), in_room(58, 17), in_room(88, 41),
                                     in_room(92, 41), in_room(92, 46), in_room(80, 46)},
                                    shaded(pulp, 0.42))
                              .flat();
    for (int ring = 0; ring < 11; ++ring)
        d.line_to(in_room(49 + ring * 3.2, 15 + ring * 3.2), in_room(54 + ring * 3.2, 9 + ring * 3.2), 2.5,
                  shaded(pulp, 0.5))
            .detail()
            .on(inside);
}

// Measures are multiples of size, since worm asks for 27 and worm_full for 58. It opens its own
// parts and belongs after the body, or the rings would cover the face.
void worm_head(Drawing& d, Point at, double size, bool full) {
    d.part();
    d.circle(at, size, worm_green).depth(size * 0.2);
    paint_eyes(d, at + Point{0, size * -0.35}, size * 0.8, size * 0.36,
               full ? Point{1, 0.6} : Point{-1, 0.4});
    // Lids have to come after the eyes to lie over them. They sit higher, at 0.56 of size above
    // the centre against 0.35 for the eyes.
    if (full)  // it can hardly keep them open
        for (double side : {-0.4, 0.4})
            d.ellipse(at + Point{side * size, size * -0.56}, size * 0.38, size * 0.22,
                      shaded(worm_green, 0.16))
                .detail();
    d.stroke(curve({at + Point{size * -0.4, size * 0.3}, at + Point{0, size * 0.5},
                    at + Point{size * 0.4, size * 0.3}}),
             {size * 0.07}, ink)
        .detail();
    d.part();  // a napkin
    d.polygon(
         {at + Point{size * -0.7, size * 0.8}, at + Point{size * 0.7, size * 0.8}, at + Point{0, size * 1.7}},
         cream, 3)
        .depth(4);
}

// Comes out of the wall to see who it is
void worm(Drawing& d, const Moment& m) {
    // The stretch is shared out: the first ring stays in the wall, the next two move by a third
    // and two thirds of it, and the head by the whole. With out at 3 they stand at 116, 100, 84
    // and 61, so no gap opens.
    const double out = m.wave() * 5;
    d.ellipse({120, 24}, 23, 23, shaded(pulp, 0.6)).flat();
    for (int ring = 0; ring < 3; ++ring) {
        d.part();
        d.circle({116.0 - ring * (15 + out / 3), 24.0 + ring * 9}, 19, worm_green).depth(5);
    }
    worm_head(d, {64 - out, 52}, 27, false);
}

// It stands as worms do; under it there is just room enough.
void worm_full(Drawing& d, const Moment& m) {
    d.ellipse({168, 190}, 92, 94 + m.wave() * 3, lit(worm_green, 0.4)).depth(16);
    for (int ring = 0; ring < 11; ++ring) {
        // Dividing by 10.0 keeps the fraction; with whole numbers the first ten rings would fall
        // on one spot. The sine makes the arch and the girth together: ring 5 is at (168, 108)
        // with size 70 when the wave is 0, while both ends rest at 284 with size 30.
        const double along = ring / 10.0, bulge = std::sin(along * pi);
        const Point middle = {52 + along * 232, 284 - bulge * (176 + m.wave() * 4)};
        d.part();
        d.ellipse(middle, 30 + bulge * 40, 30 + bulge * 40, ring % 2 ? worm_green : lit(worm_green, 0.2))
            .depth(10);
    }
    worm_head(d, {278, 84 + m.wave() * 4}, 58, true);
}

const Table<Motif> pictures{
    {"autumn_applehalf", apple},          {"autumn_applerest", apple_rest},
    {"autumn_applehollow", apple_hollow}, {"autumn_wormfull", worm_full, 352, 320},
    {"autumn_worm", worm, 144, 112},
};

}  // namespace

}  // namespace art

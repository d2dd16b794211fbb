// What stands at the far wall of a room. Storeys are 8 to 13 cells high: what hangs hangs from 300 pixels up.

#include "game/stand_ins/art/skyline.h"

namespace art {

namespace {

// Negative, because row() puts 0 at the foot of a shape and up is minus. It is scaled along with
// the shape.
constexpr double hook = -300;

// Tall windows with a point, curtains, and somebody who forgot the lights
void manor(Drawing& d, double width, double height, bool near, Color color) {
    // Inside row() the origin is the foot of each shape, and the numbers are those before scaling:
    // with a scatter of 0.5 the far windows come out at exactly 1.1 times these sizes.
    row(d, width, height, near ? 4 : 5, near ? 1 : 1.1, [&](int i) {
        if (near) {
            d.box(-9, -150, 9, 9, shaded(color, 0.12)).detail();
            for (const double side : {-1.0, 0.0, 1.0}) {
                // Each arm ends at -146, where its candle starts. For the middle one the side is
                // 0, so the curve folds into a straight stem.
                d.stroke(curve({{0, -120}, {side * 30, -118}, {side * 30, -146}}), {3}, shaded(color, 0.12))
                    .detail();
                d.box(side * 30 - 4, -168, side * 30 + 4, -146, lit(color, 0.5)).detail();
                d.ellipse({side * 30, -177}, 4.5, 9, lemon).detail().see_through(0.8);
            }
            return;
        }
        // The glass comes first, then the bars, then the curtains, which cover its upper corners
        // and hang outside it further down.
        d.polygon({{-42, -60}, {-42, -190}, {0, -250}, {42, -190}, {42, -60}}, lit(color, 0.4), 4).detail();
        d.line_to({0, -246}, {0, -62}, 3, color).detail();
        for (const double y : {-110.0, -160.0}) d.line_to({-42, y}, {42, y}, 3, color).detail();
        for (const double side : {-1.0, 1.0})
            d.blob({{side * 58, -256},
                    {side * 16, -246},
                    {side * 34, -150},
                    {side * 52, -130},
                    {side * 62, -44},
                    {side * 74, -44},
                    {side * 72, -250}},
                   mix(color, i % 2 ? brick : grape, 0.3))
                .detail();
    });
}

// Faces that look after whoever runs past
void portraits(Drawing& d, double width, double height, bool near, Color color) {
    // A plain strip over the whole width looks the same at both ends, so it needs no around(). It
    // goes 9 past the sides and the floor to keep its edges out of sight.
    if (near) d.box(-9, height - 66, width + 9, height + 9, shaded(color, 0.06)).detail();
    if (near) d.box(-9, height - 72, width + 9, height - 64, lit(color, 0.2)).detail();
    row(d, width, height, near ? 4 : 6, near ? 1 : 0.85, [&](int i) {
        // The near pictures hang lower, but still clear of the panelling: at their lowest the
        // frames end at -102, and even at 0.85 of the size that is above the rail at 72.
        const Point middle{0, (near ? -150 : -262) - 20 * scatter(i, 2)};
        const double wide = 38 + 12 * scatter(i, 3), high = 48;
        d.box(middle.x - wide, middle.y - high, middle.x + wide, middle.y + high, mix(color, honey, 0.35), 4)
            .detail();
        // The canvas is 8 smaller on each side, and what is left of the box before shows as the
        // frame.
        d.box(middle.x - wide + 8, middle.y - high + 8, middle.x + wide - 8, middle.y + high - 8,
              shaded(color, 0.2))
            .detail();
        d.ellipse(middle + Point{0, 36}, wide - 12, 15, lit(color, 0.1)).detail();
        d.ellipse(middle + Point{0, 0}, 15, 19, lit(color, 0.4)).detail();
        for (const double side : {-6.0, 6.0})
            d.circle(middle + Point{side, -3}, 3, ink).detail().see_through(0.6);
    });
}

// Curtains above, heads below
void theatre(Drawing& d, double width, double height, bool near, Color color) {
    if (near) {
        // The second line stands 26 lower, half a place to the right and in a darker shade. It is
        // painted later, so it covers the shoulders of the first.
        for (int line = 0; line < 2; ++line)
            for (int i = 0; i < 16; ++i)
                around(d, width, [&] {
                    // At a width of 960 the heads are 60 apart, and the second line starts at 30.
                    // The scatter lifts some by a few pixels, so that they don't sit in a straight
                    // row.
                    const Point head{width * (i + 0.5 * line) / 16,
                                     height - 52 + 26.0 * line - 6 * scatter(i, line)};
                    const Color skin = shaded(color, 0.08 + 0.1 * line);
                    d.ellipse(head + Point{0, 34}, 27, 26, skin).detail();
                    d.circle(head, 14, skin).detail();
                    // Heads 2, 7 and 12 of each line wear a hat.
                    if (i % 5 == 2)
                        d.box(head.x - 11, head.y - 32, head.x + 11, head.y - 8, skin, 2).detail();
                });
        return;
    }
    row(d, width, height, 6, 1, [&](int i) {
        const Color cloth = mix(color, red, i % 2 ? 0.2 : 0.28);
        // The cloth ends at -280, and the ellipse after it rounds off the lower edge down to -234,
        // where the tassel hangs.
        d.box(-82, -540, 82, hook + 20, cloth).detail();
        d.ellipse({0, hook + 20}, 82, 46, cloth).detail();
        d.ellipse({0, hook + 58}, 12, 9, mix(color, honey, 0.5)).detail();
        for (const double x : {-50.0, -18.0, 18.0, 50.0})
            d.line_to({x, -540}, {x * 0.8, hook + 40}, 3, shaded(cloth, 0.1)).detail();
        d.box(-34, -150, 34, -30, lit(color, 0.1), 30).detail();
    });
}

// Shelves up to the ceiling, full of whatever is kept here
void shelves(Drawing& d, double width, double height, bool near, Color color) {
    const int boards = 4, cases = near ? 4 : 6;
    // The near cases are wider but lower: 4 * 56 + 8 = 232 high, against 304 for the far ones.
    row(d, width, height, cases, 1, [&](int i) {
        const double half = near ? 84 : 70, apart = near ? 56 : 74;
        const Color wood = shaded(color, 0.12);
        d.box(-half, -apart * boards - 8, half, 9, lit(color, near ? 0.08 : 0.12)).detail();
        for (int board = 0; board <= boards; ++board) {
            d.box(-half, -board * apart - 5, half, -board * apart + 3, wood).detail();
            // There is one more plank than there are shelves to fill. The top one closes the case,
            // so nothing stands on it.
            if (board == boards) break;
            for (int k = 0; k < 5; ++k) {
                // The seed is different for each place: board * 7 + k is at most 25 and the cases
                // are 31 apart, so no two things share their height by design.
                const double x = -half + half * (0.3 + 0.36 * k), y = -board * apart - 5,
                             high = apart * (0.3 + 0.4 * scatter(i * 31 + board * 7 + k, 1));
                const Color thing = mix(color, k % 3 == 0 ? honey : k % 3 == 1 ? rose : teal, 0.2);
                // Kind 3 has no shape and leaves a gap on the shelf, as for case 1, board 0, thing
                // 2.
                const int kind = (i + board * 2 + k) % 4;
                if (kind == 0) d.box(x - 13, y - high, x + 13, y, thing, 2).detail();
                if (kind == 1) d.circle({x, y - 15}, 15, thing).detail();
                if (kind == 2) d.box(x - 9, y - high, x + 9, y, thing, 8).detail();
            }
        }
        // The side walls come last and cover the ends of the planks.
        for (const double x : {-half, half}) d.box(x - 5, -apart * boards - 8, x + 5, 9, wood).detail();
    });
}

// Wheels that turn other wheels, and belts
void machines(Drawing& d, double width, double height, bool near, Color color) {
    if (near) d.box(-9, height - 40, width + 9, height - 28, shaded(color, 0.14)).detail();
    row(d, width, height, 5, near ? 0.85 : 1.2, [&](int i) {
        const Color iron = mix(color, night, 0.12 * (i % 3));
        const double size = 44 + 26 * scatter(i, 2);
        // The hub rises with the size of the wheel, so that the rim stays at least 20 above the
        // floor, however large it is.
        const Point hub{0, -size - 20 - 60 * scatter(i, 3)};
        // Of the five near places, 1 and 3 get a boiler with a chimney and lamps; the others get a
        // wheel.
        if (near && i % 2) {
            d.box(-44, -130, 44, 9, iron, 4).detail();
            d.box(-12, -200, 12, -126, shaded(iron, 0.1)).detail();
            for (const double x : {-22.0, 0.0, 22.0})
                d.circle({x, -104}, 7, mix(color, x > 0 ? red : lemon, 0.5)).detail();
            d.box(-30, -80, 30, -40, shaded(iron, 0.2), 3).detail();
            return;
        }
        d.line_to(hub, {hub.x, 9}, 13, shaded(iron, 0.08)).detail();
        // The teeth are twelve bars from the hub to 1.14 times the radius. The disc painted next
        // hides all but their tips, so this order matters.
        for (int k = 0; k < 12; ++k)
            d.line_to(hub, hub + towards(k * 30) * size * 1.14, size * 0.11, iron).detail();
        d.circle(hub, size, iron).detail();
        d.circle(hub, size * 0.66, lit(iron, 0.18)).detail();
        // Three bars right through the hub make six spokes. They reach 0.7 of the radius, a little
        // past the pale disc of 0.66, so they join the rim.
        for (int k = 0; k < 3; ++k)
            d.line_to(hub - towards(k * 60) * size * 0.7, hub + towards(k * 60) * size * 0.7, size * 0.1,
                      iron)
                .detail();
        d.circle(hub, size * 0.2, shaded(iron, 0.2)).detail();
    });
}

// Vaults of brick, with something dark behind each
void arches(Drawing& d, double width, double height, bool near, Color color) {
    const int count = near ? 3 : 5;
    // The arches have to fill the width exactly, so that neighbours share a pillar; row() would
    // shift and scale them apart. At a width of 960, three arches have a half of 160 and their
    // middles at 160, 480 and 800.
    const double half = width / count / 2;
    for (int i = 0; i < count; ++i)
        around(d, width, [&] {
            // The bow rises 0.7 of half above the spring, which puts its crown at exactly the
            // given height above the floor.
            const double x = half * (2 * i + 1), high = near ? 190 : 270, spring = height - high + half * 0.7;
            if (near) {
                const double pillar = half * 0.16;
                std::vector<Point> bow;
                // Thirteen points from the left pillar over the crown, at k = 6, to the right
                // pillar. The same points carry the stones below.
                for (int k = 0; k <= 12; ++k)
                    bow.push_back(
                        {x - std::cos(k * pi / 12) * half, spring - std::sin(k * pi / 12) * half * 0.7});
                d.stroke(bow, {pillar}, color).detail();
                for (const Point& stone : bow) d.circle(stone, 2.4, lit(color, 0.25)).detail();
                for (const double side : {-1.0, 1.0})
                    d.box(x + side * half - pillar, spring, x + side * half + pillar, height + 9, color)
                        .detail();
                return;
            }
            d.box(x - half, -9, x + half, height + 9, color).detail();
            // The round top and the box under it have the same shade and meet at the spring, so
            // that they look like one opening.
            d.ellipse({x, spring}, half * 0.72, half * 0.7, shaded(color, 0.22)).detail();
            d.box(x - half * 0.72, spring, x + half * 0.72, height + 9, shaded(color, 0.22)).detail();
            d.stroke(curve({{x - half * 0.2, spring}, {x, spring + 30}, {x - 8, spring + 70}}), {2},
                     shaded(color, 0.1))
                .detail();
        });
}

// Thrones that wait, between curtains
void thrones(Drawing& d, double width, double height, bool near, Color color) {
    if (near) d.box(-9, height - 22, width + 9, height + 9, shaded(color, 0.08)).detail();
    row(d, width, height, near ? 3 : 5, near ? 0.95 : 1, [&](int i) {
        if (!near) {
            d.box(-62, -540, 62, -20, mix(color, i % 2 ? grape : brick, 0.16)).detail();
            for (const double x : {-36.0, 0.0, 36.0})
                d.line_to({x, -540}, {x, -24}, 4, shaded(color, 0.08)).detail();
            // The fringe starts 2 above the lower edge of the cloth, so no gap shows, and its two
            // points hang down to 9, below the floor.
            d.polygon({{-62, -22}, {-31, 9}, {0, -22}, {31, 9}, {62, -22}}, mix(color, honey, 0.3)).detail();
            return;
        }
        const Color gold = mix(color, honey, 0.3);
        // The back comes first, then the smaller cushion, the crown over the upper edge and the
        // seat over the lower end.
        d.box(-44, -214, 44, -20, gold, 8).detail();
        d.box(-32, -196, 32, -70, mix(color, red, 0.3), 12).detail();
        d.polygon({{-44, -208}, {-50, -250}, {-22, -224}, {0, -262}, {22, -224}, {50, -250}, {44, -208}},
                  gold, 2)
            .detail();
        d.box(-58, -74, 58, -20, gold, 6).detail();
        for (const double side : {-1.0, 1.0}) d.circle({side * 54, -92}, 13, gold).detail();
    });
}

// Below the water line, or above it the wrong way round
void portholes(Drawing& d, double width, double height, bool near, Color color) {
    if (near) {
        d.box(-9, height - 84, width + 9, height - 76, lit(color, 0.2)).detail();
        row(d, width, height, 8, 1, [&](int) { d.line_to({0, -80}, {0, 9}, 3, lit(color, 0.14)).detail(); });
        row(d, width, height, 2, 1, [&](int) {  // lifebelts
            std::vector<Point> ring;
            // The last point, at 360 degrees, is the first one again and closes the ring.
            for (int k = 0; k <= 12; ++k) ring.push_back(Point{0, -130} + towards(k * 30) * 25);
            d.stroke(ring, {9}, lit(color, 0.5)).detail();
            // The red patches sit between the quarters, at 45, 135, 225 and 315 degrees, on the
            // line of the ring.
            for (int k = 0; k < 4; ++k)
                d.circle(Point{0, -130} + towards(45 + k * 90) * 25, 9, mix(color, red, 0.45)).detail();
        });
        return;
    }
    for (double y = 30; y < height; y += 90) d.box(-9, y, width + 9, y + 3, shaded(color, 0.1)).detail();
    row(d, width, height, 5, 1, [&](int i) {
        const Point middle{0, -210};
        d.circle(middle, 44, shaded(color, 0.16)).detail();
        // Kept, because the water and the fish are tied to it with on(). The water is a plain box
        // from -50 to 50, wider than the pane, which only reaches 34 from its middle.
        const Shape& glass = d.circle(middle, 34, mix(color, ice, 0.45)).detail();
        // The scatter gives each window its own water line, up to 12 lower than -206.
        d.box(-50, -206 + 12 * scatter(i, 2), 50, -160, mix(color, sea, 0.35)).detail().on(glass);
        if (i % 2) d.ellipse({4, -188}, 12, 7, mix(color, orange, 0.4)).detail().on(glass);
        // The rivets lie on a radius of 39, halfway between the pane at 34 and the edge of the
        // frame at 44.
        for (int k = 0; k < 6; ++k) d.circle(middle + towards(k * 60) * 39, 3, lit(color, 0.35)).detail();
    });
}

// The inside of a machine in which somebody is the ball
void pinball(Drawing& d, double width, double height, bool near, Color color) {
    const Color lamps[] = {mix(color, honey, 0.55), mix(color, rose, 0.5), mix(color, sky, 0.5)};
    row(d, width, height, near ? 4 : 5, near ? 0.9 : 1.2, [&](int i) {
        const Point middle{0, (near ? -80 : -190) - 60 * scatter(i, 2)};
        const Color lamp = lamps[i % 3];
        // Near places 1 and 3 get a slanted bumper with three spikes; the even ones fall through
        // to the round bumper, as do all far ones.
        if (near && i % 2) {
            d.polygon({{-60, -10}, {-60, -120}, {10, -10}}, color, 8).detail();
            d.line_to({-48, -100}, {2, -20}, 4, lamp).detail();
            for (int k = 0; k < 3; ++k)
                d.polygon({{40 + k * 30.0, -26}, {56 + k * 30.0, -50}, {72 + k * 30.0, -26}}, lamp, 2)
                    .detail();
            return;
        }
        // Twelve lamps divide evenly by three colours, so the ring closes without two alike side
        // by side. Adding i moves the colours on by one from bumper to bumper.
        for (int k = 0; k < 12; ++k) d.circle(middle + towards(k * 30) * 58, 4, lamps[(i + k) % 3]).detail();
        d.circle(middle, 46, color).detail();
        d.circle(middle, 38, lit(color, 0.35)).detail();
        d.circle(middle, 25, lamp).detail();
    });
    if (near) return;
    std::vector<Point> rail;
    // The sine repeats after 12 steps, so 24 steps make two whole waves, and the rail leaves on
    // the right at the height where it enters on the left. Another number of steps has to be a
    // multiple of 12, or the seam would show.
    for (int k = 0; k <= 24; ++k) rail.push_back({width * k / 24, height * 0.5 + 30 * std::sin(k * pi / 6)});
    for (const double below : {0.0, 14.0}) {
        std::vector<Point> line = rail;
        for (Point& point : line) point.y += below;
        d.stroke(line, {2.4}, lit(color, 0.4)).detail();
    }
}

// Bows, boxes and ribbons
void gifts(Drawing& d, double width, double height, bool near, Color color) {
    row(d, width, height, near ? 6 : 4, near ? 0.9 : 1.2, [&](int i) {
        const Color paper = mix(color,
                                i % 3 == 0   ? red
                                : i % 3 == 1 ? leaf
                                             : honey,
                                0.24),
                    ribbon = lit(color, 0.5);
        if (!near) {
            std::vector<Point> bow;
            for (int k = 0; k <= 12; ++k)
                bow.push_back({-std::cos(k * pi / 12) * 94, -150 - std::sin(k * pi / 12) * 90});
            // The half circle starts and ends at -150. A foot put before its first point and one
            // after its last bring both ends down past the floor.
            bow.insert(bow.begin(), {-94, 9});
            bow.push_back({94, 9});
            d.stroke(bow, {12}, paper).detail();
            for (const double side : {-1.0, 1.0})
                d.ellipse({side * 26, -246}, 26, 15, ribbon, side * 20).detail();
            return;
        }
        const double half = 38 + 20 * scatter(i, 2), high = 60 + 80 * scatter(i, 3);
        d.box(-half, -high, half, 9, paper, 2).detail();
        // The lid is 5 wider on each side and starts 4 above the box, so it hides the upper edge.
        // The ribbon starts level with it and the loops rest on top.
        d.box(-half - 5, -high - 4, half + 5, -high + 14, lit(paper, 0.12), 2).detail();
        d.box(-7, -high - 4, 7, 9, ribbon).detail();
        for (const double side : {-1.0, 1.0})
            d.ellipse({side * 17, -high - 14}, 17, 10, ribbon, side * 22).detail();
    });
}

// A net of strings: the same in all directions, so it needs no floor
void net(Drawing& d, double width, double height, bool near, Color color) {
    const double apart = near ? 96 : 48;
    if (near)
        for (double x = 0; x < width; x += apart)
            for (double y = 0; y < height; y += height / 6)
                around(d, width, [&] {
                    // Each cell paints its two diagonals and only the knot at its upper left; the
                    // other knots come from its neighbours. Across the seam this fits if the width
                    // is a multiple of 96, such as 960 with ten cells.
                    d.line_to({x, y}, {x + apart, y + height / 6}, 2.6, color).detail();
                    d.line_to({x + apart, y}, {x, y + height / 6}, 2.6, color).detail();
                    d.circle({x, y}, 5, lit(color, 0.2)).detail();
                });
}

// Plates of a ship that sails anywhere: rivets, hatches and lamps
void hull(Drawing& d, double width, double height, bool near, Color color) {
    const int across = near ? 5 : 6, down = 3;
    const double wide = width / across, high = height / down;
    for (int i = 0; i < across * down; ++i)
        around(d, width, [&] {
            const Point at{i % across * wide, i / across * high};
            const Point middle = at + Point{wide, high} * 0.5;
            if (!near) {
                // Plates stay 3 inside their cells, which leaves seams 6 wide between them. The
                // scatter makes some a little paler than others.
                d.box(at.x + 3, at.y + 3, at.x + wide - 3, at.y + high - 3, lit(color, 0.1 * scatter(i, 5)),
                      6)
                    .detail();
                for (const double x : {12.0, wide - 12})
                    for (const double y : {12.0, high - 12})
                        d.circle(at + Point{x, y}, 3, shaded(color, 0.16)).detail();
                return;
            }
            // Leaves some cells empty. The choice depends on i alone, so the copies that around()
            // paints to the left and right agree and the seam stays hidden.
            if (scatter(i, 3) < 0.5) return;
            // With five cells across, odd and even also swap from line to line, so hatches and
            // lamp panels alternate like a chessboard.
            if (i % 2) {
                d.circle(middle, 40, color).detail();
                d.circle(middle, 30, lit(color, 0.3)).detail();
                d.line_to(middle - Point{24, 0}, middle + Point{24, 0}, 3, color).detail();
                d.line_to(middle - Point{0, 24}, middle + Point{0, 24}, 3, color).detail();
            } else {
                d.box(middle.x - 52, middle.y - 30, middle.x + 52, middle.y + 30, color, 6).detail();
                // The lamps are 22 apart, at -33, -11, 11 and 33, which keeps them centred on the
                // panel.
                for (int k = 0; k < 4; ++k)
                    d.circle(middle + Point{-33 + k * 22.0, 0}, 7, mix(color, k % 2 ? honey : rose, 0.5))
                        .detail();
            }
        });
}

const Table<Skyline> shapes{
    {"manor", manor},       {"portraits", portraits}, {"theatre", theatre}, {"shelves", shelves},
    {"machines", machines}, {"arches", arches},       {"thrones", thrones}, {"portholes", portholes},
    {"pinball", pinball},   {"gifts", gifts},         {"net", net},         {"hull", hull}};

}  // namespace

}  // namespace art

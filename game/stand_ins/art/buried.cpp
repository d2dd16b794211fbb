// What lies in thick walls, and at the back of caves: drawn in two tones of the wall itself, so that a runner
// sees that there is something, and everybody else first.

#include "game/stand_ins/art/buried.h"

#include "game/common/looks.h"
#include "game/stand_ins/art/canvas.h"
#include "game/stand_ins/art/table.h"

namespace art {

namespace {

// Everything below is painted with these four and no colours of its own, so one function serves
// every look. Clear stands out from the wall more than faint does, deep is darker than the wall
// and makes hollows, and glow is for what shines.
struct Tones {
    Color clear, faint, deep, glow;
};

// A shaft with two knobs at either end. With a thickness of 4 each knob has a radius of 5 and sits
// 4 to the side of the shaft's end.
void bone(Drawing& d, Point from, Point to, double thick, Color color) {
    d.line_to(from, to, thick, color).detail();
    // Along has a length of one, and across is the same direction turned by a right angle and
    // stretched to the thickness. The two ends must differ, or this divides by zero.
    const Point along = (to - from) * (1 / length(to - from)), across{-along.y * thick, along.x * thick};
    for (const Point end : {from, to})
        for (const double side : {-1.0, 1.0}) d.circle(end + across * side, thick * 1.25, color).detail();
}

void bones(Drawing& d, const Tones& t) {
    bone(d, {-56, 22}, {-8, -12}, 5, t.faint);
    // Added second, so the clearer bone lies across the faint one.
    bone(d, {-50, -18}, {-4, 26}, 5, t.clear);
    for (int i = 0; i < 4; ++i)  // ribs
        d.stroke(curve({{16 + i * 13.0, -26}, {26 + i * 13.0, 2}, {14 + i * 13.0, 28}}), {3.4, 3, 1.4},
                 t.clear)
            .detail();
    d.line_to({8, -26}, {66, -22}, 4, t.clear).detail();
}

void skull(Drawing& d, const Tones& t) {
    d.ellipse({0, -8}, 34, 30, t.clear).detail();
    d.box(-18, 10, 18, 36, t.clear, 5).detail();
    // Sockets, nose and the gaps between the teeth are not holes but darker shapes, so they have
    // to follow the bone that they lie on.
    for (const double x : {-13.0, 13.0}) d.ellipse({x, -4}, 9, 10, t.deep).detail();
    d.polygon({{-4, 14}, {0, 6}, {4, 14}}, t.deep, 1).detail();
    for (const double x : {-8.0, 0.0, 8.0}) d.line_to({x, 24}, {x, 36}, 1.2, t.deep).detail();
    bone(d, {-62, 40}, {-34, 30}, 4, t.faint);
}

void roots(Drawing& d, const Tones& t) {
    // Four points and 4 steps make a line of 13 points, but there are only 7 radii. The stroke
    // repeats the last one, so the root has thinned to 1 by its middle and stays a thread from
    // there on. The other roots taper in the same way.
    d.stroke(curve({{-20, -62}, {-8, -24}, {-22, 8}, {-6, 52}}, 4), {7, 6, 5, 4, 3, 2, 1}, t.clear).detail();
    d.stroke(curve({{-12, -30}, {24, -10}, {34, 24}, {58, 40}}, 4), {5, 4, 3, 2, 1}, t.clear).detail();
    d.stroke(curve({{-18, 0}, {-44, 12}, {-52, 42}}, 4), {3.5, 2.6, 1.8, 0.8}, t.faint).detail();
    d.stroke(curve({{30, 8}, {14, 28}, {22, 50}}, 4), {2.6, 2, 1.2, 0.6}, t.faint).detail();
}

void rocks(Drawing& d, const Tones& t) {
    // Corners, roundness and the ends of the highlight are fractions of the size, so a rock keeps
    // its form at any scale. The highlight's thickness is not, and stays at 1.6.
    const auto rock = [&](Point at, double size, Color color) {
        d.polygon({at + Point{-1, 0.3} * size, at + Point{-0.6, -0.6} * size, at + Point{0.3, -0.75} * size,
                   at + Point{1, -0.1} * size, at + Point{0.5, 0.6} * size, at + Point{-0.5, 0.65} * size},
                  color, size * 0.12)
            .detail();
        d.line_to(at + Point{-0.5, -0.4} * size, at + Point{0.25, -0.52} * size, 1.6, t.clear).detail();
    };
    rock({-34, 10}, 34, t.faint), rock({30, -14}, 26, t.faint), rock({42, 30}, 18, t.faint);
}

void fossil(Drawing& d, const Tones& t) {
    std::vector<Point> spiral;
    std::vector<double> thick;
    // Each step turns by 24 degrees and moves 0.95 outwards. After 44 points the spiral has gone
    // round almost three times, to a distance of about 44, and has thickened from 1 to about 7.5.
    for (int i = 0; i < 44; ++i) {
        const double size = 3 + i * 0.95;
        spiral.push_back(towards(i * 24) * size);
        thick.push_back(1 + i * 0.15);
    }
    d.ellipse({}, 50, 47, t.faint).detail();
    d.stroke(spiral, thick, t.clear).detail();
    // Fifteen ribs of 24 degrees close the circle. Each ends 8 degrees further on than it starts,
    // which gives them their slant.
    for (int i = 0; i < 15; ++i)
        d.line_to(towards(i * 24) * 30, towards(i * 24 + 8) * 43, 1, t.deep).detail();
}

void fish(Drawing& d, const Tones& t) {  // or what is left of it
    d.line_to({-40, 0}, {44, 0}, 3, t.clear).detail();
    for (int i = 0; i < 7; ++i) {
        // The middle bone is the longest with 22 to either side, and the first and last have 10.
        // That alone gives the fish its belly.
        const double high = 22 - std::abs(i - 3) * 4;
        d.stroke(curve({{-22 + i * 9.0, -high}, {-16 + i * 9.0, 0}, {-22 + i * 9.0, high}}), {1.8}, t.clear)
            .detail();
    }
    d.blob({{34, -16}, {62, 0}, {34, 16}, {28, 0}}, t.clear).detail();
    d.circle({44, -4}, 3.4, t.deep).detail();
    d.polygon({{-40, 0}, {-62, -18}, {-54, 0}, {-62, 18}}, t.clear, 1).detail();
}

void pipes(Drawing& d, const Tones& t) {
    const auto pipe = [&](std::vector<Point> way, double thick, Color color) {
        d.stroke(way, {thick}, color).detail();
        // The gleam follows only the first stretch of the pipe, a little above its middle: 4.05
        // higher for a thickness of 9. The way needs at least two points.
        d.stroke({way[0] - Point{0, thick * 0.45}, way[1] - Point{0, thick * 0.45}}, {1.4}, t.clear).detail();
    };
    pipe({{-72, -26}, {-10, -26}, {-10, 30}, {72, 30}}, 9, t.faint);
    pipe({{-72, 12}, {26, 12}, {26, -44}, {72, -44}}, 6, t.faint);
    // The joints sit on the first and last stretch of the thick pipe, and the wheel below on the
    // upright stretch of the thin one. Their places are written out, so they don't follow if a
    // pipe is moved.
    for (const Point joint : {Point{-44, -26}, Point{44, 30}})
        d.box(joint.x - 5, joint.y - 13, joint.x + 5, joint.y + 13, t.clear, 2).detail();
    d.circle({26, -16}, 13, t.clear).detail();
    d.circle({26, -16}, 8, t.deep).detail();
}

void cables(Drawing& d, const Tones& t) {
    for (int i = 0; i < 4; ++i)
        d.stroke(
             curve({{-74, -30 + i * 12.0}, {-30, 6 + i * 14.0}, {20, -34 + i * 16.0}, {74, -8 + i * 12.0}},
                   6),
             {2.6}, i % 2 ? t.clear : t.faint)
            .detail();
    // The box comes after the cables and covers their middles, so they seem to run into it. Of its
    // three lamps only the second is lit.
    d.box(-16, -22, 22, 32, t.faint, 3).detail();
    for (int i = 0; i < 3; ++i) d.circle({3, -10 + i * 15.0}, 3, i == 1 ? t.glow : t.deep).detail();
}

// Somebody lives down there, and has the light on.
void cellar(Drawing& d, const Tones& t) {
    d.box(-58, -40, 58, 42, t.clear, 4).detail();
    d.box(-52, -34, 52, 36, t.deep, 2).detail();
    // The beam of light is a solid mixture of the room's colour and the glow. It has to come after
    // the room and before the furniture, which would otherwise vanish under it.
    d.polygon({{-6, -22}, {6, -22}, {40, 36}, {-40, 36}}, mix(t.deep, t.glow, 0.35)).detail();
    d.line_to({0, -34}, {0, -24}, 1.2, t.clear).detail();
    d.circle({0, -20}, 5, t.glow).detail();
    d.box(-22, 14, 16, 18, t.clear, 1).detail();
    for (const double x : {-18.0, 12.0}) d.line_to({x, 18}, {x, 36}, 1.6, t.clear).detail();
    d.box(30, 4, 48, 36, t.faint, 2).detail();
    for (const double y : {12.0, 22.0}) d.line_to({31, y}, {47, y}, 1, t.deep).detail();
}

void mice(Drawing& d, const Tones& t) {
    // A hole stands on a straight foot, one size below its middle. The sparks in it are eyes, and
    // scale along.
    const auto hole = [&](Point at, double size) {
        d.blob({at + Point{-1, 1} * size, at + Point{-0.9, -0.3} * size, at + Point{0, -1} * size,
                at + Point{0.9, -0.3} * size, at + Point{1, 1} * size},
               t.deep)
            .detail();
        for (const double side : {-0.3, 0.3})
            d.circle(at + Point{side * size, 0.1 * size}, size * 0.13, t.glow).detail();
    };
    // The tunnel goes first and has the colour of the holes, so its ends disappear in them.
    d.stroke(curve({{-46, 30}, {-10, 42}, {20, 14}, {46, -8}}, 5), {7}, t.deep).detail();
    hole({-46, 20}, 20), hole({48, -18}, 17);
    d.polygon({{-14, -14}, {16, -28}, {18, -10}, {-12, -2}}, t.clear, 2).detail();  // cheese, in store
    d.circle({6, -16}, 3, t.deep).detail();
}

// Five crystals fan out from the ground, 24 degrees and 9 pixels apart. The middle one is 66 high,
// its neighbours 52 and the outer ones 38.
void crystals(Drawing& d, const Tones& t) {
    for (int i = -2; i <= 2; ++i) {
        const Placement before = d.place;
        // Moved first and turned afterwards, so each leans around its own foot.
        d.place = before.at({i * 9.0, 34}).turned(i * 24);
        const double high = 66 - std::abs(i) * 14;
        d.polygon({{-8, 0}, {-9, -high * 0.75}, {0, -high}, {9, -high * 0.75}, {8, 0}},
                  i % 2 ? t.clear : t.faint)
            .detail();
        d.line_to({-3, -4}, {-3, -high * 0.74}, 1.2, t.glow).detail().see_through(0.5);
        // Without this the next crystal would start from the place and the tilt of this one, and
        // the fan would curl up.
        d.place = before;
    }
}

void gears(Drawing& d, const Tones& t) {
    // Teeth first, then the disc over their roots, then the hollow, then the spokes across it. Any
    // other order would bury something.
    const auto gear = [&](Point at, double size, int teeth, Color color) {
        for (int i = 0; i < teeth; ++i) {
            const Point way = towards(i * 360.0 / teeth);
            // For a size of 40 the disc ends at 36 and the line of a tooth at 43.2, with a round
            // tip of 5.2 beyond that. So a gear takes more room than its size says.
            d.line_to(at + way * size * 0.8, at + way * size * 1.08, size * 0.13, color).detail();
        }
        d.circle(at, size * 0.9, color).detail();
        d.circle(at, size * 0.55, t.deep).detail();
        // Three lines through the middle make six spokes. They reach to 0.6 of the size, just past
        // the hollow's 0.55, so that they join the rim.
        for (int i = 0; i < 3; ++i)
            d.line_to(at - towards(i * 60) * size * 0.6, at + towards(i * 60) * size * 0.6, size * 0.09,
                      color)
                .detail();
    };
    gear({-24, 4}, 40, 12, t.faint);
    gear({40, -20}, 24, 9, t.clear);
    gear({44, 32}, 17, 8, t.faint);
}

void coins(Drawing& d, const Tones& t) {
    d.box(-34, -4, 34, 36, t.faint, 4).detail();
    d.blob({{-36, -2}, {-26, -28}, {0, -34}, {26, -28}, {36, -2}}, t.clear).detail();
    d.line_to({-34, 0}, {34, 0}, 1.8, t.deep).detail();
    d.circle({0, 4}, 5, t.glow).detail();
    for (const Point coin : {Point{-52, 34}, Point{-44, 24}, Point{48, 34}, Point{58, 28}, Point{50, 16}})
        d.ellipse(coin, 7, 4.5, t.glow).detail().see_through(0.6);
}

void worms(Drawing& d, const Tones& t) {
    d.stroke(curve({{-66, 20}, {-40, -20}, {-8, 22}, {22, -16}, {54, 10}}, 6), {6}, t.deep).detail();
    // The worm goes through the same bends as its tunnel and is one thinner to each side, which
    // leaves a dark rim around it.
    d.stroke(curve({{-8, 22}, {22, -16}, {50, 7}}, 6), {5}, t.clear).detail();
    d.circle({51, 8}, 7, t.clear).detail();
    d.circle({54, 5}, 1.8, t.deep).detail();
    for (const Point crumb : {Point{-50, -34}, Point{40, 40}, Point{6, -44}})
        d.circle(crumb, 3, t.faint).detail();
}

void barrels(Drawing& d, const Tones& t) {
    // The upper barrel rests on the lower two: from {0, -24} to {30, 24} it is 56.6, and two radii
    // make 56. A new size needs new places.
    for (const Point at : {Point{-30, 24}, Point{30, 24}, Point{0, -24}}) {
        d.circle(at, 28, t.clear).detail();
        d.circle(at, 23, t.faint).detail();
        // The lines between the boards end 22.4 from the middle at most, which keeps them inside
        // the inner circle of 23.
        for (const double x : {-10.0, 0.0, 10.0})
            d.line_to(at + Point{x, -20}, at + Point{x, 20}, 1, t.deep).detail();
        d.circle(at + Point{0, 8}, 3.4, t.deep).detail();
    }
}

void arch(Drawing& d, const Tones& t) {  // bricked up long ago
    // Both ends count: nine stones with eight steps of 22.5 degrees span exactly half a circle.
    // They lie between 42 and 53 from the centre, and the pillars below stand at 47 to carry on
    // from them.
    for (int i = 0; i <= 8; ++i) {
        const Point way = towards(90 + i * 22.5);
        d.line_to(Point{0, 6} + way * 42, Point{0, 6} + way * 53, 7, i % 2 ? t.clear : t.faint).detail();
    }
    for (const double x : {-47.0, 47.0})
        for (int i = 0; i < 3; ++i)
            d.box(x - 7, 14 + i * 14.0, x + 7, 26 + i * 14.0, i % 2 ? t.clear : t.faint, 2).detail();
    // Bricks are 18 wide and start every 22, and each second row is shifted by 5 so that the
    // joints don't line up.
    for (int row = 0; row < 5; ++row)
        for (int i = 0; i < 3; ++i)
            d.box(-33 + i * 22.0 + row % 2 * 5, -18 + row * 14.0, -15 + i * 22.0 + row % 2 * 5,
                  -8 + row * 14.0, t.faint, 2)
                .detail();
}

void grate(Drawing& d, const Tones& t) {
    d.circle({}, 46, t.clear).detail();
    d.circle({}, 39, t.deep).detail();
    for (int i = -2; i <= 2; ++i) {
        // Half the length of a bar inside a circle of 39. The 196 is 14 squared, the spacing of
        // the bars, and has to change with it. The outermost bars, 28 from the middle, get about
        // 27.
        const double high = std::sqrt(39 * 39 - i * i * 196.0);
        d.line_to({i * 14.0, -high}, {i * 14.0, high}, 3, t.faint).detail();
    }
    d.stroke(curve({{0, 38}, {4, 48}, {0, 60}}), {4, 3, 1}, t.faint).detail();
}

void beams(Drawing& d, const Tones& t) {
    for (const double x : {-56.0, 56.0}) d.box(x - 7, -60, x + 7, 60, t.faint).detail();
    for (const double y : {-46.0, 46.0}) d.box(-72, y - 7, 72, y + 7, t.clear).detail();
    d.line_to({-48, 38}, {48, -38}, 6, t.faint).detail();
    // The nails go where the uprights at 56 cross the beams at 46, and come last to lie on top of
    // both.
    for (const Point nail : {Point{-56, -46}, Point{56, -46}, Point{-56, 46}, Point{56, 46}})
        d.circle(nail, 2.4, t.deep).detail();
}

void bottles(Drawing& d, const Tones& t) {
    for (int row = 0; row < 2; ++row) {
        d.box(-62, 2 + row * 42.0, 62, 7 + row * 42.0, t.clear).detail();
        for (int i = 0; i < 5; ++i) {
            // Foot is the upper side of the shelf. The heights go through 17, 23 and 29, and the
            // lower row starts one step further on, so that bottles above each other differ.
            const double x = -48 + i * 24, foot = 2 + row * 42, high = 17 + 6 * ((i + row) % 3);
            d.box(x - 6, foot - high, x + 6, foot, i == 3 - row ? t.clear : t.faint, 3).detail();
            // The neck goes 2 down into the bottle, which leaves no gap at its rounded shoulder.
            d.box(x - 2, foot - high - 9, x + 2, foot - high + 2, t.faint, 1).detail();
        }
    }
}

void gifts(Drawing& d, const Tones& t) {
    const auto gift = [&](double x, double foot, double wide, double high, Color color) {
        d.box(x - wide, foot - high, x + wide, foot, color, 2).detail();
        d.box(x - 4, foot - high, x + 4, foot, t.glow).detail().see_through(0.45);
        for (const double side : {-1.0, 1.0})
            d.ellipse({x + side * 8, foot - high - 5}, 8, 5, t.glow, side * 20).detail().see_through(0.45);
    };
    // The third gift stands on the second: its foot is at 8, which is 40 less the 32 of the one
    // below.
    gift(-30, 40, 28, 44, t.faint), gift(30, 40, 24, 32, t.clear), gift(20, 8, 18, 24, t.faint);
}

void hatch(Drawing& d, const Tones& t) {  // of a ship, whatever it sails on
    d.box(-60, -44, 60, 44, t.faint, 8).detail();
    d.circle({-16, 0}, 30, t.clear).detail();
    d.circle({-16, 0}, 23, t.deep).detail();
    d.circle({-24, -9}, 4, t.glow).detail();
    for (int i = 0; i < 3; ++i)
        d.box(26, -28 + i * 22.0, 50, -16 + i * 22.0, i == 1 ? t.glow : t.deep, 2).detail().see_through(0.7);
    for (const Point rivet : {Point{-53, -37}, Point{53, -37}, Point{-53, 37}, Point{53, 37}})
        d.circle(rivet, 2.6, t.clear).detail();
}

void snow(Drawing& d, const Tones& t) {  // a flake, frozen in
    for (int i = 0; i < 6; ++i) {
        const Point way = towards(i * 60);
        d.line_to({}, way * 46, 3, t.clear).detail();
        // Two twigs leave each arm at 26, turned 40 degrees to either side of it.
        for (const double side : {-40.0, 40.0})
            d.line_to(way * 26, way * 26 + towards(i * 60 + side) * 15, 2.2, t.faint).detail();
    }
}

void eyes(Drawing& d, const Tones& t) {
    const auto pair = [&](Point at, double size) {
        for (const double side : {-1.0, 1.0}) {
            // The tilt changes its sign with the side, so the two eyes of a pair mirror each
            // other.
            d.ellipse(at + Point{side * size * 1.3, 0}, size, size * 0.7, t.glow, side * 14).detail();
            d.ellipse(at + Point{side * size * 1.3, 0}, size * 0.25, size * 0.6, t.deep).detail();
        }
    };
    d.blob({{-66, 10}, {-30, -40}, {40, -34}, {66, 6}, {20, 44}, {-40, 40}}, t.deep).detail();
    pair({-18, -8}, 10), pair({30, 14}, 7), pair({-28, 24}, 5);
}

void books(Drawing& d, const Tones& t) {
    for (int row = 0; row < 2; ++row) {
        d.box(-64, 0 + row * 46.0, 64, 5 + row * 46.0, t.clear).detail();
        for (int i = 0; i < 11; ++i) {
            const double x = -58 + i * 11, high = 24 + 13 * scatter(i, row);
            // One book is missing from each row, the seventh above and the eighth below.
            if (i != 6 + row)
                d.box(x - 4.4, row * 46.0 - high, x + 4.4, row * 46.0, i % 3 ? t.faint : t.clear, 1).detail();
        }
    }
}

void pans(Drawing& d, const Tones& t) {
    d.line_to({-66, -40}, {66, -40}, 2.6, t.clear).detail();
    for (int i = 0; i < 3; ++i) {
        // The remainder comes before the product, so the sizes are 19, 14 and 19. The centre moves
        // down with the size.
        const double x = -42 + i * 42, size = 19 - i % 2 * 5;
        d.line_to({x, -40}, {x, -6}, 2.4, t.faint).detail();
        d.circle({x, 6 + size * 0.5}, size, t.clear).detail();
        d.circle({x, 6 + size * 0.5}, size * 0.76, t.faint).detail();
    }
}

void cards(Drawing& d, const Tones& t) {  // and dice, of somebody who lost
    for (int i = 0; i < 3; ++i) {
        const Placement before = d.place;
        // As with the crystals, each card starts from the untouched place. They are turned by -24,
        // -2 and 20 degrees, and the later ones lie on top.
        d.place = before.at({-30.0 + i * 18, 4}).turned(-24 + i * 22);
        d.box(-15, -24, 15, 24, i % 2 ? t.faint : t.clear, 3).detail();
        d.polygon({{0, -9}, {7, 0}, {0, 9}, {-7, 0}}, t.deep).detail();
        d.place = before;
    }
    d.box(36, 12, 60, 36, t.clear, 4).detail();
    for (const Point dot : {Point{42, 18}, Point{48, 24}, Point{54, 30}}) d.circle(dot, 2.4, t.deep).detail();
}

// The names are those that a look lists in buried. A new thing needs its function and a row here,
// under exactly the name that the looks use.
constexpr struct {
    std::string_view name;
    void (*paint)(Drawing&, const Tones&);
} things[] = {{"bones", bones},   {"skull", skull}, {"roots", roots},       {"rocks", rocks},
              {"fossil", fossil}, {"fish", fish},   {"pipes", pipes},       {"cables", cables},
              {"cellar", cellar}, {"mice", mice},   {"crystals", crystals}, {"gears", gears},
              {"coins", coins},   {"worms", worms}, {"barrels", barrels},   {"arch", arch},
              {"grate", grate},   {"beams", beams}, {"bottles", bottles},   {"gifts", gifts},
              {"hatch", hatch},   {"snow", snow},   {"eyes", eyes},         {"books", books},
              {"pans", pans},     {"cards", cards}};

}  // namespace

// Frames come in two runs of the same things, first in the wall and then at the back. With three
// things, frame 1 is the second of them in the wall and frame 4 the same at the back. The look
// must list at least one, since the frame is divided by their number.
Picture paint_buried(const SpriteFacts& sprite, int frame) {
    const PlaceLook& look = look_of(sprite.name);
    const int kinds = int(look.buried.size());
    const bool at_the_back = frame >= kinds;
    const Color wall = at_the_back ? back_of_caves(look) : look.wall;
    const Color light = at_the_back ? lit(wall, 0.6) : look.rim;
    // Shares are counted from the wall: where it has 100 in a channel and the light 200, clear
    // gets 134 and faint 120. At the back, deep and glow are weaker, so that things there keep
    // their distance.
    const Tones tones{mix(wall, light, 0.34), mix(wall, light, 0.2), shaded(wall, at_the_back ? 0.16 : 0.35),
                      mix(wall, honey, at_the_back ? 0.3 : 0.45)};
    Drawing d(sprite.width, sprite.height);
    // Both kinds of outline are off, which leaves nothing but the tones; a dark line would make
    // these things look as near as those who run past.
    d.outline = d.inner_outline = 0;
    // The sprite's origin becomes zero for the functions above. It has to be set before they run,
    // because shapes take their place at the moment they are added.
    d.place = d.place.at(Point(sprite.origin_x, sprite.origin_y));
    named(things, look.buried[std::size_t(frame % kinds)]).paint(d, tones);
    return d.paint();
}

}  // namespace art

/*
 * Paints a jam jar as six separate pictures: its contents, the mould, the glass, a spoon, a
 * strawberry and the lid. The table at the end pairs a sprite name with a function that fills a
 * Drawing from a Moment, which carries the size and the frame. The first four are measured in
 * shared room coordinates, each through its own InRoom, so that their edges line up; fruit and lid
 * go by m.width. Outline and line colour stay set on the Drawing, so they come before the shapes
 * they are meant for.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/levels/graveyard/mould.h"

// Strawberry jam that was buried open. Whatever has grown on it couldn't be happier; one comes down through
// it, and rolls out along the spoon.
namespace art {

namespace {

using half::InRoom;

constexpr Color glass = rgb(176, 212, 214), jam = rgb(148, 42, 66), fuzz = rgb(126, 190, 160);
constexpr Color silver = rgb(176, 186, 204), berry = rgb(208, 56, 68);

// The point top lies at the shoulders: the outline goes 4 above it and 1.9 times size below, which
// is 76 for a size of 40. Outline width and line colour are whatever the caller has left on d.
void strawberry(Drawing& d, Point top, double size, Color flesh) {
    d.part();
    d.blob({top + Point{-size, 4}, top + Point{-size * 0.7, size}, top + Point{0, size * 1.9},
            top + Point{size * 0.7, size}, top + Point{size, 4}, top + Point{0, -4}},
           flesh)
        .depth(size * 0.3);
    // With scatter between 0 and 1, seeds stay within 0.6 of size on either side of the middle,
    // and 0.3 to 1.3 of size below top.
    for (int i = 0; i < 7; ++i)
        d.ellipse(top + Point{size * (1.2 * scatter(i) - 0.6), size * (0.3 + scatter(i, 3))}, size * 0.05,
                  size * 0.09, honey)
            .detail();
    // A tip sits 1.3 times as far out as its base, so the outer leaves lean away: at size 40 the
    // right one has its base around 24 and its tip at 31.2.
    for (const double side : {-0.6, 0.0, 0.6})
        d.polygon({top + Point{side * size - 8, 2}, top + Point{side * size + 8, 2},
                   top + Point{side * size * 1.3, -9}},
                  leaf, 2)
            .detail();
}

void content(Drawing& d, const Moment&) {
    constexpr InRoom in{43, 20};
    d.outline = 0;
    in.box(d, 42, 19, 91, 35, glass, 0).detail().see_through(0.25);
    const Shape& sweet = in.box(d, 42, 34, 91, 82, jam, 0).detail();
    // If scatter runs from 0 to 1, the drops are centred inside the jam: x from 43 to 90 in a box
    // from 42 to 91, y from 46 to 81 above a floor at 82.
    for (int i = 0; i < 40; ++i)
        d.circle(in(43 + 47 * scatter(i, 1), 46 + 35 * scatter(i, 2)), 2 + 4 * scatter(i), lit(jam, 0.25))
            .detail()
            .on(sweet);
    // The berries want an outline again, but in dark jam and not in ink. strawberry() takes both
    // from d, and the colour has to go back to ink before the label is drawn.
    d.outline = 3;
    d.line = shaded(jam, 0.4);
    for (const Point at : {Point{76, 50}, Point{58, 66}, Point{80, 72}, Point{50, 60}})
        strawberry(d, in(at.x, at.y), 40, mix(jam, berry, 0.4));
    d.line = ink;
    d.part();
    in.box(d, 64, 63, 78, 71, mix(cream, jam, 0.2), 6).depth(6);
    // The letters shrink from 30 to 22 as the lines get longer, because the label is just 14 wide
    // in room units. Each line starts 2.2 below the one before.
    paint_text(d, "BEST", in(66, 64), 30, brick);
    paint_text(d, "BEFORE", in(65.2, 66.2), 28, brick);
    paint_text(d, "YOU WERE", in(65, 68.4), 22, brick);
}

// What has grown there has grown a face.
void mould(Drawing& d, const Moment& m) {
    constexpr InRoom in{58, 32};
    // Frame 0 is asleep. Any later frame opens the eyes and rounds the mouth, and both go by this
    // one flag.
    const bool awake = m.frame > 0;
    d.outline = 0;
    std::vector<Point> fur{{59, 34}};
    // The lower edge hangs in half a sine wave, with odd points pushed down and even ones pulled
    // up to make it ragged. It starts at 36.0, gets to about 44.2 at i = 7 and ends at 37.2.
    for (int i = 0; i <= 15; ++i) {
        const double x = 59 + i * 2.0, deep = 36.4 + 7 * std::sin(pi * i / 15);
        fur.push_back({x, deep + (i % 2 ? 0.8 : -0.4)});
    }
    fur.push_back({90, 34});
    const Shape& body = d.polygon(in(fur), fuzz, 10).detail();
    // Roots are strewn over a plain rectangle, which at both ends reaches lower than the fur does,
    // so each hair is laid on the body. Tips hang 9 below their roots.
    for (int i = 0; i < 150; ++i) {
        const Point root = in(59.4 + 30 * scatter(i), 34.6 + 7.6 * scatter(i, 2));
        d.line_to(root, root + Point{6 * scatter(i, 3) - 3, 9}, 1.4,
                  i % 2 ? shaded(fuzz, 0.22) : lit(fuzz, 0.4))
            .detail()
            .on(body);
    }
    d.outline = 4;
    for (const double x : {69.0, 79.0}) {
        if (!awake) {
            paint_bend(d, in(x, 38), 24, -13, 5);
            continue;
        }
        d.part();
        d.circle(in(x, 37.8), 24, cream).flat();
        // The pupil moves up and down only, by 0.3 of a room unit for a full wave.
        d.circle(in(x, 36.9 + 0.3 * m.wave()), 9, ink).detail();
    }
    for (const double x : {65.6, 82.4}) d.ellipse(in(x, 40), 18, 11, rose).detail();
    d.part();
    if (awake)
        d.ellipse(in(74, 41), 10, 14, ink).flat();
    else
        d.blob(in({{70.6, 39.6}, {77.4, 39.6}, {76.4, 41.8}, {74, 42.6}, {71.6, 41.8}}), brick).flat();
    d.part();
    grow_mould(d, in({{59, 34}, {88, 34}, {90, 33}}));
}

void jar(Drawing& d, const Moment&) {
    constexpr InRoom in{36, 16};
    d.outline = 4;
    // Both walls come from one list of points. The right one is mirrored about x = 66.5, so 38
    // becomes 95 and 43 becomes 90, and it ends at 58 where the left goes on to 84.
    for (const bool right : {false, true}) {
        const auto side = [right](double x) { return right ? 133 - x : x; };
        d.part();
        const Shape& wall = footing(d,
                                    in({{side(43), 20},
                                        {side(38), 20},
                                        {side(38), 24},
                                        {side(40), 26},
                                        {side(39), 30},
                                        {side(39), right ? 58.0 : 84.0},
                                        {side(43), right ? 58.0 : 84.0}}),
                                    glass, 5)
                                .depth(8);
        // The shine stops short of the wall's end on either side, 55 before 58 and 76 before 84.
        d.line_to(in(side(40.6), 31), in(side(40.6), right ? 55 : 76), 4, lit(glass, 0.7)).detail().on(wall);
        for (const double y : {21.6, 23.2})
            d.line_to(in(side(38), y), in(side(43), y + 0.4), 2, shaded(glass, 0.3)).detail().on(wall);
        if (right)  // where it has cracked
            for (const Point to : {Point{91, 55.4}, Point{92.6, 56.4}, Point{90.6, 53}})
                d.line_to(in(91.6, 58), in(to.x, to.y), 1.6, ink).detail();
    }
    d.part();
    grow_mould(d, in({{38, 20}, {43, 20}}));
    grow_mould(d, in({{90, 20}, {95, 20}}));
}

void spoon(Drawing& d, const Moment&) {
    constexpr InRoom in{47, 44};
    d.outline = 4;
    // The bowl goes first, so that the handle drawn after it covers the place where they meet.
    footing(d, in({{76, 60}, {84.6, 64}, {85.6, 65.4}, {83.6, 66.6}, {78, 65.6}, {74, 62}}),
            shaded(silver, 0.15), 14)
        .depth(9);
    d.part();
    const Shape& handle =
        footing(d, in({{48.4, 45.4}, {49.4, 46}, {85, 64}, {84.6, 65.6}, {49, 48}, {47.8, 47}}), silver, 4)
            .depth(5);
    d.line_to(in(51, 47.6), in(82, 63.2), 1.8, lit(silver, 0.6)).detail().on(handle);
    d.part();
    // This follows the upper edge of the handle, so it has to move whenever those points do.
    grow_mould(d, in({{49, 46}, {85, 64}}));
}

void fruit(Drawing& d, const Moment& m) {
    d.outline = 3;
    d.box(0, 14, m.width, 62, shaded(berry, 0.35), 3).flat();  // jam sticks to it
    d.part();
    // Half the width less 6 makes the shoulders run from 6 to m.width - 6, which is also where the
    // mould begins and ends. At a width of 120 the size is 54.
    strawberry(d, {m.width / 2, 14}, m.width / 2 - 6, berry);
    d.part();
    grow_mould(d, {{6, 13}, {m.width - 6, 13}});
}

void lid(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.outline = 3;
    const Shape& top = d.box(4, 5, w - 4, h, brick, 6).depth(6);
    // Ridges start at 10, below the rim at 5, and their number grows with the width.
    for (double x = 12; x < w; x += 12) d.line_to({x, 10}, {x, h}, 1.6, shaded(brick, 0.35)).detail().on(top);
    d.part();
    grow_mould(d, {{6, 5}, {w - 6, 5}});
}

const Table<Motif> pictures{{"spr_jamjar_content", content}, {"spr_jamjar_mould", mould},
                            {"spr_jamjar_glass", jar},       {"spr_jamjar_spoon", spoon},
                            {"spr_jamjar_fruit", fruit},     {"spr_jamjar_lid", lid}};

}  // namespace

}  // namespace art

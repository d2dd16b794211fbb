/*
 * Paints the museum's pictures, from a mammoth to a lost sock, and lists them in one table by
 * name, painter and size. Most painters set up an offset of their own and then give corners in
 * cells of the room, so that pictures meant to lie over each other, such as the horn and its
 * inside or the temple and its hall, can use the same numbers. A painter puts down a large shape,
 * keeps the reference to it, and hangs grooves, hair or patches on it; what comes later covers
 * what came before. Small helpers for boards, tusks, locks, books and columns come ahead of the
 * painters that call them.
 */
#include <tuple>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What burglars run over, through and into after closing time. Each begins at some cell of its room, and is
// painted at half its size.
namespace art {

namespace {

// These are shared well beyond the mammoth: ivory is also the sleeper's bones, and velvet colours
// the notices, the nightcap and the alarm clock. A change here shows in all of those.
constexpr Color gold = rgb(250, 208, 80), wool = rgb(150, 88, 56), ivory = rgb(250, 238, 208),
                velvet = rgb(184, 50, 58);

// A notice that hangs from the ceiling, and is in the way
void hung_board(Drawing& d, const half::InRoom& room, Point corner, Point size, double ceiling) {
    // The two cords hang 0.8 cells in from either side and stop at the board's top edge. For the
    // mammoth's board, 7 wide from 142, that is 142.8 and 148.2.
    for (const double x : {corner.x + 0.8, corner.x + size.x - 0.8})
        d.line_to(room(x, ceiling), room(x, corner.y), 2, smoke);
    d.part();
    room.box(d, corner.x, corner.y, corner.x + size.x, corner.y + size.y, velvet, 4).depth(6);
    // Inset by 0.4 cells on four sides, which leaves the velvet box showing as a frame. Lettering
    // is up to the caller and has to be painted after this.
    room.box(d, corner.x + 0.4, corner.y + 0.4, corner.x + size.x - 0.4, corner.y + size.y - 0.4, cream, 3)
        .flat();
}

// A tusk, a tail, a horn: round, and thinner and thinner
Shape& horn(Drawing& d, const std::vector<Point>& points, double thick, double thin, Color color) {
    // The few points given become a finer line first, because the thickness below is set point by
    // point and would change in jumps on a coarse one.
    const std::vector<Point> line = curve(points, 12);
    std::vector<double> radii;
    // Squaring keeps the root stout and saves the thinning for the tip: from 26 to 3, the middle
    // still has 26 - 23 * 0.25 = 20.25. The line needs two points or more, since a single one
    // would divide zero by zero.
    for (std::size_t i = 0; i < line.size(); ++i)
        radii.push_back(thick + (thin - thick) * std::pow(double(i) / double(line.size() - 1), 2));
    return d.stroke(line, radii, color);
}

// Locks of wool that hang down, from one place to the other
void locks(Drawing& d, Point from, Point to, double length, Color color) {
    // One lock for every 13 units, rounded down: 100 units give 7, and less than 13 give none, in
    // which case the division by count below is not reached. The art:: is needed because the
    // parameter called length hides the function.
    const int count = int(art::length(to - from) / 13);
    for (int i = 0; i < count; ++i) {
        // The added half puts a lock in the middle of its share, so none hangs right at either
        // end.
        const Point top = blend(from, to, (i + 0.5) / count);
        d.stroke({top, top + Point{2, length * 0.6}, top + Point{-4, length * (0.8 + 0.4 * scatter(i, 5))}},
                 {8, 6, 1}, color);
    }
}

// They ran out of wool halfway. Up her rump, below the notice on her back, over the gap in her neck, and
// down her trunk; who falls between her ribs gets out of her mouth.
constexpr half::InRoom mammoth_at{76, 8};

// Built from tail to head: rump and back first, then the chest, the wool below the belly, the
// nails, and last the head with ear and eye. The gap from 124 to 138 above the chest is left open
// on purpose of the run through her ribs, which mammoth_bones fills from behind.
void mammoth(Drawing& d, const Moment&) {
    const auto at = mammoth_at;
    // Covers a rectangle with short hairs, in rows 1.9 cells apart. Odd rows start 0.7 further
    // right, half the step of 1.4, so the hairs don't line up in columns. The rectangle may be
    // larger than the body, as with 138 to 167 for a back that ends at 166.
    const auto coat = [&](const Shape& body, double left, double right, double top, double bottom) {
        for (int row = 0; top + row * 1.9 < bottom; ++row)
            for (double x = left + row % 2 * 0.7; x < right; x += 1.4) {
                // The shift is worked out from the hair's place and row, not from a running count,
                // so a hair's shift doesn't depend on how many were painted before it.
                const Point root = at(x, top + row * 1.9 + scatter(int(x * 9), row));
                // About one hair in three is light: at row 0, 138 divides by three and is lit,
                // while 139.4 is cut to 139 and shaded.
                d.stroke({root, root + Point{3, 12}, root + Point{8, 22}}, {2.4, 2.4, 0.6},
                         int(x + row) % 3 ? shaded(wool, 0.17) : lit(wool, 0.2))
                    .detail()
                    .on(body);
            }
    };
    d.part();
    horn(d, {at(165, 29), at(168, 30), at(168.6, 34), at(167.6, 37)}, 8, 4, wool);
    d.part();
    const Shape& back = footing(d,
                                {at(138, 22), at(150, 22), at(162, 28), at(166, 28), at(166, 42), at(157, 42),
                                 at(155, 39), at(138, 39)},
                                wool, 3)
                            .depth(14);
    coat(back, 138, 167, 23, 43);
    d.part();
    const Shape& chest = footing(d,
                                 {at(82, 37), at(138, 37), at(138, 39), at(124, 40), at(123, 42), at(112, 42),
                                  at(111, 40), at(82, 39)},
                                 shaded(wool, 0.12), 3)
                             .depth(8);
    coat(chest, 82, 138, 37.6, 42);
    locks(d, at(126, 39.6), at(154, 39), 24, shaded(wool, 0.25));
    locks(d, at(84, 38.6), at(110, 39.4), 22, shaded(wool, 0.25));
    // Three nails to a foot, the first three on the front foot between 112 and 123, the others on
    // the hind foot between 157 and 166.
    for (const double x : {112.6, 115.9, 119.2, 157.6, 160.7, 163.8})
        d.ellipse(at(x + 1.2, 41.7), 20, 10, ivory).flat();
    d.part();
    const Shape& head = footing(d,
                                {at(78, 33), at(90, 33), at(101, 22), at(124, 22), at(124, 26), at(120, 26),
                                 at(120, 35), at(78, 35)},
                                wool, 3)
                            .depth(12);
    coat(head, 102, 125, 23, 35);
    // Wrinkles that follow the upper edge of the trunk. Up to 90 the edge lies at row 33, then it
    // climbs a row per cell: at 91.5 top is 31.5, at 100.5 it is 22.5. These numbers repeat the
    // corners (90, 33) and (101, 22) of the head and have to move with them.
    for (int i = 0; i < 15; ++i) {
        const double x = 79.5 + i * 1.5, top = std::max(33.0 - std::max(0.0, x - 90), 22.0);
        d.stroke(curve({at(x, top + 0.5), at(x + 0.8, top + 1.2), at(x + 0.9, top + 2)}), {1.6},
                 shaded(wool, 0.4))
            .detail()
            .on(head);
    }
    locks(d, at(101, 22.3), at(110, 22.3), 34, rust);
    d.part();
    d.blob({at(113, 24), at(118, 23.4), at(121, 27), at(119, 33), at(115, 33.6), at(112.4, 29)},
           shaded(wool, 0.1))
        .depth(9);
    d.part();
    d.circle(at(106, 28), 21, cream);
    d.circle(at(105.2, 28.2), 9, ink).detail();
    d.line_to(at(104, 26.8), at(108, 27.2), 4, shaded(wool)).detail();
    d.part();
    // Seven rows from 14 end at 21, one row above her back at 22, so the board hangs free of it.
    hung_board(d, at, {142, 14}, {7, 7}, 8);
    paint_text(d, "KEEP", at(143.2, 15.4), 22, velvet);
    paint_text(d, "OFF", at(143.9, 17.8), 22, velvet);
}

// Behind who runs: her ribs, and a tusk that reaches across the pit
void mammoth_bones(Drawing& d, const Moment&) {
    // It starts 20 cells further left than mammoth() does, to make room for the tusk that reaches
    // out to 60.6. The cells are still those of the room, so the corners can be compared directly.
    const half::InRoom at{56, 8};
    d.stroke(curve({at(126, 24), at(129, 25.4), at(133, 25), at(140, 23)}), {12, 11, 11, 12}, ivory);
    // Five ribs from 123.5 to 136.3. They stand in the gap between the head, which ends at 124,
    // and the back, which begins at 138, and they reach down past the top of the chest at row 37.
    for (int i = 0; i < 5; ++i) {
        const double x = 123.5 + i * 3.2;
        d.part();
        d.stroke(curve({at(x, 25), at(x + 2.2, 28), at(x + 2, 33), at(x - 0.4, 37.4)}), {7, 7, 6, 4}, ivory);
    }
    d.part();
    horn(d, {at(92, 34), at(84, 39), at(74, 40.6), at(65, 37), at(60.6, 29), at(61.6, 24)}, 26, 3, ivory)
        .depth(7);
}

// Takes finished picture points, not cells as its neighbours do. The tip is 6 narrower on either
// side, so left and right must be more than 12 apart or the edges would cross.
void room_tooth(Drawing& d, Point left, Point right, double length) {
    d.polygon({left, right, right + Point{-6, length}, left + Point{6, length}}, cream, 5).depth(5);
}

// Who teases it rolls in at its ear, and is swallowed.
void touchy_cheese(Drawing& d, const Moment&) {
    const half::InRoom at{0, 0};
    // The number of holes goes with the area, one for every 60 square cells: 87 by 30 gives 43.
    // Place and size come from the hole's number alone, so both large pieces of cheese share one
    // pattern, stretched to their own rectangle.
    const auto holes = [&](const Shape& cheese, double left, double top, double right, double bottom) {
        for (int i = 0; i < int((right - left) * (bottom - top) / 60); ++i)
            d.ellipse(at(left + scatter(i, 3) * (right - left), top + scatter(i, 8) * (bottom - top)),
                      10 + scatter(i) * 26, 8 + scatter(i) * 21, shaded(honey, 0.22))
                .detail()
                .on(cheese);
    };
    d.part();
    holes(footing(d,
                  {at(28, 38), at(46, 38), at(46, 41), at(60, 41), at(60, 38), at(74, 38), at(96, 16),
                   at(118, 16), at(118, 55), at(14, 55), at(14, 48), at(48, 48), at(48, 45), at(36, 45),
                   at(36, 43), at(28, 43)},
                  honey, 3)
              .depth(12),
          30, 24, 117, 54);
    d.part();
    // Corners at -1 lie a cell outside the room, so the cheese runs on past the edge and shows no
    // rim there.
    footing(d, {at(-1, 48), at(8, 48), at(8, 55), at(-1, 55)}, honey, 3).depth(12);
    d.part();
    holes(footing(d,
                  {at(-1, -1), at(104, -1), at(104, 14), at(102, 14), at(102, 15), at(96, 15), at(96, 10),
                   at(75, 31), at(22, 31), at(22, 43), at(-1, 43)},
                  honey, 3)
              .depth(12),
          2, 2, 96, 30);
    // Nine teeth, 4.6 wide every 5.4 cells, which leaves gaps of 0.8. They start at row 30.6, a
    // little above the cheese's lower edge at 31, so no slit opens between them. The fourth is
    // broken off at 8 instead of 26.
    for (int i = 0; i < 9; ++i) {
        d.part();
        const double x = 24 + i * 5.4;
        room_tooth(d, at(x, 30.6), at(x + 4.6, 30.6), i == 3 ? 8 : 26);
    }
    d.part();
    for (const double side : {-1.0, 1.0}) d.circle(at(48 + side * 12, 16), 58, shaded(honey, 0.22)).detail();
    paint_eyes(d, at(48, 16), 190, 84, {0.5, 0.6});
    // The brows drop from row 8 on the outside to 12.4 near the middle, which makes it a frown.
    for (const double side : {-1.0, 1.0})
        d.line_to(at(48 + side * 11, 8), at(48 + side * 2, 12.4), 17, brick).detail();
}

// Laid out in the units of its own picture, 128 by 176, without any cell of the room, so it can be
// moved about on its own.
void cheese_ear(Drawing& d, const Moment&) {
    d.blob({{4, 20}, {60, 2}, {118, 30}, {126, 90}, {92, 150}, {52, 170}, {4, 172}}, honey).depth(9);
    d.stroke(curve({{20, 40}, {66, 26}, {98, 56}, {92, 104}, {62, 124}, {50, 96}, {66, 78}}), {5},
             shaded(honey, 0.3))
        .detail();
}

// Its mouth, behind who rolls in there
void cheese_mouth(Drawing& d, const Moment&) {
    const half::InRoom at{20, 30};
    // Fills the mouth from row 30.4 to 41.8. The upper cheese ends at 31 and the lowest part of
    // the lower one begins at 41, so the box runs a little behind both and leaves no gap.
    at.box(d, 21, 30.4, 75, 41.8, brick, 10).flat().bare();
    d.ellipse(at(40, 42), 330, 58, rose).detail();
    d.line_to(at(25, 40), at(52, 39.4), 3, shaded(rose, 0.3)).detail();
}

// The longest lead there is, and it doesn't quite reach.
void lead(Drawing& d, const Moment&) {
    // This brass belongs to the lead alone. The horn and the cup take another shade, declared
    // further down under the same name.
    constexpr Color rubber = rgb(240, 118, 52), casing = rgb(214, 218, 232), brass = rgb(238, 192, 92);
    const half::InRoom at{26, 9};
    // The points are lowered by half a row, and sparks() lowers its own in the same way, so the
    // two meet. The line itself is then moved up by 3 for the gleam, so the rubber has to be
    // stroked before that.
    const auto cable = [&](const std::vector<Point>& points) {
        d.part();
        std::vector<Point> line;
        for (const Point& p : points) line.push_back(at(p.x, p.y + 0.5));
        d.stroke(line, {8}, rubber).depth(5);
        for (Point& p : line) p = p - Point{0, 3};
        d.stroke(line, {1.6}, lit(rubber, 0.5)).detail();
    };
    const auto sparks = [&](Point from, double side) {
        d.part();
        // Three sparks in a fan, 35 degrees apart: a side of 1 gives 55, 90 and 125 degrees, and
        // -1 gives the same angles mirrored.
        for (const double turn : {-35.0, 0.0, 35.0})
            d.line_to(at(from.x, from.y + 0.5), at(from.x, from.y + 0.5) + towards(side * 90 + turn) * 22,
                      2.4, lemon);
    };
    cable({{184, 41.6}, {150, 41.6}});
    // Every turn is two rows high and ends two cells further right at its foot, exactly where the
    // next one begins: the first goes from 138 to 140, the second from 140. Together they make one
    // even slope, from 138 at row 28 to 152 at row 42.
    for (int row = 0; row < 7; ++row) {  // what is left of it lies in a heap
        const double y = 28 + row * 2, right = 138 + row * 2;
        d.part();
        const Shape& turn =
            footing(d, {at(132, y), at(right, y), at(right + 2, y + 2), at(132, y + 2)}, rubber, 5).depth(8);
        // The second gleam lies a row lower, so it is a cell longer to keep up with the slope, and
        // weaker, 0.2 against 0.5.
        for (int i = 0; i < 2; ++i)
            d.line_to(at(132.5, y + 0.6 + i), at(right + i, y + 0.6 + i), 1.6, lit(rubber, 0.5 - i * 0.3))
                .detail()
                .on(turn);
    }
    // The cables end at 94 and 90, and the four cells between are what the lead is short of.
    // Sparks come first so that the cable ends cover their roots.
    sparks({93.6, 31}, -1);
    sparks({90.4, 28}, 1);
    cable({{133, 28.5}, {130, 30}, {114, 38}, {108, 38}, {94, 31}});
    cable({{90, 28}, {80.6, 28}, {78, 31}, {76, 33}});
    // The prongs run to 63, a cell into the body of the plug, which starts at 62 and is painted
    // over them.
    for (const double y : {32.0, 36.0}) {
        d.part();
        at.box(d, 33, y, 63, y + 2, brass, 5).depth(8);
        at.box(d, 36, y + 0.3, 60, y + 0.6, lit(brass, 0.6), 1).detail();
    }
    d.part();
    const Shape& body = at.box(d, 62, 30, 78, 40, casing, 10).depth(14);
    for (int i = 0; i < 5; ++i)
        at.box(d, 72.4 + i, 30, 72.8 + i, 40, shaded(casing, 0.25), 0).detail().on(body);
    footing(d,
            {at(67, 31.4), at(64.4, 35.4), at(66.6, 35.4), at(65.2, 39), at(69.6, 34.2), at(67.4, 34.2),
             at(69, 31.4)},
            honey, 2);
    d.part();
    // The first pair spells out its type and the braces after it take that over. The lowest plate,
    // rows 32 to 40, covers the tips of the prongs, so the plug looks pushed in.
    for (const auto& [top, foot] : {std::pair{9.0, 14.0}, {19.0, 31.0}, {32.0, 40.0}})
        at.box(d, 28, top, 34, foot, cream, 3).depth(6);
    paint_text(d, "DO NOT", at(28.5, 21), 11, velvet);
    paint_text(d, "PLUG IN", at(28.3, 22.6), 11, velvet);
    // Two holes for eyes, and below them a line that is higher in the middle than at its ends: the
    // socket pulls a sad face.
    for (const double x : {29.0, 31.8}) d.ellipse(at(x + 0.5, 26.6), 9, 11, ink).detail();
    d.stroke(curve({at(29.4, 29.4), at(31, 28.6), at(32.4, 29.4)}), {2}, ink).detail();
}

// A library. The largest books lie in piles, and not quite straight.
struct Volume {
    // Mind the order: left and right come first, while box() is given left, top, right, foot. The
    // list in volumes() fills these by position. A left below zero means the book sticks out of
    // the room.
    double left, right, top, foot;
    Color color;
    // A view owns no text, so it has to point at something that outlives the book; the literals in
    // volumes() do.
    std::string_view title;
};

void volume(Drawing& d, const half::InRoom& at, const Volume& book) {
    const auto& [left, right, top, foot, color, title] = book;
    d.part();
    const Shape& cover = at.box(d, left, top, right, foot, color, 5).depth(8);
    for (const double x : {left + 1, right - 2})
        at.box(d, x, top, x + 0.6, foot, honey, 0).detail().on(cover);
    // The smaller of two sizes wins: what the height allows, and what the width allows for so many
    // letters. The first encyclopaedia, 7 rows high with 33 letters, could have 49 by height but
    // gets 74 * 18 / 33, about 40. Width counts from 0 for books that begin outside, so the title
    // stays in view.
    const double size =
        std::min((foot - top) * 7.0, (right - std::max(left, 0.0) - 6) * 18.0 / double(title.size()));
    paint_text(d, title, at(std::max(left, 0.0) + 3, (top + foot) / 2) - Point{0, size / 2}, size, lemon);
}

void volumes(Drawing& d, const Moment&) {
    const half::InRoom at{0, 23};
    // The books rest on each other: the foot of one is the top of the one below, as 37, 44 and 51
    // in the left pile. Changing one row means changing its neighbour too. The lamp stands on row
    // 32, the top of the whispering book.
    for (const Volume& book : {Volume{-3, 12, 32, 37, brick, "HUSH"},
                               {-3, 80, 51, 58, grape, "SILENCE: AN ENCYCLOPAEDIA, A TO H"},
                               {80, 177, 50, 58, teal, "SILENCE: AN ENCYCLOPAEDIA, I TO Z"},
                               {-3, 76, 44, 51, sea, "HOW TO TIPTOE IN TWELVE EASY STEPS"},
                               {-3, 76, 37, 44, rust, "LOUD NOISES AND WHO MADE THEM"},
                               {76, 130, 44, 50, orchid, "WHO SCREAMED?"},
                               {27, 78, 32, 37, moss, "THE JOY OF WHISPERING"},
                               {100, 133, 39, 44, brick, "SHHH"},
                               {111, 114, 36, 39, sea, ""}})
        volume(d, at, book);
    // A lamp to read by
    d.part();
    d.stroke(curve({at(55, 32), at(56, 28), at(54, 24), at(47, 24)}), {4}, honey);
    at.box(d, 52.5, 31.3, 57.5, 32, honey, 3);
    d.part();
    footing(d, {at(42, 31), at(42, 27), at(44, 25), at(50, 25), at(52, 27), at(52, 31)}, leaf, 8).depth(10);
    at.box(d, 42, 30.3, 52, 31, lemon, 2).detail();
}

void book(Drawing& d, const Moment& m) {
    constexpr Color covers[] = {teal, brick, grape, moss, rust, sea};
    // The frame picks a book rather than a step in a movement: it settles height and colour. The
    // foot stays at 127, so books of different height stand on one shelf. The 6 below must match
    // the number of covers.
    const double top = 4 + 14 * scatter(m.frame, 2);
    d.box(1, top, 31, 127, covers[m.frame % 6], 3).depth(5);
    for (const double y : {top + 12, 112.0}) d.box(1, y, 31, y + 5, honey).detail();
}

// Wound up like a snail. Somebody has left it beside the sign that asks for silence.
constexpr Color brass = rgb(240, 186, 70);
// Shared by the horn and its inside, so that one set of cells fits both pictures and they cover
// each other exactly.
constexpr half::InRoom horn_at{0, 10};

// Has its name in common with the helper that paints tusks; the parameters tell them apart. The
// body with its keys comes first, then the long tube, and the valve last because it sits across
// the tube.
void horn(Drawing& d, const Moment&) {
    const auto at = horn_at;
    // The return type has to be written out. Without it the lambda would hand back a copy of the
    // shape, and shine() would refer to that instead of the one in the drawing.
    const auto piece = [&](const std::vector<Point>& corners, double round = 5) -> const Shape& {
        d.part();
        return footing(d, at(corners), brass, round).depth(9);
    };
    const auto shine = [&](const Shape& on, const std::vector<Point>& corners) {
        for (std::size_t i = 1; i < corners.size(); ++i)
            d.line_to(at(corners[i - 1].x, corners[i - 1].y), at(corners[i].x, corners[i].y), 3, cream)
                .detail()
                .on(on);
    };
    shine(piece({{13, 21},
                 {76, 21},
                 {76, 23},
                 {31, 23},
                 {31, 26},
                 {28, 26},
                 {28, 31},
                 {37, 31},
                 {37, 42},
                 {54, 42},
                 {54, 47},
                 {13, 47}}),
          {{14, 46}, {14, 22}, {74, 22}});
    // One outline for tube and bell: along the outer edge from 84 to 3 and round to 93, then back
    // along the inner edge, two cells further in. It goes up and down the same line at 84, and the
    // narrow piece painted next stands right beside that line.
    shine(piece({{68, 42},
                 {84, 42},
                 {84, 12},
                 {7, 12},
                 {3, 16},
                 {3, 50},
                 {9, 56},
                 {93, 56},
                 {93, 54},
                 {9, 54},
                 {5, 50},
                 {5, 14},
                 {84, 14},
                 {84, 42},
                 {93, 40},
                 {93, 43},
                 {84, 45},
                 {74, 47},
                 {68, 47}},
                0),
          {{92, 55}, {9.4, 55}, {4, 49.6}, {4, 16.4}, {7.4, 13}, {84, 13}});
    piece({{84, 12}, {86, 14}, {86, 42}, {84, 42}});
    for (const double x : {16.0, 20.5, 25.0}) {  // its keys
        d.part();
        d.circle(at(x, 36), 26, brass).depth(7);
        d.circle(at(x, 36), 14, cream).flat();
    }
    piece({{48, 51}, {51, 51}, {51, 54}, {48, 54}});
    d.part();  // a valve
    at.box(d, 40, 11, 46, 20, smoke, 4).depth(8);
    at.box(d, 39.4, 18.6, 46.6, 20, brass, 4).depth(4);
    at.box(d, 41.4, 10.1, 44.6, 11.4, velvet, 4).depth(4);
}

void horn_inside(Drawing& d, const Moment&) {
    const auto at = horn_at;
    constexpr Color deep = rgb(112, 74, 84);
    // The edges end in the middle of the brass: 4 lies between the tube's 3 and 5, 13 between 12
    // and 14, 55 between 54 and 56. Small differences between the two pictures therefore leave no
    // gap.
    for (const auto& [left, top, right, foot] : {std::tuple{4.0, 46.0, 92.0, 55.0},
                                                 {73.0, 43.0, 92.0, 48.0},
                                                 {4.0, 13.0, 14.0, 52.0},
                                                 {4.0, 13.0, 85.0, 22.0},
                                                 {29.0, 22.0, 85.0, 43.0},
                                                 {53.0, 41.0, 69.0, 48.0}})
        at.box(d, left, top, right, foot, deep, 0).detail();
    for (const double y : {16.0, 49.0})
        d.line_to(at(6, y), at(90 - (y < 20 ? 8 : 0), y), 3, lit(deep, 0.14)).detail();
    d.line_to(at(32, 25), at(82, 25), 3, lit(deep, 0.14)).detail();
}

// The great hall's bed. Who runs over it should think of who lies in it.
void bed(Drawing& d, const Moment&) {
    constexpr Color oak = rgb(150, 96, 62);
    constexpr Color patches[] = {rose, teal, honey, orchid, leaf, sky};
    const half::InRoom at{26, 17};
    // As in the horn, the written return type keeps this a reference to the shape in the drawing,
    // which the folds of the pillow and the patches of the blanket need.
    const auto piece = [&](const std::vector<Point>& corners, Color color, double round = 3) -> const Shape& {
        d.part();
        return footing(d, at(corners), color, round).depth(10);
    };
    piece({{50, 20}, {57, 20}, {57, 23}, {54, 23}, {54, 40}, {50, 40}}, oak, 5);
    const Shape& pillow =
        piece({{54, 34}, {64, 34}, {70, 28}, {76, 28}, {76, 31}, {70, 31}, {70, 36}, {54, 36}}, cream, 6);
    for (const double x : {56.0, 63.0})
        d.stroke(curve({at(x, 36), at(x + 2, 34.6), at(x + 5, 34)}), {2}, shaded(cream, 0.25))
            .detail()
            .on(pillow);
    const Shape& blanket = piece({{92, 24},
                                  {98, 24},
                                  {106, 32},
                                  {118, 32},
                                  {118, 26},
                                  {120, 26},
                                  {132, 32},
                                  {156, 32},
                                  {166, 42},
                                  {92, 42}},
                                 rose);
    // Six rows of 25 patches, 3 by 3 cells, cover 92 to 167 and 24 to 42, which is the whole span
    // of the blanket. A larger blanket needs more of them.
    for (int row = 0; row < 6; ++row)
        for (int i = 0; i < 25; ++i) {
            const double x = 92 + i * 3, y = 24 + row * 3;
            // Cutting off the fraction turns scatter into an index from 0 to 5. That holds as long
            // as scatter stays below 1, and the 6 has to match the number of patches.
            at.box(d, x, y, x + 3, y + 3, patches[std::size_t(scatter(i, row) * 6)], 0).detail().on(blanket);
            d.line_to(at(x, y + 0.3), at(x + 3, y + 0.3), 0.8, cream).detail().on(blanket);
        }
    piece({{142, 29}, {146, 29}, {146, 42}, {142, 42}}, oak, 4);
    d.part();  // the table beside it
    at.box(d, 28, 36, 40, 41, oak, 3).depth(8);
    at.box(d, 30, 37.4, 38, 39.6, shaded(oak, 0.25), 2).detail();
    d.circle(at(34, 38.5), 4, honey).detail();
}

// She is gone when the alarm has rung.
void sleeper(Drawing& d, const Moment& m) {
    // Uses the same cells as bed(): the skull lies above the pillow, and the ankles begin at row
    // 33, one below the blanket's upper edge at 32.
    const half::InRoom at{59, 8};
    const Color bone = ivory;
    const double breath = 3 * m.wave();
    d.part();  // feet
    for (const double x : {134.0, 138.0}) {
        d.part();
        d.stroke({at(x, 33), at(x + 0.4, 27)}, {9, 7}, bone);
        for (const double toe : {-1.1, 0.2, 1.5})
            d.stroke({at(x + 0.4, 27), at(x + toe, 23.4)}, {7, 4}, bone);
    }
    d.part();
    // The lower jaw is painted before the drawing is shifted, so it keeps still while the skull
    // moves, and the mouth opens and closes with the breath.
    d.polygon({at(66, 29), at(68, 26.6), at(79, 26.8), at(80, 29.6), at(72, 31)}, bone, 6).depth(5);
    for (int i = 0; i < 6; ++i)
        d.polygon({at(68.4 + i * 1.2, 26.8), at(69.2 + i * 1.2, 26.8), at(68.8 + i * 1.2, 25.6)}, cream)
            .flat();
    d.part();
    // Everything from here on moves with the breath: skull, upper teeth, nightcap and snore. Feet
    // and jaw have to stay above this line, or they would bob along.
    d.place = d.place.at({0, breath});
    d.polygon({at(66, 25), at(66, 22), at(70, 20), at(74, 17.4), at(80, 17.6), at(82.4, 21), at(81, 26),
               at(72, 25.8)},
              bone, 10)
        .depth(9);
    d.stroke(curve({at(74, 21.4), at(75.4, 22.2), at(76.8, 21.4)}), {3}, ink).detail();
    d.ellipse(at(67.4, 23), 7, 4, ink).detail();
    for (int i = 0; i < 5; ++i)
        d.polygon({at(67 + i * 1.3, 25.2), at(67.9 + i * 1.3, 25.2), at(67.4 + i * 1.3, 26.4)}, cream).flat();
    d.part();  // a nightcap
    d.polygon(
         {at(74.6, 18), at(81.8, 19.6), at(86, 15), at(90, 21), at(88.6, 22), at(85, 18), at(82.4, 20.8)},
         velvet, 5)
        .depth(6);
    d.circle(at(89, 22), 11, cream);
    d.line_to(at(74.2, 17.8), at(82.4, 20.8), 7, cream);
    paint_snore(d, m, at(62, 22), 3, 34);
}

// Nobody has swept here for years.
void under_bed(Drawing& d, const Moment&) {
    // Fills the whole picture, so these two numbers must agree with the size given in the table.
    d.box(0, 0, 608, 176, rgb(52, 44, 66)).detail();
    for (int i = 0; i < 4; ++i) {
        d.part();
        const Point middle{110 + i * 130.0, 158.0 - i % 2 * 8};
        d.blob({middle + Point{-22, 10}, middle + Point{-14, -12}, middle + Point{4, -18},
                middle + Point{22, -4}, middle + Point{20, 12}},
               slate);
        paint_eyes(d, middle + Point{0, -4}, 6, 5, {0.3, 0});
    }
}

void alarm_clock(Drawing& d, const Moment&) {
    // Legs and bells come before the case. A leg starts 60 across and 80 down from the centre, so
    // 100 away, and the case with its radius of 104 hides that end.
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.line_to({128 + side * 60, 240}, {128 + side * 84, 280}, 9, steel);
        d.ellipse({128 + side * 62, 52}, 44, 28, honey, side * 35).depth(7);
    }
    d.part();
    d.circle({128, 160}, 104, velvet).depth(14);
    d.circle({128, 160}, 80, cream).flat();
    // Twelve dots, 30 degrees apart. Hours that divide by three, so 0, 3, 6 and 9, get the larger
    // ones.
    for (int hour = 0; hour < 12; ++hour)
        d.circle(Point{128, 160} + towards(hour * 30.0) * 66, hour % 3 ? 4 : 7, ink).detail();
    d.line_to({128, 160}, {128, 108}, 5, ink).detail();
    // Points down to the left, at about 237 degrees from the top, which makes it eight o'clock
    // with the other hand upright.
    d.line_to({128, 160}, {94, 182}, 7, ink).detail();
}

// A temple, as it stood before somebody brought it home, crypt and all
constexpr Color marble = rgb(236, 226, 206);

// From here to there, with grooves
void column(Drawing& d, const half::InRoom& at, double left, double top, double right, double foot,
            Color color) {
    // The shaft is 0.4 narrower on either side than the slabs at its ends, which are painted last
    // and cover its edges. Grooves keep a cell away from both ends. A column 6 wide gets five of
    // them, one 3 wide gets two.
    d.part();
    const Shape& shaft = at.box(d, left + 0.4, top, right - 0.4, foot, color, 2).depth(8);
    for (double x = left + 1; x < right - 0.8; x += 0.9)
        d.line_to(at(x, top + 1), at(x, foot - 1), 1, shaded(color, 0.2)).detail().on(shaft);
    for (const double y : {top, foot - 0.8}) at.box(d, left, y, right, y + 0.8, lit(color), 2);
}

void temple(Drawing& d, const Moment&) {
    const half::InRoom at{40, 10};
    const auto block = [&](const std::vector<Point>& corners) {
        d.part();
        const Shape& stone = footing(d, at(corners), marble, 2).depth(10);
        // The joints are laid over the full area of the temple and not per block. Their places
        // depend on row and position alone, so the pattern runs on from one block to the next.
        // Steps are 3 to 6 cells, and the level lines are 6 long so that they reach the next
        // joint.
        for (int row = 0; row < 13; ++row)
            for (double x = 40 + scatter(row) * 4; x < 140; x += 3 + scatter(int(x * 7), row) * 3) {
                const double y = 14 + row * 3;
                d.line_to(at(x, y), at(x + 6, y), 1, shaded(marble, 0.2)).detail().on(stone);
                d.line_to(at(x, y), at(x, y + 3), 1, shaded(marble, 0.2)).detail().on(stone);
            }
    };
    block({{74, 26}, {128, 26}, {138, 36}, {138, 48}, {122, 48}, {122, 40}, {74, 40}});
    block({{56, 26}, {64, 26}, {64, 40}, {56, 40}});
    block({{60, 16}, {64, 16}, {64, 26}, {60, 26}});
    block({{120, 16}, {124, 16}, {124, 22}, {120, 22}});
    d.part();
    // Reaches down to 17, a row over the tops of the two pillars at 16, and is painted after them
    // to hide the seam.
    const Shape& beam = at.box(d, 60, 14, 126, 17, marble, 2).depth(7);
    for (double x = 61; x < 125; x += 4)
        for (const double groove : {0.0, 0.7, 1.4})
            d.line_to(at(x + groove, 14.7), at(x + groove, 16.3), 1.3, shaded(marble, 0.35))
                .detail()
                .on(beam);
    column(d, at, 40, 10, 46, 45, marble);
    d.part();  // an altar
    at.box(d, 91.6, 23, 97.4, 23.8, lit(marble), 2).depth(3);
    at.box(d, 92, 23.8, 97, 26, marble, 1).depth(6);
    d.ellipse(at(94.5, 24.9), 10, 8, gold).detail();
}

// Gods at table in its gable, who have seen many burglars, and the columns in its hall
void temple_hall(Drawing& d, const Moment&) {
    const half::InRoom at{56, 0};
    d.part();
    const Shape& gable = d.polygon({at(58, 14), at(93, 3), at(128, 14)}, marble, 3).depth(8);
    d.polygon({at(66, 13.4), at(93, 5), at(120, 13.4)}, shaded(sea, 0.2), 2).flat().on(gable);
    for (int i = -4; i <= 4; ++i) {
        // The gods get smaller towards the corners so that they fit below the roof: 6.2 high in
        // the middle, 1.4 for the outermost.
        const double high = 6.2 - std::abs(i) * 1.2, x = 93 + i * 4.6;
        d.part();
        d.polygon({at(x - 1, 13.4), at(x - 0.7, 13.4 - high * 0.7), at(x + 0.7, 13.4 - high * 0.7),
                   at(x + 1, 13.4)},
                  marble, 4);
        d.circle(at(x, 13.2 - high * 0.85), 8, marble);
        // Arms reach towards the middle of the table; the one in the middle counts as sitting on
        // the right and reaches left.
        d.line_to(at(x, 13.4 - high * 0.6), at(x + (i < 0 ? 1.8 : -1.8), 13 - high * 0.7), 3, marble);
    }
    at.box(d, 64, 17, 120, 26, rgb(70, 62, 104), 0).detail();
    at.box(d, 55, 40, 122, 46, rgb(58, 50, 84), 0).detail();
    // The shaft between hall and crypt. It overlaps both by a row and shows through the opening
    // that temple() leaves from 64 to 74.
    at.box(d, 64, 25, 74, 41, rgb(58, 50, 84), 0).detail();
    for (const double x : {76.0, 88.0, 99.0, 110.0}) column(d, at, x, 17, x + 3, 26, shaded(marble, 0.3));
}

// Polished for those who don't play, below a sign that nobody has read
void lane(Drawing& d, const Moment&) {
    constexpr Color beech = rgb(226, 168, 100);
    const half::InRoom at{0, 12};
    d.part();
    const Shape& boards = footing(d,
                                  {at(-1, 35), at(50, 35), at(68, 17), at(105, 17), at(105, 20), at(69, 20),
                                   at(51.2, 38), at(-1, 38)},
                                  beech, 2)
                              .depth(8);
    // The seams follow the boards one and two rows below their surface. Their bends lie at 50.4
    // and 68.4, between those of the upper edge at 50 and 68 and those of the lower at 51.2 and
    // 69.
    for (const double y : {1.0, 2.0}) {
        d.line_to(at(0, 35 + y), at(50.4, 35 + y), 1, shaded(beech, 0.3)).detail().on(boards);
        d.line_to(at(50.4, 35 + y), at(68.4, 17 + y), 1, shaded(beech, 0.3)).detail().on(boards);
        d.line_to(at(68.4, 17 + y), at(105, 17 + y), 1, shaded(beech, 0.3)).detail().on(boards);
    }
    // Five arrows whose tips lie two cells left of their backs, so they point down the lane to the
    // left.
    for (int i = 0; i < 5; ++i)
        d.polygon({at(46 - i * 3, 35.5), at(44 - i * 3, 36.5), at(46 - i * 3, 37.5)}, brick).detail();
    d.part();
    at.box(d, 8, 12, 62, 15, velvet, 4).depth(6);
    at.box(d, 8.5, 12.5, 61.5, 14.5, cream, 3).flat();
    paint_text(d, "NO BALL GAMES   NO BALL GAMES   NO BALL GAMES", at(10, 12.8), 22, velvet);
}

// Third prize in a contest for cups
void cup(Drawing& d, const Moment&) {
    const half::InRoom at{8, 30};
    // The whole cup is mirrored about 36: a corner at 10 has its partner at 62. Handles and foot
    // are painted first, so that the bowl covers the places where they join it.
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke(curve({at(36 + side * 23, 35), at(36 + side * 27, 36), at(36 + side * 26, 42),
                        at(36 + side * 16, 46)}),
                 {9}, brass)
            .depth(5);
    }
    d.part();
    footing(d,
            {at(33, 49), at(39, 49), at(38, 55), at(42, 58), at(46, 60), at(26, 60), at(30, 58), at(34, 55)},
            brass, 4)
        .depth(9);
    d.part();
    const Shape& bowl = footing(d,
                                {at(10, 32), at(14, 32), at(28, 46), at(44, 46), at(58, 32), at(62, 32),
                                 at(60, 40), at(52, 48), at(44, 50.6), at(28, 50.6), at(20, 48), at(12, 40)},
                                brass, 3)
                            .depth(12);
    d.stroke({at(12, 33), at(14.6, 40.6), at(21.6, 47)}, {4, 4, 2}, cream).detail().on(bowl);
    for (const double x : {10.0, 58.0}) {
        d.part();
        at.box(d, x - 0.4, 32, x + 4.4, 33.2, lit(brass, 0.4), 3).depth(3);
    }
    paint_text(d, "THIRD PRIZE", at(29.2, 47.4), 20, rust);
}

// One of a pair; the others have their own brothers.
void lost_sock(Drawing& d, const Moment& m) {
    constexpr Color colors[] = {red, sea, leaf, honey, orchid};
    const Color color = colors[m.frame % 5];
    const Shape& sock =
        d.blob({{34, 6}, {78, 6}, {76, 62}, {98, 88}, {120, 98}, {112, 124}, {74, 124}, {40, 98}, {34, 60}},
               color)
            .depth(8);
    // The first sock of every five has four stripes and no dots. The others keep just the broad
    // stripe at the top and get six dots from the loop below.
    for (int i = 0; i < 4; ++i)
        if (m.frame % 5 == 0 || i == 0)
            d.line_to({28, 18.0 + i * 24}, {90, 18.0 + i * 24}, i == 0 ? 10 : 5, cream).detail().on(sock);
    for (int i = 0; i < 6 && m.frame % 5 > 0; ++i)
        d.circle({46.0 + i % 2 * 20, 40.0 + i * 12}, 5, lit(color, 0.5)).detail().on(sock);
    d.part();
    // Eyes come last, because the second dot, at 66 and 52, lies exactly under the right one.
    for (const double x : {48.0, 66.0}) {  // it looks for him
        d.circle({x, 52}, 8, cream).flat();
        d.circle({x + 2, 53}, 3, ink).detail();
    }
}

// Sizes belong to the numbers in the painters, and horn and horn_inside need the same one to fit
// over each other. The horn named here is the instrument, since the tusk helper takes other
// parameters.
const Table<Motif> pictures{
    {"museum_lostsock", lost_sock, 128, 128},
    {"museum_cup", cup, 896, 480},
    {"museum_lane", lane, 1664, 480},
    {"museum_temple", temple, 1600, 640},
    {"museum_temple_hall", temple_hall, 1280, 752},
    {"museum_bed", bed, 2256, 416},
    {"museum_sleeper", sleeper, 1376, 400},
    {"museum_underbed", under_bed, 608, 176},
    {"museum_alarmclock", alarm_clock, 256, 288},
    {"museum_horn", horn, 1472, 768},
    {"museum_horn_inside", horn_inside, 1472, 768},
    {"museum_volumes", volumes, 2784, 560},
    {"museum_book", book, 32, 128},
    {"museum_lead", lead, 2528, 560},
    {"museum_touchycheese", touchy_cheese, 1888, 864},
    {"museum_cheeseear", cheese_ear, 128, 176},
    {"museum_cheesemouth", cheese_mouth, 896, 192},
    {"museum_mammoth", mammoth, 1472, 560},
    {"museum_mammoth_bones", mammoth_bones, 1440, 560},
};

}  // namespace

}  // namespace art

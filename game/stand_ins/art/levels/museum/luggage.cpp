/*
 * Paints the large things in the cloakroom that one runs on: ropes between posts, a folded ticket,
 * luggage, a coat and a case, and the doors one falls through. Positions are counted in cells,
 * through at() or by multiplying with cell, while line widths, radii and depths are in the units
 * of the picture. All painters but cup_case() first shift d.place, so that their numbers can count
 * from a corner outside the picture. They then paint from back to front, and on() ties stripes,
 * straps and labels to the shape they belong to.
 */
#include <tuple>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The museum's cloakroom: what keeps visitors apart, and what they have left there. All of it is run on.
namespace art {

namespace {

// Not the velvet of lower.cpp and museum.cpp, which is a little darker. Each file has its own, so
// a change here stays here.
constexpr Color velvet = rgb(190, 44, 62), gold = rgb(238, 186, 76);

// Where the room has a rail: from hook to hook
void velvet_rope(Drawing& d, std::vector<Point> way) {
    // The corners come in cells and are turned into picture units here, which is why way is a
    // copy. The rope's middle is set 0.55 of a cell below them, because they tell where feet go,
    // not where the rope hangs.
    for (Point& corner : way) corner = at(corner.x, corner.y + 0.55);
    d.part();
    const Shape& rope = d.stroke(way, std::vector<double>(way.size(), 19), velvet).depth(10);
    for (std::size_t i = 1; i < way.size(); ++i) {
        // Length 1 in the direction of this stretch, so that along counts in picture units. Two
        // corners in the same place would divide by 0. The twist starts anew at each corner, with
        // a stripe at 0, 38, 76 and so on.
        const Point side = (way[i] - way[i - 1]) * (1 / length(way[i] - way[i - 1]));
        for (double along = 0; along < length(way[i] - way[i - 1]); along += 38)
            d.line_to(way[i - 1] + side * along + Point{-9, 22}, way[i - 1] + side * along + Point{9, -22}, 3,
                      shaded(velvet, 0.28))
                .detail()
                .on(rope);
    }
    // The knobs come last, to cover the cut ends of the rope.
    for (const Point& end : {way.front(), way.back()}) {
        d.part();
        d.circle(end, 27, gold).depth(8);
    }
}

// `gap` is what visitors are driven through, once there is no queue any more.
void post(Drawing& d, double left, double top, double foot, double gap_from, double gap_to) {
    // A post is 4 cells wide and painted as two pieces, above and below the gap. From 23 to 50
    // with a gap from 40 to 44, these are 23 to 40 and 44 to 50. Where gap and foot are all 49,
    // the lower piece has no height and is left out, which is how a post gets no gap.
    const double right = left + 4;
    for (const auto& [from, to] : {std::pair{top, gap_from}, {gap_to, foot}}) {
        if (to <= from) continue;
        d.part();
        const Shape& brass =
            d.box(left * cell - 4, from * cell, right * cell + 4, to * cell, gold, 10).depth(26);
        d.box((left + 0.7) * cell, from * cell, (left + 1.2) * cell, to * cell, lit(gold, 0.7))
            .detail()
            .on(brass);
    }
    // The rings are placed from the top and reach down to 4.9 cells below it, so the upper piece
    // has to be longer than that.
    for (const double ring : {3.2, 4.2}) {
        d.part();
        d.box((left - 0.5) * cell, (top + ring) * cell, (right + 0.5) * cell, (top + ring + 0.7) * cell, gold,
              10)
            .depth(8);
    }
}

void ropes(Drawing& d, const Moment&) {
    // Cell (20, 10) of the numbers below becomes the picture's upper left corner: the coil at (74,
    // 44) lands at (54, 34). Shifting this means changing the size in the table as well.
    d.place = d.place.at(at(-20, -10));
    d.part();  // a spare one, rolled up
    const Shape& coil = footing(d, {at(74, 44), at(80, 44), at(86, 50), at(74, 50)}, velvet, 12).depth(20);
    for (int i = 0; i < 4; ++i)
        d.line_to(at(73, 45.4 + i * 1.3), at(88, 45.4 + i * 1.3), 4, shaded(velvet, 0.4)).detail().on(coil);
    post(d, 70, 23, 50, 40, 44);
    post(d, 128, 13, 49, 49, 49);
    // Each rope is painted after the posts and so hangs in front of them. The spaces between one
    // rope's last corner and the next one's first, such as 62 to 78, are where one has to jump.
    velvet_rope(d, {{24, 27}, {30, 33}, {38, 37}, {46, 37}, {54, 33}, {62, 25}});
    velvet_rope(d, {{78, 30}, {82, 34}, {88, 37}, {94, 37}});
    velvet_rope(d, {{102, 37}, {114, 37}, {120, 34}, {126, 28}});
    velvet_rope(d, {{136, 20}, {148, 32}, {156, 36}, {176, 36}});
    velvet_rope(d, {{186, 36}, {190, 36}, {194, 34}, {200, 28}});
    d.part();  // the first hangs from a post as high as visitors
    d.box(22.6 * cell, 26.6 * cell, 23.6 * cell, 30 * cell, gold, 5).depth(8);
}

constexpr Color paper = rgb(255, 218, 122);

// A fold of it: its upper edge, in cells, is what one runs on.
void fold(Drawing& d, const std::vector<Point>& top, double thick, Color color) {
    std::vector<Point> edge = in_cells(top);
    // Goes back along the same points, lowered by thick, to close the outline: (0, 62), (20, 62)
    // with 4 goes on to (20, 66), (0, 66). i is unsigned, so it is tested before it is lowered; a
    // test for i >= 0 would never end.
    for (std::size_t i = top.size(); i-- > 0;) edge.push_back(at(top[i].x, top[i].y + thick));
    d.part();
    const Shape& strip = d.polygon(edge, color, 3).depth(12);
    // A printed border, 0.35 of a cell inside the upper and the lower edge. thick has to be more
    // than 0.7, or the two lines would change places.
    for (std::size_t i = 1; i < top.size(); ++i)
        for (const double from_edge : {0.35, thick - 0.35})
            d.line_to(at(top[i - 1].x, top[i - 1].y + from_edge), at(top[i].x, top[i].y + from_edge), 4,
                      shaded(velvet, 0.1))
                .detail()
                .on(strip);
}

// It has been in somebody's pocket: it is as long as the way up.
void folded_ticket(Drawing& d, const Moment&) {
    d.place = d.place.at(at(0, -12));
    fold(d, {{0, 62}, {20, 62}, {32, 56}, {44, 56}, {56, 50}, {82, 50}, {88, 47}}, 4, paper);
    fold(d, {{9, 41}, {15, 41}, {19, 43}, {48, 43}}, 2.9, shaded(paper, 0.2));
    d.part();  // a corner that hangs down
    // Painted before the fold at 40 that it hangs from, so that its upper end disappears behind
    // that.
    d.box(66 * cell, 41 * cell, 70 * cell, 49 * cell, shaded(paper, 0.2), 3).depth(10);
    fold(d, {{8, 28}, {14, 28}, {26, 34}, {34, 34}}, 3.9, paper);
    fold(d, {{46, 34}, {54, 34}, {66, 40}, {80, 40}}, 3.9, paper);
    fold(d, {{9, 18}, {22, 18}}, 3, paper);
    fold(d, {{31, 18}, {88, 18}}, 3, paper);
    // Each text starts on a level stretch, as paint_text() is given no angle, and about a cell
    // below the fold's upper edge: 18.9 for the fold at 18. Nothing links the two, so a fold that
    // moves needs its text moved by hand. The first entry spells out the type that the others are
    // turned into.
    for (const auto& [x, y, text] : {std::tuple{33.0, 57.3, "ADMIT"},
                                     {58.0, 51.4, "ONE VISITOR"},
                                     {68.6, 40.9, "AT A TIME"},
                                     {46.6, 34.9, "ADMIT"},
                                     {27.0, 34.9, "ONE"},
                                     {10.0, 18.9, "ADMIT ONE"},
                                     {36.0, 18.9, "ONE VISITOR AT A TIME      NOT TRANSFERABLE"}})
        paint_text(d, text, at(x, y), 40, velvet);
}

constexpr Color leather = rgb(168, 98, 56);

// Where it has been
void sticker(Drawing& d, Point middle, double size, std::string_view place, Color color, double turned) {
    d.part();
    d.ellipse(middle, size * 1.7, size, color, turned).depth(5);
    // Centers the text by guessing its width: a letter counts as 0.52 of size, half of which is
    // taken off per letter. ROME at 44 starts about 46 left of the middle. The ellipse is turned,
    // the text is not.
    paint_text(d, place, middle - Point{double(place.size()) * size * 0.26, size * 0.34}, size * 0.7, ink);
}

void straps(Drawing& d, const Shape& on, double top, double foot, const std::vector<double>& places) {
    for (const double x : places) {
        // Callers let a strap begin a cell or two above the shape and rely on on() to keep it
        // within. The buckle is measured from the foot instead: with 44 it sits at 38 to 39.6.
        d.box(x * cell, top * cell, (x + 1.6) * cell, foot * cell, shaded(leather, 0.45)).detail().on(on);
        d.box((x - 0.2) * cell, (foot - 6) * cell, (x + 1.8) * cell, (foot - 4.4) * cell, gold)
            .detail()
            .on(on);
    }
}

// What goes round on the belt: above the floor for who comes, below it for who flees
void carousel(Drawing& d, const Moment&) {
    // What lies on the belt ends at y 44, shoe and towel at 68. The pictured part starts at cell
    // (20, 8), and 68 is its lower edge.
    d.place = d.place.at(at(-20, -8));
    d.part();
    const Shape& open = footing(d, {at(24, 44), at(36, 32), at(50, 32), at(50, 44)}, leather, 10).depth(24);
    straps(d, open, 30, 44, {38, 45});
    d.line_to(at(34, 34), at(50, 34), 5, gold).detail().on(open);
    sticker(d, at(42, 38.4), 44, "ROME", rose, 8);

    d.part();
    const Shape& hatbox =
        footing(d, {at(66, 32), at(70, 30), at(78, 30), at(82, 32), at(82, 44), at(66, 44)}, rose, 8)
            .depth(24);
    for (int i = 0; i < 8; ++i)
        d.box((66.6 + i * 2) * cell, 34 * cell, (67.6 + i * 2) * cell, 44 * cell, cream).detail().on(hatbox);
    d.part();
    // The lid is painted over the box and reaches down to 34, exactly where the stripes begin. It
    // sticks out 2.2 cells to the left but only 0.3 to the right.
    footing(d, {at(63.8, 32), at(66, 32), at(70, 30), at(78, 30), at(82.3, 32), at(82.3, 34), at(63.8, 34)},
            velvet, 8)
        .depth(10);

    d.part();
    d.box(90 * cell, 38 * cell, 100 * cell, 44 * cell, teal, 8).depth(16);
    d.part();
    d.box(89.8 * cell, 38 * cell, 100.2 * cell, 39.6 * cell, lit(teal, 0.3), 6).depth(6);
    paint_text(d, "SHOES", at(91.9, 40.8), 52, cream);

    d.part();  // as high as a house
    const Shape& trunk = d.box(108 * cell, 22 * cell, 134.6 * cell, 44 * cell, rgb(70, 92, 130), 8).depth(30);
    straps(d, trunk, 21, 44, {111, 129});
    d.line_to(at(108, 29), at(135, 29), 6, gold).detail().on(trunk);
    sticker(d, at(119, 34), 66, "PISA", sky, -10);
    sticker(d, at(124.6, 39.4), 54, "BACK", mint, 12);

    d.part();  // a coat that slides off it
    const Shape& bag =
        footing(d, {at(134, 22), at(150, 38), at(154, 38), at(162, 34), at(162, 44), at(134, 44)},
                rgb(120, 74, 128), 8)
            .depth(24);
    d.stroke({at(134, 25), at(149, 40), at(155, 40), at(162, 36.6)}, {5, 5, 5, 5}, gold).detail().on(bag);

    d.part();  // its tag
    d.box(118 * cell, 9 * cell, 124 * cell, 21 * cell, cream, 16).depth(10);
    d.circle(at(121, 10.6), 20, shaded(cream, 0.6)).detail();
    for (const auto& [y, word] : {std::pair{12.6, "DO"}, {14.6, "NOT"}, {16.6, "RIDE"}})
        paint_text(d, word, at(118.9, y), 46, velvet);

    d.part();  // below: a shoe that nobody has packed
    const Shape& shoe =
        footing(d, {at(144, 60), at(156, 60), at(164, 68), at(144, 68)}, velvet, 10).depth(20);
    // The sole is wider than the shoe at both ends, and on() leaves only what lies on it. The
    // stripes of the towel below work the same way on its slope.
    d.box(143 * cell, 67 * cell, 166 * cell, 68 * cell, cream).detail().on(shoe);
    for (int i = 0; i < 4; ++i)
        d.line_to(at(153 + i * 1.7, 61.6 + i * 1.5), at(155.4 + i * 1.7, 59.8 + i * 1.5), 7, cream)
            .detail()
            .on(shoe);

    d.part();  // and whoever looks into everything
    d.box(91.6 * cell, 48 * cell, 102.4 * cell, 67 * cell, steel, 10).depth(18);
    d.part();
    const Shape& screen = d.box(93 * cell, 50 * cell, 101 * cell, 60 * cell, night, 16).flat();
    d.stroke(curve({at(94.6, 57.6), at(97, 58.6), at(99.4, 57.6)}), {9, 9, 9}, mint).detail().on(screen);
    for (const double x : {95.4, 98.6}) d.circle(at(x, 54), 20, mint).detail().on(screen);
    d.line_to(at(93, 56.4), at(101, 56.4), 3, lit(mint, 0.5)).detail().on(screen);
    paint_text(d, "X-RAY", at(93.7, 61.8), 52, velvet);
    d.part();
    d.box(65.8 * cell, 65 * cell, 68.2 * cell, 68 * cell, honey, 8).depth(8);

    d.part();  // a towel, somewhere near the way out
    const Shape& towel = footing(d, {at(20, 59), at(40, 59), at(49, 68), at(20, 68)}, sky, 8).depth(20);
    for (double x = 21; x < 50; x += 4)
        d.box(x * cell, 58 * cell, (x + 1.6) * cell, 68 * cell, cream).detail().on(towel);
}

// Doors for who works here. Whoever falls through them reads what stands behind each.
void staff_doors(Drawing& d, const Moment&) {
    d.place = d.place.at(at(-32, -18));
    constexpr Color stripe = rgb(236, 190, 70);
    for (const double x : {32.6, 52.2}) {
        d.part();
        const Shape& frame = d.box(x * cell, 18 * cell, (x + 1.2) * cell, 94 * cell, stripe, 4).depth(6);
        // Starts a cell above the frame, because the stripes slant and would otherwise leave its
        // upper corner bare.
        for (double y = 17; y < 94; y += 2.4)
            d.line_to(at(x - 0.4, y + 1.6), at(x + 1.6, y), 13, ink).detail().on(frame);
    }
    int door = 0;
    for (const std::string_view says : {"STAFF ONLY", "REALLY", "WE MEAN IT", "OH WELL"}) {
        // Signs hang 13 cells apart, at 22, 35, 48 and 61, in the order they are read while
        // falling.
        const double y = 22 + 13 * door++;
        d.part();
        d.box(35 * cell, y * cell, 51 * cell, (y + 4) * cell, cream, 10).depth(8);
        // 43 is the middle of the sign, and 0.68 of a cell is half a letter at size 52. Ten
        // letters start at 36.2; with more than eleven the text would stick out of a sign 16 cells
        // wide.
        paint_text(d, says, at(43 - double(says.size()) * 0.68, y + 1.2), 52, velvet);
    }
}

// Somebody has left it behind, and one runs from cuff to cuff.
void giant_coat(Drawing& d, const Moment&) {
    constexpr Color cloth = rgb(60, 128, 122), lining = rgb(150, 70, 66);
    d.place = d.place.at(at(-20, -18));
    d.part();  // its hook
    d.box(103 * cell, 21 * cell, 105 * cell, 24 * cell, steel, 4).depth(8);
    d.stroke(curve({at(104, 24), at(104, 20.8), at(106.6, 20.4), at(107.4, 18.8)}), {22, 22, 18, 14}, steel);
    for (const double side : {-1.0, 1.0}) {  // sleeves
        // Both sleeves share one outline, given as distances from the coat's middle at 104: x(28)
        // is 132 on the right and 76 on the left.
        const auto x = [&](double from_middle) { return 104 + side * from_middle; };
        std::vector<Point> outline{at(x(28), 34), at(x(42), 48), at(x(66), 48), at(x(80), 62), at(x(86), 62),
                                   at(x(86), 70), at(x(76), 70), at(x(63), 57), at(x(38), 57), at(x(24), 46)};
        // The right sleeve falls into two pieces with torn edges. The shoulder piece is painted
        // here, ending at 149; outline then becomes the piece with the cuff, from 162 on, and is
        // painted below like a whole sleeve. That leaves 13 cells to jump. The numbers in brackets
        // count on the order of the points above.
        if (side > 0) {  // with a hole at its elbow, over which one jumps
            d.part();
            footing(d,
                    {outline[0], outline[1], at(149, 48), at(149, 52), at(147.4, 53), at(148.8, 54.4),
                     at(147, 55.6), at(148.2, 57), outline[8], outline[9]},
                    cloth, 4)
                .depth(22);
            // The list copies its points before outline is overwritten, so reading from outline
            // while assigning to it works.
            outline = {at(162, 48), outline[2],    outline[3],      outline[4],    outline[5], outline[6],
                       outline[7],  at(163.2, 57), at(162.2, 55.4), at(164, 53.6), at(162, 52)};
        }
        d.part();
        const Shape& arm = footing(d, outline, cloth, 4).depth(22);
        d.line_to(at(x(80.6), 61), at(x(74), 70), 14, gold).detail().on(arm);
        if (side < 0) d.line_to(at(x(30), 37), at(x(41), 49), 4, lit(cloth, 0.4)).detail().on(arm);
    }
    d.part();
    // Painted after the sleeves, whose inner ends reach under it, so that they seem sewn on.
    const Shape& body = footing(d,
                                {at(72, 36), at(76, 34), at(80, 34), at(100, 24), at(108, 24), at(128, 34),
                                 at(132, 34), at(136, 36), at(133, 69), at(75, 69)},
                                cloth, 5)
                            .depth(30);
    d.line_to(at(104, 30), at(104, 70), 5, shaded(cloth, 0.5)).detail().on(body);
    for (const double side : {-1.0, 1.0}) {
        d.polygon({at(104 + side * 2, 24), at(104 + side * 8, 28), at(104 + side * 9.4, 34), at(104, 44)},
                  lining, 4)
            .detail()
            .on(body);
        d.box((104 + side * 16) * cell - 150, 55 * cell, (104 + side * 16) * cell + 150, 56.4 * cell,
              shaded(cloth, 0.35), 6)
            .detail()
            .on(body);
    }
    for (const double y : {47.0, 53.0, 59.0, 65.0}) {
        d.part();
        d.circle(at(107, y), 38, gold).depth(10);
        for (const Point hole : {Point{-10, -10}, {10, -10}, {-10, 10}, {10, 10}})
            d.circle(at(107, y) + hole, 5, ink).detail();
    }
    d.part();  // its strap
    d.box(51 * cell, 39 * cell, 54 * cell, 40 * cell, leather, 4).depth(6);
    d.part();
    const Shape& strap = d.box(46 * cell, 39 * cell, 52 * cell, 47 * cell, leather, 12).depth(14);
    // A gold box with a smaller leather one on it leaves a frame 0.8 of a cell wide: the buckle.
    d.box(47.4 * cell, 41 * cell, 50.6 * cell, 45 * cell, gold, 8).detail().on(strap);
    d.box(48.2 * cell, 41.8 * cell, 49.8 * cell, 44.2 * cell, leather, 4).detail().on(strap);
}

// Nobody has to wear it.
void cup_case(Drawing& d, const Moment& m) {
    // Frame 0 is the lid, anything else the box. Both use the same coordinates and meet at y 14,
    // where each is 30 cells wide, so the two pictures fit when laid over each other.
    const bool lid = m.frame == 0;
    d.part();
    if (lid) {
        const Shape& cloth = d.box(4 * cell, 0.4 * cell, 34 * cell, 14 * cell, leather, 30).depth(20);
        d.box(5.4 * cell, 1.8 * cell, 32.6 * cell, 15 * cell, velvet, 22).detail().on(cloth);
        // Every other row of studs is moved by 1.5, half the distance between two, so that they
        // sit in the gaps of the row above.
        for (int row = 0; row < 4; ++row)
            for (int i = 0; i < 9; ++i)
                d.circle(at(7.4 + i * 3 + row % 2 * 1.5, 3.6 + row * 3), 9, gold).detail().on(cloth);
        return;
    }
    const Shape& box =
        footing(d, {at(0, 18), at(4, 14), at(30, 14), at(34, 14), at(38, 18)}, leather, 6).depth(20);
    d.line_to(at(3, 15.2), at(35, 15.2), 6, gold).detail().on(box);
    for (const double x : {10.0, 26.0}) {
        d.part();
        d.box(x * cell, 14.6 * cell, (x + 2) * cell, 16.6 * cell, gold, 8).depth(6);
    }
}

// Sizes are in picture units, at 32 to a cell: the box of cup_case() is 38 by 18 cells, which
// makes 1216 by 576.
const Table<Motif> pictures{
    {"museum_carousel", carousel, 4864, 1920},          {"museum_staffdoors", staff_doors, 704, 2432},
    {"museum_giantcoat", giant_coat, 5376, 1664},       {"museum_cupcase", cup_case, 1216, 576},
    {"museum_foldedticket", folded_ticket, 3008, 1728}, {"museum_giantropes", ropes, 5888, 1312},
};

}  // namespace

}  // namespace art

/*
 * Paints a cat as large as a hill, along with what belongs to its village: a hut, a mouse in a
 * sardine tin, the mouse's room and a poster. The cat comes in layers, with body, head and face in
 * separate pictures, so that the same head can be asleep or awake. Its points go through at(),
 * which counts in cells of 32, while most of the smaller scenes use plain picture units. The sizes
 * in the table at the end have to match what the motifs draw.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The hill outside the village purrs. On the way home it has heard somebody in the mouse hole.
namespace art {

namespace {

constexpr Color fur = rgb(232, 138, 58), stripe = rgb(186, 92, 44), chest = rgb(252, 226, 186),
                collar = rgb(58, 120, 176), iris = rgb(214, 232, 92);

void tail_and_back(Drawing& d, const Moment&) {
    // This darker piece goes first. The back drops from 1 to 5 between x 70 and 74, and above that
    // lower stretch the far side stays in sight.
    d.polygon({at(69, 0.9), at(83, 0.9), at(83, 8), at(69, 8)}, shaded(fur, 0.35))
        .detail();  // its other side
    d.part();
    const Shape& back = footing(d,
                                {at(0, 18), at(4, 16), at(14, 16), at(18, 14), at(18, 6), at(21, 3),
                                 at(25, 1), at(70, 1), at(74, 5), at(90, 5), at(90, 18)},
                                fur, 4)
                            .depth(26);
    d.polygon({at(-1, 18.5), at(4, 15.5), at(5.4, 16), at(4.6, 18.5)}, chest).detail().on(back);
    for (const double x : {7.0, 10.0, 13.0})
        d.polygon({at(x, 15.8), at(x + 1.2, 15.8), at(x + 0.8, 18.2), at(x - 0.4, 18.2)}, stripe)
            .detail()
            .on(back);
    for (const double x : {23.0, 27.5, 32.0, 37.0, 42.0, 53.0, 58.0, 63.0, 68.0}) {  // each ends in a point
        // Stripes are from 5.5 to 7 long, chosen by their whole x, so each keeps its length from
        // frame to frame. With a scatter of 0.5 the length is 6.25: the left corner reaches down
        // to 9.25 and the right one to about 6.5, which makes the slanted point.
        const double length = 5.5 + 1.5 * scatter(int(x));
        d.polygon({at(x, 0.6), at(x + 1.9, 0.6), at(x + 1.6, 3.4 + length * 0.5), at(x + 0.3, 3 + length)},
                  stripe, 8)
            .detail()
            .on(back);
    }
    // The belly goes down to 18.5, past the back's lower edge at 18, so no line of fur is left
    // beneath it.
    d.polygon({at(36, 18.5), at(40, 15.4), at(60, 14.4), at(90, 15), at(90, 18.5)}, chest, 40)
        .detail()
        .on(back);
    d.part();
    footing(d, {at(19, 17.8), at(20, 11), at(25, 8), at(31, 9.4), at(34, 14.4), at(38, 15.4), at(38.4, 17.8)},
            fur, 40)
        .depth(18);
    for (const double x : {35.0, 36.4}) d.line_to(at(x, 16.6), at(x + 0.3, 17.6), 3, stripe).detail();
    d.part();
    footing(d, {at(73.4, 4.4), at(74, 5), at(76, 5), at(78, 12), at(77, 17.8), at(74.6, 17.8), at(75.4, 12)},
            collar, 6)
        .depth(6);
    d.part();
    d.circle(at(78.2, 16.3), 42, honey).depth(10);
    d.line_to(at(77.4, 16.8), at(79, 16.8), 3, cocoa).detail();
}

void head_and_paws(Drawing& d, const Moment&) {
    // The paws are first because the head rests on them and covers their near end.
    footing(d, {at(20, 20), at(24, 10), at(31, 10), at(37, 16), at(45, 16), at(49, 20)}, fur, 4).depth(20);
    for (const double x : {42.6, 44.6, 46.4}) d.line_to(at(x, 18), at(x + 0.6, 19.6), 4, stripe).detail();
    d.part();
    const Shape& head =
        footing(d,
                {at(1, 7), at(6, 2), at(6, 5), at(19, 5), at(19, 2), at(24, 7), at(27, 10), at(31, 10),
                 at(32.4, 12.4), at(30, 17), at(22, 19.4), at(8, 19.4), at(1, 15)},
                fur, 5)
            .depth(24);
    d.polygon({at(2.8, 6.9), at(5.4, 4.2), at(5.4, 7.4)}, rose, 6).detail().on(head);
    d.polygon({at(19.6, 4.2), at(22.2, 6.9), at(19.6, 7.4)}, rose, 6).detail().on(head);
    for (const double x : {9.5, 12.2, 14.9})
        d.polygon({at(x, 4.8), at(x + 1.2, 4.8), at(x + 0.6, 7.4)}, stripe, 5).detail().on(head);
    for (const double y : {11.5, 13.6})
        d.polygon({at(0.4, y), at(5, y + 0.7), at(0.4, y + 1.2)}, stripe, 5).detail().on(head);
    d.ellipse(at(25.5, 14.6), 230, 118, chest).detail().on(head);
    d.part();
    // The nose is around 29.8, 11 here and at 23.8, 6 in the faces, so a face belongs about 6
    // cells to the right and 5 down on this head. If the nose moves, both faces have to be moved
    // too.
    footing(d, {at(28.4, 10.3), at(31.2, 10.3), at(30.2, 11.9), at(29.4, 11.9)}, rose, 12).flat();
    d.part();
    // The whiskers fan out: they start within about 1.1 cells of each other and end about 4.2
    // apart, getting thinner on the way.
    for (const double y : {-0.9, 0.2, 1.3})
        d.stroke(curve({at(22, 13.6 + y * 0.5), at(17, 13.5 + y), at(12.4, 14 + y * 1.9)}), {2.6, 1}, cream)
            .flat();
}

// Both faces share a place: the eyes at 5,4 and 13.6,4, the nose at 23.8,6.
void asleep(Drawing& d, const Moment& m) {
    for (const double x : {5.0, 13.6})
        d.stroke(curve({at(x - 2.2, 4.4), at(x, 5.5), at(x + 2.2, 4.4)}), {6}, ink).detail();
    d.stroke(curve({at(16.6, 8.5), at(19.4, 9.3), at(23.6, 7.4)}), {4}, ink).detail();
    d.part();
    // The bubble swells around 26: a wave of 0.5 makes it 37, a wave of -0.5 makes it 15. Its
    // middle rises by 0.6 of that size, so it grows upward from the nose and not evenly around it.
    const double breath = 26 + 22 * m.wave();  // it has a cold
    d.circle(at(25, 5.6) + Point{0, -breath * 0.6}, breath, ice).flat().see_through(0.6);
}

void awake(Drawing& d, const Moment& m) {
    // The wave is stretched and then cut off, so the eyes dart across and linger at each side. A
    // wave of 0.2 shifts them by 0.3 cells; from 0.4 on they stay at 0.6.
    const double look = std::clamp(m.wave() * 2.5, -1.0, 1.0) * 0.6;
    for (const double x : {5.0, 13.6}) {
        d.part();
        const Shape& eye = d.ellipse(at(x, 4.6), 88, 82, iris).flat();
        d.ellipse(at(x + 0.7 + look, 4.6), 24, 66, ink).detail().on(eye);
        d.circle(at(x + 0.1 + look, 3.4), 12, cream).detail().on(eye);
    }
    d.part();
    const Shape& mouth =
        d.polygon({at(14.4, 7.6), at(19, 8.2), at(24.6, 7), at(22.6, 9.6), at(17, 9.8)}, brick, 10).flat();
    for (int i = 0; i < 6; ++i) {
        // Six teeth, each 1.3 wide and 1.5 apart, fill the mouth from 15.4 to 24.2 and leave thin
        // gaps.
        const double x = 15.4 + i * 1.5;
        d.polygon({at(x, 7.2), at(x + 1.3, 7.2), at(x + 0.65, 9)}, cream).detail().on(mouth);
    }
}

void mouse_bed(Drawing& d, const Moment& m) {
    d.box(4, 34, 124, 58, honey, 6).depth(6);  // a tin of sardines
    d.part();
    d.box(30, 22, 122, 44, rose, 9).depth(5);
    d.part();
    // Head, ears and closed eye add the same wave, so they bob as one; the tin and the blanket
    // stay where they are.
    d.ellipse({22, 28 + m.wave()}, 15, 12, steel);
    for (const double x : {14.0, 28.0}) d.circle({x, 14 + m.wave()}, 8, steel);
    d.line_to({17, 30 + m.wave()}, {23, 30 + m.wave()}, 1.4, ink).detail();
}

// They thought that it was a hill.
void hut(Drawing& d, const Moment&) {
    // The wall starts at 126 and the roof comes down to 4.5 cells, which is 144, so the roof
    // overlaps it and hides the upper edge.
    d.box(0, 126, 320, 224, rgb(228, 206, 168), 1).depth(8);
    for (const double x : {6.0, 92.0, 228.0, 314.0}) d.line_to({x, 130}, {x, 222}, 5, cocoa).flat();
    d.part();
    footing(d, {at(0, 4), at(4, 0), at(6, 0), at(10, 4), at(10, 4.5), at(0, 4.5)}, honey, 4).depth(14);
    for (int i = 0; i < 9; ++i) d.line_to(at(1.4 + i * 0.9, 3.4), at(1.2 + i * 0.9, 4.2), 2, rust).detail();
    d.part();
    d.box(130, 156, 190, 224, bark, 20);
    for (const double x : {34.0, 244.0}) {
        d.part();
        d.box(x, 156, x + 42, 192, lemon, 3).flat();
        d.line_to({x + 21, 156}, {x + 21, 192}, 2, cocoa).detail();
    }
}

// A slit in the skirting board, and who lives behind it
void mouse_room(Drawing& d, const Moment&) {
    // Has to be set before the shapes, so that wall and floor get no dark rim.
    d.outline = 0;
    d.box(0, 0, 1536, 256, rgb(222, 196, 160)).flat();
    for (int i = 0; i < 62; ++i) {
        // Two rows of 31, with each odd number set 38 lower. As 31 is odd, the second row zigzags
        // the other way: the first column has its pieces at 40 and 154, the next one at 78 and
        // 116. They begin at 340 because the first 320 are the passage and have no wallpaper.
        const Point middle{340.0 + i % 31 * 38, 40.0 + i / 31 * 76 + i % 2 * 38};
        d.polygon({middle + Point{-9, 6}, middle + Point{9, 6}, middle + Point{9, -2}}, honey).detail();
    }
    d.box(320, 206, 1536, 214, cocoa).detail();
    d.box(0, 214, 1536, 256, rgb(170, 122, 92)).detail();
    // Painted over the floor just laid, to darken the part inside the passage.
    d.box(0, 214, 320, 256, rgb(96, 66, 62)).detail();
}

void wanted_cat(Drawing& d, const Moment&) {
    d.box(2, 2, 94, 110, cocoa, 4);
    d.box(9, 9, 87, 103, cream, 2).flat();
    // Five dark blocks stand for the heading, as no real letters are painted.
    for (const double x : {18.0, 31.0, 44.0, 57.0, 70.0}) d.box(x, 14, x + 9, 22, ink, 1).detail();
    d.part();
    d.polygon({{22, 52}, {26, 30}, {40, 42}, {56, 42}, {70, 30}, {74, 52}, {70, 80}, {48, 90}, {26, 80}}, fur,
              5)
        .flat();
    for (const double x : {38.0, 58.0}) d.ellipse({x, 60}, 5, 8, ink).detail();
    d.polygon({{43, 72}, {53, 72}, {48, 78}}, rose).detail();
}

// Width and height are in picture units, 32 to a cell: 2880 by 576 is 90 by 18 cells, just where
// the cat's back ends. The two faces need equal sizes, so that one can take the other's place.
const Table<Motif> pictures{
    {"spr_mansion_catbody", tail_and_back, 2880, 576},
    {"spr_mansion_cathead", head_and_paws, 1600, 640},
    {"spr_mansion_catasleep", asleep, 896, 320},
    {"spr_mansion_catawake", awake, 896, 320},
    {"spr_mansion_hut", hut, 320, 224},
    {"spr_mansion_mousebed", mouse_bed, 128, 64},
    {"spr_mansion_wantedcat", wanted_cat, 96, 112},
    {"spr_mansion_mouseroom", mouse_room, 1536, 256},
};

}  // namespace

}  // namespace art

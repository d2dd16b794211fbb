/*
 * Paints the largest things of the kitchen from the side: the devil's face, the skeleton, what is
 * in the pan, bread, knife and the food on the table. A painter sets d.outline before its first
 * shape, and the helpers tooth() and crust() draw with whatever their caller has set. Some
 * pictures are laid out in cells and have their size in the table; others measure themselves by
 * m.width and m.height and can be stretched. Where a picture continues in a neighbour, its shapes
 * run over the edge, so that no line is drawn at the joint.
 */
#include "game/stand_ins/art/ground.h"

// Who is large enough to be run over in the depth of the dungeon.
namespace art {

namespace {

// The devil's colours; the dark one also fills the mouth of the hound further down.
constexpr Color hide = rgb(206, 62, 54), horn = rgb(242, 222, 176), maw = rgb(104, 40, 66);

// A stump of ivory with rings around it
void tooth(Drawing& d, double left, double top, double right, double bottom, double taper) {
    // The first end is the broad one, and taper is taken off both sides of the other. top may lie
    // below bottom: that gives a tooth that stands up, as in the lower jaw.
    d.part();
    d.polygon({at(left, top), at(right, top), at(right - taper, bottom), at(left + taper, bottom)}, cream, 9)
        .depth(14);
}

// The left half of his face, from the tip of a horn to his upper lip; the other one is its mirror image. It
// goes on beyond the picture where both meet, or there would be a line down his nose.
void devil_face(Drawing& d, const Moment&) {
    // The table gives 1408, which is 44 cells of 32. Whatever ends at 46 therefore goes two cells
    // past the place where the halves meet.
    const double middle = 46;
    d.outline = 3;
    // Before the face, whose lower edge at 28 then hides the root at 27. The tip is at 37, the
    // full height of the picture, and from 21.4 to 24.6 wide.
    tooth(d, 21, 27, 25, 37, 0.4);
    d.part();
    const Shape& face = d.polygon({at(0, 11), at(13, 11), at(14, 12), at(20, 12), at(22, 10), at(26, 10),
                                   at(28, 12), at(middle, 12), at(middle, 28), at(0, 28)},
                                  hide, 2)
                            .flat();
    d.ellipse(at(8, 22), 150, 110, lit(hide, 0.16)).detail().on(face);
    for (const double y : {14.6, 15.8})  // he frowns
        d.stroke(curve({at(33, y), at(39, y + 0.7), at(middle, y)}), {5}, shaded(hide)).detail().on(face);
    // A darker strip along the last cell of the face makes the lip.
    d.box(0, 27 * cell, middle * cell, 28 * cell, shaded(hide, 0.4)).detail().on(face);

    d.part();  // an eyebrow, an eye below it that looks at John, and half a nose
    const Shape& eye = d.ellipse(at(29, 19.4), 168, 118, cream).depth(14);
    d.circle(at(31.4, 21), 46, honey).detail().on(eye);
    d.ellipse(at(31.5, 21.1), 15, 36, ink).detail().on(eye);
    // The brow lies across the upper part of the eye and slopes down towards the nose, which gives
    // the angry look. It must follow the eye to cover it.
    d.polygon({at(20, 14), at(36, 18.4), at(35, 20), at(20, 17)}, ink, 12).flat();
    d.part();
    d.blob({at(40, 19.5), at(38, 24.5), at(41, 26.4), at(middle + 2, 26.4), at(middle + 2, 19)},
           shaded(hide, 0.12))
        .flat();
    d.ellipse(at(41.4, 24.7), 36, 22, ink).detail();

    d.part();
    const Shape& spike = d.polygon({at(0, 0), at(2, 0), at(14, 12), at(0, 16)}, horn, 2).depth(22);
    // The right ends keep to the slanting edge of the horn: the first is at (4.6, 2.4), the last
    // at (13.8, 12), next to its corner at (14, 12). The left ends start at -1, outside the
    // picture.
    for (int ring = 0; ring < 5; ++ring)
        d.line_to(at(-1, 4.4 + ring * 2.5), at(4.6 + ring * 2.3, 2.4 + ring * 2.4), 5, shaded(horn))
            .detail()
            .on(spike);
}

// Half of his chin, with a tooth that stands up from it
void devil_jaw(Drawing& d, const Moment&) {
    const double middle = 46;
    d.outline = 3;
    // From 3.6 up to 0, without a taper. The chin begins at 3 and covers the root.
    tooth(d, 4, 3.6, 6, 0, 0);
    d.part();
    const Shape& chin =
        d.polygon({at(0, 3), at(middle, 3), at(middle, 12), at(30, 12), at(8, 8)}, hide, 10).flat();
    d.box(0, 3 * cell, middle * cell, 3.7 * cell, shaded(hide, 0.4)).detail().on(chin);
    d.part();
    d.blob({at(13, 3.1), at(middle + 2, 3.1), at(middle + 2, 5.4), at(20, 4.6)}, rose).flat();
    d.part();
    // Reaches 13, one cell below the 384 of the table, so its lower side is cut by the picture and
    // shows no edge.
    d.polygon({at(36, 7), at(middle, 6.4), at(middle, 13), at(42, 13)}, ink, 16).flat();
}

// Dark enough that whoever runs over his tongue is seen
void devil_maw(Drawing& d, const Moment& m) {
    d.outline = 0;
    // Fills the whole picture without an outline and fades to a darker tone, whatever size it is
    // asked for.
    d.box(0, 0, m.width, m.height, maw).fade(shaded(maw, 0.5)).flat();
}

constexpr Color bone = rgb(246, 232, 204);

// Half of a tail, from its tip down to the back
void bone_tail(Drawing& d, const Moment&) {
    d.outline = 3;
    const Shape& fin =
        d.polygon({at(0, 0), at(2, 0), at(10, 8), at(10, 9), at(8, 9), at(0, 3)}, bone, 2).depth(9);
    // The grooves draw closer towards the back: 0.8 apart at the tip, and 0.8 * 0.7 = 0.56 at the
    // other end.
    for (const double y : {0.8, 1.6, 2.4})
        d.line_to(at(0, y), at(9, 7.2 + y * 0.7), 3, shaded(bone, 0.2)).detail().on(fin);
}

// One runs over it, so it is as flat as a floor on top.
void bone_spine(Drawing& d, const Moment&) {
    d.outline = 3;
    // Eight pixels beyond either side of the four cells, so that the outline of the ends falls
    // outside and the pieces join into one spine.
    d.box(-8, 0.1 * cell, 4 * cell + 8, cell, bone, 2).depth(7);
    // The spikes are two cells apart in a piece of four, so the distance is the same from one
    // piece to the next.
    for (const double x : {1.0, 3.0}) {
        d.part();
        d.polygon({at(x - 0.7, 0), at(x + 0.7, 0), at(x + 0.4, 1.7), at(x - 0.4, 1.7)}, bone, 6).depth(7);
    }
}

void bone_rib(Drawing& d, const Moment& m) {
    d.outline = 2;
    const double middle = m.width / 2;
    // Runs from below the picture up to its top, and the widths go with it from 13 down to 9:
    // thick at the lower end, thin where it meets the spine. Turning the points round would turn
    // the taper round as well.
    d.stroke(curve({{middle - 12, m.height + 8}, {middle + 12, m.height / 2}, {middle, 0}}),
             {13, 13, 12, 12, 11, 11, 10, 10, 10, 9, 9}, bone)
        .depth(7);
}

void bone_knob(Drawing& d, const Moment& m) {
    d.outline = 3;
    d.box(1, 1, m.width - 1, m.height - 4, bone, 14).depth(8);
}

// It falls off to its nose as steeply as the way does that leads over it.
void bone_skull(Drawing& d, const Moment& m) {
    d.outline = 3;
    // From (13, 0) to (30, 17) it is 17 down on 17 across, an even 45 degrees. Change it together
    // with the way above it.
    d.polygon({at(0, 0), at(13, 0), at(30, 17), at(30, 18.4), at(27, 16), at(0, 16)}, bone, 4).depth(20);
    // Nine teeth, two cells apart. They start at 15.6, a little inside the jaw that ends at 16,
    // and so come after it.
    for (int i = 0; i < 9; ++i)
        d.polygon({at(9 + i * 2, 15.6), at(10.6 + i * 2, 15.6), at(9.9 + i * 2, 17.4)}, bone, 2).depth(5);
    d.part();
    d.circle(at(11, 6.4), 112, ink).flat();
    // The glow wanders 0.6 cells to either side at most for a wave between -1 and 1, well within
    // the socket.
    d.circle(at(11 + 0.6 * m.wave(), 6.8), 15, orange).detail();  // somebody still looks out
    // The last number tilts the nose by 45, in line with the slope it lies on.
    d.ellipse(at(23.4, 13.2), 20, 12, ink, 45).detail();
    d.stroke(curve({at(3, 3), at(4.4, 8), at(3, 13)}), {5}, shaded(bone, 0.25)).detail();
}

void bone_chin(Drawing& d, const Moment&) {
    d.outline = 3;
    d.polygon({at(0, 0), at(5, 0.6), at(26, 5.4), at(28, 7), at(24, 7.4), at(3, 4)}, bone, 12).depth(12);
    // Each tooth is 0.45 lower than the one before, two cells further on. That is nearly the fall
    // of the jaw's upper edge, 4.8 over 21 cells, so the row keeps sitting on it.
    for (int i = 0; i < 8; ++i)
        d.polygon({at(9 + i * 2, 1.9 + i * 0.45), at(10.4 + i * 2, 2.2 + i * 0.45),
                   at(9.8 + i * 2, 0.4 + i * 0.45)},
                  bone, 2);
}

constexpr Color iron = rgb(74, 76, 96), white = rgb(250, 244, 230);

// What fries in it is laid over its bottom.
void pan(Drawing& d, const Moment&) {
    d.outline = 3;
    // One outline for the inside and the underside: the upper side goes down to 6 between 25 and
    // 101, the way back is at 8, and that leaves a bottom two cells thick. The table's 3488 by 320
    // are its 109 by 10 cells.
    d.polygon({at(0, 8), at(9, 8), at(17, 0), at(19, 0), at(25, 6), at(101, 6), at(107, 0), at(109, 0),
               at(109, 2.6), at(103, 8), at(23, 8), at(18, 3.4), at(10.6, 10), at(0, 10)},
              iron, 2)
        .depth(12);
    // The shine follows the inner side half a cell lower; it has four points and needs four
    // widths.
    d.stroke({at(18.6, 0.5), at(24.8, 6.5), at(101.2, 6.5), at(107.4, 0.5)}, {4, 4, 4, 4}, lit(iron, 0.3))
        .detail();
    d.part();
    d.box(0.2 * cell, 8 * cell, 8.6 * cell, 10 * cell, cocoa, 6).depth(10);
    d.ellipse(at(1.6, 9), 18, 11, ink).flat();  // by which it hangs on its nail
}

void fried_egg(Drawing& d, const Moment&) {
    d.outline = 3;
    // The white ends in a flat base at 2.7, so that it lies on the pan, and the yolk is put over
    // its hump afterwards.
    d.polygon({at(0, 2), at(3, 2), at(7, 0), at(10, 0), at(14, 2), at(17, 2), at(17, 2.7), at(0, 2.7)}, white,
              3)
        .depth(8);
    d.part();
    d.polygon({at(4.6, 1.2), at(7, 0), at(10, 0), at(12.4, 1.2), at(11, 1.9), at(6, 1.9)}, honey, 6).depth(9);
    d.ellipse(at(7.4, 0.7), 22, 6, white).detail();
}

void bacon(Drawing& d, const Moment& m) {
    d.outline = 3;
    const Shape& strip = d.box(0, 0, m.width, 1.5 * cell, brick, 3).depth(6);
    for (const double y : {0.45, 1.05}) {
        std::vector<Point> fat;
        // A zigzag of 0.14 around its line. It goes from -0.5 to 12.5 cells, past both ends of a
        // strip of 12. -1 % 2 is -1 and counts as true, so the alternation holds from the first
        // point on.
        for (int i = -1; i < 26; ++i) fat.push_back(at(i * 0.5, y + (i % 2 ? 0.14 : -0.14)));
        d.stroke(curve(fat), {5}, lit(rose, 0.5)).detail().on(strip);
    }
}

// One runs along its flat side. Its handle is as long as that of any other, however long the blade is.
void long_knife(Drawing& d, const Moment& m) {
    // Fixed at five cells, while the blade takes the rest of the width. The slope of the tip needs
    // 70 pixels more, so the picture has to be wider than 5 * cell + 70.
    const double handle = 5 * cell;
    d.outline = 3;
    const Shape& blade = d.polygon({{handle, 1},
                                    {m.width - 1, 1},
                                    {m.width - 1, 14},
                                    {m.width - 70, m.height - 2},
                                    {handle, m.height - 2}},
                                   smoke, 3)
                             .depth(10);
    // Drawn to the full width, beyond the slanting tip, so on(blade) has to stay.
    d.line_to({handle, m.height - 16}, {m.width, m.height - 16}, 2, steel).detail().on(blade);
    d.part();
    d.box(1, 1, handle, m.height - 2, cocoa, 12).depth(12);
    // Rivets at fractions of the handle, so they keep their places if its length is changed.
    for (const double x : {0.2, 0.5, 0.8}) d.circle({handle * x, m.height / 2}, 6, smoke).flat();
}

void crust(Drawing& d, const Shape& bread, double width, double height) {
    // A cut each 96 pixels, beginning at 50. A width of 400 gives four, at 50, 146, 242 and 338;
    // with 80 or less there is none. A cut is 38 wide, so the last may come closer to the end than
    // the 30 kept free here.
    for (double x = 50; x < width - 30; x += 96)
        d.stroke(curve({{x, height * 0.2}, {x + 26, height * 0.36}, {x + 38, height * 0.62}}), {7, 9, 5},
                 lit(tan, 0.45))
            .detail()
            .on(bread);
}

void baguette(Drawing& d, const Moment& m) {
    d.outline = 3;
    // The box is finished first, as crust() needs the shape to tie its cuts to.
    crust(d, d.box(1, 1, m.width - 1, m.height - 2, tan, 20).depth(16), m.width, m.height);
}

void loaf(Drawing& d, const Moment&) {
    d.outline = 3;
    const Shape& bread =
        d.polygon({at(0, 0), at(20, 0), at(36, 8), at(39, 8), at(39, 10), at(20, 10), at(20, 9), at(0, 9)},
                  tan, 6)
            .depth(24);
    // Smaller numbers than the loaf's 39 by 10 cells: the cuts are kept away from the low step at
    // its right end.
    crust(d, bread, 34 * cell, 9 * cell);
}

// A boat for sauce, from its handle to its spout. It has seen what it did.
void sauce_boat(Drawing& d, const Moment&) {
    const Color glaze = rgb(238, 228, 208), blue = rgb(70, 104, 176);
    d.outline = 3;
    // The spout reaches up to 0 and the handle starts at the base, so the dip between them, from
    // 29 to 45, is the lowest stretch on top.
    const Shape& boat =
        d.polygon({at(0, 14), at(9, 5), at(13, 5), at(16, 8), at(18, 8), at(23, 3), at(25, 3), at(29, 7),
                   at(45, 7), at(53, 3), at(56, 0), at(59, 0), at(59, 2), at(52, 9), at(52, 14)},
                  glaze, 3)
            .depth(20);
    d.stroke(
         {at(23.3, 3.5), at(25, 3.5), at(29, 7.6), at(45, 7.6), at(53.2, 3.5), at(56.2, 0.5), at(59, 0.5)},
         {7, 7, 7, 7, 7, 7, 7}, honey)
        .detail()
        .on(boat);
    d.box(18 * cell, 12.4 * cell, 52 * cell, 13 * cell, blue).detail().on(boat);
    // The flowers are placed by hand along the body and up the neck of the spout; moving the
    // outline means moving them too.
    for (const Point flower : {at(21, 10), at(23.6, 6.6), at(44.6, 10.6), at(47.4, 8.4), at(50.2, 6.4),
                               at(53.4, 4)}) {  // good china
        for (const double x : {-11.0, 11.0})
            for (const double y : {-9.0, 9.0})
                d.ellipse({flower.x + x, flower.y + y}, 10, 8, blue).detail().on(boat);
        d.circle(flower, 7, honey).detail().on(boat);
    }
    d.part();
    d.blob({at(4.4, 13), at(10, 7.2), at(12.4, 7.2), at(15.4, 10.4), at(16.4, 13)}, rgb(38, 20, 26)).flat();

    for (const double x : {33.0, 39.0}) {
        d.part();
        const Shape& eye = d.ellipse(at(x, 9.8), 44, 34, white).depth(8);
        // Both pupils are shifted by the same 0.8 to the right, so the eyes look together towards
        // the spout.
        d.circle(at(x + 0.8, 10.1), 15, ink).detail().on(eye);
        d.stroke(curve({at(x - 1.3, 8.5), at(x, 8.2), at(x + 1.3, x < 36 ? 7.9 : 8.9)}), {5}, ink).detail();
    }
    d.stroke(curve({at(34.6, 11.9), at(35.4, 11.6), at(36.2, 11.9), at(37, 11.6), at(37.6, 11.9)}), {5}, ink)
        .detail();
}

constexpr Color pelt = rgb(92, 70, 112);

// Its pigtail goes on to the next one.
void sausage_link(Drawing& d, const Moment&) {
    d.outline = 3;
    d.polygon({at(13, 2.9), at(19, 3.1), at(19, 3.7), at(13, 3.6)}, brick, 4);
    d.part();
    // The skin ends at 14 and the pigtail at 19, which sets how far off the next link can hang.
    const Shape& skin = d.polygon({at(0, 2), at(4, 0), at(10, 0), at(14, 2), at(13.6, 3.4), at(12, 4.6),
                                   at(2, 4.6), at(0.4, 3.4)},
                                  brick, 4)
                            .depth(18);
    for (int burn = 0; burn < 4; ++burn)
        d.stroke(curve({at(3 + burn * 2.3, 1), at(3.8 + burn * 2.3, 2), at(4 + burn * 2.3, 3.4)}), {7, 10, 7},
                 shaded(brick, 0.45))
            .detail()
            .on(skin);
}

// The watchdog of the place: nobody has told him that they are counted. One runs up his nose.
void hound(Drawing& d, const Moment&) {
    d.outline = 3;
    const Shape& head = d.polygon({at(2, 7), at(6, 7), at(11, 2), at(16, 2), at(16, 14), at(5, 14),
                                   at(3.4, 11.4), at(2, 10.4)},
                                  pelt, 5)
                            .depth(24);
    // Goes down to 14.6, past the picture's edge at 14, so the jowl has no lower line.
    d.blob({at(4, 14.6), at(5, 11.6), at(9.6, 11), at(13, 14.6)}, lit(pelt, 0.2)).detail().on(head);
    d.part();  // his mouth, full of teeth
    d.polygon({at(2, 9.4), at(9.4, 9), at(8, 11.4), at(3, 11.6)}, maw, 6).flat();
    for (int i = 0; i < 4; ++i)
        d.polygon({at(3 + i * 1.5, 9.3), at(4.1 + i * 1.5, 9.3), at(3.5 + i * 1.5, 10.5)}, white, 2);
    d.part();
    d.ellipse(at(3, 7.8), 28, 20, ink).depth(6);
    d.part();
    const Shape& eye = d.ellipse(at(11.2, 5.1), 34, 30, white).depth(8);
    d.circle(at(10.6, 5.3), 12, ink).detail().on(eye);
    d.stroke(curve({at(9.8, 3.9), at(11, 3.7), at(12.4, 4.3)}), {7}, ink).detail();
    d.part();
    // The studs sit on the middle of this band: 15.1 is halfway between 14.4 and 15.8.
    d.box(14.4 * cell, 5 * cell, 15.8 * cell, 14 * cell, brick, 4).depth(8);  // his collar
    for (const double y : {6.5, 8.7, 10.9, 13.1}) d.circle(at(15.1, y), 11, honey).depth(4);
}

// His other heads got nothing.
void hound_beside(Drawing& d, const Moment& m) {
    const Color coat = shaded(pelt, 0.1);
    d.outline = 3;
    d.polygon({at(3.4, 8.4), at(3.2, 4), at(6.6, 3), at(7.6, 8.4)}, coat, 8).depth(14);
    d.part();
    d.blob({at(0.4, 3.6), at(1.4, 2.5), at(3.2, 2), at(4.6, 0.7), at(6.6, 1), at(7.2, 3.2), at(5.6, 5),
            at(1.4, 5)},
           coat)
        .depth(14);
    // Nose, mouth and eye are set on the head in cells of their own, not measured from it, and
    // have to be moved along with it.
    d.ellipse(at(0.9, 3.3), 15, 11, ink).detail();
    d.stroke(curve({at(1, 4.3), at(2.4, 4), at(3.8, 4.4)}), {5}, ink).detail();
    d.part();
    const Shape& eye = d.ellipse(at(4, 2.3), 17, 16, white).depth(5);
    d.circle(at(3.8, 2.6), 7, ink).detail().on(eye);
    d.part();
    d.polygon({at(5.4, 1.2), at(7, 0.9), at(7.9, 3.6 + 0.3 * m.wave()), at(6.6, 4.4)}, shaded(coat, 0.25), 10)
        .depth(8);
    d.part();
    d.box(3.2 * cell, 6.3 * cell, 7.3 * cell, 7.1 * cell, brick, 4).depth(5);
}

// The plate that was never switched off: its coil is the way, from the outside to the middle.
void coil(Drawing& d, const Moment&) {
    using half::at;
    const Color iron_red = rgb(170, 44, 40);
    d.outline = 2;
    const std::vector<Point> edge = {at(0, 0),   at(26, 0),  at(26, 3), at(37, 3),  at(37, 0),  at(92, 0),
                                     at(92, 31), at(0, 31),  at(0, 12), at(50, 12), at(50, 20), at(20, 20),
                                     at(20, 28), at(85, 28), at(85, 2), at(74, 2),  at(74, 5),  at(0, 5)};
    const Shape& plate = d.polygon(edge, iron_red, 2).flat();
    // The middle of the plate is a box of its own, eight cells away from the arm that ends at 50.
    // It needs its own reference, as the wire is drawn on both.
    const Shape& end =
        d.box(58 * half::cell, 12 * half::cell, 73 * half::cell, 20 * half::cell, iron_red, 3).flat();
    d.stroke(edge, std::vector<double>(edge.size(), 3), rgb(255, 150, 90)).detail().on(plate);
    const std::vector<Point> wire = {at(-1, 4),      at(72.5, 4),  at(74.5, 1.2), at(88.5, 1.2),
                                     at(88.5, 29.5), at(10, 29.5), at(10, 16),    at(51, 16)};
    for (const auto& [width, color] :
         {std::pair{13.0, rgb(255, 96, 40)}, std::pair{5.0, rgb(255, 226, 130)}}) {
        d.stroke(wire, std::vector<double>(wire.size(), width), color).detail().on(plate);
        d.stroke({at(57, 16), at(74, 16)}, {width, width}, color).detail().on(end);
    }
}

// A slice with more on it than it can take. One runs along its crust, and home along its edge.
void hot_slice(Drawing& d, const Moment&) {
    using half::at, half::cell;
    const Color cheese = rgb(240, 176, 62), flush = rgb(226, 92, 52);
    d.outline = 3;
    // The lower left side is uneven where the cheese hangs down, and the right side is straight,
    // because it is the one that is walked on.
    const Shape& slice =
        d.polygon({at(1, 4), at(96, 4), at(39, 61), at(37, 60), at(34, 55), at(33, 58), at(31, 57),
                   at(29.4, 47), at(22, 37), at(21, 41), at(19, 40), at(17.4, 30)},
                  cheese, 8)
            .flat();
    d.polygon({at(0, 30), at(70, 30), at(38, 64)}, flush).detail().on(slice);  // it climbs up to his eyes
    d.polygon({at(0, 42), at(70, 42), at(38, 64)}, brick).detail().on(slice);
    for (const Point sausage : {at(14, 15), at(24, 28), at(70, 13), at(60, 31), at(84, 10)}) {
        d.circle(sausage, 4.2 * cell, brick).detail().on(slice);
        d.circle(sausage, 3.6 * cell, lit(brick, 0.15)).detail().on(slice);
    }
    d.part();
    const Shape& crust = d.polygon({at(0, 0), at(100, 0), at(93, 7), at(88, 7.6), at(70, 6.6), at(46, 7.8),
                                    at(22, 6.6), at(0, 7.6)},
                                   tan, 5)
                             .depth(12);
    for (const double x : {9.0, 27.0, 44.0, 63.0, 80.0})
        d.ellipse(at(x, 3.4), 34, 12, shaded(tan, 0.2), 8).detail().on(crust);

    // side mirrors everything about the middle at 43: the eyes are at 35 and 51, the tears lean
    // outwards and the pupils inwards. The tear comes before the eye, which hides where it starts.
    for (const double side : {-1.0, 1.0}) {  // he weeps
        const double x = 43 + side * 8;
        d.part();
        d.stroke(curve({at(x, 19), at(x + side * 1.6, 25), at(x + side * 2, 32)}), {14, 20, 26},
                 rgb(150, 214, 240))
            .see_through(0.8);
        d.part();
        const Shape& eye = d.circle(at(x, 17), 5 * cell, white).depth(12);
        d.circle(at(x - side * 2.2, 18.4), 1.3 * cell, ink).detail().on(eye);
        d.stroke({at(x - 5 * side, 10), at(x + 4 * side, 12)}, {12, 8}, ink);
    }
    d.part();
    d.blob({at(35, 29), at(43, 26), at(51, 29), at(49, 39), at(43, 42), at(37, 39)}, ink).flat();
    d.part();
    // The tongue hangs down to 47, below the mouth's end at 42, and so has to be drawn after it.
    d.blob({at(39, 33), at(43, 31), at(47, 33), at(47, 43), at(43, 47), at(39, 43)}, rose).depth(12);
}

// It lies in what was spilled, and would rather not talk about it.
void dumpling(Drawing& d, const Moment&) {
    d.outline = 3;
    const Shape& dough =
        d.polygon({at(0, 3), at(2, 2), at(4, 0), at(8, 0), at(10, 2), at(12, 3), at(11, 4.3), at(1, 4.3)},
                  rgb(232, 206, 150), 4)
            .depth(20);
    for (const Point crumb : {at(3.4, 1.7), at(8.6, 1.2), at(9.6, 2.9), at(2.4, 3.1), at(6, 0.6)})
        d.circle(crumb, 6, leaf).detail().on(dough);
    // Closed eyes: the middle of the stroke is lower than its ends. The mouth below bends the
    // other way.
    for (const double x : {4.8, 7.2})
        d.stroke(curve({at(x - 0.6, 1.9), at(x, 2.2), at(x + 0.6, 1.9)}), {5}, ink).detail();
    d.stroke(curve({at(5.4, 3.2), at(6, 2.9), at(6.6, 3.2)}), {5}, ink).detail();
}

constexpr Color melted = rgb(244, 190, 84);

// What the blades are there for. Seen from the side it goes on as long as somebody runs.
void pizza(Drawing& d, const Moment& m) {
    d.outline = 0;
    // From back to front: dough, sauce, cheese, then the toppings. The sauce shows between the
    // drips, since it reaches 1.8 and the longest drip 1.65.
    d.box(0, 1.7 * cell, m.width, m.height - 4, tan).flat();
    d.box(0, 1.1 * cell, m.width, 1.8 * cell, red).flat();
    std::vector<Point> cheese = {{m.width, 0}, {0, 0}};
    for (int i = 0; i <= 22; ++i) cheese.push_back(at(i, i % 22 == 0 ? 1.2 : 1.2 + 0.45 * (i * 7 % 5) / 4));
    d.polygon(cheese, melted, 5).flat();
    d.box(0, m.height - 5, m.width, m.height, shaded(tan, 0.5)).flat();
    for (int i = 0; i < 5; ++i) {
        const double x = 2.2 + i * 4.4;
        d.part();
        // Odd places get an olive or a leaf, even ones a slice of sausage, so the row starts and
        // ends with sausage.
        if (i % 2)
            d.ellipse(at(x, 0.6), 17, 9, i == 1 ? ink : leaf).depth(4);
        else
            d.box((x - 1.1) * cell, 0.2 * cell, (x + 1.1) * cell, 0.75 * cell, brick, 7).depth(5);
    }
}

void pizza_crust(Drawing& d, const Moment&) {
    d.outline = 3;
    const Shape& dough =
        d.polygon({at(0, 2), at(4, 0), at(7, 0), at(11, 2), at(11, 4.8), at(1, 4.8), at(0, 3.6)}, tan, 4)
            .depth(18);
    for (const Point blister : {at(3, 1.7), at(5.6, 1), at(8, 1.9), at(4.6, 3.2)})
        d.ellipse(blister, 24, 11, shaded(tan, 0.25), 8).detail().on(dough);
}

void pizza_crust_end(Drawing& d, const Moment& m) {
    d.outline = 3;
    // Measured from the picture's own size, so the end piece fits whatever length is left over.
    d.box(1, 1, m.width - 1, m.height - 4, tan, 10).depth(16);
    d.ellipse(at(1.4, 1.5), 20, 10, shaded(tan, 0.25)).detail();
}

// The name picks the painter. The sizes belong to the numbers inside it, as with 960 by 608 for a
// skull of 30 by 19 cells; rib, knob, knife and baguette go by the size they are given.
const Table<Motif> pictures{
    {"kitchenpizza", pizza},
    {"kitchencrust", pizza_crust},
    {"kitchencrust_end", pizza_crust_end},
    {"kitchendumpling", dumpling},
    {"kitchenhotslice", hot_slice, 1600, 1024},
    {"kitchencoil", coil, 1472, 496},
    {"kitchenlink", sausage_link},
    {"kitchenhound", hound, 512, 448},
    {"kitchenhound_beside", hound_beside},
    {"kitchensauceboat", sauce_boat, 1920, 480},
    {"kitchenlongknife", long_knife},
    {"kitchenbaguette", baguette},
    {"kitchenloaf", loaf, 1248, 320},
    {"kitchenpan_iron", pan, 3488, 320},
    {"kitchenpan_egg", fried_egg, 544, 96},
    {"kitchenpan_bacon", bacon, 384, 48},
    {"kitchenbone_tail", bone_tail, 320, 288},
    {"kitchenbone_spine", bone_spine, 128, 64},
    {"kitchenbone_rib", bone_rib},
    {"kitchenbone_knob", bone_knob},
    {"kitchenbone_skull", bone_skull, 960, 608},
    {"kitchenbone_chin", bone_chin, 960, 256},
    {"kitchendevil_face", devil_face, 1408, 1184},
    {"kitchendevil_jaw", devil_jaw, 1408, 384},
    {"kitchendevil_maw", devil_maw},
};

}  // namespace

}  // namespace art

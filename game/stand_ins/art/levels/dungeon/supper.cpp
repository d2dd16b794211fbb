/*
 * Paints the giant food on the kitchen table, and the hound who sits at it, as side views to run
 * across. A painter first sets d.outline, which holds for the shapes after it, then lays down the
 * big body and ties the details to that body with on(). Points are given in cells through at();
 * the coil and the hot slice use the finer grid from half instead. The slice's face is a picture
 * of its own, since it changes with the frame and the slice doesn't.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What is on the table in the dungeon, and who is at it: all of it large enough to be run over.
namespace art {

namespace {

// Eyes and teeth below share this white; the wine is for the hound's mouth.
constexpr Color white = rgb(250, 244, 230), wine = rgb(104, 40, 66);

// A boat for sauce, from its handle to its spout. It has seen what it did.
void sauce_boat(Drawing& d, const Moment&) {
    // The table gives it 1920 by 480, which is 60 by 15 cells of 32; the outline ends at 59 and 14
    // and leaves a cell free.
    const Color glaze = rgb(238, 228, 208), blue = rgb(70, 104, 176);
    d.outline = 3;
    const Shape& boat =
        footing(d,
                {at(0, 14), at(9, 5), at(13, 5), at(16, 8), at(18, 8), at(23, 3), at(25, 3), at(29, 7),
                 at(45, 7), at(53, 3), at(56, 0), at(59, 0), at(59, 2), at(52, 9), at(52, 14)},
                glaze, 3)
            .depth(20);
    // The sauce follows the rim from the dip to the spout, about half a cell lower than the
    // outline. It has one width for each of its seven points, so a new point needs a new width.
    d.stroke(
         {at(23.3, 3.5), at(25, 3.5), at(29, 7.6), at(45, 7.6), at(53.2, 3.5), at(56.2, 0.5), at(59, 0.5)},
         {7, 7, 7, 7, 7, 7, 7}, honey)
        .detail()
        .on(boat);
    d.box(18 * cell, 12.4 * cell, 52 * cell, 13 * cell, blue).detail().on(boat);
    for (const Point flower : {at(21, 10), at(23.6, 6.6), at(44.6, 10.6), at(47.4, 8.4), at(50.2, 6.4),
                               at(53.4, 4)}) {  // good china
        // Four petals around the point, and the honey dot afterwards, so that it covers the place
        // where they meet.
        for (const double x : {-11.0, 11.0})
            for (const double y : {-9.0, 9.0})
                d.ellipse({flower.x + x, flower.y + y}, 10, 8, blue).detail().on(boat);
        d.circle(flower, 7, honey).detail().on(boat);
    }
    d.part();
    // The opening of the handle is painted on in a dark colour; the outline itself has no hole
    // there.
    d.blob({at(4.4, 13), at(10, 7.2), at(12.4, 7.2), at(15.4, 10.4), at(16.4, 13)}, rgb(38, 20, 26)).flat();

    for (const double x : {33.0, 39.0}) {
        d.part();
        const Shape& eye = d.ellipse(at(x, 9.8), 44, 34, white).depth(8);
        d.circle(at(x + 0.8, 10.1), 15, ink).detail().on(eye);
        // The brow starts at 8.5 for both eyes. The left one ends higher, at 7.9, and the right
        // one lower, at 8.9, and that slant makes him look worried.
        d.stroke(curve({at(x - 1.3, 8.5), at(x, 8.2), at(x + 1.3, x < 36 ? 7.9 : 8.9)}), {5}, ink).detail();
    }
    d.stroke(curve({at(34.6, 11.9), at(35.4, 11.6), at(36.2, 11.9), at(37, 11.6), at(37.6, 11.9)}), {5}, ink)
        .detail();
}

// Shared by the hound and his other heads, so that they stay one animal.
constexpr Color pelt = rgb(92, 70, 112);

// Its pigtail goes on to the next one.
void sausage_link(Drawing& d, const Moment&) {
    d.outline = 3;
    // Drawn before the skin, which overlaps it from 13 to 14 and hides where it is joined on.
    footing(d, {at(13, 2.9), at(19, 3.1), at(19, 3.7), at(13, 3.6)}, brick, 4);
    d.part();
    const Shape& skin = footing(d,
                                {at(0, 2), at(4, 0), at(10, 0), at(14, 2), at(13.6, 3.4), at(12, 4.6),
                                 at(2, 4.6), at(0.4, 3.4)},
                                brick, 4)
                            .depth(18);
    // The burns are 2.3 apart: the first begins at 3, the last at 9.9 and ends at 10.9, still
    // clear of the tapering end.
    for (int burn = 0; burn < 4; ++burn)
        d.stroke(curve({at(3 + burn * 2.3, 1), at(3.8 + burn * 2.3, 2), at(4 + burn * 2.3, 3.4)}), {7, 10, 7},
                 shaded(brick, 0.45))
            .detail()
            .on(skin);
}

// The watchdog of the place: nobody has told him that they are counted. One runs up his nose.
void hound(Drawing& d, const Moment&) {
    d.outline = 3;
    const Shape& head =
        footing(d,
                {at(2, 7), at(6, 7), at(11, 2), at(16, 2), at(16, 14), at(5, 14), at(3.4, 11.4), at(2, 10.4)},
                pelt, 5)
            .depth(24);
    d.blob({at(4, 14.6), at(5, 11.6), at(9.6, 11), at(13, 14.6)}, lit(pelt, 0.2)).detail().on(head);
    d.part();  // his mouth, full of teeth
    footing(d, {at(2, 9.4), at(9.4, 9), at(8, 11.4), at(3, 11.6)}, wine, 6).flat();
    // Teeth 1.1 wide at steps of 1.5, from 3 to 8.6, to fit a mouth that reaches from 2 to 9.4.
    for (int i = 0; i < 4; ++i)
        footing(d, {at(3 + i * 1.5, 9.3), at(4.1 + i * 1.5, 9.3), at(3.5 + i * 1.5, 10.5)}, white, 2);
    d.part();
    d.ellipse(at(3, 7.8), 28, 20, ink).depth(6);
    d.part();
    const Shape& eye = d.ellipse(at(11.2, 5.1), 34, 30, white).depth(8);
    // The pupil sits left of the middle and a little below it, which turns his look down along his
    // own nose.
    d.circle(at(10.6, 5.3), 12, ink).detail().on(eye);
    d.stroke(curve({at(9.8, 3.9), at(11, 3.7), at(12.4, 4.3)}), {7}, ink).detail();
    d.part();
    d.box(14.4 * cell, 5 * cell, 15.8 * cell, 14 * cell, brick, 4).depth(8);  // his collar
    for (const double y : {6.5, 8.7, 10.9, 13.1}) d.circle(at(15.1, y), 11, honey).depth(4);
}

// His other heads got nothing.
void hound_beside(Drawing& d, const Moment& m) {
    const Color coat = shaded(pelt, 0.1);
    d.outline = 3;
    // The neck comes first, then the head over its upper end, and last the collar across it.
    d.polygon({at(3.4, 8.4), at(3.2, 4), at(6.6, 3), at(7.6, 8.4)}, coat, 8).depth(14);
    d.part();
    d.blob({at(0.4, 3.6), at(1.4, 2.5), at(3.2, 2), at(4.6, 0.7), at(6.6, 1), at(7.2, 3.2), at(5.6, 5),
            at(1.4, 5)},
           coat)
        .depth(14);
    d.ellipse(at(0.9, 3.3), 15, 11, ink).detail();
    d.stroke(curve({at(1, 4.3), at(2.4, 4), at(3.8, 4.4)}), {5}, ink).detail();
    d.part();
    const Shape& eye = d.ellipse(at(4, 2.3), 17, 16, white).depth(5);
    d.circle(at(3.8, 2.6), 7, ink).detail().on(eye);
    d.part();
    // Of the ear one corner alone sways, by 0.3 cells at a wave of 1; the others hold it to the
    // head.
    d.polygon({at(5.4, 1.2), at(7, 0.9), at(7.9, 3.6 + 0.3 * m.wave()), at(6.6, 4.4)}, shaded(coat, 0.25), 10)
        .depth(8);
    d.part();
    d.box(3.2 * cell, 6.3 * cell, 7.3 * cell, 7.1 * cell, brick, 4).depth(5);
}

// The plate that was never switched off: its coil is the way, from the outside to the middle.
void coil(Drawing& d, const Moment&) {
    using half::at;
    // The using line above brings in the half-size at but not the cell that belongs to it. That is
    // why the box below spells out half::cell: a plain cell would be the large one.
    const Color iron_red = rgb(170, 44, 40);
    d.outline = 2;
    // One closed outline that winds inwards. 92 by 31 are the 1472 by 496 of the table in steps of
    // 16, so a change of its extent concerns both.
    const std::vector<Point> edge = {at(0, 0),   at(26, 0),  at(26, 3), at(37, 3),  at(37, 0),  at(92, 0),
                                     at(92, 31), at(0, 31),  at(0, 12), at(50, 12), at(50, 20), at(20, 20),
                                     at(20, 28), at(85, 28), at(85, 2), at(74, 2),  at(74, 5),  at(0, 5)};
    const Shape& plate = footing(d, edge, iron_red, 2).flat();
    const Shape& end =
        d.box(58 * half::cell, 12 * half::cell, 73 * half::cell, 20 * half::cell, iron_red, 3).flat();
    d.stroke(edge, std::vector<double>(edge.size(), 3), rgb(255, 150, 90)).detail().on(plate);
    // It begins at -1, outside the picture, so that its end isn't seen. Between 74 and 85 the
    // plate is 2 high, and the wire has to climb from 4 to 1.2 to stay on it.
    const std::vector<Point> wire = {at(-1, 4),      at(72.5, 4),  at(74.5, 1.2), at(88.5, 1.2),
                                     at(88.5, 29.5), at(10, 29.5), at(10, 16),    at(51, 16)};
    // The wide red stroke goes first and the narrow pale one on top of it, which makes the wire
    // glow from within. The last piece runs from 57 to 74, beyond both sides of its box at 58 and
    // 73.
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
    // The long edge falls from (96, 4) to (39, 61), 57 down on 57 across, so it is a slope of 45
    // degrees.
    const Shape& slice =
        d.polygon({at(1, 4), at(96, 4), at(39, 61), at(37, 60), at(34, 55), at(33, 58), at(31, 57),
                   at(29.4, 47), at(22, 37), at(21, 41), at(19, 40), at(17.4, 30)},
                  cheese, 8)
            .flat();
    // Sauce in two steps, the deeper one over the lighter. Both are wider than the slice at the
    // bottom, so on(slice) has to stay.
    d.polygon({at(0, 30), at(70, 30), at(38, 64)}, flush).detail().on(slice);  // it climbs up to his eyes
    d.polygon({at(0, 42), at(70, 42), at(38, 64)}, brick).detail().on(slice);
    for (const Point sausage : {at(14, 15), at(24, 28), at(70, 13), at(60, 31), at(84, 10)}) {
        // The lighter disc is 0.6 smaller and leaves a dark rim of the first.
        d.circle(sausage, 4.2 * cell, brick).detail().on(slice);
        d.circle(sausage, 3.6 * cell, lit(brick, 0.15)).detail().on(slice);
    }
    d.part();
    // Comes last, since it covers the upper end of the slice and the topping that reaches up to
    // it.
    const Shape& crust = d.polygon({at(0, 0), at(100, 0), at(93, 7), at(88, 7.6), at(70, 6.6), at(46, 7.8),
                                    at(22, 6.6), at(0, 7.6)},
                                   tan, 5)
                             .depth(12);
    for (const double x : {9.0, 27.0, 44.0, 63.0, 80.0})
        d.ellipse(at(x, 3.4), 34, 12, shaded(tan, 0.2), 8).detail().on(crust);
}

// He weeps, since there is so much sauce on him, and looks up at who runs along his crust. In the escape he
// has tried it.
void hot_slice_face(Drawing& d, const Moment& m) {
    using half::cell;
    // Takes the place of the at function here. With 30 as its origin the face keeps the columns of
    // the slice, around a middle of 43.
    constexpr half::InRoom at{30, 0};
    const bool likes_it = m.frame > 0;
    d.outline = 3;
    for (const double side : {-1.0, 1.0}) {
        const double x = 43 + side * 6;
        // The continue skips tears, open eyes and brows: a happy face has closed eyes and red
        // cheeks in their stead.
        if (likes_it) {
            d.stroke(curve({at(x - 3, 5.6), at(x, 2.6), at(x + 3, 5.6)}), {8}, ink);
            d.ellipse(at(x + side * 2, 10.4), 40, 20, rose).detail().see_through(0.7);
            continue;
        }
        d.part();
        d.stroke(curve({at(x, 5), at(x + side * 1.4, 12), at(x + side * 1.8, 21)}), {14, 20, 26},
                 rgb(150, 214, 240))
            .see_through(0.8);
        d.part();
        const Shape& eye = d.ellipse(at(x, 4), 4.2 * cell, 3 * cell, white).depth(9);
        d.circle(at(x - side * 0.8, 2.6), 1.1 * cell, ink).detail().on(eye);
        // The inner end is at 0.4 and the outer one at 1.8; raised towards the middle, the brows
        // look sad.
        d.stroke({at(x - 4 * side, 0.4), at(x + 3.6 * side, 1.8)}, {9, 6}, ink);
    }
    d.part();
    d.blob({at(35, 16), at(43, 13), at(51, 16), at(49, 26), at(43, 29), at(37, 26)}, ink).flat();
    d.part();
    if (!likes_it) {
        d.blob({at(39, 20), at(43, 18), at(47, 20), at(47, 30), at(43, 34), at(39, 30)}, rose).depth(12);
        return;
    }
    // 0 on even frames and 2.4 on odd ones. It moves the tip of the tongue from (59, 37) to (61.4,
    // 34.6), while its root stays in the mouth.
    const double lick = m.frame % 2 * 2.4;
    d.stroke(curve({at(43, 22), at(48, 36), at(56 + lick * 0.5, 41 - lick), at(59 + lick, 37 - lick)}),
             {44, 48, 44, 34}, rose)
        .depth(12);
    paint_speech(d, "MMM. ME!", at(62, 20), 28, at(50, 20));
}

// It lies in what was spilled, and would rather not talk about it.
void dumpling(Drawing& d, const Moment&) {
    d.outline = 3;
    // The base lies flat at 4.3, and the broadest place is just above it, as with dough that has
    // settled.
    const Shape& dough =
        footing(d, {at(0, 3), at(2, 2), at(4, 0), at(8, 0), at(10, 2), at(12, 3), at(11, 4.3), at(1, 4.3)},
                rgb(232, 206, 150), 4)
            .depth(20);
    for (const Point crumb : {at(3.4, 1.7), at(8.6, 1.2), at(9.6, 2.9), at(2.4, 3.1), at(6, 0.6)})
        d.circle(crumb, 6, leaf).detail().on(dough);
    for (const double x : {4.8, 7.2})
        d.stroke(curve({at(x - 0.6, 1.9), at(x, 2.2), at(x + 0.6, 1.9)}), {5}, ink).detail();
    d.stroke(curve({at(5.4, 3.2), at(6, 2.9), at(6.6, 3.2)}), {5}, ink).detail();
}

constexpr Color melted = rgb(244, 190, 84);

// What the blades are there for. Seen from the side it goes on as long as somebody runs.
void pizza(Drawing& d, const Moment& m) {
    // No outline, as a line around the picture would show at each seam when it is repeated
    // sideways.
    d.outline = 0;
    d.box(0, 1.7 * cell, m.width, m.height - 4, tan).flat();
    d.box(0, 1.1 * cell, m.width, 1.8 * cell, red).flat();
    std::vector<Point> cheese = {{m.width, 0}, {0, 0}};
    // The lower edge of the cheese goes from left to right, after the two upper corners. i * 7 % 5
    // gives 0, 2, 4, 1, 3 in turn, so the drips hang at 1.2, 1.425, 1.65 and so on, and stay above
    // the end of the sauce at 1.8. Both ends are held at 1.2 so that neighbours meet.
    for (int i = 0; i <= 22; ++i) cheese.push_back(at(i, i % 22 == 0 ? 1.2 : 1.2 + 0.45 * (i * 7 % 5) / 4));
    d.polygon(cheese, melted, 5).flat();
    d.box(0, m.height - 5, m.width, m.height, shaded(tan, 0.5)).flat();
    for (int i = 0; i < 5; ++i) {
        // Five toppings 4.4 apart make 22, the same span as the cheese, so the spacing carries on
        // across the seam: 19.8 is followed by 22 + 2.2.
        const double x = 2.2 + i * 4.4;
        d.part();
        if (i % 2)
            d.ellipse(at(x, 0.6), 17, 9, i == 1 ? ink : leaf).depth(4);
        else
            d.box((x - 1.1) * cell, 0.2 * cell, (x + 1.1) * cell, 0.75 * cell, brick, 7).depth(5);
    }
}

void pizza_crust(Drawing& d, const Moment&) {
    d.outline = 3;
    const Shape& dough =
        footing(d, {at(0, 2), at(4, 0), at(7, 0), at(11, 2), at(11, 4.8), at(1, 4.8), at(0, 3.6)}, tan, 4)
            .depth(18);
    for (const Point blister : {at(3, 1.7), at(5.6, 1), at(8, 1.9), at(4.6, 3.2)})
        d.ellipse(blister, 24, 11, shaded(tan, 0.25), 8).detail().on(dough);
}

void pizza_crust_end(Drawing& d, const Moment& m) {
    d.outline = 3;
    d.box(1, 1, m.width - 1, m.height - 4, tan, 10).depth(16);
    d.ellipse(at(1.4, 1.5), 20, 10, shaded(tan, 0.25)).detail();
}

// A size stands beside those painters whose shapes are laid out for it.
const Table<Motif> pictures{
    {"kitchenpizza", pizza},
    {"kitchencrust", pizza_crust},
    {"kitchencrust_end", pizza_crust_end},
    {"kitchendumpling", dumpling},
    {"kitchenhotslice", hot_slice, 1600, 1024},
    {"kitchenhotslice_face", hot_slice_face},
    {"kitchencoil", coil, 1472, 496},
    {"kitchenlink", sausage_link},
    {"kitchenhound", hound, 512, 448},
    {"kitchenhound_beside", hound_beside},
    {"kitchensauceboat", sauce_boat, 1920, 480},
};

}  // namespace

}  // namespace art

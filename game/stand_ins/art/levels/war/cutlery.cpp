/*
 * Paints an opened pocket knife, slices of bread with and without jam, and a gun with its
 * carriage. The knife and the gun are static and ignore the moment, while the slices vary with the
 * frame. The gun's two painters write their coordinates as cells of the room and pass them through
 * an InRoom that holds the picture's corner, so barrel and carriage can be compared number by
 * number. Shapes are added from back to front, and the table at the end gives each painter its
 * name and size.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The enemy's pocket knife, as long as three screens, the bread that he cuts, and the gun that spreads jam on
// it. What is large is painted at half its size.
namespace art {

namespace {

using half::at, half::cell, half::InRoom;
constexpr Color gunmetal = rgb(72, 92, 84), jam = rgb(196, 36, 66);

// The parts that fold out come first and the handle after them, so that it covers their roots: the
// short blade runs on to column 14 although the handle begins at 10. The handle's top edge dips
// from row 19 to row 20 between columns 63 and 66, which is the pit.
void knife(Drawing& d, const Moment&) {
    std::vector<Point> corkscrew{at(22, 20), at(22, 16)};
    // Seven points swing between columns 23.6 and 20.4 while rising 1.6 rows each, from row 15 to
    // row 5.4. With the two before and the one after there are ten, and the stroke gets one width
    // for each.
    for (int turn = 0; turn < 7; ++turn) corkscrew.push_back(at(turn % 2 ? 20.4 : 23.6, 15 - turn * 1.6));
    corkscrew.push_back(at(22, 3));
    d.stroke(curve(corkscrew), std::vector<double>(corkscrew.size(), 6), steel);
    d.part();

    const Shape& short_blade = footing(d, {at(0, 24), at(10, 19), at(14, 19), at(14, 24)}, smoke, 1).depth(8);
    d.line_to(at(1, 23.8), at(10, 19.4), 4, cream).detail().on(short_blade);
    d.part();
    footing(d,
            {at(69, 19), at(72, 19), at(84, 13), at(96, 1), at(100, 1), at(100, 5), at(96, 5.2), at(84, 17.2),
             at(71, 23.6)},
            smoke, 1)
        .depth(10);
    d.stroke({at(74, 20), at(84, 15), at(96, 3.2)}, {3, 3, 3}, steel).detail();
    d.part();

    // with a pit for spikes
    footing(d,
            {at(10, 19), at(63, 19), at(63, 20), at(66, 20), at(66, 19), at(69.5, 19), at(70, 19.6),
             at(70, 24), at(10, 24)},
            red, 3)
        .depth(12);
    for (const double x : {12.4, 68.0}) {
        d.circle(at(x, 21.4), 14, honey).depth(3);
        d.circle(at(x, 21.4), 5, bark).flat();
    }
    d.circle(at(40, 21.4), 30, cream).flat();  // the enemy's sign: a fork
    // The three prongs end at row 21.4, where the crossbar joins them and the handle takes over
    // downwards. Moving one of these means moving the others.
    for (const double x : {-0.8, 0.0, 0.8}) d.line_to(at(40 + x, 20.2), at(40 + x, 21.4), 3, red).detail();
    d.line_to(at(39.2, 21.4), at(40.8, 21.4), 3, red).detail();
    d.line_to(at(40, 21.4), at(40, 22.8), 3.4, red).detail();
    d.part();

    footing(d, {at(34, 16), at(49, 16), at(49, 18), at(34, 18)}, steel, 1).depth(5);
    d.line_to(at(35.2, 16.7), at(37.4, 16.7), 3, shaded(steel, 0.4)).detail();
    d.circle(at(47.6, 17), 8, honey).flat();
}

void bread_slice(Drawing& d, const Moment& m) {
    d.box(0, 0, 64, 64, rust, 9).depth(6);
    d.box(7, 10, 57, 60, lit(honey, 0.55), 8).flat();
    // The frame feeds scatter, so each frame has its own crumbs. The 4 added for y keeps it from
    // asking for the same value as x, which would line the crumbs up on a diagonal.
    for (int i = 0; i < 6; ++i)
        d.ellipse({14 + 36 * scatter(i, m.frame), 20 + 32 * scatter(i, m.frame + 4)}, 4 + i % 3, 3, tan)
            .detail();
}

void jam_slice(Drawing& d, const Moment& m) {
    // Starts from the plain slice of the same frame and lays the jam over it, so any change to
    // bread_slice shows here too.
    bread_slice(d, m);
    d.part();
    // One number shapes both drips, in opposite directions: at 18 the other one hangs to 27, at 28
    // only to 22.
    const double drips = 18 + 10 * scatter(m.frame);
    d.blob({{1, 1}, {63, 1}, {62, 12}, {46, drips}, {32, 13}, {18, 36 - drips / 2}, {2, 12}}, jam).depth(5);
}

// Below its muzzle one slides, and who is too high for that runs up the barrel.
void jammed_gun(Drawing& d, const Moment&) {
    // Corner of the picture in the room. The table's 512 by 192 is 32 by 12 cells at 16 units
    // each, which covers columns 168 to 200 and rows 10 to 22.
    constexpr InRoom in{168, 10};
    const Shape& barrel = footing(d,
                                  in({{171, 18},
                                      {179, 18},
                                      {189, 13},
                                      {197, 13},
                                      {198, 14},
                                      {198, 16},
                                      {197, 17},
                                      {189, 17},
                                      {189, 16},
                                      {181, 20},
                                      {171, 20}}),
                                  gunmetal, 2)
                              .depth(10);
    d.line_to(in(179, 18.5), in(189, 13.5), 2, lit(gunmetal, 0.5)).detail().on(barrel);
    // The bands follow the barrel's slope of half a row per column. For along = 1 the line goes
    // from (181, 17) on the upper edge to (182, 19.5) on the lower one, so a new slope in the
    // outline needs new factors here.
    for (const double along : {1.0, 3.0})
        d.line_to(in(179 + 2 * along, 18 - along), in(180 + 2 * along, 20.5 - along), 5, honey)
            .flat()
            .on(barrel);
    d.part();
    in.box(d, 189, 13, 191, 17, honey, 3).depth(5);
    in.box(d, 171, 18, 172.4, 20, shaded(gunmetal, 0.3), 3).depth(5);
    paint_text(d, "BREAKFAST", in(172.8, 18.7), 12, cream);
    d.part();
    // Drawn after the barrel and its muzzle ring, because it overlaps both and hangs out to the
    // left of column 171.
    d.blob(in({{171.4, 18.2},
               {169.8, 18.5},
               {169.4, 19.6},
               {169.6, 21},
               {171.2, 21},
               {171, 20},
               {171.5, 19.4}}),
           jam)
        .depth(7);
    d.circle(in(170.3, 19.4), 5, red).depth(3);  // a strawberry
}

void gun_carriage(Drawing& d, const Moment&) {
    constexpr InRoom in{180, 15};
    constexpr Color timber = shaded(cocoa, 0.25);
    d.polygon(in({{190, 16}, {195, 16}, {192, 37}, {188, 37}}), timber, 3).depth(10);
    d.polygon(in({{188, 35}, {199, 42}, {199, 44}, {196, 44}, {187, 38}}), timber, 3).depth(8);
    d.part();
    // The axle is in cells but the radii are in drawing units. It sits 8 rows above the lowest
    // row, 44, which is 128 units, so the wheel of 124 just clears the bottom of the picture.
    const Point axle = in(188.5, 36);
    d.circle(axle, 124, bark).depth(8);
    d.circle(axle, 102, shaded(timber, 0.5)).flat();
    // Each line runs through the axle to both sides, so six of them, 30 degrees apart, make twelve
    // spokes. They are 104 long against an inner disc of 102, so that their ends run into the rim
    // without a gap. The hub is drawn last and covers the crossing.
    for (int i = 0; i < 6; ++i) {
        const Point spoke = Point{std::cos(i * pi / 6), std::sin(i * pi / 6)} * 104;
        d.line_to(axle - spoke, axle + spoke, 12, timber).flat();
    }
    d.circle(axle, 24, honey).depth(5);
}

// The sizes have to agree with the corners and columns used above: the knife's long blade reaches
// column 100, and 1616 is 101 cells of 16.
const Table<Motif> pictures{
    {"front_jamslice", jam_slice, 64, 64},         {"front_jammedgun", jammed_gun, 512, 192},
    {"front_guncarriage", gun_carriage, 320, 464}, {"front_pocketknife", knife, 1616, 384},
    {"front_breadslice", bread_slice, 64, 64},
};

}  // namespace

}  // namespace art

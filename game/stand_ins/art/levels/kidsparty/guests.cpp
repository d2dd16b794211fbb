// Who waits for the cake, and who dances below

#include <algorithm>
#include <cmath>
#include <utility>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/levels/kidsparty/giants.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Asleep in its first picture, and wide awake in all others: it is shown by a siren.
void guests_eye(Drawing& d, const Moment& m) {
    if (m.frame == 0) {
        d.stroke(curve({{14, 60}, {38, 82}, {64, 88}, {90, 82}, {114, 60}}), {5}, ink).bare();
        // The lashes fan out, as their ends lie a quarter further from the middle than their
        // roots: 30 goes to 21.5 and 98 to 106.5. The middle root is 8 lower, at 86, since the lid
        // hangs deepest there.
        for (const double x : {30.0, 64.0, 98.0})
            d.line_to({x, 78 + (x == 64 ? 8.0 : 0)}, {64 + (x - 64) * 1.25, 104}, 3.5, ink).detail();
        return;
    }
    d.ellipse({64, 64}, 54, 56, cream).depth(6);
    d.circle({64 + 20 * m.wave(2), 68 + 8 * m.wave(1)}, 22, ink).detail();
    // The glint takes the same two waves as the pupil, so both move as one and it stays 8 up and 8
    // to the left of the pupil's centre.
    d.circle({56 + 20 * m.wave(2), 60 + 8 * m.wave(1)}, 7, cream).detail();
}

// Three who still wait for the cake. They sleep with their mouths shut, and wake with them open.

constexpr half::InRoom in_table{50, 4};

// Paints one guest around the column x, with which to choose ears or curls, nose and hat. It has
// to be 0, 1 or 2: the hat reads paper[which * 2 + 1], and 2 already gives paper[5], the last of
// six. Points go through in as cells of the room, but sizes are in the picture's own units unless
// they are multiplied by half::cell.
void guest(Drawing& d, double x, Color color, Color dress, int which) {
    const auto& in = in_table;
    d.part();
    in.box(d, x - 8, 25, x + 8, 31, dress, 40).depth(10);
    d.part();
    if (which == 0)
        for (const double side : {-1.0, 1.0}) {
            d.circle(in(x + side * 6.6, 17.4), 44, color).depth(8);
            d.circle(in(x + side * 6.6, 17.4), 22, rose).detail();
        }
    // Four curls down either side, with odd ones half a cell further out, so that the column looks
    // wavy: 8.4, 8.9, 8.4, 8.9 from the middle.
    if (which == 1)
        for (const double side : {-1.0, 1.0})
            for (int i = 0; i < 4; ++i)
                d.circle(in(x + side * (8.4 + i % 2 * 0.5), 20 + i * 2.4), 28, honey).depth(6);
    if (which == 2)
        for (const double side : {-1.0, 1.0})
            d.blob(in({{x + side * 4, 18}, {x + side * 9.6, 14.4}, {x + side * 8.6, 20}}), color).depth(8);
    d.part();
    const Shape& head = d.ellipse(in(x, 22.4), 8 * half::cell, 6.6 * half::cell, color).depth(14);
    for (const double side : {-1.0, 1.0})
        d.circle(in(x + side * 5.6, 24.6), 17, rose).detail().see_through(0.5).on(head);
    // Guest 2 gets a snout with two nostrils. The others share one nose, large and dark for guest
    // 0, small and pink for guest 1.
    if (which == 2) {
        d.ellipse(in(x, 23.4), 34, 22, lit(color, 0.3)).depth(3);
        for (const double side : {-1.0, 1.0}) d.ellipse(in(x + side * 0.8, 23.4), 5, 9, brick).detail();
    } else {
        d.ellipse(in(x, 23.2), which ? 9 : 17, which ? 7 : 11, which ? rose : ink).detail();
    }
    const Shape& mouth = d.blob(
        in({{x - 4.6, 25}, {x, 25.8}, {x + 4.6, 25}, {x + 3.4, 28.2}, {x, 29}, {x - 3.4, 28.2}}), brick);
    // Teeth stand 1.8 apart and are 1.6 wide. The last runs from x + 2.9 to x + 4.5 and so ends
    // just within the corner of the mouth at x + 4.6.
    for (int i = 0; i < 5; ++i)
        d.polygon(in({{x - 4.3 + i * 1.8, 25}, {x - 2.7 + i * 1.8, 25}, {x - 3.5 + i * 1.8, 26.9}}), cream)
            .detail()
            .on(mouth);
    d.part();
    // Two colours of paper go to one hat, the first for the cone and the second for its dots, so
    // no two guests share any: guest 1 has paper[2] and paper[3], sky with mint.
    const Shape& hat =
        d.polygon(in({{x - 6.2, 15}, {x + 6.2, 15}, {x + 5.4, 17.6}, {x - 5.4, 17.6}}), paper[which * 2], 3)
            .depth(8);
    for (int i = 0; i < 6; ++i) d.circle(in(x - 5 + i * 2, 16.6), 7, paper[which * 2 + 1]).detail().on(hat);
    in.box(d, x - 6.4, 14.8, x + 6.4, 15.7, lemon, 5).depth(3);
}

void party_guests(Drawing& d, const Moment&) {
    // Columns and face colours are repeated in shut_mouths, which lays its patches over these
    // faces. Whoever moves or recolours a guest has to do the same there.
    guest(d, 78, tan, sea, 0);
    guest(d, 104, skin, orchid, 1);
    guest(d, 130, rose, leaf, 2);
    for (const double x : {71.0, 143.0}) in_table.box(d, x, 31, x + 2, 38, bark, 2).depth(5);
}

void shut_mouths(Drawing& d, const Moment&) {
    const auto& in = in_table;
    const Color faces[] = {tan, skin, rose};
    for (int i = 0; i < 3; ++i) {
        // Gives 78, 104 and 130, the columns at which party_guests places them.
        const double x = 78 + i * 26;
        // A patch in the colour of the face hides the open mouth, which reaches from 25 to 29. It
        // has to come before the bent line and the drop, or it would cover them too.
        d.ellipse(in(x, 26.7), 86, 36, faces[i]).detail();
        d.stroke(curve({in(x - 2, 26), in(x, 26.8), in(x + 2, 26)}), {4}, brick).bare();
        d.blob(in({{x + 1.8, 26.4}, {x + 2.3, 28}, {x + 1.8, 28.5}, {x + 1.3, 28}}), ice).detail();
        for (const double side : {-1.0, 1.0}) eyelid(d, in(x + side * 3, 20), 0.62, faces[i]);
    }
}

void table_cloth(Drawing& d, const Moment&) {
    const auto& in = in_table;
    // The slice is a slope that rises 8 cells over 16, from its tip at 52 to its back at 68.
    const Shape& slice = footing(d, in({{52, 38}, {68, 30}, {68, 38}}), lit(honey, 0.4), 2).depth(8);
    // Both layers start at 50, left of the slice: at row 33 the slope begins only at 62. They are
    // tied to the slice instead of being measured to fit it.
    for (const double y : {33.0, 35.6}) in.box(d, 50, y, 68, y + 1, red, 0).detail().on(slice);
    d.stroke({in(52.6, 38), in(68, 30.3)}, {9}, rose).detail().on(slice);
    // Icing wants its right end as an x in the picture, so the column is converted first; the row
    // given with it doesn't matter. The cream bar on the next line is painted afterwards and
    // covers the straight edge from which the drips hang.
    icing(d, in(67.6, 30), in(146.4, 0).x, cream, 46);
    in.box(d, 67.6, 30, 146.4, 31.6, cream, 4).depth(5);
    d.part();
    for (int i = 0; i < 3; ++i) in.box(d, 76 - 0.4, 27 + i, 79.4, 28 + i, i % 2 ? sky : smoke, 7).depth(3);
    d.part();  // she has fallen asleep with her hand in the air
    // Sleeve and hand repeat the dress and skin that party_guests gives to the guest at 104, and
    // have to change with them.
    in.box(d, 92, 17, 97, 26, orchid, 20).depth(9);
    d.blob(in({{92.2, 25}, {96.8, 25}, {97.4, 27.6}, {96, 29}, {93, 29}, {91.7, 27.6}}), skin).depth(7);
    d.part();
    d.ellipse(in(109.5, 30), 52, 9, smoke).depth(3);
    d.part();
    // The straw comes before the glass, so its lower end at row 29 is hidden behind the front of
    // the glass, which spans 27 to 30.
    d.line_to(in(123.6, 29), in(125.4, 22.6), 4, red);
    const Shape& glass =
        footing(d, in({{121.8, 27}, {124.2, 27}, {124, 30}, {122, 30}}), lit(orange, 0.2), 3).depth(4);
    in.box(d, 121.6, 26.8, 124.4, 27.8, ice, 2).detail().on(glass);
    d.part();  // a cupboard, from which one can see all of it
    in.box(d, 149.8, 16, 170, 28, cocoa, 4).depth(9);
    in.box(d, 149.4, 15.9, 170, 17, tan, 3).depth(4);
    for (const double x : {151.0, 161.0}) {
        in.box(d, x, 18.4, x + 8.6, 26.6, bark, 5).depth(5);
        // Knobs sit where the two doors meet: the left door has its own at 158.4, near its right
        // edge, and the right door at 162.2, near its left.
        d.circle(in(x + (x < 155 ? 7.4 : 1.2), 22.4), 7, honey).detail();
    }
}

// Downstairs the four who hunt here dance. One runs over their heads, and back between their legs.

constexpr half::InRoom in_conga{0, 64};
const Color dancer = mix(ink, grape, 0.4);
// Columns of the four dancers, from left to right. Legs, arms and hands are placed by this list,
// but conga_heads writes the columns of the heads out again, so a change here has to be made there
// as well.
constexpr double dancers[] = {15, 40, 64, 90};

void conga_legs(Drawing& d, const Moment& m) {
    const auto& in = in_conga;
    for (int i = 0; i < 4; ++i) {
        // Neighbours get opposite signs of the same wave, so that they kick to opposite sides at
        // the same time.
        const double x = dancers[i] + 0.7 * m.wave(1), kick = (i % 2 ? -1 : 1) * m.wave(1);
        for (const double side : {-1.0, 1.0}) {
            // The negative half is cut off, so at most one leg of a dancer is out at a time. With
            // the wave at 1, dancer 0 has his right foot 5 further out, at x + 8.4, and raised
            // from 95.4 to 92.9, while the left one stays at x - 3.4.
            const double out = std::max(0.0, kick * side) * 5;
            d.part();
            const Point hip = in(x + side * 2.6, 90), foot = in(x + side * (3.4 + out), 95.4 - out * 0.5);
            d.line_to(hip, foot, 20, dancer).depth(5);
            d.ellipse(foot + Point{side * 12, 2}, 27, 13, paper[(i + 2) % std::size(paper)]).depth(4);
        }
        d.part();
        const Shape& body =
            d.blob(in({{x - 5, 84}, {x + 5, 84}, {x + 6, 90}, {x, 92}, {x - 6, 90}}), dancer).depth(12);
        // The corners are named crosswise. The edges therefore cross in the middle, and what would
        // be a rectangle becomes a bow tie.
        d.polygon(in({{x - 1.8, 86}, {x + 1.8, 87.4}, {x + 1.8, 86}, {x - 1.8, 87.4}}), paper[i], 4)
            .detail()
            .on(body);
        // The last dancer has nobody before him, and dancers[i + 1] would read past the end of the
        // list.
        if (i == 3) continue;
        d.part();  // hands on the next one's hips
        d.stroke(curve({in(x + 4, 86), in(x + 12, 88.5 + m.wave(2)), in(dancers[i + 1] - 4.6, 88)}), {9},
                 dancer);
        d.circle(in(dancers[i + 1] - 4.8, 88), 15, lit(dancer, 0.2)).depth(3);
    }
    d.part();  // who lives in the hat
    // The dark inside of the hat, seen through the gap that conga_heads leaves between the two
    // walls. It is a little wider than the gap, 85 to 95 against 85.1 to 94.9, so no slit shows at
    // the sides.
    in.box(d, 85, 74, 95, 85, brick, 2).fade(ink).flat();
    for (const double x : {88.4, 91.6}) {
        // The ears stay rooted at row 81, and their tips alone go up and down with the wave.
        d.blob(in({{x - 0.9, 81},
                   {x - 0.8, 77 + 0.4 * m.wave(1)},
                   {x + 0.8, 77 + 0.4 * m.wave(1)},
                   {x + 0.9, 81}}),
               cream)
            .depth(4);
        d.ellipse(in(x, 79), 5, 20, rose).detail();
    }
    d.ellipse(in(90, 83), 48, 34, cream).depth(6);
    for (const double x : {88.8, 91.2}) {
        d.circle(in(x, 82.4), 10, lit(cream, 0.8)).depth(2);
        d.circle(in(x, 82.4) + Point{0, -4}, 4, ink).detail();
    }
}

// Eyes and a toothy grin for a head of any kind. Offsets and radii are multiplied by size, so at
// 0.8 the eyes lie 33.6 from the middle and have a radius of 20. Both pupils are moved by the same
// 7 and 5, not mirrored, which makes the eyes look the same way.
void dancing_face(Drawing& d, Point at, double size, Color lips) {
    for (const double side : {-1.0, 1.0}) {
        d.circle(at + Point{side * 42, 0} * size, 25 * size, cream).depth(4);
        d.circle(at + Point{side * 42 + 7, 5} * size, 9 * size, ink).detail();
    }
    const Shape& grin =
        d.blob({at + Point{-74, 28} * size, at + Point{0, 42} * size, at + Point{74, 28} * size,
                at + Point{44, 66} * size, at + Point{-44, 66} * size},
               lips);
    // Eight teeth, 16 apart and 14 wide, reach from -64 to 62 and so stay within the corners of
    // the grin at -74 and 74.
    for (int i = 0; i < 8; ++i)
        d.polygon({at + Point{-64.0 + i * 16, 28} * size, at + Point{-50.0 + i * 16, 28} * size,
                   at + Point{-57.0 + i * 16, 50} * size},
                  cream)
            .detail()
            .on(grin);
}

// Nothing here asks for the moment, so heads, hat and arms hold still while the legs in conga_legs
// move beneath them.
void conga_heads(Drawing& d, const Moment&) {
    const auto& in = in_conga;
    const Shape& shade = footing(d, in({{5, 80}, {11, 77}, {19, 77}, {25, 80}, {25, 85}, {5, 85}}),
                                 mix(dancer, grape, 0.35), 4)
                             .depth(12);
    for (int i = 0; i < 10; ++i) d.circle(in(6 + i * 2, 84.6), 9, lemon).detail().on(shade);
    dancing_face(d, in(15, 80), 0.8, brick);
    d.part();
    const Shape& dough = in.box(d, 31, 78, 49, 85, mix(dancer, honey, 0.25), 8).depth(14);
    for (const auto& [x, y] : {std::pair{33.0, 80.0}, {47.0, 83.0}, {34.4, 83.6}, {46.0, 79.6}})
        d.circle(in(x, y), 9, lit(dancer, 0.3)).detail().on(dough);
    dancing_face(d, in(40, 80.4), 0.85, red);
    d.part();  // its hat, for the party
    const Shape& cone = footing(d, in({{39, 78.2}, {39, 75}, {42, 75}, {42, 78.2}}), mint, 4).depth(6);
    for (const double y : {76.0, 77.2}) d.circle(in(40.5, y), 5, red).detail().on(cone);
    d.part();
    footing(d, in({{54, 79}, {60, 76}, {68, 76}, {74, 79}, {74, 85}, {54, 85}}), dancer, 8).depth(16);
    d.line_to(in(57.4, 79.4), in(61, 77.6), 8, lit(dancer, 0.45)).detail();
    dancing_face(d, in(64, 79.4), 0.9, brick);
    d.part();  // a hat with a way through
    // Walls and brim are separate boxes and leave the columns from 85.1 to 94.9 free. One box for
    // the whole hat would close the way through and hide who lives in it.
    for (const auto& [left, right] : {std::pair{84.0, 85.1}, {94.9, 96.0}})
        in.box(d, left, 74, right, 85, dancer, 3).depth(4);
    for (const auto& [left, right] : {std::pair{79.0, 85.0}, {95.0, 99.0}})
        in.box(d, left, 79, right, 81, dancer, 8).depth(5);
    d.part();  // arms on shoulders, all along the line: who falls runs on over them
    // The bar ends at 84, just where the left wall of the hat begins.
    const Shape& arms = in.box(d, 2, 88, 84, 90, dancer, 8).depth(7);
    for (int i = 0; i < 4; ++i) {
        const double x = dancers[i] - 7;
        in.box(d, x - 2.4, 88, x - 1.6, 90, cream, 0).detail().on(arms);
        d.part();
        for (int finger = 0; finger < 4; ++finger)
            d.ellipse(in(x + finger * 0.8, 89.4), 7, 15, lit(dancer, 0.25)).depth(3);
    }
    d.part();  // and the wand
    // The wand stands on the right wall of the hat, whose top is at row 74. Its pale ends are 1.4
    // high, at 64 and at 72.6, and the lower one ends exactly there.
    in.box(d, 95, 64, 97, 74, ink, 4).depth(6);
    for (const double y : {64.0, 72.6}) in.box(d, 95, y, 97, y + 1.4, cream, 4).detail();
    paint_speech(d, "CONGA!", in(19, 70), 40, in(17, 77.6));
}

// The last one. Nobody dares.
void cupcake(Drawing& d, const Moment&) {
    const Shape& paper_cup = d.polygon({{17, 56}, {111, 56}, {108, 111}, {20, 111}}, sky, 4).depth(8);
    // Folds lean inwards as the cup narrows: they are 15 apart at the top but 13 at the bottom, so
    // the first goes from 27 to 32 and the last from 102 to 97.
    for (int i = 0; i < 6; ++i)
        d.line_to({27.0 + i * 15, 58}, {32.0 + i * 13, 110}, 3, shaded(sky, 0.2)).detail().on(paper_cup);
    d.part();
    d.polygon({{14, 55}, {19, 24}, {109, 24}, {114, 55}, {98, 58}, {64, 53}, {30, 58}}, rose, 9).depth(10);
    d.circle({64, 11}, 10, red).depth(3);
    for (const double x : {50.0, 78.0}) paint_bend(d, {x, 42}, 8, 5, 3);
    d.ellipse({64, 53}, 5, 4, brick).detail();
}

// It trembles on its plate, and throws whoever treads on it.
void jelly(Drawing& d, const Moment& m) {
    // The higher a point, the more it sways: the top takes all of it, the flanks half, and the
    // foot none, so the pudding leans without sliding off its plate. With a sway of 4 the left
    // side has its foot at 8, its flank at 18 and its top at 38.
    const double sway = 5 * m.wave(1), sink = 3 * m.wave(2);
    d.ellipse({64, 88}, 63, 8, cream).depth(3);
    d.part();
    const Shape& pudding = d.blob({{8, 86},
                                   {16 + sway / 2, 44 + sink},
                                   {34 + sway, 14 + sink},
                                   {64 + sway, 8 + sink},
                                   {94 + sway, 14 + sink},
                                   {112 + sway / 2, 44 + sink},
                                   {120, 86},
                                   {64, 92}},
                                  leaf)
                               .fade(lit(leaf, 0.4))
                               .depth(10);
    for (const double x : {30.0, 52.0, 76.0, 98.0})
        d.line_to({x + (64 - x) * 0.3 + sway, 18 + sink}, {x, 80}, 4, lit(leaf, 0.4)).detail().on(pudding);
    d.circle({64 + sway, 4 + sink}, 9, red).depth(3);
    // Pupils follow the sway more strongly than the eyes, 1.1 against 0.7, and so roll a little.
    // At a sway of 5 they are 2 off the middle, well within an eye of radius 9.
    for (const double x : {48.0, 80.0}) {
        d.circle({x + sway * 0.7, 46 + sink}, 9, cream).depth(2);
        d.circle({x + sway * 1.1, 47 + sink}, 4, ink).detail();
    }
    // The mouth opens whichever way the jelly moves. Without std::abs it would shrink below 4 on
    // every rise.
    d.ellipse({64 + sway * 0.7, 66 + sink}, 7, 4 + std::abs(sink), brick).detail();
}

// Ties the name of a picture to what paints it. The three with a size are painted in fixed
// coordinates that fit it, such as the plate of the jelly, which ends at 88 + 8 = 96; the others
// place themselves by a room.
const Table<Motif> pictures{
    {"spr_kidsparty_eye", guests_eye, 128, 128},  {"spr_kidsparty_guests", party_guests},
    {"spr_kidsparty_shutmouths", shut_mouths},    {"spr_kidsparty_table", table_cloth},
    {"spr_kidsparty_congalegs", conga_legs},      {"spr_kidsparty_conga", conga_heads},
    {"spr_kidsparty_cupcake", cupcake, 128, 112}, {"spr_kidsparty_jelly", jelly, 128, 96},
};

}  // namespace

}  // namespace art

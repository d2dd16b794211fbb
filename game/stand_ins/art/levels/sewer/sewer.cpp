// Below all toilets, and in them

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Each function here paints one piece of sewer scenery as a stack of simple shapes on a Drawing,
// and the table at the end ties sprite names to these functions. A Moment supplies the size of the
// picture, the frame and the time, and the painters keep nothing between calls, so movement comes
// from those values alone. Coordinates run downwards, so the floor is the height of the picture,
// and much is measured up from there. Later shapes cover earlier ones, which makes the order of
// calls part of the picture. The colours declared first are shared by many of the painters.
constexpr Color china = mix(cream, smoke, 0.35), tile = mix(mint, smoke, 0.35), gold = mix(honey, tan, 0.2),
                sludge = mix(moss, lemon, 0.35), gut = mix(rose, brick, 0.25), plum = mix(grape, bark, 0.45);

// Engaged. Whoever sits there has kept his shoes on, if he has any.
void door(Drawing& d, const Moment& m) {
    // The door ends at 320 and the floor lies at 352, and what shows of the sitter has to fit into
    // that gap of 32 units.
    constexpr double floor = 352, lower_edge = 320;
    // The frame indexes all three arrays, so it has to stay within 0 to 3, and a fifth variant
    // needs an entry in each of them.
    const Color paint[] = {rose, mix(teal, mint, 0.3), mix(orchid, smoke, 0.2), mix(honey, tan, 0.2)};
    const Color legs[] = {skin, slate, smoke, leaf}, shoes[] = {brick, rose, slate, moss};
    d.outline = 1.6;
    for (const double x : {46.0, 82.0}) {
        // The legs begin 12 units above the lower edge of the door. The door is painted afterwards
        // and hides their cut ends.
        d.line_to({x, lower_edge - 12}, {x, floor - 9}, 5, legs[m.frame]);
        // The centre lies 6 above the floor and the shoe is 6 high from its centre, so the sole
        // just touches the floor.
        d.ellipse({x - 4, floor - 6}, 11, 6, shoes[m.frame]);
    }
    // Lowered trousers, from 330 to 342, lie wholly in the gap. Frame 1 goes without and shows
    // bare legs, and frame 2 has its own colour.
    if (m.frame != 1) d.box(32, floor - 22, 96, floor - 10, m.frame == 2 ? sea : plum, 4).depth(3);
    d.part();
    d.box(3, 6, 125, lower_edge, mix(paint[m.frame], plum, 0.25), 6).depth(10);
    for (const double top : {30.0, 190.0})
        d.box(20, top, 108, top + 106, mix(paint[m.frame], plum, 0.4), 6).detail();
    d.part();
    d.box(44, 150, 84, 172, cream, 3).flat();
    d.box(47, 153, 81, 169, red, 2).detail();
    d.circle({110, 176}, 6, gold).flat();
}

// What the level is called after
void heap(Drawing& d, const Moment& m) {
    // One sway value drives the whole heap, so that coils, tip and eyes lean to the same side at
    // the same time.
    const double x = m.width / 2, floor = m.height, sways = 3 * m.wave();
    const Color brown = mix(cocoa, bark, 0.35);
    d.outline = 1.8;
    d.box(x - 48, floor - 95, x + 48, floor, brown, 8).depth(5);  // one can stand on it
    for (int coil = 0; coil < 4; ++coil) {
        // Each coil is 4 narrower to either side and 23 higher than the one below: half widths 58,
        // 54, 50 and 46, centred 16, 39, 62 and 85 above the floor.
        const double half = 58 - coil * 4, y = floor - 16 - coil * 23;
        d.part();
        // The sway grows with the coil: the lowest stands still, the next moves by a third, and
        // the top one by the full amount, which is also what the tip gets. Otherwise the tip would
        // slide off the top.
        d.ellipse({x + sways * coil / 3, y}, half, 19, coil % 2 ? lit(brown, 0.08) : brown).depth(5);
    }
    d.stroke(
        curve({{x - 6 + sways, floor - 100}, {x + 6 + sways, floor - 112}, {x - 2 + sways, floor - 124}}),
        {8, 5, 2}, brown);
    d.part();
    for (const double side : {-1.0, 1.0}) {
        d.circle({x + side * 15 + sways / 2, floor - 46}, 10, cream).flat();
        // The pupils move by the whole sway and the whites by half of it, so the eyes seem to
        // glance the way the heap leans.
        d.circle({x + side * 15 + sways, floor - 45}, 4, ink).flat();
    }
    d.stroke(curve({{x - 14, floor - 28}, {x, floor - 20}, {x + 14, floor - 28}}), {2.4}, ink).flat();
}

void sink(Drawing& d, const Moment&) {
    d.outline = 1.4;
    d.box(36, 8, 156, 104, mix(tile, ice, 0.5), 14).depth(4);
    for (const double x : {62.0, 92.0}) d.line_to({x, 84}, {x + 44, 28}, 3, cream).detail();
    d.part();
    // The foot starts at 170, behind the basin that reaches down to 182, so the basin has to be
    // painted after it to hide the joint.
    d.box(84, 170, 108, 230, china).depth(6);
    d.part();
    d.polygon({{24, 140}, {168, 140}, {140, 182}, {52, 182}}, china, 8).depth(8);
    d.stroke(curve({{96, 140}, {96, 118}, {76, 116}, {74, 128}}), {5}, steel);
}

// A toilet, seen from the front: the bowl that somebody falls into is open at the top.
void toilet(Drawing& d, double w, double h, Color color, Color lid, bool crowned) {
    // All positions and sizes are shares of w and h, so one drawing serves toilets of different
    // proportions. Only the outline, a few corner values and the 4 units by which the foot sinks
    // below the floor are fixed.
    const double x = w / 2;
    d.outline = 1.8;
    d.box(x - w * 0.32, h * 0.06, x + w * 0.32, h * 0.5, lid, w * 0.05).depth(w * 0.06);
    d.circle({x + w * 0.22, h * 0.2}, w * 0.035, red).flat();
    if (crowned)
        for (const double side : {-1.0, 0.0, 1.0})
            d.polygon({{x + side * w * 0.2 - w * 0.1, h * 0.08},
                       {x + side * w * 0.2, h * 0.03},
                       {x + side * w * 0.2 + w * 0.1, h * 0.08}},
                      lid, 2);
    d.part();
    d.polygon(
         {{x - w * 0.2, h * 0.62}, {x + w * 0.2, h * 0.62}, {x + w * 0.28, h + 4}, {x - w * 0.28, h + 4}},
         color, 4)
        .depth(w * 0.06);
    d.part();
    d.blob({{x - w * 0.43, h * 0.52},
            {x + w * 0.43, h * 0.52},
            {x + w * 0.3, h * 0.78},
            {x - w * 0.3, h * 0.78}},
           color)
        .depth(w * 0.07);
    d.part();
    // The rim comes after the bowl and the water after the rim, each smaller than the one before,
    // which leaves a pale ring around the opening.
    d.ellipse({x, h * 0.52}, w * 0.45, h * 0.075, lit(color, 0.35)).flat();
    d.ellipse({x, h * 0.52}, w * 0.36, h * 0.045, sea).flat();
}
void throne(Drawing& d, const Moment& m) {
    // A painter in the table gets a Drawing and a Moment and nothing else, so the colours and the
    // crown are settled here before the shared toilet is called.
    toilet(d, m.width, m.height, gold, mix(gold, orange, 0.25), true);
}
void loo(Drawing& d, const Moment& m) { toilet(d, m.width, m.height, china, tile, false); }

// On its chain. Nobody has found the tap.
void plug(Drawing& d, const Moment& m) {
    const double x = m.width / 2, floor = m.height;
    d.outline = 1.6;
    // Links are 15 high to either side of their centre and follow every 30, so they meet end to
    // end. The number of links depends on the height: a taller picture gets a longer chain, while
    // the plug keeps its size.
    for (double y = 10; y < floor - 100; y += 30) {
        d.part();
        d.ellipse({x, y}, 8, 15, steel).depth(3);
        d.ellipse({x, y}, 3, 9, slate).detail();
    }
    d.part();
    footing(d, {{16, floor - 96}, {m.width - 16, floor - 96}, {m.width - 4, floor + 6}, {4, floor + 6}},
            mix(ink, slate, 0.45), 12)
        .depth(12);
    d.ellipse({x, floor - 94}, m.width / 2 - 20, 8, mix(ink, slate, 0.75)).flat();
}

// Out of order since the flood
void tap(Drawing& d, const Moment& m) {
    // The pipe enters at x = -20, outside the picture, so that its cut end is not seen and it
    // seems to come out of the wall.
    const Color chrome = mix(steel, smoke, 0.4);
    d.outline = 1.8;
    d.stroke(curve({{-20, 92}, {90, 92}, {170, 96}, {206, 136}, {208, 196}}), {34, 34, 32, 30, 28}, chrome)
        .depth(14);
    d.part();
    d.box(176, 188, 240, 212, lit(chrome, 0.2), 6).depth(5);
    d.part();
    d.box(84, 34, 108, 70, chrome, 3).depth(5);
    d.ellipse({96, 26}, 62, 15, mix(red, moss, 0.25)).depth(6);
    // The drop stretches a little while it falls: from 222 to 230 at the start, from 236 to 245 at
    // progress 0.5. For the last tenth nothing is drawn, so its return to the mouth is not seen as
    // a jump.
    if (m.progress < 0.9)
        d.stroke({{208, 222 + m.progress * 28}, {208, 230 + m.progress * 30}}, {3, 7}, sky).flat();
}

// They hang from the ceilings: upstairs somebody flushes.
void bowl(Drawing& d, const Moment& m) {
    // The pipe starts above the picture, at -8, so that it seems to come out of the ceiling.
    const double x = m.width / 2;
    const Color old = mix(china, moss, 0.45);
    d.outline = 1.3;
    d.line_to({x, -8}, {x, 120}, 13, mix(teal, moss, 0.55));
    d.box(x - 20, 92, x + 20, 106, mix(rust, moss, 0.45), 3).flat();
    d.part();
    d.blob({{x - 34, 116}, {x + 34, 116}, {x + 44, 150}, {x + 20, 190}, {x - 20, 190}, {x - 44, 150}}, old)
        .depth(8);
    d.ellipse({x, 186}, 26, 8, shaded(old, 0.3)).flat();
    d.part();
    const double falls = m.progress * 60;
    // The lower end falls faster than the upper one, so the drop grows longer: 8 units at the
    // start, 12 when falls is 40. It stops at 50, which is progress 5/6, and the pause hides the
    // jump back to the top.
    if (falls < 50) d.stroke({{x, 192 + falls * 0.9}, {x, 200 + falls}}, {1.5, 4.5}, sludge).flat();
}

void organ(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.outline = 1.6;
    for (int pipe = 0; pipe < 3; ++pipe) {
        // The width less 8 is shared by three pipes, each giving up 3 units as a gap. With a width
        // of 128 the share is 40, and the pipes run from 4 to 41, 44 to 81 and 84 to 121.
        const double left = 4 + pipe * (w - 8) / 3, right = left + (w - 8) / 3 - 3,
                     middle = (left + right) / 2;
        // The middle pipe is taller by 22. Its collar and highlight hang on top and rise with it,
        // while the mouths are measured from below and stay in one row.
        const double top = pipe == 1 ? 4 : 26;
        const Color brass = mix(gold, moss, pipe == 1 ? 0.2 : 0.35);
        d.part();
        d.box(left, top, right, h + 4, brass, 8).fade(shaded(brass, 0.25)).depth(9);
        d.line_to({left + 13, top + 16}, {left + 13, h}, 2.5, lit(brass, 0.4)).detail();
        d.polygon({{middle - 15, h - 120}, {middle + 15, h - 120}, {middle, h - 164}}, night, 3).flat();
        d.box(left - 1, top + 34, right + 1, top + 46, mix(orange, moss, 0.3), 3).flat();
    }
}

void keys(Drawing& d, const Moment& m) {
    d.outline = 1.2;
    // Eight keys of 32 units take up 256, whatever the width of the picture is. Only their length
    // follows the Moment.
    for (int key = 0; key < 8; ++key) {
        d.part();
        d.box(key * 32 + 1, 0, key * 32 + 31, m.height - 2, cream, 3).depth(3);
    }
    // These numbers are joints between white keys, not keys: 1 is centred on x = 32. Joints 3 and
    // 7 stay empty, as between E and F and between B and C on a piano, so the row reads as an
    // octave from C to C.
    for (const int key : {1, 2, 4, 5, 6}) d.box(key * 32 - 9, 0, key * 32 + 9, 22, ink, 2).flat();
}

// Everybody has one.
void uvula(Drawing& d, const Moment& m) {
    // The upper edge lies at -30, outside the picture, so that the flesh seems to grow out of the
    // ceiling with no visible end.
    const double x = m.width / 2, h = m.height;
    d.outline = 1.8;
    d.blob({{x - 70, -30},
            {x + 70, -30},
            {x + 44, h * 0.4},
            {x + 62, h * 0.76},
            {x, h - 4},
            {x - 62, h * 0.76},
            {x - 44, h * 0.4}},
           gut)
        .depth(16);
    d.ellipse({x - 26, h * 0.7}, 12, 20, lit(gut, 0.4), 12).detail();
}

// The way in, if one is in a hurry
void rump(Drawing& d, const Moment& m) {
    // The tail is painted first, then the body over its root, then the foot, and the opening last
    // of all.
    const double floor = m.height, wags = 10 * m.wave();
    const Color hide = mix(moss, leaf, 0.25);
    d.outline = 1.8;
    // The first two points ignore the wag, the third takes it once and the tip twice, so the tail
    // bends from a root that stays put.
    d.stroke(curve({{40, floor - 250},
                    {150, floor - 330},
                    {250, floor - 330 + wags},
                    {330, floor - 260 + 2 * wags}}),
             {60, 46, 30, 8}, hide)
        .depth(14);
    for (int scale = 0; scale < 4; ++scale) {
        // The scales have to follow the back of the tail by hand. The square lowers them by 0, 6,
        // 24 and 54, and the wag counts for 0, 1/4, 1/2 and 3/4, so the first scale rests as the
        // root does.
        const double x = 110 + scale * 46, y = floor - 366 + scale * scale * 6 + wags * scale / 4;
        d.polygon({{x - 20, y + 14}, {x + 20, y + 14}, {x + 6, y - 20}}, mix(hide, rust, 0.3), 3);
    }
    d.part();
    // The body runs out of the picture on the left, to -60, so that the beast seems to go on
    // there.
    d.blob({{-60, floor - 300}, {90, floor - 290}, {170, floor - 170}, {130, floor + 10}, {-60, floor + 10}},
           hide)
        .depth(18);
    d.part();
    d.blob({{96, floor + 6}, {84, floor - 60}, {140, floor - 84}, {176, floor - 30}, {206, floor + 6}},
           lit(hide, 0.06))
        .depth(8);
    d.part();
    d.ellipse({26, floor - 112}, 78, 112, shaded(gut, 0.55)).flat();
    d.ellipse({14, floor - 108}, 60, 94, night).detail();
}

void duck(Drawing& d, const Moment&) {
    d.outline = 1.6;
    d.blob({{10, 58}, {26, 50}, {58, 58}, {88, 44}, {84, 82}, {50, 94}, {20, 86}}, lemon).depth(8);
    d.part();
    // The head comes after the body and covers the place where the neck would be. The beak and the
    // eye need the head beneath them.
    d.circle({32, 34}, 22, lemon).depth(5);
    d.polygon({{14, 34}, {-2, 42}, {14, 48}}, orange, 3);
    d.circle({26, 30}, 4, ink).flat();
}

void curtain(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    for (int fold = 0; fold < 6; ++fold) {
        // Folds are 32 wide but follow every 31, and the overlap of one unit keeps slits from
        // showing between them. The six reach from 4 to 191, whatever the width is. Every second
        // one ends 10 higher, for an uneven hem.
        const double x = 4 + fold * 31;
        d.box(x, 0, x + 32, m.height - 8 - 10 * (fold % 2),
              fold % 2 ? mix(ice, tile, 0.5) : mix(rose, tile, 0.5), 8)
            .flat();
    }
}

void shower(Drawing& d, const Moment& m) {
    const double x = m.width / 2;
    d.outline = 1.4;
    d.line_to({x, -6}, {x, 40}, 6, steel);
    d.polygon({{x - 16, 36}, {x + 16, 36}, {x + 40, 62}, {x - 40, 62}}, steel, 4).depth(5);
    for (int drop = 0; drop < 6; ++drop) {
        // The offset is taken from the number of the drop, so the drops do not fall in one line.
        // The remainder brings each back to the top: a beat of 0.75 and an offset of 0.5 leave
        // 0.25, so the drop has fallen 45 of 180.
        const double falls = std::fmod(m.beat + scatter(drop), 1) * 180;
        d.line_to({x - 32 + drop * 13, 68 + falls}, {x - 32 + drop * 13, 78 + falls}, 2, ice).detail();
    }
}

// It wanted to be alone.
void bathroom(Drawing& d, const Moment& m) {
    // The group is laid out around the middle in fixed units. The newspaper reaches furthest, 216
    // to the left, so a picture narrower than 432 would cut it off.
    const double x = m.width / 2, floor = m.height;
    d.outline = 1.5;
    d.ellipse({x, floor - 4}, 190, 16, mix(rose, plum, 0.3)).flat();
    d.part();
    d.box(x - 70, floor - 250, x + 70, floor - 110, mix(gold, moss, 0.2), 12).depth(8);
    d.part();
    d.blob({{x - 96, floor - 110},
            {x + 96, floor - 110},
            {x + 62, floor - 30},
            {x + 50, floor + 4},
            {x - 50, floor + 4},
            {x - 62, floor - 30}},
           mix(china, moss, 0.15))
        .depth(10);
    d.part();
    d.line_to({x + 150, floor - 190}, {x + 150, floor}, 5, steel);
    d.box(x + 120, floor - 210, x + 180, floor - 158, cream, 18).depth(5);
    d.box(x + 162, floor - 190, x + 182, floor - 96, cream, 2).depth(3);
    d.part();
    d.line_to({x - 170, floor - 130}, {x - 170, floor}, 5, steel);
    d.box(x - 216, floor - 230, x - 124, floor - 130, cream, 3).depth(4);  // today's news
    d.box(x - 206, floor - 220, x - 134, floor - 206, ink, 1).detail();
    // Odd lines end 14 units earlier than even ones, so the print looks like text with a ragged
    // edge.
    for (int line = 0; line < 5; ++line)
        d.line_to({x - 204, floor - 196 + line * 12}, {x - 140 - 14 * (line % 2), floor - 196 + line * 12},
                  1.6, slate)
            .detail();
}

// YOU ARE HERE was the tastiest part.
void map(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    const Color paper = mix(cream, moss, 0.25), road = mix(teal, moss, 0.3);
    d.outline = 1.5;
    // The reference to the sheet is used again for each road and bite, after further shapes have
    // been added, so a Drawing has to leave its earlier shapes where they are.
    const Shape& sheet = d.box(8, 8, w - 8, h - 8, paper, 6).depth(8);
    for (const double y : {80.0, 160.0, 240.0}) d.line_to({30, y}, {w - 30, y}, 7, road).detail().on(sheet);
    for (const double x : {110.0, 256.0, 400.0}) d.line_to({x, 30}, {x, h - 30}, 7, road).detail().on(sheet);
    // The mark sits where the road at x = 256 crosses the one at y = 160. The first two bites
    // below are placed to eat into it, so moving either means moving the others.
    d.circle({256, 160}, 26, red).detail().on(sheet);
    // Bites are not holes but patches in this colour. They pass for holes only as long as it suits
    // the wall behind the map.
    const Color wall = mix(moss, bark, 0.5);
    for (const Point bite : {Point{300, 176}, Point{226, 196}, Point{w - 20, 40}, Point{20, h - 30},
                             Point{130, 60}, Point{420, 230}})
        for (int tooth = 0; tooth < 4; ++tooth)
            d.circle(bite + towards(tooth * 90 + bite.x) * 18, 21, wall).detail().on(sheet);
}

void fall(Drawing& d, const Moment& m) {
    // Two sprite names share this painter, and the name decides the colour. The movement is the
    // same for both.
    const Color water = m.says("sewersludge") ? mix(tan, moss, 0.3) : mix(sludge, teal, 0.45);
    // Without outlines, and with a box that runs past the top and bottom, no line shows where two
    // pictures meet.
    d.outline = d.inner_outline = 0;
    d.box(8, -8, m.width - 8, m.height + 8, water).detail();
    for (int streak = 0; streak < 22; ++streak) {
        // The second argument of scatter asks for a separate value for the same streak: 1 for
        // length, 2 for the start and 3 for thickness. With one shared value, long streaks would
        // also be the thick ones.
        const double x = 18 + scatter(streak) * (m.width - 36), length = 50 + 90 * scatter(streak, 1);
        for (const double round : {-1.0, 0.0, 1.0}) {  // the picture goes on in the next one
            // A streak that runs out at the bottom has to come in at the top. With height 200, y =
            // 150 and length 100, it ends at 250, and the copy one height above runs from -50 to
            // 50 and supplies the missing 50.
            const double y = (std::fmod(scatter(streak, 2) + m.beat, 1) + round) * m.height;
            d.line_to({x, y}, {x, y + length}, 2 + 3 * scatter(streak, 3),
                      streak % 3 ? lit(water, 0.35) : shaded(water, 0.15))
                .detail();
        }
    }
}

void foam(Drawing& d, const Moment& m) {
    d.outline = 1.2;
    for (int bubble = 0; bubble < 16; ++bubble) {
        // Sixteen bubbles have fifteen gaps, hence the 15: the first sits at 20 and the last at
        // the width less 20.
        const double x = 20 + bubble * (m.width - 40) / 15;
        // The absolute value turns the wave into hops: bubbles rise from 74 and never sink below
        // it. Each has its own phase, so the foam does not jump as one.
        d.circle({x, 74 - 12 * std::abs(m.wave(1, scatter(bubble)))}, 16 + 12 * scatter(bubble, 1),
                 mix(cream, sludge, 0.3 + 0.2 * (bubble % 2)))
            .flat();
    }
}

void coin(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    // The width of the coin stands in for its turning. It runs from 0.15 to 1, so even edge-on it
    // keeps some thickness, and the absolute value keeps the face from being mirrored.
    const double turned = std::abs(m.wave(0.5, 0.25)) * 0.85 + 0.15;
    d.outline = 2;
    d.ellipse(middle, 108 * turned, 108, gold).depth(10);
    d.ellipse(middle, 84 * turned, 84, lit(gold, 0.3)).flat();
    // A narrow coin shows no face, as eyes and mouth would be squeezed into a smear. A wave of 0.2
    // gives 0.32 and stops here.
    if (turned < 0.4) return;
    for (const double side : {-1.0, 1.0})
        d.ellipse(middle + Point{side * 28 * turned, -18}, 7 * turned, 12, ink).flat();
    d.stroke(
         curve({middle + Point{-40 * turned, 22}, middle + Point{0, 48}, middle + Point{40 * turned, 22}}),
         {4}, ink)
        .flat();
}

// Change
void coins(Drawing& d, const Moment& m) {
    d.outline = 1.3;
    d.box(1, 1, m.width - 1, m.height - 1, shaded(gold, 0.4), 5).depth(4);
    for (int pile = 0; pile < 3; ++pile)
        for (double y = m.height - 6; y > 10 + 14 * (pile != 1); y -= 11) {
            d.part();
            d.box(pile * 32 + 2, y - 6, pile * 32 + 30, y + 6, pile == 1 ? gold : mix(gold, smoke, 0.4), 5)
                .depth(3);
        }
}

// What is above a slot for coins
void slot(Drawing& d, const Moment& m) {
    // The housing begins at -8, above the picture, so that it seems to continue upwards. The dark
    // slit is measured from both ends and grows with the height.
    const double w = m.width, h = m.height;
    d.outline = 1.8;
    d.box(2, -8, w - 2, h, steel, 8).depth(12);
    d.box(w / 2 - 12, 40, w / 2 + 12, h - 40, ink, 8).flat();
    d.box(w / 2 - 4, 52, w / 2 + 4, h - 52, night, 3).detail();
    for (const double x : {18.0, w - 18}) d.circle({x, h - 20}, 6, slate).flat();
}

void bed(Drawing& d, const Moment& m) {
    const double floor = m.height;
    const Color wood = mix(cocoa, plum, 0.3);
    d.outline = 1.5;
    d.box(4, 30, 36, floor + 4, wood, 6).depth(5);
    d.box(m.width - 30, 100, m.width - 4, floor + 4, wood, 6).depth(5);
    d.part();
    d.box(30, 130, m.width - 26, floor - 24, mix(sky, plum, 0.3), 10).depth(10);
    d.part();
    d.blob({{44, 132}, {54, 92}, {128, 96}, {134, 134}}, mix(cream, plum, 0.1)).depth(5);
    d.part();
    // Six patches of 44 run from 150 to 414 and do not follow the width, while the mattress ends
    // 26 before the right edge. Below 440 the quilt would stick out over it.
    for (int patch = 0; patch < 6; ++patch)
        d.box(150 + patch * 44, 126, 194 + patch * 44, floor - 40,
              mix(patch % 3 == 0   ? rose
                  : patch % 3 == 1 ? honey
                                   : teal,
                  plum, 0.3),
              4)
            .flat();
}

void wardrobe(Drawing& d, const Moment& m) {
    const double w = m.width, floor = m.height;
    const Color wood = mix(cocoa, plum, 0.2);
    d.outline = 1.6;
    d.box(6, 14, w - 6, floor - 12, wood, 8).depth(8);
    d.box(24, 40, w - 24, floor - 28, shaded(plum, 0.5), 4).flat();
    // Each door has its hinge on the edge of the opening, 24 from the side, and its free edge 6
    // outside the picture. The free edge sits lower, by 20 above and 22 below, which makes the
    // doors seem to swing towards the viewer.
    d.part();  // both doors stand open
    footing(d, {{24, 40}, {-6, 60}, {-6, floor - 6}, {24, floor - 28}}, lit(wood, 0.15), 3);
    footing(d, {{w - 24, 40}, {w + 6, 60}, {w + 6, floor - 6}, {w - 24, floor - 28}}, lit(wood, 0.15), 3);
}

// Too young to reach for anybody: a whole one, one that has been tasted, and one in wax
void ripening(Drawing& d, const Moment& m) {
    const double x = m.width / 2, floor = m.height;
    // Frame 2 is the one in wax and is the only red one. Frame 1 is the tasted one, and other
    // frames give a whole one.
    const Color cellar = rgb(184, 160, 104), rind = mix(m.frame == 2 ? red : honey, cellar, 0.7);
    d.outline = 0.6;
    if (m.frame == 2) {
        d.ellipse({x, floor - 66}, 84, 66, rind).depth(10);
        d.line_to({x, floor - 130}, {x, floor - 152}, 6, lit(cellar, 0.3)).flat();
    } else {
        d.circle({x, floor - 92}, 92, rind).depth(10);
        // The first entry names std::array and the type of the whole list is deduced from it. The
        // bare braces after it would not compile on their own.
        for (const auto& [dx, dy, r] :
             {std::array{-48.0, -124.0, 15.0}, {40.0, -142.0, 11.0}, {-26.0, -52.0, 12.0}})
            d.circle({x + dx, floor + dy}, r, shaded(rind, 0.25)).flat();
        if (m.frame == 1) {
            d.part();
            // The wedge starts at the centre and its outer corners lie about 106 away, beyond the
            // rim at 92, so the bite cuts right through the edge.
            d.polygon({{x, floor - 92}, {x + 100, floor - 128}, {x + 92, floor - 40}}, shaded(rind, 0.35), 2)
                .flat();
        }
    }
    d.part();
    for (const double eye : {-20.0, 14.0})  // asleep
        d.stroke(curve({{x + eye - 9, floor - 84}, {x + eye, floor - 77}, {x + eye + 9, floor - 84}}), {3},
                 shaded(rind, 0.45))
            .flat();
}

// Swallowed long ago, and still on time
void clock(Drawing& d, const Moment& m) {
    // The clock is placed from below: its feet end 102 under this point, which is 4 above the
    // floor.
    const Point middle{m.width / 2, m.height - 106};
    const double shakes = 2.5 * m.wave(2);
    const auto hand = [&](double degrees, double length, double wide) {
        d.line_to(middle, middle + towards(degrees) * length, wide, ink).flat();
    };
    d.outline = 1.8;
    for (const double side : {-1.0, 1.0}) {
        d.part();
        // Feet, bells and hammer come before the case. Feet and hammer start inside its radius of
        // 92, so the case hides where they begin.
        d.line_to(middle + Point{side * 50, 70}, middle + Point{side * 72, 102}, 10, slate);
        d.ellipse(middle + Point{side * 54 + shakes, -92}, 36, 25, gold).depth(6);
    }
    d.part();
    // Only the far end of the hammer moves, five times as far as the bells, so it swings between
    // them instead of sliding along.
    d.line_to(middle + Point{0, -80}, middle + Point{shakes * 5, -120}, 7, slate);
    d.part();
    d.circle(middle, 92, red).depth(10);
    d.circle(middle, 74, cream).flat();
    for (int hour = 0; hour < 12; ++hour)
        d.circle(middle + towards(hour * 30) * 62, hour % 3 ? 3 : 6, ink).detail();
    hand(40, 36, 7);
    // The long hand goes round once for each whole beat, so it returns to its start without a jump
    // if the beat starts over there. The short hand stays at 40 degrees.
    hand(m.beat * 360, 54, 4);
    d.circle(middle, 7, red).flat();
}

// Half of what went fishing
void wreck(Drawing& d, const Moment& m) {
    const double floor = m.height;
    const Color wood = mix(cocoa, tan, 0.35);
    d.outline = 1.8;
    d.line_to({96, floor - 70}, {96, 12}, 8, wood).depth(2);
    d.part();
    d.polygon({{104, 20}, {104, floor - 92}, {206, floor - 92}}, cream, 3).depth(5);
    d.polygon({{126, 92}, {148, 86}, {142, 112}}, gut, 2).flat();
    d.part();
    // The left side is one clean slant, while the right side goes in and out between 258 and 222:
    // that is where the boat broke.
    d.polygon({{8, floor - 78},
               {258, floor - 78},
               {236, floor - 60},
               {246, floor - 44},
               {222, floor - 34},
               {228, floor - 6},
               {52, floor - 6}},
              wood, 5)
        .depth(10);
    // The planks end at 216, before the deepest notch at 222, so that no line hangs in the air
    // beyond the break.
    for (const double y : {floor - 54, floor - 30}) d.line_to({34, y}, {216, y}, 2, bark).detail();
    d.part();
    d.ellipse({60, floor - 60}, 20, 20, red);
    d.ellipse({60, floor - 60}, 9, 9, cream).flat();
}

// Who posts a letter below ground has himself to blame.
void postbox(Drawing& d, const Moment& m) {
    const double x = m.width / 2, floor = m.height;
    d.outline = 1.8;
    d.box(x - 50, floor - 16, x + 50, floor + 6, slate, 5).depth(4);
    d.part();
    d.box(x - 42, floor - 186, x + 42, floor - 14, red, 8).depth(10);
    d.part();
    d.ellipse({x, floor - 190}, 52, 20, red).depth(6);
    d.box(x - 28, floor - 158, x + 28, floor - 146, ink, 3).flat();
    d.box(x - 24, floor - 122, x + 24, floor - 86, cream, 3).flat();
    d.part();
    // The letter is painted last and overlaps the slot, so it seems to stick out of it.
    d.polygon({{x - 14, floor - 152}, {x + 22, floor - 160}, {x + 28, floor - 134}, {x - 8, floor - 126}},
              ice, 1);
}

// He was here first. The cap is his, too.
void bather(Drawing& d, const Moment& m) {
    const bool dead = m.says("dead");
    const double u = 60, left = 2, top = 2;
    // The animal is laid out on a square from 0 to 1, and this turns such a point into picture
    // units: (0.5, 0.5) becomes (32, 32). Radii do not pass through here and have to be multiplied
    // by u themselves.
    const auto at = [&](double x, double y) { return Point{left + x * u, top + y * u}; };
    const Color fur = mix(slate, cocoa, 0.4);
    d.outline = 1.6;
    d.box(left, top + u * 0.12, left + u, top + u, fur, u * 0.3).depth(u * 0.1);
    d.ellipse(at(0.5, 0.74), u * 0.3, u * 0.18, lit(fur, 0.35)).detail();
    for (const double x : {0.3, 0.7}) {
        // The dead one shares the painter and is told apart by its name. It gets a slanted line
        // for each eye, and the continue skips the open eye.
        if (dead) {
            d.line_to(at(x - 0.09, 0.46), at(x + 0.09, 0.52), 1.4, ink).detail();
            continue;
        }
        d.circle(at(x, 0.48), u * 0.12, cream).flat();
        // The pupil shifts by 1.8 for a wave of 1. With its radius of 3 it stays inside the white,
        // which has 7.2.
        d.circle(at(x + 0.03 * m.wave(), 0.5), u * 0.05, ink).detail();
    }
    d.ellipse(at(0.5, 0.64), u * 0.07, u * 0.05, rose).flat();
    d.box(at(0.43, 0.76).x, at(0, 0.76).y, at(0.57, 0.76).x, at(0, 0.9).y, cream, 1).flat();
    d.part();
    for (int puff = 0; puff < 5; ++puff)
        d.circle(at(0.12 + puff * 0.19, 0.2 - (puff % 2 ? 0.04 : 0)), u * 0.14,
                 puff % 2 ? lit(rose, 0.3) : rose)
            .flat();
    d.circle(at(0.96, 0.84 + 0.03 * m.wave()), u * 0.08, ice).flat();
}

void crumbs(Drawing& d, const Moment& m) {
    d.outline = 1.2;
    // The frame alone decides size, turn and colour, so a crumb keeps its shape for as long as its
    // frame stays the same.
    const double size = 7 + 2 * scatter(m.frame);
    d.polygon(
         {Point{16, 16} + towards(m.frame * 40) * size, Point{16, 16} + towards(m.frame * 40 + 110) * size,
          Point{16, 16} + towards(m.frame * 40 + 200) * size,
          Point{16, 16} + towards(m.frame * 40 + 290) * size},
         m.frame % 2 ? tile : china, 2)
        .depth(2);
}

// Two keys hold a pair of names parted by a space, and fall and bather then ask the Moment which
// of the two is meant. Renaming a sprite there also means changing the word that they look for.
const Table<Motif> furniture{{"spr_sewerdoor", door},
                             {"spr_sewerheap", heap},
                             {"spr_sewersink", sink},
                             {"spr_sewerthrone", throne},
                             {"spr_sewerloo", loo},
                             {"spr_sewerplug", plug},
                             {"spr_sewertap", tap},
                             {"spr_sewerbowl", bowl},
                             {"spr_sewerorgan", organ},
                             {"spr_sewerkeys", keys},
                             {"spr_seweruvula", uvula},
                             {"spr_sewerrump", rump},
                             {"spr_sewerduck", duck},
                             {"spr_sewercurtain", curtain},
                             {"spr_sewershower", shower},
                             {"spr_sewerbathroom", bathroom},
                             {"spr_sewermap", map},
                             {"spr_sewerfall spr_sewersludge", fall},
                             {"spr_sewerfoam", foam},
                             {"spr_sewercoin", coin},
                             {"spr_sewercoins", coins},
                             {"spr_sewerslot", slot},
                             {"spr_sewerbed", bed},
                             {"spr_sewerwardrobe", wardrobe},
                             {"spr_sewerrat spr_sewerrat_dead", bather},
                             {"spr_sewerwheel", ripening},
                             {"spr_sewerclock", clock},
                             {"spr_sewerwreck", wreck},
                             {"spr_sewerpostbox", postbox},
                             {"spr_sewerdebris", crumbs}};

}  // namespace

}  // namespace art

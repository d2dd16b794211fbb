// One thing for each room of the hub, so that nobody has to read where he is. Nobody can touch any of them.

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// The x is the middle of the window, but y is its top edge: with a half of 9 and a height of 30 at
// y = 96 it is 18 wide and ends at 126. Callers draw the wall first.
void lit_window(Drawing& d, double x, double y, double half, double high) {
    d.box(x - half, y, x + half, y + high, lemon, half * 0.5);
    d.line_to({x, y + 2}, {x, y + high - 2}, 1.2, bark).detail();
    d.line_to({x - half + 2, y + high * 0.5}, {x + half - 2, y + high * 0.5}, 1.2, bark).detail();
}

// The top is the upper edge of a wall already drawn: teeth stand 16 above it and reach 4 into it,
// so no seam shows. Only whole teeth are set, with gaps as wide as themselves, so a tower 92 wide
// gets three, starting at 0, 32 and 64, and keeps 12 free at the right. The extra 1 lets a tooth
// overshoot by that much.
void battlements(Drawing& d, double left, double right, double top, Color stone) {
    constexpr double tooth = 16;
    for (double x = left; x + tooth <= right + 1; x += tooth * 2)
        d.box(x, top - tooth, x + tooth, top + 4, stone);
}

// The town and the way to it

// A bell that nobody answers, below keys that nobody has asked for
void counter(Drawing& d, const Moment&) {
    const Shape& board = d.box(60, 4, 260, 92, bark, 3).depth(5);
    for (int i = 0; i < 18; ++i) {
        // Six hooks to a row, three rows. The whole division i / 6 picks the row, so hook 8 is in
        // column 2 of row 1, at 144, 46.
        const Point hook{78.0 + i % 6 * 33, 20.0 + i / 6 * 26};
        d.circle(hook, 2, steel).detail().on(board);
        // This holds for 0, 7 and 14, one place in each row along a diagonal. The hook itself is
        // drawn before the skip, so an empty place still shows one.
        if (i * 5 % 7 == 0) continue;  // somebody did get one
        d.circle(hook + Point{0, 7}, 4, honey).flat().on(board);
        d.line_to(hook + Point{0, 10}, hook + Point{0, 17}, 1.2, honey).flat().on(board);
    }
    d.part();
    d.box(10, 108, 310, 184, rust, 2).depth(8);
    for (int i = 0; i < 4; ++i) d.box(24.0 + i * 72, 124, 80.0 + i * 72, 170, cocoa, 4).flat();
    d.part();
    // The top overlaps the front, which begins at 108, by 4. The bell and the paper come later
    // because they stand on it.
    d.box(0, 98, 320, 112, tan, 4).depth(3);
    d.part();
    d.ellipse({120, 96}, 15, 11, honey).depth(3);
    d.box(102, 95, 138, 100, bark, 2).flat();
    d.circle({120, 84}, 3, honey).flat();
    d.part();
    d.polygon({{190, 98}, {196, 82}, {256, 82}, {262, 98}}, cream, 1);
    for (double y : {87.0, 92.0}) d.line_to({202, y}, {250, y}, 0.8, steel).detail();
}

void golden_frame(Drawing& d, const Moment& m) {
    d.box(2, 2, m.width - 2, m.height - 2, honey, 6).depth(5);
    // Everything in this picture is measured from its edges, so it fits any size that leaves room
    // for the frame. Both values in the braces must have the same type, which is why it says 9.0
    // and not 9.
    for (double x : {9.0, m.width - 9})
        for (double y : {9.0, m.height - 9}) d.circle({x, y}, 8, orange);
    d.part();
    d.box(16, 16, m.width - 16, m.height - 16, mix(teal, night, 0.6), 2).fade(mix(grape, night, 0.5)).flat();
}

void town_gate(Drawing& d, const Moment& m) {
    const Color stone = mix(steel, grape, 0.4);
    // The wall begins at 70 and the towers, drawn later, reach to 82, so they cover its ends and
    // the seam. Walls run 6 past the lower edge of the picture, which leaves no bottom line in
    // view.
    d.box(70, 90, m.width - 70, m.height + 6, shaded(stone, 0.1)).depth(6);
    battlements(d, 84, m.width - 84, 90, shaded(stone, 0.1));
    d.part();
    const Shape& arch =
        d.blob({{112, 360}, {112, 220}, {142, 158}, {192, 138}, {242, 158}, {272, 220}, {272, 360}}, night);
    // The grating is tied to the arch with on(), as its bars begin above the arch and the
    // crossbars stick out 2 on either side. It ends at 204 while the opening goes down to 360, so
    // the gate stands open.
    for (double x = 118; x < 272; x += 22) d.line_to({x, 130}, {x, 204}, 3, slate).flat().on(arch);
    for (double y : {160.0, 186.0}) d.line_to({110, y}, {274, y}, 2.4, slate).flat().on(arch);
    for (double x : {42.0, m.width - 42}) {
        d.part();
        d.box(x - 40, 40, x + 40, m.height + 6, stone).depth(10);
        battlements(d, x - 46, x + 46, 40, stone);
        d.box(x - 46, 38, x + 46, 54, stone).flat();
        lit_window(d, x, 96, 9, 30);
        // Offsets from the middle of the tower, the same for both and not mirrored. The first
        // entry has to name Point, since the type of the bare pairs after it is taken from there.
        for (Point brick : {Point{-24, 150}, {8, 200}, {-12, 262}, {14, 310}})
            d.box(x + brick.x, brick.y, x + brick.x + 18, brick.y + 8, shaded(stone, 0.18), 2).detail();
    }
    d.part();
    // Arch and flagpole are fixed around x = 192, while the towers follow the width, so the gate
    // is even only in a picture 384 wide.
    d.line_to({192, 74}, {192, 6}, 2, bark);
    d.polygon({{194, 8}, {246, 20}, {194, 34}}, red, 1);
}

void pub_front(Drawing& d, const Moment& m) {
    d.box(24, 110, m.width - 24, m.height + 6, cream).fade(tan).depth(10);
    // The two inner posts and the upper ends of the braces have fixed places, which mirror each
    // other about 224; the outer ones follow the width. The front is therefore even at a width of
    // 448.
    for (double x : {30.0, 140.0, 308.0, m.width - 30}) d.line_to({x, 112}, {x, m.height}, 5, bark).flat();
    for (double y : {116.0, 206.0}) d.line_to({26, y}, {m.width - 26, y}, 5, bark).flat();
    d.line_to({34, 204}, {136, 120}, 4, bark).flat();
    d.line_to({m.width - 34, 204}, {312, 120}, 4, bark).flat();
    d.part();
    d.polygon({{0, 114}, {66, 22}, {m.width - 66, 22}, {m.width, 114}}, brick, 3).depth(10);
    // Each row begins 15 farther out and 23 lower: 47, 45, then 32, 68, then 17, 91. That keeps to
    // the slant of the roof, and a fourth row would fall on its lower edge at 114.
    for (int row = 1; row < 4; ++row)
        d.line_to({62.0 - row * 15, 22.0 + row * 23}, {m.width - 62 + row * 15, 22.0 + row * 23}, 1, bark)
            .detail();
    for (double x : {84.0, m.width - 84}) {
        d.part();
        lit_window(d, x, 226, 30, 48);
    }
    d.part();  // a mug with a head on it, which can be seen from far away
    d.circle({224, 62}, 44, bark).depth(4);
    d.part();
    d.box(204, 42, 238, 88, honey, 4).depth(5);
    d.stroke(curve({{239, 52}, {252, 56}, {250, 74}, {239, 78}}), {3.4}, honey);
    // The foam comes last to hide the rim of the mug at 42. Its circles are 14 apart and 16
    // across, so they leave no gaps.
    for (double x : {206.0, 220.0, 234.0}) d.circle({x, 42}, 8, cream).flat();
}

// Somebody has drawn how it is done; whoever comes by runs on a little.
void blackboard(Drawing& d, const Moment& m) {
    for (double x : {30.0, m.width - 30}) d.line_to({x, 100}, {x, m.height + 4}, 3, tan);
    d.part();
    d.box(4, 6, m.width - 4, 118, tan, 2).depth(3);
    d.box(12, 14, m.width - 12, 110, mix(moss, night, 0.6)).flat();
    // The runner stays at x = 62; only this one swing moves him. It lifts one hand while it lowers
    // the other and opens or closes the legs, where a step of 8 sets the feet 20 to each side and
    // -8 sets them 4.
    const double step = m.wave() * 8, at = 62;
    const auto chalk = [&](Point from, Point to) { d.line_to(from, to, 1.4, cream).detail(); };
    d.circle({at + 8, 38}, 8, cream).detail();
    // Covering all but the rim of the cream circle leaves a chalk ring. The colour has to be that
    // of the board above, or the head turns into a disc.
    d.circle({at + 8, 38}, 6, mix(moss, night, 0.6)).detail();
    chalk({at + 5, 46}, {at, 68});
    chalk({at + 4, 52}, {at + 18, 56 - step});
    chalk({at + 4, 52}, {at - 12, 56 + step});
    chalk({at, 68}, {at + 12 + step, 92});
    chalk({at, 68}, {at - 12 - step, 92});
    chalk({22, 96}, {m.width - 22, 96});
    // The streaks behind him change with his step: 8 long at a step of 8, 24 long at -8.
    for (double y : {44.0, 58.0, 72.0}) chalk({24, y}, {40 - step, y});
    chalk({108, 64}, {160, 64});
    chalk({160, 64}, {148, 54});
    chalk({160, 64}, {148, 74});
}

void chandelier(Drawing& d, const Moment& m) {
    // Chain end, arms and candles are all placed from this swaying middle, but the upper end of
    // the chain stays at half the width, above the picture, so the whole thing swings from a fixed
    // point.
    const double middle = m.width / 2 + 3 * m.wave();
    d.line_to({m.width / 2, -6}, {middle, 74}, 2, honey);
    d.part();
    d.stroke(
         curve(
             {{middle - 110, 92}, {middle - 70, 124}, {middle, 134}, {middle + 70, 124}, {middle + 110, 92}}),
         {5}, honey)
        .depth(2);
    d.stroke({{middle, 70}, {middle, 142}}, {6, 9}, honey).depth(3);
    d.circle({middle, 150}, 7, ice);
    for (int i = -2; i <= 2; ++i) {
        // Candle feet follow the bow of the arms: 74 on the middle post, 116 beside it and 88 near
        // the tips, which are at 92. A change to the curve has to be repeated here.
        const double x = middle + i * 54, foot = i == 0 ? 74 : std::abs(i) == 1 ? 116 : 88;
        d.part();
        d.box(x - 5, foot - 22, x + 5, foot, cream, 1);
        // The last number shifts each flame in time, so that the candles do not flicker together.
        d.ellipse({x, foot - 30}, 5, 9 + 2 * m.wave(2, i * 0.3), orange).flat();
        d.ellipse({x, foot - 28}, 2.4, 5, lemon).detail();
    }
}

// Too many storeys for its foundations
void guest_house(Drawing& d, const Moment&) {
    // The house is drawn from the ground up, each storey and then the roof lapping over the top of
    // the one below. The corners are uneven, so that nothing stands straight.
    d.polygon({{40, 326}, {28, 170}, {300, 158}, {316, 326}}, tan, 2).depth(12);
    d.part();
    d.polygon({{20, 174}, {58, 76}, {284, 92}, {310, 164}}, mix(tan, rose, 0.35), 2).depth(10);
    d.part();
    d.polygon({{34, 86}, {150, 10}, {318, 102}}, brick, 3).depth(8);
    d.box(232, 18, 258, 66, steel, 1).depth(4);
    for (Point pane : {Point{98, 112}, {170, 116}, {240, 120}}) lit_window(d, pane.x, pane.y, 15, 32);
    for (double x : {82.0, 262.0}) lit_window(d, x, 206, 18, 44);
    d.part();
    d.polygon({{0, 196}, {60, 184}, {60, 216}, {0, 226}}, cream, 2);  // somebody has crossed out a star
    // Three stars of five rays, 72 degrees apart. The test against 20 only singles out the one at
    // 13, which stays orange; the two grey ones are those struck out below, so both lists must
    // keep the same places.
    for (double x : {13.0, 30.0, 47.0})
        for (int ray = 0; ray < 5; ++ray)
            d.line_to({x, 206}, Point{x, 206} + towards(180 + ray * 72) * 6, 1.6, x > 20 ? steel : orange)
                .detail();
    for (double x : {30.0, 47.0}) d.line_to({x - 7, 212}, {x + 7, 198}, 1.2, red).detail();
}

// The open country

void tent(Drawing& d, const Moment&) {
    d.polygon({{10, 158}, {92, 16}, {226, 30}, {250, 158}}, mix(moss, teal, 0.3), 2).depth(12);
    d.part();
    // The lit front shares its peak at 92, 16 with the body behind it. The dark opening and the
    // flap folded back from it must follow in this order, as each lies on the one before.
    d.polygon({{10, 158}, {92, 16}, {150, 158}}, leaf, 2).depth(6);
    d.polygon({{58, 160}, {92, 52}, {112, 160}}, night, 1).flat();
    d.polygon({{92, 52}, {112, 160}, {128, 160}}, lit(leaf, 0.2), 1).flat();
    d.part();
    d.box(186, 70, 212, 94, honey, 2);  // a patch
    // The stitches are 6 long and centred 2 outside the patch, so they cross its edges at 70 and
    // 94 and hold it to the cloth.
    for (double x : {190.0, 199.0, 208.0})
        for (double y : {68.0, 96.0}) d.line_to({x, y - 3}, {x, y + 3}, 0.8, bark).detail();
    d.part();
    d.line_to({92, 18}, {92, -4}, 2, tan);
    d.line_to({6, 158}, {-2, 162}, 1.4, tan);
}

void campfire(Drawing& d, const Moment& m) {
    for (int i = 0; i < 6; ++i) d.ellipse({12.0 + i * 14.4, 90}, 9, 6, steel).depth(2);
    d.part();
    d.line_to({24, 86}, {70, 72}, 5, bark);
    d.line_to({72, 86}, {26, 72}, 5, cocoa);
    d.part();
    for (int i = -1; i <= 1; ++i) {
        // The middle flame is taller, and each has its own shift in time for height and for lean.
        // At rest the middle tip is at y = 20 and the outer two at 42.
        const double high = (i == 0 ? 58 : 36) + 7 * m.wave(1, i * 0.3);
        const Point foot{48.0 + i * 13, 78}, tip{48 + i * 17 + 4 * m.wave(2, i * 0.2), 78 - high};
        d.stroke({foot, blend(foot, tip, 0.5), tip}, {11, 8, 1}, orange).flat();
        // The core follows the same line but stops halfway, so it bends with its flame and never
        // reaches the tip.
        d.stroke({foot, blend(foot, tip, 0.5)}, {6, 2}, lemon).detail();
    }
}

void awning(Drawing& d, double width, Color first, Color second) {
    // Eight strips, narrower above than below: the upper edge is squeezed to 0.88 of the width and
    // moved in by 0.06 on each side. At a width of 160 the first strip runs from 9.6 to 27.2 above
    // and from 0 to 20 below. The circles round off the hem and hang down by a sixteenth of the
    // width.
    const double strip = width / 8;
    for (int i = 0; i < 8; ++i) {
        const double left = i * strip, right = left + strip;
        const Color color = i % 2 ? second : first;
        d.polygon(
             {{width * 0.06 + left * 0.88, 10}, {width * 0.06 + right * 0.88, 10}, {right, 56}, {left, 56}},
             color)
            .flat();
        d.circle({(left + right) / 2, 56}, strip / 2, color).flat();
    }
}

// The goods are drawn through a plain function pointer, so a lambda given here cannot capture
// anything; it has to make do with the drawing, the place and the number from 0 to 5.
void stall(Drawing& d, const Moment& m, Color cloth, void (*goods)(Drawing&, Point, int)) {
    for (double x : {16.0, m.width - 16}) d.line_to({x, 50}, {x, m.height + 4}, 4, bark);
    d.part();
    // Goods go in before the counter, which starts at 136: one with a radius of 13 reaches 141, so
    // its lowest 5 are hidden and it seems to stand behind the edge. The awning comes last and
    // covers the tops of the posts.
    for (int i = 0; i < 6; ++i) goods(d, {38.0 + i * 30, 128}, i);
    d.part();
    d.box(4, 136, m.width - 4, m.height + 6, cocoa, 2).depth(7);
    for (double y : {152.0, 172.0}) d.line_to({6, y}, {m.width - 6, y}, 1, bark).detail();
    d.part();
    awning(d, m.width, cloth, cream);
}

void market_stall(Drawing& d, const Moment& m) {
    // The remainder by 3 lays out green, red and yellow twice over.
    stall(d, m, red, [](Drawing& at, Point place, int i) {
        at.circle(place, 13, i % 3 == 0 ? leaf : i % 3 == 1 ? red : honey).depth(3);
        at.line_to(place - Point{0, 12}, place - Point{-3, 18}, 1.4, moss).flat();
    });
}

void bomb_stall(Drawing& d, const Moment& m) {
    stall(d, m, slate, [](Drawing& at, Point place, int i) {
        // This leaves only the lambda; stall() goes on to the next place, and the gap stays at x =
        // 128.
        if (i == 3) return;  // sold, in a manner of speaking
        at.circle(place, 13, night).depth(3);
        at.stroke(curve({place - Point{0, 12}, place + Point{4, -20}, place + Point{10, -20}}), {1.4}, tan)
            .flat();
    });
}

void palm(Drawing& d, const Moment&) {
    // The widths run from the foot to the crown, so the trunk gets thinner from 13 to 7.
    d.stroke(curve({{92, 260}, {104, 190}, {126, 120}, {120, 62}}), {13, 12, 11, 10, 9, 8, 8, 7}, tan)
        .depth(5);
    for (int i = 0; i < 7; ++i)
        d.line_to({92.0 + i * 5, 232.0 - i * 24}, {110.0 + i * 4, 226.0 - i * 24}, 1.2, cocoa).detail();
    d.part();
    // Fronds under 130 degrees to either side are 92 long and have their tips pulled down by 22;
    // the one at 178 is half as long and is not pulled. Each middle point is raised by 24, which
    // makes the frond arch, and the nuts later cover the place where they all meet.
    for (double angle : {-118.0, -86.0, -50.0, 52.0, 88.0, 120.0, 178.0}) {
        const Point heart{120, 60},
            tip = heart + (std::abs(angle) < 130 ? towards(angle) * 92 + Point{0, 22} : towards(angle) * 46);
        d.stroke(curve({heart, blend(heart, tip, 0.5) - Point{0, 24}, tip}), {5, 9, 10, 9, 8, 6, 4, 2, 1},
                 leaf)
            .depth(3);
    }
    d.part();
    for (Point nut : {Point{110, 68}, {126, 72}, {118, 80}}) d.circle(nut, 8, cocoa).depth(2);
}

void lighthouse(Drawing& d, const Moment& m) {
    // The beam swings out to the right, shrinks to nothing at the lamp and grows out to the left
    // when the wave goes negative, which looks like turning. It is drawn first, so the tower
    // stands in front of it.
    const double beam = m.wave() * 130;
    d.polygon({{112, 62}, {112 + beam, 22}, {112 + beam, 102}}, lemon).detail().see_through(0.35);
    d.polygon({{74, 454}, {90, 92}, {134, 92}, {150, 454}}, cream).depth(12);
    for (int i = 0; i < 4; ++i) {
        // The lean is that of the tower's sides: its half width grows from 22 to 38 between 92 and
        // 454, and 16 / 362 is 0.0442. It keeps the ends of the red bands on the edge, so it must
        // be worked out anew if the tower changes. Bands are 44 high and 88 apart, so red and
        // cream are equal.
        const double top = 120 + i * 88, lean = 0.0442;
        d.polygon({{90 - (top - 92) * lean, top},
                   {134 + (top - 92) * lean, top},
                   {134 + (top - 48) * lean, top + 44},
                   {90 - (top - 48) * lean, top + 44}},
                  red)
            .flat();
    }
    d.part();
    d.box(78, 86, 146, 98, slate, 2).depth(3);
    d.box(92, 40, 132, 88, lemon, 2).flat();
    for (double x : {92.0, 112.0, 132.0}) d.line_to({x, 40}, {x, 88}, 1.6, slate).flat();
    d.part();
    d.polygon({{84, 44}, {112, 10}, {140, 44}}, red, 2).depth(4);
    d.part();
    d.box(98, 404, 126, 454, bark, 13);
}

void mansion_front(Drawing& d, const Moment& m) {
    const Color wall = mix(grape, slate, 0.5);
    d.box(40, 130, m.width - 40, m.height + 6, wall).depth(12);
    for (double x : {72.0, 224.0, m.width - 72}) {
        d.part();
        // The middle tower is 20 taller than the others. The exact comparison works because 224.0
        // stands in the list itself and is not calculated. The eaves lie 4 below the top of the
        // wall, so the roof covers it, and the windows are measured from them.
        d.box(x - 44, x == 224 ? 96 : 116, x + 44, m.height + 6, lit(wall, 0.08)).depth(8);
        const double eaves = x == 224 ? 100 : 120;
        d.polygon({{x - 58, eaves}, {x, eaves - 94}, {x + 58, eaves}}, night, 2).depth(6);
        lit_window(d, x, eaves + 34, 14, 40);
        lit_window(d, x, eaves + 112, 14, 40);
    }
    d.part();
    // These sit in the wall between the towers, at the same distance from both sides.
    for (double x : {148.0, m.width - 148}) lit_window(d, x, 232, 12, 34);
    d.line_to({148, 130}, {160, 96}, 1.4, ink);  // somebody's broom
}

// The old kingdom

void dungeon_cell(Drawing& d, const Moment& m) {
    const Color stone = mix(slate, grape, 0.5);
    d.box(4, 6, m.width - 4, m.height + 6, stone, 4).depth(5);
    d.part();
    const Shape& dark = d.box(20, 22, m.width - 20, m.height + 6, ink, 22).flat();
    // The lids close in frames 0, 12, 24 and so on, when the eye is a slit and has no pupil. The
    // gaze changes sides at frame 12, so it jumps behind a closed lid.
    const bool blinks = m.frame % 12 == 0;
    const double looks = m.frame < 12 ? -3 : 3;
    for (double x : {62.0, 96.0}) {
        d.ellipse({x, 88}, 10, blinks ? 1 : 9, lemon).detail().on(dark);
        if (!blinks) d.circle({x + looks, 89}, 3.4, ink).detail().on(dark);
    }
    d.part();
    // The bars come after the eyes and therefore pass in front of them; the lock follows later to
    // lie over the bars.
    for (double x = 32; x < m.width - 20; x += 24) d.line_to({x, 10}, {x, m.height + 4}, 3, steel).on(dark);
    d.line_to({18, 128}, {m.width - 18, 128}, 3, steel).on(dark);
    d.part();
    d.box(m.width - 46, 116, m.width - 22, 142, honey, 3).depth(3);
    d.circle({m.width - 34, 127}, 3, ink).detail();
}

void stone_head(Drawing& d, const Moment&) {
    const Color stone = mix(tan, steel, 0.55);
    d.blob({{18, 262}, {30, 120}, {70, 34}, {170, 12}, {250, 70}, {272, 170}, {262, 262}}, stone).depth(20);
    d.part();
    d.blob({{60, 96}, {150, 70}, {232, 92}, {230, 112}, {150, 96}, {64, 118}}, lit(stone, 0.12)).depth(4);
    // What stands out of the stone, such as brow and nose, uses a lighter shade of it and has
    // depth; what is cut into it, such as eyes, mouth and crack, is darker and flat.
    for (double x : {102.0, 198.0}) d.ellipse({x, 128}, 22, 13, shaded(stone, 0.45)).flat();
    d.part();
    d.blob({{138, 110}, {164, 108}, {180, 178}, {154, 192}, {126, 180}}, lit(stone, 0.14)).depth(8);
    d.part();
    d.stroke(curve({{96, 220}, {148, 210}, {212, 224}}), {4}, shaded(stone, 0.5)).flat();
    d.stroke(curve({{212, 24}, {200, 60}, {222, 88}, {210, 122}}), {1.6}, shaded(stone, 0.5)).detail();
    for (Point tuft : {Point{60, 40}, {150, 14}, {236, 60}}) d.ellipse(tuft, 26, 9, moss, -14).flat();
}

// They jump for whoever wins.
void grandstand(Drawing& d, const Moment& m) {
    constexpr Color shirts[] = {rose, sky, honey, leaf, orchid};
    // This stays set for the rest of the drawing, for both rows and their boards.
    d.outline = 1.2;
    for (int row = 0; row < 2; ++row) {
        d.part();
        for (int i = 0; i < 13; ++i) {
            // A negative wave is cut off at 0, so people stay on the ground for that part and do
            // not sink. The remainder by 1 keeps the shift in time below 1: seat 3 of the front
            // row gets 0.11 from 1.11, seat 0 gets 0.
            const double x = 20 + i * 34 + row * 10, foot = 70 + row * 42,
                         up = std::max(0.0, 12 * m.wave(1, std::fmod(i * 0.37 + row * 0.5, 1)));
            const Color shirt = mix(shirts[(i * 2 + row) % 5], night, 0.35);
            // Arms go up only in the upper half of the jump. They come before body and head, which
            // hide the shoulders.
            if (up > 6)
                for (double side : {-1.0, 1.0})
                    d.line_to({x + side * 8, foot - up - 6}, {x + side * 13, foot - up - 30}, 2.6, shirt);
            d.ellipse({x, foot - up + 4}, 13, 16, shirt).flat();
            d.circle({x, foot - up - 17}, 9, mix(skin, night, 0.3)).flat();
        }
        d.part();
        // The board covers the lower end of its row. Even at a jump of 12 a body in the first row
        // reaches down to 78, still behind the edge at 76. The second row is drawn afterwards and
        // so has its heads in front of this board.
        d.box(-6, 76.0 + row * 42, m.width + 6, 108.0 + row * 42, mix(brick, night, 0.4)).depth(4);
    }
}

void great_oven(Drawing& d, const Moment& m) {
    const Color iron = mix(slate, brick, 0.3);
    d.box(108, 16, 166, 90, iron).depth(8);
    d.box(100, 6, 174, 20, iron, 3).depth(3);
    d.part();
    d.blob({{10, 294}, {16, 150}, {70, 76}, {160, 58}, {250, 76}, {304, 150}, {310, 294}}, iron).depth(18);
    // Nine rivets from 100 to 260 degrees, evenly to both sides of 180.
    for (int i = 0; i < 9; ++i) d.circle(Point{160, 190} + towards(100 + i * 20) * 128, 5, steel).flat();
    d.part();
    const Shape& mouth = d.blob({{66, 262}, {72, 186}, {160, 142}, {248, 186}, {254, 262}}, brick);
    for (int i = 0; i < 7; ++i) {
        // Each flame is 0.4 later than its neighbour, so the fire ripples along the mouth. At rest
        // a flame is 60 high.
        const Point foot{78.0 + i * 28, 264}, tip = foot - Point{0, 60 + 16 * m.wave(1, i * 0.4)};
        d.stroke({foot, tip}, {17, 2}, orange).detail().on(mouth);
        d.stroke({foot, blend(foot, tip, 0.6)}, {9, 2}, lemon).detail().on(mouth);
    }
    d.part();
    // The sill comes last because it has to hide the feet of the flames at 264.
    d.box(50, 258, 270, 272, steel, 3).depth(3);
}

void keep_front(Drawing& d, const Moment& m) {
    const Color stone = mix(sky, slate, 0.6);
    d.box(60, 150, m.width - 60, m.height + 6, stone).depth(12);
    battlements(d, 70, m.width - 70, 150, stone);
    // Each tower covers one end of the wall, and its roof begins 4 below its top. The snow is
    // drawn over the roof from the same peak and is narrower than it at every height, so that some
    // roof shows beside it.
    for (double x : {56.0, m.width - 56}) {
        d.part();
        d.box(x - 46, 100, x + 46, m.height + 6, lit(stone, 0.1)).depth(10);
        d.polygon({{x - 58, 104}, {x, 8}, {x + 58, 104}}, mix(sea, night, 0.3), 2).depth(6);
        d.polygon({{x - 22, 48}, {x, 8}, {x + 22, 48}, {x + 10, 38}, {x - 6, 50}}, cream, 2).flat();
        lit_window(d, x, 160, 12, 40);
    }
    d.part();
    d.circle({m.width / 2, 222}, 34, cream).depth(4);  // a slice of it is missing
    d.circle({m.width / 2, 222}, 26, honey).flat();
    for (Point slice : {Point{-12, -6}, {8, -12}, {2, 12}})
        d.circle(Point{m.width / 2, 222} + slice, 5, red).detail();
    // The slice is cut by painting a wedge in the cream of the plate over the yellow, so the two
    // colours must stay the same. It reaches 30 out, past the yellow at 26 but inside the plate at
    // 34.
    d.polygon({{m.width / 2, 222}, {m.width / 2 + 30, 210}, {m.width / 2 + 30, 236}}, cream).detail();
}

// Where the elevator goes

void ticket_booth(Drawing& d, const Moment& m) {
    d.box(24, 70, m.width - 24, m.height + 6, orchid, 3).depth(8);
    d.box(44, 92, m.width - 44, 154, night, 4).flat();
    for (double x = 54; x < m.width - 44; x += 16) d.line_to({x, 92}, {x, 154}, 1.2, steel).detail();
    d.box(36, 154, m.width - 36, 166, honey, 2).depth(2);
    // Five boards from 42 to 182, which is even in a picture 224 wide. At that width the hem of
    // the awning ends at 70, just where the booth begins.
    for (int i = 0; i < 5; ++i)
        d.box(42.0 + i * 30, 180, 62.0 + i * 30, m.height + 4, lit(orchid, 0.25), 2).detail();
    d.part();
    awning(d, m.width, rose, cream);
    d.part();
    d.polygon({{66, 136}, {104, 128}, {108, 146}, {70, 154}}, lemon, 1);
}

void departures(Drawing& d, const Moment& m) {
    for (double x : {60.0, m.width - 60}) d.line_to({x, -6}, {x, 30}, 2.4, steel);
    d.part();
    d.box(4, 26, m.width - 4, m.height - 4, night, 4).depth(5);
    for (int row = 0; row < 4; ++row)
        for (int i = 0; i < 13; ++i) {
            const double x = 16 + i * 25, y = 40 + row * 27;
            // A flap goes blank for one frame while it turns. In row 0 these are 0 and 8 in frame
            // 0, then 7 in frame 1, so the change runs to the left, and it repeats after eight
            // frames. Each row is shifted by 3.
            const bool turns = (m.frame + row * 3 + i) % 8 == 0;
            d.box(x, y, x + 20, y + 20, slate, 1).detail();
            // Some flaps are blank for good, in row 0 those at 5 and 12. The others get a mark 4
            // to 12 high, which fits into the 20 of the flap. The last three columns are green, or
            // red in row 1.
            if (!turns && (i + row) % 7 != 5)
                d.box(x + 5, y + 4, x + 15, y + 8 + (i * 7 + row * 3) % 9,
                      i > 9 ? (row == 1 ? red : leaf) : lemon)
                    .detail();
        }
}

void rift(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    d.outline = 0;
    // From the largest to the smallest, since a big ring drawn later would cover the ones inside
    // it.
    for (int ring = 5; ring > 0; --ring) {
        std::vector<Point> edge;
        for (int i = 0; i < 10; ++i) {
            // Odd points stand 14 farther out than even ones, which makes five spikes. They are 72
            // degrees apart, so a beat of 1 brings each to the place of the next. Odd and even
            // rings turn against each other.
            const double far = ring * 25 + (i % 2 ? 10 : -4) + 6 * m.wave(1, ring * 0.2 + i * 0.1);
            edge.push_back(middle + towards(i * 36 + m.beat * 72 * (ring % 2 ? 1 : -1)) * far);
        }
        d.blob(edge, ring % 2 ? mix(night, sea, ring * 0.15) : mix(orchid, ice, ring * 0.12))
            .detail()
            .see_through(0.8);
    }
    d.circle(middle, 12, cream).detail().soft(3);
}

// Everybody's first tries, under a sheet
void lost_things(Drawing& d, const Moment&) {
    d.box(14, 84, 112, 180, cocoa, 2).depth(7);
    d.line_to({16, 88}, {110, 176}, 3, bark).flat();
    d.line_to({110, 88}, {16, 176}, 3, bark).flat();
    d.part();
    // The parcel stands on the crate: its lower edge and the upper edge of the crate are both at
    // 84.
    d.box(34, 24, 104, 84, tan, 2).depth(5);
    d.box(60, 24, 76, 84, honey).detail();
    d.part();
    // A chair under a sheet; it still has its feet on the floor.
    for (double x : {140.0, 254.0}) d.line_to({x, 150}, {x, 180}, 5, bark);
    d.part();
    // The sheet comes after the legs and hides their upper ends. Its high left part is the back
    // and the step at 96 the seat. The hem goes up and down between 158 and 168, so the feet,
    // which end at 180, stay in view.
    d.polygon({{126, 166},
               {130, 44},
               {182, 36},
               {190, 96},
               {264, 98},
               {272, 166},
               {248, 158},
               {222, 168},
               {196, 158},
               {170, 168},
               {146, 158}},
              smoke, 7)
        .depth(10);
    // The folds start below the seat and end at 152, above the highest points of the hem.
    for (double x : {152.0, 196.0, 234.0}) d.line_to({x, 108}, {x - 4, 152}, 1, steel).detail();
}

// These rows give no size, so the functions take width and height from the moment they are handed.
// Many mix them with fixed places, so a picture of another size may need changes in its function
// as well. The helpers for windows, battlements, awnings and stalls take other arguments and have
// no row of their own.
const Table<Motif> places{
    {"spr_counter", counter},
    {"spr_goldenframe", golden_frame},
    {"spr_towngate", town_gate},
    {"spr_pubfront", pub_front},
    {"spr_blackboard", blackboard},
    {"spr_chandelier", chandelier},
    {"spr_guesthouse", guest_house},
    {"spr_tent", tent},
    {"spr_campfire", campfire},
    {"spr_marketstall", market_stall},
    {"spr_bombstall", bomb_stall},
    {"spr_dungeoncell", dungeon_cell},
    {"spr_lighthouse", lighthouse},
    {"spr_palm", palm},
    {"spr_stonehead", stone_head},
    {"spr_grandstand", grandstand},
    {"spr_mansionfront", mansion_front},
    {"spr_greatoven", great_oven},
    {"spr_keepfront", keep_front},
    {"spr_ticketbooth", ticket_booth},
    {"spr_departures", departures},
    {"spr_rift", rift},
    {"spr_lostthings", lost_things},
};

}  // namespace

}  // namespace art

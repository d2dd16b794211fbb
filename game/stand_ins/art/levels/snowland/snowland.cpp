/*
 * Draws the pieces of a snowed-in village: blocks of snow, a row of hills, buildings, furniture,
 * vehicles and the characters among them. The functions are independent of one another and are
 * reached through the table at the end; only the snow cap is a helper shared by several. Each
 * builds its picture from back to front, so moving a statement changes what hides what. Movement
 * comes from the Moment's wave, poses from its frame and wording from its says, and no state
 * outlives a call.
 */
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// A village, and the mountains that came down on it. Whatever is white gives way.
namespace art {

namespace {

constexpr Color packed = rgb(216, 230, 250), crest = rgb(255, 255, 255), hollow = rgb(184, 205, 238);
constexpr Color timber = rgb(140, 86, 58), glow = rgb(255, 222, 130);

// A block of snow. Its frame says which of its sides are free: 1 the top, 2 the right, 4 the bottom, 8 the
// left.
void pack(Drawing& d, const Moment& m) {
    const double wide = m.width, high = m.height;
    // Reaches 4 units past the picture on all sides, so that no border shows where blocks meet.
    const Shape& snow = d.box(-4, -4, wide + 4, high + 4, packed).detail();
    // The number of flecks follows the area: a block of 64 by 64 gets int(4096 / 340) = 12. With
    // scatter between 0 and 1, a fleck starts at least 9 units from the right edge and is at most
    // 6 long, so it ends before the seam.
    for (int i = 0; i < int(wide * high / 340); ++i) {  // away from the seams, so that any two fit together
        const Point at{5 + scatter(i) * (wide - 14), 6 + scatter(i, 1) * (high - 12)};
        d.line_to(at, at + Point{3 + scatter(i, 2) * 3, 0.6}, 0.9, i % 3 ? hollow : crest).detail().on(snow);
    }
    const int free = m.frame;
    if (free & 4) d.box(-4, high - 5, wide + 4, high + 4, hollow).detail();
    if (free & 8) d.box(-4, -4, 4, high + 4, crest).detail();
    if (free & 2) d.box(wide - 5, -4, wide + 4, high + 4, hollow).detail();
    if (free & 1) {
        // Bumps sit every 16 units, starting on the left edge. With a width of 64 the last is
        // centred on the right edge, and its half meets the other half on the next block; that
        // needs a width divisible by 16. These darker ones are larger and 1 lower than the white
        // ones below, and remain visible as a rim of shade.
        for (double x = 0; x <= wide; x += 16) d.ellipse({x, 7}, 10, 5, hollow).detail();
        d.box(-4, -4, wide + 4, 7, crest).detail();
        for (double x = 0; x <= wide; x += 16) d.ellipse({x, 6}, 9, 4, crest).detail();
        d.box(-4, -4, wide + 4, 1.6, ink).detail();
    }
    if (free & 4) d.box(-4, high - 1.6, wide + 4, high + 4, ink).detail();
    if (free & 8) d.box(-4, -4, 1.6, high + 4, ink).detail();
    if (free & 2) d.box(wide - 1.6, -4, wide + 4, high + 4, ink).detail();
}

// What lies on everything that stands outside
void cover(Drawing& d, double left, double right, double y) {
    d.part();
    d.stroke({{left, y}, {right, y}}, {6}, crest).depth(3);
}

void fir(Drawing& d, const Moment&) {
    d.box(56, 176, 72, 222, bark, 2);
    // The tiers go from the bottom up, each 36 higher and 13 narrower on either side: y is 150,
    // 114, 78 and half is 58, 45, 32. Each spans 102 units in height, so it overlaps the tier
    // below, and the lowest ends at 184 and hides the top of the trunk.
    for (int i = 0; i < 3; ++i) {
        const double y = 150 - i * 36, half = 58 - i * 13;
        d.part();
        d.polygon({{64, y - 68}, {64 + half, y + 34}, {64 - half, y + 34}}, teal, 7).depth(8);
        d.part();
        d.polygon(
            {{64, y - 70}, {64 + half * 0.5, y - 18}, {72, y - 26}, {60, y - 12}, {64 - half * 0.5, y - 20}},
            crest, 4);
    }
}

// Somebody who was faster than his skis
void diver(Drawing& d, const Moment& m) {
    for (double side : {-1.0, 1.0}) {
        // The phases -0.25 and 0.25 keep the legs from kicking in step. Knee, foot and ski all get
        // the full kick and move as one piece, while the hip at y 92 stays where it is.
        const double kick = m.wave(1, side / 4) * 5;
        d.part();
        d.stroke({{48 + side * 8, 92}, {48 + side * 12 + kick, 62}, {48 + side * 10 + kick, 34}}, {8, 7, 6},
                 side < 0 ? sea : shaded(sea));
        d.part();
        d.line_to({20 + side * 14 + kick, 28}, {76 + side * 14 + kick, 20}, 4, red);
    }
    d.part();
    // The snow comes last, because it has to hide where the legs begin.
    d.blob({{10, 96}, {24, 82}, {48, 78}, {74, 82}, {86, 96}}, crest);
}

void lamp(Drawing& d, const Moment& m) {
    d.line_to({32, 60}, {32, 190}, 4, slate);
    // The glow lies behind the lantern, so it has to be drawn before it; the wave lets its radius
    // breathe by a little around 30.
    d.circle({32, 44}, 30 + m.wave(), glow).detail().see_through(0.25);
    d.part();
    d.polygon({{18, 30}, {46, 30}, {41, 62}, {23, 62}}, glow, 3).flat();
    cover(d, 18, 46, 26);
}

void window(Drawing& d, const Moment& m) {
    d.box(4, 18, 188, 126, timber, 3).depth(5);
    // The reference is used again after many more shapes have been added, so it relies on the
    // Drawing not moving the shapes it holds. The same goes for the other shapes kept by reference
    // in these drawings.
    const Shape& pane = d.box(14, 40, 178, 116, glow, 2).fade(orange);
    d.part();
    // The awning has six strips of 31 units, red first: the first runs from 4 to 35, the last from
    // 159 to 190. They hang down to y 40, just where the pane begins.
    for (int i = 0; i < 6; ++i)
        d.polygon({{4.0 + i * 31, 18}, {35.0 + i * 31, 18}, {33.0 + i * 31, 40}, {6.0 + i * 31, 40}},
                  i % 2 ? crest : red, 3)
            .flat();
    // Boxes and balls take turns. Only the balls bob, each a quarter of a phase after the last, so
    // the two are never driven by the same phase.
    for (int i = 0; i < 4; ++i) {
        const double x = 36 + i * 40;
        d.part();
        if (i % 2)
            d.circle({x, 96 + m.wave(1, i / 4.0) * 2}, 13, i == 1 ? rose : mint).on(pane);
        else
            d.box(x - 12, 82, x + 12, 114, i ? sky : leaf, 2).on(pane);
    }
    d.line_to({96, 42}, {96, 114}, 2, timber).detail();
    cover(d, 8, 184, 14);
}

// Nobody here has noticed anything.
void parlour(Drawing& d, const Moment& m) {
    d.box(8, 20, 60, 62, cream, 2);
    d.polygon({{14, 56}, {30, 34}, {44, 50}, {54, 42}, {54, 56}}, sky, 1).detail();
    d.part();
    d.blob({{70, 66}, {100, 58}, {170, 58}, {186, 70}, {184, 118}, {72, 118}}, brick).depth(8);
    d.part();
    d.blob({{62, 88}, {78, 82}, {84, 118}, {62, 118}}, red);
    d.blob({{172, 84}, {190, 82}, {192, 118}, {170, 118}}, red);
    d.part();
    // Only the head moves. Hair and body are drawn after it and cover its edges, so no gap opens
    // when it rises or sinks.
    d.circle({118, 56 + m.wave()}, 14, skin);
    d.blob({{100, 52}, {112, 38}, {126, 38}, {136, 52}}, smoke);
    d.blob({{98, 70}, {138, 70}, {144, 104}, {94, 104}}, leaf);
    d.part();
    d.line_to({226, 118}, {226, 60}, 3, timber);
    d.polygon({{208, 62}, {244, 62}, {236, 36}, {216, 36}}, glow, 3).flat();
}

// Two of them liked it.
void judges(Drawing& d, const Moment& m) {
    d.box(6, 120, 314, 176, timber, 4).depth(8);
    for (int i = 0; i < 3; ++i) {
        // The judges stand at x 58, 160 and 262 and nod a third of a phase apart. All but the body
        // follows the nod, the card included, so anything added to the head or the card needs it
        // as well.
        const double x = 58 + i * 102, nod = m.wave(1, i / 3.0) * 3;
        d.part();
        d.circle({x, 104}, 28, packed);
        d.circle({x, 66 + nod}, 20, packed);
        d.part();
        d.polygon({{x, 64 + nod}, {x + 22, 70 + nod}, {x, 74 + nod}}, orange, 2);
        d.circle({x - 7, 60 + nod}, 2.6, ink).detail();
        d.circle({x + 7, 60 + nod}, 2.6, ink).detail();
        d.part();
        d.box(x - 14, 24 + nod, x + 14, 48 + nod, night, 2);
        d.line_to({x - 22, 48 + nod}, {x + 22, 48 + nod}, 3, night);
        d.part();
        d.box(x - 26, 88 + nod, x + 26, 128 + nod, cream, 3);
        const Point at{x, 108 + nod};
        // The first two cards get an oval with a stroke to its left, which reads as 10, and the
        // third the oval alone, a 0. The comma keeps both shapes in one statement, and so both
        // under the if without braces.
        if (i < 2)
            d.ellipse(at, 8, 13, cream).flat(),
                d.line_to(at + Point{-16, -10}, at + Point{-16, 12}, 3, red).detail();
        else
            d.ellipse(at, 10, 13, cream).flat();
    }
}

void chair(Drawing& d, const Moment& m) {
    // The rope hangs from a fixed point at the top, takes half the sway at y 40 and all of it from
    // there on. Seat and sleeper use the full sway too, or they would slide apart.
    const double sway = m.wave() * 4;
    d.stroke({{64, 0}, {64 + sway / 2, 40}, {32 + sway, 52}, {32 + sway, 96}}, {3}, slate);
    d.part();
    d.box(24 + sway, 92, 108 + sway, 104, red, 4);
    d.box(24 + sway, 60, 34 + sway, 100, red, 3);
    d.part();  // has slept since Tuesday
    d.blob({{44 + sway, 62}, {70 + sway, 60}, {78 + sway, 94}, {42 + sway, 94}}, teal);
    d.circle({60 + sway, 50 + m.wave(2)}, 12, skin);
    d.blob({{46 + sway, 48}, {58 + sway, 32}, {74 + sway, 46}}, orange);
    d.part();
    d.line_to({78 + sway, 92}, {84 + sway, 122}, 6, sea);
    d.line_to({66 + sway, 126}, {112 + sway, 122}, 3, honey);
}

void boots(Drawing& d, const Moment&) {
    // One colour for each pair: the loop below runs to 8, and a ninth pair would read past the end
    // of this array.
    constexpr Color colors[] = {red, sea, moss, honey, grape, teal, rust, slate};
    for (int i = 0; i < 8; ++i) {
        // Pairs are 38 apart. A boot is 24 wide and the second stands 13 further right, so a pair
        // takes 37 and leaves a gap of 1; the last one ends at 274 + 37 = 311.
        const double x = 8 + i * 38;
        for (double step : {0.0, 13.0}) {
            d.part();
            d.polygon({{x + step, 24},
                       {x + step + 12, 24},
                       {x + step + 13, 46},
                       {x + step + 24, 52},
                       {x + step + 23, 62},
                       {x + step, 62}},
                      colors[i], 3);
        }
    }
}

void stove(Drawing& d, const Moment& m) {
    d.box(24, 78, 136, 156, slate, 5).depth(9);
    d.part();
    // The fire changes colour with the sign of the wave, so it flickers between two shades and
    // doesn't fade from one to the other.
    d.box(44, 98, 116, 136, m.wave(3) > 0 ? orange : honey, 3).flat();
    for (double x : {56.0, 68.0, 80.0, 92.0, 104.0}) d.line_to({x, 98}, {x, 136}, 1.6, ink).detail();
    d.part();
    // The remainder is taken before the product, so the stones alternate between y 72 and 65. The
    // steam below does the same with 34 and 20.
    for (int i = 0; i < 7; ++i) d.circle({34.0 + i * 15, 72.0 - i % 2 * 7}, 11, smoke);
    for (int i = 0; i < 3; ++i)
        d.circle({44.0 + i * 34 + m.wave(1, i / 3.0) * 6, 34.0 - i % 2 * 14}, 14, crest)
            .detail()
            .see_through(0.45);
}

// With the word "none" the shelves are drawn empty. The test sits in the loop's condition, so only
// the parcels are left out and the boards remain.
void parcels(Drawing& d, const Moment& m) {
    constexpr Color colors[] = {red, leaf, sky, honey, rose, grape};
    for (int shelf = 0; shelf < 3; ++shelf) {
        const double y = 66 + shelf * 62;
        for (int i = 0; i < 5 && !m.says("none"); ++i) {
            // With scatter between 0 and 1 a parcel is 26 to 52 high and 34 to 43 wide. So it fits
            // the 47 from one parcel to the next and the 53 between two boards. The second
            // argument differs for height and width, so that tall ones aren't always wide.
            const double x = 12 + i * 47, high = 26 + scatter(i, shelf) * 26,
                         wide = 34 + scatter(i, shelf + 5) * 9;
            d.part();
            // Steps of 5 through 6 colours don't repeat within five parcels: the top shelf takes
            // 0, 5, 4, 3, 2. The next shelf starts 2 further on, with 2, 1, 0, 5, 4, so that no
            // colour stands above itself.
            d.box(x, y - high, x + wide, y, colors[(i * 5 + shelf * 2) % 6], 2).depth(4);
            d.line_to({x + wide / 2, y - high + 2}, {x + wide / 2, y - 2}, 2.4, cream).detail();
        }
        d.part();
        d.box(2, y, 254, y + 9, timber, 2);
    }
}

void list(Drawing& d, const Moment& m) {
    d.box(2, 2, 222, 62, timber, 6).depth(6);
    d.box(10, 10, 214, 54, cream, 4).flat();
    // Whatever isn't "nice" counts as naughty, also when no word is given.
    if (m.says("nice"))
        paint_centred(d, "NICE", {112, 20}, 26, leaf);
    else
        paint_centred(d, "NAUGHTY", {112, 20}, 26, red);
}

// On duty, in a way
void clerk(Drawing& d, const Moment& m) {
    // Taken off the y of head and cap, so a positive breath lifts them. The coat's points at 120
    // and 236 stay fixed, and only its top swells.
    const double breath = m.wave() * 4;
    d.outline = 3;
    const Shape& coat = d.blob({{96, 236},
                                {104, 120},
                                {150, 52 - breath},
                                {224, 36 - breath},
                                {298, 52 - breath},
                                {344, 120},
                                {352, 236}},
                               rgb(70, 104, 176))
                            .depth(16);
    d.ellipse({224, 206}, 92, 96, crest).detail().on(coat);
    for (const double x : {184.0, 264.0}) {
        d.ellipse({x, 102 - breath}, 27, 25, crest).detail();
        d.line_to({x - 25, 104 - breath}, {x + 25, 104 - breath}, 4, ink).detail();
    }
    d.part();
    d.polygon({{194, 120 - breath}, {254, 120 - breath}, {224, 158 - breath}}, orange, 7).depth(6);
    d.part();
    d.polygon({{146, 52 - breath}, {302, 52 - breath}, {288, 12 - breath}, {160, 12 - breath}}, red, 9)
        .depth(8);
    d.line_to({136, 54 - breath}, {312, 54 - breath}, 8, night);
    paint_text(d, "POST", {188, 22 - breath}, 20, cream);
    d.part();
    // The counter is drawn over the coat and hides its lower edge at 236. It doesn't breathe, and
    // neither do the notice and the bell on it.
    d.box(4, 216, 444, 298, timber, 6).depth(12);
    d.box(0, 204, 448, 222, lit(timber), 5).flat();
    d.part();
    d.box(118, 232, 330, 286, cream, 5).flat();
    paint_text(d, "BACK IN JULY", {130, 248}, 20, brick);
    d.part();
    d.polygon({{40, 204}, {84, 204}, {78, 184}, {46, 184}}, honey, 10).depth(5);
    d.circle({62, 180}, 5, honey);
    paint_snore(d, m, {316, 76}, 3, 26);
}

// Waits for the end of the song
void mammoth(Drawing& d, const Moment&) {
    const Shape& block = d.blob({{12, 30}, {90, 8}, {200, 10}, {306, 34}, {314, 216}, {8, 218}}, ice)
                             .see_through(0.8)
                             .depth(14);
    // The legs begin at y 140, behind the body that follows, which hides their upper ends.
    // Everything of the animal is set on the block, so that it appears to be inside the ice.
    for (double x : {104.0, 140.0, 206.0, 238.0}) d.stroke({{x, 140}, {x, 204}}, {15, 13}, bark).on(block);
    d.blob({{76, 70}, {150, 44}, {236, 62}, {262, 120}, {240, 172}, {90, 168}}, cocoa).on(block);
    d.blob({{44, 66}, {78, 42}, {118, 60}, {116, 118}, {60, 122}}, cocoa).on(block);
    d.stroke(curve({{58, 110}, {44, 150}, {52, 188}, {34, 196}}), {12, 6}, cocoa).on(block);
    d.stroke(curve({{74, 118}, {62, 152}, {34, 154}}), {6, 2}, cream).on(block);
    d.stroke(curve({{60, 72}, {82, 30}, {112, 66}}), {4}, ink).on(block);
    d.ellipse({108, 84}, 12, 18, red).on(block);
    d.line_to({70, 82}, {82, 84}, 2, ink).detail();
    d.line_to({40, 40}, {96, 24}, 5, crest).detail().see_through(0.7);
    d.line_to({280, 70}, {290, 150}, 5, crest).detail().see_through(0.7);
}

// The face of somebody who fills a whole room. Its first frame doesn't know yet what is coming.
void giant(Drawing& d, const Moment& m) {
    const bool screams = m.frame > 0;
    // Odd frames lean 9 to the right, even ones from 2 on 9 to the left, and frame 0 stands still.
    // Playing the frames after the first in turn makes him tremble.
    const double shakes = screams ? (m.frame % 2 ? 9 : -9) : 0;
    d.outline = 4;
    // The hat gets a placement of its own, as it jumps up by 26 in a scream.
    d.place = d.place.at({shakes, screams ? -26.0 : 0.0});
    d.box(190, 8, 510, 176, night, 14).depth(24);
    d.box(190, 128, 510, 164, red, 2).flat();
    d.part();
    d.stroke({{110, 186}, {590, 186}}, {17}, night).depth(8);
    // Begins with a fresh Placement, which drops the lift of the hat but keeps the shaking: the
    // face trembles along without leaving its height.
    d.place = Placement().at({shakes, 0});
    for (const double x : {250.0, 440.0}) {
        d.part();
        if (screams) {
            d.circle({x, 292}, 62, crest).flat();
            d.circle({x, 296}, 15, ink).detail();
            // Wide open eyes replace the calm ones, so the rest of the loop is skipped.
            continue;
        }
        d.ellipse({x, 300}, 42, 50, ink).flat();
        d.circle({x - 14, 284}, 13, crest).detail();
    }
    d.part();
    if (screams)
        d.blob({{236, 560}, {262, 470}, {350, 446}, {438, 470}, {464, 560}, {420, 636}, {280, 636}}, ink)
            .flat();
    else
        for (int i = 0; i < 7; ++i)
            d.circle({222.0 + i * 42, 500 + std::abs(i - 3) * -9.0 + 20}, 15, ink).flat();
    d.part();
    d.polygon({{330, 336}, {346, 396}, {96, 404}}, orange, 12).depth(16);
}

// Parked in autumn
void van(Drawing& d, const Moment&) {
    d.box(2, 8, 134, 92, red, 9).depth(10);
    d.box(2, 58, 134, 70, cream, 0).detail();
    d.part();
    d.box(88, 22, 126, 50, ice, 5).flat();
    d.part();
    d.box(14, 22, 78, 50, cream, 3).flat();
    d.circle({46, 36}, 11, honey).detail();
    // The first element names Point because bare braces alone would give the loop no type to
    // deduce.
    for (Point slice : {Point{42, 32}, {50, 34}, {45, 41}}) d.circle(slice, 2.6, red).detail();
    for (double x : {30.0, 106.0}) {
        d.part();
        d.circle({x, 92}, 14, ink).flat();
        d.circle({x, 92}, 6, smoke).flat();
    }
    cover(d, 8, 128, 6);
}

// Somebody had wanted a Christmas tree.
void stump(Drawing& d, const Moment&) {
    d.box(3, 4, 63, 64, bark, 2).depth(7);
    d.part();
    d.ellipse({33, 13}, 28, 8, tan).flat();
    // A smaller oval in the colour of the wood covers the middle of the dark one and leaves a
    // ring.
    d.ellipse({33, 13}, 15, 4, cocoa).detail();
    d.ellipse({33, 13}, 12, 2.8, tan).detail();
    d.part();
    d.blob({{4, 66}, {14, 56}, {34, 60}, {52, 54}, {62, 66}}, crest);
}

// Stands behind valleys of snow, and fits on both sides of itself.
void bank(Drawing& d, const Moment& m) {
    d.outline = 0;
    // The height of a ridge at x, moved down by down. Both waves make whole turns over the width,
    // 2 and 7, so the height at 0 equals the one at m.width and copies join up; a factor with a
    // fraction would leave a step at the seam. down also shifts the slower wave, so that the three
    // ridges don't run parallel.
    const auto top = [&](double x, double down) {
        const double turn = x / m.width * 2 * pi;
        return 64 + down + 20 * std::sin(turn * 2 + down) + 10 * std::sin(turn * 7);
    };
    for (int i = 0; i < 9; ++i) {
        // One tree in each ninth of the width, between 0.2 and 0.8 of it. A tree reaches 17 to
        // either side, so the picture has to be at least 765 wide (0.2 * 765 / 9 = 17) for none to
        // cross the seam. The foot lies 8 below the farthest ridge, which is painted next and
        // buries it.
        const double x = (i + 0.2 + 0.6 * scatter(i)) * m.width / 9, foot = top(x, 0) + 8,
                     high = 40 + 24 * scatter(i, 1);
        d.polygon({{x - 17, foot}, {x, foot - high}, {x + 17, foot}}, shaded(packed, 0.22), 2).detail();
    }
    // From the farthest ridge to the nearest, each lower and a little darker: the shading is 0.04,
    // 0.094 and 0.154.
    for (const double down : {0.0, 90.0, 190.0}) {
        // Begins with the two lower corners, right then left, so that the points of the ridge,
        // added from left to right, close the outline without crossing it.
        std::vector<Point> points{{m.width + 9, m.height + 9}, {-9, m.height + 9}};
        for (double x = -9; x <= m.width + 9; x += 16) points.push_back({x, top(x, down)});
        d.polygon(points, shaded(packed, 0.04 + down * 0.0006)).detail();
    }
}

// The two numbers fit the area a function draws in, such as 199 of 200 for the lowest shelf of the
// parcels. Change them together with the coordinates. The snow block and the hills have none and
// go by the size in the Moment.
const Table<Motif> pictures{{"snowlandpack", pack},
                            {"snowland_fir", fir, 128, 224},
                            {"snowland_diver", diver, 96, 96},
                            {"snowland_lamp", lamp, 64, 192},
                            {"snowland_window", window, 192, 128},
                            {"snowland_parlour", parlour, 256, 120},
                            {"snowland_judges", judges, 320, 176},
                            {"snowland_chair", chair, 128, 132},
                            {"snowland_boots", boots, 312, 64},
                            {"snowland_stove", stove, 160, 160},
                            {"snowland_parcels", parcels, 256, 200},
                            {"snowland_list", list},
                            {"snowland_mammoth", mammoth, 320, 224},
                            {"snowland_giant", giant, 704, 820},
                            {"snowland_van", van, 136, 108},
                            {"snowland_stump", stump, 66, 66},
                            {"snowland_clerk", clerk, 448, 300},
                            {"snowland_bank", bank}};

}  // namespace

}  // namespace art

/*
 * Paints the furniture and the characters of one level, a function for each picture, and ends in a
 * table that ties every name to its function and size. A function gets an empty canvas and a
 * moment, whose frame picks the variant and whose wave moves things, and keeps nothing from one
 * call to the next. Most coordinates are pixels of the size given in the table; a few large
 * pictures use cells of the room instead. Shapes are laid from back to front, and outline and
 * place hold for what is added after they are set. Several functions look up an array by frame
 * without wrapping it, so the frames asked for must match the entries there.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// The inside of a pinball machine in a pub: what is bolted onto the table, and who looks in from outside
namespace art {

namespace {

constexpr Color chrome = rgb(143, 211, 255), neon = rgb(255, 63, 164), white = rgb(255, 255, 255),
                slime = rgb(126, 220, 120), straw = rgb(240, 206, 120);

void bolt(Drawing& d, Point middle, double radius) {
    d.circle(middle, radius, steel).depth(2);
    // The slot scales with the head but its width doesn't. It reaches 0.67 of the radius each way,
    // so it stays inside: 6 of 9 pixels on the cone, 2.7 of 4 on the porthole.
    d.line_to(middle + Point{-radius * 0.6, -radius * 0.3}, middle + Point{radius * 0.6, radius * 0.3}, 1.2,
              slate)
        .detail();
}

// All over the table

// What the lamps in the playfield say: jump, stay away, and where it goes on
void insert(Drawing& d, const Moment& m) {
    // Frame 1 is the warning, and leaves before the canvas is turned. The other frames share one
    // arrow and differ only in its direction.
    const bool bad = m.frame == 1;
    const Color lamp = bad ? neon : chrome;
    d.circle({32, 32}, 29, shaded(lamp, 0.55)).depth(3);
    if (bad) {
        d.line_to({20, 20}, {44, 44}, 5, lamp).flat();
        d.line_to({44, 20}, {20, 44}, 5, lamp).flat();
        return;
    }
    // The arrow is drawn around 0, 0 so that it turns about the middle of the lamp: not at all for
    // frame 0, a quarter for 2, half for the rest. Its furthest corner, 13, 16, is 21 from the
    // middle, well inside the 29 of the lamp at any angle.
    d.place = Placement{}.at({32, 32}).turned(m.frame == 0 ? 0 : m.frame == 2 ? 90 : 180);
    for (double y : {-12.0, 4.0})
        d.stroke({{-13, y + 12}, {0, y}, {13, y + 12}}, {4, 4, 4}, y < 0 ? lit(lamp, 0.5) : lamp).flat();
    // The placement belongs to the drawing, not to the arrow. Left as it is, it would move and
    // turn whatever is added next.
    d.place = {};
}

void bulb(Drawing& d, const Moment& m) {
    constexpr Color lamps[] = {chrome, neon, lemon};
    d.line_to({32, 0}, {32, 40}, 3, slate);
    d.part();
    d.circle({32, 62}, 22, lamps[m.frame % 3]).depth(5);
    d.circle({25, 54}, 6, white).detail();
    d.part();
    // The socket comes last, since it covers both the end of the wire at 40 and the top of the
    // glass, which begins there.
    d.box(22, 34, 42, 46, steel, 3);
}

// Stops a ball, and says how it goes on. The head fills its cell, since there is a wall behind it.
void post(Drawing& d, const Moment&) {
    // The stem starts at 24, behind the head that ends at 32, so no gap can show between them.
    d.box(8, 24, 24, 64, steel, 2).depth(4);
    d.part();
    d.box(1, 38, 31, 56, neon, 8).depth(5);
    d.part();
    d.box(1, 1, 31, 32, shaded(chrome, 0.55), 0).depth(3);
    d.stroke({{7, 21}, {16, 11}, {25, 21}}, {4, 4, 4}, white).flat();
}

// Who stands at the machine and looks in
void nose(Drawing& d, const Moment& m) {
    constexpr Color tones[] = {rgb(238, 178, 150), rgb(214, 156, 128), rgb(246, 200, 170)};
    // Not wrapped: there are three tones, for frames 0 to 2.
    const Color tone = tones[m.frame];
    d.outline = 3;
    const Shape& face =
        d.blob({{54, 340}, {14, 190}, {60, 60}, {224, 14}, {388, 60}, {434, 190}, {394, 340}, {224, 378}},
               tone)
            .depth(20);
    for (double side : {-1.0, 1.0})
        d.ellipse({224 + side * 130, 250}, 46, 30, lit(rose, 0.3)).detail().on(face);
    d.part();
    // The last pair is where the eyes look. Frames 0, 1 and 2 give -1, 0 and 1, so the face looks
    // left, ahead and right, and a little down each time.
    paint_eyes(d, {224, 130}, 78, 44, {m.frame - 1.0, 0.45});
    // The outer end of a brow stays at 66. The inner end drops to 84 in frame 1, which is a frown,
    // and rises to 56 in the others, which is surprise.
    for (double side : {-1.0, 1.0})
        d.line_to({224 + side * 124, 66}, {224 + side * 40, m.frame == 1 ? 84.0 : 56.0}, 10, bark).flat();
    d.part();
    const Shape& tip = d.ellipse({224, 238}, 92, 78, lit(tone, 0.35)).depth(8);  // flat against the glass
    d.ellipse({224, 232}, 62, 50, lit(tone, 0.7)).detail().on(tip);
    for (double side : {-1.0, 1.0}) d.ellipse({224 + side * 34, 282}, 18, 12, shaded(tone, 0.6)).flat();
    d.part();
    // Frame 2 opens the mouth, 36 by 28; otherwise it is pressed wide and flat, 70 by 14.
    d.ellipse({224, 338}, m.frame == 2 ? 36 : 70, m.frame == 2 ? 28 : 14, brick).flat();
}

void slot(Drawing& d, const Moment&) {
    d.box(4, 4, 156, 188, brick, 12).depth(8);
    d.part();
    d.box(66, 62, 94, 150, steel, 6).depth(4);
    d.box(75, 70, 85, 142, ink, 3).flat();
    d.part();
    paint_text(d, "INSERT", {30, 14}, 18, lemon);
    paint_text(d, "HERO", {44, 38}, 18, lemon);
}

void tilt(Drawing& d, const Moment& m) {
    // The turn lifts the right end by 408 * sin 7, about 50, so the upper right corner lands near
    // y 6 and the lower right one near x 440 of 448. A longer board or a steeper turn needs
    // another origin, or it leaves the picture.
    d.place = Placement{}.at({20, 56}).turned(-7);
    d.box(0, 0, 408, 120, night, 16).depth(8);
    d.part();
    paint_text(d, "TILT", {76, 22}, 78, m.frame % 2 ? neon : shaded(neon, 0.5));
    d.place = {};
}

// The chrome ball, and all that is to be seen in it
void chrome_ball(Drawing& d, const Moment&) {
    d.outline = 5;
    const Shape& ball = d.circle({512, 512}, 500, steel).fade(night).depth(50);
    d.ellipse({512, 250}, 430, 230, chrome).fade(steel).detail().on(ball);
    // Wider than the ball, 520 against 500, so that the floor reaches its rim all round; on(ball)
    // takes off the rest.
    d.ellipse({512, 640}, 520, 190, grape).detail().on(ball);
    // The row bends as it would in a round mirror. In the middle a lamp is at y 590 and 26 wide;
    // at i = 4 it is 96 lower and only 16 wide. For a negative odd i the remainder is -1, which
    // still counts as true, so the colours alternate on both sides.
    for (int i = -4; i < 5; ++i)  // the lamps of the whole table
        d.ellipse({512 + i * 104.0, 590 + i * i * 6.0}, 26 - std::abs(i) * 2.5, 30, i % 2 ? neon : lemon)
            .detail()
            .on(ball);
    d.part();
    d.ellipse({512, 800}, 150, 118, skin).depth(14).on(ball);  // and the one who looks at it
    paint_eyes(d, {512, 770}, 52, 32, {0, -0.4});
    d.ellipse({512, 836}, 62, 44, lit(skin, 0.5)).flat();
    d.part();
    d.ellipse({330, 220}, 110, 46, white, -28).detail();
    d.circle({200, 360}, 26, white).detail();
}

// Who lies in the middle of the table: first one rolls over his cap, then over his eyes, and home below his
// chin. All in cells of ufo_2.
void chrome_cap(Drawing& d, const Moment&) {
    // The corner of the picture in cells. The outline runs from 14 to 144, and those 130 cells
    // fill the 2080 pixels in the table, 16 to a cell. Corner, outline and table size have to
    // change together.
    constexpr half::InRoom in{14, 19};
    d.outline = 4;
    const Shape& wool = d.polygon(in({{14, 50},
                                      {36, 28},
                                      {54, 19},
                                      {104, 19},
                                      {122, 28},
                                      {144, 50},
                                      {144, 62.8},
                                      {141.8, 62.8},
                                      {126, 47},
                                      {118, 43},
                                      {42, 43},
                                      {28, 50},
                                      {16, 62},
                                      {14, 62}}),
                                  neon)
                            .depth(10);
    // Each stitch ends where its neighbour begins, 6 cells on, so a row reads as one zigzag. The
    // last ends at 146, past the edge at 144, and the rows go on below the brim; on(wool) trims
    // both.
    for (int row = 0; row < 5; ++row)
        for (int i = 0; i < 22; ++i)
            d.stroke({in(14 + i * 6.0, 24 + row * 7.0), in(17 + i * 6.0, 21.5 + row * 7.0),
                      in(20 + i * 6.0, 24 + row * 7.0)},
                     {9, 9, 9}, row % 2 ? white : lemon)
                .detail()
                .on(wool);
    for (int i = 0; i < 44; ++i) {  // its brim is fur
        // The fur follows the lower edge of the cap. Within 38 cells of the middle, off is 0 and
        // the tufts lie level at 41. Beyond that they sink by 0.78 a cell: at x = 15, off is 26.5
        // and y about 61.7, down by the ear flap.
        const double x = 15 + i * 3.0, off = std::max(0.0, std::abs(x - 79.5) - 38);
        d.circle(in(x, 41 + off * 0.78), 34, i % 2 ? white : smoke).detail().on(wool);
    }
}

void chrome_head(Drawing& d, const Moment&) {
    // The same cells as for the cap, only with the corner at 51 instead of 19, so that a position
    // means the same place in both.
    constexpr half::InRoom in{14, 51};
    d.outline = 4;
    const Shape& head = d.polygon(in({{14, 72},
                                      {28, 58},
                                      {42, 51},
                                      {118, 51},
                                      {126, 55},
                                      {141, 70},
                                      {141, 85},
                                      {135, 85},
                                      {135, 86},
                                      {126, 95},
                                      {114, 101},
                                      {52, 101},
                                      {40, 95},
                                      {31, 86},
                                      {31, 85},
                                      {14, 85}}),
                                  steel)
                            .fade(night)
                            .depth(20);
    d.ellipse(in(79, 51), 1000, 46, chrome).fade(steel).detail().on(head);
    for (int i = 0; i < 12; ++i)
        d.ellipse(in(22.5 + i * 10.0, 74), 26, 34, i % 2 ? neon : lemon).detail().on(head);
    // The whites reach above the head, whose top is at 51, and are cut flat there. Hence the
    // pupils also begin at 51, at the very edge.
    for (double x : {62.5, 81.5}) {
        d.part();
        d.ellipse(in(x, 55), 146, 118, white).flat().on(head);
        in.box(d, x - 6.5, 51, x + 6.5, 54, ink, 0).flat().on(head);  // who falls in is caught in his eye
    }
    d.part();
    d.ellipse(in(72, 70), 90, 60, smoke).depth(12);
    d.part();
    // The box goes down to 104 while the chin ends at 101. Only its upper corners are seen round;
    // below, the head cuts it off.
    const Shape& mouth =
        d.box(in(52, 90).x, in(52, 90).y, in(112, 104).x, in(112, 104).y, ink, 70).flat().on(head);
    // Nine teeth, 5.6 wide at steps of 6.2, run from 55 to 110.2 and leave a gap of 0.6 between
    // them.
    for (int i = 0; i < 9; ++i) in.box(d, 55 + i * 6.2, 95, 60.6 + i * 6.2, 101, cream, 6).flat().on(mouth);
}

// Adds no shape at all, for a name that must have a painter but nothing to show. Its row in the
// table gives no size either.
void nothing(Drawing&, const Moment&) {}

// Behind the glass of the last table

void planet(Drawing& d, const Moment& m) {
    constexpr Color soils[] = {orange, teal, orchid};
    // The soil wraps after three frames, but the craters take the frame itself as a seed, so a
    // planet with the same soil can still have other craters.
    const Color soil = soils[m.frame % 3];
    d.outline = 4;
    const Shape& globe = d.circle({320, 320}, 306, soil).depth(40);
    for (int i = 0; i < 9; ++i) {
        // The second seed is 7 further on, so that x and y don't come out alike and line the
        // craters up. A scatter of 0.5 for both gives 320, 310, close to the middle.
        const Point crater{70 + scatter(i, m.frame) * 500, 70 + scatter(i, 7 + m.frame) * 480};
        const double radius = 16 + 34 * scatter(i, 3);
        d.circle(crater, radius, shaded(soil, 0.35)).detail().on(globe);
        // The lighter disc is smaller and pushed down to the right, which leaves a dark rim on the
        // upper left, like a shadow.
        d.circle(crater + Point{4, 5}, radius * 0.8, shaded(soil, 0.18)).detail().on(globe);
    }
    d.part();
    paint_eyes(d, {320, 250}, 84, 46, {m.frame - 1.0, -0.5});  // they watch who rolls over them
    // Frame 1 is astonished. The others smile, and a higher frame smiles more: the curve hangs to
    // 392 in frame 0 and to 412 in frame 2.
    if (m.frame == 1)
        d.ellipse({320, 370}, 42, 34, ink).flat();
    else
        d.stroke(curve({{240, 360}, {320, 392 + m.frame * 10.0}, {400, 360}}), {8}, ink).detail();
}

void jackpot(Drawing& d, const Moment& m) {
    d.box(4, 4, 316, 92, brick, 14).depth(7);
    // Neighbours differ in colour, and the next frame swaps them, so the lights seem to run along
    // the edge.
    for (int i = 0; i < 10; ++i) d.circle({20.0 + i * 31, 14}, 6, (i + m.frame) % 2 ? lemon : rust).flat();
    d.part();
    paint_centred(d, "JACKPOT", {163, 32}, 42, m.frame % 2 ? lemon : white);
}

// The warehouse

void shelf(Drawing& d, const Moment& m) {
    for (double x : {8.0, 248.0}) d.box(x - 5, 0, x + 5, m.height, steel);
    for (int row = 0; row < 2; ++row) {
        // The boards are at 90 and 188. With their thickness of 10 the lower one ends at 198, just
        // inside a picture 200 high.
        const double floor = 90 + row * 98;
        d.part();
        d.box(0, floor, 256, floor + 10, slate).flat();
        for (int i = 0; i < 3; ++i) {
            if (m.frame == 1 && row == 0 && i == 1) continue;  // one has got out
            // Everything in a box is measured from its left edge and from the board it stands on,
            // so box, window, face and hat move together.
            const double x = 18 + i * 76;
            d.part();
            d.box(x, floor - 76, x + 66, floor, i % 2 ? tan : rust, 3).depth(5);
            const Shape& window = d.box(x + 10, floor - 66, x + 56, floor - 18, sky, 4);
            d.circle({x + 33, floor - 34}, 14, skin).flat().on(window);
            paint_eyes(d, {x + 33, floor - 36}, 5, 3.4);
            d.ellipse({x + 33, floor - 49}, 21, 4, bark).flat().on(window);
            d.box(x + 23, floor - 62, x + 43, floor - 49, bark, 4).flat().on(window);
        }
    }
}

// The rocket

void cone(Drawing& d, const Moment&) {
    d.outline = 4;
    d.stroke(curve({{320, 20}, {318, 60}}), {6}, steel);
    d.part();
    d.blob({{320, 40}, {470, 200}, {610, 470}, {30, 470}, {170, 200}}, red).depth(40);
    d.part();
    d.circle({320, 280}, 84, steel).depth(8);
    d.circle({320, 280}, 64, chrome).flat();
    paint_eyes(d, {320, 270}, 24, 17, {0, 0.5});
    d.part();
    // The collar is painted over the lower edge of the cone at 470, and the bolts then sit on the
    // collar.
    d.box(20, 452, 620, 506, smoke, 8).depth(8);
    for (int i = 0; i < 11; ++i) bolt(d, {46.0 + i * 55, 480}, 9);
}

void porthole(Drawing& d, const Moment& m) {
    d.circle({64, 64}, 58, steel).depth(6);
    // Frame 2 is a lit window with nobody in it, frame 0 has a passenger, and frame 1 only a gleam
    // on the glass.
    const Shape& glass = d.circle({64, 64}, 42, m.frame == 2 ? lemon : sea);
    if (m.frame == 0) {
        d.ellipse({64, 92}, 28, 30, slime).flat().on(glass);
        paint_eyes(d, {64, 66}, 13, 9, {0.4, 0});
    }
    if (m.frame == 1) d.ellipse({84, 40}, 12, 8, white).detail().on(glass);
    // At 50 from the middle the bolts lie halfway between the glass, which ends at 42, and the
    // outer rim at 58.
    for (int i = 0; i < 6; ++i) bolt(d, Point{64, 64} + towards(i * 60 + 30) * 50, 4);
}

void flames(Drawing& d, const Moment& m) {
    // The flames hang from the top edge and stand side by side: each is 70 wide there and starts
    // where the last one ended. Only the point at y 180 sways, so they never come loose from the
    // engine.
    for (int i = 0; i < 3; ++i)
        d.blob({{20.0 + i * 70, 0},
                {90.0 + i * 70, 0},
                {70.0 + i * 70, 90},
                {54.0 + i * 70 + m.wave() * 8, 180},
                {34.0 + i * 70, 90}},
               i % 2 ? orange : honey)
            .depth(10);
}

// The chicken

void chicken(Drawing& d, const Moment&) {
    d.outline = 5;
    // The comb goes first, because the body has to cover the lower half of its lobes.
    for (Point lobe : {Point{300, 110}, {390, 80}, {480, 120}})
        d.circle(lobe, 70, red).depth(14);  // its comb
    d.part();
    d.blob({{150, 506}, {130, 280}, {240, 150}, {430, 130}, {576, 260}, {606, 506}}, cream).depth(34);
    for (int i = 0; i < 7; ++i)
        d.stroke(curve({{300.0 + i * 44, 440}, {318.0 + i * 44, 462}, {336.0 + i * 44, 440}}), {4}, straw)
            .detail();
    d.part();
    d.ellipse({300, 290}, 62, 70, white).flat();
    d.circle({282, 300}, 26, ink).detail();
    d.line_to({230, 214}, {340, 206}, 12, bark).flat();
    d.part();
    d.polygon({{160, 330}, {24, 396}, {170, 430}}, orange, 10).depth(10);
}

void egg(Drawing& d, const Moment& m) {
    // Any frame but 0 is the broken shell.
    if (m.frame == 0)
        d.ellipse({64, 70}, 48, 58, cream).depth(10);
    else
        d.polygon({{16, 74},
                   {30, 58},
                   {46, 78},
                   {62, 56},
                   {80, 78},
                   {96, 60},
                   {112, 76},
                   {100, 118},
                   {64, 128},
                   {28, 118}},
                  cream, 3)
            .depth(8);
    // The speckles are low down, at 96 and 108, where both the whole egg and the broken shell have
    // something to be speckled.
    for (int i = 0; i < 3; ++i) d.circle({44 + i * 20.0, 96 + (i % 2) * 12.0}, 4, straw).detail();
}

void nest(Drawing& d, const Moment&) {
    for (int i = 0; i < 26; ++i) {
        const double x = 10 + scatter(i) * 230;
        // A stalk leans up to 40 to either side. The clamp holds its end between 8 and 248: from x
        // = 230 with a scatter of 0 it would reach 270, beyond the 256 of the picture.
        d.line_to({x, 60 + scatter(i, 2) * 30}, {std::clamp(x + 40 - scatter(i, 4) * 80, 8.0, 248.0), 88}, 5,
                  i % 3 ? straw : tan);
    }
}

// Saucers, and who drives them

void alien(Drawing& d, Point feet, int mood) {
    // Everything hangs on the feet, so a caller only says where he stands. He needs 24 to either
    // side and 85 above, up to the ball on his aerial. An even or odd mood sets his colour, and
    // the remainder by 3 where he looks: mood 5 is slime and looks right. The mood must not be
    // negative, or the remainder would send his eyes too far left.
    d.part();
    d.blob({{feet.x - 18, feet.y},
            {feet.x - 24, feet.y - 40},
            {feet.x, feet.y - 64},
            {feet.x + 24, feet.y - 40},
            {feet.x + 18, feet.y}},
           mood % 2 ? slime : lit(teal, 0.3))
        .depth(6);
    paint_eyes(d, feet + Point{0, -40}, 9, 7, {mood % 3 - 1.0, 0});
    d.line_to(feet + Point{0, -62}, feet + Point{4, -78}, 2, ink);
    d.circle(feet + Point{4, -80}, 5, neon).flat();
}

// A saucer in two halves, with its hatch open between them. Both outlines are those of the ground.
void plate(Drawing& d, const std::vector<Point>& outline, Color color, double belt, double from, double to) {
    const Shape& metal = d.polygon(outline, lit(color, 0.25)).fade(shaded(color, 0.3));
    // The belt is a plain rectangle over the full width; on(metal) shapes its ends to the slopes
    // of the hull.
    d.box(from, belt, to, belt + 34, shaded(color, 0.45)).detail().on(metal);
    // A lamp gets its colour from its position and not from its number. The step is 64, so x / 64
    // grows by one each time and the colours alternate wherever the half begins: 24 gives 0 and
    // neon, 88 gives 1 and lemon.
    for (double x = from + 24; x < to; x += 64)
        d.circle({x, belt + 17}, 11, static_cast<int>(x / 64) % 2 ? lemon : neon).detail().on(metal);
    d.part();
}

void hull(Drawing& d, const Moment& m) {
    d.outline = 2;
    // Two names in the table lead here, and this tells them apart. The longer word has to be asked
    // for, since "hull" is in both.
    if (m.says("innerhull")) {
        plate(d, {{0, 160}, {96, 160}, {192, 112}, {288, 16}, {400, 16}, {400, 223}, {0, 223}}, orchid, 180,
              0, 400);
        plate(d, {{592, 16}, {704, 16}, {800, 112}, {896, 160}, {992, 160}, {992, 223}, {592, 223}}, orchid,
              180, 592, 992);
        return;
    }
    // The hatch is the gap between the two halves, from 960 to 1136. It is not in the middle,
    // which is at 1008, so the right half can't be had by mirroring the left. The inner hull, with
    // its gap from 400 to 592, is symmetrical.
    plate(d,
          {{0, 336},
           {192, 240},
           {320, 240},
           {544, 16},
           {960, 16},
           {960, 288},
           {640, 288},
           {640, 400},
           {150, 400}},
          steel, 262, 0, 960);
    plate(d,
          {{1136, 16},
           {1472, 16},
           {1696, 240},
           {1824, 240},
           {2016, 336},
           {1870, 400},
           {1632, 400},
           {1632, 288},
           {1136, 288}},
          steel, 262, 1136, 2016);
}

void pilot(Drawing& d, const Moment& m) {
    alien(d, {54, 156}, 1);
    d.part();  // what else would he do all day
    d.polygon({{92, 70}, {210, 96}, {210, 116}, {92, 96}}, brick, 4).depth(5);
    for (double x : {104.0, 198.0}) d.line_to({x, 100}, {x, 158}, 4, steel);
    d.part();
    d.box(180, 22, 222, 96, grape, 5).depth(5);
    d.circle({201, 50}, 12, m.frame % 2 ? lemon : neon).flat();
    // The ball rolls down the slope: 3 lower for every 14 along, about the same as the table top,
    // which falls by 26 over 118.
    d.circle({120.0 + 14 * m.frame, 76.0 + 3 * m.frame}, 6, white);
}

void waiting(Drawing& d, const Moment& m) {
    d.box(4, 108, 220, 120, tan, 4).depth(4);
    for (double x : {20.0, 200.0}) d.line_to({x, 120}, {x, 142}, 5, slate);
    for (int i = 0; i < 3; ++i) {
        // In frame 1 the middle seat is empty, paper and all.
        if (i == 1 && m.frame == 1) continue;
        // Adding the frame to the mood gives each of them another colour and another look in every
        // frame.
        alien(d, {44.0 + i * 68, 110}, i + m.frame);
        d.part();
        d.box(54.0 + i * 68, 84, 82.0 + i * 68, 102, white, 2);
        d.line_to({59.0 + i * 68, 93}, {76.0 + i * 68, 93}, 1.6, ink).detail();
    }
}

// Somebody's turn; in the end it isn't the player's, either
void serving(Drawing& d, const Moment& m) {
    d.box(4, 4, 316, 124, night, 8).depth(6);
    paint_text(d, m.frame == 1 ? "YOU HAVE" : "NOW SERVING", {m.frame == 1 ? 84.0 : 44.0, 18}, 22, smoke);
    // Two entries, so only frames 0 and 1 will do. The texts differ in length, and each therefore
    // brings its own x along.
    constexpr const char* numbers[] = {"3", "4711"};
    paint_text(d, numbers[m.frame], {m.frame == 1 ? 84.0 : 146.0, 54}, 52, m.frame == 1 ? lemon : red);
}

void grandstand(Drawing& d, const Moment& m) {
    // The back row is finished first, with the barrier in front of it, and then the front row is
    // painted over both.
    for (int row = 0; row < 2; ++row) {
        for (int i = 0; i < 6; ++i)
            alien(d,
                  {34 + i * 48.0 + row * 12, 78.0 + row * 44 - std::max(0.0, m.wave(1, scatter(i, row))) * 9},
                  i + row);
        d.part();
        d.box(0, 74.0 + row * 44, 320, 92.0 + row * 44, row ? brick : grape).depth(4);
    }
}

void flag(Drawing& d, const Moment&) {
    d.line_to({8, 4}, {8, 158}, 4, steel);
    d.part();
    const Shape& cloth = d.box(10, 6, 122, 76, white);
    for (int i = 0; i < 24; ++i)
        if ((i + i / 6) % 2)
            d.box(10 + i % 6 * 19.0, 6 + i / 6 * 18.0, 29 + i % 6 * 19.0, 24 + i / 6 * 18.0, ink)
                .detail()
                .on(cloth);
}

// The island, and the bridge

void hut(Drawing& d, const Moment&) {
    d.box(30, 84, 194, 186, tan, 4).depth(8);
    for (double x : {62.0, 96.0, 130.0, 164.0}) d.line_to({x, 90}, {x, 186}, 1.6, cocoa).detail();
    d.box(92, 120, 134, 186, bark, 3).flat();
    d.part();
    // The eaves hang to 96, below the top of the wall at 84, and hide where wall and roof meet.
    d.polygon({{12, 96}, {112, 16}, {212, 96}}, moss, 8).depth(10);
    d.part();
    d.box(134, 100, 188, 120, cream, 2);
    paint_text(d, "HOME", {141, 104}, 11, ink);
}

void palm(Drawing& d, const Moment& m) {
    // A stroke has one width for each of its points: here 9 at the foot, 7 halfway and 6 under the
    // crown.
    d.stroke(curve({{60, 190}, {52, 120}, {70, 50}}), {9, 7, 6}, cocoa).depth(4);
    d.part();
    for (double side : {-1.0, 1.0})
        for (double drop : {10.0, 44.0})
            d.stroke(
                curve(
                    {{70, 48}, {70 + side * 30, 30 + drop * 0.3}, {70 + side * 56, 40 + drop + m.frame * 4}}),
                {6, 9, 3}, leaf);
    d.circle({64, 58}, 8, bark);
    d.circle({78, 60}, 8, bark);
}

// A sandcastle as large as whoever built it. This much of it is on each tower.
void sand_gate(Drawing& d, const Moment&) {
    constexpr Color sand = rgb(232, 196, 124);
    // The battlements reach down to 34 and the wall begins at 30, so they stand in it without a
    // seam. The last one ends at 440, exactly where the wall does.
    for (int i = 0; i < 9; ++i) d.box(4.0 + i * 50, 4, 40.0 + i * 50, 34, sand, 4).flat();
    d.part();
    d.box(4, 30, 440, 50, sand, 4).flat();
    d.part();
    const Shape& arch = d.blob({{170, 220}, {172, 120}, {224, 72}, {276, 120}, {278, 220}}, bark);
    for (double x : {196.0, 224.0, 252.0}) d.line_to({x, 60}, {x, 220}, 3, sand).detail().on(arch);
    for (double x : {70.0, 378.0}) {
        d.ellipse({x, 120}, 20, 30, bark).flat();
        d.ellipse({x, 186}, 24, 14, rose).depth(4);  // a shell
        for (int i = -1; i < 2; ++i) d.line_to({x, 198}, {x + i * 12, 176}, 1.5, brick).detail();
    }
}

void bucket(Drawing& d, const Moment&) {
    d.outline = 4;
    d.stroke(curve({{60, 130}, {130, 32}, {310, 32}, {380, 130}}), {9}, steel);
    d.part();
    const Shape& pail = d.polygon({{30, 130}, {410, 130}, {350, 410}, {90, 410}}, red, 14).depth(30);
    // Drawn wider than the pail, whose sides slant, and cut to them by on(pail).
    d.box(0, 200, 440, 240, lemon).detail().on(pail);
    paint_eyes(d, {220, 300}, 80, 36, {0.8, -0.2});
    d.part();
    // The rim comes last, to cover the ends of the handle and the upper edge of the pail, all of
    // them at 130.
    d.box(16, 112, 424, 150, brick, 16).depth(8);
}

void parasol(Drawing& d, const Moment&) {
    d.outline = 4;
    d.line_to({320, 60}, {320, 540}, 10, cream);
    d.part();
    const Shape& cloth =
        d.blob({{20, 250}, {90, 110}, {320, 30}, {550, 110}, {620, 250}, {470, 224}, {320, 250}, {170, 224}},
               white)
            .depth(20);
    for (int i = 0; i < 3; ++i)
        d.polygon({{320, 20}, {60.0 + i * 200, 270}, {160.0 + i * 200, 270}}, red).detail().on(cloth);
}

void bridge_sign(Drawing& d, const Moment&) {
    d.line_to({128, 90}, {128, 190}, 6, bark);
    d.part();
    d.box(6, 8, 250, 100, tan, 6).depth(6);
    paint_text(d, "BRIDGE", {66, 22}, 26, bark);
    paint_text(d, "PERFECTLY GOOD", {30, 62}, 15, brick);
}

// What somebody reads who has leapt from there
void sky_sign(Drawing& d, const Moment& m) {
    struct Words {
        const char *upper, *lower;
        double upper_x, lower_x;
    };
    constexpr Words words[] = {{"THE BRIDGE", "IS LATE", 62, 106},
                               {"THE BRIDGE", "IS SORRY", 62, 94},
                               {"IT WAS A", "DRAWING", 96, 100}};
    for (double x : {70.0, 290.0}) {
        // The string is longer than what is seen of it: the balloon covers its upper end and the
        // board, painted later, its lower one.
        d.line_to({x, 110}, {x, 200}, 2, bark);
        d.part();
        d.ellipse({x, 62}, 46, 56, x < 100 ? red : lemon).depth(10);
        d.ellipse({x - 16, 40}, 9, 14, white, 20).detail();
        d.part();
    }
    d.box(8, 190, 352, 312, tan, 8).depth(8);
    // One entry for each of the frames 0 to 2, with the x of both lines set by hand to suit their
    // length.
    const Words& said = words[m.frame];
    paint_text(d, said.upper, {said.upper_x, 208}, 30, bark);
    paint_text(d, said.lower, {said.lower_x, 258}, 30, brick);
}

void button(Drawing& d, const Moment&) {
    d.outline = 4;
    const Shape& disc = d.circle({192, 192}, 182, bark).depth(22);
    d.circle({192, 192}, 132, cocoa).flat().on(disc);
    for (Point hole : {Point{150, 150}, {234, 150}, {150, 234}, {234, 234}}) d.circle(hole, 23, ink).flat();
    d.line_to({150, 150}, {234, 234}, 9, cream);
    d.line_to({234, 150}, {262, 96}, 7, cream);
}

// One of the cowboys has got out of his box, and sleeps where players roll. His outline is that of the
// ground.
void sleeper(Drawing& d, const Moment& m) {
    d.outline = 2;
    // The last point and the first are both at 224, so the closing side runs along the floor. The
    // other points are the steps that players roll over, and can't be moved without the ground.
    const Shape& body =
        d.polygon({{0, 224},    {96, 176},   {160, 112},  {288, 112},  {336, 160},  {400, 160}, {432, 128},
                   {464, 128},  {496, 160},  {576, 160},  {640, 128},  {688, 128},  {736, 80},  {768, 64},
                   {928, 64},   {928, 160},  {1072, 160}, {1072, 64},  {1216, 64},  {1248, 80}, {1280, 112},
                   {1376, 112}, {1376, 192}, {1504, 192}, {1504, 112}, {1648, 112}, {1648, 224}},
                  skin);
    // A garment is a band over the full height of the picture, cut to the body. One band begins
    // where the last one ended, except from 336 to 574, where his face stays bare. The body is
    // still used after many more shapes have been added, so a shape must stay where it is while
    // the drawing grows.
    const auto clothe = [&](double from, double to, Color color) -> Shape& {
        return d.box(from, 0, to, m.height, color).flat().on(body);
    };
    clothe(0, 336, cocoa);
    d.polygon({{150, 160}, {316, 160}, {340, 186}, {120, 186}}, brick).flat().on(body);  // the ribbon
    clothe(574, 660, red);
    for (int i = 0; i < 9; ++i)
        d.circle({586.0 + i % 3 * 28, 150.0 + i / 3 * 26}, 5, white).detail().on(body);
    clothe(660, 880, cream);
    for (int i = 0; i < 6; ++i)
        d.line_to({680.0 + i * 38, 0}, {680.0 + i * 38, 224}, 5, rust).detail().on(body);
    for (int i = 0; i < 4; ++i)
        d.line_to({660, 84.0 + i * 38}, {880, 84.0 + i * 38}, 5, rust).detail().on(body);
    clothe(880, 928, bark);
    clothe(928, 1440, sea);
    clothe(1440, 1648, tan);
    d.part();
    d.box(888, 84, 922, 132, lemon, 8).depth(5);
    d.box(897, 96, 913, 120, bark, 4).flat();
    d.part();  // a patch on his knee
    d.box(1118, 86, 1178, 140, teal, 4).flat();
    for (int i = 0; i < 4; ++i) d.line_to({1122.0 + i * 16, 80}, {1122.0 + i * 16, 92}, 2, white).detail();
    d.part();
    const Point star{1560, 158};
    // Five rays, 72 degrees apart, make the star.
    for (int i = 0; i < 5; ++i) d.line_to(star, star + towards(i * 72 + 36) * 26, 7, lemon).flat();
    d.box(1630, 112, 1648, 224, bark).flat();  // the sole
    d.part();
    d.stroke(curve({{352, 176}, {368, 188}, {386, 176}}), {4}, ink).detail();
    d.blob({{440, 196}, {476, 170}, {512, 184}, {552, 170}, {572, 200}, {512, 206}}, bark).depth(6);
    d.ellipse({448, 150}, 20, 14, rose).detail().on(body);
    // Each Z is further right, higher and larger than the last: sizes 26, 34 and 42.
    for (int i = 0; i < 3; ++i) paint_text(d, "Z", {500.0 + i * 44, 88.0 - i * 34}, 26 + i * 8, white);
}

// Who thinks with teleporters: players roll over his brain, whose outline is that of the ground

void thinker(Drawing& d, const Moment&) {
    // From left to right, this is the line that players roll along. It is kept apart from the
    // points that close the shape, which nobody touches.
    const std::vector<Point> lobes{
        {0, 208},    {48, 160},   {112, 128},  {160, 128},  {192, 144},  {208, 160}, {240, 160},
        {288, 112},  {384, 64},   {528, 64},   {528, 176},  {640, 176},  {640, 64},  {784, 64},
        {848, 96},   {896, 144},  {928, 144},  {960, 112},  {992, 96},   {1088, 96}, {1120, 112},
        {1168, 160}, {1216, 160}, {1248, 128}, {1280, 128}, {1376, 224}, {1376, 260}};
    std::vector<Point> outline = lobes;
    // Goes on from the last lobe, down the right side, along the bottom and up to 0, 240, just
    // below the first point. In any other order the outline would cross itself.
    outline.insert(outline.end(), {{1310, 290}, {1300, 527}, {60, 527}, {50, 270}, {0, 240}});
    d.outline = 2;
    const Shape& brain = d.polygon(outline, rose).fade(orchid);
    for (int fold = 0; fold < 66; ++fold) {
        // Three rows of 22 folds. A fold is 58 wide and the next begins 62 further on, so they
        // don't touch within a row. Some start above the lobes, and the last one ends at 1380,
        // past the edge; on(brain) cuts them.
        const Point at{20.0 + fold % 22 * 62, 90.0 + fold / 22 * 56 + scatter(fold) * 30};
        // The sign decides whether a fold goes up first or down first, which keeps the pattern
        // from looking regular.
        const double bend = scatter(fold, 3) < 0.5 ? -26 : 26;
        d.stroke(curve({at, at + Point{10, bend}, at + Point{26, bend * 0.9}, at + Point{34, 0},
                        at + Point{42, -bend * 0.9}, at + Point{58, -bend}}),
                 {5}, shaded(rose, 0.2))
            .detail()
            .on(brain);
    }
    d.part();
    d.blob({{52, 527}, {70, 330}, {250, 262}, {584, 236}, {1010, 262}, {1250, 330}, {1296, 527}}, slime)
        .depth(16)
        .on(brain);
    d.part();
    // His eyes are right below the notch between the lobes, which runs from 528 to 640 and has its
    // middle at 584.
    paint_eyes(d, {584, 204}, 210, 62, {0, -0.8});  // up to where his thoughts are
}

void stars(Drawing& d, const Moment& m) {
    d.outline = 0;
    d.box(0, 0, m.width, m.height, rgb(30, 34, 84)).detail();
    for (int i = 0; i < 60; ++i)
        d.circle({scatter(i) * m.width, scatter(i, 1) * m.height}, 1.4 + scatter(i, 2) * 2.6,
                 rgb(132, 138, 196))
            .detail();
    // The stars spread over whatever size is asked for, but these three have fixed places that
    // suit a picture of 1024 by 1024.
    for (Point middle : {Point{190, 250}, {730, 610}, {330, 850}}) {
        const double radius = 34 + middle.x * 0.06;
        d.circle(middle, radius, rgb(56, 56, 118)).detail();
        d.ellipse(middle, radius * 1.9, radius * 0.2, rgb(78, 76, 142), -16).detail();
    }
}

// A cloud above his head. It shows what he thinks of: a ball, a pizza, a hero.
void thought(Drawing& d, const Moment& m) {
    // No outline for the puffs, so that they melt into one cloud. It is set to 3 again before the
    // thing he thinks of.
    d.outline = 0;
    for (int i = 0; i < 9; ++i)
        d.ellipse({110.0 + i * 92, 190 + m.wave(1, i * 0.3) * 4 + (i % 2) * 26.0}, 108,
                  i % 8 ? 150.0 + (i % 3) * 14 : 96.0, lit(sky, 0.55))
            .detail();
    d.outline = 3;
    const Point middle{480, 170};
    d.part();
    if (m.frame % 3 == 0) {
        d.circle(middle, 84, steel).depth(18);
        d.ellipse(middle + Point{-30, -36}, 26, 14, white, -30).detail();
    } else if (m.frame % 3 == 1) {
        const Shape& crust = d.circle(middle, 104, tan).depth(12);
        d.circle(middle, 86, lemon).flat().on(crust);
        for (int i = 0; i < 7; ++i)
            d.circle(middle + towards(i * 60) * (i < 6 ? 56.0 : 0.0), 15, red).flat().on(crust);
    } else {
        d.circle(middle, 88, skin).depth(12);
        d.blob({{386, 150}, {410, 60}, {480, 34}, {556, 62}, {574, 150}, {480, 112}}, red).depth(10);
        paint_eyes(d, middle + Point{0, 4}, 30, 20, {-0.5, 0.5});
        d.ellipse(middle + Point{0, 52}, 26, 14, ink).flat();
    }
}

// The edge of one, firm enough to roll on
void puff(Drawing& d, const Moment& m) {
    d.outline = 3;
    d.box(6, 2, m.width - 6, 46, white, 12).flat();
    // The tallest puff reaches up to 48 - 42 = 6, still below the top of the bar at 2. The upper
    // edge stays flat that way, and only the lower one is bumpy.
    for (int i = 0; i < 8; ++i) d.ellipse({38.0 + i * 62, 48}, 38, 26.0 + (i % 3) * 8, white).depth(9);
}

// At the barber's: whoever is bald is rolled over

void bald(Drawing& d, const Moment&) {
    d.outline = 3;
    d.polygon({{10, 256}, {18, 150}, {238, 150}, {246, 256}}, white, 6).depth(10);  // the cape
    for (int i = 0; i < 5; ++i) d.line_to({48.0 + i * 40, 168}, {44.0 + i * 42, 256}, 5, chrome).detail();
    d.part();
    const Shape& head = d.box(2, 2, 254, 160, slime, 30).depth(14);
    d.ellipse({66, 22}, 44, 9, white, -4).detail().on(head);  // polished
    d.part();
    paint_eyes(d, {128, 78}, 62, 30, {0.7, -0.6});
    d.part();
    d.stroke(curve({{92, 124}, {128, 140}, {164, 124}}), {5}, ink).detail();
}

// and who isn't
void hairy(Drawing& d, const Moment&) {
    d.outline = 3;
    for (int i = 0; i < 16; ++i)
        d.circle(Point{224, 180} + towards(i * 22.5) * 132, 44 + 10 * scatter(i), bark).depth(10);
    // Covers the inner halves of the 16 curls around it, so that only their outer bows remain as
    // the edge of his hair.
    d.circle({224, 180}, 140, bark).flat();
    for (int i = 0; i < 26; ++i)
        d.circle(Point{224, 180} + towards(i * 67) * (20 + 5.6 * i), 11, lit(bark, 0.16)).detail();
    d.part();
    d.line_to({330, 70}, {376, 22}, 7, neon);  // a comb that never came out again
    for (int i = 0; i < 5; ++i)
        d.line_to({318.0 + i * 12, 82.0 - i * 12}, {300.0 + i * 12, 64.0 - i * 12}, 3, neon);
    d.part();
    d.box(66, 258, 382, 420, slime, 30).depth(14);
    d.part();
    paint_eyes(d, {224, 330}, 76, 34, {0, -0.8});
    d.stroke(curve({{170, 376}, {224, 404}, {278, 376}}), {6}, ink).detail();
}

// The last customer but one: his skull is the way up. Half its size.
void egghead(Drawing& d, const Moment& m) {
    // Moves the corner of the picture to 62, 24, so that the outline can be written in cells of
    // the room. Its 28 cells make up the 448 pixels of the width.
    const auto in = [](double x, double y) { return half::at(x - 62, y - 24); };
    d.outline = 3;
    footing(d, {in(62, 42.2), in(63, 39), in(89, 39), in(90, 42.2)}, white, 4).depth(8);
    d.part();
    const Shape& skull =
        footing(d, {in(62, 40), in(62, 34), in(68, 34), in(78, 24), in(90, 24), in(90, 40)}, slime, 5)
            .depth(18);
    // Runs along the slope of the skull, which rises one for one from 68 to 78, and stays 1.6
    // beneath it.
    d.line_to(in(71, 32.6), in(77, 26.6), 5, white).detail().on(skull);  // polished
    d.part();
    paint_eyes(d, in(82, 31.4), 80, 42, {-0.7, -0.7 + 0.2 * m.wave()});
    d.stroke(curve({in(78, 36.6), in(82, 37.6), in(86, 36.6)}), {4}, ink).detail();
}

// Customers who are in a hurry are done on the way.
void flying_chair(Drawing& d, const Moment& m) {
    d.outline = 3;
    // The place of a jet is also its shift in the wave, so the three don't flicker in step.
    for (const double x : {70.0, 144.0, 218.0})
        d.ellipse({x, 108 + 4 * m.wave(1, x)}, 12, 18, lemon).depth(3);
    d.part();
    d.ellipse({144, 82}, 136, 24, neon).depth(8);
    d.part();
    const Shape& head = d.box(0, 1, 288, 66, m.frame % 2 ? slime : shaded(slime, 0.12), 16).depth(10);
    d.ellipse({60, 14}, 40, 6, white).detail().on(head);
    paint_eyes(d, {144, 34}, 60, 22, {0.5, -0.7});
}

void barber(Drawing& d, const Moment&) {
    d.box(4, 20, 636, 140, night, 18).depth(8);
    d.part();
    paint_text(d, "BALD IS GOOD", {96, 44}, 42, lemon);
    paint_text(d, "HOP, AS LATE AS YOU DARE", {76, 100}, 20, chrome);
    for (double x : {46.0, 594.0}) {
        d.part();
        const Shape& pole = d.box(x - 18, 34, x + 18, 126, white, 14).depth(4);
        for (int i = 0; i < 4; ++i)
            d.line_to({x - 20, 62.0 + i * 24}, {x + 20, 42.0 + i * 24}, 5, neon).detail().on(pole);
    }
}

// The face that is a machine: its wrinkles are the lanes. Half its size.
void machine_face(Drawing& d, const Moment&) {
    d.outline = 4;
    for (double side : {-1.0, 1.0}) d.ellipse({432 + side * 350, 256}, 84, 76, shaded(slime, 0.12)).depth(12);
    d.part();
    // The chin is at 560, below the picture's 544, so the face has no lower edge and seems to go
    // on.
    const Shape& head = d.box(110, 130, 754, 560, slime, 60).depth(30);
    for (int i = 0; i < 5; ++i)
        d.ellipse({432 + (i % 2 ? -170.0 : 170.0), 520 - i * 48.0}, 150, 20, shaded(slime, 0.12))
            .detail()
            .on(head);
    d.part();
    paint_eyes(d, {432, 226}, 150, 56, {0.2, 0.9});
    for (double side : {-1.0, 1.0})
        d.line_to({432 + side * 220, 164}, {432 + side * 90, 178}, 9, moss).flat();
    d.part();
    d.blob({{408, 250}, {456, 250}, {480, 420}, {432, 456}, {384, 420}}, lit(slime, 0.25)).depth(12);
    d.part();
    d.ellipse({432, 500}, 96, 26, ink).flat();
    for (int i = -2; i < 3; ++i) d.box(424.0 + i * 34, 478, 446.0 + i * 34, 496, cream, 3).flat();
}

void shirt_button(Drawing& d, const Moment&) {
    d.circle({32, 32}, 29, neon).depth(6);
    d.circle({32, 32}, 19, lit(neon, 0.35)).flat();
    for (const double x : {25.0, 39.0})
        for (const double y : {25.0, 39.0}) d.circle({x, y}, 3.6, ink).detail();
    d.line_to({25, 25}, {39, 39}, 2, cream).detail();
}

void pimple(Drawing& d, const Moment&) {
    d.circle({48, 48}, 44, rgb(232, 92, 92)).depth(10);
    d.circle({48, 44}, 19, cream).depth(5);
    d.ellipse({30, 26}, 8, 5, rose, -30).detail();
}

// The last hairs of somebody who is about to lose them
void tuft(Drawing& d, const Moment& m) {
    d.outline = 2;
    for (const double side : {-1.0, 0.0, 1.0}) {
        // In frame 0 the three hairs stand close together at 40, 48 and 56, all on y 60. With each
        // frame the outer ones move 18 outwards and 12 up and the middle one 20 up, so in frame 1
        // they are at 22, 48 and 74 and have left the head.
        const Point root{48 + side * (8 + m.frame * 18), 60 - m.frame * (20 - std::abs(side) * 8)};
        d.part();
        d.stroke(curve({root, root + Point{side * 4 + 3, -18}, root + Point{side * 14 - 3, -38}}), {3},
                 cocoa);
    }
}

void machine_hat(Drawing& d, const Moment&) {
    d.outline = 3;
    d.box(2, 49, 894, 64, cocoa, 5).depth(4);
    d.part();
    // The crown is centred at 448, half the width, and ends at 54, inside the brim that starts at
    // 49.
    const Shape& crown = d.box(352, 1, 544, 54, cocoa, 5).depth(6);
    d.box(352, 34, 544, 50, neon).detail().on(crown);
    d.circle({448, 42}, 10, lemon).flat();
}

// A pit full of balls, of a colour for each floor. The players are one more.
void ball_heap(Drawing& d, const Moment& m) {
    constexpr Color colors[] = {rose, sky, honey, leaf, orchid};
    // Five colours, for frames 0 to 4.
    const Color color = colors[m.frame];
    d.outline = 3;
    d.circle({320, 176}, 122, color).depth(18);
    d.ellipse({270, 92}, 34, 16, lit(color, 0.7), -24).detail();
    d.part();
    paint_eyes(d, {320, 150}, 46, 32, {m.frame % 2 ? -0.8 : 0.8, -0.4});
    if (m.frame % 2)
        d.ellipse({320, 214}, 22, 16, ink).flat();
    else
        d.stroke(curve({{276, 206}, {320, 228}, {364, 206}}), {5}, ink).detail();
    for (int row = 0; row < 3; ++row)
        for (int i = 0; i < 13; ++i) {
            const double x = 30 + i * 48.0 + (row % 2) * 24, heap = 60 + 0.35 * std::abs(x - 320);
            const double y = 214 + row * 34 + 14 * scatter(i, row + m.frame * 5);
            // Leaves the big ball visible by lowering the heap in front of it. In the top row at x
            // = 318 the limit is about 55 and a ball would rise at least 72 above 300, so it is
            // left out; at x = 30 the limit is 145 and it stays. The bottom row is never thinned.
            if (row < 2 && 300 - y > heap * 0.9) continue;
            const Color each = i % 4 == 2 ? shaded(color, 0.25) : i % 4 ? color : lit(color, 0.35);
            d.part();
            d.circle({x, y + 20}, 29, each).depth(6);
            if ((i + row * 3) % 5 == 0) paint_eyes(d, {x, y + 14}, 9, 7, {0.3, -0.8});
        }
}

void pit_sign(Drawing& d, const Moment&) {
    d.box(4, 4, 380, 108, cream, 14).depth(6);
    paint_centred(d, "BALL PIT", {192, 20}, 40, brick);
    paint_centred(d, "BALLS ONLY. WE CHECK.", {192, 76}, 17, night);
}

// On each deck of the rocket it is a second later.
void countdown(Drawing& d, const Moment& m) {
    constexpr Color decks[] = {grape, sea, teal, moss, rust, brick};
    constexpr const char* numbers[] = {"5", "4", "3", "2", "1", "0"};
    d.outline = 3;
    // Both arrays have six entries, one for each of the frames 0 to 5, and the colour and the
    // number must stay in step.
    d.box(3, 3, 285, 189, decks[m.frame], 16).depth(8);
    for (double x : {18.0, 270.0})
        for (double y : {18.0, 174.0}) bolt(d, {x, y}, 6);
    d.part();
    paint_centred(d, numbers[m.frame], {100, 34}, 124, lit(decks[m.frame], 0.8));
    d.part();
    // Zero is shown, but nobody stands beside it. The lunch break has the same size and puts its
    // sign or its alien at that very spot.
    if (m.frame == 5) return;
    alien(d, {216, 176}, m.frame);
    d.stroke(curve({{192, 134}, {197, 116}, {216, 106}, {235, 116}, {240, 134}}), {4}, ink)
        .detail();  // his headset
    // He gets louder: his mouth is 8 by 5 in frame 0 and 12 by 11.4 in frame 4.
    d.ellipse({216, 156}, 8 + m.frame, 5 + m.frame * 1.6, ink).flat();
}

// Who should say zero, and says it once one is past him
void lunch_break(Drawing& d, const Moment& m) {
    // Frames 0 to 3 show only the sign; from 4 on he is back and calls out.
    if (m.frame < 4) {
        d.box(152, 64, 276, 128, cream, 8).depth(4);
        paint_centred(d, "AT", {214, 74}, 20, brick);
        paint_centred(d, "LUNCH", {214, 100}, 20, brick);
        return;
    }
    alien(d, {216, 176}, 5);
    d.ellipse({216, 156}, 14, 12, ink).flat();
    d.part();
    paint_speech(d, "LIFT-OFF!", {112, 18}, 19, {206, 146});
}

// The one that was late, and where it stands. Half its size.
void bridge(Drawing& d, const Moment&) {
    d.outline = 4;
    const Shape& stone = d.box(2, 2, 1070, 286, steel, 6).depth(16);
    for (int row = 0; row < 9; ++row)
        for (int i = 0; i < 18; ++i)
            if (scatter(i, row) > 0.45)
                d.box(i * 62.0 + (row % 2) * 30, 14.0 + row * 31, i * 62.0 + 52 + (row % 2) * 30,
                      36.0 + row * 31, shaded(steel, 0.12), 6)
                    .detail()
                    .on(stone);
    d.box(2, 2, 1070, 16, smoke).detail().on(stone);
    d.part();
    paint_eyes(d, {536, 112}, 96, 58, {-0.6, -0.5});
    // The inner ends are higher, at 36 against 64, which gives it a guilty look.
    for (double side : {-1.0, 1.0}) d.line_to({536 + side * 152, 64}, {536 + side * 60, 36}, 9, slate).flat();
    d.part();
    d.stroke(curve({{450, 232}, {536, 200}, {622, 232}}), {9}, ink).detail();
    for (double side : {-1.0, 1.0}) d.ellipse({536 + side * 180, 190}, 44, 24, rose).detail().on(stone);
    d.part();
    for (double x : {60.0, 770.0}) {
        d.box(x, 44, x + 250, 130, cream, 12).depth(6);
        paint_centred(d, x < 100 ? "SORRY," : "TRAFFIC.", {x + 125, 70}, 36, brick);
    }
}

// What stands on it
void car(Drawing& d, const Moment& m) {
    // One paint for each of the frames 0 to 2, each with a word of its own further down.
    constexpr Color paints[] = {lemon, neon, mint};
    d.outline = 2.5;
    for (double x : {32.0, 128.0}) d.circle({x, 80}, 14, ink);
    d.part();
    const Shape& body = d.box(2, 32, 158, 82, paints[m.frame], 9).depth(7);
    d.box(26, 38, 134, 54, ice, 5).flat();
    d.box(2, 32, 158, 36, white).detail().on(body);
    d.part();
    for (double x : {54.0, 104.0}) {
        d.ellipse({x, 50}, 13, 11, slime).flat();
        paint_eyes(d, {x, 47}, 5, 4, {0, 0});
    }
    paint_centred(d, m.frame == 0 ? "HONK" : m.frame == 1 ? "HONK?" : "SIGH", {80, 62}, 12, ink);
}

void bridge_leg(Drawing& d, const Moment&) {
    d.outline = 4;
    d.polygon({{40, 0}, {150, 0}, {136, 420}, {54, 420}}, shaded(steel, 0.1)).depth(14);
    d.part();
    // Foot upwards, each piece hides the end of another: the sock covers the end of the leg at
    // 420, and the shoe then covers the lower end of the sock.
    d.box(46, 372, 144, 430, neon, 8).depth(8);  // socks
    d.part();
    d.blob({{4, 478}, {12, 436}, {80, 420}, {150, 424}, {162, 478}}, bark).depth(12);
}

// The one way in to the functions above, which can't be named from outside. The sizes are more
// than a frame: most functions have their coordinates written for just this size and don't scale,
// so a new size needs new coordinates. Only shelf, sleeper, stars and puff ask the moment for its
// width or height, and even they do so for a part of what they paint.
const Table<Motif> pictures{
    {"spr_ufo_insert", insert, 64, 64},
    {"spr_ufo_bulb", bulb, 64, 96},
    {"spr_ufo_post", post, 32, 64},
    {"spr_ufo_nose", nose, 448, 384},
    {"spr_ufo_slot", slot, 160, 192},
    {"spr_ufo_tilt", tilt, 448, 192},
    {"spr_ufo_chromeball", chrome_ball, 1024, 1024},
    {"spr_ufo_chromecap", chrome_cap, 2080, 704},
    {"spr_ufo_chromehead", chrome_head, 2032, 800},
    {"spr_ufo_nothing", nothing},
    {"spr_ufo_planet", planet, 640, 640},
    {"spr_ufo_jackpot", jackpot, 320, 96},
    {"spr_ufo_shelf", shelf, 256, 200},
    {"spr_ufo_cone", cone, 640, 512},
    {"spr_ufo_lunchbreak", lunch_break, 288, 192},
    {"spr_ufo_porthole", porthole, 128, 128},
    {"spr_ufo_flames", flames, 256, 192},
    {"spr_ufo_chicken", chicken, 640, 540},
    {"spr_ufo_egg", egg, 128, 130},
    {"spr_ufo_nest", nest, 256, 96},
    {"spr_ufo_pilot", pilot, 232, 160},
    {"spr_ufo_waiting", waiting, 224, 144},
    {"spr_ufo_serving", serving, 320, 128},
    {"spr_ufo_grandstand", grandstand, 320, 136},
    {"spr_ufo_flag", flag, 128, 160},
    {"spr_ufo_hut", hut, 224, 188},
    {"spr_ufo_palm", palm, 132, 192},
    {"spr_ufo_bridgesign", bridge_sign, 256, 192},
    {"spr_ufo_trouserbutton", button, 384, 384},
    {"spr_ufo_hull", hull, 2016, 408},
    {"spr_ufo_innerhull", hull, 992, 224},
    {"spr_ufo_skysign", sky_sign, 360, 320},
    {"spr_ufo_sandgate", sand_gate, 448, 224},
    {"spr_ufo_bucket", bucket, 440, 416},
    {"spr_ufo_parasol", parasol, 640, 544},
    {"spr_ufo_sleeper", sleeper, 1648, 224},
    {"spr_ufo_thinker", thinker, 1376, 528},
    {"spr_ufo_stars", stars, 1024, 1024},
    {"spr_ufo_thought", thought, 960, 400},
    {"spr_ufo_puff", puff, 512, 96},
    {"spr_ufo_bald", bald, 256, 256},
    {"spr_ufo_hairy", hairy, 448, 424},
    {"spr_ufo_egghead", egghead, 448, 296},
    {"spr_ufo_flyingchair", flying_chair, 288, 128},
    {"spr_ufo_barber", barber, 640, 160},
    {"spr_ufo_face", machine_face, 896, 544},
    {"spr_ufo_hat", machine_hat, 896, 64},
    {"spr_ufo_tuft", tuft, 96, 64},
    {"spr_ufo_pimple", pimple, 96, 96},
    {"spr_ufo_shirtbutton", shirt_button, 64, 64},
    {"spr_ufo_countdown", countdown, 288, 192},
    {"spr_ufo_ballheap", ball_heap, 640, 320},
    {"spr_ufo_pitsign", pit_sign, 384, 112},
    {"spr_ufo_bridge", bridge, 1072, 288},
    {"spr_ufo_car", car, 160, 96},
    {"spr_ufo_leg", bridge_leg, 192, 480},
};

}  // namespace

}  // namespace art

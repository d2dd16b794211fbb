// A department store on the night before Christmas: nine floors of gifts, and its roof.

#include <array>

#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

constexpr Color white = rgb(255, 255, 255);
// m.frame indexes this list unchecked, so a parcel has frames 0 to 5, and the ribbons must stay as
// many as the papers. Frame 3 puts a red ribbon on honey paper. The banners of year() take their
// colours from here too.
constexpr std::array papers{red, teal, grape, honey, sea, leaf};
constexpr std::array ribbons{cream, lemon, honey, red, ice, rose};

void bow(Drawing& d, Point knot, double size, Color color) {
    for (const double side : {-1.0, 1.0}) {
        d.ellipse(knot + Point{side * size, -size * 0.45}, size, size * 0.55, color, side * 22)
            .depth(size / 5);
        d.ellipse(knot + Point{side * size, -size * 0.45}, size * 0.45, size * 0.2, shaded(color), side * 22)
            .detail();
    }
    d.circle(knot, size * 0.42, lit(color, 0.2)).flat();
}

void parcel(Drawing& d, const Moment& m) {
    const Color paper = papers[m.frame], ribbon = ribbons[m.frame];
    // The reference is kept while more shapes are added, here and wherever on() is used below, so
    // a shape has to stay at its place in memory as the drawing grows.
    const Shape& box = d.box(2, 2, m.width - 2, m.height - 2, paper, 3).depth(9);
    for (int i = 0; i < 12; ++i) {
        // Four columns 33 apart and three rows 38 apart, with the middle row pushed 16 to the
        // right. For i = 5, column 1 of row 1, that gives 14 + 33 + 16 = 63 across and 24 + 38 =
        // 62 down.
        const Point dot{14 + i % 4 * 33.0 + i / 4 % 2 * 16, 24 + i / 4 * 38.0};
        if (m.frame % 2)
            d.circle(dot, 5, lit(paper, 0.35)).detail().on(box);
        else
            d.line_to(dot + Point{-8, 8}, dot + Point{8, -8}, 3, shaded(paper, 0.22)).detail().on(box);
    }
    d.box(m.width / 2 - 9, 2, m.width / 2 + 9, m.height - 2, ribbon).flat().on(box);
    d.box(2, m.height * 0.55, m.width - 2, m.height * 0.55 + 16, ribbon).flat().on(box);
    d.part();
    bow(d, {m.width / 2, m.height * 0.55 + 8}, 17, ribbon);
}

// What a house-high kitchen table is set with

void mill_cap(Drawing& d, const Moment& m) {
    // Only the width follows the sprite, while the heights are fixed, which lets the still mill
    // and the turning one share this cap. Both add the face after it, so that it lies on top.
    d.part();
    d.box(1, 2, m.width - 1, 92, rust, 22).depth(20);
    d.box(14, 88, m.width - 14, 102, honey, 3).flat();
}

void mill(Drawing& d, const Moment& m) {
    const double mid = m.width / 2;
    d.box(1, 96, m.width - 1, m.height - 1, bark, 6).depth(30);
    // Cap and face keep their size, and a taller sprite just gets more rings. At a height of 400
    // they start at 150, 224, 298 and 372; the next would be past 380.
    for (double y = 150; y < m.height - 20; y += 74) {
        d.box(1, y, m.width - 1, y + 12, shaded(bark, 0.45)).detail();
        d.box(1, y + 16, m.width - 1, y + 22, cocoa).detail();
    }
    mill_cap(d, m);
    paint_eyes(d, {mid, 46}, 28, 15, {0.2, 0.5});
    d.stroke(curve({{mid - 22, 72}, {mid, 78}, {mid + 22, 70}}), {4}, shaded(rust, 0.6)).detail();
}

void grinding_mill(Drawing& d, const Moment& m) {  // its head turns, and the face goes round with it
    mill_cap(d, m);
    // One whole beat is a full turn. The cosine narrows the face as it turns aside, and the sine
    // carries it sideways. At a sixth of a beat, 60 degrees, width is 0.5, so the eyes shrink from
    // 28 to 14 and the face sits about 48.5 right of the middle.
    const double turned = 2 * pi * m.beat, width = std::cos(turned);
    // From about 78 degrees on, and all the way round the back, there is just the cap to see.
    // Leaving here also keeps a negative width out of the square root below.
    if (width < 0.2) return;
    const Point face{m.width / 2 + 56 * std::sin(turned), 42};
    paint_eyes(d, face, 28 * width, 15 * std::sqrt(width), {0, -0.6});
    d.ellipse(face + Point{0, 30}, 16 * width, 10, ink).detail();
}

void shaker(Drawing& d, const Moment& m) {  // it hangs, and is never quite empty
    const double mid = m.width / 2, foot = m.height;
    const Shape& glass = d.box(1, 1, m.width - 1, foot - 84, ice, 6).depth(24);
    // The filling is measured up from the foot and is 176 high whatever the sprite's height, so a
    // taller shaker gains empty glass above it.
    d.box(1, foot - 260, m.width - 1, foot - 84, white).flat().on(glass);
    d.box(20, 1, 34, foot - 90, white).detail().see_through(0.6);
    d.part();
    d.box(1, foot - 88, m.width - 1, foot - 3, steel, 16).depth(14);
    for (const double side : {-1.0, 0.0, 1.0}) d.ellipse({mid + side * 36, foot - 12}, 9, 5, ink).detail();
    paint_eyes(d, {mid, foot - 56}, 28, 14, {0, 0.8});
}

void jelly(Drawing& d, const Moment& m) {
    // What stands higher leans further: the corners at y = 90 stay put, the shoulders take half
    // the lean, and the top takes all of it. When wave() is 1, lean is 5, so the shoulders move by
    // 2.5 and the red ball goes from 48 to 53.
    const double lean = 5 * m.wave(), squash = 3 * m.wave(2);
    d.ellipse({48, 92}, 46, 7, smoke).depth(3);
    d.part();
    const Color taste = m.says("green") ? leaf : rose;
    d.blob({{8, 90},
            {14 + lean / 2, 56 + squash},
            {30 + lean, 40 + squash},
            {66 + lean, 40 + squash},
            {82 + lean / 2, 56 + squash},
            {88, 90}},
           taste)
        .depth(9)
        .see_through(0.92);
    for (double x : {26.0, 48.0, 70.0})
        d.line_to({x, 86}, {x + lean * 0.8, 58 + squash}, 2.4, lit(taste, 0.5)).detail();
    d.part();
    d.circle({48 + lean, 34 + squash}, 9, red).depth(3);
    paint_eyes(d, {48 + lean * 0.7, 64 + squash}, 11, 6, {lean / 6, -0.4});
}

// The clock that one runs around

void hour(Drawing& d, const Moment& m) {
    d.circle({64, 64}, 58, cream).depth(9);
    const int number = m.frame + 1;
    // Two digits start 16 further left than one, which keeps the number in the middle of the dial:
    // frame 8 writes 9 from 46, and frame 9 writes 10 from 30. day() and floor_number() do the
    // same with offsets of their own.
    paint_text(d, std::to_string(number), {number > 9 ? 30.0 : 46.0, 38}, 52, brick);
}

void clock_hand(Drawing& d, const Moment& m) {
    // Only the shaft stretches with the sprite. It ends 16 beyond the back of the head, so no gap
    // opens between the two at any width.
    d.box(20, 26, m.width - 60, 38, honey, 5).depth(4);
    d.polygon({{m.width - 76, 4}, {m.width - 2, 32}, {m.width - 76, 60}}, honey, 5).depth(6);
    d.circle({32, 32}, 28, orange).depth(8);
}

void chime(Drawing& d, const Moment& m) {
    const double swing = 12 * m.wave();
    // From here on the origin is the point that the bell hangs from, so it swings about that point
    // and not about its middle. The clapper moves the other way inside it: a swing of 12 puts it
    // at -8.4. The placement is put back at the end, or later shapes would be turned too.
    d.place = Placement{}.at({64, 4}).turned(swing).scaled(0.9);
    d.line_to({0, 0}, {0, 22}, 3, steel);
    d.blob({{-18, 24}, {18, 24}, {28, 76}, {46, 96}, {-46, 96}, {-28, 76}}, honey).depth(11);
    d.circle({swing * -0.7, 102}, 9, rust);
    d.place = {};
}

// The living room

void armchair(Drawing& d, const Moment& m) {
    constexpr std::array covers{moss, brick, grape, sea};
    // Frames 0 to 3 only, since the index isn't checked. The lists in relative(), year() and
    // notice() set the same limit.
    const Color cover = covers[m.frame];
    d.box(24, 8, 168, 170, shaded(cover, 0.15), 30).depth(14);
    for (int i = 0; i < 6; ++i) d.circle({58 + i % 3 * 38.0, 52 + i / 3 * 42.0}, 4, honey).detail();
    d.part();
    d.box(4, 96, 46, 182, cover, 16).depth(8);
    d.box(146, 96, 188, 182, cover, 16).depth(8);
    d.box(40, 128, 152, 178, lit(cover, 0.12), 10).depth(8);
    for (double x : {20.0, 172.0}) d.line_to({x, 182}, {x, 190}, 5, bark);
}

void cheese_hole(Drawing& d, const Moment&) {
    d.circle({96, 96}, 92, shaded(rgb(184, 132, 32), 0.45)).flat();
    d.ellipse({104, 108}, 76, 74, shaded(rgb(184, 132, 32), 0.25)).detail();
}

// One runs along their smiles: the rails in the room follow these lips.
void relative(Drawing& d, const Moment& m) {
    constexpr std::array hairs{smoke, orchid, honey, rust};
    constexpr std::array walls{moss, sea, brick, grape};
    const Color hair = hairs[m.frame];
    // The flag is tested twice because of the painting order: beard or hair goes beneath the face,
    // and cap or glasses go on top of it. Frames 0 and 2 are bearded.
    const bool bearded = m.frame % 2 == 0;
    d.box(2, 2, 510, 510, honey, 10).depth(16);
    d.box(26, 26, 486, 486, shaded(walls[m.frame], 0.25), 4).flat();
    d.part();
    if (bearded)
        d.blob({{70, 250}, {442, 250}, {430, 400}, {330, 476}, {182, 476}, {82, 400}}, hair).depth(12);
    else
        d.ellipse({256, 190}, 214, 158, hair).depth(14);
    d.ellipse({256, 262}, 188, 196, skin).depth(22);
    d.part();
    // One list serves both the teeth and the lips around them, so those two can't drift apart. The
    // rails don't read it, so a point moved here has to be moved there as well.
    const std::vector<Point> lips{{68, 288}, {160, 380}, {352, 380}, {444, 288}};
    const Shape& teeth = d.polygon(lips, cream, 6).flat();
    for (double x = 108; x < 420; x += 37)
        d.line_to({x, 284}, {x, 384}, 2.5, shaded(cream, 0.3)).detail().on(teeth);
    d.stroke(lips, {7}, brick).flat();
    paint_eyes(d, {256, 176}, 84, 34, {0, 0.6});
    d.ellipse({256, 236}, 40, 32, rose).depth(9);
    if (bearded) {  // and a cap, against the cold
        d.blob({{92, 124}, {150, 44}, {330, 34}, {424, 128}}, red).depth(10);
        d.box(78, 108, 436, 138, white, 14).depth(6);
    } else {
        for (const double x : {172.0, 340.0}) d.circle({x, 176}, 58, ice).detail().see_through(0.25);
        d.circle({256, 48}, 40, hair).depth(9);
    }
}

void fairy_lights(Drawing& d, const Moment& m) {
    const auto wire = curve({{0, 6}, {m.width / 2, 30}, {m.width, 6}});
    d.stroke(wire, {1.6}, moss);
    constexpr std::array lamps{red, honey, sky, leaf};
    for (int i = 0; i < 4; ++i) {
        // This follows the sag of the wire, which hangs 24 lower in the middle than at its ends.
        // At a width of 128 the first and last lamps are 16 from the edges, so copies set side by
        // side keep the spacing of 32.
        const double x = 16 + i * 32, y = 6 + 24 * std::sin(x / m.width * pi);
        const bool on = (i + m.frame) % 2;
        if (on) d.circle({x, y + 9}, 14, lamps[i]).detail().see_through(0.3).soft(5);
        d.ellipse({x, y + 8}, 5, 8, on ? lit(lamps[i]) : shaded(lamps[i], 0.4));
    }
}

// The calendar

void day(Drawing& d, const Moment& m) {
    d.box(3, 3, 93, 61, m.frame % 2 ? cream : lemon, 4).depth(5);
    const int number = m.frame + 1;
    paint_text(d, std::to_string(number), {number > 9 ? 25.0 : 38.0, 16}, 32, m.frame % 3 ? brick : moss);
}

void candle(Drawing& d, const Moment& m) {
    d.box(14, 48, 50, 127, m.frame % 2 ? rose : red, 4).depth(8);
    d.blob({{12, 54}, {20, 44}, {44, 44}, {52, 56}, {44, 66}, {36, 58}, {26, 72}, {18, 60}}, cream).flat();
    d.part();
    d.circle({32, 26}, 24, lemon).detail().see_through(0.35).soft(7);
    d.blob({{32 + 5 * m.wave(), 4}, {43, 28}, {32, 42}, {21, 28}}, orange).flat();
    d.ellipse({32, 32}, 5, 8, lemon).detail();
}

// Here and there

void mouse(Drawing& d, const Moment& m) {
    d.stroke(curve({{24, 78}, {6, 66}, {2, 84}}), {3, 2}, rose);
    d.ellipse({58, 62}, 42, 30 + 2 * m.wave(), steel).depth(9);
    d.ellipse({58, 74}, 26, 16, smoke).detail();
    d.part();
    d.ellipse({98, 46}, 22, 17, steel, 12).depth(5);
    for (double x : {84.0, 102.0}) d.circle({x, 26}, 11, rose).depth(3);
    d.circle({119, 49}, 4, ink).detail();
    for (double x : {96.0, 108.0}) d.line_to({x - 4, 42}, {x + 4, 43}, 2, ink).detail();  // fast asleep
}

void tree(Drawing& d, const Moment& m) {
    d.box(52, 164, 76, 190, bark, 2).depth(5);
    d.part();
    // From the bottom tier up, so that each laps over the one below it. The tiers begin at y = 90,
    // 46 and 2 and are 78 high, which makes them overlap by 34.
    for (int i = 2; i >= 0; --i) {
        const double y = 44 + i * 44, half = 26 + i * 16;
        d.polygon({{64, y - 42}, {64 + half, y + 36}, {64 - half, y + 36}}, i % 2 ? moss : shaded(moss, 0.15),
                  6)
            .depth(9);
    }
    for (int i = 0; i < 9; ++i) {
        // The sine of 2.3 radians a step scatters the baubles without random numbers, so they keep
        // their places from frame to frame. Only the colours move on: baubles 0, 3 and 6 are red
        // in frame 0, and 2, 5 and 8 in frame 1.
        const double y = 44 + i * 13, half = 8 + i * 4.5;
        d.circle({64 + half * std::sin(i * 2.3), y}, 6, (i + m.frame) % 3 ? honey : red);
    }
    d.part();
    d.polygon(
         {{64, 0}, {70, 12}, {82, 13}, {72, 21}, {76, 33}, {64, 26}, {52, 33}, {56, 21}, {46, 13}, {58, 12}},
         lemon, 1)
        .depth(3);
}

void stocking(Drawing& d, const Moment& m) {
    d.line_to({28, 0}, {28, 14}, 2, moss);
    d.stroke({{28, 34}, {28, 76}, {50, 92}}, {16, 15, 14}, m.frame ? leaf : red).depth(7);
    d.box(8, 12, 48, 34, white, 7).depth(4);
}

void floor_number(Drawing& d, const Moment& m) {
    d.box(4, 4, 124, 156, brick, 10).depth(8);
    d.box(14, 14, 114, 146, shaded(brick, 0.4), 6).flat();
    const int number = m.frame + 1;
    paint_text(d, std::to_string(number), {number > 9 ? 25.0 : 45.0, 44}, 68, honey);
    for (int i = 0; i < 6; ++i) d.circle({24 + i * 16.0, 22}, 3, i % 2 ? red : lemon).detail();
}

void moon(Drawing& d, const Moment& m) {
    d.circle({128, 128}, 126, lemon).detail().see_through(0.16).soft(12);
    d.circle({128, 128}, 92, lemon).depth(26);
    for (const Point crater : {Point{76, 92}, Point{186, 150}, Point{110, 190}})
        d.circle(crater, 13, honey).detail().see_through(0.6);
    d.part();
    if (m.frame == 0) {  // it hasn't seen anybody yet
        for (const double x : {96.0, 150.0})
            d.stroke(curve({{x - 14, 116}, {x, 124}, {x + 14, 116}}), {4}, bark).detail();
        d.circle({126, 162}, 7, bark).detail();
    } else {
        paint_eyes(d, {122, 116}, 30, 20, {-0.8, 0.7});
        d.stroke(curve({{92, 158}, {122, 150}, {152, 162}}), {5}, bark).detail();
    }
}

void chimney_top(Drawing& d, const Moment& m) {
    const Shape& stack = d.box(6, 18, m.width - 6, m.height, brick, 2).depth(9);
    // Rows are added down to the sprite's lower edge, so one painter suits both of its names in
    // the table. Bricks are 24 by 11 on a grid of 28 by 14, and odd rows are shifted by 14.
    // Starting at i = -1 fills the left end of those rows, where that brick spans -6 to 18.
    for (int row = 0; 34 + row * 14 < m.height; ++row)
        for (int i = -1; i < 3; ++i)
            d.box(8 + i * 28 + row % 2 * 14, 34 + row * 14, 32 + i * 28 + row % 2 * 14, 45 + row * 14,
                  (row + i) % 3 ? rust : shaded(rust, 0.2), 1)
                .detail()
                .on(stack);
    d.part();
    d.box(0, 8, m.width, 26, slate, 2).depth(4);
    d.blob({{0, 12}, {8, 2}, {m.width / 2, 5}, {m.width - 8, 0}, {m.width, 12}, {m.width / 2, 14}}, white)
        .flat();
}

void year(Drawing& d, const Moment& m) {
    constexpr std::array words{"LAST YEAR", "THIS YEAR", "NEXT YEAR", "OLD YEARS"};
    const double sag = m.frame * 5;
    d.polygon({{4, 14}, {252, 14 + sag}, {252, 66 + sag}, {4, 66}}, papers[m.frame], 3).depth(6);
    // The banner drops by sag over a width of 248, and for such small angles dividing by 4.3 turns
    // the drop into degrees: 15 gives about 3.5. This is undone before the two strings are drawn,
    // as they hang straight.
    d.place = Placement{}.at({24, 24}).turned(sag / 4.3);
    paint_text(d, words[m.frame], {0, 0}, 26, cream);
    d.place = {};
    for (double x : {8.0, 248.0}) d.line_to({x, 0}, {x, 20}, 2, steel);
}

void scenery(Drawing& d, const Moment& m) {  // nobody was meant to see it from here
    d.box(4, 4, 156, 186, tan, 2).depth(5);
    for (double x : {10.0, 76.0, 142.0}) d.box(x, 4, x + 12, 190, cocoa, 1).flat();
    d.line_to({16, 180}, {146, 14}, 5, cocoa);
    d.part();
    d.box(38, 74, 124, 106, cream, 2).flat();
    paint_text(d, m.frame ? "TREE" : "DOOR", {48, 82}, 17, bark);
}

void notice(Drawing& d, const Moment& m) {
    constexpr std::array<std::array<std::string_view, 2>, 4> boards{
        {{"RETURN", "TO SENDER"}, {"GIFTS FOR", "NOBODY"}, {"NO REFUNDS", "NO MERCY"}, {"DO NOT", "SHAKE"}}};
    d.box(3, 3, 221, 93, m.frame ? cream : lemon, 5).depth(6);
    d.box(11, 11, 213, 85, red, 3).detail();
    // Laying the paper colour over the red box again leaves a red frame 4 wide, so this choice of
    // colour has to match the one for the board.
    d.box(15, 15, 209, 81, m.frame ? cream : lemon, 2).detail();
    paint_text(d, boards[m.frame][0], {26, 22}, 21, red);
    paint_text(d, boards[m.frame][1], {26, 51}, 21, red);
}

// A row with a size belongs to a painter with coordinates made for that size, so change them
// together. Rows without one belong to painters that fit themselves to m.width, and some to
// m.height. One row can hold several names with a space between them, as the two jellies do.
const Table<Motif> pictures{
    {"spr_strongcold_parcel", parcel, 128, 128},
    {"spr_strongcold_mill", mill},
    {"spr_strongcold_grindingmill", grinding_mill},
    {"spr_strongcold_shaker", shaker},
    {"spr_strongcold_jelly spr_strongcold_greenjelly", jelly, 96, 96},
    {"spr_strongcold_hour", hour, 128, 128},
    {"spr_strongcold_hand", clock_hand},
    {"spr_strongcold_chime", chime, 128, 112},
    {"spr_strongcold_armchair", armchair, 192, 192},
    {"spr_strongcold_relative", relative, 512, 512},
    {"spr_strongcold_hole", cheese_hole, 192, 192},
    {"spr_strongcold_lights", fairy_lights, 128, 48},
    {"spr_strongcold_day", day, 96, 64},
    {"spr_strongcold_candle", candle, 64, 128},
    {"spr_strongcold_mouse", mouse, 128, 96},
    {"spr_strongcold_tree", tree, 128, 192},
    {"spr_strongcold_stocking", stocking, 64, 112},
    {"spr_strongcold_floor", floor_number, 128, 160},
    {"spr_strongcold_moon", moon, 256, 256},
    {"spr_strongcold_chimney", chimney_top},
    {"spr_strongcold_smokestack", chimney_top},
    {"spr_strongcold_year", year, 256, 96},
    {"spr_strongcold_scenery", scenery, 160, 192},
    {"spr_strongcold_notice", notice, 224, 96},
};

}  // namespace

}  // namespace art

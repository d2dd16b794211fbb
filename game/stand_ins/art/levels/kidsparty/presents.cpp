// Music, balloons, presents and lemonade, each as large as a room

#include <algorithm>
#include <array>
#include <cmath>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/levels/kidsparty/giants.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// The music. Its keys, its cassette and its loudspeakers are a way home.

constexpr half::InRoom in_music{0, 4};

void boombox_front(Drawing& d, const Moment&) {
    const auto& in = in_music;
    in.box(d, 6, 28, 106, 50.4, slate, 4).fade(night).flat();
    // The dots go down before the window, which therefore covers those behind it. In y they run
    // from 31 in steps of 1.6, so the tenth and last row lies at 45.4, still inside the front that
    // ends at 50.4.
    for (double x = 9; x < 105; x += 1.6)
        for (double y = 31; y < 46; y += 1.6) d.circle(in(x, y), 3, shaded(night, 0.4)).detail();
    const Shape& window = in.box(d, 46, 31, 74, 45, lit(lemon, 0.2), 9).depth(8);
    in.box(d, 46, 31, 74, 33.6, rose, 0).detail().on(window);
    for (const double y : {34.6, 42.4, 43.4}) in.box(d, 48, y, 72, y + 0.3, tan, 0).detail().on(window);
    in.box(d, 50, 34, 70, 41.4, cocoa, 50).detail().on(window);
}

void boombox(Drawing& d, const Moment&) {
    const auto& in = in_music;
    const Color shell = mix(red, rose, 0.3);
    in.box(d, 2, 22, 86, 30, shell, 4).depth(10);
    // The stripes stand 3 apart, so int(x) % 4 is 0 at 12, 24, 36 and so on: one mint stripe, then
    // three lemon ones. Another step or start changes that rhythm.
    for (double x = 6; x < 84; x += 3) in.box(d, x, 26.4, x + 1.8, 28.6, int(x) % 4 ? lemon : mint, 3).flat();
    in.box(d, 2, 22, 86, 22.8, lit(shell, 0.4), 3).flat();
    // One colour for each key in the list below. key runs through both together, so a fourth key
    // without a fourth colour would read past the end of the array.
    const Color keys[] = {cream, sky, lemon};
    int key = 0;
    // The first entry names std::array so that the type of the list can be deduced; the bare
    // braces after it take their type from there.
    for (const auto& [left, top, right] :
         {std::array{30.0, 19.0, 33.0}, {33.0, 18.0, 36.0}, {74.0, 20.0, 78.0}}) {
        d.part();
        in.box(d, left, top, right, 22.4, keys[key++], 5).depth(6);
    }
    // This mark belongs to the second key, which reaches from 33 to 36, and has to move along with
    // it.
    d.polygon(in({{34, 19}, {35.4, 20}, {34, 21}}), ink).detail();
    d.part();
    in.box(d, 52, 4, 58, 21, steel, 8).depth(10);  // the handle
    in.box(d, 53, 10, 57, 19.6, night, 8).depth(4);
    d.part();
    footing(d, in({{2, 29.6}, {8, 30}, {26, 30}, {26, 43}, {8, 43}, {8, 64}, {2, 64}}), shell, 3).depth(10);
    for (const double y : {33.0, 38.0}) {
        d.circle(in(16, y + 1.6), 30, night).depth(5);
        d.line_to(in(16, y + 1.6), in(17, y + 0.2), 3, cream).detail();
    }
    d.part();
    footing(d,
            in({{20, 46},
                {36, 46},
                {36, 50},
                {66, 50},
                {66, 46},
                {104, 46},
                {104, 20},
                {110, 20},
                {110, 64},
                {20, 64}}),
            shell, 3)
        .depth(10);
    // Each column has two lamps at least. If scatter gives 0.7, the column gets 2 + int(3.5) = 5
    // lamps, up 0 to 4: three green ones and two yellow ones. Red starts at the sixth lamp, so it
    // needs a scatter of 0.8 or more. The lamps are stacked upwards from 61, 1.6 apart. Nothing
    // here reads the Moment, so the level doesn't move with the music.
    for (int i = 0; i < 18; ++i)  // how loud it is
        for (int up = 0; up < 2 + int(5 * scatter(i, 3)); ++up)
            in.box(d, 27 + i * 4, 61 - up * 1.6, 29.6 + i * 4, 62.2 - up * 1.6,
                   up > 4   ? red
                   : up > 2 ? lemon
                            : leaf,
                   2)
                .flat();
}

// The absolute value keeps thump at zero or above, so the rings only grow from their size at rest.
// The inner ones grow more: with the wave at 1 the radii go from 168 to 177, from 120 to 133.5 and
// from 62 to 80, which looks as if the middle came forward. The rim of 214 has to stay larger than
// the widest of them.
void cone(Drawing& d, const Moment& m) {
    const double thump = 9 * std::abs(m.wave(1));
    d.circle({256, 256}, 236, ink).depth(10);
    d.circle({256, 256}, 214, slate).depth(12);
    d.part();
    d.circle({256, 256}, 168 + thump, night).depth(16);
    d.circle({256, 256}, 120 + thump * 1.5, mix(night, grape, 0.4)).detail();
    d.part();
    d.circle({256, 256}, 62 + thump * 2, orchid).depth(14);
    // The screws sit at 225, halfway between the slate disc (214) and the outer ring (236). With a
    // radius of 7 they touch neither edge.
    for (int i = 0; i < 8; ++i) d.circle(Point{256, 256} + towards(i * 45) * 225, 7, smoke).detail();
}

// Six teeth stand 60 degrees apart, and one full beat turns them by 60 degrees. Each then stands
// where its neighbour was, so the loop has no visible jump. With another number of teeth the angle
// per beat has to change as well.
void reel(Drawing& d, const Moment& m) {
    d.circle({96, 96}, 88, cream).depth(8);
    d.circle({96, 96}, 56, night).detail();
    for (int i = 0; i < 6; ++i)
        d.line_to(Point{96, 96} + towards(i * 60 - m.beat * 60) * 40,
                  Point{96, 96} + towards(i * 60 - m.beat * 60) * 60, 8, cream)
            .detail();
}

// Nearly empty: it has been a long party.
void battery(Drawing& d, const Moment&) {
    const Shape& body = d.box(10, 0, 192, 64, honey, 9).depth(9);
    d.box(10, 0, 74, 64, ink, 0).detail().on(body);
    d.box(0, 20, 12, 44, steel, 4).depth(3);
    // The first of the four cells is the lit one. They are 14 wide and 22 apart, so the last ends
    // at 170, before the end of the body at 192.
    for (int i = 0; i < 4; ++i)
        d.box(90 + i * 22, 22, 104 + i * 22, 42, i ? shaded(honey, 0.3) : red, 3).detail();
}

// It has rolled out of the jack's box.
void toy_block(Drawing& d, const Moment&) {
    const Shape& wood = d.box(0, 0, 96, 96, lemon, 9).depth(9);
    d.box(10, 10, 86, 86, lit(sky, 0.2), 6).detail().on(wood);
    for (const double side : {-1.0, 1.0}) {
        d.circle({48 + side * 15, 40}, 10, cream).depth(2);
        d.circle({48 + side * 15, 44}, 4.5, ink).detail();
    }
    d.stroke(curve({{32, 66}, {48, 60}, {64, 66}}), {4}, brick).bare();
}

// A dog of long balloons. Whoever twisted it had a big breath.

constexpr half::InRoom in_dog{24, 2};

// Draws one balloon with a streak of light along its longer side: near the top if it lies, near
// the left edge if it stands. A square one counts as standing. The streak starts 2.4 after one end
// and stops 5 before the other, so a balloon has to be longer than 7.4 or the streak runs
// backwards. The ear, 11.4 high, keeps a streak of 4.
void balloon_part(Drawing& d, double left, double top, double right, double foot, Color color) {
    d.part();
    const Shape& skin = in_dog.box(d, left, top, right, foot, color, 10).fade(shaded(color, 0.18)).depth(14);
    const bool lies = right - left > foot - top;
    if (lies)
        d.line_to(in_dog(left + 2.4, top + 1.6), in_dog(right - 5, top + 1.6), 8, lit(color, 0.6))
            .detail()
            .on(skin);
    else
        d.line_to(in_dog(left + 1.7, top + 2.4), in_dog(left + 1.7, foot - 5), 8, lit(color, 0.6))
            .detail()
            .on(skin);
}

// The order is that of twisting: tail and legs first, then the body over the legs, then neck, head
// and ear. What comes later lies on top.
void balloon_dog(Drawing& d, const Moment&) {
    const auto& in = in_dog;
    const Color rubber = lit(rose, 0.1);
    footing(d, in({{28, 44}, {34, 41}, {38, 41}, {38, 44}}), rubber, 6).depth(8);
    balloon_part(d, 26.5, 20, 30.5, 34, rubber);  // its tail
    d.circle(in(31, 27), 13, brick).depth(3);
    d.line_to(in(30, 26), in(34.6, 27), 9, rubber);
    balloon_part(d, 34, 23.9, 41.4, 44, rubber);
    balloon_part(d, 70, 31.6, 77, 44, rubber);
    balloon_part(d, 40.6, 23.9, 70.8, 32, rubber);
    balloon_part(d, 70, 11.9, 77.2, 32, rubber);
    balloon_part(d, 76.6, 11.9, 94, 19, rubber);
    balloon_part(d, 78, 17.6, 82.4, 29, orchid);  // an ear
    // Knots over the places where balloons meet: leg and body, body and neck, neck and head, head
    // and ear. They come after the balloons to hide the joints, and a balloon that is moved needs
    // its knot moved too.
    for (const Point& at : {in(41, 28), in(70.4, 31.6), in(77, 15.4), in(80.2, 18)}) {
        d.part();
        d.circle(at, 15, brick).depth(5);
        d.circle(at, 6, shaded(brick)).detail();
    }
    d.part();
    d.circle(in(94.4, 15), 24, ink).depth(5);
    d.ellipse(in(94, 14.4), 7, 5, cream).detail();
    d.stroke(curve({in(85, 17), in(88, 18.2), in(91.6, 17)}), {3.4}, brick).bare();
}

// A board that floats up there, and a balloon giraffe that hangs its head down in the way. It is a nervous
// one.
void floating_board(Drawing& d, const Moment&) {
    // The board brings its own origin, as it shares none with the other pictures. Its coordinates
    // can't be compared with those of the dog or the presents.
    constexpr half::InRoom in{106, 4};
    d.part();
    const Shape& back = in.box(d, 107, 17, 134, 21, sky, 9).fade(shaded(sky, 0.2)).depth(12);
    for (int i = 0; i < 6; ++i)
        d.circle(in(110 + i * 4.2, 19 + i % 2 * 0.6), 12, lit(sky, 0.4)).detail().on(back);
    d.line_to(in(109, 17.9), in(130, 17.9), 6, lit(sky, 0.7)).detail().on(back);
}

void balloon_giraffe(Drawing& d, const Moment& m) {
    // Frame 0 is the quiet picture: smaller eyes that look down and aside, and nostrils instead of
    // an open mouth. From frame 1 on the eyes are wide, and pupils and mouth tremble with the same
    // wave.
    const bool awake = m.frame > 0;
    const Shape& neck = d.box(0, 0, 80, 150, honey, 14).depth(12);
    // The spots change sides at x 22 and 60, with radii 11, 9 and 7 in turn. The last one lies at
    // y 108, where the head begins, so the head drawn afterwards hides its lower half.
    for (int i = 0; i < 7; ++i)
        d.circle({22.0 + i % 2 * 38, 12.0 + i * 16}, 11 - i % 3 * 2, rust).detail().on(neck);
    d.part();
    d.box(0, 108, 80, 207, lit(honey, 0.15), 20).depth(10);
    for (const double x : {19.0, 61.0}) {
        const Point eye{x, 140};
        if (awake) {
            d.circle(eye, 19, cream).depth(3);
            d.circle(eye + Point{2 * m.wave(3), 0}, 5, ink).detail();
        } else {
            d.circle(eye, 15, cream).depth(3);
            d.circle(eye + Point{-6, 5}, 7, ink).detail();
        }
    }
    d.ellipse({40, 186}, 26, awake ? 17 : 13, lit(rose, 0.3)).detail();
    if (awake)
        d.ellipse({40, 190}, 13, 10 + 2 * m.wave(3), brick).detail();
    else
        for (const double x : {27.0, 53.0}) d.circle({x, 181}, 3, brick).detail();
}

// A mountain of presents. Something looks out of each.

constexpr half::InRoom in_gifts{42, 20};

// Knot is the x at which the ribbon stands and around which the bow and the dark slot are centred.
// From the top down the parts follow closely: lid to 2.8, slot from 3 to 7.6, crosswise ribbon
// from 9.6. A taller lid or a lower slot would run into the next one.
void present(Drawing& d, double left, double top, double right, double foot, Color wrap, Color ribbon,
             double knot) {
    const auto& in = in_gifts;
    d.part();
    const Shape& box = in.box(d, left, top, right, foot, wrap, 3).depth(12);
    // Odd rows are shifted by 2, half the distance between diamonds. The last row may hang over
    // the foot: a box 25 high gets eight rows, the last one at top + 28.8, which is why the
    // diamonds are drawn on the box.
    for (int row = 0; row * 3.4 < foot - top; ++row)
        for (int i = 0; left + i * 4 < right; ++i) {
            const Point at = in(left + 1.4 + i * 4 + row % 2 * 2, top + 5 + row * 3.4);
            d.polygon({at + Point{0, -11}, at + Point{11, 0}, at + Point{0, 11}, at + Point{-11, 0}},
                      lit(wrap, 0.3))
                .detail()
                .on(box);
        }
    in.box(d, knot - 1.6, top, knot + 1.6, foot, ribbon, 0).detail().on(box);
    in.box(d, left, top + 9.6, right, top + 11.6, ribbon, 0).detail().on(box);
    d.part();
    const Shape& lid = in.box(d, left - 0.5, top, right + 0.4, top + 2.8, lit(wrap, 0.12), 5).depth(7);
    in.box(d, knot - 1.6, top, knot + 1.6, top + 2.8, lit(ribbon, 0.2), 0).detail().on(lid);
    // Half the width of the slot, at most 9. The box from 121 to 135.2 is 14.2 wide and gets 7.1 -
    // 1 = 6.1, so the slot keeps off its sides. That holds as long as the knot of a narrow box is
    // near its middle.
    const double gap = std::min(9.0, (right - left) / 2 - 1);  // to look out of
    in.box(d, knot - gap, top + 3, knot + gap, top + 7.6, ink, 20).flat();
    d.part();
    for (const double side : {-1.0, 1.0})
        d.blob({in(knot, top + 1.6), in(knot + side * 3, top + 0.2), in(knot + side * 5, top + 1.6),
                in(knot + side * 3, top + 3)},
               ribbon)
            .depth(5);
    d.circle(in(knot, top + 1.6), 12, shaded(ribbon, 0.15)).depth(3);
}

// The feet are all at 60. The highest present comes first, so the lower ones may overlap it with
// their lids, which stand out by about half a unit on either side.
void present_mountain(Drawing& d, const Moment&) {
    present(d, 135, 24, 196, 60, grape, lemon, 156);
    present(d, 121, 35, 135.2, 60, orange, cream, 128);
    present(d, 84, 35, 110, 60, teal, rose, 97);
    // A plain box without a slot fills the space between the teal present, which ends at 110, and
    // the orange one, which begins at 121.
    in_gifts.box(d, 108.6, 45, 121.4, 60, brick, 3).depth(8);
    present(d, 44, 45, 84.4, 60, red, honey, 63);
    d.part();
    // This small bow sits over x 156, the knot of the highest present, and follows it if that one
    // moves.
    for (const double side : {-1.0, 1.0})
        d.blob(
             in_gifts({{156, 23.6}, {156 + side * 2, 21.8}, {156 + side * 3.4, 22}, {156 + side * 3.2, 24}}),
             honey)
            .depth(6);
    in_gifts.box(d, 154.4, 22, 157.6, 24.2, orange, 8).depth(4);
}

// A string of lights; each glows in its turn.
void lights(Drawing& d, const Moment& m) {
    d.line_to({0, 7}, {m.width, 7}, 2, honey);
    for (int i = 0; i * 32 + 16 < m.width; ++i) {
        // Every fourth lamp is lit, and dividing the frame by 2 holds each state for two frames.
        // Lamp 0 is lit in frames 0 and 1, lamp 3 in frames 2 and 3, so the light wanders to the
        // left and is back after eight frames.
        const bool bright = (i + m.frame / 2) % 4 == 0;
        const Color color = paper[i % std::size(paper)];
        d.part();
        if (bright) d.circle({i * 32.0 + 16, 24}, 20, lit(color, 0.5)).detail().see_through(0.35);
        d.ellipse({i * 32.0 + 16, 22}, 7, 11, bright ? lit(color, 0.6) : color).depth(bright ? 0 : 4);
    }
}

// Lemonade, as high as the room. One is drunk without being asked.

constexpr half::InRoom in_glass{40, 4};

// Puts slanting stripes along a straight straw. Step has length 1 and across stands at right
// angles to it, so wide is half the width of a stripe. One begins every 64 and is 30 long, its far
// edge shifted by 20. The last may run past the end, hence on(straw). From and to have to differ,
// since their distance is a divisor.
void stripes_along(Drawing& d, const Shape& straw, Point from, Point to, double wide) {
    const double far = length(to - from);
    const Point step = (to - from) * (1 / far), across{-step.y * wide, step.x * wide};
    for (double at = 0; at < far; at += 64) {
        const Point a = from + step * at, b = from + step * (at + 30);
        d.polygon({a - across, b - across, b + across + step * 20, a + across + step * 20}, red)
            .detail()
            .on(straw);
    }
}

void lemonade(Drawing& d, const Moment&) {
    const auto& in = in_glass;
    const Shape& straw = d.line_to(in(83.5, 13), in(58, 42), 15, cream);
    stripes_along(d, straw, in(83.5, 13), in(58, 42), 24);
    d.part();
    // The drink comes after the straw and lets it shine through, so the straw looks dipped in.
    const Shape& drink = d.polygon(in({{47, 17}, {84, 17}, {84, 42}, {47, 42}}), lit(lemon, 0.1))
                             .fade(honey)
                             .flat()
                             .see_through(0.8);
    d.line_to(in(47, 17.2), in(84, 17.2), 5, cream).detail().on(drink);
    // The three different salts keep place and size of a bubble independent of one another. With
    // scatter between 0 and 1 the centres stay within 49 to 83 and 18.6 to 41.6, inside the drink.
    for (int i = 0; i < 70; ++i)
        d.circle(in(49 + 34 * scatter(i), 18.6 + 23 * scatter(i, 4)), 2.5 + 6 * scatter(i, 9), cream)
            .detail()
            .see_through(0.55)
            .on(drink);
}

// Shares its origin with the lemonade, so the walls at 46 to 49 and 82 to 85 cover the edges of
// the drink at 47 and 84. Moving one picture's origin alone would open a gap.
void glass(Drawing& d, const Moment&) {
    const auto& in = in_glass;
    for (const auto& [left, top, right, foot] :
         {std::array{46.0, 14.0, 49.0, 37.0}, {82.0, 12.0, 85.0, 42.4}}) {
        d.part();
        const Shape& wall = in.box(d, left, top, right, foot, lit(ice, 0.2), 9).depth(6);
        in.box(d, left + 0.6, top + 1.4, left + 1.2, foot - 2, cream, 4).detail().on(wall);
    }
    for (const auto& [left, top, right] : {std::array{54.0, 26.0, 62.0}, {71.0, 20.0, 78.0}}) {
        d.part();
        const Shape& cube = in.box(d, left, top, right, top + 5.4, ice, 10).depth(9).see_through(0.85);
        d.line_to(in(left + 1, top + 1.2), in(right - 3, top + 1.2), 5, cream).detail().on(cube);
        d.line_to(in(left + 1.4, top + 4.4), in(left + 3, top + 2.6), 3, cream).detail().on(cube);
    }
    d.part();  // half a slice of lemon swims on top
    footing(d, in({{57.6, 16}, {73.4, 16}, {71.6, 20.6}, {68, 23}, {63, 23}, {59.4, 20.6}}), honey, 14)
        .depth(5);
    d.polygon(in({{59, 16.5}, {72, 16.5}, {70.4, 20}, {67.4, 21.8}, {63.6, 21.8}, {60.6, 20}}), cream, 10)
        .detail();
    // Each wedge spans 34 degrees and the next starts after 40, which leaves 6 degrees of pith
    // between them. The four reach from -78 to 76, just short of the half circle.
    for (int i = 0; i < 4; ++i) {
        const double from = -78 + i * 40, to = from + 34;
        const Point core = in(65.5, 16.8);
        d.polygon({core, core + towards(from) * 76, core + towards(to) * 76}, lemon, 4).detail();
    }
    d.part();
    const Shape& straw = footing(d,
                                 in({{82, 12},
                                     {85.6, 12},
                                     {89, 15.8},
                                     {111, 27},
                                     {120, 27},
                                     {150, 42},
                                     {150, 45},
                                     {119, 29.6},
                                     {110, 29.6},
                                     {84, 17.4}}),
                                 cream, 4)
                             .depth(8);
    // The straw bends twice and stripes_along knows only straight lines, so each stretch gets its
    // own call. The ends follow the outline above and change with it.
    stripes_along(d, straw, in(84, 14.6), in(110.6, 28), 60);
    stripes_along(d, straw, in(111, 28.2), in(119.6, 28.2), 60);
    stripes_along(d, straw, in(120.6, 28.4), in(150, 43.2), 60);
}

// The sizes given here match the coordinates in the functions: the cone is centred on 256 in 512,
// the reel on 96 in 192. Change both together.
const Table<Motif> pictures{
    {"spr_kidsparty_boomboxfront", boombox_front},
    {"spr_kidsparty_boombox", boombox},
    {"spr_kidsparty_cone", cone, 512, 512},
    {"spr_kidsparty_reel", reel, 192, 192},
    {"spr_kidsparty_battery", battery, 192, 64},
    {"spr_kidsparty_block", toy_block, 96, 96},
    {"spr_kidsparty_balloondog", balloon_dog},
    {"spr_kidsparty_board", floating_board},
    {"spr_kidsparty_giraffe", balloon_giraffe},
    {"spr_kidsparty_gifts", present_mountain},
    {"spr_kidsparty_lights", lights},
    {"spr_kidsparty_lemonade", lemonade},
    {"spr_kidsparty_glass", glass},
};

}  // namespace

}  // namespace art

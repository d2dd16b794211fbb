/*
 * Draws the room-sized things of the desert, from skull, snake and lasagne to tuba, thermometer
 * and barcode, and hands them out by name through the table at the end. Most are laid out in half
 * cells, so that the picture fits the ground that is run on. Lasagne, snake and marble track share
 * one type that holds the line of the ground: it makes bands that follow the line and tells its
 * height at a given x, so that mince, scales and screws sit on it. Within a function the order of
 * the calls matters, as later shapes are laid over earlier ones.
 */
#include <algorithm>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What the older desert is made of, as large as its rooms
namespace art {

namespace {

constexpr Color bone = rgb(214, 196, 178), hollow = rgb(74, 54, 84);

// A cow's skull, at half its size: below, one runs along its jaw; home leads over its head.
void cow_skull(Drawing& d, const Moment& m) {
    // The outline goes once round from the left horn. Each wound is a notch 14 wide and 6.5 deep
    // in the top edge, one from 40.5 and one from 108.5.
    const Shape& skull = footing(d,  // with two old wounds
                                 {half::at(0, 25), half::at(25, 0), half::at(40.5, 0), half::at(40.5, 6.5),
                                  half::at(54.5, 6.5), half::at(54.5, 0), half::at(108.5, 0),
                                  half::at(108.5, 6.5), half::at(122.5, 6.5), half::at(122.5, 0),
                                  half::at(143, 0), half::at(168, 25), half::at(137, 56), half::at(32, 56)},
                                 bone, 8)
                             .depth(26);
    for (const double side : {-1.0, 1.0}) {  // from its horns to its cheeks
        // Mirrors a point about x = 84, the middle of the skull, so both halves come from one set
        // of numbers: 84 away lands on 0 or on 168, the tips of the horns.
        const auto at = [&](double x, double y) { return half::at(84 + side * x, y); };
        d.polygon({at(84, 25), at(59, 0), at(48, 0), at(58, 18), at(62, 33), at(76, 33)}, shaded(bone, 0.22))
            .detail()
            .on(skull);
        d.ellipse(at(30, 21), 13 * half::cell, 10 * half::cell, hollow, side * 14).flat().on(skull);
        // The shift is not multiplied by the side, so both eyes look the same way instead of
        // squinting.
        d.circle(at(30, 21) + Point{m.wave(0.5) * 40, 10}, 2.2 * half::cell, lemon).detail();
        d.circle(at(30, 21) + Point{m.wave(0.5) * 40, 10}, 0.9 * half::cell, ink).detail();
        d.ellipse(at(6, 40), 2.4 * half::cell, 5 * half::cell, hollow, side * 12).detail().on(skull);
    }
    d.stroke({half::at(80, 1), half::at(86, 7), half::at(82, 12), half::at(87, 18)}, {9, 8, 6, 3}, hollow)
        .detail()
        .on(skull);
    for (int i = 0; i < 17; ++i) {  // it should have brushed them
        d.part();
        // Teeth are 5.4 wide in steps of 6.1. The first starts at 33 and the last ends at 136,
        // just inside the jaw, which runs from 32 to 137. The sixth and the twelfth are missing,
        // and every fourth from the third on is yellow.
        const double left = 33 + i * 6.1;
        if (i == 5 || i == 11) continue;
        d.box(left * half::cell, 50.5 * half::cell, (left + 5.4) * half::cell, 56 * half::cell,
              i % 4 == 2 ? shaded(honey, 0.2) : lit(bone, 0.4), 6)
            .depth(8);
    }
}

// The line that is run on, in cells, and what lies below it
struct Surface {
    // They have to go from left to right. Two may share an x, which makes an upright step, as the
    // tail has at 84.
    std::vector<Point> steps;

    // Finds the first step to the right of x and goes in a straight line to it from the one
    // before: on the lasagne x = 10 lies halfway between {0, 37} and {20, 17}, which gives 27. At
    // an upright step the later point counts. The divisor can't be zero, since the step found lies
    // beyond x and the one before does not. But x must not be left of the first step, and has to
    // be less than the last one's.
    double high(double x) const {
        const auto after = std::ranges::find_if(steps, [&](Point step) { return step.x > x; });
        const Point from = *(after - 1), to = *after;
        return from.y + (to.y - from.y) * (x - from.x) / (to.x - from.x);
    }
    // Makes a band by going along the line at one depth and back at the other. Depth is measured
    // straight down, so the band looks thinner on a slope.
    Shape& layer(Drawing& d, double from, double to, Color color) const {
        std::vector<Point> edge;
        for (const Point& step : steps) edge.push_back(half::at(step.x, step.y + from));
        // Counting down inside the test lets the unsigned index reach 0 and stop there without
        // wrapping round.
        for (std::size_t i = steps.size(); i-- > 0;) edge.push_back(half::at(steps[i].x, steps[i].y + to));
        return d.polygon(edge, color);
    }
};

// The last hill is lasagne. Somebody has eaten two steps into it.
void lasagne(Drawing& d, const Moment&) {
    const Surface hill{{{0, 37}, {20, 17}, {40, 17}, {56, 1}, {106, 1}, {106, 0}, {146, 0}}};
    constexpr Color dough = rgb(246, 206, 120), sauce = rgb(190, 54, 44), cheese = rgb(255, 236, 170);
    // How far below the surface the next layer starts. The dough begins 1.6 into a sauce that is 2
    // thick, and the next sauce begins 3.4 down, 0.2 before this dough ends. These overlaps keep
    // gaps from showing between the layers. The four start at 0.4, 3.8, 7.2 and 10.6.
    double deep = 0.4;
    for (int i = 0; i < 4; ++i) {
        d.part();
        hill.layer(d, deep, deep + 2, i % 2 ? sauce : shaded(sauce, 0.12)).flat();
        hill.layer(d, deep + 1.6, deep + 3.6, dough).flat();
        // Each layer starts its mince 5 further right than the one above, so the crumbs don't line
        // up in columns.
        for (double x = 3 + i * 5; x < 144; x += 13)  // mince falls out
            d.circle(half::at(x, hill.high(x) + deep + 0.9), 9, bark).detail();
        deep += 3.4;
    }
    d.part();
    // The cheese comes last, because it has to cover the upper edge of the first sauce, which
    // starts at 0.4.
    hill.layer(d, 0, 1, cheese).flat();
    for (double x = 4; x < 144; x += 9) {
        const double y = hill.high(x);
        // The remainder gives drips of uneven length that stay the same in each frame: at x = 4
        // one ends 3.08 below the surface, at x = 13 only 1.61.
        d.line_to(half::at(x, y + 0.6), half::at(x, y + 1.6 + std::fmod(x * 0.37, 1.6)), 9, cheese).flat();
    }
}

// A rattlesnake that sleeps down the whole hill. Meatballs roll along its back.
constexpr Color scales = rgb(176, 132, 74), diamond = rgb(104, 66, 58), belly = rgb(226, 196, 132);

// The two numbers bound where scales are drawn, and have to lie within the back, since each one
// asks it for its height. The skin itself always covers the whole back.
void snakeskin(Drawing& d, const Surface& back, double from, double to) {
    const Shape& skin = back.layer(d, 0, 7, scales).flat();
    back.layer(d, 5.4, 7, belly).detail();
    for (double x = from; x < to; x += 1.5)
        d.line_to(half::at(x, back.high(x) + 5.4), half::at(x, back.high(x) + 7), 1.5, diamond).detail();
    for (double x = from + 3; x < to; x += 8) {
        const Point middle = half::at(x, back.high(x) + 2.7);
        const double wide = 3.2 * half::cell, high = 2 * half::cell;
        // From large to small, so that each smaller diamond stays visible on the one before: dark,
        // light, dark.
        for (const double size : {1.0, 0.62, 0.3})
            d.polygon({middle + Point{-wide * size, 0}, middle + Point{0, -high * size},
                       middle + Point{wide * size, 0}, middle + Point{0, high * size}},
                      size == 0.62 ? belly : diamond)
                .detail()
                .on(skin);
    }
}

void snake_tail(Drawing& d, const Moment& m) {
    snakeskin(d,
              {{{12, 0},
                {14, 0},
                {26, 6},
                {60, 6},
                {76, 14},
                {84, 14},
                {84, 20},
                {98, 20},
                {98, 14},
                {110, 14},
                {130, 24}}},
              15, 128);
    // The rattle grows from 2 to 3.75 towards the body. Only the first four rings shake, each a
    // little out of step with the last; the two nearest the body keep still. The last ring ends at
    // 13.6, past the 12 where the skin begins, so no gap is left.
    for (int i = 0; i < 6; ++i) {  // it hears who comes
        d.part();
        const double size = 2 + i * 0.35, shake = i < 4 ? m.wave(1, i * 0.2) * 3 : 0;
        d.box(i * 2.2 * half::cell, (3.6 - size / 2) * half::cell + shake, (i * 2.2 + 2.6) * half::cell,
              (3.6 + size / 2 + 1) * half::cell + shake, i % 2 ? honey : belly, 10)
            .depth(8);
    }
}

void snake_head(Drawing& d, const Moment& m) {
    snakeskin(d, {{{0, 0}, {34, 0}, {50, 8}, {84, 8}, {94, 3}, {112, 3}}}, 1, 110);
    d.part();
    // The tongue goes before the head, which then hides its root at 134. The root keeps still
    // while the rest waves, and the second tip starts from the same moving point as the fork, so
    // the two don't come apart.
    d.stroke({half::at(134, 11.5), half::at(140, 12 + m.wave()), half::at(143.5, 10.5 + m.wave())}, {9, 7, 3},
             red);
    d.stroke({half::at(140, 12 + m.wave()), half::at(143.5, 14 + m.wave())}, {7, 3}, red);
    d.part();
    d.polygon({half::at(104, 3), half::at(136, 3), half::at(136, 11), half::at(132, 14), half::at(112, 14),
               half::at(102, 10)},
              scales)
        .depth(24);
    d.stroke(curve({half::at(136, 10), half::at(126, 11), half::at(116, 9.5)}), {3, 5, 2}, diamond).detail();
    d.circle(half::at(131, 6.6), 10, diamond).detail();
    d.part();
    d.ellipse(half::at(120, 6.6), 2.4 * half::cell, 1.9 * half::cell, lemon);
    d.ellipse(half::at(120.3, 6.6), 0.6 * half::cell, 1.6 * half::cell, ink).detail();
    d.box(117 * half::cell, 4 * half::cell, 123 * half::cell, 5.6 * half::cell, shaded(scales, 0.25), 4)
        .flat();
}

// The room is its tube: brass all around whoever runs through it, and a bell where he comes out
void tuba(Drawing& d, const Moment&) {
    constexpr Color brass = rgb(222, 164, 62);
    // Each line is the middle of a pipe, in half cells, and is drawn one half cell thick. The
    // second and the last return to their first point to close a loop.
    const std::vector<std::vector<Point>> tube{
        {{0, 20}, {5, 20}, {5, 3}, {146, 3}},
        {{35, 13}, {93, 13}, {93, 20}, {35, 20}, {35, 13}},
        {{146, 13}, {104, 13}, {104, 20}, {118, 20}, {118, 19}, {127, 19}},
        {{129, 31},
         {129, 77.4},
         {122.4, 84},
         {53, 84},
         {53, 87},
         {41, 87},
         {41, 84},
         {11.6, 84},
         {5, 77.4},
         {5, 47},
         {93, 47},
         {93, 30},
         {0, 30}},
        {{18, 58}, {104, 58}, {104, 30}, {116, 30}, {116, 73}, {18, 73}, {18, 58}}};
    for (const auto& line : tube) {
        std::vector<Point> placed;
        for (const Point& point : line) placed.push_back(half::at(point.x, point.y));
        d.part();
        d.stroke(placed, {half::cell}, brass).depth(9);
        // Moves the same points 5 up for the gleam. This has to wait until the brass has been
        // drawn from them.
        for (Point& point : placed) point = point + Point{0, -5};
        d.stroke(placed, {2.5}, cream).detail().see_through(0.6);
    }
    d.part();
    std::vector<Point> bell = curve(
        {half::at(112, 13), half::at(128, 14.4), half::at(137, 18), half::at(142, 23), half::at(146, 30)});
    // The corners are added after the smoothing, so they stay sharp and only the flare of the bell
    // is round.
    bell.push_back(half::at(146, 12));
    bell.push_back(half::at(112, 12));
    d.polygon(bell, brass).depth(20);
}

// Whoever runs up its tube is what it shows.
void thermometer(Drawing& d, const Moment&) {
    constexpr Color board = rgb(128, 92, 78), glass = rgb(196, 208, 214), mercury = rgb(176, 40, 40);
    const auto box = [&](double left, double top, double right, double bottom, Color color) -> Shape& {
        return d.box(left * half::cell, top * half::cell, right * half::cell, bottom * half::cell, color, 4);
    };
    box(0, 20, 14, 81, board).depth(10);
    box(20, 20, 33, 92, board).depth(10);
    d.part();
    // The left tube ends with its board at 81, the right one runs on to 86, into the bulb.
    for (const double x : {12.4, 20.0}) box(x, 20, x + 1.6, x < 14 ? 81 : 86, glass).flat();
    d.part();
    // One mark for each half cell, with every fifth longer. On the left they stop before 80,
    // because that board ends at 81.
    for (int i = 0; i < 60; ++i) {
        const double y = 22 + i;
        const bool long_one = i % 5 == 0;
        d.line_to(half::at(22.2, y), half::at(long_one ? 24.6 : 23.4, y), long_one ? 3 : 1.5, cream).detail();
        if (y < 80)
            d.line_to(half::at(11.8, y), half::at(long_one ? 9.4 : 10.6, y), long_one ? 3 : 1.5, cream)
                .detail();
    }
    const char* degrees_of_heat[][2] = {{"REALLY", "HOT"}, {"REALLY", "HOT"}, {"VERY", "HOT"},
                                        {"RATHER", "HOT"}, {"", "HOT"},       {"", "WARM"}};
    for (int i = 0; i < 6; ++i) {
        const auto& [how, hot] = degrees_of_heat[i];
        paint_text(d, how, half::at(1, 24 + i * 10), 24, honey);
        // The top row gets its first word twice, the second time 2 higher, for one degree more
        // than the row below.
        if (i == 0) paint_text(d, how, half::at(1, 22 + i * 10), 24, honey);
        paint_text(d, hot, half::at(25.2, 24 + i * 10), 24, i < 5 ? honey : ice);
    }
    d.part();
    // Cuts a circle around {17, 86} to a rectangle. Each point of the rim is first moved into the
    // allowed heights; reach is half the circle's width at that height, and x is held within it
    // and then within the sides. With radius 13.5 and y held at 81, reach is about 12.5. The
    // rectangle has to come within the radius of the middle, or the root would be of a negative
    // number.
    const auto bulb = [&](double left, double top, double right, double bottom, double radius, Color color) {
        std::vector<Point> edge;  // only where there is wall
        for (int i = 0; i < 72; ++i) {
            const Point rim = Point{17, 86} + towards(i * 5) * radius;
            const double y = std::clamp(rim.y, top, bottom),
                         reach = std::sqrt(radius * radius - (y - 86) * (y - 86));
            edge.push_back(half::at(std::clamp(std::clamp(rim.x, 17 - reach, 17 + reach), left, right), y));
        }
        d.polygon(edge, color).flat();
    };
    // Glass goes first and mercury on top, 1.5 smaller, which leaves a rim of glass. The three
    // pieces leave out what lies left of 20 between 81 and 93.
    for (const auto& [radius, color] : {std::pair{13.5, glass}, {12.0, mercury}}) {
        bulb(20, 60, 40, 99.4, radius, color);
        bulb(0, 93, 20, 99.4, radius, color);
        bulb(0, 60, 14, 81, radius, color);
    }
}

// A marble run out of somebody's toy box
void marble_track(Drawing& d, const Moment& m) {
    // Turns the last character, '1' to '3', into 0 to 2. It picks from three paints, so the name
    // has to end in one of those.
    const int which = m.name.back() - '1';
    constexpr Color paints[] = {mix(red, tan, 0.3), mix(honey, tan, 0.3), mix(sea, tan, 0.2)};
    const Surface track{which == 1 ? std::vector<Point>{{0, 14}, {80, 14}, {108, 0}, {114, 0}}
                        : which    ? std::vector<Point>{{0, 0}, {16, 0}, {44, 14}, {124, 14}}
                                   : std::vector<Point>{{0, 0}, {20, 0}, {48, 14}, {138, 14}}};
    // The posts come before the track and reach down to the edge of the picture. Their blocks take
    // the next paint in the list, and the third track goes back to the first.
    for (const double x : {54.0, 84.0}) {  // what it stands on
        d.part();
        d.box(x * half::cell, 17 * half::cell, (x + 2) * half::cell, m.height, tan, 4).depth(8);
        d.box((x - 1) * half::cell, 18 * half::cell, (x + 3) * half::cell, 20 * half::cell,
              paints[(which + 1) % 3], 6)
            .depth(6);
    }
    d.part();
    track.layer(d, 0, 4, paints[which]).depth(10);
    track.layer(d, 0.3, 0.9, lit(paints[which], 0.4)).detail();
    // The screws stop 2 half cells before the right edge. As the height is asked for at each one,
    // the picture may be at most 2 wider than its track.
    for (double x = 4; x < m.width / half::cell - 2; x += 8) {
        d.circle(half::at(x, track.high(x) + 2.4), 10, shaded(paints[which], 0.4)).detail();
        d.line_to(half::at(x, track.high(x) + 2.4) + Point{-6, -6},
                  half::at(x, track.high(x) + 2.4) + Point{6, 6}, 2, cream)
            .detail();
    }
}

// The rock between the gorges has eaten whoever told the tale. Home leads through his mouth.
void cave_man(Drawing& d, const Moment& m) {
    constexpr Color face = rgb(196, 128, 96), hair = rgb(84, 48, 56);
    const double x = m.width / 2;
    const Shape& head = d.box(0, 0, m.width, 31 * half::cell, face).depth(20);
    std::vector<Point> fringe{half::at(0, 0), half::at(30, 0), half::at(30, 17)};
    // The hairline runs from right to left, with its points in turn at 8 and 5.2. The distance
    // from the middle one lowers the sides by up to 2.1, so the fringe hangs from 10.1 at the
    // right to 5.2 in the middle.
    for (int i = 0; i <= 14; ++i)
        fringe.push_back(half::at(27.5 - i * 1.8, (i % 2 ? 5.2 : 8) + std::abs(i - 7) * 0.3));
    fringe.push_back(half::at(0, 17));
    d.polygon(fringe, hair).detail().on(head);
    for (const double side : {-1.0, 1.0}) {
        const Point eye{x + side * 5.6 * half::cell, 13 * half::cell};
        d.part();
        d.circle(eye, 3 * half::cell, cream);
        d.circle(eye + Point{14 * m.wave(), 6}, 1.2 * half::cell, ink).detail();
        // The inner end of each brow is 10 lower than the outer one, which makes him frown.
        d.line_to(eye + Point{side * 56, -44}, eye + Point{-side * 50, -34}, 14, hair).flat();
    }
    d.part();
    d.blob(
         {{x, 14 * half::cell}, {x + 56, 20 * half::cell}, {x, 21.6 * half::cell}, {x - 56, 20 * half::cell}},
         mix(face, red, 0.25))
        .depth(12);
    d.part();
    d.box(1.5 * half::cell, 26 * half::cell, 28.5 * half::cell, 31 * half::cell, brick, 12).flat();
    // Eight places for teeth, 3.1 apart and 2.6 wide, and the fourth is a gap.
    for (int i = 0; i < 8; ++i)
        if (i != 3)
            d.box((3 + i * 3.1) * half::cell, 28 * half::cell, (5.6 + i * 3.1) * half::cell, 31 * half::cell,
                  cream, 6)
                .depth(6);
}

void hair_bone(Drawing& d, const Moment& m) {
    const double x = m.width / 2;
    // The shaft starts at 30, behind the knobs, which reach from 0 to 80. Together they are 160
    // wide, so the picture has to be at least that.
    d.box(x - 46, 30, x + 46, m.height, bone).depth(18);
    for (const double side : {-1.0, 1.0}) d.circle({x + side * 40, 40}, 40, bone).depth(12);
    for (const double side : {-1.0, 1.0}) d.circle({x + side * 40, m.height - 40}, 40, bone).depth(12);
}

// What the town's five banks stand on
void gold_bars(Drawing& d, const Moment& m) {
    constexpr Color gold = rgb(222, 168, 62);
    const double top = m.height - 4 * half::cell, wide = 4 * half::cell;
    for (int row = 0; row < 4; ++row)
        for (double x = row % 2 ? -wide / 2 : 0; x < m.width; x += wide) {
            d.part();
            const double y = top + row * half::cell;
            d.box(std::max(x, 0.0), y, std::min(x + wide, m.width), y + half::cell, shaded(gold, 0.1 * row),
                  2)
                .depth(4);
            d.box(std::max(x, 0.0) + 5, y + 3, std::min(x + wide, m.width) - 12, y + 5, lemon).detail();
        }
}

// The label of something in the shop: what is behind it, and the bars that are run on
constexpr Color paper = rgb(226, 222, 206);

void label(Drawing& d, const Moment& m) { d.box(2, 2, m.width - 2, m.height, paper, 16).depth(6); }

void barcode(Drawing& d, const Moment& m) {
    d.outline = 0;
    static constexpr std::string_view bars =
        "##.#..###.###      #.##.####..#.##..###.#..##.##.#      ####..##.#.##";
    d.box(2, 3 * cell, m.width - 2, m.height - 2, paper, 10).depth(6);
    d.part();
    for (std::size_t i = 0; i < bars.size(); ++i) {
        // Guard bars are 5 cells long instead of 4: the first four places, the last three and the
        // two in the middle, 34 and 35.
        const bool guard = i < 4 || i + 4 > bars.size() || i / 2 == bars.size() / 4;
        const double left = (3 + double(i)) * cell;
        // A space is a hole in the label and shows tan without the inked top edge. A dot is bare
        // paper, but keeps that edge, so the line that is run on goes across it.
        const bool torn_off = bars[i] == ' ';
        d.box(left, 0, left + cell, 3 * cell, torn_off ? tan : paper).detail();
        if (!torn_off) d.box(left, 0, left + cell, 5, ink).detail();
        if (bars[i] == '#') d.box(left, 0, left + cell, (guard ? 5 : 4) * cell, ink).detail();
    }
    paint_text(d, "0 1 2 PIZZAS", at(13, 4.3), 34, ink);
    paint_text(d, "0 0 0 LEFT", at(46, 4.3), 34, ink);
}

void scanner(Drawing& d, const Moment& m) {
    d.box(0, 0, m.width, m.height, slate, 10).depth(14);
    d.box(20, m.height - 20, m.width - 20, m.height, m.frame % 2 ? red : rose, 4).flat();
    d.part();
    d.box(24, 18, m.width - 24, 58, ink, 6).flat();
    paint_text(d, "BEEP", {m.width / 2 - 36, 26}, 24, leaf);
}

// What the saucers have filmed so far. Whoever runs past fast enough sees the cow jump.
void film_strip(Drawing& d, const Moment& m) {
    constexpr double frame = 4 * half::cell;
    d.box(0, 0, m.width, m.height, shaded(slate, 0.45)).flat();
    // A picture is four half cells wide, so this sets one hole for each half cell.
    for (double x = 5; x < m.width; x += frame / 4)
        for (const double y : {4.0, m.height - 11}) d.box(x, y, x + 7, y + 7, steel, 2).detail();
    for (int i = 0; i * frame < m.width; ++i) {
        // Time is laid out along the strip: each picture shows the cow one ninth of a jump later.
        // She is on the ground in the first and the tenth, and highest in the fifth and sixth,
        // about 39 up.
        const double left = i * frame + 4, leap = std::abs(std::sin(i * pi / 9)), floor = m.height - 22;
        d.box(left, 16, left + frame - 8, m.height - 16, mix(steel, ice, 0.4), 4).detail();
        d.circle({left + frame / 2 - 4, 30}, 8, cream).detail();  // the moon
        const Point cow{left + frame / 2 - 4, floor - 10 - leap * 40};
        for (const double leg : {-9.0, -5.0, 5.0, 9.0})
            d.line_to(cow, cow + Point{leg * (1 + leap * 0.7), 11 - leap * 3}, 1.6, ink).detail();
        d.ellipse(cow, 12, 6, ink, -14 * leap).detail();
        d.circle(cow + Point{-13, -5}, 4.5, ink).detail();
    }
}

// Legal tender between meatballs
void banknote(Drawing& d, const Moment& m) {
    const Color green = mix(moss, mint, 0.45);
    d.box(0, 0, m.width, m.height, green).depth(6);
    d.box(9, 9, m.width - 9, m.height - 9, lit(green, 0.3), 6).detail();
    d.circle({m.width / 2, m.height / 2}, 30, cocoa).flat();
    for (const double side : {-1.0, 1.0}) {
        d.circle({m.width / 2 + side * 11, m.height / 2 - 4}, 7, cream).detail();
        d.circle({m.width / 2 + side * 11, m.height / 2 - 3}, 3, ink).detail();
        // The 9 moves both numerals left by the same amount, since the text is placed by its start
        // and not by its middle.
        paint_text(d, "8", {m.width / 2 + side * 62 - 9, m.height / 2 - 14}, 28, moss);
    }
}

// The two sizes given here match the outlines above at 16 to the half cell: 146 gives 2336, and
// 168 by 56 gives 2688 by 896. Whoever lengthens either shape has to change them too.
const Table<Motif> pictures{
    {"desert_banknote", banknote},
    {"desert_filmstrip", film_strip},
    {"desert_label", label},
    {"desert_barcode", barcode},
    {"desert_scanner", scanner},
    {"desert_caveman", cave_man},
    {"desert_hairbone", hair_bone},
    {"desert_gold", gold_bars},
    {"desert_marbletrack", marble_track},
    {"desert_snaketail", snake_tail},
    {"desert_snakehead", snake_head},
    {"desert_thermometer", thermometer},
    {"desert_tuba", tuba},
    {"desert_lasagne", lasagne, 2336, 848},
    {"desert_cowskull", cow_skull, 2688, 896},
};

}  // namespace

}  // namespace art

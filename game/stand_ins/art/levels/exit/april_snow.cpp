/*
 * Draws the snowy things of the level: a snowman lying on his back, the base of a snow globe and
 * its glass ball, slabs to slide under, and a road sign with changing words. The two long pictures
 * are laid out in cells through at and first call leave_edge, which moves them down to make room
 * for the outline. The slab takes its size and its look from the moment, and the sign picks its
 * words by the frame. Small helpers for coal, hat, face and roof serve the long pictures.
 */
#include <tuple>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What snow in April does to a town: a snowman who sunbathes, and the whole town
// once more, in a ball of glass.
namespace art {

namespace {

using half::at, half::cell;

constexpr Color snow = rgb(232, 240, 250), blue_snow = rgb(186, 204, 234), mercury = rgb(226, 60, 62);

void coal(Drawing& d, Point middle) { d.circle(middle, 0.8 * cell, ink).flat(); }

void hat(Drawing& d) {
    // The hat lies on its side: the crown points left, and the brim at 18 to 21 ends where the
    // head begins.
    const Shape& crown =
        d.polygon({at(0, 21), at(4, 19), at(4, 14), at(18, 14), at(18, 10), at(21, 10), at(21, 21)}, night)
            .depth(8);
    d.box(15 * cell, 14 * cell, 18 * cell, 21 * cell, red).detail().on(crown);
}

void face(Drawing& d, const Shape& head) {  // he looks up into the sun
    d.line_to(at(22, 12.6), at(35, 9.6), 3, ink).detail().on(head);
    d.blob({at(34, 7.8), at(41, 7.8), at(41, 10.8), at(37, 12), at(34, 10.6)}, ink).flat().on(head);
    d.line_to(at(35.6, 9), at(37.4, 10.6), 3, steel).detail().on(head);
    // The offset (i - 1.5) squared, halved, gives heights of 10.5, 9.5, 9.5, 10.5 and 12.5, so the
    // row of coals bends down at both ends, and further on the right.
    for (int i = 0; i < 5; ++i) coal(d, at(50 + i * 2, 9.4 + (i - 1.5) * (i - 1.5) * 0.5));
    d.part();
    d.polygon({at(43.4, 7.6), at(44, 3), at(46, 3), at(46.8, 7.6)}, orange, 3).depth(6);
}

// What is as high as its picture: room for the outline
void leave_edge(Drawing& d) { d.place = d.place.at({0, 16}); }

void snowman(Drawing& d, const Moment&) {
    d.outline = 3;
    // Must precede the drawing, since it changes the place for what follows. With it the lowest
    // edge, at cell 21, ends a cell lower, which is why the table asks for 22 cells of height.
    leave_edge(d);
    hat(d);
    d.part();
    const Shape& bottom = footing(d,
                                  {at(150, 21), at(151, 13), at(154, 13), at(162, 5), at(172, 0), at(194, 0),
                                   at(206, 6), at(221, 21)},
                                  snow, 6)
                              .fade(blue_snow)
                              .depth(14);
    // The heights follow the slope of the snow: its edge is at 2 above the first coal and at 3
    // above the second, so both lie inside the body. Change the outline and these need changing
    // too.
    for (const double x : {168.0, 200.0}) coal(d, at(x, x < 180 ? 4 : 6));
    d.box(174 * cell, 4 * cell, 193 * cell, 13 * cell, cocoa, 4).on(bottom);
    paint_text(d, "BACK IN", at(177, 5.4), 2.2 * cell, cream);
    paint_text(d, "DECEMBER", at(175.4, 9.2), 2.1 * cell, cream);

    d.part();  // his belly has a hole where he has melted
    // The belly is two separate shapes, 83 to 109 and 124 to 152; the hole is the gap between
    // them, not something drawn. Only the left one is kept by name, because the arm lies on it.
    const Shape& belly =
        footing(d, {at(83, 21), at(83, 14), at(89, 8), at(99, 3), at(109, 3), at(109, 21)}, snow, 2)
            .fade(blue_snow)
            .depth(12);
    footing(d, {at(124, 21), at(124, 3), at(136, 3), at(144, 7), at(150, 13), at(152, 21)}, snow, 2)
        .fade(blue_snow)
        .depth(12);
    for (const double x : {93.0, 104.0, 129.0, 140.0}) coal(d, at(x, x < 100 ? 8 : 6.4));
    d.stroke({at(84, 18), at(92, 15), at(99, 12.4)}, {5, 4, 3}, bark).flat().on(belly);  // and a cold drink
    footing(d, {at(97.6, 9.6), at(103, 9.6), at(100.3, 13.6)}, mint, 1);
    d.line_to(at(100.3, 13.6), at(100.3, 16), 2, ice);
    d.line_to(at(101, 11), at(103.4, 7.6), 1.6, red);

    d.part();
    const Shape& head = footing(d,
                                {at(21, 21), at(21, 15), at(24, 15), at(29, 10), at(35, 7), at(55, 7),
                                 at(61, 10), at(65, 14), at(66, 21)},
                                snow, 3)
                            .fade(blue_snow)
                            .depth(12);
    face(d, head);

    d.part();  // a scarf, and nothing else
    const Shape& scarf = d.box(65 * cell, 14 * cell, 83 * cell, 21 * cell, brick, 3).depth(5);
    // The last of the five stripes starts at 82.5 and would end at 84.5, past the scarf's edge at
    // 83; on ties it to the scarf.
    for (double x = 66.5; x < 83; x += 4)
        d.box(x * cell, 14 * cell, (x + 2) * cell, 21 * cell, honey).detail().on(scarf);
}

// What one slides under: the scarf's end, the gate of a ski jump, ice, and a gate right above one's head
void slab(Drawing& d, const Moment& m) {
    // The table gives this motif no size, so everything is measured from the moment's width and
    // height. Words other than scarf and start end in the last branch, as snow with icicles.
    const double wide = m.width, high = m.height;
    if (m.says("scarf")) {
        const Shape& wool = d.box(1, 1, wide - 1, high - 10, brick, 8).depth(8);
        for (double x = 14; x < wide; x += 44) d.box(x, 0, x + 20, high - 10, honey).detail().on(wool);
        // The fringe hangs in the 10 points that the cloth above leaves free, and stops 2 short of
        // the edge.
        for (double x = 10; x < wide; x += 14) d.line_to({x, high - 10}, {x + 2, high - 2}, 3, brick);
    } else if (m.says("start")) {
        d.box(2, 2, wide - 2, high - 2, red, 6).depth(8);
        paint_text(d, "START", {20, 32}, 32, cream);
    } else {
        d.box(1, 1, wide - 1, high * 0.6, snow, 10).depth(8);
        // The icicles start at half the height, inside the snow that reaches to 0.6, so no gap
        // opens between them. With scatter between 0 and 1 their tips lie at 0.75 to 0.99 of the
        // height.
        for (double x = 12; x < wide - 8; x += 22)
            d.polygon({{x - 9, high * 0.5}, {x + 9, high * 0.5}, {x, high * (0.75 + 0.24 * scatter(int(x)))}},
                      ice, 1);
    }
}

// It is broken three times, and the mercury hasn't got as far as May.
void roof(Drawing& d, double from, double to, double top, double foot, Color color) {
    d.part();
    // The rise also serves as the run at both ends, so the slopes are at 45 degrees. A roof must
    // be at least twice as wide as it is high, or the ridge turns back on itself: from 21 to 31
    // with a rise of 4 leaves a ridge from 25 to 27.
    const double rise = foot - top;
    const Shape& house = d.polygon({at(from, foot), at(from + rise, top), at(to - rise, top), at(to, foot),
                                    at(to - 1, foot + 4), at(from + 1, foot + 4)},
                                   color, 1)
                             .depth(6);
    d.stroke({at(from, foot), at(from + rise, top), at(to - rise, top), at(to, foot)}, {7, 8, 8, 7}, snow)
        .detail()
        .on(house);
    // Windows stand under the ridge, one every 2 cells. The extra 1 in the limit lets in the one
    // at the ridge's end: a ridge from 25 to 27 gets windows at 25 and 27.
    for (double x = from + rise; x < to - rise + 1; x += 2)
        d.box((x - 0.4) * cell, (foot - 0.8) * cell, (x + 0.6) * cell, (foot + 0.8) * cell, honey, 1).flat();
}

void globe(Drawing& d, const Moment&) {
    d.outline = 3;
    leave_edge(d);
    const Shape& drift =  // snow has drifted against the glass, from outside
        footing(d, {at(111, 33), at(112, 0), at(116, 0), at(122, 3), at(152, 33)}, snow, 3)
            .fade(blue_snow)
            .depth(16);
    d.box(112 * cell, 0, 113.4 * cell, 24 * cell, ice).detail().on(drift);
    d.part();
    const Shape& wood =
        footing(d, {at(0, 33), at(4, 31), at(4, 24), at(108, 24), at(112, 22), at(112, 33)}, cocoa, 3)
            .depth(10);
    d.box(4 * cell, 24 * cell, 112 * cell, 25 * cell, snow).detail().on(wood);
    // Diamonds 4 wide with gaps of 2. They run the whole length, and the name plate drawn
    // afterwards covers those in the middle.
    for (double x = 8; x < 110; x += 6)
        d.polygon({at(x, 28.6), at(x + 2, 26.8), at(x + 4, 28.6), at(x + 2, 30.4)}, honey, 2).flat().on(wood);
    d.part();
    d.box(39 * cell, 26.2 * cell, 83 * cell, 31.6 * cell, honey, 5).depth(5);
    paint_text(d, "GREETINGS FROM VORNHALD", at(40.6, 27.9), 1.95 * cell, bark);
    roof(d, 21, 31, 20, 24, red);
    roof(d, 86, 100, 18, 24, teal);
    d.part();
    d.box(40 * cell, 19 * cell, 45 * cell, 25.6 * cell, rose, 1).depth(6);
    d.box(40 * cell, 19 * cell, 45 * cell, 19.8 * cell, snow).flat();
    d.circle(at(42.5, 22.2), 1.5 * cell, cream).flat();
    // The long hand points straight up and the short one right and a little down, so it is nearly
    // four.
    d.line_to(at(42.5, 22.2), at(42.5, 21.1), 2, ink).detail();
    d.line_to(at(42.5, 22.2), at(43.3, 22.6), 2, ink).detail();
}

void glass_ball(Drawing& d, const Moment&) {
    const Shape& ball = d.circle({432, 432}, 426, ice).detail().see_through(0.3);
    d.circle({432, 432}, 426, sky).detail().see_through(0.16).on(ball);
    std::vector<Point> rim;
    // From 96 to 440, which is 80 after a full turn: the rim stays open for 16 degrees. At radius
    // 421 and width 7 it remains within the ball's 426.
    for (int angle = 96; angle <= 440; angle += 4)
        rim.push_back(Point{432, 432} + towards(angle - 180) * 421);
    d.stroke(rim, std::vector<double>(rim.size(), 7), cream).detail().see_through(0.8);
    // The first entry spells out std::tuple because the type is deduced from it; the second can
    // then be a bare list.
    for (const auto& [from, to, wide] : {std::tuple{205, 245, 16.0}, {250, 258, 14.0}}) {
        std::vector<Point> shine;
        for (int angle = from; angle <= to; angle += 4)
            shine.push_back(Point{432, 432} + towards(angle) * 372);
        d.stroke(shine, std::vector<double>(shine.size(), wide), cream).detail().see_through(0.55);
    }
}

// All of this evening's road signs. Everybody in town knows where the gate is.
void detour(Drawing& d, const Moment& m) {
    const char* words[][2] = {{"GATE", "NEXT DOOR"},  {"DETOUR", "3 MINUTES"}, {"STILL A", "DETOUR"},
                              {"GATE", "BEHIND YOU"}, {"NOT", "HERE"},         {"ASK", "THE FOG"},
                              {"NEARLY", "THERE"},    {"SORRY", "ROADWORKS"}};
    // The 8 is the number of rows above and has to change with them. Frame 9 shows row 1, DETOUR
    // and 3 MINUTES.
    const auto& [first, second] = words[m.frame % 8];
    for (const double x : {58.0, 198.0}) d.line_to({x, 90}, {x, 188}, 5, slate);
    d.part();
    d.polygon({{4, 10}, {218, 10}, {252, 56}, {218, 102}, {4, 102}}, honey, 6).depth(6);
    paint_text(d, first, {18, 22}, 28, ink);
    paint_text(d, second, {18, 62}, 24, ink);
}

const Table<Motif> pictures{
    {"april_snowman", snowman, 3536, 352},     {"april_globe", globe, 2432, 544},
    {"april_glassball", glass_ball, 864, 864}, {"april_slab", slab},
    {"april_detour", detour, 256, 192},
};

}  // namespace

}  // namespace art

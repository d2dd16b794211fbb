// A machine at the night market, which lets its customers be the prizes

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

namespace art {

namespace {

constexpr Color frame_pink = rgb(236, 72, 140), plush = rgb(196, 134, 88), whale = rgb(72, 150, 214);

// The glow goes first, so that the bulb covers its middle. An unlit bulb has no glow and is a
// darkened honey instead of lemon.
void bulb(Drawing& d, Point at, bool on) {
    if (on) d.circle(at, 13, lemon).detail().see_through(0.3);
    d.circle(at, 7, on ? lemon : shaded(honey, 0.45)).flat();
}

// Painted from back to front, so the order of the blocks decides what covers what. Of the moment
// only the frame is read, and only for the bulbs; the heap of prizes keeps still because its
// scatter seeds are fixed.
void grab_machine(Drawing& d, const Moment& m) {
    constexpr half::InRoom in{26, 9};
    d.part();  // behind the glass
    in.box(d, 37, 14, 158, 48.4, rgb(58, 44, 104), 4).flat();
    for (int i = 0; i < 10; ++i)
        d.polygon(in({{43 + i * 11.0, 16}, {46 + i * 11.0, 16}, {41 + i * 11.0, 48}, {38 + i * 11.0, 48}}),
                  rgb(70, 56, 122))
            .detail();
    for (int i = 0; i < 58; ++i) {  // more prizes, farther away
        const Point at = in(41 + i * 2.05, 47 - 3 * scatter(i, 2));
        constexpr Color fluff[] = {grape, teal, brick, sea};
        // Mixed with the colour of the back wall, so that the heap fades into the distance. That
        // colour is written out here and at the wall, and has to change in both places.
        d.circle(at, 26 + 10 * scatter(i, 3), mix(fluff[i % 4], rgb(58, 44, 104), 0.55)).detail();
    }
    constexpr Color far = rgb(92, 76, 150);
    for (int i = 0; i < 6; ++i) {  // those that nobody has ever got hold of
        // The places come out at 45, 63.5, 82, 100.5, 123 and 141.5, the last two being moved 4 to
        // the right. The heights go 41, 38, 35 and then repeat.
        const double x = 45 + i * 18.5 + (i > 3 ? 4 : 0), y = 41 - 3 * (i % 3);
        const Color fluff = mix(far, i % 2 ? rose : sky, 0.18);
        d.part();
        // The remainder makes three kinds: 0 has long ears of 12 by 34, 1 has none, and 2 has
        // round ones of 15 by 15.
        if (i % 3 != 1)
            for (const double side : {-1.0, 1.0})
                d.ellipse(in(x + side * 2.6, y - 3.6), i % 3 ? 15 : 12, i % 3 ? 15 : 34, fluff).detail();
        d.ellipse(in(x, y), 62, 58, fluff).detail();
        // Two units meet here. The 52 to each side is in the drawing's own, while top and bottom
        // go through in(). A prize that sits higher gets a longer body, since all of them end at
        // 48.
        d.box(in(x, 0).x - 52, in(0, y + 2).y, in(x, 0).x + 52, in(0, 48).y, fluff, 20).detail();
        for (const double side : {-1.0, 1.0})
            d.circle(in(x + side * 1.3, y - 0.6), 6, rgb(48, 36, 88)).detail();
        d.ellipse(in(x, y + 1), 9, 6, rgb(48, 36, 88)).detail();
    }
    // The first Point names the type for the whole list. The lines start at 27, within the
    // carriage's 26 to 28, which is drawn later and covers their upper ends.
    for (const Point hand : {Point{107.8, 45.6}, {109.7, 37}, {111.9, 39.6}})
        d.line_to(in(hand.x, 27), in(hand.x, hand.y), 2.4, steel).detail();
    for (const double x : {117.0, 125.0}) {  // for the engineer
        for (const double side : {0.15, 0.85})
            d.line_to(in(x + side, 36), in(x + side, 48), 1.6, steel).detail();
        for (int i = 0; i < 12; ++i)
            d.line_to(in(x + 0.15, 36.5 + i), in(x + 0.85, 36.5 + i), 1.3, steel).detail();
    }
    d.part();  // what the hands hang from
    const Shape& carriage = in.box(d, 107, 26, 114, 28, honey, 8).depth(7);
    for (int i = 0; i < 4; ++i)
        d.polygon(in({{107.6 + i * 2, 26}, {108.5 + i * 2, 26}, {107.5 + i * 2, 28}, {106.6 + i * 2, 28}}),
                  ink)
            .detail()
            .on(carriage);
    // These go up to 16, the lower edge of the case's head, so the carriage seems to hang from it.
    for (const double x : {108.5, 112.5}) d.line_to(in(x, 16), in(x, 26), 3, steel);

    d.part();  // a bear
    const Shape& bear =
        footing(d, in({{48, 48.4}, {56, 40}, {62, 40}, {66, 44}, {68, 44}, {68, 48.4}}), plush, 5).depth(12);
    d.ellipse(in(64, 46), 40, 28, lit(plush, 0.4)).detail().on(bear);
    d.circle(in(67, 45), 16, red).depth(5);  // it squeaks, and throws up whoever steps on it
    for (const double x : {58.0, 61.6}) d.line_to(in(x - 0.5, 42.6), in(x + 0.5, 42.6), 3, ink).detail();
    d.circle(in(53, 45.6), 17, lit(plush, 0.25)).detail().on(bear);

    d.part();  // a whale
    const Shape& body = footing(d, in({{82, 48.4}, {88, 42}, {96, 42}, {102, 48.4}}), whale, 5).depth(12);
    d.polygon(in({{80, 47.4}, {102, 46.6}, {104, 50}, {80, 50}}), ice).detail().on(body);
    for (const double x : {95.0, 97.6}) d.line_to(in(x - 0.5, 45), in(x + 0.5, 45), 3, ink).detail();

    d.part();  // the case
    const Shape& head = in.box(d, 36, 11, 159, 16, frame_pink, 8).depth(10);
    for (int i = 0; i < 15; ++i)
        d.polygon(in({{40 + i * 8.0, 10}, {44 + i * 8.0, 10}, {42 + i * 8.0, 17}, {38 + i * 8.0, 17}}), grape)
            .detail()
            .on(head);
    // One bulb in three is lit. At frame 0 these are 0, 3, 6 and so on, at frame 1 they are 2, 5,
    // 8, so the light runs to the left and repeats after three frames.
    for (int i = 0; i < 30; ++i) bulb(d, in(38 + i * 4, 13.5), (i + m.frame) % 3 == 0);
    d.part();
    in.box(d, 36, 15.6, 39, 47, frame_pink, 4).depth(8);
    d.part();
    footing(d, in({{118, 36}, {125, 36}, {125, 48.4}, {122, 48.4}, {122, 38}, {118, 38}}), frame_pink, 5)
        .depth(8);
    d.part();
    // This post ends at 42 while the left one goes down to 47, which leaves the right side open
    // below the yellow edge.
    in.box(d, 156, 15.6, 159, 42, frame_pink, 4).depth(8);
    in.box(d, 155.4, 41, 159.6, 42, lemon, 3).flat();
    for (int i = 0; i < 5; ++i) {
        // Remainder 1 on this side, 2 on the other and 0 along the top keep the three rows out of
        // step. On both sides the light climbs by one bulb a frame.
        bulb(d, in(37.5, 19 + i * 5), (i + m.frame) % 3 == 1);
        bulb(d, in(157.5, 19 + i * 5), (i + m.frame) % 3 == 2);
    }

    d.part();  // where one pays, and steers
    footing(d, in({{28, 36}, {36.4, 34}, {36.4, 39}, {28, 38}}), grape, 5).depth(7);
    d.line_to(in(31, 36), in(30.2, 33), 4, steel);
    d.circle(in(30.2, 32.6), 11, red).depth(3);
    d.part();
    // The plate lies on the left post, which spans 36 to 39, so it has to be drawn after it.
    in.box(d, 36.6, 42, 38.4, 45.8, honey, 4).depth(4);
    in.box(d, 37.3, 42.8, 37.7, 45, ink, 0).detail();
}

// With something in it, as the machine says
void capsule(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    // The radius is a fixed 30, while the band further down follows the width. They match at a
    // width of 64, where both reach from 2 to 62.
    const Shape& ball = d.circle(middle, 30, ice).depth(7);
    // A plain box over the lower half, as wide as the drawing; on(ball) ties it to the round
    // shape.
    d.box(0, middle.y, m.width, m.height, frame_pink).detail().on(ball);
    d.circle(middle + Point{0, -8}, 9, lemon).detail().on(ball);
    d.box(2, middle.y - 3, m.width - 2, middle.y + 3, cream, 3).flat();
    d.ellipse(middle + Point{-13, -16}, 7, 4, cream, -40).detail();
}

const Table<Motif> pictures{{"street_grabber", grab_machine}, {"street_capsule", capsule}};

}  // namespace

}  // namespace art

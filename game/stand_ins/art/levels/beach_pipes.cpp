/*
 * Draws a pipe of whatever size the sprite has, with joints and gauges repeated down its length,
 * and a pair of taps placed around the sprite's middle.
 */
#include "game/stand_ins/art/ground.h"

// Whoever built the slide was a plumber, and the water runs up.
namespace art::half {

namespace {

constexpr Color copper = rgb(206, 128, 84), shine = rgb(250, 206, 158), brass = rgb(232, 184, 92);

void pipe(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    d.part();
    const Shape& body = d.box(0, 0, m.width, m.height, copper, 3).depth(m.width * 0.2);
    d.box(m.width * 0.16, 0, m.width * 0.3, m.height, shine).detail().see_through(0.7).on(body);
    for (double y = 0; y < m.height; y += 12 * cell) {
        d.part();
        d.box(0, y, m.width, y + 1.1 * cell, brass, 3).depth(6);
        for (double x = 8; x < m.width; x += 16) d.circle({x, y + 9}, 2.6, cocoa).detail();
    }
    // Starting at 6.5 and going on by 24 cells keeps the gauges clear of the joints, which come
    // every 12. A pipe 40 cells high has joints at 0, 12, 24 and 36 and gauges at 6.5 and 30.5;
    // one of 9.5 cells or less has no gauge.
    for (double y = 6.5 * cell; y < m.height - 3 * cell; y += 24 * cell) {  // far too much pressure
        const Point middle{m.width / 2, y};
        d.part();
        d.circle(middle, m.width * 0.3, cream).depth(5);
        d.line_to(middle, middle + towards(-30) * (m.width * 0.22), 2, red).flat();
        d.circle(middle, 3, ink).detail();
    }
}

// Left is hot, right is hot, too.
void tap(Drawing& d, const Moment& m) {
    for (const double side : {-1.0, 1.0}) {
        const double x = m.width / 2 + side * 38;
        d.part();
        d.line_to({x, m.height}, {x, 34}, 7, brass).depth(4);
        d.part();
        d.line_to({x - 20, 28}, {x + 20, 28}, 8, copper).depth(5);
        d.circle({x, 26}, 9, red).flat();
    }
}

const Table<Motif> pictures{{"beach_pipe", pipe}, {"beach_taps", tap}};

}  // namespace

}  // namespace art::half

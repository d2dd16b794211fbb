/*
 * Paints a giant knight in pieces: his armour as a sheet of blocks, the man below it, his shoe,
 * lance and shield, and besides him a lamp and a target. The pieces with a namespace share the
 * coordinates of one room, each through an in_room with its own origin, so the man fills the same
 * columns, 12 to 32, as his armour. Armour and target are painted whole for each frame and shifted
 * until the wanted block lies at the origin. bomb and heart are devices that several pieces use.
 */
#include "game/stand_ins/art/ground.h"

// A knight as high as a tower. One runs up inside him, and his armour comes off behind one's heels.
namespace art {

namespace {

constexpr Color plate = rgb(146, 160, 184), gilt = rgb(242, 169, 59), wool = rgb(246, 232, 226),
                gullet = rgb(122, 36, 62);

// All measures grow with size. The ball sits 4 below middle to make room for the neck and the
// fuse, so at size 2.6 the whole reaches 49.4 up and 44.2 down.
void bomb(Drawing& d, Point middle, double size, Color color) {
    d.circle(middle + Point{0, 4} * size, 13 * size, color).detail();
    d.box(middle.x - 4 * size, middle.y - 13 * size, middle.x + 4 * size, middle.y - 7 * size, color)
        .detail();
    d.stroke(curve({middle + Point{0, -12} * size, middle + Point{4, -19} * size,
                    middle + Point{11, -17} * size}),
             {1.8 * size}, color)
        .detail();
}

// The points lie between -1 and 1, so size is half the width: 36 gives a heart about 72 wide.
void heart(Drawing& d, Point at, double size) {
    d.blob({at + Point{0, -0.4} * size, at + Point{0.6, -1} * size, at + Point{1, -0.4} * size,
            at + Point{0, 1} * size, at + Point{-1, -0.4} * size, at + Point{-0.6, -1} * size},
           red)
        .detail();
}

// His armour: 20 x 52 cells, in blocks of 2 x 2. It has no outlines but these, which don't run around each
// block.

constexpr Point on(double x, double y) { return at(x - 12, y - 6); }

void seam(Drawing& d, std::vector<Point> line) {
    d.stroke(std::move(line), {3.4}, shaded(plate, 0.55)).detail();
}

void rivet(Drawing& d, Point at) {
    // The dark disc goes first and a little to the lower right, so that it shows as a shadow
    // beside the light one.
    d.circle(at + Point{1, 2}, 6, shaded(plate, 0.45)).detail();
    d.circle(at, 5, lit(plate, 0.4)).detail();
}

void helmet(Drawing& d) {
    for (int i = 0; i < 7; ++i)  // a plume
        d.blob({on(20, 11), on(15.0 + i * 1.6, 9.0), on(12.6 + i * 2.2, 6.6 + i % 2 * 0.5),
                on(16.0 + i * 2, 6.3), on(23, 10)},
               i % 2 ? brick : red)
            .detail();
    // Painted after the plume, to hide the roots of the feathers at (20, 11).
    const Shape& shell = d.polygon({on(12, 22), on(12, 13), on(16, 10), on(27, 10), on(32, 14), on(32, 22)},
                                   lit(plate, 0.16), 40)
                             .detail();
    d.ellipse(on(20, 11.8), 130, 34, lit(plate, 0.45), -6).detail().on(shell);
    d.polygon({on(17, 16), on(32, 15.6), on(32, 18.8), on(18, 18.4)}, ink)
        .detail();  // nobody can be seen in there
    seam(d, {on(12, 19.8), on(32, 20)});
    seam(d, {on(16, 11), on(16, 22)});
    for (int i = 0; i < 5; ++i) d.line_to(on(21 + i * 2.2, 20.6), on(21 + i * 2.2, 21.5), 6, ink).detail();
    rivet(d, on(14, 16));
}

void body(Drawing& d) {
    // Spans the full 640 of the sheet, from the lower edge of the helmet at 22 to the last row at
    // 58.
    d.box(0, on(0, 22).y, 640, on(0, 58).y, plate).detail();
    d.box(on(28.6, 0).x, on(0, 22).y, 640, on(0, 58).y, shaded(plate, 0.14)).detail();
    d.box(on(22.6, 0).x, on(0, 27).y, on(23.6, 0).x, on(0, 38).y, lit(plate, 0.4), 12).detail();
    bomb(d, on(27, 32), 4.4, gilt);
    for (const double y : {26.4, 38.0, 41.0, 46.6, 51.0}) seam(d, {on(12, y), on(32, y)});
    d.box(0, on(0, 38.4).y, 640, on(0, 40.6).y, cocoa).detail();  // his belt
    d.box(on(25, 0).x, on(0, 38).y, on(29, 0).x, on(0, 41).y, gilt, 8).detail();
    d.box(on(26, 0).x, on(0, 38.9).y, on(28, 0).x, on(0, 40.1).y, cocoa, 4).detail();
    d.ellipse(on(27, 48.8), 120, 66, lit(plate, 0.3)).detail();  // a knee
    d.circle(on(27, 48.8), 18, gilt).detail();
    for (double y = 23.4; y < 58; y += 3.1)
        for (const double x : {12.8, 15.2, 31.2}) rivet(d, on(x, y));
}

void armour(Drawing& d, const Moment& m) {
    d.outline = d.inner_outline = 0;
    // Ten blocks of 64 make a row, and a block is two cells wide. Frame 37 is column 7 of row 3,
    // so the drawing moves by (-448, -192), which brings the cells 26 to 28 across and 12 to 14
    // down to the origin. This has to happen before anything is painted.
    d.place = d.place.at({-64.0 * (m.frame % 10), -64.0 * (m.frame / 10)});
    body(d);
    helmet(d);
}

// What is below it

namespace bare {

constexpr half::InRoom in_room{8, 6};

void paint(Drawing& d, const Moment&) {
    d.outline = 2.6;
    d.part();  // long johns
    const Shape& johns =
        d.polygon({in_room(12, 25), in_room(31.6, 25), in_room(32, 40), in_room(31, 59), in_room(12, 59)},
                  wool, 10)
            .depth(14);
    // Five to a row, and each second row moves by 2.1, half a step. Heart 7 is column 2 of row 1,
    // at x 13.4 + 8.4 + 2.1 = 23.9 and y 31.6.
    for (int i = 0; i < 50; ++i)
        heart(d, in_room(13.4 + i % 5 * 4.2 + i / 5 % 2 * 2.1, 28.5 + i / 5 * 3.1), 11);
    for (int i = 0; i < 5; ++i) d.circle(in_room(29.6, 27.6 + i * 2.6), 5, gilt).detail().on(johns);
    d.part();
    d.polygon({in_room(12, 14), in_room(16, 10.8), in_room(27, 10.8), in_room(31.6, 15), in_room(32, 25.6),
               in_room(12, 25.6)},
              skin, 16)
        .depth(14);
    d.part();
    d.polygon({in_room(16, 21.6), in_room(31.8, 21.6), in_room(31.8, 26), in_room(16, 26)}, gullet, 7).flat();
    d.part();
    for (const double x : {20.4, 28.0}) {
        d.circle(in_room(x, 17.6), 42, cream);
        d.circle(in_room(x + 1.2, 18.6), 9, ink).detail();
        d.stroke({in_room(x - 2, 13.4), in_room(x + 2.2, 12.6)}, {6, 4}, rust).flat();
    }
    d.part();  // his moustache still has its curlers
    d.blob({in_room(25, 20.6), in_room(22, 20.2), in_room(17, 21.4), in_room(15, 23.4), in_room(20, 22.9),
            in_room(25, 22), in_room(28.6, 22.9), in_room(31.4, 23.2), in_room(30.4, 21)},
           rust)
        .depth(6);
    for (const double x : {17.4, 29.4}) d.ellipse(in_room(x, 22), 12, 17, rose, 70).depth(4);
    d.part();
    d.ellipse(in_room(24.4, 20), 18, 20, rose).depth(5);
    for (const double y : {13.0, 16.0}) d.ellipse(in_room(13.6, y), 5, 8, sky).flat();
}

}  // namespace bare

namespace shoe {

constexpr half::InRoom in_room{10, 54};

void paint(Drawing& d, const Moment&) {  // with a toe as long as his pride
    d.outline = 2.6;
    d.part();
    d.polygon({in_room(11, 58), in_room(50, 58), in_room(54, 60), in_room(64, 60), in_room(64, 59),
               in_room(66, 59), in_room(66, 61.4), in_room(63, 62.4), in_room(11, 62.4)},
              plate, 3)
        .depth(9);
    for (int i = 0; i < 15; ++i) {
        // The upper edge of the foot drops from 58 to 60 between x 50 and 54, and the joints
        // follow it: the one at 50.6 starts at 58.2, the next, at 53.2, starts at 60.2.
        const double x = 22 + i * 2.6, top = x < 51 ? 58.2 : 60.2;
        d.stroke(curve({in_room(x, top), in_room(x - 0.8, 60.4), in_room(x, 62)}), {1.8}, shaded(plate, 0.5))
            .detail();
    }
    d.part();
    d.box(in_room(11, 0).x, in_room(0, 61.6).y, in_room(64, 0).x, in_room(0, 62.6).y, cocoa, 2).flat();
}

}  // namespace shoe

namespace lance {

constexpr half::InRoom in_room{20, 20};

void paint(Drawing& d, const Moment&) {
    d.outline = 2.6;
    d.part();  // his lower lip
    d.polygon({in_room(22, 26), in_room(32, 26), in_room(32, 28), in_room(22, 28)}, rose, 4).depth(6);
    d.part();  // its pennant
    // Painted before the shaft, which then covers the upper edge of the cloth at 27.
    const Shape& cloth =
        d.polygon({in_room(62, 27), in_room(82, 27), in_room(82, 44), in_room(72, 39), in_room(62, 44)},
                  brick, 2)
            .depth(10);
    d.line_to(in_room(63, 27), in_room(63, 44), 6, gilt).detail().on(cloth);
    d.line_to(in_room(81, 27), in_room(81, 44), 6, gilt).detail().on(cloth);
    bomb(d, in_room(72, 34), 4, cream);
    d.part();
    const Shape& shaft =
        d.polygon({in_room(30, 26), in_room(104, 26), in_room(104, 27.6), in_room(30, 28)}, cream, 2)
            .depth(5);
    // The stripes slant from 25 to 29, past both sides of the shaft, and the last one lies beyond
    // its end at 104, so they have to be tied to the shaft.
    for (int i = 0; i < 20; ++i)
        d.line_to(in_room(31 + i * 4.0, 25), in_room(33 + i * 4.0, 29), 13, red).detail().on(shaft);
    d.part();  // what keeps his hand whole
    d.polygon({in_room(50, 23), in_room(52, 23), in_room(52, 26), in_room(56, 26.6), in_room(52, 31),
               in_room(50, 31)},
              plate, 3)
        .depth(7);
    d.part();
    d.blob({in_room(38, 25.9), in_room(46, 25.9), in_room(47, 28), in_room(45, 30), in_room(39, 30),
            in_room(37, 28)},
           skin)
        .depth(7);
    for (const double x : {40.0, 42.2, 44.4})
        d.line_to(in_room(x, 26.4), in_room(x, 29), 1.6, shaded(skin, 0.5)).detail();
}

}  // namespace lance

namespace shield {

constexpr half::InRoom in_room{88, 32};

void paint(Drawing& d, const Moment&) {
    d.outline = 2.6;
    d.part();
    const Shape& field =
        d.polygon({in_room(90, 34), in_room(104, 34), in_room(104, 53), in_room(90, 53)}, sea, 3).depth(10);
    // Two gilt quarters over a field of sea make a chequered shield, split at x 97 and y 44. The
    // bombs sit on the gilt quarters and the hearts on the other two.
    d.polygon({in_room(90, 34), in_room(97, 34), in_room(97, 44), in_room(90, 44)}, gilt).detail().on(field);
    d.polygon({in_room(97, 44), in_room(104, 44), in_room(104, 53), in_room(97, 53)}, gilt)
        .detail()
        .on(field);
    bomb(d, in_room(93.5, 39.4), 2.6, night);
    bomb(d, in_room(100.5, 48.6), 2.6, night);
    for (const Point& at : {in_room(100.5, 39), in_room(93.5, 48.4)}) heart(d, at, 36);
    d.part();
    const Shape& foot =
        d.polygon({in_room(90, 59), in_room(104, 59), in_room(104, 62.4), in_room(90, 62.4)}, sea, 2)
            .depth(6);
    // Carries on the gilt quarter above it, again from x 97, so that field and foot read as one
    // shield with the stretch from 53 to 59 shot away.
    d.polygon({in_room(97, 59), in_room(104, 59), in_room(104, 62.4), in_room(97, 62.4)}, gilt)
        .detail()
        .on(foot);
    d.part();  // somebody was here with a cannon
    d.box(in_room(90, 0).x, in_room(0, 53).y, in_room(104, 0).x, in_room(0, 59).y, shaded(cocoa, 0.35))
        .detail();
    for (int i = 0; i < 6; ++i) {
        // The splinters start at 52.7, a little inside the field, so they seem to grow out of its
        // torn edge. scatter(i) is added to the tip alone.
        const double x = 90.9 + i * 2.1;
        d.polygon({in_room(x, 52.7), in_room(x + 1.4, 52.7), in_room(x + 0.6, 53.2 + scatter(i))}, tan)
            .detail();
    }
}

}  // namespace shield

void lamp(Drawing& d,
          const Moment&) {  // 416 x 704, hangs from the ceiling; what is in the way begins at 64,512
    // Ends at 520, inside the bar that is painted over it from 512 to 544, so the joint is hidden.
    d.line_to({208, 0}, {208, 520}, 7, gilt);
    d.part();
    d.box(64, 512, 352, 544, gilt, 5).depth(7);
    d.box(128, 540, 288, 671, gilt, 16).depth(16);
    bomb(d, {208, 604}, 2.4, cocoa);
    // Two pairs, 124 and 72 to either side of the rope at 208. The candles reach 1 into the bar,
    // so no gap shows.
    for (const double x : {84.0, 136.0, 280.0, 332.0}) {
        d.part();
        d.box(x - 9, 456, x + 9, 513, cream, 3).depth(4);
        d.blob({{x, 456}, {x - 9, 444}, {x, 418}, {x + 9, 444}}, lemon).flat();
    }
}

void quintain(Drawing& d, const Moment& m) {  // 2 x 2 blocks
    d.outline = d.inner_outline = 0;
    // Frames 0 to 3 are the quarters of a square of 128: frame 3 moves it by (-64, -64) and shows
    // the lower right one.
    d.place = d.place.at({-64.0 * (m.frame % 2), -64.0 * (m.frame / 2)});
    // Overshoots the square on all sides, so that its own edge falls outside the blocks.
    d.box(-9, -9, 140, 140, cocoa).detail();
    const Color rings[] = {ink, cream, red, cream, red};
    // From the outside in, as each disc covers the middle of the one before: the radii are 60, 48,
    // 36, 24 and 12.
    for (int i = 0; i < 5; ++i) d.circle({64, 64}, 60.0 - i * 12, rings[i]).detail();
}

// The numbers are the width and height of a picture. The two entries without them are those that
// pick a block by m.frame.
const Table<Motif> pictures{
    {"knightplate", armour},
    {"bareknight", bare::paint, 416, 880},
    {"knightshoe", shoe::paint, 928, 160},
    {"knightlance", lance::paint, 1360, 416},
    {"knightshield", shield::paint, 288, 496},
    {"knightlamp", lamp, 416, 704},
    {"quintainblock", quintain},
};

}  // namespace

}  // namespace art

/*
 * Paints the cutlery and sweets of a room, three judges holding up their marks, a cleaver, and a
 * big round ten. The first two place things by room position through an InRoom; the cleaver and
 * the ten work in the picture's own units and take their size from the Moment. The judges come
 * from a small table, and one loop draws them all, with the mark also deciding what is on the
 * head.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Who judges the cake, and what they have brought to eat it with
namespace art {

namespace {

// Only the jury goes through this tint; the other three pictures use their colours at full
// strength.
Color pale(Color color) { return mix(color, rgb(150, 126, 186), 0.42); }

void cutlery(Drawing& d, const Moment&) {
    const half::InRoom in{67, 16};
    // a spoon, and the hand that holds it out
    d.polygon(in({{70, 56}, {82, 44}, {83, 44}, {83, 46}, {72, 58}, {70, 58}}), smoke, 6).depth(6);
    d.ellipse(in(71.6, 57), 26, 12, smoke).depth(5);
    d.part();
    // what hangs from the ceiling is only made of sugar
    for (const double x : {161.0, 165.0}) d.line_to(in(x, 14), in(x, 32), 2.4, lemon);
    d.part();
    // Two triangles share their tip at (163, 34): side -1 puts the base at 160, side 1 at 166. The
    // circle below covers the place where they meet.
    for (const double side : {-1.0, 1.0}) {
        d.polygon(in({{163, 34}, {163 + side * 3, 31}, {163 + side * 3, 37}}), red, 8).depth(8);
        d.part();
    }
    in.box(d, 160, 34.6, 166, 37, brick, 6).depth(5);
    d.circle(in(163, 34), 18, rose).depth(6);
    d.part();
    // a cake slice
    d.polygon(in({{197.6, 38}, {206, 29.8}, {206, 38}}), smoke, 4).depth(8);
    d.line_to(in(200, 37), in(205, 32), 3, cream).detail();
    for (const double y : {34.0, 36.0}) d.line_to(in(203.4, y), in(205, y), 2, slate).detail();
    d.part();
    in.box(d, 224, 27, 227, 30.2, cocoa, 14).depth(7);  // a praline
    d.stroke(curve({in(224.4, 28), in(225.2, 27.6), in(226, 28.2), in(226.8, 27.6)}), {2.4}, cream).detail();
}

// The face is the centre of the head in room units, before InRoom converts it. The score is both
// the text on the sign and the key to the headgear, so it must not be empty.
struct Judge {
    Point face;
    Color skin, coat;
    const char* score;
};

// Draws digits as plain strokes, 26 wide and 52 high, with the first one centred on the given
// point. Only 0, 1, 3 and 7 have a shape; another character leaves a blank but still moves on. The
// point is a copy, so the caller's stays put.
void write(Drawing& d, Point at, std::string_view digits, Color color) {
    for (const char digit : digits) {
        const double left = at.x - 13, right = at.x + 13, top = at.y - 26, low = at.y + 26;
        if (digit == '1') d.line_to({at.x, top}, {at.x, low}, 5, color).detail();
        if (digit == '0')
            d.stroke({{left, top}, {right, top}, {right, low}, {left, low}, {left, top}}, {5}, color)
                .detail();
        // The middle bar is walked to the left and back again, so that the digit stays one stroke.
        if (digit == '3')
            d.stroke({{left, top},
                      {right, top},
                      {right, at.y},
                      {left, at.y},
                      {right, at.y},
                      {right, low},
                      {left, low}},
                     {5}, color)
                .detail();
        if (digit == '7') d.stroke({{left, top}, {right, top}, {at.x - 4, low}}, {5}, color).detail();
        // A step of 34 leaves 8 between digits that are 26 wide.
        at.x += 34;
    }
}

void jury(Drawing& d, const Moment&) {
    const half::InRoom in{40, 7};
    d.line = pale(night);
    const Judge judges[] = {
        {{58, 39}, skin, teal, "3"}, {{125, 29}, tan, rose, "10"}, {{190, 23}, skin, honey, "7"}};
    for (const Judge& judge : judges) {
        const Point face = judge.face;
        // Offsets are added in room units first and converted afterwards, so a judge moves as a
        // whole when the face does.
        const auto around = [&](double x, double y) { return in(face.x + x, face.y + y); };
        d.part();
        d.polygon(
             {around(-14, 30), around(-12, 11), around(-5, 7), around(5, 7), around(12, 11), around(14, 30)},
             pale(judge.coat), 20)
            .depth(14);
        d.part();
        d.ellipse(around(0, 0), 118, 138, pale(judge.skin)).depth(14);
        d.ellipse(around(0, 2.6), 22, 17, pale(red)).depth(5);
        d.stroke(curve({around(-3, 5.4), around(0, 4.6), around(3, 5.4)}), {4}, pale(brick)).flat();
        d.part();
        // The first character picks the headgear: 3 gets the bowler, 10 the curls, and whatever
        // else the bun. A new mark in the table can therefore change the hat.
        if (judge.score[0] == '3') {  // a bowler
            in.box(d, face.x - 9, face.y - 6.6, face.x + 9, face.y - 5.4, pale(ink), 6).depth(4);
            in.box(d, face.x - 6, face.y - 12, face.x + 6, face.y - 6, pale(ink), 40).depth(10);
        } else if (judge.score[0] == '1') {  // curls
            // The square bends the row into an arch: the middle curl sits at -7, the outer ones at
            // -3.8.
            for (int i = -4; i <= 4; ++i)
                d.circle(around(i * 1.8, -7 + i * i * 0.2), 34, pale(lemon)).depth(8);
        } else {  // a bun
            d.circle(around(0, -11), 44, pale(rust)).depth(9);
            d.ellipse(around(0, -7), 100, 38, pale(rust)).depth(8);
        }
        d.part();
        d.line_to(around(13, 16), around(13, -2), 7, pale(cream));
        d.part();
        d.circle(around(13, -4), 54, pale(cream)).depth(8);
        // A one-digit mark has its terminating zero at index 1, so it stays centred; for 10 the
        // start moves left to make room for the second digit.
        write(d, around(13 - (judge.score[1] ? 1.1 : 0), -4), judge.score, pale(ink));
        d.part();
        d.circle(around(13, 12), 26, pale(judge.skin)).depth(7);
    }
}

// For whoever flies too high
void cleaver(Drawing& d, const Moment& m) {
    d.box(64, 26, 96, 150, cocoa, 10).depth(7);
    for (const double y : {112.0, 134.0}) d.circle({80, y}, 5, honey).depth(2);
    // Fingers are 22 high at a step of 20, so they overlap by 2. The last ends at 104, clear of
    // the rivet at 112.
    for (int i = 0; i < 4; ++i) {
        d.part();
        d.box(54, 22.0 + i * 20, 112, 44.0 + i * 20, skin, 10).depth(6);
    }
    d.part();
    // The top stays at 144 while the lower edge follows the height, so a taller picture gets a
    // longer blade. The glint below starts at 180 and ends 60 above the bottom, which needs a
    // height over 240.
    const Shape& blade =
        d.polygon({{16, 144}, {144, 144}, {144, m.height - 2}, {30, m.height - 2}, {16, m.height - 22}},
                  smoke, 5)
            .depth(10);
    d.box(16, m.height - 26, 144, m.height, cream, 0).detail().on(blade);
    d.circle({122, 168}, 9, slate).detail().on(blade);
    d.line_to({34, 180}, {34, m.height - 60}, 6, cream).detail().on(blade);
}

// The judges have changed their minds.
void top_mark(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    // Twelve rays, 30 degrees apart, start at the disc's radius of 104 and end at 128.
    for (int i = 0; i < 12; ++i)
        d.line_to(middle + towards(i * 30) * 104, middle + towards(i * 30) * 128, 6, lemon).flat();
    d.part();
    d.circle(middle, 104, cream).depth(12);
    d.part();
    // The text is placed by its corner, so half its width and half its size are taken off. Both
    // calls need the same words and size.
    paint_text(d, "10", {middle.x - text_width("10", 100) / 2, middle.y - 50}, 100, red);
}

const Table<Motif> pictures{
    {"demozero_cutlery", cutlery},
    {"demozero_jury", jury},
    {"demozero_cleaver", cleaver},
    {"demozero_top_mark", top_mark},
};

}  // namespace

}  // namespace art

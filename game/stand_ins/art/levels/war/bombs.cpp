/*
 * Painters for a sawn-open bomb with its fuse and spark, and for what stands around it: a powder
 * door, an eye, matches, a countdown plate and a rocket. Each one adds shapes to the drawing from
 * back to front and keeps nothing between calls, so whatever moves gets its motion from the frame
 * or wave of the moment passed in. The fuse, bomb and rocket are laid out in cells through at, the
 * small pictures in plain drawing units. The table at the end ties each painter to its picture's
 * name and, for eight of the ten, to a size.
 */
#include <algorithm>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What the enemy has left lying about unexploded, cut open: one runs up a fuse, over the bomb that it
// belongs to, and down through a rocket. All painted at half its size, in cells of the room.
namespace art {

namespace {

using half::at, half::cell;
constexpr Color iron = rgb(52, 46, 78), cord = rgb(222, 178, 116), powder = rgb(74, 40, 52);

// A piece of rope below the line on which one runs, two cells thick
void rope(Drawing& d, const std::vector<Point>& line) {
    // The outline follows the upper edge forwards and returns two cells lower, which closes it
    // into one band. The lower edge stops at row 30, so a point on row 30 gets no thickness and
    // one on row 28 or higher gets the full two cells. That makes the first rope of fuse start as
    // a tip at {0, 30} and reach its full width at {4, 28}.
    std::vector<Point> outline;
    for (const Point& p : line) outline.push_back(at(p.x, p.y));
    for (auto p = line.rbegin(); p != line.rend(); ++p) outline.push_back(at(p->x, std::min(p->y + 2, 30.0)));
    const Shape& whole = d.polygon(outline, cord, 1).depth(7);
    for (std::size_t i = 1; i < line.size(); ++i) {
        const Point from = line[i - 1], step = line[i] - from;
        // One strand per cell of width, at a height read off the segment: from {4, 28} to {11, 21}
        // the step is (7, -7), so x = 3 gives y = 25. The division cannot meet a zero, because the
        // loop does not run unless step.x is above zero. An upright or leftward segment therefore
        // gets no strands.
        for (double x = 0; x < step.x; x += 1) {
            const double y = from.y + step.y * x / step.x;
            d.line_to(at(from.x + x + 0.9, y - 0.3), at(from.x + x - 0.3, y + 2.6), 1.6, shaded(cord, 0.4))
                .detail()
                .on(whole);
        }
    }
    d.part();
}

// Two ropes share the picture, with columns 34 to 48 left open between them. Keep x rising within
// each list, since rope draws its strands from left to right.
void fuse(Drawing& d, const Moment&) {
    rope(d, {{0, 30}, {4, 28}, {11, 21}, {15, 21}, {17, 23}, {20, 23}, {29, 14}, {34, 14}});
    rope(d, {{48, 15}, {51, 15}, {58, 8}, {62, 8}, {65, 11}, {68, 11}, {79, 0}, {85, 0}});
}

void spark(Drawing& d, const Moment& m) {
    for (int i = 0; i < 9; ++i) {
        // Long and short rays swap with every frame: ray 0 is 58 long on even frames and 38 on odd
        // ones. The nine rays stand 40 apart, a full turn together, and each frame turns them by
        // another 17.
        const double long_ray = i % 2 == m.frame % 2 ? 58 : 38;
        d.line_to({64, 64}, Point{64, 64} + towards(i * 40 + m.frame * 17) * long_ray, 3.5,
                  i % 3 ? honey : orange)
            .flat();
    }
    d.part();
    d.circle({64, 64}, 20 + 4 * m.wave(), lemon).flat();
    d.circle({64, 64}, 11, cream).detail();
}

void bomb(Drawing& d, const Moment&) {
    // Moves the origin three cells down before anything is drawn, so the lid, which starts at row
    // -3, lands at the top edge. The lowest row, 44, then ends at 47, which is the height given in
    // the table.
    d.place = d.place.at(at(0, 3));  // where its lid stands open
    d.box(23 * cell, -3 * cell, 26 * cell, 11 * cell, slate, 3).depth(6);
    d.part();
    footing(d, {at(27, 37), at(36, 31), at(36, 44), at(27, 44)}, cocoa, 1).depth(6);  // a wedge holds it
    d.part();
    // Ends at row 10.5, half a cell below the rim at row 10, and is drawn before the shell so that
    // the shell hides the end.
    d.stroke(curve({at(13.5, 10.5), at(12, 6), at(8, 5), at(5.5, 2)}), {15, 14, 12, 9}, cord);  // torn off
    d.part();
    // The halves are two separate outlines, this one ending at column 15 and the next starting at
    // column 23, which leaves eight cells open between them. Their inner edges are upright, and
    // the collars and red cuts further down repeat those columns, so they have to move together.
    footing(d,
            {at(12, 10), at(15, 10), at(15, 39), at(3.6, 39), at(1.9, 37.2), at(1.6, 35), at(1.2, 31),
             at(1, 27), at(1.3, 23), at(2, 20), at(8, 14), at(12, 12)},
            iron, 1)
        .depth(12);
    footing(d,
            {at(23, 10), at(26, 10), at(26, 12), at(30, 14), at(36, 20), at(36.7, 23), at(37, 27),
             at(36.8, 31), at(36, 35), at(34, 39), at(31, 42.5), at(29, 44), at(23, 44)},
            iron, 1)
        .depth(12);
    d.part();
    for (const double x : {12.0, 23.0}) d.box(x * cell, 10 * cell, (x + 3) * cell, 12.4 * cell, slate, 2);
    d.stroke(curve({at(4, 24), at(5, 20.5), at(8.4, 17)}), {7, 11, 7}, lit(iron, 0.45)).detail();
    // Each cut lies 0.4 of a cell inside its half. The test x < 20 tells the halves apart: the
    // left cut stops at 38.8, just above that shell's floor at 39, the right one at 37.8, just
    // above the dark box that starts at 38.
    for (const double x : {14.6, 23.4})  // where it was sawn through
        d.line_to(at(x, 12.6), at(x, x < 20 ? 38.8 : 37.8), 5, red).detail();
    d.part();
    d.box(23 * cell, 38 * cell, 36 * cell, 44 * cell, shaded(powder, 0.3), 0).flat();
}

// What is behind it goes off.
void powder_door(Drawing& d, const Moment&) {
    d.box(1, 1, 63, 191, honey, 4).depth(8);
    paint_centred(d, "NO", {32, 12}, 17, ink);
    paint_centred(d, "GUNS", {32, 36}, 13, ink);
    d.part();
    // Largest ring first, or the later ones would be covered. Comparing doubles with == works here
    // because 17.0 is the very value in the list.
    for (const double ring : {25.0, 17.0, 9.0}) d.circle({32, 116}, ring, ring == 17 ? cream : red).flat();
}

// It can see how far the spark has come.
void nervous_eye(Drawing& d, const Moment& m) {
    d.circle({48, 48}, 42, cream).flat();
    // The pupil's middle is about 24 from the eye's, and with its radius of 13 it reaches 37 of
    // the 42 available. A swing much larger than 3 would push it over the rim.
    d.circle({26 + 3 * m.wave(), 58 + 3 * m.wave(2)}, 13, ink).detail();
    d.line_to({14, 12}, {82, 2}, 5, ink).detail();
}

void inside_of_bomb(Drawing& d, const Moment& m) {
    const Shape& back = d.box(0, 0, m.width, m.height, powder).flat();
    // Multiplying and taking the remainder spreads the grains without a random source, so they
    // stay put from frame to frame: i = 3 lands at (31, 291). They fall within 128 by 544 whatever
    // the size of the picture.
    for (int i = 0; i < 90; ++i)
        d.circle({double(i * 53 % 128), double(i * 97 % 544)}, 2.5 + i % 3, shaded(powder, 0.35))
            .detail()
            .on(back);
}

void matches(Drawing& d, const Moment&) {
    for (int i = 0; i < 3; ++i) {
        // Sticks start at 196 and the box, drawn afterwards, ends at 206, so their last ten units
        // are hidden and they seem to stick out of it.
        d.line_to({196, 14.0 + 11 * i}, {214, 14.0 + 11 * i}, 3, cream);
        d.circle({217, 14.0 + 11 * i}, 5, red);
    }
    d.part();
    d.box(0, 0, 206, 48, honey, 2).depth(6);
    d.box(0, 36, 206, 48, bark, 2).flat();
    d.part();
    d.blob({{92, 30}, {90, 20}, {103, 5}, {114, 20}, {112, 30}, {102, 33}}, red).flat();
    d.blob({{98, 30}, {98, 24}, {103, 15}, {107, 24}, {106, 30}, {102, 32}}, lemon).detail();
}

// A rocket that came down head first: fins at the top, and its nose torn open in the cave below
void dud(Drawing& d, const Moment&) {
    // One pass per side, with every x counted outwards from the middle at column 13: an offset of
    // 8 becomes column 5 or 21. The sixteen columns between the walls stay empty.
    for (const double side : {-1.0, 1.0}) {
        const auto from_middle = [side](double x, double y) { return at(13 + side * x, y); };
        d.polygon({from_middle(8, 6), from_middle(13, 0), from_middle(13, 6), from_middle(11, 13),
                   from_middle(8, 15)},
                  brick, 3)
            .depth(8);
        d.part();
        const Shape& side_wall =
            d.polygon({from_middle(8, 6), from_middle(11, 6), from_middle(11.4, 30), from_middle(11, 62),
                       from_middle(13, 67), from_middle(10.4, 65), from_middle(9.6, 68), from_middle(8, 62)},
                      cream, 2)
                .depth(7);
        // Bands reach from offset 7 to 12, wider than the wall on both edges, and rely on being
        // tied to side_wall. They are 4 high and 9 apart, the last one covering rows 55 to 59.
        for (int band = 0; band < 6; ++band)
            d.polygon({from_middle(7, 10 + band * 9), from_middle(12, 10 + band * 9),
                       from_middle(12, 14 + band * 9), from_middle(7, 14 + band * 9)},
                      red)
                .detail()
                .on(side_wall);
        for (int rivet = 0; rivet < 27; ++rivet)
            d.circle(from_middle(8.6, 7 + rivet * 2), 2.2, slate).detail();
        d.part();
    }
}

void inside_of_dud(Drawing& d, const Moment& m) {
    d.box(0, 0, m.width, m.height, shaded(slate, 0.45)).flat();
    for (double y = 24; y < m.height; y += 44)
        d.line_to({0, y}, {m.width, y}, 4, shaded(slate, 0.2)).detail();
    for (const double x : {0.3, 0.42, 0.74})
        d.line_to({x * m.width, 0}, {x * m.width, m.height}, 3, x < 0.4 ? brick : shaded(honey, 0.4))
            .detail();
}

// Below the rocket, for who runs away from it
void countdown(Drawing& d, const Moment& m) {
    constexpr std::string_view numbers[] = {"3", "2", "1", "DUD"};
    // The frame is used as an index into numbers, so it has to stay within 0 to 3. Frame 3 is the
    // word, which needs smaller letters than a single digit and a lower start.
    const bool last = m.frame == 3;
    d.box(1, 1, 63, 127, last ? smoke : honey, 5).depth(8);
    for (double y = 8; y < 128; y += 104)
        for (double x = 4; x < 60; x += 20)
            d.polygon({{x, y + 8}, {x + 8, y}, {x + 16, y}, {x + 8, y + 8}}, ink).flat();
    paint_centred(d, numbers[m.frame], {32, last ? 52.0 : 34.0}, last ? 22 : 58, last ? bark : red);
}

// The sizes come to 16 units per cell: the fuse ends at column 85, and 85 * 16 = 1360. Lengthening
// a drawing means raising its size here as well. The two entries without a size belong to painters
// that fill whatever m.width and m.height they are given.
const Table<Motif> pictures{
    {"front_fuse", fuse, 1360, 512},         {"front_spark", spark, 128, 128},
    {"front_bomb", bomb, 608, 752},          {"front_powderdoor", powder_door, 64, 192},
    {"front_countdown", countdown, 64, 128}, {"front_nervouseye", nervous_eye, 96, 96},
    {"front_powder", inside_of_bomb},        {"front_matchbox", matches, 224, 48},
    {"front_dud", dud, 416, 1088},           {"front_dudinside", inside_of_dud},
};

}  // namespace

}  // namespace art

/*
 * Paints a waiter who stands upside down, the soup he pours, and two things he has lost or let
 * hang. In his picture a smaller row is nearer his feet, so plates, face and clothes are all built
 * the wrong way up, while the soup and whatever hangs obey the room. His stream leaves the picture
 * at column 100, where the soup river's own picture begins. The moment gives the motion and, for
 * river and ladle, the width.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// For him, down is still where his feet are. He carries five plates on one arm, and pours with the other.
namespace art {

namespace {

constexpr Color linen = rgb(252, 248, 236), soup = rgb(244, 146, 58), noodle = rgb(255, 226, 138);

// The stream ends at column 100, rows 40 to 42, and the river starts at column 100 around row 40.
// Both are room cells, so the soup runs on from one picture into the next as long as these agree.
constexpr half::InRoom in_room{28, 6}, in_soup{100, 35};

// Draws the food first and the plate over it, so the plate hides where the food is attached. The
// columns give the plate's width, but the food has fixed sizes: seven peas span 66 units whatever
// plate they get. Changing a plate's width therefore means looking at its course too.
void plate(Drawing& d, const Moment& m, double from, double to, int course) {
    const double middle = (from + to) / 2, wide = (to - from) * half::cell / 2;
    // what he serves stands on it, and hangs
    d.part();
    const Point dish = in_room(middle, 19.6);
    switch (course) {
        case 0:
            d.blob({dish + Point{-20, 0}, dish + Point{-12, 15}, dish + Point{12, 15}, dish + Point{20, 0}},
                   rose)
                .flat();
            break;
        case 1:
            for (int pea = 0; pea < 7; ++pea) d.circle(dish + Point{pea * 9.0 - 27, 5}, 6, leaf).flat();
            break;
        case 2:
            d.blob({dish + Point{-22, 0}, dish + Point{-8, 13}, dish + Point{20, 8}, dish + Point{24, 0}},
                   tan)
                .flat();
            break;
        case 3:
            // Each string passes its own offset to the wave, so the loops don't all swing as one.
            for (int string = 0; string < 9; ++string)
                d.stroke(curve({dish + Point{string * 8.0 - 36, 0},
                                dish + Point{string * 8.0 - 30, 11 + m.wave(1, string * 0.2) * 3},
                                dish + Point{string * 8.0 - 24, 0}}),
                         {2.6}, noodle)
                    .flat();
            break;
        // Serves the fifth course, number 4, and would serve any further one the same.
        default:
            d.polygon({dish + Point{-20, 0}, dish + Point{20, 0}, dish + Point{8, 16}, dish + Point{-8, 16}},
                      honey, 4)
                .flat();
    }
    d.part();
    // Broad at row 20 and narrow at row 18, where its foot rests on the arm: upright for him,
    // upside down for us.
    d.polygon(
         {in_room(from, 20), in_room(to, 20), in_room(to, 19), in_room(middle, 18) + Point{wide * 0.5, 0},
          in_room(middle, 18) + Point{-wide * 0.5, 0}, in_room(from, 19)},
         linen, 3)
        .depth(5);
    d.line_to(in_room(from + 0.6, 19.4), in_room(to - 0.6, 19.4), 1.6, sea).detail();
}

// Built up from the back: legs, plate arm, coat, stream, tureen, pouring arm, head. The coat
// covers the tops of the legs and one shoulder, and the tureen covers the start of the stream.
void waiter(Drawing& d, const Moment& m) {
    for (double x : {86.0, 91.0}) {
        d.part();
        // Draws the hips in towards the middle at 88.5: a foot at 86 leads to a hip at 86.75, one
        // at 91 to 90.25.
        d.line_to(in_room(x, 7.4), in_room(88.5 + (x - 88.5) * 0.7, 13.5), 17, ink).depth(5);
        d.blob({in_room(x - 1, 6), in_room(x - 2.8, 6.2), in_room(x - 2.6, 7.6), in_room(x + 1.1, 7.8),
                in_room(x + 1.1, 6)},
               night);
    }
    d.part();  // the arm with the plates
    d.stroke(curve({in_room(86, 20.6), in_room(80, 18.4), in_room(60, 17.4), in_room(36, 17.6)}),
             {19, 15, 12, 9}, ink)
        .depth(5);
    d.circle(in_room(34.6, 17.8), 12, skin);
    // First and last column of each plate, from the hand inwards. The position in this list is
    // also the course number, and the loop below counts on five rows.
    constexpr double edges[][2] = {{36, 42}, {45, 53}, {57, 62}, {65, 73}, {76, 80}};
    for (int course = 0; course < 5; ++course) plate(d, m, edges[course][0], edges[course][1], course);

    d.part();  // tailcoat, whose tails fall the wrong way
    d.blob({in_room(84, 12), in_room(93, 12), in_room(94, 18), in_room(92.4, 22.4), in_room(84.6, 22.4),
            in_room(83, 18)},
           ink)
        .depth(10);
    footing(d, {in_room(86.6, 13), in_room(90.4, 13), in_room(91, 22.4), in_room(86, 22.4)}, linen, 3).flat();
    for (int button = 0; button < 3; ++button) d.circle(in_room(88.5, 14.6 + button * 2.2), 3, ink).detail();
    footing(d,
            {in_room(86.6, 20.8), in_room(88.5, 21.6), in_room(90.4, 20.8), in_room(90.4, 22.6),
             in_room(88.5, 21.8), in_room(86.6, 22.6)},
            red, 2)
        .flat();

    d.part();  // the tureen, and what he pours
    const double run = m.beat * 26;
    const Shape& stream =
        footing(d, {in_room(82, 27), in_room(87, 27), in_room(100, 40), in_room(100, 42), in_room(82, 47)},
                soup, 4)
            .depth(10);
    for (int string = 0; string < 13; ++string) {
        // Strings start 17 apart and wrap at 220, so one that leaves at the bottom comes in again
        // at the top. With a beat of 0.5 the last is at 204 + 13 = 217; with a beat of 1 it would
        // be at 230 and so shows at 10.
        const double along = std::fmod(string * 17.0 + run, 220.0);
        // Goes down as fast as it goes right, along the stream's slanting upper edge. The
        // remainder by three spreads the strings over lanes 6, 28 and 50 units below it.
        const Point from = in_room(87, 28.2) + Point{along, along + 6.0 + string % 3 * 22};
        d.stroke(curve({from, from + Point{14, 9}, from + Point{26, 28}}), {3}, noodle).detail().on(stream);
    }
    d.part();
    footing(d,
            {in_room(78, 27), in_room(87.4, 27), in_room(88.6, 29.4), in_room(86, 33), in_room(81.6, 33),
             in_room(78, 29)},
            linen, 8)
        .depth(7);
    d.line_to(in_room(80, 29.6), in_room(87.6, 29.6), 2, sea).detail();
    d.part();
    d.stroke(curve({in_room(92.6, 20.4), in_room(97, 23), in_room(95.6, 27.6), in_room(89.4, 29.4)}),
             {16, 14, 13, 10}, ink)
        .depth(5);
    // After the tureen, so that the hand closes over its edge.
    d.circle(in_room(88.6, 29.7), 12, skin);

    d.part();  // not a hair out of place
    const Point face = in_room(88.5, 24.7);
    d.ellipse(face, 30, 34, skin).depth(7);
    // The hair is at the larger rows, below the eyes, and the mouth above them, since his head
    // hangs. It stays combed because nothing here uses the wave.
    d.blob({face + Point{-31, 6}, face + Point{-24, 30}, face + Point{0, 38}, face + Point{24, 30},
            face + Point{31, 6}, face + Point{0, 20}},
           ink);
    for (double side : {-1.0, 1.0}) {
        d.stroke(curve({face + Point{side * 12 - 7, 2}, face + Point{side * 12, 5},
                        face + Point{side * 12 + 7, 2}}),
                 {2}, ink)
            .detail();
        d.stroke(curve({face + Point{0, -13}, face + Point{side * 12, -17}, face + Point{side * 22, -8}}),
                 {3.4, 4, 1}, ink)
            .detail();
    }
    // The middle is the highest point on the page, which for him is the lowest: he is smiling.
    d.stroke(curve({face + Point{-8, -21}, face + Point{0, -24}, face + Point{8, -21}}), {2}, brick).detail();
}

// As long as the picture is wide, counted in whole cells. The picture has to be wider than two
// cells, since the strings wrap at two less than its length and a wrap at zero gives no number.
void soup_river(Drawing& d, const Moment& m) {
    const int cells = int(m.width / half::cell);
    std::vector<Point> surface{in_soup(100, 41.2)};
    // Runs up to and including the last cell, so the surface reaches the right edge. One wave is 8
    // cells long, as 8 times 0.125 is 1, and a whole beat moves it on by exactly one wave, so it
    // repeats without a jump.
    for (int i = 0; i <= cells; ++i)
        surface.push_back(in_soup(100 + i, 40) + Point{0, std::sin((i * 0.125 - m.beat) * 2 * pi) * 3 - 1});
    surface.push_back(in_soup(100 + cells, 41.2));
    const Shape& river = d.polygon(surface, soup).fade(shaded(soup, 0.25)).depth(0);
    for (int string = 0; string < 13; ++string) {
        const Point from =
            in_soup(100 + std::fmod(string * 2.4 + m.beat * 4.8, cells - 2.0), 40.3 + string % 3 * 0.2);
        d.stroke(curve({from, from + Point{9, -3}, from + Point{18, 2}}), {2}, noodle).detail().on(river);
    }
}

// He has lost one on the way, and it seems to like it here.
void dumpling(Drawing& d, const Moment& m) {
    footing(d, {{1, 127}, {1, 42}, {10, 33}, {118, 33}, {127, 42}, {127, 127}}, cream, 6).depth(12);
    // Just the eyes bob; the mouth and the body stay where they are.
    for (double side : {-1.0, 1.0}) d.circle({64 + side * 18, 72 + m.wave() * 2}, 5, ink).detail();
    d.stroke(curve({{54, 84}, {64, 91}, {74, 84}}), {3}, ink).detail();
}

// It hangs from his little finger, one cell above the floor.
void ladle(Drawing& d, const Moment& m) {
    // Hook and handle follow the width, but the bowl is drawn around a fixed 128. They line up
    // when the picture is 256 wide.
    const double middle = m.width / 2;
    d.stroke(curve({{middle - 18, 22}, {middle, 6}, {middle + 14, 24}, {middle, 50}}), {7}, steel);
    // Starts inside the hook's end and stops below the rim's top edge at 512; the rim, painted
    // later, covers the joint.
    d.line_to({middle, 40}, {middle, 520}, 8, steel);
    d.part();
    footing(d, {{64, 514}, {192, 514}, {192, 640}, {172, 703}, {84, 703}, {64, 640}}, steel, 10).depth(16);
    d.part();
    d.box(1, 512, 255, 543, lit(steel, 0.2), 12).depth(7);
    d.line_to({90, 570}, {90, 650}, 6, smoke).detail();
}

const Table<Motif> pictures{
    {"spr_lagoon_waiter", waiter},
    {"spr_lagoon_soup", soup_river},
    {"spr_lagoon_dumpling", dumpling},
    {"spr_lagoon_ladle", ladle},
};

}  // namespace

}  // namespace art

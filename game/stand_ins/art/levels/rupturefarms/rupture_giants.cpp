/*
 * Draws a huge slice of pizza with a face, and a closed eyelid with rising Zs that takes its
 * colour from whoever sleeps. doorman builds the slice from the cheese up and uses eye for its
 * gaze. asleep looks up the name said by the moment in sleepers, so that table and the names in
 * use must agree.
 */
#include <algorithm>
#include <string_view>

#include "game/stand_ins/art/ground.h"

// The last doorman, who never sleeps, and lids for all the others: they are awake on the way home.
namespace art {

namespace {

constexpr Color comb = rgb(222, 72, 74), melted = rgb(250, 206, 98), crust = rgb(206, 138, 74),
                pepperoni = rgb(208, 86, 66);

// A new sleeper needs a row here: asleep dereferences what it finds without a test for the end. If
// two names were to fit, the earlier row would win.
constexpr struct {
    std::string_view who;
    Color lid;
} sleepers[] = {{"crocodile", rgb(112, 168, 74)}, {"scarecrow", rgb(226, 190, 138)},
                {"tractor", rgb(206, 166, 78)},   {"elephant", rgb(140, 146, 178)},
                {"cow", rgb(250, 240, 230)},      {"mill", rgb(132, 62, 92)},
                {"farmhouse", rgb(206, 92, 80)}};

void eye(Drawing& d, Point place, double size, const Moment& m) {
    d.part();
    d.circle(place, size, cream);
    d.circle(place + Point{5 * m.wave(), -size * 0.3}, size * 0.45, ink).detail();  // up, at who is on it
}

// He carries the pillar, and nobody hops over him.
void doorman(Drawing& d, const Moment& m) {
    // Laid out on 38 by 27 units, which is 32 pixels each in a picture of 1216 by 864. The middle
    // is x 19, about which the face is mirrored.
    const Shape& cheese =
        d.polygon({at(1.4, 1.4), at(36.6, 1.4), at(20.4, 26.6), at(17.6, 26.6)}, melted, 22).depth(40);
    for (const auto& [x, y, size] : {std::array{6.6, 5.2, 62.0},
                                     {31.2, 6.0, 68.0},
                                     {12.2, 14.4, 56.0},
                                     {25.0, 15.6, 52.0},
                                     {18.6, 20.6, 50.0}})
        d.circle(at(x, y), size, pepperoni).detail().on(cheese);
    d.part();
    // Drawn after the cheese, which starts at 1.4, so that the crust down to 2 hides its upper
    // edge.
    d.polygon({at(0, 0), at(38, 0), at(38, 1.3), at(36, 2), at(2, 2), at(0, 1.3)}, crust, 10).depth(26);
    for (double x = 2; x < 37; x += 3.4) d.ellipse(at(x, 0.9), 26, 8, shaded(crust, 0.16)).flat();
    d.part();
    for (const double side : {-1.0, 1.0})
        d.stroke(curve({at(19, 6.5), at(19 + side * 1.8, 7.1), at(19 + side * 3.2, 6.4)}), {13, 11, 3},
                 cocoa);
    d.part();
    for (const double side : {-1.0, 1.0})
        d.polygon({at(19, 9.8), at(19 + side * 4.4, 8.1), at(19 + side * 4.4, 11.5)}, comb, 12).depth(14);
    d.circle(at(19, 9.8), 34, shaded(comb, 0.2));
    for (const double x : {16.5, 21.5}) eye(d, at(x, 3.8), 54, m);
}

// Over an eye
void asleep(Drawing& d, const Moment& m) {
    const Color lid = std::ranges::find_if(sleepers, [&](const auto& each) { return m.says(each.who); })->lid;
    d.circle({40, 152}, 29, lid).depth(6);
    d.stroke(curve({{16, 154}, {40, 168}, {64, 154}}), {4, 5, 4}, shaded(lid, 0.55)).detail();
    for (int i = 0; i < 3; ++i) {
        // Three Zs a third of a cycle apart. At beat 0 the second has a rise of 0.33: size 11, at
        // about (81.5, 81.3). At the end of its way a Z has size 19 and still fits the picture.
        const double rise = std::fmod(m.beat + i / 3.0, 1), size = 7 + 12 * rise;
        const Point z{66 + 44 * rise + 6 * std::sin(rise * 9), 112 - 92 * rise};
        d.part();
        d.stroke(
            {z + Point{-size, -size}, z + Point{size, -size}, z + Point{-size, size}, z + Point{size, size}},
            {4, 4, 4, 4}, cream);
    }
}

const Table<Motif> pictures{{"rupture_giantdoorman", doorman, 1216, 864},
                            {"rupture_asleep", asleep, 144, 192}};

}  // namespace

}  // namespace art

/*
 * Paints two pictures for one scene: a floating ghost with a telephone at his ear, and the words
 * that come out of it. Each is a function of a Drawing and a Moment, and the table at the end ties
 * it to a name. They share no state, so the speech stays still while the ghost floats.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Nobody has told him yet where to go. He has been on the phone about it since Tuesday.
namespace art {

namespace {

using half::InRoom;

constexpr Color sheet = rgb(226, 236, 246), telephone = rgb(178, 52, 66);

void ghost(Drawing& d, const Moment& m) {
    constexpr InRoom in{4, 1};
    const double float_by = m.wave() * 0.6;
    d.place = Placement().at({0, float_by * half::cell});
    d.part();
    d.blob(in({{10, 28},
               {11, 14},
               {17, 6},
               {25, 4.4},
               {33, 7},
               {37, 15},
               {38, 28},
               {34.6, 26},
               {31, 28.6},
               {27.4, 26},
               {24, 28.6},
               {20.4, 26},
               {17, 28.6},
               {13.6, 26}}),
           sheet)
        .depth(20)
        .see_through(0.92);
    for (const double side : {-1.0, 1.0}) {
        d.ellipse(in(23 + side * 4.6, 13), 22, 27, ink).flat();
        // The 0.4 isn't multiplied by side, so the light falls on the same half of both eyes.
        d.circle(in(23 + side * 4.6 + 0.4, 12), 7, cream).detail();
        d.line_to(in(23 + side * 7.4, 9.4), in(23 + side * 2.6, 9.8 - side * 0.6), 4, slate).detail();
    }
    d.stroke(curve({in(19, 19), in(23, 18), in(27, 19)}), {4}, slate).detail();
    d.part();
    d.stroke(curve({in(34, 20), in(40, 18), in(37, 12.6)}), {26, 22, 16}, sheet).depth(7);
    d.part();
    d.stroke(curve({in(33, 8.4), in(36.4, 12), in(33.4, 17.6)}), {9, 8, 9}, telephone).depth(5);
    for (const double y : {8.4, 17.6}) {
        d.part();
        d.circle(in(33, y), 19, telephone).depth(5);
    }
    std::vector<Point> cord;
    // Six points make one turn, so the 48 steps wind eight times around a centre that slides from
    // (33.4, 18.6) to about (37.7, 28.2).
    for (int i = 0; i <= 48; ++i) cord.push_back(in(33.4 + i * 0.09, 18.6 + i * 0.2) + towards(i * 60) * 7);
    d.stroke(cord, std::vector<double>(cord.size(), 2.2), ink).detail();
}

void music(Drawing& d, const Moment&) {
    paint_speech(d, "YOUR DEATH IS\nIMPORTANT TO US", {50, 8}, 29, {6, 128});
}

const Table<Motif> pictures{{"wasteyard_onhold", ghost}, {"wasteyard_pleasehold", music}};

}  // namespace

}  // namespace art

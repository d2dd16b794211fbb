/*
 * Draws three singing monks in a calm and an alarmed pose. choir picks the pose from the Moment
 * and calls monk once for each singer with a place, a cowl, a voice that opens the mouth and a
 * look that turns the pupils. Nothing is kept between calls.
 */
#include <tuple>

#include "game/stand_ins/art/ground.h"

// Three monks as high as their organ, who have only ever learnt one note each
namespace art {

namespace {

using half::InRoom;

// x and floor mark the middle of the hem and everything is measured from there. y grows downwards,
// so the hood ends at floor - 32.
void monk(Drawing& d, const InRoom& in, double x, double floor, Color cowl, double voice, double look) {
    d.part();
    d.blob(in({{x - 10, floor}, {x - 9, floor - 15}, {x, floor - 20}, {x + 9, floor - 15}, {x + 10, floor}}),
           cowl)
        .depth(18);
    d.part();
    d.blob(in({{x - 7, floor - 15},
               {x - 7, floor - 26},
               {x, floor - 32},
               {x + 7, floor - 26},
               {x + 7, floor - 15},
               {x, floor - 12}}),
           cowl)
        .depth(14);
    d.part();
    d.blob(in({{x - 5, floor - 17},
               {x - 5, floor - 25},
               {x, floor - 27.6},
               {x + 5, floor - 25},
               {x + 5, floor - 17},
               {x, floor - 14}}),
           skin)
        .depth(10);
    for (const double side : {-1.0, 1.0}) {
        const Point eye = in(x + side * 2.3, floor - 22.6);
        d.circle(eye, 17, cream).flat();
        d.circle(eye + Point{look * 6, 5}, 7, ink).detail();
    }
    d.part();
    d.circle(in(x, floor - 20.4), 13, rose).depth(3);
    // A voice of 0 leaves a slit of 13 by 5, a voice of 1 opens it to 16 by 20.
    d.ellipse(in(x, floor - 17), 13 + voice * 3, 5 + voice * 15, brick).flat();
    d.part();
    d.polygon(in({{x - 6, floor - 11},
                  {x, floor - 9.6},
                  {x + 6, floor - 11},
                  {x + 6, floor - 5},
                  {x, floor - 3.6},
                  {x - 6, floor - 5}}),
              cream, 3)
        .depth(6);
    d.line_to(in(x, floor - 9.6), in(x, floor - 3.6), 2, slate).detail();
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.circle(in(x + side * 6, floor - 6.6), 17, skin).depth(4);
    }
}

void choir(Drawing& d, const Moment& m) {
    constexpr InRoom in{0, 0};
    if (m.says("alarm")) {  // at last they agree on a note
        // Only the first entry spells out std::tuple: the list takes its type from that one, and
        // the other two braces convert to it.
        for (const auto& [x, floor, cowl] : {std::tuple{11.0, 34.0, rgb(118, 74, 60)},
                                             {53.0, 34.0, rgb(80, 70, 112)},
                                             {32.0, 36.0, rgb(128, 54, 66)}})
            monk(d, in, x, floor, cowl, 2.2 + 0.3 * m.wave(2, x / 40), m.wave());
        return;
    }
    // Cut off at 0, as a wave of -1 would make the mouth 5 - 15 = -10 high. The outer two look
    // inwards.
    monk(d, in, 11, 34, rgb(118, 74, 60), std::max(0.0, m.wave()), 1);
    monk(d, in, 53, 34, rgb(80, 70, 112), std::max(0.0, m.wave(1, 0.66)), -1);
    monk(d, in, 32, 36, rgb(128, 54, 66), std::max(0.0, m.wave(1, 0.33)), 0);
}

const Table<Motif> pictures{{"temple_choir temple_choiralarm", choir}};

}  // namespace

}  // namespace art

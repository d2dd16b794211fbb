#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// He has looked for the exit since the fog came. His map is of another town.
namespace art {

namespace {

using half::InRoom;

constexpr Color coat = rgb(234, 196, 84), map_paper = rgb(238, 232, 206), brolly = rgb(92, 116, 176);

void tourist(Drawing& d, const Moment& m) {
    constexpr InRoom in{140, 0};
    d.part();
    d.blob(in({{146, 36}, {147, 22}, {153, 17}, {167, 17}, {173, 22}, {174, 36}}), coat).depth(22);
    d.line_to(in(160, 19), in(160, 36), 3, shaded(coat)).detail();
    for (int i = 0; i < 4; ++i) d.circle(in(161.4, 21 + i * 4), 6, bark).detail();
    d.part();
    d.blob(in({{152.6, 13}, {153, 6}, {160, 3.6}, {167, 6}, {167.4, 13}, {164, 19}, {156, 19}}), skin)
        .depth(13);
    const double look = m.wave();
    for (const double side : {-1.0, 1.0}) {
        const Point eye = in(160 + side * 3.3, 10);
        d.circle(eye, 20, cream).flat();
        d.circle(eye + Point{look * 8, 2}, 8, ink).detail();
        d.line_to(eye + Point{-15, -24 - side * 4}, eye + Point{15, -24 + side * 4}, 3.4, bark).detail();
    }
    d.part();
    d.ellipse(in(160, 12.6), 16, 20, rose).depth(5);
    d.stroke(curve({in(156.6, 16.2), in(159, 15.6), in(161, 16.2), in(163.4, 15.6)}), {3.6}, bark).detail();
    d.part();
    d.blob(in({{149.6, 7.6}, {152.4, 4.4}, {160, 1}, {167.6, 4.4}, {170.4, 7.6}, {160, 5.8}}), coat).depth(7);
    d.part();
    d.stroke(curve({in(170, 22), in(178, 22), in(178.4, 15)}), {30, 25, 20}, coat).depth(7);
    d.line_to(in(178.4, 19), in(178.4, 4), 4, bark);
    d.part();
    d.blob(in({{170, 6.6},
               {173, 2},
               {178.4, 0.4},
               {184, 2},
               {187, 6.6},
               {182.6, 5.4},
               {178.4, 6.6},
               {174.2, 5.4}}),
           brolly)
        .depth(7);
    d.part();
    d.circle(in(178.4, 15.4), 17, skin).depth(4);
    d.part();
    d.stroke(curve({in(150, 22), in(143.6, 26), in(150, 28)}), {30, 25, 20}, coat).depth(7);
    d.part();
    const Shape& sheet = d.polygon(in({{145.6, 22},
                                       {150.4, 23.4},
                                       {155.2, 22},
                                       {160, 23.4},
                                       {164.8, 22},
                                       {164.8, 31},
                                       {160, 32.4},
                                       {155.2, 31},
                                       {150.4, 32.4},
                                       {145.6, 31}}),
                                   map_paper, 1)
                             .depth(6);
    for (const double x : {150.4, 155.2, 160.0})
        d.line_to(in(x, 22), in(x, 32.4), 1.4, shaded(map_paper, 0.2)).detail().on(sheet);
    d.stroke(curve({in(147, 30), in(151, 26), in(156, 29), in(163, 24)}), {2.6}, sea).detail().on(sheet);
    d.line_to(in(161, 27), in(163, 29), 3, red).detail();
    d.line_to(in(163, 27), in(161, 29), 3, red).detail();
    for (const double x : {147.0, 163.4}) {
        d.part();
        d.circle(in(x, 28), 15, skin).depth(4);
    }
}

void question(Drawing& d, const Moment&) { paint_speech(d, "IS THIS VENICE?", {6, 6}, 32, {410, 118}); }

const Table<Motif> pictures{{"april_tourist", tourist}, {"april_venice", question}};

}  // namespace

}  // namespace art

#include <algorithm>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// The plain is a pizza, and somebody is cutting it. On the way home the same hand comes after the last piece.
namespace art {

namespace {

using half::cell, half::InRoom;

constexpr Color green = rgb(132, 186, 96), crust = rgb(204, 140, 76), cheese = rgb(250, 204, 96),
                salami = rgb(196, 56, 58), handle = rgb(196, 52, 60), rock = rgb(112, 80, 122);

void knuckles(Drawing& d, Point first, Point step, double radius) {
    for (int i = 0; i < 4; ++i) {
        d.part();
        d.circle(first + step * i, radius, green).depth(6);
    }
}

// One runs up the wheel and along the handle to his knuckles, or below all that.
void cutter(Drawing& d, const Moment&) {
    constexpr InRoom in{139, 1};
    d.outline = 2;
    d.part();  // the wheel; most of it has gone through
    const Shape& wheel = d.circle(in(170, 45), 10 * cell, smoke).depth(14);
    d.circle(in(170, 45), 8.7 * cell, steel).detail().on(wheel);
    d.circle(in(170, 45), 8.4 * cell, smoke).detail().on(wheel);
    for (const double x : {164.0, 174.0}) d.line_to(in(x, 37), in(x - 5, 42), 5, cream).detail().on(wheel);
    d.part();  // the pizza
    const Shape& base = footing(d, in({{139, 42}, {203, 42}, {203, 47}, {139, 47}}), crust, 3).depth(8);
    d.polygon(in({{143, 42}, {203, 42}, {203, 43.6}, {143, 43.6}}), cheese).detail().on(base);
    for (double x = 144; x < 203; x += 3.4)
        d.line_to(in(x, 43), in(x, 43.8 + 1.9 * scatter(int(x))), 0.75 * cell, cheese).detail().on(base);
    for (double x = 147; x < 203; x += 9)
        d.ellipse(in(x, 42.2), 2.1 * cell, 0.8 * cell, salami).flat().on(base);
    d.part();
    d.line_to(in(170, 41), in(174, 34.6), 0.7 * cell, slate);
    d.part();
    const Shape& grip =
        footing(d, in({{173, 33.2}, {191.6, 14.6}, {193.6, 16.6}, {175, 35.2}}), handle, 10).depth(8);
    d.line_to(in(175, 32.4), in(191, 16.4), 4, lit(handle, 0.5)).detail().on(grip);
    d.part();  // and he, who is mostly above the clouds
    footing(d, in({{196, 0}, {203, 0}, {203, 14}, {199, 17}, {195.4, 14}}), grape, 6).depth(10);
    d.part();
    d.blob(in({{188.6, 14}, {191, 12.6}, {198, 12.6}, {200.6, 15}, {198.4, 19}, {192.6, 20}, {189, 17.6}}),
           green)
        .depth(12);
    knuckles(d, in(189.6, 18.4), {1.1 * cell, 0.55 * cell}, 1.25 * cell);
}

// What he eats the last piece with, as soon as it stands still
void fork(Drawing& d, const Moment& m) {
    d.outline = 4;
    d.place = d.place.at({0, 56 * m.wave()});
    d.part();
    d.polygon({{104, -80}, {248, -80}, {236, 110}, {116, 110}}, grape, 10).depth(16);
    d.part();
    d.line_to({176, 130}, {176, 300}, 13, steel).depth(5);
    d.part();
    d.stroke({{116, 318}, {176, 300}, {236, 318}}, {13, 16, 13}, steel);
    for (const double x : {112.0, 154.0, 198.0, 240.0}) {
        d.stroke({{x, 316}, {x, 400}, {x, 424}}, {11, 10, 3}, steel).depth(4);
    }
    d.part();
    d.blob({{110, 120}, {176, 92}, {242, 120}, {244, 190}, {176, 226}, {108, 190}}, green).depth(18);
    knuckles(d, {124, 188}, {34, 0}, 25);
}

// The ceiling doesn't stop him.
void prongs(Drawing& d, const Moment& m) {
    d.outline = 4;
    const double down = 60 * std::max(0.0, m.wave());
    for (const double x : {52.0, 96.0, 140.0, 184.0})
        d.stroke({{x, -40}, {x, 50 + down}, {x, 82 + down}}, {11, 10, 3}, steel).depth(4);
    for (int i = 0; i < 8; ++i) {  // what he breaks out of it
        d.part();
        d.circle({38.0 + i / 2 * 44 + i % 2 * 28, 3 + 6 * scatter(i)}, 9 + 7 * scatter(i, 1), rock).depth(4);
    }
}

const Table<Motif> pictures{{"desert_cutter", cutter, 1024, 736},
                            {"desert_fork", fork, 352, 490},
                            {"desert_prongs", prongs, 240, 176}};

}  // namespace

}  // namespace art

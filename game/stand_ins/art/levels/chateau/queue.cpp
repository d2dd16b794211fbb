#include "game/stand_ins/art/motif.h"

// What the goblins on the stairs of the haunted castle are waiting for
namespace art {

namespace {

void rope(Drawing& d, const Moment&) {
    d.stroke(curve({{12, 22}, {54, 46}, {96, 22}, {138, 46}, {180, 22}}), {5}, red);
    for (const double x : {12.0, 96.0, 180.0}) {
        d.part();
        d.line_to({x, 20}, {x, 76}, 4, honey);
        d.circle({x, 14}, 8, honey);
        d.ellipse({x, 76}, 12, 4, honey);
    }
}

// How many hours from here
void hours(Drawing& d, const Moment& m) {
    d.line_to({64, 80}, {64, 158}, 5, steel);
    d.part();
    d.box(6, 4, 122, 92, cream, 8).depth(6);
    d.circle({88, 48}, 23, sky).flat();  // a clock
    d.line_to({88, 48}, {88, 32}, 3, ink).detail();
    d.line_to({88, 48}, {99, 54}, 3, ink).detail();
    const std::vector<Point> digits[] = {
        {{24, 26}, {50, 26}, {36, 44}, {51, 58}, {42, 72}, {22, 68}},
        {{24, 34}, {38, 24}, {50, 36}, {24, 70}, {52, 70}},
        {{28, 36}, {40, 25}, {40, 72}},
    };
    d.stroke(digits[m.frame % 3], {5}, brick).flat();
}

// Out for lunch, since Tuesday
void counter(Drawing& d, const Moment&) {
    d.outline = 2.6;
    d.box(18, 60, 270, 286, rgb(122, 62, 92), 4).depth(12);
    d.part();
    const Shape& shutter = d.box(46, 96, 242, 196, steel, 3).flat();
    for (double y = 108; y < 196; y += 14) d.line_to({46, y}, {242, y}, 1.6, slate).detail().on(shutter);
    d.part();
    d.box(30, 194, 258, 212, honey, 3).depth(5);
    for (int i = 0; i < 6; ++i) {
        d.part();
        d.blob({{4 + i * 47.0, 22},
                {50 + i * 47.0, 22},
                {51 + i * 47.0, 70},
                {27 + i * 47.0, 84},
                {3 + i * 47.0, 70}},
               i % 2 ? cream : red)
            .flat();
    }
    d.part();
    d.line_to({112, 110}, {144, 92}, 1.6, ink).detail();
    d.line_to({176, 110}, {144, 92}, 1.6, ink).detail();
    d.box(86, 108, 202, 172, cream, 5).flat();
    d.polygon({{112, 124}, {176, 124}, {144, 164}}, honey, 4).flat();  // a slice, and one bite less
    d.circle({170, 126}, 12, cream).detail();
    d.circle({140, 134}, 5, red).detail();
    d.circle({146, 148}, 4, red).detail();
}

const Table<Motif> pictures{{"chateau_rope", rope, 192, 80},
                            {"chateau_hours", hours, 128, 160},
                            {"chateau_counter", counter, 288, 288}};

}  // namespace

}  // namespace art

#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// What the manor hides: a home for ghosts, a gallery of tin ducks, and a target that wants a bullet
namespace art {

namespace {

constexpr Color sheet = rgb(214, 236, 224), tin = rgb(252, 206, 84);

void rockers(Drawing& d, const Moment& m) {
    for (int i = 0; i < 2; ++i) {
        d.place = Placement{}.at({150.0 + i * 290, 270}).turned(m.frame || i ? 6 : -6);
        d.part();
        d.stroke(curve({{-110, -14}, {0, 6}, {110, -14}}), {8}, bark);
        d.line_to({-70, 0}, {-84, -190}, 8, bark);
        d.line_to({-76, -70}, {60, -70}, 9, cocoa);
        d.line_to({60, -70}, {62, 0}, 8, bark);
        d.part();
        const Shape& ghost =
            d.blob({{-64, -76}, {-70, -190}, {-14, -236}, {44, -190}, {56, -100}, {96, -60}, {40, -56}},
                   sheet)
                .depth(10);
        d.ellipse({-14, -150}, 16, 10, rose).detail().on(ghost);
        paint_eyes(d, {-10, -182}, 20, 15, {0.5, 0.2});
        d.circle({-30, -182}, 19, cream).see_through(0.2).detail();
        d.ellipse({-8, -148}, 14, m.frame ? 12 : 5, ink).flat();
        d.part();
        d.box(20, -128, 84, -92, i ? rose : sky, 5).flat();  // knits
    }
    d.place = {};
}

void visits(Drawing& d, const Moment&) {
    d.box(4, 4, 316, 124, bark, 10).depth(8);
    paint_centred(d, "VISITS:", {160, 18}, 24, tin);
    paint_centred(d, "THE DEAD ONLY", {160, 56}, 22, cream);
    paint_centred(d, "SHE ROCKS. TOUCH HER", {160, 94}, 13, sheet);
}

void tea(Drawing& d, const Moment&) {
    d.line_to({90, 90}, {90, 156}, 9, bark);
    d.part();
    d.box(10, 74, 172, 92, cocoa, 5).depth(4);
    d.part();
    d.ellipse({64, 52}, 30, 23, rose).depth(6);
    d.stroke(curve({{92, 54}, {108, 44}, {114, 30}}), {5}, rose);
    d.part();
    d.box(122, 54, 152, 74, cream, 5).depth(3);
}

// They are shot at, and so is number seven.
void ducks(Drawing& d, const Moment& m) {
    for (int i = 0; i < 6; ++i) {
        const double x = 90 + i * 250.0 + 20 * m.wave();
        if (i == 3) continue;  // your place
        d.part();
        d.line_to({x, 100}, {x, 160}, 5, steel);
        d.part();
        d.blob({{x - 66, 70}, {x - 40, 116}, {x + 30, 116}, {x + 50, 70}, {x, 78}}, tin).depth(8);
        d.circle({x + 44, 44}, 27, tin).depth(6);
        d.polygon({{x + 66, 38}, {x + 94, 48}, {x + 66, 56}}, orange, 3);
        d.part();
        d.circle({x + 50, 38}, 6, ink).flat();
        const char number[] = {static_cast<char>('4' + i), 0};
        paint_centred(d, number, {x - 8, 78}, 28, brick);
    }
    d.part();
    std::vector<Point> wave;
    for (int x = 0; x <= 1500; x += 30)
        wave.push_back({static_cast<double>(x), 146.0 + (x / 30 % 2 ? 9 : -9)});
    d.stroke(wave, {10}, sky).flat();
}

// Half its size
void marksman(Drawing& d, const Moment&) {
    d.outline = 3;
    d.box(2, 2, 478, 70, brick, 10).depth(8);
    paint_centred(d, "ONE SLIDE A SHOT", {240, 14}, 25, cream);
    paint_centred(d, "YOU ARE NUMBER 7", {240, 46}, 14, tin);
}

// Half its size: its middle is the way out.
void target(Drawing& d, const Moment&) {
    d.outline = 3;
    for (int i = 0; i < 5; ++i)
        d.ellipse({254, 4}, 246.0 - i * 48, 130.0 - i * 25, i % 2 ? cream : red).flat();
    d.part();
    paint_centred(d, "THE BULLET TOUCHES NO KEY", {254, 150}, 19, cream);
}

void stand_here(Drawing& d, const Moment&) {
    d.ellipse({96, 52}, 84, 11, red).flat();
    d.ellipse({96, 52}, 54, 7, cream).detail();
    d.ellipse({96, 52}, 24, 4, red).detail();
}

const Table<Motif> pictures{
    {"mansion_rockers", rockers, 608, 288},
    {"mansion_visits", visits, 320, 128},
    {"mansion_tea", tea, 184, 160},
    {"mansion_ducks", ducks, 1500, 160},
    {"mansion_marksman", marksman, 480, 76},
    {"mansion_target", target, 508, 180},
    {"mansion_standhere", stand_here, 192, 64},
};

}  // namespace

}  // namespace art

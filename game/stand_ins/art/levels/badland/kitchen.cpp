#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What is behind the hidden doors of the desert: a barbecue as wide as a gorge, and a tin with a lid for
// divers.
namespace art {

namespace {

constexpr Color iron = rgb(70, 62, 82), tin = rgb(170, 184, 204);

void steak(Drawing& d, const Moment&) {
    d.part();
    const Shape& meat =
        d.blob({{6, 20}, {20, 5}, {46, 6}, {60, 22}, {56, 48}, {38, 59}, {14, 56}, {4, 40}}, brick).depth(8);
    d.blob({{14, 24}, {26, 14}, {44, 15}, {51, 26}, {47, 42}, {34, 49}, {18, 46}, {12, 36}},
           mix(red, rose, 0.5))
        .detail()
        .on(meat);
    for (const double x : {14.0, 28.0, 42.0})
        d.line_to({x, 58}, {x + 12, 6}, 2.6, shaded(brick, 0.5)).detail().on(meat);
    d.circle({40, 24}, 7, cream).flat();
    d.circle({40, 24}, 3, smoke).detail();
}

void barbecue(Drawing& d, const Moment& m) {
    constexpr half::InRoom at{38, 22};
    for (int i = 0; i < 30; ++i) {
        const double x = 42 + i * 3.05, high = 2.4 + 1.5 * m.wave(1, i * 0.37) + (i % 3);
        d.part();
        d.blob({at(x - 1.3, 35), at(x - 1.2, 33.4), at(x + m.wave(2, i * 0.2) * 0.3, 35 - high - 1.6),
                at(x + 1.2, 33.4), at(x + 1.3, 35)},
               i % 2 ? orange : mix(orange, red, 0.4))
            .flat();
        d.ellipse(at(x, 34.4), 8, 13, lemon).detail();
    }
    d.part();
    const Shape& bowl =
        d.polygon(
             at({{37.8, 25}, {40, 25}, {40, 35}, {132, 35}, {132, 25}, {134.2, 25}, {131, 38.6}, {41, 38.6}}),
             iron, 8)
            .depth(12);
    for (int i = 0; i < 60; ++i)
        d.circle(at(42 + i * 1.5, 36.9 + scatter(i) * 1.2), 8 + scatter(i, 1) * 6,
                 i % 3 ? shaded(iron, 0.4) : mix(orange, red, 0.5 + 0.4 * m.wave(1, i * 0.2)))
            .detail()
            .on(bowl);
    for (double x = 41; x < 132; x += 1.5) d.line_to(at(x, 35), at(x, 35.7), 2.4, steel).detail();
    d.line_to(at(40, 35.2), at(132, 35.2), 3, smoke);
}

// From which board does the lid give way? It says so.
void diving_tower(Drawing& d, const Moment& m) {
    constexpr half::InRoom at{14, 18};
    d.part();
    for (const double x : {45.0, 51.0}) d.line_to(at(x, 20.4), at(x, 39.2), 6, sky).depth(3);
    for (int i = 0; i < 6; ++i) {
        const double y = 36 - i * 3;
        d.part();
        at.box(d, 43.9, y, 52.2, y + 0.8, i < 3 ? cream : lemon, 3).depth(3);
        d.part();
        at.box(d, 52.4, y - 1.4, 56.8, y + 0.9, i < 3 ? slate : teal, 4).depth(3);
        paint_centred(d, std::to_string(3 + i * 3) + " M", at(54.6, y - 0.9), 17, cream);
    }
    d.part();
    const Shape& can =
        d.polygon(at({{17.6, 39}, {20, 39}, {20, 55}, {40, 55}, {40, 39}, {42.4, 39}, {42, 57}, {18, 57}}),
                  tin, 6)
            .depth(10);
    for (double y = 41; y < 57; y += 2)
        d.line_to(at(17, y), at(43, y), 2, shaded(tin, 0.25)).detail().on(can);
    for (const double x : {23.4, 37.4}) {  // who lives in it
        const double y = 52.4;
        d.part();
        d.ellipse(at(x, y), 40, 20, steel).depth(8);
        d.part();
        d.box(at(x, y).x - 16, at(x, y).y, at(x, y).x + 42, at(x, y).y + 34, x < 30 ? teal : rose, 6)
            .depth(5);
        d.stroke(curve({at(x - 1.9, y - 0.3), at(x - 1.5, y), at(x - 1.1, y - 0.3)}), {2.4}, ink).detail();
        paint_snore(d, m, at(x, y - 1.6), 3, 12);
    }
    d.part();
    at.box(d, 22, 33.4, 38, 36.6, cocoa, 5).depth(5);
    d.line_to(at(30, 36.6), at(30, 39), 5, cocoa);
    paint_centred(d, "OPENS AT 10 M", at(30, 34.3), 19, cream);
}

const Table<Motif> pictures{
    {"badland_steak", steak, 64, 64}, {"badland_barbecue", barbecue}, {"badland_divingtower", diving_tower}};

}  // namespace

}  // namespace art

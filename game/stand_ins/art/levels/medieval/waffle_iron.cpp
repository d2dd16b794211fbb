#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Its hot grid carries armour that slides, not armour that stands. Below is the cream.
namespace art {

namespace {

using half::InRoom;

constexpr Color iron = rgb(70, 74, 96), batter = rgb(240, 182, 92), syrup = rgb(176, 92, 44);

// What is baked on both halves: a square of hollows
void waffle(Drawing& d, const InRoom& in, Point from, Point to) {
    const Shape& cake = in.box(d, from.x, from.y, to.x, to.y, batter, 10).depth(8);
    for (double y = from.y + 0.8; y < to.y - 1.2; y += 2.2)
        for (double x = from.x + 0.8; x < to.x - 1.2; x += 2.2) {
            const Point corner = in(x, y);
            d.box(corner.x, corner.y, corner.x + 22, corner.y + 22, shaded(batter, 0.22), 4)
                .detail()
                .on(cake);
            if (scatter(int(x * 7 + y * 13)) < 0.25)
                d.box(corner.x + 2, corner.y + 6, corner.x + 20, corner.y + 22, syrup, 4).detail().on(cake);
        }
}

void waffle_iron(Drawing& d, const Moment& m) {
    constexpr InRoom in{34, 3};
    d.part();  // the lid, thrown open
    in.box(d, 36, 3.4, 84, 16.4, iron, 16).depth(12);
    waffle(d, in, {38, 4.4}, {82, 15});
    d.part();
    in.box(d, 35, 15.6, 85, 17, shaded(iron, 0.3), 4).depth(4);
    for (int i = 0; i < 9; ++i) {  // steam
        const double way = std::fmod(m.beat + i * 0.37, 1.0), x = 39 + i * 5.2;
        d.circle(in(x + std::sin(way * 6) * 0.6, 16 - way * 7), 8 + way * 18, cream)
            .detail()
            .see_through(0.5 * (1 - way));
    }
    d.part();  // the cream, for who stands still
    std::vector<Point> waves{{34, 31}, {34, 28}};
    for (double x = 34; x < 100; x += 3) {
        waves.push_back({x + 1, 27.2});
        waves.push_back({x + 2.4, 28.2});
    }
    waves.push_back({100, 31});
    d.polygon(in(waves), cream, 8).depth(5);
    for (const double x : {46.0, 61.0, 77.0}) {
        d.part();
        d.blob(in({{x - 2, 26.6}, {x, 25.4}, {x + 2, 26.6}, {x, 30}}), red).depth(5);
        d.line_to(in(x, 25.6), in(x, 24.8), 4, leaf).flat();
    }
}

const Table<Motif> pictures{{"medieval_waffleiron", waffle_iron}};

}  // namespace

}  // namespace art

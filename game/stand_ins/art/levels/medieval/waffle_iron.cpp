/*
 * Draws three pictures for one level: an open waffle iron with cream below it, a menu board and a
 * stack of waffles. The iron is measured in room units, which an InRoom turns into picture points,
 * while the board and the stack use picture points directly. A shared helper bakes the grid into
 * the iron's lid. Later shapes cover earlier ones, so the order of the calls matters, and the
 * table at the end ties the drawings to their names.
 */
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
    // Stopping 1.2 short of the far edge keeps a rim. For the lid, x starts at 38.8 and stays
    // below 80.8, which gives 20 columns, and y takes 5.2, 7.4, 9.6 and 11.8, which gives 4 rows.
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
        // The 0.37 staggers the nine puffs. As way goes from 0 to 1 a puff climbs from 16 to 9 and
        // its radius grows from 8 to 26, while the value for see_through drops to 0 before the
        // puff starts again below.
        const double way = std::fmod(m.beat + i * 0.37, 1.0), x = 39 + i * 5.2;
        d.circle(in(x + std::sin(way * 6) * 0.6, 16 - way * 7), 8 + way * 18, cream)
            .detail()
            .see_through(0.5 * (1 - way));
    }
    d.part();  // the cream, for who stands still
    std::vector<Point> waves{{34, 31}, {34, 28}};
    // The last step is x = 97 and ends at 99.4, just before the closing corner at 100, so the
    // outline doesn't fold back on itself.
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

// What there is today, what there is after all, and how who fell is served
void board(Drawing& d, const Moment& m) {
    for (const double x : {40.0, m.width - 40}) d.line_to({x, 2}, {x, 22}, 2, tan);
    d.part();
    d.box(4, 18, m.width - 4, m.height - 4, bark, 6).depth(5);
    d.box(12, 26, m.width - 12, m.height - 14, rgb(52, 66, 60), 3).flat();
    const double middle = m.width / 2;
    paint_centred(d, "TODAY", {middle, 34}, 20, cream);
    paint_centred(d, "KNIGHT", {middle, 64}, 24, honey);
    if (m.frame == 2) paint_centred(d, "WITH CREAM", {middle, 98}, 18, cream);
    // Frame 0 shows the knight alone and frame 2 adds the cream. Frame 1 strikes him out and puts
    // the wizard below.
    if (m.frame != 1) return;
    d.line_to({middle - 66, 82}, {middle + 66, 70}, 4, red).flat();
    paint_centred(d, "WIZARD", {middle, 96}, 24, honey);
}

void stack(Drawing& d, const Moment&) {
    for (int i = 0; i < 3; ++i) {
        d.part();
        // The waffles start at 46, 27 and 8 and are 18 high, so one unit stays free between them.
        // They are stacked from the bottom up, and the butter goes on last.
        const double y = 46 - i * 19;
        const Shape& one = d.box(1, y, 63, y + 18, batter, 6).depth(4);
        for (double x = 8; x < 60; x += 14) d.box(x, y + 5, x + 7, y + 12, syrup, 2).detail().on(one);
    }
    d.part();
    d.box(20, 2, 42, 12, lemon, 3).depth(3);
}

const Table<Motif> pictures{
    {"medieval_waffleiron", waffle_iron}, {"medieval_waffleboard", board}, {"medieval_wafflestack", stack}};

}  // namespace

}  // namespace art

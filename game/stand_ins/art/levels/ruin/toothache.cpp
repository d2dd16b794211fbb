/*
 * Draws a stone face with an open mouth, the gums and teeth that go with it, and the bad tooth by
 * itself. Face and bite are separate pictures that share the cells of in, the table of teeth and
 * the row called tongue, so roots from the one meet crowns from the other. The loose tooth uses
 * none of these: it is drawn in plain picture units about a middle line at 64.
 */
#include <tuple>
#include <utility>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A god of stone has had toothache for two thousand years. Somebody lives in it.
namespace art {

namespace {

constexpr Color stone = rgb(150, 158, 170), gums = rgb(196, 92, 104), mouth = rgb(84, 34, 54);
constexpr half::InRoom in{2, 3};

// The crowns are what one runs on: left, right and top, in cells
constexpr std::tuple<double, double, double> teeth[] = {
    {21, 26, 24}, {30, 34, 22}, {41, 45, 24}, {48, 52, 23}, {57, 61, 24}};
// The roots narrow down to this row and the lower gums begin at it. The mouth goes one cell
// further, so its bottom edge lies behind the gums, which reach 2.4 below.
constexpr double tongue = 30;

void patient(Drawing& d, const Moment& m) {
    d.part();
    const Shape& face =
        d.blob(in({{2.6, 24}, {3, 9}, {14, 2}, {40, 0}, {66, 2}, {77, 9}, {77.6, 24}, {70, 33}, {10, 33}}),
               stone)
            .depth(0);
    for (int i = 0; i < 6; ++i)  // cracked with age
        d.stroke({in(20.6 + i * 10, 3 + i % 3), in(22 + i * 10, 6), in(21 + i * 10, 8.6)}, {2, 1},
                 shaded(stone, 0.2))
            .detail()
            .on(face);
    for (const double x : {32.0, 52.0}) {
        d.part();
        d.ellipse(in(x, 7.6), 52, 34, cream).flat();
        d.circle(in(x - 1.2 + m.wave() * 0.6, 8), 17, ink).detail();
        // Rows count downwards, so the left brow climbs from 5.6 to 3.8 and the right one falls by
        // as much. The inner ends are the high ones, which makes him look pained, not angry.
        d.stroke({in(x - 3.6, x < 40 ? 5.6 : 3.8), in(x + 3.6, x < 40 ? 3.8 : 5.6)}, {9, 9},
                 shaded(stone, 0.4));
    }
    d.part();
    const Shape& hole =
        d.polygon(in({{14, 14}, {66, 14}, {67, 18}, {66, tongue + 1}, {14, tongue + 1}, {12, 18}}), mouth, 30)
            .depth(0);
    for (int i = 0; i < 10; ++i) {  // the upper teeth, seen from below
        d.part();
        // At 4.4 wide and 5 apart, ten of them run from 15.4 to 64.8 with gaps of 0.6. The lower
        // edge repeats 16.6, 17, 17.4, so that they don't look ruled.
        in.box(d, 15.4 + i * 5.0, 13, 19.8 + i * 5.0, 16.6 + (i % 3) * 0.4, smoke, 8).depth(4).on(hole);
    }
    // A root starts one cell below its crown's top, hidden behind a crown 2.1 high, so no seam
    // shows. The first tooth gives a root from 21.3 to 25.7 at row 25, narrowing to 22.8 to 24.2
    // at row 30.
    for (const auto& [left, right, top] : teeth) {  // their roots
        const double middle = (left + right) / 2;
        d.part();
        d.polygon(in({{left + 0.3, top + 1},
                      {right - 0.3, top + 1},
                      {middle + 0.7, tongue},
                      {middle - 0.7, tongue}}),
                  mix(cream, mouth, 0.62), 3)
            .flat();
    }
    paint_speech(d, "AAAAAH!", in(36.6, 3.6), 20, in(42, 9));
    paint_speech(d, "BOMB MY TOOTH!", in(3.2, 17), 11, in(14.6, 19));
}

void bite(Drawing& d, const Moment&) {
    d.part();
    in.box(d, 15, tongue, 65, tongue + 2.4, gums, 5).depth(6);
    for (int i = 0; i < 24; ++i) d.circle(in(16 + i * 2.1, tongue + 0.6), 4, lit(gums, 0.3)).detail();
    for (const auto& [left, right] : {std::pair{2.0, 36.0}, {41.0, 63.0}}) {
        d.part();
        in.box(d, left, 13, right, 15, gums, 7).depth(6);
    }
    for (const double x : {28.0, 51.0}) {
        d.part();
        // Its foot at 13.4 is sunk into the gum that starts at 13. Both stumps must stay over one
        // of the two gums above, which leave a gap from 36 to 41.
        footing(d, in({{x, 13.4}, {x, 11}, {x + 3, 11}, {x + 3, 13.4}}), gums, 6).depth(5);
    }
    for (const auto& [left, right, top] : teeth) {
        d.part();
        in.box(d, left, top, right, top + 2.1, cream, 9).depth(6);
    }
    d.part();  // where the bad one was
    const Shape& gap = in.box(d, 11, 3, 19, 9, gums, 8).depth(8);
    d.ellipse(in(15, 6.4), 42, 34, mouth).flat().on(gap);
    // The offsets are added after in() has placed the point, so they are picture units, not cells.
    for (const double x : {-26.0, 0.0, 24.0}) d.circle(in(15, 4.6) + Point{x, 0}, 4, lit(gums, 0.3)).detail();
}

// Its tenant leaves with it.
void bad_tooth(Drawing& d, const Moment& m) {
    const bool out = m.says("out");
    const Shape& tooth = d.blob({{6, 4},
                                 {64, 0},
                                 {122, 4},
                                 {126, 60},
                                 {118, 150},
                                 {96, 158},
                                 {64, 150},
                                 {32, 158},
                                 {10, 150},
                                 {2, 60}},
                                rgb(222, 206, 140))
                             .depth(8);
    for (const auto& [x, y, size] : {std::tuple{14.0, 96.0, 16.0}, {112.0, 88.0, 14.0}, {20.0, 14.0, 6.0}})
        d.circle({x, y}, size, bark).detail().on(tooth);
    paint_centred(d, "OCCUPIED", {64, 34}, 13, brick);
    d.part();
    const Shape& cave = d.ellipse({64, 108}, 42, 40, shaded(bark, 0.5)).flat();
    for (const double side : {-1.0, 1.0}) d.circle({64 + side * 22, 88}, 10, slate).flat().on(cave);
    d.ellipse({64, 114}, 30, 28, slate).flat().on(cave);
    // Once the tooth is out, its tenant's eyes grow from 8 to 11 and look up instead of level.
    paint_eyes(d, {64, 106}, 22, out ? 11 : 8, {-0.6, out ? -1.0 : 0.0});
    d.ellipse({64, 118}, 5, 4, rose).detail();
    d.box(58, 124, 70, 134, cream, 1).flat();
}

const Table<Motif> pictures{{"ruin_toothache", patient, 1216, 480},
                            {"ruin_toothachebite", bite, 1216, 496},
                            {"ruin_badtooth", bad_tooth}};

}  // namespace

}  // namespace art

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Below the bench somebody has let go of the tape measure, and whoever runs home is rolled up with it.
namespace art {

namespace {

using half::InRoom;

constexpr Color steel_tape = rgb(255, 214, 74), housing = rgb(56, 132, 146);

// The tape lies over whatever is down there; this is how it lies, from the case to its hook.
const std::vector<Point> lies{{34, 57},  {68, 57},  {88, 47},  {96, 47},
                              {106, 52}, {120, 52}, {136, 44}, {141, 44}};

double height_at(double x) {
    for (std::size_t i = 1; i < lies.size(); ++i)
        if (x <= lies[i].x)
            return blend(lies[i - 1], lies[i], (x - lies[i - 1].x) / (lies[i].x - lies[i - 1].x)).y;
    return lies.back().y;
}

// Its first frame follows on its last one, since all of its numbers are the same. It was cheap.
void tape(Drawing& d, const Moment& m) {
    constexpr InRoom in{34, 42};
    constexpr double number_every = 5;
    std::vector<Point> outline = lies;
    for (auto each = lies.rbegin(); each != lies.rend(); ++each) outline.push_back(*each + Point{0, 1.9});
    const Shape& band = d.polygon(in(outline), steel_tape, 1).depth(5);
    for (double x = 34 - number_every * m.beat; x < 141; x += number_every)
        for (int tick = 0; tick < 10; ++tick) {
            const double at = x + tick * number_every / 10;
            if (at < 34.2 || at > 140.4) continue;
            const double top = height_at(at);
            d.line_to(in(at, top + 0.1), in(at, top + (tick ? 0.5 : 1.7)), tick ? 1 : 1.8, ink)
                .detail()
                .on(band);
            if (tick == 1 && at < 139) paint_text(d, "7", in(at, top + 0.75), 15, red);
        }
    d.part();  // its hook, and what lies about on it
    in.box(d, 139.8, 43.6, 141.2, 47, smoke, 2).depth(4);
    d.part();
    in.box(d, 111, 50, 113, 52, rose, 4).depth(6);
    in.box(d, 111, 51, 113, 52, sea, 2).detail();
}

void pencil(Drawing& d, const Moment&) {
    constexpr InRoom in{89, 35};
    d.polygon(in({{90, 43}, {92, 43}, {92, 46}, {90, 46}}), tan, 1).depth(4);
    d.polygon(in({{90.5, 44.8}, {91.5, 44.8}, {91.3, 46}, {90.7, 46}}), ink, 1).detail();
    d.part();
    in.box(d, 90, 35, 92, 43.2, leaf, 1).depth(8);
    d.line_to(in(90.7, 35), in(90.7, 43), 2, lit(leaf, 0.5)).detail();
}

void tape_case(Drawing& d, const Moment&) {
    constexpr InRoom in{12, 34};
    const Shape& all =
        d.polygon(in({{14, 35}, {36, 35}, {38.4, 38}, {38.4, 59}, {14, 59}}), housing, 14).depth(14);
    d.part();
    d.polygon(in({{12.4, 39},
                  {16, 39},
                  {16, 38},
                  {34, 38},
                  {34, 56},
                  {38.4, 56},
                  {38.4, 57},
                  {18, 57},
                  {16, 56},
                  {16, 44},
                  {12.4, 44}}),
              shaded(housing, 0.55), 1)
        .flat();
    for (const Point screw : {Point{35.8, 37.4}, {36.2, 53}, {17, 36.4}})
        d.circle(in(screw.x, screw.y), 9, smoke).detail().on(all);
    d.part();
    in.box(d, 18.4, 35.4, 33, 37.6, steel_tape, 4).flat();
    paint_text(d, "SEVEN METRES", in(19, 36), 19, brick);
}

void coil(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    std::vector<Point> rolled;
    for (int i = 0; i <= 120; ++i)
        rolled.push_back(middle + towards(m.beat * 360 + i * 15) * (16 + i * 0.85));
    d.outline = 1.2;
    d.stroke(rolled, {5}, mix(steel_tape, housing, 0.35)).flat();
    d.part();
    d.circle(middle, 17, smoke).depth(4);
}

const Table<Motif> pictures{
    {"tapemeasure", tape}, {"tapepencil", pencil}, {"tapecase", tape_case}, {"tapecoil", coil}};

}  // namespace

}  // namespace art

// The washing is dry. It comes with the escape, and leaves just room to slide below it.

#include "game/stand_ins/art/ground.h"

namespace art {

namespace {

void steam_iron(Drawing& d, const Moment& m) {
    if (m.frame == 0) return;
    constexpr half::InRoom in{102, 0};
    for (int i = 0; i < 5; ++i) {
        // Five puffs, 0.2 apart, are spread evenly over one rise. When fmod takes a puff from 1
        // back to 0, its see_through value is down to about 0.1, so the jump hardly shows.
        const double rise = std::fmod(m.beat + i * 0.2, 1);
        d.circle(in(117.4 + 2 * rise + 0.5 * (i % 2), 9.6 - 5 * rise), 9 + 14 * rise, cream)
            .see_through(0.7 - 0.6 * rise)
            .detail();
    }
    d.part();
    d.stroke(curve({in(115.4, 3.6), in(117, 1.6), in(119, 2), in(120, -1)}), {5}, ink).flat();
    d.part();
    d.stroke(in({{108, 5.4}, {108.6, 2.2}, {114.6, 2.2}, {115, 5.4}}), {9, 11, 11, 9}, slate).depth(7);
    d.part();
    const Shape& body =
        d.polygon(in({{103.4, 9.6}, {107, 4.8}, {116, 4.8}, {116.4, 9.6}}), sea, 12).depth(11);
    in.box(d, 103, 8, 117, 8.8, sky, 0).detail().on(body);
    for (const double x : {108.6, 111.6}) {
        const Point eye = in(x, 6.7);
        d.circle(eye, 11, cream).depth(2);
        // With a wave between -1 and 1 the pupil stays 2 to 6 left of the middle. At 6 it reaches
        // sqrt(36 + 4) + 4.4, about 10.7, which still fits into the eye's 11.
        d.circle(eye + Point{-4 + 2 * m.wave(), 2}, 4.4, ink).detail();
        // 110 lies between the two eyes. Each brow drops from -12 on its outer side to -7 on its
        // inner one, which makes the frown.
        d.line_to(eye + Point{-11, x < 110 ? -12.0 : -7.0}, eye + Point{11, x < 110 ? -7.0 : -12.0}, 3.4, ink)
            .detail();
    }
    d.part();
    d.polygon(in({{102.6, 11}, {104, 9.4}, {116.6, 9.4}, {116.6, 11}}), smoke, 4).depth(5);
}

const Table<Motif> pictures{{"street_iron", steam_iron}};

}  // namespace

}  // namespace art

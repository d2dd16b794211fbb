/*
 * Paints the handcuffs for the hill and a satin ribbon in two pictures, a wave and a bow. The cuff
 * is put together by helpers that each add one piece at a given point: the band first, then its
 * teeth, the lock over it and a face below. Places are mostly given in cells through at(), of
 * which 32 pixels make one, and none of the pictures depends on the frame.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A hill stood in the way of a monument, so the police have put it in handcuffs.
namespace art {

namespace {

constexpr Color metal = rgb(170, 182, 214), satin = rgb(214, 58, 84);

// A band of metal, as wide as a step, below a line over which players run
void band(Drawing& d, const std::vector<Point>& top, double deep) {
    std::vector<Point> shape = top;
    // Goes back along the same points, lowered by deep, so that the outline closes without
    // crossing itself. The top has to be in order from one end to the other.
    for (auto place = top.rbegin(); place != top.rend(); ++place) shape.push_back(*place + Point{0, deep});
    const Shape& steel_band = d.polygon(shape, metal, 2).depth(10);
    for (size_t i = 1; i < top.size(); ++i)
        d.line_to(top[i - 1] + Point{0, deep * 0.45}, top[i] + Point{0, deep * 0.45}, 2.5, lit(metal, 0.6))
            .detail()
            .on(steel_band);
}

void ratchet(Drawing& d, Point from, Point to, int many) {
    for (int i = 0; i < many; ++i) {
        // The half puts each tooth in the middle of its share: with six, at 1/12, 3/12 and so on
        // to 11/12, so none sits on an end.
        const Point tooth = blend(from, to, (i + 0.5) / many);
        d.polygon({tooth + Point{-9, 0}, tooth + Point{9, 0}, tooth + Point{5, 15}}, shaded(metal, 0.35), 1)
            .flat();
    }
}

void lock(Drawing& d, Point middle) {
    d.part();
    d.box(middle.x - 58, middle.y - 34, middle.x + 58, middle.y + 38, shaded(metal, 0.15), 12).depth(9);
    d.circle(middle + Point{0, -6}, 11, ink).detail();
    d.polygon({middle + Point{-5, -2}, middle + Point{5, -2}, middle + Point{9, 22}, middle + Point{-9, 22}},
              ink)
        .detail();
}

void face(Drawing& d, Point middle, double mood) {
    paint_eyes(d, middle, 34, 17, {mood, -0.6});
    // Since y grows downwards, a mood of -1 puts the corners at 64 and the middle at 30, a frown;
    // 1 gives 40 and 58, a smile.
    d.stroke(curve({middle + Point{-30, 52 - 12 * mood}, middle + Point{0, 44 + 14 * mood},
                    middle + Point{30, 52 - 12 * mood}}),
             {5, 6, 5}, ink)
        .detail();
}

void cuff(Drawing& d, const Moment&) {
    d.part();
    band(d, {at(1, 9), at(7, 3), at(11, 1), at(15, 1), at(19, 3), at(25, 9)}, 1.7 * cell);
    // This is the lower edge of the band's left slope: at x 11 the top is at 1, and 1.7 below it
    // is 2.7. A change of either slope or depth moves the teeth too.
    ratchet(d, at(7.6, 4.4), at(11, 2.7), 6);
    lock(d, at(13, 2.3));
    face(d, at(13, 5.8), -1);
}

void ribbon_wave(Drawing& d, const Moment&) {
    d.part();
    // Both ends have the same heights, 2 above and 3.2 below, so copies side by side meet without
    // a step.
    const Shape& fold =
        d.polygon({at(0, 2), at(4, 0), at(7, 0), at(11, 2), at(16, 2), at(16, 3.2), at(0, 3.2)},
                  shaded(satin, 0.4))
            .flat();
    d.polygon({at(0, 2), at(4, 0), at(7, 0), at(11, 2), at(16, 2), at(16, 2.9), at(10.8, 2.9), at(6.8, 0.9),
               at(4.2, 0.9), at(0.2, 2.9), at(0, 2.9)},
              satin)
        .detail()
        .on(fold);
    // The creases fan out downwards, from 4.6, 5.6 and 6.6 to 4, 5.6 and 7.2.
    for (const double x : {4.6, 5.6, 6.6})
        d.line_to(at(x, 1.3), at(x + (x - 5.6) * 0.6, 3), 2, shaded(satin, 0.55)).detail().on(fold);
}

void ribbon_bow(Drawing& d, const Moment&) {
    d.part();
    footing(d, {at(2, 5), at(6, 1), at(10, 1), at(12, 3), at(12, 6.2), at(2, 6.2)}, satin, 3).depth(12);
    footing(d, {at(5, 5.2), at(7.2, 2.6), at(9.4, 2.6), at(11.4, 4.4), at(9, 5.4)}, shaded(satin, 0.45), 12)
        .flat();
    d.part();
    // The left loop mirrored about x 14, so each x here is 28 minus its partner: 2 becomes 26, 12
    // becomes 16.
    footing(d, {at(26, 5), at(22, 1), at(18, 1), at(16, 3), at(16, 6.2), at(26, 6.2)}, satin, 3).depth(12);
    footing(d, {at(23, 5.2), at(20.8, 2.6), at(18.6, 2.6), at(16.6, 4.4), at(19, 5.4)}, shaded(satin, 0.45),
            12)
        .flat();
    d.part();
    // The knot covers the inner ends of both loops, so it follows them.
    footing(d, {at(12, 3), at(16, 3), at(16.4, 6.4), at(11.6, 6.4)}, lit(satin, 0.15), 5).depth(9);
}

const Table<Motif> pictures{
    {"city_cuff", cuff, 832, 320},
    {"city_ribbon_wave", ribbon_wave, 512, 128},
    {"city_ribbon_bow", ribbon_bow, 896, 256},
};

}  // namespace

}  // namespace art

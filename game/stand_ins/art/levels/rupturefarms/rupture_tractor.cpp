/*
 * Paints a tractor torn into a rear and a front half with a gap between them, and two more pieces
 * of machinery, a piston and a hook on a mast. The tractor is its rear and then its front, and
 * both halves borrow the same wheel and the same torn edge. They use two origins, in for the rear
 * and on for the front, so a coordinate means nothing without the one it goes through. What moves
 * is driven by the Moment: spokes, pistons, smoke and the pupil in the lamp.
 */
#include "game/stand_ins/art/ground.h"

// Two halves with an abyss between them. One drives in on its top, and home through its engine.
namespace art {

namespace {

constexpr Color paint = rgb(214, 74, 66), dark_paint = rgb(150, 46, 62), rubber = rgb(70, 58, 92),
                rim = rgb(246, 200, 84), iron = rgb(122, 126, 158), dark_iron = rgb(70, 66, 104),
                inside = rgb(54, 42, 78), lamp = rgb(255, 240, 170), leather = rgb(134, 84, 74);

constexpr half::InRoom in{32, 9};

void wheel(Drawing& d, Point middle, double size, int lugs, const Moment& m) {
    d.part();
    const Shape& tyre = d.circle(middle, size, rubber).depth(10);
    // A lug leans from 0.78 of the radius out to 1.02, just past the tyre, and covers 0.45 of its
    // share of the circle. With 26 lugs the share is 13.8 degrees and the lean 6.2.
    for (int i = 0; i < lugs; ++i) {
        const Point way = towards(i * 360.0 / lugs), next = towards((i + 0.45) * 360.0 / lugs);
        d.line_to(middle + way * (size * 0.78), middle + next * (size * 1.02), size * 0.045,
                  lit(rubber, 0.25))
            .detail()
            .on(tyre);
    }
    d.part();
    d.circle(middle, size * 0.6, rim).depth(7);
    d.circle(middle, size * 0.46, shaded(rim, 0.25)).detail();
    for (int i = 0; i < 6; ++i)
        d.line_to(middle, middle + towards(i * 60 + 20 * m.beat) * (size * 0.52), size * 0.05, rim).detail();
    d.circle(middle, size * 0.16, dark_iron);
}

// outwards is 1 or -1 and gives the side the teeth point to; the straight edge lies one unit the
// other way. x goes through in, also when the front half calls.
void torn_iron(Drawing& d, double x, double outwards, double top, double bottom) {
    std::vector<Point> edge{in(x - outwards, top), in(x, top)};
    int i = 0;
    // From 17 to 29 this makes ten teeth. The last starts at 28.7 and would come back at 29.7, so
    // min holds it to 29.
    for (double y = top; y < bottom; y += 1.3, ++i) {
        edge.push_back(in(x + outwards * (0.5 + 0.7 * scatter(i, 3)), y + 0.4));
        edge.push_back(in(x, std::min(bottom, y + 1)));
    }
    edge.push_back(in(x - outwards, bottom));
    d.polygon(edge, iron, 1).depth(4);
}

void rear(Drawing& d, const Moment& m) {
    in.box(d, 34, 20, 68, 34, inside, 0).flat();
    wheel(d, in(49, 25.4), 137, 26, m);
    d.part();
    d.polygon(
         {in(34, 17), in(68, 17), in(68, 22), in(58, 22), in(54, 19.6), in(44, 19.6), in(40, 23), in(34, 23)},
         paint, 3)
        .depth(10);
    d.part();
    const Shape& side = in.box(d, 60, 20, 68, 29, dark_paint, 2).depth(6);
    for (double y = 21; y < 29; y += 1.5)
        d.line_to(in(61, y), in(67, y), 2, shaded(dark_paint)).detail().on(side);
    // The cab stands on its springs, and one slides below it
    d.part();
    // The springs start at 15.6, a little above the cab's lower edge at 16, and end at 17, the top
    // of the red body, so no gap shows at either end.
    for (const double x : {55.0, 59.5, 64.0}) d.line_to(in(x, 15.6), in(x, 17), 4, iron);
    d.part();
    in.box(d, 54, 11, 65, 16, paint, 3).depth(8);
    in.box(d, 55.4, 12, 63.6, 14.6, sky, 4).flat();
    d.part();
    d.polygon({in(57, 12.6), in(58, 12.6), in(58.4, 14.6), in(57, 14.6)}, leather, 3).flat();
    d.line_to(in(61.4, 13.2), in(62.6, 14.4), 3, ink).flat();
    d.part();
    in.box(d, 53.6, 10, 65.4, 11.2, dark_paint, 5).depth(5);
    d.part();
    torn_iron(d, 68, 1, 17, 29);
}

// As if it still stood eight cells to the left
constexpr half::InRoom on{24, 9};

void front(Drawing& d, const Moment& m) {
    on.box(d, 74, 25, 116, 34, inside, 0).flat();
    for (double x = 78; x < 112; x += 6.5) {
        // Head and rod share push, so the rod starts where the head ends. At a push of 1.2 they
        // meet at 30.2.
        const double push = 1.2 * m.wave(1, x * 0.17);
        on.box(d, x, 26, x + 3, 29 + push, dark_iron, 2).flat();
        d.line_to(on(x + 1.5, 29 + push), on(x + 1.5, 34), 5, shaded(dark_iron, 0.2)).flat();
    }
    wheel(d, on(110, 30.4), 56, 18, m);
    d.part();
    on.box(d, 94, 31, 96, 34, iron, 3).depth(6);  // in the way
    d.part();
    const Shape& bonnet =
        d.polygon({on(74, 19), on(114, 19), on(116, 20), on(116, 26), on(74, 26)}, paint, 4).depth(14);
    for (double x = 79; x < 98; x += 2.2)
        d.line_to(on(x, 21.4), on(x, 24), 5, dark_paint).detail().on(bonnet);
    on.box(d, 74, 24.9, 116, 26, dark_paint, 0).detail().on(bonnet);
    d.part();
    const Shape& grille = on.box(d, 110.6, 20, 116, 26, iron, 4).depth(5);
    for (double y = 24; y < 26; y += 0.7) d.line_to(on(111, y), on(116, y), 2, dark_iron).detail().on(grille);
    d.part();
    d.circle(on(113.3, 21.9), 27, lamp).depth(4);
    d.circle(on(113.8 + 0.4 * m.wave(), 22), 11, ink).detail();
    d.part();
    on.box(d, 100, 14, 102, 19, dark_iron, 2).depth(6);
    on.box(d, 99.6, 14, 102.4, 14.9, iron, 2).depth(3);
    for (int i = 0; i < 3; ++i) {
        // The three puffs are a third of a beat apart; 3.0 keeps the division from being cut down
        // to zero. At a rise of 2/3 a puff sits at 99 and about 11.1 with a radius of 14.3, and
        // fmod sends it back to the chimney when the sum reaches 1.
        const double rise = std::fmod(m.beat + i / 3.0, 1);
        d.part();
        d.circle(on(101 - 3 * rise, 13.4 - 3.4 * rise), 7 + 11 * rise, cream)
            .detail()
            .see_through(0.75 - 0.6 * rise);
    }
    d.part();
    // Here 82 goes through in and meets the bonnet's left edge, which on calls 74. The difference
    // is the eight between the two origins.
    torn_iron(d, 82, -1, 19, 26);
}

void tractor(Drawing& d, const Moment& m) {
    rear(d, m);
    d.part();
    front(d, m);
}

// Two more of its pistons, which are up when it runs
void piston(Drawing& d, const Moment&) {
    d.box(4, 4, 60, 96, iron, 5).depth(10);
    d.part();
    for (const double y : {22.0, 36.0}) d.line_to({5, y}, {59, y}, 3, dark_iron).detail();
}

// It hangs from a crane.
void hook(Drawing& d, const Moment&) {
    const Shape& mast = d.box(32, -9, 128, 190, dark_iron, 2).depth(8);
    // The crossings start at 0, 48, 96 and 144. The last ends at 192, two past the mast, but the
    // block begins at 176 and is painted over it.
    for (double y = 0; y < 190; y += 48) {
        d.line_to({36, y}, {124, y + 48}, 5, iron).detail().on(mast);
        d.line_to({124, y}, {36, y + 48}, 5, iron).detail().on(mast);
    }
    d.part();
    const Shape& block = d.box(20, 176, 140, 262, rim, 8).depth(10);
    // A stripe leans 34 to the right over the block's height of 86, so the first may start at 0,
    // left of the block, and still cross it.
    for (double x = 0; x < 150; x += 36)
        d.polygon({{x, 262}, {x + 18, 262}, {x + 52, 176}, {x + 34, 176}}, ink, 0).detail().on(block);
}

const Table<Motif> pictures{{"rupture_hook", hook, 160, 256},
                            {"rupture_tractor", tractor, 1504, 416},
                            {"rupture_piston", piston, 64, 96}};

}  // namespace

}  // namespace art

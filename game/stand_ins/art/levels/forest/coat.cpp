/*
 * Paints three gnomes in a coat as two pictures in the same room coordinates: the lining with the
 * gnomes before it, and the coat's fronts with the planks, which leave the middle open. A helper
 * paints the two who carry, each from the place of his feet, while the third is painted by hand
 * because his head wears the disguise. The feet stand 24 apart, at 90, 66 and 42, and the planks
 * lie at the upper two of these heights. A suitcase is a picture of its own, on a different grid.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Three gnomes on each other's shoulders, in a grown-up's coat: one climbs up inside it. At half its size
namespace art {

namespace {

// The hat colours also serve as clothes. Each gnome wears a different one on his body than on his
// hat, so neighbours can be told apart.
constexpr Color cloth = rgb(206, 164, 104), lining = rgb(128, 62, 76), beard = rgb(244, 240, 228),
                hats[] = {rgb(214, 84, 70), rgb(64, 120, 168), rgb(104, 160, 82)};

// One of those who bear the others, with his feet at x,y; his arms are up
void bearer(Drawing& d, half::InRoom in, double x, double y, Color hat, Color coat, double strain) {
    for (const double side : {-1.0, 1.0}) {
        // The middle of the boot is in room units, but the 22 to each side is in picture units and
        // added after the conversion.
        d.box(in(x + side * 2.6, 0).x - 22, in(0, y - 1.6).y, in(x + side * 2.6, 0).x + 22, in(0, y).y, bark,
              8)
            .depth(6);
        d.part();
        // Arms come before the body, which then covers the shoulders.
        d.stroke(curve({in(x + side * 4, y - 10), in(x + side * 7.4, y - 12), in(x + side * 7, y - 20.6)}),
                 {13, 11, 10}, coat)
            .depth(5);
        d.circle(in(x + side * 7, y - 20.4), 13, skin).depth(4);
        d.part();
    }
    d.blob({in(x - 5.4, y - 1), in(x - 5.8, y - 8), in(x, y - 12), in(x + 5.8, y - 8), in(x + 5.4, y - 1)},
           coat)
        .depth(14);
    d.box(in(x - 5.6, 0).x, in(0, y - 5).y, in(x + 5.6, 0).x, in(0, y - 3.8).y, bark, 3).flat();
    d.box(in(x - 1, 0).x, in(0, y - 5.3).y, in(x + 1, 0).x, in(0, y - 3.5).y, honey, 3).flat();
    d.part();
    d.circle(in(x, y - 13), 62, skin).depth(10);
    d.part();
    d.blob({in(x - 4, y - 13), in(x, y - 11.6), in(x + 4, y - 13), in(x + 3.4, y - 8),
            in(x, y - 5.6 + strain), in(x - 3.4, y - 8)},
           beard)
        .depth(8);
    d.part();
    for (const double side : {-1.0, 1.0}) {
        const Point eye = in(x + side * 1.7, y - 14.2);
        d.circle(eye, 13, cream);
        d.circle(eye + Point{side * 2, -5}, 5, ink).detail();  // up, to whoever stands on him
    }
    d.circle(in(x, y - 12.6), 17, rose).depth(5);
    for (const double side : {-1.0, 1.0})
        d.ellipse(in(x + side * 4.6, y - 16 - 2 * strain), 4, 7, ice, side * 20).flat();  // sweat
    d.part();
    d.polygon({in(x - 4.6, y - 15.6), in(x + 4.6, y - 15.6), in(x + 3, y - 20.6), in(x - 3, y - 20.6)}, hat,
              6)
        .depth(10);  // squashed by the next one
}

void inside(Drawing& d, const Moment& m) {
    constexpr half::InRoom in{20, 0};
    const double strain = 0.3 * m.wave();
    // The sleeve starts at x 34, inside the coat, and the lining painted after it hides that end.
    d.stroke(curve({in(34, 33), in(25, 38), in(23.6, 54)}), {34, 32, 26}, cloth)
        .depth(14);  // an empty sleeve
    d.part();
    d.line_to(in(23.6, 52), in(23.6, 66), 5, cocoa);  // with a rake in it
    for (int tooth = -2; tooth <= 2; ++tooth) d.line_to(in(23.6 + tooth, 66), in(23.6 + tooth, 68), 4, steel);
    d.part();
    d.polygon({in(31, 28), in(62, 28), in(62, 90), in(31, 90)}, lining).flat();
    for (int x = 33; x < 62; x += 4) d.line_to(in(x, 29), in(x, 90), 2, shaded(lining)).detail();
    d.part();
    bearer(d, in, 45, 90, hats[0], hats[1], strain);
    d.part();
    // The opposite strain makes the two bearers heave in turn.
    bearer(d, in, 46, 66, hats[1], hats[2], -strain);
    d.part();

    for (const double side : {-1.0, 1.0})
        d.box(in(46 + side * 3.4, 0).x - 26, in(0, 40.4).y, in(46 + side * 3.4, 0).x + 26, in(0, 42).y, bark,
              8)
            .depth(6);
    d.blob({in(40, 41), in(39.6, 34), in(46, 29), in(52.4, 34), in(52, 41)}, hats[0]).depth(14);
    d.polygon({in(39.8, 36.6), in(52.2, 36.6), in(52.2, 38), in(39.8, 38)}, bark, 3).flat();
    d.box(in(45, 0).x, in(0, 36.3).y, in(47, 0).x, in(0, 38.3).y, honey, 3).flat();
    d.part();
    d.blob({in(42, 28), in(50, 28), in(49.4, 32), in(46, 35.4 + strain), in(42.6, 32)}, beard)
        .depth(8);  // the real one
    d.part();
    // Above the collar he looks quite serious.
    d.blob({in(37, 28), in(36, 20), in(38, 12), in(54, 12), in(56, 20), in(55, 28)}, skin).depth(16);
    d.part();
    for (const double x : {42.4, 50.4}) {
        const Point eye = in(x, 17.2);
        // The dark circle is 8 larger than the pale one on it, and what remains visible is the rim
        // of his glasses. The short line after the loop is their bridge.
        d.circle(eye, 42, ink);
        d.circle(eye, 34, cream).flat();
        d.circle(eye + Point{15, 12 + 4 * m.wave()}, 12, ink).detail();
        // Only the right end of each brow moves, so the brows tilt instead of rising.
        d.line_to(eye + Point{-30, -50}, eye + Point{30, -46 - 6 * m.wave()}, 7, bark).flat();
    }
    d.line_to(in(45, 17), in(47.8, 17), 5, ink);
    d.part();
    // The side is also added to the height, which makes the moustache slant: its tips are at 20.4
    // on the left and 22.4 on the right. The right half starts 0.6 lower as well.
    for (const double side : {-1.0, 1.0})  // whose moustache is stuck on, and not well
        d.blob(
             {in(46.4, 23 + (side + 1) * 0.3), in(46.4 + side * 5, 22), in(46.4 + side * 10.4, 23.6 + side),
              in(46.4 + side * 12, 21.4 + side), in(46.4 + side * 10, 25.6 + side), in(46.4 + side * 4, 26)},
             bark)
            .depth(7);
    d.part();
    d.circle(in(46.4, 21.4), 30, rose).depth(8);
    d.part();
    d.polygon({in(37, 11), in(40, 3), in(53, 3), in(55, 11)}, slate, 8).depth(14);  // a gentleman's hat
    d.polygon({in(37.4, 9.4), in(54.6, 9.4), in(55, 11), in(37, 11)}, hats[0], 2).flat();
    d.part();
    // The brim comes last, over the lower edge of the hat and the top of the head.
    d.box(in(32, 0).x, in(0, 10.8).y, in(60, 0).x, in(0, 12.6).y, slate, 12).depth(6);
}

void coat(Drawing& d, const Moment&) {
    constexpr half::InRoom in{26, 23};
    // The fronts leave x 33 to 61 open. The lining goes from 31 to 62 and so reaches under both of
    // them.
    const Shape& left =
        footing(d, {in(30, 27), in(55, 27), in(55, 29), in(33, 29), in(33, 89), in(30, 89)}, cloth, 2)
            .depth(8);
    d.line_to(in(30.6, 30), in(30.6, 88), 2, shaded(cloth)).detail().on(left);
    d.part();
    footing(d, {in(29, 27.6), in(33, 23.4), in(37, 29), in(33.4, 35)}, cloth, 3).depth(8);  // the collar
    d.part();
    const Shape& right =
        footing(d, {in(61, 26), in(64, 26), in(65, 91), in(53, 90), in(61, 86)}, cloth, 2).depth(6);
    for (int y = 33; y < 86; y += 9) d.circle(in(62.6, y), 15, bark).depth(4).on(right);
    d.part();
    // Left end, right end and top of each plank.
    for (const auto& [from, to, y] : {std::array{33.0, 53.0, 66.0}, {41.0, 47.0, 42.0}, {52.0, 61.0, 42.0}}) {
        const Shape& plank =
            footing(d, {in(from, y), in(to, y), in(to, y + 3), in(from, y + 3)}, cocoa, 2).depth(8);
        // The grain is 3 long and may pass the end: on the plank from 52 to 61 the second line
        // goes from 59 to 62. It needs on(plank).
        for (double x = from + 2; x < to; x += 5)
            d.line_to(in(x, y + 1.4), in(x + 3, y + 1.5), 2, shaded(cocoa)).detail().on(plank);
        d.part();
    }
    footing(d, {in(55, 42), in(61, 39), in(61, 42)}, cloth, 1).depth(4);
}

void suitcase(Drawing& d, const Moment&) {
    // Five by three steps of the grid, the same proportion as the 160 by 96 given for it in the
    // table.
    const Shape& leather = d.polygon({at(0, 0), at(5, 0), at(5, 3), at(0, 3)}, lit(bark, 0.2), 8).depth(9);
    for (const double x : {1.0, 4.0}) d.line_to(at(x, 0), at(x, 3), 5, honey).detail().on(leather);
    d.circle(at(2.5, 1.6), 24, hats[1]).detail();
    d.polygon({at(2.5, 1), at(3, 2), at(2, 2)}, hats[0]).detail();
}

const Table<Motif> pictures{
    {"gnomewood_coatlining", inside}, {"gnomewood_suitcase", suitcase, 160, 96}, {"gnomewood_coat", coat}};

}  // namespace

}  // namespace art

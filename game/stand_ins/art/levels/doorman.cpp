#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// He stands in the street before the guest house, up to his chest in the cellar stairs, and holds out his
// hand.
namespace art {

namespace {

constexpr Color livery = rgb(150, 48, 74), glove = rgb(246, 238, 222), gilt = rgb(232, 184, 80),
                face = rgb(236, 176, 144);

void doorman(Drawing& d, const Moment& m) {
    d.part();
    d.blob({at(0, 16), at(0.6, 12.6), at(3, 11.4), at(10, 11.4), at(13, 12.2), at(16, 14), at(16, 16)},
           livery)
        .depth(18);
    d.part();
    const Point nod{0, m.wave() * 3};
    d.place = d.place.at(nod);
    d.blob({at(2.2, 7), at(2, 10), at(3.6, 12.6), at(6.6, 13.4), at(9.6, 12.6), at(11.2, 10), at(11, 7)},
           face)
        .depth(16);
    for (const double x : {2.0, 11.2}) d.circle(at(x, 8.4), 20, face);
    d.part();
    d.polygon({at(2, 2.2), at(11.2, 2.2), at(11, 6.8), at(2.2, 6.8)}, livery, 14).depth(14);  // his cap
    d.box(2 * cell, 4.7 * cell, 11.2 * cell, 6 * cell, gilt, 3).detail();
    paint_text(d, "HOTEL", at(3.9, 2.9), 40, gilt);
    d.part();
    d.blob({at(1.4, 7.2), at(2.2, 6.2), at(6.6, 5.9), at(11, 6.2), at(11.8, 7.2), at(6.6, 7)}, ink).flat();
    for (const double x : {4.6, 8.6}) {
        d.part();
        d.circle(at(x, 8.5), 27, cream).flat();
        d.circle(at(x, 8.5) + Point{13, 8}, 11, ink).detail();  // on whoever comes along his arm
    }
    d.part();
    d.blob({at(6, 8.8), at(7.2, 8.8), at(8, 10.2), at(6.6, 10.8), at(5.4, 10.2)}, lit(rose, 0.3)).depth(8);
    d.part();
    d.blob({at(2.6, 11.8), at(4.4, 10.6), at(6.6, 10.9), at(8.8, 10.6), at(10.6, 11.8), at(8.4, 11.9),
            at(6.6, 11.5), at(4.8, 11.9)},
           bark)
        .depth(8);
}

// From the sleeve to the fingertips; the thumb stands up, and is in the way.
void hand(Drawing& d, const Moment&) {
    d.part();
    d.polygon({at(2, 6), at(4, 4), at(11, 4), at(11, 7), at(2, 7)}, livery, 4).depth(12);
    for (int i = 0; i < 3; ++i) d.circle(at(9.6 - i * 1.6, 5), 10, gilt).detail();
    for (int finger = 3; finger >= 0; --finger) {  // the nearest comes last
        const double lower = finger * 0.5;
        d.part();
        d.stroke(curve({at(22, 6.6 - lower), at(25.6, 6.2 - lower), at(28.6, 3.9 - lower * 0.8),
                        at(30.2, 3 - lower * 0.4), at(32, 2.9 - lower * 0.4)}),
                 {26, 25, 24, 23, 22}, finger % 2 ? shaded(glove, 0.08) : glove)
            .depth(7);
    }
    d.part();
    d.blob({at(13, 7), at(13.6, 4.2), at(18, 4), at(25.4, 4.1), at(26, 5.4), at(23, 7)}, glove).depth(14);
    paint_text(d, "TIPS", at(19.6, 4.6), 44, shaded(glove, 0.4));
    d.part();
    d.blob({at(13.2, 6.4), at(14, 3.4), at(14.9, 1.4), at(16, 0.9), at(17.2, 1.2), at(19.4, 3.6),
            at(18.6, 5.6), at(16, 6.6)},
           glove)
        .depth(14);
    d.part();
    d.box(10.4 * cell, 4 * cell, 13.6 * cell, 7 * cell, cream, 6).depth(8);
    d.circle(at(12, 5.5), 9, gilt).detail();
}

// Whoever leaves gets it, as long as the way from his thumb to his fingertips.
void bill(Drawing& d, const Moment& m) {
    const double sag = 8 + m.wave() * 3;
    d.blob({{6, 8}, {200, 8 + sag}, {420, 8}, {424, 44}, {416, 178}, {210, 186}, {8, 174}}, cream).depth(10);
    paint_text(d, "THE BILL", {106, 40}, 44, livery);
    paint_text(d, "ONE HELLO  999", {46, 104}, 24, ink);
    paint_text(d, "ONE BYE    999", {46, 138}, 24, ink);
}

const Table<Motif> pictures{
    {"doorman_himself", doorman, 512, 512},
    {"doorman_hand", hand, 1088, 224},
    {"doorman_bill", bill, 432, 192},
};

}  // namespace

}  // namespace art

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Whom one finds at the end of the war, behind what is left of his cake
namespace art {

namespace {

using half::InRoom;

constexpr Color tunic = rgb(52, 62, 110), gilt = rgb(232, 184, 80), icing = rgb(255, 240, 216);

void general(Drawing& d, const Moment& m) {
    constexpr InRoom in{288, 61.2};
    const double chews = m.wave() * 0.2;
    d.part();
    d.blob(in({{291, 84}, {293, 76}, {302, 73}, {311, 76}, {313, 84}}), tunic).depth(14);
    for (const double side : {-1.0, 1.0}) {
        in.box(d, 302 + side * 7 - 2.4, 74.6, 302 + side * 7 + 2.4, 75.8, gilt, 4).depth(3);
        d.circle(in(302 + side * 5.4, 79), 7, gilt).flat();
    }
    d.part();
    d.polygon(in({{298, 75.4}, {306, 75.4}, {302, 81.6}}), icing, 5).depth(5);  // his napkin
    d.part();
    d.blob(in({{297, 71}, {298, 67.6}, {302, 66.6}, {306, 67.6}, {307, 71}, {305.6, 75}, {298.4, 75}}), skin)
        .depth(10);
    for (const double side : {-1.0, 1.0}) {
        d.circle(in(302 + side * 1.9, 70.6), 13, cream).flat();
        d.circle(in(302 + side * 1.9 - 0.3, 70.8), 6, ink).detail();
        d.ellipse(in(302 + side * 1.7, 73 + chews), 21, 7, bark).flat();
    }
    d.circle(in(302, 72), 11, rose).depth(3);
    d.ellipse(in(302, 74.2), 9, 4 + 10 * std::abs(chews), brick).detail();
    d.part();
    d.blob(in({{296, 69}, {297.6, 66.4}, {302, 65.4}, {306.4, 66.4}, {308, 69}, {302, 68}}), tunic).depth(6);
    d.circle(in(302, 67), 7, gilt).flat();
    d.part();
    d.stroke(curve({in(310.4, 77.4), in(314, 78), in(312.6, 73.6)}), {26, 22, 17}, tunic).depth(6);
    d.line_to(in(312.6, 74), in(312.6, 69.4), 4, steel);
    d.polygon(in({{311.4, 69.8}, {313.8, 69.8}, {312.6, 67.6}}), rose, 3).depth(3);
}

constexpr Point mouth{384, 160};

void cupcake(Drawing& d, const Moment&) {  // both go when the block under the icing breaks
    paint_speech(d, "I ORDERED A CAKE.", {6, 32}, 24, mouth);
    d.part();
    d.blob({{250, 234}, {258, 214}, {288, 206}, {318, 214}, {326, 234}}, icing).depth(8);
    d.part();
    d.circle({288, 202}, 10, brick).depth(4);
}

void crumbs(Drawing& d, const Moment&) { paint_speech(d, "CRUMBS!", {190, 32}, 24, mouth); }

const Table<Motif> pictures{
    {"front_general", general}, {"front_cupcake", cupcake, 512, 294}, {"front_crumbs", crumbs, 512, 294}};

}  // namespace

}  // namespace art

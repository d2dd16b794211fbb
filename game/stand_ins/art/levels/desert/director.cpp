#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Who makes westerns up there. He has never seen a horse, and is pleased with the cows.
namespace art {

namespace {

constexpr Color skin_blue = rgb(104, 158, 200), shirt = rgb(222, 120, 74);

void director(Drawing& d, const Moment& m) {
    d.outline = 2;
    const double nod = 4 * m.wave();
    for (const double side : {-1.0, 1.0}) {  // his chair, with his name on it
        d.part();
        d.line_to({236 - side * 92, 478}, {236 + side * 82, 330}, 7, tan);
    }
    d.part();
    d.blob({{140, 352}, {150, 226}, {236, 196}, {322, 226}, {332, 352}}, shirt).depth(16);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke(curve({{236 + side * 60, 350}, {236 + side * 128, 372}, {236 + side * 120, 466}}),
                 {22, 20, 14}, slate)
            .depth(6);
        d.part();
        d.ellipse({236 + side * 132, 472}, 30, 11, bark);
    }
    d.part();
    d.box(132, 318, 340, 362, ink, 6).depth(5);
    paint_centred(d, "DIRECTOR", {236, 328}, 24, cream);
    d.place = d.place.at({0, nod});
    d.part();
    d.blob({{236, 30}, {330, 66}, {338, 130}, {236, 210}, {134, 130}, {142, 66}}, skin_blue).depth(14);
    for (const double x : {180.0, 236.0, 292.0}) {  // he sees everything
        d.part();
        d.circle({x, x == 236 ? 86.0 : 104.0}, 25, cream).flat();
        d.circle({x - 8, x == 236 ? 84.0 : 102.0}, 10, ink).detail();
    }
    d.part();
    d.polygon({{126, 44}, {346, 44}, {320, 62}, {152, 62}}, bark, 6).depth(4);  // and has bought the hat
    d.part();
    d.blob({{176, 46}, {184, 4}, {236, 14}, {288, 4}, {296, 46}}, bark).depth(6);
    d.part();  // what he tells it with
    d.polygon({{222, 152}, {222, 184}, {84, 226}, {60, 114}}, honey, 5).depth(9);
    d.part();
    d.stroke(curve({{320, 250}, {300, 214}, {206, 178}}), {15, 13, 12}, shirt).depth(4);
    d.circle({200, 176}, 15, skin_blue).depth(4);
}

void wish(Drawing& d, const Moment&) { paint_speech(d, "MORE HORSES!", {10, 8}, 40, {330, 130}); }

const Table<Motif> pictures{{"desert_director", director, 384, 488}, {"desert_morehorses", wish, 480, 144}};

}  // namespace

}  // namespace art

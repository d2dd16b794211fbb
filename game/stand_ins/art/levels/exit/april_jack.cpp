/*
 * Draws a jack-in-the-box that sways on his spring, and the speech bubble that goes with him, and
 * names both in a table with their sizes. The spring and the box are drawn in the picture's
 * coordinates; then the place moves to the neck, so that collar, cap, head and laugh are measured
 * from there. One sway value shifts the top of the spring and tilts the head, which keeps the two
 * joined.
 */
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// He has waited below the trapdoor since last April.
namespace art {

namespace {

void jack(Drawing& d, const Moment& m) {
    d.outline = 4;
    // Brings the neck, at 150 when nothing sways, to 176, the middle of a picture 352 wide.
    d.place = d.place.at({26, 0});
    const double sway = 14 * m.wave();
    const Point neck{150 + sway, 330}, lid{150, 560};
    std::vector<Point> coil;
    for (int i = 0; i <= 56; ++i) {
        const double share = i / 56.0;
        // A step of 0.78 radians is about an eighth of a turn, so 56 steps wind the spring nearly
        // seven times while share carries it from the lid to the neck.
        coil.push_back(blend(lid, neck, share) + Point{52 * std::sin(i * 0.78), 14 * std::cos(i * 0.78)});
    }
    d.stroke(coil, std::vector<double>(coil.size(), 8), steel);
    d.part();
    d.polygon({{16, 560}, {70, 470}, {90, 480}, {46, 566}}, red, 4).depth(6);
    d.part();
    const Shape& box = d.box(20, 556, 280, 756, honey, 6).depth(18);
    // Four teeth of 65 fill the front of the box exactly, from 20 to 280.
    for (int i = 0; i < 4; ++i)
        d.polygon({{20 + i * 65.0, 556}, {52 + i * 65.0, 600}, {85 + i * 65.0, 556}}, i % 2 ? red : sea)
            .detail()
            .on(box);
    paint_centred(d, "APRIL", {150, 640}, 50, brick);
    d.place = d.place.at(neck).turned(sway * 0.8);
    for (const double side : {-1.0, 1.0}) {  // his collar, and a cap with two bells
        d.part();
        d.polygon({{0, 0}, {side * 90, -26}, {side * 64, 34}, {side * 20, 16}}, side < 0 ? sea : red, 4)
            .depth(7);
        d.part();
        d.blob({{0, -170},
                {side * 70, -214},
                {side * 128, -170},
                {side * 126, -110},
                {side * 90, -140},
                {side * 70, -96},
                {0, -100}},
               side < 0 ? red : sea)
            .depth(9);
        d.part();
        d.circle({side * 126, -98}, 17, lemon).depth(4);
    }
    d.part();
    d.circle({0, -72}, 84, skin).depth(14);
    for (const double side : {-1.0, 1.0}) {
        d.stroke(curve({{side * 34 - 18, -86}, {side * 34, -104}, {side * 34 + 18, -86}}), {6}, ink).detail();
        d.circle({side * 58, -50}, 14, rose).detail();
    }
    d.part();
    const Shape& laugh =
        d.polygon({{-50, -54}, {50, -54}, {34, -16 + 7 * m.wave(2)}, {-34, -16 + 7 * m.wave(2)}}, brick, 14)
            .flat();
    d.box(-40, -56, 40, -42, cream).detail().on(laugh);
    d.part();
    d.circle({0, -72}, 15, red).depth(4);
}

void shouts(Drawing& d, const Moment&) { paint_speech(d, "FOOL!", {10, 8}, 48, {40, 140}); }

const Table<Motif> pictures{{"april_jack", jack, 352, 760}, {"april_shouts", shouts, 288, 144}};

}  // namespace

}  // namespace art

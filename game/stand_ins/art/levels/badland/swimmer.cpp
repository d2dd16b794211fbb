/*
 * Draws one swimmer in two states: frame 0 does the crawl, any later frame floats on his back in
 * milk. swimmer works this out once as back and passes it to feet and head, so that limbs, face,
 * liquid and words agree. Body, feet and head come first and the waves after them, because the
 * waves have to cover whatever reaches below the surface.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Somebody does the crawl in the dry lake. On the way home it is full of milk, and he floats on his back.
namespace art {

namespace {

constexpr half::InRoom at{42, 42};
constexpr Color trunks = red, cap = teal, burning = rgb(232, 92, 64), sand = rgb(138, 66, 48);

// Fills everything from the crests down to 64. The crests run from left to right, so the two lower
// corners are added from right to left to close the shape without crossing. rolls is an angle in
// radians; as it grows, the crests travel to the left.
void waves(Drawing& d, Color color, double rolls) {
    std::vector<Point> crests;
    for (int i = 0; i <= 84; ++i) crests.push_back(at(42 + i, 60.4 + 0.35 * std::sin(i * 0.9 + rolls)));
    std::vector<Point> water = crests;
    water.insert(water.end(), {at(126, 64), at(42, 64)});
    d.part();
    d.polygon(water, color).detail();
    d.stroke(crests, {2}, shaded(color)).detail();
}

void arm_in_the_air(Drawing& d) {
    d.part();  // what lies behind the road is paler
    d.stroke(curve({at(102, 56), at(99, 47), at(94, 44)}), {26, 24, 24}, mix(skin, sand, 0.45)).depth(8);
    d.part();
    // Starts at 94, 44, where the upper arm ends, so the elbow stays closed. Move both points
    // together.
    d.stroke({at(94, 44), at(90.4, 46), at(90, 52)}, {26, 30, 30}, skin).depth(10);
    for (int finger = 0; finger < 4; ++finger) {
        d.part();
        d.line_to(at(88.6 + finger * 0.95, 52), at(88.6 + finger * 0.95, 54.4), 8, skin).depth(3);
    }
}

void feet(Drawing& d, bool back) {
    d.part();
    // Flipper and bare foot share one outline, so the leg fits either. Only the bare foot goes on
    // to the toes.
    if (!back) {
        const Shape& flipper =
            d.polygon(at({{43.4, 58.4}, {50, 55}, {54, 55}, {58.6, 57.2}, {58.6, 62}, {43.4, 62}}), orange, 5)
                .depth(10);
        for (double y = 56.4; y < 61; y += 1.2)
            d.line_to(at(44, y + 1.4), at(54, y), 3, shaded(orange)).detail().on(flipper);
        return;
    }
    d.polygon(at({{43.4, 58.4}, {50, 55}, {54, 55}, {58.6, 57.2}, {58.6, 62}, {43.4, 62}}), skin, 8)
        .depth(10);
    // The toes climb about half a step for each step to the right, as does the upper edge of the
    // foot from 43.4, 58.4 to 50, 55.
    for (int toe = 0; toe < 5; ++toe)
        d.ellipse(at(45 + toe * 1.35, 58.6 - toe * 0.68), 9, 7, lit(skin, 0.6)).detail();
}

void head(Drawing& d, const Moment& m, bool back) {
    const Color face = back ? burning : skin;
    d.part();
    const Shape& skull =
        d.polygon(at({{99, 56}, {105, 53}, {110, 53}, {110.1, 60}, {108, 63}, {101, 63}, {98.6, 60}}), face,
                  9)
            .depth(12);
    d.polygon(at({{98, 57}, {98, 52}, {111, 52}, {111, 55.2}, {104, 55.4}}), cap).detail().on(skull);
    // Five bathing cap flowers, rose and lemon in turn. Five petals at 72 degrees close the ring.
    // Their distance of 6 is added outside at, so it counts in points of the picture and not in
    // cells.
    for (int i = 0; i < 5; ++i)
        for (int petal = 0; petal < 5; ++petal)
            d.circle(at(101.6 + i * 1.9, 55.5 - i * 0.38) + towards(petal * 72) * 6, 4.4,
                     i % 2 ? lemon : rose)
                .detail()
                .on(skull);
    d.part();
    paint_eyes(d, at(105.4, 57), 46, back ? 17 : 15, back ? Point{0, -0.6} : Point{0.7, 0});
    // The glasses are see-through and lie over the eyes, so the eyes must be painted before them.
    // What follows the return belongs to the milk alone.
    if (!back) {
        d.stroke({at(101.4, 57), at(109.6, 57)}, {3}, night).detail();
        for (const double side : {-1.0, 1.0})
            d.ellipse(at(105.4 + side * 1.45, 57), 19, 16, sky).detail().see_through(0.45);
        d.ellipse(at(105.8, 59.6), 17, 9, brick).flat();
        return;
    }
    d.part();  // through a straw
    d.stroke({at(105.4, 59.6), at(101.2, 58.6), at(98.2, 53.6)}, {4}, cream).depth(2);
    d.ellipse(at(105.4, 59.6), 9, 7, brick).flat();
    d.part();
    const double left = 5 - m.wave() * 0.3;
    d.polygon(at({{95.4, 52.2}, {96.4, 50.8}, {98.4, 50.8}, {99.2, 52.2}, {99.2, 56}, {95.4, 56}}), cream, 3)
        .depth(6);
    paint_centred(d, "MILK", at(97.3, 52.8 + left * 0.02), 15, sea);
}

void swimmer(Drawing& d, const Moment& m) {
    const bool back = m.frame > 0;
    // Drawn before the body, which then covers the shoulder.
    if (!back) arm_in_the_air(d);
    d.part();
    const Shape& body =
        d.polygon(at({{57, 57}, {69, 57}, {73, 55}, {78, 55}, {80, 56}, {100, 56}, {101, 62}, {57, 62}}),
                  skin, 5)
            .depth(14);
    if (back) {
        d.polygon(at({{66, 54}, {71.6, 54}, {71, 63}, {64, 63}}), trunks).detail().on(body);
        d.ellipse(at(76, 56.4), 7, 5, shaded(skin)).detail().on(body);
        // i % 3 * 0.7 puts the hairs in three rows, at 56.7, 57.4 and 58.1.
        for (int i = 0; i < 9; ++i)
            d.stroke(curve({at(84 + i * 1.3, 56.7 + i % 3 * 0.7), at(84.5 + i * 1.3, 57.3 + i % 3 * 0.7)}),
                     {2}, cocoa)
                .detail()
                .on(body);
    } else {
        // The trunks reach from 54 to 63, past the body's 55 to 62, so on(body) gives them their
        // edge.
        d.polygon(at({{67, 54}, {81, 54}, {80, 63}, {67, 63}}), trunks).detail().on(body);
        for (double x = 68.6; x < 80; x += 2.6) d.line_to(at(x, 54), at(x, 63), 8, cream).detail().on(body);
        paint_bend(d, at(88, 58.6), 60, 6, 3, shaded(skin));
        d.polygon(at({{94, 55}, {96, 55}, {99, 62}, {96, 62}}), mix(skin, rose, 0.5)).detail().on(body);
    }
    feet(d, back);
    head(d, m, back);
    if (!back) {
        for (int finger = 0; finger < 4; ++finger) {
            d.part();
            // The fingers start at 61, below the lowest trough at 60.75, so the waves drawn later
            // hide their lower ends. The comparison counts as 0 or 1 and makes the last finger
            // half a step shorter.
            d.line_to(at(118.3 + finger * 0.48, 61), at(118.3 + finger * 0.48, 58.4 + (finger == 3) * 0.5), 5,
                      skin)
                .depth(2);
        }
    }
    // A whole beat is a whole turn of the sine, so the water at beat 1 meets the water at beat 0
    // without a jump.
    waves(d, back ? cream : sand, m.beat * 2 * pi);
    paint_speech(d, back ? "AHHH. MILK!" : "REFRESHING!", at(back ? 85 : 99, 47), 27,
                 at(back ? 100 : 106, 52.4));
}

const Table<Motif> pictures{{"badland_swimmer", swimmer}};

}  // namespace

}  // namespace art

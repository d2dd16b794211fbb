/*
 * Paints a seaside in space: the water, a sun with sunglasses, a bather and a scaly swimmer whose
 * tail, head and spine are separate pictures. The water and the spine are measured by the size of
 * the moment's picture, the others by room coordinates that an InRoom converts. Tail and head get
 * their scales from one shared helper, which has to be called after the skin it decorates.
 * Movement comes from the moment's wave alone, and the table at the end gives each picture its
 * name.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The sun on its holidays, and who swims below it
namespace art {

namespace {

using half::InRoom;

constexpr Color scales = rgb(64, 168, 128), belly = rgb(232, 226, 150), deep = rgb(40, 104, 168);

void waves(Drawing& d, const Moment& m) {
    d.box(-4, 18, m.width + 4, m.height + 8, deep, 0).fade(shaded(deep, 0.4)).detail();
    // A crest reaches from x - 4 to x + 54 but the step is 48, so neighbours overlap by 10 and no
    // gap opens between them.
    for (double x = 0; x < m.width; x += 48)
        d.blob({{x - 4, 26}, {x + 10, 14}, {x + 24, 17}, {x + 40, 14}, {x + 54, 26}, {x + 24, 34}},
               lit(deep, 0.3))
            .detail();
    for (int i = 0; i < 130; ++i)
        d.line_to({scatter(i) * m.width, 50 + scatter(i, 1) * 150},
                  {scatter(i) * m.width + 34, 50 + scatter(i, 1) * 150}, 2.4, lit(deep, 0.16))
            .detail();
}

void sun(Drawing& d, const Moment& m) {
    constexpr InRoom in{32, 18};
    const Point middle = in(49, 35.4);
    // Sixteen rays at 22.5 degrees close the circle. The wave turns all of them by the same angle,
    // and they are drawn first so that the body covers their inner ends.
    for (int i = 0; i < 16; ++i) {
        const double angle = i * 22.5 + 4 * m.wave();
        d.part();
        footing(d,
                {middle + towards(angle - 5) * 196, middle + towards(angle) * 250,
                 middle + towards(angle + 5) * 196},
                orange, 2)
            .flat();
    }
    d.part();
    footing(d, in({{44, 24}, {54, 24}, {62, 32}, {62, 40}, {56, 47.6}, {42, 47.6}, {36, 40}, {36, 32}}),
            lemon, 26)
        .depth(14);
    d.part();
    d.line_to(in(37, 31), in(61, 31), 5, ink).detail();
    for (const double x : {43.6, 54.4}) {
        footing(d, in({{x - 4.4, 30}, {x + 4.4, 30}, {x + 3.6, 35}, {x - 2.6, 35.6}}), ink, 8).flat();
        d.line_to(in(x - 2.4, 33.6), in(x + 0.4, 31.2), 4, lit(ink, 0.5)).detail();
    }
    d.stroke(curve({in(43, 39.4), in(49, 42.4 + 0.5 * m.wave()), in(55, 39.4)}), {6}, brick).detail();
    for (const double x : {40.6, 57.4}) d.circle(in(x, 38.6), 18, orange).detail();
}

// Scales from a point on, and spines where nobody trips over them
void scaled(Drawing& d, const InRoom& in, const Shape& skin, double x, double y, double wide, double high) {
    for (int i = 0; i * 2.4 < wide; ++i)
        for (int k = 0; k * 2.2 < high; ++k)
            d.stroke(curve({in(x + i * 2.4, y + k * 2.2), in(x + i * 2.4 + 0.9, y + k * 2.2 + 1),
                            in(x + i * 2.4 + 1.8, y + k * 2.2)}),
                     {2}, shaded(scales, 0.2))
                .detail()
                .on(skin);
}

void tail(Drawing& d, const Moment&) {
    constexpr InRoom in{92, 30};
    const Shape& skin =
        d.polygon(in({{93, 61}, {118, 36}, {128, 36}, {153, 61}, {136, 61}, {126, 50}, {120, 50}, {110, 61}}),
                  scales, 8)
            .depth(14);
    scaled(d, in, skin, 94, 38, 58, 24);
    d.stroke(in({{109, 61}, {120, 49}, {126, 49}, {137, 61}}), {22}, belly).detail().on(skin);
    d.part();
    // These corners repeat the inner edge of the tail, so that water fills the arch exactly. Move
    // both together.
    d.polygon(in({{110, 61}, {120, 50}, {126, 50}, {136, 61}}), deep, 2).flat();
    for (const double x : {116.0, 123.0, 130.0}) d.ellipse(in(x, 59), 16, 6, lit(deep, 0.4)).detail();
}

// He has found the only cloud.
void bather(Drawing& d, const Moment&) {
    constexpr InRoom in{182, 50};
    d.part();
    in.box(d, 184, 56, 194, 60.6, lemon, 22).depth(8);
    for (const double x : {186.0, 189.0, 192.0}) in.box(d, x - 0.5, 56, x + 0.5, 60.6, red, 0).detail();
    d.part();
    d.stroke(in({{187, 55.6}, {192.6, 55.6}}), {9, 5}, skin).depth(3);
    in.box(d, 188.8, 55, 190.2, 56, sky, 2).flat();
    d.part();
    d.circle(in(186, 54.6), 15, skin).flat();
    // The corners are converted first and then shifted in drawing units, which keeps this strip
    // small enough for a face.
    d.box(in(186, 54).x - 12, in(186, 54.4).y - 4, in(186, 54).x + 12, in(186, 54.4).y + 3, ink, 2).detail();
    paint_speech(d, "TYPICAL", in(187.6, 50.2), 20, in(187, 54));
}

// The last room on the way home begins somewhere behind his teeth.
void head(Drawing& d, const Moment& m) {
    constexpr InRoom in{280, 0};
    const double chews = 0.5 * m.wave();
    d.part();
    const Shape& lower =
        d.polygon(in({{291, 40}, {318, 40}, {318, 62}, {304, 62}, {300, 50}, {292, 46}}), scales, 12)
            .depth(12);
    scaled(d, in, lower, 292, 44, 26, 18);
    d.part();
    const Shape& upper = d.polygon(in({{290, 24},
                                       {294, 17},
                                       {300, 14},
                                       {301, 8},
                                       {309, 8},
                                       {312, 13},
                                       {318, 13},
                                       {318, 28},
                                       {291, 28}}),
                                   scales, 12)
                             .depth(12);
    scaled(d, in, upper, 292, 10, 26, 17);
    d.part();
    // The throat overlaps each jaw by 0.2, from 27.8 to 40.2 between edges at 28 and 40, so
    // nothing shines through at the joints.
    in.box(d, 293, 27.8, 318, 40.2, brick, 0).flat();
    d.blob(in({{296, 40.4}, {300, 38.6 + chews}, {310, 39}, {318, 39}, {318, 41}}), rose).detail();
    d.part();  // whoever wants to be swallowed has to duck
    d.blob(in({{304, 27}, {307, 27}, {307.2, 34}, {307, 39}, {304, 39}, {303.8, 34}}), rose).depth(7);
    // The lower teeth are shifted by 1 against the upper ones, so the points, at x + 1.3 and x +
    // 2.3, don't meet.
    for (int i = 0; i < 6; ++i) {
        const double x = 292.4 + i * 4;
        d.part();
        d.polygon(in({{x, 27.6}, {x + 2.6, 27.6}, {x + 1.3, 30.4}}), cream, 2).flat();
        d.polygon(in({{x + 1, 40.6}, {x + 3.6, 40.6}, {x + 2.3, 38.2}}), cream, 2).flat();
    }
    d.part();
    d.circle(in(305, 13), 52, cream).depth(6);
    d.circle(in(303.6, 14 + chews), 20, ink).detail();
    d.ellipse(in(293.6, 21), 9, 13, shaded(scales, 0.5)).detail();
    paint_speech(d, "MY PIZZA!", in(281, 2), 34, in(291, 22));
}

// What it has on its back against tourists
void spine(Drawing& d, const Moment& m) {
    // The foot lies 6 below the picture and the tip stays at 3, so a taller picture stretches the
    // spine and never shows its lower edge.
    d.polygon({{3, m.height + 6}, {14, 26}, {34, 3}, {50, 30}, {61, m.height + 6}}, orange, 5).depth(8);
    d.line_to({32, 18}, {30, m.height - 8}, 4, rust).detail();
}

const Table<Motif> pictures{{"spacesea_waves", waves},   {"spacesea_sun", sun},
                            {"spacesea_tail", tail},     {"spacesea_head", head},
                            {"spacesea_bather", bather}, {"spacesea_spine", spine}};

}  // namespace

}  // namespace art

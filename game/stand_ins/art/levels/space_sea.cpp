/*
 * Draws a sea, the sun, a cloud, a steamer, a bather and the tail and head of a scaly swimmer,
 * each as a separate picture listed by name in the table at the end. The functions share only the
 * colours and scaled(), which covers both ends of the swimmer with the same pattern. Each InRoom
 * belongs to one picture, so its coordinates can be compared with those of the others even though
 * the pictures are drawn apart. Where something moves, it follows wave() alone, and the tail,
 * steamer and bather ignore the Moment.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The sun on its holidays, and who swims below it
namespace art {

namespace {

using half::InRoom;

constexpr Color scales = rgb(64, 168, 128), belly = rgb(232, 226, 150), deep = rgb(40, 104, 168),
                storm = rgb(120, 128, 160), hull = rgb(196, 62, 58), cabin = rgb(250, 236, 206),
                panels = rgb(150, 96, 70);

void waves(Drawing& d, const Moment& m) {
    d.box(-4, 18, m.width + 4, m.height + 8, deep, 0).fade(shaded(deep, 0.4)).detail();
    // Each crest is 58 wide but the next begins after 48, so neighbours overlap by 10 and the
    // surface has no gaps.
    for (double x = 0; x < m.width; x += 48)
        d.blob({{x - 4, 26}, {x + 10, 14}, {x + 24, 17}, {x + 40, 14}, {x + 54, 26}, {x + 24, 34}},
               lit(deep, 0.3))
            .detail();
    // Both ends repeat the same scatter calls, so equal arguments have to give equal results for
    // the dashes to be level and 34 long. Their depth runs from 50 and doesn't follow the
    // picture's height.
    for (int i = 0; i < 130; ++i)
        d.line_to({scatter(i) * m.width, 50 + scatter(i, 1) * 150},
                  {scatter(i) * m.width + 34, 50 + scatter(i, 1) * 150}, 2.4, lit(deep, 0.16))
            .detail();
}

void sun(Drawing& d, const Moment& m) {
    constexpr InRoom in{32, 18};
    const Point middle = in(49, 35.4);
    // Sixteen rays 22.5 degrees apart fill the circle, and wave() rocks them all by the same
    // angle. They come before the face, which covers the middle.
    for (int i = 0; i < 16; ++i) {
        const double angle = i * 22.5 + 4 * m.wave();
        d.part();
        d.polygon({middle + towards(angle - 5) * 196, middle + towards(angle) * 250,
                   middle + towards(angle + 5) * 196},
                  orange, 2)
            .flat();
    }
    d.part();
    d.polygon(in({{44, 24}, {54, 24}, {62, 32}, {62, 40}, {56, 47.6}, {42, 47.6}, {36, 40}, {36, 32}}), lemon,
              26)
        .depth(14);
    d.part();
    d.line_to(in(37, 31), in(61, 31), 5, ink).detail();
    // The two lenses lie 5.4 to either side of 49, the middle the rays start from.
    for (const double x : {43.6, 54.4}) {
        d.polygon(in({{x - 4.4, 30}, {x + 4.4, 30}, {x + 3.6, 35}, {x - 2.6, 35.6}}), ink, 8).flat();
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
    d.polygon(in({{121.4, 37}, {122, 33}, {125, 33}, {125.6, 37}}), belly, 4).depth(8);
    d.part();
    // Here skin is a Shape and hides the colour of the same name that steamer and bather use.
    const Shape& skin =
        d.polygon(in({{93, 61}, {118, 36}, {128, 36}, {153, 61}, {136, 61}, {126, 50}, {120, 50}, {110, 61}}),
                  scales, 8)
            .depth(14);
    scaled(d, in, skin, 94, 38, 58, 24);
    d.stroke(in({{109, 61}, {120, 49}, {126, 49}, {137, 61}}), {22}, belly).detail().on(skin);
    d.part();
    // Comes after the belly stroke, which runs along the edge of this opening, so the water covers
    // the half of it that would show inside the arch.
    d.polygon(in({{110, 61}, {120, 50}, {126, 50}, {136, 61}}), deep, 2).flat();
    for (const double x : {116.0, 123.0, 130.0}) d.ellipse(in(x, 59), 16, 6, lit(deep, 0.4)).detail();
}

void cloud(Drawing& d, const Moment& m) {
    constexpr InRoom in{172, 0};
    d.part();
    in.box(d, 178, -2, 200, 45, storm, 30).depth(14);
    for (const double x : {180.0, 186.0, 192.0, 198.0}) d.circle(in(x, 42.6), 56, storm).depth(10);
    // Bumps down both edges, from 6 to 38, break up the straight sides of the box.
    for (int i = 0; i < 5; ++i)
        for (const double x : {179.0, 199.0}) d.circle(in(x, 6 + i * 8.0), 52, storm).flat().bare();
    for (const double x : {184.0, 194.0}) {
        d.part();
        d.ellipse(in(x, 38), 34, 30, cream).flat();
        d.circle(in(x - 0.6, 38.8 + 0.3 * m.wave()), 12, ink).detail();
        // Turns the slope round for the right eye, so both brows drop towards the middle: the left
        // goes from 34.9 to 36.7, the right from 36.7 to 34.9.
        const double frown = x < 189 ? 1 : -1;
        d.line_to(in(x - 2.6, 35.8 - frown * 0.9), in(x + 2.6, 35.8 + frown * 0.9), 7, shaded(storm, 0.35))
            .detail();
    }
    d.part();
    // The mouth opens and closes with wave(): -1 gives a height of 6 and 1 gives 22. The factor
    // has to stay below 14, or the height would reach zero at the lowest point.
    d.ellipse(in(189, 43), 24, 14 + 8 * m.wave(), shaded(storm, 0.5)).flat();
    for (const double x : {181.4, 196.6})
        d.circle(in(x, 42), 22 + 5 * m.wave(), rose).detail().see_through(0.5);
}

void steamer(Drawing& d, const Moment&) {
    constexpr InRoom in{214, 8};
    for (const double x : {228.0, 241.0}) {
        d.part();
        in.box(d, x, 8.6, x + 7, 20, honey, 2).depth(6);
        in.box(d, x, 10, x + 7, 12.6, ink, 0).detail();
    }
    d.part();
    in.box(d, 222, 18, 260, 41, cabin, 4).depth(8);
    for (int row = 0; row < 3; ++row)
        for (int i = 0; i < 8; ++i) {
            d.circle(in(225.5 + i * 4.4, 22 + row * 6.2), 19, smoke).flat();
            // Lemon needs i * 3 + row to be divisible by 4, which puts the lit windows on
            // diagonals: 0 and 4 in the first row, 1 and 5 in the second, 2 and 6 in the third.
            d.circle(in(225.5 + i * 4.4, 22 + row * 6.2), 13, (i * 3 + row) % 4 ? sky : lemon).detail();
        }
    d.part();
    const Shape& below =
        d.polygon(in({{222, 48}, {260, 48}, {260, 61}, {225, 61}, {222, 57}}), hull, 4).depth(8);
    in.box(d, 222, 57.6, 260, 61, cream, 0).detail().on(below);
    paint_text(d, "S.S. UNSINKABLE", in(225.4, 51.6), 42, cream);
    d.part();
    // The hall closes the space between cabin and hull. It begins at 40, one above the cabin's
    // lower edge, and ends at 48, where the hull begins.
    const Shape& hall = in.box(d, 222, 40, 260, 48, shaded(panels, 0.1), 0).flat();
    for (int i = 0; i < 16; ++i)
        in.box(d, 222 + i * 2.4, 40, 223.2 + i * 2.4, 48, panels, 0).detail().on(hall);
    d.part();
    in.box(d, 236, 45, 239, 48, honey, 3).depth(5);  // the captain's own
    paint_text(d, "CAKE", in(236.2, 46), 16, brick);
    for (const double x : {225.6, 246.0}) {  // tea is served whatever happens
        d.part();
        in.box(d, x, 45.4, x + 7, 46, cream, 2).flat();
        d.line_to(in(x + 3.5, 46), in(x + 3.5, 48), 4, cocoa);
        // Offsets from the table's left edge. With a top 7 wide, -1.2 and 8.2 seat the guests 1.2
        // outside either end, and the sign of who also picks the clothes and turns the pupils
        // towards the table.
        for (const double who : {-1.2, 8.2}) {
            d.part();
            d.blob(
                 in({{x + who - 1.2, 48}, {x + who - 0.9, 44.8}, {x + who + 0.9, 44.8}, {x + who + 1.2, 48}}),
                 who < 0 ? leaf : rose)
                .depth(3);
            d.circle(in(x + who, 44), 14, skin).flat();
            d.circle(in(x + who + (who < 0 ? 0.4 : -0.4), 43.9), 3, ink).detail();
            in.box(d, x + who - 0.9, 42.4, x + who + 0.9, 43.3, ink, 3).detail();
        }
        in.box(d, x + 2.6, 44.4, x + 4.4, 45.4, sky, 4).flat();
    }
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
    // The centre is converted first and the size added in picture units, 24 wide and 7 high.
    d.box(in(186, 54).x - 12, in(186, 54.4).y - 4, in(186, 54).x + 12, in(186, 54.4).y + 3, ink, 2).detail();
    paint_speech(d, "TYPICAL", in(187.6, 50.2), 20, in(187, 54));
}

// The last room on the way home begins somewhere behind his teeth.
void head(Drawing& d, const Moment& m) {
    constexpr InRoom in{280, 0};
    // One value moves both tongue and pupil, so they stay in step.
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
    // Reaches 0.2 into the upper jaw, which ends at 28, and 0.2 into the lower, which begins at
    // 40, so no seam shows. It has to follow both jaws and come before the tongue and teeth.
    in.box(d, 293, 27.8, 318, 40.2, brick, 0).flat();
    d.blob(in({{296, 40.4}, {300, 38.6 + chews}, {310, 39}, {318, 39}, {318, 41}}), rose).detail();
    d.part();  // whoever wants to be swallowed has to duck
    d.blob(in({{309, 27}, {312, 27}, {312.2, 34}, {312, 39}, {309, 39}, {308.8, 34}}), rose).depth(7);
    // The lower teeth stand 1 further right than the upper ones. Tips at 30.4 and 38.2 leave 7.8
    // of open mouth, and the last tooth ends at 316, before the jaws do at 318.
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

// The order of the entries differs from that of the functions; each name is tied to its function
// by its pair alone.
const Table<Motif> pictures{{"spacesea_waves", waves},     {"spacesea_sun", sun},
                            {"spacesea_tail", tail},       {"spacesea_cloud", cloud},
                            {"spacesea_steamer", steamer}, {"spacesea_head", head},
                            {"spacesea_bather", bather}};

}  // namespace

}  // namespace art

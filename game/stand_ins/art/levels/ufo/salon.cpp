/*
 * Paints two legs, a heap of hair, a laser and a sign with three wordings. The legs are written in
 * cells of the room, each through an InRoom of its own, the heap in cells of its picture through
 * at, and the laser and the sign in pixels. Hairs that stand up from an edge have their roots a
 * little below it and are painted before the body, so that the body hides where they start. toes
 * serves both legs, and side tells it which way they point.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What lasers are for: one leg before them, one after them, and what has come off. The legs are painted at
// half their size.
namespace art {

namespace {

constexpr Color white = rgb(255, 255, 255), neon = rgb(255, 63, 164), hair = rgb(70, 38, 40),
                green = rgb(138, 214, 128), lilac = rgb(196, 160, 244);

void toes(Drawing& d, const half::InRoom& room, Point first, double side, Color tone, Color nail) {
    // Counts down so that the biggest toe comes last and lies over its neighbour. The radii go
    // from 10.2 up to 19, and since the nail is measured by the radius, it shrinks and shifts
    // along with its toe.
    for (int i = 4; i >= 0; --i) {
        const double radius = 19.0 - i * 2.2;
        const Point middle = room(first.x + side * (0.5 - i * 0.16), first.y + i * 1.12);
        d.part();
        d.circle(middle, radius, tone).depth(5);
        d.ellipse(middle + Point{side * radius * 0.45, -radius * 0.35}, radius * 0.45, radius * 0.4, nail)
            .flat();
    }
}

void hairy_leg(Drawing& d, const Moment& m) {
    constexpr half::InRoom room{12, 7};
    // Has to agree with the outline of the skin further down: 16 on the flat, 14 on the knee, and
    // slopes from 60 to 64 and from 73 to 77. Column 62, halfway up, gives 15.
    const auto surface = [](double x) {
        return x < 60 || x > 77 ? 16 : x < 64 ? 16 - (x - 60) / 2 : x < 73 ? 14 : 14 + (x - 73) / 2;
    };
    // Nothing grows within 3 columns of a burn, which leaves bald bands such as 43.5 to 49.5. The
    // same three centres are used again where the burns are painted, and they have to match.
    const auto singed = [](double x) {
        return std::abs(x - 46.5) < 3 || std::abs(x - 86.5) < 3 || std::abs(x - 118.5) < 3;
    };
    d.outline = 3;
    for (double x = 19; x < 122; x += 0.7) {
        if (singed(x)) continue;
        // A whole number made from the column picks height, lean and shade, so a hair keeps them
        // from frame to frame. The wave moves its tip fully, its middle by 0.3 of that and its
        // foot not at all.
        const int i = static_cast<int>(x * 20);
        const double high = 1.2 + 2.2 * scatter(i), curl = 0.7 * m.wave(1, x * 0.03) + scatter(i, 2) - 0.5;
        const double foot = surface(x) + 0.3;
        d.stroke(curve(room({{x, foot}, {x + curl * 0.3, foot - high * 0.6}, {x + curl, foot - high}})), {3},
                 i % 3 ? hair : lit(hair, 0.2))
            .detail();
    }
    d.part();
    toes(d, room, {15.6, 17.2}, -1, green, lemon);
    d.part();
    const Shape& skin = footing(d,
                                room({{16, 16},
                                      {60, 16},
                                      {64, 14},
                                      {73, 14},
                                      {77, 16},
                                      {151, 16},
                                      {151, 22.6},
                                      {112, 23},
                                      {78, 22.2},
                                      {62, 22.2},
                                      {46, 23.2},
                                      {30, 22.2},
                                      {16, 22.2}}),
                                green, 5)
                            .depth(12);
    for (int i = 0; i < 260; ++i) {
        const double x = 20 + i * 0.39;
        if (singed(x)) continue;
        const Point root = room(x, 16.8 + 5 * scatter(i, 5));
        d.line_to(root, root + Point{3, 9}, 1.1, hair).detail().on(skin);
    }
    for (const double x : {46.5, 86.5, 118.5}) {  // done, and it hurts
        d.ellipse(room(x, 16.6), 42, 18, rose).detail().on(skin);
        for (const double side : {-1.0, 1.0})
            d.stroke(curve(room({{x + side * 1.6, 16.2},
                                 {x + side * 1.2, 15.4},
                                 {x + side * 2, 14.6 + m.wave() * 0.2}})),
                     {1.6}, smoke)
                .detail();
    }
    for (const double y : {15.6, 16.6})
        d.stroke(curve(room({{65.5, y + 0.4}, {68.5, y}, {71.5, y + 0.4}})), {2}, shaded(green, 0.35))
            .detail()
            .on(skin);
    d.part();  // a towel, for decency
    // Hides the cut end of the leg, which stops at column 151 inside the towel. The hairs end
    // before 122, so none of them pokes out of the cloth.
    const Shape& towel = room.box(d, 124, 15.9, 152, 22.9, white, 4).depth(8);
    for (double x = 126; x < 150; x += 5) room.box(d, x, 15, x + 1.6, 24, neon, 0).detail().on(towel);
    paint_speech(d, "OW. OW. OW.", room(127, 8.6), 26, room(144, 12));
}

void smooth_leg(Drawing& d, const Moment& m) {
    constexpr half::InRoom room{0, 25};
    d.outline = 3;
    toes(d, room, {133, 34.2}, 1, lilac, neon);
    d.part();
    // Begins at column -1, one to the left of the picture, so that the cut end of the leg stays
    // out of sight.
    const Shape& skin = footing(d,
                                room({{-1, 33},
                                      {52, 33},
                                      {56, 31},
                                      {64, 31},
                                      {68, 33},
                                      {133, 33},
                                      {133, 39.2},
                                      {110, 39.2},
                                      {90, 40},
                                      {68, 39.2},
                                      {50, 39.2},
                                      {24, 40},
                                      {-1, 39.4}}),
                                lilac, 5)
                            .depth(12);
    d.line_to(room(2, 34.2), room(50, 34.2), 4, lit(lilac, 0.7)).detail().on(skin);
    d.line_to(room(71, 34.2), room(128, 34.2), 4, lit(lilac, 0.7)).detail().on(skin);
    d.ellipse(room(60, 32.4), 40, 8, lit(lilac, 0.7)).detail().on(skin);
    // max keeps a star at its smallest, 5, through the negative half of the wave, and i * 0.31
    // lets the stars flash at different times.
    for (int i = 0; i < 9; ++i) {  // it gleams
        const Point star = room(8 + i * 14.3, 35.4 + (i % 3) * 0.8);
        const double size = 5 + 9 * std::max(0.0, m.wave(1, i * 0.31));
        d.line_to(star - Point{size, 0}, star + Point{size, 0}, 1.8, white).detail();
        d.line_to(star - Point{0, size}, star + Point{0, size}, 1.8, white).detail();
    }
    d.part();  // a present to himself
    room.box(d, 118, 32.9, 120, 39.5, neon, 2).depth(3);
    for (const double side : {-1.0, 1.0})
        d.blob(room({{119, 36}, {119 + side * 2.6, 34.6}, {119 + side * 3, 37.4}}), neon).depth(4);
    d.circle(room(119, 36), 9, lit(neon, 0.3)).flat();
    d.part();
    paint_speech(d, "OOOH!", room(5, 27), 26, room(1, 30.4));
}

// It begins two cells before the hill that it covers.
void hair_heap(Drawing& d, const Moment& m) {
    d.outline = 3;
    for (int i = 0; i < 60; ++i) {
        // top follows the upper edge of the heap: from 4 at column 2 up to 2 between columns 6 and
        // 11, and down again after that, so column 12 gives 2.5. It has to change along with the
        // heap's four points.
        const double x = 2.2 + i * 0.21, top = x < 6 ? 4 - (x - 2) / 2 : x < 11 ? 2.0 : 2 + (x - 11) / 2;
        const double lean = scatter(i) - 0.5;
        d.stroke(curve({at(x, top + 0.4), at(x + lean, top - 0.3),
                        at(x + lean * 2.4, top - 0.2 - scatter(i, 2) * 0.8)}),
                 {3}, i % 2 ? hair : lit(hair, 0.2))
            .detail();
    }
    d.part();
    const Shape& heap = footing(d, {at(1.4, 4.3), at(6, 2), at(11, 2), at(15.6, 4.3)}, hair, 8).depth(8);
    for (int i = 0; i < 30; ++i) {
        const Point root = at(3 + 11.5 * scatter(i, 3), 2.3 + 1.9 * scatter(i, 4));
        d.stroke(curve({root, root + Point{14, -9}, root + Point{26, 4}}), {2.4}, lit(hair, 0.25))
            .detail()
            .on(heap);
    }
    d.part();
    paint_eyes(d, at(8.5, 3.1), 17, 13, {m.wave() * 0.8, -0.3});
    d.part();
    d.box(372, 74, 452, 116, cream, 4).depth(4);
    paint_centred(d, "WIG", {412, 84}, 22, brick);
}

void laser(Drawing& d, const Moment& m) {
    d.line_to({32, 0}, {32, 60}, 6, steel);
    d.part();
    // The hood starts at 56 and is painted over the cable, which ends at 60.
    d.polygon({{12, 56}, {52, 56}, {44, 112}, {20, 112}}, smoke, 5).depth(6);
    d.circle({32, 78}, 9, m.frame % 2 ? neon : lemon).flat();
    d.box(24, 110, 40, 124, slate, 2);
}

void salon_sign(Drawing& d, const Moment& m) {
    // The frame picks the word and has to be 0, 1 or 2. It picks the field's colour as well: green
    // and lilac are the skins of the leg before and the leg after, and honey is for the wigs.
    constexpr const char* words[] = {"BEFORE", "AFTER", "FRESH WIGS"};
    d.box(4, 4, 380, 92, m.frame ? white : cream, 12).depth(6);
    d.box(14, 14, 370, 82, m.frame == 1 ? lilac : m.frame == 2 ? honey : green, 8).detail();
    paint_centred(d, words[m.frame], {192, 28}, 40, night);
}

const Table<Motif> pictures{{"spr_ufo_hairyleg", hairy_leg, 2208, 272},
                            {"spr_ufo_smoothleg", smooth_leg, 2176, 248},
                            {"spr_ufo_hairheap", hair_heap, 544, 160},
                            {"spr_ufo_laser", laser, 64, 128},
                            {"spr_ufo_salonsign", salon_sign, 384, 96}};

}  // namespace

}  // namespace art

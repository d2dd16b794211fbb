/*
 * Paints a barbecue with a steak and its guests, and a tin with a diving tower and those who sleep
 * in it. Each picture has its own function and keeps nothing between calls: flames, mouths and
 * moods are worked out afresh from the Moment, whose words and frame pick the pose. Where a
 * function moves the drawing's place, its speech bubble comes first, since the move applies to
 * what is drawn after it. The wide pictures use a local at, the others plain drawing units.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What is behind the hidden doors of the desert: a barbecue as wide as a gorge, and a tin with a lid for
// divers.
namespace art {

namespace {

constexpr Color iron = rgb(70, 62, 82), tin = rgb(170, 184, 204);

void steak(Drawing& d, const Moment&) {
    d.part();
    const Shape& meat =
        d.blob({{6, 20}, {20, 5}, {46, 6}, {60, 22}, {56, 48}, {38, 59}, {14, 56}, {4, 40}}, brick).depth(8);
    d.blob({{14, 24}, {26, 14}, {44, 15}, {51, 26}, {47, 42}, {34, 49}, {18, 46}, {12, 36}},
           mix(red, rose, 0.5))
        .detail()
        .on(meat);
    for (const double x : {14.0, 28.0, 42.0})
        d.line_to({x, 58}, {x + 12, 6}, 2.6, shaded(brick, 0.5)).detail().on(meat);
    d.circle({40, 24}, 7, cream).flat();
    d.circle({40, 24}, 3, smoke).detail();
}

// Whoever falls in is done.
void barbecue(Drawing& d, const Moment& m) {
    constexpr half::InRoom at{31, 21};
    for (int i = 0; i < 41; ++i) {
        // i % 3 gives neighbours different heights, and i * 0.37 gives each flame its own offset
        // into the wave. With wave at -1 the lowest tip is at 27.9, still above the shoulders at
        // 28.6, so the outline doesn't fold over.
        const double x = 33.6 + i * 3.05, high = 2.2 + 1.3 * m.wave(1, i * 0.37) + i % 3 * 0.6;
        d.part();
        d.blob({at(x - 1.3, 30), at(x - 1.2, 28.6), at(x + m.wave(2, i * 0.2) * 0.3, 30 - high - 1.2),
                at(x + 1.2, 28.6), at(x + 1.3, 30)},
               i % 2 ? orange : mix(orange, red, 0.4))
            .flat();
        d.ellipse(at(x, 29.5), 8, 11, lemon).detail();
    }
    d.part();
    const Shape& bowl =
        footing(
            d,
            at({{31.4, 22}, {32, 22}, {32, 30}, {157, 30}, {157, 22}, {157.6, 22}, {156, 33.8}, {33, 33.8}}),
            iron, 8)
            .depth(10);
    // One coal in three glows. Its mix goes from 0.1 to 0.9 while wave stays between -1 and 1, so
    // it is never wholly one colour.
    for (int i = 0; i < 82; ++i)
        d.circle(at(33 + i * 1.5, 31.9 + scatter(i) * 1), 8 + scatter(i, 1) * 6,
                 i % 3 ? shaded(iron, 0.4) : mix(orange, red, 0.5 + 0.4 * m.wave(1, i * 0.2)))
            .detail()
            .on(bowl);
    d.line_to(at(32, 30.2), at(157, 30.2), 3, smoke);
    for (const double x : {52.0, 93.0, 135.0}) {
        d.part();
        at.box(d, x - 5.6, 30.7, x + 5.6, 33.2, cream, 6).depth(4);
        paint_centred(d, "WELL DONE!", at(x, 31.3), 18, brick);
    }
    for (const double x : {73.0, 104.0}) {  // paper plates
        d.part();
        footing(d, at({{x, 22}, {x + 10, 22}, {x + 9, 23}, {x + 1, 23}}), cream, 5).depth(4);
        for (int i = 0; i < 9; ++i)
            d.line_to(at(x + 0.9 + i, 22.2), at(x + 1.2 + i, 22.8), 1.6, rose).detail();
    }
}

// Sits where a steak is missing
void griller(Drawing& d, const Moment& m) {
    // With neither word his steak is rare. The choices below ask for late first, so burnt wins if
    // both should be said.
    const bool hungry = m.says("medium"), late = m.says("burnt");
    // For a wave between -1 and 1 this goes from 0 to 8 and not below. Jaw, cheeks and mouth add
    // it in different shares, so they move together.
    const double chews = late ? 0 : 4 * (1 + m.wave(2));
    const Color face = late ? mix(tan, leaf, 0.4) : tan;
    paint_speech(d, late ? "BURNT!" : hungry ? "MEDIUM." : "RARE.", {10, 44}, 17, {182, 96});
    // From here on x is counted 128 further right. The bubble above still used the old origin, so
    // its x of 182 is 54 in the units of his face. The shift isn't taken back at the end.
    d.place = d.place.at({128, 0});
    d.part();
    d.blob({{2, 262}, {20, 128}, {96, 110}, {172, 128}, {190, 262}}, late     ? orchid
                                                                     : hungry ? orange
                                                                              : teal)
        .depth(10);
    d.part();
    d.polygon({{58, 122}, {134, 122}, {112, 180}, {80, 180}}, cream, 8).depth(5);  // his napkin
    d.part();
    d.blob({{28, 70},
            {44, 22},
            {96, 10},
            {148, 22},
            {164, 70},
            {150, 118 + chews},
            {96, 132 + chews},
            {42, 118 + chews}},
           face)
        .depth(12);
    for (const double side : {-1.0, 1.0})
        d.circle({96 + side * 46, 92 + chews * 0.5}, 18, mix(face, rose, 0.6)).detail();
    paint_eyes(d, {96, 54}, 24, late ? 18 : 14, {-0.6, 0.4});
    d.part();
    if (late) {
        paint_bend(d, {96, 106}, 28, -12, 5);
    } else {
        d.ellipse({96, 96 + chews * 0.6}, 30, 8 + chews, brick).flat();
        d.part();
        if (hungry) {  // he licks his lips
            d.blob({{84, 98}, {112, 98}, {116 + chews, 124}, {100 + chews, 134}, {86 + chews, 122}}, rose)
                .depth(4);
        } else {  // the rest of it
            d.blob({{80, 92}, {88, 82}, {122, 84}, {132, 98}, {118, 112}, {90, 110}}, mix(red, brick, 0.5))
                .depth(4);
            d.circle({116, 97}, 5, cream).flat();
        }
    }
    d.part();
    d.polygon({{22, 30}, {30, 13}, {162, 13}, {170, 30}}, cream, 10).depth(5);
}

// He has waited for this all evening.
void diner(Drawing& d, const Moment& m) {
    // A frame above 0 means that his plate has come, and this one flag then changes the bubble,
    // hands, gaze and mouth.
    const bool served = m.frame > 0;
    if (served) paint_speech(d, "I ORDERED SALAD.", {14, 36}, 14, {112, 70});
    d.place = d.place.at({0, 44});
    d.part();
    d.blob({{36, 204}, {50, 122}, {112, 106}, {174, 122}, {188, 204}}, sea).depth(10);
    d.part();
    d.polygon({{78, 116}, {146, 116}, {124, 172}, {100, 172}}, cream, 8).depth(5);
    for (const double side : {-1.0, 1.0}) {
        const double hand = served ? 172 : 118;
        d.part();
        d.line_to({112 + side * 86, hand + 16}, {112 + side * 86, hand - 44}, 6, smoke).depth(3);
        if (side < 0)
            for (const double tine : {-8.0, 0.0, 8.0})
                d.line_to({26 + tine, hand - 36}, {26 + tine, hand - 56}, 4, smoke);
        d.part();
        d.circle({112 + side * 86, hand}, 15, skin).depth(6);
    }
    d.part();
    d.blob({{54, 76}, {64, 36}, {112, 24}, {160, 36}, {170, 76}, {152, 118}, {112, 128}, {72, 118}}, skin)
        .depth(12);
    paint_eyes(d, {112, 66}, 22, 14, {-0.7, served ? 0.7 : 0.0});
    paint_bend(d, {112, served ? 106.0 : 92.0}, 26, served ? -10 : 14, 5);
}

// He has been up there since the morning.
void bather_on_top(Drawing& d, const Moment& m) {
    const bool asked = m.frame > 0;
    d.part();
    for (const double x : {204.0, 224.0}) d.line_to({x, 130}, {x, 158}, 4, orange);
    d.part();
    d.ellipse({214, 112}, 32, 30, asked ? lit(leaf) : sky).depth(8);
    // The trunks come after the legs, which start at 130, and hide their upper ends down to 142.
    d.polygon({{184, 118}, {244, 118}, {238, 142}, {190, 142}}, red, 6).depth(4);  // his trunks
    d.part();
    d.polygon({{192, 92}, {166, 100}, {192, 106}}, honey, 3).depth(3);
    paint_eyes(d, {212, 92}, 14, 10, {-0.6, asked ? 0.0 : 0.8});
    if (asked) paint_speech(d, "AFTER YOU.", {4, 4}, 22, {168, 92});
}

// From which board does the lid give way? It says so.
void diving_tower(Drawing& d, const Moment&) {
    constexpr half::InRoom at{14, 18};
    d.part();
    for (const double x : {45.0, 51.0}) d.line_to(at(x, 20.4), at(x, 39.2), 6, sky).depth(3);
    // Each board is 3 higher and 5 M more: i = 0 is 5 M at y 36, i = 5 is 30 M at y 21. i < 2
    // gives the boards of 5 and 10 M their own colours, which has to agree with the words on the
    // sign below.
    for (int i = 0; i < 6; ++i) {
        const double y = 36 - i * 3;
        d.part();
        at.box(d, 43.9, y, 52.2, y + 0.8, i < 2 ? cream : lemon, 3).depth(3);
        d.part();
        at.box(d, 39.2, y - 1.4, 43.6, y + 0.9, i < 2 ? slate : teal, 4).depth(3);
        paint_centred(d, std::to_string(5 + i * 5) + " M", at(41.4, y - 0.9), 17, cream);
    }
    d.part();
    const Shape& can =
        footing(d, at({{17.6, 39}, {20, 39}, {20, 55}, {40, 55}, {40, 39}, {42.4, 39}, {42, 57}, {18, 57}}),
                tin, 6)
            .depth(10);
    // The lines run right across the tin from 17 to 43 and rely on on(can) to show on its walls
    // and floor but not in the hollow.
    for (double y = 41; y < 57; y += 2)
        d.line_to(at(17, y), at(43, y), 2, shaded(tin, 0.25)).detail().on(can);
    d.part();
    at.box(d, 22, 33.4, 38, 36.6, cocoa, 5).depth(5);
    d.line_to(at(30, 36.6), at(30, 39), 5, cocoa);
    paint_centred(d, "OPENS ABOVE 10 M", at(30, 34.4), 16, cream);
}

// Who lives in it, under one blanket. Divers come through that.
void in_bed(Drawing& d, const Moment& m) {
    constexpr Color patches[] = {rose, teal, honey, orchid, sky};
    for (const double x : {130.0, 510.0}) {
        d.part();
        d.ellipse({x, 44}, 74, 40, steel).depth(8);
        for (const double side : {-1.0, 1.0}) paint_bend(d, {x + side * 26, 34}, 13, 7, 4);
        paint_snore(d, m, {x + 40, 20}, 3, 18);
    }
    // The blanket has to follow the heads, since its upper edge at 56 hides the lower part of
    // each.
    d.part();
    d.box(0, 56, m.width, m.height, cream).flat();
    // Stepping by 2 along a row and by 1 down a column, modulo 5, never gives two patches side by
    // side the same colour: row 0 starts rose, honey, sky, teal, orchid. Ten patches of 64 fill
    // 640, and the 5 must change with the number of colours.
    for (int row = 0; row < 4; ++row)
        for (int patch = 0; patch < 10; ++patch)
            d.box(patch * 64 + 3, 60 + row * 50, patch * 64 + 61, 106 + row * 50,
                  patches[std::size_t(patch * 2 + row) % 5], 6)
                .flat();
}

void out_of_bed(Drawing& d, const Moment& m) {
    for (const double x : {96.0, 548.0}) {
        // One value moves head, eyes and mouth, so the face holds together while the body stays
        // still.
        const double shakes = 2 * m.wave(2);
        d.part();
        d.box(x - 56, 160, x + 56, 256, x < 300 ? teal : rose, 20).depth(8);
        d.part();
        d.ellipse({x + shakes, 116}, 74, 56, steel).depth(10);
        paint_eyes(d, {x + shakes, 100}, 30, 20, {x < 300 ? 0.6 : -0.6, -0.2});
        d.ellipse({x + shakes, 144}, 20, 14, ink).flat();
    }
    d.part();
    paint_speech(d, "WE'RE CLOSED!", {196, 64}, 24, {124, 146});
}

// The unnamed namespace hides the functions above from other files, so they are reached through
// this table and a new one has to be entered here.
const Table<Motif> pictures{{"badland_steak", steak, 64, 64}, {"badland_barbecue", barbecue},
                            {"badland_griller", griller},     {"badland_divingtower", diving_tower},
                            {"badland_diner", diner},         {"badland_topbather", bather_on_top},
                            {"badland_inbed", in_bed},        {"badland_outofbed", out_of_bed}};

}  // namespace

}  // namespace art

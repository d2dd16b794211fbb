/*
 * Paints a furry monster hiding under a patchwork blanket, the closed lids for when it sleeps, a
 * night light, and its plea in a speech bubble. Monster and lids share one room corner and the
 * same eye positions, so the lids fit over the open eyes when both pictures lie in one place. The
 * monster is layered from its far foot to its head, with the blanket in between. The night light
 * doesn't use room coordinates.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What the village hunts lives in the attic, under a blanket as long as the house. It is afraid in the dark.
namespace art {

namespace {

using half::InRoom;

constexpr Color fur = rgb(128, 104, 178), sole = rgb(224, 160, 190), bear = rgb(206, 146, 90);
constexpr Color patches[] = {rgb(196, 84, 86), rgb(226, 178, 92), rgb(84, 150, 146), rgb(214, 206, 186),
                             rgb(98, 108, 164)};
constexpr InRoom in{48, 28};

// Takes its edge in room coordinates and converts it here, so callers must not do so first. The
// patches lie on a grid fixed to the room, from 74, 39 on, and their colors depend on row and
// column alone. Blankets drawn in separate pieces therefore carry on the same pattern.
const Shape& quilt(Drawing& d, std::vector<Point> edge) {
    d.part();
    const Shape& cloth = d.polygon(in(std::move(edge)), patches[3], 4).depth(10);
    for (int row = 0; row < 6; ++row)
        for (int i = 0; i < 28; ++i) {
            const double x = 74 + i * 3.2, y = 39 + row * 3.2;
            // The cloth already has color 3, so those patches are left out: a scatter of 0.62
            // gives 3.1, cut to 3, and draws nothing, while 0.5 gives 2. Scatter has to stay below
            // 1, or the number would run past the five colors.
            if (const int color = int(scatter(i, row) * 5); color != 3)
                in.box(d, x, y, x + 3.2, y + 3.2, patches[color], 0).detail().on(cloth);
        }
    return cloth;
}

void tufts(Drawing& d, const Shape& on, Point from, Point to, int count) {
    for (int i = 0; i < count; ++i) {
        // Each tuft strays only within its own share of the line, so they look uneven but never
        // bunch up: of 9, number 4 with a scatter of 0.5 sits exactly halfway. The ends are in
        // room coordinates, as in() comes afterwards.
        const Point at = blend(from, to, (i + scatter(i)) / count) + Point{0, 1 + scatter(i, 3) * 4};
        d.stroke(curve({in(at.x, at.y), in(at.x + 0.5, at.y + 0.9), in(at.x + 1.3, at.y + 1.1)}), {2.4},
                 shaded(fur, 0.25))
            .detail()
            .on(on);
    }
}

void monster(Drawing& d, const Moment& m) {
    d.part();  // a foot looks out at the end
    const Shape& foot =
        footing(d, in({{49.6, 56}, {60, 46}, {62, 46}, {72, 55}, {76, 57.4}, {49.6, 57.4}}), fur, 8)
            .depth(14);
    d.ellipse(in(61, 53), 56, 44, sole).detail().on(foot);
    // The outer toes sit lower, by 0.7 for each step away from 61: y is about 50.1 for the middle
    // pair and 52.6 for the outer one.
    for (const double x : {55.6, 59.2, 62.8, 66.4})
        d.ellipse(in(x, 48.8 + std::abs(x - 61) * 0.7), 15, 18, sole).detail().on(foot);
    quilt(d, {{74, 57.4}, {75.6, 54}, {90, 40}, {95, 40}, {95, 54}, {99, 56}, {99, 57.4}});
    quilt(d, {{115, 57.4}, {115, 42}, {112, 42}, {112, 40}, {121, 40}, {131, 50}, {140, 50}, {140, 57.4}});
    // This low strip joins the two big pieces, which end at 99 and begin at 115. It overlaps both,
    // so no gap opens between them.
    quilt(d, {{94, 56}, {116, 56}, {116, 57.4}, {94, 57.4}});
    d.part();
    const Shape& chest = footing(d, in({{138, 50}, {157, 50}, {157, 57.4}, {138, 57.4}}), fur, 3).depth(10);
    tufts(d, chest, {139, 50}, {156, 50}, 9);
    for (const double x : {144.0, 149.0}) {  // its teddy
        d.part();
        d.circle(in(x, 51.6), 10, bear).depth(3);
    }
    d.part();
    d.circle(in(146.5, 53.6), 30, bear).depth(8);
    for (const double x : {145.4, 147.6}) d.circle(in(x, 53), 3, ink).detail();
    d.ellipse(in(146.5, 54.4), 5, 3.4, ink).detail();
    d.part();
    // The arm comes after the teddy, and so lies in front of it and holds it.
    d.stroke(curve({in(155, 55.6), in(150, 57), in(143, 56)}), {26, 24, 20}, fur).depth(7);
    d.part();
    const Shape& head =
        footing(d, in({{152, 57.6}, {154.6, 50}, {165, 40}, {167, 40}, {183, 56}, {183, 57.6}}), fur, 6)
            .depth(18);
    tufts(d, head, {160, 45}, {180, 55}, 12);
    for (const double x : {160.6, 168.6}) {
        d.part();
        d.circle(in(x, 49), 44, cream).flat();
        d.circle(in(x - 1.2 + m.wave() * 0.3, 49.4), 14, ink).detail();
    }
    d.part();
    d.ellipse(in(163.6, 52.6), 22, 15, ink).flat();
    // Added after in(), so the tremble is a tiny shift in the picture, not in room steps. It moves
    // the first and third points of the mouth and leaves the others still, which makes the lip
    // quiver instead of the whole mouth hopping.
    const double shiver = m.wave(4) * 1.2;
    d.stroke(curve({in(156, 55.6) + Point{0, shiver}, in(160, 55), in(164, 55.8) + Point{0, shiver},
                    in(168, 55), in(172, 55.8)}),
             {4}, ink)
        .detail();
    for (const double x : {159.0, 166.0})
        d.polygon(in({{x, 55.2}, {x + 1.6, 55.2}, {x + 0.8, 57}}), cream, 1).detail();
}

void lids(Drawing& d, const Moment& m) {
    for (const double x : {160.6, 168.6}) {
        d.part();
        // At 47 the lid is a little larger than the eye's 44, so no white rim shows around it. Its
        // middle must stay the same as the eye's.
        d.circle(in(x, 49), 47, shaded(fur, 0.12)).flat();
        d.stroke(curve({in(x - 2.4, 49.2), in(x, 50.6), in(x + 2.4, 49.2)}), {4}, ink).detail();
    }
    paint_snore(d, m, in(150, 45), 3, 24);
}

// One slides below it.
void night_light(Drawing& d, const Moment& m) {
    // The lamp brightens and dims around 0.25: a wave of 1 gives 0.35, a wave of -1 gives 0.15.
    // Just the inner pane uses it; the frame keeps its color.
    const double glow = 0.25 + 0.1 * m.wave();
    d.box(1, 1, 319, 32, rgb(150, 104, 74), 8).depth(8);
    d.part();
    d.box(64, 30, 256, 352, rgb(252, 214, 120), 26).depth(12);
    d.box(76, 44, 244, 338, lit(rgb(252, 214, 120), glow), 20).detail();
    d.part();
    d.blob({{186, 96}, {116, 116}, {88, 190}, {116, 268}, {190, 286}, {146, 234}, {140, 190}, {150, 136}},
           cream)
        .depth(8);
    d.stroke(curve({{108, 178}, {118, 185}, {128, 178}}), {3}, ink).detail();
    d.stroke(curve({{118, 222}, {130, 228}, {140, 220}}), {3}, red).detail();
    for (const Point star : {Point{206, 120}, {218, 230}, {186, 186}}) d.circle(star, 7, cream).flat();
}

void to_whom_it_hears(Drawing& d, const Moment&) {
    paint_speech(d, "DON'T EAT ME!", {12, 12}, 30, {330, 130});
}

const Table<Motif> pictures{{"mansion_frightened", monster},
                            {"mansion_asleep", lids},
                            {"mansion_nightlight", night_light},
                            {"mansion_donteatme", to_whom_it_hears}};

}  // namespace

}  // namespace art

#include "game/stand_ins/art/motif.h"

// The war's clock and terminals, the captain who shells the players, and what is won
namespace art {

namespace {

// A ticking bomb with a display for minutes and seconds; the frame shines green while time comes in.
void war_clock(Drawing& d, const Moment& m) {
    const Color glow = m.frame ? leaf : brick;
    d.box(60, 8, 326, 116, slate, 12).depth(8);
    d.part();
    for (double left : {70.0, 216.0}) d.box(left, 17, left + 96, 92, ink, 6).flat();
    for (double y : {42.0, 68.0}) d.circle({190, y}, 6, glow).flat();
    d.part();
    d.stroke(curve({{34, 34}, {36, 16}, {52, 12}}), {3}, tan);
    d.circle({54, 11}, 5, honey).flat();
    d.part();
    d.circle({34, 66}, 31, night).depth(9);
    d.box(26, 30, 44, 40, steel, 2);
    d.ellipse({24, 54}, 8, 5, lit(night, 0.4), -40).detail();
    for (double x : {24.0, 44.0}) d.circle({x, 66}, 5, glow).flat();
}

// What one wants to break: a screen that shows the bomb, and a red button
void terminal(Drawing& d, const Moment& m) {
    d.box(8, 40, 56, 63, slate, 3).depth(5);
    d.part();
    d.box(3, 3, 61, 43, steel, 5).depth(5);
    const Shape& screen = d.box(9, 9, 55, 37, ink, 3).flat();
    d.circle({32, 26}, 8, leaf).detail().on(screen);
    d.stroke({{36, 20}, {41, 13}}, {1.6}, leaf).detail().on(screen);
    d.line_to({9, 9 + 28 * m.beat}, {55, 9 + 28 * m.beat}, 1, mint).detail().on(screen);
    d.ellipse({32, 51}, 10, m.frame % 4 < 2 ? 6 : 4.5, m.frame % 4 < 2 ? red : brick).flat();
}

// Glass, a key, a spring, sheet metal, a cog and the button
void terminal_piece(Drawing& d, const Moment& m) {
    switch (m.frame) {
        case 0:
            d.polygon({{5, 8}, {27, 4}, {18, 27}}, leaf);
            break;
        case 1:
            d.box(6, 8, 26, 25, smoke, 3);
            break;
        case 2:
            d.stroke({{5, 8}, {26, 11}, {6, 16}, {26, 20}, {8, 25}}, {1.8}, steel);
            break;
        case 3:
            d.polygon({{4, 6}, {28, 10}, {24, 26}, {8, 22}}, slate);
            break;
        case 4:
            for (int i = 0; i < 6; ++i) d.line_to({16, 16}, Point{16, 16} + towards(i * 60) * 11, 2.6, honey);
            d.circle({16, 16}, 7, honey);
            break;
        default:
            d.ellipse({16, 16}, 11, 8, red);
    }
}

void crosshair(Drawing& d, const Moment& m) {
    const Color color = m.frame % 2 ? cream : red;
    const double size = 40 - 8 * m.beat;
    for (int i = 0; i < 24; ++i)
        d.line_to(Point{48, 48} + towards(i * 15) * size, Point{48, 48} + towards(i * 15 + 16) * size, 3,
                  color)
            .flat();
    for (int side = 0; side < 4; ++side)
        d.line_to(Point{48, 48} + towards(side * 90) * 14, Point{48, 48} + towards(side * 90) * 45, 2.4,
                  color)
            .flat();
    d.circle({48, 48}, 3.4, color).flat();
}

void falling_shell(Drawing& d, const Moment& m) {
    for (double side : {-1.0, 1.0})
        d.polygon({{32 + 4 * side, 22}, {32 + 17 * side, 6}, {32 + 15 * side, 26}}, brick, 1);
    d.part();
    d.blob({{17, 32}, {24, 14}, {40, 14}, {47, 32}, {42, 50}, {32, 61}, {22, 50}}, night).depth(6);
    d.line_to({19, 27}, {45, 27}, 2, m.frame % 2 ? lemon : red).detail();
}

// A fat goblin in a captain's hat, up to the belt, with a mortar on his shoulder. As he fires he ducks, and
// goes back with the barrel.
void captain(Drawing& d, const Moment& m) {
    const bool fires = m.says("shoot");
    const double kick = fires ? 26 * m.progress * m.progress : 0, breath = fires ? 0 : 2 * m.wave();
    const Point hands{136, 96 + kick};
    const bool flash = fires && m.frame >= m.frames - 2;

    const Placement all = d.place;
    d.place = all.at(hands).turned(12);
    if (flash) {
        for (int i = 0; i < 7; ++i)
            d.polygon({{-14, -66}, Point{0, -66} + towards(120 + i * 20) * 36, {14, -66}}, honey).flat();
        d.part();
    }
    d.box(-19, -66, 19, 52, night, 6).depth(8);
    d.box(-24, -70, 24, -56, slate, 3);
    d.part();

    d.place = all.at({0, kick * 0.5 + breath});
    d.blob({{8, 190}, {18, 130}, {52, 104}, {96, 108}, {132, 134}, {140, 190}}, brick).depth(12);
    for (double y : {134.0, 158.0}) d.circle({82, y}, 5, honey).flat();
    for (double side : {-1.0, 1.0}) d.box(74 + 44 * side - 15, 112, 74 + 44 * side + 15, 122, honey, 4);
    d.part();
    for (double side : {-1.0, 1.0})  // ears
        d.polygon({{74 + 30 * side, 70}, {74 + 72 * side, 54}, {74 + 34 * side, 90}}, leaf, 4);
    d.part();
    d.ellipse({74, 82}, 40, 33, leaf).depth(8);
    for (double x : {62.0, 92.0}) {
        d.ellipse({x, 74}, 9, fires ? 4 : 9, cream).flat();
        d.circle({x + 3, 73}, 3.4, ink).detail();
    }
    d.stroke(curve({{56, 96}, {78, fires ? 106.0 : 102.0}, {102, 92}}), {2.4}, ink).detail();
    for (double x : {66.0, 90.0}) d.polygon({{x - 4, 99}, {x + 4, 98}, {x, 88}}, cream).flat();
    d.part();
    d.blob({{28, 56}, {32, 28}, {74, 14}, {118, 26}, {122, 54}, {74, 44}}, night).depth(6);
    d.stroke(curve({{32, 54}, {74, 46}, {118, 52}}), {4}, honey);
    d.circle({74, 32}, 7, honey).flat();
    d.part();
    d.place = all;
    d.stroke({{112, 140 + kick * 0.5}, hands + Point{-12, 22}}, {13, 10}, brick);
    d.circle(hands + Point{-14, 20}, 12, leaf);
}

// The one that the challenge ends at, and the one that tells of an achievement: grey until it is earned
void trophy(Drawing& d, const Moment& m) {
    const bool earned = !m.says("viewer") || m.frame;
    const Color metal = earned ? honey : slate;
    d.box(14, 78, 50, 95, bark, 2);
    d.part();
    for (double side : {-1.0, 1.0}) d.circle({32 + 17 * side, 40}, 10, metal);
    d.blob({{12, 24}, {52, 24}, {44, 60}, {32, 78}, {20, 60}}, metal).depth(6);
    d.circle({32, 42 - 3 * m.progress}, 6, earned ? cream : steel).flat();
}

// As many flames as the level
void hard_mode_level(Drawing& d, const Moment& m) {
    const int level = m.name.back() - '0';
    for (int i = 0; i < level; ++i) {
        const double x = 32 + 13 * (i - (level - 1) / 2.0);
        d.blob({{x - 7, 50}, {x - 6, 34}, {x, 14}, {x + 6, 34}, {x + 7, 50}, {x, 56}}, i ? orange : red);
    }
}

const Table<Motif> pictures{
    {"spr_wartimer", war_clock, 330, 108},
    {"spr_nuketerminal", terminal, 64, 64},
    {"spr_warterminal_debris", terminal_piece, 32, 32},
    {"spr_frontcanoncrosshair", crosshair, 96, 96},
    {"spr_frontcanonbomb", falling_shell, 64, 64},
    {"spr_frontcanongoblin", captain, 200, 180},
    {"spr_varnlevelend spr_achievementviewer", trophy, 64, 96},
    {"spr_heatmeter1 spr_heatmeter2 spr_heatmeter3 spr_heatmeter4", hard_mode_level, 64, 64},
};

}  // namespace

}  // namespace art

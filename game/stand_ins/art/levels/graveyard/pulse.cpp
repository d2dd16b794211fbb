/*
 * Paints a heart monitor: its grid, two traces, and the signs and tools around them. Both traces
 * go through glow(), and each is backed by a dark polygon that follows the same points. Grid,
 * heart, skull, rate and paddles take their size from the Moment; the traces have fixed room
 * coordinates. Movement comes from wave() in the heart and from the frame in the paddles, while
 * the rate depends on a word that the Moment is asked about.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The way home is what somebody's heart has to say, from right to left. It stops in the middle of the last
// word, and whoever comes by is just in time for the shock.
namespace art {

namespace {

using half::InRoom;

constexpr Color screen = rgb(18, 44, 48), lines = rgb(34, 76, 78), light = rgb(112, 255, 150),
                other = rgb(255, 176, 92);

// Three lines over the same points, from wide and faint to thin and bright. The order matters,
// since the cream core would vanish under the wider ones. stroke() gets one width for each point.
void glow(Drawing& d, const std::vector<Point>& line, Color color) {
    d.stroke(line, std::vector<double>(line.size(), 11), color).detail().see_through(0.28);
    d.stroke(line, std::vector<double>(line.size(), 4.6), color).detail();
    d.stroke(line, std::vector<double>(line.size(), 1.6), cream).detail();
}

// Rules just the top and left edges, so copies laid side by side share one line where they meet.
// The background goes 2 over the edge all round.
void grid(Drawing& d, const Moment& m) {
    d.outline = 0;
    d.box(-2, -2, m.width + 2, m.height + 2, screen).detail();
    d.line_to({0, 0}, {m.width, 0}, 1.4, lines).detail();
    d.line_to({0, 0}, {0, m.height}, 1.4, lines).detail();
}

void beats(Drawing& d, const Moment&) {
    constexpr InRoom in{0, 24};
    // Listed from right to left. The two corners added below close the shape along the bottom from
    // left to right, so turning this list around would make the polygon cross itself.
    const std::vector<Point> line{{196, 40}, {172, 40}, {166, 34}, {164, 34}, {154, 44}, {150, 44}, {146, 40},
                                  {128, 40}, {126, 39}, {126, 27}, {122, 27}, {109, 40}, {107, 40}, {98, 31},
                                  {94, 31},  {85, 40},  {25, 40},  {25, 35},  {0, 35}};
    // A copy, so that the glow follows the trace alone and not the bottom and sides of the ground.
    std::vector<Point> below = line;
    below.insert(below.end(), {{-1, 57}, {197, 57}});
    d.outline = 0;
    const Shape& ground = d.polygon(in(below), shaded(screen, 0.45)).detail();
    // Scan lines are drawn over the full area from the height of 24 down, and laid on the ground
    // because the trace is uneven.
    for (int x = 0; x < 196; x += 2) d.line_to(in(x, 24), in(x, 57), 0.8, screen).detail().on(ground);
    for (int y = 24; y < 57; y += 2) d.line_to(in(0, y), in(196, y), 0.8, screen).detail().on(ground);
    glow(d, in(line), light);
}

// Somebody else's heart, in the bed above
void other_beats(Drawing& d, const Moment&) {
    constexpr InRoom in{100, 0};
    d.outline = 0;
    // The dark part hangs from the top edge and follows the big spike from 4 down to 32. The trace
    // below repeats those corners, so the two have to be changed together.
    d.polygon(in({{100, -1}, {100, 4}, {134, 4}, {134, 32}, {140, 32}, {140, 4}, {164, 4}, {164, -1}}),
              shaded(screen, 0.45))
        .detail();
    glow(d,
         in({{100, 4},
             {112, 4},
             {114, 3},
             {116, 4},
             {134, 4},
             {134, 32},
             {140, 32},
             {140, 4},
             {154, 4},
             {156, 3},
             {158, 4},
             {164, 4}}),
         other);
    // One of its beats has slipped, and bears whoever jumps at it.
    glow(d, in({{130, 37}, {135.4, 37}, {136.4, 38}, {137.6, 36.4}, {138.6, 37}, {145, 37}}), other);
}

void heart(Drawing& d, const Moment& m) {
    // The lower half of the wave is cut off, so the heart swells by up to 0.14 for a full wave and
    // then rests at its own size.
    const double size = 1 + 0.14 * std::max(0.0, m.wave());
    // With the origin moved to the middle, the points below can be written around 0, and the heart
    // grows from its centre.
    d.place = Placement().at({m.width / 2, m.height / 2}).scaled(size);
    d.outline = 0;
    for (const double side : {-1.0, 1.0}) d.circle({side * 27, -16}, 32, red).detail();
    d.polygon({{-57, -4}, {57, -4}, {0, 62}}, red, 8).detail();
    d.stroke(curve({{-42, -22}, {-34, -36}, {-20, -38}}), {4}, lit(red, 0.6)).detail();
}

void skull(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2 - 8};
    d.outline = 0;
    d.circle(middle, 46, light).detail();
    // The jaw starts 30 below the middle, well inside the round skull of 46, so the two run into
    // one.
    d.box(middle.x - 24, middle.y + 30, middle.x + 24, middle.y + 60, light, 6).detail();
    for (const double side : {-1.0, 1.0}) d.circle(middle + Point{side * 18, 4}, 12, screen).detail();
    for (const double x : {-10.0, 0.0, 10.0})
        d.line_to(middle + Point{x, 42}, middle + Point{x, 60}, 1.8, screen).detail();
}

void rate(Drawing& d, const Moment& m) {
    // The first word that fits decides, and anything else gives "180". Just "racing" also changes
    // the colour to that of the other trace.
    const std::string_view words = m.says("calm")     ? "90"
                                   : m.says("racing") ? "300"
                                   : m.says("none")   ? "0"
                                                      : "180";
    d.outline = 0;
    paint_text(d, words, {8, 8}, m.height - 24, m.says("racing") ? other : light);
}

void beep(Drawing& d, const Moment&) { paint_text(d, "BEEEEEEEEEEEEEEEEP", {6, 8}, 40, light); }

// One for each side, and whoever is between them
void clear(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.outline = 4;
    for (const double x : {w * 0.28, w * 0.72}) {
        d.part();
        d.box(x - 26, h - 18, x + 26, h, steel, 4).depth(5);
        d.box(x - 12, h - 44, x + 12, h - 16, brick, 6).depth(5);
        d.stroke(curve({{x, h - 44}, {x + 6, h - 80}, {x - 8, h - 120}, {x, h - 150}}), {4}, ink).flat();
    }
    // The spark shows for two frames and is gone for two.
    if (m.frame % 4 < 2) {
        std::vector<Point> spark;
        for (int i = 0; i <= 6; ++i)
            spark.push_back(
                {w * 0.28 + w * 0.44 * i / 6, h - 34 + (i % 2 ? 12 : -12) * (m.frame % 2 ? 1 : -1)});
        d.part();
        d.stroke(spark, std::vector<double>(spark.size(), 3), lemon).detail();
    }
    d.part();
    paint_speech(d, "CLEAR!", {w * 0.24, 6}, 34, {w * 0.5, 104});
}

const Table<Motif> pictures{{"spr_heartbeat_grid", grid},         {"spr_heartbeat_beats", beats},
                            {"spr_heartbeat_other", other_beats}, {"spr_heartbeat_heart", heart},
                            {"spr_heartbeat_skull", skull},       {"spr_heartbeat_beep", beep},
                            {"spr_heartbeat_clear", clear},       {"spr_heartbeat_rate", rate}};

}  // namespace

}  // namespace art

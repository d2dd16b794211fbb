/*
 * Paints the gates of levels, the rank and time scenes, and the blocks and fittings of the escape,
 * out of simple shapes. A painter gets a Drawing, to which it adds shapes from back to front, and
 * a Moment with the size, frame, name and phase to show; most measures are shares of width and
 * height. Nothing is kept between calls, but outlines and placement are settings of the Drawing,
 * so they are changed before the shapes they are meant for. The table at the end pairs the names
 * of sprites with painters, and a painter that serves several asks the Moment which words its name
 * has.
 */
#include <algorithm>
#include <cmath>

#include "game/stand_ins/art/gate_emblems.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"
#include "game/stand_ins/art/rank_screen.h"

// The gates of levels, and what belongs to the escape
namespace art {

namespace {

constexpr Color white = rgb(255, 255, 255);

// The arch of a level's gate, so far inside its outer edge
std::vector<Point> gate_arch(const Moment& m, double in) {
    const double w = m.width, h = m.height, middle = w / 2, top = w * 0.42;
    std::vector<Point> points{{w * 0.12 + in, h + 9}};
    for (int i = 0; i <= 14; ++i) {
        const Point way = towards(-90 - i * 180.0 / 14);
        points.push_back({middle + way.x * (w * 0.38 - in), top + way.y * (w * 0.38 - in)});
    }
    points.push_back({w * 0.88 - in, h + 9});
    return points;
}

// Frame 0 is the frame, frame 1 what fills it.
void level_gate(Drawing& d, const Moment& m) {
    if (m.frame == 1) {
        d.outline = d.inner_outline = 0;
        // May be null for a gate without an emblem; night and rose then stand in, and the painter
        // stops after the glow.
        const GateEmblem* emblem = emblem_of(m.name);
        const Color dark = emblem ? emblem->dark : night, bright = emblem ? emblem->bright : rose;
        const Shape& window = d.polygon(gate_arch(m, 8), dark).detail();
        const Point middle{m.width / 2, m.height * 0.6};
        // From large and dark to small and bright, each on top of the last: the share of the
        // bright colour goes 0.25, 0.5, 0.75, 1 while the width shrinks from 0.3 to 0.09. The
        // other way round the largest would hide the rest.
        for (int i = 0; i < 4; ++i)
            d.ellipse(middle, m.width * (0.3 - 0.07 * i), m.height * (0.36 - 0.08 * i),
                      mix(dark, bright, (i + 1) * 0.25))
                .detail()
                .on(window);
        if (!emblem) return;
        d.inner_outline = 1.8;
        // The emblem is painted around 0,0, so the origin moves to the middle of the glow. It
        // isn't put back, so anything drawn after this would be shifted too.
        d.place = d.place.at(middle);
        emblem->paint(d);
        return;
    }
    d.stroke(gate_arch(m, 6), {11}, orchid);
    d.part();
    for (int i = 0; i < 15; i += 2) {
        // Point 0 is the foot, hence the 1: i = 0 to 14 takes points 1 to 15, every second one of
        // the curve. The inset of 6 is that of the stroke above, which keeps the stones on its
        // middle.
        const Point stone = gate_arch(m, 6)[std::size_t(i) + 1];
        d.circle(stone, 5, i % 4 ? honey : lemon).flat();
    }
    d.part();
    for (double side : {0.14, 0.86}) {
        d.box(m.width * side - 17, m.height - 22, m.width * side + 17, m.height + 9, smoke, 3);
        d.line_to({m.width * side, m.height * 0.42}, {m.width * side, m.height * 0.62}, 3, red).flat();
    }
}

// What is seen through it: three layers that repeat, far, middle and near
void gate_view(Drawing& d, const Moment& m) {
    d.outline = d.inner_outline = 0;
    const double w = m.width, h = m.height;
    if (m.frame == 0) {
        d.box(-9, -9, w + 9, h + 9, sea).fade(rose).detail();
        // The fractions spread the stars without a random number, so that they stay where they are
        // in each repaint. For i = 2 they are 0.236 and 0.74, which puts the star at 0.236 of the
        // width and 0.444 of the height.
        for (int i = 0; i < 12; ++i)
            d.circle({w * std::fmod(i * 0.618, 1.0), h * 0.6 * std::fmod(i * 0.37, 1.0)}, 1.4, cream)
                .detail();
        return;
    }
    const bool near = m.frame == 2;
    const Color color = near ? grape : mix(orchid, rose, 0.5);
    // The copies to the left and right make the seam fit. The outer houses stand at 1/6 and 5/6 of
    // the width and their roofs reach 0.17 to each side, a little past the edge; the copy brings
    // that sliver back in at the opposite edge.
    for (double shift : {-w, 0.0, w})
        for (int i = 0; i < 3; ++i) {
            const double x = shift + w * (i + 0.5) / 3, top = h * (near ? 0.72 : 0.5) + 16 * (i % 2);
            d.box(x - w * 0.13, top, x + w * 0.13, h + 9, color).detail();
            d.polygon({{x - w * 0.17, top}, {x, top - h * 0.14}, {x + w * 0.17, top}}, shaded(color, 0.25))
                .detail();
            d.box(x - 5, top + 14, x + 5, top + 28, lemon, 2).detail().see_through(0.8);
        }
}

void eye(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    const double u = m.width * 0.4;
    if (m.says("closed")) {
        d.ellipse(middle, u, u * 0.72, orchid);
        d.stroke(curve({middle - Point{u * 0.7, 0}, middle + Point{0, u * 0.34}, middle + Point{u * 0.7, 0}}),
                 {1.6}, ink)
            .detail();
        return;
    }
    d.ellipse(middle, u, u * 0.8, white).flat();
    // At its furthest the iris reaches 0.25 + 0.44 = 0.69 of u sideways and 0.1 + 0.44 = 0.54 up
    // or down, so it stays inside the white, which is 1 by 0.8.
    const Point look = middle + Point{u * 0.25 * m.wave(), u * 0.1 * m.wave(2)};
    d.circle(look, u * 0.44, leaf).detail();
    d.circle(look, u * 0.2, ink).detail();
}

void rank_sign(Drawing& d, const Moment& m) {
    constexpr std::string_view by_frame = "PSABCD";
    // The clamp keeps the index inside the six letters: frame 7 shows D and frame -1 shows P.
    const char letter = by_frame[std::size_t(std::clamp(m.frame, 0, 5))];
    const double w = m.width, h = m.height;
    d.line_to({w / 2, h * 0.6}, {w / 2, h + 4}, 4, bark);
    d.part();
    // The colours follow the order of ranks, not that of by_frame, so the letter is looked up
    // there. Each letter of by_frame has to occur in ranks, because the result is used as an index
    // without a check.
    d.box(7, 3, w - 7, h * 0.76, rank_colors[ranks.find(letter)], 6).depth(4);
    d.part();
    const double size = h * 0.5;
    paint_letter(d, letter, {w / 2 - size * 0.4, h * 0.13}, size, size * 0.15, cream);
}

// Where the players wait for their rank: a spotlight, a podium, and nobody says a word
void stage(Drawing& d, const Moment& m) {
    d.outline = d.inner_outline = 0;
    const double w = m.width, h = m.height, top = h / 2 + 46;
    d.box(-9, -9, w + 9, h + 9, night).fade(ink).detail();
    // Three faint beams over each other, 190, 156 and 122 wide to each side at the floor, add up
    // to a light that is strongest in the middle.
    for (int i = 0; i < 3; ++i)
        d.polygon({{w / 2 - 26, -9},
                   {w / 2 + 26, -9},
                   {w / 2 + 190 - i * 34, top + 22},
                   {w / 2 - 190 + i * 34, top + 22}},
                  lemon)
            .detail()
            .see_through(0.1);
    d.box(w / 2 - 165, top + 12, w / 2 + 165, h + 9, brick).fade(ink).detail();
    // The same ellipse twice, 6 apart, gives the podium its rim: the darker one has to come first.
    d.ellipse({w / 2, top + 14}, 165, 24, shaded(honey, 0.25)).detail();
    d.ellipse({w / 2, top + 8}, 165, 24, honey).detail();
    d.ellipse({w / 2, top + 6}, 130, 16, lemon).detail();
    for (double side : {-1.0, 1.0})
        for (int fold = 4; fold >= 0; --fold) {
            const double edge = w / 2 + side * (w / 2 - 40 - fold * 34), sway = 14 * std::sin(fold * 2.0);
            d.blob({{edge, -30},
                    {edge - side * 8 + sway, h * 0.5},
                    {edge + side * 12, h + 30},
                    {w / 2 + side * (w / 2 + 60), h + 30},
                    {w / 2 + side * (w / 2 + 60), -30}},
                   fold % 2 ? brick : shaded(red, 0.2))
                .fade(shaded(brick, 0.5))
                .detail();
        }
}

void siren(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    // One full turn per beat, with two beams opposite each other, each 28 degrees wide.
    const double angle = m.beat * 360;
    for (double side : {0.0, 180.0})
        d.polygon({{w / 2, h * 0.5},
                   Point{w / 2, h * 0.5} + towards(angle + side - 14) * w,
                   Point{w / 2, h * 0.5} + towards(angle + side + 14) * w},
                  lemon)
            .detail()
            .see_through(m.frame ? 0.45 : 0);
    d.part();
    d.ellipse({w / 2, h * 0.52}, w * 0.2, h * 0.24, m.frame % 4 < 2 ? red : rose);
    d.part();
    // Last, because the lamp's ellipse goes down to 0.76 of the height and the socket hides its
    // lower part.
    d.box(w * 0.22, h * 0.6, w * 0.78, h * 0.78, slate, 3);
}

void exit_sign(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height, size = h * 0.36, glow = 0.5 + 0.5 * m.wave(2);
    d.box(4, h * 0.14, w - 4, h * 0.86, mix(leaf, mint, glow), 6).depth(4);
    d.part();
    d.inner_outline = 0;
    double x = w * 0.12;
    // paint_letter returns the width it used, so letters of different widths keep the same gap of
    // a tenth of their size.
    for (char letter : std::string_view("EXIT"))
        x += paint_letter(d, letter, {x, h * 0.32}, size, size * 0.16, cream) + size * 0.1;
}

// Small words that rise
void more_time(Drawing& d, const Moment& m) {
    d.inner_outline = 0;
    const double size = m.height * 0.4;
    d.line_to({m.width * 0.1, m.height / 2}, {m.width * 0.34, m.height / 2}, 3, lemon).flat();
    d.line_to({m.width * 0.22, m.height * 0.38}, {m.width * 0.22, m.height * 0.62}, 3, lemon).flat();
    paint_letter(d, '5', {m.width * 0.45, m.height / 2 - size / 2}, size, size * 0.16, lemon);
}

// Five corners, 72 degrees apart, at 0.28 or 0.41 of the width in turn. As five is odd, the last
// and the first are equally far out, which makes the stone uneven. Each frame turns it by 25
// degrees and swaps near and far corners.
void rubble(Drawing& d, const Moment& m) {
    std::vector<Point> corners;
    for (int i = 0; i < 5; ++i)
        corners.push_back(Point{m.width / 2, m.height / 2} +
                          towards(i * 72 + m.frame * 25) * (m.width * (0.28 + 0.13 * ((i + m.frame) % 2))));
    d.polygon(corners, m.frame % 2 ? smoke : tan, 1);
}

void great_hand(Drawing& d, const Moment& m) {
    // The hand is measured by the width alone, so a taller picture lengthens only what hangs from
    // it.
    const double w = m.width, h = w;
    const bool grips = m.says("hold"), opens = m.says("release");
    if (grips) {  // what it holds hangs below it
        d.line_to({w / 2, h * 0.8}, {w / 2, m.height + 4.0}, w * 0.03, honey);
        d.part();
    }
    d.line_to({w / 2, w * 0.17}, {w / 2, h * 0.4}, w * 0.13, grape);
    d.part();
    d.ellipse({w / 2, h * 0.46}, w * 0.25, h * 0.2, cream);
    // A release starts at 4, where the grip left the fingers, and opens to 30 as progress goes
    // from 0 to 1, so there is no jump between the two sprites. At rest the outer fingers stand at
    // 2 * 18 = 36 degrees.
    const double spread = grips ? 4 : opens ? 4 + 26 * m.progress : 18;
    for (int finger = -2; finger <= 2; ++finger) {
        const Point root{w / 2 + finger * w * 0.1, h * 0.55};
        d.line_to(root, root + towards(finger * spread) * (h * 0.3), w * 0.055, cream);
    }
}

void booth(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.box(w * 0.1, h * 0.2, w * 0.9, h, sea, 4).depth(w * 0.1);
    d.part();
    d.box(w * 0.24, h * 0.34, w * 0.76, h * 0.62, m.says("spawner") ? grape : ice, 3).flat();
    // The shutter comes down by 0.04 of the height per frame and meets the window's lower edge at
    // frame 7, as 0.34 + 7 * 0.04 = 0.62. Later frames would run past it.
    if (m.frame > 0) d.box(w * 0.24, h * 0.34, w * 0.76, h * (0.34 + 0.04 * m.frame), night, 3).flat();
    d.part();
    d.box(w * 0.04, h * 0.12, w * 0.96, h * 0.22, slate, 3);
    d.ellipse({w / 2, h * 0.1}, w * 0.1, h * 0.07, m.frame % 2 ? red : sky);
}

// An alarm clock on legs: the time itself, and it has had enough.
void fallen_time(Drawing& d, const Moment& m) {
    const double u = m.width / 100,
                 squash = m.frame ? 1 - 0.25 * std::cos(m.progress * 3 * pi) * (1 - m.progress) : 1;
    // Starts from an empty placement, with the feet at 0,0 and 100 units to the width. The width
    // gets 2 - squash, so it grows broad as it gets low: 1.25 against 0.75.
    d.place = Placement{}.at({m.width / 2, m.height}).scaled(0.84 * u * (2 - squash), 0.84 * u * squash);
    // Legs and arms begin inside the clock's circle, which is drawn later and covers their ends.
    for (double side : {-1.0, 1.0}) {
        d.line_to({side * 14, -20}, {side * 20, -5}, 5, slate);
        d.line_to({side * 20, -4}, {side * 29, -4}, 4, bark);
        d.ellipse({side * 20, -85}, 12, 9, honey, side * 28);
        d.line_to({side * 33, -45}, {side * 43, -60}, 4.5, red);
    }
    d.part();
    d.circle({0, -50}, 35, red).depth(6);
    d.part();
    d.circle({0, -50}, 27, cream).flat();
    for (int hour = 0; hour < 12; ++hour)
        d.circle(Point{0, -50} + towards(hour * 30) * 22, hour % 3 ? 1 : 2, slate).detail();
    for (double side : {-1.0, 1.0}) {
        d.polygon({{side * 3, -55}, {side * 15, -63}, {side * 14, -52}}, ink, 1).detail();
        d.circle({side * 10, -56}, 1.8, lemon).detail();
    }
    d.stroke({{-12, -36}, {-6, -41}, {0, -36}, {6, -41}, {12, -36}}, {1.8}, ink).detail();
}

// Blocks that come with the escape wear its colours.
void alarm_block(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    const bool pays = m.says("2") || m.says("big");
    const Shape& block = d.box(2, 2, w - 2, h - 2, pays ? rose : brick, 4).depth(w * 0.1);
    // Each stripe leans half a width to the right, so the first starts outside, with its foot at
    // -0.4 to -0.18 and its top at 0.1 to 0.32. Without it the upper left corner would stay bare.
    for (int i = -1; i < 3; ++i) {
        const double x = w * (i * 0.5 + 0.1);
        d.polygon({{x, h}, {x + w * 0.22, h}, {x + w * 0.72, 0}, {x + w * 0.5, 0}}, pays ? lemon : orange)
            .detail()
            .on(block)
            .see_through(0.8);
    }
    d.part();
    const double size = h * 0.5;
    d.line_to({w / 2, h / 2 - size * 0.42}, {w / 2, h / 2 + size * 0.1}, w * 0.06, cream).flat();
    d.circle({w / 2, h / 2 + size * 0.42}, w * 0.065, cream).flat();
}

void barricade(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    for (int plank = 0; plank < 4; ++plank) {
        // Planks are 0.22 wide and 0.245 apart, which leaves narrow gaps and ends the last one at
        // 0.985 of the width.
        const double x = w * (0.03 + 0.245 * plank), top = h * (plank % 2 ? 0.03 : 0.1);
        d.polygon(
            {{x, top + 5}, {x + w * 0.11, top}, {x + w * 0.22, top + 5}, {x + w * 0.22, h - 1}, {x, h - 1}},
            plank % 2 ? rust : tan);
        d.part();
    }
    d.line_to({w * 0.08, h * 0.74}, {w * 0.92, h * 0.34}, h * 0.07, cocoa);
    for (double share : {0.1, 0.9})
        d.circle({w * (0.08 + 0.84 * share), h * (0.74 - 0.4 * share)}, 2, smoke).detail();
}

void radiator(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    const bool hot = m.says("heater2");
    d.box(3, h * 0.86, w - 3, h - 1, slate, 2);
    d.part();
    for (int i = 0; i < 6; ++i) {
        const double x = w * (i + 0.5) / 6;
        // The offset of 0.2 per rib makes the glow run along the radiator instead of all ribs
        // pulsing at once; halving and adding 0.5 turns the wave into a share from 0 to 1.
        d.line_to({x, h * 0.24}, {x, h * 0.78}, w * 0.06,
                  hot ? mix(red, orange, 0.5 + 0.5 * m.wave(1, i * 0.2)) : steel);
    }
}

void puddle(Drawing& d, const Moment& m) {
    d.ellipse({m.width / 2, m.height * 0.84}, m.width * 0.48, m.height * 0.18, sky).see_through(0.8);
    d.ellipse({m.width * 0.38, m.height * 0.8}, m.width * 0.12, m.height * 0.04, white).detail();
}

// Where a row has several names they share one painter, so a new name that should look different
// also needs a word that the painter asks for.
const Table<Motif> pictures{
    {"spr_gate", level_gate},
    {"spr_gatebg", gate_view},
    {"eye_opened eye_closed", eye},
    {"spr_ranksign", rank_sign},
    {"spr_siren", siren},
    {"spr_stage", stage},
    {"spr_timesup", fallen_time},
    {"spr_exitdoorsign", exit_sign},
    {"spr_plusseconds", more_time},
    {"spr_panicdebris destroyableescapedebris", rubble},
    {"spr_gatehand", great_hand},
    {"spr_policebooth spr_fakerarividspawner", booth},
    {"destroyableescape destroyable2escape destroyable3escape bigbreakableescape explosive_goblinraid "
     "destructible_goblinraid",
     alarm_block},
    {"solid_goblinraid", barricade},
    {"spr_heater1 spr_heater2", radiator},
    {"spr_wetfloor", puddle},
};

}  // namespace

}  // namespace art

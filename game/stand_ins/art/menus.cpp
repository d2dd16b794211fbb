// The pause and the menus: who has a break, what drifts behind, and the hands that point

#include <array>

#include "game/stand_ins/art/figure.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

using enum Face;

// Whoever has a break stands on a spot of light. Behind him is what the chosen item does.

constexpr Point feet{150, 262};
// Portrait multiplies the figure's own point (50, 96) by this to find where its origin goes, so
// changing the size leaves the feet on the spot of light.
constexpr double figure_size = 2.3;

// The two ends of one movement. Portrait blends from one to the other and back, so neither has to
// repeat what lies between.
struct Mood {
    Pose one, other;
};
// Full swings in one cycle of the sprite. They have to be whole numbers, or the figure would jump
// when the beat falls back to 0.
constexpr int breath = 1, steps = 2;
// No number differs by more than 6 between the two poses, so the single slow swing looks like
// breathing.
const Mood at_ease{{-6, 4, 60, 96, 46, 104, 14, -6, -12, 0, 0, 0, 1, 12, smug},
                   {-8, 0, 62, 92, 48, 100, 14, -6, -12, 0, 0, 0, 1.02, 18, smug}};
// The second pose has the limb angles of the first with the pairs exchanged: 84, 90 and -70, 84
// trade places, and so do 76, -70 and -46, -64. Swinging between them makes strides.
const Mood running{{16, -8, 84, 90, -70, 84, 76, -70, -46, -64, 0, 4, 1, 84, wild},
                   {20, -4, -70, 84, 84, 90, -46, -64, 76, -70, 0, 9, 1.02, 92, wild}};
// Nearly all the movement is in the third and fourth numbers, 150 to 172 and 24 to -18. The rest
// only shifts a little with the wave.
const Mood waving{{-2, -6, 150, 24, -16, 30, 10, -4, -10, 0, 0, 0, 1, 14, happy},
                  {-4, -2, 172, -18, -14, 34, 10, -4, -10, 0, 0, 0, 1.01, 22, happy}};

// Round and back to the beginning
void round_arrow(Drawing& d, const Moment& m) {
    // The arc covers 290 degrees at a radius of 112, which leaves 70 degrees open for the head.
    // One whole turn per cycle lets the last frame run into the first.
    const Point middle{150, 146};
    const double turn = m.beat * 360;
    std::vector<Point> arc;
    for (double angle = 0; angle <= 290; angle += 10) arc.push_back(middle + towards(turn - angle) * 112);
    const Point tip = arc.back(), along = towards(turn - 290 - 90);
    d.stroke(arc, {11}, honey).flat();
    // The base of the head is 30 to each side of the arc's end, far wider than the stroke of 11,
    // so it still reads as an arrow behind the figure.
    d.polygon({tip + along * 34, tip + towards(turn - 290) * 30, tip - towards(turn - 290) * 30}, honey, 2)
        .flat();
}

// An open door, with the light of outside in it
void open_door(Drawing& d, const Moment& m) {
    d.box(168, 34, 288, 262, cocoa, 4).depth(6);
    d.box(182, 48, 274, 262, lemon, 2).flat();
    d.polygon({{182, 48}, {206, 64}, {206, 250}, {182, 262}}, bark, 1).flat();
    // The arrow sways 5 to each side, so it stays between x = 219 and 267: clear of the opened
    // leaf, which ends at 206, and of the frame at 274.
    const Point at{244 + 5 * m.wave(), 100};
    d.polygon({at + Point{18, 0}, at + Point{-2, -18}, at + Point{-2, -7}, at + Point{-20, -7},
               at + Point{-20, 7}, at + Point{-2, 7}, at + Point{-2, 18}},
              leaf, 1);
}

// The sprite's name chooses both the backdrop and the mood, and a name with neither word gets the
// figure at ease on an empty ground. The backdrop comes first and the figure last, so that he
// stands in front.
void portrait(Drawing& d, const Moment& m) {
    const bool restarts = m.says("restart"), leaves = m.says("exit");
    // The door begins at x = 168, so whoever leaves stands at 94 instead of 150 and does not cover
    // it.
    const Point stands = leaves ? feet - Point{56, 0} : feet;
    d.outline = 5;
    d.inner_outline = 2.2;
    if (restarts) round_arrow(d, m);
    if (leaves) open_door(d, m);
    d.part();
    d.ellipse(stands + Point{0, 8}, 78, 13, ink).detail().see_through(0.35);

    constexpr std::string_view prefix = "spr_pause";
    // Takes the letter right behind the prefix. This relies on the names listed in pictures for
    // portrait, which all have one there.
    const char who = m.name[prefix.size()];
    // The looks are named with that letter before the underscore, as in spr_playerN_, except for
    // P, whose look has no letter: spr_player_.
    const std::string as = who == 'P' ? "spr_player_" : std::string("spr_player") + who + "_";
    const Mood& mood = restarts ? running : leaves ? waving : at_ease;
    // The cosine makes this 0 at beat 0 and eases it at both ends. With one swing it reaches 1 at
    // beat 0.5, with two at 0.25 and 0.75, and it is back at 0 when the cycle ends.
    const double swing = 0.5 - 0.5 * std::cos(m.beat * 2 * pi * (restarts || leaves ? steps : breath));
    Body body = bend(look_of(as), between(mood.one, mood.other, swing));
    // The pose says nothing about time, so parts that move on their own need the beat as well.
    body.beat = m.beat;
    d.part();
    // Set only now, because the backdrop and the spot are in picture coordinates. The origin of a
    // standing figure comes to (150 - 115, 262 - 220.8) = (35, 41.2), which puts its point (50,
    // 96) at (150, 262).
    d.place = Placement{}.at(stands - Point{50, 96} * figure_size).scaled(figure_size);
    paint_body(d, body);
}

// Patterns: two of a kind in each tile, faint enough to read over

void twice(Drawing& d, void (*paint)(Drawing&)) {
    // The motifs are drawn around (0, 0) and placed here on a diagonal. In a tile of 96 the step
    // from 72 to the next tile's 24 is again 48, so the rows stay even when tiles repeat.
    for (const Point& at : {Point{24, 24}, Point{72, 72}}) {
        // Starts from a fresh placement each time, so the second copy does not inherit the shift
        // and turn of the first.
        d.place = Placement{}.at(at).turned(at.x < 48 ? -12 : 12);
        paint(d);
    }
}
// The motifs pass their cream shapes through this and their ink ones through hole, so the strength
// of all the patterns is set in these two lines.
Shape& faint(Shape& shape) { return shape.detail().see_through(0.13); }
Shape& hole(Shape& shape) { return shape.detail().see_through(0.12); }

void slice(Drawing& d) {
    faint(d.polygon({{-15, -13}, {15, -13}, {0, 18}}, cream, 3));
    for (const Point& dot : {Point{-5, -5}, Point{5, -4}, Point{0, 5}}) hole(d.circle(dot, 2.6, ink));
}
void bolt(Drawing& d) {
    faint(d.polygon({{4, -19}, {-11, 3}, {-1, 3}, {-5, 19}, {12, -5}, {2, -5}}, cream, 1));
}
void cheese(Drawing& d) {
    faint(d.polygon({{-17, 2}, {15, -12}, {17, 2}, {17, 13}, {-17, 13}}, cream, 2));
    for (const Point& dot : {Point{-7, 7}, Point{6, 1}, Point{10, 9}}) hole(d.circle(dot, 2.6, ink));
}
void star(Drawing& d) {
    std::vector<Point> points;
    // Even points lie at 19 and odd ones at 8, 36 degrees apart, which gives five tips.
    for (int i = 0; i < 10; ++i) points.push_back(towards(180 + i * 36) * (i % 2 ? 8 : 19));
    faint(d.polygon(points, cream, 1));
}
void ring(Drawing& d) {
    std::vector<Point> round;
    // Goes up to and including 360, so the last point falls on the first and the stroke closes.
    for (int angle = 0; angle <= 360; angle += 15) round.push_back(towards(angle) * 13);
    faint(d.stroke(round, {3.6}, cream));
}
void heart(Drawing& d) {
    faint(d.blob({{0, -7}, {8, -15}, {17, -8}, {13, 4}, {0, 17}, {-13, 4}, {-17, -8}, {-8, -15}}, cream));
}
void cog(Drawing& d) {
    std::vector<Point> points;
    // Of every four points two are outside at 19 and two inside at 14. 32 points therefore make
    // eight flat-topped teeth.
    for (int i = 0; i < 32; ++i) points.push_back(towards(i * 11.25) * (i % 4 < 2 ? 19 : 14));
    faint(d.polygon(points, cream, 1));
    hole(d.circle({0, 0}, 6, ink));
}
void note(Drawing& d) {
    faint(d.stroke({{-5, 12}, {-5, -15}, {10, -18}, {10, 8}}, {2}, cream));
    faint(d.ellipse({-9, 13}, 6, 4.6, cream));
    faint(d.ellipse({6, 9}, 6, 4.6, cream));
}
void key_cap(Drawing& d) {
    faint(d.box(-17, -16, 17, 16, cream, 5));
    hole(d.box(-11, -13, 11, 7, ink, 3));
}
void cross(Drawing& d) {
    faint(d.polygon({{-17, -11},
                     {-11, -17},
                     {0, -6},
                     {11, -17},
                     {17, -11},
                     {6, 0},
                     {17, 11},
                     {11, 17},
                     {0, 6},
                     {-11, 17},
                     {-17, 11},
                     {-6, 0}},
                    cream, 1));
}
void drop(Drawing& d) {
    faint(d.blob({{0, -19}, {8, -4}, {12, 6}, {7, 15}, {0, 17}, {-7, 15}, {-12, 6}, {-8, -4}}, cream));
}

// Motif holds a plain function pointer, which cannot carry a motif along. As a template argument
// it is built into a function of its own with the right signature. The moment is ignored: a
// pattern looks the same in every frame.
template <void (*paint)(Drawing&)>
void pattern(Drawing& d, const Moment&) {
    twice(d, paint);
}

// A gloved hand, which taps on what it points at
void pointing_hand(Drawing& d, const Moment& m) {
    // At the far end of the tap the fingertip, at x = 21 of the hand, comes to 44 and stays inside
    // the width of 48.
    d.place = Placement{}.at({20 + 3 * m.wave(), 17});
    d.box(-19, -8, -8, 9, red, 2).depth(3);
    d.part();
    d.box(-10, -9, 8, 10, cream, 6).depth(3);
    d.line_to({2, -5}, {21, -5}, 3.6, cream);
    for (double y : {1.0, 6.0}) d.line_to({2, y}, {9, y}, 2.6, cream).flat();
}

// Its hand points at the middle of either line.
void levels_or_keys(Drawing& d, const Moment&) {
    constexpr double height = 24;
    paint_centred(d, "LEVELS", {100, 16 - height / 2}, height, cream);
    paint_centred(d, "KEYS", {100, 58 - height / 2}, height, cream);
}

// Up and down: another character. Left and right: other clothes.
void arrows_of_choice(Drawing& d, const Moment&) {
    d.outline = 4;
    d.inner_outline = 2;
    // Puts the placement back afterwards, so the shapes drawn between the arrows keep using
    // picture coordinates.
    const auto arrow = [&](Point at, double turned, Color color) {
        d.part();
        const Placement before = d.place;
        d.place = Placement{}.at(at).turned(turned);
        d.polygon({{0, -15}, {15, 8}, {-15, 8}}, color, 2).depth(3);
        d.place = before;
    };
    arrow({34, 20}, 0, honey);
    arrow({34, 100}, 180, honey);
    d.part();
    d.circle({34, 53}, 12, skin);
    d.polygon({{16, 78}, {24, 66}, {44, 66}, {52, 78}}, sea, 3);
    arrow({96, 60}, -90, honey);
    arrow({182, 60}, 90, honey);
    d.part();
    d.polygon({{125, 40},
               {133, 36},
               {145, 36},
               {153, 40},
               {164, 52},
               {156, 60},
               {152, 56},
               {152, 84},
               {126, 84},
               {126, 56},
               {122, 60},
               {114, 52}},
              red, 2)
        .depth(4);
}

// Somebody's whole wardrobe
void dresser(Drawing& d, const Moment&) {
    d.box(3, 4, 61, 90, cocoa, 4).depth(5);
    for (double x : {10.0, 54.0}) d.line_to({x, 90}, {x, 93}, 2.4, bark);
    d.part();
    // Used again after more shapes have been added, so this counts on Drawing keeping references
    // to its shapes valid.
    const Shape& inside = d.box(9, 14, 55, 66, ink, 2).flat();
    d.line_to({9, 20}, {55, 20}, 1.2, honey).detail();
    constexpr std::array clothes{red, sky, leaf, honey};
    for (std::size_t i = 0; i < clothes.size(); ++i) {
        // The middles are 15.5, 26.5, 37.5 and 48.5. Each garment reaches 5.5 to either side, so
        // the four just touch and fill 10 to 54 of the opening from 9 to 55. A fifth would not
        // fit.
        const double x = 15.5 + double(i) * 11;
        d.polygon({{x - 1, 23}, {x + 1, 23}, {x + 5.5, 29}, {x + 4.5, 56}, {x - 4.5, 56}, {x - 5.5, 29}},
                  clothes[i], 1)
            .detail()
            .on(inside);
        d.line_to({x, 20}, {x, 24}, 0.7, smoke).detail();
    }
    d.part();
    d.box(9, 70, 55, 84, tan, 2).flat();
    d.circle({32, 77}, 2.4, honey);
}

// A port is where ships come in.
void port(Drawing& d, const Moment& m) {
    d.outline = 5;
    d.inner_outline = 2;
    // Only the background follows the size of the moment. Everything on it is at fixed places for
    // the 760 by 340 given in pictures.
    const Shape& picture = d.box(6, 6, m.width - 6, m.height - 6, night, 16).fade(sea);
    d.circle({610, 84}, 34, lemon).detail().on(picture);
    // The waves are 86 apart but 124 wide, so they overlap by 38 and leave no gap. The outer ones
    // pass the edge of the picture, which is why they are laid on it.
    for (int i = 0; i < 9; ++i)
        d.ellipse({40 + i * 86.0, 300}, 62, 26, i % 2 ? teal : sky).detail().on(picture);
    d.part();
    d.polygon({{470, 214}, {706, 214}, {668, 276}, {512, 276}}, red, 4).depth(8);
    d.line_to({590, 212}, {590, 86}, 4, bark);
    d.polygon({{600, 96}, {688, 196}, {600, 196}}, cream, 3).depth(6);
    d.polygon({{580, 112}, {580, 196}, {508, 196}}, smoke, 3).depth(6);
    const auto write = [&](std::string_view text, double y, double height, Color color) {
        double x = 44;
        for (char letter : text) {
            d.part();
            // The width that paint_letter returns moves x on, plus a gap of a tenth of the height.
            // A space is not painted and just moves x, by 13.5 at height 30.
            x += letter == ' ' ? height * 0.45
                               : paint_letter(d, letter, {x, y}, height, height * 0.13, color) + height * 0.1;
        }
    };
    write("THIS PORT", 50, 58, honey);
    write("WAS BUILT ON", 132, 30, cream);
    write("SDL OPENGL", 176, 30, ice);
    write("AND OPENAL", 220, 30, ice);
}

// Since says ignores case, spr_pauseP is also found in spr_pausepatternN. It takes the longer
// word, 17 letters against 10, to tell the patterns from the portraits. Rows without a size fill
// whatever space they get.
const Table<Motif> pictures{
    {"spr_pauseP spr_pauseN spr_pauseQ spr_pauseV spr_pauseW", portrait, 300, 300},
    {"spr_pausepatternP", pattern<slice>},
    {"spr_pausepatternN", pattern<bolt>},
    {"spr_pausepatternQ", pattern<cheese>},
    {"spr_pausepatternV", pattern<star>},
    {"spr_pausepatternW", pattern<ring>},
    {"spr_pausepatternTF", pattern<heart>},
    {"spr_optionpattern", pattern<cog>},
    {"spr_audiopattern", pattern<note>},
    {"spr_keypattern", pattern<key_cap>},
    {"spr_erasepattern", pattern<cross>},
    {"spr_palettepattern", pattern<drop>},
    {"spr_dresser", dresser, 64, 96},
    {"spr_cursor", pointing_hand, 48, 32},
    {"spr_menuselections", levels_or_keys, 200, 80},
    {"spr_arrowpalselect", arrows_of_choice, 200, 120},
    {"spr_portcredits", port, 760, 340},
};

}  // namespace

}  // namespace art

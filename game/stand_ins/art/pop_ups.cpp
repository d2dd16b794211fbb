/*
 * Draws small animated pictures and hands them out through the table at the end, which ties sprite
 * names to drawing functions. A drawing function gets the Drawing to paint on and a Moment with
 * the size and the point in the animation, and keeps nothing between calls. Most take their
 * coordinates as shares of width and height, so they follow the size of the picture. Lettering
 * goes through one helper that measures the text on a scratch drawing before painting it.
 */
#include <array>

#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// What pops up where something happens, and what is left lying about afterwards.
namespace art {

namespace {

// Paints from left to right and returns how far it got, so the same routine both measures and
// draws. The point comes by value, so the caller's copy stays put. The gap of 0.07 of the size
// follows the last letter too and counts in the result.
double write(Drawing& d, std::string_view text, Point at, double size, Color color) {
    const double start = at.x;
    for (char letter : text)
        at.x +=
            letter == ' ' ? size * 0.4 : paint_letter(d, letter, at, size, size * 0.15, color) + size * 0.07;
    return at.x - start;
}

// One line across the picture, as large as fits
void words(Drawing& d, const Moment& m, std::string_view text, Color color) {
    Drawing nowhere(1, 1);
    const double share = write(nowhere, text, {}, 1, color), edge = 5;
    // The text was measured at size 1, so share is its width per unit of size. With a picture of
    // 110 by 40 and a share of 5, the height allows 30 and the width (110 - 10) / 5 = 20; 20 wins
    // and leaves 5 free on both sides.
    const double size = std::min(m.height * 0.75, (m.width - 2 * edge) / share);
    d.inner_outline = 0;
    d.outline = std::max(1.5, size * 0.1);
    write(d, text, {(m.width - share * size) / 2, (m.height - size) / 2 + m.wave()}, size, color);
}

void combo(Drawing& d, const Moment& m) { words(d, m, "COMBO", cream); }

// Two frames a title; the longer the combo, the bolder the praise.
void combo_title(Drawing& d, const Moment& m) {
    constexpr std::array<std::string_view, 20> titles{
        "WARM UP",     "NOT BAD",    "TASTY",    "SPICY",        "SIZZLING",    "RUDE",      "UNKIND",
        "SHOCKING",    "OUTRAGEOUS", "CRIMINAL", "WANTED",       "UNHINGED",    "MONSTROUS", "APOCALYPTIC",
        "UNPRINTABLE", "ILLEGAL",    "MYTHICAL", "WHO DID THIS", "PLEASE STOP", "VORNHALD"};
    constexpr std::array colors{lemon, honey, orange, red, orchid, sky};
    // Frames 0 to 3 give the first title, 4 and 5 the second, and from frame 40 on it stays at the
    // last. The lower limit has to apply while the number is still an int: -1 turned into size_t
    // would be huge and pick the last title.
    const std::size_t title =
        std::min<std::size_t>(std::size_t(std::max(m.frame / 2 - 1, 0)), titles.size() - 1);
    const Color color = colors[title % colors.size()];
    words(d, m, titles[title], m.frame % 2 ? lit(color, 0.45) : color);
}

void points(Drawing& d, const Moment& m) { words(d, m, "100", lemon); }

// The hand goes once round from the last frame to the first; what is left of the time is light.
void clock_face(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    const double size = std::min(m.width, m.height) / 2 - 3, left = m.progress * 360;
    d.circle(middle, size, steel);
    const Shape& dial = d.circle(middle, size * 0.8, night).detail();
    std::vector<Point> slice{middle};
    // A fan from the middle in steps of 15 degrees; the line after it adds the exact edge. With
    // 100 degrees left, the points lie at 0, 15 and so on up to 90, then at 100.
    for (double angle = 0; angle <= left; angle += 15) slice.push_back(middle + towards(180 + angle) * size);
    slice.push_back(middle + towards(180 + left) * size);
    if (left > 0) d.polygon(slice, m.progress > 0.34 ? lemon : red).detail().on(dial);
    d.line_to(middle, middle + towards(180 + left) * size * 0.7, size * 0.08, cream).detail();
}

// A fist on a button, up and down
void press_button(Drawing& d, const Moment& m) {
    // The fist and the top of the button share this shift, so the gap of 0.06 of the height
    // between them stays the same. The button's lower edge doesn't move, so the button gets
    // shorter as it goes down.
    const double w = m.width, h = m.height, down = h * 0.09 * (1 + m.wave());
    d.box(w * 0.12, h * 0.76, w * 0.88, h - 3, slate, 3);
    d.part();
    d.box(w * 0.24, h * 0.52 + down, w * 0.76, h * 0.8, red, 4);
    d.part();
    d.box(w * 0.32, h * 0.16 + down, w * 0.68, h * 0.46 + down, skin, 6);
    for (double x : {0.44, 0.56})
        d.line_to({w * x, h * 0.28 + down}, {w * x, h * 0.42 + down}, 0.8, ink).detail();
}

void spray_can(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.blob({{w * 0.08, h * 0.5},
            {w * 0.2, h * 0.14},
            {w * 0.5, h * 0.2},
            {w * 0.82, h * 0.1},
            {w * 0.93, h * 0.55},
            {w * 0.7, h * 0.86},
            {w * 0.4, h * 0.8},
            {w * 0.18, h * 0.88}},
           m.frame % 2 ? orchid : grape);
}

void padlock(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.stroke(curve({{w * 0.3, h * 0.55}, {w * 0.32, h * 0.2}, {w * 0.68, h * 0.2}, {w * 0.7, h * 0.42}}),
             {w * 0.07}, steel);
    d.part();
    d.box(w * 0.18, h * 0.45, w * 0.82, h * 0.9, honey, 4).depth(w * 0.12);
    d.circle({w * 0.5, h * 0.64}, w * 0.07, ink).detail();
    d.line_to({w * 0.5, h * 0.66}, {w * 0.5, h * 0.78}, w * 0.035, ink).detail();
}

void leaf_shape(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.outline = 1.2;
    // Moves the middle to the origin, turns there and moves back; without both shifts the leaf
    // would swing round the corner of the picture. At 90 degrees a frame, frame 4 looks like frame
    // 0.
    d.place = Placement{}.at({w / 2, h / 2}).turned(m.frame * 90.0).at({-w / 2, -h / 2});
    d.polygon({{w * 0.15, h * 0.8}, {w * 0.3, h * 0.3}, {w * 0.85, h * 0.15}, {w * 0.7, h * 0.7}}, leaf, 1);
    d.line_to({w * 0.2, h * 0.78}, {w * 0.7, h * 0.3}, 0.6, moss).detail();
}

// A sheet that somebody wore a moment ago
void sheet(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.blob({{w * 0.08, h * 0.7},
            {w * 0.2, h * 0.3},
            {w * 0.5, h * 0.12},
            {w * 0.8, h * 0.3},
            {w * 0.92, h * 0.7},
            {w * 0.72, h * 0.6},
            {w * 0.5, h * 0.84},
            {w * 0.28, h * 0.6}},
           cream);
    for (double x : {0.4, 0.6}) d.ellipse({w * x, h * 0.38}, w * 0.05, h * 0.09, ink).detail();
}

// Long neck, longer tail, wide wings: painted black by the game
void dragon(Drawing& d, const Moment& m) {
    // Moves the wing tips against the body: at 1 they stand at 0.1 of the height, at -1 at 0.8.
    // Both wings use the same value, so they beat together.
    const double w = m.width, h = m.height, flap = m.wave();
    d.outline = 0;
    d.stroke(curve({{w * 0.04, h * 0.62},
                    {w * 0.25, h * 0.5},
                    {w * 0.5, h * 0.55},
                    {w * 0.75, h * 0.5},
                    {w * 0.92, h * 0.36}}),
             {1, h * 0.03, h * 0.08, h * 0.1, h * 0.07, h * 0.05, h * 0.05}, night)
        .flat();
    for (double side : {0.0, 0.08})
        d.polygon({{w * (0.42 + side), h * 0.52},
                   {w * (0.3 + side), h * (0.45 - 0.35 * flap)},
                   {w * (0.5 + side), h * (0.42 - 0.2 * flap)},
                   {w * (0.66 + side), h * 0.5}},
                  night, 4)
            .flat();
    d.polygon({{w * 0.88, h * 0.28}, {w * 0.99, h * 0.36}, {w * 0.88, h * 0.44}}, night, 3).flat();
}

void shadow(Drawing& d, const Moment& m) {
    d.outline = 0;
    d.ellipse({m.width / 2, m.height / 2}, m.width / 2 - 1, m.height / 2 - 1, ink).detail().see_through(0.45);
}

// Over the head of the one whom the other follows
void leader_flag(Drawing& d, const Moment& m) {
    const Color cloth = m.says("flagnoise") ? sky : honey;
    d.polygon({{50, 4}, {76, 11 + 2 * m.wave()}, {50, 18}}, cloth, 1).depth(2);
    d.line_to({49, 3}, {49, 27}, 1.6, slate);
}

const Table<Motif> pictures{
    {"comboend", combo},         {"comboend_title", combo_title},
    {"spr_100", points},         {"spr_clock", clock_face},
    {"spr_press", press_button}, {"graffiticount", spray_can},
    {"spr_lock", padlock},       {"ventilatorleaf", leaf_shape},
    {"ghostdrapes", sheet},      {"cheesedragonshadow", dragon},
    {"treasureshadow", shadow},  {"spr_flagrarivid spr_flagnoise", leader_flag},
};

}  // namespace

}  // namespace art

/*
 * Paints a crocodile who deals cards, a snout as a picture of its own, and three people in a
 * cinema. The crocodile is laid out in room cells, while snout and viewer mostly scale with the
 * picture's width and height. Whether the moment says awake changes his cards, his eyes and his
 * sweat together. For the viewers the frame decides who is sitting there, and the glasses, nose
 * and popcorn are the same for all three.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Who watches while others fight: a croupier, and the stalls of a cinema
namespace art {

namespace {

using half::InRoom;

constexpr Color croc = rgb(84, 160, 104), tuxedo = rgb(44, 40, 66), baize = rgb(40, 122, 92);

// Draws around {0, 0} and lets the drawing's place do the moving and turning. At the end the place
// goes back to the default, not to what it was before, so a caller can't keep a place of its own
// across this call. Without that step all that follows would be turned with the card.
void card(Drawing& d, Point middle, double turned, std::string_view rank, Color suit) {
    d.part();
    d.place = Placement().at(middle).turned(turned);
    d.box(-30, -44, 30, 44, cream, 7).depth(5);
    paint_text(d, rank, {-22, -36}, 26, suit);
    d.polygon({{0, -6}, {15, 14}, {0, 34}, {-15, 14}}, suit, 2).detail();
    d.place = {};
}

// In the last round he holds five aces, and looks whether anybody has noticed. One fights in his open mouth.
void croupier(Drawing& d, const Moment& m) {
    constexpr InRoom in{14, 7};
    const bool cheats = m.says("awake");
    d.part();
    d.blob(in({{22, 30}, {26, 21}, {36, 16}, {52, 16}, {62, 21}, {66, 30}}), tuxedo).depth(20);
    d.part();
    d.blob(in({{34.6, 25}, {35, 12}, {37, 9}, {44, 7.6}, {51, 9}, {53, 12}, {53.4, 25}}), croc).depth(14);
    d.part();
    d.blob(in({{36, 27}, {36, 19}, {38, 15}, {50, 15}, {52, 19}, {52, 27}}), shaded(brick, 0.45)).depth(8);
    d.part();
    d.ellipse(in(44, 25), 104, 34, rose).depth(8);
    d.line_to(in(44, 23.4), in(44, 25), 3, shaded(rose)).detail();
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.circle(in(44 + side * 4.4, 8.6), 44, croc).depth(6);
        d.circle(in(44 + side * 4.4, 8.6), 27, cream).detail();
        d.ellipse(in(44 + side * 4.4 + m.wave() * (cheats ? 1.3 : 0.7), 8.8), 6, 17, ink).detail();
        for (const double x : {5.0, 7.0}) {  // what the snout comes down on
            d.part();
            d.polygon(in({{44 + side * x - 0.8, 25}, {44 + side * x, 23}, {44 + side * x + 0.8, 25}}), cream,
                      2);
        }
    }
    d.part();
    in.box(d, 34.6, 7.4, 53.4, 8.6, baize, 6).see_through(0.85);
    if (cheats)
        for (const double side : {-1.0, 1.0}) {  // he sweats
            d.part();
            // Each frame puts the drops half a cell lower, so they run down his face.
            d.ellipse(in(44 + side * 8.6, 10.4 + m.frame * 0.5), 7, 11, ice).depth(3);
        }
    // Taken from the angles on the left and added to those on the right, so the hands fan out
    // against each other: with a wave of 1 the outermost cards stand at -27 and 27, or at -31 and
    // 31 when he cheats. Cheating also turns the king, the seven and the question mark into aces,
    // which with the two he has makes five.
    const double deal = m.wave() * (cheats ? 7 : 3);
    card(d, in(21, 22), -24 - deal, "A", red);
    card(d, in(25.4, 20.8), -10 - deal, cheats ? "A" : "K", ink);
    card(d, in(30, 20.4), 4 - deal, "A", ink);
    card(d, in(67, 22), 24 + deal, cheats ? "A" : "7", red);
    card(d, in(62.6, 20.8), 10 + deal, cheats ? "A" : "?", ink);
}

void snout(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.part();
    // The teeth come before the snout so that it covers their roots, which start at h - 56, above
    // its lower edge.
    for (int i = 0; i < 7; ++i) {
        const double x = w * (0.2 + i * 0.1);
        d.polygon({{x - 22, h - 56}, {x + 22, h - 56}, {x, h - 3}}, cream, 3).depth(4);
    }
    d.part();
    d.blob({{8, h * 0.5},
            {w * 0.22, h * 0.12},
            {w * 0.5, 6},
            {w * 0.78, h * 0.12},
            {w - 8, h * 0.5},
            {w * 0.88, h - 42},
            {w * 0.5, h - 34},
            {w * 0.12, h - 42}},
           lit(croc, 0.15))
        .depth(18);
    for (const double side : {-1.0, 1.0})
        d.ellipse({w * (0.5 + side * 0.12), h * 0.22}, 17, 10, shaded(croc, 0.5)).detail();
}

// Three who have paid for their seats, and don't see a thing
void viewer(Drawing& d, const Moment& m) {
    // The coats go round with frame % 3, but the heads below don't: frame 3 would get the first
    // coat and the last head.
    constexpr Color coats[] = {rgb(154, 60, 92), rgb(60, 96, 140), rgb(176, 120, 60)};
    const double w = m.width, h = m.height;
    d.part();
    d.blob({{w * 0.12, h}, {w * 0.2, h * 0.72}, {w * 0.5, h * 0.64}, {w * 0.8, h * 0.72}, {w * 0.88, h}},
           coats[m.frame % 3])
        .depth(18);
    d.part();
    d.blob({{w * 0.3, h * 0.48},
            {w * 0.36, h * 0.28},
            {w * 0.5, h * 0.24},
            {w * 0.64, h * 0.28},
            {w * 0.7, h * 0.48},
            {w * 0.6, h * 0.66},
            {w * 0.4, h * 0.66}},
           skin)
        .depth(14);
    const Point eyes{w * 0.5, h * 0.42};
    for (const double side : {-1.0, 1.0}) {  // for three dimensions
        d.part();
        // The lenses are centred 38 from the middle and reach 34 to either side, so 8 units stay
        // free between them.
        d.box(eyes.x + side * 38 - 34, eyes.y - 22, eyes.x + side * 38 + 34, eyes.y + 22,
              side < 0 ? red : sky, 8)
            .depth(4);
    }
    d.part();
    d.circle(eyes + Point{-6, 40}, 17, rose).depth(4);
    if (m.frame == 0) {
        paint_bend(d, eyes + Point{0, 78}, 28, -12, 5, bark);
        d.part();
        d.blob({{w * 0.2, h * 0.27},
                {w * 0.34, h * 0.2},
                {w * 0.36, h * 0.02},
                {w * 0.64, h * 0.02},
                {w * 0.66, h * 0.2},
                {w * 0.8, h * 0.27}},
               ink)
            .depth(9);
    } else if (m.frame == 1) {
        d.ellipse(eyes + Point{0, 74}, 18, 13, brick).detail();
        for (int i = 0; i < 7; ++i) {
            d.part();
            // As 6 * 0.52 is almost pi, the sine goes from 0 up to 1 and back over the seven
            // curls, which puts them in an arch from 0.2 of the height to 0.1 and down again.
            d.circle({w * (0.32 + i * 0.06), h * (0.2 - std::sin(i * 0.52) * 0.1)}, 36, honey).depth(7);
        }
    } else {
        paint_bend(d, eyes + Point{0, 70}, 24, 10, 5, bark);
        d.part();
        d.blob({{w * 0.3, h * 0.3}, {w * 0.5, h * 0.14}, {w * 0.7, h * 0.3}, {w * 0.5, h * 0.25}}, slate)
            .depth(5);
    }
    d.part();  // popcorn
    const Shape& bag =
        d.polygon({{w * 0.36, h * 0.8}, {w * 0.64, h * 0.8}, {w * 0.6, h}, {w * 0.4, h}}, cream, 2).depth(6);
    // The bag narrows downwards while the stripes are upright, and on(bag) cuts off what sticks
    // out: at the bottom nothing is left of the first, from 0.37 to 0.4.
    for (int i = 0; i < 4; ++i)
        d.box(w * (0.37 + i * 0.07), h * 0.8, w * (0.4 + i * 0.07), h, red).detail().on(bag);
    for (int i = 0; i < 8; ++i) d.circle({w * (0.38 + i * 0.034), h * (0.79 - scatter(i) * 0.04)}, 15, lemon);
    if (m.frame == 1) paint_speech(d, "SIT DOWN!", {8, 8}, 20, {w * 0.36, h * 0.3});
}

const Table<Motif> pictures{
    {"casino_croupier", croupier}, {"casino_snout", snout}, {"kungfu_viewer", viewer}};

}  // namespace

}  // namespace art

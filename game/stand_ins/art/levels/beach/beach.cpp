// A seaside resort in the off season: everything is reserved, and nobody is there

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Bleached, so that whoever runs past is brighter
constexpr Color pale = mix(cream, ice, 0.4), sand = mix(honey, tan, 0.45), wood = mix(cocoa, pale, 0.2),
                awning = mix(red, pale, 0.25), pool = mix(sky, pale, 0.3), tin = mix(steel, pale, 0.25),
                ply = mix(tan, pale, 0.4), blanket = mix(sea, pale, 0.3);

// Whatever lies there for hours keeps a place for somebody.
void towel(Drawing& d, const Moment& m) {
    d.outline = 1.2;
    // The far edge is shifted 8 to the right, which makes the cloth lie flat. The cloth follows
    // m.width, but the four stripes don't: they end at 96, which suits the 112 in the table. A
    // wider towel needs more of them.
    d.polygon({{2, m.height}, {10, 8}, {m.width - 2, 8}, {m.width - 10, m.height}}, pale, 2).depth(3);
    for (int k = 0; k < 4; ++k)
        d.polygon({{16.0 + k * 22, m.height - 1},
                   {22.0 + k * 22, 9},
                   {30.0 + k * 22, 9},
                   {24.0 + k * 22, m.height - 1}},
                  smoke)
            .detail();
}

void deckchair(Drawing& d, const Moment&) {
    d.outline = 1.4;
    d.line_to({12, 62}, {58, 10}, 2.5, wood);
    d.line_to({14, 26}, {62, 62}, 2.5, wood);
    d.part();
    d.stroke(curve({{56, 12}, {36, 42}, {20, 46}, {14, 30}}), {5, 5, 5, 5}, awning).depth(3);
    // Each slat is 9 to the left of the one before and 11 lower, which follows the sag of the
    // cloth.
    for (int k = 0; k < 3; ++k)
        d.line_to({50.0 - k * 9, 20.0 + k * 11}, {46.0 - k * 9, 26.0 + k * 11}, 3, pale).detail();
}

void parasol(Drawing& d, const Moment& m) {
    const double x = m.width / 2;
    d.outline = 1.4;
    // The pole leans: in a picture of 64 by 224 it runs from 6, 222 up to 24, 6.
    d.line_to({x - 26, m.height - 2}, {x - 8, 6}, 4, pale).depth(2);
}

// Before the wall that stops whoever is flung up
void canopy(Drawing& d, const Moment& m) {
    const double x = m.width / 2;
    d.outline = d.inner_outline = 1.6;
    for (int k = 0; k < 8; ++k) {
        // Each slice takes an eighth of the width. along turns that share into -1 to 1 about the
        // middle: the first slice runs from -1 to -0.75, which at a width of 384 is 3 to 50.25
        // along the lower edge.
        const double from = k / 8.0, to = (k + 1) / 8.0;
        std::vector<Point> slice;
        for (int i = 0; i <= 6; ++i) {
            const double along = (from + (to - from) * i / 6) * 2 - 1;
            // The sine is 0 at both seams and 1 halfway, so at a height of 64 the edge hangs from
            // 52 down to 60 and back. Neighbours meet at the same point.
            slice.push_back({x + along * (x - 3), m.height - 12 + 8 * std::sin(i * pi / 6)});
        }
        // Back from right to left along the top, so that the outline closes without crossing
        // itself. The factor 0.93 makes the top narrower than the hem.
        for (int i = 6; i >= 0; --i) {
            const double along = (from + (to - from) * i / 6) * 2 - 1;
            slice.push_back({x + along * x * 0.93, 20});
        }
        footing(d, slice, k % 2 ? pale : awning, 1).depth(3);
    }
    d.part();
    d.circle({x, 15}, 5, lemon).flat();
}

void sandcastle(Drawing& d, const Moment& m) {
    d.outline = 1.6;
    for (const double x : {18.0, 62.0, 106.0}) {
        // Comparing doubles is exact here, since x is the very 62 from the list. The middle tower
        // rises to 16, the others to 38.
        const double top = x == 62 ? 16 : 38;
        d.box(x - 15, top, x + 15, m.height, sand, 3).depth(7);
        // Merlons 8 wide and 11 apart leave gaps of 3. They reach 2 into the tower, so no seam
        // opens.
        for (int k = -1; k <= 1; ++k) d.box(x + k * 11 - 4, top - 7, x + k * 11 + 4, top + 2, sand).flat();
    }
    // The wall joins the middles of the outer towers, and comes after them to cover their inner
    // halves.
    d.box(18, 62, 106, m.height, sand, 2).depth(6);
    d.box(52, 70, 72, m.height, shaded(sand, 0.45), 8).detail();
    d.part();
    d.line_to({62, 10}, {62, -8}, 1.5, wood);
    d.polygon({{63, -8}, {78, -3}, {63, 3}}, awning).flat();
}

// They have never been in the water, and know everything better.
void jury(Drawing& d, const Moment& m) {
    // The table lists this function twice, and the name with "convinced" in it is the one that
    // turns every card into a 3.
    constexpr std::string_view doubtful[] = {"0", "2", "0"};
    for (int k = 0; k < 3; ++k) {
        // The three sit at 36, 100 and 164. The shift of k * 0.3 keeps them from nodding in step.
        // Whatever belongs to the bird has to add nod; the card and its stick stay still.
        const double x = 36 + k * 64, nod = 2 * m.wave(1, k * 0.3);
        d.part();
        d.ellipse({x, 74 + nod}, 17, 25, pale).depth(5);
        d.circle({x, 44 + nod}, 13, pale).depth(4);
        d.polygon({{x + 8, 40 + nod}, {x + 27, 46 + nod}, {x + 8, 50 + nod}}, honey, 1).flat();
        d.circle({x + 4, 41 + nod}, 2.4, ink).detail();
        d.line_to({x - 2, 35 + nod}, {x + 9, 38 + nod}, 1.4, ink).detail();
        d.part();
        d.line_to({x - 15, 70}, {x - 15, 30}, 2, wood);
        d.box(x - 31, 2, x - 1, 34, cream, 2).flat();
        paint_text(d, m.says("convinced") ? "3" : doubtful[k], {x - 23, 7}, 22,
                   m.says("convinced") ? leaf : red);
    }
    d.part();
    // Drawn after the birds, so that it hides the lower ends of their bodies.
    d.box(2, 78, m.width - 2, m.height, blanket, 2).depth(7);
    paint_text(d, "JURY", {66, 86}, 17, pale);
}

void family_car(Drawing& d, const Moment& m) {
    d.outline = 1.6;
    // The pieces end at 27, just below the roof line at 26, and the car drawn over them hides that
    // edge. Every second one is 8 taller.
    for (int k = 0; k < 4; ++k)  // luggage, and granny's chair
        d.box(34.0 + k * 20, 10 - (k % 2) * 8, 52.0 + k * 20, 27, k % 2 ? awning : ply, 2).depth(3);
    d.part();
    d.polygon({{22, 52}, {34, 26}, {106, 26}, {122, 52}}, pool, 5).depth(4);
    d.polygon({{30, 49}, {39, 31}, {68, 31}, {68, 49}}, pale).detail();
    d.polygon({{73, 49}, {73, 31}, {101, 31}, {112, 49}}, pale).detail();
    // One head sits in the first window and two in the second. Face and mouth use the same wave,
    // so the mouth stays in place. The body of the car follows and covers whatever hangs below 48.
    for (const double x : {50.0, 84.0, 97.0}) {
        d.circle({x, 44 + 1.5 * m.wave(1, x)}, 7, skin).flat();
        d.line_to({x - 3, 46 + 1.5 * m.wave(1, x)}, {x + 3, 46 + 1.5 * m.wave(1, x)}, 1, ink).detail();
    }
    d.part();
    d.box(6, 48, m.width - 4, 68, pool, 7).depth(6);
    for (const double x : {32.0, 104.0}) {
        d.part();
        d.circle({x, 68}, 11, slate).depth(3);
        d.circle({x, 68}, 4, pale).detail();
    }
}

void lemonade(Drawing& d, const Moment& m) {
    d.outline = 1.8;
    d.polygon({{8, 2}, {56, 2}, {62, 32}, {56, 62}, {8, 62}, {2, 32}}, wood, 6).depth(7);
    for (const double y : {13.0, 51.0}) d.line_to({4, y}, {60, y}, 2.6, tin).detail();
    d.circle({m.width / 2, 32}, 12, lemon).flat();
    // The spokes start at a fixed 32, while the slice sits at m.width / 2. The two meet as long as
    // the table says 64.
    for (int k = 0; k < 6; ++k) d.line_to({32, 32}, Point{32, 32} + towards(k * 60) * 10, 1, orange).detail();
}

// He has won.
void limbo_winner(Drawing& d, const Moment& m) {
    d.outline = 1.5;
    // The body breathes with the wave, while the eyes and the glass keep still.
    d.ellipse({m.width / 2, m.height - 6}, m.width / 2 - 4, 6 + m.wave(), lemon).depth(2);
    for (const double x : {38.0, 54.0}) {
        d.circle({x, m.height - 9}, 4, cream).flat();
        d.circle({x + 1, m.height - 9}, 1.6, ink).detail();
    }
    d.part();
    d.polygon({{64, m.height - 12}, {58, 4}, {72, 4}, {66, m.height - 12}}, awning).flat();
    d.circle({65, m.height - 9}, 6, honey).flat();
}

void reception(Drawing& d, const Moment& m) {
    d.outline = 1.6;
    d.box(2, 24, m.width - 2, m.height, wood, 3).depth(8);
    d.box(0, 18, m.width, 27, ply, 2).flat();
    d.part();
    d.ellipse({26, 17}, 9, 7, honey).flat();
    d.circle({26, 8}, 2.4, honey).flat();
    d.part();
    d.box(46, -2, 112, 18, cream, 2).flat();
    paint_text(d, "BACK SOON", {50, 4}, 7.5, brick);
}

void shop_arrow(Drawing& d, const Moment& m) {
    // With a height of 22 the shaft runs from 6 to 16 and the head from 1 to 21. Below a height of
    // 12 the head would be narrower than the shaft.
    const double y = m.height / 2;
    d.outline = 1;
    d.polygon(
         {{4, y - 5}, {62, y - 5}, {62, 1}, {m.width - 3, y}, {62, m.height - 1}, {62, y + 5}, {4, y + 5}},
         lemon, 1)
        .flat();
}

void price_tag(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    // The string ends at 20, two points inside the tag, which is drawn over it.
    d.line_to({m.width / 2, 0}, {m.width / 2, 20}, 1, slate);
    d.part();
    d.box(2, 18, m.width - 2, m.height - 2, lemon, 3).depth(4);
    paint_text(d, "SNORK", {12, 25}, 15, sea);
    paint_text(d, "9.99", {24, 46}, 18, red);
}

void sea_gun(Drawing& d, const Moment& m) {
    d.outline = 1.8;
    // The barrel narrows from 19 at the back to 13 at the muzzle, and points to the upper left.
    // The mount comes later and covers its back end.
    d.stroke({{66, 46}, {14, 26}}, {19, 13}, slate).depth(6);
    d.circle({13, 26}, 8, ink).detail();
    d.part();
    d.polygon({{34, m.height}, {52, 40}, {108, 44}, {122, m.height}}, wood, 4).depth(6);
    d.part();
    d.circle({66, 70}, 15, tin).depth(4);
    d.circle({66, 70}, 4, slate).detail();
}

void lifeguard(Drawing& d, const Moment& m) {
    d.outline = 1.5;
    // The legs lean inwards, from 14 to 26 and from 82 to 70, evenly about the middle of a picture
    // 96 wide.
    for (const double x : {14.0, 82.0}) d.line_to({x, m.height}, {x < 50 ? 26.0 : 70.0, 50}, 3, pale);
    for (const double y : {84.0, 108.0}) d.line_to({20, y}, {76, y}, 2.4, pale);
    d.box(20, 48, 76, 56, awning, 2).depth(3);
    d.part();  // on duty since last summer
    d.stroke({{48, 46}, {46, 26}}, {4, 4}, cream);
    for (int k = 0; k < 3; ++k) d.line_to({37, 30.0 + k * 5}, {57, 30.0 + k * 5}, 1.6, cream);
    d.stroke({{46, 46}, {66, 46}, {70, 62}}, {2.6}, cream);
    // Only the skull moves. Glasses and cap stay where they are, so it wobbles beneath them.
    d.circle({46, 14 + m.wave(1) * 0.7}, 10, cream).depth(3);
    d.box(37, 10, 56, 15, ink, 2).detail();
    d.box(34, 2, 58, 7, awning, 2).flat();
}

void pizza_palm(Drawing& d, const Moment& m) {
    const double x = m.width / 2;
    d.outline = 1.6;
    // The trunk ends at x, 72, the point all six slices grow from. Move one and the other has to
    // follow.
    d.stroke(curve({{x - 14, m.height}, {x + 6, m.height * 0.6}, {x, 72}}), {8, 6, 5}, wood).depth(4);
    for (int k = 0; k < 6; ++k) {
        // The slices stand 34 degrees apart, and each sways up to 3 degrees, a little after its
        // neighbour. Tip, crust and topping all derive from this angle, so a slice moves as one
        // piece.
        const double angle = 95 + k * 34 + 3 * m.wave(1, k * 0.2);
        // side stands at a right angle to the slice, so tip + side and tip - side give a crust 40
        // wide at a distance of 58.
        const Point tip = Point{x, 72} + towards(angle) * 58, side = towards(angle + 90) * 20;
        d.part();
        d.polygon({Point{x, 72}, tip + side, tip - side}, honey, 3).depth(4);
        d.line_to(tip + side, tip - side, 4, tan).flat();
        d.circle(blend({x, 72}, tip, 0.72), 5, red).detail();
    }
}

void beach_bar(Drawing& d, const Moment& m) {
    d.outline = 1.8;
    for (const double x : {16.0, m.width - 16}) d.line_to({x, m.height}, {x, 40}, 5, wood);
    // Nine bottles, 22 apart, from 34 to 210. Every third one, starting with the first, is rust.
    for (int k = 0; k < 9; ++k) {
        d.part();
        d.line_to({34.0 + k * 22, 92}, {34.0 + k * 22, 78}, 4.5, k % 3 ? teal : rust).depth(2);
        d.line_to({34.0 + k * 22, 76}, {34.0 + k * 22, 68}, 1.8, k % 3 ? teal : rust);
    }
    d.part();
    d.box(8, 94, m.width - 8, m.height, wood, 3).depth(8);
    d.part();
    // The thatch hangs to 44 or lower and is drawn after the posts, so it hides their tops at 40.
    // scatter makes the lower edge ragged.
    for (int k = 0; k < 12; ++k)
        d.stroke({{k * 21.0 + 12, 8}, {k * 21.0 + 4, 44 + 5 * scatter(k, 3)}}, {12, 7}, sand).depth(3);
    d.part();
    // Centred on 128, half the width in the table.
    d.box(74, 104, 182, 126, cream, 2).flat();
    paint_text(d, "SHUT HAPPILY", {80, 110}, 9, brick);
}

void plug(Drawing& d, const Moment& m) {
    d.outline = 1.8;
    // Each link is 13 further right and 7 lower, a slope of about 28 degrees, which is why each is
    // turned by 28. Change the steps and the angle has to change too.
    for (int k = 0; k < 6; ++k) d.ellipse({30.0 + k * 13, 8.0 + k * 7}, 7, 4, tin, 28).flat();
    d.part();
    d.polygon({{8, 30}, {70, 30}, {60, m.height}, {18, m.height}}, slate, 5).depth(7);
    d.box(2, 22, 76, 34, slate, 4).depth(3);
    d.circle({38, 20}, 7, tin).flat();
}

// The two numbers are width and height. Many functions above mix m.width and m.height with fixed
// positions, so a new size here means checking those positions as well.
const Table<Motif> pictures{
    {"beach_towel", towel, 112, 22},           {"beach_deckchair", deckchair, 72, 64},
    {"beach_parasolpole", parasol, 64, 224},   {"beach_canopy", canopy, 384, 64},
    {"beach_sandcastle", sandcastle, 124, 96}, {"beach_jury", jury, 200, 110},
    {"beach_juryconvinced", jury, 200, 110},   {"beach_familycar", family_car, 132, 80},
    {"beach_lemonade", lemonade, 64, 64},      {"beach_limbowinner", limbo_winner, 96, 30},
    {"beach_reception", reception, 128, 96},   {"beach_shoparrow", shop_arrow, 96, 22},
    {"beach_pricetag", price_tag, 84, 72},     {"beach_seagun", sea_gun, 128, 88},
    {"beach_lifeguard", lifeguard, 96, 132},   {"beach_pizzapalm", pizza_palm, 150, 260},
    {"beach_bar", beach_bar, 256, 160},        {"beach_plug", plug, 112, 96},
};

}  // namespace

}  // namespace art

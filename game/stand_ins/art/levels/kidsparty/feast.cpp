// What there is to eat and to laugh at, as large as a room: each is run through, up and over. Most are lit
// from within.

#include <array>
#include <cmath>
#include <utility>
#include <vector>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/levels/kidsparty/giants.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Rows of paper fringes, as a pinata wears them
void fringes(Drawing& d, const Shape& on, double left, double top, double right, double bottom,
             double high = 16) {
    // Each row is a strip with teeth along its lower edge, and high is both the height of a row
    // and the width of a tooth. With 16 the notches end at 12.8 and the tips at 21.6, while the
    // next row starts at 16 and covers the tips. So the rows have to be painted downwards. Teeth
    // may pass the right and lower borders, and on(on) cuts them to the shape. The borders are in
    // units of the drawing, not in columns and rows, and high must be above 0 or the loops never
    // end.
    int row = 0;
    for (double y = top; y < bottom; y += high, ++row) {
        std::vector<Point> strip{{right, y}, {left, y}};
        for (double x = left; x < right; x += high) {
            strip.push_back({x, y + high * 0.8});
            strip.push_back({x + high / 2, y + high * 1.35});
        }
        strip.push_back({right, y + high * 0.8});
        d.polygon(strip, paper[row % std::size(paper)]).detail().on(on);
    }
}

// The donkey that hangs there to be hit. Behind the players it has a belly full of light.

constexpr half::InRoom in_donkey{32, 6};

// The half behind the players. It shares its origin with donkey, and the upper edge of its belly
// runs through the same points as the back there: 42, 20, then 96, 20, then 120, 32 and 138, 32.
// If one of the two is changed, the light no longer fits the paper.
void donkey_inside(Drawing& d, const Moment&) {
    const auto& in = in_donkey;
    // The cords go down to row 21 and the belly starts at row 20, so its later paint hides their
    // ends.
    for (const double x : {52.0, 92.0}) d.line_to(in(x, 0), in(x, 21), 4, honey);
    for (const double x : {50.0, 57.0, 86.0, 93.0}) {
        d.part();
        const Shape& leg = d.polygon(in({{x, 33}, {x + 5, 33}, {x + 4.4, 43}, {x + 0.6, 43}}), rose, 4);
        // The fringes take plain borders, so a point is made for each one and half of it is thrown
        // away. They may cover more than the leg, which narrows towards the hoof, since on() trims
        // them.
        fringes(d, leg, in(x, 0).x, in(0, 33).y, in(x + 5, 0).x, in(0, 42).y);
        in.box(d, x + 0.3, 41.6, x + 4.7, 43.4, night, 4);
    }
    for (const double x : {101.0, 105.5}) {
        d.part();
        d.blob(in({{x, 26}, {x - 3, 17}, {x - 0.5, 10}, {x + 3, 16}, {x + 3.6, 27}}), orchid).depth(8);
        d.blob(in({{x + 0.4, 24}, {x - 1.4, 17}, {x - 0.2, 13}, {x + 1.6, 17}, {x + 2, 24}}), rose).detail();
    }
    d.part();
    const Shape& belly = d.polygon(in({{42, 20},
                                       {96, 20},
                                       {120, 32},
                                       {138, 32},
                                       {141, 35},
                                       {140, 39},
                                       {122, 43},
                                       {117, 43},
                                       {99, 34},
                                       {43, 34}}),
                                   lit(honey, 0.2), 12)
                             .fade(orange);
    for (int i = 0; i < 26; ++i) {  // sweets
        const Point at = in(47 + i * 2.1, 24 + 7 * scatter(i, 2));
        const Color color = paper[i % std::size(paper)];
        d.line_to(at + Point{-13, -5}, at + Point{13, 5}, 3, lit(color, 0.5)).detail().on(belly);
        d.circle(at, 8, color).detail().on(belly);
    }
    for (const double x : {134.5, 137.5}) d.ellipse(in(x, 36.4), 8, 12, brick).detail();
}

// The half in front is two thin strips, the back and the underside. Along the straight part
// nothing is painted between rows 23.3 and 32, and through this opening the lit belly and whoever
// runs in it can be seen.
void donkey(Drawing& d, const Moment&) {
    const auto& in = in_donkey;
    const Shape& back = footing(d,
                                in({{42, 20},
                                    {96, 20},
                                    {120, 32},
                                    {138, 32},
                                    {139, 35},
                                    {119, 35.2},
                                    {95, 23.3},
                                    {45, 23.1},
                                    {45, 28},
                                    {42, 28}}),
                                rose, 3);
    // The borders span the whole back from column 42 to 139, slope and all. Most of these rows
    // miss the strip, and on(back) leaves only what lies on it.
    fringes(d, back, in(42, 0).x, in(0, 20).y, in(139, 0).x, in(0, 35).y);
    d.part();
    const Shape& belly = footing(
        d, in({{44, 32}, {100, 32}, {118, 41}, {122, 41}, {122, 43}, {117, 43.2}, {99, 35}, {44, 35}}), sky,
        3);
    fringes(d, belly, in(44, 0).x, in(0, 32).y, in(122, 0).x, in(0, 43).y);
    d.part();
    const Shape& lolly = in.box(d, 58, 30, 62, 32, red, 5).depth(5);
    d.line_to(in(58, 31.6), in(62, 30.4), 5, cream).detail().on(lolly);
    d.part();  // its tail
    d.stroke(curve({in(42.5, 21), in(38, 19), in(36, 23), in(37, 27)}), {6}, orchid);
    d.blob({in(37, 26), in(39, 29), in(37, 32), in(35, 29)}, lemon).depth(5);
    d.part();  // and the carrot that it has followed up here
    d.line_to(in(153, 0), in(153, 33), 2, cream);
    footing(d, in({{147, 34}, {156, 34}, {157, 36.4}, {145, 35}}), orange, 5).depth(6);
    // Three leaves start from one point at the thick end and spread to different heights.
    for (const double y : {32.4, 33.6, 35.0}) d.line_to(in(156, 35), in(159.5, y), 3, leaf);
}

// What it asks for stands on it.
void pinata_paper(Drawing& d, const Moment&) {
    // The box is as large as the table at the end says, 64 by 256. The two have to change
    // together.
    const Shape& side = d.box(0, 0, 64, 256, rose, 6).depth(7);
    fringes(d, side, 0, 0, 64, 256);
    d.part();
    d.circle({32, 128}, 30, cream).depth(4);
    d.circle({32, 128}, 20, red).detail();
    d.circle({32, 128}, 10, cream).detail();
    for (const auto& [word, y] : {std::pair{"HIT", 58.0}, {"ME", 172.0}}) {
        d.part();
        d.box(2, y - 5, 62, y + 27, cream, 4).depth(3);
        paint_centred(d, word, {32, y + 1}, 20, brick);
    }
}

// In the escape it has found the stick. It looks to the right, and what it says is to be read when it is
// turned round.
void pinatas_turn(Drawing& d, const Moment& m) {
    // Two waves of different speed run here: swing is for the stick, and step is for the feet and
    // the loose ends of the cloth.
    const double swing = 14 * m.wave(1), step = 10 * m.wave(2);
    for (const double side : {-1.0, 1.0})  // its legs
        d.line_to({150 + side * 22, 250}, {146 + side * (26 + step), 304}, 17, side < 0 ? sky : orchid);
    d.part();
    d.stroke(curve({{112, 232}, {84, 226}, {76, 250}}), {7}, orchid);
    const Shape& body =
        d.blob({{116, 160}, {150, 142}, {186, 164}, {192, 230}, {150, 264}, {110, 236}}, rose).depth(12);
    fringes(d, body, 100, 140, 200, 268);
    for (int i = 0; i < 5; ++i) {  // where it was hit, sweets fall out
        const Point at{128.0 + i * 9, 206 + 10 * scatter(i, 3) + i % 2 * 8};
        d.circle(at, 5, paper[(i + 1) % std::size(paper)]).depth(1);
    }
    d.part();
    const Shape& neck = d.polygon({{138, 170}, {180, 170}, {196, 96}, {150, 88}}, lemon, 8).depth(8);
    fringes(d, neck, 130, 88, 200, 172);
    d.part();
    for (const double x : {152.0, 174.0}) d.blob({{x - 9, 76}, {x - 4, 18}, {x + 12, 74}}, orchid).depth(5);
    const Shape& head =
        d.blob({{142, 84}, {170, 62}, {250, 84}, {262, 118}, {240, 136}, {152, 128}}, lit(sky, 0.2))
            .depth(10);
    fringes(d, head, 138, 62, 206, 138);
    const Shape& muzzle = d.ellipse({240, 110}, 26, 27, lit(rose, 0.4)).depth(5);
    for (const double y : {98.0, 110.0}) d.ellipse({254, y}, 3, 4, brick).detail().on(muzzle);
    d.polygon({{206, 122}, {252, 126}, {238, 144}, {212, 140}}, brick, 4).depth(2);
    for (int i = 0; i < 4; ++i) d.box(210.0 + i * 10, 123, 217.0 + i * 10, 133, cream, 1).detail();
    d.polygon({{146, 78}, {216, 74}, {218, 98}, {146, 104}}, red, 3).depth(4);  // the cloth over its eyes
    // Only the far ends of the knot flap, and the two points at x 148 stay on the cloth.
    d.polygon({{148, 84}, {112, 70 + step}, {118, 92 + step}, {148, 98}}, red, 3).depth(3);
    d.part();  // and the stick
    // The hand takes half the swing and the tip three times as much. The tip therefore moves six
    // times as far, and the stick turns in the hand instead of sliding up and down.
    const Point hand{214, 196 + swing / 2}, tip{300, 92 + swing * 3};
    d.line_to({178, 186}, hand, 15, mint);
    // The stick begins 22 hundredths of its length behind the hand, so that some of it sticks out
    // below the grip. The rings are shares of the way from hand to tip and go along with each
    // blow.
    d.line_to(hand + (hand - tip) * 0.22, tip, 17, tan).depth(5);
    for (const double share : {0.4, 0.6, 0.8}) d.circle(hand + (tip - hand) * share, 9, red).detail();
    d.part();
    // From here on everything is mirrored: the origin goes to the right edge and x counts to the
    // left, so 8 lands on 312 in a picture 320 wide. The words come out backwards and read
    // properly once the whole picture is turned round. Anything painted after this line is
    // mirrored as well, so it has to stay at the end.
    d.place = d.place.at({m.width, 0}).scaled(-1, 1);
    paint_speech(d, "MY TURN!", {8, 4}, 24, {96, 84});
}

// A birthday cake with a mouth, which stays shut until the pillar breaks

constexpr half::InRoom in_cake{36, 16};

// What is behind the players in the cake: the throat, the upper teeth and the candles at the back.
// The three cake pictures share one origin, so that cake_shut can lie over this mouth and the
// tiers over the feet of the candles.
void cake_mouth(Drawing& d, const Moment&) {
    const auto& in = in_cake;
    const Shape& throat = d.polygon(in({{44, 50}, {120.6, 50}, {126.4, 56.2}, {44, 56.2}}), brick, 3).flat();
    in.box(d, 44, 54.6, 127, 56.2, rose, 4).detail().on(throat);
    for (double x = 45; x < 120; x += 5) {
        d.part();
        d.polygon(in({{x, 50}, {x + 4.4, 50}, {x + 3.7, 52.2}, {x + 0.7, 52.2}}), cream, 6).depth(4);
    }
    const Color stripes[] = {sky, rose, mint};
    for (int i = 0; i < 3; ++i) {  // more candles, behind the players
        // The candles reach down to row 34, and the top tier in cake begins at row 33. The one row
        // of overlap keeps them from floating. The middle one is 2 rows shorter than its
        // neighbours.
        const double x = 83 + i * 7, top = 22 + i % 2 * 2;
        d.part();
        const Shape& wax = in.box(d, x, top, x + 1.8, 34, cream, 4).depth(5);
        for (double y = top + 1; y < 34; y += 2)
            d.polygon(in({{x, y + 0.8}, {x + 1.8, y}, {x + 1.8, y + 0.8}, {x, y + 1.6}}), stripes[i])
                .detail()
                .on(wax);
        d.part();
        d.blob(in({{x + 0.9, top - 4}, {x + 1.9, top - 1.6}, {x + 0.9, top - 0.2}, {x - 0.1, top - 1.6}}),
               orange)
            .flat();
        d.blob(in({{x + 0.9, top - 2.6}, {x + 1.4, top - 1.4}, {x + 0.9, top - 0.6}, {x + 0.4, top - 1.4}}),
               lemon)
            .detail();
    }
}

void cake(Drawing& d, const Moment&) {
    const auto& in = in_cake;
    // Left edge, top and foot of each tier, from the lowest up. The foot of a tier is the top of
    // the one below it, 46 and then 36, or the cake would have gaps.
    const double tiers[][3] = {{44, 46, 51}, {58, 36, 46}, {78, 33, 36}};
    const Color sponge[] = {rose, lit(honey, 0.35), orchid};
    for (int i = 0; i < 3; ++i) {
        const auto& [left, top, foot] = tiers[i];
        d.part();
        // The knife went through all the tiers in one slanting line, one column to the right for
        // each row down. At row 46 it is at 96 + 20 = 116, which is the foot of the middle tier
        // and the top of the lowest one, so the cut runs on without a step.
        const double cut = 96 + (top - 26), end = 96 + (foot - 26);
        const Shape& tier =
            footing(d, in({{left, top}, {cut, top}, {end, foot}, {left, foot}}), sponge[i], 3).depth(8);
        for (double x = left + 3; x < end; x += 4.5)
            d.circle(in(x, foot - 1.3), 9, lit(sponge[i], 0.5)).detail().on(tier);
        // what the knife has shown
        for (int layer = 0; layer < 5; ++layer) {
            // Five bands of equal height, each shifted to the right by its own height to follow
            // the slant. They start 0.6 below the top, so the last one passes the foot by as much,
            // and on(tier) trims it. Odd bands are the red filling.
            const double y = top + 0.6 + layer * (foot - top) / 5, high = (foot - top) / 5;
            const double x = 96 + (y - 26);
            d.polygon(in({{x - 9, y}, {x, y}, {x + high, y + high}, {x - 9 + high, y + high}}),
                      layer % 2 ? red : lit(honey, 0.4))
                .detail()
                .on(tier);
        }
        // Since end - (foot - top) is cut again, both ends have the same column and the line falls
        // straight down. On the lowest tier that is column 107.
        d.line_to(in(cut - 9, top), in(end - 9 - (foot - top), foot), 3, cream).detail().on(tier);
        icing(d, in(left - 0.4, top), in(cut + 0.3, 0).x, i == 1 ? rose : cream);
    }
    d.part();
    in.box(d, 80, 51, 84, 55, cream, 9).depth(6);
    for (const auto& [x, y] : {std::pair{40.0, 56.0}, {54.0, 46.0}}) {
        d.part();
        const Shape& wax = in.box(d, x - 0.3, y, x + 2.3, y + 4.4, cream, 3).depth(4);
        for (int i = 0; i < 4; ++i)
            d.polygon(in({{x - 0.3, y + 1 + i * 1.3},
                          {x + 2.3, y + 0.2 + i * 1.3},
                          {x + 2.3, y + 0.8 + i * 1.3},
                          {x - 0.3, y + 1.6 + i * 1.3}}),
                      sky)
                .detail()
                .on(wax);
    }
}

// Until then one sees cake there, and the line of a mouth.
void cake_shut(Drawing& d, const Moment&) {
    const auto& in = in_cake;
    // This covers the rows of the throat in cake_mouth. Its slanting end keeps to the cut of the
    // tiers: column 120.6 at row 50.6, column 126 at row 56.
    const Shape& tier = in.box(d, 44, 50.6, 120.6, 56, rose, 2).flat();
    for (double x = 47; x < 120; x += 4.5) d.circle(in(x, 50.7), 9, lit(rose, 0.5)).detail().on(tier);
    d.polygon(in({{120.6, 50.6}, {126, 56}, {112, 56}, {112, 50.6}}), lit(honey, 0.4)).flat();
    d.polygon(in({{112, 52.6}, {122.6, 52.6}, {124, 54}, {112, 54}}), red).detail();
    d.stroke(curve({in(54, 52), in(62, 53.6), in(76, 54.4), in(92, 53.6), in(100, 52)}), {5}, brick).bare();
    for (const double x : {70.0, 84.0}) eyelid(d, in(x, 42.2), 1, lit(honey, 0.35));
}

// Below the cake lie the jokes that nobody has got: teeth that chatter, and a nose that sneezes.

constexpr half::InRoom in_jokes{0, 64};

void chatter(Drawing& d, const Moment& m) {
    const auto& in = in_jokes;
    // The bite counts in rows, and everything on the upper jaw adds it: gum, shine, teeth and
    // eyes. The dark of the mouth stays, and so does the lower jaw, which belongs to jokes.
    const double bite = 1.2 * m.wave(2);
    for (const double side : {-1.0, 1.0})  // the key that winds them up
        d.ellipse(in(36, 76) + Point{side * 27 * m.wave(1), 0}, 10 + 17 * std::abs(m.wave(1)), 25, honey)
            .depth(5);
    in.box(d, 36, 75.4, 44, 76.6, honey, 3);
    d.part();
    in.box(d, 43, 72, 98, 86, brick, 10).fade(ink).flat();
    const Shape& gum = d.polygon(in({{42, 77 + bite},
                                     {44, 67 + bite},
                                     {50, 65 + bite},
                                     {91, 65 + bite},
                                     {97, 67 + bite},
                                     {99, 77 + bite}}),
                                 red, 12)
                           .depth(14);
    d.line_to(in(50, 66.4 + bite), in(84, 66.4 + bite), 9, lit(red, 0.4)).detail().on(gum);
    for (int i = 0; i < 9; ++i) {
        d.part();
        in.box(d, 43.6 + i * 6.1, 74 + bite, 49.1 + i * 6.1, 79.4 + bite, lit(cream, 0.3), 12).depth(7);
    }
    for (const double x : {56.0, 84.0}) {  // they have eyes, of course
        d.part();
        d.circle(in(x, 69.6 + bite), 36, lit(cream, 0.5)).depth(6);
        d.circle(in(x + 0.8, 70 + bite), 14, ink).detail();
    }
    d.part();  // glasses
    for (const double side : {-1.0, 1.0}) {
        const Point eye = in(115 + side * 8, 76);
        d.circle(eye, 88, ink).depth(4);
        d.circle(eye, 74, lit(ice, 0.5)).detail();
        d.circle(eye, 34, cream).depth(3);
        d.circle(eye + Point{12, 6 * m.wave(1)}, 14, ink).detail();
        // Multiplied by the side, so one eyebrow goes up while the other comes down.
        const double up = 10 * m.wave(1) * side;
        d.part();
        d.stroke(curve({eye + Point{-76, -86 + up}, eye + Point{0, -112 + up}, eye + Point{76, -86 + up}}),
                 {17}, bark);
    }
    d.line_to(in(111.6, 75), in(118.4, 75), 7, ink);
}

// What lies in front of chatter, with the same origin: the lower jaw and the nose. It doesn't look
// at the Moment, so the lower teeth stay still and the upper ones come down to them.
void jokes(Drawing& d, const Moment&) {
    const auto& in = in_jokes;
    const Shape& gum = footing(d, in({{38, 88}, {44, 85}, {97, 85}, {103, 88}}), red, 4).depth(10);
    for (double x = 45; x < 96; x += 4.4)
        in.box(d, x, 85, x + 3.8, 86.4, lit(cream, 0.3), 5).detail().on(gum);
    for (const double x : {52.0, 64.0, 78.0}) {
        d.part();
        const Shape& tooth = in.box(d, x, 82, x + 4, 86, lit(cream, 0.3), 9).depth(7);
        // The one with the gold filling. Comparing a double with == works here because x is taken
        // straight from the list and never calculated.
        if (x == 64) in.box(d, x + 0.6, 82.6, x + 3.4, 85.2, honey, 6).detail().on(tooth);
    }
    d.part();
    footing(d, in({{106, 88}, {114, 84}, {123, 84}, {123, 88}}), lit(rose, 0.35), 10).depth(12);
    for (const double x : {113.0, 119.0}) d.ellipse(in(x, 87), 18, 10, brick).detail();
    paint_speech(d, "CLACK CLACK", in(58, 64.4), 26, in(56, 70.4));
    paint_speech(d, "ATCHOO!", in(125, 74), 34, in(122, 82.6));
}

void flame(Drawing& d, const Moment& m) {
    // Only the tips of the flame move, and its foot stays on the wick. The inner flame leans 0.7
    // as far as the outer one but stretches twice as far, so the two don't move as one piece.
    const double lean = 7 * m.wave(1), high = 8 * m.wave(2);
    d.blob({{64 + lean, 8 - high / 2}, {96, 78}, {92, 128}, {64, 154}, {36, 128}, {32, 78}}, orange).flat();
    d.blob({{64 + lean * 0.7, 48 - high}, {82, 98}, {78, 132}, {64, 148}, {50, 132}, {46, 98}}, lemon)
        .detail();
    d.ellipse({64, 130}, 9, 16, cream).detail();
}

// The fridge that is open all night, and what stands beside it

constexpr half::InRoom in_fridge{54, 0};

void fridge_inside(Drawing& d, const Moment&) {
    const auto& in = in_fridge;
    const Shape& door = d.polygon(in({{55, 5}, {64, 1}, {64, 46}, {55, 43.5}}), smoke, 5).depth(12);
    in.box(d, 57, 12, 61, 18, cream, 2).detail().on(door);
    d.circle(in(59, 14.4), 14, tan).detail().on(door);  // somebody drew the family, and one more
    for (const double x : {57.6, 58.6, 60.2}) d.line_to(in(x, 16), in(x, 17.4), 2.4, sea).detail().on(door);
    d.circle(in(59, 11.8), 6, red).detail().on(door);
    d.part();
    const Shape& cold = in.box(d, 66, 0, 122, 31, lit(ice, 0.55), 2).fade(ice).flat();
    // Eleven faint lines, from row 3 to row 28, are the wires of the shelves behind.
    for (double y = 3; y < 30; y += 2.5)
        in.box(d, 66, y, 122, y + 0.3, sky, 0).detail().see_through(0.25).on(cold);
    in.box(d, 84, 9.4, 90, 11, lemon, 6).flat();
    const Color juice[] = {red, leaf, grape, orange};
    for (int i = 0; i < 4; ++i) {
        const double x = 97 + i * 4;
        d.part();
        // The bottles end at row 12.8, where the shelf after the loop begins. If one is moved, the
        // other has to follow.
        in.box(d, x, 4.6, x + 2.6, 12.8, lit(juice[i], 0.2), 8).depth(5);
        in.box(d, x + 0.7, 2.6, x + 1.9, 5, lit(juice[i], 0.2), 3);
        in.box(d, x + 0.2, 7.4, x + 2.4, 10.4, cream, 2).detail();
    }
    in.box(d, 96, 12.8, 114, 13.3, sky, 2);
}

void fridge(Drawing& d, const Moment&) {
    const auto& in = in_fridge;
    in.box(d, 66, 0, 96, 8, smoke, 3).depth(8);
    const Shape& freezer = in.box(d, 67.5, 1.5, 94.5, 7, ice, 4);
    // The ice hangs from the upper edge, and scatter makes each tip a different length. The last
    // one ends at column 94.6, a little past the freezer, and is cut off by on(freezer).
    for (int i = 0; i < 9; ++i)
        d.polygon(in({{68.0 + i * 3, 1.5}, {70.6 + i * 3, 1.5}, {69.2 + i * 3, 3.4 + 1.8 * scatter(i)}}),
                  cream)
            .detail()
            .on(freezer);
    d.part();
    // One piece makes both the floor and the right wall. Above row 30 and left of column 122 it
    // leaves the room open, so the cold light of fridge_inside shows, and its own floor hides the
    // lowest row of that light.
    footing(d, in({{62.6, 31}, {66, 30}, {122, 30}, {122, 0}, {127, 0}, {127, 47}, {62.6, 47}}), smoke, 4)
        .depth(12);
    for (const auto& [left, right] : {std::pair{67.0, 93.0}, {95.0, 121.0}}) {
        d.part();
        const Shape& drawer = in.box(d, left, 32.5, right, 44.5, lit(sky, 0.4), 6).depth(7);
        for (int i = 0; i < 11; ++i)
            d.circle(in(left + 2 + i * 2.3, 38.5 + 2.6 * scatter(i, int(left))), 21,
                     i % 3   ? leaf
                     : i % 2 ? red
                             : orange)
                .detail()
                .see_through(0.6)
                .on(drawer);
        in.box(d, left + 9, 33.6, right - 9, 34.8, cream, 5).detail();
    }
    d.part();
    const Shape& cheese = footing(d, in({{84, 30}, {112, 16}, {122, 16}, {122, 30}}), honey, 3).depth(12);
    for (const auto& [x, y, size] : {std::array{95.0, 27.4, 1.5},
                                     {101.0, 24.6, 1.1},
                                     {106.0, 27.0, 2.0},
                                     {112.0, 20.6, 1.8},
                                     {117.5, 25.6, 2.2},
                                     {119.0, 18.6, 0.9}})
        d.circle(in(x, y), size * half::cell, shaded(honey, 0.2)).detail().on(cheese);
    d.line_to(in(84, 30.2), in(112, 16.2), 5, lemon).detail().on(cheese);
    d.part();  // eggs in its door; one has noticed
    in.box(d, 58, 20, 67, 27, lit(sky, 0.3), 8).depth(9);
    for (int i = 0; i < 4; ++i) {
        const Point egg = in(59.4 + i * 2.1, 21.6);
        d.ellipse(egg, 14, 19, i == 1 ? tan : lit(cream, 0.3)).depth(4);
        // The faces belong to the second egg alone, and the others are done here.
        if (i != 1) continue;
        for (const double side : {-5.0, 5.0}) d.circle(egg + Point{side, -3}, 2.6, ink).detail();
        d.ellipse(egg + Point{0, 6}, 3, 4, brick).detail();
    }
    // The front of the tray comes after the eggs and hides their lower halves, so that they sit in
    // it.
    in.box(d, 58, 23, 67, 27, lit(sky, 0.45), 8).depth(6);
}

// Soft enough to run through
void butter(Drawing& d, const Moment&) {
    // The pack fills the 112 by 160 that the table gives it.
    const Shape& pack = d.box(0, 0, 112, 160, lemon, 5).depth(10);
    d.box(0, 40, 112, 120, sky, 0).detail().on(pack);
    d.box(16, 64, 96, 96, cream, 3).detail().on(pack);
    for (const double x : {40.0, 72.0}) paint_bend(d, {x, 74}, 8, 4, 2.5);
    paint_bend(d, {56, 86}, 7, 3, 2.5);
}

// Under the floor the mice have a party of their own. Whoever falls in is the monster.

constexpr half::InRoom in_mousehole{0, 63};

// Places are in columns and rows, and foot is the row it stands on. All its measures are multiples
// of size, so one drawing does for small and large mice: with foot 87 and size 1.5 the head is at
// row 87 - 6.6 = 80.4. The caller sets only place, size and colours.
void mouse(Drawing& d, const Moment& m, double x, double foot, double size, Color fur, Color hat) {
    const auto& in = in_mousehole;
    const double shake = 2.5 * m.wave(4);
    // The shake is added to the head and not to the body. Ears, eyes, mouth and hat are all
    // measured from the head, and the hands add the same shake, so they move together. It isn't
    // multiplied by size, so a small mouse trembles more for its height.
    const Point head = in(x, foot - 4.4 * size) + Point{shake, 0};
    const double unit = size * half::cell;
    d.part();
    d.stroke(curve({in(x + 1.4 * size, foot - 0.6), in(x + 3.4 * size, foot - 0.4),
                    in(x + 4 * size, foot - 2 * size)}),
             {4}, rose);
    d.ellipse(in(x, foot - 1.7 * size), 1.7 * unit, 1.8 * unit, fur).depth(9);
    for (const double side : {-1.0, 1.0}) {  // hands up
        d.line_to(in(x + side * 1.3 * size, foot - 2.4 * size),
                  in(x + side * 2.8 * size, foot - 4.6 * size) + Point{shake, 3 * m.wave(4)}, 7, fur);
        d.circle(head + Point{side * 1.5, -1.3} * unit, 1.15 * unit, fur).depth(6);
        d.circle(head + Point{side * 1.5, -1.3} * unit, 0.7 * unit, rose).detail();
    }
    // The ears come before this part and the hat after it, so the head covers the one and wears
    // the other.
    d.part();
    d.ellipse(head, 1.7 * unit, 1.5 * unit, lit(fur, 0.12)).depth(9);
    for (const double side : {-1.0, 1.0}) {
        d.circle(head + Point{side * 0.62, -0.3} * unit, 0.52 * unit, cream).depth(2);
        d.circle(head + Point{side * 0.62, -0.3} * unit, 0.16 * unit, ink).detail();
    }
    d.ellipse(head + Point{0, 0.75} * unit, 0.42 * unit, 0.5 * unit, brick).detail();
    d.circle(head + Point{0, 0.22} * unit, 0.2 * unit, rose).detail();
    d.part();
    d.polygon(
         {head + Point{-0.7, -1.3} * unit, head + Point{0.7, -1.3} * unit, head + Point{0.1, -3.1} * unit},
         hat, 3)
        .depth(4);
}

void mice(Drawing& d, const Moment& m) {
    const auto& in = in_mousehole;
    const Shape& hole = in.box(d, 2, 63, 130, 87, cocoa, 10).fade(bark).flat();
    for (int i = 0; i < 26; ++i)
        d.line_to(in(2 + i * 5, 63), in(2 + i * 5, 87), 2.5, shaded(cocoa, 0.25)).detail().on(hole);
    std::vector<Point> string;  // flags, as small as they can make them
    for (int i = 0; i <= 16; ++i) string.push_back(in(4 + i * 7.8, 66 + i % 2 * 2));
    d.stroke(string, {2.5}, cream);
    for (int i = 0; i < 62; ++i) {
        const double x = 5 + i * 2, y = 66.2 + 2 * std::abs(std::fmod(i * 2 / 7.8, 2) - 1);
        d.polygon(in({{x, y}, {x + 1.3, y}, {x + 0.65, y + 1.5}}), paper[i % std::size(paper)]).flat();
    }
    const Color fur[] = {smoke, tan, lit(smoke, 0.3), rust};
    // Column, foot and size of each mouse. Row 87 is the floor. The one at 36 stands on row 81,
    // the top of the matchbox in mouse_party, and the one at 82 on row 80, the top of the reel. If
    // those are moved, these mice hang in the air.
    const double places[][3] = {{20, 87, 1.5}, {36, 81, 1.3}, {49.6, 87, 1.1}, {73, 87, 1.6},
                                {82, 80, 1.4}, {94, 87, 1.9}, {107, 87, 1.3}};
    int which = 0;
    for (const auto& [x, foot, size] : places) {
        // Both lists of colours start again when they run out, so the fifth mouse has the fur of
        // the first.
        mouse(d, m, x, foot, size, fur[which % 4], paper[which % std::size(paper)]);
        ++which;
    }
    paint_speech(d, "A MONSTER!", in(3, 74.6), 21, in(17.6, 81));
    paint_speech(d, "HELP!", in(97, 72.6), 26, in(96, 79.6));
}

// The things between which the mice stand. They are a picture of their own with the same origin,
// because the mice move and these don't.
void mouse_party(Drawing& d, const Moment&) {
    const auto& in = in_mousehole;
    const Shape& box = in.box(d, 28, 81, 46, 87, lit(sky, 0.1), 3).depth(10);  // a box of matches
    in.box(d, 29, 82, 45, 86, cream, 3).detail().on(box);
    paint_centred(d, "MATCHES", in(37, 83), 32, red);
    d.part();
    const Shape& board = footing(d, in({{52, 87}, {54, 86}, {54, 85}, {70, 85}, {70, 87}}), tan, 3).depth(7);
    for (double y = 85.6; y < 87; y += 0.5) d.line_to(in(54, y), in(70, y), 1.6, cocoa).detail().on(board);
    d.part();  // the trap has been open for years
    d.stroke({in(68.4, 85), in(66.4, 80.6), in(68.6, 80.2), in(70.6, 84.8)}, {5}, steel).depth(3);
    for (int i = 0; i < 4; ++i) d.circle(in(68 + i * 0.5, 84.8), 8, smoke).depth(2);
    d.part();
    const Shape& thread = in.box(d, 78, 81, 87, 86, red, 6).depth(9);  // a reel
    for (double x = 78.6; x < 87; x += 0.8)
        d.line_to(in(x, 81), in(x + 0.5, 86), 2.4, shaded(red, 0.2)).detail().on(thread);
    // The two ends of the reel are wider than the thread and are painted over it, so they hide
    // where it begins and stops.
    for (const double y : {80.0, 85.6}) in.box(d, 77, y, 88, y + 1.4, lit(tan, 0.2), 7).depth(5);
    d.part();
    const Shape& thimble =
        footing(d, in({{100, 87}, {100.2, 84}, {103.8, 84}, {104, 87}}), steel, 6).depth(7);
    for (int i = 0; i < 12; ++i)
        d.circle(in(100.8 + i % 4 * 0.8, 84.8 + i / 4 * 0.7), 2.5, smoke).detail().on(thimble);
}

void bait(Drawing& d, const Moment& m) {
    const double up = 3 * m.wave(1);
    // Only the upper corner goes up and down; the lower edge lies still.
    const Shape& cheese = d.polygon({{4, 60}, {90, 22 + up}, {92, 60}}, honey, 5).depth(9);
    for (const auto& [x, y, size] : {std::array{40.0, 52.0, 6.0}, {64.0, 46.0, 8.0}, {82.0, 54.0, 4.0}})
        d.circle({x, y}, size, shaded(honey, 0.25)).detail().on(cheese);
}

constexpr half::InRoom in_stove{0, 44};

// The glow behind the stove. It fills rows 44 to 60, but stove_top covers the lower part of it
// with the same origin.
void oven(Drawing& d, const Moment&) {
    const auto& in = in_stove;
    const Shape& heat = in.box(d, 13, 44, 62, 60, night, 3).fade(rust).flat();
    for (const double x : {21.0, 44.0})
        d.ellipse(in(x, 58), 190, 130, orange).detail().see_through(0.5).on(heat);
    for (const double y : {48.0, 51.0})
        d.line_to(in(13, y), in(62, y), 3, smoke).detail().see_through(0.5).on(heat);
}

// Its lid is open: down a baking tray, and below a cake that is nearly done.
void stove_top(Drawing& d, const Moment&) {
    const auto& in = in_stove;
    // The front is low on the left, at row 55, and climbs to row 44 on the right, which leaves the
    // heat of oven open above it. The steel edge in the next line follows the same points from 12,
    // 55 to 60, 45 and has to be changed along with it.
    footing(d, in({{12, 55}, {40, 55}, {60, 45}, {62.6, 44}, {62.6, 60}, {12, 60}}), cream, 3).depth(10);
    footing(d, in({{12, 55}, {40, 55}, {60, 45}, {60, 46}, {40.4, 56}, {12, 56}}), steel, 3).depth(4);
    in.box(d, 18, 55, 25, 57, orange, 3).fade(red).flat();
    for (double x = 28; x < 61; x += 5.5) d.circle(in(x, 58), 11, brick).depth(3);
    d.part();
    in.box(d, 12, 44, 31, 46, steel, 4).depth(8);
    in.box(d, 12, 46, 16, 47, smoke, 3).depth(4);
    in.box(d, 23.4, 43.7, 26.6, 44.8, ink, 3);
    d.part();
    const Shape& cake = in.box(d, 31, 47, 37, 54, tan, 14).depth(10);
    // Nine crumbs in three columns and three rows, counted by remainder and whole division.
    for (int i = 0; i < 9; ++i) d.circle(in(31.8 + i % 3 * 2.2, 52 + i / 3 * 0.7), 4, rust).detail().on(cake);
    d.blob(in({{30.8, 46.8},
               {37.2, 46.8},
               {37.2, 48.6},
               {36, 49.4},
               {35, 48.6},
               {33.8, 49.6},
               {32.4, 48.6},
               {31, 49.2}}),
           rose)
        .depth(5);
    for (const double x : {32.7, 35.3}) {
        d.circle(in(x, 50.6), 14, cream).depth(3);
        d.circle(in(x, 50.6) + Point{5, -3}, 6, ink).detail();
    }
    d.ellipse(in(34, 52.8), 12, 8, brick).detail();
}

// Entries with two numbers are painted in units of their own, and these numbers are the width and
// height that their painters reckon with. The others count in columns and rows of the room, and
// pictures with a common origin have to be placed together to fit.
const Table<Motif> pictures{
    {"spr_kidsparty_donkeyinside", donkey_inside},
    {"spr_kidsparty_donkey", donkey},
    {"spr_kidsparty_rump", pinata_paper, 64, 256},
    {"spr_kidsparty_myturn", pinatas_turn, 320, 310},
    {"spr_kidsparty_cakemouth", cake_mouth},
    {"spr_kidsparty_cake", cake},
    {"spr_kidsparty_cakeshut", cake_shut},
    {"spr_kidsparty_chatter", chatter},
    {"spr_kidsparty_jokes", jokes},
    {"spr_kidsparty_flame", flame, 128, 160},
    {"spr_kidsparty_fridgeinside", fridge_inside},
    {"spr_kidsparty_fridge", fridge},
    {"spr_kidsparty_butter", butter, 112, 160},
    {"spr_kidsparty_mice", mice},
    {"spr_kidsparty_mouseparty", mouse_party},
    {"spr_kidsparty_bait", bait, 96, 64},
    {"spr_kidsparty_oven", oven},
    {"spr_kidsparty_stovetop", stove_top},
};

}  // namespace

}  // namespace art

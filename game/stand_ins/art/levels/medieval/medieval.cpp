// A castle in which everybody is asleep. Pale enough to stay behind whoever slides past

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Steel is mixed into these colours to dull them. What is to stay in the background takes its
// colours from here.
constexpr Color faded_red = mix(rose, steel, 0.35), old_gold = mix(honey, steel, 0.3);
constexpr Color old_wood = mix(cocoa, steel, 0.25), dust = mix(steel, cream, 0.25);

// The shelves and the pile of books pick from these with a remainder of 5, so that number has to
// follow the length of this list.
constexpr Color spines[] = {faded_red, mix(teal, steel, 0.4), old_gold, dust, mix(moss, steel, 0.4)};

// A shield that hangs from the middle of its upper edge, twice as wide as size and 1.9 times as
// high. With size 24 at (48, 62) it runs from 24 to 72 across and down to 107.6. The toppings
// scale along with it.
void pizza_coat_of_arms(Drawing& d, Point top, double size, Color color) {
    d.polygon({top + Point{-size, 0}, top + Point{size, 0}, top + Point{0, size * 1.9}}, color, 3).detail();
    for (const Point at : {Point{-0.3, 0.5}, Point{0.35, 0.45}, Point{0, 1.1}})
        d.circle(top + at * size, size * 0.17, faded_red).detail();
}

void torn_banner(Drawing& d, const Moment&) {
    d.outline = 1.4;
    d.line_to({6, 8}, {90, 8}, 4, old_wood);
    d.part();
    // Down the right side, then back to the left along the torn hem, whose points lie between 168
    // and 214.
    d.polygon({{14, 10},
               {82, 10},
               {82, 196},
               {70, 176},
               {62, 206},
               {52, 168},
               {42, 190},
               {34, 214},
               {26, 180},
               {14, 198}},
              faded_red, 2)
        .depth(6);
    d.box(14, 22, 82, 28, old_gold).detail();
    pizza_coat_of_arms(d, {48, 62}, 24, old_gold);
}

// He has taken off his helmet for a nightcap, and nothing else.
void lazy_armour(Drawing& d, const Moment&) {
    d.outline = 1.6;
    // The couch comes first, then the body, the leg, the head and the cap, each over the one
    // before.
    d.blob(
         {{20, 150}, {14, 84}, {36, 70}, {52, 84}, {56, 118}, {150, 116}, {158, 96}, {178, 100}, {178, 150}},
         mix(teal, steel, 0.5))
        .depth(8);
    for (const double x : {34.0, 164.0}) d.line_to({x, 150}, {x, 158}, 4, old_wood);
    d.part();
    d.blob({{56, 76}, {92, 66}, {122, 86}, {118, 118}, {66, 120}}, dust).depth(7);
    d.part();
    d.stroke(curve({{112, 104}, {142, 92}, {158, 120}, {160, 142}}), {10, 8, 8}, steel);
    d.ellipse({168, 148}, 14, 8, slate);
    d.part();
    d.circle({64, 54}, 21, dust).depth(6);
    d.line_to({56, 56}, {82, 54}, 2.5, slate).detail();
    d.part();
    d.blob({{40, 44}, {56, 24}, {84, 36}, {86, 44}, {62, 42}}, faded_red).depth(4);
    d.stroke(curve({{50, 30}, {32, 28}, {24, 52}}), {9, 6, 3}, faded_red);
    d.circle({24, 58}, 6, cream);
    d.part();
    // Four corners in the order in which one writes a Z. The stroke is a seventh of the size, 2
    // for the large one, so both look equally bold.
    const auto snore = [&](Point at, double size) {
        d.stroke({at, at + Point{size, 0}, at + Point{0, size}, at + Point{size, size}}, {size / 7}, cream)
            .flat();
    };
    snore({108, 40}, 14);
    snore({122, 18}, 8);
}

// A statue of who held up his sword on a hill in this weather
void struck_armour(Drawing& d, const Moment&) {
    constexpr Color soot = mix(slate, smoke, 0.4);
    d.outline = 1.2;
    // Its lowest point is (96, 54), a little below the tip of the sword at 46. The blade is drawn
    // later and covers the spot where they meet.
    d.polygon({{110, 2}, {98, 26}, {114, 24}, {96, 54}, {102, 34}, {86, 36}, {98, 4}}, lit(honey, 0.3), 1)
        .flat();
    d.part();
    d.line_to({96, 46}, {98, 112}, 4, smoke);
    d.line_to({86, 98}, {110, 98}, 3, old_gold);
    d.part();
    for (const double x : {50.0, 74.0}) d.line_to({x, 172}, {x, 194}, 8, soot);
    d.blob({{36, 126}, {62, 116}, {90, 126}, {86, 182}, {40, 182}}, soot).depth(8);
    d.stroke(curve({{84, 138}, {106, 132}, {99, 106}}), {9, 7, 6}, soot);
    d.stroke(curve({{40, 134}, {26, 154}, {34, 172}}), {9, 7, 6}, soot);
    d.part();
    d.circle({62, 102}, 17, soot).depth(5);
    for (const double x : {55.0, 69.0}) d.circle({x, 100}, 4.5, cream).detail();
    for (const double x : {56.0, 68.0}) d.circle({x, 101}, 1.8, ink).detail();
    // The hair fans out from 60: the outer ones end at 48 and 76.8, although they start at 50 and
    // 74.
    for (const double x : {50.0, 58.0, 66.0, 74.0})
        d.line_to({x, 86}, {x * 1.2 - 12, 74}, 2, faded_red).flat();
    d.part();
    d.box(26, 198, 100, 222, dust, 2).depth(4);
}

void bookshelf(Drawing& d, const Moment&) {
    d.outline = 1.4;
    d.box(6, 4, 186, 222, old_wood, 3).depth(6);
    for (int shelf = 0; shelf < 4; ++shelf) {
        // Floors at 58, 110, 162 and 214. The back is 42 high, and the tallest book 26 + 12 = 38,
        // so each row stays below the shelf above.
        const double floor = 58.0 + shelf * 52;
        const Shape& back = d.box(16, floor - 42, 176, floor, shaded(old_wood, 0.45)).detail();
        double x = 18;
        // Each row starts with another book, or all four would look alike. A book starts before
        // 160 and is at most 16 wide, so it ends before the back does at 176.
        for (int book = shelf; x < 160; ++book) {
            const double wide = 9 + book * 7 % 8, high = 26 + book * 11 % 13;
            // The place is still counted below, so a missing book leaves a gap. On the first shelf
            // that is book 5, from 95 to 107.
            if ((book + shelf) % 6 != 5)  // somebody needed a cushion
                d.box(x, floor - high, x + wide, floor, spines[(book + shelf * 2) % 5], 1).detail().on(back);
            x += wide + 2;
        }
    }
}

void gold_heap(Drawing& d, const Moment&) {
    d.outline = 1.4;
    const Shape& heap =
        d.blob({{20, 126}, {60, 92}, {96, 44}, {142, 18}, {190, 50}, {228, 94}, {268, 126}}, old_gold)
            .depth(10);
    for (int coin = 0; coin < 46; ++coin) {
        // Remainders strew the coins without chance, the same in each picture: (20, 30), (79, 67),
        // (138, 104). 59 shares no factor with 250, nor 37 with 96, so none of the 46 lands on
        // another.
        const Point at{20.0 + coin * 59 % 250, 30.0 + coin * 37 % 96};
        // Two coins of three are bright. The tilt goes through -25, 15, 5, -5 and -15 degrees and
        // starts again.
        d.ellipse(at, 9, 5, coin % 3 ? lit(old_gold, 0.45) : shaded(old_gold, 0.2), coin * 40 % 50 - 25)
            .detail()
            .on(heap);
    }
    d.part();
    d.polygon({{118, 34}, {112, 10}, {128, 20}, {142, 5}, {156, 20}, {172, 10}, {166, 34}},
              lit(old_gold, 0.3), 2)
        .depth(3);
    for (const double x : {128.0, 142.0, 156.0}) d.circle({x, 27}, 3, faded_red).detail();
}

void wine_cask(Drawing& d, const Moment&) {
    d.outline = 1.6;
    // The stand goes first, so that the cask rests in it and not behind it.
    d.polygon({{24, 142}, {36, 118}, {124, 118}, {136, 142}}, shaded(old_wood, 0.3), 2);
    d.part();
    d.circle({80, 70}, 62, old_wood).depth(9);
    const Shape& lid = d.circle({80, 70}, 50, lit(old_wood, 0.2)).flat();
    for (const double x : {50.0, 70.0, 90.0, 110.0})
        d.line_to({x, 16}, {x, 124}, 1.4, old_wood).detail().on(lid);
    d.part();
    d.line_to({80, 100}, {80, 116}, 4, old_gold);
    d.line_to({72, 98}, {88, 98}, 3, old_gold);
    pizza_coat_of_arms(d, {80, 40}, 20, old_gold);
}

void goblin_pot(Drawing& d, const Moment&) {
    d.outline = 1.6;
    // Both logs start at the middle and lie under the flames, which in turn lie under the pot.
    for (const double x : {40.0, 120.0}) d.line_to({80, 138}, {x, 134}, 6, old_wood);
    for (const double x : {58.0, 80.0, 102.0})
        d.polygon({{x - 11, 136}, {x, 108}, {x + 11, 136}}, mix(orange, steel, 0.25), 3).flat();
    d.part();
    d.blob({{24, 50}, {136, 50}, {142, 86}, {112, 122}, {48, 122}, {18, 86}}, slate).depth(10);
    d.box(16, 42, 144, 56, slate, 6).depth(3);
    d.part();
    d.blob({{28, 42}, {44, 28}, {80, 34}, {112, 26}, {132, 42}}, mix(leaf, steel, 0.3)).flat();
    // One of them has slipped in.
    d.circle({74, 22}, 13, mix(leaf, cream, 0.3)).flat();
    for (const double x : {69.0, 79.0}) d.circle({x, 20}, 2.4, ink).detail();
}

void jousting_horse(Drawing& d, const Moment&) {
    d.outline = 1.6;
    for (const double x : {48.0, 140.0}) d.circle({x, 160}, 14, shaded(old_wood, 0.2)).depth(4);
    d.line_to({40, 148}, {150, 148}, 5, old_wood);
    for (const double x : {58.0, 128.0}) d.line_to({x, 104}, {x, 146}, 7, dust);
    d.part();
    d.blob({{34, 84}, {60, 72}, {120, 74}, {140, 90}, {132, 118}, {50, 118}}, dust).depth(8);
    d.part();
    // The neck starts at 98, well inside the body, so the two hang together. The blanket follows
    // later and covers the back.
    d.polygon({{108, 88}, {132, 28}, {150, 22}, {186, 46}, {180, 60}, {156, 56}, {142, 98}}, dust, 8)
        .depth(6);
    d.stroke(curve({{112, 78}, {116, 48}, {136, 18}}), {7, 6, 3}, faded_red).flat();
    d.circle({154, 38}, 3, ink).detail();
    d.part();
    d.polygon({{58, 74}, {110, 74}, {116, 126}, {100, 116}, {86, 128}, {70, 116}, {54, 126}}, faded_red, 3)
        .depth(5);
    pizza_coat_of_arms(d, {85, 84}, 13, old_gold);
    d.stroke(curve({{36, 84}, {16, 92}, {18, 122}}), {6, 6, 3}, faded_red);
}

void royal_painting(Drawing& d, const Moment&) {
    d.outline = 1.4;
    d.box(6, 6, 154, 186, old_gold, 5).depth(6);
    const Shape& canvas = d.box(22, 22, 138, 170, mix(teal, slate, 0.5), 2).flat();
    d.blob({{36, 170}, {48, 122}, {112, 122}, {124, 170}}, faded_red).flat().on(canvas);
    d.circle({80, 92}, 29, mix(skin, steel, 0.3)).flat();
    d.polygon({{52, 72}, {48, 42}, {66, 56}, {80, 36}, {94, 56}, {112, 42}, {108, 72}}, lit(old_gold, 0.3), 2)
        .flat();
    for (const double x : {68.0, 92.0}) d.line_to({x - 6, 90}, {x + 6, 90}, 1.8, ink).detail();  // asleep
    d.blob({{58, 104}, {80, 98}, {102, 104}, {80, 112}}, old_wood).detail();
}

// The hill in the hall: three pictures side by side, which overlap a little. Its back is what players run
// over, so this line follows the room's slopes.
constexpr double dragon_piece = 856;
// Asleep or awake, the dragon wears this hide and these bones, so both sets of pictures match when
// one replaces the other.
constexpr Color hide = mix(mix(moss, teal, 0.35), slate, 0.45), old_bone = mix(cream, steel, 0.3);
constexpr Color gullet = mix(rose, slate, 0.42);

// Its plates hide where the pictures meet.
void scales(Drawing& d, const Shape& body) {
    // An eighth of a picture is 107, so the 8th and the 16th line fall on 856 and 1712, exactly
    // where two pictures meet. Another step has to divide the width of a picture too, or the seams
    // show.
    for (double x = dragon_piece / 8; x < 2500; x += dragon_piece / 8)
        d.line_to({x, 0}, {x, 704}, 1.2, shaded(hide, 0.22)).detail().on(body);
    for (int row = 0; row < 13; ++row)
        for (int column = 0; column < 56; ++column) {
            // Odd rows are shifted by 23, half the distance between two scales, so they lie like
            // roof tiles.
            const Point at{40.0 + column * 46 + row % 2 * 23, 130.0 + row * 44};
            // A row counts for 60, more than its 56 columns, so no two scales share a seed. About
            // a third are to be missing, if scatter is even between 0 and 1.
            if (scatter(row * 60 + column) > 0.35)
                d.stroke(curve({at + Point{-13, 0}, at + Point{0, 11}, at + Point{13, 0}}), {2, 2.6, 2},
                         shaded(hide, 0.16))
                    .detail()
                    .on(body);
        }
}

// Draws what both dragons have in common and hands back the hide, on which belly or insides are
// laid afterwards. It has to come first: it sets the outlines, and everything else lies over it.
// The hide is still used after many more shapes have been added, so the reference must last that
// long.
const Shape& dragon_body(Drawing& d) {
    d.outline = 3;
    d.inner_outline = 2;
    const auto spine = [&](Point at, double size) {
        d.polygon({at + Point{-size, 8}, at + Point{size * 0.5, -size * 1.5}, at + Point{size, 8}}, old_gold,
                  3);
    };
    // The spines come before the hide, which covers their feet. Here they follow the tail uphill:
    // 388 at 120, 288 at 320, within two of the edge of the hide.
    for (double x = 120; x < 370; x += 50) spine({x, 416 - (x - 64) / 2}, 10);
    for (const double x : {410.0, 460.0, 510.0}) spine({x, 256}, 14);
    for (double x = 740; x < 1300; x += 62) spine({x, 96}, 17);
    for (const double x : {1480.0, 1660.0}) spine({x, 224}, 14);
    d.polygon({{1030, 104}, {1054, 0}, {1090, 0}, {1112, 104}}, old_gold, 4)
        .depth(8);  // the one to jump over
    d.part();
    // The first twelve points are the back, from the tail to the nose, with slopes, flats and the
    // dip at 224. The rest closes the belly, which is free to change, as no one runs over it.
    const Shape& body =
        d.polygon({{64, 418},   {384, 256},  {544, 256},  {704, 96},   {1312, 96},  {1440, 224}, {1728, 224},
                   {1792, 160}, {2112, 160}, {2240, 224}, {2528, 224}, {2540, 300}, {2528, 416}, {2040, 420},
                   {1980, 520}, {1800, 640}, {1300, 702}, {800, 702},  {500, 640},  {64, 612}},
                  hide, 5)
            .depth(26);
    scales(d, body);
    // Somebody's pet
    d.part();
    d.box(1532, 126, 1668, 432, faded_red, 12).depth(12);
    d.circle({1600, 330}, 44, old_gold).depth(7);
    pizza_coat_of_arms(d, {1600, 304}, 26, honey);
    return body;
}

// The foot is the point on the ground, and every other point is an offset from it times size. A
// leg of 1.1 is 209 high, so it reaches from 418 up to 209.
void leg(Drawing& d, Point foot, double size) {
    d.part();
    d.blob({foot + Point{-50, -20} * size, foot + Point{-70, -130} * size, foot + Point{10, -190} * size,
            foot + Point{80, -120} * size, foot + Point{60, -20} * size},
           lit(hide, 0.08))
        .depth(16);
    d.blob({foot + Point{-60, 0} * size, foot + Point{-40, -36} * size, foot + Point{90, -36} * size,
            foot + Point{120, 0} * size},
           lit(hide, 0.08))
        .depth(8);
    // The claws are drawn last, over the paw, and each tip lies 2 below the ground line before
    // scaling.
    for (const double x : {70.0, 96.0, 120.0})
        d.polygon({foot + Point{x - 12, -14} * size, foot + Point{x + 22, 2} * size,
                   foot + Point{x - 12, 4} * size},
                  old_bone, 3);
}

void horns_and_ear(Drawing& d) {
    d.part();
    for (const Point root : {Point{1850, 176}, Point{1906, 170}})
        d.stroke(curve({root, root + Point{-40, -46}, root + Point{-104, -52}}), {16, 11, 3}, old_bone);
}

void teeth(Drawing& d, double from, double to, double y, double size) {
    // Teeth 30 wide with gaps of 14. The left edge is what is tested, so the last may pass the
    // end: from 2090 to 2500 there are ten, and the tenth ends at 2516.
    for (double x = from; x < to; x += 44) d.polygon({{x, y}, {x + 30, y}, {x + 15, y + size}}, old_bone, 2);
}

void belly(Drawing& d, const Shape& body) {
    d.blob({{420, 640}, {700, 470}, {1100, 430}, {1500, 470}, {1800, 600}, {1300, 720}, {700, 720}},
           mix(old_gold, hide, 0.5))
        .detail()
        .on(body);
    // The folds start lower the further they are from 1120, as the belly's upper edge does: at 564
    // for the first, at 456 near the middle.
    for (double x = 560; x < 1720; x += 90)
        d.stroke(curve({{x, 452 + std::abs(x - 1120) * 0.2}, {x + 24, 560}, {x, 700}}), {3, 3, 3},
                 shaded(hide, 0.1))
            .detail()
            .on(body);
}

void sleeping_face(Drawing& d) {
    d.part();
    d.stroke(curve({{1960, 236}, {2000, 256}, {2050, 240}}), {5, 6, 5}, ink).detail();  // the eye
    for (const double x : {1972.0, 2000.0, 2030.0}) d.line_to({x, 250}, {x - 6, 268}, 3, ink).detail();
    d.stroke(curve({{2528, 330}, {2400, 326}, {2240, 350}, {2060, 334}, {1990, 300}}), {4, 5, 5, 5, 4}, ink)
        .detail();
    teeth(d, 2090, 2500, 334, 30);
    d.ellipse({2470, 262}, 17, 10, ink, 20).detail();
    d.part();
    for (const Point at : {Point{2200, 132}, Point{2272, 86}, Point{2356, 34}}) {
        // The letters grow as they drift away from the nose: about 16, 32 and 51.
        const double size = (at.x - 2130) / 4.4;
        d.stroke({at, at + Point{size, 0}, at + Point{0, size}, at + Point{size, size}}, {size / 7}, cream)
            .flat();
    }
}

void dragon_asleep(Drawing& d, const Moment& m) {
    // The whole dragon is drawn each time, moved left by one picture per frame: 0, 856, 1712. So
    // all its numbers count from the tip of the tail, whichever piece is asked for.
    d.place = d.place.at({-dragon_piece * m.frame, 0});
    // The inner call runs first, so the hide is there before the belly goes on it. Legs and wing
    // follow and cover the edges of both.
    belly(d, dragon_body(d));
    leg(d, {720, 418}, 1.1);
    leg(d, {1410, 418}, 0.9);
    // A wing like a tent that somebody has not folded well
    d.part();
    footing(d, {{820, 130}, {1240, 150}, {1200, 330}, {1110, 250}, {1060, 360}, {960, 260}, {900, 340}},
            shaded(hide, 0.18), 8)
        .depth(12);
    horns_and_ear(d);
    sleeping_face(d);
}

// What players run through on the way home
void insides(Drawing& d, const Shape& body) {
    d.part();
    // The passage reaches past the hide at both ends, to 40 where the hide starts at 64, and to
    // 2560 where it stops at 2540. So it is open at the tail and at the mouth.
    const Shape& inside =
        d.polygon({{2560, 278}, {2128, 278}, {2128, 222}, {1880, 222}, {1780, 430}, {1420, 430}, {1400, 246},
                   {640, 246},  {640, 340},  {384, 340},  {384, 474},  {40, 474},   {40, 612},   {980, 612},
                   {980, 702},  {1410, 702}, {1410, 612}, {1830, 612}, {2020, 420}, {2560, 420}},
                  gullet, 14)
            .flat()
            .on(body);
    for (double x = 430; x < 1400; x += 84)  // ribs
        d.stroke(curve({{x, 240}, {x + 26, 380}, {x + 8, 600}}), {9, 11, 7}, lit(gullet, 0.25))
            .detail()
            .on(inside);
    // The tail has its own, smaller ribs, from 474 to 612, which are the roof and the floor of the
    // passage there.
    for (double x = 80; x < 380; x += 70)
        d.stroke(curve({{x, 474}, {x + 12, 540}, {x, 612}}), {5, 6, 5}, shaded(gullet, 0.12))
            .detail()
            .on(inside);
    d.part();
    d.box(1948, 318, 2020, 384, rose, 22).depth(10);  // its tongue, in a knot
    d.part();
    d.box(414, 510, 546, 578, mix(rose, slate, 0.2), 22).depth(10);
}

void waking_face(Drawing& d) {
    d.part();
    const Shape& eye = d.circle({2010, 222}, 42, lemon).depth(5);
    d.ellipse({2022, 224}, 9, 32, ink).detail().on(eye);
    // The brow comes after the eye and cuts across its upper rim at 180, which makes it look
    // cross.
    d.polygon({{1950, 176}, {2066, 206}, {2066, 190}, {1960, 160}}, shaded(hide, 0.2), 3);
    teeth(d, 2180, 2520, 282, 40);
    d.ellipse({2470, 248}, 18, 11, ink, 20).detail();
}

void dragon_awake(Drawing& d, const Moment& m) {
    // The same shift as for the sleeper, or the pieces would not fit when it wakes. Belly, legs
    // and wing are left out, since the insides take their place.
    d.place = d.place.at({-dragon_piece * m.frame, 0});
    insides(d, dragon_body(d));
    horns_and_ear(d);
    waking_face(d);
}

// Out of its nose, up to the ceiling
void dragon_fire(Drawing& d, const Moment& m) {
    d.outline = 2;
    const double sway = m.wave() * 9;
    // Neighbours on one side move against each other, by up to 9 at a full wave, so the flame
    // wriggles. Its foot and its tip stay, and the leftmost point gets no further than 10 - 9 = 1.
    d.blob({{30, 544},
            {10 + sway, 380},
            {16, 200},
            {30 - sway, 60},
            {48, 0},
            {70 + sway, 70},
            {82, 210},
            {88 - sway, 390},
            {66, 544}},
           orange)
        .fade(red)
        .flat();
    d.blob({{38, 540}, {30 - sway, 380}, {34, 240}, {48 + sway, 110}, {64, 240}, {68 + sway, 390}, {60, 540}},
           lemon)
        .detail();
}

// As large as a house. Players run over its rim.
void giant_coin(Drawing& d, const Moment& m) {
    d.outline = 3;
    const std::vector<Point> rim{{2, 384},    {352, 32},  {736, 32},  {1086, 384},
                                 {1086, 411}, {867, 630}, {221, 630}, {2, 411}};
    footing(d, rim, old_gold, 6).depth(20);
    std::vector<Point> inner;
    // The inner rim is the outer one drawn in by a tenth towards a point near the middle: (2, 384)
    // becomes (56.2, 379.6). A change to the rim carries over by itself.
    for (const Point& at : rim) inner.push_back(blend(at, {544, 340}, 0.1));
    const Shape& face = footing(d, inner, shaded(old_gold, 0.16), 6).flat();
    d.circle({544, 360}, 178, mix(old_gold, honey, 0.5)).depth(10).on(face);
    footing(d, {{420, 236}, {400, 110}, {480, 176}, {544, 96}, {608, 176}, {688, 110}, {668, 236}}, honey, 6)
        .depth(6);
    for (const double x : {484.0, 604.0}) {
        // In frame 1 the eyes are open, and the lid and lashes below are skipped. The mouth
        // follows the same frame further down, 26 high and not 12.
        if (m.frame == 1) {  // like everybody, since the pillar broke
            d.circle({x, 342}, 34, cream).detail();
            d.circle({x + 14, 352}, 13, bark).detail();
            continue;
        }
        d.line_to({x - 34, 350}, {x + 34, 350}, 5, bark).detail();
        for (double lash = -22; lash <= 22; lash += 22)
            d.line_to({x + lash, 352}, {x + lash - 4, 368}, 3, bark).detail();
    }
    d.blob({{460, 430}, {520, 404}, {544, 416}, {568, 404}, {628, 430}, {568, 440}, {544, 430}, {520, 440}},
           bark)
        .detail();
    d.ellipse({544, 480}, 22, m.frame == 1 ? 26 : 12, brick).detail();
    // 24 studs, one every 15 degrees, on a circle of 236. That lies outside the disc of 178 with
    // the face on it.
    for (double turn = 0; turn < 360; turn += 15)
        d.circle(Point{544, 360} + towards(turn) * 236, 9, mix(old_gold, honey, 0.5)).detail().on(face);
}

// To run on, not to read from
void tall_bookshelf(Drawing& d, const Moment&) {
    d.outline = 2;
    d.box(2, 2, 126, 383, shaded(old_wood, 0.1), 3).depth(6);
    for (int shelf = 0; shelf < 7; ++shelf) {
        // Seven floors from 60 to 372, in a case that ends at 383. The books are at most 37 high
        // under a back of 40.
        const double floor = 60.0 + shelf * 52;
        const Shape& back = d.box(12, floor - 40, 116, floor, shaded(old_wood, 0.5)).detail();
        double x = 14;
        // Starting at three times the shelf gives each row another order. The book is skipped but
        // its width is not, so a gap stays.
        for (int book = shelf * 3; x < 106; ++book) {
            const double wide = 10 + book * 7 % 8, high = 24 + book * 11 % 14;
            if (book % 7 != 5) d.box(x, floor - high, x + wide, floor, spines[book % 5], 1).detail().on(back);
            x += wide + 2;
        }
    }
    d.part();
    // Goes on last and a little wider than the case, 0 to 128 over 2 to 126, so that the edge one
    // runs on is clear.
    d.box(0, 0, 128, 12, lit(old_wood, 0.25), 3).depth(3);
}

void book_pile(Drawing& d, const Moment&) {
    d.outline = 2;
    for (int book = 0; book < 12; ++book) {
        // Halving a whole number drops the rest, so books 0 and 1 both lie at 80, 2 and 3 at 64,
        // and the last pair at 0. The pile grows from the bottom up, in two stacks.
        const double left = book % 2 ? 64.0 : 2.0, top = 80.0 - book / 2 * 16, lean = scatter(book) * 8;
        d.part();
        d.box(left + lean, top, left + 52 + lean, top + 16, spines[book % 5], 3).depth(3);
        // The pages take the same lean as their book, or they would slip out of it.
        d.box(left + 44 + lean, top + 3, left + 51 + lean, top + 13, cream).detail();
    }
}

// Where it has struck, somebody is about to strike, too.
void giant_bolt(Drawing& d, const Moment&) {
    d.outline = 0;
    // Down the left side to the tip at 1700, then up the right side. Each jag steps back before it
    // goes on, which needs the points in this order.
    const std::vector<Point> bolt{{200, 0},   {70, 300},   {170, 300}, {60, 640},  {180, 640},
                                  {50, 1010}, {190, 1010}, {80, 1700}, {290, 900}, {170, 900},
                                  {300, 530}, {180, 530},  {290, 190}, {200, 190}, {290, 0}};
    // The same outline twice: a soft glow first, then the sharp bolt over it. Both let the room
    // show through.
    d.polygon(bolt, mix(lemon, steel, 0.25), 2).detail().soft(18).see_through(0.55);
    d.polygon(bolt, mix(lemon, cream, 0.4), 2).detail().see_through(0.6);
}

// The front of the castle, over the wall that players run up. Its mouth is the gate.
void castle_face(Drawing& d, const Moment& m) {
    const bool awake = m.frame == 1;
    constexpr Color stone = mix(steel, slate, 0.5);
    d.outline = 2.4;
    const Shape& front = d.box(0, 32, 704, 480, stone, 2).flat();
    // Bricks of 64 by 38, with odd rows half a brick to the left. Twelve columns and a seed of row
    // * 12 + column give each its own number, and only those above 0.6 are painted.
    for (int row = 0; row < 12; ++row)
        for (int column = 0; column < 12; ++column)
            if (scatter(row * 12 + column) > 0.6)
                d.box(column * 64.0 - row % 2 * 32 + 3, 36.0 + row * 38, column * 64.0 - row % 2 * 32 + 58,
                      68.0 + row * 38, shaded(stone, 0.12), 3)
                    .detail()
                    .on(front);
    for (const double x : {170.0, 470.0}) {
        d.part();
        const Shape& window = d.circle({x, 150}, 62, awake ? lemon : shaded(stone, 0.28)).flat();
        if (awake) {
            d.circle({x - 12, 156}, 22, ink).detail().on(window);
        } else {
            // Covers the window from its top at 88 down to 156, just past the middle at 150. The
            // lashes start right below it.
            d.box(x - 62, 88, x + 62, 156, lit(stone, 0.16)).detail().on(window);  // the blind is down
            for (const double lash : {-34.0, 0.0, 34.0})
                d.line_to({x + lash, 158}, {x + lash * 1.2, 178}, 3.5, ink).detail();
        }
    }
    d.part();
    d.polygon({{300, 170}, {346, 170}, {364, 258}, {284, 258}}, lit(stone, 0.15), 10).depth(8);  // the porch
    d.part();
    if (awake) {
        // Wider than the front on both sides, -10 to 720 against 0 to 704, so the corners of the
        // mouth are out of sight.
        const Shape& mouth = d.box(-10, 288, 720, 500, gullet).flat();
        for (double x = 10; x < 700; x += 58)
            d.polygon({{x, 286}, {x + 44, 286}, {x + 22, 326}}, cream, 2).on(mouth);
        d.box(382, 384, 546, 448, shaded(stone, 0.2), 4).depth(6);
        // Leaves before the gate, which would otherwise be drawn over the open mouth.
        return;
    }
    const Shape& gate = d.blob({{60, 310}, {320, 286}, {600, 310}, {640, 480}, {20, 480}}, old_wood).depth(8);
    for (double x = 70; x < 640; x += 52)
        d.line_to({x, 280}, {x, 480}, 3, shaded(old_wood, 0.35)).detail().on(gate);
    for (const double y : {350.0, 420.0}) d.line_to({0, y}, {704, y}, 7, slate).detail().on(gate);
}

void drawbridge(Drawing& d, const Moment&) {
    d.outline = 2;
    d.box(2, 2, 454, 30, old_wood, 3).depth(5);
    for (double x = 30; x < 450; x += 38) d.line_to({x, 3}, {x, 29}, 1.8, shaded(old_wood, 0.4)).detail();
    for (const double x : {20.0, 436.0}) d.circle({x, 16}, 7, slate);
}

// For the one thing in the treasure room that is worth it
void glass_case(Drawing& d, const Moment& m) {
    const bool broken = m.frame == 1;
    d.outline = 1.8;
    // Posts, rope and the wooden base come before the question whether the glass is broken, so
    // they stay the same in both frames.
    for (const double x : {10.0, 182.0}) {
        d.line_to({x, 84}, {x, 126}, 4, old_gold);
        d.circle({x, 80}, 7, old_gold);
    }
    d.stroke(curve({{10, 86}, {52, 112}, {96, 96}, {140, 112}, {182, 86}}), {4, 4, 4}, faded_red);
    d.part();
    d.box(52, 112, 140, 127, old_wood, 3).depth(4);
    if (broken) {
        // The shards stand on the base at 112, and taller towards the right: about 20 for the
        // first and 28 for the last.
        for (const Point at : {Point{58, 112}, Point{78, 112}, Point{112, 112}, Point{130, 112}})
            d.polygon({at, at + Point{5, -14 - at.x / 9}, at + Point{11, 0}}, lit(sky, 0.6), 0)
                .see_through(0.7);
        return;
    }
    // The glass is thin enough to look through, and the crown is drawn after it, so it stays
    // bright. When the case is broken the crown is gone as well.
    d.box(58, 26, 134, 112, lit(sky, 0.6), 6).flat().see_through(0.35);
    d.line_to({70, 92}, {94, 42}, 3, cream).detail().see_through(0.8);
    d.polygon({{60, 26}, {68, 4}, {82, 16}, {96, 0}, {110, 16}, {124, 4}, {132, 26}}, old_gold, 3);
}

// Ties each name to its function. Those that look at the frame draw several pictures from one
// entry: three pieces for each dragon, two states for the coin, the case and the castle's face.
const Table<Motif> furniture{{"spr_tornbanner", torn_banner},
                             {"spr_lazyarmour", lazy_armour},
                             {"spr_struckarmour", struck_armour},
                             {"spr_bookshelf", bookshelf},
                             {"spr_goldheap", gold_heap},
                             {"spr_winecask", wine_cask},
                             {"spr_goblinpot", goblin_pot},
                             {"spr_joustinghorse", jousting_horse},
                             {"spr_royalpainting", royal_painting},
                             {"spr_dragonasleep", dragon_asleep},
                             {"spr_dragonawake", dragon_awake},
                             {"spr_dragonfire", dragon_fire},
                             {"spr_giantcoin", giant_coin},
                             {"spr_glasscase", glass_case},
                             {"spr_castleface", castle_face},
                             {"spr_drawbridge", drawbridge},
                             {"spr_giantbolt", giant_bolt},
                             {"spr_tallbookshelf", tall_bookshelf},
                             {"spr_bookpile", book_pile}};

}  // namespace

}  // namespace art

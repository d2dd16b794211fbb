// A castle in which everybody is asleep. Pale enough to stay behind whoever slides past

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// The palette is blended with steel to keep the castle dull; painters that need another colour
// blend it the same way in place.
constexpr Color faded_red = mix(rose, steel, 0.35), old_gold = mix(honey, steel, 0.3);
constexpr Color old_wood = mix(cocoa, steel, 0.25), dust = mix(steel, cream, 0.25);

// The point is the middle of the upper edge, and everything is measured in size: the slice is
// twice as wide and 1.9 times as tall. On the banner, size 24 at (48, 62) reaches from x = 24 to
// 72 and ends at y = 107.6, which keeps it on the whole part of the cloth.
void pizza_coat_of_arms(Drawing& d, Point top, double size, Color color) {
    d.polygon({top + Point{-size, 0}, top + Point{size, 0}, top + Point{0, size * 1.9}}, color, 3).detail();
    for (const Point at : {Point{-0.3, 0.5}, Point{0.35, 0.45}, Point{0, 1.1}})
        d.circle(top + at * size, size * 0.17, faded_red).detail();
}

void torn_banner(Drawing& d, const Moment&) {
    d.outline = 1.4;
    d.line_to({6, 8}, {90, 8}, 4, old_wood);
    d.part();
    // After the two upper corners the points run from right to left along the hem, up and down
    // between 168 and 214, which makes the tatters.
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

void castle_window(Drawing& d, const Moment&) {
    d.outline = 1.4;
    const std::vector<Point> arch{{10, 216}, {10, 70}, {26, 30}, {64, 6}, {102, 30}, {118, 70}, {118, 216}};
    d.polygon(arch, dust, 4).depth(4);
    d.part();
    // The pane follows the arch 12 pixels further in at the sides, which leaves the stone frame.
    // It is kept by reference because the bars start at y = 20, while the slanted glass at x = 50
    // only begins at 32; on(glass) ties them to the pane.
    const Shape& glass = d.polygon({{22, 206}, {22, 76}, {36, 42}, {64, 22}, {92, 42}, {106, 76}, {106, 206}},
                                   lit(sky, 0.4), 3)
                             .fade(lit(honey, 0.4))
                             .flat();
    for (const double x : {50.0, 78.0}) d.line_to({x, 20}, {x, 206}, 1.6, slate).detail().on(glass);
    for (double y = 76; y < 200; y += 32) d.line_to({22, y}, {106, y}, 1.6, slate).detail().on(glass);
    d.part();
    // The sill comes last to cover the foot of the arch.
    d.box(2, 206, 126, 220, dust, 3).depth(3);
}

// He has taken off his helmet for a nightcap, and nothing else.
void lazy_armour(Drawing& d, const Moment&) {
    d.outline = 1.6;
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
    // The nightcap is painted after the head, so that its lower edge lies over the brow.
    d.blob({{40, 44}, {56, 24}, {84, 36}, {86, 44}, {62, 42}}, faded_red).depth(4);
    d.stroke(curve({{50, 30}, {32, 28}, {24, 52}}), {9, 6, 3}, faded_red);
    d.circle({24, 58}, 6, cream);
    d.part();
    // Four corners joined in one stroke make a Z, with a pen that grows with the letter: 14 / 7 =
    // 2 for the first. The second is smaller and higher, as if drifting away.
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
    d.polygon({{110, 2}, {98, 26}, {114, 24}, {96, 54}, {102, 34}, {86, 36}, {98, 4}}, lit(honey, 0.3), 1)
        .flat();
    // The bolt ends at (96, 54) and the sword begins at (96, 46), so the two must be moved
    // together or the lightning misses.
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
    // Hair on end: the factor 1.2 spreads the tips away from x = 60, so 50 leans to 48 and 74 to
    // 76.8.
    for (const double x : {50.0, 58.0, 66.0, 74.0})
        d.line_to({x, 86}, {x * 1.2 - 12, 74}, 2, faded_red).flat();
    d.part();
    d.box(26, 198, 100, 222, dust, 2).depth(4);
}

void bookshelf(Drawing& d, const Moment&) {
    d.outline = 1.4;
    d.box(6, 4, 186, 222, old_wood, 3).depth(6);
    constexpr Color spines[] = {faded_red, mix(teal, steel, 0.4), old_gold, dust, mix(moss, steel, 0.4)};
    for (int shelf = 0; shelf < 4; ++shelf) {
        const double floor = 58.0 + shelf * 52;
        const Shape& back = d.box(16, floor - 42, 176, floor, shaded(old_wood, 0.45)).detail();
        double x = 18;
        // Numbering starts at the shelf, so the rows do not repeat one another. Books are 9 to 16
        // wide and 26 to 38 high, below the 42 of the compartment. On the top shelf book 0 fills
        // 18 to 27 and book 1 starts at 29. The last book starts before 160 and so ends before
        // 176, the edge of the back.
        for (int book = shelf; x < 160; ++book) {
            const double wide = 9 + book * 7 % 8, high = 26 + book * 11 % 13;
            if ((book + shelf) % 6 != 5)  // somebody needed a cushion
                d.box(x, floor - high, x + wide, floor, spines[(book + shelf * 2) % 5], 1).detail().on(back);
            // The place is moved on even when a book was left out; that is what makes the gap.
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
        // The products and remainders scatter the coins without chance, so the heap is the same
        // every time it is drawn. They fill x from 20 to 269 and y from 30 to 125, a box larger
        // than the heap: coin 0 at (20, 30) lies beside it, hence on(heap).
        const Point at{20.0 + coin * 59 % 250, 30.0 + coin * 37 % 96};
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
    // The cradle is first so that the barrel rests in it and hides its upper edge.
    d.polygon({{24, 142}, {36, 118}, {124, 118}, {136, 142}}, shaded(old_wood, 0.3), 2);
    d.part();
    d.circle({80, 70}, 62, old_wood).depth(9);
    // The joints between the boards run from 16 to 124, past the lid's 20 to 120, and need on(lid)
    // to end at its rim.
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
    for (const double x : {40.0, 120.0}) d.line_to({80, 138}, {x, 134}, 6, old_wood);
    // The flames reach up to 108 but the pot, painted next, comes down to 122, so their tips
    // vanish behind it.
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
    d.polygon({{108, 88}, {132, 28}, {150, 22}, {186, 46}, {180, 60}, {156, 56}, {142, 98}}, dust, 8)
        .depth(6);
    d.stroke(curve({{112, 78}, {116, 48}, {136, 18}}), {7, 6, 3}, faded_red).flat();
    d.circle({154, 38}, 3, ink).detail();
    d.part();
    // The cloth goes over the back and the base of the neck, and the coat of arms has to follow
    // it.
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
    // The lower edge of the crown at 72 covers the top of the head, which begins at 63.
    d.polygon({{52, 72}, {48, 42}, {66, 56}, {80, 36}, {94, 56}, {112, 42}, {108, 72}}, lit(old_gold, 0.3), 2)
        .flat();
    for (const double x : {68.0, 92.0}) d.line_to({x - 6, 90}, {x + 6, 90}, 1.8, ink).detail();  // asleep
    d.blob({{58, 104}, {80, 98}, {102, 104}, {80, 112}}, old_wood).detail();
}

// These rows name only the sprite and its painter and leave the size to the defaults of Motif, so
// the coordinates above have to suit the sprite by themselves.
const Table<Motif> furniture{{"spr_tornbanner", torn_banner},       {"spr_castlewindow", castle_window},
                             {"spr_lazyarmour", lazy_armour},       {"spr_struckarmour", struck_armour},
                             {"spr_bookshelf", bookshelf},          {"spr_goldheap", gold_heap},
                             {"spr_winecask", wine_cask},           {"spr_goblinpot", goblin_pot},
                             {"spr_joustinghorse", jousting_horse}, {"spr_royalpainting", royal_painting}};

}  // namespace

}  // namespace art

/*
 * Draws the furniture, food, pictures and inhabitants of a big old house, one function to a
 * picture, each adding shapes to a Drawing from back to front. The Moment brings the motion: wave
 * and beat go round in a loop, frame picks a pose or a page, and progress carries drops and steam.
 * Helpers such as flame, blanket and tassels serve several pictures. In the table at the end, an
 * entry with a size belongs to a function with fixed coordinates; one without belongs to a
 * function that measures from m.width or m.height.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/motif.h"

// The house in which nobody is at home, but everybody is in
namespace art {

namespace {

constexpr Color brass = rgb(226, 176, 78), wood = rgb(122, 78, 56), dark_wood = rgb(82, 50, 48),
                linen = rgb(240, 236, 222), velvet = rgb(158, 52, 70), glass = rgb(196, 226, 226),
                soup = rgb(236, 146, 62), hay = rgb(238, 196, 96), tin = rgb(168, 178, 196);

// Small things that many pieces have

void flame(Drawing& d, Point foot, double size, double flicker) {
    // Everything is an offset from foot times size, so a flame grows from where it stands: size
    // 0.8 makes it 16 high. flicker moves the tip alone.
    d.polygon({foot + Point{-5, 0} * size, foot + Point{flicker * 3, -20} * size, foot + Point{5, 0} * size},
              honey, 2)
        .flat();
    d.circle(foot + Point{0, -3} * size, 2.4 * size, cream).detail();
}

// breath swells the head and the open mouth and lifts the tip of the cap. It has to stay above -2,
// or the mouth's radius of 2 + breath would drop below zero; the callers give wave times 1.5.
void sleeping_head(Drawing& d, Point at, double breath, Color cap) {
    d.ellipse(at, 15, 13 + breath, skin);
    d.polygon({at + Point{-15, -4}, at + Point{15, -4}, at + Point{4, -20}, at + Point{-24, -26 - breath}},
              cap, 4);
    d.circle(at + Point{-25, -26 - breath}, 5, linen).flat();
    for (const double side : {-1.0, 1.0})
        d.line_to(at + Point{side * 6 - 3, 0}, at + Point{side * 6 + 3, 1}, 1.3, ink).detail();
    d.ellipse(at + Point{0, 7}, 2.5, 2 + breath, brick).detail();
}

// Covers the bed from from.x to 14 short of the right edge. The top edge rises with the breath,
// while the hem stays at 84.
void blanket(Drawing& d, const Moment& m, Point from, Color color) {
    const double breath = m.wave() * 1.5;
    std::vector<Point> outline{{from.x, 84}, {from.x, from.y + 8 - breath}};
    // x grows by 30 at a time, so int(x) / 30 grows by one and is odd and even by turns, which
    // makes folds 5 deep. From 62 the first points are at 90 (3, odd, 5 lower) and 120 (4, even,
    // level).
    for (double x = from.x + 28; x < m.width - 16; x += 30)
        outline.push_back({x, from.y - breath + int(x) / 30 % 2 * 5});
    outline.push_back({m.width - 14, from.y + 5});
    outline.push_back({m.width - 14, 84});
    d.polygon(outline, color, 5).depth(6);
    // The last patch starts before width - 30 and is 14 wide, so it ends before the blanket does.
    for (double x = from.x + 22; x < m.width - 30; x += 34)
        d.box(x, from.y + 21, x + 14, from.y + 35, cream, 3).detail().see_through(0.7);
}

void tassels(Drawing& d, double from, double to, double y, Color color) {
    // The end counts too: from 8 to 152 in steps of 16 the last tassel hangs exactly at 152. Where
    // the distance is no multiple of 16, the row stops short.
    for (double x = from; x <= to; x += 16) d.line_to({x, y}, {x, y + 7}, 2, color).flat();
}

// Front door and hall

void front_door(Drawing& d, const Moment&) {
    d.box(4, 24, 188, 224, linen, 6).depth(8);
    d.ellipse({96, 30}, 92, 28, linen).flat();
    d.part();
    // Two leaves of 75, 18 to 93 and 99 to 174, with a gap around the middle at 96. The knobs are
    // ten to each side of it.
    for (const double x : {18.0, 99.0}) {
        d.box(x, 50, x + 75, 222, velvet, 3).depth(6);
        for (const double y : {62.0, 142.0}) d.box(x + 12, y, x + 63, y + 66, shaded(velvet), 4).detail();
    }
    for (const double x : {86.0, 106.0}) d.circle({x, 136}, 5, brass);
}

// They all have the same nose. Now and then somebody blinks.
void family(Drawing& d, const Moment& m) {
    d.box(2, 2, 478, 318, brass, 10).depth(10);
    const Shape& canvas = d.box(22, 22, 458, 298, dark_wood, 4).flat().fade(shaded(dark_wood));
    const struct {
        double x, y, size;
        Color coat, hair;
    } all[] = {{90, 170, 1.2, night, smoke},
               {190, 140, 1.5, velvet, cocoa},
               {300, 150, 1.4, moss, ink},
               {390, 190, 1.0, sea, honey},
               {245, 236, 0.7, rust, orange}};
    int who = 0;
    // Each person is drawn over the ones before, so the order of the list is the order of
    // standing, and the small one comes last, in front.
    for (const auto& one : all) {
        const Point at{one.x, one.y};
        d.part();
        // The coats reach 190 times size down, well past the lower edge of the canvas at 298: the
        // first one goes to 398. They are put on the canvas for that reason.
        d.blob({at + Point{-52, 190} * one.size, at + Point{-40, 40} * one.size, at + Point{0, 26} * one.size,
                at + Point{40, 40} * one.size, at + Point{52, 190} * one.size},
               one.coat)
            .on(canvas);
        d.circle(at + Point{0, -22} * one.size, 30 * one.size, one.hair);
        d.ellipse(at, 27 * one.size, 31 * one.size, skin);
        // Frames 1, 4, 7, 10 and 13 belong to one person each, in the order of the list. In the
        // frames between them all eyes are open.
        const bool blinks = m.frame == who * 3 + 1;
        for (const double side : {-1.0, 1.0}) {
            d.ellipse(at + Point{side * 10, -6} * one.size, 8 * one.size, blinks ? 1.5 : 9 * one.size,
                      blinks ? ink : cream)
                .flat();
            if (!blinks) d.circle(at + Point{side * 10 + 3, -5} * one.size, 3 * one.size, ink).detail();
        }
        d.line_to(at + Point{4, 4} * one.size, at + Point{30, 12} * one.size, 7 * one.size,
                  rose);  // the nose
        d.line_to(at + Point{-8, 19} * one.size, at + Point{10, 19} * one.size, 1.6, ink).detail();
        ++who;
    }
}

void fireplace(Drawing& d, const Moment& m) {
    d.box(10, 30, 246, 192, smoke, 4).depth(8);
    d.box(0, 14, 256, 34, linen, 4);
    const Shape& hole = d.box(52, 66, 204, 192, ink, 20).flat();
    // Five flames, 36 wide at the foot but only 24 apart, so they overlap into one fire. Every
    // second one is 22 lower and orange, and each has its own phase.
    for (int i = 0; i < 5; ++i)
        d.polygon({{70.0 + i * 24, 190},
                   {84.0 + i * 24 + m.wave(1, i * 0.3) * 6, 112 + i % 2 * 22.0 + m.wave(2, i * 0.2) * 8},
                   {106.0 + i * 24, 190}},
                  i % 2 ? orange : honey, 6)
            .detail()
            .on(hole);
    // The log comes after the flames and hides their feet.
    d.line_to({64, 184}, {192, 184}, 7, bark);
    d.part();
    d.box(110, 0, 146, 16, brass, 3);
    d.circle({30, 4}, 9, teal);
    d.circle({226, 4}, 9, teal);
}

// A bear that is a rug now, and not happy with it
void bear_rug(Drawing& d, const Moment& m) {
    d.blob({{6, 66}, {30, 40}, {140, 22}, {260, 34}, {300, 66}}, cocoa).depth(10);
    d.part();
    d.circle({290, 20}, 12, cocoa);
    d.circle({336, 20}, 12, cocoa);
    d.ellipse({314, 42}, 36, 28, cocoa);
    d.ellipse({326, 54}, 20, 13, tan).flat();
    d.circle({338, 48}, 5, ink).flat();
    for (const double x : {302.0, 324.0}) {
        d.circle({x, 34}, 6, cream).flat();
        // The pupils have 3.5 to spare in the eye and move by 2.5 times the wave, so they roll
        // without leaving the white.
        d.circle({x + m.wave() * 2.5, 34}, 2.5, ink).detail();
    }
}

void luggage(Drawing& d, const Moment&) {
    d.outline = 0;
    d.box(0, 0, 128, 96, rgb(150, 96, 62)).flat().fade(rgb(112, 66, 54));
    for (const double x : {22.0, 98.0}) d.box(x, 0, x + 10, 96, dark_wood).detail();
    d.box(50, 18, 78, 26, brass, 3).detail();
    d.circle({52, 60}, 12, red).detail();
    d.box(64, 46, 90, 64, sky, 2).detail();
    d.polygon({{66, 82}, {80, 66}, {92, 84}}, leaf).detail();
}

void lustre(Drawing& d, const Moment& m) {
    d.outline = 0;
    d.box(0, 0, 192, 224, rgb(210, 160, 74), 6).flat().fade(rgb(156, 100, 58));
    for (int row = 0; row < 4; ++row)
        for (int i = 0; i < 6; ++i) {
            // The lowest row is at 202, and its drops of ice end at 224, the height given in the
            // table. A further row would not fit.
            const Point at{16.0 + i * 32, 40.0 + row * 54};
            d.box(at.x - 4, at.y - 10, at.x + 4, at.y + 8, linen, 1).detail();
            // Lights with the same i + row share a phase, so the flicker runs over the chandelier
            // slantwise.
            flame(d, at + Point{0, -10}, 0.7, m.wave(1, (i + row) * 0.23));
            d.polygon({at + Point{-5, 10}, at + Point{5, 10}, at + Point{0, 22}}, ice).detail();
        }
}

// The guests' wing

void bed(Drawing& d, const Moment& m) {
    d.box(2, 4, 14, 96, wood, 3);
    d.box(m.width - 14, 22, m.width - 2, 96, wood, 3);
    d.part();
    d.box(12, 34, m.width - 12, 84, linen, 6).depth(6);
    d.part();
    d.box(16, 22, 64, 46, cream, 9);
    // The head goes in after the pillow and before the blanket. It ends at 57 and the blanket
    // starts at 62, so the face stays free.
    sleeping_head(d, {42, 22}, m.wave() * 1.5, velvet);
    d.part();
    blanket(d, m, {62, 21}, rose);
    paint_snore(d, m, {66, 10}, 2, 5);
}

// The last one that was left, for five
void long_bed(Drawing& d, const Moment& m) {
    d.box(2, 4, 14, 96, wood, 3);
    d.box(m.width - 14, 22, m.width - 2, 96, wood, 3);
    // Heads every 158, the last centred on 674, so with its 15 to the right and the bedpost the
    // picture needs a width of about 703.
    for (int i = 0; i < 5; ++i) {
        d.part();
        sleeping_head(d, {42.0 + i * 158, 24}, m.wave(1, i * 0.3) * 1.5, i % 2 ? honey : sea);
    }
    d.part();
    // One blanket for all, starting at the left edge. Its top at 37 is just where the heads end
    // when no breath moves them: 24 + 13.
    blanket(d, m, {14, 37}, teal);
    paint_snore(d, m, {66, 10}, 2, 5);
}

void sofa(Drawing& d, const Moment&) {
    d.outline = 0;
    d.box(0, 0, 640, 160, rgb(178, 74, 92)).flat().fade(rgb(112, 42, 74));
    // Buttons in rows at 34, 74 and 114. y / 40 is a whole-number division and gives 0, 1 and 2,
    // so the middle row alone moves by 32.
    for (int x = 32; x < 640; x += 64)
        for (int y = 34; y < 120; y += 40) {
            // A variable int may not slip into a double inside braces, hence 32.0 and double(y).
            d.circle({x + (y / 40 % 2) * 32.0, double(y)}, 5, honey).detail();
            d.line_to({x + (y / 40 % 2) * 32.0 - 26, y - 18.0}, {x + (y / 40 % 2) * 32.0, double(y)}, 1,
                      brick)
                .detail();
        }
    tassels(d, 6, 636, 138, brass);
}

void wardrobe(Drawing& d, const Moment& m) {
    d.outline = 0;
    d.box(0, 0, m.width, m.height, rgb(126, 84, 70)).flat();
    // Each door is width / 2 - 22 wide. At a width of 128 they run from 16 to 58 and from 70 to
    // 112, and the dark gap drawn later is a little wider than the space between.
    for (const double x : {16.0, m.width / 2 + 6}) {
        d.box(x, 16, x + m.width / 2 - 22, m.height - 40, rgb(156, 108, 84), 6).detail();
        d.box(x + 18, 40, x + m.width / 2 - 40, m.height - 64, rgb(140, 92, 74), 6).detail();
    }
    const double mid = m.width / 2;
    d.box(mid - 7, 30, mid + 7, m.height - 50, ink).detail();  // somebody looks out
    // Here y is only a sign. The eyes are one above the other, at 83 and 97, since whoever looks
    // out holds the head sideways.
    for (const double y : {-1.0, 1.0}) d.circle({mid, 90 + y * 7}, 5, cream).detail();
    for (const double y : {-1.0, 1.0}) d.circle({mid + 2, 90 + y * 7}, 2, ink).detail();
    for (const double x : {mid - 18, mid + 18}) d.circle({x, m.height / 2}, 6, brass).detail();
}

void lamp_cord(Drawing& d, const Moment& m) {
    // Only the length follows the picture's height; the cord hangs at x 8 whatever the width.
    d.line_to({8, 0}, {8, m.height}, 3, bark);
    d.circle({8, 8}, 7, brass);
}

void lampshade(Drawing& d, const Moment&) {
    const Shape& shade = d.box(1, 1, 159, 86, honey, 6).depth(8);
    for (const double x : {32.0, 64.0, 96.0, 128.0})
        d.line_to({x, 0}, {x, 86}, 2, shaded(honey)).detail().on(shade);
    // The fringe hangs from 86 to 93, which is why the picture is 96 high and the shade only 86.
    tassels(d, 8, 152, 86, velvet);
}

// Dinner for forty

void dish(Drawing& d, const Moment&) {
    d.ellipse({16, 28}, 15, 4, linen);
    d.part();
    d.circle({16, 18}, 9, rust);
    d.circle({9, 22}, 5, leaf);
    d.circle({24, 22}, 5, red);
}

void cake(Drawing& d, const Moment&) {
    d.box(1, 1, 63, 63, rgb(250, 214, 200), 5).depth(5);
    d.box(2, 26, 62, 36, rgb(206, 84, 110)).detail();
    for (int i = 0; i < 4; ++i) d.ellipse({9.0 + i * 15, 8}, 9, 8 + scatter(i) * 7, linen).detail();
    d.circle({32, 9}, 6, red).flat();
}

void candle(Drawing& d, const Moment& m) {
    d.box(9, 12, 23, 32, linen, 2);
    d.part();
    // The wick end is one unit below the top of the wax at 12, so no gap shows when the flame
    // moves.
    flame(d, {16, 13}, 0.8, m.wave(2));
}

void turkey(Drawing& d, const Moment&) {
    d.outline = 0;
    d.blob({{6, 128}, {60, 78}, {128, 6}, {240, -6}, {352, 6}, {420, 78}, {474, 128}}, rgb(198, 112, 56))
        .flat()
        .fade(rgb(142, 70, 48));
    for (int i = 0; i < 5; ++i)
        d.ellipse({150.0 + i * 44, 30.0 + i % 2 * 22}, 16, 6, rgb(232, 160, 88), -12).detail();
    d.part();
    // The body has no outline, but the legs and their frills do. outline holds for whatever is
    // drawn after it, so it is set back here.
    d.outline = 2.2;
    for (const double side : {-1.0, 1.0}) {  // two legs in paper frills
        d.line_to({240 + side * 96, 96}, {240 + side * 168, 56}, 17, rgb(214, 128, 62));
        d.circle({240 + side * 182, 46}, 13, linen);
        d.circle({240 + side * 190, 56}, 11, linen);
    }
}

void jelly(Drawing& d, const Moment& m) {
    const double wobble = m.wave() * 7;
    d.ellipse({96, 90}, 94, 7, linen);
    d.part();
    // The two lowest points stay on the plate and the others take the wobble, so the jelly sways
    // from its foot. The cherry goes along in full.
    d.blob({{10, 88}, {26 + wobble, 30}, {60 + wobble, 6}, {132 + wobble, 6}, {166 + wobble, 30}, {182, 88}},
           leaf)
        .see_through(0.85);
    d.circle({96 + wobble, 4}, 7, red);
    d.ellipse({64 + wobble * 0.7, 30}, 16, 6, mint, -20).detail();
}

void tureen(Drawing& d, const Moment& m) {
    d.blob({{4, 10}, {40, 86}, {120, 124}, {200, 124}, {280, 86}, {316, 10}}, linen).depth(12);
    d.part();
    d.ellipse({160, 12}, 156, 11, soup).flat();
    for (int i = 0; i < 5; ++i)
        d.circle({50.0 + i * 52 + m.wave(1, i * 0.21) * 8, 11}, 6, i % 2 ? leaf : red).detail();
    d.part();
    // The spots follow the curve of the bowl: the outer two are at 50 and the inner two at 58, by
    // the distance of i from 1.5.
    for (int i = 0; i < 4; ++i) d.circle({58.0 + i * 68, 62 + std::abs(i - 1.5) * -8}, 9, sea).detail();
}

void table_cloth(Drawing& d, const Moment& m) {
    d.outline = 0;
    d.box(0, 0, m.width, 14, linen).detail();
    // Scallops of radius 16 set 32 apart, so each touches the next. A width that is a multiple of
    // 32 comes out even: 96 gives centres at 16, 48 and 80.
    for (double x = 16; x < m.width; x += 32) {
        d.circle({x, 14}, 16, linen).detail();
        d.circle({x, 18}, 4, velvet).detail();
    }
}

// The kitchen

void pan(Drawing& d, const Moment&) {
    d.line_to({96, 20}, {158, 10}, 5, bark);
    d.part();
    d.polygon({{2, 14}, {104, 14}, {88, 40}, {18, 40}}, slate, 6).depth(6);
    d.ellipse({53, 14}, 50, 7, ink).flat();
    for (int i = 0; i < 4; ++i)
        d.polygon({{16.0 + i * 20, 64}, {24.0 + i * 20, 42}, {32.0 + i * 20, 64}}, sky, 3).flat();
}

void fridge(Drawing& d, const Moment& m) {
    d.outline = 0;
    d.box(0, 0, m.width, m.height, rgb(206, 224, 222)).flat().fade(rgb(160, 184, 194));
    d.box(6, 54, m.width - 6, 58, slate).detail();
    for (const double y : {20.0, 74.0}) d.box(18, y, 28, y + 26, slate, 4).detail();
    // The drawing is pinned from the right edge, so it keeps its place when the fridge gets wider.
    // Its figure stands at width - 62, the middle of the paper.
    d.box(m.width - 84, 72, m.width - 40, 104, cream, 2).detail();  // a child has drawn you
    d.circle({m.width - 62, 84}, 7, red).detail();
    d.line_to({m.width - 62, 90}, {m.width - 62, 100}, 1.5, teal).detail();
}

// Today's dish
void recipe(Drawing& d, const Moment& m) {
    d.box(2, 2, 382, 222, wood, 6).depth(6);
    d.box(14, 14, 370, 210, rgb(58, 84, 82), 3).flat();
    // The signs of the sum are chalk lines: two crossed at (142, 104) for plus, two level ones for
    // equals. So the board reads head plus carrot equals pot.
    const auto chalk = [&](Point from, Point to) { d.line_to(from, to, 2.5, cream).detail(); };
    d.part();
    for (const Point curl : {Point{50, 88}, {62, 70}, {82, 62}, {102, 70}, {112, 88}})
        d.circle(curl, 15, red).flat();
    d.ellipse({81, 104}, 25, 27, skin);
    for (const double side : {-1.0, 1.0}) {
        d.circle({81 + side * 9, 98}, 8, cream).flat();
        d.circle({81 + side * 9, 99}, 2.6, ink).detail();
    }
    d.line_to({82, 108}, {100, 112}, 5, rose).flat();
    chalk({130, 104}, {154, 104});
    chalk({142, 92}, {142, 116});
    d.part();
    d.polygon({{176, 78}, {204, 92}, {166, 140}}, orange, 4);
    for (const double x : {186.0, 198.0, 208.0}) d.line_to({192, 82}, {x, 58}, 3, leaf);
    chalk({226, 98}, {250, 98});
    chalk({226, 112}, {250, 112});
    d.part();
    for (const double x : {296.0, 322.0}) {  // what doesn't fit in
        // Leg and foot use the same wave and stay joined; x / 90 gives the two legs different
        // phases. They start at 100, behind the rim of the pot, which is drawn later.
        d.line_to({x, 100}, {x, 62 + m.wave(1, x / 90) * 4}, 7, night);
        d.ellipse({x + 6, 58 + m.wave(1, x / 90) * 4}, 14, 8, orange);
    }
    d.part();
    d.box(264, 96, 354, 156, steel, 12).depth(7);
    d.box(258, 92, 360, 102, slate, 4);
    for (int i = 0; i < 4; ++i)
        d.polygon({{270.0 + i * 20, 180}, {279.0 + i * 20, 160}, {288.0 + i * 20, 180}}, honey, 2).flat();
}

void oven(Drawing& d, const Moment& m) {
    d.box(4, 20, 252, 190, rgb(190, 92, 84), 8).depth(9);
    d.box(0, 8, 256, 26, slate, 4);
    const Shape& door = d.box(40, 66, 216, 166, ink, 10).flat();
    d.ellipse({128, 140}, 68, 13, honey).detail().on(door);
    for (int i = 0; i < 5; ++i) d.circle({84.0 + i * 22, 138.0 + i % 2 * 5}, 7, red).detail().on(door);
    // The glow covers the same box as the door and has to come last, so that it lies over the pie
    // too. It breathes around 0.18.
    d.box(40, 66, 216, 166, orange, 10).detail().see_through(0.18 + 0.08 * m.wave());
    d.line_to({60, 54}, {196, 54}, 4, smoke);
    for (int i = 0; i < 4; ++i) d.circle({70.0 + i * 38, 38}, 7, cream);
}

void jar(Drawing& d, const Moment&) {
    d.box(8, 14, 56, 63, glass, 9).depth(6);
    d.box(14, 30, 50, 58, orange, 6).detail();
    for (const Point olive : {Point{24, 40}, {40, 38}, {31, 50}}) d.circle(olive, 6, red).detail();
    d.part();
    d.box(6, 2, 58, 16, velvet, 4);
}

// The landing

void newel(Drawing& d, const Moment&) {
    d.box(18, 40, 46, 128, wood, 3).depth(5);
    d.box(10, 34, 54, 46, dark_wood, 3);
    d.part();
    d.circle({32, 18}, 16, brass).depth(5);
}

// Some screws were left over.
void flat_pack(Drawing& d, const Moment&) {
    d.box(4, 30, 168, 124, tan, 3).depth(8);
    std::vector<Point> steps{{40, 106}};
    // Each step adds two points at one height, and the next begins at the x where this one ended,
    // which makes the riser: (40, 98), (56, 98), then (56, 87). The last x is 120, right above the
    // closing point.
    for (int i = 0; i < 5; ++i) {
        steps.push_back({40.0 + i * 16, 98 - i * 11.0});
        steps.push_back({56.0 + i * 16, 98 - i * 11.0});
    }
    steps.push_back({120, 106});
    d.polygon(steps, cream).detail();
    d.polygon({{4, 30}, {-2, 8}, {60, 18}, {86, 30}}, lit(tan), 2).flat();
    d.part();
    for (int i = 0; i < 16; ++i) {
        // The heap is highest in the middle: the second factor is 1 where scatter(i) is 0.5 and
        // falls to a half at both ends. It must be the same scatter(i) that sets x, or the heap
        // would lose its shape.
        const Point at{190 + scatter(i) * 56, 120 - scatter(i, 1) * 26 * (1 - std::abs(scatter(i) - 0.5))};
        d.line_to(at, at + towards(scatter(i, 2) * 360) * 11, 1.8, steel);
        d.circle(at, 3.5, smoke);
    }
}

// The reading room: an open book, and what one sees inside

void open_book(Drawing& d, const Moment& m) {
    const double shine = 0.35 + 0.25 * m.wave();
    // The light widens upwards from the pages and is drawn first, so the book stands in front of
    // it.
    d.polygon({{10, 40}, {0, 0}, {96, 0}, {86, 40}}, lemon, 4).detail().see_through(shine);
    d.part();
    d.polygon({{2, 60}, {6, 34}, {48, 44}, {90, 34}, {94, 60}, {48, 64}}, velvet, 3);
    d.polygon({{8, 54}, {10, 30}, {48, 40}, {48, 58}}, cream, 2).flat();
    d.polygon({{48, 58}, {48, 40}, {86, 30}, {88, 54}}, linen, 2).flat();
    for (int i = 0; i < 3; ++i) {
        // The lines on the right are those on the left mirrored at the fold, x 48, and both slope
        // down towards it.
        d.line_to({15, 37.0 + i * 5}, {42, 44.0 + i * 5}, 0.8, slate).detail();
        d.line_to({54, 44.0 + i * 5}, {81, 37.0 + i * 5}, 0.8, slate).detail();
    }
}

constexpr Color paper = rgb(244, 226, 184), print = rgb(166, 126, 96), pale = rgb(216, 186, 142);

// Waves first, on all three pages, then whatever belongs to the page. Any page other than 0 and 1
// gets the island.
void sea_page(Drawing& d, int page) {
    for (int row = 0; row < 4; ++row)
        for (int i = 0; i < 11; ++i)
            d.circle({i * 60.0 + row % 2 * 30, 240.0 + row * 20}, 26, row % 2 ? pale : print)
                .detail()
                .see_through(0.7);
    if (page == 0) {  // a ship
        d.polygon({{210, 226}, {430, 226}, {390, 262}, {250, 262}}, print, 4).detail();
        d.box(312, 90, 320, 226, print).detail();
        d.polygon({{326, 100}, {326, 206}, {410, 206}}, pale).detail();
        d.polygon({{306, 110}, {306, 206}, {236, 206}}, pale).detail();
    } else if (page == 1) {  // what waits for it
        d.blob({{140, 240}, {170, 130}, {300, 96}, {420, 150}, {470, 100}, {520, 60}, {500, 150}, {450, 240}},
               print)
            .detail();
        d.circle({226, 164}, 11, paper).detail();
        d.circle({223, 166}, 4, ink).detail();
        d.line_to({166, 206}, {252, 212}, 3, paper).detail();
    } else {  // and where everybody sits in the end
        d.ellipse({320, 236}, 130, 30, pale).detail();
        // The trunk ends where the six leaves start. They turn by 48 degrees each, from 60 to 300,
        // which leaves a gap of 120 degrees on the remaining side.
        d.line_to({330, 230}, {356, 96}, 8, print).detail();
        for (int i = 0; i < 6; ++i)
            d.line_to({356, 96}, Point{356, 100} + towards(60 + i * 48) * 66, 7, print).detail();
        d.circle({270, 196}, 12, print).detail();
        d.line_to({270, 208}, {270, 230}, 8, print).detail();
    }
}

void moon_page(Drawing& d, int page) {
    // The centre is far below the picture, so only the upper part of the circle shows, as a round
    // horizon with its top at 210.
    d.circle({320, 420}, 210, pale).detail();
    // page goes into the scatter, so each page has a sky of its own.
    for (int i = 0; i < 16; ++i)
        d.circle({scatter(i, page) * 600 + 20, scatter(i, page + 4) * 180 + 24}, 2 + scatter(i, 2) * 3, print)
            .detail();
    if (page == 0) {
        d.polygon({{320, 40}, {346, 90}, {346, 170}, {294, 170}, {294, 90}}, print, 10).detail();
        d.polygon({{294, 130}, {270, 190}, {370, 190}, {346, 130}}, print, 3).detail();
        d.circle({320, 104}, 14, paper).detail();
    } else if (page == 1) {  // somebody was here before
        d.line_to({330, 214}, {330, 90}, 4, print).detail();
        d.polygon({{334, 92}, {430, 104}, {334, 150}}, print, 3).detail();
        // Footprints in pairs that climb to the right: their heights are 262, 262, 246, 246 and
        // 230.
        for (int i = 0; i < 5; ++i)
            d.ellipse({180.0 + i * 28, 262.0 - i * 8 + i % 2 * 8}, 9, 5, print).detail();
    } else {  // and is still here
        d.blob({{262, 214}, {254, 130}, {320, 96}, {386, 130}, {378, 214}}, print).detail();
        for (const double x : {290.0, 320.0, 350.0}) {
            d.circle({x, 146}, 11, paper).detail();
            d.circle({x - 3, 147}, 4, ink).detail();
        }
        for (const double side : {-1.0, 1.0})
            d.line_to({320 + side * 60, 160}, {320 + side * 104, 110}, 6, print).detail();
    }
}

// at is not the middle: ears and eyes are centred 19 to the left of it. Anything put on the wolf's
// head has to allow for that, as the nightcap in wood_page does.
void wolf(Drawing& d, Point at) {
    d.polygon({at + Point{-66, 130}, at + Point{-54, 44}, at + Point{-66, 0}, at + Point{-34, 24},
               at + Point{-4, 24}, at + Point{28, 0}, at + Point{18, 50}, at + Point{56, 130}},
              ink, 6)
        .detail()
        .see_through(0.65);
    for (const double x : {-34.0, -4.0}) d.circle(at + Point{x, 46}, 6, lemon).detail();
}

void wood_page(Drawing& d, int page) {
    // The last page is indoors, so the loop does not run there at all.
    for (int i = 0; i < 9 && page < 2; ++i) {
        const double x = 30 + i * 74;
        d.polygon({{x - 44, 306}, {x, 110 + scatter(i, page) * 60}, {x + 44, 306}}, i % 2 ? pale : print, 2)
            .detail()
            .see_through(0.8);
    }
    if (page == 0) {  // somebody small, with red hair
        d.polygon({{296, 306}, {312, 232}, {328, 232}, {346, 306}}, print, 6).detail();
        d.circle({320, 212}, 26, brick).detail().see_through(0.8);
        d.circle({322, 218}, 15, paper).detail();
        d.box(348, 262, 382, 284, print, 4).detail();
    } else if (page == 1) {
        wolf(d, {316, 176});
    } else {  // somebody else's bed
        d.box(120, 110, 146, 300, print, 4).detail();
        d.box(140, 222, 540, 284, print, 8).detail();
        d.polygon({{250, 226}, {262, 176}, {520, 190}, {540, 226}}, pale, 10).detail();
        // The wolf goes in after the bedclothes and the cap after the wolf. The cap spans 158 to
        // 254, around the head's middle at 207, and ends above the eyes at 162.
        wolf(d, {226, 116});
        d.polygon({{158, 142}, {254, 142}, {230, 92}, {180, 92}}, cream, 8).detail();
    }
}

// Three books, three pages each: the sea, the moon, and the one with the wolf
void page(Drawing& d, const Moment& m) {
    d.outline = 0;
    d.box(0, 0, 640, 320, paper, 4).flat().see_through(0.9);
    d.box(14, 14, 626, 306, pale, 4).detail().see_through(0.35);
    constexpr void (*books[])(Drawing&, int) = {sea_page, moon_page, wood_page};
    // The frame counts through all the pages: 5 is 1 and 2, the third page of the moon book. It
    // must be 0 to 8, since books has three entries.
    books[m.frame / 3](d, m.frame % 3);
}

// The portraits, and how they are made

void gold_frame(Drawing& d, const Moment& m) {
    d.box(1, 1, m.width - 1, m.height - 1, brass, 6).depth(6);
    // Two names in the table share this function; the word "empty" makes the inside dark instead
    // of painted.
    d.box(14, 14, m.width - 14, m.height - 14, m.says("empty") ? ink : rgb(150, 96, 90), 3).flat().fade(bark);
    for (const double x : {8.0, m.width - 8})
        for (const double y : {8.0, m.height - 8}) d.circle({x, y}, 6, lemon).flat();
}

void camera(Drawing& d, const Moment& m) {
    const bool flash = m.frame == 1 || m.frame == 2;
    for (const double x : {14.0, 64.0, 114.0}) d.line_to({64, 80}, {x, 190}, 4, wood);
    d.part();
    d.box(28, 34, 100, 92, bark, 5).depth(7);
    d.polygon({{8, 46}, {30, 54}, {30, 74}, {8, 82}}, velvet, 2);
    d.circle({10, 64}, 12, steel);
    d.circle({10, 64}, 7, sky).flat();
    d.part();
    d.blob({{78, 30}, {128, 40}, {126, 108}, {92, 98}, {88, 50}}, ink);  // a cloth, and who is below it
    d.line_to({106, 104}, {104, 188}, 7, night);
    d.line_to({116, 104}, {120, 188}, 7, night);
    d.part();
    d.line_to({40, 34}, {36, 10}, 3, steel);
    d.box(14, 2, 58, 12, smoke, 2);
    // The two rings of light share the centre of the flash pan, and the wider one is the fainter,
    // so the light thins outwards. Only frames 1 and 2 have it.
    if (flash) {
        d.circle({34, 6}, 22, cream).detail().see_through(0.75);
        d.circle({34, 6}, 34, lemon).detail().see_through(0.35);
    }
}

void photograph(Drawing& d, const Moment& m) {
    d.box(4, 12, m.width - 4, m.height - 2, cream, 2);
    d.box(12, 20, m.width - 12, m.height - 24, rgb(222, 196, 190), 1).detail();
    d.part();
    d.box(m.width / 2 - 5, 0, m.width / 2 + 5, 22, wood, 2);
}

// Mirrors that mean it well

void mirror(Drawing& d, const Moment& m) {
    d.box(2, 2, m.width - 2, m.height - 2, brass, 24).depth(7);
    const Shape& pane = d.box(16, 16, m.width - 16, m.height - 16, glass, 16).flat().fade(rgb(150, 194, 206));
    // Two slanting gleams, a broad and a narrow one. Both lean by 0.4 of the width: in a mirror
    // 100 wide they go from 20 to 60 and from 42 to 82.
    for (const double x : {0.2, 0.42})
        d.line_to({m.width * x, m.height - 10}, {m.width * (x + 0.4), 10}, x < 0.3 ? 9 : 4, cream)
            .detail()
            .on(pane)
            .see_through(0.5);
}

void four_poster(Drawing& d, const Moment& m) {
    d.box(0, 20, 448, 60, velvet, 6).depth(8);
    for (double x = 20; x < 448; x += 34) d.circle({x, 60}, 17, velvet).flat();
    tassels(d, 14, 440, 78, brass);
    d.part();
    for (const double x : {4.0, 424.0}) {
        d.box(x, 16, x + 20, 352, wood, 3).depth(5);
        d.circle({x + 10, 12}, 12, brass);
    }
    d.part();
    for (const double side : {0.0, 1.0}) {
        // side serves as a yes or no. The curtains start at the inner edge of the left post and
        // the outer frame of the right one, 24 and 424, and each is 54 wide. The point at 190 lies
        // halfway, and only it sways.
        const double x = side ? 424 : 24, to = side ? 370 : 78;
        d.polygon({{x, 66}, {to, 66}, {(x + to) / 2 + m.wave() * 2, 190}, {to, 300}, {x, 300}}, rose, 8)
            .depth(5);
    }
}

// The cellars

void barrel(Drawing& d, const Moment& m) {
    d.outline = 0;
    const double w = m.width, h = m.height;
    // The sides slope at 45 degrees, as the top is drawn in by h at each end. The width has to be
    // more than twice the height, or there is no top edge left.
    const std::vector<Point> front{{0, h}, {h, 0}, {w - h, 0}, {w, h}};
    const Shape& end = d.polygon(front, rgb(150, 92, 58)).flat().fade(rgb(104, 60, 50));
    for (double x = 12; x < w; x += 26) d.line_to({x, 0}, {x, h}, 1.4, bark).detail().on(end);
    // At 0.4 of the height a sloping side is at 0.6 h, so the hoop ends exactly on the edge.
    d.line_to({h * 0.6, h * 0.4}, {w - h * 0.6, h * 0.4}, 6, steel).detail().on(end);
    d.part();
    d.outline = 2;
    d.box(w / 2 - 8, h - 58, w / 2 + 8, h - 34, brass, 3);
    d.line_to({w / 2 - 12, h - 62}, {w / 2 + 12, h - 62}, 4, brass);
    // The drop falls from h - 18 to h - 4 as progress goes from 0 to 1, and so stays inside the
    // picture.
    d.ellipse({w / 2, h - 18 + m.progress * 14}, 3, 5, velvet).detail();
}

void bottle(Drawing& d, const Moment& m) {
    d.box(34, 4, 94, 90, rgb(84, 150, 92), 8).see_through(0.75);
    d.blob({{34, 80}, {4, 190}, {2, 690}, {126, 690}, {124, 190}, {94, 80}}, rgb(66, 134, 84))
        .see_through(0.6);
    d.part();
    d.box(28, 0, 100, 50, honey, 8).flat().see_through(0.9);
    d.part();
    d.box(6, 330, 122, 470, cream, 4).flat();
    for (const double side : {-1.0, 1.0}) d.circle({64 + side * 18, 384}, 9, ink).detail();
    d.line_to({40, 424}, {88, 424}, 4, ink).detail();
    d.part();
    for (int i = 0; i < 14; ++i) {
        // Each bubble starts at a height of its own and climbs by one full way per beat, from 680
        // to 200. Adding the beat inside fmod lets it come round again at the bottom.
        const double up = std::fmod(scatter(i) + m.beat, 1.0);
        d.circle({20 + scatter(i, 3) * 88, 680 - up * 480}, 3 + scatter(i, 5) * 4, cream)
            .detail()
            .see_through(0.6);
    }
}

// Stairs go in, swords come out.
void sawn_stairs(Drawing& d, const Moment& m) {
    std::vector<Point> steps{{4, 126}};
    for (int i = 0; i < 4; ++i) {
        steps.push_back({4.0 + i * 28, 106 - i * 26.0});
        steps.push_back({32.0 + i * 28, 106 - i * 26.0});
    }
    steps.push_back({116, 126});
    d.polygon(steps, wood).depth(5);
    d.part();
    d.circle({150, 78}, 34, tin);
    for (int i = 0; i < 10; ++i) {
        // Ten teeth, 36 degrees apart, and one beat turns the blade by just one tooth. At the end
        // of the beat it looks as it did at the start, so the turning has no jump.
        const Point way = towards(i * 36 + m.beat * 36);
        d.line_to(Point{150, 78} + way * 30, Point{150, 78} + way * 40, 3, smoke);
    }
    d.circle({150, 78}, 7, red);
    d.part();
    for (int i = 0; i < 3; ++i) {
        const double x = 210 + i * 30;
        d.polygon({{x - 6, 96}, {x, 14}, {x + 6, 96}}, smoke, 1);
        d.line_to({x - 13, 98}, {x + 13, 98}, 3.5, wood);
        d.line_to({x, 100}, {x, 120}, 3.5, wood);
    }
}

// They have seen worse.
void audience(Drawing& d, const Moment& m) {
    for (int i = 0; i < 3; ++i) {
        // max cuts off the lower half of the wave, so each one sits still for a while and then
        // bobs up. Phases a third apart make them rise in turn. All but the hem at 160 subtracts
        // up.
        const double x = 40 + i * 76, up = std::max(0.0, m.wave(1, i * 0.33)) * 10;
        d.part();
        d.blob({{x - 28, 160}, {x - 24, 90 - up}, {x, 78 - up}, {x + 24, 90 - up}, {x + 28, 160}}, slate)
            .depth(6);
        d.box(x - 17, 42 - up, x + 17, 82 - up, tin, 9).depth(5);
        d.line_to({x - 13, 58 - up}, {x + 13, 58 - up}, 3, ink).detail();
        d.blob({{x, 42 - up}, {x - 8, 22 - up}, {x - 26, 18 - up}, {x - 18, 34 - up}}, i == 1 ? sky : red);
        d.part();
        d.box(x - 4, 104 - up, x + 18, 130 - up, i % 2 ? red : cream, 2);  // popcorn
        for (int j = 0; j < 4; ++j) d.circle({x - 2 + j * 6, 102 - up - j % 2 * 4}, 5, cream).flat();
        d.line_to({x - 24, 100 - up}, {x - 2, 120 - up}, 5, steel);
    }
}

void golden_tub(Drawing& d, const Moment& m) {
    // The foam goes in before the tub, which hides its lower half. The duck comes last, and its
    // parts share one movement.
    for (int i = 0; i < 9; ++i)
        d.circle({48.0 + i * 20, 45 + m.wave(1, i * 0.2) * 3}, 15, i % 2 ? cream : ice);
    d.part();
    d.blob({{28, 47}, {34, 94}, {66, 110}, {190, 110}, {222, 94}, {228, 47}}, honey).depth(12);
    for (const double x : {56.0, 200.0}) d.circle({x, 114}, 11, brass);
    d.part();
    d.ellipse({128, 36 + m.wave() * 3}, 24, 13, lemon);
    d.circle({146, 18 + m.wave() * 3}, 12, lemon);
    d.polygon({{156, 16 + m.wave() * 3}, {172, 21 + m.wave() * 3}, {156, 25 + m.wave() * 3}}, orange, 1);
    d.circle({149, 15 + m.wave() * 3}, 2, ink).detail();
}

// The larder

void potato(Drawing& d, const Moment& m) {
    const double squash = m.wave() * 2;
    // Only the upper points take squash and the lower ones stay, so the potato is pressed from
    // above. The eyes go along with it.
    d.blob({{4, 40}, {10, 12 + squash}, {34, 2 + squash}, {58, 16 + squash}, {62, 46}, {44, 62}, {16, 60}},
           rgb(204, 154, 92))
        .depth(7);
    for (const Point dent : {Point{14, 46}, {50, 24}, {46, 50}}) d.ellipse(dent, 3, 2, cocoa).detail();
    for (const double side : {-1.0, 1.0}) {
        d.circle({32 + side * 9, 26 + squash}, 6, cream).flat();
        d.circle({32 + side * 9, 24 + squash}, 2.4, ink).detail();
    }
    d.line_to({25, 42}, {39, 42}, 2, brick).detail();
}

void sack(Drawing& d, const Moment&) {
    d.blob({{8, 94}, {2, 50}, {22, 24}, {74, 24}, {94, 50}, {88, 94}}, rgb(190, 154, 108)).depth(9);
    d.part();
    for (int i = 0; i < 3; ++i) d.ellipse({26.0 + i * 22, 20.0 - i % 2 * 8}, 14, 12, rgb(204, 154, 92));
}

void ham(Drawing& d, const Moment& m) {
    // Moves the origin to the top of the rope and turns everything from there, so the ham swings
    // like a pendulum. It holds for all that follows, which is why x is measured from the rope and
    // goes below zero.
    d.place = d.place.at({32, 0}).turned(m.wave() * 4);
    d.line_to({0, 0}, {0, 40}, 2, steel);
    d.part();
    d.circle({0, 44}, 7, cream);
    d.blob({{-4, 50}, {-24, 90}, {-14, 122}, {14, 122}, {24, 90}, {4, 50}}, rgb(196, 92, 88)).depth(7);
    d.ellipse({2, 108}, 9, 7, rose).detail();
}

// The fish are fishing.
void angler(Drawing& d, const Moment& m) {
    const double bob = m.wave() * 3;
    d.line_to({84, 70}, {150, 8 + bob}, 2.5, wood);
    // The upper end follows the tip of the rod, while the lower end stays in place beneath the
    // float.
    d.line_to({150, 8 + bob}, {152, 124}, 0.8, cream).flat();
    d.circle({152, 120 + bob}, 5, red);
    d.part();
    d.box(6, 110, 86, 126, wood, 3);
    for (const double x : {16.0, 76.0}) d.line_to({x, 124}, {x, 142}, 3.5, wood);
    d.part();
    d.blob({{30, 110}, {20, 74}, {34, 42}, {60, 38}, {78, 62}, {72, 110}}, teal).depth(7);
    d.polygon({{30, 104}, {2, 90}, {6, 118}}, teal, 3);
    d.circle({62, 58}, 9, cream).flat();
    d.circle({65, 58}, 4, ink).detail();
    d.line_to({66, 76}, {78, 74}, 2, brick).detail();
    d.part();
    d.polygon({{26, 44}, {84, 40}, {66, 34}, {62, 16}, {42, 18}, {42, 36}}, honey, 3);
}

void boiler(Drawing& d, const Moment& m) {
    // The pipes begin above the picture so that no cut end shows, and run down behind the tank,
    // which is drawn after them.
    for (const double x : {56.0, 168.0}) d.line_to({x, -10}, {x, 70}, 13, rust);
    d.part();
    d.box(14, 52, 210, 244, slate, 34).depth(14);
    for (int i = 0; i < 6; ++i) d.circle({36.0 + i * 30, 70}, 4, steel).detail();
    d.part();
    const Shape& mouth = d.box(50, 162, 174, 222, ink, 10).flat();
    for (int i = 0; i < 5; ++i)
        d.polygon({{52.0 + i * 25, 222}, {64.0 + i * 25, 178 + m.wave(2, i * 0.3) * 9}, {78.0 + i * 25, 222}},
                  orange, 3)
            .detail()
            .on(mouth);
    for (const double x : {78.0, 146.0}) {
        d.circle({x, 118}, 20, cream);
        // The needles swing up to 60 degrees either way around 140. The phase comes from x, so the
        // two gauges do not agree.
        d.line_to({x, 118}, Point{x, 118} + towards(140 + m.wave(1, x / 300) * 60) * 15, 2.5, red).detail();
    }
}

// Hay, and what everybody looks for in it

void bale(Drawing& d, const Moment&) {
    d.box(1, 1, 63, 63, hay, 6).depth(5);
    for (int i = 0; i < 16; ++i) {
        const Point at{6 + scatter(i) * 44, 6 + scatter(i, 1) * 50};
        // Each straw goes 8 to the right and slopes by at most a little, from its own scatter, so
        // they lie roughly along the bale.
        d.line_to(at, at + Point{8, scatter(i, 2) * 8 - 4}, 1, i % 3 ? rgb(206, 152, 70) : lemon).detail();
    }
    for (const double x : {18.0, 46.0}) d.line_to({x, 2}, {x, 62}, 1.6, rust).detail();
}

void needle(Drawing& d, const Moment& m) {
    const double w = m.width;
    // The thick end is fixed and only the point follows the width, which therefore has to be well
    // over 192.
    d.polygon({{2, 32}, {60, 8}, {190, 10}, {w - 2, 32}, {190, 54}, {60, 56}}, smoke, 6).depth(10);
    d.box(44, 22, 150, 42, slate, 10).flat();
    d.part();
    const std::vector<Point> thread = curve({{70, 30}, {50, 12}, {10, 14}, {4, 58}});
    // One width for every point of the curve, however many curve() returns.
    d.stroke(thread, std::vector<double>(thread.size(), 2.5), red);
}

// He sleeps with the light on.
void pillar_asleep(Drawing& d, const Moment& m) {
    const double breath = m.wave() * 5;
    d.box(4, 40, 40, 256, wood, 8).depth(8);
    d.box(728, 84, 764, 256, wood, 8).depth(8);
    d.box(30, 176, 740, 232, linen, 10);
    d.part();
    d.box(40, 96, 170, 184, cream, 24).depth(8);
    d.part();
    d.box(76, 76 - breath, 250, 186, rgb(216, 188, 150), 16).depth(12);  // his head
    footing(d, {{76, 80 - breath}, {76, 176}, {24, 120}, {14, 170}, {30, 70}}, sea, 8);
    d.circle({18, 172}, 14, linen);
    // He lies on his side, so the eyes are one above the other and the strokes for them stand
    // nearly upright.
    for (const double y : {108.0, 152.0})
        d.line_to({150, y - breath}, {152, y + 16 - breath}, 3, ink).detail();
    d.ellipse({206, 138 - breath}, 15, 18 + breath, ink).flat();
    d.part();
    // The belly at x 400 rises 1.6 times as far as the points next to it, and the far end does not
    // move, so one sees where the breath goes.
    d.blob({{236, 232},
            {238, 84 - breath},
            {400, 56 - breath * 1.6},
            {600, 74 - breath},
            {734, 92},
            {738, 232}},
           grape)
        .depth(16);
    for (int i = 0; i < 12; ++i) {
        // i % 6 is the column and i / 6, a whole-number division, the row: two rows of six stars
        // at 120 and 176.
        const Point at{280.0 + i % 6 * 78, 120.0 + i / 6 * 56};
        // Each stroke runs through the centre to both sides, so three of them, 60 degrees apart,
        // make a star with six points.
        for (int k = 0; k < 3; ++k)
            d.line_to(at - towards(k * 60) * 9, at + towards(k * 60) * 9, 2.4, honey).detail();
    }
    paint_snore(d, m, {230, 60}, 3, 17);
}

void night_light(Drawing& d, const Moment& m) {
    d.circle({48, 50}, 46 + m.wave() * 2, lemon).detail().see_through(0.3);
    d.part();
    d.box(40, 80, 56, 128, wood, 3);
    d.blob({{24, 84}, {18, 44}, {48, 18}, {78, 44}, {72, 84}}, honey);
    for (const double side : {-1.0, 1.0}) d.circle({48 + side * 10, 56}, 3, ink).detail();
    d.line_to({42, 68}, {54, 68}, 1.5, ink).detail();
}

// Tea is at five, whichever way is up.
void tea_table(Drawing& d, const Moment& m) {
    d.line_to({128, 90}, {128, 150}, 8, wood);
    d.line_to({90, 156}, {166, 156}, 6, wood);
    d.box(10, 74, 246, 92, linen, 5);
    tassels(d, 18, 240, 92, velvet);
    d.part();
    d.blob({{100, 72}, {92, 48}, {128, 30}, {162, 48}, {154, 72}}, teal);
    d.line_to({158, 56}, {178, 40}, 4, teal);
    d.circle({128, 28}, 5, honey);
    for (const double x : {40.0, 210.0}) {
        d.part();
        d.polygon({{x - 14, 54}, {x + 14, 54}, {x + 9, 73}, {x - 9, 73}}, cream, 4);
        // The steam sways with the wave and climbs 10 units as progress goes from 0 to 1.
        d.ellipse({x + m.wave() * 3, 40 - m.progress * 10}, 3, 7, smoke).detail().see_through(0.6);
    }
}

// What children leave in cellars
void toys(Drawing& d, const Moment&) {
    d.line_to({8, 40}, {120, 40}, 5, red);
    for (const double x : {28.0, 100.0}) d.circle({x, 52}, 9, cream);
    d.part();
    d.circle({64, 16}, 15, sky);
    d.circle({58, 10}, 4, cream).detail();
}

// Names on the left, drawing functions on the right. The sizes must match the coordinates used
// above, such as 640 by 320 for page; a function that works with m.width or m.height has none
// here.
const Table<Motif> pictures{{"spr_manor_frontdoor", front_door, 192, 224},
                            {"spr_manor_family", family, 480, 320},
                            {"spr_manor_fireplace", fireplace, 256, 192},
                            {"spr_manor_bearrug", bear_rug, 352, 72},
                            {"spr_manor_luggage", luggage, 128, 96},
                            {"spr_manor_lustre", lustre, 192, 224},
                            {"spr_manor_flatpack", flat_pack, 256, 128},
                            {"spr_manor_bed", bed},
                            {"spr_manor_bedlong", long_bed},
                            {"spr_manor_sofa", sofa, 640, 160},
                            {"spr_manor_wardrobe", wardrobe},
                            {"spr_manor_lampcord", lamp_cord},
                            {"spr_manor_lampshade", lampshade, 160, 96},
                            {"spr_manor_dish", dish, 32, 32},
                            {"spr_manor_cake", cake, 64, 64},
                            {"spr_manor_candle", candle, 32, 32},
                            {"spr_manor_turkey", turkey, 480, 128},
                            {"spr_manor_jelly", jelly, 192, 96},
                            {"spr_manor_tureen", tureen, 320, 128},
                            {"spr_manor_cloth", table_cloth},
                            {"spr_manor_pan", pan, 160, 64},
                            {"spr_manor_fridge", fridge},
                            {"spr_manor_jar", jar, 64, 64},
                            {"spr_manor_recipe", recipe, 384, 224},
                            {"spr_manor_oven", oven, 256, 192},
                            {"spr_manor_newel", newel, 64, 128},
                            {"spr_manor_book", open_book, 96, 64},
                            {"spr_manor_page", page, 640, 320},
                            {"spr_manor_frame", gold_frame},
                            {"spr_manor_frameempty", gold_frame},
                            {"spr_manor_camera", camera, 128, 192},
                            {"spr_manor_photo", photograph},
                            {"spr_manor_mirror", mirror},
                            {"spr_manor_fourposter", four_poster, 448, 352},
                            {"spr_manor_barrel", barrel},
                            {"spr_manor_bottle", bottle, 128, 704},
                            {"spr_manor_sawnstairs", sawn_stairs, 288, 128},
                            {"spr_manor_audience", audience, 240, 160},
                            {"spr_manor_tub", golden_tub, 256, 128},
                            {"spr_manor_potato", potato, 64, 64},
                            {"spr_manor_sack", sack, 96, 96},
                            {"spr_manor_ham", ham, 64, 128},
                            {"spr_manor_angler", angler, 160, 144},
                            {"spr_manor_boiler", boiler, 224, 256},
                            {"spr_manor_bale", bale, 64, 64},
                            {"spr_manor_needle", needle},
                            {"spr_manor_sleeper", pillar_asleep, 768, 256},
                            {"spr_manor_nightlight", night_light, 96, 128},
                            {"spr_manor_teatable", tea_table, 256, 160},
                            {"spr_manor_toys", toys, 128, 64}};

}  // namespace

}  // namespace art

/*
 * Paints the scenery of a crazy golf course: plants, furniture, animals, machines and signs, each
 * by a function that gets the drawing and the moment. The moment decides what varies, as its frame
 * picks a variant, its beat and wave move things, and its width and height stretch some of the
 * pictures. Small helpers for leaves, golf balls, hearts and strained eyes are shared between the
 * functions. Shapes are laid from back to front, and details are attached to a shape that was
 * drawn before them. A change of the drawing's place lasts until it is set again, so several
 * functions put it back halfway. The table at the end gives the functions their names, and some of
 * them a size.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// A crazy golf course. Whatever is clipped, clipped badly, or swallows balls
namespace art {

namespace {

constexpr Color hedge = rgb(66, 140, 102), candy = rgb(255, 127, 165), white = rgb(255, 255, 255),
                paper = rgb(244, 238, 222);

void clip(Drawing& d, const Shape& bush, Point from, Point to) {  // leaves, as many as there is room
    // The area divided by 420 and cut to a whole number. The topiary's 84 by 84 gives 16 tufts,
    // the sheep's 88 by 72 gives 15 and the bust's 212 by 152 gives 76. A rectangle below 420 gets
    // none. The count follows the rectangle and not the bush, so a generous rectangle costs more
    // strokes.
    for (int i = 0; i < int((to.x - from.x) * (to.y - from.y) / 420); ++i) {
        // The second argument gives y a series of its own. With the same one for both, the tufts
        // would line up along the diagonal.
        const Point leaf_at{from.x + scatter(i) * (to.x - from.x), from.y + scatter(i, 3) * (to.y - from.y)};
        d.stroke(curve({leaf_at, leaf_at + Point{4, -4}, leaf_at + Point{8, 0}}), {1.6}, lit(hedge))
            .detail()
            .on(bush);
    }
}

// The dimples sit at 0.62 of the radius and are 0.12 of it large, so the same six fit a ball of 8
// on a picnic plate and one of 46 that fills its picture. It doesn't begin a part of its own,
// which is left to the caller where it matters.
void golf_ball(Drawing& d, Point middle, double radius) {
    const Shape& shell = d.circle(middle, radius, white).depth(radius / 5);
    for (int i = 0; i < 6; ++i)
        d.circle(middle + towards(i * 60 + 20) * (radius * 0.62), radius * 0.12, smoke).detail().on(shell);
}

// All over the course

void hole(Drawing& d, const Moment& m) {
    d.line_to({20, 6}, {20, 126}, 3, paper);
    d.part();
    d.polygon({{22, 6}, {92, 14}, {86, 36}, {92, 62}, {22, 58}}, candy, 3).depth(4);
    // Frame 0 has no number and shows an exclamation mark. From 10 on the text starts at 34
    // instead of 46, which makes room for the second digit on the flag.
    const std::string number = m.frame ? std::to_string(m.frame) : "!";
    paint_text(d, number, {m.frame > 9 ? 34.0 : 46.0, 18}, 28, white);
}

void topiary(Drawing& d, const Moment& m) {
    d.box(30, 100, 66, 127, candy, 4).depth(5);
    d.line_to({48, 80}, {48, 104}, 4, bark);
    d.part();
    // The same rectangle serves whatever bush is passed in, so a call adds 16 tufts. Frames 0 and
    // 2 call it for two bushes and get the same places twice, attached to a different bush.
    const auto leaves = [&](const Shape& bush) { clip(d, bush, {6, 4}, {90, 88}); };
    if (m.frame == 0) {  // a ball on a ball
        leaves(d.circle({48, 62}, 28, hedge).depth(7));
        leaves(d.circle({48, 22}, 18, hedge).depth(5));
    } else if (m.frame == 1) {  // a swan
        leaves(d.blob({{8, 62}, {22, 88}, {66, 90}, {90, 58}, {60, 62}, {34, 54}}, hedge).depth(6));
        // The neck is a stroke whose width goes 9, 8, 7, 8. It gets no leaves and overlaps the
        // body at its lower end.
        d.stroke(curve({{22, 68}, {14, 38}, {26, 14}, {40, 18}}), {9, 8, 7, 8}, hedge).depth(4);
        d.line_to({46, 20}, {56, 24}, 3, orange).flat();
        d.circle({36, 15}, 2, ink).detail();
    } else if (m.frame == 2) {  // a golfer, after a very good day
        leaves(d.blob({{30, 90}, {28, 50}, {48, 42}, {68, 50}, {66, 90}}, hedge).depth(6));
        leaves(d.circle({48, 28}, 16, hedge).depth(4));
        for (double side : {-1.0, 1.0}) d.line_to({48 + side * 16, 54}, {48 + side * 34, 18}, 6, hedge);
        d.stroke(curve({{40, 30}, {48, 37}, {56, 30}}), {1.6}, ink).detail();
    } else {  // somebody has sneezed
        // This is also what a frame above 3 gets, as it is the last branch. The two crossed lines
        // are the shears, left on the ground.
        leaves(
            d.blob({{12, 86}, {16, 30}, {34, 10}, {44, 44}, {60, 20}, {86, 40}, {80, 88}}, hedge).depth(7));
        d.line_to({70, 88}, {84, 98}, 2, steel);
        d.line_to({84, 88}, {70, 98}, 2, steel);
    }
}

void bag(Drawing& d, const Moment&) {
    for (int i = 0; i < 3; ++i) {
        // The % comes before the *, so the heads are at heights 8, 16 and 8. The shafts draw
        // together from 16 apart at the top to 6 apart at y = 50, and the bag, drawn later from 40
        // down, hides their ends.
        const Point top{14.0 + i * 16, 8.0 + i % 2 * 8};
        d.line_to(top, {26.0 + i * 6, 50}, 2, smoke);
        d.ellipse(top, 8, 5, i == 1 ? candy : steel, 20).depth(2);
    }
    d.part();
    d.polygon({{14, 40}, {52, 40}, {48, 110}, {18, 110}}, grape, 5).depth(6);
    d.box(13, 38, 53, 48, candy, 3);
    d.box(20, 74, 40, 98, orchid, 4).flat();
}

void bench(Drawing& d, const Moment& m) {
    for (double x : {24.0, 136.0}) d.line_to({x, 56}, {x, 94}, 4, slate);
    d.part();
    for (double y : {30.0, 44.0, 60.0}) d.box(8, y, 152, y + 9, paper, 3);
    // Frame 0 is the empty bench. In other frames the sleeper's leg starts at x = 116, the
    // right-hand corner of the newspaper, so nothing of the body has to be drawn.
    if (m.frame == 0) return;
    d.part();  // a newspaper with somebody below it
    d.polygon({{40, 40}, {78, 30}, {116, 40}, {112, 62}, {46, 62}}, smoke, 2).depth(3);
    for (double y : {44.0, 50.0, 56.0}) d.line_to({56, y}, {100, y}, 1, slate).detail();
    d.line_to({116, 58}, {146, 56}, 5, sea);
    d.ellipse({148, 50}, 5, 9, bark);
}

void big_tee(Drawing& d, const Moment& m) {
    const Shape& cup = d.box(1, 1, 63, m.height, candy, 3).depth(7);
    // The rings depend on the height: with 192 they run from 60 to 170, six in all, and the one
    // that would fall on 192 itself is left out. The rim at the top stays the same for any height.
    for (double y = 60; y < m.height; y += 22)
        d.line_to({0, y}, {64, y}, 1.6, shaded(candy)).detail().on(cup);
    d.box(1, 1, 63, 12, lit(candy), 3).flat();
}

// One of them stands everywhere at its hole

void palm(Drawing& d, const Moment&) {
    d.polygon({{28, 92}, {68, 92}, {62, 127}, {34, 127}}, honey, 4).depth(5);
    d.stroke(curve({{48, 94}, {44, 70}, {50, 46}}), {5, 4, 3}, cocoa);
    d.part();
    for (double angle : {100.0, 130.0, 160.0, 200.0, 230.0, 260.0}) {
        // A frond is 42 long. Its bend at 0.6 of the way is lifted by 9 and its tip lowered by 8,
        // so it rises first and then droops. It is 7 thick at the bend and 2 at the tip.
        const Point tip = Point{50, 46} + towards(angle) * 42;
        d.stroke(curve({{50, 46}, blend({50, 46}, tip, 0.6) + Point{0, -9}, tip + Point{0, 8}}), {3, 7, 2},
                 moss)
            .depth(3);
    }
}

void trophies(Drawing& d, const Moment&) {
    d.box(2, 2, 126, 158, bark, 5).depth(7);
    for (double y : {12.0, 60.0, 108.0}) {
        d.box(12, y, 116, y + 40, night, 2).flat();
        for (int i = 0; i < 3; ++i) {
            // The shelf's height is the second argument, so a shelf has its own gaps instead of
            // repeating those of the one above. The test comes before anything is begun for this
            // cup.
            if (scatter(i, int(y)) < 0.2) continue;  // lent to somebody
            const Point foot{30.0 + i * 34, y + 38};
            d.part();
            d.line_to(foot, foot + Point{0, -14}, 3, orange).flat();
            // The cup stands 14 above its foot and is 18 high. The foot is at y + 38, just inside
            // the shelf's 40.
            d.polygon(
                 {foot + Point{-11, -32}, foot + Point{11, -32}, foot + Point{5, -14}, foot + Point{-5, -14}},
                 honey, 3)
                .depth(3);
        }
    }
}

void parasol(Drawing& d, const Moment&) {
    d.line_to({96, 40}, {76, 158}, 3, paper);
    d.part();
    const Shape& cloth =
        d.blob({{10, 66}, {40, 16}, {100, 6}, {150, 34}, {170, 84}, {130, 66}, {92, 74}, {54, 58}}, candy)
            .depth(7);
    // The stripes share corners with the cloth's lower edge, (54, 58), (92, 74) and (130, 66). If
    // the cloth changes, these points have to follow.
    d.blob({{54, 58}, {70, 20}, {100, 6}, {92, 74}}, white).detail().on(cloth);
    d.blob({{130, 66}, {136, 30}, {160, 50}, {176, 90}}, white).detail().on(cloth);
    d.part();
    d.polygon({{20, 150}, {150, 150}, {168, 159}, {6, 159}}, sky, 2);
    d.part();  // forgotten in the sun
    d.ellipse({118, 146}, 26, 8, red);
    d.circle({146, 142}, 8, red);
    d.line_to({138, 140}, {154, 140}, 2.4, ink).flat();
}

void bucket(Drawing& d, const Moment& m) {
    d.ellipse({40, 92}, 36, 4, ice).flat();
    d.part();
    d.stroke(curve({{14, 44}, {40, 18}, {66, 44}}), {2}, slate);
    d.polygon({{10, 44}, {70, 44}, {62, 93}, {18, 93}}, steel, 4).depth(6);
    d.ellipse({40, 44}, 29, 6, sea).flat();
    // While the beat runs from 0 to 1 the drop falls from 2 to 38, which is the upper edge of the
    // water, an ellipse 6 high around 44. So it vanishes where it lands and the next one starts at
    // the top.
    d.line_to({40, 2 + 36 * m.beat}, {40, 6 + 36 * m.beat}, 2, ice).flat();  // from the gutter, always
}

void flowers(Drawing& d, const Moment& m) {
    for (int i = 0; i < 5; ++i) {
        const Point head{14.0 + i * 20, 30.0 + scatter(i) * 20};
        d.part();
        d.stroke(curve({{16.0 + i * 19, 78}, head + Point{3, 20}, head}), {2}, moss);
        // Only the ball sways, by twice the wave. Stem and leaf keep to the fixed head, and the
        // radius of 9 is large enough to cover the stem's end while the ball moves. The phase of
        // 0.2 per flower lets the movement pass along the bed.
        golf_ball(d, head + Point{m.wave(1, i * 0.2) * 2, 0}, 9);  // they have come up well this year
        d.ellipse(head + Point{-9, 26}, 8, 3, leaf, 30);
    }
}

// What one has to jump over

void sheep(Drawing& d, const Moment&) {
    for (double x : {22.0, 74.0}) d.line_to({x, 70}, {x, 93}, 5, bark);
    d.part();
    // The body reaches from 1 to 95 of the 96 units that the table gives this picture. Armchair
    // and sand castle do the same, so what one jumps over fills its picture from side to side.
    const Shape& wool = d.box(1, 1, 95, 80, hedge, 16).depth(9);
    clip(d, wool, {4, 4}, {92, 76});
    d.part();
    d.ellipse({20, 40}, 17, 21, bark).depth(4);
    paint_eyes(d, {18, 34}, 8, 5, {-0.3, 0});
    // side both places an ear and tilts it, by -20 or 20 degrees, so the two mirror each other.
    for (double side : {-1.0, 1.0}) d.ellipse({20 + side * 20, 28}, 9, 5, bark, side * 20);
}

void armchair(Drawing& d, const Moment&) {
    d.box(1, 1, 95, 70, brick, 6).depth(8);
    // Naming Point in the first element settles the type of the list, and the others can then do
    // with bare braces. Without it the loop wouldn't compile.
    for (Point button : {Point{34, 22}, {62, 22}, {48, 40}}) d.circle(button, 3, honey).flat();
    d.part();
    d.box(12, 56, 84, 84, red, 6).depth(5);
    for (double x : {1.0, 75.0}) d.box(x, 36, x + 20, 92, brick, 8).depth(4);
}

void sand_castle(Drawing& d, const Moment&) {
    const Shape& keep = d.polygon({{1, 95},
                                   {6, 16},
                                   {6, 1},
                                   {26, 1},
                                   {26, 12},
                                   {38, 12},
                                   {38, 1},
                                   {58, 1},
                                   {58, 12},
                                   {70, 12},
                                   {70, 1},
                                   {90, 1},
                                   {90, 16},
                                   {95, 95}},
                                  honey, 2)
                            .depth(8);
    d.ellipse({48, 90}, 15, 26, rust).flat().on(keep);
    for (double x : {24.0, 72.0}) d.box(x - 5, 34, x + 5, 52, rust, 4).flat();
}

void hats(Drawing& d, const Moment& m) {
    constexpr Color felts[] = {sea, candy, honey, teal, grape};
    // Hats are stacked from the floor up, 24 apart. A height of 96 takes exactly four. With 100 a
    // fifth is begun, whose crown reaches above the top edge.
    for (int i = 0; i * 24 < m.height; ++i) {
        const double y = m.height - i * 24;
        d.part();
        d.box(3, y - 24, 61, y - 4, felts[i % 5], 3).depth(4);
        // The brim covers the lowest 4 units of its own crown and rests on the crown of the hat
        // below, which ends at y. The colours start again after five hats.
        d.box(1, y - 8, 63, y, felts[i % 5], 4);
    }
}

void bin(Drawing& d, const Moment&) {
    // The balls come before the can. They reach from 1 to 23 and the can starts at 16, so their
    // lower parts are hidden and they seem to lie in it.
    for (int i = 0; i < 3; ++i) golf_ball(d, {16.0 + i * 16, 12}, 11);
    d.part();
    const Shape& can = d.polygon({{1, 16}, {63, 16}, {58, 95}, {6, 95}}, steel, 4).depth(7);
    for (double y : {36.0, 58.0, 80.0}) d.line_to({0, y}, {64, y}, 1.6, slate).detail().on(can);
    paint_eyes(d, {32, 46}, 10, 7, {0, -0.4});
}

// What one has to slide under: these fill the wall that hangs there

void big_piano(Drawing& d, const Moment& m) {
    d.box(1, 1, m.width - 1, m.height - 1, night, 8).depth(9);
    const Shape& keys = d.box(10, 70, m.width - 10, 100, white, 2);
    // A black key is 8 wide in a step of 16 and ends at 88, above the white edge at 100. A width
    // of 320 gives 18 of them, the last from 294 to 302.
    for (double x = 22; x < m.width - 14; x += 16) d.box(x, 70, x + 8, 88, ink).detail().on(keys);
    d.part();
    d.box(40, 14, m.width - 40, 54, paper, 2).depth(3);
    for (double y : {24.0, 34.0, 44.0}) d.line_to({50, y}, {m.width - 50, y}, 1, slate).detail();
    // The notes stand at fixed places and reach to x = 152. The sheet ends at m.width - 40, so it
    // takes a width of at least 192 to hold them.
    for (int i = 0; i < 5; ++i) d.circle({60.0 + i * 22, 22.0 + scatter(i) * 24}, 4, ink).detail();
}

void hull(Drawing& d, const Moment& m) {
    const Shape& planks =
        d.polygon({{1, 1}, {m.width - 1, 1}, {m.width - 12, m.height - 1}, {12, m.height - 1}}, cocoa, 8)
            .depth(12);
    // A plank's line starts left of the hull's slanted side and falls by 4 towards the right. How
    // many there are follows the height.
    for (double y = 24; y < m.height; y += 22)
        d.line_to({0, y}, {m.width, y + 4}, 1.6, bark).detail().on(planks);
    for (double x : {0.22, 0.5, 0.78}) {
        d.circle({m.width * x, 54}, 17, honey);
        d.circle({m.width * x, 54}, 11, ink).flat();
    }
    // The portholes are placed by shares of the width, and the middle one at 0.5 is where these
    // eyes look out. Changing that share or the height of 54 means moving the eyes too.
    paint_eyes(d, {m.width / 2, 54}, 4, 3);
    d.part();
    paint_text(d, "UNSINKABLE", {m.width / 2 - 84, 88}, 17, paper);
}

void wardrobe(Drawing& d, const Moment& m) {
    d.box(1, 1, m.width - 1, m.height - 1, tan, 5).depth(9);
    // Both doors are half the width less 16. With a width of 224 they run from 10 to 106 and from
    // 116 to 212, which leaves 10 between them for the knobs' middle post.
    for (double x : {10.0, m.width / 2 + 4})
        d.box(x, 12, x + m.width / 2 - 16, m.height - 10, cocoa, 4).flat();
    for (double side : {-1.0, 1.0}) d.circle({m.width / 2 + side * 10, 66}, 4, honey);
    d.part();  // one sleeve didn't get in
    d.stroke(curve({{52, 60}, {40, 84}, {52, 108}}), {9, 8, 7}, candy).depth(3);
    d.line_to({52, 112}, {56, 122}, 4, skin);
}

void sand_gate(Drawing& d, const Moment& m) {
    const Shape& wall = d.box(1, 1, m.width - 1, m.height - 1, honey, 3).depth(9);
    for (double x = 10; x < m.width; x += 48) d.box(x, 1, x + 22, 20, rust, 2).detail().on(wall);
    // The windows keep to a quarter and three quarters of the width, so the flag in the middle has
    // room however wide the gate is.
    for (double x : {0.25, 0.75}) d.box(m.width * x - 9, 44, m.width * x + 9, 84, rust, 9).flat();
    d.part();
    d.line_to({m.width / 2, 100}, {m.width / 2, 40}, 2, bark);
    d.polygon({{m.width / 2 + 2, 40}, {m.width / 2 + 34, 50}, {m.width / 2 + 2, 60}}, candy, 1);
}

void bunk(Drawing& d, const Moment& m) {
    d.box(1, 1, m.width - 1, m.height - 1, bark, 6).depth(8);
    const Shape& blanket = d.box(12, 40, m.width - 12, 104, sea, 12).depth(6);
    for (double x = 30; x < m.width; x += 44) d.box(x, 40, x + 14, 104, sky).detail().on(blanket);
    // The heads come after the blanket, so that they lie on its upper edge at 40. Nose and eyes
    // are offsets from x, with the nose 24 to the left, so both sleepers face the same way.
    for (double x : {56.0, m.width - 60}) {  // they sleep in turns, which hasn't worked
        d.part();
        d.ellipse({x, 40}, 30, 23, night).depth(5);
        d.ellipse({x - 24, 38}, 9, 7, candy);
        for (double eye : {-6.0, 8.0})
            d.stroke(curve({{x + eye - 5, 32}, {x + eye, 36}, {x + eye + 5, 32}}), {1.6}, white).detail();
    }
}

// What swallows balls

void mole(Drawing& d, const Moment&) {
    d.blob({{30, 286}, {60, 252}, {120, 262}, {190, 246}, {222, 286}}, bark).depth(6);
    d.part();
    const Shape& head =
        d.blob({{62, 286}, {48, 190}, {54, 96}, {110, 46}, {176, 62}, {212, 150}, {208, 286}}, night)
            .depth(14);
    d.ellipse({72, 196}, 58, 78, shaded(grape)).flat().on(head);
    d.part();
    // The mouth reaches from 12 to 116 while the head's outline begins near 48. It stands out to
    // the left of the face and therefore isn't attached to the head, unlike the belly above it.
    const Shape& mouth = d.ellipse({64, 200}, 52, 72, ink);  // open as a barn door
    d.ellipse({74, 252}, 40, 24, rose).detail().on(mouth);
    d.part();
    d.ellipse({44, 112}, 24, 18, candy).depth(5);
    for (double side : {-1.0, 1.0})
        d.stroke(curve({{92 + side * 20, 92}, {100 + side * 20, 86}, {108 + side * 20, 92}}), {3}, white)
            .detail();
    d.part();
    d.blob({{66, 62}, {112, 22}, {178, 40}, {186, 70}, {110, 66}}, leaf).depth(6);
    d.line_to({60, 68}, {110, 66}, 6, leaf);
    d.circle({126, 24}, 6, white);
    d.part();
    // The fingers come last, so that they lie over the heap of earth and the body. Their lower
    // ends are 16 apart and the upper ones 14, which spreads them a little.
    for (double finger : {0.0, 1.0, 2.0})
        d.line_to({150 + finger * 14, 270}, {140 + finger * 16, 284}, 6, candy);
}

void horn(Drawing& d, const Moment&) {
    d.polygon({{20, 4}, {84, 96}, {158, 118}, {158, 166}, {84, 190}, {20, 284}}, honey, 6).depth(12);
    // The rings follow the taper. At 96 the line goes from 100 to 186, and at 124 from 108.4 to
    // 177.6.
    for (double x : {96.0, 124.0})
        d.line_to({x, 100 + (x - 96) * 0.3}, {x, 186 - (x - 96) * 0.3}, 3, orange).detail();
    d.part();
    // The bell's opening is drawn over the tube's wide end. It reaches from 6 to 282, almost the
    // whole 288 of the picture, and the darker ellipse inside leaves a rim of 6 at the sides and
    // 12 above and below.
    d.ellipse({22, 144}, 18, 138, orange).depth(4);
    d.ellipse({24, 144}, 12, 126, ink).detail();
}

void vacuum(Drawing& d, const Moment&) {
    const Shape& sack =
        d.blob({{78, 270}, {70, 130}, {110, 62}, {166, 74}, {188, 170}, {180, 272}}, sea).depth(12);
    for (Point patch : {Point{120, 220}, {158, 190}})
        d.box(patch.x, patch.y, patch.x + 22, patch.y + 20, sky, 3).flat().on(sack);
    d.part();
    // The nozzle comes after the sack and covers where the two meet. Its opening runs from 21 to
    // 277 at the left edge of the picture.
    d.polygon({{6, 14}, {40, 96}, {96, 120}, {96, 180}, {40, 206}, {6, 284}}, slate, 6).depth(8);
    d.ellipse({10, 149}, 10, 128, ink).flat();
    d.part();
    paint_eyes(d, {136, 112}, 14, 11, {-0.3, 0.2});
    d.stroke(curve({{120, 140}, {136, 132}, {154, 140}}), {3}, ink).detail();  // it has had enough
    d.part();
    for (double x : {96.0, 164.0}) d.circle({x, 274}, 12, ink);
}

void hamper(Drawing& d, const Moment&) {
    d.polygon({{20, 96}, {2, 10}, {132, 2}, {150, 92}}, tan, 6).depth(7);  // its lid
    d.part();
    const Shape& basket = d.polygon({{8, 92}, {156, 92}, {146, 190}, {18, 190}}, cocoa, 6).depth(9);
    // Lines that lean 60 to the right on their way down. The first begins at -20, outside the
    // basket, because otherwise its lower left corner would stay without weave. They are attached
    // to the basket.
    for (int i = 0; i < 9; ++i)
        d.line_to({i * 22.0 - 20, 92}, {i * 22.0 + 40, 192}, 1.6, tan).detail().on(basket);
    // The dark ellipse lies across the basket's upper edge and makes it look open. The lid was
    // drawn at the very start and stays behind it.
    d.ellipse({82, 94}, 70, 9, ink).flat();
    d.part();
    d.polygon({{92, 90}, {158, 90}, {150, 132}, {128, 112}, {108, 134}}, candy, 3)
        .depth(3);  // the cloth hangs out
}

// The mill

void mill(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    const Shape& front = d.box(2, 8, w - 2, h - 1, paper, 4).depth(16);
    // Stripes are 48 wide with 48 of wall between them, as many as the width takes. The windows
    // further down have fixed places instead, so another width moves the stripes' end but not the
    // windows.
    for (double x = 30; x < w; x += 96) d.box(x, 8, x + 48, h, lit(candy, 0.35)).detail().on(front);
    d.box(0, 4, w, 26, candy, 4).flat();
    for (double x = 12; x < w; x += 40) d.circle({x, 28}, 15, candy).detail();
    d.part();
    for (Point window : {Point{84, 120}, {560, 120}, {84, 250}, {560, 250}}) {
        d.box(window.x - 26, window.y - 34, window.x + 26, window.y + 30, sea, 20).depth(4);
        d.line_to({window.x, window.y - 32}, {window.x, window.y + 28}, 2, white).detail();
        d.box(window.x - 34, window.y + 28, window.x + 34, window.y + 38, hedge, 3).flat();
    }
    d.part();  // a mouse lives here, and a very long one
    // The dark strip takes the lowest 32 units and the beam lies 1 unit over its upper edge. Both
    // hang on h, so the passage stays at the bottom for any height.
    d.box(0, h - 32, w, h, ink).detail();
    d.box(0, h - 37, w, h - 31, bark).detail();
    paint_text(d, "BACK DOOR", {w - 190, h - 66}, 17, bark);
}

void sails(Drawing& d, const Moment& m) {
    const Point hub{256, 256};
    for (int arm = 0; arm < 4; ++arm) {
        d.part();
        // A fresh Placement for each arm keeps the turns from adding up. During one beat the wheel
        // turns by 90 degrees, which is the distance between two arms: at 1, arm 0 stands where
        // arm 1 stood at 0. As the four arms are alike, the end of the beat passes into its start
        // without a jump.
        d.place = Placement{}.at(hub).turned(arm * 90 + m.beat * 90);
        d.line_to({0, 0}, {0, -236}, 6, bark);
        const Shape& slice = d.polygon({{8, -40}, {10, -240}, {84, -232}}, honey, 6).depth(6);
        d.polygon({{6, -222}, {6, -246}, {92, -238}, {80, -214}}, tan, 8).depth(4);
        for (Point piece : {Point{24, -188}, {50, -204}, {20, -136}, {36, -160}})
            d.circle(piece, 9, red).detail().on(slice);
    }
    // The hub mustn't turn. Without this line it would be placed relative to the last arm, and its
    // eyes would go round with the sails.
    d.place = {};
    d.part();
    d.circle(hub, 26, candy).depth(7);
    paint_eyes(d, hub + Point{0, -4}, 8, 6);
}

// Two faces. In the middle of this one hangs a nose that catches balls.

void face(Drawing& d, const Moment&) {
    constexpr Color tone = rgb(232, 176, 150);
    for (double side : {-1.0, 1.0}) d.ellipse({160 + side * 146, 104}, 13, 24, tone).depth(3);
    d.part();
    d.blob({{20, 104}, {40, 22}, {160, 6}, {280, 22}, {300, 104}, {270, 178}, {160, 190}, {50, 178}}, tone)
        .depth(14);
    d.part();
    for (double side : {-1.0, 1.0}) {
        const Point eye{160 + side * 84, 74};
        d.ellipse(eye, 26, 22, white).flat();
        // The pupils shift against side, from 76 to 85 and from 244 to 235, so both look towards
        // the nose in the middle.
        d.circle(eye + Point{-side * 9, 6}, 9, ink).detail();
        d.line_to(eye + Point{-26, -26}, eye + Point{26, -26}, 6, bark).flat();
    }
    d.ellipse({160, 168}, 46, 7, brick).flat();
}

// The other has a cold, and sneezes at a touch.
void cold_face(Drawing& d, const Moment&) {
    constexpr Color tone = rgb(176, 200, 150);
    paint_speech(d, "AAAH...", {4, 70}, 28, {240, 150});
    // The speech above is placed in the picture's own coordinates and has to come before this
    // shift. From here on 128 is added to x, so the tip of the nose at 550 ends up at 678.
    d.place = Placement{}.at({128, 0});
    d.part();
    const Shape& head = d.blob({{150, 316},
                                {104, 220},
                                {120, 96},
                                {220, 30},
                                {340, 34},
                                {410, 92},
                                {424, 170},
                                {404, 214},
                                {420, 250},
                                {396, 316}},
                               tone)
                            .depth(16);
    d.ellipse({196, 176}, 24, 36, shaded(tone, 0.15)).flat().on(head);
    d.part();
    d.ellipse({372, 254}, 36, 27, ink).flat();  // wide open
    d.part();
    // Two lines start 16 above and below 118 and meet at (372, 118), which makes the squeezed eye.
    for (const double up : {-1.0, 1.0})  // and its eye as shut as can be
        d.line_to({330, 118 + up * 16}, {372, 118}, 5, ink).detail();
    d.line_to({306, 66}, {392, 84}, 9, bark).flat();
    d.part();
    d.blob({{396, 140}, {440, 132}, {500, 150}, {546, 176}, {550, 214}, {500, 226}, {440, 214}, {398, 206}},
           candy)
        .depth(12);
    d.ellipse({500, 214}, 15, 7, ink).detail();
    d.stroke(curve({{352, 232}, {384, 220}, {424, 232}}), {5, 8, 5}, bark).depth(3);
}

void achoo(Drawing& d, const Moment&) {
    constexpr std::string_view sneeze = "CHOOO!";
    double x = 10;
    for (int i = 0; i < int(sneeze.size()); ++i) {  // louder and louder
        const double height = 44 + i * 11;
        // What paint_letter returns moves x on, with 10 as the gap, so letters of different width
        // still follow closely. The six heights go from 44 to 99, and half the height is taken off
        // 80 to keep the letters on one middle line while they grow.
        x += paint_letter(d, sneeze[i], {x, 80 - height / 2}, height, height / 6, white) + 10;
    }
    // Three different series for x, y and size, so that a drop's size has nothing to do with its
    // place.
    for (int drop = 0; drop < 16; ++drop)
        d.circle({scatter(drop) * 420, 10 + scatter(drop, 5) * 140}, 3 + scatter(drop, 9) * 5, ice).detail();
}

// The club house

void chandelier(Drawing& d, const Moment&) {
    for (double y = 4; y < 150; y += 18) d.ellipse({224, y}, 5, 10, honey).flat();
    d.part();  // parked
    d.box(120, 150, 128, 240, smoke);
    d.box(316, 150, 324, 240, smoke);
    d.box(104, 140, 342, 156, candy, 7).depth(5);
    d.part();
    d.polygon({{96, 238}, {100, 200}, {160, 196}, {170, 214}, {250, 214}, {256, 188}, {344, 188}, {352, 238}},
              white, 6)
        .depth(8);
    // The wheels come after the cart's body, whose lower edge is at 238, the same height as their
    // centres, so they cover it.
    for (double x : {134.0, 312.0}) {
        d.circle({x, 238}, 19, ink);
        d.circle({x, 238}, 8, smoke).flat();
    }
    d.part();
    d.polygon({{182, 200}, {236, 200}, {230, 174}, {186, 176}}, grape, 4);
    d.line_to({170, 214}, {154, 180}, 3, slate);
    d.box(262, 196, 300, 212, lemon, 3).flat();
    d.part();
    d.stroke(curve({{20, 262}, {70, 330}, {224, 352}, {378, 330}, {428, 262}}), {6, 7, 9, 7, 6}, honey)
        .depth(4);
    for (int i = 0; i < 7; ++i) {
        // Seven candles, 68 apart, go from 20 to 428, which are the ends of the hoop above.
        // Changing their number or step means changing the hoop.
        const double x = 20 + i * 68;
        d.box(x - 6, 262, x + 6, 292, cream, 2).flat();
        d.ellipse({x, 256}, 5, 8, orange).flat();
    }
    d.ellipse({224, 366}, 12, 16, honey).depth(4);
}

void chain(Drawing& d, const Moment&) {
    // Links at 8, 24, 40 and 56 in a picture 64 high. If copies hang below one another, the next
    // link falls at 72, again 16 further on. With a half height of 9 the links overlap by 2.
    for (double y = 8; y < 64; y += 16) d.ellipse({16, y}, 5, 9, honey).flat();
}

void portrait(Drawing& d, const Moment& m) {
    constexpr Color coats[] = {sea, brick, moss, grape};
    d.box(2, 2, 126, 158, honey, 4).depth(5);
    // The frame is used as an index without a check and has to be from 0 to 3. The hat takes the
    // next colour, and % 4 brings the last one back to the first.
    const Shape& canvas = d.box(14, 14, 114, 146, shaded(coats[m.frame], 0.5), 2);
    d.ellipse({64, 146}, 46, 44, coats[m.frame]).flat().on(canvas);
    d.part();
    // Frame and coat are done by now, and the ball stands in for the face. Leaving here skips
    // skin, eyes, moustache and hat.
    if (m.frame == 3) return golf_ball(d, {64, 76}, 27);  // he was the best of them
    d.ellipse({64, 76}, 23, 28, skin).depth(5);
    // Frames 0, 1 and 2 give a look of -1, 0 and 1: left, straight ahead and right.
    paint_eyes(d, {64, 70}, 9, 5, {m.frame - 1.0, 0});
    d.stroke(curve({{46, 90}, {64, 84}, {82, 90}}), {5, 4, 5}, m.frame ? smoke : bark);
    d.part();
    d.blob({{38, 56}, {52, 36}, {86, 38}, {92, 56}}, coats[(m.frame + 1) % 4]).depth(3);
}

// The lake

void swan(Drawing& d, const Moment&) {
    const Shape& hull =
        d.blob({{20, 158}, {14, 96}, {44, 70}, {120, 66}, {156, 84}, {146, 158}}, white).depth(10);
    d.blob({{60, 130}, {70, 92}, {130, 82}, {150, 104}, {112, 138}}, smoke).flat().on(hull);
    d.part();
    // The neck is drawn over the body it starts in, and its last point at (50, 20), 12 thick,
    // serves as the head. Beak and eye are placed around that point.
    d.stroke(curve({{32, 100}, {14, 60}, {26, 20}, {50, 20}}), {13, 11, 10, 12}, white).depth(6);
    d.polygon({{60, 12}, {84, 26}, {60, 32}}, orange, 3);
    d.circle({50, 17}, 3, ink).detail();
    d.part();
    paint_text(d, "7", {86, 94}, 24, candy);
}

// Six points around the middle, all multiples of size. For 22 the heart is 44 wide, its tip lies
// 19.8 below the middle, the two bows 17.6 above it and the notch 8.8 above it. Its depth is a
// fifth of the size.
void heart(Drawing& d, Point middle, double size, Color color) {
    d.blob({middle + Point{0, size * 0.9}, middle + Point{-size, -size * 0.1},
            middle + Point{-size * 0.55, -size * 0.8}, middle + Point{0, -size * 0.4},
            middle + Point{size * 0.55, -size * 0.8}, middle + Point{size, -size * 0.1}},
           color)
        .depth(size / 5);
}

void heart_lamp(Drawing& d, const Moment& m) {
    d.line_to({32, 0}, {32, m.height - 50}, 1.6, honey).flat();
    // The glow lies behind the heart and is the part that pulses, around 0.35 by a tenth of the
    // wave. Lamp and cord are measured from the bottom, so a taller picture just gets a longer
    // cord.
    d.ellipse({32, m.height - 32}, 31, 31, lemon).see_through(0.35 + 0.1 * m.wave()).soft(8).detail();
    d.part();
    heart(d, {32, m.height - 32}, 22, candy);
}

void cupid(Drawing& d, const Moment& m) {  // he still plays his arrows with an iron
    // The wings beat together, as they share one wave, and side mirrors their place and tilt. The
    // body doesn't move with them.
    for (double side : {-1.0, 1.0})
        d.ellipse({64 + side * 30, 44 + 4 * m.wave()}, 20, 11, white, side * -24).depth(3);
    d.part();
    d.ellipse({64, 62}, 22, 25, skin).depth(6);
    d.box(44, 66, 84, 84, white, 6).flat();
    for (double leg : {54.0, 76.0}) d.line_to({leg, 82}, {leg + 8, 102}, 6, skin);
    d.part();
    d.circle({66, 28}, 18, skin).depth(4);
    d.blob({{48, 24}, {56, 8}, {78, 8}, {86, 24}}, honey);
    paint_eyes(d, {70, 30}, 6, 4, {0.4, 0.2});
    d.part();
    d.line_to({84, 62}, {114, 30}, 3, steel);
    d.line_to({114, 30}, {124, 38}, 4, slate);
    heart(d, {112, 74}, 8, red);
}

void love_sign(Drawing& d, const Moment&) {
    d.box(2, 14, 254, 94, grape, 10).depth(6);
    paint_text(d, "TUNNEL", {22, 24}, 26, candy);
    paint_text(d, "OF LOVE", {92, 58}, 24, white);
    d.part();
    heart(d, {46, 70}, 16, red);
}

void lighthouse(Drawing& d, const Moment&) {
    d.box(150, 20, 266, 130, lemon, 8).depth(6);
    d.polygon({{132, 26}, {208, 0}, {284, 26}}, candy, 4);
    d.part();
    const Shape& tower = d.box(2, 128, 414, 414, white, 6).depth(18);
    // The bands are 44 high and 96 apart, which leaves 52 of white between them. They run from
    // edge to edge, slightly wider than the tower they are attached to. The face has to come after
    // them, or they would paint over it.
    for (double y : {176.0, 272.0, 368.0}) d.box(0, y, 416, y + 44, candy).detail().on(tower);
    d.part();
    paint_eyes(d, {208, 232}, 50, 28, {-0.3, 0.4});
    d.ellipse({208, 318}, 26, 30, ink).flat();  // who put an island here?
}

void wreck(Drawing& d, const Moment&) {
    d.line_to({150, 10}, {170, 130}, 6, bark);
    d.polygon({{156, 22}, {250, 60}, {172, 100}}, shaded(paper, 0.2), 4).depth(4);
    d.part();
    // The hull follows mast and sail so that it hides the mast's foot, which ends at 130.
    const Shape& hull =
        d.polygon({{6, 110}, {60, 118}, {270, 96}, {344, 64}, {300, 188}, {50, 190}}, cocoa, 10).depth(12);
    for (double y : {130.0, 150.0, 170.0}) d.line_to({0, y + 6}, {352, y - 20}, 1.6, bark).detail().on(hull);
    for (double x : {90.0, 160.0, 230.0}) d.circle({x, 144}, 11, ink).detail();
    d.part();
    // The ball sits in the middle porthole of the three, at 160. Its radius is 8 and the hole's
    // 11, so a dark ring stays visible.
    golf_ball(d, {160, 142}, 8);
}

void lost_balls(Drawing& d, const Moment&) {
    for (int i = 0; i < 12; ++i) {
        // A heap of six, four and two. i = 7 is in row 1 at place 1, so it lies at x = 30 + 14 +
        // 27 = 71 and y = 56. A row starts 14 further in, about half the step of 27, and rests in
        // the gaps below. The lower rows are drawn first.
        const int row = i < 6 ? 0 : i < 10 ? 1 : 2, place = i - (row == 0 ? 0 : row == 1 ? 6 : 10);
        d.part();
        golf_ball(d, {30.0 + row * 14 + place * 27, 80.0 - row * 24}, 15);
    }
}

void crowd(Drawing& d, const Moment& m) {
    constexpr Color shirts[] = {sea, candy, honey, teal, grape};
    for (int i = 0; i < 5; ++i) {
        // The negative half of the wave is cut to 0, so everyone stands still for a while between
        // two jumps. The phase of 0.37 keeps neighbours apart. hop is taken off the height of
        // body, head, hat and eyes alike, and leaving one out would pull the figure to pieces.
        const double x = 34 + i * 62, hop = std::max(0.0, m.wave(1, i * 0.37)) * 9;
        d.part();
        d.ellipse({x, 122 - hop}, 24, 34, shirts[i]).depth(5);
        d.circle({x, 76 - hop}, 17, i % 2 ? tan : skin).depth(4);
        d.blob({{x - 18, 70 - hop}, {x - 8, 54 - hop}, {x + 14, 56 - hop}, {x + 18, 70 - hop}},
               shirts[(i + 2) % 5])
            .flat();
        paint_eyes(d, {x, 78 - hop}, 6, 4, {0.4, 0});
    }
    // One row of the table gives this drawing two names, and the steward with his sign is added
    // only when this test holds.
    if (!m.says("crowd")) return;
    d.part();  // the steward is the loudest
    d.line_to({190, 40}, {190, 104}, 3, bark);
    d.box(148, 6, 232, 40, paper, 4).depth(3);
    paint_text(d, "HUSH", {157, 14}, 17, brick);
}

// Bunkers, and the clipped heads over them

void rake(Drawing& d, const Moment&) {
    d.line_to({10, 20}, {96, 84}, 4, tan);
    d.line_to({84, 92}, {110, 70}, 4, steel);
    // The tines' feet follow the rake's head, from (86, 91) to (107, 73), and their tips rise more
    // slowly than the feet, so the tines get longer towards the right.
    for (int i = 0; i < 4; ++i)
        d.line_to(Point{86.0 + i * 7, 91.0 - i * 6}, Point{94.0 + i * 7, 95.0 - i * 4}, 2, steel).flat();
}

void bust(Drawing& d, const Moment& m) {
    const Shape& head = d.box(4, 2, 220, 158, hedge, 26).depth(14);
    clip(d, head, {6, 4}, {218, 156});
    d.part();
    for (double side : {-1.0, 1.0}) {
        const Point eye{112 + side * 44, 62};
        // Frame 1 has its eyes shut and frame 2 looks to the left. The other frames look to the
        // right.
        if (m.frame == 1) {
            paint_bend(d, eye, 18, 8, 3, shaded(hedge, 0.7));
        } else {
            d.ellipse(eye, 20, 16, lit(hedge, 0.7)).flat();
            d.circle(eye + Point{m.frame == 2 ? -8.0 : 8.0, -6}, 7, shaded(hedge, 0.8)).detail();
        }
        // The 3 changes sign with side, which lowers the inner ends of both brows: they lie 19
        // above the eye and the outer ends 25, for a stern look.
        d.line_to(eye + Point{-22, -22 + side * 3}, eye + Point{22, -22 - side * 3}, 5, shaded(hedge, 0.5))
            .flat();
    }
    d.stroke(curve({{112, 66}, {98, 98}, {118, 100}}), {5, 6, 5}, shaded(hedge, 0.4)).flat();
    // y grows downwards, so a middle of 140 below corners at 128 is a smile, which frame 3 gets.
    // With 118 the mouth bends the other way.
    d.stroke(curve({{80, 128}, {112, m.frame == 3 ? 140.0 : 118.0}, {146, 128}}), {4}, shaded(hedge, 0.7))
        .detail();
}

// The terraces, where some have waited for long

void waiting(Drawing& d, const Moment& m) {
    d.box(6, 70, 154, 80, paper, 3);
    for (double x : {20.0, 140.0}) d.line_to({x, 80}, {x, 110}, 4, slate);
    d.part();
    const Point neck{80, 44};
    d.line_to(neck, {78, 70}, 3, cream);
    for (double y : {50.0, 57.0, 64.0}) d.line_to({68, y}, {90, y}, 2, cream).flat();
    // Thigh and shin are one stroke, from the hip at (80, 70) over the knee down to 106. The two
    // knees, 10 apart, are what tells the legs from each other.
    for (double knee : {94.0, 104.0}) d.stroke({{80, 70}, {knee, 72}, {knee + 2, 106}}, {3}, cream);
    d.part();
    d.ellipse({80, 28}, 15, 16, cream).depth(3);
    for (double side : {-1.0, 1.0}) d.circle({80 + side * 6, 28}, 4, ink).detail();
    d.part();
    d.blob({{64, 22}, {74, 6}, {94, 8}, {98, 22}}, candy).depth(3);
    // One thing for each of the first three frames. A higher frame shows the skeleton without any
    // of them.
    if (m.frame == 0) d.line_to({58, 50}, {48, 106}, 2, steel);                     // the club in his hand
    if (m.frame == 1) d.box(96, 46, 122, 64, smoke, 2).flat();                      // the paper of that day
    if (m.frame == 2) d.stroke(curve({{70, 50}, {50, 40}, {62, 28}}), {3}, cream);  // he thinks about it
}

void podium(Drawing& d, const Moment& m) {
    d.box(4, 14, 124, 95, paper, 4).depth(8);
    d.box(0, 6, 128, 20, candy, 4).flat();
    // Frames count from 0 and places from 1, so frame 0 is the winner's step.
    paint_text(d, std::to_string(m.frame + 1), {52, 34}, 42, candy);
}

// Who should throw players up here is at his table on the next terrace.
void lunch_sign(Drawing& d, const Moment& m) {
    for (const double x : {40.0, 216.0}) d.line_to({x, 60}, {x, m.height}, 5, bark);
    d.part();
    d.box(2, 4, m.width - 2, 104, paper, 8).depth(7);
    paint_centred(d, "BACK IN", {m.width / 2, 18}, 28, candy);
    paint_centred(d, "5 MINUTES", {m.width / 2, 62}, 28, candy);
    // A cobweb in the lower right corner. Thread 0 goes from 100 at the side to 52 left of the
    // edge, thread 3 from 58 to 16 left of it. The higher one starts, the nearer to the corner it
    // ends, so the threads cross.
    for (int thread = 0; thread < 4; ++thread)  // which was some time ago
        d.line_to({m.width - 4, 100.0 - thread * 14}, {m.width - 52 + thread * 12, 104}, 1, smoke).detail();
}

void lunch(Drawing& d, const Moment& m) {
    const Shape& cheese =
        d.polygon({{120, 262}, {128, 142}, {236, 96}, {306, 130}, {314, 262}}, honey, 14).depth(14);
    for (Point hole : {Point{146, 236}, {288, 166}, {170, 146}})
        d.ellipse(hole, 13, 10, orange).detail().on(cheese);
    // The look of -1 turns both eyes fully to the left. The brows are mirrored by side and slope
    // down from 118 outside to 132 inside.
    paint_eyes(d, {222, 158}, 34, 19, {-1, 0.1});
    for (const double side : {-1.0, 1.0})  // and looks who is coming
        d.line_to({222 + side * 44, 118}, {222 + side * 12, 132}, 5, bark).flat();
    d.part();
    d.polygon({{176, 196}, {268, 196}, {222, 250}}, white, 4).depth(3);  // a napkin
    d.part();
    d.line_to({128, 214}, {78, 176}, 8, honey);
    d.line_to({78, 200}, {78, 136}, 3, steel);
    for (const double tine : {-7.0, 0.0, 7.0}) d.line_to({78 + tine, 142}, {78 + tine, 118}, 2, steel);
    d.part();
    // The table top comes after the cheese, which reaches down to 262, and so puts him behind the
    // table. It ends at m.width - 40, and the pie's plate reaches to 376, so the width has to be
    // at least 416 for the plate to stand on it.
    d.box(40, 232, m.width - 40, 244, candy, 3).depth(4);
    for (const double x : {64.0, m.width - 64}) d.line_to({x, 244}, {x, m.height}, 6, bark);
    d.part();
    d.ellipse({334, 230}, 42, 7, white);
    d.polygon({{300, 226}, {368, 226}, {352, 186}}, tan, 6).depth(5);  // a pie
    paint_speech(d, "I'M AT LUNCH!", {66, 4}, 30, {236, 92});
}

void mole_home(Drawing& d, const Moment& m) {
    if (m.frame == 0) {  // in bed
        d.box(10, 66, 240, 116, sea, 8).depth(7);
        d.box(4, 40, 20, 126, bark, 4);
        d.box(234, 60, 248, 126, bark, 4);
        d.part();
        // The sleeper's head follows the blanket and both bedposts, and the cap comes last, with
        // its tip hanging off to the right at (98, 30).
        d.ellipse({52, 62}, 26, 20, night).depth(5);
        d.ellipse({30, 58}, 9, 7, candy);
        for (double x : {50.0, 64.0})
            d.stroke(curve({{x - 5, 56}, {x, 60}, {x + 5, 56}}), {1.6}, white).detail();
        d.polygon({{54, 46}, {74, 50}, {98, 30}}, lemon, 3);
    } else if (m.frame == 1) {  // a collection
        d.box(10, 6, 246, 126, bark, 4).depth(6);
        for (double y : {14.0, 52.0, 90.0}) {
            d.box(18, y, 238, y + 32, shaded(cocoa, 0.5), 2).flat();
            // As with the trophies, the shelf's height is the second argument and gives a shelf
            // gaps of its own. Here the test is the other way round: a ball is drawn when the
            // value is above 0.25.
            for (int i = 0; i < 6; ++i)
                if (scatter(i, int(y)) > 0.25) golf_ball(d, {38.0 + i * 36, y + 20}, 11);
        }
    } else {  // what is on?
        d.box(20, 52, 104, 118, slate, 6).depth(5);
        d.box(28, 60, 96, 104, leaf, 6).flat();
        golf_ball(d, {70, 92}, 6);
        d.part();
        d.blob({{150, 122}, {146, 66}, {176, 54}, {238, 70}, {244, 122}}, brick).depth(8);
        d.ellipse({190, 62}, 24, 20, night).depth(5);
        d.ellipse({168, 60}, 8, 6, candy);
    }
}

// Here and there

void picnic(Drawing& d, const Moment&) {
    const Shape& cloth = d.polygon({{30, 70}, {194, 70}, {222, 94}, {2, 94}}, white, 2);
    // The stripes widen towards the viewer as the cloth does: 10 wide and 21 apart at the back, 14
    // wide and 28 apart in front. Stripe 7 goes from 177 at the back to 198 in front.
    for (int i = 0; i < 8; ++i)
        d.polygon({{30.0 + i * 21, 70}, {40.0 + i * 21, 70}, {16.0 + i * 28, 94}, {2.0 + i * 28, 94}}, candy)
            .detail()
            .on(cloth);
    d.part();
    d.polygon({{60, 74}, {66, 34}, {78, 34}, {84, 74}}, red, 4).depth(3);
    d.box(68, 24, 76, 36, leaf, 2);
    d.part();
    d.ellipse({136, 76}, 38, 7, smoke).flat();
    d.ellipse({136, 62}, 26, 15, orange).depth(5);
    golf_ball(d, {136, 46}, 8);
}

void kiosk(Drawing& d, const Moment&) {
    d.box(14, 60, 242, 222, paper, 4).depth(9);
    d.box(30, 86, 226, 150, ink, 3).flat();
    d.box(20, 148, 236, 162, tan, 3);
    d.part();
    // Eight flaps of 32 make 256, the picture's full width, so the awning stands out beyond the
    // walls, which begin at 14. Even ones are candy and odd ones white.
    for (int i = 0; i < 8; ++i)
        d.blob(
             {{i * 32.0, 30}, {i * 32.0 + 32, 30}, {i * 32.0 + 32, 66}, {i * 32.0 + 16, 78}, {i * 32.0, 66}},
             i % 2 ? white : candy)
            .depth(3);
    d.part();
    d.stroke({{84, 18}, {172, 18}}, {15}, tan);
    d.stroke(curve({{66, 12}, {128, 6}, {190, 12}}), {8}, rust);
    d.part();
    paint_text(d, "BACK IN 5", {60, 182}, 20, brick);
}

void cup(Drawing& d, const Moment&) {
    // The handles come first, because both their ends lie where the bowl will cover them: the
    // upper ones at 94 and 354, inside its rim from 84 to 364.
    for (double side : {-1.0, 1.0})
        d.stroke(curve({{224 + side * 130, 90},
                        {224 + side * 192, 100},
                        {224 + side * 180, 220},
                        {224 + side * 96, 260}}),
                 {15}, orange)
            .depth(5);
    d.part();
    const Shape& bowl = d.blob({{84, 34}, {364, 34}, {340, 240}, {224, 340}, {108, 240}}, honey).depth(26);
    d.ellipse({150, 140}, 16, 76, lemon, 8).detail().on(bowl);
    d.ellipse({224, 36}, 142, 20, rust).flat();
    d.part();
    d.polygon({{204, 326}, {244, 326}, {252, 420}, {196, 420}}, orange, 5).depth(8);
    d.box(120, 416, 328, 510, bark, 6).depth(10);
    d.box(160, 440, 288, 484, honey, 4).flat();
    paint_text(d, "LAST", {178, 452}, 20, bark);
}

// She has dozed off on her towel. What players run on is her outline: nose, neck, shoulders, hips and tail.
void dinosaur(Drawing& d, const Moment& m) {
    // Turns cells of 32 into picture points. The outlines are given in cells, while sizes of
    // strokes and ellipses stay in points, so a number inside cell() weighs 32 times as much as
    // one outside.
    const auto cell = [](double x, double y) { return Point{x * 32, y * 32}; };
    const Shape& towel = footing(d, {cell(13, 15.6), cell(15, 13), cell(23, 5), cell(25, 15.6)}, paper, 3);
    for (int i = 0; i < 5; ++i)
        d.line_to(cell(15 + i * 2, 16), cell(15 + i * 2, 3), 15, candy).detail().on(towel);
    d.part();
    // The outline goes along the back from the nose at the left to the tip of the tail at (70.5,
    // 9), and then returns along the underside. Its order matters, as the points are joined one
    // after the other.
    const Shape& body =
        footing(d,
                {cell(2, 15),    cell(8, 12),  cell(14, 12),     cell(23, 3),    cell(27, 1),  cell(32, 1),
                 cell(36, 3),    cell(45, 3),  cell(45, 0),      cell(53, 0),    cell(62, 9),  cell(70.5, 9),
                 cell(63, 10.6), cell(59, 12), cell(55, 15.6),   cell(25, 15.6), cell(23, 13), cell(22.6, 10),
                 cell(23, 7),    cell(15, 15), cell(13.6, 15.6), cell(2, 15.6)},
                hedge, 6)
            .depth(22);
    for (const Point spot : {cell(20.4, 7.6), cell(24.4, 4.4), cell(29.5, 3.2), cell(34.4, 5), cell(40, 5.4),
                             cell(47.6, 2.6), cell(52.4, 3), cell(56.6, 6.6), cell(61, 10)})
        d.ellipse(spot, 40, 26, shaded(hedge, 0.2), 20).detail().on(body);
    // The rectangle is 2176 by 512 points and therefore holds 2652 tufts. It covers far more than
    // the body, to which the tufts are attached.
    clip(d, body, cell(2, 0), cell(70, 16));
    d.blob({cell(23, 17), cell(25, 13), cell(38, 12.4), cell(52, 13.4), cell(56, 17)}, lit(hedge, 0.45))
        .detail()
        .on(body);
    for (const double x : {30.0, 49.0}) {  // folded legs, and three toes each
        d.part();
        d.blob({cell(x - 3, 15.4), cell(x - 2.6, 9), cell(x + 1, 6.8), cell(x + 4.4, 9.6), cell(x + 4, 15.4)},
               shaded(hedge, 0.08))
            .depth(14);
        d.box(x * 32 - 170, 14 * 32, x * 32 + 90, 15.6 * 32, shaded(hedge, 0.08), 20).depth(8);
        for (int toe = 0; toe < 3; ++toe) d.ellipse(cell(x - 4.6 + toe * 1.1, 15.1), 15, 11, cream).flat();
    }
    d.part();
    d.stroke(curve({cell(2.6, 15), cell(6, 15.1), cell(9, 14.8), cell(10.4, 14)}), {4}, ink).detail();
    d.ellipse(cell(4.3, 14.2), 6, 4, ink).detail();
    // The sunglasses: first the bow along the head, then two lenses over it.
    d.line_to(cell(7, 13.1), cell(13.6, 13), 5, ink).flat();
    for (const double x : {7.9, 10.5}) {
        d.ellipse(cell(x, 13.5), 33, 20, ink).flat();
        // The glint is sky for most of the time and turns white only near the top of the wave, so
        // it flashes briefly.
        d.line_to(cell(x - 0.4, 13.6), cell(x + 0.2, 13.1), 3, m.wave() > 0.9 ? white : sky).detail();
    }
}

// She holds her trunk down to whoever wants a ride. What players run on is her outline.
void elephant(Drawing& d, const Moment&) {
    const auto cell = [](double x, double y) { return Point{x * 32, y * 32}; };
    const Color hide = rgb(240, 150, 186), shadow = rgb(26, 58, 58);
    const Shape& body = footing(d,
                                {cell(2, 15), cell(6, 14), cell(14, 6), cell(16, 6), cell(19, 3), cell(26, 3),
                                 cell(28, 5), cell(32, 5), cell(35, 2), cell(59, 2), cell(63, 4),
                                 cell(69, 10), cell(69, 15.9), cell(2, 15.9)},
                                hide, 6)
                            .depth(20);
    // The legs aren't drawn as such. They are what the two dark shapes leave of the body: the
    // first ends at 28 and the second runs from 38 to 55. The feet further down start at 28 and 55
    // for that reason.
    d.polygon({cell(7.4, 16), cell(15, 10.6), cell(20, 11.6), cell(27, 10.4), cell(28, 16)}, shadow, 20)
        .detail()
        .on(body);
    d.polygon({cell(38, 16), cell(38.6, 12.6), cell(45, 13.4), cell(54, 12.4), cell(55, 16)}, shadow, 20)
        .detail()
        .on(body);
    // From one wrinkle to the next it goes 1.7 to the right and about 1.5 up, along the slope of
    // the trunk. If the trunk's outline changes, these steps have to change too.
    for (int i = 0; i < 6; ++i)  // wrinkles
        d.stroke(curve({cell(5.4 + i * 1.7, 14.2 - i * 1.55), cell(6.6 + i * 1.7, 14.3 - i * 1.5),
                        cell(7.2 + i * 1.7, 15.2 - i * 1.5)}),
                 {3}, shaded(hide, 0.25))
            .detail()
            .on(body);
    for (const double x : {28.0, 33.6, 55.0, 62.0}) {
        if (x == 33.6 || x == 62)
            d.line_to(cell(x - 0.6, 12), cell(x - 0.6, 16), 3, shaded(hide, 0.3)).detail();
        for (int toe = 0; toe < 3; ++toe)
            d.ellipse(cell(x + 1 + toe * 1.5, 15.6), 20, 15, cream).detail().on(body);
    }
    d.part();  // a blanket, for the castle on her back
    const Shape& blanket =
        footing(d, {cell(37, 2), cell(52, 2), cell(51, 9.4), cell(44.5, 10.6), cell(38, 9.4)}, red, 6)
            .depth(8);
    d.stroke({cell(38.2, 8.4), cell(44.5, 9.5), cell(50.8, 8.4)}, {7}, honey).detail().on(blanket);
    // The comparison counts as 0 or 1, so the two middle balls hang one cell lower: the heights
    // are 5.2, 6.2, 6.2 and 5.2. That follows the curve of the blanket's lower edge.
    for (int i = 0; i < 4; ++i) golf_ball(d, cell(40 + i * 3, 5.2 + (i == 1 || i == 2)), 17);
    d.part();
    footing(d, {cell(16.4, 9.6), cell(18, 10.4), cell(15.4, 13), cell(10.6, 13.4), cell(14, 12)}, white, 12)
        .depth(5);
    d.part();
    d.blob({cell(26, 4.4), cell(31, 6.6), cell(35, 8), cell(33.4, 12), cell(28.6, 13), cell(25, 9)}, hide)
        .depth(12);
    d.blob({cell(27, 6), cell(31, 7.8), cell(33, 9), cell(31.4, 11.4), cell(28.8, 11.6), cell(26.6, 8.6)},
           candy)
        .detail();
    d.part();
    d.ellipse(cell(20.4, 6.6), 25, 30, white).flat();
    d.circle(cell(20.1, 6.9), 12, ink).detail();
    for (int i = 0; i < 3; ++i)
        d.line_to(cell(20.2 + i * 0.5, 5.7), cell(20.2 + i * 0.8, 4.9), 3, ink).detail();
    d.ellipse(cell(22, 9), 30, 14, candy).detail().on(body);
}

// A mole and a hippo pull at a rail, and neither lets go. One runs up his back, and over hers.
void strained_eye(Drawing& d, Point at, double ahead) {
    d.stroke({at + Point{-ahead * 16, -14}, at + Point{ahead * 14, 0}, at + Point{-ahead * 16, 14}},
             {5, 5, 5}, white)
        .detail();
}

void tug_mole(Drawing& d, const Moment&) {
    const auto cell = [](double x, double y) { return Point{x * 32, y * 32}; };
    const Color fur = rgb(92, 72, 138);
    // The rail comes first, so that the body and later the paws cover its lower end and he seems
    // to hold it. tug_hippo begins in the same way with its own end.
    d.stroke({cell(30.4, 1.6), cell(27, 6.4)}, {7, 7}, tan);
    d.part();
    const Shape& body =
        footing(d, {cell(0.2, 11.9), cell(18, 3), cell(28, 3), cell(28, 11.9)}, fur, 8).depth(18);
    d.polygon({cell(12, 12), cell(17, 7.6), cell(22, 8.4), cell(23, 12)}, lit(fur, 0.25), 30)
        .detail()
        .on(body);
    // The cap shares its upper edge with the back, (18, 3) to (28, 3), so it doesn't change the
    // outline that one runs over.
    d.polygon({cell(16, 4.2), cell(18, 3), cell(28, 3), cell(28, 4.1)}, leaf).detail().on(body);
    d.line_to(cell(16, 4.3), cell(28, 4.3), 5, shaded(leaf)).detail().on(body);
    strained_eye(d, cell(22.6, 5.4), 1);
    strained_eye(d, cell(25.2, 5.4), -1);
    d.part();
    d.ellipse(cell(27.1, 5.6), 27, 22, candy).depth(6);
    d.part();
    d.box(24.6 * 32, 6.6 * 32, 27.9 * 32, 7.9 * 32, white, 5).flat();
    for (const double x : {25.4, 26.2, 27.0}) d.line_to(cell(x, 6.7), cell(x, 7.8), 2, ink).detail();
    d.part();  // his paws, and a foot against the ground
    d.stroke(curve({cell(18.4, 8), cell(22, 10), cell(26.6, 8.6)}), {26}, lit(fur, 0.12)).depth(8);
    // The fingers start 0.4 apart and end 0.5 apart, so they spread a little around the rail.
    for (int i = 0; i < 3; ++i)
        d.line_to(cell(26.6, 8.1 + i * 0.4), cell(27.7, 8 + i * 0.5), 6, candy).flat();
    d.part();
    d.ellipse(cell(25.6, 11.3), 66, 24, candy).depth(6);
}

void tug_hippo(Drawing& d, const Moment&) {
    const auto cell = [](double x, double y) { return Point{x * 32, y * 32}; };
    const Color hide = rgb(236, 120, 96);
    d.stroke({cell(0.6, 0.6), cell(4, 6)}, {7, 7}, tan);
    d.part();
    // The back is level at 2, and the head has no outline of its own. Eyes, ear and muzzle are
    // laid onto the one block, with the muzzle last because it covers the most.
    const Shape& body =
        footing(d, {cell(3, 2), cell(22, 2), cell(22, 10.9), cell(3, 10.9)}, hide, 10).depth(18);
    d.polygon({cell(13, 11), cell(13.6, 9), cell(17.6, 9), cell(18, 11)}, night, 12).detail().on(body);
    d.stroke(curve({cell(21.4, 4), cell(20.6, 5), cell(21.4, 6)}), {5}, shaded(hide)).detail().on(body);
    strained_eye(d, cell(9.4, 3.7), 1);
    strained_eye(d, cell(12, 3.7), -1);
    d.ellipse(cell(14.6, 3.4), 26, 20, shaded(hide, 0.15)).flat().on(body);
    d.ellipse(cell(14.6, 3.5), 14, 11, candy).detail().on(body);
    d.part();
    const Shape& muzzle = d.box(3 * 32, 4.6 * 32, 10.4 * 32, 9.6 * 32, lit(hide, 0.2), 50).depth(12);
    for (const double x : {4.8, 6.6}) d.ellipse(cell(x, 5.5), 11, 8, shaded(hide, 0.5)).detail().on(muzzle);
    d.line_to(cell(3, 7), cell(9.4, 7.2), 5, shaded(hide, 0.5)).detail().on(muzzle);
    for (const double x : {3.7, 6.4}) d.box(x * 32, 7.1 * 32, x * 32 + 34, 8.3 * 32, white, 6).flat();
    d.part();
    // Three toes for each of the three feet, at 10.6, just above the body's lower edge at 10.9.
    for (const double x : {6.0, 10.6, 19.4})
        for (int toe = 0; toe < 3; ++toe) d.ellipse(cell(x + toe * 0.8, 10.6), 13, 10, cream).flat();
}

void knot(Drawing& d, const Moment& m) {
    // Both tails swing by the same 4 times the wave, while the corner between them at (32, 60)
    // stays where it is.
    d.polygon({{20, 10}, {44, 10}, {48 + 4 * m.wave(), 74}, {32, 60}, {14 + 4 * m.wave(), 76}}, red, 3)
        .depth(4);
    d.circle({32, 12}, 12, red).depth(3);
}

// Half a melon at the picnic: balls and players go over it.
void melon(Drawing& d, const Moment&) {
    const auto cell = [](double x, double y) { return Point{x * 32, y * 32}; };
    const Color rind = rgb(58, 132, 84), flesh = rgb(236, 74, 86);
    // Rind, pale layer and flesh are the same form three times, each one further in: their lower
    // left corners are at 2, 3.9 and 5. The outermost is the one made as footing, so a change of
    // its form has to be carried to the other two.
    const Shape& whole =
        footing(d, {cell(2, 11), cell(5, 8), cell(17, 2), cell(31, 2), cell(43, 8), cell(46, 11)}, rind, 6)
            .depth(8);
    d.polygon({cell(3.9, 11), cell(6, 8.7), cell(17.4, 3), cell(30.6, 3), cell(42, 8.7), cell(44.1, 11)},
              mint, 16)
        .detail()
        .on(whole);
    const Shape& inside = d.polygon({cell(5, 11), cell(6.8, 9.1), cell(17.7, 3.7), cell(30.3, 3.7),
                                     cell(41.2, 9.1), cell(43, 11)},
                                    flesh, 16)
                              .detail();
    for (int i = 0; i < 30; ++i) {
        // i % 10 is the column and i / 10 the row. Odd rows are shifted by 1.7, about half the
        // step of 3.5. Seed 15 is in column 5 of row 1 and lies at x = 8 + 17.5 + 1.7 = 27.2, y =
        // 7.6.
        const Point seed = cell(8 + (i % 10) * 3.5 + (i / 10 % 2) * 1.7, 9.8 - (i / 10) * 2.2);
        d.ellipse(seed, 8, 13, ink, 20 * scatter(i) - 10).detail().on(inside);
    }
}

// A bath for balls: the tap, and the tub that one runs through. It is shown twice as large.
void bath(Drawing& d, const Moment&) {
    // Cells are 16 points here and in the whale, half of what the other large figures use.
    // Outlines can't be carried over from those without halving or doubling them.
    const auto cell = [](double x, double y) { return Point{x * 16, y * 16}; };
    const Color chrome = rgb(196, 210, 226), enamel = rgb(250, 244, 236), gold = rgb(244, 190, 84);
    // The water's lower corners, (14, 25) and (94, 25), are those of the tub's inner floor. The
    // tub is drawn later and closes the edges, so the two have to keep the same numbers.
    const Shape& water =
        d.polygon({cell(9, 20.6), cell(98.6, 20.6), cell(94, 25), cell(14, 25)}, sky).flat().bare();
    d.polygon({cell(9, 23), cell(40, 21.8), cell(100, 23), cell(100, 26), cell(9, 26)}, mix(sky, sea, 0.35))
        .detail()
        .on(water);
    d.part();
    // Sixty bubbles, 1.48 apart, go from 10.4 to 97.7 and so cover the water's surface from one
    // end to the other. Two series keep a bubble's height and its size independent.
    for (int i = 0; i < 60; ++i)
        d.circle(cell(10.4 + i * 1.48, 20.8 - scatter(i) * 0.9), 10 + 9 * scatter(i, 2), white).depth(3);
    for (const double x : {24.0, 51.0, 56.0, 69.0}) {
        d.part();
        golf_ball(d, cell(x, 19.4), 15);
    }

    d.part();
    // The outline runs down the left slope, along the floor at 25, up the right slope and back
    // underneath at 27. It is a trough and not a filled block, which leaves the water behind it
    // visible.
    const Shape& tub = footing(d,
                               {cell(8, 19), cell(14, 25), cell(94, 25), cell(103, 16), cell(107, 16),
                                cell(107, 27), cell(8, 27)},
                               enamel, 3)
                           .depth(9);
    d.line_to(cell(8, 26.6), cell(107, 26.6), 4, candy).detail().on(tub);
    d.box(102 * 16, 15.8 * 16, 107.6 * 16, 16.8 * 16, candy, 5).flat();
    d.part();
    paint_text(d, "BALLS ONLY", cell(97.4, 21.6), 13, sea);
    for (const double x : {61.0, 101.0}) {  // a lion's feet
        d.part();
        // The feet begin at 27, the tub's underside, and narrow before they end at 32.
        footing(d,
                {cell(x - 2, 27), cell(x + 4, 27), cell(x + 2, 29), cell(x + 1, 32), cell(x - 1, 32),
                 cell(x - 1, 29)},
                gold, 4)
            .depth(6);
        for (int toe = 0; toe < 3; ++toe) d.circle(cell(x - 0.7 + toe * 0.7, 31.5), 6, lit(gold)).flat();
    }
    d.part();
    // One outline holds the whole pipe: up at the left from 27, across between 5 and 8, and down
    // into the spout at 11. It comes after the tub. The two steel boxes further down are the
    // collars at its open ends.
    const Shape& pipe = footing(d,
                                {cell(4, 5), cell(38, 5), cell(38, 11), cell(33, 11), cell(33, 8), cell(8, 8),
                                 cell(8, 27), cell(4, 27)},
                                chrome, 5)
                            .depth(12);
    d.line_to(cell(5.2, 6.4), cell(5.2, 27), 5, white).detail().on(pipe);
    d.line_to(cell(5.2, 6), cell(37, 6), 4, white).detail().on(pipe);
    d.box(3.4 * 16, 25.4 * 16, 8.6 * 16, 27 * 16, steel, 4).depth(4);
    d.box(32.4 * 16, 10 * 16, 38.6 * 16, 11 * 16, steel, 4).depth(4);
    d.part();
    d.box(22 * 16, 2 * 16, 25 * 16, 5 * 16, red, 9).depth(7);
    d.circle(cell(23.5, 3.5), 13, white).flat();
    paint_text(d, "H", cell(23.1, 3.1), 13, red);
}

void big_ball(Drawing& d, const Moment&) { golf_ball(d, {48, 48}, 46); }

void stream(Drawing& d, const Moment& m) {
    d.box(14, -4, 146, 452, ice, 10).flat().bare().see_through(0.75);
    for (int i = 0; i < 9; ++i) {
        // Four frames of 130 make 520, the length of the loop, so frame 4 looks like frame 0. A
        // streak starting at 260 has reached 520 in frame 2, wraps to 0 and is drawn from -60,
        // above the top edge. It is 70 long, so it slides in instead of popping up.
        const double top = std::fmod(scatter(i) * 520 + m.frame * 130, 520) - 60;
        d.line_to({26.0 + i * 13.4, top}, {26.0 + i * 13.4, top + 70}, 3, i % 2 ? white : sky).detail();
    }
    // The frame is part of the seed, so the foam changes its height and size from one frame to the
    // next without a path between them. The x of the bubbles stays put.
    for (int i = 0; i < 7; ++i)
        d.circle({10.0 + i * 23, 436 - 14 * scatter(i, m.frame)}, 13 + 6 * scatter(i, 5 + m.frame), white)
            .flat();
}

void soap(Drawing& d, const Moment&) {
    // The right end falls from (482, 32) to (576, 126), as far down as across. The pressed-in
    // field ends at 420, before the slope begins.
    const Shape& bar = footing(d, {{32, 32}, {482, 32}, {576, 126}, {32, 126}}, mint, 14).depth(12);
    d.box(84, 52, 420, 108, shaded(mint, 0.12), 22).detail().on(bar);
    paint_text(d, "SOAP OPERA", {106, 66}, 32, teal);
    d.part();
    // The bubbles sit around the lower edge at 126 and come last, so they hide where the bar meets
    // the ground.
    for (int i = 0; i < 9; ++i)
        d.circle({16.0 + 70 * i + 20 * scatter(i), 122}, 9 + 9 * scatter(i, 4), white).depth(3);
}

void toothbrush(Drawing& d, const Moment&) {
    for (const double x : {66.0, 610.0}) {  // what it lies on
        footing(d, {{x - 4, 126}, {x + 36, 126}, {x + 34, 158}, {x - 2, 158}}, sea, 3).depth(5);
        d.part();
    }
    // The bristles are 13 wide in a step of 15, and every third tuft is sky, beginning with the
    // first. They reach down to 74, and the handle, drawn next from 64 on, covers their roots.
    for (int i = 0; i < 11; ++i) d.box(84.0 + i * 15, 44, 97.0 + i * 15, 74, i % 3 ? white : sky, 3).depth(2);
    d.part();
    const Shape& handle = d.box(64, 64, 672, 128, candy, 22).depth(12);
    d.line_to({290, 84}, {640, 84}, 5, white).detail().on(handle);
}

// A whale in love. One runs over her back on the way in; her inside is the way home: ribs, a tongue, and
// whatever she has swallowed. It is shown twice as large.
void whale(Drawing& d, const Moment&) {
    const auto cell = [](double x, double y) { return Point{x * 16, y * 16}; };
    const Color flesh = rgb(196, 78, 108), deep = rgb(96, 34, 70);
    // The outline goes along the back from the head to the tail fin at (105, 8), then back
    // underneath to the mouth at (3, 24). The inside is painted onto it later, so one picture
    // shows her from without and within.
    const Shape& body =
        footing(d, {cell(13, 14), cell(18, 12),   cell(23, 7),    cell(30, 7),   cell(30, 9),   cell(34, 9),
                    cell(34, 7),  cell(37, 7),    cell(41, 9),    cell(55, 9),   cell(59, 5),   cell(60, 5),
                    cell(60, 9),  cell(72, 9),    cell(78, 12),   cell(90, 12),  cell(92, 13),  cell(96, 13),
                    cell(98, 12), cell(102, 8),   cell(105, 8),   cell(105, 13), cell(100, 16), cell(98, 23),
                    cell(93, 29), cell(84, 31.8), cell(12, 31.8), cell(5, 30),   cell(3, 26),   cell(3, 24),
                    cell(12, 24), cell(12, 18)},
                sky, 3)
            .depth(14);
    d.polygon({cell(2, 24), cell(9, 27), cell(90, 29), cell(84, 33), cell(2, 33)}, cream).detail().on(body);
    for (int i = 0; i < 4; ++i)
        d.stroke(curve({cell(4, 26.6 + i * 1.6), cell(30, 29 + i), cell(84, 29.4 + i)}), {1.4}, smoke)
            .detail()
            .on(body);
    for (const Point spot : {cell(44, 10.4), cell(48, 11.6), cell(66, 10.6), cell(74, 12.8), cell(84, 13.6)})
        d.ellipse(spot, 13, 7, lit(sky, 0.5)).detail().on(body);
    d.part();
    d.blob({cell(44, 13), cell(50, 12.4), cell(60, 15), cell(63, 17.4), cell(52, 17)}, sea).depth(6);

    // Inside
    d.part();
    // The floor of the inside isn't level: it steps down from 27 to 31 between x = 20 and 32. The
    // tongue and the strip below follow these corners.
    const Shape& belly =
        footing(d,
                {cell(12, 18), cell(93, 18), cell(96, 22), cell(94, 27), cell(32, 27), cell(32, 31),
                 cell(24, 31), cell(20, 27), cell(16, 27), cell(10, 24), cell(12, 24)},
                deep, 2)
            .flat();
    // Ribs at x = 18 to 90, 6 apart. They start at 17 and end at 28, beyond the ceiling at 18 and
    // the floor at 27, so no rib stops short of the wall.
    for (int i = 0; i < 13; ++i) {
        const double x = 18 + i * 6;
        d.stroke(curve({cell(x + 1.6, 17), cell(x, 20), cell(x, 24), cell(x + 1.6, 28)}), {4, 6, 6, 4},
                 mix(cream, deep, 0.45))
            .detail()
            .on(belly);
    }
    d.part();
    // The tongue shares the points (10, 24), (16, 27), (20, 27) and (24, 31) with the hollow above
    // it, so there is no gap between them. Moving one of these means moving it in both lists.
    footing(d,
            {cell(3, 24), cell(10, 24), cell(16, 27), cell(20, 27), cell(24, 31), cell(22, 31), cell(6, 26)},
            flesh, 3)
        .depth(5);
    footing(d, {cell(32, 27), cell(94, 27), cell(93, 28), cell(33, 28)}, flesh, 3).flat();
    // Two posts hang from the ceiling at 18, and the bar below joins them between 21 and 22.
    // Together they make one bracket from 66 to 87.
    for (const double x : {66.0, 86.0}) d.box(x * 16, 18 * 16, x * 16 + 16, 22 * 16, flesh).flat();
    d.box(66 * 16, 21 * 16, 87 * 16, 22 * 16, flesh).flat();
    d.part();
    for (int i = 0; i < 4; ++i)  // teeth
        d.polygon({cell(12 + i * 1.6, 18), cell(13.4 + i * 1.6, 18), cell(12.7 + i * 1.6, 19.6)}, white)
            .flat();

    // Whom is she looking at?
    d.part();
    // In place of a pupil the white gets a small heart, two cells wide, which is the answer to the
    // question.
    d.ellipse(cell(22, 13), 25, 29, white).flat();
    d.blob({cell(22, 14.3), cell(21, 13), cell(21.4, 12.1), cell(22, 12.5), cell(22.6, 12.1), cell(23, 13)},
           red)
        .detail();
    d.stroke(curve({cell(20, 10.8), cell(22, 10), cell(24, 10.8)}), {3}, ink).detail();
    d.ellipse(cell(26.4, 15.6), 22, 10, candy).detail().on(body);
}

void spout(Drawing& d, const Moment& m) {
    // Within this function the name stands for this lambda and hides the heart further up. It sets
    // the place anew at each call, so size scales the fixed points: the width of 22 becomes about
    // 15 at 0.7 and 33 at 1.5.
    const auto heart = [&](Point at, double size, Color color) {
        d.place = Placement{}.at(at).scaled(size);
        d.blob({{0, 12}, {-11, 0}, {-6, -9}, {0, -4}, {6, -9}, {11, 0}}, color).depth(2);
    };
    for (const double side : {-1.0, 0.0, 1.0})
        d.stroke(curve({{64, 250}, {64 + side * 8, 150}, {64 + side * 34, 110}, {64 + side * 50, 150}}),
                 {12, 9, 7, 3}, ice)
            .flat();
    for (int i = 0; i < 4; ++i) {
        d.part();
        // Dividing by 4.0 keeps the fractions, as whole numbers would give 0 for all four hearts.
        // They are a quarter apart and climb an eighth per frame, so after two frames heart 0 is
        // as high as heart 1 was, and after eight it starts over. A heart rises from 150 to 20 and
        // grows on its way.
        const double rise = std::fmod(i / 4.0 + m.frame / 8.0, 1.0);
        heart({64 + 34 * std::sin(i * 2.4 + rise * 3), 150 - rise * 130}, 0.7 + rise * 0.8,
              i % 2 ? candy : red);
    }
    // The last heart's shift and scale would otherwise stay in force for whatever is drawn next.
    d.place = {};
}

void cart_wreck(Drawing& d, const Moment&) {
    // Roof, posts, body and one wheel are written around the cart's own middle and tilted together
    // by 14 degrees. The other wheel follows after the place is put back, and so lies beside the
    // cart, upright and in picture coordinates.
    d.place = Placement{}.at({96, 70}).turned(-14);
    d.box(-72, -52, 60, -40, candy, 5).depth(3);
    for (double x : {-60.0, 46.0}) d.line_to({x, -42}, {x, 14}, 3, smoke);
    d.part();
    d.polygon({{-84, 32}, {-78, 0}, {-30, 0}, {-24, 12}, {26, 12}, {32, -8}, {76, -8}, {82, 32}}, white, 5)
        .depth(6);
    d.circle({-52, 34}, 15, ink);
    d.place = {};
    d.part();
    d.circle({166, 110}, 15, ink);
    d.circle({166, 110}, 6, smoke).flat();
}

// Rows with two numbers fix the size that the coordinates above were written for. Drawings that
// measure themselves by m.width or m.height, such as hull, big_tee and hats, have none. hats
// stands here twice under different names, and the crowd's row holds two names in one string,
// parted by a space.
const Table<Motif> pictures{
    {"spr_minigolf_hole", hole, 96, 128},
    {"spr_minigolf_topiary", topiary, 96, 128},
    {"spr_minigolf_bag", bag, 64, 112},
    {"spr_minigolf_bench", bench, 160, 96},
    {"spr_minigolf_bigtee", big_tee},
    {"spr_minigolf_palm", palm, 96, 128},
    {"spr_minigolf_trophies", trophies, 128, 160},
    {"spr_minigolf_parasol", parasol, 180, 160},
    {"spr_minigolf_bucket", bucket, 80, 96},
    {"spr_minigolf_flowers", flowers, 112, 80},
    {"spr_minigolf_sheep", sheep, 96, 96},
    {"spr_minigolf_armchair", armchair, 96, 96},
    {"spr_minigolf_castle", sand_castle, 96, 96},
    {"spr_minigolf_hats", hats},
    {"spr_minigolf_fewhats", hats},
    {"spr_minigolf_bigpiano", big_piano},
    {"spr_minigolf_hull", hull},
    {"spr_minigolf_wardrobe", wardrobe},
    {"spr_minigolf_sandgate", sand_gate},
    {"spr_minigolf_bunk", bunk},
    {"spr_minigolf_bin", bin, 64, 96},
    {"spr_minigolf_mole", mole, 224, 288},
    {"spr_minigolf_mill", mill},
    {"spr_minigolf_sails", sails, 512, 512},
    {"spr_minigolf_horn", horn, 160, 288},
    {"spr_minigolf_face", face, 320, 192},
    {"spr_minigolf_cold", cold_face},
    {"spr_minigolf_achoo", achoo},
    {"spr_minigolf_chandelier", chandelier, 448, 384},
    {"spr_minigolf_chain", chain, 32, 64},
    {"spr_minigolf_portrait", portrait, 128, 160},
    {"spr_minigolf_swan", swan, 160, 160},
    {"spr_minigolf_heartlamp", heart_lamp},
    {"spr_minigolf_cupid", cupid, 128, 112},
    {"spr_minigolf_lovesign", love_sign, 256, 96},
    {"spr_minigolf_lighthouse", lighthouse, 416, 416},
    {"spr_minigolf_wreck", wreck, 352, 192},
    {"spr_minigolf_lostballs", lost_balls, 192, 96},
    {"spr_minigolf_crowd spr_minigolf_gallery", crowd, 320, 128},
    {"spr_minigolf_vacuum", vacuum, 192, 288},
    {"spr_minigolf_rake", rake, 128, 96},
    {"spr_minigolf_bust", bust, 224, 160},
    {"spr_minigolf_waiting", waiting, 160, 112},
    {"spr_minigolf_podium", podium, 128, 96},
    {"spr_minigolf_lunchsign", lunch_sign},
    {"spr_minigolf_lunch", lunch},
    {"spr_minigolf_molehome", mole_home, 256, 128},
    {"spr_minigolf_hamper", hamper, 160, 192},
    {"spr_minigolf_picnic", picnic, 224, 96},
    {"spr_minigolf_kiosk", kiosk, 256, 224},
    {"spr_minigolf_cup", cup, 448, 512},
    {"spr_minigolf_cartwreck", cart_wreck, 192, 128},
    {"spr_minigolf_dinosaur", dinosaur},
    {"spr_minigolf_elephant", elephant},
    {"spr_minigolf_whale", whale},
    {"spr_minigolf_tugmole", tug_mole},
    {"spr_minigolf_tughippo", tug_hippo},
    {"spr_minigolf_knot", knot},
    {"spr_minigolf_melon", melon},
    {"spr_minigolf_bath", bath},
    {"spr_minigolf_stream", stream},
    {"spr_minigolf_bigball", big_ball},
    {"spr_minigolf_soap", soap},
    {"spr_minigolf_toothbrush", toothbrush},
    {"spr_minigolf_spout", spout},
};

}  // namespace

}  // namespace art

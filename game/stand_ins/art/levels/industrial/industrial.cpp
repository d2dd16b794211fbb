// A factory that makes toys of its own customer: what hangs, stands and lies there

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/skyline.h"

namespace art {

namespace {

// Draws a toy factory in two kinds of picture: single sprites, found by name through one table,
// and backdrops in a near and a far version, found through another. One figure serves several
// sprites. It is built upwards from its feet, and most of its colours pass through a tone
// function, so that the caller decides how faded it looks. Place, outline and line colour are
// fields of the Drawing that the helpers draw with, so a picture sets them first, and puts the
// place back where it goes on in sprite coordinates.
constexpr Color tin = rgb(188, 198, 194), iron = rgb(96, 108, 122), paint_red = rgb(255, 90, 54);

// What stands behind runners is paler than they are.
constexpr Color behind(Color color) { return mix(color, iron, 0.5); }

// A head with its hair, as the plan shows it from the side
void head(Drawing& d, Color (*tone)(Color), const Shape* inside = nullptr) {
    // The pieces of the head all pass through here, so one pointer decides whether the whole head
    // is put on another shape or stands free. With the default null they are left as drawn.
    const auto keep = [&](Shape& shape) {
        if (inside) shape.on(*inside);
    };
    // Nine curls at 75, 105 and so on up to 315 degrees, 21 away from a point behind the face.
    // From 315 round to 75 again there are 120 degrees without a curl.
    for (int i = 0; i < 9; ++i)
        keep(d.circle(Point{-8, -10} + towards(75 + i * 30) * 21, 11, tone(red)).flat());
    keep(d.ellipse({0, 0}, 19, 17, tone(skin)).flat());
    keep(d.ellipse({23, 2}, 9, 7, tone(skin)).flat());
    // The pupils sit 1.5 to the right of the whites, towards the nose at x = 23. They are plain
    // ink and skip the tone, so they stay dark however pale the rest becomes.
    for (const double x : {4.0, 13.0}) {
        keep(d.ellipse({x, -6}, 5, 7, tone(cream)).flat());
        keep(d.circle({x + 1.5, -5}, 2.2, ink).detail());
    }
}

// The toy as the plan shows it, six heads high with its hair. Not everything is always there yet.
struct Parts {
    // With all three true by default, {} means a whole toy, and a caller names just what is
    // missing, as in {.head = false}.
    bool head = true, arms = true, legs = true;
};

// Zero is the ground between the feet and up is negative: shoes at -5, jumper from -28 to -68,
// head at -88. Callers put d.place where the feet belong, then turn or scale. The order of drawing
// is that of depth: far arm, legs, jumper, near arm, head.
void toy(Drawing& d, Parts has, Color (*tone)(Color)) {
    // A limb is a line with an ellipse for the hand or shoe, whose size follows from the
    // thickness: a leg 6 thick gets a shoe of 9 by 6.3. It opens its own part, so nothing drawn
    // after it belongs to the part before.
    const auto limb = [&](Point from, Point to, double thick, Color color, Point end, Color tip) {
        d.part();
        d.line_to(from, to, thick, tone(color));
        d.ellipse(end, thick * 1.5, thick * 1.05, tone(tip));
    };
    if (has.arms) limb({-12, -58}, {-22, -36}, 5, teal, {-23, -30}, skin);
    if (has.legs) {
        limb({-7, -30}, {-8, -10}, 6, night, {-5, -5}, orange);
        limb({8, -30}, {9, -10}, 6, night, {13, -5}, orange);
    }
    d.part();
    const Shape& jumper = d.box(-17, -68, 17, -28, tone(teal), 8).depth(5);
    d.box(-20, -48, 20, -41, tone(honey)).detail().on(jumper);
    // Without legs, two steel pins stick out of the hem, from -28 down to -20, where legs would be
    // joined on.
    if (!has.legs)
        for (const double x : {-8.0, 8.0}) d.line_to({x, -28}, {x, -20}, 2.4, tone(steel));
    // The near arm has to wait until the jumper is there, because it lies across it. If the arms
    // are missing, a steel joint marks the shoulder instead.
    if (has.arms)
        limb({11, -58}, {25, -44}, 5, teal, {29, -42}, skin);
    else
        d.circle({11, -56}, 5, tone(steel)).flat();
    // Without a head, a spring zigzags from the collar at -66 up to -88, the height at which the
    // head would have its middle. The return also skips mouth and hat, which would otherwise hang
    // in the air.
    if (!has.head) {
        d.part();
        d.stroke({{0, -66}, {-5, -72}, {5, -76}, {-5, -80}, {5, -84}, {0, -88}}, {1.8}, tone(smoke)).flat();
        return;
    }
    d.part();
    // head() draws round its own zero, so the place moves to (4, -88) for that one call. It must
    // be put back before the mouth and the hat, as their numbers are counted from the feet.
    const Placement body = d.place;
    d.place = body.at({4, -88});
    head(d, tone);
    d.place = body;
    d.stroke(curve({{2, -78}, {12, -75}, {20, -78}}), {1.2}, ink).detail();
    d.part();
    d.stroke(curve({{-20, -104}, {4, -108}, {24, -104}}), {4}, tone(grape)).flat();
    d.circle({22, -105}, 5, tone(lemon)).flat();
}

// On the hook, on its way to where it gets the rest
void hung(Drawing& d, const Moment& m, Parts has) {
    d.outline = 1.4;
    d.line = mix(ink, iron, 0.45);
    // The hook hangs 46 lower for a toy without a head. In a sprite 224 high the feet are at 210,
    // and at a scale of 1.05 the spring ends near 210 - 92 = 118; the hook then reaches down to 84
    // + 46 = 130 and meets it. With a head, 84 is enough to reach the hair.
    const double down = has.head ? 0 : 46;
    d.line_to({48, 0}, {48, 66 + down}, 2, behind(smoke));
    d.stroke(curve({{48, 62 + down}, {60, 70 + down}, {54, 84 + down}, {44, 80 + down}}), {3}, behind(smoke));
    // Moved only after line and hook are drawn, so these hang straight while the toy tilts, by 3
    // degrees with legs and by -5 without.
    d.place = d.place.at({48, m.height - 14}).turned(has.legs ? 3 : -5).scaled(1.05);
    toy(d, has, behind);
}

// Ready to be sent
void boxed_toy(Drawing& d, const Moment& m) {
    // A function pointer, as head() wants one; the box takes the same tone as the head in it.
    constexpr auto tone = behind;
    d.outline = 1.2;
    d.line = mix(ink, iron, 0.5);
    d.box(8, 20, m.width - 8, m.height, tone(tan), 3).depth(8);
    d.part();
    const Shape& window = d.box(24, 34, m.width - 24, m.height - 34, tone(ice), 6).flat();
    d.part();
    const Placement before = d.place;
    // The head is drawn at 1.25 of its size and handed the window, so that its pieces are put on
    // the pane. The place goes back before the red stripe, which is measured in the sprite.
    d.place = before.at({m.width / 2 - 4, m.height - 78}).scaled(1.25);
    head(d, tone, &window);
    d.place = before;
    d.part();
    d.box(8, m.height - 26, m.width - 8, m.height - 14, tone(paint_red)).detail();
}

// Heads, by the boxful
void box_of_heads(Drawing& d, const Moment& m) {
    // Returns the colour as it is: these heads are in full colour, unlike those on the hook. It
    // captures nothing, and so can be passed as a plain function pointer.
    constexpr auto tone = [](Color color) { return color; };
    d.outline = 1.8;
    const Placement before = d.place;
    // The heads come before the box, so that its front, from y = 40 down, hides their chins. They
    // stand at 0.24, 0.49 and 0.74 of the width, turned by -20, 5 and 30 degrees, the middle one 8
    // higher. Each starts from the saved place; otherwise the moves would add up.
    for (int i = 0; i < 3; ++i) {
        d.part();
        d.place =
            before.at({m.width * (0.24 + 0.25 * i), 34.0 - 8 * (i % 2)}).turned(-20.0 + 25 * i).scaled(0.8);
        head(d, tone);
    }
    d.place = before;
    d.part();
    const Shape& box = d.box(0, 40, m.width, m.height, cocoa, 2).depth(8);
    for (double y = 58; y < m.height; y += 18)
        d.line_to({0, y}, {m.width, y}, 1.2, shaded(cocoa, 0.35)).detail().on(box);
}

// It has come down on somebody, and wouldn't go up again.
void stuck_press(Drawing& d, const Moment& m) {
    d.outline = 2;
    // The rod begins above the upper edge, at -10, so that it seems to come from outside. The
    // block starts at 34 and covers its lower end.
    d.box(m.width / 2 - 34, -10, m.width / 2 + 34, 70, steel).depth(8);
    d.part();
    const Shape& block = d.box(0, 34, m.width, m.height - 18, slate, 5).depth(10);
    // Stripes 22 wide, 44 apart, leaning 24 to the right over a height of 24. The first starts at
    // -40, so that its upper end, at 6, still fills the corner on the left.
    for (double x = -40; x < m.width; x += 44)
        d.polygon({{x, 78}, {x + 22, 78}, {x + 46, 54}, {x + 24, 54}}, honey).detail().on(block);
    for (const double x : {18.0, m.width - 18})
        for (const double y : {100.0, m.height - 40}) d.circle({x, y}, 6, smoke).flat();
    d.part();
    // Lit in odd frames, dull in even ones. The bar and the dot on it make an exclamation mark.
    d.circle({m.width / 2, 132}, 22, m.frame % 2 ? red : brick).flat();
    d.box(m.width / 2 - 4, 118, m.width / 2 + 4, 136, cream, 1).detail();
    d.circle({m.width / 2, 144}, 4, cream).detail();
    d.part();
    // Teeth 32 wide, their upper edge 2 inside the block, so no gap shows. At a width of 256 the
    // last starts at 224 and ends at the edge. The 8 taken off keep a width slightly above a
    // multiple of 32 from getting one more tooth that would stick out.
    for (double x = 0; x < m.width - 8; x += 32)
        footing(d, {{x, m.height - 20}, {x + 32, m.height - 20}, {x + 16, m.height}}, smoke, 1).flat();
}

// Who wasn't fast enough, as flat as a poster
void flattened(Drawing& d, const Moment& m) {
    d.outline = 1.2;
    d.line = mix(ink, iron, 0.4);
    // The same whole toy, made 1.9 times as wide and 0.26 times as high: about 130 from sole to
    // hair becomes 34, which fits the 48 of this sprite. Its tone takes 0.25 of iron where
    // behind() takes 0.5.
    d.place = d.place.at({m.width / 2, m.height - 4}).scaled(1.9, 0.26);
    toy(d, {}, [](Color color) { return mix(color, iron, 0.25); });
}

// The desk at which somebody says yes or no
void inspection(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    d.line = mix(ink, iron, 0.45);
    d.box(10, 84, m.width - 10, m.height, behind(slate), 4).depth(8);
    d.polygon({{4, 84}, {m.width - 4, 84}, {m.width - 24, 56}, {24, 56}}, behind(steel), 2);
    // Two of six lamps are red, where i + frame divides by three: 0 and 3 in frame 0, 2 and 5 in
    // frame 1. So the red moves one lamp to the left with every frame.
    for (int i = 0; i < 6; ++i)
        d.circle({44.0 + i * 20, 70}, 5, (i + m.frame) % 3 ? behind(leaf) : behind(red)).flat();
    // Here up is a sign: 1 sends the thumb 17 upwards, -1 as far downwards, as y grows towards the
    // ground. The plate and the fist are the same for both.
    const auto thumb = [&](Point at, double up, Color color) {
        d.part();
        d.circle(at, 24, behind(cream)).flat();
        d.box(at.x - 10, at.y - 8, at.x + 12, at.y + 9, color, 4).detail();
        d.line_to(at + Point{-4, 0}, at + Point{0, -17 * up}, 4.5, color).detail();
    };
    thumb({52, 26}, 1, behind(leaf)), thumb({m.width - 52, 26}, -1, behind(red));
}

// So many days without an accident
void no_accident(Drawing& d, const Moment& m) {
    d.outline = 1.4;
    d.line = mix(ink, iron, 0.4);
    for (const double x : {26.0, m.width - 26}) d.line_to({x, 90}, {x, m.height}, 4, behind(steel));
    d.part();
    d.box(6, 8, m.width - 6, 104, behind(honey), 5).depth(6);
    d.part();
    d.box(m.width / 2 - 26, 20, m.width / 2 + 26, 92, behind(cream), 4).flat();
    // The number of days is a nought: an ink ellipse with a smaller cream one in its middle.
    d.ellipse({m.width / 2, 56}, 14, 24, behind(ink)).detail();
    d.ellipse({m.width / 2, 56}, 6, 15, behind(cream)).detail();
    d.part();
    // At 0.46 the toy without its head is some 40 high and ends near x = 47, just short of the
    // card, which begins at 54 in a sprite 160 wide. Nothing follows that needs the old place.
    d.place = d.place.at({30, 88}).scaled(0.46);
    toy(d, {.head = false}, behind);
}

// How it all began, in crayon
void first_plan(Drawing& d, const Moment& m) {
    d.outline = 2;
    d.box(6, 10, m.width - 6, m.height - 4, cream, 2).depth(6);
    for (const double x : {24.0, m.width - 24}) d.circle({x, 24}, 7, red).flat();
    // Four thicknesses along one stroke make it look drawn by hand: 5 gives 5, 3.5, 5.5 and 4. A
    // little cream in the colour lets it sink into the paper.
    const auto crayon = [&](std::vector<Point> way, double thick, Color color) {
        d.stroke(curve(way), {thick, thick * 0.7, thick * 1.1, thick * 0.8}, mix(color, cream, 0.2)).detail();
    };
    // Within this function the name means a point and hides the function head(). Face, body and
    // limbs are counted from it, so moving it moves the whole figure, but not the sun.
    const Point head{m.width / 2, 140};
    // The strokes of hair start 7 degrees apart, from 90 to 265, and end 4 degrees further round
    // than they began, at uneven lengths.
    for (int i = 0; i < 26; ++i)
        crayon({head + towards(90 + i * 7.0) * 52, head + towards(94 + i * 7.0) * (84 + 18 * scatter(i))}, 5,
               red);
    std::vector<Point> face;
    // Thirteen points 31 degrees apart go round to 372, so the line runs 12 degrees past its
    // start, as a circle drawn by hand does. The uneven radius adds to that.
    for (int i = 0; i <= 12; ++i) face.push_back(head + towards(i * 31) * (54 + 5 * scatter(i, 3)));
    crayon(face, 4, cocoa);
    for (const double x : {-18.0, 20.0}) d.circle(head + Point{x, -10}, 8, ink).detail();
    crayon({head + Point{-30, 18}, head + Point{4, 38}, head + Point{34, 14}}, 4, red);
    crayon({head + Point{-4, 2}, head + Point{24, 6}, head + Point{0, 14}}, 4, orange);
    // Nine strokes fill in the jumper. Their left ends step by 9 and their right ends by 10, so
    // the slant changes on the way down: from 66 to 60 at first, from 138 to 140 at last. The
    // sixth is the honey stripe that toy() has as well.
    for (int i = 0; i < 9; ++i)
        crayon({head + Point{-34, 66 + i * 9.0}, head + Point{36, 60 + i * 10.0}}, 6, i == 5 ? honey : teal);
    // The arms are not mirrored: the term with side puts the left elbow at 40 and the right one at
    // 80, while both hands end at 40. The legs are mirrored.
    for (const double side : {-1.0, 1.0}) {
        crayon({head + Point{side * 34, 74}, head + Point{side * 84, 60 + side * 20},
                head + Point{side * 110, 40}},
               5, teal);
        crayon({head + Point{side * 16, 150}, head + Point{side * 24, 196}, head + Point{side * 60, 204}}, 6,
               night);
    }
    crayon({{60, 90}, {84, 60}, {110, 92}, {84, 116}, {60, 90}}, 5, honey);  // the sun
}

// What the belts bring, and what to do about it
void works_sign(Drawing& d, const Moment& m) {
    d.outline = 1.6;
    d.line = mix(ink, iron, 0.3);
    for (const double x : {30.0, m.width - 30}) d.line_to({x, 0}, {x, 20}, 2, steel);
    d.part();
    d.box(4, 16, m.width - 4, m.height - 4, paint_red, 10).depth(5);
    d.box(12, 24, m.width - 12, m.height - 12, cream, 7).detail();
    // Spring, plate and arrow are all counted from this point, 24 above the lower edge, and can be
    // moved together.
    const Point spring{m.width / 2, m.height - 24};
    d.part();
    d.stroke(
         {spring + Point{-12, 0}, spring + Point{12, -5}, spring + Point{-12, -10}, spring + Point{12, -15}},
         {2.2}, ink)
        .detail();
    d.box(spring.x - 17, spring.y - 22, spring.x + 17, spring.y - 16, red, 2).detail();
    // The way of the jump: up from the left, over the plate and down on the right, where the
    // triangle drawn next is the tip of the arrow.
    d.stroke(curve({spring + Point{-42, -10}, spring + Point{-20, -50}, spring + Point{20, -50},
                    spring + Point{38, -18}}),
             {3.4}, paint_red)
        .detail();
    d.polygon({spring + Point{28, -22}, spring + Point{48, -26}, spring + Point{42, -4}}, paint_red, 1)
        .detail();
}

// How deep it is, nobody has to know.
void pit(Drawing& d, const Moment& m) {
    d.outline = 0;
    d.box(0, 0, m.width, m.height, shaded(iron, 0.35)).flat().fade(shaded(iron, 0.75)).bare();
    // Bars 5 wide, every 16, the first at 8. If the width is a multiple of 16, copies side by side
    // carry on the same rhythm.
    for (double x = 8; x < m.width; x += 16)
        d.box(x, 0, x + 5, m.height, shaded(iron, 0.55)).detail().see_through(0.4);
}

// What has fallen under the bench, and has lain there since: a screw, a coin and half a sandwich
void lost_screw(Drawing& d, const Moment& m) {
    constexpr auto tone = [](Color color) { return mix(color, brick, 0.35); };
    d.outline = 1.8;
    d.line = mix(ink, brick, 0.4);
    // From here on zero is the middle of the screw, and its axis lies along x, so the slope of -8
    // degrees needs no thought in the numbers below.
    d.place = d.place.at({m.width / 2, m.height - 30}).turned(-8);
    const Shape& thread =
        d.polygon({{-70, -16}, {120, -12}, {146, 2}, {120, 12}, {-70, 16}}, tone(steel)).depth(6);
    // The grooves reach from -18 to 18, 2 beyond the shank on either side, so that they cross it
    // completely.
    for (double x = -60; x < 120; x += 16)
        d.line_to({x, -18}, {x + 10, 18}, 2, tone(slate)).detail().on(thread);
    d.part();
    // The head of the screw comes last and overlaps the shank by 2, from -70 to -68, which hides
    // the joint.
    d.box(-100, -38, -68, 38, tone(smoke), 8).depth(8);
}

void lost_coin(Drawing& d, const Moment& m) {
    constexpr auto tone = [](Color color) { return mix(color, brick, 0.35); };
    d.outline = 1.8;
    d.line = mix(ink, brick, 0.4);
    d.circle({m.width / 2, m.height / 2 + 4}, m.height / 2 - 8, tone(honey)).depth(10);
    d.circle({m.width / 2, m.height / 2 + 4}, m.height / 2 - 26, tone(lemon)).flat();
    d.part();
    d.place = d.place.at({m.width / 2 - 6, m.height / 2 + 14}).scaled(1.5);
    // This tone ignores the colour it gets and always returns the same one, so hair, skin and eyes
    // become one raised portrait. Just the pupils stand out, as head() paints them in ink.
    head(d, [](Color) { return mix(tan, brick, 0.3); });
}

void lost_sandwich(Drawing& d, const Moment& m) {
    constexpr auto tone = [](Color color) { return mix(color, brick, 0.35); };
    d.outline = 1.8;
    d.line = mix(ink, brick, 0.4);
    // The sandwich is laid from below: bread, leaf, filling, bread. Each layer overlaps the one
    // before, so the order must stay as it is.
    d.polygon({{10, m.height - 4},
               {m.width - 14, m.height - 4},
               {m.width - 40, m.height - 34},
               {40, m.height - 34}},
              tone(tan), 6)
        .depth(6);
    d.part();
    d.stroke(
        curve(
            {{24, m.height - 40}, {80, m.height - 30}, {130, m.height - 46}, {m.width - 26, m.height - 36}}),
        {8}, tone(leaf));
    d.box(36, m.height - 60, m.width - 44, m.height - 46, tone(rose), 5).flat();
    d.part();
    const Shape& bread = d.polygon({{30, m.height - 58},
                                    {m.width - 34, m.height - 58},
                                    {m.width - 64, m.height - 98},
                                    {70, m.height - 98}},
                                   tone(tan), 10)
                             .depth(8);
    // The bite. Brick mixed with brick is still brick, so it has the very colour towards which
    // everything else here is tinted.
    d.circle({m.width - 40, m.height - 86}, 24, tone(brick)).detail().on(bread);
}

// What flies when a wall turns out to be none: splinters, nuts and cogs
void splinter(Drawing& d, const Moment& m) {
    // Turns round the middle of its 32 by 32 sprite. The furthest corner is under 13 away, so no
    // angle takes it over the edge, which is 16 away.
    d.place = d.place.at({16, 16}).turned(m.frame * 50);
    d.polygon({{-12, -4}, {10, -6}, {6, 0}, {12, 4}, {-9, 5}}, m.frame % 2 ? cocoa : tan);
}

void nut(Drawing& d, const Moment& m) {
    d.place = d.place.at({16, 16}).turned(m.frame * 22);
    std::vector<Point> rim;
    // Six corners, 60 degrees apart, make the hexagon; with a radius of 11 it stays inside the
    // sprite however it is turned.
    for (int i = 0; i < 6; ++i) rim.push_back(towards(i * 60) * 11);
    d.polygon(rim, m.frame % 2 ? steel : honey, 1).depth(3);
    d.circle({}, 4, ink).detail();
}

void cog(Drawing& d, const Moment& m) {
    d.place = d.place.at({16, 16}).turned(m.frame * 15);
    // Teeth stand every 45 degrees and a frame turns them by 15, so frame 3 looks like frame 0
    // again. The disc drawn over them leaves just their ends to be seen.
    for (int i = 0; i < 8; ++i) d.line_to({}, towards(i * 45) * 12, 2.6, orchid);
    d.circle({}, 8, orchid).depth(2);
    d.circle({}, 3, ink).detail();
}

void giant_heart(Drawing& d, const Moment& m) {
    // The beat is a scale round 1, so the heart grows and shrinks about its own middle.
    const double beats = 1 + 0.05 * m.wave();
    d.outline = 2;
    d.line = mix(ink, brick, 0.5);
    const Placement before = d.place;
    const auto tube = [&](std::vector<Point> way, Color color) {
        d.part();
        d.stroke(curve(way), {17}, mix(color, tan, 0.45)).depth(6);
    };
    // The tubes are drawn before the heart and outside its scale: they keep still while it beats,
    // and their ends lie at its rim.
    tube({{60, 0}, {66, 70}, {130, 130}}, sea);
    tube({{m.width - 60, 0}, {m.width - 80, 80}, {m.width - 140, 140}}, red);
    tube({{0, 300}, {60, 290}, {130, 240}}, red);
    tube({{m.width, 310}, {m.width - 70, 300}, {m.width - 140, 240}}, sea);
    d.part();
    d.place = before.at({m.width / 2, m.height / 2 + 16}).scaled(beats);
    d.blob({{0, -70}, {60, -112}, {124, -74}, {116, 0}, {0, 130}, {-116, 0}, {-124, -74}, {-60, -112}},
           mix(rose, tan, 0.35))
        .depth(16);
    for (const double x : {-66.0, 66.0}) d.circle({x, -50}, 9, mix(cream, tan, 0.4)).flat();
    d.place = before;
}

// Name, function and, where given, width and height. Several functions have numbers that rely on
// that size: hung() uses 48, half of 96, and the debris 16, half of 32. Change a size here and
// those have to follow. The entries without one work from the width and height in the Moment.
const Table<Motif> pictures{

    {"spr_hungtoy_headless", [](Drawing& d, const Moment& m) { hung(d, m, {.head = false}); }, 96, 224},
    {"spr_hungtoy_legless", [](Drawing& d, const Moment& m) { hung(d, m, {.legs = false}); }, 96, 224},
    {"spr_boxedtoy", boxed_toy, 128, 160},
    {"spr_stuckpress", stuck_press, 256, 256},
    {"spr_flattenedtoy", flattened, 160, 48},
    {"spr_toyinspection", inspection, 192, 160},
    {"spr_noaccident", no_accident, 160, 192},
    {"spr_worksign_jump", works_sign, 128, 128},
    {"spr_workspit", pit},
    {"spr_lostgiantscrew", lost_screw, 280, 96},
    {"spr_lostgiantcoin", lost_coin, 160, 160},
    {"spr_lostgiantsandwich", lost_sandwich, 224, 128},
    {"spr_worksdebris_splinter", splinter, 32, 32},
    {"spr_worksdebris_nut", nut, 32, 32},
    {"spr_worksdebris_cog", cog, 32, 32},
    {"spr_firsttoyplan", first_plan, 420, 380},
    {"spr_boxofheads", box_of_heads},
    {"spr_gianttoyheart", giant_heart, 480, 420},
};

// In the distance

// Cranes, and what they have stacked
void cranes(Drawing& d, double width, double height, bool near, Color color) {
    if (near) d.box(-9, height - 26, width + 9, height + 9, shaded(color, 0.12)).detail();
    row(d, width, height, near ? 6 : 3, near ? 1 : 1.5, [&](int i) {
        if (near) {
            // Stacks of one, two and three boxes take turns. Each level is 44 up and each box 42
            // high, which leaves a slit of 2: the lowest goes from -70 to -28, the next from -114
            // to -72. Colours alternate by level.
            for (int k = 0; k < 1 + i % 3; ++k) {
                const Color box = mix(color, k % 2 ? sea : paint_red, 0.2 + 0.12 * scatter(i, k));
                const double left = -52 + 16 * scatter(i, k + 5), top = -26.0 - 44 * (k + 1);
                d.box(left, top, left + 100, top + 42, box, 2).detail();
                for (double x = left + 10; x < left + 94; x += 12)
                    d.line_to({x, top + 6}, {x, top + 36}, 1.4, shaded(box, 0.1)).detail();
            }
            return;
        }
        const Color frame = shaded(color, 0.05 + 0.05 * (i % 2));
        // Each leg leans inwards, from 57.5 at the foot to 46 at the top, and its brace runs to
        // the other side, so both braces cross.
        for (const double x : {-46.0, 46.0}) {
            d.line_to({x * 1.25, 9}, {x, -190}, 5, frame).detail();
            d.line_to({x * 1.2, -40}, {-x, -110}, 2.4, frame).detail();
        }
        d.box(-140, -204, 110, -186, frame, 2).detail();
        d.line_to({-100, -190}, {-100, -120}, 1.6, frame).detail();
        d.box(-128, -122, -72, -92, mix(color, paint_red, 0.3), 2).detail();
        d.line_to({0, -240}, {-130, -200}, 1.6, frame).detail();
        d.line_to({0, -240}, {100, -200}, 1.6, frame).detail();
        d.line_to({0, -240}, {0, -200}, 4, frame).detail();
    });
}

// A line of them on the way to their heads, before the wheels that pull it
void assembly(Drawing& d, double width, double height, bool near, Color color) {
    if (!near) {
        row(d, width, height, 4, 1.2, [&](int i) {
            const double size = 60 + 30 * scatter(i, 2);
            // The hub is lifted by the radius, and then by some more, to let the wheels hang at
            // different heights.
            const Point hub{0, -size - 60 * scatter(i, 3)};
            const Color wheel = shaded(color, 0.05 * (i % 3));
            // Spokes 1.13 times as long as the radius come first; the disc hides them except for
            // the ends, which become the teeth.
            for (int k = 0; k < 14; ++k)
                d.line_to(hub, hub + towards(k * 360 / 14.0) * size * 1.13, size * 0.09, wheel).detail();
            d.circle(hub, size, wheel).detail();
            d.circle(hub, size * 0.7, lit(wheel, 0.16)).detail();
            d.circle(hub, size * 0.24, shaded(wheel, 0.14)).detail();
        });
        return;
    }
    d.box(-9, height - 236, width + 9, height - 226, shaded(color, 0.16)).detail();
    row(d, width, height, 7, 1, [&](int i) {
        const Color body = shaded(color, 0.1), hair = mix(color, red, 0.2);
        d.line_to({0, -228}, {0, -170}, 2, body).detail();
        d.place = d.place.at({0, -60});
        d.box(-17, -68, 17, -26, body, 8).detail();
        // What is missing follows from the place in the line: legs at 1 and 4, arms at 2 and 6,
        // the head at the odd ones. So 0 is complete, and 1 has arms but neither legs nor head.
        if (i % 3 != 1)
            for (const double x : {-8.0, 8.0}) d.line_to({x, -30}, {x, -4}, 6, shaded(body, 0.08)).detail();
        if (i % 4 != 2)
            for (const double x : {-1.0, 1.0}) d.line_to({x * 14, -60}, {x * 24, -38}, 5, body).detail();
        if (i % 2) return;
        // The same angles as the curls in head(), but drawn separately here, so a change there
        // doesn't reach these.
        for (int k = 0; k < 9; ++k) d.circle(Point{0, -94} + towards(75 + k * 30) * 19, 10, hair).detail();
        d.circle({2, -86}, 16, lit(body, 0.25)).detail();
        d.circle({19, -84}, 6, lit(body, 0.25)).detail();
    });
}

// Rows of those who have to watch, and what was learned so far
void crash_tests(Drawing& d, double width, double height, bool near, Color color) {
    if (near) {
        row(d, width, height, 3, 1, [&](int i) {
            const Color post = shaded(color, 0.14);
            d.line_to({0, 9}, {0, -96}, 6, post).detail();
            // From large to small, 58, 44, 30 and 16, so that each ring leaves a rim of the one
            // before.
            for (int ring = 0; ring < 4; ++ring)
                d.circle({0, -140}, 58 - ring * 14.0,
                         ring % 2 ? lit(color, 0.5) : mix(color, paint_red, 0.34))
                    .detail();
            // Of three targets, 0 and 2 have somebody on them. The figure is drawn round the
            // bull's-eye and turned by 200 degrees, nearly upside down.
            if (i % 2) return;  // somebody has hit it
            d.place = d.place.at({0, -140}).turned(200);
            for (const double x : {-1.0, 1.0}) {
                d.line_to({0, -8}, {x * 34, -26}, 6, post).detail();
                d.line_to({0, 12}, {x * 22, 40}, 7, post).detail();
            }
            d.box(-13, -16, 13, 18, post, 7).detail();
            d.circle({0, -28}, 14, post).detail();
        });
        return;
    }
    // Nine rows of 40 make 360, and the red strip, from 358 to 372, covers their upper edge. Both
    // sides of a square come from the same formula, so neighbours meet at any width.
    for (int k = 0; k < 9; ++k)  // a wall of squares to measure by
        for (int i = 0; i < 16; ++i)
            if ((i + k) % 2)
                d.box(width * i / 16, height - 40.0 * (k + 1), width * (i + 1) / 16, height - 40.0 * k,
                      shaded(color, 0.07))
                    .detail();
    d.box(-9, height - 372, width + 9, height - 358, mix(color, paint_red, 0.3)).detail();
}

// Inside a toy: springs, and ribs of tin
void clockwork(Drawing& d, double width, double height, bool near, Color color) {
    if (near) {
        row(d, width, height, 5, 1, [&](int i) {
            const Color wire = mix(color, honey, 0.25 + 0.1 * (i % 2));
            std::vector<Point> spring;
            const double high = 120 + 70 * scatter(i, 2);
            // Thirteen points, left and right in turn, from 9 below the ground line up to 9 -
            // high. That end lies under the lid, which reaches down to 10 - high.
            for (int k = 0; k <= 12; ++k) spring.push_back({k % 2 ? 30.0 : -30.0, 9 - high * k / 12});
            d.stroke(spring, {5}, wire).detail();
            d.box(-40, -high - 4, 40, -high + 10, shaded(color, 0.16), 4).detail();
        });
        return;
    }
    row(d, width, height, 6, 1.2, [&](int i) {
        const Color rib = shaded(color, 0.07 + 0.05 * (i % 2));
        // Five thicknesses for five points: the rib is strongest in the middle.
        d.stroke(curve({{-50, -330}, {-10, -260}, {14, -150}, {0, -40}, {-40, 9}}), {15, 17, 19, 17, 15}, rib)
            .detail();
        for (const double y : {-250.0, -150.0, -60.0}) d.circle({4, y}, 5, lit(rib, 0.3)).detail();
    });
}

// All four share one signature, and near chooses between two quite different drawings: big things
// close by, or a pale pattern further off.
const Table<Skyline> shapes{
    {"cranes", cranes}, {"assembly", assembly}, {"crashtests", crash_tests}, {"clockwork", clockwork}};

}  // namespace

}  // namespace art

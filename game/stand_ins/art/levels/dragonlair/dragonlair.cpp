/*
 * Draws the pictures of the dragon's lair out of simple shapes, laid down from back to front, so
 * the order of the calls decides what covers what. A picture function gets a Drawing to add to and
 * a Moment, from which it takes the frame, the beat, a wave or the size. Buckets, targets and
 * dragon heads come from small helpers that several pictures share. The table at the end ties each
 * function to its name; it is private to this file, so a new picture has to be entered there to be
 * found.
 */
#include "game/stand_ins/art/motif.h"

// Where a cheese dragon lives, eats and sleeps; and who has ordered him
namespace art {

namespace {

// This hide has the same numbers as the one in the librarian's and the mother's files. Each file
// keeps its own copy, so a new colour for the family has to be set in all three.
constexpr Color wood = rgb(132, 88, 58), paper = rgb(240, 222, 180), gum = rgb(206, 92, 110),
                ivory = rgb(255, 240, 206), hide = rgb(250, 190, 72);

// What everything here opens to
void bucket(Drawing& d, Point at, double size) {
    const auto p = [&](double x, double y) { return at + Point{x, y} * size; };
    // The handle goes first: its ends stop at -7, and the rim drawn later spans -10.5 to -5.5 and
    // hides them.
    d.stroke(curve({p(-8, -7), p(-5, -15), p(5, -15), p(8, -7)}), {1.3 * size}, smoke).detail();
    d.polygon({p(-9, -8), p(9, -8), p(6, 9), p(-6, 9)}, sea).detail();
    d.ellipse(p(0, -8), 9 * size, 2.5 * size, shaded(sea)).detail();
}

void target(Drawing& d, Point at, double size) {
    d.circle(at, 15 * size, red).flat();
    d.circle(at, 11.5 * size, cream).detail();
    // The bucket sits 2 below the centre because its handle makes it taller above its own middle
    // than below. At 0.72 it is small enough to stay on the cream disc.
    bucket(d, at + Point{0, 2} * size, 0.72 * size);
}

// The point given is the middle of the head, not a corner, and the snout points left. Pass another
// color to get a different dragon; horns, eye and teeth keep theirs.
void dragon_head(Drawing& d, Point at, double size, Color color = hide) {
    const auto p = [&](double x, double y) { return at + Point{x, y} * size; };
    // Horns come before the head, so that their roots at -9 and -7 disappear behind it.
    for (const double x : {-3.0, 7.0}) d.polygon({p(x, -9), p(x + 9, -22), p(x + 7, -7)}, ivory).flat();
    d.blob({p(-22, 2), p(-14, -6), p(0, -11), p(15, -8), p(17, 8), p(2, 13), p(-18, 11)}, color).flat();
    d.circle(p(2, -3), 3 * size, cream).flat();
    d.circle(p(1, -3), 1.3 * size, ink).detail();
    // Teeth are 4 wide and start every 5, from -18 to -3, which leaves a gap of 1. Their tips end
    // at 9, above the edge of the jaw.
    for (int i = 0; i < 4; ++i)
        d.polygon({p(-18 + i * 5, 4), p(-14 + i * 5, 4), p(-16 + i * 5, 9)}, ivory).detail();
}

// Gates

void fence(Drawing& d, const Moment& m) {
    for (const double x : {4.0, m.width - 4}) d.line_to({x, 4}, {x, m.height - 4}, 3, steel);
    // Every pass crosses two wires over the next 24. The limit keeps their lower ends above the
    // feet of the posts: with a height of 128 the passes start at 6, 30, 54 and 78 and the last
    // ends at 102, while the posts end at 124. A height of 34 or less gets no wires at all.
    for (double y = 6; y < m.height - 28; y += 24) {
        d.line_to({5, y}, {m.width - 5, y + 24}, 1.4, smoke).detail();
        d.line_to({m.width - 5, y}, {5, y + 24}, 1.4, smoke).detail();
    }
    d.part();
    target(d, {m.width / 2, m.height - 52}, 1);
}

void hatch(Drawing& d, const Moment& m) {
    // Twelve planks share the width, each giving up 1 on either side for the gap. In a width of
    // 240 they run from 1 to 19, from 21 to 39 and so on, and every other one is lighter.
    for (int i = 0; i < 12; ++i) {
        const double x = i * m.width / 12;
        d.box(x + 1, 6, x + m.width / 12 - 1, m.height - 6, i % 2 ? wood : lit(wood, 0.12), 3).depth(5);
    }
    for (const double y : {16.0, m.height - 16}) d.box(2, y - 4, m.width - 2, y + 4, slate, 2).flat();
    // Six targets for twelve planks: each centre falls on the seam between two of them, at 20, 60,
    // 100 and so on for a width of 240. They are 45 across, so they overlap in anything narrower
    // than 270.
    for (int i = 0; i < 6; ++i) {
        d.part();
        target(d, {(i + 0.5) * m.width / 6, m.height / 2}, 1.5);
    }
}

void crate(Drawing& d, const Moment& m) {
    d.box(1, 1, m.width - 1, m.height - 1, wood, 3).depth(6);
    for (const double y : {8.0, m.height / 2, m.height - 8})
        d.box(3, y - 6, m.width - 3, y + 6, lit(wood, 0.25), 1);
    // The braces form a zigzag, one in each half. Both ends stay 4 clear of the boards, which
    // reach 6 to either side of their middle, so a change to the boards' thickness has to be
    // carried over here.
    d.line_to({8, 18}, {m.width - 8, m.height / 2 - 10}, 3.5, lit(wood, 0.15)).flat();
    d.line_to({m.width - 8, m.height / 2 + 10}, {8, m.height - 18}, 3.5, lit(wood, 0.15)).flat();
}

// His mouth, and what is above it

void tooth(Drawing& d, const Moment& m) {
    d.polygon({{2, 2}, {m.width - 2, 2}, {m.width - 1, m.height - 2}, {1, m.height - 2}}, ivory, 5)
        .depth(10)
        .fade(shaded(ivory, 0.12));
    d.part();
    // The gum runs past the sides and the bottom of the picture, so its own edge doesn't show
    // there. It is drawn last because it has to cover the root, rising to 34 above the bottom at
    // the sides and 22 in the middle.
    d.blob({{-6, m.height + 4},
            {0, m.height - 34},
            {m.width / 2, m.height - 22},
            {m.width, m.height - 34},
            {m.width + 6, m.height + 4}},
           gum)
        .flat();
}

void fang(Drawing& d, const Moment&) {
    d.blob({{8, -6}, {56, -6}, {52, 60}, {32, 124}, {12, 60}}, ivory).depth(10);
    d.part();
    // Here the gum hangs from the top, again wider than the picture, and covers the fang's upper
    // end, which itself starts at -6.
    d.blob({{-6, -8}, {70, -8}, {66, 14}, {32, 24}, {-2, 14}}, gum).flat();
}

// It is asleep, and now and then it isn't.
void eye(Drawing& d, const Moment& m) {
    // The negative half of the wave is cut off, so the eye stays shut for that long and then opens
    // and closes once.
    const double open = std::max(0.0, m.wave()) * 0.9;
    // The ball is kept by reference while more shapes are added, because lemon and pupil are tied
    // to it with on(). That needs a Drawing that leaves its earlier shapes where they are.
    const Shape& ball = d.ellipse({192, 128}, 168, 96, shaded(gum, 0.35)).flat();
    // Below this the two ellipses would be slivers under the lid, so they are left out.
    if (open > 0.05) {
        d.ellipse({192, 128}, 150, 84 * open, lemon).detail().on(ball);
        d.ellipse({192 - 40, 128}, 16, 78 * open, ink).detail().on(ball);
    }
    // One curve serves as lid for every state. Shut, its middle hangs at 158, below the ends at
    // 128; with open at 0.9 the middle has risen to 41 and the ends to 74.
    d.stroke(
         curve({{30, 128 - 60 * open}, {192, 128 - 100 * open + 30 * (1 - open)}, {354, 128 - 60 * open}}),
         {9}, shaded(gum, 0.6))
        .detail();
    d.part();
    // The lashes stand on an arc, at 46 on the outside and 32 in the middle, and lean by -24 to
    // 24, so they fan out. They don't follow the lid.
    for (int i = 0; i < 5; ++i) {
        const Point from{70.0 + i * 60, 46 - 14 * std::sin(i * pi / 4)};
        d.line_to(from, from + Point{(i - 2) * 12.0, -28}, 6, ivory);
    }
}

// A window over the place where one begins, and an order out of it
void customer(Drawing& d, const Moment& m) {
    d.box(6, 96, 140, 226, wood, 4).depth(6);
    const Shape& pane = d.box(18, 108, 128, 214, lemon, 2).flat();
    d.part();
    d.ellipse({74, 214 - m.wave() * 2}, 34, 44, leaf).on(pane);
    // Head, eyes and mouth all move by the same 3 times the wave and have to keep doing so, or the
    // face comes apart. The body moves by only 2.
    d.circle({74, 160 - m.wave() * 3}, 26, tan).on(pane);
    for (const double side : {-1.0, 1.0}) {
        d.circle({74 + side * 9, 154 - m.wave() * 3}, 6, cream).flat();
        // Pupils sit 2 to the right of the eyes, towards the bubble with the order in it.
        d.circle({76 + side * 9, 154 - m.wave() * 3}, 2, ink).detail();
    }
    d.ellipse({74, 172 - m.wave() * 3}, 9, 5 + 3 * m.wave(4), brick).detail();
    d.part();
    // The sill comes after the customer, and hides where he ends.
    d.box(0, 212, 146, 230, lit(wood), 3);
    d.part();
    d.polygon({{128, 128}, {170, 88}, {196, 98}}, cream).flat();
    d.ellipse({210, 56}, 88, 52, cream).flat();
    d.part();
    d.circle({172, 56}, 34, honey).flat();
    d.circle({172, 56}, 27, rust).detail();
    dragon_head(d, {174, 58}, 0.95);
    d.part();
    for (int i = 0; i < 3; ++i) {
        // Each slice runs 0.2 behind or ahead of its neighbour, so they hop in turn. Cutting the
        // wave at zero keeps them from sinking below their line.
        const double x = 220.0 + i * 20, y = 58 - 5 * std::max(0.0, m.wave(1, i * 0.2));
        d.polygon({{x, y + 12}, {x + 22, y + 12}, {x + 18, y - 10}}, honey, 1).flat();
        d.circle({x + 14, y + 5}, 2.6, shaded(honey)).detail();
    }
}

// How it is done, in three pictures
void menu(Drawing& d, const Moment&) {
    for (const double x : {20.0, 236.0}) d.line_to({x, 30}, {x, 128}, 5, wood);
    d.part();
    // The board follows its posts and covers their tops.
    d.box(2, 2, 254, 86, wood, 4);
    d.box(10, 10, 246, 78, night, 2).flat();
    dragon_head(d, {48, 46}, 1);
    d.polygon({{82, 38}, {94, 46}, {82, 54}}, cream).detail();
    d.part();
    d.circle({128, 44}, 26, honey).flat();
    d.circle({128, 44}, 20, lemon).detail();
    // Five steps of 72 degrees go once round. At 12 from the centre with a radius of 4 they reach
    // 16, inside the lemon disc of 20.
    for (int i = 0; i < 5; ++i) d.circle(Point{128, 44} + towards(i * 72) * 12, 4, red).detail();
    d.polygon({{162, 38}, {174, 46}, {162, 54}}, cream).detail();
    for (int i = 0; i < 3; ++i) d.circle({192.0 + i * 16, 46}, 8, honey).flat();
}

// He was too large for it.
void pizza_box(Drawing& d, const Moment& m) {
    // The lid with its printed head is the back of the picture, the front of the box is the last
    // big piece, and the dragon is put in between. The front starts at about 92 and cuts off tail,
    // wing and paws, so their lower ends needn't be tidy.
    d.polygon({{30, 20}, {226, 8}, {240, 92}, {20, 96}}, lit(paper, 0.2), 4).depth(6);
    d.circle({132, 52}, 26, red).flat();
    dragon_head(d, {134, 54}, 0.9);
    d.part();
    // Only the tip moves; the root stays put behind the front of the box.
    d.blob({{60, 96}, {36, 60}, {4, 44 - m.wave() * 3}, {30, 40}, {62, 54}, {92, 94}}, hide)
        .depth(5);  // his tail
    d.part();
    d.polygon({{176, 96},
               {196, 22 + m.wave() * 2},
               {214, 44},
               {236, 34 + m.wave() * 2},
               {232, 66},
               {252, 72},
               {214, 98}},
              grape, 2)
        .depth(5);
    d.part();
    for (const double x : {112.0, 146.0}) {
        d.ellipse({x, 88}, 13, 10, hide).flat();
        for (const double toe : {-8.0, 0.0, 8.0})
            d.polygon({{x + toe - 4, 80}, {x + toe + 4, 80}, {x + toe, 70}}, ivory).flat();
    }
    d.part();
    d.polygon({{8, 92}, {248, 92}, {240, 142}, {16, 142}}, paper, 3).depth(8);
    // The cheese is centred on the rim at 96, after the front, so that it runs down over it.
    for (int i = 0; i < 7; ++i) d.ellipse({36.0 + i * 32, 96}, 14, 9 + scatter(i) * 14, honey).flat();
}

// Signs

void sign(Drawing& d, const Moment& m) {
    d.line_to({48, 60}, {48, 110}, 4, wood);
    d.part();
    d.polygon({{48, 13}, {84, 73}, {12, 73}}, honey, 7).depth(5);
    const Point at{48, 54};
    // The plate is shared and the frame picks what is on it. Frames 0 to 5 have cases of their
    // own; 6 and anything else end in the default.
    switch (m.frame) {
        case 0:
            d.line_to({48, 30}, {48, 56}, 4.5, ink).detail();
            d.circle({48, 68}, 5, ink).detail();
            break;
        case 1:
            dragon_head(d, at, 0.95, rust);
            break;
        case 2:  // a bucket from above
            bucket(d, {48, 44}, 0.95);
            d.circle({48, 68}, 8, ink).detail();
            break;
        case 3:  // a fork from behind
            d.circle({34, 52}, 7, ink).detail();
            d.line_to({34, 58}, {38, 72}, 5, ink).detail();
            d.line_to({46, 64}, {74, 64}, 2, ink).detail();
            for (const double y : {58.0, 64.0, 70.0}) d.line_to({48, y}, {56, y}, 1.5, ink).detail();
            break;
        case 4:  // signs
            // Triangles of the plate's shape, each smaller than the one around it, put a sign on a
            // sign on a sign.
            d.polygon({{48, 34}, {68, 68}, {28, 68}}, lemon, 3).flat();
            d.polygon({{48, 48}, {58, 65}, {38, 65}}, honey, 2).flat();
            break;
        case 5:  // a mouse
            d.ellipse({46, 64}, 14, 9, ink).detail();
            for (const double x : {34.0, 42.0}) d.circle({x, 54}, 5, ink).detail();
            d.stroke(curve({{58, 66}, {66, 70}, {72, 62}}), {1.5}, ink).detail();
            break;
        default:  // round and round
            d.stroke(curve({{34, 60}, {40, 46}, {56, 46}, {62, 60}, {54, 71}, {42, 71}}), {3}, ink).detail();
            // The curve is left open between its end at (42, 71) and its start at (34, 60), and
            // the arrowhead sits on the start.
            d.polygon({{26, 58}, {42, 58}, {34, 70}}, ink).detail();
    }
}

// What they all warn of
void danger(Drawing& d, const Moment& m) {
    d.box(4, 34, 108, 52, wood, 3);
    d.box(2, 14, 12, 62, wood, 3);
    d.box(100, 28, 110, 62, wood, 3);
    d.part();
    d.ellipse({28, 30}, 16, 8, cream);
    d.part();
    d.ellipse({34, 26}, 11, 9 + m.wave(), smoke);
    for (const double x : {26.0, 38.0}) d.circle({x, 15}, 6, rose);
    d.line_to({28, 27}, {33, 27}, 1, ink).detail();
    d.part();
    d.blob({{40, 38}, {50, 20 - m.wave() * 2}, {96, 26}, {102, 40}}, red).depth(4);
    for (int i = 0; i < 3; ++i) {
        // Three letters share one path, a third of a beat apart. The remainder runs from 0 up to 1
        // and then starts over, so each letter rises, grows and begins again. At beat 0.5 the
        // first is halfway: x 53, y 7 and s 4.5.
        const double rise = std::fmod(m.beat + i / 3.0, 1.0), x = 44 + rise * 18, y = 12 - rise * 10,
                     s = 3 + rise * 3;
        // The four corners in this order, top left, top right, bottom left, bottom right, make a Z
        // in one stroke.
        d.stroke({{x - s, y - s}, {x + s, y - s}, {x - s, y + s}, {x + s, y + s}}, {1.2}, cream).detail();
    }
}

// The library

void books(Drawing& d, const Moment&) {
    constexpr Color spines[] = {brick, teal, honey, grape, moss, rust, sea};
    d.box(0, 0, 64, 64, shaded(wood, 0.5)).flat();
    double x = 2;
    // The width fills the shelf, not a count: books are added until the next would start at 58 or
    // later. The last one is cut at 62, to stay inside the case.
    for (int i = 0; x < 58; ++i) {
        const double wide = 7 + scatter(i) * 5, high = 34 + scatter(i, 3) * 14;
        d.part();
        // Steps of 3 through seven colours visit all of them before one comes back: brick, grape,
        // sea, honey, rust, teal, moss.
        d.box(x, 56 - high, std::min(x + wide, 62.0), 56, spines[(i * 3) % 7], 1).depth(2);
        d.line_to({x + 2, 60 - high}, {x + wide - 2, 60 - high}, 1.2, lemon).detail();
        x += wide + 0.5;
    }
    d.part();
    // Boards come last, so the lower one covers the feet of the books, which stand at 56 while it
    // starts at 55.
    d.box(0, 55, 64, 64, wood, 1);
    d.box(0, 0, 64, 6, lit(wood, 0.2), 1);
}

void hush(Drawing& d, const Moment&) {
    for (const double x : {38.0, 90.0}) d.line_to({x, 0}, {x, 30}, 2, steel);
    d.part();
    d.circle({64, 76}, 50, cream).depth(6);
    d.circle({64, 76}, 42, red).flat();
    d.part();
    d.ellipse({64, 76}, 26, 30, skin).flat();
    for (const double side : {-1.0, 1.0}) {
        d.circle({64 + side * 10, 66}, 6, cream).flat();
        d.circle({64 + side * 9, 68}, 2.2, ink).detail();
        // The inner end of each brow is 4 lower than the outer one, which makes the frown.
        d.line_to({64 + side * 5, 56}, {64 + side * 16, 52}, 2, ink).detail();
    }
    d.line_to({56, 90}, {72, 90}, 2.5, brick).detail();
    d.part();
    // The finger has to follow the mouth, since it crosses it at 90.
    d.line_to({64, 118}, {64, 82}, 5, skin);
}

// He reads a cookbook, and holds it upside down.
void reader(Drawing& d, const Moment& m) {
    for (int i = 0; i < 3; ++i)
        d.box(16 + i * 3.0, 84 - i * 13.0, 84 - i * 2.0, 96 - i * 13.0, i == 1 ? teal : brick, 2);
    d.part();
    d.blob({{30, 60}, {34, 34}, {66, 34}, {72, 60}}, steel).depth(6);
    d.part();
    d.blob({{36, 34}, {36, 10}, {64, 10}, {64, 34}}, steel).depth(5);
    d.box(38, 20, 62, 25, ink, 1).detail();
    d.stroke(curve({{50, 10}, {56, 0}, {72, 4 + m.wave() * 2}}), {4, 3, 1}, red);
    d.part();
    d.polygon({{18, 40}, {48, 46}, {80, 40}, {80, 64}, {48, 70}, {18, 64}}, paper, 1);
    d.line_to({48, 46}, {48, 70}, 1, cocoa).detail();
    // A negative size multiplies every corner by -0.5, which turns the outline half a circle as
    // well as halving it: the tip of a horn at (6, -22) lands at (-3, 11).
    dragon_head(d, {32, 54}, -0.5);
    d.circle({64, 54}, 8, honey).detail();
}

void reading_lamp(Drawing& d, const Moment&) {
    // The light goes first and starts at 34, so that the shade, which reaches down to 36, covers
    // its upper edge.
    d.polygon({{30, 34}, {66, 34}, {94, 126}, {2, 126}}, lemon).detail().see_through(0.22);
    d.line_to({48, 0}, {48, 16}, 2, ink);
    d.part();
    d.polygon({{34, 14}, {62, 14}, {74, 36}, {22, 36}}, leaf, 5).depth(4);
}

// Guards

void guard_of_the_month(Drawing& d, const Moment& m) {
    d.box(2, 2, 70, 94, honey, 3).depth(4);
    d.box(9, 9, 63, 74, m.frame == 3 ? smoke : sky, 1).flat();
    // Frames 0 to 2 are knights, told apart by two things: the tilt of -3, 0 or 3 that lowers one
    // shoulder and lifts the other, and one, two or three chevrons.
    if (m.frame < 3) {
        const double tilt = m.frame * 3.0 - 3;
        d.part();
        d.blob({{18, 74}, {22, 34 + tilt}, {36, 22}, {50, 34 - tilt}, {54, 74}}, steel).depth(5);
        d.box(24, 42, 48, 48, ink, 1).detail();
        for (int i = 0; i <= m.frame; ++i)
            d.polygon({{26.0 + i * 9, 60}, {30.0 + i * 9, 54}, {34.0 + i * 9, 60}}, lemon).detail();
    } else {
        d.ellipse({36, 60}, 14, 9, ink).detail();  // the cat, in a month in which nobody was good
        for (const double x : {26.0, 34.0}) d.polygon({{x, 54}, {x + 3, 42}, {x + 8, 53}}, ink).detail();
    }
    d.box(20, 80, 52, 88, ink, 1).detail();
}

void rack(Drawing& d, const Moment&) {
    for (int i = 0; i < 5; ++i) {
        const double x = 16.0 + i * 28;
        d.line_to({x, 96}, {x + 4, 26}, 2.6, wood);
        // The handle leans 4 to the right on its way up, so prongs and crossbar are centred on x +
        // 4.
        for (const double side : {-6.0, 0.0, 6.0}) d.line_to({x + 4 + side, 26}, {x + 4 + side, 6}, 2, steel);
        d.line_to({x - 2, 26}, {x + 10, 26}, 2, steel);
    }
    d.part();
    d.box(2, 60, 146, 70, cocoa, 2);
}

// The riding school

void stable(Drawing& d, const Moment&) {
    d.box(20, 60, 204, 172, shaded(wood, 0.45), 2).flat();
    for (const double x : {16.0, 112.0, 208.0}) {
        d.part();
        d.box(x - 7, 54, x + 7, 176, wood, 2);
    }
    d.part();
    d.polygon({{2, 62}, {112, 6}, {222, 62}}, brick, 4).depth(8);
    d.part();
    d.stroke(curve({{86, 30}, {112, 44}, {138, 30}}), {9}, rust);
    d.line_to({98, 36}, {92, 52}, 2, ink).detail();
    d.line_to({124, 36}, {132, 52}, 2, ink).detail();
    d.part();
    // Rails run from 22 to 106 and from 118 to 202, which is 1 over the edge of the post at either
    // end, so no gap shows.
    for (const double x : {22.0, 118.0})
        for (const double y : {124.0, 150.0}) d.box(x, y, x + 84, y + 9, lit(wood, 0.15), 2);
}

// The dragon

void heap(Drawing& d, const Moment&) {
    d.blob({{4, 112}, {40, 70}, {92, 40}, {150, 30}, {210, 66}, {252, 112}}, honey).depth(14);
    for (int i = 0; i < 26; ++i) {
        // The top follows the slope of the heap: 44 at x 136, and half a unit lower for each unit
        // to the side, so 97 at x 30. Each coin then lies somewhere between there and 104, and
        // never floats above the heap.
        const double x = 30 + scatter(i) * 196, top = 44 + std::abs(x - 136) * 0.5;
        d.ellipse({x, top + scatter(i, 2) * (104 - top)}, 8, 5, i % 3 ? lemon : rust).flat();
    }
    d.part();
    d.ellipse({78, 56}, 26, 22, hide).depth(6);
    for (const Point hole : {Point{70, 50}, {86, 62}, {80, 44}}) d.circle(hole, 4, shaded(hide)).detail();
    d.part();
    d.polygon({{138, 34}, {134, 8}, {146, 20}, {156, 4}, {166, 20}, {178, 8}, {174, 34}}, lemon, 1);
    d.circle({156, 26}, 4, red).detail();
}

// Somebody has bitten into it, and it wasn't to his taste.
void helmet(Drawing& d, const Moment& m) {
    d.blob({{4, 54}, {8, 20}, {32, 6}, {54, 20}, {60, 54}}, steel).depth(7);
    d.box(14, 28, 50, 35, ink, 1).detail();
    d.stroke(curve({{30, 12}, {36, 6}, {52, 9}}), {4, 3, 1}, m.frame ? grape : red);
    d.part();
    // The bites are blots of ink down the right edge. Their centres are about 12.2 apart and they
    // are 12 across, so each can still be counted.
    for (int i = 0; i < 3; ++i) d.circle({46.0 + i * 7, 16.0 + i * 10}, 6, ink).detail();
}

// Hung up by somebody who can't tell a knight from his helmet
void trophy(Drawing& d, const Moment& m) {
    d.polygon({{10, 8}, {70, 8}, {70, 60}, {40, 94}, {10, 60}}, wood, 8).depth(6);
    d.part();
    if (m.frame == 0) {
        d.blob({{22, 66}, {24, 32}, {40, 20}, {56, 32}, {58, 66}}, steel).depth(5);
        d.box(28, 42, 54, 48, ink, 1).detail();
    } else if (m.frame == 1) {
        bucket(d, {40, 46}, 1.6);
    } else {
        d.ellipse({40, 46}, 21, 9, rust, -20).depth(4);  // a sausage, which has died in battle
        for (const double x : {32.0, 44.0}) d.line_to({x, 50}, {x + 4, 42}, 1.5, shaded(rust)).detail();
    }
}

// The entries without a size are those that lay themselves out by the width and height of the
// Moment. The others use fixed coordinates made for the size written here, so the two have to
// change together. One entry has two names, with a space between them.
const Table<Motif> pictures{
    {"dragonlair_fence", fence},
    {"dragonlair_hatch", hatch},
    {"dragonlair_crate", crate},
    {"dragonlair_tooth dragonlair_molar", tooth},
    {"dragonlair_fang", fang, 64, 128},
    {"dragonlair_eye", eye, 384, 256},
    {"dragonlair_customer", customer, 300, 230},
    {"dragonlair_menu", menu, 256, 128},
    {"dragonlair_pizzabox", pizza_box, 256, 144},
    {"dragonlair_sign", sign, 96, 112},
    {"dragonlair_danger", danger, 112, 64},
    {"dragonlair_books", books, 64, 64},
    {"dragonlair_hush", hush, 128, 128},
    {"dragonlair_reader", reader, 96, 96},
    {"dragonlair_lamp", reading_lamp, 96, 128},
    {"dragonlair_month", guard_of_the_month, 72, 96},
    {"dragonlair_rack", rack, 148, 96},
    {"dragonlair_stable", stable, 224, 176},
    {"dragonlair_heap", heap, 256, 112},
    {"dragonlair_helmet", helmet, 64, 56},
    {"dragonlair_trophy", trophy, 80, 100},
};

}  // namespace

}  // namespace art

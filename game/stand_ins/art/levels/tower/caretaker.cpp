/*
 * Paints one giant and his belongings as twenty separate pictures. The parts of his body and the
 * larger things are given in room cells, which an InRoom set up in each function turns into places
 * in the picture. The long flat things are measured from the Moment's width and height instead,
 * with fixed margins at their ends, and the roll uses plain points. `trousers` serves both the
 * legs and the knees, and `seam` stitches whatever is made of cloth. The level, sponge, coffee and
 * sleeping lids depend on the Moment's time; the rest stand still.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// He carries the tower. On its first floor are his shoes, on its fifth is his face, and his tools lie about
// everywhere. Corners are cells of the rooms that he stands in.
namespace art {

namespace {

using half::InRoom;

constexpr Color denim = rgb(74, 96, 158), leather = rgb(190, 60, 64), canvas = rgb(250, 238, 214),
                gilt = rgb(232, 184, 80), flannel = rgb(214, 108, 84), beard = rgb(196, 118, 62);

// Divides the way into equal slots of at least 14 and fills each from 0.2 to 0.7, so stitch and
// gap are equally long. A way of 100 gets 7 stitches. A way shorter than 14 gets none, and as the
// loop does not run then, nothing is divided by zero.
void seam(Drawing& d, const Shape& cloth, Point from, Point to) {
    const int stitches = int(length(to - from) / 14);
    for (int i = 0; i < stitches; ++i)
        d.line_to(blend(from, to, (i + 0.2) / stitches), blend(from, to, (i + 0.7) / stitches), 1.6, gilt)
            .detail()
            .on(cloth);
}

void trousers(Drawing& d, const InRoom& in, double top, double bottom) {
    // The first pair names its type so that the type of the whole list can be deduced; the second
    // may then be bare braces. Both legs are 12 cells wide, which puts the seam at left + 6 in the
    // middle.
    for (const auto& [left, right] : {std::pair{58.0, 70.0}, {74.0, 86.0}}) {
        d.part();
        const Shape& leg =
            d.polygon(in({{left, bottom}, {left + 1, top}, {right - 1, top}, {right, bottom}}), denim, 4)
                .fade(shaded(denim, 0.25));
        seam(d, leg, in(left + 6, top), in(left + 6, bottom));
    }
}

// Seen from the front, with his toes turned out
void legs(Drawing& d, const Moment&) {
    constexpr InRoom in{34, 8};
    trousers(d, in, 6, 31);
    for (const double left : {57.4, 73.4}) {
        d.part();
        // The turn-ups stand out 0.6 cells on both sides of the leg, and end 0.6 above its lower
        // edge.
        in.box(d, left, 27, left + 13.2, 30.4, lit(denim, 0.25), 5).depth(6);
    }
}

void shoes(Drawing& d, const Moment&) {
    constexpr InRoom in{34, 28};
    for (const bool right : {false, true}) {
        const double side = right ? -1 : 1;
        // Mirrors the right shoe, so both can be written with the left one's columns. The heel at
        // 72 becomes 72.5, which leaves half a cell between the shoes, and the right toe at 40.5
        // becomes 104.
        const auto x = [&](double cell) { return right ? 144.5 - cell : cell; };
        // The shoes differ in length: 36 cells for the left, 31.5 for the right.
        const double toe = right ? 40.5 : 36, cap = right ? 48.5 : 44;
        d.part();
        const Shape& shoe = d.polygon(in({{x(toe), 38},
                                          {x(cap), 34},
                                          {x(56), 34},
                                          {x(60), 30},
                                          {x(72), 30},
                                          {x(72), 39},
                                          {x(toe), 39}}),
                                      leather, 3)
                                .depth(10);
        d.polygon(in({{x(toe), 38}, {x(cap), 34}, {x(52), 34}, {x(49.5), 39}, {x(toe), 39}}), canvas)
            .detail()
            .on(shoe);
        for (int i = 0; i < 4; ++i) {
            // The four steps climb to the right on the left shoe, from 55.6, 34.9 to 59.5, 31.45,
            // along the slope of the instep. What is added to an eyelet is in points and does not
            // pass through `x`, so it needs `side` to be mirrored.
            const Point eyelet = in(x(55.6 + i * 1.3), 34.9 - i * 1.15);
            d.line_to(eyelet, eyelet + Point{side * 34, 22}, 4, canvas).detail().on(shoe);
            d.circle(eyelet + Point{side * 34, 22}, 5, gilt).detail();
        }
        d.circle(in(x(67), 35), 20, canvas).detail();
        d.circle(in(x(67), 35), 12, denim).detail();
        d.part();
        // The sole comes last and starts at 38, one cell above the shoe's lower edge, so it covers
        // that edge and the foot of the toe cap.
        d.polygon(in({{x(toe - 0.6), 38}, {x(72), 38}, {x(72), 39.4}, {x(toe - 0.2), 39.4}}), canvas, 4)
            .depth(5);
    }
}

// What is two cells thick, and somebody has laid from wall to wall: all of them fill their picture.
void spirit_level(Drawing& d, const Moment& m) {
    const Shape& wood = d.box(0, 0, m.width, m.height, gilt, 3).depth(6);
    // The three glasses are 72 wide and 0.3 of the width apart, so they stay separate only in
    // pictures wider than 240. The height has to be more than 18, or the mint box would have its
    // bottom above its top.
    for (const double part : {0.2, 0.5, 0.8}) {
        d.box(m.width * part - 36, 5, m.width * part + 36, m.height - 7, ink, 8).detail().on(wood);
        d.box(m.width * part - 32, 8, m.width * part + 32, m.height - 10, mint, 6).detail().on(wood);
        // While the wave stays between -1 and 1, the bubble's centre is 6 to 18 to the right of
        // the middle: it never comes to rest level.
        d.ellipse({m.width * part + 12 + m.wave() * 6, m.height / 2 - 2}, 9, 5, cream).detail().on(wood);
    }
}

void screwdriver(Drawing& d, const Moment& m) {
    d.box(0, 0, m.width, m.height, steel, 3).depth(6);
    d.part();
    const Shape& grip = d.box(0, 0, m.width * 0.45, m.height, leather, 10).depth(8);
    for (int i = 1; i < 4; ++i)
        d.line_to({20, m.height * i / 4}, {m.width * 0.42, m.height * i / 4}, 2, shaded(leather))
            .detail()
            .on(grip);
}

void ruler(Drawing& d, const Moment& m) {
    const Shape& wood = d.box(0, 0, m.width, m.height, lemon, 3).depth(5);
    for (int i = 1; i * 16 < m.width; ++i) {
        d.line_to({i * 16.0, 0}, {i * 16.0, i % 5 ? 8.0 : 14.0}, 1.4, ink).detail().on(wood);
        // Each fifth mark is longer and numbered, but a number needs more than 24 points to its
        // right. In a picture 256 wide, the marks at 80 and 160 get a 1 and a 2, and the one at
        // 240 stays bare.
        if (i % 5 == 0 && i * 16 + 24 < m.width)
            paint_text(d, std::to_string(i / 5), {i * 16.0 + 5, 12}, 14, ink);
    }
}

void pencil(Drawing& d, const Moment& m) {
    const Shape& wood = d.box(0, 0, m.width, m.height, leaf, 2).depth(5);
    d.line_to({0, m.height / 2}, {m.width, m.height / 2}, 3, lit(leaf)).detail().on(wood);
    // The ends are painted over the full-length body, and the ink over the tan, of which 48 points
    // remain visible. Both ends together take 122 points, so a shorter pencil would have them
    // overlap.
    d.box(m.width - 70, 0, m.width, m.height, tan).detail().on(wood);
    d.box(m.width - 22, 0, m.width, m.height, ink).detail().on(wood);
    d.box(0, 0, 34, m.height, rose).detail().on(wood);
    d.box(34, 0, 52, m.height, smoke).detail().on(wood);
}

void knees(Drawing& d, const Moment&) {
    constexpr InRoom in{56, 6};
    trousers(d, in, 4, 46);
    // The patches mirror each other about column 72, halfway between the legs, and come after the
    // trousers because they have to hide the seams at 64 and 80.
    for (const auto& [x, color] : {std::pair{60.0, flannel}, {76.4, mint}}) {
        d.part();
        const Shape& patch = in.box(d, x, 24, x + 7.6, 31.4, color, 6).flat();
        for (const double line : {1.6, 3.8, 6.0})
            d.line_to(in(x + line, 24), in(x + line, 31.4), 4, lit(color, 0.25)).detail().on(patch);
        for (const double y : {24.0, 31.4}) seam(d, patch, in(x, y), in(x + 7.6, y));
    }
}

// One of its drawers is missing.
void toolbox(Drawing& d, const Moment&) {
    constexpr InRoom in{68, 32};
    d.part();
    // The missing drawer is a notch in the outline itself, from column 88 to 101 and from row 41
    // down. The lower groove runs on along its upper edge.
    const Shape& box =
        d.polygon(in({{70, 44.6}, {70, 43}, {72, 43}, {72, 35}, {101, 35}, {101, 41}, {88, 41}, {88, 44.6}}),
                  leather, 3)
            .depth(8);
    for (const double y : {38.0, 41.0})
        d.line_to(in(72, y), in(101, y), 2.5, shaded(leather, 0.5)).detail().on(box);
    for (const double y : {36.7, 39.7})
        for (const double x : {78.0, 92.0}) {
            d.part();
            in.box(d, x, y, x + 4, y + 0.6, gilt, 3).depth(3);
        }
    paint_text(d, "TOOLS", in(83.4, 38.6), 26, canvas);
    paint_text(d, "HANDS OFF", in(76, 42), 18, canvas);
}

void sponge(Drawing& d, const Moment& m) {
    constexpr InRoom in{18, 38};
    const Shape& whole =
        d.polygon(in({{20, 44}, {26, 41}, {43, 41}, {49, 44}, {49, 44.7}, {20, 44.7}}), lemon, 5).depth(7);
    // Width and height use the same scatter value, so a hole is 1.5 times as wide as it is high,
    // whatever its size.
    for (int i = 0; i < 26; ++i)
        d.ellipse(in(22 + scatter(i) * 25, 41.4 + scatter(i, 1) * 3), 3 + scatter(i, 2) * 6,
                  2 + scatter(i, 2) * 4, shaded(lemon, 0.18))
            .detail()
            .on(whole);
    for (int i = 0; i < 7; ++i) {
        // Each bubble is a seventh of a beat ahead of the one before, so they do not rise
        // together. `up` runs from 0 to 1 and starts again; by then the bubble is nearly faded,
        // which hides its jump back down.
        const double up = std::fmod(m.beat + i / 7.0, 1);
        d.part();
        d.circle(in(25 + i * 3.1, 41 - up * 2.6), 3 + scatter(i) * 6, ice)
            .detail()
            .see_through(0.8 - up * 0.7);
    }
}

// His dungarees, up to the chest
void belly(Drawing& d, const Moment&) {
    constexpr InRoom in{26, 6};
    d.part();
    const Shape& shirt =
        d.polygon(in({{36, 24}, {38, 4}, {99, 4}, {101, 24}, {104, 40}, {33, 40}}), flannel, 6).flat();
    // The stripes stand 7.6 cells apart at the top and 8 at the bottom, as the shirt widens
    // downwards. Both sets of stripes are tied to the shirt, and the level ones start and end
    // beyond its sides.
    for (int i = 0; i < 9; ++i)
        d.line_to(in(38 + i * 7.6, 4), in(36 + i * 8, 40), 7, lit(flannel, 0.18)).detail().on(shirt);
    for (int i = 0; i < 5; ++i)
        d.line_to(in(30, 8 + i * 7), in(108, 8 + i * 7), 7, lit(flannel, 0.18)).detail().on(shirt);
    for (const double x : {44.0, 88.0}) {
        d.part();
        in.box(d, x, 4, x + 5, 21, denim, 2).flat();
    }
    d.part();
    // Column 68.5 is the middle of the bib, and the straps, the tip of the pocket and the buckle
    // are all laid out about it. Whoever moves one has to move the others. The bib covers the
    // lower ends of the straps, which also stop at 21.
    const Shape& bib = d.polygon(in({{40, 21}, {97, 21}, {100, 33}, {108, 49}, {29, 49}, {37, 33}}), denim, 4)
                           .fade(shaded(denim, 0.25));
    seam(d, bib, in(41, 23), in(96, 23));
    d.part();
    const Shape& pocket =
        d.polygon(in({{56, 24}, {81, 24}, {81, 31}, {68.5, 33}, {56, 31}}), lit(denim, 0.12), 3).depth(5);
    seam(d, pocket, in(56, 25), in(81, 25));
    paint_text(d, "CARETAKER", in(58.6, 26.6), 26, canvas);
    d.part();
    in.box(d, 60.4, 33, 76.6, 39, gilt, 8).depth(8);  // a buckle as high as a house
    in.box(d, 62.4, 34.2, 74.6, 37.8, shaded(leather, 0.3), 5).detail();
    d.line_to(in(60.4, 36), in(70, 36), 6, lit(gilt)).detail();
}

void belt(Drawing& d, const Moment& m) {
    const Shape& strap = d.box(0, 0, m.width, m.height, cocoa, 3).depth(5);
    for (const double y : {5.0, m.height - 7}) seam(d, strap, {4, y}, {m.width - 4, y});
    // Half the height less 1 is midway between the two seams, at 5 and at height - 7.
    for (int i = 1; i < 5; ++i) d.circle({m.width * i / 5, m.height / 2 - 1}, 4, ink).detail();
}

void hem(Drawing& d, const Moment& m) {
    const Shape& cloth = d.box(0, 0, m.width, m.height, lit(denim, 0.2), 3).depth(5);
    seam(d, cloth, {6, m.height - 8}, {m.width - 6, m.height - 8});
    for (const double x : {104.0, m.width - 104}) {
        d.part();
        d.circle({x, m.height / 2}, 13, gilt).depth(4);
    }
}

void roll(Drawing& d, const Moment&) {
    const Shape& bun =
        d.polygon({{0, 32}, {32, 2}, {144, 2}, {176, 32}, {176, 42}, {0, 42}}, tan, 6).depth(8);
    // The seeds cycle through three heights, 12, 19 and 26, and each is turned 40 further than the
    // last.
    for (int i = 0; i < 9; ++i)
        d.ellipse({40 + i * 12.0, 12 + i % 3 * 7.0}, 4, 2.4, cream, i * 40).detail().on(bun);
}

// It is his break: half a sandwich, and coffee.
void chest(Drawing& d, const Moment&) {
    constexpr InRoom in{26, 6};
    d.part();
    const Shape& shirt =
        d.polygon(in({{30, 48}, {33, 20}, {48, 8}, {58, 4}, {84, 4}, {94, 8}, {110, 20}, {114, 48}}), flannel,
                  6)
            .flat();
    for (int i = 0; i < 10; ++i)
        d.line_to(in(34 + i * 8.4, 4), in(32 + i * 8.7, 48), 7, lit(flannel, 0.18)).detail().on(shirt);
    for (int i = 0; i < 6; ++i)
        d.line_to(in(26, 9 + i * 7), in(118, 9 + i * 7), 7, lit(flannel, 0.18)).detail().on(shirt);
    for (const double x : {44.0, 92.0}) {
        d.part();
        in.box(d, x, 9, x + 5, 47, denim, 2).flat();
    }
    // One half of the collar is written down and `side` mirrors it about column 71, where the
    // buttons sit, too.
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.polygon(in({{71, 12}, {71 + side * 14, 4}, {71 + side * 17, 11}, {71 + side * 7, 17}}), canvas, 4)
            .depth(6);
    }
    for (const double y : {19.0, 27.0}) d.circle(in(71, y), 11, canvas).depth(3);
}

void lunch(Drawing& d, const Moment&) {
    constexpr InRoom in{42, 36};
    const auto slice = [&](double top, double bottom, Color color) {
        d.part();
        in.box(d, 45.9, top, 76, bottom, color, 5).depth(5);
    };
    // Laid from the bottom up, each layer reaching 0.1 to 0.2 cells into the one below: the rose
    // slice ends at 44.4, and the bread under it starts at 44.2. So no gap shows, and the upper
    // layer covers the joint.
    slice(44.2, 46.6, tan);
    slice(42.8, 44.4, rose);
    slice(41.6, 42.9, lemon);
    slice(40.4, 41.7, leaf);
    slice(38, 40.5, tan);
    in.box(d, 46.4, 38.3, 75.6, 39.2, cream, 4).detail();
    d.part();
    d.polygon(in({{44, 46}, {46, 45}, {46, 46.6}, {44, 46.6}}), lemon, 1).flat();
}

void coffee(Drawing& d, const Moment& m) {
    constexpr InRoom in{70, 12};
    for (int i = 0; i < 4; ++i) {
        // Four puffs, a quarter of a beat apart. They grow while they rise and have faded to
        // nothing just where `up` falls back to 0, so the jump is not seen.
        const double up = std::fmod(m.beat + i / 4.0, 1);
        d.part();
        d.circle(in(82 + i * 5, 27 - up * 12), 10 + up * 26, cream).detail().see_through(0.5 - up * 0.5);
    }
    d.part();
    // The handle begins and ends at column 105, the mug's right side, and the mug comes after it
    // to cover both ends.
    d.stroke(curve({in(105, 32), in(112, 33), in(112, 41), in(105, 42)}), {12}, ice).depth(5);
    d.part();
    const Shape& mug = in.box(d, 75, 28, 105, 46.6, ice, 6).depth(14);
    in.box(d, 75, 28, 105, 28.9, sea, 0).detail().on(mug);
    d.part();
    d.polygon(in({{73, 37}, {75, 36}, {75, 38}, {73, 38}}), tan, 1).flat();
    paint_text(d, "DON'T", in(79, 32), 58, sea);
    paint_text(d, "SHAKE", in(79, 37.6), 58, sea);
}

void face(Drawing& d, const Moment&) {
    constexpr InRoom in{30, 3};
    d.part();
    d.blob(in({{41, 43}, {40, 30}, {40, 16}, {87, 16}, {87, 30}, {86, 43}}), skin).depth(24);
    for (const double x : {40.0, 87.0}) {
        d.part();
        d.ellipse(in(x, 21), 46, 58, skin).depth(8);
    }
    // `lids` repeats these columns, the row 22.4 and the InRoom, because its picture is laid over
    // this one. Change them in both, and keep the lids' 61 larger than the 58 here, or the eyes
    // show around them.
    for (const double x : {55.0, 72.0}) {
        d.part();
        d.circle(in(x, 22.4), 58, cream).flat();
        d.circle(in(x, 23.4), 24, ink).detail();  // down at who is about to break everything
        d.circle(in(x - 0.4, 22.9), 7, cream).detail();
    }
    d.part();
    d.ellipse(in(63.5, 27.6), 74, 60, lit(rose, 0.35)).depth(16);
    d.part();
    d.blob(in({{36, 15}, {40, 6}, {52, 2}, {75, 2}, {87, 6}, {91, 15}, {63.5, 13.6}}), denim).depth(14);
    d.part();
    d.blob(in({{34, 16.4}, {40, 14.2}, {63.5, 13}, {87, 14.2}, {93, 16.4}, {63.5, 16.6}}), shaded(denim, 0.4))
        .flat();
    // The brows mirror each other about 63.5, which is also halfway between the ears and between
    // the eyes.
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.blob(in({{63.5 + side * 3.4, 19},
                   {63.5 + side * 8, 17.2},
                   {63.5 + side * 13.6, 19},
                   {63.5 + side * 8, 18.9}}),
               beard)
            .depth(4);
    }
}

// Asleep, as long as the tower stands
void lids(Drawing& d, const Moment& m) {
    constexpr InRoom in{30, 3};
    for (const double x : {55.0, 72.0}) {
        d.part();
        d.circle(in(x, 22.4), 61, shaded(skin, 0.12)).flat();
        d.stroke(curve({in(x - 3.4, 22.6), in(x, 24.6), in(x + 3.4, 22.6)}), {5}, bark).detail();
    }
    paint_snore(d, m, in(78, 14), 3, 30);
}

void moustache(Drawing& d, const Moment&) {
    constexpr InRoom in{38, 30};
    // Mirrored about 63.5, the middle of the face, though the InRoom here is a different one.
    const Shape& hair = d.polygon(in({{40, 42},
                                      {56, 34},
                                      {71, 34},
                                      {87, 42},
                                      {87, 43},
                                      {75, 45},
                                      {63.5, 43.4},
                                      {52, 45},
                                      {40, 43}}),
                                  beard, 6)
                            .depth(14);
    for (int i = 0; i < 11; ++i) {
        const double side = i < 5 ? -1 : 1, k = i % 5;
        d.stroke(curve({in(63.5 + side * (1 + k), 34.6), in(63.5 + side * (5 + k * 2.4), 38),
                        in(63.5 + side * (10 + k * 3), 42)}),
                 {2.5}, shaded(beard, 0.25))
            .detail()
            .on(hair);
    }
}

// He has heard enough.
void finger(Drawing& d, const Moment& m) {
    d.box(0, 0, m.width * 0.5, m.height, flannel, 3).depth(6);
    d.part();
    // Starts at 0.42 of the width, before the sleeve ends at 0.5, and covers the overlap, so that
    // no gap can open at any width.
    d.box(m.width * 0.42, 0, m.width - 2, m.height, skin, 14).depth(7);
    d.part();
    d.box(m.width - 46, 3, m.width - 10, m.height - 13, lit(skin, 0.5), 7).flat();
    for (const double x : {0.62, 0.8})
        d.line_to({m.width * x, 9}, {m.width * x, m.height - 10}, 2, shaded(skin)).detail();
}

const Table<Motif> pictures{
    {"caretaker_legs", legs},           {"caretaker_shoes", shoes},   {"caretaker_level", spirit_level},
    {"caretaker_driver", screwdriver},  {"caretaker_knees", knees},   {"caretaker_toolbox", toolbox},
    {"caretaker_sponge", sponge},       {"caretaker_ruler", ruler},   {"caretaker_pencil", pencil},
    {"caretaker_belly", belly},         {"caretaker_belt", belt},     {"caretaker_hem", hem},
    {"caretaker_roll", roll},           {"caretaker_chest", chest},   {"caretaker_lunch", lunch},
    {"caretaker_coffee", coffee},       {"caretaker_face", face},     {"caretaker_lids", lids},
    {"caretaker_moustache", moustache}, {"caretaker_finger", finger},
};

}  // namespace

}  // namespace art

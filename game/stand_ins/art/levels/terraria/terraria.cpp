/*
 * Paints a pale room behind glass, the marks on that glass, and the creatures and things in front
 * of it. living_room() picks a scene by the frame and builds it from furniture helpers and a cat,
 * whose colours all pass through far() to fade into the wallpaper. The other painters stand alone
 * and take their movement from the beat or wave of the Moment. Later shapes cover earlier ones, so
 * the order of calls is the order of depth. The table at the end ties each painter to its names.
 */
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/levels/terraria/jar.h"

// A jar with pets in it, and what one sees through its glass
namespace art {

namespace {

constexpr Color glass = rgb(214, 244, 236), petal = rgb(244, 154, 193), fern = rgb(60, 138, 104),
                white = rgb(255, 255, 255), paper = rgb(244, 238, 222);

// What is behind the glass: pale, soft and very large. Each picture is the next moment of a long day, in
// which a cat has noticed who lives in the jar.

constexpr Color papers[] = {rgb(206, 234, 220), rgb(240, 232, 204), rgb(208, 230, 240),
                            rgb(240, 216, 220), rgb(226, 218, 242), rgb(214, 238, 206)};
constexpr Color moonlight = rgb(232, 236, 255), evening = rgb(134, 146, 222);

// Night wins over the frame. Otherwise the remainder is the same one that living_room() switches
// on, so each scene keeps its own wallpaper: frame 7 takes papers[1] and scene 1.
Color paper_of(const Moment& m) { return m.says("night") ? evening : papers[m.frame % 6]; }

// The share is that of the wallpaper, so 0.72 leaves 28 parts in a hundred of the colour itself. A
// smaller share brings a thing nearer. At night the wallpaper is evening, and everything that
// passes through here turns with it.
Color far(const Moment& m, Color color, double share = 0.72) {  // the further off, the paler
    return mix(color, paper_of(m), share);
}

// left and right are the edges of the pane; the frame sticks out 12 on each side and the curtains
// further. The frame goes first, since the pane is laid over its middle.
void window(Drawing& d, const Moment& m, double left, double right) {
    const double h = m.height, middle = (left + right) / 2;
    d.box(left - 12, h * 0.08, right + 12, h * 0.56, far(m, cream, 0.3), 8).detail();
    d.box(left, h * 0.1, right, h * 0.54, far(m, m.says("night") ? slate : sky, 0.6), 6).detail();
    // Each frame sinks it by a twentieth of the height: from 0.2 in frame 0 to 0.4 in frame 4,
    // still above the lower edge of the pane at 0.54. The bar comes after it, to pass in front.
    d.circle({right - 70, h * (0.2 + 0.05 * m.frame)}, 34, far(m, lemon, 0.3)).detail();  // it gets late
    d.line_to({middle, h * 0.1}, {middle, h * 0.54}, 5, far(m, cream, 0.3)).detail();
    for (double side : {-1.0, 1.0}) {
        // side picks the edge and mirrors the curtain. For a pane from 470 to 780 the middle is
        // 625 and half the width 155, which gives 470 and 780; plus side leads outwards, minus
        // side in over the pane.
        const double edge = middle + side * (right - left) / 2;
        d.blob({{edge + side * 50, h * 0.05},
                {edge - side * 30, h * 0.07},
                {edge - side * 6, h * 0.35},
                {edge - side * 30, h * 0.62},
                {edge + side * 56, h * 0.62}},
               far(m, petal))
            .detail();
    }
}

void armchair(Drawing& d, const Moment& m, double left) {
    const double h = m.height;
    d.box(left, h * 0.52, left + 340, h * 0.9, far(m, grape, 0.74), 40).detail();
    // The arms have less wallpaper in them than the back, 0.68 against 0.74, and so seem to stand
    // in front of it.
    for (double x : {left - 24, left + 290})
        d.box(x, h * 0.64, x + 76, h * 0.92, far(m, grape, 0.68), 20).detail();
}

void standard_lamp(Drawing& d, const Moment& m, double x) {
    const double h = m.height;
    d.line_to({x, h * 0.3}, {x, h * 0.88}, 8, far(m, cocoa)).detail();
    d.polygon({{x - 52, h * 0.12}, {x + 52, h * 0.12}, {x + 102, h * 0.32}, {x - 102, h * 0.32}},
              far(m, honey, 0.5), 8)
        .detail();
}

// y is the top of the board, and the books grow upwards from it. The ninth ends at 14 + 8 * 33 +
// 26 = 304, within the 330 of the board. The frame goes into their heights, so that they can
// differ from scene to scene.
void shelf(Drawing& d, const Moment& m, double left, double y) {
    d.box(left, y, left + 330, y + 16, far(m, cocoa), 4).detail();
    for (int i = 0; i < 9; ++i) {
        const double tall = 60 + 50 * scatter(i, m.frame), x = left + 14 + i * 33;
        d.box(x, y - tall, x + 26, y,
              far(m,
                  i % 3 == 0   ? teal
                  : i % 3 == 1 ? rose
                               : honey,
                  0.66),
              3)
            .detail();
    }
}

void cat(Drawing& d, const Moment& m, Point head, double size) {
    const Color fur = far(m, slate, 0.64);
    // The cat is drawn around the middle of its head, and the placement moves and enlarges it as a
    // whole. It must be put back at the end, or the reflections that follow would be moved and
    // enlarged too.
    const Placement before = d.place;
    d.place = before.at(head).scaled(size);
    d.blob({{-80, 250}, {-64, 74}, {0, 30}, {64, 88}, {90, 250}}, fur).detail();
    d.stroke(curve({{80, 240}, {150, 230}, {160, 170}, {130, 150}}), {15, 13, 10, 8}, fur).detail();
    d.ellipse({0, 0}, 62, 50, fur).detail();
    for (double side : {-1.0, 1.0}) {
        const Point ear{side * 38, -34};
        d.polygon({ear + Point{-22, 10}, ear + Point{side * 8, -36}, ear + Point{22, 10}}, fur, 3).detail();
        d.ellipse({side * 24, -4}, 13, 15, far(m, lemon, 0.2)).detail();
        // From frame 4 on the pupils are 9 wide instead of 4, in eyes of 13; the tongue below
        // waits for the same frame.
        d.ellipse({side * 24, -4}, m.frame > 3 ? 9 : 4, 12, far(m, night, 0.3)).detail();
        // Whiskers spread away from y = 18: the upper goes from 14 to 6, the lower from 22 to 30.
        for (double y : {14.0, 22.0})
            d.line_to({side * 20, y}, {side * 70, y + (y - 18) * 2}, 1.5, far(m, white, 0.3)).detail();
    }
    d.polygon({{-7, 12}, {7, 12}, {0, 20}}, far(m, rose, 0.4), 2).detail();
    if (m.frame > 3) d.ellipse({6, 32}, 9, 13, far(m, rose, 0.3)).detail();  // it licks its lips
    d.place = before;
}

void living_room(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    // Reaches 9 beyond the picture on all sides, so that its own edges stay out of sight. Stripes
    // run the full height, and the floor must follow them to cover their lower ends.
    d.box(-9, -9, w + 9, h + 9, paper_of(m)).detail();
    for (double x = 30; x < w; x += 96) d.box(x, 0, x + 34, h, far(m, white, 0.6)).detail().see_through(0.4);
    d.box(-9, h * 0.82, w + 9, h + 9, far(m, tan, 0.6)).detail();  // the floor
    // Scenes are joined by commas, which run from left to right, so what is named later stands in
    // front. The cat comes after the furniture and grows from 0.5 to 6.2 on the way.
    switch (m.frame % 6) {
        case 0:
            window(d, m, 470, 780), armchair(d, m, 870), standard_lamp(d, m, 250);
            cat(d, m, {1050, h * 0.6}, 0.5);
            break;
        case 1:
            // The armchair has to follow the window: it begins at 0.52 of the height, while the
            // curtains hang down to 0.62 and would otherwise lie over it.
            window(d, m, 120, 430), shelf(d, m, 600, h * 0.34), armchair(d, m, 180),
                standard_lamp(d, m, 1120);
            cat(d, m, {780, h * 0.62}, 0.8);
            break;
        case 2:
            window(d, m, 800, 1110), armchair(d, m, 60), shelf(d, m, 180, h * 0.3);
            cat(d, m, {620, h * 0.5}, 1.25);
            break;
        case 3:
            window(d, m, 300, 560), standard_lamp(d, m, 120), shelf(d, m, 760, h * 0.24);
            cat(d, m, {840, h * 0.52}, 1.9);
            break;
        case 4:
            window(d, m, 860, 1130), shelf(d, m, 90, h * 0.3);
            cat(d, m, {600, h * 0.5}, 3.4);
            break;
        default:
            // Only remainder 5 gets here. The head is 124 wide before scaling, so about 769 now,
            // and no furniture is drawn.
            cat(d, m, {640, h * 0.52}, 6.2);
    }
    // Last, because they lie on the glass, in front of the whole room.
    reflections(d, m);
}

// He sleeps, with his cheek against your world
void sleeper(Drawing& d, const Moment&) {
    const Color linen = mix(ice, evening, 0.45), blanket = mix(teal, evening, 0.5);
    d.box(0, 330, 1000, 690, linen, 130).detail();
    // The creases bend towards the middle: the one at 60 by way of 100, the one at 930 by way of
    // 890.
    for (const double x : {60.0, 200.0, 800.0, 930.0})
        d.stroke(curve({{x, 400}, {x + (x < 500 ? 40 : -40), 470}, {x, 560}}), {5}, mix(linen, evening, 0.4))
            .detail();
    d.box(-20, 610, 1020, 800, blanket, 60).detail();
    for (double x = 20; x < 1000; x += 120) d.box(x, 612, x + 46, 800, mix(blanket, evening, 0.4)).detail();
    // From here on x counts from the left side of the face, 260 further in. Anything that belongs
    // to the bed has to be drawn above this line. The face reaches down to 680 and lies over the
    // blanket, which starts at 610.
    d.place = d.place.at({260, 0});
    const Color face = rgb(222, 184, 218), deep = rgb(156, 112, 172);
    d.blob({{4, 250},
            {40, 90},
            {190, 12},
            {400, 30},
            {470, 190},
            {480, 420},
            {420, 600},
            {250, 680},
            {80, 610},
            {20, 440}},
           face)
        .detail();
    d.blob({{0, 260}, {10, 90}, {160, -6}, {400, 4}, {480, 120}, {330, 90}, {180, 110}, {70, 190}},
           rgb(150, 84, 126))
        .detail();
    for (double x : {120.0, 330.0}) {
        d.stroke(curve({{x - 54, 300}, {x, 332}, {x + 54, 300}}), {7}, deep).detail();
        for (double lash : {-34.0, 0.0, 34.0})
            d.line_to({x + lash, 322}, {x + lash * 1.2, 346}, 4, deep).detail();
    }
    d.blob({{210, 330}, {250, 330}, {300, 430}, {290, 480}, {226, 490}, {164, 478}, {158, 430}},
           rgb(214, 142, 196))
        .detail();
    for (double x : {200.0, 256.0}) d.ellipse({x, 464}, 15, 11, deep).detail();
    d.stroke(curve({{150, 560}, {230, 588}, {310, 556}}), {8}, deep).detail();
    // It starts at y = 556, where the right end of the mouth is; move one and the other must
    // follow.
    d.blob({{306, 556}, {322, 590}, {312, 626}, {296, 590}}, mix(ice, white, 0.4)).detail();  // sweet dreams
}

// Glass

void breath(Drawing& d, const Moment& m) {
    // One painter serves walls and floors: what is taller than wide is a wall, and a square counts
    // as lying. The drops line up along the longer side, from 0.08 of it to 0.92, and keep near
    // the left or upper edge, where the bright line is.
    const bool upright = m.height > m.width;
    d.box(0, 0, m.width, m.height, glass).detail().see_through(0.72);
    for (int i = 0; i < 7; ++i) {
        const double along = (0.08 + 0.14 * i) * (upright ? m.height : m.width), across = 7 + 18 * scatter(i);
        d.circle(upright ? Point{across, along} : Point{along, across}, 2.5 + 2 * scatter(i, 2), white)
            .detail()
            .see_through(0.8);
    }
    if (upright)
        d.box(0, 0, 4, m.height, white).detail();
    else {
        d.box(0, 0, m.width, 4, white).detail();
        d.box(0, m.height - 7, m.width, m.height, slate).detail();  // or it is lost before an eye
    }
}

// Gives terraria_breath an empty picture; breath() above is painted under other names.
void nothing(Drawing&, const Moment&) {}

void glint(Drawing& d, const Moment& m) {
    // Rises and falls around the middle of the beat: 13 at 0.5, 6.5 at 0.4, nothing at 0.3 or
    // before and 0.7 or after. Sizes under 1 are dropped, so it shows from about 0.32 to 0.68.
    const double size = std::max(0.0, 1 - std::abs(m.beat - 0.5) * 5) * 13;
    if (size < 1) return;
    for (double angle : {0.0, 90.0}) {
        const Point tip = towards(angle) * size;
        d.line_to(Point{16, 16} - tip, Point{16, 16} + tip, 1.6, white).detail();
    }
    d.circle({16, 16}, size / 4, white).detail();
}

void smear(Drawing& d, const Moment& m) {  // somebody ran into it
    const Color mark = m.frame == 1 ? petal : white;
    d.circle({48, 36}, 26, mark).detail().see_through(0.85);
    d.ellipse({48, 92}, 30, 36, mark).detail().see_through(0.8);
    for (double side : {-1.0, 1.0}) {
        d.line_to({48 + side * 24, 76}, {48 + side * 42, 40}, 7, mark).detail().see_through(0.85);
        d.ellipse({48 + side * 10, 32}, 5, 7, ink).detail().see_through(0.5);
    }
    d.ellipse({48, 48}, 9, 5, white).detail().see_through(0.8);
}

// Who lives here

void snail(Drawing& d, const Moment& m) {  // on a wall to its left, its head up
    // Head, feelers and eyes all take off the same reach, so they rise together while the foot
    // stays on the wall.
    const double reach = m.wave() * 2;
    d.stroke(curve({{5, 58}, {7, 34}, {9, 12}, {16, 7 - reach}}), {5, 7, 6, 5}, honey).depth(3);
    for (double x : {16.0, 23.0}) {
        d.line_to({x - 2, 8 - reach}, {x + 4, -1 - reach + x / 5}, 1.6, honey).flat();
        d.circle({x + 4, 1 - reach + x / 5}, 2.4, ink).detail();
    }
    d.part();
    for (double angle : {20.0, 55.0, 90.0, 125.0, 160.0}) {  // nothing for bare feet
        const Point out = towards(angle);
        // out turned by a quarter, which makes the foot of the spike 10 wide. That foot sits 15
        // from the centre, under the shell of radius 18 drawn afterwards, and the point at 29
        // sticks out by 11.
        const Point side{out.y * 5, -out.x * 5};
        d.polygon(
             {Point{24, 36} + out * 15 + side, Point{24, 36} + out * 29, Point{24, 36} + out * 15 - side},
             red)
            .depth(2);
    }
    d.part();
    const Shape& shell = d.circle({24, 36}, 18, petal).depth(5);
    d.stroke(curve({{24, 36}, {29, 32}, {24, 27}, {16, 33}, {19, 45}, {32, 45}, {36, 32}}), {1.8}, grape)
        .detail()
        .on(shell);
}

void cactus(Drawing& d, const Moment& m) {
    d.line_to({16, 22}, {16, 62}, 11, fern).depth(5);
    d.stroke(curve({{16, 44}, {4, 42}, {4, 30}}), {4}, fern);
    // Three columns, and each thorn 5 lower than the last. The outer ones lean outwards: i = 2
    // goes from {24, 28} to {28, 24}.
    for (int i = 0; i < 9; ++i)
        d.line_to({8.0 + i % 3 * 8, 18.0 + i * 5}, {4.0 + i % 3 * 12, 14.0 + i * 5}, 1.2, red).detail();
    d.part();
    d.circle({16 + m.wave(), 11}, 6, petal).depth(2);
}

void bat(Drawing& d, const Moment& m) {  // asleep, and hanging from what nobody sees
    const Color wing = mix(grape, evening, 0.3), fur = mix(orchid, evening, 0.3);
    // Added to the lower points only, and to the head and eyes with them. The feet and shoulders
    // keep still, so the body stretches down from where it hangs.
    const double breath = 1.5 * m.wave();
    for (const double x : {26.0, 38.0}) d.line_to({x, 1}, {x, 16}, 2.4, slate).flat();
    d.part();
    d.blob({{32, 12}, {54, 26}, {52, 62 + breath}, {32, 76 + breath}, {12, 62 + breath}, {10, 26}}, wing)
        .depth(7);
    d.line_to({32, 18}, {32, 68 + breath}, 1.4, night).detail();
    d.part();
    for (const double side : {-1.0, 1.0})
        d.polygon({{32 + side * 4, 84 + breath}, {32 + side * 17, 95}, {32 + side * 16, 76 + breath}}, fur, 2)
            .flat();
    d.circle({32, 74 + breath}, 15, fur).depth(4);
    // For the last seventh or so of the beat the right eye, at 38, is open; the left one stays
    // shut.
    const bool peeks = m.beat > 0.86;
    for (const double x : {26.0, 38.0})
        if (peeks && x > 30)
            d.circle({x, 73 + breath}, 5, lemon).flat();
        else
            d.line_to({x - 4, 73 + breath}, {x + 4, 73 + breath}, 1.3, ink).detail();
}

void fly(Drawing& d, const Moment& m) {  // on its back, for some time
    for (double side : {-1.0, 1.0}) d.ellipse({16 + side * 9, 22}, 9, 4, ice, side * 20).see_through(0.8);
    d.part();
    d.ellipse({16, 18}, 8, 6, slate).depth(3);
    // The roots keep still and only the feet move. They spread from the middle: 11 leads to 8.5
    // and 21 to 23.5, before the wave is added.
    for (double x : {11.0, 16.0, 21.0}) d.line_to({x, 14}, {x + (x - 16) / 2 + m.wave(), 5}, 1.1, red).flat();
    d.circle({24, 19}, 4, red).flat();
}

// What has been put in

void pebble_tag(Drawing& d, const Moment&) {
    d.stroke(curve({{60, 4}, {44, 16}, {48, 34}}), {1.5}, cocoa);
    d.part();
    d.polygon({{20, 36}, {76, 36}, {92, 52}, {92, 92}, {20, 92}}, paper, 4).depth(4);
    d.circle({48, 44}, 4, cocoa).flat();
    paint_text(d, "0.99", {28, 56}, 24, red);
}

void diver(Drawing& d, const Moment& m) {  // bubbles when he thinks of something
    for (double x : {34.0, 62.0}) d.line_to({x, 100}, {x, 122}, 9, rust);
    d.part();
    d.box(22, 58, 74, 108, honey, 14).depth(6);
    d.part();
    d.circle({48, 38}, 27, tan).depth(7);
    d.circle({52, 38}, 17, sea).flat();
    paint_eyes(d, {54, 38}, 7, 4, {0.3, 0});
    // Three bubbles a third of the way apart rise from 50 to 6 and begin again below. With the
    // beat at 0.5 the second is at 5/6 of its way, near y = 13. The remainder makes the end of one
    // beat meet the start of the next.
    for (int i = 0; i < 3; ++i)
        d.circle({78 + 5 * std::sin(i * 2.0), 50 - 44 * std::fmod(m.beat + i / 3.0, 1)}, 3 + i, ice)
            .flat()
            .see_through(0.8);
}

void chest(Drawing& d, const Moment& m) {
    // Negative waves count as shut, or the lid would sink into the box. Only its upper corners
    // move; the lower edge stays at 44.
    const double lid = std::max(0.0, m.wave()) * 16;
    d.polygon({{8, 44}, {120, 44}, {116, 30 - lid}, {12, 22 - lid}}, cocoa, 8).depth(4);
    d.part();
    // Between lid and box in order, so that the box hides the lower half and just the opening
    // shows. It shines once the lid is up by more than 3.
    d.ellipse({64, 46}, 48, 8, lid > 3 ? lemon : bark).flat();
    d.part();
    d.box(6, 46, 122, 94, cocoa, 4).depth(8);
    for (double x : {22.0, 106.0}) d.box(x - 5, 46, x + 5, 94, honey).flat();
    d.box(54, 44, 74, 64, honey, 3).flat();
}

void weed(Drawing& d, const Moment& m) {
    for (int i = 0; i < 5; ++i) {
        // The comparison is used as a number, 0 or 1, so frames above 99 get a second set of
        // heights. The sway is nothing at the root, half at 70 and full at the tip.
        const double x = 14.0 + i * 17, top = 12 + 50 * scatter(i, m.frame > 99),
                     sway = m.wave(1, i * 0.2) * 7;
        d.part();
        d.stroke(curve({{x, 127}, {x + 7, 98}, {x - 6 + sway / 2, 70}, {x + sway, top}}), {5, 5, 4, 2},
                 i % 2 ? fern : shaded(fern))
            .depth(3);
    }
}

// Somebody has caught them, and they still believe in summer
void fireflies(Drawing& d, const Moment& m) {
    for (int i = 0; i < 5; ++i) {
        // One whole turn in each beat, from a start of its own. The path and the glow use one, two
        // and three times this angle; whole multiples bring all of them back to the start when the
        // beat does. Twice the angle in y makes the path an eight.
        const double turn = 2 * pi * (m.beat + scatter(i));
        const Point at{30 + 25.0 * i + 9 * std::cos(turn), 24 + 80 * scatter(i, 4) + 12 * std::sin(2 * turn)};
        // Between 0.5 and 1, so the outer halo has a radius of 10.5 to 21.
        const double glow = 0.75 + 0.25 * std::sin(turn * 3);
        d.circle(at, 21 * glow, lemon).detail().see_through(0.22);
        d.circle(at, 12 * glow, lemon).detail().see_through(0.4);
        d.part();
        for (double side : {-1.0, 1.0})
            d.ellipse(at + Point{side * 5, -6}, 6, 3, ice, side * -35).flat().see_through(0.8);
        d.ellipse(at + Point{0, -2}, 4, 5, cocoa).depth(2);
        d.circle(at + Point{0, 4}, 4.5, mix(lemon, white, 0.5)).flat();
    }
}

void no_tapping(Drawing& d, const Moment&) {
    d.line_to({64, 50}, {64, 126}, 4, cocoa);
    d.part();
    d.box(4, 6, 124, 66, paper, 4).depth(5);
    paint_text(d, "DO NOT", {18, 14}, 18, ink);
    paint_text(d, "TAP", {42, 40}, 18, red);
}

void flag(Drawing& d, const Moment& m) {
    d.line_to({8, 4}, {8, 95}, 2.5, slate);
    d.part();
    // Both middle points move alike, which keeps the cloth equally wide; the mast side and the tip
    // are fixed.
    d.blob({{9, 6}, {34, 10 + m.wave() * 4}, {62, 18}, {34, 28 + m.wave() * 4}, {9, 34}}, petal).depth(3);
}

void wheel(Drawing& d, const Moment& m) {  // nobody has oiled it; its rim is the road
    const Point hub{m.width / 2, 376};
    constexpr int spokes = 6, rungs = 48;
    constexpr double rim = 356;
    // Turns by one gap between spokes in a beat, 60 degrees, so each spoke ends where its
    // neighbour began and the jump back is not seen. The rungs are 7.5 degrees apart and move on
    // by exactly 8. Their number has to stay a multiple of the spokes.
    const double turned = m.beat * 360 / spokes;
    const Color wire = rgb(250, 150, 130), tread = rgb(255, 226, 140);
    for (const double side : {-1.0, 1.0})
        d.line_to(hub, {hub.x + side * 190, m.height}, 15, rgb(150, 120, 220)).detail();
    for (int i = 0; i < spokes; ++i)
        d.line_to(hub, hub + towards(i * 360.0 / spokes + turned) * rim, 10, wire).detail();
    for (int i = 0; i < rungs; ++i) {
        const Point out = towards(i * 360.0 / rungs + turned);
        d.line_to(hub + out * (rim - 34), hub + out * (rim - 2), 10, tread).detail();
    }
    for (const double radius : {rim, rim - 34, rim * 0.42}) {
        std::vector<Point> ring;
        // 61 points, the last on top of the first, to close the ring. The rings do not turn, since
        // a circle would look the same.
        for (int i = 0; i <= 60; ++i) ring.push_back(hub + towards(i * 6) * radius);
        d.stroke(ring, {8}, wire).detail();
    }
    d.circle(hub, 54, tread).detail();
    d.circle(hub, 44, wire).detail();
    paint_centred(d, "RUN!", hub + Point{0, -34}, 24, white);
}

void feeding_hand(Drawing& d, const Moment& m) {
    const Color finger = mix(skin, white, 0.1);
    d.blob({{330, -20}, {330, 120}, {250, 190}, {150, 210}, {110, 130}, {130, -20}}, finger).depth(18);
    // The fingers start 52 apart but their tips only 18, so they close on what they hold. The
    // thumb comes after them and lies in front.
    for (int i = 0; i < 4; ++i) {
        d.part();
        d.stroke(curve({{150.0 + i * 52, 150}, {140.0 + i * 44, 230.0 + i % 3 * 14}, {190.0 + i * 18, 292}}),
                 {30, 27, 22}, finger)
            .depth(12);
    }
    d.part();
    d.stroke(curve({{120, 120}, {110, 230}, {186, 300}}), {30, 27, 22}, finger).depth(12);
    // Each crumb falls 160 and starts again at the top. The lowest edge is just under 319 + 160 =
    // 479, inside a picture 480 high. Upper and lower edge need the same remainder, or the crumb
    // would be torn long.
    for (int i = 0; i < 16; ++i)
        d.box(150 + 120 * scatter(i), 310 + std::fmod(scatter(i, 2) + m.beat, 1) * 160,
              162 + 120 * scatter(i), 319 + std::fmod(scatter(i, 2) + m.beat, 1) * 160, i % 3 ? orange : leaf,
              3)
            .flat();
}

void little_giant(Drawing& d, const Moment& m) {  // he keeps one, too
    // The bowl goes first and its opening last, so that he stands between them.
    d.ellipse({160, 168}, 150, 146, glass).see_through(0.55);
    d.part();
    d.ellipse({160, 250}, 118, 50, lit(honey)).flat();
    d.part();
    for (double x : {140.0, 180.0}) d.line_to({x, 220}, {x, 262}, 11, sea);
    d.box(122, 160, 198, 236, petal, 20).depth(6);
    d.part();
    d.circle({160, 124 + m.wave() * 2}, 42, skin).depth(8);
    d.blob({{116, 116}, {130, 78}, {170, 72}, {206, 112}, {172, 98}}, rust).flat();
    paint_eyes(d, {160, 124 + m.wave() * 2}, 15, 9, {0, 0.2});
    d.ellipse({160, 148 + m.wave() * 2}, 9, 7, brick).flat();
    for (double side : {-1.0, 1.0}) d.line_to({160 + side * 40, 176}, {160 + side * 76, 140}, 9, skin);
    d.part();
    d.ellipse({160, 28}, 84, 11, white).flat().see_through(0.6);
}

// Two names in one string share a painter. The numbers are the width and height that the fixed
// coordinates of a painter are meant for, so they change together. Painters without numbers
// measure the Moment themselves, or draw nothing.
const Table<Motif> pictures{{"terraria_room", living_room},
                            {"terraria_sleeper", sleeper, 1000, 760},
                            {"terraria_fog terraria_fogwall", breath},
                            {"terraria_breath", nothing},
                            {"terraria_glint", glint, 32, 32},
                            {"terraria_smear", smear, 96, 128},
                            {"terraria_snail", snail, 64, 64},
                            {"terraria_cactus", cactus, 32, 64},
                            {"terraria_bat", bat, 64, 96},
                            {"terraria_fly", fly, 32, 32},
                            {"terraria_pebbletag", pebble_tag, 96, 96},
                            {"terraria_diver", diver, 96, 128},
                            {"terraria_chest", chest, 128, 96},
                            {"terraria_weed", weed, 96, 128},
                            {"terraria_fireflies", fireflies, 160, 128},
                            {"terraria_sign", no_tapping, 128, 128},
                            {"terraria_flag", flag, 64, 96},
                            {"terraria_wheel", wheel},
                            {"terraria_hand", feeding_hand, 360, 480},
                            {"terraria_bowl", little_giant, 320, 320}};

}  // namespace

}  // namespace art

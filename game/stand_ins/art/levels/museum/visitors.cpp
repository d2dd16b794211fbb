/*
 * Paints the museum's outsize figures and what belongs to them. The large ones are laid out in
 * coordinates of their room, which an InRoom turns into points of the picture; radii, stroke
 * widths and small offsets added afterwards are in the picture's own measure. Loops over a side of
 * -1 and 1 mirror eyes, arms and legs about the middle of a figure. For two of them says() picks
 * the mood, while wave() and beat keep things moving. The table at the end names the painters and
 * gives sizes to those with a fixed one.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Exhibits that fill their halls, and whoever has to look after them
namespace art {

namespace {

constexpr Color marble = rgb(226, 222, 232), vein = rgb(186, 180, 204), suit = rgb(58, 70, 128),
                cuff = rgb(250, 246, 236), rubber = rgb(240, 108, 52), wood = rgb(176, 112, 66),
                wool = rgb(222, 92, 128), skirt = rgb(120, 154, 196);

// He has six hands, and wants to shake all of yours.
constexpr half::InRoom hall{1, 4};

// The figure is mirrored about x 47. Being hurt changes gaze, brows and mouth and adds tears and
// words; the body stays as it is. The arms aren't painted here.
void host(Drawing& d, const Moment& m) {
    const bool hurt = m.says("hurt");
    d.outline = 3;
    // The shoulders come before the coat, so that it lies over them and joins them up.
    for (const Point shoulder : {Point{40, 30}, {54, 30}})
        d.circle(hall(shoulder.x, shoulder.y), 62, suit).depth(10);
    d.part();
    d.polygon(hall({{36, 58}, {35, 34}, {39, 26.6}, {55, 26.6}, {59, 34}, {58, 58}}), suit, 20).depth(24);
    d.polygon(hall({{43, 26.6}, {51, 26.6}, {47, 40}}), cuff, 3).flat();
    d.polygon(hall({{46, 28.6}, {48, 28.6}, {49, 35}, {47, 38}, {45, 35}}), red, 3).flat();
    for (int i = 0; i < 4; ++i) d.circle(hall(47, 42 + i * 4), 7, honey).detail();
    d.line_to(hall(47, 20), hall(47, 27), 40, skin);
    d.part();
    d.ellipse(hall(47, 14.4), 104, 124, skin).depth(20);
    for (const double side : {-1.0, 1.0}) {
        d.ellipse(hall(47 + side * 2.9, 12.4), 20, 24, cream);
        // Hurt, he looks straight down, 9 below the middle of the eye's mark; otherwise his pupils
        // wander by the wave. The offset is added after hall, so it isn't in room coordinates.
        d.circle(hall(47 + side * 2.9, 12.8) + Point{hurt ? 0.0 : m.wave() * 6, hurt ? 9.0 : 3.0}, 9, ink)
            .detail();
        // The inner end of a brow is at 1.4 from the middle and the outer at 4.4. Hurt, the inner
        // one is higher, 9.4 against 10.8, which looks sad; otherwise it is lower, 10 against 9.4.
        d.line_to(hall(47 + side * 1.4, hurt ? 9.4 : 10), hall(47 + side * 4.4, hurt ? 10.8 : 9.4), 5, cocoa)
            .detail();
        // The tears run down with the beat: at 0 they are at 15.4, at 0.5 at 17.4.
        if (hurt) d.ellipse(hall(47 + side * 4, 15.4 + m.beat * 4), 7, 11, sky).flat();
    }
    d.part();
    d.ellipse(hall(47, 15.8), 20, 15, rose).depth(5);
    d.part();
    // In parentheses, (11, 4) means eleven widths of 4. Braces would make it two widths, 11 and 4.
    if (hurt)
        d.stroke(curve({hall(44.4, 20), hall(47, 18.8), hall(49.6, 20)}), std::vector<double>(11, 4), brick)
            .detail();
    else
        d.blob({hall(43, 18.2), hall(47, 18.8), hall(51, 18.2), hall(47, 21)}, cream);
    d.part();
    d.polygon(hall({{39.6, 9}, {40.6, 5.6}, {53.4, 5.6}, {54.4, 9}, {47, 7.4}}), cocoa, 10).depth(6);
    if (hurt) paint_speech(d, "RUDE.", hall(57, 14), 44, hall(53, 18));
}

// upper.cpp has a function with this name and these parameters too; the unnamed namespaces keep
// the two apart.
void sleeve(Drawing& d, const Moment& m) {  // what one stands on, with a cuff at its end
    const double end = m.width;
    // The coat begins 8 outside the picture and ends 4 underneath the cuff, so no gap shows at
    // either end. For a width of 200 it goes to 170 and the cuff from 166 to 200.
    d.box(-8, 0, end - 30, 64, suit, 2).depth(12);
    d.part();
    d.box(end - 34, -2, end, 66, cuff, 2).depth(6);
    d.circle({end - 18, 32}, 6, honey).detail();
}

// Its runners are the half-pipe.
constexpr half::InRoom pipe{26, 3};

void rocker(Drawing& d, const Moment&) {
    d.outline = 3;
    for (const double side : {-1.0, 1.0}) {
        d.line_to(pipe(53.5 + side * 9, 37), pipe(53.5 + side * 8, 21), 13, wood);
        d.line_to(pipe(53.5 + side * 8.4, 16), pipe(53.5 + side * 8.4, 21), 8, wood);
        d.part();
    }
    d.line_to(pipe(44.5, 31), pipe(62.5, 31), 9, shaded(wood, 0.15));
    d.part();
    // The bars end at 6 and 20, where the top rail and the seat, both drawn later, cover their
    // ends. They stand slightly closer at the top, 2.5 apart instead of 2.6.
    for (int i = 0; i < 6; ++i)
        d.line_to(pipe(47 + i * 2.6, 20), pipe(47.2 + i * 2.5, 6), 6, lit(wood, 0.15));
    d.part();
    d.blob({pipe(43.4, 7), pipe(47, 4.2), pipe(53.5, 3.6), pipe(60, 4.2), pipe(63.6, 7), pipe(53.5, 6.6)},
           wood)
        .depth(8);
    d.part();
    pipe.box(d, 43, 19.6, 64, 22.4, wood, 10).depth(10);
    pipe.box(d, 44.4, 18, 62.6, 20, wool, 14).depth(8);
    d.part();  // somebody's knitting
    d.circle(pipe(57, 16.4), 27, honey).depth(7);
    for (int i = -2; i <= 2; ++i)
        d.stroke(curve({pipe(55.6, 16.4 + i * 0.5), pipe(57, 15.8 + i * 0.6), pipe(58.4, 16.4 + i * 0.5)}),
                 std::vector<double>(11, 1.6), shaded(honey))
            .detail();
    // The lean swaps the ends, so the needles cross: one goes from 55 up to 59.2, the other from
    // 59 up to 54.8.
    for (const double lean : {-1.0, 1.0})
        d.line_to(pipe(57 - lean * 2, 18), pipe(57 + lean * 2.2, 12.6), 3, smoke);
}

// During the escape she is back, and has tried the skateboard.
void granny(Drawing& d, const Moment& m) {
    // Moves the origin to the board, turns, and moves it back, so she sways about (160, 240) and
    // that point stays put. It has to come before the shapes; the speech is painted under it as
    // well.
    d.place = d.place.at({160, 240}).turned(m.wave() * 5).at({-160, -240});
    d.blob({{70, 196}, {84, 110}, {160, 92}, {236, 110}, {250, 196}, {160, 214}}, grape).depth(14);
    for (const double x : {120.0, 200.0}) {
        d.part();
        d.stroke({{x, 190}, {x + 8, 226}, {x + 24, 232}}, {18, 14, 12}, grape);
    }
    d.part();
    d.box(70, 244, 262, 256, red, 6);
    for (const double x : {96.0, 236.0}) d.circle({x, 264}, 11, cream);
    d.part();
    // Shoulders and elbows are fixed, and the wave moves the hands alone, 8 up or down when it is
    // 1 or -1.
    for (const double side : {-1.0, 1.0})
        d.stroke({{160 + side * 60, 122}, {160 + side * 104, 86}, {160 + side * 124, 44 + m.wave(2) * 8}},
                 {15, 13, 12}, skin);
    d.part();
    d.ellipse({160, 58}, 48, 46, skin).depth(8);
    d.circle({160, 6}, 22, smoke).depth(4);
    d.blob({{110, 48}, {122, 16}, {160, 8}, {198, 16}, {210, 48}, {160, 30}}, smoke).depth(5);
    for (const double side : {-1.0, 1.0}) {
        d.circle({160 + side * 19, 56}, 14, cream);
        d.circle({160 + side * 19, 56}, 5, ink).detail();
    }
    d.blob({{138, 78}, {182, 78}, {160, 98}}, brick).flat();
    paint_speech(d, "AGAIN!", {238, 16}, 24, {206, 66});
}

// Who falls off the balloons falls onto it.
constexpr half::InRoom pit{19, 14};

void hopper(Drawing& d, const Moment& m) {
    d.outline = 4;
    for (const double side : {-1.0, 1.0}) {
        const double x = 60.5 + side * 14;
        // The lower end doesn't move, and the belly covers it. The upper points swing more the
        // higher they are, 0.4 and then 0.5.
        d.stroke(
             {pit(x, 27), pit(x + side * 2, 20 + m.wave() * 0.4), pit(x + side * 1.4, 17.4 + m.wave() * 0.5)},
             {34, 28, 22}, rubber)
            .depth(8);
        d.part();
    }
    // The corners are mirrored about 60.5: 28 and 93, 30 and 91, 52 and 69. The lowest are at 36,
    // which is 22 below the 14 of pit; at 16 pixels to a unit that makes the picture's height of
    // 352.
    const Shape& belly =
        footing(d, pit({{28, 36}, {30, 35}, {52, 24}, {69, 24}, {91, 35}, {93, 36}}), rubber, 10).depth(18);
    // The ribs draw together towards the top, 6.6 apart below and 3.8 above, which makes the belly
    // look round.
    for (int i = 0; i < 9; ++i)
        d.line_to(pit(34 + i * 6.6, 36), pit(45 + i * 3.8, 25), 2, shaded(rubber, 0.14)).detail().on(belly);
    for (const double side : {-1.0, 1.0}) {
        d.ellipse(pit(60.5 + side * 6, 27.4), 40, 32, cream);
        d.circle(pit(60.5 + side * 6 + 0.4, 27.2), 16, ink).detail();
        d.ellipse(pit(60.5 + side * 14, 31), 32, 18, rose).detail();
    }
    d.blob({pit(50, 30.6), pit(60.5, 32.2), pit(71, 30.6), pit(66, 34), pit(55, 34)}, brick).flat();
    pit.box(d, 57, 31.6, 64, 32.9, cream, 3).flat();
}

// Of marble, and at the end of her patience
constexpr half::InRoom attic{10, 6};

void cleaner(Drawing& d, const Moment& m) {
    const bool happy = m.says("happy");
    d.outline = 3;
    d.polygon(attic({{13, 57}, {14, 36}, {17, 26}, {28, 26}, {31, 36}, {32, 57}}), marble, 20).depth(24);
    d.polygon(attic({{17, 54}, {18.4, 30}, {26.6, 30}, {28, 54}}), lit(skirt, 0.4), 10).flat();
    for (int i = 0; i < 5; ++i) d.line_to(attic(14.4 + i * 4, 56), attic(17 + i * 2.6, 38), 2, vein).detail();
    d.part();  // the arm with the duster
    // Once she is happy the duster rests.
    const double shake = happy ? 0 : m.wave(2) * 0.7;
    // The elbow stays and the hand takes the shake once, the duster twice. For a shake of 0.7 the
    // hand is at 29.7 and the duster's end at 28.4, so it swings like a lever.
    d.stroke({attic(27, 28), attic(31, 34), attic(29 + shake, 41)}, {30, 24, 20}, marble).depth(8);
    d.line_to(attic(29 + shake, 39), attic(27 + shake * 2, 48), 6, wood);
    d.part();
    // Nine tufts in three rows of three: the remainder of i gives the column and the whole
    // division the row. Odd and even ones differ in colour, which makes a chequered pattern.
    for (int i = 0; i < 9; ++i)
        d.ellipse(attic(24.6 + i % 3 * 2 + shake * 2, 48 + i / 3 * 1.6), 22, 15,
                  i % 2 ? wool : lit(wool, 0.3), i * 40.0);
    d.part();
    d.ellipse(attic(22.5, 18), 92, 108, marble).depth(18);
    d.circle(attic(22.5, 9.4), 46, vein).depth(10);
    d.polygon(attic({{16.6, 15.4}, {17.6, 12}, {27.4, 12}, {28.4, 15.4}, {22.5, 13.4}}), vein, 10).depth(5);
    for (const double side : {-1.0, 1.0}) {
        // Happy eyes are closed, just an arch of three points. Open ones get pupils that dart
        // about, and brows that drop towards the nose, from 15 to 16.
        if (happy) {
            d.stroke(curve({attic(22.5 + side * 2.5 - 1, 17.6), attic(22.5 + side * 2.5, 16.6),
                            attic(22.5 + side * 2.5 + 1, 17.6)}),
                     std::vector<double>(11, 3), ink)
                .detail();
        } else {
            d.ellipse(attic(22.5 + side * 2.5, 17.4), 20, 22, cream);
            d.circle(attic(22.5 + side * 2.5, 17.6) + Point{m.wave(3) * 4, 0}, 5, ink).detail();
            d.line_to(attic(22.5 + side * 1.2, 16), attic(22.5 + side * 4.2, 15), 5, slate).detail();
        }
    }
    d.ellipse(attic(22.5, 19.8), 13, 10, vein).flat();
    if (happy)
        d.blob({attic(20, 21.4), attic(25, 21.4), attic(22.5, 23.6)}, slate).flat();
    else
        d.polygon(attic({{20, 22.8},
                         {21, 21.8},
                         {22, 22.8},
                         {23, 21.8},
                         {24, 22.8},
                         {25, 21.8},
                         {25, 23},
                         {20, 24}}),
                  slate, 1)
            .flat();
}

// The sleeve has no size here, because it works from the width it is given; the others are laid
// out for theirs.
const Table<Motif> pictures{
    {"museum_sixhanded", host, 1504, 864},     {"museum_sixhanded_sleeve", sleeve},
    {"museum_rockingchair", rocker, 880, 576}, {"museum_granny", granny, 400, 288},
    {"museum_spacehopper", hopper, 1328, 352}, {"museum_cobwebcleaner", cleaner, 368, 832}};

}  // namespace

}  // namespace art

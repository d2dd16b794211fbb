/*
 * Draws the dragon's mother three times: whole, as a head that calls, and as the lap and spoon
 * seen from nearer. The whole figure is put together from body, slipper, face and feeding arm, in
 * that order, since each may cover what came before. Those parts share one InRoom at file level;
 * the lap has an origin of its own. Positions are in room coordinates, but radii and line widths
 * are not.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// She is as tall as his tower, and he hasn't finished his plate. Each floor shows another piece of her.
namespace art {

namespace {

using half::InRoom;

constexpr Color hide = rgb(250, 190, 72), belly = rgb(255, 226, 150), dress = rgb(94, 150, 158),
                apron = rgb(255, 240, 214), lips = rgb(222, 70, 96);
// Shared by all that belongs to the whole figure, so moving it moves body, face, arm and slipper
// together. The lap hides it with a local one of the same name.
constexpr InRoom in{1, 24};

// Unlike most positions here, the point has already been through the InRoom, and size is in the
// drawing's own units. At size 22 the visor is 26.4 wide and sits 2.2 below the middle.
void helmet(Drawing& d, Point at, double size) {
    d.part();
    d.blob({at + Point{-size, size * 0.8}, at + Point{-size, -size * 0.2}, at + Point{0, -size},
            at + Point{size, -size * 0.2}, at + Point{size, size * 0.8}},
           steel)
        .depth(size * 0.3);
    d.line_to(at + Point{-size * 0.6, size * 0.1}, at + Point{size * 0.6, size * 0.1}, size * 0.14, ink)
        .detail();
}

void body(Drawing& d) {
    d.part();
    d.blob(in({{5, 78},
               {4, 62},
               {3, 50},
               {5, 40},
               {10, 35},
               {24, 35},
               {38, 37},
               {46, 42},
               {50, 52},
               {50, 64},
               {48, 78}}),
           dress)
        .depth(26);
    // Flowers are strewn before the apron is drawn, which then covers those in the middle; nothing
    // has to steer them round it.
    for (int i = 0; i < 60; ++i)  // with flowers
        d.circle(in(6 + scatter(i) * 42, 38 + scatter(i, 2) * 32), 4 + scatter(i, 3) * 3,
                 i % 2 ? lemon : rose)
            .detail();
    d.part();
    d.blob(in({{14, 71}, {13, 56}, {16, 46}, {27, 44.6}, {38, 46}, {41, 56}, {40, 71}}), apron).depth(14);
    d.part();
    d.blob(in({{27, 58.6},
               {20.4, 52.4},
               {20.8, 48.4},
               {24.4, 47.6},
               {27, 50},
               {29.6, 47.6},
               {33.2, 48.4},
               {33.6, 52.4}}),
           lips)
        .depth(8);
    paint_centred(d, "NO.1 MUM", in(27, 50.6), 24, cream);
    // Eight helmets make her necklace. Half a sine wave lets it sag by up to 2: the outer ones
    // hang at about 40.6 and the two in the middle at about 42.2. Adding 0.5 to i keeps both sides
    // alike.
    for (int i = 0; i < 8; ++i)  // what he left on his plate
        helmet(d, in(10 + i * 4.6, 40.2 + std::sin((i + 0.5) / 8 * pi) * 2), 22);
}

// Takes the InRoom as an argument because both slippers use it, each with a different origin. The
// ears lean away from each other by 10.
void ears(Drawing& d, const InRoom& in, double x, double tip) {
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.ellipse(in(x + side * 3, tip + 3), 15, 46, lit(rose, 0.3), side * 10).depth(6);
    }
}

// The other one is run on. She is waiting.
void slipper(Drawing& d, const Moment& m) {
    // The wave is cut at zero, so the foot rests for its negative half and then taps once. Toe,
    // ears, eyes and nose all rise by the same tap, and anything added to the front of the slipper
    // must too; the two points of the heel stay down, so that it turns on the heel.
    const double x = 38, tap = std::max(0.0, m.wave()) * 0.8;
    d.part();
    d.blob(in({{x - 9, 76.6},
               {x - 10, 71},
               {x - 5, 67 - tap},
               {x + 4, 67 - tap},
               {x + 9, 71 - tap},
               {x + 9, 76.6 - tap}}),
           rose)
        .depth(16);
    ears(d, in, x, 61.6 - tap);
    for (const double side : {-1.0, 1.0}) {
        d.circle(in(x + side * 3.4, 70.6 - tap), 11, cream).flat();
        d.circle(in(x + side * 3.4 + 0.3, 70.8 - tap), 5, ink).detail();
    }
    d.circle(in(x, 72.6 - tap), 8, lips).flat();
}

// Horns first, so the head covers their roots, and curlers last, over the top of it. It draws with
// the shared InRoom and takes no position: whoever wants it elsewhere has to change the drawing's
// place beforehand.
void face(Drawing& d) {
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.polygon(in({{11 + side * 3, 27.4}, {11 + side * 7, 24.2}, {11 + side * 6.4, 28.6}}), cream, 5)
            .depth(5);
    }
    d.part();
    d.blob(in({{3.4, 33},
               {4, 28.4},
               {8, 26.2},
               {14, 26.2},
               {17, 28.6},
               {20.6, 30.6},
               {21, 34},
               {17, 36.6},
               {9, 37},
               {4.6, 36}}),
           hide)
        .depth(16);
    d.part();
    d.blob(in({{14, 34.4}, {17.4, 33.4}, {21, 34}, {19.4, 36}, {15.6, 36.2}}), lips).depth(4);
    d.ellipse(in(19.4, 31.4), 5, 3, shaded(hide, 0.5)).detail();
    for (const double x : {9.6, 14.2}) {
        d.part();
        d.ellipse(in(x, 30), 25, 28, cream).depth(3);
        // Both pupils are 0.7 right of centre, towards the spoon. The lids follow, and cover the
        // tops of the eyes.
        d.circle(in(x + 0.7, 30.4), 10, ink).detail();
        d.polygon(in({{x - 1.7, 28}, {x + 1.7, 28}, {x + 1.7, 29.4}, {x - 1.7, 29.4}}), orchid, 5).detail();
        // Each lash ends half as far out again as it starts: from 1.4 to 2.1 at the sides,
        // straight up in the middle.
        for (const double lash : {-1.4, 0.0, 1.4})
            d.line_to(in(x + lash, 28.2), in(x + lash * 1.5, 27.1), 2.4, ink).detail();
    }
    for (int i = 0; i < 4; ++i) {
        d.part();
        // Curlers are 2.4 wide and start every 3, which leaves 0.6 between them. This box wants
        // four plain numbers, so each corner is taken apart into x and y.
        d.box(in(5.6 + i * 3, 24.4).x, in(5.6 + i * 3, 24.4).y, in(8 + i * 3, 24.4).x, in(8 + i * 3, 26.6).y,
              rose, 8)
            .depth(5);
    }
}

void one_for_the_road(Drawing& d, const Moment& m) {
    // The hand, the spoon and the helmet in it all add the same offer, and so move as one.
    // Shoulder and elbow don't, which lets the arm stretch.
    const double offer = m.wave() * 0.4;
    d.part();
    d.stroke({in(13, 37.6), in(20, 37), in(24 + offer, 34)}, {26, 22, 17}, hide).depth(6);
    d.part();
    d.line_to(in(22.6 + offer, 34.8), in(26.4 + offer, 32.6), 4, smoke).flat();
    d.ellipse(in(27.4 + offer, 32.2), 22, 9, smoke, -20).depth(3);
    helmet(d, in(27.4 + offer, 31.2), 14);
    paint_speech(d, "FOR MUMMY!", in(35.4, 29), 13, in(33, 32));
}

void mother(Drawing& d, const Moment& m) {
    body(d);
    slipper(d, m);
    face(d);
    one_for_the_road(d, m);
}

// Looks in on the last fight, since it gets cold.
void calls(Drawing& d, const Moment&) {
    // Has to come before the first shape. Since it is the place that grows, the face and the
    // speech can use the same room coordinates as in the full figure.
    d.place = d.place.scaled(1.3);
    face(d);
    paint_speech(d, "DINNER!", in(21.2, 28.6), 19, in(20, 34.4));
}

// What one runs on: a slipper, her knees with the tray, and the arm with the spoon
void lap(Drawing& d, const Moment&) {
    constexpr InRoom in{1, 42};
    constexpr Color wood = rgb(196, 134, 84);
    const Color skirt = lit(dress, 0.12);
    // The ears come before the foot here, so that the slipper covers their lower ends.
    ears(d, in, 9, 64.4);
    d.part();
    const Shape& foot =
        footing(d, in({{1, 68}, {3, 69}, {4, 69}, {6, 70}, {13, 70}, {25, 76}, {24, 76.2}, {1, 76.2}}), rose,
                2)
            .depth(9);
    // The sole runs past both ends of the foot, from 0 to 26, and is left to on(foot), as are the
    // flowers on knees and sleeve.
    in.box(d, 0, 75.3, 26, 77, cream, 0).detail().on(foot);
    for (const double x : {9.0, 14.6}) {  // it looks forward to being run over
        // The slipper slopes down to the right, so the second eye sits 0.8 lower than the first.
        const double y = x < 10 ? 72.6 : 73.4;
        d.part();
        d.circle(in(x, y), 17, cream).depth(3);
        d.circle(in(x + 0.4, y - 0.3), 7, ink).detail();
    }
    d.part();
    d.circle(in(20.4, 74.6), 11, lips).depth(4);

    // Draws one knee with its flowers and hem. The outline gives the shape, and from is where the
    // pattern starts: flowers spread over 14 from there, the hem from 1 before to 15 after. For
    // the right knee that is 39 to 53, a little more than the cloth, which starts at 40; on(cloth)
    // ties it to the skirt.
    const auto knee = [&](const std::vector<Point>& outline, double from) {
        d.part();
        const Shape& cloth = footing(d, in(outline), skirt, 2).depth(9);
        for (int i = 0; i < 16; ++i)
            d.circle(in(from + scatter(i) * 14, 60.8 + scatter(i, 2) * 3.6), 4 + scatter(i, 3) * 4,
                     i % 2 ? lemon : rose)
                .detail()
                .on(cloth);
        in.box(d, from - 1, 64.3, from + 15, 65, cream, 0).detail().on(cloth);
    };
    knee({{10, 60}, {20, 60}, {24, 62}, {24, 65}, {10, 65}}, 10);
    knee({{40, 62}, {44, 60}, {53, 60}, {53, 65}, {40, 65}}, 39);
    d.part();
    // The tray reaches from 23.4 to 40.6 and so rests 0.6 on either knee, at 62, where their inner
    // corners are. A knee that moves has to take the tray along.
    in.box(d, 23.4, 62, 40.6, 62.7, wood, 3).depth(3);

    d.part();  // the spoon
    // Handle and bowl share their top at 44, so there is no step between them.
    in.box(d, 14, 44, 43, 44.8, wood, 3).depth(3);
    d.part();
    footing(d, in({{10, 44}, {17, 44}, {16, 45.6}, {11.4, 45.6}}), wood, 5).depth(5);
    d.part();
    const Shape& sleeve =
        footing(d, in({{46, 46}, {50, 48}, {54, 48}, {54, 51}, {46, 51}}), skirt, 2).depth(9);
    for (int i = 0; i < 7; ++i)
        d.circle(in(47.4 + scatter(i) * 6, 48.8 + scatter(i, 2) * 1.8), 4 + scatter(i, 3) * 4,
                 i % 2 ? lemon : rose)
            .detail()
            .on(sleeve);
    d.part();
    // The hand comes after the handle, which ends at 43, and covers that end; the fingers then go
    // round it. Its right edge is also the left edge of the sleeve, from 46 to 51.
    footing(d, in({{42, 44}, {46, 46}, {46, 51}, {42, 51}}), hide, 3).depth(8);
    for (const double y : {45.6, 47.0, 48.4}) {
        d.part();
        d.line_to(in(41.2, y), in(43.6, y + 0.2), 9, hide).depth(3);
    }
}

const Table<Motif> pictures{
    {"dragonlair_mother", mother}, {"dragonlair_motherlap", lap}, {"dragonlair_mothercalls", calls}};

}  // namespace

}  // namespace art

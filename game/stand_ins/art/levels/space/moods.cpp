/*
 * Draws a planet's face, its speech bubble and the obstacles it holds out. Face and speech both go
 * by the frame of the Moment, so 0 to 3 must stand for the same moods in both. The obstacles share
 * one function under four names, which asks the Moment for the name and takes its width and height
 * from there too.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A planet that notices who runs round it three times
namespace art {

namespace {

using half::InRoom;

constexpr Color crust = rgb(150, 92, 170), dust = rgb(118, 70, 142);

// A frame for each time: asleep, woken, cross, and dizzy
void planet(Drawing& d, const Moment& m) {
    constexpr InRoom in{38, 27};
    d.part();
    const Shape& head =
        footing(d,
                in({{40, 34}, {54, 27}, {104, 27}, {118, 34}, {118, 36}, {112, 39.6}, {46, 39.6}, {40, 36}}),
                crust, 8)
            .depth(14);
    // One scatter value sets both width and height, so a spot is twice as wide as high whatever
    // its size.
    for (int i = 0; i < 16; ++i)
        d.ellipse(in(46 + scatter(i) * 66, 29 + scatter(i, 1) * 9), 10 + scatter(i, 2) * 12,
                  5 + scatter(i, 2) * 6, dust)
            .detail()
            .on(head);
    for (const double side : {-1.0, 1.0}) {
        const Point eye = in(79 + side * 11, 31.6);
        // In frame 1 just the left eye opens; from frame 2 on both are open.
        const bool open = m.frame > 1 || (m.frame == 1 && side < 0);
        // Painted before the eye, which leaves a dark rim of it showing: 74 by 62 against 60 by
        // 46.
        if (m.frame == 2 && side < 0)
            d.ellipse(eye, 74, 62, shaded(crust, 0.35)).flat();  // from the telescope
        d.part();
        d.ellipse(eye, 60, 46, open ? cream : shaded(crust, 0.2)).depth(4);
        // The dizzy eye needs its circles from large to small, 36, 24 and 12, or the first would
        // cover the others.
        if (!open)
            paint_bend(d, eye + Point{0, 4}, 44, 18, 5);
        else if (m.frame == 3)
            for (int ring = 0; ring < 3; ++ring)
                d.circle(eye, 36 - ring * 12.0, ring % 2 ? cream : ink).detail();
        else
            d.circle(eye + Point{0, -16}, 18, ink).detail();  // up, at who runs over it
        // The outer end is at -50 and the inner one at -22, so both brows slope down to the nose
        // and look cross.
        if (m.frame == 2) d.line_to(eye + Point{side * 66, -50}, eye + Point{-side * 40, -22}, 11, dust);
    }
    d.part();
    d.ellipse(in(79, 33.6), 44, 30, rose).depth(9);
    if (m.frame == 0)
        d.stroke(curve({in(71, 36.6), in(79, 38), in(87, 36.6)}), {5}, ink).detail();
    else if (m.frame == 1)
        d.line_to(in(73, 37.4), in(85, 37), 5, ink).detail();
    else if (m.frame == 2)
        d.stroke(curve({in(69, 38.6), in(79, 36.6), in(89, 38.6)}), {6}, ink).detail();
    else {
        d.stroke(curve({in(69, 37.4), in(74, 36.6), in(79, 37.6), in(84, 36.6), in(89, 37.4)}), {5}, ink)
            .detail();
        d.part();
        // The plaster gets a tilted frame of its own, and d.place isn't put back. It has to stay
        // the last thing drawn here, or what follows would be tilted too.
        d.place = Placement().at(in(106, 31)).turned(24);
        d.box(-40, -12, 40, 12, tan, 10).flat();
        d.box(-13, -12, 13, 12, lit(tan), 2).detail();
    }
}

// What it puts in the way of whoever runs round it: a hand, and in each mood something of its own
void put_in_the_way(Drawing& d, const Moment& m) {
    const double wide = m.width, high = m.height;
    if (m.says("arm")) {
        // The arm runs 8 past the lower edge, so that no end of it shows.
        d.box(1, 30, wide - 1, high + 8, crust, 4).depth(8);
        d.box(0, 52, wide, 62, rose, 4).flat();
        d.part();
        d.box(1, 14, wide - 1, 50, lit(crust, 0.15), 12).depth(7);
        for (int finger = 0; finger < 4; ++finger) {
            d.part();
            // Four fingers share the width less a margin of 1 on each side: at 50 wide each gets
            // 12, and they run from 1 to 49.
            d.box(1 + finger * (wide - 2) / 4, 1, 1 + (finger + 1) * (wide - 2) / 4, 30, lit(crust, 0.15), 7)
                .depth(3);
        }
    } else if (m.says("pillow")) {
        d.box(1, 1, wide - 1, high - 1, cream, 4).depth(8);
        // Stripes keep fixed places across, the last from 110 to 118, so the pillow has to be
        // wider than that. Only their length follows the height.
        for (int i = 0; i < 5; ++i) d.box(14 + i * 24, 4, 22 + i * 24, high - 8, sky, 2).detail();
    } else if (m.says("hat")) {
        d.box(1, 1, wide - 1, high - 1, ink, 3).depth(5);
        d.box(1, high - 28, wide - 1, high - 14, red, 0).detail();
        d.box(1, high - 9, wide - 1, high - 1, lit(ink, 0.15), 3).flat();
    } else {
        // The moon is whatever is none of the other three names. Its face is set by shares of the
        // size, so it fits any proportions.
        d.box(1, 1, wide - 1, high - 1, lemon, 4).depth(6);
        for (const double x : {wide * 0.32, wide * 0.68}) {
            d.circle({x, high * 0.42}, 7, cream).flat();
            d.circle({x, high * 0.42}, 3, ink).detail();
        }
        d.stroke(curve({{wide * 0.3, high * 0.72}, {wide * 0.5, high * 0.8}, {wide * 0.7, high * 0.72}}),
                 {2.4}, ink)
            .detail();
    }
}

void thought(Drawing& d, const Moment& m) {
    constexpr std::string_view words[] = {"ZZZ", "WHO WAS THAT?", "YOU AGAIN?!", "WHICH WAY IS UP?"};
    // Frames above 3 keep the last words, which also keeps the index inside the list.
    paint_speech(d, words[std::min(m.frame, 3)], {8, 8}, 40, {54, 122});
}

const Table<Motif> pictures{
    {"spaceplanet_mood", planet},
    {"spaceplanet_says", thought},
    {"spaceplanet_arm spaceplanet_pillow spaceplanet_hat spaceplanet_moon", put_in_the_way}};

}  // namespace

}  // namespace art

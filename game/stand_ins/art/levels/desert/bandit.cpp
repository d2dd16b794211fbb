/*
 * Paints a slot machine with a man under a hat looking out above it. The frame alone switches
 * between two states: at 0 the reels show a chilli, a bone and a star, and above 0 they show the
 * same face three times, with other words, gaze and arrow colours. The symbols share one signature
 * and draw around a given middle, so the reel loop can choose among them.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A one-armed bandit below the town. The hole in the street is his slot, and on the way home somebody is the
// coin.
namespace art {

namespace {

constexpr half::InRoom at{108, 19};
constexpr Color tin = rgb(172, 66, 78), felt = rgb(112, 70, 58);

void chilli(Drawing& d, Point middle) {
    d.part();
    d.stroke(curve({middle + Point{-18, -16}, middle + Point{4, -8}, middle + Point{18, 18}}), {13, 11, 4},
             red)
        .depth(4);
    d.line_to(middle + Point{-20, -18}, middle + Point{-28, -28}, 4, moss);
}

// The signs put two knobs at both ends of the slanted shaft: (-24, 5) and (-16, 19) at the left,
// (16, -19) and (24, -5) at the right.
void bone(Drawing& d, Point middle) {
    d.part();
    d.line_to(middle + Point{-16, 10}, middle + Point{16, -10}, 7, cream).depth(3);
    for (const double end : {-1.0, 1.0})
        for (const double side : {-1.0, 1.0})
            d.circle(middle + Point{end * 20 + side * 4, -end * 12 + side * 7}, 8, cream).depth(2);
}

void star(Drawing& d, Point middle) {
    std::vector<Point> corners;
    // Ten corners, 36 degrees apart, close the circle. Even ones lie 28 from the middle and odd
    // ones 12, which makes five points.
    for (int i = 0; i < 10; ++i) corners.push_back(middle + towards(180 + i * 36) * (i % 2 ? 12 : 28));
    d.part();
    d.polygon(corners, honey, 2).depth(5);
}

// Whoever has just been thrown in
void winner(Drawing& d, Point middle) {
    d.part();
    d.ellipse(middle + Point{0, 4}, 24, 26, skin).depth(5);
    d.part();
    for (int i = 0; i < 5; ++i)
        d.circle(middle + Point{-24.0 + i * 12, -16.0 - (i % 2) * 6}, 13, red).depth(3);
    paint_eyes(d, middle + Point{0, 4}, 9, 8);
    d.ellipse(middle + Point{0, 20}, 9, 5, brick).flat();
}

void bandit(Drawing& d, const Moment& m) {
    const bool wins = m.frame > 0;
    d.part();  // he looks out of the ground, and has pulled his hat down
    d.blob({at(111.6, 34), at(112, 28), at(119, 25.6), at(126, 28), at(126.4, 34)}, skin).depth(14);
    d.part();
    d.polygon(at({{111.4, 29}, {126.6, 29}, {126, 31.6}, {119.8, 30.8}, {118.2, 30.8}, {112, 31.6}}), ink, 8)
        .flat();
    paint_eyes(d, at(119, 30), 52, 18, wins ? Point{0.9, -0.5} : Point{0.6, 0.2});
    d.part();
    d.blob({at(113.4, 28), at(113.6, 22.6), at(117, 21.4), at(119, 22.4), at(121, 21.4), at(124.4, 22.6),
            at(124.6, 28)},
           felt)
        .depth(14);
    d.part();
    d.polygon(at({{108.4, 26.6}, {113, 28}, {125, 28}, {129.4, 26.6}, {126, 29.4}, {112, 29.4}}), felt, 9)
        .depth(6);
    d.part();
    const Shape& box = at.box(d, 108.3, 33, 137.8, 47.9, tin, 10).depth(14);
    // Adding the frame swaps the two colours whenever it goes up by one. The last bulb is at
    // 129.84, just short of the slot at 130.
    for (int i = 0; i < 15; ++i)
        d.circle(at(109.4 + i * 1.46, 47), 7, (i + m.frame) % 2 ? lemon : honey).detail().on(box);
    // Reels start at 109.6, 116.4 and 123.2, each 6 wide, and end at 129.2. Their common centre is
    // 119.4, where the words are centred, so the two must move together.
    for (int reel = 0; reel < 3; ++reel) {
        const double left = 109.6 + reel * 6.8;
        d.part();
        at.box(d, left, 37.2, left + 6, 45.6, cream, 8).depth(8);
        const Point middle = at(left + 3, 41.2);
        if (wins)
            winner(d, middle);
        else
            (reel == 0 ? chilli : reel == 1 ? bone : star)(d, middle);
    }
    paint_centred(d, wins ? "YOU, YOU AND YOU" : "INSERT COIN", at(119.4, 34.4), 22, wins ? lemon : cream);
    d.part();  // the slot
    // The slot is taller than the cabinet, from 32.6 to 49 against 33 to 47.9, so it cuts through
    // both edges.
    const Shape& slot = at.box(d, 130, 32.6, 137.2, 49, shaded(brick, 0.5), 3).flat();
    // Four arrows, at 36, 39.6, 43.2 and 46.8; the lowest tip is at 48.3, still within the slot.
    for (double y = 36; y < 48; y += 3.6)
        d.polygon(at({{132, y}, {135.2, y}, {133.6, y + 1.5}}), wins ? honey : brick).detail().on(slot);
}

const Table<Motif> pictures{{"desert_bandit", bandit}};

}  // namespace

}  // namespace art

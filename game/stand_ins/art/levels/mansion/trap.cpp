/*
 * Draws a giant mousetrap in two pictures, the board with its bait and the bar that moves, and
 * then the cottages and the crowd with forks and torches. Board and bar are both set out in room
 * coordinates, so the bar's wires start at the spring on the board. On frame 0 the bar is cocked;
 * on later frames trap_bar calls mayor to draw the man caught in it and then lays the wires over
 * him. The crowd is built around fixed middles and moves with the wave and the beat.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What the village has set for its monster. When one comes home, somebody else is in it, and the rest of the
// village is on one's heels.
namespace art {

namespace {

using half::InRoom;

constexpr Color board = rgb(206, 158, 104), steel_wire = rgb(168, 176, 196), cheese = rgb(250, 200, 84),
                crust = rgb(190, 118, 62), salami = rgb(200, 64, 54), thatch = rgb(206, 168, 92),
                plaster = rgb(228, 214, 190), beam = rgb(104, 70, 56), coat = rgb(70, 84, 132);

void trap(Drawing& d, const Moment&) {
    constexpr InRoom in{50, 22};
    const Shape& plank = in.box(d, 52, 38, 182, 46, board, 4).depth(12);
    // Both ends use the same scatter(i) for their height, which keeps the grain level. The second
    // call changes only the length: 0 gives a line of 5, 1 gives a line of 11.
    for (int i = 0; i < 16; ++i)
        d.line_to(in(54 + i * 8, 39.4 + scatter(i) * 5.6),
                  in(59 + i * 8 + scatter(i, 2) * 6, 39.4 + scatter(i) * 5.6), 1.5, shaded(board, 0.22))
            .detail()
            .on(plank);
    const char* const words[] = {"FREE PIZZA", "NO TRICK"};
    const double places[] = {58, 134};
    for (int i = 0; i < 2; ++i) paint_text(d, words[i], in(places[i], 40.2), 62, i ? beam : salami);
    d.part();  // the spring
    in.box(d, 102, 36, 120, 37, shaded(steel_wire, 0.3), 6);
    // Seven coils, each 2 wide, run from 104 to 118 and leave a margin of 2 on either side of the
    // base.
    for (int i = 0; i < 7; ++i) {
        d.part();
        in.box(d, 104 + i * 2, 35, 106 + i * 2, 38.4, steel_wire, 14).depth(6);
    }
    d.part();
    const Shape& slice = footing(d, in({{138, 38}, {154, 30}, {164, 30}, {164, 38}}), cheese, 2).depth(10);
    d.polygon(in({{138, 38}, {145, 36.6}, {164, 36.6}, {164, 38}}), crust).detail().on(slice);
    for (const Point at : {Point{147.4, 34.8}, Point{152, 32.6}, Point{154.4, 35.4}})
        d.ellipse(in(at.x, at.y), 19, 14, salami, -14).flat().on(slice);
    for (const double x : {149.6, 156.4}) d.line_to(in(x, 34), in(x + 1, 33.2), 4, moss).detail().on(slice);
    d.part();
    in.box(d, 157.6, 29.9, 164.3, 38, crust, 16).depth(10);
}

// Draws him lying along his own x axis, with the feet at negative x and the head at positive x,
// and then turns the whole of him about the given point. It changes d.place and clears it at the
// end, so the caller can go on in room coordinates but loses any place it had set before.
void mayor(Drawing& d, const Moment& m, Point at) {
    // One value drives legs and arm together. On odd frames the feet are 19 to either side and the
    // hand is raised; on even frames the feet nearly meet, 1 to either side, and the hand drops by
    // 18.
    const double kick = m.frame % 2 ? 9 : -9;
    d.place = d.place.at(at).turned(-26);
    for (const double side : {-1.0, 1.0}) {
        d.line_to({-70, 4}, {-118, 6 + side * (10 + kick)}, 9, ink);
        d.ellipse({-124, 4 + side * (10 + kick)}, 9, 14, cocoa);
    }
    d.part();
    d.ellipse({-34, 0}, 50, 30, coat).depth(9);
    d.line_to({-14, -24}, {-4, 24}, 3, honey).detail();
    d.part();
    d.line_to({4, -14}, {40, -46 - kick}, 7, coat);
    d.circle({44, -50 - kick}, 9, skin);
    d.part();
    d.circle({34, 0}, 25, skin).depth(6);
    for (const double side : {-1.0, 1.0}) {
        d.circle({40 + side * 9, -8}, 7, cream).flat();
        d.circle({41 + side * 9, -9}, 2.6, ink).detail();
    }
    d.ellipse({40, 11}, 8, 6, brick).flat();
    d.part();
    d.polygon({{50, -26}, {62, -12}, {96, -34}, {84, -52}}, ink, 3);
    d.place = Placement{};
}

// Cocked until the pillar breaks
void trap_bar(Drawing& d, const Moment& m) {
    // The corner differs from the one in trap, but the room coordinates mean the same spots.
    // Cocked, the bar points left to the catch at 82; sprung, it reaches right to 151, over the
    // cheese that lies between 138 and 164.
    constexpr InRoom in{70, 20};
    if (m.frame == 0) {
        d.line_to(in(111, 36.6), in(82, 37.4), 5, steel_wire);
        d.part();
        in.box(d, 80, 36, 82, 38, steel_wire, 8).depth(6);
        d.part();
        in.box(d, 158, 24.6, 164, 29, steel_wire, 6).depth(8);
        paint_text(d, "PULL", in(158.6, 26), 20, ink);
        return;
    }
    // He has to come before the wires, or he would lie on top of the bar instead of under it.
    mayor(d, m, in(146, 31.6));
    d.part();
    d.stroke(in({{113, 35}, {143, 31.4}, {151, 27.4}}), {6}, steel_wire).depth(4);
    d.part();
    d.stroke(in({{117, 36.6}, {147, 34.6}, {151, 27.4}}), {6}, steel_wire).depth(4);
    paint_speech(d, "STOP LAUGHING!", in(116, 22), 24, in(147, 28));
}

// Half-timbered, and everybody is at home
void cottage(Drawing& d, const Moment& m) {
    // Frame 1 is the narrow house, from 35 to 285; the others go from 10 to 310. Walls, beams,
    // roof, chimney and windows are measured from these edges or from the middle at 160, so
    // another width needs no other change.
    const double wide = m.frame == 1 ? 250 : 300, left = 160 - wide / 2, right = 160 + wide / 2;
    d.box(left + 12, 130, right - 12, 288, plaster, 2).depth(8);
    for (const double x : {left + 16, 160.0, right - 16}) d.line_to({x, 132}, {x, 286}, 5, beam).flat();
    d.line_to({left + 16, 206}, {right - 16, 206}, 5, beam).flat();
    d.line_to({left + 18, 284}, {158, 208}, 4, beam).flat();
    d.part();
    d.polygon({{left, 142}, {left + 50, 36}, {right - 50, 36}, {right, 142}}, m.frame == 2 ? brick : thatch,
              10)
        .depth(12);
    d.part();
    d.box(right - 90, 14, right - 62, 60, smoke, 2);
    d.part();
    for (const double x : {left + 40, right - 84}) {
        d.box(x, 152, x + 44, 194, honey, 2);
        if ((int(x) + m.frame) % 2) {
            for (const double eye : {14.0, 30.0}) d.circle({x + eye, 174}, 4, ink).detail();
        } else {
            d.line_to({x + 22, 153}, {x + 22, 193}, 2, beam).detail();
        }
    }
}

// Everybody who has a fork
void mob(Drawing& d, const Moment& m) {
    for (int i = 0; i < 7; ++i) {
        // The seven shafts fan out in steps of 17 degrees, from -51 to 51, and the i in the wave
        // makes them sway one after another.
        const double lean = (i - 3) * 17 + m.wave(1, i * 0.3) * 7;
        // Hand and top lie in the same direction from one middle, at 74 and 146, so a shaft stays
        // straight and 72 long however it leans.
        const Point hand = Point{160, 170} + towards(180 - lean) * 74,
                    top = Point{160, 170} + towards(180 - lean) * 146;
        d.part();
        d.line_to(hand, top, 4, beam);
        // Odd ones are torches and even ones forks, which makes three torches and four forks.
        if (i % 2) {
            const double flare = 8 * m.wave(2, i * 0.2);
            d.blob({top + Point{-14, 8}, top + Point{-10, -18}, top + Point{2, -36 - flare},
                    top + Point{12, -16}, top + Point{14, 8}},
                   orange)
                .flat();
            d.circle(top + Point{0, -4}, 8, lemon).detail();
        } else {
            // The two angles are 90 degrees apart, so the crossbar stays square to the shaft and
            // the prongs carry on in its direction as it sways.
            const Point across = towards(90 - lean) * 15, up = towards(180 - lean) * 24;
            d.line_to(top - across, top + across, 3, steel);
            for (const double side : {-1.0, 0.0, 1.0})
                d.line_to(top + across * side, top + across * side + up, 3, steel);
        }
    }
    d.part();
    for (int i = 0; i < 11; ++i) {
        // Eleven puffs are about 32.7 degrees apart, and one beat turns the ring by 33. After a
        // beat each puff is almost where its neighbour was, so the cloud seems to roll on without
        // a jump.
        const double turn = i * 360.0 / 11 + m.beat * 33;
        d.circle(Point{160, 206} + Point{towards(turn).x * 96, towards(turn).y * 52}, 40, tan);
    }
    d.ellipse({160, 206}, 104, 60, tan).flat();
    for (int i = 0; i < 5; ++i) {
        // The heads stand 44 apart in two rows, at 194 and 228, and bob out of step with each
        // other.
        const Point at{72.0 + i * 44, 194 + (i % 2) * 34 + m.wave(1, i * 0.23) * 8};
        d.part();
        d.circle(at, 20, skin).depth(4);
        d.polygon({at + Point{-32, -8}, at + Point{-16, -14}, at + Point{-12, -32}, at + Point{12, -32},
                   at + Point{16, -14}, at + Point{32, -8}},
                  i % 2 ? thatch : cocoa, 3);
        for (const double side : {-1.0, 1.0}) {
            d.circle(at + Point{side * 7 + 3, -1}, 4.5, cream).flat();
            d.circle(at + Point{side * 7 + 5, -1}, 2, ink).detail();
        }
        // Without std::abs the height would shrink below 3 on the negative half of the wave. With
        // it the mouth opens twice in each swing, to 6 for a wave of 1 or -1.
        d.ellipse(at + Point{3, 11}, 7, 3 + 3 * std::abs(m.wave(1, i * 0.2)), ink).detail();
    }
}

const Table<Motif> pictures{{"mansion_trap", trap},
                            {"mansion_trapbar", trap_bar},
                            {"mansion_cottage", cottage, 320, 288},
                            {"mansion_mob", mob, 320, 288}};

}  // namespace

}  // namespace art

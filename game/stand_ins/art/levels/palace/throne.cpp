/*
 * Paints a throne from the side, with its train, and a small cushion that breathes. The throne is
 * built from back to front: the train, then the chair's feet, step, back, seat and arm, and last
 * the crown on top. Its large shapes are given in room numbers, which in_room turns into points of
 * the picture; small ornaments are offsets from such a point. Only the cushion looks at the
 * moment, so the throne stands still.
 */
#include "game/stand_ins/art/ground.h"

// From the side one sees what the king never saw: that it stands on a whoopee cushion's worth of dignity.
namespace art {

namespace {

constexpr Color gold = rgb(240, 200, 76), old_gold = rgb(196, 148, 56), velvet = rgb(176, 44, 66),
                train = rgb(118, 52, 128), ermine = rgb(250, 246, 240);

// The corner the throne's numbers are counted from. They are places in the room, from 64 at the
// step to 166 at the train's end, so this corner, the numbers and the width in the table belong
// together.
constexpr half::InRoom in_room{64, 10};

// All points are offsets from the nose, in picture units and not in room numbers, so the caller
// moves the whole head with one point. It looks to the left.
void lion(Drawing& d, Point nose) {  // at the end of the arm, and as polite as everybody here
    d.part();
    // Nine tufts, 40 degrees apart, close the circle. Their centres are about 25 from one another
    // and they are 34 wide, so the mane has no gaps; the face then covers its middle.
    for (int i = 0; i < 9; ++i) d.circle(nose + Point{34, -2} + towards(i * 40) * 36, 17, old_gold).depth(4);
    d.part();
    d.blob({nose + Point{0, -6}, nose + Point{18, -32}, nose + Point{52, -30}, nose + Point{62, 0},
            nose + Point{48, 28}, nose + Point{14, 26}},
           gold)
        .depth(7);
    d.circle(nose + Point{26, -10}, 8, cream).flat();
    d.circle(nose + Point{23, -9}, 4, ink).detail();
    d.ellipse(nose + Point{2, -2}, 8, 6, brick).flat();
    d.blob({nose + Point{6, 14}, nose + Point{22, 14}, nose + Point{18, 34}, nose + Point{6, 36}}, rose)
        .flat();
}

void the_train(Drawing& d) {
    d.part();
    const Shape& cloth = d.polygon({in_room(116, 18), in_room(124, 18), in_room(152, 46), in_room(165, 46),
                                    in_room(165, 50), in_room(150, 52), in_room(108, 52), in_room(112, 30)},
                                   train, 2)
                             .depth(14);
    // The folds start close together near the shoulder and fan out: at the hem they are 4.6 apart,
    // from 126 to 158.2.
    for (int i = 0; i < 8; ++i)
        d.stroke(
             curve({in_room(120 - i * 0.6, 22 + i), in_room(126 + i * 2, 36), in_room(126 + i * 4.6, 52)}),
             {2.6}, shaded(train, 0.24))
            .detail()
            .on(cloth);
    for (int i = 0; i < 26; ++i) {
        // Seven to a row, by whole division: number 8 is column 1 of row 1 and lands at (126, 36).
        // The fourth row has only five.
        const Point at = in_room(118 + i % 7 * 6 + i / 7 * 2, 28 + i % 7 * 3 + i / 7 * 5);
        d.polygon({at + Point{0, -11}, at + Point{7, 0}, at + Point{0, 11}, at + Point{-7, 0}}, gold)
            .detail()
            .on(cloth);
    }
    d.stroke({in_room(123.4, 18.7), in_room(151.6, 46.9), in_room(166, 46.9)}, {14}, ermine)
        .detail()
        .on(cloth);
    // The black tails step 1.5 right and 1.5 down, the same slope as the ermine's long edge, so
    // they stay on it from (125, 20.2) to (152, 47.2).
    for (int i = 0; i < 19; ++i)
        d.stroke({in_room(125 + i * 1.5, 20.2 + i * 1.5), in_room(125.2 + i * 1.5, 21.2 + i * 1.5)}, {2.6, 1},
                 ink)
            .detail();
}

void chair(Drawing& d) {
    d.part();  // its feet
    for (const double x : {70.0, 100.0})
        d.blob({in_room(x, 44), in_room(x + 4, 43), in_room(x + 5, 48), in_room(x + 3, 50),
                in_room(x - 3, 50), in_room(x - 3.4, 48)},
               old_gold)
            .depth(7);
    d.part();  // the step in front of it
    d.polygon({in_room(64, 46), in_room(68, 44), in_room(68.6, 48), in_room(64, 48)}, old_gold, 1).flat();

    d.part();
    const Shape& back = d.polygon({in_room(98, 18), in_room(124, 18), in_room(121, 24), in_room(110, 27),
                                   in_room(108, 46), in_room(98, 46)},
                                  gold, 2)
                            .depth(14);
    d.stroke({in_room(99.4, 20), in_room(99.4, 35)}, {20}, velvet).detail().on(back);
    for (int i = 0; i < 6; ++i) d.circle(in_room(99.3, 21.4 + i * 2.5), 5, gold).flat();
    d.stroke({in_room(98, 19), in_room(125, 19)}, {6}, old_gold).detail().on(back);
    // The teeth hang edge to edge: the first ends at (111.8, 25.2), where the second begins. They
    // climb 0.4 each time to go along with the canopy's slanting underside.
    for (int i = 0; i < 7; ++i)  // the canopy's fringe
        d.polygon({in_room(110 + i * 1.8, 25.6 - i * 0.4), in_room(111.8 + i * 1.8, 25.2 - i * 0.4),
                   in_room(110.9 + i * 1.8, 28 - i * 0.4)},
                  velvet, 2)
            .flat();

    d.part();
    const Shape& seat =
        d.polygon({in_room(68, 35), in_room(99, 35), in_room(99, 46), in_room(68, 46)}, gold, 2).depth(14);
    // A box wants plain numbers, so x is taken from one converted point and y from another; the
    // zeros are thrown away.
    d.box(in_room(68, 0).x, in_room(0, 35).y, in_room(98.4, 0).x, in_room(0, 38).y, velvet, 12)
        .depth(6)
        .on(seat);
    for (int i = 0; i < 9; ++i)
        d.stroke(curve({in_room(70 + i * 3.2, 40), in_room(71.6 + i * 3.2, 43), in_room(70 + i * 3.2, 45)}),
                 {4}, old_gold)
            .detail()
            .on(seat);

    d.part();  // the arm
    d.polygon({in_room(75, 30), in_room(98, 30), in_room(98, 32), in_room(81, 32.4), in_room(81, 34),
               in_room(75, 34)},
              gold, 4)
        .depth(6);
    lion(d, in_room(74.6, 32));

    // The crown's foot is at 18.2, a little below the canopy's top at 18, so no gap shows under
    // it.
    d.part();  // it was too warm for him
    d.polygon({in_room(105, 18.2), in_room(104.8, 15.5), in_room(105.5, 16.1), in_room(106, 15.3),
               in_room(106.5, 16.1), in_room(107.2, 15.5), in_room(107, 18.2)},
              gold, 1)
        .depth(4);
}

void side_throne(Drawing& d, const Moment&) {
    // The train has to come first: its upper end and the chair's back share the space from x 116
    // to 124, and the back belongs in front.
    the_train(d);
    chair(d);
}

void whoopee(Drawing& d, const Moment& m) {
    // Breath lifts the top and widens the mouth, while the underside stays at 48, so the cushion
    // doesn't leave the floor. With a wave of 1 the mouth grows from 20 to 26 high, and the top
    // point rises from 4 to 1.
    const double breath = m.wave() * 3;
    d.part();
    d.polygon({{86, 34}, {118, 24 - breath}, {118, 44 + breath}}, mix(rose, red, 0.4), 4).depth(3);
    d.part();
    d.blob({{4, 38}, {16, 14 - breath}, {50, 4 - breath}, {84, 16 - breath}, {94, 36}, {78, 48}, {18, 48}},
           rose)
        .depth(8);
    d.circle({36, 26}, 3, ink).detail();
    d.circle({56, 26}, 3, ink).detail();
    d.stroke(curve({{34, 35}, {46, 40}, {58, 35}}), {1.8}, ink).detail();
}

const Table<Motif> pictures{
    {"palace_sidethrone", side_throne, 1616, 688},
    {"palace_whoopee", whoopee, 120, 50},
};

}  // namespace

}  // namespace art

/*
 * Draws a big cheese-coloured eater in two pictures from one function, chosen by m.frame. Frame 1
 * holds only the gullet and the arm, and returns; any other frame draws head, body, teeth and a
 * forearm with a watch. Their coordinates fit into each other, so the two have to be changed
 * together. Points pass through in(), while stroke widths and spot sizes go to the drawing as they
 * stand. The table at the end ties the function to its name.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What the road leads onto, through and out of. The first frame lies before the walls, the second behind who
// runs.
namespace art {

namespace {

using half::InRoom;

constexpr Color cheese = rgb(246, 200, 84), rind = rgb(214, 136, 52), gullet = rgb(132, 40, 60),
                pink = rgb(236, 140, 160);

// It juggles with whoever comes by, and eats him.
void juggler(Drawing& d, const Moment& m) {
    constexpr InRoom in{28, 3};
    // Head and body leave a gap between x 48 and 58 and an open mouth between y 36 and 44. The
    // gullet runs from 46 to 59 and from 35 to 45 there, one or two units beyond those edges. Move
    // an edge in the other frame and it has to follow here.
    if (m.frame == 1) {
        d.part();  // what it has in its head, and how one gets out
        d.polygon(in({{46, 24}, {59, 24}, {59, 35}, {68, 35}, {68, 45}, {29, 45}, {31, 35}, {46, 35}}),
                  gullet, 6)
            .flat();
        // i % 2 pulls both ends in by one, so the folds are 7, 5, 7 and 5 units wide.
        for (int i = 0; i < 4; ++i)
            d.stroke(curve({in(49 + i % 2, 27 + i * 2), in(53, 28 + i * 2), in(56 - i % 2, 27 + i * 2)}), {4},
                     lit(gullet, 0.15))
                .detail();
        d.part();
        d.blob(in({{61, 34}, {66, 34}, {65, 38}, {66, 41}, {63.5, 42.4}, {61, 41}, {62, 38}}), pink).depth(8);
        d.part();  // the arm that one slides down
        // Three points, three widths: it thins from 38 to 22 towards the hand, which begins at x
        // 102, one unit before the arm ends.
        d.stroke({in(78, 27), in(82, 16.2), in(103, 16.2)}, {38, 30, 22}, rind).depth(8);
        d.part();
        d.blob(in({{102, 14.8}, {107, 14}, {110.4, 15}, {111.6, 18}, {108, 19.4}, {102, 18}}), cheese)
            .depth(8);
        return;
    }
    d.part();  // forehead, crown, back
    const Shape& head =
        d.polygon(in({{28.2, 36}, {28.2, 15}, {33, 8}, {45, 3.8}, {45, 24}, {48, 24}, {48, 36}}), cheese, 3)
            .depth(20);
    d.part();
    const Shape& body = d.polygon(in({{58, 24},
                                      {81, 24},
                                      {81, 50},
                                      {84, 51},
                                      {84, 58},
                                      {77, 58},
                                      {77, 51},
                                      {36, 51},
                                      {36, 48},
                                      {31, 47},
                                      {31, 44},
                                      {67, 44},
                                      {67, 36},
                                      {58, 36}}),
                                  cheese, 2)
                            .depth(20);
    // The first entry fixes the type for the rest as double, double, int, so a size has to be a
    // whole number.
    for (const auto& [x, y, size] : {std::tuple{72.0, 30.0, 40},
                                     {76.0, 41.0, 24},
                                     {62.0, 28.0, 18},
                                     {70.6, 46.8, 26},
                                     {50.0, 47.6, 22},
                                     {41.0, 48.0, 13},
                                     {79.0, 54.0, 15}})
        d.ellipse(in(x, y), size, size * 0.9, shaded(cheese, 0.2)).detail().on(body);
    for (const auto& [x, y, size] : {std::tuple{42.0, 9.0, 18}, {33.0, 14.0, 13}, {45.0, 32.0, 16}})
        d.circle(in(x, y), size, shaded(cheese, 0.2)).detail().on(head);
    for (const double x : {32.6, 40.6}) {  // nobody is looked at so hungrily
        d.part();
        d.ellipse(in(x, 22), 58, 70, cream).depth(6);
        d.circle(in(x + 1.6, 24.4), 25, ink).detail();
        d.circle(in(x + 1, 23.6), 8, cream).detail();
    }
    d.stroke(curve({in(29, 17), in(33, 15.4), in(36.4, 17.8)}), {14, 11}, rind);
    d.stroke(curve({in(38, 17), in(42, 14), in(44.6, 15)}), {14, 11}, rind);
    // Teeth are 3 wide at a step of 3.4, which leaves gaps of 0.4; the last runs from 43.2 to
    // 46.2. They start at 35.4, above the head's lower edge at 36, so no slit opens at the root.
    for (int tooth = 0; tooth < 4; ++tooth) {
        d.part();
        in.box(d, 33 + tooth * 3.4, 35.4, 36 + tooth * 3.4, 37.4, cream, 5).depth(4);
    }
    d.part();
    in.box(d, 31, 41, 33, 44.6, cream, 7).depth(5);
    d.part();  // the tongue
    d.polygon(in({{34, 44}, {66.6, 44}, {66.6, 45.4}, {36, 45.8}}), pink, 6).depth(6);
    d.part();  // a forearm, and who is to hold on to it
    const Shape& arm =
        d.polygon(in({{46, 69}, {58, 69}, {78, 59}, {84, 59}, {84, 62}, {80, 62}, {58, 72.8}, {46, 71}}),
                  cheese, 4)
            .depth(14);
    for (const auto& [x, y, size] : {std::tuple{64.0, 67.8, 11}, {71.0, 64.4, 15}, {79.0, 60.6, 9}})
        d.circle(in(x, y), size, shaded(cheese, 0.2)).detail().on(arm);
    // Roots lie 0.7 apart and tips 1.3, so the fingers fan out.
    for (int finger = 0; finger < 3; ++finger) {
        d.part();
        d.stroke(curve({in(48, 70 + finger * 0.7), in(45, 70 + finger), in(43.6, 69 + finger * 1.3)}),
                 {13, 10}, cheese)
            .depth(4);
    }
    d.part();  // It is always dinner time.
    in.box(d, 55.8, 66, 58.2, 72.4, brick, 6).depth(5);
    d.part();
    d.circle(in(57, 67.6), 27, cream).depth(5);
    d.line_to(in(57, 67.6), in(57, 66.5), 2.4, ink).flat();
    d.line_to(in(57, 67.6), in(57.8, 67.9), 2.4, ink).flat();
    // Twelve hairs from x 77.4 to 83.34 stay within the foot's 77 to 84. They start at 57.6, just
    // above its lower edge at 58.
    for (int hair = 0; hair < 12; ++hair) {  // Hold your breath.
        const double x = 77.4 + hair * 0.54;
        d.stroke(curve({in(x, 57.6), in(x + 0.3, 58), in(x - 0.1, 58.3 + scatter(hair) * 0.4)}), {3, 1}, bark)
            .flat();
    }
}

const Table<Motif> pictures{{"sewer_juggler", juggler}};

}  // namespace

}  // namespace art

/*
 * Paints the remains of a party: a huge bottle seen from inside, with its cork, and the glasses,
 * cloth, chair and fruit around it. The bottle is laid out in room units through one shared
 * origin, which the strawberries in it use as well, while the rest works in the drawing's own
 * units, partly measured from its width and height. The table at the end connects each painter
 * with its name. Within a painter, what lies behind is drawn first, and contents are tied to the
 * shape that holds them.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// What the ballroom was drinking when she went over. One falls up through the bottle, and leaves it as a cork
// does.
namespace art {

namespace {

constexpr Color glass = rgb(44, 120, 92), wine = rgb(255, 214, 104), foam = rgb(255, 246, 210),
                berry = rgb(228, 58, 84), gold = rgb(255, 196, 62);

constexpr half::InRoom in_room{40, 18};

// Takes the berry's box in room units. Its leaves grow from the wall it hangs on, which is worked
// out from its place.
void strawberry(Drawing& d, double from_x, double from_y, double to_x, double to_y) {
    d.part();
    const Shape& fruit = in_room.box(d, from_x, from_y, to_x, to_y, berry, 17).depth(8);
    // The count follows the length, as 1.6 a unit is about one seed every 0.62. The berry from 52
    // to 64 gets 19, the last at 63.96, still inside; the one from 42 to 51 gets 14.
    const int seeds = static_cast<int>((to_x - from_x) * 1.6);
    for (int i = 0; i < seeds; ++i)
        d.ellipse(in_room(from_x + 0.8 + i * 0.62, from_y + 0.7 + i % 3 * 0.8), 2, 3.4, lemon)
            .detail()
            .on(fruit);
    d.part();
    // A berry that starts left of 50 is rooted at its left end with leaves pointing right; any
    // other is rooted at its right end with leaves pointing left. So 42 to 51 grows from 42, and
    // 52 to 64 from 64.
    const double root = from_x < 50 ? from_x : to_x, into = from_x < 50 ? 1 : -1;
    for (int i = 0; i < 3; ++i)
        d.polygon({in_room(root, from_y + 0.2 + i), in_room(root, from_y + 1.1 + i),
                   in_room(root + into * 2, from_y + 0.5 + i)},
                  leaf, 2)
            .flat();
}

void bottle(Drawing& d, const Moment& m) {
    // The wine comes first, because the label and the bubbles are tied to its shape, and the glass
    // is laid over its edges later.
    const Shape& inside = d.polygon({in_room(41, 75), in_room(41, 52), in_room(49.5, 34), in_room(49.5, 20),
                                     in_room(56.5, 20), in_room(56.5, 34), in_room(65, 52), in_room(65, 75)},
                                    wine, 2)
                              .fade(lit(wine, 0.5))
                              .detail();
    // the label, from behind
    in_room.box(d, 42, 64.6, 64, 74, foam, 6).detail().on(inside).see_through(0.7);
    in_room.box(d, 42, 65.4, 64, 65.8, gold, 0).detail().on(inside);
    in_room.box(d, 42, 72.8, 64, 73.2, gold, 0).detail().on(inside);
    d.polygon({in_room(48, 71.5), in_room(46.5, 67.4), in_room(50, 69.6), in_room(53, 66.4),
               in_room(56, 69.6), in_room(59.5, 67.4), in_room(58, 71.5)},
              gold, 2)
        .detail()
        .on(inside);
    for (int i = 0; i < 46; ++i) {  // they rise, and so does whoever comes in
        // Each bubble has its own head start on the beat, and the remainder sends it back to the
        // bottom after the top. It rises from y 75 to 22.
        const double up = std::fmod(m.beat + scatter(i), 1.0), x = 42.5 + scatter(i, 1) * 21;
        // Up to 0.4 of the way a bubble keeps its lane; from there the lanes close in on the
        // middle at 53, down to 0.28 of their width. One at 63.5 ends near 55.9, within the neck,
        // which reaches to 56.5.
        const double lane = 53 + (x - 53) * (1 - 0.72 * std::max(0.0, up - 0.4) / 0.6);
        d.circle(in_room(lane, 75 - up * 53), 2.5 + scatter(i, 2) * 4.5, foam)
            .detail()
            .on(inside)
            .see_through(0.8);
    }

    for (double side : {-1.0, 1.0}) {
        // Mirrors a distance from the middle at 53, so one outline serves both walls. The left one
        // ends at 75 and the right one at 76, the only difference between them.
        const auto at = [&](double from_middle, double y) { return in_room(53 + side * from_middle, y); };
        d.part();
        const Shape& wall =
            footing(d,
                    {at(13, side < 0 ? 75 : 76), at(13, 50), at(5, 34), at(5, 20), at(3, 20), at(3, 34),
                     at(2, 34), at(2, 36), at(10, 52), at(11, 52), at(11, side < 0 ? 75 : 76)},
                    glass, 2)
                .depth(7);
        d.line_to(at(12.4, 54), at(12.4, 73), 2.4, lit(glass, 0.6)).detail().on(wall);
        d.part();  // what is left of the foil
        footing(d, {at(5.2, 30), at(5.2, 19.6), at(2.8, 19.6), at(2.8, 28.4)}, gold, 2).depth(5);
        for (int i = 0; i < 4; ++i) d.line_to(at(5, 22 + i * 2.0), at(3, 21.6 + i * 2.0), 1.2, rust).detail();
    }
    d.part();  // somebody couldn't wait, and kicked in a corner
    // The cracks all start at 41,74.9 in the lower left corner and fan out, every second one 0.9
    // longer upwards.
    for (int i = 0; i < 4; ++i)
        d.line_to(in_room(41, 74.9), in_room(40.2 + i * 0.6, 72.4 - i % 2 * 0.9), 1.3, foam).detail();

    // These two come last, over bubbles and glass. They hang on opposite walls at different
    // heights, which leaves a way round each.
    strawberry(d, 52, 62, 64, 65);
    strawberry(d, 42, 52, 51, 55);
}

void cork(Drawing& d, const Moment& m) {
    // The shank follows the size of the picture, but the head and its wire are fixed numbers up to
    // 178 across.
    d.box(44, 34, m.width - 44, m.height - 2, tan, 6).depth(8);
    d.part();
    d.blob({{14, 44}, {22, 12}, {96, 3}, {170, 12}, {178, 44}, {96, 50}}, tan).depth(9);
    for (int i = 0; i < 9; ++i) d.circle({34 + i * 15.0, 22 + scatter(i) * 16}, 2.6, cocoa).detail();
    d.part();
    d.stroke(curve({{18, 40}, {96, 18}, {174, 40}}), {2.2}, steel);
    for (double x : {50.0, m.width - 50}) d.line_to({x, 28}, {x, m.height - 6}, 2, steel);
}

void coupe(Drawing& d, const Moment& m) {
    // One length for each frame, in cells, so the frame must stay within 0 to 4. Frame 0 puts the
    // foot 22 cells below the rim, frame 4 only 12.
    constexpr double stems[] = {22, 20, 23, 17, 12};  // from the rim to the table
    const double middle = m.width / 2, rim = 64, foot = rim + stems[m.frame] * cell;
    // The stem begins at 110 below the rim, inside the bowl, whose bottom is at 134. The bowl is
    // drawn later and hides the joint.
    d.line_to({middle, rim + 110}, {middle, foot - 12}, 7, ice);
    d.circle({middle, rim + 170}, 15, ice).depth(4);
    d.part();
    footing(d,
            {{middle - 96, foot - 1},
             {middle - 14, foot - 20},
             {middle + 14, foot - 20},
             {middle + 96, foot - 1}},
            ice, 4)
        .depth(4);
    d.part();
    const Shape& bowl = footing(d,
                                {{0, rim},
                                 {1, rim + 97},
                                 {33, rim + 128},
                                 {middle - 20, rim + 134},
                                 {middle + 20, rim + 134},
                                 {m.width - 33, rim + 128},
                                 {m.width - 1, rim + 97},
                                 {m.width, rim}},
                                ice, 8)
                            .depth(10);
    d.polygon({{22, rim + 3},
               {28, rim + 54},
               {70, rim + 96},
               {m.width - 70, rim + 96},
               {m.width - 28, rim + 54},
               {m.width - 22, rim + 3}},
              wine, 8)
        .fade(orange)
        .detail()
        .on(bowl);
    for (int i = 0; i < 15; ++i)
        d.circle({50 + scatter(i, m.frame) * (m.width - 100), rim + 14 + scatter(i, 3) * 70},
                 3 + scatter(i, 4) * 5, foam)
            .detail()
            .on(bowl);
    d.box(18, rim - 1, m.width - 18, rim + 9, foam, 4).detail();
    d.line_to({34, rim + 30}, {60, rim + 84}, 4, cream).detail().on(bowl);
    // something on the rim of each
    d.part();
    // Odd frames get a slice of lemon and even ones a little umbrella, rose in frame 0 and teal in
    // the others.
    if (m.frame % 2) {
        d.circle({m.width - 34, rim - 6}, 30, lemon).depth(5);
        for (int i = 0; i < 6; ++i)
            d.line_to({m.width - 34, rim - 6}, Point{m.width - 34, rim - 6} + towards(i * 60) * 22, 1.6,
                      honey)
                .detail();
    } else {
        d.line_to({m.width - 60, rim + 40}, {m.width - 22, rim - 46}, 2.4, bark);
        footing(d, {{m.width - 70, rim - 22}, {m.width - 24, rim - 62}, {m.width + 4, rim - 18}},
                m.frame ? teal : rose, 4)
            .depth(6);
    }
}

void tablecloth(Drawing& d, const Moment& m) {
    const Shape& cloth = d.box(0, 1, m.width, 118, cream, 3).depth(7);
    // Folds and scallops share a step of 48, twice the scallop's radius of 24, so the scallops
    // just touch. A width that is a multiple of 48 ends on a whole one: 96 gives them at 24 and
    // 72.
    for (double x = 24; x < m.width; x += 48) {
        d.line_to({x, 10}, {x + 5, 108}, 3, shaded(cream, 0.12)).detail().on(cloth);
        d.part();
        d.circle({x, 120}, 24, cream).depth(5);
        d.circle({x, 130}, 3.5, shaded(cream, 0.2)).detail();
    }
}

void chair(Drawing& d, const Moment& m) {  // nobody has asked it to dance
    // Turns everything after it upside down, so it must come before the first shape. The origin
    // moves to the bottom and y is negated: with a height of 96, the legs' ends at 94 land at 2,
    // and they point up.
    d.place = d.place.at({0, m.height}).scaled(1, -1);
    for (double x : {16.0, 48.0}) d.line_to({x, 58}, {x, 94}, 3, gold);
    d.part();
    d.box(10, 4, 54, 50, gold, 12).depth(4);
    d.box(17, 11, 47, 44, berry, 9).flat();
    d.part();
    d.box(8, 50, 56, 64, berry, 6).depth(4);
}

// It has more spring in it than it looks.
void cherry(Drawing& d, const Moment&) {
    d.stroke(curve({{52, 34}, {62, 14}, {84, 6}}), {3}, moss);
    d.part();
    // The fruit comes after the stalk and covers its lower end at 52,34.
    d.ellipse({48, 60}, 45, 27, red).depth(9);
    d.ellipse({32, 50}, 10, 5, rose, -20).detail();
}

// Only the chair gives a size here, and its shapes are fixed numbers meant for that 64 by 96.
const Table<Motif> pictures{
    {"spr_lagoon_cherry", cherry}, {"spr_lagoon_chair", chair, 64, 96}, {"spr_lagoon_champagne", bottle},
    {"spr_lagoon_cork", cork},     {"spr_lagoon_coupe", coupe},         {"spr_lagoon_tablecloth", tablecloth},
};

}  // namespace

}  // namespace art

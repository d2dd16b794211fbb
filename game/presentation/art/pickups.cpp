/*
 * Paints the things that lie about to be picked up, from toppings and points to keys and bombs,
 * and lists the words of a sprite's name that lead to each painter. Most painters call hop()
 * first, which moves the origin to the middle of a small frame and makes the thing bob; after
 * that, coordinates are pixels around 0, 0 with y growing downwards. The large motifs set their
 * own place instead. pickups() hands out the table, in which each painter stands beside the frame
 * size it is drawn for.
 */
#include "game/presentation/art/motif.h"

namespace art {

namespace {

constexpr Color white = rgb(255, 255, 255);

// Small things to collect hop and turn, so that they are seen among the blocks.
void hop(Drawing& d, const Moment& m) {
    d.outline = 1.8;
    // Width and height change by opposite amounts, so the thing looks squeezed rather than larger:
    // 1.04 wide goes with 0.96 high.
    d.place = d.place.at({16, 17 + 1.6 * m.wave()})
                  .turned(7 * m.wave(1, 0.25))
                  .scaled(1 + 0.04 * m.wave(2), 1 - 0.04 * m.wave(2));
}

// size scales the offsets as well as the shapes, so the face keeps its proportions around center.
// The middle of the mouth lies lower than its ends, which makes the smile.
void face(Drawing& d, Point center, double size = 1) {
    for (double x : {-2.6, 2.6}) {
        d.ellipse(center + Point{x, 0} * size, 1.9 * size, 2.5 * size, white).detail();
        d.circle(center + Point{x + 0.5, 0.3} * size, 1.1 * size, ink).detail();
    }
    d.stroke(curve({center + Point{-1.8, 3.6} * size, center + Point{0.2, 4.6} * size,
                    center + Point{2, 3.4} * size}),
             {0.6 * size}, ink)
        .detail();
}

void mushroom(Drawing& d, const Moment& m) {
    hop(d, m);
    // The stalk comes first, so that the cap covers its top.
    d.box(-5, -2, 5, 10, cream, 4);
    d.part();
    const Shape& cap = d.blob({{-12, 1}, {-9, -8}, {0, -12}, {9, -8}, {12, 1}, {0, 3}}, red);
    for (Point spot : {Point{-6, -4}, Point{2, -8}, Point{7, -2}}) d.circle(spot, 2.1, cream).flat().on(cap);
    face(d, {0.5, 4.6}, 0.85);
}

void cheese(Drawing& d, const Moment& m) {
    hop(d, m);
    d.polygon({{-11, 7}, {-11, 0}, {9, -9}, {11, 0}, {11, 7}}, honey, 1.5);
    // Shares its three corners with the wedge beneath; move them in both.
    d.polygon({{-11, 0}, {9, -9}, {11, 0}}, lemon, 1).flat();
    d.circle({6, 5.5}, 2, orange).detail();
    d.circle({-8.5, 5.5}, 1.4, orange).detail();
    face(d, {-0.5, 2.6}, 0.85);
}

void tomato(Drawing& d, const Moment& m) {
    hop(d, m);
    d.ellipse({0, 1}, 11, 10, red).depth(4);
    d.part();
    d.blob({{-7, -9}, {-2, -8}, {0, -13}, {2, -8}, {7, -9}, {2, -5}, {-2, -5}}, moss).flat();
    face(d, {1, 1});
}

void sausage(Drawing& d, const Moment& m) {
    hop(d, m);
    d.stroke(curve({{-9, 5}, {-3, 7}, {5, 3}, {8, -7}}), {5}, rust).depth(3);
    // The knots sit five to six pixels beyond the ends of the curve and don't follow it, so they
    // must be moved along with it.
    d.circle({-14, 4}, 1.4, bark).flat();
    d.circle({9, -13}, 1.4, bark).flat();
    face(d, {2.5, 2}, 0.85);
}

void pineapple(Drawing& d, const Moment& m) {
    hop(d, m);
    for (double lean : {-38.0, 0.0, 38.0})
        d.stroke({{0, -5}, Point{0, -5} + towards(180 + lean) * 8}, {2.2, 0.4}, leaf);
    d.part();
    const Shape& fruit = d.ellipse({0, 3}, 8.6, 9.6, honey).depth(3);
    // Two mirrored sets of lines cross into a lattice: x = -12 draws one from -12 to 2 and one
    // from 12 to -2. They start above the fruit and end below it, so on() has to tie them to it.
    for (double x : {-12.0, -6.0, 0.0, 6.0}) {
        d.line_to({x, -8}, {x + 14, 14}, 0.4, rust).flat().on(fruit);
        d.line_to({-x, -8}, {-x - 14, 14}, 0.4, rust).flat().on(fruit);
    }
    face(d, {0.5, 2.4});
}

void note(Drawing& d, const Moment& m) {
    hop(d, m);
    constexpr Color colors[] = {orchid, mint, sky, honey, rose};
    // The last character picks the colour: '1' to '4' give entries 1 to 4 and '5' wraps round to
    // 0. Letters work too: collectn ends in 'n', and 110 - 48 + 10 = 72 gives entry 2. The name
    // must not be empty, as back() needs a character.
    Color color = colors[(m.name.back() - '0' + 10) % 5];
    d.stroke({{-5, 8}, {-5, -9}, {8, -12}, {8, 4}}, {1.6}, color);
    d.part();
    d.ellipse({-7.5, 8}, 4.6, 3.8, color, -20);
    d.ellipse({5.5, 4.5}, 4.6, 3.8, color, -20);
}

void badge(Drawing& d, const Moment& m) {
    hop(d, m);
    constexpr Color colors[] = {honey, orange, smoke, rust, lemon};
    // Picks as note() does. A bare collectv ends in 'v', 118 - 48 + 10 = 80, and so shares entry 0
    // with collectv5.
    Color color = colors[(m.name.back() - '0' + 10) % 5];
    std::vector<Point> points;
    // Twelve corners, in turn 12 and 7 from the middle, make six points.
    for (int i = 0; i < 12; ++i) points.push_back(towards(i * 30) * (i % 2 ? 7 : 12));
    d.polygon(points, color, 1);
    d.circle({}, 4.4, lit(color, 0.5)).flat();
}

void shell(Drawing& d, const Moment& m) {
    hop(d, m);
    constexpr Color colors[] = {rose, sky, cream, orange, orchid};
    Color color = colors[(m.name.back() - '0' + 10) % 5];
    const Shape& fan = d.blob({{0, 10}, {-11, 0}, {-9, -8}, {0, -11}, {9, -8}, {11, 0}}, color);
    // The ribs are 24 long but the top of the fan is only 22 above their start, so on() has to tie
    // them to its shape.
    for (double angle : {-48.0, -17.0, 17.0, 48.0})
        d.line_to({0, 11}, Point{0, 11} + towards(180 + angle) * 24, 0.6, shaded(color)).flat().on(fan);
}

void sweet(Drawing& d, const Moment& m) {
    hop(d, m);
    constexpr Color colors[] = {sky, red, lemon, leaf, orchid};
    Color color = colors[(m.name.back() - '0' + 10) % 5];
    // The wrapper's ends go first, so that the ball covers their inner corners.
    d.polygon({{-5, 0}, {-14, -6}, {-14, 6}}, color, 1);
    d.polygon({{5, 0}, {14, -6}, {14, 6}}, color, 1);
    d.part();
    const Shape& ball = d.circle({}, 7.6, color);
    d.stroke(curve({{-7, 3}, {0, -1}, {7, -6}}), {1.7}, cream).flat().on(ball);
}

void crown(Drawing& d, const Moment& m) {
    hop(d, m);
    d.polygon({{-10, 8}, {-12, -7}, {-5, 0}, {0, -11}, {5, 0}, {12, -7}, {10, 8}}, honey, 1);
    for (double x : {-5.0, 0.0, 5.0}) d.circle({x, 4.5}, 1.5, red).detail();
}

// The big ones have room for a whole plate.
void feast(Drawing& d, const Moment& m) {
    // garnish() repeats this placement so that its picture moves with the plate. Change both, or
    // the garnish slides off.
    d.place = d.place.at({32, 33 + 2 * m.wave()}).turned(4 * m.wave(1, 0.25));
    bool night_side = m.says("halloween") || m.name.ends_with("N");
    Color crust = night_side ? grape : rust, top = night_side ? orchid : honey;
    d.circle({}, 27, crust).depth(5);
    const Shape& plate = d.circle({}, 21.5, top).flat();
    for (int i = 0; i < 5; ++i)
        d.circle(towards(i * 72 + 20) * 12.5, 4.6, night_side ? mint : red).depth(1.6);
    d.ellipse({-8, -12}, 7, 2.6, cream, -35).flat().see_through(0.6).on(plate);
    face(d, {1, -1}, 1.9);
}

// What the plate on the score panel earns with each rank; it lies exactly over the plate.
void garnish(Drawing& d, const Moment& m) {
    d.place = d.place.at({32, 33 + 2 * m.wave()}).turned(4 * m.wave(1, 0.25));
    d.outline = 1.3;
    // Pepper is what remains when no other word is found. A new kind needs a test here and a
    // colour below.
    int kind = m.says("shroom") ? 3 : m.says("olive") ? 2 : m.says("pepperoni") ? 1 : 0;
    constexpr Color colors[] = {leaf, rust, night, cream};
    for (int i = 0; i < 5; ++i) {
        // The kinds are 18 degrees apart, a quarter of the 72 between two pieces, so each has
        // places of its own: their first pieces are at 38, 56, 74 and 92 degrees.
        Point at = towards(i * 72 + kind * 18 + 38) * (kind % 2 ? 17.5 : 18.5);
        if (kind == 2)
            d.stroke(curve({at + Point{-1.6, 0}, at + Point{0, -1.6}, at + Point{1.6, 0}, at + Point{0, 1.6},
                            at + Point{-1.6, 0}}),
                     {1}, colors[kind])
                .flat();
        else
            d.ellipse(at, kind == 0 ? 3.6 : 2.6, kind == 0 ? 1.5 : 2.6, colors[kind], i * 50).depth(1);
    }
}

void key(Drawing& d, const Moment& m) {
    hop(d, m);
    d.line_to({-2, 2}, {11, 10}, 2.2, honey);
    d.line_to({8, 8}, {5.5, 12}, 1.7, honey);
    d.line_to({11, 10}, {8.5, 14}, 1.7, honey);
    d.part();
    d.circle({-6, -3}, 7, honey);
    d.circle({-6, -3}, 2.8, ink).detail();
}

void treasure(Drawing& d, const Moment& m) {
    d.place = d.place.at({32, 35 + 2 * m.wave()});
    d.polygon({{-16, 26}, {-10, 14}, {10, 14}, {16, 26}}, rust, 1.5);
    d.part();
    // side mirrors one handle to the other flank. Both come before the cup, which hides their
    // ends.
    for (double side : {-1.0, 1.0})
        d.stroke(curve({{13 * side, -14}, {25 * side, -12}, {20 * side, 2}, {9 * side, 6}}), {2.4}, honey);
    d.part();
    const Shape& cup = d.blob({{-17, -20}, {17, -20}, {15, 0}, {5, 13}, {-5, 13}, {-15, 0}}, honey).depth(6);
    d.ellipse({-8, -8}, 3, 9, cream, 10).flat().see_through(0.8).on(cup);
    d.part();
    d.ellipse({0, -20}, 17, 4, lemon).depth(1);
}

void heart(Drawing& d, const Moment& m) {
    hop(d, m);
    d.blob({{0, 11}, {-11, 0}, {-10, -8}, {-4, -10}, {0, -5}, {4, -10}, {10, -8}, {11, 0}}, red).depth(3);
    d.ellipse({-5, -5}, 2.4, 1.6, cream, -40).detail();
}

void shotgun(Drawing& d, const Moment& m) {
    hop(d, m);
    d.stroke({{-14, 5}, {-4, 0}}, {3, 2.4}, rust);
    d.part();
    d.line_to({-4, -1}, {14, -6}, 2.2, steel);
    d.line_to({0, 1.4}, {9, -1}, 1.8, bark);
}

void bomb(Drawing& d, const Moment& m) {
    bool about = m.says("lit") || m.says("about");
    hop(d, m);
    d.stroke(curve({{3, -7}, {6, -12}, {11, -12}}), {1.2}, tan);
    d.part();
    // About to go off, it blinks red while the wave is above zero; otherwise it stays dark.
    d.circle({0, 2}, 10, about && m.wave(2) > 0 ? red : night).depth(4);
    d.ellipse({-4, -2}, 2.4, 3.4, lit(night, 0.7), 35).detail();
    d.part();
    d.circle({12, -12}, 2.4 + m.wave(3), orange).flat();
    d.circle({12, -12}, 1.2, lemon).detail();
}

void sticks(Drawing& d, const Moment& m) {
    const double tumbling = m.beat * 360;
    const bool about = m.says("about") && m.wave(2) > 0;
    d.place = d.place.turned(tumbling);
    d.stroke(curve({{0, -8}, {1, -12}, {5, -13}}), {1}, tan);
    // The middle stick comes last, so that it lies over the outer two.
    for (double x : {-4.5, 4.5, 0.0}) {
        d.part();
        d.line_to({x, -6}, {x, 9}, 2.8, about ? honey : red);
    }
    d.part();
    d.box(-8, -1, 8, 3, bark, 1).flat();
    d.circle({6, -13}, 2.2 + m.wave(3), orange).flat();
    d.circle({6, -13}, 1, lemon).detail();
}

}  // namespace

const std::vector<Motif>& pickups() {
    // The size must suit the painter's origin: hop() centres on 16, 17 and goes with 32 by 32,
    // while a place around 32, 33 goes with 64 by 64.
    static const std::vector<Motif> all = {
        {"shroomcollect toppinshroom shroomtoppin", mushroom, 32, 32},
        {"cheesecollect toppincheese cheesetoppin collect1", cheese, 32, 32},
        {"tomatocollect toppintomato tomatotoppin collect2", tomato, 32, 32},
        {"sausagecollect toppinsausage sausagetoppin baconcollect collect3", sausage, 32, 32},
        {"pineapplecollect toppinpineapple pineappletoppin collect4", pineapple, 32, 32},
        {"collectn collectn1 collectn2 collectn3 collectn4 collectn5", note, 32, 32},
        {"collectv collectv1 collectv2 collectv3 collectv4 collectv5", badge, 32, 32},
        {"collectw collectw1 collectw2 collectw3 collectw4 collectw5", shell, 32, 32},
        {"collecttf collecttf1 collecttf2 collecttf3 collecttf4 collecttf5 collect5 collect", sweet, 32, 32},
        {"varncollectible varncollectible1 varncollectible2 varncollectible3", crown, 32, 32},
        {"bigcollect giantcollect giantpizza giantpizzahalloween pizzaslice pizzacoin pizzascore pizza",
         feast, 64, 64},
        {"pizzascore_pepper pizzascore_pepperoni pizzascore_olive pizzascore_shroom", garnish, 64, 64},
        {"key doorkey", key, 32, 32},
        {"treasure trophy", treasure, 64, 64},
        {"heart health pizzahealth pizzashield", heart, 32, 32},
        {"shotgunback shotgunpickup shotgunbackup gunpickup", shotgun, 32, 32},
        {"bomb bomblit noisebomb pizzagoblinbomb", bomb, 32, 32},
        {"dynamite dynamiteabouttoexplode", sticks, 32, 32},
    };
    return all;
}

}  // namespace art

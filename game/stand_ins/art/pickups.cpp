/*
 * Paints what can be picked up, from small snacks to treasures, along with bombs, toilets and the
 * toppings that walk. The table at the end leads from a sprite's name to a function, which adds
 * shapes from back to front for the given moment. Small things first call hop(), which moves the
 * drawing's origin to their middle and sets them swaying, so their own coordinates lie around 0,
 * 0. Movement is added to the place already set, never put in its stead, which lets toppin() use
 * whole snacks as bodies. A function that moves the place for one piece alone puts it back before
 * it goes on.
 */
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

constexpr Color white = rgb(255, 255, 255);

// Small things to collect hop and turn, so that they are seen among the blocks.
void hop(Drawing& d, const Moment& m) {
    // Has to come before the shapes, since the place applies to those added after it. It builds on
    // d.place instead of replacing it; toppin() relies on that.
    d.outline = 1.8;
    // The middle of a picture of 32 by 32, slightly low. Width and height change against each
    // other, 1.04 by 0.96, so the thing seems soft but not larger.
    d.place = d.place.at({16, 17 + 1.6 * m.wave()})
                  .turned(7 * m.wave(1, 0.25))
                  .scaled(1 + 0.04 * m.wave(2), 1 - 0.04 * m.wave(2));
}

// Everything is multiplied by size, distances as well as radii, and then moved to center. The
// pupils sit a little to the right, so the things look that way. Call it last, as it belongs on
// top.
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
    d.box(-5, -2, 5, 10, cream, 4);
    d.part();
    // The cap comes after the stalk and hides its top. The spots are laid on the cap, because the
    // one at 7, -2 comes close to its edge.
    const Shape& cap = d.blob({{-12, 1}, {-9, -8}, {0, -12}, {9, -8}, {12, 1}, {0, 3}}, red);
    for (Point spot : {Point{-6, -4}, Point{2, -8}, Point{7, -2}}) d.circle(spot, 2.1, cream).flat().on(cap);
    face(d, {0.5, 4.6}, 0.85);
}

void cheese(Drawing& d, const Moment& m) {
    hop(d, m);
    d.polygon({{-11, 7}, {-11, 0}, {9, -9}, {11, 0}, {11, 7}}, honey, 1.5);
    // The lighter top shares three corners with the block below it, so the two must be changed
    // together.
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
    // Shifts and shrinks within the hop, which leaves the movement as it is. The end at -14 comes
    // to 0.6 - 12.6 = -12.
    d.place = d.place.at({0.6, 0.4}).scaled(0.9);
    d.stroke(curve({{-9, 5}, {-3, 7}, {5, 3}, {8, -7}}), {5}, rust).depth(3);
    d.circle({-14, 4}, 1.4, bark).flat();
    d.circle({9, -13}, 1.4, bark).flat();
    face(d, {2.5, 2}, 0.85);
}

void bacon(Drawing& d, const Moment& m) {
    hop(d, m);
    d.place = d.place.scaled(0.78);
    // Shifts the whole strip by the same amount in x and y, which is across its run. The rind and
    // the two streaks of fat thus follow one curve, at 0, -1.6 and 2.4.
    const auto strip = [](double across) {
        return curve({{-12 + across, 8 + across},
                      {-5 + across, 4 + across},
                      {1 + across, 1 + across},
                      {5 + across, -6 + across},
                      {12 + across, -9 + across}});
    };
    d.stroke(strip(0), {6}, brick).depth(3);
    d.stroke(strip(-1.6), {1.2}, cream).detail();
    d.stroke(strip(2.4), {0.8}, cream).detail();
    face(d, {1, 0}, 0.8);
}

void pineapple(Drawing& d, const Moment& m) {
    hop(d, m);
    // An angle of 180 points up, so the three leaves fan out 38 degrees to either side. They come
    // before the fruit, which covers their roots.
    for (double lean : {-38.0, 0.0, 38.0})
        d.stroke({{0, -5}, Point{0, -5} + towards(180 + lean) * 8}, {2.2, 0.4}, leaf);
    d.part();
    const Shape& fruit = d.ellipse({0, 3}, 8.6, 9.6, honey).depth(3);
    // Each line has its mirror image, which makes the lattice. They run past the fruit on purpose
    // and are laid on it.
    for (double x : {-12.0, -6.0, 0.0, 6.0}) {
        d.line_to({x, -8}, {x + 14, 14}, 0.4, rust).flat().on(fruit);
        d.line_to({-x, -8}, {-x - 14, 14}, 0.4, rust).flat().on(fruit);
    }
    face(d, {0.5, 2.4});
}

void note(Drawing& d, const Moment& m) {
    hop(d, m);
    constexpr Color colors[] = {orchid, mint, sky, honey, rose};
    // The last character of the name picks the colour, so the name must not be empty. A 1 gives 11
    // % 5 = 1, mint, and a 5 gives 15 % 5 = 0, orchid. Letters work too: n gives 72 % 5 = 2, sky.
    // The 10 does not change the choice; it keeps the number from going negative for characters
    // just before 0.
    Color color = colors[(m.name.back() - '0' + 10) % 5];
    d.stroke({{-5, 8}, {-5, -9}, {8, -12}, {8, 4}}, {1.6}, color);
    d.part();
    d.ellipse({-7.5, 8}, 4.6, 3.8, color, -20);
    d.ellipse({5.5, 4.5}, 4.6, 3.8, color, -20);
}

void badge(Drawing& d, const Moment& m) {
    hop(d, m);
    constexpr Color colors[] = {honey, orange, smoke, rust, lemon};
    Color color = colors[(m.name.back() - '0' + 10) % 5];
    std::vector<Point> points;
    // Twelve points, 30 degrees apart and by turns 12 and 7 from the middle, give a star with six
    // tips.
    for (int i = 0; i < 12; ++i) points.push_back(towards(i * 30) * (i % 2 ? 7 : 12));
    d.polygon(points, color, 1);
    d.circle({}, 4.4, lit(color, 0.5)).flat();
}

void shell(Drawing& d, const Moment& m) {
    hop(d, m);
    constexpr Color colors[] = {rose, sky, cream, orange, orchid};
    Color color = colors[(m.name.back() - '0' + 10) % 5];
    const Shape& fan = d.blob({{0, 10}, {-11, 0}, {-9, -8}, {0, -11}, {9, -8}, {11, 0}}, color);
    // The ribs spread from the foot of the shell. At 24 they are longer than the shell is high, so
    // that they reach its edge, and are laid on it.
    for (double angle : {-48.0, -17.0, 17.0, 48.0})
        d.line_to({0, 11}, Point{0, 11} + towards(180 + angle) * 24, 0.6, shaded(color)).flat().on(fan);
}

void sweet(Drawing& d, const Moment& m) {
    hop(d, m);
    constexpr Color colors[] = {sky, red, lemon, leaf, orchid};
    Color color = colors[(m.name.back() - '0' + 10) % 5];
    // The twisted ends of the wrapper come first; the ball then covers their inner tips.
    d.polygon({{-5, 0}, {-12.5, -6}, {-12.5, 6}}, color, 1);
    d.polygon({{5, 0}, {12.5, -6}, {12.5, 6}}, color, 1);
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
    // Does not use hop(), whose middle is at 16, 17: these pictures are 64 wide. The sway is
    // slower than it looks there, with 4 degrees instead of 7.
    d.place = d.place.at({32, 33 + 2 * m.wave()}).turned(4 * m.wave(1, 0.25));
    // The capital N counts only at the end of the name. It changes crust, top and toppings
    // together.
    bool night_side = m.says("halloween") || m.name.ends_with("N");
    Color crust = night_side ? grape : rust, top = night_side ? orchid : honey;
    d.circle({}, 27, crust).depth(5);
    const Shape& plate = d.circle({}, 21.5, top).flat();
    // Five toppings, 72 degrees apart. The 20 turns the ring so that it is not symmetrical about
    // the face.
    for (int i = 0; i < 5; ++i)
        d.circle(towards(i * 72 + 20) * 12.5, 4.6, night_side ? mint : red).depth(1.6);
    d.ellipse({-8, -12}, 7, 2.6, cream, -35).flat().see_through(0.6).on(plate);
    face(d, {1, -1}, 1.9);
}

void key(Drawing& d, const Moment& m) {
    hop(d, m);
    d.line_to({-2, 0}, {11, 7}, 2.2, honey);
    d.line_to({8, 5}, {5.5, 9}, 1.7, honey);
    d.line_to({11, 7}, {8.5, 11}, 1.7, honey);
    d.part();
    d.circle({-6, -5}, 7, honey);
    // The hole is dark paint, not an opening: what lies behind the key does not show.
    d.circle({-6, -5}, 2.8, ink).detail();
}

// Treasures: a shape for every frame, in other colours each time round

void cup(Drawing& d, Color metal) {
    d.polygon({{-16, 26}, {-10, 14}, {10, 14}, {16, 26}}, rust, 1.5);
    d.part();
    // Both handles come from one curve, mirrored by side. They are added before the bowl, which
    // covers where they join.
    for (double side : {-1.0, 1.0})
        d.stroke(curve({{13 * side, -14}, {25 * side, -12}, {20 * side, 2}, {9 * side, 6}}), {2.4}, metal);
    d.part();
    const Shape& bowl = d.blob({{-17, -20}, {17, -20}, {15, 0}, {5, 13}, {-5, 13}, {-15, 0}}, metal).depth(6);
    d.ellipse({-8, -8}, 3, 9, cream, 10).flat().see_through(0.8).on(bowl);
    d.part();
    d.ellipse({0, -20}, 17, 4, lit(metal)).depth(1);
}

void big_crown(Drawing& d, Color metal) {
    d.polygon({{-22, 22}, {-26, -14}, {-12, 2}, {0, -22}, {12, 2}, {26, -14}, {22, 22}}, metal, 1.5).depth(6);
    // The pearls sit 2 above the tips of the crown, so they have to move with the polygon's
    // points.
    for (Point pearl : {Point{-26, -16}, Point{0, -24}, Point{26, -16}}) d.circle(pearl, 3.4, rose).depth(1);
    for (double x : {-12.0, 0.0, 12.0}) d.circle({x, 13}, 3.4, x == 0 ? red : teal).flat();
}

void gem(Drawing& d, Color stone) {
    d.polygon({{-24, -6}, {-13, -20}, {13, -20}, {24, -6}, {0, 26}}, stone, 1).depth(6);
    // The facets are laid over the whole stone, from the darkest to the lightest, and share its
    // corners. Light and shadow are taken from the given colour, so a gem of another colour needs
    // nothing else.
    d.polygon({{-24, -6}, {24, -6}, {0, 26}}, shaded(stone, 0.15)).detail();
    d.polygon({{-9, -6}, {9, -6}, {0, 26}}, lit(stone, 0.45)).detail();
    d.polygon({{-13, -20}, {-9, -6}, {9, -6}, {13, -20}}, lit(stone, 0.2)).detail();
}

void idol(Drawing& d, Color stone) {
    d.box(-19, 18, 19, 27, shaded(stone, 0.35), 2);
    d.part();
    d.blob({{-14, 19}, {-19, -2}, {-15, -22}, {0, -27}, {15, -22}, {19, -2}, {14, 19}}, stone).depth(6);
    for (double x : {-7.0, 7.0}) d.ellipse({x, -9}, 4.6, 3.4, ink).detail();
    d.box(-9, 5, 9, 10, ink, 2).detail();
    // Lines in the colour of the stone divide the dark mouth into teeth.
    for (double x : {-5.0, 0.0, 5.0}) d.line_to({x, 5}, {x, 10}, 0.9, stone).detail();
}

void chest(Drawing& d, Color metal) {
    d.box(-25, 0, 25, 25, rust, 2).depth(6);
    for (double x : {-14.0, 14.0}) d.box(x - 3, 0, x + 3, 25, metal).flat();
    d.part();
    // The coins lie between box and lid both in order and in place: they cover the rim of the box,
    // and the lid covers their tops.
    for (Point coin : {Point{-14, -2}, Point{-2, -5}, Point{10, -2}}) d.circle(coin, 6, lemon).depth(2);
    d.part();
    d.blob({{-25, -6}, {-22, -23}, {0, -27}, {22, -23}, {25, -6}, {0, -9}}, cocoa).depth(4);
}

void lamp(Drawing& d, Color metal) {
    d.stroke(curve({{-14, 2}, {-28, -8}, {-22, -16}, {-12, -6}}), {2.4}, metal);
    d.part();
    d.blob({{-17, 2}, {0, -9}, {17, 2}, {30, -12}, {21, 12}, {0, 19}, {-13, 14}}, metal).depth(5);
    d.box(-11, 18, 11, 25, shaded(metal, 0.2), 2);
    d.part();
    d.circle({0, -11}, 4, red).depth(1);
}

// Only spr_treasure goes by its frame; other names that come here show the first shape in the
// first colour, a honey cup.
void treasure(Drawing& d, const Moment& m) {
    constexpr void (*shapes[])(Drawing&, Color) = {cup, big_crown, gem, idol, chest, lamp};
    constexpr Color colors[] = {honey, sky, rose, leaf, orchid, ice};
    constexpr int count = int(std::size(shapes));
    const int which = m.name == "spr_treasure" ? m.frame : 0;
    d.place = d.place.at({32, 35});
    // Shape and colour advance together, and each full round of six moves the colour on by one
    // more. Frame 1 is the crown in sky, frame 7 the crown again but (1 + 7) % 6 = 2, rose. The
    // pairs repeat after 36 frames.
    shapes[which % count](d, colors[(which / count + which) % count]);
}

void rays(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    for (int i = 0; i < 10; ++i) {
        // As beat goes from 0 to 1 the rays turn by 72 degrees, two places. One place would put
        // the long rays where the short ones were, and the loop would jump.
        const double angle = 36 * (i + 2 * m.beat), reach = m.width * (i % 2 ? 0.48 : 0.4);
        d.polygon({middle, middle + towards(angle - 7) * reach, middle + towards(angle + 7) * reach}, lemon)
            .detail()
            .see_through(0.6);
    }
}

void shelf(Drawing& d, const Moment&) {
    d.box(3, 3, 61, 61, slate, 8);
    d.box(8, 8, 56, 56, night, 5).detail();
}

// What the hub hides

void bottle(Drawing& d, const Moment& m) {
    hop(d, m);
    const Color glass = m.says("beer") ? rust : teal;
    const Shape& belly =
        d.blob({{-3, -12}, {3, -12}, {3.5, -5}, {7, 0}, {7, 13}, {-7, 13}, {-7, 0}, {-3.5, -5}}, glass);
    // The label is as wide as the belly and is laid on it, so that it keeps to the glass.
    d.box(-7, 2, 7, 9, cream).flat().on(belly);
    d.box(-3.4, -15, 3.4, -11.5, lemon, 1);
}

void paper(Drawing& d, const Moment& m) {
    hop(d, m);
    d.box(-9, -12, 9, 12, cream, 1);
    // The last line of writing is shorter and ends at 1. Comparing with == works here because 5 is
    // stored exactly.
    for (double y : {-7.0, -3.0, 1.0, 5.0}) d.line_to({-6, y}, {y == 5 ? 1.0 : 6.0, y}, 0.7, slate).detail();
}

void hat(Drawing& d, const Moment& m) {
    hop(d, m);
    d.ellipse({0, 6}, 14, 3.6, rust);
    // The crown of the hat comes after the brim and stands in front of it; the band then hides
    // where they meet.
    d.part();
    d.blob({{-8, 5}, {-7, -8}, {-2, -6}, {4, -9}, {8, 5}}, rust);
    d.line_to({-7.6, 2.4}, {7.8, 2.4}, 1.6, red).detail();
}

void spray(Drawing& d, const Moment& m) {
    hop(d, m);
    d.box(-6, -5, 6, 13, orchid, 2);
    d.box(-6, 0, 6, 7, lemon).detail();
    d.part();
    d.box(-3, -11, 3, -5, smoke, 1);
    d.circle({7, -10}, 1.6, rose).flat();
}

void canister(Drawing& d, const Moment& m) {
    hop(d, m);
    d.box(-10, -7, 10, 13, red, 2).depth(3);
    d.line_to({-7, -4}, {7, 10}, 1, brick).detail();
    d.line_to({7, -4}, {-7, 10}, 1, brick).detail();
    d.part();
    d.line_to({-4, -10}, {5, -10}, 1.7, red);
    d.line_to({7, -8}, {12, -12}, 1.6, honey);
}

void burger(Drawing& d, const Moment& m) {
    hop(d, m);
    d.box(-12, 5, 12, 11, tan, 3);
    d.part();
    // From the bottom up, each layer overlaps the one before: the meat reaches below the bun's
    // upper edge, and the upper bun covers the top of the salad.
    d.box(-13, 1, 13, 5.5, cocoa, 2);
    d.stroke({{-12, 0}, {-5, 2}, {2, 0}, {8, 2}, {13, 0}}, {1.4}, leaf).flat();
    d.part();
    d.blob({{-12, 0}, {-10, -9}, {0, -12}, {10, -9}, {12, 0}}, tan);
    for (Point seed : {Point{-5, -6}, Point{1, -9}, Point{6, -5}}) d.ellipse(seed, 1.3, 0.8, cream).detail();
}

// What the escape gives

void bell(Drawing& d, const Moment& m) {
    hop(d, m);
    constexpr Color colors[] = {honey, rose, mint, sky, orange};
    const Color color = colors[(m.name.back() - '0' + 10) % 5];
    // The clapper swings on a shifted wave, so it does not move in step with the bell. It comes
    // first, and only its lower part shows under the rim.
    d.circle({2.5 * m.wave(1, 0.4), 10}, 3, brick);
    d.part();
    d.blob({{-11, 8}, {-8, -2}, {-6, -9}, {0, -11}, {6, -9}, {8, -2}, {11, 8}, {0, 9}}, color).depth(3);
    d.circle({0, -12.5}, 2, color);
    face(d, {0.5, 0}, 0.8);
}

void alarm_clock(Drawing& d, const Moment& m) {
    d.place = d.place.at({32, 34 + 2 * m.wave()}).turned(6 * m.wave(2));
    for (double side : {-1.0, 1.0}) {
        d.line_to({13 * side, 18}, {18 * side, 25}, 2.6, slate);
        d.ellipse({15 * side, -20}, 8, 6, honey, 35 * side);
    }
    d.part();
    d.circle({}, 23, red).depth(4);
    d.circle({}, 17.5, cream).flat();
    // The long hand starts upright, at 180, and makes one full turn as beat goes from 0 to 1. The
    // short one stands still.
    d.line_to({}, towards(180 - m.beat * 360) * 12, 1.6, ink).detail();
    d.line_to({}, towards(120) * 8, 2, ink).detail();
}

// Sets no place of its own: bomb() and rolling_bomb() do that before they call it. The ball
// reaches down to 12, which rolling_bomb() counts on.
void ball_with_fuse(Drawing& d, const Moment& m) {
    bool about = m.says("lit") || m.says("about");
    d.stroke(curve({{3, -7}, {5, -11}, {10, -11}}), {1.2}, tan);
    d.part();
    // The colour changes only for a bomb that is lit or about to go off; the sign of the wave
    // switches between red and night.
    d.circle({0, 2}, 10, about && m.wave(2) > 0 ? red : night).depth(4);
    d.ellipse({-4, -2}, 2.4, 3.4, lit(night, 0.7), 35).detail();
    d.part();
    d.circle({10.5, -11}, 2.2 + 0.8 * m.wave(3), orange).flat();
    d.circle({10.5, -11}, 1.2, lemon).detail();
}

void bomb(Drawing& d, const Moment& m) {
    hop(d, m);
    ball_with_fuse(d, m);
}

void rolling_bomb(Drawing& d, const Moment& m) {
    constexpr double floor = 25.5, size = 0.9;
    const double swells = 0.04 * m.wave(2);
    d.outline = 1.8;
    // The last shift brings the ball's lowest point, at 12, to the origin, and the scaling leaves
    // the origin where it is. The ball therefore stays on the floor at 25.5 while it swells to
    // 0.936 by 0.864 and back.
    d.place = d.place.at({16, floor}).scaled(size * (1 + swells), size * (1 - swells)).at({0, -12});
    ball_with_fuse(d, m);
}

// A topping on feet of its own

void with_body_of(std::string_view name, Drawing& d, const Moment& m) {
    // The first match decides. What matches nothing, the shroom and the first warrior among them,
    // gets the mushroom.
    if (says(name, "bomb"))
        bomb(d, m);
    else if (says(name, "cheese") || says(name, "warrior2"))
        cheese(d, m);
    else if (says(name, "tomato") || says(name, "warrior3"))
        tomato(d, m);
    else if (says(name, "sausage") || says(name, "warrior4"))
        sausage(d, m);
    else if (says(name, "pineapple") || says(name, "warrior5"))
        pineapple(d, m);
    else
        mushroom(d, m);
}

void toppin(Drawing& d, const Moment& m) {
    const bool runs = m.says("run") || m.says("walk") || m.says("attack"), panics = m.says("panic"),
               cheers = m.says("intro") || m.says("taunt") || m.says("pose"), hurt = m.says("hurt");
    // The entrance is three hops that get lower: about 20.7 high at a progress of 1/6, 14 at 1/2
    // and 7.3 at 5/6. The sine ends at zero, so the topping lands before the next state.
    const double leap = m.says("intro") ? std::abs(std::sin(m.progress * 3 * pi)) * 20 * (1.2 - m.progress)
                        : runs          ? std::abs(m.wave()) * 4
                        : panics        ? std::abs(m.wave(2)) * 4
                                        : 0;
    // The height of the body's middle. Legs, arms, headband and hat are measured from it and so
    // follow the leap.
    const double floor = 95, height = 72 - leap;
    for (double side : {-1.0, 1.0}) {
        // The legs are half a round apart. Back runs a quarter ahead of swing and lifts the foot
        // only while it is positive, so a foot is raised on one way and stays on the ground on the
        // other.
        const double swing = runs ? m.wave(1, side > 0 ? 0 : 0.5) : 0,
                     back = runs ? m.wave(1, side > 0 ? 0.25 : 0.75) : 0;
        const Point foot{50 + (runs ? 10 * swing : 6 * side),
                         floor - 1 - (runs ? std::max(0.0, back) * 8 : leap)};
        d.part();
        d.stroke({{50 + 3 * side, height + 8}, foot}, {2}, bark);
        d.ellipse(foot + Point{1.6, -1}, 4.2, 2.6, m.says("warrior") ? slate : red);
    }
    for (double side : {-1.0, 1.0}) {
        const double wave = panics || m.says("intro") ? 5 * m.wave(2, side > 0 ? 0 : 0.5) : 0;
        const Point shoulder{50 + 9 * side, height + 2};
        // Cheering and panic come before running, so their raised hands win where both apply. When
        // running, each hand swings against the foot on its own side.
        const Point hand = shoulder + (cheers || panics ? Point{9 * side + wave, -15}
                                       : runs           ? Point{-9 * m.wave(1, side > 0 ? 0 : 0.5), 6}
                                                        : Point{8 * side, 6 + m.wave()});
        d.part();
        d.stroke({shoulder, hand}, {1.7}, bark);
        d.circle(hand, 2.7, cream);
    }
    d.part();
    const Placement whole = d.place;
    // The body's function calls hop(), which moves by 16, 17 and more. The -16, -17 takes that
    // back, so the snack's middle lands on 50, height, enlarged by 1.12 and tilted when hurt.
    d.place = whole.at({50, height}).turned(hurt ? 25 : 0).scaled(1.12).at({-16, -17});
    with_body_of(m.name, d, m);
    // Without this the headband and the hat would be placed inside the snack's hop.
    d.place = whole;
    if (m.says("warrior")) {
        d.part();
        d.stroke({{38, height - 7}, {62, height - 7}}, {1.8}, red).flat();
        d.stroke(curve({{38, height - 7}, {30, height - 10 + 3 * m.wave()}, {24, height - 5}}), {1.6, 0.8},
                 red);
    }
    if (m.says("xmas")) {
        d.part();
        d.blob({{39, height - 11}, {50, height - 27}, {61, height - 11}}, red);
        d.circle({50, height - 27}, 3, cream);
    }
}

// Toilets, and what they are flushed with

void token(Drawing& d, const Moment& m) {
    // Drawn around the origin without setting a place, since flush_token() hops it and toilet()
    // lets it float above the bowl. A name with neither skull nor rat gives a slice of pizza.
    if (m.says("skull")) {
        d.ellipse({0, -3}, 9, 8, cream);
        d.box(-5, 3, 5, 9, cream, 1.5);
        for (double x : {-3.6, 3.6}) d.circle({x, -2}, 2.3, ink).detail();
    } else if (m.says("rat")) {
        for (double x : {-7.0, 7.0}) d.circle({x, -7}, 4, rose);
        d.ellipse({0, 1}, 9, 7, steel);
        for (double x : {-3.0, 3.0}) d.circle({x, -1}, 1.2, ink).detail();
        d.circle({0, 4}, 1.6, rose).detail();
    } else {
        d.polygon({{-10, -8}, {10, -8}, {0, 11}}, honey, 2);
        d.line_to({-10, -8}, {10, -8}, 2.4, rust);
        d.circle({-2, -2}, 2.2, red).detail();
        d.circle({3, 1}, 1.8, red).detail();
    }
}

void flush_token(Drawing& d, const Moment& m) {
    hop(d, m);
    token(d, m);
}

void toilet(Drawing& d, const Moment& m) {
    d.box(14, 6, 50, 34, smoke, 4).depth(4);
    d.circle({43, 14}, 2.6, honey).flat();
    d.part();
    d.blob({{8, 32}, {56, 32}, {50, 46}, {42, 52}, {44, 62}, {20, 62}, {22, 52}, {14, 46}}, cream).depth(6);
    d.part();
    d.ellipse({32, 32}, 24, 6.5, cream);
    d.ellipse({32, 32}, 18, 4, m.says("transition") && m.wave(2) > 0 ? sky : sea).flat();
    // Only this exact name is a plain toilet; the others go on to show their token.
    if (m.name == "spr_flush") return;
    d.part();
    const Placement whole = d.place;
    // During the transition the token rises from 30 to 18 at half time and sinks back to 30.
    // Otherwise it rests at 20.
    d.place = whole.at({32, m.says("transition") ? 30 - 12 * std::sin(m.progress * pi) : 20.0});
    token(d, m);
    d.place = whole;
}

// An empty frame of chalk, until somebody has drawn himself into it
void graffiti(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    // Dashes of 7 with gaps of 7. At a width of 100 they start from 14 to 84, and the last ends at
    // 91, close to the side line at 90.
    for (double x = 14; x < w - 10; x += 14)
        for (double y : {10.0, h - 10}) d.line_to({x, y}, {x + 7, y}, 1.4, cream).detail();
    for (double y = 14; y < h - 10; y += 14)
        for (double x : {10.0, w - 10}) d.line_to({x, y}, {x, y + 7}, 1.4, cream).detail();
    // The frame is shared by both states; the portrait below is in shares of the picture, so it
    // fits frames of different sizes.
    if (!m.says("drawn")) return;
    d.part();
    d.circle({w * 0.5, h * 0.42}, w * 0.2, rose);
    d.blob({{w * 0.28, h * 0.4},
            {w * 0.34, h * 0.16},
            {w * 0.5, h * 0.22},
            {w * 0.7, h * 0.14},
            {w * 0.74, h * 0.4}},
           lemon);
    for (double x : {0.43, 0.57}) d.circle({w * x, h * 0.42}, w * 0.035, ink).detail();
    d.stroke(curve({{w * 0.4, h * 0.52}, {w * 0.5, h * 0.58}, {w * 0.61, h * 0.5}}), {1.6}, ink).detail();
    d.stroke(curve({{w * 0.2, h * 0.8},
                    {w * 0.35, h * 0.7},
                    {w * 0.5, h * 0.82},
                    {w * 0.65, h * 0.7},
                    {w * 0.8, h * 0.8}}),
             {3.4}, sky);
}

// A goal of the expo; it has its star once it is reached.
void goal(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.box(4, 4, w - 4, h - 4, rust, 6).depth(5);
    d.box(12, 12, w - 12, h - 12, cream, 3).flat();
    for (double y : {0.3, 0.42, 0.54}) d.line_to({w * 0.18, h * y}, {w * 0.82, h * y}, 1.4, slate).detail();
    // The star is left out only when the frame is 0 and the name does not say complete; either one
    // is enough to show it.
    if (m.frame == 0 && !m.says("complete")) return;
    d.part();
    std::vector<Point> points;
    // Ten points around the star's middle, starting upwards, by turns 0.22 and 0.1 of the height
    // away. Both use the height, so the star stays regular in a picture that is not square.
    for (int i = 0; i < 10; ++i)
        points.push_back(Point{w * 0.72, h * 0.66} + towards(180 + i * 36) * (h * (i % 2 ? 0.1 : 0.22)));
    d.polygon(points, honey, 1.5);
}

void shard(Drawing& d, const Moment&) { d.polygon({{3, 13}, {6, 2}, {13, 8}, {9, 14}}, rust, 0.5); }

void rocket_pack(Drawing& d, const Moment& m) {
    hop(d, m);
    d.place = d.place.at({0, -2}).scaled(0.82);
    for (double x : {-6.0, 6.0}) {
        d.part();
        // The flame comes before its tank, which hides its upper end; only the tip, around 16,
        // flickers.
        d.blob({{x - 4, 12}, {x - 5, 16 + 2 * m.wave(2)}, {x, 19}, {x + 4, 13}}, orange).flat();
        d.box(x - 5, -8, x + 5, 10, red, 4).depth(2);
        d.circle({x, -10}, 3.4, steel);
    }
}

void cartridge(Drawing& d, const Moment& m) {
    hop(d, m);
    const Color color = m.says("fuel") ? leaf : red;
    d.box(-5, -10, 5, 5, color, 3);
    d.box(-5.6, 3, 5.6, 11, honey, 1);
}

void shotgun(Drawing& d, const Moment& m) {
    hop(d, m);
    d.stroke({{-10, 4}, {-3, 0}}, {2.6, 2}, rust);
    d.part();
    d.line_to({-3, -0.6}, {11, -4.6}, 1.8, steel);
    d.line_to({0, 1.4}, {7, -0.6}, 1.5, bark);
}

void sticks(Drawing& d, const Moment& m) {
    const double tumbling = m.beat * 360;
    const bool about = m.says("about") && m.wave(2) > 0;
    // One full turn for each round of beat, so the loop closes. The bundle spins around 16, 16 and
    // does not hop.
    d.place = d.place.at({16, 16}).turned(tumbling);
    d.stroke(curve({{0, -8}, {1, -10}, {4, -11}}), {1}, tan);
    // The middle stick comes last, so it lies in front of the other two.
    for (double x : {-4.5, 4.5, 0.0}) {
        d.part();
        d.line_to({x, -6}, {x, 9}, 2.8, about ? honey : red);
    }
    d.part();
    d.box(-8, -1, 8, 3, bark, 1).flat();
    d.circle({4.5, -11}, 2 + 0.6 * m.wave(3), orange).flat();
    d.circle({4.5, -11}, 1, lemon).detail();
}

// The numbers are the size that the coordinates are made for: 32 by 32 goes with hop(), while 64
// and 100 belong to functions that set their own middle. The graffiti, the goals and the rays have
// none and use the moment's width and height. A name that ends in a digit or letter here may also
// pick its colour by it.
const Table<Motif> pictures{
    {"shroomcollect", mushroom, 32, 32},
    {"cheesecollect collect1", cheese, 32, 32},
    {"tomatocollect collect2", tomato, 32, 32},
    {"sausagecollect collect3", sausage, 32, 32},
    {"baconcollect", bacon, 32, 32},
    {"pineapplecollect collect4", pineapple, 32, 32},
    {"toppinshroom toppincheese toppintomato toppinsausage toppinpineapple shroomtoppin cheesetoppin "
     "tomatotoppin sausagetoppin pineappletoppin toppinwarrior1 toppinwarrior2 toppinwarrior3 "
     "toppinwarrior4 toppinwarrior5 "
     "noisebomb_intro noisebomb_idle noisebomb_walk",
     toppin, 100, 100},
    {"bigcollectn collectn collectn1 collectn2 collectn3 collectn4 collectn5", note, 32, 32},
    {"secrettrigger touchall bigcollectv collectv collectv1 collectv2 collectv3 collectv4 collectv5", badge,
     32, 32},
    {"bigcollectw collectw collectw1 collectw2 collectw3 collectw4 collectw5", shell, 32, 32},
    {"bigcollecttf collecttf collecttf1 collecttf2 collecttf3 collecttf4 collecttf5 collect5 collect", sweet,
     32, 32},
    {"varncollectible varncollectible1 varncollectible2 varncollectible3", crown, 32, 32},
    {"bigcollect giantcollect giantpizza giantpizzahalloween pizzaslice pizzacoin pizzascore pizza "
     "costumerpizza",
     feast, 64, 64},
    {"key", key, 32, 32},
    {"treasure trophy", treasure, 64, 64},
    {"spr_graffiti", graffiti},
    {"bg_dorvel bg_cowboytask", goal},
    {"treasureeffect", rays},
    {"treasurespace", shelf, 64, 64},
    {"bottletreasure beertreasure spr_beer spr_bigbeer", bottle, 32, 32},
    {"beershard", shard, 16, 16},
    {"papertreasure", paper, 32, 32},
    {"hattreasure cowboyhat", hat, 32, 32},
    {"graffititreasure", spray, 32, 32},
    {"gasolinetreasure", canister, 32, 32},
    {"burgertreasure", burger, 32, 32},
    {"escapecollect escapecollectbig", bell, 32, 32},
    {"timecollect", alarm_clock, 64, 64},
    {"spr_flush", toilet, 64, 64},
    {"spr_flushtoken", flush_token, 32, 32},
    {"noisejetpack", rocket_pack, 32, 32},
    {"bullethud fuelhud", cartridge, 32, 32},
    {"shotgunback shotgunpickup shotgunbackup gunpickup", shotgun, 32, 32},
    {"bomb bomblit noisebomb", bomb, 32, 32},
    {"pizzagoblinbomb", rolling_bomb, 32, 32},
    {"dynamite dynamiteabouttoexplode", sticks, 32, 32},
};

}  // namespace

}  // namespace art

/*
 * Paints the obstacles of the way home, nearly all of them things with a face, and a speech. Each
 * painter lays down a solid body, puts its pattern on that body and adds eyes and mouth near the
 * end, so that the pattern can't cover them. Wall, die, stairs and ball follow the size of the
 * picture, while hamster, speech and train use fixed positions. Only the train moves with the
 * moment.
 */
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// Whatever wasn't included comes after all, on the way home, and gets in the way of who is in a hurry.
namespace art {

namespace {

constexpr Color card = rgb(250, 240, 214), yarn = rgb(206, 126, 214);

void late_wall(Drawing& d, const Moment& m) {
    constexpr Color stone = rgb(250, 214, 120);
    d.outline = 3;
    // Battlements 42 wide with gaps of 16. They reach down to 60 and the wall begins at 36, so it
    // covers their feet and has to be drawn after them.
    for (double x = 3; x < m.width - 40; x += 58) d.box(x, 3, x + 42, 60, lit(stone, 0.2), 6).depth(6);
    d.part();
    const Shape& wall = d.box(2, 36, m.width - 2, m.height - 1, stone, 4).depth(16);
    for (double y = 56; y < m.height; y += 44)
        for (double x = int(y / 44) % 2 ? 14 : 50; x < m.width - 50; x += 76)
            d.box(x, y, x + 52, y + 24, shaded(stone, 0.12), 6).detail().on(wall);
    paint_eyes(d, {m.width / 2, 112}, 52, 30, {0.7, 0.2});
    d.ellipse({m.width / 2, 182}, 26, 20, brick).flat();
}

void late_die(Drawing& d, const Moment& m) {
    const Shape& cube = d.box(3, 3, m.width - 3, m.height - 3, card, 34).depth(18);
    // Both are taken from the width, but far is also the height of the two upper spots, so they
    // sit right in a square picture.
    const double near = m.width * 0.25, far = m.width * 0.72;
    for (const Point spot : {Point{near, far}, {far, far}, {m.width * 0.485, m.height * 0.86}})
        d.circle(spot, 15, red).detail().on(cube);
    paint_eyes(d, {m.width * 0.485, m.height * 0.32}, 46, 27, {0.8, 0});
    d.ellipse({m.width * 0.485, m.height * 0.56}, 16, 12, brick).flat();
}

void late_stairs(Drawing& d, const Moment& m) {
    constexpr Color wood = rgb(222, 160, 104);
    constexpr int steps = 5;
    // Goes round from the lower left corner: two points for each step, the left and right end of
    // its tread, and then down the right side. The fifth step's top is at 4, and the landing adds
    // another 56 at that height.
    std::vector<Point> outline{{2, m.height - 2}};
    for (int i = 0; i < steps; ++i) {
        const double left = 2 + i * (m.width - 60) / steps, top = m.height - (i + 1) * (m.height - 4) / steps;
        outline.push_back({left, top}), outline.push_back({left + (m.width - 60) / steps, top});
    }
    outline.push_back({m.width - 2, 4}), outline.push_back({m.width - 2, m.height - 2});
    const Shape& flight = d.polygon(outline, wood, 4).depth(14);
    // The boards cross the full width, also where there is only air above the lower steps, and
    // count on the flight to hold them.
    for (double y = 60; y < m.height; y += 38)
        d.line_to({4, y}, {m.width, y}, 3, shaded(wood, 0.15)).detail().on(flight);
    paint_eyes(d, {m.width * 0.72, m.height * 0.44}, 40, 24, {0.8, 0});
    d.ellipse({m.width * 0.72, m.height * 0.7}, 18, 14, brick).flat();
}

void late_strings(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    const double size = m.width / 2 - 6;
    const Shape& ball = d.circle(middle, size, yarn).depth(16);
    // Nine strands, 26 apart. Each starts 30 above its line, sags to 24 below it and ends 10
    // above, which makes the ball look wound.
    for (int i = -4; i <= 4; ++i)
        d.stroke(curve({middle + Point{-size, i * 26.0 - 30}, middle + Point{0, i * 26.0 + 24},
                        middle + Point{size, i * 26.0 - 10}}),
                 {4}, lit(yarn, 0.4))
            .detail()
            .on(ball);
    paint_eyes(d, middle + Point{0, -20}, 48, 28, {0.8, 0});
    d.ellipse(middle + Point{0, 40}, 18, 13, brick).flat();
}

// Drawn in fixed units that reach 188 across and 158 down, whatever the size of the picture. The
// ears come first, so that the body covers their lower halves, and the suitcase last, in front of
// him.
void late_hamster(Drawing& d, const Moment&) {  // with his suitcase
    constexpr Color fur = rgb(246, 176, 96);
    for (const double x : {46.0, 146.0}) {
        d.part();
        d.circle({x, 26}, 20, fur).depth(5);
        d.circle({x, 28}, 10, rose).detail();
    }
    d.part();
    const Shape& body =
        d.blob({{10, 152}, {8, 70}, {50, 22}, {142, 22}, {184, 70}, {182, 152}, {96, 158}}, fur).depth(16);
    d.ellipse({96, 132}, 54, 40, card).detail().on(body);
    for (const double x : {42.0, 150.0}) d.ellipse({x, 88}, 26, 20, card).detail().on(body);
    paint_eyes(d, {96, 62}, 36, 19, {0.8, 0});
    d.ellipse({96, 84}, 9, 6, rose).flat();
    d.box(88, 92, 104, 106, card, 3).flat();
    d.part();
    d.box(126, 112, 188, 156, teal, 6).depth(6);
    d.stroke(curve({{144, 112}, {157, 98}, {170, 112}}), {5}, bark);
}

void we_are_late(Drawing& d, const Moment&) { paint_speech(d, "SORRY! TRAFFIC!", {44, 6}, 28, {6, 92}); }

void late_train(Drawing& d, const Moment& m) {
    // Smoke and mouth share this, so the mouth opens and closes in time with the puffs.
    const double puff = 3 * m.wave(2);
    // Each puff is 30 further back, 5 higher and 3 smaller than the one before.
    for (int i = 0; i < 3; ++i)
        d.circle({150.0 - i * 30, 26 - i * 5 + puff}, 17 - i * 3, cream).flat().see_through(0.8);
    d.part();
    d.box(20, 40, 92, 140, red, 10).depth(9);
    d.box(32, 54, 78, 88, ice, 5).flat();
    d.part();
    d.box(84, 78, 214, 140, leaf, 20).depth(12);
    d.box(140, 42, 166, 84, honey, 4).depth(5);
    d.part();
    d.circle({210, 106}, 33, card).depth(7);
    paint_eyes(d, {212, 98}, 22, 11, {0.8, 0});
    d.ellipse({214, 122}, 12, 8 + puff, brick).flat();
    for (const double x : {52.0, 116.0, 178.0}) {
        d.part();
        d.circle({x, 146}, 22, honey).depth(5);
        // One whole beat is one full turn, so the spoke ends where it began and the wheel rolls on
        // without a jump.
        const Point spoke = towards(m.beat * -360) * 16;
        d.line_to(Point{x, 146} - spoke, Point{x, 146} + spoke, 3, rust).detail();
    }
}

// The train brings its own size because its positions are fixed: its nose ends at 243 and its
// wheels at 168, just within 250 by 172.
const Table<Motif> pictures{{"terraria_train", late_train, 250, 172}, {"terraria_wall", late_wall},
                            {"terraria_sorry", we_are_late},          {"terraria_die", late_die},
                            {"terraria_stairs", late_stairs},         {"terraria_strings", late_strings},
                            {"terraria_hamster", late_hamster}};

}  // namespace

}  // namespace art

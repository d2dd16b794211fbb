// A yard where somebody plays who is larger than the houses. He was called in for supper.

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

namespace art {

namespace {

constexpr Color leather = rgb(244, 126, 52), rim = rgb(238, 70, 58), iron = rgb(96, 104, 134);

void basketball(Drawing& d, const Moment&) {
    // The functions that work in room units carry their own origin, so coordinates from one can't
    // be moved into another without also taking its in.
    constexpr half::InRoom in{29, 10};

    d.part();  // the ball, or what one sees of it
    const Shape& ball = footing(d, in({{32, 62.4}, {41, 53}, {47, 53}, {56, 62.4}}), leather, 22).depth(14);
    // The side seams bend towards the middle seam at 44: the left one from 37 to 40.4, the right
    // one from 51 to 48. Their ends, at 52 and 63, lie past the ball's edges, so on(ball) matters
    // here.
    for (const double x : {37.0, 51.0})
        d.stroke(curve({in(x, 52), in(x + (x < 44 ? 3.4 : -3.0), 57.6), in(x, 63)}), {3.4}, bark)
            .detail()
            .on(ball);
    d.line_to(in(30, 59), in(56, 59), 3.4, bark).detail().on(ball);
    d.line_to(in(44, 50), in(44, 64), 3.4, bark).detail().on(ball);

    d.part();  // what holds the board
    d.stroke(in({{88, 62}, {88, 30}, {78, 24}}), {10, 10, 9}, iron).depth(4);
    d.part();  // the fence
    in.box(d, 62, 33, 64, 61.2, iron, 3).depth(6);
    for (int i = 0; i < 13; ++i) d.line_to(in(62.2, 35 + i * 2), in(63.8, 37 + i * 2), 1.6, smoke).detail();

    // The net has to come before the board and the rim. Its last strands reach 77.4, past the
    // board's left edge at 75, and the board drawn afterwards covers their ends.
    d.part();  // the net hangs behind whoever falls through it
    for (int i = 0; i < 6; ++i) {
        d.line_to(in(64 + i * 2.2, 33), in(66.4 + i * 2.2, 46), 1.8, cream).detail();
        d.line_to(in(64 + i * 2.2, 46), in(66.4 + i * 2.2, 33), 1.8, cream).detail();
    }
    d.part();
    const Shape& board = in.box(d, 75, 14, 78, 46, cream, 4).depth(8);
    in.box(d, 74, 20, 76, 30, rim, 0).detail().on(board);
    d.part();  // the clock has stopped
    in.box(d, 71, 12, 78.4, 16, ink, 6).depth(5);
    // The gap between the second and third digit is the widest, 1.8 against 1.6 and 1.4, which
    // parts them into two pairs.
    for (const double x : {72.4, 74.0, 75.8, 77.2}) in.box(d, x, 12.9, x + 0.7, 15, rim, 2).detail();
    d.part();
    in.box(d, 61.4, 31.6, 64.4, 33, rim, 5).depth(4);

    d.part();  // his skateboard
    // Everything on the skateboard is centred near x 101: the base, the wheels and the deck. Shift
    // them together, and keep the deck last, since it hides the top of the base.
    in.box(d, 95.9, 59, 106.1, 61, shaded(iron, 0.3), 2).depth(5);
    for (const double x : {97.6, 104.4}) {
        d.circle(in(x, 60.1), 17, lemon).depth(4);
        d.circle(in(x, 60.1), 6, ink).flat();
    }
    d.part();
    const Shape& deck = footing(d,
                                in({{92.6, 56.6},
                                    {95.6, 58},
                                    {106.4, 58},
                                    {109.4, 56.6},
                                    {109.8, 57.6},
                                    {106.6, 59.4},
                                    {95.4, 59.4},
                                    {92.2, 57.6}}),
                                rim, 6)
                            .depth(4);
    for (int i = 0; i < 4; ++i)
        in.box(d, 97 + i * 2.4, 58.2, 98.2 + i * 2.4, 59.2, lemon, 0).detail().on(deck);
    d.part();  // and his juice
    in.box(d, 118, 59, 122, 62.3, teal, 4).depth(7);
    in.box(d, 117.8, 58.8, 122.2, 59.8, mint, 3).flat();
    d.line_to(in(121, 59), in(122, 55.8), 4, cream);
    d.circle(in(120, 61), 10, orange).flat();
}

// His slide. His teddy has been on it since Tuesday.
void slide(Drawing& d, const Moment&) {
    constexpr half::InRoom in{144, 32};
    d.part();
    const Shape& below =
        footing(d, in({{146, 38}, {155, 38}, {203, 62.3}, {146, 62.3}}), shaded(sky, 0.12), 3).depth(10);
    // The tops of the slats drop 3.7 for 7.4 across, about the same slope as the slide. They start
    // above its edge, and the chute painted next runs along that edge.
    for (int i = 0; i < 6; ++i)
        d.line_to(in(158 + i * 7.4, 36 + i * 3.7), in(154 + i * 7.4, 63), 7, shaded(sky, 0.35))
            .detail()
            .on(below);
    d.part();
    // The chute falls about half a unit for each unit to the right, the slope the teddy has to
    // follow as well.
    footing(d, in({{154, 38}, {203, 62.4}, {199, 62.4}, {154, 40}}), rim, 3).depth(5);
    d.part();
    const Shape& tower = in.box(d, 146, 38, 155, 62.3, honey, 5).depth(9);
    // Eight rungs 2.8 apart: the last runs from 60 to 61 and so ends above the tower's foot at
    // 62.3.
    for (int i = 0; i < 8; ++i)
        in.box(d, 146, 40.4 + i * 2.8, 148.4, 41.4 + i * 2.8, cocoa, 0).detail().on(tower);
    d.circle(in(151.6, 46), 30, shaded(honey, 0.4)).flat();
    d.part();  // his roof is the sky
    for (const double x : {146.6, 154.4}) d.line_to(in(x, 38), in(x, 34), 4, rim);

    d.part();
    // He sits on the chute: at x 179.5 its upper edge is near 50.7 and its lower edge near 52.7,
    // and his box ends between them at 51.4. Moving him sideways means moving him down or up by
    // half as much.
    const Shape& teddy = in.box(d, 178, 47, 181, 51.4, tan, 12).depth(7);
    d.ellipse(in(179.5, 50), 15, 14, lit(tan, 0.4)).detail().on(teddy);
    for (const double x : {178.4, 180.6}) d.circle(in(x, 47.2), 8, tan).depth(3);
    for (const double x : {178.9, 180.1}) d.circle(in(x, 48.4), 3, ink).detail();
}

// Whose ball it is. He comes back when he hears that others play with it.
void kid(Drawing& d, const Moment& m) {
    // Frame 0 is his absence, so nothing at all is drawn.
    if (m.frame == 0) return;
    // The sway in up is added to the head, ears, cap and face but not to the body or hands, so he
    // nods while his fingers stay still. A new part of the face needs it too, or it would slide
    // about.
    const double w = m.width, h = m.height, x = w / 2, up = 6 * m.wave(2);
    d.line = rgb(88, 60, 96);
    d.box(x - 130, h * 0.56, x + 130, h + 20, mix(teal, cream, 0.2), 50).depth(20);
    for (int i = 0; i < 3; ++i)
        d.box(x - 130, h * 0.66 + i * 50, x + 130, h * 0.66 + i * 50 + 20, mix(cream, honey, 0.2)).detail();
    d.part();
    d.ellipse({x, h * 0.36 + up}, 118, 126, mix(skin, rose, 0.12)).depth(18);
    // At 66 the cheeks lie well within the head's half width of 118, while the ears at 116
    // straddle its edge.
    for (const double side : {-1.0, 1.0}) {
        d.circle({x + side * 66, h * 0.44 + up}, 22, rose).detail().see_through(0.5);
        d.circle({x + side * 116, h * 0.37 + up}, 20, mix(skin, rose, 0.2)).depth(5);
    }
    d.part();
    // The lower left corner reaches 170 out and the right one just 120, which makes the peak of
    // the cap point left.
    d.polygon({{x - 124, h * 0.27 + up},
               {x - 96, h * 0.09 + up},
               {x, h * 0.04 + up},
               {x + 96, h * 0.09 + up},
               {x + 120, h * 0.27 + up},
               {x - 170, h * 0.29 + up}},
              rim, 24)
        .depth(12);
    d.part();
    paint_eyes(d, {x - 8, h * 0.36 + up}, 36, 25, {-0.7, 0.9});
    d.ellipse({x - 12, h * 0.47 + up}, 26, 18, brick).flat();
    d.box(x - 26, h * 0.455 + up, x - 12, h * 0.47 + up, cream, 2).detail();
    for (const double side : {-1.0, 1.0}) {  // his hands, on somebody's roof
        d.part();
        // The offsets are -33, -11, 11 and 33, so four fingers are centred on the hand. They are
        // 22 apart and 12 thick, which leaves 10 between them.
        for (int i = 0; i < 4; ++i)
            d.line_to({x + side * 170 + i * 22 - 33, h * 0.62}, {x + side * 170 + i * 22 - 33, h * 0.7}, 12,
                      mix(skin, rose, 0.12));
    }
}

// He has put his foot down.
void sneaker(Drawing& d, const Moment& m) {
    if (m.frame == 0) return;
    constexpr half::InRoom in{80, 52};
    // Frames 1 and 2 keep the foot flat; from frame 3 the toe is lifted by 0.25.
    const double tap = m.frame > 2 ? 0.25 : 0;
    d.part();
    d.line_to(in(80, 60.4), in(85, 60.2), 17, mix(skin, rose, 0.12)).depth(7);
    d.part();
    in.box(d, 82.6, 58.8, 86, 61.7, cream, 4).depth(5);
    in.box(d, 83.2, 59, 83.8, 61.6, red, 0).flat();
    d.part();
    // The lift is taken from the front points alone, so the shoe tips on its heel. The toe cap
    // below uses the same lift, while the sole strip stays on the ground.
    const Shape& shoe =
        d.polygon(
             in({{84, 59}, {87.4, 58.8}, {89.4, 60 - tap}, {91.2, 60.4 - tap}, {91.2, 62 - tap}, {84, 62}}),
             sea, 10)
            .depth(8);
    d.circle(in(91, 61.4 - tap), 20, cream).detail().on(shoe);
    in.box(d, 84, 61.4, 91.2, 62.1, cream, 3).flat();
    for (int i = 0; i < 3; ++i)
        d.line_to(in(87 + i * 0.8, 59.4 + i * 0.25), in(88 + i * 0.8, 60.3 + i * 0.2), 2.4, cream).detail();
}

// Nobody has scored here for years
void net(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    // Starting at -20 lets the mesh run in from outside the left edge. Crosses are 46 wide but 32
    // apart, so neighbours overlap by 14 and form diamonds.
    for (double x = -20; x < w; x += 32) {
        d.line_to({x, 6}, {x + 46, h - 6}, 4, cream);
        d.line_to({x + 46, 6}, {x, h - 6}, 4, cream);
    }
    d.part();
    d.box(0, 2, w, 14, cream, 4).depth(3);
    // Places are shares of the width but the pennants keep their 36 units: at a width of 400 the
    // first spans 120 to 156.
    for (const double x : {0.3, 0.62})
        d.polygon({{w * x, 20}, {w * x + 36, 20}, {w * x + 18, h - 10}}, lemon, 3).flat();
}

// The kid and the sneaker stay blank at frame 0, so whoever asks for them has to pass a later
// frame to see anything.
const Table<Motif> pictures{{"street_basketball", basketball},
                            {"street_net", net},
                            {"street_kid", kid},
                            {"street_sneaker", sneaker},
                            {"street_slide", slide}};

}  // namespace

}  // namespace art

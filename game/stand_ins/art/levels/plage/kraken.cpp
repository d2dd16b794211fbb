/*
 * Paints a kraken in three pictures, a left arm, a right arm and the head, each with its own room
 * origin. Both arms come from one helper that turns a line of floor into a limb with suckers, and
 * a ring goes on where the arm dips. The head is built from back to front and is the part that
 * moves: its eyes sway and small hearts drift from its mouth.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A kraken hugs the ship, for he loves her figurehead. Home leads along his arms.
namespace art {

namespace {

using half::InRoom;

constexpr Color hide = rgb(232, 104, 116), sucker = rgb(255, 214, 196), gold = rgb(255, 206, 84);

// The upper edge of an arm, from left to right; it is as thick as the room's floor there.
void arm(Drawing& d, const InRoom& in, const std::vector<Point>& top) {
    // The outline goes out along the top and comes back 3.5 lower. The backward loop tests before
    // it counts down, so the unsigned index also serves 0 and then stops.
    std::vector<Point> outline = top;
    for (std::size_t i = top.size(); i-- > 0;) outline.push_back(top[i] + Point{0, 3.5});
    const Shape& skin = d.polygon(in(outline), hide, 6).depth(7);
    for (std::size_t i = 1; i < top.size(); ++i) {
        const Point from = top[i - 1], to = top[i];
        // Suckers are spaced along x, starting afresh 0.8 into each stretch: one that is 14 long
        // gets seven, the last at 12.2. A stretch with no width gets none, which also avoids
        // dividing by zero.
        for (double at = 0.8; at < to.x - from.x; at += 1.9) {
            const Point place = blend(from, to, at / (to.x - from.x)) + Point{0, 2.7};
            d.circle(in(place.x, place.y), 10, sucker).detail().on(skin);
            d.circle(in(place.x, place.y), 5, shaded(hide, 0.25)).detail().on(skin);
        }
        d.line_to(in(from.x, from.y + 0.5), in(to.x, to.y + 0.5), 3, lit(hide, 0.25)).detail().on(skin);
    }
}

// Sailors give him their earrings.
void ring(Drawing& d, const InRoom& in, double x, double y) {
    d.part();
    // Callers pass a y 2 above the dip. With the arm's top at 45, the ring reaches from 43 to 48.6
    // and just encloses its thickness, which ends at 48.5.
    in.box(d, x, y, x + 2, y + 5.6, gold, 5).depth(6);
    d.circle(in(x + 1, y + 1), 7, red).flat();
}

void left_arm(Drawing& d, const Moment&) {
    constexpr InRoom in{42, 40};
    // The curled tip comes before the arm, which then covers its thick end. Its 21 widths make
    // five for each of the four spans and one more, the same measure the head uses for its arms.
    d.stroke(curve({in(48, 42.8), in(45, 43.2), in(43.6, 45.4), in(44.6, 47.6), in(46.6, 47)}),
             {26, 25, 24, 23, 22, 21, 20, 19, 18, 17, 16, 15, 14, 13, 12, 11, 10, 9, 8, 7, 6}, hide)
        .depth(5);
    arm(d, in, {{46, 41}, {60, 41}, {68, 45}, {80, 45}, {88, 41}, {114, 41}});
    ring(d, in, 72, 43);
}

void right_arm(Drawing& d, const Moment&) {
    constexpr InRoom in{125, 40};
    arm(d, in, {{126, 41}, {128, 41}, {136, 45}, {158, 45}, {166, 41}, {177, 41}});
    ring(d, in, 148, 43);
}

void heart(Drawing& d, Point at, double size) {
    // The size is half the width: the heart reaches that far to each side and below, but only 0.8
    // of it above.
    d.blob({at + Point{0, size}, at + Point{-size, -size * 0.1}, at + Point{-size * 0.55, -size * 0.8},
            at + Point{0, -size * 0.35}, at + Point{size * 0.55, -size * 0.8}, at + Point{size, -size * 0.1}},
           red)
        .flat();
}

void head(Drawing& d, const Moment& m) {
    constexpr InRoom in{98, 22};
    for (const double side : {-1.0, 1.0}) {  // where his arms come from
        d.part();
        // The round brackets matter for the widths: they give sixteen times 36, where braces would
        // give just the two numbers 16 and 36.
        d.stroke(curve({in(120 + side * 10, 62), in(120 + side * 17, 56), in(120 + side * 19, 50),
                        in(120 + side * 15, 43.4)}),
                 std::vector<double>(16, 36), shaded(hide, 0.15))
            .depth(10);
    }
    d.part();
    const Shape& skin = d.blob(in({{109, 68},
                                   {106, 54},
                                   {105, 40},
                                   {108, 31},
                                   {120, 27},
                                   {132, 31},
                                   {135, 40},
                                   {134, 54},
                                   {131, 68}}),
                               hide)
                            .depth(26);
    // One scatter sets both radii, so a spot grows evenly: 0.5 gives 10 by 8.
    for (int i = 0; i < 14; ++i)
        d.ellipse(in(108 + scatter(i) * 24, 52 + scatter(i, 2) * 14), 6 + scatter(i, 3) * 8,
                  5 + scatter(i, 3) * 6, shaded(hide, 0.14))
            .detail()
            .on(skin);
    d.part();  // the captain won't need it
    d.blob(in({{107, 32},
               {106.6, 28.4},
               {113, 27.6},
               {120, 23.6},
               {127, 27.6},
               {133.4, 28.4},
               {133, 32},
               {120, 30}}),
           night)
        .depth(10);
    d.line_to(in(108, 31.4), in(132, 31.4), 4, gold).detail();
    // Added outside the mirrored part, so both hearts shift the same way and the eyes look
    // together.
    const double look = m.wave() * 0.7;
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.ellipse(in(120 + side * 5.6, 37.4), 62, 62, cream).depth(6);
        heart(d, in(120 + side * 5.6 + look, 37.8), 26);
    }
    d.part();  // a kiss
    d.blob(in({{116, 58.6},
               {118, 56.8},
               {120, 57.6},
               {122, 56.8},
               {124, 58.6},
               {122, 61},
               {120, 61.6},
               {118, 61}}),
           brick)
        .depth(5);
    d.ellipse(in(120, 59), 10, 8, shaded(brick, 0.5)).detail();
    for (int i = 0; i < 3; ++i) {
        // Three hearts follow each other a third of a beat apart, and each starts again at the
        // mouth after a whole one. At beat 0.5 they are at 0.5, 0.83 and 0.17 of the way; the
        // first is then at (130.5, 55.5) with size 14.
        const double way = std::fmod(m.beat + i / 3.0, 1.0);
        heart(d, in(126 + way * 9, 58 - way * 5), 8 + way * 12);
    }
}

const Table<Motif> pictures{
    {"plagekraken_left", left_arm}, {"plagekraken_right", right_arm}, {"plagekraken_head", head}};

}  // namespace

}  // namespace art

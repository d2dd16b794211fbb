/*
 * Paints the fixed panels of the screen from plain shapes, added from back to front. The table at
 * the end ties sprite names to painting functions, which take the drawing to fill and the moment
 * to show. They keep nothing between calls: pose and movement are worked out anew from the
 * moment's name, frame, progress and wave. The pizza and its toppings share one hopping centre,
 * and the heat meter and the escape bar share one way to frame a slot. Where a function sets
 * d.place, it does so before adding the shapes that are to move with it.
 */
#include <array>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/motif.h"

// The panels that are always there: the score's pizza with the heat under it, and the clock of the escape.
namespace art {

namespace {

constexpr Color white = rgb(255, 255, 255);

// The pizza takes a breath, crouches and hops. score_panel.cpp lets the digits on it follow.
constexpr std::array<double, 11> hops{0, 1, 1, 1, 0, -1, -2, -3, -5, -2, -1};

// The remainder lets the hop repeat after eleven frames. Frame 8 gives -5 and so a centre at 41,
// higher than the resting 46 because y grows downwards; frame 19 gives the same.
Point dish(const Moment& m) { return {m.width / 2, 46 + hops[std::size_t(m.frame) % hops.size()]}; }

void score_pizza(Drawing& d, const Moment& m) {
    const Point c = dish(m);
    // Squash and stretch: at a crouch of 1 the pizza is 76.8 by 31.4, at the top of the hop, -5,
    // it is 72 by 35.
    const double low = hops[std::size_t(m.frame) % hops.size()], wide = 76 + low * 0.8, high = 32 - low * 0.6;
    d.ellipse(c + Point{0, 6}, wide, high, rust).flat();
    d.ellipse(c, wide, high, tan).depth(4);
    d.ellipse(c + Point{0, -1}, wide * 0.87, high * 0.82, red).detail();
    // The cheese is a little smaller than the sauce below it, which leaves a red ring of about 3
    // at the sides. The shape is kept because the lemon points are laid on it.
    const Shape& cheese = d.ellipse(c + Point{0, -1}, wide * 0.83, high * 0.76, honey).detail();
    for (double x : {-50.0, -18.0, 24.0, 52.0})
        d.ellipse(c + Point{x, -14 + std::abs(x) * 0.16}, 13, 3.6, lemon).detail().on(cheese);
    // Somebody looks out from under the points.
    for (double side : {-1.0, 1.0}) {
        // White over a slightly larger dark ellipse leaves a dark rim. The pupil follows the hop:
        // it sits at -1 at rest and at -3.5 at the top, so the eyes look up.
        const Point eye = c + Point{side * 10, 9};
        d.ellipse(eye, 6.4, 7.6, ink).detail();
        d.ellipse(eye, 5, 6.2, white).detail();
        d.circle(eye + Point{1.4, low * 0.5 - 1}, 2.4, ink).detail();
    }
    // The corners of the mouth stay at 19 while its middle goes from 22.4 in the crouch to 20 at
    // the top, so the smile flattens in the air.
    d.stroke(curve({c + Point{-9, 19}, c + Point{0, 22 + low * 0.4}, c + Point{9, 19}}), {1.3}, ink).detail();
}

// Places are offsets from dish(), so a topping shown with the same frame number as the pizza rides
// on it exactly.
void topping(Drawing& d, const Moment& m) {
    const Point c = dish(m);
    d.outline = 1.5;
    const auto lay = [&](std::initializer_list<Point> places, auto&& paint) {
        for (const Point& place : places) paint(c + place);
    };
    // The name pepperoni contains pepper, so the longer one is asked for first; the other way
    // round it could be painted as a pepper. Names that match none of the three get the mushroom.
    if (m.says("pepperoni"))
        lay({{-30, 12}, {55, -5}, {-2, -21}}, [&](Point at) {
            d.ellipse(at, 9, 5.4, red).depth(2);
            d.ellipse(at + Point{-2, -1}, 2.4, 1.2, rose).detail();
        });
    else if (m.says("pepper"))
        lay({{-53, 6}, {31, 13}, {27, -20}}, [&](Point at) {
            d.stroke(curve({at + Point{-8, 2}, at + Point{-3, -4}, at + Point{5, -3}, at + Point{8, 2}}),
                     {2.4}, leaf);
        });
    else if (m.says("olive"))
        lay({{-44, -10}, {44, 6}, {-14, -16}, {60, 4}}, [&](Point at) {
            d.ellipse(at, 6, 4.2, night).flat();
            d.ellipse(at, 2.2, 1.5, rose).detail();
        });
    else
        lay({{-62, -3}, {42, -13}, {-34, -18}}, [&](Point at) {
            // The stalk comes before the cap, which then covers its upper end.
            d.line_to(at, at + Point{0, 7}, 2.8, cream);
            d.blob({at + Point{-9, 1}, at + Point{-5, -6}, at + Point{5, -6}, at + Point{9, 1}}, smoke)
                .depth(2);
        });
}

// A frame around a slot through which the fill shows
void frame_around(Drawing& d, const Box& slot, double thick, Color color) {
    // The stroke runs along a line half a thickness outside the slot. For the heat meter, with 13,
    // 28, 203, 50 and a thickness of 7, that line goes from 9.5, 24.5 to 206.5, 53.5. The first
    // corner is repeated to close the ring.
    const double left = slot.left - thick / 2, top = slot.top - thick / 2, right = slot.right + thick / 2,
                 bottom = slot.bottom + thick / 2;
    d.stroke({{left, top}, {right, top}, {right, bottom}, {left, bottom}, {left, top}}, {thick * 0.75}, color)
        .depth(2);
}

// The palette makes it glow with the heat: these three colours and their shadows are all it has.
void heat_meter(Drawing& d, const Moment& m) {
    // The colours must stay those of the first column of heats in palettes.cpp: slate, its shadow
    // and smoke. Another colour would be taken for the nearest of these and change along with it.
    frame_around(d, {13, 28, 203, 50}, 7, slate);
    d.part();
    const Point badge{17, 39};
    d.circle(badge, 15, slate).depth(4);
    d.part();
    // The tip of the flame leans as it grows: a lick of 2 puts it at 0, -13 from the badge's
    // centre, a lick of -2 at -2, -9.
    const double lick = 2 * m.wave(2);
    d.blob({badge + Point{-7, 4}, badge + Point{-5, -3}, badge + Point{-1 + lick / 2, -11 - lick},
            badge + Point{2, -5}, badge + Point{6, -6}, badge + Point{7, 3}, badge + Point{0, 9}},
           smoke)
        .flat();
}

// The keyhole is given in shares of the picture, so it grows with it; only the margin of 3 is
// fixed. At a width of 100 its skirt widens from 10 to 24.
void key_slot(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.box(3, 3, w - 3, h - 3, night, 12).see_through(0.8).flat();
    d.circle({w / 2, h * 0.42}, w * 0.12, ink).detail().see_through(0.7);
    d.polygon({{w * 0.45, h * 0.44}, {w * 0.55, h * 0.44}, {w * 0.62, h * 0.72}, {w * 0.38, h * 0.72}}, ink,
              2)
        .detail()
        .see_through(0.7);
}

void escape_bar(Drawing& d, const Moment&) { frame_around(d, {11, 13, 323, 43}, 8, red); }

// The pillar that was broken, on the run
void marker(Drawing& d, const Moment& m) {
    // The absolute value makes the pillar bob upwards on both halves of the wave, once for each
    // step, while the tilt changes sides.
    d.place = Placement{}.at({28, 30 - 3 * std::abs(m.wave(1))}).turned(9 * m.wave(1));
    // The feet open and close like scissors: at a wave of 1 they stand at -12 and 12, at -1 they
    // are at -2 and 2.
    for (double side : {-1.0, 1.0})
        d.line_to({side * 7, 14}, {side * 7 + 5 * side * m.wave(1), 22}, 2.6, steel);
    d.part();
    d.box(-13, -14, 13, 15, smoke, 2).depth(5);
    d.part();
    d.box(-18, -20, 18, -12, cream, 2).depth(2);
    for (double side : {-1.0, 1.0}) {
        d.ellipse({side * 6 + 1, -4}, 5, 6, white).flat();
        d.circle({side * 6 + 3, -3}, 1.8, ink).detail();
    }
    d.ellipse({1, 8}, 4, 3 + m.wave(2), brick).flat();
}

// Who wakes when the time is out
void chaser(Drawing& d, const Moment& m) {
    // What follows is drawn in hundredths of the width around the middle of the body. The shift in
    // d.place lies outside the scaling, so it needs its own factor u.
    const double u = m.width / 100;
    const bool asleep = m.says("asleep"), wakes = m.says("wakes");
    // Waking leaves the eyes shut for the first quarter: progress 0.25 gives 0, 0.5 gives 0.4, and
    // from 0.875 on they are fully open. Only then does the shaking of rage begin.
    const double open = asleep ? 0 : wakes ? std::clamp(m.progress * 1.6 - 0.4, 0.0, 1.0) : 1;
    const double breath = asleep ? 2 * m.wave() : 0, rage = open >= 1 ? 2 * m.wave(3) : 0;
    d.place = Placement{}.at({m.width / 2 + rage * u, 54 * u}).scaled(u);
    // Ten spikes, 36 degrees apart and by turns 40 and 43 long. They come before the body, which
    // hides where they meet.
    for (int i = 0; i < 10; ++i)
        d.stroke({{0, 0}, towards(i * 36 + (asleep ? 3 : 10) * m.wave()) * (40 + breath + (i % 2) * 3)},
                 {13, 1.5}, grape);
    d.part();
    d.circle({0, 0}, 31 + breath, night).depth(8);
    for (double side : {-1.0, 1.0}) {
        const Point eye{side * 12, -5};
        // Shut eyes are painted as a bent line, since the open shape is scaled by open and would
        // have no pupil at 0.
        if (open <= 0) {
            paint_bend(d, eye, 7, 3, 1.7, lemon);
            continue;
        }
        d.polygon(
             {eye + Point{-side * 8, 1}, eye + Point{side * 9, -10 * open}, eye + Point{side * 7, 8 * open}},
             lemon, 1)
            .detail();
        d.circle(eye + Point{side * 2, 0}, 2.6 * open, red).detail();
    }
    if (asleep) {
        d.ellipse({0, 12}, 4 + breath / 2, 3 + breath / 2, lemon).detail();
        return;
    }
    // A zigzag of nine points whose depth grows with open. Fully open, the middle point lies at 14
    // and the ends at 10.8, which bends the row into a grin.
    std::vector<Point> teeth;
    for (int i = 0; i <= 8; ++i)
        teeth.push_back({-16.0 + i * 4, 10 + (i % 2 ? 5 : 0) * open - std::abs(i - 4) * 0.8 + 4});
    d.stroke(teeth, {1.8}, lemon).detail();
}

// Points the way out
void hand(Drawing& d, const Moment& m) {
    const bool hurry = m.says("hurry");
    const double poke = (hurry ? 6 : 3) * m.wave(hurry ? 2 : 1);
    d.place = Placement{}.at({34 + poke, 34});
    d.stroke({{-24, 4}, {-12, 2}}, {9, 10}, hurry ? red : grape);
    d.part();
    d.circle({2, 0}, 13, cream);
    d.stroke({{6, -5}, {30, -7}}, {5.4, 4.6}, cream);
    d.part();
    for (double y : {1.0, 6.5}) d.stroke({{6, y}, {15, y}}, {4, 3.6}, cream);
    d.stroke({{-2, -9}, {7, -16}}, {4.2, 3.6}, cream);
}

// What the TV says. The text shows from 18 to 308; from there a long tail points at the TV. It is painted a
// little askew: turned when it is drawn, its long edges would get steps.
void tv_bubble(Drawing& d, const Moment& m) {
    // Moving there, turning and moving back makes the bubble turn around 180, 46 instead of the
    // picture's corner.
    d.place = Placement{}.at({180, 46}).turned(-1).at({-180, -46});
    const double open = m.says("opens")    ? m.progress
                        : m.says("closes") ? 1 - m.progress
                        : m.says("shut")   ? 0
                                           : 1;
    // Half the bubble's height. It never shrinks to nothing: shut leaves 4, and a picture 92 high
    // reaches 4 + 35 = 39 when open.
    const double high = 4 + open * (m.height / 2 - 11), middle = m.height / 2, puff = 1.5 * m.wave();
    // Turns a share of that half height into a y: 1 is the top edge, 0 the middle, -1 the bottom.
    // The whole outline thus opens and closes together.
    const auto up = [&](double share) { return middle - high * share; };
    d.polygon({{296, up(0.2)}, {m.width - 4, up(-0.35)}, {296, up(-0.5)}}, cream, 2).flat();
    d.blob({{8 - puff, middle},
            {14, up(0.84)},
            {90, up(1) - puff},
            {200, up(0.95)},
            {306, up(0.9) + puff},
            {322 + puff, middle},
            {312, up(-0.9)},
            {210, up(-0.97) + puff},
            {100, up(-1)},
            {16, up(-0.86) - puff}},
           cream)
        .depth(4 * open);
}

// A shotgun on the player's back
void spare_shotgun(Drawing& d, const Moment& m) {
    d.place = Placement{}.at({m.width / 2, m.height / 2}).scaled(0.9);
    d.circle({0, 0}, 30, grape).depth(5);
    d.part();
    d.stroke({{-21, 10}, {-8, 3}}, {5, 4}, rust);
    d.part();
    d.line_to({-9, 3}, {21, -10}, 3.4, steel);
    d.line_to({-1, 5}, {10, 0}, 3, bark);
}

// A board on two ropes
void room_sign(Drawing& d, const Moment& m) {
    // The board is measured from the bottom, so a taller picture only gets longer ropes. They end
    // at h - 44, 4 below the board's top edge, and the board is painted over them.
    const double w = m.width, h = m.height;
    for (double x : {0.14, 0.86}) d.line_to({w * x, -9}, {w * x, h - 44}, 2, tan);
    d.part();
    const Shape& board = d.box(4, h - 48, w - 4, h - 4, cocoa, 8).depth(4);
    for (double y : {34.0, 20.0})
        d.line_to({16, h - y}, {w - 16, h - y}, 0.7, bark).detail().see_through(0.6).on(board);
    for (double x : {0.14, 0.86}) d.circle({w * x, h - 38}, 2.6, honey).flat();
}

void hub_score(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.box(6, 8, w - 6, h - 6, brick, 16).depth(5);
    d.part();
    d.box(14, 15, w - 14, h - 15, shaded(brick, 0.5), 10).flat();
    for (double x : {0.0, 1.0}) d.circle({x > 0 ? w - 10 : 10, h / 2}, 5 + m.wave(), honey);
}

void hearts(Drawing& d, const Moment& m) {
    const double apart = m.width / 8;
    // The frame counts the hearts lost, from the right: frame 3 leaves five red and three slate,
    // and from frame 8 on all are slate.
    for (int i = 0; i < 8; ++i) {
        const Point c{apart * (i + 0.5), m.height / 2};
        d.blob({c + Point{0, 10}, c + Point{-10, 0}, c + Point{-9, -7}, c + Point{-4, -9}, c + Point{0, -5},
                c + Point{4, -9}, c + Point{9, -7}, c + Point{10, 0}},
               i < 8 - m.frame ? red : slate)
            .depth(3);
    }
}

// Nothing else here reads the table, so its work is done when it is constructed. Several names in
// one string, parted by spaces, share a function, which tells them apart with m.says.
const Table<Motif> pictures{
    {"spr_pizzascore", score_pizza},
    {"spr_pizzascore_pepper spr_pizzascore_pepperoni spr_pizzascore_olive spr_pizzascore_shroom", topping},
    {"spr_heatmeter", heat_meter},
    {"spr_inv", key_slot},
    {"spr_timer_bar", escape_bar},
    {"spr_timer_johnface johnface", marker},
    {"spr_timer_pizzaface pizzaface chaser", chaser},
    {"spr_timer_hand hand cursorhand", hand},
    {"spr_tvbubble", tv_bubble},
    {"spr_shotgunbackup", spare_shotgun},
    {"spr_roomnamebg", room_sign},
    {"spr_snorvtotal", hub_score},
    {"spr_pizzahealthbar", hearts},
};

}  // namespace

}  // namespace art

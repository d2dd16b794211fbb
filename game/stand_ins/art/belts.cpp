// Belts and what rides them, and the gates that somebody has to open

#include <array>

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Rubber that runs over the top, with a seam that shows which way
void belt(Drawing& d, const Moment& m) {
    // Both boxes run from -4 to 36, past a sprite 32 wide, so that no end shows where one belt
    // meets the next.
    d.box(-4, 6, 36, 32, slate).flat();
    d.part();
    const Shape& rubber = d.box(-4, 2, 36, 12, night).flat();
    for (int i = -1; i < 3; ++i) {
        // Seams stand 16 apart and beat moves them by 16: at beat 1 each lies where the next one
        // lay at beat 0, so the loop has no jump. The one for i = -1 waits outside at x = -16 and
        // fills the gap on the left.
        const double x = 16 * (i + m.beat);
        d.polygon({{x, 2}, {x + 5, 2}, {x + 9, 7}, {x + 5, 12}, {x, 12}, {x + 4, 7}}, lemon)
            .detail()
            .on(rubber);
    }
    d.circle({16, 22}, 5, steel).flat();
}

void drum(Drawing& d, const Moment& m, double side) {  // where the belt turns
    // Side -1 puts the middle at x = 18, side 1 at x = 14, so either end leans towards its belt.
    const Point middle{16 - side * 2, 17};
    d.circle(middle, 15, night).flat();
    d.part();
    d.circle(middle, 10, steel);
    // A cross looks the same after a quarter turn, so 90 degrees a beat closes the loop. The angle
    // leaves side out: both ends turn the same way.
    for (const double spoke : {0.0, 90.0})
        d.line_to(middle - towards(spoke - m.beat * 90) * 7, middle + towards(spoke - m.beat * 90) * 7, 1.6,
                  slate)
            .detail();
}

void upright(Drawing& d, const Moment& m) {
    // The quarter turn swings the square off the sprite, and the shift by 32 brings it back. It
    // has to be set before belt() draws.
    d.place = d.place.at({32, 0}).turned(90);
    belt(d, m);
}

void hopper(Drawing& d, const Moment& m) {  // hovers over the belt
    // The rotor seen from the side: half its length goes from 21 at beat 0 to 4 at beat 0.5 and
    // back to 21 at beat 1.
    const double reach = 4 + 17 * std::abs(std::cos(m.beat * pi));
    d.line_to({24, 5}, {24, 18}, 2, steel);
    d.line_to({24 - reach, 5}, {24 + reach, 5}, 2, cream);
    d.part();
    d.polygon({{8, 16}, {40, 16}, {32, 34}, {32, 46}, {16, 46}, {16, 34}}, teal, 2);
    d.polygon({{20, 36}, {28, 36}, {24, 43}}, cream).detail();
}

void shredder(Drawing& d, const Moment&) {
    d.box(0, 4, 32, 32, brick, 3);
    for (int i = 0; i < 4; ++i) d.polygon({{i * 8.0, 4}, {i * 8.0 + 8, 4}, {i * 8.0 + 4, 14}}, cream).flat();
}

// A lever beside the belt: a snail, or a hand that says stop
void lever(Drawing& d, const Moment& m, bool stops) {
    const bool used = m.frame > 0;
    d.box(4, 22, 28, 32, slate, 3);
    d.part();
    d.line_to({16, 24}, Point{16, 24} + towards(used ? 140 : 220) * 14, 2.6, smoke);
    // Once used, the knob is steel for both kinds of lever; only an unused one tells them apart by
    // colour.
    d.circle(Point{16, 24} + towards(used ? 140 : 220) * 16, 5, used ? steel : stops ? red : honey);
}

void meat(Drawing& d, const Moment&) {
    const Shape& cut = d.box(2, 2, 62, 62, rose, 12);
    d.box(8, 8, 56, 56, red, 10).detail().on(cut);
    d.stroke({{14, 44}, {28, 30}, {24, 16}}, {3, 2, 1}, cream).detail().on(cut);
    d.stroke({{36, 52}, {46, 36}, {52, 40}}, {2, 3, 1}, cream).detail().on(cut);
    d.circle({32, 32}, 6, cream).flat();
}

void grinder(Drawing& d, const Moment& m) {
    d.polygon({{2, 2}, {62, 2}, {50, 24}, {14, 24}}, steel, 2);
    d.part();
    d.box(8, 22, 56, 56, slate, 6);
    for (int i = 0; i < 3; ++i) d.circle({20.0 + i * 12, 52}, 3.6, ink).detail();
    d.part();
    // The crank's foot stays at the edge of the body while its tip circles a point 6 further
    // right, at radius 8. So its length changes from 2 to 14 during a turn.
    d.line_to({56, 36}, Point{62, 36} + towards(m.beat * 360) * 8, 2.6, smoke);
}

// Only enemies are heavy enough: it shows the face of one.
void grumpy(Drawing& d, Point at, double size, Color color) {
    d.circle(at, size, color);
    for (const double side : {-1.0, 1.0}) {
        d.circle(at + Point{side * size * 0.36, 0}, size * 0.17, ink).detail();
        // The inner end of each brow is lower than the outer one, which makes the scowl.
        d.line_to(at + Point{side * size * 0.6, -size * 0.5}, at + Point{side * size * 0.15, -size * 0.22},
                  size * 0.08, ink)
            .detail();
    }
    d.line_to(at + Point{-size * 0.3, size * 0.45}, at + Point{size * 0.3, size * 0.45}, size * 0.08, ink)
        .detail();
}

void enemy_button(Drawing& d, const Moment& m) {
    // Only the top of the cap sinks, from 16 to 23, while its bottom stays at 28. The head sits on
    // the raised cap and is left out once that is pressed.
    const double sunk = m.frame > 0 ? 7 : 0;
    d.box(2, 26, 62, 32, slate, 2);
    d.part();
    d.box(8, 16 + sunk, 56, 28, m.says("perma") ? orchid : leaf, 4);
    if (sunk == 0) grumpy(d, {32, 12}, 9, m.says("perma") ? orchid : leaf);
}

void enemy_gate(Drawing& d, const Moment&) {
    for (const double x : {6.0, 16.0, 26.0}) d.line_to({x, 0}, {x, 96}, 3, leaf);
    d.part();
    grumpy(d, {16, 48}, 14, leaf);
}

void sensor(Drawing& d, const Moment& m) {
    d.box(6, 0, 26, 96, slate, 4);
    d.part();
    if (m.frame == 0) {
        d.circle({16, 24}, 9, cream);
        d.circle({16, 24}, 4, red).detail();
        return;
    }
    constexpr std::array colors{rose, sky, lemon};
    for (int i = 0; i < 3; ++i)
        d.stroke({{6, 18.0 + i * 20}, {26, 28.0 + i * 18}, {8, 38.0 + i * 16}}, {4, 3, 2},
                 colors[std::size_t(i)])
            .flat();
}

// No function here reads m.width or m.height, so the two sizes in a row have to fit the
// coordinates written into its function.
const Table<Motif> pictures{
    {"spr_conveyor", belt, 32, 32},
    {"spr_conveyorend_left", [](Drawing& d, const Moment& m) { drum(d, m, -1); }, 32, 32},
    {"spr_conveyorend_right", [](Drawing& d, const Moment& m) { drum(d, m, 1); }, 32, 32},
    {"spr_railv", upright, 32, 32},
    {"spr_conveyorspawner", hopper, 48, 48},
    {"spr_conveyordespawner", shredder, 32, 32},
    {"spr_railswitchslow", [](Drawing& d, const Moment& m) { lever(d, m, false); }, 32, 32},
    {"spr_railswitchnone", [](Drawing& d, const Moment& m) { lever(d, m, true); }, 32, 32},
    {"spr_meatblock", meat, 64, 64},
    {"spr_meatgrinder", grinder, 64, 64},
    {"spr_baddiebutton", enemy_button, 64, 32},
    {"spr_baddiegate", enemy_gate, 32, 96},
    {"spr_factorysensor", sensor, 32, 96},
};

}  // namespace

}  // namespace art

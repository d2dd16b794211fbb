/*
 * Paints the rat without its rider, and some small things that fly about with it, each by a
 * function that the table at the end ties to a name. Rolling up and waiting are built from shapes
 * here; running, falling and lying flat use paint_beast, the last two under a changed placement.
 * Whatever spins sets d.place first and is then drawn round {0, 0}. Loops follow m.beat, and what
 * passes away shrinks with m.progress.
 */
#include "game/stand_ins/art/figure.h"
#include "game/stand_ins/art/motif.h"

// The second hero's rat, on its own. Under him it is painted by gear.cpp.
namespace art {

namespace {

constexpr Color fur = slate;

void ear(Drawing& d, Point at, double size) {
    d.circle(at, size, fur);
    d.circle(at, size * 0.55, rose).detail();
}

// Eye, pupil and nose hang on the head's position and move with it. The gaze shifts the pupil
// alone, to the front if positive and to the back if negative.
void face(Drawing& d, Point head, double gaze) {
    d.ellipse(head + Point{5, -4}, 3.6, 4.4, rgb(255, 255, 255)).flat();
    d.circle(head + Point{6.2 + gaze, -3.6}, 1.7, ink).detail();
    d.circle(head + Point{18, 4}, 2.6, rose).flat();
}

// Nose over tail: the tail whips round it.
void rolled_up(Drawing& d, const Moment& m) {
    // One full turn to a beat, so the roll closes without a jump. What follows is placed round the
    // new origin, the middle of the ball.
    d.place = d.place.at({50, 76}).turned(m.beat * 360);
    d.stroke(curve({{-6, 14}, {-19, 9}, {-21, -6}, {-12, -17}}), {3, 2.6, 2.2, 1.9, 1.6, 1.4, 1.2, 1, 0.8},
             rose);
    d.part();
    d.circle({}, 16, fur).depth(6);
    d.part();
    ear(d, {1, -13}, 6);
    d.part();
    d.stroke({{6, -7}, {13, 2}}, {7.5, 4}, lit(fur, 0.12));
    d.circle({14.5, 5}, 2.6, rose).flat();
    d.line_to({6, -9}, {11, -6}, 1.2, ink).detail();  // eyes shut
    for (double x : {-8.0, 0.0}) d.line_to({x, 11}, {x + 5, 13}, 2, rose).detail();
}

// Sits up and looks round for him.
void waiting(Drawing& d, const Moment& m) {
    // One sniff moves the tail, the forepaw and the head together, while body and hind feet stay
    // on the ground.
    const double sniff = m.wave(2);
    d.stroke(curve({{42, 92}, {28, 93}, {20, 84 + 3 * sniff}, {14, 88}}),
             {2.6, 2.2, 2, 1.8, 1.6, 1.4, 1.2, 1, 0.8}, rose);
    d.part();
    d.stroke({{50, 84}, {53, 66}}, {12, 9.5}, fur).depth(6);
    d.ellipse({56, 80}, 6, 8, lit(fur, 0.3)).detail();
    d.part();
    for (double x : {44.0, 58.0}) d.stroke({{x, 93}, {x + 7, 93}}, {3, 2.6}, rose);
    d.part();
    d.stroke({{60, 72}, {68, 74 + sniff}}, {2.8, 2.2}, fur);
    d.part();
    const Point head{55, 55 + sniff};
    ear(d, head + Point{-7, -11}, 7);
    d.stroke({head, head + Point{14, 5}}, {9.5, 4}, fur);
    // Looks ahead for the first half of the beat and behind for the second.
    face(d, head, m.beat < 0.5 ? 0.8 : -1);
}

// Through the air, as fast as its legs go
void running(Drawing& d, const Moment& m) {
    paint_beast(d, m.beat, fur, Beast::rat);
    for (double y : {66.0, 78.0, 88.0}) {
        // The height shifts each streak's start, so they do not jump back together: at beat 0 they
        // have drifted about 7.1, 4.7 and 1.4. Two whole runs to a beat let the loop close.
        const double drift = std::fmod(m.beat * 2 + y / 17, 1.0) * 8;
        d.line_to({2 + drift, y}, {14 + drift, y}, 0.9, cream).detail().see_through(0.6);
    }
}

void dropped(Drawing& d, const Moment& m) {
    // Read from the right: the beast's point {50, 80} is brought to the origin, turned there by a
    // quarter, and set down at {50, 77}. Without the first shift it would swing round the
    // picture's corner.
    d.place = d.place.at({50, 77}).turned(90).at({-50, -80});
    paint_beast(d, m.beat, fur, Beast::rat);
}

void flattened(Drawing& d, const Moment& m) {
    // Squashed towards y 96, the ground, so the feet stay there: what was at y 40 comes down to
    // 70.8. The beat is slowed to a quarter, so the legs hardly stir.
    d.place = d.place.at({50, 96}).scaled(1.1, 0.45).at({-50, -96});
    paint_beast(d, m.beat * 0.25, fur, Beast::rat);
}

void tuft(Drawing& d, const Moment& m) {
    d.place = d.place.at({16, 16}).turned(m.beat * 360);
    for (int hair = -1; hair <= 1; ++hair) d.stroke({{0, 8}, {hair * 7.0, -9}}, {2.6, 0.8}, fur);
}

void dust(Drawing& d, const Moment& m) {
    for (int puff = 0; puff < 3; ++puff)
        d.circle({20 + puff * 12 + m.progress * 12, 26.0 - puff % 2 * 6}, 9 * (1 - m.progress) + 1, smoke)
            .see_through(1 - m.progress * 0.7);
}

void arrow(Drawing& d, const Moment& m) {
    d.line_to({12, 32}, {44, 32}, 2.4, rust);
    d.polygon({{42, 22}, {58, 32}, {42, 42}}, smoke, 1);
    d.line_to({10, 26 + m.wave()}, {18, 32}, 2, rose);
}
void smoke_cloud(Drawing& d, const Moment& m) {
    for (int puff = 0; puff < 5; ++puff)
        d.circle(Point{32, 34} + towards(puff * 72 + m.beat * 90) * 12, 11 - m.progress * 5, moss);
}
void spiky_cheese(Drawing& d, const Moment& m) {
    d.place = d.place.at({32, 32}).turned(m.beat * 360);
    // The spikes start in the middle and are 23 long, so 8 of each shows beyond the cheese that is
    // laid over them.
    for (int i = 0; i < 6; ++i) d.line_to({}, towards(i * 60) * 23, 1.8, smoke);
    d.part();
    d.circle({}, 15, honey).depth(4);
    for (Point hole : {Point{-5, -4}, Point{5, 5}}) d.circle(hole, 3, orange).detail();
}

const Table<Motif> pictures{
    {"lonebrick_roll", rolled_up, 100, 100},
    {"lonebrick_wait", waiting, 100, 100},
    {"lonebrick_comeback", running, 100, 100},
    {"spr_ratmountgroundpound", dropped, 100, 130},
    {"spr_ratmountgroundpound_dead", flattened, 100, 100},
    {"lonebrick_debris", tuft, 32, 32},
    {"spr_ratdust", dust, 64, 36},
    {"playernoisearrow", arrow, 64, 64},
    {"playersmokehitbox", smoke_cloud, 64, 64},
    {"playerspikecheese", spiky_cheese, 64, 64},
};

}  // namespace

}  // namespace art

// A satellite that came down, the dragon in the cheese with what it throws, and the presents with who sits in
// them

#include "game/stand_ins/art/figure.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

using enum Face;

// The satellite: its one eye is shut as long as it lies there. Whoever is stunned is drawn lower.
void satellite(Drawing& d, const Moment& m) {
    // The three states share one drawing, and each part below asks for the state it needs. Neither
    // word in the name means awake.
    const bool stunned = m.says("stun"), dead = m.says("dead");
    // Swings twice per cycle. The body and the edge of the eyelid both use it, so they shake
    // together, and it is 0 when not stunned.
    const double tremble = stunned ? m.wave(2) : 0;
    // Builds on the placement it is given, so the scaling to the sprite's size is kept. The dead
    // one makes a whole turn per cycle and so loops without a jump.
    d.place = d.place.at({50, stunned || dead ? 50.0 : 68.0})
                  .turned(dead      ? 360 * m.beat
                          : stunned ? -14 + tremble
                                    : 2 * m.wave());
    // Both sides come from the same numbers by changing the sign. The arm ends at 22 and the panel
    // begins at 21, so there is no gap between them.
    for (double side : {-1.0, 1.0}) {
        const Shape& panel = d.box(side * 34 - 13, -12, side * 34 + 13, 10, sea, 1).depth(3);
        for (double x : {-4.0, 4.0})
            d.line_to({side * 34 + x, -14}, {side * 34 + x, 12}, 0.8, ice).detail().on(panel);
        d.line_to({side * 10, 0}, {side * 22, 0}, 2.4, slate);
    }
    d.part();
    d.stroke({{0, -18}, {0, -34}}, {2, 1.4}, slate);
    d.blob({{-17, -42}, {0, -30}, {17, -42}, {0, -35}}, smoke);
    // The lamp pulses between radius 2 and 4 while awake, stays at 3 when stunned and is gone when
    // dead.
    if (!dead) d.circle({0, -44}, 3 + (stunned ? 0 : m.wave(2)), red).flat();
    d.part();
    d.ellipse({0, 0}, 20, 22, honey).depth(6);
    const Shape& eye = d.circle({4, -3}, 10, cream).flat();
    if (dead) {
        for (double side : {-1.0, 1.0}) d.line_to({-1, -3 - side * 5}, {9, -3 + side * 5}, 1.4, ink).detail();
    } else if (stunned) {
        // The lid is wider than the eye, -8 to 16 against -6 to 14, so it is laid on the eye
        // rather than drawn by itself.
        d.box(-8, -14, 16, -1 + tremble, shaded(honey, 0.25)).detail().on(eye);
        d.line_to({-5, -1 + tremble}, {13, -1 + tremble}, 1, ink).detail();
    } else {
        d.circle({7, -3}, 4.6, grape).flat().on(eye);
        d.line_to({-5, -13}, {14, -9}, 1.8, ink).detail();
    }
    d.line_to({-2, 14}, {10, 12}, 1.3, brick).detail();
}

// The dragon looks to the right. What it is about to do can be seen from afar: it lifts a foot, or swells up.
struct Dragon {
    // Works out once what this frame calls for, so that the wings, the head, the legs and the body
    // agree about it. What is not set here keeps the resting values given below.
    explicit Dragon(const Moment& m)
        : hurt(m.says("hurt")),
          flies(m.says("goingup")),
          flap(flies ? 34 * m.wave() : 6 * m.wave()),
          breath(2 * m.wave()) {
        // These are frame numbers, not parts of a cycle. A sprite with another number of frames
        // keeps them, so the moments have to be those at which the foot lands and the fire comes.
        constexpr int foot_down = 13, fire_from = 14, fire_to = 27;
        const auto until = [&](int frame) { return std::min(1.0, double(m.frame) / frame); };
        // The foot rises evenly up to frame 10, is at 0.5 in frame 5, stays up through 12 and is
        // down at once in 13. The jump is what makes it a stomp.
        if (m.says("stomp")) foot = m.frame < foot_down ? until(foot_down - 3) : 0;
        // Replaces the breathing in frames 13 and 14. The body's middle is at 190 minus breath, so
        // it drops to 199 under the blow.
        if (m.says("stomp") && m.frame >= foot_down && m.frame < foot_down + 2) breath = -9;
        if (m.says("flames")) {
            // It swells until frame 12, holds its breath in 13 and blows from 14 to 26. swells is
            // 0 again from 14 on, so the two never apply together.
            blows = m.frame >= fire_from && m.frame < fire_to;
            swells = m.frame < fire_from ? until(fire_from - 2) : 0;
        }
    }
    // flies has to stay declared before flap: members are initialised in the order of their
    // declaration, and flap is computed from flies.
    bool hurt, flies, blows = false;
    double flap, breath, foot = 0, swells = 0;
};

// Moves the placement to the root of the wing and leaves it there. The caller has to put its own
// back before it draws anything else, as dragon does.
void wing(Drawing& d, const Dragon& now, Point root, Color color) {
    d.place = d.place.at(root).turned(-now.flap);
    const Shape& skin =
        d.blob({{0, 0}, {-20, -62}, {-66, -104}, {-84, -74}, {-94, -58}, {-90, -36}, {-94, -8}, {-48, 2}},
               color)
            .depth(8);
    // These are three of the outline's own points, so the ribs have to be changed along with the
    // blob.
    for (const Point& tip : {Point{-66, -104}, {-94, -58}, {-94, -8}})
        d.line_to({0, -4}, tip, 2.2, shaded(color, 0.3)).detail().on(skin);
}

// lifted goes from 0, standing, to 1, fully raised. At 0 the foot is at y = 268 wherever the hip
// is, and its sole 12 lower, on the edge at 280. At 1 the dragon's near hip is at (112, 208), the
// knee at (146, 214) and the foot at (144, 206).
void leg(Drawing& d, Point hip, double lifted, Color color) {
    const Point foot{hip.x + 6 + 26 * lifted, 268 - 62 * lifted},
        knee{hip.x + 14 + 20 * lifted, hip.y + 26 - 20 * lifted};
    d.stroke({hip, knee, foot}, {24, 18, 13}, color);
    d.blob({foot + Point{-16, -8}, foot + Point{8, -12}, foot + Point{30, 2}, foot + Point{26, 12},
            foot + Point{-16, 12}},
           color);
    for (double x : {8.0, 18.0, 28.0})
        d.polygon({foot + Point{x - 4, 3}, foot + Point{x + 5, 3}, foot + Point{x + 5, 13}}, cream, 1).flat();
}

void dragon_head(Drawing& d, const Dragon& now, Point at) {
    // How far the mouth is open. Blowing comes first, and a swelling dragon keeps it shut.
    // Otherwise it moves between 6 and 10 with the breath.
    const double jaw = now.blows ? 34 : now.swells > 0 ? 0 : now.hurt ? 22 : 8 + now.breath;
    // Like wing, this leaves the placement changed. The head tips back by up to 24 degrees while
    // swelling and returns to 6 for the fire.
    d.place = d.place.at(at).turned(now.hurt ? -30 : now.swells > 0 ? -24 * now.swells : 6);
    d.polygon({{-24, -22}, {-52, -52}, {-6, -32}}, cream, 2);
    d.polygon({{-8, -28}, {-18, -62}, {12, -30}}, cream, 2);
    d.part();
    d.stroke(curve({{-16, 12}, {16, 20 + jaw * 0.5}, {50, 16 + jaw}}), {14, 13, 12, 11, 10, 9, 8, 7, 6, 6, 6},
             shaded(honey, 0.15));
    // Fills the gap between the jaw and the head. Its lower points follow the jaw, and the head is
    // drawn afterwards, over its upper edge.
    if (now.blows || now.hurt) d.blob({{-6, 6}, {46, 4}, {46, 10 + jaw * 0.7}, {4, 18}}, brick).flat();
    if (now.blows)
        d.blob({{10, 10}, {48, 4}, {62, 16}, {46, 14 + jaw * 0.6}, {14, 18}}, orange).fade(lemon).flat();
    d.part();
    d.blob({{-34, 6}, {-30, -24}, {-4, -32}, {20, -20}, {52, -16}, {62, -2}, {54, 8}, {10, 10}}, honey)
        .depth(7);
    d.circle({-20, -4}, 5, rust).detail();
    d.circle({50, -8}, 2.6, ink).detail();
    for (double x : {18.0, 31.0, 44.0}) d.polygon({{x - 6, 7}, {x + 6, 7}, {x, 20}}, cream).flat();
    d.part();
    const Shape& eye = d.ellipse({6, -16}, 9, 10, now.swells > 0 || now.blows ? lemon : cream).flat();
    if (now.hurt) {
        for (double side : {-1.0, 1.0})
            d.line_to({1, -16 - side * 5}, {11, -16 + side * 5}, 1.6, ink).detail();
        // A hurt eye is a cross, so the pupil and the brow are left out.
        return;
    }
    d.ellipse({9, -14}, 3, 6, red).detail().on(eye);
    d.line_to({-6, -30}, {18, -20}, 3, shaded(rust, 0.4)).detail();
}

// Goes from back to front: the far wing, the tail, the far leg, the neck, the body, the near leg,
// the head and the near wing. The far leg and wing have other colours to set them apart. Changing
// the order changes what covers what.
void dragon(Drawing& d, const Moment& m) {
    const Dragon now(m);
    const Placement outer = d.place;
    d.outline = 3.4;
    const double fat = 1 + 0.1 * now.swells;

    wing(d, now, {132, 130}, grape);
    d.place = outer;
    d.part();
    d.stroke(curve({{86, 226}, {40, 250}, {12, 226 + now.flap}, {22, 192 + now.flap}}),
             {24, 22, 20, 18, 16, 15, 14, 12, 11, 10, 8, 7, 6, 4, 3, 2}, honey);
    d.part();
    leg(d, {170, 214}, 0, shaded(honey, 0.25));
    d.part();
    const Point middle{122, 190 - now.breath};
    // Being hurt throws the head up and blowing stretches it forward. In between it is drawn back
    // as it swells: at 0.5, with breath 0, it is at (199, 96), halfway from (218, 122) to (180,
    // 70).
    const Point head = now.hurt    ? Point{186, 82}
                       : now.blows ? Point{232, 160}
                                   : blend({218, 122 - now.breath}, {180, 70}, now.swells);
    // The neck begins inside the body and ends just behind the middle of the head, so both ends
    // are covered wherever the head goes. The 13 widths match two spans of 6 steps and a starting
    // point, and have to change with the 6.
    d.stroke(curve({{138, 166}, blend({138, 166}, head, 0.5) + Point{-4, -14}, head - Point{12, -4}}, 6),
             {38, 36, 34, 32, 30, 28, 26, 25, 24, 23, 22, 21, 20}, honey);
    const Shape& body = d.ellipse(middle, 72 * fat, 66 * fat, honey).depth(14);
    d.ellipse(middle + Point{34, 22}, 46 * fat, 50 * fat, lemon).detail().on(body);
    // The holes grow towards the tail because x is negative here: 9 + 50 / 14 is about 12.6 for
    // the leftmost, and 9.4 for the one at -6.
    for (const Point& hole : {Point{-40, -22}, {-6, -44}, {-50, 18}, {-16, 4}})
        d.ellipse(middle + hole, 9 - hole.x / 14, 8 - hole.x / 14, rust).detail().on(body);
    d.part();
    leg(d, {112, 222 - 14 * now.foot}, now.foot, honey);
    d.part();
    dragon_head(d, now, head);
    d.place = outer;
    d.part();
    wing(d, now, {104, 142}, orchid);
}

void dragon_fire(Drawing& d, const Moment& m) {
    const Color colors[] = {red, orange, lemon};
    // Three flames inside each other, from red to lemon, with r of 24, 17 and 10. The shift of 0.3
    // keeps their tails from flickering in step. The longest tail is 67, which reaches back to x =
    // 5.
    for (int i = 0; i < 3; ++i) {
        const double r = 24 - i * 7, tail = 61 - i * 17 + 6 * m.wave(1, i * 0.3);
        d.blob({{96 - i * 6.0, 30},
                {72, 30 - r},
                {72 - tail, 30 - r * 0.3 + 5 * m.wave(1, 0.2)},
                {72 - tail * 0.5, 30},
                {70 - tail, 30 + r * 0.5 + 5 * m.wave(1, 0.6)},
                {72, 30 + r}},
               colors[i])
            .flat();
    }
}

void bowling_ball(Drawing& d, const Moment&) {
    d.circle({32, 32}, 27, night).depth(9);
    d.ellipse({22, 19}, 5, 8, lit(night, 0.5), 40).detail();
    for (const Point& hole : {Point{34, 26}, {43, 30}, {35, 38}}) d.circle(hole, 3.4, ink).detail();
}

void giant_key(Drawing& d, const Moment& m) {
    d.place = d.place.at({50, 50}).turned(8 * m.wave());
    // The first and the last point are the same, which closes the bow of the key.
    d.stroke(curve({{-18, -10}, {-30, -26}, {-14, -40}, {2, -30}, {-4, -12}, {-18, -10}}), {6}, honey);
    d.line_to({-6, -12}, {26, 34}, 5.4, honey);
    // The teeth are placed as parts of the shaft's length, so they stay on it: 0.72 is at about
    // (17, 21).
    for (double along : {0.72, 0.95})
        d.line_to(blend({-6, -12}, {26, 34}, along), blend({-6, -12}, {26, 34}, along) + Point{14, -9}, 4.4,
                  honey);
}

// Presents. The box stands on the lower edge, and its lid hangs at a hinge behind whoever springs out.

void lid(Drawing& d, double open) {
    // The hinge is at (12, 118), by the upper left corner of the box, and open is in degrees. When
    // shut, the lid reaches to y = 122 and overlaps the box by 4. The placement is put back, so it
    // can be drawn before or after the rest.
    const Placement outer = d.place;
    d.place = d.place.at({12, 118}).turned(-open);
    d.box(0, -18, 96, 4, leaf, 2).depth(4);
    d.box(40, -18, 56, 4, red).detail();
    for (double side : {-1.0, 1.0}) d.ellipse({48 + 14 * side, -24}, 14, 7, red, 22 * side);
    d.place = outer;
    d.part();
}

void box(Drawing& d) {
    d.box(16, 118, 104, 178, moss, 2).depth(12);
    d.box(52, 118, 68, 178, red).detail();
    d.part();
}

void noise_head(Drawing& d, const Moment& m) {
    Pose pose;
    pose.face = m.says("dead") ? dizzy : smug;
    Body body = bend(look_of("spr_playerN_"), pose);
    body.beat = m.beat;
    // Scales on top of the placement from surprise, which has already moved to the head and puts
    // its own back later.
    d.place = d.place.scaled(1.6);
    paint_head(d, body);
}

// Shared by the heads that are not built from a figure. For the dead each eye becomes two crossing
// lines: with size 3 at (9, -6), one goes from (6, -9) to (12, -3).
void eyes(Drawing& d, const Moment& m, double apart, double y, double size) {
    for (double side : {-1.0, 1.0}) {
        const Point eye{side * apart, y};
        if (m.says("dead"))
            for (double way : {-1.0, 1.0})
                d.line_to(eye - Point{size, size * way}, eye + Point{size, size * way}, 1.1, ink).detail();
        else
            d.circle(eye, size, ink).detail();
    }
}

void snowman_head(Drawing& d, const Moment& m) {
    d.circle({}, 24, ice).depth(6);
    eyes(d, m, 9, -6, 3);
    d.polygon({{-2, -2}, {24, 4}, {-2, 7}}, orange, 1);
    d.part();
    d.box(-15, -46, 15, -22, slate, 1).depth(4);
    d.box(-23, -25, 23, -19, slate, 1);
}

void bear_head(Drawing& d, const Moment& m) {
    for (double side : {-1.0, 1.0}) d.circle({20 * side, -20}, 10, cocoa);
    d.ellipse({}, 27, 24, cocoa).depth(6);
    d.ellipse({0, 8}, 12, 10, tan).flat();
    d.ellipse({0, 3}, 4.6, 3.4, ink).detail();
    eyes(d, m, 10, -7, 3);
}

void cookie_head(Drawing& d, const Moment& m) {
    d.blob({{-20, -20}, {0, -28}, {20, -20}, {26, 4}, {12, 24}, {-12, 24}, {-26, 4}}, rust).depth(5);
    d.stroke(curve({{-18, -14}, {-9, -20}, {0, -15}, {9, -20}, {18, -14}}), {1.8}, cream).detail();
    eyes(d, m, 9, -3, 3);
    d.stroke(curve({{-10, 9}, {0, 15}, {10, 9}}), {1.8}, cream).detail();
}

void clown_head(Drawing& d, const Moment& m) {
    for (double side : {-1.0, 1.0}) d.circle({23 * side, -7}, 12, leaf);
    d.circle({}, 23, cream).depth(5);
    d.circle({0, 3}, 6.4, rose).flat();
    eyes(d, m, 9, -7, 3);
    d.part();
    d.polygon({{-12, -19}, {12, -19}, {3 + 2 * m.wave(), -46}}, sky, 2);
}

void surprise(Drawing& d, const Moment& m) {
    const bool dead = m.says("dead");
    // How far the head is out of the box, from 0 to 1. Going up it is there at progress 0.625 and
    // then waits, while going down takes the whole animation. Any other name shows it fully out.
    const double out = dead              ? 1
                       : m.says("_up")   ? std::min(1.0, m.progress * 1.6)
                       : m.says("_down") ? 1 - m.progress
                                         : 1;
    const Placement outer = d.place;
    // The living head rises from y = 132, which is below the box's edge at 118, to 62. The dead
    // one has no box, so it hangs at a fixed height with its spring below.
    const Point from{60, dead ? 150.0 : 138.0},
        head{60 + (dead ? 0 : 5 * m.wave()), dead ? 90 : 132 - 70 * out};
    // Past 0.3 the lid has swung out of the way and is drawn behind the head. Up to there it is
    // drawn last, over the head. The dead have out at 1, so neither line gives them a lid.
    if (!dead && out > 0.3) lid(d, 70 * out);
    // The coils are spread over the distance to the head, so the spring stretches with it. They
    // stop at 0.83 to leave room for the head.
    for (double up : {0.0, 0.17, 0.33, 0.5, 0.67, 0.83}) {
        const Point turn = blend(from, head, up);
        d.line_to(turn + Point{-10, 3}, turn + Point{10, -3}, 2.6, steel).flat();
    }
    d.part();
    d.place = d.place.at(head).turned(dead ? 24 * m.wave() : 8 * m.wave());
    // The first word that fits chooses the head, and the clown is what remains.
    m.says("noise")     ? noise_head(d, m)
    : m.says("snowman") ? snowman_head(d, m)
    : m.says("bear")    ? bear_head(d, m)
    : m.says("cookie")  ? cookie_head(d, m)
                        : clown_head(d, m);
    d.place = outer;
    d.part();
    // Drawn after the head and the spring, so whatever is still below the edge is hidden in the
    // box.
    if (!dead) box(d);
    if (out <= 0.3) lid(d, 70 * out);
}

void closed_present(Drawing& d, const Moment& m) {
    // Moving to the foot of the box, scaling and moving back keeps the lower edge at 178. It gets
    // wider as it gets lower: at 0.98 the upper edge goes from 118 to 119.2.
    d.place = d.place.at({60, 178}).scaled(1 + 0.02 * m.wave(), 1 - 0.02 * m.wave()).at({-60, -178});
    box(d);
    lid(d, 0);
}

void ice_floor(Drawing& d, const Moment& m) {
    const Shape& sheet = d.box(0, 0, m.width, m.height + 4, ice, 1).fade(sky).flat();
    d.line_to({2, 3}, {m.width - 2, 3}, 2, cream).detail();
    // The marks are a fixed distance apart, so a wider floor gets more of them rather than
    // stretched ones.
    for (double x = 18; x < m.width; x += 46) d.line_to({x, 24}, {x + 16, 9}, 1.8, cream).detail().on(sheet);
    for (double x = 8; x < m.width; x += 32)
        d.polygon({{x, m.height}, {x + 10, m.height}, {x + 5, m.height - 8}}, cream).detail();
}

// The sleigh, with whoever rides in it
void sleigh(Drawing& d, const Moment& m) {
    // Rocks around (100, 60), the middle between the two moves, by 2 degrees to each side.
    d.place = d.place.at({100, 60}).turned(2 * m.wave()).at({-100, -60});
    const Placement outer = d.place;
    if (!m.says("empty")) {
        Pose pose;
        pose.face = happy;
        Body body = bend(look_of(m.says("pep") ? "spr_player_" : "spr_playerN_"), pose);
        body.beat = m.beat;
        // Fetches the costume listed in gears below, so the rider wears the same hat and beard as
        // the figure on foot. Only the head is painted, so the coat is the red line that follows.
        if (!m.says("pep")) body.gear = match<Gear>("spr_santanoise").row;
        d.line_to({104, 40}, {104, 64}, 12, red);
        d.part();
        d.place = d.place.at({106, 36});
        paint_head(d, body);
        d.place = outer;
        d.part();
    }
    // Drawn after the rider, so that he sits in the sleigh and not in front of it.
    d.blob({{22, 34}, {34, 30}, {44, 52}, {120, 56}, {142, 40}, {158, 46}, {146, 78}, {48, 80}, {28, 62}},
           red)
        .depth(8);
    d.stroke(curve({{24, 35}, {42, 54}, {120, 58}, {154, 44}}), {3}, honey).detail();
    d.part();
    for (double x : {62.0, 126.0}) d.line_to({x, 78}, {x, 90}, 2, slate);
    d.stroke(curve({{34, 91}, {100, 92}, {160, 91}, {178, 78}, {168, 68}}), {2.6}, honey);
}

// spr_present is part of the longer names such as spr_presentnoise, so only the longer word tells
// an opened present from a closed one. The ice has no size because it is drawn to whatever width
// it gets.
const Table<Motif> pictures{
    {"noisesatellite noisesatellitestun noisesatellitedead", satellite, 100, 100},
    {"cheesedragon_idle cheesedragon_stomp cheesedragon_flames cheesedragon_hurt cheesedragon_goingup",
     dragon, 300, 280},
    {"cheesedragonfire", dragon_fire, 100, 60},
    {"bowlingball", bowling_ball, 64, 64},
    {"giantkey", giant_key, 100, 100},
    {"spr_present", closed_present, 120, 180},
    {"spr_presentnoise spr_presentsnowman spr_presentbear spr_presentcookie spr_presentclown", surprise, 120,
     180},
    {"iceblockminiboss", ice_floor},
    {"spr_santasleight", sleigh, 200, 100},
};

// Santa: the Zevod in a costume. He gets up, has his say and lets the bomb go.
void santa_coat(Look& look) { look.coat = look.sleeve = look.trousers = red, look.gloves = cream; }
// Four nods per cycle, a whole number, so the loop has no jump. The bobble uses the same nod as
// the tip of the hat and stays on it, while the beard's tip moves up and down.
void santa_hat(Drawing& d, const Body& body) {
    const double nod = std::sin(body.beat * 8 * pi) * 2;
    d.blob({{-12, -6}, {-6, -24}, {-22 - nod, -28}, {4, -30}, {13, -7}}, red);
    d.stroke({{-13, -7}, {13, -8}}, {3}, cream);
    d.circle({-22 - nod, -27}, 4, cream);
    d.part();
    d.blob({{-8, 3}, {0, 7}, {13, 4}, {12, 14}, {5, 22 + nod}, {-6, 14}}, cream);
}
const Table<Gear> gears{{.words = "santanoise", .dress = santa_coat, .head = santa_hat, .tall = 6}};

// clang-format off
const Table<Motion> motions{
    {"santanoise", Run::once, {
        {  10,   0,   20,  30,  -20,  30,   10, -20,  -10, -20,    0,  0, 0.80,  20, dizzy},
        { -12, -10,  100,  20,  -60, 100,   10,   0,  -10,   0,    0,  0, 1.00,  20, happy},
        { -18, -14,  120,  10,  -60, 100,   14,   0,  -10,   0,    0,  0, 1.04,  20, wild},
        { -12, -10,  100,  30,  -60, 100,   10,   0,  -10,   0,    0,  0, 0.98,  20, happy},
        { -24,  10, -120,   0,   60,  40,   30, -40,  -20, -10,    0,  0, 0.92,  20, smug},
        {  26,   0,  110,   0,  -50,  20,   30, -10,  -30, -10,    0,  0, 1.02,  60, mad}}},
};
// clang-format on

}  // namespace

}  // namespace art

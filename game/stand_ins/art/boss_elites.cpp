// What the bosses of the long fights leave, throw and hide behind

#include "game/stand_ins/art/figure.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

using enum Face;

// Marble is pale, veined and smooth: nothing to run through

const Color marble = mix(smoke, cream, 0.4);

// A vein belongs to the shape it is laid on, so that shape has to be drawn first and handed in.
void vein(Drawing& d, const Shape& on, const std::vector<Point>& along) {
    d.stroke(curve(along), {0.9}, steel).detail().on(on);
}

void block(Drawing& d, const Moment&) {
    const Shape& stone = d.box(2, 3, 62, 62, marble, 2).depth(9);
    // The ends at 0 and 64 lie outside the stone, which spans 2 to 62, so the vein runs off its
    // edges instead of stopping short.
    vein(d, stone, {{0, 20}, {14, 25}, {22, 18}, {38, 27}, {48, 20}, {64, 26}});
    // Starts at {22, 18}, a point of the vein above, so it reads as a branch of it. Move both
    // together.
    vein(d, stone, {{22, 18}, {26, 34}, {18, 48}, {24, 64}});
    vein(d, stone, {{64, 44}, {50, 47}, {42, 56}, {40, 64}});
    d.part();
    for (const double y : {13.0, 53.0}) d.line_to({1, y}, {63, y}, 3, rust);  // the ropes it hung on
    d.part();
    // Both ends sit at y 6, below the stone's upper edge at 3, so the loop looks fastened to the
    // block and not perched on it.
    d.stroke(curve({{24, 6}, {26, -1}, {38, -1}, {40, 6}}), {2.4}, rust);
}

void plinth(Drawing& d, const Moment&) {
    d.box(10, 2, 86, 9, marble, 1);
    d.part();
    d.box(3, 9, 93, 17, shaded(marble, 0.15), 1);
    d.box(38, 3.5, 58, 8, honey, 1).detail();
}

// The Zevod's: a mousetrap, large enough for a rat that carries somebody

void mousetrap(Drawing& d, const Moment& m) {
    const bool flies = m.says("flying");
    // The flames come before the box, which begins at x 8 and so covers their roots at 10.
    if (flies)
        for (const double y : {14.0, 24.0}) {
            // Passing y to the wave gives the two flames different arguments, so they need not
            // flicker in step.
            d.line_to({10, y}, {1 - 1.5 * m.wave(4, y), y}, 3.4, red).flat();
            d.line_to({10, y}, {4, y}, 1.8, lemon).detail();
        }
    d.part();
    d.box(8, 15, 62, 23, rust, 1.5);
    d.part();
    d.polygon({{27, 15}, {40, 15}, {40, 6}}, honey, 1);  // cheese
    d.circle({36, 12}, 1.4, orange).detail();
    d.part();
    // In flight the two loose corners of the bar stand 4 higher, at 2 and 1 instead of 6 and 5.
    d.stroke({{52, 14}, {58, flies ? 2.0 : 6.0}, {46, flies ? 1.0 : 5.0}}, {1.8}, steel);
    // Teeth 6 wide at steps of 6 touch one another and fill 9 to 27, just up to where the cheese
    // begins.
    for (const double x : {12.0, 18.0, 24.0}) d.polygon({{x - 3, 15}, {x, 8}, {x + 3, 15}}, cream, 0.3);
}

void crosshair(Drawing& d, const Moment& m) {
    // With a wave between -1 and 1 the radius goes from 25 down to 19. That stays within the four
    // fixed arms, which reach from 9 to 30, so the ring slides along them.
    const double gap = 25 - 3 * (1 + m.wave(2));
    // The first point is repeated at the end to close the ring.
    d.stroke(curve({{32 + gap, 32}, {32, 32 + gap}, {32 - gap, 32}, {32, 32 - gap}, {32 + gap, 32}}, 8),
             {2.4}, red)
        .flat();
    for (int i = 0; i < 4; ++i)
        d.line_to(Point{32, 32} + towards(i * 90) * 9, Point{32, 32} + towards(i * 90) * 30, 2, red).flat();
}

void record(Drawing& d, const Moment&) {  // he hides behind the music
    d.ellipse({24, 48}, 19, 44, night).depth(7);
    // Each groove is only the left half of an ellipse, scaled from the record's 19 by 44. At 0.84
    // it goes from y 11 over x 8 down to y 85.
    for (const double size : {0.84, 0.68, 0.52})
        d.stroke(curve({{24, 48 - 44 * size}, {24 - 19 * size, 48}, {24, 48 + 44 * size}}, 8), {0.8}, slate)
            .detail();
    d.ellipse({24, 48}, 7, 16, red).detail();
    d.ellipse({24, 48}, 2, 4, cream).detail();
}

// The Zivivaviz': a potato that has been plugged in
void potato(Drawing& d, const Moment& m) {
    for (int i = 0; i < 5; ++i) {
        // Five bolts stand 72 degrees apart, and the whole wreath is turned by 0, 30 or 60
        // degrees, so it repeats after three frames. The roots are 16 from the middle, where the
        // potato covers them.
        const Point root = Point{32, 32} + towards(i * 72 + 30 * (m.frame % 3)) * 16;
        const Point out = towards(i * 72 + 30 * (m.frame % 3));
        // This is the bolt's direction turned by a quarter and 5 long. Adding it at one point and
        // subtracting it at the next makes the zigzag.
        const Point aside{out.y * 5, -out.x * 5};
        d.stroke({root, root + out * 5 + aside, root + out * 8 - aside, root + out * 14},
                 {1.6, 1.4, 1.2, 0.6}, lemon)
            .flat();
    }
    d.part();
    d.blob({{16, 30}, {22, 18}, {36, 15}, {48, 24}, {49, 38}, {38, 48}, {24, 47}}, tan).depth(6);
    for (const Point& eye : {Point{26, 42}, {42, 42}, {40, 20}}) d.circle(eye, 1.6, cocoa).detail();
    for (const double x : {27.0, 40.0}) {
        d.circle({x, 30}, 4.6, cream).flat();
        d.circle({x + 0.8 * m.wave(3), 30}, 1.8, ink).detail();
        // The inner end of either brow is the lower one, at 27 against 23, which makes the look an
        // angry one.
        d.line_to({x - 5, x < 32 ? 23.0 : 27.0}, {x + 5, x < 32 ? 27.0 : 23.0}, 1.4, ink).detail();
    }
    d.line_to({28, 39}, {39, 39}, 1.4, ink).detail();
}

// Covers only the colours held in the look. The beard and hat are painted by marble_beard_and_hat,
// which has to use marble itself, and lights the beard by 0.5 to set it off.
void all_marble(Look& look) {
    look.skin = look.hair = look.coat = look.sleeve = look.trousers = look.shoes = look.gloves = look.accent =
        marble;
}
void marble_beard_and_hat(Drawing& d, const Body&) {
    d.blob({{-12, 0}, {-12, 9}, {-5, 18}, {5, 21}, {13, 14}, {13, 5}, {1, 6}}, lit(marble, 0.5));
    d.part();
    d.blob({{-6, -10}, {-4, -19}, {3, -21}, {9, -18}, {10, -10}}, marble);
    d.line_to({-10, -9.5}, {13, -10}, 1.8, marble);
}
const Table<Gear> gear{{.words = "videzedad_statue", .dress = all_marble, .head = marble_beard_and_hat}};

// clang-format off
const Table<Motion> motions{
    //   lean head  arm elbow far arm    leg knee far leg   turn lift stretch stream face
    {"videzedad_statue", Run::cycle, {  // shows his muscles
        {  0, -10,   96,  100, -96,  -100,  16,  -6,  -18,  -4,    0,  0, 1.04,  0, smug}}},
};
// clang-format on

const Table<Motif> pictures{
    {"spr_pepper_marbleblock", block, 64, 64},
    {"spr_pepper_marblespot", plinth, 96, 16},
    {"spr_noisetrap spr_noisetrap_flying", mousetrap, 64, 32},
    {"spr_noisetrap_crosshair", crosshair, 64, 64},
    {"spr_noiseshield", record, 48, 96},
    {"spr_electricpotato", potato, 64, 64},
};

}  // namespace

}  // namespace art

// What names the places of the waste: everything there has been something else before.

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

void signpost(Drawing& d, const Moment&) {
    d.line_to({96, 30}, {100, 288}, 7, bark).depth(4);
    // Here to is the side a board points to, 1 for right and -1 for left, and tilt is how far its
    // outer end sinks. A negative tilt lifts it. The order of the fields must match the names in
    // the loop below.
    const struct {
        double y, to, tilt;
        Color color;
    } boards[] = {{52, 1, -6, honey}, {92, -1, 5, tan}, {132, 1, 7, cream}, {172, -1, -4, honey}};
    for (const auto& [y, to, tilt, color] : boards) {
        d.part();
        // A board for the right starts at x 76, has its shoulder at 170 and its tip at 186. One
        // for the left mirrors this about the post at 98 and ends at 10.
        const double far = 98 + to * 72;
        d.polygon({{98 - to * 22, y - 14},
                   {far, y - 14 + tilt},
                   {far + to * 16, y + tilt},
                   {far, y + 14 + tilt},
                   {98 - to * 22, y + 14}},
                  color, 2)
            .depth(4);
        // Two lines in place of writing. They cover 70 of the board's 94 up to the shoulder, so
        // about 0.7 of the tilt keeps them level with its edges.
        for (const double line : {-4.0, 4.0})
            d.line_to({98 - to * 10, y + line}, {98 + to * 60, y + line + tilt * 0.7}, 1.4, cocoa).detail();
    }
    d.part();
    d.blob({{86, 30}, {90, 12}, {106, 10}, {112, 26}, {104, 36}, {94, 36}}, cream);  // who didn't find it
    for (const double x : {95.0, 105.0}) d.circle({x, 24}, 3, ink).detail();
}

// Somebody large once lay down here.
void giant_ribs(Drawing& d, const Moment&) {
    const Color bone = mix(cream, tan, 0.35);
    d.stroke(curve({{20, 58}, {150, 26}, {300, 22}, {430, 44}}), {11}, bone).depth(5);
    for (int rib = 0; rib < 5; ++rib) {
        d.part();
        // The sine lifts the middle ribs to follow the arch of the spine: the tops are at 46,
        // about 30, 24, about 30 and 46. If the spine is bent differently, this has to change with
        // it.
        const double x = 70 + rib * 82.0, top = 46 - 22 * std::sin(rib * pi / 4);
        // The widths fall from 9 at the spine to 5 at the tip, where the rib bends back inwards.
        d.stroke(curve({{x, top}, {x + 42, top + 90}, {x + 34, 210}, {x - 4, 292}}),
                 {9, 9, 8, 8, 7, 7, 6, 6, 5}, bone)
            .depth(4);
    }
    d.part();
    d.blob({{420, 40}, {446, 18}, {486, 28}, {506, 64}, {484, 84}, {448, 82}, {428, 64}}, bone).depth(5);
    d.circle({466, 50}, 9, ink).detail();
    for (const double x : {470.0, 482.0, 494.0}) d.line_to({x, 74}, {x + 2, 84}, 1.6, ink).detail();
}

// The foot is the middle of the lower edge. Both flames take the same wave and phase, so the
// bright core stays inside the orange one, and different phases keep several candles from
// flickering as one.
void candle(Drawing& d, Point foot, const Moment& m, double phase) {
    d.part();
    d.box(foot.x - 7, foot.y - 26, foot.x + 7, foot.y, cream, 2).depth(3);
    d.ellipse(foot + Point{m.wave(1, phase), -36}, 5, 9, orange).detail();
    d.ellipse(foot + Point{m.wave(1, phase), -33}, 2.5, 5, lemon).detail();
}

// A hide on a frame. The motorcycle on it has wings, and no brakes.
void bike_shrine(Drawing& d, const Moment& m) {
    for (const double x : {26.0, 294.0}) d.line_to({x, 10}, {x, 256}, 7, bark).depth(3);
    d.line_to({10, 24}, {310, 24}, 6, bark).depth(3);
    d.part();
    const Shape& hide =
        d.blob({{44, 44}, {160, 38}, {276, 44}, {266, 116}, {280, 186}, {160, 196}, {40, 186}, {54, 116}},
               tan)
            .depth(6);
    // Each wheel is three discs, one on another: the tan one covers all but the outer 10 of the
    // brick one and so leaves a tyre with a hub in it.
    for (const double x : {110.0, 212.0}) {
        d.circle({x, 150}, 26, brick).detail().on(hide);
        d.circle({x, 150}, 16, tan).detail().on(hide);
        d.circle({x, 150}, 5, brick).detail().on(hide);
    }
    // One stroke draws the whole frame between the wheel hubs. It comes back to {140, 112} to
    // close the triangle, so that point stands in the list twice.
    d.stroke({{110, 150}, {140, 112}, {190, 112}, {212, 150}, {160, 148}, {140, 112}}, {5}, brick).detail();
    d.stroke({{190, 112}, {182, 92}, {202, 86}}, {4}, brick).detail();
    d.polygon({{138, 108}, {74, 66}, {92, 92}, {78, 96}, {100, 112}}, cream, 2).detail().on(hide);
    // The candles come last because they stand in front of the hide. Dividing x by 100 gives each
    // its own phase, from 0.6 to 2.64.
    for (const double x : {60.0, 96.0, 230.0, 264.0}) candle(d, {x, 254}, m, x / 100);
}

void barn(Drawing& d, const Moment&) {
    const Shape& front = d.polygon({{20, 352}, {20, 150}, {208, 26}, {396, 150}, {396, 352}}, brick).depth(8);
    // Planks start at y 30 wherever they stand, though at x 44 the gable only begins near 134.
    // Being bound to the front is what keeps them off the sky.
    for (double x = 44; x < 396; x += 26) d.line_to({x, 30}, {x, 352}, 0.9, ink).detail().on(front);
    d.part();
    // The roof reaches 14 past the wall on either side, and is painted after the planks to cover
    // their upper ends.
    d.stroke({{6, 158}, {208, 22}, {410, 158}}, {8}, cocoa).depth(3);
    d.part();
    d.box(140, 214, 276, 352, shaded(brick, 0.35), 2).depth(4);
    // A single stroke gives both diagonals of the door. The way from one to the other runs up the
    // right side and adds a board there.
    d.stroke({{144, 218}, {272, 348}, {272, 218}, {144, 348}}, {4}, cream).detail();
    d.part();
    d.box(176, 92, 240, 156, night, 2);
    d.blob({{178, 156}, {184, 126}, {208, 118}, {232, 128}, {238, 156}}, honey).depth(3);
}

void scarecrow(Drawing& d, const Moment& m) {
    d.line_to({64, 60}, {64, 192}, 5, bark).depth(2);
    d.line_to({12, 88}, {116, 84}, 4, bark).depth(2);
    d.part();
    d.blob({{30, 78}, {64, 70}, {98, 78}, {92, 110}, {98, 146}, {64, 152}, {32, 146}, {38, 110}}, sea)
        .depth(5);
    // Each hand has three straws, fixed at the wrist and moving at the tips. The phase takes its
    // sign from the side, so left and right don't flutter together.
    for (const double side : {-1.0, 1.0}) {
        d.part();
        const double hand = 64 + side * 50;
        for (const double straw : {-6.0, 0.0, 6.0})
            d.line_to({hand, 86}, {hand + side * 10, 92 + straw + m.wave(1, side * 0.2) * 2}, 1.4, honey)
                .flat();
    }
    d.part();
    // The tip points down to y 78 and covers the collar of the shirt, which starts at 70, so the
    // head needs no neck.
    d.polygon({{38, 26}, {90, 26}, {64, 78}}, honey, 6).depth(4);  // a slice of pizza with a hat
    for (Point eye : {Point{56, 38}, Point{72, 38}}) d.circle(eye, 4, red).detail();
    d.part();
    d.ellipse({64, 26}, 36, 5, cocoa);
    d.blob({{46, 24}, {52, 4}, {76, 4}, {82, 24}}, cocoa).depth(3);
}

// They have gone to lunch. For good, it seems.
void gravediggers(Drawing& d, const Moment&) {
    const Color stone = mix(steel, moss, 0.25);
    // Each pair is the middle of a stone and its lean. The feet stay at y 160 while all that is
    // higher moves by tilt, so the stone at 44 has its top at 37. The cross moves along by the
    // same amount.
    for (const auto& [x, tilt] : {std::pair{44.0, -7.0}, {118.0, 5.0}}) {
        d.part();
        d.polygon({{x - 26, 160}, {x - 26 + tilt, 74}, {x + tilt, 52}, {x + 26 + tilt, 74}, {x + 26, 160}},
                  stone, 6)
            .depth(5);
        d.line_to({x + tilt - 10, 92}, {x + tilt + 12, 92}, 2, slate).detail();
        d.line_to({x + tilt, 80}, {x + tilt, 116}, 2, slate).detail();
    }
    d.part();
    d.blob({{160, 164}, {178, 122}, {214, 104}, {250, 124}, {276, 164}}, cocoa).depth(6);
    d.part();
    // The shaft ends at y 120, below the top of the heap at 104, so the shovel looks stuck in the
    // earth.
    d.line_to({214, 120}, {226, 22}, 4, tan);
    d.line_to({216, 22}, {238, 24}, 4, tan);
    d.part();
    d.box(180, 134, 212, 150, honey, 2).depth(3);  // a lunch box, untouched
}

void tank_wreck(Drawing& d, const Moment&) {
    const Color green = mix(moss, slate, 0.45);
    // From the gun to the tracks, each group covers the root of the one before: the turret hides
    // where the gun starts, the hull the foot of the turret, and the tracks the lower edge of the
    // hull.
    d.line_to({230, 66}, {366, 40}, 8, green).depth(3);
    d.line_to({350, 36}, {372, 84}, 6, green).depth(3);  // bent by somebody strong
    d.part();
    d.blob({{120, 92}, {134, 48}, {196, 36}, {246, 52}, {256, 92}}, green).depth(6);
    d.part();
    d.polygon({{24, 92}, {322, 92}, {350, 132}, {10, 132}}, lit(green, 0.1), 4).depth(5);
    d.part();
    d.box(14, 126, 346, 188, night, 28).depth(4);
    // Six wheels, from x 48 to 308. Their centre at 157 is halfway between the edges of the track,
    // 126 and 188.
    for (double x = 48; x < 330; x += 52) d.circle({x, 157}, 19, slate).depth(3);
    d.part();
    d.blob({{150, 40}, {160, 14}, {176, 30}, {190, 8}, {200, 40}}, leaf);  // something grows out of it
    d.circle({190, 8}, 7, rose).detail();
}

void sandbags(Drawing& d, const Moment&) {
    const Color sack = mix(tan, moss, 0.3);
    // A higher row starts 26 further in and ends earlier, which gives three bags at 30, 80 and
    // 130, then two, then one. Bags are 52 wide but 50 apart and 22 high but 20 apart, so they
    // overlap by 2 and no gap shows.
    for (const auto& [row, from] : {std::pair{0, 30.0}, {1, 56.0}, {2, 82.0}})
        for (double x = from; x < 190 - from + 12; x += 50) {
            d.part();
            d.box(x - 26, 42 - row * 20, x + 26, 64 - row * 20, sack, 10).depth(4);
        }
}

// Postcards of what the story was about, each with a white rim
void postcard(Drawing& d, const Moment& m) {
    // The ground is picked by the frame, in the order of the cases below. Another card needs a
    // colour here, a case of its own and a larger divisor than 6.
    constexpr Color grounds[] = {tan, night, ice, mix(moss, tan, 0.5), sky, orchid};
    d.box(3, 3, 189, 125, cream, 3).depth(4);
    const Shape& view = d.box(13, 13, 179, 115, grounds[m.frame % 6]).flat();
    d.part();
    switch (m.frame) {
        case 0:  // tyres fly
            for (Point tyre : {Point{70, 80}, Point{108, 46}, Point{146, 84}}) {
                d.circle(tyre, 19, ink).flat().on(view);
                d.circle(tyre, 8, tan).detail().on(view);
            }
            break;
        case 1:  // a rocket between stars
            for (Point star : {Point{40, 40}, Point{150, 34}, Point{60, 96}})
                d.circle(star, 3, lemon).detail();
            d.polygon({{80, 96}, {72, 60}, {96, 22}, {120, 60}, {112, 96}}, smoke, 4).depth(4);
            d.circle({96, 60}, 9, sea).detail();
            // The flame ends at y 114, just inside the view, which ends at 115.
            d.polygon({{84, 98}, {96, 114}, {108, 98}}, orange).detail().on(view);
            break;
        case 2:  // the dragon on its feet of ice
            d.blob({{56, 100}, {60, 58}, {96, 44}, {130, 30}, {152, 44}, {126, 58}, {134, 100}}, honey)
                .depth(5);
            d.circle({134, 40}, 3, ink).detail();
            for (const double x : {70.0, 116.0})
                d.polygon({{x - 16, 112}, {x, 92}, {x + 16, 112}}, sky).flat();
            break;
        case 3:  // an oven on legs
            for (const double x : {74.0, 118.0}) d.line_to({x, 80}, {x, 108}, 6, slate);
            d.box(58, 40, 134, 88, rust, 8).depth(5);
            d.ellipse({96, 66}, 20, 12, orange).flat();
            break;
        case 4:  // a plane that has had enough
            d.polygon({{40, 44}, {132, 60}, {160, 44}, {154, 76}, {60, 66}}, steel, 5).depth(4);
            d.polygon({{84, 60}, {112, 96}, {124, 92}, {110, 62}}, slate, 2);
            for (Point smoke_at : {Point{146, 36}, Point{160, 26}})
                d.circle(smoke_at, 8, smoke).flat().on(view);
            break;
        // Frame 5, and any other number without a case, ends up here.
        default:  // and who did it all
            d.circle({96, 74}, 22, skin).depth(4);
            d.blob({{74, 70}, {66, 44}, {92, 28}, {124, 40}, {120, 66}, {96, 56}}, red).depth(4);
            d.line_to({84, 70}, {112, 70}, 4, honey);
            d.stroke(curve({{86, 84}, {96, 90}, {108, 82}}), {1.8}, ink).detail();
    }
}

const Table<Motif> pictures{
    {"spr_signpost", signpost, 192, 288},      {"spr_giantribs", giant_ribs, 512, 288},
    {"spr_bikeshrine", bike_shrine, 320, 256}, {"spr_barn", barn, 416, 352},
    {"spr_scarecrow", scarecrow, 128, 192},    {"spr_gravediggers", gravediggers, 288, 160},
    {"spr_tankwreck", tank_wreck, 384, 192},   {"spr_sandbags", sandbags, 192, 64},
    {"spr_creditimages", postcard, 192, 128},
};

}  // namespace

}  // namespace art

/*
 * Draws a traffic light as tall as a building, the three men who live in its lamps, and the signs
 * and button that go with it. The light is laid out in the room's half cells through on_light, the
 * rest in plain picture coordinates. Its lamps, the gaps between them and the ladders share one
 * spacing of 34, so a change to one of them concerns the others. The green and the yellow man are
 * both built by limbs(), while the red one is put together from boxes.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A traffic light is run through from green to red. The little men in it are as large as houses, and the red
// one can be run over.
namespace art {

namespace {

constexpr Color housing = rgb(52, 48, 74), go = rgb(110, 214, 130), wait = rgb(255, 204, 92),
                stop = rgb(236, 92, 88);

constexpr half::InRoom on_light{44, 2};

void lamp_glass(Drawing& d, double top, Color light) {
    d.part();
    // An eight-sided pane, 32 wide and 30 high, whose upper edge is at top. The corners are cut by
    // 8.
    const Shape& glass = d.polygon(on_light({{60, top},
                                             {76, top},
                                             {84, top + 8},
                                             {84, top + 22},
                                             {76, top + 30},
                                             {60, top + 30},
                                             {52, top + 22},
                                             {52, top + 8}}),
                                   light, 2)
                             .flat();
    // The dots are laid over the whole rectangle and leave it to on(glass) to respect the cut
    // corners. In the red lamp the row at y 21 starts at x 54, though the glass there begins at
    // 57.
    for (double y = top + 3; y < top + 30; y += 4)
        for (double x = 52 + int(y) % 2 * 2; x < 84; x += 4)
            d.circle(on_light(x, y), 9, lit(light, 0.16)).detail().on(glass);
    // A hood keeps off the sun.
    d.part();
    // The hood follows the three upper edges and comes after the glass, whose rim it covers.
    d.polygon(on_light({{51, top + 7},
                        {59.6, top - 1.4},
                        {76.4, top - 1.4},
                        {85, top + 7},
                        {84, top + 8.2},
                        {76, top + 0.4},
                        {60, top + 0.4},
                        {52, top + 8.2}}),
              shaded(housing, 0.3), 3)
        .flat();
}

void traffic_light(Drawing& d, const Moment&) {
    d.outline = 3;
    on_light.box(d, 48, 14, 88, 116, housing, 0).depth(14);
    on_light.box(d, 84, 4, 88, 20, housing, 3).flat();
    for (Point bolt : {Point{50, 16}, {50, 50}, {50, 84}, {86, 50}, {86, 84}, {86, 114}})
        d.circle(on_light(bolt.x, bolt.y), 8, slate).flat();
    // The lamps cover 18 to 48, 52 to 82 and 86 to 116, which leaves 4 of housing between them.
    lamp_glass(d, 18, stop);
    lamp_glass(d, 52, wait);
    lamp_glass(d, 86, go);
    d.part();  // the ways from one lamp to the next, and the way in
    // These have to follow the lamps, because they paint over rims, hoods and housing. The first
    // spans the gap from 82 to 86 on the right, the second the one from 48 to 52 on the left, the
    // third breaks through the top at 14, and the last lets one in at the lower left.
    on_light.box(d, 78, 81, 84, 97, go, 0).detail();
    on_light.box(d, 52, 47, 58, 63, wait, 0).detail();
    on_light.box(d, 78, 13.7, 84, 29, stop, 0).detail();
    on_light.box(d, 47.6, 108, 60, 116, go, 0).detail();
    for (const double x : {49.0, 50.6}) on_light.box(d, x, 108, x + 0.8, 116, lit(go, 0.3), 0).detail();
    d.part();  // for whoever changes the bulbs
    // Each foot stands on the bottom of a lamp, and 34 further up is the bottom of the next: from
    // 116 to 82, to 48, to 14.
    for (Point foot : {Point{77.5, 116}, {58.5, 82}, {77.5, 48}}) {
        for (const double side : {-0.45, 0.45})
            d.line_to(on_light(foot.x + side, foot.y), on_light(foot.x + side, foot.y - 34), 1.6, slate)
                .flat();
        for (double rung = 1; rung < 34; ++rung)
            d.line_to(on_light(foot.x - 0.45, foot.y - rung), on_light(foot.x + 0.45, foot.y - rung), 1.2,
                      slate)
                .detail();
    }
}

// Both walk on the spot, like all who work for the town.
void limbs(Drawing& d, Point hip, Point neck, double stride, Color color) {
    for (const double side : {-1.0, 1.0}) {
        // The two sides get opposite swings, and each arm goes against the leg of its own side.
        // With a stride of 58 one foot is 58 ahead of the hip while the hand of that side is 24.6
        // behind the neck; the 16 brings both hands forward a little.
        const double swing = side * stride;
        d.stroke({hip, hip + Point{swing * 0.6, 62}, hip + Point{swing, 124}}, {24, 20, 17}, color).detail();
        d.stroke({neck + Point{0, 18}, neck + Point{-swing * 0.6, 62}, neck + Point{-swing * 0.7 + 16, 104}},
                 {18, 15, 12}, color)
            .detail();
    }
    d.stroke({neck + Point{0, 20}, hip}, {30, 26}, color).detail();
    d.circle(neck + Point{4, -34}, 32, color).detail();
}

void green_man(Drawing& d, const Moment& m) {
    // Without an outline the overlapping limbs melt into a single figure, as on a real light.
    d.outline = 0;
    // When the wave changes its sign the legs change places, and that is the whole walk.
    limbs(d, {150, 236}, {158, 116}, m.wave() * 58, shaded(go, 0.42));
    for (const double x : {168.0, 182.0}) d.circle({x, 78}, 5, cream).detail();
    d.stroke(curve({{164, 94}, {174, 99}, {184, 94}}), {2.6, 2.6}, cream).detail();
}

// There has never been one, and it shows.
void yellow_man(Drawing& d, const Moment& m) {
    d.outline = 0;
    const Color shade = shaded(wait, 0.4);
    // A fixed stride, so he stands with his legs slightly apart and waits.
    limbs(d, {150, 236}, {150, 116}, 14, shade);
    // A third arm, over the two from limbs(). Its end, the watch and the watch's hand share the
    // same wave, or they would come apart.
    d.stroke({{150, 140}, {206, 150}, {196, 96 + m.wave() * 5}}, {16, 14, 12}, shade).detail();
    d.circle({196, 92 + m.wave() * 5}, 15, cream).detail();  // his watch
    d.line_to({196, 92 + m.wave() * 5}, {196, 82 + m.wave() * 5}, 2, ink).detail();
    for (const double x : {150.0, 166.0}) d.circle({x, 80}, 5, cream).detail();
    d.ellipse({160, 98}, 7, 4 + m.wave() * 2, cream).detail();
}

// He has folded his arms.
void red_man(Drawing& d, const Moment&) {
    d.outline = 0;
    const Color shade = brick;
    // The legs go under the body, and the folded arms over both, wider than he is.
    for (const double x : {66.0, 126.0}) d.box(x - 24, 180, x + 24, 322, shade, 8).detail();
    d.box(34, 92, 158, 216, shade, 26).detail();
    d.circle({96, 46}, 44, shade).detail();
    d.box(8, 128, 184, 164, shaded(shade, 0.35), 16).detail();
    for (const double x : {78.0, 112.0}) {
        d.ellipse({x, 44}, 12, 9, cream).detail();
        // The pupils sit left of the middle, so he looks that way.
        d.circle({x - 5, 46}, 5, ink).detail();
    }
    d.line_to({60, 28}, {90, 38}, 5, ink).detail();
    d.line_to({132, 28}, {102, 38}, 5, ink).detail();
    d.line_to({80, 70}, {112, 70}, 4, ink).detail();
}

void wait_sign(Drawing& d, const Moment&) {
    for (const double x : {30.0, 162.0}) d.line_to({x, 0}, {x, 30}, 4, slate).flat();
    d.box(2, 26, 190, 126, ink, 8).depth(5);
    paint_text(d, "WAIT", {30, 54}, 46, wait);
}

// Who doesn't jump off the wall here hits his head.
void turn_sign(Drawing& d, const Moment& m) {
    d.circle({64, 64}, 58, cream).depth(6);
    d.circle({64, 64}, 50, sea).flat();
    // Taken from all seven corners alike, which moves the arrow without bending it. At its
    // furthest left the tip is at 17, and the blue begins at 14.
    const double push = m.wave() * 5;
    d.polygon({{22 - push, 64},
               {56 - push, 32},
               {56 - push, 52},
               {102 - push, 52},
               {102 - push, 76},
               {56 - push, 76},
               {56 - push, 96}},
              cream, 3)
        .detail();
}

// Works as well as any other
void push_button(Drawing& d, const Moment& m) {
    d.box(4, 4, 60, 94, honey, 8).depth(5);
    d.circle({32, 34}, 17, ink).flat();
    // Any frame but the first shows the button lit.
    d.circle({32, 34}, 12, m.frame ? red : brick).flat();
    paint_centred(d, "PUSH", {33, 66}, 13, ink);
}

const Table<Motif> pictures{
    {"city_trafficlight", traffic_light, 720, 1824}, {"city_greenman", green_man, 300, 380},
    {"city_yellowman", yellow_man, 300, 380},        {"city_redman", red_man, 192, 320},
    {"city_turnsign", turn_sign, 128, 128},          {"city_pushbutton", push_button, 64, 96},
    {"city_waitsign", wait_sign, 192, 128},
};

}  // namespace

}  // namespace art

/*
 * Paints a giant's camp: fire, kettle, toasting stick and log, then his tent from inside and
 * outside, his waking face, his feet and his boot, and a spark. Fire, kettle and log take measures
 * from the size of the picture they are given, the others use fixed figures. Tent wall and canvas
 * share one origin and so fit over each other. Glowing things are drawn without an outline, which
 * has to be set again before the solid things that follow in the same picture.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Somebody much larger has made a fire for the night, and left his supper on a stick over it.
namespace art {

namespace {

constexpr Color glow = rgb(255, 214, 130), canvas = rgb(232, 128, 70), twig = rgb(124, 82, 74),
                soft = rgb(255, 238, 226), toasted = rgb(232, 168, 96);

void flames(Drawing& d, const Moment& m) {
    // Flames, logs and sparks are all measured from here, upwards being negative.
    const Point foot{m.width / 2, m.height - 6};
    d.outline = 0;
    d.ellipse(foot + Point{0, -170}, 215, 230, orange).see_through(0.3).soft(40).detail();
    constexpr double tips[] = {190, 330, 460, 350, 210};
    // From the largest to the smallest, as each covers the middle of the one before.
    const struct {
        double size;
        Color color;
    } tongues[] = {{1, red}, {0.8, orange}, {0.58, honey}, {0.34, cream}};
    for (const auto& [size, color] : tongues) {
        std::vector<Point> outline{foot + Point{-205 * size, 0}};
        for (int i = 0; i < 9; ++i) {  // up and down, from tip to tip
            // Even points are tips, odd ones the dips between two, at 72 percent of the lower
            // neighbour: between 190 and 330 that is 136.8. At i = 8 just tips[4] is read, since
            // the other branch, which would reach past the end, isn't evaluated.
            const double high = i % 2 ? std::min(tips[i / 2], tips[i / 2 + 1]) * 0.72 : tips[i / 2];
            // size is part of the phase, so the four flames don't sway as one. Tips swing by 20,
            // dips by 6.
            const double sway = m.wave(1, i * 0.37 + size) * (i % 2 ? 6 : 20);
            outline.push_back(foot + Point{(i - 4) * 50 + sway, -high - m.wave(2, i * 0.21) * 18} * size);
        }
        outline.push_back(foot + Point{205 * size, 0});
        d.polygon(outline, color, 12 * size).fade(lit(color, 0.25)).detail();
    }
    d.outline = 2.2;
    for (int i = 0; i < 4; ++i) {  // what burns
        // Each log starts low on one side and ends high on the other: the first from 230 on the
        // right to 120 on the left. The sides alternate, so they cross.
        const double side = i % 2 ? 1 : -1;
        d.part();
        d.line_to(foot + Point{-side * (230 - i * 26), -8},
                  foot + Point{side * (120 - i * 18), -66.0 - i * 10}, 17, i % 2 ? bark : cocoa)
            .depth(7);
        d.circle(foot + Point{-side * (230 - i * 26), -8}, 12, tan).flat();
    }
    for (int i = 0; i < 14; ++i) {  // sparks
        // fmod keeps the fraction, so a spark that has reached the top starts again below: 0.7 at
        // beat 0.5 gives 0.2. On its way it climbs from 120 to 390 and shrinks from 4.5 to 1.
        const double up = std::fmod(scatter(i) + m.beat, 1);
        d.circle(foot + Point{(scatter(i, 1) - 0.5) * 380, -120 - up * 270}, 3.5 * (1 - up) + 1, glow)
            .detail();
    }
}

void kettle(Drawing& d, const Moment& m) {  // on a chain from three poles
    for (const double x : {-1.0, 0.0, 1.0})
        d.line_to({m.width / 2, 26}, {m.width / 2 + x * 250, m.height - 4}, 8, x == 0 ? bark : cocoa);
    d.part();
    // Links are 24 high and 19 apart, so each laps 5 over the next; narrow and wide ones take
    // turns, as in a chain seen from the side.
    for (int link = 0; link < 28; ++link)
        d.ellipse({m.width / 2, 34 + link * 19.0}, link % 2 ? 4 : 8, 12, steel);
    d.part();
    d.box(m.width / 2 - 95, 577, m.width / 2 + 95, 703, slate, 34).depth(22);
    d.box(m.width / 2 - 95, 577, m.width / 2 + 95, 596, steel, 7).flat();
}

void stick(Drawing& d, const Moment&) {
    const half::InRoom cells{25, 34};
    const std::vector<Point> top{{26, 54}, {36, 54}, {46, 49}, {56, 49}, {70, 42}, {82, 42}};
    // A copy, so that the loop can add to it while it walks through top.
    std::vector<Point> outline = cells(top);
    // Goes back from right to left along the lower side; in the same order as above, the outline
    // would cross itself. Points move 1 to the right and 1.55 down, (70, 42) to (71, 43.55), but
    // the end at 82 moves straight down, to be cut off upright.
    for (auto point = top.rbegin(); point != top.rend(); ++point)
        outline.push_back(cells(point->x + (point->x > 80 ? 0 : 1), point->y + 1.55));
    const Shape& wood = footing(d, outline, twig, 2).depth(4);
    for (int i = 0; i < 12; ++i)
        d.line_to(cells(28.0 + i * 4.6, 40), cells(27.0 + i * 4.6, 55), 1, shaded(twig)).detail().on(wood);
    d.part();
    const Shape& first = cells.box(d, 49, 46, 52, 49.6, soft, 9).depth(7);
    // Centred on the right edge, so half of it would hang in the air without on().
    d.ellipse(cells(52, 48), 10, 22, toasted).soft(5).detail().on(first);
    for (const double x : {50.0, 51.2}) d.circle(cells(x, 47.2), 3, ink).detail();
    d.stroke(curve({cells(50.1, 48.1), cells(50.6, 48.4), cells(51.1, 48.1)}), std::vector<double>(11, 1.3),
             ink)
        .detail();
    d.part();
    const Shape& second =  // which has burnt, and drips
        footing(d,
                cells({{72, 36.6},
                       {73, 36},
                       {75, 36},
                       {76, 36.6},
                       {76, 40.4},
                       {75.4, 41},
                       {74.8, 40.2},
                       {74, 40.9},
                       {73.2, 40.2},
                       {72.6, 41},
                       {72, 40.4}}),
                soft, 6)
            .depth(7);
    d.ellipse(cells(74, 40.6), 40, 22, toasted).soft(7).detail().on(second);
    for (const double x : {73.2, 74.8}) d.circle(cells(x, 37.8), 6, cream).flat();
    for (const double x : {73.4, 75.0}) d.circle(cells(x, 38), 2.6, ink).detail();
    d.ellipse(cells(74.1, 39.1), 5, 7, brick).detail();
}

void log_on_end(Drawing& d, const Moment& m) {
    // The box follows the picture's size, but the seven lines of bark stay 18 apart, from 12 to
    // 120. A much wider log needs more of them.
    const Shape& wood = d.box(1, 8, m.width - 1, m.height - 1, cocoa, 5).depth(18);
    for (int i = 0; i < 7; ++i)
        d.line_to({12 + i * 18.0, 20}, {10 + i * 18.0, m.height}, 2, bark).detail().on(wood);
    d.part();
    d.ellipse({m.width / 2, 10}, m.width / 2 - 2, 9, tan).flat();
    d.ellipse({m.width / 2, 10}, m.width / 4, 4, cocoa).detail();
}

// For the tent from inside and for its canvas. Both have their middle at 133 and reach 17 to
// either side.
constexpr half::InRoom tent{114, 32};

void inside(Drawing& d, const Moment&) {  // a lantern, and who sleeps beside it
    d.outline = 0;
    const Shape& wall = d.polygon(tent({{116, 56}, {133, 35}, {150, 56}}), rgb(255, 196, 112), 2)
                            .fade(rgb(232, 126, 84))
                            .detail();
    // The light comes right after the wall and is tied to it, so it falls behind the lantern and
    // the sleeper.
    d.circle(tent(133, 44), 130, cream).see_through(0.35).soft(40).detail().on(wall);
    d.outline = 2.2;
    d.line_to(tent(133, 36), tent(133, 40.4), 1.5, bark);
    d.part();
    tent.box(d, 132, 40.4, 134, 42.8, lemon, 5).flat();
    d.part();
    const Shape& bag =
        d.polygon(tent({{120, 56}, {120, 52.6}, {124, 51}, {134, 52}, {135, 56}}), teal, 9).depth(10);
    for (int i = 0; i < 6; ++i)
        d.line_to(tent(121.0 + i * 2.4, 50), tent(120.6 + i * 2.4, 56), 1.4, shaded(teal)).detail().on(bag);
    d.part();
    d.blob(tent({{116.6, 56}, {117, 52.4}, {119.4, 51.4}, {121.4, 53}, {121.4, 56}}), skin).depth(5);
    d.polygon(tent({{117.4, 52.6}, {121, 52.8}, {122.6, 49.6}}), red, 5).depth(4);
    d.circle(tent(122.6, 49.6), 7, cream).flat();
    d.circle(tent(117.2, 54), 6, rose).flat();
}

void woken(Drawing& d, const Moment& m) {  // his eyes and his mouth, for the escape
    paint_eyes(d, {84, 62}, 41, 38, {0.5 * m.wave(), -0.2});
    d.part();
    d.ellipse({84, 118}, 24, 17 + m.wave(2) * 7, brick).flat();
    d.ellipse({84, 126}, 12, 6, rose).detail();
}

void tent_canvas(Drawing& d, const Moment&) {
    for (const double side : {-1.0, 1.0}) {
        // Counts from the middle pole outwards, so one set of figures serves both halves: x = 17
        // is 116 on the left and 150 on the right.
        const auto at = [&](double x, double y) { return tent(133 + side * x, y); };
        d.part();
        d.line_to(at(16.6, 51), at(18.6, 56), 1.4, cream);  // a rope
        d.part();
        const Shape& roof = footing(d, {at(17, 51), at(0, 34), at(0, 37), at(17, 54)}, canvas, 1).depth(5);
        // The roof falls one cell for each cell outwards, so both coordinates take the same step
        // of 3.4. Stripes are longer than the canvas is thick, and on() ties them to it.
        for (int i = 0; i < 5; ++i)
            d.line_to(at(15.0 - i * 3.4, 46.0 - i * 3.4), at(15.0 - i * 3.4, 54.0 - i * 3.4), 9,
                      rgb(250, 222, 170))
                .detail()
                .on(roof);
    }
    d.part();
    d.line_to(tent(133, 37), tent(133, 34), 3, honey);
}

void feet(Drawing& d, const Moment& m) {  // as high as one jumps, and as wide
    for (const double x : {26.0, 70.0}) {
        d.part();
        // The feet reach from 2 to 50 and from 46 to 94: the second laps a little over the first.
        d.box(x - 24, 18, x + 24, 95, skin, 16).depth(8);
        // From left to right the toes shrink from 8 to 5.6, and each wriggles a little later than
        // the one before.
        for (int toe = 0; toe < 4; ++toe)
            d.circle({x - 17 + toe * 11, 18 + m.wave(1, toe * 0.1 + x / 90) * 4}, 8.0 - toe * 0.8, skin)
                .flat();
    }
    d.line_to({2, 90}, {94, 90}, 5, teal).flat();
}

void boot(Drawing& d, const Moment&) {
    d.polygon({{4, 2}, {50, 2}, {52, 44}, {88, 56}, {95, 84}, {4, 84}}, rgb(176, 104, 70), 6).depth(10);
    for (int i = 0; i < 4; ++i) d.line_to({42, 14.0 + i * 11}, {58, 10.0 + i * 12}, 2.5, cream).detail();
    d.part();
    d.box(2, 82, 95, 95, bark, 3).flat();
    d.part();
    d.stroke(curve({{8, 4}, {26, -6}, {48, 4}}), std::vector<double>(11, 5), red);  // a sock in it
}

void spark(Drawing& d, const Moment& m) {
    d.outline = 0;
    // Goes by the frame, not by the beat: 0 is lemon with a radius of 5, 1 is orange with 6.5.
    // From frame 5 on it would be 12.5 and pass the edge, as its middle is at 12.
    d.circle({12, 12}, 5 + 1.5 * m.frame, m.frame % 2 ? orange : lemon).flat();
}

const Table<Motif> pictures{
    {"alp_campspark", spark},       {"alp_campfire", flames},       {"alp_campkettle", kettle},
    {"alp_toaststick", stick},      {"alp_camplog", log_on_end},    {"alp_campinside", inside},
    {"alp_campwoken", woken},       {"alp_campflaps", tent_canvas}, {"alp_campfeet", feet, 96, 96},
    {"alp_campboot", boot, 96, 96},
};

}  // namespace

}  // namespace art

/*
 * Paints a ship's decks as separate pictures, each made by a function that takes a drawing and a
 * moment and stands under a sprite name in the closing table. The big scenes write their points in
 * room coordinates through one of three shared origins, while the bore, the eyes and the score
 * board work straight in picture units. Order matters: later pieces cover the ends and joins of
 * earlier ones. Helpers repeat a motif, such as a wheel or a stretch of water, and rely on the
 * caller for the order of points.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Three decks of the galleon: what sloshes in the lowest, the cannon above it, and where the crew plays
// skittles
namespace art {

namespace {

constexpr Color iron = rgb(70, 78, 104), brass = rgb(226, 168, 78), oak = rgb(160, 108, 78),
                bilge_green = rgb(74, 152, 146), deep_bilge = rgb(36, 84, 104), spray = rgb(222, 246, 240),
                boat_red = rgb(206, 84, 72), lane = rgb(226, 172, 112);

// Each pair lies at or before the smallest x and y its scene uses: the alley's floor begins at x
// 6, the water at x 0. Changing a pair shifts the whole scene at once.
constexpr half::InRoom gun{26, 24}, bilge{0, 60}, alley{6, 2};

// The top is raised by 0.1, so the brass stands a little proud of the iron when a caller passes
// the edge itself, such as 36 for the step from 90 to 126.
void band(Drawing& d, double x, double top, double low, double wide = 1.6) {
    d.part();
    gun.box(d, x, top - 0.1, x + wide, low, brass, 4).depth(5);
}

// Each spoke is a line through the hub from rim to rim, so four turns of 45 degrees give eight
// arms. The hub comes last and hides the crossing.
void wheel(Drawing& d, double x) {
    d.part();
    d.circle(gun(x, 50.6), 54, oak).depth(10);
    d.circle(gun(x, 50.6), 40, shaded(oak, 0.15)).flat();
    for (int spoke = 0; spoke < 4; ++spoke)
        d.line_to(gun(x, 50.6) + towards(spoke * 45) * 40, gun(x, 50.6) - towards(spoke * 45) * 40, 4, oak)
            .flat();
    d.part();
    d.circle(gun(x, 50.6), 12, brass).depth(4);
}

void cannon(Drawing& d, const Moment&) {
    d.part();  // balls for it, in a heap that one runs up
    footing(d, {gun(163, 47), gun(164, 47), gun(178, 54), gun(163, 54)}, shaded(iron, 0.2), 2).depth(8);
    // Rows hold 2, 4, 6 and 8 balls, 20 in all. Each row is 1.8 lower and reaches 3.6 further
    // right, the same slope as the footing's edge, which drops 7 over 14.
    for (int row = 0; row < 4; ++row)
        for (int ball = 0; ball < 2 + row * 2; ++ball)
            d.circle(gun(164.2 + ball * 1.8, 48.5 + row * 1.8), 13, lit(iron, 0.1)).depth(4);
    d.part();
    d.circle(gun(31, 51), 48, iron).depth(12);
    d.part();
    // Breech and lower wall are one piece. Its floor at 47 and the upper wall's underside at 41
    // leave a passage of 6 between them, in which the old balls and the mop lie.
    const Shape& tube = footing(d,
                                {gun(34, 54), gun(54, 34), gun(58, 34), gun(58, 41), gun(56, 41), gun(56, 47),
                                 gun(164, 47), gun(164, 50), gun(150, 54)},
                                iron, 2)
                            .depth(20);
    d.line_to(gun(38, 52.4), gun(55, 35.8), 5, lit(iron, 0.3)).detail().on(tube);
    d.part();
    footing(d,
            {gun(64, 34), gun(86, 34), gun(90, 36), gun(126, 36), gun(130, 38), gun(162, 38), gun(162, 41),
             gun(64, 41)},
            iron, 2)
        .depth(16);
    // Each highlight follows one step of the upper wall, just under its edge: tops at 34, 36 and
    // 38 give lines at 34.9, 36.9 and 38.8. Move a step and its line has to move too.
    for (const auto& [from, to, y] :
         {std::array{66.0, 85.0, 34.9}, {91.0, 125.0, 36.9}, {131.0, 156.0, 38.8}})
        d.line_to(gun(from, y), gun(to, y), 4, lit(iron, 0.3)).detail();
    // The tops follow the stepped wall. The bands at 92, 120 and 158 come back on the lower wall
    // at the same x, so that each seems to run round the whole barrel.
    band(d, 68, 32, 41, 2), band(d, 92, 36, 41), band(d, 120, 36, 41), band(d, 140, 38, 41);
    band(d, 158, 35, 41, 4), band(d, 158, 47, 51, 4);
    band(d, 92, 47, 53), band(d, 120, 47, 53);
    d.part();  // what lies in it since the last war
    for (const double x : {135.0, 79.0}) d.circle(gun(x, 46), 17, shaded(iron, 0.35)).depth(6);
    d.part();
    gun.box(d, 97.4, 41, 102.6, 46, oak, 3).depth(9);
    gun.box(d, 97, 43.6, 103, 46, rose, 10).depth(6);  // the mop
    d.part();
    // The carriage starts at 50 and so covers the lower ends of the two bands that reach down to
    // 53; the wheels then go over the carriage.
    gun.box(d, 60, 50, 150, 54, oak, 4).depth(10);
    for (const double x : {66.0, 106.0, 144.0}) wheel(d, x);
}

// Black with powder, but for the daylight at its end
void bore(Drawing& d, const Moment& m) {
    d.outline = d.inner_outline = 0;
    const Color soot = rgb(44, 38, 62);
    d.box(0, 0, m.width, m.height, soot).detail();
    // Place and length depend on the index alone, with a different second number for each, so the
    // scratches stay put from one moment to the next. A scatter of 0.5 gives a length of 55.
    for (int scratch = 0; scratch < 40; ++scratch) {
        const Point at{m.width * scatter(scratch, 1), m.height * scatter(scratch, 2)};
        d.line_to(at, at + Point{30 + 50 * scatter(scratch, 3), 0}, 2, lit(soot, 0.1));
    }
}

// It sleeps until somebody comes running into it.
void gun_eyes(Drawing& d, const Moment& m) {
    // Two sprite names share this function, and this question tells the shut eyes from the open
    // ones. The lids are slightly larger than the eyes, 49 against 46.
    const bool lids = m.says("lids");
    for (const double x : {62.0, 158.0}) {
        d.part();
        if (lids) {
            d.circle({x, 70}, 49, lit(iron, 0.12)).depth(8);
            d.stroke(curve({{x - 36, 76}, {x, 92}, {x + 36, 76}}), {6}, ink).detail();
        } else {
            d.circle({x, 70}, 46, cream).depth(8);
            // The pupil rests 14 to the right and sways by 8. With the wave at 1 its far edge is
            // about 37 from the centre, still inside the 46 of the eye.
            d.circle({x + 14 + 8 * m.wave(), 74}, 15, ink).detail();
        }
    }
}

// The outline has to give the surface first, from left to right, and the two bottom corners last,
// for those two are cut off to get the crest. Fewer than two points would be out of range.
void water(Drawing& d, std::vector<Point> outline) {
    // Copied before the outline is moved into the polygon, since nothing can be relied on in it
    // afterwards.
    std::vector<Point> crest(outline.begin(), outline.end() - 2);
    d.part();
    const Shape& body = d.polygon(std::move(outline), bilge_green, 1).fade(deep_bilge).detail();
    // The crest is repeated at 5, 27, 49, 71 and 93 below itself. The first copy is the thick line
    // of foam, the others are thin and pale green.
    for (int deep = 0; deep < 5; ++deep) {
        std::vector<Point> line = crest;
        for (Point& each : line) each = each + Point{0, 5.0 + deep * 22};
        d.stroke(line, std::vector<double>(line.size(), deep ? 2 : 6), deep ? lit(bilge_green, 0.22) : spray)
            .detail()
            .on(body);
    }
}

// Spray on a wave that breaks at x, and down its face
void breaker(Drawing& d, double x, double crest, int drops) {
    d.part();
    // Foam runs left from the breaking edge, one unit a drop, so the count should suit the flat
    // top of the wave: 9 for the one from 136 to 142, 4 for the one from 32 to 35.
    for (int drop = 0; drop < drops; ++drop)
        d.circle(bilge(x + 0.6 - drop, crest + 0.7 - 0.2 * (drop % 2)), 10 + drop % 3 * 3, spray).depth(3);
    // Six shrinking drops spread from 2 below the crest down to 70, whatever the crest: from 62
    // they start at 64 and fall 1.2 at a time.
    for (int drop = 0; drop < 6; ++drop)
        d.circle(bilge(x + 0.4 + 0.3 * std::sin(drop), crest + 2 + drop * (68 - crest) / 5), 11 - drop, spray)
            .depth(3);
}

void sloshing(Drawing& d, const Moment&) {
    water(d, {bilge(0, 70), bilge(20, 70), bilge(32, 64), bilge(35, 64), bilge(35, 78), bilge(0, 78)});
    water(d, {bilge(35, 70), bilge(58, 70), bilge(58, 78), bilge(35, 78)});
    water(d,
          {bilge(110, 72), bilge(116, 72), bilge(136, 62), bilge(142, 62), bilge(142, 78), bilge(110, 78)});
    water(d, {bilge(142, 72), bilge(200, 72), bilge(200, 78), bilge(142, 78)});
    breaker(d, 142, 62, 9), breaker(d, 35, 64, 4);
    // Comes after the breakers and overlaps the water on its left by 2, from 56 to 58, so no gap
    // shows there. The boat then floats on it.
    water(d, {bilge(56, 70), bilge(110, 71), bilge(110, 78), bilge(56, 78)});
    d.part();  // the rowers' boat
    const Shape& boat = footing(d,
                                {bilge(55, 70), bilge(56, 70), bilge(62, 67), bilge(102, 67), bilge(106, 65),
                                 bilge(110, 65), bilge(110, 71), bilge(104, 73), bilge(62, 73)},
                                oak, 3)
                            .depth(14);
    // The same five points as the boat's upper edge, 0.8 or 0.9 lower; a new hull shape needs both
    // lists changed.
    d.stroke({bilge(56, 70.8), bilge(62, 67.9), bilge(102, 67.9), bilge(106, 65.9), bilge(110, 65.9)}, {9},
             boat_red)
        .detail()
        .on(boat);
    for (const double plank : {70.0, 71.4})
        d.line_to(bilge(59, plank), bilge(108, plank), 2, shaded(oak, 0.2)).detail().on(boat);
    for (const double x : {68.0, 86.0, 100.0}) {
        d.part();
        d.stroke({bilge(x, 66.6), bilge(x - 5, 74.6)}, {5, 5}, lit(oak, 0.3));
        d.ellipse(bilge(x - 5.4, 75.4), 13, 30, lit(oak, 0.3), 32).depth(4);
    }
    d.part();
    bilge.box(d, 80, 65, 82, 67.4, boat_red, 4).depth(6);  // lunch
    d.part();
    bilge.box(d, 98, 65, 100, 67.4, teal, 4).depth(6);  // and supper
    d.part();
    bilge.box(d, 172, 70, 174, 72.4, steel, 5).depth(7);  // somebody has begun to bail
    d.stroke(curve({bilge(172.2, 70), bilge(173, 68.8), bilge(173.8, 70)}), {2}, steel);
}

void skittle_alley(Drawing& d, const Moment&) {
    footing(d, {alley(6, 14), alley(58, 14), alley(58, 26), alley(6, 26)}, lane, 1).depth(14);
    d.part();
    const Shape& boards =
        footing(d,
                {alley(64, 14), alley(84, 14), alley(100, 22), alley(112, 22), alley(120, 18), alley(123, 18),
                 alley(123, 22), alley(200, 22), alley(200, 26), alley(64, 26)},
                lane, 1)
            .depth(14);
    // The lines run from 12 to 27, beyond the boards at both ends, so none needs its own height
    // where the floor slopes or rises.
    for (double x = 66; x < 200; x += 5)
        d.line_to(alley(x, 12), alley(x, 27), 1.5, shaded(lane, 0.14)).detail().on(boards);
    for (const double x : {103.0, 106.0, 109.0, 127.0, 130.0, 133.0})
        d.polygon({alley(x, 23), alley(x + 1.6, 24), alley(x, 25), alley(x + 0.5, 24)}, brick, 1).detail();
    d.part();  // the one that never falls
    d.blob({alley(176, 22.3), alley(175.8, 20.8), alley(176.5, 19.4), alley(176.4, 18.4), alley(177, 17.9),
            alley(177.6, 18.4), alley(177.5, 19.4), alley(178.2, 20.8), alley(178, 22.3)},
           cream)
        .depth(6);
    alley.box(d, 176.5, 19, 177.5, 19.5, red, 1).detail();
    d.part();  // where the balls come back
    alley.box(d, 104, 20, 106, 22.4, oak, 5).depth(6);
    // One list serves two places: x below 30 means the three big balls on the near floor, the rest
    // are the small ones on top of the return.
    for (const double x : {20.0, 23.0, 26.0, 104.6, 105.6})
        d.circle(alley(x, x < 30 ? 13 : 20), x < 30 ? 16 : 8, iron).depth(4);
    d.part();
    // The same four corners as the hump in the boards, laid over it in red.
    footing(d, {alley(112, 22), alley(120, 18), alley(123, 18), alley(123, 22)}, boat_red, 2).depth(7);
}

// The sea has won every game so far.
void score_board(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    for (const double x : {40.0, w - 40}) d.line_to({x, -8}, {x, 20}, 4, brass);
    d.part();
    d.box(2, 14, w - 2, h - 2, shaded(oak, 0.4), 12).depth(9);
    for (int row = 0; row < 2; ++row) {
        // The two rows always lie 8 apart, as the step is 8 more than the height. At a height of
        // 200 they run from 30 to 100 and from 108 to 178.
        const double y = 30 + row * (h - 44) / 2, high = (h - 60) / 2;
        d.part();
        if (row == 0) {  // a bone for the crew, and a wave for the sea
            d.line_to({34, y + high / 2}, {70, y + high / 2}, 6, cream).flat();
            for (const double x : {32.0, 72.0})
                for (const double side : {-6.0, 6.0}) d.circle({x, y + high / 2 + side}, 7, cream).flat();
        } else {
            d.stroke(curve({{24, y + 30}, {36, y + 16}, {50, y + 30}, {64, y + 16}, {78, y + 30}}), {5}, sky)
                .flat();
        }
        for (int game = 0; game < 6; ++game) {
            // Six tiles share what is left after 116, each with a gap of 8. A width of 416 gives
            // steps of 50 and tiles of 42, the last ending at 392. The width must exceed 164, or
            // no tile is left.
            const double x = 100 + game * (w - 116) / 6, wide = (w - 116) / 6 - 8;
            d.box(x, y, x + wide, y + high, cream, 4).flat();
            const Point at{x + wide / 2, y + high / 2};
            // Noughts for the crew and crosses for the sea, in every column.
            if (row == 0) {
                d.ellipse(at, 9, 13, cocoa).detail();
                d.ellipse(at, 5, 9, cream).detail();
            } else {
                d.line_to(at - Point{11, 12}, at + Point{11, 12}, 3.5, red).detail();
                d.line_to(at + Point{-11, 12}, at + Point{11, -12}, 3.5, red).detail();
            }
        }
    }
}

// Only functions that take just a drawing and a moment fit here; the helpers with further
// arguments are reached through them.
const Table<Motif> pictures{{"spr_plagecannon", cannon},     {"spr_plagebore", bore},
                            {"spr_plagegunlids", gun_eyes},  {"spr_plageguneyes", gun_eyes},
                            {"spr_plagesloshing", sloshing}, {"spr_plagealley", skittle_alley},
                            {"spr_plagescores", score_board}};

}  // namespace

}  // namespace art

// A tower on its last day, and everybody who has come to see that

#include <cmath>

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

constexpr Color masonry = rgb(92, 78, 140), roof = rgb(196, 72, 84), evening = rgb(255, 200, 144);

// Six storeys in a pile, each with a mind of its own about where down is
void storeys(Drawing& d, Point foot, double size, double lean) {
    // The loop below takes walls[i] without wrapping round, so its bound of 5 and this list must
    // change together.
    constexpr Color walls[] = {masonry, tan, leaf, steel, grape};
    Point at = foot;
    // The angle is measured from upright, not from the storey below, so each storey starts again
    // from the caller's placement. With a lean of 11 they stand at 4.4, 7.15, 12.1, 19.25 and 22
    // degrees and the roof at 26.95; with 0 all are straight.
    double angle = lean * 0.4;
    for (int i = 0; i < 5; ++i) {
        const double half = (40 - i * 4) * size, high = 44 * size;
        const Placement before = d.place;
        d.place = before.at(at).turned(angle);
        d.part();
        d.box(-half, -high, half, 2, mix(walls[i], masonry, 0.45), 2).depth(6 * size);
        d.box(-half - 5 * size, -high - 4 * size, half + 5 * size, -high + 4 * size, lit(masonry, 0.35), 2)
            .flat();
        // The middles of the windows follow the width of the storey, but their own width doesn't.
        // At size 1 the fifth storey has a half of 24, and a side window begins at 13.2 - 6 = 7.2,
        // just 1.2 from the middle one. A narrower storey would soon make them overlap.
        for (const double x : {-0.55, 0.0, 0.55})
            d.box(x * half - 6 * size, -30 * size, x * half + 6 * size, -12 * size, i % 2 ? honey : lemon,
                  4 * size)
                .flat();
        d.place = before;
        // This is the middle of the storey's top edge in the caller's coordinates, where the next
        // one gets its foot. It needs the angle that was just drawn, so the angle may grow only
        // after this step.
        at = at + Point{high * std::sin(angle * degrees), -high * std::cos(angle * degrees)};
        angle += lean * (0.25 + 0.2 * (i % 3));
    }
    const Placement before = d.place;
    d.place = before.at(at).turned(angle);
    d.part();
    d.polygon({{-32 * size, 2}, {0, -56 * size}, {32 * size, 2}}, roof, 2).depth(8 * size);
    d.line_to({0, -56 * size}, {0, -78 * size}, 1.6 * size, ink).flat();
    d.polygon({{0, -78 * size}, {24 * size, -71 * size}, {0, -64 * size}}, honey).flat();
    d.place = before;
}

// What the last gate shows is what is about to happen: it has three layers, like the view through every gate.
void view_of_tower(Drawing& d, const Moment& m) {
    // The frame number chooses a layer here, not a moment in time. The two in front don't fill
    // their picture, so what lies behind can show.
    if (m.frame == 0) {
        d.box(-9, -9, m.width + 9, m.height + 9, night).fade(evening).detail();
        for (int i = 0; i < 14; ++i)
            d.circle({scatter(i) * m.width, scatter(i, 1) * m.height * 0.5}, 1.2, cream).detail();
    } else if (m.frame == 1) {
        for (int i = 0; i < 7; ++i) {
            const double x = i * 32.0, high = 30 + 34 * scatter(i, 2);
            d.box(x, m.height - high, x + 24, m.height + 9, mix(masonry, evening, 0.5)).detail();
        }
    } else {
        d.box(-9, m.height - 14, m.width + 9, m.height + 9, shaded(masonry, 0.4)).flat();
        storeys(d, {m.width * 0.42, m.height - 12.0}, 0.62, 11);
        d.part();  // somebody has put a stick under it
        d.line_to({m.width * 0.86, m.height - 14.0}, {m.width * 0.68, m.height * 0.52}, 2.6, tan);
    }
}

// A model of the tower, as proud as on the day when it was opened
void model(Drawing& d, const Moment& m) {
    d.box(24, m.height - 70, m.width - 24, m.height + 4, cocoa, 4).depth(12);
    d.box(14, m.height - 82, m.width - 14, m.height - 62, lit(cocoa, 0.2), 3).flat();
    d.box(m.width / 2 - 34, m.height - 50, m.width / 2 + 34, m.height - 26, honey, 3).flat();
    // With no lean the storeys rise 5 * 44 = 220 and the flagpole ends 78 above them, so its tip
    // is at m.height - 380. A lower picture would lose it.
    storeys(d, {m.width / 2.0, m.height - 82.0}, 1, 0);
}

void mirage(Drawing& d, const Moment& m) {
    constexpr Color rock = rgb(150, 78, 66), edge = rgb(96, 206, 178);
    d.outline = d.inner_outline = 0;
    for (int strip = 0; strip < 12; ++strip) {  // hot air moves each strip by itself
        // The shift is at most 5 and the box reaches 8 past both sides, so the edges stay covered;
        // the extra 0.6 in height closes the seams. Twelve strips of 8 fill 96, whatever m.height
        // is.
        const double shift = 5 * std::sin((m.beat + strip / 6.0) * 360 * degrees), y = strip * 8.0;
        d.box(shift - 8, y, m.width + shift + 8, y + 8.6, strip ? mix(rock, evening, strip / 16.0) : edge)
            .detail()
            .see_through(strip ? 0.85 - strip * 0.05 : 1);
    }
    for (const double x : {40.0, 132.0, 214.0})
        d.line_to({x + 6 * m.wave(), 30}, {x + 26 - 6 * m.wave(), 30}, 1.8, lit(rock, 0.3)).detail();
}

// Everybody is there, also who has lost against the hero.
void fan(Drawing& d, Point at, int who, double jump) {
    // who must not be negative, since it picks from the lists by remainder. 5 gives a sea coat, a
    // lemon face (15 % 7 = 1) and the pointed head (5 % 3 = 2).
    constexpr Color coats[] = {red, teal, honey, grape, leaf, sea, orange, rose};
    constexpr Color faces[] = {tan, lemon, skin, mint, cocoa, rose, cream};
    const Color coat = mix(coats[who % 8], masonry, 0.3), face = mix(faces[who * 3 % 7], masonry, 0.2);
    // at is a copy, so the caller's point stays. The elbows and hands take off jump a second time:
    // at 9 the body rises 9 and the hands 18, while the shoulders keep to the body.
    at.y -= jump;
    d.part();
    for (const double side : {-1.0, 1.0})
        d.stroke(
            {at + Point{side * 14, 18}, at + Point{side * 25, -4 - jump}, at + Point{side * 21, -26 - jump}},
            {5, 4.5, 4}, coat);
    d.box(at.x - 19, at.y + 6, at.x + 19, at.y + 70, coat, 12).depth(6);
    d.part();
    if (who % 3 == 0)
        d.box(at.x - 15, at.y - 26, at.x + 15, at.y + 12, face, 7).depth(4);
    else if (who % 3 == 1)
        d.circle(at + Point{0, -7}, 19, face).depth(4);
    else
        d.polygon({{at.x - 20, at.y + 12}, {at.x, at.y - 34}, {at.x + 20, at.y + 12}}, face, 6).depth(4);
    for (const double side : {-6.0, 6.0}) d.circle(at + Point{side, -6}, 2.4, ink).detail();
    d.ellipse(at + Point{0, 4}, 5, 2 + jump * 0.3, brick).detail();
}

void crowd(Drawing& d, const Moment& m) {
    d.outline = 1.6;
    for (int row = 0; row < 2; ++row) {
        const double foot = m.height - 76 + row * 44.0;
        for (int i = 0; i < 7 - row; ++i) {
            // The absolute value makes a bounce out of the sine, and half a turn for a beat of 1
            // ends where it began. A jump is 9 at most and a standing body reaches 18 below the
            // wall's top edge, so its lower end stays hidden.
            const double jump = 9 * std::abs(std::sin((m.beat + scatter(i, row)) * 180 * degrees));
            fan(d, {34 + i * 53.0 + row * 26, foot - 52}, i * 5 + row * 3 + int(m.width) % 7, jump);
        }
        d.part();
        d.box(4, foot, m.width - 4, foot + 46, row ? shaded(masonry, 0.25) : masonry, 3).depth(8);
        for (double x = 24; x < m.width - 20; x += 48) d.circle({x, foot + 22}, 6, row ? honey : rose).flat();
    }
}

void chain(Drawing& d, const Moment& m) {
    // Links are counted from the bottom. A height of 72 gives four, at 63, 45, 27 and 9. A
    // multiple of 36 ends on a link seen from the side, so copies can be stacked.
    for (int i = 0; i * 18 < m.height; ++i) {
        const double y = m.height - 9.0 - i * 18;
        if (i % 2)
            d.line_to({16, y - 7}, {16, y + 7}, 2.6, honey);
        else
            d.ellipse({16, y}, 7, 11, honey).flat();
    }
}

// Across the way, as for a winner
void ribbon(Drawing& d, const Moment& m) {
    d.line_to({32, 6}, {32, m.height + 4.0}, 4, smoke);
    d.circle({32, 8}, 8, red);
    d.part();
    d.stroke(curve({{32, 22}, {48 + 8 * m.wave(), 44}, {30, 66}, {46 - 8 * m.wave(), 92}}), {7, 7, 6, 4},
             honey)
        .flat();
}

void crack(Drawing& d, const Moment& m) {
    constexpr double arms[] = {20, 196, 118};  // one long one, and a branch
    d.outline = 0;
    for (int arm = 0; arm < 3; ++arm) {
        Point at{m.width / 2.0, m.height / 2.0};
        std::vector<Point> way{at};
        std::vector<double> wide{arm == 2 ? 2.4 : 4.2};
        for (int i = 1; i < 7; ++i) {
            // The swerve, up to 55 degrees if scatter runs from 0 to 1, is taken from the arm's
            // own direction and not from the last step, so a crack can't curl back on itself.
            at = at + towards(arms[arm] + 110 * (scatter(i, arm + 3) - 0.5)) * (arm == 2 ? 11 : 20);
            way.push_back(at);
            // There is one width for each point of way. The 0.4 keeps the tip from vanishing: 4.2
            // thins to 0.6 + 0.4 = 1 at the last step.
            wide.push_back(wide.front() * (1 - i / 7.0) + 0.4);
        }
        d.stroke(way, wide, ink).detail();
    }
}

// Around a view of a level that hung in the tower
void window(Drawing& d, const Moment& m) {
    const double right = m.width - 16.0, foot = m.height - 16.0;
    for (const double x : {8.0, m.width / 2.0, right + 8}) d.box(x - 7, 16, x + 7, foot, honey, 3).depth(4);
    for (const double y : {8.0, m.height * 0.45, foot}) d.box(0, y - 7, m.width, y + 8, honey, 3).depth(4);
    d.part();
    d.polygon({{m.width / 2.0 - 30, 8}, {m.width / 2.0, -6}, {m.width / 2.0 + 30, 8}, {m.width / 2.0, 30}},
              rose, 4);
}

// What comes down all the time: bricks, and now and then somebody's things
void rubble(Drawing& d, const Moment&) {
    d.outline = 1.4;
    const Placement before = d.place;
    for (int i = 0; i < 11; ++i) {
        d.part();
        d.place = before.at({40 + 400 * scatter(i, 4), 30 + i * 46.0}).turned(360 * scatter(i, 5));
        const double size = 7 + 9 * scatter(i, 6);
        if (i == 4) {  // a chair
            d.box(-14, -3, 14, 3, tan, 1);
            d.box(-14, -26, -9, 18, cocoa, 1);
            d.box(9, 0, 14, 18, cocoa, 1);
        } else if (i == 8) {  // a teapot, of all things
            d.circle({0, 0}, 13, rose);
            d.line_to({10, 2}, {23, -9}, 2.6, rose);
            d.circle({0, -14}, 3, honey);
        } else {
            d.box(-size, -size * 0.5, size, size * 0.5, i % 3 ? masonry : lit(masonry, 0.3), 1).depth(3);
        }
    }
    d.place = before;
}

void confetti(Drawing& d, const Moment& m) {
    constexpr Color papers[] = {rose, honey, mint, sky, orchid, lemon};
    d.outline = 0;
    const Placement before = d.place;
    for (int i = 0; i < 34; ++i) {
        // A whole turn for a beat of 1 brings every paper back to its own starting angle, so the
        // loop closes without a jerk.
        d.place =
            before.at({16 + 448 * scatter(i, 7), 8 + i * 15.5}).turned(360 * scatter(i, 8) + 360 * m.beat);
        d.box(-5, -2.5, 5, 2.5, papers[i % 6]).detail();
    }
    d.place = before;
}

const Table<Motif> pictures{
    {"spr_crumbling_confetti", confetti}, {"spr_crumbling_rubble", rubble},
    {"spr_crumbling_window", window},     {"spr_crumbling_mirage", mirage},
    {"spr_crumbling_crowd", crowd},       {"spr_crumbling_chain", chain},
    {"spr_crumbling_ribbon", ribbon},     {"spr_crumbling_crack", crack},
    {"spr_crumbling_model", model},       {"spr_gatebg_crumbling", view_of_tower},
};

}  // namespace

}  // namespace art

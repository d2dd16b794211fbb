/*
 * Paints the motifs of the museum's lower floor, from round signs and piles of luggage to the
 * skeleton of a dinosaur. The table at the end ties names to painters; a painter gets a Drawing to
 * fill and a Moment, from which it reads the frame, the height or the phase of a movement. Helpers
 * such as person(), arrow() and one_leg() build figures from a few points, with y growing
 * downwards. What is painted later lies over what came before, so the order of calls is part of a
 * picture. d.place shifts whatever is painted after it has been set.
 */
#include "game/stand_ins/art/motif.h"

// The museum's cloakroom, its machines, and who sleeps on the floor below
namespace art {

namespace {

// marble, velvet and gilt have the same values as in museum.cpp, but both files hold their own
// copy: whoever changes one has to change the other, or the floors no longer match.
constexpr Color bone = rgb(240, 230, 204), marble = rgb(236, 226, 206), velvet = rgb(184, 50, 58),
                gilt = rgb(226, 176, 76), leather = rgb(150, 92, 58);

// What isn't allowed: a red ring around whoever does it

void person(Drawing& d, Point feet, double lean = 0, double arms = 30) {
    // Built upwards from the feet: the hips are 18 above them, the neck 17 further on, the middle
    // of the head another 8. Angles are in degrees, 0 pointing down the picture and 180 up. With
    // feet at (48, 70) and no lean, that gives hips at 52, neck at 35 and head at 27. A lean tips
    // trunk and legs to the same side, so the figure bends at its hips and the feet leave the
    // given point.
    const Point hips = feet - Point{0, 18}, neck = hips + towards(180 - lean) * 17;
    for (const double leg : {-18.0, 18.0})
        d.line_to(hips, hips + towards(leg + lean) * 18, 3.5, ink).detail();
    d.line_to(hips, neck, 5, ink).detail();
    for (const double arm : {-arms, arms}) d.line_to(neck, neck + towards(arm) * 14, 2.8, ink).detail();
    d.circle(neck + towards(180 - lean) * 8, 6, ink).detail();
}

// The shaft ends at `to` and the tip goes 13 beyond it: an arrow from (28, 48) to (58, 48) has its
// point at x 71. way has length 1, and side is way turned by a right angle, for the two corners of
// the head. from and to must differ, since their distance is a divisor.
void arrow(Drawing& d, Point from, Point to, Color color) {
    const Point way = (to - from) * (1 / length(to - from)), side{way.y, -way.x};
    d.line_to(from, to, 4, color).detail();
    d.polygon({to + way * 13, to + side * 11, to - side * 11}, color).detail();
}

void stands(Drawing& d) { person(d, {48, 70}, 0, 12); }
void points(Drawing& d) { arrow(d, {28, 48}, {58, 48}, sea); }
void button(Drawing& d) {
    d.ellipse({48, 62}, 15, 9, red).detail();
    d.box(28, 62, 68, 72, ink, 2).detail();
    arrow(d, {48, 24}, {48, 36}, ink);
}
void feeds(Drawing& d) {
    d.polygon({{28, 30}, {68, 30}, {56, 46}, {40, 46}}, ink).detail();
    d.box(38, 46, 66, 62, ink, 3).detail();
    d.line_to({40, 22}, {56, 24}, 5, orange).detail();
    for (const double x : {58.0, 66.0, 72.0}) d.circle({x, 66}, 3.5, orange).detail();
}
void suitcase(Drawing& d) {
    d.box(28, 46, 68, 70, ink, 4).detail();
    d.stroke(curve({{40, 46}, {42, 40}, {54, 40}, {56, 46}}), {2, 2, 2, 2}, ink).detail();
    person(d, {48, 46}, 0, 70);
}
void two_people(Drawing& d) {
    for (const double x : {36.0, 60.0}) person(d, {x, 70}, 0, 10);
}
void over_rope(Drawing& d) {
    person(d, {48, 52}, 10, 80);
    d.stroke(curve({{26, 58}, {48, 72}, {70, 58}}), {3, 3, 3}, velvet).detail();
}
void staff(Drawing& d) {
    person(d, {48, 70}, 0, 40);
    d.box(38, 18, 58, 26, sea, 2).detail();
}
void slides(Drawing& d) {
    d.line_to({26, 36}, {72, 70}, 3, ink).detail();
    d.line_to({42, 42}, {54, 52}, 5, ink).detail();
    d.line_to({42, 42}, {46, 26}, 4.5, ink).detail();
    d.circle({47, 21}, 6, ink).detail();
}
void cheese(Drawing& d) {
    d.polygon({{26, 60}, {70, 60}, {70, 36}}, honey, 3).detail();
    for (const Point at : {Point{50, 54}, {62, 46}}) d.circle(at, 4, rust).detail();
}
void shouts(Drawing& d) {
    d.polygon({{28, 42}, {38, 42}, {54, 28}, {54, 68}, {38, 54}, {28, 54}}, ink, 1).detail();
    for (const double r : {10.0, 18.0})
        d.stroke(curve({{60, 48 - r}, {62 + r / 3, 48}, {60, 48 + r}}), {2.2, 2.2, 2.2}, ink).detail();
}
void socket(Drawing& d) {
    d.box(28, 28, 68, 68, ink, 8).detail();
    for (const double x : {40.0, 56.0}) d.circle({x, 48}, 4, cream).detail();
}
void sleeps(Drawing& d) {
    for (const double size : {1.0, 0.65, 0.45}) {
        // Dividing by size sends the smaller letters further right and up: size 1 starts at about
        // (40, 48), 0.65 at (52, 38) and 0.45 at (68, 26). The four points below are the corners
        // of a Z in the order a pen takes.
        const Point at{18 + 28 / size * 0.8, 66 - 18 / size};
        d.stroke({at, at + Point{16, 0} * size, at + Point{0, 18} * size, at + Point{16, 18} * size},
                 {2.6, 2.6, 2.6, 2.6}, ink)
            .detail();
    }
}
void keyhole(Drawing& d) {
    d.circle({48, 40}, 10, ink).detail();
    d.polygon({{44, 44}, {52, 44}, {58, 68}, {38, 68}}, ink).detail();
}
void barrel(Drawing& d) {
    d.ellipse({48, 48}, 17, 21, leather).detail();
    for (const double y : {38.0, 58.0}) d.line_to({32, y}, {64, y}, 2, ink).detail();
}
void rocket(Drawing& d) {
    d.polygon({{48, 20}, {60, 40}, {60, 60}, {36, 60}, {36, 40}}, ink, 4).detail();
    d.polygon({{40, 62}, {56, 62}, {48, 78}}, orange).detail();
}
void helmet(Drawing& d) {
    d.polygon({{32, 68}, {32, 38}, {48, 24}, {64, 38}, {64, 68}}, slate, 5).detail();
    d.box(38, 42, 66, 48, cream).detail();
}
void package(Drawing& d) {
    d.box(28, 34, 68, 68, tan, 1).detail();
    arrow(d, {48, 62}, {48, 46}, ink);
}
void mummy(Drawing& d) {
    d.polygon({{38, 24}, {58, 24}, {62, 40}, {56, 72}, {40, 72}, {34, 40}}, smoke, 5).detail();
    for (const double y : {36.0, 46.0, 56.0, 66.0}) d.line_to({35, y}, {61, y - 4}, 1.5, ink).detail();
}
void chili(Drawing& d) {
    d.stroke(curve({{34, 34}, {46, 48}, {66, 64}}), {9, 8, 1}, red).detail();
    d.line_to({32, 32}, {38, 24}, 2.5, moss).detail();
}
void sausage(Drawing& d) { d.stroke(curve({{28, 44}, {48, 58}, {68, 44}}), {8, 8, 8}, orange).detail(); }
void washes(Drawing& d) {
    d.box(30, 26, 66, 70, ink, 3).detail();
    d.circle({48, 50}, 12, ice).detail();
}
void big_bone(Drawing& d) {
    d.line_to({34, 60}, {62, 36}, 5, ink).detail();
    for (const Point at : {Point{30, 56}, {36, 66}, {60, 30}, {67, 39}}) d.circle(at, 6, ink).detail();
}
void runs(Drawing& d) {
    person(d, {46, 70}, 20, 60);
    for (const double y : {36.0, 46.0, 56.0}) d.line_to({62, y}, {74, y}, 1.8, ink).detail();
}

// The place in this list is the frame number of the sign, 0 to 23. A new one belongs at the end,
// since one put in between would give all signs after it another picture.
constexpr void (*forbidden[])(Drawing&) = {stands,    points,  button,  feeds,  suitcase, two_people,
                                           over_rope, staff,   slides,  cheese, shouts,   socket,
                                           sleeps,    keyhole, barrel,  rocket, helmet,   package,
                                           mummy,     chili,   sausage, washes, big_bone, runs};

// The ring is what remains of a red disc of 45 under a cream one of 36, so the figure has to come
// after both. The bar goes over the figure, and its ends lie about 35 from the middle, just inside
// the ring.
void ban(Drawing& d, const Moment& m) {
    d.circle({48, 48}, 45, red).flat();
    d.circle({48, 48}, 36, cream).detail();
    forbidden[m.frame](d);
    // Frame 1 is the arrow of points(), the one sign that shows a way to go and so isn't crossed
    // out.
    if (m.frame != 1) d.line_to({23, 23}, {73, 73}, 4, red).detail();
}

// Walls of paper, cut into blocks of two cells that all break by themselves

void no_entry(Drawing& d, Point middle, double radius) {
    d.circle(middle, radius, red).detail();
    d.box(middle.x - radius * 0.7, middle.y - radius * 0.2, middle.x + radius * 0.7, middle.y + radius * 0.2,
          cream, 3)
        .detail();
}

// Moves a large picture so that the block of this frame comes to lie at the origin. Blocks count
// row by row: with 2 columns, frame 5 is column 1 of row 2, and the shift is (-64, -128). It has
// to be called before anything is painted, and columns must not be 0.
void show_block(Drawing& d, const Moment& m, int columns) {
    d.place = d.place.at(Point{-64.0 * (m.frame % columns), -64.0 * (m.frame / columns)});
}

void screen(Drawing& d, const Moment& m) {
    show_block(d, m, 1);
    d.box(2, 1, 62, 447, mix(cream, gilt, 0.3), 3).flat();
    // One sign in the middle of each block, at y 32, 96 and so on to 416. With a radius of 23 none
    // reaches over a cut, so a block that breaks takes a whole sign with it.
    for (int i = 0; i < 7; ++i) no_entry(d, {32, 32 + 64.0 * i}, 23);
}

// A collection that took four hundred years

void one_vase(Drawing& d, int kind) {
    constexpr Color glazes[] = {sky, teal, rose, honey, orchid, smoke};
    const Color glaze = glazes[kind % 6];
    // Six glazes and two shapes make only six vases, not twelve: kind % 6 and kind % 2 go
    // together, so a sky one is wide and a teal one narrow whatever the kind.
    const double belly = kind % 2 ? 20 : 25;
    d.part();
    d.polygon({{24, 6}, {40, 6}, {37, 18}, {32 + belly, 34}, {42, 60}, {22, 60}, {32 - belly, 34}, {27, 18}},
              glaze, 5)
        .depth(6);
    d.part();
    d.line_to({22, 7}, {42, 7}, 3, lit(glaze));
    for (int i = 0; i < 4; ++i)
        d.circle({32 - belly * 0.7 + i * belly * 0.46, 36.0 + i % 2 * 5}, 3.2, cream).detail();
}

// As many on top of each other as there is room for
void pile(Drawing& d, const Moment& m, void (*paint_one)(Drawing&, int)) {
    // Each copy is placed from the saved start, not from the copy before it, or the shifts would
    // add up. Height is rounded down to whole blocks: 200 gives three, and less than 64 gives
    // none. Steps of 2 keep kind odd or even through a pile, so its vases share one shape and
    // repeat after three, while suitcases go through all five colors first.
    const Placement all = d.place;
    for (int i = 0; i < int(m.height / 64); ++i) {
        d.place = all.at({0, 64.0 * i});
        paint_one(d, m.frame + i * 2);
    }
}

void vases(Drawing& d, const Moment& m) { pile(d, m, one_vase); }

// She sleeps in the great hall, and is not as dead as she looks

struct Leg {
    // Each angle is measured against the picture, not against the bone above it, so turning the
    // thigh moves the knee but doesn't turn shin or foot.
    double thigh, shin, foot;  // degrees
};

void one_leg(Drawing& d, Point hip, const Leg& leg, Color color) {
    const Point knee = hip + towards(leg.thigh) * 82, ankle = knee + towards(leg.shin) * 78;
    d.part();
    // The middle width is the smallest, which makes a bone thick at both joints.
    d.stroke({hip, blend(hip, knee, 0.5), knee}, {15, 9, 13}, color);
    d.stroke({knee, blend(knee, ankle, 0.5), ankle}, {12, 7, 10}, color);
    for (const double toe : {-26.0, 0.0, 22.0})
        d.line_to(ankle, ankle + towards(leg.foot + toe) * 36, 5, color);
}

void skull(Drawing& d, Point neck, double open, bool awake) {
    // The points below count from the neck, and the old place is put back at the end because
    // callers go on painting in their own coordinates.
    const Placement before = d.place;
    d.place = d.place.at(neck);
    d.part();
    // The jaw comes first, so that the upper skull covers its joint. open is added to the points
    // at the front and not to those near the neck, which makes the jaw swing instead of drop. At
    // 12 the lower teeth end at y 36 and the upper ones at 37, so they just meet.
    d.polygon({{4, 22}, {-20, 30}, {-104, 32 + open}, {-112, 44 + open}, {-40, 50 + open * 0.6}, {6, 40}},
              bone, 6)
        .depth(4);
    for (int i = 0; i < 6; ++i) {
        const double x = -98.0 + i * 13;
        d.polygon({{x, 36 + open}, {x + 9, 36 + open * 0.9}, {x + 4, 24 + open}}, cream).flat();
    }
    d.part();
    d.polygon({{12, -22}, {-36, -36}, {-96, -16}, {-126, 8}, {-120, 24}, {-40, 24}, {10, 26}}, bone, 9)
        .depth(7);
    for (int i = 0; i < 7; ++i)
        d.polygon({{-112.0 + i * 13, 22}, {-102.0 + i * 13, 22}, {-107.0 + i * 13, 37}}, cream).flat();
    d.ellipse({-36, -6}, 17, 15, ink).detail();
    d.ellipse({-104, 2}, 7, 4, ink).detail();
    if (awake)
        d.circle({-40, -6}, 6, honey).detail();
    else
        d.line_to({-48, -4}, {-26, -4}, 2, bone).detail();
    d.place = before;
}

// From the hips to the neck, with ribs below it
void trunk(Drawing& d, const std::vector<Point>& spine, double ribs) {
    d.part();
    const std::vector<Point> line = curve(spine);
    d.stroke(line, std::vector<double>(line.size(), 9), bone);
    // The spikes lean 4 to the right, away from the head, which is on the left in these
    // coordinates.
    for (const Point& at : line) d.line_to(at, at - Point{-4, 17}, 4, bone);
    for (int i = 0; i < 6; ++i) {
        // Ribs hang at one tenth to six tenths of the curve, so the index stays inside it. The
        // spine has to be given from hips to neck, or they would hang from the neck. Each is 9
        // percent of `ribs` shorter than the last: 96 at the hips ends as 52.8.
        const Point top = line[line.size() * std::size_t(i + 1) / 10];
        const double long_as = ribs * (1 - i * 0.09);
        d.stroke(curve({top, top + Point{14, long_as * 0.5}, top + Point{-10, long_as}}), {5, 4.5, 3}, bone);
    }
}

void tail(Drawing& d, const std::vector<Point>& points) {
    d.part();
    const std::vector<Point> line = curve(points, 9);
    for (std::size_t i = 0; i < line.size(); ++i) {
        // thin falls from 1 to just above 0, so the radius goes from 13 to a little over 4 and the
        // spikes from 20 to a little over 8. The first point is therefore the thick end, at the
        // hips.
        const double thin = 1 - double(i) / double(line.size());
        d.circle(line[i], 4 + 9 * thin, bone);
        d.line_to(line[i], line[i] - Point{0, 8 + 12 * thin}, 3, bone);
    }
}

// Whoever hunts looks to the right. When she runs past, it is to the left.
void dinosaur(Drawing& d, const Moment& m) {
    // She is drawn looking to the left. To look right she is mirrored and moved by the 640 of the
    // picture's width, without which she would lie left of it: a neck at x 160 comes out at 480.
    d.place = m.says("passes") ? d.place.at({0, 30}) : d.place.at({640, 30}).scaled(-1, 1);
    const double bob = 7 * m.wave(2), step = m.wave(), back = m.wave(1, 0.25);
    const Point hip{360, 196 + bob};
    const auto leg = [&](double swing, double lift) {
        // swing turns thigh and shin, lift bends the knee and tips the foot. A full swing without
        // lift gives 30, 60 and -64 degrees; a full lift without swing -14, 60 and -24.
        return Leg{-14 + 44 * swing, 34 + 26 * swing + 26 * lift, -64 + 40 * lift};
    };
    // The far leg is darker and painted first, so that trunk and near leg pass in front of it. The
    // legs get opposite swings, and as one is lifted by back and the other by -back, they are
    // never both in the air.
    one_leg(d, hip + Point{12, 0}, leg(-step, std::max(0.0, back)), shaded(bone, 0.3));
    tail(d, {hip, {440, 186 + bob}, {530, 190 - bob * 2}, {628, 150 + bob * 3}});
    trunk(d, {hip, {300, 180 + bob}, {236, 184 + bob}, {196, 180 + bob}, {164, 170 + bob}}, 96);
    one_leg(d, hip, leg(step, std::max(0.0, -back)), bone);
    d.part();
    d.stroke({{226, 200 + bob}, {210, 232 + bob}, {188, 226 + bob}}, {5, 4, 3}, bone);
    skull(d, {160, 158 + bob * 2}, 14 + 12 * m.wave(2, 0.3), true);
}

// All she wanted was to play.
void sits(Drawing& d, const Moment& m) {
    const double wag = m.wave();
    // Only the tail moves. Its first two points stay where they are, so it bends behind the hips
    // and wags most at the tip.
    tail(d, {{250, 282}, {320, 296}, {380, 270 - 26 * wag}, {420, 214 - 50 * wag}});
    trunk(d, {{250, 276}, {240, 210}, {206, 160}, {176, 112}}, 78);
    one_leg(d, {246, 270}, {-84, 12, -84}, bone);
    skull(d, {170, 96}, 12, true);
    d.part();
    // A bone between her teeth: it lies at y 126 to 134, below the upper jaw at 120 and above the
    // lower one at 140. Moving the skull means moving this too.
    d.line_to({50, 126}, {126, 134}, 6, cream);
    for (const Point at : {Point{46, 119}, {45, 132}, {130, 127}, {129, 141}}) d.circle(at, 8, cream);
}

constexpr Color cases[] = {leather, teal, velvet, sea, moss};

void one_case(Drawing& d, int kind) {
    d.part();
    d.stroke(curve({{22, 12}, {25, 4}, {39, 4}, {42, 12}}), {3, 3, 3, 3}, bark);
    d.part();
    d.box(3, 12, 61, 61, cases[kind % 5], 6).depth(6);
    for (const double x : {15.0, 49.0}) d.line_to({x, 14}, {x, 59}, 2.6, gilt).detail();
    d.circle({32, 36}, 6, cream).detail();
}

void suitcases(Drawing& d, const Moment& m) { pile(d, m, one_case); }

void luggage(Drawing& d, const Moment& m) {
    for (int i = 0; i < 3; ++i) {
        // Widths of 92, 72 and 52 and tops of 96, 66 and 36: each piece is 30 high and so stands
        // on the one below. scatter() gets only frame and piece, which pushes each stack askew in
        // its own way.
        const double width = 92 - i * 20.0, left = 48 - width / 2 + scatter(m.frame, i) * 8 - 4,
                     top = 96 - i * 30.0;
        d.part();
        d.box(left, top, left + width, top + 30, cases[(m.frame + i * 2) % 5], 5).depth(5);
        for (const double at : {0.25, 0.75})
            d.line_to({left + width * at, top + 3}, {left + width * at, top + 27}, 2, gilt).detail();
    }
}

// At night

void window(Drawing& d, const Moment&) {
    d.polygon({{4, 220}, {4, 48}, {48, 4}, {92, 48}, {92, 220}}, shaded(marble, 0.45), 8).depth(4);
    const Shape& pane = d.polygon({{13, 211}, {13, 52}, {48, 16}, {83, 52}, {83, 211}}, night, 4).flat();
    d.circle({56, 70}, 17, lemon).detail().on(pane);
    // The moon is a crescent because a disc in the color of the pane covers its upper right side.
    // Both must stay the same color, night.
    d.circle({63, 66}, 14, night).detail().on(pane);
    for (int i = 0; i < 9; ++i)
        d.circle({16 + 66 * scatter(i), 40 + 160 * scatter(i, 3)}, 1.4, cream).detail().on(pane);
    for (const double y : {96.0, 154.0}) d.line_to({13, y}, {83, y}, 2.2, shaded(marble, 0.45)).detail();
    d.line_to({48, 16}, {48, 211}, 2.2, shaded(marble, 0.45)).detail();
}

void watchman(Drawing& d, const Moment& m) {
    d.line_to({28, 112}, {28, 70}, 4, bark);
    d.line_to({70, 112}, {70, 78}, 4, bark);
    d.part();
    d.box(22, 70, 76, 80, bark, 2);
    d.part();
    d.blob({{34, 72}, {32, 40}, {52, 32}, {68, 44}, {66, 72}}, sea).depth(6);
    d.line_to({64, 74}, {84, 84}, 7, night);
    d.line_to({84, 84}, {84, 108}, 6, night);
    d.part();
    // Face, cap and the Z beside him are all placed from head, so they nod along with it.
    const Point head{56 + m.wave(), 26 + 2 * m.wave()};
    d.circle(head, 13, skin).depth(4);
    d.box(head.x - 14, head.y - 16, head.x + 14, head.y - 6, night, 3);
    d.line_to(head + Point{2, 2}, head + Point{8, 2}, 1.4, ink).detail();
    d.stroke({head + Point{22, -20}, head + Point{30, -20}, head + Point{22, -11}, head + Point{30, -11}},
             {1.8, 1.8, 1.8, 1.8}, cream);
}

void spotlight(Drawing& d, const Moment&) {
    // The light starts at y 8 but the lamp reaches down to 18, and being painted later it hides
    // where the beam begins.
    d.polygon({{66, 8}, {94, 8}, {156, 320}, {4, 320}}, lemon).detail().see_through(0.22);
    d.part();
    d.polygon({{64, 0}, {96, 0}, {100, 18}, {60, 18}}, slate, 3);
}

void plinth(Drawing& d, const Moment&) {
    d.box(2, 8, 158, 32, marble, 1).depth(4);
    d.part();
    d.box(8, 0, 152, 9, velvet, 1);
}

// He did as the sign said.
void patient_visitor(Drawing& d, const Moment&) {
    d.circle({32, 22}, 13, bone);
    for (const double x : {28.0, 38.0}) d.circle({x, 21}, 3.5, ink).detail();
    d.part();
    d.line_to({32, 36}, {32, 76}, 3, bone);
    for (const double y : {44.0, 52.0, 60.0}) d.line_to({20, y}, {44, y}, 2.4, bone);
    for (const double side : {-1.0, 1.0}) {
        d.stroke({{32 + 12 * side, 42}, {32 + 15 * side, 60}, {32 + 14 * side, 76}}, {2.2, 2, 2.2}, bone);
        d.stroke({{32 + 4 * side, 76}, {32 + 7 * side, 94}, {32 + 7 * side, 110}}, {2.8, 2.4, 2.6}, bone);
    }
    d.part();
    d.box(40, 70, 58, 82, lemon, 1);  // his ticket
    for (const Point to : {Point{4, 50}, {60, 34}, {2, 100}}) d.line_to({32, 40}, to, 0.7, smoke).detail();
}

void pharaoh(Drawing& d, const Moment&) {
    d.polygon({{6, 74}, {22, 62}, {78, 62}, {96, 72}, {96, 90}, {78, 98}, {22, 98}, {6, 88}}, gilt, 6)
        .depth(6);
    for (const double x : {46.0, 58.0, 70.0, 82.0}) d.line_to({x, 65}, {x, 95}, 2.4, sea).detail();
    d.part();
    d.ellipse({25, 80}, 15, 13, honey).depth(4);
    for (const double y : {71.0, 89.0}) d.line_to({12, y}, {38, y}, 3, sea).detail();
    for (const double y : {76.0, 84.0}) d.line_to({20, y}, {26, y}, 1.6, ink).detail();
}

void exit_sign(Drawing& d, const Moment&) {
    d.box(3, 8, 125, 56, moss, 4).depth(4);
    person(d, {34, 50}, 14, 60);
    arrow(d, {60, 32}, {96, 32}, cream);
}

void glass(Drawing& d, const Moment&) {
    d.box(1, 2, 95, 14, ice, 1).flat().see_through(0.6);
    d.line_to({12, 5}, {40, 5}, 1.5, cream).detail();
    for (const double x : {2.0, 94.0}) d.line_to({x, 2}, {x, 16}, 2, steel);
}

// Sizes are those the painters' coordinates count in. The paper of screen() is seven blocks high,
// but its entry is a single block, since show_block() brings up one per frame. Vase and suitcase
// have no size here, because pile() goes by m.height.
const Table<Motif> pictures{
    {"museum_lower_ban", ban, 96, 96},
    {"museum_lower_screen", screen, 64, 64},
    {"museum_lower_vase", vases},
    {"museum_lower_dinosaur", dinosaur, 640, 400},
    {"museum_lower_dinosaur_sits", sits, 440, 380},
    {"museum_lower_luggage", luggage, 96, 128},
    {"museum_lower_suitcase", suitcases},
    {"museum_lower_window", window, 96, 224},
    {"museum_lower_watchman", watchman, 96, 112},
    {"museum_lower_spotlight", spotlight, 160, 320},
    {"museum_lower_plinth", plinth, 160, 32},
    {"museum_lower_visitor", patient_visitor, 64, 112},
    {"museum_lower_exit", exit_sign, 128, 64},
    {"museum_lower_pharaoh", pharaoh, 100, 100},
    {"museum_lower_glass", glass, 96, 32},
};

}  // namespace

}  // namespace art

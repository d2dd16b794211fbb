// What a toy farm keeps to itself: an ark that won't wait, needles in their haystack, and a game of hide and
// seek

#include <array>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

namespace art {

namespace {

using half::InRoom;

constexpr Color straw = rgb(240, 196, 92), sheet = rgb(232, 236, 246), plank = rgb(176, 112, 68);

void ark(Drawing& d, const Moment& m) {
    constexpr InRoom in{53, 0};
    d.part();
    in.box(d, 57.4, 3, 65.6, 9, cream, 4).depth(6);
    d.polygon(in({{56.4, 3.4}, {61.5, 0.6}, {66.6, 3.4}}), red, 3).depth(5);
    for (int i = 0; i < 3; ++i) {  // two of each; they have been waiting since breakfast
        const double x = 59 + i * 2.5, nod = 0.1 * m.wave(1, i * 0.3);
        d.part();
        d.circle(in(x, 6), 15, ink);
        const Color skin_of = i == 0 ? honey : i == 1 ? smoke : mint;
        for (const double side : {-0.42, 0.42}) {
            d.ellipse(in(x + side, 6.3 + nod), 6, 8, skin_of).flat();
            d.circle(in(x + side, 6.1 + nod), 2, ink).detail();
        }
    }
    d.part();
    const Shape& hull =
        d.polygon(in({{54.4, 9}, {66.6, 9}, {66.6, 18}, {58, 18}, {55.6, 14}}), plank, 5).depth(9);
    // The seams run level from 54 to 67, beyond the hull on both sides, and leave it to on(hull)
    // to fit them to its slanted end.
    for (double y = 10.8; y < 18; y += 1.8)
        d.line_to(in(54, y), in(67, y), 1.6, shaded(plank, 0.25)).detail().on(hull);
    d.line_to(in(54.4, 9.3), in(67, 9.3), 4, red).detail().on(hull);
    d.part();
    in.box(d, 56.6, 15.2, 65.2, 19, shaded(plank, 0.6), 4).flat();  // the hold
}

void queue_sign(Drawing& d, const Moment& m) {
    // m.frame is the index, so the picture needs frames 0 to 2, and a fourth frame needs a fourth
    // text.
    constexpr std::array says{"COWS FIRST", "THEN YOU", "TO THE ARK"};
    d.line_to({m.width / 2, 60}, {m.width / 2, m.height}, 5, bark).depth(3);
    d.part();
    d.box(3, 3, m.width - 3, 62, cream, 6).depth(5);
    paint_centred(d, says[m.frame], {m.width / 2, 20}, 24, brick);
}

// Noah looks out at whoever comes aboard.
void noah(Drawing& d, const Moment& m) {
    // Frame 0 stays empty: even the dark hatch belongs to the frames after it.
    if (m.frame == 0) return;
    // The face rises from 100 below the hatch's centre at progress 0 to 10 below it at progress 1.
    // At the start the top of his cream band, 44 above the face, lies 56 below the centre, which
    // is just the radius of the hole, so he begins out of sight.
    const Point hatch{m.width - 64, 104}, face = hatch + Point{0, 100 - 90 * m.progress};
    d.part();
    const Shape& hole = d.circle(hatch, 56, ink).flat();
    const Shape& head = d.ellipse(face, 38, 40, skin).depth(6).on(hole);
    d.box(face.x - 40, face.y - 44, face.x + 40, face.y - 18, cream, 12).detail().on(head);
    d.blob({face + Point{-38, 6}, face + Point{0, 14}, face + Point{38, 6}, face + Point{26, 60},
            face + Point{0, 84}, face + Point{-26, 60}},
           cream)
        .depth(7)
        .on(hole);
    for (const double side : {-1.0, 1.0}) {
        d.circle(face + Point{side * 14 - 2, -6}, 8, cream).flat().on(hole);
        d.circle(face + Point{side * 14 - 6, -5}, 3.5, ink).detail().on(hole);
    }
    d.ellipse(face + Point{-4, 8}, 9, 7, tan).flat().on(hole);
    d.ellipse(face + Point{-2, 27}, 9, 7, brick).flat().on(hole);
    // Progress has to be exactly 1, so he speaks when he has stopped rising and not on the way up.
    if (m.progress == 1)
        paint_speech(d, m.says("next") ? "NEXT!" : "A WHAT?", {4, 20}, 30, hatch + Point{-50, 10});
}

// Three needles that stick in hot hay
void needles(Drawing& d, const Moment&) {
    constexpr InRoom in{2, 4};
    const auto steel_box = [&](double x0, double y0, double x1, double y1) {
        in.box(d, x0, y0, x1, y1, smoke, 5).depth(6);
    };
    // A needle is two pieces of steel with nothing between them, and that gap is its eye:
    // needle(18, 8, 14) gives steel from 4 to 8 and from 14 to 22, open from 8 to 14. The
    // crosspieces added after each call belong to the same part.
    const auto needle = [&](double x, double eye, double ends) {
        d.part();
        steel_box(x, 4, x + 2, eye), steel_box(x, ends, x + 2, 22);
        for (const auto& [from, to] : {std::pair{4.6, eye - 0.6}, {ends + 0.6, 21.4}})
            d.line_to(in(x + 0.5, from), in(x + 0.5, to), 2, cream).detail();
    };
    needle(18, 8, 14), steel_box(16, 14, 20, 15);
    needle(37, 15, 19), steel_box(35, 14, 39, 15), steel_box(35, 19, 39, 20);
    needle(49, 8, 11), steel_box(45, 11, 51, 12);
}

// It follows who runs through their eyes, from one to the next, and has no knot at its end.
void thread(Drawing& d, const Moment& m) {
    // Each stretch starts where the last one ended, at (20, 12.6) and then (39, 17.4), so the
    // three pictures join up though each has its own InRoom. Their ends lie in the eyes that
    // needles leaves open: 12.6 between 8 and 14, 17.4 between 15 and 19, and 10 between 8 and 11.
    // Move an eye and the way has to follow. A picture that says neither first nor second gets the
    // third stretch.
    const std::vector<Point> way =
        m.says("first")    ? half::InRoom{2, 4}({{11.3, 15.4}, {14, 12.4}, {20, 12.6}})
        : m.says("second") ? half::InRoom{20, 4}({{20, 12.6}, {26, 17}, {32, 19}, {39, 17.4}})
                           : half::InRoom{39, 4}({{39, 17.4}, {42, 15}, {46, 9.6}, {51, 10}});
    std::vector<Point> line = curve(way);
    // Keeps the beginning of the curve in proportion to progress, and at least two points so there
    // is a line to stroke: 40 points at 0.25 leave 10, at 0.01 they leave 2. Progress has to stay
    // at or below 1, or resize would add default points at the end.
    line.resize(std::max<std::size_t>(2, std::size_t(double(line.size()) * m.progress)));
    if (m.frame > 0) d.stroke(line, {3}, red);
}

constexpr Color grey = rgb(166, 155, 184), pale = rgb(212, 163, 139);

// middle is the centre of the face and the rest is offset from it. When she aims, the eye on the
// left is a bent line, the other looks 8 to the right and nod moves its pupil up and down.
// Otherwise both eyes are wide open, and nod moves the pupils sideways and changes the height of
// the mouth.
void granny(Drawing& d, Point middle, bool aims, double nod) {
    d.part();
    d.circle(middle + Point{0, -88}, 24, grey).depth(5);  // her bun
    d.ellipse(middle + Point{0, -14}, 84, 82, grey).depth(8);
    d.part();
    const Shape& head = d.ellipse(middle, 74, 72, pale).depth(10);
    for (const double side : {-1.0, 1.0}) {
        d.circle(middle + Point{side * 46, 22}, 13, rose).detail().on(head).see_through(0.6);
        const Point eye = middle + Point{side * 29, -8};
        if (aims && side < 0) {
            paint_bend(d, eye, 17, 7, 4);
            continue;
        }
        d.circle(eye, aims ? 17 : 21, cream).flat();
        d.circle(eye + Point{aims ? 8 : nod, aims ? nod : 0}, 7, ink).detail();
    }
    d.ellipse(middle + Point{0, 14}, 11, 9, tan).flat();
    if (aims) {
        d.ellipse(middle + Point{12, 47 + nod}, 9, 13, rose).flat();
        paint_bend(d, middle + Point{4, 38}, 24, 4, 4);
    } else {
        d.ellipse(middle + Point{0, 44}, 16, 13 + nod, ink).flat();
    }
}

// She would see it better with her glasses on
void threader(Drawing& d, const Moment& m) {
    constexpr InRoom in{2, 4};
    const double nod = 2 * m.wave();
    granny(d, in(10.5, 12.4), true, nod);
    paint_speech(d, "HOLD STILL!", in(7.4, 17.6), 17, in(11, 16));
    granny(d, in(28, 14), true, nod);
    paint_speech(d, "LOWER...", in(22.6, 5.4), 17, in(27, 8));
}

// All done, and it slips out again
void last_threader(Drawing& d, const Moment& m) {
    constexpr InRoom in{50, 4};
    granny(d, in(56.4, 14), m.frame == 0, 0);
    if (m.progress == 1) paint_speech(d, "NO KNOT!", in(51.3, 18.6), 13, in(55.6, 17));
}

// Anybody can wear a sheet. What stands below it tells who he is.
void in_a_sheet(Drawing& d, const Moment& m) {
    const bool boots = m.says("boots"), hooves = m.says("hooves"), shoes = m.says("shoes");
    // Boots and hooves start at 98, above the longer hem of 106, so the cloth, drawn after them,
    // hangs over them. Shoes start at 110 under a hem that ends at 92, and that gap of 18 leaves
    // them standing empty. A picture that says none of the three gets the short sheet and no feet.
    const double hem = boots || hooves ? 106 : 92;
    if (boots || hooves || shoes)
        for (const double side : {-1.0, 1.0}) {
            d.part();
            const Point foot{32 + side * 14, 120};
            if (hooves) {
                d.box(foot.x - 8, 98, foot.x + 8, 126, cream, 3).flat();
                d.box(foot.x - 9, 116, foot.x + 9, 127, bark, 3).flat();
            } else {
                d.box(foot.x - 9, shoes ? 110 : 98, foot.x + 5, 126, brick, 3).flat();
                d.ellipse(foot + Point{3, 1}, 13, 6, brick).flat();
                if (shoes) d.ellipse({foot.x - 2, 110}, 7, 3, ink).flat();  // nobody is in them
            }
        }
    d.part();
    const Shape& cloth = d.blob({{32, 4},
                                 {56, 18},
                                 {61, 60},
                                 {62, hem - 4},
                                 {52, hem - 12},
                                 {42, hem},
                                 {32, hem - 10},
                                 {22, hem},
                                 {12, hem - 12},
                                 {2, hem - 4},
                                 {3, 60},
                                 {8, 18}},
                                sheet)
                             .depth(7);
    for (const double side : {-1.0, 1.0}) d.ellipse({32 + side * 12, 34}, 6, 9, ink).detail().on(cloth);
    d.ellipse({32, 54}, 6, 5, ink).detail().on(cloth);
}

void find_the_ghost(Drawing& d, const Moment& m) {
    d.box(3, 3, m.width - 3, m.height - 5, cream, 6).depth(4);
    paint_centred(d, "FIND THE GHOST", {m.width / 2, 18}, 21, brick);
}

// And then it is somebody else's turn: it shuts its eyes and counts.
void real_ghost(Drawing& d, const Moment& m) {
    const double floats = 5 * m.wave();
    // Whole division holds each text for six frames: 0 to 5 give 0, 6 to 11 give 1, and 18 to 23
    // give 3, the last entry of says. The picture has to stay within 24 frames.
    const int counted = m.frame / 6;
    // floats is added to the top and taken from the hem's tips, while the points at 150 stay put,
    // so the sheet stretches and shrinks: at 5 the top is at 19 and the outer tips at 227, at -5
    // they are at 9 and 237.
    const Shape& cloth = d.blob({{112, 14 + floats},
                                 {186, 50 + floats},
                                 {204, 150},
                                 {210, 232 - floats},
                                 {176, 214},
                                 {148, 240 - floats},
                                 {112, 216},
                                 {76, 240 - floats},
                                 {48, 214},
                                 {14, 232 - floats},
                                 {20, 150},
                                 {38, 50 + floats}},
                                sheet)
                             .depth(14);
    for (const double side : {-1.0, 1.0}) {
        const Point eye{112 + side * 34, 76 + floats};
        if (counted > 0) {
            paint_bend(d, eye, 16, 8, 5);
            continue;
        }
        d.ellipse(eye, 15, 23, ink).detail().on(cloth);
        d.circle(eye + Point{4, -8}, 5, cream).detail().on(cloth);
    }
    d.ellipse({112, 122 + floats}, 22, 13, ink).detail().on(cloth);
    d.part();
    d.box(14, 150 + floats, 210, 186 + floats, cream, 5).depth(4);
    constexpr std::array says{"NOW YOU HIDE!", "1...", "2...", "3..."};
    paint_centred(d, says[counted], {112, 160 + floats}, 17, brick);
}

// In the air behind the toy gun, for whoever leaves it like a bullet
void bullseye(Drawing& d, const Moment&) {
    // The rings are full discs laid over one another, so they go from the largest to the smallest.
    d.circle({32, 32}, 30, red).depth(4);
    d.circle({32, 32}, 21, cream).flat();
    d.circle({32, 32}, 12, red).flat();
    d.circle({32, 32}, 5, cream).detail();
}

// thread and in_a_sheet each draw several pictures and tell them apart by m.says. bullseye and
// in_a_sheet are centred on a fixed 32, and the 64 that comes first in their rows has to match it.
const Table<Motif> pictures{{"spr_farmbullseye", bullseye, 64, 64},
                            {"spr_farm_ark", ark},
                            {"spr_farm_queuesign", queue_sign},
                            {"spr_farm_noah", noah},
                            {"spr_farm_thread_", thread},
                            {"spr_farm_threader_last", last_threader},
                            {"spr_farm_needles", needles},
                            {"spr_farm_threader", threader},
                            {"spr_farm_sheet", in_a_sheet, 64, 128},
                            {"spr_farm_findtheghost", find_the_ghost},
                            {"spr_farm_realghost", real_ghost}};

}  // namespace

}  // namespace art

/*
 * Paints a giant owl that is taken for a mountain: its body, ears and a moon, then the face with
 * open eyes, the bill and a wing, and some things around it such as a feather, an egg and a bough.
 * The large parts are separate pictures, each with the room corner it begins at, and they meet
 * because their outlines are given in the same room cells. If one is moved in the room, its corner
 * here has to change as well. Two helpers lay feathers and snow on the parts, and wave and the
 * frame number bring them to life.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Two moons between two peaks. When the pillar on the summit breaks, they blink.
namespace art {

namespace {

constexpr Color plumage = rgb(66, 76, 136), dark = rgb(36, 40, 88), rim = rgb(150, 176, 240),
                moon = rgb(255, 240, 186), beak = rgb(250, 180, 70);

void feathers(Drawing& d, const Shape& on, double width, double height, double size, Color color) {
    // Rows are 0.7 of a size apart and every other one is moved by half a size, like tiles: at 46
    // that is 32.2 and 23. Both loops go one size too far so that the edges are filled, and on the
    // shape it is laid on the rest does not matter. The size must be above zero, or the loops
    // would not end.
    for (int row = 0; row * size * 0.7 < height + size; ++row)
        for (int i = 0; i * size < width + size; ++i) {
            const Point tip{(i + row % 2 * 0.5) * size, row * size * 0.7};
            // With 4 as its second argument curve makes nine points of three, hence nine widths.
            d.stroke(
                 curve({tip + Point{-size * 0.45, -size * 0.3}, tip, tip + Point{size * 0.45, -size * 0.3}},
                       4),
                 std::vector<double>(9, 1.1), color)
                .see_through(0.5)
                .detail()
                .on(on);
        }
}

void snow(Drawing& d, const std::vector<Point>& along) {
    d.stroke(along, std::vector<double>(along.size(), 4), cream).detail();
}

// From one wing to the other: a summit, as long as it sleeps
void body(Drawing& d, const Moment& m) {
    // The corner of this picture in the room: the summit at 72, 46 is drawn 40 cells in and 2
    // down.
    const half::InRoom cells{32, 44};
    d.line = rim;
    const Shape& owl =
        footing(d, cells({{34, 66},  {58, 66},  {58, 50},  {68, 50},  {72, 46},  {88, 46},  {92, 50},
                          {102, 50}, {120, 68}, {122, 68}, {122, 71}, {110, 72}, {101, 72}, {101, 68},
                          {91, 68},  {91, 72},  {52, 72},  {52, 68},  {42, 68},  {42, 72},  {34, 72}}),
                plumage, 2)
            .fade(dark)
            .depth(0);
    feathers(d, owl, m.width, m.height, 46, rim);
    snow(d, cells({{34.2, 66.2}, {57.8, 66.2}}));
    snow(d, cells({{58.2, 50.2}, {68, 50.2}, {72, 46.2}, {88, 46.2}, {92, 50.2}, {102, 50.2}, {108, 56.2}}));
    d.part();
    for (const double x : {45.5, 48.5, 94.5, 97.5}) d.line_to(cells(x, 67.6), cells(x, 73), 7, beak);  // legs
    for (int toe = 0; toe < 6; ++toe) {  // his feet, on their claws
        // Three toes to a foot, two cells apart: 0 to 2 give 94, 96 and 98, and 3 to 5 give 45, 47
        // and 49.
        const double x = toe < 3 ? 94 + toe * 2 : 39 + toe * 2;
        footing(d,
                cells({{x - 1, 72}, {x + 1, 72}, {x + 1, 75.6}, {x + 0.3, 77}, {x - 0.3, 77}, {x - 1, 75.6}}),
                beak, 4)
            .depth(5);
    }
}

void peaks(Drawing& d, const Moment& m) {  // his ears
    const half::InRoom cells{48, 10};
    d.line = rim;
    for (const double side : {-1.0, 1.0}) {
        // Mirrors around 80, the owl's middle, and stands in for the usual at within this loop:
        // the tip at 22 along comes to 58 on one side and 102 on the other.
        const auto at = [&](double x, double y) { return cells(80 + side * x, y); };
        d.part();
        const Shape& peak = d.polygon({at(32, 66), at(25, 50), at(23, 32), at(22, 14), at(17, 22),
                                       at(16.4, 29), at(15, 35), at(14.6, 50), at(14, 66)},
                                      shaded(plumage, 0.2), 3)
                                .fade(dark)
                                .depth(0);
        feathers(d, peak, m.width, m.height, 40, rim);
        // Comes after the feathers, so that the snow on the tip covers them.
        d.polygon({at(22, 14), at(22.5, 22), at(21, 20.4), at(19.6, 24), at(18, 21.6), at(16.8, 22.6)}, cream,
                  3)
            .detail();
    }
}

void moon_rises(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    d.outline = 0;
    d.circle(middle, 158, moon).see_through(0.22).soft(30).detail();
    const Shape& disc = d.circle(middle, 136, moon).detail();
    for (int i = 0; i < 9; ++i)
        d.circle(middle + towards(i * 137) * (20 + i * 10), 8 + scatter(i) * 16, rgb(240, 212, 150))
            .detail()
            .on(disc);
}

void face(Drawing& d, const Moment& m) {  // wide awake
    const half::InRoom cells{60, 18};
    d.line = rim;
    const Shape& head =
        d.polygon(cells({{62, 50}, {61, 34}, {66, 24}, {80, 29}, {94, 24}, {99, 34}, {98, 50}}), plumage, 8)
            .depth(0);
    feathers(d, head, m.width, m.height, 34, rim);
    // The eyes are shut in the last frame alone. A picture of a single frame would show nothing
    // but closed eyes.
    const bool blinks = m.frame == m.frames - 1;
    for (const double side : {-1.0, 1.0}) {
        const Point eye = cells(80 + side * 9.4, 41);
        d.part();
        d.circle(eye, 102, lit(plumage, 0.35)).depth(0);
        for (int ray = 0; ray < 24; ++ray)
            d.line_to(eye + towards(ray * 15) * 84, eye + towards(ray * 15) * 98, 2, dark).detail();
        d.part();
        d.circle(eye, 76, blinks ? plumage : honey).flat();
        if (blinks) {
            d.line_to(eye + Point{-70, 4}, eye + Point{70, 4}, 4, dark).detail();
            // Shut, the eye has neither pupil nor brow, so the rest is left out.
            continue;
        }
        // At most 16 to a side and 14 down, about 21 together; the pupil of 44 then reaches 65 and
        // stays inside the eye of 76.
        const Point look{m.wave() * 16, 14};  // at who woke him
        d.circle(eye + look, 44, ink).flat();
        d.circle(eye + look + Point{-16, -18}, 12, cream).detail();
        d.part();
        d.polygon({cells(80 + side * 3, 38.4), cells(80 + side * 15, 32.6), cells(80 + side * 16, 35),
                   cells(80 + side * 4, 40.4)},
                  dark, 6)
            .flat();
    }
}

void bill(Drawing& d, const Moment&) {  // which one has been standing on
    const half::InRoom cells{66, 44};
    // Its upper edge follows the body's summit, level from 72 to 88 and falling off on both sides,
    // but 0.1 cells lower.
    const Shape& horn = d.polygon(cells({{68.4, 50},
                                         {72, 46.1},
                                         {88, 46.1},
                                         {91.6, 50},
                                         {86, 55},
                                         {81, 62},
                                         {80, 62.6},
                                         {79, 62},
                                         {74, 55}}),
                                  beak, 5)
                            .depth(14);
    d.line_to(cells(69, 50.6), cells(91, 50.6), 2.5, rust).detail().on(horn);
    for (const double x : {77.0, 83.0}) d.ellipse(cells(x, 48.2), 9, 5, rust).detail();
}

void wing(Drawing& d, const Moment& m) {  // up it goes, and nobody gets past
    d.line = rim;
    for (int i = 0; i < 7; ++i) {
        d.part();
        // From 232 degrees and 560 long to 172 degrees and 284 long. Wave is added alike to each,
        // so the fan sways as a whole. The longest goes first and the shorter ones lie on top, in
        // alternating shades that keep them apart.
        const double angle = 232 - i * 10 + m.wave() * 2, far = 560 - i * 46;
        const Point root{m.width - 50, m.height - 60}, tip = root + towards(angle) * far;
        d.stroke({root, blend(root, tip, 0.7), tip}, {22, 34, 14}, i % 2 ? plumage : shaded(plumage, 0.2))
            .depth(8);
        d.line_to(root, tip, 2, rim).detail();
    }
}

void quill(Drawing& d, const Moment& m) {  // one of his feathers, stuck in the snow above a way to slide
    const double middle = m.width / 2;
    d.line = rim;
    // The tip lies 60 above the picture, so the top edge cuts the vane where it is already some
    // way open.
    const Shape& vane =
        d.polygon({{middle, -60}, {m.width - 2, 90}, {m.width - 1, m.height - 3}, {1, m.height - 3}, {2, 90}},
                  ice, 10)
            .fade(rim)
            .depth(0);
    for (int i = 0; i < 16; ++i)
        for (const double side : {-1.0, 1.0})
            d.line_to({middle, 70.0 + i * 28}, {middle + side * 90, 30.0 + i * 28}, 2, plumage)
                .see_through(0.6)
                .detail()
                .on(vane);
    d.line_to({middle, 0}, {middle, m.height - 4}, 4, cream).detail();
}

void egg(Drawing& d, const Moment&) {
    d.polygon({{2, 94}, {1, 54}, {16, 12}, {48, 1}, {80, 12}, {95, 54}, {94, 94}}, cream, 14).depth(12);
    for (int i = 0; i < 12; ++i)
        d.circle({16 + scatter(i) * 64, 18 + scatter(i, 1) * 66}, 3 + scatter(i, 2) * 4, rgb(150, 160, 220))
            .detail();
}

void owlet(Drawing& d, const Moment& m) {  // looks out of it
    // Between 0 and 6, and zero for half of the time. The lowest points do not take part, so the
    // owlet stretches upwards and its foot stays in the shell.
    const double up = 6 * std::max(0.0, m.wave());
    d.blob({{14, 96}, {12, 50 - up}, {20, 22 - up}, {48, 30 - up}, {76, 22 - up}, {84, 50 - up}, {82, 96}},
           lit(plumage, 0.4))
        .depth(8);
    d.part();
    for (const double x : {32.0, 64.0}) {
        d.circle({x, 56 - up}, 16, honey).flat();
        d.circle({x + m.wave() * 3, 58 - up}, 8, ink).flat();
    }
    d.polygon({{42, 66 - up}, {54, 66 - up}, {48, 80 - up}}, beak, 2).depth(2);
    d.part();
    // The broken rim of the shell is drawn last, in front of the owlet, and covers its lower end.
    d.polygon({{6, 96}, {4, 80}, {20, 90}, {34, 76}, {50, 90}, {66, 76}, {80, 90}, {92, 78}, {90, 96}}, cream,
              2)
        .depth(3);
}

void bough(Drawing& d, const Moment&) {  // one grinds up it
    const half::InRoom cells{14, 62};
    // Five points and five widths, one for each, from a thin end of 3 to 16 at the other. A point
    // more needs a width more.
    d.stroke(cells({{15, 77.4}, {18, 75.6}, {24, 75.6}, {33.4, 66.4}, {38, 68.4}}), {3, 7, 9, 11, 16},
             rgb(112, 84, 130))
        .depth(6);
    for (int i = 0; i < 7; ++i)
        d.line_to(cells(19.0 + i * 1.9, i < 3 ? 75.4 : 78.1 - i * 1.02),
                  cells(18.2 + i * 1.9, i < 3 ? 77 : 80 - i * 1.02), 3, moss)
            .detail();
    snow(d, cells({{18, 75.2}, {24, 75.2}, {33, 66.2}}));
}

// No sizes here: the outlines in room cells fit one size of picture, while the moon, the wing and
// the feather measure by the Moment.
const Table<Motif> pictures{
    {"alp_owlbody", body}, {"alp_owlpeaks", peaks}, {"alp_owlmoon", moon_rises}, {"alp_owlface", face},
    {"alp_owlbill", bill}, {"alp_owlwing", wing},   {"alp_owlfeather", quill},   {"alp_owlegg", egg},
    {"alp_owlet", owlet},  {"alp_owlbough", bough},
};

}  // namespace

}  // namespace art

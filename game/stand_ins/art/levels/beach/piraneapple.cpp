/*
 * Draws a giant pineapple with a face, awake or asleep, and its crown, its top and its throat as
 * pictures of their own. Both faces start with fruit, which lays down the body and its pattern,
 * then add the mouth and the teeth and end with the eyes. The body, its top and its crown take
 * their width from the picture, while many heights on the face are fixed numbers, so the features
 * keep their distance from the top edge.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"

// On the way in one slides between it and its crown. On the way home one runs through its mouth.
namespace art {

namespace {

// The body, mouth and teeth are mixed with the same haze, so a change to it shifts them together.
// The leaves stay as they are.
constexpr Color haze = rgb(150, 196, 190), rind = mix(rgb(226, 160, 62), haze, 0.3),
                seam = mix(rgb(150, 88, 44), haze, 0.3), leaves = rgb(74, 138, 80),
                mouth = mix(rgb(116, 36, 62), haze, 0.12), tooth = mix(cream, haze, 0.12);

Shape& peel(Drawing& d, Shape& body, double width, double height) {
    // The lines lean by 0.7 of the height to either side. Starting a whole height before the left
    // edge and ending as far past the right one makes the pattern reach all corners.
    for (double x = -height; x < width + height; x += 76) {
        d.line_to({x, 0}, {x + height * 0.7, height}, 3, seam).detail().on(body);
        d.line_to({x, 0}, {x - height * 0.7, height}, 3, seam).detail().on(body);
    }
    return body;
}

void eyes(Drawing& d, const Moment& m, bool shut) {
    for (const double side : {-1.0, 1.0}) {
        // side mirrors everything about the middle. The pupil moves by -side * 14, towards the
        // nose in both eyes, and the brow's inner end lies lower than its outer one, which makes
        // the look an angry one.
        const Point eye{m.width / 2 + side * 210, 118};
        d.part();
        d.circle(eye, 62, shut ? shaded(rind, 0.15) : tooth).depth(9);
        if (shut)
            paint_bend(d, eye + Point{0, 4}, 54, 32, 6, bark);
        else
            d.circle(eye + Point{-side * 14, 14}, 22, ink).detail();
        d.part();
        d.line_to(eye + Point{-side * 66, -26}, eye + Point{side * 60, -74}, 13, leaves).depth(5);
    }
}

void fruit(Drawing& d, const Moment& m) {
    d.part();
    // The last points lie 30 below the picture, so the body seems to go on downwards and shows no
    // lower outline.
    Shape& body = d.blob({{100, 4},
                          {m.width / 2, 0},
                          {m.width - 100, 4},
                          {m.width - 24, 70},
                          {m.width - 2, 210},
                          {m.width - 30, 350},
                          {m.width - 90, m.height + 30},
                          {90, m.height + 30},
                          {30, 350},
                          {2, 210},
                          {24, 70}},
                         rind);
    peel(d, body.depth(20), m.width, m.height);
}

void face(Drawing& d, const Moment& m) {
    fruit(d, m);
    d.part();
    d.polygon({{120, 236},
               {m.width - 120, 236},
               {m.width - 84, 330},
               {m.width - 120, m.height},
               {120, m.height},
               {84, 330}},
              mouth, 40)
        .flat();
    const int teeth = 13;
    // The row keeps 125 free at both sides. A picture 900 wide would give 650 / 13 = 50 for a
    // tooth, of which 47 is drawn and 3 is the gap.
    const double wide = (m.width - 250) / teeth;
    for (int i = 0; i < teeth; ++i) {
        const double x = 125 + i * wide;
        d.part();
        d.polygon({{x, 234}, {x + wide - 3, 234}, {x + wide / 2, 306 + 18 * scatter(i)}}, tooth, 4).depth(6);
    }
    eyes(d, m, false);
}

void sleeping(Drawing& d, const Moment& m) {
    fruit(d, m);
    d.part();
    d.stroke(curve({{150, 296}, {m.width * 0.35, 330}, {m.width * 0.65, 330}, {m.width - 150, 296}}), {8},
             bark)
        .flat();
    // Shares of the width, in pairs about the middle, so the teeth stay in balance whatever the
    // width.
    for (const double x : {0.25, 0.38, 0.62, 0.75}) {
        d.part();
        d.polygon({{m.width * x - 20, 318}, {m.width * x + 20, 318}, {m.width * x, 362}}, tooth, 4).depth(5);
    }
    eyes(d, m, true);
}

// Until the escape its tongue lies over it.
void throat(Drawing& d, const Moment& m) {
    const bool covered = m.frame == 1;
    // Frame 1 is the tongue, thick enough to look solid. Any other frame is the open throat: dark,
    // and without depth, so that it looks like a hole.
    d.box(0, 0, m.width, m.height, covered ? rgb(232, 116, 128) : mix(mouth, night, 0.55))
        .depth(covered ? 12 : 0);
    if (covered)
        d.line_to({14, 20}, {m.width - 14, 20}, 3, mouth).detail();
    else
        for (const double y : {20.0, 46.0, 72.0}) d.line_to({0, y}, {m.width, y + 6}, 4, mouth).detail();
}

void crown(Drawing& d, const Moment& m) {
    const double middle = m.width / 2, foot = m.height;
    for (int row = 0; row < 4; ++row)
        for (int i = -3; i <= 3; ++i) {
            // Rows go from back to front, each 56 lower than the last, and odd rows move 18 aside
            // so that their leaves fill the gaps. Leaves away from the middle are shorter and lean
            // outwards: row 1 with i = -2 has its top at 10 + 56 + 52 = 118 and its tip 14 to the
            // left. The lowest leaves are widest at 256 + 90 = 346, so the picture has to be
            // taller than 350 or they would fold over.
            const double x = middle + i * 44 + (row % 2 ? 18 : 0), top = 10 + row * 56 + std::abs(i) * 26;
            d.part();
            d.polygon({{x - 34, foot - 4},
                       {x - 30, top + 90},
                       {x + i * 7, top},
                       {x + 30, top + 90},
                       {x + 34, foot - 4}},
                      mix(leaves, row % 2 ? moss : leaf, 0.4), 8)
                .depth(8);
        }
}

void top(Drawing& d, const Moment& m) {
    // Narrows by 8 at both sides towards its foot, and is lighter than the body so that it can be
    // told from it.
    Shape& body =
        d.polygon({{0, 0}, {m.width, 0}, {m.width - 8, m.height}, {8, m.height}}, lit(rind, 0.15), 12);
    peel(d, body.depth(10), m.width, m.height);
}

const Table<Motif> pictures{{"beach_piraneapplesleep", sleeping},
                            {"beach_piraneapplecrown", crown},
                            {"beach_piraneappletop", top},
                            {"beach_throat", throat},
                            {"beach_piraneapple", face}};

}  // namespace

}  // namespace art

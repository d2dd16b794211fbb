/*
 * Draws a boy whose tongue is frozen to a lamp post, and the smaller pictures that go with him: a
 * moving eye, a bobble, a tooth, a robin, a kettle and his speech. The boy is built by coat, head
 * and post, called from boy in an order that decides what covers what. Boy and kettle place their
 * points through an in() each, with different corners, while the small pictures use plain units.
 * Words asked of m.says switch the kettle and the speech, and m.progress moves the eye.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Somebody has licked a lamp post. He can't tell anybody, so he tells everybody.
namespace art {

namespace {

constexpr Color tongue = rgb(244, 116, 140), wool = rgb(222, 70, 66), anorak = rgb(240, 176, 58),
                throat = rgb(120, 34, 62), frost = rgb(206, 238, 252), iron = rgb(70, 84, 118),
                packed = rgb(216, 230, 250);
constexpr half::InRoom in{0, 4};

// Spreads count small v's between from and to, half a gap in from either end: with 15 the first
// sits at 1/30 of the way and the last at 29/30. The offsets are added after in() has done its
// work, so they are in drawing units. A count of 0 draws nothing.
void stitches(Drawing& d, const Shape& on, Point from, Point to, int count, Color color) {
    for (int i = 0; i < count; ++i) {
        const Point middle = blend(from, to, (i + 0.5) / count);
        d.stroke({middle + Point{-8, -7}, middle + Point{0, 5}, middle + Point{8, -7}}, {4}, color)
            .detail()
            .on(on);
    }
}

void post(Drawing& d) {
    d.part();
    in.box(d, 106, 17, 110, 60, iron, 2).depth(14);
    // The bands are half a unit wider than the post on either side, 105.5 to 110.5 around 106 to
    // 110.
    for (const double y : {29.0, 44.0, 57.0}) {
        d.part();
        in.box(d, 105.5, y, 110.5, y + 1.4, lit(iron, 0.2), 3);
    }
    d.part();
    in.box(d, 106, 12, 110, 18, honey, 4).fade(orange);
    d.line_to(in(108, 12.4), in(108, 17.6), 2.5, iron).detail();
    d.part();
    // Both caps come after the lamp, since they cover its upper and lower ends.
    in.box(d, 105.6, 17, 110.4, 18, iron, 3);
    d.part();
    in.box(d, 105.6, 12, 110.4, 13, iron, 3);
}

void coat(Drawing& d) {
    d.part();
    const Shape& body =
        d.polygon(in({{0, 26}, {15, 26}, {50, 42}, {52, 46}, {52, 64}, {0, 64}}), anorak, 3).depth(20);
    for (const double y : {50.0, 57.0})
        d.stroke(curve({in(0, y), in(18, y + 1.6), in(36, y + 1.4), in(52, y - 0.4)}), {3},
                 shaded(anorak, 0.35))
            .detail()
            .on(body);
    d.part();
    const Shape& scarf =
        d.polygon(in({{9, 38}, {52, 38}, {52.4, 41}, {51, 46.6}, {30, 49}, {9, 47}}), teal, 12).depth(12);
    // The stripes run from 37 to 50, past the scarf's edges on both sides, and rely on .on(scarf)
    // to belong to it.
    for (double x = 12; x < 52; x += 5)
        d.line_to(in(x, 37), in(x - 1.5, 50), 12, lit(teal, 0.55)).detail().on(scarf);
    d.part();
    for (double x = -0.4; x < 10; x += 2.1) d.circle(in(x, 27.5), 22, cream).depth(6);
}

void head(Drawing& d) {
    d.part();
    // The face stops at y 33 and only a narrow strip at x 50 to 52 goes on down to 37. That leaves
    // the mouth open, and the throat that boy has drawn before shows in it. The tooth then covers
    // the strip.
    const Shape& face = d.polygon(in({{14, 26},
                                      {28, 14},
                                      {42, 18},
                                      {46, 18},
                                      {46.6, 25},
                                      {48, 30},
                                      {50, 31.6},
                                      {50, 33},
                                      {52, 33},
                                      {52, 36.9},
                                      {50, 37},
                                      {50, 33},
                                      {14, 33}}),
                                  skin, 2)
                            .depth(12);
    d.ellipse(in(40, 30), 52, 30, rose).detail().see_through(0.55).on(face);
    d.part();
    in.box(d, 49.9, 33, 52, 37, cream, 5).depth(4);  // his last milk tooth
    d.part();
    d.polygon(in({{45, 20}, {53, 20}, {53.2, 23}, {51, 25}, {45, 25}}), red, 12).depth(9);
    d.ellipse(in(49.6, 21.2), 18, 5, cream).detail().see_through(0.6);
    d.part();
    d.polygon(in({{50.4, 24.8}, {52.4, 24.4}, {51.6, 30.6}}), frost, 3).flat();
    d.part();
    d.ellipse(in(24, 27.6), 46, 54, skin).depth(8);
    d.stroke(curve({in(23, 29.4), in(22, 27), in(24, 25.4), in(25.8, 27)}), {4}, shaded(skin, 0.4)).detail();
    d.part();
    const Shape& hat =
        d.polygon(in({{12.6, 27.4}, {14, 26}, {28, 12}, {36, 12}, {42, 18}, {41, 21}, {16, 28}}), wool, 3)
            .depth(16);
    stitches(d, hat, in(20, 22), in(39, 17), 15, cream);
    stitches(d, hat, in(25, 16.4), in(36, 14), 9, honey);
    d.part();
    const Shape& brim =
        d.polygon(in({{14, 26}, {40, 17.4}, {42, 18}, {45.4, 18}, {45.4, 20.4}, {18, 30}, {13.4, 28}}), cream,
                  10)
            .depth(9);
    // Dividing by 21.0 puts the first and the last of the 22 ribs right on the two ends. With a
    // whole 21 the division would give 0 for all but the last. Within the loop, at is a point and
    // hides the function of that name.
    for (int i = 0; i < 22; ++i) {
        const Point at = blend(in(15, 27.4), in(44.6, 18.2), i / 21.0);
        d.line_to(at + Point{-2, -20}, at + Point{4, 26}, 1.6, shaded(cream, 0.25)).detail().on(brim);
    }
    d.part();
    d.stroke(curve({in(35, 12.6), in(38, 8.6), in(42, 7), in(45.4, 9)}), {5}, wool).flat();
}

void boy(Drawing& d, const Moment&) {
    d.outline = 3;
    // The order matters: the throat goes over the coat and under the head, and the post has to be
    // there before the tongue, whose tip at x 106.4 reaches 0.4 over the post's edge. The ice
    // comes after both, so that they show through it.
    coat(d);
    d.part();
    in.box(d, 9, 26, 14, 38, throat, 0).flat();
    in.box(d, 10, 33, 50, 38.4, throat, 0).flat();
    for (double x = 13; x < 48; x += 5)
        d.stroke(curve({in(x, 33), in(x + 1.2, 35.5), in(x, 38)}), {4}, shaded(throat, 0.25)).detail();
    head(d);
    post(d);
    d.part();
    const Shape& long_one = footing(d,
                                    in({{12, 38},
                                        {58, 38},
                                        {74, 46},
                                        {76, 46},
                                        {88, 40},
                                        {100, 28},
                                        {106.4, 28},
                                        {106.4, 31.6},
                                        {102, 32},
                                        {90, 43.6},
                                        {77, 50.4},
                                        {73, 50.4},
                                        {57, 42.4},
                                        {46, 41.6},
                                        {12, 40.6}}),
                                    tongue, 3)
                                .depth(14);
    d.stroke({in(16, 39.6), in(57.4, 40), in(73.6, 48), in(76.6, 48), in(88.8, 41.8), in(98, 32.4)}, {4},
             shaded(tongue, 0.25))
        .detail()
        .on(long_one);
    // The dots fill a straight band from y 38.6 down and don't follow the bends of the tongue;
    // .on(long_one) ties them to it.
    for (int i = 0; i < 40; ++i)
        d.circle(in(54 + i * 1.2, 38.6 + 10 * scatter(i)), 3, lit(tongue, 0.4)).detail().on(long_one);
    d.part();
    footing(d,
            in({{96, 32.2},
                {100, 28},
                {103, 26.6},
                {106, 25.6},
                {110.6, 27.6},
                {110.4, 33},
                {106, 36},
                {101, 35.4},
                {97.6, 36.6}}),
            frost, 6)
        .see_through(0.72)
        .depth(6);
    // Icicles get longer towards the post: the lower end is at 39.06 for x 98.2, at 40.2 for 102
    // and at 41.52 for 106.4.
    for (const double x : {98.2, 102.0, 106.4}) {
        d.part();
        footing(d, in({{x, 35.2}, {x + 1.6, 35.2}, {x + 0.9, 39 + (x - 98) * 0.3}}), frost, 2).flat();
    }
}

// Finds the tongue a nice warm place to stand on
void robin(Drawing& d, const Moment& m) {
    // The legs start at 130 and the body reaches down to 140, so the body, drawn later, hides
    // where they begin.
    for (const double x : {26.0, 40.0}) d.line_to({x, 130}, {x, 158}, 3, orange);
    d.part();
    const Shape& body =
        d.blob({{2, 40}, {20, 8}, {46, 8}, {63, 44}, {60, 110}, {32, 140}, {4, 108}}, cocoa).depth(8);
    d.ellipse({22, 84}, 26, 42, red).detail().on(body);
    d.circle({26, 36}, 9, cream).detail();
    d.circle({24 + m.wave(), 37}, 5, ink).detail();
    d.part();
    d.polygon({{10, 40}, {10, 54}, {-2, 48}}, honey, 2).flat();
    d.part();
    d.polygon({{14, 20}, {30, 0}, {52, 18}}, teal, 4).depth(4);
}

// Help is on its way, and has got stuck, too.
void kettle(Drawing& d, const Moment& m) {
    // Hides the file's own in, as the kettle's picture has another corner. "inside" draws only the
    // back wall, from y 10 to 28, and returns. The other variant's body ends at 20, so the wall
    // shows below it. Both start at x 146 and y 10 and have to be moved together.
    constexpr half::InRoom in{136, 4};
    if (m.says("inside")) {
        d.outline = 0;
        in.box(d, 146, 10, 172.6, 28, shaded(sky, 0.55), 0).fade(shaded(sky, 0.3)).bare();
        return;
    }
    d.outline = 3;
    paint_text(d, "COMING!", in(153.6, 7), 26, cream);
    d.part();
    d.stroke(curve({in(151, 11), in(153, 5.4), in(160, 4.6), in(167, 5.4), in(169, 11)}), {9}, bark).depth(5);
    d.part();
    d.polygon(in({{146.6, 15.4}, {142, 11.4}, {139.6, 11.4}, {139, 9.8}, {143.4, 9}, {149, 12}}),
              shaded(sky, 0.1), 6)
        .depth(6);
    d.part();
    const Shape& body = in.box(d, 146, 10, 173, 20, sky, 5).depth(16);
    // The second argument of scatter differs for x, y and size, so that the three don't rise and
    // fall together and line the specks up.
    for (int i = 0; i < 34; ++i)
        d.circle(in(147 + 25 * scatter(i), 11 + 8.4 * scatter(i, 3)), 4 + 3 * scatter(i, 5), cream)
            .detail()
            .on(body);
    for (const double x : {153.0, 159.0}) {
        d.part();
        d.ellipse(in(x, 14.4), 22, 26, cream).flat();
        d.circle(in(x - 0.7, 14.8), 11, ink).detail();
    }
    d.part();
    d.ellipse(in(156, 18.2), 46, 22, ink).detail().on(body);
    in.box(d, 151.8, 18, 160.2, 20, packed, 4).detail();
    d.part();
    // The two pieces of the rim leave out 151.8 to 160.2, just the width of the packed snow in the
    // mouth.
    in.box(d, 145.6, 19, 151.8, 20, lit(sky, 0.4), 3);
    in.box(d, 160.2, 19, 173, 20, lit(sky, 0.4), 3);
}

// Follows whoever runs over him
void eye(Drawing& d, const Moment& m) {
    // The pupil goes from x 42 at progress 0 to 86 at 1, and dips from y 66 to 84 halfway. The
    // glint uses the same terms, which keeps it 6 left of and 8 above the pupil; change both or
    // neither.
    d.ellipse({64, 64}, 46, 54, cream).depth(6);
    d.circle({64 + (m.progress - 0.5) * 44, 66 + 18 * std::sin(m.progress * pi)}, 19, ink).detail();
    d.circle({58 + (m.progress - 0.5) * 44, 58 + 18 * std::sin(m.progress * pi)}, 6, cream).detail();
    d.part();
    d.stroke({{14, 12}, {66, 2}, {112, 22}}, {7}, bark).flat();
}

void bobble(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    // 15 tufts at 24 degrees and 12 threads at 30 both close the full circle, so a new count needs
    // a new angle. The core comes between them and covers the inner part of the tufts but not the
    // threads.
    for (int i = 0; i < 15; ++i) d.circle(middle + towards(i * 24) * 27, 11 + 3 * scatter(i), cream);
    d.circle(middle, 30, cream).depth(8);
    for (int i = 0; i < 12; ++i)
        d.line_to(middle + towards(i * 30) * 14, middle + towards(i * 30 + 12) * 24, 1.6, honey).detail();
}

void bubble(Drawing& d, const Moment& m) {
    const bool home = m.says("home");
    paint_speech(d, home ? "NOH IN HY MOUF!" : "HEWP! HY HUNG IH HTUCK!", {30, 6}, 40, {4, 108});
}

// Starts at y -4, so the upper edge lies off the picture.
void tooth(Drawing& d, const Moment&) { d.box(3, -4, 61, 61, cream, 12).depth(10); }

// The names on the left are how these functions are reached. The unnamed namespace lets other
// files have an eye or a pictures of their own.
const Table<Motif> pictures{{"snowland_boy", boy},       {"snowland_boyseye", eye},
                            {"snowland_bobble", bobble}, {"snowland_boysays", bubble},
                            {"snowland_tooth", tooth},   {"snowland_kettle", kettle},
                            {"snowland_robin", robin}};

}  // namespace

}  // namespace art

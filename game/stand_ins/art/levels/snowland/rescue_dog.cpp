/*
 * Paints a large dog in several pictures, with body, head, eye and keg apart, and beside them a
 * flea, a snowman's rolling head and the things that are said. Body and head are written in one
 * run of coordinates but have a corner each, so the chest that ends at x 106 and the head that
 * begins near 98 fit together by their numbers. Body and keg stand still, while tongue, pupils and
 * ball follow the moment.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Looks for whoever is lost in the snow, but has never been told what to do then. Besides, there is a ball.
namespace art {

namespace {

constexpr Color coat = rgb(250, 244, 236), patch = rgb(196, 112, 62), dark = rgb(112, 66, 56),
                oak = rgb(176, 116, 70);
constexpr half::InRoom in{8, 12};

void legs(Drawing& d, double x, Color color) {
    d.part();
    d.polygon(in({{x, 40}, {x + 8, 40}, {x + 6.6, 48}, {x + 9, 48.4}, {x + 9.4, 50}, {x, 50}}), color, 6)
        .depth(9);
    for (const double toe : {5.6, 7.4})
        d.line_to(in(x + toe, 49), in(x + toe, 50), 1.6, shaded(color, 0.4)).detail();
}

void dog(Drawing& d, const Moment&) {
    d.outline = 3;
    // One slides up his tail.
    d.stroke({in(9, 37.8), in(15, 37.8), in(30, 22.8), in(36, 20)}, {9, 12, 16, 22}, coat).depth(6);
    d.stroke({in(9, 37.8), in(14.6, 37.8)}, {9, 11}, patch).detail();
    // The far pair is darker and comes first, then the near pair. All four begin at y 40 and the
    // body reaches down to 44, so it has to be painted after them to hide where they start.
    legs(d, 44, shaded(coat, 0.15));
    legs(d, 82, shaded(coat, 0.15));
    legs(d, 36, coat);
    legs(d, 90, coat);
    d.part();
    // The upper edge is level to x 50, then falls 24 over 48 cells to the chest, one down for two
    // along.
    const Shape& body =
        footing(d, in({{34, 16}, {50, 16}, {98, 40}, {106, 40}, {106, 44}, {34, 44}}), coat, 2).depth(18);
    // This patch begins at y 12, above the back at 16, which is why it is bound to the body.
    d.blob(in({{40, 12}, {56, 15}, {66, 22}, {62, 34}, {48, 34}, {38, 24}}), patch).detail().on(body);
    d.blob(in({{76, 28}, {86, 32}, {90, 40}, {80, 43}, {72, 38}}), patch).detail().on(body);
    d.part();  // his own
    // Two knobs for either end of a bone; the box after them joins them and covers the lines
    // between.
    for (const double x : {80.2, 83.8})
        for (const double y : {47.6, 49.2}) d.circle(in(x, y), 13, cream).depth(3);
    in.box(d, 80, 47.4, 84, 49.6, cream, 2).flat();
    d.part();
    footing(d, in({{95.4, 37}, {99, 37}, {100, 43.8}, {95, 43.8}}), red, 5).depth(6);
}

// In the snow up to here; who runs through it meets him.
void head(Drawing& d, const Moment& m) {
    // Hides the in at the top of the file, so that the same coordinates now count from the head's
    // own corner.
    constexpr half::InRoom in{96, 22};
    const double up = m.wave();
    d.outline = 3;
    const Shape& skull = d.blob(in({{99, 40},
                                    {98.4, 30},
                                    {103, 25},
                                    {110, 25.6},
                                    {114, 30},
                                    {119.4, 32},
                                    {120, 37},
                                    {114, 40},
                                    {106, 41}}),
                                coat)
                             .depth(14);
    d.blob(in({{98, 32}, {102, 24}, {109, 25}, {110, 31}, {104, 35}}), patch).detail().on(skull);
    d.part();
    d.blob(in({{100, 27}, {104, 26}, {105, 32}, {103.4, 38}, {100.6, 37.6}, {99.4, 32}}), dark).depth(7);
    d.part();
    d.ellipse(in(119, 32.6), 24, 18, ink).flat();
    d.circle(in(118.6, 32.2), 5, smoke).detail();
    d.stroke(curve({in(119, 34), in(115, 37), in(110, 36.4)}), {4}, ink).detail();
    d.part();
    // Two lower corners take up and the others stay where they are, so the tongue gets longer and
    // shorter but doesn't leave the mouth.
    d.blob(in({{112, 37}, {115.6, 37}, {115.6, 40.6 + up * 0.5}, {113.4, 41.6 + up * 0.5}, {112, 40}}), rose)
        .depth(4);
}

void eye(Drawing& d, const Moment& m) {
    d.circle({64, 64}, 50, cream).depth(6);
    // The pupil travels in an arc: x 42, 64 and 86 at progress 0, 0.5 and 1, with y 66, 56 and 66.
    // At either end it reaches about 49 from the centre, just inside the white's 50. The glint has
    // the same terms, 8 to the left and 12 higher, and must keep them to stay on the pupil.
    d.circle({64 + (m.progress - 0.5) * 44, 66 - 10 * std::sin(m.progress * pi)}, 27, ink).detail();
    d.circle({56 + (m.progress - 0.5) * 44, 54 - 10 * std::sin(m.progress * pi)}, 8, cream).detail();
}

void keg(Drawing& d, const Moment&) {
    // The straps start at y 210, above the keg's lower edge at 223, and are painted first so that
    // the wood covers their ends.
    for (const double x : {22.0, 170.0}) d.line_to({x, 210}, {x, 254}, 8, dark);
    d.part();
    const Shape& staves = d.box(1, 1, 191, 223, oak, 10).depth(16);
    for (const double y : {52.0, 84.0, 146.0, 178.0})
        d.line_to({0, y}, {192, y}, 1.6, shaded(oak, 0.35)).detail().on(staves);
    // Either hoop bulges away from the middle at x 96: the one at 34 goes out to 24, the one at
    // 158 to 168.
    for (const double x : {34.0, 158.0})
        d.stroke(curve({{x, 0}, {x + (x < 96 ? -10 : 10), 114}, {x, 230}}), {7}, slate).detail().on(staves);
    d.part();
    d.box(48, 92, 144, 138, cream, 5).flat();
    paint_text(d, "COCOA", {54, 106}, 17, brick);
}

// On holiday, with everything that he owns
void flea(Drawing& d, const Moment& m) {
    d.polygon({{2, 2}, {62, 2}, {62, 107}, {2, 84}}, brick, 2).depth(5);  // its kennel
    d.part();
    for (const double x : {20.0, 34.0, 46.0}) d.stroke({{x, 74}, {x + 5, 88}, {x - 3, 106}}, {3}, ink);
    d.part();
    d.ellipse({32, 56}, 27, 31, dark).depth(8);
    for (const double y : {48.0, 62.0})
        d.stroke(curve({{8, y}, {32, y + 6}, {56, y}}), {2}, shaded(dark, 0.4)).detail();
    d.circle({20, 36 + m.wave()}, 9, cream).detail();
    d.circle({18, 36 + m.wave()}, 4, ink).detail();
    d.part();
    d.box(6, 10, 58, 17, honey, 3).flat();
    d.box(18, 0, 46, 13, honey, 3).flat();
}

// What is left of the snowman would like to have its spine back.
void ball(Drawing& d, const Moment& m) {
    // Turns the whole picture about (96, 104): the origin moves there, the turn follows, and the
    // last step moves it back. Without that step everything would be shifted as well. It has to
    // come before the first shape.
    d.place = d.place.at({96, 104}).turned(m.wave() * 14).at({-96, -104});
    const Shape& snow = d.circle({96, 112}, 70, rgb(226, 236, 252)).depth(16);
    d.blob({{60, 136}, {96, 126}, {134, 136}, {126, 168}, {68, 168}}, ink).detail().on(snow);
    for (const double side : {-1.0, 1.0}) {
        d.circle({96 + side * 28, 90}, 13, ink).detail();
        // side mirrors the face about x 96. The brows run from y 66 outside down to 78 inside,
        // which makes him look angry.
        d.line_to({96 + side * 44, 66}, {96 + side * 14, 78}, 5, ink).detail();
    }
    d.part();
    d.polygon({{90, 98}, {96, 118}, {28, 120}}, orange, 5).depth(5);
    d.part();
    d.box(58, 2, 134, 46, night, 5).depth(7);
    d.box(58, 32, 134, 44, red, 1).detail();
    d.line_to({40, 48}, {152, 48}, 7, night);
}

void words(Drawing& d, const Moment& m) {
    const std::string_view what = m.says("spine")  ? "MY SPINE! GIVE IT BACK!"
                                  : m.says("ball") ? "BALL!!"
                                                   : "FOUND YOU!";
    paint_speech(d, what, {30, 6}, 40, {4, 108});
}

const Table<Motif> pictures{
    {"snowland_dog", dog},   {"snowland_doghead", head}, {"snowland_dogeye", eye},   {"snowland_keg", keg},
    {"snowland_flea", flea}, {"snowland_headoff", ball}, {"snowland_dogsays", words}};

}  // namespace

}  // namespace art

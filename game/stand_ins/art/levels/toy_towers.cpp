/*
 * Paints two toys of a tower's height, each from the legs up to the eyes, and a pair of dead eyes
 * for the second one. An InRoom turns coordinates of the room into those of the picture, and loops
 * over side mirror the limbs about a middle of 150 or 50. Later shapes cover earlier ones, so the
 * hair has to come before the face and the eyebrows after the eyes. The third painter draws no
 * body and belongs on top of the second.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Two toys as high as the factory, a storey for each part: the hero, whom one climbs through, and the one he
// is sold with, who wakes when everybody runs home through him.
namespace art {

namespace {

using half::InRoom;

constexpr Color hair = rgb(206, 58, 52), suit = rgb(38, 140, 130), cape = rgb(244, 190, 70),
                tin = rgb(120, 128, 152), dark_tin = rgb(78, 80, 108), alarm = rgb(255, 86, 60);

void screws(Drawing& d, const InRoom& in, std::initializer_list<Point> places) {
    for (const Point at : places) {
        d.circle(in(at.x, at.y), 9, smoke).detail();
        d.line_to(in(at.x - 0.4, at.y - 0.4), in(at.x + 0.4, at.y + 0.4), 2, slate).detail();
    }
}

void hero(Drawing& d, const Moment&) {
    constexpr InRoom in{118, 14};
    for (const double side : {-1.0, 1.0}) {  // legs and boots
        d.part();
        // side moves just the middle of the leg, so the left edge stays smaller than the right
        // one: 135 to 147, and 153 to 165.
        in.box(d, 150 + side * 9 - 6, 49, 150 + side * 9 + 6, 64, night, 8).depth(12);
        d.part();
        d.polygon(in({{150 + side * 3, 64},
                      {150 + side * 16, 64},
                      {150 + side * 24, 69},
                      {150 + side * 24, 72},
                      {150 + side * 3, 72}}),
                  orange, 8)
            .depth(10);
    }
    d.part();
    in.box(d, 130, 38, 170, 50, night, 14).depth(12);
    d.part();
    in.box(d, 129, 40, 171, 44, cape, 4).depth(6);
    in.box(d, 145, 39, 155, 45, smoke, 6).depth(5);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke(curve({in(150 + side * 19, 28), in(150 + side * 27, 33), in(150 + side * 26, 44)}),
                 {44, 40, 36}, suit)
            .depth(10);
        d.part();
        d.circle(in(150 + side * 26, 46), 46, skin).depth(10);
    }
    d.part();
    // Kept by reference for the strap further down, while more shapes are added in between, so
    // this counts on d not moving its shapes as it grows.
    const Shape& chest = d.polygon(in({{130, 26}, {170, 26}, {172, 40}, {128, 40}}), suit, 14).depth(16);
    d.part();
    in.box(d, 142, 28.4, 158, 35.6, dark_tin, 8).depth(5);  // open, for the batteries that aren't included
    for (const double y : {30.2, 33.4}) in.box(d, 143.4, y - 0.9, 156.6, y + 0.9, ink, 6).detail();
    d.line_to(in(132, 27), in(138, 39), 10, cape).detail().on(chest);
    screws(d, in, {{140.6, 27.6}, {159.4, 27.6}, {140.6, 36.6}, {159.4, 36.6}});
    // The sine takes radians here: 3 * 0.52 is about a quarter turn, so the middle curl sits at 14
    // and the outer two at about 16.
    for (int i = 0; i < 7; ++i) {
        d.part();
        d.circle(in(134 + i * 5.3, 16 - std::sin(i * 0.52) * 2), 54, hair).depth(10);
    }
    d.part();
    d.blob(in({{135, 16}, {165, 16}, {167, 22}, {160, 26.4}, {140, 26.4}, {133, 22}}), skin).depth(16);
    d.part();
    in.box(d, 133, 15, 167, 17.4, bark, 6).flat();
    for (const double x : {143.0, 157.0}) {
        d.part();
        d.circle(in(x, 16.2), 34, cape).depth(5);
        d.circle(in(x, 16.2), 24, ice).detail();
    }
    paint_eyes(d, in(150, 20.4), 92, 30, {0.4, -0.3});
    d.part();
    d.ellipse(in(151, 22.6), 40, 26, rose).depth(8);
}

void rival(Drawing& d, const Moment&) {
    constexpr InRoom in{18, 14};
    for (const double side : {-1.0, 1.0}) {
        d.part();
        in.box(d, 50 + side * 10 - 6, 41, 50 + side * 10 + 6, 52, dark_tin, 6).depth(12);
        for (const double y : {44.0, 47.0, 50.0})
            d.line_to(in(50 + side * 10 - 6, y), in(50 + side * 10 + 6, y), 4, tin).detail();
        d.part();
        d.stroke(curve({in(50 + side * 21, 30), in(50 + side * 30, 33), in(50 + side * 29, 44)}),
                 {30, 30, 30}, dark_tin)
            .depth(8);
        d.part();
        d.stroke(
             {in(50 + side * 25, 50), in(50 + side * 26, 46), in(50 + side * 32, 46), in(50 + side * 33, 50)},
             {14}, tin)
            .depth(6);
    }
    d.part();
    in.box(d, 28, 27, 72, 41, tin, 12).depth(18);
    d.part();
    d.circle(in(50, 33.6), 92, dark_tin).depth(8);
    paint_text(d, "-9", in(46.6, 31), 76, alarm);
    screws(d, in, {{30, 29}, {70, 29}, {30, 39}, {70, 39}});
    d.part();
    d.polygon(in({{36, 14.6}, {64, 14.6}, {70, 18}, {68, 27}, {32, 27}, {30, 18}}), tin, 10).depth(18);
    in.box(d, 36, 22.6, 64, 25.8, ink, 8).detail();
    // Teeth of 2.4 at steps of 3 leave dark gaps of 0.6; the ninth ends at 63.2, inside the
    // mouth's 64.
    for (int i = 0; i < 9; ++i) in.box(d, 36.8 + i * 3, 22.9, 39.2 + i * 3, 25.5, smoke, 3).detail();
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.circle(in(50 + side * 8, 19), 52, ink).depth(4);
        d.circle(in(50 + side * 8, 19), 34, alarm).detail();
        d.circle(in(50 + side * 8, 19), 12, lemon).detail();
        // The inner end is 2 lower than the outer one, which makes the frown. It has to come after
        // the eye, to cut across its top.
        d.line_to(in(50 + side * 12.6, 15.4), in(50 + side * 3.6, 17.4), 11, dark_tin);
    }
}

// Switched off
void unlit(Drawing& d, const Moment&) {
    constexpr InRoom in{18, 14};
    // The origin and the centres are those of rival, or the discs would miss its eyes. 38 is more
    // than the glowing 34, so nothing of that is left, and less than the black 52, so the rim
    // stays.
    for (const double side : {-1.0, 1.0}) d.circle(in(50 + side * 8, 19), 38, dark_tin).detail();
    for (const double side : {-1.0, 1.0})
        d.line_to(in(50 + side * 8 - 1.6, 19), in(50 + side * 8 + 1.6, 19), 4, ink).detail();
}

const Table<Motif> pictures{{"toytower_hero", hero}, {"toytower_rival", rival}, {"toytower_unlit", unlit}};

}  // namespace

}  // namespace art

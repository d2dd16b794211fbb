/*
 * Paints the hidden things of the level: noses, the heads they belong to, an aunt before and after
 * one chilli too many, three bowls, a skin on milk and three bears. Painters that serve several
 * names ask the Moment which one is meant; others use its frame, beat or progress to choose or
 * move what they draw. The aunt and her hot version share aunts_face, so a change there shows in
 * both. Some painters move d.place for a while and must put it back before they draw the rest.
 */
#include <tuple>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What is kept behind the rest: three heroes of ice, an aunt who feels the cold, and a meal for three
namespace art {

namespace {

using half::InRoom;

constexpr Color frozen = rgb(176, 222, 246), deep = rgb(120, 180, 224), pale = rgb(206, 224, 240);

constexpr double nose_ends = 96, brow = 64;  // pixels before the head, and from its top to the eyes

// What a nose is of says whose it is. The part of the face around it goes with it.
void nose(Drawing& d, const Moment& m) {
    // The face begins 3 pixels inside the edge of the head, the same inset as the dark opening in
    // three_heads.
    d.box(nose_ends + 3, 0, m.width - 10, m.height, frozen).detail();
    for (const double x : {176.0, 228.0}) {
        d.part();
        d.ellipse({x, 28}, 21, 25, cream).flat();
        d.circle({x - 8, 32}, 8, ink).detail();
    }
    paint_bend(d, {206, 74}, 26, 9, 4);
    d.part();
    // The last branch serves the remaining name, and would serve any new one added to the table
    // without a branch here. All three noses reach past x 96, to 118 or 122, so that they overlap
    // the face instead of ending at its edge.
    if (m.says("pignose")) {
        d.box(46, 12, nose_ends + 22, 86, rose, 22).depth(8);
        d.part();
        const Shape& snout = d.ellipse({42, 49}, 25, 38, lit(rose, 0.2)).depth(6);
        for (const double y : {34.0, 64.0}) d.ellipse({38, y}, 8, 9, brick).detail().on(snout);
    } else if (m.says("carrot")) {
        const Shape& carrot = d.polygon({{4, 58}, {118, 10}, {118, 88}}, orange, 9).depth(10);
        // The higher end follows the slope of the carrot: at x 44 a line starts at y 41.2, at x 88
        // at 32.4.
        for (const double x : {44.0, 66.0, 88.0})
            d.line_to({x, 50 - x * 0.2}, {x + 6, 54}, 2.4, rust).detail().on(carrot);
    } else {
        d.blob({{122, 14}, {60, 30}, {16, 44}, {4, 62}, {18, 78}, {60, 78}, {122, 82}}, skin).depth(10);
        d.ellipse({24, 58}, 12, 8, lit(skin, 0.6), -30).detail();
    }
}

// Three times the same hero, but for his nose. The right one is hollow.
void three_heads(Drawing& d, const Moment&) {
    const auto in = [](double x, double y) { return at(x - 25, y - 2); };
    for (int i = 0; i < 3; ++i) {
        const double y = 2 + i * 5;
        // The heads are 5 rows apart, at y 2, 7 and 12, which in turns into 0, 5 and 10 from the
        // top of the picture.
        const Point corner = in(25, y);
        d.part();
        d.box(corner.x, corner.y, corner.x + 320, corner.y + 160, frozen, 14).depth(12);
        // For the top head i is 0 and the dark opening goes on to 320; the other two stop at 160.
        // It starts at brow, level with the eyes, and is 96 pixels high.
        d.box(corner.x + 3, corner.y + brow, corner.x + (i ? 160 : 320), corner.y + brow + 96,
              shaded(deep, 0.45))
            .detail();
        d.part();  // hair, and the lamp on it
        for (int curl = 0; curl < 8; ++curl)
            d.circle(in(26.4 + curl * 1.05, y + 0.6 + curl % 2 * 0.2), 19, mix(frozen, red, 0.75)).depth(4);
        d.part();
        d.line_to(in(25.3, y + 1.5), in(33, y + 1.2), 6, night);
        d.circle(in(26.6, y + 1.4), 11, lemon).depth(3);
        if (i > 0) paint_centred(d, i == 1 ? "OINK!" : "CARROT", in(27.6, y + 3.1), 25, lemon);
    }
}

// Hot goes from 0 to 1, and turns all of it red.
void aunts_face(Drawing& d, const InRoom& in, double shiver, double hot) {
    // shiver shifts the face sideways in room units. With hot from 0 to 1 the skin goes from pale
    // to red, the eyes grow from 1.3 to 1.7 cells and the brows rise by a whole unit.
    d.part();
    const Shape& face =
        d.ellipse(in(20 + shiver, 9.4), 5.6 * half::cell, 5.4 * half::cell, mix(pale, red, hot)).depth(10);
    for (const double side : {-1.0, 1.0}) {
        d.circle(in(20 + side * 3.8 + shiver, 10.6), 1.2 * half::cell, rose).detail().on(face);
        d.circle(in(20 + side * 2.4 + shiver, 7.2), (1.3 + 0.4 * hot) * half::cell, cream).flat();
        d.circle(in(20 + side * 2.4 + shiver, 7.6), 7, ink).detail();
        d.stroke(in({{20 + side * 1.4, 5.4 - hot}, {20 + side * 3.6, 5.0 - hot}}), {3}, slate).detail();
    }
    d.part();
    // Drawing's box wants four numbers and in gives a Point, so each edge is taken from a point of
    // its own; the 0 in it is a filler that is thrown away.
    d.box(in(17, 0).x, in(0, 9.6).y, in(23, 0).x, in(0, 13.4).y, brick, 20).flat();
}

// Chillies keep her warm. The last one was too many.
void aunt(Drawing& d, const Moment& m) {
    constexpr InRoom in{6, 2};
    d.polygon(in({{6, 38}, {6, 24}, {12, 19.6}, {17, 18.4}, {23, 18.4}, {28, 19.6}, {34, 24}, {34, 38}}),
              grape, 16)
        .depth(14);
    d.polygon(in({{13, 19.3}, {27, 19.3}, {20.3, 36.5}, {19.7, 36.5}}), pale, 10).flat();
    d.part();
    d.box(in(17.4, 0).x, in(0, 13).y, in(22.6, 0).x, in(0, 20).y, pale, 8).depth(8);
    d.part();
    const double shiver = m.wave(2) * 0.1;
    // Hair and face are drawn two cells lower than their numbers say. The opposite shift after
    // aunts_face ends this; without it the necklace and the steam would sink as well.
    d.place = d.place.at({0, 2 * half::cell});
    const auto hair = [&](double x, double y, double size) {
        d.circle(in(x + shiver, y), size * half::cell, smoke).depth(6);
    };
    // The first entry names the type for the whole list: x and y in room units, then the radius in
    // cells, which hair turns into pixels.
    for (const auto& [x, y, size] : {std::tuple{20.0, 3.4, 2.0},
                                     {14.4, 6.2, 2.1},
                                     {25.6, 6.2, 2.1},
                                     {16.4, 4.6, 2.2},
                                     {23.6, 4.6, 2.2},
                                     {13.8, 9.0, 1.7},
                                     {26.2, 9.0, 1.7}})
        hair(x, y, size);
    aunts_face(d, in, shiver, 0);
    d.place = d.place.at({0, -2 * half::cell});
    d.part();
    d.stroke(curve({in(15.4, 19.4), in(17.2, 23), in(17.25, 29), in(20, 38), in(23, 33), in(23, 24),
                    in(24.6, 19.4)}),
             {4}, honey);
    for (int i = 0; i < 3; ++i) {  // steam
        // Three puffs, a third of a beat apart, go round from 0 to 1. Halfway up, a puff is at y
        // 9.5 with radius 9 and 0.45 for see_through. The second circle mirrors the first about x
        // 20, the middle of the aunt.
        const double up = std::fmod(m.beat + i / 3.0, 1);
        d.circle(in(12.4 + i * 0.7, 12 - up * 5), 5 + up * 8, cream).detail().see_through(0.8 - up * 0.7);
        d.circle(in(27.6 - i * 0.7, 12 - up * 5), 5 + up * 8, cream).detail().see_through(0.8 - up * 0.7);
    }
}

// The chilli that she was missing
void hot_aunt(Drawing& d, const Moment& m) {
    // Frame 0 stays empty. From then on progress drives both the steam and the colour of the face.
    if (!m.frame) return;
    constexpr InRoom in{8, 2};
    for (const double side : {-1.0, 1.0}) {  // steam from her ears
        d.part();
        // At progress 0 all five puffs sit together at the ear with radius 9. At 1 the last one is
        // 9.4 from the middle, at y 7.6, with radius 25.
        for (int i = 0; i < 5; ++i)
            d.circle(in(20 + side * (5.4 + i * m.progress), 10.4 - i * 0.7 * m.progress),
                     9 + i * 4.0 * m.progress, cream)
                .depth(4);
    }
    aunts_face(d, in, 0, m.progress);
}

// Nobody had asked whether she was hungry.
void one_more(Drawing& d, const Moment& m) {
    if (m.frame) paint_speech(d, "ONE MORE!", {8, 34}, 22, {236, 12});
}

// Too hot, too cold, and the third has grown a skin. Four are at work below the first.
void three_bowls(Drawing& d, const Moment& m) {
    const auto in = [](double x, double y) { return at(x - 12, y - 13); };
    // The return type has to be spelled out: a lambda would otherwise return a copy, and the depth
    // set on the result would never reach the drawing.
    const auto box = [&](double left, double top, double right, double bottom, Color color,
                         double round) -> Shape& {
        const Point from = in(left, top), to = in(right, bottom);
        return d.box(from.x, from.y, to.x, to.y, color, round);
    };
    // foot is the row of the bowl's floor. The third bowl is deeper, 6 rows instead of 4.
    constexpr struct {
        double left, foot;
        Color color;
    } bowls[] = {{14, 18, red}, {30, 18, sky}, {46, 20, honey}};
    for (const auto& [left, foot, color] : bowls) {
        d.part();
        // The outline goes down the inner wall, over the floor, up to the other lip and back along
        // the underside, so the inside stays open. The first bowl is open from x 14 to 24 and y 14
        // to 18, with lips from 12 to 26.
        const Point rim[] = {in(left - 2, 14),
                             in(left, 14),
                             in(left, foot),
                             in(left + 10, foot),
                             in(left + 10, 14),
                             in(left + 12, 14),
                             in(left + 10.6, foot + 1),
                             in(left - 0.6, foot + 1)};
        const Shape& bowl = d.polygon({std::begin(rim), std::end(rim)}, color, 4).depth(9);
        for (double x = left - 1; x < left + 12; x += 2)
            d.circle(in(x, foot + 0.5), 7, cream).detail().on(bowl);
    }
    d.part();  // the cooker
    box(12, 21.9, 26, 23, slate, 4).depth(6);
    // The posts start at 19.1, just under the first bowl, whose underside is at 19.
    for (const double x : {11.8, 25.2}) box(x, 19.1, x + 1, 23, slate, 4).depth(5);
    for (int i = 0; i < 3; ++i) {  // steam
        const double up = std::fmod(m.beat + i / 3.0, 1);
        d.circle(in(15.6 + i * 3.4, 14.6 - up * 1.4), 6 + up * 8, cream).detail().see_through(0.7 - up * 0.6);
    }
}

// Nobody likes it.
void milk_skin(Drawing& d, const Moment& m) {
    // The box is 2 pixels wider than the picture on either side, so the skin has no visible ends.
    const Shape& skin = d.box(-2, 5, m.width + 2, m.height - 2, cream, 3).depth(6);
    for (int i = 0; i < 4; ++i)
        d.stroke(curve({{4.0 + i * 16, 12}, {10.0 + i * 16, 17}, {16.0 + i * 16, 11}}), {1.8},
                 shaded(cream, 0.25))
            .detail()
            .on(skin);
}

// Each has an opinion on who eats from his bowl.
void bear(Drawing& d, const Moment& m) {
    // Frames 0 and 1 show the bear asleep. The baby has no test of its own: it is whoever is
    // neither papa nor mama, and the only one who cries.
    const bool papa = m.says("papa"), mama = m.says("mama"), awake = m.frame > 1,
               cries = awake && !papa && !mama;
    const double size = papa ? 1 : mama ? 0.88 : 0.66;
    const Color fur = papa ? bark : mama ? rust : tan;
    // The body reaches 170 below the middle before scaling, but the middle is only 150 above the
    // lower edge. So the body runs off the picture at any size, by 20 pixels for papa and 13.2 for
    // the baby.
    const Point middle{160, m.height - 150 * size};
    // Kept so that the scaling can be undone. Up to the point where it is put back, all numbers
    // are measured from the middle of the head at papa's size.
    const Placement whole = d.place;
    d.place = whole.at(middle).scaled(size);
    d.part();
    d.blob({{-120, 170}, {-104, 80}, {0, 50}, {104, 80}, {120, 170}}, fur).depth(12);
    d.part();
    d.polygon({{-46, 62}, {46, 62}, {34, 150}, {-34, 150}}, cream, 14).depth(5);  // a napkin
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.circle({side * 70, -66}, 30, fur).depth(6);
        d.circle({side * 70, -64}, 15, lit(fur, 0.35)).detail();
    }
    d.part();
    d.ellipse({0, 0}, 98, 84, fur).depth(14);
    d.part();
    d.ellipse({0, 30}, 46, 34, lit(fur, 0.4)).depth(5);
    d.ellipse({0, 12}, 16, 11, ink).flat();
    for (const double side : {-1.0, 1.0}) {
        d.circle({side * 38, -16}, 19, cream).flat();
        d.circle({side * 36, awake ? -8.0 : -14.0}, 8, ink).detail();
        // The sign decides the mood. With 6 the inner ends of the brows are lower, -38 against
        // -50, which is cross; with -8 they are higher, -52 against -36, which is sad.
        const double cross = cries ? -8 : 6;
        if (awake) d.line_to({side * 60, -44 - cross}, {side * 22, -44 + cross}, 5, ink);
        // cries is part of the condition, so for the others the loop ends before its first tear.
        for (int i = 0; cries && i < 3; ++i)
            d.ellipse({side * (48 + i * 26), 4.0 + i * 22}, 9, 14, sky).depth(3);
    }
    if (awake)
        d.ellipse({0, 44}, cries ? 30 : 18, cries ? 20 : 13, brick).flat();
    else
        paint_bend(d, {0, 40}, 20, 7, 4);
    // Back to the picture's own pixels, or the speech would be scaled with the bear. That is why
    // the point at the mouth is worked out again below, from middle and size.
    d.place = whole;
    if (!awake) return;
    d.part();
    paint_speech(d,
                 papa   ? "BLOW FIRST!"
                 : mama ? "YOU'RE LATE!"
                        : "THAT'S MINE!",
                 {34, m.height - 68}, 24, middle + Point{0, 46 * size});
}

const Table<Motif> pictures{{"freezer_yournose freezer_pignose freezer_carrotnose", nose},
                            {"freezer_threeheads", three_heads},
                            {"freezer_aunt", aunt},
                            {"freezer_hotaunt", hot_aunt},
                            {"freezer_onemore", one_more},
                            {"freezer_threebowls", three_bowls},
                            {"freezer_skinonmilk", milk_skin},
                            {"freezer_bearpapa freezer_bearmama freezer_bearbaby", bear}};

}  // namespace

}  // namespace art

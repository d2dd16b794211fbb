// The farmer after his dinner. One runs up his back, into his hat, and through his head.

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Paints the sleeping farmer, the open eye that is laid over him, and his dinner. farmer goes from
// back to front: the fork, the body, the head on it, the beard over the shirt, and last the hat
// over the top of the head. He is measured through room and the dinner through plate, two origins
// for two sprites, which must not be mixed; the eye uses its sprite's own width instead. farmer,
// awake and dinner set the outline width, and their helpers rely on that.
constexpr half::InRoom room{24, 2}, plate{86, 30};
constexpr Color straw = mix(honey, tan, 0.25), denim = mix(sea, slate, 0.35), shirt = mix(red, brick, 0.35),
                beard = mix(cream, smoke, 0.35);

void pitchfork(Drawing& d) {
    const Color wood = mix(cocoa, tan, 0.35);
    room.box(d, 28.4, 18, 29.6, 54, wood, 3).depth(4);
    d.part();
    room.box(d, 28, 10, 30, 33, mix(steel, slate, 0.2), 4).depth(8);
    for (double y = 13; y < 32; y += 4.5)
        d.line_to(room(28.2, y), room(29.8, y + 1), 1.2, shaded(steel)).detail();
    d.part();
    // The tines run down to y 9 and the crossbar, drawn next from 8.6 on, hides their lower ends.
    for (const double x : {25.5, 29.0, 32.5}) d.line_to(room(x, 3.5), room(x, 9), 4, lit(steel, 0.2));
    room.box(d, 25, 8.6, 33, 10, steel, 4).depth(3);
}

void body(Drawing& d) {
    d.polygon(room({{26, 56}, {40, 42}, {40, 34}, {66, 34}, {68, 37}, {68, 56}}), shirt, 2).flat();
    // The shirt's slanting edge runs along x + y = 82, so a stripe starts at 83 - x, one unit
    // inside it: at y 53 for x 30. From x 48 on the shoulder decides, and stripes start at 35.
    for (double x = 30; x < 68; x += 4)  // it is his good one
        d.line_to(room(x, std::max(35.0, 83 - x)), room(x, 56), 2.5, lit(shirt, 0.2)).detail();
    for (double y = 38; y < 56; y += 4)
        d.line_to(room(std::max(40.5, 83 - y), y), room(68, y), 2.5, lit(shirt, 0.2)).detail();
    d.part();
    // It comes after the checks because they run down to y 56, and the trousers have to cover
    // their lower ends.
    d.polygon(room({{26, 56}, {32, 50}, {50, 48}, {68, 48}, {68, 56}}), denim, 3).flat();
    d.part();
    d.stroke({room(36.6, 47), room(44, 41), room(45, 35)}, {7}, denim);
    d.circle(room(37.6, 47.6), 9, honey).depth(4);
    d.part();  // an arm that holds its fork in its sleep
    d.stroke({room(52, 39), room(58, 47), room(70, 48)}, {34, 30, 22}, lit(shirt, 0.08)).flat();
    d.part();
    d.circle(room(72, 48), 22, skin).depth(8);
}

// Cut open, to show how much is in it: a mouse, and it is asleep, too.
void head(Drawing& d, const Moment& m) {
    d.polygon(room({{40, 18}, {66, 18}, {66, 34}, {64, 36}, {40, 36}}), skin, 3).flat();
    d.part();
    d.polygon(
         room({{42, 21}, {56, 21}, {54.8, 23}, {56.6, 25}, {55, 27.5}, {56.8, 30}, {55.4, 34}, {42, 34}}),
         mix(brick, night, 0.35), 2)
        .flat();
    d.part();
    // The wheel and the mouse are placed from this point, so they can be moved as one within the
    // opening.
    const Point wheel = room(48.5, 28.2);
    d.circle(wheel, 66, steel).flat();
    d.circle(wheel, 58, mix(brick, night, 0.25)).flat();
    // The spokes are 60 long, past the dark disc of 58 and into the steel ring of 66, so that they
    // touch the rim.
    for (int i = 0; i < 6; ++i) d.line_to(wheel, wheel + towards(i * 60 + 12) * 60, 1.5, steel).detail();
    d.part();
    // With the wave at 0 the mouse's back half ends 56 below the hub, just inside the disc of 58.
    // Its breath moves this ellipse, while the head and tail stay.
    d.ellipse(wheel + Point{0, 44 - 2 * m.wave()}, 26, 12, smoke).depth(5);
    d.circle(wheel + Point{22, 38}, 7, smoke);
    d.stroke(curve({wheel + Point{-24, 46}, wheel + Point{-40, 40}, wheel + Point{-36, 30}}), {2}, rose);
    paint_snore(d, m, wheel + Point{28, 16}, 2, 11);
    d.part();  // his face
    d.stroke(curve({room(58, 25.5), room(60, 26.4), room(62, 25.5)}), {3}, ink).detail();
    d.line_to(room(57.4, 22.4), room(62.4, 22.8), 5, beard).flat();
    d.part();
    d.ellipse(room(69, 26.4), 62, 42, mix(skin, rose, 0.45)).depth(16);
    d.ellipse(room(72, 25.2), 3, 7, lit(skin, 0.6)).detail();
    d.part();
    d.blob(room({{59, 31}, {61, 28.6}, {66, 28.4}, {70, 29.6}, {74, 28}, {73, 31}, {68, 31.6}}), beard)
        .depth(7);
    d.part();
    for (const double x : {62.0, 64.0}) room.box(d, x, 31, x + 2, 33, cream, 4).depth(3);
}

// It comes out between his teeth, and is as long as his dinner.
void long_beard(Drawing& d) {
    d.polygon(room({{58, 34}, {66, 34}, {86, 44}, {86, 50}, {68, 50}, {60, 42}}), beard, 2).flat();
    // Strands follow the beard's slope as x grows. The lower end is held at 49.2, above the
    // beard's edge at 50: for x 62 it is 43.8, but for 79 it would be 50.6 and is cut back.
    for (double x = 62; x < 84; x += 3.4)
        d.stroke(curve({room(x, 35 + (x - 60) * 0.45), room(x + 3, 39.5 + (x - 62) * 0.38),
                        room(x + 3.5, std::min(49.2, 43 + (x - 60) * 0.4))}),
                 {2}, shaded(beard, 0.14))
            .detail();
    d.part();
    // Laid over the beard's straight upper edge at y 34, so that the hair seems to come out of the
    // mouth.
    d.polygon(room({{57, 33.6}, {66, 33.6}, {69, 35.2}, {66, 36}, {57, 35.2}}), rose, 5).flat();
}

void hat(Drawing& d) {
    d.polygon(
         room({{40, 9}, {43, 10.2}, {46, 8.6}, {50, 10}, {54, 8.4}, {58, 9.6}, {62, 4}, {62, 20}, {40, 20}}),
         shaded(straw, 0.4), 2)
        .flat();
    // The lines span the dark inside from wall to wall; the walls are drawn after them and cover
    // their ends.
    for (double y = 11; y < 19; y += 2) d.line_to(room(42, y), room(62, y), 1.4, shaded(straw, 0.5)).detail();
    d.part();
    d.polygon(room({{40, 9}, {42, 9}, {42, 21}, {40, 21}}), straw, 2).depth(5);
    d.polygon(room({{62, 4}, {66, 4}, {66, 21}, {62, 21}}), straw, 2).depth(9);
    for (double y = 6; y < 20; y += 2) d.line_to(room(62.4, y), room(65.6, y), 1.4, shaded(straw)).detail();
    d.part();
    // The brim is in two pieces and leaves x 44 to 49 open, above the hollow in the head, which
    // spans 42 to 56 at its top. Closing the gap would shut the way from the hat into the head.
    d.polygon(room({{36, 20}, {40, 19}, {44, 19}, {44, 21}, {36, 21}}), straw, 3).flat();
    d.polygon(room({{49, 19}, {66, 19}, {80, 20.2}, {80, 21.4}, {49, 21}}), straw, 4).flat();
    d.part();
    room.box(d, 61.6, 15.6, 66.4, 18.4, red, 3).flat();
}

void farmer(Drawing& d, const Moment& m) {
    d.outline = 2;
    pitchfork(d);
    d.part();
    body(d);
    d.part();
    head(d, m);
    d.part();
    long_beard(d);
    d.part();
    hat(d);
}

// Laid over the sleeping one
void awake(Drawing& d, const Moment& m) {
    // The pupil's middle lies 10 to the right and swings by 8 times the wave. With a wave of 1 its
    // edge comes to 30, still inside the white, which reaches 34.
    const double middle = m.width / 2;
    d.outline = 2;
    d.ellipse({middle, 44}, 34, 30, cream).flat();
    d.part();
    d.circle({middle + 10 + 8 * m.wave(), 46}, 12, ink).flat();
    d.part();
    d.line_to({middle - 38, 4}, {middle + 34, 24}, 8, beard).flat();
}

void mug(Drawing& d, const Moment& m) {
    const Color glass = mix(ice, honey, 0.3);
    d.stroke(curve({plate(121, 45.6), plate(125, 45.2), plate(125, 48), plate(121, 47.6)}), {6}, glass);
    d.part();
    d.polygon(plate({{116, 43}, {121, 43}, {121, 50}, {116, 50}}), glass, 3).depth(10);
    d.polygon(plate({{116.5, 44.6}, {120.5, 44.6}, {120.5, 49.4}, {116.5, 49.4}}), honey, 2).flat();
    // Bubbles climb with the beat and start again at the bottom. If scatter gives 0.7, a beat of
    // 0.5 makes 1.2, which fmod brings back to 0.2, so the bubble is at y 48.24. They keep between
    // 45.2 and 49, within the drink.
    for (int i = 0; i < 7; ++i)
        d.circle(plate(117 + 3 * scatter(i), 49 - 3.8 * std::fmod(scatter(i, 3) + m.beat, 1.0)), 3, lemon)
            .detail();
    d.part();
    for (int i = 0; i < 5; ++i) d.circle(plate(116.4 + i * 1.05, 43.5), 11, cream).flat();
}

// It lies across two cups, since somebody has needed the room below.
void loaf(Drawing& d) {
    const Color crust = mix(rust, honey, 0.45);
    // The cups end at 144.4 and start again at 153.6, so the loaf, from 144 to 154, rests 0.4 on
    // either. Its underside at 49 stays one unit above the table.
    for (const double x : {142.4, 153.6}) {
        d.part();
        plate.box(d, x, 47, x + 2, 50, mix(sky, cream, 0.5), 4).depth(5);
    }
    d.part();
    plate.box(d, 144, 40, 154, 49, crust, 7).depth(16);
    for (double x = 146; x < 153; x += 2.4)
        d.line_to(plate(x, 41.2), plate(x + 1.4, 44), 6, lit(crust, 0.45)).flat();
}

void cake(Drawing& d, const Moment& m) {
    const Color sponge = mix(tan, honey, 0.35);
    const Shape& all = d.polygon(plate({{178, 50}, {178, 36}, {196, 36}, {210, 50}}), sponge, 1).flat();
    // The layers go on to x 212, though the slice slopes from 196 at the top to 210 at the bottom.
    // on(all) ties them to the sponge.
    for (const double y : {40.0, 45.0})
        plate.box(d, 178, y, 212, y + 1.4, y < 42 ? cream : rose, 0).on(all).detail();
    d.part();
    d.polygon(plate({{178, 36}, {196, 36}, {198, 38}, {178, 38}}), rose, 2).flat();
    // The length of a drip depends on its x and not on the moment, so the icing holds still while
    // the flame moves.
    for (double x = 178; x < 196; x += 2.4)
        plate.box(d, x, 37, x + 1.5, 38.4 + 1.6 * scatter(static_cast<int>(x)), rose, 8).detail();
    d.part();
    plate.box(d, 186, 33, 188, 36, mix(ice, cream, 0.4), 3).depth(4);
    d.blob({plate(186.4, 32.6), plate(187, 30.6 + 0.2 * m.wave(2)), plate(187.6, 32.6), plate(187, 33.1)},
           orange)
        .flat();
}

// What he was about to eat when he fell asleep
void dinner(Drawing& d, const Moment& m) {
    d.outline = 2;
    footing(d, plate({{86, 50}, {212, 50}, {212, 52}, {86, 52}}), cream, 1).flat();
    for (double x = 87; x < 212; x += 4) plate.box(d, x, 50.2, x + 2, 51.8, red, 1).detail();
    d.part();
    // Two small ramps, two units long and one high. They end at x 116 and 178, exactly where the
    // mug and the cake begin, and must move with them.
    footing(d, plate({{114, 50}, {116, 49}, {116, 50}}), smoke, 1).flat();
    footing(d, plate({{176, 50}, {178, 49}, {178, 50}}), smoke, 1).flat();
    d.part();
    mug(d, m);
    loaf(d);
    d.part();
    cake(d, m);
    for (const double x : {89.0, 92.6, 96.2, 132.0, 164.0, 168.4}) {  // what is left of the peas
        d.part();
        d.circle(plate(x, 49.4), 9, leaf).depth(4);
    }
}

const Table<Motif> asleep{
    {"spr_farmfarmer", farmer}, {"spr_farmfarmerawake", awake}, {"spr_farmdinner", dinner}};

}  // namespace

}  // namespace art

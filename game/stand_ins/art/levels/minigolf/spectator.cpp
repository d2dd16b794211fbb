#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// He paid for the whole bench. What he shouts is also how to strike.
namespace art {

namespace {

constexpr half::InRoom in{18, 4};
constexpr Color shirt = rgb(238, 126, 96), trousers = rgb(72, 92, 150);

void spectator(Drawing& d, const Moment& m) {
    const double look = m.wave();
    d.outline = 3;
    for (const double x : {25.6, 34.4}) {  // his shoes hang into the tunnel
        d.part();
        d.line_to(in(x, 16), in(x, 18.2), 15, trousers);
        d.part();
        d.ellipse(in(x, 18.7), 30, 9, brick).depth(4);
    }
    d.part();
    const Shape& body =
        d.blob(in({{20.4, 16.6}, {20.6, 12.4}, {24, 10}, {30, 9.2}, {36, 10}, {39.4, 12.4}, {39.6, 16.6}}),
               shirt)
            .depth(16);
    for (int i = 0; i < 5; ++i)
        d.line_to(in(21 + i * 4.5, 9), in(21 + i * 4.5, 17), 7, lit(shirt, 0.45)).detail().on(body);
    d.part();
    in.box(d, 20, 16.4, 40, 18, bark, 5).depth(5);
    d.part();
    d.ellipse(in(30 + look * 0.5, 7.6), 62, 42, skin).depth(10);
    d.part();
    d.polygon(in({{26.4 + look * 0.5, 6.2},
                  {27.6 + look * 0.5, 4.3},
                  {32.4 + look * 0.5, 4.3},
                  {33.6 + look * 0.5, 6.2}}),
              leaf, 5)
        .depth(4);
    in.box(d, 25.4 + look * 2, 5.9, 34.6 + look * 2, 6.6, shaded(leaf), 3).flat();
    paint_eyes(d, in(30 + look, 7.5), 18, 11, {look, 0.4});
    d.ellipse(in(30 + look, 9), 13, 6, brick).flat();
    d.part();  // popcorn
    d.polygon(in({{27.6, 11.4}, {32.4, 11.4}, {31.8, 15.6}, {28.2, 15.6}}), cream, 3).depth(4);
    for (int i = 0; i < 3; ++i)
        d.line_to(in(28.6 + i * 1.4, 11.8), in(28.8 + i * 1.2, 15.2), 4, red).detail();
    for (int i = 0; i < 7; ++i) d.circle(in(27.9 + i * 0.7, 11.1 - i % 2 * 0.5), 7, lemon).flat();
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke(curve({in(30 + side * 7.6, 11.6), in(30 + side * 7, 14.6), in(30 + side * 2.8, 13.8)}),
                 {13, 11}, skin)
            .depth(5);
    }
    paint_speech(d, "DOWN IN FRONT!", in(41, 10), 17, in(36, 9));
}

void heads_up(Drawing& d, const Moment&) {
    d.line_to({36, 60}, {36, 156}, 5, bark);
    d.line_to({220, 60}, {220, 156}, 5, bark);
    d.part();
    d.box(4, 6, 252, 76, leaf, 8).depth(6);
    paint_centred(d, "HEADS UP!", {128, 24}, 32, cream);
}

// He sits behind all that.
void behind_him(Drawing& d, const Moment& m) {
    const double y = m.height, stretches = 5 * m.wave();
    d.box(150, y - 44, 250, y - 34, bark, 3).depth(3);
    for (const double x : {160.0, 240.0}) d.line_to({x, y - 36}, {x, y}, 4, bark);
    d.part();
    d.blob({{172, y - 42}, {176, y - 92}, {200, y - 100 - stretches}, {224, y - 92}, {228, y - 42}}, sky)
        .depth(7);
    d.part();
    d.ellipse({200, y - 122 - stretches}, 27, 25, skin).depth(6);
    d.polygon({{178, y - 138 - stretches},
               {186, y - 156 - stretches},
               {214, y - 156 - stretches},
               {222, y - 138 - stretches}},
              orchid, 4)
        .depth(3);
    for (const double side : {-1.0, 1.0}) {
        d.circle({200 + side * 12, y - 122 - stretches}, 10, cream).depth(2);
        d.circle({203 + side * 12, y - 122 - stretches}, 4, ink).detail();
    }
    d.ellipse({200, y - 106 - stretches}, 6, 4, brick).flat();
    d.part();
    paint_speech(d, "I CAN'T SEE!", {4, 4}, 22, {188, y - 108});
}

const Table<Motif> pictures{{"minigolf_spectator", spectator, 640, 256},
                            {"minigolf_headsup", heads_up, 256, 160},
                            {"minigolf_behindhim", behind_him}};

}  // namespace

}  // namespace art

/*
 * Paints a sleeping dragon's face and the loose things that go with it: a curler, an uvula and the
 * bubbles of his snore. The face is put together by two helpers, skin first and horns after, which
 * share one room origin so that the horns stand on the skin's upper edge. The other motifs use
 * plain numbers of their own pictures. Only the snore is animated.
 */
#include "game/stand_ins/art/ground.h"

// The dragon whose mouth one begins in. On the way home one runs over his face, and he is hard to wake.
namespace art {

namespace {

constexpr Color hide = rgb(250, 190, 72), ivory = rgb(255, 240, 206), gum = rgb(206, 92, 110),
                roller = rgb(240, 132, 168);

constexpr half::InRoom in_room{1, 13};

void skin_of(Drawing& d) {
    // The points follow the upper edge to the right and come back along the underside. Spots,
    // scales and horns below have heights chosen for this edge, and must be moved with it.
    const Shape& skin =
        d.polygon({in_room(0, 38),   in_room(31, 38),  in_room(37, 32),  in_room(43, 32),  in_room(47, 30),
                   in_room(50, 30),  in_room(50, 32),  in_room(58, 32),  in_room(58, 30),  in_room(76, 30),
                   in_room(82, 24),  in_room(169, 24), in_room(175, 21), in_room(188, 21), in_room(192, 19),
                   in_room(207, 19), in_room(207, 38), in_room(40, 38),  in_room(34, 44),  in_room(0, 44)},
                  hide, 2)
            .depth(5);
    // Goes 1 beyond the skin's lower edge, 39 against 38 and 45 against 44, so the strip leaves no
    // seam there.
    d.polygon({in_room(0, 42.6), in_room(32, 42.6), in_room(38.4, 36.6), in_room(207, 36.6), in_room(207, 39),
               in_room(39, 39), in_room(33, 45), in_room(0, 45)},
              gum, 2)
        .detail()
        .on(skin);
    for (int i = 0; i < 60; ++i) {  // he is cheese, through and through
        // The upper edge climbs from 30 to 24 between 76 and 82, so spots beyond 82 start higher
        // and spread over a deeper band.
        const double x = 38 + i * 2.8 + scatter(i) * 2, size = scatter(i, 3),
                     y = (x < 82 ? 33.4 : 26.6) + scatter(i, 2) * (x < 82 ? 2.2 : 8.6);
        // Keeps the stretch from 84 to 100 free above 33.
        if (std::abs(x - 92) < 8 && y < 33) continue;  // not in his eye
        d.ellipse(in_room(x, y), 7 + size * 13, 5 + size * 8, shaded(hide, 0.2)).detail().on(skin);
    }
    // Odd rows are moved by 1.5, half a scale, so that each arc begins under the middle of one
    // above.
    for (int row = 0; row < 4; ++row)
        for (double x = 174 + (row % 2) * 1.5; x < 205; x += 3) {
            // Leaves out the scales around 188, where the row changes height: in row 0, 183 is at
            // 21.4 and the next one, 192, at 20.2.
            if (x > 184 && x < 190) continue;
            const double y = (x < 188 ? 21.4 : 20.2) + row * 1.5;
            d.stroke(curve({in_room(x, y), in_room(x + 1.5, y + 1.3), in_room(x + 3, y)}),
                     std::vector<double>(11, 1.6), shaded(hide, 0.25))
                .detail()
                .on(skin);
        }
    for (const double y : {25.4, 26.6})  // he frowns
        d.stroke(curve({in_room(80.6, y + 1.4), in_room(83.5, y - 0.3), in_room(86, y - 0.6)}),
                 std::vector<double>(11, 2), shaded(hide, 0.4))
            .detail();
    d.stroke({in_room(49.4, 30.7), in_room(49.4, 32.5), in_room(58.6, 32.5), in_room(58.6, 30.7)},
             std::vector<double>(4, 6), shaded(hide, 0.35))
        .detail();  // his nose runs
}

void horns(Drawing& d) {
    d.part();
    const Shape& first =
        d.polygon({in_room(129, 24), in_room(129, 21), in_room(130, 21), in_room(136, 24)}, ivory, 1)
            .depth(4);
    // The grooves run from 20 to 25, past the horn at both ends, and are tied to it for that
    // reason.
    for (const double x : {130.6, 132.2, 133.8})
        d.line_to(in_room(x, 20), in_room(x - 0.8, 25), 1.4, shaded(ivory, 0.25)).detail().on(first);
    d.part();
    const Shape& second =
        d.polygon({in_room(152, 24), in_room(156, 22), in_room(157, 22), in_room(157, 24)}, ivory, 1)
            .depth(4);
    for (const double x : {154.0, 155.6})
        d.line_to(in_room(x, 21), in_room(x + 0.5, 25), 1.4, shaded(ivory, 0.25)).detail().on(second);
}

void face(Drawing& d, const Moment&) {
    skin_of(d);
    horns(d);
}

// He wears them at night, though he has no hair.
void curler(Drawing& d, const Moment& m) {
    d.box(0, 0, m.width, m.height, roller, 16).depth(16);
    // Odd columns hang 8 lower, so the holes are staggered: the first is at 18, 20 and its
    // neighbour at 44, 28.
    for (int i = 0; i < 7; ++i)
        for (int j = 0; j < 4; ++j)
            d.circle({18.0 + i * 26, 20.0 + j * 30 + (i % 2) * 8}, 6, shaded(roller, 0.3)).detail();
    d.part();
    for (const double x : {0.0, m.width - 14}) d.box(x, 0, x + 14, m.height, lit(roller, 0.35), 6);
}

// What hangs at the back of a mouth: a string, and a ball that leaves just room enough below it
void uvula(Drawing& d, const Moment& m) {
    d.polygon({{0, 0}, {160, 0}, {160, 124}, {104, 128}, {96, 240}, {64, 240}, {56, 128}, {0, 124}}, gum, 14)
        .depth(10);
    d.part();
    // Begins at 224, above the string's end at 240, so the two overlap. Its lower edge follows the
    // picture's height, which must therefore be greater than 224.
    d.box(0, 224, 160, m.height, lit(gum, 0.12), 30).depth(16);
    d.ellipse({52, 262}, 18, 24, lit(gum, 0.5), 20).detail();
}

void snore(Drawing& d, const Moment& m) {
    for (int i = 0; i < 3; ++i) {
        // Dividing by 3.0 matters: with whole numbers all three bubbles would start at 0 instead
        // of at 0, 1/3 and 2/3.
        const double way = std::fmod(m.beat + i / 3.0, 1.0);
        // Halfway up, a bubble is at height 82 with radius 17, and see_through gets 0.6375. That
        // value falls to 0 as the way ends, just before the bubble jumps back to the bottom.
        d.circle({96 - way * 60 + 10 * std::sin(way * 9), 140 - way * 116}, 8 + way * 18, cream)
            .detail()
            .see_through(0.85 * (1 - way * way));
    }
}

const Table<Motif> pictures{{"dragonlair_face", face},
                            {"dragonlair_curler", curler},
                            {"dragonlair_uvula", uvula},
                            {"dragonlair_snore", snore}};

}  // namespace

}  // namespace art

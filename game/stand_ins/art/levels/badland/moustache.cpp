/*
 * Draws a big face under a hat and a small banded bundle, and lists both in one table. boaster
 * works from back to front: neckerchief, ears, face, what lies on the face, then the hat. It hands
 * its own at to brim, so that hat and face are measured in the same numbers. Brows and eyes follow
 * m.wave(), the drops follow m.beat.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The bridge is a moustache, and its curlers are dynamite. Without it he is somebody else.
namespace art {

namespace {

constexpr Color cheek = rgb(236, 140, 104), hair = rgb(70, 44, 48), felt = rgb(190, 132, 76);

void brim(Drawing& d, half::InRoom at) {
    d.part();
    d.polygon(at({{97, 5.6}, {101, 3.8}, {155, 3.8}, {159, 5.6}, {150, 7.4}, {106, 7.4}}), felt, 14)
        .depth(10);
    // Fifteen bobbles from 101 to 155, as wide as the straight upper edge. i % 14 is 0 only for
    // the first and the last, which therefore sit half a step higher where the brim turns up.
    for (int i = 0; i < 15; ++i) {
        d.part();
        d.circle(at(101 + i * 3.86, 7.3 + (i % 14 ? 0.5 : 0)), 12, i % 3 ? (i % 3 == 1 ? teal : red) : lemon)
            .depth(4);
    }
}

void boaster(Drawing& d, const Moment& m) {
    constexpr half::InRoom at{94, 3};
    d.part();  // his neckerchief hangs into the river bed
    // The reference is used again after more shapes have gone into d, so shapes already there must
    // stay where they are.
    const Shape& cloth =
        d.polygon(at({{108, 33}, {148, 33}, {152, 38}, {128, 46.4}, {104, 38}}), brick, 12).depth(14);
    for (int i = 0; i < 24; ++i)
        d.circle(at(106 + scatter(i) * 44, 34 + scatter(i, 1) * 11), 7, lit(brick, 0.6)).detail().on(cloth);
    // Mirrored about x = 128: the ears sit at 102.4 and 153.6, and the face, from 104 to 152,
    // comes afterwards and covers their inner halves.
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.ellipse(at(128 + side * 25.6, 17), 40, 64, cheek).depth(10);
    }
    d.part();
    const Shape& face = d.blob(at({{104, 16},
                                   {106, 6},
                                   {128, 3.6},
                                   {150, 6},
                                   {152, 16},
                                   {149, 28},
                                   {139, 35.6},
                                   {117, 35.6},
                                   {107, 28}}),
                               cheek)
                            .depth(24);
    for (const double side : {-1.0, 1.0})
        d.circle(at(128 + side * 16.4, 17), 62, mix(cheek, red, 0.55)).detail().on(face);
    // What the moustache has hidden until now: glue
    d.polygon(at({{106, 20}, {128, 19}, {150, 20}, {149, 23.4}, {128, 22.6}, {107, 23.4}}), lit(cheek, 0.5),
              14)
        .detail()
        .on(face);
    for (int i = 0; i < 14; ++i)
        d.ellipse(at(108 + i * 3.1, 21.4 + scatter(i) * 0.8), 12, 7, cream).detail().on(face);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        // Only the middle point follows the wave, so the brow arches while its ends stay put.
        d.stroke(curve({at(128 + side * 5, 9.2), at(128 + side * 10, 8 + m.wave() * 0.3),
                        at(128 + side * 15, 9.6)}),
                 {14, 17, 8}, hair);
    }
    d.part();
    paint_eyes(d, at(128, 12.6), 150, 34, {0.2 + m.wave() * 0.2, 0.5});
    for (const double side : {-1.0, 1.0}) {  // nobody is to see that
        for (int drop = 0; drop < 3; ++drop) {
            // The thirds keep the drops evenly spaced: at beat 0.5 they are 0.5, 0.83 and 0.17 of
            // the way down. After a whole beat the picture is the same again, so nothing jumps.
            const double down = std::fmod(m.beat + drop / 3.0, 1);
            d.part();
            d.ellipse(at(128 + side * (10.6 + down * 1.4), 15 + down * 14), 9, 14, sky).depth(3);
        }
    }
    d.part();
    d.blob(at({{123, 17.6}, {125, 12}, {128, 10.4}, {131, 12}, {133, 17.6}, {128, 19.4}}),
           mix(cheek, red, 0.35))
        .depth(12);
    d.part();
    const Shape& mouth =
        d.polygon(at({{116, 25.4}, {140, 25.4}, {137, 29.8}, {119, 29.8}}), brick, 20).flat();
    // Wider than the mouth on both sides, and kept to it by on(mouth).
    at.box(d, 115, 25, 141, 27.6, cream, 2).detail().on(mouth);
    for (double x = 117; x < 141; x += 2.2) d.line_to(at(x, 25), at(x, 27.6), 1.2, smoke).detail().on(mouth);
    brim(d, at);
    paint_speech(d, "NOT HOT!", at(139.9, 11), 24, at(142, 18.4));  // where one bounces below it
}

void tuft(Drawing& d, const Moment&) {
    d.part();
    const Shape& curl = d.box(1, 4, 63, 61, hair, 14).depth(8);
    for (int i = 0; i < 7; ++i)
        d.stroke(curve({{i * 10.0, 6}, {i * 10.0 + 6, 24}, {i * 10.0 - 3, 44}, {i * 10.0 + 4, 62}}), {1.6},
                 lit(hair, 0.3))
            .detail()
            .on(curl);
    d.part();
    d.box(5, 22, 59, 44, red, 6).depth(6);
    // The two bands mirror each other about 32, the middle of the 64 points given in the table.
    d.box(14, 22, 19, 44, cream).detail();
    d.box(45, 22, 50, 44, cream).detail();
    d.stroke(curve({{57, 32}, {62, 26}, {58, 16}}), {2}, tan);
}

const Table<Motif> pictures{{"badland_boaster", boaster}, {"badland_tuft", tuft, 64, 64}};

}  // namespace

}  // namespace art

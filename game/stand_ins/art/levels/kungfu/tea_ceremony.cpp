/*
 * Paints a tea party in three separate pictures: the host with his pot, his guest, and the tea
 * between them. The two men never refer to each other; both read frame 0 as before the word and
 * any later frame as after it, so they have to be given matching frames to act the scene together.
 * Each figure has its own corner in the room, and its size in the table at the end must fit that
 * corner. The tea is laid out directly in the drawing's units.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// He pours until somebody says when. His guest has nodded off, and so there is a waterfall. The road leads up
// the spout and over the lid. All of it is painted at half its size, but for the tea.
namespace art {

namespace {

constexpr Color flesh = rgb(246, 196, 150), copper = rgb(222, 128, 70), robe = rgb(46, 100, 116),
                gold = rgb(244, 190, 80), china = rgb(244, 248, 250), blue = rgb(70, 120, 200),
                hair = rgb(48, 36, 56), tea = rgb(206, 132, 52);

// The caller hands over its room, so the pot lands in the same coordinates as the host and not in
// a picture of its own.
void pot(Drawing& d, const half::InRoom& room) {
    d.part();
    const Shape& belly = d.polygon(room({{116, 54},
                                         {118, 52},
                                         {124, 49},
                                         {140, 49},
                                         {146, 52},
                                         {147, 56},
                                         {142, 59},
                                         {122, 59},
                                         {116, 57}}),
                                   copper, 5)
                             .depth(18);
    // The studs stop before 146: nine of them, from 120 to 145.6.
    for (double x = 120; x < 146; x += 3.2) d.circle(room(x, 55), 10, gold).detail().on(belly);
    d.part();
    d.polygon(room({{97.6, 72.3}, {98, 72}, {118, 52}, {121, 54}, {101.4, 72.3}}), copper, 2).depth(10);
    // The bands climb the spout at its own slope, 3.4 across for 3.4 up. Their left ends keep x
    // plus y at 170.6, just inside the edge from 98,72 to 118,52, where the sum is 170.
    for (int i = 1; i < 6; ++i)
        d.line_to(room(98.8 + i * 3.4, 71.8 - i * 3.4), room(100.6 + i * 3.4, 72.6 - i * 3.4), 4, gold)
            .flat();
    d.part();
    room.box(d, 132, 46, 134, 49.3, gold, 5).depth(6);  // the knob on its lid
}

void master(Drawing& d, const Moment& m) {
    constexpr half::InRoom room{82, 36};
    // This one flag changes the eyes, the mouth and the words, so that they can't disagree.
    const bool heard = m.frame > 0;
    d.outline = 3;
    const Shape& gown =
        d.polygon(room({{98, 72.3}, {118, 54}, {146, 52}, {160, 52}, {160, 72.3}}), robe, 3).depth(20);
    // The dots are scattered by their number alone, without the frame, so the pattern on the gown
    // doesn't change when he hears the word.
    for (int i = 0; i < 26; ++i)
        d.circle(room(106 + scatter(i) * 53, 57 + scatter(i, 1) * 15), 8, lit(robe, 0.14)).detail().on(gown);
    d.part();
    d.ellipse(room(134, 63.6), 116, 100, flesh).depth(14);
    for (const double side : {-1.0, 1.0}) {
        const Point eye = room(134 + side * 3, 61.6);
        if (heard) {
            d.circle(eye, 17, china).flat();
            // Both pupils move 8 to the left, where the guest's picture lies: its corner is at 58,
            // his at 82. The wave lets them bob a little.
            d.circle(eye + Point{-8, 2 + 2 * m.wave()}, 8, ink).detail();
        } else
            d.stroke(curve({eye + Point{-16, 4}, eye + Point{0, -8}, eye + Point{16, 4}}), {4}, ink).detail();
        d.ellipse(room(134 + side * 4.6, 65), 17, 11, rose).detail();
        d.stroke(curve(room({{134 + side * 0.4, 65.6}, {134 + side * 4, 66}, {134 + side * 5.6, 70.6}})),
                 {5, 4, 2}, hair);
    }
    d.ellipse(room(134, 67.4), heard ? 10 : 18, heard ? 12 : 7, brick).flat();
    // The pot has to come after the face and before the sleeve and the hand: it covers his front,
    // and the hand then closes over its right edge.
    pot(d, room);
    d.part();
    d.stroke(curve(room({{150, 64}, {153, 58}, {147.4, 55}})), {26, 24, 16}, lit(robe, 0.1)).depth(8);
    d.circle(room(146.6, 55), 17, flesh).depth(5);
    d.part();  // the cup
    const Shape& cup = room.box(d, 84, 69, 94, 72.3, china, 8).depth(8);
    d.line_to(room(84, 70.6), room(94, 70.6), 4, blue).detail().on(cup);
    d.part();
    // The shorter word is moved right, from 96.6 to 103, so that it stays near the same point at
    // 113.4.
    paint_speech(d, heard ? "AH." : "SAY WHEN!", room(heard ? 103 : 96.6, 52), 26, room(113.4, 55.6));
}

void guest(Drawing& d, const Moment& m) {
    constexpr half::InRoom room{58, 57};
    const bool awake = m.frame > 0;
    d.outline = 3;
    d.polygon(room({{61, 72.3}, {63, 67}, {78, 67}, {80, 72.3}}), grape, 10).depth(14);
    d.part();
    d.ellipse(room(70.5, 64.6), 78, 62, flesh).depth(12);
    d.part();
    d.polygon(room({{64.4, 63}, {65.6, 60.4}, {75.4, 60.4}, {76.6, 63}}), hair, 8).depth(6);
    for (const double side : {-1.0, 1.0}) {
        const Point eye = room(70.5 + side * 2, 64.6);
        if (awake) {
            d.circle(eye, 12, china).flat();
            d.circle(eye, 5, ink).detail();
        } else
            d.stroke(curve({eye + Point{-10, -2}, eye + Point{0, 5}, eye + Point{10, -2}}), {3}, ink)
                .detail();
    }
    d.ellipse(room(70.5, 67), awake ? 9 : 6, awake ? 6 : 8, brick).flat();
    d.part();
    if (awake)
        paint_speech(d, "WHEN.", room(74.4, 58.6), 22, room(73.6, 65.6));
    else
        for (int i = 0; i < 3; ++i)
            paint_text(d, "Z", room(75.6 + i * 1.8, 62 - i * 1.8), 14.0 + i * 5, china);
}

void stream(Drawing& d, const Moment& m) {
    // Tea has no edge line, so this is cleared before anything is drawn.
    d.outline = 0;
    d.stroke(curve({{206, 118}, {150, 60}, {96, 34}, {52, 44}, {34, 76}}), {15, 16, 15, 13, 12}, tea).flat();
    // The frame goes into the scatter, so the splashes land elsewhere in each frame. Places across
    // use the numbers 0 to 3 and heights 4 to 7; sharing them would put the drops in a line.
    for (int i = 0; i < 4; ++i)
        d.circle({34.0 + scatter(i, m.frame) * 40 - 20, 60 - scatter(i + 4, m.frame) * 30}, 6, tea).flat();
    d.box(0, 64, 66, 74, tea, 4).flat();
}

const Table<Motif> pictures{{"kungfu_teamaster", master, 1264, 584},
                            {"kungfu_teaguest", guest, 384, 248},
                            {"kungfu_tea", stream, 224, 160}};

}  // namespace

}  // namespace art

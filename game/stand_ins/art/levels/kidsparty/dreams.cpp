/*
 * Paints the dreams of a children's party: a child grown as tall as a height chart, a father who
 * plays the donkey, a quilt with a sleeper under it, and a baby with its parents. The table at the
 * end ties names to painters, and each painter builds its picture anew from the Moment, with no
 * state kept between calls. Frame numbers choose between moods, such as asleep and awake, while
 * m.wave() gives the small movements. Large scenes use room coordinates, and the donkey and his
 * tail are separate pictures that meet only because both count in the same room.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What children dream of who sleep at a party: to grow, to play with somebody large, and not to be woken.
namespace art {

namespace {

constexpr Color pyjama = rgb(118, 168, 214), hair = rgb(168, 98, 58);

// The birthdays are shelves, and the last one is never enough.
void height_chart(Drawing& d, const Moment&) {
    constexpr half::InRoom at{1, 6};
    d.part();
    const Shape& wood = at.box(d, 1.2, 6.2, 19.8, 85, cream, 4).depth(8);
    // Each fifth row gets the long mark: row % 5 is 0 there, which picks the second value both
    // times.
    for (int row = 8; row < 85; ++row)
        d.line_to(at(row % 5 ? 1.4 : 1.2, row), at(row % 5 ? 2.3 : 3.2, row), 1.6, steel).detail().on(wood);
    d.part();  // grown in one night
    // The legs begin at row 58 and the jacket, painted after them, ends at row 60, so no gap shows
    // at the waist.
    d.polygon(at({{7, 84.8}, {7.6, 58}, {13.4, 58}, {14, 84.8}, {11, 84.8}, {10.5, 62}, {10, 84.8}}), pyjama,
              10)
        .depth(12);
    d.part();
    d.polygon(at({{6.4, 60}, {6, 34}, {8.4, 31}, {12.6, 31}, {15, 34}, {14.6, 60}}), pyjama, 14).depth(14);
    for (int i = 0; i < 34; ++i) {
        const double x = 7 + scatter(i) * 7, y = 34 + scatter(i, 1) * 50;
        // These dots aren't tied to a shape by on(), so the ones that would float between the legs
        // are left out by hand. A dot at column 10.8 is dropped on row 70 but kept on row 50,
        // where the jacket is.
        if (std::abs(x - 10.5) > 0.9 || y < 58) d.circle(at(x, y), 7, lit(pyjama, 0.45)).detail();
    }
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke(curve({at(10.5 + side * 3.6, 33.4), at(10.5 + side * 5.6, 44), at(10.5 + side * 5, 55)}),
                 {15, 14, 12}, pyjama)
            .depth(6);
        d.circle(at(10.5 + side * 5, 55.8), 15, skin).depth(4);
    }
    d.part();
    d.ellipse(at(10.5, 26), 76, 82, skin).depth(14);
    d.part();
    d.polygon(at({{5.6, 25.4},
                  {6, 21.6},
                  {10.5, 20},
                  {15, 21.6},
                  {15.4, 25.4},
                  {13.4, 23.4},
                  {11.6, 24.4},
                  {9.6, 23.2},
                  {7.6, 24.4}}),
              hair, 5)
        .depth(8);
    d.part();
    paint_eyes(d, at(10.5, 26), 30, 15, {0, -1});
    for (const double side : {-1.0, 1.0}) d.circle(at(10.5 + side * 3, 28), 9, mix(skin, rose, 0.6)).detail();
    paint_bend(d, at(10.5, 28.6), 20, 12, 3);
    double row = 74;
    for (const char* mark : {"AGE 1", "AGE 2", "AGE 3", "AGE 4", "AGE 13"}) {
        // The row goes 74, 64, 54, 44, 34, and the remainder by 20 is 14 for each second one. So
        // AGE 1, AGE 3 and AGE 13 stand on the right, and AGE 2 and AGE 4 on the left. The cast is
        // needed because % doesn't take a double.
        paint_text(d, mark, at(int(row) % 20 == 14 ? 14.6 : 1.8, row - 5.6), 15, brick);
        row -= 10;
    }
}

// Hangs at its foot, and asks.
void tall_enough(Drawing& d, const Moment& m) {
    d.box(2, 2, m.width - 2, m.height - 2, red, 9).depth(6);
    d.part();
    paint_centred(d, "TALL ENOUGH?", {m.width / 2, 18}, 25, cream);
    d.polygon({{m.width / 2 - 20, 76}, {m.width / 2, 54}, {m.width / 2 + 20, 76}}, lemon, 3).flat();
}

// Hangs at its top, and is glad too soon.
void shoes_off(Drawing& d, const Moment& m) {
    d.box(2, 2, m.width - 2, m.height - 2, m.frame ? red : moss, 12).depth(8);
    d.part();
    // The longer words get the smaller letters.
    paint_centred(d, m.frame ? "SHOES OFF!" : "YES!", {m.width / 2, 30}, m.frame ? 38 : 48, cream);
}

// Somebody has to be the donkey. He has paper ears on, and says which end isn't meant.
void donkey_dad(Drawing& d, const Moment& m) {
    constexpr half::InRoom at{13, 7};
    constexpr Color shirt = rgb(96, 170, 150), trousers = rgb(96, 92, 158);
    for (const double x : {25.4, 28.2}) {  // his ears
        d.part();
        // Only the upper points of an ear take the lean, so it sways while its root stays put. The
        // head is painted later and covers the root.
        const double lean = 0.2 * m.wave();
        footing(d, at({{x - 0.6, 13.6}, {x - 1.1 + lean, 9.4}, {x + 0.4 + lean, 8.2}, {x + 1.4, 13.6}}),
                steel, 7)
            .depth(5);
        footing(d, at({{x - 0.1, 13}, {x - 0.4 + lean, 10.2}, {x + 0.3 + lean, 9.6}, {x + 0.8, 13}}), rose, 5)
            .flat();
    }
    d.part();
    const Shape& back = footing(d, at({{26, 15}, {39.6, 15}, {39.6, 23}, {24, 23}}), shirt, 8).depth(12);
    for (double x = 27; x < 41; x += 2.4)
        d.line_to(at(x, 15), at(x - 0.4, 23), 5, lit(shirt, 0.35)).detail().on(back);
    d.part();
    footing(d, at({{38, 15}, {47, 15}, {47, 16}, {40, 16}, {40, 21}, {49, 21}, {49, 23}, {38, 23}}), trousers,
            5)
        .depth(7);
    d.line_to(at(38.4, 15.2), at(38.4, 22.8), 6, bark);
    d.part();  // his head
    const Shape& face =
        footing(
            d, at({{14, 17}, {20, 17}, {24, 13}, {30, 13}, {31, 15}, {30, 23}, {18, 23}, {18, 20}, {14, 20}}),
            skin, 8)
            .depth(12);
    // This box wants its four edges one by one, so each point is made for one coordinate and the 0
    // in it doesn't matter.
    d.box(at(14, 0).x, at(0, 17).y, at(19, 0).x, at(0, 20).y, mix(skin, rose, 0.45), 20).depth(6);
    d.circle(at(21, 20.6), 20, mix(skin, rose, 0.4)).detail().on(face);
    d.part();
    paint_eyes(d, at(22.6, 16.4), 20, 13, {-1, 0});
    d.part();
    footing(d, at({{24, 13}, {30, 13}, {31, 15}, {30.4, 19}, {28.4, 18}, {27.4, 14.8}}), hair, 7).depth(6);
    d.part();  // his arm
    d.stroke(curve({at(30, 17.6), at(31, 20), at(29.6, 22.2)}), {22, 19, 15}, shaded(shirt, 0.15)).depth(7);
    d.part();
    paint_speech(d, "GENTLY!", at(33, 10.2), 16, at(31, 14.4));
}

// Whoever comes to the right end is the tail, and he is a donkey.
void pinned_tail(Drawing& d, const Moment& m) {
    // Until the tail has been pinned there is nothing to see, and frame 0 stands for that.
    if (!m.frame) return;
    constexpr half::InRoom at{30, 14};
    const double swing = m.frame % 2 ? 1.2 : 0;
    // The root is at column 47, row 15.6, on the end of the trousers in donkey_dad, which runs
    // from row 15 to row 16 there. Whoever moves one picture has to move the other. Odd frames
    // swing the end 1.2 columns to the left, and the tuft below uses the same sum to stay on it.
    d.stroke(curve({at(47, 15.6), at(49.4, 15 + swing), at(50.6, 18), at(52.4 - swing, 19.6)}), {6, 5, 5, 5},
             bark)
        .depth(3);
    d.part();
    d.ellipse(at(52.4 - swing, 20), 12, 16, bark).depth(4);
    d.part();
    d.circle(at(47, 15.6), 8, red).depth(3);
    paint_speech(d, "HEE-HAW!", at(32.6, 17.4), 16, at(30.6, 16.6));
}

// The rules hang beside the way in.
void pin_the_tail(Drawing& d, const Moment& m) {
    d.box(2, 2, m.width - 2, m.height - 2, cream, 8).depth(6);
    d.part();
    paint_centred(d, "PIN THE TAIL", {m.width / 2, 16}, 22, brick);
    d.stroke(curve({{60, 66}, {100, 58}, {140, 82}, {182, 66}}), {5, 4, 4, 4}, bark);
    d.circle({194, 64}, 13, bark).depth(3);
    d.circle({56, 66}, 8, red).depth(3);
}

// Feet, knees, belly and pillow of who sleeps: the only places that keep quiet
void quilt(Drawing& d, const Moment&) {
    constexpr half::InRoom at{1, 21};
    constexpr Color cover = rgb(122, 140, 208);
    d.part();
    at.box(d, 1, 27, 119, 33, rgb(226, 206, 128), 5).depth(8);  // the bed
    for (int i = 0; i < 30; ++i) at.box(d, 2 + i * 4.0, 28, 4 + i * 4.0, 32, cream, 4).detail();
    d.part();  // all of it is one child
    footing(d, at({{40, 28.4}, {40, 25.6}, {96, 25.6}, {96, 28.4}}), shaded(cover, 0.25), 6).depth(5);
    for (const double left : {34.0, 38.2}) {
        d.part();
        at.box(d, left, 24, left + 3.8, 28.4, skin, 16).depth(7);
        for (int toe = 0; toe < 4; ++toe)
            d.circle(at(left + 0.6 + toe * 0.86, 24.5), 7, lit(skin, 0.3)).detail();
        d.ellipse(at(left + 1.9, 26.8), 17, 18, mix(skin, rose, 0.5)).detail();
    }
    const std::vector<Point> shapes[] = {{{54, 22}, {61, 22}, {61, 28.4}, {54, 28.4}},
                                         {{67, 23}, {80, 23}, {80, 28.4}, {67, 28.4}}};
    // The patches start at shape[0], so the upper left corner has to come first in each list.
    for (const auto& shape : shapes) {
        d.part();
        const Shape& part = footing(d, at(shape), cover, 7).depth(9);
        // Eight patches of 2 columns make 16, more than the 7 of the knees or the 13 of the belly,
        // and on(part) cuts off the rest. Painting only where i + row is odd gives a chequerboard:
        // the cover shows at 0, 0, then comes a lemon patch at 1, 0 and a rose one at 0, 1.
        for (int i = 0; i < 8; ++i)
            for (int row = 0; row < 3; ++row)
                if ((i + row) % 2)
                    at.box(d, shape[0].x + i * 2.0, 22 + row * 2.2, shape[0].x + 2 + i * 2.0,
                           24.2 + row * 2.2, row % 2 ? rose : lemon, 3)
                        .detail()
                        .on(part);
    }
    d.part();
    at.box(d, 94, 22, 119, 28.4, cream, 12).depth(10);
}

// Only who screams gets up to where they look down from.
void mum(Drawing& d, const Moment& m) {
    d.part();
    d.circle({150, 30}, 26, hair).depth(6);
    d.part();
    d.ellipse({150, 76}, 74, 56, hair).depth(8);
    d.part();
    d.ellipse({150, 90}, 60, 54, skin).depth(10);
    paint_eyes(d, {150, 84}, 24, 14, {m.wave(), 1});
    for (const double side : {-1.0, 1.0})
        d.line_to({150 + side * 40, 58}, {150 + side * 12, 68}, 3.5, ink).detail();
    d.ellipse({150, 118}, 9, 7, brick).flat();
    d.part();
    // The finger comes after the mouth and reaches up to 112, so that it lies across the lips at
    // 118.
    d.stroke({{150, 160}, {150, 112}}, {12, 8}, skin).depth(4);  // her finger
    paint_speech(d, "SHHH!", {226, 60}, 26, {166, 122});
}

// He has been up with it until three, and looks round the corner once somebody has left it asleep.
void dad(Drawing& d, const Moment& m) {
    const bool relieved = m.says("phew");
    // In the relieved picture frame 0 is empty, so he can look round the corner later.
    if (relieved && !m.frame) return;
    const double nods = 3 * m.wave();
    d.part();
    // Two points of the cap go without the nod, and so does the bobble: the head sinks and the tip
    // hangs still.
    d.polygon({{82, 62 + nods}, {150, 18 + nods}, {226, 30}, {246, 70}, {214, 48 + nods}, {218, 62 + nods}},
              pyjama, 10)
        .depth(8);
    d.circle({246, 76}, 13, cream).depth(4);
    d.part();
    d.ellipse({150, 96 + nods}, 62, 56, skin).depth(10);
    for (const double side : {-1.0, 1.0}) {
        // Awake or not is told by the eyes: two bends for closed lids here, open eyes after the
        // loop. The shadows under them belong to both.
        if (!relieved) paint_bend(d, {150 + side * 26, 86 + nods}, 14, 7, 3);
        d.ellipse({150 + side * 26, 98 + nods}, 13, 5, mix(skin, grape, 0.4)).detail();
    }
    if (relieved) paint_eyes(d, {150, 84}, 26, 13, {1, 0});
    d.part();
    d.ellipse({150, 106 + nods}, 15, 12, mix(skin, rose, 0.5)).depth(4);
    d.stroke(curve({{112, 128 + nods}, {150, 118 + nods}, {188, 128 + nods}}), {6, 11, 6}, hair);
    paint_speech(d, relieved ? "PHEW!" : "YOUR TURN", {232, 96}, 22, {186, 134});
}

// It sleeps until somebody is at its dummy.
void baby(Drawing& d, const Moment& m) {
    constexpr half::InRoom at{134, 5};
    // Frames 0 and 1 are both sleep; crying starts with frame 2.
    const bool awake = m.frame > 1;
    d.part();
    at.box(d, 135, 17, 158.8, 25, cream, 26).depth(12);
    d.part();
    d.ellipse(at(147, 17.4), 156, 118, awake ? mix(skin, red, 0.3) : skin).depth(20);
    for (const double side : {-1.0, 1.0}) {
        const Point eye = at(147 + side * 4, 15.6);
        if (awake) {
            d.circle(eye, 30, cream).flat();
            d.circle(eye + Point{5, 8}, 12, ink).detail();
            // The tears fly outwards and fall: 40, 56 and 72 to the side, at heights -16, -2 and
            // 12 from the eye.
            for (int drop = 0; drop < 3; ++drop)
                d.ellipse(eye + Point{side * (40 + drop * 16), -16.0 + drop * 14}, 7, 10, sky).depth(2);
        } else {
            paint_bend(d, eye, 32, 16, 4);
        }
        d.circle(at(147 + side * 6.2, 18.6), 20, mix(skin, rose, 0.6)).detail();
    }
    d.stroke(curve({at(147, 10.4), at(149, 8.4), at(147, 7.6), at(146, 9)}), {7, 6, 5, 3}, hair);
    if (awake) {
        d.part();
        d.ellipse(at(146.6, 21), 44, 34, brick).flat();
        d.part();
        paint_text(d, "WAAAH!", at(135.3, 18.2), 36, lemon);
    } else {
        paint_snore(d, m, at(139, 11), 3, 34);
    }
    // It is painted last and in both moods, so it lies over the open mouth too.
    d.part();  // its dummy is the way out
    d.ellipse(at(152, 22.2), 50, 46, sky).depth(8);
}

// One entry holds two names with a space between them. Both lead to dad, who asks m.says("phew")
// which face to make.
const Table<Motif> pictures{{"kidsparty_heightchart", height_chart},
                            {"kidsparty_tallenough", tall_enough},
                            {"kidsparty_heightverdict", shoes_off},
                            {"spr_kidsparty_donkeydad", donkey_dad},
                            {"kidsparty_pinthetail", pin_the_tail},
                            {"kidsparty_pinnedtail", pinned_tail},
                            {"kidsparty_quilt", quilt},
                            {"kidsparty_mum", mum},
                            {"kidsparty_yourturn kidsparty_phew", dad},
                            {"kidsparty_wakingbaby", baby}};

}  // namespace

}  // namespace art

/*
 * Paints seven palace pictures, each by a function that the table at the end ties to a name. What
 * a picture shows comes from its moment: the frame picks words or a variant, says() picks a state,
 * and progress and wave() move things. Nothing is remembered between calls, so the same moment
 * asks for the same picture. The king's face over the basin and the things that fall into it are
 * separate pictures that have to match in colour and shape.
 */
#include <array>

#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// What is kept out of sight at court: an emperor's new clothes, the cake, and the basin in which the king
// drops things
namespace art {

namespace {

constexpr Color oak = rgb(126, 78, 58), gold = rgb(245, 213, 67), royal = rgb(96, 44, 110),
                china = rgb(248, 240, 232);

// The finest cloth in the world, and only fools can't see it. He stands as high as his hall.
void emperor(Drawing& d, const Moment& m) {
    // The first three are for the frames before he is told, the last two for those after.
    constexpr std::array says{"MY NEW COAT!", "MY NEW SHOES!", "THE TRUTH?", "WELL?", "EEK!"};
    const bool is_told = m.says("told");
    constexpr Point head{176, 120};
    const bool ashamed = is_told && m.frame == 1;
    d.outline = 3;
    // Moves him 182 to the right, which leaves room on the left for his words; everything below is
    // in the moved coordinates.
    d.place = d.place.at({182, 0});
    for (const double side : {-1.0, 1.0}) {
        d.line_to({176 + side * 30, 300}, {176 + side * 34, 338}, 11, skin).depth(4);
        d.ellipse({176 + side * 40, 344}, 20, 9, skin).depth(3);
    }
    d.part();
    d.ellipse({176, 226}, 80, 66, skin).depth(13);
    d.circle({176, 240}, 4, shaded(skin, 0.4)).detail();
    d.part();
    const Shape& pants =
        d.polygon({{100, 252}, {252, 252}, {244, 312}, {184, 312}, {176, 292}, {168, 312}, {108, 312}}, china,
                  8)
            .depth(7);
    for (int i = 0; i < 6; ++i) {
        // Three hearts to a row, two rows: i = 4 gives x = 122 + 1 * 54 = 176 and y = 294.
        const Point heart{122.0 + i % 3 * 54, i < 3 ? 268.0 : 294.0};
        d.polygon({heart + Point{0, 9}, heart + Point{-9, -3}, heart + Point{-4, -8}, heart + Point{0, -4},
                   heart + Point{4, -8}, heart + Point{9, -3}},
                  red, 1)
            .detail()
            .on(pants);
    }
    d.part();
    for (const double side : {-1.0, 1.0})
        d.stroke({{176 + side * 70, 196},
                  {176 + side * (ashamed ? 92 : 104), ashamed ? 240.0 : 226.0},
                  {176 + side * (ashamed ? 20 : 72), ashamed ? 280.0 : 244.0}},
                 {15, 13, 12}, skin)
            .depth(5);
    d.part();
    d.ellipse(head, 56, 50, skin).depth(9);
    paint_eyes(d, head + Point{0, -8}, 22, 14, {-0.8, 0.6});
    d.ellipse(head + Point{0, 12}, 13, 10, ashamed ? red : rose).depth(3);
    for (const double side : {-1.0, 1.0})
        d.stroke(curve({head + Point{0, 26}, head + Point{side * 26, 34}, head + Point{side * 42, 18}}),
                 {8, 6, 2}, oak);
    d.part();
    // The foot of the crown, 36 above the middle of the head; the crown's other points are
    // measured from here, so it moves with the head.
    const Point foot = head + Point{0, -36};
    d.polygon({foot + Point{-42, 0}, foot + Point{-50, -34}, foot + Point{-24, -17}, foot + Point{0, -40},
               foot + Point{24, -17}, foot + Point{50, -34}, foot + Point{42, 0}},
              gold, 3)
        .depth(5);
    // Told, frame 0 reads entry 3 and frame 1 entry 4, the EEK! that goes with the ashamed pose.
    // The index is not checked, so he may have three frames before he is told and two after.
    const std::string_view words = says[std::size_t(m.frame + (is_told ? 3 : 0))];
    // Taking the text's width from 78 makes every line end at the same x, and longer ones grow to
    // the left, away from him.
    paint_speech(d, words, {78 - text_width(words, 23), 118}, 23, head + Point{-34, 26});
}

// One hangs above the other.
void answer(Drawing& d, const Moment& m) {
    constexpr std::array says{"LOVELY!", "WHAT COAT?", "WHAT SHOES?", "SPLENDID!", "NAKED!", "LOVELY!"};
    d.box(2, 4, m.width - 2, m.height - 4, royal, 9).depth(6);
    // The frame is the index itself, so this picture has six frames, 0 to 5.
    paint_centred(d, says[std::size_t(m.frame)], {m.width / 2, 19}, 25, cream);
}

// Shoots out at the wrong one.
void glove(Drawing& d, const Moment& m) {
    if (m.frame == 0) return;
    // At progress 0 the fist is 20 from the right edge, at 1 it is 90 from it.
    const Point fist{m.width - 20 - 70 * m.progress, m.height / 2};
    // The spring fills whatever lies between fist and edge. At progress 0 it would start at width
    // + 10, so there is none; at 1 it starts at width - 60 and has five coils.
    for (double x = fist.x + 30; x < m.width; x += 13) d.circle({x, fist.y}, 6, steel).depth(2);
    d.part();
    d.box(fist.x + 20, fist.y - 17, fist.x + 36, fist.y + 17, cream, 5).depth(3);
    d.part();
    d.blob({fist + Point{24, -18}, fist + Point{-8, -30}, fist + Point{-30, -8}, fist + Point{-24, 20},
            fist + Point{24, 18}},
           red)
        .depth(8);
    d.line_to(fist + Point{-4, -4}, fist + Point{14, -2}, 6, red).depth(2);
}

void cake(Drawing& d, const Moment& m) {  // nobody has ever got as far as this
    for (int i = 0; i < 3; ++i) {
        d.part();
        // Each layer is 34 narrower at both ends and 54 higher, but 60 tall, so it overlaps the
        // one below by 6.
        const double side = i * 34.0, top = 150.0 - i * 54;
        d.box(10 + side, top, 310 - side, top + 60, i % 2 ? rose : cream, 10).depth(9);
        // Two blobs fewer per layer keep the row within the narrower box: 9 end at x 290 of 310, 7
        // at 258 of 276, 5 at 226 of 242.
        for (int k = 0; k < 9 - i * 2; ++k)
            d.circle({26 + side + k * 33.0, top + 4}, 15, i % 2 ? cream : rose).flat();
    }
    d.part();
    d.line_to({160, 46}, {160, 18}, 6, sky);
    // The two sides move against each other, so the flame leans without its tip leaving the
    // candle.
    d.blob({{160, 20}, {152, 8 + m.wave() * 2}, {160, -6}, {168, 8 - m.wave() * 2}}, honey).flat();
}

// The king has washed his hands, and his ring is gone. He is easily moved.
void basin(Drawing& d, const Moment& m) {
    const bool looks_in = m.says("wide");  // from above, when he has been brought the first one
    const double look = looks_in ? 10 : m.wave() * 5;
    // Looking in, he comes down from above: at progress 0 he is moved by 18 - 250 = -232, the
    // whole height of this picture, and at 1 he is at 18 as in the other states. Those 18 bring
    // the crown's highest points, at -14, down to 4.
    d.place = d.place.at({0, looks_in ? 18 - 250 * (1 - m.progress) : 18});
    d.outline = 3;
    d.ellipse({210, 92}, 116, 88, skin).depth(12);
    const bool found = m.says("found");
    for (const double x : {168.0, 252.0}) {
        d.circle({x, 84}, 23, cream);
        if (found)
            d.polygon({{x, 102}, {x - 17, 82}, {x - 9, 70}, {x, 78}, {x + 9, 70}, {x + 17, 82}}, red, 3)
                .detail();
        else
            d.circle({x + look, 97}, 10, ink).detail();
    }
    d.ellipse({210, 116}, 24, 18, rose).depth(4);
    d.blob({{180, 146}, {210, 136}, {240, 146}, {210, 162}}, brick).flat();
    d.part();
    d.polygon({{112, 42},
               {104, -8},
               {142, 18},
               {174, -14},
               {210, 14},
               {246, -14},
               {278, 18},
               {316, -8},
               {308, 42}},
              gold, 3)
        .depth(7);
    if (looks_in) {  // it has slipped down to his neck
        d.part();
        const std::vector<Point> belt = curve({{76, 112}, {110, 170}, {210, 194}, {310, 170}, {344, 112}});
        // The same pink as frame 0 of rings, since it is the thing he was just brought; the crumbs
        // and the receiver further down likewise repeat the brown of frame 1 and the widths of
        // frame 2.
        const Shape& round = d.stroke(belt, {13}, rgb(240, 112, 128)).depth(5);
        for (const Point at : {Point{104, 160}, Point{210, 194}, Point{316, 160}})
            d.circle(at, 19, cream).detail().on(round);
    }
    if (m.says("sweet"))
        for (int i = 0; i < 14; ++i)
            d.circle({166 + i * 6.8, 158 + 12 * scatter(i)}, 4, rgb(206, 142, 72)).flat();
    if (m.says("phone")) {
        d.part();
        d.stroke({{118, 50}, {90, 66}, {90, 122}, {118, 138}}, {15, 9, 9, 15}, red).depth(5);
    }
    d.part();
    // The first state that holds decides the words, so found wins over all others, as it also does
    // for his eyes; with none of them he still asks for his ring.
    paint_speech(d,
                 found             ? "YES! I DO!"
                 : looks_in        ? "TOO BIG!"
                 : m.says("sweet") ? "YUMMY!"
                 : m.says("phone") ? "HELLO?"
                                   : "MY RING!",
                 {336, 74}, 26, {296, 140});
}

// What else has gone down there: to swim with, to eat, to answer, and to wear
void rings(Drawing& d, const Moment& m) {
    const Point middle{80, 92};
    // The telephone is no ring at all, so it is finished here and leaves before the round shapes.
    if (m.frame == 2) {
        d.box(30, 92, 130, 150, red, 14).depth(9);
        d.circle({80, 120}, 20, cream).depth(3);
        d.part();
        d.stroke({{24, 84}, {50, 72}, {110, 72}, {136, 84}}, {15, 9, 9, 15}, red).depth(5);
        paint_speech(d, "RING!", {36, 4}, 22, {84, 56});
        return;
    }
    // One colour per frame. The third is never read, because frame 2 has already returned; it
    // keeps gold at index 3.
    constexpr std::array colors{rgb(240, 112, 128), rgb(206, 142, 72), rgb(206, 142, 72), gold};
    std::vector<Point> round;
    // Steps of 10 up to and including 36 give 37 points, the last on top of the first, which
    // closes the ring.
    for (int i = 0; i <= 36; ++i) round.push_back(middle + towards(i * 10) * 50);
    // One width for each point, so the list is as long as round: thin for the gold ring, thick for
    // those to swim with and to eat.
    const Shape& ring = d.stroke(round, std::vector<double>(round.size(), m.frame == 3 ? 11 : 17),
                                 colors[std::size_t(m.frame)])
                            .depth(6);
    if (m.frame == 0)
        for (int i = 0; i < 4; ++i) d.circle(middle + towards(45 + i * 90) * 50, 19, cream).detail().on(ring);
    if (m.frame == 1)
        for (int i = 0; i < 40; ++i)
            d.circle(middle + towards(i * 9) * (38 + 26 * scatter(i)), 3, lemon).detail().on(ring);
    // Only the last ring carries a stone.
    if (m.frame != 3) return;
    d.part();
    d.polygon({{52, 20}, {66, 4}, {94, 4}, {108, 20}, {80, 50}}, ice, 3).depth(6);
}

// As large as the way out, which lies in it
void ring(Drawing& d, const Moment& m) {
    // The ring is centred across whatever width it gets, but its height is fixed: the stone
    // reaches 150 up from 154, to y 4. Its lower tip, 76 up, goes inside the radius of 88, so it
    // sits in the ring.
    const Point middle{m.width / 2, 154};
    std::vector<Point> round;
    for (int i = 0; i <= 36; ++i) round.push_back(middle + towards(i * 10) * 88);
    d.stroke(round, std::vector<double>(round.size(), 24), gold).depth(8);
    d.part();
    d.polygon({middle + Point{-52, -122}, middle + Point{-30, -150}, middle + Point{30, -150},
               middle + Point{52, -122}, middle + Point{0, -76}},
              ice, 4)
        .depth(8);
    for (const double side : {-1.0, 1.0})
        d.line_to(middle + Point{side * 18, -122}, middle + Point{0, -80}, 2, sky).detail();
    d.line_to(middle + Point{-48, -122}, middle + Point{48, -122}, 2, sky).detail();
    const Point glint = middle + Point{-26, -136};
    for (int i = 0; i < 4; ++i)
        d.line_to(glint, glint + towards(i * 90) * (8 + m.wave() * 8), 3, cream).detail();
}

const Table<Motif> pictures{{"palace_emperor", emperor},
                            {"palace_answer", answer},
                            {"palace_glove", glove},
                            {"palace_highcake", cake, 320, 216},
                            {"palace_lostring", basin, 576, 232},
                            {"palace_ring", ring},
                            {"palace_rings", rings, 160, 160}};

}  // namespace

}  // namespace art

#include <array>

#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// What is kept out of sight at court: the hangman, the breakfast, and the basin in which the king drops
// things
namespace art {

namespace {

constexpr Color oak = rgb(126, 78, 58), gold = rgb(245, 213, 67), royal = rgb(96, 44, 110),
                hood = rgb(48, 40, 58);

void guillotine(Drawing& d, const Moment& m) {  // its blade hangs between these
    for (const double x : {14.0, m.width - 14}) d.box(x - 10, 20, x + 10, m.height, oak, 2).depth(6);
    d.part();
    d.box(0, 0, m.width, 26, oak, 4).depth(8);
    d.circle({m.width / 2, 13}, 8, gold);
}

// He knits while he waits. It has become long.
void hangman(Drawing& d, const Moment& m) {
    const double knit = m.wave(2) * 5;
    d.outline = 2.6;
    d.stroke(curve({{150, 150}, {110, 216}, {170, 246}, {250, 232}, {330, 250}, {400, 232}}),
             std::vector<double>(26, 17), red)
        .depth(6);
    for (int i = 0; i < 7; ++i) d.line_to({176.0 + i * 32, 222}, {172.0 + i * 32, 258}, 4, cream).detail();
    d.part();
    d.blob({{78, 262}, {70, 150}, {110, 112}, {196, 112}, {238, 150}, {230, 262}}, hood).depth(12);
    d.line_to({84, 206}, {226, 206}, 8, oak);
    d.part();
    d.blob({{98, 122}, {100, 46}, {152, 6}, {206, 46}, {210, 122}, {154, 138}}, hood).depth(10);
    for (const double x : {132.0, 178.0}) {
        d.ellipse({x, 72}, 16, 13, cream);
        d.circle({x + 1, 78}, 6, ink).detail();
        d.circle({x, 74}, 19, gold).see_through(0.35).detail();  // he can't see the stitches without them
    }
    d.part();
    for (const double side : {-1.0, 1.0}) {
        d.stroke({{154 + side * 70, 146}, {154 + side * 84, 186}, {154 + side * 26, 176 + side * knit}},
                 {18, 16, 14}, skin);
        d.line_to({154 + side * 40, 188 + side * knit}, {154 - side * 26, 144 + side * knit}, 3.4, smoke);
    }
}

// Who gives an order, and the order. Without the king it doesn't count.
void says(Drawing& d, const Moment& m) {
    constexpr std::array orders{"JUMP", "SMILE", "DUCK", "JUMP!", "I'M KING!"};
    const std::string_view order = orders[std::size_t(m.frame)];
    const bool himself = m.frame < 3;
    constexpr Point face{330, 150};
    if (himself) {
        d.outline = 3;
        d.blob({{190, 264}, {220, 214}, {330, 190}, {440, 214}, {470, 264}}, royal).depth(10);
        d.part();
        d.ellipse(face, 88, 80, skin).depth(12);
        paint_eyes(d, face + Point{0, -14}, 34, 20, {-1, 0.5});
        d.ellipse(face + Point{0, 16}, 20, 15, rose).depth(4);
        for (const double side : {-1.0, 1.0})
            d.stroke(curve({face + Point{0, 40}, face + Point{side * 40, 50}, face + Point{side * 66, 30}}),
                     {12, 10, 3}, oak);
    } else {
        d.place = d.place.at({face.x - 154, 0});
        hangman(d, m);
        d.place = {};
    }
    if (m.frame != 3) {
        d.part();
        const Point foot{face.x, himself ? 92.0 : 60.0};
        d.polygon({foot + Point{-64, 0}, foot + Point{-76, -52}, foot + Point{-36, -26}, foot + Point{0, -62},
                   foot + Point{36, -26}, foot + Point{76, -52}, foot + Point{64, 0}},
                  gold, 3)
            .depth(7);
    }
    d.part();
    d.polygon({{190, 120}, {234, 136}, {190, 92}}, cream).flat();
    d.box(6, 50, 200, 134, cream, 14).flat();
    if (himself) paint_centred(d, "KING SAYS", {103, 62}, 18, brick);
    paint_centred(d, order, {103, himself ? 90.0 : 78.0}, himself ? 34 : 28, ink);
}

// For whoever jumps when he says so
void glove(Drawing& d, const Moment& m) {
    const double swing = m.wave() * 2;
    for (double y = 6; y < 76; y += 14) d.circle({48, y}, 6, steel).depth(2);
    d.part();
    d.box(26, 74, 70, 98, cream, 6).depth(4);
    d.part();
    d.blob({{28, 96}, {8 + swing, 130}, {14 + swing, 176}, {52, 188}, {84, 170}, {86, 122}, {68, 96}}, red)
        .depth(10);
    d.blob({{18 + swing, 126}, {2 + swing, 140}, {10 + swing, 164}, {36, 160}, {40, 136}}, red).depth(5);
}

void cake(Drawing& d, const Moment& m) {  // nobody has ever got as far as this
    for (int i = 0; i < 3; ++i) {
        d.part();
        const double side = i * 34.0, top = 150.0 - i * 54;
        d.box(10 + side, top, 310 - side, top + 60, i % 2 ? rose : cream, 10).depth(9);
        for (int k = 0; k < 9 - i * 2; ++k)
            d.circle({26 + side + k * 33.0, top + 4}, 15, i % 2 ? cream : rose).flat();
    }
    d.part();
    d.line_to({160, 46}, {160, 18}, 6, sky);
    d.blob({{160, 20}, {152, 8 + m.wave() * 2}, {160, -6}, {168, 8 - m.wave() * 2}}, honey).flat();
}

// The king has washed his hands, and his ring is gone. He is easily moved.
void basin(Drawing& d, const Moment& m) {
    const double look = m.wave() * 5;
    d.place = d.place.at({0, 18});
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
    d.part();
    paint_speech(d,
                 found             ? "YES! I DO!"
                 : m.says("wrong") ? "NOT MINE!"
                                   : "MY RING!",
                 {336, 74}, 26, {296, 140});
}

// What else has gone down there: to swim with, to eat, to answer, and to wear
void rings(Drawing& d, const Moment& m) {
    const Point middle{80, 92};
    if (m.frame == 2) {
        d.box(30, 92, 130, 150, red, 14).depth(9);
        d.circle({80, 120}, 20, cream).depth(3);
        d.part();
        d.stroke({{24, 84}, {50, 72}, {110, 72}, {136, 84}}, {15, 9, 9, 15}, red).depth(5);
        paint_speech(d, "RING!", {36, 4}, 22, {84, 56});
        return;
    }
    constexpr std::array colors{rgb(240, 112, 128), rgb(206, 142, 72), rgb(206, 142, 72), gold};
    std::vector<Point> round;
    for (int i = 0; i <= 36; ++i) round.push_back(middle + towards(i * 10) * 50);
    const Shape& ring = d.stroke(round, std::vector<double>(round.size(), m.frame == 3 ? 11 : 17),
                                 colors[std::size_t(m.frame)])
                            .depth(6);
    if (m.frame == 0)
        for (int i = 0; i < 4; ++i) d.circle(middle + towards(45 + i * 90) * 50, 19, cream).detail().on(ring);
    if (m.frame == 1)
        for (int i = 0; i < 40; ++i)
            d.circle(middle + towards(i * 9) * (38 + 26 * scatter(i)), 3, lemon).detail().on(ring);
    if (m.frame != 3) return;
    d.part();
    d.polygon({{52, 20}, {66, 4}, {94, 4}, {108, 20}, {80, 50}}, ice, 3).depth(6);
}

// As large as the way out, which lies in it
void ring(Drawing& d, const Moment& m) {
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

const Table<Motif> pictures{{"palace_guillotine", guillotine},    {"palace_says", says},
                            {"palace_glove", glove, 96, 192},     {"palace_highcake", cake, 320, 216},
                            {"palace_lostring", basin, 576, 192}, {"palace_ring", ring},
                            {"palace_rings", rings, 160, 160}};

}  // namespace

}  // namespace art

/*
 * Draws six large things for the floors beside the tower: a clown's face, a tongue for a carpet, a
 * train, a washing line, a bathtub and a pair of taps. Each function starts with an InRoom for its
 * own corner of the room and passes the cells of that room through it, so the shapes can be
 * compared with the room directly. Small shifts within a figure are added afterwards in pixels.
 * The carpet stands still, while the others take their movement from the moment they are given.
 */
#include <tuple>

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What fills the floors beside the tower. Corners are cells of the rooms that it stands in.
namespace art {

namespace {

using half::InRoom;

constexpr Color powder = rgb(250, 240, 232), tongue = rgb(232, 96, 116), wig = rgb(70, 176, 170),
                steam = rgb(60, 128, 96), enamel = rgb(238, 244, 246), denim = rgb(74, 96, 158),
                flannel = rgb(214, 108, 84), gilded = rgb(232, 184, 80);

// The fairground lets everybody in, over a red carpet that isn't one.
void clown(Drawing& d, const Moment& m) {
    constexpr InRoom in{80, 3};
    // Only the first entry names its type, and the others are converted to it. Its 8.0 therefore
    // needs the point: a plain 8 would make the heights whole numbers, and 4.4 is among them.
    for (const auto& [x, y, size] :
         {std::tuple{84.6, 8.0, 64}, {83.8, 13.0, 52}, {89.0, 4.4, 60}, {108.0, 5.0, 60}}) {
        d.part();
        d.circle(in(x, y), size, wig).depth(12);
    }
    d.part();
    d.blob(in({{85, 12}, {89, 4}, {98, 2.4}, {107, 4}, {111, 12}, {110, 21}, {98, 25}, {86, 21}}), powder)
        .depth(20);
    for (const double x : {92.4, 103.4}) {
        d.part();
        d.polygon(in({{x, 4.2}, {x + 2.2, 8}, {x, 11.8}, {x - 2.2, 8}}), sea, 4).flat();
        d.circle(in(x, 8), 27, cream).detail();
        // Both pupils get the same shift of pixels, so the eyes roll together and not towards each
        // other.
        d.circle(in(x - 0.5, 8.6) + Point{m.wave() * 3, 0}, 11, ink).detail();
    }
    d.part();
    d.circle(in(97.8, 11.2), 38, red).depth(10);
    d.part();
    d.blob(in({{86.6, 15}, {98, 14}, {109, 15}, {108, 20}, {98, 21}, {87, 20}}), red).depth(8);
    d.blob(in({{88.2, 16}, {98, 15.2}, {107.4, 16}, {106.6, 19.4}, {98, 20}, {88.6, 19.6}}), ink).detail();
    for (int i = 0; i < 6; ++i) in.box(d, 90 + i * 2.7, 15.5, 92.2 + i * 2.7, 16.8, cream, 4).detail();
}

void carpet(Drawing& d, const Moment&) {
    constexpr InRoom in{22, 17};
    const Shape& whole = d.polygon(in({{23, 25.6},
                                       {24, 25},
                                       {26, 25},
                                       {30, 23},
                                       {46, 23},
                                       {50, 21},
                                       {66, 21},
                                       {70, 19},
                                       {111, 19},
                                       {111, 20.8},
                                       {71, 20.8},
                                       {67, 22.8},
                                       {51, 22.8},
                                       {47, 24.8},
                                       {31, 24.8},
                                       {27, 26.6},
                                       {24, 26.6}}),
                                   tongue, 5)
                             .depth(7);
    // The stripe has seven points and gets a width for each. The round brackets matter: they make
    // seven widths of 3, where braces would make two, 7 and 3.
    d.stroke(
         in({{26, 25.8}, {30.4, 23.9}, {46.4, 23.9}, {50.4, 21.9}, {66.4, 21.9}, {70.4, 19.9}, {111, 19.9}}),
         std::vector<double>(7, 3), shaded(tongue, 0.25))
        .detail()
        .on(whole);
}

// It has been about to leave for some time.
void late_train(Drawing& d, const Moment& m) {
    constexpr InRoom in{12, 7};
    d.part();
    const Shape& coach = in.box(d, 14, 10, 97, 18.4, steam, 8).depth(12);
    in.box(d, 14, 15.6, 97, 16.2, gilded, 0).detail().on(coach);
    for (int i = 0; i < 9; ++i) {
        const double x = 16.4 + i * 9;
        d.part();
        in.box(d, x, 11, x + 6.4, 15, rgb(252, 226, 160), 8).flat();
        // The chin rests on the lower edge of the window, and the rest of the passenger is placed
        // from it in pixels. The remainder moves him by up to two cells, so that neighbours don't
        // sit alike: the first three chins are 2.2, 3.2 and 4.2 cells from the left of their
        // windows.
        const Point chin = in(x + 2.2 + i % 3, 15);
        const Color coat = i % 3 == 0 ? rust : i % 3 == 1 ? sea : grape;
        d.circle(chin + Point{0, -23}, 17, i % 4 == 2 ? mint : skin).detail();
        d.box(chin.x - 18, chin.y - 8, chin.x + 18, chin.y, coat, 5).detail();
        // Passengers 1, 4 and 7 read. The paper starts 30 pixels above the chin and the head
        // reaches up to 40, so only the top of the head looks out, and no eyes are drawn. The mint
        // heads are 2 and 6, so neither is hidden by a paper.
        if (i % 3 == 1) {
            d.box(chin.x - 26, chin.y - 30, chin.x + 22, chin.y - 2, smoke, 2).detail();
            for (int line = 0; line < 3; ++line)
                d.line_to({chin.x - 21, chin.y - 24.0 + line * 7}, {chin.x + 17, chin.y - 24.0 + line * 7},
                          1.3, slate)
                    .detail();
        } else {
            // Only this eye moves, by a wave that is shifted by 0.3 from one passenger to the
            // next, so they don't twitch in step.
            d.line_to(chin + Point{-7, -24 + m.wave(1, i * 0.3)}, chin + Point{-2, -24 + m.wave(1, i * 0.3)},
                      1.8, ink)
                .detail();
            d.line_to(chin + Point{3, -24}, chin + Point{8, -24}, 1.8, ink).detail();
        }
    }
    for (int i = 0; i < 10; ++i) {
        d.part();
        // The remainder is taken before it is doubled, so every second wheel stands two cells
        // further right. The gaps are 10.2 and 6.2 by turns, which groups the wheels in pairs:
        // 28.2 with 34.4, then 44.6 with 50.8.
        d.circle(in(18 + i * 8.2 + i % 2 * 2, 18.4), 13, ink).depth(4);
        d.circle(in(18 + i * 8.2 + i % 2 * 2, 18.4), 5, smoke).detail();
    }
    d.part();
    in.box(d, 43, 7.2, 69.4, 9.4, ink, 5).depth(4);
    paint_text(d, "LEAVES SOON SINCE 1911", in(44.4, 7.7), 21, lemon);
}

// Somebody as large as the tower changes his clothes, too.
void laundry(Drawing& d, const Moment& m) {
    constexpr InRoom in{17, 13};
    // The whole drawing is turned before its first shape is added, so the clothes and pegs swing
    // as one and stay fastened to each other.
    d.place = d.place.turned(m.wave() * 0.2);
    // A peg reaches from 13.4 to 15.2 and so grips the upper edge of the clothes at 14.3. It is
    // only called at the end, as the pegs have to lie over the cloth.
    const auto peg = [&](double x) { in.box(d, x, 13.4, x + 0.6, 15.2, tan, 2).depth(2); };
    d.part();
    const Shape& johns = d.polygon(in({{24, 14.3},
                                       {37, 14.3},
                                       {37.6, 22.4},
                                       {32.6, 22.4},
                                       {30.6, 17.6},
                                       {28.4, 22.4},
                                       {23.2, 22.4}}),
                                   red, 6)
                             .depth(10);
    for (const double y : {15.4, 16.6}) d.circle(in(30.5, y), 4, cream).detail().on(johns);
    d.part();
    const Shape& shirt = d.polygon(in({{41, 14.3},
                                       {57, 14.3},
                                       {61, 20},
                                       {58.4, 21.2},
                                       {56, 18},
                                       {56, 22.6},
                                       {42, 22.6},
                                       {42, 18},
                                       {39.6, 21.2},
                                       {37.8, 20}}),
                                   flannel, 6)
                             .depth(10);
    // The stripes run beyond the shirt on all sides and are held to its outline, so its shape can
    // change without new ends for them.
    for (int i = 0; i < 6; ++i)
        d.line_to(in(40 + i * 3.6, 14), in(40 + i * 3.6, 23), 3, lit(flannel)).detail().on(shirt);
    for (int i = 0; i < 3; ++i)
        d.line_to(in(37, 16 + i * 2.6), in(62, 16 + i * 2.6), 3, lit(flannel)).detail().on(shirt);
    for (const auto& [x, color] : {std::pair{63.6, mint}, {70.4, honey}}) {  // never two of the same
        d.part();
        const Shape& sock = d.polygon(in({{x, 14.3},
                                          {x + 3, 14.3},
                                          {x + 3, 19},
                                          {x + 5.6, 20.6},
                                          {x + 5.6, 22.4},
                                          {x + 1.4, 22.4},
                                          {x, 20.6}}),
                                      color, 6)
                                .depth(8);
        for (int i = 0; i < 3; ++i)
            d.line_to(in(x, 15.2 + i * 1.3), in(x + 3, 15.2 + i * 1.3), 4, red).detail().on(sock);
        d.circle(in(x + 1.4, 20.7), 7, ink).detail().on(sock);
    }
    d.part();
    const Shape& cloth =
        d.polygon(in({{78, 14.3}, {84, 14.3}, {84.4, 19}, {81, 18.2}, {78, 19}}), denim, 4).depth(6);
    // Two rows of three. The division is between whole numbers and comes first, so dots 0 to 2 are
    // at 15.6 and dots 3 to 5 at 17.4.
    for (int i = 0; i < 6; ++i)
        d.circle(in(78.8 + i % 3 * 2.2, 15.6 + i / 3 * 1.8), 4, cream).detail().on(cloth);
    // Two pegs for each piece, from left to right: 24.6 and 35.8 hold the red one, which reaches
    // from 24 to 37. They don't follow the clothes by themselves, so a piece that is moved needs
    // new numbers here.
    for (const double x : {24.6, 35.8, 42.0, 55.4, 64.0, 66.0, 70.8, 72.8, 78.4, 83.0}) peg(x);
}

void bathtub(Drawing& d, const Moment& m) {
    constexpr InRoom in{34, 21};
    const Shape& tub = d.polygon(in({{35, 23},
                                     {38, 23},
                                     {49.6, 29},
                                     {71, 29},
                                     {82.6, 23},
                                     {86, 23},
                                     {86, 24.2},
                                     {83.4, 24.4},
                                     {72, 31},
                                     {48.6, 31},
                                     {37, 24.4},
                                     {35, 24.2}}),
                                 enamel, 4)
                           .depth(7);
    d.line_to(in(50, 30), in(71, 30), 2.4, ice).detail().on(tub);
    for (int i = 0; i < 20; ++i) {
        const double x = 48 + i * 1.25;
        d.part();
        // Height, phase and size each take their own scatter, so a large bubble is not bound to
        // sit high or to bob with the others. The bubbles start from 28.8, just above the floor of
        // the tub at 29, and bob by pixels, not cells.
        d.circle(in(x, 28.8 - scatter(i) * 0.8) + Point{0, m.wave(1, scatter(i, 1)) * 1.5},
                 9 + scatter(i, 2) * 8, cream)
            .detail()
            .see_through(0.85);
    }
}

void taps(Drawing& d, const Moment& m) {
    constexpr InRoom in{17, 7};
    d.part();  // what hides who washes
    // The strips are two cells apart and at least 2.2 wide, so each overlaps the one before and no
    // gap opens in the curtain.
    for (int i = 0; i < 7; ++i)
        d.blob(in({{22.0 + i * 2, 14},
                   {24.2 + i * 2, 14},
                   {24.4 + i * 2, 22},
                   {23.2 + i * 2, 22.8},
                   {21.8 + i * 2, 22}}),
               i % 2 ? rose : lit(rose, 0.4))
            .depth(6);
    for (const auto& [x, color] : {std::pair{78.0, red}, {84.0, sea}}) {
        d.part();
        // The pipe rises, goes three cells to the left and turns down into the spout. The first
        // tap's spout is therefore at x 75, where the drop below has to start.
        d.stroke({in(x, 22.8), in(x, 18), in(x - 3, 18), in(x - 3, 19.4)}, {8, 8, 8, 9}, smoke).depth(5);
        d.part();
        d.line_to(in(x - 1.4, 16.4), in(x + 1.4, 16.4), 6, color).depth(3);
        d.line_to(in(x, 16.4), in(x, 18), 5, smoke);
    }
    // The drop falls twice while the beat goes from 0 to 1, and is back at the spout when the beat
    // starts again. At a beat of 0.25 it is halfway, at y 21.8, with 0.5 for its see-through
    // value, which runs from 1 towards 0 on the way down.
    const double fall = std::fmod(m.beat * 2, 1);
    d.ellipse(in(75, 19.8 + fall * 4), 4, 6, sky).detail().see_through(1 - fall);
}

const Table<Motif> pictures{
    {"fair_clown", clown},       {"fair_carpet", carpet},     {"station_late", late_train},
    {"cellar_laundry", laundry}, {"cellar_bathtub", bathtub}, {"cellar_taps", taps},
};

}  // namespace

}  // namespace art

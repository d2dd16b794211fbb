// What a toy farm keeps to itself: an ark that won't wait, a needle in its haystack, a ghost who was hung out
// to dry

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

namespace art {

namespace {

using half::InRoom;

constexpr Color straw = rgb(240, 196, 92), sheet = rgb(232, 236, 246), plank = rgb(176, 112, 68);

void ark(Drawing& d, const Moment& m) {
    constexpr InRoom in{53, 0};
    d.part();
    in.box(d, 57.4, 3, 65.6, 9, cream, 4).depth(6);
    d.polygon(in({{56.4, 3.4}, {61.5, 0.6}, {66.6, 3.4}}), red, 3).depth(5);
    for (int i = 0; i < 3; ++i) {  // two of each; they have been waiting since breakfast
        const double x = 59 + i * 2.5, nod = 0.1 * m.wave(1, i * 0.3);
        d.part();
        d.circle(in(x, 6), 15, ink);
        const Color skin_of = i == 0 ? honey : i == 1 ? smoke : mint;
        for (const double side : {-0.42, 0.42}) {
            d.ellipse(in(x + side, 6.3 + nod), 6, 8, skin_of).flat();
            d.circle(in(x + side, 6.1 + nod), 2, ink).detail();
        }
    }
    d.part();
    const Shape& hull =
        d.polygon(in({{54.4, 9}, {66.6, 9}, {66.6, 18}, {58, 18}, {55.6, 14}}), plank, 5).depth(9);
    for (double y = 10.8; y < 18; y += 1.8)
        d.line_to(in(54, y), in(67, y), 1.6, shaded(plank, 0.25)).detail().on(hull);
    d.line_to(in(54.4, 9.3), in(67, 9.3), 4, red).detail().on(hull);
    d.part();
    in.box(d, 56.6, 15.2, 65.2, 19, shaded(plank, 0.6), 4).flat();  // the hold
    in.box(d, 57.6, 11.4, 65.6, 14.8, cream, 4).depth(4);
    paint_centred(d, "LAST CALL", in(61.6, 11.9), 15, brick);
    paint_centred(d, "COWS FIRST", in(61.6, 13.4), 12, bark);
}

// Steel, an eye, and whatever it was to mend
void needle(Drawing& d, const Moment& m) {
    constexpr InRoom in{3, 4};
    d.polygon(
         in({{3, 28}, {4, 25.6}, {8, 24.6}, {11.8, 26.4}, {14.2, 26.4}, {17, 23.4}, {23, 22.6}, {24, 28}}),
         straw, 14)
        .depth(8);
    for (int i = 0; i < 46; ++i) {
        const Point from = in(3.6 + 20 * scatter(i, 1), 25.6 + 2.2 * scatter(i, 2));
        d.line_to(from, from + towards(60 + 60 * scatter(i, 3)) * 14, 1.5, i % 2 ? rust : lemon).detail();
    }
    d.part();
    const auto steel_box = [&](double x0, double y0, double x1, double y1) {
        in.box(d, x0, y0, x1, y1, smoke, 3).depth(7);
    };
    steel_box(19, 4, 22, 12), steel_box(19, 16, 22, 28), steel_box(16, 16, 20, 17);
    for (const auto& [from, to] : {std::pair{4.6, 11.4}, {17.4, 27.4}})
        d.line_to(in(19.7, from), in(19.7, to), 2.4, cream).detail();
    d.part();
    const double sway = 0.2 * m.wave();  // a thread leads through its eye
    d.stroke(curve({in(15, 8 + sway), in(17, 11.4), in(20.5, 13.6), in(25, 14.4), in(30, 12.4 - sway),
                    in(36, 13)}),
             {3.4}, red);
    d.part();
    in.box(d, 22, 16, 41, 28, rgb(92, 120, 180), 4).flat();  // jeans, and they need it
    for (int i = 0; i < 9; ++i) d.line_to(in(23 + i * 2, 16.7), in(24 + i * 2, 16.7), 2, honey).detail();
    d.part();
    in.box(d, 27, 19, 36, 25, red, 5).depth(4);
    for (int i = 0; i < 6; ++i)
        d.line_to(in(27.5 + i * 1.5, 18.7), in(27.5 + i * 1.5, 19.5), 2, cream).detail();
    paint_centred(d, "FOUND IT!", in(31.5, 21.2), 22, cream);
}

// He was washed, and hung up by his ears. Since then somebody keeps burning holes into him.
void ghost(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.line_to({0, 26}, {w, 26}, 3, bark);
    d.part();
    const Shape& cloth = d.blob({{14, 30},
                                 {w / 2, 18},
                                 {w - 14, 30},
                                 {w - 8, h / 2},
                                 {w - 16, h - 40},
                                 {w * 0.75, h - 16},
                                 {w / 2, h - 40},
                                 {w / 4, h - 16},
                                 {16, h - 40},
                                 {8, h / 2}},
                                sheet)
                             .depth(12);
    for (const double x : {30.0, w - 30}) {
        d.part();
        d.box(x - 5, 14, x + 5, 44, honey, 3);
    }
    for (const double side : {-1.0, 1.0}) {
        d.ellipse({w / 2 + side * 38, 150 + 3 * m.wave()}, 17, 26, ink).detail().on(cloth);
        d.circle({w / 2 + side * 38 + 5, 144 + 3 * m.wave()}, 6, cream).detail().on(cloth);
    }
    d.ellipse({w / 2, 212}, 20, 14 + 4 * m.wave(), ink).detail().on(cloth);
    const auto burn = [&](Point hole, double size) {
        d.circle(hole, size + 6, orange).detail().on(cloth);
        d.circle(hole, size + 2, brick).detail().on(cloth);
        d.circle(hole, size, ink).detail().on(cloth);
    };
    for (int i = 1; i < 7; ++i)
        burn({40 + (w - 80) * scatter(i, 5), 300 + (h - 380) * (i + 0.5) / 7}, 13 + 9 * scatter(i, 6));
    burn({112, 304}, 28);  // the one that has gone through the floor, too
    paint_text(d, "NOT AGAIN!", {w / 2 - text_width("NOT AGAIN!", 20) / 2, 78}, 20, brick);
}

// In the air behind the toy gun, for whoever leaves it like a bullet
void bullseye(Drawing& d, const Moment&) {
    d.circle({32, 32}, 30, red).depth(4);
    d.circle({32, 32}, 21, cream).flat();
    d.circle({32, 32}, 12, red).flat();
    d.circle({32, 32}, 5, cream).detail();
}

const Table<Motif> pictures{{"spr_farmbullseye", bullseye, 64, 64},
                            {"spr_farm_ark", ark},
                            {"spr_farm_needle", needle},
                            {"spr_farm_ghostsheet", ghost}};

}  // namespace

}  // namespace art

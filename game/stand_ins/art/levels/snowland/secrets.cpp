#include <algorithm>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Who spends the winter where nobody looks: marmots, camels, and somebody on the phone
namespace art {

namespace {

using half::InRoom;

constexpr Color fur = rgb(178, 122, 84), cloth = rgb(206, 74, 70), sand = rgb(226, 178, 116),
                wood = rgb(150, 98, 64);

void marmot_in_bed(Drawing& d, const InRoom& in, double left, double floor, Color blanket, const Moment& m,
                   int which, bool awake) {
    const double breath = 0.3 * std::sin((m.beat + which * 0.25) * 2 * pi);
    d.part();
    d.blob(in({{left, floor}, {left + 0.6, floor - 2.4}, {left + 5, floor - 3}, {left + 6, floor}}), cream)
        .depth(7);  // a pillow
    d.part();
    d.circle(in(left + 3.6, floor - 3), 44, fur).depth(8);
    d.circle(in(left + 2.2, floor - 5.2), 13, fur).depth(4);
    d.part();
    d.ellipse(in(left + 5.6, floor - 2.4), 20, 15, lit(fur, 0.35)).flat();
    d.circle(in(left + 6.6, floor - 2.9), 6, ink).detail();
    if (awake) {
        d.circle(in(left + 4.2, floor - 3.7), 9, cream).detail();
        d.circle(in(left + 4.5, floor - 3.6), 4, ink).detail();
    } else {
        paint_bend(d, in(left + 4.2, floor - 3.8), 9, 5, 3);
    }
    d.part();
    d.polygon(in({{left + 0.6, floor - 4.6}, {left + 3.8, floor - 6.4}, {left + 6, floor - 4.8}}), blanket, 5)
        .depth(4);
    d.circle(in(left + 0.4, floor - 4.2), 8, cream).flat();
    d.part();
    const Shape& cover = d.blob(in({{left + 6, floor},
                                    {left + 6.6, floor - 3.4 - breath},
                                    {left + 13, floor - 4.4 - breath},
                                    {left + 19, floor - 3},
                                    {left + 20, floor}}),
                                blanket)
                             .depth(10);
    for (int i = 0; i < 6; ++i)
        d.circle(in(left + 8 + i * 2.1, floor - 1.4 - (i % 2) * 1.2), 8, lit(blanket, 0.4))
            .detail()
            .on(cover);
}

void bunks(Drawing& d, const Moment& m) {
    constexpr InRoom in{1, 6};
    for (const double x : {2.0, 40.6}) {
        d.part();
        in.box(d, x, 8, x + 1.4, 50, wood, 3).depth(4);
    }
    constexpr struct {
        double left, floor;
        Color blanket;
    } beds[] = {{11, 50, sea}, {12, 42, cloth}, {13, 34, moss}, {12, 26, grape}};
    int which = 0;
    for (const auto& bed : beds)
        marmot_in_bed(d, in, bed.left, bed.floor, bed.blanket, m, which++, bed.blanket == grape);
    paint_speech(d, "WHOSE FOOT IS THAT?", in(20, 20.4), 15, in(19, 22.6));
    paint_text(d, "QUIET!", in(21, 8.4), 34, cloth);
}

// One sleeps restlessly, and has kicked through the bunk above.
void foot(Drawing& d, const Moment& m) {
    d.part();
    d.polygon({{-60, 296}, {4, 262}, {10, 70}, {60, 70}, {62, 296}}, moss, 14).depth(10);
    for (const double y : {112.0, 162.0, 212.0}) d.line_to({12, y}, {58, y}, 12, lit(moss, 0.3)).flat();
    d.part();
    for (const double x : {8.0, 24.0, 40.0, 55.0})
        d.ellipse({x, 22 - (x > 50 ? 4 + 3 * m.wave() : 0)}, 8, 16, fur).depth(4);
    d.part();
    d.blob({{2, 26}, {62, 26}, {58, 84}, {8, 84}}, fur).depth(8);
    d.ellipse({32, 54}, 15, 18, lit(fur, 0.35)).flat();
}

// A row of chimneys, and only the third is warm
void chimneys(Drawing& d, const Moment& m) {
    constexpr InRoom in{27, 20};
    for (int i = 0; i < 4; ++i) {
        const double x = 32 + i * 14;
        d.part();
        const Shape& roof =
            d.polygon(in({{x - 6, 36}, {x + 2, 29}, {x + 10, 36}}), i % 2 ? brick : slate, 2).depth(7);
        d.polygon(in({{x - 6, 36}, {x + 2, 29}, {x + 10, 36}, {x + 7, 34.6}, {x + 2, 31}, {x - 3, 34.6}}),
                  cream, 3)
            .detail()
            .on(roof);
        d.part();
        in.box(d, x, 26, x + 4, 32, rust, 2).depth(6);
        d.part();
        in.box(d, x - 0.5, 25, x + 4.5, 26.4, cream, 6).depth(3);
        if (i != 2) continue;
        for (int puff = 0; puff < 5; ++puff) {
            const double way = std::fmod(m.beat + puff / 5.0, 1.0);
            d.circle(in(x + 2 + std::sin(way * 6) * 0.7, 25 - way * 5), 10 + way * 16, smoke)
                .detail()
                .see_through(0.9 * (1 - way));
        }
    }
}

// Its deck is as long as the platform; he has other things to do.
void sleigh(Drawing& d, const Moment& m) {
    d.place = d.place.at({0, 200});
    d.stroke(curve({{-4, 54}, {60, 66}, {240, 66}, {322, 62}, {352, 34}, {334, 18}}),
             std::vector<double>(26, 6), honey)
        .depth(2);
    d.part();
    const Shape& body = d.polygon({{4, 0}, {316, 0}, {296, 52}, {34, 52}}, cloth, 12).depth(12);
    d.line_to({20, 38}, {300, 38}, 4, honey).detail().on(body);
    d.part();  // the seat's back, and who sits there
    d.polygon({{8, 2}, {0, -92}, {30, -100}, {48, 2}}, shaded(cloth, 0.2), 12).depth(7);
    d.part();
    d.blob({{36, 4}, {34, -44}, {70, -70}, {112, -46}, {118, 4}}, red).depth(12);
    d.part();
    d.circle({76, -90}, 34, skin).depth(7);
    d.part();
    d.blob({{44, -88}, {60, -72}, {92, -72}, {110, -90}, {106, -52}, {78, -30}, {50, -52}}, cream).depth(7);
    d.part();
    d.blob({{42, -104}, {56, -136}, {96, -140}, {112, -106}}, red).depth(6);
    d.line_to({44, -106}, {110, -108}, 9, cream).flat();
    d.circle({40 + m.wave() * 2, -140}, 12, cream).flat();
    d.circle({88, -92}, 4, ink).detail();
    d.part();
    d.stroke({{108, -38}, {136, -52}, {118, -84}}, {13, 12, 11}, red).depth(5);
    d.part();
    d.line_to({116, -104}, {122, -72}, 7, ink).flat();
    paint_speech(d, "YES, MUM", {138, -136 + m.wave()}, 20, {112, -80});
}

// What his mother has hung in his way: a board to duck under, and soup to jump over
void mothers_board(Drawing& d, const Moment&) {
    for (const double x : {30.0, 194.0}) d.line_to({x, 0}, {x, 330}, 4, ink).flat();
    d.part();
    d.box(2, 320, 222, 478, wood, 10).depth(10);
    d.box(14, 332, 210, 466, cream, 6).flat();
    paint_centred(d, "MIND YOUR", {112, 346}, 24, ink);
    paint_centred(d, "HEAD!", {112, 382}, 34, cloth);
    paint_centred(d, "MUM", {112, 430}, 20, ink);
}

void mothers_soup(Drawing& d, const Moment& m) {
    for (const double x : {10.0, 102.0}) d.line_to({x, 0}, {x, 480}, 4, ink).flat();
    d.part();
    d.box(2, 230, 110, 286, cream, 6).depth(8);
    paint_centred(d, "EAT!", {56, 244}, 28, cloth);
    d.part();
    for (const double x : {36.0, 72.0})
        d.stroke(curve({{x, 466}, {x + 8 * m.wave(), 452}, {x - 6 * m.wave(), 436}}), {5}, smoke).detail();
    d.part();
    d.polygon({{2, 482}, {110, 482}, {90, 510}, {22, 510}}, sea, 8).depth(8);
    d.ellipse({56, 483}, 48, 7, honey).detail();
}

// Two have lain down, and one has fallen asleep on its feet
void camels(Drawing& d, const Moment& m) {
    constexpr InRoom in{29, 8};
    const auto face = [&](double x, double y) {
        d.part();
        d.blob(in({{x - 1.6, y - 1},
                   {x, y - 1.8},
                   {x + 2.6, y - 0.8},
                   {x + 2.8, y + 0.6},
                   {x + 0.4, y + 1},
                   {x - 1.4, y + 0.6}}),
               sand)
            .depth(5);
        paint_bend(d, in(x + 0.4, y - 0.5), 6, 4, 2.4);
        d.circle(in(x + 2.3, y - 0.1), 2.4, ink).detail();
    };
    for (const double x : {34.0, 90.0}) {
        d.part();
        d.blob(in({{x, 28},
                   {x + 0.2, 26.4},
                   {x + 1.6, 25.9},
                   {x + 2.6, 26.3},
                   {x + 3.6, 25.9},
                   {x + 5.2, 26.2},
                   {x + 6, 28}}),
               sand)
            .depth(7);
        face(x + 5, 26.9);
        d.circle(in(x + 3, 24.8 - std::max(0.0, m.wave()) * 0.6), 5, cream).detail();
    }
    d.part();
    for (const double leg : {62.6, 64.2, 65.8, 67.2})
        d.line_to(in(leg, 23.6), in(leg, 27.8), 5, shaded(sand, 0.15)).detail().see_through(0.5);
    d.part();
    d.polygon(in({{62, 24.1},
                  {61.8, 20.4},
                  {63, 19.2},
                  {64.2, 20},
                  {65.6, 20},
                  {66.8, 19.2},
                  {68.2, 20.4},
                  {68.2, 24.1}}),
              sand, 9)
        .depth(8);
    face(67, 21.6);
}

// And one has got up, and carries whoever has found it.
void camel_up(Drawing& d, const Moment& m) {
    constexpr InRoom in{103, 17};
    for (const double leg : {108.0, 109.6, 114.6, 116.2}) {
        d.part();
        d.line_to(in(leg, 24), in(leg, 27.8), 10, shaded(sand, 0.2)).depth(3);
    }
    d.part();
    d.stroke(curve(in({{107.4, 23.6}, {106.2, 24.4}, {106.4 + m.wave() * 0.3, 26}})), {4}, sand).depth(2);
    d.part();
    d.stroke(curve(in({{116, 24.2}, {118.6, 24.6}, {119.8, 22.4}, {120, 20.4}})), {24, 19, 16, 15}, sand)
        .depth(7);
    d.part();
    const Shape& body =
        d.polygon(
             in({{107, 23}, {110, 23}, {112, 22}, {114, 22}, {116, 23}, {118, 23}, {117.6, 25}, {107.4, 25}}),
             sand, 5)
            .depth(9);
    d.polygon(in({{109.4, 21}, {116.6, 21}, {115.6, 24.4}, {110.4, 24.4}}), cloth, 3).detail().on(body);
    for (double x = 110.8; x < 115.6; x += 0.9) d.circle(in(x, 24.3), 3, honey).detail();
    d.part();
    d.blob(in({{118.8, 20.4}, {119.6, 19}, {122, 19.6}, {122.8, 20.8}, {121, 21.6}, {119.2, 21.4}}), sand)
        .depth(6);
    d.circle(in(120.3, 20), 6, cream).detail();
    d.circle(in(120.5, 20), 3, ink).detail();
    d.circle(in(122.3, 20.5), 2.4, ink).detail();
    d.part();
    d.polygon(in({{118.9, 19.6}, {119.3, 18}, {121, 18.4}, {121.2, 19.5}}), cloth, 4).depth(3);
}

const Table<Motif> pictures{{"snowland_bunks", bunks},
                            {"snowland_chimneys", chimneys},
                            {"snowland_sleigh", sleigh},
                            {"snowland_mothersboard", mothers_board},
                            {"snowland_motherssoup", mothers_soup},
                            {"snowland_camels", camels},
                            {"snowland_camelup", camel_up},
                            {"snowland_foot", foot}};

}  // namespace

}  // namespace art

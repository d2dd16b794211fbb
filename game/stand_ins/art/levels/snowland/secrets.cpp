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
                   int which) {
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
    paint_bend(d, in(left + 4.2, floor - 3.8), 9, 5, 3);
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
    for (const auto& bed : beds) marmot_in_bed(d, in, bed.left, bed.floor, bed.blanket, m, which++);
    paint_text(d, "QUIET!", in(21, 8.4), 34, cloth);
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
    for (int i = 0; i < 3; ++i) {  // which way
        d.polygon(in({{36.0 + i * 1.6, 22.6}, {37.2 + i * 1.6, 23.4}, {36.0 + i * 1.6, 24.2}}), sky, 2)
            .detail();
        d.polygon(in({{92.0 + i * 1.6, 22.6}, {93.2 + i * 1.6, 23.4}, {92.0 + i * 1.6, 24.2}}), sky, 2)
            .detail();
        d.polygon(in({{63.4 + i * 1.6, 25.4}, {64.6 + i * 1.6, 26.2}, {63.4 + i * 1.6, 27}}), sky, 2)
            .detail();
    }
}

const Table<Motif> pictures{{"snowland_bunks", bunks},
                            {"snowland_chimneys", chimneys},
                            {"snowland_sleigh", sleigh},
                            {"snowland_camels", camels}};

}  // namespace

}  // namespace art

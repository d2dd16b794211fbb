#include <tuple>

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What is kept behind the rest: a hero of ice, an aunt who feels the cold, and a meal for one
namespace art {

namespace {

using half::InRoom;

constexpr Color frozen = rgb(176, 222, 246), deep = rgb(120, 180, 224), foil = rgb(196, 204, 218),
                pale = rgb(206, 224, 240);

// He sits, and looks to the left. Each part melts by itself, so each is a picture: what of him is to be seen
// there.
void ice_hero(Drawing& d, const Moment& m) {
    const double left = m.says("knee") ? 4 : m.says("nose") ? 8 : m.says("hair") ? 12 : 0;
    d.place = d.place.at(at(-left, m.height / cell - 12));
    const auto block = [&](double from_x, double from_y, double to_x, double to_y, Color color) -> Shape& {
        d.part();
        return d.box(from_x * cell + 3, from_y * cell + 3, to_x * cell - 3, to_y * cell - 3, color, 10)
            .depth(9);
    };
    block(15, 4, 18, 12, mix(frozen, honey, 0.45));   // his cape
    block(8, 6.4, 16.4, 12, mix(frozen, teal, 0.4));  // his pullover
    block(4, 6, 11, 8.6, mix(frozen, night, 0.35));   // he sits: a lap, and a shin
    block(4, 8, 7, 12, mix(frozen, night, 0.35));
    block(0, 9, 6, 12, mix(frozen, orange, 0.4));
    d.line_to(at(0.4, 11.4), at(5.6, 11.4), 5, cream).detail();
    block(12, 2, 17, 7.4, mix(frozen, skin, 0.45));  // his face, and what a nose
    block(8, 3, 13.4, 5.4, mix(frozen, skin, 0.3));
    d.part();
    for (int i = 0; i < 8; ++i)
        d.circle(at(13 + i % 4 * 1.32, 1.15 + i / 4 * 1.1), 30, mix(frozen, red, 0.4)).depth(5);
    d.part();
    d.stroke({at(12.4, 3), at(17.4, 2.6)}, {8, 8}, mix(frozen, ink, 0.5));
    d.circle(at(13, 3), 15, lemon);
    d.part();
    d.circle(at(14, 4.5), 21, cream).flat();
    d.circle(at(13.6, 4.6), 8, ink).detail();
    d.stroke(curve({at(12.6, 6.2), at(13.8, 6.7), at(15.2, 5.9)}), {5}, ink).detail();
    for (const auto& [x, y] :
         {std::pair{1.0, 10.0}, {5.0, 7.4}, {9.0, 4.4}, {9.4, 8.6}, {13.0, 10.4}, {16.4, 7.0}})
        d.line_to(at(x, y + 0.5), at(x + 0.5, y), 3, cream).detail();  // it glitters
}

// Chillies keep her warm. The last one was too many.
void aunt(Drawing& d, const Moment& m) {
    constexpr InRoom in{6, 2};
    d.polygon(in({{6, 38}, {6, 24}, {12, 19.6}, {17, 18.4}, {23, 18.4}, {28, 19.6}, {34, 24}, {34, 38}}),
              grape, 16)
        .depth(14);
    d.polygon(in({{13, 19.3}, {27, 19.3}, {20.3, 36.5}, {19.7, 36.5}}), pale, 10).flat();
    d.part();
    d.box(in(17.4, 0).x, in(0, 13).y, in(22.6, 0).x, in(0, 20).y, pale, 8).depth(8);
    d.part();
    const double shiver = m.wave(2) * 0.1;
    d.place = d.place.at({0, 2 * half::cell});
    const auto hair = [&](double x, double y, double size) {
        d.circle(in(x + shiver, y), size * half::cell, smoke).depth(6);
    };
    for (const auto& [x, y, size] : {std::tuple{20.0, 3.4, 2.0},
                                     {14.4, 6.2, 2.1},
                                     {25.6, 6.2, 2.1},
                                     {16.4, 4.6, 2.2},
                                     {23.6, 4.6, 2.2},
                                     {13.8, 9.0, 1.7},
                                     {26.2, 9.0, 1.7}})
        hair(x, y, size);
    d.part();
    const Shape& face = d.ellipse(in(20 + shiver, 9.4), 5.6 * half::cell, 5.4 * half::cell, pale).depth(10);
    for (const double side : {-1.0, 1.0}) {
        d.circle(in(20 + side * 3.8 + shiver, 10.6), 1.2 * half::cell, rose).detail().on(face);
        d.circle(in(20 + side * 2.4 + shiver, 7.2), 1.3 * half::cell, cream).flat();
        d.circle(in(20 + side * 2.4 + shiver, 7.6 + 0.2 * m.wave(1)), 7, ink).detail();
        d.stroke(in({{20 + side * 1.4, 5.4}, {20 + side * 3.6, 5.0}}), {3}, slate).detail();
    }
    d.part();
    d.box(in(17, 0).x, in(0, 9.6).y, in(23, 0).x, in(0, 13.4).y, brick, 20).flat();
    d.place = d.place.at({0, -2 * half::cell});
    d.part();
    d.stroke(curve({in(15.4, 19.4), in(17.2, 23), in(17.25, 29), in(20, 38), in(23, 33), in(23, 24),
                    in(24.6, 19.4)}),
             {4}, honey);
    for (int i = 0; i < 3; ++i) {  // steam
        const double up = std::fmod(m.beat + i / 3.0, 1);
        d.circle(in(12.4 + i * 0.7, 12 - up * 5), 5 + up * 8, cream).detail().see_through(0.8 - up * 0.7);
        d.circle(in(27.6 - i * 0.7, 12 - up * 5), 5 + up * 8, cream).detail().see_through(0.8 - up * 0.7);
    }
}

// Peas, a steak, mash and pudding, each in a corner of its own
void meal(Drawing& d, const Moment&) {
    constexpr InRoom in{0, 4};
    const auto rim = [&](std::vector<Point> cells) -> const Shape& {
        d.part();
        return d.polygon(in(std::move(cells)), foil, 5).depth(7);
    };
    const auto dish = [&](double from, double to, double top, Color color) -> const Shape& {
        d.part();
        return in.box(d, from, top, to, top + 1.9, color, 6).depth(5);
    };
    rim({{0, 4}, {64, 4}, {64, 32}, {0, 32}, {0, 28}, {61, 28}, {61, 8}, {3, 8}, {3, 28}, {0, 28}});
    rim({{3, 17}, {52, 17}, {52, 20}, {3, 20}});
    const Shape& peas = dish(3, 27, 28, moss);
    for (int i = 0; i < 60; ++i)
        d.circle(in(3.4 + i * 0.4, 28.5 + scatter(i) * 1.2), 7, i % 3 ? leaf : mint).detail().on(peas);
    const Shape& steak = dish(28, 61, 28, cocoa);
    for (int i = 0; i < 9; ++i)
        d.line_to(in(29 + i * 3.6, 30), in(30.4 + i * 3.6, 28), 4, bark).detail().on(steak);
    const Shape& mash = dish(28, 52, 17, lemon);
    for (int i = 0; i < 6; ++i)
        d.stroke(curve({in(29 + i * 4, 17.4), in(30.5 + i * 4, 18.2), in(32 + i * 4, 17.4)}), {4}, rust)
            .detail()
            .on(mash);
    const Shape& pudding = dish(3, 27, 17, rose);
    for (int i = 0; i < 12; ++i) d.circle(in(4 + i * 2, 17.8 + i % 2 * 0.6), 6, red).detail().on(pudding);
    d.part();
    paint_centred(d, "MEAL FOR ONE", in(32, 5.2), 24, brick);
    paint_centred(d, "HEAT WELL. STAND BACK.", in(32, 30.3), 17, brick);
}

const Table<Motif> pictures{{"freezer_yourshoe freezer_yourknee freezer_yournose freezer_yourhair", ice_hero},
                            {"freezer_aunt", aunt},
                            {"freezer_meal", meal}};

}  // namespace

}  // namespace art

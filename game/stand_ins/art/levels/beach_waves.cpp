#include "game/stand_ins/art/ground.h"

// One surfs up their backs and over their crests; whoever runs home runs up their faces.
namespace art {

namespace {

constexpr Color deep = rgb(36, 80, 108), water = rgb(58, 126, 178), light = rgb(124, 190, 214),
                foam = rgb(238, 244, 236);

// Its sprite has two cells above the crest, three below the sea, and four before its face.
void wave(Drawing& d, const Moment& m) {
    const double high = m.height / cell - 5, face = 2 * high + 3, floor = high + 2;
    const auto back = [&](double x, double below) {  // a line along its back, so many cells below
        return at(x, std::max(2.0, floor - x / 2) + below);
    };
    d.part();
    const Shape& body = d.polygon({at(0, floor), at(2 * high, 2), at(face, 2), at(face, floor - 1),
                                   at(face + 2, floor), at(face + 2, floor + 3), at(0, floor + 3)},
                                  water, 3)
                            .fade(deep);
    for (int i = 1; i < int(high) + 3; ++i) {  // water that is drawn up into the crest
        std::vector<Point> streak;
        for (double x = i * 1.2; x <= face; x += 0.5) {
            const double up = x / face;
            streak.push_back(back(x, 0.3 + i * (1.15 - 0.55 * up * up)));
        }
        d.stroke(curve(streak, 2), {2, 7, 9, 7, 4}, i % 2 ? light : mix(water, light, 0.4)).detail().on(body);
    }
    for (double x = 1; x < 2 * high; x += 2.2)
        d.circle(back(x, 0.35), 6 + 3 * scatter(int(x), 4), foam).detail().on(body);
    for (int i = 0; i < 4; ++i) {  // claws of foam
        const double y = 2.4 + i * 0.7, reach = 2.4 - i * 0.55;
        d.part();
        d.stroke(curve({at(face - 1.6 + i * 0.2, y + 0.1), at(face + reach * 0.7, y - 0.1),
                        at(face + reach, y + 0.9)}),
                 {17, 14, 10, 4}, foam)
            .depth(5);
    }
    d.part();
    for (double x = 2 * high - 2; x < face + 0.3; x += 0.7)
        d.circle(at(x, std::max(2.0, floor - x / 2) + 0.6), 13 + 8 * scatter(int(x * 10), 5), foam).flat();
}

void buoy(Drawing& d, const Moment& m) {
    d.outline = 2;
    const double x = m.width / 2;
    d.part();
    d.polygon({{x - 32, 48}, {x + 32, 48}, {x + 32, 150}, {x - 32, 150}}, red, 5).depth(10);
    d.box(x - 31, 80, x + 31, 108, cream).detail();
    d.part();
    d.ellipse({x, 154}, 46, 16, brick).depth(6);
    for (const double side : {-1.0, 1.0}) d.line_to({x + side * 20, 48}, {x + side * 7, 16}, 3, slate);
    d.part();
    d.circle({x, 34}, 11, honey).depth(4);
    d.circle({x, 11}, 8, lemon).flat();
}

// He is waiting for the next wave. It is behind him.
void jetski(Drawing& d, const Moment& m) {
    const double bob = 3 * m.wave();
    d.place = d.place.at({0, bob});
    d.part();
    d.polygon({{14, 84}, {60, 74}, {120, 76}, {192, 66}, {168, 106}, {40, 108}}, mix(lemon, ice, 0.25), 8)
        .depth(8);
    d.line_to({28, 96}, {172, 88}, 3, red).detail();
    d.line_to({124, 74}, {138, 48}, 4, slate);
    d.part();
    d.stroke({{78, 72}, {84, 38}}, {15, 13}, mix(skin, ice, 0.2)).depth(6);
    d.stroke({{86, 42}, {112, 54}, {136, 50}}, {5}, mix(skin, ice, 0.2));
    d.stroke({{78, 74}, {104, 76}, {108, 92}}, {9, 8, 6}, teal).depth(4);
    d.part();
    d.circle({88, 18}, 14, mix(skin, ice, 0.2)).depth(5);
    d.box(86, 12, 104, 18, ink, 2).detail();
    d.stroke({{76, 10}, {86, 4}, {98, 6}}, {5}, bark).flat();
}

const Table<Motif> pictures{{"beach_wave4", wave}, {"beach_wave6", wave}, {"beach_wave7", wave},
                            {"beach_wave9", wave}, {"beach_buoy", buoy},  {"beach_jetski", jetski}};

}  // namespace

}  // namespace art

#include "game/stand_ins/art/motif.h"

// Who has come to see two people hit each other. They stand at the back, and the room says in which light.
namespace art {

namespace {

struct Fan {
    double x;     // in the middle of his neck
    double tall;  // from the floor to his crown
    int kind;
    double beat;  // some cheer before others
};

void hat(Drawing& d, const Fan& fan, Point crown, Color color) {
    switch (fan.kind) {
        case 0:  // a chef
            for (const double x : {-13.0, 0.0, 13.0}) d.circle(crown + Point{x, -12}, 11, color);
            d.box(crown.x - 15, crown.y - 10, crown.x + 15, crown.y + 6, color, 2);
            break;
        case 1:  // a farmer
            d.ellipse(crown + Point{0, 2}, 29, 5, color);
            d.ellipse(crown + Point{0, -4}, 14, 11, color);
            break;
        case 2:  // a goblin
            for (const double side : {-1.0, 1.0})
                d.polygon(
                    {crown + Point{side * 12, 14}, crown + Point{side * 36, 0}, crown + Point{side * 14, 26}},
                    color, 2);
            break;
        case 3:  // a gnome
            d.polygon({crown + Point{-17, 10}, crown + Point{4, -36}, crown + Point{17, 10}}, color, 3);
            break;
        default:  // somebody's granny
            d.circle(crown + Point{0, -8}, 11, color);
    }
}

void crowd(Drawing& d, const Moment& m) {
    d.outline = d.inner_outline = 0;
    for (int row = 0; row < 2; ++row) {
        const Color color = row == 0 ? mix(slate, smoke, 0.35) : slate;
        for (int i = 0; i < 13; ++i) {
            const int number = row * 13 + i;
            const Fan fan{i * 77.0 + row * 38 + scatter(number) * 24, 92 - row * 26 + scatter(number, 1) * 22,
                          int(scatter(number, 2) * 5), scatter(number, 3)};
            const double hop = std::max(0.0, m.wave(1, fan.beat)) * 12;
            const Point crown{fan.x, m.height - fan.tall - hop};
            d.circle(crown + Point{0, 18}, 20, color).detail();
            d.box(crown.x - 23, crown.y + 34, crown.x + 23, m.height + 20, color, 14).detail();
            hat(d, fan, crown, color);
            if (scatter(number, 4) < 0.35) continue;  // he has paid for a seat
            for (const double side : {-1.0, 1.0})
                d.stroke({crown + Point{side * 20, 44}, crown + Point{side * 36, 26 - hop},
                          crown + Point{side * (32 + hop * 0.7), 2 - hop * 1.6}},
                         {6, 5, 6}, color)
                    .detail();
        }
    }
}

const Table<Motif> pictures{{"spr_arenacrowd", crowd, 960, 160}};

}  // namespace

}  // namespace art

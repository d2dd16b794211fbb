#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Who watches while others fight: a croupier, and the stalls of a cinema
namespace art {

namespace {

using half::InRoom;

constexpr Color croc = rgb(84, 160, 104), tuxedo = rgb(44, 40, 66), baize = rgb(40, 122, 92);

void card(Drawing& d, Point middle, double turned, std::string_view rank, Color suit) {
    d.part();
    d.place = Placement().at(middle).turned(turned);
    d.box(-30, -44, 30, 44, cream, 7).depth(5);
    paint_text(d, rank, {-22, -36}, 26, suit);
    d.polygon({{0, -6}, {15, 14}, {0, 34}, {-15, 14}}, suit, 2).detail();
    d.place = {};
}

// In the last round he holds five aces, and looks whether anybody has noticed.
void croupier(Drawing& d, const Moment& m) {
    constexpr InRoom in{14, 7};
    const bool cheats = m.says("awake");
    d.part();
    d.blob(in({{24, 30}, {28, 21}, {38, 18}, {50, 18}, {60, 21}, {64, 30}}), tuxedo).depth(20);
    d.part();
    d.polygon(in({{39, 18}, {49, 18}, {44, 28}}), cream, 3).flat();
    d.part();
    d.polygon(in({{40, 18.6}, {48, 21.4}, {48, 18.6}, {40, 21.4}}), red, 3).depth(3);
    d.part();
    d.blob(in({{36, 15}, {37, 9}, {44, 7.6}, {51, 9}, {52, 15}, {50, 18.6}, {38, 18.6}}), croc).depth(14);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.circle(in(44 + side * 4.4, 8.6), 44, croc).depth(6);
        d.circle(in(44 + side * 4.4, 8.6), 27, cream).detail();
        d.ellipse(in(44 + side * 4.4 + m.wave() * (cheats ? 1.3 : 0.7), 8.8), 6, 17, ink).detail();
    }
    d.part();
    d.blob(in({{34, 15}, {39, 12.4}, {49, 12.4}, {54, 15}, {52, 18.8}, {44, 20}, {36, 18.8}}),
           lit(croc, 0.15))
        .depth(9);
    for (const double side : {-1.0, 1.0})
        d.ellipse(in(44 + side * 2.4, 13.6), 8, 5, shaded(croc, 0.5)).detail();
    d.stroke(curve({in(36, 16.8), in(40, 17.8), in(44, 17), in(48, 17.8), in(52, 16.8)}), {4}, ink).detail();
    for (int i = 0; i < 7; ++i)
        d.polygon(in({{37.4 + i * 2, 17.3}, {38.6 + i * 2, 17.3}, {38.0 + i * 2, 18.6}}), cream).detail();
    d.part();
    in.box(d, 34.6, 7.4, 53.4, 8.6, baize, 6).see_through(0.85);
    if (cheats)
        for (const double side : {-1.0, 1.0}) {  // he sweats
            d.part();
            d.ellipse(in(44 + side * 8.6, 10.4 + m.frame * 0.5), 7, 11, ice).depth(3);
        }
    const double deal = m.wave() * (cheats ? 7 : 3);
    card(d, in(21, 17), -24 - deal, "A", red);
    card(d, in(25.4, 15.8), -10 - deal, cheats ? "A" : "K", ink);
    card(d, in(30, 15.4), 4 - deal, "A", ink);
    card(d, in(67, 17), 24 + deal, cheats ? "A" : "7", red);
    card(d, in(62.6, 15.8), 10 + deal, cheats ? "A" : "?", ink);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke(curve({in(44 + side * 16, 25), in(44 + side * 21, 24), in(44 + side * 19, 19.6)}),
                 {34, 28, 20}, tuxedo)
            .depth(7);
        d.part();
        d.circle(in(44 + side * 18.6, 19), 23, croc).depth(5);
    }
}

// Three who have paid for their seats, and don't see a thing
void viewer(Drawing& d, const Moment& m) {
    constexpr Color coats[] = {rgb(154, 60, 92), rgb(60, 96, 140), rgb(176, 120, 60)};
    const double w = m.width, h = m.height;
    d.part();
    d.blob({{w * 0.12, h}, {w * 0.2, h * 0.72}, {w * 0.5, h * 0.64}, {w * 0.8, h * 0.72}, {w * 0.88, h}},
           coats[m.frame % 3])
        .depth(18);
    d.part();
    d.blob({{w * 0.3, h * 0.48},
            {w * 0.36, h * 0.28},
            {w * 0.5, h * 0.24},
            {w * 0.64, h * 0.28},
            {w * 0.7, h * 0.48},
            {w * 0.6, h * 0.66},
            {w * 0.4, h * 0.66}},
           skin)
        .depth(14);
    const Point eyes{w * 0.5, h * 0.42};
    for (const double side : {-1.0, 1.0}) {  // for three dimensions
        d.part();
        d.box(eyes.x + side * 38 - 34, eyes.y - 22, eyes.x + side * 38 + 34, eyes.y + 22,
              side < 0 ? red : sky, 8)
            .depth(4);
    }
    d.part();
    d.circle(eyes + Point{-6, 40}, 17, rose).depth(4);
    if (m.frame == 0) {
        paint_bend(d, eyes + Point{0, 78}, 28, -12, 5, bark);
        d.part();
        d.blob({{w * 0.2, h * 0.27},
                {w * 0.34, h * 0.2},
                {w * 0.36, h * 0.02},
                {w * 0.64, h * 0.02},
                {w * 0.66, h * 0.2},
                {w * 0.8, h * 0.27}},
               ink)
            .depth(9);
    } else if (m.frame == 1) {
        d.ellipse(eyes + Point{0, 74}, 18, 13, brick).detail();
        for (int i = 0; i < 7; ++i) {
            d.part();
            d.circle({w * (0.32 + i * 0.06), h * (0.2 - std::sin(i * 0.52) * 0.1)}, 36, honey).depth(7);
        }
    } else {
        paint_bend(d, eyes + Point{0, 70}, 24, 10, 5, bark);
        d.part();
        d.blob({{w * 0.3, h * 0.3}, {w * 0.5, h * 0.14}, {w * 0.7, h * 0.3}, {w * 0.5, h * 0.25}}, slate)
            .depth(5);
    }
    d.part();  // popcorn
    const Shape& bag =
        d.polygon({{w * 0.36, h * 0.8}, {w * 0.64, h * 0.8}, {w * 0.6, h}, {w * 0.4, h}}, cream, 2).depth(6);
    for (int i = 0; i < 4; ++i)
        d.box(w * (0.37 + i * 0.07), h * 0.8, w * (0.4 + i * 0.07), h, red).detail().on(bag);
    for (int i = 0; i < 8; ++i) d.circle({w * (0.38 + i * 0.034), h * (0.79 - scatter(i) * 0.04)}, 15, lemon);
    if (m.frame == 1) paint_speech(d, "SIT DOWN!", {8, 8}, 20, {w * 0.36, h * 0.3});
}

const Table<Motif> pictures{{"casino_croupier", croupier}, {"kungfu_viewer", viewer}};

}  // namespace

}  // namespace art

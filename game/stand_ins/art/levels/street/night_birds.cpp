#include <tuple>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Who is out at night: pigeons as soft as they look, a cat on the moon, and those who listen in
namespace art {

namespace {

using half::InRoom;

constexpr Color feathers = rgb(142, 148, 182), neck = rgb(88, 170, 150), engine = rgb(214, 52, 50);

// It sleeps on one leg, and throws whoever runs into it.
void sleeper(Drawing& d, const Moment& m) {
    d.line_to({m.width / 2, m.height - 12}, {m.width / 2, m.height - 1}, 2, orange);
    d.part();
    d.ellipse({m.width * 0.47, m.height * 0.58}, m.width * 0.45, m.height * 0.33, feathers).depth(9);
    d.part();
    d.circle({m.width * 0.7, m.height * 0.24}, 15, neck).depth(5);
    d.polygon({{m.width * 0.88, 14}, {m.width - 1, 20}, {m.width * 0.86, 22}}, honey, 1).flat();
    paint_bend(d, {m.width * 0.74, 14}, 4, 3, 1.8);
    d.part();
    d.ellipse({m.width * 0.36, m.height * 0.56}, 17, 10, shaded(feathers, 0.25), -14).depth(3);
}

// He is one, too, and has a hat.
void uncle(Drawing& d, const Moment& m) {
    constexpr double hat = 32;
    Moment bird = m;
    bird.height -= hat;
    d.place = d.place.at({0, hat});
    sleeper(d, bird);
    d.part();
    d.box(40, -25, 61, 3, ink, 2).flat();
    d.line_to({34, 3}, {67, 3}, 2, ink);
    d.line_to({41, -4}, {60, -4}, 2, red).detail();
}

// Everybody knows the game: three ducks, and the one between them who isn't.
void duck_duck_goose(Drawing& d, const Moment& m) {
    constexpr InRoom in{26, 2};
    const Shape& pond = in.box(d, 33, 28.3, 122, 31, sea, 1).flat();
    for (int i = 0; i < 44; ++i)
        d.line_to(in(34 + i * 2, 28.9 + i % 3 * 0.6), in(35 + i * 2, 28.9 + i % 3 * 0.6), 1.5, sky)
            .detail()
            .on(pond);
    d.part();  // what they are fed with
    const Shape& bread = in.box(d, 57, 29, 66, 31, tan, 9).depth(5);
    in.box(d, 57.5, 29.4, 65.5, 31, cream, 6).detail().on(bread);
    const double nod = 0.15 * m.wave();
    for (const double x : {71.0, 78.0}) {  // she wades
        d.part();
        d.line_to(in(x, 16), in(x, 29), 8, orange).depth(4);
    }
    d.part();
    d.blob(in({{64, 9}, {69, 4.6}, {78, 4.4}, {90, 3}, {85, 13}, {78, 18}, {70, 18}, {64.6, 14}}), cream)
        .depth(20);
    d.part();
    d.blob(in({{72, 8}, {79, 6.6}, {86.6, 7}, {82, 13}, {74, 13.4}}), shaded(cream, 0.12)).depth(9);
    d.part();
    d.stroke(curve({in(67, 9), in(66.6, 4.6), in(64.4, 5.4), in(65, 12), in(65, 17 + nod)}),
             {40, 30, 24, 21, 22}, cream)
        .depth(9);
    d.part();
    d.polygon(in({{63.6, 16.4 + nod}, {60.6, 17.6 + nod}, {63.6, 18 + nod}}), orange, 2).depth(3);
    d.polygon(in({{63.6, 18.6 + nod}, {61, 19.4 + nod}, {64, 19.8 + nod}}), orange, 2).depth(3);
    d.part();
    d.ellipse(in(65, 18 + nod), 32, 29, cream).depth(8);
    d.circle(in(64.2, 17.2 + nod), 7, ink).flat();
    d.line_to(in(62.9, 15.9 + nod), in(65, 16.5 + nod), 3, ink);
    for (const auto& [words, x, y, size] : {std::tuple{"DUCK", 30.0, 22.6, 22.0},
                                            {"DUCK", 47.0, 18.4, 22.0},
                                            {"GOOSE!", 55.0, 13.0, 26.0},
                                            {"DUCK", 67.0, 24.0, 22.0},
                                            {"DUCK", 84.0, 19.0, 22.0},
                                            {"UNCLE", 101.0, 14.8, 22.0}})
        paint_centred(d, words, in(x, y), size, lemon);
    d.part();  // this time it isn't a bird
    in.box(d, 113.4, 8.4, 122.6, 12.2, honey, 4).depth(5);
    paint_centred(d, "DUCK!", in(118, 9.4), 30, brick);
    d.polygon(in({{129.6, 12.2}, {131.6, 14.2}, {129, 14.6}}), brick, 2).flat();
}

// She says it to whoever runs into her beak.
void honk(Drawing& d, const Moment& m) {
    if (m.frame) paint_text(d, "HONK!", {6 + 3.0 * m.frame, 8}, 60, red);
}

// In chalk, on the wall behind the way in
void rhyme(Drawing& d, const Moment&) { paint_text(d, "DUCK, DUCK...", {4, 6}, 44, lemon); }

// He hangs up as soon as somebody comes near.
void listener(Drawing& d, const Moment& m) {
    const double breath = 1.5 * m.wave();
    d.box(2, 2, 62, 94, feathers, 8).depth(9);  // all puffed up
    d.ellipse({32, 66 + breath / 2}, 22, 24, lit(feathers, 0.25)).detail();
    d.part();
    d.circle({32, 22 + breath}, 17, neck).depth(5);
    for (const double side : {-6.0, 6.0}) {
        d.circle({32 + side, 18 + breath}, 5, cream).flat();
        d.circle({32 + side - 1.5, 18 + breath}, 2.4, ink).detail();
    }
    d.polygon({{28, 24 + breath}, {36, 24 + breath}, {32, 33 + breath}}, honey, 1).flat();
    d.part();
    d.stroke(curve({{14, 20 + breath}, {32, 2 + breath}, {50, 20 + breath}}), {2.4}, red).flat();
    for (const double x : {13.0, 51.0}) d.ellipse({x, 23 + breath}, 5, 8, red).depth(3);
}

void poles(Drawing& d, const Moment&) {
    constexpr InRoom in{12, 2};
    constexpr double feet[] = {15, 38, 60, 82, 107};
    for (const double x : feet) {
        d.part();
        const double top = x < 38 ? 21 : x < 60 ? 17 : x < 82 ? 13 : 9;
        in.box(d, x - 0.5, x < 60 ? top : 9, x + 0.5, 27, bark, 2).depth(4);
        d.line_to(in(x - 2.4, top + 1.4), in(x + 2.4, top + 1.4), 4, cocoa);
    }
    d.line_to(in(60, 10.1), in(80, 10.3), 1.4, ink).detail();  // for who hangs by his feet
    d.part();                                                  // the news, as far as they have understood it
    paint_speech(d, "PSST!", in(17.4, 17.8), 20, in(15.6, 20.4));
    paint_speech(d, "HE ATE A PIE", in(33, 14.4), 20, in(41.6, 21.6));
    paint_speech(d, "ATE A FLY?", in(50, 9), 20, in(63.8, 12.4));
    paint_speech(d, "ATE A GUY!", in(76, 6), 20, in(85.6, 13.4));
    paint_speech(d, "BYE!", in(94, 8), 20, in(99, 13));
}

// What the third makes of it once somebody has fallen among the cabs
void taxi(Drawing& d, const Moment& m) {
    constexpr InRoom in{49, 8};
    if (m.frame) paint_speech(d, "ATE A TAXI?", in(49.2, 9), 20, in(63.8, 12.4));
}

// The ladder has five parts, and the moon one cat.
void rescue(Drawing& d, const Moment& m) {
    constexpr InRoom in{1, 3};
    d.circle(in(32.6, 7.6), 92, rgb(244, 236, 190)).depth(20);
    for (int i = 0; i < 6; ++i)
        d.circle(in(30 + scatter(i) * 5, 5 + scatter(i, 1) * 6), 5 + scatter(i, 2) * 9, rgb(222, 208, 156))
            .detail();
    d.part();  // she has brought a book
    const Point cat = in(27, 7.4);
    d.ellipse(cat + Point{0, 8}, 27, 24, night).depth(6);
    d.part();
    d.polygon({cat + Point{-16, -40}, cat + Point{-6, -28}, cat + Point{6, -28}, cat + Point{16, -40},
               cat + Point{18, -12}, cat + Point{0, -4}, cat + Point{-18, -12}},
              night, 4)
        .depth(5);
    for (const double side : {-7.0, 7.0}) d.ellipse(cat + Point{side, -20}, 4, 5, lemon).flat();
    d.part();  // the engine below
    in.box(d, 8, 44, 33, 50, engine, 8).depth(9);
    in.box(d, 3, 40, 10, 50, engine, 10).depth(8);
    in.box(d, 4, 41.4, 8, 45, ice, 5).flat();
    in.box(d, 12, 46.4, 31, 47.4, cream, 2).flat();
    for (const double x : {7.0, 22.0, 28.0}) {
        d.part();
        d.circle(in(x, 50.4), 23, ink).depth(5);
        d.circle(in(x, 50.4), 9, smoke).flat();
    }
    d.part();
    in.box(d, 5.8, 38.8, 7.8, 40, m.frame % 2 ? sky : sea, 4).flat();
    d.part();
    paint_speech(d, "SAVE THE CAT!", in(11.6, 41), 17, in(7.4, 43.6));
}

// It flicks up whoever lands on it.
void tail(Drawing& d, const Moment& m) {
    const auto flicked = [&](Point from, Point to) { return from + (to - from) * m.progress; };
    d.stroke(curve({{130, 14},
                    {74, 60},
                    {48, 150},
                    flicked({48, 300}, {36, 220}),
                    flicked({48, 462}, {56, 290}),
                    flicked({62, 506}, {104, 280}),
                    flicked({100, 490}, {110, 226})}),
             {26, 28, 28, 28, 26, 22, 14}, night)
        .depth(6);
}

// She says so once somebody has climbed all the way.
void fine(Drawing& d, const Moment& m) {
    if (m.frame) paint_speech(d, "I'M FINE.", {6, 40}, 34, {228, 8});
}

// From bed to bed, when somebody flies by
void bed_talk(Drawing& d, const Moment& m) {
    if (!m.frame) return;
    const char* words = m.says("who") ? "WHO'S THERE?" : m.says("nobody") ? "NOBODY." : "GOOD NIGHT!";
    paint_speech(d, words, {50, 12}, 22, {8, 78});
}

// The pavement, it says, isn't one.
void closed(Drawing& d, const Moment& m) {
    const Shape& plank = d.box(1, 1, m.width - 1, m.height - 1, cream, 4).depth(6);
    for (double x = -10; x < m.width; x += 32)
        d.polygon({{x, m.height}, {x + 16, m.height}, {x + 34, 0}, {x + 18, 0}}, orange).detail().on(plank);
    d.part();
    d.box(8, 18, m.width - 8, 46, cream, 4).flat();
    paint_centred(d, "SHUT", {m.width / 2, 24}, 16, brick);
}

const Table<Motif> pictures{{"pigeon_sleeper", sleeper},
                            {"pigeon_uncle", uncle},
                            {"duckduckgoose", duck_duck_goose},
                            {"street_duckrhyme", rhyme},
                            {"street_goosesays", honk},
                            {"wire_listener", listener},
                            {"wire_poles", poles},
                            {"wire_taxi", taxi},
                            {"cat_rescue", rescue},
                            {"cat_tail", tail},
                            {"cat_fine", fine},
                            {"street_bedwho street_bednobody street_bedgood", bed_talk},
                            {"spr_street_closed", closed}};

}  // namespace

}  // namespace art

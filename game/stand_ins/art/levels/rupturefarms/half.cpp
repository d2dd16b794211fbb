// What the farm has only half of: a bus, a grand piano, and the attention of its doormen

#include <array>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

namespace art {

namespace {

constexpr Color hide = rgb(250, 240, 230), paint = rgb(236, 170, 58), lacquer = rgb(48, 38, 62);

// Inside: windows, a pole, and who has missed his stop long ago
void bus(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.box(0, 0, w, h, paint).detail();
    d.box(0, 0, w, 22, shaded(paint, 0.2)).detail();
    d.box(0, h - 34, w, h, shaded(paint, 0.35)).detail();
    constexpr std::array coats{rose, sky, mint, orchid};
    for (int i = 0; i < 4; ++i) {
        const double x = 10 + i * w / 4;
        d.part();
        const Shape& pane = d.box(x, 34, x + w / 4 - 20, h - 52, ice, 10);
        d.box(x, h - 84, x + w / 4 - 20, h - 40, leaf).detail().on(pane);
        const double field = std::fmod(m.beat + i * 0.3, 1) * (w / 4 + 40);
        d.circle({x + w / 4 + 10 - field, h - 84}, 18, moss).detail().on(pane);
        if (i == 3) continue;  // his was the last one
        d.part();
        const Point head{x + w / 8 - 10, h - 84 + m.wave(1, i * 0.3)};
        d.blob({head + Point{-24, 60}, head + Point{-18, 14}, head + Point{18, 14}, head + Point{24, 60}},
               coats[i])
            .depth(5);
        d.circle(head, 20, hide).depth(5);
        for (const double side : {-1.0, 1.0}) {
            d.ellipse(head + Point{side * 22, -8}, 9, 5, hide, side * 20);
            paint_bend(d, head + Point{side * 8, -2}, 5, 3, 1.6);
        }
        d.ellipse(head + Point{0, 9}, 12, 8, rose).flat();
    }
    d.part();
    d.line_to({w - 8, 10}, {w - 8, h}, 4, steel);
}

// Where the other half was. It has kept its timetable.
void bus_end(Drawing& d, const Moment& m) {
    std::vector<Point> torn{{0, 0}};
    for (int i = 0; i <= 10; ++i) torn.push_back({i % 2 ? 64.0 : 30.0 + 10 * scatter(i), i * m.height / 10});
    torn.push_back({0, m.height});
    d.polygon(torn, paint, 1).depth(6);
    d.part();
    d.box(76, 40, 250, 108, cream, 4).depth(4);
    paint_text(d, "ON TIME:", {88, 50}, 18, ink);
    paint_text(d, "FRONT HALF", {88, 80}, 15, red);
    d.line_to({160, 108}, {160, m.height}, 4, bark);
}

// Row by row, and everybody has been told to say it.
void school_photo(Drawing& d, const Moment& m) {
    constexpr Color old = rgb(232, 206, 158);
    const double w = m.width, h = m.height;
    d.box(0, 0, w, h, old).detail();
    for (int k = 0; k < 3; ++k)
        for (int i = 0; i < 8; ++i) {
            const Point at{(i + 0.5 + k % 2 * 0.3) * w / 8, 44 + k * (h - 50) / 3};
            const bool cheese = k == 1 && i == 5;
            d.part();
            const Color face = mix(cheese ? lemon : honey, old, 0.35);
            if (cheese)
                d.polygon({at + Point{-24, 20}, at + Point{22, -22}, at + Point{24, 20}}, face, 4).depth(3);
            else
                d.polygon({at + Point{-26, -18}, at + Point{26, -18}, at + Point{0, 34}}, face, 5).depth(3);
            for (const double side : {-7.0, 7.0})
                d.circle(at + Point{side, -6}, 3, mix(ink, old, 0.3)).detail();
            d.ellipse(at + Point{0, 5}, 8, 4, mix(brick, old, 0.4)).detail();
        }
    d.box(0, 0, w, 9, mix(honey, bark, 0.4)).detail();
    d.box(0, h - 9, w, h, mix(honey, bark, 0.4)).detail();
}

void photographer(Drawing& d, const Moment& m) {
    for (const double x : {-34.0, 0.0, 34.0}) d.line_to({80, 92}, {80 + x, 224}, 4, bark);
    d.part();
    d.box(40, 40, 124, 100, slate, 5).depth(6);
    d.box(124, 52, 146, 88, steel, 3);
    d.part();
    d.blob({{6, 110}, {10, 44}, {46, 30}, {52, 100}}, night).depth(6);
    d.part();
    const bool flash = m.beat > 0.85;
    d.box(60, 8, 110, 30, flash ? cream : smoke, 3).depth(3);
    if (flash)
        for (int i = 0; i < 8; ++i)
            d.line_to(Point{85, 18} + towards(i * 45) * 34, Point{85, 18} + towards(i * 45) * 50, 3, lemon);
    paint_speech(d, "CHEESE!", {118, 6}, 18, {60, 60});
}

// A key to run on, with its half of the black ones beside it. The second octave is pressed, and shines.
void key(Drawing& d, const Moment& m) {
    constexpr int octave = 7;
    constexpr std::array shine{rose, lemon, mint, sky, orchid, honey, ice};
    const int note = m.frame % octave;
    const bool pressed = m.frame >= octave;
    d.box(0, 0, 64, 64, lacquer).detail();
    d.box(1, pressed ? 8 : 0, 63, pressed ? 60 : 52, pressed ? shine[note] : cream, 4).depth(4);
    d.part();
    if (note != 0 && note != 3) d.box(0, 0, 18, 30, ink).detail();
    if (note != 2 && note != 6) d.box(46, 0, 64, 30, ink).detail();
}

// Its lid, and half of its strings
void lid(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.stroke({{w * 0.7, h}, {w * 0.62, h * 0.3}}, {6}, honey);
    d.part();
    d.polygon({{0, h},
               {w * 0.05, h * 0.5},
               {w * 0.35, 0},
               {w * 0.8, h * 0.1},
               {w, h * 0.4},
               {w * 0.9, h * 0.56},
               {w * 0.3, h * 0.62}},
              lacquer, 14)
        .depth(16);
    for (int i = 0; i < 9; ++i)
        d.line_to({w * (0.1 + i * 0.07), h}, {w * (0.16 + i * 0.08), h * (0.72 - i * 0.005)},
                  1.2 + m.wave(3, i * 0.2) * 0.5, honey)
            .detail();
}

const Table<Motif> pictures{{"rupture_bus", bus},
                            {"rupture_busend", bus_end, 256, 224},
                            {"rupture_photo", school_photo},
                            {"rupture_photographer", photographer, 288, 224},
                            {"pianokey", key},
                            {"rupture_pianolid", lid}};

}  // namespace

}  // namespace art

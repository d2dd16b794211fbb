// A family and its pizza, of which the last slice is left

#include <array>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/letters.h"

namespace art {

namespace {

constexpr Color hide = rgb(250, 240, 230);

// The family at table. It eats, until there is only one slice left.
void family(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    const bool stares = m.frame == 1;
    constexpr std::array coats{grape, moss, brick};
    constexpr std::array faces{hide, rose, tan};
    for (int i = 0; i < 3; ++i) {
        const Point head{w * (i + 0.5) / 3, 62};
        d.part();
        d.blob({{head.x - 56, h}, {head.x - 44, 104}, {head.x + 44, 104}, {head.x + 56, h}}, coats[i])
            .depth(8);
        d.part();
        d.circle(head, 42, faces[i]).depth(9);
        for (const double side : {-1.0, 1.0})
            d.ellipse(head + Point{side * 44, -14}, 15, 8, faces[i], side * 20);
        if (stares)
            paint_eyes(d, head + Point{0, -10}, 20, 17, {0, 1});
        else
            for (const double side : {-1.0, 1.0}) paint_bend(d, head + Point{side * 18, -10}, 9, -6, 3);
        const Point snout = head + Point{0, 20};
        d.ellipse(snout, 27, 16, lit(faces[i], 0.4)).depth(3);
        if (stares)
            d.ellipse(snout + Point{0, 5}, 5, 6, ink).detail();
        else
            d.ellipse(snout + Point{0, 4}, 15, 8, brick).detail();
        d.part();
        d.polygon({head + Point{-24, 40}, head + Point{24, 40}, head + Point{0, 80}}, cream, 4).depth(4);
    }
    d.part();
    d.box(0, h - 18, w, h, cream).detail();
}

void family_says(Drawing& d, const Moment& m) {
    constexpr std::array says{"HELP YOURSELF!", "THE LAST ONE...", "GO ON, TAKE IT!"};
    paint_speech(d, says[std::size_t(m.frame)], {4, 26}, 24, {150, 10});
}

// Whoever hops over the very last one is held back by a hand.
void insists(Drawing& d, const Moment& m) {
    const double push = m.wave() * 4;
    d.stroke({{110, 0}, {96, 90}, {64 + push, 150}}, {26, 24, 20}, moss).depth(8);
    d.part();
    d.blob({{30 + push, 140}, {70 + push, 126}, {96 + push, 160}, {80 + push, 206}, {40 + push, 212}}, hide)
        .depth(8);
    for (int i = 0; i < 4; ++i)
        d.line_to({46 + push, 150.0 + i * 17}, {14 + push, 146.0 + i * 18}, 8, hide).depth(2);
}

// It stands on the table, and who hops over it hasn't seen it.
void bill(Drawing& d, const Moment& m) {
    d.box(1, 2, m.width - 1, m.height - 1, cocoa, 6).depth(8);
    d.box(12, 10, m.width - 12, m.height - 8, cream, 3).flat();
    paint_centred(d, "BILL", {m.width / 2, 18}, 32, brick);
    paint_centred(d, "14 SLICES", {m.width / 2, 62}, 14, ink);
}

const Table<Motif> pictures{{"rupture_family", family, 416, 176},
                            {"rupture_familysays", family_says},
                            {"rupture_bill", bill},
                            {"rupture_insists", insists, 128, 224}};

}  // namespace

}  // namespace art

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Five of them have laid the table, below the car park: one runs home over their wings, and they discuss
// whether he is done. The runner comes from the right, and goes up.
namespace art {

namespace {

constexpr Color plumage = rgb(96, 74, 92), bald = rgb(240, 150, 130);
constexpr std::string_view opinions[] = {"TAKE AWAY?", "TOO SPICY!", "AND NOW?", "STILL PINK.",
                                         "IS HE DONE?"};

void cutlery(Drawing& d, Point hand) {
    d.part();
    d.line_to(hand, hand + Point{-4, -70}, 5, steel);
    for (const double x : {-12.0, -4.0, 4.0})
        d.line_to(hand + Point{x, -70}, hand + Point{x - 2, -100}, 3.5, steel);
    d.line_to(hand + Point{-14, -70}, hand + Point{6, -70}, 5, steel);
}

void vulture(Drawing& d, const Moment& m) {
    const auto on = [](double x, double y) {
        return at(x + 3, y + 12);
    };  // in cells from the tip of the wing
    cutlery(d, on(0.8, -0.6));
    d.part();
    const Shape& body =
        d.blob({on(1.6, 4), on(1.4, -2), on(3.4, -5.4), on(7, -5), on(10, 0), on(10.4, 6), on(6, 8.4)},
               plumage)
            .depth(22);
    for (int i = 0; i < 12; ++i) {
        const Point spot = on(5 + scatter(i) * 5, -2 + scatter(i, 1) * 8);
        d.stroke(curve({spot + Point{-12, 0}, spot + Point{0, 9}, spot + Point{12, 0}}), {3},
                 shaded(plumage, 0.35))
            .detail()
            .on(body);
    }
    // So low that who runs by sees it
    const auto head = [&](double x, double y) { return on(x + 1.4, y + 3.4); };
    d.part();  // the neck hangs forward, as with all who wait
    d.stroke(curve({on(3.6, -3.6), head(4.2, -7), head(6.4, -7.6)}), {22, 18, 20}, bald).depth(8);
    for (int i = 0; i < 7; ++i) {
        d.part();
        d.circle(on(2 + i * 0.75, -4.1 + std::abs(i - 3) * 0.16), 19, cream).depth(5);
    }
    d.part();
    d.ellipse(head(6.6, -7.8), 46, 36, bald).depth(12);
    d.part();
    d.polygon(
         {head(7.6, -8.4), head(9.6, -8), head(10.2, -6.4), head(9.2, -5.9), head(9, -6.8), head(7.6, -6.9)},
         honey, 7)
        .depth(7);
    d.circle(head(6.9, -8.4), 14, rgb(255, 255, 255)).flat();
    d.circle(head(7.1, -8.2), 7, ink).detail();
    d.line_to(head(6.1, -8.9), head(7.6, -8.6), 5, shaded(bald, 0.4));  // half shut
    for (int i = 0; i < 3; ++i)
        d.stroke({head(5.4 + i * 0.4, -8.9), head(5 + i * 0.6, -9.7)}, {2.5}, bark).detail();
    d.part();  // the bib
    const Shape& bib =
        d.polygon({on(2.6, -3.4), on(6.6, -3.4), on(7.4, 1), on(5, 2.6), on(2.4, 1)}, cream, 12).depth(8);
    for (double y = -3; y < 3; y += 1)
        for (double x = 2 + std::fmod(y + 9, 2) * 0.5; x < 8; x += 1)
            d.box((x + 3) * cell, (y + 12) * cell, (x + 3.5) * cell, (y + 12.5) * cell, mix(red, cream, 0.3))
                .detail()
                .on(bib);
    d.part();  // the wing is the road
    const Shape& wing = d.polygon({on(0, 0), on(12.2, 6.1), on(13.4, 8.4), on(11, 7.7), on(11.2, 9.2),
                                   on(8.6, 7.4), on(8.4, 8.6), on(5.4, 5.6), on(4, 5.2), on(0, 3.1)},
                                  lit(plumage, 0.16), 5)
                            .depth(12);
    for (int i = 0; i < 9; ++i)
        d.line_to(on(1 + i * 1.25, 1.2 + i * 0.62), on(2.6 + i * 1.25, 3.8 + i * 0.62), 2.5,
                  shaded(plumage, 0.3))
            .detail()
            .on(wing);
    d.line_to(on(0.2, 0.35), on(12, 6.25), 4, lit(plumage, 0.5)).detail().on(wing);
    paint_speech(d, opinions[std::size_t(m.frame)], on(10.6, -7.6), 27, head(8.8, -8.9));
}

const Table<Motif> pictures{{"badland_vulture", vulture}};

}  // namespace

}  // namespace art

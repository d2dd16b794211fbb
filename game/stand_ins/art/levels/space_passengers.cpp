/*
 * Draws two waiting figures, the remarks they make and a tray of food, each as its own picture
 * listed by name in the table at the end. Both figures come from one function, which takes place,
 * height, colour and mood as arguments. The remark is a separate picture that changes with the
 * frame, while the figures only move their eyes with wave().
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Two who stand in the way of rockets, and what is served on board
namespace art {

namespace {

using half::InRoom;

constexpr Color slime = rgb(110, 190, 120), lilac = rgb(168, 120, 204), foil = rgb(206, 214, 228),
                gravy = rgb(150, 92, 56), peas = rgb(120, 190, 84), mash = rgb(248, 232, 184);

// Everything hangs from left and top, but the feet are fixed at 73.4, so a smaller top makes a
// taller figure: 43 gives 30.4, 28 gives 45.4.
void stander(Drawing& d, const InRoom& in, double left, double top, Color color, const Moment& m,
             double bored) {
    const double right = left + 15, middle = left + 7.5;
    d.part();
    const Shape& body =
        d.polygon(in({{left, top}, {right, top}, {right, 73.4}, {left, 73.4}}), color, 4).depth(14);
    // The factor 58 - top makes the spots end at 70 for any height; top has to stay below 58 or
    // the range turns round.
    for (int i = 0; i < 14; ++i)
        d.circle(in(left + 1.6 + scatter(i) * 12, top + 12 + scatter(i, 1) * (58 - top)),
                 5 + scatter(i, 2) * 7, shaded(color, 0.18))
            .detail()
            .on(body);
    for (const double eye : {-4.4, 0.0, 4.4}) {
        const Point at = in(middle + eye, top + 4 - (eye == 0 ? 0.8 : 0));
        d.part();
        d.circle(at, 28, cream).flat();
        d.circle(at + Point{m.wave() * 6, 4}, 11, ink).detail();
        // Added after the pupil so that it can cover it. A higher bored lowers the lid's edge: 0.8
        // puts it at -2, -0.6 at -16.
        d.blob({at + Point{-30, -8}, at + Point{0, -32}, at + Point{30, -8}, at + Point{0, -10 + bored * 10}},
               shaded(color, 0.12))
            .detail();
    }
    // y grows downwards, so a positive bored lifts the middle into a frown and a negative one
    // drops it into a smile.
    d.stroke(curve({in(middle - 3.4, top + 8.8), in(middle, top + 8.8 - bored), in(middle + 3.4, top + 8.8)}),
             {4}, ink)
        .detail();
    d.part();
    // The middle point is listed twice, so the outline pinches there into two triangles.
    d.polygon(in({{middle - 3, top + 12},
                  {middle, top + 13},
                  {middle + 3, top + 12},
                  {middle + 3, top + 14},
                  {middle, top + 13},
                  {middle - 3, top + 14}}),
              red, 2)
        .depth(3);
    for (int i = 0; i < 3; ++i) d.circle(in(middle, top + 17 + i * 3.2), 6, cream).depth(2);
}

void in_the_way(Drawing& d, const Moment& m) {
    constexpr InRoom in{84, 22};
    stander(d, in, 86, 43, slime, m, 0.8);
    stander(d, in, 162, 28, lilac, m, -0.6);
}

void remark(Drawing& d, const Moment& m) {
    // Frame 0 speaks from x 120 and any other frame from x 300, so the two take turns.
    paint_speech(d, m.frame ? "MIND MY HAIR" : "THERE IS A QUEUE", {6, 6}, 32,
                 {m.frame ? 300.0 : 120.0, 116});
}

void meal(Drawing& d, const Moment&) {
    constexpr InRoom in{168, 27};
    d.part();
    const Shape& tray = in.box(d, 169, 28, 286, 46.6, foil, 10).depth(14);
    for (int i = 0; i < 58; ++i)
        d.line_to(in(170 + i * 2, 28), in(170 + i * 2, 29.4), 2, shaded(foil, 0.2)).detail().on(tray);
    // Adds a compartment and its filling, 1 narrower on either side. Whatever lies on the food has
    // to be added after this call.
    const auto place = [&](double from, double to, Color filling) {
        d.part();
        in.box(d, from, 31, to, 44.6, shaded(foil, 0.25), 18).depth(6);
        in.box(d, from + 1, 33, to - 1, 44, filling, 16).detail();
    };
    place(172, 196, peas);
    for (int i = 0; i < 46; ++i)
        d.circle(in(174 + scatter(i) * 20, 33.6 + scatter(i, 1) * 9.6), 8,
                 i % 3 ? lit(peas, 0.2) : shaded(peas, 0.12))
            .detail();
    place(200, 232, gravy);
    d.part();  // it isn't clear of what it was a part
    d.blob(in({{205, 40}, {208, 35}, {216, 34}, {226, 36}, {228, 41}, {216, 43}}), tan).depth(10);
    for (const double x : {212.0, 219.0}) {
        d.circle(in(x, 37.6), 13, cream).flat();
        d.circle(in(x + 0.3, 37.9), 5, ink).detail();
    }
    place(236, 258, mash);
    d.ellipse(in(247, 37), 46, 18, honey).detail();
    place(262, 283, rose);
    for (const double x : {268.0, 273.0, 278.0}) {
        d.part();
        d.circle(in(x, 38), 17, red).depth(5);
    }
    d.part();
    in.box(d, 206, 28.6, 252, 30.8, cream, 4).flat();
    paint_text(d, "CHICKEN OR CHICKEN", in(208, 29), 24, ink);
}

const Table<Motif> pictures{
    {"spacequeue_standers", in_the_way}, {"spacequeue_remark", remark}, {"spacequeue_meal", meal}};

}  // namespace

}  // namespace art

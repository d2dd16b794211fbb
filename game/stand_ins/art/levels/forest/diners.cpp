/*
 * Draws a dinner guest in three guises, the patterned cloth with its pointed hem, and a slipper
 * with a sock in it. The table at the end ties picture names to drawing functions. Each function
 * works from the Moment it is handed: the guest asks it for words and a wave, the cloth and the
 * slipper for their size. Nothing is kept from one call to the next.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"

// The last customer has a large family. They bang on the table, and one runs below it, over their feet.
namespace art {

namespace {

using half::InRoom;

constexpr Color beard_white = rgb(246, 244, 236);

void diner(Drawing& d, const Moment& m) {
    constexpr InRoom in{0, 0};
    // The dad's name answers to neither word, so he falls through to the last choices: red hat,
    // sea jumper and the beard.
    const bool mother = m.says("mum"), child = m.says("kid");
    const Color hat = mother ? teal : child ? honey : red, jumper = mother ? orchid : child ? leaf : sea;
    const double bang = std::abs(m.wave(2));
    d.part();
    in.box(d, 2.6, 11, 17.4, 18, jumper, 40).depth(12);
    d.part();
    const Shape& face = in.box(d, 4.4, 5.4, 15.6, 15, skin, 50).depth(10);
    for (const double side : {-1.0, 1.0}) d.circle(in(10 + side * 4, 10.6), 15, rose).detail().on(face);
    paint_eyes(d, in(10, 8.4), 58, 28, {0, 0.8});
    d.part();
    if (mother) {
        for (const double side : {-1.0, 1.0})  // plaits
            d.stroke(in({{10 + side * 5.4, 8}, {10 + side * 6.6, 12}, {10 + side * 6, 16}}), {13, 13, 8},
                     honey)
                .depth(4);
    } else if (!child) {
        d.blob(in({{4.4, 10.6}, {7, 12}, {10, 11.4}, {13, 12}, {15.6, 10.6}, {14, 16}, {10, 18}, {6, 16}}),
               beard_white)
            .depth(8);
    }
    d.ellipse(in(10, 13), 20, 9 + 9 * bang, brick).flat();  // more!
    d.circle(in(10, 10.6), 13, rose).depth(3);
    d.part();
    d.polygon(in({{3.6, 6.4}, {8, 2.7}, {10.4, 0.8}, {12.6, 2.9}, {16.4, 6.4}}), hat, 8).depth(8);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        // The hands take turns. With bang at 0 the right one is down at 14.6 and the left one up
        // at 12.2; with bang at 1 it is the other way round.
        const double x = 10 + side * 7.6, y = 14.6 - 2.4 * (side > 0 ? bang : 1 - bang);
        d.line_to(in(x, y), in(x, y - 4.6), 4, steel).flat();
        if (side > 0)
            d.polygon(in({{x - 0.5, y - 3}, {x - 0.5, y - 6.4}, {x + 0.5, y - 5.4}, {x + 0.5, y - 3}}), ice,
                      2)
                .flat();
        else
            for (const double tine : {-0.6, 0.0, 0.6})
                d.line_to(in(x + tine, y - 4.4), in(x + tine, y - 6.2), 2.6, steel).flat();
        d.part();
        d.circle(in(x, y), 17, skin).depth(5);
    }
}

void tablecloth(Drawing& d, const Moment& m) {
    d.box(-8, 2, m.width + 8, 34, cream).depth(5);
    for (double x = 0; x < m.width; x += 32) d.box(x, 3, x + 16, 33, red).see_through(0.75).detail();
    // A point starts wherever x is still short of the width, so the last may run past the edge: at
    // a width of 100 it spans 96 to 120.
    for (double x = 0; x < m.width; x += 24)
        d.polygon({{x, 34}, {x + 24, 34}, {x + 12, m.height - 2}}, cream, 4).flat();
}

void slipper(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.box(w * 0.56, -12, w - 8, 30, beard_white, 4).flat();  // a sock
    d.box(w * 0.56, -2, w - 8, 8, rose).detail();
    d.part();
    const Shape& toe = d.box(0, 1, w, h + 8, moss, 12).depth(8);
    // Rows start at 16 and step by 22, so y modulo 4 goes 0, 2, 0, 2, and every other row is
    // shifted 10 to the right.
    for (double x = 10; x < w; x += 22)
        for (double y = 16; y < h - 20; y += 22)
            d.circle({x + std::fmod(y, 4) * 5, y}, 4, leaf).detail().on(toe);
    d.box(0, h - 12, w, h + 8, bark).detail().on(toe);
    d.part();
    d.circle({24, 20}, 16, cream).depth(4);
}

const Table<Motif> pictures{
    {"spr_gnomewood_diner_dad spr_gnomewood_diner_mum spr_gnomewood_diner_kid", diner},
    {"spr_gnomewood_tablecloth", tablecloth},
    {"spr_gnomewood_slipper", slipper}};

}  // namespace

}  // namespace art

/*
 * Draws a suit of underwear pegged to a washing line, the moth that eats it and what the moth
 * says. The suit is laid out in room coordinates through the shared InRoom, and a passage of
 * lighter lining is drawn on it, from the left sleeve down into the leg on the right. Seams,
 * cuffs, buttons and patch are then placed around that passage, so a change to its outline means
 * moving them too. Only the moth is animated.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// The butler's long johns hang out to dry. In at the sleeve, down one leg, and out where the moth has been.
namespace art {

namespace {

using half::InRoom;

constexpr Color wool = rgb(198, 66, 62), inside = rgb(236, 176, 158), line_color = rgb(226, 214, 190),
                peg = rgb(216, 168, 104), patch = rgb(92, 130, 178), fur = rgb(176, 160, 138);
constexpr InRoom in{10, 2};

// The line is cut into equal steps of at least 12, and each dash fills the part from 0.2 to 0.7 of
// its step. A length of 100 gives 8 steps of 12.5 with dashes 6.25 long. Below 12 the count is 0
// and the loop never runs, so nothing is divided by it.
void stitches(Drawing& d, Point from, Point to, const Shape& on) {
    const int count = int(length(to - from) / 12);
    for (int i = 0; i < count; ++i)
        d.line_to(blend(from, to, (i + 0.2) / count), blend(from, to, (i + 0.7) / count), 1.4, cream)
            .detail()
            .on(on);
}

void long_johns(Drawing& d, const Moment&) {
    d.line_to(in(10, 5.6), in(114, 5.6), 3, line_color).flat();
    d.part();
    const Shape& suit = footing(d,
                                in({{12, 6},
                                    {90, 6},
                                    {90, 20},
                                    {64, 20},
                                    {64, 34},
                                    {70, 34},
                                    {70, 38},
                                    {112, 38},
                                    {112, 50},
                                    {50, 50.4},
                                    {50, 55.6},
                                    {33, 55.6},
                                    {32, 20},
                                    {12, 20}}),
                                wool, 5)
                            .depth(12);
    // The passage starts flush with the sleeve's edge at x 12 and ends flush with the leg's at
    // 112, so both ends are open. From x 105 on it is only a strip between y 49 and 50. The branch
    // to the right stops at 86, short of the cloth's edge at 90.
    const Shape& hollow = d.polygon(in({{12, 10},
                                        {36, 10},
                                        {36, 8},
                                        {60, 8},
                                        {60, 10},
                                        {86, 10},
                                        {86, 16},
                                        {60, 16},
                                        {60, 34},
                                        {70, 44},
                                        {105, 44},
                                        {105, 49},
                                        {112, 49},
                                        {112, 50},
                                        {70, 50},
                                        {36, 16},
                                        {12, 16}}),
                                    inside)
                              .detail()
                              .on(suit);
    // The threads span the whole suit and rely on on(hollow) to belong to the lining alone.
    for (double y = 10; y < 50; y += 1.6)
        d.line_to(in(12, y), in(112, y), 1, shaded(inside, 0.08)).detail().on(hollow);
    for (const double y : {8.4, 18.6}) stitches(d, in(13, y), in(34, y), suit);
    for (const double y : {8.4, 18.6}) stitches(d, in(64, y), in(89, y), suit);
    stitches(d, in(71, 39.4), in(111, 39.4), suit);
    // This seam runs parallel to the passage's lower wall, which goes from (36, 16) to (70, 50),
    // and stays 3 units below it.
    stitches(d, in(37, 20), in(66, 49), suit);
    in.box(d, 33, 52.4, 50, 55.6, cream, 0).detail().on(suit);  // cuffs
    // The sleeve's cuff is in two pieces, above y 10 and below 16, to leave the mouth of the
    // passage free.
    in.box(d, 12, 6, 14, 10, cream, 0).detail().on(suit);
    in.box(d, 12, 16, 14, 20, cream, 0).detail().on(suit);
    for (const double y : {20.0, 26.0, 32.0}) {
        d.part();
        d.circle(in(62, y), 14, cream).depth(4);
        for (const double x : {61.7, 62.3}) d.circle(in(x, y), 2.4, cocoa).detail();
    }
    d.part();  // where the knee was
    in.box(d, 79, 38.8, 87, 43.6, patch, 6).depth(4);
    d.part();
    in.box(d, 42, 8.4, 54, 13, cream, 4).flat();  // the label
    paint_text(d, "JEEVES", in(43.4, 9.2), 22, cocoa);
    paint_text(d, "DO NOT WASH", in(42.9, 11.5), 12, wool);
    for (const double x : {16.0, 34.0, 62.0, 86.0}) {
        d.part();
        in.box(d, x, 3, x + 1.6, 8, peg, 4).depth(4);
        in.box(d, x, 4.8, x + 1.6, 5.4, steel, 0).detail();
    }
}

void moth(Drawing& d, const Moment& m) {
    const double chew = std::abs(m.wave(2)) * 5;
    for (const double side : {-1.0, 1.0}) {
        d.blob({{48 + side * 8, 44},
                {48 + side * 34, 22},
                {48 + side * 46, 50},
                {48 + side * 34, 84},
                {48 + side * 8, 78}},
               fur)
            .depth(6);
        d.circle({48 + side * 30, 48}, 8, cocoa).detail();
    }
    d.part();
    d.ellipse({48, 70}, 19, 26, tan).depth(6);
    d.part();
    for (const double side : {-1.0, 1.0}) d.line_to({48 + side * 6, 26}, {48 + side * 17, 4}, 2, cocoa);
    d.circle({48, 36}, 18, tan).depth(5);
    // The whites mirror around x 48 but the pupils around 46, so both eyes look to the left.
    for (const double side : {-1.0, 1.0}) {
        d.circle({48 + side * 8, 33}, 7, cream).flat();
        d.circle({46 + side * 8, 34}, 3, ink).detail();
    }
    d.ellipse({48, 47}, 8, 2 + chew, ink).detail();
    // Drawn after the mouth, the wool hides what falls below y 50: at a chew of 5 the mouth
    // reaches down to 54.
    d.box(34, 50, 62, 60, wool, 3).flat();  // lunch
}

void burp(Drawing& d, const Moment&) { paint_speech(d, "WOOL! MMM!", {12, 12}, 24, {90, 110}); }

const Table<Motif> pictures{
    {"mansion_longjohns", long_johns}, {"mansion_moth", moth, 96, 96}, {"mansion_mothtalk", burp}};

}  // namespace

}  // namespace art

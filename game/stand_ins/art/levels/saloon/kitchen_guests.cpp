/*
 * Paints three large guests, an egg, a bulldog and a cook, and two long strips, a slice of toast
 * and a tongue. The guests place their shapes in room units through a local at, an InRoom with an
 * origin of its own that takes single points or whole lists. The strips work in plain picture
 * units and read their extent from the Moment, as the table gives no sizes. Faces are built by
 * mirroring: a side of -1 or 1 turns one set of offsets about the middle, 48, 66.5 or 26, so
 * moving a face means changing that number throughout its function.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Each of the three kitchens has one guest, as large as itself.
namespace art {

namespace {

constexpr Color shell = rgb(250, 236, 208), yolk = rgb(250, 190, 70), fawn = rgb(222, 164, 108),
                apron = rgb(240, 240, 246);

// An egg in its cup, as large as his kitchen
void breakfast_egg(Drawing& d, const Moment& m) {
    constexpr half::InRoom at{12, 3};
    d.part();
    d.polygon(at({{22, 33}, {74, 33}, {66, 43}, {30, 43}}), teal, 16).depth(16);
    for (int i = 0; i < 9; ++i) d.circle(at(28 + i * 5, 36.4 + i % 2), 14, lit(teal, 0.5)).detail();
    d.part();
    const Shape& white = d.ellipse(at(48, 21), 440, 300, shell).depth(26);
    d.ellipse(at(48, 30), 260, 90, mix(shell, rose, 0.25)).detail().on(white);
    d.part();  // the top has been cut off, and he hasn't noticed
    std::vector<Point> rim;
    // Thirteen points go from left to right, x from 24 to 72, high at 7 on even steps and low at
    // 9.2 on odd ones. The two points after the loop lead back from right to left, which closes
    // the cap without crossing. An even last step lets both ends finish high.
    for (int i = 0; i <= 12; ++i) rim.push_back(at(24 + i * 4, i % 2 ? 9.2 : 7));
    rim.push_back(at(70, 3.4));
    rim.push_back(at(26, 3.4));
    d.polygon(rim, yolk, 5).depth(10);
    paint_eyes(d, at(48, 22.6), 130, 46, {m.wave() * 0.7, 0.2});
    d.part();
    // The mouth dips by the same wave that goes to the eyes, so the two move in step.
    d.stroke(curve({at(38, 34), at(48, 36.6 + m.wave() * 0.4), at(58, 34)}), {9}, bark);
    for (const double side : {-1.0, 1.0})
        d.circle(at(48 + side * 15, 33.6), 34, mix(shell, red, 0.35)).detail();
    paint_centred(d, "SOFT", at(64, 5.2), 36, mix(shell, rust, 0.7));
    paint_centred(d, "MEDIUM", at(76, 34), 36, mix(shell, rust, 0.7));
    paint_centred(d, "HARD", at(30, 20.6), 36, mix(shell, rust, 0.7));
}

void toast(Drawing& d, const Moment& m) {
    // The slice fits whatever width and height the Moment gives, with margins of 3 and 2. The
    // crumbs do not adapt: there are 60 however long the slice is, and a scatter of 1 puts one 46
    // down, so a lower slice would lose some.
    const Shape& slice = d.box(3, 2, m.width - 3, m.height - 2, rgb(244, 204, 134), 12).depth(9);
    d.line_to({4, m.height - 7}, {m.width - 4, m.height - 7}, 10, rust).detail().on(slice);
    for (int i = 0; i < 60; ++i)
        d.ellipse({m.width * scatter(i), 10 + 36 * scatter(i, 2)}, 5 + 4 * scatter(i, 3), 3, tan)
            .detail()
            .on(slice);
}

// Both skewers are his, and one grinds through his jaws.
void bulldog(Drawing& d, const Moment& m) {
    constexpr half::InRoom at{46, 6};
    // The ears go before the head, which overlaps their inner ends. For side 1 the points lie
    // between 74.5 and 84.5, for -1 between 58.5 and 48.5.
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.polygon(at({{66.5 + side * 8, 12},
                      {66.5 + side * 15, 7.4},
                      {66.5 + side * 18, 17},
                      {66.5 + side * 12, 17}}),
                  shaded(fawn, 0.25), 14)
            .depth(10);
    }
    d.part();
    const Shape& head =
        d.blob(at({{49, 27}, {52, 13}, {66.5, 9.4}, {81, 13}, {84, 27}, {82, 40}, {66.5, 45}, {51, 40}}),
               fawn)
            .depth(24);
    d.polygon(at({{63, 9}, {70, 9}, {71.4, 22}, {61.6, 22}}), cream, 20).detail().on(head);
    paint_eyes(d, at(66.5, 17), 118, 36, {m.wave() * 0.5, 0.5});
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke(curve({at(66.5 + side * 3.6, 15), at(66.5 + side * 7, 13.6), at(66.5 + side * 11, 15.6)}),
                 {13}, shaded(fawn, 0.4));
    }
    d.part();
    const Shape& jaws =
        d.blob(at({{53, 28}, {60, 24.6}, {73, 24.6}, {80, 28}, {79, 38}, {66.5, 42}, {54, 38}}), brick)
            .flat();
    // The height swings with the wave, from 54 at -1 to 70 at 1, while the width stays at 120.
    d.ellipse(at(66.5, 39.6), 120, 62 + 8 * m.wave(), rose).detail().on(jaws);
    for (int i = 0; i < 8; ++i) {
        // The teeth step by 2.8 and are 2.4 wide, which leaves gaps of 0.4. i % 7 is zero at 0 and
        // 7, and taking away -1.4 adds to the length, so the two outer tips reach 30 and the
        // others 28.6.
        const double x = 55.6 + i * 2.8;
        d.polygon({at(x, 23), at(x + 2.4, 23), at(x + 1.2, 28.6 - (i % 7 ? 0 : -1.4))}, cream, 2)
            .flat()
            .on(jaws);
    }
    for (const double side : {-1.0, 1.0})
        d.polygon({at(66.5 + side * 10.6, 40), at(66.5 + side * 7.6, 41), at(66.5 + side * 9.4, 32)}, cream,
                  3)
            .flat();
    d.part();
    d.blob(at({{60.6, 21.6}, {66.5, 20}, {72.4, 21.6}, {69.6, 25.4}, {63.4, 25.4}}), ink).depth(8);
    d.part();
    const Shape& bib = d.polygon(at({{55, 43.6}, {78, 43.6}, {80, 49}, {53, 49}}), cream, 8).depth(8);
    // The stripes start at 54 and stop short of 80, so the last of the thirteen stands at 78. They
    // begin at 43, above the bib's edge at 43.6, and are tied to it with on.
    for (double x = 54; x < 80; x += 2) d.line_to(at(x, 43), at(x, 49), 5, red).detail().on(bib);
    paint_speech(d, "43? I AM 12!", at(69, 43.6), 24, at(72, 40.6));
}

// The road to his mouth: it lies on the floor of the corridor, and hangs over the coals.
void tongue(Drawing& d, const Moment& m) {
    constexpr Color pink = rgb(240, 130, 150);
    // end marks where the level stretch stops and the climb begins, and the points of the climb
    // are set from it. The tip hangs on m.width instead: the width has to be above 1900, or the
    // point 20 inside it would no longer lie to the right of end + 430.
    const double floor = 260, end = 1450;
    // The outline runs along the upper edge to the tip and back along the lower one. On the level
    // it is 33 thick, from 257 to 290, and the groove at 274 keeps to its middle.
    const Shape& muscle = d.blob({{6, floor + 14},
                                  {40, floor},
                                  {400, floor - 3},
                                  {900, floor - 3},
                                  {end, floor - 3},
                                  {end + 150, floor - 40},
                                  {end + 330, 70},
                                  {end + 430, 34},
                                  {m.width - 20, 92},
                                  {end + 410, 156},
                                  {end + 260, floor + 20},
                                  {end + 60, floor + 70},
                                  {1380, floor + 28},
                                  {900, floor + 30},
                                  {400, floor + 30},
                                  {50, floor + 30}},
                                 pink)
                              .depth(14);
    d.stroke(curve({{60, floor + 14},
                    {700, floor + 14},
                    {end, floor + 30},
                    {end + 220, floor - 10},
                    {m.width - 60, 80}}),
             {7}, shaded(pink, 0.25))
        .detail()
        .on(muscle);
    // With scatter between 0 and 1 the bumps stay between 30 and 1430, short of the climb at 1450,
    // and between 265 and 285, inside the muscle.
    for (int i = 0; i < 90; ++i)
        d.ellipse({30 + 1400 * scatter(i), floor + 5 + 20 * scatter(i, 4)}, 6, 3, lit(pink, 0.5))
            .detail()
            .on(muscle);
}

// He bends over the saucepan, and his hat is in the corridor above.
void cook(Drawing& d, const Moment& m) {
    constexpr half::InRoom at{10, 3};
    // The puffs stand 3.2 apart from 19.6 to 32.4, to match the hat's lower part from 19.4 to
    // 32.6, with the odd ones one unit higher. They are painted first, so that part covers their
    // lower ends.
    for (int i = 0; i < 5; ++i) {
        d.part();
        d.circle(at(19.6 + i * 3.2, 6.2 - (i % 2)), 44, apron).depth(10);
    }
    d.part();
    d.polygon(at({{19.4, 7}, {32.6, 7}, {32, 14.6}, {20, 14.6}}), apron, 6).depth(10);
    d.part();
    // The face begins at 13.2 and the hat ends at 14.6. As the face comes later, it covers the
    // overlap and no gap shows.
    d.blob(at({{16.6, 19},
               {18.4, 14.4},
               {26, 13.2},
               {33.6, 14.4},
               {35.4, 19},
               {33.6, 26},
               {26, 29},
               {18.4, 26}}),
           skin)
        .depth(16);
    paint_eyes(d, at(26, 17.4), 58, 21, {m.wave() * 0.6, 0.7});
    d.part();
    d.ellipse(at(26, 20.4), 30, 24, mix(skin, red, 0.35)).depth(8);
    d.part();
    // Both halves of the moustache share the part opened above the loop, and the mouth joins it
    // too, as no new part is begun before it.
    for (const double side : {-1.0, 1.0})
        d.stroke(curve({at(26, 22.4), at(26 + side * 4, 21.8), at(26 + side * 7.4, 23.2),
                        at(26 + side * 8.4, 21.4)}),
                 {15, 16, 12, 4}, ink);
    d.ellipse(at(26, 24.6), 22, 12, brick).flat();
    paint_speech(d, "TOO FRESH!", at(28.6, 4.8), 19, at(34, 20));
}

const Table<Motif> pictures{{"saloon_breakfastegg", breakfast_egg},
                            {"saloon_toast", toast},
                            {"saloon_bulldog", bulldog},
                            {"saloon_tongue", tongue},
                            {"saloon_cook", cook}};

}  // namespace

}  // namespace art

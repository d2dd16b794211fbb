/*
 * Paints a gravedigger in pieces: his head, an eye, his coat, his spade and the sign for his
 * trade. Apart from the eye, each piece has its own converter, but they are given the same kind of
 * room coordinates, so the sleeve of the coat ends where the hand on the spade begins. Hat, nose,
 * spade handle and sign finish with mould on their upper edges, in numbers that follow the
 * outlines and have to be kept in step with them.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/levels/graveyard/mould.h"

// He digs whatever size is wanted. One runs over his hat and down his spade.
namespace art {

namespace {

using half::InRoom;

// felt is the hat, but also his boots, the soil and the end of the handle.
constexpr Color skinny = rgb(206, 170, 140), felt = rgb(66, 58, 84);
constexpr Color far_cloth = rgb(78, 86, 104), ash = rgb(176, 128, 84), blade = rgb(152, 164, 184);

void head(Drawing& d, const Moment&) {
    constexpr InRoom in{45, 13};
    d.outline = 5;
    // The neck is painted before the face and is half hidden by it.
    footing(d, in({{55, 38}, {70, 38}, {72, 46}, {52, 46}}), shaded(skinny, 0.2), 8).depth(10);
    d.part();
    const Shape& face = footing(d,
                                in({{53, 23},
                                    {73, 23},
                                    {73, 29},
                                    {79, 29},
                                    {80, 30},
                                    {80, 31.4},
                                    {79, 32},
                                    {73, 32},
                                    {73, 34},
                                    {74, 36},
                                    {73, 41},
                                    {64, 41},
                                    {53, 40}}),
                                skinny, 8)
                            .depth(24);
    d.ellipse(in(78.6, 30.6), 26, 18, mix(red, skinny, 0.45)).detail().on(face);
    d.ellipse(in(66, 32), 30, 20, mix(rose, skinny, 0.6)).detail().on(face);
    // Both ends of a hair use the same scattered numbers, so each one is the same short stroke,
    // 0.2 across and 0.4 down. The second argument gives the height a series of its own; without
    // it the hairs would line up on a diagonal.
    for (int i = 0; i < 46; ++i)  // he shaves on Sundays
        d.line_to(in(56 + 17 * scatter(i), 36.6 + 4 * scatter(i, 2)),
                  in(56.2 + 17 * scatter(i), 37 + 4 * scatter(i, 2)), 1.4, slate)
            .detail()
            .on(face);
    paint_bend(d, in(70, 37.6), 36, -8, 4);
    d.part();
    d.ellipse(in(57, 29.6), 24, 34, skinny).depth(8);
    d.stroke(curve({in(57.8, 28), in(56, 29.2), in(57.4, 31)}), {3}, shaded(skinny, 0.4)).detail();
    d.part();
    const Shape& crown = footing(d, in({{52, 22.6}, {59, 15}, {63, 15}, {70, 22.6}}), felt, 3).depth(16);
    d.polygon(in({{50, 20.2}, {72, 20.2}, {72, 22}, {50, 22}}), brick).detail().on(crown);
    d.part();
    // The brim follows the crown, whose foot at 22.6 disappears behind it.
    in.box(d, 47, 22, 74, 24, felt, 6).depth(8);
    d.part();
    // Up over the hat and down again: the line meets the crown at 22, the top of the brim, and not
    // at its hidden foot. The nose gets a piece of its own, since the face between them is
    // upright.
    grow_mould(d, in({{47, 22}, {52, 22}, {59, 15}, {63, 15}, {70, 22}, {74, 22}}));
    grow_mould(d, in({{74, 29}, {79, 29}}));
}

void eye(Drawing& d, const Moment& m) {
    d.outline = 3;
    d.circle({32, 34}, 21, cream).flat();
    // The white is centred on 32 by 34 and the pupil swings around 38 by 36, so he looks a little
    // to the right and down even at rest.
    d.circle(Point{38, 36} + Point{5 * m.wave(), 6 * m.wave(1, 0.25)}, 9, ink).detail();
    d.stroke(curve({{8, 12}, {26, 6}, {52, 14}}), {5}, slate).detail();
}

// Far behind who runs below him
void coat(Drawing& d, const Moment&) {
    constexpr InRoom in{44, 36};
    d.outline = 4;
    // The outline takes on some of the cloth's colour, which makes him fainter than what is drawn
    // in plain ink.
    d.line = mix(ink, far_cloth, 0.3);
    // The boots are painted first so that the hem of the coat, at 67, covers their tops at 66.
    for (const double x : {50.0, 68.0}) {
        d.part();
        d.blob(in({{x, 66}, {x + 9, 66}, {x + 10, 69}, {x + 16, 70}, {x + 16, 72.6}, {x - 1, 72.6}}),
               shaded(felt, 0.2))
            .depth(10);
    }
    d.part();
    const Shape& body =
        d.polygon(in({{52, 43}, {58, 41}, {70, 41}, {76, 44}, {80, 67}, {47, 67}}), far_cloth, 16).depth(26);
    d.line_to(in(66, 42), in(68, 67), 2, shaded(far_cloth, 0.4)).detail().on(body);
    for (const double y : {47.0, 52.0, 57.0}) d.circle(in(69.6, y), 7, honey).flat();
    in.box(d, 52, 56, 61, 62, shaded(far_cloth, 0.2), 4).flat();
    d.part();  // his lamp
    d.line_to(in(56, 55), in(56, 57), 3, steel).flat();
    in.box(d, 54, 57, 58, 62.4, lemon, 6).depth(4);
    d.part();
    const std::vector<Point> sleeve =
        curve({in(73, 47.6), in(86, 55), in(98, 57.6), in(112, 52), in(122, 46.4)});
    // The widths are counted from the finished curve, not from the five points it was made of, so
    // there is one for each point whatever curve returns. The sleeve ends at 122 by 46.4, at the
    // edge of the hand in spade.
    d.stroke(sleeve, std::vector<double>(sleeve.size(), 50), far_cloth).depth(18);
}

void spade(Drawing& d, const Moment&) {
    constexpr InRoom in{94, 22};
    d.outline = 4;
    d.part();
    const Shape& metal =
        footing(d, in({{132, 60}, {138, 55.6}, {150, 66}, {151, 73}, {145, 73}}), blade, 10).depth(16);
    d.line_to(in(137, 60), in(147, 70), 5, shaded(blade, 0.25)).detail().on(metal);
    d.part();
    // The heap of earth lies over the lower part of the blade, so the spade looks stuck in the
    // ground.
    footing(d, in({{128, 74}, {134, 69.6}, {141, 71}, {147, 68.6}, {152, 74}}), mix(cocoa, felt, 0.4), 5)
        .depth(8);
    d.part();
    const Shape& handle =
        d.polygon(in({{99.4, 24}, {100, 23.6}, {137, 60.6}, {135.8, 62.4}, {99, 25.6}}), ash).depth(7);
    // The marks go 3.8 across and 3.8 down each time, because the handle falls at 45 degrees. The
    // mould at the end follows the same slope, from 100 by 24 to 136 by 60.
    for (int i = 0; i < 9; ++i)
        d.line_to(in(102 + i * 3.8, 27 + i * 3.8), in(104 + i * 3.8, 29 + i * 3.8), 1.4, shaded(ash, 0.4))
            .detail()
            .on(handle);
    d.part();
    d.stroke(in({{97.4, 26.4}, {96.6, 24.6}, {98.6, 22.8}, {100.4, 23.4}}), {7, 7, 7, 7}, felt).flat();
    d.part();
    // The hand has to come after the handle to close around it, and the fingers after the hand.
    d.blob(in({{122.6, 44}, {124, 42.8}, {126, 43}, {126.8, 45}, {126.4, 48}, {123.4, 48.4}, {122, 46.6}}),
           skinny)
        .depth(10);
    for (const double y : {44.4, 45.6, 46.8})
        d.line_to(in(124.2, y), in(126.4, y + 0.2), 2, shaded(skinny, 0.45)).detail();
    d.part();
    grow_mould(d, in({{100, 24}, {136, 60}}));
}

void sign(Drawing& d, const Moment&) {
    constexpr InRoom in{20, -1};
    d.outline = 3;
    const Shape& board = in.box(d, 21, 6, 28, 16.4, ash, 5).depth(8);
    for (const double y : {7.6, 12.0, 15.4})
        d.line_to(in(21, y), in(28, y), 1.6, shaded(ash, 0.35)).detail().on(board);
    double y = 8;
    // Lines are 1.8 apart, but OPEN is set to 12.3 instead of 11.6 to clear the seam at 12. The
    // words land at 8, 9.8, 12.3 and 14.1, so the last two are past 12 and turn red. ALL NIGHT has
    // more than 6 letters and gets the smaller size; GRAVES has exactly 6 and keeps the large one.
    for (const std::string_view word : {"GRAVES", "DUG", "OPEN", "ALL NIGHT"}) {
        const double size = word.size() > 6 ? 14 : 19;
        if (word == "OPEN") y = 12.3;
        paint_centred(d, word, in(24.4, y), size, y > 12 ? brick : ink);
        y += 1.8;
    }
    d.part();
    grow_mould(d, in({{21, 6}, {28, 6}}));
}

const Table<Motif> pictures{{"spr_digger_head", head},
                            {"spr_digger_eye", eye},
                            {"spr_digger_coat", coat},
                            {"spr_digger_spade", spade},
                            {"spr_digger_sign", sign}};

}  // namespace

}  // namespace art

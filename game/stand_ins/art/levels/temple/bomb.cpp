/*
 * Paints a giant bomb asleep, with her bed, breakfast and snore, and two sprites whose frame picks
 * a piece or a pattern: the eyelid and the quilt patch. Body and bed are laid out in room
 * coordinates, each with an in_room of its own, and the others in plain pixels. sleeping_bomb()
 * builds the body from helpers that paint over one another, and cap, ball and mouth meet at x =
 * 80. Colours such as iron and the patches are shared, so a change shows in several pictures.
 */
#include "game/stand_ins/art/ground.h"

// A bomb in bed, with a nightcap where others have their fuse, and her mouth open, since she snores.
namespace art {

namespace {

constexpr Color iron = rgb(50, 42, 78), gullet = rgb(122, 36, 62), felt = rgb(196, 52, 66),
                fur = rgb(250, 240, 226), gilt = rgb(242, 169, 59), linen = rgb(236, 230, 240),
                oak = rgb(126, 78, 64);
constexpr Color patches[] = {rgb(226, 106, 92), rgb(240, 190, 96), rgb(96, 160, 176), rgb(150, 110, 180)};

constexpr half::InRoom in_room{14, 2};

void nightcap(Drawing& d) {
    d.part();
    const Shape& cap = d.polygon({in_room(80, 10), in_room(74, 10), in_room(61, 23), in_room(48, 23),
                                  in_room(21, 50), in_room(21, 52), in_room(80, 52)},
                                 felt, 1)
                           .depth(12);
    // They begin and end outside the cap, at x = 84 and 14, and rely on on(cap) to belong to it.
    // They spread from 9 units apart on the right to 11.2 on the left.
    for (int i = 0; i < 9; ++i)  // stripes run down it
        d.line_to(in_room(84, 4 + i * 9.0), in_room(14, 30 + i * 9.0 + i * 2.2), 13, linen).detail().on(cap);
    d.part();  // its fold, which wants a jump
    d.box(in_room(53, 21).x, in_room(0, 21).y, in_room(56, 0).x, in_room(0, 24).y, felt, 5).depth(5);
    d.part();  // and its bobble, on the floor
    // Eleven tufts 33 degrees apart nearly close the ring, the last one at 330. The disc after
    // them fills the middle and hides the edges where they overlap.
    for (int i = 0; i < 11; ++i) d.circle(in_room(19.5, 47.2) + towards(i * 33) * 22, 17, fur).depth(5);
    d.circle(in_room(19.5, 47.2), 28, fur).flat();
}

void ball(Drawing& d) {
    d.part();
    // The notch at x = 113, from 33 to 36, is where her mouth opens, so it goes with the passage
    // that mouth() paints between 32 and 36.
    d.polygon({in_room(80, 10), in_room(82, 8), in_room(98, 8), in_room(106, 12), in_room(114, 20),
               in_room(114, 32), in_room(113, 33), in_room(113, 36), in_room(114, 37), in_room(113, 42),
               in_room(108, 48), in_room(80, 50)},
              iron, 4)
        .depth(26);
    d.ellipse(in_room(92, 13.5), 62, 20, lit(iron, 0.2), -4).detail();
    d.ellipse(in_room(104, 15.6), 15, 9, lit(iron, 0.3), 32).detail();
    d.ellipse(in_room(106, 40), 44, 22, rose).detail().see_through(0.5);
    d.part();  // her pillow
    d.blob({in_room(81, 43), in_room(90, 45), in_room(104, 45), in_room(115, 42), in_room(115, 50),
            in_room(98, 51), in_room(80.4, 51)},
           linen)
        .depth(9);
}

void mouth(Drawing& d) {
    d.part();
    // An L: a shaft 6 units wide that goes down from y = 4, and a passage 4 units high that leads
    // right from its foot to her lips.
    d.polygon({in_room(80, 4), in_room(86, 4), in_room(86, 32), in_room(114, 32), in_room(114, 36),
               in_room(80, 36)},
              gullet)
        .detail();
    for (int i = 0; i < 9; ++i)  // rings in her throat
        d.stroke(curve({in_room(80, 9.0 + i * 3), in_room(83, 10.2 + i * 3), in_room(86, 9.0 + i * 3)}), {4},
                 shaded(gullet, 0.25))
            .detail();
    for (int i = 0; i < 6; ++i) d.ellipse(in_room(88.0 + i * 4, 32), 22, 8, shaded(gullet, 0.25)).detail();
    for (const double x : {85.1, 85.9}) d.line_to(in_room(x, 8), in_room(x, 35.6), 1.6, tan).detail();
    for (int rung = 0; rung < 28; ++rung)
        d.line_to(in_room(85, 8.5 + rung), in_room(86, 8.5 + rung), 1.3, tan).detail();
    d.part();  // her tongue is what one runs on
    d.polygon({in_room(82, 35), in_room(80, 36), in_room(80, 37.4), in_room(112, 37.4), in_room(113.4, 36)},
              rose, 2)
        .depth(5);
    d.part();
    // Three teeth side by side from 108 to 114. They end at 35, one unit above the tongue.
    for (int i = 0; i < 3; ++i)
        d.box(in_room(108 + i * 2, 0).x, in_room(0, 31.4).y, in_room(110 + i * 2, 0).x, in_room(0, 35).y,
              cream, 5)
            .depth(4);
    d.part();
    d.stroke({in_room(114, 31), in_room(114.2, 32)}, {9, 7}, red);
    d.stroke({in_room(113.2, 37), in_room(114, 38)}, {8, 9}, red);
}

void brim(Drawing& d) {  // of the cap; the brass is where others have a fuse
    d.part();
    for (int i = 0; i < 13; ++i) d.circle(in_room(77.6 + i % 2 * 0.5, 12.4 + i * 3), 28, fur).depth(6);
    d.part();
    d.box(in_room(86, 0).x, in_room(0, 8).y, in_room(89, 0).x, in_room(0, 14).y, gilt, 3).depth(7);
    d.line_to(in_room(86.5, 9.8), in_room(88.6, 9.8), 2, shaded(gilt, 0.4)).detail();
    d.line_to(in_room(86.5, 12), in_room(88.6, 12), 2, shaded(gilt, 0.4)).detail();
}

// Behind her lids she has heard it.
void eyes(Drawing& d) {
    for (const double left : {92.0, 102.0}) {
        const Point middle = in_room(left + 4, 27);
        d.part();
        // The square is 8 units wide and ends at y = 31, just above the passage. eyelid() has the
        // same proportions at twice the size, 116 by 124 in 256 against 58 by 62 in 128, so a new
        // shape for one is needed in the other too.
        d.box(middle.x - 64, middle.y - 64, middle.x + 64, middle.y + 64, iron).detail();
        d.ellipse(middle, 58, 62, cream).flat();
        d.circle(middle + Point{-16, 20}, 17, ink).detail();
        d.circle(middle + Point{-22, 13}, 5, cream).detail();
        for (int i = 0; i < 3; ++i)
            d.stroke(curve({middle + Point{52.0 - i * 3, -20.0 + i * 17}, middle + Point{38, -12.0 + i * 13},
                            middle + Point{26, -14.0 + i * 16}}),
                     {1.4}, red)
                .detail();
        d.part();
        d.stroke({middle + Point{-40, -74}, middle + Point{44, -92}}, {9, 6}, shaded(iron, 0.45)).flat();
    }
}

void sleeping_bomb(Drawing& d, const Moment&) {
    d.outline = 3;
    nightcap(d);
    // This has to come before the mouth and the eyes, which are painted onto the iron.
    ball(d);
    mouth(d);
    eyes(d);
    brim(d);
    d.part();
    d.blob({in_room(112.6, 28), in_room(115, 27.7), in_room(117.1, 28.6), in_room(117, 30.6),
            in_room(115, 31.1), in_room(112.4, 30.8)},
           rose)
        .depth(7);
}

void eyelid(Drawing& d, const Moment& m) {  // 4 x 4 blocks
    d.outline = d.inner_outline = 0;        // they would also run around each block
    // The lid is one picture of 256 by 256, cut into blocks of 64 and counted row by row. Frame 6
    // is column 2 of row 1, so everything moves by -128, -64, and the block shows what lies from
    // 128, 64 to 192, 128.
    d.place = d.place.at({-64.0 * (m.frame % 4), -64.0 * (m.frame / 4)});
    // It reaches 20 past the picture on all sides, so the outer blocks are filled right to their
    // edges.
    d.box(-20, -20, 276, 276, iron).detail();
    d.ellipse({128, 128}, 116, 124, lit(iron, 0.16)).flat();
    d.ellipse({110, 66}, 60, 26, lit(iron, 0.3), -8).detail();
    d.stroke(curve({{18, 150}, {128, 200}, {238, 150}}), {9}, ink).detail();
    // The further from the middle, the higher a lash starts and the more it leans outward. The one
    // at 44 runs from 44, 169.2 to 27.2, 203, and the one at 212 mirrors it.
    for (const double x : {44.0, 100.0, 156.0, 212.0})
        d.line_to({x, 186 - std::abs(x - 128) / 5}, {x + (x - 128) / 5, 224 - std::abs(x - 128) / 4}, 5, ink)
            .detail();
}

void patch(Drawing& d, const Moment& m) {
    // The remainder picks both the colour and the figure, so later frames repeat: frame 5 is the
    // dotted patch of frame 1.
    const Color cloth = patches[m.frame % 4];
    d.box(0.5, 0.5, 63.5, 63.5, cloth, 4).depth(5);
    for (int i = 0; i < 5; ++i)
        for (const double edge : {6.0, 58.0}) {
            d.line_to({9.0 + i * 11, edge}, {13.0 + i * 11, edge}, 1.2, lit(cloth, 0.55)).detail();
            d.line_to({edge, 9.0 + i * 11}, {edge, 13.0 + i * 11}, 1.2, lit(cloth, 0.55)).detail();
        }
    switch (m.frame % 4) {
        case 0:
            d.circle({32, 36}, 11, shaded(cloth, 0.3)).detail();  // a bomb
            d.stroke(curve({{34, 26}, {38, 18}, {46, 19}}), {2}, shaded(cloth, 0.3)).detail();
            break;
        case 1:
            // Three dots above and two below, which are moved by 7 to sit between them: i = 4
            // lands at 18 + 14 + 7 = 39 and 24 + 16 = 40.
            for (int i = 0; i < 5; ++i)
                d.circle({18.0 + i % 3 * 14 + i / 3 * 7, 24.0 + i / 3 * 16}, 4, lit(cloth, 0.5)).detail();
            break;
        case 2:
            for (const double x : {20.0, 32.0, 44.0})
                d.line_to({x, 14}, {x, 50}, 2.6, lit(cloth, 0.4)).detail();
            break;
        default:
            d.stroke({{22, 22}, {42, 42}}, {3}, lit(cloth, 0.45)).detail();
            d.stroke({{42, 22}, {22, 42}}, {3}, lit(cloth, 0.45)).detail();
    }
}

namespace bed {

// Within this namespace it hides the in_room further up. The origin differs, so the same room
// position is another pixel here than in the body's picture.
constexpr half::InRoom in_room{79, 28};

// Takes both corners in room units and hands back the shape, so that callers can still set its
// depth or detail.
Shape& box(Drawing& d, double left, double top, double right, double bottom, Color color, double round) {
    const Point from = in_room(left, top), to = in_room(right, bottom);
    return d.box(from.x, from.y, to.x, to.y, color, round);
}

void paint(Drawing& d, const Moment&) {
    d.outline = 3;
    d.part();
    box(d, 114, 44, 184, 48, linen, 4).depth(9);  // the mattress
    for (int i = 0; i < 23; ++i) {
        box(d, 115.0 + i * 3, 44.6, 116.0 + i * 3, 47.4, sky, 2).detail();
    }
    d.part();
    box(d, 80, 48, 186, 52, oak, 3).depth(9);
    for (int i = 0; i < 13; ++i) d.circle(in_room(84.0 + i * 8, 49.6), 7, gilt).detail();
    d.part();  // the folded sheet
    box(d, 114, 36, 122, 45, linen, 6).depth(8);
    for (const double y : {38.4, 40.8, 43.2})
        d.stroke(curve({in_room(114.6, y), in_room(118, y + 0.6), in_room(121.6, y)}), {1.6},
                 shaded(linen, 0.25))
            .detail();
    d.part();  // her feet are below here, and she has big ones
    const Shape& cover = box(d, 154, 36, 182, 45, patches[2], 3).depth(8);
    for (int i = 0; i < 42; ++i) {
        // Fourteen columns of three rows, each patch 2 by 3 units, which fills the quilt exactly
        // from 154 to 182 and from 36 to 45.
        const Point at = in_room(154.0 + i % 14 * 2, 36.0 + i / 14 * 3);
        // A pixel stays free on each side as a seam. Adding 2 for each row makes neighbours differ
        // both across and down: i = 15, column 1 of row 1, takes colour 3 and has colour 1 above
        // it.
        d.box(at.x + 1, at.y + 1, at.x + 31, at.y + 47, patches[(i % 14 + i / 14 * 2) % 4], 4)
            .detail()
            .on(cover);
        d.line_to(at + Point{6, 8}, at + Point{26, 8}, 1, cream).detail().on(cover);
    }
    for (const double x : {171.0, 177.0}) {
        d.part();
        d.blob({in_room(x, 45), in_room(x - 0.6, 41), in_room(x + 0.6, 38.4), in_room(x + 3, 38),
                in_room(x + 4.4, 41), in_room(x + 4, 45)},
               lit(iron, 0.25))
            .depth(7);
        // toe % 3 is zero for the two outer toes, so the two between them sit 0.4 higher, while
        // the radius goes from 10 down to 7.
        for (int toe = 0; toe < 4; ++toe)
            d.circle(in_room(x + 0.2 + toe * 1.2, 38.6 - (toe % 3 ? 0.4 : 0)), 10.0 - toe, lit(iron, 0.35))
                .depth(2);
    }
    d.part();
    // Painted after the mattress, so that it covers its end, which reaches to 184.
    box(d, 182, 32, 186, 52, oak, 5).depth(10);
    d.circle(in_room(184, 39), 18, gilt).depth(6);
    d.circle(in_room(184, 39), 8, night).detail();
}

}  // namespace bed

void breakfast(Drawing& d, const Moment&) {  // 288 x 416; its tray begins at 64,96
    // The legs start 10 above the tray's lower edge and are painted first, so the tray hides their
    // tops.
    for (const double x : {76.0, 244.0}) d.line_to({x, 150}, {x, 412}, 7, shaded(oak, 0.2)).flat();
    d.part();
    d.box(64, 96, 256, 160, oak, 6).depth(10);
    d.box(74, 108, 246, 116, gilt, 3).detail();
    d.part();  // an egg, who knows what those with the toast are up to
    d.blob({{92, 90}, {68, 70}, {72, 40}, {96, 10}, {120, 40}, {124, 70}, {100, 90}}, fur).depth(8);
    d.polygon({{66, 66}, {126, 66}, {116, 96}, {76, 96}}, sky, 4).depth(5);
    paint_eyes(d, {98, 42}, 10, 7, {0.4, 0.1});
    d.ellipse({98, 58}, 5, 3.4, ink).detail();
    // Four slices 25 apart stand on the tray's edge at y = 96. The last one ends at 237, within
    // the tray's 256.
    for (int i = 0; i < 4; ++i) {
        d.part();
        d.box(146.0 + i * 25, 50, 162.0 + i * 25, 96, honey, 4).depth(4);
        d.circle({151.0 + i * 25, 64}, 1.8, ink).detail();
        d.circle({157.0 + i * 25, 64}, 1.8, ink).detail();
        d.blob({{144.0 + i * 25, 52}, {154.0 + i * 25, 34}, {164.0 + i * 25, 52}}, night).flat();
    }
}

void snore(Drawing& d, const Moment& m) { paint_snore(d, m, {20, 230}, 3, 30); }

// The sizes of body and bed hold their stretch of the room at 16 pixels to a unit, so they change
// along with in_room. The eyelid has no size here, though its painter counts on blocks of 64.
const Table<Motif> pictures{
    {"sleepingbomb", sleeping_bomb, 1712, 800},
    {"bombeyelid", eyelid},
    {"quiltpatch", patch, 64, 64},
    {"bombbed", bed::paint, 1744, 400},
    {"bombbreakfast", breakfast, 288, 416},
    {"bombsnore", snore, 192, 256},
};

}  // namespace

}  // namespace art

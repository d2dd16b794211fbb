/*
 * Paints the outsized creatures and things of the wood as plain shapes, largely in cells of 32
 * pixels through at(), with pixels for radii and small offsets. The table at the end ties a name
 * and a picture size to a function, which gets the canvas and a Moment to read the wave, the frame
 * or the size from. Fixed coordinates have to fit that size: the snail's 1216 by 512 is 38 by 16
 * cells. Only giant_gnome and toadstool_stem measure themselves by the Moment's width and height.
 */
#include "game/stand_ins/art/ground.h"

// Who lives in the wood besides gnomes, and doesn't mind being run over.
namespace art {

namespace {

constexpr Color shell = rgb(206, 122, 62), slime = rgb(232, 206, 132), frog_green = rgb(104, 176, 82),
                tongue = rgb(240, 122, 142), toadstool_red = rgb(214, 84, 70),
                stem_cream = rgb(232, 220, 190), gnome_blue = rgb(64, 120, 168), fur = rgb(150, 104, 68),
                straw_fur = rgb(222, 186, 128), horn_wood = rgb(214, 160, 92);

void snail(Drawing& d, const Moment& m) {
    d.polygon({at(0, 16), at(1, 16), at(7, 13), at(30, 13), at(30, 9), at(36, 9), at(37, 9.4), at(37, 16)},
              slime, 6)
        .depth(16);
    d.part();
    const Shape& house = d.polygon({at(7, 15), at(7, 9), at(12, 4), at(14, 3), at(21, 3), at(23, 4),
                                    at(28, 9), at(30, 9), at(30, 13), at(27, 15)},
                                   shell, 8)
                             .depth(24);
    // One spiral in three strokes. 20 steps of 0.314 make a full turn and shrink the radius by
    // 1.7, just what the next ring starts with less: 5.2 to 3.5, 3.5 to 1.8, 1.8 to 0.1. A fourth
    // ring would get a negative radius.
    for (int ring = 0; ring < 3; ++ring) {
        std::vector<Point> turn;
        for (int i = 0; i <= 20; ++i) {
            const double angle = i * 0.314, radius = (5.2 - ring * 1.7 - i * 0.085);
            turn.push_back(at(17.5 - std::cos(angle) * radius, 9.4 - std::sin(angle) * radius * 0.9));
        }
        d.stroke(turn, std::vector<double>(turn.size(), 7), shaded(shell)).detail().on(house);
    }
    for (const double x : {33.2, 35.6}) {
        d.part();
        // The stalk ends at this point and the pupil is set off from it, so all three sway as one
        // while the stalk's foot stays put.
        const Point eye = at(x + 0.4 + 0.2 * m.wave(), 5.6);
        d.line_to(at(x, 9.4), eye, 8, slime);
        d.circle(eye, 21, cream);
        d.circle(eye + Point{-7, -6}, 8, ink).detail();  // it looks back, at who ran over it
    }
    d.line_to(at(34.6, 13.2), at(36.6, 13), 3, shaded(slime, 0.5)).detail();
}

void frog(Drawing& d, const Moment& m) {
    d.polygon({at(1, 13), at(11, 8), at(17, 8), at(21, 4), at(30, 4), at(30, 13)}, frog_green, 2).depth(20);
    d.part();
    d.polygon({at(4, 13), at(9, 9.6), at(14, 10), at(15, 13)}, shaded(frog_green, 0.12), 20).depth(10);
    for (const double x : {6.5, 9.5, 12.5}) d.ellipse(at(x + 1, 12.9), 36, 11, frog_green);
    d.part();
    d.polygon({at(21, 8.2), at(30, 8), at(30, 12), at(22, 11.6)}, cream, 16).flat();
    d.part();
    for (const double x : {23.4, 27.6}) {
        // A radius of 40 pixels is 1.25 cells, so the lids end about level with the flat top of
        // the head at 4.
        d.circle(at(x, 5.2), 40, frog_green);
        d.circle(at(x, 5.1), 29, cream).flat();
        d.ellipse(at(x + 0.35, 5.1 + 0.1 * m.wave()), 13, 20, ink).detail();
    }
    d.part();
    // Starts 2 cells inside the head, which ends at 30, so that no gap shows at the mouth. The
    // round tip reaches about 71.5 of the picture's 72 cells.
    d.polygon({at(28, 8), at(70, 8), at(70, 10), at(28, 10)}, tongue, 14).depth(10);
    d.line_to(at(30, 8.5), at(69, 8.5), 4, lit(tongue, 0.5)).detail();
    d.circle(at(70.4, 9), 34, tongue).depth(10);
}

void fly(Drawing& d, const Moment& m) {
    // Side mirrors both the place and the tilt about the middle at 48, while the wave is the same
    // for both, so the wings beat together.
    for (const double side : {-1.0, 1.0})
        d.ellipse({48 + side * 20, 26 + m.wave() * 6}, 20, 9, ice, side * 25).see_through(0.75);
    d.part();
    d.ellipse({48, 44}, 17, 13, slate);
    paint_eyes(d, {50, 38}, 10, 7, {-1, 0.3});
    d.stroke(curve({{40, 51}, {48, 47}, {56, 51}}), {1.6, 1.6}, cream).detail();
}

// Toadstools as wide as a house: the cap is run on, the stem stands behind the road below.
void toadstool_cap(Drawing& d, const Moment& m) {
    // The frames are three colours of the same cap, not steps of a movement.
    const Color paint = std::array{toadstool_red, orchid, honey}[std::size_t(m.frame) % 3];
    d.polygon({at(0.2, 4.6), at(23.8, 4.6), at(20, 5.9), at(4, 5.9)}, shaded(stem_cream, 0.12), 10).depth(8);
    for (int gill = 0; gill < 17; ++gill)
        d.line_to(at(2 + gill * 1.25, 4.8), at(5 + gill * 0.87, 5.7), 2.4, shaded(stem_cream, 0.4)).detail();
    d.part();
    // Comes after the gills and reaches down to 5, so it covers their upper ends at 4.8.
    const Shape& cap =
        d.polygon({at(0, 3), at(6, 0), at(18, 0), at(24, 3), at(24, 5), at(0, 5)}, paint, 3).depth(22);
    for (const auto& [x, y, size] : {std::array{3.6, 3.3, 26.0},
                                     {8.0, 1.9, 36.0},
                                     {12.8, 3.6, 25.0},
                                     {16.6, 1.7, 34.0},
                                     {21.0, 3.5, 23.0}})
        d.ellipse(at(x, y), size, size * 0.72, cream).flat().on(cap);
}

void toadstool_stem(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    // Goes 8 pixels beyond the picture at top and bottom, more than its roundness of 6, so that
    // the rounded corners don't show where the stem meets what is above and below.
    d.polygon({{38, -8}, {w - 38, -8}, {w - 30, h * 0.6}, {w - 6, h + 8}, {6, h + 8}, {30, h * 0.6}},
              stem_cream, 6)
        .depth(18);
    d.part();
    // The door is measured from the bottom and the window from the top, so another height moves
    // them apart but keeps the door at the ground.
    d.ellipse({w / 2, h - 58}, 25, 52, cocoa).depth(5);  // somebody lives in it
    d.circle({w / 2 + 14, h - 54}, 4, honey).detail();
    d.circle({w / 2, 74}, 20, lemon);
    d.line_to({w / 2 - 19, 74}, {w / 2 + 19, 74}, 2, cocoa).detail();
    d.line_to({w / 2, 55}, {w / 2, 93}, 2, cocoa).detail();
}

// The garden's own gnomes have grown. One runs over their hats, whose brims lie 4 cells beside the steep
// part.
void giant_gnome(Drawing& d, const Moment& m) {
    // A hat is two brims of 4 cells, a flat tip of 2 and two slopes as wide as they are high, so
    // 10 cells come off before halving. A width of 576 is 18 cells: steep is 4, brim 6 and the
    // middle 9. Widths of 768 and 960 give 7 and 10, the numbers in the names of the pictures.
    const double cells = m.width / 32, steep = (cells - 10) / 2, brim = steep + 2, low = m.height / 32,
                 x = cells / 2;
    const Color hat = steep < 5 ? honey : steep < 8 ? gnome_blue : toadstool_red;
    const Color coat = steep < 5 ? gnome_blue : steep < 8 ? toadstool_red : moss;
    d.polygon({at(0, brim), at(cells, brim), at(cells, low), at(0, low)}, coat).depth(24);
    d.part();
    // The face hangs on x and brim with fixed sizes, so it is the same on all three gnomes; only
    // the beard's tip goes by steep.
    d.polygon({at(x - 5, brim), at(x + 5, brim), at(x + 5, brim + 2.5), at(x - 5, brim + 2.5)}, skin, 10)
        .depth(10);
    d.part();
    d.blob(
         {at(x - 6, brim + 0.8), at(x - 3, brim + 2), at(x, brim + 1.6), at(x + 3, brim + 2),
          at(x + 6, brim + 0.8), at(x + 5, brim + 4.5), at(x, brim + 5 + steep * 0.4), at(x - 5, brim + 4.5)},
         cream)
        .depth(14);
    d.part();
    for (const double side : {-1.0, 1.0}) {
        const Point eye = at(x + side * 2.2, brim + 0.9);
        d.circle(eye, 19, cream);
        d.circle(eye + Point{0, -7 + 2 * m.wave()}, 8, ink).detail();  // it looks up, at who is on its hat
    }
    d.circle(at(x, brim + 1.7), 27, rose).depth(6);
    d.part();
    // Drawn after the face, because its lower rim at brim + 0.5 has to cover the tops of the eyes.
    const Shape& cone =
        d.polygon({at(0, brim), at(4, steep), at(4 + steep, 0), at(6 + steep, 0), at(6 + 2 * steep, steep),
                   at(cells, brim), at(cells, brim + 0.5), at(0, brim + 0.5)},
                  hat, 2)
            .depth(24);
    // At this height the brim's edge is at x 2.2, so a band from 3 stays inside the hat.
    d.line_to(at(3, steep + 0.9), at(cells - 3, steep + 0.9), 9, shaded(hat)).detail().on(cone);
}

// He blows the alphorn, and whoever runs down it is the note.
void marmot(Drawing& d, const Moment& m) {
    // One breath for two things: the cheek grows by 8 pixels times the wave, and the pupil rises
    // by as much.
    const double puff = 0.25 * m.wave();
    d.polygon({at(0, 10), at(8, 2), at(12, 0), at(16, 0), at(19, 3), at(23, 5), at(22, 10.6), at(0, 10.6)},
              fur, 2)
        .depth(26);
    d.part();
    d.blob({at(9, 11), at(10, 7), at(14, 6), at(19, 7), at(20, 11)}, straw_fur).depth(10);
    d.part();
    d.ellipse(at(10.6, 2.4), 26, 30, shaded(fur, 0.5));  // an ear
    d.part();
    d.circle(at(16.4, 3.7), 48 + 32 * puff, lit(fur, 0.25)).depth(10);  // a cheek full of air
    d.part();
    d.circle(at(14.3, 2), 21, cream);
    d.circle(at(14.6, 2 - puff), 9, ink).detail();
    d.part();
    d.ellipse(at(18.6, 6.6), 70, 22, fur, 25).depth(8);  // and a paw that holds it
}

void alphorn(Drawing& d, const Moment&) {
    const Shape& horn = d.polygon({at(0, 0), at(52, 26), at(56, 26), at(60, 24), at(66, 18), at(68, 18),
                                   at(68, 25.5), at(63, 29), at(54, 29), at(49, 27.5), at(0, 1.5)},
                                  horn_wood, 2)
                            .depth(22);
    // The top of the tube falls 1 cell for every 2 along, from (0, 0) to (52, 26), so x / 2 puts
    // each ring's upper end right on it. Whoever bends the horn must change this too.
    for (const double x : {6.0, 14.0, 22.0, 30.0, 38.0, 46.0})
        d.line_to(at(x, x / 2), at(x - 0.6, x / 2 + 3), 13, straw_fur).detail().on(horn);
    d.part();
    d.polygon({at(66.6, 18), at(68, 18), at(68, 25.5), at(66.6, 26.4)}, toadstool_red, 2)
        .depth(6);                               // the rim of its bell
    for (const double x : {56.0, 59.5, 63.0}) {  // with edelweiss painted on it
        const Point heart = at(x, 27.2 - (x - 56) * 0.35);
        // Petals of radius 9 that lie 15 out leave a hole of 6 in the middle, which the heart
        // closes; it must come after them.
        for (int leaf = 0; leaf < 6; ++leaf) d.circle(heart + towards(leaf * 60) * 15, 9, cream).flat();
        d.circle(heart, 9, honey).flat();
    }
}

// The post office gets letters from giants, too.
void letter(Drawing& d, const Moment&) {
    const Color paper = mix(cream, straw_fur, 0.25);
    d.polygon({at(4, 9), at(13, 0), at(15, 0), at(24, 9), at(24, 10), at(4, 10)}, shaded(paper, 0.16), 2)
        .depth(14);  // its open flap
    d.circle(at(14, 2.6), 38, toadstool_red).depth(10);
    d.line_to(at(13.5, 2.6), at(14.5, 2.6), 4, shaded(toadstool_red)).detail();
    d.part();
    // Comes after the flap and hides its lowest cell, from 9 to 10, as if the flap were folded out
    // from behind.
    const Shape& front = d.polygon({at(0, 9), at(28, 9), at(28, 12.2), at(0, 12.2)}, paper, 3).depth(12);
    for (int stripe = 0; stripe < 28; ++stripe)
        d.line_to(at(stripe + 0.7, 9), at(stripe + 0.3, 9.5), 9, stripe % 2 ? toadstool_red : gnome_blue)
            .flat()
            .on(front);
    for (const double y : {10.3, 10.9, 11.5})
        d.line_to(at(9, y), at(17 - y * 0.3, y), 5, gnome_blue).detail();
    d.part();
    // The stamp is in pixels, unlike the rest of the letter: 768 is cell 24, within the front's
    // 28.
    d.box(768, 316, 848, 376, mint, 2).depth(4);
    d.polygon({{784, 364}, {808, 326}, {832, 364}}, toadstool_red).flat();
}

void paper_plane(Drawing& d, const Moment&) {
    const Color paper = mix(cream, ice, 0.4);
    for (const auto& [x, y, wide] :
         {std::array{6.0, 7.2, 5.4}, {11.4, 7.2, 5.0}, {12.6, 4.8, 4.0}}) {  // parcels prop it up
        // The parcels end at 292, 4 pixels below the picture, so that their lower corners of 3
        // aren't seen and they stand flat.
        d.box(x * 32, y * 32, (x + wide) * 32, 292, x < 7 || y < 5 ? horn_wood : fur, 3).depth(10);
        d.line_to(at(x + wide / 2, y), at(x + wide / 2, 9.1), 6, toadstool_red).detail();
        d.part();
    }
    d.polygon({at(0, 9), at(18, 0), at(16.4, 4.4), at(3, 9.1)}, shaded(paper, 0.25), 2).depth(8);
    d.part();
    // Shares its upper edge with the darker wing before it and covers part of that, which leaves a
    // shaded strip below.
    d.polygon({at(0, 9), at(18, 0), at(7, 7.4)}, paper, 2).depth(6);
}

// Name, painter, width and height in pixels. A new size of gnome needs only a line here: 320 plus
// 64 for each cell of steep makes its width.
const Table<Motif> pictures{
    {"gnomewood_giantletter", letter, 896, 384},       {"gnomewood_paperplane", paper_plane, 576, 288},
    {"gnomewood_giantmarmot", marmot, 768, 352},       {"gnomewood_alphorn", alphorn, 2176, 960},
    {"gnomewood_giantgnome4", giant_gnome, 576, 320},  {"gnomewood_giantgnome7", giant_gnome, 768, 512},
    {"gnomewood_giantgnome10", giant_gnome, 960, 704}, {"gnomewood_giantcap", toadstool_cap, 768, 192},
    {"gnomewood_giantstem", toadstool_stem, 192, 256}, {"gnomewood_giantsnail", snail, 1216, 512},
    {"gnomewood_giantfrog", frog, 2304, 416},          {"gnomewood_hopefulfly", fly, 96, 72},
};

}  // namespace

}  // namespace art

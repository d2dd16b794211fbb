/*
 * Paints a building site in five separate pictures: a crane's girder with its cabin, a mast, a
 * crew at lunch, a house cut into square pieces, and a digger. Girder and digger are laid out in
 * room coordinates, each from its own origin, while the others count in pixels from their corner.
 * Within a picture the order of calls is the order of layers. Mast, crew, house and digger read
 * the Moment, for their size, their movement or the piece to be shown.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A house is to be pulled down. It knows, since the crane that does it stands before its eyes. The crew has
// lunch on the girder, and one tenant hasn't read the letter.
namespace art {

namespace {

constexpr Color paint = rgb(250, 190, 70), steelwork = rgb(206, 138, 58), plaster = rgb(232, 176, 158),
                brickwork = rgb(188, 104, 104), rubber = rgb(52, 46, 70), glass = rgb(176, 214, 236);

// The girder: what is run on is one long box with struts.

constexpr half::InRoom on_crane{30, 8};

// Each bay is a tent of two lines, from the lower edge up to the middle and down again, and its
// right foot is the next one's left, so the zigzag has no gaps. The height is in pixels. The
// division has to be done in doubles, since whole numbers would put each left foot at the start.
void struts(Drawing& d, Point from, Point to, double high, int many) {
    for (int i = 0; i < many; ++i) {
        const Point left = blend(from, to, double(i) / many), right = blend(from, to, (i + 1.0) / many),
                    middle = blend(left, right, 0.5);
        d.line_to(left + Point{0, high - 4}, middle + Point{0, 5}, 2.6, steelwork).flat();
        d.line_to(middle + Point{0, 5}, right + Point{0, high - 4}, 2.6, steelwork).flat();
    }
}

void crane(Drawing& d, const Moment&) {
    d.outline = 2;
    d.part();
    d.polygon({on_crane(32, 20), on_crane(46, 20), on_crane(58, 14), on_crane(78, 14), on_crane(78, 16),
               on_crane(58, 16), on_crane(58, 22), on_crane(32, 22)},
              rubber, 1)
        .flat();
    // Low run, high run, and the level stretch under the ramp, 14, 20 and 12 units long. The bays
    // are chosen to come out at about one and a half units each.
    struts(d, on_crane(32, 20), on_crane(46, 20), 32, 9);
    struts(d, on_crane(58, 14), on_crane(78, 14), 32, 13);
    struts(d, on_crane(46, 20), on_crane(58, 20), 32, 8);
    // Posts fill the wedge under the ramp, which climbs 6 units in 12, hence the half: at 52 the
    // top is 20 - 3 = 17.
    for (const double x : {49.0, 52.0, 55.0})
        d.line_to(on_crane(x, 20 - (x - 46) / 2), on_crane(x, 22), 3, steelwork).flat();
    d.part();
    d.stroke({on_crane(32, 20.2), on_crane(46, 20.2), on_crane(58, 14.2), on_crane(78, 14.2)}, {4, 4, 4, 4},
             paint);
    d.stroke({on_crane(32, 21.8), on_crane(58, 21.8)}, {4, 4}, paint);
    d.stroke({on_crane(58, 15.8), on_crane(78, 15.8)}, {4, 4}, paint);
    d.part();  // where the driver would sit
    const Shape& cabin = on_crane.box(d, 37, 15, 42, 19, paint, 5).depth(6);
    on_crane.box(d, 37.6, 15.6, 41.4, 17.6, glass, 3).flat().on(cabin);
    paint_text(d, "LUNCH", on_crane(37.7, 17.85), 13, ink);
    d.part();  // what they drink from
    on_crane.box(d, 66, 11.6, 68, 14, teal, 4).depth(5);
    on_crane.box(d, 66.2, 11, 67.8, 12, cream, 3).flat();
}

void mast(Drawing& d, const Moment& m) {
    d.outline = 2;
    for (const double x : {8.0, m.width - 8}) d.line_to({x, 0}, {x, m.height}, 5, steelwork).flat();
    // One round goes across in 22 pixels and back in another 22, so the next begins where it
    // ended. The last may run past the lower edge, and so any height is filled.
    for (double y = 6; y < m.height; y += 44) {
        d.line_to({8, y}, {m.width - 8, y + 22}, 3, steelwork).flat();
        d.line_to({m.width - 8, y + 22}, {8, y + 44}, 3, steelwork).flat();
    }
}

// Eight of them, side by side, with their legs in the air. Somebody always takes a photograph of that.
void lunch(Drawing& d, const Moment& m) {
    constexpr Color shirts[] = {teal, rose, moss, sea, cream, grape, rust, steel};
    // Each of the crew has 76 pixels, and eight times that is the picture's width of 608. The
    // shirts are picked by the same number, so a ninth guest needs a ninth shirt.
    for (int who = 0; who < 8; ++who) {
        // The number of the person goes into both waves, which keeps the row from moving in step.
        // Swing moves the feet alone; chew is added to head, hat and eyes together, or the face
        // would come apart.
        const double x = 30 + who * 76, swing = m.wave(1, who * 0.3) * 5, chew = m.wave(2, who * 0.2);
        for (const double leg : {-9.0, 9.0}) {
            d.part();
            d.stroke({{x + leg, 66}, {x + leg + 3, 90}, {x + leg + swing, 118}}, {8, 7, 6}, slate);
            d.ellipse({x + leg + swing + 4, 120}, 11, 6, rubber);
        }
        d.part();
        d.blob({{x - 19, 34}, {x + 19, 34}, {x + 21, 72}, {x - 21, 72}}, shirts[who]).depth(5);
        d.part();
        d.circle({x, 20 + chew}, 15, who % 3 ? skin : tan).depth(4);
        d.polygon({{x - 20, 14 + chew}, {x - 13, chew}, {x + 13, chew}, {x + 22, 14 + chew}}, tan, 5).flat();
        for (const double eye : {-5.0, 6.0}) d.circle({x + eye, 20 + chew}, 2, ink).detail();
        if (who % 2) d.box(x + 6, 38, x + 30, 48, honey, 4).flat();  // a sandwich
    }
}

// Thirty-odd pieces of a house, each of them a block. Its eyes are on the ball.
void condemned(Drawing& d, const Moment& m) {
    constexpr int across = 6;
    // Each frame draws the entire house and pushes it so that one 64 pixel square of it lies at
    // the corner. Frame 8 is column 2 of row 1, so the house moves 128 left and 64 up. Nothing
    // else here may depend on the frame, or neighbouring pieces wouldn't fit.
    d.place = d.place.at({-64.0 * (m.frame % across), -64.0 * (m.frame / across)});
    d.outline = 0;
    const Shape& wall = d.box(-20, -20, 404, 660, plaster).detail();
    // Odd rows start 24 pixels in, half a brick. Only bricks whose number from scatter is above
    // 0.72 are drawn, and that number comes from the place alone, so a brick cut by two pieces is
    // there in both.
    for (double y = 0; y < 640; y += 32)
        for (double x = (int(y) / 32 % 2) * 24; x < 384; x += 48)
            if (scatter(int(x + y * 3)) > 0.72)
                d.box(x + 2, y + 2, x + 44, y + 28, shaded(plaster, 0.1), 3).detail().on(wall);
    d.box(0, 0, 384, 26, brickwork).detail();
    for (double y : {64.0, 380.0, 470.0})
        for (double x : {30.0, 154.0, 278.0}) {
            // The lower rows leave out the middle window; the door reaches up to 482 and would run
            // into the one at 470.
            if (y > 100 && x == 154) continue;
            d.box(x - 6, y - 6, x + 82, y + 70, lit(plaster), 4).detail();
            d.box(x, y, x + 76, y + 64, x > 200 ? rgb(255, 224, 150) : shaded(plaster, 0.5), 3).detail();
            d.line_to({x + 38, y}, {x + 38, y + 64}, 4, lit(plaster)).detail();
        }
    for (const double x : {104.0, 280.0}) {
        d.ellipse({x, 232}, 66, 74, ink).detail();
        d.ellipse({x, 232}, 60, 68, cream).detail();
        d.circle({x - 34, 258}, 17, ink).detail();  // down there, to the left
        // Outer is the height of the brow's left end and inner that of its right end, for either
        // eye. Left brow 172 to 132, right brow 132 to 172: both are high towards the nose, and
        // the house looks worried.
        const double outer = x < 200 ? 172 : 132, inner = 304 - outer;
        d.polygon({{x - 70, outer}, {x + 66, inner}, {x + 66, inner + 16}, {x - 70, outer + 16}}, brickwork,
                  4)
            .detail();
    }
    d.ellipse({192, 566}, 56, 84, ink).detail();  // its door
    d.ellipse({192, 574}, 46, 74, brick).detail();
    d.ellipse({192, 632}, 34, 26, rose).detail();
    d.stroke({{356, 176}, {364, 200}, {356, 212}, {348, 200}, {356, 176}}, {4, 4, 4, 4, 4}, sky).detail();
    // The outline was set to 0 above, so the edges are drawn by hand. The bottom gets none.
    d.line_to({0, 0}, {0, 640}, 4, ink).detail();
    d.line_to({384, 0}, {384, 640}, 4, ink).detail();
    d.line_to({0, 0}, {384, 0}, 4, ink).detail();
}

// It has found something to eat already.
void digger(Drawing& d, const Moment& m) {
    constexpr half::InRoom at_digger{142, 26};
    d.outline = 2;
    const double nod = m.wave() * 2;
    d.part();
    d.stroke({at_digger(166, 41), at_digger(162, 29), at_digger(148, 33), at_digger(147.6, 39)},
             {15, 13, 11, 9}, paint);
    d.line_to(at_digger(163, 38), at_digger(161.6, 32), 3, smoke);
    d.part();  // jaws
    footing(d,
            {at_digger(146, 40), at_digger(150, 40), at_digger(150, 45), at_digger(146, 45),
             at_digger(145.7, 42)},
            steelwork, 3)
        .depth(5);
    // Four teeth, from 146 to 149.
    for (double x = 146; x < 149.6; x += 1)
        footing(d, {at_digger(x, 44.2), at_digger(x + 0.9, 44.2), at_digger(x + 0.45, 45)}, smoke, 1).flat();
    paint_eyes(d, at_digger(148, 41.4), 12, 9, {-0.3, 0.3 + nod * 0.1});
    d.part();
    at_digger.box(d, 160, 43, 174, 46, rubber, 14).depth(4);
    for (double x = 161.6; x < 174; x += 2.2) d.circle(at_digger(x, 44.6), 12, slate).flat();
    d.part();
    // The body comes after the arm and hides where it begins, at (166, 41).
    at_digger.box(d, 160, 40, 174, 43.4, paint, 4).depth(6);
    at_digger.box(d, 161, 40.6, 165.6, 42.6, glass, 3).flat();
    for (double y = 41; y < 43; y += 0.8)
        d.line_to(at_digger(169, y), at_digger(172.6, y), 2, steelwork).detail();
}

// The size belongs to the drawing: 608 is room for exactly eight people. Mast and house name none;
// the mast asks the Moment for its measures.
const Table<Motif> pictures{
    {"city_crane", crane, 800, 256}, {"city_cranemast", mast},          {"city_girderlunch", lunch, 608, 128},
    {"city_condemned", condemned},   {"city_digger", digger, 544, 320},
};

}  // namespace

}  // namespace art

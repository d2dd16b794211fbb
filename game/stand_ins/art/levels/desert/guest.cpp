/*
 * Paints the pieces of a dinner in the desert: the diner with bib and cutlery, his laid cloth, the
 * pepper half of a cruet, a cardboard pillar and a frame of laths. Diner, cloth and cruet place
 * their shapes by room coordinates through an InRoom origin, while pillar and laths scale with the
 * width and height in the Moment. The diner alone changes with time: the frame chooses between
 * calm and robbed, and the waves move him once he is robbed.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Who is eating the West sits at the foot of the lasagne. The pillar is his salt.
namespace art {

namespace {

constexpr Color green = rgb(132, 186, 96), cloth = rgb(248, 238, 220);

void napkin(Drawing& d, half::InRoom at) {
    d.part();
    const Shape& bib = d.polygon(at({{38, 55.4}, {50, 55.4}, {53, 62}, {35, 62}}), cloth, 8).depth(10);
    // The row height is half of 3.2, so fmod gives 0.6 and 2.2 in turn: rows start at x 34.6, then
    // 36.2, then 34.6 again. That shift by one square makes the check, and a new square size needs
    // the 3.2 changed with it.
    for (double y = 55; y < 62; y += 1.6)
        for (double x = 34 + std::fmod(y, 3.2); x < 54; x += 3.2)
            at.box(d, x, y, x + 1.6, y + 1.6, mix(red, cloth, 0.3), 0).detail().on(bib);
}

// The lift is taken off every y here, handle, prongs, blade and fingers alike, so the fist rises
// in one piece. Anything added must subtract it too, or it stays behind on the table.
void fist(Drawing& d, half::InRoom at, double x, bool fork, double up) {
    d.part();
    d.line_to(at(x, 60 - up), at(x, 49 - up), 7, steel);
    if (fork) {
        d.line_to(at(x - 1.2, 49 - up), at(x + 1.2, 49 - up), 6, steel);
        for (const double prong : {-1.2, 0.0, 1.2})
            d.line_to(at(x + prong, 49 - up), at(x + prong, 45 - up), 5, steel);
    } else {
        d.polygon(at({{x - 0.5, 50 - up}, {x - 0.5, 44 - up}, {x + 1.3, 45.4 - up}, {x + 1.3, 50 - up}}),
                  smoke, 5)
            .depth(4);
    }
    for (int finger = 0; finger < 4; ++finger) {
        d.part();
        d.ellipse(at(x, 56.4 + finger * 1.1 - up), 24, 10, green).depth(5);
    }
}

void guest(Drawing& d, const Moment& m) {
    constexpr half::InRoom at{22, 36};
    const bool robbed = m.frame > 0;
    // Zero while he is calm. It is added both to the tip of the stalk and to the ball on it, which
    // keeps the two joined, and it has the same sign on both sides, so they lean together.
    const double shake = robbed ? m.wave(2) * 0.25 : 0;
    d.part();  // his shoulders
    d.blob({at(27, 63), at(28, 56), at(36, 53), at(52, 53), at(60, 56), at(61, 63)}, grape).depth(16);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.stroke(curve({at(44 + side * 5, 44), at(44 + side * 7, 40), at(44 + side * 9 + shake, 38.6)}),
                 {8, 6}, green)
            .depth(3);
        d.circle(at(44 + side * 9.2 + shake, 38.4), 16, robbed ? red : honey).depth(5);
    }
    d.part();
    d.blob({at(32.6, 49), at(35, 43.4), at(44, 41), at(53, 43.4), at(55.4, 49), at(51.6, 56.4), at(44, 58.4),
            at(36.4, 56.4)},
           robbed ? mix(green, red, 0.35) : green)
        .depth(18);
    d.part();
    paint_eyes(d, at(44, 47.4), 112, robbed ? 46 : 40, robbed ? Point{-0.7, 0.6} : Point{0.7, -0.2});
    // The lids end at y 47, just above the eyes' centre at 47.4, and so leave them half shut.
    if (!robbed)  // he savours it
        for (const double eye : {37.0, 51.0}) {
            d.part();
            at.box(d, eye - 3.1, 43.8, eye + 3.1, 47, shaded(green, 0.15), 14).depth(5);
        }
    d.part();
    const Shape& mouth = d.ellipse(at(44, 53.4), robbed ? 84 : 96, robbed ? 50 : 38, brick).flat();
    d.ellipse(at(44, 56), 60, 24, rose).detail().on(mouth);
    for (const double tooth : {42.2, 44.1})
        at.box(d, tooth, 50, tooth + 1.7, 52.8, cream, 5).depth(3).on(mouth);
    napkin(d, at);
    // For a wave between -1 and 1 the lift runs from 0.2 to 1.8. The opposite signs bring one fist
    // down while the other goes up, and both rest at 0 when he is calm.
    fist(d, at, 27.6, true, robbed ? 1 + m.wave() * 0.8 : 0);
    fist(d, at, 60.4, false, robbed ? 1 - m.wave() * 0.8 : 0);
    paint_speech(d, robbed ? "MY SALT!" : "NEEDS SALT.", at(57, 44.4), robbed ? 32 : 24, at(51, 52));
}

// The plain is his table; the wedge at its end turns whoever has broken the pillar.
void table(Drawing& d, const Moment&) {
    constexpr half::InRoom at{3, 50};
    d.part();
    const Shape& spread = footing(d, at({{3, 62}, {84, 62}, {84, 66}, {3, 66}}), cloth, 3).depth(8);
    // A square is painted where column and row add up to an odd number: column 1 of row 0, from x
    // 6 to 9, then column 0 of row 1, below it to the left. The 27 columns of 3 fill the cloth
    // from 3 to 84, so a wider cloth needs more of them.
    for (int i = 0; i < 27; ++i)
        for (int row = 0; row < 3; ++row)
            if ((i + row) % 2)
                at.box(d, 3 + i * 3.0, 62.3 + row * 1.3, 6 + i * 3.0, 63.6 + row * 1.3, mix(red, cloth, 0.2),
                       0)
                    .detail()
                    .on(spread);
    d.part();  // a place card
    at.box(d, 23.2, 62.6, 29, 65, cream, 3).depth(4);
    paint_centred(d, "SALT", at(26.1, 63.1), 20, brick);
    d.part();
    const Shape& cheese = footing(d, at({{3, 51}, {14, 62}, {3, 62}}), honey, 5).depth(10);
    for (const auto& hole : {Point{5, 56}, {8.6, 59.6}, {4.6, 60}, {7, 57}})
        d.ellipse(at(hole.x, hole.y), 13, 10, shaded(honey, 0.28)).detail().on(cheese);
}

// The other half of the set, and where the pillar stands
void cruet(Drawing& d, const Moment&) {
    constexpr half::InRoom at{18, 54};
    d.part();
    d.stroke({at(23, 61), at(23, 54.8), at(22.4, 54.4)}, {4}, steel);
    d.part();
    d.blob({at(19.4, 61.4), at(19.6, 58.6), at(20, 57.4), at(19.8, 56), at(21, 55), at(22.2, 56),
            at(22, 57.4), at(22.4, 58.6), at(22.6, 61.4)},
           bark)
        .depth(7);
    d.part();
    at.box(d, 18.4, 60.6, 27.8, 62, steel, 4).depth(4);
    paint_centred(d, "PEPPER", at(20.8, 60.85), 11, cream);
}

// What stood for the pillar, two rooms before
void cardboard(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.part();
    d.box(w * 0.04, h * 0.02, w * 0.96, h * 0.1, smoke, 8).depth(9);
    d.part();
    const Shape& shaft = d.box(w * 0.12, h * 0.1, w * 0.88, h * 0.92, smoke, 3).depth(16);
    for (const double x : {0.26, 0.42, 0.58, 0.74})
        d.line_to({w * x, h * 0.1}, {w * x, h * 0.92}, 3, steel).detail().on(shaft);
    d.part();
    d.box(w * 0.04, h * 0.92, w * 0.96, h * 0.99, smoke, 8).depth(9);
    d.part();
    paint_eyes(d, {w * 0.5, h * 0.64}, w * 0.2, w * 0.16, {0.6, 0.2});
    d.part();
    d.ellipse({w * 0.5, h * 0.8}, w * 0.26, h * 0.06, brick).flat();
    for (const double x : {0.34, 0.46, 0.58})
        d.box(w * x, h * 0.745, w * (x + 0.1), h * 0.785, cream, 3).flat();
    // The strips keep their place when the picture is resized, but their length of 20 to 22 is in
    // plain units and does not scale.
    for (const double x : {0.14, 0.8})  // one sees how it is made
        d.polygon({{w * x, h * 0.14}, {w * x + 22, h * 0.13}, {w * x + 20, h * 0.155}, {w * x, h * 0.165}},
                  lemon, 2)
            .detail();
    paint_centred(d, "THIS SIDE UP", {w * 0.5, h * 0.3}, w * 0.075, tan);
}

void laths(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    for (const auto& [from, to] : {std::pair{Point{0.2, 0.05}, Point{0.2, 1}},
                                   {Point{0.8, 0.05}, Point{0.8, 1}},
                                   {Point{0.2, 0.1}, Point{0.8, 0.5}},
                                   {Point{0.8, 0.55}, Point{0.2, 0.95}},
                                   {Point{0.2, 0.06}, Point{0.8, 0.06}},
                                   {Point{0.2, 0.52}, Point{0.8, 0.52}}}) {
        d.part();
        // Six units off the second end keep the feet of the uprights, at the full height, inside
        // the picture. The crosspieces get it as well and end six higher on the right.
        d.line_to({from.x * w, from.y * h}, {to.x * w, to.y * h - 6}, 7, tan).depth(3);
    }
}

const Table<Motif> pictures{{"desert_guest", guest},
                            {"desert_laidtable", table},
                            {"desert_cruet", cruet},
                            {"desert_cardboard", cardboard},
                            {"desert_laths", laths}};

}  // namespace

}  // namespace art

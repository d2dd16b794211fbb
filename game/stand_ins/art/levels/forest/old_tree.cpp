/*
 * Draws an old tree in four pictures: awake, his leafy crown, the inside of his throat, and his
 * face asleep. The table at the end pairs a name with a function, and each function builds its
 * picture from nothing on the Drawing it is given, while Moment supplies the sway. The functions
 * share no state, but their numbers lie on one room grid, so eyes and lids, or throat and cover,
 * meet only as long as the coordinates in separate functions agree. A base shape comes before its
 * details, because they take it by reference.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// An old tree, run over while he sleeps, and run through when he doesn't. At half his size, like the room
namespace art {

namespace {

// Turns room coordinates into points of the drawing. Pictures that need another pair of numbers
// declare their own, and asleep() hides this one under the same name. Only positions go through
// it: sizes and line widths are handed to the Drawing as they are.
constexpr half::InRoom in{20, 0};

constexpr Color wood = rgb(146, 96, 62), hair = rgb(92, 150, 70), throat = rgb(122, 44, 52),
                red = rgb(214, 84, 70), tooth = rgb(246, 236, 206);

// The bark on both sides of his throat
std::vector<Point> head() {
    return {in(46, 58), in(46, 46), in(54, 38), in(60, 38), in(62, 40), in(70, 40),
            in(70, 34), in(74, 30), in(80, 30), in(80, 32), in(62, 50), in(46, 50)};
}

// Places 46 short strokes by their number alone: a scatter of 0 lands on from_x, and 1 would land
// on to_x. No Moment comes in, so the bark doesn't move with the sway. The rectangle needn't
// follow the outline, because on() ties each stroke to its shape.
void bark_lines(Drawing& d, const Shape& bark, double from_x, double to_x, double from_y, double to_y) {
    for (int line = 0; line < 46; ++line) {
        const double x = from_x + (to_x - from_x) * scatter(line, 1),
                     y = from_y + (to_y - from_y) * scatter(line, 2);
        d.stroke(curve({in(x, y), in(x + 0.5, y + 1.6), in(x - 0.2, y + 3.4)}), {2}, shaded(wood, 0.4))
            .detail()
            .on(bark);
    }
}

void crown(Drawing& d, const Moment& m) {  // behind who runs over him
    constexpr half::InRoom up{60, 4};
    const double wind = 0.2 * m.wave();
    // The first entry spells out std::array so that the type of the list can be deduced; the
    // others follow it. The entry at x 92 is also the one picked for the lighter shading below.
    // That test compares exactly, and works because the wind is added later and never changes x
    // itself, so moving this circle means changing both numbers.
    for (const auto& [x, y, size] : {std::array{68.0, 27.0, 100.0},
                                     {76.0, 18.0, 128.0},
                                     {88.0, 13.0, 134.0},
                                     {101.0, 15.0, 136.0},
                                     {111.0, 23.0, 110.0},
                                     {92.0, 25.0, 170.0}})
        d.circle(up(x + wind, y), size, shaded(hair, x == 92 ? 0.1 : 0.2)).depth(16);
    // Every ninth leaf is red, counting from 0: numbers 0, 9, 18 and so on up to 63, eight of the
    // 70. The different second arguments keep a leaf's x, y and tilt from being the same number.
    for (int leaf = 0; leaf < 70; ++leaf) {
        const Point spot = up(68 + 42 * scatter(leaf, 3) + wind, 10 + 19 * scatter(leaf, 4));
        d.ellipse(spot, 13, 6, leaf % 9 ? hair : red, 60 * scatter(leaf) - 30).detail();
    }
}

void gullet(Drawing& d, const Moment&) {
    constexpr half::InRoom down{46, 30};
    // The wooden cover in asleep() spans the same stretch, from about 46, 49 up to 104, 30, so a
    // change to this outline needs one there too.
    const Shape& hole = d.polygon({down(46, 59), down(46, 49), down(62, 49), down(80, 31), down(80, 30),
                                   down(104, 30), down(105, 34), down(81, 59)},
                                  throat)
                            .flat();
    // The rings lean further to the right as the throat climbs, because their upper ends move on
    // by 5.4 and their lower ends by only 4. Ring 0 goes from x 50 to 51, ring 8 from 82 to 94.2.
    for (int ring = 0; ring < 9; ++ring)
        d.stroke(curve({down(50 + ring * 4, 59), down(52.6 + ring * 5, 50 - ring * 1.4),
                        down(51 + ring * 5.4, 40)}),
                 {5, 7, 5}, shaded(throat, 0.3))
            .detail()
            .on(hole);
}

void tree(Drawing& d, const Moment& m) {
    // His beard, and the neck that goes on below the room
    const Shape& neck = footing(d,
                                {in(42, 58), in(80, 58), in(104, 34), in(104, 30), in(112, 30), in(112, 85),
                                 in(30, 85), in(30, 70)},
                                wood, 2)
                            .depth(12);
    // The neck is bent, so it takes two rectangles: the broad part below, and the narrow one that
    // rises at the right.
    bark_lines(d, neck, 50, 110, 60, 82);
    bark_lines(d, neck, 98, 110, 32, 60);
    d.part();
    const Shape& beard = footing(d,
                                 {in(26, 74), in(42, 58), in(47, 58), in(60, 59), in(58, 68), in(50, 85),
                                  in(21, 85), in(21, 74)},
                                 hair, 2)
                             .depth(12);
    for (int lock = 0; lock < 13; ++lock) {
        // The locks start along the slanting edge of the beard, 1.3 higher each time, and may not
        // start above 59.6. The last one, number 12, still gets 59.8, so the limit would first
        // bite with a fourteenth lock, at 58.5.
        const double x = 27 + lock * 2.4, y = std::max(59.6, 75.4 - lock * 1.3);
        d.stroke(curve({in(x + 3, y), in(x + 1, y + 6), in(x + 2.4, y + 12)}), {3}, shaded(hair))
            .detail()
            .on(beard);
    }
    d.part();
    footing(d, {in(48, 58), in(53, 57.4), in(80, 58), in(80, 59.4), in(48, 59.4)}, rose, 3)
        .depth(5);  // his tongue
    d.part();
    footing(d, {in(46, 58), in(46, 55), in(48, 55), in(48, 58)}, tooth, 4).depth(6);
    d.part();
    d.blob({in(57, 49), in(57, 51), in(56.6, 53), in(58.4, 54), in(60.2, 53), in(60, 51), in(60, 49)}, red)
        .depth(8);
    d.part();

    const Shape& face = footing(d, head(), wood, 2).depth(12);
    bark_lines(d, face, 48, 78, 32, 48);
    d.ellipse(in(48, 45), 76, 62, mix(wood, rose, 0.3), -40).depth(10).on(face);  // his nose
    d.ellipse(in(48.6, 47.8), 14, 9, shaded(wood, 0.5)).detail();
    d.part();
    footing(d,
            {in(61, 39), in(62, 40), in(70, 40), in(70, 34), in(74, 30), in(80, 30), in(80, 32), in(75, 34),
             in(73, 41.6), in(62, 41.6)},
            hair, 2)
        .depth(6);  // a brow of moss
    d.part();
    // Eyes of unequal size, with pupil and glint as shares of it: 52 gives a pupil of 21.84. Only
    // the pupil moves with the wave; the glint keeps still.
    for (const auto& [x, y, size] : {std::array{56.6, 43.6, 52.0}, {64.2, 44.6, 40.0}}) {
        d.circle(in(x, y), size, cream).depth(6);
        d.circle(in(x - 1 + 0.3 * m.wave(), y + 0.6), size * 0.42, ink).detail();
        d.circle(in(x - 1.5, y), size * 0.12, cream).detail();
        d.part();
    }

    const Shape& hutch = footing(d, {in(108, 21), in(111, 21), in(111, 29), in(108, 29)}, red, 2).depth(8);
    for (const double y : {23.0, 25.0, 27.0})
        d.line_to(in(108, y), in(111, y), 2, shaded(red)).detail().on(hutch);
    d.circle(in(109.5, 24.6), 17, ink).flat();
    d.part();
    d.line_to(in(109.5, 15), in(109.5, 21), 3, cocoa);
}

// Until the escape: lids, a shut mouth, and moss over the hole in his crown
void asleep(Drawing& d, const Moment& m) {
    constexpr half::InRoom in{44, 26};
    // One breath moves both the smile and the lids, so that they rise and sink together.
    const double breath = 0.15 * m.wave();
    const Shape& shut = d.polygon({in(46, 49.6), in(62, 49.6), in(80, 31.6), in(80, 30), in(104, 30),
                                   in(104, 35), in(80, 59.8), in(48, 59.8), in(46, 58)},
                                  wood, 1)
                            .detail();
    // Rings of cut wood, from the outside in, because each is smaller than the one before: widths
    // 110, 86, 62, 38 and 14. Even ones are shaded, odd ones plain.
    for (int ring = 0; ring < 5; ++ring)
        d.ellipse(in(86, 42), 110 - ring * 24, 82 - ring * 18, ring % 2 ? wood : shaded(wood, 0.2))
            .detail()
            .on(shut);
    d.part();
    d.stroke(curve({in(46, 53.4), in(53, 56 + breath), in(62, 53)}), {5, 6, 2}, ink).flat();  // he smiles
    d.part();
    // The lids have the same centres as the eyes in tree() and are 2 larger, 54 over 52 and 42
    // over 40, so that they cover them. Move an eye there, and its lid has to follow here.
    for (const auto& [x, y, size] : {std::array{56.6, 43.6, 54.0}, {64.2, 44.6, 42.0}}) {
        d.circle(in(x, y), size, lit(wood, 0.15)).depth(8);
        d.stroke(curve({in(x - 2.6, y + 0.6), in(x, y + 1.8 + breath), in(x + 2.6, y + 0.6)}), {4, 5, 4}, ink)
            .flat();
        d.part();
    }
    footing(d, {in(79, 30), in(105, 30), in(105, 31.2), in(79, 31.2)}, hair, 4).depth(5);
    for (double x = 80; x < 104; x += 1.7) d.circle(in(x, 31.2), 10, hair).detail();
    d.part();
    footing(d, {in(84, 30), in(84, 27), in(87, 27), in(87, 30)}, orchid, 8).depth(6);  // an owl who gets away
    for (const double x : {84.8, 86.2}) {
        d.circle(in(x, 28), 10, lit(orchid, 0.3)).flat();
        d.line_to(in(x - 0.4, 28.1), in(x + 0.4, 28.1), 1.6, ink).detail();
    }
    d.polygon({in(85.2, 28.5), in(85.8, 28.5), in(85.5, 29.2)}, honey).flat();
}

// The unnamed namespace keeps the functions to themselves, so a picture can be reached by name
// only if it is listed here.
const Table<Motif> pictures{{"gnomewood_oldtree", tree},
                            {"gnomewood_treecrown", crown},
                            {"gnomewood_treethroat", gullet},
                            {"gnomewood_treeasleep", asleep}};

}  // namespace

}  // namespace art

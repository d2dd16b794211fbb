// The mill that one runs up, with what grinds in it, and the sack that hangs beside it

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Paints a mill and a hanging sack of flour, and lists both by sprite name in the table at the
// end. The mill is built from back to front: its inside, the wheels, then the walls and the hood.
// Only the wheels move, driven by the beat. Places are room coordinates, which tower and crane
// turn into points of the drawing, while radii and line widths are in the drawing's own units.
constexpr half::InRoom tower{33, 2}, crane{9, 2};
constexpr Color stone = mix(cream, tan, 0.3), inside = mix(bark, cocoa, 0.35), roof = mix(red, rust, 0.3),
                wood = mix(cocoa, tan, 0.4), linen = mix(cream, tan, 0.18);

void wheel(Drawing& d, Point hub, double radius, double turn, Color color) {
    d.part();
    // Twelve teeth, 30 degrees apart, so a turn of 30 brings each to where its neighbour was, and
    // a beat from 0 to 1 ends on the picture it began with. The lines start at the hub; the disc
    // painted next hides all but their outer 7 units.
    for (int tooth = 0; tooth < 12; ++tooth)
        d.line_to(hub, hub + towards(turn + tooth * 30) * (radius + 7), 4, color);
    d.circle(hub, radius, color).depth(5);
    d.circle(hub, radius * 0.7, shaded(color, 0.25)).flat();
    d.circle(hub, radius * 0.25, honey).flat();
}

void masonry(Drawing& d, double left, double top, double right, double bottom) {
    d.part();
    tower.box(d, left, top, right, bottom, stone, 1).depth(7);
    for (double y = top; y < bottom - 1; y += 1.5) {
        d.line_to(tower(left + 0.2, y), tower(right - 0.2, y), 1, shaded(stone, 0.2)).detail();
        // The course's own y picks the joint: at 13, 14.5 and 16 scatter gets 26, 29 and 32.
        const double joint = left + (right - left) * (0.25 + 0.5 * scatter(static_cast<int>(y * 2)));
        d.line_to(tower(joint, y), tower(joint, y + 1.5), 1, shaded(stone, 0.2)).detail();
    }
}

void mill(Drawing& d, const Moment& m) {
    d.outline = 2;
    tower.box(d, 40, 14, 48, 56, inside, 1).flat();
    for (double y = 16; y < 56; y += 3)
        d.line_to(tower(40, y), tower(48, y), 1, shaded(inside, 0.3)).detail();
    d.part();
    d.line_to(tower(44, 14), tower(44, 53), 5, wood);
    wheel(d, tower(44, 25), 34, m.beat * 30, wood);
    wheel(d, tower(42, 38), 24, -m.beat * 30, mix(steel, slate, 0.3));
    // Starts 15 degrees on, half the distance between two teeth, and turns against the one before
    // at the same speed.
    wheel(d, tower(46, 41), 24, m.beat * 30 + 15, mix(steel, slate, 0.3));
    d.part();  // nobody has ever seen it grind anything
    tower.box(d, 41.4, 51.4, 46.6, 53, smoke, 5).depth(4);
    tower.box(d, 41, 53.2, 47, 55, shaded(smoke, 0.15), 5).depth(4);
    // This wall ends at 50 and the next begins at 20, which leaves an opening at the foot on the
    // left and one below the hood on the right.
    masonry(d, 37, 13, 40, 50);
    masonry(d, 48, 20, 52, 58);
    d.part();
    footing(d, tower({{34, 58}, {37, 56}, {52, 56}, {52, 58}}), stone, 1).flat();
    d.part();
    tower.box(d, 33, 36, 37, 37, wood, 2).depth(3);
    d.part();  // its hood
    footing(d, tower({{37, 10}, {52, 10}, {52, 13}, {40, 13}, {40, 14}, {37, 14}}), roof, 2).depth(6);
    for (double x = 38; x < 52; x += 1.5) d.line_to(tower(x, 10.4), tower(x, 12.6), 1, shaded(roof)).detail();
}

void sack(Drawing& d, const Moment&) {
    d.outline = 2;
    for (const double x : {12.0, 26.0}) d.line_to(crane(19, 1), crane(x, 22), 3, wood);
    d.part();
    footing(d, crane({{10, 22}, {28, 22}, {28, 45}, {10, 45}}), linen, 12).depth(18);
    // The folds draw together as they go down: they are spread over 14.7 units at the top and 13.3
    // at the bottom.
    for (int i = 0; i < 8; ++i)
        d.stroke(curve({crane(11.6 + i * 2.1, 22.6), crane(11.8 + i * 2, 24.6), crane(12.6 + i * 1.9, 26)}),
                 {1.8}, shaded(linen, 0.18))
            .detail();
    d.part();
    paint_text(d, "FLOUR", crane(13.4, 29), 46, sea);
    paint_text(d, "OR SO", crane(14.8, 33.4), 28, sea);
    d.part();
    crane.box(d, 20, 37.4, 25, 42, red, 4).depth(4);
    for (double x = 20.6; x < 25; x += 1.1) d.line_to(crane(x, 37.2), crane(x, 38), 1.4, cream).detail();
}

const Table<Motif> yard{{"spr_farmmilltower", mill}, {"spr_farmsack", sack}};

}  // namespace

}  // namespace art

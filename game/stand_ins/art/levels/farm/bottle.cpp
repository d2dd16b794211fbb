// What the cows are there for. It is open at both ends once everybody runs home.

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Paints a milk bottle lying on its side, big enough to walk through, and the loose straw that
// makes a slope elsewhere. The bottle is built in layers: a pale back, the milk along the floor,
// the glass, and then whatever sits in or on it. Only the milk's surface and the ladybird's eyes
// move. The loose straw is worked out from its two ends, so moving an end carries the stripes
// along.
constexpr half::InRoom room{170, 9};
constexpr Color glass = mix(ice, sky, 0.25);

void ladybird(Drawing& d, const Moment& m) {
    d.part();
    // The head goes first, so that the shell, which ends at 210, overlaps it. The shell's
    // underside is at 14, which is the top of the glass.
    d.circle(room(210.2, 13), 15, ink).flat();
    paint_eyes(d, room(210.4, 12.8), 9, 4, {1, 0.3 * m.wave()});
    d.part();
    const Shape& shell = room.box(d, 206, 11, 210, 14, red, 6).depth(7);
    d.line_to(room(208, 11), room(208, 14), 1.4, ink).on(shell).detail();
    for (const Point spot : {Point{206.9, 12}, Point{209.1, 12}, Point{207, 13.3}, Point{209, 13.3}})
        d.circle(room(spot.x, spot.y), 4, ink).on(shell).detail();
}

void bottle(Drawing& d, const Moment& m) {
    d.outline = 2;
    footing(d, room({{172, 22}, {186, 22}, {194, 14}, {241, 14}, {241, 30}, {172, 30}}), mix(ice, cream, 0.3),
            2)
        .flat();
    d.part();
    // Still room positions, turned into picture points only when drawn. The two bottom corners
    // come first, then the surface from left to right, which closes the outline without crossing
    // itself.
    std::vector<Point> milk{{240, 30}, {173, 30}};
    // The phase grows with x, so the ripple travels along the milk instead of lifting it all at
    // once.
    for (double x = 173; x <= 240; x += 3) milk.push_back({x, 28.4 + 0.25 * m.wave(1, x / 14)});
    d.polygon(room(milk), cream, 1).bare().flat();
    d.part();
    // Glass only above: at the neck and at the far end it stops at 25 while the back goes on to
    // 30, and those 5 units are the ways in and out.
    footing(d,
            room({{172, 22},
                  {186, 22},
                  {194, 14},
                  {241, 14},
                  {241, 25},
                  {239, 25},
                  {239, 17},
                  {195, 17},
                  {187, 25},
                  {172, 25}}),
            glass, 2)
        .depth(8);
    d.stroke({room(196, 15.2), room(236, 15.2)}, {2.6}, lit(glass, 0.8)).detail();
    d.part();  // a straw
    const Shape& straw = room.box(d, 202, 16, 207, 29, cream, 4).depth(6);
    for (double y = 17; y < 31; y += 3.4)
        d.polygon(room({{202, y}, {207, y - 1.6}, {207, y}, {202, y + 1.6}}), red, 0).on(straw).detail();
    d.part();  // somebody has dipped it too long
    room.box(d, 222, 27, 225, 30, mix(tan, honey, 0.3), 14).depth(6);
    for (int i = 0; i < 5; ++i)
        d.circle(room(222.6 + 1.9 * scatter(i), 27.6 + 1.8 * scatter(i, 3)), 3.4, bark).detail();
    d.part();
    room.box(d, 191, 28, 193, 30, lit(smoke, 0.6), 3).depth(5);
    d.part();
    room.box(d, 210, 18.4, 219, 25, cream, 5).flat();
    paint_text(d, "MILK", room(211, 19.6), 36, sea);
    d.ellipse(room(214.5, 23.6), 17, 9, rose).flat();
    for (const double x : {213.9, 215.1}) d.ellipse(room(x, 23.6), 2.4, 4, brick).detail();
    ladybird(d, m);
}

// It has slipped out, and one slides home on it.
void straw(Drawing& d, const Moment&) {
    constexpr half::InRoom lying{140, 29};
    d.outline = 2;
    const Point low = lying(141.4, 44.3), high = lying(168.4, 30.9), along = high - low;
    // Paints the stretch between two shares of the length, 0 being the low end and 1 the high one.
    // The thickness is measured straight down, so the ends are cut upright, not square to the
    // slope.
    const auto part = [&](double from, double to, Color color) {
        const Point down{0, 16};
        const Point a = low + along * from, b = low + along * to;
        d.polygon({a, b, b + down, a + down}, color, 2).flat();
    };
    part(0, 1, cream);
    // Each red stripe covers 0.04 of the length and the next starts 0.08 on, so red and cream are
    // equally wide.
    for (double share = 0.02; share < 0.98; share += 0.08) part(share, share + 0.04, red);
    d.part();
    d.ellipse(low + Point{0, 8}, 4, 9, shaded(cream, 0.4)).flat();
}

const Table<Motif> dairy{{"spr_farmstraw", straw}, {"spr_farmbottle", bottle}};

}  // namespace

}  // namespace art

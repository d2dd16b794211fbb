/*
 * Paints four pictures for a ride in a hearse: the car from outside, its cabin, a fallen bonnet
 * figure and a die. The two views of the car share an origin and write their points in cells of
 * the room, so a number put through it means the same spot in both. The other two are small and
 * use plain picture units. Order matters throughout: what is drawn later lies on top, and the
 * cabin's line colour has to be set back before the speech.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/levels/graveyard/mould.h"

// The last car home. One gets in through its windscreen, and out at the back, on what lay there.
namespace art {

namespace {

using half::InRoom;

constexpr Color paint = rgb(52, 44, 78), chrome = rgb(178, 186, 204), velvet = rgb(104, 52, 84);
constexpr InRoom in{116, 4};

// They hang where one wants to get through.
void die(Drawing& d, const Moment& m) {
    const double size = m.width - 6;
    // Odd frames show a five, even ones a six.
    const int pips = m.frame % 2 ? 5 : 6;
    d.outline = 4;
    d.box(3, 3, 3 + size, 3 + size, cream, 18).depth(14);
    for (int i = 0; i < pips; ++i) {
        const bool last = pips == 5 && i == 4;
        // i % 2 chooses the column and i / 2, in whole numbers, the row. A six has rows at 0.24,
        // 0.5 and 0.76; a five has only the first and last of them, and its fifth pip goes to the
        // centre. In a picture 66 wide, the six's pip for i = 3 lands at (47.4, 33).
        const Point at =
            last ? Point{0.5, 0.5} : Point{i % 2 ? 0.74 : 0.26, 0.24 + (pips == 5 ? 0.52 : 0.26) * (i / 2)};
        d.circle(Point{3, 3} + at * size, 9, brick).detail();
    }
}

void wheel(Drawing& d, Point middle) {
    d.part();
    d.circle(middle, 58, ink).depth(10);
    d.circle(middle, 34, chrome).depth(6);
    // The spokes stop at 29, inside the chrome's 34, and the hub drawn afterwards covers the place
    // where they meet.
    for (int i = 0; i < 8; ++i)
        d.line_to(middle, middle + towards(i * 45) * 29, 2, shaded(chrome, 0.4)).detail();
    d.circle(middle, 8, ink).detail();
}

void outside(Drawing& d, const Moment&) {
    d.outline = 5;
    d.part();  // the tailgate stands open
    footing(d, in({{130, 13}, {131, 14.6}, {121.4, 8.6}, {122, 7.4}}), paint, 3).depth(6);
    d.part();
    const Shape& roof =
        footing(d, in({{130, 13}, {172, 13}, {174, 14}, {172, 15}, {132, 15}, {132, 19}, {130, 19}}), paint,
                3)
            .depth(7);
    d.line_to(in(133, 13.6), in(170, 13.6), 2, lit(paint, 0.4)).detail().on(roof);
    d.part();
    d.line_to(in(172.6, 14.6), in(177.4, 21), 4, paint).flat();
    d.part();
    const Shape& side = footing(d,
                                in({{127, 24},
                                    {176, 24},
                                    {176, 21},
                                    {184, 21},
                                    {186, 22},
                                    {187.4, 25},
                                    {187, 28.6},
                                    {128, 28.6},
                                    {126.4, 26}}),
                                paint, 5)
                            .depth(14);
    in.box(d, 126, 27, 188, 27.5, chrome, 0).detail().on(side);
    for (double y = 22.4; y < 26; y += 0.9)
        d.line_to(in(184.4, y), in(187, y + 0.2), 2.4, chrome).detail().on(side);
    paint_text(d, "LAST RIDE", in(146, 24.7), 32, honey);
    d.part();
    d.ellipse(in(185.6, 22.8), 13, 16, lemon).depth(5);
    wheel(d, in(137, 28.4));
    wheel(d, in(178, 28.4));
    d.part();
    d.line_to(in(157, 15), in(157, 16), 2, chrome).flat();
    // These lines follow the upper edges of the roof, the body and the bonnet in the outlines
    // above; whoever moves an edge has to move its mould too.
    grow_mould(d, in({{130, 13}, {172, 13}}));
    grow_mould(d, in({{128, 24}, {176, 24}}));
    grow_mould(d, in({{176, 21}, {184, 21}, {186, 22}}));
}

// He has never lost a passenger. They were all lost before.
void inside(Drawing& d, const Moment&) {
    // A second origin, five cells to the left of the shared one: points written through seat come
    // out five cells further right than the same numbers would through in.
    constexpr InRoom seat{111, 4};
    d.outline = 4;
    d.line = mix(ink, velvet, 0.3);
    const Shape& cabin =
        d.polygon(in({{130, 14}, {172, 14}, {177, 21}, {177, 24.4}, {128, 24.4}}), velvet).flat();
    for (const double x : {134.0, 146.5}) {
        d.part();
        in.box(d, x, 15.6, x + 7, 20, rgb(240, 160, 130), 10).flat();
        // side puts the curtain's edge at x or x + 7 and its fold at x + 1 or x + 6, so the two
        // hang as mirror images.
        for (const double side : {0.0, 1.0})
            d.blob(
                 in({{x + side * 7, 15.4}, {x + 3.5, 15.6}, {x + side * 5 + 1, 18.4}, {x + side * 7, 20.2}}),
                 grape)
                .depth(5);
    }
    d.part();
    d.blob(in({{160, 24.6}, {161, 18}, {164.6, 18}, {165, 22}, {169, 22.4}, {169, 24.6}}),
           shaded(velvet, 0.35))
        .depth(7)
        .on(cabin);
    d.part();  // the driver
    d.polygon(seat({{156.4, 24}, {157, 20.4}, {161.6, 20.4}, {162.6, 24}}), ink, 8).flat();
    d.stroke(seat({{161, 21.6}, {165, 22.4}, {168.6, 20.8}}), {8, 7, 6}, ink).flat();
    d.part();
    d.ellipse(seat(159.6, 18), 28, 30, cream).depth(7);
    for (const double x : {159.2, 160.9}) d.circle(seat(x, 18), 6, ink).detail();
    for (const double x : {159.4, 160.1, 160.8}) d.line_to(seat(x, 19), seat(x, 19.6), 1.4, ink).detail();
    d.part();
    d.blob(seat({{157.6, 17.2}, {157.8, 15.4}, {160, 14.9}, {161.8, 15.6}, {162, 17}}), ink).flat();
    in.box(d, 158, 16.6, 163.4, 17.2, slate, 3).flat();
    d.part();
    d.ellipse(seat(169, 20.4), 8, 26, ink, 20).flat();
    // Back to plain ink, so that the speech doesn't take on the velvet tint.
    d.line = ink;
    d.part();
    paint_speech(d, "BUCKLE UP", in(136, 16), 27, in(162, 19));
}

// Fell off the bonnet once
void mascot(Drawing& d, const Moment&) {
    d.outline = 2;
    d.polygon({{14, 18}, {31, 4}, {30, 12}, {20, 24}}, chrome, 1).depth(3);
    d.box(8, 26, 24, 32, chrome, 1).flat();
    d.part();
    d.circle({13, 15}, 9, chrome).depth(3);
    d.box(8, 20, 17, 27, chrome, 2).flat();
    for (const double x : {8.6, 14.6}) d.circle({x, 15}, 2.4, ink).detail();
}

const Table<Motif> pictures{{"spr_lastride_mascot", mascot},
                            {"spr_lastride_outside", outside},
                            {"spr_lastride_inside", inside},
                            {"spr_lastride_die", die}};

}  // namespace

}  // namespace art

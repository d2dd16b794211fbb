/*
 * Paints a gnome doing the splits as three separate pictures, legs, head and speech, each with its
 * own painter and its own name in the table at the end. The painters share only the colours. Legs
 * and head are written in the coordinates of the room, and an InRoom converts them for the
 * picture. Only the head moves with the Moment; the speech takes no more than the picture's size
 * from it, and the legs ignore it.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A gnome has climbed up to look out for his pizza, and has taken one step too many.
namespace art {

namespace {

using half::InRoom;

constexpr Color denim = rgb(64, 96, 178), patch = rgb(236, 176, 84), clog = rgb(226, 148, 70),
                beard_white = rgb(246, 244, 236), hat_red = rgb(216, 60, 62);

// Whatever one runs on has the outline of the floor.
void legs(Drawing& d, const Moment&) {
    // This origin lies left of and above every point below; the nearest are 120 across and 23
    // down.
    constexpr InRoom in{116, 20};
    d.part();  // clogs
    footing(d, in({{120, 45}, {121, 45}, {126, 48}, {148, 48}, {149, 51}, {124, 51.3}, {120, 49.3}}), clog, 5)
        .depth(8);
    footing(d, in({{245, 33}, {259, 33}, {261, 34.4}, {260, 36}, {245, 36}}), clog, 8).depth(8);
    d.part();
    // Kept by reference and used again for the seam once the thigh has been added, so it has to
    // stay valid while the Drawing takes in more shapes.
    const Shape& shin =
        footing(d, in({{148, 48}, {172, 36}, {174, 38}, {172, 40}, {150, 51}, {146, 50.6}}), denim, 3)
            .depth(9);
    d.part();
    const Shape& thigh = footing(d,
                                 in({{180, 33},
                                     {200, 23},
                                     {226, 23},
                                     {246, 33},
                                     {247, 36},
                                     {243, 36},
                                     {226, 27.4},
                                     {213, 30},
                                     {200, 27.4},
                                     {183, 36},
                                     {179.4, 35.4}}),
                                 denim, 3)
                             .depth(9);
    // Mirrored about 213: the seams run from 200 and 226, the ends of the level top, out to 181
    // and 245.
    for (const double side : {-1.0, 1.0})
        d.stroke(in({{213 + side * 13, 25.4}, {213 + side * 32, 35}}), {2}, shaded(denim, 0.3))
            .detail()
            .on(thigh);
    d.stroke(in({{150, 49.6}, {172, 38.4}}), {2}, shaded(denim, 0.3)).detail().on(shin);
    in.box(d, 200, 23, 226, 24.2, bark, 2).detail().on(thigh);
    // Threads reach into the rip from the thigh and from the shin. The i % 2 lengthens every
    // second pair: the first stops at 177.6 and 174.8, the next nearly meets at 176.6 and 175.8.
    for (int i = 0; i < 4; ++i) {  // where it has torn
        d.part();
        d.line_to(in(179.6 + i * 0.3, 33.6 + i * 0.7), in(177.6 - i % 2, 34.8 + i * 0.7), 2, cream).flat();
        d.line_to(in(172.6 + i * 0.3, 36.6 + i * 0.7), in(174.8 + i % 2, 36.2 + i * 0.7), 2, cream).flat();
    }
    d.part();
    footing(d, in({{233, 27.6}, {238, 30}, {237, 32}, {232, 29.4}}), patch, 4).flat();
    d.part();  // his buckle
    in.box(d, 211, 23, 215, 25.6, honey, 8).depth(5);
    in.box(d, 212, 23.6, 214, 25, bark, 4).flat();
}

void head(Drawing& d, const Moment& m) {
    constexpr InRoom in{194, 2};
    d.part();  // he waves for help
    // Only the last point moves, by the same 229 + wave as the hand below. If the two differ, the
    // hand comes off the sleeve.
    d.stroke(curve({in(222, 19), in(228, 15), in(229 + m.wave(), 9)}),
             {26, 24, 22, 20, 18, 16, 14, 13, 12, 12, 12}, moss)
        .depth(7);
    d.circle(in(229 + m.wave(), 8.4), 15, skin).depth(4);
    d.part();
    in.box(d, 201, 15, 224, 23, moss, 20).depth(12);
    d.part();
    const Shape& face = in.box(d, 203, 12, 213.6, 20, skin, 30).depth(8);
    d.circle(in(204.8, 17.4), 14, rose).detail().on(face);
    d.circle(in(212, 17.4), 14, rose).detail().on(face);
    paint_eyes(d, in(208.3, 14.6), 62, 30, {0.6 * m.wave(), 0.7});
    d.part();
    const Shape& beard =
        d.polygon(in({{202, 17}, {206, 18.4}, {210.6, 18.4}, {214.6, 17}, {213.4, 22}, {203.4, 22}}),
                  beard_white, 8)
            .depth(8);
    // Six strands, from 204.6 to 212.6. Mouth and nose are painted after the beard, which would
    // cover them otherwise.
    for (double x = 204.6; x < 213; x += 1.6)
        d.line_to(in(x, 19.6), in(x, 21.6), 1.6, shaded(beard_white, 0.16)).detail().on(beard);
    d.ellipse(in(208.4, 19.4), 16, 9, brick).flat();
    d.circle(in(208.3, 17), 13, rose).depth(3);
    d.part();
    d.polygon(in({{201.6, 13.4}, {206, 8}, {209, 3}, {212, 8}, {215, 13.4}}), hat_red, 8).depth(8);
}

void says(Drawing& d, const Moment& m) {
    // The last point is counted back from the picture's far corner, so it follows a change of
    // size.
    paint_speech(d, "WHERE'S MY PIZZA?", {4, 4}, 30, {m.width - 40, m.height - 6});
}

const Table<Motif> pictures{
    {"spr_gnomewood_splits", legs}, {"spr_gnomewood_splitshead", head}, {"spr_gnomewood_splitssays", says}};

}  // namespace

}  // namespace art

/*
 * Paints a sleeper in a very long bed, the dark space beneath that bed, and his snoring. The bed
 * is built from back to front: frame, mattress, quilt, toes, pillow, head, and then the small
 * things lying about. Bed and space beneath are both given in room coordinates, each with its own
 * corner, so their numbers can be compared directly. Whatever rests on the quilt takes its height
 * from the quilt's outline, and has to be moved along with it.
 */
#include "game/stand_ins/art/ground.h"

// One guest is as long as the wing. One runs over him, or below his bed, where he keeps what he has lost.
namespace art {

namespace {

using half::InRoom;

constexpr Color linen = rgb(236, 230, 240), quilted = rgb(92, 128, 170), stripe = rgb(216, 190, 120),
                wood = rgb(122, 66, 62), cap = rgb(196, 70, 84);
constexpr InRoom in{66, 10};

void guest(Drawing& d, const Moment&) {
    d.part();  // the frame of his bed
    // One closed outline, corner after corner: up the post at the foot, along the plank to 203 and
    // back beneath it. From x 72 on it ends at 29.2 and leaves the room under the bed open.
    d.polygon(in({{66, 34},
                  {68, 33},
                  {68, 20},
                  {72, 20},
                  {72, 28},
                  {203, 28},
                  {203, 29.2},
                  {72, 29.2},
                  {72, 32},
                  {68, 32},
                  {68, 34}}),
              wood, 2)
        .depth(6);
    for (const double x : {68.0, 72.0}) d.circle(in(x, 19.8), 13, stripe).depth(4);
    d.part();
    const Shape& mattress = in.box(d, 72, 24, 203, 28.2, linen, 5);
    for (double x = 74; x < 202; x += 4) d.circle(in(x, 26.6), 3, shaded(linen, 0.2)).detail().on(mattress);
    d.part();
    // The outline is the body beneath: feet at 19, knees at 16, belly at 18, and 24 where the
    // quilt lies flat. Feet and knees rise and fall one for one, the belly one for two, as from
    // 132, 24 to 144, 18.
    const Shape& quilt = d.polygon(in({{72, 20},
                                       {76, 24},
                                       {82, 24},
                                       {87, 19},
                                       {95, 19},
                                       {100, 24},
                                       {108, 24},
                                       {116, 16},
                                       {120, 16},
                                       {128, 24},
                                       {132, 24},
                                       {144, 18},
                                       {158, 18},
                                       {170, 24},
                                       {173, 24},
                                       {173, 27},
                                       {72, 27}}),
                                   quilted, 4)
                             .depth(9);
    // The lines begin above the highest fold, at 14, and end below the hem, at 28, so that the
    // pattern reaches the edge at each height. Of these steps only x 120 falls between 118 and
    // 124, which makes a single rose line.
    for (double x = 70; x < 190; x += 5)
        d.line_to(in(x, 14), in(x - 6, 28), 6, x > 118 && x < 124 ? rose : lit(quilted, 0.2))
            .detail()
            .on(quilt);
    d.stroke(in({{76, 26.4}, {172, 26.4}}), {5}, stripe).detail().on(quilt);
    for (const double side : {0.0, 5.2})  // his toes have found the way out
        for (int i = 0; i < 4; ++i) {
            d.part();
            // The first toe of each foot is the big one, a bit higher than the other three. The
            // second foot repeats the first 5.2 further on, and both lie on the raised fold from
            // 87 to 95.
            d.circle(in(86.6 + side + i * 0.95, 20.8 + (i == 0 ? 0 : 0.3)), i == 0 ? 12 : 8, skin).depth(3);
        }
    d.part();
    d.blob(in({{170, 24.6},
               {176, 23.4},
               {190, 23.2},
               {201, 23.8},
               {203.4, 25.6},
               {201, 28},
               {176, 28},
               {170, 27}}),
           cream)
        .depth(9);
    d.part();
    // He lies on his back, so his profile points up: chin at 177 to 179, mouth in the dip after
    // it, nose at 188 to 191, and then the brow that goes under the cap.
    const Shape& head = d.polygon(in({{173, 25},
                                      {174, 24},
                                      {177, 21},
                                      {179, 21},
                                      {182, 24},
                                      {184, 24},
                                      {188, 20},
                                      {191, 20},
                                      {195, 24},
                                      {197, 24},
                                      {197, 26.6},
                                      {174, 26.6}}),
                                  skin, 5)
                            .depth(12);
    d.stroke(curve({in(182.4, 24), in(182.8, 25), in(184.4, 25.3)}), {4}, brick).detail().on(head);
    d.stroke(curve({in(193.6, 24.6), in(194.6, 25.3), in(195.8, 24.6)}), {3.4}, bark).detail().on(head);
    d.part();
    d.blob(in({{182, 23.9}, {184.6, 22.4}, {187.4, 22.6}, {186.6, 24.4}, {183.6, 25}}), smoke)
        .depth(4);  // a moustache
    d.part();
    d.polygon(in({{196, 24}, {203, 24}, {203, 26.8}, {196, 26.8}}), cap, 6).depth(6);
    d.part();
    d.circle(in(202.6, 28.2), 16, cream).depth(5);

    d.part();  // somebody else has slept here, too
    // It sits on y 24, in the flat dip of the quilt from 100 to 108. The two points at 20.6 are
    // its ears.
    d.blob(in({{103, 24},
               {103, 21.6},
               {103.4, 20.6},
               {104.2, 21.4},
               {105, 21.4},
               {105.7, 20.6},
               {106, 21.6},
               {106, 24}}),
           slate)
        .depth(5);
    for (const double x : {103.9, 105.1}) d.circle(in(x, 22.2), 4, lemon).detail();
    d.stroke(curve({in(103.9, 23), in(104.5, 23.3), in(105.1, 23)}), {2}, ink).detail();
    d.part();  // breakfast
    // The cup's foot is at 18.2, just into the belly's flat top at 18, so no gap shows between
    // them.
    in.box(d, 150, 16.4, 153, 18.2, smoke, 4).depth(4);
    d.part();
    d.blob(in({{150.4, 16.4}, {150.7, 15.4}, {151.5, 15}, {152.3, 15.4}, {152.6, 16.4}}), stripe).depth(4);
    d.part();  // a slipper
    d.polygon(in({{100, 34}, {100, 31}, {101.6, 31}, {102.4, 32}, {104, 32.4}, {104, 34}}), cap, 4).depth(4);
    in.box(d, 100, 31, 104, 34, cap, 7).depth(5);
    d.part();
    in.box(d, 128, 29, 131, 32, leaf, 3).depth(4);  // a book that he has looked for
    in.box(d, 128.3, 31.2, 130.7, 31.8, cream, 1).detail();
    d.part();
    in.box(d, 150, 32, 156, 34, ice, 8).depth(5);
    d.stroke(curve({in(156, 32.4), in(157.2, 33), in(156, 33.6)}), {4}, ice);
    d.part();
    in.box(d, 176, 29, 180, 33, tan, 4).depth(5);
    for (const double x : {176.8, 179.2}) d.line_to(in(x, 29), in(x, 33), 4, bark).detail();
}

void below(Drawing& d, const Moment&) {
    // This corner is not the one the bed uses: the picture begins where the space does, at 72, 28.
    // The box then fills it as far as 203, 34, the same right end as the plank.
    constexpr InRoom under{72, 28};
    under.box(d, 72, 28, 203, 34, rgb(58, 48, 74), 0).bare();
    for (int i = 0; i < 26; ++i) {
        // Scatter gets the loop's number and nothing from the Moment, so the dust doesn't depend
        // on the frame. The balls are 5 apart with up to 3 added, so they keep their order, and
        // the last starts from 199.
        const double x = 74 + i * 5 + scatter(i) * 3;
        d.circle(under(x, 33.7), 8 + scatter(i, 1) * 9, rgb(104, 94, 118)).detail();
        // Numbers 1, 5, 9 and so on to 25 have eyes, seven in all. The eyes' offset is added after
        // the conversion, so it is in the picture's units and not in the room's.
        if (i % 4 == 1)
            for (const double eye : {-4.0, 4.0}) d.circle(under(x, 33.4) + Point{eye, -3}, 2, lemon).detail();
    }
}

void snore(Drawing& d, const Moment& m) { paint_snore(d, m, {20, 130}, 3, 30); }

const Table<Motif> pictures{
    {"mansion_longguest", guest}, {"mansion_belowbed", below}, {"mansion_longsnore", snore}};

}  // namespace

}  // namespace art

/*
 * Paints a cow from the side, and separately the inside of her belly. Both pictures use the same
 * InRoom and the same size, so their coordinates agree: the wall inside spans 156 to 192, between
 * her head and her hind leg. The shapes made with footing() have whole-number corners, while
 * patches, horns and face are placed freely. Neither picture looks at the Moment.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What the town's banks live on: in at her mouth, and out where the coins go in.
namespace art {

namespace {

using half::cell, half::InRoom;

constexpr InRoom in{146, 40};
constexpr Color hide = rgb(244, 238, 226), patch = rgb(74, 56, 66), muzzle = rgb(240, 156, 160),
                gold = rgb(236, 180, 66);

// Fills a rectangle with coins, down to a fixed 59.4, and leaves the outline to on(heap). The heap
// slopes, so at its left end many of these coins start above it. The scatter arguments come from
// the position alone, not from time.
void coins(Drawing& d, const Shape& heap, double from, double to, double top) {
    for (double x = from; x < to; x += 1.5)
        for (double y = top; y < 59.4; y += 1.1) {
            const Point middle = in(x + 0.7 * scatter(int(x * 3), int(y)), y + 0.5);
            d.ellipse(middle, 13, 7, mix(gold, honey, scatter(int(x), int(y * 2)))).flat().on(heap);
            d.ellipse(middle + Point{0, -1}, 8, 3.6, lemon).detail().on(heap);
        }
}

void inside(Drawing& d, const Moment&) {
    d.outline = 2;
    const Shape& wall = d.polygon(in({{156, 47}, {192, 47}, {192, 59}, {156, 59}}), rgb(150, 84, 104)).flat();
    // Five ribs, from 168 to 188. The round brackets of the vector matter: they give eleven widths
    // of 6, where braces would give just the two widths 11 and 6.
    for (double x = 168; x < 192; x += 5)  // ribs
        d.stroke(curve({in(x, 47), in(x + 2.4, 52), in(x + 0.6, 59)}), std::vector<double>(11, 6),
                 rgb(170, 104, 120))
            .detail()
            .on(wall);
    paint_text(d, "THANK YOU", in(170, 48.8), 1.4 * cell, honey);
}

void cow(Drawing& d, const Moment&) {
    d.outline = 3;
    // The horns come before the head, whose top at 46 then hides their roots at 46.6.
    for (const double x : {157.0, 161.6}) {  // horns
        d.part();
        d.stroke(curve({in(x, 46.6), in(x - 1.6, 44.6), in(x - 0.4, 42.4)}), {12, 9, 3}, cream).depth(5);
    }
    d.part();  // what has been paid in
    const Shape& heap =
        footing(d, in({{173, 59}, {181, 55}, {188, 55}, {190, 54}, {190, 59}}), gold, 2).depth(5);
    // The range repeats the heap's outline, from 173 to 190 with its highest corner at 54. Change
    // both together, or part of the heap stays bare.
    coins(d, heap, 173, 190, 54);
    d.part();
    footing(d, in({{165, 56}, {167, 56}, {167, 59}, {165, 59}}), gold, 6).depth(6);
    paint_centred(d, "1", in(166, 56.7), 1.5 * cell, rust);

    d.part();  // back and hind leg
    const Shape& back = footing(d, in({{164, 46}, {184, 46}, {184, 48}, {164, 48}}), hide, 3).depth(6);
    d.ellipse(in(173, 46.6), 50, 15, patch, 4).detail().on(back);
    d.part();
    // The back edge drops 13 over a width of 13, from (194, 46) to (207, 59), an even slope of 45
    // degrees.
    const Shape& rear = footing(d, in({{190, 46}, {194, 46}, {207, 59}, {190, 59}}), hide, 3).depth(12);
    d.ellipse(in(193, 48), 34, 44, patch, 20).detail().on(rear);
    d.ellipse(in(203, 58), 46, 30, patch, 40).detail().on(rear);
    paint_text(d, "CASH COW", in(191, 54), 1.25 * cell, brick);
    d.part();  // her tail
    d.stroke(curve({in(195, 47), in(201, 46), in(204, 49), in(207, 48)}), {5, 5, 5, 5}, hide);
    d.circle(in(207.4, 47.6), 13, patch).depth(4);

    d.part();
    const Shape& head =
        footing(d, in({{152, 46}, {167, 46}, {167, 53}, {156, 53}, {156, 55}, {154, 55}, {152, 53}}), hide, 4)
            .depth(9);
    d.ellipse(in(163, 47.4), 44, 40, patch, 10).detail().on(head);
    d.part();
    d.blob(in({{163.4, 46.6}, {168, 44.2}, {170.4, 45.6}, {167, 48}}), patch).depth(5);  // an ear
    d.part();
    // The muzzle follows the head and overlaps its front, from 150 to 158, so the nostrils and the
    // eye have to come later still.
    d.blob(in({{150, 51}, {152.4, 48.8}, {157, 49.4}, {158, 52}, {156, 54}, {151.4, 53.8}}), muzzle).depth(7);
    for (const double x : {152.4, 155.0}) d.ellipse(in(x, 50.8), 5, 8, brick, 12).detail();
    d.part();
    d.circle(in(161, 48.6), 19, cream).flat();
    d.circle(in(160.4, 49), 8, ink).detail();
    d.line_to(in(159.4, 47.3), in(162.8, 47.3), 4, patch).detail();
}

const Table<Motif> pictures{{"desert_cow", cow, 1024, 320}, {"desert_cowinside", inside, 1024, 320}};

}  // namespace

}  // namespace art

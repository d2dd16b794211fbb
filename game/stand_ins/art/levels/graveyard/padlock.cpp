/*
 * Paints a padlock, what is inside it, and the loose things around it: a string, a card, a key and
 * a case. The body is one polygon with a shaft and a chamber cut out, and inside() fills that same
 * hollow with wheels through an InRoom of its own. itself() draws the body first and then calls
 * bow(), which has to know whether the lock is open. The card picks its word by frame, and the
 * last three painters are measured from the size in their Moment.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/levels/graveyard/mould.h"

// The key lies buried in its own lock. Whoever comes down hard enough gets in; for the escape it springs
// open.
namespace art {

namespace {

using half::InRoom;

constexpr Color brass = rgb(202, 158, 78), iron = rgb(134, 148, 170), works = rgb(70, 54, 62);
constexpr InRoom in{34, 3};

// Just the legs change when it opens. They end at 21 and not at 28.6, while the top stays at 8, so
// the mould on it is in the same place either way.
void bow(Drawing& d, bool open) {
    const double foot = open ? 21 : 28.6;
    // The springs bridge the gap that the shorter legs leave: nine points zigzag from 21 down to
    // about 28.4, just past the top of the body at 28. They stand under the middle of the legs,
    // and come first so that the iron covers their upper ends.
    if (open)
        for (const double x : {44.9, 76.9}) {
            d.part();
            std::vector<Point> coil;
            for (int i = 0; i < 9; ++i) coil.push_back(in(x + (i % 2 ? 1.7 : -1.7), 21 + i * 0.92));
            d.stroke(coil, std::vector<double>(coil.size(), 4), smoke).flat();
        }
    // The halves mirror each other about x = 61, so 42 becomes 80 and 58 becomes 64. That leaves a
    // gap from 58 to 64, right above the shaft in the body.
    for (const bool right : {false, true}) {
        const auto side = [right](double x) { return right ? 122 - x : x; };
        d.part();
        const Shape& half_of_it = d.polygon(in({{side(42), foot},
                                                {side(42), 14},
                                                {side(48), 8},
                                                {side(58), 8},
                                                {side(58), 13},
                                                {side(48), 13},
                                                {side(48), foot}}),
                                            iron, 3)
                                      .depth(12);
        d.stroke(in({{side(43.4), foot - 2}, {side(43.4), 14.6}, {side(48.6), 9.4}, {side(56.6), 9.4}}),
                 {4, 4, 4, 4}, lit(iron, 0.5))
            .detail()
            .on(half_of_it);
        grow_mould(d, in({{side(42), 14}, {side(48), 8}, {side(58), 8}}));
    }
}

void itself(Drawing& d, const Moment& m) {
    const bool open = m.frame > 0;
    d.outline = 5;
    d.part();
    // Starting at the top left, the outline dips into the shaft at 58, goes around the chamber
    // from 48 to 106, and comes up again at 64. The hollow is therefore part of the outline and
    // needs no second shape. Bow, pins, key and mould all count on these numbers.
    const Shape& body = d.polygon(in({{36, 28},
                                      {58, 28},
                                      {58, 46},
                                      {48, 46},
                                      {48, 56},
                                      {106, 56},
                                      {106, 46},
                                      {64, 46},
                                      {64, 28},
                                      {88, 28},
                                      {90, 30},
                                      {110, 40},
                                      {110, 62},
                                      {106, 65},
                                      {40, 65},
                                      {34.4, 60},
                                      {34.4, 30}}),
                                  brass, 3)
                            .depth(20);
    for (const double x : {37.4, 107.4})
        for (const double y : {42.0, 61.0}) d.circle(in(x, y), 11, shaded(brass, 0.35)).detail().on(body);
    d.stroke(in({{36, 58.4}, {108, 58.4}}), {4, 4}, shaded(brass, 0.3)).detail().on(body);
    paint_text(d, "LAST LOCK OF MR. KEYES", in(52, 59.6), 40, shaded(brass, 0.6));
    in.box(d, 38, 50, 48, 56, works, 0).detail();  // a loose part
    // The eyes sit on either side of the shaft. They are round and white when the lock is open,
    // and just a curved lid on brass when it is shut.
    for (const double x : {50.0, 71.0}) {
        d.part();
        if (open) {
            d.circle(in(x, 33), 36, cream).flat();
            d.circle(in(x + 0.4, 32.4), 14, ink).detail();
        } else {
            d.circle(in(x, 33), 36, shaded(brass, 0.15)).flat();
            paint_bend(d, in(x, 33), 30, 9, 5);
        }
    }
    // This has to follow the body, because the legs of a shut lock reach 0.6 below its top edge
    // and would otherwise be covered.
    bow(d, open);
    // Pins hang from the ceiling of the chamber. They start at 45.4, a little above its edge at
    // 46, so that no gap shows, and come down to 49.
    for (const double x : {70.0, 92.0}) {  // its pins
        d.part();
        in.box(d, x, 45.4, x + 4, 49, iron, 8).depth(8);
        d.line_to(in(x + 0.6, 46), in(x + 0.6, 48), 3, lit(iron, 0.5)).detail();
    }
    for (const double x : {72.0, 86.0}) {  // and what is left of the key, to ride on
        d.part();
        const Shape& blade = in.box(d, x, 53, x + 9, 54, honey, 3).depth(4);
        // The four teeth are 2.1 apart, and the last ends 8.2 along a blade of 9. They reach 54.5
        // and 55 in turn, as % and * are worked out before the sum, and so stay clear of the floor
        // at 56.
        for (int tooth = 0; tooth < 4; ++tooth)
            in.box(d, x + 0.6 + tooth * 2.1, 53.9, x + 1.9 + tooth * 2.1, 54.5 + tooth % 2 * 0.5, honey, 2)
                .flat();
        d.line_to(in(x + 0.3, 53.5), in(x + 8.7, 53.5), 2.4, shaded(honey, 0.4)).detail().on(blade);
    }
    d.part();  // the bolt that he has forgotten about
    in.box(d, 64, 3.6, 66, 8.4, brass, 3).depth(6);
    d.part();
    // The lid of the body gets two stretches, so that nothing grows across the shaft; the third is
    // the floor of the chamber. bow() has already seen to its own.
    grow_mould(d, in({{34, 28}, {58, 28}}));
    grow_mould(d, in({{64, 28}, {89, 28}}));
    grow_mould(d, in({{48, 56}, {106, 56}}));
}

void inside(Drawing& d, const Moment&) {
    // The same room coordinates as above, but placed from the top left of the hollow.
    constexpr InRoom here{48, 28};
    d.outline = 0;
    const Shape& all = d.polygon(here({{58, 28},
                                       {64, 28},
                                       {64, 46},
                                       {106, 46},
                                       {106, 56},
                                       {48, 56},
                                       {48, 46},
                                       {57, 46},
                                       {57, 28}}),
                                 works)
                           .detail();
    // Seven wheels stand 8.4 apart at two heights in turn. Each is turned 9 degrees further than
    // the one before, so their teeth don't all point the same way.
    for (int i = 0; i < 7; ++i) {
        const Point middle = here(52 + i * 8.4, 50 + 3 * (i % 2));
        d.circle(middle, 42 + 10 * scatter(i), shaded(works, 0.3)).detail().on(all);
        // Ten teeth at 36 degrees make a full turn. Wheel and teeth share scatter(i), so the teeth
        // are 14 longer than the wheel's radius whatever its size.
        for (int tooth = 0; tooth < 10; ++tooth)
            d.line_to(middle, middle + towards(tooth * 36 + i * 9) * (56 + 10 * scatter(i)), 6,
                      shaded(works, 0.3))
                .detail()
                .on(all);
        // All ten lines start in the middle, and this hub covers the knot.
        d.circle(middle, 13, works).detail().on(all);
    }
}

// Somebody wanted to be sure to find it again.
void tag(Drawing& d, const Moment&) {
    d.outline = 3;
    const InRoom here{65, 12};
    // The string starts at 12, within the bar of the bow, which goes down to 13.
    d.line_to(here(68, 12), here(68, 20.2), 2.4, smoke).flat();
}

// Its four words hang below each other, and whoever runs on takes the last ones with him.
void card(Drawing& d, const Moment& m) {
    constexpr std::string_view words[] = {"DO", "NOT", "OPEN", "EVER"};
    // The 4 has to match the number of words. Frames beyond that start over, so frame 5 shows
    // "NOT".
    const std::string_view word = words[m.frame % 4];
    d.outline = 3;
    d.box(2, 2, m.width - 2, m.height - 2, cream, 4).depth(5);
    paint_centred(d, word, {m.width / 2, 25}, 15, brick);
}

// Heights are counted up from the bottom edge, but the widths are fixed: the ring ends at 100.
void spare_key(Drawing& d, const Moment& m) {
    const double h = m.height;
    d.outline = 3;
    d.box(3, h - 22, 70, h - 10, honey, 3).depth(4);
    // The bits begin 4 above the lower edge of the shaft, so they join it without a gap.
    for (const double x : {6.0, 20.0}) d.box(x, h - 14, x + 8, h, honey, 1).depth(2);
    d.part();
    d.circle({74, h - 26}, 26, honey).depth(6);
    d.circle({76, h - 28}, 10, works).detail();
}

void case_for_key(Drawing& d, const Moment& m) {
    const double w = m.width, h = m.height;
    d.outline = 3;
    // The handle ends on the top edge of the case and is drawn before it, so the case covers its
    // ends.
    d.stroke(curve({{w * 0.36, h - 48}, {w / 2, h - 58}, {w * 0.64, h - 48}}), {4}, ink).flat();
    d.part();
    const Shape& box = d.box(4, h - 48, w - 4, h, mix(cocoa, works, 0.2), 5).depth(7);
    for (const double x : {w * 0.28, w * 0.72}) d.box(x - 4, h - 48, x + 4, h, tan).detail().on(box);
    d.part();
    grow_mould(d, {{6, h - 48}, {w - 6, h - 48}});
}

const Table<Motif> pictures{
    {"spr_padlock_itself", itself}, {"spr_padlock_inside", inside},      {"spr_padlock_tag", tag},
    {"spr_padlock_card", card},     {"spr_padlock_sparekey", spare_key}, {"spr_padlock_case", case_for_key}};

}  // namespace

}  // namespace art

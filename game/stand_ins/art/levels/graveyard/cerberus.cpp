/*
 * Paints a dog as large as a room, in pieces: the body with its two dozing heads, the third head
 * that bites on a pillar, and his belongings. The body's painter chooses between asleep and awake
 * by the frame, and hands that choice and its InRoom on to the heads, so that they count from the
 * same corner. Edges that can be stood on are followed by mould, with coordinates repeated from
 * the shapes; if an outline moves, its mould has to move too.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/levels/graveyard/mould.h"

// He guards the far end, as everybody knows. Two of his heads have nodded off, and the third chews on the
// pillar. One runs over him and into that mouth, and home below him: whoever has lost his bone stands up.
namespace art {

namespace {

using half::InRoom;

constexpr Color fur = rgb(92, 82, 118), muzzle = rgb(196, 158, 132), gums = rgb(104, 40, 62);
constexpr Color tongue = rgb(206, 98, 118), collar = rgb(176, 54, 62);

// The sole is on row 48 whatever the top is. The toes reach past the leg, 2.8 cells to the right
// and 0.4 to the left: a paw at 50 that is 4.4 wide covers 49.6 to 57.2.
void paw(Drawing& d, InRoom in, double x, double top, double wide) {
    d.part();
    d.polygon(in({{x, top},
                  {x + wide, top},
                  {x + wide, 46},
                  {x + wide + 2.4, 46.6},
                  {x + wide + 2.8, 48},
                  {x - 0.4, 48}}),
              fur, 10)
        .depth(9);
    for (const double toe : {0.6, 1.5})
        d.line_to(in(x + wide + toe, 46.9), in(x + wide + toe, 47.9), 1.8, ink).detail();
}

// Looks back over his shoulder
void first_head(Drawing& d, InRoom in, bool awake) {
    // Ears before the face, which covers their lower ends from row 20 on.
    for (const double x : {87.0, 95.0}) {
        d.part();
        d.blob(in({{x - 1.6, 20.6}, {x, 16.8}, {x + 1.8, 20.8}, {x, 23}}), shaded(fur, 0.2)).depth(6);
    }
    d.part();
    const Shape& face =
        d.polygon(in({{85, 20}, {97, 20}, {100, 24}, {100, 39}, {84, 39}, {84.6, 30}}), fur, 8).depth(16);
    d.ellipse(in(87, 31.6), 52, 48, muzzle).detail().on(face);
    d.ellipse(in(85.4, 30), 15, 11, ink).detail();
    for (const double x : {87.6, 92.6}) {
        if (!awake) {
            paint_bend(d, in(x, 25), 17, 8, 4);
            // Leaves this eye shut; without it the open one would be drawn on top.
            continue;
        }
        d.circle(in(x, 25), 17, lemon).flat();
        d.circle(in(x - 0.4, 25.4), 7, ink).detail();
        // The brows fall towards each other, from 23.2 outside to 24 inside, which makes him look
        // cross.
        d.line_to(in(x - 1.3, x < 90 ? 23.2 : 24), in(x + 1.3, x < 90 ? 24 : 23.2), 4, ink).detail();
    }
    if (awake) {
        // Gums first, as the two fangs lie on them.
        d.polygon(in({{84.6, 33}, {91, 32.4}, {90, 37}, {86, 37.6}}), gums, 8).flat();
        for (const double x : {85.4, 88.8})
            d.polygon(in({{x, 32.8}, {x + 1.2, 32.7}, {x + 0.6, 34.4}}), cream, 2).flat();
    } else {
        paint_bend(d, in(88, 34), 30, 10, 4);
    }
}

void second_head(Drawing& d, InRoom in, bool awake) {
    d.part();
    // Shares the edge at column 100, from row 24 to 39, with the first head, so there is no gap
    // between the two.
    const Shape& face =
        d.polygon(
             in({{103, 26.4}, {105, 28}, {119, 28}, {119, 33}, {118, 36}, {112, 39}, {100, 39}, {100, 24}}),
             fur, 5)
            .depth(16);
    d.ellipse(in(116.6, 33), 46, 40, muzzle).detail().on(face);
    d.ellipse(in(118, 30.4), 14, 12, ink).detail();
    if (awake) {
        d.circle(in(110.6, 31), 18, lemon).flat();
        d.circle(in(111.2, 31), 7, ink).detail();
        d.line_to(in(108.8, 29.4), in(112.6, 30.6), 4, ink).detail();
        d.polygon(in({{112, 34}, {119, 33}, {118.4, 38.2}, {114, 38.4}}), gums, 6).flat();
        for (const double x : {113.2, 116.8})
            d.polygon(in({{x, 33.8}, {x + 1.2, 33.6}, {x + 0.7, 35.4}}), cream, 2).flat();
    } else {
        paint_bend(d, in(110.6, 31), 20, 9, 4);
        paint_bend(d, in(115.6, 35), 30, 9, 4);
        d.circle(in(119.6, 32.4), 11, mix(ice, fur, 0.2)).detail().see_through(0.7);
    }
    // This ear hangs over the cheek, so it comes after the face, asleep or awake.
    d.part();
    d.blob(in({{104, 29.4}, {107, 29}, {108.4, 34}, {106, 38}, {103, 35}}), shaded(fur, 0.25)).depth(8);
}

void himself(Drawing& d, const Moment& m) {
    constexpr InRoom in{40, 14};
    const bool awake = m.frame > 0;
    d.outline = 5;
    d.part();  // a tail
    // Both tails have four points, so the 16 widths fit either one.
    d.stroke(awake ? curve({in(48, 33), in(44, 29), in(44.4, 23), in(42, 19)})
                   : curve({in(48, 34), in(44, 37), in(43, 42), in(41.6, 46)}),
             std::vector<double>(16, 13), fur)
        .depth(6);
    if (awake)
        for (const double x : {50.0, 61.0, 104.0, 112.0}) paw(d, in, x, 36, 4.4);
    d.part();
    // Asleep he lies on the floor at 48; awake the belly is at 39 and nine rows of leg show. His
    // back keeps the same outline in both, so whoever runs over him finds it at the same height.
    const double belly = awake ? 39 : 48;
    const Shape& body =
        d.polygon(in({{46, belly}, {46, 31}, {47, 30}, {86, 30}, {86, 26}, {119, 30}, {118.6, belly}}), fur,
                  awake ? 5 : 3)
            .depth(26);
    if (!awake) {
        // Lying down he has no legs, just two haunches drawn on the body and paws stretched out in
        // front.
        for (const double x : {50.0, 106.0}) {
            d.stroke(curve({in(x, 46), in(x + 1, 41), in(x + 6, 39.6), in(x + 10, 42)}), {3},
                     shaded(fur, 0.45))
                .detail()
                .on(body);
            d.part();
            d.blob(in({{x, 45.6}, {x + 8, 45}, {x + 12, 46}, {x + 12, 48}, {x, 48}}), fur).depth(6);
        }
        d.part();
        paint_text(d, "SSH", in(66, 40), 40, shaded(fur, 0.35));
    }
    for (int i = 0; i < 24; ++i) {
        // Kept between the columns 49 and 83 and above row 37.4, so that the hair fits on the body
        // in both poses, also when the belly is at 39.
        const Point hair{49 + 34 * scatter(i), 31.4 + 6 * scatter(i, 2)};
        d.line_to(in(hair.x, hair.y), in(hair.x - 0.8, hair.y + 0.5), 1.8, shaded(fur, 0.4))
            .detail()
            .on(body);
    }
    // The second head goes first: the first one overlaps it at the neck.
    second_head(d, in, awake);
    first_head(d, in, awake);
    d.part();  // one collar for both
    // After both heads, as it runs across the lower edge of each, from 84 to 112.
    d.stroke(curve({in(84, 37.4), in(95, 39), in(106, 38.6), in(112, 38)}),
             {8, 8, 8, 8, 8, 8, 8, 8, 8, 8, 8, 8, 8, 8, 8, 8}, collar)
        .flat();
    // Seven spikes, 3.4 cells apart, the last from 106.4 to 108, well before the collar ends.
    for (int i = 0; i < 7; ++i)
        d.polygon(in({{86 + i * 3.4, 38.4}, {87.6 + i * 3.4, 38.4}, {86.8 + i * 3.4, 36.8}}), smoke, 1)
            .flat();
    d.part();
    // One run along the back and one over the tops of the heads, at 20 and 28.
    grow_mould(d, in({{46, 31}, {47, 30}, {83, 30}, {85, 29}}));
    grow_mould(d, in({{85, 20}, {97, 20}, {105, 28}, {119, 28}}));
}

// What he wears, and eats from
void tag(Drawing& d, const Moment&) {
    d.outline = 3;
    d.line_to({24, 0}, {24, 24}, 4, steel).flat();
    d.part();
    // Covers the chain's lower end, except that the dark hole is put back at 24,24, right where
    // the chain stops.
    const Shape& bone = d.box(4, 18, 44, 62, honey, 9).depth(6);
    d.circle({24, 24}, 3, ink).detail().on(bone);
    paint_centred(d, "BAD", {24, 30}, 11, brick);
    paint_centred(d, "DOG", {24, 45}, 11, brick);
}

// His leash bears whoever doesn't want to tread in what lies below it.
void leash(Drawing& d, const Moment& m) {
    const double w = m.width, y = 20;
    d.outline = 3;
    d.box(8, y - 4, w - 8, y + 4, collar, 4).depth(4);
    // Rivets every 18 units, stopping 12 before the end: a leash of 100 gets them at 20, 38, 56
    // and 74. The rings at both ends come last and cover the strap there.
    for (double x = 20; x < w - 12; x += 18) d.circle({x, y}, 2.4, honey).detail();
    for (const double x : {10.0, w - 10}) {
        d.part();
        d.circle({x, y}, 9, steel).depth(3);
        d.circle({x, y}, 4, ink).detail();
    }
}

void heap(Drawing& d, const Moment&) {
    d.outline = 2;
    const Color brown = mix(cocoa, fur, 0.15);
    // From the bottom up, each piece narrower than the one it lies on.
    d.ellipse({16, 28}, 14, 5, brown).depth(3);
    d.part();
    d.ellipse({16, 21}, 10, 5, brown).depth(3);
    d.part();
    d.polygon({{9, 17}, {18, 5}, {22, 17}}, brown, 4).depth(3);
}

void bowl(Drawing& d, const Moment&) {
    constexpr InRoom in{70, 43};
    d.outline = 3;
    // The food comes first, and the bowl hides its lower edge: it reaches 45.4 and the rim is at
    // 45.
    d.blob(in({{72.4, 45.4}, {73.4, 43.8}, {74.6, 44.2}, {76, 43.6}, {76.6, 45.4}}), cocoa).flat();
    d.part();
    footing(d, in({{72, 45}, {77, 45}, {78, 48}, {71, 48}}), teal, 4).depth(6);
    grow_mould(d, in({{72, 45}, {77, 45}}));
}

void bone(Drawing& d, const Moment& m) {
    // Measured from the lower edge, so a taller picture leaves the bone at the bottom. Two knobs
    // of radius 13 at each end touch each other and reach from h down to nothing more than h - 52.
    const double w = m.width, h = m.height;
    d.outline = 3;
    for (const double x : {14.0, w - 14})
        for (const double y : {h - 13, h - 39}) d.circle({x, y}, 13, cream).depth(4);
    d.box(12, h - 44, w - 12, h - 8, cream, 3).depth(5);
    d.part();
    grow_mould(d, {{8, h - 48}, {w - 8, h - 48}});
}

// The third one goes up to the roof.
void chewer(Drawing& d, const Moment&) {
    // The jaw ends at row 34 and the skull starts at 28. The six rows between them stay empty:
    // that is the open mouth, and one can see through it.
    constexpr InRoom in{136, 6};
    d.outline = 5;
    d.part();
    const Shape& jaw =
        footing(d, in({{140, 34}, {213, 34}, {213, 50}, {150, 50}, {142, 46}, {139.6, 40}}), fur, 6)
            .depth(20);
    // The muzzle is larger than the end of the jaw, so it is drawn on it, as is the tongue. The
    // skull has its muzzle done the same way.
    d.ellipse(in(143, 44), 120, 110, muzzle).detail().on(jaw);
    d.polygon(in({{146, 34}, {213, 34}, {213, 37}, {150, 37}}), tongue, 4).detail().on(jaw);
    d.part();
    const Shape& skull =
        footing(d, in({{213, 28}, {140, 28}, {139, 24}, {141, 20}, {148, 18}, {152, 8}, {154, 5}, {213, 5}}),
                fur, 8)
            .depth(26);
    d.ellipse(in(144, 26), 150, 84, muzzle).detail().on(skull);
    d.ellipse(in(141.4, 21.8), 34, 26, ink).flat();
    d.ellipse(in(140.8, 21), 9, 6, smoke).detail();
    d.blob(in({{170, 8}, {178, 7}, {184, 14}, {182, 23}, {174, 20}}), shaded(fur, 0.25)).depth(10);
    for (int i = 0; i < 5; ++i) d.circle(in(146 + i * 1.8, 24.4 + (i % 2) * 1.4), 3, ink).detail();
    d.part();
    for (int i = 0; i < 12; ++i) {
        const double x = 146 + i * 5.2;
        // Leaves out the teeth at 166.8 and 172, to make room for the large one from 168 to 172.
        if (x > 164 && x < 174) continue;
        footing(d, in({{x, 27.8}, {x + 2.6, 27.8}, {x + 1.3, 29.6}}), cream, 3).flat();
    }
    d.part();
    // Hangs down to row 33, one short of the jaw, so it bars nearly the whole height of the mouth.
    footing(d, in({{168, 27.6}, {172, 27.6}, {172, 31}, {171, 33}, {169, 33}, {168, 31}}), cream, 8).depth(8);
    d.part();
    footing(d, in({{142, 34.4}, {142.2, 32}, {143.8, 32}, {144, 34.4}}), cream, 5).depth(5);
    d.part();
    grow_mould(d, in({{144, 34}, {213, 34}}));
}

void throat(Drawing& d, const Moment& m) {
    d.outline = 0;
    const Shape& all = d.box(0, 0, m.width, m.height, gums).detail();
    // Folds every 74 units from 60 on, so a throat of 200 gets two. They start 4 above the picture
    // and end 4 below it, which keeps their ends out of sight, and bulge by 14 half way down.
    for (double x = 60; x < m.width; x += 74)
        d.stroke(curve({{x, -4}, {x + 14, m.height / 2}, {x, m.height + 4}}), {5}, shaded(gums, 0.35))
            .detail()
            .on(all);
}

void eye(Drawing& d, const Moment& m) {
    const Point middle{m.width / 2, m.height / 2};
    d.outline = 4;
    // Shut in the first frame, and done: nothing of the open eye follows.
    if (m.frame == 0) return paint_bend(d, middle, 44, 16, 6);
    d.circle(middle, 46, lemon).flat();
    // Looks down to the left, and the wave moves the pupil from side to side by 6.
    d.circle(middle + Point{-16 + 6 * m.wave(), 10}, 18, ink).detail();
    d.line_to(middle + Point{-50, -16}, middle + Point{40, -46}, 10, ink).detail();
}

void says(Drawing& d, const Moment&) { paint_speech(d, "THAT WAS OURS!", {8, 8}, 34, {16, 128}); }

// Of these, himself and eye look at the frame, and both take 0 for asleep. Shown together, they
// need the same frame. The leash, bone, throat and eye fit themselves to the moment's width, the
// others have fixed measures.
const Table<Motif> pictures{{"spr_cerberus_himself", himself}, {"spr_cerberus_tag", tag},
                            {"spr_cerberus_leash", leash},     {"spr_cerberus_heap", heap},
                            {"spr_cerberus_bowl", bowl},       {"spr_cerberus_bone", bone},
                            {"spr_cerberus_chewer", chewer},   {"spr_cerberus_throat", throat},
                            {"spr_cerberus_eye", eye},         {"spr_cerberus_says", says}};

}  // namespace

}  // namespace art

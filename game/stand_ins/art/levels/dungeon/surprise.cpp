/*
 * Paints the kitchen party before and after the light goes on, and the cake. In surprise() the
 * flag now picks colours, height, outline and extras for the same three devils, so both states
 * share one set of shapes. The dark state ends early with two whispers; the bright one goes on to
 * confetti and then the banner, which has to lie on top. The cake doesn't move and takes nothing
 * from its Moment.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Why it is dark in the kitchen. The first frame is for whoever isn't to notice yet.
namespace art {

namespace {

using half::InRoom;

void surprise(Drawing& d, const Moment& m) {
    constexpr InRoom in{166, 27};
    constexpr Color shadow = rgb(78, 92, 152),
                    guests[] = {rgb(226, 92, 84), rgb(176, 122, 206), rgb(238, 150, 78)},
                    hats[] = {lemon, mint, sky};
    const bool now = m.frame > 0;
    for (int i = 0; i < 3; ++i) {
        // In the dark they duck at 39.6. Afterwards they bounce between 36.4 and 36.9, and adding
        // i makes neighbours take turns. The feet stay at 44.2 in both cases, so the body
        // stretches.
        const double x = 172 + i * 9.6, y = now ? 36.4 + (m.frame + i) % 2 * 0.5 : 39.6;
        const Color hide = now ? guests[i] : shadow, horn = now ? cream : shadow;
        d.outline = now ? 3 : 0;
        for (const double side : {-1.0, 1.0}) {
            if (now) {
                d.part();
                d.line_to(in(x + side * 3, 41), in(x + side * 4.8, 35.4 + (m.frame + i) % 2), 13, hide)
                    .depth(5);
            }
            d.part();
            d.polygon(in({{x + side * 1.8, y - 2.6}, {x + side * 4, y - 5}, {x + side * 3.4, y - 1}}), horn,
                      3)
                .depth(4);
        }
        d.part();
        d.blob(in({{x - 4, 44.2}, {x - 3.8, y + 2}, {x, y + 1}, {x + 3.8, y + 2}, {x + 4, 44.2}}),
               shaded(hide, 0.2))
            .depth(8);
        d.part();
        d.ellipse(in(x, y), 58, 54, hide).depth(10);
        if (now) {
            d.part();
            d.polygon(in({{x - 1.7, y - 2.8}, {x, y - 6.6}, {x + 1.7, y - 2.8}}), hats[i], 3).depth(5);
            d.ellipse(in(x, y + 1.6), 26, 20, ink).flat();
        }
        for (const double side : {-1.0, 1.0}) {
            const Point eye = in(x + side * 1.4, y - 0.7);
            d.circle(eye, 15, cream).flat();
            // In the dark the first two look right and the third looks left, towards one another;
            // later they look straight ahead.
            d.circle(eye + Point{now ? 0.0 : i < 2 ? 6.0 : -6.0, 1}, 6, ink).detail();
        }
    }
    // The loop leaves 0 here in the dark, and the speeches and the banner are to have their
    // outline again.
    d.outline = 3;
    if (!now) {
        paint_speech(d, "NOW?", in(168, 32.6), 20, in(172, 36.8));
        paint_speech(d, "NOT YET!", in(186, 32.2), 20, in(191, 36.8));
        return;
    }
    // A piece falls once through the picture in a beat. Both corners use the same expression, so
    // it stays 8 by 5 wherever it is.
    for (int i = 0; i < 40; ++i)
        d.box(scatter(i) * m.width, std::fmod(scatter(i, 2) + m.beat, 1) * m.height, scatter(i) * m.width + 8,
              std::fmod(scatter(i, 2) + m.beat, 1) * m.height + 5, hats[i % 3], 1)
            .detail();
    d.part();
    in.box(d, 170.4, 39.8, 193.6, 43.2, cream, 4).depth(5);
    paint_centred(d, "SURPRISE!", in(182, 40.4), 34, red);
}

// It stands in the way home, and he turns 666.
void cake(Drawing& d, const Moment&) {
    d.part();
    d.box(6, 82, 122, 124, cocoa, 6).depth(8);
    d.part();
    d.box(24, 52, 104, 86, rose, 6).depth(7);
    for (const double x : {14.0, 38.0, 62.0, 86.0, 110.0}) {
        d.part();
        // The cream sits at 84, over the strip from 82 to 86 where the two layers overlap.
        d.ellipse({x, 84}, 14, 10, cream).depth(3);
    }
    for (const double x : {40.0, 64.0, 88.0}) {
        paint_centred(d, "6", {x, 24}, 28, sky);
        d.ellipse({x, 16}, 4, 8, honey).flat();
    }
}

const Table<Motif> pictures{{"dungeon_surprise", surprise}, {"dungeon_cake", cake}};

}  // namespace

}  // namespace art

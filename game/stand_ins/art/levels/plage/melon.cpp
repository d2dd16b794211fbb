/*
 * Paints a bitten slice of melon in room coordinates and, as a second picture, the worm that bobs
 * out of it. The slice is three nested copies of one outline, rind, pale and flesh, with seeds
 * strewn over the last and sand laid over its left side. Only the worm moves.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// Whoever has built the castle likes melons, and wasn't the first to bite into this one.
namespace art {

namespace {

constexpr Color flesh = rgb(240, 92, 92), pale = rgb(238, 244, 206), rind = rgb(64, 144, 84),
                dark_rind = rgb(38, 100, 70), worm_green = rgb(178, 214, 96);

constexpr half::InRoom beach{184, 36};

std::vector<Point> slice(double inset) {
    // The inset pulls in the two ends and the round underside but leaves the bites alone, so all
    // layers share one bitten edge.
    std::vector<Point> outline{beach(192 + inset, 38), beach(198, 38),        beach(204, 44), beach(208, 44),
                               beach(214, 38),         beach(222, 38),        beach(231, 47), beach(235, 47),
                               beach(244, 38),         beach(252 - inset, 38)};
    // Only the 15 points between the ends are added, from right to left, since the first and last
    // points above already close the arc. An inset of 1.6 puts the lowest at 58.4.
    for (int i = 1; i < 16; ++i) {
        const double turn = i * pi / 16;
        outline.push_back(beach(222 + std::cos(turn) * (30 - inset), 38 + std::sin(turn) * (22 - inset)));
    }
    return outline;
}

void melon(Drawing& d, const Moment&) {
    const Shape& whole = footing(d, slice(0), rind, 1).depth(8);
    for (int stripe = 0; stripe < 11; ++stripe) {
        const double turn = (stripe + 0.5) * pi / 11;
        // The marks stop 1.6 inside the rim, exactly where the pale layer begins.
        d.line_to(beach(222 + std::cos(turn) * 30, 38 + std::sin(turn) * 22),
                  beach(222 + std::cos(turn) * 28.4, 38 + std::sin(turn) * 20.4), 10, dark_rind)
            .detail()
            .on(whole);
    }
    d.polygon(slice(1.6), pale, 1).detail();
    d.polygon(slice(2.8), flesh, 1).detail().fade(shaded(flesh, 0.12));
    for (int seed = 0; seed < 26; ++seed) {
        const double turn = (0.08 + 0.84 * scatter(seed, 1)) * pi, out = 0.55 + 0.35 * scatter(seed, 2);
        const Point at = beach(222 + std::cos(turn) * 27 * out, 39 + std::sin(turn) * 19 * out);
        // Seeds this high could hang in a bite, the deeper of which goes down to 47, so they are
        // dropped and fewer than 26 may show. One straight below the middle at 0.55 lies at 49.45
        // and stays.
        if (at.y < beach(0, 48.6).y) continue;
        d.ellipse(at, 5, 8, ink, 30 * scatter(seed, 3)).detail();
        d.ellipse(at + Point{-1.5, -3}, 1.2, 2, cream).detail();
    }
    // These are room coordinates, unlike the finished points in the loop above. One lies on the
    // uneaten top at 38, the other on the floor of the deep bite at 47.
    for (const Point at : {Point{221, 38}, Point{233, 47}}) {  // and two that are in the way
        d.part();
        d.ellipse(beach(at.x, at.y - 0.5), 17, 11, ink).depth(3);
        d.ellipse(beach(at.x - 0.4, at.y - 0.8), 4, 2, cream).detail();
    }
    d.part();  // the sand that holds it
    d.polygon({beach(184, 42.6), beach(192, 38.6), beach(193.6, 41), beach(198, 48), beach(206, 55),
               beach(216, 59), beach(216, 63), beach(184, 63)},
              rgb(143, 98, 68), 3)
        .detail();
}

// It lives here, and says so.
void worm(Drawing& d, const Moment& m) {
    const double x = m.width / 2, rise = 10 * m.wave();
    d.ellipse({x, m.height - 16}, 44, 17, shaded(flesh, 0.45)).flat();
    d.part();
    // Only the upper end takes the rise, as do eyes and mouth below, so the worm stretches from a
    // fixed foot and its face stays on.
    d.stroke(curve({{x, m.height - 14}, {x - 12, m.height - 60}, {x + 8, 76 - rise}}), {27, 26, 28},
             worm_green)
        .depth(9);
    // Measured from the foot, so the rings keep still while the head bobs.
    for (const double ring : {0.25, 0.5})
        d.line_to({x - 30, m.height - 30 - ring * 80}, {x + 16, m.height - 34 - ring * 80}, 2,
                  shaded(worm_green, 0.2))
            .detail();
    d.part();
    for (const double eye : {-6.0, 22.0}) {
        d.circle({x + eye, 66 - rise}, 13, cream).flat();
        d.circle({x + eye - 4, 66 - rise}, 6, ink).detail();
    }
    d.stroke(curve({{x - 6, 90 - rise}, {x + 8, 84 - rise}, {x + 22, 90 - rise}}), {2.5}, ink).detail();
}

const Table<Motif> pictures{{"spr_plagemelon", melon}, {"spr_plagemelonworm", worm}};

}  // namespace

}  // namespace art

#include "game/stand_ins/art/backgrounds.h"

#include <numeric>

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// Backgrounds stay pale and soft: no outlines, little contrast, so that what matters is in front.
struct World {
    std::string_view words;
    Color top, middle, bottom;  // of the sky
    Color far, near;            // of what stands before it
    void (*skyline)(Drawing&, double width, double height, bool near, Color color);
    bool stars;
};

// The same shape again one width to the left and to the right, so that the seam can't be seen.
template <class Paint>
void around(Drawing& d, double width, Paint paint) {
    Placement before = d.place;
    for (double shift : {-width, 0.0, width}) {
        d.place = before.at({shift, 0});
        paint();
    }
    d.place = before;
}

// Random, but always the same.
double scatter(int i, int salt) {
    double value = std::sin(i * 12.9898 + salt * 78.233) * 43758.5453;
    return value - std::floor(value);
}

void hill(Drawing& d, double x, double foot, double wide, double high, Color color) {
    d.blob({{x - wide, foot + 60},
            {x - wide * 0.8, foot - high * 0.2},
            {x - wide * 0.3, foot - high * 0.9},
            {x + wide * 0.1, foot - high},
            {x + wide * 0.55, foot - high * 0.6},
            {x + wide, foot + 60}},
           color)
        .fade(lit(color, 0.25))
        .detail();
}

void town(Drawing& d, double width, double height, bool near, Color color) {
    int houses = near ? 9 : 13;
    for (int i = 0; i < houses; ++i) {
        double x = width * (i + 0.5 * scatter(i, 1)) / houses,
               wide = width / houses * (0.62 + 0.3 * scatter(i, 2)),
               top = height * (near ? 0.72 : 0.6) - scatter(i, 3) * height * 0.2;
        Color wall = mix(color, night, 0.12 * scatter(i, 4));
        around(d, width, [&] {
            d.box(x, top, x + wide, height + 9, wall).fade(lit(wall, 0.18)).detail();
            // Roofs: a spire, an onion or a gable.
            double mid = x + wide / 2, tall = wide * (0.5 + 0.5 * scatter(i, 5));
            if (i % 3 == 0)
                d.polygon({{x - 6, top + 2}, {mid, top - tall * 1.4}, {x + wide + 6, top + 2}},
                          shaded(wall, 0.16))
                    .detail();
            if (i % 3 == 1)
                d.blob({{x - 3, top + 3},
                        {x + 2, top - wide * 0.34},
                        {mid, top - wide * 0.62},
                        {mid, top - wide * 0.95},
                        {mid + 1, top - wide * 0.62},
                        {x + wide - 2, top - wide * 0.34},
                        {x + wide + 3, top + 3}},
                       shaded(wall, 0.16))
                    .detail();
            if (i % 3 == 2)
                d.polygon({{x - 5, top + 2},
                           {x + wide * 0.2, top - tall * 0.6},
                           {x + wide * 0.8, top - tall * 0.6},
                           {x + wide + 5, top + 2}},
                          shaded(wall, 0.16))
                    .detail();
            for (int k = 0; k < 6; ++k) {
                if (scatter(i * 7 + k, 6) < 0.45) continue;
                double wx = x + wide * (0.28 + 0.42 * (k % 2)), wy = top + 18 + 34 * (k / 2);
                d.box(wx - 4, wy - 7, wx + 4, wy + 6, lemon, 4).detail().see_through(near ? 0.75 : 0.5);
            }
        });
    }
}

void meadow(Drawing& d, double width, double height, bool near, Color color) {
    int hills = near ? 4 : 5;
    for (int i = 0; i < hills; ++i) {
        double x = width * (i + 0.4 * scatter(i, 1)) / hills;
        around(d, width, [&] {
            hill(d, x, height, width / hills * 1.05,
                 height * (near ? 0.24 : 0.42) * (0.75 + 0.4 * scatter(i, 2)),
                 mix(color, teal, 0.12 * (i % 2)));
        });
    }
    int trees = near ? 11 : 9;
    for (int i = 0; i < trees; ++i) {
        double x = width * (i + 0.7 * scatter(i, 3)) / trees,
               size = (near ? 34 : 20) * (0.75 + 0.5 * scatter(i, 4)),
               foot = height * (near ? 0.9 : 0.78) + 20 * scatter(i, 5);
        Color crown = shaded(color, 0.14);
        around(d, width, [&] {
            d.line_to({x, foot}, {x, foot - size * 1.4}, size * 0.12, shaded(crown, 0.2)).detail();
            if (i % 2) {
                d.circle({x, foot - size * 2}, size, crown).detail();
                d.circle({x - size * 0.25, foot - size * 2.3}, size * 0.6, lit(crown, 0.14)).detail();
            } else {
                for (int k = 0; k < 3; ++k)
                    d.polygon({{x - size * (0.9 - k * 0.2), foot - size * (0.9 + k * 0.7)},
                               {x, foot - size * (2 + k * 0.7)},
                               {x + size * (0.9 - k * 0.2), foot - size * (0.9 + k * 0.7)}},
                              k == 1 ? lit(crown, 0.08) : crown, 2)
                        .detail();
            }
        });
    }
}

void factory(Drawing& d, double width, double height, bool near, Color color) {
    int halls = near ? 6 : 9;
    for (int i = 0; i < halls; ++i) {
        double x = width * (i + 0.3 * scatter(i, 1)) / halls, wide = width / halls,
               top = height * (near ? 0.74 : 0.62) - scatter(i, 2) * height * 0.08;
        Color wall = mix(color, night, 0.14 * scatter(i, 3));
        around(d, width, [&] {
            double stack = x + wide * 0.3, high = height * (0.14 + 0.16 * scatter(i, 4));
            d.polygon({{stack - 12, top + 4},
                       {stack - 8, top - high},
                       {stack + 8, top - high},
                       {stack + 12, top + 4}},
                      shaded(wall, 0.1))
                .detail();
            d.box(stack - 11, top - high - 7, stack + 11, top - high + 3, shaded(wall, 0.22), 2).detail();
            for (int k = 0; k < 4; ++k)
                d.circle({stack + 8 + k * 15, top - high - 20 - k * 13}, 9 + k * 5, cream)
                    .detail()
                    .soft(3)
                    .see_through(0.22);
            for (int k = 0; k < 3; ++k)
                d.polygon({{x + wide * k / 3, top + 2},
                           {x + wide * k / 3, top - 26},
                           {x + wide * (k + 1) / 3, top + 2}},
                          shaded(wall, 0.14))
                    .detail();
            d.box(x - 2, top, x + wide + 2, height + 9, wall).fade(lit(wall, 0.15)).detail();
            for (int k = 0; k < 4; ++k)
                d.box(x + wide * (0.1 + 0.22 * k), top + 22, x + wide * (0.22 + 0.22 * k), top + 42, honey, 2)
                    .detail()
                    .see_through(0.5);
        });
    }
}

const World worlds[] = {
    {"dusk tower town hub entrance night graveyard saloon medieval chateau dungeon", mix(sea, orchid, 0.5),
     mix(rose, cream, 0.3), lit(lemon, 0.3), mix(mix(orchid, rose, 0.5), cream, 0.25),
     mix(mix(grape, orchid, 0.5), rose, 0.3), town, true},
    {"meadow playground farm forest plage badland hills garden golf grass", sky, ice, cream,
     mix(mint, sky, 0.45), mix(leaf, teal, 0.35), meadow, false},
    {"factory industrial sewer street space freezer war ruin", mix(teal, slate, 0.5), mix(mint, honey, 0.5),
     orange, mix(steel, honey, 0.3), mix(slate, teal, 0.3), factory, false},
    {"snow", night, mix(night, sea, 0.6), mix(sky, cream, 0.3), mix(sea, ice, 0.25), mix(night, sea, 0.5),
     town, true},
};

const World& world_of(std::string_view name) {
    const World* best = nullptr;
    std::size_t longest = 0;
    for (const World& world : worlds) {
        std::size_t match = longest_match(name, world.words).size();
        if (match > longest) longest = match, best = &world;
    }
    if (best) return *best;
    // Some world, but the same one for all layers of that name.
    std::string_view place = name.substr(0, name.rfind('_'));
    return worlds[std::accumulate(place.begin(), place.end(), 0) % 3];
}

// The same place while the escape runs: as if all of it were on fire behind the horizon
World alarmed(World world) {
    world.top = mix(world.top, grape, 0.8);
    world.middle = mix(world.middle, red, 0.7);
    world.bottom = mix(world.bottom, orange, 0.8);
    world.far = mix(mix(world.far, brick, 0.5), rose, 0.25);
    world.near = mix(world.near, night, 0.6);
    return world;
}

// A sky can be taller than the screen: then there is more of it above.
void paint_sky(Drawing& d, const World& world, double width, double height) {
    const double screen = std::min(height, 540.0), horizon = height - screen * 0.45;
    d.box(-9, -9, width + 9, horizon, world.top).fade(world.middle).detail();
    d.box(-9, horizon - 1, width + 9, height + 9, world.middle).fade(world.bottom).detail();
    Point sun{width * 0.7, height - screen * 0.64};
    for (int i = 0; i < 3; ++i)
        d.circle(sun, screen * (0.3 - i * 0.07), cream).detail().see_through(i == 2 ? 0.8 : 0.2);
    if (world.stars)
        for (int i = 0; i < 46 * height / screen; ++i)
            d.circle({width * scatter(i, 1), (height - screen * 0.6) * scatter(i, 2)}, 0.7 + scatter(i, 3),
                     cream)
                .detail()
                .see_through(0.7);
    const int clouds = int(7 * height / screen);
    for (int i = 0; i < clouds; ++i) {
        double x = width * (i * 3 % clouds + 0.6 * scatter(i, 4)) / clouds,
               y = screen * 0.12 + (height - screen * 0.6) * (i + scatter(i, 5) * 0.8) / clouds,
               size = 14 + 18 * scatter(i, 6);
        around(d, width, [&] {
            for (int k = -2; k <= 2; ++k)
                d.ellipse({x + k * size * 1.1, y - (2 - std::abs(k)) * size * 0.28},
                          size * (1.25 - 0.22 * std::abs(k)), size * (0.62 - 0.12 * std::abs(k)),
                          lit(world.middle, 0.55))
                    .detail();
        });
    }
}

}  // namespace

bool is_background(std::string_view sprite) {
    return (sprite.starts_with("bg_") && !says(sprite, "dorvel") && !says(sprite, "cowboytask")) ||
           sprite.starts_with("spr_bg") || !longest_match(sprite, "background hills skyline").empty();
}

Picture paint_background(const SpriteFacts& sprite) {
    const World world = says(sprite.name, "_escape") ? alarmed(world_of(sprite.name)) : world_of(sprite.name);
    Drawing d(sprite.width, sprite.height);
    d.outline = d.inner_outline = 0;
    bool near = says(sprite.name, "near"), far = says(sprite.name, "far");
    if (near || far) {
        // Below the skyline the ground goes on: in a high room it is seen through pits.
        const Color color = near ? world.near : world.far;
        const double skyline = std::min(sprite.height, 540);
        d.box(-9, skyline - 20, sprite.width + 9, sprite.height + 9, lit(color, 0.25)).detail();
        world.skyline(d, sprite.width, skyline, near, color);
    } else {
        paint_sky(d, world, sprite.width, sprite.height);
    }
    return d.paint();
}

}  // namespace art

#include "game/stand_ins/art/palettes.h"

#include <array>

#include "game/stand_ins/art/figure.h"
#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

constexpr Color dyes[] = {red,  sea, leaf,  grape,  honey, slate, rose,  teal,
                          rust, sky, night, orange, mint,  brick, smoke, orchid};

// Once all dyes have had their turn, the pieces are further apart: no two sets are the same.
Color dye(int set, int piece) {
    constexpr int count = std::size(dyes);
    const int round = set / count;
    return dyes[std::size_t(set * 5 + piece * (3 + 2 * round)) % count];
}

// The bow wave of a charge: the three colours that it is painted in, and those of the characters who have
// others
constexpr std::array<std::array<Color, 3>, 5> charges{{{sky, ice, cream},
                                                       {honey, lemon, cream},
                                                       {rose, smoke, cream},
                                                       {grape, orchid, ice},
                                                       {red, orange, lemon}}};

// The heat meter, from cold to glowing: its frame, the frame's shadow, the flame on it
constexpr std::array<std::array<Color, 3>, 4> heats{{{slate, shaded(slate), smoke},
                                                     {honey, shaded(honey), cream},
                                                     {orange, shaded(orange), lemon},
                                                     {red, shaded(red), lemon}}};

// The score's digits: lit, and their lower lip
constexpr Color white = rgb(255, 255, 255);
constexpr std::array<std::array<Color, 2>, 4> digits{{{white, shaded(white, 0.35)},
                                                      {lemon, shaded(lemon, 0.35)},
                                                      {mint, shaded(mint, 0.35)},
                                                      {ice, shaded(ice, 0.35)}}};

// The coats of the thugs: the colours that they are painted in, and those of the others
constexpr std::array<std::array<Color, 2>, 3> coats{
    {{red, shaded(red)}, {sea, shaded(sea)}, {leaf, shaded(leaf)}}};

template <class Sets>
Picture paint_sets(const SpriteFacts& sprite, const Sets& sets) {
    Picture picture(sprite.width, sprite.height);
    for (int set = 0; set < sprite.width; ++set)
        for (int row = 0; row < sprite.height; ++row)
            picture.at(set, row) =
                sets[std::size_t(set) % sets.size()][std::size_t(row) % sets[0].size()] | 0xff000000u;
    return picture;
}

}  // namespace

Picture paint_palette(const SpriteFacts& sprite) {
    if (says(sprite.name, "chargeeffect")) return paint_sets(sprite, charges);
    if (says(sprite.name, "heatmeter")) return paint_sets(sprite, heats);
    if (says(sprite.name, "font_collect")) return paint_sets(sprite, digits);
    if (says(sprite.name, "shrimp")) return paint_sets(sprite, coats);
    Picture picture(sprite.width, sprite.height);
    bool player = match<Look>(sprite.name).row != nullptr;
    const Look& look = look_of(sprite.name);
    const Color worn[] = {look.skin,   look.gloves,   look.hair,  look.coat,
                          look.sleeve, look.trousers, look.shoes, look.accent};
    constexpr int bare = 2;  // skin and hands keep their colour
    for (int set = 0; set < sprite.width; ++set) {
        for (int row = 0; row < sprite.height; ++row) {
            int piece = row / 2 % int(std::size(worn));
            Color color = player ? worn[piece] : dyes[piece];
            if (player && set > 1 && piece >= bare) color = dye(set, piece);
            if (!player && set > 0) color = set == 1 ? mix(color, red, 0.45) : dye(set, piece);
            if (set == 1 && says(sprite.name, "clone")) color = mix(color, grape, 0.6);
            picture.at(set, row) = (row % 2 ? shaded(color) : color) | 0xff000000u;
        }
    }
    return picture;
}

}  // namespace art

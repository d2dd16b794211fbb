/*
 * Paints a palette strip: a column is one set of colours, and two rows, plain and shaded, are one
 * piece of the figure. Names that match a look start from its own colours, others from the dyes.
 */
#include "game/presentation/art/palettes.h"

#include "game/presentation/art/figure.h"

namespace art {

namespace {

constexpr Color dyes[] = {red,  sea, leaf,  grape,  honey, slate, rose,  teal,
                          rust, sky, night, orange, mint,  brick, smoke, orchid};

// Steps of 3 share no factor with the 16 dyes, so the eight pieces of a set get eight different
// ones. Set 2, piece 2 gives 16 % 16, which is red.
Color dye(int set, int piece) { return dyes[std::size_t(set * 5 + piece * 3) % std::size(dyes)]; }

}  // namespace

Picture paint_palette(const SpriteFacts& sprite) {
    Picture picture(sprite.width, sprite.height);
    bool player = look_match(sprite.name) > 0;
    const Look& look = look_of(sprite.name);
    const Color worn[] = {look.skin,   look.gloves,   look.hair,  look.coat,
                          look.sleeve, look.trousers, look.shoes, look.accent};
    constexpr int bare = 2;  // skin and hands keep their colour
    for (int set = 0; set < sprite.width; ++set) {
        for (int row = 0; row < sprite.height; ++row) {
            int piece = row / 2 % int(std::size(worn));
            Color color = player ? worn[piece] : dyes[piece];
            // Sets 0 and 1 both keep the look's own clothes.
            if (player && set > 1 && piece >= bare) color = dye(set, piece);
            if (!player && set > 0) color = set == 1 ? mix(color, red, 0.45) : dye(set, piece);
            picture.at(set, row) = (row % 2 ? shaded(color) : color) | 0xff000000u;
        }
    }
    return picture;
}

}  // namespace art

/*
 * Draws one layer of a room from back to front: its sprite, then its pictures, then its tiles,
 * between the layer's two optional callbacks. The sprite is stretched over the room, shown as a
 * strip between two heights, or tiled, in this order of precedence. Tiles and strips are limited
 * to the canvas's visible area.
 */
#include <algorithm>
#include <cmath>

#include "runtime/draw.h"
#include "runtime/gl_canvas.h"
#include "runtime/room.h"
#include "runtime/room_change.h"

namespace {

// Only cells in view are visited. With tiles of 32, the layer at 0 and a view from 100 to 420,
// columns run from 3 to 13; the + 1 takes in the one that the right edge cuts. A negative tile is
// an empty cell.
void draw_tiles(const Layer& layer) {
    const int size = layer.tile_size;
    const Box shown = canvas::visible_area();
    const int left = std::max(0, int((shown.left - layer.x) / size));
    const int top = std::max(0, int((shown.top - layer.y) / size));
    const int right = std::min(layer.columns, int((shown.right - layer.x) / size) + 1);
    const int bottom = std::min(layer.rows, int((shown.bottom - layer.y) / size) + 1);
    for (int row = top; row < bottom; ++row)
        for (int column = left; column < right; ++column)
            if (const int tile = layer.tiles[std::size_t(row * layer.columns + column)]; tile >= 0)
                draw::sprite(layer.tile_set, tile, layer.x + column * size, layer.y + row * size,
                             {.color = layer.blend, .alpha = layer.alpha});
}

// Repeats across, and ends at certain heights
void draw_strip(const Layer& layer) {
    const Box shown = canvas::visible_area();
    const SpriteFacts& its = facts(layer.sprite);
    // Turns heights in the room into rows of the picture, kept inside it. With the layer at 100,
    // shown from 150 to 260 and a picture 200 high, rows 50 to 160 are drawn, starting at 150.
    const int top = std::max(layer.shown_from - int(layer.y), 0),
              bottom = std::min(layer.shown_to - int(layer.y), its.height);
    const double above = layer.y + top;
    if (top >= bottom) return;
    // Very large ones would be felt when they come into view.
    if (above > shown.bottom || layer.y + bottom < shown.top)
        return textures::prepare(layer.sprite, int(layer.image_index));
    // Rounding down starts at or before the left edge of the view, also when the layer lies to the
    // right of it.
    const double first = std::floor((shown.left - layer.x) / its.width);
    for (double column = first; layer.x + column * its.width < shown.right; ++column)
        draw::sprite_part(layer.sprite, layer.image_index, {0, top, its.width, bottom},
                          layer.x + column * its.width, above, {.color = layer.blend, .alpha = layer.alpha});
}

}  // namespace

void draw_layer(const Layer& layer) {
    if (layer.before_draw) layer.before_draw();
    if (layer.sprite && layer.stretched)
        draw::sprite_stretched(layer.sprite, layer.image_index, 0, 0, room::width(), room::height(),
                               layer.blend, layer.alpha);
    else if (layer.sprite && layer.shown_to > 0)
        draw_strip(layer);
    else if (layer.sprite)
        draw::sprite_tiled(layer.sprite, layer.image_index, layer.x, layer.y, layer.tiled_across,
                           layer.tiled_down, {layer.xscale, layer.yscale, 0, layer.blend, layer.alpha});
    // A picture keeps its own colour, but its opacity is multiplied by the layer's, so the layer
    // fades as a whole.
    for (const Layer::Picture& picture : layer.pictures)
        draw::sprite(
            picture.sprite, picture.image_index, layer.x + picture.x, layer.y + picture.y,
            {picture.xscale, picture.yscale, picture.angle, picture.blend, picture.alpha * layer.alpha});
    if (layer.tile_set) draw_tiles(layer);  // over the pictures: they may stand in the ground
    if (layer.after_draw) layer.after_draw();
}

#include <algorithm>
#include <cmath>

#include "runtime/draw.h"
#include "runtime/gl_canvas.h"
#include "runtime/room.h"
#include "runtime/room_change.h"
#include "runtime/wall_tiles.h"

namespace {

// The outermost tiles go on outside the room: a view that trembles at its edge shows some of that.
void draw_tiles(const Layer& layer) {
    const int size = layer.tile_size;
    const Box shown = canvas::visible_area();
    const auto tile_at = [&](double place, double start) { return int(std::floor((place - start) / size)); };
    const auto in_room = [&](int tile, double start, int length) {
        return std::clamp(tile, tile_at(0, start), tile_at(length - 1, start));
    };
    const bool is_wall = frame_count(layer.tile_set) == int(wall_tiles.size());
    const int right = tile_at(shown.right, layer.x), bottom = tile_at(shown.bottom, layer.y);
    for (int y = tile_at(shown.top, layer.y); y <= bottom; ++y)
        for (int x = tile_at(shown.left, layer.x); x <= right; ++x) {
            const int row = in_room(y, layer.y, room::height()), column = in_room(x, layer.x, room::width());
            if (row < 0 || row >= layer.rows || column < 0 || column >= layer.columns) continue;
            int tile = layer.tiles[std::size_t(row * layer.columns + column)];
            if (is_wall && (row != y || column != x)) tile = tile_beyond(tile, column != x, row != y);
            if (tile >= 0)
                draw::sprite(layer.tile_set, tile, layer.x + x * size, layer.y + y * size,
                             {.color = layer.blend, .alpha = layer.alpha});
        }
}

// Repeats across, and ends at certain heights
void draw_strip(const Layer& layer) {
    const Box shown = canvas::visible_area();
    const SpriteFacts& its = facts(layer.sprite);
    const int top = std::max(layer.shown_from - int(layer.y), 0),
              bottom = std::min(layer.shown_to - int(layer.y), its.height);
    const double above = layer.y + top;
    if (top >= bottom || above > shown.bottom || layer.y + bottom < shown.top) return;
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
    for (const Layer::Picture& picture : layer.pictures)
        draw::sprite(
            picture.sprite, picture.image_index, layer.x + picture.x, layer.y + picture.y,
            {picture.xscale, picture.yscale, picture.angle, picture.blend, picture.alpha * layer.alpha});
    if (layer.tile_set) draw_tiles(layer);  // over the pictures: they may stand in the ground
    if (layer.after_draw) layer.after_draw();
}

/*
 * Uncovers what lies behind secret blocks, by emptying tile cells, erasing single pictures and
 * showing the edges of the walls that remain. Destroying a marker starts the whole chain: its
 * destroyed() clears the cells it covers on its target layers and then calls scr_cutoff() for the
 * edges around it. Edges start out invisible and remove themselves as soon as they touch no solid.
 * Showing one therefore needs a solid under it, a size that suits the opening and an angle that
 * faces it.
 */
#include "game/level_objects/tiles.h"

#include <algorithm>
#include <cmath>

#include "game/level_objects/blocks.h"
#include "runtime/collision.h"
#include "runtime/random.h"
#include "runtime/wall_tiles.h"

namespace {

SPRITE(spr_cutoff);
SPRITE(spr_cutoffsmall);

constexpr double decoration_depth = 1;
constexpr double marker_cell = 16;

struct Side {
    double x, y, faces;  // what lies there faces back at the middle
};
// Angles run counterclockwise from the right while y grows downwards. An edge on the left must
// face right, at 0, and one below must face up, at 90.
constexpr Side sides[] = {{-1, 0, 0}, {1, 0, 180}, {0, -1, 270}, {0, 1, 90}};

}  // namespace

void scr_destroy_tile(double x, double y, Layer& layer) {
    // Rounded down before the cast, which alone would cut towards zero: 5 pixels left of the layer
    // would then give column 0 instead of -1 and clear a wrong cell.
    clear_tile(layer, int(std::floor((x - layer.x) / layer.tile_size)),
               int(std::floor((y - layer.y) / layer.tile_size)));
}

void scr_destroy_tiles(const Instance& self, double cell, std::string_view name, int border) {
    Layer* layer = room::layer(name);
    // A list of names may include layers that this room doesn't have, and those are passed over.
    if (!layer) return;
    const double across = sign(self.image_xscale), down = sign(self.image_yscale);
    // Mirrored, it lies to the left of its origin, and the cell at the origin counts all the same.
    const double columns = std::abs(self.sprite_width()) / cell + (across < 0);
    const double rows = std::abs(self.sprite_height()) / cell;
    // With cells of 32 and a border of 1, a width of 64 gives columns -1 to 2, and -1 to 3 when
    // mirrored.
    for (int row = -border; row < rows + border; ++row)
        for (int column = -border; column < columns + border; ++column)
            scr_destroy_tile(self.x + column * cell * across, self.y + row * cell * down, *layer);
}

void scr_destroy_tile_arr(const Instance& self, double cell, const TileLayers& layers, int border) {
    for (const std::string& name : layers.names) scr_destroy_tiles(self, cell, name, border);
}

void read_setting(std::string_view text, TileLayers& layers) {
    layers.names.clear();
    while (!text.empty()) {
        // Without a further comma the rest of the text is the last name. Empty names are dropped,
        // so "Tiles_1,,Tiles_2" gives two, and an empty text leaves no layers at all.
        const std::size_t end = std::min(text.find(','), text.size());
        if (end > 0) layers.names.emplace_back(text.substr(0, end));
        text.remove_prefix(std::min(end + 1, text.size()));
    }
}

void remove_decoration(double x, double y) {
    for (Layer& layer : room::layers()) {
        if (layer.depth != decoration_depth) continue;
        scr_destroy_tile(x, y, layer);
        const auto covers = [&](const Layer::Picture& picture) {
            const SpriteFacts& sprite = facts(picture.sprite);
            const double left = layer.x + picture.x - sprite.origin_x,
                         top = layer.y + picture.y - sprite.origin_y;
            // The right and bottom borders don't belong to a picture, so a point between two
            // neighbours hits just one of them.
            return x >= left && y >= top && x < left + sprite.width && y < top + sprite.height;
        };
        const auto covering = std::ranges::find_if(layer.pictures, covers);
        // At most one picture goes per layer, the first in its list that covers the point.
        if (covering != layer.pictures.end()) layer.pictures.erase(covering);
    }
}

// Markers

void obj_tiledestroy::settings(Settings& with) {
    parent::settings(with);
    with.field("targettiles", targettiles);
}

void obj_tiledestroy::destroyed() {
    scr_destroy_tile_arr(*this, marker_cell, targettiles);
    scr_cutoff(*this);
}

void scr_destroy_nearby_tiles(const Instance& self) {
    // Tries one pixel to each side, since a marker that merely borders self doesn't overlap it.
    // Each side yields at most one marker, which does its clearing in destroyed().
    for (const Point& side : {Point{1, 0}, {-1, 0}, {0, 1}, {0, -1}})
        if (auto* marker = instance_place<obj_tiledestroy>(self, self.x + side.x, self.y + side.y))
            instance_destroy(*marker);
}

// Edges

obj_cutoff::obj_cutoff() {
    drawn_as(*this, spr_cutoff, 0, 0);
    visible = false;
}

void obj_cutoff::create() {
    if (!touches<obj_solid>(*this)) instance_destroy(*this);
}

void obj_cutoff::step() {
    if (!touches<obj_solid>(*this)) instance_destroy(*this);  // it lay on what has broken
}

obj_cutoffsmall::obj_cutoffsmall() { sprite_index = spr_cutoffsmall; }

void obj_cutoffsmall::create() {
    parent::create();
    image_index = chance_looks.whole(0, 1);
}

double scr_cutoff_get_angle(const obj_cutoff& edge) {
    const double angle = edge.image_angle + (edge.image_yscale < 0 ? 270 : 90);
    // Brings the angle into 0 up to 360, so that it can be compared with Side::faces. An unflipped
    // edge at -180 gives -90 and then 270.
    return angle - 360 * std::floor(angle / 360);
}

namespace {

// Large edges end large walls, small ones small walls.
bool belongs_to(const obj_cutoff& edge, const Instance& opening) {
    // A marker may stand beside walls of either size, so it suits all edges.
    if (is_a<obj_tiledestroy>(opening)) return true;
    if (is_a<obj_cutoffsmall>(edge)) return is_a<obj_secretblock>(opening);
    // Small edges derive from obj_cutoff too, hence the exact test. Other kinds derived from it
    // fall through and suit any opening.
    if (is_exactly<obj_cutoff>(edge))
        return is_a<obj_secretbigblock>(opening) || is_a<obj_secretmetalblock>(opening);
    return true;
}

}  // namespace

void scr_cutoff(const Instance& self) {
    if (!instance_exists<obj_cutoff>()) return;
    if (auto* covered = instance_place<obj_cutoff>(self, self.x, self.y)) instance_destroy(*covered);
    for (const Side& side : sides)
        with_met<obj_cutoff>(self, self.x + side.x, self.y + side.y, [&](obj_cutoff& edge) {
            // An edge whose wall has gone is removed. One that still has its wall but faces
            // elsewhere, or has the wrong size, is left as it was.
            if (!touches<obj_solid>(edge))
                instance_destroy(edge);
            else if (belongs_to(edge, self) && scr_cutoff_get_angle(edge) == side.faces)
                edge.visible = true;
        });
}

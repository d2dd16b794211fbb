// Rooms dress themselves: a look says what there is in a place, and here it is laid out in a room, by what is
// wall in it and what is not.

#include "game/rooms/dressing.h"

#include <algorithm>
#include <climits>
#include <optional>

#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/baddie.h"
#include "game/hub/dialog/dialog.h"
#include "game/progression/doors.h"
#include "game/progression/pickups.h"
#include "runtime/random.h"
#include "runtime/wall_tiles.h"

namespace {

constexpr int cell = 32, picture_ground = 540;  // where the ground begins in a picture of the distance

constexpr int thick_roof = 6;   // more cells of wall overhead than the room has at most: a cave
constexpr int narrow_roof = 8;  // but not below something that only hangs there
constexpr int narrow_peak = 4;  // a pillar is no hill
constexpr int widest_pit = 16;  // wider ones are valleys
constexpr int thin_floor = 3, high_cellar = 7;  // a balcony has more air below it than a cave
struct Storeys {
    int lowest, highest;  // cells from floor to floor
    double worth;  // another one has to bring the floors of the room so many cells nearer to the distance
};
constexpr Storeys indoors{8, 13, 1.5}, outdoors{10, 16, 2};  // high halls get galleries

constexpr double sways = 0.1;  // frames of a decoration, a frame of the game

constexpr double sky_depth = 503, distance_depth = 502, back_depth = 300, decoration_depth = 202,
                 buried_depth = 99.5;

// What is wall in the room. Beyond its edges all is.
class Cells {
  public:
    explicit Cells(const Layer* walls) {
        if (!walls || walls->tiles.empty()) return;
        columns = walls->columns, rows = walls->rows;
        for (int frame : walls->tiles) {
            const bool known = frame >= 0 && frame < int(wall_tiles.size());
            const WallTile tile = known ? wall_tiles[std::size_t(frame)] : WallTile{WallTile::ladder};
            const bool full = tile.look == WallTile::wall && tile.left_height + tile.right_height == 2;
            full_.push_back(full);
            inner_.push_back(full && !tile.open_sides && !tile.open_corners);
        }
    }

    bool wall(int x, int y) const { return !inside(x, y) || full_[at(x, y)]; }
    bool inner(int x, int y) const { return inside(x, y) && inner_[at(x, y)]; }  // wall on all sides of it
    bool floor(int x, int y) const { return wall(x, y) && !wall(x, y - 1) && !wall(x, y - 2); }
    void hollow(int x, int y) {
        if (inside(x, y)) inner_[at(x, y)] = false;
    }

    int columns = 0, rows = 0;

  private:
    bool inside(int x, int y) const { return x >= 0 && y >= 0 && x < columns && y < rows; }
    std::size_t at(int x, int y) const { return std::size_t(y) * std::size_t(columns) + std::size_t(x); }

    std::vector<bool> full_, inner_;
};

// The lowest, or the highest, of so many neighbours
template <class Better>
std::vector<int> best_around(const std::vector<int>& heights, int reach, Better better) {
    std::vector<int> best(heights.size());
    for (int x = 0; x < int(heights.size()); ++x) {
        const auto from = heights.begin() + std::max(x - reach, 0),
                   to = heights.begin() + std::min(x + reach + 1, int(heights.size()));
        best[std::size_t(x)] = *std::min_element(from, to, better);
    }
    return best;
}

// Wall that holds together with the edges of the room. All other wall floats.
std::vector<bool> land_of(const Cells& cells) {
    std::vector<bool> land(std::size_t(cells.columns * cells.rows));
    std::vector<std::pair<int, int>> next;
    const auto reach = [&](int x, int y) {
        if (x < 0 || y < 0 || x >= cells.columns || y >= cells.rows || !cells.wall(x, y)) return;
        auto here = land[std::size_t(y * cells.columns + x)];
        if (!here) next.emplace_back(x, y);
        here = true;
    };
    for (int x = 0; x < cells.columns; ++x) reach(x, 0), reach(x, cells.rows - 1);
    for (int y = 0; y < cells.rows; ++y) reach(0, y), reach(cells.columns - 1, y);
    while (!next.empty()) {
        const auto [x, y] = next.back();
        next.pop_back();
        reach(x - 1, y), reach(x + 1, y), reach(x, y - 1), reach(x, y + 1);
    }
    return land;
}

// Where the land begins in a column, apart from islands and balconies
int surface_below(const Cells& cells, const std::vector<bool>& land, int x, int y) {
    const auto end_of = [&](int from, bool is_land) {
        while (from < cells.rows && land[std::size_t(from * cells.columns + x)] == is_land) ++from;
        return from;
    };
    int top = end_of(y, false);
    for (int under = end_of(top, true); under < cells.rows; under = end_of(top, true)) {
        const int floor = end_of(under, false);
        if (under - top > thin_floor || floor - under <= high_cellar) break;
        top = floor;
    }
    return top;
}

// From which row on a column is below the ground: under the surface of the land, in pits, and all of it where
// the rock overhead is thick
std::vector<int> ground_of(const Cells& cells) {
    if (cells.columns == 0) return {};
    const std::vector<bool> land = land_of(cells);
    std::vector<int> roof(std::size_t(cells.columns)), surface(roof);
    for (int x = 0; x < cells.columns; ++x) {
        int y = 0;
        while (y < cells.rows && cells.wall(x, y)) ++y;
        roof[std::size_t(x)] = y;
        surface[std::size_t(x)] = surface_below(cells, land, x, y);
    }
    const int usual = std::ranges::min(roof) + thick_roof;
    constexpr std::less<> highest;
    constexpr std::greater<> lowest;
    const std::vector<int> wide_roof =
        best_around(best_around(roof, narrow_roof / 2, highest), narrow_roof / 2, lowest);
    const auto rock = [&](int x) { return wide_roof[std::size_t(x)] > usual; };
    const bool has_rims = cells.columns > 2 * widest_pit;  // or all of a small room would be a pit
    for (int x = 0; x < cells.columns; ++x)
        if (rock(x)) surface[std::size_t(x)] = has_rims ? usual : cells.rows;
    surface = best_around(best_around(surface, narrow_peak / 2, lowest), narrow_peak / 2, highest);
    std::vector<int> ground =
        best_around(best_around(surface, widest_pit / 2, highest), widest_pit / 2, lowest);
    for (int x = 0; x < cells.columns; ++x)
        if (rock(x)) ground[std::size_t(x)] = roof[std::size_t(x)];
    return ground;
}

// The back of caves and pits: nobody sees the sky through the ground.
Layer back_walls(const Cells& cells, const std::vector<int>& ground, Sprite tile_set) {
    WallLayer back(cells.columns * cell, cells.rows * cell, tile_set);
    const Kind solid = kind_of<obj_solid>;
    for (int x = 0; x < cells.columns; ++x)
        for (int y = 0; y < cells.rows; ++y)
            if (cells.wall(x, y) || y >= ground[std::size_t(x)])
                back.cover({solid, double(x * cell), double(y * cell), 1, 1, {}}, cell, cell);
    Layer layer = back.layer();
    for (int y = 0; y < cells.rows; ++y)
        for (int x = 0; x < cells.columns; ++x)
            if (cells.wall(x, y)) layer.tiles[std::size_t(y * cells.columns + x)] = -1;
    layer.name = "Tiles_Back";
    layer.depth = back_depth;
    return layer;
}

// The heights at which the distance has its feet, from the highest down: as near as possible below the floors
// of the room, but not too near to each other.
std::vector<int> feet_of(const Cells& cells, const std::vector<int>& ground, bool inside) {
    const Storeys& rule = inside ? indoors : outdoors;
    std::vector<double> floors(std::size_t(cells.rows) + 1);
    int top = cells.rows, bottom = 0;
    for (int y = 1; y < cells.rows; ++y)
        for (int x = 0; x < cells.columns; ++x) {
            if (!inside && y > ground[std::size_t(x)]) continue;
            if (cells.floor(x, y)) ++floors[std::size_t(y)], bottom = y, top = std::min(top, y);
            if (inside && !cells.wall(x, y)) top = std::min(top, y);
        }
    if (bottom == 0) return {room::height() / cell};

    struct Step {
        double cost = 1e9;
        int below = 0;
    };
    std::vector<Step> steps(std::size_t(bottom) + 1);
    steps[std::size_t(bottom)].cost = 0;
    const auto distance_to = [&](int from, int to) {  // of the floors in between to the lower one
        double sum = 0;
        for (int y = std::max(from + 1, 0); y < to; ++y) sum += floors[std::size_t(y)] * (to - y);
        return sum;
    };
    Step best;
    for (int y = bottom; y >= std::max(top - 1, 0); --y) {
        Step& step = steps[std::size_t(y)];
        for (int below = y + rule.lowest; below <= std::min(y + rule.highest, bottom); ++below) {
            const double cost =
                steps[std::size_t(below)].cost + distance_to(y, below) + rule.worth * cells.columns;
            if (cost < step.cost) step = {cost, below};
        }
        const double whole = step.cost + distance_to(top - 1, y);
        if (y - top <= rule.highest && whole < best.cost) best = {whole, y};
    }
    std::vector<int> found;
    for (int y = best.below; y > 0; y = steps[std::size_t(y)].below) found.push_back(y);
    return found;
}

Layer background(const std::string& name, const PlaceLook& look, std::string_view picture, double depth) {
    Layer layer;
    layer.name = name;
    layer.sprite = find_sprite(concat("bg_", look.name, "_", picture));
    layer.depth = depth;
    layer.tiled_across = true;
    return layer;
}

void lay_distance(const PlaceLook& look, const Cells& cells, const std::vector<int>& ground) {
    auto& layers = room::layers();
    Layer sky = background("Backgrounds_still1", look, "sky", sky_depth);
    sky.y = -340;
    sky.tiled_down = true;
    layers.push_back(sky);

    constexpr std::pair<const char*, std::string_view> both[] = {{"Backgrounds_2", "far"},
                                                                 {"Backgrounds_1", "near"}};
    if (look.endless()) {
        for (const auto& [name, picture] : both) {
            layers.push_back(
                background(name, look, picture, picture == "far" ? distance_depth : distance_depth - 1));
            layers.back().tiled_down = true;
        }
        return;
    }
    // The upper ones are further away: outdoors a lower one hides the ground below them. High up there is
    // only sky, unless much of the room's own ground lies there.
    constexpr int highest_town = 24, beside = 8;  // cells
    const auto is_street = [&](int foot) {
        return std::ranges::count_if(ground, [&](int y) { return std::abs(y - foot) <= beside; }) >
               cells.columns / 3;
    };
    const std::vector<int> feet = feet_of(cells, ground, look.indoors);
    double depth = distance_depth;
    int above = 0;
    for (const int foot : feet) {
        const bool nearby = foot >= feet.back() - highest_town || is_street(foot);
        for (const auto& [name, picture] : both) {
            Layer layer = background(name, look, picture, depth -= 0.1);
            layer.x = foot * 173;  // or the same shapes would stand in a column
            layer.y = foot * cell - picture_ground;
            layer.shown_from = look.indoors ? above * cell : 0;
            layer.shown_to = look.indoors ? foot * cell : room::height();
            if (look.indoors || foot == feet.back() || (nearby && picture == "far")) layers.push_back(layer);
        }
        above = foot;
    }
}

Box box_of(Sprite sprite, double x, double y, double xscale, double yscale) {
    const SpriteFacts& its = facts(sprite);
    const double left = x - its.origin_x * std::abs(xscale), top = y - its.origin_y * std::abs(yscale);
    return {int(left), int(top), int(left + its.width * std::abs(xscale)),
            int(top + its.height * std::abs(yscale))};
}

// What nothing is to stand behind: doors, people, signs, and what was placed by hand
std::vector<Box> places_taken() {
    std::vector<Box> taken;
    with<Instance>([&](const Instance& thing) {
        if (thing.persistent) return;  // players still stand where they left the last room
        if (is_a<obj_baddie>(thing) || is_a<Pickup>(thing)) return;
        if (!thing.visible && !is_a<Way>(thing)) return;
        if (is_a<obj_text>(thing)) {
            constexpr int half = 128, board = 160, below = 24;  // pixels
            const int x = int(thing.x), y = int(thing.y);
            taken.push_back({x - half, y - board, x + half, y + below});
        }
        taken.push_back(box_of(thing.sprite_index, thing.x, thing.y, thing.image_xscale, thing.image_yscale));
    });
    for (const Layer& layer : room::layers())
        if (!layer.name.ends_with("Buried"))
            for (const Layer::Picture& picture : layer.pictures)
                taken.push_back(box_of(picture.sprite, picture.x, picture.y, picture.xscale, picture.yscale));
    return taken;
}

// Things in thick walls, and at the back of caves

void bury(const PlaceLook& look, const Cells& cells, const std::vector<int>& ground, Random& random) {
    constexpr int wide = 7, high = 6;  // with a cell of plain wall around each
    if (cells.columns < wide || cells.rows < high) return;
    const int kinds = int(look.buried.size());
    const Sprite sprite = find_sprite("spr_buried_" + look.name);
    Layer in_walls, in_caves;
    in_walls.name = "Assets_Buried", in_walls.depth = buried_depth;
    in_caves.name = "Assets_BackBuried", in_caves.depth = back_depth - 1;

    std::vector<bool> taken(std::size_t(cells.columns * cells.rows));
    for (const Box& box : places_taken())
        for (int y = std::max(box.top / cell, 0); y <= std::min(box.bottom / cell, cells.rows - 1); ++y)
            for (int x = std::max(box.left / cell, 0); x <= std::min(box.right / cell, cells.columns - 1);
                 ++x)
                taken[std::size_t(y * cells.columns + x)] = true;
    const auto fits = [&](int left, int top, auto holds) {
        for (int y = top; y < top + high; ++y)
            for (int x = left; x < left + wide; ++x)
                if (!holds(x, y) || taken[std::size_t(y * cells.columns + x)]) return false;
        return true;
    };
    const auto in_wall = [&](int x, int y) { return cells.inner(x, y); };
    const auto in_cave = [&](int x, int y) { return !cells.wall(x, y) && y > ground[std::size_t(x)]; };
    int last = -1;
    for (int tries = cells.columns * cells.rows / 10; tries > 0; --tries) {
        const int left = random.whole(0, cells.columns - wide), top = random.whole(0, cells.rows - high);
        const bool wall = fits(left, top, in_wall);
        if (!wall && (look.indoors || !fits(left, top, in_cave))) continue;
        for (int y = top; y < top + high; ++y)
            for (int x = left; x < left + wide; ++x) taken[std::size_t(y * cells.columns + x)] = true;
        int kind = random.whole(0, kinds - 1);
        if (kind == last) kind = (kind + 1) % kinds;
        last = kind;
        (wall ? in_walls : in_caves)
            .pictures.push_back({.sprite = sprite,
                                 .x = (left + wide / 2.0) * cell,
                                 .y = (top + high / 2.0) * cell,
                                 .xscale = random.whole(0, 1) ? 1.0 : -1.0,
                                 .image_index = double(wall ? kind : kinds + kind)});
    }
    room::layers().push_back(std::move(in_walls));
    room::layers().push_back(std::move(in_caves));
}

// Decorations

class Decorator {
  public:
    Decorator(const Cells& cells, Random& random) : cells_(cells), random_(random), taken_(places_taken()) {
        layer_.name = "Assets_Decorations";
        layer_.depth = decoration_depth;
    }

    void place(const Decoration& decoration) {
        const bool hangs = decoration.where == Decoration::ceiling;
        for (int y = 1; y < cells_.rows; ++y)
            for (int x = random_.whole(1, decoration.least); x < cells_.columns; ++x)
                if (hangs ? cells_.wall(x, y - 1) && !cells_.wall(x, y) : cells_.floor(x, y))
                    if (put(decoration, x, y)) x += random_.whole(decoration.least, decoration.most) - 1;
    }

    Layer finish() { return std::move(layer_); }

  private:
    int placed(const Decoration& decoration) const {
        return int(std::ranges::count(layer_.pictures, decoration.sprite, &Layer::Picture::sprite));
    }

    // As it would stand or hang there, if there is room: something flat to hold on to, and only air before it
    std::optional<Layer::Picture> try_at(const Decoration& decoration, int x, int y) const {
        const SpriteFacts& its = facts(decoration.sprite);
        const int half = (its.width + 2 * cell - 1) / cell / 2, high = (its.height + cell - 1) / cell;
        Layer::Picture picture{
            .sprite = decoration.sprite,
            .x = (x + 0.5) * cell,
            .image_index = double(decoration.assorted ? placed(decoration) % its.frames : 0),
            .image_speed = decoration.assorted || its.frames == 1 ? 0 : sways,
            .blend = decoration.color};
        const bool hangs = decoration.where == Decoration::ceiling;
        int air = INT_MAX;
        for (int at = x - half; at <= x + half; ++at) {
            if (hangs ? !cells_.wall(at, y - 1) : !cells_.wall(at, y)) return std::nullopt;
            int free = 0;
            while (hangs ? !cells_.wall(at, y + free) : !cells_.wall(at, y - 1 - free)) ++free;
            air = std::min(air, free);
        }
        if (decoration.where == Decoration::between) {  // stretched a little, to reach the ceiling
            picture.yscale = double(air * cell) / its.height;
            if (picture.yscale < 0.6 || picture.yscale > 1.8) return std::nullopt;
        } else if (air < high + (decoration.where == Decoration::wall ? 4 : 0)) {
            return std::nullopt;
        }
        const double top = hangs                                  ? y * cell
                           : decoration.where == Decoration::wall ? (y - 3) * cell - its.height
                                                                  : y * cell - its.height * picture.yscale;
        picture.y = top + its.origin_y * picture.yscale;
        return picture;
    }

    bool put(const Decoration& decoration, int x, int y) {
        const std::optional<Layer::Picture> picture = try_at(decoration, x, y);
        if (!picture) return false;
        const Box box = box_of(picture->sprite, picture->x, picture->y, 1, picture->yscale);
        const Box wide{box.left - cell, box.top, box.right + cell, box.bottom};
        if (std::ranges::any_of(taken_, [&](const Box& other) { return overlap(wide, other); })) return false;
        taken_.push_back(box);
        layer_.pictures.push_back(*picture);
        return true;
    }

    const Cells& cells_;
    Random& random_;
    std::vector<Box> taken_;
    Layer layer_;
};

std::uint64_t seed_of(std::string_view name) {
    std::uint64_t seed = 7;
    for (char letter : name) seed = seed * 131 + std::uint64_t(letter);
    return seed;
}

}  // namespace

void dress_room(const PlaceLook& look) {
    Layer* walls = room::layer("Tiles_1");
    if (walls) walls->tile_set = find_sprite("spr_tiles_" + look.name);
    Cells cells(walls);
    with<obj_solid>([&](const obj_solid& solid) {  // nothing lies in what can be broken
        if (solid.kind()->name.find("secret") == std::string_view::npos) return;
        const Box box = solid.bbox();
        for (int y = box.top / cell - 1; y <= box.bottom / cell; ++y)
            for (int x = box.left / cell - 1; x <= box.right / cell; ++x) cells.hollow(x, y);
    });
    const std::vector<int> ground =
        look.indoors ? std::vector(std::size_t(cells.columns), cells.rows) : ground_of(cells);

    lay_distance(look, cells, ground);
    if (cells.columns == 0) return;
    if (!look.indoors)
        room::layers().push_back(back_walls(cells, ground, find_sprite("spr_tiles_" + look.name + "_back")));
    Random random(seed_of(room::current().name()));
    bury(look, cells, ground, random);
    Decorator decorator(cells, random);
    for (const Decoration& decoration : look.decorations) decorator.place(decoration);
    room::layers().push_back(decorator.finish());
}

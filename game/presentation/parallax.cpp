#include <algorithm>
#include <cmath>
#include <string_view>

#include "game/common/actor_state.h"
#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/ladders.h"
#include "game/level_objects/rails.h"
#include "game/presentation/backgrounds.h"
#include "runtime/window.h"

// How a layer moves, by its name
struct LayerRule {
    std::string_view layer;
    double across, down;  // its share of the camera's way
    // A still one goes along with the camera instead. If its picture is larger than the screen, it slides by
    // that share of what is beyond, once, while the camera crosses the room.
    enum Still { moves, still_downward, still } is = moves;
    bool sways = false;  // up and down, by the speed that the room file gives it
};

namespace {

using enum LayerRule::Still;

constexpr double sway_period = 4;  // seconds

constexpr LayerRule rules[] = {
    {"Assets_BG", 0.1, 0.1},
    {"Assets_BG1", 0.05, 0.05},
    {"Assets_BG2", 0.1, 0.1},
    {"Assets_stillBG", 0.1, 0},
    {"Assets_stillBG1", 0.05, 0},
    {"Assets_FG", -0.1, -0.1},
    {"Assets_FG1", -0.05, -0.05},
    {"Assets_FG2", -0.1, -0.1},
    {"Backgrounds_1", 0.25, 0.25},
    {"Backgrounds_2", 0.2, 0.2},
    {"Backgrounds_3", 0.15, 0.15},
    {"Backgrounds_Ground1", 0.2, 0},
    {"Backgrounds_Ground2", 0.18, 0},
    {"Backgrounds_Ground3", 0.16, 0},
    {"Backgrounds_H1", 0.11, 1},
    {"Backgrounds_sky", 0.25, 0.25},
    {"Backgrounds_sky2", 1, 1},
    {"Backgrounds_still1", 0.3, 0.3, still},
    {"Backgrounds_still2", 0.25, 0.25, still},
    {"Backgrounds_stillscroll", 0.25, 0.25, still},
    {"Backgrounds_stillH1", 0.3, 0.3, still_downward},
    {"Backgrounds_stillH2", 0.25, 0.25, still_downward},
    {"Backgrounds_stillH3", 0.2, 0.2, still_downward},
    {"Backgrounds_stillH4", 0.15, 0.15, still_downward},
    {"Backgrounds_scroll", 0.3, 0.3},
    {"Backgrounds_scroll2", 0.25, 0.25},
    {"Backgrounds_scroll3", 0.2, 0.2},
    {"Backgrounds_scroll4", 0.15, 0.15},
    {"Backgrounds_zigzag1", 0.35, 0.35, moves, true},
    {"Backgrounds_zigzag2", 0.35, 0.35, moves, true},
    {"Backgrounds_stillZH1", 0.35, 0.35, still_downward, true},
    {"Backgrounds_stillZH2", 0.35, 0.35, still_downward, true},
    {"Foreground_1", -0.15, -0.15},
    {"Foreground_2", -0.25, -0.25},
    {"Foreground_Ground1", -0.15, 0},
};

struct Depth {
    std::string_view layer;
    double depth;
};

constexpr Depth depths[] = {
    {"Backgrounds_Ground1", 250},
    {"Assets_BG2", 202},
    {"Assets_BG", 201},
    {"Assets_BG1", 201},
    {"Tiles_BG", 200},
    {"Tiles_BG2", 199},
    {"Tiles_BG3", 198},
    {"Assets_1", 112},
    {"Tiles_1", 100},
    {"Tiles_Foreground1", 99},
    {"Tiles_2", 98},
    {"Tiles_Foreground2", 98},
    {"Tiles_3", 97},
    {"Tiles_Foreground3", 97},
    {"Tiles_4", 96},
    {"Tiles_5", 95},
    {"Tiles_6", 94},
    {"Tiles_7", 93},
    {"Tiles_8", 92},
    {"Tiles_9", 91},
    {"Tiles_10", 90},
    {"Assets_Foreground1", 89},
    {"Assets_Foreground2", -33},
    {"Assets_FG", -350},
    {"Assets_FG1", -350},
    {"Assets_FG2", -351},
    {"Foreground_1", -400},
    {"Foreground_Ground1", -401},
};

template <class Rows>
auto row_of(const Rows& rows, const Layer& layer) {
    const auto row = std::find_if(std::begin(rows), std::end(rows),
                                  [&](const auto& each) { return each.layer == layer.name; });
    return row == std::end(rows) ? nullptr : &*row;
}

// How much of the way through a room the camera has gone, times what a picture has beyond the screen. Where
// that way is short, it would leap with each tremble of the view: nothing slides faster than the room itself.
double slid_by(double camera, double room_length, double screen_length, double picture_length,
               double factor) {
    const double way = room_length - screen_length, beyond = (picture_length - screen_length) * factor;
    if (way <= 0) return 0;
    return std::max(beyond - std::min(beyond / way, 1.0) * (way - camera), 0.0);
}

// Single pictures are to show where the room file has them once they stand at a quarter of the view.
void place_pictures(Layer& layer, const LayerRule& rule) {
    for (Layer::Picture& picture : layer.pictures) {
        if (rule.across != 0) picture.x += (240 - picture.x) * rule.across;
        if (rule.down != 0) picture.y += (135 - picture.y) * rule.down;
    }
}

// What has a tile in its place is only shown to developers who ask for it.
void show_terrain(std::vector<Ref<Instance>>& shown) {
    if (!global.togglecollision) {
        for (const Ref<Instance>& each : shown)
            if (Instance* terrain = each.get_even_asleep()) terrain->visible = false;
        return shown.clear();
    }
    static const Kind kinds[] = {
        kind_of<obj_solid>,        kind_of<obj_platform>,         kind_of<obj_slope>,
        kind_of<obj_ladder>,       kind_of<obj_stairs>,           kind_of<obj_secretbigblock>,
        kind_of<obj_secretblock>,  kind_of<obj_secretmetalblock>, kind_of<obj_railh_slope>,
        kind_of<obj_railh2_slope>, kind_of<obj_grindrail>,        kind_of<obj_grindrailslope>,
        kind_of<obj_tiledestroy>};
    for (Kind kind : kinds)
        with(kind, [&](Instance& each) {
            if (each.kind() != kind || each.visible) return;
            each.visible = true;
            shown.push_back(each);
        });
}

}  // namespace

double calculate_parrallax_still_x(const Layer& layer, double factor) {
    return slid_by(view().x, room::width(), window::gui_width, facts(layer.sprite).width, factor);
}

double calculate_parrallax_still_y(const Layer& layer, double factor) {
    return slid_by(view().y, room::height(), window::gui_height, facts(layer.sprite).height, factor);
}

void obj_parrallax::room_start() {
    moving.clear();
    auto& layers = room::layers();
    for (std::size_t i = 0; i < layers.size(); ++i) {
        Layer& layer = layers[i];
        if (const Depth* row = row_of(depths, layer)) layer.depth = row->depth;
        const LayerRule* rule = row_of(rules, layer);
        if (!rule) continue;
        place_pictures(layer, *rule);
        if (layer.name == "Foreground_Ground1") layer.y = room::height() - facts(layer.sprite).height;
        moving.push_back({i, rule, {layer.x, layer.y}, {}, moving.size()});
    }

    const auto named = [&](std::string_view name) {
        return std::ranges::find(moving, name, [](const Moving& each) { return each.rule->layer; });
    };
    if (const auto scrolls = named("Backgrounds_stillscroll"); scrolls != moving.end()) {
        if (const auto other = named("Backgrounds_scroll"); other != moving.end())
            scrolls->drifts_as = std::size_t(other - moving.begin());
        if (const auto lies_on = named("Backgrounds_still1"); lies_on != moving.end())
            scrolls->start = lies_on->start;
    }
    step();  // not every way into a room begins in the dark
}

void obj_parrallax::step() {
    const bool whole_pixels = is_any(room::current(), Room("tower_entrancehall"), Room("tower_1"));
    for (Moving& each : moving) {
        Layer& layer = room::layers()[each.layer];
        const LayerRule& rule = *each.rule;
        Point& drift = moving[each.drifts_as].drift;
        const double across = rule.is == still ? view().x - calculate_parrallax_still_x(layer, rule.across)
                                               : view().x * rule.across;
        const double down = rule.is != moves ? view().y - calculate_parrallax_still_y(layer, rule.down)
                                             : view().y * rule.down;
        if (layer.shown_to > 0) {  // it stands on the floor
            layer.x = each.start.x + drift.x + across;
            continue;
        }
        const double sway = rule.sways ? Wave(-layer.vspeed, layer.vspeed, sway_period, 10) : drift.y;
        layer.x = each.start.x + drift.x + across;
        layer.y = each.start.y + sway + down;
        if (whole_pixels && rule.layer == "Backgrounds_1") {
            layer.x = std::floor(layer.x);
            layer.y = std::floor(layer.y);
        }
        drift.x += layer.hspeed;
        drift.y += layer.vspeed;
    }
    show_terrain(terrain_shown);
}

void obj_parrallax::end_step() {
    for (const char* name : {"Backgrounds_still1", "Backgrounds_still2"})
        if (Layer* layer = room::layer(name)) {
            layer->xscale = view().width / window::gui_width;
            layer->yscale = view().height / window::gui_height;
        }
}

#include "game/common/looks.h"

#include <algorithm>
#include <fstream>
#include <vector>

#include "game/common/data_lines.h"
#include "game/common/global.h"
#include "runtime/data_files.h"
#include "runtime/draw.h"
#include "runtime/log.h"
#include "runtime/sprite.h"
#include "runtime/text.h"

namespace {

std::vector<PlaceLook>& looks() {
    static std::vector<PlaceLook> all;
    return all;
}

bool read_colors(std::istream& words, std::initializer_list<Color*> targets) {
    std::string word;
    return std::ranges::all_of(targets,
                               [&](Color* target) { return words >> word && read_color(word, *target); });
}

// False: the line can't be used.
bool read_line(std::istream& words, Descriptions& described, const std::string& file) {
    std::string what, word;
    words >> what;
    if (what == "look")
        return words >> looks().emplace_back().name && described.is_first(looks().back().name, file);
    if (looks().empty()) return false;
    PlaceLook& look = looks().back();
    if (what == "wall") return read_colors(words, {&look.wall}) && words >> look.pattern;
    if (what == "edge")
        return read_colors(words, {&look.edge}) && words >> look.cap && read_colors(words, {&look.rim});
    if (what == "distance") return read_colors(words, {&look.far, &look.near}) && words >> look.shapes;
    if (what != "sky" || !read_colors(words, {&look.sky_top, &look.sky_middle, &look.sky_bottom}))
        return false;
    words >> word;
    look.stars = word == "stars";
    look.indoors = word == "indoors";
    return true;
}

void register_sprites(const std::string& look) {
    constexpr int tile_frames = 65;
    set_sprite_facts({.name = "spr_tiles_" + look, .frames = tile_frames, .mask = {}});
    for (const std::string when : {"", "_escape"})
        for (const std::string layer : {"sky", "far", "near"})
            set_sprite_facts({.name = "bg_" + look + "_" + layer + when,
                              .width = 960,
                              .height = layer == "sky" ? 1080 : 800,
                              .mask = {}});
    set_sprite_facts({.name = "spr_gatebg_" + look,
                      .frames = 3,
                      .width = 192,
                      .height = 240,
                      .origin_y = 240,
                      .mask = {}});
}

}  // namespace

const PlaceLook* look_named(std::string_view name) {
    const auto found = std::ranges::find(looks(), name, &PlaceLook::name);
    return found == looks().end() ? nullptr : &*found;
}

const PlaceLook& look_of(std::string_view sprite) {
    static const PlaceLook plain;
    const PlaceLook* usual = look_named("tower");
    const PlaceLook* found = usual ? usual : &plain;
    std::size_t longest = 0;  // "entrance_cellar" isn't "entrance"
    for (const PlaceLook& look : looks()) {
        const bool belongs = sprite == "spr_tiles_" + look.name || sprite == "spr_gatebg_" + look.name ||
                             sprite.starts_with("bg_" + look.name + "_");
        if (!belongs || look.name.size() <= longest) continue;
        found = &look;
        longest = look.name.size();
    }
    return *found;
}

void load_looks(const std::string& folder) {
    looks().clear();
    Descriptions described;
    for (const auto& file : files_about("looks", folder)) {
        std::ifstream text(file);
        read_data_lines(text, file.string(), [&](std::istringstream& words) {
            return read_line(words, described, file.string());
        });
    }
    for (const PlaceLook& look : looks()) register_sprites(look.name);
}

void prepare_distance(Room room) {
    const RoomPlan* plan = room::plan_of(room);
    if (!plan) return;
    for (const Layer& layer : plan->layers) textures::prepare(layer.sprite, 0);
    for (const auto& [note, look] : plan->notes)
        if (note == "look")
            for (const char* layer : {"_sky", "_far", "_near"})
                textures::prepare(
                    find_sprite(concat("bg_", trimmed(look), layer, global.panic ? "_escape" : "")), 0);
}

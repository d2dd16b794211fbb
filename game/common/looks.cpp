/*
 * Keeps the looks of places in one shared list, which load_looks empties and fills again from
 * text. A look line opens an entry and the lines after it fill the last one. When all files are
 * read, gaps are filled and the sprites of each look get their names and sizes, so that they can
 * be found by name. Pointers and references into the list hold until the next load.
 */
#include "game/common/looks.h"

#include <algorithm>
#include <fstream>
#include <vector>

#include "game/common/data_lines.h"
#include "game/common/global.h"
#include "game/common/level_facts.h"
#include "runtime/data_files.h"
#include "runtime/draw.h"
#include "runtime/log.h"
#include "runtime/room_aside.h"
#include "runtime/sprite.h"
#include "runtime/text.h"
#include "runtime/wall_tiles.h"
#include "runtime/window.h"

namespace {

std::vector<PlaceLook>& looks() {
    static std::vector<PlaceLook> all;
    return all;
}

// Fills the targets in the order given and stops at the first word that isn't a colour; the
// targets after it keep what they had.
bool read_colors(std::istream& words, std::initializer_list<Color*> targets) {
    std::string word;
    return std::ranges::all_of(targets,
                               [&](Color* target) { return words >> word && read_color(word, *target); });
}

bool read_decoration(std::istream& words, Decoration& decoration) {
    // In the order of Decoration::Where, since the index found here is cast to it.
    constexpr std::string_view places[] = {"floor", "ceiling", "wall", "between"};
    std::string where, sprite, color;
    char dots[2]{};
    // Expects a range like "3..7" after the sprite. A missing part makes the stream fail, which is
    // tested below together with the range: least is at least 1 and most is no smaller.
    words >> where >> sprite >> decoration.least >> dots[0] >> dots[1] >> decoration.most;
    const auto place = std::ranges::find(places, where);
    decoration.sprite = find_sprite(sprite);
    if (!words || !decoration.sprite || place == std::end(places) || decoration.least < 1 ||
        decoration.most < decoration.least)
        return false;
    decoration.where = Decoration::Where(place - std::begin(places));
    // What follows is optional: "assorted" or a colour, in any order.
    while (words >> color) {
        if (color == "assorted")
            decoration.assorted = true;
        else if (!read_color(color, decoration.color))
            return false;
    }
    return true;
}

// What lies in walls of which nothing is said
std::vector<std::string> usually_buried(std::string_view pattern) {
    if (pattern == "bricks" || pattern == "plates" || pattern == "tiles") return {"pipes", "grate", "cables"};
    if (pattern == "papered" || pattern == "planks") return {"beams", "mice", "pipes"};
    if (pattern == "ashlar") return {"arch", "bones", "rocks"};
    return {"rocks", "roots", "bones"};
}

// False: the line can't be used.
bool read_line(std::istream& words, Descriptions& described, const std::string& file) {
    std::string what, word;
    words >> what;
    // The entry is added before its name is judged, so the lines after a refused look go to that
    // entry and not to the look before it.
    if (what == "look")
        return words >> looks().emplace_back().name && described.is_first(looks().back().name, file);
    if (looks().empty()) return false;
    PlaceLook& look = looks().back();
    if (what == "wall") return read_colors(words, {&look.wall}) && words >> look.pattern;
    if (what == "edge")
        return read_colors(words, {&look.edge}) && words >> look.cap && read_colors(words, {&look.rim});
    if (what == "distance") return read_colors(words, {&look.far, &look.near}) && words >> look.shapes;
    if (what == "dress") return read_decoration(words, look.decorations.emplace_back());
    if (what == "buried") {
        while (words >> word) look.buried.push_back(word);
        return !look.buried.empty();
    }
    if (what != "sky" || !read_colors(words, {&look.sky_top, &look.sky_middle, &look.sky_bottom}))
        return false;
    // This word may be missing, and then all three stay false. Space has stars as well.
    words >> word;
    look.space = word == "space";
    look.stars = word == "stars" || look.space;
    look.indoors = word == "indoors";
    return true;
}

// Needs the final list of buried things, as the number of frames depends on it: three things make
// six frames.
void register_sprites(const PlaceLook& place) {
    const std::string& look = place.name;
    for (const std::string where : {"", "_back"})
        set_sprite_facts({.name = "spr_tiles_" + look + where, .frames = int(wall_tiles.size()), .mask = {}});
    set_sprite_facts({.name = "spr_buried_" + look,
                      .frames = 2 * int(place.buried.size()),
                      .width = 160,
                      .height = 128,
                      .origin_x = 80,
                      .origin_y = 64,
                      .mask = {}});
    // Six backgrounds, three layers for each of two times. Indoors the far and near layers are
    // half as high as the sky, 540 instead of 1080. The layer has to be a std::string, so that
    // comparing it with "sky" compares text and not addresses.
    for (const std::string when : {"", "_escape"})
        for (const std::string layer : {"sky", "far", "near"})
            set_sprite_facts({.name = "bg_" + look + "_" + layer + when,
                              .width = 960,
                              .height = layer == "sky" || !place.indoors ? 1080 : 540,
                              .mask = {}});
    set_sprite_facts({.name = "spr_gatebg_" + look,
                      .frames = 3,
                      .width = 192,
                      .height = 240,
                      .origin_y = 240,
                      .mask = {}});
}

// It takes longer to paint than a frame lasts.
bool is_large(Sprite sprite) { return facts(sprite).width * facts(sprite).height > 512 * 256; }

}  // namespace

bool PlaceLook::endless() const { return shapes == "cave" || shapes == "net" || shapes == "hull"; }

const PlaceLook* look_named(std::string_view name) {
    const auto found = std::ranges::find(looks(), name, &PlaceLook::name);
    return found == looks().end() ? nullptr : &*found;
}

const PlaceLook& look_of(std::string_view sprite) {
    static const PlaceLook plain;
    // The fallback is settled before the search; if no tower was loaded, it is a look with nothing
    // but defaults.
    const PlaceLook* usual = look_named("tower");
    const PlaceLook* found = usual ? usual : &plain;
    std::size_t longest = 0;  // "entrance_cellar" isn't "entrance"
    for (const PlaceLook& look : looks()) {
        const bool belongs = sprite == "spr_tiles_" + look.name ||
                             sprite == "spr_tiles_" + look.name + "_back" ||
                             sprite == "spr_buried_" + look.name || sprite == "spr_gatebg_" + look.name ||
                             sprite.starts_with("bg_" + look.name + "_");
        // Several looks can fit one sprite: "bg_entrance_cellar_sky" begins with "bg_entrance_"
        // and with "bg_entrance_cellar_". The longer name wins, 15 letters against 8, whatever the
        // order in the list.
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
    // Waits until all lines are read, because the usual buried things depend on the pattern, and
    // the sprites' facts on the buried things.
    for (PlaceLook& look : looks()) {
        if (look.buried.empty()) look.buried = usually_buried(look.pattern);
        register_sprites(look);
    }
}

void prepare_scenery(Room room) {
    // Without a window nothing is painted, and without the room's plan nobody knows what is in it.
    if (!window::is_open() || !read_room_aside(room)) return;
    const RoomPlan* plan = room::plan_of(room);
    if (!plan) return;
    for (const Layer& layer : plan->layers) {
        // For a layer's own sprite frame 0 is enough to begin with; large pictures are prepared in
        // the frame they show.
        textures::prepare(layer.sprite, 0);
        for (const Layer::Picture& picture : layer.pictures)
            if (is_large(picture.sprite)) textures::prepare(picture.sprite, int(picture.image_index));
    }
    // Must choose as the room itself will look on arrival, or the wrong set is painted: during the
    // escape "bg_tower_sky_escape" instead of "bg_tower_sky", unless the room's facts keep it
    // unchanged.
    const char* when = global.panic && facts_of(room).changes_for_escape() ? "_escape" : "";
    for (const auto& [note, look] : plan->notes)
        if (note == "look")
            for (const char* layer : {"_sky", "_far", "_near"})
                textures::prepare(find_sprite(concat("bg_", trimmed(look), layer, when)), 0);
}

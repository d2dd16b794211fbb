// What the lines above a room's map tell the game. data/rooms/README.md explains them to whoever draws rooms.

#include <algorithm>
#include <sstream>

#include "game/common/global.h"
#include "game/common/looks.h"
#include "game/common/utilities.h"
#include "game/enemies/roster/monsters.h"
#include "game/progression/doors.h"
#include "game/progression/secrets.h"
#include "runtime/log.h"
#include "runtime/window.h"

namespace {

using Words = std::istream&;  // of a note, behind its name

// Secrets: a line for each group of portals

struct SecretRule {
    int group = 0;
    enum { always, after_touches, once_triggered, while_triggered } opens = always;
    double touches = 0;
};

std::vector<SecretRule> secret_rules;  // of the level that is played

void check_secrets(obj_secretmanager& manager) {
    for (const SecretRule& rule : secret_rules) {
        const bool open = rule.opens == SecretRule::always          ? true
                          : rule.opens == SecretRule::after_touches ? manager.touchedtriggers >= rule.touches
                                                                    : secret_check_trigger(rule.group);
        if (open)
            secret_open_portal(rule.group);
        else if (rule.opens == SecretRule::while_triggered)
            secret_close_portal(rule.group);
    }
}

bool read_secret(Words words) {
    SecretRule rule;
    std::string when;
    if (!(words >> rule.group)) {
        words.clear();
        return words >> when && when == "none";  // the level has no rules, and later rooms add none
    }
    if (!(words >> when)) return false;
    if (when == "after")
        rule.opens = SecretRule::after_touches;
    else if (when == "once")
        rule.opens = SecretRule::once_triggered;
    else if (when == "while")
        rule.opens = SecretRule::while_triggered;
    else if (when != "open")
        return false;
    if (rule.opens == SecretRule::after_touches && !(words >> rule.touches)) return false;
    secret_rules.push_back(rule);
    return true;
}

// Backgrounds that the escape changes. Who is in the room when it begins still sees the old ones.
bool change_background(Words words) {
    std::string name, look;
    if (!(words >> name >> look)) return false;
    Layer* layer = room::layer(name);
    const Sprite sprite = find_sprite(look);
    if (!layer || (!sprite && look != "hidden")) return false;
    if (!global.panic) return true;
    layer->visible = static_cast<bool>(sprite);
    if (sprite) layer->sprite = sprite;
    return true;
}

// The tiles of a place, and what is seen behind them
bool wear_look(Words words) {
    std::string name;
    words >> name;
    if (!look_named(name)) return false;
    if (Layer* walls = room::layer("Tiles_1")) walls->tile_set = find_sprite("spr_tiles_" + name);

    // Wherever the camera goes, the horizon stays on the screen, and in the end meets the lowest floor on
    // which a door stands.
    constexpr double usual_ground = 96;
    double floor = 0;
    with<DoorMarker>(
        [&](const DoorMarker& marker) { floor = std::max<double>(floor, marker.bbox_bottom()); });
    const double ground = floor > 0 ? room::height() - floor : usual_ground;
    const double beyond_screen = room::height() - window::gui_height,
                 lift = std::max(ground - usual_ground, 0.0);
    const struct {
        std::string layer, picture;
        double depth, y;
    } backgrounds[] = {{"Backgrounds_still1", "sky", 503, -340},
                       {"Backgrounds_2", "far", 502, 0.8 * beyond_screen - 65 - lift},
                       {"Backgrounds_1", "near", 501, 0.75 * beyond_screen - 81 - lift}};
    for (const auto& background : backgrounds) {
        Layer layer;
        layer.name = background.layer;
        layer.sprite = find_sprite(concat("bg_", name, "_", background.picture));
        layer.depth = background.depth;
        layer.y = background.y;
        layer.tiled_across = true;
        layer.tiled_down = background.picture == "sky";
        room::layers().push_back(std::move(layer));
    }
    return true;
}

// Nobody who walks around in the hub plays a level, but for the one that leads down through it.
bool end_level(Words words) {
    std::string unless, level;
    if (words >> unless && (unless != "unless" || !(words >> level))) return false;
    if (level.empty() || global.leveltosave != level) global.leveltosave.clear();
    return true;
}

bool let_monsters_walk(Words) {
    lay_monster_floors();
    return true;
}

const struct {
    std::string_view name;
    bool (*read)(Words words);  // false: this can't be meant
} notes[] = {
    {"secret", read_secret},
    {"look", wear_look},
    {"in_escape", change_background},
    {"ends_level", end_level},
    {"monsters_walk", let_monsters_walk},
};

const room::Code read_notes([] {
    const auto& here = room::plan().notes;
    const bool gives_rules =
        std::ranges::any_of(here, [](const auto& note) { return note.first == "secret"; }) &&
        first_room_of_run();
    if (gives_rules) {
        trace("secret init");
        secret_rules.clear();
        secret_add(check_secrets);
    }
    for (const auto& [name, value] : here) {
        if (name == "secret" && !gives_rules) continue;
        const auto note = std::ranges::find(notes, name, [](const auto& each) { return each.name; });
        std::istringstream words(value);
        if (note == std::end(notes) || !note->read(words))
            log_line(concat(room::current().name(), ": can't use ", name, " ", value));
    }
});

}  // namespace

// What the lines above a room's map tell the game. data/rooms/README.md explains them to whoever draws rooms.

#include <algorithm>
#include <sstream>

#include "game/common/global.h"
#include "game/common/looks.h"
#include "game/common/utilities.h"
#include "game/enemies/roster/monsters.h"
#include "game/progression/secrets.h"
#include "game/rooms/dressing.h"
#include "runtime/log.h"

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
    const Sprite sprite = find_sprite(look);
    if (!room::layer(name) || (!sprite && look != "hidden")) return false;
    if (!global.panic) return true;
    for (Layer& layer : room::layers()) {
        if (layer.name != name) continue;  // the distance has one for each floor that it stands on
        layer.visible = static_cast<bool>(sprite);
        if (sprite) layer.sprite = sprite;
    }
    return true;
}

bool wear_look(Words words) {
    std::string name;
    words >> name;
    const PlaceLook* look = look_named(name);
    if (look) dress_room(*look);
    return look;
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

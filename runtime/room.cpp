#include "runtime/room.h"

#include <algorithm>
#include <cmath>
#include <deque>
#include <filesystem>
#include <fstream>
#include <sstream>
#include <unordered_map>

#include "runtime/collision_grid.h"
#include "runtime/log.h"
#include "runtime/room_change.h"
#include "runtime/world.h"

namespace {

struct Rooms {
    std::deque<RoomPlan> plans;  // by number; a deque, since rooms are named by the text that stands in it
    std::unordered_map<std::uint64_t, int> numbers;
    int current = -1;
    std::vector<Layer> layers;  // of the current room, as they are now
    std::array<View, view_count> views;

    enum class Request { none, go, restart_game } request = Request::none;
    int next = -1;
};

Rooms& rooms() {
    static Rooms all;
    return all;
}

std::unordered_map<std::uint64_t, std::vector<std::function<void()>>>& room_codes() {
    static std::unordered_map<std::uint64_t, std::vector<std::function<void()>>>
        codes;  // they register before main
    return codes;
}

std::string whole_file(const std::filesystem::path& path) {
    std::ifstream file(path);
    std::ostringstream text;
    text << file.rdbuf();
    return text.str();
}

void request(Rooms::Request what, int next) {
    rooms().request = what;
    rooms().next = next;
}

// All placed things exist before the first of them runs its create.
void place_things(const RoomPlan& plan, int number) {
    constexpr InstanceId ids_a_room = 100'000;  // a placed thing has the same id on every visit
    std::vector<std::pair<Instance*, const PlacedThing*>> placed;
    InstanceId id = number * ids_a_room;
    for (const PlacedThing& thing : plan.things) {
        ++id;
        if (instance_with_id_even_asleep(id)) continue;  // it is persistent and came back with the player
        Instance& instance = world().make(thing.kind, id, thing.x, thing.y);
        instance.image_xscale = thing.xscale;
        instance.image_yscale = thing.yscale;
        placed.emplace_back(&instance, &thing);
    }
    for (auto [instance, thing] : placed) {
        if (!instance->alive()) continue;
        world().create(*instance);
        for (const auto& [name, value] : thing->settings) {
            Settings setting(name, value);
            instance->settings(setting);
            if (!setting.found()) log_line(concat(plan.name, ": ", instance->kind()->name, " has no ", name));
        }
    }
}

void start_room(const std::function<void()>& before_room_start) {
    if (const auto codes = room_codes().find(room::current().key()); codes != room_codes().end())
        for (const auto& code : codes->second) code();
    before_room_start();

    std::vector<Instance*> starting;
    with(kind_of<Instance>, [&](Instance& instance) { starting.push_back(&instance); });
    std::stable_sort(starting.begin(), starting.end(), [](const Instance* a, const Instance* b) {
        return a->room_start_turn() < b->room_start_turn();
    });
    for (Instance* instance : starting)
        if (instance->awake()) instance->room_start();
}

}  // namespace

void leave_room(bool everybody) {
    with(kind_of<Instance>, [](Instance& instance) { instance.room_end(); });
    const std::vector<Instance*> present = kind_of<Instance>->instances;
    for (Instance* instance : present)
        if (instance->alive() && (everybody || !instance->persistent)) instance_destroy_quietly(*instance);
    world().free_the_dead();
}

void enter_room(int number, const std::function<void()>& before_room_start) {
    Rooms& all = rooms();
    all.current = number;
    const RoomPlan& plan = all.plans[std::size_t(number)];
    all.layers = plan.layers;
    all.views = {};
    all.views[0].visible = true;
    collision_grid().resize(plan.width, plan.height);
    place_things(plan, number);
    start_room(before_room_start);
}

bool change_room() {
    const Rooms::Request what = rooms().request;
    const int next = rooms().next;
    rooms().request = Rooms::Request::none;
    if (what == Rooms::Request::none) return false;
    if (what == Rooms::Request::restart_game) return true;
    leave_room(false);
    enter_room(next, [] {});
    return false;
}

void move_layers() {
    for (Layer& layer : rooms().layers) {
        layer.x += layer.hspeed;
        layer.y += layer.vspeed;
        layer.image_index += layer.image_speed;
        for (Layer::Picture& picture : layer.pictures) picture.image_index += picture.image_speed;
    }
}

void read_setting(std::string_view text, Room& room) {
    room = text == "none" ? Room() : room::find(text);
    if (!room && text != "none") log_line(concat("there is no room ", text));
}

namespace room {

void add(RoomPlan plan) {
    Rooms& all = rooms();
    const auto known = all.numbers.find(Room(plan.name).key());
    if (known != all.numbers.end()) {
        all.plans[std::size_t(known->second)] = std::move(plan);
        return;
    }
    all.plans.push_back(std::move(plan));
    all.numbers.emplace(Room(all.plans.back().name).key(), int(all.plans.size()) - 1);
}

void load_folder(const std::string& path) {
    std::vector<std::filesystem::path> files;
    std::error_code missing;
    for (const auto& entry : std::filesystem::recursive_directory_iterator(path, missing))
        if (entry.path().extension() == ".room") files.push_back(entry.path());
    if (missing) log_line(concat("no rooms in ", path));

    // Rooms that order.txt names come first and in that order, since the game compares their numbers.
    std::istringstream order(whole_file(std::filesystem::path(path) / "order.txt"));
    std::unordered_map<std::string, int> places;
    for (std::string name; order >> name;) places.emplace(name, int(places.size()));
    const auto place = [&](const std::filesystem::path& file) {
        const auto found = places.find(file.stem().string());
        return std::pair(found == places.end() ? int(places.size()) : found->second, file);
    };
    std::sort(files.begin(), files.end(), [&](const auto& a, const auto& b) { return place(a) < place(b); });
    for (const auto& file : files) add(read_room(whole_file(file), file.string()));
}

Room current() { return by_number(rooms().current); }
const RoomPlan& plan() {
    static const RoomPlan nowhere;
    return rooms().current < 0 ? nowhere : rooms().plans[std::size_t(rooms().current)];
}
int width() { return plan().width; }
int height() { return plan().height; }

int number(Room room) {
    const auto found = rooms().numbers.find(room.key());
    return found == rooms().numbers.end() ? -1 : found->second;
}
Room by_number(int number) {
    const auto& plans = rooms().plans;
    return number < 0 || number >= int(plans.size()) ? Room() : Room(plans[std::size_t(number)].name);
}
Room find(std::string_view name) { return by_number(number(Room(name))); }
bool exists(Room room) { return number(room) >= 0; }

void go_to(Room room) {
    if (exists(room))
        request(Rooms::Request::go, number(room));
    else
        log_line(concat("there is no room ", room.name()));
}
void restart() { request(Rooms::Request::go, rooms().current); }
bool changing() { return rooms().request != Rooms::Request::none; }

std::vector<Layer>& layers() { return rooms().layers; }
Layer* layer(std::string_view name) {
    for (Layer& layer : rooms().layers)
        if (layer.name == name) return &layer;
    return nullptr;
}

void add_code(Room room, std::function<void()> code) { room_codes()[room.key()].push_back(std::move(code)); }

}  // namespace room

void request_game_restart() { request(Rooms::Request::restart_game, -1); }

View& view(int which) { return rooms().views[std::size_t(which)]; }

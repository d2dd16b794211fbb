/*
 * Keeps the rooms by number, reads their plans and takes the game from one room to the next.
 * go_to, restart and request_game_restart only leave a request, which change_room picks up: for
 * another room it calls leave_room, then enter_room, which gets the plan, copies its layers, makes
 * the things and runs the room's codes and starts. A plan is read when it is needed, or earlier on
 * another thread through read_room_aside; plan_of collects it either way.
 */
#include "runtime/room.h"

#include <algorithm>
#include <chrono>
#include <cmath>
#include <deque>
#include <filesystem>
#include <fstream>
#include <functional>
#include <future>
#include <map>
#include <optional>
#include <sstream>
#include <unordered_map>

#include "runtime/collision_grid.h"
#include "runtime/data_files.h"
#include "runtime/log.h"
#include "runtime/random.h"
#include "runtime/room_aside.h"
#include "runtime/room_change.h"
#include "runtime/world.h"

namespace {

// A place can be a mere name, numbered by the order but not drawn, or not even that: a gap in the
// numbers.
struct Place {  // in the order of the rooms
    std::string name;
    std::string file;              // read when somebody enters; empty, if nobody has drawn the room yet
    std::optional<RoomPlan> plan;  // while somebody is there; for good, if there is no file
    std::future<RoomPlan> coming;  // while another thread reads it
};

bool is_drawn(const Place& place) { return place.plan || !place.file.empty(); }

struct Rooms {
    std::deque<Place> places;  // by number; a deque, since rooms are named by the text that stands in it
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

// What runs as a room starts, by the room's key. Codes and conditions register before main.
using Codes = std::unordered_map<std::uint64_t, std::vector<std::function<void()>>>;
// Made at first use, so code that registers before main finds it whatever order the constructors
// run in.
Codes& room_codes() {
    static Codes codes;
    return codes;
}

std::map<std::string, bool (*)(std::string_view), std::less<>>& conditions() {
    static std::map<std::string, bool (*)(std::string_view), std::less<>> by_name;
    return by_name;
}

// Settings named like a condition must all hold; others don't matter here, and a thing without
// settings is there.
bool is_there_today(const PlacedThing& thing) {
    return std::ranges::all_of(thing.settings, [](const auto& setting) {
        const auto condition = conditions().find(setting.first);
        return condition == conditions().end() || condition->second(setting.second);
    });
}

std::string whole_file(const std::filesystem::path& path) {
    std::ifstream file(path);
    std::ostringstream text;
    text << file.rdbuf();
    return text.str();
}

RoomPlan read_file(const std::string& file) {
    RoomPlan plan = read_room(whole_file(file), file);
    plan.name = std::filesystem::path(file).stem();  // two files can't claim one room
    return plan;
}

// Waits if the other thread isn't done. get empties coming, so once the plan is dropped, a later
// call reads the file again.
const RoomPlan& plan_of(Place& place) {
    if (!place.plan) place.plan = place.coming.valid() ? place.coming.get() : read_file(place.file);
    return *place.plan;
}

void request(Rooms::Request what, int next) {
    rooms().request = what;
    rooms().next = next;
}

constexpr std::size_t last_number = 9999;  // a slip of the finger shouldn't fill the memory

bool is_taken(std::size_t number) {
    return number < rooms().places.size() && !rooms().places[number].name.empty();
}

// Number 5 among two places makes 2, 3 and 4 nameless gaps, which can still be given away. emplace
// keeps an older number, so callers first ask whether the name has one.
void give_number(const std::string& name, std::size_t number) {
    Rooms& all = rooms();
    if (number >= all.places.size()) all.places.resize(number + 1);
    all.places[number].name = name;
    all.numbers.emplace(Room(all.places[number].name).key(), int(number));
}

// Behind all others, if it has no number yet
Place& place_of(const std::string& name) {
    Rooms& all = rooms();
    const auto known = all.numbers.find(Room(name).key());
    const std::size_t number = known == all.numbers.end() ? all.places.size() : std::size_t(known->second);
    if (number == all.places.size()) give_number(name, number);
    return all.places[number];
}

// All placed things exist before the first of them runs its create.
void place_things(const RoomPlan& plan, int number) {
    constexpr InstanceId ids_a_room = 100'000;  // a placed thing has the same id on every visit
    std::vector<std::pair<Instance*, const PlacedThing*>> placed;
    InstanceId id = number * ids_a_room;
    for (const PlacedThing& thing : plan.things) {
        // Counted up before things are skipped, so a condition that fails doesn't shift the ids
        // behind it. In room 3 the things get 300001, 300002 and so on.
        ++id;
        if (instance_with_id_even_asleep(id)) continue;  // it is persistent and came back with the player
        if (!is_there_today(thing)) continue;
        Instance& instance = world().make(thing.kind, id, thing.x, thing.y);
        instance.image_xscale = thing.xscale;
        instance.image_yscale = thing.yscale;
        placed.emplace_back(&instance, &thing);
    }
    for (auto [instance, thing] : placed) {
        if (!instance->alive()) continue;
        world().create(*instance);
        // After create, so that the file has the last word over what create sets.
        for (const auto& [name, value] : thing->settings) {
            if (conditions().contains(name)) continue;
            Settings setting(name, value);
            instance->settings(setting);
            if (!setting.found()) log_line(concat(plan.name, ": ", instance->kind()->name, " has no ", name));
        }
    }
}

void start_room(const std::function<void()>& before_room_start) {
    // The empty Room stands for codes of every room, which run before the room's own.
    for (Room whose : {Room(), room::current()})
        for (const auto& code : room_codes()[whose.key()]) code();
    before_room_start();

    // Collected first, since a room_start may make instances; those aren't started here. The
    // stable sort keeps the order of with among equal turns.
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
    // Everybody hears of the end before the first is destroyed here.
    with(kind_of<Instance>, [](Instance& instance) { instance.room_end(); });
    const std::vector<Instance*> present = kind_of<Instance>->instances;
    for (Instance* instance : present)
        if (instance->alive() && (everybody || !instance->persistent)) instance_destroy_quietly(*instance);
    world().free_the_dead();
    if (everybody) rooms().request = Rooms::Request::none;  // or the next game would begin elsewhere
}

void enter_room(int number, const std::function<void()>& before_room_start) {
    Rooms& all = rooms();
    if (all.current >= 0 && all.current != number)  // the plans of all rooms would take 50 MB
        if (Place& left = all.places[std::size_t(all.current)]; !left.file.empty()) left.plan.reset();
    all.current = number;
    const RoomPlan& plan = plan_of(all.places[std::size_t(number)]);
    // A copy: move_layers and the game change it, and the next visit starts from the plan again.
    all.layers = plan.layers;
    all.views = {};
    all.views[0].visible = true;
    collision_grid().resize(plan.width, plan.height);
    // Before any placed thing's create draws luck. While repeated chance is on, the seed here is
    // the given one plus 1 * 1000003, on each entry.
    repeated_chance.enter_room();
    place_things(plan, number);
    start_room(before_room_start);
}

// Starts the read once and tells without waiting whether the plan can be had. True for a room that
// doesn't exist, so nobody waits for it forever. The result stays in coming until plan_of takes
// it.
bool read_room_aside(Room room) {
    if (!room::exists(room)) return true;
    Place& place = rooms().places[std::size_t(room::number(room))];
    if (!place.plan && !place.coming.valid())
        place.coming = std::async(std::launch::async, read_file, place.file);
    return place.plan || place.coming.wait_for(std::chrono::seconds(0)) == std::future_status::ready;
}

bool change_room() {
    // Taken out and cleared before anything runs: a go_to in a room_end or create then stays for
    // the next call. True is returned only for a restart of the game, which is left to the caller.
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
    Place& place = place_of(plan.name);
    // Without a file the plan is kept after leaving, as it couldn't be read again.
    place.file.clear();
    place.plan = std::move(plan);
}

// A line like "10 cave tower" gives cave 10 and tower 11; # begins a remark. A refused name still
// uses up its number. Reading the same order again changes nothing.
void read_order(std::string_view text) {
    std::istringstream lines{std::string(text)};
    for (std::string line; std::getline(lines, line);) {
        std::istringstream words(line.substr(0, line.find('#')));
        if (words >> std::ws; words.eof()) continue;
        std::size_t next = 0;
        if (!(words >> next)) log_line(concat("the order of the rooms has no number before ", line));
        for (std::string name; words >> name; ++next) {
            if (number(Room(name)) == int(next)) continue;
            if (next > last_number || is_taken(next) || number(Room(name)) >= 0)
                log_line(concat(name, " can't have the number ", std::to_string(next)));
            else
                give_number(name, next);
        }
    }
}

// Names and numbers survive, so a room keeps its number when a folder is read again; plans given
// by add are dropped. Emptying coming waits for a read that still runs, as futures of std::async
// do.
void load_folder(const std::string& path) {
    rooms().current = -1;
    for (Place& place : rooms().places) {
        place.file.clear();
        place.plan.reset();
        place.coming = {};
    }
    // The order comes first: a room file it doesn't name goes behind all numbers given so far.
    for (const auto& file : files_about("order", path)) read_order(whole_file(file));
    Descriptions described;
    for (const auto& file : files_below(path, ".room"))
        if (described.is_first(file.stem(), file)) place_of(file.stem()).file = file;
}

void load(const std::string& file) {
    Place& place = place_of(std::filesystem::path(file).stem());
    place.file = file;
    place.plan = read_file(file);
}

Room current() { return by_number(rooms().current); }
const RoomPlan& plan() {
    static const RoomPlan nowhere;
    return rooms().current < 0 ? nowhere : plan_of(rooms().places[std::size_t(rooms().current)]);
}
// The leading :: reaches the function for places, which this one would hide. It may read the file,
// and the pointer holds until the plan is dropped or replaced.
const RoomPlan* plan_of(Room room) {
    return exists(room) ? &::plan_of(rooms().places[std::size_t(number(room))]) : nullptr;
}
int width() { return plan().width; }
int height() { return plan().height; }

int number(Room room) {
    const auto found = rooms().numbers.find(room.key());
    return found == rooms().numbers.end() ? -1 : found->second;
}
Room by_number(int number) {
    const auto& places = rooms().places;
    return number < 0 || number >= int(places.size()) || places[std::size_t(number)].name.empty()
               ? Room()
               : Room(places[std::size_t(number)].name);
}
// By way of the number, so the Room refers to the name kept in places and not to the caller's
// text.
Room find(std::string_view name) { return by_number(number(Room(name))); }
bool exists(Room room) {
    const int place = number(room);
    return place >= 0 && is_drawn(rooms().places[std::size_t(place)]);
}
std::string file(Room room) { return exists(room) ? rooms().places[std::size_t(number(room))].file : ""; }
std::vector<Room> all() {
    std::vector<Room> drawn;
    for (const Place& place : rooms().places)
        if (is_drawn(place)) drawn.emplace_back(place.name);
    return drawn;
}

// Nothing changes yet: the present room goes on until change_room, and a later request replaces
// this one.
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

Condition::Condition(std::string name, bool (*holds)(std::string_view value)) {
    conditions().emplace(std::move(name), holds);
}

void add_code(Room room, std::function<void()> code) { room_codes()[room.key()].push_back(std::move(code)); }

}  // namespace room

void request_game_restart() { request(Rooms::Request::restart_game, -1); }

// The number has to be from 0 to view_count - 1. enter_room resets all views and makes only number
// 0 visible.
View& view(int which) { return rooms().views[std::size_t(which)]; }

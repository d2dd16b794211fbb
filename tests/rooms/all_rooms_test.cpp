// Looks through all rooms for what a designer may have forgotten. Whoever draws rooms learns here what is
// missing.

#include <algorithm>
#include <cctype>
#include <map>
#include <set>
#include <sstream>

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/level_facts.h"
#include "game/common/rooms.h"
#include "game/enemies/framework/arena.h"
#include "game/enemies/roster/monsters.h"
#include "game/hub/gates.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/ladders.h"
#include "game/level_objects/teleporter.h"
#include "game/progression/delivery.h"
#include "game/progression/escape.h"
#include "game/progression/exit_gate.h"
#include "game/progression/hallways.h"
#include "game/progression/hidden.h"
#include "game/progression/level_end.h"
#include "game/progression/pickups.h"
#include "game/progression/portals.h"
#include "game/progression/secret_portals.h"
#include "game/progression/secrets.h"
#include "game/progression/taxi.h"
#include "game/progression/toppins.h"
#include "game/progression/treasures.h"
#include "runtime/collision.h"
#include "runtime/data_folder.h"
#include "runtime/game.h"
#include "runtime/log.h"
#include "tests/play.h"

namespace {

// One way out of a room, with the marker it leads to. The letter stays empty for a taxi that is
// known from the plan alone.
struct Link {
    Kind way;
    Room room;
    std::string letter;
    bool shut_in_escape = false;
};

struct Gate {
    std::string level;
    Room entry;
    bool has_marker = false;     // players come back to it
    bool behind_ladder = false;  // on which they would climb instead
};

// What look_around notes of a room while the game is in it. It is read long after the room has
// been left, so it holds kinds, numbers and places, but no pointers to instances.
struct Contents {
    std::set<std::string, std::less<>> markers;
    std::vector<Link> links;
    std::vector<Gate> gates;
    // A set, so that a topping that is caged twice counts once.
    std::set<Kind> cages;
    int secrets = 0, treasures = 0, pillars = 0, exits = 0, customers = 0;
    bool lets_out_of_secret = false, has_way_back = false, lets_out_of_lap = false, has_taxi_stop = false;
    std::vector<std::string> alone;  // without their partner
    std::string walled_in;           // markers where nobody could stand up
    std::string twice;               // and those whose letter another one has, too
    std::vector<std::string> wrong_ways;
    std::vector<Point> notches;     // where two slopes meet at their feet
    std::vector<Point> rail_steps;  // where one rises by a cell at once
    std::vector<Point> heaps;       // blocks that stand in each other
};

// Reports each One whose trigger no Partner in the room shares. It looks in one direction, so it
// is called a second time with the two types swapped.
template <class Partner, class One>
void look_for_partners(Contents& found) {
    with<One>([&](const One& one) {
        bool met = false;
        with<Partner>([&](const Partner& other) { met |= other.trigger == one.trigger; });
        if (!met) found.alone.push_back(concat(one.kind()->name, " ", std::to_string(int(one.trigger))));
    });
}

// A hallway that was drawn a cell away from its marker leads to the next room's A, which nobody has said.
template <class Hallway>
void look_for_ends(Contents& found) {
    // A hallway that touches a marker is in order, and so is one whose plan names a targetDoor.
    // The plan's entry is found by kind and by the place where the hallway began, since the
    // instance itself doesn't tell whether its letter was set or just left as it was.
    with<Hallway>([&](const Hallway& hallway) {
        if (touches<DoorMarker>(hallway)) return;
        for (const PlacedThing& thing : room::plan().things)
            if (thing.kind == hallway.kind() && thing.x == hallway.xstart && thing.y == hallway.ystart &&
                std::ranges::none_of(thing.settings, [](const auto& it) { return it.first == "targetDoor"; }))
                found.wrong_ways.push_back(
                    concat("the hallway at ", thing.x, ",", thing.y, " has no marker"));
    });
}

// What a way says of its other end counts for nothing where it stands on a marker with another letter.
void look_for_overruled_letters(Contents& found) {
    with<Way>([&](const Way& way) {
        for (const PlacedThing& thing : room::plan().things) {
            if (thing.kind != way.kind() || thing.x != way.xstart || thing.y != way.ystart) continue;
            for (const auto& [name, value] : thing.settings)
                if (name == "targetDoor" && value != way.targetDoor)
                    found.wrong_ways.push_back(concat("the way at ", thing.x, ",", thing.y, " leads to ",
                                                      way.targetDoor, ", not to ", value));
        }
    });
}

// Only who stands right before a door gets in.
void look_below_doors(Contents& found) {
    // Tests a single point, 32 to the right of the door's origin and 92 below it: for a door at
    // 100,200 that is 132,292. Plain obj_solid alone is a fault there; a kind derived from it is
    // let pass.
    constexpr double across = 32, above_floor = 92;
    with<obj_door>([&](const obj_door& door) {
        const auto* met = collision_point(door.x + across, door.y + above_floor, kind_of<obj_solid>);
        if (met && met->kind() == kind_of<obj_solid>)
            found.wrong_ways.push_back(
                concat("the door at ", double(door.x), ",", double(door.y), " stands in the floor"));
    });
}

// Both lower corners of the gate need something to stand on, be it solid or a platform. The right
// edge of a box is no longer part of it: one from 64 to 128 is tested at 64 and 127, in the first
// row below.
void look_below_gates(Contents& found) {
    with<obj_startgate>([&](const obj_startgate& gate) {
        const Box box = gate.bbox();
        for (const int foot : {box.left, box.right - 1})
            if (!collision_point(foot, box.bottom, kind_of<obj_solid>) &&
                !collision_point(foot, box.bottom, kind_of<obj_platform>))
                found.wrong_ways.push_back(concat("the gate to ", gate.level, " hangs over a hole"));
    });
}

// Notes markers, gates and ways of the current room. It needs a player in the room, whose body is
// used to test whether there is space beside a marker.
void look_at_ways(Contents& found) {
    const auto& player = *first<obj_player1>();
    look_for_ends<obj_hallway>(found);
    look_for_ends<obj_verticalhallway>(found);
    look_for_overruled_letters(found);
    look_below_doors(found);
    look_below_gates(found);
    with<DoorMarker>([&](const DoorMarker& marker) {
        // insert tells by its second value whether the letter was new; a letter that was there
        // already goes to the list of doubles.
        if (!found.markers.insert({marker.letter()}).second) found.twice += marker.letter();
        // Who comes out of a hallway or a box begins beside its marker.
        const bool by_door = touches<obj_door>(marker) || !place_meeting<Way>(marker, marker.x, marker.y - 8);
        // Tries the player's body 16 to the right of the marker and 14 above it. A marker at a way
        // that is no door is left out, since nobody begins right there.
        if (by_door && scr_solid(player, marker.x + 16, marker.y - 14)) found.walled_in += marker.letter();
    });
    with<obj_startgate>([&](const obj_startgate& gate) {
        found.gates.push_back(
            {gate.level, gate.targetRoom, touches<DoorMarker>(gate), touches<obj_ladder>(gate)});
    });
    // Sorts the ways. A portal with secret set is the way back out of a secret room and makes no
    // link, or the search for reachable rooms would follow it; another portal counts as one secret
    // and is a link like the rest.
    with<Way>([&](const Way& way) {
        const auto* portal =
            way.kind() == kind_of<obj_secretportal> ? static_cast<const obj_secretportal*>(&way) : nullptr;
        if (portal && portal->secret) {
            found.has_way_back = true;
            return;
        }
        found.secrets += portal != nullptr;
        // Gives null for what is no door, so shut_in_escape stays false there.
        const auto* door = dynamic_cast<const obj_door*>(&way);
        found.links.push_back({way.kind(), way.targetRoom, way.targetDoor, door && door->john});
    });
    // With a taxi in the room the plan isn't asked. Without one, its entry there gives the link,
    // and the empty letter does no harm: the far end is checked for a stop sign, not for a marker.
    if (instance_exists<obj_taxi>()) return;
    for (const PlacedThing& thing : room::plan().things)  // one that only comes in the escape
        for (const auto& [name, value] : thing.settings)
            if (thing.kind == kind_of<obj_taxi> && name == "targetRoom")
                found.links.push_back({thing.kind, room::find(value), ""});
}

// What is of no use without something else in the same room. Some of them go at once if it is missing.
void look_for_companions(Contents& found) {
    // Read from left to right: the first needs the second. Where both need each other, the pair
    // stands here twice; obj_electricwall needs obj_wirewall, but not the other way round.
    // obj_racestart needs two others and has two lines.
    constexpr struct {
        const char *one, *other;
    } pairs[] = {{"obj_racestart", "obj_raceend"},
                 {"obj_racestart", "obj_horsey"},
                 {"obj_horsey", "obj_racestart"},
                 {"obj_pizzaballblock", "obj_ballgoal"},
                 {"obj_rarividswitch", "obj_rozudevswitch"},
                 {"obj_rozudevswitch", "obj_rarividswitch"},
                 {"obj_baddiegate", "obj_baddiebutton"},
                 {"obj_baddiebutton", "obj_baddiegate"},
                 {"obj_timedgate", "obj_timedgateclock"},
                 {"obj_factorygate", "obj_factorysensor"},
                 {"obj_factorysensor", "obj_factorygate"},
                 {"obj_electricwall", "obj_wirewall"},
                 {"obj_noisetrap_rock", "obj_noiserock"},
                 {"obj_toxicbutton", "obj_toxicspray"},
                 {"obj_toxicspray", "obj_toxicbutton"},
                 {"obj_piraneapple_sign", "obj_piraneapple_spawn"},
                 {"obj_piraneapple_spawn", "obj_piraneapple_sign"}};
    // Asks the plan, because an instance may be gone by now. Derived kinds count, too. A thing
    // with the setting independant counts for nothing, neither as one that needs a partner nor as
    // the partner of another.
    const auto is_placed = [](const char* kind) {
        return std::ranges::any_of(room::plan().things, [&](const PlacedThing& thing) {
            const bool by_itself = std::ranges::any_of(
                thing.settings, [](const auto& setting) { return setting.first == "independant"; });
            return !by_itself && thing.kind->derives_from(find_kind(kind));
        });
    };
    for (const auto& [one, other] : pairs)
        if (is_placed(one) && !is_placed(other)) found.alone.push_back(concat(one, " without ", other));
    // The ball needn't stand in the room itself: it is enough that some other thing names it in
    // one of its settings.
    const bool gives_balls = std::ranges::any_of(room::plan().things, [](const PlacedThing& thing) {
        return std::ranges::any_of(thing.settings,
                                   [](const auto& setting) { return setting.second == "obj_pizzaball"; });
    });
    if (is_placed("obj_ballgoal") && !gives_balls && !is_placed("obj_pizzaball") &&
        !is_placed("obj_pizzaballOLD"))
        found.alone.push_back("obj_ballgoal without a ball");
}

// Takes the slopes that fall to the right and looks at the one pixel behind their lower right
// corner. For a box that ends at 96,160 this is x 96, y 159. Another slope there that rises to the
// right makes a notch, with no flat floor between the two feet.
void look_for_notches(Contents& found) {
    with<obj_slope>([&](const obj_slope& falls) {
        if (falls.image_xscale > 0) return;
        const Box box = falls.bbox();
        const auto* rises =
            instance_in({box.right, box.bottom - 1, box.right + 1, box.bottom}, kind_of<obj_slope>, &falls);
        if (rises && rises->image_xscale > 0)
            found.notches.push_back({double(box.right), double(box.bottom)});
    });
}

// A slope leads up to the lower edge of the next rail, or a cell of it is missing.
void look_for_steps_in_rails(Contents& found) {
    // Looks at the cell diagonally above the upper end of a slope. For a box from 64,128 to 96,160
    // that rises to the right, ahead is the cell at 96,96 and beyond the one at 128,64; for one
    // that rises to the left, both lie on the other side.
    constexpr int cell = 32;
    with<obj_grindrailslope>([&](const obj_grindrailslope& rises) {
        const Box box = rises.bbox();
        const int way = rises.image_xscale > 0 ? cell : -cell;
        const int left = way > 0 ? box.right : box.left - cell;
        const Box ahead{left, box.top - cell, left + cell, box.top};
        const Box beyond{ahead.left + way, ahead.top - cell, ahead.right + way, ahead.bottom - cell};
        // The slope goes on in the next cell, or it ends at a wall: neither is a step, so this is
        // asked before the rest.
        if (instance_in(ahead, kind_of<obj_grindrailslope>) || instance_in(ahead, kind_of<obj_solid>)) return;
        // A flat rail in ahead lies one cell too high for this slope. A slope in beyond means that
        // the cell between the two is missing.
        if (instance_in(ahead, kind_of<obj_grindrail>) || instance_in(beyond, kind_of<obj_grindrailslope>))
            found.rail_steps.push_back({double(left), double(box.top)});
    });
}

// Gathers everything the tests want to know about the current room. It reads live instances as
// well as the plan, so the room must have run for some frames and hold a player.
Contents look_around() {
    Contents found;
    // Compares blocks of the same kind, leaving out the block itself. Of two that overlap, both
    // are noted.
    with<Block>([&](const Block& block) {
        if (instance_in(block.bbox(), block.kind(), &block)) found.heaps.push_back({block.x, block.y});
    });
    look_for_notches(found);
    look_for_steps_in_rails(found);
    look_for_companions(found);
    look_at_ways(found);
    // A box may hold other things than toppings, so its content is noted just when it derives from
    // obj_pizzakinparent. For the houses below no such question is asked.
    with<obj_pizzaboxunopen>([&](const obj_pizzaboxunopen& cage) {
        if (cage.content->derives_from(kind_of<obj_pizzakinparent>)) found.cages.insert(cage.content);
    });
    with<obj_gnomecustomer>([&](const obj_gnomecustomer& house) { found.cages.insert(house.content); });
    found.treasures = instance_number<obj_treasure>();
    found.pillars = instance_number<obj_hungrypillar>();
    found.exits = instance_number<obj_exitgate>();
    found.customers = instance_number<obj_costumerdoor>();
    found.lets_out_of_secret = instance_exists<obj_secretportalstart>();
    found.has_taxi_stop = instance_exists<obj_stopsign>();
    // It is only there for who comes through it.
    found.lets_out_of_lap = std::ranges::any_of(room::plan().things, [](const PlacedThing& thing) {
        return thing.kind == kind_of<obj_lapportalentrance>;
    });

    // A pair shares its trigger and differs in start. Two starting pads with the same trigger are
    // no pair, so both are reported.
    with<obj_teleporter>([&](const obj_teleporter& pad) {
        bool met = false;
        with<obj_teleporter>([&](const obj_teleporter& other) {
            met |= other.trigger == pad.trigger && other.start != pad.start;
        });
        if (!met) found.alone.push_back(concat("obj_teleporter ", std::to_string(int(pad.trigger))));
    });
    look_for_partners<obj_hiddenobject, obj_hiddenobjecttrigger>(found);
    look_for_partners<obj_hiddenobjecttrigger, obj_hiddenobject>(found);
    return found;
}

Point middle(const Instance& area) {
    const Box box = area.bbox();
    return {(box.left + box.right) / 2.0, (box.top + box.bottom) / 2.0};
}

// test_0, test_1 and so on are rooms of the game.
bool is_drawn_by_tests(Room room) {
    return room.name().starts_with("test_") && !std::isdigit(static_cast<unsigned char>(room.name()[5]));
}

// Goes through the rooms once and keeps what it found in a map by name. Google Test makes a new
// fixture for each test, so the whole tour is repeated for each one; a test that needs a room
// alive enters it again.
struct AllRooms : Play {
    AllRooms() {
        room::load_folder(data_folder());  // other tests have drawn rooms with the same names
        // A small room of its own, so that there is a game and a player before the first real room
        // is entered.
        enter("####\n#A #\n####");
        // Begins after the folder is loaded and ends after the last room, so that what is logged
        // during the tour can be held against the rooms.
        testing::internal::CaptureStderr();
        for (Room room : room::all()) {
            if (is_drawn_by_tests(room) || is_any(room, Loadiingroom, rm_levelselect)) continue;
            if (instance_exists<obj_player1>())
                player().state = actor_state::titlescreen;  // he takes nothing
            room::go_to(room);
            // Gives the things of the room time to appear and to settle before they are looked at.
            frames(3);
            frames_until([] { return instance_exists<obj_player1>(); });  // behind a splash
            if (!is_any(room, Room("hub_room1"), Room("hub_room2"))) {    // these send players on
                EXPECT_EQ(room::current(), room);
            }
            rooms.emplace(room.name(), look_around());
        }
        std::istringstream said(testing::internal::GetCapturedStderr());
        // Any other line that was logged on the tour is a failure, whichever room it came from.
        for (std::string line; std::getline(said, line);)
            EXPECT_TRUE(line.starts_with("heat multiplier")) << line;  // which is always told
    }

    // The last escape leads down through the floors of the hub.
    static bool is_in_tower(Room room) { return room.name().starts_with("tower_"); }

    // Every room that can be reached from here through doors, without a second lap
    std::set<std::string, std::less<>> reached_from(Room first) const {
        // The place of the beginning sets the rules. From within the tower, doors that are shut in
        // the escape are closed and other floors are open. From anywhere else, rooms of the tower
        // are never entered, or the search would run out of the level into the hub.
        const bool goes_down = is_in_tower(first);
        std::set<std::string, std::less<>> reached;
        std::vector<Room> next = {first};
        while (!next.empty()) {
            const Room room = next.back();
            next.pop_back();
            const auto found = rooms.find(room.name());
            // Drops rooms that the tour left out and rooms that were here before. The second is
            // what ends the search where doors lead in a circle, and the first makes sure that
            // each name in the result can be found in rooms.
            if (found == rooms.end() || !reached.insert(std::string(room.name())).second) continue;
            // Gates are never followed, as they lead into other levels, nor are lap portals, which
            // belong to the second lap.
            for (const Link& link : found->second.links)
                if (link.way != kind_of<obj_lapportal> && link.way != kind_of<obj_startgate> &&
                    (goes_down ? !link.shut_in_escape : !is_in_tower(link.room)))
                    next.push_back(link.room);
        }
        return reached;
    }

    std::map<std::string, Contents, std::less<>> rooms;
};

TEST_F(AllRooms, have_ways_that_end_at_a_marker) {
    for (const auto& [name, room] : rooms) {
        EXPECT_EQ(room.walled_in, "") << "is stuck in a wall of " << name;
        EXPECT_EQ(room.twice, "") << "stands twice in " << name;
        for (const std::string& way : room.wrong_ways) ADD_FAILURE() << "in " << name << " " << way;
        for (const Link& link : room.links) {
            SCOPED_TRACE(concat(link.way->name, " of ", name, " to ", link.room.name(), " ", link.letter));
            if (is_any(link.room, rm_levelselect)) continue;
            if (link.way == kind_of<obj_startgate> && !link.room) continue;  // in the storeroom
            // What has a number and no file will be drawn one day, and the way there refuses until then.
            EXPECT_TRUE(link.room) << "there is no such room";
            // Rooms that the tour has skipped have no contents to compare with, though they exist.
            const auto target = rooms.find(link.room.name());
            if (target == rooms.end()) continue;
            // The kind of way decides what has to wait at its other end, and it is asked before
            // the letter: taxis and portals arrive at things of their own, not at a marker. A
            // secret room needs both an arrival and a way back. What remains must find its letter
            // among the markers.
            if (link.way == kind_of<obj_taxi>) {
                EXPECT_TRUE(target->second.has_taxi_stop);
            } else if (link.way == kind_of<obj_secretportal>) {
                EXPECT_TRUE(target->second.lets_out_of_secret && target->second.has_way_back);
            } else if (link.way == kind_of<obj_lapportal>) {
                EXPECT_TRUE(target->second.lets_out_of_lap);
            } else if (link.letter == "S") {  // a door for who tries a secret room
                EXPECT_TRUE(target->second.lets_out_of_secret);
            } else {
                EXPECT_TRUE(target->second.markers.contains(link.letter));
            }
        }
    }
}

// Starts each race by putting the player on its flag and then leaves the race to the horse, which
// has to end it without him.
TEST_F(AllRooms, have_horses_that_find_their_flag) {
    int races = 0;
    for (const auto& [name, contents] : rooms) {
        room::go_to(Room(name));
        frames(3);
        const Instance* flag = first(find_kind("obj_racestart"));
        if (!flag) continue;
        ++races;
        // The player can be moved to the flag once this is over.
        frames_until([] { return !instance_exists<obj_secretportalstart>(); });  // it holds whom it lets out
        player().state = actor_state::normal;
        player().x = middle(*flag).x;
        player().y = middle(*flag).y;
        // frames_until gives a negative number when the time runs out, so the comparison with 0
        // asks whether it happened at all.
        EXPECT_GE(frames_until([] { return global.horse; }, 10), 0) << "no race begins in " << name;
        player().state = actor_state::titlescreen;  // out of the race
        EXPECT_GE(frames_until([] { return !global.horse; }, 3000), 0)
            << "the horse of " << name << " runs by its flag";
    }
    // Without a single race the loop would pass and prove nothing, for instance after
    // obj_racestart got another name.
    EXPECT_GT(races, 0);
}

// Walks from each gate through the rooms behind it, adds up what they hold and compares the sums
// with the facts of the level.
TEST_F(AllRooms, of_a_level_hold_all_that_it_is_played_for) {
    int levels = 0;
    for (const auto& [name, hub] : rooms)
        for (const Gate& gate : hub.gates) {
            SCOPED_TRACE(concat("the level ", gate.level));
            EXPECT_TRUE(gate.has_marker) << "players can't come back to its gate";
            EXPECT_FALSE(gate.behind_ladder);
            // A gate to a room that isn't there yet has nothing to count behind it.
            if (!room::exists(gate.entry)) continue;
            ++levels;
            const LevelFacts& level = *level_named(gate.level);
            // A second gate may lead in another way, and out again with everybody else.
            const std::string home(is_in_tower(gate.entry) ? gate.entry.name() : level.entry_room);
            // One set for the whole level: a topping that is found in two of its rooms counts
            // once, while secrets and treasures are added up.
            std::set<Kind> toppings;
            int secrets = 0, treasures = 0, pillars = 0, exits = 0, customers = 0;
            for (const std::string& each : reached_from(gate.entry)) {
                const Contents& room = rooms.at(each);
                toppings.insert(room.cages.begin(), room.cages.end());
                secrets += room.secrets;
                treasures += room.treasures;
                pillars += room.pillars;
                exits += room.exits;
                customers += room.customers;
                // A pillar begins the escape, so the room where the level is left must be
                // reachable from there. Being reachable from the entry isn't enough, as a door may
                // lead one way.
                if (room.pillars) {
                    EXPECT_TRUE(reached_from(Room(each)).contains(home)) << "no way back";
                }
            }
            EXPECT_EQ(int(toppings.size()), level.toppings);
            EXPECT_EQ(secrets, level.secrets);
            EXPECT_EQ(treasures, level.treasures);
            EXPECT_EQ(pillars, level.pillars);
            // A level ends at an exit gate or at a customer's door. Two of them would be as wrong
            // as none.
            EXPECT_EQ(exits + customers, 1) << "one way to the rank";
            EXPECT_EQ(rooms.at(home).exits, is_in_tower(gate.entry) ? 0 : level.pillars)
                << "who runs home leaves where the level begins";
            // Whoever comes through a gate arrives at A.
            EXPECT_TRUE(rooms.at(std::string(gate.entry.name())).markers.contains("A"));
        }
    EXPECT_GE(levels, 1);
}

TEST_F(AllRooms, hold_partners_for_what_works_in_pairs) {
    for (const auto& [name, room] : rooms)
        for (const std::string& one : room.alone) ADD_FAILURE() << name << ": nothing belongs to " << one;
}

// Who runs into such a notch runs on the spot.
TEST_F(AllRooms, have_floor_between_slopes) {
    for (const auto& [name, room] : rooms)
        for (const Point& notch : room.notches)
            ADD_FAILURE() << name << " catches runners at " << notch.x << "," << notch.y;
}

// Whoever grinds over such a step is jerked up.
TEST_F(AllRooms, have_rails_without_steps) {
    for (const auto& [name, room] : rooms)
        for (const Point& step : room.rail_steps)
            ADD_FAILURE() << name << " has a step in a rail at " << step.x << "," << step.y;
}

// The letter of a large block wants its size in cells.
TEST_F(AllRooms, have_blocks_side_by_side) {
    for (const auto& [name, room] : rooms)
        for (const Point& block : room.heaps)
            ADD_FAILURE() << name << " has a block in another one at " << block.x << "," << block.y;
}

// An enemy that nobody can reach or kill would keep the player in.
TEST_F(AllRooms, hold_arenas_that_can_be_won) {
    // Counts the arenas, so that the test can't pass by finding none.
    int arenas = 0;
    for (const auto& [name, found] : rooms) {
        room::go_to(Room(name));
        frames(2);
        const auto* arena = first<obj_arenaspawn>();
        if (!arena) continue;
        SCOPED_TRACE(name);
        ++arenas;
        // Looks for solid along the upper edge of the clock, one pixel above it and one below:
        // with the top at 64, y from 63 to 65. A gap over the clock would let a player pass
        // without touching it.
        with(find_kind("obj_arenaspawntimer"), [](const Instance& clock) {
            const int top = clock.bbox_top();
            const Box ceiling = {clock.bbox_left(), top - 1, clock.bbox_right(), top + 1};
            EXPECT_TRUE(any_in(ceiling, kind_of<obj_solid>)) << "no clock for who leaps over its start";
        });
        // Begins with the box of the arena and is widened to the outer edges of its gates. Only
        // left and right are used afterwards.
        Box ring = arena->bbox();
        with(find_kind("obj_arenagate"), [&](const Instance& gate) {
            ring.left = std::min(ring.left, gate.bbox_left());
            ring.right = std::max(ring.right, gate.bbox_right());
        });
        // Standing on the arena's origin in the normal state is what sets it off here.
        player().state = actor_state::normal;
        player().x = double(arena->x);
        player().y = double(arena->y);
        // Plays the winner: removes the enemies that can be destroyed and are between the gates,
        // until the arena is gone. One that appears outside or can't be destroyed is left, so an
        // arena that waits for it runs into the limit of 2000 frames.
        const auto win = [&] {
            with<obj_baddie>([&](obj_baddie& enemy) {
                if (enemy.destroyable && enemy.x > ring.left && enemy.x < ring.right) instance_destroy(enemy);
            });
            return !instance_exists<obj_arenaspawn>();
        };
        EXPECT_GE(frames_until(win, 2000), 0);
    }
    EXPECT_GE(arenas, 1);
}

// Monsters are there from one moment to the next, and catch as soon as they wake.
TEST_F(AllRooms, hunt_players_fairly) {
    constexpr double head_start = 300, out_of_hallway = 100, above_floor = 16;
    int hunted = 0;
    for (const auto& [name, found] : rooms) {
        room::go_to(Room(name));
        frames(2);
        const RoomPlan& plan = room::plan();
        // The note monsters_walk marks the rooms that are meant; the others are passed over,
        // whatever stands in them.
        if (std::ranges::find(plan.notes, "monsters_walk", [](const auto& note) { return note.first; }) ==
            plan.notes.end())
            continue;
        SCOPED_TRACE(name);
        ++hunted;
        EXPECT_TRUE(first<obj_doorMonster>()) << "no doorway for a monster that is here already";
        // The comparison gives the index, 0 for the left half and 1 for the right. In a room 960
        // wide, a doorway at 480 still counts as left.
        bool in_half[2] = {};
        with<obj_hallwaymonster>(
            [&](const obj_hallwaymonster& doorway) { in_half[doorway.x > room::width() / 2] = true; });
        EXPECT_TRUE(in_half[0] && in_half[1]) << "a monster can't come in from both sides";
        with<MonsterDoorway>([](const MonsterDoorway& doorway) {
            EXPECT_FALSE(touches<obj_monstersolid>(doorway)) << "stuck in the floor at " << doorway.x;
        });
        EXPECT_TRUE(std::ranges::any_of(plan.things, [](const PlacedThing& thing) {
            return thing.kind == kind_of<obj_monstertrackingrooms>;
        })) << "nobody knows where the monsters are, if a game begins here";

        // Measures from where the player begins, not from the marker: out of a hallway that is 100
        // further into the room. With a scale of 1, a marker at 928 gives 828; with -1, one at 0
        // gives 100. From there, monsters and their doorways must be at least 300 away.
        with<DoorMarker>([&](const DoorMarker& marker) {
            const auto* hallway = instance_place<obj_hallway>(marker, marker.x, marker.y);
            const double x = marker.x - (hallway ? out_of_hallway * sign(hallway->image_xscale) : 0);
            for (const Kind kind : {kind_of<MonsterDoorway>, kind_of<obj_monster>})
                with(kind, [&](const Instance& danger) {
                    EXPECT_GE(distance_to_point(danger, x, marker.y), head_start)
                        << danger.kind()->name << " at " << danger.x << " is too close to "
                        << marker.letter();
                });
        });
        EXPECT_GE(found.links.size(), 2u) << "there is only one way out";
        const Instance& door = *first<obj_doorMonster>();
        // A level line through the whole room, 16 above the foot of the first doorway. If it meets
        // no obj_monstersolid, nothing at that height is in a monster's way.
        const double y = door.bbox().bottom - above_floor;
        EXPECT_TRUE(collision_line(0, y, room::width(), y, kind_of<obj_monstersolid>))
            << "no step stops a monster";
    }
    // An exact number, so that a room that loses its note is missed. Whoever adds a hunted room
    // has to raise it.
    EXPECT_EQ(hunted, 13);
}

// Needs just the first room, so it is built on Play and spares itself the tour.
TEST_F(Play, the_first_room_holds_one_of_each_that_lives_in_all_rooms) {
    const std::string_view controllers[] = {
        "obj_player1",
        "obj_player2",
        "obj_camera",
        "obj_tv",
        "obj_music",
        "obj_drawcontroller",
        "obj_particlesystem",
        "obj_inputAssigner",
        "obj_afterimagecontroller",
        "obj_savesystem",
        "obj_secretmanager",
        "obj_achievementtracker",
    };
    play_from();
    for (std::string_view name : controllers) {
        const Kind kind = find_kind(name);
        ASSERT_TRUE(kind) << name;
        // Fails for a controller that is missing as well as for one that is there twice.
        EXPECT_EQ(kind->instances.size(), 1u) << name;
    }
}

}  // namespace

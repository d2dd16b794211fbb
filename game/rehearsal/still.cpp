/*
 * Lets rooms run by themselves and writes a line for whatever goes wrong there. rooms_keep_still
 * chooses the rooms, starts the game once and gives each room a try of its own, so what one room
 * does to the globals can't reach the next. In there, look_at enters the room twice, before the
 * escape and in it, and looks for hidden things before time passes. let_all_in and
 * look_at_arrivals come last, as they need the escape and change the room they look at.
 */
#include "game/rehearsal/still.h"

#include <algorithm>
#include <cmath>
#include <cstdio>
#include <map>
#include <set>
#include <stdexcept>
#include <string>
#include <utility>
#include <vector>

#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/terrain.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/queueing_bird.h"
#include "game/player/obj_player.h"
#include "game/player/reset.h"
#include "game/progression/doors.h"
#include "game/progression/escape.h"
#include "game/progression/escape_spawn.h"
#include "game/progression/hallways.h"
#include "game/progression/hidden.h"
#include "game/progression/pickups.h"
#include "game/progression/secret_portals.h"
#include "game/progression/secrets.h"
#include "game/progression/toppins.h"
#include "game/progression/treasures.h"
#include "game/rehearsal/level_run.h"
#include "game/rehearsal/steps.h"
#include "game/rehearsal/tries.h"
#include "runtime/collision.h"
#include "runtime/game.h"
#include "runtime/log.h"
#include "runtime/picture.h"
#include "runtime/random.h"

namespace {

constexpr int watched = 10 * game::frame_rate, splash = 20 * game::frame_rate;  // frames

// The place where it started, not where it is now: so a thing has the same name in both visits of
// look_at, which compares these texts.
std::string name_of(const Instance& thing) {
    return concat(thing.kind()->name, " at ", int(thing.xstart), ",", int(thing.ystart));
}

// What is painted over a place

double alpha_of(Sprite sprite, double frame, double x, double y) {
    // Beyond its edges a picture hides nothing. Inside, the top byte of the pixel is its alpha, so
    // 255 gives 1.
    const Picture& picture = picture_of(sprite, int(frame));
    if (x < 0 || y < 0 || x >= picture.width || y >= picture.height) return 0;
    return (picture.at(int(x), int(y)) >> 24) / 255.0;
}

// Goes back from the room to the pixel of the sprite: takes off the place, turns back, divides by
// the scale and adds the origin. With an angle of 90, a scale of 1 and the origin at 0, a point 10
// above the picture's place is (0, -10) and becomes (10, 0) in the sprite.
double alpha_of(const Layer::Picture& picture, double x, double y) {
    const double cosine = std::cos(picture.angle * degrees), sine = std::sin(picture.angle * degrees);
    x -= picture.x, y -= picture.y;
    const SpriteFacts& sprite = facts(picture.sprite);
    return picture.alpha * alpha_of(picture.sprite, picture.image_index,
                                    (x * cosine - y * sine) / picture.xscale + sprite.origin_x,
                                    (x * sine + y * cosine) / picture.yscale + sprite.origin_y);
}

// One tile or picture has to hide the point alone: two that lie over each other with an alpha of
// 0.5 don't add up. The layer's own alpha counts in both cases.
bool covers(const Layer& layer, double x, double y) {
    constexpr double hides = 0.75;
    x -= layer.x, y -= layer.y;
    // floor, since a cast would round towards zero: with tiles of 32, x = -5 has to give column
    // -1, which is outside, and not column 0.
    const int column = int(std::floor(x / layer.tile_size)), row = int(std::floor(y / layer.tile_size));
    if (column >= 0 && column < layer.columns && row >= 0 && row < layer.rows) {
        const int tile = layer.tiles[std::size_t(row * layer.columns + column)];
        if (tile >= 0 &&
            alpha_of(layer.tile_set, tile, x - column * layer.tile_size, y - row * layer.tile_size) *
                    layer.alpha >
                hides)
            return true;
    }
    return std::ranges::any_of(layer.pictures, [&](const Layer::Picture& picture) {
        return alpha_of(picture, x, y) * layer.alpha > hides;
    });
}

// Whether most of a thing is at such places
template <class Holds>
bool mostly(const Instance& thing, Holds holds) {
    // Asks at the middles of 5 by 5 equal cells. For a box 50 wide these lie 5, 15, 25, 35 and 45
    // from its left side. More than 17.5 of the 25 points must hold, so 18 are enough and 17 are
    // not.
    constexpr int points = 5;  // each way
    constexpr double most = 0.7;
    const Box box = thing.bbox();
    int held = 0;
    for (int i = 0; i < points * points; ++i)
        held += holds(box.left + (i % points + 0.5) * box.width() / points,
                      box.top + (i / points + 0.5) * box.height() / points);
    return held > most * points * points;
}

// Takes the pixel around the point as a box. Just obj_solid itself counts as a wall, not what is
// derived from it, and nothing does where a gate stands.
bool is_wall(double x, double y) {
    static const Kind gate = find_kind("obj_monstergate");  // it rises, and so does its wall
    const Box point{int(x), int(y), int(x) + 1, int(y) + 1};
    std::vector<Instance*> met;
    instances_in(point, kind_of<obj_solid>, met);
    return !any_in(point, gate) && std::ranges::any_of(met, [](const Instance* solid) {
        return solid->kind() == kind_of<obj_solid>;
    });
}

bool is_block(double x, double y) { return collision_point(x, y, kind_of<obj_destructibles>); }

// Small food shows the way, also through foam. What comes with the escape can be covered until then, and what
// lies behind blocks is seen once they are broken.
bool is_to_be_seen(const Instance& thing) {
    if (!thing.visible || is_a<obj_collect>(thing) || mostly(thing, is_block)) return false;
    return global.panic || !is_a<obj_escapecollectbig>(thing);
}

// Looks at the room as it is at this moment. The lines are whole texts in a set, so that look_at
// can find the same one again in its second visit.
std::set<std::string> hidden_finds() {
    std::set<std::string> hidden;
    for (const Kind kind :
         {kind_of<obj_secretportal>, kind_of<obj_secrettrigger>, kind_of<obj_hiddenobjecttrigger>,
          kind_of<obj_pizzaboxunopen>, kind_of<obj_treasure>, kind_of<obj_hubtreasure>,
          kind_of<obj_hungrypillar>, kind_of<Pickup>})
        with(kind, [&](const Instance& thing) {
            // Asked before is_to_be_seen, so a thing that isn't visible is told of as well if it
            // lies in a wall. The return below it ends the work on this thing alone, not on the
            // rest of its kind.
            if (mostly(thing, is_wall)) hidden.insert(name_of(thing) + " lies in a wall");
            if (!is_to_be_seen(thing)) return;
            // A smaller depth is in front. Each layer is tried alone, so there can be several
            // lines for one thing, and none if two layers each hide half of it.
            for (const Layer& layer : room::layers())
                if (layer.visible && layer.depth < thing.depth && !layer.name.starts_with("Tiles_Secret") &&
                    mostly(thing, [&](double x, double y) { return covers(layer, x, y); }))
                    hidden.insert(concat(name_of(thing), " lies behind the layer ", layer.name));
        });
    return hidden;
}

// From outside, where nobody wakes when the escape begins
void come_in(Room room, bool escape) {
    room::go_to(tower_1);
    game::step();
    // The same seed before each visit, so that the two visits of look_at don't differ by chance.
    // The escape is switched on or off before the room is entered, so the room begins with it and
    // doesn't change under way.
    chance_looks.seed(1);
    global.panic = escape;
    room::go_to(room);
    game::step();
    if (escape) with<obj_hungrypillar>(instance_destroy_quietly);  // somebody has broken it
}

// Who dies by himself. Extras, for whose end there is no reward, may.
void watch(Room room, FILE* say) {
    const auto tell = [&](const std::string& what, int frame) {
        std::fprintf(say, "%s%s: %s after %.1f s\n", std::string(room.name()).c_str(),
                     global.panic ? " in the escape" : "", what.c_str(), double(frame) / game::frame_rate);
    };
    // Names are written down while the enemies live, since the list of the dead gives just their
    // ids. Who isn't in here, as the important ones, dies without a word.
    std::map<InstanceId, std::string> alive;
    // Who is on the list already died before this watch, and isn't told of again.
    std::size_t dead = global.baddieroom.size();
    int asleep = 0;
    // Without a player the frame is taken back, so the ten seconds begin when he is there. That is
    // granted for less than twenty seconds; from then on frames count without him too, and the
    // loop ends in a room where he doesn't appear.
    for (int frame = 0; frame < watched && room::current() == room; ++frame) {
        with<obj_baddie>([&](const obj_baddie& enemy) {
            if (!enemy.important && !alive.contains(enemy.id())) alive[enemy.id()] = name_of(enemy);
        });
        if (instance_exists<obj_player1>())
            player1().state = actor_state::titlescreen;  // nobody hurts him, and he takes nothing
        else if (++asleep < splash)
            --frame;  // all sleeps behind a splash
        game::step();
        for (; dead < global.baddieroom.size(); ++dead)
            if (const auto known = alive.find(global.baddieroom[dead]); known != alive.end())
                tell(known->second + " dies", frame);
        if (global.combo > 0) {
            tell("a combo begins", frame);
            // Cleared because look_at watches twice in one process: what is left over could be
            // told of a second time. One combo is enough to end the watch.
            global.combo = 0;
            return;
        }
    }
}

// Who has waited for the escape appears, as if players came near, everywhere at once. Only who stands in
// blocks waits on, since they are broken on the way in.
void let_all_in(Room room, FILE* say) {
    constexpr int first_moments = 5 * game::frame_rate / 4;
    // The name is kept beside the reference, as there is nobody left to ask for it once he is
    // gone.
    std::vector<std::pair<Ref<Actor>, std::string>> newcomers;
    with<obj_escapespawn>([&](obj_escapespawn& spawn) {
        const Actor* who = spawn.baddieID.get_even_asleep();
        if (!who || spawn.state != obj_escapespawn::armed || any_in(who->bbox(), kind_of<Block>)) return;
        spawn.state = obj_escapespawn::appearing;
        newcomers.emplace_back(spawn.baddieID, name_of(*who));
    });
    if (newcomers.empty()) return;
    for (int frame = 0; frame < first_moments; ++frame) {
        player1().state = actor_state::titlescreen;
        game::step();
    }
    // In another room the newcomers would be missing without having died, so nothing can be said
    // about them.
    if (room::current() != room) return;
    for (const auto& [who, name] : newcomers)
        if (!who.get_even_asleep())
            std::fprintf(say, "%s in the escape: %s dies as it appears\n", std::string(room.name()).c_str(),
                         name.c_str());
}

struct Arrival {
    char letter;
    // -1 is to the left, and 0 means that no hallway is near.
    double out_of_hallway = 0;  // 1: to the right
    bool by_door = false;
};

// Collects all of them before anybody arrives, since arrive restarts the room and with it the
// markers that are read here.
std::vector<Arrival> arrivals_here() {
    constexpr double near = 200;
    std::vector<Arrival> arrivals;
    with<DoorMarker>([&](const DoorMarker& marker) {
        Arrival arrival{.letter = marker.letter(), .by_door = touches<obj_door>(marker)};
        with<obj_hallway>([&](const obj_hallway& hallway) {
            const Box side = hallway.bbox();
            // The marker has to be within 200 pixels of the hallway's left side, to either hand,
            // and between its top and bottom. Players come out against the hallway's scale: with
            // image_xscale -1 they go to the right.
            if (std::abs(marker.x - side.left) <= near && marker.y >= side.top && marker.y <= side.bottom)
                arrival.out_of_hallway = -sign(hallway.image_xscale);
        });
        arrivals.push_back(arrival);
    });
    return arrivals;
}

void arrive(const Arrival& arrival) {
    // The reset comes first, so that it can't undo what is set below. The room is restarted after
    // that, and begins with the escape, the letter and the direction in place. Where a marker has
    // both a door and a hallway, the door wins.
    scr_playerreset();  // or who has just been hit would be spared
    global.panic = true;
    obj_player1& player = player1();
    player.state = arrival.by_door ? actor_state::comingoutdoor : actor_state::normal;
    player.journey.targetDoor = arrival.letter;
    player.journey.hallway = !arrival.by_door && arrival.out_of_hallway != 0;
    player.journey.hallwaydirection = arrival.out_of_hallway;
    room::restart();
    game::step();
}

// Whoever comes in may look around before he runs. It is in the escape that players come back.
void look_at_arrivals(Room room, FILE* say) {
    constexpr int looks_around = 45;  // frames
    constexpr int above_slopes = 4;   // pixels from the feet
    come_in(room, true);
    if (!instance_exists<obj_player1>()) return;     // behind a splash
    if (instance_exists<obj_mort_inline>()) return;  // nobody gets past it
    for (const Arrival& arrival : arrivals_here()) {
        const auto tell = [&](const char* what) {
            std::fprintf(say, "%s: who comes in at %c %s\n", std::string(room.name()).c_str(), arrival.letter,
                         what);
        };
        arrive(arrival);
        const obj_player1& player = player1();
        // Looks at the outermost pixels on both sides, a little above the feet, so that the floor
        // and the foot of a slope don't count. The right edge is itself outside the box: one from
        // 100 to 130 is asked at 100 and 129.
        const Box feet = player.bbox();
        const double height = feet.bottom - above_slopes;
        if (is_wall(feet.left, height) || is_wall(feet.right - 1, height)) tell("stands in a wall");
        for (int left = looks_around; left > 0 && room::current() == room; --left) {
            game::step();
            if (player.state != actor_state::hurt) continue;
            tell("is hit at once");
            break;
        }
        // arrive restarts whatever room is the current one, so the next arrival needs this room
        // back.
        if (room::current() != room) come_in(room, true);  // he fell into the next one
    }
}

void look_at(Room room, FILE* say) {
    come_in(room, false);
    const std::set<std::string> hidden = hidden_finds();
    watch(room, say);
    come_in(room, true);
    // A find is told of if the same line came up in both visits. Something behind a layer before
    // the escape, and in plain sight during it, is left out.
    for (const std::string& find : hidden_finds())  // what is shown in one of the two can be found
        if (hidden.contains(find))
            std::fprintf(say, "%s: %s\n", std::string(room.name()).c_str(), find.c_str());
    watch(room, say);
    let_all_in(room, say);
    look_at_arrivals(room, say);
}

}  // namespace

bool rooms_keep_still(std::string_view word) {
    // Without a slash, rfind gives npos, and npos + 1 is 0: the word stays whole. "a/b/c" becomes
    // "c".
    word.remove_prefix(word.rfind('/') + 1);  // a room may be called by where its file lies
    std::vector<Room> rooms = room::all();
    // The two rooms named here are dropped even if the word asks for them, which then ends in the
    // exception below. An empty word keeps all others.
    std::erase_if(rooms, [&](Room room) {
        return is_any(room, Loadiingroom, rm_levelselect) ||
               (!word.empty() && room.name() != word && level_of(room) != word);
    });
    if (rooms.empty()) throw std::invalid_argument(concat("no room and no level is called ", word));
    start_game(tower_1);  // once, before the first try
    // A try within a try: each core's share starts another process for each room. If the game
    // breaks off in one room, that costs this room alone, and the share goes on with its next.
    const std::string faults = on_all_cores(rooms.size(), [&](std::size_t i, FILE* say) {
        const Said said = listen_to(start_try([&](FILE* tell) { look_at(rooms[i], tell); }));
        std::fputs(said.words.c_str(), say);
        if (!said.all)
            std::fprintf(say, "%s: the game itself broke off\n", std::string(rooms[i].name()).c_str());
    });
    std::printf("%s%zu rooms looked at\n", faults.c_str(), rooms.size());
    return faults.empty();
}

/*
 * Plays a level's fullest list from a new game and reports how the combo fared. combo_of drives
 * the keys through Hands, whose after_frame hook calls ComboWatch::look; that compares the combo
 * and its timer with those of the frame before and writes what it notices into said. Pauses are
 * opened and closed by hits, and floor passed during a pause is collected for the same line. If
 * the player gets stuck, the report is still made from what was seen so far.
 */
#include "game/rehearsal/combo_watch.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/player/obj_player.h"
#include "game/player/states.h"
#include "game/progression/level_end.h"
#include "runtime/game.h"
#include "runtime/log.h"

namespace {

constexpr int longest_good_pause = 5 * game::frame_rate;
constexpr int room_for_one = 5 * game::frame_rate / 2;  // after the last one
constexpr double far_from_door = 640, fast = 8;
constexpr int flat_frames = 12;
constexpr double hungry = 12;  // of the combo's timer

struct ComboWatch {
    std::string said;
    double combo = 0, most = 0, timer = 0;
    int pause = 0;         // frames without a hit
    std::string last_hit;  // where that was
    std::string free;      // floor where somebody could have stood
    int since_free = 0, flat = 0;
    double floor = 0, entry = 0;
    Room room;
    std::string last_bite;  // where the timer ran low

    static std::string here() { return concat(room::current().name(), " ", int(player1().x)); }

    // Begins with a space and goes on with commas, so the list can be put straight after a word.
    static void add_place(std::string& list) {
        list += concat(list.empty() ? " " : ", ", room::current().name(), " ", int(player1().x), ",",
                       int(player1().y), global.panic ? " escape" : "");
    }

    void look() {
        // Has to come before timer is overwritten: a timer that is above 0 and the same as a frame
        // ago stands still, and such frames don't count as a pause.
        const bool waits = global.combotime > 0 && global.combotime == timer;  // behind a door, in a tube
        // Only the step from 12 or more to below 12 counts, and the newest place replaces the one
        // before. When the combo drops, this is where food was last needed.
        if (timer >= hungry && global.combotime < hungry) last_bite.clear(), add_place(last_bite);
        timer = global.combotime;
        if (global.combo < combo)
            said += concat("  ", here(), ": the combo of ", int(combo),
                           " drops; big food would have kept it at", last_bite, "\n");
        if (global.combo > combo)
            end_pause();
        else if (!waits)
            ++pause, look_at_floor();
        combo = global.combo;
        most = std::max(most, combo);
    }

    // Who stands there is run over.
    void look_at_floor() {
        const auto& player = player1();
        // The distance from the door is measured from where the player was first seen in the room.
        if (room != room::current()) room = room::current(), entry = player.x;
        // Counts frames on the ground at an unchanged height, so a slope or a jump starts it
        // again. floor still holds the last frame's height here.
        flat = player.grounded && player.y == floor ? flat + 1 : 0;
        floor = player.y;
        // since_free is raised first, so it counts even when the other conditions fail. Places are
        // thus at least two and a half seconds apart, and as far from the last hit.
        if (++since_free < room_for_one || flat < flat_frames || std::abs(player.hsp) < fast ||
            !has(player.state, kills) || std::abs(player.x - entry) < far_from_door)
            return;
        add_place(free);
        since_free = 0;
    }

    // Called on each hit and once after the run. The time is rounded to a tenth: 6.04 s becomes
    // 60.4, 60 and then 6. The reset happens for short pauses too, which go unreported.
    void end_pause() {
        if (pause > longest_good_pause)
            said += concat("  ", last_hit, " to ", here(), ": nobody was hit for ",
                           std::round(pause * 10.0 / game::frame_rate) / 10, " s",
                           free.empty() ? "" : "; he passes", free, "\n");
        free.clear();
        pause = since_free = 0;
        last_hit = here();
    }
};

}  // namespace

std::string combo_of(const LevelRun& run) {
    if (run.all.empty()) return concat(run.file, " has no list that finds everything yet\n");
    ComboWatch watch;
    Hands hands;
    try {
        start_game(tower_1);
        pass_gate(run.level, hands);
        watch.last_hit = watch.here();
        // Set after the gate, so that the way through the hub isn't watched. watch is declared
        // before hands and so outlives the hook that refers to it.
        hands.after_frame = [&] {
            if (room::current() == rank_room || instance_exists<obj_endlevelfade>()) return;
            watch.look();
        };
        for (const RoomRun& line : run.all) play(line, hands);
        // A list that ends in the lap portal is followed by the way home; one that has already
        // reached the rank is complete.
        if (room::current() != rank_room) {
            hands.play(out_of_portal);
            for (const RoomRun& line : run.home) play(line, hands);
        }
    } catch (const std::runtime_error& stuck) {
        // Catches what play throws. The std::invalid_argument for a level without a gate is no
        // runtime_error and goes on to the caller.
        watch.said += concat(stuck.what(), "\n");
    }
    // No hit has ended the last pause, so it is closed here.
    watch.end_pause();
    const int toppings = global.shroomfollow + global.cheesefollow + global.tomatofollow +
                         global.sausagefollow + global.pineapplefollow;
    const std::string rank = room::current() == rank_room ? global.rank : "none";
    return concat("Everything found: rank ", rank, ", and a combo of ", int(watch.most), "; ",
                  global.lap ? "two laps, " : "one lap, ", int(global.secretfound), " secrets, ", toppings,
                  " toppings, ", global.treasure ? "the treasure" : "no treasure",
                  global.combodropped ? ", dropped\n" : "\n", watch.said);
}

#include "game/rehearsal/combo_watch.h"

#include <algorithm>
#include <cmath>
#include <stdexcept>

#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/player/obj_player.h"
#include "game/progression/level_end.h"
#include "runtime/game.h"
#include "runtime/log.h"

namespace {

constexpr int longest_good_pause = 5 * game::frame_rate;

struct ComboWatch {
    std::string said;
    double combo = 0, most = 0, timer = 0;
    int pause = 0;         // frames without a hit
    std::string last_hit;  // where that was

    static std::string here() { return concat(room::current().name(), " ", int(player1().x)); }

    void look() {
        const bool waits = global.combotime > 0 && global.combotime == timer;  // behind a door, in a tube
        timer = global.combotime;
        if (global.combo < combo) said += concat("  ", here(), ": the combo of ", int(combo), " drops\n");
        if (global.combo > combo)
            end_pause();
        else if (!waits)
            ++pause;
        combo = global.combo;
        most = std::max(most, combo);
    }

    void end_pause() {
        if (pause > longest_good_pause)
            said += concat("  ", last_hit, " to ", here(), ": nobody was hit for ",
                           std::round(pause * 10.0 / game::frame_rate) / 10, " s\n");
        pause = 0;
        last_hit = here();
    }
};

}  // namespace

std::string combo_of(const LevelRun& run) {
    ComboWatch watch;
    Hands hands;
    try {
        start_game(tower_1);
        pass_gate(run.level, hands);
        watch.last_hit = watch.here();
        hands.after_frame = [&] {
            if (room::current() == rank_room || instance_exists<obj_endlevelfade>()) return;
            watch.look();
        };
        for (const RoomRun& line : run.all) play(line, hands);
        if (room::current() != rank_room) {
            hands.play(out_of_portal);
            for (const RoomRun& line : run.home) play(line, hands);
        }
    } catch (const std::runtime_error& stuck) {
        watch.said += concat(stuck.what(), "\n");
    }
    watch.end_pause();
    const std::string rank = room::current() == rank_room ? global.rank : "none";
    return concat("Everything found: rank ", rank, ", and a combo of ", int(watch.most), "\n", watch.said);
}

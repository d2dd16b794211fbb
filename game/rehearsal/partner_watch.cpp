/*
 * Plays a level's way in and home with a partner and notes where a player is out of sight for too
 * long. run_with_partner starts the game, lets the partner join and passes the gate; from then on
 * PartnerWatch looks at both players after each frame. Each room goes through play_until_it_works,
 * which begins it again if it fails, and both write into the same text.
 */
#include "game/rehearsal/partner_watch.h"

#include <array>
#include <cmath>
#include <stdexcept>

#include "game/common/rooms.h"
#include "game/common/utilities.h"
#include "game/player/coop.h"
#include "game/progression/fade.h"
#include "game/progression/level_end.h"
#include "runtime/game.h"
#include "runtime/log.h"

namespace {

constexpr int long_unseen = game::frame_rate;  // through a tube or a portal it takes less

// Whoever rides along has a double. Nobody looks for himself in a tube or a car.
bool is_seen(const obj_player& player) {
    // For a player who isn't present, player 1's state decides, as he is the one being followed.
    if (is_any((is_present(player) ? player : player1()).state, actor_state::tube, actor_state::taxi))
        return true;
    const auto* rider = first<obj_coopplayerfollow>();
    // The cast gives both branches one type, Instance, since a rider and a player are different
    // ones.
    const Instance& shown = !is_present(player) && rider ? static_cast<const Instance&>(*rider) : player;
    return shown.visible && bbox_in_camera(shown, view());
}

struct PartnerWatch {
    struct Absence {
        int frames = 0;
        std::string from;
    };
    std::string said;
    // Player 1 has index 0 and player 2 index 1, from the bool of is_a.
    std::array<Absence, 2> unseen;

    void look() {
        // Such frames neither count nor end an absence: one that begins before a fade goes on
        // after it.
        const bool nobody_acts = instance_exists<obj_fadeout>() || room::changing() ||
                                 room::current() == rank_room || instance_exists<obj_endlevelfade>();
        if (nobody_acts) return;
        with<obj_player>([&](const obj_player& player) {
            Absence& absence = unseen[is_a<obj_player2>(player)];
            if (is_seen(player)) return tell(player, absence);
            // Only the first unseen frame notes the place; the others just count.
            if (absence.frames++ == 0)
                absence.from = concat(room::current().name(), " ", int(player.x), ",", int(player.y),
                                      ", state ", int(player.state));
        });
    }

    // Ends an absence, and reports it if it lasted longer than a second. It is reset either way.
    void tell(const obj_player& player, Absence& absence) {
        if (absence.frames > long_unseen)
            said += concat("  ", absence.from, ": player ", is_a<obj_player2>(player) ? 2 : 1,
                           " isn't to be seen for ",
                           std::round(absence.frames * 10.0 / game::frame_rate) / 10, " s\n");
        absence = {};
    }
};

// Written keys can't react to a partner who is in the way, or whom a monster finds: a room that doesn't work
// out begins again, and in the end he rides through it.
void play_until_it_works(const RoomRun& line, std::string_view does, Hands& hands, std::string& said) {
    // Door and place are noted before the first try, because a new try has to begin from the same
    // spot.
    auto& player = player1();
    const std::string door = player.journey.targetDoor;
    const Point place{player.x, player.y};
    // next is what the partner does on the following try. That makes three: as asked, as asked
    // again, and riding. After the third failure next is empty and the error goes on to the
    // caller.
    for (const std::string_view next : {does, std::string_view("rides"), std::string_view()}) try {
            play(line, hands);
            // He may be riding by now, so he goes back to what was asked before the next room.
            return hands.partner.join(does);
        } catch (const std::runtime_error& stuck) {
            if (next.empty()) throw;
            said += concat("  again: ", stuck.what(), "\n");
            with<obj_player>([&](obj_player& each) { each.journey.targetDoor = door; });
            room::go_to(line.room);
            hands.play("10");
            player.x = place.x, player.y = place.y;
            hands.partner.join(next);
            hands.play("60");
        }
}

}  // namespace

PartnerReport run_with_partner(const LevelRun& run, std::string_view does) {
    PartnerWatch watch;
    Hands hands;
    try {
        start_game(tower_1);
        hands.partner.join(does);
        pass_gate(run.level, hands);
        // Only after the gate, so the hub isn't watched.
        hands.after_frame = [&] { watch.look(); };
        for (const RoomRun& line : run.in) play_until_it_works(line, does, hands, watch.said);
        for (const RoomRun& line : run.home) play_until_it_works(line, does, hands, watch.said);
    } catch (const std::runtime_error& stuck) {
        watch.said += concat("  ", stuck.what(), "\n");
    }
    // An absence that still lasts at the end was never closed by being seen, so it is told here.
    with<obj_player>(
        [&](const obj_player& player) { watch.tell(player, watch.unseen[is_a<obj_player2>(player)]); });
    return {watch.said, room::current() == rank_room};
}

/*
 * Plays key steps through game rooms, prints how each visit went and draws pictures of it on
 * request. A visit comes first: its moments make the printed table and, if it had no trouble, the
 * verdict. Pictures are made in tries, whose words are complaints, so a silent try that got to its
 * end is a success. Getting stuck leads to a false result, while a request that can't be played
 * leaves as std::invalid_argument. The same Hands go from room to room, so the lines of a run have
 * to be played in their order.
 */
#include "game/rehearsal/rehearsal.h"

#include <unistd.h>

#include <cstdio>
#include <filesystem>
#include <stdexcept>
#include <vector>

#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/player/obj_player.h"
#include "game/progression/hallways.h"
#include "game/rehearsal/combo_watch.h"
#include "game/rehearsal/level_run.h"
#include "game/rehearsal/partner_watch.h"
#include "game/rehearsal/verdict.h"
#include "game/rehearsal/visit.h"
#include "game/rehearsal/way_picture.h"
#include "runtime/collision.h"
#include "runtime/game.h"
#include "runtime/log.h"
#include "runtime/window.h"

namespace {

// The game says much that is of no use while the same rooms are played again and again.
class Silence {
  public:
    Silence() : log_(dup(STDERR_FILENO)) {
        if (!std::freopen("/dev/null", "w", stderr)) log_line("nothing is silent here");
    }
    // Flushing comes before the old descriptor is put back, so that text still in the buffer goes
    // to /dev/null and not to the restored output.
    ~Silence() {
        std::fflush(stderr);
        dup2(log_, STDERR_FILENO);
        close(log_);
    }
    // A copy would close the same saved descriptor a second time.
    Silence(const Silence&) = delete;
    Silence& operator=(const Silence&) = delete;

  private:
    int log_;
};

std::string joined(const std::vector<std::string>& parts) {
    std::string all;
    for (const std::string& part : parts) all += (all.empty() ? "" : "; ") + part;
    return all;
}

// A folder that exists already is no error. The exception isn't a std::runtime_error, so the
// handlers for a stuck player further down let it through to the caller.
void make_folder(const std::string& path) {
    std::error_code refused;
    std::filesystem::create_directories(path, refused);
    if (refused) throw std::invalid_argument(concat(path, " can't be made: ", refused.message()));
}

// Passes on what a try has to complain about. True: nothing, and it got to its end.
bool went_well(Try started) {
    const Said said = listen_to(started);
    std::printf("%s", said.words.c_str());
    return said.all && said.words.empty();
}

// What the player sees on the way, and at its end
bool save_frames(const std::vector<KeyStep>& steps, const Hands& hands, const Rehearsal& wishes) {
    if (!wishes.pictures.empty()) make_folder(wishes.pictures);
    return went_well(start_try([&](FILE* say) {
        window::open("Vornhald");
        const auto save = [&](const std::string& file) {
            game::draw();
            if (!save_png(window::shot(), file)) std::fprintf(say, "%s can't be written\n", file.c_str());
        };
        // The copy gets a hook of its own, and the caller's Hands keep theirs.
        Hands own = hands;
        int frame = 0;
        own.after_frame = [&] {
            // The count goes up before anything else is asked, so it stays right on frames that
            // aren't saved. With every = 10 the files are 000010.png, 000020.png and so on. The
            // division also happens when no folder is wanted, so every must not be 0.
            if (++frame % wishes.every != 0 || wishes.pictures.empty()) return;
            char name[32];
            std::snprintf(name, sizeof name, "%06d.png", frame);
            save((std::filesystem::path(wishes.pictures) / name).string());
        };
        try {
            for (const KeyStep& step : steps) own.play(step);
        } catch (const std::runtime_error&) {
            // Where he is stuck is of interest, too.
        }
        if (!wishes.picture.empty()) save(wishes.picture);
    }));
}

// The moments hold indexes into steps, so this has to be the same list that the visit was begun
// with.
void tell_steps(const std::vector<KeyStep>& steps, const Visit& visit) {
    std::printf("    after  step          x     y  row   speed\n");
    const std::vector<Moment>& moments = visit.moments;
    for (std::size_t i = 0; i < moments.size(); ++i) {
        const Moment& now = moments[i];
        // Only the last moment of a step gets a line. With the steps 0, 0, 0, 1, 1 these are the
        // moments 2 and 4, shown as the time after 3 and after 5 frames.
        if (i + 1 < moments.size() && moments[i + 1].step == now.step) continue;
        std::printf("  %6.1fs  %-9s %5.0f %5.0f  %3d  %3.0f,%-3.0f  %s%s\n", double(i + 1) / game::frame_rate,
                    steps[now.step].text.c_str(), now.x, now.y, int(now.y) / 32, now.hsp, now.vsp,
                    std::string(now.sprite.name()).c_str(),
                    now.room == moments[0].room ? "" : concat(", in ", now.room.name()).c_str());
    }
}

void tell(const Verdict& verdict) {
    std::printf("%5.1fs %4.1fs %3.0f%%  %s\n", verdict.seconds, verdict.longest_rest,
                100 * verdict.at_full_speed, joined(verdict.faults).c_str());
}

// The result speaks of trouble and of pictures only: faults in the verdict are printed but don't
// make it false. The pictures are drawn even after trouble, as &= doesn't skip its right side.
bool rehearse(const std::vector<KeyStep>& steps, const Hands& hands, const Rehearsal& wishes) {
    const Visit visit = end_visit(begin_visit(steps, hands));
    tell_steps(steps, visit);
    if (visit.trouble.empty()) {
        std::printf(" time  rest fast\n");
        tell(judge(steps, hands, visit));
    } else {
        std::printf("%s\n", visit.trouble.c_str());
    }
    bool worked = visit.trouble.empty();
    if (!wishes.map.empty()) worked &= went_well(begin_way_picture(visit, wishes.map));
    if (!wishes.picture.empty() || !wishes.pictures.empty()) worked &= save_frames(steps, hands, wishes);
    return worked;
}

Hands hands_of_players(const Rehearsal& wishes) {
    Hands hands;
    if (!wishes.partner.empty()) hands.partner.join(wishes.partner);
    return hands;
}

// As from next door
void come_running() {
    auto& player = player1();
    const Instance* marker = marker_of(player.journey.targetDoor);
    // Without a hallway at the marker he didn't come from next door at a run, and is left as he
    // stands.
    if (!marker || !instance_place<obj_hallway>(*marker, marker->x, marker->y)) return;
    player.state = actor_state::mach3;
    player.xscale = player.journey.hallwaydirection;
    player.movespeed = 12;
    player.sprite_index = player.spr_mach4;
}

// Gives a reference into run, not a copy. rehearse_run relies on that when it compares addresses
// to learn which list it got, and run has to outlive the result.
const std::vector<RoomRun>& list_of(LevelRun& run, std::string_view name) {
    if (const auto* list = run.list(name)) return *list;
    throw std::invalid_argument(concat("the lists of a run are in, home and all, not ", name));
}

void refuse(const LevelRun& run, std::string_view list, Room room) {
    throw std::invalid_argument(concat(run.file, " has no way through ", room.name(), " in the list ", list,
                                       ": --keys can play one, and --at begins at a marker"));
}

// A line for each room, and a picture, if there is a folder for them
void look_at(const std::vector<RoomRun>& lines, std::string_view list, Hands& hands,
             const std::string& folder, std::vector<Try>& pictures) {
    if (!lines.empty()) std::printf("%-18s  time  rest fast\n", std::string(list).c_str());
    int number = 10;  // so that the pictures lie in this order
    for (const RoomRun& line : lines) {
        const Visit visit = end_visit(begin_visit(line.steps, hands));
        // The first picture of the way in is in11_, then the room's name; the next is in12_. Two
        // digits keep the names in order up to 99.
        const std::string name = concat(list, ++number, "_", line.room.name(), ".png");
        if (!folder.empty())
            pictures.push_back(begin_way_picture(visit, (std::filesystem::path(folder) / name).string()));
        if (visit.trouble.empty()) {
            std::printf("%-18s ", std::string(line.room.name()).c_str());
            tell(judge(line.steps, hands, visit));
        }
        // Comes last, because it moves the player on to where the next line starts. The visit and
        // the verdict need him where this line begins. If he gets stuck, the exception ends the
        // whole list.
        play(line, hands);
    }
}

}  // namespace

bool rehearse_here(std::string_view list_name, const Rehearsal& wishes) {
    const Silence silence;
    const Hands hands = hands_of_players(wishes);
    // Without a list the way begins just as the player stands, with no running start. With one,
    // steps given by hand still go before those of the run.
    if (list_name.empty()) return rehearse(read_steps(wishes.way), hands, wishes);
    come_running();
    if (!wishes.way.empty()) return rehearse(read_steps(wishes.way), hands, wishes);
    LevelRun run = run_of(level_of(room::current()));
    for (const RoomRun& line : list_of(run, list_name))
        if (line.room == room::current()) return rehearse(line.steps, hands, wishes);
    refuse(run, list_name, room::current());
    return false;
}

bool rehearse_run(std::string_view list_name, Room room, const Rehearsal& wishes) try {
    LevelRun run;
    run.level = level_of(room);
    // Steps given by hand can do without a run. Then run has nothing but its level, and the list
    // found in it below serves only to check the name.
    if (wishes.way.empty() || has_run(run.level)) run = run_of(run.level);
    const std::vector<RoomRun>& list = list_of(run, list_name);

    const Silence silence;
    start_game(tower_1);
    play_as(wishes.character);
    Hands hands = hands_of_players(wishes);
    pass_gate(run.level, hands);
    // The way home begins where the way in ends, so that has to be played first.
    if (&list == &run.home)
        for (const RoomRun& line : run.in) play(line, hands);
    bool found = false;
    for (const RoomRun& line : list) {
        // Both have to agree: the line is meant for this room, and the player has really got
        // there. A room that the list visits twice is rehearsed twice. Afterwards the run's own
        // line is played, also when other steps were rehearsed, so that the following lines still
        // fit.
        if (line.room == room && room::current() == room) {
            found = true;
            std::printf("%s: %s\n", line.place.c_str(), std::string(room.name()).c_str());
            if (!rehearse(wishes.way.empty() ? line.steps : read_steps(wishes.way), hands, wishes))
                return false;
        }
        play(line, hands);
    }
    // No line led here, but the player may stand in the room already once the gate is passed. Then
    // the given steps can be played from there.
    if (!found && !wishes.way.empty() && room::current() == room)
        return rehearse(read_steps(wishes.way), hands, wishes);
    if (!found) refuse(run, list_name, room);
    return true;
} catch (const std::runtime_error& stuck) {
    std::printf("%s\n", stuck.what());
    return false;
}

bool rehearse_level(std::string_view level, const Rehearsal& wishes) {
    const std::string& folder = wishes.pictures;
    const LevelRun run = run_of(level);
    const Silence silence;
    if (!wishes.partner.empty()) {
        const PartnerReport report = run_with_partner(run, wishes.partner);
        std::printf("%s", report.said.c_str());
        return report.got_home;
    }
    if (!folder.empty()) make_folder(folder);
    const Try everything = start_try([&](FILE* say) { std::fputs(combo_of(run).c_str(), say); });
    // Declared outside the try block, so that pictures begun before the player got stuck are still
    // waited for and judged.
    std::vector<Try> pictures;
    bool worked = true;
    try {
        Hands hands;
        start_game(tower_1);
        play_as(wishes.character);
        pass_gate(level, hands);
        look_at(run.in, "in", hands, folder, pictures);
        // Has to be read between the two lists: by now the way in is over, and nothing of the way
        // home has used up the clock.
        const bool runs_home = global.panic;
        const double time = global.fill;
        double left = time;
        hands.after_frame = [&] {
            // What the clock shows in rank_room doesn't count, so left stays at the last value
            // before it. From 1000 at the start down to 400, the way home takes 60%.
            if (room::current() != rank_room) left = global.fill;
        };
        look_at(run.home, "home", hands, folder, pictures);
        if (runs_home) std::printf("The way home takes %.0f%% of the clock\n", 100 * (time - left) / time);
    } catch (const std::runtime_error& stuck) {
        std::printf("%s\n", stuck.what());
        worked = false;
    }
    std::printf("%s", listen_to(everything).words.c_str());
    for (const Try& picture : pictures) worked &= went_well(picture);
    return worked;
}

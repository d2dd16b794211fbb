#include "game/rehearsal/rehearsal.h"

#include <unistd.h>

#include <algorithm>
#include <array>
#include <cstdio>
#include <cstring>
#include <filesystem>
#include <stdexcept>
#include <vector>

#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/rehearsal/level_run.h"
#include "game/player/obj_player.h"
#include "game/progression/fade.h"
#include "game/rehearsal/steps.h"
#include "game/rehearsal/tries.h"
#include "runtime/data_folder.h"
#include "runtime/draw.h"
#include "runtime/files.h"
#include "runtime/game.h"
#include "runtime/log.h"
#include "runtime/window.h"

namespace {

// The player after one frame. Names are read before the first try, and mean the same to all of them.
struct Moment {
    Room room;
    std::size_t step = 0;
    std::array<char, 12> keys{};
    double x = 0, y = 0, hsp = 0, vsp = 0;
    Sprite sprite;
};

// How a way was played
struct Visit {
    std::vector<Moment> moments;
    std::string trouble;  // "", if all went well
};

Moment moment_now(std::size_t step, const Hands& hands) {
    Moment now;
    now.room = room::current();
    now.step = step;
    hands.held().copy(now.keys.data(), now.keys.size() - 1);
    if (const auto* player = first<obj_player1>()) {
        now.x = player->x, now.y = player->y;
        now.hsp = player->hsp, now.vsp = player->vsp;
        now.sprite = player->sprite_index;
    }
    return now;
}

void save_frame(const std::string& file) {
    game::draw();
    save_png(window::shot(), file);
}

// Tries: each goes on from where the player stands, and this process stays there.

Try begin_visit(const std::vector<KeyStep>& steps, const Hands& hands, const Rehearsal& wishes) {
    return start_try([&](FILE* say) {
        if (!wishes.picture.empty() || !wishes.pictures.empty()) window::open("Vornhald");
        Hands own = hands;
        std::size_t step = 0;
        int frames = 0;
        own.after_frame = [&] {
            const Moment now = moment_now(step, own);
            std::fwrite(&now, sizeof now, 1, say);
            if (++frames % wishes.every != 0 || wishes.pictures.empty()) return;
            char name[32];
            std::snprintf(name, sizeof name, "%06d.png", frames);
            save_frame((std::filesystem::path(wishes.pictures) / name).string());
        };
        std::string trouble;
        try {
            for (; step < steps.size(); ++step) own.play(steps[step]);
        } catch (const std::runtime_error& stuck) {
            trouble = stuck.what();
        }
        if (!wishes.picture.empty()) save_frame(wishes.picture);
        const Moment last;
        std::fwrite(&last, sizeof last, 1, say);
        std::fputs(trouble.c_str(), say);
    });
}

Visit end_visit(Try started) {
    const std::string said = listen_to(started);
    Visit visit;
    std::size_t at = 0;
    for (Moment moment; at + sizeof moment <= said.size();) {
        std::memcpy(&moment, said.data() + at, sizeof moment);
        at += sizeof moment;
        if (!moment.room) {
            visit.trouble = said.substr(at);
            return visit;
        }
        visit.moments.push_back(moment);
    }
    visit.trouble = "the game itself broke off";
    return visit;
}

// The game says much that is of no use while the same rooms are played again and again.
class Silence {
  public:
    Silence() : log_(dup(STDERR_FILENO)) {
        if (!std::freopen("/dev/null", "w", stderr)) log_line("nothing is silent here");
    }
    ~Silence() {
        std::fflush(stderr);
        dup2(log_, STDERR_FILENO);
        close(log_);
    }
    Silence(const Silence&) = delete;
    Silence& operator=(const Silence&) = delete;

  private:
    int log_;
};

// What there is to tell

void tell_steps(const std::vector<KeyStep>& steps, const Visit& visit) {
    std::printf("    after  step          x     y   row   speed\n");
    for (std::size_t i = 0; i < visit.moments.size(); ++i) {
        const Moment& now = visit.moments[i];
        if (i + 1 < visit.moments.size() && visit.moments[i + 1].step == now.step) continue;
        std::printf("  %6.1fs  %-9s %5.0f %5.0f  %4.0f   %.0f,%.0f  %s%s\n", double(i + 1) / game::frame_rate,
                    steps[now.step].text.c_str(), now.x, now.y, now.y / 32, now.hsp, now.vsp,
                    std::string(now.sprite.name()).c_str(),
                    now.room == visit.moments[0].room ? "" : concat("  in ", now.room.name()).c_str());
    }
    if (!visit.trouble.empty()) std::printf("  %s\n", visit.trouble.c_str());
}

// A dot a second, and a letter for each key that is pressed
void draw_way(const Visit& visit) {
    // As large as it takes when the whole room is looked at on a screen
    const double pixel = std::max({1.0, room::width() / 1600.0, room::height() / 900.0});
    constexpr Color line_color = rgb(255, 30, 90), letter_color = rgb(255, 255, 255);
    const std::vector<Moment>& way = visit.moments;
    const auto is_here = [](const Moment& moment) { return moment.room == room::current(); };
    for (std::size_t i = 1; i < way.size() && is_here(way[i]); ++i)
        draw::line(way[i - 1].x, way[i - 1].y, way[i].x, way[i].y, line_color, 3 * pixel);
    for (std::size_t i = 0; i < way.size() && is_here(way[i]); i += game::frame_rate) {
        draw::circle(way[i].x, way[i].y, 5 * pixel, c_black);
        draw::circle(way[i].x, way[i].y, 4 * pixel, c_white);
    }
    std::string_view held;
    for (const Moment& now : way) {
        if (!is_here(now)) break;
        const std::string_view keys = now.keys.data();
        std::string pressed;
        for (const char key : keys)
            if (held.find(key) == held.npos) pressed += key;
        held = keys;
        const double size = pixel * 20 / global.bigfont.line_height();
        draw::text(global.bigfont, now.x, now.y - 8 * pixel, pressed,
                   {.align = Align::center,
                    .valign = Valign::bottom,
                    .color = letter_color,
                    .xscale = size,
                    .yscale = size});
    }
}

Try begin_map(const Visit& visit, const std::string& file) {
    return start_try([&](FILE* say) {
        window::open("Vornhald");
        // The dark and the light that rooms begin with
        with<Instance>([](Instance& thing) { thing.visible &= thing.depth > before_everything; });
        Layer& layer = room::layers().emplace_back();
        layer.depth = -1e9;
        layer.after_draw = [&] { draw_way(visit); };
        if (!save_png(game::picture_of_room(), file)) std::fprintf(say, "%s can't be written", file.c_str());
    });
}

// From where the player stands
bool rehearse(const std::vector<KeyStep>& steps, const Hands& hands, const Rehearsal& wishes) {
    const Visit visit = end_visit(begin_visit(steps, hands, wishes));
    tell_steps(steps, visit);
    if (!wishes.map.empty()) std::printf("%s\n", listen_to(begin_map(visit, wishes.map)).c_str());
    return visit.trouble.empty();
}

// The level is the folder that the room's file lies in.
std::string level_of(Room room) {
    for (const auto& entry : std::filesystem::recursive_directory_iterator(data_folder()))
        if (entry.path().filename() == concat(room.name(), ".room"))
            return entry.path().parent_path().filename().string();
    throw std::invalid_argument(concat("there is no room ", room.name()));
}

}  // namespace

bool rehearse(const Rehearsal& wishes) {
    const Silence silence;
    return rehearse(read_steps(wishes.way), {}, wishes);
}

bool rehearse_run(std::string_view list_name, Room room, const Rehearsal& wishes) {
    LevelRun run = run_of(level_of(room));
    const std::vector<RoomRun>* const list = run.list(list_name);
    if (!list) throw std::invalid_argument(concat("a run has the lists in, home and all, not ", list_name));

    const Silence silence;
    Hands hands;
    start_game(tower_1);
    pass_gate(run.level, hands);
    if (list == &run.home)
        for (const RoomRun& line : run.in) play(line, hands);
    bool worked = true, found = false;
    for (const RoomRun& line : *list) {
        if (line.room == room) {
            found = true;
            std::printf("%s %s\n", line.place.c_str(), std::string(room.name()).c_str());
            worked &= rehearse(wishes.way.empty() ? line.steps : read_steps(wishes.way), hands, wishes);
        }
        play(line, hands);
    }
    return worked && found;
}

bool rehearse_level(std::string_view, const Rehearsal&) { return true; }

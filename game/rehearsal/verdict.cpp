/*
 * Judges how a way leads through one room, from the visit that was recorded and from more tries
 * that play the room differently. judge begins all tries while the player stands at the start, and
 * they run beside each other; the look_ functions then read the visit, wait for the tries and add
 * to the same list of faults. The visit must have been played from the same way, since its moments
 * point to steps by their index.
 */
#include "game/rehearsal/verdict.h"

#include <algorithm>
#include <cmath>

#include "game/common/terrain.h"
#include "game/enemies/framework/baddie.h"
#include "game/player/obj_player.h"
#include "runtime/collision.h"
#include "runtime/game.h"
#include "runtime/log.h"

namespace {

constexpr double full_speed = 12;
constexpr double longest_good_rest = 2;  // seconds
constexpr double least_good_speed = 1.0 / 3;
constexpr int off = 3;  // frames that somebody is early or late
constexpr double running = 8, reach = 24;
constexpr int surprise = 35;  // frames behind a door, before anybody has seen what is there

// Pressed while running on, over and over again
constexpr struct {
    // The numbers of a row add up to its period: 10 and 20 make a jump every 30 frames. Each step
    // here has to count frames, because steps_of_rhythm adds up the values as such.
    const char *keys, *name;
} rhythms[] = {{"A60", "two held keys"},
               {"AJ10 A20", "a jump every 30 frames"},
               {"AJ10 A50", "a jump every 60 frames"},
               {"AJ10 A80", "a jump every 90 frames"},
               {"AJ10 A35 AD20 A25", "a jump and a slide in turn"}};

// The keys are read up to their closing zero. Letting go of a key isn't an answer, pressing
// another one is.
bool has_new_key(const Moment& before, const Moment& now) {
    const std::string_view held = before.keys.data(), keys = now.keys.data();
    return std::ranges::any_of(keys, [&](char key) { return held.find(key) == held.npos; });
}

// Finds the longest gap between two answers. The start and the end count as answers too: with
// answers at frames 40 and 200 of 300, the gaps are 40, 160 and 100, and the rest goes from 40 to
// 200.
void look_for_rest(Verdict& verdict, const Visit& visit) {
    const std::size_t end = visit.frames_here();
    std::size_t last = 0, from = 0, to = 0;
    for (std::size_t i = 1; i <= end; ++i) {
        // The end is asked first, since there may be no moment with that index. A turn is a change
        // of sign from one frame to the next; a stop at speed 0 in between isn't one.
        const bool is_answer = i == end || has_new_key(visit.moments[i - 1], visit.moments[i]) ||
                               visit.moments[i - 1].hsp * visit.moments[i].hsp < 0;
        if (!is_answer) continue;
        if (i - last > to - from) from = last, to = i;
        last = i;
    }
    verdict.longest_rest = double(to - from) / game::frame_rate;
    if (verdict.longest_rest > longest_good_rest)
        verdict.faults.push_back(
            concat("empty from x ", int(visit.moments[from].x), " to ", int(visit.moments[to - 1].x)));
}

void look_at_speed(Verdict& verdict, const Visit& visit) {
    const auto begin = visit.moments.begin();
    const std::size_t frames = visit.frames_here();
    const auto fast = std::count_if(begin, begin + long(frames), [](const Moment& moment) {
        // Sideways either direction counts, but up and down only up does: vsp is negative there,
        // and falling fast is no merit. There is at least one frame to divide by, as judge returns
        // early without moments.
        return std::max(std::abs(moment.hsp), -moment.vsp) >= full_speed;
    });
    verdict.at_full_speed = double(fast) / double(frames);
    if (verdict.at_full_speed < least_good_speed) verdict.faults.push_back("slow");
}

char first_direction(const std::vector<KeyStep>& steps) {
    for (const KeyStep& step : steps)
        for (const char key : step.keys)
            if (key == 'L' || key == 'R') return key;
    return 'R';
}

// Adds the direction to each step and repeats whole rounds until the frames are filled. For 100
// frames, "AJ10 A20" is played four times, which makes 120.
std::vector<KeyStep> steps_of_rhythm(std::string_view keys, char to, std::size_t frames) {
    std::vector<KeyStep> once = read_steps(keys), steps;
    for (KeyStep& step : once) step.keys += to;
    for (double played = 0; played < double(frames);)
        for (const KeyStep& step : once) steps.push_back(step), played += step.value;
    return steps;
}

void look_at_rhythms(Verdict& verdict, const Visit& visit, const std::vector<Try>& blind) {
    bool is_crossed = verdict.seconds < longest_good_rest;  // nobody needs an answer there
    for (std::size_t i = 0; i < blind.size(); ++i) {
        // Comes before the test, so that each try is listened to, even when its result no longer
        // matters. The first rhythm that reaches the same next room is the one that is told.
        const Visit other = end_visit(blind[i]);
        if (is_crossed || !visit.next_room() || other.next_room() != visit.next_room()) continue;
        is_crossed = true;
        const double seconds = double(other.frames_here()) / game::frame_rate;
        verdict.faults.push_back(
            concat("blind with ", rhythms[i].name, " in ", std::round(seconds * 10) / 10, " s"));
    }
}

// Steps that end a little earlier or later than written. What comes after them is played as ever.
struct Slip {
    std::size_t step;
    const char* how;
    Try started;
};

std::vector<Slip> begin_slips(const std::vector<KeyStep>& steps, const Hands& hands, const Visit& visit) {
    std::vector<Slip> slips;
    for (std::size_t i = 0; i < steps.size(); ++i) {
        // The frames that this step really took. With 3 or fewer, nothing would be left of the
        // early one. A step until the room changes has no end of its own to miss.
        const auto frames = std::ranges::count(visit.moments, i, &Moment::step);
        if (frames <= off || steps[i].until == '!') continue;
        for (const int by : {-off, off}) {
            std::vector<KeyStep> slipped = steps;
            // Whatever the step waited for, it now lasts a fixed time: RA>1500, if it took 40
            // frames, is played for 37 and for 43. Its text stays as written, for look_at_slips to
            // name it.
            slipped[i].until = 0;
            slipped[i].value = double(frames + by);
            slips.push_back({i, by < 0 ? "early" : "late", begin_visit(slipped, hands)});
        }
    }
    return slips;
}

void look_at_slips(Verdict& verdict, const std::vector<KeyStep>& steps, const Visit& visit,
                   const std::vector<Slip>& slips) {
    std::string tight;
    for (const Slip& slip : slips) {
        const Visit other = end_visit(slip.started);
        // A slip does no harm if it gets to the same next room without trouble.
        if (other.trouble.empty() && other.next_room() == visit.next_room()) continue;
        tight += concat(tight.empty() ? "tight " : ", ", steps[slip.step].text, " ", slip.how);
    }
    if (!tight.empty()) verdict.faults.push_back(tight);
}

// Whoever comes in running goes on running until he has seen what is there.
Try begin_surprise(const Hands& hands) {
    return start_try([&](FILE* say) {
        auto& player = player1();
        const double to = player.hsp;
        if (std::abs(to) < running) return;
        Hands own = hands;
        own.hold(to > 0 ? "RA" : "LA");
        // Goes on until the speed points against the one he came in with. If that doesn't happen
        // in time, the try says nothing, and judge adds no fault.
        for (int frame = 0; frame < surprise && player.hsp * to >= 0; ++frame) game::step();
        if (player.hsp * to >= 0) return;
        const double ahead = player.x + (to > 0 ? reach : -reach);
        // An enemy is asked for before a wall, so where both are in reach the enemy is named.
        const Instance* thing = instance_place<obj_baddie>(player, ahead, player.y);
        if (!thing) thing = instance_place<obj_solid>(player, ahead, player.y);
        std::fputs(concat("door: thrown back at ", int(player.x), ",", int(player.y), " by ",
                          thing ? thing->kind()->name : "something")
                       .c_str(),
                   say);
    });
}

}  // namespace

Verdict judge(const std::vector<KeyStep>& way, const Hands& hands, const Visit& visit) {
    Verdict verdict;
    if (visit.moments.empty()) return verdict;
    // Up to the first keys in the next room: each try of a whole level would play all of it.
    const std::size_t last = visit.moments[visit.frames_here() - 1].step + 1;
    const std::vector<KeyStep> steps(way.begin(), way.begin() + long(std::min(last + 1, way.size())));
    verdict.seconds = double(visit.frames_here()) / game::frame_rate;
    const char to = first_direction(steps);
    std::vector<Try> blind;
    for (const auto& rhythm : rhythms)
        blind.push_back(begin_visit(steps_of_rhythm(rhythm.keys, to, 2 * visit.frames_here()), hands));
    const Try surprised = begin_surprise(hands);
    const std::vector<Slip> slips = begin_slips(steps, hands, visit);

    look_for_rest(verdict, visit);
    look_at_speed(verdict, visit);
    look_at_rhythms(verdict, visit, blind);
    look_at_slips(verdict, steps, visit, slips);
    if (const std::string hit = listen_to(surprised).words; !hit.empty()) verdict.faults.push_back(hit);
    return verdict;
}

/*
 * Plays steps in a try and brings back a record of each frame. The two sides have to agree on the
 * order: begin_visit writes the moments as raw bytes, then an empty one as the end mark, then the
 * trouble as text, and end_visit reads just that. Raw bytes will do because both are the same
 * program, but a Moment mustn't point to anything that was made in the try.
 */
#include "game/rehearsal/visit.h"

#include <algorithm>
#include <cstdio>
#include <cstring>
#include <stdexcept>

#include "game/player/obj_player.h"

namespace {

Moment moment_now(std::size_t step, const Hands& hands) {
    Moment now;
    now.room = room::current();
    now.step = step;
    // Leaves the last byte free for the closing zero.
    hands.held().copy(now.keys.data(), now.keys.size() - 1);
    const auto& player = player1();
    now.x = player.x, now.y = player.y;
    now.hsp = player.hsp, now.vsp = player.vsp;
    // The other process reads this, and has no name that was only made here.
    now.sprite = Sprite(facts(player.sprite_index).name);
    return now;
}

}  // namespace

// The first stay alone: a later return to the room doesn't count. If he doesn't leave, these are
// all moments.
std::size_t Visit::frames_here() const {
    const auto left = std::ranges::find_if(
        moments, [&](const Moment& moment) { return moment.room != moments.front().room; });
    return std::size_t(left - moments.begin());
}

Room Visit::next_room() const {
    const std::size_t left = frames_here();
    return left < moments.size() ? moments[left].room : Room();
}

Try begin_visit(const std::vector<KeyStep>& steps, const Hands& hands) {
    return start_try([&](FILE* say) {
        Hands own = hands;
        std::size_t step = 0;
        const auto tell = [&](const Moment& moment) { std::fwrite(&moment, sizeof moment, 1, say); };
        // Replaces the onlooker of the copied hands, and reads step by reference, so each moment
        // carries the step being played.
        own.after_frame = [&] { tell(moment_now(step, own)); };
        std::string trouble;
        try {
            for (; step < steps.size(); ++step) own.play(steps[step]);
        } catch (const std::runtime_error& stuck) {
            trouble = stuck.what();
        }
        tell(Moment());  // in no room: the end
        std::fputs(trouble.c_str(), say);
    });
}

Visit end_visit(Try started) {
    const std::string said = listen_to(started).words;
    Visit visit;
    Moment moment;
    for (std::size_t at = 0; at + sizeof moment <= said.size();) {
        std::memcpy(&moment, said.data() + at, sizeof moment);
        at += sizeof moment;
        if (!moment.room) {
            visit.trouble = said.substr(at);
            return visit;
        }
        visit.moments.push_back(moment);
    }
    // No end mark came, so the try ended before its steps did.
    visit.trouble = "the game itself broke off";
    return visit;
}

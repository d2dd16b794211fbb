// Through the playground of forms, from one to the next

#include "tests/play.h"

using actor_state::barrel, actor_state::barrelclimbwall, actor_state::boxxedpep, actor_state::cheeseball,
    actor_state::cheesepep, actor_state::cheesepepstick, actor_state::ghost, actor_state::knightpep,
    actor_state::mort, actor_state::morthook, actor_state::normal, actor_state::rocket;

namespace {

constexpr int cell = 32;

struct Forms : Play {
    // Positions in the course are given in cells, fractions included: 78.8 is x 2521.6. The result
    // is -1 if he isn't past it in time.
    int until_past(double cells, int most = 600) {
        return frames_until([&] { return player().x > cells * cell; }, most);
    }
};

// A macro, because a failed ASSERT returns from the function it stands in, and that must be the
// test itself. The message tells in which state and where he got stuck.
#define REACHES(what) \
    ASSERT_GE(what, 0) << "state " << int(state()) << " at " << player().x << ", " << player().y

// One long run without resets: each stage starts where the last one ended, with the keys it left
// held, so the order of the steps matters and the first failure ends it.
TEST_F(Forms, the_playground_is_crossed_as_somebody_else) {
    play_from(Room("playground_forms"));
    hold(right);
    REACHES(until_past(12));
    tap(slap);
    REACHES(frames_until_state(knightpep, 30));
    REACHES(until_past(48));  // through the hot metal
    REACHES(frames_until_state(normal, 60));

    REACHES(frames_until_state(cheesepep, 200));
    REACHES(until_past(78.8));
    hold(jump);
    // The bound of 16 ends the climb even if he gets nowhere, and the next check then reports it.
    for (int walls = 0; walls < 16 && player().x < 81 * cell; ++walls) {  // up the shaft
        frames_until([&] { return state() == cheesepepstick || player().x > 81 * cell; }, 60);
        frames(2);
        // With jump held he leaves the wall within these two frames, so the way he faces is the
        // way across, and that key is held.
        const bool to_left = player().xscale < 0;
        release(to_left ? right : left);
        hold(to_left ? left : right);
    }
    // The climb can end with either key down, so both are put right here.
    release(left);
    hold(right);
    release(jump);
    REACHES(until_past(90));  // through the rats
    REACHES(frames_until_state(normal, 60));

    REACHES(frames_until_state(cheeseball, 400));
    REACHES(until_past(146));  // over the hill and through its block
    REACHES(frames_until_state(cheesepep, 100));
    hold(jump);
    REACHES(until_past(156));
    release(jump);
    REACHES(frames_until_state(normal, 100));

    REACHES(frames_until_state(boxxedpep, 200));
    REACHES(until_past(178));
    while (player().x < 214 * cell) {  // flapping
        hold(jump);
        frames(25);
        // One frame without jump, so that the next hold is a new press and gives another flap.
        release(jump);
        frames(1);
    }
    REACHES(frames_until_state(boxxedpep, 300));
    hold(slap);
    REACHES(until_past(223));  // spinning through the rats
    release(slap);
    REACHES(frames_until_state(normal, 200));

    REACHES(frames_until_state(ghost, 300));
    hold(right);
    REACHES(until_past(276));
    REACHES(frames_until_state(normal, 200));

    REACHES(frames_until_state(mort, 200));
    REACHES(until_past(303));
    hold(jump);
    for (const double hook : {308.0, 324.0}) {  // from hook to hook
        // The tap comes 2.5 cells, or 80 pixels, before the hook, for the peck takes some frames
        // to get there.
        REACHES(until_past(hook - 2.5));
        tap(slap);
        REACHES(frames_until_state(morthook, 16));
    }
    release(jump);
    REACHES(until_past(344));
    tap(slap);
    REACHES(frames_until_state(normal, 200));

    // Attack is held already before the barrel, so that he arrives there running.
    hold(attack);
    REACHES(frames_until_state(barrel, 200));
    release(attack);
    REACHES(until_past(386));  // rolling through its block
    hold(attack);
    REACHES(frames_until_state(barrelclimbwall, 200));
    // He keeps attack held until he no longer rises, and lets go at the top of the climb.
    REACHES(frames_until([&] { return player().vsp >= 0; }, 60));
    release(attack);
    REACHES(frames_until_state(normal, 200));

    REACHES(frames_until_state(rocket, 200));
    REACHES(until_past(463));  // over the gorge and through hot metal
    REACHES(frames_until_state(normal, 200));
}

}  // namespace

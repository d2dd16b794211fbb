// Whole matches, with keys as players press them

#include <string_view>

#include "game/bosses/framework/boss.h"
#include "game/bosses/framework/round_controller.h"
#include "game/bosses/rooms.h"
#include "game/common/rooms.h"
#include "game/presentation/panels.h"
#include "game/progression/save/save_system.h"
#include "runtime/input.h"
#include "runtime/random.h"
#include "tests/play.h"

namespace {

struct Fight {
    Room room;
    std::string_view flag;  // of the story, for who wins
};
constexpr Fight fights[] = {{boss_videzedad, "videzedad2"},
                            {boss_vigilante2, "vigilante2"},
                            {boss_noise, "noise2"},
                            {boss_zavudud, "zavudud3"}};

// Names a fight by its room in failure messages and in the lines that the tests print.
std::ostream& operator<<(std::ostream& to, const Fight& fight) { return to << fight.room.name(); }

struct Arena : Play, testing::WithParamInterface<Fight> {
    // 43200. A match that never ends runs into this bound and fails the checks after the loop
    // instead of hanging the test.
    static constexpr int longest = 12 * 60 * 60;  // frames of all rounds, and some more

    void enter_arena() {
        play_from(hub_zavududarena);
        room::go_to(GetParam().room);
        frames(2);
        ASSERT_TRUE(is_fighting());
    }
    static bool is_fighting() { return instance_exists<obj_bosscontrollerOLD>(); }
    // Needs a running match, since it dereferences what it finds: ask is_fighting first. The same
    // goes for opponent, which can still be null while a match has no boss.
    static obj_bosscontrollerOLD& match() { return *first<obj_bosscontrollerOLD>(); }
    static par_boss* opponent() { return static_cast<par_boss*>(match().bossID.get()); }

    // Runs at the boss, jumps if it is above him, and grabs when it is near.
    void attack_boss(int frame) {
        const par_boss* boss = opponent();
        // Every key is let go and chosen anew each frame. So slap is down for one frame in 24 and
        // shoot for every other one, which makes each a fresh press, while jump stays down for 14
        // frames of 40.
        input::forget_all();
        if (!boss) return;
        const double ahead = boss->x - player().x;
        hold(ahead > 0 ? right : left);
        if (std::abs(ahead) < 160 && frame % 24 == 0) hold(slap);
        if (boss->y < player().y - 60 && frame % 40 < 14) hold(jump);
        if (match().super >= 1000 && frame % 2 == 0) hold(shoot);
    }
};

TEST_P(Arena, shows_its_name_before_the_first_round) {
    enter_arena();
    ASSERT_GE(frames_until([] { return match().state == actor_state::arenaround; }), 0);
    frames(20);
    EXPECT_EQ(first<obj_roomname>()->message, "VORNHALD ISLAND");
    EXPECT_GE(first<obj_roomname>()->y, 30);
}

TEST_P(Arena, can_be_won) {
    enter_arena();
    int frame = 0;
    for (; frame < longest && is_fighting(); ++frame) {
        // Refilled before each frame, so damage can't add up and lose the match: what is tested is
        // that the boss can be beaten, not how well these simple moves do it.
        match().player_hp = match().player_hpmax;
        attack_boss(frame);
        frames(1);
    }
    input::forget_all();
    EXPECT_EQ(room::current(), hub_zavududarena);
    EXPECT_TRUE(story_flag(GetParam().flag));
    EXPECT_GE(frames_until_state(actor_state::normal, 100), 0);
    std::cerr << GetParam() << " won in " << frame << "\n";
}

TEST_P(Arena, can_be_lost) {
    enter_arena();
    int frame = 0;
    // No key is pressed and no health refilled, so the player just stands there until the match is
    // over.
    for (; frame < longest && is_fighting(); ++frame) frames(1);
    EXPECT_EQ(room::current(), hub_zavududarena);
    EXPECT_FALSE(story_flag(GetParam().flag));
    EXPECT_GE(frames_until_state(actor_state::normal, 100), 0);
    std::cerr << GetParam() << " lost in " << frame << "\n";
}

// Whatever players press, nobody gets lost and no round goes on for ever.
TEST_P(Arena, gets_through_all_rounds_with_random_keys) {
    // A fixed seed, so that the same keys are drawn in each run and a failure can be repeated.
    Random hands{7};
    enter_arena();
    constexpr Key keys[] = {left, right, up, down, jump, slap, taunt, shoot, attack};
    int last_round = 0, rounds = 0;
    for (int frame = 0; frame < longest && is_fighting(); ++frame) {
        match().player_hp = match().player_hpmax;
        // Damage doesn't add up on either side, so rounds have to come to an end without it. A
        // boss who is already beaten keeps his health as it is.
        if (par_boss* boss = opponent(); boss && !boss->beaten) boss->hp = boss->max_hp;
        // Noted before the frame runs, because the controller may be gone after it and the checks
        // below the loop still need both numbers.
        last_round = match().round_count;
        rounds = match().round_max;
        if (hands.whole(0, 5) == 0) {
            const Key key = keys[hands.whole(0, std::size(keys) - 1)];
            // The drawn key changes between held and released, so several can be down together and
            // stay down for many frames, as with real hands.
            input::held(key) ? release(key) : hold(key);
        }
        frames(1);
        // Up to half a room beyond either side is allowed: in a room 960 wide, x has to stay
        // between -480 and 1440.
        ASSERT_LT(std::abs(player().x - room::width() / 2.0), room::width()) << "frame " << frame;
    }
    input::forget_all();
    EXPECT_FALSE(is_fighting());
    EXPECT_EQ(last_round, rounds);
}

// The room's name becomes part of the test's name, where googletest takes only letters, digits and
// underscores, and no name twice.
INSTANTIATE_TEST_SUITE_P(Bosses, Arena, testing::ValuesIn(fights),
                         [](const auto& fight) { return std::string(fight.param.room.name()); });

}  // namespace

// The Zevod's moves: how each goes on, and that each ends

#include "game/bosses/arena/zevod.h"

#include <set>

#include "game/bosses/framework/round_controller.h"
#include "game/bosses/rooms.h"
#include "runtime/collision.h"
#include "tests/play.h"

namespace {

using State = actor_state;

// attack is what he is told to do, goes_through what he must be seen doing. The two can differ:
// bombkick shows as throwing, and bombpogo as pogo.
struct Move {
    State attack;
    int phase;
    std::set<State> goes_through;  // beside others
};

// Lets a failed case print as words and numbers. GoogleTest finds it because it stands in the
// namespace of Move.
std::ostream& operator<<(std::ostream& to, const Move& move) {
    return to << "attack " << int(move.attack) << " in phase " << move.phase;
}

// Takes the parameter through an interface because the base has to be Play. The TEST_F cases below
// share the fixture but have no parameter, so GetParam must not be called in them.
struct Zevod : Play, testing::WithParamInterface<Move> {
    void begin_fight() {
        play_from(hub_zavududarena);
        room::go_to(boss_noise);
        frames(2);
        auto& match = *first<obj_bosscontrollerOLD>();
        ASSERT_GE(frames_until([&] { return match.state == State::normal; }), 0);
    }
    obj_noisebossOLD& boss() { return *first<obj_noisebossOLD>(); }
};

TEST_P(Zevod, makes_a_move_and_comes_to_rest) {
    begin_fight();
    boss().phase = GetParam().phase;
    // The attack has to be chosen before start_noise_attack, which takes only the boss and reads
    // the choice from him.
    boss().current_attack = GetParam().attack;
    start_noise_attack(boss());
    std::set<State> seen;
    const int passed = frames_until(
        [&] {
            player().inv_frames = true;
            // Noted before the check for normal, so that the last state counts as well.
            seen.insert(boss().state);
            return boss().state == State::normal;
        },
        1200);
    // Fails in two ways: a negative number when he doesn't come to rest in 1200 frames, and a
    // small one when the move ends almost as soon as it starts.
    EXPECT_GE(passed, 20);
    for (const State state : GetParam().goes_through) EXPECT_TRUE(seen.contains(state)) << int(state);
    // Bombs may outlive the move that threw them; clearing up must remove those too.
    boss().clear_away();
    EXPECT_FALSE(instance_exists<obj_noisebossbomb>());
}

// Whoever stands right before him sees it coming.
TEST_P(Zevod, winds_up) {
    begin_fight();
    boss().phase = GetParam().phase;
    boss().current_attack = GetParam().attack;
    // Brought close on the side where the player already is, so the boss needn't turn first.
    player().x = boss().x + 80 * boss().side_of_target();
    player().y = double(boss().y);
    const auto& match = *first<obj_bosscontrollerOLD>();
    const double health = match.player_hp;
    start_noise_attack(boss());
    const int warning = frames_until([&] { return match.player_hp < health; }, 400);
    // A negative number means no damage within 400 frames, which is fine. A hit after 12 frames
    // fails and prints 12.
    EXPECT_TRUE(warning < 0 || warning >= 20) << warning;
}

// Each of the 16 rows runs through both TEST_P cases, which makes 32 tests. The sets name states
// that must occur; others in between are allowed.
const Move moves[] = {
    {State::grabdash, 1, {State::charge, State::grabdash}},
    {State::jump, 1, {State::jump, State::grabdash, State::crouchslide}},
    {State::skateboard, 1, {State::skateboard, State::bump}},
    {State::skateboardturn, 1, {State::skateboard, State::skateboardturn, State::bump}},
    {State::throwing, 1, {State::throwing}},
    {State::bombkick, 1, {State::throwing}},
    {State::pogo, 1, {State::pogo}},
    {State::bombpogo, 1, {State::pogo}},
    {State::jetpackstart, 1, {State::jetpackstart, State::jetpack, State::bump}},
    {State::jetpackcancel, 1, {State::jetpack, State::jetpackspin}},
    {State::jetpackspin, 1, {State::charge, State::jetpackspin}},
    // Angry, he dashes onto his skateboard.
    {State::jump, 7, {State::jump, State::grabdash, State::crouchslide, State::skateboard}},
    {State::skateboard, 7, {State::charge, State::grabdash, State::skateboard}},
    {State::throwing, 7, {State::throwing}},
    {State::pogo, 7, {State::pogo}},
    {State::jetpackcancel, 7, {State::jetpack, State::jetpackspin}},
};
INSTANTIATE_TEST_SUITE_P(Moves, Zevod, testing::ValuesIn(moves));

TEST_F(Zevod, kicks_a_bomb_out_of_his_corner) {
    begin_fight();
    boss().x = room::width() - 48;
    boss().current_attack = State::bombkick;
    start_noise_attack(boss());
    ASSERT_GE(frames_until([] { return instance_exists<obj_noisebossbomb>(); }), 0);
    frames(30);
    // Put 48 pixels from the right wall, he must send the bomb out into the room: after 30 frames
    // it is over 250 pixels to the left of that spot.
    EXPECT_LT(first<obj_noisebossbomb>()->x, room::width() - 300);
}

TEST_F(Zevod, flies_level_toward_whoever_hangs_on_a_ladder) {
    begin_fight();
    player().x = 240;
    player().y = 390;
    // Hanging on the ladder keeps the player at 390, so the height to be reached doesn't change
    // during the flight.
    player().state = State::ladder;
    boss().current_attack = State::jetpackstart;
    start_noise_attack(boss());
    ASSERT_GE(frames_until([&] { return boss().state == State::jetpack; }), 0);
    while (boss().state == State::jetpack) {
        const double before = boss().y;
        frames(1);
        // y grows downwards, so a value that never increases means he doesn't sink, not even for
        // one frame.
        EXPECT_LE(boss().y, before) << "he only rises";
    }
    EXPECT_NEAR(boss().y, 390, 5);
}

TEST_F(Zevod, gets_up_once_and_is_beaten_then) {
    begin_fight();
    boss().hp = 0;
    ASSERT_GE(frames_until([&] { return boss().beaten; }), 0);
    ASSERT_GE(frames_until([&] { return !boss().beaten; }), 0);
    // The first defeat isn't the end: beaten goes back to false, and he has 2250 health for the
    // second half.
    EXPECT_EQ(boss().hp, 2250);
    auto& match = *first<obj_bosscontrollerOLD>();
    ASSERT_GE(frames_until([&] { return match.state == State::normal; }), 0);
    // Lets the clock run almost out, so the bell rings while he is still in the air from the blow
    // below. The player's health is refilled so that he lasts until then.
    ASSERT_GE(frames_until(
                  [&] {
                      match.player_hp = match.player_hpmax;
                      return match.frames_left() < 5;
                  },
                  2700),
              0);
    // Puts him in a plain state, whatever move he was in, so that the blow always meets him alike.
    boss().state = State::normal;
    boss().boss_hurt_noplayer(boss().hp);
    EXPECT_GE(frames_until([&] { return !instance_exists<obj_noisebossOLD>(); }, 150), 0)
        << "when he lands, and no bell saves him";
    frames(2);
    EXPECT_NE(player().state, State::actor) << "nobody goes on to his corner";
    EXPECT_GE(frames_until([&] { return room::current() == hub_zavududarena; }), 0);
}

TEST_F(Zevod, is_beaten_when_he_lands_though_the_bell_rings) {
    begin_fight();
    auto& match = *first<obj_bosscontrollerOLD>();
    ASSERT_GE(frames_until(
                  [&] {
                      match.player_hp = match.player_hpmax;
                      // Leaves more time than in the test before, because two blows have to fit in
                      // before the bell.
                      return match.frames_left() < 15;
                  },
                  2700),
              0);
    boss().state = State::normal;
    // A light blow just to throw him. The deadly one follows while he is in flight, and he has to
    // be beaten on landing although the round ends meanwhile.
    boss().boss_hurt_noplayer(1);
    ASSERT_GE(frames_until([&] { return boss().thrown; }, 12), 0);
    boss().boss_hurt_noplayer(boss().hp);
    EXPECT_GE(frames_until([&] { return boss().beaten; }, 120), 0) << "he doesn't walk to his corner first";
    ASSERT_GE(frames_until([&] { return match.state == State::normal; }), 0);
    EXPECT_EQ(boss().hp, 2250);
}

}  // namespace

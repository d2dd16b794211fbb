// The course of machines in the third playground, with the keys that a good player pressed

#include <set>

#include "runtime/collision.h"
#include "tests/play.h"

using actor_state::antigrav, actor_state::taunting, actor_state::balloon, actor_state::bodyslam,
    actor_state::grind, actor_state::mach3, actor_state::sjump, actor_state::slipbanan,
    actor_state::slipnslide, actor_state::trashroll, actor_state::trickjump, actor_state::tube,
    actor_state::tumble;

namespace {

struct Held {
    int frames;
    std::vector<Key> keys;
};

struct Course : Play {
    Course() { play_from(playground_3); }
};

TEST_F(Course, hands_a_good_player_on_without_a_stop) {
    constexpr int longest_pause = 40;  // in the mouth of a tube, and on a teleporter
    const Held recorded[] = {
        {40, {right, attack}},       // up to speed
        {680, {attack}},             // two floors, up to the bubble
        {45, {right, attack}},       // out of its shaft
        {1, {right, attack, jump}},  // and out of the bubble
        {20, {right, attack}},       //
        {464, {attack}},             // over the roof and back, up to the balloon
        {40, {left, attack}},        // over the ledge
        {16, {left, attack, jump}},  // and off the balloon
        {50, {left, attack}},
    };

    std::set<actor_state> seen;
    double x = player().x, y = player().y;
    int still = 0;
    for (const Held& part : recorded) {
        for (Key key : part.keys) hold(key);
        for (int frame = 0; frame < part.frames; ++frame) {
            frames(1);
            seen.insert(player().state);
            still = point_distance(x, y, player().x, player().y) < 8 ? still + 1 : 0;
            if (still == 0) x = player().x, y = player().y;
            ASSERT_LT(still, longest_pause) << "at " << x << ", " << y << " in state " << int(player().state);
        }
        for (Key key : part.keys) release(key);
    }
    for (const actor_state state : {mach3, trickjump, grind, slipnslide, tube, tumble, sjump, antigrav,
                                    taunting, bodyslam, trashroll, slipbanan, balloon})
        EXPECT_TRUE(seen.count(state)) << "nothing put the player into state " << int(state);
    const Instance* way_out = first(find_kind("obj_doorB"));
    ASSERT_TRUE(way_out);
    EXPECT_LT(point_distance(way_out->x, way_out->y, player().x, player().y), 150);
}

}  // namespace

// The speed of some forms has a sign, and to the left it is below zero. Whatever takes players out of a form
// has to let them go on as it does to the right.

#include <cmath>

#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::barrel, actor_state::boxxedpep, actor_state::ghost, actor_state::mort;

namespace {

struct LeftAndRight : Play {
    // How far somebody gets who runs into a thing, and still holds that way
    double gets_ahead(Key way, actor_state form, const char* thing, int held_for, int then) {
        enter(hall(80, 9));
        player().x = room::width() / 2.0;
        player().state = form;
        player().xscale = player().dir = way == left ? -1 : 1;
        hold(way);
        frames(30);
        instance_create(player().x, player().y, find_kind(thing));
        frames(held_for);
        const double from = player().x;
        frames(then);
        release(way);
        return (player().x - from) * (way == left ? -1 : 1);
    }
};

TEST_F(LeftAndRight, who_is_taken_out_of_a_form_goes_on_as_fast) {
    constexpr struct {
        actor_state form;
        const char* thing;
        int held_for, then;  // frames
    } cases[] = {
        {mort, "obj_treasure", 151, 20},    {barrel, "obj_treasure", 151, 20}, {mort, "obj_wetfloor", 1, 10},
        {boxxedpep, "obj_wetfloor", 1, 10}, {ghost, "obj_boxofpizza", 1, 2},   {mort, "obj_boxofpizza", 1, 2},
    };
    for (const auto& each : cases) {
        SCOPED_TRACE(each.thing);
        const double ahead = gets_ahead(right, each.form, each.thing, each.held_for, each.then);
        EXPECT_GT(ahead, 0);
        EXPECT_NEAR(gets_ahead(left, each.form, each.thing, each.held_for, each.then), ahead, 1);
    }
}

TEST_F(LeftAndRight, a_run_keeps_the_speed_of_an_uppercut_that_begins_with_it) {
    double speed[2];
    for (const Key way : {left, right}) {
        enter(hall(80, 9));
        player().x = room::width() / 2.0;
        player().xscale = player().dir = way == left ? -1 : 1;
        hold(way);
        frames(14);
        ASSERT_GT(std::abs(player().hsp), 6);
        for (const Key key : {up, slap, attack}) hold(key);
        frames(2);
        speed[way == right] = std::abs(player().hsp);
        for (const Key key : {way, up, slap, attack}) release(key);
        frames(1);
    }
    EXPECT_GT(speed[1], 6);
    EXPECT_EQ(speed[0], speed[1]);
}

}  // namespace

#include "runtime/collision.h"
#include "runtime/room.h"
#include "tests/enemies/enemies.h"

using actor_state::cheeseball, actor_state::normal, actor_state::slipbanan, actor_state::throw_,
    actor_state::trashroll, actor_state::walk;

namespace {

int number_of(std::string_view kind) { return instance_number(find_kind(kind)); }

TEST_F(Enemies, a_spike_hurts_and_a_big_one_breaks_into_two) {
    enter_hall();
    player().x = 1000;
    place("obj_spitcheese", 200);
    EXPECT_GE(frames_until([&] { return number_of("obj_spitcheesespike") == 1; }, 100), 50);
    EXPECT_GE(frames_until([&] { return player().hurted; }, 100), 0);

    enter_hall();
    player().x = 1000;
    place("obj_spitcheese", 390).elite = true;
    ASSERT_GE(frames_until([&] { return number_of("obj_bigspitcheesespike") == 1; }, 100), 50);
    ASSERT_GE(frames_until([&] { return number_of("obj_bigspitcheesespike") == 0; }, 100), 10);
    EXPECT_EQ(number_of("obj_spitcheesespike"), 2);
    EXPECT_GE(frames_until([&] { return number_of("obj_spitcheesespike") == 0; }, 100), 10);
}

TEST_F(Enemies, players_slip_on_the_newest_peel_of_a_monkey) {
    enter_hall();
    player().x = 1500;
    obj_baddie& monkey = place("obj_swedishmonkey", -600);
    ASSERT_GE(frames_until([&] { return number_of("obj_slipnslide") == 1; }, 100), 40);
    const Ref<Instance> first_peel(*instance_nearest(0, 0, find_kind("obj_slipnslide")));
    ASSERT_GE(frames_until([&] { return !first_peel; }, 300), 200);
    ASSERT_EQ(number_of("obj_slipnslide"), 1);
    frames(60);

    const auto step_on_it = [&](actor_state as) {
        const Ref<Instance> peel(*instance_nearest(0, 0, find_kind("obj_slipnslide")));
        player().state = as;
        player().movespeed = 8;
        player().x = double(peel->x);
        player().y = peel->y - 40;
        frames(1);
        EXPECT_FALSE(peel);
        return state();
    };
    EXPECT_EQ(step_on_it(normal), slipbanan);
    EXPECT_LT(player().vsp, -10);
    player().x = 2300;
    ASSERT_GE(frames_until([&] { return number_of("obj_slipnslide") == 1; }, 300), 0);
    frames(60);
    EXPECT_EQ(step_on_it(cheeseball), cheeseball);

    monkey.elite = true;
    player().state = normal;
    player().x = 2300;
    ASSERT_GE(frames_until([&] { return number_of("obj_evilbanana") == 1; }, 300), 0);
    instance_destroy(monkey);
    frames(1);
    EXPECT_EQ(number_of("obj_evilbanana"), 0);
}

}  // namespace

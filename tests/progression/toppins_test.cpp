/*
 * Frees toppings from their cages by creating a cage right on the player, and checks what comes of
 * it: points, a flag in the globals, and a follower that first celebrates and then runs behind the
 * player. The flags outlast a restart of the room and decide there which cages and barred objects
 * appear, until scr_playerreset ends the run. Cages with a bomb and the buttons for warriors are
 * tried in the same way.
 */
#include "game/progression/toppins.h"

#include "game/common/global.h"
#include "game/enemies/roster/enemies.h"
#include "game/player/player_sprites.h"
#include "game/player/reset.h"
#include "game/progression/sounds.h"
#include "runtime/audio.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::normal;
using actor_state::taunting;

namespace {

struct Toppins : Play {
    Toppins() { enter(hall(40, 9)); }

    // The cage lies on the player, so one frame is enough to open it. The content has to be a kind
    // of obj_pizzakinparent for the cast to hold, which is why the bomb's test creates its cage
    // itself. The result is the first instance of the kind, so a test frees each kind once.
    obj_pizzakinparent& free(Kind content) {
        instance_create<obj_pizzaboxunopen>(player().x, player().y).content = content;
        frames(1);
        return static_cast<obj_pizzakinparent&>(*::first(content));
    }
};

TEST_F(Toppins, are_freed_by_a_touch_and_follow_for_the_rest_of_the_run) {
    const struct {
        Kind kind;
        bool Globals::*freed;
    } cases[] = {
        {kind_of<obj_pizzakinshroom>, &Globals::shroomfollow},
        {kind_of<obj_pizzakincheese>, &Globals::cheesefollow},
        {kind_of<obj_pizzakintomato>, &Globals::tomatofollow},
        {kind_of<obj_pizzakinsausage>, &Globals::sausagefollow},
        {kind_of<obj_pizzakinpineapple>, &Globals::pineapplefollow},
    };
    double points = 0;
    for (const auto& [kind, freed] : cases) {
        EXPECT_FALSE(global.*freed);
        free(kind);
        EXPECT_TRUE(global.*freed);
        // The expected total grows within the comparison itself: 1000 after the first topping,
        // 5000 after the fifth.
        EXPECT_EQ(global.collect, points += 1000);
    }
    EXPECT_EQ(global.toppintotal, 6);

    frames(120);
    room::restart();
    frames(60);
    EXPECT_EQ(instance_number<obj_pizzakinparent>(), 5);
    hold(right);
    frames(60);
    // He runs to the right, so behind means a smaller x. The list is walked from the front, and
    // each follower is compared with the one before it, the first with the player.
    double ahead = player().x;
    for (const auto& follower : global.followerlist) {
        EXPECT_LT(follower->x, ahead) << "one behind the other";
        ahead = follower->x;
    }
    release(right);

    scr_playerreset();
    frames(1);
    EXPECT_FALSE(first<obj_pizzakinparent>());
    // The list has to be emptied along with the instances, or its entries would outlive the
    // followers they stand for.
    EXPECT_TRUE(global.followerlist.empty());
}

TEST_F(Toppins, celebrate_before_they_follow) {
    auto& toppin = free(kind_of<obj_pizzakinshroom>);
    const double there = toppin.x;
    hold(right);
    frames(20);
    EXPECT_EQ(toppin.x, there);
    EXPECT_EQ(toppin.sprite_index, spr_toppinshroom_intro);
    for (int i = 0; i < 80; ++i) {
        const double was = toppin.x;
        frames(1);
        // The player has a lead of 20 frames by now. A follower that was simply set to its place
        // in the queue would cover that distance in one frame.
        ASSERT_LT(toppin.x - was, 50) << "it runs there, and doesn't leap";
    }
    EXPECT_EQ(toppin.sprite_index, spr_toppinshroom_run);
    EXPECT_GT(toppin.x, there + 100);
}

TEST_F(Toppins, pose_with_the_player) {
    auto& toppin = free(kind_of<obj_pizzakinshroom>);
    // The celebration has to be over first, since a topping doesn't follow or pose before that.
    frames(100);
    player().state = taunting;
    player().sprite_index = player().spr_taunt;
    player().taunttimer = 20;
    frames(2);
    EXPECT_EQ(toppin.sprite_index, spr_toppinshroom_taunt);
    EXPECT_TRUE(toppin.lock);
    player().state = normal;
    frames(2);
    EXPECT_FALSE(toppin.lock);
    hold(right);
    frames(200);
    EXPECT_NEAR(toppin.x, player().x, 100) << "it has caught up";
}

TEST_F(Toppins, a_cage_is_gone_once_its_topping_is_free) {
    // The first cage names no content and counts as the one of the shroom, so it is the one
    // missing after the restart.
    enter(hall(40, 9, "obj_pizzaboxunopen 600,274\nobj_pizzaboxunopen 900,274 content=obj_pizzakincheese"));
    EXPECT_EQ(instance_number<obj_pizzaboxunopen>(), 2);
    free(kind_of<obj_pizzakinshroom>);
    room::restart();
    frames(1);
    EXPECT_EQ(instance_number<obj_pizzaboxunopen>(), 1);
}

TEST_F(Toppins, open_what_waits_for_them) {
    enter(hall(40, 9, "obj_spike 600,274 freed=shroom,cheese"));
    for (const Kind topping : {kind_of<obj_pizzakinshroom>, kind_of<obj_pizzakincheese>}) {
        // Checked before each topping is freed, so the second pass proves that the shroom alone
        // isn't enough: both names in freed= are needed.
        EXPECT_FALSE(first(find_kind("obj_spike")));
        free(topping);
        room::restart();
        frames(1);
    }
    EXPECT_TRUE(first(find_kind("obj_spike")));
}

TEST_F(Toppins, points_go_to_player_2_if_it_opens_the_cage_alone) {
    global.coop = true;
    first<obj_player2>()->x = 900;
    first<obj_player2>()->y = double(player().y);
    instance_create<obj_pizzaboxunopen>(900, player().y);
    frames(1);
    EXPECT_EQ(global.collectN, 1000);
    EXPECT_EQ(global.collect, 0);
}

TEST_F(Toppins, the_bomb_in_a_cage_starts_the_escape_and_lets_the_player_go_on) {
    auto& partner = *first<obj_player2>();
    global.coop = true;
    partner.state = actor_state::gotoplayer;
    instance_create<obj_pizzaboxunopen>(player().x, player().y).content = kind_of<obj_noisebomb>;
    frames(1);
    EXPECT_TRUE(global.panic);
    EXPECT_EQ(player().state, taunting);
    EXPECT_EQ(partner.state, actor_state::gotoplayer) << "he would stop within a wall";
    EXPECT_NE(frames_until_state(normal, 300), -1);
}

TEST_F(Toppins, warriors_are_spent_in_their_order) {
    // The higher number comes first, so that the order of creation can't pass for the order of the
    // numbers.
    for (const int number : {2, 1}) {
        instance_create<obj_toppinwarriorbutton>(player().x, player().bbox_bottom() + 1).toppinwarrior =
            number;
        frames(31);
        EXPECT_FALSE(first<obj_toppinwarriorbutton>());
    }
    ASSERT_EQ(instance_number<obj_toppinwarrior>(), 2);
    EXPECT_EQ(next_warrior()->toppinwarrior, 1);
    instance_destroy(*next_warrior());
    EXPECT_EQ(next_warrior()->toppinwarrior, 2);
    instance_destroy(*next_warrior());
    EXPECT_FALSE(next_warrior());
}

}  // namespace

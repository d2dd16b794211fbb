// Pizzas for gnomes, from the box to the door

#include "game/progression/delivery.h"

#include <algorithm>
#include <functional>

#include "game/common/global.h"
#include "game/hub/cutscenes/delivery.h"
#include "game/hub/cutscenes/scene.h"
#include "game/hub/dialog/dialog.h"
#include "game/presentation/pop_ups.h"
#include "game/progression/escape.h"
#include "game/progression/level_end.h"
#include "game/progression/toppins.h"
#include "runtime/input.h"
#include "tests/player/hall.h"
#include "tests/route.h"

namespace {

// Takes an object's name, for kinds that are looked up at run time and not named as a C++ type
// here.
int count(const char* kind) { return instance_number(find_kind(kind)); }

struct Delivery : Play {
    // Walks right until taking a box has made a delivery timer, so the player must stand left of a
    // box. A failed ASSERT leaves just this function, and the test goes on.
    void take_box() {
        hold(right);
        ASSERT_GE(frames_until([] { return instance_exists<obj_deliverytimer>(); }, 100), 0);
        release(right);
    }
};

TEST_F(Delivery, a_gnome_follows_until_he_has_served_a_house) {
    enter(hall(60, 12,
               "obj_deliverypizzabox 200,370\nobj_gnomehouse2 800,60\nobj_gnomehouse4 1400,224\n"
               "obj_gnomecustomerblock 1300,352"));
    // Puts him at the first house before he has been to the box, so the customer must not accept
    // anything yet.
    player().x = 900;
    frames(2);
    EXPECT_EQ(global.pizzasdelivered, 0) << "nothing to deliver yet";
    // The last pixel row that the customer covers is 415, one above the floor, which begins at 13
    // * 32 = 416.
    EXPECT_EQ(first<obj_gnomecustomer>()->bbox_bottom(), 13 * 32 - 1) << "it stands on the floor";

    player().x = 100;
    take_box();
    EXPECT_EQ(count("obj_deliveryfollower"), 1);
    EXPECT_EQ(instance_number<obj_clock>(), 1);

    player().x = 900;
    frames(4);
    EXPECT_EQ(global.pizzasdelivered, 1);
    EXPECT_TRUE(global.gnome_check[first<obj_gnomecustomer>()->gnome_id]) << "the cook's list comes later";
    EXPECT_EQ(count("obj_customeractor"), 1);
    // The delivery also opens the way: the block further on in the hall is gone.
    EXPECT_EQ(count("obj_gnomecustomerblock"), 0);
    EXPECT_EQ(count("obj_ratrunaway"), 1);
    EXPECT_FALSE(instance_exists<obj_deliverytimer>() || instance_exists<obj_clock>());
    EXPECT_TRUE(instance_exists<obj_pizzakincheese>()) << "he likes cheese, and gives some";

    // Makes a second delivery possible at the same house, where the customer has already been
    // served.
    instance_create<obj_deliverytimer>(0, 0);
    frames(4);
    EXPECT_EQ(global.pizzasdelivered, 1) << "each only once";
}

TEST_F(Delivery, the_gnome_drops_when_it_takes_too_long) {
    enter(hall(40, 9,
               "obj_deliverypizzabox 160,274 minutes=0 seconds=5\nobj_deliverypizzabox 800,274 minutes=1 "
               "seconds=2"));
    take_box();
    frames(120);
    const auto& clock = *first<obj_deliverytimer>();
    // Of the first box's five seconds, 120 frames have used up two.
    EXPECT_EQ(clock.left(), 3);
    player().x = 800;
    frames(2);
    // The second box brings 1 minute and 2 seconds. It sets the running timer to 62 and doesn't
    // add to it, which would give 65. The reference above stays good because the same timer object
    // goes on.
    EXPECT_EQ(clock.left(), 62);
    EXPECT_EQ(clock.most, 62) << "or the dial would start over";
    EXPECT_EQ(count("obj_deliveryfollower"), 2);

    // At 60 frames a second the gnomes must stay for the whole 62 seconds, and may take up to two
    // more.
    EXPECT_GE(frames_until([] { return !instance_exists<obj_deliverytimer>(); }, 64 * 60), 62 * 60);
    EXPECT_EQ(count("obj_deliveryfollower"), 0);
    // Each follower is replaced by an object that shows him dropping.
    EXPECT_EQ(count("obj_deliveryfolloweranim"), 2);
}

TEST_F(Delivery, a_customer_at_his_door_pays_and_ends_the_level) {
    enter(hall(40, 9, "obj_costumerdoor 320,224"));
    // Set so that the door has an escape to end.
    global.panic = true;
    hold(right);
    ASSERT_GE(frames_until_state(actor_state::transitioncutscene, 100), 0);
    release(right);
    EXPECT_FALSE(global.panic);
    ASSERT_GE(frames_until([] { return instance_exists<obj_costumer>(); }, 200), 0);
    const double door = first<obj_costumer>()->x;
    // The floor of a hall nine tiles high begins at (9 + 1) * 32 = 320.
    EXPECT_EQ(first<obj_costumer>()->bbox_bottom() + 1, 320) << "he stands on the floor";
    int coins = 0, there = 0;
    for (int frame = 0; frame < 200; ++frame) {
        frames(1);
        // Counts the frames in which the number of coins grows. The number at the end wouldn't do,
        // as coins may be gone again by then.
        coins += count("obj_pizzacoin") > there;
        there = count("obj_pizzacoin");
    }
    EXPECT_EQ(coins, 3);
    EXPECT_EQ(first<obj_costumer>()->x, door + 30);
    EXPECT_GE(frames_until([] { return room::current() == rank_room; }), 0);
}

TEST_F(Delivery, one_customer_serves_two_players_and_sends_both_home) {
    // The partner comes once on his own feet and once riding along.
    for (const auto at_first : {actor_state::normal, actor_state::gotoplayer}) {
        enter(hall(40, 9, "obj_costumerdoor 320,224"));
        global.coop = true;
        auto& partner = *first<obj_player2>();
        partner.x = player().x = 340;
        partner.y = double(player().y);
        partner.state = at_first;
        int customers = 0;
        ASSERT_GE(frames_until([&] {
                      // Keeps the highest number seen on the way, so a second customer would be
                      // noticed even if he were gone by the end.
                      customers = std::max(customers, instance_number<obj_costumer>());
                      return room::current() == rank_room;
                  }),
                  0);
        EXPECT_EQ(customers, 1);
        EXPECT_EQ(partner.state, actor_state::door) << "or he would run about there";
    }
}

TEST_F(Delivery, nobody_ticks_a_list_in_the_escape) {
    start_delivering();
    enter(hall(60, 12, "obj_gnome_checklist 0,0\nobj_gnome_checklist 0,0"));
    frames(2);
    // Two lists are placed in the hall, and one of them has to remove itself.
    EXPECT_EQ(instance_number<obj_gnome_checklist>(), 1) << "one is enough";
    global.panic = true;
    // The list is called off at once but needs at least 60 frames to leave, so it doesn't just
    // vanish.
    EXPECT_GE(frames_until([] { return !instance_exists<obj_gnome_checklist>(); }, 400), 60)
        << "it comes in before it goes";
}

TEST_F(Delivery, the_cook_answers_when_he_has_no_pizza_in_his_hands) {
    enter(hall(20, 6, "obj_rozudev 160,178"));
    player().x = 160;
    frames(2);
    tap(up);
    frames(1);
    EXPECT_TRUE(instance_exists<obj_dialogcontroller>());
}

// Plays in the game's own village rooms instead of a hall built for the test.
struct Village : Route {};

TEST_F(Village, five_pizzas_arrive_while_they_are_warm) {
    play_from(Room("playground_delivery"));
    // The checklist appears when the cook's scene is through, so waiting for it makes sure that
    // the player has the pizza and can move.
    EXPECT_GE(frames_until([] { return instance_exists<obj_gnome_checklist>(); }, 600), 0)
        << "the cook keeps his pizza";
    // Each route starts where the one before ended, so a jump missed here also spoils the counts
    // that follow.
    go("RA>1010 RAJ15 RA>1450 RAJ15 RA>2300");
    EXPECT_EQ(global.pizzasdelivered, 1) << "down the street";
    go("RA^13 RA>4660");
    EXPECT_EQ(global.pizzasdelivered, 2) << "up a tower";
    go("RA>6700 RA_ LA<5600 R>5700");
    EXPECT_EQ(global.pizzasdelivered, 3) << "under the ground";
    go("RA>7700 RAJ20 RA>8070 RAJ20 RA>8480 RAJ20 RA>9000");
    EXPECT_EQ(global.pizzasdelivered, 4) << "from roof to roof";
    go("RA>12650");
    EXPECT_EQ(global.pizzasdelivered, 5) << "and through a wall";
    // The counter alone could rise twice for one gnome. With each flag set, everybody has been
    // served.
    EXPECT_TRUE(std::ranges::all_of(global.gnome_check, std::identity()));
    EXPECT_EQ(count("obj_gnomecustomerblockfinal"), 0);
}

TEST_F(Village, the_partner_interrupts_nobody_who_gets_his_first_pizza) {
    play_from(Room("playground_delivery"));
    // Waits for the cook's scene to take hold of player 1, as the partner is to disturb it while
    // it plays.
    ASSERT_GE(frames_until_state(actor_state::actor), 0);
    const Instance& cook = *find_kind("obj_rozudev")->instances.front();
    auto& partner = *first<obj_player2>();
    global.coop = true;
    partner.state = actor_state::normal;
    partner.x = double(cook.x);
    partner.y = double(player().y);
    frames(1);
    // The partner stands at the cook and presses W. This must open no dialog, and the scene must
    // still come to its end afterwards.
    input::press_key('W');
    frames(1);
    input::release_key('W');
    EXPECT_FALSE(instance_exists<obj_dialogcontroller>());
    EXPECT_GE(frames_until([] { return instance_exists<obj_gnome_checklist>(); }, 600), 0);
}

TEST_F(Village, nobody_is_followed_by_the_cooks_speech) {
    play_from(Room("playground"));
    player().state = actor_state::titlescreen;  // out of his reach
    room::go_to(Room("playground_delivery"));
    frames(30);
    // The scene has begun but can't get hold of the player. Leaving the room must end it, or it
    // would seize him in the next room as soon as his state is normal again.
    ASSERT_TRUE(scene_plays());
    room::go_to(Room("playground"));
    frames(5);
    player().state = actor_state::normal;
    frames(60);
    EXPECT_EQ(state(), actor_state::normal);
    EXPECT_FALSE(scene_plays());
}

TEST_F(Village, who_loses_his_pizza_hears_about_it) {
    play_from(Room("playground_delivery"));
    ASSERT_GE(frames_until([] { return instance_exists<obj_gnome_checklist>(); }, 600), 0);
    // Gives the cook something to take away, so that the loss can be noticed below.
    global.collect = 500;
    play_scene({cutscene_back_to_cook(Room("playground_delivery"))});
    EXPECT_GE(frames_until_state(actor_state::taxi, 400), 0) << "no taxi comes";

    // A run begins anew, and he remembers.
    global.pizzadelivery = false;
    // Tells the cook's room to play the scene for a failed delivery after the restart.
    global.failcutscene = true;
    player().state = actor_state::normal;
    player().visible = true;
    room::restart();
    ASSERT_GE(frames_until([] { return global.collect < 500; }, 600), 0) << "he takes it well";
    // Both have to hold, as the player must be free again when the scene is over.
    EXPECT_GE(frames_until([&] { return !scene_plays() && state() == actor_state::normal; }, 600), 0);
    // Cleared by the scene, so that the cook doesn't scold him again on the next visit.
    EXPECT_FALSE(global.failcutscene);
}

}  // namespace

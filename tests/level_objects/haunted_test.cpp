// Ghosts, what the king ghost haunts, and others who chase players or lie in wait for them

#include "game/combat/hitboxes.h"
#include "game/enemies/framework/baddie.h"
#include "game/hub/dialog/dialog.h"
#include "game/level_objects/king_ghost.h"
#include "runtime/collision.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::taunting, actor_state::chase, actor_state::hurt, actor_state::normal, actor_state::stunned;

namespace {

// The hall's floor lies at 480.
struct Haunted : Play {
    void enter_hall(const std::string& things) { enter(hall(80, 14, things)); }
    // Clears the speed as well as setting the place, so that what he did before doesn't carry him
    // off the spot. At 434 he stands on the floor.
    void stand_at(double x) {
        player().x = x;
        player().y = 434;
        player().hsp = player().movespeed = 0;
    }
    // Gives null when none of the kind is left, which the tests use to see that something has
    // gone. king, by contrast, needs a king ghost in the room.
    static Instance* the(std::string_view kind) { return first(find_kind(kind)); }
    static obj_trapghost& king() { return *first<obj_trapghost>(); }
};

TEST_F(Haunted, the_bird_hurts_who_jumps_the_queue_and_says_why) {
    enter_hall("obj_mort_inline 800,434");
    stand_at(750);
    frames(5);
    // At 750 he is exactly 50 pixels from the bird at 800, which is still allowed; one pixel
    // nearer, at 751, he is hurt.
    EXPECT_EQ(state(), normal) << "next in line";
    stand_at(751);
    ASSERT_GE(frames_until_state(hurt, 3), 0);
    EXPECT_FALSE(instance_exists<obj_dialogcontroller>());
    ASSERT_GE(frames_until([] { return instance_exists<obj_dialogcontroller>(); }, 200), 0);
    EXPECT_LT(player().x, 750) << "back in the queue";
}

TEST_F(Haunted, the_king_ghost_works_the_nearest_trap_and_leaves_it_with_the_player) {
    enter_hall("obj_trapghost 100,300\nobj_knighttrap 900,434\nobj_knighttrap 1300,434");
    // The king is in a trap when he chases from exactly the trap's x.
    const auto works = [](double x) { return king().state == chase && king().x == x; };
    // The trap at 900 is 150 away and the one at 1300 is 550. From 1150 it is the other way round,
    // 250 against 150, so the king has to change over.
    stand_at(750);
    ASSERT_GE(frames_until([&] { return works(900); }, 60), 0);
    EXPECT_FALSE(king().visible);
    stand_at(1150);
    ASSERT_GE(frames_until([&] { return works(1300); }, 60), 0);
    stand_at(2200);
    frames(2);
    EXPECT_EQ(king().state, normal);
    EXPECT_TRUE(king().visible);
}

TEST_F(Haunted, traps_harm_only_with_the_king_ghost_in_them) {
    for (const char* trap : {"obj_knighttrap 800,434", "obj_anchortrap 800,120"}) {
        SCOPED_TRACE(trap);
        enter_hall(trap);
        stand_at(800);
        // -1 means that the state didn't come in time: for 90 frames the trap alone does nothing.
        // The same player under the same trap is then hurt once the king is there.
        EXPECT_EQ(frames_until_state(hurt, 90), -1);
        instance_create<obj_trapghost>(700, 300);
        EXPECT_GE(frames_until_state(hurt, 90), 0);
    }
}

TEST_F(Haunted, a_television_keeps_the_king_ghost_until_it_breaks) {
    enter_hall("obj_trapghost 700,300\nobj_tvtrap 900,434");
    stand_at(760);
    ASSERT_GE(frames_until([] { return king().state == chase; }, 60), 0);
    // This is 1500 pixels from the television, farther than the 900 at which the king leaves a
    // knight's trap in the test above.
    stand_at(2400);
    frames(30);
    EXPECT_EQ(king().state, chase);
    stand_at(820);
    tap(slap);
    ASSERT_GE(frames_until([] { return !the("obj_tvtrap"); }, 60), 0);
    frames(2);
    EXPECT_EQ(king().state, normal);
}

TEST_F(Haunted, the_city_sends_a_car_after_who_lays_hands_on_somebody_and_a_taunt_parries_it) {
    enter_hall("obj_policeboothCITY 400,400\nobj_pizzaboy 1500,434");
    stand_at(1200);
    frames(30);
    ASSERT_FALSE(the("obj_policecarCITY"));
    auto& victim = static_cast<obj_baddie&>(*the("obj_pizzaboy"));
    // Sets by hand what a blow would leave behind. The 30 frames before have shown that no car
    // comes without it.
    victim.state = actor_state::hit;
    victim.hitLag = 5;
    ASSERT_GE(frames_until([] { return the("obj_policecarCITY") != nullptr; }, 60), 0);
    // The taunt waits until the car is within 20 pixels, and the car must then be gone in 15
    // frames.
    ASSERT_GE(frames_until([&] { return distance_to(*the("obj_policecarCITY"), player()) < 20; }, 300), 0);
    tap(taunt);
    ASSERT_GE(frames_until([] { return !the("obj_policecarCITY"); }, 15), 0);
    // Whoever the car catches is hidden, as the next test shows, so being visible means he got
    // away.
    EXPECT_TRUE(player().visible);
}

TEST_F(Haunted, who_passes_the_booth_sees_the_car_come_out_before_it_catches_anybody) {
    enter_hall("obj_policeboothCITY 400,400\nobj_pizzaboy 1500,434");
    // He stands at the booth's own x, so the car has no way to go. For the first 10 frames it must
    // leave him alone, and in the 30 after that it takes him.
    stand_at(400);
    auto& victim = static_cast<obj_baddie&>(*the("obj_pizzaboy"));
    victim.state = actor_state::hit;
    victim.hitLag = 5;
    ASSERT_GE(frames_until([] { return the("obj_policecarCITY") != nullptr; }, 60), 0);
    frames(10);
    EXPECT_TRUE(player().visible);
    EXPECT_GE(frames_until([&] { return !player().visible; }, 30), 0) << "who stays is caught";
}

TEST_F(Haunted, somebody_pushes_a_rock_on_who_passes_below) {
    enter_hall("obj_solid 800,256 scale 8,1\nobj_noiserock 770,210\nobj_noisetrap_rock 832,210 scale -1,1");
    // He is 270 pixels to the side and the rock must stay where it was put; at 745 he is only 25
    // from it.
    stand_at(500);
    frames(60);
    EXPECT_EQ(the("obj_noiserock")->x, 770);
    stand_at(745);
    EXPECT_GE(frames_until_state(stunned, 90), 0);
    EXPECT_GE(frames_until([] { return !the("obj_noisetrap_rock"); }, 200), 0) << "he runs for it";
}

TEST_F(Haunted, a_balloon_sets_hay_on_fire) {
    enter_hall("obj_noisehotair 900,200\nobj_haystack 864,416");
    // Kept to compare with later, since burning shows as a change of sprite.
    const Sprite unlit = the("obj_haystack")->sprite_index;
    // That is 250 pixels from the balloon at 900, too far to set it off; 750 is 150 away and does.
    stand_at(650);
    frames(60);
    EXPECT_EQ(the("obj_haystack")->sprite_index, unlit);
    stand_at(750);
    EXPECT_GE(frames_until([&] { return !(the("obj_haystack")->sprite_index == unlit); }, 120), 0);
    EXPECT_GE(frames_until([] { return !the("obj_noisehotair"); }, 120), 0);
}

}  // namespace

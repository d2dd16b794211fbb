/*
 * Puts players before dangers in a hall and checks that each danger harms whom it should, in time
 * and not too often. One test walks through a table of hazards, each in a room of its own; the
 * others look at a crusher in a game for two, the first shot of guns, bear traps, and an electric
 * wall tied to another wall. Harm is read from the player's state or from the points he loses.
 */
#include "game/common/global.h"
#include "game/enemies/framework/explosives.h"
#include "runtime/game.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

// A row of the table: things is the room listing handed to hall, and name is shown only when the
// row fails.
struct Danger {
    const char* name;
    const char* things;
    int within;          // frames
    bool walks = false;  // to the right, against it
};

// The hall's floor lies at 480. The player stands at 800.
const Danger dangers[] = {
    {"spike", "obj_spike 864,448", 60, true},
    {"falling spike", "obj_movingspike 790,200", 90},
    {"crusher", "obj_thwomp 800,160", 60},
    {"arrow trap", "obj_pizzaarrowtrap 1100,400 scale -1,1", 90},
    {"cannon", "obj_autocanon 1100,430 scale -1,1", 120},
    {"turning cutter", "obj_pizzacutter1 800,300\nobj_pizzacutter2 800,300", 100},
    {"bobbing cutter", "obj_pizzacutterthwomp1 800,280\nobj_pizzacutter2 800,280", 60},
    {"toxic cloud, turned by a fan",
     "obj_toxicbutton 768,448\nobj_toxicspray 600,200\nobj_toxicfan 800,200 image_angle=270", 90},
    {"mine", "obj_mine 784,448", 70},
    {"electric wall", "obj_electricwall 864,448 independant=1", 60, true},
};

TEST_F(Play, hazards_hurt_who_stands_there) {
    for (const Danger& danger : dangers) {
        SCOPED_TRACE(danger.name);
        enter(hall(80, 14, danger.things));
        player().x = 800;
        player().y = 434;
        // These stand 64 pixels to his right and don't come to him, so he has to go to them.
        if (danger.walks) hold(right);
        EXPECT_GE(frames_until([&] { return player().state == actor_state::hurt; }, danger.within), 0);
        // Done for each row, walked or not, so that the next one starts with the key up.
        release(right);
        game::end();
    }
}

TEST_F(Play, a_crusher_sees_the_second_player_as_well) {
    enter(hall(80, 14, "obj_thwomp 1200,160"));
    // Player 1 is 400 pixels from the crusher and the second right below it, so only the second
    // can set it off.
    player().x = 800;
    global.coop = true;
    obj_player& second = *first<obj_player2>();
    second.x = 1200;
    second.y = 434;
    second.state = actor_state::normal;
    EXPECT_GE(frames_until([&] { return second.state == actor_state::hurt; }, 60), 0);
}

TEST_F(Play, a_cooldown_from_the_room_delays_the_first_shot) {
    for (const char* gun : {"obj_autocanon 1100,430 scale -1,1", "obj_pizzaarrowtrap 1100,400 scale -1,1"}) {
        SCOPED_TRACE(gun);
        // Counts after 40 frames, before the cooldown of 50 is over. At frame 60 it has run out,
        // and the shot is the one instance more.
        const int things = [&] {
            enter(hall(80, 14, gun + std::string(" cooldown=50")));
            player().x = 800;
            frames(40);
            return instance_number<Instance>();
        }();
        frames(20);
        EXPECT_EQ(instance_number<Instance>(), things + 1);
    }
}

TEST_F(Play, who_struggles_out_of_a_bear_trap_stands_where_it_was) {
    enter(hall(60, 9, "obj_beartrap 900,274"));
    run_at(16, actor_state::mach3);
    ASSERT_GE(frames_until_state(actor_state::bossintro, 100), 0);
    release(right);
    release(attack);
    // Compared exactly below: neither the four hops nor getting free may move him by a pixel.
    const double caught = player().x;
    for (int hops = 0; hops < 4; ++hops) {
        tap(jump);
        frames(30);
    }
    EXPECT_EQ(state(), actor_state::normal);
    EXPECT_EQ(player().x, caught);
}

TEST_F(Play, a_blast_hurts_who_is_held_by_a_bear_trap_once_and_does_not_free_him) {
    enter(hall(60, 9, "obj_beartrap 900,274"));
    player().x = 938;  // at its edge
    ASSERT_GE(frames_until_state(actor_state::bossintro, 100), 0);
    // Each hit costs points, so the total serves as a hit counter: it must drop after the blast
    // and then stay the same for 60 frames.
    global.collect = 1000;
    tap(jump);
    frames(5);
    instance_create<obj_canonexplosion>(player().x - 30, player().y);
    frames(5);
    const double after_hit = global.collect;
    EXPECT_LT(after_hit, 1000);
    frames(60);
    EXPECT_EQ(global.collect, after_hit);
    EXPECT_EQ(state(), actor_state::bossintro);
}

TEST_F(Play, an_electric_wall_goes_with_its_wire_wall) {
    enter(hall(80, 14,
               "obj_electricwall 1200,448 trigger=3\nobj_wirewall 864,448 trigger=3\n"
               "obj_wirewall 864,416 trigger=3"));
    // He can reach only the wire walls at 864. The electric wall at 1200 shares their trigger, 3,
    // and has to go when a wire wall is broken.
    player().x = 760;
    const auto walls = [] { return instance_number(find_kind("obj_electricwall")); };
    frames(5);
    ASSERT_EQ(walls(), 1);
    tap(slap);
    frames(30);
    EXPECT_EQ(walls(), 0);
}

}  // namespace

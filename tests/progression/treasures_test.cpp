/*
 * Lets the player touch treasures and follows him through the gottreasure state until he is back
 * to normal. The treasure of a level is announced in the globals at once but paid only at the end
 * of the pose. Treasures of the hub depend on the save slot instead: a rank or story flag lets one
 * appear, and its own flag keeps it from coming back.
 */
#include "game/progression/treasures.h"

#include "game/combat/hit_stop.h"
#include "game/common/global.h"
#include "game/progression/save/save_system.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::gottreasure;
using actor_state::normal;

namespace {

struct Treasures : Play {
    Treasures() {
        enter(hall(40, 9));
        instance_create<obj_savesystem>(0, 0);
    }
};

TEST_F(Treasures, of_a_level_are_held_up_and_paid) {
    instance_create<obj_treasure>(player().x, player().y);
    frames(1);
    EXPECT_TRUE(global.treasure);
    EXPECT_EQ(player().state, gottreasure);
    EXPECT_EQ(player().journey.treasure_room, room::current());
    // With the frame before, 150 frames have passed and nothing is paid yet; two more end the pose
    // and bring the 3000 points.
    frames(149);
    EXPECT_EQ(global.collect, 0);
    frames(2);
    EXPECT_EQ(player().state, normal);
    EXPECT_EQ(global.collect, 3000);
    frames(1);
    EXPECT_FALSE(first<obj_treasure>());
    EXPECT_FALSE(first<obj_treasureeffect>());
}

TEST_F(Treasures, are_put_away_by_whoever_hits_somebody_as_he_takes_them) {
    instance_create<obj_treasure>(player().x, player().y);
    frames(1);
    stop_for_hit(player(), 5);
    // The hit stop takes the state away from the pose. The 160 frames leave room for its 5 and for
    // the whole pose of about 151.
    frames(160);
    EXPECT_EQ(player().state, normal) << "or he would hold up nothing for ever";
    EXPECT_EQ(global.collect, 3000);
}

TEST_F(Treasures, of_the_hub_belong_to_a_story) {
    EXPECT_FALSE(instance_create<obj_hattreasure>(800, 100).alive()) << "its time has not come";
    EXPECT_FALSE(instance_create<obj_beertreasure>(800, 100).alive());
    Ini slot = slot_ini();
    slot.set("Ranks", "ufo", "d");
    // The rank counts only once the changed Ini has been set as that of the slot.
    set_slot_ini(slot);
    EXPECT_TRUE(instance_create<obj_beertreasure>(800, 100).alive());
    set_story_flag("hat1");
    EXPECT_TRUE(instance_create<obj_hattreasure>(800, 100).alive());

    const Ref<obj_papertreasure> paper(instance_create<obj_papertreasure>(player().x, player().y));
    player().grounded = false;
    // Called by hand, because a whole frame would put the player back on the ground before the
    // treasure looked at him.
    paper->step();
    EXPECT_FALSE(paper->got) << "not in passing";
    frames(2);
    EXPECT_TRUE(story_flag("paper"));
    EXPECT_EQ(player().state, gottreasure);
    frames(151);
    EXPECT_EQ(player().state, normal);
    EXPECT_FALSE(paper);
    EXPECT_FALSE(instance_create<obj_papertreasure>(800, 100).alive());

    player().character = Character::Q;
    frames(2);
    instance_create<obj_bottletreasure>(player().x, player().y);
    frames(2);
    EXPECT_TRUE(story_flag("bottle")) << "he is too small";
}

}  // namespace

// Where things rest for the editor, and where a level that is made of them is played

#include <map>

#include "game/common/actor.h"
#include "game/common/global.h"
#include "game/common/terrain.h"
#include "game/devtools/console.h"
#include "game/devtools/custom_level.h"
#include "runtime/log.h"
#include "tests/play.h"

namespace {

// What a look at each thing of the room tells
std::map<InstanceId, std::string> look_around() {
    std::map<InstanceId, std::string> seen;
    with<Instance>([&](const Instance& one) {
        // Persistent instances outlive a change of room, so they are left out of what belongs to
        // this one.
        if (one.persistent) return;
        const auto* actor = is_a<Actor>(one) ? static_cast<const Actor*>(&one) : nullptr;
        // The text leaves out the animation frame, so things may move in place without counting as
        // changed. Whatever is no actor has no state and reports 0.
        seen[one.id()] =
            concat(one.kind()->name, " at ", std::to_string(one.x), ",", std::to_string(one.y), " shows ",
                   one.sprite_index->name(), " by ", std::to_string(one.image_xscale), " at ",
                   std::to_string(one.image_angle), " in ", std::to_string(actor ? int(actor->state) : 0));
    });
    return seen;
}

TEST_F(Play, nobody_stirs_in_the_editors_room) {
    play_from(rm_editor);
    for (const PlacedThing& thing : room::plan().things)
        EXPECT_TRUE(instance_exists(thing.kind)) << thing.kind->name;
    frames(60);  // what falls has landed
    const auto before = look_around();
    // Held through all 300 frames, so that a player who still listened would walk, jump or strike.
    for (const Key key : {right, attack, jump, slap}) hold(key);
    frames(300);
    const auto after = look_around();
    // The size shows newcomers; the loop below finds whatever has gone or changed, by its id.
    EXPECT_EQ(after.size(), before.size());
    for (const auto& [id, looks] : before) {
        const auto found = after.find(id);
        EXPECT_EQ(found == after.end() ? "gone" : found->second, looks);
    }
    EXPECT_FALSE(player().visible);

    for (const char* kind :
         {"obj_forknight", "obj_weeniesquireOLD", "obj_hungrypillar", "obj_collect", "obj_key"})
        instance_destroy(*first(find_kind(kind)));
    EXPECT_EQ(look_around().size(), before.size() - 5) << "one of them has left something";
    // Destroying things here must not record them as taken or beaten, nor start the escape.
    EXPECT_TRUE(global.saveroom.empty() && global.baddieroom.empty());
    EXPECT_FALSE(global.panic);

    first<obj_console>()->run("room tower_1 A");
    ASSERT_GE(frames_until([] { return room::current() == tower_1; }), 0);
    EXPECT_TRUE(player().visible);
}

TEST_F(Play, what_stands_a_little_above_the_floor_of_the_editors_room_steps_down) {
    room::add(read_room(R"(room rm_editor
things
obj_solid 0,320 scale 30,1
obj_swordstone 100,254
obj_swordstone 300,234
obj_hungrypillar 500,140
obj_hungrypillar 700,120)"));
    enter("###");
    room::go_to(rm_editor);
    frames(5);
    // Two of each kind start 20 apart in height and must end 40 apart. The lower one comes to rest
    // at 319, just above the solid's top at 320, while the higher one is still 40 up.
    for (const char* kind : {"obj_swordstone", "obj_hungrypillar"}) {
        const auto& made = find_kind(kind)->instances;
        EXPECT_EQ(made[0]->bbox_bottom(), 319) << kind;
        EXPECT_EQ(made[1]->bbox_bottom(), 279) << kind;
    }
}

TEST_F(Play, solids_show_in_a_level_from_the_editor_unless_tiles_cover_them) {
    play_from(custom_lvl_room);
    int shown = 0, covered = 0;
    with<obj_solid>([&](const obj_solid& solid) {
        // Kinds derived from obj_solid are not counted, since they may have looks of their own.
        if (is_exactly<obj_solid>(solid)) ++(solid.visible ? shown : covered);
    });
    EXPECT_GT(shown, 0);
    EXPECT_GT(covered, 0);
    frames(5);
    // The marker's x is no place but a number: the score that the level asks for its S rank.
    EXPECT_EQ(global.srank, first<obj_score_set>()->x);
}

}  // namespace

/*
 * Puts kinds into small rooms and checks that they survive there and that the settings of a room
 * file reach them. The first test goes through the list of known kinds, the others look at
 * settings that name rooms, door markers or enemies and at what happens when such a name doesn't
 * fit.
 */
#include "game/devtools/custom_level.h"
#include "game/enemies/framework/baddie.h"
#include "game/progression/doors.h"
#include "game/progression/hallways.h"
#include "runtime/sprite.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

// A room file may name any kind, also one that nothing else makes yet.
TEST_F(Play, every_kind_can_stand_in_a_room) {
    for (Kind kind : all_kinds()) {
        // Players and the kinds made for tests are left out.
        if (kind->derives_from(kind_of<obj_player>) || kind->name.starts_with("test_")) continue;
        enter(hall(20, 9));
        // It may be gone at once or vanish within the 30 frames, so it is held by a Ref and asked
        // for before each use.
        const Ref<Instance> made(instance_create(300, 200, kind));
        if (made && made->sprite_index) {
            EXPECT_TRUE(find_sprite(made->sprite_index->name()))
                << kind->name << " has no facts in data/sprites";
        }
        frames(30);
        if (made) instance_destroy(*made);
        frames(1);
    }
}

TEST_F(Play, doors_know_where_they_lead) {
    // The vertical hallway has no targetDoor of its own and takes the C of the marker at the same
    // place.
    enter(hall(20, 9,
               "obj_door 320,224 targetRoom=test_start targetDoor=C\nobj_doorC 512,256\n"
               "obj_verticalhallway 512,256\nobj_hallway 608,256 targetRoom=nowhere"));
    EXPECT_EQ(first<obj_door>()->targetRoom, Room("test_start"));
    EXPECT_EQ(first<obj_door>()->targetDoor, "C");
    EXPECT_FALSE(first<obj_hallway>()->targetRoom) << "there is no such room";
    EXPECT_EQ(first<obj_verticalhallway>()->targetDoor, "C") << "it stands on that marker";
    EXPECT_EQ(marker_of("C"), first<obj_doorC>());
    for (const char* nowhere : {"B", "2", "LAP", ""}) EXPECT_EQ(marker_of(nowhere), nullptr) << nowhere;
}

TEST_F(Play, rooms_cant_put_a_thing_where_only_an_enemy_will_do) {
    const Kind slime = find_kind("obj_cheeseslime");
    // A name that isn't an obj_baddie leaves the old value alone: the slime stays after
    // obj_moving_hstop and gives way to obj_weenie.
    KindOf<obj_baddie> content = slime;
    Settings("content", "obj_moving_hstop").field("content", content);
    EXPECT_EQ(Kind(content), slime);
    Settings("content", "obj_weenie").field("content", content);
    EXPECT_EQ(Kind(content), find_kind("obj_weenie"));
}

}  // namespace

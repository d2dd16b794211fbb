/*
 * Plays small rooms written as text and checks the order in which instances get their events, how
 * they collide, how they are found and how they outlive a room. The test objects write a word into
 * the shared diary from their event methods, so one string comparison checks a whole sequence.
 * start() registers a room and enters it, frames() runs game steps, and the fixture's destructor
 * ends the game, also after a failed test.
 */
#include "runtime/instance.h"

#include <gtest/gtest.h>

#include <string>

#include "runtime/collision.h"
#include "runtime/game.h"

namespace {

std::string diary;  // what happened, in order

void note(const std::string& what) { diary += what + " "; }

SPRITE(spr_test_box);    // 32 × 32
SPRITE(spr_test_strip);  // 4 frames

struct test_thing : Instance {
    OBJECT(test_thing, Instance)
    test_thing() { sprite_index = spr_test_box; }
    void create() override { note("create"); }
    void room_start() override { note("room_start"); }
    void room_end() override { note("room_end"); }
    void destroyed() override { note("destroyed"); }
    void clean_up() override { note("clean_up"); }
    void settings(Settings& with) override {
        // The parent's settings are passed on first, so that a room can still set those beside
        // number and makes.
        parent::settings(with);
        with.field("number", number);
        with.field("makes", makes);
    }
    int number = 0;
    Kind makes = nullptr;
};

struct test_child : test_thing {
    OBJECT(test_child, test_thing)
};

struct test_traveller : Instance {
    OBJECT(test_traveller, Instance)
    test_traveller() { persistent = true; }
    // In the diaries below, its room_start comes before that of test_thing.
    double room_start_turn() const override { return -1; }
    void game_start() override { note("game_start"); }
    void room_start() override { note("traveller"); }
};

struct test_worker : Instance {
    OBJECT(test_worker, Instance)
    void begin_step() override { note("begin"); }
    void alarm_rings(int which) override { note("alarm" + std::to_string(which)); }
    void step() override { note("step"); }
    void end_step() override { note("end"); }
    void animation_end() override { note("animation"); }
};

struct test_breeder : Instance {
    OBJECT(test_breeder, Instance)
    int generation = 0;
    void step() override {
        note(std::to_string(generation));
        // The limit ends the chain at generation 3. The number is set only after instance_create
        // returns, so a create event would still see 0.
        if (generation < 3) instance_create<test_breeder>(x, y).generation = generation + 1;
    }
};

const OnTouch<test_thing, test_thing> things_touch([](test_thing&, test_thing&) { note("thing"); });
const OnTouch<test_child, test_thing> child_touches([](test_child&, test_thing& other) {
    note("child");
    instance_destroy(other);
});

class Instances : public testing::Test {
  protected:
    Instances() {
        set_sprite_facts({"spr_test_box", 1, 32, 32, 0, 0, {0, 0, 32, 32}});
        set_sprite_facts({"spr_test_strip", 4, 32, 32, 16, 16, {0, 0, 32, 32}});
    }
    ~Instances() override { game::end(); }

    // The text ends in a "things" section, so callers pass bare lines, or nothing for an empty
    // room. The diary is cleared before game::start, which keeps the words of creation.
    void start(const std::string& things, const char* name = "test_a") {
        room::add(read_room("room " + std::string(name) + "\nsize 640x480\nthings\n" + things));
        diary.clear();
        game::start(Room(name));
    }
    void frames(int count) {
        for (; count > 0; --count) game::step();
    }
};

TEST_F(Instances, runs_a_life_in_order) {
    start("test_traveller 0,0\ntest_thing 10,20 number=7 makes=test_child\n");
    EXPECT_EQ(diary, "create game_start traveller room_start ");
    auto& thing = *first<test_thing>();
    EXPECT_EQ(thing.number, 7);
    EXPECT_EQ(thing.makes, kind_of<test_child>);

    diary.clear();
    const Ref<test_thing> kept = thing;
    instance_destroy(thing);
    // Destroying twice is harmless: the diary gets its two words once.
    instance_destroy(thing);
    EXPECT_EQ(diary, "destroyed clean_up ");
    EXPECT_FALSE(instance_exists<test_thing>());
    EXPECT_FALSE(kept);
    EXPECT_FALSE(kept.names_nobody());  // it was there once
    EXPECT_TRUE(Ref<test_thing>().names_nobody());
    EXPECT_EQ(thing.number, 7);  // whoever still holds it in this frame may read it
}

TEST_F(Instances, rings_alarms_on_their_frame) {
    start("");
    auto& worker = instance_create<test_worker>(0, 0);
    // The alarm counts down once a frame, between begin_step and step: 2 becomes 1 in the first
    // frame, then 0 in the second, where it rings and is left at -1.
    worker.alarm[3] = 2;
    frames(1);
    EXPECT_EQ(diary, "begin step end ");
    diary.clear();
    frames(1);
    EXPECT_EQ(diary, "begin alarm3 step end ");
    EXPECT_EQ(worker.alarm[3], -1);
    diary.clear();
    for (int i = 0; i < 5; ++i) {  // set again every frame, it never rings
        worker.alarm[0] = 2;
        frames(1);
    }
    EXPECT_EQ(diary.find("alarm"), std::string::npos);
}

TEST_F(Instances, lets_newcomers_join_and_theirs_wait) {
    start("");
    instance_create<test_breeder>(0, 0);
    frames(1);
    // The newcomer of generation 1 still gets its step in this frame, but the one it creates in
    // turn has to wait for the next.
    EXPECT_EQ(diary, "0 1 ");
}

TEST_F(Instances, animates_and_moves) {
    start("");
    auto& worker = instance_create<test_worker>(100, 100);
    worker.sprite_index = spr_test_strip;
    worker.image_speed = 0.5;
    worker.hspeed = 3;
    worker.gravity = 0.5;
    // Four pictures at 0.5 a frame last 8 frames, so after 7 the index is 3.5, still on the last
    // picture. Gravity is added before the move: over 8 frames y grows by 0.5 × (1 + 2 + ... + 8)
    // = 18, while moving first would give 14.
    frames(7);
    EXPECT_TRUE(worker.on_last_frame());
    EXPECT_EQ(diary.find("animation"), std::string::npos);
    frames(1);
    EXPECT_NE(diary.find("animation"), std::string::npos);
    EXPECT_EQ(worker.x, 124);
    EXPECT_EQ(worker.y, 100 + 0.5 * 36);
}

TEST_F(Instances, runs_the_closest_collision_rule_and_leaves_out_the_dead) {
    start("test_child 0,0\ntest_thing 10,0\ntest_thing 20,0\ntest_thing 300,0\n");
    diary.clear();
    // The child spans x 0 to 32 and touches the things at 10 and 20. Those two overlap as well,
    // but are gone before their own rule could write "thing". The child and the thing at 300
    // remain, and the count takes in children of the kind.
    frames(1);
    // The child's own rule replaces its parent's. It comes first and leaves nobody who could touch it.
    EXPECT_EQ(diary, "child destroyed clean_up child destroyed clean_up ");
    EXPECT_EQ(instance_number<test_thing>(), 2);
}

TEST_F(Instances, finds_what_stands_somewhere) {
    start("test_thing 0,0\ntest_child 64,0 scale -1,1\ntest_thing 700,0\n");
    auto& left = *first<test_thing>();
    auto& mirrored = *first<test_child>();
    EXPECT_EQ(mirrored.bbox(), (Box{32, 0, 64, 32}));
    EXPECT_FALSE(place_meeting<test_thing>(left, 0, 0));
    // Boxes that share only the edge at x 32 don't touch; one pixel further they do. A thing never
    // finds itself.
    EXPECT_EQ(instance_place<test_thing>(left, 1, 0), &mirrored);
    left.x = 0.5;  // halves go to the even pixel
    EXPECT_FALSE(touches<test_thing>(left));
    left.x = 1.5;
    EXPECT_TRUE(touches<test_thing>(left));
    EXPECT_TRUE(collision_point(710, 10, kind_of<test_thing>));  // outside the room, too

    left.x = 0;
    // The line is at y 33.6 where the left box ends at x 32, just below it, and enters the
    // mirrored box at x 40.
    EXPECT_EQ(collision_line(0, 40, 100, 20, kind_of<test_thing>), &mirrored);
    // The centre lies 28 below the box, and a radius of exactly 28 doesn't count as touching.
    EXPECT_FALSE(collision_circle(16, 60, 28, kind_of<test_thing>));
    EXPECT_EQ(collision_circle(16, 60, 29, kind_of<test_thing>), &left);
    EXPECT_EQ(collision_triangle({-5, 100}, {40, 100}, {16, 16}, kind_of<test_thing>), &left);
    // The distance goes by pixels: the left box's last column is 31, the other's first is 32.
    EXPECT_EQ(distance_to(left, mirrored), 1);
}

TEST_F(Instances, finds_what_is_larger_than_any_room) {
    // The box is 3.2e10 pixels wide, more than a 32-bit integer holds, and must still be found at
    // x 600.
    start("test_thing 0,0 image_xscale=1e9\n");
    EXPECT_TRUE(collision_point(600, 5, kind_of<test_thing>));
}

TEST_F(Instances, lets_sleepers_lie) {
    start("test_thing 0,0\n");
    auto& thing = *first<test_thing>();
    const Ref<test_thing> kept = thing;
    instance_deactivate(thing);
    EXPECT_FALSE(kept);
    EXPECT_EQ(kept.get_even_asleep(), &thing);
    EXPECT_FALSE(instance_exists<test_thing>());
    EXPECT_FALSE(collision_point(5, 5, kind_of<test_thing>));
    instance_activate_region({0, 0, 10, 10});
    EXPECT_TRUE(kept);
    EXPECT_TRUE(collision_point(5, 5, kind_of<test_thing>));
}

TEST_F(Instances, keeps_travellers_and_ids_from_room_to_room) {
    room::add(read_room("room test_b\nsize 640x480\nthings\ntest_thing 5,5\n"));
    start("test_traveller 0,0\ntest_thing 10,20\n");
    const InstanceId id = first<test_thing>()->id();
    const Instance* traveller = first<test_traveller>();
    diary.clear();
    room::go_to(Room("test_a"));
    room::go_to(Room("test_b"));  // the last wish counts
    EXPECT_EQ(room::current(), Room("test_a"));
    frames(1);
    // Leaving a room brings clean_up without destroyed. The traveller is neither cleaned up nor
    // given game_start again.
    EXPECT_EQ(diary, "room_end clean_up create traveller room_start ");
    EXPECT_EQ(room::current(), Room("test_b"));
    EXPECT_NE(first<test_thing>()->id(), id);
    room::go_to(Room("test_a"));
    frames(1);
    // An id belongs to the place in the room, so coming back gives the same one. The room's text
    // names the traveller again, but the one already there is kept.
    EXPECT_EQ(first<test_thing>()->id(), id);
    EXPECT_EQ(first<test_traveller>(), traveller);
    EXPECT_EQ(instance_number<test_traveller>(), 1);
}

// Whoever redraws a room while it is played gives its numbers to other things.
TEST_F(Instances, are_gone_once_something_else_has_their_number) {
    start("test_child 0,0\n");
    const Ref<test_child> kept = *first<test_child>();
    room::add(read_room("room test_a\nsize 640x480\nthings\ntest_thing 0,0\n"));
    room::restart();
    frames(1);
    // The number is the same but now names a test_thing, so a Ref to test_child must come out
    // empty rather than hand out the wrong type.
    ASSERT_EQ(first<test_thing>()->id(), kept.id());
    EXPECT_FALSE(kept);
    EXPECT_FALSE(kept.get_even_asleep());
}

}  // namespace

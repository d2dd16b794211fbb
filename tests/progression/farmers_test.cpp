/*
 * Plays the farmers who follow the player: who leads the line, and what the leader does to a
 * haystack on a shot. Both tests pick farmers up through find, press buttons and read the result
 * from the front of global.followerlist, from farmerpos or from the hay. The steps build on each
 * other, since the farmers found earlier stay in the line.
 */
#include "game/common/global.h"
#include "game/level_objects/meat_blocks.h"
#include "game/player/followers.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

struct Farmers : Play {
    void find(const char* who) {
        instance_create(player().x, player().y, find_kind(who));
        frames(2);
    }
    template <class Farmer>
    bool leads() {
        return is_exactly<Farmer>(*global.followerlist.front());
    }
    void send_out() {
        tap(shoot);
        frames(40);
    }
};

// A farmerpos of 2 stands for obj_farmer3 and 0 for the first farmer. A taunt skips 1 until
// obj_farmer2 is found, and goes from 2 back to 0.
TEST_F(Farmers, take_turns_with_each_taunt) {
    enter(hall(60, 9));
    const auto taunt_once = [this] {
        tap(taunt);
        frames(30);
    };
    find("obj_farmer3");
    taunt_once();
    EXPECT_EQ(player().farmerpos, 2) << "there is nobody else";
    find("obj_farmerpeasanto");
    EXPECT_TRUE(leads<obj_farmer1follow>());
    taunt_once();
    EXPECT_TRUE(leads<obj_farmer3follow>()) << "nobody has found the second";
    find("obj_farmer2");
    taunt_once();
    EXPECT_TRUE(leads<obj_farmer3follow>());
    taunt_once();
    EXPECT_EQ(player().farmerpos, 0);

    find("obj_farmer2");
    EXPECT_EQ(instance_number<obj_farmer2follow>(), 1);
}

TEST_F(Farmers, push_pull_and_light_hay) {
    enter(hall(60, 9, "obj_haystack 608,256"));
    const auto& hay = *first<obj_haystack>();
    find("obj_farmer2");
    send_out();
    EXPECT_EQ(hay.x, 608 + 64);
    find("obj_farmer3");
    send_out();
    EXPECT_EQ(hay.x, 608);

    find("obj_farmerpeasanto");
    const Sprite cold = hay.sprite_index;
    player().x = 100;
    tap(shoot);
    frames(5);
    EXPECT_FALSE(global.followerlist.front()->visible) << "he is on his way";
    tap(shoot);
    EXPECT_EQ(instance_number(find_kind("obj_farmerprojectile")), 1);
    frames(40);
    EXPECT_FALSE(hay.sprite_index == cold);
    EXPECT_TRUE(global.followerlist.front()->visible);

    // The hay at 608 burns by now, so this shot has to pass it and still be flying after 30
    // frames.
    player().x = 500;
    tap(shoot);
    frames(30);
    EXPECT_EQ(instance_number(find_kind("obj_farmerprojectile")), 1) << "past what burns already";
}

}  // namespace

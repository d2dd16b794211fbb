// Being hunted: who is noticed, who is caught, and what becomes of him

#include "game/common/global.h"
#include "game/enemies/roster/hunters.h"
#include "game/player/player_sounds.h"
#include "runtime/room.h"
#include "tests/enemies/enemies.h"

using actor_state::actor, actor_state::animatronic, actor_state::crouch, actor_state::fireass,
    actor_state::intro, actor_state::introidle, actor_state::monsterchase, actor_state::normal;

namespace {

const Room first_room("kidsparty_floor1_1"), second_room("kidsparty_floor1_2");

// Two rooms of the first floor. The player has come from the first into the second.
struct Monsters : Enemies {
    void enter_haunted_hall(const std::string& things = "") {
        enter(hall(20, high));
        add(first_room, "");
        add(second_room, things);
        go(first_room);
        player().lastroom = first_room;
        go(second_room);
        frames(10);
    }
    static void add(Room room, const std::string& things) {
        room::add(read_room(
            concat("room ", room.name(), "\nmonsters_walk\nmap\n", hall(80, high, things), "A obj_doorA\n")));
    }
    void go(Room room) {
        room::go_to(room);
        frames(1);
    }
    template <class T = obj_robotmonster>
    T& put(double ahead) {
        return instance_create<T>(player().x + ahead, standing);
    }
};

TEST_F(Monsters, let_players_pass_until_a_scream_wakes_them) {
    enter_haunted_hall(concat("obj_soundtrap 800,", floor - 32, "\n"));
    auto& monster = put(300);
    hold(right);
    ASSERT_GE(frames_until([&] { return player().x > monster.x + 100; }), 0);
    EXPECT_EQ(monster.state, introidle);
    ASSERT_GE(frames_until_state(fireass), 0);
    release(right);
    EXPECT_TRUE(scr_monster_audio_check());
    EXPECT_EQ(monster.state, intro);
    EXPECT_GE(frames_until([&] { return monster.state == monsterchase; }, 120), 60)
        << "nobody could get away";
    EXPECT_GE(frames_until_state(actor), 0);
}

TEST_F(Monsters, throw_whom_they_catch_back_into_the_room_before) {
    enter_haunted_hall();
    auto& monster = put(200);
    monster.wake();
    ASSERT_GE(frames_until_state(actor), 0);
    hold(right);
    EXPECT_EQ(frames_until([] { return room::current() == first_room; }, 200), 150);
    frames(60);
    EXPECT_GT(player().x, 150) << "it plays on";
}

}  // namespace

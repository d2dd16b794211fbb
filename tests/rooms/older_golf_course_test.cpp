// On each hole of the older course, one blow opens the way.

#include "game/common/global.h"
#include "game/level_objects/golf.h"
#include "tests/play.h"

namespace {

class OlderGolfCourse : public Play {
  protected:
    // Puts the player at a hole that nobody has played yet and returns its ball. The reference
    // belongs to this visit to the room, so each round has to ask for it anew.
    obj_pizzaballOLD& tee_off(const char* room, const char* door) {
        global.baddieroom.clear();  // who has sunk a ball finds no other one there
        global.saveroom.clear();
        player().journey.targetDoor = door;
        room::go_to(Room(room));
        frames(3);
        EXPECT_TRUE(instance_exists<obj_pizzaballblock>());
        return *first<obj_pizzaballOLD>();
    }
    // Expects a player who already stands at the ball. The aim is held before the blow and for 30
    // frames after it; then the last block has 1500 frames to vanish, and a negative count from
    // frames_until means that it stayed.
    bool opens_the_way(Key aim) {
        frames(20);
        hold(aim);
        tap(slap);
        frames(30);
        release(aim);
        return frames_until([] { return !instance_exists<obj_pizzaballblock>(); }, 1500) >= 0;
    }
};

constexpr Key ahead = attack;  // neither up nor down

TEST_F(OlderGolfCourse, one_blow_is_enough_wherever_it_aims) {
    constexpr struct {
        const char *room, *door;
    } holes[] = {{"golf_room1", "J"}, {"golf_room2", "A"}, {"golf_room4", "A"},
                 {"golf_room5", "B"}, {"golf_room6", "A"}, {"golf_room7", "B"}};
    play_from();
    for (const auto& [room, door] : holes)
        for (const Key aim : {ahead, up, down}) {
            // He starts 70 to the left of the ball, and the slap has to bring him to it within 40
            // frames.
            player().x = tee_off(room, door).x - 70;
            tap(slap);
            ASSERT_GE(frames_until_state(actor_state::golf, 40), 0) << room;
            EXPECT_TRUE(opens_the_way(aim)) << room << " with key " << aim;
        }
}

TEST_F(OlderGolfCourse, a_high_ball_ends_the_rally) {
    constexpr double beyond_net = 2200;
    play_from();
    for (const Key aim : {ahead, up}) {
        auto& ball = tee_off("golf_room3", "B");
        player().x = beyond_net;
        player().y = ball.y - 23;
        // The player does nothing yet, so somebody else has to send the ball over to him.
        ASSERT_GE(frames_until([&] { return std::abs(ball.x - player().x) < 15; }), 0) << "nobody plays";
        ball.be_taken_by(player());
        // Aimed ahead, the blow must leave the way shut for all of the 1500 frames.
        EXPECT_EQ(opens_the_way(aim), aim == up);
    }
}

}  // namespace

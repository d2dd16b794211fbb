/*
 * Puts a few objects into a hall, often right where the player stands, and checks what they do to
 * his state, character, visibility or position. The helper touch() builds the scene and places the
 * player, and the test then steps frames, because the objects act as the game runs. Limits given
 * to frames_until are upper bounds on how long an effect may take, and a result of 0 or more means
 * that it came in time.
 */
#include "game/level_objects/gadgets.h"

#include "game/combat/hitboxes.h"
#include "game/common/global.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/blocks.h"
#include "runtime/game.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::actor, actor_state::boxxedpep, actor_state::cheesepep, actor_state::cheesepepjump,
    actor_state::cheesepepstick, actor_state::normal;

namespace {

class Gadgets : public Play {
  protected:
    // Only x is set, after the hall is entered; y stays as the hall left it. An object placed at x
    // 800 is therefore in line with the player from the first frame. Calling it again within a
    // test starts over in a new hall.
    void touch(const std::string& things) {
        enter(hall(80, 14, things));
        player().x = 800;
    }
};

TEST_F(Gadgets, booths_put_a_player_on_the_rat_and_take_it_away_again) {
    touch("obj_rarividswitch 800,430\nobj_rozudevswitch 1200,430");
    frames(2);
    EXPECT_FALSE(player().visible);
    // He went in at 800 and comes out at the other booth, at 1200.
    ASSERT_GE(frames_until([&] { return player().visible; }, 100), 0);
    EXPECT_TRUE(player().isrozudev && player().brick);
    EXPECT_EQ(player().x, 1200);
    frames(200);
    EXPECT_TRUE(player().isrozudev) << "who stands and looks round stays who he is";
    // He has to step out of the booth at 1200 first. Coming back into it from the right changes
    // him again and returns him to 800.
    hold(right);
    frames(20);
    release(right);
    hold(left);
    ASSERT_GE(frames_until([&] { return !player().isrozudev; }, 200), 0);
    EXPECT_EQ(player().x, 800);
}

TEST_F(Gadgets, whoever_is_in_a_booth_is_seen_again_in_the_next_room) {
    touch("obj_rarividswitch 800,430\nobj_rozudevswitch 1200,430");
    frames(5);
    ASSERT_FALSE(player().visible);
    // Restarted while he is still hidden: neither the invisibility nor the actor state may carry
    // over, or he would stay unseen.
    room::restart();
    frames(3);
    EXPECT_TRUE(player().visible);
    EXPECT_NE(state(), actor);
}

TEST_F(Gadgets, cleaning_water_washes_forms_off) {
    for (const auto& [before, after] : {std::pair{cheesepepstick, normal}, {boxxedpep, normal}}) {
        touch("obj_cleaningwater 736,416 scale 4,2");
        player().state = before;
        frames(1);
        EXPECT_EQ(state(), after);
    }
    touch("obj_cleaningwater 736,416 scale 4,2");
    // The exception to the washing: a skateboarding player in a tube keeps his state.
    player().state = actor_state::tube;
    player().skateboarding = true;
    frames(1);
    EXPECT_EQ(state(), actor_state::tube) << "it would be in the wall";
}

TEST_F(Gadgets, what_is_cleared_out_of_a_characters_way_gives_him_nothing) {
    touch(
        "obj_destroyable2 1000,448\nobj_vigidelete 1000,448\nobj_cheeseslime 1200,434\nobj_vigidelete "
        "1184,416");
    // Both must exist at first, or their absence after the restart would prove nothing.
    ASSERT_TRUE(instance_exists<obj_destroyable2>() && instance_exists<obj_baddie>());
    // Set before the restart, so that the room starts with V in it. Score and combo of 0 show that
    // the removal does not count as a break or a kill.
    player().character = Character::V;
    room::restart();
    frames(3);
    EXPECT_FALSE(instance_exists<obj_destroyable2>() || instance_exists<obj_baddie>());
    EXPECT_EQ(global.collect, 0);
    EXPECT_EQ(global.combo, 0);
}

TEST_F(Gadgets, a_cow_carries_players_until_it_is_pecked_and_runs_through_blocks) {
    touch("obj_cow 800,434\nobj_destroyable 1000,448");
    player().y = 300;
    // y grows downwards and 434 is the height of somebody on the floor, so a y below 400 after
    // this long means that the cow holds him up.
    frames(60);
    EXPECT_LT(player().y, 400) << "on its back";
    player().x = 740;
    player().y = 434;
    // The hit comes from the cow's left and sends it right, through the block at 1000 and beyond
    // 1100.
    instance_create<obj_morthitbox>(740, 434);
    frames(120);
    EXPECT_FALSE(instance_exists<obj_destroyable>());
    EXPECT_GT(first<obj_cow>()->x, 1100);
    EXPECT_GE(frames_until([] { return first<obj_cow>()->image_xscale == -1; }, 400), 0) << "at the wall";
}

TEST_F(Gadgets, a_cow_comes_down_when_the_one_below_it_runs_off) {
    touch("obj_cow 1000,434\nobj_cow 1000,300");
    frames(60);
    obj_cow *lower = nullptr, *upper = nullptr;
    // Told apart by height, not by order of creation. If the upper cow had already sunk below 400,
    // one pointer would stay null and the assertion would stop the test.
    with<obj_cow>([&](obj_cow& cow) { (cow.y > 400 ? lower : upper) = &cow; });
    ASSERT_TRUE(lower && upper);
    // Only the lower cow is set walking. The upper one must drop to the floor without being
    // carried along, hence the exact x of 1000.
    lower->state = actor_state::walk;
    frames(60);
    EXPECT_NEAR(upper->y, 434, 4);
    EXPECT_EQ(upper->x, 1000);
}

TEST_F(Gadgets, whoever_is_changed_in_the_middle_of_a_move_can_move_on) {
    for (const actor_state busy : {actor_state::skid, actor_state::grabdash, actor_state::punch}) {
        touch("obj_characterswitch 800,434");
        player().character = Character::P;
        player().state = busy;
        player().sprite_index = player().spr_machslidestart;
        frames(2);
        EXPECT_EQ(player().character, Character::N);
        // The new character alone is not enough: the interrupted move must also end, or the player
        // would be stuck in it.
        EXPECT_GE(frames_until_state(normal, 60), 0) << int(busy);
        // Ends this round's game before the next state is tried in a new hall.
        game::end();
    }
}

TEST_F(Gadgets, a_phone_starts_an_escape_with_a_clock) {
    touch("obj_phonebooth 800,430");
    frames(3);
    EXPECT_FALSE(global.panic);
    // Three frames at the booth started nothing; it takes a press of jump.
    tap(jump);
    frames(2);
    EXPECT_TRUE(global.panic);
    EXPECT_TRUE(instance_exists(find_kind("obj_chunktimer")));
}

TEST_F(Gadgets, a_hand_that_is_sent_off_flies_at_the_player_and_home_again) {
    touch("obj_grabbiehand 1100,200 state=8");
    // A reference, so the conditions below read the hand's position as it moves.
    const Instance& hand = *first(find_kind("obj_grabbiehand"));
    ASSERT_GE(frames_until([&] { return hand.x < 900; }, 90), 0);
    // Home is the exact starting point, so stopping close to it would fail.
    EXPECT_GE(frames_until([&] { return hand.x == 1100 && hand.y == 200; }, 200), 0);
}

TEST_F(Gadgets, a_lump_of_cheese_covers_whom_it_hits) {
    touch("obj_stickycheeseprojectile 800,300");
    // The order matters: cheesepepjump comes first, and cheesepep must follow within 120 frames.
    EXPECT_GE(frames_until_state(cheesepepjump, 60), 0);
    EXPECT_GE(frames_until_state(cheesepep, 120), 0) << "and down he comes";
}

}  // namespace

/*
 * Checks what happens when the player touches explosions, a sword in a stone and bombs, depending
 * on the state at that moment. Touches places an object on or near the player and runs a frame.
 * Where the state has to be exact, Act writes it during the frame, after which the touches are
 * tested.
 */
#include "game/enemies/framework/explosives.h"
#include "game/transformations/forms.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::bombgrab, actor_state::bombpepside, actor_state::bombpepup, actor_state::boxxedpepspin,
    actor_state::grabbed, actor_state::knightpep, actor_state::mach2, actor_state::normal, actor_state::punch;

namespace {

// Has the player do something in the middle of a frame, as its own move would: after that come the touches.
struct Act : Instance {
    OBJECT(Act, Instance)
    void step() override {
        // Writing the state before the frame would let the player's own move change it first. Act
        // then removes itself, so the state is forced once only.
        first<obj_player1>()->state = state;
        instance_destroy(*this);
    }
    actor_state state = normal;
};

struct Touches : Play {
    Touches() { enter(hall(20, 8)); }
    void touch_while(actor_state state) {
        instance_create<Act>(0, 0).state = state;
        frames(1);
    }
    // The offset counts from where the player is now, to the right and downwards; a player in
    // motion has left that spot by the time touches are tested.
    template <class T>
    T& touch(double dx = 0, double dy = 0) {
        return instance_create<T>(player().x + dx, player().y + dy);
    }
};

TEST_F(Touches, an_explosion_throws_players_away_from_its_middle) {
    struct Blast {
        double dx, dy;  // from the player
        bool in_air;
        actor_state state;
        // The player is turned away from the blast: one on the right gives -1. Zero means that the
        // facing is not checked.
        int facing;
    };
    // The two rows at 7 and 8 fix a limit on the ground: one pixel further aside and the player
    // stays normal.
    const Blast blasts[] = {{0, 20, true, bombpepup, 0},    {20, 5, true, bombpepside, -1},
                            {-20, 5, true, bombpepside, 1}, {7, 20, false, bombpepside, -1},
                            {8, 20, false, normal, 0},      {-20, 5, false, bombpepside, 1}};
    for (const Blast& blast : blasts) {
        SCOPED_TRACE(testing::Message()
                     << blast.dx << "," << blast.dy << (blast.in_air ? " in the air" : ""));
        enter(hall(20, 8));
        if (blast.in_air) {
            player().y -= 100;
            player().state = mach2;  // so that no landing changes it
            frames(1);
        }
        auto& explosion = touch<obj_bombexplosion>(blast.dx, blast.dy);
        // In the air the player moves by vsp before the touch, so the blast is shifted as far to
        // keep the offset of its row.
        explosion.y += blast.in_air ? player().vsp : 0;
        frames(1);
        EXPECT_EQ(player().state, blast.state);
        if (blast.facing != 0) {
            EXPECT_EQ(player().xscale, blast.facing);
        }
    }
}

TEST_F(Touches, a_sword_is_drawn_with_a_lunge_on_the_ground) {
    auto& stone = touch<obj_swordstone>();
    // Merely standing at the stone must not draw the sword.
    frames(2);
    EXPECT_EQ(player().state, normal);
    touch_while(punch);
    EXPECT_EQ(player().state, knightpep);
    EXPECT_GE(stone.image_index, 1);
}

TEST_F(Touches, a_bomb_is_grabbed_by_a_lunge_and_kicked_from_the_box) {
    auto& bomb = touch<obj_pizzagoblinbomb>();
    bomb.grabbable = false;
    touch_while(punch);
    EXPECT_NE(player().state, bombgrab);
    bomb.grabbable = true;
    touch_while(boxxedpepspin);
    EXPECT_EQ(bomb.vsp, -9);
    player().state = normal;  // and upright
    frames(1);
    // The kick has sent the bomb off, so it is put back on the player for the grab.
    bomb.x = player().x;
    bomb.y = player().y;
    touch_while(punch);
    EXPECT_EQ(player().state, bombgrab);
    EXPECT_EQ(bomb.state, grabbed);
    // Both sides must agree: the bomb is in grabbed and the player refers to this very bomb.
    EXPECT_EQ(player().bombgrabID.get(), &bomb);
}

TEST_F(Touches, a_flying_cannon_bomb_goes_off_at_the_player) {
    touch<obj_canongoblinbomb>();
    player().hurted = true;
    frames(1);
    EXPECT_FALSE(instance_exists<obj_canonexplosion>());
    // The bomb is still in contact, so the touch must count as soon as the player can be hurt
    // again.
    player().hurted = false;
    frames(1);
    EXPECT_TRUE(instance_exists<obj_canonexplosion>());
    EXPECT_FALSE(instance_exists<obj_canongoblinbomb>());
}

}  // namespace

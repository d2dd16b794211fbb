// What players shoot and throw, and what it breaks

#include "game/combat/projectiles.h"
#include "game/common/global.h"
#include "game/enemies/framework/baddie.h"
#include "game/enemies/framework/explosives.h"
#include "game/level_objects/blocks.h"
#include "game/player/player_sprites.h"
#include "game/progression/escape.h"
#include "game/transformations/shotgun.h"
#include "runtime/input.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using enum Character;

namespace {

struct Weapons : Play {
    // Describes one column of the given kind, stretched to seven times its height from y 32 down,
    // so nothing passes over or under it. The line break at the end lets several be joined:
    // wall_of("obj_solid", 640) gives "obj_solid 640,32 scale 1,7".
    static std::string wall_of(const char* kind, int x = 320) {
        return std::string(kind) + " " + std::to_string(x) + ",32 scale 1,7\n";
    }
    template <class Shot>
    Shot& fire() {
        // A little ahead of the player and below his origin. Tests that place something near him
        // have to count these 20 pixels in.
        return instance_create<Shot>(player().x + 20, player().y + 20);
    }
    // Tells whether any T is left after so many frames; frames_until is negative when the last one
    // never went. If there was none to begin with, the answer is false as well, so tests that rely
    // on it make one first.
    template <class T>
    bool lasts(int most = 100) {
        return frames_until([] { return !instance_exists<T>(); }, most) < 0;
    }
};

TEST_F(Weapons, bullets_go_through_what_breaks_and_end_at_walls) {
    enter(hall(20, 7, wall_of("obj_destroyable") + wall_of("obj_shotgunblock", 384)));
    // With is_solid off the bullet gets through both columns, at 320 and at 384. Left as it is
    // made, it ends at obj_shotgunblock, as the second hall shows.
    fire<obj_shotgunbullet>().is_solid = false;  // a revolver's
    EXPECT_FALSE(lasts<obj_shotgunbullet>());
    EXPECT_FALSE(instance_exists<obj_destroyable>());
    EXPECT_FALSE(instance_exists<obj_shotgunblock>());

    enter(hall(20, 7, wall_of("obj_shotgunblock")));
    fire<obj_shotgunbullet>();
    EXPECT_FALSE(lasts<obj_shotgunbullet>());
    EXPECT_TRUE(instance_exists<obj_shotgunblock>()) << "only shotguns break it";

    // The breakable column stands right behind the solid one, so it would fall if the bullet got
    // even one block too far.
    enter(hall(20, 7, wall_of("obj_solid") + wall_of("obj_destroyable", 352)));
    fire<obj_shotgunbullet>();
    EXPECT_FALSE(lasts<obj_shotgunbullet>());
    EXPECT_TRUE(instance_exists<obj_destroyable>());
}

TEST_F(Weapons, a_shot_reaches_whoever_stands_at_a_wall_or_close) {
    // The bullet starts 20 to the right of the player. At 4 away that is x 316, already past the
    // enemy's 300 and just short of the wall at 320; at 20 it is exactly on the enemy. The last
    // three differ by 10, so the bullet's steps fall on different places before the wall and none
    // may skip the enemy.
    for (const double away : {4, 20, 150, 160, 170}) {
        SCOPED_TRACE(away);
        enter(hall(20, 7, wall_of("obj_solid")));
        const Ref<Instance> enemy(instance_create(300, player().y, find_kind("obj_cheeseslime")));
        player().x = 300 - away;
        frames(2);
        fire<obj_shotgunbullet>();
        EXPECT_FALSE(lasts<obj_shotgunbullet>());
        EXPECT_FALSE(enemy);
    }
}

TEST_F(Weapons, a_pistol_is_too_weak_for_the_pillar) {
    for (const bool pistol : {true, false}) {
        enter(hall(20, 7, "obj_hungrypillar 320,200\n"));
        auto& bullet = fire<obj_shotgunbullet>();
        // The sprite is all that sets the two bullets apart, so whatever makes a pistol's bullet
        // has to give it this one.
        if (pistol) bullet.sprite_index = spr_rarividbullet;
        EXPECT_FALSE(lasts<obj_shotgunbullet>());
        EXPECT_EQ(instance_exists<obj_hungrypillar>(), pistol);
    }
}

TEST_F(Weapons, the_shotgun_fires_one_blast_or_five_pellets) {
    enter(hall(30, 7));
    scr_shotgunshoot(player());
    EXPECT_EQ(instance_number<obj_shotgunblast>(), 1);
    EXPECT_EQ(instance_number<obj_shotgunbullet>(), 1);
    // The bullet that does the harm is gone within 13 frames while the blast is still to be seen.
    // A maintainer who ties the two lifetimes together breaks this.
    EXPECT_FALSE(lasts<obj_shotgunbullet>(13)) << "the blast hits only at first";
    EXPECT_TRUE(instance_exists<obj_shotgunblast>());
    EXPECT_FALSE(lasts<obj_shotgunblast>(30));
    // The first bullet is gone by now, so all five counted belong to this call.
    scr_shotgunshootOLD(player());
    EXPECT_EQ(instance_number<obj_shotgunbullet>(), 5);
}

TEST_F(Weapons, dynamite_waits_for_its_fuse_a_second_press_or_a_touch) {
    const struct {
        const char* what;
        const char* thing;
        bool press;
        // Bounds, both included, for the frames until the explosion. The fuse and the press are
        // held to two or three frames, while a touch depends on the flight and gets a wide range.
        int from, to;
    } ends[] = {{"fuse", "", false, 119, 122},
                {"press", "", true, 30, 32},
                {"metal", "obj_metalblock", false, 5, 40},
                {"dough", "obj_bigspaceblock", false, 5, 40},
                {"a john", "obj_deadjohn1", false, 5, 40}};
    for (const auto& end : ends) {
        SCOPED_TRACE(end.what);
        enter(hall(60, 7, *end.thing ? wall_of(end.thing) : ""));
        player().character = V;
        auto& stick = instance_create<obj_dynamite>(player().x, player().y);
        stick.vsp = -6;
        // The stick is made here rather than thrown, so the player's link to it has to be set by
        // hand.
        player().dynamite_inst = stick;
        const int passed = frames_until(
            [&, frame = 0]() mutable {
                if (end.press && ++frame == 30) hold(shoot);
                return instance_exists<obj_dynamiteexplosion>();
            },
            200);
        // Done in every case, pressed or not, so that no key stays down into the next one.
        release(shoot);
        EXPECT_GE(passed, end.from);
        EXPECT_LE(passed, end.to);
        if (*end.thing) {
            frames(2);
            EXPECT_FALSE(instance_exists<obj_metalblock>());
        }
    }
}

TEST_F(Weapons, dynamite_flies_also_when_another_move_begins_with_its_throw) {
    for (const Key other : {attack, slap}) {
        enter(hall(60, 7));
        player().character = V;
        // The other key is down while shoot is tapped, so two moves want to begin together and the
        // throw must not be lost.
        hold(other);
        tap(shoot);
        release(other);
        EXPECT_TRUE(instance_exists<obj_dynamite>());
    }
}

TEST_F(Weapons, dynamite_lies_still_in_a_low_passage) {
    enter(hall(20, 6, "obj_solid 160,160 scale 8,1"));
    player().x = 300;
    auto& stick = instance_create<obj_dynamite>(player().x, player().y);
    stick.movespeed = 0;
    // Time to settle; only then are side and height taken as the values to keep.
    frames(10);
    const double side = stick.image_xscale, y = stick.y;
    for (int i = 0; i < 20; ++i) {
        frames(1);
        // Looked at after every single frame, because a stick that flips over and back would pass
        // a comparison made only at the end.
        ASSERT_TRUE(stick.image_xscale == side && stick.y == y) << "it twitched";
    }
}

TEST_F(Weapons, nobody_but_a_player_sets_dynamite_off_by_a_key) {
    enter(hall(60, 7));
    auto& stick = instance_create<obj_dynamite>(player().x + 100, player().y);
    // The stick belongs to an enemy here, so the player's key isn't its owner's.
    stick.playerid = instance_create<obj_baddie>(player().x + 600, player().y);
    stick.movespeed = 0;
    tap(shoot);
    // Far below the fuse's 119 frames or so, so an explosion in this time could only come from the
    // key.
    frames(30);
    EXPECT_FALSE(instance_exists<obj_dynamiteexplosion>());
}

TEST_F(Weapons, an_explosion_launches_who_holds_jump_and_hurts_nobody) {
    enter(hall(30, 14));
    instance_create<obj_dynamiteexplosion>(player().x, player().y);
    frames(3);
    // Nobody holds jump yet, so the first explosion must leave the player's state alone.
    EXPECT_EQ(player().state, actor_state::normal);
    auto& partner = *first<obj_player2>();
    global.coop = true;
    partner.x = player().x + 20;
    partner.y = player().y;
    partner.state = actor_state::normal;
    hold(jump);
    // The partner has keys of his own; hold() above presses only the first player's.
    input::press_key(global.keysN.key_jump);
    frames(1);
    instance_create<obj_dynamiteexplosion>(player().x, player().y);
    frames(1);
    // Negative is upwards, so both must rise faster than 18 a frame.
    EXPECT_LT(player().vsp, -18);
    EXPECT_LT(partner.vsp, -18);
    EXPECT_EQ(player().state, actor_state::jump);
    EXPECT_EQ(player().sprite_index, player().spr_jump) << "not as the V character, whose dynamite it is";
    EXPECT_FALSE(lasts<obj_dynamiteexplosion>(40));
}

TEST_F(Weapons, smoke_breaks_nothing) {
    enter(hall(30, 7));
    auto& blast = instance_create<obj_playerexplosion>(player().x + 200, player().y);
    // Sets the blast to a late picture, when only smoke is left. The block is made a frame
    // afterwards, so it never meets the earlier pictures, which do break things.
    blast.image_index = 9.6;
    frames(1);
    instance_create<obj_destroyable>(player().x + 200, player().y);
    frames(2);
    EXPECT_TRUE(instance_exists<obj_destroyable>());
}

TEST_F(Weapons, a_kicked_bomb_flies_through_blocks_up_to_a_wall) {
    enter(hall(30, 7, wall_of("obj_destroyable") + wall_of("obj_solid", 640)));
    auto& bomb = instance_create<obj_playerbomb>(player().x, player().y);
    bomb.kick = true;
    bomb.movespeed = 15;
    EXPECT_FALSE(lasts<obj_playerbomb>(60));
    ASSERT_TRUE(instance_exists<obj_playerexplosion>());
    EXPECT_FALSE(instance_exists<obj_destroyable>());
    // The wall begins at 640, so the bomb must have come within 80 pixels of it, well past the
    // column at 320 that it broke on its way.
    EXPECT_GT(first<obj_playerexplosion>()->x, 560);
}

TEST_F(Weapons, lobbed_bombs_lie_still_and_go_off_together) {
    enter(hall(40, 7));
    auto& bomb = instance_create<obj_bomb>(player().x + 100, player().y);
    bomb.hsp = 10;
    bomb.vsp = -8;
    // Waits for the throw to run out; a bomb that slid on for ever would fail here.
    ASSERT_GE(frames_until([&] { return bomb.hsp == 0; }, 90), 0);
    const double landed = bomb.x;
    auto& second = instance_create<obj_bomb>(landed + 60, bomb.y);
    frames(5);
    EXPECT_EQ(bomb.x, landed);
    // Only the second bomb's countdown is cut short. That the first, 60 pixels away, is gone
    // within the same two frames shows that one sets off the other.
    second.countdown = 0.5;
    frames(2);
    EXPECT_EQ(instance_number<obj_bomb>(), 0);
    EXPECT_EQ(instance_number<obj_bombexplosion>(), 2);
}

}  // namespace

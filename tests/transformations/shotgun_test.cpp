/*
 * Covers how a shotgun is taken, fired, carried and lost, and the pistol and the coin machine
 * besides. Tests get the gun either by a real grab with take_gun or at once with arm, which sets
 * the flag shotgunAnim and a state. After that they watch states, shots and the names of the
 * sprites shown. The flag is what tells whether he is armed, while the state tells which set of
 * moves he is using.
 */
#include "game/transformations/shotgun.h"

#include <algorithm>

#include "game/combat/projectiles.h"
#include "game/common/global.h"
#include "game/level_objects/blocks.h"
#include "game/player/character.h"
#include "game/player/moves.h"
#include "game/progression/escape.h"
#include "game/transformations/rider.h"
#include "runtime/log.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using enum Character;

namespace {

using actor_state::normal, actor_state::pistol, actor_state::pistolaim, actor_state::shotgun,
    actor_state::shotguncrouch, actor_state::shotguncrouchjump, actor_state::shotgundash,
    actor_state::shotgunfreefall, actor_state::shotgunjump, actor_state::shotgunshoot;

struct Shotguns : Play {
    // Waits for the gun and for the normal state together, because the flag alone could be set
    // while the grab is still playing. Extra things go into the same hall.
    void take_gun(const std::string& things = "") {
        enter(hall(40, 9, "obj_shotgun 160,270\n" + things));
        tap(slap);
        frames_until([&] { return player().shotgunAnim && player().state == normal; }, 100);
    }
    // Skips the pickup, so the hall holds no gun. The frame at the end lets the given state run
    // once before the test looks at it.
    void arm(actor_state state) {
        enter(hall(40, 9));
        player().shotgunAnim = true;
        player().state = state;
        show(player(), player().spr_shotgunidle);
        frames(1);
    }
};

TEST_F(Shotguns, are_grabbed_used_and_lost) {
    take_gun("obj_shotgunblock 352,256\nobj_metaldetector 700,192");
    ASSERT_TRUE(player().shotgunAnim);
    EXPECT_FALSE(instance_exists<obj_shotgun>());
    EXPECT_GT(global.combotime, 50);

    player().x = 270;
    // He stands at 270, and the blast has to reach the block at 352.
    tap(shoot);
    EXPECT_EQ(player().state, shotgunshoot);
    frames(3);
    EXPECT_FALSE(instance_exists<obj_shotgunblock>());
    EXPECT_GT(frames_until_state(normal, 60), 0);

    // Setting him down at the detector at 700 takes the gun away without a walk there.
    player().x = 730;
    frames(2);
    EXPECT_FALSE(player().shotgunAnim);
}

TEST_F(Shotguns, are_not_taken_in_passing) {
    enter(hall(40, 9, "obj_shotgun 160,270"));
    hold(right);
    frames(60);
    EXPECT_TRUE(instance_exists<obj_shotgun>());
    EXPECT_FALSE(player().shotgunAnim);
}

TEST_F(Shotguns, lie_there_until_both_players_have_one) {
    enter(hall(40, 9, "obj_shotgun 160,270"));
    global.coop = true;
    auto& partner = *first<obj_player2>();
    partner.x = player().x;
    partner.state = normal;
    // The gun must still lie there when the second one's turn comes and vanish only after it.
    for (obj_player* taker : std::initializer_list<obj_player*>{&player(), &partner}) {
        ASSERT_TRUE(instance_exists<obj_shotgun>());
        taker->x = first<obj_shotgun>()->x;
        taker->y = first<obj_shotgun>()->y;
        taker->state = actor_state::grabdash;
        frames(1);
        EXPECT_TRUE(taker->shotgunAnim);
        // Moves the first taker off the gun, so that he doesn't take part in the second grab.
        taker->x = 600;
    }
    EXPECT_FALSE(instance_exists<obj_shotgun>());
}

TEST_F(Shotguns, start_their_war_only_once) {
    for (Character character : {P, V}) {
        enter(hall(20, 9));
        // Clears a timer left by the pass before, or the count of one below would prove nothing
        // about this character.
        with<obj_wartimer>([](obj_wartimer& timer) { instance_destroy(timer); });
        player().character = character;
        room::add(read_room("room war_1\nsize 960x540\nthings\nobj_shotgun 300,300\n"));
        room::go_to(Room("war_1"));
        frames(2);
        // Takes the gun out of the way where the character left it lying; the restart must not
        // bring it back.
        if (auto* gun = first<obj_shotgun>()) instance_destroy(*gun);
        ASSERT_EQ(instance_number<obj_wartimer>(), 1) << character;
        EXPECT_GE(first<obj_wartimer>()->seconds, 39);
        room::restart();
        frames(2);
        EXPECT_FALSE(instance_exists<obj_shotgun>());
        // One, not two: entering the room again keeps the running timer and starts no other.
        EXPECT_EQ(instance_number<obj_wartimer>(), 1) << character;
    }
}

TEST_F(Shotguns, kick_back_and_can_be_fired_again_at_the_end_of_a_shot) {
    arm(normal);
    tap(shoot);
    const double start = player().x;
    hold(left);
    frames(10);
    EXPECT_LT(player().x, start);
    EXPECT_EQ(player().xscale, 1) << "it faces what it shot at";
    EXPECT_EQ(instance_number<obj_shotgunblast>(), 1);
    // Waits for the last three pictures of the shot, where a new one is accepted before the pose
    // has ended.
    frames_until([&] { return player().image_index > player().image_number() - 3; }, 60);
    tap(shoot);
    EXPECT_EQ(player().state, shotgunshoot);
    // The state was shotgunshoot before the tap as well, so only a pose back at its first picture
    // proves a second shot.
    EXPECT_LT(player().image_index, 1);
    release(left);
}

TEST_F(Shotguns, hit_what_lies_below_a_jumper) {
    for (Character character : {P, N, W}) {
        arm(normal);
        player().state = actor_state::jump;
        player().character = character;
        player().x = 320;
        player().y = 170;
        player().grounded = false;
        // The block is put under him after he is in the air, with its top 86 pixels below his y.
        instance_create<obj_shotgunblock>(288, 256);
        tap(down);
        frames(8);
        EXPECT_FALSE(instance_exists<obj_shotgunblock>()) << character;
    }
}

TEST_F(Shotguns, stay_in_the_hands_of_who_slams_down) {
    arm(normal);
    hold(jump);
    frames(12);
    tap(down);
    release(jump);
    int frame = 0, unarmed = 0;
    for (; state() != normal && frame < 200; ++frame) {
        frames(1);
        // Adds one for each frame whose sprite doesn't have shotgun in its name, so even a single
        // frame without the gun fails the test.
        unarmed += looks_of(player()).name().find("shotgun") == std::string::npos;
    }
    EXPECT_LT(frame, 200);
    EXPECT_EQ(unarmed, 0);
}

TEST_F(Shotguns, have_a_walk_that_never_becomes_a_run) {
    arm(shotgun);
    hold(right);
    double fastest = 0;
    for (int i = 0; i < 60; ++i) {
        frames(1);
        // Keeps the highest speed of the 60 frames; it has to reach 7 but stay under 8.
        fastest = std::max(fastest, player().hsp);
    }
    EXPECT_LT(fastest, 8);
    EXPECT_GE(fastest, 7);
    release(right);
}

TEST_F(Shotguns, have_moves_of_their_own) {
    arm(shotgun);
    hold(jump);
    frames(12);
    EXPECT_EQ(player().state, shotgunjump);
    hold(down);
    // Down is held as well, so the slap in the air becomes the plunge, which fires three bullets.
    tap(slap);
    EXPECT_EQ(player().state, shotgunfreefall);
    EXPECT_EQ(instance_number<obj_shotgunbullet>(), 3);
    release(jump);
    release(down);
    EXPECT_GT(frames_until_state(shotgun, 200), 0);
    hold(down);
    frames(3);
    EXPECT_EQ(player().state, shotguncrouch);
    tap(jump);
    EXPECT_EQ(player().state, shotguncrouchjump);
    release(down);
    EXPECT_GT(frames_until_state(shotgun, 200), 0);
    // Attack alone starts the dash: no direction is held, and he still moves at 10.
    hold(attack);
    frames(5);
    EXPECT_EQ(player().state, shotgundash);
    EXPECT_EQ(player().hsp, 10);
    release(attack);
    frames(1);
    EXPECT_EQ(player().state, shotgun);
}

TEST_F(Shotguns, cost_four_coins_at_the_machine) {
    enter(hall(20, 6, "obj_weaponmachine 80,64"));
    const auto bump = [&] {
        tap(jump);
        hold(jump);
        frames(60);
        release(jump);
    };
    global.pizzacoin = 3;
    // With 3 coins the machine must stay. With 5 it goes and leaves 5 - 4 = 1.
    bump();
    EXPECT_TRUE(instance_exists<obj_weaponmachine>());
    global.pizzacoin = 5;
    bump();
    EXPECT_FALSE(instance_exists<obj_weaponmachine>());
    EXPECT_EQ(global.pizzacoin, 1);
}

TEST_F(Shotguns, leave_room_for_a_pistol) {
    // Held before arm, because arm already runs a frame and he has to be aiming still after it.
    hold(up);
    arm(pistolaim);
    EXPECT_EQ(player().state, pistolaim);
    tap(shoot);
    EXPECT_EQ(player().state, pistol);
    EXPECT_TRUE(player().shoot);
    release(up);
    EXPECT_GT(frames_until_state(normal, 60), 0);
}

TEST_F(Shotguns, are_seen_in_the_hands_of_whoever_has_one) {
    take_gun();
    for (const Character who : {W, Q, TF}) {
        player().character = who;
        // Loads the sprites of the new character, which changing the field alone wouldn't do.
        scr_characterspr(player());
        frames(2);
        EXPECT_NE(looks_of(player()).name().find("shotgun"), std::string::npos) << who;
    }
}

}  // namespace

/*
 * Checks when effect objects end and how they follow the player, the combo and the room. The tests
 * enter a hall, create an effect or set the state that calls for one, and then run frames or a
 * single step by hand. Since many of these objects destroy themselves, a Ref is kept wherever the
 * end is awaited, and the plain reference is read only while the object is there. Two tests change
 * rooms to see what is kept and what is dropped.
 */
#include "game/effects/effect_objects.h"

#include <set>

#include "game/common/rooms.h"
#include "game/enemies/framework/baddie.h"
#include "runtime/room.h"
#include "tests/presentation/stage.h"

using enum Character;

namespace {

using EffectObjects = Stage;

TEST_F(EffectObjects, pieces_fly_until_they_are_outside_the_room) {
    enter_hall();
    auto& piece = instance_create<obj_baddiegibs>(1500, 300);
    Ref<obj_baddiegibs> still = piece;
    piece.hsp = 0;
    piece.vsp = -10;
    const double frame = piece.image_index, angle = piece.image_angle;
    frames(30);
    // Gravity adds 0.4 a frame: -10 + 30 * 0.4 = 2.
    EXPECT_NEAR(piece.vsp, 2, 1e-9);
    EXPECT_LT(piece.y, 300);
    frames(30);
    // At the same rate the speed would be 14 after 60 frames, so a value below 12.4 shows that it
    // stops growing on the way.
    EXPECT_LT(piece.vsp, 12.4);
    EXPECT_EQ(piece.image_index, frame);
    EXPECT_EQ(piece.image_angle, angle);
    EXPECT_FALSE(view().x + view().width > piece.x);  // nobody sees it, and it falls on
    EXPECT_NE(frames_until([&] { return !still; }, 60), -1);
}

TEST_F(EffectObjects, armour_flies_off_behind_the_player) {
    enter_hall();
    for (double facing : {1.0, -1.0}) {
        player().xscale = facing;
        const auto& piece = instance_create<obj_knightdebris>(600, 300);
        // Multiplying by the facing lets one check serve both sides: facing right needs an hsp of
        // -4 or less, facing left one of 4 or more.
        EXPECT_LE(piece.hsp * facing, -4);
        EXPECT_EQ(piece.image_xscale, facing);
    }
}

TEST_F(EffectObjects, an_effect_lasts_as_long_as_the_move_it_belongs_to) {
    enter_hall();
    obj_player1& runner = player();
    // Runs just the effect's own step and no whole frame, so the state and speeds set on the
    // runner still stand when the effect looks at them.
    const auto lasts = [&](auto& effect) {
        effect.playerid = runner;
        const Ref<Instance> still = effect;
        effect.step();
        return bool(still);
    };
    runner.state = actor_state::mach3;
    runner.hsp = runner.movespeed = 12;
    EXPECT_TRUE(lasts(instance_create<obj_speedlines>(0, 0)));
    EXPECT_TRUE(lasts(instance_create<obj_chargeeffect>(0, 0)));
    EXPECT_FALSE(lasts(instance_create<obj_superslameffect>(0, 0)));
    // The state is still mach3 here, so it is the missing speed alone that ends the lines.
    runner.hsp = 0;
    EXPECT_FALSE(lasts(instance_create<obj_speedlines>(0, 0)));

    runner.state = actor_state::normal;
    EXPECT_FALSE(lasts(instance_create<obj_chargeeffect>(0, 0)));
    global.stylethreshold = 2;
    EXPECT_TRUE(lasts(instance_create<obj_angrycloud>(0, 0)));
    global.stylethreshold = 1;
    EXPECT_FALSE(lasts(instance_create<obj_angrycloud>(0, 0)));
}

TEST_F(EffectObjects, the_charge_aura_suits_the_character) {
    enter_hall();
    player().state = actor_state::mach3;
    auto& aura = instance_create<obj_chargeeffect>(0, 0);
    player().character = V;
    aura.step();
    EXPECT_EQ(aura.x, player().x + 18 * player().xscale);
    EXPECT_EQ(aura.paletteselect, 4);
    player().character = W;
    aura.step();
    // Hidden is not ended: the aura turns invisible but has to stay awake.
    EXPECT_FALSE(aura.visible);
    EXPECT_TRUE(aura.awake());
}

TEST_F(EffectObjects, the_charge_of_a_super_attack_ends_with_the_combo) {
    enter_hall();
    player().supercharged = true;
    player().supercharge = 10;
    global.combotime = 5;
    // Nothing here creates the effect by hand. It has to come from the supercharged player within
    // these two frames.
    frames(2);
    EXPECT_TRUE(instance_exists<obj_superchargeeffect>());
    global.combotime = 0;
    frames(2);
    EXPECT_FALSE(instance_exists<obj_superchargeeffect>());
    EXPECT_FALSE(player().supercharged);
}

TEST_F(EffectObjects, a_drop_falls_from_the_ceiling_to_the_floor) {
    enter_hall();
    auto& drop = instance_create<obj_drip>(600, 32);
    const Ref<obj_drip> still = drop;
    double lowest = 0;
    EXPECT_NE(frames_until([&] {
                  // The drop may be read only while it exists, so this keeps its last height from
                  // before it ended.
                  if (still) lowest = drop.y;
                  return !still;
              }),
              -1);
    EXPECT_GT(lowest, 580);
}

TEST_F(EffectObjects, remains_lie_where_they_fell_when_the_players_come_back) {
    enter_hall();
    instance_create<obj_baddietombcontroller>(0, 0);
    create_baddiegibsticks(600, 400);
    frames(120);
    create_baddiegibsticks(900, 200);  // still in the air when they leave
    frames(2);
    // This is the height of the stick that has had 122 frames to land. After the return both must
    // lie here, even the one that was left in the air.
    const double floor = first<obj_baddiegibsstick>()->y;
    room::add(read_room("room elsewhere\nsize 960x540\nthings\nobj_doorA 100,100\n"));
    room::go_to(Room("elsewhere"));
    frames(2);
    EXPECT_FALSE(instance_exists<obj_baddiegibsstick>());

    room::go_to(Room("test_room"));
    frames(2);
    std::set<double> places;
    with<obj_baddiegibsstick>([&](const obj_baddiegibsstick& remains) {
        places.insert(remains.x);
        EXPECT_EQ(remains.y, floor);
        EXPECT_TRUE(remains.on_last_frame());
    });
    EXPECT_EQ(places, (std::set<double>{600, 900}));

    frames(60);
    // Remains that were put back must not be entered a second time while they lie there;
    // destroying one then takes out its entry.
    EXPECT_EQ(global.baddietomb.size(), 2u);
    instance_destroy(*first<obj_baddiegibsstick>());
    EXPECT_EQ(global.baddietomb.size(), 1u);
}

TEST_F(EffectObjects, a_war_that_is_lost_ends_in_more_and_more_explosions) {
    enter_hall();
    room::add(read_room("room timesuproom\nsize 960x540\nthings\nobj_doorA 100,100\n"));
    instance_create<obj_timesupwar>(0, 0);
    room::go_to(timesuproom);
    frames(1);
    std::vector<int> bursts;
    int explosions = 0;
    for (int frame = 1; frame <= 120; ++frame) {
        frames(1);
        // The highest order among the explosions stands for the newest one. Counting them would
        // not do, because old ones end while new ones begin. Several in the same frame make one
        // burst.
        int now = 0;
        with<obj_explosioneffect>(
            [&](const obj_explosioneffect& one) { now = std::max(now, int(one.order())); });
        if (now > explosions) bursts.push_back(frame);
        explosions = now;
    }
    ASSERT_GE(bursts.size(), 4u);
    // Each pause is two frames shorter than the one before: 28, 26, 24.
    EXPECT_EQ(bursts[1] - bursts[0], 28);
    EXPECT_EQ(bursts[2] - bursts[1], 26);
    EXPECT_EQ(bursts[3] - bursts[2], 24);

    room::go_to(Room("test_room"));
    frames(2);
    EXPECT_FALSE(instance_exists<obj_timesupwar>());
}

TEST_F(EffectObjects, effects_without_a_rule_of_their_own_end_with_their_animation) {
    enter_hall();
    // Only kinds directly below OneShot are taken; a kind derived from one of those is not created
    // here.
    for (Kind kind : all_kinds())
        if (kind->parent == kind_of<OneShot> && kind != kind_of<obj_zavozoanim>)
            instance_create(600, 300, kind);
    instance_create<obj_bubbles>(600, 300);
    instance_create<obj_piranneapplewater>(600, 300);
    // Without this check the test would also pass if the loop had found no kinds at all.
    EXPECT_GT(instance_number<OneShot>(), 20);
    frames(120);
    EXPECT_EQ(instance_number<OneShot>(), 0);
    EXPECT_FALSE(instance_exists<obj_bubbles>());
    EXPECT_FALSE(instance_exists<obj_piranneapplewater>());
}

}  // namespace

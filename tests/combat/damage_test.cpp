/*
 * Calls scr_hurtplayer directly and checks what a blow does to the player's state, points, combo
 * time and direction of flight. State, points and sprite are read straight after the call; a speed
 * is read one frame later, when the new state has run. A blow leaves the player protected for a
 * while, so loops that hurt him again first reset his state and hurted.
 */
#include "game/combat/attacks.h"
#include "game/common/global.h"
#include "game/effects/effect_objects.h"
#include "game/player/character.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

using enum actor_state;

struct Damage : Play {
    // Runs anew for each test, as the framework builds a fresh fixture, but not for each round of
    // a loop inside one.
    Damage() { enter(hall(20, 9)); }
};

TEST_F(Damage, throws_the_player_back_and_takes_points) {
    global.collect = 500;
    global.stylethreshold = 3;
    global.combotime = 60;
    scr_hurtplayer(player());
    EXPECT_EQ(player().state, hurt);
    // At a stylethreshold of 3 the blow costs 200 of the 500 points, and 25 of the 60 combo time.
    EXPECT_EQ(global.collect, 300);
    EXPECT_EQ(global.combotime, 35);
    EXPECT_EQ(instance_number<obj_pizzaloss>(), 10);

    scr_hurtplayer(player());
    EXPECT_EQ(global.collect, 300) << "it has just been hurt";
}

TEST_F(Damage, never_leaves_less_than_nothing) {
    global.collect = 30;
    scr_hurtplayer(player());
    EXPECT_EQ(global.collect, 0);
    // The 30 points are less than the cost, so the total stops at 0 and no pieces are scattered.
    EXPECT_FALSE(instance_exists<obj_pizzaloss>());
}

TEST_F(Damage, depends_on_what_the_player_does) {
    // Each row sets up one condition and names the state expected after the blow. A grabdash is
    // spared while flash is set and hurt without it; hurted spares normal but not cheesepep.
    const struct {
        actor_state state;
        bool flash, hurted, cutscene;
        actor_state after;
    } cases[] = {
        {grabdash, true, false, false, grabdash},  {grabdash, false, false, false, hurt},
        {taunting, false, false, false, taunting}, {hitstop, false, false, false, hitstop},
        {ghost, false, false, false, ghost},       {knightpep, false, false, false, knightpep},
        {bombpep, false, false, false, bombpep},   {normal, false, true, false, normal},
        {cheesepep, false, true, false, hurt},     {normal, false, false, true, normal},
    };
    for (const auto& each : cases) {
        // All four fields are written in each round, because the row before may have left the
        // player hurt and protected.
        player().state = each.state;
        player().flash = each.flash;
        player().hurted = each.hurted;
        player().cutscene = each.cutscene;
        scr_hurtplayer(player());
        EXPECT_EQ(player().state, each.after) << "in state " << int(each.state);
    }
}

TEST_F(Damage, spares_riders_in_scenes_too) {
    player().isrozudev = true;
    // The scene comes first since it spares him. The blow outside it lands, and hurted is not
    // reset in this loop.
    for (const bool scene : {true, false}) {
        player().state = gottreasure;
        player().cutscene = scene;
        scr_hurtplayer(player());
        EXPECT_EQ(player().state, scene ? gottreasure : ratmounthurt);
    }
}

TEST_F(Damage, is_taken_by_a_shield_once_even_while_the_player_blinks) {
    player().pizzashield = true;
    player().hurted = true;
    // The points are set to show that the shield pays for the whole blow, although hurted alone
    // would already have spared him.
    global.collect = 500;
    scr_hurtplayer(player());
    EXPECT_EQ(player().state, bump);
    EXPECT_FALSE(player().pizzashield);
    EXPECT_EQ(global.collect, 500);
}

TEST_F(Damage, from_behind_throws_the_player_ahead) {
    auto& source = instance_create<obj_bangeffect>(0, 0);
    for (const double side : {1, -1}) {
        player().state = normal;
        player().hurted = false;
        source.image_xscale = side;
        scr_hurtplayer(player(), source);
        // A source that faces the same way as the player has struck from behind. With both at 1 he
        // gets spr_hurtjump; with the source at -1, spr_hurt.
        EXPECT_EQ(player().sprite_index, side == player().xscale ? player().spr_hurtjump : player().spr_hurt);
    }
}

TEST_F(Damage, of_an_aimed_shot_throws_the_player_along_with_it) {
    const double place = player().x;
    for (const char* kind : {"obj_noisegoblin_arrow", "obj_bazooka", "obj_whoophand"})
        for (const double side : {-1, 1}) {
            SCOPED_TRACE(std::string(kind) + (side < 0 ? " from the left" : " from the right"));
            // Each hit moves him, so he is put back before the next shot is placed 90 pixels to
            // one side.
            player().x = place;
            player().state = normal;
            player().hurted = false;
            const Ref<Instance> shot = instance_create(place + side * 90, player().y, find_kind(kind));
            ASSERT_NE(frames_until_state(hurt), -1);
            frames(1);
            // A shot from the left has side -1, which gives +8: on to the right, the way the shot
            // was going.
            EXPECT_EQ(player().hsp, -side * 8);
            if (shot) instance_destroy(*shot);  // some end with the hit
        }
}

TEST_F(Damage, throws_everybody_away_from_who_hit_him_from_behind) {
    for (const Character character : all_characters) {
        SCOPED_TRACE(name_of(character));
        player().character = character;
        // The sprites follow the character only when they are loaded again, so this comes after
        // the change.
        scr_characterspr(player());
        player().state = normal;
        player().hurted = false;
        player().xscale = 1;
        // He faces right and the source is 20 pixels to his left, so it is behind him and a
        // positive speed leads away from it.
        scr_hurtplayer(player(), instance_create<obj_bangeffect>(player().x - 20, player().y));
        frames(1);
        EXPECT_GT(player().hsp, 0);
    }
}

}  // namespace

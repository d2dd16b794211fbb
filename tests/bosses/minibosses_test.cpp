// Minibosses, fought with keys as players press them

#include <cmath>

#include "game/bosses/minibosses/satellite.h"
#include "game/common/global.h"
#include "game/player/character.h"
#include "game/player/reset.h"
#include "game/transformations/rider.h"
#include "runtime/input.h"
#include "tests/player/hall.h"
#include "tests/route.h"

namespace {

ROOM(playground_elites);
ROOM(playground_satellite);
ROOM(strongcold_miniboss);

struct Minibosses : Route {
    // Looks a kind up by its name, so a test need not know the type. Null, and so false, when
    // there is none.
    static const Instance* any(const char* kind) { return first(find_kind(kind)); }

    // A trip to another room and back. What is there again afterwards, and what is not, shows what
    // the game remembers of the room.
    void come_back_to(Room room) {
        room::go_to(playground_elites);
        frames(2);
        room::go_to(room);
        frames(2);
    }
};

TEST_F(Minibosses, satellite_keeps_the_door_shut_until_somebody_hits_it) {
    play_from(playground_satellite);
    player().x = 1266;
    go("10 U30");
    EXPECT_EQ(room::current(), playground_satellite);
    come_back_to(playground_satellite);

    go("30 R>460 RJ12 R20 K20");
    EXPECT_FALSE(any("obj_noisesatellite"));
    EXPECT_EQ(state(), actor_state::bossintro);
    EXPECT_GE(frames_until_state(actor_state::normal, 200), 100) << "a pose";
    go("R>1260 10 U!");
    EXPECT_EQ(room::current(), playground_elites);
    come_back_to(playground_satellite);
    EXPECT_TRUE(any("obj_noisesatellite"));
}

TEST_F(Minibosses, satellite_gets_up_when_taunted_and_can_be_thrown) {
    play_from(playground_satellite);
    auto& satellite = *first<obj_noisesatellite>();
    go("30 R>640");
    hands.hold("");
    // Left alone for 300 frames the satellite is still stunned, so it is the taunt that rouses it.
    frames(300);
    EXPECT_EQ(satellite.state, actor_state::stun);
    tap(taunt);
    EXPECT_GE(frames_until([&] { return satellite.state == actor_state::walk; }, 60), 0);
    ASSERT_GE(frames_until_state(actor_state::normal, 120), 0);
    go("RG12");
    EXPECT_EQ(satellite.state, actor_state::stun) << "the first slap only lays it low";
    // The plain reference goes stale when the satellite breaks, so the conditions below ask this
    // one before or instead of reading it.
    const Ref<Instance> there(satellite);
    go("60");
    hold(satellite.x > player().x ? right : left);
    frames(10);
    tap(slap);
    ASSERT_GE(frames_until([&] { return satellite.state == actor_state::grabbed; }, 60), 0);
    frames(30);
    tap(slap);
    EXPECT_GE(frames_until([&] { return there && satellite.thrown; }, 30), 0) << "the blow doesn't break it";
    EXPECT_GE(frames_until([&] { return !there; }, 120), 0) << "but where it lands it does";
}

TEST_F(Minibosses, satellite_falls_to_who_has_blows_of_his_own) {
    struct {
        Character character;
        bool rides;
        Key blow;
    } const cases[] = {
        {Character::M, false, attack}, {Character::P, true, slap}, {Character::V, false, shoot}};
    // The character is set first and his sprites after it. rides is passed on even when it is
    // false, so that the last one does not keep the rat of the case before him.
    for (const auto& [character, rides, blow] : cases) {
        play_from(playground_satellite);
        player().character = character;
        scr_characterspr(player());
        put_on_rat(player(), rides);
        player().x = 660;
        hold(right);
        hold(blow);
        EXPECT_GE(frames_until([] { return !any("obj_noisesatellite"); }, 60), 0) << character;
        // The keys were held and not tapped, so they would still be down in the next case.
        input::forget_all();
    }
}

TEST_F(Minibosses, dragon_falls_to_junk_and_leaves_a_key) {
    const Room lair("test_room");
    enter(R"(
        #########################
        #                       #
        #                       #
        #                       #
        #                       #
        #                       #
        #                       #
        #                       #
        # A                     #
        #########################
        things
        obj_junk 240,242
        obj_cheesedragon 660,178 lastform=1)");
    go("R>180 RG10 R20 RG10 1");
    EXPECT_GE(frames_until([&] { return !any("obj_cheesedragon"); }, 60), 0);
    come_back_to(lair);
    EXPECT_FALSE(any("obj_cheesedragon"));
    const Instance* key = any("obj_giantkey");
    ASSERT_TRUE(key) << "it waits for who has left it";
    player().x = double(key->x);
    EXPECT_GE(frames_until_state(actor_state::gottreasure, 90), 0);
    EXPECT_GE(frames_until_state(actor_state::normal, 200), 100);
    EXPECT_FALSE(any("obj_giantkey"));
    come_back_to(lair);
    EXPECT_FALSE(any("obj_giantkey"));
}

TEST_F(Minibosses, dragon_flies_away_where_it_still_can) {
    enter(R"(
        ####################
        #                  #
        #                  #
        #                  #
        #                  #
        # A                #
        ####################
        things
        obj_cheesedragon 420,82)");
    // Unlike the dragon above, this one is placed without lastform=1. Junk made right on top of it
    // is used up, yet the dragon stays, leaves after 200 frames or more, and drops no key.
    instance_create(420, 82, find_kind("obj_junk"));
    frames(2);
    EXPECT_FALSE(any("obj_junk"));
    ASSERT_TRUE(any("obj_cheesedragon"));
    EXPECT_GE(frames_until([&] { return !any("obj_cheesedragon"); }), 200);
    EXPECT_FALSE(any("obj_giantkey"));
}

TEST_F(Minibosses, dragon_breathes_twice_before_it_shuts_its_mouth) {
    enter(hall(20, 5, "obj_cheesedragon 500,82"));
    const Instance& dragon = *any("obj_cheesedragon");
    const auto breathes = [&] { return Sprite(dragon.sprite_index).name() == "spr_cheesedragon_flames"; };
    ASSERT_GE(frames_until(breathes), 0);
    // Waits for the mouth to shut. The result is not checked, as the count below decides: two
    // breaths have left two flames, both still in the room.
    frames_until([&] { return !breathes(); });
    EXPECT_EQ(find_kind("obj_cheesedragonflames")->instances.size(), 2u);
}

// Runs at the box with the Zevod in it, jumps if it stands higher, and strikes when it is near.
struct Presents : Minibosses {
    // The boxes are all of one kind, and the name of the sprite tells which of them holds the
    // Zevod. Null while he is in none, and then fight() presses nothing.
    static const Instance* zevod() {
        const Instance* box = nullptr;
        with(find_kind("obj_presentbox"), [&](const Instance& each) {
            if (Sprite(each.sprite_index).name().starts_with("spr_presentnoise")) box = &each;
        });
        return box;
    }
    void fight(Key strike) {
        int frame = 0;
        for (; frame < 6000 && any("obj_presentbox"); ++frame) {
            // Keys are let go at the start of each round and chosen anew, so one that is not
            // chosen again is up in the frame that follows.
            input::forget_all();
            if (const Instance* box = zevod()) {
                const double ahead = box->x - player().x;
                const bool above = box->y < player().y - 60;
                hold(ahead > 0 ? right : left);
                // Held in the first 14 of every 40 frames. The gap lets the key up, so that
                // another jump can begin.
                if (above && std::abs(ahead) < 200 && frame % 40 < 14) hold(jump);
                const bool near = std::abs(ahead) < 120 && (!above || !player().grounded);
                // The attack key is down whenever the Zevod is in a box, however far off. Another
                // key goes down for one frame in 24, near the box, and from the air if the box is
                // higher.
                if (strike == attack || (near && frame % 24 == 0)) hold(strike);
            }
            frames(1);
            // Gathered during the fight, because these things come and go and the test asks for
            // them afterwards.
            saw_bomb |= global.miniboss;
            saw_ice |= any("obj_iceblockminiboss") && any("obj_iceblockminiboss")->visible;
            saw_helper |= any("obj_noisey") != nullptr;
        }
        input::forget_all();
        EXPECT_LT(frame, 6000) << "thrown out by the clock";
        EXPECT_FALSE(any("obj_doorblocked"));
    }
    bool saw_bomb = false, saw_ice = false, saw_helper = false;
};

TEST_F(Presents, are_emptied_by_who_watches_for_the_zevod) {
    play_from(strongcold_miniboss);
    fight(slap);
    EXPECT_TRUE(saw_bomb);
    EXPECT_TRUE(saw_ice);
    EXPECT_TRUE(saw_helper);
    EXPECT_FALSE(global.miniboss);
    come_back_to(strongcold_miniboss);
    frames(120);
    for (const char* gone :
         {"obj_presentbox", "obj_doorblocked", "obj_santasleight2", "obj_santanoise", "obj_baddiespawner"})
        EXPECT_FALSE(any(gone)) << gone;
}

TEST_F(Presents, are_emptied_by_who_has_blows_of_his_own) {
    play_from(strongcold_miniboss);
    put_on_rat(player(), true);
    fight(slap);

    put_on_rat(player(), false);
    for (const Character who : {Character::M, Character::Q}) {
        // Coming back finds an emptied room, as the test above shows, so the game is reset before
        // each further fight. The character is set after that, lest the reset undo it.
        scr_playerreset();
        room::go_to(strongcold_miniboss);
        frames(2);
        player().character = who;
        scr_characterspr(player());
        fight(attack);
    }
}

TEST_F(Minibosses, presents_throw_out_who_is_too_slow) {
    play_from(strongcold_miniboss);
    for (int attempt = 0; attempt < 2; ++attempt) {
        player().journey.lastroom = playground_elites;
        ASSERT_GE(frames_until([] { return global.miniboss; }), 0);
        // From 5930 to 6070 frames after the clock has started. The second attempt has to last as
        // long, so the clock must begin anew.
        EXPECT_NEAR(frames_until_state(actor_state::ejected, 7000), 6000, 70);
        ASSERT_GE(frames_until([] { return room::current() == playground_elites; }), 0);
        EXPECT_GE(frames_until_state(actor_state::normal), 0);
        EXPECT_FALSE(global.miniboss);
        room::go_to(strongcold_miniboss);
        frames(2);
    }
    // This time he leaves by a change of room while the clock still runs, not because it has run
    // out.
    ASSERT_GE(frames_until([] { return global.miniboss; }), 0);
    room::go_to(playground_elites);
    frames(2);
    EXPECT_FALSE(global.miniboss) << "whoever has left takes no clock along";
}

}  // namespace

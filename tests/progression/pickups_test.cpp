/*
 * Drops pickups onto or near the player and checks what the following frames do to score, timers,
 * ammunition and the lists of what was taken. The fixture enters a hall for each test, put creates
 * a thing at the player's place or dx beside it, and stepping a frame lets the two meet. Totals
 * are read from global, which keeps its values when a room restarts, so loops that compare a total
 * from zero reset it first.
 */
#include "game/progression/pickups.h"

#include "game/common/global.h"
#include "game/level_objects/blocks.h"
#include "game/player/coop.h"
#include "game/presentation/pop_ups.h"
#include "game/progression/bonuses.h"
#include "runtime/random.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::gotoplayer;
using actor_state::knightpep;
using actor_state::normal;
using actor_state::taunting;

namespace {

struct Pickups : Play {
    Pickups() { enter(hall(40, 9)); }

    // Right where the player stands
    template <class T>
    T& put(double dx = 0) {
        return instance_create<T>(player().x - 16 + dx, player().y);
    }
    // Each number on screen adds its text and a space, so a single 10 gives "10 " and a second
    // number would spoil the comparison.
    static std::string shown() {
        std::string all;
        with<obj_smallnumber>([&](const obj_smallnumber& number) { all += number.number + " "; });
        return all;
    }
};

TEST_F(Pickups, pay_more_the_hotter_it_is_and_keep_the_combo_alive) {
    // The hot values are the cold ones times 1.33 without the fraction: 10 gives 13, 100 gives
    // 133, 1000 gives 1330. The slice pays 25 either way. A timer still expected at 5 is one that
    // this pickup leaves alone.
    const struct {
        Kind kind;
        double cold, hot, heattime, combotime;  // the timers after it, from 5
    } cases[] = {
        {kind_of<obj_collect>, 10, 13, 15, 15},         {kind_of<obj_bigcollect>, 100, 133, 60, 60},
        {kind_of<obj_giantcollect>, 1000, 1330, 60, 5}, {kind_of<obj_pizzaslice>, 25, 25, 30, 5},
        {kind_of<obj_pizzacollectphy>, 10, 13, 5, 15},
    };
    for (const auto& [kind, cold, hot, heattime, combotime] : cases) {
        for (const bool is_hot : {false, true}) {
            SCOPED_TRACE(kind->name);
            // A new hall for each run, so that shown finds only the number of this pickup.
            enter(hall(40, 9));
            global.stylemultiplier = is_hot ? 0.33 : 0;
            global.collect = 0;
            frames(1);
            global.heattime = global.combotime = 5;
            // The pickup destroys itself when taken. A Ref can be asked afterwards whether it is
            // gone, where a plain reference would dangle.
            const Ref<Instance> pickup(instance_create(player().x - 16, player().y, kind));
            // The kind is known only at run time, so is_a has to guard the cast to the type that
            // has a vsp.
            if (is_a<Actor>(*pickup)) static_cast<Actor&>(*pickup).vsp = 1;
            frames(1);
            EXPECT_EQ(global.collect, is_hot ? hot : cold);
            // The tolerance of 1 allows for timers that run down in the same frame.
            EXPECT_NEAR(global.heattime, heattime, 1);
            EXPECT_NEAR(global.combotime, combotime, 1);
            EXPECT_EQ(shown(), std::to_string(int(is_hot ? hot : cold)) + " ");
            EXPECT_FALSE(pickup);
        }
    }
}

TEST_F(Pickups, of_all_kinds_ring_out_for_who_has_a_chime_of_his_own) {
    for (const Character taker : {Character::P, Character::W, Character::TF}) {
        SCOPED_TRACE(taker);
        player().character = taker;
        put<obj_pizzaslice>();
        frames(6);
        EXPECT_TRUE(audio::playing(global.collectsfx));
        // Gives the chime time to end, since the next taker could otherwise pass on the sound of
        // the one before.
        frames(60);
    }
}

TEST_F(Pickups, behind_a_false_wall_are_hidden_until_it_breaks) {
    constexpr double walls = 100;  // depth of their tiles
    const auto& pickup = put<obj_bigcollect>(300);
    auto& wall = instance_create<obj_secretbigblock>(pickup.x, pickup.y);
    frames(1);
    // A greater depth is drawn further back, so above 100 the pickup lies behind the tiles of the
    // wall.
    EXPECT_GT(pickup.depth, walls);
    instance_destroy(wall);
    frames(1);
    EXPECT_LT(pickup.depth, walls);
}

TEST_F(Pickups, timers_are_never_more_than_full) {
    // A small pickup adds 10, which would make 65. The timer stops at 60 and may lose a little in
    // the same frame, hence the range from 58 to 60.
    global.combotime = 55;
    put<obj_collect>();
    frames(1);
    EXPECT_LE(global.combotime, 60);
    EXPECT_GT(global.combotime, 58);
}

TEST_F(Pickups, of_player_2_are_its_own) {
    put<obj_bigcollect>(300).taken(*first<obj_player2>());
    EXPECT_EQ(global.collectN, 100);
    EXPECT_EQ(global.collect, 0);
}

TEST_F(Pickups, let_who_flies_to_its_partner_pass) {
    player().state = gotoplayer;
    put<obj_bigcollect>();
    put<obj_pizzaslice>().vsp = 1;
    frames(1);
    // 25 is the slice alone. Had the big one been taken as well, it would be 125.
    EXPECT_EQ(global.collect, 25);
}

TEST_F(Pickups, small_ones_fly_to_the_player_unless_a_block_holds_them) {
    // 20 pixels beyond the player's box, so nothing overlaps and the points can only come if the
    // pickup moves over.
    const double near = player().bbox_right() + 20;
    auto& block = instance_create<obj_destroyable>(near, player().y);
    auto& held = instance_create<obj_collect>(near, player().y);
    frames(5);
    EXPECT_FALSE(held.gotowardsplayer);
    instance_destroy_quietly(block);
    EXPECT_NE(frames_until([&] { return global.collect == 10; }, 10), -1);

    global.coop = true;
    obj_player2& second = *first<obj_player2>();
    // Far enough from the first player that the next pickup, 20 pixels beside the second, is
    // nearer to the second.
    second.x = player().x + 300;
    second.y = double(player().y);
    second.state = actor_state::normal;
    frames(2);
    instance_create<obj_collect>(second.bbox_right() + 20, second.y);
    EXPECT_NE(frames_until([&] { return global.collectN == 10; }, 10), -1) << "to whoever is nearer";
}

TEST_F(Pickups, of_the_escape_wait_for_it) {
    const Ref<obj_escapecollect> early(put<obj_escapecollect>());
    frames(3);
    EXPECT_TRUE(early);
    global.panic = true;
    // Made opaque by hand, so that the test need not wait for it to fade in.
    early->image_alpha = 1;
    frames(1);
    EXPECT_FALSE(early);
    // Its id goes into a list of its own, apart from the saveroom that keeps other pickups from
    // coming back.
    EXPECT_EQ(global.escaperoom, std::vector{early.id()});
}

TEST_F(Pickups, stay_taken_until_the_run_is_reset) {
    enter(hall(20, 9, "obj_bigcollect 110,250\nobj_beer 400,300"));
    frames(2);
    EXPECT_EQ(global.collect, 100);
    room::restart();
    frames(3);
    EXPECT_FALSE(first<obj_bigcollect>());
    EXPECT_TRUE(first<obj_beer>());
    global.saveroom.clear();
    room::restart();
    frames(1);
    // The player starts close to it, so after one frame it is either there or already taken again,
    // which makes 100 + 100.
    EXPECT_TRUE(first<obj_bigcollect>() || global.collect == 200);
}

TEST_F(Pickups, give_time_as_long_as_it_is_short) {
    // 2500 is the highest fill that still gets 500 more, which makes 3000. At 2501 the fill stays
    // as it is and 50 points are paid instead.
    for (const double fill : {2500, 2501}) {
        global.fill = fill;
        global.collect = 0;
        put<obj_timecollect>();
        frames(1);
        EXPECT_EQ(global.fill, fill == 2500 ? 3000 : 2501);
        EXPECT_EQ(global.collect, fill == 2500 ? 0 : 50);
    }
}

TEST_F(Pickups, a_kicked_bottle_pays_where_it_breaks_and_also_when_the_room_ends) {
    for (const bool leaves : {false, true}) {
        global.collect = 0;
        const Ref<obj_beer> bottle(put<obj_beer>(10));
        frames(1);
        ASSERT_TRUE(bottle->hit);
        EXPECT_EQ(global.collect, 0);
        // Leaving restarts the room while the bottle is still whole, and its 10 points must be
        // paid all the same.
        if (leaves) {
            room::restart();
            frames(1);
        } else {
            EXPECT_NE(frames_until([&] { return !bottle; }, 120), -1);
        }
        EXPECT_EQ(global.collect, 10);
    }
}

TEST_F(Pickups, toilets_pay_when_the_whole_group_is_flushed) {
    const double far = 600;
    for (int i = 0; i < 3; ++i) instance_create<obj_flush>(far + i * 100, player().y);
    auto& last = instance_create<obj_flush>(far + 300, player().y);
    last.type = 2;
    int flushed = 0;
    // Flushes the first three it visits. This counts on creation order, which leaves the one of
    // type 2 for later.
    with<obj_flush>([&](obj_flush& toilet) {
        if (flushed++ < 3) toilet.flush();
    });
    frames(20);
    EXPECT_EQ(global.collect, 0);
    last.flush();
    EXPECT_FALSE(first<obj_flush>());
    // Once the last is flushed, the group pays 150 every 15 frames: nothing after 14, 150 after 15
    // and 450 after 45. The restart then pays the fourth share at once, for 4 * 150 = 600.
    frames(14);
    EXPECT_EQ(global.collect, 0);
    frames(1);
    EXPECT_EQ(global.collect, 150);
    frames(30);
    EXPECT_EQ(global.collect, 450);
    room::restart();
    frames(100);
    EXPECT_EQ(global.collect, 600) << "who runs on has earned the rest, too";
    EXPECT_FALSE(first<obj_flushcount>());
}

TEST_F(Pickups, the_priest_frees_the_transformed_and_pays_once) {
    auto& priest = put<obj_priest>();
    frames(2);
    EXPECT_EQ(global.collect, 0) << "nobody needed him";
    // The second visit cures him again and brings the angel back, but the total stays at 500.
    for (int visit = 0; visit < 2; ++visit) {
        player().state = knightpep;
        priest.meet(player());
        EXPECT_EQ(player().state, normal);
        EXPECT_EQ(global.collect, 500);
        EXPECT_TRUE(first<obj_priestangel>());
        EXPECT_EQ(priest.sprite_index, spr_priest_pray);
        EXPECT_NE(frames_until([&] { return !first<obj_priestangel>(); }, 600), -1);
        EXPECT_EQ(priest.sprite_index, spr_priest_idle);
    }
}

TEST_F(Pickups, ammunition_stays_when_there_is_no_room_for_it) {
    // 3 is full here: the pickup stays until a bullet is missing, then fills 2 up to 3 and goes.
    global.bullet = 3;
    const Ref<obj_ammocollect> bullet(put<obj_ammocollect>());
    bullet->vsp = 0;
    frames(2);
    EXPECT_TRUE(bullet);
    global.bullet = 2;
    frames(1);
    EXPECT_EQ(global.bullet, 3);
    EXPECT_FALSE(bullet);
}

TEST_F(Pickups, a_taunt_draws_on_a_wall_once) {
    auto& wall = put<obj_graffiti>();
    frames(1);
    EXPECT_EQ(global.graffiticount, 0);
    for (int i = 0; i < 2; ++i) {
        player().state = taunting;
        frames(1);
        EXPECT_EQ(global.graffiticount, 1);
    }
    EXPECT_EQ(wall.sprite_index, spr_graffiti_drawn);
}

}  // namespace

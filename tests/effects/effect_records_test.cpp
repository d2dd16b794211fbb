/*
 * Checks the effects that are kept as plain records in global lists: afterimages, debris and
 * collectibles, and with them the depth of particle clouds. The create functions append to a list,
 * and controllers work through it frame by frame and take out what has ended. The tests therefore
 * look at the size and order of the lists rather than at instances. Collectibles differ from the
 * rest in that they outlive a restart of the room.
 */
#include "game/effects/sprites.h"
#include "runtime/room.h"
#include "tests/presentation/stage.h"

namespace {

class EffectRecords : public Stage {
  protected:
    // GoogleTest builds a new fixture for each test, so each one begins in a hall of its own.
    EffectRecords() { enter_hall(); }
};

TEST_F(EffectRecords, afterimages_last_as_long_as_their_kind) {
    // The list has to be empty before each call, which holds because the call before waited for
    // that. The check after make() keeps an image that never appeared from counting as a very
    // short life.
    const auto lifetime = [&](auto make) {
        make();
        EXPECT_FALSE(afterimage_list.empty());
        return frames_until([] { return afterimage_list.empty(); });
    };
    EXPECT_EQ(lifetime([] { create_afterimage(0, 0, spr_cloudeffect, 0); }), 15);
    EXPECT_EQ(lifetime([] { create_heatattack_afterimage(0, 0, spr_cloudeffect, 0, 1); }), 8);
    EXPECT_EQ(lifetime([] { create_firemouth_afterimage(0, 0, spr_cloudeffect, 0, 1); }), 25);
    EXPECT_EQ(lifetime([] { create_blue_afterimage(0, 0, spr_cloudeffect, 0, 1); }), 25);
    EXPECT_EQ(lifetime([] { create_blur_afterimage(0, 0, spr_cloudeffect, 0, 1); }), 6);
}

TEST_F(EffectRecords, the_trail_of_a_run_ends_with_the_run) {
    player().state = actor_state::mach3;
    player().movespeed = 8;
    create_mach3effect(0, 0, spr_cloudeffect, 0);
    create_afterimage(0, 0, spr_cloudeffect, 0);
    obj_afterimagecontroller& controller = *first<obj_afterimagecontroller>();
    // Stepping the controller by hand leaves the player's state and speed as they were just set.
    controller.step();
    ASSERT_EQ(afterimage_list.size(), 2u);
    EXPECT_DOUBLE_EQ(afterimage_list[0].alpha, 0.5);  // the faster, the clearer

    player().state = actor_state::normal;
    controller.step();
    ASSERT_EQ(afterimage_list.size(), 1u);
    EXPECT_EQ(afterimage_list[0].identifier, afterimage_kind::plain);
}

TEST_F(EffectRecords, debris_falls_and_ends_outside_the_room) {
    debris_record& falling = create_debris(500, 300, spr_debris);
    falling.hsp = falling.vsp = 0;
    // With no gravity and a speed of -1 it is at -32 after one frame and at -33 after two, where
    // it must be gone.
    debris_record& leaving = create_debris(-31, 300, spr_debris);
    leaving.hsp = -1;
    leaving.vsp = leaving.grav = 0;
    debris_record& last = create_debris(600, 300, spr_debris);
    last.hsp = 1;
    frames(1);
    EXPECT_EQ(debris_list.size(), 3u);  // its own width outside: still there
    frames(1);
    ASSERT_EQ(debris_list.size(), 2u);
    // From 600 at 1 a frame it gets to 602 in two frames. Had the removal before it made the loop
    // skip it, it would stand at 601.
    EXPECT_EQ(debris_list[1].x, 602);  // and the next one was not left out
    frames(8);
    // Ten frames have run by now, each adding 0.4.
    EXPECT_DOUBLE_EQ(debris_list[0].vsp, 4);
    EXPECT_GT(debris_list[0].y, 315);
}

TEST_F(EffectRecords, a_heat_puff_rises_steadily_and_ends_with_its_animation) {
    const double speed = create_heatpuff(500, 300).vsp;
    frames(5);
    ASSERT_EQ(debris_list.size(), 1u);
    EXPECT_DOUBLE_EQ(debris_list[0].y, 300 + 5 * speed);
    // An upper limit, counted as if none of the animation had been shown yet: 10 images would give
    // int(28.57) + 1 = 29 frames.
    const int most = int(frame_count(spr_heatpuff) / 0.35) + 1;
    EXPECT_NE(frames_until([] { return debris_list.empty(); }, most), -1);
}

TEST_F(EffectRecords, collectibles_reach_the_score_through_a_moving_view_and_another_room) {
    create_collect(player().x, player().y, spr_genericpoofeffect);
    create_debris(500, 300, spr_debris);
    create_afterimage(500, 300, spr_cloudeffect, 0);
    hold(right);
    frames(5);
    room::restart();
    frames(1);
    EXPECT_TRUE(debris_list.empty());
    EXPECT_TRUE(afterimage_list.empty());
    EXPECT_EQ(collect_list.size(), 1u);
    const int took = frames_until([] { return collect_list.empty(); }, 100);
    EXPECT_GT(took, 0);
    EXPECT_GT(camera().collect_shake, 0);  // the panel shakes when it arrives
}

TEST_F(EffectRecords, particles_are_drawn_where_the_last_one_belongs) {
    // The depth belongs to the ParticleClouds object and not to a single particle, so the latest
    // one decides for all that it draws.
    create_particle(100, 100, particle_stepcloud);
    EXPECT_GT(first<ParticleClouds>()->depth, player().depth);
    create_particle(100, 100, particle_grabcloud);
    EXPECT_LT(first<ParticleClouds>()->depth, player().depth);
}

TEST_F(EffectRecords, a_second_controller_leaves_the_first_ones_records_alone) {
    // Created first, so that there is a record which the second controller could wipe out.
    create_collect(player().x, player().y, spr_genericpoofeffect);
    instance_create<obj_particlesystem>(0, 0);
    frames(1);
    EXPECT_EQ(instance_number<obj_particlesystem>(), 1);
    EXPECT_EQ(instance_number<ParticleClouds>(), 1);
    EXPECT_EQ(collect_list.size(), 1u);
}

}  // namespace

/*
 * Checks how moving platforms travel, turn at markers, carry riders and wait to be set off. Speeds
 * come from the room listing as hmovespeed and vmovespeed, and the tests follow hsp, vsp and the
 * distance between rider and platform. A rider stands 46 pixels above the platform's y; tests that
 * put him a little higher let him drop onto it.
 */
#include "game/combat/attacks.h"
#include "game/common/global.h"
#include "game/common/terrain.h"
#include "tests/play.h"
#include "tests/player/hall.h"

namespace {

struct MovingPlatforms : Play {
    obj_movingplatform& platform() { return *first<obj_movingplatform>(); }
};

TEST_F(MovingPlatforms, slow_down_at_a_marker_and_turn_once) {
    enter(hall(30, 9, "obj_movingplatform 320,96 hmovespeed=4 vmovespeed=0\nobj_moving_hstop 480,96"));
    const double start = platform().x;
    EXPECT_EQ(platform().hsp, 4) << "it sets out at full speed";
    ASSERT_GE(frames_until([&] { return platform().hsp < 4; }), 0);
    // From the first loss of speed to the turn it must go on for 46 pixels, give or take 4, so it
    // brakes and doesn't flip at once.
    const double noticed = platform().x;
    ASSERT_GE(frames_until([&] { return platform().hsp < 0; }, 30), 0);
    EXPECT_NEAR(platform().x - noticed, 46, 4);
    ASSERT_GE(frames_until([&] { return platform().hsp == -4; }, 30), 0);
    frames(60);
    EXPECT_EQ(platform().hsp, -4) << "though it touched the marker for a while";
    EXPECT_LT(platform().x, start);
}

TEST_F(MovingPlatforms, sink_before_they_rise) {
    enter(hall(30, 12, "obj_movingplatform 320,224"));
    const double start = platform().y;
    ASSERT_GE(frames_until([&] { return platform().vsp <= 0; }, 30), 0);
    // Still more than 30 pixels below its start when the sinking ends, since y grows downwards.
    EXPECT_GT(platform().y, start + 30);
    ASSERT_GE(frames_until([&] { return platform().vsp == -4; }, 30), 0);
}

TEST_F(MovingPlatforms, take_both_players_along) {
    enter(hall(60, 20, "obj_movingplatform 320,320 hmovespeed=4 vmovespeed=2"));
    global.coop = true;
    auto& partner = *first<obj_player2>();
    partner.state = actor_state::normal;
    player().x = platform().x + 40;
    partner.x = player().x + 30;
    // Two pixels above where a rider stands, so both drop onto it in the first frames.
    player().y = partner.y = platform().y - 48;
    player().vsp = partner.vsp = 0;
    frames(60);
    // Both have been carried equally far, or the 30 pixels between them would have changed.
    EXPECT_EQ(partner.x - player().x, 30);
    EXPECT_EQ(player().y, platform().y - 46);
    EXPECT_EQ(partner.y, player().y);
}

TEST_F(MovingPlatforms, do_not_slip_away_below_their_rider_while_they_turn) {
    enter(hall(40, 12,
               "obj_movingplatform 320,224 scale 3,1 hmovespeed=4 vmovespeed=0\nobj_moving_hstop 480,224"));
    player().x = platform().x + 48;
    player().y = platform().y - 48;
    player().vsp = 0;
    frames(3);
    const double stands = player().x - platform().x;
    // Goes through braking, turning and speeding up until full speed the other way, checking on
    // each frame that he hasn't slid by more than a pixel.
    while (platform().hsp > -4) {
        frames(1);
        ASSERT_NEAR(player().x - platform().x, stands, 1);
    }
}

TEST_F(MovingPlatforms, are_ground_to_land_on) {
    enter(hall(40, 12, "obj_movingplatform 320,224 scale 20,1 hmovespeed=0 vmovespeed=0"));
    player().x = 700;
    player().y = platform().y - 46;
    frames(3);
    scr_pummel(player());
    EXPECT_GE(frames_until_state(actor_state::normal, 12), 0) << "whoever has struck his partner";

    // He falls from 77 pixels above the standing height, and landing turns mortjump into mort.
    player().y = platform().y - 123;
    player().state = actor_state::mortjump;
    EXPECT_GE(frames_until_state(actor_state::mort, 60), 0) << "a chicken";
}

TEST_F(MovingPlatforms, can_wait_for_a_rider_or_for_the_escape) {
    enter(hall(30, 9,
               "obj_movingplatform 64,224 hmovespeed=0 vmovespeed=-2 active=0\n"
               "obj_movingplatform 512,96 hmovespeed=3 vmovespeed=0 escape=1"));
    frames(30);
    EXPECT_EQ(platform().y, 224);
    // Visits both platforms: neither has moved sideways in 30 frames.
    with<obj_movingplatform>([](const obj_movingplatform& each) { EXPECT_EQ(each.x, each.xstart); });
    global.panic = true;
    frames(24);
    // The escape sets off only the one marked for it, at its speed of 3; the other still waits for
    // a rider.
    with<obj_movingplatform>(
        [](const obj_movingplatform& each) { EXPECT_EQ(each.hsp, each.escape ? 3 : 0); });

    player().x = 100;
    // He starts 14 pixels above the standing height, and his landing is what makes the platform
    // active.
    player().y = 224 - 60;
    ASSERT_GE(frames_until([&] { return platform().active; }, 60), 0);
    frames(60);
    EXPECT_LT(platform().y, 200);
    EXPECT_EQ(player().y, platform().y - 46);
}

}  // namespace

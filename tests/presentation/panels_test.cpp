/*
 * Checks the panels over the picture and the numbers behind them: heat, ranks, score, room names
 * and the hub's total. Each test enters a room with the panel it needs, writes the globals that
 * the panel reads, runs frames and looks at the result. Several panels must outlive a room change
 * or step aside, and there the exact number of frames matters.
 */
#include "game/presentation/panels.h"

#include "game/effects/shake.h"
#include "game/enemies/framework/baddie.h"
#include "game/hub/cutscenes/actions.h"
#include "game/player/reach.h"
#include "game/presentation/heat.h"
#include "game/presentation/pop_ups.h"
#include "game/presentation/ranks.h"
#include "game/presentation/score_panel.h"
#include "game/presentation/tv.h"
#include "game/progression/save/save_system.h"
#include "tests/presentation/stage.h"

namespace {

using Panels = Stage;

TEST_F(Panels, heat_rises_and_falls_a_level_at_a_time) {
    enter(hall(60, 18, "obj_tv 0,0\nobj_stylebar 0,0"));
    obj_tv& tv = *first<obj_tv>();
    struct Case {
        double style, level;  // before
        double style_after, level_after, speed;
        const char* message;
    };
    // A level is worth 55: 60 at level 0 leaves 5 at level 1. One level changes a frame, so 120
    // still holds 65 afterwards. Falling to -5 borrows 55 from the level below and gives 50. At
    // level 3 style is capped at 55, at level 0 it stops at 0, and the speed is the level plus
    // one.
    for (const Case& each :
         {Case{60, 0, 5, 1, 2, "HEAT UP!!"}, Case{120, 1, 65, 2, 3, "HEAT UP!!"},
          Case{65, 2, 10, 3, 4, "HEAT UP!!"}, Case{70, 3, 55, 3, 4, ""}, Case{-5, 3, 50, 2, 3, ""},
          Case{-5, 2, 50, 1, 2, ""}, Case{-5, 1, 50, 0, 1, ""}, Case{-5, 0, 0, 0, 1, ""}}) {
        // An old message would otherwise still stand there in the rounds that expect none.
        tv.message.clear();
        global.style = each.style;
        global.stylethreshold = each.level;
        frames(1);
        const auto now = {global.style, global.stylethreshold, global.baddiespeed};
        const auto expected = {each.style_after, each.level_after, each.speed};
        EXPECT_TRUE(std::ranges::equal(now, expected)) << each.level << " with " << each.style;
        EXPECT_EQ(tv.message, each.message);  // nobody is there to cool down
    }
    // The message for falling heat needs an enemy in the room; the rounds above had none and
    // stayed silent.
    instance_create<obj_baddie>(600, 300);
    global.stylethreshold = 1;
    global.style = -1;
    frames(1);
    EXPECT_EQ(tv.message, "HEAT DOWN...");
}

TEST_F(Panels, ranks_take_a_half_of_a_half_of_a_half) {
    enter(hall(60, 18, "obj_tv 0,0"));
    // The tv has to come along into the next room, whose name decides the ranks. They still stand
    // after the way back.
    first<obj_tv>()->persistent = true;
    room::add(read_room("room medieval_1\nsize 960x540\nthings\nobj_doorA 100,100\n"));
    room::go_to(Room("medieval_1"));
    frames(1);
    room::go_to(Room("test_room"));
    frames(1);
    EXPECT_EQ(global.srank, 25100);
    EXPECT_EQ(global.arank, 12550);
    EXPECT_EQ(global.brank, 6275);
    // Half of 6275 is 3137.5, and the fraction is dropped.
    EXPECT_EQ(global.crank, 3137);

    struct Case {
        double points;
        Rank rank;
        double progress;
    };
    // Progress runs from one rank to the next: 9412.5 lies halfway between 6275 for B and 12550
    // for A. S has nothing above it and counts as full.
    for (const Case& each : {Case{0, Rank::D, 0}, Case{3137, Rank::C, 0}, Case{12550 * 0.75, Rank::B, 0.5},
                             Case{12550, Rank::A, 0}, Case{25100, Rank::S, 1}}) {
        EXPECT_EQ(rank_reached(each.points).rank, each.rank) << each.points;
        EXPECT_NEAR(rank_reached(each.points).progress, each.progress, 0.001) << each.points;
    }
}

TEST_F(Panels, the_score_counts_a_combo_as_it_is_paid_out) {
    enter(hall(60, 18, "obj_scorepanel 0,0"));
    const obj_scorepanel& panel = *first<obj_scorepanel>();
    global.collect = 500;
    global.comboscore = 100;
    frames(1);
    // Points of a combo that isn't paid out yet are held back: 500 - 100 = 400. The tally then
    // hands over 10 a frame, so the next value is 410.
    EXPECT_EQ(panel.lastcollect, 400);
    global.comboscore = 0;
    auto& tally = instance_create<obj_comboend>(0, 0);
    tally.comboscore = 100;
    tally.combominus = 10;
    frames(1);
    EXPECT_EQ(panel.lastcollect, 410);
    frames(20);
    EXPECT_EQ(panel.lastcollect, 500);
    global.comboscore = 600;  // and what the player had was lost in the meantime
    frames(1);
    // 500 - 600 would be negative, and the panel shows 0 instead.
    EXPECT_EQ(panel.lastcollect, 0);
    global.comboscore = 0;

    EXPECT_EQ(frames_until([&] {
                  // He is put back in each frame because he would fall out from behind the panel.
                  // The panel leaves over 300 pixels in 20 frames.
                  player().x = player().y = 100;
                  return panel.hud_posY == -300;
              }),
              20);
}

TEST_F(Panels, the_score_makes_way_for_scenes_and_stays_for_who_is_in_a_portal) {
    enter(hall(60, 18, "obj_scorepanel 0,0"));
    const obj_scorepanel& panel = *first<obj_scorepanel>();
    player().state = actor_state::actor;
    hide(player());
    // Twenty frames would be enough for the panel to leave, so its staying at 0 shows that hiding
    // the player doesn't send it away. A scene does.
    frames(20);
    ASSERT_FALSE(player().visible);
    EXPECT_EQ(panel.hud_posY, 0) << "where he has just got points";
    play_scene({cutscene_wait(60)});
    EXPECT_GE(frames_until([&] { return panel.hud_posY == -300; }, 40), 0);
}

TEST_F(Panels, the_score_does_not_tremble_with_the_picture) {
    enter(hall(60, 18, "obj_scorepanel 0,0"));
    frames(60);
    EXPECT_EQ(frames_until([&] {
                  camera_shake(8, 0);
                  // The shake is started anew in each frame and is wider than his two pixels. If
                  // the panel took it for his movement, it would turn back at times and need more
                  // than 20 frames.
                  player().x = 248;  // two pixels behind it
                  player().y = 100;
                  return first<obj_scorepanel>()->hud_posY == -300;
              }),
              20);
}

TEST_F(Panels, a_rooms_name_drops_in_and_creeps_away) {
    enter("####\n#A #\n####\nthings\nobj_roomname 0,0");
    const obj_roomname& sign = *first<obj_roomname>();
    EXPECT_EQ(sign.message, "HELLO!");
    room::add(read_room("room named\nbanner THE PIT\nsize 960x540\nthings\nobj_doorA 100,100\n"));
    room::go_to(Room("named"));
    frames(1);
    EXPECT_EQ(sign.message, "THE PIT");
    // The sign comes down to 30 within these frames, rests for at least 180 more and is back at
    // -50, out of sight, after another 90.
    frames(16);
    EXPECT_EQ(sign.y, 30);
    frames(180);
    EXPECT_EQ(sign.y, 30);
    frames(90);
    EXPECT_EQ(sign.y, -50);

    room::add(
        read_room("room hidden\nbanner FOUND\nsize 960x540\nthings\nobj_doorA 100,100\nobj_secretportalstart "
                  "200,200\n"));
    room::add(read_room("room nameless\nsize 960x540\nthings\nobj_doorA 100,100\n"));
    room::go_to(Room("hidden"));
    frames(1);
    EXPECT_EQ(sign.message, "FOUND");
    room::go_to(Room("nameless"));
    frames(20);
    // A room without a banner goes back to the last one, but FOUND came from a room with a secret
    // portal and isn't kept.
    EXPECT_EQ(sign.message, "THE PIT");
    room::add(read_room("room rank_room\nsize 960x540\nthings\nobj_doorA 100,100\n"));
    room::go_to(Room("rank_room"));
    // Twenty frames would bring the sign fully down, so looking at each of them shows that it
    // doesn't even start here.
    for (int frame = 0; frame < 20; ++frame) {
        frames(1);
        EXPECT_EQ(sign.y, -50);
    }
}

TEST_F(Panels, the_hubs_points_reach_the_save) {
    enter(hall(60, 18, "obj_savesystem 0,0"));
    first<obj_savesystem>()->ini_str = "[Ranks]\nentrance=s\n";
    instance_create<obj_snorvtotal>(0, 0);
    // Written after the object was made, so the object has to pick the total up while it runs, not
    // when it is created.
    global.snorvtotal = 1234;  // the gates add theirs
    frames(2);
    EXPECT_EQ(quick_ini_read_real("SnorvTotal", "world1", 0), 1234);
    // Saving the total must keep the sections that were already in the text.
    EXPECT_NE(first<obj_savesystem>()->ini_str.find("entrance"), std::string::npos);
    global.panic = true;
    frames(1);
    EXPECT_FALSE(instance_exists<obj_snorvtotal>());
}

}  // namespace

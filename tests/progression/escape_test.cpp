/*
 * Checks the escape that begins when the pillar breaks: its countdown, the chaser who comes at the
 * end, the portals, and the ghosts, police and doubles that hunt players meanwhile. Tests build a
 * hall with the objects they need, start the escape through the pillar or by setting global.panic,
 * and put players by hand where something should happen. The time left is global.fill, which loses
 * 0.2 a frame; the minutes and seconds on the clock follow from it at 12 to the second. Tests that
 * end in the game's own rooms load the data folder first, since others may have added rooms of
 * their own.
 */
#include "game/progression/escape.h"

#include <algorithm>
#include <utility>

#include "game/combat/projectiles.h"
#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/contact_box.h"
#include "game/enemies/roster/monsters.h"
#include "game/level_objects/king_ghost.h"
#include "game/player/coop.h"
#include "game/presentation/pop_ups.h"
#include "game/presentation/tv.h"
#include "game/progression/doors.h"
#include "game/progression/escape_spawn.h"
#include "game/progression/fade.h"
#include "game/progression/hallways.h"
#include "game/progression/pickups.h"
#include "game/progression/portals.h"
#include "game/progression/secret_portals.h"
#include "game/progression/toppins.h"
#include "runtime/collision.h"
#include "runtime/data_folder.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using actor_state::actor;
using actor_state::bodyslam;
using actor_state::door;
using actor_state::gameover;
using actor_state::gotoplayer;
using actor_state::hitstop;
using actor_state::mach3;
using actor_state::normal;
using actor_state::policecar;
using actor_state::timesup;

namespace {

struct Escape : Play {
    void enter_hall(const std::string& things = "") {
        enter(hall(60, 12, "obj_tv 0,0\n" + things));
        global.leveltosave = "entrance";
    }
    // There must be a pillar in the hall, as the result of first() isn't checked here.
    void break_pillar() { instance_destroy(*first<obj_hungrypillar>()); }
    // Leaves less time than one frame takes, so the clock is at its end with the next frame and
    // the chaser appears. The game has a function of the same name, which has to be called as
    // ::run_out_of_time() from within these tests.
    void run_out_of_time() {
        break_pillar();
        global.fill = 0.1;
        frames(2);
        ASSERT_TRUE(first<obj_pizzaface>());
    }
};

TEST_F(Escape, begins_when_the_pillar_breaks) {
    enter_hall("obj_hungrypillar 1000,256 scale 2\nobj_escapecollect 800,200");
    EXPECT_FALSE(first<obj_chunktimer>());
    player().x = 930;
    player().state = mach3;
    player().movespeed = 14;
    hold(right);
    hold(attack);
    ASSERT_NE(frames_until([] { return global.panic; }, 60), -1) << "a run at full speed breaks it";
    // 5 minutes and 33 seconds are 333 seconds, and at 12 each they make the 3996 that the bar
    // takes as its length.
    EXPECT_EQ(global.minutes, 5);
    EXPECT_EQ(global.seconds, 33);
    EXPECT_EQ(first<obj_tv>()->chunkmax, 3996);
    EXPECT_EQ(global.combo, 1);
    EXPECT_EQ(global.collect, 10);
    EXPECT_EQ(first<obj_escapecollect>()->image_alpha, 1);
    ASSERT_TRUE(first<obj_sausageman_dead>()) << "the pillar flies off";
    EXPECT_EQ(first<obj_sausageman_dead>()->image_yscale, 2) << "as large as it stood there";

    const double left = global.fill;
    frames(60);
    // Sixty frames cost 12, which is one second on the clock.
    EXPECT_NEAR(global.fill, left - 12, 0.001);
    EXPECT_EQ(global.seconds, 32);
    // Far more than the bar holds, so the next frame must cut it back to the length noted at the
    // start.
    global.fill += 5000;
    frames(1);
    EXPECT_EQ(global.fill, 3996) << "nobody has more time than at the start";

    // An object of secret rooms. While it exists the clock stands, though 120 frames would
    // otherwise cost 24.
    instance_create<obj_ghostcollectibles>(0, 0);
    frames(120);
    EXPECT_EQ(global.fill, 3996) << "time stands still in secret rooms";

    room::restart();
    frames(2);
    // The broken pillar must be remembered, or the restarted room would offer a second escape.
    EXPECT_FALSE(first<obj_hungrypillar>());
    EXPECT_TRUE(global.panic);
}

TEST_F(Escape, changes_the_backgrounds_except_in_calm_rooms) {
    play_from(Room("sewer_1"));
    global.panic = true;
    for (const auto& [room, calm] : {std::pair{"sewer_4", false}, {"sewer_5", true}, {"sewer_12", true}}) {
        room::go_to(Room(room));
        frames(2);
        // A room has changed if at least one layer shows a sprite whose name ends in _escape, so a
        // calm room is one where none does.
        EXPECT_EQ(calm, std::ranges::none_of(
                            room::layers(),
                            [](const Layer& layer) { return layer.sprite.name().ends_with("_escape"); }))
            << room;
    }
}

TEST_F(Escape, calls_a_partner_to_the_pillar_out_of_any_tube) {
    enter_hall("obj_hungrypillar 1000,256");
    global.coop = true;
    auto& partner = *first<obj_player2>();
    partner.state = actor_state::tube;
    break_pillar();
    frames(2);
    EXPECT_NE(partner.state, actor_state::tube) << "nothing up there lets him out";
}

TEST_F(Escape, is_announced_also_to_who_runs_on_into_the_next_room) {
    enter_hall("obj_hungrypillar 1000,256");
    break_pillar();
    frames(30);
    // The announcement has to outlive the change of rooms, and still end in time: it is there 90
    // frames after the pillar broke and gone 40 later.
    room::restart();
    frames(60);
    EXPECT_TRUE(first<obj_itspizzatime>());
    frames(40);
    EXPECT_FALSE(first<obj_itspizzatime>());
}

TEST_F(Escape, has_a_time_for_each_level) {
    room::add(read_room("room test_2\nmap\n" + hall(40, 12, "obj_hungrypillar 900,256\nA obj_doorA")));
    enter_hall();
    room::go_to(Room("test_2"));
    frames(2);
    break_pillar();
    EXPECT_EQ(global.minutes, 3);
    EXPECT_EQ(global.seconds, 30);
    // 3 minutes and 30 seconds are 210 seconds, times 12.
    EXPECT_EQ(global.fill, 2520);
}

TEST_F(Escape, shows_the_time_that_somebody_has_won) {
    enter_hall("obj_hungrypillar 1000,256");
    break_pillar();
    // This is 100 seconds. With the clock at 2:22 afterwards, the pickup has brought about 42.
    global.fill = 1200;
    instance_create<obj_timecollect>(player().x, player().y);
    frames(2);
    EXPECT_EQ(global.minutes, 2);
    EXPECT_EQ(global.seconds, 22);
    frames(60);
    EXPECT_EQ(global.seconds, 21);
}

TEST_F(Escape, has_no_pillar_in_the_challenge) {
    enter_hall("obj_hungrypillar 1000,256");
    global.varnchallenge = true;
    room::restart();
    frames(2);
    EXPECT_FALSE(first<obj_hungrypillar>());
    EXPECT_FALSE(global.panic);
    // The pillar is taken away without being noted as broken.
    EXPECT_TRUE(global.saveroom.empty());
}

TEST_F(Escape, ends_in_the_hands_of_the_chaser) {
    room::load_folder(data_folder());  // another test may have drawn its own
    enter_hall("obj_hungrypillar 1000,256");
    run_out_of_time();
    EXPECT_EQ(global.minutes * 60 + global.seconds, 0) << "the clock has run out, too";
    const Ref<obj_pizzaface> chaser(first<obj_pizzaface>());
    frames(90);
    // The chaser takes a while to appear, and a player who stands still meanwhile must come to no
    // harm.
    EXPECT_EQ(player().state, normal) << "it can't catch anybody before it is all there";
    player().x = 1500;
    frames(12);
    const double x = chaser->x;
    frames(10);
    // Once it moves, it flies 8 pixels a frame towards the player.
    EXPECT_NEAR(chaser->x, x + 80, 2);

    // Being in a cutscene doesn't save him from the chaser.
    player().cutscene = true;
    ASSERT_NE(frames_until([] { return room::current() == timesuproom; }), -1);
    EXPECT_FALSE(chaser);
    EXPECT_FALSE(global.panic);
    EXPECT_EQ(player().state, timesup);
    frames(1);
    // The player is placed by the room he arrives in, whatever his place was when he was caught.
    EXPECT_EQ(player().x, 480);

    ASSERT_NE(frames_until_state(gameover, 200), -1) << "the time falls on it";
    ASSERT_NE(frames_until([] { return room::current() == Room("tower_1"); }), -1);
    EXPECT_NE(frames_until([&] { return player().state == normal && player().grounded; }, 100), -1);
    // Coming home ends the run, so its points and its list of used things are gone.
    EXPECT_EQ(global.collect, 0);
    EXPECT_TRUE(global.saveroom.empty());
}

TEST_F(Escape, nobody_who_is_caught_gets_away_to_another_room) {
    room::load_folder(data_folder());
    room::add(read_room("room test_next\nmap\n" + hall(40, 12, "A obj_doorA")));
    // Each of these could carry the player off in the very frame in which he is caught.
    const char* const ways[] = {
        "obj_hallway 1200,300 targetRoom=test_next", "obj_verticalhallway 1200,300 targetRoom=test_next",
        "obj_pitfall 1200,300 targetRoom=test_next", "obj_portalend 1200,300", "obj_ghostfollow 1200,300"};
    for (const std::string way : ways) {
        SCOPED_TRACE(way);
        enter_hall("obj_hungrypillar 1000,256\n" + way);
        run_out_of_time();
        // The portal to the treasure needs a room to lead to. The other ways don't use this.
        player().journey.treasure_room = Room("test_next");
        player().x = 1210;
        player().y = 310;
        player().state = normal;
        auto& chaser = *first<obj_pizzaface>();
        // Skips the time in which the chaser appears, so that it can catch at once. It stands on
        // the player, who stands on the way out, and both want him in the same frame.
        chaser.image_alpha = 1;
        chaser.x = double(player().x);
        chaser.y = double(player().y);
        frames(1);
        EXPECT_EQ(room::current(), timesuproom);
        // Waits until he is home, so that the next way starts from a finished run.
        EXPECT_NE(frames_until_state(gameover, 200), -1);
        EXPECT_NE(frames_until([] { return room::current() == Room("tower_1"); }), -1);
    }
}

TEST_F(Escape, whom_the_time_misses_gets_home_all_the_same) {
    room::load_folder(data_folder());
    enter_hall();
    room::go_to(timesuproom);
    frames(2);
    player().state = normal;
    // Moves the falling time away from the player, who would otherwise be hit by it and sent home
    // that way.
    first<obj_timesup>()->x = 100;
    EXPECT_NE(frames_until([] { return room::current() == Room("tower_1"); }), -1);
    EXPECT_NE(frames_until_state(normal, 100), -1);
}

TEST_F(Escape, nothing_of_the_level_is_seen_where_the_time_is_up) {
    room::load_folder(data_folder());
    enter_hall("obj_trapghost 700,300\nobj_monstertrackingrooms 0,0");
    ASSERT_TRUE(first<obj_trapghost>());
    room::go_to(timesuproom);
    frames(2);
    EXPECT_FALSE(first<obj_trapghost>());
    // This object comes along into the room, so it has to be hidden instead of being left behind.
    EXPECT_FALSE(first<obj_monstertrackingrooms>()->visible);
}

TEST_F(Escape, whoever_is_caught_in_a_hit_stop_falls_over_all_the_same) {
    room::load_folder(data_folder());
    enter_hall();
    player().state = hitstop;
    // A hit stop holds the picture still. If the catch didn't set the speed again, the fall would
    // stay at its first image and never reach the ninth.
    player().image_speed = 0;
    ::run_out_of_time();
    frames(60);
    EXPECT_EQ(int(player().image_index), 9);
}

TEST_F(Escape, nobody_grabs_the_partner_whom_the_pillar_brings) {
    enter_hall("obj_hungrypillar 1000,256");
    global.coop = true;
    join_coop(player());
    auto& partner = *first<obj_player2>();
    // The player's slap breaks the pillar while the partner stands behind him. The escape then
    // brings the partner to the pillar, right before a grab that is still going on.
    player().x = 850;
    partner.x = 700;
    partner.y = double(player().y);
    partner.state = normal;
    frames(3);
    tap(slap);
    ASSERT_NE(frames_until([] { return global.panic; }, 30), -1);
    // Shows that he was really brought over, or the check for the grab would mean nothing.
    EXPECT_GT(partner.x, 900);
    frames(5);
    EXPECT_NE(partner.state, actor_state::grabbed);
}

TEST_F(Escape, takes_both_players_whoever_is_caught) {
    enter_hall("obj_hungrypillar 1000,256");
    global.coop = true;
    run_out_of_time();
    auto& partner = *first<obj_player2>();
    // Puts the partner onto the chaser with each frame until player 1 is caught as well. The check
    // comes first, so that the partner's own timesup isn't overwritten with normal at the end.
    const auto meet = [&] {
        if (player().state == timesup) return true;
        partner.x = double(first<obj_pizzaface>()->x);
        partner.y = double(first<obj_pizzaface>()->y);
        partner.state = normal;
        return false;
    };
    ASSERT_NE(frames_until(meet, 200), -1);
    EXPECT_EQ(partner.state, timesup);
}

TEST_F(Escape, goes_on_as_long_as_a_warrior_is_left) {
    enter_hall("obj_hungrypillar 1000,256");
    for (int number : {1, 2}) instance_create<obj_toppinwarrior>(100, 100).toppinwarrior = number;
    run_out_of_time();
    // Each time the clock runs out one warrior is used up and the time starts again from a minute,
    // with 59 seconds showing. When none is left, the next catch counts.
    for (int left : {1, 0}) {
        ASSERT_NE(frames_until([&] { return instance_number<obj_toppinwarrior>() == left; }, 300), -1);
        EXPECT_EQ(global.seconds, 59);
        EXPECT_EQ(player().state, normal);
        frames(2);
        EXPECT_TRUE(first<obj_pizzaface>()) << "the next is on its way";
    }
    EXPECT_NE(frames_until_state(timesup, 300), -1);
}

TEST_F(Escape, things_that_wait_sleep_on_after_a_pause) {
    enter_hall("obj_cheeseslime 1600,370 escape=1\nobj_cheeseslime 1000,370 elite=1");
    frames(5);
    // Does to the instances what a pause does. Activating them also wakes those that wait for the
    // escape, so scr_deactivate_escape() has to put them back to sleep.
    const auto pause = [&] {
        instance_deactivate_all();
        instance_activate_all();
        scr_deactivate_escape();
        frames(1);
        scr_deactivate_escape();
        frames(2);
    };
    // Two enemies are placed, but the one with escape=1 sleeps and isn't counted.
    ASSERT_EQ(instance_number<obj_baddie>(), 1);
    const double hp = first<obj_baddie>()->hp;
    pause();
    pause();
    EXPECT_EQ(instance_number<obj_baddie>(), 1);
    // Waking must not set up an enemy a second time, or an elite would gain health with each pause
    // and get another contact box.
    EXPECT_EQ(first<obj_baddie>()->hp, hp);
    EXPECT_EQ(instance_number<obj_baddiecollisionbox>(), 1);

    global.panic = true;
    // Brings the player nearer to the sleeper at 1600, which may wake now that the escape is on.
    player().x = 1300;
    EXPECT_NE(frames_until([] { return instance_number<obj_baddie>() == 2; }), -1);
}

TEST_F(Escape, wakes_small_pillars_and_puts_others_to_sleep) {
    enter_hall("obj_minipillar 500,384\nobj_reverseminipillar 700,384");
    // Asks for something solid at a point inside the pillar, 16 pixels right of where it was
    // placed.
    const auto is_wall = [](double x) { return collision_point(x, 400, kind_of<obj_solid>) != nullptr; };
    EXPECT_FALSE(is_wall(516));
    EXPECT_TRUE(is_wall(716));
    global.panic = true;
    frames(1);
    EXPECT_TRUE(is_wall(516));
    EXPECT_FALSE(is_wall(716));
}

// Portals

struct Portals : Escape {
    // Adds the room that a lap leads to, with the portal's exit at 600 and a door A for those who
    // come on foot. It must be there before a portal is used.
    void enter_with_portal(const std::string& things) {
        room::add(
            read_room("room test_lap\nmap\n" + hall(40, 12, "obj_lapportalentrance 600,300\nA obj_doorA")));
        enter_hall(things);
    }
    void stand_at(const Instance& portal) {
        player().x = double(portal.x);
        player().y = double(portal.y);
    }
};

TEST_F(Portals, a_lap_is_taken_once_and_brings_back_what_the_escape_brings) {
    enter_with_portal("obj_lapportal 1200,300 targetRoom=test_lap");
    stand_at(*first<obj_lapportal>());
    frames(3);
    EXPECT_TRUE(player().visible) << "dead until the escape";

    // Ids in escaperoom belong to the escape, and a new lap strikes them from the other two lists
    // so that those things come back. 11 leaves baddieroom, where 21 stays, and 12 leaves
    // saveroom, where 22 stays.
    global.escaperoom = {11, 12};
    global.baddieroom = {11, 21};
    global.saveroom = {12, 22};
    global.panic = true;
    stand_at(*first<obj_lapportal>());
    ASSERT_NE(frames_until([] { return room::current() == Room("test_lap"); }, 200), -1);
    EXPECT_EQ(global.collect, 3000);
    EXPECT_EQ(global.laps, 1);
    EXPECT_EQ(global.baddieroom, std::vector<InstanceId>{21});
    // The list is searched and not compared as a whole, since other things may note themselves in
    // it on the way.
    EXPECT_FALSE(std::ranges::count(global.saveroom, 12));
    EXPECT_TRUE(std::ranges::count(global.saveroom, 22));
    EXPECT_EQ(player().x, 600);
    // He is already at the exit, but stays hidden until the portal lets him out.
    EXPECT_FALSE(player().visible);
    ASSERT_NE(frames_until([&] { return player().visible && player().state == normal; }, 200), -1);

    room::go_to(Room("test_room"));
    frames(3);
    EXPECT_FALSE(first<obj_lapportal>());
    // Sends the players in through the door this time, so the exit isn't needed and has to remove
    // itself.
    with<obj_player>([](obj_player& each) { each.journey.targetDoor = "A"; });
    room::go_to(Room("test_lap"));
    frames(3);
    EXPECT_FALSE(first<obj_lapportalentrance>()) << "nobody comes out of it";
}

TEST_F(Portals, let_players_look_around_before_they_are_attacked) {
    room::add(read_room("room test_lap\nmap\n" +
                        hall(40, 12, "obj_noisegoblin 700,386\nobj_lapportalentrance 600,386\nA obj_doorA")));
    enter_hall("obj_lapportal 1200,300 targetRoom=test_lap");
    global.panic = true;
    stand_at(*first<obj_lapportal>());
    ASSERT_NE(frames_until([] { return room::current() == Room("test_lap"); }, 200), -1);
    ASSERT_NE(frames_until([&] { return player().visible; }, 200), -1);
    // The limit is the test here: -1 means that nothing hurt him for 45 frames after he came out.
    // The next line shows that the goblin beside the exit does attack after that.
    EXPECT_EQ(frames_until([&] { return player().hurted; }, 45), -1);
    EXPECT_NE(frames_until([&] { return player().hurted; }, 200), -1);
}

TEST_F(Portals, pay_once_though_a_partner_takes_out_who_went_in) {
    enter_with_portal("obj_lapportal 1200,300 targetRoom=test_lap");
    global.panic = true;
    // The restart takes the player out of the portal before it has sent him off. He then enters it
    // a second time, and the 3000 points must not be paid again.
    for (int time : {1, 2}) {
        stand_at(*first<obj_lapportal>());
        frames(5);
        EXPECT_EQ(player().state, actor);
        EXPECT_EQ(global.collect, 3000) << "time " << time;
        room::restart();
        frames(3);
    }
}

TEST_F(Portals, a_lap_may_begin_in_its_own_room) {
    // This portal names no room, so it leads to the exit in its own one.
    enter_with_portal("obj_lapportal 1200,300\nobj_lapportalentrance 300,300");
    global.panic = true;
    stand_at(*first<obj_lapportal>());
    ASSERT_NE(frames_until([&] { return player().x == 300; }, 200), -1);
    EXPECT_NE(frames_until_state(normal, 200), -1);
}

TEST_F(Portals, show_no_partner_to_a_lone_player) {
    room::add(
        read_room("room test_treasure\nmap\n" + hall(40, 12, "obj_portalentrance 600,300\nA obj_doorA")));
    enter_hall("obj_portalend 1200,300");
    global.panic = true;
    player().journey.treasure_room = Room("test_treasure");
    stand_at(*first<obj_portalend>());
    ASSERT_NE(frames_until([] { return room::current() == Room("test_treasure"); }, 200), -1);
    frames(5);
    EXPECT_EQ(player().x, 600);
    // A partner who doesn't play is kept left of the room's edge and must not be set down beside
    // the player.
    EXPECT_LT(first<obj_player2>()->x, 0);
}

TEST_F(Portals, set_both_down_side_by_side_at_the_treasure) {
    room::add(
        read_room("room test_treasure\nmap\n" + hall(40, 12, "obj_portalentrance 600,300\nA obj_doorA")));
    enter_hall("obj_portalend 1200,300");
    global.coop = global.panic = true;
    player().journey.treasure_room = Room("test_treasure");
    auto& partner = *first<obj_player2>();
    partner.state = normal;
    stand_at(*first<obj_portalend>());
    partner.x = player().x - 100;
    partner.y = double(player().y);
    ASSERT_NE(frames_until([] { return room::current() == Room("test_treasure"); }, 200), -1);
    ASSERT_NE(frames_until_state(normal, 200), -1);
    // He went in 100 pixels away, so the distance of 40 comes from the exit and not from where
    // they stood.
    EXPECT_EQ(std::abs(partner.x - player().x), 40) << "or nobody would see player 2";
}

TEST_F(Portals, let_a_partner_who_rode_along_out_on_its_own_feet) {
    enter_with_portal("obj_lapportal 1200,300 targetRoom=test_lap");
    global.coop = global.panic = true;
    auto& partner = *first<obj_player2>();
    partner.state = gotoplayer;
    partner.x = double(player().x);
    partner.y = double(player().y);
    // Waits until he really rides along, which shows in this object. Behind the portal it must be
    // gone and he must walk by himself.
    ASSERT_NE(frames_until([] { return instance_exists<obj_coopplayerfollow>(); }, 20), -1);
    stand_at(*first<obj_lapportal>());
    ASSERT_NE(frames_until([] { return room::current() == Room("test_lap"); }, 200), -1);
    ASSERT_NE(frames_until_state(normal, 200), -1);
    EXPECT_TRUE(partner.visible);
    EXPECT_EQ(partner.state, normal);
    EXPECT_FALSE(instance_exists<obj_coopplayerfollow>());
}

TEST_F(Portals, let_two_run_on_who_hold_the_way_home) {
    const std::string things =
        "obj_lapportalentrance 600,180\nobj_hallway 128,32 scale -1,6 targetRoom=test_room\nA obj_doorA";
    room::add(read_room("room test_lap\nmap\n" + hall(40, 6, things)));
    enter_hall("obj_lapportal 1200,370 targetRoom=test_lap");  // lower than that room
    global.coop = global.panic = true;
    first<obj_player2>()->state = normal;
    stand_at(*first<obj_lapportal>());
    // Held through the whole journey, so both run left as soon as they are let out, towards a
    // hallway that leads back.
    hold(left);
    ASSERT_NE(frames_until([] { return room::current() == Room("test_lap"); }, 200), -1);
    ASSERT_NE(frames_until_state(normal, 200), -1);
    frames(60);
    // From the exit at 600 he must have got more than 100 pixels away, so he isn't stuck at the
    // place where he came out.
    EXPECT_LT(player().x, 500);
}

TEST_F(Portals, let_go_before_the_chaser_comes) {
    enter_with_portal("obj_lapportal 1200,300 targetRoom=test_lap");
    global.panic = true;
    // The chaser is already about when the player goes in, and must not be upon him when he comes
    // out.
    instance_create<obj_pizzaface>(0, 0);
    stand_at(*first<obj_lapportal>());
    ASSERT_NE(frames_until([] { return room::current() == Room("test_lap"); }, 200), -1);
    ASSERT_NE(frames_until_state(normal, 200), -1);
    frames(90);
    EXPECT_NE(room::current(), timesuproom) << "he has as long to run as behind any door";
}

TEST_F(Portals, the_way_back_to_the_treasure_needs_one_of_this_run) {
    enter_with_portal("obj_portalend 1200,300");
    global.panic = true;
    stand_at(*first<obj_portalend>());
    frames(30);
    // No treasure room has been noted in this run, so the portal lets him be.
    EXPECT_TRUE(player().visible);

    player().journey.treasure_room = Room("test_lap");
    global.baddieroom = {11};
    stand_at(*first<obj_portalend>());
    frames(1);
    instance_create<obj_pizzaface>(player().x, player().y).image_alpha = 1;  // catches nobody in there
    ASSERT_NE(frames_until([] { return room::current() == Room("test_lap"); }, 200), -1);
    // Enemies beaten before are forgotten, so they stand there again on the way back.
    EXPECT_TRUE(global.baddieroom.empty());
    EXPECT_NE(frames_until_state(bodyslam, 200), -1);
    EXPECT_TRUE(player().visible);
    EXPECT_EQ(player().sprite_index, player().spr_bodyslamfall) << "the portal stays where it is";
}

// Hazards

TEST_F(Escape, has_a_ghost_that_takes_players_back_to_the_rooms_entrance) {
    enter_hall();
    global.panic = true;
    const double entrance = player().journey.roomstartx;
    player().x = 1500;
    auto& ghost = instance_create<obj_ghostfollow>(900, player().y);
    // The ghost's way in one frame, which depends on its distance from the player: 11 pixels from
    // 600 away, 3 from 250 and 2 from 140.
    const auto speed = [&] {
        const double x = ghost.x;
        frames(1);
        return ghost.x - x;
    };
    EXPECT_EQ(speed(), 11);
    ghost.x = 1500 - 250;
    EXPECT_EQ(speed(), 3);
    ghost.x = 1500 - 140;
    EXPECT_EQ(speed(), 2);

    player().state = door;
    ghost.x = 1500;
    frames(1);
    EXPECT_EQ(ghost.state, normal) << "nobody is caught in a door";
    player().state = normal;
    ASSERT_NE(frames_until_state(actor, 5), -1);
    ASSERT_NE(frames_until_state(normal, 60), -1);
    // He is put back where he entered the room, and the ghost returns to its own start.
    EXPECT_EQ(player().x, entrance);
    EXPECT_EQ(ghost.x, ghost.xstart);
}

TEST_F(Escape, has_a_ghost_that_loses_whom_a_partner_takes_through_a_door) {
    enter_hall();
    global.panic = true;
    auto& ghost = instance_create<obj_ghostfollow>(player().x, player().y);
    ASSERT_NE(frames_until_state(actor, 5), -1);
    // Stands for a partner who opens a door while the ghost holds the player. The ghost has to let
    // go and must not pull him back out of the door.
    player().state = door;
    frames(60);
    EXPECT_EQ(player().state, door);
    EXPECT_EQ(ghost.state, normal);
}

TEST_F(Escape, has_a_ghost_that_gives_up_after_as_many_catches_as_its_room_says) {
    enter_hall("obj_ghostfollow 900,300 catches=2 image_alpha=1");
    global.panic = true;
    // Loads the hall again with the escape on, so that the placed ghost starts in it.
    room::restart();
    frames(2);
    for (const bool gives_up : {false, true}) {
        ASSERT_NE(frames_until_state(actor, 600), -1);
        ASSERT_NE(frames_until_state(normal, 60), -1);
        const auto* ghost = first<obj_ghostfollow>();
        // With catches=2 the ghost is still there after the first catch and gone after the second.
        EXPECT_EQ(ghost == nullptr, gives_up);
        if (ghost) {
            EXPECT_EQ(ghost->image_alpha, 1) << "a solid one stays solid";
        }
    }
}

TEST_F(Escape, has_a_ghost_that_keeps_nobody_on_the_way_to_another_room) {
    room::add(read_room("room test_next\nmap\n" + hall(40, 12, "A obj_doorA")));
    // The ghost and the hallway may get hold of him in either order, and in both cases the hallway
    // has to win.
    for (const bool caught_first : {true, false}) {
        SCOPED_TRACE(caught_first);
        enter_hall("obj_hallway 1200,300 targetRoom=test_next");
        global.panic = true;
        auto& ghost = instance_create<obj_ghostfollow>(100, 100);
        if (caught_first) ghost.grab(player());
        first<obj_hallway>()->carry(player());
        if (!caught_first) ghost.grab(player());
        ASSERT_NE(frames_until([] { return room::current() == Room("test_next"); }, 60), -1);
        EXPECT_NE(frames_until_state(normal, 60), -1);
        // Being caught may leave him faded, and he must be solid again in the next room.
        EXPECT_EQ(player().image_alpha, 1);
    }
}

TEST_F(Escape, has_police_that_drives_where_the_player_ran) {
    enter_hall("obj_policebooth 400,320");
    global.panic = global.coop = true;
    auto& rider = *first<obj_player2>();
    rider.state = gotoplayer;
    player().x = 600;
    const Kind car = find_kind("obj_policecar");
    ASSERT_NE(frames_until([&] { return first(car) != nullptr; }, 60), -1);
    hold(right);
    frames(44);
    // Noted 44 frames into the run. The car follows the player's trail 46 frames behind him, so it
    // must be at this place after 90.
    const double x = player().x;
    frames(46);
    EXPECT_NEAR(first(car)->x, x, 10);
    release(right);
    // The car keeps coming along the trail, so it reaches a player who stands still.
    ASSERT_NE(frames_until_state(policecar, 120), -1) << "who stops is caught";
    EXPECT_FALSE(player().visible);
    ASSERT_NE(frames_until([&] { return player().state == normal && player().visible; }, 600), -1);
    EXPECT_LT(player().x, 200) << "back at the door";
    EXPECT_EQ(rider.state, gotoplayer) << "and so is who rides along";
    EXPECT_TRUE(global.panic);
}

TEST_F(Escape, a_double_with_a_will_of_its_own_jumps_over_walls_to_its_player) {
    // With touched=1 the double doesn't repeat the player's steps. It has to cross the wall at 500
    // by itself to get from 700 to him at 200.
    enter_hall("obj_fakerarivid 700,320 touched=1\nobj_solid 500,416 scale 1,2");
    player().x = 200;
    const Instance& copy = *first(find_kind("obj_fakerarivid"));
    EXPECT_GE(frames_until([&] { return copy.x < 400; }), 0);
    EXPECT_GE(frames_until([&] { return player().hurted; }), 0);
}

TEST_F(Escape, gives_everybody_a_double) {
    enter_hall("obj_fakerarividspawner 100,320");
    const Kind copy = find_kind("obj_fakerarivid");
    frames(60);
    // The spawner waits for an escape or, as here, for the key, so nothing may come in the first
    // 60 frames.
    EXPECT_FALSE(first(copy));
    global.key_inv = true;
    frames(5);
    ASSERT_TRUE(first(copy));
    hold(right);
    // Gives the double time to get onto the player's trail before the two are compared.
    frames(100);
    const double x = player().x;
    frames(51);
    // The double repeats what he did 51 frames earlier.
    EXPECT_NEAR(first(copy)->x, x, 10);
    const double floor = player().y;
    tap(jump);
    ASSERT_NE(frames_until([] { return instance_exists<obj_highjumpcloud1>(); }, 60), -1);
    EXPECT_EQ(first<obj_highjumpcloud1>()->y, floor) << "its cloud stays where it jumped off";
    release(right);
    // When he stops, the double runs on along his trail and into him.
    EXPECT_NE(frames_until([&] { return player().hurted; }, 120), -1);
}

}  // namespace

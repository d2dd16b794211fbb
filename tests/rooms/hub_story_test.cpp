// The story of the hub from an empty slot to the war. Levels and bosses are beaten by what they would write;
// all else is done as players do it: they walk, talk, carry, shoot and ride.

#include "game/common/global.h"
#include "game/enemies/framework/explosives.h"
#include "game/hub/cutscenes/scene.h"
#include "game/hub/dialog/dialog.h"
#include "game/hub/gates.h"
#include "game/player/character.h"
#include "game/progression/hallways.h"
#include "game/progression/save/save_system.h"
#include "runtime/data_folder.h"
#include "runtime/game.h"
#include "tests/route.h"

using actor_state::normal;

namespace {

// Drives player 1 through the hub by held keys and waits with a limit of frames. The helpers build
// on each other: walk_to() steers, arrive() lets go of the keys and waits for calm, and
// go_through(), talk_to(), take() and beat() combine the two. Most report with EXPECT, so they
// still release their keys after a failure.
struct HubStory : Route {
    // gtest builds a new fixture for each test, so each one begins here with an empty slot in
    // tower_1, whatever another has reached. The state is set to normal by hand so that walking
    // can start at once.
    HubStory() {
        room::load_folder(data_folder());
        enter("####\n#A #\n####\nthings\nobj_savesystem 0,0");
        set_slot_ini({});
        room::go_to(Room("tower_1"));
        frames(3);
        player().state = normal;
    }

    // Shared by the tests for one player and for two.
    void play_to_the_end();

    // Walks there, and jumps over what stops it.
    void walk_to(double x) {
        int stands = 0;
        double before = 0;
        const Room here = room::current();
        // Asked again while walking. Being within 12 pixels is near enough: for x = 500, a player
        // at 480 goes on to the right, and one at 489 has arrived. A change of room ends the walk
        // too, since x means nothing in the next one; go_through() relies on this at hallways.
        const auto steer = [&] {
            const double way = x - player().x;
            if (std::abs(way) < 12 || room::current() != here) return true;
            way > 0 ? (release(left), hold(right)) : (release(right), hold(left));
            // Counts the frames in which he stands on the ground without getting on. At the fifth,
            // jump is held; in the air the count falls back to 0. Jump is let go once he falls
            // (vsp above 0 is downward), so that the next obstacle gets a new press.
            stands = player().x == before && player().grounded ? stands + 1 : 0;
            before = player().x;
            if (stands > 4) hold(jump);
            if (!player().grounded && player().vsp > 0) release(jump);
            return false;
        };
        EXPECT_GE(frames_until(steer, 2400), 0) << "no way to " << x << " in " << room::current().name()
                                                << ": stopped at " << player().x << ", " << player().y;
        for (Key key : {left, right, jump}) release(key);
        // Lets him come to a stop, so that what follows starts from a standstill. The result isn't
        // checked: after 60 frames the caller goes on regardless.
        frames_until([&] { return player().grounded && player().hsp == 0; }, 60);
    }

    // The middle is worked out once, before the walk, so a thing that moves isn't followed. Edges
    // at 100 and 133 give 116.5.
    void walk_to(const Instance& thing) { walk_to((thing.bbox_left() + thing.bbox_right()) / 2.0); }

    // Call it after whatever may start a scene or change the state. It reports nothing if 2400
    // frames don't suffice; the next step then fails in its stead.
    void arrive() {
        for (Key key : {left, right, up, down, jump, attack}) release(key);
        hands = {};
        frames_until([&] { return !scene_plays() && state() == normal && player().grounded; }, 2400);
    }

    // Off the planks of a shaft, from wall to wall
    void descend(double left_wall, double right_wall, int turns) {
        // The comma keeps the order, left wall first. Three turns make six walks, each of which
        // has to get within walk_to()'s 12 pixels.
        for (; turns > 0; --turns) walk_to(left_wall), walk_to(right_wall);
    }

    void do_tutorial() {
        go("RA>420 RAJ12 RA>880 RAD>1300 RA>1900 RAJ30 R_");
        arrive();
    }

    // On a motor boat, over to the other side
    void sail() {
        const auto* boat = first(find_kind("obj_motorboat"));
        ASSERT_TRUE(boat);
        walk_to(*boat);
        const double shore = player().x;
        tap(up);
        // Gives the state time to leave normal. Without this pause the next wait could be met at
        // once, by a player who hasn't yet set off.
        frames(30);
        EXPECT_GE(frames_until_state(normal, 600), 0);
        // Measured without a sign, because the same helper serves for the way there and the way
        // back.
        EXPECT_GT(std::abs(player().x - shore), 300) << "the boat hasn't left";
        arrive();
    }

    void fly_up() {
        walk_to(498);  // the jetpack
        walk_to(1300);
        // Letting go for two frames turns the second hold into a new press in mid-air, after 16
        // frames of the first jump. Height is then read as a small y, since y grows downward.
        hold(jump), frames(16), release(jump), frames(2), hold(jump);
        EXPECT_GE(frames_until([&] { return player().y < 700; }, 300), 0);
        go("RJ>1450 R_");
        arrive();
    }
    void ride_mech() {
        const auto* mech = first(find_kind("obj_pizzamech"));
        ASSERT_TRUE(mech);
        walk_to(690);
        go("R>800");
        arrive();
        // No key is held after arrive(), so he gets past 1930 only if he is carried.
        EXPECT_GE(frames_until([&] { return player().x > 1930; }, 900), 0)
            << player().x << ", " << player().y;
        go("RJ>2140 R_");
        arrive();
    }

    void paint_sensor() {
        walk_to(100);
        go("RA200");  // however fast, the gate is faster
        // The run must have been stopped short of the gate; otherwise painting the sensor would
        // prove nothing.
        EXPECT_LT(player().x, first(find_kind("obj_factorygate"))->x);
        arrive();
        walk_to(*first(find_kind("obj_factorysensor")));
        tap(taunt);
        EXPECT_GE(frames_until([] { return story_flag("factorygraffiti"); }, 60), 0);
        arrive();
    }

    // For what leaves a story flag rather than a rank, without any fight. Levels go through
    // beat(), which also needs their gate to be within reach.
    static void win(std::string_view flag) { set_story_flag(flag); }

    // From where they are sold, and lays it down there
    void fetch_bomb(double to_x) {
        frames_until([] { return first(find_kind("obj_pizzagoblinbomb")); }, 300);
        // Stops 60 pixels to the left and then holds right for a few frames, so that the slap goes
        // towards the bomb.
        walk_to(first(find_kind("obj_pizzagoblinbomb"))->x - 60);
        hold(right);
        frames(3);
        tap(slap);
        EXPECT_GE(frames_until_state(actor_state::bombgrab, 60), 0);
        release(right);
        walk_to(to_x);
        // Down lays the bomb, and the return to normal shows that his hands are free. He then
        // walks 200 pixels off before it bursts: with to_x at 480, he waits at 680.
        hold(down);
        frames_until_state(normal, 10);
        release(down);
        walk_to(to_x + 200);
        frames_until([] { return instance_exists<obj_canonexplosion>(); }, 400);
        frames(100);
        arrive();
    }

    // Straight up through planks, three cells each
    void climb(double x, int planks) {
        walk_to(x);
        for (; planks > 0; --planks) {
            const double from = player().y;
            hold(jump);
            // Only a landing more than 30 pixels higher counts, so falling back onto the same
            // plank doesn't pass: from y = 600 he must stand above 570. The arrive() below
            // releases jump, and the next plank gets a new press.
            EXPECT_GE(frames_until([&] { return player().grounded && player().y < from - 30; }, 120), 0)
                << "can't climb in " << room::current().name() << " at " << player().x << ", " << player().y;
            arrive();
        }
    }

    // Through one room after the other
    void go_through(std::initializer_list<const char*> rooms) {
        for (const char* name : rooms) {
            // Looks at failures of the whole test, not just of this call. After the first one no
            // more rooms are walked, so the log isn't buried under errors that follow from it.
            if (HasFailure()) return;
            const Way* way = nullptr;
            // Goes over all ways in the room; if several lead to the same target, the last one
            // found is taken.
            with<Way>([&](const Way& each) {
                if (each.targetRoom == Room(name)) way = &each;
            });
            if (!way) {
                ADD_FAILURE() << "nothing leads from " << room::current().name() << " to " << name;
                return;
            }
            // Asked before the walk, because touching a hallway can change the room on the way,
            // and the pointer belongs to the room left behind. Other ways open only with up held.
            const bool hallway = is_a<obj_hallway>(*way);
            walk_to(*way);
            if (!hallway) hold(up);
            EXPECT_GE(frames_until([&] { return room::current() == Room(name); }, 1500), 0)
                << room::current().name() << " doesn't let go to " << name << ": at " << player().x << ", "
                << player().y << " in state " << int(state());
            release(up);
            arrive();
        }
    }

    void read_on() {
        // Scene and dialogue can take turns, so the loop ends only when neither is there. The
        // limit of 40 pages keeps a dialogue that never closes from hanging the test.
        for (int page = 0; page < 40 && (scene_plays() || instance_exists<obj_dialogcontroller>()); ++page) {
            tap(jump);
            frames_until([] { return !scene_plays() && !instance_exists<obj_dialogcontroller>(); }, 60);
        }
        arrive();
    }

    void talk_to(const char* who) {
        const Instance* person = first(find_kind(who));
        if (!person) {
            ADD_FAILURE() << "nobody called " << who << " in " << room::current().name();
            return;
        }
        walk_to(*person);
        tap(up);
        frames(2);
        EXPECT_TRUE(instance_exists<obj_dialogcontroller>()) << who << " says nothing";
        read_on();
    }

    void take(const char* what) {
        const Instance* thing = first(find_kind(what));
        if (!thing) {
            ADD_FAILURE() << "no " << what << " in " << room::current().name();
            return;
        }
        walk_to(*thing);
        // Searched for by kind again and again instead of through the pointer, which may not
        // outlive the taking. If the room held two of a kind, both would have to go.
        frames_until([&] { return !first(find_kind(what)); }, 300);
        EXPECT_FALSE(first(find_kind(what)))
            << what << " isn't taken by who stands at " << player().x << ", " << player().y;
        arrive();
    }

    // In at its gate, and out again with a rank
    void beat(std::string_view level) {
        const obj_startgate* gate = nullptr;
        with<obj_startgate>([&](const obj_startgate& each) {
            if (each.level == level) gate = &each;
        });
        if (!gate) {
            ADD_FAILURE() << "no gate to " << level << " in " << room::current().name();
            return;
        }
        walk_to(*gate);
        // The present slot is read, extended and written back, so ranks won before stay: after
        // medieval, entrance still has its own. Starting the room anew lets it see the rank, and
        // arrive() then sits out the scene that may follow.
        Ini slot = slot_ini();
        slot.set("Ranks", level, "d");
        set_slot_ini(slot);
        player().journey.targetDoor = "";
        room::restart();
        frames(3);
        player().state = normal;
        arrive();
    }
};

// It is enough that a way to the hall exists and can be walked; go_through() reports if either is
// untrue.
TEST_F(HubStory, lets_in_whoever_comes_by_an_old_way) {
    player().journey.targetDoor = "A";
    room::go_to(Room("hub_room1"));
    frames(5);
    go_through({"tower_entrancehall"});
}

// The order is part of the test: rooms and people are visited when the story should have opened
// them, so moving a step may shut the way for later ones. The bare numbers are x positions in the
// current room, and the same shafts return with the same numbers.
void HubStory::play_to_the_end() {
    go_through({"tower_entrancehall", "hub_reception", "hub_tutorial"});
    do_tutorial();
    go_through({"hub_vornhaldlobby", "hub_entrancelobby"});
    beat("entrance");
    go_through({"hub_vornhaldlobby", "hub_camp", "hub_medievallobby"});
    beat("medieval");
    descend(1104, 1264, 3);  // the shaft that the knight has left
    go_through({"hub_vornhaldcomplex"});
    descend(1936, 2160, 3);
    go_through({"hub_ruinlobby"});
    talk_to("obj_videzedadNPC");
    beat("ruin");
    go_through({"hub_vornhaldcomplex"});
    climb(2048, 5), go("LJ20 L_");
    go_through({"hub_medievallobby"});
    climb(1184, 4), go("LJ20 L_");
    talk_to("obj_bombsellerNPC");
    fetch_bomb(480);
    EXPECT_TRUE(story_flag("ruin3")) << "the lid holds";
    // fetch_bomb() has left him 200 pixels to the right, so he returns to where the bomb lay
    // before going on to the dungeon.
    walk_to(480);
    go_through({"hub_dungeonlobby"});
    beat("dungeon");
    go_through({"hub_medievallobby"});
    climb(480, 1), go("RJ25 R_");
    descend(1104, 1264, 3);
    go_through({"hub_vornhaldcomplex"});
    descend(1936, 2160, 3), descend(272, 496, 3);
    go_through({"hub_zavududarena", "hub_vornhaldcomplex", "hub_plains", "hub_vornhaldcomplex"});
    walk_to(*first(find_kind("obj_superspring"))), arrive();
    EXPECT_LT(player().y, 700) << "the spring doesn't reach the top floor";
    descend(1936, 2160, 3);
    win("videzedad2");

    go_through({"hub_ruinlobby", "hub_wasteland"});
    beat("desert");
    go_through({"hub_farmland"});
    beat("farm");
    climb(1040, 2);  // in sight of who shoots, behind the rope
    EXPECT_GE(frames_until([] { return story_flag("vigilante3"); }, 1200), 0) << "the hay still hangs";
    arrive();
    beat("space");
    go_through({"hub_wasteland", "hub_hole"});
    descend(340, 750, 3);
    take("obj_bottletreasure");
    beat("graveyard");
    climb(544, 6), walk_to(360), go("LJ20 L_");
    go_through({"hub_wasteland", "hub_chieftaintent"});
    talk_to("obj_chieftainNPC");
    go_through({"hub_wasteland"});
    climb(1620, 1), hold(right);
    // Right stays held through both waits, for the ride and for the way out of the car, until the
    // next walk takes over the keys.
    EXPECT_GE(frames_until([&] { return story_flag("chieftain2"); }, 600), 0)
        << "no ride through the tyres: " << player().x << "," << player().y << " state " << int(state());
    EXPECT_GE(frames_until_state(normal, 900), 0) << "no way out of the car";
    go_through({"hub_pizzaland"});
    go_through({"hub_superpinball"});
    talk_to("obj_pinballNPC");
    go_through({"hub_superpinball2"});
    // Nothing is pressed here: the machine has to bring him to the pub by itself. Should it fail,
    // beat() finds no gate to ufo and says so.
    frames_until([] { return room::current() == Room("hub_pub"); }, 2400);
    arrive();
    beat("ufo");
    take("obj_beertreasure");
    go_through({"hub_pubentrance", "hub_gate", "hub_hall", "hub_reception", "hub_tutorial"});
    do_tutorial();
    go_through({"hub_vornhaldlobby", "hub_camp"});
    climb(1392, 2);
    take("obj_papertreasure");
    go_through({"hub_medievallobby"});
    descend(1104, 1264, 3);
    go_through({"hub_port", "hub_island"});
    beat("forest");
    talk_to("obj_boatmanNPC");
    // forest and beach have their gates in one room, on two shores. He must sail back before he
    // can leave by the port.
    sail();
    beat("beach");
    sail();
    go_through({"hub_port", "hub_medievallobby"});
    descend(1104, 1264, 3);
    go_through({"hub_vornhaldcomplex"});
    descend(1936, 2160, 3);
    go_through({"hub_ruinlobby", "hub_wasteland", "hub_pizzaland", "hub_sewer"});
    sail();
    beat("sewer");
    sail();

    go_through({"hub_pizzaland", "hub_pizzalandexit"});
    talk_to("obj_feeslugNPC");
    go_through({"hub_golf"});
    beat("minigolf");
    take("obj_burgertreasure");
    go_through({"hub_pizzalandexit", "hub_pizzaland"});
    talk_to("obj_hungrygoblinNPC");
    go_through({"hub_pizzalandexit", "hub_graffitihall", "hub_vodiruvuhall"});
    beat("street");
    take("obj_graffititreasure");
    go_through({"hub_graffitihall"});
    paint_sensor();
    go_through({"hub_industrialcomplex"});
    talk_to("obj_anarchistNPC");
    EXPECT_TRUE(story_flag("factoryblock"));
    go_through({"hub_industrialhall"});
    beat("factory");
    go_through({"hub_industrialcomplex", "hub_graffitihall", "hub_pizzalandexit", "hub_pizzaboypizzpizza"});
    beat("kidsparty");

    go_through({"hub_pizzalandexit", "hub_graffitihall", "hub_vodiruvuhall", "hub_vodiruvucafe"});
    talk_to("obj_hatNPC");
    talk_to("obj_zevodNPC");
    climb(624, 1), climb(656, 1);
    take("obj_hattreasure");
    win("noise2");
    go_through({"hub_vodiruvuhall", "hub_graffitihall", "hub_pizzalandexit", "hub_pizzaboypizzpizza",
                "hub_laundryroom"});
    // Comes between two talks with obj_hatNPC: the first before the machine, the second once hat3
    // is set, and only then the flight up.
    walk_to(*first(find_kind("obj_laundrymachine")));
    tap(up);
    frames(2);
    EXPECT_TRUE(story_flag("hat3"));
    go_through({"hub_pizzaboypizzpizza", "hub_pizzalandexit", "hub_graffitihall", "hub_vodiruvuhall",
                "hub_vodiruvucafe"});
    talk_to("obj_hatNPC");
    fly_up();
    go_through({"hub_freezerlobby"});
    beat("freezer");
    go_through({"hub_vodiruvucafe", "hub_vodiruvuhall", "hub_graffitihall", "hub_pizzalandexit",
                "hub_pizzaland", "hub_wasteland", "hub_ruinlobby", "hub_vornhaldcomplex"});
    climb(2048, 5), go("LJ20 L_");
    go_through({"hub_medievallobby"});
    climb(1184, 4), go("RJ20 R_");
    go_through({"hub_grandpizzardkeep", "hub_grandpizzardkeepinterior"});
    talk_to("obj_gnomeNPC");
    go_through({"hub_grandpizzardkeep", "hub_medievallobby"});
    beat("chateau");
    descend(1104, 1264, 3);
    go_through({"hub_vornhaldcomplex"});
    descend(1936, 2160, 3), descend(272, 496, 3);
    go_through({"hub_plains"});
    beat("mansion");
    take("obj_gasolinetreasure");
    go_through({"hub_vornhaldcomplex"});
    climb(384, 5), go("RJ20 R_");
    go_through({"hub_ruinlobby", "hub_wasteland", "hub_warpath"});
    talk_to("obj_ghostsoldierNPC");
    go_through({"hub_wasteland", "hub_ruinlobby", "hub_vornhaldcomplex"});
    climb(2048, 5), go("LJ20 L_");
    talk_to("obj_zavududNPC");
    // Set after the talk with obj_zavududNPC and before the second one with obj_ghostsoldierNPC,
    // which comes ahead of the ride.
    win("zavudud3");
    descend(1936, 2160, 3);
    go_through({"hub_ruinlobby", "hub_wasteland", "hub_warpath"});
    talk_to("obj_ghostsoldierNPC");
    ride_mech();
    beat("war");
    walk_to(1800);
    climb(832, 3), go("LJ20 L_");
    go_through(
        {"hub_wasteland", "hub_pizzaland", "hub_pizzalandexit", "hub_pizzaboypizzpizza", "hub_laundryroom"});
    climb(272, 2), walk_to(256), go("J!");
    arrive();
    EXPECT_EQ(room::current(), Room("hub_topentrance"));
    climb(1344, 1), go("RJ25 R_");
    EXPECT_LT(player().y, 384) << "no way out of the shaft";
}

TEST_F(HubStory, offers_no_other_level_while_the_last_escape_leads_through_the_tower) {
    constexpr const char* offers[] = {"obj_startgate", "obj_hubelevator", "obj_door"};
    for (const char* offer : offers) {
        SCOPED_TRACE(offer);
        play_from(Room("tower_entrancehall"));
        // With the escape on, up must leave him in the normal state; with it off, the same press
        // on the same spot must change it. The second pass proves that he stood where the offer
        // can be taken, so the first can't pass by bad placing.
        for (const bool escape : {true, false}) {
            global.panic = escape;
            global.leveltosave = "tower";
            room::go_to(Room("tower_entrancehall"));
            frames(2);
            EXPECT_EQ(global.leveltosave, "tower");
            room::go_to(tower_1);
            frames(2);
            const Instance* found = nullptr;
            with(find_kind(offer), [&](const Instance& each) {
                // Of the doors, only the one to the level selection is an offer; the others may
                // stay open during the escape.
                if (!is_a<obj_door>(each) || static_cast<const obj_door&>(each).targetRoom == rm_levelselect)
                    found = &each;
            });
            ASSERT_TRUE(found);
            player().state = actor_state::normal;
            player().x = (found->bbox_left() + found->bbox_right()) / 2;
            player().y = found->bbox_bottom() - 46;
            frames(20);
            tap(up);
            EXPECT_EQ(state() == actor_state::normal, escape) << int(state());
        }
        game::end();
    }
}

TEST_F(HubStory, opens_the_dungeon_also_for_who_carries_dynamite_instead_of_bombs) {
    player().character = Character::V;
    scr_characterspr(player());
    player().journey.targetDoor = "B";
    room::go_to(Room("hub_medievallobby"));
    frames(3);
    arrive();
    // The second walk goes back to the left, so that he faces that way when he shoots; in the
    // story the bomb is laid on that side too, at 480.
    walk_to(1000), walk_to(940);
    tap(shoot);
    EXPECT_GE(frames_until([] { return story_flag("ruin3"); }, 200), 0);
}

TEST_F(HubStory, the_ferry_over_the_war_comes_to_whoever_is_back_and_waits_for_who_leaves_the_war) {
    for (const char* step : {"kidsparty", "chateau", "ghostsoldier"}) set_story_flag(step);
    struct {
        const char* door;
        double edge, other_side;
    } constexpr ways[] = {{"E", 660, 1900}, {"H", 2000, 850}};
    for (const auto& way : ways) {
        SCOPED_TRACE(way.door);
        player().journey.targetDoor = way.door;
        room::go_to(Room("hub_warpath"));
        frames(3);
        arrive();
        walk_to(way.edge);
        const auto& mech = *first(find_kind("obj_pizzamech"));
        // 96 is added to the ferry's x wherever it is compared or boarded. For the edge at 660, it
        // counts as here with an x between 434 and 694.
        const auto is_here = [&] { return std::abs(mech.x + 96 - way.edge) < 130; };
        EXPECT_GE(frames_until(is_here, 400), 0) << "it is at " << mech.x;
        walk_to(mech.x + 96);
        const auto is_over = [&] { return std::abs(player().x - way.other_side) < 50; };
        // No key is held after boarding, so the ferry alone must bring him within 50 pixels of the
        // other side: from 660 to about 1900, or from 2000 to about 850.
        EXPECT_GE(frames_until(is_over, 500), 0) << "left behind at " << player().x << "," << player().y;
    }
}

TEST_F(HubStory, can_be_finished) { play_to_the_end(); }

TEST_F(HubStory, can_be_finished_by_two) {
    global.coop = true;
    // The fixture has already set up its room when this body runs, so the partner is brought to
    // player 1 by hand. From then on the helpers watch player 1 alone, and the partner has to keep
    // up.
    with<obj_player2>([&](obj_player2& partner) {
        partner.x = player().x;
        partner.y = player().y;
        partner.state = normal;
    });
    play_to_the_end();
}

}  // namespace

// Whatever takes hold of a player lets it go again, whoever the player is.

#include <algorithm>
#include <optional>

#include "game/common/global.h"
#include "game/player/character.h"
#include "game/transformations/rider.h"
#include "runtime/game.h"
#include "runtime/input.h"
#include "tests/play.h"
#include "tests/player/hall.h"

using enum Character;

using actor_state::actor, actor_state::antigrav, actor_state::taunting, actor_state::balloon,
    actor_state::hitstop, actor_state::fireass, actor_state::bodyslam, actor_state::golf, actor_state::grind,
    actor_state::ladder, actor_state::mach2, actor_state::mach3, actor_state::normal, actor_state::sjump,
    actor_state::slipbanan, actor_state::slipnslide, actor_state::spiderweb, actor_state::trashroll,
    actor_state::trashstart, actor_state::trickjump, actor_state::tube, actor_state::tumble;
using actor_state::barrel, actor_state::bombdelete, actor_state::boxxedpep, actor_state::cheeseball,
    actor_state::cheesepep, actor_state::grabdash, actor_state::knightpep, actor_state::mort,
    actor_state::rocket;
using actor_state::bump, actor_state::ghost, actor_state::hurt, actor_state::ratmount,
    actor_state::stringfall;
using actor_state::hookshot, actor_state::jetpackjump, actor_state::motorcycle, actor_state::rideweenie;

namespace {

// A row names one thing that takes hold of a player and says how he gets to it. The three
// parameterised tests below run through the whole table. Some rows are also picked out by name, in
// taken_on_rat and in the test for changing rooms, so a new name has to be carried over there.
struct Gadget {
    const char* name;
    // Besides being waited for, it decides how put_at goes about it: golf gives a slower start,
    // and ladder or actor holds up.
    actor_state taken;  // the first state into which it puts a player
    const char* things;
    double x = 800, y = 434;  // where the player is put: on the floor, unless said
    // Anything but normal also gives him speed and a held attack key, for things that need a run
    // or a grab.
    actor_state before = normal;
    // Left empty it equals no character, so the plain comparisons in the test are false for
    // everybody.
    std::optional<Character> hurts = {};   // this one, instead of taking it
    // For this one only the wait for the taken state is dropped; he still has to be able to walk
    // away.
    std::optional<Character> spares = {};  // and this one does something else to it
};

// A hill that leads to a gap too low for anybody
#define UP_INTO_CEILING \
    "obj_slope 2080,352 scale 4,4\nobj_solid 2080,288 scale 6,1\nobj_solid 2208,320 scale 2,5"

// The hall's floor lies at 480, its ceiling at 32.
const Gadget gadgets[] = {
    {"tube into a run", tube,
     "obj_tubeenter 768,416 hsp=1 vsp=0\nobj_tuberight 1088,416\nobj_tubeexitmach 1408,416"},
    {"tube up", tube, "obj_tubeenter 768,416 hsp=1 vsp=0\nobj_tubeup 1088,416\nobj_tubeexitSjump 1088,200"},
    {"tube down", tube,
     "obj_tubeenter 768,416 hsp=0 vsp=-1\nobj_tuberight 768,96\nobj_tubeexitdownexit 1088,96"},
    {"tube that leads nowhere", tube, "obj_tubeenter 768,416 hsp=-1 vsp=0"},
    {"junction touched from outside", tube, "obj_tubeup 768,416\nobj_tubeexitdownexit 768,96"},
    {"exit of a tube, from outside", normal, "obj_tubeleft 768,416\nobj_tubeexitmach 768,416 scale -1,1",
     750},
    {"dash pad", mach3, "obj_dashpad 768,448"},
    {"dash pad at the foot of a hill", mach3, "obj_slope 768,352 scale -4,4\nobj_dashpad 768,448", 758, 408},
    {"pinball launcher", tumble, "obj_pinballlauncher 800,434"},
    {"trash can", trashstart, "obj_trash 800,434"},
    {"ramp", trickjump, "obj_ramp 790,448", 800, 434, mach2},
    {"grave", trashroll, "obj_gravesurfing 800,434"},
    {"chainsaw", hitstop, "obj_chainsaw 800,434"},
    {"donkey", slipbanan, "obj_donkey 800,434"},
    {"spring", sjump, "obj_superspring 800,434"},
    {"spring beside a wall", sjump, "obj_solid 816,352 scale 1,4\nobj_superspring 818,434", 796},
    {"spring upside down", bodyslam, "obj_superspring 800,78 scale 1,-1", 800, 60},
    {"side spring", mach3, "obj_sidesuperspring 800,416", 800, 434, mach3},
    {"mushroom", actor_state::jump, "obj_mushroom 800,434"},
    {"tomato block", actor_state::jump, "obj_tomatoblock 768,416", 800, 360},
    {"bounce plank", actor_state::jump, "obj_bounceplank 768,416", 800, 360},
    {"balloon", actor_state::jump, "obj_balloon 800,434"},
    {"balloon to hold on to", balloon, "obj_balloongrabbable 800,434"},
    {"updraft", actor_state::jump, "obj_ventilator 768,288 scale 4,6"},
    {"anti gravity", antigrav, "obj_antigrav 800,434"},
    {"teleporter", taunting, "obj_teleporter 800,434 trigger=3 start=1\nobj_teleporter 1400,434 trigger=3"},
    {"teleporter without a partner", taunting, "obj_teleporter 800,434 trigger=3 start=1"},
    {"current", slipnslide, "obj_current 640,480 scale 12,1"},
    {"currents that meet", slipnslide, "obj_current 640,480 scale 12,1\nobj_current 1408,480 scale -12,1"},
    {"current below whoever is knocked back at a wall", slipnslide,
     "obj_solid 700,32 scale 1,14\nobj_current 640,480 scale 12,1", 800, 300, actor_state::tackle},
    {"water", fireass, "obj_water 640,480 scale 12,1"},
    {"boiling sauce", fireass, "obj_boilingsauce 640,448 scale 12,1"},
    {"rising sauce", fireass, "obj_risingboilingsauce 640,448 scale 12,1"},
    {"bear trap", actor_state::bossintro, "obj_beartrap 800,434"},
    {"bear trap in the air", actor_state::bossintro, "obj_beartrap 800,200", 800, 200},
    {"web", spiderweb, "obj_spiderweb 800,434"},
    {"web close above the floor", spiderweb, "obj_spiderweb 800,470"},
    {"web at a wall", spiderweb, "obj_solid 816,32 scale 1,10\nobj_spiderweb 800,300", 790, 300},
    {"grind rail", grind, "obj_grindrail 640,320 scale 12,1", 800, 250},
    {"grind rail uphill", grind, "obj_grindrailslope 640,224 scale 8,4", 700, 250},
    {"ladder", ladder, "obj_ladder 784,224 scale 1,8"},
    {"boat", actor, "obj_motorboat 736,448", 800, 402},
    {"booth", actor, "obj_rarividswitch 800,430\nobj_rozudevswitch 1200,430"},
    {"booth with its partner in the outer wall", actor,
     "obj_rarividswitch 800,430\nobj_rozudevswitch 2590,500"},
    {"booth with its partner in the floor", actor, "obj_rarividswitch 800,430\nobj_rozudevswitch 1200,462"},
    {"rising hook", ladder, "obj_hookup 784,410"},
    {"kick of a goblin", tumble, "obj_pepgoblin 860,434 scale -1,1", 800, 434, normal, V},
    {"hopping tomato in a corner", bump, "obj_solid 716,384 scale 1,3\nobj_clownmato 800,434 scale -1,1",
     768},
    {"peasant with a torch", fireass, "obj_peasanto 860,434"},
    {"farmer with a torch", fireass, "obj_farmerbaddie3 860,434 scale -1,1"},
    {"banana peel", slipbanan, "obj_slipnslide 800,460"},
    {"older tank that rams", actor_state::stunned, "obj_tankOLD 880,434 state=141"},
    {"hand", bump, "obj_grabbiehand 800,434"},
    {"hand close below a ceiling", bump, "obj_solid 704,320 scale 6,1\nobj_grabbiehand 800,434"},
    {"two hands at once", bump, "obj_grabbiehand 770,434\nobj_grabbiehand 830,434"},
    {"hand that carries down", bump, "obj_grabbiehand 800,434 reverse=1"},
    {"older hand", bump, "obj_grabbiehandOLD 800,300 dropspotx=1200 dropspoty=200"},
    {"older hand that lets go in a floor", bump, "obj_grabbiehandOLD 800,300 dropspotx=1200 dropspoty=470"},
    {"stretchy cheese", stringfall, "obj_stringycheese 800,320"},
    {"big cheese", actor, "obj_bigcheese 800,434 scale -1,1"},
    {"big cheese before a wall", actor, "obj_solid 900,32 scale 1,10\nobj_bigcheese 800,434 scale -1,1"},
    {"stretchy cheese on the floor", stringfall, "obj_stringycheese 800,440"},
    {"stretchy cheese above a ceiling", stringfall, "obj_solid 704,345 scale 6,1\nobj_stringycheese 800,330"},
    {"stretchy cheese in a shaft", stringfall,
     "obj_solid 720,32 scale 1,11\nobj_solid 848,32 scale 1,11\nobj_stringycheese 800,320"},
    {"big cheese below a low ceiling", actor,
     "obj_solid 640,352 scale 12,1\nobj_bigcheese 800,434 scale -1,1"},
    {"phone", taunting, "obj_phonebooth 800,434"},
    {"bomb pad", bombdelete, "obj_bombdelete 800,434", 800, 434, grabdash},
    {"golf ball", golf, "obj_pizzaball 830,457", 800, 434, grabdash, {}, W},
    {"golf ball before a wall",
     golf,
     "obj_solid 2160,32 scale 1,14\nobj_pizzaball 2126,457",
     2100,
     434,
     grabdash,
     {},
     W},
    {"older golf ball", golf, "obj_pizzaballOLD 830,457", 800, 434, grabdash},

    // What turns them into something else, and what turns them back
    {"sword", knightpep, "obj_swordstone 800,434\nobj_superspring 1400,434", 800, 434, grabdash},
    {"cheese", cheesepep, "obj_cheeseblob 800,300\nobj_cleaningwater 1300,416 scale 2,2"},
    {"cheese ball", cheeseball, "obj_cheeseball 800,434\nobj_cleaningwater 1300,416 scale 2,2"},
    {"box", boxxedpep, "obj_boxcrusher 800,300\nobj_cleaningwater 1300,416 scale 2,2"},
    {"chicken", mort, "obj_well 800,434\nobj_mortgrain 1300,434"},
    {"barrel", barrel, "obj_barrel 800,434\nobj_priest 1300,434", 800, 300},
    {"barrel that somebody runs into", barrel, "obj_woodbarrel 840,434\nobj_priest 1300,434", 800, 434,
     mach2},
    {"rocket", rocket, "obj_rocket 800,434"},
    {"rocket to the left", rocket, "obj_rocket 800,434 scale -1,1"},

    // What carries them
    {"pepper", jetpackjump, "obj_pizzapepper 800,434"},
    {"pepper below a ceiling", jetpackjump, "obj_solid 704,352 scale 6,1\nobj_pizzapepper 800,434"},
    {"washing machine", hookshot, "obj_washingmachinemount 800,434", 800, 300},
    {"sausage", rideweenie, "obj_weeniemount 800,434", 800, 434, grabdash},
    {"car without a driver", motorcycle, "obj_motodude 600,434"},
    {"car", motorcycle, "", 800, 434, motorcycle},
    {"car behind a slope", motorcycle, "obj_slope 2240,352 scale -4,4", 800, 434, motorcycle},
    {"car up into a ceiling", motorcycle, UP_INTO_CEILING, 800, 434, motorcycle},
    {"blast up into a ceiling", actor_state::bombpepside, UP_INTO_CEILING, 800, 434,
     actor_state::bombpepside},
    {"cheese ball up into a ceiling", cheeseball, UP_INTO_CEILING "\nobj_cleaningwater 1300,416 scale 2,2",
     800, 434, cheeseball},
    {"cheese ball behind a slope", cheeseball,
     "obj_slope 2240,352 scale -4,4\nobj_cleaningwater 1300,416 scale 2,2", 800, 434, cheeseball},
    {"wet floor up into a ceiling", slipnslide, UP_INTO_CEILING, 800, 434, slipnslide},
    {"cow that has gone", actor_state::ridecow, "", 800, 434, actor_state::ridecow},
    {"older skateboard", actor_state::skateboard, "obj_cleaningwater 1300,416 scale 2,2", 800, 434,
     actor_state::skateboard},
    {"jetpack with fuel", actor_state::noisejetpack, "", 800, 300, actor_state::noisejetpack},
    {"skateboard", mach2, "obj_skateboard 800,434\nobj_cleaningwater 1300,416 scale 2,2"},

    {"ghost that makes a ghost, and a priest", ghost, "obj_ghosthazard 704,434\nobj_priest 1400,434"},
    {"ghost around a gravestone", ghost, "obj_ghosthazard 800,434 len=10\nobj_tombstone 800,434"},
    {"queueing bird", hurt, "obj_mort_inline 760,434"},
    {"queueing bird, passed long ago", hurt, "obj_mort_inline 400,434", 1900},
    {"pinball launcher with a ghost in it", tumble, "obj_trapghost 800,400\nobj_pinballtrap 800,434"},
    {"police car in the city", actor_state::policecar, "obj_policecarCITY 800,434"},
    {"rock from above", actor_state::stunned, "obj_noiserock 800,200"},
    {"noisy floor", fireass, "obj_soundtrap 800,448"},
    {"monster that a noise wakes", actor, "obj_soundtrap 800,448\nobj_robotmonster 800,434"},

    // Minibosses
    {"satellite that falls onto a spike", actor_state::bossintro,
     "obj_noisesatellite 1400,100\nobj_spike 1384,448"},
    {"dragon's fire", fireass, "obj_cheesedragonflames 1000,450"},
    {"bowling ball", actor_state::stunned, "obj_bowlingball 800,200"},
    {"giant key", actor_state::gottreasure, "obj_giantkey 800,434"},
};

// Puts somebody at a gadget, lets it take him, and then plays him with simple key presses until he
// walks freely. Keys held by put_at are let go by walk_away, so the two belong together.
class NoDeadEnd : public Play, public testing::WithParamInterface<Gadget> {
  protected:
    // To be called after the room is entered and the character or the rat is set, since it writes
    // the state and speed he begins with.
    void put_at(const Gadget& gadget) {
        player().x = gadget.x;
        player().y = gadget.y;
        player().state = gadget.before;
        // 0 for whoever stands, 8 for a run that should end at a golf ball, and 13 for the others.
        // The sword, for example, also begins with grabdash but gets 13.
        player().movespeed = gadget.before == normal ? 0 : gadget.taken == golf ? 8 : 13;
        // Ladders and booths are entered with up. The other actor rows, such as the big cheese,
        // get the key too.
        if (is_any(gadget.taken, ladder, actor)) hold(up);
        if (gadget.before != normal) hold(attack);
    }

    // With a jump now and then, and the blow or throw that some wait for: in the end it walks where it wants
    // to, or the partner fetches it.
    void walk_away(obj_player& who, const Bindings& keys) {
        // Up and attack may still be held from the approach, and would go on climbing or dashing
        // while he should walk.
        input::release_key(keys.key_up);
        input::release_key(keys.key_attack);
        int way = keys.key_right;
        // Counts good frames in a row, and a single bad one sets it back to 0. A short moment of
        // freedom between two grabs is therefore not enough.
        int walked = 0;
        // Gives up after 1500 frames, or stops as soon as 30 frames in a row were good.
        for (int frame = 0; frame < 1500 && walked < 30; ++frame) {
            // He turns left beyond 2000 and right below 100, and in between keeps the way he has.
            // So he goes to and fro through the hall, past the gadget again, and not against an
            // outer wall.
            const int turns = who.x > 2000 ? keys.key_left : who.x < 100 ? keys.key_right : way;
            // The old direction is let go before the new one is pressed, so left and right are not
            // held together.
            if (turns != way) input::release_key(way);
            way = turns;
            input::press_key(way);
            const double from = who.x;
            // Golf waits for the swing and the bomb for the throw, both on slap; elsewhere a jump
            // helps him out. Chosen once, before the frame is played: the frame can change his
            // state, and the key released below must be the one that was pressed.
            const int now_and_then = is_any(who.state, golf, bombdelete) ? keys.key_slap : keys.key_jump;
            // On frames 89, 179, 269 and so on, for one frame each, so he has long stretches in
            // which just walking must do.
            if (frame % 90 == 89) input::press_key(now_and_then);
            // On frames 45, 135 and so on, halfway between the partner's own presses.
            if (frame % 90 == 45 && &who != &player()) tap(jump);  // ends what both have to listen to
            frames(1);
            if (frame % 90 == 89) input::release_key(now_and_then);
            // A state that allows walking isn't enough: he must also be seen and have ground under
            // him. ratmount is the rider's counterpart of normal.
            const bool walks = is_any(who.state, normal, ratmount) && who.visible && who.grounded;
            // He has to move by more than a pixel the way he is told. Going left from 900 to 896
            // gives -4 times -1, which is 4 and counts; being carried to the right would give a
            // negative number.
            const bool gets_on = walks && (who.x - from) * (way == keys.key_right ? 1 : -1) > 1;
            // The whole "or" is the condition. A partner on his way back to player 1 counts as
            // free, though he doesn't steer himself.
            walked = gets_on || who.state == actor_state::gotoplayer ? walked + 1 : 0;
        }
        input::release_key(way);
        // The loop ends at 30, so any other number means that time ran out. His state and place
        // then tell what holds him.
        EXPECT_EQ(walked, 30) << "state " << int(who.state) << " at " << who.x << ", " << who.y;
    }
    void walk_away() { walk_away(player(), global.keys); }
};

TEST_P(NoDeadEnd, for_any_character) {
    const Gadget& gadget = GetParam();
    // The characters take turns within one test, each in a fresh room that is closed at the end,
    // so a thing already used by one is there again for the next.
    for (Character character : all_characters) {
        SCOPED_TRACE(std::string(name_of(character)) + " at: " + gadget.name);
        global.baddieroom.clear();  // who burns may have taken an enemy with him
        enter(hall(80, 14, gadget.things));
        player().character = character;
        scr_characterspr(player());
        put_at(gadget);
        // The kick of a goblin, for instance, should make everybody tumble but V, who is hurt by
        // it.
        const actor_state taken = character == gadget.hurts ? actor_state::hurt : gadget.taken;
        // For the spared character the wait isn't even run, because the first half is already
        // true; W goes from the golf ball straight to walk_away.
        EXPECT_TRUE(character == gadget.spares || frames_until_state(taken, 90) >= 0) << "it takes nobody";
        walk_away();
        game::end();
    }
}

// What it does to the rider, who has moves of his own. He passes by what only runners can use.
actor_state taken_on_rat(const Gadget& gadget) {
    // As a string_view the name is compared by its letters and not by its address.
    const std::string_view name = gadget.name;
    // Asked before the switch, which goes by state alone: it would turn the rising hook into
    // ratmountladder and expect the barrel and the run on the skateboard as they are.
    if (is_any(name, "rising hook", "barrel that somebody runs into", "skateboard")) return ratmount;
    switch (gadget.taken) {
        // Pads, ramps and the like leave him riding, so the test waits for the plain riding state.
        case mach3:
        case trickjump:
            return ratmount;
        case actor_state::jump:
            return actor_state::ratmountjump;
        case balloon:
            return actor_state::ratmountballoon;
        case grind:
            return actor_state::ratmountgrind;
        case ladder:
            return actor_state::ratmountladder;
        case hurt:
            return actor_state::ratmounthurt;
        case ghost:
            return ratmount;
        // Tubes, webs, bear traps and others take him in the same state as anybody on foot.
        default:
            return gadget.taken;
    }
}

TEST_P(NoDeadEnd, for_the_rider) {
    const Gadget& gadget = GetParam();
    enter(hall(80, 14, gadget.things));
    // Comes before put_at, which then overwrites the state with the one from the table. The rider
    // so starts from the same state as the others, and where ratmount is expected, he has to come
    // back to it by himself.
    put_on_rat(player(), true);
    put_at(gadget);
    // hurts and spares are not asked here; what differs for the rider is in taken_on_rat.
    EXPECT_GE(frames_until_state(taken_on_rat(gadget), 90), 0) << "it doesn't take him";
    walk_away();
}

// Player 1 stands by, and has him in the picture: nobody fetches him.
TEST_P(NoDeadEnd, for_the_partner) {
    const Gadget& gadget = GetParam();
    enter(hall(80, 14, gadget.things));
    global.coop = true;
    auto& partner = *first<obj_player2>();
    partner.x = gadget.x;
    partner.y = gadget.y;
    // Does for the partner what put_at does for player 1, whom put_at alone can move. Golf has no
    // slower start here: the speed is 13 for all who don't begin with normal.
    partner.state = gadget.before;
    partner.movespeed = gadget.before == normal ? 0 : 13;
    // He stands 250 pixels to the left of the gadget: at 550 for one at 800, at 1850 for one at
    // 2100. The limits keep him inside the hall should a gadget lie near its left end.
    player().x = std::clamp(gadget.x - 250, 60.0, 2400.0);
    // The partner listens to his own keys, keysN, which are also the ones that walk_away releases
    // and presses for him.
    if (is_any(gadget.taken, ladder, actor)) input::press_key(global.keysN.key_up);
    // Time for the gadget to take him, without asking whether it did. This test only demands that
    // he gets away.
    frames(60);
    walk_away(partner, global.keysN);
}

// Makes a separate test of each row for each of the three TEST_P above, named after the row.
INSTANTIATE_TEST_SUITE_P(Gadgets, NoDeadEnd, testing::ValuesIn(gadgets), [](const auto& info) {
    std::string name = info.param.name;
    // Names of tests may hold only letters, digits and underscores, so "dragon's fire" becomes
    // dragon_s_fire. They must also differ after this change, which two rows that differ only in
    // punctuation would not.
    for (char& letter : name)
        if (!std::isalnum(letter)) letter = '_';
    return name;
});

// Who was kicked into a ball presses nothing, and gets up all the same.
TEST_F(Play, two_bumpers_let_a_ball_go) {
    // Each bumper on the left is paired with each on the right, four rooms in all. The right ones
    // are mirrored, so both kick towards the middle.
    const char* left[] = {"obj_sidesuperspring 64,64\n", "obj_pinballlauncher 200,82\n"};
    const char* right[] = {"obj_sidesuperspring 1184,64 scale -1,1",
                           "obj_pinballlauncher 1000,82 scale -1,1"};
    for (const char* first : left)
        for (const char* second : right) {
            SCOPED_TRACE(std::string(first) + second);
            enter(hall(40, 3, std::string(first) + second));
            player().x = 600;
            player().state = tumble;
            player().sprite_index = player().spr_tumble;
            player().movespeed = 14;
            int turns = 0;
            // Plays on frame by frame while he is a ball, and counts a turn when xscale differs
            // from the one seen last. A ball that is never let go ends the loop at 20 turns, still
            // in tumble, and fails the check below.
            for (double last = 1; state() == tumble && turns < 20; frames(1))
                if (player().xscale != last) {
                    last = double(player().xscale);
                    ++turns;
                }
            EXPECT_EQ(state(), normal);
            // Being let go at once would also end in normal, so a few turns are asked for first.
            EXPECT_GE(turns, 3) << "it is a pinball";
            game::end();
        }
}

// Whoever can't steer goes to and fro between two side springs for as long as he likes.
TEST_F(Play, down_ends_what_side_springs_would_keep_up_for_ever) {
    const std::string spring = "obj_sidesuperspring 64,64\n",
                      partner = "obj_sidesuperspring 1280,64 scale -1,1",
                      launcher = "obj_pinballlauncher 1280,82 scale -1,1";
    // Seven rooms come of this: all six states between two springs, and tumble alone between a
    // spring and the launcher.
    for (const std::string& other : {partner, launcher})
        for (actor_state moves : {tumble, actor_state::bombpepside, motorcycle, slipnslide, cheeseball,
                                  actor_state::knightpepslopes}) {
            if (other == launcher && moves != tumble) continue;  // it is the one who kicks into that
            SCOPED_TRACE(testing::Message() << "state " << int(moves) << ", " << other);
            enter(hall(40, 3, spring + other));
            player().x = 600;
            player().state = moves;
            player().movespeed = 12;
            // Here, as in the other tests that make a ball by hand, the sprite is set along with
            // the state.
            if (moves == tumble) player().sprite_index = player().spr_tumble;
            frames(moves == tumble ? 200 : 1000);  // balls are let go later
            // The states in which he is his own master again. cheesepep and knightpep are among
            // them, so down has to stop the sliding but need not turn him back into himself.
            const auto steers = [&] {
                return is_any(state(), normal, actor_state::crouch, cheesepep, knightpep);
            };
            // Shows that he is still going to and fro when down is pressed; otherwise the check
            // after it would prove nothing about the key.
            EXPECT_FALSE(steers());
            hold(down);
            EXPECT_GE(frames_until(steers, 400), 0) << int(state());
            release(down);
            game::end();
        }
}

// No ceiling ends the way up, and there is a way out up there.
TEST_F(Play, a_hand_under_the_open_sky_lets_go_before_the_room_ends) {
    for (const char* above : {"", "obj_verticalhallway 640,-32 scale 10,1"}) {
        std::string map = hall(80, 14, std::string("obj_grabbiehand 800,434\n") + above);
        // Swaps the first row of the map, the ceiling, for one that is open between the side
        // walls. Its 80 spaces have to match the width given to hall, or the row would no longer
        // fit the others.
        map.replace(0, map.find('\n'), "#" + std::string(80, ' ') + "#");
        enter(map);
        player().x = 800;
        ASSERT_GE(frames_until_state(bump, 5), 0);
        // With no ceiling to stop the hand, it has to let go by itself within 60 frames. Falling
        // back and landing then gets 200 more.
        EXPECT_GE(frames_until([&] { return state() != bump; }, 60), 0);
        EXPECT_GE(frames_until([&] { return state() == normal && player().grounded; }, 200), 0)
            << int(state());
        game::end();
    }
}

// Whoever holds players remembers what they did; what a taunt interrupted, the taunt has remembered.
TEST_F(Play, a_hand_that_seizes_a_taunter_lets_go_of_somebody_who_can_move) {
    enter(hall(80, 14, "obj_grabbiehand 800,434"));
    // Out of the hand's reach, so that the taunt has begun before he is moved into it at 800.
    player().x = 700;
    frames(2);
    tap(taunt);
    // Were he not taunting at this point, the hand would seize an ordinary player and the case
    // would be lost.
    ASSERT_EQ(state(), taunting);
    player().x = 800;
    ASSERT_GE(frames_until_state(bump, 5), 0);
    // He must come out in normal and on the ground, and not be put back into a taunt that has
    // nothing left to return to.
    EXPECT_GE(frames_until([&] { return state() == normal && player().grounded; }, 200), 0) << int(state());
}

// The partner can leave the room meanwhile.
TEST_F(Play, whoever_is_held_comes_along_when_the_room_changes) {
    // These must be spelled as in the table, since the row found is used straight away. They are
    // rows that begin with normal, as only the place is taken from them and not the state or
    // speed.
    for (const char* name : {"tube into a run", "trash can", "teleporter", "boat", "hand", "older hand",
                             "stretchy cheese", "big cheese", "bear trap", "booth", "web"}) {
        SCOPED_TRACE(name);
        // Compares the name of each row with a string_view, so by its letters.
        const Gadget& gadget = *std::ranges::find(gadgets, std::string_view(name), &Gadget::name);
        enter(hall(80, 14, gadget.things));
        player().x = gadget.x;
        player().y = gadget.y;
        // Needed by the booth, and held for the others as well; it is let go before the room
        // changes, so that it can't act in the next one.
        hold(up);
        ASSERT_GE(frames_until([&] { return player().state == gadget.taken; }, 60), 0);
        release(up);
        // Leaves him well inside the hold, not on its first frame, when the room changes.
        frames(10);
        room::go_to(Room("test_room"));
        frames(5);
        EXPECT_TRUE(is_any(player().state, normal, ratmount)) << int(player().state);
        // Some of these hide the player while they have him, and what hid him stays behind in the
        // old room.
        EXPECT_TRUE(player().visible);
        // The gadgets stood at 800, so he has not been set down at the old place either.
        EXPECT_LT(player().x, 200) << "at the door";
    }
}

}  // namespace

#pragma once

#include <algorithm>
#include <array>
#include <string>
#include <vector>

#include "game/common/character_settings.h"
#include "game/common/input.h"
#include "runtime/audio.h"
#include "runtime/draw.h"
#include "runtime/instance.h"
#include "runtime/room.h"

struct obj_baddie;

// Where enemy remains lie
struct baddietomb_entry {
    Room room;
    double x = 0, y = 0;
    friend bool operator==(const baddietomb_entry&, const baddietomb_entry&) = default;
};

constexpr double full_time = 60;  // frames; neither the combo's timer nor the heat's holds more

// What every scr_playerreset sets back
struct RunScore {
    double collect = 0, collectN = 0;  // points of player 1 and player 2
    double combo = 0, combotime = 0, comboscore = 0, savedcombo = 0;
    double heattime = 0, tauntcount = 0, pizzacoin = 0, toppintotal = 1;
    bool treasure = false, key_inv = false;
    bool shroomfollow = false, cheesefollow = false, tomatofollow = false, sausagefollow = false,
         pineapplefollow = false;
    bool panic = false;     // the escape
    bool lap_paid = false;  // who enters the lap portal again, as a partner took him out of it, earns no more
    double playerhealth = 100;
};

// What it sets back only where a run through a level ends
struct RunModes {
    bool combodropped = false;
    double srank = 0, arank = 0, brank = 0, crank = 0;  // points for each rank
    double golfhit = 0, graffiticount = 0;
    double style = 0, stylethreshold = 0, heatmeter_count = 0;

    // Clocks
    double fill = 500;    // the escape's
    bool panicbg = true;  // which may change the background
    double wave = 0, maxwave = 0;
    bool miniboss = false;
    bool timedgatetimer = false;
    double timedgatetime = 0;
    bool timeattack = false;
    double taminutes = 0, taseconds = 0;
    double wave_minutes = 1, wave_seconds = 10;
    bool arenaactive = false;

    // Modes and gadgets of levels
    bool varnchallenge = false;
    bool pizzadelivery = false, failcutscene = false;
    double pizzasdelivered = 0;
    std::array<bool, 5> gnome_check{};  // who has had one, by the gnome's number
    std::array<bool, 3> hasfarmer{};
    bool zavozo = false, horse = false, mort = false, noisejetpack = false;
    bool switchblue = false, switchgreen = false, switchyellow = false, switchpink = false;
    bool spaceblockswitch = true;
    double railspeed = 2;
    double temperature = 0;

    // Fights
    double hp = 2;
    bool kungfu = false;
    double bullet = 0, fuel = 3;
    double baddiespeed = 1;
    double monsterspeed = 0;
    double giantkey = 0;
    bool pepanimatronic = false;
};

// What the whole game shares. Each value stands here as it is when the game first starts; a restart of the
// game keeps them.
struct Globals : CharacterSettings, RunScore, RunModes {
    bool started = false;  // the first player has read the settings

    // The level's memory: the ids of placed things that were used, broken, taken or killed in this run
    std::vector<InstanceId> saveroom, baddieroom, escaperoom;
    std::vector<Room> usedrooms;  // whose one event of this run has happened
    std::vector<baddietomb_entry> baddietomb;
    std::vector<Ref<Instance>> followerlist;  // in the order in which they follow
    bool levelreset = false;                  // the players' next room start resets the run
    std::string leveltosave;                  // the key of the level that is played, "" in between
    Room leveltorestart;
    std::string roommessage;  // shown as a banner when the room starts

    // Points
    double previouscombo = 0, hurtcounter = 0;
    std::string rank;
    double secretfound = 0;
    double graffitimax = 20;
    double snorvtotal = 0, snorvreduction = 0;

    // Heat
    double stylemultiplier = 0;
    double heatmeter_threshold = 0, heatmeter_threshold_count = 2, heatmeter_threshold_max = 3;
    bool hardmode = false;

    // The escape and the clocks
    double minutes = 0, seconds = 59;
    bool lap = false;
    double laps = 0;
    double timedgatetimemax = 0;

    // Modes and gadgets of levels
    bool showgnomelist = true;
    bool cowboyhat = false, chase = false;
    double switchbuffer = 0;
    double maxrailspeed = 2;

    // Fights
    double attackstyle = 0;
    double monsterlives = 3;

    bool coop = false;            // a second player has joined
    bool has_jumped_off = false;  // and knows how one ends a ride on the first

    // Options, from the settings file
    double option_fullscreen = 1, option_resolution = 1;
    double option_master_volume = 1, option_music_volume = 1, option_sfx_volume = 1, option_vibration = 1;
    int currentsavefile = 1;

    // Keys and buttons: player 1's on the keyboard, player 2's, and those of their pads
    Bindings keys, keysN, pad, padN;

    // Goals of the expo. Nothing in the game gives any but the combo yet.
    bool DORVELcombo10 = false, DORVELshotgunvarn = false, DORVELdungeonbackup = false, DORVELsrank = false,
         DORVELvarnsrank = false, DORVELsecret = false, DORVELknight = false, DORVELtoppin = false,
         DORVELtreasure = false;

    // Developers' switches
    bool togglecollision = false, debugstats = false;

    // Letters
    SpriteFont bigfont, collectfont, combofont, smallfont, wartimerfont1, wartimerfont2, smallnumber_fnt;

    Color afterimage_color1 = rgb(255, 0, 0), afterimage_color2 = rgb(0, 255, 0);
    Color smallnumber_color1 = c_white, smallnumber_color2 = rgb(248, 0, 0);
    Voice music = no_voice;  // the loop that was started last
};

inline Globals global;

inline bool remembers(const std::vector<InstanceId>& list, const Instance& instance) {
    return std::find(list.begin(), list.end(), instance.id()) != list.end();
}

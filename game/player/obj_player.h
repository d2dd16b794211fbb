#pragma once

#include <array>
#include <string>
#include <vector>

#include "game/common/actor.h"
#include "game/common/characters.h"
#include "game/common/input.h"
#include "game/player/character_sprites.h"
#include "runtime/audio.h"
#include "runtime/room.h"

struct obj_baddie;

// The way between rooms: what a door writes, and what arriving reads
struct Journey {
    Room targetRoom;
    std::string targetDoor = "A", lastTargetDoor;
    bool up_has_served = false;  // the press that is still held may have led into this room
    double way_has_served = 0;   // so has the way that a partner held who was taken along: -1 or 1
    Room lastroom;
    Room treasure_room;

    double roomstartx = 0, roomstarty = 0;  // where it comes back to after a fall out of the room
    double rankpos_x = 0, rankpos_y = 0;
    double player_x = 0, player_y = 0;
    Room backtohubroom;
    double backtohubstartx = 0, backtohubstarty = 0;

    bool box = false;
    bool hallway = false, savedhallway = false;
    double hallwaydirection = 0, savedhallwaydirection = 0;
    bool verticalhallway = false, savedverticalhallway = false;
    double vhallwaydirection = 0, savedvhallwaydirection = 0;
    actor_state verticalstate = actor_state::normal;  // carried through it
    double vertical_x = 0;                            // how far across, 0 to 1
    double verticalhall_vsp = 0;
};

// A player: everything that its states, the objects it meets and the rooms it passes through know about it.
// There are always two, obj_player1 and obj_player2; the second is parked outside the room while nobody plays
// it.
//
// Speeds are pixels per frame, times frames. Fields named *snd hold the voice of a sound that lasts as long
// as a move; fields named *effectid or *cloudid the one effect of its kind that the player has at a time.
struct obj_player : Actor, CharacterSprites, InputFields {
    OBJECT(obj_player, Actor)
    using Actor::spr_palette;
    enum Alarm {
        flash_ends = 0,
        invincibility_ends = 1,
        let_go = 3,
        blinks_off = 5,  // these two take turns while it blinks
        blinks_on = 6,
        protection_ends = 7,
        hurt_ends = 8,
        sparks = 10  // of the dead
    };

    void create() override;
    void game_start() override;
    void room_start() override;
    void room_end() override;
    void alarm_rings(int which) override;
    void step() override;
    void draw() override {}  // the draw controller does, in the player's colours
    void settings(Settings& with) override;
    double room_start_turn() const override { return -100; }  // they arrive before anything looks for them

    // Who it is
    Character character = Character::P;
    bool israrivid = true;  // the "P" character in the hero's looks; false: in the noise's

    // Motion
    double dir = xscale;    // the facing when it was last looked at, to notice turns
    double move = 0;        // the direction held in this frame: -1, 0 or 1
    bool jumpstop = false;  // the jump has been cut short, or may no longer be
    bool can_jump = false;
    double coyote_time = 0;  // grace after running off a ledge
    bool grinding = false;   // stands on a grind rail
    actor_state prevstate = actor_state::normal;
    Sprite prevsprite = sprite_index;
    double railmovespeed = 0, raildir = 1;
    double wallspeed = 0, grabclimbbuffer = 0, wallclingcooldown = 10, walljumpbuffer = 0;
    double ramp_buffer = 0;
    double sjumpvsp = -12, freefallsmash = 0;
    double crouchslipbuffer = 0, ladderbuffer = 0, verticalbuffer = 0;
    bool steppy = false;  // a step's dust was made on this frame of the walk
    double steppybuffer = 0;

    // What the animation is to play next
    bool jumpAnim = true, landAnim = false, machslideAnim = false, crouchAnim = true, stompAnim = false;
    bool machpunchAnim = false, shotgunAnim = false;
    double windingAnim = 0;       // how tired a long run has made it
    double fallinganimation = 0;  // frames of falling fast
    double idle = 0;
    double breakdance_speed = 0.25;
    bool facehurt = false;
    double scale_xs = 1, scale_ys = 1;  // while a secret portal takes it

    // States to come back to
    actor_state tauntstoredstate = actor_state::normal;
    double tauntstoredmovespeed = 6, tauntstoredvsp = 0;
    Sprite tauntstoredsprite = sprite_index;
    bool tauntstoredisrozudev = false;
    double taunttimer = 20;
    actor_state superattackstate = actor_state::normal;

    // What it is to others; worked out at the end of every frame
    bool cutscene = false, attacking = false, grabbing = false, instakillmove = false;

    // Running
    double mach2 = 0;
    bool mach4mode = false;
    bool momemtum = false;  // in the air, the speed follows the facing
    double blur_effect = 0, punch_afterimage = 0, flamecloud_buffer = 0;
    bool launch = false, launched = true;  // by the chain of an enemy
    double launch_buffer = 0;
    double c = 0;         // how far it has come out of the dark of a door, 0 to 255
    bool float_ = false;  // a scene holds it in the air

    // Presses that wait for their moment. The first four count up to 8, which means that none waits; the
    // others count down.
    double input_buffer_jump = 8, input_buffer_secondjump = 8, input_buffer_highjump = 8,
           input_buffer_slap = 8;
    double input_buffer_jump_negative = 0, input_attack_buffer = 0, input_finisher_buffer = 0;

    // Hurt and protected
    bool hurted = false;
    bool inv_frames = false, key_particles = false;
    double hitstunned = 0, hitxscale = 1, stunned = 0;
    double supercharge = 0;
    bool supercharged = false;
    bool pizzashield = false;
    double pizzapepper = 0, anger = 0;
    bool angry = false;

    // Fighting
    Ref<Instance> baddiegrabbedID;  // what it carries
    bool grabbingenemy = false;
    bool thrown = false;
    double parry = 0, parry_count = 0;
    Ref<Instance> parry_inst;
    bool finisher = false;
    bool shoot = false;  // has a pistol
    bool punch = false;  // with the other fist next time
    Ref<Instance> bossID;

    // Transformations, mounts and rides
    bool mort = false, has_mort = false, skateboarding = false;
    double clowntimer = 0;
    Ref<Instance> cowID;
    bool TFairgrab = true;  // the TF character may still grab in the air
    double jetpackfuel = 0;
    bool doublejump = false;  // has been used
    bool ghostdash = false;
    double ghostpepper = 0, ghostangle = 0;
    double ghostbuffer = 0;  // frames in which ghosts spare who has just come alive
    Ref<Instance> possessID;
    bool boxxed = false;
    bool boxxeddash = false;
    double boxxeddashbuffer = 0, boxxedpepjump = 10, boxxedspinbuffer = 0;
    double bombup_dir = 1, bombpeptimer = 100;
    Ref<Instance> bombgrabID;
    double rocketvsp = 0;
    Ref<Instance> golfid, webID, stringid;
    double balloonbuffer = 0;
    double tube_vsp = 0;
    double cheesepep_buffer = 0;
    double stickdir = 0, fling = 0;
    bool hooked = false;

    // The rat
    bool isrozudev = false;  // rides it
    bool brick = false;      // it is along
    double ratmount_movespeed = 8;
    Ref<Instance> ratgrabbedID;
    Kind ratpowerup = nullptr;  // what it shoots
    double ratshootbuffer = 0, rozudevdash = 0, gusdashpadbuffer = 0;
    double rozudevkicktimer = 5;

    // The M character's weight
    Ref<Instance> videzedad_grabID;

    // The N_POGO character's spring
    double pogospeed = 2, pogospeedprev = 0, pogocharge = 100;
    bool pogochargeactive = false;

    // The V character's weapon
    Ref<Instance> dynamite_inst;

    Journey journey;
    double costumercutscenetimer = 0, farmerpos = 0;
    Ref<Instance> cam;  // the camera region it stands in, in a level made in the editor
    double cam_width = 0, cam_height = 0;

    // Two players
    bool fightball = false, fightballadvantage = false;
    double coopdelay = 0;
    Ref<Instance> playerid;

    Ref<Instance> chargeeffectid, dashcloudid, superslameffectid, superslamcloudid;
    Ref<Instance> speedlineseffectid, superchargedeffectid;

    Voice superjumpholdsnd = no_voice, suplexdashsnd = no_voice;
};

struct obj_player1 : obj_player {
    OBJECT(obj_player1, obj_player)
    void create() override;
    void step() override;
};

obj_player1& player1();  // always there, also while he sleeps

struct obj_player2 : obj_player {
    OBJECT(obj_player2, obj_player)
    void create() override;
    void step() override;
};

// Transformations, rides and scripted states: while one lasts, no other may start.
bool is_transformation(actor_state state);
bool scr_transformationcheck(const obj_player& player);  // may one start now?

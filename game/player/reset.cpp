#include "game/player/reset.h"

#include "game/combat/projectiles.h"
#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/enemies/roster/enemies.h"
#include "game/enemies/roster/monsters.h"
#include "game/hub/cutscenes/delivery.h"
#include "game/hub/cutscenes/scene.h"
#include "game/level_objects/king_ghost.h"
#include "game/player/coop.h"
#include "game/player/followers.h"
#include "game/player/memory.h"
#include "game/player/obj_player.h"
#include "game/player/player_collision.h"
#include "game/presentation/camera.h"
#include "game/presentation/music.h"
#include "game/presentation/pop_ups.h"
#include "game/presentation/tv.h"
#include "game/progression/escape.h"
#include "game/progression/level_end.h"
#include "game/progression/level_modes.h"
#include "game/progression/secrets.h"
#include "game/transformations/forms.h"

using enum actor_state;

namespace {

constexpr double clock_minutes = 1, clock_seconds = 59;
constexpr double full_ammunition = 3;

constexpr double lap_banner_start = -100, lap_banner_frames = 300;

// As a room starts, what doesn't go along from room to room is part of the new one and stays.
template <class... Kinds>
void clear_away() {
    const auto clear = [](Instance& each) {
        if (each.persistent || !global.levelreset) instance_destroy(each);
    };
    (with<Kinds>(clear), ...);
}

void forget_combo_and_secret() {
    global.lap = false;
    global.laps = global.secretfound = 0;
    if (auto* music = first<obj_music>()) {
        music->secret = false;
        music->music = music->secretmusic = {};
    }
    clear_away<obj_combotitle, obj_comboend, obj_sandparticle, obj_ghostdrapes>();
    with<obj_gravecorpse>(instance_destroy_quietly);
    if (auto* camera = first<obj_camera>()) {
        camera->alarm[obj_camera::combo_over] = -1;
        camera->yslidelap = lap_banner_start;
        camera->yslidelaptimer = lap_banner_frames;
    }
}

void forget_used_things() {
    global.saveroom.clear();
    global.escaperoom.clear();
    global.baddieroom.clear();
    global.usedrooms.clear();
}

void forget_level() {
    static_cast<RunModes&>(global) = {};
    // The very first run begins with other values of these.
    global.hp = 0;
    global.bullet = full_ammunition;
    global.railspeed = global.maxrailspeed;
}

void forget_rules_of_secrets() {
    auto* secrets = first<obj_secretmanager>();
    if (!secrets) return;
    secrets->secrettriggers.clear();
    secrets->touchall.clear();
    secrets->touchrequirement.clear();
    secrets->init = false;
}

void end_whole_run() {
    clear_away<obj_deliverytimer, obj_wartimer, obj_cutscene_handler, obj_snowparticle>();
    tv_reset();
    // Its bubble would leave only in the next run.
    if (auto* tv = first<obj_tv>()) static_cast<ComboBubble&>(*tv) = {};
    forget_rules_of_secrets();
    forget_level();
    clear_away<obj_endlevelfade, obj_monstertrackingrooms, obj_trapghost, obj_varnexe, obj_pizzaface,
               obj_pizzashield, obj_coopflag, obj_cooppointer, obj_timesup, obj_necoarc_hazard>();
}

// The hub's gates write where a run began.
void place(obj_player& player) {
    player.x = player.journey.backtohubstartx;
    player.y = player.journey.backtohubstarty;
    if (room::current() == rm_levelselect) {  // far below, player 2 would be rescued in front of the list
        player.x = -224;
        player.y = 352;
    } else if (is_a<obj_player1>(player) && room::current() == Realtitlescreen) {
        player.x = 768;
        player.y = 416;
    }
    player.journey.roomstartx = player.x;
    player.journey.roomstarty = player.y;
}

void make_new(obj_player& player) {
    PlayerMemory::forget(player);
    player.state = player.prevstate = comingoutdoor;  // or a ghost would leave its sheet at the new door
    choose_mask(player);  // who is on the way to his partner has none, and would find no floor beside him
    player.sprite_index = player.spr_walkfront;
    player.image_index = 0;
    player.image_blend = c_white;
    player.c = 0;
    player.visible = true;
    for (int which : {0, 1, 3, 4, 5, 6, 7, 8, 10}) player.alarm[which] = -1;

    player.hsp = player.vsp = 0;
    player.grav = 0.5;
    player.xscale = player.yscale = player.dir = 1;
    player.scale_xs = player.scale_ys = 1;
    player.mach2 = 0;
    player.steppy = player.jumpstop = player.momemtum = player.journey.box = false;
    player.ladderbuffer = 0;
    player.journey.hallway = player.journey.verticalhallway = false;  // who was in one doesn't come out of it

    player.jumpAnim = player.crouchAnim = true;
    player.landAnim = player.machslideAnim = player.stompAnim = player.machpunchAnim = player.shotgunAnim =
        false;
    player.windingAnim = player.fallinganimation = player.idle = 0;

    player.input_buffer_jump = player.input_buffer_secondjump = player.input_buffer_highjump = 8;

    player.hurted = player.angry = false;
    player.inv_frames = player.key_particles = player.pizzashield = false;
    player.flash = 0;
    player.anger = player.pizzapepper = player.supercharge = 0;
    player.supercharged = false;

    player.cutscene = player.attacking = player.grabbing = player.instakillmove = false;
    player.punch = player.shoot = false;
    player.parry = player.parry_count = 0;
    player.parry_inst = {};

    player.boxxed = player.isrozudev = player.tauntstoredisrozudev = player.brick = false;
    player.boxxeddash = player.skateboarding = false;
    player.ratmount_movespeed = 0;
    player.bombpeptimer = 100;
    player.ratpowerup = {};
    player.ghostdash = false;
    player.ghostpepper = 0;
    player.pogospeed = 6;
    player.pogocharge = 100;
    player.pogochargeactive = false;

    player.journey.treasure_room = {};
}

void renew_players() {
    global.baddietomb.clear();
    // Somebody who has just lost may still read it.
    bool lost = false;
    with<obj_player>([&](const obj_player& player) { lost |= is_any(player.state, gameover, timesup); });
    if (!lost) clear_away<obj_gnome_checklist>();

    if (auto* camera = first<obj_camera>()) {
        camera->targetgolf = {};
        camera->ded = false;
    }
    audio::stop_all();
    global.minutes = clock_minutes;
    global.seconds = clock_seconds;
    with<obj_player>([](obj_player& player) {
        make_new(player);
        place(player);
    });
}

}  // namespace

void scr_playerreset() {
    trace("playerreset");
    forget_combo_and_secret();
    if (!global.levelreset) end_whole_run();
    renew_players();
    forget_used_things();
    static_cast<RunScore&>(global) = {};
    collect_list.clear();  // what was on its way to that score
    // Whoever follows as a room starts has waited in it: the others went when the run before ended.
    if (!global.levelreset) clear_away<obj_followcharacter, obj_shotgunback>();
}

void begin_run(const std::string& level, Room entrance) {
    const bool has_jetpack = global.noisejetpack;  // a present of the hub, to be used anywhere
    forget_combo_and_secret();
    forget_rules_of_secrets();
    forget_used_things();
    forget_level();
    static_cast<RunScore&>(global) = {};
    global.noisejetpack = has_jetpack;
    global.leveltosave = level;
    global.leveltorestart = entrance;
}

void lose_run() {
    scr_playerreset();
    if (room::current() == timesuproom) return go_back_to_hub();
    with<obj_player>([](obj_player& player) { player.journey.targetDoor = "A"; });
    room::go_to(rm_levelselect);
}

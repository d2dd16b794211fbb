// States in which a player doesn't steer: doors, gates and scenes show them in a pose or carry them along.
// Whoever puts a player into such a state has set its first sprite and speeds. A pose stays on its last frame
// until somebody ends it, unless it ends itself.

#include <algorithm>
#include <cmath>

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/hub/cutscenes/scene.h"
#include "game/hub/gates.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/states.h"
#include "game/presentation/camera.h"
#include "game/progression/doors.h"
#include "game/progression/escape.h"
#include "game/progression/fade.h"
#include "game/progression/level_end.h"
#include "runtime/collision.h"

using enum Character;
using enum actor_state;

namespace {

constexpr double pose_speed = 0.35, treasure_speed = 0.2, drawing_speed = 0.5;  // of the animations

// Counting up from 0, c needs 255 / 5 = 51 frames to reach full light.
constexpr double light_gain = 5, full_light = 255;  // coming out of a door
constexpr int last_frame_of_timesup = 9, first_frame_of_arena_loop = 3;

constexpr int death_sparks = 5;  // frames between them
// Negative speeds go up. The limit on the fall is tested before gravity is added, so the speed can
// end above 30 by less than one step of gravity.
constexpr double death_jump = -10, death_fall = 30;
constexpr double timesup_jump = -8, timesup_drift = -4;

constexpr double ejected_fall = 20, ejected_below_room = 100, seconds_after_ejection = 20;

constexpr double fly_speed = 6, fast_fly_speed = 10;

// Serving a customer, in frames
constexpr double walk_from_door = 35;
// The timer starts at 35 and has to drop below zero, so the walk lasts 36 frames; at 5 pixels a
// frame that is 180 pixels if nothing stops him.
constexpr double walk_speed = 5;
constexpr int rank_after_fade = 235;

void hold_last_frame(obj_player& player) { player.image_speed = player.on_last_frame() ? 0 : pose_speed; }

// What comes next begins its animations anew.
void forget_run(obj_player& player) {
    player.mach2 = 0;
    player.jumpAnim = player.crouchAnim = true;
    player.landAnim = false;
}

// An alarm at -1 is off until it is set again.
void stop_alarms(obj_player& player, std::initializer_list<int> which) {
    for (int each : which) player.alarm[each] = -1;
}

// A state that ends by itself must put a rat rider back into ratmount, not into normal.
actor_state on_its_feet(bool rides_rat) { return rides_rat ? ratmount : normal; }

// Doors and gates

void scr_player_door(obj_player& player) {
    player.hsp = player.movespeed = 0;
    forget_run(player);
    hold_last_frame(player);
    if (!player.on_last_frame()) return;
    // The speed is already 0 here, but the index may carry a fraction: with 8 frames, 7.2 becomes
    // 7.
    player.image_index = player.image_number() - 1;
    // The boxes are the one way that leaves the fade to whoever takes it.
    if (shows(player, {player.spr_downpizzabox, player.spr_uppizzabox}))
        if (auto* fade = instance_create_unique<obj_fadeout>(player.x, player.y))
            fade->roomreset = player.journey.targetRoom == room::current();
}

void scr_player_comingoutdoor(obj_player& player) {
    forget_run(player);
    player.hsp = 0;
    // Climbs from the 0 that the last exit left behind. The same value goes into all three colour
    // channels, so the sprite brightens from black without a tint.
    player.c = std::min(player.c + light_gain, full_light);
    const int light = static_cast<int>(player.c);
    player.image_blend = rgb(light, light, light);
    // The animation decides when the state ends, not the light. After 40 frames c would be only
    // 200, so the blend is set to white outright, and c goes back to 0 for the next door.
    if (player.on_last_frame()) {
        player.movespeed = 0;
        player.state = on_its_feet(player.isrozudev);
        player.image_alpha = 1;
        player.c = 0;
        player.image_blend = c_white;
    }
    // Also runs in the frame in which the state has just changed, so the exit pose stays until the
    // next state picks its own sprite.
    if (player.sprite_index != player.spr_Timesup)  // a gate has slammed behind it
        player.sprite_index = player.isrozudev ? spr_ratmount_exitdoor : player.spr_walkfront;
    player.image_speed = pose_speed;
}

// Goes by the sprite, so it has to be called after the gate's pose is set. It is asked on each
// frame of that pose and relies on play_if_silent to keep the lines from piling up.
void wish_luck(const obj_player& player) {
    if (player.character != W || player.sprite_index != player.spr_entergate) return;
    play_if_silent({sfx_VIZUZgood_luck1, sfx_VIZUZgood_luck2, sfx_VIZUZhere_i_go1, sfx_VIZUZhere_i_go2,
                    sfx_VIZUZhere_we_go});
}

void scr_player_victory(obj_player& player) {
    player.hsp = 0;
    forget_run(player);
    global.heattime = full_time;
    // Whoever touches both a door and the start gate gets the gate's pose, because it is tested
    // later. Touching neither leaves the sprite as it was.
    if (touches<obj_keydoor>(player) || touches<obj_zavozodoor>(player))
        player.sprite_index = player.spr_victory;
    if (touches<obj_startgate>(player)) player.sprite_index = player.spr_entergate;
    wish_luck(player);
    hold_last_frame(player);
}

// Something held up

void scr_player_keyget(obj_player& player) {
    player.hsp = player.vsp = player.movespeed = 0;
    forget_run(player);
    global.heattime = full_time;
    player.sprite_index = player.spr_keyget;
    player.image_speed = pose_speed;
    // This pose ends itself, so it isn't held on its last frame.
    if (!player.on_last_frame()) return;
    player.state = normal;
    player.image_index = 0;
}

// Neither ends nor stops on the last frame: the animation goes on at 0.2 until somebody else
// changes the state. hsp and vsp stay as they were given.
void scr_player_gottreasure(obj_player& player) {
    player.sprite_index = player.spr_gottreasure;
    player.mach2 = 0;
    player.image_speed = treasure_speed;
}

// Waits where it was placed, until somebody starts it.
void scr_player_titlescreen(obj_player& player) {
    // Only for the first player, and even while a scene plays, hence before the return.
    if (is_a<obj_player1>(player)) player.journey.targetDoor = "A";
    if (scene_plays()) return;  // and gives it its poses
    player.sprite_index = spr_player_idle;
    player.image_speed = pose_speed;
}

// Serving a customer ends the level: knock, step back, hand the pizza over, and cheer when he has paid.

void end_level(obj_player& player) {
    // Comes first, since stopping everything after go_to_rank would also silence any sound started
    // there.
    audio::stop_all();
    go_to_rank(player, rank_after_fade);
    // All players leave together, whichever one's timer ran out. The pose is chosen before the
    // state is overwritten: once the state is door, nobody could be told apart as still serving,
    // and the cheer would be lost.
    with<obj_player>([](obj_player& each) {
        if (each.state != transitioncutscene) each.sprite_index = each.spr_lookdoor;
        each.state = door;
    });
}

// hsp is taken as given and not multiplied by xscale, so the walk from the door goes right
// whichever way he faced.
void turn_round(obj_player& player, double hsp, Sprite sprite) {
    player.xscale = -player.xscale;
    player.hsp = hsp;
    player.sprite_index = sprite;
}

// The first player to get here sets the door's image_index to 1 and creates the customer. The
// second finds the 1 and creates none, but still turns and holds out a pizza, as the return leaves
// only the lambda.
void call_customer(obj_player& player) {
    constexpr double into_doorway = 32, onto_floor = 50;  // from the door's corner
    with<obj_costumerdoor>([](obj_costumerdoor& door) {
        if (door.image_index == 1) return;  // he serves both players
        door.image_index = 1;
        instance_create<obj_costumer>(door.x + into_doorway, door.y + onto_floor);
    });
    player.image_index = 0;
    turn_round(player, 0, spr_player_givepizza);
}

// The sprite tells which step is running, and the timer when it is over: knock, then move, then
// givepizza. No branch here leaves givepizza; somebody else has to set levelcomplete. The timer is
// still below zero by then, so unless it is set anew along with the sprite, the level ends on the
// next call.
void scr_player_transitioncutscene(obj_player& player) {
    --player.costumercutscenetimer;
    global.heattime = full_time;
    const bool time_is_over = player.costumercutscenetimer < 0;
    if (time_is_over && player.sprite_index == spr_player_knock) {
        turn_round(player, walk_speed, spr_player_move);
        player.costumercutscenetimer = walk_from_door;
    } else if (time_is_over && player.sprite_index == spr_player_move) {
        call_customer(player);
    } else if (time_is_over && player.sprite_index == spr_player_levelcomplete) {
        end_level(player);
    }
    if (shows(player, {spr_player_givepizza, spr_player_levelcomplete}) && player.on_last_frame())
        player.image_speed = 0;
}

// Moved by a scene, but never out of the room.
void scr_player_actor(obj_player& player) {
    // Keeps the animation from running past its end: with 10 frames, 10.2 becomes 9. The 1.0 makes
    // the second argument a double, as std::min wants both of one type.
    if (shows(player, {spr_player_givepizza, spr_player_gnomecutscene2}))
        player.image_index = std::min(player.image_index, player.image_number() - 1.0);
    player.cutscene = true;
    player.movespeed = 0;
    if (player.float_) player.hsp = player.vsp = 0;

    double left = 0, top = 0, right = room::width(), bottom = room::height();
    if (room::current() == custom_lvl_room && player.cam) {
        left = player.cam->x;
        top = player.cam->y;
        // cam_width and cam_height serve as right and bottom edges, not as sizes. The max is
        // needed because std::clamp is undefined when the upper bound lies below the lower: with
        // left at 500 and cam_width at 400, right becomes 500 and x is pinned there.
        right = std::max(left, player.cam_width);
        bottom = std::max(top, player.cam_height);
    }
    player.x = std::clamp<double>(player.x, left, right);
    player.y = std::clamp<double>(player.y, top, bottom);
}

// In a car. Whoever drives lets it out again.
void scr_player_taxi(obj_player& player) {
    // Set again on each frame, so clearing the flag has no lasting effect until the state itself
    // has been changed.
    player.cutscene = true;
    player.hsp = player.vsp = 0;
}

// Before and after a fight

void hold_levelcomplete(obj_player& player) {
    if (player.sprite_index == spr_player_levelcomplete)
        hold_last_frame(player);
    else
        player.image_speed = pose_speed;
}

void scr_player_bossintro(obj_player& player) {
    player.hsp = 0;
    player.xscale = 1;
    player.hurted = false;
    player.inv_frames = false;
    // Only the intro pose ends the state. With levelcomplete showing, it lasts until somebody else
    // ends it.
    if (ended(player, spr_player_bossintro)) {
        player.state = normal;
        player.image_index = 0;
    }
    hold_levelcomplete(player);
}

void scr_player_arenaintro(obj_player& player) {
    player.hsp = 0;
    player.hurted = false;
    player.inv_frames = false;
    // Unlike the boss intro, this doesn't end the state: the pose jumps back to frame 3 and
    // repeats until somebody ends it.
    if (ended(player, spr_player_bossintro)) player.image_index = first_frame_of_arena_loop;
    hold_levelcomplete(player);
}

// Lost. These falls go through the level.

void scr_player_gameover(obj_player& player) {
    player.image_speed = pose_speed;
    player.cutscene = true;
    // The first stage stands still in deathstart; when that ends, the player jumps at -10 and
    // falls in deathend. Whoever enters with deathend already showing, as from timesup, skips the
    // first stage and keeps his hsp.
    if (player.sprite_index == player.spr_deathstart) player.hsp = player.vsp = 0;
    player.flash = 0;
    // Repeated on each frame, so an alarm on this list that is set in the meantime is cleared
    // again. Alarm 2 is left out and keeps running.
    stop_alarms(player, {0, 1, 3, 4, 5, 6, 7, 8, 9});
    if (ended(player, player.spr_deathstart)) {
        player.alarm[obj_player::sparks] = death_sparks;
        player.vsp = death_jump;
        player.sprite_index = player.spr_deathend;
    }
    player.hurted = false;
    player.inv_frames = false;
    player.x += player.hsp;
    // The position is changed directly, without a collision test. floor rounds towards the top of
    // the room: -9.5 moves 10 pixels up, 9.5 only 9 down.
    player.y += std::floor(player.vsp);
    if (player.vsp < death_fall) player.vsp += player.grav;
}

void scr_player_timesup(obj_player& player) {
    player.xscale = 1;
    player.inv_frames = false;
    player.sprite_index = player.spr_Timesup;
    stop_alarms(player, {5, 7, 8});
    // Enters gameover in its second stage, where the drift of -4 isn't zeroed. Has to follow the
    // sprite set above, which would otherwise replace deathend.
    if (touches<obj_timesup>(player)) {
        player.state = gameover;
        player.sprite_index = player.spr_deathend;
        player.alarm[obj_player::sparks] = death_sparks;
        player.vsp = timesup_jump;
        player.hsp = timesup_drift;
    }
    if (room::current() == timesuproom) {
        const bool first_player = is_a<obj_player1>(player);
        player.x = first_player ? 480 : -100;
        player.y = first_player ? 270 : -100;
    }
    // image_index has fractions, so floor is needed to catch frame 9 at, say, 9.1; a plain
    // comparison would miss it and the animation would run on.
    player.image_speed = std::floor(player.image_index) == last_frame_of_timesup ? 0 : pose_speed;
}

void return_to_last_room(obj_player& player) {
    player.journey.targetRoom = player.journey.lastroom;
    player.state = normal;
}

void scr_player_ejected(obj_player& player) {
    player.sprite_index = player.spr_deathend;
    if (player.vsp < ejected_fall) player.vsp += player.grav;
    player.x += player.hsp;
    player.y += std::floor(player.vsp);
    player.hurted = false;
    player.cutscene = true;
    player.inv_frames = false;
    stop_alarms(player, {7, 8});
    // Goes on only when the player is more than 100 pixels below the room and no fade exists. If
    // two fall together, the first to get there makes the fade and the other returns here.
    if (player.y <= room::height() + ejected_below_room || instance_exists<obj_fadeout>()) return;

    // Whoever fell, the fade starts at the first player, and in coop the second is sent back along
    // with him.
    obj_player1& first_player = player1();
    first_player.landAnim = false;
    instance_create<obj_fadeout>(first_player.x, first_player.y).side_by_side = true;
    return_to_last_room(first_player);
    if (obj_player2* second_player = first<obj_player2>(); global.coop && second_player)
        return_to_last_room(*second_player);
    global.seconds = seconds_after_ejection;
    if (auto* camera = first<obj_camera>()) camera->ded = false;
}

void scr_player_graffiti(obj_player& player) {
    player.hsp = 0;
    player.vsp = -player.grav;  // hangs where it is
    player.image_speed = drawing_speed;
    if (!player.on_last_frame()) return;
    player.state = on_its_feet(player.tauntstoredisrozudev);
    // The state has just changed, so this is asked once per drawing and not on each frame.
    if (global.graffiticount >= global.graffitimax) instance_create<obj_key>(player.x, player.y);
}

// Nothing in the game puts a player into these.

void scr_player_bossdefeat(obj_player&) {}

void scr_player_pizzathrow(obj_player& player) {
    player.movespeed = player.mach2 = player.hsp = 0;
    player.xscale = -1;
    player.jumpstop = false;
    // One flag still set is enough to keep the player waiting, without speed and facing left.
    if (global.shroomfollow || global.cheesefollow || global.tomatofollow || global.sausagefollow ||
        global.pineapplefollow)
        return;
    player.state = normal;
    player.landAnim = false;
    player.image_index = 0;
}

void scr_player_smirk(obj_player& player) {
    player.sprite_index = spr_player_smirk;
    player.image_speed = pose_speed;
}

void scr_player_debugstate(obj_player& player) {  // flies through everything
    player.visible = true;
    player.image_blend = c_white;
    const double speed = player.key_attack ? fast_fly_speed : fly_speed;
    player.hsp = held_direction(player) * speed;
    // Opposite keys cancel out. Up alone gives -1, so -6, or -10 with attack held.
    player.vsp = (player.key_down - player.key_up) * speed;
    player.sprite_index = player.spr_idle;
    player.image_speed = 1;
    if (player.key_jump || player.key_slap2) {
        player.image_speed = pose_speed;
        player.state = normal;
    }
}

// Each row ties a state to its function and flags. gameover and ejected add their speeds to x and
// y themselves and carry stays_put; transitioncutscene and debugstate only set speeds and don't
// carry it. Check this when adding a state that moves.
const PlayerState states[] = {
    {door, scr_player_door, other_form | out_of_reach | in_scene | stays_put},
    {comingoutdoor, scr_player_comingoutdoor, out_of_reach | in_scene | stays_put},
    {victory, scr_player_victory, out_of_reach | in_scene | stays_put},
    {keyget, scr_player_keyget, out_of_reach | in_scene | stays_put},
    {gottreasure, scr_player_gottreasure, out_of_reach | in_scene | stays_put},
    {titlescreen, scr_player_titlescreen, out_of_reach | stays_put},
    {transitioncutscene, scr_player_transitioncutscene, out_of_reach},
    {actor, scr_player_actor, other_form | out_of_reach | in_scene},
    {taxi, scr_player_taxi, out_of_reach | in_scene},
    {policecar, scr_player_taxi, out_of_reach | in_scene},
    {bossintro, scr_player_bossintro, out_of_reach},
    {arenaintro, scr_player_arenaintro, out_of_reach | unhurt},
    {gameover, scr_player_gameover, other_form | out_of_reach | in_scene | stays_put},
    {timesup, scr_player_timesup, out_of_reach | stays_put},
    {ejected, scr_player_ejected, out_of_reach | in_scene | stays_put},
    {graffiti, scr_player_graffiti},
    {bossdefeat, scr_player_bossdefeat, out_of_reach},
    {pizzathrow, scr_player_pizzathrow},
    {smirk, scr_player_smirk},
    {debugstate, scr_player_debugstate, out_of_reach},
};

}  // namespace

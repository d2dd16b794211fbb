// How the monsters of the haunted level notice players, and go after them

#include "game/enemies/roster/hunters.h"

#include <cmath>

#include "game/common/collision.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/framework/tricks.h"
#include "game/enemies/roster/guards.h"
#include "game/enemies/sprites.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/spikes.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

SPRITE(spr_monstershroom_introidle);
SPRITE(spr_monstershroom_intro);

SPRITE(spr_monstercheese_introidle);
SPRITE(spr_monstercheese_intro);

SPRITE(spr_monstertomato_introidle);
SPRITE(spr_monstertomato_intro);
SPRITE(spr_monstertomato_idle);
SPRITE(spr_monstertomato_chase);
SPRITE(spr_monstertomato_dead);

SPRITE(spr_monstersausage_introidle);
SPRITE(spr_monstersausage_intro);

constexpr double sees_ahead = 300, sees_up = 200, stands_up = 24;  // pixels

constexpr double patrol_speed = 4, run_speed = 6, hurry_speed = 10, hunt_speed = 8;
constexpr double beside = 50, brake = 0.5;
constexpr double looks_around = 100;  // frames

constexpr double drops_across = 200, room_to_turn = 32;

constexpr double slides = -4, speeds_up = 0.1;

constexpr double flight_speed = 6, near_enough = 8;
constexpr double flying_depth = -6, peeking_depth = 100;

constexpr double fall_cap = 20;
constexpr int steepest = 4;  // pixels that it walks up or down for each pixel ahead

}  // namespace

// Through walls, but not far up, nor below what a player has to duck under
bool scr_monster_detect(const obj_monster& monster, const obj_player& player) {
    // Positive means in front: a monster at 500 looking left sees a player at 350 as (350 - 500) *
    // -1 = 150 ahead. Exactly level with it, at 0, he is not seen.
    const double ahead = (player.x - monster.x) * sign(monster.image_xscale);
    if (ahead <= 0 || ahead >= sees_ahead || player.y <= monster.y - sees_up) return false;
    const double up = player.y - stands_up;
    // Crouching hides a player only where something 24 pixels above keeps him from standing up. In
    // the open he is seen all the same.
    return player.state != crouch ||
           !(scr_solid(player, player.x, up) || place_meeting<obj_platform>(player, player.x, up));
}

// It asks whether the sound is playing, not where it came from, so distance plays no part.
bool scr_monster_audio_check() { return audio::playing(sfx_groundpound) || audio::playing(sfx_scream5); }

// How they move

bool scr_monster_solid(const obj_monster& monster, double x, double y) {
    // Monsters have solids and slopes of their own. The walls that stop players don't count here.
    return place_meeting<obj_monstersolid>(monster, x, y) ||
           check_slope(monster, x, y, kind_of<obj_monsterslope>);
}

void scr_monster_collide(obj_monster& monster) {
    const auto is_solid = [&](double dx, double dy) {
        return scr_monster_solid(monster, monster.x + dx, monster.y + dy);
    };
    const double down = sign(monster.vsp), ahead = sign(monster.hsp);
    // Goes pixel by pixel, so that nothing thin is skipped. Fractions are dropped: a vsp of 3.7
    // moves it 3 pixels.
    for (int left = int(std::abs(monster.vsp)); left > 0; --left) {
        if (is_solid(0, down)) {
            monster.vsp = 0;
            break;
        }
        monster.y += down;
    }
    for (int left = int(std::abs(monster.hsp)); left > 0; --left) {
        for (int step = 1; step <= steepest; ++step) {
            // A rise of 2 pixels is still solid one pixel up but free two up, so at step 2 it is
            // lifted by 2. Anything steeper than 4 stays solid and stops it below.
            if (is_solid(ahead, 0) && !is_solid(ahead, -step)) monster.y -= step;
            // The same downhill: if the ground ahead lies 2 pixels lower, it is found at step 2
            // and followed, instead of walking off into the air.
            if (!is_solid(ahead, 0) && !is_solid(ahead, 1) && is_solid(ahead, step + 1)) monster.y += step;
        }
        if (is_solid(ahead, 0)) {
            monster.hsp = 0;
            break;
        }
        monster.x += ahead;
    }
    // Gravity comes after the move and may point up, as it does for a blob on the ceiling, so the
    // cap of 20 holds in both directions.
    if (monster.grav > 0 ? monster.vsp < fall_cap : monster.vsp > -fall_cap) monster.vsp += monster.grav;
    // Looks downward whatever the gravity, so it says nothing about hanging from a ceiling. The
    // blob asks has_footing() instead.
    monster.grounded = is_solid(0, 1);
}

// The robot, and what the blob and the hillbilly have from it

obj_robotmonster::obj_robotmonster() {
    wear({.introidle = spr_monstershroom_introidle,
          .intro = spr_monstershroom_intro,
          .idle = spr_monstershroom_idle,
          .walk = spr_monstershroom_walk,
          .chase = spr_monstershroom_chase,
          .dead = spr_monstershroom_dead});
    movespeed = hunt_speed;
}

void obj_robotmonster::step() {
    image_speed = 0.35;
    run_state(nearest_player(*this));
    // The state has set hsp by now, and the collision has not moved it yet, so what lies in the
    // coming step is broken before it gets there.
    if (smashes() && is_any(state, monsterchase, monsterrun, investigate)) smash();
    scr_monster_collide(*this);
}

void obj_robotmonster::run_state(const obj_player& target) {
    if (state == patrol)
        walk_around(target);
    else if (state == monsterchase)
        chase(target);
    else if (state == investigate)
        look_around(target);
    else if (state == monsterrun)
        run_down_hallway(target);
    else if (state == fall)
        turn_over();
    else
        lie_in_wait();
}

void obj_robotmonster::smash() {
    smash_ahead(*this, hsp);
    if (auto* spike = instance_place<obj_spike>(*this, x + hsp, y)) instance_destroy(*spike);
}

bool obj_robotmonster::is_blocked(double ahead) const {
    // A slope is something to walk up and doesn't count as a wall.
    return place_meeting<obj_monstersolid>(*this, x + ahead, y) &&
           !place_meeting<obj_monsterslope>(*this, x + ahead, y);
}

bool obj_robotmonster::turns_at_wall() {
    const double ahead = x + sign(hsp);
    // A slope can run straight into a wall. A player's solid 4 pixels higher gives that away.
    const bool slope_ends_at_wall = place_meeting<obj_monstersolid>(*this, ahead, y) &&
                                    place_meeting<obj_solid>(*this, ahead, y - steepest);
    if (!is_blocked(sign(hsp)) && !slope_ends_at_wall) return false;
    // Only the facing changes. hsp keeps its old direction until the next frame, and callers must
    // set it first, because its sign says where to look.
    image_xscale *= -1;
    return true;
}

void obj_robotmonster::walk_around(const obj_player& target) {
    sprite_index = wears.walk;
    hsp = image_xscale * patrol_speed;
    turns_at_wall();
    // Noise goes before sight: while it lasts, a player in plain view is not looked for in this
    // state.
    if (scr_monster_audio_check())
        bbox_in_camera(*this, view()) ? hear() : come_to_noise();
    else if (scr_monster_detect(*this, target))
        hunt();
}

void obj_robotmonster::run_down_hallway(const obj_player& target) {
    hsp = image_xscale * run_speed;
    // The run down the hallway ends at the first wall, unless a player is seen in the same frame.
    if (turns_at_wall()) state = patrol;
    if (scr_monster_detect(*this, target)) hunt();
}

void obj_robotmonster::come_to_noise() {
    state = investigate;
    investigatestate = to_wall;
    yscale = sign(grav);  // the blob may be on its way to the ceiling
}

// To the wall that it faces, back to the middle of the room, and on from there after a while
void obj_robotmonster::look_around(const obj_player& target) {
    // The wait ends with a turn, a return to patrol and a new patroller left on the spot.
    if (investigatestate == waits) {
        sprite_index = wears.idle;
        hsp = 0;
        if (--waitbuffer <= 0) {
            image_xscale *= -1;
            state = patrol;
            instance_create<obj_patroller>(x, y);
        }
    } else {
        sprite_index = wears.chase;
        hsp = image_xscale * hurry_speed;
        // In a room 1000 wide, walking left at 480 gives (480 - 500) * -1 = 20, so the middle is
        // behind it.
        const bool past_middle = (x - room::width() / 2) * image_xscale > 0;
        // The first wall sends it back, and a wall met on the way back ends the search just as the
        // middle does.
        if (turns_at_wall())
            investigatestate = investigatestate == to_wall ? back : waits;
        else if (investigatestate == back && past_middle)
            investigatestate = waits;
        if (investigatestate == waits) waitbuffer = looks_around;
    }
    // Comes last, so that seeing somebody overrides whatever the search has just decided.
    if (scr_monster_detect(*this, target)) hunt();
}

void obj_robotmonster::run_after(const obj_player& target) {
    // Straight above or below there is no side to turn to, so it keeps its facing and speed.
    if (target.x == x) return;
    face(*this, target);
    // Within 50 pixels it brakes by 0.5 a frame, so from 8 it needs 16 frames to stop and may
    // slide past.
    hsp = std::abs(target.x - x) > beside ? image_xscale * hunt_speed : Approach(hsp, 0, brake);
}

void obj_robotmonster::chase(const obj_player& target) {
    // In the air it can't steer and keeps the speed it had.
    if (grounded) run_after(target);
    if (is_blocked(hsp)) hsp = 0;
    sprite_index = hsp == 0 ? wears.idle : wears.chase;
}

// The blob

obj_blobmonster::obj_blobmonster() {
    wear({.introidle = spr_monstercheese_introidle,
          .intro = spr_monstercheese_intro,
          .idle = spr_monstercheese_idle,
          .walk = spr_monstercheese_walk,
          .chase = spr_monstercheese_chase,
          .dead = spr_monstercheese_dead});
    monsterid = monster_kind::blob;
}

bool obj_blobmonster::has_footing() const {
    return place_meeting<obj_monstersolid>(*this, x, y + sign(grav)) ||
           check_slope(*this, x, y + sign(grav), kind_of<obj_monsterslope>);
}

void obj_blobmonster::let_go() {
    // Turning gravity round is what makes it fall to the other side. Its picture turns over only
    // on landing, in turn_over().
    grav = -grav;
    hsp = 0;
    state = fall;
    show(*this, spr_monstercheese_jump);
}

void obj_blobmonster::turn_over() {
    // The jump freezes on its last frame until it lands, however long the fall takes.
    image_speed = on_last_frame() ? 0 : 0.5;
    if (!has_footing()) return;
    yscale = sign(grav);
    hunt();
}

void obj_blobmonster::chase(const obj_player& target) {
    if (!has_footing()) return;
    run_after(target);
    // From the ceiling it drops on a player less than 200 pixels to either side, but only while it
    // is on screen. A wall in its way makes it change sides from floor or ceiling alike.
    const bool blocked = is_blocked(hsp),
               above = yscale < 0 && bbox_in_camera(*this, view()) && std::abs(target.x - x) < drops_across;
    // In a low passage it would only turn over and over.
    if ((blocked || above) && !scr_monster_solid(*this, x, y - room_to_turn * sign(grav))) return let_go();
    if (blocked) hsp = 0;
    sprite_index = hsp == 0 ? wears.idle : wears.chase;
}

// The hillbilly

obj_hillbillymonster::obj_hillbillymonster() {
    wear({.introidle = spr_monstersausage_introidle,
          .intro = spr_monstersausage_intro,
          .idle = spr_monstersausage_idle,
          .walk = spr_monstersausage_walk,
          .chase = spr_monstersausage_walk,
          .dead = spr_monstersausage_dead});
    monsterid = monster_kind::hillbilly;
}

void obj_hillbillymonster::chase(const obj_player& target) {
    if (target.x != x && sign(target.x - x) != image_xscale) {
        face(*this, target);
        // It turns at once but slides on backward: from -4 it takes 40 frames to stop and 80 more
        // to reach 8. Running past it therefore gains time.
        movespeed = slides;
    }
    movespeed = Approach(movespeed, hunt_speed, speeds_up);
    if (is_blocked(image_xscale)) movespeed = 0;
    hsp = image_xscale * movespeed;
    sprite_index = movespeed == 0 ? wears.idle : wears.chase;
}

// The puppet

obj_puppetmonster::obj_puppetmonster() {
    wear({.introidle = spr_monstertomato_introidle,
          .intro = spr_monstertomato_intro,
          .idle = spr_monstertomato_idle,
          .walk = spr_monstertomato_idle,
          .chase = spr_monstertomato_chase,
          .dead = spr_monstertomato_dead});
    monsterid = monster_kind::puppet;
}

// There is no collision step here, so walls don't hold it up.
void obj_puppetmonster::step() {
    // A greater depth is drawn further back: it peeks from behind the scenery and hunts in front
    // of it.
    depth = state == patrol ? peeking_depth : flying_depth;
    if (state == patrol)
        peek();
    else if (state == monsterchase)
        fly_after(nearest_player(*this));
    else
        lie_in_wait();
}

void obj_puppetmonster::fly_after(const obj_player& player) {
    if (std::abs(player.x - x) >= near_enough || std::abs(player.y - y) >= near_enough)
        move_toward(*this, player, flight_speed);
    face(*this, player);
}

const obj_player* scr_puppet_detect() {
    const obj_player* found = nullptr;
    with_players([&](const obj_player& player) {
        // The first player outside a safe zone is taken, not the nearest. If all are in one, the
        // result is null.
        if (!found && !touches<obj_puppetsafezone>(player)) found = &player;
    });
    return found;
}

void obj_puppetmonster::peek() {
    constexpr double lowest = 440, highest = -100, down = 2, up = 3, fast_up = 10;
    sprite_index = wears.idle;
    // yy counts from the top of the view, so it stays in the picture as the camera moves. It sinks
    // by 2, then rises by 3, or by 10 once it has found somebody.
    yy += !has_looked ? down : playerid ? -fast_up : -up;
    x = view().x + view().width / 2;
    y = view().y + yy;
    if (!has_looked && yy > lowest) {
        has_looked = true;
        // It looks once, at the lowest point. Reaching a safe zone after that no longer helps.
        playerid = scr_puppet_detect();
    } else if (has_looked && yy < highest) {
        has_looked = false;
        playerid ? scr_puppet_appear(*playerid) : leave();
    }
}

void obj_puppetmonster::leave() {
    if (auto* tracker = first<obj_monstertrackingrooms>()) tracker->send_puppet_back();
    instance_destroy_quietly(*this);
}

// Before the player, as far away as there is room, and up below the ceiling
void obj_puppetmonster::scr_puppet_appear(const obj_player& player) {
    const double way = player.xscale;
    double ahead = 96;
    // Starts 96 pixels ahead and comes closer until no wall lies between. The line has no width,
    // so afterwards the body is drawn in further until it fits.
    while (ahead > 0 &&
           collision_line(player.x, player.y, player.x + ahead * way, player.y, kind_of<obj_solid>))
        --ahead;
    x = player.x + ahead * way;
    y = double(player.y);
    while (x != player.x && touches<obj_solid>(*this)) x = Approach(x, player.x, 1);
    // Without a ceiling between here and the top of the room it stays at the player's height, as
    // climbing would take it out of sight.
    if (collision_line(x, y, x, 0, kind_of<obj_solid>))
        while (y > 0 && !place_meeting<obj_solid>(*this, x, y - 1)) y -= 1;
    hunt();
}

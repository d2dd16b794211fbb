/*
 * Lets players take a shotgun, fire it and lose it again. shotgunAnim ties this together: a grab
 * sets it, the metal detector clears it, and the pickup reads it to see whether everybody is
 * served. Every shot here goes through start_shot into the state shotgunshoot, whose step function
 * drifts the player and lets him go on the last frame. The pickup and the coin machine put their
 * ids into global.saveroom when destroyed, and look there at room start so as not to come back.
 */
#include "game/transformations/shotgun.h"

#include "game/combat/projectiles.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/corpse.h"
#include "game/enemies/sprites.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/player/states.h"
#include "game/progression/combo.h"
#include "game/progression/escape.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

using enum Character;
using enum actor_state;

namespace {

SPRITE(spr_metaldetector);
constexpr Sound shot("sfx_gunshot"), taken("sfx_shotguntaken"), coin("sfx_pizzacoin");

// Negative means backwards, since hsp is xscale times movespeed.
constexpr double recoil = -4;
constexpr double drift_ahead = 4, drift_back = -8;
constexpr double price = 4;

void start_shot(obj_player& player) {
    instance_create<obj_pistoleffect>(player.x, player.y).image_xscale = player.xscale;
    show(player, player.spr_shotgunshoot);
    player.state = shotgunshoot;
}

// One pellet for each number in spread. All start at the same point and differ only in spdh.
void shoot_pellets(const obj_player& player, std::initializer_list<double> spread) {
    for (double up : spread) {
        auto& pellet = instance_create<obj_shotgunbullet>(player.x + 20 * player.xscale, player.y + 20);
        pellet.image_xscale = player.xscale;
        pellet.shotgun = true;
        pellet.spdh = up;
    }
}

bool shoots_pellets(const obj_player& player) { return is_any(player.character, N, N_POGO); }

}  // namespace

void scr_shotgunshoot(obj_player& player) {
    start_shot(player);
    player.jumpAnim = true;
    // On the ground the shot stops the player; in the air he keeps his speed.
    if (player.grounded) player.movespeed = 0;
    auto& blast = instance_create<obj_shotgunblast>(player.x + 46 * player.xscale, player.y + 6);
    blast.image_xscale = player.xscale;
    // The blast brings a bullet of its own, which has to be turned as well.
    blast.bulletID->image_xscale = player.xscale;
}

void scr_shotgunshootOLD(obj_player& player) {
    scr_soundeffect(shot);
    start_shot(player);
    player.jumpAnim = true;
    // Replaces whatever speed there was, on the ground and in the air alike.
    player.movespeed = recoil;
    shoot_pellets(player, {0, 4, 2, -4, -2});
}

void shoot_three(obj_player& player) {
    start_shot(player);
    shoot_pellets(player, {0, 4, -4});
}

// While the shot lasts, the player drifts.

namespace {

void end_shot(obj_player& player) {
    player.state = player.grounded ? normal : jump;
    // Holding back at the end turns the player without changing his motion: facing right at speed
    // -6 becomes facing left at 6, and hsp is -6 both times.
    if (player.move != -player.xscale) return;
    player.xscale = player.dir = player.move;
    player.movespeed = std::abs(player.movespeed);
    player.momemtum = true;
}

void scr_player_shotgunshoot(obj_player& player) {
    player.image_speed = 0.4;
    player.move = held_direction(player);
    player.hsp = player.xscale * player.movespeed;
    if (scr_solid(player, player.x + player.hsp, player.y) && !meets<obj_slope>(player, player.hsp))
        player.movespeed = 0;

    // Three cases: no key lets the drift die away slowly, ahead leads to 4 and back to -8. After
    // the recoil of -4, holding back takes 20 steps to reach -8.
    if (player.move == 0)
        player.movespeed = Approach(player.movespeed, 0, 0.1);
    else if (player.move == player.xscale)
        player.movespeed = Approach(player.movespeed, drift_ahead, 0.25);
    else
        player.movespeed = Approach(player.movespeed, drift_back, 0.2);

    if (player.on_last_frame()) end_shot(player);
    remember_jump(player);
    if (player.key_slap2) player.input_buffer_slap = 0;
    // A new shot is taken only near the end: with 10 frames, once image_index is above 7. It comes
    // after end_shot, so on the last frame it puts the player straight back into shotgunshoot.
    if (!player.key_shoot2 || player.image_index <= player.image_number() - 3) return;
    if (shoots_pellets(player))
        scr_shotgunshootOLD(player);
    else
        scr_shotgunshoot(player);
}

const PlayerState states[] = {{shotgunshoot, scr_player_shotgunshoot}};

}  // namespace

// The pickup: it lies there until each player has one

namespace {

// V counts as armed even without having taken a shotgun.
bool is_armed(const obj_player& player) { return player.shotgunAnim || player.character == V; }

bool are_all_armed() {
    bool armed = true;
    // A player who fails check_player_coop is not waited for.
    with<obj_player>(
        [&](const obj_player& player) { armed &= !check_player_coop(player) || is_armed(player); });
    return armed;
}

// Reached from several places, so the timer is created as a unique one. In rooms other than war_1
// nothing happens.
void begin_war(const obj_shotgun& shotgun) {
    if (room::current() == war_1) instance_create_unique<obj_wartimer>(shotgun.x, shotgun.y);
}

}  // namespace

void obj_shotgun::create() {
    if (player1().character != V) return;
    // Destroying it starts the war too, through destroyed().
    if (are_all_armed())
        instance_destroy(*this);
    else
        begin_war(*this);
}

void obj_shotgun::room_start() {
    if (remembers(global.saveroom, *this)) instance_destroy_quietly(*this);
}

void obj_shotgun::step() { scr_collide(*this); }

void obj_shotgun::draw() {
    draw_self();
    // No icon while it falls or is stuck in something solid.
    if (grounded && !touches<obj_solid>(*this)) draw::sprite(spr_grabicon, -1, x - 8, y - 50);
}

void obj_shotgun::destroyed() {
    // An id already remembered means no second debris and no second entry.
    if (remembers(global.saveroom, *this)) return;
    global.saveroom.push_back(id());
    for (int piece = 0; piece < 3; ++piece) instance_create<obj_debris>(x + 32, y + 32);
    begin_war(*this);
}

namespace {

const OnTouch<obj_shotgun, obj_player> grabbed([](obj_shotgun& shotgun, obj_player& player) {
    // Touching is not enough: the player must be in one of these attacks, or be Q in mach2.
    if (!is_any(player.state, grabdash, lungeattack, punch) &&
        !(player.character == Q && player.state == mach2))
        return;
    if (is_armed(player) && !are_all_armed()) return;  // it is his partner's
    scr_soundeffect(taken);
    player.shotgunAnim = true;
    // Asked after shotgunAnim is set, so that this player counts. The pickup stays while a partner
    // still needs it.
    if (are_all_armed())
        instance_destroy(shotgun);
    else
        begin_war(shotgun);
    // Written in full because the parameter shotgun hides the state's name.
    player.state = actor_state::shotgun;
    show(player, player.spr_shotgunpullout);
    keep_combo();
});

}  // namespace

// The machine

void obj_weaponmachine::room_start() {
    if (remembers(global.saveroom, *this)) instance_destroy(*this);
}

void obj_weaponmachine::step() {
    // image_speed is the state: 0 waits for coins, anything else means it is paid and opening, so
    // it cannot charge twice.
    if (image_speed != 0 || global.pizzacoin < price) return;
    bool bumped = false;
    with<obj_player>([&](const obj_player& player) {  // a frame before its head gets there and it stops
        // Only a player moving up counts. Hits are gathered over all players, so two heads in one
        // step pay a single price.
        bumped |= player.vsp < 0 && overlap(player.bbox_at(player.x, player.y + player.vsp), bbox());
    });
    if (!bumped) return;
    scr_soundeffect(coin);
    global.pizzacoin -= price;
    image_speed = 0.35;
}

void obj_weaponmachine::animation_end() {
    // The way stays barred until the opening animation is through.
    if (image_speed != 0) instance_destroy(*this);
}

void obj_weaponmachine::destroyed() {
    if (!remembers(global.saveroom, *this)) global.saveroom.push_back(id());
}

// No guns beyond this point

namespace {

struct obj_metaldetector : Instance {
    OBJECT(obj_metaldetector, Instance)
    obj_metaldetector() { drawn_as(*this, spr_metaldetector); }
};

const OnTouch<obj_metaldetector, obj_player> searched([](obj_metaldetector&, obj_player& player) {
    // Without a gun nothing happens, so one search throws off one gun even if the player lingers.
    if (!player.shotgunAnim) return;
    player.shotgunAnim = false;
    instance_create<obj_sausageman_dead>(player.x, player.y).sprite_index = spr_shotgunback;
});

}  // namespace

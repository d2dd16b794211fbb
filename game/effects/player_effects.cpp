// Effects that go with a player. Each ends with the move that it belongs to.

#include <algorithm>
#include <cmath>

#include "game/common/global.h"
#include "game/common/palette.h"
#include "game/common/placed.h"
#include "game/common/rooms.h"
#include "game/effects/effect_objects.h"
#include "game/player/obj_player.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/transformations/rider.h"
#include "runtime/collision.h"

using enum Character;
using enum actor_state;

namespace {

// Ties effects to a player, or to another body, through a reference that may run empty. A typical
// step() fetches the target, destroys the effect if the target is gone or its move is over, and
// only then copies place and facing, often through follow(). Auras also pick a palette column by
// character, which Aura::draw() applies. Hiding is kept apart from ending: an effect made
// invisible keeps following and can show again.
constexpr double ahead = 18;  // pixels from the player to an aura before it

// Column of spr_chargeeffect_palette that Aura::draw() uses; characters not named here share
// column 0.
int aura_column(Character character) {
    if (is_any(character, N, N_POGO)) return 1;
    if (character == TF) return 2;
    if (character == Q) return 3;
    if (character == V) return 4;
    return 0;
}

double in_front_of_player1() { return player1().depth - 1; }

}  // namespace

// Starts tied to player1(); for anybody else playerid has to be replaced afterwards, as
// obj_treasureshadow::settings() does.
PlayerEffect::PlayerEffect(Sprite sprite, double speed, double depth) : playerid(player1()) {
    drawn_as(*this, sprite, depth, speed);
}

void PlayerEffect::follow(const obj_player& player) {
    x = player.x;
    y = player.y;
    image_xscale = player.xscale;
}

// Auras

Aura::Aura(Sprite sprite, double speed) : PlayerEffect(sprite, speed) {}

void Aura::draw() {
    palette_use(spr_chargeeffect_palette, paletteselect);
    draw_self();
    // Reset at once, so that the palette covers this sprite alone.
    palette_reset();
}

// Lasts through the four listed states, and in any other state as long as ratmount_movespeed is at
// least rider_dashes.
void obj_chargeeffect::step() {
    const obj_player* player = playerid.get();
    if (!player || (!is_any(player->state, rocket, mach3, crouchslide, shoulderbash) &&
                    player->ratmount_movespeed < rider_dashes))
        return instance_destroy(*this);

    // follow() overwrites x and y, so the offsets must come after it. A rocketing player at x 200
    // who faces left (xscale -1) gets the aura at 182.
    follow(*player);
    const bool heavy = player->character == M;
    if (heavy || player->state == rocket || player->sprite_index == player->spr_Sjumpcancel ||
        (player->ratmount_movespeed >= rider_dashes && player->brick) ||
        is_any(player->character, N, N_POGO, V))
        x += ahead * player->xscale;
    if (heavy) y -= 10;

    paletteselect = aura_column(player->character);
    visible = room::current() != rank_room && !in_secret_portal(*player) &&
              (player->character != W || player->isrozudev);
}

void obj_superslameffect::step() {
    const obj_player* player = playerid.get();
    if (!player || (player->state != bodyslam && !(player->sprite_index == spr_player_ratmountwalljump)))
        return instance_destroy(*this);
    // Place only: the facing is left alone, so follow() is not used here.
    x = player->x;
    y = player->y;
    paletteselect = aura_column(player->character);
    visible = room::current() != rank_room;
}

void obj_superchargeeffect::step() {
    obj_player* player = playerid.get();
    // The effect ends the charge as well as showing it: once the combo time is out it clears the
    // player's fields, and the check below then destroys it in the same step.
    if (player && global.combotime <= 0) {
        player->supercharged = false;
        player->supercharge = 0;
    }
    if (!player || !player->supercharged) return instance_destroy(*this);
    follow(*player);
    visible = player->visible && !is_any(player->state, comingoutdoor, door);
}

void obj_superchargeeffect::animation_end() { instance_destroy(*this); }

// The player holds a handle to this effect; it is emptied here so that it doesn't outlive the
// effect, whichever way that ended.
void obj_superchargeeffect::destroyed() {
    if (obj_player* player = playerid.get()) player->superchargedeffectid = {};
}

void obj_angrycloud::step() {
    const obj_player* player = playerid.get();
    if (!player || global.stylethreshold < 2 || player->state != normal) return instance_destroy(*this);
    follow(*player);
    visible = player->visible && player->scale_xs == 1;  // not while a portal has him
}

// Lines of speed

void obj_speedlines::step() {
    const obj_player* player = playerid.get();
    if (!player || player->hsp == 0 || player->state != mach3 || room::current() == timesuproom)
        return instance_destroy(*this);
    follow(*player);
}

obj_speedlinesratmount::obj_speedlinesratmount() : PlayerEffect(spr_speedlines) {
    depth = in_front_of_player1();
}

void obj_speedlinesratmount::step() {
    const obj_player* player = playerid.get();
    if (!player || player->hsp == 0 || player->ratmount_movespeed < rider_dashes ||
        is_any(player->state, comingoutdoor, door) || room::current() == timesuproom)
        return instance_destroy(*this);
    follow(*player);
}

obj_brickballspeedline::obj_brickballspeedline() {
    drawn_as(*this, spr_speedlines, in_front_of_player1(), 0.5);
}

// playerid is a ball here, not a player, so the facing is taken from image_xscale rather than
// xscale.
void obj_brickballspeedline::step() {
    const Instance* ball = playerid.get();
    if (!ball) return instance_destroy(*this);
    x = ball->x;
    y = ball->y;
    image_xscale = ball->image_xscale;
}

void obj_speedlinesup::step() {
    constexpr int full_frames = 25;
    constexpr double fade = 0.1;
    const obj_player* player = playerid.get();
    if (!player) return instance_destroy(*this);
    x = player->x;
    y = player->y;
    depth = player->depth - 1;
    // A fall cuts the wait short: age is put at 25, the next line makes it 26, and the fade starts
    // in this very step. At 0.1 a step it takes about ten steps.
    if (player->vsp > 0) age = full_frames;
    if (++age > full_frames) image_alpha -= fade;
    if (image_alpha <= 0) instance_destroy(*this);
}

// Runs and grinds

void obj_crazyruneffect::step() {
    const obj_player* player = playerid.get();
    if (!player || player->movespeed <= 12) return instance_destroy(*this);
    // Only the facing is kept up; x and y are left as they are, so the effect doesn't go along
    // with the player.
    image_xscale = player->xscale;
}

void obj_crazyruneffect::animation_end() { instance_destroy(*this); }

obj_crazyrunothereffect::obj_crazyrunothereffect()
    : OneShot(spr_crazyrunothereffect, 0.5, -99), playerid(player1()) {}

// The target may be any Actor. A player's facing is in xscale, that of the others in image_xscale.
// If the target is gone the last facing stays, and the effect still ends with its animation.
void obj_crazyrunothereffect::step() {
    if (const Actor* actor = playerid.get())
        image_xscale = is_a<obj_player>(*actor) ? actor->xscale : double(actor->image_xscale);
}

void obj_grindeffect::step() {
    const obj_player* player = playerid.get();
    if (!player || player->state != grind) return instance_destroy(*this);
    follow(*player);
}

void obj_chainsaweffect::step() {
    const obj_player* player = playerid.get();
    // hitstop counts as part of the move, so the effect outlasts the pause of a hit.
    if (!player || !is_any(player->state, hitstop, chainsawpogo)) return instance_destroy(*this);
    follow(*player);
    if (player->state == chainsawpogo) {
        // Uses the facing that follow() has just set: for a player at 200, 100 with xscale 1 the
        // effect lands at 180, 130, behind and below.
        x -= 20 * image_xscale;
        y += 30;
    }
}

// Taunts

obj_taunteffect::obj_taunteffect() { drawn_as(*this, spr_taunteffect, 1, 0.5); }

// The owner is whichever player it touches when created. If there is none, step() does nothing and
// the animation's end decides.
void obj_taunteffect::create() { player = instance_place<obj_player>(*this, x, y); }

void obj_taunteffect::step() {
    const obj_player* who = player.get();
    if (!who) return;
    if (who->state != taunting && !(who->sprite_index == who->spr_taunt)) return instance_destroy(*this);
    x = who->x;
    y = who->y;
    image_xscale = who->xscale;
    visible = who->visible;
}

// For N and N_POGO, a taunt that has reached frame 18 keeps the last frame on show. The animation
// is stopped then, so it falls to step() to destroy the effect when the taunt is over.
void obj_taunteffect::animation_end() {
    const obj_player1& leader = player1();
    const bool holds_pose =
        is_any(leader.character, N, N_POGO) && leader.state == taunting && leader.image_index >= 18;
    if (!holds_pose) return instance_destroy(*this);
    image_speed = 0;
    image_index = image_number() - 1;
}

// Shadows

void obj_treasureshadow::step() {
    const obj_player* player = playerid.get();
    visible = player && player->grounded && player->visible;
    if (player) follow(*player);
}

void obj_treasureshadow::settings(Settings& with) {
    parent::settings(with);
    // The setting names a kind, not an instance, so the first instance of that kind is looked up.
    // The derives_from() test is what makes the static_cast valid.
    Kind whose = nullptr;  // obj_player1 or obj_player2
    with.field("playerid", whose);
    if (whose && whose->derives_from(kind_of<obj_player>)) playerid = static_cast<obj_player*>(first(whose));
}

// What players throw that goes off, and what it leaves

#include <algorithm>
#include <array>
#include <cmath>

#include "game/combat/hitboxes.h"
#include "game/combat/projectiles.h"
#include "game/combat/sounds.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/baddie.h"
#include "game/enemies/framework/explosives.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/rails.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/presentation/sounds.h"
#include "game/progression/escape.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

constexpr double smoke_from = 9;  // frame of an explosion

constexpr double stick_bounce = -5, stick_warns = 60;  // frames left
constexpr double launch_speed = -20;

constexpr double bomb_fall_cap = 12, fuse_burns = 0.5, slapped_back = -3;
constexpr double bounce_off_bomb = -14, bounce_pause = 10;

}  // namespace

// Explosions

void PlayerBlast::create() { ring_anew(sfx_explosion); }

// Past frame 9 just smoke is left, and the blast gives up its own shape so that it no longer hits
// what drifts into the picture.
void PlayerBlast::step() {
    if (image_index > smoke_from) mask_index = spr_masknull;
}

namespace {

// Dynamite goes off at the touch of these, and breaks all blocks that break at all but a few that wait for
// their own move.
const std::array<Kind, 15> touchy = {
    kind_of<obj_metalblock>,       kind_of<obj_ratblock>,     kind_of<obj_shotgunblock>,
    kind_of<obj_tntblock>,         kind_of<obj_secretblock>,  kind_of<obj_secretbigblock>,
    kind_of<obj_hungrypillar>,     kind_of<obj_destroyable>,  kind_of<obj_destroyable2>,
    kind_of<obj_destroyable2_big>, kind_of<obj_destroyable3>, kind_of<Rock>,
    kind_of<obj_asteroid>,         kind_of<DoughBlock>,       kind_of<obj_deadjohnparent>};

bool is_touchy(const Block& block) {
    return std::ranges::any_of(touchy, [&](Kind kind) { return is_a(block, kind); });
}

// Touchy blocks are tested apart from obj_destructibles because a kind can be in that list without
// being one of those.
const OnTouch<obj_dynamiteexplosion, Block> dynamite_breaks([](obj_dynamiteexplosion&, Block& block) {
    if (is_a<obj_destructibles>(block) || is_touchy(block)) instance_destroy(block);
});

const OnTouch<obj_dynamiteexplosion, obj_player> launches([](obj_dynamiteexplosion& blast,
                                                             obj_player& player) {
    // One flag for each of the two players, so a blast lifts either of them once, however long
    // they overlap it.
    bool& launched = blast.has_launched[is_a<obj_player2>(player)];
    if (launched || !player.key_jump2 || !is_within_reach(player)) return;
    launched = true;
    player.vsp = launch_speed;
    // Who is in the middle of another move and has speed keeps state and sprite, and just gets the
    // lift of -20.
    if (is_any(player.state, normal, jump) || player.hsp == 0) {
        // A partner whom it takes along stays himself.
        player.sprite_index = player.character == Character::V ? spr_playerV_superjump : player.spr_jump;
        player.state = jump;
    }
    player.image_index = 0;
    player.jumpAnim = player.jumpstop = true;
});

}  // namespace

// A stick of dynamite

void obj_dynamite::create() {
    // The stick starts inside its thrower, so an overlap names the right one of two players; the
    // nearest is the fallback.
    const obj_player* thrower = instance_place<obj_player>(*this, x, y);
    playerid = thrower ? thrower : instance_nearest<obj_player>(x, y);
}

void obj_dynamite::go_off() {
    instance_destroy(*this);
    // What survives it flies on the way that the stick went.
    instance_create(x, y, obj_explosion).image_xscale = double(image_xscale);
}

namespace {

// The press that throws it doesn't count, also when another key of that frame has begun another move. Who
// isn't a player has no keys.
bool thrower_sets_off(const obj_dynamite& stick) {
    const Instance* thrower = stick.playerid.get();
    if (!thrower || !is_a<obj_player>(*thrower)) return false;
    const auto& player = static_cast<const obj_player&>(*thrower);
    // countdown falls at the end of a step, so while it still equals fuse the key can't set the
    // stick off.
    return player.key_shoot2 && player.state != dynamite && stick.countdown < stick.fuse;
}

bool meets_touchy(const obj_dynamite& stick) {
    const auto any_at = [&](double x, double y) {
        return std::ranges::any_of(touchy, [&](Kind kind) { return place_meeting(stick, x, y, kind); });
    };
    // Looks at the place it is about to reach and one pixel below, so a touchy floor sets it off
    // as well as a wall.
    return any_at(stick.x + stick.hsp, stick.y + stick.vsp) || any_at(stick.x, stick.y + 1);
}

bool meets_enemy(const obj_dynamite& stick) {
    bool met = false;
    // The thrower can be an enemy itself. It is left out, or the stick would go off in its hands.
    with_met<obj_baddie>(stick, stick.x, stick.y,
                         [&](const obj_baddie& enemy) { met |= &enemy != stick.playerid.get(); });
    return met;
}

}  // namespace

void obj_dynamite::step() {
    // Worked out before the bounce and the turn below, so a change to movespeed or direction
    // reaches hsp on the next step.
    hsp = image_xscale * movespeed;
    mask_index = spr_player_mask;
    // Tested with the tall mask first; if that is stuck in a wall, the low one takes over and the
    // stick doesn't bounce.
    const bool lies_low = scr_solid(*this, x, y);  // dropped where one can only crawl
    if (lies_low) {
        mask_index = spr_crouchmask;
    } else if (scr_solid(*this, x, y + 1) && vsp > 0) {
        // A bounce costs one unit of speed, so a stick with movespeed 3 stops going forward after
        // three of them.
        vsp = stick_bounce;
        if (movespeed > 0) --movespeed;
    }
    if (thrower_sets_off(*this)) return go_off();
    const auto blocked = [&](double way) {
        return place_meeting<obj_solid>(*this, x + way, y) ||
               place_meeting<obj_destructibles>(*this, x + way, y + vsp);
    };
    if (blocked(hsp) && !blocked(-hsp)) image_xscale = -image_xscale;  // or it would flicker in a chimney
    if (meets_touchy(*this) || meets_enemy(*this) || countdown <= 0) return go_off();
    if (sprite_index == spr_dynamite && countdown < stick_warns) sprite_index = spr_dynamiteabouttoexplode;
    // The fuse burns under these two sprites alone; with another one the countdown stands still.
    // The second comes when fewer than 60 frames are left.
    if (is_any(sprite_index, spr_dynamite, spr_dynamiteabouttoexplode)) --countdown;
    scr_collide(*this);
}

// The kicked bomb, and one that lies in wait

void obj_playerbomb::step() {
    mask_index = spr_player_mask;
    // Shared by both kinds: kick tells a bomb that flies until it hits something from one that
    // players can bounce on.
    hsp = image_xscale * movespeed;
    if (kick)
        fly();
    else
        lie();
    // Either branch may have destroyed the bomb, which mustn't be moved after that.
    if (alive()) scr_collide(*this);
}

void obj_playerbomb::fly() {
    // Breakable blocks come first: the bomb smashes one and flies on, while any other solid ends
    // it.
    if (auto* block = instance_place<obj_destructibles>(*this, x + hsp, y))
        instance_destroy(*block);
    else if (place_meeting<obj_solid>(*this, x + hsp, y))
        instance_destroy(*this);
}

void obj_playerbomb::lie() {
    if (place_meeting<obj_solid>(*this, x + image_xscale, y)) image_xscale = -image_xscale;
    // Landing sets it off, since its destruction creates the explosion.
    if (grounded) return instance_destroy(*this);
    if (countdown > 0) --countdown;
    // Once no player touches it, the pause ends early, so a new jump onto it bounces at once.
    if (!touches<obj_player>(*this)) countdown = 0;
}

void obj_playerbomb::destroyed() { instance_create<obj_playerexplosion>(x, y); }

namespace {

const OnTouch<obj_playerbomb, obj_baddie> bomb_hits_enemy([](obj_playerbomb& bomb, obj_baddie& enemy) {
    // A waiting bomb ignores enemies, and a kicked one passes through those that are invincible.
    if (bomb.kick && !enemy.invincible) instance_destroy(bomb);
});

const OnTouch<obj_playerbomb, obj_player> bounces_off_bomb([](obj_playerbomb& bomb, obj_player& player) {
    if (bomb.kick || bomb.countdown > 0) return;
    player.vsp = bounce_off_bomb;
    player.jumpstop = true;
    if (player.state == jump) {
        show(player, player.spr_stompprep);
        player.jumpAnim = true;
    }
    // Without the pause, a player still overlapping the bomb would be bounced on every step. It
    // lasts 10 steps at most.
    bomb.countdown = bounce_pause;
    scr_soundeffect(sfx_stomp);
    create_particle(bomb.x, bomb.y, particle_dashcloud);
});

}  // namespace

// The lobbed bomb

void obj_bomb::step() {
    // Half a unit a step, so a countdown of 60 lasts 120 steps.
    countdown -= fuse_burns;
    const Point sides[] = {{-1, 0}, {1, 0}, {0, -1}, {0, 1}};
    for (const Point& side : sides)
        if (place_meeting<obj_ratblock>(*this, x + side.x, y + side.y)) return instance_destroy(*this);
    // Stays set from then on. A slap sends a bomb back once; with drop set, it makes the bomb
    // explode.
    if (scr_solid(*this, x - 1, y) || scr_solid(*this, x + 1, y)) drop = true;

    // The order counts: ground stops the bomb, then a rail under it gives it the rail's speed, and
    // a sloped rail has the last word.
    if (place_meeting<obj_solid>(*this, x, y + 1)) hsp = 0;
    if (const auto* rail = instance_place<obj_railparent>(*this, x, y + 1)) hsp = rail->movespeed * rail->dir;
    if (const auto* rail = instance_place<obj_railparent_slope>(*this, x, y + 1))
        hsp = rail->movespeed * rail->dir;
    // The cap is tested before adding, so vsp can end above 12, but by less than grav: with 0.5,
    // 11.8 becomes 12.3.
    if (vsp < bomb_fall_cap) vsp += grav;
    sprite_index = spr_bomblit;
    if (countdown <= 0) return instance_destroy(*this);
    move();
}

// Up to whatever is in the way, pixel by pixel
void obj_bomb::move() {
    // With hsp 7.5 and a wall 4 pixels off, the place 7 pixels ahead is blocked, so the bomb goes
    // 4 single pixels and stops. Starting from a whole x makes it end flush with the wall.
    if (scr_solid(*this, x + std::floor(hsp), y)) {
        x = std::floor(x);
        for (double left = std::abs(std::floor(hsp)); left > 0 && !scr_solid(*this, x + sign(hsp), y); --left)
            x += sign(hsp);
        hsp = 0;
    }
    x += hsp;
    if (scr_solid(*this, x, y + std::floor(vsp))) {
        y = std::floor(y);
        for (double left = std::abs(std::floor(vsp)); left > 0 && !scr_solid(*this, x, y + sign(vsp)); --left)
            y += sign(vsp);
        vsp = 0;
    }
    // Whole pixels, rounded down: a vsp of 0.5 doesn't move it, 1.5 moves it down 1, and -2.5
    // moves it up 3.
    y += std::floor(vsp);
}

void obj_bomb::destroyed() { instance_create<obj_bombexplosion>(x, y); }

namespace {

const OnTouch<obj_bomb, obj_bombexplosion> chain_reaction([](obj_bomb& bomb, obj_bombexplosion&) {
    instance_destroy(bomb);
});

// Both go, and each leaves its own explosion through destroyed().
const OnTouch<obj_bomb, obj_bomb> bombs_meet([](obj_bomb& bomb, obj_bomb& other) {
    instance_destroy(bomb);
    instance_destroy(other);
});

const OnTouch<obj_bomb, obj_slaphitbox> slapped([](obj_bomb& bomb, obj_slaphitbox&) {
    if (bomb.drop) return instance_destroy(bomb);
    instance_create<obj_bumpeffect>(bomb.x, bomb.y);
    bomb.hsp = -bomb.hsp;
    bomb.vsp = slapped_back;
    // The first slap turns it round and marks it, so a second one sets it off.
    bomb.drop = true;
});

}  // namespace

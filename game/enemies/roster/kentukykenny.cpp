// Throws fire. It doesn't hurt most players: it sets their mouths on fire.

#include "game/combat/attacks.h"
#include "game/common/global.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/projectiles.h"
#include "game/player/moves.h"
#include "game/player/reach.h"
#include "game/transformations/form_moves.h"

using enum Character;
using enum actor_state;

namespace {

// Throws at targets up to 400 across and 20 down, and release() makes the fire. What the fire does
// is settled in the touch handler alone: it hurts the player, puts him into the firemouth state,
// or flies on as if he weren't there. dares() looks at that same state, so nothing is thrown at a
// mouth that burns already.
SPRITE(spr_kentukykenny_walk);
SPRITE(spr_kentukykenny_idle);
SPRITE(spr_kentukykenny_stun);
SPRITE(spr_kentukykenny_scared);
SPRITE(spr_kentukykenny_throw);
SPRITE(spr_kentukykenny_dead);
SPRITE(spr_kentukykenny_projectile);

struct obj_kentukykenny_projectile : Shot {
    OBJECT(obj_kentukykenny_projectile, Shot)
    obj_kentukykenny_projectile() { drawn_as(*this, spr_kentukykenny_projectile, -1); }
    void outside_room() override { instance_destroy(*this); }
};

const OnTouch<obj_kentukykenny_projectile, obj_player> ignites([](obj_kentukykenny_projectile& fire,
                                                                  obj_player& player) {
    if (!is_within_reach(player)) return;
    // Asked before the other states are looked at, so V is sent to scr_hurtplayer() even where the
    // next line would let others off. The fire isn't destroyed here.
    if (player.character == V) return scr_hurtplayer(player, fire);
    // Who is let off here doesn't use up the fire, so it can still ignite somebody behind him.
    if (!scr_transformationcheck(player) || is_any(player.state, firemouth, parry) || player.hurted) return;
    explain_form("This is the firemouth transformation text gulyas leves", global.tv_firemouth, "firemouth");
    player.hsp = player.movespeed = 0;
    player.state = firemouth;
    show(player, player.spr_firemouthintro);
    player.bombpeptimer = 3;
    instance_destroy(fire);
});

struct obj_kentukykenny : obj_baddie {
    OBJECT(obj_kentukykenny, obj_baddie)
    obj_kentukykenny() {
        wear({.walk = spr_kentukykenny_walk,
              .idle = spr_kentukykenny_idle,
              .stun = spr_kentukykenny_stun,
              .scared = spr_kentukykenny_scared,
              .dead = spr_kentukykenny_dead});
        hp = 2;
        stars_above = 40;
        attack = {.across = 400, .down = 20, .sprite = spr_kentukykenny_throw};
        throws = {.throw_frame = 8, .reset_timer = 200};
    }

    bool dares(const obj_player& target) const override { return target.state != firemouth; }
    void release() override { make<obj_kentukykenny_projectile>(); }
};

}  // namespace

// Others act through an enemy, or carry it about in their mouth.

#include "game/common/utilities.h"
#include "game/enemies/framework/states.h"
#include "game/player/moves.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

constexpr double top_speed = 6, acceleration = 0.5;
constexpr double reach = 8;  // pixels before it, in its dash
constexpr double dazed = 50, ghost_leaps_out = -10;

constexpr double spits = 5;  // frame of the rat's animation
constexpr double spit_ahead = 22, spit_up = -2;

void let_ghost_out(obj_baddie& enemy, obj_player& ghost) {
    // Qualified, since the parameter ghost hides the enumerator of the same name.
    ghost.state = actor_state::ghost;
    ghost.vsp = ghost_leaps_out;
    ghost.visible = true;
    create_particle(ghost.x, ghost.y, particle_genericpoof);
    enemy.state = stun;
    enemy.stunned = dazed;
}

// The rage of its kind is the ghost's weapon, against its own.
void rage_for_ghost(obj_baddie& enemy) {
    enemy.raging();
    // raging() may end in another state; putting this one back keeps the ghost in control for the
    // next step.
    if (enemy.state != ghostpossess) enemy.state = ghostpossess;
    if (enemy.hsp == 0) return;
    auto* victim = instance_place<obj_baddie>(enemy, enemy.x + reach * enemy.image_xscale, enemy.y);
    if (victim && victim->destroyable) instance_destroy(*victim);
}

}  // namespace

// The ghost is pinned to the enemy first, so when it leaves it leaps out from there. The rage
// comes before the walking, which would overwrite ragespr, the very sign that a rage is running.
void scr_enemy_ghostpossess(obj_baddie& enemy) {
    obj_player* ghost = enemy.playerid.get();
    if (!ghost) return;
    ghost->sprite_index = ghost->spr_ghostidle;
    ghost->x = double(enemy.x);
    ghost->y = double(enemy.y);
    if (ghost->key_up2) return let_ghost_out(enemy, *ghost);
    if (enemy.rages.across > 0 && enemy.sprite_index == enemy.ragespr) return rage_for_ghost(enemy);

    const double move = held_direction(*ghost);
    // From rest, 6 is reached in 12 steps. Letting go drops it to 0 at once, but turning round
    // keeps it, as only the sign of move changes.
    enemy.possess_movespeed = move != 0 ? Approach(enemy.possess_movespeed, top_speed, acceleration) : 0;
    enemy.hsp = move * enemy.possess_movespeed;
    if (move != 0) enemy.image_xscale = move;
    enemy.sprite_index = move != 0 ? enemy.walkspr : enemy.idlespr;
    if (!ghost->key_slap2 || enemy.rages.across <= 0) return;
    // Showing ragespr is what starts the rage: the next step sees it and goes to rage_for_ghost.
    show(enemy, enemy.ragespr);
    enemy.hsp = 0;
    enemy.flash = 1;
    create_heatattack_afterimage(enemy.x, enemy.y, enemy.sprite_index, 0, enemy.image_xscale);
}

// Until frame 5 of the spit the enemy is only hidden and moved to the rider's place, anew each
// step. The spit shows it again and sets stun, so the check at the top stops later calls. With the
// rider's xscale at 1 it leaves at 22, its own image_xscale at -1.
void scr_enemy_ratgrabbed(obj_baddie& enemy) {
    const obj_player* rider = enemy.ratplayerid.get();
    if (!rider || enemy.state != ratgrabbed) return;
    enemy.visible = false;
    enemy.x = double(rider->x);
    enemy.y = double(rider->y);
    enemy.sprite_index = enemy.stunfallspr;
    if (rider->state != ratmountspit || rider->image_index < spits) return;

    enemy.visible = true;
    enemy.y -= 5;
    enemy.image_xscale = -rider->xscale;
    enemy.hsp = enemy.hithsp = spit_ahead * rider->xscale;
    enemy.vsp = enemy.hitvsp = spit_up;
    enemy.thrown = enemy.linethrown = true;
    enemy.grounded = false;
    enemy.hp = -1;
    enemy.stunned = 200;
    enemy.alarm[Enemy::flight_trail] = 5;
    enemy.state = stun;
}

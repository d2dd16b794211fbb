/*
 * Declares the sprites that more than one enemy file draws, and holds no logic. An enemy file
 * includes it for the shared pictures and adds its own SPRITE lines for the rest, so a picture
 * that gains a second user moves here.
 */
#pragma once

#include "runtime/sprite.h"

// What several files show. A kind declares its own looks in its own file.

SPRITE(spr_baddie);  // of a kind that has no looks of its own
SPRITE(spr_baddie_dead);
SPRITE(spr_baddie_palette);
SPRITE(spr_slimedead);
SPRITE(spr_enemybird);
SPRITE(spr_kungfueffect);
SPRITE(spr_baddieragehitbox);
SPRITE(spr_bighitbox);

SPRITE(spr_bombexplosion);
SPRITE(spr_canonexplosion);
SPRITE(spr_heavyexplosion);
SPRITE(spr_canongoblinbomb);
SPRITE(spr_pizzagoblinbomb);
SPRITE(spr_pizzagoblinbomb_lit);
SPRITE(spr_grabicon);

SPRITE(spr_enemybullet);
SPRITE(spr_robotknife);
SPRITE(spr_bazooka);
SPRITE(spr_arcprojectile);
SPRITE(spr_warplaserhoming);
SPRITE(spr_smokingprojectile);
SPRITE(spr_rancherbullet_debris);

SPRITE(spr_cheeserobot);
SPRITE(spr_necoarc_hazard);

SPRITE(spr_pepanimatronicfollow);

// Of two makes each
SPRITE(spr_weeniesquire_idle);
// weeniesquire.cpp takes its idle, stun, charge, dead and hitbox pictures from this group and
// declares only the walk itself, so a name changed here has to change there as well.
SPRITE(spr_weeniesquire_stun);
SPRITE(spr_weeniesquire_charge);
SPRITE(spr_weeniesquire_dead);
SPRITE(spr_weeniesquire_hitbox);
SPRITE(spr_tank_walk);
SPRITE(spr_tank_stun);
SPRITE(spr_tank_shoot);
SPRITE(spr_tank_spawnenemy);
SPRITE(spr_tank_chargestart);
SPRITE(spr_tank_charge);
SPRITE(spr_tank_hitwall);
SPRITE(spr_tank_dead);
SPRITE(spr_monstershroom_idle);
SPRITE(spr_monstershroom_walk);
SPRITE(spr_monstershroom_chase);
SPRITE(spr_monstershroom_dead);
SPRITE(spr_monstercheese_idle);
SPRITE(spr_monstercheese_walk);
SPRITE(spr_monstercheese_chase);
SPRITE(spr_monstercheese_jump);
SPRITE(spr_monstercheese_dead);
SPRITE(spr_monstersausage_idle);
SPRITE(spr_monstersausage_walk);
SPRITE(spr_monstersausage_dead);

/*
 * Declares, through the SPRITE macro of runtime/sprite.h, sprite names for the level objects, and
 * holds no logic of its own. Headers such as springs.h need them because their inline constructors
 * and member initialisers name a sprite directly. A sprite that a single source file uses can be
 * declared there instead, as stretchy_cheese.cpp does in its unnamed namespace.
 */
#pragma once

#include "runtime/sprite.h"

SPRITE(spr_destroyable);
SPRITE(spr_bigdestroyable);
SPRITE(spr_destroyable2);
SPRITE(spr_halloweensmallblock);
SPRITE(spr_bigbreakable);
SPRITE(spr_halloweenbigblock);
SPRITE(spr_deadjohnblock);
SPRITE(spr_metalblock);
SPRITE(spr_marbleblock);
SPRITE(spr_rollblock);
SPRITE(spr_fightballblock);
SPRITE(spr_rozudevdestroyable);
SPRITE(spr_tntblock);
SPRITE(spr_shotgunblock);
SPRITE(spr_mortblock);
SPRITE(spr_asteroid);
SPRITE(spr_rockblock);
SPRITE(spr_destructiblerockblock);
SPRITE(spr_secretdestroyable);
SPRITE(spr_ratblock);
SPRITE(spr_ratblock_dead);
SPRITE(spr_ratblock6);
SPRITE(spr_ratblock6_dead);
SPRITE(spr_rattumbleblock);
SPRITE(spr_rattumbleblock_dead);
SPRITE(spr_rattumbleblock_big);
SPRITE(spr_rattumbleblock_big_dead);

// Tubes
SPRITE(spr_tubeenter);
SPRITE(spr_tubeexit);
SPRITE(spr_tubejunction);

// What sends players off
SPRITE(spr_dashpad);
SPRITE(spr_ghostdashpad);
SPRITE(spr_ghostpaddebris);
SPRITE(spr_goblinbot);
SPRITE(spr_goblinbot_kick);
SPRITE(spr_trash);
SPRITE(spr_trash_flingstart);
SPRITE(spr_ramp);
SPRITE(spr_rampslope);
SPRITE(spr_gravesurfing);
SPRITE(spr_chainsaw);
SPRITE(spr_cowidle);
SPRITE(spr_cowkick);

// What they bounce off
SPRITE(spr_presentbox_idle);
// obj_superspring holds this and the idle sprite as its pair of looks. Its constructor sets
// mask_index to the idle one, so a change of sprite_index alone leaves the collision shape as it
// was.
SPRITE(spr_presentbox_activate);
SPRITE(spr_bottle_idle);
SPRITE(spr_bottle_activate);
SPRITE(spr_robotspring);
SPRITE(spr_robotspring_active);
SPRITE(spr_sidespringblock_idle);
SPRITE(spr_sidespringblock_bounce);
SPRITE(spr_bigmushroom);
SPRITE(spr_bigmushroom_bounce);
SPRITE(spr_tomatoblock);
SPRITE(spr_bounceplank);
SPRITE(spr_balloon);
SPRITE(spr_balloongrabbable);

// Air, water and machines
SPRITE(spr_ventilator);
SPRITE(spr_updraft);
SPRITE(spr_antigrav);
SPRITE(spr_antigrav_activate);
SPRITE(spr_teleporter);
// An arrival pad of the teleporter puts this on in room_start; a departure pad returns from there
// early and keeps the look it already had.
SPRITE(spr_teleportmachine);
SPRITE(spr_water);
SPRITE(spr_current);
SPRITE(spr_fallingplatform);
SPRITE(spr_xylophonebar);
SPRITE(spr_motorboat);
SPRITE(spr_cheeseboat);
SPRITE(spr_knightplatform);

SPRITE(spr_characterswitch);
SPRITE(spr_checkpoint);

SPRITE(spr_pizzaball_idle1);
SPRITE(spr_pizzaballblock);
SPRITE(spr_destroyablegolf);
SPRITE(spr_ballgoal);
SPRITE(spr_bigcheese_idle);
SPRITE(spr_horsey);
SPRITE(spr_horsey_start);
SPRITE(spr_horsey_end);

SPRITE(spr_beartrap);
SPRITE(spr_spiderweb);
SPRITE(spr_spider);
SPRITE(spr_kingghost);

SPRITE(spr_iceblock);
SPRITE(spr_iceblock_breakable);
SPRITE(spr_iceblockslope);

SPRITE(spr_ladder);
SPRITE(spr_stairs);
SPRITE(spr_hookup);

SPRITE(spr_conveyor);
SPRITE(spr_haystack);

SPRITE(spr_bigdoughblockdead);
SPRITE(spr_doughblockdead);
SPRITE(spr_destroyabledebris);
SPRITE(spr_deadjohnsmoke);
SPRITE(spr_metalblockdebris);
SPRITE(spr_hookdebris);

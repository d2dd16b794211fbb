/*
 * Declares the sprites that effects draw, one SPRITE line each, for the code that includes this
 * header. Only the names stand here: how many frames a piece picks from, how it is turned and how
 * it flies is decided where the object is made, as in the constructors of the thrown pieces. A
 * sprite that gains or loses frames may therefore need a change there too.
 */
#pragma once

#include "runtime/sprite.h"

// Particles and records
SPRITE(spr_stepcloud);
SPRITE(spr_grabcloud);
SPRITE(spr_jumpdust);
SPRITE(spr_jumpcloud);
SPRITE(spr_dashcloudburst);
SPRITE(spr_burstcloud);
SPRITE(spr_explosionpuff);
SPRITE(spr_wallhit);
SPRITE(spr_genericpoofeffect);
SPRITE(spr_keysparkle);
SPRITE(spr_teleporteffect);
SPRITE(spr_landcloud);
SPRITE(spr_balloonjump);
SPRITE(spr_groundpoundeffect);
SPRITE(spr_bubblepop);
SPRITE(spr_heatpuff);

// Thrown pieces
SPRITE(spr_baddiegibs);
SPRITE(spr_slapstar);
// Its object asks the sprite for the number of frames, while spr_wooddebris beside it is drawn
// with a fixed 3, so a fourth frame there would never be picked by its constructor.
SPRITE(spr_debris);
SPRITE(spr_wooddebris);
SPRITE(spr_glassdebris);
SPRITE(spr_metaldebris);
SPRITE(spr_pizzadebris);
SPRITE(spr_toppingdebris);
SPRITE(spr_vomit1);
SPRITE(spr_knightdebris);
SPRITE(spr_boxxeddebris);
SPRITE(spr_slimedebris);
SPRITE(spr_lock);
// The two halves fly apart: this one goes left at 4 pixels a frame, spr_skateboarddebris2 goes
// right at the same speed.
SPRITE(spr_skateboarddebris1);
SPRITE(spr_skateboarddebris2);
SPRITE(spr_tntblockdebris);
SPRITE(spr_washingmachine);
SPRITE(spr_snowdebris);
SPRITE(spr_sanddebris);
SPRITE(spr_squelchdebris);
SPRITE(spr_explosiondebris);

// About a player
SPRITE(spr_chargeeffect);
SPRITE(spr_chargeeffect_palette);
SPRITE(spr_superslameffect);
SPRITE(spr_speedlines);
SPRITE(spr_speedlinesup);
SPRITE(spr_angrycloud);
SPRITE(spr_superchargeeffect);
SPRITE(spr_crazyruneffect);
SPRITE(spr_crazyrunothereffect);
SPRITE(spr_grindeffect);
SPRITE(spr_chainsaweffect);
SPRITE(spr_taunteffect);
SPRITE(spr_treasureshadow);
SPRITE(spr_supercharge);

// Played once
SPRITE(spr_cloudeffect);
SPRITE(spr_parryeffect);
SPRITE(spr_superdashcloud);
SPRITE(spr_watereffect);
SPRITE(spr_highjumpcloud1);
SPRITE(spr_highjumpcloud2);
SPRITE(spr_pogoeffect);
SPRITE(spr_balloonpop);
SPRITE(spr_pizzaportalfade);
SPRITE(spr_baddietaunteffect);
SPRITE(spr_tinytaunt);
SPRITE(spr_chainsawpuff);
SPRITE(spr_zavozo_opendoor);
SPRITE(spr_zavozo_idle1);
SPRITE(spr_sweat);
SPRITE(spr_bangeffect);
SPRITE(spr_bumpeffect);
SPRITE(spr_stompeffect);
SPRITE(spr_punchdust);
SPRITE(spr_machalleffect);
SPRITE(spr_spikehurteffect);
SPRITE(spr_pistoleffect);
SPRITE(spr_dashcloud);
SPRITE(spr_dashcloud2);
SPRITE(spr_slidecloud);
SPRITE(spr_superslamcloud);

// Of rooms and scenes
SPRITE(spr_drip);
SPRITE(spr_bubbles);
SPRITE(spr_poodebris);
SPRITE(spr_ventilatorleaf);
SPRITE(spr_burd);
SPRITE(spr_ghostdrapes);
SPRITE(spr_cheesedragonshadow);
SPRITE(spr_piranneapplewater);
SPRITE(spr_lap2visual);
SPRITE(spr_baddiegibsstick1);
SPRITE(spr_baddiegibsstick2);

// Pop-ups
SPRITE(spr_100);
SPRITE(spr_itspizzatime);
SPRITE(spr_Orarivid);
SPRITE(spr_fallingHUDface);
SPRITE(spr_comboend);
SPRITE(spr_comboend_title1);
SPRITE(spr_graffiticount);
SPRITE(spr_objecticon);
SPRITE(spr_uparrow);
SPRITE(spr_press);
SPRITE(spr_clock);

/*
 * Names the sprites of doors, portals, the taxi, followers and collectibles, one SPRITE line each,
 * with blank lines between loose groups. Game code uses sprite names as values: it assigns them to
 * sprite_index and, in the portals and the taxi, also compares them with it to tell what an object
 * is doing. Whoever swaps a sprite there has to change the comparisons along with it.
 */
#pragma once

#include "runtime/sprite.h"

SPRITE(spr_achievementviewer);

SPRITE(spr_doormarker);
SPRITE(spr_door);
SPRITE(spr_doorvisited);
SPRITE(spr_doorworld1);
SPRITE(spr_pepperdoor);
SPRITE(spr_goldendoor);
SPRITE(spr_goldendoorvisited);
SPRITE(spr_doorkey);
SPRITE(spr_doorkey_invisible);
SPRITE(spr_doorkeyopen);
SPRITE(spr_breakabledoor);
SPRITE(spr_doortransition);
SPRITE(spr_zavozodoor);
SPRITE(spr_filedoor);
SPRITE(spr_optiondoor);
SPRITE(spr_taxi);
SPRITE(spr_doorblocked);
SPRITE(spr_hallway);
SPRITE(spr_boxofpizza);
SPRITE(spr_secretportal);
SPRITE(spr_pizzaportal);
SPRITE(spr_exitgate);
SPRITE(spr_stopsign);

SPRITE(spr_hungrypillar);
SPRITE(spr_hungrypillar_dead);
SPRITE(spr_pizzaface);
SPRITE(spr_timesup);
SPRITE(spr_deliverypizzabox);
SPRITE(spr_ghostfollow);
SPRITE(spr_varnexe);

SPRITE(spr_farmer1);
SPRITE(spr_farmer2);
SPRITE(spr_farmer3);
SPRITE(spr_toppinwarrior);
SPRITE(spr_zavozo);

SPRITE(spr_costumerdoor);
SPRITE(spr_costumer);
SPRITE(spr_costumerpizza);

SPRITE(spr_collect);
SPRITE(spr_bigcollect);
SPRITE(spr_bigcollect1);
SPRITE(spr_bigcollect2);
SPRITE(spr_bigcollect3);
SPRITE(spr_bigcollectN1);
SPRITE(spr_bigcollectN2);
SPRITE(spr_bigcollectN3);
SPRITE(spr_giantpizza);
SPRITE(spr_giantpizzahalloween);
SPRITE(spr_pizzacoin);
SPRITE(spr_pizzaslice);
SPRITE(spr_treasure);
SPRITE(spr_key);
SPRITE(spr_graffiti);
SPRITE(spr_pizzaboxunopen);

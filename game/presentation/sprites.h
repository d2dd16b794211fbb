/*
 * Declares the sprites of the score panel, the TV, the escape's clock, some other panels and the
 * lights, grouped by where they are shown, for the drawing code to use by name.
 */
#pragma once

#include "runtime/sprite.h"

// The score panel
SPRITE(spr_pizzascore);
SPRITE(spr_pizzascore_pepper);
SPRITE(spr_pizzascore_pepperoni);
SPRITE(spr_pizzascore_olive);
SPRITE(spr_pizzascore_shroom);
SPRITE(spr_heatmeter);
SPRITE(spr_heatmeter_fill);
// Handed to palette_use to colour spr_heatmeter, with global.stylethreshold choosing the colours.
SPRITE(spr_heatmeter_palette);
SPRITE(spr_ranks_hud);
SPRITE(spr_ranks_hudfill);
// Not drawn itself: it colours the digits of the score.
SPRITE(spr_font_collect_palette);
SPRITE(spr_inv);
SPRITE(spr_lap2);
SPRITE(spr_pizzahealthbar);

// The TV
SPRITE(spr_tvbubble_opens);
SPRITE(spr_tvbubble);
SPRITE(spr_tvbubble_closes);
SPRITE(spr_tvbubble_shut);
SPRITE(spr_font1);
SPRITE(spr_tv_propeller);
SPRITE(spr_shotgunbackup);

// The clock of the escape
SPRITE(spr_timer_bar);
SPRITE(spr_timer_barfill);
SPRITE(spr_timer_johnface);
SPRITE(spr_timer_pizzaface_asleep);
SPRITE(spr_timer_pizzaface_wakes);
SPRITE(spr_timer_pizzaface_awake);
SPRITE(spr_timer_hand);
SPRITE(spr_timer_hand_hurry);

// Other panels
SPRITE(spr_roomnamebg);
SPRITE(spr_snorvtotal);

// Light and colours
SPRITE(spr_lightsource);
SPRITE(spr_chateaulight);
SPRITE(spr_patrol_lightgradient);

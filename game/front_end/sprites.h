#pragma once

#include "runtime/sprite.h"

SPRITE(spr_title);
SPRITE(spr_titledebris);
SPRITE(spr_titlesquare);
SPRITE(spr_titlelight);

// The title's three pictures: dark, lit and chosen
SPRITE(spr_file1empty);
SPRITE(spr_file1);
SPRITE(spr_file1confirm);
SPRITE(spr_file2empty);
SPRITE(spr_file2);
SPRITE(spr_file3empty);
SPRITE(spr_file3);

SPRITE(spr_pizzahealthbar_load);
SPRITE(spr_menupattern);  // drifts behind the screens

// The pause: who has a break there, what RESTART LEVEL and EXIT LEVEL mean for him, and what drifts behind
SPRITE(spr_cursor);
SPRITE(spr_pauseP);
SPRITE(spr_pauseP_restart);
SPRITE(spr_pauseP_exit);
SPRITE(spr_pauseN);
SPRITE(spr_pauseN_restart);
SPRITE(spr_pauseN_exit);
SPRITE(spr_pauseQ);
SPRITE(spr_pauseQ_restart);
SPRITE(spr_pauseQ_exit);
SPRITE(spr_pauseV);
SPRITE(spr_pauseV_restart);
SPRITE(spr_pauseV_exit);
SPRITE(spr_pauseW);
SPRITE(spr_pauseW_restart);
SPRITE(spr_pauseW_exit);
SPRITE(spr_pausepatternP);
SPRITE(spr_pausepatternN);
SPRITE(spr_pausepatternQ);
SPRITE(spr_pausepatternV);
SPRITE(spr_pausepatternW);
SPRITE(spr_pausepatternTF);

// Behind the options and what they lead to
SPRITE(spr_optionpattern);
SPRITE(spr_audiopattern);
SPRITE(spr_keypattern);
SPRITE(spr_erasepattern);
SPRITE(spr_portcredits);

// The choice of a palette
SPRITE(spr_palettepattern);
SPRITE(spr_arrowpalselect);

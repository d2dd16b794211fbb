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

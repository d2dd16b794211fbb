#pragma once

#include "runtime/sprite.h"

SPRITE(spr_baddie_dead);

SPRITE(spr_bombexplosion);
SPRITE(spr_canonexplosion);
SPRITE(spr_canongoblinbomb);
SPRITE(spr_pizzagoblinbomb);

SPRITE(spr_hamkuff);
SPRITE(spr_hamkuff_chain2);   // while it pulls
SPRITE(spr_hamkuff_sausage);  // a link of its chain
SPRITE(spr_thug_red);
SPRITE(spr_cheeserobot);
SPRITE(spr_pepgoblin);
SPRITE(spr_rarividclone);
SPRITE(spr_rarividclone_palette);
SPRITE(spr_boulder);

SPRITE(spr_pepanimatronicfollow);

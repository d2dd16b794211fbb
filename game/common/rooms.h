#pragma once

#include "runtime/room.h"

// Rooms that code knows by name

ROOM(Loadiingroom);  // the first: it holds what lives in all rooms
ROOM(Realtitlescreen);
ROOM(Titlescreen);
ROOM(characterselect);
ROOM(hub_loadingscreen);
ROOM(rm_quorbeldisclaimer);
ROOM(rm_levelselect);
ROOM(rank_room);
ROOM(timesuproom);

ROOM(rm_editor);
ROOM(editor_room);
ROOM(custom_lvl_room);

ROOM(desert_3);
ROOM(PP_room14);
ROOM(war_1);
ROOM(tower_1);
ROOM(hub_zavududarena);

ROOM(playground);
ROOM(playground_3);

inline Room first_level = tower_1;  // where the first room leads

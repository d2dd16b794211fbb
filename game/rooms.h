#pragma once

#include "runtime/room.h"

// Rooms that code asks for by name

ROOM(Titlescreen);
ROOM(Realtitlescreen);
ROOM(characterselect);
ROOM(rm_levelselect);
ROOM(rank_room);
ROOM(timesuproom);
ROOM(PP_room14);

ROOM(rm_editor);  // where levels are made
ROOM(editor_room);
ROOM(custom_lvl_room);  // where a level from the editor is played

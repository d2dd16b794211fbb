/*
 * Declares the sounds that the menus share for moving, confirming and leaving.
 */
#pragma once

#include "runtime/audio.h"

SOUND(sfx_menumove);
SOUND(sfx_menuconfirm);
SOUND(sfx_menuleave);

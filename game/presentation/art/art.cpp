#include "game/presentation/art/art.h"

#include "game/presentation/art/runner.h"

Picture paint_sprite(const SpriteFacts& sprite, int frame) { return art::paint_runner(sprite, frame); }

/*
 * Hands spr_tiles to the wall tile painter and any other name to the runner painter.
 */
#include "game/presentation/art/art.h"

#include "game/presentation/art/runner.h"
#include "game/presentation/art/tiles.h"

Picture paint_sprite(const SpriteFacts& sprite, int frame) {
    if (sprite.name == "spr_tiles") return art::paint_tile(frame);
    return art::paint_runner(sprite, frame);
}

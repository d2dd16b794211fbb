/*
 * Builds the font of the TV's texts from spr_font1 on first use and shares it.
 */
#include "game/presentation/text_font.h"

#include "game/presentation/sprites.h"

const SpriteFont& text_font() {
    // The letters must stand in the order of the sprite's frames. The last one, E1, is the single
    // byte that tv.cpp makes of an accented a.
    static const SpriteFont font(
        spr_font1, "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789.,!?:'-()\"\xE1", true, 2);
    return font;
}

#include "game/player/character.h"

#include "game/common/global.h"
#include "game/player/obj_player.h"

Character looks_like(const obj_player& player) {
    return player.character == Character::P && !player.israrivid ? Character::N : player.character;
}

void scr_characterspr(obj_player& player) {
    load_character_sprites(player, player.character, player.israrivid);
    player.spr_palette = player.CharacterSprites::spr_palette;
}

void scr_characterswitch(obj_player&) {
    // Both players' frames take the settings of the same one, so that they never alternate.
    if (const obj_player* leader = first<obj_player>()) apply_character_settings(global, leader->character);
}

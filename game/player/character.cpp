/*
 * Decides whose pictures a player has and what they are called, then loads them. P without
 * israrivid is shown as N, and N_POGO borrows the pictures of N.
 */
#include "game/player/character.h"

#include "game/common/global.h"
#include "game/player/obj_player.h"
#include "runtime/log.h"

Character looks_like(const obj_player& player) {
    return player.character == Character::P && !player.israrivid ? Character::N : player.character;
}

std::string name_of_pose(Character character, std::string_view pose) {
    if (character == Character::M) return concat("spr_videzedad_", pose);
    if (character == Character::N_POGO) character = Character::N;
    return concat("spr_player", character == Character::P ? "" : name_of(character), "_", pose);
}

void scr_characterspr(obj_player& player) {
    load_character_sprites(player, player.character, player.israrivid);
    // Taken after the loading, which has just filled the qualified field.
    player.spr_palette = player.CharacterSprites::spr_palette;
}

void scr_characterswitch(obj_player&) {
    // Both players' frames take the settings of the same one, so that they never alternate.
    if (const obj_player* leader = first<obj_player>()) apply_character_settings(global, leader->character);
}

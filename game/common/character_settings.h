#pragma once

#include <array>

#include "game/common/characters.h"
#include "runtime/audio.h"
#include "runtime/color.h"
#include "runtime/draw.h"
#include "runtime/sprite.h"

// What the TV shows of a character
struct TvSprites {
    // The TV itself
    Sprite tv_idle, tv_idleanim1, tv_idleanim2, tv_open, tv_off, tv_whitenoise;

    // Its faces
    Sprite tv_exprcollect, tv_exprcombo, tv_exprheat, tv_exprhurt, tv_exprmach3, tv_exprmach4, tv_exprpanic,
        tv_scaredjump, tv_squished, tv_tumble;

    // Transformations and rides
    Sprite tv_barrel, tv_bombpep, tv_boxxedpep, tv_cheeseball, tv_cheesepep, tv_clown, tv_fireass,
        tv_firemouth, tv_ghost, tv_golf, tv_knight, tv_mort, tv_rocket, tv_shotgun, tv_weenie;

    // The one who rides the rat
    Sprite tv_idleG, tv_happyG, tv_hurtG, tv_escapeG;

    // The combo
    Sprite tv_combobubble, tv_combobubblefill;
};

// What a character changes in the game around the player
struct CharacterSettings : TvSprites {
    Color mach_color1 = 0, mach_color2 = 0, blue_afterimage_color = 0;
    Sprite collect_particle_sprite1, collect_particle_sprite2, collect_particle_sprite3,
        collect_particle_sprite4, collect_particle_sprite5;
    Sound panicmusic, lapmusic;
    Sound collectsfx, collectbigsfx;
    SpriteFont combofont2;
};

// Cheap enough for every frame. The M character has the settings of P.
void apply_character_settings(CharacterSettings& into, Character character);

// The five looks that a small collectible can have
const std::array<Sprite, 5>& small_collectibles(Character character);

// Whose portraits the pause menu shows
Character pause_portrait(Character character);

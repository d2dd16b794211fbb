#pragma once

#include <string>
#include <vector>

#include "runtime/asset.h"
#include "runtime/geometry.h"

using Sprite = Asset<struct SpriteData>;

// Declares a sprite's name. What the sprite is like stands in data/sprites/.
#define SPRITE(name) inline constexpr Sprite name(#name)

// What code and collisions need to know of a sprite. All of it is gameplay; the picture is not here.
struct SpriteFacts {
    std::string name;
    int frames = 1;
    int width = 32, height = 32;
    int origin_x = 0, origin_y = 0;
    Box mask;  // in the sprite's own pixels, from its top left; empty: touches nothing
};

const SpriteFacts& facts(Sprite sprite);    // a sprite that no file describes gets one line in the log
Sprite find_sprite(std::string_view name);  // no sprite, if no file describes it
std::vector<Sprite> all_sprites();          // that files describe, by name
inline int frame_count(Sprite sprite) { return facts(sprite).frames; }

// Reads all files about sprites below a folder: a line a sprite, "name frames N size WxH origin X,Y mask
// L,T,R,B". The mask may be "none" or "all". What a line leaves out stands in the last line above it that has
// * for a name.
void load_sprite_facts(const std::string& folder);
void set_sprite_facts(const SpriteFacts& sprite);

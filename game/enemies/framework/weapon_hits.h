#pragma once

#include "game/enemies/framework/contact_box.h"

struct obj_junk;

// What weapons do to enemies. A weapon says which of these it is with a rule on the contact box:
//
//     const OnTouch<obj_baddiecollisionbox, obj_brickball> brick(weapon_kills);

// Whoever is neither protected, held nor just hit dies of it; an elite with hits left loses one.
void weapon_kills(obj_baddiecollisionbox& box, Instance& weapon);

// Ends an enemy without the noise and the reward of a good hit.
void weapon_crushes(obj_baddiecollisionbox& box);

// A good hit by something so heavy that it ends elites and the invincible, too.
void weapon_flattens(obj_baddiecollisionbox& box);

// Freezes it for some frames and takes a hit point. It flies off with the speeds that the weapon sets.
// Returns whether it counted.
struct Blow {
    double invtime = 15, hitLag = 10;
};
bool weapon_hurts(obj_baddiecollisionbox& box, const Instance& weapon, const Blow& blow = {});

// A thrown body takes along whoever stands between the two places, and junk hits them. Mere touches miss them
// where it skips a part of its way: before the thrower's fist, and right at the wall that ends it.
void bowl_over(const obj_baddie& body, double from, double to);
void bowl_over(const obj_junk& junk, double from, double to);

// What flies off whatever is hit, broken or left behind.

#include <cmath>

#include "game/common/global.h"
#include "game/common/placed.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/player/obj_player.h"
#include "runtime/random.h"

using enum Character;

static constexpr double fastest_fall = 12;

// The limit is tested before gravity is added, so with a gravity of 0.5 a piece goes from 11.5 to
// 12 and stays there. Nothing here looks for walls or floors. Rounding down keeps y on whole
// pixels if it began on one: 2.5 falls by 2, but -2.5 rises by 3.
void obj_parentparticle::step() {
    if (vsp < fastest_fall) vsp += grav;
    x += hsp;
    y += std::floor(vsp);
}

// No floor stops a piece, so leaving the room has to end it.
void obj_parentparticle::outside_room() { instance_destroy(*this); }

// Picks one of the frames 0 to frames - 1; a count larger than the sprite has would ask for frames
// that don't exist.
void obj_parentparticle::look(Sprite sprite, int frames) {
    drawn_as(*this, sprite, -1, 0);
    image_index = irandom_range(0, frames - 1);
    image_angle = random_range(1, 270);
}

// Speeds are in pixels a frame, and a negative vsp goes up.
void obj_parentparticle::fly(double hsp_low, double hsp_high, double vsp_low, double vsp_high,
                             double gravity) {
    hsp = random_range(hsp_low, hsp_high);
    vsp = random_range(vsp_low, vsp_high);
    grav = gravity;
}

// Tumbling pieces

obj_baddiegibs::obj_baddiegibs() {
    look(spr_baddiegibs, 14);
    fly(-10, 10, -10, 10);
}

obj_slapstar::obj_slapstar() {
    look(spr_slapstar, 6);
    // Replaces the angle from look, which ends at 270, so it has to come after it.
    image_angle = random_range(0, 360);
    fly(-5, 5, -10, -2, 0.5);
}

obj_debris::obj_debris() {
    look(spr_debris, frame_count(spr_debris));
    fly(-4, 4, -4, 0);
}

obj_wooddebris::obj_wooddebris() {
    look(spr_wooddebris, 3);
    fly(-4, 4, -8, -6);
}

obj_glassdebris::obj_glassdebris() {
    look(spr_glassdebris, 3);
    fly(-4, 4, -4, 0);
}

obj_metaldebris::obj_metaldebris() {
    look(spr_metaldebris, 4);
    fly(-4, 4, -4, 0);
}

obj_pizzadebris::obj_pizzadebris() {
    look(spr_pizzadebris, 5);
    fly(-4, 4, -4, 0);
}

object189::object189() {
    look(spr_toppingdebris, 5);
    fly(-4, 4, -4, 0);
}

obj_vomit::obj_vomit() {
    look(spr_vomit1, 14);
    fly(-4, 4, -4, 10, 0.5);
}

// Upright pieces

obj_knightdebris::obj_knightdebris() {
    drawn_as(*this, spr_knightdebris, -1, 0);
    image_xscale = player_facing();
    fly(4, 8, -10, -5);
    // Away from where the player faces: facing right (1), a drawn speed of 6 becomes -6. fly sets
    // hsp anew, so the turn has to follow it.
    hsp *= -image_xscale;
}

obj_boxxeddebris::obj_boxxeddebris() {
    drawn_as(*this, spr_boxxeddebris, -1, 0);
    image_xscale = player_facing();
    fly(4, 8, -10, -5);
    hsp *= -image_xscale;
}

obj_slimedebris::obj_slimedebris() {
    drawn_as(*this, spr_slimedebris, -1, 0);
    fly(-3, 3, -5, 0);
}

obj_lock::obj_lock() {
    drawn_as(*this, spr_lock, -1, 0);
    fly(-3, 3, -5, 0);
}

obj_skateboarddebris1::obj_skateboarddebris1() {
    drawn_as(*this, spr_skateboarddebris1, -1, 0);
    // Equal bounds leave no chance in the sideways speed; only the rise varies.
    fly(-4, -4, -5, 0);
}

obj_skateboarddebris2::obj_skateboarddebris2() {
    drawn_as(*this, spr_skateboarddebris2, 0, 0);
    fly(4, 4, -5, 0);
}

obj_tntblockdebris::obj_tntblockdebris() {
    drawn_as(*this, spr_tntblockdebris, -1, 0);
    image_index = irandom_range(0, image_number() - 1);
    fly(-2, 2, -2, 2, 0.5);
}

// It shows what the character collects, or the hero.
obj_pizzaloss::obj_pizzaloss() {
    const obj_player& player = player1();
    const bool has_own = is_any(player.character, N, N_POGO, V, W, Q);
    // Filled only to read the particle sprites for the chosen character.
    CharacterSettings settings;
    apply_character_settings(settings, has_own ? player.character : P);
    drawn_as(*this,
             choose(settings.collect_particle_sprite1, settings.collect_particle_sprite2,
                    settings.collect_particle_sprite3, settings.collect_particle_sprite4,
                    settings.collect_particle_sprite5),
             0, 0);
    fly(-10, 10, -5, 0, 0.5);
}

obj_washingmachine::obj_washingmachine() {
    drawn_as(*this, spr_washingmachine, 0, 0);
    image_xscale = player_facing();
    vsp = 5;
}

void obj_washingmachine::step() {
    parent::step();
    // Tested after the move, so it goes in the same step in which it leaves the view, not at the
    // edge of the room.
    if (!bbox_in_camera(*this, view())) instance_destroy(*this);
}

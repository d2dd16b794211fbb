#pragma once

#include <initializer_list>

#include "game/effects/effects.h"
#include "game/player/obj_player.h"
#include "runtime/collision.h"

struct obj_baddie;

// What several of a player's states do in the same way

// Shows a sprite from its first frame.
void show(Instance& self, Sprite sprite);
bool shows(const Instance& self, std::initializer_list<Sprite> any_of);
inline bool ended(const Instance& self, Sprite sprite) {
    return self.sprite_index == sprite && self.on_last_frame();
}

// The W character has its own version of many sounds.
void play_own(const obj_player& player, Sound sound, Sound of_w);
void say_as_n();  // a word of the N character, who is the Zevod

inline double held_direction(const obj_player& player) { return player.key_left + player.key_right; }

// Whoever only climbs on stands on a ladder's upper end, if no floor covers it: he would fall back onto it
// again and again.
bool stands_on_ladder(obj_player& player, Sprite idle);
bool reaches_foot_of_ladder(const obj_player& player);  // with down held

// Conveyors. The speed that is taken stays after the rail has ended and fades; the carry lasts while the
// player stands on one.
void take_rail_speed(obj_player& player);
inline double rail_speed(const obj_player& player) { return player.railmovespeed * player.raildir; }
double rail_carry(const obj_player& player);

// A walk gets faster up to a point, on the ground and in the air. Who comes from a run slows down to that.
void gain_walking_speed(obj_player& player);
void lose_running_speed(obj_player& player);

// Downhill a run gains speed: so much a frame on a shallow slope, so much on a steep one.
void scr_player_addslopemomentum(obj_player& player, double shallow, double steep);

// Letting go of jump while rising stops the rise almost at once, one time a jump.
void cut_jump(obj_player& player, double share = 20, double rises_below = 0.5);
void halve_jump(obj_player& player);  // the gentle way
void bump_head(obj_player& player);   // nor does a jump push on against a ceiling

// A press of jump waits for some frames, so that one that comes a little early counts as well.
inline void ask_for_jump(obj_player& player) { player.input_buffer_jump = 0; }
inline void forget_jump(obj_player& player) { player.input_buffer_jump = 8; }
inline void remember_jump(obj_player& player) {
    if (player.key_jump) ask_for_jump(player);
}
inline bool jump_waits(const obj_player& player) { return player.input_buffer_jump < 8; }
inline bool jump_is_new(const obj_player& player) { return player.input_buffer_jump == 0; }

// Something of a kind, that far from the player
template <class T>
bool meets(const obj_player& player, double dx, double dy = 0) {
    return place_meeting<T>(player, player.x + dx, player.y + dy);
}
void forget_moves(obj_player& player);  // whatever was going on before it began to slide or to burn

// An obj_solid or the tall back of a slope, that far from the player
bool wall_at(const obj_player& player, double dx, double dy = 0);
bool wall_in_front(const obj_player& player);  // touches what blocks it ahead, and no slope that leads up it
bool is_under_ceiling(const obj_player& player);  // so low that it can run up nothing
// There is no way on: also where no wall stands, but a slope leads up to a low ceiling.
bool is_wedged(const obj_player& player);
bool can_stand_up(const obj_player& player);   // out of a crouch or a roll: nothing is too low above it
bool can_spring_up(const obj_player& player);  // out of a slide: nor to either side

// A foot comes down as the walk's animation enters one of these frames.
bool takes_step(obj_player& player, std::initializer_list<double> frames);

// A cloud that faces the player's way
void burst(const obj_player& player, particle_id cloud);

// Makes an effect at the player, facing its way. The kept one is made only when the last is gone.
Instance& leave_effect(obj_player& player, Kind effect);
void leave_dash_cloud(obj_player& player, Kind effect);
void leave_wake(obj_player& player, Kind cloud);     // water splashes instead
void kick_up_cloud(obj_player& player, Kind cloud);  // off the floor, one of its kind at a time

// Blue copies of the player, with a pause of so many frames between them
void leave_blue_trail(obj_player& player, double pause);

// Makes the one effect of its kind that follows the player, if there is none.
template <class Effect>
void keep_effect(obj_player& player, Ref<Instance>& kept) {
    if (kept) return;
    auto& effect = instance_create<Effect>(player.x, player.y);
    effect.playerid = player;
    kept = effect;
}

// Does something to every enemy on screen that stands and can be shaken off its feet.
void shake_enemies(void (*shake)(obj_baddie& enemy));
void stun_enemies();  // those who feel a slam

// Moves that begin from the ground, the air and the runs alike

void start_jump(obj_player& player);     // the usual one, off the ground
void jump_off_ride(obj_player& player);  // and run on
void start_crouch(obj_player& player);
bool can_grab_dash(const obj_player& player);  // the character can; the TF character once an airtime
void start_grab_dash(obj_player& player, Sprite sprite, double movespeed);
void dash_ahead(obj_player& player);     // each frame of such a dash
void shoot_shotgun(obj_player& player);  // if there is one and the keys ask for it
void shoot_pellets_down(obj_player& player);
void ignite_jetpack(obj_player& player);  // the N_POGO character's charge: forward, or up with up held
inline bool has_pogo_charge(const obj_player& player) {
    return player.pogochargeactive || player.pizzapepper > 0;
}
void start_wall_run(obj_player& player, double wallspeed);
void start_skid(obj_player& player, Sprite sprite);
void get_up_running(obj_player& player);                      // as fast as it is
void bounce_off(obj_player& player, double back, double up);  // the wall ahead; its sprite stays
void dive_or_roll(obj_player& player);                        // out of a run
void remember_taunt(obj_player& player);  // a taunt pressed now can still finish an enemy in a second

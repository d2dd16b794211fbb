/*
 * Steps that several transformations share: refreshing the protection timers, queueing an
 * explanation, steering with a signed speed, testing for walls and ending a form, with the
 * player's own fields as their state.
 */
#include "game/transformations/form_moves.h"

#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"
#include "game/player/reach.h"
#include "game/presentation/tv.h"

void protect_form(obj_player& player) {
    constexpr int no_blink = 2, protected_for = 60;  // frames
    player.alarm[obj_player::blinks_off] = no_blink;
    player.alarm[obj_player::protection_ends] = protected_for;
}

void explain_form(const char* text, Sprite picture, const char* once) {
    tv_push_prompt_once(tv_create_prompt(text, tvprompt_transfo, picture, 3), once);
}

void steer(obj_player& player, double top_speed, double gain, double drift) {
    player.move = held_direction(player);
    if (player.move == 0) {
        player.movespeed = Approach(player.movespeed, 0, drift);
    } else if (player.move == player.xscale) {
        player.movespeed = Approach(player.movespeed, player.xscale * top_speed, gain);
    } else {
        player.movespeed = Approach(player.movespeed, 0, gain);
        // The product is also below 0 in backwards flight: at xscale 1 and movespeed -3, holding
        // left turns him at once, while at 3 he must first brake to 0.
        if (player.movespeed * player.xscale <= 0) player.xscale = player.move;
    }
}

bool chases_rats(const obj_player& player, double dx) {
    const auto* rats = instance_place<obj_ratblock>(player, player.x + dx, player.y);
    return rats && !rats->tumbles();
}

void halt_at_wall(obj_player& player) {
    const double ahead = sign(player.hsp);
    if (ahead != 0 && meets<obj_solid>(player, ahead) && !meets<obj_slope>(player, ahead))
        player.movespeed = 0;
}

void cure(obj_player& player) {
    face_the_way_it_flies(player);
    // dir is copied after the call above, so that it agrees with whichever facing that leaves.
    player.dir = player.xscale;
    player.state = actor_state::normal;
}

// Puts a chain on whoever touches it, and draws them in. The chain breaks when they come back at it out of a
// turn at full speed, or land on it with a charged pogo stick.

#include <algorithm>
#include <cmath>

#include "game/common/sound.h"
#include "game/enemies/framework/contact_box.h"
#include "game/enemies/framework/states.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

using enum actor_state;

namespace {

SPRITE(spr_hamkuff);
SPRITE(spr_hamkuff_chain1);
SPRITE(spr_hamkuff_chain2);   // while it pulls hard
SPRITE(spr_hamkuff_sausage);  // a link of its chain
SPRITE(spr_hamkuff_stun);

constexpr double link_length = 24;  // pixels of the chain
constexpr double play = 100, play_in_run = 180, run_speed = 12, slow_pull = 2;
constexpr double longest = 300, highest = 400;
constexpr double turn_slows = 0.6;

constexpr auto chaining = blockstance;

bool turns_at_full_speed(const obj_player& player) {
    return player.state == machslide && player.sprite_index == player.spr_mach3boost;
}

// Who could never break the chain isn't put on it.
bool can_be_chained(const obj_player& player) {
    return is_within_reach(player) && scr_transformationcheck(player) && player.character != Character::M &&
           !player.isrozudev;
}

struct obj_hamkuff : obj_baddie {
    OBJECT(obj_hamkuff, obj_baddie)
    obj_hamkuff() {
        wear({.walk = spr_hamkuff,
              .stun = spr_hamkuff_stun,
              .scared = spr_hamkuff_stun,
              .dead = spr_hamkuff_stun});
        untouchable = brave = true;
        movespeed = 0;
    }

    void run_state() override {
        if (state == chaining)
            hold();
        else
            parent::run_state();
    }

    void meet(obj_player& player) {
        if (state == stun) return;
        if ((player.state == mach3 && player.launched) || (player.state == pogo && player.pogochargeactive)) {
            reward_hit(*this);
            instance_destroy(*this);
        } else if (state != chaining && can_be_chained(player)) {
            state = chaining;
            prisoner = player;
            show(*this, spr_hamkuff_chain1);
        }
    }

    void hold() {
        hsp = 0;
        obj_player* player = prisoner.get();
        if (!player || !can_be_chained(*player)) return walk_on();
        face(*this, *player);
        if (!player->launched) pull(*player);
        sprite_index = player->launch ? spr_hamkuff_chain2 : spr_hamkuff_chain1;
    }

    void pull(obj_player& player) {
        const double way = sign(x - player.x), speed = std::abs(player.hsp);
        const bool taut = std::abs(x - player.x) > (speed < run_speed ? play : play_in_run);
        player.hsp_carry = way * (speed == 0 ? 1 : taut ? speed : std::min(speed, slow_pull));
        player.freefallsmash = 0;
        if (player.state == mach3) player.launch = true;
        if (turns_at_full_speed(player)) {
            player.hsp_carry = -player.hsp;
            player.movespeed -= turn_slows;
            player.launch = true;
        }
        if (is_any(player.state, grind, climbwall, sjumpprep, sjump, sjumpland) || player.y < y - highest) {
            scr_soundeffect(sfx_bump);
            bounce_off(player, 3, 4);
            player.sprite_index = player.spr_bump;
        }
        if (distance_to(player, *this) <= longest) return;
        player.x = double(x);
        player.y = double(y);
        player.state = jump;
        player.sprite_index = player.spr_machfreefall;
    }

    void draw_along(Color color) const override {
        const obj_player* player = prisoner.get();
        if (state != chaining || !player) return;
        const bool pulled = sprite_index == spr_hamkuff_chain2;
        const double from_x = x + (pulled ? 7 : 3), from_y = y + (pulled ? 33 : 30);
        const double way = point_direction(from_x, from_y, player->x, player->y + 16);
        const int links = int(point_distance(from_x, from_y, player->x, player->y) / link_length);
        for (int i = 0; i < links; ++i)
            draw::sprite(spr_hamkuff_sausage, image_index, from_x + lengthdir_x(i * link_length, way),
                         from_y + lengthdir_y(i * link_length, way), {.angle = way, .color = color});
    }

    Ref<obj_player> prisoner;  // while it is chaining
};

const OnTouch<obj_hamkuff, obj_player> met([](obj_hamkuff& cuff, obj_player& player) { cuff.meet(player); });

}  // namespace

// A board that can't stop: who stands on it runs as ever, but turns round at walls and goes on until water
// washes it off. What the runs do differently on it stands with them.

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/placed.h"
#include "game/common/sound.h"
#include "game/effects/effect_objects.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/states.h"
#include "game/transformations/form_moves.h"
#include "game/transformations/sprites.h"

using enum actor_state;

namespace {

SOUND(sfx_clownhorn);
SOUND(sfx_skateboard);

// Both touch handlers start a ride through here. The answer is true only if the ride began, which
// the falling board needs to know before it sets its timer.
bool jump_on(obj_player& player, const Instance& board) {
    constexpr double speed = 10;
    // A rider who still overlaps a board is refused, so the poof, the sounds and the reset of the
    // speed don't repeat for as long as they touch.
    if (player.skateboarding || player.isrozudev || player.state == hitstop || !is_within_reach(player))
        return false;  // the rider has his rat
    instance_create<obj_genericpoofeffect>(board.x, board.y);
    scr_soundeffect(sfx_clownhorn);
    scr_soundeffect(sfx_skateboard);
    face_the_way_it_flies(player);
    player.movespeed = speed;
    // The ride is ordinary mach2 with the flag skateboarding on top, not the state skateboard
    // handled further down.
    player.state = mach2;
    player.skateboarding = true;
    explain_form("This is the clown transformation text medve cukor", global.tv_clown, "skateboard");
    return true;
}

struct obj_skateboard : Instance {
    OBJECT(obj_skateboard, Instance)
    obj_skateboard() { drawn_as(*this, spr_skateboard); }
};

const OnTouch<obj_skateboard, obj_player> stepped_on([](obj_skateboard& board, obj_player& player) {
    jump_on(player, board);
});

// A balloon that bursts into two of them

struct obj_clownballoon_projectile : Instance {
    OBJECT(obj_clownballoon_projectile, Instance)
    obj_clownballoon_projectile() { drawn_as(*this, spr_clownballoon_projectile); }
    void step() override {
        // The pull is added before the move, so from -5 the first step rises by 4.5. The tenth
        // brings vsp to 0, after a climb of 22.5 in all, and then it falls.
        vsp += 0.5;
        x += 4 * image_xscale;
        y += vsp;
    }
    void outside_room() override { instance_destroy(*this); }

    double vsp = -5;
};

const OnTouch<obj_clownballoon_projectile, obj_player> caught([](obj_clownballoon_projectile& board,
                                                                 obj_player& player) {
    constexpr double spared = 150;  // frames
    // The timer is asked first, since jump_on already makes its effects when it succeeds. It is
    // set only after a ride began, so a refused touch costs nothing.
    if (player.clowntimer <= 0 && jump_on(player, board)) player.clowntimer = spared;
});

struct obj_clownballoon : Instance {
    OBJECT(obj_clownballoon, Instance)
    obj_clownballoon() {
        drawn_as(*this, spr_clownballoon);
        alarm[0] = 100;
    }
    void step() override { y -= 1; }
    void alarm_rings(int) override {
        // The scale is also the direction of flight: step multiplies it by 4, so one goes right
        // and its mirror image left.
        for (double way : {1, -1}) instance_create<obj_clownballoon_projectile>(x, y).image_xscale = way;
        instance_destroy(*this);
    }
};

// An older ride, on which nothing puts players any more

void scr_player_skateboard(obj_player& player) {
    player.image_speed = 0.35;
    player.sprite_index = spr_player_skateboard;
    player.hsp = player.xscale * player.movespeed;
    if (player.key_jump) {
        player.state = mach2;
        player.vsp = -6;
        // The board lands one step's travel ahead: with a movespeed of 10, facing left, at x - 10.
        instance_create<obj_skateboard>(player.x + player.xscale * player.movespeed, player.y);
    }
    if (!scr_solid(player, player.x + player.xscale, player.y)) return;
    bounce_off(player, 2.5, 3);
    instance_create<obj_bumpeffect>(player.x + 10 * player.xscale, player.y + 10);
    instance_create<obj_skateboarddebris1>(player.x, player.y + 10);
    instance_create<obj_skateboarddebris2>(player.x, player.y + 10);
}

const PlayerState states[] = {{skateboard, scr_player_skateboard, kills | attacks}};

}  // namespace

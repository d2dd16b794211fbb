// An older end of a level: a customer takes the pizza at his door, and pays.

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/progression/level_end.h"
#include "game/progression/pickups.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

constexpr double before_door = 30, knock_frames = 70, cheer_frames = 100;

// In frames
constexpr double walks = 30, first_coin = 20, next_coin = 30;
constexpr int price = 3;  // coins

// What the pizza was in
struct obj_costumerpizza : Actor {
    OBJECT(obj_costumerpizza, Actor)
    obj_costumerpizza() {
        drawn_as(*this, spr_costumerpizza);
        // It appears at the player's position, so it takes the player's mask to collide as he
        // does.
        mask_index = spr_player_mask;
        hsp = vsp = -5;
    }
    void step() override {
        scr_collide(*this);
        // It starts upward, so a downward speed tells the landing from the start; then it stops
        // sliding.
        if (grounded && vsp > 0) hsp = 0;
    }
};

const OnTouch<obj_costumerdoor, obj_player> knocked([](obj_costumerdoor& door, obj_player&) {
    // One player's touch brings in all players who stand on the ground within reach. Those already
    // in the scene are passed over, or the lasting touch would keep restarting their timer.
    with<obj_player>([&](obj_player& player) {
        if (!player.grounded || player.state == transitioncutscene || !is_within_reach(player)) return;
        global.panic = global.panicbg = false;
        player.state = transitioncutscene;
        show(player, spr_player_knock);
        player.image_speed = 0.35;
        // To the right of the door and facing left, towards it.
        player.x = door.x + before_door;
        player.xscale = -1;
        make_room_for_partner(player);
        player.hsp = player.movespeed = 0;
        player.costumercutscenetimer = knock_frames;
    });
});

}  // namespace

void obj_costumer::step() {
    if (steps == 1 && cutscenetimer > 0) x += 1;
    // Goes on when the timer falls below 0, so a wait of 30 lasts 31 frames, and he walks 30
    // pixels in it. Step 1 is the walk, step 2 the wait, and steps 3, 4 and 5 throw a coin each;
    // after that nothing more happens.
    if (--cutscenetimer >= 0 || steps > price + 1) return;
    switch (++steps) {
        case 1:
            cutscenetimer = walks;
            break;
        case 2:
            cutscenetimer = first_coin;
            break;
        default:
            pay();
    }
}

void obj_costumer::pay() {
    cutscenetimer = next_coin;
    auto& coin = instance_create<obj_pizzacoin>(x, y);
    coin.hsp = 5;
    coin.vsp = -7;
    // Steps 3 and 4 end here. With the last coin, at step 5, the players in the scene cheer and
    // throw away the box.
    if (steps < price + 2) return;
    with<obj_player>([](obj_player& player) {
        if (player.state != transitioncutscene) return;
        show(player, spr_player_levelcomplete);
        player.image_speed = 0.35;
        player.costumercutscenetimer = cheer_frames;
        instance_create<obj_costumerpizza>(player.x, player.y);
    });
}

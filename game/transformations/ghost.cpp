// A ghost: no weight, no harm, and no wall that was built for the living. A tombstone ends it.

#include <algorithm>
#include <cmath>

#include "game/combat/junk.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/sprites.h"
#include "game/player/memory.h"
#include "game/player/moves.h"
#include "game/player/player_collision.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/states.h"
#include "runtime/draw.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

constexpr double flight_speed = 6, faster_a_pad = 2, fastest_pads = 3, acceleration = 0.4;
// 6 across alone is below this and keeps the idle sprite; 6 across and 0.4 down make 6.4 and show
// a direction.
constexpr double shows_direction_from = 6.25;  // across and down together
constexpr double cloud_pause = 5, cloud_spread = 25;
constexpr double sinks = 10;

// Ghosts shine through here. Each ghost wall is such a place, too.
struct obj_ghosttransparency : Marker {
    OBJECT(obj_ghosttransparency, Marker)
};

SPRITE(spr_tombstone);
SPRITE(spr_tombstone2);

struct obj_tombstone : obj_junk {
    OBJECT(obj_tombstone, obj_junk)
    obj_tombstone() { sprite_index = spr_tombstone; }
    void create() override {}  // it has one look
    // The stone keeps the constructor's sprite unless unpickable is set by the time the room
    // starts.
    void room_start() override {
        parent::room_start();
        if (unpickable) sprite_index = spr_tombstone2;
    }
    void draw() override {
        draw_self();
        if (!unpickable && grounded && !touches<obj_solid>(*this))
            draw::sprite(spr_grabicon, -1, x - 16 - 2 * image_xscale, y - 62);
    }
};

// movespeed is the signed speed across and hsp follows it, hence signed_speed in the table below.
// Both axes change by at most 0.4 a frame, so from rest it takes 15 frames to reach 6.
void drift(obj_player& player, double across, double down) {
    player.movespeed = Approach(player.movespeed, across, acceleration);
    player.hsp = player.movespeed;
    player.vsp = Approach(player.vsp, down, acceleration);
}

// A ceiling or a floor lets its speed begin anew all the time.
double speed_down(const obj_player& player) {
    return scr_solid_player(player, player.x, player.y + sign(player.vsp)) ? 0 : double(player.vsp);
}

Sprite dash_sprite(const obj_player& player) {
    const double down = speed_down(player);
    if (std::abs(player.hsp) + std::abs(down) < shows_direction_from) return player.spr_ghostidle;
    // With hsp at 0 the test above has already ruled out a small vertical speed, so down can't be
    // 0 here and two sprites are enough.
    if (player.hsp == 0) return down > 0 ? spr_player_ghostdashdown : spr_player_ghostdashup;
    return down > 0   ? spr_player_ghostdashdownright
           : down < 0 ? spr_player_ghostdashupright
                      : spr_player_ghostdashright;
}

Memory<double> cloud_wait;  // frames until the next

// Pads make it dash, each of them faster.
void dash(obj_player& player, double down) {
    const bool steers = player.move != 0 || down != 0;
    // Going through an angle gives a diagonal the same total speed as a straight line: at 6 that
    // is about 4.2 on each axis, where the plain flight in fly aims for 6 on both. Without a held
    // direction the old angle stays, but the speed of 0 makes drift brake.
    if (steers) player.ghostangle = point_direction(0, 0, player.move, down);
    // One pad gives 6 + 2 = 8, three give 12, and further pads add nothing.
    const double speed =
        steers ? flight_speed + faster_a_pad * std::min(player.ghostpepper, fastest_pads) : 0;
    drift(player, lengthdir_x(speed, player.ghostangle), lengthdir_y(speed, player.ghostangle));
    if (steers && player.move != 0) player.xscale = player.move;
    player.sprite_index = steers ? dash_sprite(player) : player.spr_ghostidle;

    // Just movespeed is cleared: hsp stays as it is for this frame, and the next drift starts from
    // 0. A slope ahead, looked for in the vertical direction of flight too, is not taken for a
    // wall.
    const double ahead = sign(player.hsp);
    if (ahead != 0 && scr_solid_player(player, player.x + ahead, player.y) &&
        !meets<obj_slope>(player, ahead, sign(player.vsp)))
        player.movespeed = 0;
    // A wait of 5 is counted down over five frames and the cloud comes in the one after, so with
    // enough pads there is one every six frames.
    if (cloud_wait[player] > 0) {
        --cloud_wait[player];
    } else if (player.ghostpepper >= fastest_pads) {
        cloud_wait[player] = cloud_pause;
        instance_create<obj_cloudeffect>(player.x + random_range(-cloud_spread, cloud_spread),
                                         player.y + random_range(-cloud_spread, cloud_spread));
    }
}

void fly(obj_player& player) {
    player.move = held_direction(player);
    const double down = player.key_down - player.key_up;
    if (player.hsp != 0) player.xscale = sign(player.hsp);
    if (player.ghostdash) {
        dash(player, down);
    } else {
        drift(player, player.move * flight_speed, down * flight_speed);
        player.sprite_index = player.key_up ? player.spr_ghostjump : player.spr_ghostidle;
    }
    const auto* grave = instance_place<obj_tombstone>(player, player.x, player.y);
    if (!grave) return;
    // From here on spr_ghostend keeps scr_player_ghost from calling fly, so nothing in this state
    // steers him any more: he is centred on the grave, stands still across and goes down with the
    // speed set here.
    player.x = double(grave->x);
    player.y = double(grave->y);
    player.hsp = player.movespeed = 0;
    player.vsp = sinks;
    show(player, player.spr_ghostend);
}

void scr_player_ghost(obj_player& player) {
    player.visible = true;
    player.image_speed = 0.35;
    if (player.sprite_index != player.spr_ghostend)
        fly(player);
    else if (player.on_last_frame())
        player.state = normal;
    // This comes after the state may have changed to normal, so that the frame that ends the form
    // also makes the player opaque again.
    const bool shines_through = touches<obj_ghosttransparency>(player) || touches<obj_ghostwall>(player);
    player.image_alpha = shines_through && player.state == ghost ? 0.5 : 1;
}

// Inside an enemy or a thing, which moves it along. Nothing begins that.
void scr_player_ghostpossess(obj_player& player) {
    player.hsp = 0;
    // He stays hidden as long as possessID refers to something; once it doesn't, he is a ghost
    // again.
    if (player.possessID) return hide(player);
    player.sprite_index = player.spr_ghostidle;
    player.state = ghost;
}

const PlayerState states[] = {
    {ghost, scr_player_ghost, other_form | blurs | unhurt | handless | signed_speed},
    {ghostpossess, scr_player_ghostpossess, other_form | stays_put}};

}  // namespace

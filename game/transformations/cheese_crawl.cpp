// What cheese could do besides, if anything began it: be flung off, crawl along walls and ceilings and round
// their corners, and roll up walls as a ball

#include <algorithm>

#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"
#include "game/player/player_collision.h"
#include "game/player/player_sounds.h"
#include "game/player/states.h"
#include "game/transformations/cheese.h"
#include "game/transformations/form_moves.h"

using enum actor_state;

namespace {

constexpr double jump_speed = -11, crawl_speed = 6, crawl_gains = 0.5;
constexpr int longest_way = 64;       // pixels along a surface to its end
constexpr double cheesepep_max = 10;  // frames before it sticks again
constexpr double reach = 20;          // from its middle into the surface
constexpr double round_corner = 16;   // pixels onto the next surface

// Takes the sideways speed from move, so callers set that first, and vsp too if they want to
// change it, since it is left as it is here.
void stand_up(obj_player& player, Sprite sprite) {
    player.hsp = player.move * player.movespeed;
    player.cheesepep_buffer = 0;
    player.sprite_index = sprite;
    player.state = cheesepep;
}

void start_crawling(obj_player& player, Sprite sprite, double direction) {
    protect_form(player);
    player.hurted = true;
    player.image_speed = 0.35;
    player.sprite_index = sprite;
    player.move = direction;
    // Reaches 6 from rest in 12 frames and drops to 0 at once when no direction is held.
    player.movespeed = direction != 0 ? std::min(player.movespeed + crawl_gains, crawl_speed) : 0;
}

// Half of it is beyond the end of what it clings to.
bool is_at_end(const obj_player& player, Point surface, Point way) {
    const Box box = player.bbox();
    // A point 20 pixels from its middle into the surface, then one pixel on. With its middle at
    // 100, 200, a wall on the right and moving up, that is 120, 199. The side must still touch
    // while this point is free.
    const Point below{(box.left + box.right) / 2 + surface.x * reach,
                      (box.top + box.bottom) / 2 + surface.y * reach};
    // go_round sets this count to 10, which stops the next corner from being taken straight after
    // the last.
    return player.cheesepep_buffer <= 0 && player.move != 0 &&
           meets<obj_solid>(player, surface.x, surface.y) &&
           !collision_point(below.x + way.x, below.y + way.y, kind_of<obj_solid>);
}

// Moves one pixel into the surface, slides along by what try_solid gives, up to 64 pixels and
// never less than 0, then goes 16 pixels further over the next face. Round a wall on the right,
// going up with 5 steps, that is 17 to the right and 21 up.
void go_round(obj_player& player, Point surface, Point way) {
    player.x += surface.x;
    player.y += surface.y;
    const int steps = std::max(try_solid(player, way.x, way.y, longest_way), 0);
    player.x += way.x * steps + surface.x * round_corner;
    player.y += way.y * steps + surface.y * round_corner;
    player.cheesepep_buffer = cheesepep_max;
}

void scr_player_cheesepepstickside(obj_player& player) {
    // Down counts as 1 and up as -1, and both together cancel out.
    start_crawling(player, player.spr_cheesepepstickside, player.key_down - player.key_up);
    if (!player.israrivid && player.move != 0) player.yscale = -player.move;
    player.hsp = 0;
    player.vsp = player.move * player.movespeed;
    // On a wall it looks away from it, the other way round from cheesepepstick, so the wall is at
    // -xscale everywhere below.
    if (meets<obj_solid>(player, -1))
        player.xscale = 1;
    else if (meets<obj_solid>(player, 1))
        player.xscale = -1;
    else
        return stand_up(player, player.spr_cheesepepidle);

    // It needs 16 free pixels overhead to jump. One pixel off the wall comes first; with down held
    // it keeps its crawling speed in place of the jump.
    if (player.key_jump2 && !meets<obj_solid>(player, 0, -16)) {
        player.x += player.xscale;
        if (!player.key_down) player.vsp = jump_speed;
        return stand_up(player, player.spr_cheesepepjump);
    }
    // Down on the floor, pressing away from the wall makes it stand up.
    if (player.grounded && held_direction(player) == player.xscale)
        return stand_up(player, player.spr_cheesepepidle);
    const Point wall{-player.xscale, 0}, way{0, player.move};
    if (!is_at_end(player, wall, way)) return;
    go_round(player, wall, way);
    player.vsp = 0;
    player.xscale = -player.xscale;
    // Going up, the corner leads onto the top of the wall, where it can stand. Going down it leads
    // underneath, and it goes on along the ceiling.
    if (player.move < 0) return stand_up(player, player.spr_cheesepepidle);
    player.stickdir = -1;
    player.state = cheesepepstickup;
}

void scr_player_cheesepepstickup(obj_player& player) {
    // stickdir below 0 means the ceiling, anything else the floor; the surface and the sprite both
    // follow from this one value.
    const bool above = player.stickdir < 0;
    start_crawling(player, above ? player.spr_cheesepepstickceiling : player.spr_cheesepepstickfloor,
                   held_direction(player));
    player.vsp = 0;
    player.hsp = player.move * player.movespeed;
    if (player.move != 0) player.xscale = player.move;

    const Point surface{0, above ? -1.0 : 1.0}, way{player.move, 0};
    // Up to 4 pixels of gap still count as touching. Beyond that, or with the jump key, it lets go
    // and falls at 2.
    if (!meets<obj_solid>(player, 0, 4 * surface.y) || player.key_jump2) {
        player.vsp = 2;
        stand_up(player, player.spr_cheesepepfall);
    } else if (player.move != 0 && meets<obj_solid>(player, player.move)) {
        // A wall ahead is an inner corner: it changes over without being moved, and the count
        // keeps is_at_end from sending it round an edge at once.
        player.cheesepep_buffer = cheesepep_max;
        player.state = cheesepepstickside;
    } else if (is_at_end(player, surface, way)) {
        // The surface ends, so it goes round the outer corner and on along the side.
        go_round(player, surface, way);
        player.hsp = 0;
        player.state = cheesepepstickside;
    }
}

void scr_player_cheesepepfling(obj_player& player) {
    constexpr double charge = 0.2, most = 30, least = 0.5;
    player.hsp = 0;
    player.sprite_index = player.spr_cheesepepintro;
    // Charges by 0.2 a frame up to 30, which takes 150 frames. The frame of the release adds its
    // share too: from 0, two frames make 0.4 and it stays put, three make 0.6 and it flies.
    player.fling = std::min(player.fling + charge, most);
    if (player.key_attack) return;
    const bool flies = player.fling > least;
    if (flies) {
        player.movespeed = player.fling;
        player.vsp = -6;
        show(player, player.spr_cheesepepjumpstart);
    }
    // flies was worked out before fling is cleared below, and the charge has to be gone before the
    // next one starts.
    player.state = flies ? cheesepeplaunch : cheesepep;
    player.fling = 0;
}

void scr_player_cheesepeplaunch(obj_player& player) {
    // Unlike cheesepepjump this state reads movespeed without a sign and takes the direction from
    // xscale, so it can't be steered in flight.
    player.hsp = player.xscale * player.movespeed;
    if (ended(player, player.spr_cheesepepjumpstart)) player.sprite_index = player.spr_cheesepepjump;
    if (player.grounded && player.vsp > 0) {
        show(player, player.spr_cheesepepland);
        player.state = cheesepep;
    } else if (meets<obj_solid>(player, player.xscale) && !meets<obj_slope>(player, 0, 1)) {
        player.movespeed = 0;
        player.state = cheesepepstick;
    }
}

void scr_player_cheeseballclimbwall(obj_player& player) {
    constexpr double top_speed = 12;
    player.hsp = 0;
    player.vsp = -player.wallspeed;
    // Gains 1 a frame up to 12. The ways out below are tried in order: something overhead, the end
    // of the wall, then the jump.
    player.wallspeed = Approach(player.wallspeed, top_speed, 1);
    // Breakable blocks overhead and slopes that it touches don't stop the climb; other solids
    // split the ball.
    if (scr_solid_player(player, player.x, player.y - 1) && !meets<obj_destructibles>(player, 0, -1) &&
        !touches<obj_slope>(player)) {
        play_own(player, sfx_groundpound, sfx_VIZUZ_groundpound);
        drop_as_cheese(player);
    } else if (!scr_solid_player(player, player.x + player.xscale, player.y)) {
        player.vsp = 0;
        // The wall has ended beside it, so the climbing speed becomes rolling speed, and with
        // xscale unchanged it rolls on over the top.
        player.movespeed = player.wallspeed;
        player.state = cheeseball;
    } else if (player.key_jump) {
        // Turned round before the ball state takes over, as that one rolls the way it looks: away
        // from the wall at 6, rising at 6.
        player.xscale = -player.xscale;
        player.vsp = -6;
        player.movespeed = 6;
        player.state = cheeseball;
    }
}

const PlayerState states[] = {{cheesepepstickside, scr_player_cheesepepstickside, other_form | low},
                              {cheesepepstickup, scr_player_cheesepepstickup, other_form | low},
                              {cheesepepfling, scr_player_cheesepepfling},
                              {cheesepeplaunch, scr_player_cheesepeplaunch},
                              {cheeseballclimbwall, scr_player_cheeseballclimbwall, other_form | butts}};

}  // namespace

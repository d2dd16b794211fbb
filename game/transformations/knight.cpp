// A knight: whatever he runs into gives way, but his armour takes him down every slope, and up none.

#include "game/combat/hit_stop.h"
#include "game/common/collision.h"
#include "game/common/rooms.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/blocks.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/states.h"
#include "game/transformations/form_moves.h"
#include "game/transformations/forms.h"

using enum actor_state;

namespace {

SPRITE(spr_knightpep_downcloud);

constexpr double jump_speed = -11, walk_speed = 6, walk_gains = 0.5, steering = 0.1;
constexpr double thrust_hop = -5, thrust_gains = 0.5;
constexpr double slide_speed = 8, slide_after_thrust = 11, slide_gains = 0.25, top_slide = 14;
constexpr double off_wall = -6;
constexpr double enemies_hop = -7;
constexpr double feet = 43;  // pixels below a player

constexpr double lightning_strikes = 4, lightning_above = 600;  // frame of the start, pixels

// The sprite alone marks a thrust, so whatever shows another sprite also ends it.
bool thrusts(const obj_player& player) { return player.sprite_index == player.spr_knightpepdowntrust; }

void thrust_down(obj_player& player) {
    instance_create<obj_parryeffect>(player.x, player.y).sprite_index = spr_knightpep_downcloud;
    player.sprite_index = player.spr_knightpepdowntrust;
    // A short hop comes first. scr_player_knightpep adds its extra 0.5 a frame only once vsp is
    // back at 0 or above. The state is set as well, since the slide calls this too.
    player.vsp = thrust_hop;
    player.hsp = player.movespeed = 0;
    player.state = knightpep;
}

void hear_jump(obj_player& player) {
    remember_jump(player);
    if (player.grounded && player.vsp > 0) player.jumpstop = false;
    if (player.vsp < 0.5) halve_jump(player);
}

void slide_down(obj_player& player) {
    // Read before the sprite changes, because the sprite is what tells a thrust: 11 after one, 8
    // otherwise.
    player.movespeed = thrusts(player) ? slide_after_thrust : slide_speed;
    // There must be a slope one pixel below, as the result is used without a test; callers ask
    // scr_slope first. Downhill is opposite to the slope's image_xscale.
    player.xscale = -sign(instance_place<obj_slope>(player, player.x, player.y + 1)->image_xscale);
    player.sprite_index = player.spr_knightpepdownslope;
    player.state = knightpepslopes;
}

// Walking and jumping

void move(obj_player& player) {
    // On the ground hsp follows the held key at once. In the air it follows the facing, and the
    // key only changes the speed by 0.1 a frame: against a speed of 6 it takes about 60 frames
    // before he turns round. With other sprites, such as that of the start, he stands still on the
    // ground.
    player.move = held_direction(player);
    if (shows(player, {player.spr_knightpepland, player.spr_knightpepwalk, player.spr_knightpepidle})) {
        player.hsp = player.move * player.movespeed;
    } else if (shows(player, {player.spr_knightpepjump, player.spr_knightpepfall,
                              player.spr_knightpepdoublejump, player.spr_knightpepdowntrust})) {
        player.hsp = player.xscale * player.movespeed;
        if (player.move == player.xscale) {
            player.movespeed = Approach(player.movespeed, walk_speed, steering);
        } else if (player.move != 0) {
            player.movespeed = Approach(player.movespeed, 0, steering);
            if (player.movespeed == 0) player.xscale = player.move;
        }
    } else if (player.grounded) {
        player.hsp = 0;
    }
}

void jump_off_ground(obj_player& player) {
    // A thrust counts as ground to jump from. As this runs before show_flight, a jump that is
    // waiting when the thrust lands replaces its sprite and speed, and the ground doesn't shake.
    if (!jump_waits(player) || !player.grounded || player.vsp <= 0 ||
        !shows(player, {player.spr_knightpepidle, player.spr_knightpepdowntrust, player.spr_knightpepland,
                        player.spr_knightpepwalk}))
        return;
    show(player, player.spr_knightpepjumpstart);
    play_own(player, sfx_jump, sfx_VIZUZ_jump);
    player.vsp = jump_speed;
    player.movespeed = player.move != 0 ? walk_speed : 0;
}

void land_heavily(obj_player& player) {
    play_own(player, sfx_groundpound, sfx_VIZUZ_groundpound);
    create_particle(player.x, player.y, particle_landcloud);
    show(player, player.spr_knightpepland);
}

void shake_ground(obj_player& player) {
    shake_enemies([](obj_baddie& enemy) {
        enemy.vsp = enemies_hop;
        enemy.hsp = 0;
    });
    camera_shake(10, 30);
    player.momemtum = false;
    land_heavily(player);
    rumble(player, 1, 0.9);
}

void show_walk(obj_player& player) {
    // Changes only between idle and walk, so that a landing or the start of a jump can play to its
    // end.
    if (player.grounded && shows(player, {player.spr_knightpepidle, player.spr_knightpepwalk}))
        player.sprite_index = player.move != 0 ? player.spr_knightpepwalk : player.spr_knightpepidle;
}

void show_flight(obj_player& player) {
    if (ended(player, player.spr_knightpepjumpstart)) player.sprite_index = player.spr_knightpepjump;
    const bool flies =
        shows(player, {player.spr_knightpepjumpstart, player.spr_knightpepjump, player.spr_knightpepthunder,
                       player.spr_knightpepdowntrust, player.spr_knightpepdoublejump});
    // The sprites listed above may stay in the air. Another one, such as the walk when he steps
    // off a ledge, becomes the fall.
    if (ended(player, player.spr_knightpepjump) || (!player.grounded && !flies))
        player.sprite_index = player.spr_knightpepfall;
    // Slopes are left out because slide_down takes over there at the end of the frame. It needs
    // the thrust's sprite to give the higher speed, and shake_ground would have replaced it.
    if (player.grounded && player.vsp > 0 && !scr_slope(player) &&
        shows(player,
              {player.spr_knightpepdowntrust, player.spr_knightpepfall, player.spr_knightpepdoublejump}))
        shake_ground(player);
    else if (ended(player, player.spr_knightpepland))
        player.sprite_index = player.spr_knightpepidle;
}

void gain_speed(obj_player& player) {
    if (player.move != 0) {
        player.xscale = player.move;
        // From a standstill this reaches 6 in 12 frames.
        if (player.movespeed < walk_speed) player.movespeed += walk_gains;
    } else if (player.sprite_index != player.spr_knightpepjumpstart) {
        player.movespeed = 0;
    }
}

void fly(obj_player& player) {
    player.hsp = player.xscale * player.movespeed;
    if (!player.doublejump && player.key_jump) {
        player.doublejump = true;
        // hear_jump has remembered this same press earlier in the frame; if it stayed, he could
        // jump again on landing without a new one.
        forget_jump(player);
        player.vsp = jump_speed;
        show(player, player.spr_knightpepdoublejump);
        if (player.move != 0) player.xscale = player.move;
        player.movespeed = player.move != 0 ? walk_speed : 0;
    }
    if (!scr_slope(player) && meets<obj_solid>(player, sign(player.hsp))) player.movespeed = 0;
}

double pace(const obj_player& player) {  // of the animation
    if (player.move == 0 || player.hsp == 0 || player.sprite_index == player.spr_knightpepdoublejump)
        return 0.35;
    return player.movespeed < 1 ? 0.15 : player.movespeed < 4 ? 0.35 : 0.6;
}

void raise_dust(const obj_player& player) {
    // A picture lasts for more than one frame, so without the test for a cloud the same step could
    // raise several. It looks at the whole room, so any cloud there holds back the next.
    if (player.grounded && player.move != 0 && !instance_exists<obj_cloudeffect>() &&
        is_any(std::floor(player.image_index), 4, 10))
        instance_create<obj_cloudeffect>(player.x, player.y + feet);
}

void call_lightning(obj_player& player) {
    if (player.sprite_index == player.spr_knightpepstart &&
        std::floor(player.image_index) == lightning_strikes)
        instance_create<obj_thunder>(player.x, player.y - lightning_above);
    if (ended(player, player.spr_knightpepthunder)) player.sprite_index = player.spr_knightpepidle;
}

// The sprite chosen by one step decides what the next may do, so the order matters: the thrust
// begins before its extra fall is added, the jump comes before the landing, and the slide comes
// last, where it can replace both sprite and state.
void scr_player_knightpep(obj_player& player) {
    protect_form(player);
    move(player);
    if (!player.grounded && player.key_down2 && !thrusts(player)) thrust_down(player);
    if (thrusts(player) && player.vsp >= 0) player.vsp += thrust_gains;
    hear_jump(player);
    // dir still holds the facing of an earlier frame, so a turn on the ground is noticed here and
    // takes away all speed.
    if (player.grounded && player.dir != player.xscale) {
        player.dir = player.xscale;
        player.movespeed = 0;
    }
    show_walk(player);
    jump_off_ground(player);
    show_flight(player);
    player.grounded ? gain_speed(player) : fly(player);
    // Stops the double jump at the end of its animation instead of letting it play over again.
    player.image_speed = ended(player, player.spr_knightpepdoublejump) ? 0 : pace(player);
    call_lightning(player);
    raise_dust(player);
    // The thunder's animation is left to finish even on a slope, as slide_down would replace it.
    if (scr_slope(player) && player.sprite_index != player.spr_knightpepthunder) slide_down(player);
}

// Sliding

// Where a slope leads down into a wall he would press against it for ever: from there a jump takes him up the
// slope.
bool is_at_foot_of_wall(const obj_player& player) {
    return scr_slope(player) && scr_solid(player, player.x + player.xscale, player.y - 2);
}

void jump_off_slide(obj_player& player) {
    // From the ground a jump is open whatever came before; in the air there is one, which
    // doublejump then marks as used. A jump from the ground clears that mark at the end.
    if (!jump_waits(player) || (!player.grounded && player.doublejump)) return;
    if (is_at_foot_of_wall(player)) player.xscale = -player.xscale;
    player.vsp = jump_speed;
    forget_jump(player);
    show(player, player.grounded ? player.spr_knightpepfly : player.spr_knightpepdoublejump);
    player.doublejump = !player.grounded;
}

bool hits_wall(const obj_player& player) {
    const double ahead = sign(player.hsp);
    return scr_solid(player, player.x + ahead, player.y) && !meets<obj_slope>(player, ahead) &&
           !meets<obj_destructibles>(player, ahead);
}

void scr_player_knightpepslopes(obj_player& player) {
    protect_form(player);
    player.hsp = player.xscale * player.movespeed;
    player.image_speed = 0.35;
    hear_jump(player);
    // The slide's sprite is chosen before the jump, or it would at once cover the one that
    // jump_off_slide shows.
    if (scr_slope(player))
        player.sprite_index = player.spr_knightpepdownslope;
    else if (player.grounded)
        player.sprite_index = player.spr_knightpepcharge;
    jump_off_slide(player);
    if (shows(player, {player.spr_knightpepfly, player.spr_knightpepdoublejump}) && player.on_last_frame())
        player.image_speed = 0;

    if (hits_wall(player)) {
        player.movespeed = 0;
        // With movespeed at 0 the bump sends him straight up, and knightpepbump then waits for him
        // to come down.
        player.vsp = off_wall;
        player.sprite_index = player.spr_knightpepbump;
        // image_number belongs to the sprite just set, so this has to follow it. It picks the last
        // picture, which the bump state then holds.
        player.image_index = player.image_number() - 1;
        player.state = knightpepbump;
        play_own(player, sfx_groundpound, sfx_VIZUZ_groundpound);
    }
    const auto* slope = instance_place<obj_slope>(player, player.x, player.y + 1);
    // The slope may be null, so scr_slope is asked before it is read. He gains speed downhill
    // only: from 8 to 14 in 24 frames, or from 11 in 12.
    if (scr_slope(player) && player.xscale == -sign(slope->image_xscale) && player.movespeed < top_slide)
        player.movespeed += slide_gains;
    if (!player.grounded && player.key_down2) thrust_down(player);
}

void scr_player_knightpepbump(obj_player& player) {
    protect_form(player);
    player.hsp = -player.xscale * player.movespeed;
    if (ended(player, player.spr_knightpepbump)) player.image_speed = 0;
    // Right after the impact he may still count as grounded while he moves up, so a landing also
    // needs vsp above 0.
    if (!player.grounded || player.vsp <= 0) return;
    player.state = knightpep;
    player.hurted = false;
    land_heavily(player);
}

// The sword dash, which nothing starts

void scr_player_knightpepattack(obj_player& player) {
    constexpr double slower_on_ground = 0.3, slower_in_air = 0.2, into_slide = 2;
    protect_form(player);
    player.hsp = player.xscale * player.movespeed;
    player.movespeed = Approach(player.movespeed, 0, player.grounded ? slower_on_ground : slower_in_air);
    player.image_speed = player.on_last_frame() ? 0 : 0.35;
    // Looks a whole frame's movement ahead, not one pixel, and lets through what breaks or slopes.
    if (meets<obj_solid>(player, player.hsp) && !meets<obj_destructibles>(player, player.hsp) &&
        !meets<obj_slope>(player, player.hsp))
        player.movespeed = 0;
    if (player.movespeed == 0) {
        player.sprite_index = player.spr_knightpepidle;
        player.state = knightpep;
    }
    // These cases come after the test for a used-up speed and overrule the state it sets: a slope
    // or a jump leads into the slide, even from a standstill. slide_down sets a speed of its own,
    // which is why it is replaced afterwards.
    if (scr_slope(player)) {
        slide_down(player);
        player.movespeed = into_slide;
    } else if (player.grounded && player.vsp > 0 && player.key_jump) {
        player.movespeed = std::max(player.movespeed, slide_speed);
        player.vsp = jump_speed;
        show(player, player.spr_knightpepdoublejump);
        player.state = knightpepslopes;
    } else if (!player.grounded && !player.doublejump) {
        show(player, player.spr_knightpepjump);
        player.state = knightpep;
    }
}

// Each row carries armoured, and is_knight relies on that: a knight's state without it would make
// the swordstone offer its sword again. The bump has backwards because its hsp is opposite to
// xscale.
const PlayerState states[] = {
    {knightpep, scr_player_knightpep,
     other_form | kills | attacks | rams | keeps_momentum | treads | armoured | handless | slips_away},
    {knightpepslopes, scr_player_knightpepslopes,
     other_form | kills | attacks | rams | keeps_momentum | turned_by_springs | armoured | handless |
         slips_away},
    {knightpepbump, scr_player_knightpepbump, other_form | armoured | handless | backwards},
    {knightpepattack, scr_player_knightpepattack, other_form | kills | attacks | rams | armoured | handless}};

}  // namespace

// The stone with the sword in it

namespace {

// Floats above what can be grabbed.
struct obj_grabmarker : Instance {
    OBJECT(obj_grabmarker, Instance)
    obj_grabmarker() { drawn_as(*this, spr_grabicon); }
};

bool is_knight(const obj_player& player) { return has(current_move(player), armoured); }

}  // namespace

void obj_swordstone::create() {
    constexpr int falls = 32;  // pixels, in the editor
    // Solid ground within reach is required first, as the loop below has no other end. It then
    // stops after at most 31 steps.
    if (room::current() != rm_editor || !place_meeting<obj_solid>(*this, x, y + falls)) return;
    while (!place_meeting<obj_solid>(*this, x, y + 1)) y += 1;
}

void obj_swordstone::step() {
    constexpr double marker_above = 20;
    if (room::current() == rm_editor) return;
    // Begins as true, and a single player who is no knight makes it false.
    bool taken = true;  // by all
    with_players([&](const obj_player& player) { taken &= is_knight(player); });
    sprite_index = taken ? spr_swordstonetaken : spr_swordstone;
    if (taken && marker)
        instance_destroy(*marker);
    else if (!taken && !marker)
        marker = instance_create<obj_grabmarker>(x, y - marker_above);
}

void obj_thunder::outside_room() {
    // Only the lower edge counts, since the bolt starts far above the player and may begin its
    // fall outside the top of the room.
    if (y > room::height()) instance_destroy(*this);
}

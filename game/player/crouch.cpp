// Low moves: all three fit through gaps that are too low to stand in

#include <cmath>

#include "game/common/collision.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/player/alternate_characters.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/states.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

// Both crouching states work out hsp before they set movespeed to this, so the first frame still
// moves at the speed that was brought along: who comes in at 6 crawls 6 pixels once, then 4.
constexpr double crawl_speed = 4;
constexpr double hop_speed = -8;

constexpr double slide_friction = 0.2, slowest_slide = 5;
constexpr double dive_speed = -11;
// Has to stay above slowest_slide: end_slide runs in the same frame as run_out_of_slide and would
// turn a slower run straight back into a crouch.
constexpr double speed_out_of_slide = 8;

// Crouching

void crawl_off_ledge(obj_player& player) {
    // With jumpAnim off, scr_player_crouchjump treats this as a fall: it shows spr_crouchfall and
    // skips halve_jump and bump_head. A pressed jump is left to hop.
    if (player.grounded || player.key_jump) return;
    player.state = crouchjump;
    player.jumpAnim = false;
    player.crouchAnim = true;
    player.image_index = 0;
}

void stand_up(obj_player& player) {
    // A pressed jump keeps the player down, because hop comes later in the same frame and needs
    // the crouch. Under a low ceiling he stays crouched even with the key released.
    if (!player.grounded || player.key_down || player.key_jump || !can_stand_up(player)) return;
    player.state = normal;
    player.movespeed = 0;
    player.jumpAnim = player.crouchAnim = true;
    player.image_index = 0;
    player.mask_index = spr_player_mask;
}

// While crouchAnim is on, the way down into the crouch plays to its last image. Moving cuts it
// short: the flag falls at once, and the crawl sprite follows in the next frame.
void show_crouch(obj_player& player) {
    if (!player.crouchAnim) {
        if (player.move == 0)
            player.sprite_index = player.shotgunAnim ? player.spr_shotgunduck : player.spr_crouch;
        else
            player.sprite_index = player.shotgunAnim ? player.spr_shotguncrawl : player.spr_crawl;
    } else if (player.move == 0) {
        player.sprite_index = player.shotgunAnim ? player.spr_shotgungoduck : player.spr_couchstart;
        if (player.on_last_frame()) player.crouchAnim = false;
    }
    if (player.move != 0) {
        player.xscale = player.move;
        player.crouchAnim = false;
    }
}

void hop(obj_player& player) {
    // Needs room to stand up although the hop itself is low, so in a gap the jump key does
    // nothing.
    if (!player.key_jump || !player.grounded || !can_stand_up(player)) return;
    play_own(player, sfx_jump, sfx_VIZUZ_jump);
    player.vsp = hop_speed;
    player.state = crouchjump;
    player.jumpAnim = player.crouchAnim = true;
    player.image_index = 0;
}

void scr_player_crouch(obj_player& player) {
    player.move = held_direction(player);
    const double speed = std::abs(player.movespeed);  // with a sign, where a box takes somebody out of a form
    player.hsp = player.move * speed + rail_carry(player);
    player.movespeed = crawl_speed;
    player.mask_index = spr_crouchmask;

    crawl_off_ledge(player);
    stand_up(player);
    show_crouch(player);
    hop(player);
    use_v_weapons(player, 0, true);
    player.image_speed = 0.45;
}

// A hop or a fall while crouching

void scr_player_crouchjump(obj_player& player) {
    player.move = held_direction(player);
    player.mask_index = spr_crouchmask;
    player.hsp = player.move * player.movespeed;
    player.movespeed = crawl_speed;

    // Only a hop has a rise that can be cut short. After a crawl off a ledge jumpAnim is off from
    // the start.
    if (player.jumpAnim) {
        halve_jump(player);
        bump_head(player);
    }
    if (player.grounded) {
        play_own(player, sfx_land, sfx_VIZUZ_land);
        player.state = crouch;
        player.jumpAnim = player.crouchAnim = true;
        player.jumpstop = false;
        player.image_index = 0;
    }

    player.sprite_index = player.jumpAnim ? player.spr_crouchjump : player.spr_crouchfall;
    // Comes after the sprite is chosen, so the last image of the hop is still shown before the
    // fall takes over.
    if (player.on_last_frame()) player.jumpAnim = false;
    if (player.move != 0) player.xscale = player.move;
    player.image_speed = 0.35;
}

// Sliding on the belly

void dive(obj_player& player) {
    // jump_waits is asked after remember_jump has run in the same frame, so a press of this very
    // frame already counts.
    if (!player.grounded || !jump_waits(player) || !can_spring_up(player)) return;
    show(player, spr_player_jumpdive1);
    player.vsp = dive_speed;
    player.dashcloudid = leave_effect(player, kind_of<obj_superdashcloud>);
}

void show_dive(obj_player& player) {
    // The test for vsp > 0 matters in the frame of the dive itself: grounded can still be true
    // there, but vsp is -11, and without the test the dive sprite would be replaced at once.
    if (player.grounded && player.vsp > 0 && shows(player, {spr_player_jumpdive1, spr_player_jumpdive2})) {
        player.sprite_index = player.spr_crouchslip;
        player.jumpstop = false;
    }
    if (ended(player, spr_player_jumpdive1)) player.sprite_index = spr_player_jumpdive2;
}

void run_out_of_slide(obj_player& player) {
    // end_slide still follows in this frame, so with a wall right ahead the player ends up in
    // crouch and not in mach2.
    if (!player.grounded || !player.key_attack || !can_spring_up(player)) return;
    player.movespeed = speed_out_of_slide;
    show(player, player.spr_rollgetup);
    player.state = mach2;
}

// It goes on to the last on a slope.
void end_slide(obj_player& player) {
    // On level ground the slide ends at 5 or at an obstacle; on a slope it runs on until movespeed
    // reaches 0. From 8, with 0.2 lost a frame, that is about 15 frames on the level and about 40
    // on a slope. A wall in front ends it in either case.
    const bool slow =
        player.movespeed <= slowest_slide || scr_solid(player, player.x + player.xscale, player.y);
    if ((slow && !meets<obj_slope>(player, sign(player.hsp))) || player.movespeed <= 0 ||
        wall_in_front(player))
        player.state = crouch;
}

void scr_player_crouchslide(obj_player& player) {
    player.hsp = player.xscale * player.movespeed + rail_carry(player);
    player.move = held_direction(player);
    // Friction works on the ground only, so a dive keeps its speed through the air. The direction
    // comes from xscale: the held one is noted in move but doesn't steer.
    if (player.grounded && player.movespeed >= 0) player.movespeed -= slide_friction;

    if (!player.stompAnim) cut_jump(player);
    remember_jump(player);
    dive(player);
    show_dive(player);
    player.mask_index = spr_crouchmask;
    run_out_of_slide(player);
    end_slide(player);

    // The check looks for a cloud of anybody's, so two sliding players share one at a time.
    if (player.grounded && player.movespeed > slowest_slide && !instance_exists<obj_slidecloud>())
        leave_effect(player, kind_of<obj_slidecloud>);
    player.image_speed = player.movespeed / 24;
}

const PlayerState states[] = {
    {crouch, scr_player_crouch, low},
    {crouchjump, scr_player_crouchjump, low},
    {crouchslide, scr_player_crouchslide, low | leaves_trail},
};

}  // namespace

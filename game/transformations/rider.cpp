// How the rider gets about: on the ground, through the air and along walls

#include "game/transformations/rider.h"

#include <algorithm>
#include <cmath>

#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/effects/sprites.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/running.h"
#include "game/player/states.h"
#include "game/transformations/brick.h"

using enum actor_state;

namespace {

// Each state of the rider has a handler here, which turns movespeed into hsp, adjusts the speed
// and then picks the next state. In most of them movespeed carries its direction as a sign, while
// ratmount_movespeed is the unsigned speed he is working up to and alone decides whether he
// dashes. The brick flag tells whether the rat is under him, which selects sprites and allows the
// moves off its back. Since handlers set hsp before they change movespeed, a change is felt one
// call later.
constexpr Sound patter("sfx_ratstep");
SPRITE(spr_ratdust);

constexpr double charge = 0.15;     // how much faster a dash gets in a frame
constexpr double slowest_dash = 6;  // below, it is over
constexpr double dash_has_begun = 51;
constexpr double skids_from = 2, skid_friction = 0.8;
constexpr double step_pause = 18, feet = 38;
constexpr double bored = 150;  // frames

constexpr double crawl_speed = 4, slide_friction = 0.1;

constexpr double air_bounce = -16, plunge = 0.5;
constexpr double off_wall = 10, up_wall = -14;

constexpr int no_blink = 2, safe_after_hurt = 80;

// There is no separate flag: lowering the speed aimed at is what ends a dash.
bool dashes(const obj_player& player) { return player.ratmount_movespeed >= rider_dashes; }
bool is_boosted(const obj_player& player) { return player.gusdashpadbuffer > 0; }

void land_hard(const obj_player& player) { play_own(player, sfx_groundpound, sfx_VIZUZ_groundpound); }

// Dashing

void end_dash(obj_player& player) {
    // Leaves movespeed alone, so he slows down gradually through steer.
    player.rozudevdash = 0;
    player.ratmount_movespeed = rider_walks;
}

// A low ledge is taken in his stride.
bool crashes(obj_player& player) {
    if (!is_stopped(player, player.hsp)) return false;
    // At less than dashing speed a wall just stops him.
    if (!dashes(player)) {
        player.movespeed = 0;
        return false;
    }
    if (takes_ledge(player)) return false;
    land_hard(player);
    show(player, player.brick ? spr_player_ratmountbump : spr_lonerozudev_bump);
    player.state = bump;
    player.hsp = -4 * player.xscale;
    player.vsp = -5;
    camera_shake(4, 5);
    return true;
}

void slow_down(obj_player& player) {
    const double speed = std::abs(player.movespeed);
    // At 6 or less the charge is reset in each call, so it can only build up once he moves faster
    // than that. Under walking speed he must also hold the way he faces.
    if (speed <= slowest_dash || (speed < rider_walks && player.move != player.xscale) ||
        is_stopped(player, player.xscale))
        end_dash(player);
}

void begin_dash(obj_player& player) {
    // The mark lets the dust appear once per dash; end_dash clears it.
    if (dashes(player) && player.rozudevdash != dash_has_begun) {
        instance_create<obj_jumpdust>(player.x, player.y);
        player.rozudevdash = dash_has_begun;
    }
    if (dashes(player) || is_boosted(player)) keep_effect<obj_chargeeffect>(player, player.chargeeffectid);
}

void steer(obj_player& player) {
    // Holding nothing or the opposite way aims at 0, so he brakes before he goes the other way.
    const double wanted = player.move == player.xscale ? player.xscale * player.ratmount_movespeed : 0;
    player.movespeed = Approach(player.movespeed, wanted, rider_steers);
}

void ride_boost(obj_player& player) {
    // Guarded because the sign of 0 would make xscale 0.
    if (player.movespeed != 0) player.xscale = sign(player.movespeed);
    --player.gusdashpadbuffer;
}

// Jumping

// Whoever holds the button hops on at every landing, where there is room for it.
bool wants_to_jump(const obj_player& player) {
    // A fresh press works even under a low ceiling; merely holding the button needs room above.
    return player.input_buffer_jump > 0 && player.can_jump && player.key_jump2 &&
           (player.key_jump || !is_under_ceiling(player));
}

void jump_off(obj_player& player, bool dashing = false) {
    ask_for_jump(player);
    burst(player, particle_jumpcloud);
    if (player.brick)
        show(player, dashing ? spr_player_ratmountdashjump : spr_player_ratmountjump);
    else
        show(player, dashing ? spr_lonerozudev_dashjump : spr_player_ratmountgroundpound);
    // Lets animate_jump go on to the next sprite when this one ends.
    player.jumpAnim = true;
    player.jumpstop = false;
    player.vsp = rider_jumps;
    player.state = ratmountjump;
}

}  // namespace

bool is_walled(const obj_player& player, double ahead) {
    // What he can break doesn't count as a wall, and a slope counts only where it is solid at the
    // place looked at.
    return wall_at(player, ahead) && !meets<obj_destructibles>(player, ahead) &&
           (!meets<obj_slope>(player, ahead) || scr_solid_slope(player, player.x + ahead, player.y));
}

bool is_stopped(const obj_player& player, double ahead) {
    // is_wedged takes no distance, so it counts only on the ground and in the direction he faces.
    // With a distance of 0 the signs differ, and he isn't wedged.
    const bool wedged = player.grounded && sign(ahead) == player.xscale && is_wedged(player);
    return is_walled(player, ahead) || (wedged && !meets<obj_destructibles>(player, ahead));
}

// Where he can't stand the mask is low already.
bool has_to_crawl(const obj_player& player) {
    return scr_solid(player, player.x, player.y) ||
           (player.mask_index == spr_crouchmask && !can_stand_up(player));
}

void rider_falls(obj_player& player) {
    player.state = ratmountjump;
    // A fall has no opening animation, so animate_jump must leave the sprite alone. Neither vsp
    // nor movespeed is touched: he goes on as he was moving.
    player.jumpAnim = false;
    if (dashes(player))
        player.sprite_index = player.brick ? spr_player_ratmountdashjump : spr_lonerozudev_dashjump;
    else
        player.sprite_index = player.brick ? spr_player_ratmountfall : spr_player_ratmountgroundpoundfall;
}

// On the ground

namespace {

// Too fast to turn on the spot
bool skids(obj_player& player) {
    if (player.move != -player.xscale || is_boosted(player)) return false;
    // Turns him even if he is too slow to skid or in the air; only the skid itself depends on the
    // checks below.
    player.xscale = player.move;
    if (!player.grounded || std::abs(player.movespeed) <= skids_from) return false;
    player.state = ratmountskid;
    // The skid expects a positive speed. Riding left at -8, he now faces right with 8, and the
    // handler's hsp of 1 * -8 still carries him left.
    player.movespeed = std::abs(player.movespeed);
    return true;
}

void scr_player_ratmountskid(obj_player& player) {
    player.move = held_direction(player);
    player.hsp = player.xscale * -player.movespeed;
    player.movespeed = Approach(player.movespeed, 0, skid_friction);
    player.sprite_index = player.brick ? spr_ratmount_skid : spr_lonerozudev_skid;
    player.image_speed = 0.4;
    end_dash(player);
    if (player.grounded) leave_dash_cloud(player, kind_of<obj_dashcloud>);

    if (ratmount_kickbrick(player)) {
        // His hsp still points the old way; reversed, it sends him where he now faces, and
        // movespeed has its sign again.
        player.movespeed = player.hsp = -player.hsp;
    } else if (player.movespeed == 0) {
        player.state = ratmount;
    } else if (wants_to_jump(player)) {
        // A jump out of the skid goes on in the old direction: he faces back, and movespeed takes
        // over the signed hsp.
        player.xscale = -player.xscale;
        player.movespeed = player.hsp;
        jump_off(player);
        play_own(player, sfx_jump, sfx_VIZUZ_jump);
    } else {
        ratmount_punch(player);
    }
}

void speed_up(obj_player& player) {
    if (is_boosted(player)) ride_boost(player);
    // Asked again because ride_boost has just counted down: in the call that uses up the boost, he
    // already steers by himself.
    if (is_boosted(player)) {
        player.ratmount_movespeed = rider_dashes;
        player.movespeed = player.xscale * rider_dashes;
    } else {
        steer(player);
    }
}

void fidget(obj_player& player) {
    if (player.sprite_index == spr_player_ratmountidleanim) {
        if (!player.on_last_frame()) return;
        player.idle = 0;
    }
    player.sprite_index = spr_player_ratmountidle;
    // Idle time counts only while he has grabbed nobody, since the first check cuts off the
    // second.
    if (player.ratgrabbedID.names_nobody() && ++player.idle >= bored)
        show(player, spr_player_ratmountidleanim);
}

Sprite riding(const obj_player& player) {
    if (dashes(player) || is_boosted(player))
        return player.brick ? spr_player_ratmountmach3 : spr_lonerozudev_mach3;
    if (player.key_attack) return player.brick ? spr_player_ratmountattack : spr_lonerozudev_dash;
    return player.brick ? spr_player_ratmountmove : spr_lonerozudev_walk;
}

// Blocks that would break at full speed hold him up, too: he needs a run at them.
bool has_way_ahead(const obj_player& player) { return !wall_in_front(player) && !is_wedged(player); }

void show_ride(obj_player& player) {
    const bool rides = player.hsp != 0 && has_way_ahead(player);
    player.image_speed = 0.35;
    player.landAnim &= player.sprite_index == spr_player_ratmountland;  // or a scene has stopped it
    // While the landing shows, moving doesn't replace it, but only with the rat under him.
    if (player.landAnim && player.brick) {
        if (player.on_last_frame()) player.landAnim = false;
    } else if (rides) {
        player.idle = 0;
        player.sprite_index = riding(player);
        // The legs follow the speed: at half the dashing speed the animation runs at 0.5.
        if (player.brick && std::abs(player.movespeed) > skids_from)
            player.image_speed = dashes(player) ? 0.4 : std::abs(player.movespeed) / rider_dashes;
    } else if (player.brick) {
        fidget(player);
    } else {
        player.sprite_index = spr_lonerozudev_idle;
    }
    // The countdown comes last, so it runs only while he rides on the ground. Set to 18, it gives
    // a step every 18 such calls.
    if (!rides || !player.grounded || player.vsp <= 0 || --player.steppybuffer > 0) return;
    player.steppybuffer = step_pause;
    create_particle(player.x, player.y + feet, particle_stepcloud);
    scr_soundeffect(patter);
}

void scr_player_ratmount(obj_player& player) {
    player.move = held_direction(player);
    player.doublejump = false;
    player.hsp = player.movespeed;
    // First, because it needs the hsp just set, and nothing below may replace the bump.
    if (crashes(player)) {
        instance_create<obj_bumpeffect>(player.x + 15 * player.xscale, player.y + 10);
        return;
    }
    slow_down(player);
    if (!player.key_attack) end_dash(player);
    begin_dash(player);
    // Hands over within the same call, so friction and the skid's sprite set in without delay.
    if (skids(player)) return scr_player_ratmountskid(player);
    speed_up(player);
    show_ride(player);
    if (player.grounded && dashes(player)) leave_dash_cloud(player, kind_of<obj_dashcloud>);
    // Capped at exactly the value from which dashes() holds. This charge only raises the speed
    // aimed at; movespeed follows through steer.
    if (player.key_attack && player.grounded && !dashes(player) && has_way_ahead(player))
        player.ratmount_movespeed = std::min(player.ratmount_movespeed + charge, rider_dashes);

    if (!is_boosted(player) && wants_to_jump(player)) {
        jump_off(player, dashes(player) && player.key_jump);
        play_own(player, sfx_jump, sfx_VIZUZ_jump);
    } else if (!player.grounded) {
        rider_falls(player);
    }
    if (!is_boosted(player) && !ratmount_kickbrick(player)) ratmount_punch(player);
    // Right after jump_off he may still count as grounded, but his vsp already points up, so
    // holding down doesn't swallow the jump. A place too low to stand in overrides everything
    // chosen above.
    if ((player.key_down && player.grounded && player.vsp > 0) || has_to_crawl(player)) {
        send_brick_away(player);
        player.state = ratmountcrouch;
    }
    carry_in_mouth(player);
    ratmount_shootpowerup(player);
    ratmount_dotaunt(player);
}

// On his belly, where the rat doesn't fit. It keeps the speed that he had: he slides.
void scr_player_ratmountcrouch(obj_player& player) {
    player.move = held_direction(player);
    player.hsp = player.movespeed;
    // Low down, even a fast slide into a wall only stops him.
    if (is_walled(player, player.hsp)) player.movespeed = 0;
    const double speed = std::abs(player.movespeed);
    if (player.move == player.xscale) {
        // Below 4 he gets going quickly; above it he loses 0.1 a call, so a slide at 10 takes 60
        // calls to become a crawl.
        player.movespeed = Approach(player.movespeed, player.xscale * crawl_speed,
                                    speed < crawl_speed ? rider_steers : slide_friction);
    } else {
        player.movespeed = Approach(player.movespeed, 0, rider_steers);
        // He turns round only after coming to a stop.
        if (player.movespeed == 0 && player.move != 0) player.xscale = player.move;
    }
    player.sprite_index = player.hsp != 0 ? spr_lonerozudev_crouchwalk : spr_lonerozudev_crouch;
    player.image_speed = speed < 3 ? 0.35 : speed < 6 ? 0.45 : 0.6;

    if (!player.grounded)
        rider_falls(player);
    else if ((!player.key_down || player.brick) && can_stand_up(player))
        player.state = ratmount;
}

// In the air

void animate_jump(obj_player& player) {
    player.image_speed = player.sprite_index == spr_lonerozudev_dashjump ? 0.6 : 0.35;
    if (!player.jumpAnim || !player.on_last_frame()) return;
    // Stays on its last frame; jumpAnim is kept set so that this is repeated in each call.
    if (player.sprite_index == spr_player_ratmountmushroombounce) {
        player.image_speed = 0;
        return;
    }
    // The end of the balloon ride waits on this sprite until he starts to sink.
    if (player.sprite_index == spr_player_ratmountballoonend1) {
        if (player.vsp > 0) show(player, spr_player_ratmountballoonend2);
        return;
    }
    // Cleared first, so the sprite that follows is final; those not in the table simply go on.
    player.jumpAnim = false;
    constexpr std::pair<Sprite, Sprite> next[] = {
        {spr_lonerozudev_jumpstart, spr_lonerozudev_jump},
        {spr_player_ratmountgroundpound, spr_player_ratmountgroundpoundfall},
        {spr_player_ratmountjump, spr_player_ratmountfall},
        {spr_player_ratmountballoonend2, spr_player_ratmountballoonend3},
    };
    for (const auto& [ended, then] : next)
        if (player.sprite_index == ended) return show(player, then);
}

// Off the ground that was there a moment ago; after that, off the rat's back.
bool jumps_again(obj_player& player) {
    if (!player.key_jump) return false;
    // The jump off the ground has priority, so the rat's is saved for later. A rail within 5
    // pixels below rules it out.
    if (player.can_jump && !is_boosted(player) && !meets<obj_grindrail>(player, 0, 5)) {
        jump_off(player, dashes(player) && player.key_attack);
        return true;
    }
    if (!player.brick) return false;
    rumble(player, 0.8, 0.65);
    instance_create<obj_highjumpcloud2>(player.x, player.y);
    // This sprite is more than a picture: scr_player_ratmountbounce goes by it when it lets him
    // plunge.
    show(player, spr_player_ratmountwalljump);
    player.vsp = air_bounce;
    player.state = ratmountbounce;
    return true;
}

bool lands(obj_player& player) {
    // Without the check of vsp, a jump would end on the frame it starts, while the ground still
    // counts.
    if (!player.grounded || player.vsp <= 0) return false;
    create_particle(player.x, player.y, particle_landcloud);
    player.state = ratmount;
    player.doublejump = player.jumpstop = false;
    // Holding attack skips the landing animation, so that his run shows at once.
    player.landAnim = player.brick && !player.key_attack;
    if (player.landAnim) player.sprite_index = spr_player_ratmountland;
    player.image_index = 0;
    return true;
}

void scr_player_ratmountjump(obj_player& player) {
    player.move = held_direction(player);
    cut_jump(player, 10);
    player.hsp = player.movespeed;
    if (crashes(player)) return;
    slow_down(player);
    if (is_boosted(player)) {
        ride_boost(player);
    } else {
        steer(player);
        // In the air he faces the other way immediately, but movespeed keeps its old sign until
        // steer has brought it through 0.
        if (player.move == -player.xscale) {  // at once
            end_dash(player);
            player.xscale = player.move;
        }
    }
    animate_jump(player);

    if (player.key_down2)
        ratmount_pound(player);
    else if (!ratmount_kickbrick(player) && !ratmount_punch(player) && !jumps_again(player))
        lands(player);
    carry_in_mouth(player);
    ratmount_shootpowerup(player);
    ratmount_dotaunt(player);
}

// Off the rat's back: up in a spin, and down like a stone

void face_motion(obj_player& player) {
    if (player.hsp != 0) player.xscale = sign(player.hsp);
}

bool clings_to_wall(obj_player& player) {
    const double ahead = sign(player.hsp);
    // He has to move towards the wall and hold that way as well; drifting against it isn't enough.
    if (!player.brick || ahead == 0 || player.move != ahead || player.grounded || !is_walled(player, ahead))
        return false;
    player.xscale = ahead;
    player.landAnim = false;
    player.state = ratmountclimbwall;
    return true;
}

bool breaks_through(const obj_player& player) {
    // Looks down by this call's fall and by a fixed 15 pixels, so that he keeps spinning through
    // what breaks instead of landing on it.
    return meets<obj_destructibles>(player, 0, player.vsp) || meets<obj_destructibles>(player, 0, 15) ||
           meets<obj_metalblock>(player, 0, 15) || meets<obj_grindrail>(player, 0, 15);
}

void slam_down(obj_player& player) {
    // One puff on each side, starting 10 pixels out and flying outward, with its picture mirrored.
    for (double side : {-1, 1}) {
        auto& dust = instance_create<obj_parryeffect>(player.x + 10 * side, player.y);
        dust.sprite_index = spr_ratdust;
        dust.image_xscale = -side;
        dust.hspeed = 5 * side;
    }
    stun_enemies();
    camera_shake(10, 30);
    land_hard(player);
    // Switches scr_player_ratmountbounce from the spin to the recovery, since the sprite tells the
    // two apart.
    show(player, spr_player_ratmountbounce);
}

void spin(obj_player& player) {
    // Aims by the held direction and not by the facing, which stays as it is during the spin.
    player.movespeed = Approach(player.movespeed, player.move * rider_walks, rider_steers);
    // Kicking, punching and clinging are tried in this order, each only if those before it did
    // nothing. What follows applies only to someone coming down on ground that holds.
    if (ratmount_kickbrick(player) || ratmount_punch(player) || clings_to_wall(player) || !player.grounded ||
        player.vsp <= 0 || breaks_through(player))
        return;
    if (player.brick)
        slam_down(player);
    else
        lands(player);  // something has taken the rat meanwhile
}

void scr_player_ratmountbounce(obj_player& player) {
    player.move = held_direction(player);
    player.hsp = player.movespeed;
    player.image_speed = 0.35;
    if (player.sprite_index == spr_player_ratmountwalljump && player.vsp > 0) {
        // Added in each call of the descent, so he falls faster and faster and spins accordingly:
        // at a vsp of 5 the animation runs at 0.5.
        player.vsp += plunge;
        player.image_speed = player.vsp / 10;
        keep_effect<obj_superslameffect>(player, player.superslameffectid);
    }
    if (player.sprite_index != spr_player_ratmountbounce) {
        spin(player);
    } else {
        player.movespeed = Approach(player.movespeed, 0, 1);
        if (player.on_last_frame()) {
            // The spin didn't turn him, so he may have been moving backwards.
            face_motion(player);
            player.state = ratmount;
        }
    }
    ratmount_dotaunt(player);
}

// Long enough to think of jumping off
void scr_player_ratmountclimbwall(obj_player& player) {
    player.hsp = player.vsp = 0;
    player.image_speed = 0.5;
    // Started only once; showing it in each call would never let it reach the last frame, which
    // everything below waits for.
    if (player.sprite_index != spr_player_ratmountbounceside) show(player, spr_player_ratmountbounceside);
    if (player.on_last_frame() && player.key_jump2 && player.input_buffer_jump_negative == 0) {
        player.xscale = -player.xscale;
        // From a wall on his right he faces left and leaves at -10.
        player.movespeed = player.xscale * off_wall;
        player.vsp = up_wall;
        player.sprite_index = spr_player_ratmountwalljump;
        player.state = ratmountbounce;
    } else if (player.on_last_frame() || !is_walled(player, player.xscale)) {
        // Time has run out or the wall has ended: he drops straight down.
        player.movespeed = 0;
        rider_falls(player);
    }
}

// Hurt

void scr_player_ratmounthurt(obj_player& player) {
    // Here movespeed is positive and throws him backwards, against his facing.
    player.hsp = -player.xscale * player.movespeed;
    player.landAnim = player.jumpAnim = false;
    player.hurted = true;
    player.gusdashpadbuffer = 0;
    if (is_walled(player, sign(player.hsp))) player.movespeed = 0;
    // Both alarms are set anew in each call, so the 80 frames of protection run in full only after
    // he has landed.
    player.alarm[obj_player::blinks_off] = no_blink;
    player.alarm[obj_player::protection_ends] = safe_after_hurt;
    player.sprite_index = player.brick ? spr_player_ratmounthurt : spr_lonerozudev_hurt;
    player.image_speed = 0.35;
    // He may still count as grounded when he is thrown up; only coming down ends this state.
    if (!player.grounded || player.vsp <= 0) return;
    player.movespeed = 0;
    player.state = ratmount;
}

// Skidding and being hurt lack signed_speed because their handlers multiply a positive movespeed
// by xscale.
const PlayerState states[] = {
    {ratmount, scr_player_ratmount, leaves_trail | signed_speed},
    {ratmountskid, scr_player_ratmountskid},
    {ratmountcrouch, scr_player_ratmountcrouch, low | signed_speed},
    {ratmountjump, scr_player_ratmountjump, leaves_trail | butts | signed_speed},
    {ratmountbounce, scr_player_ratmountbounce, blurs | treads | signed_speed},
    {ratmountclimbwall, scr_player_ratmountclimbwall},
    {ratmounthurt, scr_player_ratmounthurt, backwards},
};

}  // namespace

void put_on_rat(obj_player& player, bool rides) {
    player.isrozudev = player.brick = rides;
    if (!rides) player.tauntstoredisrozudev = false;  // or a taunt would make him a rider without a rat
    player.movespeed = 0;
    end_dash(player);
}

// Translates the state of an ordinary move into the rider's own, and leaves any state not named
// here as it is.
void ride_on(obj_player& player) {
    if (!player.isrozudev) return;
    if (player.state == tumble) {
        player.state = ratmounttumble;
    } else if (is_any(player.state, mach2, mach3)) {
        // Before rider_falls, which picks the dashing sprite by this value.
        player.ratmount_movespeed = rider_dashes;
        // Running keeps a positive speed, so the facing gives it its sign, and it is raised at
        // least to a dash.
        player.movespeed = player.xscale * std::max(player.movespeed, rider_dashes);
        player.grounded ? void(player.state = ratmount) : rider_falls(player);
    } else if (is_any(player.state, normal, jump)) {
        // hsp already has the sign that the rider's movespeed needs.
        player.movespeed = player.hsp;
        player.state == jump ? rider_falls(player) : void(player.state = ratmount);
    }
}

// One frame of a player: the state's handler sets speeds and sprites, then come the rules that hold in every
// state, and last the player moves. The order is part of the behaviour: later rules see what earlier ones
// left, and what is worked out here (cutscene, attacking, the mask ...) holds until the end of the next
// frame.

#include <cmath>

#include "game/combat/hit_stop.h"
#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/effects/shake.h"
#include "game/front_end/title.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/rails.h"
#include "game/player/character.h"
#include "game/player/coop.h"
#include "game/player/frame_effects.h"
#include "game/player/memory.h"
#include "game/player/minor_objects.h"
#include "game/player/moves.h"
#include "game/player/player_collision.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/reset.h"
#include "game/player/running_sounds.h"
#include "game/player/states.h"
#include "game/player/used_with_up.h"
#include "game/presentation/pop_ups.h"
#include "game/progression/combo.h"
#include "game/progression/fade.h"
#include "game/progression/hallways.h"
#include "game/transformations/jetpacks.h"
#include "game/transformations/rider.h"
#include "runtime/collision.h"
#include "runtime/game.h"
#include "runtime/random.h"

using enum Character;
using enum actor_state;

SPRITE(spr_no_mask);

namespace {

// Frames
constexpr double coyote_frames = 8;
constexpr double hidden_arrival = 50;  // the partner comes out of a door later
constexpr double flicker_pause = 20;
constexpr double alive_frames = 60;  // to walk out of a ghost that stands where he comes alive
constexpr int flash_frames = int(0.15 * game::frame_rate);

// What an airtime uses up: flaps of the box, frames of fuel
constexpr double boxxedpepjumpmax = 10, jetpackmax = 200;

// How far outside the room a player is lost
constexpr double lost_below = 300, lost_above = -800, lost_beside = 300;

// Kept for each player beside the object itself. Switching the charge off clears is_on but not
// lasted, so a count that was cut short goes on with the next charge.
struct Flicker {
    bool is_on = false;
    double lasted = 0;  // frames
};
Memory<Flicker> flickers;

void count_down(double& counter) {
    if (counter > 0) --counter;
}

// Standing still passes, as gravity leaves vsp above 0 on the ground; a jump that has just begun
// doesn't.
bool on_ground(const obj_player& player) { return player.grounded && player.vsp > 0; }

// Before the state

void forget_presses(InputFields& keys) {
    keys.key_jump = keys.key_slap2 = keys.key_taunt2 = keys.key_shoot2 = keys.key_attack2 = 0;
}

void begin(obj_player& player) {
    // Renewed in each frame on the ground and counted down later in the same step by
    // count_pauses(). After a ledge that leaves 7, so a jump is still possible in the first seven
    // frames in the air; rising ends it at once.
    if (on_ground(player)) player.coyote_time = coyote_frames;
    if (player.vsp < 0) player.coyote_time = 0;
    player.can_jump = player.vsp > 0 && (player.grounded || player.coyote_time > 0);
    if (!player.key_up) player.journey.up_has_served = false;
    // Holds the direction that has already been used. While the keys still add up to the same
    // value, left and right read as 0; letting go or changing direction clears it and the keys
    // work again.
    double& served = player.journey.way_has_served;
    if (player.key_left + player.key_right != served) served = 0;
    if (served != 0) player.key_left = player.key_right = 0;
    if (player.scale_xs == 0) forget_presses(player);  // a secret portal has him, and nobody sees him strike
    // A rider strikes and jumps for as long as the keys are held: he would begin anew in every other frame.
    if (player.isrozudev && player.scale_xs < 1) player.key_slap = player.key_jump = player.key_jump2 = 0;
}

// After the state

void apply_character(obj_player& player) {
    scr_characterswitch(player);
    if (player.grounded) player.TFairgrab = true;
    if (player.skateboarding) player.key_attack = 1;
    if (is_any(player.character, W, TF)) audio::stop(sfx_collecttopping);
    // The handler has already chosen its sprite, so this swap has to be repeated in every frame
    // that would show one of the two.
    if (player.character == N_POGO && shows(player, {player.spr_mach4, player.spr_dashpadmach}))
        player.sprite_index = spr_playerN_jetpackboost;
}

void notice_state_change(obj_player& player) {
    // prevstate was saved at the end of the last step. This therefore sees changes made by the
    // handler or between two steps, but not those that the rules further down make.
    if (player.prevstate == player.state) return;
    if (player.prevstate == trashroll &&
        !is_any(player.prevsprite, spr_player_corpsestart, spr_player_corpsesurf))
        create_debris(player.x, player.y, spr_player_trashlid);
    // Entering a hit stop counts as no change for what follows: no drapes, and no push out of the
    // wall while the player is frozen.
    if (player.state == hitstop) return;
    if (player.prevstate == ghost) instance_create<obj_ghostdrapes>(player.x, player.y);
    // Until now it could fly through them, or was held in one.
    if (is_any(player.prevstate, ghost, grabbed)) push_out_of_wall(player);
}

// The speed that a conveyor gave fades off the flat ones, and off the sloping ones: twice as fast off both.
void fade_rail_speed(obj_player& player) {
    // Off both kinds the two steps add up: most states lose 1 a frame and the three fast ones 0.2,
    // so a speed of 5 is gone in 5 or in 25 frames.
    const double fade = is_any(player.state, mach3, mach2, tumble) ? 0.1 : 0.5;
    if (!place_meeting<obj_railparent>(player, player.x, player.y + 1))
        player.railmovespeed = Approach(player.railmovespeed, 0, fade);
    if (!place_meeting<obj_railparent_slope>(player, player.x, player.y + 1))
        player.railmovespeed = Approach(player.railmovespeed, 0, fade);
}

// What counts only while its state lasts
void forget_other_states(obj_player& player) {
    const actor_state state = player.state;
    if (!is_any(state, grabdash, tumble)) player.crouchslipbuffer = 0;
    if (state != mach3) player.mach4mode = false;
    if (state != normal) player.breakdance_speed = 0.25;
    if (state != hurt) player.thrown = false;
    if (current_move(player) != ghost) {  // or he would go on killing at a touch
        player.ghostdash = false;
        player.ghostpepper = 0;
    }
}

void use_jetpack_pickup(obj_player& player) {
    // grounded is still last frame's answer, so the press that takes a player off the ground
    // doesn't launch the jetpack as well, unless the handler has cleared it.
    if (!global.noisejetpack || player.grounded || !player.key_jump ||
        !is_any(player.state, trickjump, jump, mach1, mach2, mach3))
        return;
    launch_jetpack(player);
}

// What an airtime has used up
void refill_on_ground(obj_player& player) {
    if (!on_ground(player)) return;
    if (player.state == boxxedpep) player.boxxedpepjump = boxxedpepjumpmax;
    if (player.state != noisejetpack) player.jetpackfuel = jetpackmax;
}

// A taunt takes nobody off the rat.
void stay_on_rat(obj_player& player) {
    // Restores before it forgets, so the rat is given back once more in the frame in which the
    // taunt is over.
    if (player.tauntstoredisrozudev) player.isrozudev = true;
    if (!is_any(player.state, taunting, parry, graffiti)) player.tauntstoredisrozudev = false;
}

void end_launch(obj_player& player) {
    // A boost shown during a skid counts as running on and keeps the launch. launched itself lasts
    // until the buffer has been found empty, one frame after it reaches 0.
    const bool boosts = player.state == skid && player.sprite_index == player.spr_mach3boost;
    if (!is_any(player.state, mach2, mach3) && !boosts) {
        player.launch = false;
        player.launch_buffer = 0;
    }
    if (player.launch_buffer > 0)
        --player.launch_buffer;
    else
        player.launched = false;
}

void let_go_of_things(obj_player& player) {
    // Has to run before gravity_of(), which lets a boxed player fall at 0.3: whoever has left
    // these states falls normally in the same frame.
    if (!is_any(player.state, hitstop, bump, boxxedpep, boxxedpepspin, boxxedpepjump)) {
        player.boxxed = false;
        player.boxxeddash = false;
    }
    if (player.state != grab) player.grabbingenemy = false;
}

void duck_in_boxes(obj_player& player) {
    if (!is_any(player.state, door, hitstop, hit, timesup) && touches<obj_boxofpizza>(player))
        player.state = crouch;
}

void count_pauses(obj_player& player) {
    for (double* left : {&player.ratshootbuffer, &player.verticalbuffer, &player.walljumpbuffer,
                         &player.clowntimer, &player.boxxeddashbuffer, &player.boxxedspinbuffer,
                         &player.coyote_time, &player.cheesepep_buffer, &player.ghostbuffer})
        count_down(*left);
    // Set after the countdown, so it stays at 60 for as long as the ghost lasts and starts to run
    // out only in the first frame of another state.
    if (player.state == ghost) player.ghostbuffer = alive_frames;
    // Runs the other way from the counters above: up to 10, where it stays.
    if (player.wallclingcooldown < 10) ++player.wallclingcooldown;
}

void right_itself(obj_player& player) {
    if (player.state != cheesepepstickside) player.yscale = 1;
    if (room::current() == Realtitlescreen && instance_exists<obj_mainmenuselect>())
        player.state = titlescreen;
}

void charge_up(obj_player& player) {
    if (player.state != sjump) player.sjumpvsp = -12;
    if (player.supercharge > 9 && player.state != taunting) player.supercharged = true;
}

void arrive_hidden(obj_player& player) {
    if (player.visible || player.state != comingoutdoor) return;
    // Held at the first image while hidden, so the animation of coming out begins when the player
    // is seen, in the 50th frame.
    player.image_index = 0;
    if (++player.coopdelay >= hidden_arrival) {
        player.visible = true;
        player.coopdelay = 0;
    }
}

// Of two players dashing into each other, the one that began first wins.
void claim_fightball(obj_player& player) {
    if (!global.coop) return;
    // While the partner isn't dashing, the flag follows the player's own state; once he is, it
    // stays as it was. If one punches while the other stands, he gets true, and the other,
    // punching later, keeps the false he had.
    const obj_player* partner = partner_of(player);
    if (partner && !is_any(partner->state, punch, grabdash))
        player.fightballadvantage = is_any(player.state, punch, grabdash);
}

void flicker_with_charge(obj_player& player) {
    Flicker& flicker = flickers[player];
    if (!player.pogochargeactive) {
        flicker.is_on = false;
    } else {
        // Swaps the sprites only in the first frame of a charge; later in the charge the sprite is
        // left as the handler sets it.
        if (!flicker.is_on) {
            if (player.sprite_index == spr_playerN_pogofall) player.sprite_index = spr_playerN_pogofallmach;
            if (player.sprite_index == spr_playerN_pogobounce)
                player.sprite_index = spr_playerN_pogobouncemach;
        }
        flicker.is_on = true;
        --player.pogocharge;
    }
    if (player.pogocharge == 0) {
        player.pogochargeactive = false;
        player.pogocharge = 100;
    }
    // A full charge of 100 frames flashes five times, at every 20th frame. The last one falls in
    // the frame that ends the charge, because is_on is cleared only in the next.
    if (flicker.is_on && ++flicker.lasted >= flicker_pause) {
        player.flash = 1;
        flicker.lasted = 0;
    }
}

void end_special_moves(obj_player& player) {
    const actor_state state = player.state;
    if (!is_any(state, pogo, taunting)) {
        player.pogospeed = 6;
        player.pogospeedprev = 0;
    }
    if (player.grounded) player.doublejump = false;
    if (!is_any(state, mach3, grabbed)) player.fightball = false;
    // The strength of a body slam survives a hit stop or a taunt that interrupted it, but only if
    // the stored state says that it was one. Anything else sets it back to -14.
    if (state != bodyslam && !(is_any(state, hitstop, taunting) && player.tauntstoredstate == bodyslam))
        player.freefallsmash = -14;
}

void die_and_end(obj_player& player) {
    // Asks for the state as well, so the death sprite is set once and not in every frame. The fall
    // then goes on to twice the room's height; rescue_the_lost() leaves gameover alone for that
    // reason.
    if (global.playerhealth <= 0 && player.state != gameover) {
        show(player, spr_playerV_dead);
        player.state = gameover;
    }
    if (player.state == gameover && player.y > room::height() * 2) lose_run();
}

// Whoever is carried says so in every frame. Others may take him out of the hands: a partner's slam, a
// treasure ...
void hold_on_to_the_grabbed(obj_player& player) {
    // Looks at the name before it is cleared below. In grab it is wiped in each frame, so if
    // nobody has written it again by the next one, the hands are empty and the player goes back to
    // normal. Piledriver and mach2 keep it.
    if (player.baddiegrabbedID.names_nobody() && is_any(player.state, grab, piledriver, tacklecharge))
        player.state = normal;
    if (!is_any(player.state, piledriver, mach2)) player.baddiegrabbedID = {};
}

// The states with a gravity of their own come first, so a box changes nothing for them. A barrel
// rises higher while jump is held, at 0.4, until jumpstop is set. A jump at -9 takes 18 frames to
// its top at 0.5, but 30 in a box at 0.3.
double gravity_of(const obj_player& player) {
    switch (player.state) {
        case antigrav:
        case rocket:
        case rocketslide:
            return 0;
        case barrel:
            return player.key_jump2 && !player.jumpstop ? 0.4 : 0.6;
        case ghost:
        case ghostpossess:
            return 0;
        default:
            break;
    }
    if (player.boxxed && player.state != boxxedpepspin) return 0.3;
    return player.state == boxxedpepspin ? 0.6 : 0.5;
}

void calm_down(obj_player& player) {
    // Judged before the countdown, so angry still holds in the frame in which anger reaches 0.
    player.angry = player.anger > 0;
    count_down(player.anger);
    if (player.sprite_index == player.spr_winding && player.state != normal) player.windingAnim = 0;
}

void end_ride(obj_player& player) {
    if (is_any(player.state, ratmount, ratmountjump, hitstop)) return;
    player.rozudevdash = 0;
    player.ratmount_movespeed = rider_walks;
}

void age_presses(obj_player& player) {
    // A jump uses up its press: below a low ceiling it is over at once, and would begin again and again.
    if (player.grounded && player.vsp < 0) forget_jump(player);
    // These four count the frames since a press and stop at 8, which stands for too long ago:
    // tests such as the one in scr_player_secondjump() ask for less than 8. The three below count
    // down to 0 instead.
    for (double* since : {&player.input_buffer_jump, &player.input_buffer_secondjump,
                          &player.input_buffer_highjump, &player.input_buffer_slap})
        if (*since < 8) ++*since;
    for (double* left :
         {&player.input_buffer_jump_negative, &player.input_attack_buffer, &player.input_finisher_buffer})
        count_down(*left);
}

bool kills_on_contact(const obj_player& player) {
    const actor_state state = player.state;
    // For W in a grabdash the slap key alone decides, and none of the tests below are asked.
    if (player.character == W && state == grabdash) return !player.key_slap;
    return has(state, kills) || (state == ratmountbounce && player.vsp >= 0) ||
           (state == shotgunfreefall && shows(player, {player.spr_shotgunjump2, player.spr_shotgunjump3})) ||
           (state == jump && player.sprite_index == spr_playerN_noisebombspinjump) ||
           (state == piledriver && player.sprite_index == player.spr_piledriver) ||
           (state == skid && player.sprite_index == player.spr_mach3boost) ||
           shows(player, {player.spr_Sjumpcancel, player.spr_swingding, player.spr_tumble}) ||
           player.ratmount_movespeed == rider_dashes || player.skateboarding || player.ghostdash;
}

void judge_attack(obj_player& player) {
    player.attacking = has(player.state, attacks) ||
                       (player.state == jump && player.sprite_index == spr_playerN_noisebombspinjump);
    player.grabbing = is_any(player.state, throwing, backkick, shoulder, uppunch);
    player.instakillmove = kills_on_contact(player);
}

void clear_animations(obj_player& player) {
    const actor_state state = player.state;
    if (state != ladder) player.hooked = false;
    // Rising clears it too, even in the three states that keep it, so each fall counts from 0.
    if (!is_any(state, jump, crouchjump, slap) || player.vsp < 0) player.fallinganimation = 0;
    if (!is_any(state, freefallland, normal, skid, jump)) player.facehurt = false;
    if (!is_any(state, normal, skid)) player.machslideAnim = false;
    if (!is_any(state, normal, ratmount)) player.idle = 0;
    if (!has(state, keeps_momentum)) player.momemtum = false;
    if (state != mach2) player.machpunchAnim = false;
    // fly() counts this down as well, so during a second jump or a high jump it loses two a frame.
    count_down(player.ladderbuffer);
    if (state != jump) player.stompAnim = false;
}

// Who falls out of the room is put back where it came in, behind a screen.
void rescue_the_lost(obj_player& player) {
    // Only a tube leads through the walls at the sides.
    const bool shot_out =
        player.state == tube && (player.x < -lost_beside || player.x > room::width() + lost_beside);
    // In a room 1080 high a player is lost below 1380, or above -800. The sides count only in a
    // tube.
    const bool lost = player.y > room::height() + lost_below || player.y < lost_above || shot_out;
    if (!lost || touches<obj_verticalhallway>(player) || player.journey.verticalhallway ||
        room::current() == custom_lvl_room || is_any(player.state, gameover, gotoplayer, titlescreen) ||
        room::changing() || instance_exists<obj_fadeout>())  // it will stand in another room
        return;
    player.x = player.journey.roomstartx;
    player.y = player.journey.roomstarty;
    player.hsp = 0;
    camera_shake(3, 3);
    if (player.state == ghostpossess) player.sprite_index = player.spr_ghostidle;
    // Set before choose_mask() and is_in_scene() run in this step, so both already judge the new
    // state, not the one in which the player fell.
    player.state = actor;
    hide(player);
    play_own(player, sfx_fallout, sfx_VIZUZ_fallout);
    auto& screen = instance_create<obj_technicaldifficulty>(player.x, player.y + 540);
    screen.playerid = player;
    screen.sprite = player.isrozudev ? spr_technicaldifficulty_rat
                                     : choose(spr_technicaldifficulty1, spr_technicaldifficulty2,
                                              spr_technicaldifficulty3);
    player.vsp = 10;
}

}  // namespace

// Where a player can't stand it stays low, whatever it does there.
void choose_mask(obj_player& player) {
    if (player.state == gotoplayer) {
        player.mask_index = spr_no_mask;
        return;
    }
    if (player.character == M && !player.isrozudev) {
        player.mask_index = spr_videzedad_mask;
        return;
    }
    // The standing mask has to be on before the test below, which asks whether the player fits
    // here with the mask it wears. With last frame's crouching mask it would seem to fit under a
    // low ceiling and stand up into it.
    player.mask_index = spr_player_mask;
    const bool ducks =
        scr_solid_player(player, player.x, player.y) || (player.character == Q && !player.isrozudev) ||
        has(player.state, low) || (player.state == bump && player.sprite_index == player.spr_tumbleend) ||
        shows(player, {spr_player_breakdancesuper, spr_player_barrelslipnslide, spr_player_barrelroll,
                       player.spr_bombpepintro, player.spr_knightpepthunder, spr_player_crouchshoot});
    if (ducks) player.mask_index = spr_crouchmask;
}

namespace {

bool is_in_scene(const obj_player& player) {
    return has(player.state, in_scene) ||
           shows(player, {player.spr_knightpepstart, player.spr_knightpepthunder}) ||
           in_secret_portal(player);
}

Memory<Ref<Instance>> arrows;

void hint_at_doors(obj_player& player) {
    if (can_use_something(player)) keep_effect<obj_uparrow>(player, arrows[player]);
}

void advance(obj_player& player) {
    // These three move by their bare speeds, through walls. As scr_collide_player() is skipped,
    // they get no gravity either, and grounded keeps its old value; the same goes for states that
    // stay put, which don't move at all.
    if (is_any(player.state, tube, gotoplayer, debugstate)) {
        player.x += player.hsp;
        player.y += player.vsp;
    } else if (!has(player.state, stays_put)) {
        scr_collide_player(player);
    }
}

}  // namespace

void obj_player::step() {
    obj_player& self = *this;
    // Has to come before the handler, which reads can_jump and the keys that are blanked here.
    begin(self);
    ride_on(self);
    // Looked up once: a state that the handler sets gets its own handler only in the next frame,
    // though the rules below already see it.
    if (const StateHandler handler = handler_of(state)) handler(self);

    apply_character(self);
    leave_trail_of_spins(self);
    notice_state_change(self);
    show_if_free(self);
    fade_rail_speed(self);
    forget_other_states(self);
    PlayerMemory::forget_other_moves(self);
    use_jetpack_pickup(self);
    refill_on_ground(self);
    stay_on_rat(self);
    end_launch(self);
    leave_blur(self);
    let_go_of_things(self);
    duck_in_boxes(self);
    count_pauses(self);
    right_itself(self);
    keep_auras(self);
    charge_up(self);
    arrive_hidden(self);
    claim_fightball(self);
    scr_playersounds(self);
    flicker_with_charge(self);
    end_special_moves(self);
    die_and_end(self);
    hold_on_to_the_grabbed(self);

    // cutscene is still last frame's answer here; is_in_scene() renews it further down.
    if (cutscene && state != gotoplayer) global.heattime = full_time;
    calm_down(self);
    // Replaces any grav that the handler has set before the player moves, so a state's gravity has
    // to be changed in gravity_of().
    grav = gravity_of(self);
    show_temper(self);
    // Tied to the first player, so that the combo is counted once a frame and not once for each
    // player.
    if (is_a<obj_player1>(self)) count_combo();
    age_presses(self);
    sparkle(self);
    end_ride(self);
    if (!inv_frames && !hurted && state != ghost) image_alpha = 1;

    judge_attack(self);
    // Starts the alarm only when it isn't running, so a flash that is set again meanwhile doesn't
    // last longer.
    if (flash && alarm[0] < 0) alarm[0] = flash_frames;
    clear_animations(self);
    leave_mach_trail(self);
    rescue_the_lost(self);
    // After the rescue, which may have moved the player, and before advance(), whose collisions
    // depend on the mask.
    choose_mask(self);
    cutscene = is_in_scene(self);
    hint_at_doors(self);
    keep_speed_lines(self);

    // Both run before the player moves, so a block that they clear away no longer stops it in this
    // frame.
    with<obj_ratblock>(scr_ratblock_destroy);
    scr_collide_destructibles();
    advance(self);

    if (state != comingoutdoor) image_blend = c_white;
    // Taken after all rules, for notice_state_change() in the next step.
    prevstate = state;
    prevsprite = sprite_index;
}

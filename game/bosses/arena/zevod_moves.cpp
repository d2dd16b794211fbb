// The Zevod's moves. Each ends in his normal state, or at a wall.

#include <algorithm>
#include <cmath>

#include "game/bosses/arena/zevod.h"
#include "game/bosses/framework/states.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/effects/shake.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// start_noise_attack turns current_attack into a state and sets the counters; from then on
// noise_moves runs one function per frame for that state. The functions hand over to each other: a
// charge becomes a dash, a dash a slide or a ride on the skateboard, a flight a spinning jump.
// Fields such as slidejump, slide, spin_count and skateboard_turns carry the plan across these
// changes, so they have to be right before the move begins. The bombs he leaves run by themselves,
// hopping or sliding until fuse, landing or touch destroys them, and being destroyed sets off the
// explosion.
SPRITE(spr_playerN_spinstart);
SPRITE(spr_playerN_spin);
SPRITE(spr_playerN_spinjumpstart);
SPRITE(spr_playerN_crouchslip);
SPRITE(spr_playerN_mach1);
SPRITE(spr_playerN_skateboard);
SPRITE(spr_playerN_skateboard_machslideboost);
SPRITE(spr_playerN_skateboardangry);
SPRITE(spr_playerN_noisebombthrow);
SPRITE(spr_playerN_noisebombkick);
SPRITE(spr_playerN_noisebomb);
SPRITE(spr_playerN_noisebombflash);
SPRITE(spr_playerN_noisebombland);
SPRITE(spr_playerN_noisebombslide);
SPRITE(spr_playerN_noisebombhitwall);
SPRITE(spr_playerN_jetpackangry);

// A plain dash starts at 15 and loses 0.35 a frame, so it is below slide_below after 15 frames, at
// 9.75.
constexpr double dash_speed = 15, air_dash_speed = 10, slide_below = 10, dash_slows = 0.35;
constexpr double spin_frames = 18;  // from one dash to the next
constexpr double turns_before_wall = 116;
constexpr double skateboard_speed = 18;
constexpr double near_for_spin = 200;

void crash(par_boss& boss) {
    bump_off(boss);
    camera_shake(3, 3);
}

// The dash, and what it becomes

void spin(obj_noisebossOLD& boss, double speed) {
    // Leaves slidejump, slide and spin_count alone, since a second dash or one in the air belongs
    // to the same plan.
    boss.begin(grabdash, spr_playerN_spin);
    boss.movespeed = speed;
}

void start_slide(obj_noisebossOLD& boss) {
    boss.begin(crouchslide, spr_playerN_crouchslip);
    boss.movespeed = dash_speed;
}

// speed is only the start. boss_noise_skateboard adds 0.5 a frame up to 18, which takes 36 frames
// from 0 and four from 16.
void mount(obj_noisebossOLD& boss, Sprite sprite, double speed) {
    boss.begin(skateboard, sprite);
    boss.movespeed = speed;
}

void turn_skateboard(obj_noisebossOLD& boss) {
    boss.begin(skateboardturn, spr_playerN_skateboard_machslideboost);
    boss.movespeed = 12;
}

void boss_noise_handstandjump(obj_noisebossOLD& boss) {
    const bool in_slidejump = boss.slidejump != obj_noisebossOLD::no_slidejump;
    boss.image_speed = 0.35;
    boss.hsp = boss.image_xscale * boss.movespeed;
    // Only a plain dash slows down; one through the air or onto the skateboard keeps its speed.
    if (!boss.spinskateboard && !in_slidejump) boss.movespeed = Approach(boss.movespeed, 0, dash_slows);
    if (boss.on_last_frame()) {
        boss.movespeed = 0;
        rest(boss);
        // The fall replaces the state that rest has just set, and falls tells boss_noise_jump to
        // start a slide on landing.
        if (in_slidejump) {
            boss.slidejump = obj_noisebossOLD::falls;
            boss.begin(jump, boss.fallspr);
            boss.movespeed = 6;
        }
    }
    // movespeed was cleared above on the last frame, so a dash that ran to its end slides too
    // instead of resting. While another dash is due the slide waits.
    if (boss.slide && boss.movespeed < slide_below && boss.spin_count <= 0) start_slide(boss);
    // With spin_count at 1 the second dash comes in the 18th frame, when the first has slowed from
    // 15 to 8.7. spin_buffer isn't refilled here; start_noise_attack does that for each attack.
    if ((boss.spin_count > 0 || boss.spinskateboard) && --boss.spin_buffer <= 0) {
        if (boss.spinskateboard)
            mount(boss, spr_playerN_skateboardangry, 16);
        else
            spin(boss, dash_speed);
        boss.spinskateboard = false;
        // Goes to -1 after he has mounted the skateboard, which the tests against zero treat like
        // 0.
        --boss.spin_count;
    }
    // Stands last, so that a wall overrides whatever was begun above.
    if (boss.wall_ahead()) bump_off(boss);
}

void boss_noise_crouchslide(obj_noisebossOLD& boss) {
    boss.image_speed = 0.35;
    boss.hsp = boss.image_xscale * boss.movespeed;
    boss.movespeed = Approach(boss.movespeed, 0, dash_slows);
    // Approach stops exactly at 0, so the comparison holds; from 15 that takes 43 frames.
    if (boss.movespeed == 0) {
        rest(boss);
        if (boss.slideskateboard) {
            boss.skateboard_turns = 1;
            mount(boss, spr_playerN_mach1, 0);
        }
    }
    // With the skateboard to follow he doesn't wait for the slide to end, but turns 116 pixels
    // before the wall instead of bumping into it.
    if (boss.slideskateboard && boss.wall_ahead(turns_before_wall)) {
        boss.skateboard_turns = 1;
        turn_skateboard(boss);
    }
    if (boss.wall_ahead()) bump_off(boss);
}

// A jump, from its top a dash through the air, and down into a slide
void boss_noise_jump(obj_noisebossOLD& boss) {
    boss.image_speed = 0.35;
    boss.hsp = boss.image_xscale * boss.movespeed;
    if (ended(boss, spr_playerN_jump)) show(boss, boss.fallspr);
    // slidejump stays at rises during the air dash: boss_noise_handstandjump needs it to keep the
    // speed and to end in a fall. slide is cleared, or a slide would take the place of that fall.
    if (boss.slidejump == obj_noisebossOLD::rises && boss.vsp >= 0) {
        boss.slide = false;
        spin(boss, air_dash_speed);
    }
    if (!boss.grounded || boss.vsp < 0) return;
    // Read before it is cleared. The slide has to begin after rest, which would otherwise end it
    // at once.
    const bool slides = boss.slidejump == obj_noisebossOLD::falls;
    boss.slidejump = obj_noisebossOLD::no_slidejump;
    rest(boss);
    if (slides) start_slide(boss);
}

// The skateboard. Only a wall stops it.

void boss_noise_skateboard(obj_noisebossOLD& boss) {
    boss.image_speed = 0.35;
    boss.hsp = boss.image_xscale * boss.movespeed;
    boss.movespeed = Approach(boss.movespeed, skateboard_speed, 0.5);
    // Asked before the crash, while there is still room to turn. With no turns left he drives on
    // until he hits the wall.
    if (boss.skateboard_turns > 0 && boss.wall_ahead(turns_before_wall)) return turn_skateboard(boss);
    if (boss.wall_ahead()) return crash(boss);
    if (ended(boss, spr_playerN_mach1)) boss.sprite_index = spr_playerN_skateboard;
}

void boss_noise_skateboardturn(obj_noisebossOLD& boss) {
    boss.image_speed = 0.35;
    boss.hsp = boss.image_xscale * boss.movespeed;
    boss.movespeed = Approach(boss.movespeed, 0, 0.4);
    if (!boss.on_last_frame()) return;
    // Counted when the turn is complete: with one turn he drives back the other way, and the next
    // wall stops him.
    --boss.skateboard_turns;
    boss.image_xscale *= -1;
    mount(boss, boss.is_angry() ? spr_playerN_skateboardangry : spr_playerN_skateboard,
          boss.is_angry() ? 15 : 12);
}

// Bombs

obj_noisebossbomb& leave_bomb(const obj_noisebossOLD& boss, double movespeed, double aside = 0) {
    auto& bomb = instance_create<obj_noisebossbomb>(boss.x + aside, boss.y);
    bomb.image_xscale = boss.image_xscale;
    bomb.movespeed = movespeed;
    // Moves the bomb one pixel at a time the way he faces, until it is free or 64 steps are done.
    // One that is stuck 10 pixels deep comes free after 10.
    for (int step = 0; step < 64 && scr_solid(bomb, bomb.x, bomb.y); ++step)  // he stood in a corner
        bomb.x += boss.image_xscale;
    return bomb;
}

void kick_bomb(const obj_noisebossOLD& boss) {
    auto& bomb = leave_bomb(boss, 10, 20);
    bomb.sprite_index = spr_playerN_noisebombslide;
    // Makes the bomb's step slide it along instead of letting it hop.
    bomb.kick = true;
}

void boss_noise_throwing(obj_noisebossOLD& boss) {
    constexpr double lets_go_on_frame = 4;
    // Throw and kick share this state and only the sprite tells them apart, so it must be begun
    // with one of those two.
    const bool kicks = boss.sprite_index == spr_playerN_noisebombkick;
    // At 0.2 a frame he needs 20 frames to reach picture 4, where he lets go; the rest runs
    // faster.
    boss.image_speed = boss.bombgone ? 0.35 : 0.2;  // he takes aim
    boss.hsp = boss.image_xscale * boss.movespeed;
    boss.movespeed = Approach(boss.movespeed, 0, 0.5);
    if (!boss.bombgone && boss.image_index >= lets_go_on_frame) {
        // Without this every later frame of the animation would leave another bomb.
        boss.bombgone = true;
        if (kicks)
            kick_bomb(boss);
        else
            leave_bomb(boss, 6);
    }
    if (!boss.on_last_frame()) return;
    boss.bombgone = false;
    rest(boss);
    // The next one is of the other kind. Angry, with bombcount at 1, he follows a throw with a
    // kick and then rests.
    if (boss.bombcount-- > 0)
        boss.begin(throwing, kicks ? spr_playerN_noisebombthrow : spr_playerN_noisebombkick);
}

// The pogo stick: each bounce is faster than the last.

void boss_noise_pogo(obj_noisebossOLD& boss) {
    constexpr double pushes_on_frame = 4, charged_above = 12, above_player = 64;
    const double fastest = boss.bombpogo ? 15 : 24;
    boss.image_speed = 0.35;
    boss.hsp = boss.image_xscale * boss.movespeed;
    // The first bounce gives him a speed of only 4, or 8 when angry; in the air anything below 6
    // is brought up to it.
    if (!boss.grounded && boss.movespeed < 6) boss.movespeed += 0.5;
    if (boss.wall_ahead()) boss.image_xscale *= -1;

    const bool bounces = shows(boss, {spr_playerN_pogobounce, spr_playerN_pogobouncemach});
    // A landing counts only while the bounce sprite isn't shown yet, so it is handled once. He
    // then stands until picture 4 pushes him off.
    if (boss.grounded && boss.vsp >= 0 && !bounces) {
        scr_soundeffect(sfx_pogobounce);
        show(boss, spr_playerN_pogobounce);
        boss.vsp = boss.movespeed = 0;
        boss.pogospeedprev = false;
        create_particle(boss.x, boss.y, particle_landcloud);
    } else if (bounces && !boss.pogospeedprev && boss.image_index >= pushes_on_frame) {
        boss.pogospeedprev = true;
        boss.vsp = boss.bombpogo ? -12 : -6;
        // The speeds run 4, 8, 12, 16, 20, 24, so the fourth bounce is the first above
        // charged_above; angry, with 8 and 16, it is the second. With bombs the limit of 15 still
        // lets him charge.
        boss.pogospeed = std::min(boss.pogospeed + (boss.is_angry() ? 8 : 4), fastest);
        boss.movespeed = boss.pogospeed;
        boss.pogochargeactive |= boss.pogospeed > charged_above;
    }
    // Leaving the bounce sprite is also what lets the next landing be noticed.
    if (boss.on_last_frame() && boss.pogospeedprev)
        boss.sprite_index = boss.pogochargeactive ? spr_playerN_pogofallmach : spr_playerN_pogofall;

    // Allows one bomb for each pass: after a drop he must get more than 64 pixels away from the
    // player before the next.
    if (boss.distance_across() > above_player) boss.bombpogoinst = false;
    if (boss.bombpogo && !boss.grounded && boss.vsp < 5 && !boss.bombpogoinst &&
        boss.distance_across() < above_player) {
        boss.bombpogoinst = true;
        leave_bomb(boss, 0).drop = true;
    }
    // The count goes on in the air and may run below zero, but he gets off only on the ground.
    if (--boss.pogo_buffer > 0 || !boss.grounded) return;
    boss.movespeed = boss.normal_spd;
    rest(boss);
}

// The jetpack

void start_spin_jump(obj_noisebossOLD& boss) {
    scr_soundeffect(sfx_jump);
    scr_soundeffect(sfx_doublejump);
    boss.begin(jetpackspin, spr_playerN_noisebombspinjump);
    boss.vsp = -15;
    boss.grounded = false;
    // The scale has to be set before the particle is created, so that the cloud points his way.
    particle_set_scale(particle_dashcloud, boss.image_xscale, 1);
    create_particle(boss.x, boss.y, particle_dashcloud);
}

// He winds up before he dashes, spins or drives off, and can be hit meanwhile.
void boss_noise_charge(obj_noisebossOLD& boss) {
    boss.hsp = 0;
    boss.image_speed = 0.35;
    if (!boss.on_last_frame()) return;
    // The sprite is asked first, as it marks the calm start on the skateboard. Angry, he winds up
    // with the spin sprite, dashes, and mounts out of the dash.
    if (boss.sprite_index == spr_playerN_mach1) return mount(boss, spr_playerN_skateboard, 0);
    if (boss.current_attack != jetpackspin) return spin(boss, dash_speed);
    boss.movespeed = 10;
    start_spin_jump(boss);
}

void boss_noise_jetpackstart(obj_noisebossOLD& boss) {
    boss.image_speed = 0.35;
    boss.hsp = boss.vsp = 0;
    if (!boss.on_last_frame()) return;
    boss.begin(jetpack, boss.is_angry() ? spr_playerN_jetpackangry : spr_playerN_jetpackboost);
    boss.movespeed = boss.is_angry() ? 20 : 15;
}

void boss_noise_jetpack(obj_noisebossOLD& boss) {
    boss.image_speed = 0.5;
    boss.hsp = boss.image_xscale * boss.movespeed;
    // Angry he sets off at 20 and is down to 15 after 50 frames.
    if (boss.movespeed > 15) boss.movespeed -= 0.1;
    // With the player 40 pixels below he sinks by 3, with the player 2 below by just 2, and so
    // meets the height exactly.
    boss.vsp = std::clamp(boss.target().y - boss.y, -3.0, 3.0);  // no further, or he would rattle
    if (boss.wall_ahead()) return crash(boss);
    if (boss.jetpackcancel && boss.distance_across() < near_for_spin) start_spin_jump(boss);
}

void boss_noise_jetpackspin(obj_noisebossOLD& boss) {
    constexpr double over_player = 16;
    const double gap = boss.distance_across() - over_player;
    const double move = gap > 0 ? boss.side_of_target() : 0;
    boss.image_speed = 0.35;
    // At 20 pixels from the player gap is 4, so he moves 4 even if movespeed is 10, and stays 16
    // away.
    boss.hsp = move * std::min(boss.movespeed, gap);  // or he would jerk along above a walker
    if (move == 0)
        boss.movespeed = Approach(boss.movespeed, 0, 0.1);
    else if (boss.movespeed < boss.normal_spd)
        boss.movespeed += 0.1;
    boss.face(sign(boss.hsp));
    if (!boss.grounded || boss.vsp < 0) return;
    boss.jetpackcancel = false;
    rest(boss);
    // Angry, jumpcount starts at 1 and gives one more jump. The test takes one off each time, so
    // it may end below zero until the next attack sets it.
    if (boss.jumpcount-- <= 0) return;
    boss.movespeed = 10;
    start_spin_jump(boss);
}

}  // namespace

// bombkick, bombpogo and jetpackcancel have no entry, because start_noise_attack turns them into
// throwing, pogo and jetpackstart. The normal state is decided in zevod.cpp, which asks its own
// table first.
const StateTable<obj_noisebossOLD> noise_moves{
    {charge, boss_noise_charge},
    {grabdash, boss_noise_handstandjump},
    {crouchslide, boss_noise_crouchslide},
    {jump, boss_noise_jump},
    {skateboard, boss_noise_skateboard},
    {skateboardturn, boss_noise_skateboardturn},
    {throwing, boss_noise_throwing},
    {pogo, boss_noise_pogo},
    {jetpackstart, boss_noise_jetpackstart},
    {jetpack, boss_noise_jetpack},
    {jetpackspin, boss_noise_jetpackspin},
};

// How each move begins. Angry, he dashes onto his skateboard, and most things happen twice.
void start_noise_attack(obj_noisebossOLD& boss) {
    const bool angry = boss.is_angry();
    boss.attack_begins();
    boss.face(boss.side_of_target());
    // The last move may have been cut short, so what it still had planned is cleared before the
    // new one is set up.
    boss.slidejump = obj_noisebossOLD::no_slidejump;
    boss.spinskateboard = false;
    boss.spin_count = 0;
    boss.spin_buffer = spin_frames;
    boss.bombcount = boss.jumpcount = angry ? 1 : 0;

    switch (boss.current_attack) {
        case grabdash:
            // True for 51 to 100, which is 50 of the 101 possible values.
            boss.slide = irandom_range(0, 100) > 50;
            boss.spin_count = angry ? 1 : 0;
            return boss.begin(charge, spr_playerN_spinstart);
        case skateboard:
        case skateboardturn:
            // Both attacks begin alike; the one turn is what sets skateboardturn apart.
            boss.skateboard_turns = boss.current_attack == skateboardturn ? 1 : 0;
            boss.slide = false;
            // Angry, the wind-up leads into a dash at a steady 15, and after 18 frames he mounts
            // at 16. slide is false so that the dash can't end in a slide first.
            boss.spinskateboard = angry;
            return boss.begin(charge, angry ? spr_playerN_spinstart : spr_playerN_mach1);
        case jump:
            boss.slidejump = obj_noisebossOLD::rises;
            // Stays set after his first angry jump, so later slides, also those out of a dash, end
            // on the skateboard too.
            boss.slideskateboard |= angry;
            boss.begin(jump, spr_playerN_jump);
            boss.movespeed = 6;
            boss.vsp = -11;
            boss.grounded = false;
            return;
        case throwing:
            return boss.begin(throwing, spr_playerN_noisebombthrow);
        case bombkick:
            return boss.begin(throwing, spr_playerN_noisebombkick);
        case pogo:
        case bombpogo:
            boss.bombpogo = boss.current_attack == bombpogo;
            boss.pogospeed = 0;
            boss.pogospeedprev = boss.pogochargeactive = false;
            // Gives 240, 300, 360, 420 or 480 frames.
            boss.pogo_buffer = 240 + 60 * irandom_range(0, 4);
            return boss.begin(pogo, spr_playerN_pogofall);
        case jetpackspin:
            return boss.begin(charge, spr_playerN_spinjumpstart);
        // For jetpackstart and jetpackcancel. Only with the flag set does the flight break off
        // into a spinning jump near the player.
        default:
            boss.jetpackcancel = boss.current_attack == jetpackcancel;
            if (!boss.jetpackcancel) boss.jumpcount = 0;
            boss.movespeed = 0;
            return boss.begin(jetpackstart, spr_playerN_jetpackstart);
    }
}

// His bombs

obj_noisebossbomb::obj_noisebossbomb() {
    drawn_as(*this, spr_playerN_noisebomb, -10);
    mask_index = spr_player_mask;
}

void obj_noisebossbomb::hop() {
    constexpr int flashes_below = 60;
    // Taken before the sprite changes below, so the frame in which a bounce begins doesn't burn
    // the fuse yet.
    const bool in_air = shows(*this, {spr_playerN_noisebomb, spr_playerN_noisebombflash});
    const auto bounce = [&] {
        show(*this, spr_playerN_noisebomb);
        vsp = -5;
        movespeed = 6;
    };
    // A bomb that was kicked before still has the mask of its slide.
    mask_index = spr_player_mask;
    if (scr_solid(*this, x + image_xscale, y)) image_xscale *= -1;
    if (ended(*this, spr_playerN_noisebombland)) bounce();
    if (ended(*this, spr_playerN_noisebombhitwall)) show(*this, spr_playerN_noisebomb);
    // From 120 the fuse loses one for each frame in the air, so the flashing begins at 59.
    if (in_air && --countdown < flashes_below) sprite_index = spr_playerN_noisebombflash;
    // Right after a bounce vsp is -5, and without the test for falling the bomb would land again
    // at once.
    if (grounded && vsp > 0 && sprite_index != spr_playerN_noisebombland) {
        movespeed = 0;
        show(*this, spr_playerN_noisebombland);
    }
}

void obj_noisebossbomb::step() {
    hsp = image_xscale * movespeed;
    // While it slides hop isn't called, so the fuse stands still; it burns on once a wall has
    // ended the slide.
    if (kick) {
        mask_index = spr_crouchmask;
        if (scr_solid(*this, x + hsp, y)) {
            show(*this, spr_playerN_noisebombhitwall);
            kick = false;
            hsp = 0;
        }
    } else {
        hop();
    }
    // Returns at once, so that a destroyed bomb isn't moved any more.
    if (countdown <= 0 || (drop && grounded)) return instance_destroy(*this);
    scr_collide(*this);
}

// Fuse, landing and touch all lead here, so none of them has to make the explosion itself.
void obj_noisebossbomb::destroyed() { instance_create<obj_dynamiteexplosion_boss>(x, y).dmg = 50; }

const OnTouch<obj_noisebossbomb, obj_player> goes_off([](obj_noisebossbomb& bomb, obj_player&) {
    instance_destroy(bomb);
});

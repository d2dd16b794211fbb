/*
 * Throws players about: up or down by super springs, back by side springs, and upwards by
 * mushrooms, tomato blocks, planks and balloons. Most of it starts in a touch handler, which
 * checks that the player is within reach, sets his speed and then moves him into a state that lets
 * the flight go on. Blocks and planks are stood on rather than touched, so they look one pixel
 * above themselves in step(). Sprites double as memory: a spring showing its active picture has
 * just been used.
 */
#include "game/level_objects/springs.h"

#include "game/combat/attacks.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/explosives.h"
#include "game/level_objects/hands.h"
#include "game/level_objects/ice.h"
#include "game/level_objects/launchers.h"
#include "game/level_objects/sounds.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/states.h"
#include "game/transformations/forms.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

constexpr double throw_up = -10, throw_down = 10;
constexpr double bang_above = 20, bubbles_below = 40, hand_above = 60;
constexpr double high_bounce = -14, low_bounce = -11;
constexpr double balloon_away = 100, ride_frames = 250;
constexpr double out_of_sight = -100;
constexpr double turned_frames = 20;

bool is_in_factory() {
    return is_room_of(room::current(), "industrial") || is_room_of(room::current(), "industrialsecret");
}

// Too heavy, or too hot, to be thrown: these forms end here.
void break_form(const obj_player& player) {
    // Each of the six pieces shows a frame of its own, 0 to 5, so together they make up the
    // armour.
    if (is_any(player.state, knightpep, knightpepattack, knightpepslopes))
        for (int piece = 0; piece < 6; ++piece)
            instance_create<obj_knightdebris>(player.x, player.y).image_index = piece;
    if (player.state == bombpep) instance_create<obj_bombexplosion>(player.x, player.y);
}

bool turns_back(const obj_player& player) {
    return shows(player, {player.spr_mach3boost, player.spr_machslideboost});
}

// Otherwise the turn lasts until one lands.
void end_turn_in_air(obj_player& player) {
    if (player.state != skid) return;
    // The player still faces the old way while these pictures show. Leaving skid early would lose
    // the turn, so it is finished here.
    if (turns_back(player) || shows(player, {spr_player_machslideboostfall, spr_player_machslideboost3fall}))
        player.xscale = -player.xscale;
    player.state = jump;
}

}  // namespace

// The super spring

void obj_superspring::room_start() {
    if (image_yscale == -1) {
        idlespr = spr_bottle_idle;
        activatespr = spr_bottle_activate;
    }
    // Comes second and wins: an upside-down spring in the factory is a robot spring, not a bottle,
    // and so makes no bubbles.
    if (is_in_factory()) {
        idlespr = spr_robotspring;
        activatespr = spr_robotspring_active;
    }
    sprite_index = idlespr;
}

void obj_superspring::step() {
    if (use_collision) scr_collide(*this);
    image_alpha = touches<obj_iceblock_breakable>(*this) ? 0.5 : 1;
}

void obj_superspring::animation_end() {
    if (sprite_index == activatespr) sprite_index = idlespr;
}

void obj_superspring::throw_off(obj_player& player) {
    // Has to be first, since it goes by the state that is overwritten further down.
    break_form(player);
    face_the_way_it_flies(player);
    // Centred on the spring, which may put him into a wall. Lifting is tried before pushing him
    // out sideways.
    player.x = x;
    lift_out_of_wall(player);
    push_out_of_wall(player);  // beside one that is higher than that
    // Exactly 1 throws up; with any other scale he is slammed down.
    if (image_yscale == 1) {
        instance_create<obj_bangeffect>(player.x, player.y - bang_above);
        player.sprite_index = player.spr_superspringplayer;
        player.state = sjump;
        player.vsp = throw_up;
    } else {
        player.state = bodyslam;
        player.vsp = throw_down;
        player.sprite_index = player.spr_rockethitwall;
    }
    if (activatespr == spr_bottle_activate)
        for (int bubble = 0; bubble < 5; ++bubble) instance_create<obj_bubbles>(x, y + bubbles_below);
    auto& lines = instance_create<obj_speedlinesup>(player.x, player.y);
    lines.playerid = player;
    lines.image_yscale = image_yscale;
    // Asked before show() changes the sprite. Who is thrown while the spring still moves makes no
    // second sound.
    if (sprite_index != activatespr) scr_soundeffect(sfx_spring);
    show(*this, activatespr);
}

const OnTouch<obj_superspring, obj_player> jump_on([](obj_superspring& spring, obj_player& player) {
    // A player on his way up is in sjump already, so the spring doesn't throw him again while they
    // still overlap.
    if (is_within_reach(player) && !is_any(player.state, sjump, actor)) spring.throw_off(player);
});

// The side spring

namespace {

// Two springs, or one and a launcher, would send them to and fro for ever. With down held they run on into
// the wall behind the spring, which ends it.
bool refuses_to_turn(const obj_player& player) {
    // Only with down held, and only in moves that would otherwise keep rolling between two
    // springs.
    return player.key_down &&
           (player.sprite_index == player.spr_tumble ||
            is_any(player.state, bombpepside, motorcycle, slipnslide, cheeseball, knightpepslopes));
}

}  // namespace

const OnTouch<obj_sidesuperspring, obj_player> run_against([](obj_sidesuperspring& spring,
                                                              obj_player& player) {
    if (!has(player.state, turned_by_springs) || refuses_to_turn(player)) return;
    // Who already faces the way the spring points isn't thrown or heard; the spring just moves.
    if (player.xscale != sign(spring.image_xscale)) {
        // May decline, and then neither the player nor the spring changes.
        if (!throws_back(player, spring)) return;
        scr_soundeffect(sfx_spring);
        player.launched = true;  // or who still holds the old direction would turn right back
        player.launch_buffer = turned_frames;
    }
    player.xscale = sign(spring.image_xscale);
    show(spring, spr_sidespringblock_bounce);
});

const OnTouch<obj_sidesuperspring, obj_cheeseball> roll_against([](obj_sidesuperspring& spring,
                                                                   obj_cheeseball& ball) {
    ball.image_xscale = spring.image_xscale;
    show(spring, spr_sidespringblock_bounce);
});

void obj_sidesuperspring::animation_end() { sprite_index = spr_sidespringblock_idle; }

// The fake spring

void obj_fakesuperspring::step() { scr_collide(*this); }

void obj_fakesuperspring::destroyed() { instance_create<obj_bangeffect>(x, y - bang_above); }

const OnTouch<obj_fakesuperspring, obj_player> step_into_trap([](obj_fakesuperspring& spring,
                                                                 obj_player& player) {
    if (!is_within_reach(player)) return;
    auto& hand = instance_create<obj_grabbiehand>(spring.x, spring.y - hand_above);
    // Set before seize(), so the hand is already marked as fake when it takes hold.
    hand.fake = true;
    hand.seize(player);
    // Leads to destroyed(), which adds the bang.
    instance_destroy(spring);
});

// The mushroom

void obj_mushroom::animation_end() {
    sprite_index = spr_bigmushroom;
    // One flag for each of the two players, cleared together once the bounce has played out.
    has_thrown = {};
}

const OnTouch<obj_mushroom, obj_player> bounce_off_mushroom([](obj_mushroom& mushroom, obj_player& player) {
    // A reference, so setting it below marks the mushroom itself. Without the mark he would be
    // thrown anew in every frame of the touch.
    bool& thrown = mushroom.has_thrown[is_a<obj_player2>(player)];
    if (player.cutscene || !is_within_reach(player) || thrown || is_any(player.state, bodyslam, freefallprep))
        return;
    thrown = true;
    player.jumpstop = true;
    // Before the picture is chosen: a skid becomes a jump here, and so gets the falling picture
    // below along with the other jumps.
    end_turn_in_air(player);
    if (player.state == normal) player.state = jump;
    if (player.state == climbwall) player.state = mach2;
    show(mushroom, spr_bigmushroom_bounce);
    scr_soundeffect(sfx_bounce);
    if (player.state == jump) show(player, player.spr_machfreefall);
    player.vsp = high_bounce;
    // Last, because it replaces the state and picture chosen above.
    if (player.isrozudev) {
        show(player, player.brick ? spr_player_ratmountmushroombounce : spr_lonerozudev_jumpstart);
        player.jumpAnim = true;
        player.state = ratmountjump;
        player.movespeed = player.hsp;
    }
});

// Blocks and planks

namespace {

// Some moves last until one lands, which nobody does here.
void end_flight(obj_player& player) {
    // Who crouches gets up only if down is released and there is room; otherwise he bounces as he
    // is.
    const bool stands_up =
        is_any(player.state, crouch, crouchjump) && !player.key_down && can_stand_up(player);
    // The knight drops his bump and goes back to his plain form, since he won't land to end it.
    if (player.state == knightpepbump) {
        player.state = knightpep;
        player.hurted = false;
    } else if (player.state == ratmountladder || (player.state == ratmountgroundpound && !player.brick)) {
        player.state = ratmount;
    } else if (stands_up || is_any(player.state, normal, bump, slipbanan, ladder)) {
        player.state = jump;  // a walk would cut the rise short, and a ladder would hold him
        show(player, player.spr_machfreefall);
    }
    end_blow_in_air(player);
}

bool flies_straight(const obj_player& player) {
    return is_any(player.state, rocket, rocketslide) || player.sprite_index == spr_playerN_jetpackslide ||
           (player.character == Character::N_POGO && player.state == mach3) ||
           (player.character == Character::TF && player.state == grabdash);
}

// Who trembles from a blow, taunts, drives somebody into the ground or flies straight ahead, bounces once
// that is over.
bool is_free_to_bounce(const obj_player& player) {
    return is_within_reach(player) && !is_any(player.state, hitstop, taunting, piledriver) &&
           !flies_straight(player);
}

void bounce(obj_player& player, double vsp) {
    // The speed is set first, and end_flight() then changes the state to fit the rise.
    player.vsp = vsp;
    if (!player.key_jump2) player.jumpstop = true;  // or the first bounce would end at once
    scr_soundeffect(sfx_bounce);
    end_flight(player);
}

}  // namespace

void obj_tomatoblock::step() {
    with_met<obj_player>(*this, x, y - 1, [&](obj_player& player) {
        // Unlike the plank it doesn't ask for a fall, so walking onto it is enough. Who is in the
        // middle of a turn is left to finish it.
        if (!is_free_to_bounce(player) || turns_back(player)) return;
        bounce(player, low_bounce);
        show(*this, spr_tomatoblock);
        image_speed = 0.35;
    });
}

// Stops on the first frame, so each bounce plays the picture once.
void obj_tomatoblock::animation_end() { image_speed = image_index = 0; }

void obj_bounceplank::step() {
    with_met<obj_player>(*this, x, y - 1, [&](obj_player& player) {
        // Only who comes down is thrown. With a vsp of 0 one can stand on it.
        if (player.vsp > 0 && is_free_to_bounce(player)) bounce(player, high_bounce);
    });
}

// Balloons

void obj_balloon::step() {
    if (respawn > 0) --respawn;
    // An unbroken balloon stops here too. After a burst, 100 drops to 0 in the 100th step, and the
    // balloon returns in that same step.
    if (respawn > 0 || visible) return;
    visible = true;
    x = xstart;
    y = ystart;
}

void obj_balloon::burst() {
    // Cloud first: a few lines down the position is gone.
    create_particle(x, y, particle_burstcloud);
    scr_soundeffect(sfx_balloonpop);
    visible = false;
    // Moved away as well as hidden, since an invisible balloon could still be touched.
    x = y = out_of_sight;
    respawn = balloon_away;
}

const OnTouch<obj_balloon, obj_player> burst_balloon([](obj_balloon& balloon, obj_player& player) {
    if (!is_within_reach(player)) return;
    balloon.burst();
    player.vsp = high_bounce;
    player.jumpstop = true;
    end_turn_in_air(player);  // two balloons side by side keep somebody in the air for good
    // The lift above is for everybody. Other moves keep their state and picture and are merely
    // carried up.
    if (!is_any(player.state, normal, jump, climbwall)) return;  // a walk would cut the rise short
    player.sprite_index = player.spr_machfreefall;
    player.state = jump;
});

void obj_balloongrabbable::step() {
    // Stays in its place while away, so active has to tell whether it can be grabbed. After 100
    // steps of counting it comes back in the next.
    if (cooldown > 0) {
        --cooldown;
        active = false;
    } else if (!active) {
        active = true;
        create_particle(x, y, particle_genericpoof);
    }
    visible = active;
}

const OnTouch<obj_balloongrabbable, obj_player> grab_balloon([](obj_balloongrabbable& balloon,
                                                                obj_player& player) {
    // Whoever has isrozudev set needs the brick to take hold.
    if (!balloon.active || !is_within_reach(player) || (player.isrozudev && !player.brick)) return;
    // Written in full because the parameter balloon hides the state of the same name.
    player.state = player.isrozudev ? ratmountballoon : actor_state::balloon;
    player.movespeed = player.hsp;
    player.balloonbuffer = ride_frames;
    // Cleared at once rather than in step(), so a second player can't grab it in the same frame.
    balloon.active = balloon.visible = false;
    balloon.cooldown = balloon_away;
});

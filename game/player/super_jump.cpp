// The super jump: charged out of a run at full speed with up held, let go, and up until there is a ceiling

#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"
#include "game/player/player_collision.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/player/states.h"
#include "game/progression/secret_portals.h"
#include "runtime/collision.h"

using enum Character;
using enum actor_state;

namespace {

constexpr double charge_brakes = 1, charge_walk = 2;
constexpr double speedup = 0.1;  // it rises faster and faster, and the frame driver sets the speed back
constexpr double drift = 3;      // of the N_POGO character

// Out of the rise into a run, if the character can
constexpr double cancel_hop = -4, full_cancel_speed = 13;  // P and N, after a moment in the air
constexpr double slow_cancel_speed = 10;                   // V and W
constexpr double fast_cancel_speed = 12;                   // TF and Q
constexpr double boost_speed = 12;                         // N_POGO

constexpr double trail_pause = 5;
constexpr double enemies_hop = -7;
constexpr int drops_at_frame = 6;  // of the ceiling's animation

void launch(obj_player& player) {
    scr_soundeffect(sfx_superjumprelease);
    instance_create<obj_explosioneffect>(player.x, player.y);
    show(player, player.spr_superjump);
    player.state = sjump;
}

// The charge

bool is_charged(const obj_player& player) {
    // These three poses mean that the preparation is over: only with one of them can letting go of
    // up launch him.
    return shows(player,
                 {player.spr_superjumppreplight, player.spr_superjumpright, player.spr_superjumpleft});
}

// Right and left are meant from where he looks: the charge never turns him, so holding against
// xscale walks him backwards in the "left" pose.
Sprite charged_pose(const obj_player& player) {
    const double held = held_direction(player);
    if (held == 0) return player.spr_superjumppreplight;
    return held == player.xscale ? player.spr_superjumpright : player.spr_superjumpleft;
}

// While the preparation shows, he slides on the way he looks and loses 1 of his speed per frame.
// After that the held direction moves him, at a steady 2.
void charge(obj_player& player) {
    const bool starts = player.sprite_index == player.spr_superjumpprep;
    player.move = starts ? double(player.xscale) : held_direction(player);
    player.hsp = player.move * player.movespeed + rail_carry(player);
    // hsp is already set, so the braking shows one frame later: entered at 12, he moves 12 in this
    // frame and 11 in the next.
    if (starts) player.movespeed = Approach(player.movespeed, 0, charge_brakes);

    // This stands before the test for the charged poses, so if up is already released when the
    // preparation ends, he takes off in that same frame.
    if (ended(player, player.spr_superjumpprep)) player.sprite_index = player.spr_superjumppreplight;
    if (is_charged(player)) {
        player.movespeed = charge_walk;
        player.sprite_index = charged_pose(player);
        // In the air or under a low ceiling the charge is kept, even with up released, until he is
        // grounded and has room to stand.
        if (!player.key_up && player.grounded && can_stand_up(player)) launch(player);
    }
    player.image_speed = 0.35;
}

// The sprite he enters with decides how this ends: the jetpack's start leads into a run at 12, the
// usual preparation into the rise. Up is not asked for, and he stands still meanwhile.
void charge_jetpack(obj_player& player) {
    player.move = player.xscale;
    player.hsp = player.vsp = player.rocketvsp = 0;
    player.pogochargeactive = false;
    player.pogocharge = 100;
    if (ended(player, spr_playerN_jetpackstart)) {
        player.sprite_index = spr_playerN_jetpackboost;
        player.state = mach3;
        player.movespeed = boost_speed;
        leave_effect(player, kind_of<obj_jumpdust>);
    } else if (ended(player, player.spr_superjumpprep)) {
        launch(player);
    }
    player.image_speed = player.sprite_index == spr_playerN_jetpackstart ? 0.5 : 0.3;
}

void scr_player_Sjumpprep(obj_player& player) {
    if (player.character == N_POGO)
        charge_jetpack(player);
    else
        charge(player);
    // The kept handle stops the sound from being started anew in each frame; once it has played
    // out, it begins again.
    if (!audio::playing(player.superjumpholdsnd)) {
        player.superjumpholdsnd = audio::play(sfx_superjumphold);
        sfx_gain(player.superjumpholdsnd);
    }
}

// The rise

bool is_launched_by_spring(const obj_player& player) {
    return player.sprite_index == player.spr_superspringplayer;
}

// A throw by a spring can't be cancelled, and a cancel that has begun can't be begun again, which
// would hold the player in the air for longer.
bool can_cancel(const obj_player& player) {
    return player.key_attack2 && !is_launched_by_spring(player) &&
           player.sprite_index != player.spr_Sjumpcancelstart;
}

// The speed is imposed only while one of the two rising sprites shows. In any other pose vsp is
// left alone, which lets the cancel hang still.
void rise(obj_player& player) {
    // The M character is too heavy: it gets no further than a spring throws it.
    if (shows(player, {player.spr_superjump, player.spr_superspringplayer}) && player.character != M)
        player.vsp = player.sjumpvsp;
    // Up is negative: ten frames make the rise one pixel per frame faster.
    player.sjumpvsp -= speedup;
}

// Destructible blocks overhead are no ceiling: the rise has the butts trait and breaks them, so it
// must not end below them.
bool hits_ceiling(const obj_player& player) {
    return scr_solid(player, player.x, player.y - 1) && !meets<obj_destructibles>(player, 0, -1);
}

void hit_ceiling(obj_player& player) {
    player.pizzapepper = 0;
    if (shows(player, {player.spr_superjump, player.spr_superspringplayer}))
        player.sprite_index = player.spr_superjumpland;
    if (player.character == N_POGO) player.pogochargeactive = true;
    camera_shake(10, 30);
    shake_enemies([](obj_baddie& enemy) {
        enemy.image_index = 0;
        enemy.vsp = enemies_hop;
    });
    play_own(player, sfx_groundpound, sfx_VIZUZ_groundpound);
    player.image_index = 0;
    player.state = sjumpland;
}

// For those who cancel without hanging first. It doesn't turn the player: scr_player_Sjump has
// already set xscale from the held direction, and the run goes that way.
void dash_away(obj_player& player, Sprite sprite, double movespeed, actor_state run) {
    show(player, sprite);
    player.movespeed = movespeed;
    player.state = run;
    player.flash = 1;
    leave_effect(player, kind_of<obj_jumpdust>);
}

// The second half of the cancel of P and N. The state stays sjump while the start sprite plays,
// with the fall stopped in each frame; on its last frame he hops off at -4 into a run of 13.
void hang_and_cancel(obj_player& player) {
    if (player.sprite_index != player.spr_Sjumpcancelstart) return;
    player.vsp = 0;
    // He may still turn until the hang is over, and the run starts the way he looks then.
    if (player.move != 0) player.xscale = player.move;
    if (!player.on_last_frame()) return;
    show(player, player.spr_Sjumpcancel);
    player.state = mach3;
    player.movespeed = full_cancel_speed;
    player.vsp = cancel_hop;
    player.jumpstop = true;
    player.flash = 1;
    auto& lines = instance_create<obj_crazyruneffect>(player.x, player.y);
    lines.playerid = player;
    lines.image_xscale = player.xscale;
}

// Sideways movement in the rise is only for this character. As hsp is zeroed at the start of each
// frame, it goes straight up again as soon as no direction is held.
void steer_with_jetpack(obj_player& player) {
    if (player.character != N_POGO || is_launched_by_spring(player)) return;
    if (player.key_attack2) {
        ignite_jetpack(player);
        player.sprite_index = spr_playerN_jetpackstart;  // forward, also with up held
    }
    if (player.move != 0) player.hsp = drift * player.move;
}

void leave_trail(obj_player& player) {
    if (touches<obj_secretportal>(player)) return;
    leave_blue_trail(player, trail_pause);
    // One cloud at a time: while superslamcloudid holds one, no other is made. The cancel's poses
    // get none.
    if (player.superslamcloudid || shows(player, {player.spr_Sjumpcancel, player.spr_Sjumpcancelstart}))
        return;
    keep_effect<obj_superslamcloud>(player, player.superslamcloudid);
    player.superslamcloudid->image_yscale = -1;
}

// The steps build on each other: the rise sets the speed, the ceiling and the cancels may change
// state and sprite, and the later steps look at what those left. Collision comes last, with the
// final speeds.
void scr_player_Sjump(obj_player& player) {
    player.hsp = player.mach2 = 0;
    player.jumpAnim = true;
    player.landAnim = player.crouchAnim = false;
    rise(player);

    if (hits_ceiling(player))
        hit_ceiling(player);
    else if (is_any(player.character, P, N) && can_cancel(player))
        show(player, player.spr_Sjumpcancelstart);
    // This has to come before dash_away, which runs off the way he looks. Someone thrown by a
    // spring can't turn.
    if (!is_launched_by_spring(player)) {
        player.move = held_direction(player);
        if (player.move != 0) player.xscale = player.move;
    }
    // Not an else of the ceiling test: V, W, TF and Q who cancel in the very frame they hit the
    // ceiling still get away, as the later state wins.
    if (is_any(player.character, V, W) && can_cancel(player))
        dash_away(player, player.spr_mach2jump, slow_cancel_speed, mach2);
    if (is_any(player.character, TF, Q) && can_cancel(player))
        dash_away(player, player.spr_dashpadmach, fast_cancel_speed, mach3);
    hang_and_cancel(player);
    steer_with_jetpack(player);

    // Whoever comes down again without having met a ceiling lands like after any jump.
    if (player.state == sjump && player.vsp > 0) {
        // The test for sjump spares whoever has just cancelled or hit the ceiling. It is mainly
        // for M, whose speed rise doesn't renew.
        show(player, player.spr_fall);
        player.state = jump;
        player.jumpAnim = false;
    }
    player.image_speed = 0.5;
    leave_trail(player);
    scr_collide_player(player);
}

// Pressed against the ceiling

void scr_player_Sjumpland(obj_player& player) {
    player.jumpAnim = true;
    player.landAnim = player.crouchAnim = false;
    // Zeroed in each frame, so that he sticks to the ceiling until the animation lets him drop.
    player.movespeed = player.mach2 = player.hsp = player.vsp = 0;
    // image_index moves in fractions, so it is cut to a whole number: 6.35 counts as 6.
    if (int(player.image_index) == drops_at_frame) {
        player.sprite_index = player.spr_machfreefall;
        player.state = jump;
        player.jumpAnim = false;
    }
}

// The charge is low, so it can go on where he couldn't stand; charge itself holds back the launch
// there.
const PlayerState states[] = {
    {sjumpprep, scr_player_Sjumpprep, low},
    {sjump, scr_player_Sjump, kills | attacks | leaves_trail | butts | stays_put},
    {sjumpland, scr_player_Sjumpland},
};

}  // namespace

/*
 * Each device waits for a player to touch it or come close, checks that he may be taken, and then
 * writes his state, speed, facing and sprite; what follows is up to the code of that state. The
 * devices differ in how they avoid taking the same player again at once: bumpers count their
 * throws, the trash can, grave and donkey count down frames, and the chainsaw keeps a list of who
 * is on it. Where a player is moved, he is put in place first and then shifted out of walls.
 */
#include "game/level_objects/launchers.h"

#include <algorithm>
#include <cmath>

#include "game/combat/hit_stop.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/level_objects/sounds.h"
#include "game/player/memory.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/transformations/forms.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

constexpr double launch_speed = 14;

// The pinball launcher
constexpr double above_launcher = 45;
// Each direction gets this many pixels of its own.
constexpr int way_out = 46;  // pixels, first ahead and then up
constexpr int throws_each = 2;

Memory<std::vector<InstanceId>> thrown_by{tumble};

// The trash can
constexpr double held_above[] = {56, 53, 48, 44, 44, 40};  // by its frame
constexpr int flings_at = 10;
constexpr double fling_speed = -25, trash_rests = 30;

// The ramp
constexpr double ramp_reach = 16;
constexpr double highest_running = 10, highest_otherwise = 4;  // pixels below its origin
constexpr double ramp_jump = -12, ramp_frames = 16;

constexpr double grave_jump = -11, surf_speed = 13, grave_rests = 50;

constexpr double saw_frames = 5;

constexpr double kick_up = -11, kick_speed = 10, behind_donkey = 35, donkey_rests = 100;

void count_down(double& frames) {
    if (frames > 0) --frames;
}

bool can_be_kicked(const obj_player& player, double direction) {
    if (!is_within_reach(player) || !scr_transformationcheck(player)) return false;
    // A player who already tumbles the way the launcher faces counts as busy and isn't kicked
    // again. One who tumbles toward it can be turned back. The sprites listed below override this
    // and make him fair game anyway.
    const bool busy = (player.state == bump && player.sprite_index == player.spr_catched) ||
                      (player.state == tumble && player.xscale == direction) || player.state == taunting;
    return !busy || shows(player, {player.spr_Sjumpcancelland, player.spr_Sjumpcancelslide,
                                   player.spr_machroll, player.spr_backslide, player.spr_backslideland});
}

}  // namespace

// The pinball launcher

void obj_pinballlauncher::step() {
    if (ended(*this, spr_goblinbot_kick)) sprite_index = spr_goblinbot;
    if (use_collision) scr_collide(*this);
}

bool throws_back(obj_player& player, const Instance& bumper) {
    // Only throws that turn a tumbling player are counted. The kick that starts the tumble passes
    // here without being noted.
    if (player.state != tumble || player.sprite_index != player.spr_tumble) return true;
    auto& bumpers = thrown_by[player];
    // The list holds a bumper once for each throw: with its id in it twice, the third try is
    // refused, while other bumpers keep their own count.
    if (std::ranges::count(bumpers, bumper.id()) >= throws_each) return false;
    bumpers.push_back(bumper.id());
    return true;
}

void kick_into_tumble(obj_player& player, Instance& launcher, Sprite kick) {
    const double direction = sign(launcher.image_xscale);
    // throws_back notes the throw as it answers, so it has to be asked last. Asked first, it would
    // use up throws on players who can't be kicked.
    if (!can_be_kicked(player, direction) || !throws_back(player, launcher)) return;
    player.state = tumble;
    player.xscale = direction;
    // Set before the wall tests below, which should work with the shape that he tumbles in.
    player.mask_index = spr_crouchmask;
    player.movespeed = launch_speed;
    player.vsp = 0;
    player.sprite_index = player.spr_tumble;
    show(launcher, kick);

    player.y = launcher.y - above_launcher;
    if (touches<obj_platform>(player)) player.y -= 1;
    // First looks for room ahead, up to 46 pixels, and only then upward from where that ended. In
    // free space neither loop moves him.
    for (int left = way_out; left > 0 && scr_solid(player, player.x, player.y); --left) player.x += direction;
    for (int left = way_out; left > 0 && scr_solid(player, player.x, player.y); --left) player.y -= 1;
}

const OnTouch<obj_pinballlauncher, obj_player> kicks([](obj_pinballlauncher& launcher, obj_player& player) {
    kick_into_tumble(player, launcher, spr_goblinbot_kick);
});

// The trash can

void obj_trash::step() {
    image_speed = 0.35;
    count_down(trashbuffer);
    if (state == normal && trashbuffer <= 0)
        with_met<obj_player>(*this, x, y, [&](obj_player& player) {
            // The state is tested again for each player, since swallow changes it: of two who
            // touch the can in the same frame, only the first gets in.
            if (state == normal && player.state != trashstart && is_within_reach(player)) swallow(player);
        });
    else if (state == trashstart)
        hold_and_fling();
    scr_collide(*this);
}

void obj_trash::swallow(obj_player& player) {
    player.state = trashstart;
    show(player, spr_player_trashstart);
    player.xscale = image_xscale;
    shot = false;
    // The can finds its player again through this reference. hold_and_fling also checks his state,
    // so a player whom something else took out of trashstart is left alone.
    playerid = player;
    state = trashstart;
    show(*this, spr_trash_flingstart);
}

void obj_trash::hold_and_fling() {
    obj_player* player = playerid.get();
    // Cuts off the fraction, so 3.7 is frame 3 and holds him 44 pixels up. Frames past the end of
    // the table use its last value, 40.
    const auto frame = std::size_t(image_index);
    if (player && player->state == trashstart) {
        if (player->on_last_frame()) player->image_index -= 2;  // its last frames repeat
        player->hsp = player->vsp = 0;
        player->x = x;
        player->y = y - held_above[std::min(frame, std::size(held_above) - 1)];
        if (frame >= flings_at && !shot) {
            shot = true;
            // Drops the lift of the holding pose, so that he starts from the can's own height.
            player->y = y;
            show(*player, spr_player_trashjump);
            player->movespeed = 0;
            player->state = trashjump;
            player->vsp = fling_speed;
            scr_soundeffect(sfx_trash);
        }
    }
    // Reached even when the player has gone: the can plays its animation to the end before it
    // opens again, and then rests for 30 frames.
    if (!on_last_frame()) return;
    sprite_index = spr_trash;
    state = normal;
    trashbuffer = trash_rests;
}

// The ramp

void obj_ramp::room_start() { used = remembers(global.saveroom, *this); }

void obj_ramp::step() {
    // Looks 16 pixels above the ramp. With the ramp at y 200, a player in mach3 is thrown from y
    // 210 or higher up, and others from 204. He also has to face the way the ramp does.
    with_met<obj_player>(*this, x, y - ramp_reach, [&](obj_player& player) {
        const double highest = player.state == mach3 ? highest_running : highest_otherwise;
        if (!is_any(player.state, mach2, ratmounttumble, trashroll, tumble, mach3, trickjump) ||
            player.y > y + highest || player.xscale != sign(image_xscale))
            return;
        player.vsp = ramp_jump;
        player.movespeed = launch_speed;
        player.image_index = 0;
        player.sprite_index = player.isrozudev ? spr_player_ratmountwalljump : spr_player_rampjump;
        player.state = player.isrozudev ? ratmounttrickjump : trickjump;
        player.ramp_buffer = ramp_frames;
        if (!used) scr_soundeffect(sfx_ramp);
        // Silences later jumps and picks the second image, but the ramp goes on throwing.
        used = true;
    });
    image_index = used;
}

// The grave

void obj_gravesurfing::step() {
    for (double& left : buffer) count_down(left);
}

const OnTouch<obj_gravesurfing, obj_player> surf([](obj_gravesurfing& grave, obj_player& player) {
    // The test gives 0 for player 1 and 1 for player 2, so each has his own rest and doesn't block
    // the other.
    double& rest = grave.buffer[is_a<obj_player2>(player)];
    if (rest > 0 || !player.grounded || current_move(player) == ghost || !is_within_reach(player)) return;
    rest = grave_rests;
    player.vsp = grave_jump;
    player.dir = player.xscale;
    player.movespeed = surf_speed;
    instance_create<obj_jumpdust>(player.x, player.y);
    show(player, spr_player_corpsestart);
    // The player's old corpse goes before the new one is made, which leaves him with one at a
    // time.
    with<obj_gravecorpse>([&](obj_gravecorpse& corpse) {
        if (corpse.playerid == Ref<obj_player>(player)) instance_destroy(corpse);
    });
    instance_create<obj_gravecorpse>(player.x, player.y).playerid = player;
    player.state = trashroll;
});

// The chainsaw stops a player once and lets it go on: whoever stays on it would never get away.

void obj_chainsaw::step() {
    // A player is forgotten once he no longer overlaps the blade, or no longer exists, and can
    // then be stopped anew.
    std::erase_if(stopped, [this](const Ref<obj_player>& each) {
        const auto* player = each.get();
        return !player || !overlap(player->bbox(), bbox());
    });
}

const OnTouch<obj_chainsaw, obj_player> saw([](obj_chainsaw& blade, obj_player& player) {
    if (!player.grounded || player.state == hitstop || !is_within_reach(player) ||
        std::ranges::count(blade.stopped, Ref<obj_player>(player)) > 0)
        return;
    // Noted before the stop, so that the touches of the following frames are turned away by the
    // test above.
    blade.stopped.push_back(player);
    player.xscale = sign(blade.image_xscale);
    player.x = blade.x;
    lift_out_of_wall(player);
    stop_for_hit(player, saw_frames);
});

// The donkey

void obj_donkey::alarm_rings(int) {
    blink = true;
    alarm[0] = irandom_range(60, 240);
}

void obj_donkey::step() {
    count_down(cooldown);
    if (ended(*this, spr_cowkick)) sprite_index = spr_cowidle;
    // Writing the frame each step also holds the idle animation still: 0 normally and 1 for a
    // blink. The flag is cleared right after, so a blink lasts a single step.
    if (sprite_index == spr_cowidle) image_index = blink;
    blink = false;
}

const OnTouch<obj_donkey, obj_player> kick_backwards([](obj_donkey& donkey, obj_player& player) {
    if (donkey.cooldown > 0 || !is_within_reach(player)) return;
    scr_soundeffect(sfx_kick);
    // A donkey at x 300 that faces right puts him at 265 and, below, turns him to the left. The
    // walls are checked only after both coordinates are set.
    player.x = donkey.x - donkey.image_xscale * behind_donkey;
    player.y = donkey.y;
    lift_out_of_wall(player);
    show(donkey, spr_cowkick);
    // One cooldown serves all players: whoever comes within the next 100 frames isn't kicked
    // either.
    donkey.cooldown = donkey_rests;
    show(player, player.spr_rockethitwall);
    player.vsp = kick_up;
    player.xscale = -sign(donkey.image_xscale);
    player.movespeed = kick_speed;
    player.state = slipbanan;
    instance_create<obj_bangeffect>(player.x, player.y);
});

// Carrying something overhead: walking, jumping, and swinging it round when it was grabbed at speed. The
// swing is a sprite of the same state.

#include <algorithm>
#include <cmath>

#include "game/combat/attacks.h"
#include "game/combat/hold.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/level_objects/blocks.h"
#include "game/player/memory.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/states.h"
#include "runtime/random.h"

using enum Character;
using enum actor_state;

namespace {

// Runs one frame of the grab state and supplies the places where a load is held. scr_player_grab
// reads the direction, lets swing_round or steer set the speed, then handles the jump and the
// sprite, and last picks a way out: normal, piledriver, crouch or throw. start_carrying is the way
// in. Whether the player swings is read from sprite_index alone, so a change of sprite also
// changes how the next steps treat him.
constexpr double top_speed = 6, acceleration = 0.5, slow_down = 0.1, slow_down_in_air = 0.5;
constexpr double turned_against_air = 0.05;
constexpr double speed_after_turn = 2;
constexpr double jump_speed = -11, piledriver_hop = -5;
constexpr double swing_slow_down = 0.25;
constexpr double shortest_swing = 20;  // frames before it can end in a throw
constexpr double looks_angry = 100;    // frames
constexpr double dust_at_feet = 43;

// Both tables have eight entries, one for each index that frame_of can return. Their lengths and
// its upper limit must change together.
constexpr HeldPlace swing[] = {{25, -8}, {0, -8}, {-25, -8}, {-50, 0}, {-25, 0}, {0, 0}, {25, 0}, {50, 0}};
constexpr HeldPlace in_piledriver[] = {{10, 0},  {5, 0},   {0, 0},  {-5, 0},
                                       {-10, 0}, {-5, -8}, {0, -8}, {5, -8}};

std::size_t frame_of(const obj_player& holder) {
    // The clamp comes before the cast, because a negative double can't be converted to an unsigned
    // index. 3.6 gives 3, and 7.9 gives 7.
    return std::size_t(std::clamp(holder.image_index, 0.0, 7.0));
}

Memory<int> swings_for;  // frames

}  // namespace

// While the load is hauled up it rises 10 pixels a frame: frame 0 gives 0, frame 2 gives -20, and
// frame 3 or later gives -30. Every other sprite holds it at -40. Negative is up.
double height_in_arms(const obj_player& holder) {
    constexpr double overhead = -40, lifted_a_frame = -10;
    const bool hauls = holder.sprite_index == holder.spr_haulingstart;
    return hauls ? std::min(int(holder.image_index), 3) * lifted_a_frame : overhead;
}

HeldPlace place_in_swing(const obj_player& holder) { return swing[frame_of(holder)]; }
HeldPlace place_in_piledriver(const obj_player& holder) { return in_piledriver[frame_of(holder)]; }

// Sets the load and grabbingenemy together, since scr_player_grab takes the flag with an empty
// handle to mean that the load is gone. A negative speed is turned into speed along the facing:
// hsp -5 with xscale -1 gives 5, but with xscale 1 it gives 0.
void start_carrying(obj_player& holder, const Instance& held, Sprite sprite) {
    holder.baddiegrabbedID = held;
    holder.grabbingenemy = true;
    swings_for[holder] = 0;
    // Out of a punch its speed is signed.
    if (holder.movespeed < 0) holder.movespeed = std::max(0.0, holder.hsp * holder.xscale);
    show(holder, sprite);
    holder.state = grab;
}

namespace {

bool swings(const obj_player& player) { return player.sprite_index == player.spr_swingding; }
bool turns_back(const obj_player& player) { return player.move == -player.xscale; }

// dir keeps the facing of the last check, so the speed is reset once for each turn and not in
// every frame after it.
void notice_turn(obj_player& player) {
    if (player.dir == player.xscale) return;
    player.dir = player.xscale;
    player.movespeed = speed_after_turn;
}

// The parameter hides the constant of the same name, and fly passes the one for the air. From 10
// down to 6 takes eight frames in the air, at 0.5 each, and about forty on the ground.
void speed_up(obj_player& player, double slow_down) {
    if (player.movespeed < top_speed)
        player.movespeed += acceleration;
    else if (player.movespeed > top_speed)
        player.movespeed -= slow_down;
}

void walk(obj_player& player) {
    if (player.vsp > 0) player.jumpstop = false;  // else something has just thrown it up
    player.anger = looks_angry;
    // hsp takes the speed from before speed_up, so the first frame from a standstill moves only
    // with the rail.
    player.hsp = player.move * player.movespeed + rail_carry(player);
    if (player.move != 0)
        speed_up(player, slow_down);
    else
        player.movespeed = 0;
}

void fly(obj_player& player) {
    if (turns_back(player)) player.movespeed = speed_after_turn;
    // With momentum it flies along its facing even when no key is held. Without it, no key means
    // no movement, though movespeed is kept.
    player.hsp = (player.momemtum ? player.xscale : player.move) * player.movespeed;
    if (turns_back(player) && player.momemtum && player.movespeed != 0)
        player.movespeed -= turned_against_air;
    if (player.movespeed == 0) player.momemtum = false;
    if (player.move != 0) speed_up(player, slow_down_in_air);
    // Comes after speed_up, which would otherwise give back some speed against the wall.
    if (player.move != 0 && meets<obj_solid>(player, player.move)) player.movespeed = 0;
}

void steer(obj_player& player) {
    if (player.grounded)
        walk(player);
    else
        fly(player);
    // Must come before xscale takes the new direction, because after that turns_back is false.
    // notice_turn, in contrast, needs the new xscale.
    if (turns_back(player)) {
        player.mach2 = 0;
        player.momemtum = false;
    }
    if (player.move != 0) player.xscale = player.move;
    notice_turn(player);
}

// It can't turn or jump while it swings. At a wall it lets itself be thrown back, and the load flies on.
void swing_round(obj_player& player) {
    // Only the ground slows a swing; in the air it keeps its speed.
    if (player.grounded) {
        if (player.vsp > 0) player.jumpstop = false;
        player.anger = looks_angry;
        player.movespeed = Approach(player.movespeed, 0, swing_slow_down);
    }
    // This ends the swing at once: the steps after it in the same frame already see ordinary
    // carrying.
    if (player.movespeed <= 0) player.sprite_index = player.spr_haulingidle;
    ++swings_for[player];
    player.hsp = player.xscale * player.movespeed;
    // A block one pixel ahead is broken first, and in that frame a wall doesn't throw the player
    // back.
    if (auto* block = instance_place<obj_destructibles>(player, player.x + player.xscale, player.y))
        instance_destroy(*block);
    else if (wall_in_front(player))
        recoil_from_wall(player);
}

void jump_with_load(obj_player& player) {
    // Called before any test, so that it also runs in frames that can't jump.
    remember_jump(player);
    if (!player.grounded || !jump_waits(player) || player.key_down || player.key_attack || player.vsp <= 0 ||
        swings(player))
        return;
    play_own(player, sfx_jump, sfx_VIZUZ_jump);
    show(player, player.spr_haulingjump);
    leave_effect(player, kind_of<obj_highjumpcloud2>);
    player.vsp = jump_speed;
}

// The tests run in order, and each sees the sprite that the one before has left. A start that ends
// in the air becomes idle and then falling within one frame.
void show_carrying(obj_player& player) {
    if (player.grounded) {
        if (player.sprite_index == player.spr_haulingidle && player.move != 0)
            player.sprite_index = player.spr_haulingwalk;
        else if (player.sprite_index == player.spr_haulingwalk && player.move == 0)
            player.sprite_index = player.spr_haulingidle;
    }
    if (ended(player, player.spr_haulingstart)) player.sprite_index = player.spr_haulingidle;
    if (ended(player, player.spr_haulingjump) ||
        (!player.grounded && shows(player, {player.spr_haulingwalk, player.spr_haulingidle})))
        player.sprite_index = player.spr_haulingfall;
    // The test of vsp keeps a jump that began in this frame from turning into a landing: grounded
    // still holds, but vsp is already -11.
    if (player.grounded && player.vsp > 0 && shows(player, {player.spr_haulingfall, player.spr_haulingjump}))
        show(player, player.spr_haulingland);
    if (ended(player, player.spr_haulingland)) player.sprite_index = player.spr_haulingidle;
}

void throw_load(obj_player& player, Sprite sprite) {
    // The finishing blow uses movespeed directly as hsp, so it needs a sign here: 6 becomes -6
    // when facing left.
    player.movespeed = player.hsp = player.xscale * player.movespeed;
    show(player, sprite);
    player.state = finishingblow;
}

void let_fly(obj_player& player) {
    if (!player.key_slap2) return;
    if (!swings(player)) {
        throw_load(player, player.key_up
                               ? player.spr_uppercutfinishingblow
                               : chance.one_of({player.spr_finishingblow1, player.spr_finishingblow2,
                                                player.spr_finishingblow3, player.spr_finishingblow4,
                                                player.spr_finishingblow5}));
    } else if (swings_for[player] > shortest_swing && player.character != W) {
        swings_for[player] = 0;
        throw_load(player, player.spr_swingdingend);
    }
}

void start_piledriver(obj_player& player) {
    show(player, player.spr_piledriver);
    player.vsp = piledriver_hop;
    player.state = piledriver;
}

void leave_dust(const obj_player& player) {
    // The animation stays on a frame for several steps, as 4.35 and 4.7 both floor to 4. The test
    // for an existing cloud keeps that from leaving one at each step.
    if (player.grounded && player.move != 0 && is_any(std::floor(player.image_index), 4.0, 10.0) &&
        !instance_exists<obj_cloudeffect>())
        instance_create<obj_cloudeffect>(player.x, player.y + dust_at_feet);
}

void scr_player_grab(obj_player& player) {
    player.move = held_direction(player);
    if (swings(player))
        swing_round(player);
    else
        steer(player);
    if (player.state != grab) return;  // a wall has thrown it back
    cut_jump(player);
    if (player.vsp < 0) bump_head(player);
    // The match is exact, and gaining speed meets it too: from a standstill 0.5, 1, 1.5, 2 gets
    // here in the fourth frame. On the ground show_carrying then turns idle into walking.
    if (player.movespeed == speed_after_turn) player.sprite_index = player.spr_haulingidle;

    jump_with_load(player);
    show_carrying(player);
    leave_dust(player);
    // Down wins over a throw pressed with it.
    if (player.grabbingenemy && !player.baddiegrabbedID) {
        player.state = normal;
        player.image_index = 0;
    } else if (player.key_down && !player.grounded && player.character != W) {
        // In the air Down breaks off a swing as well. On the ground a swing ignores it and goes on
        // to let_fly.
        start_piledriver(player);
    } else if (player.key_down && player.grounded && !swings(player)) {
        start_crouch(player);
    } else {
        let_fly(player);
    }
    // Set last, for the sprite that this frame ends with; a swing just thrown already gets 0.35.
    player.image_speed = swings(player) ? 0.5 : 0.35;
}

// A held player stays in hand only while the holder's state has the carries flag, apart from a few
// states named in keeps_hold, and grab isn't one of them.
const PlayerState states[] = {{grab, scr_player_grab, carries}};

}  // namespace

// What happens to machines of an older make when somebody touches them

#include "game/combat/hitboxes.h"
#include "game/combat/projectiles.h"
#include "game/combat/sounds.h"
#include "game/common/sound.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/contact_box.h"
#include "game/enemies/framework/explosives.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/roster/older.h"
#include "game/level_objects/breaking.h"
#include "game/player/moves.h"
#include "game/player/reach.h"
#include "game/transformations/forms.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

// Settles what a touch does to an OlderMachine. Explosions, bullets and blades end it, and while
// it is slammed or flying it ends other enemies itself. A player within reach is passed to meet,
// which tries a stomp, then a run, then a bump on the same pair, so their order is part of the
// rules. The lighter blows go through knock_over, whose stun keeps the bump from following in the
// same touch.
constexpr double long_stun = 200, short_stun = 40;

const BrokenBy<OlderMachine, obj_bombexplosion, obj_dynamiteexplosion, obj_shotgunbullet> blown_up;
// A blow that throws it lets it fly.
const OnTouch<OlderMachine, obj_swordhitbox> cut_up([](OlderMachine& machine, obj_swordhitbox&) {
    if (machine.state != grabbed && !machine.thrown) instance_destroy(machine);
});
const OnTouch<OlderMachine, obj_baddie> bowls_over([](OlderMachine& machine, obj_baddie& other) {
    const bool is_slammed = machine.state == grabbed && player1().state == piledriver;
    if (is_slammed || (machine.state == stun && machine.thrown)) instance_destroy(other);
});
// Each of these sees what the one before has changed.

void stomp(obj_player& player, OlderMachine& machine) {
    if (player.y >= machine.y || player.attacking || player.state != jump || player.vsp <= 0) return;
    scr_soundeffect(sfx_stomp);
    face(machine, player);
    // As it has just been turned to the player, minus its own direction is away from him: with the
    // player on its right, it gets hsp -3.
    machine.knock_over(long_stun, -3 * machine.image_xscale, -5);
    bounce_off_head(player);
    show(player, player.spr_stompprep);
}

void run_into(obj_player& player, OlderMachine& machine) {
    // Taken before any branch changes the player's state. The two dives don't count as being in
    // the air, so the lift at the end doesn't break them off.
    const bool in_air = !player.grounded && !is_any(player.state, bodyslam, ratmountgroundpound);
    // M and who rides the rat have blows of their own.
    const bool attacks =
        player.attacking || is_any(player.state, shoulderbash, ratmountpunch, ratmountgroundpound);
    // Comes before the attacks, so a player in mach1 knocks it over even if he is attacking.
    if (player.state == mach1) {
        instance_create<obj_bumpeffect>(machine.x, machine.y);
        face(machine, player);
        machine.knock_over(short_stun, -3 * machine.image_xscale, -5);
        player.hsp = -4 * player.xscale;
        player.vsp = -4;
        player.state = tackle;
    } else if (is_any(player.state, mach2, grab) && machine.grounded) {
        instance_create<obj_bumpeffect>(machine.x, machine.y);
        machine.knock_over(long_stun, player.xscale, -10);
        if (in_air) player.sprite_index = player.spr_mach2jump;
    } else if (attacks && player.state != mach2) {
        // Has to be set before the machine is destroyed, since fall_apart reads it to choose the
        // strong shake.
        machine.shot = is_any(player.state, mach3, shoulderbash);
        instance_destroy(machine);
    } else {
        return;
    }
    player.machpunchAnim = true;
    player.image_index = 0;
    // The tackle is left out because it has its own smaller hop of -4.
    if (in_air && player.state != tackle) player.vsp = -10;
}

void bump_into(obj_player& player, OlderMachine& machine) {
    // A machine in stun is skipped, and that includes one the stomp or the run has only just
    // knocked over.
    if (player.attacking || player.grabbing || player.y < machine.y || machine.state == stun ||
        is_any(player.state, tackle, hurt, bump) || !scr_transformationcheck(player))
        return;
    face(machine, player);
    // The two now face each other and are pushed apart: with the player on the right, he gets hsp
    // 4 and the machine -4.
    player.xscale = -machine.image_xscale;
    player.hsp = -4 * player.xscale;
    player.vsp = -4;
    player.image_index = 0;
    player.state = bump;
    machine.hsp = -4 * machine.image_xscale;
    machine.vsp = -4;
    // Only these states are broken off; whatever else it was doing goes on.
    if (is_any(machine.state, walk, turn, land)) machine.state = idle;
}

const OnTouch<OlderMachine, obj_player> meets([](OlderMachine& machine, obj_player& player) {
    if (machine.state != grabbed && is_within_reach(player)) machine.meet(player);
});

}  // namespace

void OlderMachine::meet(obj_player& player) {
    stomp(player, *this);
    run_into(player, *this);
    // The run may have destroyed it, and a destroyed machine mustn't take part in a bump.
    if (alive()) bump_into(player, *this);
}

void OlderMachine::knock_over(double time, double across, double up) {
    state = stun;
    stunned = time;
    hsp = across;
    vsp = up;
    image_index = 0;
}

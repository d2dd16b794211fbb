/*
 * Hurts players who come up against spikes, and lets falling ones drop. obj_spike is solid, so its
 * step() looks for players right beside it and hands them to prick(). A broken one enters its id
 * in global.saveroom, and room_start() removes it on later visits. obj_movingspike goes by overlap
 * instead.
 */
#include "game/level_objects/spikes.h"

#include "game/combat/attacks.h"
#include "game/combat/hitboxes.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/effects/effect_objects.h"
#include "game/level_objects/breaking.h"
#include "game/level_objects/sounds.h"
#include "game/player/moves.h"
#include "game/player/reach.h"

using enum actor_state;

namespace {

SPRITE(spr_movingspike);

// Barrels bounce off.
void prick(obj_spike& spike, obj_player& player) {
    if (!is_within_reach(player)) return;
    if (player.state == barrel) {
        if (player.movespeed != 0) player.xscale = sign(player.movespeed);  // it may roll backwards
        player.state = bump;
        show(player, player.spr_bump);
        // Away from the roll: a movespeed of -8 turns xscale to -1, and hsp becomes 6.
        player.hsp = -6 * player.xscale;
        player.vsp = -4;
        scr_soundeffect(sfx_kick);
        drop_pieces<obj_debris>(3, player.x, player.y);
        return;
    }
    scr_hurtplayer(player, spike);
    if (spike.fake) instance_destroy(spike);
}

const OnTouch<obj_spike, obj_morthitbox> pecked([](obj_spike&, obj_morthitbox& beak) { beak.bounce(); });

const OnTouch<obj_movingspike, obj_player> falls_on([](obj_movingspike& spike, obj_player& player) {
    scr_hurtplayer(player, spike);
});

}  // namespace

void obj_spike::room_start() {
    if (remembers(global.saveroom, *this)) instance_destroy(*this);
}

void obj_spike::step() {
    with<obj_player>([&](obj_player& player) {
        // A fake spike may have been broken by the first player, and must not prick the second.
        if (alive() && next_to(*this, player)) prick(*this, player);
    });
}

void obj_spike::destroyed() {
    remove_edited_decoration(*this);
    // room_start() also ends up here. A remembered spike goes without pieces or sound, and its id
    // isn't entered twice.
    if (remembers(global.saveroom, *this)) return;
    drop_pieces<obj_debris>(4, x + 16, y);
    remove_decorations(*this);
    play_break_sound();
    global.saveroom.push_back(id());
}

obj_movingspike::obj_movingspike() { drawn_as(*this, spr_movingspike); }

void obj_movingspike::step() {
    scr_collide(*this);
    if (important && grounded) instance_destroy(*this);
}

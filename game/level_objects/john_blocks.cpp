// The haunted level's blocks, and who lives in one of them

#include "game/combat/attacks.h"
#include "game/combat/hitboxes.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/level_objects/breaking.h"
#include "game/player/obj_player.h"
#include "game/presentation/camera.h"
#include "runtime/draw.h"

using enum actor_state;

namespace {

SPRITE(spr_johndestructible);
SPRITE(spr_johndebris);
SPRITE(spr_johnghost);

// The ghost's place, from the left edge of the picture
constexpr double right_side = 896, left_side = 64;
// Pixels per frame: sideways while drifting, up and down to follow the player, and in the final
// charge.
constexpr double drift_speed = 2, climb_speed = 8, charge_speed = 14;
constexpr double waits_for = 120;  // frames

// Drifts to the side to which its player looks, waits there and charges back.
struct obj_johnghost : Instance {
    OBJECT(obj_johnghost, Instance)
    obj_johnghost() { drawn_as(*this, spr_johnghost); }

    void create() override {
        playerid = instance_nearest<obj_player>(x, y);
        // Chosen once, on creation; a player who turns round later doesn't change the side.
        if (playerid) targetx = playerid->xscale > 0 ? right_side : left_side;
        // Kept relative to the view, so the ghost moves along with the camera while it drifts and
        // waits.
        currentx = x - view().x;
    }

    void end_step() override {
        // The charge runs level and straight in the direction last faced, no longer following
        // player or camera, and ends when the ghost has left the view.
        if (state == punch) {
            x += charge_speed * image_xscale;
            if (!bbox_in_camera(*this, view(), 0)) instance_destroy(*this);
            return;
        }
        if (!playerid) return instance_destroy(*this);
        currentx = Approach(currentx, targetx, drift_speed);
        x = view().x + currentx;
        y = Approach(y, playerid->y, climb_speed);
        // Skipped when both are at the same x, since a sign of 0 would leave the picture without
        // width.
        if (playerid->x != x) image_xscale = sign(playerid->x - x);
        // The count goes down only once the side is reached, because the first condition cuts the
        // second short. From 120, the charge begins on the 120th frame there.
        if (currentx != targetx || --attack_buffer > 0) return;
        state = punch;
        create_heatattack_afterimage(x, y, sprite_index, image_index, image_xscale);
    }

    // Despite the names, charge is the drifting and waiting; the attack itself is punch.
    actor_state state = charge;

  private:
    Ref<obj_player> playerid;
    double targetx = right_side, currentx = 0, attack_buffer = waits_for;
};

// Touching the ghost does no harm until it attacks.
const OnTouch<obj_johnghost, obj_player> run_through([](obj_johnghost& ghost, obj_player& player) {
    if (ghost.state == punch) scr_hurtplayer(player, ghost);
});

struct obj_johndestructible : obj_destructibles {
    OBJECT(obj_johndestructible, obj_destructibles)
    obj_johndestructible() { drawn_as(*this, spr_johndestructible, 1); }

  protected:
    void broken() override {
        drop_debris(*this, 7, spr_johndebris);
        remove_decorations(*this);
        play_break_sound();
        // The ghost starts from the block's own place, and its create() picks the nearest player
        // from there.
        instance_create<obj_johnghost>(x, y);
    }
};
// Adds the sword as a further way to break this block, and so to let the ghost out.
const BrokenBy<obj_johndestructible, obj_swordhitbox> cut;

// clang-format off
struct obj_deadjohn1 : obj_deadjohnparent { OBJECT(obj_deadjohn1, obj_deadjohnparent) };
struct obj_deadjohn2 : obj_deadjohnparent { OBJECT(obj_deadjohn2, obj_deadjohnparent) };
struct obj_deadjohn3 : obj_deadjohnparent { OBJECT(obj_deadjohn3, obj_deadjohnparent) };
// clang-format on

}  // namespace

void obj_deadjohnparent::draw() {
    // hurtx shifts only the picture. The instance stays at x, so its box doesn't move along.
    draw::sprite(sprite_index, image_index, x + hurtx, y, {image_xscale, image_yscale});
}

void obj_deadjohnparent::broken() {
    throw_debris(*this, {spr_johndebris, 8});
    leave_smoke(*this, 5);
    play_break_sound();
    const Point middle = middle_of(*this);
    instance_create<obj_bangeffect>(middle.x, middle.y);
}

#include <cmath>

#include "game/common/global.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/player/obj_player.h"
#include "runtime/collision.h"

namespace {

constexpr double turn_frames = 24;        // from cruising speed to a stop, and as long to speed up again
constexpr double reach = 2;               // pixels above the platform in which it finds its riders
constexpr double overlap_of_passers = 6;  // who meets it that much higher is on its way through
constexpr double soft_fall = 2;           // slower than this, gravity keeps a rider on it

// Along one axis. The speed may go below 0 for a moment: that is how a platform that a room file sends the
// other way starts.
void ease(double& speed, double cruising, double& travels, double& wants) {
    const double step = cruising / turn_frames;
    if (wants == travels) {
        speed = Approach(speed, cruising, step);
        return;
    }
    speed = Approach(speed, 0, step);
    if (speed <= 0) {
        travels = -travels;
        wants = travels;
    }
}

// Players go in whole pixels: a share of one, as there are many while it turns, would slip away below them.
void take_along(obj_movingplatform& platform, double pixels_ahead) {
    const double above = platform.y - reach - std::abs(platform.v_velocity);
    with_met<obj_player>(platform, platform.x, above, [&](obj_player& player) {
        if (player.vsp < -player.grav ||
            overlap(player.bbox_at(player.x, player.y - overlap_of_passers), platform.bbox()))
            return;
        player.platformid = platform;
        player.hsp_carry = pixels_ahead;
        if (std::abs(platform.vsp) > soft_fall) player.vsp_carry = platform.vsp;
    });
}

void wait_for_rider(obj_movingplatform& platform) {
    with_met<obj_player>(platform, platform.x, platform.y - 1, [&](obj_player& player) {
        if (overlap(player.bbox(), platform.bbox())) return;
        player.platformid = platform;
        platform.active = true;
        platform.vmovespeed = 0;
    });
}

}  // namespace

void obj_movingplatform::settings(Settings& with) {
    parent::settings(with);
    with.field("hmovespeed", hmovespeed);
    with.field("vmovespeed", vmovespeed);
    with.field("active", active);
    with.field("escape", escape);
}

void obj_movingplatform::room_start() {
    hdir = sign(hmovespeed);
    vdir = sign(vmovespeed);
    if (hdir != 0) hscale = hdir;
    if (vdir != 0) vscale = vdir;
    h_velocity = std::abs(hmovespeed);
    v_velocity = std::abs(vmovespeed);
    if (escape && !global.panic) hmovespeed = vmovespeed = 0;
}

void obj_movingplatform::begin_step() {
    if (escape && !global.panic) return;
    if (!active) return wait_for_rider(*this);
    ease(hmovespeed, h_velocity, hscale, hdir);
    ease(vmovespeed, v_velocity, vscale, vdir);
    hsp = hmovespeed * hscale;
    vsp = vmovespeed * vscale;
    const double from = std::floor(x);
    x += hsp;
    y += vsp;
    take_along(*this, std::floor(x) - from);
    if (!touches<obj_moving_vstop>(*this)) changing_vdir = false;
    if (!touches<obj_moving_hstop>(*this)) changing_hdir = false;
}

// Once a touch, however long the platform stays on the marker

const OnTouch<obj_movingplatform, obj_moving_hstop> turn_sideways([](obj_movingplatform& platform,
                                                                     obj_moving_hstop&) {
    if (!platform.changing_hdir) platform.hdir = -platform.hdir;
    platform.changing_hdir = true;
});

const OnTouch<obj_movingplatform, obj_moving_vstop> turn_up_or_down([](obj_movingplatform& platform,
                                                                       obj_moving_vstop&) {
    if (!platform.changing_vdir) platform.vdir = -platform.vdir;
    platform.changing_vdir = true;
});

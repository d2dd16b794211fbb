/*
 * Catches players in webs and has torn webs mended. Touching an active web puts a player into the
 * spiderweb state and notes the web in his webID. tear() switches the web off and starts a spider
 * outside the nearer side of the room. The spider runs across, switches the web on again where
 * their boxes meet, and is removed once it leaves.
 */
#include "game/effects/effects.h"
#include "game/level_objects/hazards.h"
#include "game/player/obj_player.h"
#include "game/player/reach.h"
#include "runtime/collision.h"
#include "runtime/room.h"

using enum actor_state;

namespace {

constexpr double spider_speed = 5, beyond_room = 64;

const OnTouch<obj_spiderweb, obj_player> stick([](obj_spiderweb& web, obj_player& player) {
    if (!web.active || player.state == spiderweb || !is_within_reach(player)) return;
    player.state = spiderweb;
    player.webID = web;
});

}  // namespace

void obj_spiderweb::tear() {
    active = false;
    const bool from_left = x < room::width() / 2.0;
    auto& spider = instance_create<obj_spider>(from_left ? -beyond_room : room::width() + beyond_room, y);
    spider.image_xscale = from_left ? 1 : -1;
    spider.webID = *this;
}

void obj_spider::step() {
    x += spider_speed * image_xscale;
    auto* web = webID.get();
    // The spider's own active means that its errand is still open.
    if (!active || !web || web->active || !overlap(web->bbox(), bbox())) return;
    web->active = true;
    active = false;
    create_particle(web->x, web->y, particle_genericpoof);
}

void obj_spider::outside_room() {
    // It starts outside the room, so being there may only end it after the web is mended.
    if (!active) instance_destroy(*this);
}

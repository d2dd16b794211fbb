#include "game/level_objects/queueing_bird.h"

#include "game/combat/attacks.h"
#include "game/common/utilities.h"
#include "game/hub/dialog/dialog.h"
#include "game/player/coop.h"
#include "game/player/obj_player.h"
#include "runtime/draw.h"

using enum actor_state;

namespace {

constexpr double next_in_line = 50;  // pixels behind the bird

bool is_hurt(const obj_player& player) { return is_any(player.state, hurt, ratmounthurt); }

}  // namespace

// Hurt players fly to where the mask looks: back into the queue.
void obj_mort_inline::create() {
    dir = sign(image_xscale);
    image_xscale = -dir;
}

void obj_mort_inline::step() {
    if (instance_exists<obj_dialogcontroller>()) return;
    watch();
    bool anybody_hurt = false;
    with<obj_player>([&](const obj_player& player) { anybody_hurt |= is_hurt(player); });
    if (!waitforhurt || anybody_hurt) return;
    waitforhurt = false;
    do_dialog({dialog_create("Becaw!"), dialog_create("You gotta wait in line sir.")});
}

void obj_mort_inline::watch() {
    with<obj_player>([&](obj_player& player) {
        const bool jumps_queue = (player.x - x) * dir > -next_in_line;
        if (!jumps_queue || player.state == actor || !check_player_coop(player)) return;
        scr_hurtplayer(player, *this);
        waitforhurt |= is_hurt(player);  // who was spared would hear it again and again
    });
}

void obj_mort_inline::draw() { draw::sprite(sprite_index, image_index, x, y, {.xscale = dir}); }

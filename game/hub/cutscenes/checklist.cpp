/*
 * Slides the gnome checklist into view, ticks off the gnomes that are served, and slides it out
 * again once panic begins. The step moves and fades it; drawing uses that position and opacity for
 * the sheet and its ticks alike, so they stay together.
 */
#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/utilities.h"
#include "game/hub/cutscenes/delivery.h"
#include "game/player/obj_player.h"
#include "game/presentation/camera.h"
#include "runtime/draw.h"
#include "runtime/room.h"

namespace {

SPRITE(spr_gnome_checklist);
SPRITE(spr_check);

constexpr double xx = 736, shown_at = 326, gone_at = 755;  // on the screen
constexpr double start_spd = 4, finish_spd = 2;
constexpr double corner = 215, fades_by = 0.1, faded = 0.5;
// Offsets from the sheet's position, in the order of global.gnome_check, which must not have more
// entries than this.
constexpr Point ticks[] = {{82, 55}, {47, 109}, {129, 105}, {48, 159}, {137, 160}};

// Whoever stands there would be behind it.
bool is_in_the_way() {
    bool covers = view().x + view().width >= room::width();
    with<obj_player>([&](const obj_player& player) {
        covers |= player.x > room::width() - corner && player.y > room::height() - corner;
    });
    return covers;
}

}  // namespace

void obj_gnome_checklist::create() {
    if (instance_number<obj_gnome_checklist>() > 1) instance_destroy(*this);
}

// Who has lost the run still has it, up to the next room.
void obj_gnome_checklist::room_start() {
    if (!global.pizzadelivery) instance_destroy(*this);
}

void obj_gnome_checklist::step() {
    // Changes by 0.1 a frame, so fading from 1 to 0.5 takes five.
    alpha = Approach(alpha, is_in_the_way() ? faded : 1, fades_by);
    if (start) {
        // Stops exactly at 326, which ends the entrance. Leaving waits for that, then takes 215
        // frames at 2 pixels each.
        yy = std::max(yy - start_spd, shown_at);
        start = yy > shown_at;
    } else if (global.panic && (yy += finish_spd) >= gone_at) {
        instance_destroy(*this);
    }
}

void obj_gnome_checklist::draw_gui() {
    if (!global.showgnomelist || room::current() == timesuproom) return;
    draw::sprite(spr_gnome_checklist, 0, xx, yy, {.alpha = alpha});
    for (std::size_t gnome = 0; gnome < global.gnome_check.size(); ++gnome)
        if (global.gnome_check[gnome])
            draw::sprite(spr_check, 0, xx + ticks[gnome].x, yy + ticks[gnome].y, {.alpha = alpha});
}

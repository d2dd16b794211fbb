/*
 * Animates and draws the screen that presents two fighters. Each step moves the pictures, title
 * and flames a little, and drawing reads the same positions without changing them. The object at
 * the end lays this over a halted room and destroys itself when its alarm rings, which wakes the
 * room.
 */
#include "game/bosses/framework/versus.h"

#include "game/bosses/sprites.h"
#include "game/common/palette.h"
#include "game/common/placed.h"
#include "game/common/utilities.h"
#include "game/presentation/draw_controller.h"
#include "game/progression/save/save_system.h"
#include "runtime/random.h"
#include "runtime/window.h"

namespace {

constexpr double picture_width = 415, picture_height = 357;
constexpr double slide = 5, flames_rise = 4;  // pixels a frame
constexpr int flash_frames = 9;

// Whoever has no picture for this stands there himself, enlarged. All look to the right.
void draw_fighter(Sprite picture, double left, double side, Color color) {
    // Brings a picture of any height to 357 pixels: one 100 high is enlarged 3.57 times.
    const double size = picture_height / facts(picture).height;
    draw::sprite(picture, 0, left + picture_width / 2, window::gui_height - picture_height / 2,
                 {.xscale = side * size, .yscale = size, .color = color});
}

}  // namespace

void VersusIntro::step() {
    if (flash > 0) --flash;
    // Has to look ahead before playerx moves, which makes it true just once: from -415 at 5 a
    // frame, that is the 83rd step.
    if (playerx < 0 && playerx + slide >= 0) flash = flash_frames;
    playerx = Approach(playerx, 0, slide);
    bossx = Approach(bossx, window::gui_width - picture_width, slide);
    vsy = Approach(vsy, 0, slide);
    flamey -= flames_rise;
}

void VersusIntro::draw(Sprite player, Sprite boss, Sprite palette, double colors) const {
    draw::sprite_tiled(spr_vsflames, 0, 0, flamey, true, true);
    const Color light = playerx < 0 ? c_black : c_white;
    draw_fighter(player, playerx, 1, light);
    palette_use(palette, colors);
    draw_fighter(boss, bossx, -1, light);
    palette_reset();
    const double shake = chance_looks.whole(-1, 1);
    draw::sprite(spr_vstitle, 0, shake, vsy + shake);
    if (flash == 0) return;
    // Paints the same figures again in white over the coloured ones. The title reuses the same
    // shake, so both copies coincide.
    hit_shader().begin();
    draw_fighter(player, playerx, 1, c_white);
    draw_fighter(boss, bossx, -1, c_white);
    draw::sprite(spr_vstitle, 0, shake, vsy + shake);
    hit_shader().end();
}

// Over a room that waits

obj_vsscreen::obj_vsscreen() { drawn_as(*this, spr_vstitle); }

void obj_vsscreen::room_start() {
    room.halt({kind(), kind_of<obj_savesystem>});
    alarm[0] = VersusIntro::frames;
}

void obj_vsscreen::alarm_rings(int) { instance_destroy(*this); }

void obj_vsscreen::draw_gui() { intro.draw(spr_vsrarivid, spr_vsnoise); }

// What pops up in the room: numbers, titles, arrows and clocks.

#include "game/presentation/pop_ups.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "game/common/global.h"
#include "game/common/number_text.h"
#include "game/common/palette.h"
#include "game/common/placed.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effects.h"
#include "game/hub/gates.h"
#include "game/level_objects/hazards.h"
#include "game/player/coop.h"
#include "game/player/followers.h"
#include "game/player/obj_player.h"
#include "game/player/used_with_up.h"
#include "game/presentation/draw_controller.h"
#include "game/presentation/sounds.h"
#include "game/progression/escape.h"
#include "game/progression/exit_gate.h"
#include "game/progression/pickups.h"
#include "runtime/collision.h"
#include "runtime/random.h"
#include "runtime/window.h"

using enum Character;
using enum actor_state;

namespace {

constexpr double over_player = 100;  // pixels, of the combo's title and points
constexpr double title_speed = 0.35;
constexpr double title_over_player = 85;  // so that the player is seen at his best moments

// These index the alarms of several types below, so one number means the same thing in each of
// them.
enum Alarm { end, flicker };

// The two frames of a title, in turn
double next_title_frame(double frame) { return std::fmod(frame + title_speed, 2); }

// Where a picture has to be, so that no edge of the room cuts it off
Point kept_in_view(Point at, double width, double height) {
    // The box must not be larger than the view, since std::clamp needs a lower bound that is not
    // above the upper one.
    const View& shown = view();
    return {std::clamp(at.x, shown.x + width / 2, shown.x + shown.width - width / 2),
            std::clamp(at.y, shown.y + height / 2, shown.y + shown.height - height / 2)};
}

// The score hangs in one of the upper corners, the TV and the combo in the other.
Point kept_below_panels(Point at, double height) {
    // In a view 960 wide that starts at 0, an x of 800 is 160 from the right side, so y becomes at
    // least 245 plus half the height below the view's top. An x of 480 keeps its y.
    constexpr double panels_width = 240, panels_height = 245;
    const View& shown = view();
    const double from_side = std::min(at.x - shown.x, shown.x + shown.width - at.x);
    return {at.x, from_side < panels_width ? std::max(at.y, shown.y + panels_height + height / 2) : at.y};
}

}  // namespace

// Numbers and words

FloatingText::FloatingText() {
    depth = -100;
    vspeed = -3;
    alarm[end] = 50;
    // It starts out white for 5 frames, then plain for 20. Two such rounds fill the 50 frames
    // until the end alarm.
    alarm[flicker] = 5;
}

void FloatingText::alarm_rings(int which) {
    if (which == end) return instance_destroy(*this);
    flash = !flash;
    alarm[flicker] = flash ? 5 : 20;
}

void FloatingText::draw_text(const std::string& text, const SpriteFont& font, Color color) const {
    draw::text(font, x, y, text, {.align = Align::center, .color = color});
}

// While it flashes the draw controller draws it, together with all else that is white.
void obj_smallnumber::draw() {
    if (!flash)
        draw_text(number, global.smallnumber_fnt,
                  negative ? global.smallnumber_color2 : global.smallnumber_color1);
}

void obj_smallletters::draw() {
    // Unlike the numbers, letters turn on the shader themselves. It has to end again right after
    // the text, or later drawing would go through it too.
    if (flash) hit_shader().begin();
    draw_text(letters, global.smallfont, negative && !flash ? rgb(248, 0, 0) : c_white);
    if (flash) hit_shader().end();
}

obj_100::obj_100() {
    drawn_as(*this, spr_100, -100, 0.25);
    vspeed = -3;
}

// One run of the animation is its whole life, so it needs no alarm.
void obj_100::animation_end() { instance_destroy(*this); }

// Combos

double title_of_combo(double combo) {
    // With 10 frames in the sprite the last title is 4: a combo of 12 gives title 2, and one of 60
    // would give 12 but stays at 4.
    const double last = std::floor(frame_count(spr_comboend_title1) / 2.0) - 1;
    return std::clamp(std::floor(combo / 5), 0.0, last);
}

obj_combotitle::obj_combotitle() {
    drawn_as(*this, spr_comboend_title1, -100, 0);
    image_alpha = 3;  // it begins to fade after forty frames
    alarm[flicker] = 3;
}

void obj_combotitle::step() {
    frame = next_title_frame(frame);
    // Each title owns a pair of frames: title 3 switches between 6 and 7. The sprite's own speed
    // is 0 so that it doesn't interfere.
    image_index = title * 2 + frame;
    // Not a speed but the distance risen so far, one pixel more each step. The place is worked out
    // anew from the player, so the title rises and still follows.
    --vsp;
    const obj_player1& player = player1();
    const Point at =
        kept_in_view({player.x, player.y - title_over_player + vsp}, sprite_width(), sprite_height());
    x = at.x;
    y = at.y;
    // From 3 down to 0 this takes about sixty steps, of which only the last twenty look like a
    // fade.
    image_alpha -= 0.05;
    if (image_alpha <= 0) instance_destroy(*this);
}

void obj_combotitle::alarm_rings(int) {
    create_blur_afterimage(x, y, sprite_index, image_index, image_xscale);
    alarm[flicker] = 3;
}

obj_comboend::obj_comboend() {
    depth = -100;
    persistent = true;
}

void obj_comboend::create() {
    // The drop counts only if a player who is present stands away from the exit gate; ending a
    // combo at the gate leaves the flag as it was.
    with<obj_player>([](const obj_player& player) {
        if (is_present(player) && !touches<obj_exitgate>(player)) global.combodropped = true;
    });
    global.style = global.stylethreshold = 0;
    global.baddiespeed = 1;  // or enemies would get faster from combo to combo
}

void obj_comboend::room_start() {
    if (is_between_levels()) instance_destroy(*this);
}

void obj_comboend::step() {
    title_frame = next_title_frame(title_frame);
    if (comboscore > 0 && pays_now) {
        // At least 1 goes each time, or a combominus of 0 would never bring the rest down and this
        // object would never leave. With 25 to pay and 10 at a time, 15, 5 and 0 remain.
        combominus = std::max(combominus, 1.0);
        comboscore = std::max(comboscore - round_even(combominus), 0.0);
        create_collect(player1().x, player1().y - over_player, any_small_collectible());
    }
    pays_now = !pays_now;
    // Set only while it isn't running; started anew each step, it would never ring. The final 0
    // thus stays readable for 50 frames.
    if (comboscore <= 0 && std::as_const(alarm)[end] < 0) alarm[end] = 50;
}

void obj_comboend::alarm_rings(int) { instance_destroy(*this); }

void obj_comboend::pay_out_at_once() {
    const obj_player1& player = player1();
    // One collectible stands for all that is left, scattered by up to 60 pixels each way so that
    // several don't lie on top of each other.
    if (comboscore > 0)
        create_collect(player.x + random_range(-60, 60), player.y - over_player + random_range(-60, 60),
                       any_small_collectible());
    comboscore = 0;
    instance_destroy(*this);
}

void obj_comboend::draw() {
    const obj_player1& player = player1();
    // High enough that the points don't cover the player's face
    const Point middle = kept_in_view({player.x, player.y - over_player + 12}, 200, 108);
    // The caption, the title and the points stand 30 pixels apart around the middle, so the box of
    // 200 by 108 keeps all three in view together.
    const double at_x = middle.x, at_y = middle.y - 30;
    draw::sprite(spr_comboend, 0, at_x, at_y);
    draw::sprite(spr_comboend_title1, title_of_combo(combo) * 2 + title_frame, at_x, at_y + 30);
    draw::text(global.smallfont, at_x, at_y + 60, whole(comboscore), {.align = Align::center});
}

obj_graffiticount::obj_graffiticount() { drawn_as(*this, spr_graffiticount, -100, 0.15); }

void obj_graffiticount::animation_end() { instance_destroy(*this); }

void obj_graffiticount::draw() {
    draw_self();
    draw::text(global.combofont, x, y, whole(global.graffiticount) + "/" + whole(global.graffitimax),
               {.align = Align::center, .valign = Valign::middle});
}

// Hints

obj_objecticontracker::obj_objecticontracker() { drawn_as(*this, spr_objecticon, -30); }

void obj_objecticontracker::end_step() {
    constexpr double margin = 12;
    const Instance* object = objectID.get();
    if (!object) return instance_destroy(*this);
    // The width is negative while the picture is mirrored, which would swap the bounds of the
    // clamp.
    const double width = std::abs(sprite_width());
    const double height = sprite_height();
    // The view comes first, then the panels: something above the screen is first pulled to the top
    // edge and then pushed down from there if it is near a side.
    const Point at = kept_below_panels(
        kept_in_view({object->x, object->y}, width + 2 * margin, height + 2 * margin), height);
    // A picture of the thing itself is turned like it: words in it were mirrored.
    if (sprite_index == object->sprite_index)
        image_xscale = std::copysign(image_xscale, object->image_xscale);
    x = at.x;
    y = at.y;
    // Hidden, not destroyed, while the object can be seen, so that it returns when the object
    // leaves the view.
    visible = !bbox_in_camera(*object, view(), -margin);
}

void obj_objecticontracker::draw() {
    draw::sprite(sprite_index, image_index, x, y + Wave(-4, 4, 2, 8), {image_xscale, image_yscale});
}

// Player 1 is only the default; whoever makes the arrow can set another player.
obj_uparrow::obj_uparrow() : playerid(player1()) { drawn_as(*this, spr_uparrow, -10); }

void obj_uparrow::step() {
    const obj_player* player = playerid.get();
    // Asked again each step, so the arrow goes as soon as its player is gone or has nothing left
    // to use.
    if (!player || !can_use_something(*player)) return instance_destroy(*this);
    x = double(player->x);
    y = player->y - 50;
}

obj_press::obj_press() { drawn_as(*this, spr_press, -100, 0.5); }

void obj_press::step() {
    const obj_beartrap* trap = ID.get();
    if (!trap || !trap->holds_somebody() || trap->press >= 8) instance_destroy(*this);
}

// Clocks

obj_clock::obj_clock() {
    drawn_as(*this, spr_clock, -80, 0);
    persistent = true;
}

void obj_clock::create() {
    create_particle(player1().x, player1().y - 70, particle_genericpoof);
    scr_soundeffect(sfx_clockstart);
}

// Nobody is delivering any more.
void obj_clock::room_start() {
    if (is_between_levels()) instance_destroy_quietly(*this);
}

void obj_clock::end_step() {
    const Instance* object = objectID.get();
    if (!object || (timedgate && !global.timedgatetimer)) return instance_destroy(*this);
    x = double(object->x);
    y = object->y - 70;
    visible = timedgate || (player1().visible && object->image_yscale != 0);  // or he is in a portal

    double left = global.timedgatetime, total = global.timedgatetimemax;
    if (!timedgate) {
        const obj_deliverytimer* timer = first<obj_deliverytimer>();
        // Without a delivery timer the last frame stays, and no sound plays.
        if (!timer) return;
        left = timer->left();
        total = timer->most;
    }
    // Half the time left with 9 frames gives 0.5 * 8, frame 4; a full clock shows the last frame.
    // A total of 0 must not be divided by.
    image_index = total > 0 ? round_even(left / total * (image_number() - 1)) : 0;
    // The first frame makes no sound, as shown is still -1. After that a lower frame means time
    // has passed, a higher one that time was added.
    if (shown >= 0 && image_index != shown)
        scr_soundeffect(image_index < shown ? sfx_clocktick : sfx_clockstart);
    shown = image_index;
}

void obj_clock::destroyed() {
    create_particle(x, y, particle_genericpoof);
    scr_soundeffect(sfx_clockend);
}

// On the GUI layer

obj_itspizzatime::obj_itspizzatime() {
    drawn_as(*this, spr_itspizzatime);
    persistent = true;  // whoever obeys at once is soon in the next room
    x = window::gui_width / 2.0;
    y = 560;
}

void obj_itspizzatime::step() {
    y -= 5;
    // The comparison is exact: from 560 in steps of 5, y meets -50 after 122 steps. A new start or
    // speed must still land on it.
    if (y == -50 || !global.panic) return instance_destroy(*this);
    if (player1().character == W)
        play_if_silent({sfx_hurry_up1, sfx_hurry_up2, sfx_hurry_up3, sfx_hurry_up4, sfx_hurry_up5});
}

void obj_itspizzatime::draw_gui() { draw::sprite(sprite_index, image_index, x, y); }

obj_Orarivid::obj_Orarivid() {
    drawn_as(*this, spr_Orarivid);
    x = view().port_width - sprite_width();
    y = view().port_height;
    alarm[end] = 100;
}

void obj_Orarivid::step() {
    const double below = view().port_height;
    // It rises by 10 a step until it stands on the lower edge, and sinks the same way once the
    // alarm has set leaving. Only when fully below the screen does it go.
    y = Approach(y, leaving ? below : below - sprite_height(), 10);
    if (leaving && y == below) instance_destroy(*this);
}

void obj_Orarivid::alarm_rings(int) { leaving = true; }

void obj_Orarivid::draw_gui() { draw::sprite(sprite_index, image_index, x, y); }

obj_fallingHUDface::obj_fallingHUDface() : hsp(random_range(-10, 10)), vsp(random_range(-10, -5)) {
    x = 125;
    y = 100;
}

void obj_fallingHUDface::step() {
    // Thrown upward first, then pulled down: a start of -8 turns around after about 20 steps, and
    // the fall stops speeding up at around 12.
    if (vsp < 12) vsp += 0.4;
    x += hsp;
    y += std::floor(vsp);
    if (y > room::height() + 500) instance_destroy(*this);
}

void obj_fallingHUDface::draw_gui() {
    if (const auto* partner = first<obj_player2>()) palette_use(partner->spr_palette, partner->paletteselect);
    draw::sprite(sprite, 0, x, y);
    // Reset even without a partner, so the palette never reaches what is drawn next.
    palette_reset();
}

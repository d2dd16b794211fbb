// Coloured copies of a moving figure that stay behind, blink and fade.

#include <algorithm>
#include <array>

#include "game/common/global.h"
#include "game/common/palette.h"
#include "game/effects/effects.h"
#include "game/enemies/roster/enemies.h"
#include "game/player/obj_player.h"
#include "game/player/player_sprites.h"
#include "game/player/states.h"
#include "game/player/stoop.h"
#include "game/progression/secret_portals.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

constexpr int blink_pause = 3;  // frames
constexpr double slow_fade = 0.05, fast_fade = 0.15;
constexpr double heatattack_speed = 6;
constexpr Color fire_orange = rgb(248, 112, 24);

// What all copies of one kind are drawn with: they blink together.
constexpr std::array<double, 7> blinked_on{1, 1, 0.5, 1, 1, 1, 1};
// Indexed by the number of an afterimage_kind, so the order of that enum and this table have to
// agree. One record's timer writes here for all copies of its kind.
auto blink_alpha = blinked_on;

double& blink_alpha_of(const afterimage_record& image) {
    return blink_alpha[static_cast<std::size_t>(image.identifier)];
}

afterimage_record& add(double x, double y, Sprite sprite, double frame, afterimage_kind kind, Color color) {
    afterimage_record image;
    image.x = x;
    image.y = y;
    image.sprite = sprite;
    image.frame = frame;
    image.identifier = kind;
    image.color = color;
    // Callers fill in the rest through this reference at once, before another record is added or
    // step erases some.
    return afterimage_list.emplace_back(image);
}

// Lives until it has faded
afterimage_record& add_fading(double x, double y, Sprite sprite, double frame, double xscale,
                              afterimage_kind kind, Color color, double alpha) {
    afterimage_record& image = add(x, y, sprite, frame, kind, color);
    // A timer at -1 stands still: advance does not count it down, and it does not match 0. So the
    // record ends when fade sets alarm_life to 0.
    image.alarm_life = image.alarm_blinkoff = -1;
    image.xscale = xscale;
    image.alpha = alpha;
    return image;
}

Color either_afterimage_color() { return choose(global.afterimage_color1, global.afterimage_color2); }

// A trail lasts only as long as the run, climb or attack that it belongs to.
bool is_trailed(const obj_player& player) {
    // Moves that keep a trail without their state being marked leaves_trail. A new move that makes
    // mach3 copies has to be covered here or by that mark, or its copies go at their next advance.
    // A ghost counts from ghostpepper 2 up.
    return (player.state == jump && player.sprite_index == spr_playerN_noisebombspinjump) ||
           player.pizzapepper != 0 || player.sprite_index == spr_player_barrelroll ||
           player.pogochargeactive || player.gusdashpadbuffer > 0 ||
           (player.state == ghost && player.ghostpepper >= 2) || has(player.state, leaves_trail);
}

void follow_runner(afterimage_record& image) {
    const Instance* owner = image.playerid.get();
    const obj_player* player =
        owner && is_a<obj_player>(*owner) ? static_cast<const obj_player*>(owner) : nullptr;
    // An owner that is gone, or is no player, ends the copy like a finished run does. The zero is
    // set after this frame's countdown, so step erases the record in the same pass.
    if (!player || !is_trailed(*player)) {
        image.alarm_life = 0;
        return;
    }
    // Speed 4 or less gives 0, speed 8 gives 0.5 and speed 12 or more gives 1. In other trailed
    // states the last value stands.
    if (is_any(player->state, mach1, mach2, mach3))
        image.alpha = std::clamp((player->movespeed - 4) / 8, 0.0, 1.0);
    image.visible =
        player->visible && !touches<obj_secretportal>(*player) && !touches<obj_secretportalstart>(*player);
}

void fade(afterimage_record& image, double by) {
    image.alpha -= by;
    if (image.alpha <= 0) image.alarm_life = 0;
}

void advance(afterimage_record& image) {
    // Counting comes first, so a timer that reaches 0 is acted on in this very call. On the next
    // call it goes on to -1, which keeps it from firing twice.
    for (int* alarm : {&image.alarm_life, &image.alarm_blinkoff, &image.alarm_blinkon})
        if (*alarm >= 0) --*alarm;

    switch (image.identifier) {
        case afterimage_kind::plain:
            break;
        case afterimage_kind::mach3:
            follow_runner(image);
            break;
        case afterimage_kind::heatattack:
            image.x += image.hsp;
            image.y += image.vsp;
            break;
        case afterimage_kind::blur:
            fade(image, fast_fade);
            // Without an owner the blur keeps the visibility it had last and fades on.
            if (const Instance* owner = image.playerid.get()) image.visible = owner->visible;
            break;
        case afterimage_kind::firemouth:
        case afterimage_kind::blue:
        case afterimage_kind::color:
            fade(image, slow_fade);
            break;
    }

    if (image.alarm_blinkoff == 0) {
        blink_alpha_of(image) = 0;
        image.alarm_blinkon = blink_pause;
    }
    if (image.alarm_blinkon == 0) {
        // For mach3 the speed-dependent alpha from follow_runner goes into the shared table here,
        // so a change of speed shows when the copies blink on, not in between.
        blink_alpha_of(image) = image.identifier == afterimage_kind::mach3 ? image.alpha : 1;
        image.alarm_blinkon = blink_pause;
    }
}

Shader* shader_of(afterimage_kind kind) {
    // Local statics are built at the first call, which comes from draw, and not at program start.
    // They then serve all later frames.
    static Shader firemouth("shd_firemouth_afterimage"), blue("shd_blue_afterimage"),
        color("shd_color_afterimage");
    if (kind == afterimage_kind::firemouth) return &firemouth;
    if (kind == afterimage_kind::blue) return &blue;
    // Only tinted, dark clothes would stay black. A blur keeps its owner's colours.
    return kind == afterimage_kind::blur ? nullptr : &color;
}

// A blur slides through low passages as its owner does.
Stoop stoop_of(const afterimage_record& image) {
    const Instance* owner = image.playerid.get();
    const bool slides = image.identifier == afterimage_kind::blur && owner && is_a<obj_player>(*owner);
    return slides ? stoop(static_cast<const obj_player&>(*owner)) : Stoop{};
}

void use_colors_of_owner(const afterimage_record& image) {
    const Instance* owner = image.playerid.get();
    // Any Actor will do as owner, not just a player. When the owner is gone the palette is reset,
    // so that the colours of the copy drawn before do not carry over.
    if (owner && is_a<Actor>(*owner)) {
        const Actor& actor = static_cast<const Actor&>(*owner);
        palette_use(actor.spr_palette, actor.paletteselect);
    } else {
        palette_reset();
    }
}

}  // namespace

// Making them

afterimage_record& create_afterimage(double x, double y, Sprite sprite, double frame) {
    return add(x, y, sprite, frame, afterimage_kind::plain, either_afterimage_color());
}

afterimage_record& create_mach3effect(double x, double y, Sprite sprite, double frame, bool plain) {
    // A plain copy takes the mach colours but not the mach3 kind, so follow_runner does not touch
    // it and it can outlast the run.
    afterimage_record& image =
        add(x, y, sprite, frame, plain ? afterimage_kind::plain : afterimage_kind::mach3,
            choose(global.mach_color1, global.mach_color2));
    image.alarm_blinkoff = 6;
    image.playerid = player1();
    return image;
}

void create_heatattack_afterimage(double x, double y, Sprite sprite, double frame, double xscale) {
    // One copy each to the right, left, down and up. Life 8 reaches 0 in the eighth advance, and
    // the copy is erased before it is drawn again, so it is seen at most 7 * 6 = 42 pixels out.
    for (const Point way : {Point{1, 0}, {-1, 0}, {0, 1}, {0, -1}}) {
        afterimage_record& image =
            add(x, y, sprite, frame, afterimage_kind::heatattack, either_afterimage_color());
        image.alarm_life = 8;
        image.alarm_blinkoff = -1;
        image.xscale = xscale;
        image.hsp = way.x * heatattack_speed;
        image.vsp = way.y * heatattack_speed;
    }
}

void create_firemouth_afterimage(double x, double y, Sprite sprite, double frame, double xscale) {
    // Alpha starts above 1, so at 0.05 a frame the copy stays at full strength for about 5 frames
    // and is gone after about 25.
    add_fading(x, y, sprite, frame, xscale, afterimage_kind::firemouth, fire_orange, 1.25);
}

void create_blue_afterimage(double x, double y, Sprite sprite, double frame, double xscale) {
    add_fading(x, y, sprite, frame, xscale, afterimage_kind::color, global.blue_afterimage_color, 1.25);
}

afterimage_record& create_blur_afterimage(double x, double y, Sprite sprite, double frame, double xscale) {
    // White leaves the sprite's colours as they are. At 0.15 a frame, 0.8 is used up in the sixth
    // advance. The caller has to set playerid on the record, since palette, visibility and stoop
    // are looked up through it.
    return add_fading(x, y, sprite, frame, xscale, afterimage_kind::blur, c_white, 0.8);
}

// Their controller

obj_afterimagecontroller::obj_afterimagecontroller() {
    depth = 1;
    persistent = true;
}

void obj_afterimagecontroller::create() {
    // The list is global, so a second controller would advance and draw each record twice a frame.
    if (instance_number<obj_afterimagecontroller>() > 1) instance_destroy_quietly(*this);
}

void obj_afterimagecontroller::step() {
    for (afterimage_record& image : afterimage_list) advance(image);
    // Erasing waits until all records have advanced, so the loop above does not lose its place.
    // Fading records, at -1, stay.
    std::erase_if(afterimage_list, [](const afterimage_record& image) { return image.alarm_life == 0; });
}

void obj_afterimagecontroller::draw() {
    Shader* shader = nullptr;
    for (const afterimage_record& image : afterimage_list) {
        if (!image.visible) continue;
        // Shaders change only where neighbours in the list need different ones. The old one is
        // ended and the palette reset before the next begins.
        if (Shader* wanted = shader_of(image.identifier); wanted != shader) {
            if (shader) shader->end();
            palette_reset();
            if (wanted) wanted->begin();
            shader = wanted;
        }
        if (image.identifier == afterimage_kind::blur)
            use_colors_of_owner(image);
        else
            palette_reset();
        // These kinds share the alpha of their kind; the others fade by their own.
        const bool blinks = is_any(image.identifier, afterimage_kind::plain, afterimage_kind::mach3,
                                   afterimage_kind::heatattack);
        const Stoop bent = stoop_of(image);
        draw::sprite(image.sprite, image.frame, image.x, image.y + bent.lower,
                     {.xscale = image.xscale,
                      .yscale = bent.tall,
                      .color = image.color,
                      .alpha = blinks ? blink_alpha_of(image) * trail_alpha : image.alpha});
    }
    if (shader) shader->end();
    palette_reset();
}

void obj_afterimagecontroller::room_end() {
    afterimage_list.clear();
    // A room left in mid-blink would otherwise hand an alpha of 0 on to the first copies in the
    // next room.
    blink_alpha = blinked_on;
}

// Players and enemies, from the farthest to the nearest: blocks and pickups of dark rooms, the veil of a
// finisher, enemies, the dead, player 2, player 1, an enemy that is swung past them, and on top of all the
// white flash of who was hit.

#include "game/presentation/draw_controller.h"

#include <algorithm>
#include <cmath>

#include "game/common/global.h"
#include "game/common/palette.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/baddie.h"
#include "game/enemies/sprites.h"
#include "game/level_objects/blocks.h"
#include "game/player/obj_player.h"
#include "game/player/stoop.h"
#include "game/presentation/pop_ups.h"
#include "game/progression/pickups.h"
#include "game/progression/sprites.h"
#include "game/progression/toppins.h"
#include "game/transformations/rider.h"
#include "runtime/collision.h"
#include "runtime/window.h"

using enum actor_state;

namespace {

// The veil of a finisher also reaches this far beyond the room's edges.
constexpr double margin = 32;          // pixels outside the view that still count as seen
constexpr double stunned_drop = 25;    // stunned enemies lie lower
constexpr double player_flash = 0.15;  // of white: one has to see oneself all the time
constexpr double rim_width = 2;        // pale, around players where they would be black on black
constexpr Color rim_color = rgb(214, 200, 255);
constexpr double screen_flash_fade = 0.05, pillar_flash_fade = 0.1;

constexpr double finisher_darkness = 0.3, finisher_dims = 0.1, finisher_clears = 0.02;

// What is drawn once more, darker, in dark rooms. Everything else that matters there is an actor.
const Kind dark_kinds[] = {kind_of<obj_destructibles>, kind_of<obj_collect>,    kind_of<obj_bigcollect>,
                           kind_of<obj_giantcollect>,  kind_of<obj_metalblock>, kind_of<obj_ratblock>,
                           kind_of<obj_pizzaboxunopen>};

// An invisible instance fails before its box is compared with the view.
bool is_seen(const Instance& self) { return self.visible && bbox_in_camera(self, view(), margin); }

// Passes true to get_dark without asking, because draw calls this only while use_dark is set.
void draw_darkened(const Instance& self) {
    draw::sprite(self.sprite_index, self.image_index, self.x, self.y,
                 {self.image_xscale, self.image_yscale, self.image_angle,
                  get_dark(self.image_blend, true, self), self.image_alpha});
}

// Enemies

bool is_drawn(const obj_baddie& enemy) { return is_seen(enemy) && !enemy.draws_itself; }

// Swung round by its holder, it is nearer than he for a part of the way.
bool passes_in_front(const obj_baddie& enemy, double depth_of_players) {
    // A smaller depth is nearer: against players at -7, a grabbed enemy at -8 passes in front and
    // one at -7 stays behind. Enemies in other states are always behind.
    return enemy.state == grabbed && enemy.depth < depth_of_players;
}

// The reset matters as much as the set: without it, an enemy that has no palette would take on
// whichever one was used last.
void use_colors(const obj_baddie& enemy) {
    if (enemy.usepalette)
        palette_use(enemy.spr_palette, enemy.paletteselect);
    else
        palette_reset();
}

void draw_health(const obj_baddie& enemy) {
    const double left = enemy.x - 16, top = enemy.y - 50, right = enemy.x + 16, bottom = enemy.y - 45;
    // A maxhp of 0 gives an empty bar instead of a division by zero, and the clamp keeps the red
    // inside the frame. With 3 of 4 points left, 24 of the 32 pixels are red.
    const double share = enemy.maxhp > 0 ? std::clamp(enemy.hp / enemy.maxhp, 0.0, 1.0) : 0;
    draw::rectangle(left - 1, top - 1, right + 1, bottom + 1, c_white, 1, true);
    draw::rectangle(left, top, right, bottom, c_black);
    draw::rectangle(left, top, left + (right - left) * share, bottom, c_red);
}

// Pictures of the stunned are painted higher, as they lie on somebody's hands. Some who are afraid or pop out
// of the floor show theirs, and who has none shows another one.
double drop_of(const obj_baddie& enemy) {
    // The name of the current picture decides, not the state alone. A "stun" picture moves 25
    // pixels down in the three listed states and stays put in others, such as grabbed; a different
    // picture of a grabbed enemy moves 25 up, to the same hands.
    const bool is_higher = enemy.sprite_index->name().find("stun") != std::string_view::npos;
    if (is_higher) return is_any(enemy.state, stun, idle, underground) ? stunned_drop : 0;
    return enemy.state == grabbed ? -stunned_drop : 0;
}

void draw_enemy(const obj_baddie& enemy, bool dark) {
    const Color color = get_dark(enemy.tint(), dark, enemy);
    use_colors(enemy);
    const double drop = enemy.thrown ? 0 : drop_of(enemy);
    draw::sprite(enemy.sprite_index, enemy.image_index, enemy.x, enemy.y + drop,
                 {enemy.xscale * enemy.image_xscale, enemy.yscale * enemy.image_yscale, enemy.angle, color,
                  enemy.image_alpha});
    // The palette goes before the health bar and draw_along, so neither is recolored by it.
    // draw_along gets the darkened color, to match the body.
    palette_reset();
    if (global.kungfu) draw_health(enemy);
    enemy.draw_along(color);
}

// Players and who looks like them

double clothes_of(const obj_player& player) {  // the rider has only his own
    // Player 2 keeps the chosen palette even with isrozudev set.
    return player.isrozudev && is_a<obj_player1>(player) ? 1 : player.paletteselect;
}

void draw_dead(const obj_sausageman_dead& body, bool dark) {
    // Leaves its palette set; draw resets it once, after the last enemies.
    palette_use(body.spr_palette, body.paletteselect);
    draw::sprite(body.sprite_index, body.image_index, body.x, body.y,
                 {body.image_xscale, body.image_yscale, body.angle, get_dark(body.image_blend, dark, body),
                  body.image_alpha});
}

void draw_heat_afterimages() {
    const obj_player1& player = player1();
    with<obj_heatafterimage>([&](const obj_heatafterimage& image) {
        if (!image.visible) return;
        palette_use(player.spr_palette, player.paletteselect);
        // Only place and opacity belong to the afterimage. Picture, frame, scale and palette are
        // those of player 1 at this moment, so all afterimages change pose together with the
        // player.
        draw::sprite(looks_of(player), player.image_index, image.x, image.y,
                     {player.xscale, player.yscale, 1, c_white, image.image_alpha});
    });
}

// Paints four copies in one color, each shifted 2 pixels to one side. The player has to be drawn
// over them afterwards with the same scale, angle and stoop, or more than a thin edge would show.
void draw_rim(const obj_player& player, double angle, const Stoop& bent) {
    hit_shader().begin();
    for (const Point side : {Point{-1, 0}, {1, 0}, {0, -1}, {0, 1}})
        draw::sprite(looks_of(player), player.image_index, player.x + side.x * rim_width,
                     player.y + side.y * rim_width + bent.lower,
                     {player.xscale * player.scale_xs, player.yscale * player.scale_ys * bent.tall, angle,
                      rim_color, player.image_alpha});
    hit_shader().end();
}

void draw_player(const obj_player* player, double angle, bool dark) {
    // Takes null, so a missing player needs no check by the caller.
    if (!player || !is_seen(*player)) return;
    // One stoop serves both rim and body, which keeps them aligned.
    const Stoop bent = stoop(*player);
    if (dark) draw_rim(*player, angle, bent);
    palette_use(player->spr_palette, clothes_of(*player));
    draw::sprite(looks_of(*player), player->image_index, player->x, player->y + bent.lower,
                 {player->xscale * player->scale_xs, player->yscale * player->scale_ys * bent.tall, angle,
                  get_dark(player->image_blend, dark, *player), player->image_alpha});
}

// The flash of who was hit

void draw_hit() {
    // Paints the flashing ones a second time over their normal pictures, so it has to run after
    // everything else in draw. One begin and end enclose all four groups.
    hit_shader().begin();
    with<obj_baddie>([](const obj_baddie& enemy) {
        // Asks is_seen and not is_drawn, so enemies that draw themselves flash here too.
        if (enemy.flash == 0 || !is_seen(enemy)) return;
        const double drop = enemy.state == stun && enemy.thrown ? stunned_drop : drop_of(enemy);
        draw::sprite(enemy.sprite_index, enemy.image_index, enemy.x, enemy.y + drop,
                     {enemy.xscale * enemy.image_xscale, enemy.yscale * enemy.image_yscale, enemy.angle,
                      enemy.image_blend, enemy.image_alpha});
    });
    with<obj_player>([](const obj_player& player) {
        if (player.flash == 0 || !is_seen(player)) return;
        const Stoop bent = stoop(player);
        // The opacity is scaled down: a fully opaque player gets a white layer of 0.15, while
        // enemies get theirs at full strength.
        draw::sprite(looks_of(player), player.image_index, player.x, player.y + bent.lower,
                     {player.xscale, player.yscale * bent.tall, player.image_angle, player.image_blend,
                      player.image_alpha * player_flash});
    });
    with<obj_deadjohnparent>([](const obj_deadjohnparent& block) {
        if (!block.flash || !block.visible) return;
        // hurtx shifts the flash sideways, away from the block's own x.
        draw::sprite(block.sprite_index, block.image_index, block.x + block.hurtx, block.y,
                     {block.image_xscale, block.image_yscale, block.image_angle, block.image_blend,
                      block.image_alpha});
    });
    with<obj_smallnumber>([](const obj_smallnumber& number) {
        if (number.flash && number.visible) number.draw_text(number.number, global.smallnumber_fnt, c_white);
    });
    hit_shader().end();
}

// Or about to begin a super attack
bool is_finishing(const obj_player* player) {
    return player && (player->finisher ||
                      (player->state == playersuperattack && player->superattackstate == transitioncutscene));
}

}  // namespace

// The shader is built at the first call, not at program start, and all callers share that one
// object.
Shader& hit_shader() {
    static Shader shader("shd_hit");
    return shader;
}

obj_drawcontroller::obj_drawcontroller() {
    // This depth is also the limit that draw hands to passes_in_front, so changing it changes
    // which grabbed enemies come before the players.
    depth = -7;
    persistent = true;
}

void obj_drawcontroller::create() {
    // Being persistent, a controller can meet another one in the next room. The newcomer runs this
    // and removes itself, so the older one stays with its flash and finisher_alpha.
    if (instance_number<obj_drawcontroller>() > 1) instance_destroy_quietly(*this);
}

// A full flash of 1 is gone after about 20 steps.
void obj_drawcontroller::step() { flash = Approach(flash, 0, screen_flash_fade); }

void obj_drawcontroller::end_step() {
    // One finishing player is enough. The veil darkens to 0.3 in about 3 steps and clears in about
    // 15.
    if (is_finishing(first<obj_player1>()) || is_finishing(first<obj_player2>()))
        finisher_alpha = Approach(finisher_alpha, finisher_darkness, finisher_dims);
    else
        finisher_alpha = Approach(finisher_alpha, 0, finisher_clears);

    // Raises maxhp to the highest hp met so far, before draw_health divides by it. An enemy that
    // had 5 points at most and now has 3 shows a bar three fifths full.
    if (global.kungfu)
        with<obj_baddie>([](obj_baddie& enemy) {
            if (is_drawn(enemy)) enemy.maxhp = std::max(enemy.maxhp, enemy.hp);
        });
}

void obj_drawcontroller::draw() {
    if (use_dark)
        for (Kind kind : dark_kinds)
            with(kind, [](const Instance& thing) {
                if (thing.visible) draw_darkened(thing);
            });
    // Comes after the darkened things and before the enemies, so it dims the room and leaves the
    // fighters bright.
    if (finisher_alpha > 0)
        draw::rectangle(-margin, -margin, room::width() + margin, room::height() + margin, c_black,
                        finisher_alpha);

    // Called twice with opposite answers, so each enemy that qualifies is painted exactly once,
    // either behind the players or before them.
    const auto draw_enemies = [&](bool in_front) {
        with<obj_baddie>([&](const obj_baddie& enemy) {
            if (is_drawn(enemy) && passes_in_front(enemy, depth) == in_front) draw_enemy(enemy, use_dark);
        });
    };
    draw_enemies(false);
    with<obj_sausageman_dead>([&](const obj_sausageman_dead& body) {
        if (is_seen(body)) draw_dead(body, use_dark);
    });
    draw_heat_afterimages();
    if (const obj_player2* player = first<obj_player2>()) draw_player(player, player->image_angle, use_dark);
    if (const obj_player1* player = first<obj_player1>()) draw_player(player, player->angle, use_dark);
    draw_enemies(true);
    // Clears what the players or the last bodies have set, so the white flash is drawn without a
    // palette.
    palette_reset();
    draw_hit();
}

void obj_drawcontroller::draw_gui() {
    // Drawn in GUI coordinates, so it covers the screen wherever the view stands.
    if (flash > 0) draw::rectangle(0, 0, window::gui_width, window::gui_height, c_white, flash);
}

// The flash of the breaking pillar

obj_hungrypillarflash::obj_hungrypillarflash() { depth = -600; }

void obj_hungrypillarflash::step() {
    fade = Approach(fade, 0, pillar_flash_fade);
    // Approach stops exactly at its target, so comparing with 0 is reliable here.
    if (fade == 0) instance_destroy(*this);
}

void obj_hungrypillarflash::draw() {
    draw::rectangle(0, 0, room::width(), room::height(), c_white, fade);
    // The white has just covered everything, so the pillar's remains and the players are painted
    // again on top and stand out against it.
    with<obj_sausageman_dead>([](const obj_sausageman_dead& body) {
        if (body.sprite_index == spr_hungrypillar_dead) body.draw_self();
    });
    with<obj_player>([](const obj_player& player) {
        if (!player.visible) return;
        palette_use(player.spr_palette, clothes_of(player));
        draw::sprite(looks_of(player), player.image_index, player.x, player.y,
                     {player.xscale, player.yscale, player.angle, player.image_blend, player.image_alpha});
    });
    palette_reset();
}

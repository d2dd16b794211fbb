/*
 * Lets player 1 pick a character and one of his palettes, then turns him into that choice.
 * create() rolls a preview sprite per row of the table and sets the cursor on the row of the
 * present character. answer() moves both cursors and runs the fade; when the picture has vanished
 * after a confirmation it calls change_player(), which writes the choice into the player and ends
 * the screen. draw_gui() only reads that state. The previews have to keep the order of rows,
 * because selected_char indexes both.
 */
#include <algorithm>
#include <iterator>

#include "game/common/global.h"
#include "game/common/palette.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/front_end/menus.h"
#include "game/player/character.h"
#include "game/player/character_sprites.h"
#include "game/player/obj_player.h"
#include "runtime/random.h"
#include "runtime/window.h"

namespace {

struct Row {
    Character character;
    const char* name;
    int palettes;
    int poses;  // so many of those below suit him
};
constexpr Row rows[] = {
    {Character::P, "RARIVID", 34, 8},         {Character::N, "NOISE", 34, 6},
    {Character::N_POGO, "NOISE POGO", 34, 6}, {Character::Q, "VARN", 34, 1},
    {Character::V, "THE VIGILANTE", 34, 6},   {Character::W, "VIZUZ", 4, 5},
    {Character::TF, "TOFFIA", 39, 1},
};
// The order matters: a row draws from the front of this list, so VIZUZ with 5 gets one of idle,
// move, mach, mach4 and crawl.
constexpr Sprite CharacterSprites::*poses[] = {&CharacterSprites::spr_idle,  &CharacterSprites::spr_move,
                                               &CharacterSprites::spr_mach,  &CharacterSprites::spr_mach4,
                                               &CharacterSprites::spr_crawl, &CharacterSprites::spr_machslide,
                                               &CharacterSprites::spr_panic, &CharacterSprites::spr_victory};

constexpr double fade_speed = 0.1, animation_speed = 0.35;
constexpr Point preview_place{467, 279}, name_place{480, 500};
constexpr double arrow_above = 400, number_above = 70;

CharacterSprites looks_of(Character character) {
    CharacterSprites looks;
    load_character_sprites(looks, character, true);
    return looks;
}

}  // namespace

void obj_palettechoice::create() {
    for (const Row& row : rows)
        previews.push_back(looks_of(row.character).*poses[chance_looks.whole(0, row.poses - 1)]);
    // A character without a row leaves selected_char as it was.
    const auto* own = std::ranges::find(rows, player1().character, &Row::character);
    if (own != std::end(rows)) selected_char = int(own - rows);
}

void obj_palettechoice::answer() {
    const int last_row = int(std::size(rows)) - 1;
    if (input.down() != 0 || input.across() != 0) scr_soundeffect(sfx_menumove);
    if (input.down() != 0) {
        selected_char = std::clamp(selected_char + input.down(), 0, last_row);
        // The rows differ in length: palette 30 of RARIVID has no counterpart among the 4 of
        // VIZUZ. A press at either end of the list also goes back to 1.
        selected_palette = 1;
    }
    selected_palette = std::clamp(selected_palette + input.across(), 1, rows[selected_char].palettes);
    // Stays set once confirmed, so the fade runs down to the end without the button being held.
    delaying |= confirms();

    ++drifted;
    preview_index += animation_speed;
    opacity = Approach(opacity, delaying ? 0 : 1, fade_speed);
    // The exact comparison needs Approach to land on its target instead of stepping past it.
    if (delaying && opacity == 0) change_player();
}

void obj_palettechoice::change_player() {
    auto& player = player1();
    player.character = rows[selected_char].character;
    player.israrivid = true;  // nobody else's looks, whoever he was before
    player.paletteselect = selected_palette;
    with<obj_player>([](obj_player& each) {
        if (each.state != actor_state::actor) return;
        each.state = actor_state::normal;
        each.key_up2 = 0;  // whoever still browses isn't back at the dresser at once
    });
    scr_characterspr(player);
    instance_create<obj_genericpoofeffect>(player.x, player.y);
    scr_soundeffect(sfx_menuconfirm);
    instance_destroy(*this);
}

void obj_palettechoice::draw_gui() {
    const Row& row = rows[selected_char];
    draw::gradient(0, 0, window::gui_width, window::gui_height, screen_top, global.blue_afterimage_color,
                   opacity);
    draw::sprite_tiled(spr_palettepattern, 0, -drifted, -drifted, true, true, {.alpha = opacity});
    palette_use(looks_of(row.character).spr_palette, selected_palette);
    draw::sprite(previews[std::size_t(selected_char)], preview_index, preview_place.x, preview_place.y,
                 {.xscale = 2, .yscale = 2, .alpha = opacity});
    palette_reset();

    // Rolled anew at every draw, and shared by arrow, name and number, so the three tremble
    // together by up to a pixel. With y at 501 the arrow is at 101 and the number at 431.
    const double x = name_place.x + chance_looks.whole(-1, 1), y = name_place.y + chance_looks.whole(-1, 1);
    draw::sprite(spr_arrowpalselect, 0, x, y - arrow_above);
    draw::text(global.bigfont, x, y, row.name, {.align = Align::center});
    draw::text(global.combofont, x, y - number_above, concat(selected_palette, " / ", row.palettes),
               {.align = Align::center});
}

// A board that shows which key or button does something, as the player has set it, and the move itself above
// that

#include <algorithm>

#include "game/common/global.h"
#include "game/common/placed.h"
#include "game/front_end/touch.h"
#include "game/player/controllers.h"
#include "game/player/key_bindings.h"
#include "game/player/obj_player.h"
#include "game/presentation/sprites.h"
#include "runtime/draw.h"
#include "runtime/input.h"
#include "runtime/log.h"

namespace {

SPRITE(spr_keysign);
SPRITE(spr_keysigncap);
SPRITE(spr_padbutton);  // a frame for each, from the first face button to the arrow to the right

struct Action {
    std::string_view word;
    int Bindings::*key;
};
constexpr Action actions[] = {
    {"DASH", &Bindings::key_attack}, {"JUMP", &Bindings::key_jump}, {"GRAB", &Bindings::key_slap},
    {"TAUNT", &Bindings::key_taunt}, {"DUCK", &Bindings::key_down}, {"ENTER", &Bindings::key_up},
    {"SHOOT", &Bindings::key_shoot}, {"SLAM", &Bindings::key_down}, {"SUPER", &Bindings::key_up},
    {"CLIMB", &Bindings::key_up},    {"DIVE", &Bindings::key_down}, {"HIGH", &Bindings::key_up},
};

struct obj_keysign : Instance {
    OBJECT(obj_keysign, Instance)
    obj_keysign() { drawn_as(*this, spr_keysign, 60); }

    void settings(Settings& with) override {
        with.field("move", move);
        std::string word(shown->word);
        with.field("action", word);
        const auto* found = std::ranges::find(actions, word, &Action::word);
        if (found == std::end(actions)) return log_line(concat("there is no sign for ", word));
        shown = found;
    }

    void room_start() override {
        if (move) move = same_pose(player1(), move);
    }

    void draw() override {
        constexpr double cap_y = 38, word_y = 70, around = 14, cap_height = 34;
        constexpr double board_height = 80, hero_y = 50, hero_size = 0.75;
        if (move) {
            draw::sprite(sprite_index, 0, x, y - board_height);
            // By its end one sees what it is: jumps begin like any other step.
            draw::sprite(move, frame_count(move) - 1, x, y - board_height + hero_y, {hero_size, hero_size});
        }
        draw::sprite(sprite_index, 0, x, y);
        const SpriteFont& font = global.smallfont;
        const TextLook middle{.align = Align::center, .valign = Valign::middle};
        draw::text(font, x, y + word_y, shown->word, middle);

        const auto* devices = first<obj_inputAssigner>();
        const int button = global.pad.*shown->key;
        if (devices && devices->by_pad && button >= input::pad_face1 && button <= input::pad_right)
            return draw::sprite(spr_padbutton, button - input::pad_face1, x, y + cap_y);
        const auto* touch = first<obj_vexa>();
        if (touch && touch->in_use && touch->draw_key(global.keys.*shown->key, x, y + cap_y, cap_height + 6))
            return;
        const std::string key = scr_keyname(global.keys.*shown->key);
        const double width = std::max(cap_height, font.width(key) + 2 * around);
        draw::sprite_stretched(spr_keysigncap, 0, x - width / 2, y + cap_y - cap_height / 2, width,
                               cap_height);
        draw::text(font, x, y + cap_y - 2, key, middle);
    }

    const Action* shown = actions;
    Sprite move;
};

}  // namespace

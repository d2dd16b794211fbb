// A board that shows which key or button does something, as the player has set it, and the move itself above
// that

#include "game/presentation/key_sign.h"

#include <algorithm>
#include <utility>

#include "game/common/global.h"
#include "game/common/placed.h"
#include "game/front_end/touch.h"
#include "game/player/controllers.h"
#include "game/player/key_bindings.h"
#include "game/player/obj_player.h"
#include "game/presentation/sprites.h"
#include "runtime/draw.h"
#include "runtime/input.h"
#include "runtime/keys.h"
#include "runtime/log.h"

namespace {

SPRITE(spr_keysign);
SPRITE(spr_keysigncap);
SPRITE(spr_padbutton);  // a frame for each, from the first face button to the arrow to the right

constexpr TextLook in_middle{.align = Align::center, .valign = Valign::middle};

// The key is a pointer to a member, not a key code: the same entry can be looked up in the
// bindings of the keyboard or of a pad, and shows what is set at the moment of drawing. Several
// words may share one key, as DUCK, SLAM and DIVE do.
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

// A thumb's stick looks like that of a pad.
constexpr std::pair<int, int> ways_of_stick[] = {{input::up_arrow, input::pad_up},
                                                 {input::down_arrow, input::pad_down},
                                                 {input::left_arrow, input::pad_left},
                                                 {input::right_arrow, input::pad_right}};

// A sign in a room. Its settings pick the word and, if wanted, a move; room_start exchanges the
// move for player 1's own version of it, and draw puts a second board above the first only if
// there is a move.
struct obj_keysign : Instance {
    OBJECT(obj_keysign, Instance)
    obj_keysign() { drawn_as(*this, spr_keysign, 60); }

    void settings(Settings& with) override {
        with.field("move", move);
        // Starts from the present word, so that a room which names no action finds the same entry
        // again. An unknown word is logged and leaves the sign as it was, which is DASH at first.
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
        constexpr double cap_y = 38, word_y = 70;
        constexpr double board_height = 80, hero_y = 50, hero_size = 0.75;
        if (move) {
            draw::sprite(sprite_index, 0, x, y - board_height);
            // By its end one sees what it is: jumps begin like any other step.
            draw::sprite(move, frame_count(move) - 1, x, y - board_height + hero_y, {hero_size, hero_size});
        }
        draw::sprite(sprite_index, 0, x, y);
        draw::text(global.smallfont, x, y + word_y, shown->word, in_middle);
        draw_key(0, shown->key, x, y + cap_y);
    }

    const Action* shown = actions;
    Sprite move;
};

// Player 1 may change from one to the other at any time.
bool plays_by_pad(int player) {
    const auto* devices = first<obj_inputAssigner>();
    // Without an obj_inputAssigner player 0 counts as playing by keyboard; the other player needs
    // a device of his own to count as playing by pad.
    return player == 0 ? devices && devices->by_pad : device_of_player(player) >= 0;
}

}  // namespace

// Tries the pad's button first, then the button on the touch screen, then a direction of the
// thumb's stick, and draws a key cap if none of these fits. Only player 0 can play by touch.
void draw_key(int player, int Bindings::*action, double x, double y) {
    constexpr double around = 14, height = 34;
    const auto* touch = first<obj_vexa>();
    int button = 0;
    if (plays_by_pad(player)) {
        button = (player == 0 ? global.pad : global.padN).*action;
    } else if (player == 0 && touch && touch->in_use) {
        // Once the touch controls have drawn the button themselves, nothing is left to do.
        // Otherwise an arrow key may belong to the stick, and is shown as the pad's arrow.
        if (touch->draw_button(global.keys.*action, x, y, height + 6)) return;
        for (const auto& [arrow, way] : ways_of_stick)
            if (arrow == global.keys.*action) button = way;
    }
    // The frames follow the order of the button codes, so the distance from the first face button
    // is the frame. Codes outside that range go on to the key cap.
    if (button >= input::pad_face1 && button <= input::pad_right)
        return draw::sprite(spr_padbutton, button - input::pad_face1, x, y);
    const SpriteFont& font = global.smallfont;
    const std::string key = scr_keyname((player == 0 ? global.keys : global.keysN).*action);
    // The cap is square until the name needs more: 4 pixels of text with 14 on either side make
    // 32, so 34 is used, while 40 make 68.
    const double width = std::max(height, font.width(key) + 2 * around);
    draw::sprite_stretched(spr_keysigncap, 0, x - width / 2, y - height / 2, width, height);
    draw::text(font, x, y - 2, key, in_middle);
}

// Menus of earlier years. Rooms can place them; none does.

#include <algorithm>
#include <string>

#include "game/common/global.h"
#include "game/common/placed.h"
#include "game/common/sound.h"
#include "game/front_end/menus.h"
#include "game/front_end/title.h"
#include "game/player/key_bindings.h"
#include "game/player/obj_player.h"
#include "game/progression/fade.h"
#include "runtime/input.h"
#include "runtime/keys.h"

namespace {

SPRITE(spr_menuselections);
SPRITE(spr_retry);
SPRITE(spr_exit);
SPRITE(spr_manual);

// A list of two: levels, or keys

struct OldLevel {
    const char* text;
    int room;  // its number
    double x, y;
    // Grab can lead somewhere else than jump: on 2.MANSION jump goes to 338 and grab to 355.
    int room_by_slap = 0;  // 0: the players keep their target
    // Whether grab also sets the place and the character. 1.DESERT has this with room 0, so grab
    // there moves the players to 250, 250 and leaves their target alone.
    bool slap_counts = false;
};
constexpr OldLevel levels[] = {
    {"1.DESERT", 99, 208, 434, 0, true}, {"2.MANSION", 338, 208, 434, 355, true},
    {"3.FACTORY", 314, 976, 434},        {"4.SEWER", 302, 304, 402},
    {"5.FREEZER", 290, 244, 187},        {"6.GOLF", 281, 176, 402},
};
constexpr double slap_place = 250, hint_below = 40;

struct obj_cursor : Instance {
    OBJECT(obj_cursor, Instance)
    obj_cursor() { drawn_as(*this, spr_cursor); }
    void step() override { visible = !instance_exists<obj_keyconfig>(); }
};

struct obj_menuselections : Instance {
    OBJECT(obj_menuselections, Instance)
    obj_menuselections() { drawn_as(*this, spr_menuselections); }
    void step() override;
    void draw() override;

    int optionselect = 0;      // 0 the levels, 1 the keys
    bool levelselect = false;  // the list is open
    int b = 0;                 // the chosen level

  private:
    void choose_item();
    void choose_level();

    InputFields input;
};

void obj_menuselections::step() {
    visible = !instance_exists<obj_keyconfig>();
    if (!visible) return;  // a key that is chosen there isn't in the settings yet
    scr_initinput();
    scr_initinput2();
    scr_getinput(input);
    // One of the two runs in a frame, so the press of jump that opens the list can't choose a
    // level at once.
    levelselect ? choose_level() : choose_item();
}

void obj_menuselections::choose_item() {
    if (input.key_up)
        optionselect = 0;
    else if (input.key_down)
        optionselect = 1;
    // The cursor follows this object's y: 24 above it for the levels, 18 below it for the keys.
    with<obj_cursor>([&](obj_cursor& cursor) { cursor.y = y + (optionselect == 0 ? -24 : 18); });
    if (optionselect == 0 && input.key_jump) {
        levelselect = true;
        // Without a sprite draw() skips draw_self, and the name of the level and the hint take its
        // place.
        sprite_index = {};
    } else if (optionselect == 1 && input::pressed(global.keys.key_jump)) {
        // As soon as this exists, the menu and its cursor hide themselves in their steps, and this
        // menu reads no input until it is gone.
        instance_create<obj_keyconfig>(x, y);
    }
}

void obj_menuselections::choose_level() {
    // Stops at both ends instead of going round: from the last level, 5, down stays at 5. The cast
    // gives clamp three values of one type.
    b = std::clamp(b + input.key_down2 - input.key_up2, 0, int(std::size(levels)) - 1);
    // While a fade runs, a second choice would change the target under it.
    if (instance_exists<obj_fadeout>() || (!input.key_jump && !input.key_slap2)) return;
    const OldLevel& level = levels[b];
    // Jump wins if both are pressed in the same frame.
    const bool slap = !input.key_jump;
    const Room room = room::by_number(slap ? level.room_by_slap : level.room);
    // False for grab on a level whose room_by_slap is 0. The room looked up above is then neither
    // checked nor used, but the fade below still starts.
    const bool leads_on = !slap || level.room_by_slap != 0;
    if (leads_on && !room::exists(room)) return scr_soundeffect(sfx_menuleave);  // nobody has drawn it
    with<obj_player>([&](obj_player& player) {
        if (leads_on) player.journey.targetRoom = room;
        // Ends the work for this player alone. The next player and the fade still follow, so on
        // 3.FACTORY grab fades out with target, place and character untouched.
        if (slap && !level.slap_counts) return;
        player.journey.player_x = slap ? slap_place : level.x;
        player.journey.player_y = slap ? slap_place : level.y;
        player.character = Character::P;
    });
    instance_create<obj_fadeout>(x, y);
}

void obj_menuselections::draw() {
    if (levelselect) {
        const TextLook centered{.align = Align::center};
        draw::text(global.bigfont, x, y, levels[b].text, centered);
        draw::text(global.bigfont, x, y + hint_below, "PRESS UP AND DOWN TO\n SELECT THE LEVEL", centered);
    }
    if (sprite_index) draw_self();
}

// Two items that light up, and nothing else

struct MenuItem : Instance {
    OBJECT(MenuItem, Instance)
    explicit MenuItem(Sprite sprite = {}, bool selected = false) : selected(selected) {
        drawn_as(*this, sprite);
    }
    void step() override {
        image_speed = selected ? 0.35 : 0;
        // An item that isn't selected is held on frame 2, with its animation stopped by the line
        // above. The constructor decides which one that is: obj_retry is lit, obj_exit isn't.
        if (!selected) image_index = 2;
    }

    bool selected;
};

struct obj_retry : MenuItem {
    OBJECT(obj_retry, MenuItem)
    obj_retry() : MenuItem(spr_retry, true) {}
};

struct obj_exit : MenuItem {
    OBJECT(obj_exit, MenuItem)
    obj_exit() : MenuItem(spr_exit) {}
};

// The manual, page by page

struct obj_manual : Instance {
    OBJECT(obj_manual, Instance)
    obj_manual() { depth = -100; }
    void step() override {
        constexpr int last_page = 12;
        input.poll();
        move_cursor(i, input.across(), last_page);
        if (input.leaves() || input::pressed(input::f5_key)) close_screen(*this);
    }
    // The page is the frame of the sprite, so last_page in step has to fit the frames of
    // spr_manual.
    void draw() override { draw::sprite(spr_manual, i, 0, 0); }

    int i = 0;  // the page

  private:
    MenuInput input;
};

}  // namespace

// Who plays: the hero or the noise, and the partner takes the other one. A second player joins here, with
// start on a pad that isn't player 1's or with his own jump key, and leaves again with his grab key.

#include <algorithm>
#include <array>

#include "game/common/global.h"
#include "game/common/palette.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/front_end/screen.h"
#include "game/front_end/touch.h"
#include "game/player/character.h"
#include "game/player/controllers.h"
#include "game/player/key_bindings.h"
#include "game/player/obj_player.h"
#include "game/player/player_sounds.h"
#include "game/presentation/key_sign.h"
#include "game/progression/fade.h"
#include "game/progression/save/save_system.h"
#include "runtime/input.h"
#include "runtime/random.h"

namespace {

SPRITE(spr_rarividselect);
SPRITE(spr_rarividselected);
SPRITE(spr_noiseselect);
SPRITE(spr_noiseselected);
SPRITE(spr_player1cursor);
SPRITE(spr_player2cursor);
SPRITE(spr_player1cursorselected);
SPRITE(spr_player2cursorselected);
SPRITE(spr_player2cursor_start);

constexpr double animation_speed = 0.35;
constexpr int to_look_at = 100;  // frames, from the choice to the fade
constexpr Color in_shadow = rgb(120, 96, 136);
constexpr double lamp = 60, floor = 470;  // where the light comes from, and falls
constexpr std::array<Point, 2> over_portraits{{{344, 94}, {528, 94}}};
constexpr double to_middle = 44;  // of a portrait, from there

// One of the two. Chosen, it strikes a pose and keeps it.
struct Portrait : Instance {
    OBJECT(Portrait, Instance)
    explicit Portrait(Sprite waits = {}, Sprite chosen = {}) : chosen(chosen) {
        sprite_index = waits;
        image_speed = animation_speed;
    }
    void step() override {
        if (sprite_index != chosen || !on_last_frame()) return;
        image_speed = 0;
        image_index = image_number() - 1;
    }
    void be_chosen() {
        sprite_index = chosen;
        image_index = 0;
    }
    void stand_in_light(bool lit) { image_blend = lit ? c_white : in_shadow; }

  private:
    Sprite chosen;
};

struct obj_rarividselect : Portrait {
    OBJECT(obj_rarividselect, Portrait)
    obj_rarividselect() : Portrait(spr_rarividselect, spr_rarividselected) {}
};

struct obj_noiseselect : Portrait {
    OBJECT(obj_noiseselect, Portrait)
    obj_noiseselect() : Portrait(spr_noiseselect, spr_noiseselected) {}
};

struct obj_characterselect : Instance {
    OBJECT(obj_characterselect, Instance)
    obj_characterselect() { depth = 100; }

    void room_start() override {
        with<obj_player>([](obj_player& player) {  // their portraits are enough
            player.state = actor_state::titlescreen;
            player.x = player.y = -100;
        });
    }
    void step() override;
    void alarm_rings(int which) override;
    void draw() override;

  private:
    void let_partner_join();
    void join(int device);
    void leave();
    int free_pad() const;  // or -1
    void choose();
    void show_how_to_join(double x, double y) const;

    int selected = 0;    // 0 the hero, 1 the noise
    bool ready = false;  // player 1 has chosen
    MenuInput input;
    InputFields partner;
    Backdrop backdrop;
    double cursor_index = 0;
};

void obj_characterselect::step() {
    backdrop.drift();
    cursor_index += animation_speed;
    input.poll();
    scr_getinput2(partner);
    with<obj_rarividselect>(
        [&](obj_rarividselect& each) { each.stand_in_light(selected == 0 || global.coop); });
    with<obj_noiseselect>([&](obj_noiseselect& each) { each.stand_in_light(selected == 1 || global.coop); });
    if (ready) return;
    let_partner_join();
    // The partner's cursor stands on the other portrait, so his goes the other way. He may play with the
    // arrows, Enter or space, which then aren't player 1's.
    const int his = global.coop ? -(partner.key_left2 + partner.key_right2) : 0;
    const int ones = his != 0 ? input.key_left2 + input.key_right2 : input.across();
    move_cursor(selected, std::clamp(ones + his, -1, 1), 1);
    if (partner.key_jump ? input.key_jump : input.confirms()) choose();
}

int obj_characterselect::free_pad() const {
    const auto* assigner = first<obj_inputAssigner>();
    for (int pad = 0; pad < input::pad_count; ++pad)
        if (input::pad_connected(pad) && (!assigner || assigner->player_input_device[0] != pad)) return pad;
    return -1;
}

void obj_characterselect::let_partner_join() {
    if (global.coop) {
        if (partner.key_slap2) leave();
        return;
    }
    for (int pad = 0; pad < input::pad_count; ++pad) {
        const auto* assigner = first<obj_inputAssigner>();
        const bool taken = assigner && assigner->player_input_device[0] == pad;
        if (!taken && input::pad_pressed(pad, input::pad_start)) return join(pad);
    }
    if (input::pressed(global.keysN.key_jump)) join(keyboard_device);
}

void obj_characterselect::join(int device) {
    global.coop = true;
    if (auto* assigner = first<obj_inputAssigner>()) {
        assigner->player_input_device[1] = device;
        assigner->device_selected[1] = device >= 0;
    }
    scr_soundeffect(sfx_menuconfirm);
}

void obj_characterselect::leave() {
    global.coop = false;
    if (auto* assigner = first<obj_inputAssigner>()) {
        assigner->player_input_device[1] = no_device;
        assigner->device_selected[1] = false;
    }
    scr_soundeffect(sfx_menuleave);
}

void obj_characterselect::choose() {
    ready = true;
    alarm[0] = to_look_at;
    scr_soundeffect(sfx_menuconfirm);
    const bool hero = selected == 0;
    if (hero || global.coop)
        with<obj_rarividselect>([](obj_rarividselect& portrait) { portrait.be_chosen(); });
    if (!hero || global.coop) with<obj_noiseselect>([](obj_noiseselect& portrait) { portrait.be_chosen(); });
    with<obj_player>([&](obj_player& player) {
        player.character = Character::P;
        player.israrivid = hero == is_a<obj_player1>(player);
        scr_characterspr(player);
    });
}

// Both stay what they are in menus: anywhere else they would fall out of the rooms on the way.
void obj_characterselect::alarm_rings(int) {
    if (instance_exists<obj_fadeout>()) return;
    with<obj_player>([](obj_player& player) {
        player.journey.targetRoom = hub_loadingscreen;
        player.journey.targetDoor = "A";
    });
    instance_create<obj_fadeout>(x, y);
    gamesave_async_load();
}

void obj_characterselect::draw() {
    backdrop.draw(screen_top, selected == 0 ? rgb(200, 88, 24) : rgb(176, 120, 24), spr_menupattern);
    for (int i = 0; i < 2; ++i) {
        const double x = over_portraits[std::size_t(i)].x + to_middle;
        if (i == selected || global.coop)
            draw::triangle({x, lamp}, {x - 110, floor}, {x + 110, floor}, rgb(255, 236, 170), 0.25);
    }
    const Point one = over_portraits[std::size_t(selected)], two = over_portraits[std::size_t(1 - selected)];
    draw::sprite(ready ? spr_player1cursorselected : spr_player1cursor, cursor_index, one.x, one.y);
    if (global.coop)
        draw::sprite(ready ? spr_player2cursorselected : spr_player2cursor, cursor_index, two.x, two.y);
    else if (!ready)
        show_how_to_join(two.x + chance_looks.whole(-1, 1), two.y + chance_looks.whole(-1, 1));
}

// Whoever sits at the keyboard, while player 1 has the only pad, can't know his key.
void obj_characterselect::show_how_to_join(double x, double y) const {
    const auto* touch = first<obj_vexa>();
    if (free_pad() >= 0)
        draw::sprite(spr_player2cursor_start, cursor_index, x, y);
    else if (!touch || !touch->in_use)
        draw_key(1, &Bindings::key_jump, x + to_middle, y);
}

}  // namespace

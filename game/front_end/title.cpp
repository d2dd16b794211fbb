#include "game/front_end/title.h"

#include <algorithm>
#include <utility>

#include "game/common/global.h"
#include "game/common/palette.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effects.h"
#include "game/effects/shake.h"
#include "game/front_end/menus.h"
#include "game/front_end/sounds.h"
#include "game/hub/cutscenes/actions.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/presentation/music.h"
#include "game/presentation/sounds.h"
#include "game/progression/fade.h"
#include "runtime/game.h"
#include "runtime/input.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

constexpr int pause_before_fall = 120;
constexpr double fastest_fall = 20, rests_at = 15, bounce = -6, hop = -6;
constexpr int pieces = 8;
constexpr double rarely = 4800;  // of 5000: once in 25 times

SPRITE(spr_player_lookdoor);
SPRITE(spr_player_scaredjump1);
ROOM(hub_plindor_secret_consequences);
SOUND(mu_pizzatime);
SOUND(mu_lap);
constexpr std::array surprises{mu_pizzatime, mu_lap};

constexpr int start_frames = 50, screen_frames = 5;  // from the press to what it opens

// What the scene of the title does: the hero waits, the name crashes down, and he jumps with fright.

scene_entry cutscene_title_middle() {
    return [] {
        bool landed = !instance_exists<obj_title>();
        with<obj_title>([&](obj_title& title) {
            title.collide = true;
            landed |= title.grounded;
        });
        return landed;
    };
}

// The title holds the players where they stand, so the scene itself moves them.
bool falls_back_to(double floor, Actor& actor) {
    actor.y += actor.vsp;
    actor.vsp += actor.grav;
    if (actor.y < floor) return false;
    actor.y = floor;
    actor.vsp = 0;
    return true;
}

scene_entry cutscene_title_hop() {
    return [] {
        bool landed = true;
        with<obj_player1>(
            [&](obj_player1& player) { landed = falls_back_to(player.journey.roomstarty, player); });
        return landed;
    };
}

void drop_in() {
    auto* scene = play_scene({
        cutscene_set_player_actor(),
        cutscene_set_sprite<obj_player1>(spr_player_lookdoor, 0.35, 1),
        cutscene_wait(pause_before_fall),
        cutscene_title_middle(),
        cutscene_set_sprite<obj_player1>(spr_player_scaredjump1, 0.3, -1),
        cutscene_set_vsp<obj_player1>(hop),
        cutscene_title_hop(),
        cutscene_player_idleanim(),
        // The menu holds him on, or he would be seen falling for a moment.
        [](obj_cutscene_handler& scene) {
            return instance_exists<obj_mainmenuselect>() || cutscene_set_player_normal().run(scene);
        },
    });
    // Whoever starts before it is over leaves it behind.
    if (scene) scene->persistent = false;
}
const room::Code at_title(Realtitlescreen, drop_in), at_old_title(Room("OLDOLDRealtitlescreen"), drop_in);

}  // namespace

// The name of the game

void obj_title::step() {
    if (!collide) return;
    for (std::size_t i = 0; i < surprise.size(); ++i)  // the options may have changed the volume
        audio::set_gain(surprise[i], music_gain(surprises[i]));
    if (vsp < fastest_fall) vsp += grav;
    y += vsp;
    if (y >= rests_at) land();
}

void obj_title::land() {
    y = rests_at;
    vsp = 0;
    if (grounded) return;
    grounded = true;
    vsp = bounce;
    for (int i = 0; i < pieces; ++i)
        create_debris(random_range(bbox_left(), bbox_right()), bbox_bottom(), spr_titledebris);
    scr_soundeffect(sfx_groundpound);
    camera_shake(3, 3);
    if (random_range(0, 5000) >= rarely) overdo_it();
}

void obj_title::overdo_it() {
    scr_soundeffect(sfx_explosion);
    if (auto* music = first<obj_music>()) {
        audio::stop(music->musicID);
        music->music = {};  // or the next room would take it for playing
    }
    std::ranges::transform(surprises, surprise.begin(), scr_music);
    camera_shake(999, 999);
}

// Who chooses a character has the title's music, also after a surprise.
void obj_title::room_end() {
    if (surprise.front() == no_voice) return;
    for (Voice voice : surprise) audio::stop(voice);
    if (auto* music = first<obj_music>()) music->start_music_of_room();
}

// The menu

// Or player 1 would be seen falling for a moment.
void obj_mainmenuselect::room_start() {
    with<obj_player>([](obj_player& player) { player.state = titlescreen; });
}

void obj_mainmenuselect::step() {
    if (Layer* light = room::layer("Backgrounds_2")) light->image_index = optionselected;
    input.poll();
    if (selected) return;
    // Who pushes a stick aslant means the pictures. That of a touch screen lies over the first of them: who
    // taps on that doesn't look for a door.
    if (input.down() < 0 && input.held_across() == 0 && input::fingers().empty()) return take_door();
    if (sinks()) return;
    move_cursor(optionselected, input.across(), menu_clear_saves);
    if (!input.confirms()) return;
    scr_soundeffect(sfx_menuconfirm);
    selected = true;
    alarm[optionselected] = optionselected == menu_start ? start_frames : screen_frames;
}

void obj_mainmenuselect::take_door() {
    auto* door = first<obj_titledoor>();
    if (!door || !door->is_open()) return;
    with<obj_cutscene_handler>(instance_destroy);
    door->walk_in(player1());
    instance_destroy(*this);  // it holds the players where they are
}

// Whoever holds DOWN for three seconds, and nothing that the pictures answer to, goes through the ground, to
// somewhere that he has earned.
bool obj_mainmenuselect::sinks() {
    constexpr double depth = 90, by = depth / (3 * game::frame_rate);
    const bool chooses = input.held_across() != 0 || input.confirms();
    const double before = std::exchange(sunk, input.key_down && !chooses ? sunk + by : 0);
    player1().y += sunk - before;
    if (sunk < depth) return sunk > 0;
    with<obj_cutscene_handler>(instance_destroy);
    with<obj_player>([](obj_player& player) {
        player.state = door;
        player.journey.targetRoom = hub_plindor_secret_consequences;
        player.journey.targetDoor = "K";
    });
    instance_create_unique<obj_fadeout>(x, y);
    instance_destroy(*this);  // it holds the players where they are
    return true;
}

void obj_mainmenuselect::alarm_rings(int which) {
    if (which == menu_options) instance_create<obj_option>(x, y);
    if (which == menu_clear_saves) instance_create<obj_erasegame>(x, y);
    if (which != menu_start) return;
    with<obj_player>([](obj_player& player) { player.journey.targetRoom = characterselect; });
    instance_create_unique<obj_fadeout>(x, y);
}

void MenuPicture::step() {
    const auto* menu = first<obj_mainmenuselect>();
    if (!menu) return;
    const bool chosen = menu->optionselected == item_;
    const Sprite wanted = !chosen ? dark_ : menu->selected ? confirmed_ : lit_;
    if (sprite_index == wanted) return;
    sprite_index = wanted;
    image_index = 0;
}

// Who has left the picture doesn't come back into it while it gets dark.
void MenuPicture::animation_end() {
    if (sprite_index != confirmed_ || confirmed_ == lit_) return;
    image_speed = 0;
    image_index = image_number() - 1;
}

void MenuPicture::draw() {
    palette_use(player1().spr_palette, player1().paletteselect);
    draw_self();
    palette_reset();
}

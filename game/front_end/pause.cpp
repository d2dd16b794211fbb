// The pause: the picture darkens, the world falls asleep, and later goes on as if nothing had been.

#include <array>
#include <cmath>
#include <utility>

#include "game/common/global.h"
#include "game/common/palette.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/devtools/console.h"
#include "game/front_end/menus.h"
#include "game/front_end/touch.h"
#include "game/hub/cutscenes/scene.h"
#include "game/hub/elevator.h"
#include "game/player/character.h"
#include "game/player/controllers.h"
#include "game/player/obj_player.h"
#include "game/player/reset.h"
#include "game/presentation/music.h"
#include "game/presentation/score_panel.h"
#include "game/presentation/sprites.h"
#include "game/progression/level_end.h"
#include "game/progression/save/save_system.h"
#include "game/progression/secret_portals.h"
#include "runtime/window.h"

namespace {

constexpr double animation_speed = 0.35, fade_speed = 0.1;

constexpr Color letters = rgb(128, 128, 128);
constexpr double menu_x = 490, menu_y = 96, line_height = 48, cursor_left = 48;
constexpr Point portrait_place{256, 192}, pizza_place{689, 416}, first_toppin{172, 404};
constexpr double toppin_distance = 40, above_pizza = 54;

// The values are rows on the screen and indices into items. leave has to stay the last row, since
// answer() passes it as the cursor's limit, and resume has to stay 0, which leaves_by uses for
// "nothing chosen".
enum Item { resume, options, restart, leave, item_count };
constexpr const char* items[item_count] = {"RESUME", "OPTIONS", "RESTART LEVEL", "EXIT LEVEL"};

struct Portrait {
    Character character;
    Sprite at_ease, running, leaving, pattern;
};
constexpr Portrait portraits[] = {
    {Character::P, spr_pauseP, spr_pauseP_restart, spr_pauseP_exit, spr_pausepatternP},
    {Character::N, spr_pauseN, spr_pauseN_restart, spr_pauseN_exit, spr_pausepatternN},
    {Character::Q, spr_pauseQ, spr_pauseQ_restart, spr_pauseQ_exit, spr_pausepatternQ},
    {Character::V, spr_pauseV, spr_pauseV_restart, spr_pauseV_exit, spr_pausepatternV},
    {Character::W, spr_pauseW, spr_pauseW_restart, spr_pauseW_exit, spr_pausepatternW},
    {Character::TF, spr_pauseP, spr_pauseP_restart, spr_pauseP_exit, spr_pausepatternTF},
};

const Portrait& portrait_of(Character character) {
    for (const Portrait& each : portraits)
        if (each.character == character) return each;
    // A character without an entry gets the first portrait, so the caller always has something to
    // draw.
    return portraits[0];
}

Sprite picture_for(const Portrait& portrait, int item) {
    return item == restart ? portrait.running : item == leave ? portrait.leaving : portrait.at_ease;
}

// Asked twice: when the key is pressed, and again when the picture is dark, because a portal may
// have been touched or a save begun in between.
bool may_pause() {
    bool on_the_way = instance_exists<obj_secretportalstart>();
    with<obj_secretportal>([&](const obj_secretportal& portal) { on_the_way |= portal.touched; });
    const auto* saves = first<obj_savesystem>();
    const bool saving = saves && saves->state != obj_savesystem::idle;
    return !on_the_way && !saving && !scene_plays() && !instance_exists<Screen>() && !choosing_floor() &&
           !is_any(room::current(), Loadiingroom, Realtitlescreen, hub_loadingscreen, rm_quorbeldisclaimer,
                   rank_room, timesuproom);
}

// Rooms before the first level: their way out is the title.
bool before_play() {
    return is_any(room::current(), characterselect, Titlescreen, rm_levelselect, Room("cowboytask"),
                  Room("Scootertransition"));
}

// Undoes the choice of a character before leaving: player 1 is P with palette 1 again, and every
// player gets the title's state and door.
void return_to_title() {
    auto& player = player1();
    player.character = Character::P;
    player.israrivid = true;
    player.paletteselect = 1;
    scr_characterspr(player);
    with<obj_player>([](obj_player& player) {
        player.state = actor_state::titlescreen;
        player.journey.targetRoom = Realtitlescreen;
        player.journey.targetDoor = "A";
    });
    global.cowboyhat = global.coop = false;
    global.leveltorestart = {};
    room::go_to(Realtitlescreen);
}

// Darkens the picture, and lights it again once the pause has begun or ended.
struct obj_pausefadeout : Instance {
    OBJECT(obj_pausefadeout, Instance)
    obj_pausefadeout() {
        // Has to outlive a change of room, or a fade cut off halfway would never light the picture
        // again.
        persistent = true;
        depth = -20000;
    }
    void step() override {
        // Goes by tenths per step. Ten additions of 0.1 end a hair below 1, so it is the eleventh
        // step that passes the test below, at about 1.1.
        fadealpha += fadein ? -fade_speed : fade_speed;
        if (fadein && fadealpha < 0) return instance_destroy(*this);
        // The next room would start awake.
        if (fadein || fadealpha <= 1 || room::changing()) return;
        // Set before the menu is told, and whatever it answers: if switch_over() refuses the
        // pause, the picture simply lights up again.
        fadein = true;
        if (auto* menu = first<obj_pause>()) menu->switch_over();
    }
    void draw() override {}
    void draw_gui() override {
        // fadealpha goes on growing while a room change holds the fade in the dark, hence the
        // limit.
        draw::rectangle(0, 0, window::gui_width, window::gui_height, c_black, std::min(fadealpha, 1.0));
    }

    double fadealpha = 0;
    bool fadein = false;
};

// Whoever is in a hurry turns one round that is still on its way.
void darken() {
    if (auto* fade = first<obj_pausefadeout>())
        fade->fadein = false;
    else
        instance_create<obj_pausefadeout>(0, 0);
}

}  // namespace

void obj_pause::step() {
    // While paused, only the menu is served. Otherwise the looks of player 1 are copied in every
    // step, so that the portrait is up to date when the pause begins.
    if (pause) return answer();
    const auto& player = player1();
    character = pause_portrait(looks_like(player));
    spr_palette = player.spr_palette;
    paletteselect = player.paletteselect;
    input.poll();
    if (!input.key_start || !may_pause()) return;
    selected = resume;
    // Nothing is halted yet. The fade calls switch_over() when the picture is dark.
    darken();
}

// Called by the fade at its darkest, for both directions: the present value of pause decides
// whether the pause ends or begins.
void obj_pause::switch_over() {
    if (pause) return go_on();
    if (!may_pause()) return;  // any more
    pause = true;
    // Has to come before the pause's own tune starts, or that would be silenced with the rest.
    audio::pause_all();
    music = scr_music(mu_pause);
    // Kept so that go_on() can tell whether the options have changed the volume meanwhile.
    music_volume = global.option_music_volume;
    // The kinds listed are exempt from the sleep. The menu and the fade must be among them:
    // without their steps nobody could choose, and the picture would stay dark.
    world.halt({kind(), kind_of<obj_pausefadeout>, kind_of<obj_inputAssigner>, kind_of<obj_savesystem>,
                kind_of<obj_vexa>, kind_of<obj_console>});
}

void obj_pause::go_on() {
    pause = false;
    world.wake();
    audio::stop(music);
    audio::resume_all();
    auto* tunes = first<obj_music>();
    if (tunes && music_volume != global.option_music_volume) tunes->follow_volume();
}

void obj_pause::answer() {
    backdrop.drift();
    // Set in every step, so a volume changed in the options is heard at once.
    audio::set_gain(music, music_gain(mu_pause));
    input.poll();  // also below the options: a stick that is still pushed as they close doesn't choose again
    const auto* fade = first<obj_pausefadeout>();
    // Deaf below an open screen and while the picture darkens, so RESUME can't be followed by a
    // second choice. While it lights up, the menu already answers.
    if (instance_exists<Screen>() || (fade && !fade->fadein)) return;
    // The portrait starts its animation afresh only when the row has really changed, not on a push
    // against either end.
    if (move_cursor(selected, input.down(), leave)) portrait_index = 0;
    cursor_index += animation_speed;
    portrait_index += animation_speed;
    if (input.confirms()) confirm();
}

void obj_pause::confirm() {
    switch (selected) {
        case resume:
            darken();
            break;
        case options:
            scr_soundeffect(sfx_menuleave);
            instance_create<obj_option>(x, y).depth = depth - 1;
            break;
        default:
            // RESTART LEVEL and EXIT LEVEL are only noted here; end_step() carries them out.
            leaves_by = selected;
    }
}

// Only when everybody else has had his turn: the press isn't meant for the world that wakes.
void obj_pause::end_step() {
    // Reading it also clears it, so one press leads to one departure.
    const int way = std::exchange(leaves_by, 0);
    if (way == restart) restart_level();
    if (way == leave) exit_level();
}

// Both ends of a run also write targetRoom: a fade that was under way would carry the players off again.

void obj_pause::restart_level() {
    if (global.varnchallenge) return;
    // A copy, so the way back doesn't depend on what the reset below does to the global.
    const Room entrance = global.leveltorestart;
    global.saveroom.clear();
    global.baddieroom.clear();
    // Tested before go_on(): without an entrance there is a noise, and the menu stays open with
    // the world asleep.
    if (!room::exists(entrance)) return scr_soundeffect(sfx_menuleave);
    go_on();
    // False just for the length of the reset, then true before the room changes.
    global.levelreset = false;
    scr_playerreset();
    global.levelreset = true;
    with<obj_player>([&](obj_player& player) {
        player.journey.targetRoom = entrance;
        player.journey.targetDoor = "A";
    });
    room::go_to(entrance);
}

void obj_pause::exit_level() {
    go_on();
    global.levelreset = false;
    scr_playerreset();
    // On the way to the title levelreset stays false; only the way to the hub sets it again.
    if (before_play()) return return_to_title();
    global.levelreset = true;
    go_back_to_hub();
}

void obj_pause::draw_gui() {
    if (!pause) return;
    const Portrait& portrait = portrait_of(character);
    backdrop.draw(screen_top, global.blue_afterimage_color, portrait.pattern);

    for (int item = 0; item < item_count; ++item)
        draw::text(global.bigfont, menu_x, menu_y + line_height * item, items[item], {.color = letters});
    // The cursor hangs on the middle of its own height: for RESTART LEVEL, row 2, that is 96 + 48
    // * 2 = 192 plus half the sprite.
    draw::sprite(spr_cursor, cursor_index, menu_x - cursor_left,
                 menu_y + line_height * selected + facts(spr_cursor).height / 2);

    palette_use(spr_palette, paletteselect);
    draw::sprite(picture_for(portrait, selected), portrait_index, portrait_place.x, portrait_place.y);
    // Has to follow the portrait at once, or the pizza and the numbers would be drawn in the
    // player's palette too.
    palette_reset();
    draw_run();
}

void obj_pause::draw_run() const {
    const double score = points_of_run();
    draw::sprite(spr_pizzascore, 0, pizza_place.x, pizza_place.y);
    const std::pair<double, Sprite> slices[] = {{global.crank, spr_pizzascore_pepper},
                                                {global.brank, spr_pizzascore_pepperoni},
                                                {global.arank, spr_pizzascore_olive},
                                                {global.srank, spr_pizzascore_shroom}};
    // The thresholds are tested one by one and the slices lie over each other at the same place,
    // so a score that reaches two of them shows both.
    for (const auto& [points, slice] : slices)  // where there are no ranks, nobody has earned one
        if (points > 0 && score >= points) draw::sprite(slice, 0, pizza_place.x, pizza_place.y);
    draw::text(global.collectfont, pizza_place.x, pizza_place.y - above_pizza,
               std::to_string(std::llround(score)), {.align = Align::center});

    const std::pair<bool, Sprite> toppins[] = {{global.cheesefollow, spr_toppincheese},
                                               {global.pineapplefollow, spr_toppinpineapple},
                                               {global.sausagefollow, spr_toppinsausage},
                                               {global.shroomfollow, spr_toppinshroom},
                                               {global.tomatofollow, spr_toppintomato}};
    double x = first_toppin.x;
    for (const auto& [freed, toppin] : toppins) {
        // A toppin that isn't freed keeps its place at half opacity, so the row never closes up:
        // the first is at 172, the fifth at 332. They share the cursor's frame counter.
        draw::sprite(toppin, cursor_index, x, first_toppin.y, {.alpha = freed ? 1 : 0.5});
        x += toppin_distance;
    }
}

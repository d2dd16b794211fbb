// When the time is up: the chaser, and what becomes of whoever it catches

#include <algorithm>
#include <cmath>

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/player/obj_player.h"
#include "game/player/player_sounds.h"
#include "game/player/reset.h"
#include "game/presentation/music.h"
#include "game/presentation/sounds.h"
#include "game/progression/combo.h"
#include "game/progression/escape.h"
#include "game/progression/fade.h"
#include "game/progression/level_clock.h"
#include "game/progression/level_end.h"
#include "game/progression/sounds.h"
#include "game/progression/toppins.h"
#include "runtime/collision.h"
#include "runtime/game.h"
#include "runtime/random.h"

using enum Character;
using enum actor_state;

namespace {

// The first three sounds and sprites belong to the chaser, which leaves its body and debris behind
// in destroyed().
SPRITE(spr_pizzaface_dead);
SPRITE(spr_pizzaface_debris);
SOUND(sfx_PizzafaceMoving);
SOUND(sfx_pizzafacelaugh);
SOUND(mu_chase);

// At 0.01 a frame the chaser takes about 100 frames to turn opaque, and until then step() lets it
// neither move nor catch anybody.
constexpr double fade_in = 0.01;  // of its alpha, a frame
constexpr int afterimage = 1, afterimage_pause = 10;
constexpr int pieces = 10;
constexpr double piece_spread = 128;

// The falling figure
constexpr int falls = 0, gives_up = 1;  // alarms
constexpr double last_frame_of_landing = 8;

// Gives the players another minute on the clock, but no more of the time that counts: the next chaser is
// already on its way.
void spend(obj_toppinwarrior& warrior, const Instance& chaser) {
    // The warrior's own destroyed() leaves its hurt body at player 1, so this must go through the
    // ordinary destruction.
    instance_destroy(warrior);
    instance_create<obj_flash>(chaser.x, chaser.y);
    give_clock_another_minute();
}

}  // namespace

void run_out_of_time() {
    with<obj_fadeout>(instance_destroy);
    with<obj_player>([](obj_player& player) {
        player.journey.targetDoor = "A";
        player.state = timesup;
        player.sprite_index = player.spr_Timesup;
        player.image_index = 0;
    });
    forget_combo();  // or it would end, and be praised, while they lie there
    audio::stop_all();
    if (auto* music = first<obj_music>()) music->secret = false;
    scr_soundeffect(sfx_timesup);
    room::go_to(timesuproom);
}

obj_pizzaface::obj_pizzaface() {
    drawn_as(*this, spr_pizzaface_start, -5);
    persistent = true;
    image_alpha = 0;
}

// The first afterimage is due after 10 frames, even while the chaser itself is still fading in.
void obj_pizzaface::create() {
    alarm[afterimage] = afterimage_pause;
    scr_soundeffect(sfx_pizzafacelaugh);
    scr_sound({mu_chase});
}

// The chaser is persistent and comes along into the next room. There it starts again, transparent
// and on top of player 1, so each room gives a fresh head start.
void obj_pizzaface::room_start() {
    if (room::current() == rank_room) return instance_destroy_quietly(*this);  // nobody sees what would bang
    image_alpha = 0;
    const auto& player = player1();
    x = double(player.x);
    y = double(player.y);
}

// Sets itself again, which leaves an image every 10 frames for as long as the chaser exists.
void obj_pizzaface::alarm_rings(int) {
    alarm[afterimage] = afterimage_pause;
    auto& image = instance_create<obj_afterimage>(x, y);
    image.sprite_index = sprite_index;
    image.image_xscale = image_xscale;
}

void obj_pizzaface::step() {
    if (const auto* music = first<obj_music>()) {  // its own track plays
        audio::stop(music->musicID);
        audio::stop(music->secretmusicID);
    }
    const obj_player& target = player1();
    // The fade and the hunt exclude each other: this branch returns before any movement. While
    // player 1 is in the actor or portal state the alpha merely stands still. std::min ends it at
    // exactly 1, which lets the next step go on to the hunt.
    if (image_alpha < 1) {
        // Whoever is still in a portal gets his head start once he is out.
        if (!is_any(target.state, actor, portal)) image_alpha = std::min(image_alpha + fade_in, 1.0);
        sprite_index = spr_pizzaface_start;
        return;
    }
    sprite_index = spr_pizzaface;
    // Started again whenever it has run out, which keeps the sound going during the hunt only.
    if (!audio::playing(sfx_PizzafaceMoving)) scr_soundeffect(sfx_PizzafaceMoving);
    move_toward(*this, target, maxspeed);
    // A catch ends this chaser either way. With a warrior left, the players pay with it and go on
    // with a new minute; with none, they all go to timesuproom.
    if (!catches(target)) return;
    if (obj_toppinwarrior* warrior = next_warrior())
        spend(*warrior, *this);
    else
        run_out_of_time();
    instance_destroy(*this);
}

bool obj_pizzaface::catches(const obj_player& target) const {
    // Touching isn't enough: nobody is caught in a cutscene, in a portal or while a fade is
    // running, since the player couldn't get away then.
    return overlap(bbox(), target.bbox()) && !target.cutscene && !is_any(target.state, actor, portal) &&
           !instance_exists<obj_fadeout>() && !instance_exists<obj_endlevelfade>();
}

void obj_pizzaface::destroyed() {
    auto& body = instance_create<obj_shakeanddie>(x, y);
    body.sprite_index = spr_pizzaface_dead;
    // Each piece starts up to 128 pixels from the centre on either axis, so the debris fills a
    // square around the body.
    for (int i = 0; i < pieces; ++i)
        fling_debris(x + random_range(-piece_spread, piece_spread),
                     y + random_range(-piece_spread, piece_spread), spr_pizzaface_debris);
    scr_soundeffect(sfx_explosion);
    scr_soundeffect(player1().character == W ? sfx_VIZUZ_wallimpact : sfx_wallimpact);
}

void obj_pizzaface::clean_up() {
    // Only step() starts this sound again, so stopping it here silences it for good.
    audio::stop(sfx_PizzafaceMoving);
    audio::stop(global.music);
}

// Where the caught player waits

obj_timesup::obj_timesup() {
    drawn_as(*this, spr_timesup, 0, 0);
    // Without gravity the figure hangs where it is until the first alarm rings.
    grav = 0;
}

void obj_timesup::create() {
    global.panic = false;
    // Both alarms count from creation: the fall begins after 40 frames, and the run is lost at
    // 500, which leaves 460 frames for falling, landing and lying there.
    alarm[falls] = 40;
    alarm[gives_up] = 500;
}

void obj_timesup::alarm_rings(int which) {
    if (which == falls) grav = 0.5;
    if (which == gives_up) lose_run();
}

void obj_timesup::step() {
    // The landing plays only on the ground and holds at frame 8: an image_index of 7.9 still
    // advances, 8.1 doesn't. In the air the speed is 0, so the figure falls in a single pose.
    image_speed = grounded && std::floor(image_index) < last_frame_of_landing ? 0.35 : 0;
    scr_collide(*this);
}

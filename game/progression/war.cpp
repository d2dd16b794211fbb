// The war is fought against a clock of its own. Terminals buy time, and a captain shells whoever stops.

#include <cmath>

#include "game/combat/hitboxes.h"
#include "game/combat/projectiles.h"
#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/time_giver.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/explosives.h"
#include "game/level_objects/breaking.h"
#include "game/player/obj_player.h"
#include "game/presentation/backgrounds.h"
#include "game/progression/escape.h"
#include "game/progression/level_end.h"
#include "runtime/draw.h"
#include "runtime/game.h"
#include "runtime/window.h"

namespace {

SPRITE(spr_wartimer);
SPRITE(spr_nuketerminal);
SPRITE(spr_warterminal_debris);
SPRITE(spr_frontcanongoblin_idle);
SPRITE(spr_frontcanongoblin_shoot);
SPRITE(spr_frontcanoncrosshair);
SPRITE(spr_frontcanonbomb);

// The clock's alarms
constexpr int second = 0, time_up = 1, bonus_second = 2;
// Frames between two seconds of a bonus. 30 seconds are counted in over about 60 frames, so the
// player sees the clock run up.
constexpr int bonus_pause = 2;
constexpr double war_seconds = 40;

// Its digits, in pixels from the middle of the lower edge
constexpr double minutes_at = -81, seconds_at = 65, digits_up = 87, digit_width = 43;
constexpr double covered_below = 139, faint = 0.3;
constexpr double in_the_air = 0.5, fades = 0.06;  // who falls sees what he lands on behind it

constexpr double sight = 250;  // of a crosshair, to each side
constexpr int aim_frames = 20, aim_pause = 150;
constexpr double bomb_speed = 10, above_view = 32;
constexpr Point captain_from{-37, 550}, captain_to{234, 367};
constexpr double captain_speed = 5, captain_near = 20;

// Adding 100 keeps the leading zero: 7 becomes "107", of which characters 1 and 2 are drawn, "07".
// Above 99 only the last two digits would show. Each digit is drawn by itself, so that the spacing
// is digit_width whatever the font says.
void draw_two_digits(const SpriteFont& font, double x, double y, double number, double alpha) {
    const std::string digits = std::to_string(100 + int(number));
    for (int digit : {1, 2})
        draw::text(font, x + digit_width * (digit - 1), y, digits.substr(std::size_t(digit), 1),
                   {.alpha = alpha});
}

}  // namespace

obj_wartimer::obj_wartimer() {
    drawn_as(*this, spr_wartimer, -100, 0);
    persistent = true;
    alarm[second] = game::frame_rate;
}

void obj_wartimer::create() {
    warbg_init();
    if (room::current() == war_1) seconds = war_seconds;  // also for a rider, who leaves the gun behind
}

void obj_wartimer::room_start() {
    if (room::current() == rank_room) return instance_destroy(*this);
    if (!room::current().name().starts_with("train_")) warbg_init();
}

void obj_wartimer::alarm_rings(int which) {
    if (which == second) count_down();
    if (which == bonus_second) count_up();
    if (which == time_up) run_out();
}

// Rings once a second. The alarm is set again first, and switched off below when nothing is left.
// 1:00 goes to -1 seconds, and so to 0:59. 0:00 stays on show: the next ring finds nothing to take
// and sets time_up, which rings another second later.
void obj_wartimer::count_down() {
    alarm[second] = game::frame_rate;
    if (--seconds >= 0) return;
    if (minutes > 0) {
        --minutes;
        seconds = 59;
    } else {
        seconds = 0;
        alarm[second] = -1;
        alarm[time_up] = game::frame_rate;
    }
}

// Stops both the countdown and a time_up that is already running, so a terminal broken in the very
// last second still saves the player. A second bonus during the count adds to what is left of the
// first.
void obj_wartimer::add(double bonus) {
    addseconds += bonus;
    alarm[second] = alarm[time_up] = -1;
    alarm[bonus_second] = 1;
}

// Moves one second from addseconds to the clock: 0:58 with a bonus of 3 shows 0:59, 1:00, 1:01.
// The countdown stands still meanwhile, and begins again with a full second once the bonus is used
// up.
void obj_wartimer::count_up() {
    --addseconds;
    if (++seconds == 60) {
        ++minutes;
        seconds = 0;
    }
    if (addseconds > 0)
        alarm[bonus_second] = bonus_pause;
    else
        alarm[second] = game::frame_rate;
}

void obj_wartimer::run_out() {
    // The clock stays at zero then, with no alarm set that could bring it back here.
    if (instance_exists<obj_endlevelfade>()) return;  // they got away
    run_out_of_time();
    instance_create<obj_timesupwar>(0, 0);
    instance_destroy(*this);
}

// slide is added to the lower edge in draw_gui, so the clock rises into place by one pixel a
// frame. The clock fades when player 1 is in the lowest 139 pixels of the room, which goes before
// being grounded. From 1 to 0.3 takes 12 steps.
void obj_wartimer::step() {
    if (slide > 0) --slide;
    const auto& player = player1();
    const double shown = player.y > room::height() - covered_below ? faint : player.grounded ? 1 : in_the_air;
    alpha = Approach(alpha, shown, fades);
}

void obj_wartimer::draw_gui() {
    // Serves as the frame number too: 0 while the clock runs down, 1 while a bonus is counted in.
    const bool gains = addseconds > 0;
    const double middle = window::gui_width / 2.0, bottom = window::gui_height + slide;
    draw::sprite(spr_wartimer, gains, middle, bottom, {.alpha = alpha});
    const SpriteFont& font = gains ? global.wartimerfont2 : global.wartimerfont1;
    draw_two_digits(font, middle + minutes_at, bottom - digits_up, minutes, alpha);
    draw_two_digits(font, middle + seconds_at, bottom - digits_up, seconds, alpha);
}

namespace {

// Breaking it buys time, and starts the clock if nobody has.
struct obj_nuketerminal : TimeGiver {
    OBJECT(obj_nuketerminal, TimeGiver)
    obj_nuketerminal() { drawn_as(*this, spr_nuketerminal, 1); }

  protected:
    // The clock has to exist before first() is dereferenced. One that is created here in war_1
    // already has its 40 seconds, and the bonus comes on top. A terminal with 1 minute and 30
    // seconds gives 90.
    void give_time() override {
        instance_create_unique<obj_wartimer>(0, 0);
        first<obj_wartimer>()->add(seconds + 60 * minutes);
        // One piece for each frame of the sprite, so that together they make up the whole
        // terminal.
        for (int piece = 0; piece < frame_count(spr_warterminal_debris); ++piece)
            create_debris(x, y, spr_warterminal_debris).frame = piece;
        remove_decorations(*this);
        play_break_sound();
    }
};
const BrokenBy<obj_nuketerminal, obj_player, obj_swordhitbox, obj_shotgunbullet, obj_bombexplosion> terminal;

// Falls out of the sky onto a crosshair
struct obj_frontcanonbomb : Instance {
    OBJECT(obj_frontcanonbomb, Instance)
    obj_frontcanonbomb() { drawn_as(*this, spr_frontcanonbomb, -11); }
    // The comparison needs Approach to end exactly on y_to. The explosion hangs on destroyed(), so
    // a bomb that is removed in another way bursts too, wherever it is.
    void step() override {
        y = Approach(y, y_to, bomb_speed);
        if (y == y_to) instance_destroy(*this);
    }
    void destroyed() override { instance_create<obj_canonexplosion>(x, y); }

    double y_to = room::height();
};

// The captain stands nearer than anything else, at the lower edge of the picture: his x and y are the GUI's.
struct obj_frontcanongoblin : Instance {
    OBJECT(obj_frontcanongoblin, Instance)
    obj_frontcanongoblin() { drawn_as(*this, spr_frontcanongoblin_idle, -8); }
    void create() override {
        x = captain_from.x;
        y = captain_from.y;
    }
    // He walks until both distances are below 20, which his steps of 5 can't jump over: about 61
    // steps for the whole way. Walking and firing don't exclude each other, so he can shoot before
    // he has arrived.
    void step() override {
        if (std::abs(x - captain_to.x) >= captain_near || std::abs(y - captain_to.y) >= captain_near) {
            const double way = point_direction(x, y, captain_to.x, captain_to.y);
            x += lengthdir_x(captain_speed, way);
            y += lengthdir_y(captain_speed, way);
        }
        // The bomb leaves on the last frame of the shot. Going back to the idle sprite is also
        // what makes him free for the next crosshair.
        if (!is_firing() || !on_last_frame()) return;
        show(spr_frontcanongoblin_idle, 0.35);
        // Starts 32 pixels above what the camera shows now, and in room coordinates, unlike the
        // captain himself.
        instance_create<obj_frontcanonbomb>(crosshair.x, view().y - above_view).y_to = crosshair.y;
    }
    // Empty, because x and y are the GUI's and would put him somewhere in the room.
    void draw() override {}
    void draw_gui() override { draw::sprite(sprite_index, image_index, x, y); }

    // The sprite is the state: there is no other flag, so whoever changes the sprite changes
    // whether he takes orders.
    bool is_firing() const { return sprite_index == spr_frontcanongoblin_shoot; }
    void fire_at(Point place) {
        crosshair = place;
        show(spr_frontcanongoblin_shoot, 0.6);
    }

  private:
    void show(Sprite sprite, double speed) {
        sprite_index = sprite;
        image_index = 0;
        image_speed = speed;
    }

    Point crosshair;
};

struct obj_frontcanongoblin_trigger : Marker {
    OBJECT(obj_frontcanongoblin_trigger, Marker)
};
// The trigger can be touched on many frames, but there is one captain at most.
const OnTouch<obj_frontcanongoblin_trigger, obj_player> called([](obj_frontcanongoblin_trigger&,
                                                                  obj_player&) {
    instance_create_unique<obj_frontcanongoblin>(0, 0);
});

// Shows itself to whoever comes near, and tells a captain where to fire as soon as one is free.
struct obj_frontcanoncrosshair : Instance {
    OBJECT(obj_frontcanoncrosshair, Instance)
    obj_frontcanoncrosshair() {
        drawn_as(*this, spr_frontcanoncrosshair);
        visible = false;
    }
    // Lets a room give each crosshair its own first wait, so that they needn't all aim at once.
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("cooldown", cooldown);
    }
    // Hidden, it looks for a player once cooldown is over. Visible, it waits 20 frames and then
    // gives the order, on every step until a captain takes it.
    void step() override {
        if (cooldown > 0) --cooldown;
        if (cooldown > 0) return;
        if (visible)
            order();
        else if (sees_player())
            aim();
    }

  private:
    // A square of 500 by 500 pixels around the crosshair, not a circle, and only the nearest
    // player counts.
    bool sees_player() const {
        const obj_player& player = nearest_player(*this);
        return std::abs(player.x - x) < sight && std::abs(player.y - y) < sight;
    }
    void aim() {
        visible = true;
        image_index = 0;
        cooldown = aim_frames;
    }
    void order() {
        // If there is no captain, or he is still firing, nothing changes here: the crosshair stays
        // visible and asks again on the next step. Only a taken order hides it and starts the
        // pause of 150 frames.
        with<obj_frontcanongoblin>([this](obj_frontcanongoblin& captain) {
            if (captain.is_firing()) return;
            captain.fire_at({x, y});
            visible = false;
            cooldown = aim_pause;
        });
    }

    int cooldown = 0;  // frames: to the shot while it shows, else until it may aim again
};

}  // namespace

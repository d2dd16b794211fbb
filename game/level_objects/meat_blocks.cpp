// What rides belts and can be stood on: meat, and hay that burns

#include "game/level_objects/meat_blocks.h"

#include <cmath>
#include <string>

#include "game/combat/attacks.h"
#include "game/common/global.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/rails.h"
#include "game/player/obj_player.h"
#include "game/player/reach.h"
#include "game/transformations/fire.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

using enum actor_state;

namespace {

SPRITE(spr_meatgrinder);
SPRITE(spr_haystackburningup);
SPRITE(spr_haystackburning);

constexpr double slowing = 0.5;
constexpr double burns_for = 200;
constexpr double off_burning_hay = -5;

}  // namespace

void obj_meatblock::steer() {
    // Looks one pixel down for a belt. A slope is asked second and so wins if the block touches
    // both.
    if (const auto* rail = instance_place<obj_railparent>(*this, x, y + 1)) hsp = rail->dir * rail->movespeed;
    if (const auto* slope = instance_place<obj_railparent_slope>(*this, x, y + 1))
        hsp = slope->dir * slope->movespeed;
    else if (slows_down())
        hsp = Approach(hsp, 0, slowing);
}

// The grinder: a weenie on top, a meat block out below

namespace {

// count is what it has ever taken in and never falls, so a grinder makes three blocks at most.
// to_come is what it still owes.
struct obj_meatgrinder : obj_solid {
    OBJECT(obj_meatgrinder, obj_solid)
    obj_meatgrinder() { drawn_as(*this, spr_meatgrinder); }

    void step() override {
        // Looked up by name once and then kept. The cast below is unchecked and relies on that
        // kind being a baddie.
        static const Kind weenies = find_kind("obj_weenie");
        if (count < most)
            if (auto* weenie = static_cast<obj_baddie*>(instance_in(bbox_at(x, y - 1), weenies, this));
                weenie && weenie->state != grabbed) {
                instance_destroy(*weenie);
                ++count;
                ++to_come;
            }
        // A negative alarm is one that isn't running. Without that test, each step would set it
        // back to 20 and it would never ring.
        if (to_come > 0 && alarm[0] < 0) alarm[0] = pause;
    }
    void alarm_rings(int) override {
        // Nothing is taken off to_come here, so step winds the alarm again and the block is tried
        // once more after the pause.
        if (any_in(bbox_at(x, y + below), kind_of<obj_meatblock>))
            return;  // the last one has to move on first
        --to_come;
        instance_create<obj_meatblock>(x, y + below);
    }
    void draw() override {
        draw_self();
        draw::text(global.combofont, x + 32, y + 32, std::to_string(count), {.align = Align::center});
    }

  private:
    static constexpr int most = 3, pause = 20, below = 64;
    int count = 0, to_come = 0;
};

}  // namespace

// Hay

obj_haystack::obj_haystack() {
    drawn_as(*this, spr_haystack);
    mask_index = spr_haystack;
}

void obj_haystack::settings(Settings& with) {
    parent::settings(with);
    with.field("firetimeinf", firetimeinf);
    if (firetimeinf) sprite_index = spr_haystackburning;
}

void obj_haystack::room_start() {
    // Remembered hay burns at once, without the animation of catching fire.
    if (remembers(global.saveroom, *this)) sprite_index = spr_haystackburning;
}

// The sprite is the state: any sprite but the plain one counts as lit, including the one for
// catching fire.
bool obj_haystack::is_lit() const { return sprite_index != spr_haystack; }

bool obj_haystack::light() {
    // Makes repeated calls harmless: neighbours and players may call this every frame without
    // restarting the animation.
    if (is_lit()) return false;
    sprite_index = spr_haystackburningup;
    image_index = 0;
    return true;
}

void obj_haystack::push(double by, double toward) {
    pushed = true;
    // The goal is fixed here, and steer works toward it. toward has to be 1 or -1 and agree with
    // the sign of by, or the push ends at the next steer.
    x_to = x + by;
    dir = toward;
}

void obj_haystack::steer() {
    // The belt's speed is worked out first and then replaced while a push lasts.
    parent::steer();
    if (!pushed) return;
    // Stuck only if the way is blocked both level and 4 pixels higher, so a gentle rise doesn't
    // end the push. Moving the goal to its own x ends it below.
    if (!is_free(dir, 0) && !is_free(dir, -4)) x_to = x;
    if ((x_to - x) * dir > 0) {
        // The last step is cut to what is left: 20 pixels take steps of 6, 6, 6 and 2.
        hsp = dir * std::min(movespeed, std::abs(x_to - x));
    } else {
        hsp = 0;
        pushed = false;
    }
}

void obj_haystack::step() {
    if (!is_lit())
        catch_fire();
    else if (sprite_index == spr_haystackburningup) {
        if (on_last_frame()) sprite_index = spr_haystackburning;
    } else
        burn();
}

// Who breathes fire lights it ahead and underfoot, burning trousers underfoot.
void obj_haystack::catch_fire() {
    with<obj_player>([&](const obj_player& player) {
        const bool on_top = overlap(player.bbox_at(player.x, player.y + 1), bbox());
        // Tests where his speed will take him, so hay is lit just before he runs into it.
        const bool ahead = overlap(player.bbox_at(player.x + player.hsp, player.y), bbox());
        if ((player.state == firemouth && (on_top || ahead)) || (player.state == fireass && on_top)) light();
    });
}

void obj_haystack::burn() {
    // Tries one pixel to each side. The fire moves on only from hay that burns fully, so a row
    // catches one after another.
    for (const Point& way : {Point{1, 0}, {-1, 0}, {0, -1}, {0, 1}})
        if (auto* next = instance_place<obj_haystack>(*this, x + way.x, y + way.y)) next->light();
    if (!remembers(global.saveroom, *this)) global.saveroom.push_back(id());
    burn_who_stands_on_it();
    // Endless fire returns before the timer is touched. Otherwise the 200th step puts the fire
    // out, and the timer is refilled for the next time.
    if (firetimeinf || --firetimer > 0) return;
    sprite_index = spr_haystack;
    firetimer = burns_for;
}

void obj_haystack::burn_who_stands_on_it() {
    if (auto* enemy = instance_place<obj_baddie>(*this, x, y - 1); enemy && enemy->state != grabbed)
        instance_destroy(*enemy);
    with_met<obj_player>(*this, x, y - 1, [&](obj_player& player) {
        // Who already has burning trousers is passed over, or he would be thrown up anew each
        // frame.
        if (!is_within_reach(player) || is_any(player.state, fireass, knightpep)) return;
        // Comes before the check of transformations, so this character is hurt and never gets
        // burning trousers.
        if (player.character == Character::V) return scr_hurtplayer(player, *this);
        if (!scr_transformationcheck(player)) return;
        player.movespeed = player.hsp;
        set_trousers_on_fire(player, off_burning_hay);
    });
}

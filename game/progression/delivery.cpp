// Pizzas for gnomes. Somebody comes along with each and keeps it warm, for as long as the clock over him
// runs.

#include <algorithm>

#include "game/progression/delivery.h"

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/time_giver.h"
#include "game/common/utilities.h"
#include "game/effects/pop_ups.h"
#include "game/hub/cutscenes/delivery.h"
#include "game/level_objects/breaking.h"
#include "game/player/followers.h"
#include "game/player/obj_player.h"
#include "game/progression/escape.h"
#include "game/progression/toppins.h"
#include "runtime/collision.h"
#include "runtime/game.h"

using enum actor_state;

namespace {

SPRITE(spr_rozudevpizza);
SPRITE(spr_gnomepizza_idle);
SPRITE(spr_gnomepizza_walk);
SPRITE(spr_gnomepizza_dead);
SPRITE(spr_gnomehouse1);
SPRITE(spr_gnomehouse2);
SPRITE(spr_gnomehouse3);
SPRITE(spr_gnomehouse4);
SPRITE(spr_gnomehouse5);
SPRITE(spr_gnomecustomer_idle);
SPRITE(spr_gnomecustomer_happy);
SPRITE(spr_gnomecustomer1_idle);
SPRITE(spr_gnomecustomer1_happy);
SPRITE(spr_gnomecustomer2_idle);
SPRITE(spr_gnomecustomer2_happy);
SPRITE(spr_gnomecustomer3_idle);
SPRITE(spr_gnomecustomer3_happy);
SPRITE(spr_gnomecustomer4_idle);
SPRITE(spr_gnomecustomer4_happy);

constexpr double delivery_hp = 8;
constexpr int deepest_floor = 400;  // pixels below a house
constexpr double beside_customer = 72, pushed_down = 10;

// On his way
struct obj_deliveryfollower : obj_followcharacter {
    OBJECT(obj_deliveryfollower, obj_followcharacter)
    obj_deliveryfollower() { drawn_as(*this, spr_gnomepizza_idle); }
    void end_step() override {
        const double old_x = x, old_y = y;
        parent::end_step();
        sprite_index = x != old_x || y != old_y ? spr_gnomepizza_walk : spr_gnomepizza_idle;
    }
};

// He has arrived, or he drops.
struct obj_deliveryfolloweranim : Actor {
    OBJECT(obj_deliveryfolloweranim, Actor)
    obj_deliveryfolloweranim() { drawn_as(*this, spr_gnomepizza_dead); }
    void step() override { scr_collide(*this); }
    void animation_end() override {
        if (sprite_index != spr_gnomepizza_dead) return;
        image_speed = 0;
        image_index = image_number() - 1;
    }
};

}  // namespace

obj_deliverytimer::obj_deliverytimer() {
    persistent = true;
    visible = false;
    alarm[0] = game::frame_rate;
}

void obj_deliverytimer::set(double from_minutes, double from_seconds) {
    minutes = from_minutes;
    seconds = from_seconds;
    most = std::max(most, left());
}

void obj_deliverytimer::alarm_rings(int) {
    alarm[0] = game::frame_rate;
    if (--seconds >= 0) return;
    seconds = 59;
    if (--minutes >= 0) return;
    with<obj_deliveryfollower>([](obj_deliveryfollower& gnome) {
        instance_create<obj_deliveryfolloweranim>(gnome.x, gnome.y);
        instance_destroy(gnome);
    });
    instance_destroy(*this);
}

namespace {

struct obj_deliverypizzabox : TimeGiver {
    OBJECT(obj_deliverypizzabox, TimeGiver)
    obj_deliverypizzabox() : TimeGiver(1, 30) { drawn_as(*this, spr_deliverypizzabox); }

  protected:
    void give_time() override {
        instance_create_unique<obj_deliverytimer>(0, 0);
        first<obj_deliverytimer>()->set(minutes, seconds);
        auto& gnome = instance_create<obj_deliveryfollower>(x, y);
        following_add_to_front(gnome);
        with<obj_clock>(instance_destroy_quietly);
        auto& clock = instance_create<obj_clock>(x, y);
        clock.objectID = gnome;
        clock.timedgate = false;
    }
};
const BrokenBy<obj_deliverypizzabox, obj_player> taken;

// Who takes it delivers from now on: no hurt costs points.
struct obj_rozudevpizza : Instance {
    OBJECT(obj_rozudevpizza, Instance)
    obj_rozudevpizza() { drawn_as(*this, spr_rozudevpizza); }
};
const OnTouch<obj_rozudevpizza, obj_player> begun([](obj_rozudevpizza& self, obj_player&) {
    global.pizzadelivery = true;
    global.hp = delivery_hp;
    instance_destroy(self);
});

}  // namespace

// The houses

obj_gnomecustomer::obj_gnomecustomer()
    : obj_gnomecustomer({0,
                         kind_of<obj_pizzakinshroom>,
                         {32, 18},
                         spr_gnomehouse5,
                         spr_gnomecustomer_idle,
                         spr_gnomecustomer_happy}) {}

obj_gnomecustomer::obj_gnomecustomer(const Household& household) : home(household) {
    drawn_as(*this, home.house, 99, 0);
}

void obj_gnomecustomer::settings(Settings& with) {
    parent::settings(with);
    with.field("content", home.content);
}

void obj_gnomecustomer::create() {
    if (!collision_line(x, y, x, y + deepest_floor, kind_of<obj_solid>)) return;
    for (int down = 0; down < deepest_floor && !place_meeting<obj_solid>(*this, x, y + 1); ++down) y += 1;
}

void obj_gnomecustomer::ring(obj_player& player) {
    if (player.state == gotoplayer || !instance_exists<obj_deliverytimer>() || scene_plays() ||
        remembers(global.saveroom, *this))
        return;
    player.vsp = pushed_down;
    global.heattime = full_time;
    with<obj_deliverytimer>(instance_destroy);
    with<obj_deliveryfollower>(instance_destroy);

    const double facing = sign(image_xscale);
    const Point door{x + home.doorstep.x * image_xscale, y + home.doorstep.y * image_yscale};
    instance_create<obj_deliveryfolloweranim>(door.x + beside_customer * facing, door.y).sprite_index =
        spr_gnomepizza_idle;
    play_scene({cutscene_customer_check(*this, player),
                cutscene_customer_create(door.x, door.y, home.spr_idle, home.spr_happy, facing),
                cutscene_customer_end()});
}

namespace {

const OnTouch<obj_gnomecustomer, obj_player> rung([](obj_gnomecustomer& self, obj_player& player) {
    self.ring(player);
});

struct obj_gnomehouse1 : obj_gnomecustomer {
    OBJECT(obj_gnomehouse1, obj_gnomecustomer)
    obj_gnomehouse1()
        : obj_gnomecustomer({0,
                             kind_of<obj_pizzakinshroom>,
                             {22, 144},
                             spr_gnomehouse1,
                             spr_gnomecustomer1_idle,
                             spr_gnomecustomer1_happy}) {}
};
struct obj_gnomehouse2 : obj_gnomecustomer {
    OBJECT(obj_gnomehouse2, obj_gnomecustomer)
    obj_gnomehouse2()
        : obj_gnomecustomer({1,
                             kind_of<obj_pizzakincheese>,
                             {27, 144},
                             spr_gnomehouse2,
                             spr_gnomecustomer2_idle,
                             spr_gnomecustomer2_happy}) {}
};
struct obj_gnomehouse3 : obj_gnomecustomer {
    OBJECT(obj_gnomehouse3, obj_gnomecustomer)
    obj_gnomehouse3()
        : obj_gnomecustomer({2,
                             kind_of<obj_pizzakintomato>,
                             {27, 144},
                             spr_gnomehouse3,
                             spr_gnomecustomer3_idle,
                             spr_gnomecustomer3_happy}) {}
};
struct obj_gnomehouse4 : obj_gnomecustomer {
    OBJECT(obj_gnomehouse4, obj_gnomecustomer)
    obj_gnomehouse4()
        : obj_gnomecustomer({3,
                             kind_of<obj_pizzakinsausage>,
                             {27, 144},
                             spr_gnomehouse4,
                             spr_gnomecustomer4_idle,
                             spr_gnomecustomer4_happy}) {}
};
struct obj_gnomehouse5 : obj_gnomecustomer {
    OBJECT(obj_gnomehouse5, obj_gnomecustomer)
    obj_gnomehouse5()
        : obj_gnomecustomer({4,
                             kind_of<obj_pizzakinpineapple>,
                             {17, 144},
                             spr_gnomehouse5,
                             spr_gnomecustomer_idle,
                             spr_gnomecustomer_happy}) {}
};

}  // namespace

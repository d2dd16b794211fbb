// Pizzas for gnomes. Somebody comes along with each and keeps it warm, for as long as the clock over him
// runs.

#include "game/progression/delivery.h"

#include <algorithm>

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/time_giver.h"
#include "game/common/utilities.h"
#include "game/hub/cutscenes/delivery.h"
#include "game/level_objects/breaking.h"
#include "game/player/followers.h"
#include "game/player/obj_player.h"
#include "game/presentation/pop_ups.h"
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

constexpr int deepest_floor = 400;  // pixels below a house
constexpr double beside_customer = 72, pushed_down = 10;

// On his way
struct obj_deliveryfollower : obj_followcharacter {
    OBJECT(obj_deliveryfollower, obj_followcharacter)
    obj_deliveryfollower() { drawn_as(*this, spr_gnomepizza_idle); }
    void end_step() override {
        // The parent moves him, so comparing the position before and after tells whether he walked
        // in this frame.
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
        // The fall stops at its last frame and stays there. The same object also stands idle at a
        // door, and that animation goes on.
        if (sprite_index != spr_gnomepizza_dead) return;
        image_speed = 0;
        image_index = image_number() - 1;
    }
};

}  // namespace

obj_deliverytimer::obj_deliverytimer() {
    // The time has to run on from room to room, with one ring of the alarm a second.
    persistent = true;
    visible = false;
    alarm[0] = game::frame_rate;
}

void obj_deliverytimer::set(double from_minutes, double from_seconds) {
    minutes = from_minutes;
    seconds = from_seconds;
    // Keeps the longest time there has been, so setting a shorter one doesn't lower it. left() has
    // to be asked after both fields are set.
    most = std::max(most, left());
}

// Or he would drop beside the rank.
void obj_deliverytimer::room_start() {
    if (is_between_levels()) instance_destroy(*this);
}

void obj_deliverytimer::alarm_rings(int) {
    // Set again before the early returns, or the clock would stop after one second.
    alarm[0] = game::frame_rate;
    // A second is borrowed from the minutes: 1:00 becomes 0:59. At 0:00 both fall below 0 and the
    // time is up, so 1:30 shows 0:00 after 90 rings and ends with the 91st.
    if (--seconds >= 0) return;
    seconds = 59;
    if (--minutes >= 0) return;
    // The follower is replaced by a figure that no longer follows and plays its fall where he was.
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
        // Sets the timer that is there, so a box taken during a delivery gives that one a new
        // time.
        first<obj_deliverytimer>()->set(minutes, seconds);
        auto& gnome = instance_create<obj_deliveryfollower>(x, y);
        following_add_to_front(gnome);
        // The old clocks go before the new one is made; the other way round it would be removed
        // with them.
        with<obj_clock>(instance_destroy_quietly);
        auto& clock = instance_create<obj_clock>(x, y);
        clock.objectID = gnome;
        clock.timedgate = false;
    }
};
const BrokenBy<obj_deliverypizzabox, obj_player> taken;

struct obj_rozudevpizza : Instance {
    OBJECT(obj_rozudevpizza, Instance)
    obj_rozudevpizza() { drawn_as(*this, spr_rozudevpizza); }
};
const OnTouch<obj_rozudevpizza, obj_player> begun([](obj_rozudevpizza& self, obj_player&) {
    start_delivering();
    instance_destroy(self);
});

}  // namespace

void start_delivering() {
    global.pizzadelivery = true;
    global.hp = delivery_hp;
}

// The houses

namespace {

// clang-format off
const struct Household {
    // house is the key that create() searches for, so each house may stand here once. The
    // customer's place is measured from the origin of the house and follows its scale in ring().
    Kind house, content;
    double customer_x, customer_y;
    Sprite look, spr_idle, spr_happy;
} households[] = {
    {kind_of<obj_gnomehouse1>, kind_of<obj_pizzakinshroom>,    22, 144, Sprite("spr_gnomehouse1"), Sprite("spr_gnomecustomer1_idle"), Sprite("spr_gnomecustomer1_happy")},
    {kind_of<obj_gnomehouse2>, kind_of<obj_pizzakincheese>,    27, 144, Sprite("spr_gnomehouse2"), Sprite("spr_gnomecustomer2_idle"), Sprite("spr_gnomecustomer2_happy")},
    {kind_of<obj_gnomehouse3>, kind_of<obj_pizzakintomato>,    27, 144, Sprite("spr_gnomehouse3"), Sprite("spr_gnomecustomer3_idle"), Sprite("spr_gnomecustomer3_happy")},
    {kind_of<obj_gnomehouse4>, kind_of<obj_pizzakinsausage>,   27, 144, Sprite("spr_gnomehouse4"), Sprite("spr_gnomecustomer4_idle"), Sprite("spr_gnomecustomer4_happy")},
    {kind_of<obj_gnomehouse5>, kind_of<obj_pizzakinpineapple>, 17, 144, Sprite("spr_gnomehouse5"), Sprite("spr_gnomecustomer_idle"),  Sprite("spr_gnomecustomer_happy")},
};
// clang-format on

}  // namespace

void obj_gnomecustomer::settings(Settings& with) {
    parent::settings(with);
    with.field("content", content);
}

void obj_gnomecustomer::create() {
    const auto* home = std::ranges::find(households, kind(), &Household::house);
    if (home == std::end(households)) return instance_destroy(*this);  // only these five have a house
    // The row in the table, from 0: obj_gnomehouse3 gets 2.
    gnome_id = std::size_t(home - households);
    content = home->content;
    customer_x = home->customer_x;
    customer_y = home->customer_y;
    spr_idle = home->spr_idle;
    spr_happy = home->spr_happy;
    drawn_as(*this, home->look, 99, 0);
    // Comes after the look is set, since the test for the floor goes by the shape of the house.
    stand_on_floor();
}

void obj_gnomecustomer::stand_on_floor() {
    // Without a solid within 400 pixels below, the house stays where it was placed instead of
    // sinking that far.
    if (!collision_line(x, y, x, y + deepest_floor, kind_of<obj_solid>)) return;
    // Goes down pixel by pixel and stops as soon as the next one would touch a solid, so it ends
    // up right on the floor.
    for (int down = 0; down < deepest_floor && !place_meeting<obj_solid>(*this, x, y + 1); ++down) y += 1;
}

void obj_gnomecustomer::ring(obj_player& player) {
    // Needs a delivery under way, no scene playing and a house that isn't in the list yet. As the
    // timer is removed below, the touches of the following frames end here.
    if (!instance_exists<obj_deliverytimer>() || scene_plays() || remembers(global.saveroom, *this)) return;
    player.vsp = pushed_down;
    global.heattime = full_time;
    // With the timer gone the time can't run out during the scene.
    with<obj_deliverytimer>(instance_destroy);
    with<obj_deliveryfollower>(instance_destroy);

    const double facing = sign(image_xscale);
    // The scale turns the offset with the house. House 1 at (500, 300), mirrored, has its customer
    // at 500 - 22 = 478 and 300 + 144 = 444, and the gnome stands at 478 - 72 = 406.
    const Point door{x + customer_x * image_xscale, y + customer_y * image_yscale};
    // A new figure starts with the sprite of the fall; set to idle, it just stands there.
    instance_create<obj_deliveryfolloweranim>(door.x + beside_customer * facing, door.y).sprite_index =
        spr_gnomepizza_idle;
    play_scene({cutscene_customer_check(*this, player),
                cutscene_customer_create(door.x, door.y, spr_idle, spr_happy, facing),
                cutscene_customer_end()});
}

namespace {

const OnTouch<obj_gnomecustomer, obj_player> rung([](obj_gnomecustomer& self, obj_player& player) {
    self.ring(player);
});

}  // namespace

// In the way of all but who runs at full speed. Then it flies through enemies and blows up at the next wall.

#include "game/combat/hit_stop.h"
#include "game/combat/projectiles.h"
#include "game/combat/sounds.h"
#include "game/common/actor.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/explosives.h"
#include "game/enemies/framework/weapon_hits.h"
#include "game/level_objects/breaking.h"
#include "game/player/obj_player.h"
#include "runtime/draw.h"

using enum actor_state;

namespace {

SPRITE(spr_car);
SPRITE(spr_car_solid);
SPRITE(spr_car_dead);

constexpr double flight_speed = 34, thrown_up = -5, fall_cap = 40;
constexpr double wreck_points = 50, wreck_time = 10;

struct obj_car_dead : Actor {
    OBJECT(obj_car_dead, Actor)
    obj_car_dead() {
        drawn_as(*this, spr_car_dead);
        image_angle = 45;
        grav = 0.2;
    }
    void step() override {
        if (vsp < fall_cap) vsp += grav;
        x += hsp;
        y += vsp;
    }
    // About its middle, also with the look of the car that it was
    void draw() override {
        // Works out how far the origin lies from the middle and turns that offset with the car. An
        // origin at 0 in a picture 100 wide gives -50, so it is drawn 50 pixels back along the
        // angle. Reading the facts of the current sprite makes this fit a painted car too.
        const SpriteFacts& car = facts(sprite_index);
        const double left = car.origin_x - car.width / 2.0, up = car.origin_y - car.height / 2.0;
        draw::sprite(
            sprite_index, image_index, x + lengthdir_x(left, image_angle) + lengthdir_x(up, image_angle - 90),
            y + lengthdir_y(left, image_angle) + lengthdir_y(up, image_angle - 90), {.angle = image_angle});
    }
    void destroyed() override {
        instance_create<obj_playerexplosion>(x + 32, y + 16);
        instance_create<obj_playerexplosion>(x - 32, y - 8);
        pay_for(*this, wreck_points, wreck_time);
        ring_anew(global.collectsfx);
    }
};
const BrokenBy<obj_car_dead, obj_solid> crashed;
const OnTouch<obj_baddiecollisionbox, obj_car_dead> ran_over([](obj_baddiecollisionbox& box,
                                                                obj_car_dead& wreck) {
    weapon_kills(box, wreck);
});

// Stands behind an invisible wall until a player at full speed meets it. That only marks it as
// hit; the next step destroys it, and destroyed() puts the wreck in its place.
struct obj_car : Instance {
    OBJECT(obj_car, Instance)
    obj_car() { drawn_as(*this, spr_car); }

    void room_start() override {
        // A car already wrecked goes without a second wreck, because destroyed() looks into the
        // same list.
        if (remembers(global.saveroom, *this)) return instance_destroy(*this);
        auto& body = instance_create<obj_mach3solid>(x, y);
        body.sprite_index = body.mask_index = spr_car_solid;
        body.visible = false;
        inst = body;
    }

    void step() override {
        if (state == hit) return instance_destroy(*this);
        with_met<obj_player>(*this, x, y, [&](obj_player& player) {
            // The first player to smash it changes the state, so a second one in the same frame
            // does nothing more.
            if (state == normal && player.state == mach3) smash(player);
        });
    }

    void destroyed() override {
        // The wall goes in any case, or it would stay behind unseen.
        if (inst) instance_destroy(*inst);
        if (remembers(global.saveroom, *this)) return;
        const Point middle = middle_of(*this);
        auto& wreck = instance_create<obj_car_dead>(middle.x, middle.y);
        wreck.vsp = thrown_up;
        // hsp is only a side here: 1 becomes 34. A car that nobody ran into still has 0, so its
        // wreck goes straight up and down.
        wreck.hsp = hsp * flight_speed;
        if (sprite_index != spr_car) {  // one that the room has painted
            wreck.sprite_index = sprite_index;
            // Keeps the wreck's usual shape for collisions, whatever the picture.
            wreck.mask_index = spr_car_dead;
        }
        global.saveroom.push_back(id());
    }

  private:
    void smash(obj_player& player) {
        state = hit;
        // A player without speed at that moment sends it the way he faces.
        hsp = player.hsp != 0 ? sign(player.hsp) : player.xscale;
        scr_soundeffect(sfx_punch);
        stop_for_hit(player, 0);
        camera_shake(10, 10);
    }

    actor_state state = normal;
    double hsp = 0;  // the side to which it flies
    Ref<obj_solid> inst;
};
const BrokenBy<obj_car, obj_heavyexplosion> blown_up;

}  // namespace

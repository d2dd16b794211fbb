/*
 * Supplies the steps of a scene at a customer's door. One records the delivery and gives the
 * player its reward, one puts a customer on the spot, and one makes him happy. The last reaches
 * only customers that exist by then, so the creating step has to run before it.
 */
#include "game/hub/cutscenes/delivery.h"

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/placed.h"
#include "game/level_objects/themed_blocks.h"
#include "game/player/obj_player.h"
#include "game/progression/delivery.h"
#include "game/progression/toppins.h"

namespace {

struct obj_customeractor : Actor {
    OBJECT(obj_customeractor, Actor)
    void step() override {
        // Chosen anew each frame, so a scene need only flip the flag; a sprite set from outside
        // would last until the next step.
        sprite_index = happy ? spr_happy : spr_idle;
        scr_collide(*this);
    }

    bool happy = false;
    Sprite spr_idle, spr_happy;
};

SPRITE(spr_gnomecustomer_idle);
struct obj_pizzacustomer : Actor {  // for rooms to drop in
    OBJECT(obj_pizzacustomer, Actor)
    obj_pizzacustomer() { drawn_as(*this, spr_gnomecustomer_idle); }
    void step() override {
        if (grounded) hsp = 0;
        scr_collide(*this);
    }
};

}  // namespace

scene_entry cutscene_customer_check(const obj_gnomecustomer& house, const obj_player& player) {
    // The step runs later than this call, so it keeps copies of the house's values, and a Ref that
    // can be tested, instead of the two references.
    return [id = house.id(), gnome = house.gnome_id, content = house.content, who = Ref<obj_player>(player)] {
        global.gnome_check[gnome] = true;
        ++global.pizzasdelivered;
        global.saveroom.push_back(id);
        with<obj_gnomecustomerblock>(instance_destroy);
        if (!who) return;
        auto& cage = instance_create<obj_pizzaboxunopen>(who->x, who->y);  // opens at once
        cage.visible = false;
        cage.content = content;
    };
}

scene_entry cutscene_customer_create(double x, double y, Sprite idle, Sprite happy, double facing) {
    return [=](const obj_cutscene_handler& handler) {
        auto& customer = instance_create<obj_customeractor>(x, y);
        drawn_as(customer, idle, handler.depth - 1);
        customer.image_xscale = facing;
        customer.spr_idle = idle;
        customer.spr_happy = happy;
    };
}

scene_entry cutscene_customer_end() {
    return [] { with<obj_customeractor>([](obj_customeractor& customer) { customer.happy = true; }); };
}

/*
 * Blocks of particular levels, together with what they turn into when they go. Most of them put
 * their remains into broken(), while the trap, the war block and the last customer's block watch
 * in step() for a contact or a count and destroy themselves. ScenePiece adds a switch: its
 * destroyed() passes on to broken() only after break_in_scene(), so a quiet removal shows nothing.
 * The pillar relies on that to vanish unseen on later visits, and the lava pot hands over to a
 * falling copy that spills on landing.
 */
#include "game/level_objects/themed_blocks.h"

#include <algorithm>

#include "game/combat/hit_stop.h"
#include "game/combat/hitboxes.h"
#include "game/common/actor.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/corpse.h"
#include "game/enemies/framework/explosives.h"
#include "game/level_objects/breaking.h"
#include "game/level_objects/spikes.h"
#include "game/player/obj_player.h"
#include "game/presentation/sounds.h"
#include "game/progression/save/save_system.h"
#include "game/progression/sprites.h"
#include "runtime/random.h"
#include "runtime/room.h"

using enum Character;
using enum actor_state;

namespace {

SPRITE(spr_generaldestroyable);
SPRITE(spr_desertdestroyable);
SPRITE(spr_smallforestblock);
SPRITE(spr_bigforestblock);
SPRITE(spr_forestdebris);
SPRITE(spr_trapblock);
SPRITE(spr_wirewall);
SPRITE(spr_warblock);
SPRITE(spr_solidpillar);
SPRITE(spr_customerrat);
SPRITE(spr_ratrunaway);
SPRITE(spr_lavapot);

constexpr int highest_rise = 128;  // pixels out of the ground

constexpr double all_pizzas = 5;
constexpr double rat_speed = 4, rat_beyond_room = 200;

constexpr Point sauce_place{1632, 1824};  // in the dungeon, which has the only pot
constexpr double sauce_cells = 4;

// Looks like whatever the room says, and flies off like that. Set into the ground, it rises to the surface.
struct obj_generaldestroyable : obj_destructibles {
    OBJECT(obj_generaldestroyable, obj_destructibles)
    obj_generaldestroyable() { drawn_as(*this, spr_generaldestroyable, 1); }
    // The rise is measured against the solids around the block, so it waits for the alarm, when
    // those created after it stand as well.
    void create() override { alarm[0] = 1; }
    void alarm_rings(int) override {
        // Counts the pixels up to the first free spot. A block sunk by 40 stops at up = 40 and
        // moves up by 40, and one that is free already stays at 0. If even 128 pixels up is
        // blocked, up ends at 129 and the block keeps its place.
        int up = 0;
        while (up <= highest_rise && place_meeting<obj_solid>(*this, x, y - up)) ++up;
        if (up <= highest_rise) y -= up;
    }

  protected:
    // The room can give each of these blocks another look, so the remains copy sprite, frame and
    // animation speed from the instance instead of naming a sprite.
    void broken() override {
        auto& remains = fly_off(*this, sprite_index);
        remains.image_index = image_index;
        remains.image_speed = image_speed;
        remove_decorations(*this);
        play_break_sound();
    }
};

// The desert's fall apart at a touch.
struct obj_desertdestroyable : obj_destructibles {
    OBJECT(obj_desertdestroyable, obj_destructibles)
    obj_desertdestroyable() { drawn_as(*this, spr_desertdestroyable, 1); }

  protected:
    void broken() override {
        drop_pieces<obj_debris>(4, x + 16, y);
        remove_decorations(*this);
        add_break_sound();
    }
};
const BrokenBy<obj_desertdestroyable, obj_player, obj_swordhitbox> at_a_touch;

// The forest's

struct obj_smallforestblock : obj_destructibles {
    OBJECT(obj_smallforestblock, obj_destructibles)
    obj_smallforestblock() { drawn_as(*this, spr_smallforestblock); }
    void destroyed() override {
        // This override replaces the parent's, so the parent's part has to be called here or it
        // would be lost.
        parent::destroyed();
        remove_edited_decoration(*this);
    }

  protected:
    void broken() override {
        throw_debris(*this, {spr_forestdebris, 2});
        play_break_sound();
    }
};

struct obj_bigforestblock : obj_destructibles {
    OBJECT(obj_bigforestblock, obj_destructibles)
    obj_bigforestblock() { drawn_as(*this, spr_bigforestblock); }

  protected:
    void broken() override {
        throw_debris(*this, {spr_forestdebris, 8});
        play_break_sound();
    }
};

// A floor that gives way everywhere at once, on every visit
struct obj_tutorialtrap : obj_solid {
    OBJECT(obj_tutorialtrap, obj_solid)
    obj_tutorialtrap() { drawn_as(*this, spr_trapblock); }
    void step() override {
        // A player standing on the trap doesn't overlap it, so the test is made one pixel higher.
        // The first trap to notice takes all others in the room with it, itself included.
        if (place_meeting<obj_player>(*this, x, y - 1))
            with<obj_tutorialtrap>([](obj_tutorialtrap& trap) { instance_destroy(trap); });
    }
    // Runs once for each trap, so every piece of the floor drops its own debris and clears the
    // decoration at its own origin.
    void destroyed() override {
        drop_pieces<obj_debris>(4, x + 16, y);
        remove_decoration(x, y);
    }
};

// Stands until the war has been seen, and falls to its cannons.
struct obj_warblock : obj_solid {
    OBJECT(obj_warblock, obj_solid)
    obj_warblock() { drawn_as(*this, spr_warblock); }
    void create() override {
        // The debris is dropped in step() and not on destruction, so a block removed here after
        // the war goes without any.
        if (story_flag("war")) instance_destroy(*this);
    }
    void step() override {
        // An explosion counts if it overlaps the block, or if it would with the block one pixel
        // higher, which takes in one that just borders its top.
        if (!touches<obj_canonexplosion>(*this) && !place_meeting<obj_canonexplosion>(*this, x, y - 1))
            return;
        drop_debris(*this, 4, spr_destroyabledebris);
        instance_destroy(*this);
    }
};

// The last customer waits for all pizzas.
struct obj_gnomecustomerblockfinal : CustomerBlock {
    OBJECT(obj_gnomecustomerblockfinal, CustomerBlock)
    void step() override {
        if (global.pizzasdelivered == all_pizzas) instance_destroy(*this);
    }
};

struct obj_ratrunaway : Instance {
    OBJECT(obj_ratrunaway, Instance)
    obj_ratrunaway() {
        drawn_as(*this, spr_ratrunaway, -100, 0.2);
        image_alpha = 0.5;  // no wall any more
    }
    void step() override {
        x += rat_speed;
        // The extra 200 pixels let the whole rat run out of view first: in a room 1920 wide it
        // goes once x is above 2120.
        if (x > room::width() + rat_beyond_room) instance_destroy(*this);
    }
};

// Falls out of its chain and spills.
struct obj_lavapotfall : Actor {
    OBJECT(obj_lavapotfall, Actor)
    obj_lavapotfall() {
        drawn_as(*this, spr_lavapot);
        grav = 0.25;
    }
    // Movement comes first, so that grounded is read for the place the pot has reached in this
    // step.
    void step() override {
        scr_collide(*this);
        if (grounded) instance_destroy(*this);
    }
    void destroyed() override {
        // The sauce appears at a fixed place in the room, wherever the pot came down, and is
        // stretched to four times its width.
        instance_create<obj_boilingsauce>(sauce_place.x, sauce_place.y).image_xscale = sauce_cells;
        camera_shake(15, 30);
        drop_debris(*this, 5, spr_metalblockdebris);
    }
};

}  // namespace

obj_wirewall::obj_wirewall() { drawn_as(*this, spr_wirewall); }

void obj_wirewall::settings(Settings& with) {
    parent::settings(with);
    with.field("trigger", trigger);
}

void obj_wirewall::broken() { drop_pieces<obj_debris>(4, x + 16, y); }

CustomerBlock::CustomerBlock() { drawn_as(*this, spr_customerrat, 0, 0.2); }

void CustomerBlock::broken() { instance_create<obj_ratrunaway>(x, y); }

// What scenes break

void ScenePiece::break_in_scene() {
    // Has to be set before the instance is destroyed, because destroyed() reads it to decide
    // whether broken() runs.
    destroy = true;
    instance_destroy(*this);
}

void ScenePiece::destroyed() {
    if (destroy) broken();
}

obj_solidpillar::obj_solidpillar() { drawn_as(*this, spr_solidpillar); }

void obj_solidpillar::room_start() {
    // destroy is still false here, so a remembered pillar disappears without explosion or corpse,
    // and its id isn't added a second time.
    if (remembers(global.saveroom, *this)) instance_destroy(*this);
}

void obj_solidpillar::broken() {
    // This entry is what room_start() looks for on later visits. Without it the pillar would stand
    // again.
    global.saveroom.push_back(id());
    scr_soundeffect(sfx_explosion);
    instance_create<obj_explosioneffect>(x, y).sprite_index = spr_bombexplosion;
    instance_create<obj_bangeffect>(x, y);
    show_hit(*this);
    fly_off(*this, spr_hungrypillar_dead);
}

obj_lavapot::obj_lavapot() { drawn_as(*this, spr_lavapot); }

// The falling pot starts at the same spot with the same sprite, so the change can't be seen.
// Sauce, shaking and debris wait until that one lands.
void obj_lavapot::broken() { instance_create<obj_lavapotfall>(x, y); }

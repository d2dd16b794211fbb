// Small things, each with one use

#include "game/level_objects/gadgets.h"

#include "game/combat/projectiles.h"
#include "game/common/global.h"
#include "game/common/utilities.h"
#include "game/effects/shake.h"
#include "game/level_objects/breaking.h"
#include "game/player/character.h"
#include "game/player/followers.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/progression/escape.h"
#include "game/progression/secrets.h"
#include "game/transformations/form_moves.h"
#include "game/transformations/rider.h"
#include "runtime/draw.h"
#include "runtime/game.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

SPRITE(spr_checkpoint_activating);
SPRITE(spr_checkpoint_activated);
SPRITE(spr_characterswitch);
SPRITE(spr_brickrozudev);
SPRITE(spr_bombdelete);
SPRITE(spr_crashingplane);
SPRITE(spr_alienfollow);
SPRITE(spr_phone);
SPRITE(spr_phonepicked);
SPRITE(spr_bulletcollectible);
SPRITE(spr_entrancepillar);
SPRITE(spr_entrancepillarsecret);
SPRITE(spr_entrancepillarpanic);
SPRITE(spr_goalsign);
SPRITE(spr_lightlamp);
SPRITE(spr_lampost);

const OnTouch<obj_checkpoint, obj_player> reached([](obj_checkpoint& point, obj_player& toucher) {
    // active stays set, so this checkpoint takes effect once: coming back to it after a later one
    // doesn't bring the return place back here.
    if (point.active || !is_within_reach(toucher)) return;
    point.active = true;
    show(point, spr_checkpoint_activating);
    // One toucher sets the place for all players. A checkpoint at (200, 300) makes it (206, 254).
    with<obj_player>([&](obj_player& player) {
        player.journey.roomstartx = point.x + 6;
        player.journey.roomstarty = point.y - 46;
    });
});

struct obj_characterswitch : Instance {
    OBJECT(obj_characterswitch, Instance)
    obj_characterswitch() { drawn_as(*this, spr_characterswitch); }
};
// Moves end with their last picture, which the other character doesn't have: he begins anew.
const OnTouch<obj_characterswitch, obj_player> changed([](obj_characterswitch& toggle, obj_player& player) {
    if (!is_within_reach(player) || !scr_transformationcheck(player)) return;
    player.character = player.character == Character::P ? Character::N : Character::P;
    // Has to come before show(): spr_idle must already be the new character's, or he would stand
    // there in the old one's picture.
    scr_characterspr(player);
    let_steer(player);
    show(player, player.spr_idle);
    instance_destroy(toggle);
});

struct obj_brickrozudev : Instance {
    OBJECT(obj_brickrozudev, Instance)
    obj_brickrozudev() { drawn_as(*this, spr_brickrozudev); }
};
const OnTouch<obj_brickrozudev, obj_player1> mounted([](obj_brickrozudev&, obj_player1& player) {
    if (!player.key_up2 || !is_any(player.state, normal, ratmount)) return;
    // The state is compared before anything changes it: the argument is true for a player coming
    // from normal and false for one in ratmount already.
    put_on_rat(player, player.state == normal);
    let_steer(player);
});

// Washes off cheese, boxes and skateboards
struct obj_cleaningwater : Instance {
    OBJECT(obj_cleaningwater, Instance)
    obj_cleaningwater() { drawn_as(*this, spr_water, -10); }
    // However high it is, it has waves only at the top.
    void draw() override {
        constexpr int cell = 32, waves = 10;
        const Box curtain = bbox();
        // What is left below the waves, spread over the picture's other 22 rows. For a curtain 128
        // high that is 118 / 22, about 5.36, and 10 + 22 * 5.36 gives the 128 again.
        const double stretch = double(curtain.bottom - curtain.top - waves) / (cell - waves);
        for (int left = curtain.left; left < curtain.right; left += cell) {
            draw::sprite_part(sprite_index, image_index, {0, 0, cell, waves}, left, curtain.top);
            draw::sprite_part(sprite_index, image_index, {0, waves, cell, cell}, left, curtain.top + waves,
                              {1, stretch});
        }
    }
};
const OnTouch<obj_cleaningwater, obj_player> washed([](obj_cleaningwater&, obj_player& player) {
    if (!is_within_reach(player)) return;
    // Players with nothing to wash off are left alone, or standing in the water would call cure()
    // on them again and again.
    if (!is_any(player.state, cheesepep, cheesepepstick, cheesepepstickside, cheesepepstickup, boxxedpep) &&
        !player.skateboarding)
        return;
    cure(player);
    player.boxxed = false;
    player.skateboarding = false;
});

// Hands out one bomb at a time
struct obj_bombdelete : Instance {
    OBJECT(obj_bombdelete, Instance)
    obj_bombdelete() { drawn_as(*this, spr_bombdelete, 99); }
    void step() override {
        // The pad comes back as soon as a bomb exists or the first player is no longer in
        // bombdelete.
        if (instance_exists<obj_bomb>() || player1().state != bombdelete) collide = false;
        visible = !collide;
    }
    // Already used: the pad is hidden and hands nothing out.
    bool collide = false;
};
const OnTouch<obj_bombdelete, obj_player> handed_out([](obj_bombdelete& pad, obj_player& player) {
    if (pad.collide || !is_any(player.state, grabdash, lungeattack)) return;
    player.state = bombdelete;
    pad.collide = true;
});

// Clears what it covers out of the V character's way. He has done nothing for it: what is remembered as gone
// gives no points, no combo and no noise.
struct obj_vigidelete : Marker {
    OBJECT(obj_vigidelete, Marker)
    void room_start() override {
        if (player1().character != Character::V) return;
        with_met<Instance>(*this, x, y, [](Instance& covered) {
            // Players, and persistent things, which go on to other rooms, must survive the
            // clearing.
            if (covered.persistent || is_a<obj_player>(covered)) return;
            // Into both lists, since it may be a block or an enemy, and before the destruction,
            // which goes by them.
            ds_list_add_unique(global.saveroom, covered.id());
            ds_list_add_unique(global.baddieroom, covered.id());
            instance_destroy(covered);
        });
    }
};

struct obj_crashingplane : Instance {
    OBJECT(obj_crashingplane, Instance)
    obj_crashingplane() {
        drawn_as(*this, spr_crashingplane);
        // No gravity: it falls in a straight line, 6 down for every 1 to the left, so 300 down
        // moves it 50 aside.
        hspeed = -1;
        vspeed = 6;
    }
    void step() override {
        constexpr double magnitude = 20, decay = 40;
        if (bbox_bottom() < ground) return;
        camera_shake(magnitude, decay);
        instance_destroy(*this);
    }

    // Its maker has to set this; left at 0, a plane anywhere inside the room ends in its first
    // step.
    double ground = 0;
};

// Out of the sky, onto the floor below whoever comes by
struct obj_crashplaneblock : Marker {
    OBJECT(obj_crashplaneblock, Marker)
    void step() override {
        // Moved down by one pixel for the test, the marker also meets a player just below it.
        if (!place_meeting<obj_player>(*this, x, y + 1)) return;
        auto* plane = instance_create_unique<obj_crashingplane>(player1().x, view().y);
        if (!plane) return;
        plane->ground = player1().bbox_bottom();
        // Goes down pixel by pixel from the first player's feet: with feet at 400 and a floor at
        // 430, ground ends at 430. The room's height ends the search over a pit, where it would
        // otherwise go on for ever.
        while (plane->ground < room::height() &&
               !collision_point(plane->x, plane->ground, kind_of<obj_solid>))
            ++plane->ground;
    }
};

struct obj_alienfollow : obj_followcharacter {
    OBJECT(obj_alienfollow, obj_followcharacter)
    obj_alienfollow() { drawn_as(*this, spr_alienfollow, -6, 7.5); }
};
struct obj_alienpickup : FollowerPickup {
    OBJECT(obj_alienpickup, FollowerPickup)
    obj_alienpickup() {
        drawn_as(*this, spr_alienfollow);
        content = kind_of<obj_alienfollow>;
    }
};

// Who answers it hears that the escape has begun.
struct obj_phonebooth : Instance {
    OBJECT(obj_phonebooth, Instance)
    obj_phonebooth() {
        drawn_as(*this, spr_phone);
        image_xscale = -1;
    }
};
const OnTouch<obj_phonebooth, obj_player> answered([](obj_phonebooth& booth, obj_player& toucher) {
    // The picture is the state: once it is spr_phonepicked, nobody can answer again.
    if (booth.sprite_index != spr_phone || !is_within_reach(toucher)) return;
    with<obj_player>([](obj_player& player) {
        if (!is_within_reach(player)) return;
        player.hsp = player.movespeed = 0;
        player.state = taunting;
        show(player, spr_player_phoneidle);
    });
    booth.sprite_index = spr_phonepicked;
});

// Loads the pistol for the rest of the run
struct obj_bulletcollectible : Instance {
    OBJECT(obj_bulletcollectible, Instance)
    obj_bulletcollectible() { drawn_as(*this, spr_bulletcollectible); }
    void room_start() override {
        // Stays gone once taken: the handler below puts its id in saveroom.
        if (remembers(global.saveroom, *this)) instance_destroy(*this);
    }
};
const OnTouch<obj_bulletcollectible, obj_player> loaded([](obj_bulletcollectible& bullet,
                                                           obj_player& player) {
    player.shoot = true;
    ds_list_add_unique(global.saveroom, bullet.id());
    instance_destroy(bullet);
});

struct obj_pillarentrance : Instance {
    OBJECT(obj_pillarentrance, Instance)
    obj_pillarentrance() { drawn_as(*this, spr_entrancepillar, 200); }
    void step() override {
        constexpr int shaken = 25;
        // The escape outranks the secret: its look replaces either other one, and triggers aren't
        // looked at any more.
        if (global.panic) {
            sprite_index = spr_entrancepillarpanic;
            return;
        }
        // Otherwise an active trigger would set the alarm again in each step, and the shaking
        // would not end.
        if (sprite_index == spr_entrancepillarsecret) return;
        with_met<obj_secrettrigger>(*this, x, y, [&](obj_secrettrigger& trigger) {
            if (!trigger.active) return;
            sprite_index = spr_entrancepillarsecret;
            touched = true;
            alarm[0] = shaken;
        });
    }
    void alarm_rings(int) override { touched = false; }
    void draw() override {
        // Only the drawing shakes, up to 3 to either side; x itself stays, and with it what the
        // pillar touches.
        draw::sprite(sprite_index, image_index, x + (touched ? random_range(-3, 3) : 0), y);
    }
    bool touched = false;
};

struct obj_goalsign : Instance {
    OBJECT(obj_goalsign, Instance)
    obj_goalsign() { drawn_as(*this, spr_goalsign); }
};
struct obj_lightlamp : Instance {
    OBJECT(obj_lightlamp, Instance)
    obj_lightlamp() { drawn_as(*this, spr_lightlamp, 150); }
};

struct obj_lampost : Instance {
    OBJECT(obj_lampost, Instance)
    obj_lampost() {
        drawn_as(*this, spr_lampost, 100, 0);
        // Stands still on picture 1 until the escape gives it a speed; at 0.2 each picture then
        // lasts five steps.
        image_index = 1;
    }
    void step() override {
        if (global.panic) image_speed = 0.2;
    }
};

}  // namespace

void obj_checkpoint::animation_end() {
    // The end of an animation comes round with every loop, so only the activating picture is
    // replaced; without this it would play over and over.
    if (sprite_index == spr_checkpoint_activating) sprite_index = spr_checkpoint_activated;
}

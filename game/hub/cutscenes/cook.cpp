// The cook bakes, and whoever comes to him delivers. Between two seasons he camps.

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/sounds.h"
#include "game/hub/cutscenes/actions.h"
#include "game/hub/cutscenes/delivery.h"
#include "game/hub/cutscenes/return_scene.h"
#include "game/hub/dialog/dialog.h"
#include "game/player/reach.h"
#include "game/presentation/pop_ups.h"
#include "game/progression/delivery.h"
#include "game/progression/pickups.h"
#include "game/progression/sprites.h"
#include "game/progression/taxi.h"

using enum actor_state;

namespace {

SPRITE(spr_rozudev_idle);
SPRITE(spr_rozudev_makepizza);
SPRITE(spr_rozudev_showpizza);
SPRITE(spr_rozudev_givepizza);
SPRITE(spr_rozudev_point);
SPRITE(spr_rozudev_pummel);
SPRITE(spr_player_gnomepizza);
SPRITE(spr_player_gnomecutscene1);
SPRITE(spr_player_gnomecutscene2);
SPRITE(spr_player_outofpizza1);

constexpr double pose_speed = 0.35;
// Player 1 is sent to a point 48 to the left of the cook and may stop within 16 of it, so 32 to 64
// away unless a wall ends the walk sooner.
constexpr double arm_length = 48, walk_speed = 6, near_enough = 16;
constexpr int houses = 5;

// His state tells whether he is free (normal) or taken up by a scene (actor). His sprite is a
// state too: while he shows a pizza, a touch hands it over instead of starting a talk.
struct obj_rozudev : obj_dialognpc {
    OBJECT(obj_rozudev, obj_dialognpc)
    obj_rozudev() { drawn_as(*this, spr_rozudev_idle); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("delivers", delivers);
    }
    void room_start() override;
    void step() override {
        if (sprite_index == spr_rozudev_showpizza) hold_at_end(*this);
        // Just while he is free, as the scenes choose which way he faces.
        if (state == normal) look_at(nearest_player(*this));
        scr_collide(*this);
    }
    void animation_end() override {
        if (sprite_index == spr_rozudev_givepizza) pose(spr_rozudev_point);
    }
    void dialog_func() override {
        do_dialog({dialog_create(delivers ? "Five houses, five pizzas. They tip by temperature."
                                          : "Closed for the season. I bake for nobody but the fire now. It "
                                            "never complains, and it never tips.")});
    }

    void pose(Sprite sprite) {
        sprite_index = sprite;
        image_index = 0;
        image_speed = pose_speed;
    }
    // Both ways to a pizza end here, the scene and the silent refill. It frees him and clears the
    // failure, so that he doesn't scold at the next visit. A checklist that is still there is
    // kept.
    void send_out() {
        start_delivering();
        global.showgnomelist = true;
        global.failcutscene = false;
        state = normal;
        instance_create_unique<obj_gnome_checklist>(0, 0);
    }

    bool delivers = false;

  private:
    void look_at(const Instance& player) {
        // Straight above or below him the sign would be 0, and so would his width. He keeps facing
        // the way he did.
        if (player.x != x) image_xscale = sign(player.x - x);
    }
};

// Always facing left, where the player is brought to stand.
scene_entry poses(Sprite sprite) { return cutscene_set_sprite<obj_rozudev>(sprite, pose_speed, -1); }

// Whatever else was about to play gives way to him.
bool cutscene_rozudev_start(obj_cutscene_handler& scene) {
    if (!instance_exists<obj_rozudev>()) {  // somebody has run on before he could say anything
        instance_destroy(scene);
        return false;
    }
    // Clears away the other scenes but spares its own handler, which is running this step.
    with<obj_cutscene_handler>([&](obj_cutscene_handler& other) {
        if (&other != &scene) instance_destroy(other);
    });
    // Until then this step is repeated each frame, and nobody has been taken hold of yet.
    if (!players_have_arrived()) return false;
    auto& player = player1();
    player.state = actor;
    player.visible = true;
    player.hsp = player.movespeed = 0;
    player.xscale = 1;
    player.sprite_index = player.spr_idle;
    with<obj_rozudev>([](obj_rozudev& cook) { cook.state = actor; });
    return true;
}

// The hero and the noise have a pose for it. The others hold it up as they do a treasure.
void take_pizza(obj_cutscene_handler& scene) {
    const auto& player = player1();
    const bool has_pose =
        !player.isrozudev && is_any(player.character, Character::P, Character::N, Character::N_POGO);
    // The sprite depends on who is playing, which is known when the scene gets here and not when
    // it is put together. So the step is built and run on the spot.
    cutscene_set_sprite<obj_player1>(has_pose ? spr_player_gnomepizza : player.spr_gottreasure, pose_speed, 1)
        .run(scene);
}

bool cutscene_rozudev_end() {
    auto& player = player1();
    // Waits for the player's pizza pose to play out, then gives back the steering and starts the
    // delivery.
    if (!hold_at_end(player)) return false;
    let_steer(player);
    with<obj_rozudev>([](obj_rozudev& cook) { cook.send_out(); });
    return true;
}

// Who has lost a pizza pays for it.

constexpr int slapped_for = 100;  // frames
constexpr double slap_costs = 50, charge = 12;
constexpr int lost_pieces = 10;

void slap(const obj_player& player) {
    instance_create<obj_slapstar>(player.x - 20, player.y - 20);
    scr_soundeffect(sfx_hitenemy);
    auto& loss = instance_create<obj_smallnumber>(player.x - 20, player.y - 20);
    loss.number = "-50";
    loss.negative = true;
    // Never falls below zero, and pieces fly just if something is left: 60 becomes 10 and scatters
    // ten pieces, 30 becomes 0 and scatters none.
    global.collect = std::max(0.0, global.collect - slap_costs);
    for (int piece = 0; piece < lost_pieces && global.collect > 0; ++piece)
        instance_create<obj_pizzaloss>(player.x, player.y).sprite_index = any_small_collectible();
}

bool cook_charges() {
    bool met = false;
    with<obj_rozudev>([&](obj_rozudev& cook) {
        met |= touches<obj_player1>(cook);
        // The player's side is looked up each frame, so he turns if he has run past. Touching
        // player 1 stops him and ends the step.
        cook.hsp = met ? 0 : charge * sign(player1().x - cook.x);
    });
    return met;
}

scene_entry cutscene_rozudevfail_end() {
    return [frames = 0]() mutable {
        auto& player = player1();
        // Returns false 99 times and true on the 100th call. The count belongs to this one
        // closure, so each scene needs a newly made step.
        const bool over = ++frames >= slapped_for;
        // He is hidden while the player wears the pummelling sprite, and reappears in the last
        // frame.
        with<obj_rozudev>([=](obj_rozudev& cook) { cook.visible = over; });
        player.xscale = over ? 1 : -1;
        player.sprite_index = spr_rozudev_pummel;
        // A new slap falls as soon as no star of the last one is left, so how long a star lives
        // decides how many there are. Each takes up to 50.
        if (!instance_exists<obj_slapstar>()) slap(player);
        if (over) let_steer(player);
        return over;
    };
}

// His place is noted before he charges, so that he can glide back to it. The failure is cleared
// after the first step: whoever runs off before that is still scolded next time. At the end he
// shows a pizza and is free again, and both are needed for a touch to hand it over.
void scold(const obj_rozudev& cook) {
    play_scene({
        cutscene_rozudev_start,
        [] { global.failcutscene = false; },
        cutscene_set_sprite<obj_player1>(spr_player_gnomecutscene1, pose_speed, 1),
        poses(spr_rozudev_point),
        cutscene_wait(70),
        cutscene_set_sprite<obj_player1>(spr_player_gnomecutscene2, pose_speed, 1),
        cook_charges,
        cutscene_rozudevfail_end(),
        cutscene_move_actor<obj_rozudev>(cook.x, cook.y, 0.05),
        poses(spr_rozudev_showpizza),
        [] { with<obj_rozudev>([](obj_rozudev& each) { each.state = normal; }); },
    });
}

// It comes for him, wherever he stands.
struct obj_taxi_cutscene : obj_taxi {
    OBJECT(obj_taxi_cutscene, obj_taxi)
    void step() override {
        // From the moment it has this sprite, the ordinary taxi's step takes over and the chase is
        // done.
        if (sprite_index == spr_taximove) return parent::step();
        // Moves just to the right, so it has to be created to the left of player 1.
        x += speed;
        y = double(player1().y);
        if (touches<obj_player1>(*this)) drive_off();
    }

  private:
    static constexpr double speed = 10;
};

void obj_rozudev::room_start() {
    // He stays as he is if he doesn't deliver, if a delivery or panic is under way, or if all five
    // houses are served. After that a failure comes first, then the refill for whoever has served
    // some houses, and last the full scene for a first visit.
    if (!delivers || global.pizzadelivery || global.panic || global.pizzasdelivered >= houses) return;
    if (global.failcutscene) return scold(*this);
    if (global.pizzasdelivered > 0) return pose(spr_rozudev_showpizza);
    // He bakes before the scene takes hold of the player, so he is already busy while the players
    // arrive. The pizza changes hands only after the walk has brought player 1 within reach.
    play_scene({
        poses(spr_rozudev_makepizza),
        cutscene_rozudev_start,
        cutscene_wait(30),
        poses(spr_rozudev_showpizza),
        cutscene_wait(10),
        cutscene_move_player<obj_player1>(x - arm_length, walk_speed, near_enough),
        take_pizza,
        poses(spr_rozudev_givepizza),
        cutscene_rozudev_end,
    });
}

// Who comes back for the rest gets it without a word. In a scene he has no ear for the partner, or player 1
// would get up from it.
const OnTouch<obj_rozudev, obj_player> helps_himself([](obj_rozudev& cook, obj_player& player) {
    // send_out() and the end of the scolding set this state back, which makes him answer touches
    // again.
    if (cook.state != normal) return;
    if (cook.sprite_index != spr_rozudev_showpizza) return cook.listen_to(player);
    cook.pose(spr_rozudev_givepizza);
    cook.send_out();
    global.heattime = full_time;
});

}  // namespace

scene_entry cutscene_back_to_cook(Room kitchen) {
    constexpr double startled = -14, from_afar = 1000;
    // Packed into one step so that a longer scene can take it in. The failure is noted first: when
    // the kitchen is entered, the cook's room_start() reads it and scolds. The two frames of
    // waiting let the jump leave the floor, or the check for landing could pass before it began.
    return in_turn({
        [] {
            global.failcutscene = true;
            global.showgnomelist = false;
        },
        cutscene_set_player_actor(),
        cutscene_set_sprite<obj_player1>(spr_player_outofpizza1, pose_speed, 1),
        cutscene_set_vsp<obj_player1>(startled),
        cutscene_wait(2),
        cutscene_player_check_ground<obj_player1>(),
        [=] {
            const auto& player = player1();
            // Starts 1000 to the left, so at 10 a frame it needs about 100 frames to reach a
            // player who stands still. The scene doesn't wait for it.
            auto& taxi = instance_create<obj_taxi_cutscene>(player.x - from_afar, player.y);
            taxi.targetRoom = kitchen;
            taxi.targetDoor = "E";
            taxi.depth = -127;
        },
    });
}

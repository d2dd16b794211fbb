// A way by car. It is over when the taxi has left the picture, and another brings the players to the stop
// sign of the next room.

#include "game/progression/taxi.h"

#include "game/bosses/minibosses/satellite.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/level_objects/gadgets.h"
#include "game/player/coop.h"
#include "game/player/obj_player.h"
#include "game/player/reach.h"
#include "game/player/used_with_up.h"
#include "game/presentation/camera.h"
#include "game/progression/delivery.h"
#include "game/progression/fade.h"
#include "game/progression/sounds.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

const UsedWithUp taxi(kind_of<obj_taxi>, [](const obj_player& player) { return is_a<obj_player1>(player); });

constexpr double speed = 10;  // pixels a frame
constexpr int dust_pause = 40;
constexpr double wheels = 43;  // pixels below its middle

void drive(Instance& car, int& dust) {
    car.x += speed;
    // A cloud at frame 40, 80 and so on, which at 10 pixels a frame is one every 400 pixels.
    if (++dust % dust_pause == 0) create_particle(car.x, car.y + wheels, particle_stepcloud);
}

void let_out(obj_player& player, bool onto_mount) {
    // Set even for a player who fails the next check: obj_taxidud::step() reads playerid's
    // visibility as the sign that everyone is out.
    player.visible = true;
    if (!check_player_coop(player)) return;
    player.state = onto_mount && player.isrozudev ? ratmount : normal;
    player.cutscene = false;
    if (!is_a<obj_player1>(player)) return;
    scr_soundeffect(sfx_taxiarrives);
    instance_create<obj_genericpoofeffect>(player.x, player.y);
}

}  // namespace

void obj_taxi::room_start() {
    // A taxi belongs either to the escape or to the time before it, and goes if global.panic says
    // the other.
    if (escape != global.panic) instance_destroy(*this);
}

void obj_taxi::step() {
    take_letter();
    if (sprite_index != spr_taximove) return;
    drive(*this, dust);
    if (!bbox_in_camera(*this, view())) send_players();
}

void obj_taxi::board(obj_player& player) {
    // Only obj_player1 can start the ride, but drive_off() then takes along everyone whom
    // check_player_coop accepts.
    if (!is_a<obj_player1>(player) || !can_turn_to_door(player) || !is_open() ||
        instance_exists<obj_noisesatellite>())
        return;
    drive_off();
}

void obj_taxi::drive_off() {
    instance_create<obj_genericpoofeffect>(x, y);
    with<obj_player>([](obj_player& each) {
        if (!check_player_coop(each)) return;
        each.sprite_index = each.spr_idle;
        each.hsp = each.vsp = 0;
        // Written in full because this file has a constant named taxi, too.
        each.state = actor_state::taxi;
        hide(each);
        each.cutscene = true;
        scr_soundeffect(sfx_taxidoor);
    });
    // This is what sets the car in motion: until the sprite is spr_taximove, step() does no more
    // than take_letter().
    sprite_index = spr_taximove;
}

const OnTouch<obj_taxi, obj_player> boarded([](obj_taxi& self, obj_player& player) { self.board(player); });

void obj_taxi::send_players() {
    if (!is_open()) return;
    remember_room();
    if (auto* camera = first<obj_camera>()) camera->chargecamera = 0;
    set_target();
    with<obj_player>([](obj_player& player) { player.image_index = player.mach2 = 0; });
    bring_partner(player1());
    scr_soundeffect(sfx_taxileaves);
    darken();
}

void obj_taxidud::step() {
    drive(*this, dust);
    if (!playerid) return instance_destroy(*this);
    // They are out already, so the empty car just drives on until it has left the picture.
    if (playerid->visible) {
        if (!bbox_in_camera(*this, view())) instance_destroy(*this);
        return;
    }
    // Until the car touches a checkpoint or a stop sign, the players stay hidden. If it touches
    // both, the checkpoint decides: the delivery's health is set, and a player with isrozudev gets
    // out on foot instead of mounted.
    const bool delivers = touches<obj_checkpoint>(*this);
    if (!delivers && !touches<obj_stopsign>(*this)) return;
    if (delivers) {
        global.hp = delivery_hp;
        global.failcutscene = false;
    }
    with<obj_player>([&](obj_player& player) { let_out(player, !delivers); });
}

/*
 * Runs an opponent that lies on the ground, can be knocked over and grabbed, and ends in a victory
 * pose. The constructor puts it in stun; a player in grabdash then either knocks it over or, if it
 * lies there already, grabs it. Its destruction scatters effects and creates a Victory, which
 * holds the players within reach in bossintro until its alarm rings or the room ends.
 */
#include "game/bosses/minibosses/satellite.h"

#include "game/common/sound.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/framework/contact_box.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/sounds.h"
#include "game/player/coop.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/progression/fade.h"

using enum actor_state;

namespace {

constexpr double lies_for = 100, slap_pause = 30;
constexpr double flung = 3;  // times as fast
constexpr int pose_frames = 150;
constexpr Point podium{608, 498};

// Everybody poses there, whoever won.
struct Victory : Marker {
    OBJECT(Victory, Marker)
    void create() override {
        alarm[0] = pose_frames;
        with<obj_player>([](obj_player& player) {
            if (!is_within_reach(player)) return;
            player.x = podium.x;
            player.y = podium.y;
            player.hsp = player.vsp = 0;
            player.state = bossintro;
            show(player, spr_player_levelcomplete);
            // Everybody has been put on the same point, so the partner needs room afterwards.
            lift_out_of_wall(player);
            make_room_for_partner(player);
        });
    }
    void alarm_rings(int) override { instance_destroy(*this); }
    void room_end() override { instance_destroy(*this); }
    void destroyed() override {
        with<obj_player>([](obj_player& player) {
            // Who has left the pose for another state meanwhile keeps that state.
            if (player.state == bossintro) player.state = normal;
        });
    }
};

}  // namespace

obj_noisesatellite::obj_noisesatellite() {
    wear({.walk = spr_noisesatellite, .stun = spr_noisesatellitestun, .dead = spr_noisesatellitedead});
    state = stun;
    movespeed = 0;
    stunned = lies_for;
    sees_stars = false;
}

// Only a taunt gets it up.
void obj_noisesatellite::look_for_trouble() { stunned = lies_for; }

// Once it is up, it takes a slap to lay it low before anybody can pick it up.
void obj_noisesatellite::meet(obj_player& player) {
    if (player.state != grabdash) return parent::meet(player);
    if (state != stun) {
        scr_soundeffect(sfx_hitenemy);
        instance_create<obj_spikehurteffect>(x, y);
        instance_create<obj_bumpeffect>(x, y);
        face(*this, player);
        // It has just turned to the player, so -3 times its own direction throws it away from him.
        knock_over(lies_for, -3 * image_xscale, -5);
        // Holds off the grab below, or the slap that knocks it over could pick it up on the next
        // contact.
        stuntouchbuffer = slap_pause;
        flash = 1;
    } else if (stuntouchbuffer <= 0) {
        grab_enemy(player, *this);
    }
}

void obj_noisesatellite::leave_body() {
    parent::leave_body();
    if (!shot) return;
    // Comes after the parent's part, so that a body left there is included. It reaches every
    // obj_sausageman_dead present; an hsp of 4 becomes 12.
    with<obj_sausageman_dead>([](obj_sausageman_dead& body) {
        body.hsp *= flung;
        body.vsp *= flung;
    });
}

void obj_noisesatellite::destroyed() {
    fall_apart();
    for (int star = 0; star < 3; ++star) instance_create<obj_slapstar>(x, y);
    instance_create<obj_bossdefeatflash>(x, y);
    instance_create<Victory>(x, y);
}

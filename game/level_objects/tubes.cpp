#include "game/level_objects/tubes.h"

#include <cmath>

#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/level_objects/sounds.h"
#include "game/player/memory.h"
#include "game/player/moves.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

using enum actor_state;

namespace {

// From the corner where a piece was placed
constexpr double spot_across = 32, spot_down = 14;  // to where a player fits in
constexpr double middle = 32;

constexpr double pull_speed = 4, lift = -4;  // to that spot
constexpr double travel_speed = 15;

constexpr double mouth_speed = 0.5;  // of its animation
constexpr int lets_out_at = 6, shoots_at = 11;
constexpr double run_speed = 14, fall_speed = 10, jump_speed = -10;
constexpr int way_out = 128;  // pixels, at most

bool fits_in(obj_player& player, Point spot) {
    player.state = tube;
    player.hsp = player.vsp = player.movespeed = player.tube_vsp = 0;
    player.x = Approach(player.x, spot.x, pull_speed);
    player.y = Approach(player.y, spot.y, pull_speed);
    return std::floor(player.x) == std::floor(spot.x) && std::floor(player.y) == std::floor(spot.y);
}

Memory<Ref<Instance>> tube_id;  // which let it go last

void shoot_off(obj_player& player, const Instance& from, double hsp, double vsp) {
    player.state = tube;
    tube_id[player] = from;
    player.hsp = hsp * travel_speed;
    player.vsp = player.tube_vsp = vsp * travel_speed;
}

bool is_drawn_in(const obj_player& player) {
    const auto* entrance = instance_place<obj_tubeenter>(player, player.x, player.y);
    return entrance && !entrance->has_shot_off(player);
}

void splash(const obj_player& player) {
    for (int drop = 0; drop < 6; ++drop) create_debris(player.x, player.y, spr_waterdrop);
}

}  // namespace

// Taking a player in

bool obj_tubeexitmach::takes(const obj_player& player) const { return player.state == tube; }
bool obj_tubeenter::takes(const obj_player& player) const {
    return player.state == tube || is_within_reach(player);
}

void obj_tubeexitmach::take_in(obj_player& player) {
    if (is_any(player.state, hurt, climbwall) || !takes(player)) return;
    const Point spot{xstart + spot_across * image_xscale, ystart + spot_down * image_yscale};
    if (state != normal) {
        // Whoever comes right behind his partner waits for his turn, or he would fly on, out of the room.
        if (player.state == tube && playerid.get() != &player) fits_in(player, spot);
        return;
    }
    if (player.state != tube) splash(player);
    const bool ready = fits_in(player, spot);
    if (player.y > spot.y + middle) player.tube_vsp = lift;  // from far below, twice as fast
    if (!ready) return;

    rumble(player, 0.8, 0.65);
    player.x = spot.x;
    player.y = spot.y;
    playerid = player;
    state = tube;
    image_index = 0;
    image_speed = mouth_speed;
    scr_soundeffect(sfx_tubepull);
    scr_soundeffect(is_a<obj_tubeenter>(*this) ? sfx_tubeenter : sfx_tubeexit);
}

const OnTouch<obj_tubeexitmach, obj_player> draw_in([](obj_tubeexitmach& mouth, obj_player& player) {
    mouth.take_in(player);
});

const OnTouch<obj_tuberight, obj_player> turn_traveller([](obj_tuberight& junction, obj_player& player) {
    // Whoever walks against an exit from outside would be drawn to and fro between the two for ever.
    const bool can_get_in = is_within_reach(player) && !touches<obj_tubeexitmach>(player);
    // The same goes for whoever comes from beside or below an entrance that stands right before a junction.
    if (tube_id[player] == Ref<Instance>(junction) || player.state == hurt || is_drawn_in(player) ||
        (player.state != tube && !can_get_in))
        return;
    if (!fits_in(player, {junction.x + spot_across * junction.image_xscale,
                          junction.y + spot_down * junction.image_yscale}))
        return;
    rumble(player, 0.8, 0.65);
    shoot_off(player, junction, junction.hsp, junction.vsp);
    scr_soundeffect(sfx_tube1, sfx_tube2, sfx_tube3, sfx_tube4);
});

// The entrance

void obj_tubeenter::settings(Settings& with) {
    parent::settings(with);
    with.field("hsp", hsp);
    with.field("vsp", vsp);
}

bool obj_tubeenter::has_shot_off(const obj_player& player) const { return shot && playerid.get() == &player; }

void obj_tubeenter::step() {
    obj_player* player = playerid.get();
    if (!player || player->state == climbwall) return;
    if (player->state == tube && !shot) {
        player->hsp = player->vsp = 0;
        if (image_index >= shoots_at) {
            shot = true;
            shoot_off(*player, *this, hsp, vsp);
        }
    }
    if (!overlap(player->bbox(), bbox())) be_free_again();
}

void obj_tubeenter::be_free_again() {
    parent::be_free_again();
    shot = false;
}

// The exits

void obj_tubeexitmach::step() {
    obj_player* player = playerid.get();
    if (!player) return;
    if (image_index >= lets_out_at) {
        player->visible = true;
        rumble(*player, 1, 0.9);
        let_out(*player);
        push_out_of_wall(*player);  // the tall would stick in a low ceiling
    }
    // Whoever then rests right below it keeps nobody in the tube.
    const bool came_out = player->state != tube && image_speed == 0;
    if (overlap(player->bbox(), bbox()) && !came_out) return;
    if (is_exactly<obj_tubeexitmach>(*this))
        splash(*player);
    else
        rumble(*player, 1, 0.65);
    be_free_again();
}

void obj_tubeexitmach::be_free_again() {
    playerid = {};
    state = normal;
}

void obj_tubeexitmach::let_out(obj_player& player) {
    show(player, player.spr_dashpadmach);
    player.vsp = 0;
    instance_create<obj_jumpdust>(player.x, player.y);
    player.xscale = sign(image_xscale);
    for (int left = way_out; left > 0 && overlap(player.bbox(), bbox()); --left) player.x += player.xscale;
    player.state = mach3;
    player.movespeed = run_speed;
}

void obj_tubeexitdownexit::let_out(obj_player& player) {
    player.state = bodyslam;
    player.vsp = fall_speed;
    player.sprite_index = player.spr_rockethitwall;
    lift_out_of_wall(player);
}

void obj_tubeexitSjump::let_out(obj_player& player) {
    player.sprite_index = player.spr_superspringplayer;
    player.state = sjump;
    player.vsp = jump_speed;
    lift_out_of_wall(player);
}

// How a mouth looks

double obj_tubeenter::direction() const {
    // What else a room lets players in by stands upright.
    return sprite_index == spr_tubeenter ? point_direction(0, 0, -hsp, -vsp) : 0;
}

void obj_tubeexitmach::room_start() {
    x += middle * image_xscale;
    y += middle * image_yscale;
}

void obj_tubeexitmach::end_step() {
    if (image_speed == 0 || !on_last_frame()) return;
    image_speed = 0;
    image_index = 0;
}

void obj_tubeexitmach::draw() {
    draw::sprite(sprite_index, image_index, x, y, {image_xscale, image_yscale, direction()});
}

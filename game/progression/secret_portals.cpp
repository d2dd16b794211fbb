/*
 * Swallows players at a portal, sends them through a fade to a secret room or back, and lets them
 * out at the other end. touch() gathers players, swallow() shrinks them from step() until the
 * closing animation ends, and send_players() sets their target with door "S" and starts the fade.
 * Back in the first room, room_start() knows the portal by secretportalID and puts an
 * obj_secretportalstart in its place, which holds the players, drops them out and lets them grow.
 * The memories kept per player outlast the change of room, and saveroom tells which portals were
 * used.
 */
#include "game/progression/secret_portals.h"

#include <algorithm>
#include <cmath>

#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/enemies/roster/monsters.h"
#include "game/player/coop.h"
#include "game/player/followers.h"
#include "game/player/memory.h"
#include "game/player/obj_player.h"
#include "game/player/reach.h"
#include "game/presentation/music.h"
#include "game/progression/escape.h"
#include "game/progression/fade.h"
#include "game/progression/sounds.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

using enum Character;
using enum actor_state;

namespace {

constexpr double portal_speed = 0.35;  // of its animations
// From full size 1 to nothing takes 1 / 0.05 = 20 frames, and growing back takes as many.
constexpr double swallowing = 0.05;    // of a player's size, a frame
constexpr double held_above = 30, drops_from = 10;
constexpr double drop_speed = -5, heavy_drop_speed = -7;

void show(Instance& portal, Sprite sprite) {
    portal.sprite_index = sprite;
    portal.image_index = 0;
    portal.image_speed = portal_speed;
}

void stay_on_last_frame(Instance& portal) {
    portal.image_index = portal.image_number() - 1;
    portal.image_speed = 0;
}

Memory<Ref<Instance>> secretportalID;  // through which each of them went
// Both are written on the way in. secret_room tells left_by_a_door whether a player is still
// inside, came_from gives way_back the room to return to.
Memory<Room> came_from, secret_room;

// They come through a portal as they are.
bool keeps_state(const obj_player& player) {
    return player.isrozudev || is_any(player.state, knightpep, knightpepslopes, knightpepbump);
}

// The next room takes the level's music up again.
void end_secret_music(obj_music& music) {
    music.secretend = true;
    music.secret = false;
}

// Not before the fade: a partner may yet take whom the portal has swallowed out by another way.
void switch_music() {
    auto* music = first<obj_music>();
    if (!music) return;
    if (music->secret) return end_secret_music(*music);
    music->secret = true;
    music->secretend = false;
}

// Who was arrested in the secret room was last in that same room. Who began there, as whoever draws it does,
// comes back to it.
Room way_back(const obj_player& player) {
    // In from room A to secret room B, lastroom is A and is returned. After an arrest in B,
    // lastroom is B itself, and came_from still gives A. With neither known, the player stays in
    // the current room.
    const Room last = player.journey.lastroom;
    if (last == room::current() && came_from[player]) return came_from[player];
    return last ? last : room::current();
}

// A few secrets have a door as well. Who leaves by it hasn't been through, and the portal takes him in again.
const room::Code left_by_a_door([] {
    with<obj_player>([](const obj_player& player) {
        Ref<Instance>& portal = secretportalID[player];
        if (portal.names_nobody() || player.journey.targetDoor == "S" ||
            room::current() == secret_room[player])
            return;
        // Out of saveroom, or room_start() would close the portal as a used one and touch() would
        // refuse the player.
        std::erase(global.saveroom, portal.id());
        portal = {};
        if (auto* music = first<obj_music>(); music && music->secret) end_secret_music(*music);
    });
});

}  // namespace

void obj_secretportal::settings(Settings& with) {
    parent::settings(with);
    with.field("trigger", trigger);
    with.field("secret", secret);
    with.field("active", active);
}

void obj_secretportal::room_start() {
    bool back = false;
    with<obj_player>([&](const obj_player& player) {
        back |= check_player_coop(player) && secretportalID[player] == Ref<Instance>(*this) &&
                player.journey.targetDoor == "S";
    });
    // Has to come before the look into saveroom: send_players() put this portal there on the way
    // in, so it would close instead of letting anyone out.
    if (back) return let_players_out();
    if (remembers(global.saveroom, *this))
        close(false);
    else if (!active)
        close(true);
}

void obj_secretportal::let_players_out() {
    with<obj_player>([&](obj_player& player) {
        secretportalID[player] = {};  // another start of this room is no other secret
        if (!check_player_coop(player) || player.journey.targetDoor != "S") return;
        player.x = player.journey.roomstartx = x;
        player.y = player.journey.roomstarty = y;
    });
    with<obj_pizzaface>([&](obj_pizzaface& chaser) {
        chaser.x = double(x);
        chaser.y = double(y);
    });
    // The secret counts on the return, not on the way in, and once however many players come back,
    // as this stands outside the loops.
    ++global.secretfound;
    auto& out = instance_create<obj_secretportalstart>(x, y);
    out.depth = std::min<double>(out.depth, depth);  // some stand before a picture that would cover it
    instance_destroy(*this);
}

// active has to go as well as the sprite: step() opens a portal again that is active and shows the
// closing sprite.
void obj_secretportal::close(bool at_once) {
    active = false;
    show(*this, spr_secretportal_close);
    if (at_once) stay_on_last_frame(*this);
}

void obj_secretportal::step() {
    // Comes first because touch() shows the closing sprite and leaves active set, which the next
    // line would take for a portal that is to open.
    if (touched) return swallow();
    // Setting active is all that secret_open_portal does. The opening starts here, and touch()
    // takes nobody in until that animation is over.
    if (active && sprite_index == spr_secretportal_close) show(*this, spr_secretportal_open);
    if (!on_last_frame()) return;
    if (sprite_index == spr_secretportal_open)
        show(*this, spr_secretportal_idle);
    else if (sprite_index == spr_secretportal_close)
        stay_on_last_frame(*this);
}

void obj_secretportal::touch(obj_player& player) {
    with<obj_superslameffect>(instance_destroy);
    if (!active || sprite_index == spr_secretportal_open || instance_exists<obj_jumpscare>() ||
        remembers(global.saveroom, *this))
        return;
    // A second player may still join while the portal closes on the first. For him, neither the
    // animation nor the sound starts again.
    if (sprite_index != spr_secretportal_close) {
        show(*this, spr_secretportal_close);
        scr_soundeffect_randompitch(sfx_secretportal, 0.8, 1.2);
    }
    touched = true;
    // A touch can come again while the player is held here. Were he in the list twice, he would
    // shrink by 0.1 a frame instead of 0.05.
    if (std::ranges::find(swallowed, Ref<obj_player>(player)) == swallowed.end()) swallowed.push_back(player);
    player.x = double(x);
    player.y = y - held_above;
    player.hsp = player.vsp = 0;
    player.cutscene = true;
}

const OnTouch<obj_secretportal, obj_player> portal_touched([](obj_secretportal& self, obj_player& player) {
    self.touch(player);
});

void obj_secretportal::swallow() {
    for (const auto& player : swallowed) {
        player->x = double(x);
        player->y = double(y);
        player->hsp = player->vsp = player->fallinganimation = 0;
        player->scale_xs = Approach(player->scale_xs, 0, swallowing);
        player->scale_ys = Approach(player->scale_ys, 0, swallowing);
        // And lets go: what it carries would hover over the closed portal.
        if (is_any(player->state, mach2, mach3, grab, piledriver)) player->state = normal;
    }
    if (!on_last_frame()) return;
    stay_on_last_frame(*this);
    // While another fade or the end of the room is under way, this is tried again the next frame.
    // The fade that send_players() creates also keeps it from being called a second time.
    if (!instance_exists<obj_fadeout>() && !room_ends()) send_players();
}

void obj_secretportal::send_players() {
    // Takes along players that the portal hasn't swallowed, too, so that nobody is left behind in
    // the old room.
    with<obj_player>([&](obj_player& player) {
        // Keeps the last door that wasn't a portal: on the way back targetDoor is "S" already, and
        // must not replace it.
        if (player.journey.targetDoor != "S") player.journey.lastTargetDoor = player.journey.targetDoor;
        player.journey.targetDoor = "S";
        if (secret) {
            player.journey.targetRoom = way_back(player);
        } else {
            player.journey.lastroom = came_from[player] = room::current();
            player.journey.targetRoom = secret_room[player] = targetRoom ? targetRoom : room::current();
            secretportalID[player] = *this;
        }
    });
    // Only the way in is marked as used. From here on touch() refuses everyone, and later visits
    // find the portal closed.
    if (!secret) ds_list_add_unique(global.saveroom, id());
    switch_music();
    instance_create<obj_fadeout>(x, y).roomreset = true;
}

void leave_secret_room(double x, double y) {
    if (instance_exists<obj_fadeout>()) return;
    with<obj_player>([](obj_player& player) {
        player.journey.targetRoom = way_back(player);
        player.journey.targetDoor = "S";
    });
    // Not switch_music(), which toggles: if the secret music weren't playing, it would start here.
    if (auto* music = first<obj_music>(); music && music->secret) end_secret_music(*music);
    instance_create<obj_fadeout>(x, y).roomreset = true;
}

// The way out of a portal

void obj_secretportalstart::step() {
    const auto each_player = [&](void (obj_secretportalstart::*act)(obj_player&)) {
        with<obj_player>([&](obj_player& player) {
            if (check_player_coop(player)) (this->*act)(player);
        });
    };
    // The sprite is the state: opening holds the players, idle lets them grow and then waits 80
    // frames, closing ends with the object's destruction.
    if (sprite_index == spr_secretportal_spawnopen) {
        end_travel();
        each_player(&obj_secretportalstart::hold);
        with<obj_followcharacter>([this](obj_followcharacter& follower) {  // or it would wait elsewhere
            follower.x = double(x);
            follower.y = double(y);
        });
        if (!on_last_frame()) return;
        scr_soundeffect_randompitch(sfx_secretportalspawn, 0.8, 1.2);
        show(*this, spr_secretportal_spawnidle);
        each_player(&obj_secretportalstart::drop_out);
    } else if (sprite_index == spr_secretportal_spawnidle) {
        if (!drop)
            each_player(&obj_secretportalstart::let_grow);
        else if (--waitbuffer <= 0)
            show(*this, spr_secretportal_spawnclose);
    } else if (on_last_frame()) {
        instance_destroy(*this);
    }
}

// Runs every frame of the opening, so nobody can move off meanwhile. Size 0 is where let_grow()
// starts from.
void obj_secretportalstart::hold(obj_player& player) {
    player.x = player.journey.roomstartx = x;
    player.y = player.journey.roomstarty = y;
    player.hsp = player.vsp = 0;
    player.cutscene = true;
    player.scale_xs = player.scale_ys = 0;
    if (!keeps_state(player)) player.state = normal;
    hide(player);
}

void obj_secretportalstart::drop_out(obj_player& player) {
    if (keeps_state(player)) return;
    player.visible = true;
    player.cutscene = false;
    player.sprite_index = player.spr_bodyslamstart;
    player.image_index = 0;
    player.state = freefallprep;
    player.vsp = is_any(player.character, P, N, Q, V, W) ? drop_speed : heavy_drop_speed;
}

void obj_secretportalstart::let_grow(obj_player& player) {
    player.x = double(x);
    player.y = y - drops_from;
    make_room_for_partner(player);
    player.visible = true;
    player.hsp = 0;
    player.vsp = 10;
    player.fallinganimation = 0;
    player.scale_xs = Approach(player.scale_xs, 1, swallowing);
    player.scale_ys = Approach(player.scale_ys, 1, swallowing);
    // One player at full size is enough, and |= keeps the next one in the loop from clearing it.
    // After that nobody is held in place any more.
    drop |= player.scale_xs == 1;
}

// Ghosts

void scr_ghostcollectible(const Instance& collectible) {
    // Outside a secret room there is no obj_ghostcollectibles, and the call does nothing. xstart
    // and ystart are where the collectible began, even if it has moved since.
    if (auto* ghosts = first<obj_ghostcollectibles>())
        ghosts->collectiblelist.push_back({.x = collectible.xstart,
                                           .y = collectible.ystart,
                                           .sprite = collectible.sprite_index,
                                           .frame_speed = collectible.image_speed});
}

void obj_ghostcollectibles::step() {
    // fmod keeps the fraction when the animation starts over: frame 11.8 of 12 with speed 0.35
    // goes on at 0.15.
    for (Ghost& ghost : collectiblelist)
        ghost.frame = std::fmod(ghost.frame + ghost.frame_speed, frame_count(ghost.sprite));
}

void obj_ghostcollectibles::draw() {
    for (const Ghost& ghost : collectiblelist)
        draw::sprite(ghost.sprite, ghost.frame, ghost.x, ghost.y, {.alpha = ghost.alpha});
}

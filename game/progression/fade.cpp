// Changing rooms. What was written on the players before decides where they go and how they look when the
// light comes back: this is the middle of every way from room to room.

#include "game/progression/fade.h"

#include "game/common/global.h"
#include "game/common/looks.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/hub/gates.h"
#include "game/level_objects/gadgets.h"
#include "game/player/coop.h"
#include "game/player/obj_player.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/progression/doors.h"
#include "game/progression/level_end.h"
#include "game/progression/sounds.h"
#include "game/progression/taxi.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/game.h"

using enum actor_state;

namespace {

constexpr double fade_speed = 0.1;  // of its alpha, a frame

constexpr double taxi_comes_from = -480;  // pixels from where it stops
constexpr double above_checkpoint = -50;

constexpr double title_speed = 6, title_fall = 5, title_place = 50;

constexpr double door_gain = 0.7;

void cover_picture(Color color, double alpha) {
    const View& shown = view();
    draw::rectangle(shown.x, shown.y, shown.x + shown.width, shown.y + shown.height, color, alpha);
}

// In the dark

bool stands_at_golden_door() {
    bool any = false;
    with<obj_player>([&](const obj_player& player) { any |= touches<obj_goldendoor>(player); });
    return any;
}

// Runs once per fade, at full darkness. A golden door comes first and restarts the game, whatever
// targetRoom says. A target equal to the current room changes nothing unless anew is set, and
// ejected players don't get their control back here then.
void change_room(const obj_player& leader, bool anew) {
    if (stands_at_golden_door()) return game::restart();
    if (room::current() == leader.journey.targetRoom && !anew) return;
    room::go_to(leader.journey.targetRoom);
    with<obj_player>([](obj_player& player) {
        if (player.state == ejected) let_steer(player);
    });
}

// While the light comes back, whoever went through something comes out of it.

bool is_in_box(const obj_player& player) {
    // The door state alone would also match is_in_door, so the two box sprites are what tell a box
    // from a door.
    return player.state == door &&
           is_any(player.sprite_index, player.spr_downpizzabox, player.spr_uppizzabox);
}

// A pose of victory may also be part of a scene, which ends it itself.
bool is_in_door(const obj_player& player) {
    return player.state == door ||
           (player.state == victory && (player.sprite_index == player.spr_victory ||
                                        touches<obj_door>(player) || touches<obj_startgate>(player)));
}

// Called on every step of the lighting, but it acts once per passage, since both branches leave
// the states it looks for. The box is asked first, because is_in_door accepts the door state too
// and would give a boxed player the door's way out.
void come_out(obj_player& player) {
    if (is_in_box(player)) {
        player.state = crouchjump;
    } else if (is_in_door(player)) {
        player.state = comingoutdoor;
        player.image_index = 0;
    }
}

// In the new room

void fall_into_title(obj_player& player) {
    player.sprite_index = player.spr_machfreefall;
    player.state = taunting;
    player.movespeed = title_speed;
    player.vsp = title_fall;
    player.xscale = 1;
    player.journey.player_x = player.journey.player_y = title_place;
}

void arrive_by_taxi(obj_player& player) {
    // The taxi starts 480 pixels to the left of its stop and carries a reference to the player: a
    // stop at x 1000 gets a taxi at x 520.
    const auto bring = [&](const Instance& stop, double dy) {
        instance_create<obj_taxidud>(stop.x + taxi_comes_from, stop.y + dy).playerid = player;
    };
    const Instance* stop = first<obj_stopsign>();
    // During a delivery only a checkpoint counts, even if the room has a stop sign, so stop may
    // become null again here.
    if (global.pizzadelivery) stop = first<obj_checkpoint>();
    if (!stop)  // no taxi can let them out, so they stand at their door
        return with<obj_player>([](obj_player& each) {
            if (each.state == taxi) let_steer(each);
        });
    bring(*stop, global.pizzadelivery ? above_checkpoint : 0);
    if (!global.pizzadelivery) return;
    // Both players are put 50 pixels above the checkpoint, the height at which the taxi comes in.
    with<obj_player>([&](obj_player& each) {
        each.x = double(stop->x);
        each.y = stop->y + above_checkpoint;
    });
}

}  // namespace

obj_fadeout::obj_fadeout() {
    // It has to outlive the room it darkens: room_start and the lighting half of step run in the
    // next one.
    persistent = true;
    depth = before_everything;
}

void obj_fadeout::room_start() {
    obj_player1& leader = player1();
    if (room::current() == Titlescreen && leader.state == titlescreen) fall_into_title(leader);
    if (leader.state == taxi) arrive_by_taxi(leader);
    // The return only skips this one player. Whoever comes by police car gets control back and is
    // always moved apart from the partner; others are moved only if side_by_side is set.
    with<obj_player>([this](obj_player& player) {
        if (player.state == policecar)
            let_steer(player);
        else if (!side_by_side)
            return;
        make_room_for_partner(player);
    });
}

void obj_fadeout::step() {
    const obj_player1& leader = player1();
    if (!fadein) prepare_scenery(leader.journey.targetRoom);
    // Ten additions of 0.1 end just below 1, so the eleventh step reaches about 1.1 and the
    // twelfth changes the room. The same step already subtracts 0.1, which brings alpha back under
    // the limit and keeps change_room from running twice.
    if (fadealpha > 1) {
        fadein = true;
        change_room(leader, roomreset);
    }
    fadealpha += fadein ? -fade_speed : fade_speed;
    if (fadein) with<obj_player>(come_out);
    if (fadein && fadealpha < 0) instance_destroy(*this);
}

// A fade counts only while it darkens. Once fadein is set the change has been asked for, and
// room::changing() answers for the rest. The fade at a level's end counts everywhere but in the
// rank room.
bool room_ends() {
    const obj_fadeout* fade = first<obj_fadeout>();
    return room::changing() || (fade && !fade->fadein) ||
           (instance_exists<obj_endlevelfade>() && room::current() != rank_room);
}

void obj_fadeout::draw() { cover_picture(c_black, fadealpha); }

// frames must be positive: it is the divisor in draw, and step ends the flash when the count
// reaches exactly 0. With 10 frames the alpha goes 0.9, 0.8 and so on.
obj_flash::obj_flash(int frames) : frames_(frames), left_(frames) { depth = before_everything; }

void obj_flash::step() {
    if (--left_ == 0) instance_destroy(*this);
}

void obj_flash::draw() { cover_picture(c_white, double(left_) / frames_); }

DoorIris::DoorIris(double scale, double growth, double last_scale, bool stays)
    : growth_(growth), last_scale_(last_scale), stays_(stays) {
    drawn_as(*this, spr_doortransition, before_everything);
    image_blend = c_black;
    image_xscale = image_yscale = scale;
}

void DoorIris::step() {
    // The comparison is exact, so growth must lead from the first scale onto last_scale without
    // rounding. From 0 by 0.5 to 51 takes 102 steps, from 60 by -1 to 0 takes 60. A shape that
    // stays stops growing here.
    if (image_xscale == last_scale_) return;
    image_xscale = image_yscale = image_xscale + growth_;
    if (image_xscale == last_scale_ && !stays_) instance_destroy(*this);
}

void obj_doortransition::create() {
    audio::set_gain(sfx_door, door_gain);
    // Several of these at once, or a door already heard, don't start the sound a second time.
    if (!audio::playing(sfx_door)) scr_soundeffect(sfx_door);
}

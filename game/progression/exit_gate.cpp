/*
 * Runs the gate through which players enter and leave a level. step shuts it behind whoever comes
 * out, opens it in the escape and lets players near it finish the level. A gate with drop set is
 * first brought down by a hand, with dropstate going from normal through hook, grabbed and fall to
 * idle, and lets nobody leave before idle. global.saveroom remembers that it has shut and
 * global.baddieroom that it was brought down; room_start restores both.
 */
#include "game/progression/exit_gate.h"

#include <algorithm>
#include <cmath>

#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effects.h"
#include "game/effects/shake.h"
#include "game/player/controllers.h"
#include "game/player/coop.h"
#include "game/player/obj_player.h"
#include "game/player/player_sounds.h"
#include "game/player/used_with_up.h"
#include "game/presentation/camera.h"
#include "game/presentation/panels.h"
#include "game/progression/doors.h"
#include "game/progression/fade.h"
#include "game/progression/level_end.h"
#include "game/progression/pickups.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/random.h"

using enum Character;
using enum actor_state;

namespace {

SPRITE(spr_gatehand_down);
SPRITE(spr_gatehand_hold);
SPRITE(spr_gatehand_release);
SPRITE(spr_gatehand_up);
SOUND(sfx_gateslam);

constexpr int shut_frame = 0, open_frame = 1;

constexpr double reach = 160;  // pixels to either side
constexpr int before_rank = 235;

// The hand, in pixels and pixels a frame
constexpr double sees_player = 300, trusts_player = 200;
constexpr double hand_speed = 6, lowering_speed = 3, fastest_fall = 20;
constexpr double hand_above = 128, lets_go_above = 100;

bool is_always_open() {
    const auto* gate = first<obj_exitgate>();
    return gate && gate->always_open;
}
bool lets_out() { return global.panic || global.varnchallenge || is_always_open(); }

const UsedWithUp exit_gate(kind_of<obj_exitgate>, [](const obj_player&) { return lets_out(); });

// With up held, a run at full speed has just become a super jump.
bool can_leave(const obj_player& player, const obj_exitgate& gate) {
    // step only asks that some player touches the gate; here each one is measured alone and must
    // be less than 160 pixels away sideways.
    return std::abs(player.x - gate.x) < reach && can_turn_to_door(player) && lets_out();
}

bool is_near(const Instance& gate, double distance) {
    return any_player([&](const obj_player& player) { return distance_to(player, gate) < distance; });
}

}  // namespace

obj_exitgate::obj_exitgate() {
    drawn_as(*this, spr_exitgate, 50, 0);
    image_index = open_frame;
}

void obj_exitgate::settings(Settings& with) {
    parent::settings(with);
    with.field("always_open", always_open);
    with.field("drop", drop);
    with.field("drop_y", drop_y);
}

void obj_exitgate::room_start() {
    if (remembers(global.saveroom, *this) && !global.panic) image_index = shut_frame;
    // A gate that the hand had already begun to bring is put straight at its landing place, ready
    // for use.
    if (!drop || !remembers(global.baddieroom, *this)) return;
    y = drop_y;
    dropstate = idle;
    hand_y = -100;
}

void obj_exitgate::step() {
    if (global.panic) image_index = open_frame;
    if (drop && global.panic) come_down();
    if (!touches<obj_player>(*this)) return;
    // Shutting changes image_index, so this happens once and not again in each later step.
    if (!global.panic && image_index == open_frame && !is_always_open()) shut_behind_players();
    if (!drop || dropstate == idle) let_players_leave();
}

// Coming out

void obj_exitgate::shut_behind_players() {
    bool out = false;
    with<obj_player>([&](const obj_player& player) {
        // Waits for the second to last frame of the coming out animation: with 10 frames that is
        // index 8.
        out |= player.state == comingoutdoor && std::floor(player.image_index) == player.image_number() - 2;
    });
    if (!out) return;
    scr_soundeffect(sfx_gateslam);
    if (auto* pads = first<obj_inputAssigner>())
        for (int player : {0, 1}) pads->setVibration(player, 1, 1, 0.9);
    with<obj_player>([](obj_player& player) {
        // Without co-op only player 1 is shown reacting to the slam.
        if (!is_a<obj_player1>(player) && !global.coop) return;
        player.journey.lastroom = room::current();
        player.sprite_index = player.spr_Timesup;
        player.image_index = 0;
    });
    camera_shake(10, 30);
    image_index = shut_frame;
    global.saveroom.push_back(id());
}

// Going home

void obj_exitgate::let_players_leave() {
    if (instance_exists<obj_fadeout>()) return;  // or it would let them out of its door again
    with<obj_player>([&](obj_player& player) {
        if (can_leave(player, *this)) finish_level(player);
    });
}

void obj_exitgate::finish_level(obj_player& player) {
    if (auto* clock = first<obj_timeattack>(); clock && global.timeattack) clock->stop = true;
    player.journey.targetDoor = "none";
    // Cancels this camera alarm, so it can't go off while the level is already ending.
    if (auto* camera = first<obj_camera>()) camera->alarm[obj_camera::miniboss_over] = -1;
    go_to_rank(player, before_rank);
    with<obj_player>([](obj_player& each) {
        each.state = door;
        each.sprite_index = each.spr_lookdoor;
    });
    player.image_index = 0;
    // Comes last, as lets_out reads both flags to decide whether anybody may leave.
    global.panic = global.varnchallenge = false;
}

// Coming down

void obj_exitgate::show_hand(Sprite sprite) {
    handsprite = sprite;
    handindex = 0;
}

void obj_exitgate::come_down() {
    handindex += 0.35;
    // The opened hand stays on its last frame instead of starting over: with 10 frames the index
    // stops at 9.
    if (handsprite == spr_gatehand_release) handindex = std::min(handindex, frame_count(handsprite) - 1.0);
    switch (dropstate) {
        case normal:
            if (!is_near(*this, sees_player)) break;
            // Starts 100 pixels above the top of the view, so the hand comes in from outside the
            // picture.
            hand_y = view().y - 100;
            show_hand(spr_gatehand_down);
            dropstate = hook;
            break;
        case hook:
            if (hand_y < y - hand_above) {
                hand_y += hand_speed;
                break;
            }
            show_hand(spr_gatehand_hold);
            dropstate = grabbed;
            break;
        case grabbed:
            lower();
            break;
        case actor_state::fall:
            fall();
            break;
        default:
            // Reached in idle: the empty hand keeps rising after the gate has landed.
            hand_y -= hand_speed;
    }
}

void obj_exitgate::lower() {
    depth = 80;
    // Lowers the gate to 100 pixels above its landing place, where it hangs until a player is
    // within 200. With drop_y at 500 it waits at 400. The comparison below can ask for the exact
    // value because Approach stops on its target.
    y = Approach(y, drop_y - lets_go_above, lowering_speed);
    hand_y = y - hand_above;
    if (y != drop_y - lets_go_above || !is_near(*this, trusts_player)) return;
    show_hand(spr_gatehand_release);
    vsp = 0;
    dropstate = actor_state::fall;
}

void obj_exitgate::fall() {
    // Speed grows by 0.5 a step up to 20. From 100 pixels up, 19 steps cover 95 and the 20th would
    // reach 105, so y is set back to drop_y on landing.
    if (vsp < fastest_fall) vsp += grav;
    y += vsp;
    if (y < drop_y) return;
    y = drop_y;
    depth = 50;
    scr_soundeffect(player1().character == W ? sfx_VIZUZ_wallimpact : sfx_gateslam);
    show_hand(spr_gatehand_up);
    camera_shake(5, 3);
    dropstate = idle;
}

void obj_exitgate::draw() {
    draw_self();
    // In normal no hand has been chosen yet, so there is nothing to draw.
    if (dropstate != normal) draw::sprite(handsprite, handindex, x, hand_y);
}

void obj_exitgate::room_end() {
    // Counts from the moment the hand appears, not only after the landing. Leaving halfway
    // therefore finds the gate in place on return.
    if (drop && global.panic && dropstate != normal) ds_list_add_unique(global.baddieroom, id());
}

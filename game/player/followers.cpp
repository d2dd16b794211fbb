/*
 * Keeps the line of characters that trail player 1. global.followerlist holds their order, and
 * from it each follower derives its pos and its leader, so a change to the list has to be followed
 * by a new look-up. Every frame a follower queues where its leader is and moves to an older entry
 * of that queue. Pickups feed the line: a touch creates the follower and notes the pickup in
 * global.saveroom.
 */
#include "game/player/followers.h"

#include <algorithm>
#include <cmath>

#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/utilities.h"
#include "game/player/obj_player.h"
#include "game/presentation/draw_controller.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

using enum actor_state;

namespace {

constexpr std::size_t values_a_step = 4;  // of the way that is queued; the lag counts them

// The first in the list gets pos 0 and no followid, which means that it trails the player; the one
// at pos 2 trails the one at pos 1. Who isn't listed gets -1 and trails the player, too.
void find_place(obj_followcharacter& follower) {
    const auto place = std::ranges::find(global.followerlist, Ref<Instance>(follower));
    const bool follows = place != global.followerlist.end();
    follower.pos = follows ? int(place - global.followerlist.begin()) : -1;
    follower.followid = follower.pos > 0 ? *std::prev(place) : Ref<Instance>();
}

}  // namespace

void following_character_calculate() { with<obj_followcharacter>(find_place); }

void following_add_to_front(obj_followcharacter& follower) {
    // Taken out first, so that one who is already in the line moves up and doesn't stand in it
    // twice.
    std::erase(global.followerlist, Ref<Instance>(follower));
    global.followerlist.insert(global.followerlist.begin(), follower);
    following_character_calculate();
}

bool is_between_levels() { return is_any(room::current(), rank_room, timesuproom); }

int following_count(Kind kind) {
    return int(std::ranges::count_if(global.followerlist, [&](const Ref<Instance>& follower) {
        return follower && follower->kind() == kind;
    }));
}

void obj_followcharacter::create() {
    dir = player1().xscale;
    ds_list_add_unique(global.followerlist, Ref<Instance>(*this));
    // Enough for itself alone: it joins at the end, so nobody else's place changes.
    find_place(*this);
}

void obj_followcharacter::room_start() {
    // The queued places belong to the room that was left; kept, they would drag it through the new
    // one.
    followqueue.clear();
    space = 0;
    const auto& leader = player1();
    x = leader.x;
    y = leader.y;
}

// Where its leader was some frames ago, and always behind the player's back
void obj_followcharacter::end_step() {
    auto& player = player1();
    if (lock) return;
    playerid = player;
    // space slides between -1 and 1 in steps of 0.2, so changing sides takes about 10 frames;
    // times xoffset that is up to 25 pixels. At ladders and doors it goes to 0, right onto the
    // leader's track. dir still holds last frame's facing here.
    if (is_any(player.state, ladder, door, comingoutdoor))
        space = Approach(space, 0, spaceaccel);
    else if (dir == -1 && space < maxspace)
        space += spaceaccel;
    else if (dir == 1 && space > -maxspace)
        space -= spaceaccel;
    dir = player.xscale;

    if (!followid) followid = {};
    const Instance& leader = followid ? *followid : player;
    const bool trembles = !followid && player.state == hitstop;  // nobody repeats that
    followqueue.push_back({(trembles ? player.hitX : leader.x) + round_even(xoffset * space),
                           trembles ? player.hitY : leader.y, leader.mask_index,
                           followid ? leader.image_xscale : player.xscale});
    // With LAG_STEPS at 20 the queue has to exceed 10 entries, so the eleventh releases the first:
    // it trails 10 frames behind. Until then it stays where it is.
    if (followqueue.size() * values_a_step > std::size_t(LAG_STEPS) * 2) {
        const Step step = followqueue.front();
        followqueue.pop_front();
        x = std::lerp(x, step.x, interp);
        y = std::lerp(y, step.y, interp);
        interp = std::min(1.0, interp + 0.01);
        mask_index = step.mask;
    }
    image_xscale = player.xscale * player.scale_xs;
    image_yscale = player.yscale * player.scale_ys;
}

void obj_followcharacter::draw() {
    if (is_between_levels()) return;  // nobody walks there, and it would stand in the player
    if (!player1().visible) return;   // it is in the tube, too
    draw::sprite(sprite_index, image_index, x, y + yoffset,
                 {image_xscale, image_yscale, image_angle, get_dark(image_blend, *this), image_alpha});
}

void obj_followcharacter::turn_after(double old_x) {
    const auto& player = player1();
    // If it hasn't moved while the player does, it keeps the way it faces.
    if (x != old_x)
        image_xscale = x < old_x ? -1 : 1;
    else if (player.hsp == 0)
        image_xscale = player.xscale;
}

// The others close up.
void obj_followcharacter::destroyed() {
    if (std::erase(global.followerlist, Ref<Instance>(*this)) > 0) following_character_calculate();
}

void obj_chickenfollow::end_step() {
    // Has to be read before the parent's step, which moves it.
    const double old_x = x;
    parent::end_step();
    sprite_index = x != old_x ? spr_chickenfollow_walk : spr_chickenfollow;
}

void FollowerPickup::room_start() {
    if (remembers(global.saveroom, *this)) instance_destroy(*this);
}

const OnTouch<FollowerPickup, obj_player> joined([](FollowerPickup& self, obj_player&) {
    // The id is noted before anything else happens, so a second touch, as by both players in one
    // frame, yields no second follower.
    if (remembers(global.saveroom, self)) return;
    global.saveroom.push_back(self.id());
    instance_create(self.x, self.y, self.content);
    instance_destroy(self);
});

/*
 * Lets players find treasures in levels and in the hub, and shows the collection on the rank
 * screen. A finder is put into the gottreasure state and an alarm releases him; the treasure
 * watches that state and destroys itself once it has ended, for whatever reason. Treasures in
 * levels pay points and are remembered for the room, while those in the hub depend on story flags.
 * The viewer waits unseen until the rank room, then lets the new treasure fly from the player to
 * its place among the saved ones.
 */
#include "game/progression/treasures.h"

#include <array>
#include <cmath>

#include "game/combat/hit_stop.h"
#include "game/common/global.h"
#include "game/common/level_facts.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/player/obj_player.h"
#include "game/player/reach.h"
#include "game/progression/pickups.h"
#include "game/progression/save/save_system.h"
#include "game/progression/sounds.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

using enum Character;
using enum actor_state;

namespace {

constexpr int pose_frames = 150;
constexpr double points_for_treasure = 3000;
constexpr double over_head = 35, hand_aside = 18;  // pixels

constexpr int shelf_columns = 10;
// The order fixes each level's place on the shelf, and the names are also the keys under which the
// save slot is read.
constexpr std::string_view shelf[] = {
    "entrance", "medieval", "ruin",    "dungeon", "desert",    "graveyard", "farm",
    "space",    "beach",    "forest",  "pinball", "minigolf",  "street",    "sewer",
    "factory",  "freezer",  "chateau", "mansion", "kidsparty", "war",
};
constexpr double shelf_x = 160, shelf_y = 96, shelf_cell = 64;
constexpr int shown_before_flight = 235;
constexpr double flight_speed = 16;

void stop(obj_player& player) { player.hsp = player.vsp = 0; }

}  // namespace

// In a level

void obj_treasure::room_start() {
    if (global.timeattack || global.varnchallenge || remembers(global.saveroom, *this))
        return instance_destroy(*this);
    // The sprite holds one frame for each kind of treasure, so it must not animate.
    image_index = facts_of(room::current()).treasure;
    image_speed = 0;
}

void obj_treasure::step() {
    // 0 means that nobody has taken it yet. From then on it only waits for its holder to leave the
    // pose.
    if (player != 0) {
        if (!holder || current_move(*holder) != gottreasure) instance_destroy(*this);
        return;
    }
    with_met<obj_player>(*this, x, y, [&](obj_player& taker) {
        if (is_within_reach(taker)) take(taker);
    });
}

// Whoever else touches it in the same frame has found it, too, but only the first holds it up.
void obj_treasure::take(obj_player& taker) {
    taker.journey.treasure_room = room::current();
    stop(taker);
    global.combotime = full_time;
    ds_list_add_unique(global.saveroom, id());
    global.treasure = true;
    if (got) return;

    got = true;
    holder = taker;
    player = is_a<obj_player1>(taker) ? 1 : 2;
    taker.state = gottreasure;
    // The pose lasts 150 frames; while this alarm runs the points are still owed.
    alarm[0] = pose_frames;
    if (taker.character == W) say_as_w();
    scr_soundeffect(sfx_treasure);
    x = taker.x - hand_aside;
    y = taker.y - over_head;
    // The treasure sits 18 pixels to the left for the hand, and adding them again centres the rays
    // on the finder.
    auto& rays = instance_create<obj_treasureeffect>(x + hand_aside, y);
    effectid = rays;
    depth = rays.depth - 1;  // a room may have hidden it behind something
}

void obj_treasure::alarm_rings(int) {
    // With the state back to normal, the next step() finds the pose over and destroys the
    // treasure.
    if (holder) holder->state = normal;
    global.collect += points_for_treasure;
    show_points(x, y, points_for_treasure);
}

// A partner may leave the room, and take the finder along before he has had his points.
void obj_treasure::room_end() {
    if (alarm[0] > 0) global.collect += points_for_treasure;
}

void obj_treasure::destroyed() {
    // If the pose was broken off, the alarm is still running and the 3000 points are paid here.
    // After it has rung, or if nobody took the treasure, nothing is added.
    room_end();
    if (effectid) instance_destroy(*effectid);
}

// In the hub

obj_hubtreasure::obj_hubtreasure(Sprite sprite, const TreasureStory& story) : story(story) {
    drawn_as(*this, sprite, -6);
}

void obj_hubtreasure::create() {
    // An empty name sets no condition. Otherwise the story must have got this far and the level
    // must be beaten, both at once.
    const bool may_be_there =
        (story.after.empty() || story_flag(story.after)) && (story.level.empty() || is_beaten(story.level));
    // One that was found before doesn't come back.
    if (!may_be_there || (!story.found.empty() && story_flag(story.found))) instance_destroy(*this);
}

void obj_hubtreasure::step() {
    constexpr double reaches_down = 8;  // to Q, who is small
    if (!got)
        with_met<obj_player>(*this, x, y + reaches_down, [&](obj_player& taker) {
            // Asked again inside, since both players may touch it in the same frame and only the
            // first may take it.
            if (!got && taker.grounded) take(taker);
        });
    if (!got) return;
    if (!playerid || playerid->state != gottreasure) return instance_destroy(*this);
    // Done every frame, or the finder would slide or fall out from under the treasure.
    stop(*playerid);
    x = double(playerid->x);
    y = playerid->y - over_head;
}

void obj_hubtreasure::take(obj_player& taker) {
    got = true;
    playerid = taker;
    taker.state = gottreasure;
    alarm[0] = pose_frames;
    scr_soundeffect(sfx_hubtreasure);
    // Set at once and not when the pose ends, so leaving early doesn't bring the treasure back.
    if (!story.found.empty()) set_story_flag(story.found);
}

void obj_hubtreasure::alarm_rings(int) {
    if (playerid) playerid->state = normal;
}

// On the shelf

obj_treasureviewer::obj_treasureviewer() {
    depth = -40;
    persistent = true;
    visible = false;
}

void obj_treasureviewer::create() {
    const Ini slot = slot_ini();
    // Filled in shelf order, so an index here is also a slot in draw().
    for (std::string_view level : shelf) treasure_arr.push_back(slot.real("Treasure", level, 0) != 0);
    // Counts from creation, not from the moment the rank room appears.
    alarm[0] = shown_before_flight;
}

void obj_treasureviewer::alarm_rings(int) { flies = true; }

void obj_treasureviewer::step() {
    // Being visible doubles as the sign that the rank room was reached, so the viewer goes as soon
    // as that room is left.
    if (room::current() == rank_room)
        visible = true;
    else if (visible)
        instance_destroy(*this);
}

void obj_treasureviewer::end_step() {
    if (!visible) return;
    if (!flies) {
        const auto& player = player1();
        treasure_posX = player.x - hand_aside;
        treasure_posY = player.y - over_head;
        return;
    }
    // Ten slots make a row: slot 12 is column 2 of row 1, at x = 160 + 2 * 64 = 288 and y = 96 +
    // 64 = 160.
    const double to_x = shelf_x + treasure_pos % shelf_columns * shelf_cell;
    const double to_y = shelf_y + treasure_pos / shelf_columns * shelf_cell;
    const double distance = point_distance(treasure_posX, treasure_posY, to_x, to_y);
    // The share of the way that makes 16 pixels: 0.1 at a distance of 160. Within 16 pixels it is
    // 1, which lands exactly on the slot and avoids dividing by 0 once there.
    const double share = distance > flight_speed ? flight_speed / distance : 1;
    treasure_posX = std::lerp(treasure_posX, to_x, share);
    treasure_posY = std::lerp(treasure_posY, to_y, share);
}

void obj_treasureviewer::draw() {
    for (int slot = 0; slot < int(treasure_arr.size()); ++slot) {
        const double left = shelf_x + slot % shelf_columns * shelf_cell,
                     top = shelf_y + slot / shelf_columns * shelf_cell;
        draw::sprite(spr_treasurespace, 0, left, top);
        // The slot of the new treasure stays empty even if the save already has it, because that
        // one is drawn below, on top of the shelf, wherever its flight has brought it.
        if (slot != treasure_pos && treasure_arr[std::size_t(slot)]) draw::sprite(spr_treasure, 0, left, top);
    }
    draw::sprite(spr_treasure, 0, treasure_posX, treasure_posY);
}

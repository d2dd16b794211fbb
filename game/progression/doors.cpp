/*
 * Decides which doors let a player through, and carries out the way itself. When a room starts,
 * doors read what is remembered in global.saveroom and choose their looks; afterwards a touch
 * hands the player to enter(), which weighs the door's condition against his state and height. A
 * door that gives way writes room and letter on both players and makes an obj_fadeout, and while
 * one exists is_open() refuses everybody. Doors that need a key or the janitor first go through a
 * cheer, and a check in their step() leads on once it has played. Keys, barriers and the menus
 * behind doors follow the same pattern of remembering and touching.
 */
#include "game/progression/doors.h"

#include <algorithm>
#include <cmath>

#include "game/bosses/minibosses/satellite.h"
#include "game/combat/hitboxes.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/explosives.h"
#include "game/enemies/roster/monsters.h"
#include "game/front_end/menus.h"
#include "game/level_objects/breaking.h"
#include "game/player/coop.h"
#include "game/player/followers.h"
#include "game/player/obj_player.h"
#include "game/player/player_sprites.h"
#include "game/player/reach.h"
#include "game/player/reset.h"
#include "game/player/states.h"
#include "game/player/used_with_up.h"
#include "game/presentation/camera.h"
#include "game/progression/combo.h"
#include "game/progression/fade.h"
#include "game/progression/save/save_system.h"
#include "game/progression/sounds.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/game.h"
#include "runtime/log.h"
#include "runtime/random.h"

using enum Character;
using enum actor_state;

namespace {

// Asked from the player's side, this repeats those refusals of obj_door::enter() that depend on
// the door itself: a missing room, the lock, the escape, a barrier. A new reason to refuse belongs
// in both places.
const UsedWithUp plain_door(kind_of<obj_door>, [](const obj_player& player) {
    const auto* door = instance_place<obj_door>(player, player.x, player.y);
    return door && room::exists(door->targetRoom) && !door->locked && !door->is_blocked() &&
           !touches<obj_doorblocked>(player);
});
const UsedWithUp key_door(kind_of<obj_keydoor>), file_door(kind_of<obj_filedoor>),
    option_door(kind_of<obj_optiondoor>), erase_door(kind_of<obj_erasegamedoorrr>);

constexpr double standing = 50;    // pixels from the top of a door to a player who stands in it
constexpr double standing_m = 55;  // the M character's, where its looks are lower

constexpr int open_frame = 2;      // of a key door's animation
constexpr int unlocked_frame = 1;  // of the janitor's
constexpr double janitor_aside = 30;

// Matches the two branches of obj_zavozodoor::enter(). unlock() clears global.zavozo, so from then
// on the frame alone keeps the door usable.
const UsedWithUp janitors_door(kind_of<obj_zavozodoor>, [](const obj_player& player) {
    const auto* door = instance_place<obj_zavozodoor>(player, player.x, player.y);
    return door && (global.zavozo || door->image_index == unlocked_frame);
});

constexpr double key_fall_cap = 12;
constexpr int sparkles = 30;  // frames

constexpr int splinters = 6, door_pieces = 8;

// One player in the actor state is enough to keep both out.
bool somebody_acts() {
    bool any = false;
    with<obj_player>([&](const obj_player& player) { any |= player.state == actor; });
    return any;
}

// The height has to match exactly: a door at y 200 takes a player at y 250, and M at 255 as well.
// Anybody in mid-jump or on a ledge beside it is turned away.
bool stands_in(const Instance& door, const obj_player& player) {
    return player.y == door.y + standing || (player.character == M && player.y == door.y + standing_m);
}

bool doors_are_shut() { return global.horse || instance_exists<obj_noisesatellite>(); }

}  // namespace

// "C" becomes obj_doorC. Other kinds share the beginning of that name, so the type is checked too:
// "2" finds obj_door2, which is no marker, and gives nullptr.
const Instance* marker_of(std::string_view letter) {
    const Kind kind = find_kind(concat("obj_door", letter));
    return kind && kind->derives_from(kind_of<DoorMarker>) ? first(kind) : nullptr;
}

void Way::settings(Settings& with) {
    parent::settings(with);
    with.field("targetRoom", targetRoom);
    with.field("targetDoor", targetDoor);
}

// The highest letter up to last wins, whatever order the markers are met in: over B and D, the
// default gives D, but a last of 'C' gives B. With no marker that counts, targetDoor keeps what
// the settings or its default gave it. dy moves only the test, not the way.
void Way::take_letter(char last, double dy) {
    char letter = 0;
    with_met<DoorMarker>(*this, x, y + dy, [&](const DoorMarker& marker) {
        if (marker.letter() <= last) letter = std::max(letter, marker.letter());
    });
    if (letter) targetDoor = letter;
}

// darken() makes its fade without looking for another, so callers have to ask here first. That
// keeps a second door from overwriting the target while the first is still fading.
bool Way::is_open() const {
    return room::exists(targetRoom) && !instance_exists<obj_fadeout>() && !room_ends() &&
           !instance_exists<obj_jumpscare>();
}

void Way::remember_room() const {
    with<obj_player>([](obj_player& player) { player.journey.lastroom = room::current(); });
}

void Way::set_target() const {
    with<obj_player>([&](obj_player& player) {
        player.journey.targetRoom = targetRoom;
        player.journey.targetDoor = targetDoor;
    });
}

// A partner who rides along keeps his state, and only player 1 is put into door. That state is
// missing from the lists in can_turn_to_door(), so whoever is held can't start on another door.
void Way::hold_players() const {
    const bool partner_rides = instance_exists<obj_coopplayerfollow>();
    with<obj_player>([&](obj_player& player) {
        player.image_index = player.mach2 = 0;
        if (!partner_rides || is_a<obj_player1>(player)) player.state = door;
    });
}

// The loop meets the entering player as well, who just gets his own place again.
void Way::bring_partner(const obj_player& player) const {
    if (!global.coop) return;
    with<obj_player>([&](obj_player& each) {
        each.x = double(player.x);
        each.y = double(player.y);
    });
}

// roomreset is true just when the way leads back into the room it lies in.
void Way::darken() {
    visited = true;
    instance_create<obj_fadeout>(x, y).roomreset = targetRoom == room::current();
}

// Callers have checked is_open() already. hold_players() has to come before the sprites are
// chosen, because the loop below picks its players by the door state that it sets. The id in
// global.saveroom makes the door look visited the next time the room starts.
void Door::walk_in(obj_player& player) {
    remember_room();
    scr_soundeffect(sfx_door);
    if (auto* camera = first<obj_camera>()) camera->chargecamera = 0;
    global.saveroom.push_back(id());
    set_target();
    hold_players();
    with<obj_player>([](obj_player& each) {  // or a partner would go on boxing in the doorway
        if (each.state == door)
            each.sprite_index = each.isrozudev ? spr_ratmount_enterdoor : each.spr_lookdoor;
    });
    bring_partner(player);
    darken();
}

// Riders don't leave their rat behind. And one press leads through one door: or whoever holds up for a moment
// too long would be back where he was.
bool can_turn_to_door(const obj_player& player) {
    // Any state not listed refuses, among them door, victory and bombdelete. The two rat states
    // count only while brick is set.
    return player.key_up && !player.journey.up_has_served && player.grounded &&
           (is_any(player.state, normal, mach1, mach2, pogo, mach3, sjumpprep) ||
            (player.brick && is_any(player.state, ratmount, ratmountbounce)));
}

// The plain door

void obj_door::settings(Settings& with) {
    parent::settings(with);
    with.field("locked", locked);
    with.field("john", john);
    with.field("doorspr", doorspr);
}

// A player who already touches the door when the room starts has arrived through it, so it counts
// as visited though nobody walked into it from this side. doorspr outranks that look, and a
// spr_pepperdoor set beforehand is kept.
void obj_door::room_start() {
    take_letter();
    if (touches<obj_player>(*this) && !remembers(global.saveroom, *this)) global.saveroom.push_back(id());
    visited = remembers(global.saveroom, *this);
    if (doorspr)
        sprite_index = spr_doorworld1;
    else if (visited && sprite_index != spr_pepperdoor)
        sprite_index = spr_doorvisited;
}

// The last escape leads through the hub: meanwhile the list of levels is shut, too.
bool obj_door::is_blocked() const { return global.panic && (john || targetRoom == rm_levelselect); }

void obj_door::step() {
    // Asked in each step, since the escape can begin while the players are in this room.
    if (is_blocked()) sprite_index = spr_doorblocked;
}

void obj_door::enter(obj_player& player) {
    if (locked || is_blocked() || doors_are_shut() || somebody_acts() || touches<obj_doorblocked>(*this))
        return;
    if (!is_open() || player.y != y + standing || !can_turn_to_door(player)) return;
    // Only a door that would have let the player in gets this far, so even the restart needs up
    // held, the right height and a targetRoom that exists.
    if (room::current() == PP_room14) {  // here the game ends
        scr_playerreset();
        return game::restart();
    }
    walk_in(player);
}

// Shown only while player 1 overlaps the door. The offsets are drawn anew each time, which makes
// the words tremble around 480, 400.
void obj_door::draw_gui() {
    if (targetRoom != rm_levelselect || is_blocked() || !overlap(player1().bbox(), bbox())) return;
    draw::text(global.bigfont, 480 + chance_looks.whole(-1, 1), 400 + chance_looks.whole(-1, 1),
               "LEVEL SELECT", {.align = Align::center});
}

const OnTouch<obj_door, obj_player> door_entered([](obj_door& self, obj_player& player) {
    self.enter(player);
});

// Only player 1 chooses a file. The fade is tested up here for the sake of the bomb, whose branch
// never asks is_open(): otherwise a file could be deleted while the room is already changing.
void obj_filedoor::enter(obj_player& player) {
    const bool leads = is_a<obj_player1>(player);
    if (!leads || !player.key_up || !player.grounded || !stands_in(*this, player) || somebody_acts() ||
        instance_exists<obj_fadeout>())
        return;
    // can_turn_to_door() refuses bombdelete, so this state needs its own branch, and a player with
    // a bomb can't enter.
    if (player.state == bombdelete) {
        if (!player.key_up2) return;
        instance_create<obj_bombexplosion>(player.x, player.y);
        gamesave_delete(file);
    } else if (can_turn_to_door(player) && is_open()) {
        // Set before the fade starts, so the next room already finds the chosen file.
        global.currentsavefile = file;
        walk_in(player);
    }
}

const OnTouch<obj_filedoor, obj_player> file_picked([](obj_filedoor& self, obj_player& player) {
    self.enter(player);
});

// Keys and what they open

void Door::cheer(obj_player& player) {
    with_players([&](obj_player& each) {  // of who rides along, the double cheers
        each.x = double(player.x);
        each.y = double(player.y);
        each.state = victory;
        each.sprite_index = each.spr_victory;  // up held has made him dance
        // let_in_after_cheering() waits for the last frame, and an index left over from the former
        // animation could reach it too early.
        each.image_index = 0;
    });
}

// Runs in each step and watches player 1 alone. The overlap picks the door at which he cheers, and
// the fade made by darken() closes is_open(), so this happens once.
void Door::let_in_after_cheering() {
    const obj_player1& player = player1();
    if (player.state != victory || !player.on_last_frame() || !overlap(player.bbox(), bbox()) || !is_open())
        return;
    set_target();
    darken();
}

void Door::enter_opened(obj_player& player) {
    if (stands_in(*this, player) && can_turn_to_door(player) && !somebody_acts() &&
        !touches<obj_doorblocked>(*this))
        walk_in(player);
}

// The sprite is the door's state: these two mean locked, spr_doorkeyopen means opened just now,
// spr_doorvisited means open for good. Another sprite changes what enter() does.
bool obj_keydoor::is_locked() const { return is_any(sprite_index, spr_doorkey, spr_doorkey_invisible); }

// Arriving at a locked door sets visited but leaves the lock: only an id in global.saveroom opens
// it.
void obj_keydoor::room_start() {
    if (touches<obj_player>(*this)) visited = true;
    if (remembers(global.saveroom, *this)) sprite_index = spr_doorvisited;
}

void obj_keydoor::step() {
    take_letter();
    // image_speed of 0.35 gives broken indices, so 2.1 has to count as frame 2. The stop applies
    // to whatever sprite is shown, which is why unlock() sets index and speed anew.
    if (std::floor(image_index) == open_frame) image_speed = 0;
    // In desert_3 the door shows only while it is locked and nobody has arrived at it; in other
    // rooms it is always visible.
    visible = room::current() != desert_3 || (is_locked() && !visited);

    if (sprite_index == spr_doorkeyopen) let_in_after_cheering();
}

void obj_keydoor::enter(obj_player& player) {
    if (!is_open() || doors_are_shut()) return;
    if (is_locked()) {
        // Player 2 can open the lock only from the normal state, while player 1 may come running
        // or riding.
        const bool asks = is_a<obj_player1>(player)
                              ? can_turn_to_door(player)
                              : player.key_up && player.grounded && player.state == normal;
        if (asks && global.key_inv) unlock(player);
    } else if (sprite_index == spr_doorvisited) {
        enter_opened(player);
    }
}

void obj_keydoor::unlock(obj_player& player) {
    global.saveroom.push_back(id());
    // One key opens one door, and with the flag cleared the next key can be picked up.
    global.key_inv = false;
    cheer(player);
    sprite_index = spr_doorkeyopen;
    image_index = 0;
    image_speed = 0.35;
    instance_create<obj_lock>(x + 50, y + 50);
}

const OnTouch<obj_keydoor, obj_player> keydoor_entered([](obj_keydoor& self, obj_player& player) {
    self.enter(player);
});

// Unlike a key door, this one also unlocks for whoever arrives through it. That isn't written to
// global.saveroom until somebody walks in.
void obj_zavozodoor::room_start() {
    visited = touches<obj_player>(*this);
    if (visited || remembers(global.saveroom, *this)) image_index = unlocked_frame;
}

void obj_zavozodoor::step() {
    take_letter();
    let_in_after_cheering();
}

void obj_zavozodoor::enter(obj_player& player) {
    if (!is_open() || doors_are_shut()) return;
    if (image_index == unlocked_frame)
        enter_opened(player);
    else if (global.zavozo && can_turn_to_door(player))
        unlock(player);
}

void obj_zavozodoor::unlock(obj_player& player) {
    global.saveroom.push_back(id());
    global.zavozo = false;
    with<obj_zavozofollow>([](obj_zavozofollow& janitor) { janitor.do_end = true; });
    auto& at_work = instance_create<obj_zavozoanim>(player.x - janitor_aside, player.y);
    at_work.image_speed = 0.35;
    cheer(player);
    // enter() now takes its first branch, but a cheering player can't turn to a door, so
    // let_in_after_cheering() leads him on.
    image_index = unlocked_frame;
}

const OnTouch<obj_zavozodoor, obj_player> zavozodoor_entered([](obj_zavozodoor& self, obj_player& player) {
    self.enter(player);
});

void obj_key::room_start() {
    if (!is_any(room::current(), rm_editor, custom_lvl_room) && remembers(global.saveroom, *this))
        instance_destroy(*this);
}

void obj_key::step() {
    if (room::current() == rm_editor) return;
    // The cap is tested before adding, so the speed may end slightly above it: 11.9 still becomes
    // 12.3.
    if (vsp < key_fall_cap) vsp += grav;
    scr_collide(*this);
}

void obj_key::destroyed() {
    if (!is_any(room::current(), rm_editor, custom_lvl_room)) global.saveroom.push_back(id());
}

// Only one key can be carried; a second stays where it lies. Destroying the key also runs
// destroyed(), which remembers it outside the editor and custom levels.
const OnTouch<obj_key, obj_player> key_taken([](obj_key& key, obj_player& player) {
    if (global.key_inv || room::current() == rm_editor || !is_within_reach(player) ||
        has(player.state, handless))
        return;
    instance_destroy(key);
    global.key_inv = true;
    keep_combo();
    player.key_particles = true;
    player.alarm[obj_player::protection_ends] = sparkles;
    scr_soundeffect(sfx_key);
    player.state = keyget;
    player.image_index = 0;
});

// Doors without a way

void obj_door2::room_start() {
    // Kept in the instance's own field, without global.saveroom; |= preserves an earlier visit if
    // the room starts again for the same instance.
    visited |= touches<obj_player>(*this);
    if (visited) sprite_index = spr_doorvisited;
}

void obj_goldendoor::room_start() {
    visited |= touches<obj_player>(*this);
    if (visited) sprite_index = spr_goldendoorvisited;
}

template <class Menu>
void enter_menu(obj_player& player) {
    // The test for an open menu keeps a player who stays at the door from stacking a second one on
    // it.
    if (!can_turn_to_door(player) || instance_exists<Menu>() || somebody_acts()) return;
    instance_create<Menu>(player.x, player.y);
    stand_behind_page();
    player.sprite_index = player.spr_idle;  // up held has made him dance
}
const OnTouch<obj_optiondoor, obj_player> options([](obj_optiondoor&, obj_player& player) {
    enter_menu<obj_option>(player);
});
const OnTouch<obj_erasegamedoorrr, obj_player> erasing([](obj_erasegamedoorrr&, obj_player& player) {
    enter_menu<obj_erasegame>(player);
});

// What stands in the way

void obj_doorblocked::room_start() {
    if (remembers(global.baddieroom, *this)) instance_destroy(*this);
}

void obj_doorblocked::step() {
    // The barrier goes when the escape begins, the very moment from which is_blocked() shuts other
    // doors.
    if (global.panic) instance_destroy(*this);
}

void obj_doorblocked::destroyed() {
    // Removal in room_start() ends here too. The id is already remembered then, so a barrier blown
    // up earlier vanishes without another explosion.
    if (remembers(global.baddieroom, *this)) return;
    const Point middle = middle_of(*this);
    instance_create<obj_bombexplosion>(middle.x, middle.y);
    for (int i = 0; i < splinters; ++i) instance_create<obj_wooddebris>(middle.x, middle.y);
    global.baddieroom.push_back(id());
}

void obj_breakabledoor::room_start() {
    if (remembers(global.saveroom, *this)) instance_destroy(*this);
}

void obj_breakabledoor::destroyed() {
    // As with the barrier, one that was cut before goes without debris when the room starts.
    if (remembers(global.saveroom, *this)) return;
    for (int i = 0; i < door_pieces; ++i) {
        auto& piece = create_debris(x + 16, y + 50, spr_wooddebris);
        // Negative is upwards: the pieces fly up at 6 to 8 and up to 4 to either side.
        piece.vsp = random_range(-8, -6);
        piece.hsp = random_range(-4, 4);
    }
    global.saveroom.push_back(id());
}

const OnTouch<obj_breakabledoor, obj_swordhitbox> door_cut([](obj_breakabledoor& self, obj_swordhitbox&) {
    instance_destroy(self);
});

// How the escape begins, and what keeps its time

#include "game/progression/escape.h"

#include <algorithm>
#include <cmath>
#include <string_view>

#include "game/common/global.h"
#include "game/common/level_facts.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/arena.h"
#include "game/enemies/framework/baddie.h"
#include "game/level_objects/breaking.h"
#include "game/player/coop.h"
#include "game/player/obj_player.h"
#include "game/player/reach.h"
#include "game/presentation/draw_controller.h"
#include "game/presentation/pop_ups.h"
#include "game/presentation/sounds.h"
#include "game/presentation/tv.h"
#include "game/progression/combo.h"
#include "game/progression/hidden.h"
#include "game/progression/level_clock.h"
#include "game/progression/pickups.h"
#include "game/progression/secret_portals.h"
#include "game/progression/sounds.h"
#include "runtime/collision.h"
#include "runtime/game.h"

namespace {

constexpr double fill_per_second = 12;
// What one frame takes: at 60 frames a second, 0.2.
constexpr double drain = fill_per_second / game::frame_rate;

constexpr double hit_frames = 15;
constexpr double banner_below = 600;
constexpr double drop_in_editor = 32;

void wake_what_waited() {
    with<obj_baddie>([](obj_baddie& enemy) {
        // Enemies without the escape flag are left alone and get no puff.
        if (!enemy.escape) return;
        enemy.visible = true;
        instance_create<obj_genericpoofeffect>(enemy.x, enemy.y);
    });
    with<obj_escapecollect>([](obj_escapecollect& each) { each.image_alpha = 1; });
    with<obj_escapecollectbig>([](obj_escapecollectbig& each) { each.image_alpha = 1; });
}

void show_time_left() {
    // Rounded up, so the clock reads zero only when nothing is left: a fill of 1000 is 83.3
    // seconds, shown as 1 minute 24.
    const double seconds = std::ceil(global.fill / fill_per_second);
    const double minutes = std::floor(seconds / 60);
    start_clock(minutes, seconds - minutes * 60);
}

}  // namespace

// The timer has to exist before global.fill is written, because its create() sets the fill to 500.
// A room with 200 seconds gets 2400, which is also stored as timer, the ceiling for all later
// gains.
void start_escape_clock() {
    instance_create_unique<obj_chunktimer>(0, 0);
    global.panic = true;
    global.fill = facts_of(room::current()).escape_seconds * fill_per_second;
    show_time_left();
    first<obj_chunktimer>()->timer = global.fill;
    if (auto* tv = first<obj_tv>()) tv->chunkmax = global.fill;
}

// The gain is added even without an escape, but cap and clock are touched only during one. With a
// timer of 2400, a fill of 2350 plus 120 is cut back to 2400, and the clock shows 3 minutes 20.
void win_escape_time(double fill) {
    global.fill += fill;
    const auto* escape = first<obj_chunktimer>();
    if (!escape || !global.panic || global.miniboss) return;
    global.fill = std::min(global.fill, escape->timer);
    show_time_left();
}

// The pillar

void obj_hungrypillar::create() {
    if (room::current() != rm_editor) return;
    // Looks for the first offset at which one more pixel would hit something solid: with 10 free
    // pixels below, it moves down 10. If there is no floor within reach, the pillar stays where it
    // was put.
    for (int down = 0; down < drop_in_editor; ++down)
        if (place_meeting<obj_solid>(*this, x, y + down + 1)) {
            y += down;
            return;
        }
}

void obj_hungrypillar::room_start() {
    // destroyed() tests the same flag, so this removal doesn't reach the parent's destroyed().
    if (global.varnchallenge) return instance_destroy(*this);
    parent::room_start();
}

void obj_hungrypillar::destroyed() {
    if (room::current() != rm_editor && !global.varnchallenge) parent::destroyed();
}

void obj_hungrypillar::broken() {
    const Point middle = middle_of(*this);
    wake_what_waited();
    scr_soundeffect(sfx_pillar);
    reward_kill();

    instance_create<obj_bangeffect>(middle.x, middle.y);
    drop_pieces<obj_slapstar>(3, middle.x, middle.y);
    drop_pieces<obj_baddiegibs>(3, middle.x, middle.y);
    camera_shake(3, 3);
    fly_off(*this, spr_hungrypillar_dead);  // away from who broke it, who stands in its middle from now on
    // Both players freeze for the hit, but only in coop are they moved to the pillar's middle.
    with<obj_player>([&](obj_player& player) {
        player.hitLag = hit_frames;
        if (!global.coop) return;
        player.x = player.hitX = middle.x;  // or whoever has just struck somebody would be back there
        player.y = player.hitY = middle.y;
        if (player.state == actor_state::tube) let_steer(player);  // only tubes could let him out again
    });
    // Whoever breaks it doesn't strike his partner, who is suddenly there.
    with<obj_cooppointer>([](obj_cooppointer& pointer) { pointer.parted = false; });
    instance_create_unique<obj_hungrypillarflash>(0, 0);
    scr_soundeffect(sfx_killingblow);
    instance_create<obj_itspizzatime>(x, y + banner_below);
    start_escape_clock();
}

// The time that is left

obj_chunktimer::obj_chunktimer() {
    // It has to outlive room changes, as timer holds the amount from the start of the whole
    // escape.
    persistent = true;
    visible = false;
}

// Only a provisional amount: start_escape_clock() replaces it straight after creating the timer.
void obj_chunktimer::create() { global.fill = 500; }

void obj_chunktimer::step() {
    // The time stands still as long as an obj_ghostcollectibles exists.
    if (global.panic && global.fill > 0 && !instance_exists<obj_ghostcollectibles>()) {
        global.fill -= drain;
        // The digits beside it may be a second behind, and would stand there for good.
        if (global.fill <= 0 && !global.miniboss) global.minutes = global.seconds = 0;
    }
    // Outside the branch above, so that it also comes when something other than the drain has
    // emptied the fill. It is asked for in each step, but only one can exist.
    if (global.panic && global.fill <= 0) instance_create_unique<obj_pizzaface>(player1().x, player1().y);
    // The last drain may go below zero, from 0.1 to -0.1 for instance, and this brings it back to
    // 0. timer must never be negative, since std::clamp needs its bounds in order.
    global.fill = std::clamp(global.fill, 0.0, timer);
}

// After a pause

void scr_deactivate_escape() {
    with<obj_baddie>([](obj_baddie& enemy) {
        // The enemy goes through its room start again, and awake() is asked only after that.
        enemy.room_start();
        // Whoever sleeps again loses its companions, and makes new ones when it wakes.
        if (!enemy.awake()) enemy.hitboxcreate = enemy.boundbox = false;
    });
    with<obj_hiddenobject>([](obj_hiddenobject& cover) { cover.hide(); });
    with<obj_arenaspawn>([](obj_arenaspawn& arena) { arena.hide_waiting_enemies(); });
}

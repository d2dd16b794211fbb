/*
 * Pays for bottles, toilets and a priest's cure, and hands out ammunition, graffiti and the
 * jetpack. Touch handlers start each of these, and steps and alarms carry on what takes longer.
 * Bottles, priests and walls that are used up leave their id in global.saveroom, toilets in
 * global.baddieroom; these lists are checked before anything is paid or counted, so coming back to
 * a room doesn't give it twice. Toilets and the priest leave part of the work to helpers,
 * obj_flushcount and obj_priestangel, which live on after the touch.
 */
#include "game/progression/bonuses.h"

#include <cmath>

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/baddie.h"
#include "game/player/obj_player.h"
#include "game/player/reach.h"
#include "game/presentation/draw_controller.h"
#include "game/presentation/pop_ups.h"
#include "game/progression/sounds.h"
#include "game/transformations/form_moves.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/random.h"

using enum Character;
using enum actor_state;

namespace {

constexpr pickup_award beer_award{.points = 10, .combotime = 10, .shake = 30};
constexpr pickup_award priest_award{.points = 500, .fixed = true, .combotime = full_time};

constexpr double kick_pause = 30;  // frames until the next one counts
constexpr int shards = 3, shards_of_big = 6;

constexpr int flush_pause = 15;
// This table and the three sprite tables below are indexed by obj_flush::type, so they need an
// entry for each type from 0 to 3.
constexpr double pay_for_flush[] = {50, 100, 150, 10};
constexpr Sprite flushes[] = {spr_flush_pizzatransition, spr_flush_skulltransition, spr_flush_rattransition,
                              spr_flush};
constexpr Sprite flushed[] = {spr_flush_pizza, spr_flush_skull, spr_flush_rat, spr_flush};
constexpr Sprite flush_token[] = {spr_flushtoken_pizza, spr_flushtoken_skull, spr_flushtoken_rat,
                                  spr_flushtoken_pizza};

constexpr int prize_pieces = 17;
constexpr double prize_spread = 60;
constexpr double angel_from = 540, angel_above = 100;  // pixels
constexpr double angel_over_player = 60, angel_is_there = 8;
constexpr int angel_stays = 50;

constexpr double most_ammunition = 3, ammunition_hop = -8;
constexpr int blink_white = 5, blink_plain = 20;

constexpr double count_above_graffiti = 80;

}  // namespace

// Bottles

void obj_beer::room_start() {
    // Destroying it runs destroyed(), which finds the id in the list as well and returns before it
    // pays.
    if (remembers(global.saveroom, *this)) instance_destroy(*this);
}

void obj_beer::kick(double facing) {
    // A touch goes on for many frames; without the pause each of them would kick the bottle anew.
    // A bottle can also be placed with a pause, and then can't be kicked until step() has counted
    // it down.
    if (cooldown > 0) return;
    cooldown = kick_pause;
    hit = true;
    instance_create<obj_bangeffect>(x, y);
    scr_soundeffect_randompitch(sfx_bottlekick, 0.8, 1.2);
    vsp = random_range(-10, -7);
    hsp = random_range(5, 10) * facing;
    spinspeed = random_range(5, 10) * facing;
}

const OnTouch<obj_beer, obj_player> bottle_kicked([](obj_beer& self, obj_player& player) {
    self.kick(player.xscale);
});
const OnTouch<obj_beer, obj_baddie> bottle_knocked([](obj_beer& self, obj_baddie& enemy) {
    // The bottle flies against the way the thrown enemy faces.
    if (enemy.thrown) self.kick(-sign(enemy.image_xscale));
});

void obj_beer::step() {
    if (cooldown > 0) --cooldown;
    // Turned before scr_collide, so that the bottle bounces off a wall instead of being stopped by
    // it.
    if (scr_solid(*this, x + hsp, y)) hsp = -hsp;
    if (hit) angle += spinspeed;
    // A kick sets vsp between -10 and -7 while the bottle may still count as grounded. Asking for
    // a downward speed keeps it from breaking at once where it stood.
    if (hit && grounded && vsp > 0) return instance_destroy(*this);
    scr_collide(*this);
}

void obj_beer::draw() { draw::sprite(sprite_index, 0, x, y, {.angle = angle}); }

void obj_beer::room_end() {
    if (hit) instance_destroy(*this);  // it would have paid
}

void obj_beer::destroyed() {
    // A bottle pays here and nowhere else, whichever way it goes: by landing or with the end of
    // the room. The id is stored first thing, so it can't pay again.
    if (remembers(global.saveroom, *this)) return;
    global.saveroom.push_back(id());
    const Box box = bbox();
    for (int i = sprite_index == spr_bigbeer ? shards_of_big : shards; i > 0; --i)
        create_debris(random_range(box.left, box.right), random_range(box.top, box.bottom), spr_beershard);
    scr_soundeffect_randompitch(sfx_bottlebreak, 0.8, 1.2);
    show_points(x, y, pay(beer_award, global.collect));
    create_collect(x, y, sprite_index);
}

// Toilets

void obj_flush::settings(Settings& with) {
    parent::settings(with);
    with.field("type", type);
    with.field("trigger", trigger);
}

void obj_flush::room_start() {
    // The type comes from the room's settings and indexes the tables above, so it has to be in
    // range before anything is flushed.
    type = std::clamp(type, 0, 3);
    if (remembers(global.baddieroom, *this)) instance_destroy(*this);
}

void obj_flush::step() {
    if (state == flushing && sprite_index == flushes[type] && on_last_frame()) sprite_index = flushed[type];
}

void obj_flush::flush() {
    // A toilet flushes once, however long the player stands in it.
    if (state != flushready) return;
    state = flushing;
    scr_soundeffect_randompitch(sfx_flush, 0.9, 1.1);
    sprite_index = flushes[type];
    image_index = 0;

    int group = 0;
    bool complete = true;
    // Its own state is set already, so this toilet counts as flushed. In a group of three the
    // first two calls find one that is still ready and stop below; the third call gets a group of
    // 3, all flushing, and pays. A toilet alone in its group pays at once.
    with<obj_flush>([&](const obj_flush& each) {
        if (each.trigger != trigger) return;
        ++group;
        complete &= each.state == flushing;
    });
    if (!complete) return;
    auto& payer = instance_create<obj_flushcount>(x, y);
    // The alarm set in create() rings 15 frames later, so the count and the value are in place
    // before they are used.
    payer.count = group;
    payer.val = pay_for_flush[type];
    payer.spr = flush_token[type];
    // The ids are stored in destroyed(), so a group that is only partly flushed isn't remembered.
    with<obj_flush>([&](obj_flush& each) {
        if (each.trigger == trigger) instance_destroy(each);
    });
}

const OnTouch<obj_flush, obj_player> toilet_touched([](obj_flush& self, obj_player&) { self.flush(); });

void obj_flush::destroyed() {
    if (remembers(global.baddieroom, *this)) return;
    create_particle(x, y, particle_genericpoof);
    global.baddieroom.push_back(id());
}

void obj_flushcount::create() { alarm[0] = flush_pause; }

void obj_flushcount::alarm_rings(int) {
    if (count == 0) return instance_destroy(*this);
    // Lowered before paying, so that room_end adds just the payments still due. Three toilets at
    // 50 pay after 15, 30 and 45 frames, and the fourth ring removes the counter; if the room ends
    // after the first payment, room_end adds 2 * 50 = 100.
    --count;
    alarm[0] = flush_pause;
    const pickup_award award{.points = val, .fixed = true, .heattime = 10, .combotime = 10, .shake = 30};
    scr_soundeffect(global.collectsfx);
    const double points = pay(award, global.collect);
    const auto& player = player1();
    show_points(player.x, player.y, points);
    create_collect(player.x, player.y, spr);
}

void obj_flushcount::room_end() { global.collect += count * val; }  // who runs on has earned it, too

// The priest

void obj_priest::meet(obj_player& player) {
    // scr_transformationcheck holds for a player in plain form, hence the negation; a skateboard
    // counts as a transformation too.
    const bool transformed = !scr_transformationcheck(player) || player.skateboarding;
    if (transformed) {
        cure(player);
        player.skateboarding = false;
        player.ghostdash = false;
        player.ghostpepper = 0;
        create_particle(player.x, player.y, particle_genericpoof);
    }
    const bool is_v = player.character == V;
    // V is blessed without being transformed, if he is in one of these four states. Others who
    // have nothing to cure get nothing, which also ends the matter after the cure while the touch
    // lasts.
    if (!transformed && !(is_v && is_any(player.state, mach2, mach3, normal, jump))) return;

    if (!is_v) {
        // Starts 540 pixels left of the player and 100 above the top of the view: for a player at
        // x 1000 and a view at y 200 that is (460, 100).
        auto& angel = instance_create<obj_priestangel>(player.x - angel_from, view().y - angel_above);
        angel.priestID = *this;
        angel.playerid = player;
    }
    // A priest with the spr_angelpriest look keeps it, here and when the angel leaves.
    if (sprite_index != spr_angelpriest) sprite_index = spr_priest_pray;
    if (collect && !remembers(global.saveroom, *this)) pay_out(player);
}

void obj_priest::pay_out(const obj_player& player) {
    global.saveroom.push_back(id());
    scr_soundeffect(global.collectsfx);
    show_points(x, y, pay(priest_award, global.collect));
    for (int i = 0; i < prize_pieces; ++i)
        create_collect(player.x + random_range(-prize_spread, prize_spread),
                       player.y + random_range(-prize_spread, prize_spread), any_small_collectible());
}

const OnTouch<obj_priest, obj_player> priest_met([](obj_priest& self, obj_player& player) {
    if (is_within_reach(player) && player.state != hitstop) self.meet(player);
});

void obj_priestangel::step() {
    // Comes before the look at the player, so an angel on its way out flies off even if the player
    // is gone.
    if (phase == leaves) {
        x += 4;
        y -= 8;
        if (!bbox_in_camera(*this, view(), 10)) instance_destroy(*this);
        return;
    }
    if (!playerid) return instance_destroy(*this);
    const double to_x = playerid->x, to_y = playerid->y - angel_over_player;
    // The share of the remaining distance covered in a frame. Hovering takes the larger one, to
    // stay closer to a moving player.
    const double share = phase == hovers ? 0.2 : 0.1;
    x = std::lerp(x, to_x, share);
    y = std::lerp(y, to_y, share);
    // Lerping only gets nearer and nearer, so within 8 pixels on both axes it counts as arrived
    // and is put in place. From 540 pixels away, with the player standing still, the x axis takes
    // 40 frames.
    if (phase == approaches && std::abs(x - to_x) < angel_is_there && std::abs(y - to_y) < angel_is_there) {
        x = to_x;
        y = to_y;
        phase = hovers;
        alarm[0] = angel_stays;
    }
}

void obj_priestangel::alarm_rings(int) {
    phase = leaves;
    // The priest may be gone by now, so the reference is tested first.
    if (priestID && priestID->sprite_index != spr_angelpriest) priestID->sprite_index = spr_priest_idle;
}

// Ammunition

obj_ammocollect::obj_ammocollect() {
    drawn_as(*this, spr_bulletHUD);
    vsp = ammunition_hop;
    flash = 1;
    alarm[0] = blink_white;
}

void obj_ammocollect::alarm_rings(int) {
    // Swaps 1 and 0: five frames white, then twenty plain, and so on.
    flash = flash == 0;
    alarm[0] = flash ? blink_white : blink_plain;
}

void obj_ammocollect::step() { scr_collide(*this); }

void obj_ammocollect::draw() {
    if (flash) hit_shader().begin();
    draw_self();
    if (flash) hit_shader().end();
}

const OnTouch<obj_ammocollect, obj_player> ammunition_taken([](obj_ammocollect& self, obj_player&) {
    const bool bullet = self.sprite_index == spr_bulletHUD;
    double& stock = bullet ? global.bullet : global.fuel;
    // stock refers to the global itself. With a sprite that is neither bullet nor fuel it would be
    // the fuel, so such a pickup is refused here. At 2 the pickup is taken and makes 3; at 3 it
    // stays for later.
    if (stock >= most_ammunition || (!bullet && self.sprite_index != spr_fuelHUD)) return;
    ++stock;
    instance_create<obj_smallletters>(self.x, self.y).letters = bullet ? "BULLET" : "FUEL";
    instance_destroy(self);
});

// Graffiti

void obj_graffiti::room_start() {
    // A wall that was drawn on isn't removed like the bottles; it shows the drawing again.
    if (remembers(global.saveroom, *this)) sprite_index = spr_graffiti_drawn;
}

const OnTouch<obj_graffiti, obj_player> wall_drawn_on([](obj_graffiti& self, obj_player& player) {
    // The id is stored below, so a later taunt at the same wall doesn't raise the count.
    if (player.state != taunting || remembers(global.saveroom, self)) return;
    player.state = graffiti;
    player.sprite_index = player.spr_victory;
    player.image_index = 0;
    self.sprite_index = spr_graffiti_drawn;
    ++global.graffiticount;
    instance_create<obj_graffiticount>(self.x, self.y - count_above_graffiti);
    global.saveroom.push_back(self.id());
});

const OnTouch<obj_noisejetpack, obj_player> jetpack_taken([](obj_noisejetpack&, obj_player&) {
    global.noisejetpack = true;
});

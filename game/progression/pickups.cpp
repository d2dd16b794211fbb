/*
 * Decides what pickups look like, who may take them and what they are worth. A touch by a player
 * or a golf ball leads to the virtual taken(), which plays the sound and has pay() add heat, combo
 * time and points. Then the pickup is destroyed, and destroyed() notes its id so that room_start
 * can drop it on the next visit. Pickups that hang in the air and those that fall have separate
 * base types with their own touch handlers, but share the awards.
 */
#include "game/progression/pickups.h"

#include <algorithm>

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/number_text.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/attack.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/golf.h"
#include "game/level_objects/ice.h"
#include "game/level_objects/spikes.h"
#include "game/player/obj_player.h"
#include "game/presentation/camera.h"
#include "game/presentation/panels.h"
#include "game/presentation/pop_ups.h"
#include "game/presentation/tv.h"
#include "game/progression/escape.h"
#include "game/progression/secret_portals.h"
#include "game/progression/sounds.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum Character;
using enum actor_state;

namespace {

constexpr pickup_award small_award{.points = 10, .heattime = 10, .combotime = 10, .shake = 30};
constexpr pickup_award big_award{.points = 100, .heattime = full_time, .combotime = full_time, .shake = 60};
constexpr pickup_award giant_award{.points = 1000, .heattime = full_time, .shake = 120};
constexpr pickup_award time_award{.heattime = full_time, .shake = 60};
// Fixed: a slice is worth exactly 25 points, without heat_calculate.
constexpr pickup_award slice_award{.points = 25, .fixed = true, .heattime = 25, .shake = 40};
constexpr pickup_award fallen_award{.points = 10, .combotime = 10, .shake = 40};

constexpr double pull = 25;  // pixels between the boxes
// The first is the limit on global.fill up to which more time is given; above it, points are given
// instead.
constexpr double plenty_of_time = 2500, more_time = 500, points_for_time = 50;
constexpr double full_health = 100, most_bullets = 3;
constexpr int fan_size = 4, fan_cell = 16;          // of what flies off a giant one
constexpr double coin_shown = 50;                   // frames
constexpr double in_sight = 2, behind_walls = 102;  // depths

// What lies in a block is seen once that has gone, also if it is one that looks like wall.
void hide_in_block(Instance& pickup) {
    // Asked again in every step, so a pickup moves from depth 102 to 2 in the first step after its
    // block is gone.
    const bool hidden = touches<obj_destructibles>(pickup) || touches<obj_secretmetalblock>(pickup);
    pickup.depth = hidden ? behind_walls : in_sight;
}

bool is_noise(const obj_player& player) { return is_any(player.character, N, N_POGO) || !player.israrivid; }

// Who leads decides, unless it is one of those who have their own.
Sprite big_sprite(Sprite usual) {
    const auto& leader = player1();
    const Character who = leader.character;
    // Q, V, W and TF are asked for before is_noise, which is also true for any character without
    // israrivid and would give them the wrong pictures.
    if (who == Q) return spr_varncollectible2;
    if (who == V) return choose(spr_bigcollectV1, spr_bigcollectV2, spr_bigcollectV3);
    if (who == W) return choose(spr_bigcollectW1, spr_bigcollectW2);
    if (who == TF)
        return choose(spr_bigcollectTF1, spr_bigcollectTF2, spr_bigcollectTF3, spr_bigcollectTF4,
                      spr_bigcollectTF5, spr_bigcollectTF6);
    if (is_noise(leader)) return choose(spr_bigcollectN1, spr_bigcollectN2, spr_bigcollectN3);
    // Characters without pictures of their own keep the sprite the pickup came with.
    if (who != P) return usual;
    return choose(spr_bigcollect1, spr_bigcollect2, spr_bigcollect3, spr_bigcollect4, spr_bigcollect5);
}

Sprite giant_sprite(Sprite usual) {
    const auto& leader = player1();
    if (leader.character == Q) return spr_varncollectible3;
    if (is_noise(leader)) return spr_giantpizzahalloween;
    return leader.character == P ? Sprite(spr_giantpizza) : usual;
}

}  // namespace

Sprite any_small_collectible() {
    return choose(global.collect_particle_sprite1, global.collect_particle_sprite2,
                  global.collect_particle_sprite3, global.collect_particle_sprite4,
                  global.collect_particle_sprite5);
}

void say_as_w() {
    play_if_silent({sfx_VIZUZ_voice1, sfx_VIZUZ_voice2, sfx_VIZUZ_voice3, sfx_VIZUZ_voice4, sfx_VIZUZ_voice5,
                    sfx_VIZUZ_voice6});
}

// Paying

double& score_of(const Instance& taker) {
    // Returns a reference, so that pay() can add to it. Whatever isn't player 2, a golf ball too,
    // scores for player 1.
    return is_a<obj_player2>(taker) ? global.collectN : global.collect;
}

// Returns the points really added, after heat, so that callers can show the same number. Both
// times stop at full_time: 5 short of it, an award of 10 adds only 5.
double pay(const pickup_award& award, double& score) {
    global.heattime = std::clamp(global.heattime + award.heattime, 0.0, full_time);
    global.combotime = std::clamp(global.combotime + award.combotime, 0.0, full_time);
    // An award without shake leaves a shake that is still running as it is.
    if (auto* camera = first<obj_camera>(); camera && award.shake > 0) camera->healthshaketime = award.shake;
    const double points = award.fixed ? award.points : heat_calculate(award.points);
    score += points;
    return points;
}

void show_points(double x, double y, double points) {
    instance_create<obj_smallnumber>(x + 16, y).number = whole(points);
}

void feed_v(double health) {
    // Goes by player 1's character, whoever took the pickup. Health stops at 100: 95 and 10 make
    // 100.
    if (player1().character == V)
        global.playerhealth = std::clamp(global.playerhealth + health, 0.0, full_health);
}

// What lies in the air

void Pickup::room_start() {
    if (remembers(global.saveroom, *this) || global.varnchallenge) instance_destroy(*this);
}

void Pickup::step() { hide_in_block(*this); }

// The ids are kept without duplicates. Anything that destroys the pickup marks it as gone, not
// only a player who takes it.
void Pickup::destroyed() { ds_list_add_unique(global.saveroom, id()); }

// The flying picture and the number need x, y and sprite_index, so the pickup is destroyed last.
// Overrides of taken() make their sound before they call this.
void Pickup::give(const pickup_award& award, const Instance& taker) {
    const double points = pay(award, score_of(taker));
    create_collect(x, y, sprite_index);
    show_points(x, y, points);
    instance_destroy(*this);
}

const OnTouch<Pickup, obj_player> pickup_taken([](Pickup& self, obj_player& player) { self.taken(player); });

void Pickup::rolled_over(const Instance& ball) {
    // A ball takes only what allows it and is fully opaque, while a player's touch goes straight
    // to taken().
    if (rolls_up() && image_alpha == 1) taken(ball);
}

const OnTouch<Pickup, obj_pizzaball> pickup_rolled_over([](Pickup& self, obj_pizzaball& ball) {
    self.rolled_over(ball);
});

void obj_collect::create() { sprite_index = any_small_collectible(); }

void obj_collect::step() {
    parent::step();
    const obj_player& player = nearest_player(*this);
    // Once the flight has begun it isn't called off, even if the player gets more than 25 pixels
    // away.
    if (!gotowardsplayer && distance_to(*this, player) < pull && is_free()) {
        // Called before the first move, while x and y are still the place where it lay.
        // destroyed() leaves the call out for one in flight, so it happens once.
        scr_ghostcollectible(*this);
        gotowardsplayer = true;
    }
    if (!gotowardsplayer) return;
    const double direction = point_direction(x, y, player.x, player.y);
    x += lengthdir_x(movespeed, direction);
    y += lengthdir_y(movespeed, direction);
    // Faster by a pixel in every frame, so it catches up with a player who runs away. The nearest
    // player is looked up each step, so it may turn to the other one.
    ++movespeed;
}

// One inside a block or ice isn't pulled out through it; it has to be freed first.
bool obj_collect::is_free() const {
    return room::current() != rm_editor && !touches<obj_destructibles>(*this) &&
           !touches<obj_iceblock>(*this);
}

void obj_collect::destroyed() {
    if (room::current() == rm_editor) return;
    parent::destroyed();
    if (!gotowardsplayer) scr_ghostcollectible(*this);
}

void obj_collect::taken(const Instance& taker) {
    if (room::current() == rm_editor) return;
    ring_anew(global.collectsfx);
    give(small_award, taker);
}

void obj_bigcollect::create() { sprite_index = big_sprite(sprite_index); }

void obj_bigcollect::destroyed() {
    parent::destroyed();
    scr_ghostcollectible(*this);
}

void obj_bigcollect::taken(const Instance& taker) {
    scr_soundeffect(global.collectbigsfx);
    tv_do_expression(global.tv_exprcollect);
    give(big_award, taker);
}

// What only a golf ball takes

void obj_collectgolf::create() {
    if (player1().character == Q) sprite_index = spr_varncollectible1;
}

void obj_collectgolf::room_start() {
    parent::room_start();
    if (global.timeattack) instance_destroy(*this);
}

void obj_collectgolf::destroyed() {
    if (room::current() == rm_editor) return;
    parent::destroyed();
    scr_ghostcollectible(*this);
}

void obj_collectgolf::taken(const Instance& taker) {
    // A player's touch also arrives here through the common handler and is turned away, so the
    // pickup stays for the ball.
    if (!is_a<obj_pizzaball>(taker) || room::current() == rm_editor) return;
    ring_anew(global.collectsfx);
    feed_v(1);
    give(small_award, taker);
}

void obj_bigcollectgolf::create() {
    parent::create();
    // The parent has given it the small picture if player 1 is Q. It is exchanged for the big one;
    // all other characters keep the sprite they have.
    if (sprite_index == spr_varncollectible1) sprite_index = spr_varncollectible2;
}

void obj_bigcollectgolf::taken(const Instance& taker) {
    if (!is_a<obj_pizzaball>(taker)) return;
    scr_soundeffect(global.collectbigsfx);
    feed_v(10);
    give(big_award, taker);
}

void obj_escapecollect::create() {
    sprite_index = choose(spr_escapecollect1, spr_escapecollect2, spr_escapecollect3, spr_escapecollect4,
                          spr_escapecollect5, spr_escapecollect6, spr_escapecollect7, spr_escapecollect8,
                          spr_escapecollect9, spr_escapecollect10);
}

void obj_escapecollect::room_start() {
    // Full alpha is what taken() and rolled_over() ask for, so the escape is what makes it certain
    // that it can be taken.
    if (global.panic) image_alpha = 1;
    parent::room_start();
}

// Replaces the parent's test: outside the escape it isn't drawn to a player, and in the escape
// blocks don't hold it back.
bool obj_escapecollect::is_free() const { return global.panic; }

void obj_escapecollect::destroyed() {
    parent::destroyed();
    // Noted in a second list besides saveroom, which the parent has filled.
    ds_list_add_unique(global.escaperoom, id());
}

void obj_escapecollect::taken(const Instance& taker) {
    if (image_alpha != 1 || room::current() == rm_editor) return;
    // Cuts off the last bell, so that a row of these rings one by one instead of piling up.
    audio::stop(sfx_bellcollectsmall);
    scr_soundeffect_randompitch(sfx_bellcollectsmall, 0.7, 0.9);
    give(small_award, taker);
}

void obj_escapecollectbig::create() {
    sprite_index = choose(spr_escapecollectbig1, spr_escapecollectbig2, spr_escapecollectbig3);
}

void obj_escapecollectbig::room_start() {
    if (global.panic) image_alpha = 1;
    parent::room_start();
}

void obj_escapecollectbig::destroyed() {
    parent::destroyed();
    ds_list_add_unique(global.escaperoom, id());
}

void obj_escapecollectbig::taken(const Instance& taker) {
    if (image_alpha != 1 || room::current() == rm_editor) return;
    scr_soundeffect(sfx_bellcollectbig);
    if (!is_a<obj_player>(taker)) tv_do_expression(global.tv_exprcollect);
    give(big_award, taker);
}

void obj_giantcollect::create() { sprite_index = giant_sprite(sprite_index); }

// Does not use give(), because a fan of small pieces flies off instead of its own picture.
void obj_giantcollect::taken(const Instance& taker) {
    scr_soundeffect(sfx_collectgiantpizza);
    feed_v(full_health);
    if (global.bullet < most_bullets) ++global.bullet;
    show_points(x, y, pay(giant_award, score_of(taker)));
    // Lays 16 pieces out in a square of 4 by 4, 16 pixels apart. Cell 6 is column 2 in row 1, so
    // it starts at x - 16, y - 32.
    for (int cell = 0; cell < fan_size * fan_size; ++cell)
        create_collect(x - 48 + cell % fan_size * fan_cell, y - 48 + cell / fan_size * fan_cell,
                       any_small_collectible());
    instance_destroy(*this);
    // secret, x and y are still read after instance_destroy, so that call must not free the object
    // at once.
    if (secret) leave_secret_room(x, y);
}

void obj_timecollect::taken(const Instance&) {
    scr_soundeffect(sfx_collectpizza);
    feed_v(10);
    pay(time_award, global.collect);
    // With 2500 or less left, the number shown is the 500 of time that was won, not points. Above
    // that, 50 points go through heat_calculate and are added by hand, since pay() has already
    // been called for the heat.
    if (global.fill <= plenty_of_time) {
        win_escape_time(more_time);
        show_points(x, y, more_time);
    } else {
        const double points = heat_calculate(points_for_time);
        global.collect += points;
        show_points(x, y, points);
    }
    create_collect(x, y, sprite_index);
    instance_destroy(*this);
}

// The old golf ball plays for the first player.

const OnTouch<obj_giantcollect, obj_pizzaballOLD> giant_hit([](obj_giantcollect& self, obj_pizzaballOLD&) {
    scr_soundeffect(sfx_collectgiantpizza);
    feed_v(full_health);
    // A copy, since the shared award is constant. Marked as fixed it pays exactly 1000, where a
    // player's touch would have the heat counted in.
    pickup_award award = giant_award;
    award.fixed = true;
    show_points(self.x, self.y, pay(award, global.collect));
    for (int cell = 0; cell < fan_size * fan_size; ++cell)
        create_collect(self.x - 48 + cell % fan_size * fan_cell, self.y - 48 + cell / fan_size * fan_cell,
                       choose(spr_shroomcollect, spr_tomatocollect, spr_cheesecollect, spr_sausagecollect));
    instance_destroy(self);
});

const OnTouch<obj_timecollect, obj_pizzaballOLD> time_hit([](obj_timecollect& self, obj_pizzaballOLD&) {
    scr_soundeffect(sfx_collectpizza);
    feed_v(10);
    // Unlike a touch by a player, this gives no time: it is always 100 points, without heat.
    pickup_award award = time_award;
    award.points = 100;
    award.fixed = true;
    show_points(self.x, self.y, pay(award, global.collect));
    create_collect(self.x, self.y, self.sprite_index);
    instance_destroy(self);
});

// What falls

void FallingPickup::create() { vsp = random_range(-4, -2); }

void FallingPickup::step() {
    hide_in_block(*this);
    // Turns round before scr_collide moves it, so it bounces off a wall at the same speed: 3
    // becomes -3.
    if (scr_solid(*this, x + hsp, y)) hsp = -hsp;
    scr_collide(*this);
    // Whoever flies to his partner catches these, though nothing else touches him.
    with<obj_player>([this](const obj_player& player) {
        // Tested by distance, 16 pixels from the player's origin, and not through the touch
        // handler below.
        if (player.state == gotoplayer && distance_to_point(*this, player.x, player.y) < 16) taken(player);
    });
}

const OnTouch<FallingPickup, obj_player> fallen_taken([](FallingPickup& self, obj_player& player) {
    self.taken(player);
});

void obj_pizzaslice::room_start() {
    // Slices are remembered like the pickups in the air, though they fall. In the editor neither
    // this nor destroyed() uses the list, so a slice can be placed again.
    if (room::current() != rm_editor && remembers(global.saveroom, *this)) instance_destroy(*this);
}

void obj_pizzaslice::destroyed() {
    if (room::current() != rm_editor) ds_list_add_unique(global.saveroom, id());
}

void obj_pizzaslice::taken(const obj_player& taker) {
    ring_anew(global.collectsfx);
    feed_v(5);
    show_points(x, y, pay(slice_award, score_of(taker)));
    instance_destroy(*this);
}

void obj_pizzacollectphy::create() {
    parent::create();
    sprite_index = any_small_collectible();
}

void obj_pizzacollectphy::step() {
    parent::step();
    // It slides no further once it has landed; in the air it keeps its sideways speed.
    if (grounded) hsp = 0;
}

void obj_pizzacollectphy::taken(const obj_player& taker) {
    if (vsp <= 0) return;  // it is still on its way out
    ring_anew(global.collectsfx);
    feed_v(5);
    show_points(x, y, pay(fallen_award, score_of(taker)));
    instance_destroy(*this);
}

void obj_pizzacoin::step() {
    parent::step();
    // A coin that falls into the sauce is lost: it is destroyed without being counted.
    if (touches<obj_boilingsauce>(*this)) instance_destroy(*this);
}

void obj_pizzacoin::taken(const obj_player&) {
    ring_anew(sfx_pizzacoin);
    ++global.pizzacoin;
    // Each coin sets the time of the indicator back to the full 50 frames, so it stays up while
    // coins keep coming.
    with<obj_pizzacoinindicator>([](obj_pizzacoinindicator& shown) { shown.show = coin_shown; });
    instance_destroy(*this);
}

// A frame in a boss's life, and whom it touches

#include "game/bosses/framework/boss.h"

#include <algorithm>
#include <cmath>

#include "game/bosses/framework/round_controller.h"
#include "game/bosses/framework/states.h"
#include "game/combat/hit_stop.h"
#include "game/combat/hitboxes.h"
#include "game/combat/projectiles.h"
#include "game/common/collision.h"
#include "game/common/palette.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/corpse.h"
#include "game/enemies/framework/states.h"
#include "game/player/coop.h"
#include "game/presentation/sounds.h"
#include "game/progression/save/save_system.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

constexpr double health_for_a_phase = 500;
constexpr double behind_the_players = -6;  // but before everything else
// The number of the alarm, and the frames from one afterimage to the next.
constexpr int trail = 0, trail_pause = 6;  // an alarm

// end_step() counts these down and lifts the invincibility when it finds 0. A touch sets 25, so
// the 26th end_step() lifts it. An untouchable state sets 2 anew in step(), so after the last such
// step() the third end_step() lifts it.
constexpr double safe_after_touch = 25, safe_after_untouchable = 2;
constexpr double bullet_damage = 30, parry_damage = 30;
constexpr double parried_up = -14;
constexpr int deepest_in_wall = 64;
constexpr double clearly_nearer = 100;

// normal, into which start_round() puts a boss, has no entry here, so a kind has to bring that
// state in its own table.
const StateTable<par_boss> shared{
    {arenaround, state_boss_arenaround},
    {hitstop, state_boss_chainsaw},
    {hit, [](par_boss& boss) { scr_enemy_hit(boss); }},
    {stun, state_boss_stun},
    {walk, state_boss_walk},
    {bump, state_boss_bump},
    {taunting, state_boss_taunt},
    {parry, state_boss_parry},
};

// Its own, or others that can't be mistaken for those of a player who looks like it
double free_colors(Sprite palette) {
    const auto is_free = [&](double column) {
        bool worn = false;
        with<obj_player>([&](const obj_player& player) {
            worn |=
                check_player_coop(player) && player.spr_palette == palette && player.paletteselect == column;
        });
        return !worn;
    };
    // With two players the search can't come back empty: if one of them wears column 1, the other
    // can block 3 or 4, but not both. The result is dereferenced unchecked, so a third player
    // would need a further column.
    constexpr double own = 1, others[] = {3, 4};
    return is_free(own) ? own : *std::ranges::find_if(others, is_free);
}

// Between two players it doesn't waver: the other has to be clearly nearer.
obj_player& choose_target(const par_boss& boss) {
    obj_player& nearest = nearest_player(boss);
    // A target at distance 350 is kept while the nearest player is at 260 (350 < 360) and dropped
    // when he is at 240 (350 >= 340). A target who is no longer present is dropped at any
    // distance.
    const bool stays = check_player_coop(boss.target()) &&
                       distance_to(boss, boss.target()) < distance_to(boss, nearest) + clearly_nearer;
    return stays ? boss.target() : nearest;
}

bool is_one_of(const std::vector<actor_state>& states, actor_state state) {
    return std::ranges::find(states, state) != states.end();
}

}  // namespace

par_boss::par_boss() {
    drawn_as(*this, {}, behind_the_players);
    state = arenaround;
    movespeed = 0;
    grounded = destroyable = false;
    important = true;
    // While it is in one of these, step() renews its invincibility. The constructor of a kind runs
    // after this one and may add to the list or replace it.
    untouchable_in = {walk, taunting, parry, arenaround};
}

void par_boss::create() {
    if (!sprite_index) sprite_index = idlespr;
    // attack_pause() reads attack_max at phase - 1 without a check, so a kind has to list at least
    // max_phase pauses. The phase can climb that far.
    attack_cooldown = attack_pause();
    targetplayer = lastplayerid = player1();
    usepalette = bool(spr_palette);
    paletteselect = free_colors(spr_palette);
}

void par_boss::room_start() {
    with<obj_bosscontroller>([&](obj_bosscontroller& controller) { controller.bossID = *this; });
}

// What its file may use

void par_boss::set_phases(int phases) {
    // Three phases give 3 * 500 = 1500. The current health is filled up as well, so a call in the
    // middle of a match would heal it.
    max_phase = phases;
    hp = max_hp = health_for_a_phase * phases;
}

void par_boss::begin(actor_state next, Sprite sprite) {
    state = next;
    sprite_index = sprite;
    image_index = 0;
}

// Forgets the blow it took since its last attack and refills the pause from the current phase, so
// a later phase can attack at another pace.
void par_boss::attack_begins() {
    targetstunned = false;
    attack_cooldown = attack_pause();
}

double par_boss::side_of_target() const { return sign(target().x - x); }
double par_boss::side_of_centre() const { return x > room::width() / 2.0 ? -1 : 1; }
double par_boss::distance_across() const { return std::abs(target().x - x); }

// side_of_target() gives 0 right above or below the target. A scale of 0 would make the sprite
// vanish, so it keeps the way it faced.
void par_boss::face(double side) {
    if (side != 0) image_xscale = side;
}

// Walls are thin, and behind them the room ends.
bool par_boss::wall_ahead(double within) const {
    // Moving left at x = 8 with within = 10 it looks at -2, outside the room, and that counts as a
    // wall. Without horizontal speed nothing is ahead.
    const double there = x + sign(hsp) * within;
    return hsp != 0 && (there < 0 || there > room::width() || scr_solid(*this, there, y));
}

// Up first, and never out of the room
void par_boss::lift_out_of_wall() {
    // The order is up, the way it faces, down, and backwards. Once a way has brought it out,
    // scr_solid() is false for the rest, which then take 0 steps and change nothing.
    for (const Point& way : {Point{0, -1}, {image_xscale, 0}, {0, 1}, {-image_xscale, 0}}) {
        const int steps =
            scr_solid(*this, x, y) ? std::max(0, try_solid(*this, way.x, way.y, deepest_in_wall)) : 0;
        const Point there{x + way.x * steps, y + way.y * steps};
        // A way that ends beyond the sides or the top is given up and the next one tried from the
        // same place. The bottom isn't checked.
        if (there.x < 0 || there.x > room::width() || there.y < 0) continue;
        x = there.x;
        y = there.y;
    }
}

// Its frame

void par_boss::run_state() { shared.run(*this); }

void par_boss::step() {
    targetplayer = choose_target(*this);
    if (!is_present(*lastplayerid)) lastplayerid = *partner_of(*lastplayerid);  // he has left, or rides along
    // Empty health isn't enough for the last blow. It waits while the boss is thrown or in its
    // corner, and a boss in its second life, which begin_second_life() makes destroyable, doesn't
    // come through here at all.
    if (hp <= 0 && !beaten && !playerdestroyed && !thrown && !destroyable &&
        !is_any(state, arenaround, fistmatch))
        boss_destroy(*lastplayerid);
    grav = 0.5;
    run_state();
    // The state may have destroyed it, and then nothing below may bring its timers or alarms back
    // to life.
    if (!alive()) return;

    if (is_one_of(untouchable_in, state)) {
        invincible = true;
        inv_timer = safe_after_untouchable;
    }
    // These lists are asked after run_state(), so they go by the state in which the frame ends.
    // touch() reads attacking, and end_step() reads colliding to choose how it moves.
    attacking = is_one_of(attacks_in, state);
    colliding = !is_one_of(passes_walls_in, state);
    // The alarm is set only when it isn't running. Setting it in each step would put it off for as
    // long as the state lasts, and no afterimage would appear.
    if (is_one_of(trails_in, state) && alarm[trail] < 0) alarm[trail] = trail_pause;
}

void par_boss::alarm_rings(int which) {
    if (which == trail) create_afterimage(x, y, sprite_index, image_index - 1).xscale = image_xscale;
}

void par_boss::end_step() {
    // Tested before the countdown, so that a timer of 0 still covers the time up to this point. At
    // -1 it rests.
    if (inv_timer == 0) invincible = false;
    if (inv_timer >= 0) --inv_timer;
    // grounded is still what it was before this frame's movement, since scr_collide() comes below.
    if (grounded && !is_any(state, hit, stun)) {
        thrown = false;
        if (jugglecount > 0) --jugglecount;
    }
    if (colliding) return scr_collide(*this);
    x += hsp;
    y += vsp;
}

// Gone: beaten and landed, or sent away as somebody's guest

void par_boss::destroyed() {
    clear_away();
    // A boss that isn't important, or one tried out in the editor, leaves no trace in the story.
    if (important && room::current() != rm_editor) set_story_flag(story_key);
    scr_soundeffect(sfx_killingblow);
    show_hit(*this);
    instance_create<obj_bangeffect>(x, y);
    create_body(*this, spr_dead);
}

void par_boss::draw() {
    palette_use(spr_palette, paletteselect);
    draw_self();
    palette_reset();
}

// Who touches it

namespace {

// M charges with his shoulder where others run, and the rider dashes and punches.
actor_state blow_of(const obj_player& player) {
    // Both moves are looked up as mach3, so a kind needs that one entry in player_hurtstates to be
    // hurt by them. For a rider it takes instakillmove as well; otherwise his own state is looked
    // up.
    const bool rides_it_down =
        player.instakillmove && is_any(player.state, ratmount, ratmountjump, ratmountpunch);
    return rides_it_down || player.state == shoulderbash ? mach3 : player.state;
}

void touch(par_boss& boss, obj_player& player) {
    // A kind without player_hurtstates is left out of touches both ways: its own attacks don't
    // strike by touch either.
    if (boss.player_hurtstates.empty()) return;
    // An attacking boss looks up its own state in boss_hurtstates, any other the player's move in
    // player_hurtstates. So in one touch only one side is hurt, and a blow can't interrupt an
    // attack this way.
    const auto& damages = boss.attacking ? boss.boss_hurtstates : boss.player_hurtstates;
    const auto damage = damages.find(boss.attacking ? boss.state : blow_of(player));
    if (damage == damages.end() || (!boss.attacking && boss.invincible)) return;
    // Noted before the damage is dealt, since step() and decide_on_time() give the last blow to
    // whoever stands here.
    boss.lastplayerid = player;
    if (boss.attacking) return boss.player_hurt(damage->second, player);
    // Set before boss_hurt(), so that a kind which overrides it can still change the timer.
    boss.invincible = true;
    boss.inv_timer = safe_after_touch;
    boss.boss_hurt(damage->second, player);
}
const OnTouch<par_boss, obj_player> touched(touch);

// A taunt in time turns its own strength against it. The player goes on with what the taunt interrupted.
const OnTouch<obj_parryhitbox, par_boss> parried([](obj_parryhitbox& box, par_boss& boss) {
    obj_player* player = box.owner();
    // A box turns one blow and is then spent. The state must be one that does damage, or there is
    // nothing to turn back.
    if (!player || box.collisioned || !boss.boss_hurtstates.contains(boss.state) ||
        is_one_of(boss.boss_unparryablestates, boss.state))
        return;
    // Read before boss_hurt() and box.parry() and written back after both, so that whatever they
    // do to the stored move doesn't last.
    const actor_state move = player->tauntstoredstate;
    const Sprite sprite = player->tauntstoredsprite;
    const double movespeed = player->tauntstoredmovespeed;
    boss.lastplayerid = *player;
    boss.boss_hurt(parry_damage, *player);
    // After boss_hurt(), so that these speeds replace those it may have set. y grows downwards, so
    // -14 throws the boss up.
    boss.hitvsp = parried_up;
    boss.hithsp = boss.movespeed = 0;
    box.parry();
    player->tauntstoredstate = move;
    player->tauntstoredsprite = sprite;
    player->tauntstoredmovespeed = movespeed;
});

const OnTouch<par_boss, obj_shotgunbullet> shot([](par_boss& boss, obj_shotgunbullet& bullet) {
    if (boss.attacking || boss.invincible) return;
    // A bullet that names no player leaves the last blow with whoever had it before.
    if (bullet.playerid) boss.lastplayerid = bullet.playerid;
    boss.boss_hurt_noplayer(bullet_damage);
});

// It may come out of a state that passes walls in the middle of one. Whoever trembles from a blow stays
// there.
const OnTouch<par_boss, obj_solid> lifted_out([](par_boss& boss, obj_solid&) {
    if (boss.colliding && !is_any(boss.state, hit, hitstop)) boss.lift_out_of_wall();
});

}  // namespace

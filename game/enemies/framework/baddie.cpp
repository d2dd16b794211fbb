// The life of an enemy: its frame, its end, and what it leaves

#include "game/enemies/framework/baddie.h"

#include <algorithm>
#include <cmath>
#include <utility>

#include "game/combat/hit_stop.h"
#include "game/combat/hitboxes.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/state_table.h"
#include "game/common/utilities.h"
#include "game/devtools/custom_level.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/contact_box.h"
#include "game/enemies/framework/corpse.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/sounds.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/spikes.h"
#include "game/player/moves.h"
#include "game/presentation/sounds.h"
#include "game/progression/combo.h"
#include "game/progression/escape_spawn.h"
#include "game/progression/hallways.h"
#include "game/progression/level_modes.h"
#include "runtime/collision.h"
#include "runtime/game.h"
#include "runtime/log.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// At 60 frames a second this is 9.
constexpr int flash_frames = 0.15 * game::frame_rate;
constexpr int trail_pause = 5;
constexpr double lost = 100;  // pixels outside the room
constexpr double at_feet = 43, behind_feet = 20;
constexpr int own_width = 40;

void die_with_style(obj_baddie& enemy) {
    scr_soundeffect_randompitch(sfx_hitenemy, 0.9, 1.1);
    baddie_kill_bonus();
    instance_destroy(enemy);
}

// Looks one pixel to each side, because an enemy that is stopped at a spike touches it without
// overlapping.
bool touches_spike(const obj_baddie& enemy) {
    if (enemy.spikeproof || !instance_exists<obj_spike>()) return false;
    return place_meeting<obj_spike>(enemy, enemy.x + 1, enemy.y) ||
           place_meeting<obj_spike>(enemy, enemy.x - 1, enemy.y) ||
           place_meeting<obj_spike>(enemy, enemy.x, enemy.y + 1) ||
           place_meeting<obj_spike>(enemy, enemy.x, enemy.y - 1);
}

}  // namespace

obj_baddie::obj_baddie() {
    wear({.walk = spr_baddie});
    spr_palette = spr_baddie_palette;
}

void obj_baddie::settings(Settings& with) {
    parent::settings(with);
    with.field("state", state);
    with.field("elite", elite);
    with.field("escape", escape);
    with.field("arena", arena);
    with.field("wave", wave);
    with.field("movespeed", movespeed);
    with.field("timedgate", timedgate);
    with.field("spr_idle", idlespr);
    with.field("spr_dead", spr_dead);
}

// The setting is the plain number of the state, so a change in the order of actor_state would
// change what existing room files mean.
void read_setting(std::string_view text, actor_state& state) {
    int number = int(state);
    Settings("state", text).field("state", number);
    state = actor_state(number);
}

// Whatever is missing falls back to the walking sprite, so walk has to be given. A missing dead
// sprite instead leaves spr_dead as it was.
void obj_baddie::wear(const Clothes& clothes) {
    const auto or_walk = [&](Sprite sprite) { return sprite ? sprite : clothes.walk; };
    walkspr = clothes.walk;
    idlespr = or_walk(clothes.idle);
    turnspr = or_walk(clothes.turn);
    landspr = or_walk(clothes.land);
    stunfallspr = or_walk(clothes.stun);
    scaredspr = or_walk(clothes.scared);
    ragespr = or_walk(clothes.rage);
    if (clothes.dead) spr_dead = clothes.dead;
    drawn_as(*this, walkspr);
}

void obj_baddie::recolor(double column) {
    usepalette = true;
    paletteselect = column;
}

// The green of elitegrab goes before the yellow of an elite.
Color obj_baddie::tint() const { return elitegrab ? c_green : elite ? c_yellow : image_blend; }

// It begins

namespace {

// Who was drawn into a cell of a room's map has its feet in the floor below, and deeper in a slope.
void step_out_of_floor(obj_baddie& enemy) {
    const int deepest = touches<obj_slope>(enemy) ? 32 : 16;
    const auto is_in_floor = [&](double y) {
        return scr_solid(enemy, enemy.x, y) || place_meeting<obj_platform>(enemy, enemy.x, y);
    };
    // Looks for the smallest lift that frees it: 5 pixels deep, it goes up by 5. If even the
    // deepest one doesn't, it stays where it is.
    int up = 0;
    while (up <= deepest && is_in_floor(enemy.y - up)) ++up;
    // ystart moves along, so that the place it began at is out of the floor too.
    if (up <= deepest) enemy.ystart = enemy.y -= up;
}

}  // namespace

// With a shoulder in a block it couldn't take a step before somebody breaks that.
void step_out_of_block(obj_baddie& enemy, int widest) {
    if (enemy.wallproof || is_any(enemy.state, secret, underground) || !scr_solid(enemy, enemy.x, enemy.y))
        return;
    // Takes the shorter way out, and the left one if both are equal: 6 to the left and 10 to the
    // right moves it left by 6. If neither side gives a way, it stays.
    const int left = try_solid(enemy, -1, 0, widest), right = try_solid(enemy, 1, 0, widest);
    if (left > 0 && (right < 0 || left <= right))
        enemy.x -= left;
    else if (right > 0)
        enemy.x += right;
}

void obj_baddie::room_start() {
    // Comes first, so an enemy that is already beaten is not moved or strengthened before it goes.
    if (remembers(global.baddieroom, *this)) return instance_destroy(*this);
    step_out_of_floor(*this);
    step_out_of_block(*this, own_width);
    // elitehp is above 0 after the first time, which keeps hp from growing with each run: 1
    // becomes 2 and stays 2.
    if (elite && elitehp <= 0) {  // this runs again after every pause
        elitehp = ++hp;
        if (elite_colors) recolor(1);
    }
    if (escape) wait_for_escape(*this);
}

void obj_baddie::enter_escape() {
    constexpr double dazed = 20;
    boundbox = false;                                // the old one went while it slept
    // A flier in the air waits in idle with the stunned picture, and bombreset holds back its
    // attack; the others are really stunned for the same 20 frames.
    if (grav == 0 && !scr_solid(*this, x, y + 1)) {  // it would fall, and take long to get back up
        bombreset = dazed;
        return show_once(stunfallspr);
    }
    state = stun;
    sprite_index = stunfallspr;
    stunned = dazed;
}

// It lives

namespace {

// Only the states that run in step. grabbed, lungeattack and secret are handled in end_step.
const StateTable<obj_baddie> shared_states{
    {walk, scr_enemy_walk},
    {idle, scr_enemy_idle},
    {turn, scr_enemy_turn},
    {land, scr_enemy_land},
    {hit, [](obj_baddie& enemy) { scr_enemy_hit(enemy); }},
    {stun, scr_enemy_stun},
    {throw_, scr_pizzagoblin_throw},
    {rage, scr_enemy_rage},
    {charge, scr_enemy_charge},
    {chase, scr_enemy_chase},
    {pummel, scr_enemy_pummel},
    {staggered, scr_enemy_staggered},
    {ghostpossess, scr_enemy_ghostpossess},
};

}  // namespace

void obj_baddie::run_state() {
    shared_states.run(*this);
    // State code may send any enemy back to walk; one that doesn't walk is put in idle before the
    // rest of the step sees it.
    if (!walks && state == actor_state::walk) state = actor_state::idle;
}

namespace {

// From its first frame on, and again after whatever has put it to sleep. Its box may have slept beside it.
void meet_players(obj_baddie& enemy) {
    enemy.boundbox = true;
    // A box that is still there is kept, so the enemy never gets a second one here.
    if (enemy.collisionbox) return;
    auto& box = instance_create<obj_baddiecollisionbox>(enemy.x, enemy.y);
    box.sprite_index = box.mask_index = enemy.sprite_index;
    box.baddieID = enemy;
    enemy.collisionbox = box;
}

}  // namespace

void obj_baddie::step() {
    if (room::current() == rm_editor || !instance_exists<obj_player>()) return;  // it is nobody's enemy there
    run_state();
    // The state's code may have destroyed the enemy, and the rest must not act for it then.
    if (!alive()) return;

    if (state != stun) {
        // Cleared outside stun, so each stun can bring one bird and no more.
        birdcreated = thrown = false;
    } else if (sees_stars && stunned > stars_above && !birdcreated) {
        birdcreated = true;
        instance_create<obj_enemybird>(x, y).ID = *this;
    }
    // Set only while it isn't running. Setting it every step would put off its end for ever, and
    // the flash would stay.
    if (flash && std::as_const(alarm)[flash_ends] <= 0) alarm[flash_ends] = flash_frames;

    if (!brave) scr_scareenemy(*this);
    // Lowered before the enemy looks for a target, so a pause of 1 ends in time for an attack in
    // this very step.
    if (bombreset > 0) --bombreset;
    look_for_trouble();
    if (ragebuffer > 0) --ragebuffer;
    if (weapon && !hitboxcreate && is_any(state, armed_in, rage)) strike_out(*this, weapon);
    if (state != chase) momentum = 0;

    if (state != grabbed) depth = 0;
    if (!boundbox && !untouchable) meet_players(*this);
}

// Both trails set their alarm again only while their condition holds, so a change of state is
// enough to end them.
void obj_baddie::alarm_rings(int which) {
    if (which == flight_trail) {  // the trail of one that flies
        const double off = random_range(-20, 20);
        instance_create<obj_machalleffect>(x + off, y + off);
        if (state == stun && hsp != 0 && thrown) alarm[flight_trail] = trail_pause;
    } else if (which == flash_ends) {
        flash = 0;
    } else if (which == bang) {
        instance_create<obj_bangeffect>(x, y);
    } else if (which == rage_trail) {  // the trail of one that rages
        create_afterimage(x, y, sprite_index, 0).xscale = image_xscale;
        if (grounded) make<obj_dashcloud2>();
        if (state == rage) alarm[rage_trail] = trail_pause;
    }
}

namespace {

// A taunt gets the stunned up and lets those attack who have just attacked.
void hear_taunts(obj_baddie& enemy) {
    if (nearest_player(enemy).state != taunting) {
        if (enemy.state != throw_) enemy.provoked = false;
        return;
    }
    enemy.stunned = enemy.scaredbuffer = 0;
    // provoked marks that this taunt has been used. Without it one long taunt would clear the
    // pause after every attack; it falls once the taunt is over and the enemy isn't attacking.
    if (enemy.state != throw_ && !enemy.provoked && enemy.bombreset > 0) {
        enemy.bombreset = 0;
        enemy.provoked = true;
    }
}

// A way out is a wall to whoever isn't thrown through it, or the room would empty itself.
void stay_in_room(obj_baddie& enemy) {
    // Looks where the enemy would be after this step, not where it is.
    const auto* way =
        enemy.thrown ? nullptr : instance_place<obj_hallway>(enemy, enemy.x + enemy.hsp, enemy.y);
    // Only movement the way the exit points is stopped: hsp -2 at an exit with xscale -1 becomes
    // 0, while +2 leads back into the room and is kept.
    if (way && sign(enemy.hsp) == sign(way->image_xscale)) enemy.hsp = 0;
}

}  // namespace

void obj_baddie::end_step() {
    if (room::current() == rm_editor) return;  // who flies would fall out of the air
    // Its holder has moved by now.
    if (state == grabbed) scr_enemy_grabbed(*this);
    if (state == lungeattack) scr_enemy_lungeattack(*this);
    if (state == secret) scr_enemy_secret(*this);
    scr_squash(*this);
    if (state != hit && !(state == stun && thrown)) linethrown = false;
    // Ends the step here, since an enemy that has just died must not collide, leave dust or be
    // destroyed once more below.
    if (touches_spike(*this)) return die_with_style(*this);

    if (use_collision && !is_any(state, grabbed, pummel)) {
        // Has to come before scr_collide: to clear hsp after the move would be too late.
        stay_in_room(*this);
        scr_collide(*this);
    }
    if (invtime > 0) --invtime;
    if (sprite_index == walkspr && hsp != 0 && !walks_on_air && on_last_frame())
        create_particle(x - behind_feet * image_xscale, y + at_feet, particle_stepcloud);
    else if (state != charge)
        image_speed = 0.35;
    if (instance_exists<obj_player>()) hear_taunts(*this);

    // A thrown enemy ends 100 pixels beyond the left, right or upper edge. Below the room that
    // holds for everyone, thrown or not.
    const bool flew_out = thrown && (x > room::width() + lost || x < -lost || y < -lost);
    if (flew_out || y > room::height() + lost) instance_destroy(*this);
}

void obj_baddie::outside_room() {
    const bool below = y > room::height() + lost;
    // An enemy that wasn't thrown may stray a whole room's width to either side: in a room 1000
    // wide it lives on from x = -1000 to 2000.
    if (!below && x <= 2 * room::width() && x >= -room::width()) return;
    trace("destroyed ", below ? 1 : 2);
    die_with_style(*this);
}

void obj_baddie::walk_on() {
    state = walk;
    sprite_index = walkspr;
}

void obj_baddie::show_once(Sprite sprite) {
    state = idle;
    pose = sprite;
    show(*this, sprite);
}

// It ends

void obj_baddie::leave_body() { create_body(*this, spr_dead).image_blend = tint(); }

namespace {

void reward_for(const obj_baddie& enemy) {
    // The super taunt charge and the kill count only when no hits are left; the combo time, stars
    // and shake come either way.
    if (!enemy.has_hits_left()) {
        charge_super_taunts();
        reward_kill();
    }
    global.combotime = full_time;
    if (instance_exists<obj_hardmode>()) ++global.heatmeter_count;
    for (int piece = 0; piece < 3; ++piece) fling_debris(enemy.x, enemy.y, spr_slapstar);
    instance_create<obj_bangeffect>(enemy.x, enemy.y);
    // Three pixels, falling by three a second: over after one second.
    camera_shake(3, 3);
}

void say_farewell() {
    // Speaks in about 5 of 100 cases.
    if (random_range(0, 100) < 95) return;
    scr_soundeffect(sfx_farewell1, sfx_farewell2, sfx_farewell3, sfx_farewell4, sfx_farewell5, sfx_farewell6,
                    sfx_farewell7, sfx_farewell8, sfx_farewell9, sfx_farewell10, sfx_farewell11,
                    sfx_farewell12, sfx_farewell13, sfx_farewell14, sfx_farewell15);
}

}  // namespace

void obj_baddie::destroyed() {
    // room_start destroys remembered enemies, which leads here too. The test lets them go without
    // a body, sound or second reward.
    if (room::current() == rm_editor || remembers(global.baddieroom, *this)) return;
    if (!has_hits_left()) leave_body();
    scr_soundeffect(sfx_killingblow);
    // An important enemy gives no reward and isn't noted in escaperoom, but is remembered in
    // baddieroom like the others.
    if (important) {
        trace("destroy unimportant");
        show_hit(*this);
        say_farewell();
    } else {
        reward_for(*this);
        if (escape) global.escaperoom.push_back(id());
    }
    // Stored last, because the test at the top takes a stored id for an enemy already dealt with.
    global.baddieroom.push_back(id());
}

// Whom and what it touches

namespace {

// Blocks that can be broken leave it alone, unless they are walls to one side.
const OnTouch<obj_baddie, obj_solid> crushed([](obj_baddie& enemy, obj_solid&) {
    static const Kind oneway = find_kind("obj_onewaybigblock");
    if (enemy.wallproof || is_any(enemy.state, grabbed, pummel, hit, secret)) return;
    // Ordinary solids kill. A breakable block does so only if it is, or stands with, an
    // obj_onewaybigblock that the enemy touches.
    if (!touches<obj_destructibles>(enemy) || place_meeting(enemy, enemy.x, enemy.y, oneway))
        instance_destroy(enemy);
});

const OnTouch<obj_baddie, obj_boilingsauce> cooked([](obj_baddie& enemy, obj_boilingsauce&) {
    instance_destroy(enemy);
});

bool marches(const obj_baddie& enemy) { return enemy.hsp != 0 && !is_any(enemy.state, grabbed, stun, turn); }

// Twins that walk into each other part: the elder gives way. Beside the other one it only waits: behind one
// who can't go on, it would step to and fro.
const OnTouch<obj_baddie, obj_baddie> keeps_apart([](obj_baddie& enemy, obj_baddie& other) {
    constexpr double beside = 20;  // pixels
    // The touch may be reported to both; comparing ids lets only the one with the lower id react,
    // so they don't both give way.
    if (enemy.kind() == other.kind() && enemy.id() < other.id() && enemy.image_xscale == other.image_xscale &&
        marches(enemy) && marches(other))
        enemy.hsp = std::abs(enemy.x - other.x) < beside ? -other.image_xscale : 0;
});

const OnTouch<obj_baddie, obj_slaphitbox> seized([](obj_baddie& enemy, obj_slaphitbox& hand) {
    instance_create<obj_punchdust>(enemy.x + 40 * player1().xscale, enemy.y);
    with<obj_player>([&](obj_player& player) {
        show(player, player.spr_haulingstart);
        player.state = grab;
    });
    // From here scr_enemy_grabbed moves it in end_step, and crushed and scr_collide leave it
    // alone.
    enemy.state = grabbed;
    // Used up by the grab, so the same hand doesn't go on to seize others in later frames.
    instance_destroy(hand);
});

}  // namespace

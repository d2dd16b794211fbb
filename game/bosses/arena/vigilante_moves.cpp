// The Zivivaviz's moves. Before each blow he winds up, and can be avoided; after most he is open.

#include <cmath>

#include "game/bosses/arena/vigilante.h"
#include "game/bosses/framework/states.h"
#include "game/combat/projectiles.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// Carries out the boss's attacks frame by frame. A start function such as draw_revolver or
// start_attack sets the fields a move reads and begins its state; vigilante_moves then runs that
// state's function each frame until he rests, bumps off a wall or passes on to another state.
// Blows go through charge, which holds him still until the wind-up ends and then starts what blow
// names. The moves share movespeed, which go turns into hsp, and buffer, so whatever starts a move
// has to set them for it.
SPRITE(spr_playerV_jump);
SPRITE(spr_playerV_mach1);
SPRITE(spr_playerV_mach2boost);
SPRITE(spr_playerV_mach3boost);
SPRITE(spr_playerV_crazyrun);
SPRITE(spr_playerV_dive);
SPRITE(spr_playerV_divekick);
SPRITE(spr_playerV_bodyslamprep);
SPRITE(spr_playerV_bodyslam);
SPRITE(spr_playerV_bodyslamland);
SPRITE(spr_playerV_revolveraim);
SPRITE(spr_playerV_kickwindup);
SPRITE(spr_playerV_flurrywindup);
SPRITE(spr_playerV_dashwindup);
SPRITE(spr_playerV_uppunchwindup);
SPRITE(spr_revolvershot);
SPRITE(spr_millionpunchhitbox);

constexpr double dash_speed = 12, kick_speed = 15, rush_speed = 17;
constexpr double turns_before_wall = 116;
constexpr double hop_up = -11, jump_up = -14, dive_down = 10, pound_speed = 20;
constexpr double over_player = 24, follow_speed = 7;
constexpr double punches_for = 180, punching_speed = 4;

// Before him while he punches, and no parry helps: away from it
struct obj_millionpunchhitbox : obj_bosshitbox {
    OBJECT(obj_millionpunchhitbox, obj_bosshitbox)
    obj_millionpunchhitbox() {
        drawn_as(*this, spr_millionpunchhitbox, -7, 0.5);
        dmg = 10;
    }
    void step() override {
        const par_boss* boss = baddieID.get();
        // hitstop is allowed too, so that the box outlives the freeze of a hit. When he leaves the
        // punches in any other way it goes by itself, and no move has to remove it.
        if (!boss || !is_any(boss->state, millionpunch, hitstop)) return instance_destroy(*this);
        x = double(boss->x);
        y = double(boss->y);
        image_xscale = double(boss->image_xscale);
        // The count runs only after a hit. collisioned stays set for 11 frames and is then
        // cleared, so the box can hurt again and again, but not in each frame.
        if (!collisioned || --col_buffer > 0) return;
        collisioned = false;
        col_buffer = pause;
    }

    static constexpr double pause = 11;

    Ref<par_boss> baddieID;
    double col_buffer = pause;  // frames until it can hit again
};

void leave_jump_cloud(par_boss& boss) {
    // Cleared here at once, so that code later in the same frame already takes him to be in the
    // air.
    boss.grounded = false;
    instance_create<obj_highjumpcloud2>(boss.x, boss.y).image_xscale = boss.image_xscale;
}

void go(par_boss& boss) { boss.hsp = boss.image_xscale * boss.movespeed; }

void slow_down(obj_vigilantebossOLD& boss) {
    go(boss);
    // He loses 0.2 a frame: a punch from 17 lasts 85 frames and a kick from 15 lasts 75, if no
    // wall is met.
    boss.movespeed = Approach(boss.movespeed, 0, 0.2);
    if (boss.movespeed == 0) rest(boss);
    if (boss.wall_ahead()) bump_off(boss);
}

// Toward the player's head
void follow(par_boss& boss, double speed) {
    const double move = boss.distance_across() > over_player ? boss.side_of_target() : 0;
    boss.face(move);
    boss.hsp = move * speed;
}

// The revolver

void boss_vigilante_revolver(obj_vigilantebossOLD& boss) {
    boss.hsp = 0;
    if (!boss.on_last_frame()) return;
    // Two shots take three passes of the animation: the count goes from 2 to 1 and from 1 to 0
    // with a shot each, and the third pass finds 0 and rests. In that last pass he is open.
    if (boss.shots-- <= 0) return rest(boss);
    fire_revolver(boss);
    // shots_fired is at least 1 here, so -1 never matches. A 0 is dealt with in draw_revolver.
    if (++boss.shots_fired != boss.hops_after) return;
    boss.vsp = hop_up;
    leave_jump_cloud(boss);
}

// The dash, and the kick at its end

void boss_vigilante_mach1(obj_vigilantebossOLD& boss) {
    const double reach = boss.dives ? 400 : boss.phase == 1 ? 224 : 380;
    // Read before go sets hsp anew. From 0 he gains 0.5 a frame, so near the player he stays in
    // place and kicks or jumps on the 24th frame, when the 12 are reached. Once he has begun to
    // run, he isn't held back again.
    const bool stands = boss.hsp == 0;
    boss.image_speed = 0.6;
    boss.movespeed = Approach(boss.movespeed, dash_speed, 0.5);
    go(boss);
    // Before somebody who is near he gets up speed on the spot, or he would have run past him when he kicks.
    if (stands && !boss.pursues && boss.movespeed < dash_speed && boss.distance_across() < reach)
        boss.hsp = 0;
    if (ended(boss, spr_playerV_mach1)) boss.sprite_index = spr_playerV_bootsmove;
    if (boss.grounded && !boss.dashcloudid) {
        auto& cloud = instance_create<obj_dashcloud>(boss.x, boss.y);
        cloud.image_xscale = double(boss.image_xscale);
        boss.dashcloudid = cloud;
    }
    if (boss.wall_ahead()) return bump_off(boss);
    if (boss.pursues) {
        if (boss.wall_ahead(turns_before_wall)) boss.begin(skid, spr_playerV_mach2boost);
    } else if (boss.grounded && boss.movespeed == dash_speed && boss.distance_across() < reach) {
        boss.begin(boss.dives ? jump : crouchslide,
                   boss.dives ? spr_playerV_bootsjump : spr_playerV_divekick);
        if (!boss.dives) {
            boss.movespeed = boss.phase == 1 ? dash_speed : kick_speed;
            return;
        }
        // The jump state throws whatever sticks are left, so a dive must begin with none.
        boss.sticks = 0;
        boss.vsp = hop_up;
        leave_jump_cloud(boss);
    }
}

void boss_vigilante_machslide(obj_vigilantebossOLD& boss) {
    go(boss);
    boss.movespeed = Approach(boss.movespeed, 0, 0.4);
    if (!boss.on_last_frame()) return;
    boss.image_xscale *= -1;
    // Without this he would turn again at the next wall. dives stays as it was, so it still
    // decides how the second dash ends. As he has full speed already, he skips the wait on the
    // spot.
    boss.pursues = false;
    boss.movespeed = dash_speed;
    boss.begin(mach1, spr_playerV_bootsmove);
}

void boss_vigilante_crouchslide(obj_vigilantebossOLD& boss) {
    // A dive comes here from the air and keeps its speed until he lands; then it becomes a kick
    // that slows down.
    if (boss.grounded) {
        boss.sprite_index = spr_playerV_divekick;
        return slow_down(boss);
    }
    go(boss);
    if (boss.wall_ahead()) bump_off(boss);
}

// Jumps, for dynamite or a dive

void throw_stick(obj_vigilantebossOLD& boss, double ahead, double up) {
    auto& stick = instance_create<obj_dynamite>(boss.x, boss.y);
    stick.obj_explosion = kind_of<obj_dynamiteexplosion_boss>;
    stick.image_xscale = double(boss.image_xscale);
    stick.movespeed = ahead;
    stick.vsp = -up;
}

void boss_vigilante_jump(obj_vigilantebossOLD& boss) {
    go(boss);
    if (boss.sticks > 0 && --boss.buffer <= 0) {
        // Two sticks fly apart: the first thrown gets 10 ahead and 8 up, the next 6 and 6. The
        // loop leaves sticks at 0, so when he comes back to this state after the throw he just
        // falls.
        for (; boss.sticks > 0; --boss.sticks) throw_stick(boss, 2 + 4 * boss.sticks, 4 + 2 * boss.sticks);
        return boss.begin(dynamite, spr_playerV_dynamitethrow);
    }
    // The sprite tells a dive from the other jumps. At the top, where vsp is no longer negative,
    // he shoots down at 10.
    if (boss.sprite_index == spr_playerV_bootsjump && boss.vsp >= 0) {
        boss.begin(crouchslide, spr_playerV_dive);
        boss.vsp = dive_down;
        return;
    }
    if (ended(boss, spr_playerV_jump)) show(boss, boss.fallspr);
    if (boss.grounded && boss.vsp >= 0) rest(boss);
}

void boss_vigilante_dynamite(obj_vigilantebossOLD& boss) {
    boss.image_speed = boss.phase == boss.max_phase ? 0.6 : 0.4;
    if (!boss.on_last_frame()) return;
    // After start_attack he draws, to shoot at the stick. After jump_with_dynamite he goes back to
    // jump instead, which lets him fall and rests when he lands.
    if (boss.shoots_after_throw) return draw_revolver(boss, 1);
    boss.begin(jump, boss.fallspr);
}

// Fists and feet

Sprite wind_up_for(actor_state blow) {
    return blow == punch          ? spr_playerV_kickwindup
           : blow == millionpunch ? spr_playerV_flurrywindup
           : blow == uppunch      ? spr_playerV_uppunchwindup
                                  : spr_playerV_dashwindup;
}

void boss_vigilante_charge(obj_vigilantebossOLD& boss) {
    boss.hsp = 0;
    if (!boss.on_last_frame()) return;
    switch (boss.blow) {
        case punch:
            boss.movespeed = rush_speed;
            return boss.begin(punch, spr_playerV_divekick);
        case millionpunch:
            boss.buffer = punches_for;
            instance_create<obj_millionpunchhitbox>(boss.x, boss.y).baddieID = boss;
            return boss.begin(millionpunch, spr_playerV_crazyrun);
        case uppunch:
            boss.movespeed = 2;
            boss.vsp = jump_up;
            leave_jump_cloud(boss);
            return boss.begin(uppunch, spr_playerV_superjump);
        default:
            boss.movespeed = 8;
            instance_create<obj_superdashcloud>(boss.x, boss.y).image_xscale = boss.image_xscale;
            return boss.begin(grabdash, spr_playerV_mach3boost);
    }
}

void boss_vigilante_handstandjump(obj_vigilantebossOLD& boss) {
    boss.movespeed = Approach(boss.movespeed, 10, 0.5);
    go(boss);
    if (boss.on_last_frame()) rest(boss);
}

void boss_vigilante_uppunch(obj_vigilantebossOLD& boss) {
    go(boss);
    if (boss.grounded && boss.vsp >= 0) rest(boss);
}

void boss_vigilante_millionpunch(obj_vigilantebossOLD& boss) {
    boss.image_speed = 0.6;
    follow(boss, punching_speed);
    if (--boss.buffer <= 0) rest(boss);
}

// Up, a moment above the player, and down

void boss_vigilante_groundpunchstart(obj_vigilantebossOLD& boss) {
    boss.movespeed = Approach(boss.movespeed, follow_speed, 0.5);
    follow(boss, boss.movespeed);
    if (ended(boss, spr_playerV_jump)) show(boss, boss.fallspr);
    // He waits for the top of the jump. The -5 lifts him a little once more while he gets ready
    // above the player.
    if (boss.vsp <= 0) return;
    boss.vsp = -5;
    boss.begin(freefallprep, spr_playerV_bodyslamprep);
}

void boss_vigilante_freefallprep(obj_vigilantebossOLD& boss) {
    follow(boss, follow_speed);
    if (boss.on_last_frame()) boss.begin(bodyslam, spr_playerV_bodyslam);
}

void boss_vigilante_freefall(obj_vigilantebossOLD& boss) {
    // Taken before vsp is set to 20 below, so it goes by the speed he came with: to land, he must
    // have been falling already.
    const bool lands = boss.grounded && boss.vsp > 0;
    // From 0 he gains 0.2 a frame, so it takes him 35 frames to be back at 7.
    if (boss.distance_across() <= over_player) boss.movespeed = 0;  // who runs now gets away
    boss.movespeed = Approach(boss.movespeed, follow_speed, 0.2);
    follow(boss, boss.movespeed);
    boss.vsp = pound_speed;
    if (!lands) return;
    boss.movespeed = 0;
    boss.begin(freefallland, spr_playerV_bodyslamland);
}

void boss_vigilante_freefallland(obj_vigilantebossOLD& boss) {
    boss.hsp = 0;
    if (boss.on_last_frame()) rest(boss);
}

// His own shot can meet his own stick.
const OnTouch<obj_revolvershot, obj_dynamite> sets_off([](obj_revolvershot& shot, obj_dynamite& stick) {
    instance_destroy(shot);
    stick.go_off();
});

}  // namespace

const StateTable<obj_vigilantebossOLD> vigilante_moves{
    {revolver, boss_vigilante_revolver},
    {mach1, boss_vigilante_mach1},
    {skid, boss_vigilante_machslide},
    {crouchslide, boss_vigilante_crouchslide},
    {jump, boss_vigilante_jump},
    {dynamite, boss_vigilante_dynamite},
    {charge, boss_vigilante_charge},
    {punch, slow_down},
    {grabdash, boss_vigilante_handstandjump},
    {uppunch, boss_vigilante_uppunch},
    {millionpunch, boss_vigilante_millionpunch},
    {groundpunchstart, boss_vigilante_groundpunchstart},
    {freefallprep, boss_vigilante_freefallprep},
    {bodyslam, boss_vigilante_freefall},
    {freefallland, boss_vigilante_freefallland},
};

// How each begins

void draw_revolver(obj_vigilantebossOLD& boss, int shots, int hops_after) {
    boss.shots = shots;
    boss.shots_fired = 0;
    boss.hops_after = hops_after;
    boss.movespeed = 0;
    boss.begin(revolver, spr_playerV_revolveraim);
    // A hop before the first shot is made here, since the revolver state compares only after it
    // has fired. He needs ground under him for it.
    if (hops_after != 0 || !boss.grounded) return;
    boss.vsp = hop_up;
    leave_jump_cloud(boss);
}

obj_revolvershot& fire_revolver(obj_vigilantebossOLD& boss) {
    scr_soundeffect(sfx_gunshot);
    // The new sprite also sets the pace: the revolver state acts again at its last frame.
    show(boss, boss.grounded ? spr_playerV_revolvershoot : spr_playerV_airrevolver);
    auto& shot = instance_create<obj_revolvershot>(boss.x + 20 * boss.image_xscale, boss.y + 20);
    shot.image_xscale = double(boss.image_xscale);
    return shot;
}

void start_dash(obj_vigilantebossOLD& boss, bool pursues, bool dives) {
    boss.pursues = pursues;
    boss.dives = dives;
    // hsp has to be 0, for the dash takes this to mean that he stands and may gather speed on the
    // spot.
    boss.hsp = boss.movespeed = 0;
    boss.begin(mach1, spr_playerV_mach1);
}

void jump_with_dynamite(obj_vigilantebossOLD& boss, int sticks) {
    boss.sticks = sticks;
    boss.shoots_after_throw = false;
    // The jump state counts this down, so he throws on its 20th frame.
    boss.buffer = 20;
    boss.movespeed = 0;
    boss.begin(jump, spr_playerV_jump);
    boss.vsp = jump_up;
    leave_jump_cloud(boss);
}

void start_attack(obj_vigilantebossOLD& boss, actor_state attack) {
    // Comes first, as the stick is thrown the way he faces, and the blows run that way too.
    boss.face(boss.side_of_target());
    switch (attack) {
        case revolver:
            return draw_revolver(boss, irandom_range(1, 2));
        case jump:
            return boss.begin(jump, boss.fallspr);
        case dynamite:
            boss.shoots_after_throw = true;
            throw_stick(boss, 6, 6);
            return boss.begin(dynamite, spr_playerV_dynamitethrow);
        case groundpunchstart:
            boss.movespeed = 0;
            boss.begin(groundpunchstart, spr_playerV_jump);
            boss.vsp = jump_up;
            return leave_jump_cloud(boss);
        default:
            // Kept until the wind-up ends, when charge picks the move by it; wait_for_combo reads
            // it too.
            boss.blow = attack;
            boss.begin(charge, wind_up_for(attack));
    }
}

void obj_vigilantebossOLD::clear_away() {
    with<obj_revolvershot>(instance_destroy);
    with<obj_millionpunchhitbox>(instance_destroy);
    with<obj_dynamite>(instance_destroy);
    if (duelinst) instance_destroy(*duelinst);  // it hangs where the last blow is seen
}

// A parried shot comes back, and faster.

obj_revolvershot::obj_revolvershot() {
    drawn_as(*this, spr_revolvershot, -10);
    parryable = true;
}

void obj_revolvershot::parry() {
    // Only the first parry turns the shot: a second would send it back the way it came.
    if (!parried) {
        image_xscale *= -1;
        dmg = 100;
        spd = 30;
    }
    obj_bosshitbox::parry();
}

// The Zivivaviz runs away, down a hallway that never ends. Wherever he finds a good spot he leaps onto it and
// defends it: only then can he be hit. Five spots, five ways to be unpleasant.

#include <algorithm>
#include <cmath>

#include "game/bosses/elite/elite.h"
#include "game/combat/attacks.h"
#include "game/combat/hitboxes.h"
#include "game/combat/projectiles.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/state_table.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/explosives.h"
#include "game/enemies/framework/projectiles.h"
#include "game/enemies/sounds.h"
#include "game/level_objects/gadgets.h"
#include "game/player/coop.h"
#include "game/player/followers.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/player_sprites.h"
#include "game/presentation/camera.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

using enum actor_state;

namespace {

SPRITE(spr_playerV_idle);
SPRITE(spr_playerV_move);
SPRITE(spr_playerV_hurt);
SPRITE(spr_playerV_mach1);
SPRITE(spr_playerV_machslidestart);
SPRITE(spr_playerV_machslideend);
SPRITE(spr_playerV_bootsmove);
SPRITE(spr_playerV_bootsfall);
SPRITE(spr_playerV_jump);
SPRITE(spr_playerV_fall);
SPRITE(spr_playerV_land);
SPRITE(spr_playerV_crouchmove);
SPRITE(spr_playerV_wallclimb);
SPRITE(spr_playerV_bodyslamprep);
SPRITE(spr_playerV_bodyslam);
SPRITE(spr_playerV_bodyslamland);
SPRITE(spr_electricpotato);
SPRITE(spr_cow_run);

// Two limits, so that he doesn't waver: at 450 pixels he goes on with whatever he was doing,
// fleeing or not.
constexpr double runs_within = 400, strolls_beyond = 550;  // pixels from the player behind him
constexpr double full_speed = 8, stroll_speed = 2, slow_speed = 5, sprint_speed = 20, acceleration = 0.5;

constexpr double leaps_within = 400, leap_speed = 20;
constexpr double pound_far = 800, pound_high = 100, pound_up = -14, pound_hop = -8, pound_steers = 3;
constexpr double above_player = 32;

// Frames. After each hit he waits less for his next attack.
constexpr double catches_breath = 10, quicker = 10;
// With three wasted hits, sticks and shots come after 120 - 30 = 90 frames and volleys after 300 -
// 30 = 270.
constexpr double stick_pause = 120, shot_pause = 120, aims_for = 80, volley_pause = 300;
constexpr double stick_speed = 8, thrown_up = -6, bullet_speed = 16;

// The hallway. Whoever runs into its end goes on, without a jolt, where the same place stands a second time.

struct obj_loophallway : Marker {
    OBJECT(obj_loophallway, Marker)
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("start", start);
    }
    void begin_step() override;

    bool start = true;  // else this is where they go on
};

// The loop needs one piece of each sort. With the start at 1000 and the other at 5000 this gives
// 4000; without any pieces it gives 0, which lead_on() takes as no loop.
double loop_length() {
    double from = 0, to = 0;
    with<obj_loophallway>([&](const obj_loophallway& piece) { (piece.start ? from : to) = piece.x; });
    return to - from;
}

// Tells whether the runner was moved, so that callers can adjust what depends on his place. The
// piece where they go on moves nobody, or they would be sent on again on arrival.
bool scr_loophallway(const obj_loophallway& piece, Actor& runner) {
    if (!piece.start) return false;
    runner.x += loop_length();
    runner.hitX += loop_length();  // a hit-stop goes on there
    return true;
}

// All that remembers a place in the hallway must shift by the same length, the recorded steps of
// followers included. Otherwise the camera would swing and the followers would run back through
// the whole loop.
void take_along_view_and_followers() {
    const double by = loop_length();
    view().x += by;
    if (auto* camera = first<obj_camera>()) {
        camera->leader_was.x += by;
        camera->left.take_along(by);
    }
    with<obj_followcharacter>([&](obj_followcharacter& follower) {
        follower.x += by;
        for (auto& step : follower.followqueue) step.x += by;
    });
}

// Two who play go on together, as soon as the first one gets there: the view is his. Too far apart for that,
// the second one travels. It happens before anything else moves, or a picture would show half of it.
void obj_loophallway::begin_step() {
    constexpr double close = 600;
    if (!start || !touches<obj_player1>(*this)) return;
    // Kept before the loop, which moves player 1 himself. If he goes from 5000 to 9000, a partner
    // at 4900 must still be measured against 5000.
    const double at = player1().x;
    with_players([&](obj_player& each) {
        // Player 1 is at distance 0 from himself, so it is the other one who is sent, and
        // obj_player2 exists.
        if (std::abs(each.x - at) >= close) return go_to_partner(*first<obj_player2>());
        scr_loophallway(*this, each);
        if (is_a<obj_player1>(each)) take_along_view_and_followers();
    });
}

struct obj_vigi_attackspot : Marker {
    OBJECT(obj_vigi_attackspot, Marker)
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("attack", attack);
    }

    // The room's setting "attack" is one of these as a number, so their order must stay.
    enum { sticks, cows, potatoes, bullets, pound };
    int attack = sticks;
};

struct obj_vigilanteboss : EliteBoss {
    OBJECT(obj_vigilanteboss, EliteBoss)
    obj_vigilanteboss() {
        wear({.walk = spr_playerV_idle, .stun = spr_playerV_hurt, .dead = spr_playerV_hurt});
        elitehit = 9;
        cowproof = true;
    }
    void run_state() override;
    void destroyed() override;
    void draw() override;
    bool leaps() const override { return state == jump; }
    // EliteBoss covers the leap and the stun. Together they leave the attacks from his spots as
    // the time to hit him.
    bool is_guarded() const override { return is_any(state, walk, crouch, climbwall); }

    // Back to full speed without the stroll and its slow start, after a wall or a low passage.
    // Whether he flees is left as it was.
    void run_on() {
        state = walk;
        gait = runs;
        movespeed = full_speed;
    }
    double lead_on(const Instance& hunter) const;

    // They follow in a circle: strolls, runs, slows, and strolls again.
    enum { strolls, runs, slows } gait = strolls;
    bool flees = false;
    bool hit = false;                        // his pound has struck somebody
    Ref<obj_vigi_attackspot> oldtargetspot;  // no spot is good twice in a row
    int attack = obj_vigi_attackspot::sticks;
    double cooldown = 0, aim_buffer = 0;
    int times = 0, timescount = 0;  // that he throws in a row, and still has to
};

// How far he is ahead, to the left. In a loop nobody is further ahead than half of it.
double obj_vigilanteboss::lead_on(const Instance& hunter) const {
    // With a loop of 4000, he at 4800 and the hunter at 1200, the plain difference is -3600.
    // Wrapped into -2000 to 2000 it is 400: he is 400 pixels ahead by way of the loop.
    const double loop = loop_length(), lead = hunter.x - x;
    return loop > 0 ? cycle(lead, -loop / 2, loop / 2) : lead;
}

const OnTouch<obj_loophallway, obj_vigilanteboss> boss_goes_on([](obj_loophallway& piece,
                                                                  obj_vigilanteboss& boss) {
    // A new round makes his last spot good again; in a loop with a single spot he would otherwise
    // never leap to it twice.
    if (scr_loophallway(piece, boss)) boss.oldtargetspot = {};
});

// He runs

void stride(obj_vigilanteboss& boss) {
    const bool in_air = !boss.grounded;
    switch (boss.gait) {
        case obj_vigilanteboss::strolls:
            boss.sprite_index = in_air ? spr_playerV_fall : spr_playerV_move;
            boss.movespeed = Approach(boss.movespeed, boss.flees ? full_speed : stroll_speed, acceleration);
            // The exact comparison works because Approach() stops on its target. From 2 to 8 in
            // steps of 0.5 takes 12 frames, and then he runs.
            if (boss.movespeed != full_speed) break;
            boss.gait = obj_vigilanteboss::runs;
            show(boss, spr_playerV_mach1);
            break;
        case obj_vigilanteboss::runs:
            boss.image_speed = 0.6;
            if (in_air)
                boss.sprite_index = spr_playerV_bootsfall;
            else if (boss.sprite_index != spr_playerV_mach1 || boss.on_last_frame())
                boss.sprite_index = spr_playerV_bootsmove;
            // While he flees he keeps his speed, even one above 8 from a sprint. Otherwise he
            // drops to 5, in 6 frames from 8, and starts to slide.
            if (!boss.flees) boss.movespeed = Approach(boss.movespeed, slow_speed, acceleration);
            if (boss.movespeed > slow_speed) break;
            boss.gait = obj_vigilanteboss::slows;
            show(boss, spr_playerV_machslidestart);
            break;
        // The two sprites time this gait, and his speed stays as it is. If he has to flee
        // meanwhile, he speeds up once he is back in strolls.
        case obj_vigilanteboss::slows:
            if (ended(boss, spr_playerV_machslidestart))
                show(boss, spr_playerV_machslideend);
            else if (ended(boss, spr_playerV_machslideend))
                boss.gait = obj_vigilanteboss::strolls;
            break;
    }
}

bool leap_to_spot(obj_vigilanteboss& boss) {
    auto* spot = instance_nearest<obj_vigi_attackspot>(boss.x, boss.y);
    // He leaps from the ground alone, at most 400 pixels far, and not to the spot he used last. If
    // the nearest spot is that one, no other is tried.
    if (!spot || spot == boss.oldtargetspot.get() || !boss.grounded || boss.vsp <= 0 ||
        point_distance(boss.x, boss.y, spot->x, spot->y) > leaps_within)
        return false;
    boss.oldtargetspot = spot;
    calculate_jump_velocity_alt(boss, spot->x, spot->y, leap_speed, boss.grav);
    boss.state = jump;
    show(boss, spr_playerV_jump);
    return true;
}

// Slopes don't stop him.
bool is_walled(const obj_vigilanteboss& boss) {
    // At hsp -8 this looks 8 pixels to the left, and once more from 8 pixels higher. A slope of up
    // to 45 degrees blocks the first place but not the second; a wall blocks both.
    const double ahead = boss.x + boss.hsp;
    return scr_solid(boss, ahead, boss.y) && scr_solid(boss, ahead, boss.y - std::ceil(std::abs(boss.hsp)));
}

void scr_vigilante_walk(obj_vigilanteboss& boss) {
    const double lead = boss.lead_on(nearest_player(boss));
    boss.image_speed = 0.35;
    boss.image_xscale = -1;
    if (lead < runs_within) boss.flees = true;
    if (lead > strolls_beyond) boss.flees = false;
    stride(boss);
    // A negative lead means that the player has got past him. He gains 0.5 a frame, up to 20,
    // until he is in front again.
    if (lead < 0) boss.movespeed = Approach(boss.movespeed, sprint_speed, acceleration);
    boss.hsp = -boss.movespeed;
    // The leap is tried first, so a wall doesn't keep him from a spot in reach.
    if (leap_to_spot(boss) || !boss.grounded || !is_walled(boss)) return;

    // The same test is made again with the crouching mask: if he is still blocked he has to climb,
    // else he fits underneath. run_state() sets the mask that belongs to the new state afterwards.
    boss.mask_index = spr_crouchmask;
    boss.state = is_walled(boss) ? climbwall : crouch;
}

void scr_vigilante_climbwall(obj_vigilanteboss& boss) {
    boss.sprite_index = spr_playerV_wallclimb;
    boss.hsp = 0;
    // Set anew in each frame, so gravity can't slow the climb.
    boss.vsp = -full_speed;
    // One pixel ahead is enough to tell that the wall has ended. The speed given below then
    // carries him over its edge.
    if (scr_solid(boss, boss.x + boss.image_xscale, boss.y)) return;
    boss.run_on();
    boss.vsp = 0;
    boss.hsp = boss.image_xscale * full_speed;
}

void scr_vigilante_crouch(obj_vigilanteboss& boss) {
    boss.sprite_index = spr_playerV_crouchmove;
    boss.movespeed = std::max(boss.movespeed, stroll_speed);  // he may just have got up before it
    boss.hsp = boss.image_xscale * boss.movespeed;
    // Tries on the standing mask. If it doesn't fit he stays in crouch, and run_state() puts the
    // small mask back.
    boss.mask_index = spr_player_mask;
    if (!scr_solid(boss, boss.x, boss.y)) boss.run_on();
}

// He has found a spot

void scr_vigilante_jump(obj_vigilanteboss& boss) {
    if (ended(boss, spr_playerV_jump)) show(boss, spr_playerV_fall);
    const bool above_room = boss.y < 0;
    // A leap ignores collision, so he has to find the floor himself: falling, inside the room, in
    // no wall, and with something solid within the next step. At vsp 12 that means 12 pixels
    // below.
    if (boss.vsp <= 0 || above_room || scr_solid(boss, boss.x, boss.y) ||
        !scr_solid(boss, boss.x, boss.y + boss.vsp))
        return;
    show(boss, spr_playerV_land);
    // He ran to the left; now he faces right, toward whoever follows.
    boss.image_xscale = 1;
    boss.hsp = 0;
    boss.cooldown = catches_breath;
    boss.aim_buffer = aims_for;
    // The attack comes from the spot nearest to where he landed, with sticks if there is none.
    const auto* spot = instance_nearest<obj_vigi_attackspot>(boss.x, boss.y);
    boss.attack = spot ? spot->attack : obj_vigi_attackspot::sticks;
    switch (boss.attack) {
        case obj_vigi_attackspot::sticks:
            boss.state = dynamite;
            break;
        case obj_vigi_attackspot::bullets:
            boss.state = revolver;
            break;
        case obj_vigi_attackspot::pound:
            calculate_jump_velocity_alt(boss, boss.x + pound_far, boss.y - pound_high, leap_speed, boss.grav);
            // The calculated leap gives only the speed sideways; its upward part is replaced here.
            boss.vsp = pound_up;
            boss.state = freefallprep;
            show(boss, spr_playerV_jump);
            create_particle(boss.x, boss.y, particle_dashcloud);
            break;
        default:
            boss.state = throwing;
            // Five cows or three potatoes. times keeps the size of a volley, timescount what is
            // left of it.
            boss.times = boss.timescount = boss.attack == obj_vigi_attackspot::cows ? 5 : 3;
    }
}

// Goes back to idle when a landing, a throw or the end of a shot has played out.
// scr_vigilante_throwing() relies on this to know that a throw is over.
void come_to_rest(obj_vigilanteboss& boss) {
    boss.image_speed = 0.35;
    for (Sprite over : {spr_playerV_land, spr_playerV_dynamitethrow, spr_playerV_revolverend})
        if (ended(boss, over)) show(boss, spr_playerV_idle);
}

// Dynamite. When it gets somebody, he doesn't wait for revenge.

struct obj_vigidynamite : obj_dynamite {
    OBJECT(obj_vigidynamite, obj_dynamite)
    void destroyed() override {
        // playerid may be empty or somebody else, and the cast then gives nullptr. He runs off
        // only if he is still at his dynamite and a player touches the stick as it goes.
        auto* thrower = dynamic_cast<obj_vigilanteboss*>(playerid.get());
        if (!thrower || thrower->state != dynamite || !touches<obj_player>(*this)) return;
        thrower->state = walk;
        thrower->gait = obj_vigilanteboss::strolls;
        // He starts from a stand. oldtargetspot is kept, so he doesn't leap straight back to this
        // spot.
        thrower->movespeed = 0;
    }
};

template <class T>
T& throw_ahead(obj_vigilanteboss& boss) {
    show(boss, spr_playerV_dynamitethrow);
    return boss.make<T>(8, -16);
}

void scr_vigilante_dynamite(obj_vigilanteboss& boss) {
    come_to_rest(boss);
    // A cooldown of 10 lets ten calls return here, counting 9 down to 0; the eleventh throws.
    if (--boss.cooldown >= 0) return;
    boss.cooldown = stick_pause - quicker * boss.wastedhits();
    auto& stick = throw_ahead<obj_vigidynamite>(boss);
    // The stick finds its thrower through this when it is destroyed.
    stick.playerid = boss;
    stick.obj_explosion = kind_of<obj_canonexplosion>;
    stick.movespeed = stick_speed;
    stick.vsp = thrown_up;
}

// Cows and potatoes, one after another

struct obj_vigicow : obj_cow {
    OBJECT(obj_vigicow, obj_cow)
    void create() override {
        sprite_index = spr_cow_run;
        vsp = thrown_up;
        state = walk;
        offscreen = true;
    }
};
const OnTouch<obj_vigicow, obj_player> tramples([](obj_vigicow& cow, obj_player& player) {
    scr_hurtplayer(player, cow);
});

// Drifts after whoever is near, and crackles
struct obj_electricpotato : Instance {
    OBJECT(obj_electricpotato, Instance)
    obj_electricpotato() { drawn_as(*this, spr_electricpotato, -6); }
    void room_start() override {
        // One that was destroyed on an earlier visit is removed again. Its id is already in the
        // list, so destroyed() leaves no second body and no effect.
        if (remembers(global.baddieroom, *this)) instance_destroy(*this);
    }
    void step() override {
        // Stays where it is unless move is set, as it is for those he throws.
        if (!move) return;
        const Instance& prey = nearest_player(*this);
        // Within its distance it gets up to speed 1 in four steps of 0.25, and beyond it slows to
        // 0 in the same way, so it glides to a stop.
        velocity = Approach(velocity, distance_to(*this, prey) < distance ? 1 : 0, 0.25);
        move_toward(*this, prey, velocity);
    }
    void destroyed() override {
        if (remembers(global.baddieroom, *this)) return;
        instance_create<obj_sausageman_dead>(x, y).sprite_index = Sprite(sprite_index);
        instance_create<obj_bangeffect>(x, y);
        // Added last: the test at the top of this method must not find it the first time.
        global.baddieroom.push_back(id());
    }

    bool move = false;
    double distance = 264, velocity = 0;
};
const OnTouch<obj_electricpotato, obj_player> shocks([](obj_electricpotato& potato, obj_player& player) {
    scr_hurtplayer(player, potato);
});
const OnTouch<obj_electricpotato, obj_morthitbox> pecked([](obj_electricpotato& potato,
                                                            obj_morthitbox& beak) {
    instance_destroy(potato);
    beak.bounce();
});

void scr_vigilante_throwing(obj_vigilanteboss& boss) {
    come_to_rest(boss);
    if (--boss.cooldown >= 0) return;
    // After the last throw this branch sets the long pause and refills the volley. Within a volley
    // the cooldown stays below 0, and the throwing sprite alone sets the pace.
    if (boss.timescount <= 0) {
        boss.cooldown = volley_pause - quicker * boss.wastedhits();
        boss.timescount = boss.times;
    } else if (boss.sprite_index != spr_playerV_dynamitethrow && !touches<obj_electricpotato>(boss)) {
        --boss.timescount;
        if (boss.attack == obj_vigi_attackspot::cows) {
            throw_ahead<obj_vigicow>(boss);
        } else {
            auto& potato = throw_ahead<obj_electricpotato>(boss);
            potato.move = true;
            // Far more than the usual 264, so that it comes after a player who keeps away.
            potato.distance = 800;
        }
    }
}

// The revolver

void scr_vigilante_revolver(obj_vigilanteboss& boss) {
    come_to_rest(boss);
    if (ended(boss, spr_playerV_revolverstart)) show(boss, spr_playerV_revolverhold);
    if (ended(boss, spr_playerV_revolvershoot)) show(boss, spr_playerV_revolverend);
    // First the cooldown runs out, then the aim begins. With three wasted hits that is 90 frames
    // of rest and 80 of aiming between shots.
    if (--boss.cooldown >= 0) return;
    if (--boss.aim_buffer >= 0) {
        // Shown once per aim; starting it in each frame would hold it on its first picture.
        if (!shows(boss, {spr_playerV_revolverstart, spr_playerV_revolverhold}))
            show(boss, spr_playerV_revolverstart);
        return;
    }
    show(boss, spr_playerV_revolvershoot);
    boss.cooldown = shot_pause - quicker * boss.wastedhits();
    boss.aim_buffer = aims_for;
    scr_soundeffect(sfx_enemyprojectile);
    boss.make<obj_enemybullet>().spd = bullet_speed;
}

// Far back over the player's head, and down on it

void scr_vigilante_freefallprep(obj_vigilanteboss& boss) {
    if (ended(boss, spr_playerV_jump)) show(boss, spr_playerV_fall);
    // At the top of the arc he stops in the air, hops once more, and from there comes down. hit is
    // cleared here, so it tells about this pound alone.
    if (boss.vsp < 0) return;
    boss.hsp = 0;
    boss.vsp = pound_hop;
    boss.hit = false;
    boss.state = bodyslam;
    show(boss, spr_playerV_bodyslamprep);
}

void scr_vigilante_freefall(obj_vigilanteboss& boss) {
    if (ended(boss, spr_playerV_bodyslamprep)) show(boss, spr_playerV_bodyslam);
    const double away = nearest_player(boss).x - boss.x;
    // With a player 100 pixels to the right, hsp grows by 0.5 a frame up to 3. Once he is less
    // than 32 pixels off to either side, it goes back to 0 and he drops straight.
    boss.hsp =
        Approach(boss.hsp, std::abs(away) < above_player ? 0 : sign(away) * pound_steers, acceleration);
    if (!boss.grounded || boss.vsp <= 0) return;
    scr_soundeffect(sfx_groundpound);
    boss.hsp = 0;
    boss.state = freefallland;
    show(boss, spr_playerV_bodyslamland);
    create_particle(boss.x, boss.y, particle_landcloud);
}

const OnTouch<obj_vigilanteboss, obj_player> lands_on([](obj_vigilanteboss& boss, obj_player& player) {
    if (boss.state != bodyslam) return;
    // scr_hurtplayer() may leave a player as he was, so a change of state is what counts as a hit.
    // The result is added to hit, or a later touch without effect would erase it.
    const actor_state before = player.state;
    scr_hurtplayer(player, boss);
    boss.hit |= player.state != before;
});

void scr_vigilante_freefallland(obj_vigilanteboss& boss) {
    if (!boss.on_last_frame()) return;
    boss.state = walk;
    boss.gait = obj_vigilanteboss::strolls;
    // With the spot forgotten he may choose the same one again. After a hit it stays barred, and
    // he runs on to another.
    if (!boss.hit) boss.oldtargetspot = {};  // he tries again
}

const StateTable<obj_vigilanteboss> states{
    {walk, scr_vigilante_walk},         {climbwall, scr_vigilante_climbwall},
    {crouch, scr_vigilante_crouch},     {jump, scr_vigilante_jump},
    {dynamite, scr_vigilante_dynamite}, {throwing, scr_vigilante_throwing},
    {revolver, scr_vigilante_revolver}, {freefallprep, scr_vigilante_freefallprep},
    {bodyslam, scr_vigilante_freefall}, {freefallland, scr_vigilante_freefallland}};

}  // namespace

void obj_vigilanteboss::run_state() {
    // Stun isn't in the table, so EliteBoss handles it, along with the note of a throw.
    if (!states.run(*this)) parent::run_state();
    if (state == stun) {  // he has to get going again
        gait = strolls;
        // Speed and gait from before the hit would otherwise still be there when he walks again.
        movespeed = 0;
    }
    // Comes last, since walking and crouching change the mask just to test whether he fits. The
    // state he ends the frame in decides.
    mask_index = state == crouch ? spr_crouchmask : spr_player_mask;
}

// Or they would still drift after whoever has won, and shock him as his pose ends.
void obj_vigilanteboss::destroyed() {
    parent::destroyed();
    if (!alive()) with<obj_electricpotato>(instance_destroy);
}

// Whoever still runs toward the end of the loop sees him before him, too.
void obj_vigilanteboss::draw() {
    const auto& hunter = player1();
    // With the hunter at 1200, him at 4800 and a loop of 4000, his lead is 400 and the second
    // picture stands at 800.
    const double seen_at = hunter.x - lead_on(hunter);
    // Outside a loop, or with both on the same round, the two places agree and no second picture
    // is needed. The pixel of tolerance allows for rounding in the wrapped value.
    if (std::abs(seen_at - x) > 1)
        draw::sprite(sprite_index, image_index, seen_at, y, {.xscale = image_xscale, .color = c_yellow});
}

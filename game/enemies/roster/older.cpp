// Enemies of an older make, and what was built to try enemies out. Only rooms place them.

#include "game/enemies/roster/older.h"

#include <algorithm>
#include <cmath>

#include "game/combat/attacks.h"
#include "game/combat/hit_stop.h"
#include "game/combat/projectiles.h"
#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/sound.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/contact_box.h"
#include "game/enemies/framework/spawners.h"
#include "game/enemies/framework/states.h"
#include "game/player/moves.h"
#include "game/player/reach.h"
#include "game/presentation/pop_ups.h"
#include "game/presentation/sounds.h"
#include "game/progression/combo.h"
#include "game/transformations/forms.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

// Gives the older make its common end and adds a row of separate enemies. For the older make, hp
// at zero leads to instance_destroy, and destroyed() then shows the end and pays for it once per
// instance, with global.baddieroom as the memory. The other enemies set fields of obj_baddie and
// replace single hooks, while the OnTouch handlers next to them say what a meeting does. Handlers
// and hooks work together through state, sprite, vsp and timers, which the next run_state picks
// up.
SPRITE(spr_sausageman_walk);
SPRITE(spr_sausageman_stun);
SPRITE(spr_sausageman_dead);
SPRITE(spr_slimemove);
SPRITE(spr_slimeidle);
SPRITE(spr_slimestun);
SPRITE(spr_slimescared);
SPRITE(spr_grandpa);
SPRITE(spr_grandpa_punch);
SPRITE(spr_grandpa_dead);
SPRITE(spr_invtrash_idle);
SPRITE(spr_invtrash_throw);
SPRITE(spr_invtrash_stun);
SPRITE(spr_invtrash_dead);
SPRITE(spr_clownmato_fall);
SPRITE(spr_clownmato_land);
SPRITE(spr_clownmato_bounce);
SPRITE(spr_clownmato_dead);

constexpr int pays[] = {10, 20, 40, 80};  // by the combo

}  // namespace

OlderMake::OlderMake() {
    state = idle;
    hp = 5;
    untouchable = brave = true;
    stars_above = 40;
}

void OlderMake::look_for_trouble() {
    // Whoever lowers hp needn't destroy the machine as well; this hook does it.
    if (hp <= 0) instance_destroy(*this);
}

void OlderMake::fall_apart() {
    scr_soundeffect(sfx_killingblow);
    show_hit(*this);
    instance_create<obj_bangeffect>(x, y + 30);
    leave_body();
    // Whoever sets shot has to do so before instance_destroy, because it is read here on the way
    // out.
    shot ? camera_shake(20, 40) : camera_shake(5, 20);
}

void OlderMake::destroyed() {
    // One that is remembered already goes without body, effects or pay. The id is stored before
    // the rest, so the same instance can't be paid for twice.
    if (remembers(global.baddieroom, *this)) return;
    global.baddieroom.push_back(id());
    fall_apart();

    // Combo 0 pays 10, combo 2 pays 40, and from 3 on it stays at 80, since min keeps the index
    // inside the table. It is read before count_kill, so nothing that call does to the combo can
    // alter this pay.
    const int pay = pays[std::min(int(global.combo), 3)];
    count_kill();
    global.collect += pay;
    // The plain 10 is added without a number on the screen.
    if (pay > pays[0]) instance_create<obj_smallnumber>(x, y).number = std::to_string(pay);
}

namespace {

struct obj_sausagemanOLD : OlderMake {
    OBJECT(obj_sausagemanOLD, OlderMake)
    obj_sausagemanOLD() {
        wear({.walk = spr_sausageman_walk, .stun = spr_sausageman_stun, .dead = spr_sausageman_dead});
    }
};

// It never gets stuck in a wall: it comes to the player who last held it.
struct obj_weenieOLD : obj_baddie {
    OBJECT(obj_weenieOLD, obj_baddie)
    obj_weenieOLD() {
        wear(
            {.walk = spr_slimemove, .idle = spr_slimeidle, .stun = spr_slimestun, .scared = spr_slimescared});
        important = wallproof = true;
    }
};

const OnTouch<obj_weenieOLD, obj_solid> gets_out([](obj_weenieOLD& weenie, obj_solid&) {
    const obj_player* player = &player1();
    // Any grabbedby other than 1 means the second player, but only if there is one; otherwise
    // player one stays chosen.
    if (weenie.grabbedby != 1 && instance_exists<obj_player2>()) player = first<obj_player2>();
    // While it is held it stays where it is, even inside a wall.
    if (weenie.state == grabbed) return;
    weenie.x = double(player->x);
    weenie.y = double(player->y);
});

// Punches whoever comes too close, again and again. Only knights and ghosts get rid of him.
struct obj_grandpa : obj_baddie {
    OBJECT(obj_grandpa, obj_baddie)
    obj_grandpa() {
        wear({.walk = spr_grandpa, .dead = spr_grandpa_dead});
        untouchable = brave = true;
    }
    // The parent's run_state isn't called, so none of the common states move him. All that is left
    // to do is to end the punch.
    void run_state() override {
        if (ended(*this, spr_grandpa_punch)) show(*this, spr_grandpa);
    }
};

const OnTouch<obj_grandpa, obj_player> quarrels([](obj_grandpa& grandpa, obj_player& player) {
    bool beaten = player.state == ghost;
    // The touching player has to be a ghost himself, but for the knight it is enough that some
    // player in the room is one.
    with<obj_player>(
        [&](const obj_player& each) { beaten = beaten || is_any(each.state, knightpep, knightpepslopes); });
    if (beaten) {
        global.combotime = full_time;
        instance_destroy(grandpa);
    }
    // A ghost leaves here unhurt. A knight goes on to the punch below, even though he has just
    // ended him.
    if (player.state == ghost) return;
    show(grandpa, spr_grandpa_punch);
    // The mark of the last blow is taken off before the next one is dealt.
    player.hurted = false;
    scr_hurtplayer(player, grandpa);
});

// Bins that throw balls of cheese
struct obj_trashOLD : obj_baddie {
    OBJECT(obj_trashOLD, obj_baddie)
    obj_trashOLD() {
        wear({.walk = spr_invtrash_idle, .stun = spr_invtrash_stun, .dead = spr_invtrash_dead});
        movespeed = 0;
        hp = 3;
        brave = true;
        stars_above = 40;
        throws = {.throw_frame = 2, .reset_timer = 100};
    }
    void create() override {}  // looks where it was put to look
    void look_for_trouble() override {
        // No player is looked for: as soon as bombreset has run out in walk or idle, the next
        // throw begins.
        if (bombreset > 0 || !is_any(state, walk, idle)) return;
        show(*this, spr_invtrash_throw);
        state = throw_;
    }
    void release() override {
        auto& ball = make<obj_cheeseball>(6, -6);
        // Facing left, with image_xscale -1, the ball gets hsp -5. The negative vsp sends it up
        // first, as y grows downwards.
        ball.hsp = 5 * image_xscale;
        ball.vsp = -4;
    }
};

// This one is out of everybody's reach.
struct obj_invtrash : obj_trashOLD {
    OBJECT(obj_invtrash, obj_trashOLD)
    obj_invtrash() { untouchable = true; }
};

// Whoever knocks it over has to pick it up. Bullets make it reel.
struct obj_dummyTEST : obj_baddie {
    OBJECT(obj_dummyTEST, obj_baddie)
    obj_dummyTEST() {
        wear({.walk = spr_sausageman_walk, .stun = spr_sausageman_stun, .dead = spr_sausageman_dead});
        hp = 3;
        bulletproof = true;
    }
    void run_state() override {
        // Raised before the parent runs, so its countdown never gets to the end: 30 becomes 100,
        // while 150 is left as it is. That is why it can't get up by itself.
        if (state == stun) stunned = std::max(stunned, 100.0);
        parent::run_state();
    }
};

const OnTouch<obj_dummyTEST, obj_shotgunbullet> reels([](obj_dummyTEST& dummy, obj_shotgunbullet&) {
    constexpr double safe = 15;
    // The 15 of invtime given below keep one burst from taking several hits at once.
    if (dummy.invincible || dummy.invtime > 0) return;
    // From hp 3, three hits leave 2, 1 and 0, and it is the fourth that ends it.
    if (dummy.hp < 1) return instance_destroy(dummy);
    --dummy.hp;
    reward_hit(dummy);
    show_hit(dummy);
    dummy.invtime = safe;
    dummy.flash = 1;
    dummy.state = staggered;
    dummy.stagger_buffer = dummy.stagger_max;
    // The push goes against the way it faces, whichever side the bullet came from.
    dummy.stagger_dir = -dummy.image_xscale;
});

// Rides somebody who was thrown, and ends whom he meets
struct obj_chargeenemyhitbox : Instance {
    OBJECT(obj_chargeenemyhitbox, Instance)
    obj_chargeenemyhitbox() { drawn_as(*this, spr_bighitbox, -9, 0.5); }
    void step() override {
        // It lasts only as long as its carrier exists, is thrown and is stunned. A carrier that
        // gets up or is caught takes it away.
        if (!baddieID || !baddieID->thrown || baddieID->state != stun) return instance_destroy(*this);
        x = double(baddieID->x);
        y = double(baddieID->y);
        image_xscale = -baddieID->image_xscale;
    }

    // To be set by whoever creates it, before its first step; while it is empty, step removes the
    // box.
    Ref<obj_baddie> baddieID;
};

const OnTouch<obj_chargeenemyhitbox, obj_baddiecollisionbox> rams([](obj_chargeenemyhitbox& ram,
                                                                     obj_baddiecollisionbox& box) {
    obj_baddie* enemy = box.baddieID.get();
    // The carrier is left out because the box lies right on top of him. Enemies with hits left,
    // invincible ones and held ones survive as well.
    if (enemy && enemy != ram.baddieID.get() && !enemy->has_hits_left() && !enemy->invincible &&
        enemy->killbyenemy && enemy->destroyable && enemy->state != grabbed)
        instance_destroy(*enemy);
});

// Only lets somebody out when nobody looks
struct obj_baddiecameraspawner : obj_baddiespawner {
    OBJECT(obj_baddiecameraspawner, obj_baddiespawner)
    void step() override {
        // The count stands still while the last newcomer exists, so the next one is due 50 steps
        // after he is gone. If the camera is looking then, refresh sinks below zero and he comes
        // out as soon as it looks away.
        if (!baddieid) --refresh;
        if (refresh <= 0 && content && !point_in_camera_ext(x, y, view(), 100, 100)) {
            Instance& newcomer = let_out(20);
            newcomer.image_xscale = double(image_xscale);
            // The content needn't be an enemy, and the cast below holds only for one. An enemy
            // gets a short stun and a hop, so he tumbles out before he acts.
            if (is_a<Enemy>(newcomer)) {
                auto& enemy = static_cast<Enemy&>(newcomer);
                enemy.state = stun;
                enemy.stunned = 10;
                enemy.vsp = -2;
            }
            baddieid = newcomer;
            refresh = 50;
        }
        scr_collide(*this);
    }
};

// A tomato that hops along and throws players up
struct obj_clownmatoOLD : obj_baddie {
    OBJECT(obj_clownmatoOLD, obj_baddie)
    obj_clownmatoOLD() {
        wear({.walk = spr_clownmato_fall, .dead = spr_clownmato_dead});
        movespeed = 4;
        grounded = false;
        untouchable = brave = true;
    }
    void run_state() override {
        parent::run_state();
        if (ended(*this, spr_clownmato_land) || ended(*this, spr_clownmato_bounce))
            show(*this, spr_clownmato_fall);
        // Checked after the parent has run, so the hop is the last word on vsp. It never rests on
        // the ground while it walks.
        if (state != walk || !grounded) return;
        show(*this, spr_clownmato_land);
        vsp = -5;
    }
};

const OnTouch<obj_clownmatoOLD, obj_player> throws_up([](obj_clownmatoOLD& tomato, obj_player& player) {
    // Neither side nor height is asked for: a touch from the side or from below throws the player
    // up as well. The tomato isn't harmed by it.
    if (player.cutscene || !is_within_reach(player) || player.isrozudev || !scr_transformationcheck(player))
        return;
    player.vsp = -18;
    player.jumpstop = true;
    player.state = jump;
    show(player, player.spr_machfreefall);
    show(tomato, spr_clownmato_bounce);
});

}  // namespace

// Two chargers of an older make, each with rules of its own for who touches it. Only rooms place them.

#include <algorithm>
#include <utility>

#include "game/combat/attacks.h"
#include "game/combat/hit_stop.h"
#include "game/combat/projectiles.h"
#include "game/combat/sounds.h"
#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effect_objects.h"
#include "game/effects/shake.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/contact_box.h"
#include "game/enemies/framework/explosives.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/enemies/framework/states.h"
#include "game/enemies/framework/tricks.h"
#include "game/enemies/sounds.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/reach.h"
#include "game/progression/pickups.h"
#include "game/transformations/forms.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// Holds two enemies that rush at walls, and the touches that settle who gets hurt. In both,
// look_for_trouble picks the moment and sets a state, and run_state carries that state out, so a
// new attack needs a place in each. The squire goes from walk to charge to stun and back, with
// chargebuffer as his pause. The tank goes from idle to walk, and from there to a throw, a ram or
// a delivery, with bombreset as its pause and forcespawn as its turn-taker.
SPRITE(spr_tank_wheel);

constexpr int trail_pause = 10, blink = 3;

// The squire gallops the way he looks, faster and faster. His lance hurts even while he sees stars.

struct obj_weeniesquireOLD : obj_baddie {
    OBJECT(obj_weeniesquireOLD, obj_baddie)
    obj_weeniesquireOLD() {
        wear({.walk = spr_weeniesquire_idle, .stun = spr_weeniesquire_stun, .dead = spr_weeniesquire_dead});
        untouchable = tauntproof = brave = true;
        parryable = false;
    }

    void run_state() override {
        if (state == charge) return gallop();
        // The parent isn't called, so in any state but charge and stun he just stands still.
        if (state != stun) return void(hsp = 0);
        // In the air he is carried backwards, away from what he ran into; on the ground he lies
        // still.
        hsp = grounded ? 0 : -5 * image_xscale;
        // Filled up on each stunned step, so the whole 80 still lie ahead when he gets up.
        chargebuffer = 80;
        if (--stunned > 0) return;
        face(*this, player1());
        vsp = -5;
        walk_on();
    }

    void gallop() {
        // From 1 it takes 50 steps to reach 6, and there is no upper limit here. Only a way out
        // sets it back.
        movespeed = meets_way_out(*this) ? 1 : movespeed + 0.1;  // it turns there
        // In the air the speed goes on growing but doesn't reach hsp, so the hop that opens the
        // charge isn't steered.
        if (grounded) hsp = movespeed * image_xscale;
        // Read through a const view, so that asking for the alarm can't change it.
        if (std::as_const(alarm)[rage_trail] <= 0) {
            flash = 1;
            alarm[flash_ends] = blink;
            alarm[rage_trail] = trail_pause;
        }
        if (!rams_wall(*this)) return;
        make<obj_bumpeffect>(30);
        camera_shake(10, 30);
        crash(*this, 80, 5, 10);
        // Comes after crash, so that this sprite is the one that stays.
        sprite_index = stunfallspr;
    }

    void look_for_trouble() override {
        // Stands before the test of the state, so the lance is put out in whatever state he is.
        // The flag keeps it from being made again on each step.
        if (!hitboxcreate) strike_out(*this, spr_weeniesquire_hitbox);
        // The tests stop at the first that fails: the pause runs down only in walk, and nearness
        // counts only once it is over. Just player one can set him off.
        if (state != walk || --chargebuffer > 0 || !is_near(*this, player1(), 400, 20)) return;
        state = charge;
        movespeed = 1;
        vsp = -7;
        show(*this, spr_weeniesquire_charge);
        image_speed = 0.5;
    }

    void destroyed() override {
        // In the editor he goes without a trace. Elsewhere the mount and the body are all he
        // leaves, as the parent's destroyed isn't called.
        if (room::current() == rm_editor) return;
        make<obj_weeniemount>();
        leave_body();
    }

    void be_beaten() {
        scr_soundeffect(sfx_hitenemy);
        show_hit(*this);
        instance_create<obj_bangeffect>(x, y);
        instance_destroy(*this);
    }

    double chargebuffer = 0;
};

const OnTouch<obj_weeniesquireOLD, obj_player> beats([](obj_weeniesquireOLD& squire, obj_player& player) {
    // By hand he can be beaten only while he is stunned. Bullets, in the handler below, don't ask
    // for his state.
    if (squire.state != stun || !(is_any(player.state, grabdash, punch) || player.instakillmove)) return;
    scr_pummel(player);
    squire.be_beaten();
});
const OnTouch<obj_weeniesquireOLD, obj_shotgunbullet> shoots([](obj_weeniesquireOLD& squire,
                                                                obj_shotgunbullet&) { squire.be_beaten(); });

// The tank sleeps until somebody comes by. From then on it shoots or rams, brings somebody, and begins again.
// Only an enemy that is thrown into it ends it.

struct obj_tankOLD : obj_baddie {
    OBJECT(obj_tankOLD, obj_baddie)
    obj_tankOLD() {
        wear({.walk = spr_tank_walk, .stun = spr_tank_stun, .dead = spr_tank_dead});
        state = idle;
        hp = 8;
        untouchable = brave = true;
        groundpound = shakestun = parryable = false;
        throws = {.throw_frame = 6, .reset_timer = 100};
    }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("content", content);
    }

    void run_state() override {
        // Set anew on each step, so the protection ends by itself when the ram does. It starts one
        // step after rev_up has switched to chase.
        invincible = state == chase;
        if (ended(*this, spr_tank_hitwall)) image_index = image_number() - 1;  // until it is up again
        if (state == idle)
            sleep();
        else if (state == charge)
            rev_up();
        else if (state == chase)
            ram();
        else if (state == spawnwave)
            let_out();
        else
            parent::run_state();
    }

    void sleep() {
        hsp = 0;
        if (!is_near(*this, nearest_player(*this), 400, 20)) return;
        // Gives the player who woke it a pause before the first attack.
        bombreset = 100;
        walk_on();
    }

    void look_for_trouble() override {
        if (state != walk || bombreset > 0) return;
        hsp = 0;
        face(*this, nearest_player(*this));
        // The flag flips with each attack, so every second one is a delivery and chance decides
        // only the others: shot, delivery, ram, delivery, for example.
        if (forcespawn) {
            state = spawnwave;
            show(*this, spr_tank_spawnenemy);
        } else if (choose(true, false)) {
            state = throw_;
            show(*this, spr_tank_shoot);
        } else {
            state = charge;
            show(*this, spr_tank_chargestart);
        }
        forcespawn = !forcespawn;
    }
    void release() override { make<obj_canongoblinbomb>(6, -6); }

    void rev_up() {
        hsp = ram_spd = 0;
        if (!on_last_frame()) return;
        state = chase;
        show(*this, spr_tank_charge);
    }
    void ram() {
        // Starts from the 0 that rev_up left and reaches the full 10 after 50 steps.
        ram_spd = std::min(ram_spd + 0.2, 10.0);
        hsp = ram_spd * image_xscale;
        // A way out doesn't end the ram. ram_spd isn't touched here, only a wall leads to the
        // crash below.
        if (meets_way_out(*this)) return turn_round();
        if (!meets_wall(*this)) return;
        bombreset = 200;
        crash(*this, 30, 2, 5);
        show(*this, spr_tank_hitwall);
    }
    // Without this the common stun look would replace the crash, whose last frame run_state holds.
    Sprite stunned_look() const override {
        return sprite_index == spr_tank_hitwall ? spr_tank_hitwall : parent::stunned_look();
    }

    void let_out() {
        // The frame test is true on several steps. Setting bombreset right away lets only one
        // passenger out, and also makes the pause before the next attack.
        if (image_index >= 5 && bombreset <= 0) {
            bombreset = 200;
            const Kind kind = content ? Kind(content) : find_kind("obj_cheeseslime");
            // The cast relies on the kind being a baddie. KindOf sees to that for content; a kind
            // found by name has to be one too.
            auto& passenger = static_cast<obj_baddie&>(instance_create(x, y - 19, kind));
            passenger.important = true;
            passenger.state = stun;
            passenger.stunned = 50;
            // He hops out high and slightly backwards: a tank that faces right gives him hsp -1
            // and vsp -8.
            passenger.hsp = -image_xscale;
            passenger.vsp = -8;
        }
        if (on_last_frame()) walk_on();
    }

    void destroyed() override {
        // Asked before parent::destroyed, so that nothing done there can change the answer.
        if (!remembers(global.baddieroom, *this))
            instance_create<obj_sausageman_dead>(x, y).sprite_index = spr_tank_wheel;
        for (double side : {-2.0, 2.0}) {  // again on every later visit
            auto& slice = instance_create<obj_pizzaslice>(x, y);
            slice.hsp = side;
            slice.vsp = -8;
        }
        parent::destroyed();
    }

    KindOf<obj_baddie> content;  // whom it brings

  private:
    bool forcespawn = false;  // brings somebody next
    double ram_spd = 0;
};

const OnTouch<obj_tankOLD, obj_player> meets([](obj_tankOLD& tank, obj_player& player) {
    if (!is_within_reach(player) || !scr_transformationcheck(player)) return;
    // A ramming tank squashes whoever touches it, even from above. Only otherwise does the
    // player's height decide between a bounce and a bump.
    if (tank.state == chase) {
        // Here stunned is the player's state, not the timer of the same name. One who is squashed
        // already isn't squashed again on each step of contact.
        if (player.state == stunned) return;
        show(player, player.spr_squished);
        player.state = stunned;
    } else if (player.y < tank.y) {
        if (!is_any(player.state, jump, mach1, grab, boots) || player.vsp <= 0 || player.attacking) return;
        scr_soundeffect(sfx_stomp);
        bounce_off_head(player);
        if (player.state == jump) show(player, player.spr_stompprep);
    } else if (!tank.thrown && player.state != bump) {
        scr_soundeffect(sfx_bump);
        player.movespeed = 0;
        // With both at the same x, sign would give 0 and leave the player without a direction, so
        // he keeps his own. A player at 100 and a tank at 140 give xscale 1 and a push of -3.
        if (player.x != tank.x) player.xscale = sign(tank.x - player.x);
        player.hsp = -3 * player.xscale;
        player.vsp = -4;
        show(player, player.spr_bump);
        player.state = bump;
    }
});

const OnTouch<obj_tankOLD, obj_baddiecollisionbox> bowled_over([](obj_tankOLD& tank,
                                                                  obj_baddiecollisionbox& box) {
    const obj_baddie* other = box.baddieID.get();
    if (other && other->state == stun && other->thrown) instance_destroy(tank);
});

}  // namespace

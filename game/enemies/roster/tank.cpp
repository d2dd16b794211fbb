// Fires cannon balls and brings along a passenger, who gets out as soon as the last one is gone. When the
// heat is high, or if it is an elite, it runs into whatever stands before it.

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/terrain.h"
#include "game/enemies/framework/attack.h"
#include "game/enemies/framework/explosives.h"
#include "game/enemies/framework/hitboxes.h"
#include "game/enemies/framework/tricks.h"
#include "game/level_objects/blocks.h"
#include "game/player/moves.h"

using enum actor_state;

namespace {

// A baddie that either throws bombs or rams, with a passenger beside it. look_for_trouble first
// does the upkeep, wear_down and let_out_passenger, and then picks the attack. The throw ends in
// release; raging plays a start and then charges until something stops it. That crash is a stun
// with a sprite of its own, and run_state lets the tank walk on when the sprite has ended.
SPRITE(spr_tank_turn);

constexpr double sight_across = 400, sight_down = 60;
constexpr double high_heat = 3;
constexpr double ram_speed = 8, ram_pause = 200, crash_stun = 200;
constexpr double gives_up_at_start = 8, gives_up = 12;  // frames without getting anywhere
constexpr double tired_stun = 10;

struct obj_tank : obj_baddie {
    OBJECT(obj_tank, obj_baddie)
    obj_tank() {
        wear({.walk = spr_tank_walk, .stun = spr_tank_stun, .scared = spr_tank_stun, .dead = spr_tank_dead});
        movespeed = 3;
        hp = lasthp;
        killprotection = true;
        brave = bombproof = fireproof = turnstart = true;
        throws = {.throw_frame = 7, .reset_timer = 400};
    }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("content", content);
        with.field("spr_content_dead", spr_content_dead);
    }

    void run_state() override {
        // The end of the animation ends the stun, whatever is left of its time.
        if (state == stun && ended(*this, spr_tank_hitwall)) {
            stunned = 0;
            walk_on();
        }
        parent::run_state();
    }

    void turn_round() override {
        parent::turn_round();
        show_once(spr_tank_turn);
    }

    void stomped_by(const obj_player&) override {}
    bool feels_bodies() const override { return hp <= 0; }
    Sprite stunned_look() const override {
        // Keeps the sprite on during the stun; run_state waits for it to end and would otherwise
        // miss it.
        return sprite_index == spr_tank_hitwall ? spr_tank_hitwall : parent::stunned_look();
    }

    void look_for_trouble() override {
        wear_down();
        if (stuntouchbuffer > 0) --stuntouchbuffer;
        // The reference is empty at the start as well, so the first passenger gets out on the
        // first walk.
        if (state == walk && !spawnenemyID) let_out_passenger();

        const obj_player& player = nearest_player(*this);
        if (state == walk && bombreset <= 0 && is_near(*this, player, sight_across, sight_down)) {
            // Asked first, so an elite, or any tank at a heat of 3 or more, rams and throws no
            // bombs.
            if (elite || global.stylethreshold >= high_heat) {
                start_rage(*this, player, spr_tank_chargestart);
                bombreset = ram_pause;
            } else if (grounded && player.x != x) {
                state = throw_;
                hsp = 0;
                show(*this, spr_tank_shoot);
            }
        }
        if (state == rage && !hitboxcreate) {
            hitboxcreate = true;
            auto& body = make<obj_minijohn_hitbox>();
            // With the tank's own sprite as its mask, the hitbox has the shape of the whole body.
            body.sprite_index = body.mask_index = sprite_index;
            body.ID = *this;
        }
    }

    void release() override { make<obj_canongoblinbomb>(6, -6); }

    // After its first wound it is soon up again, and from then on a killing move really kills it.
    void wear_down() {
        // Works once, on the ground, and only in a stun that has cost hp: both values start at 2,
        // and as long as they are equal there was no wound.
        if (state != stun || hp == lasthp || tired || !grounded) return;
        tired = true;
        stunned = tired_stun;
        lasthp = hp;
        killprotection = false;
    }

    void let_out_passenger() {
        show_once(spr_tank_spawnenemy);
        const Kind kind = content ? Kind(content) : find_kind("obj_cheeseslime");
        // The cast isn't checked, so the kind has to be a baddie.
        auto& passenger = static_cast<obj_baddie&>(instance_create(x, y - 18, kind));
        passenger.important = true;
        spawnenemyID = passenger;
    }

    void raging() override {
        // The sprite tells the two parts of the rage apart: it stands until the start has played,
        // then charges.
        if (sprite_index == spr_tank_chargestart) {
            hsp = 0;
            if (on_last_frame()) show(*this, spr_tank_charge);
            return;
        }
        // Reads the hsp that the last step left, so it must come before the next line sets it
        // again. Movement refills the counter to 12; each frame at 0 takes one off.
        slope_buffer = hsp == 0 ? slope_buffer - 1 : gives_up;
        hsp = ram_speed * image_xscale;
        // A block in the way is broken and the frame ends there, so it doesn't count as a wall.
        if (auto* block = instance_place<obj_destructibles>(*this, x + hsp, y))
            return instance_destroy(*block);
        const bool climbs = scr_slope(*this) || place_meeting<obj_slope>(*this, x + hsp, y);
        // A solid that is no slope stops it at once. On a slope or a free way it goes on until the
        // counter has run out.
        if (slope_buffer > 0 && (climbs || !scr_solid(*this, x + hsp, y))) return;
        slope_buffer = gives_up_at_start;
        crash(*this, crash_stun, 7, 6);
        // After crash, so that this sprite is the one that stays for run_state to wait for.
        show(*this, spr_tank_hitwall);
        bombreset = ram_pause;
    }

    void leave_body() override {
        parent::leave_body();
        // Three bodies with the look the room chose, besides what the parent leaves.
        for (int body = 0; body < 3; ++body)
            instance_create<obj_sausageman_dead>(x, y).sprite_index = spr_content_dead;
    }

    KindOf<obj_baddie> content;  // whom it carries
    Sprite spr_content_dead = spr_baddie_dead;
    Ref<obj_baddie> spawnenemyID;
    double lasthp = 2, slope_buffer = gives_up_at_start;
    bool tired = false;
};

}  // namespace

// The last one: first a face that only its own ram can hurt, turned back; then all of him. Nobody knows yet
// what he attacks with, and no room has him: a move ends as soon as it begins. What he would strike with is
// here already.

#include <algorithm>

#include "game/bosses/framework/boss.h"
#include "game/combat/attacks.h"
#include "game/combat/hurtbox.h"
#include "game/combat/sounds.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/attack.h"
#include "game/player/moves.h"
#include "game/progression/sprites.h"
#include "runtime/collision.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

SPRITE(spr_pizzahead_giddy);
SPRITE(spr_moustachehitbox);
SPRITE(spr_sausageeyes);
SPRITE(spr_wordhitbox);
SPRITE(spr_enguardehitbox);
SPRITE(spr_surprisebox_boss);

struct obj_pizzafacebossOLD : par_boss {
    OBJECT(obj_pizzafacebossOLD, par_boss)
    obj_pizzafacebossOLD() {
        max_phase = 3;
        attack_max.assign(3, 180);
        hp = max_hp = 3600;
        player_hurtstates = {{grabdash, 30}, {chainsawbump, 50}, {mach2, 20}, {mach3, 30}, {knightpep, 60}};
        boss_hurtstates = {{ram, 20},         {spinningkick, 60}, {spinningpunch, 50},
                           {groundpunch, 50}, {slamhead, 50},     {slamhead2, 50}};
        attacks_in = {ram, nose, spinningkick, spinningpunch, groundpunch, slamhead, slamhead2};
        passes_walls_in = {ram};
        idlespr = walkspr = fallspr = stunfallspr = bumpspr = spr_pizzaface;
        spr_dead = defeatplayerspr = spr_pizzahead_giddy;
    }

    bool is_face() const { return phase == 1; }

    void step() override {
        if (!is_face()) mask_index = stunfallspr = walkspr = spr_pizzahead_giddy;
        parent::step();
        invincible = is_face();
    }
    void run_state() override {
        if (state >= moustache && state <= slamhead2) state = normal;
        parent::run_state();
    }
    void decide_attack() override { state = normal; }

    // Every second time that his ram is turned back, the face loses one of its attacks.
    void boss_hurt(double damage, obj_player& player) override {
        if (!is_face()) return take_in_his_stride(damage, player);
        parent::boss_hurt(10, player);
        if (++parrycount % 2 == 0 && !phase1attacks.empty())
            phase1attacks.erase(phase1attacks.begin() + irandom_range(0, int(phase1attacks.size()) - 1));
    }
    void boss_hurt_noplayer(double damage) override {
        if (inv_timer > 0) return;
        hp -= damage;
        inv_timer = 10;
    }

    std::vector<actor_state> phase1attacks = {moustache, eyes, mouth, nose};
    int parrycount = 0;

  private:
    void take_in_his_stride(double damage, obj_player& player) {
        const bool falls_on_him = player.vsp > 0 && player.y < y - 30;
        if (player.state == knightpep && !falls_on_him) return;
        hp -= damage;
        scr_soundeffect(sfx_punch);
        if (player.state != knightpep) return scr_pummel(player);
        player.vsp = -11;
        player.movespeed = 6;
    }
};

// Grows out to one side, and is gone again
struct obj_moustachehitbox : obj_bosshitbox {
    OBJECT(obj_moustachehitbox, obj_bosshitbox)
    obj_moustachehitbox() {
        drawn_as(*this, spr_moustachehitbox);
        dmg = 40;
    }
    void step() override {
        if (++age <= 10) return;
        image_xscale = age <= 130 ? Approach(image_xscale, dir * 10, 3) : Approach(image_xscale, 0, 5);
        if (image_xscale == 0) instance_destroy(*this);
    }

    double dir = 1;

  private:
    int age = 0;
};

// Hop along the ground until there is a wall
struct obj_sausageeyes : obj_bosshitbox {
    OBJECT(obj_sausageeyes, obj_bosshitbox)
    obj_sausageeyes() {
        drawn_as(*this, spr_sausageeyes);
        dmg = 40;
    }
    void step() override {
        hsp = image_xscale * 4;
        if (grounded) vsp = -11;
        if (scr_solid(*this, x + sign(hsp), y)) return instance_destroy(*this);
        scr_collide(*this);
    }
};

// Flies at a player, and back if he parries it
struct obj_wordhitbox : obj_bosshitbox {
    OBJECT(obj_wordhitbox, obj_bosshitbox)
    obj_wordhitbox() {
        drawn_as(*this, spr_wordhitbox);
        dmg = 40;
        parryable = true;
    }
    void create() override {
        const obj_player& player = nearest_player(*this);
        image_angle = point_direction(x, y, player.x, player.y) + irandom_range(-4, 4);
    }
    void step() override {
        x += lengthdir_x(10, image_angle);
        y += lengthdir_y(10, image_angle);
    }
    void outside_room() override { instance_destroy(*this); }
    void parry() override {
        if (!parried) image_angle += 180;
        parent::parry();
        dmg = 100;
    }
};

// Before him, as long as he fences
struct obj_enguardehitbox : obj_hurtbox {
    OBJECT(obj_enguardehitbox, obj_hurtbox)
    obj_enguardehitbox() { drawn_as(*this, spr_enguardehitbox); }
    void step() override {
        const par_boss* boss = baddieID.get();
        if (!boss || boss->state != enguarde) return instance_destroy(*this);
        x = boss->x + 48 * boss->image_xscale;
        y = boss->y + 48;
        image_xscale = double(boss->image_xscale);
    }

    Ref<par_boss> baddieID;
};

struct obj_surprisebox_boss : obj_hurtbox {
    OBJECT(obj_surprisebox_boss, obj_hurtbox)
    obj_surprisebox_boss() { drawn_as(*this, spr_surprisebox_boss); }
};

}  // namespace

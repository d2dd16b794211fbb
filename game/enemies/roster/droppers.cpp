// Who hovers over player 1 and drops enemies: a false Santa with presents, and the ghost of the hard mode

#include <algorithm>
#include <cmath>

#include "game/common/collision.h"
#include "game/common/global.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/enemies/framework/arena.h"
#include "game/enemies/framework/attack.h"
#include "game/level_objects/spikes.h"
#include "game/player/moves.h"
#include "game/progression/level_modes.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

// Sways two hoverers round player 1 and lets enemies fall from them; both share height_above,
// which fits them under a ceiling, and can_drop_onto, which wants a clear line to the player. The
// santa drops a present, whose end creates the newcomer and enters it in his dropped list, and
// three living ones there hold him back. The ghost creates its enemies directly, at a pace set by
// global.heatmeter_threshold.
SPRITE(spr_fakesanta_idle);
SPRITE(spr_fakesanta_dropenemy);
SPRITE(spr_fakesantapresent);
SPRITE(spr_hardmode_ghost);

constexpr double swing = 288;  // to either side of the player
constexpr double looks_up = 270, lowest_above = 78, off_ceiling = 32;
constexpr double drop_pause = 100, drop_frame = 8, most_alive = 3;

// How far above player 1 the air ends: at most so many pixels
double height_above(const obj_player& player, double most) {
    const Instance* ceiling =
        collision_line(player.x, player.y, player.x, player.y - looks_up, kind_of<obj_solid>);
    return ceiling ? std::abs(player.y - ceiling->bbox().bottom) + off_ceiling : most;
}

bool can_drop_onto(const Instance& self, const obj_player& player) {
    return !touches<obj_solid>(self) && !touches<obj_slope>(self) &&
           !collision_line(self.x, self.y, player.x, player.y, kind_of<obj_solid>);
}

struct obj_fakesanta;

// Opens where it lands. What has gone through a wall is empty.
struct obj_fakesantapresent : Actor {
    OBJECT(obj_fakesantapresent, Actor)
    obj_fakesantapresent() { drawn_as(*this, spr_fakesantapresent); }
    void step() override {
        // Touching a wall even once empties it for good; nothing here sets spawn back.
        if (touches<obj_solid>(*this)) spawn = false;
        if (grounded) return instance_destroy(*this);
        scr_collide(*this);
    }
    void destroyed() override;

    Kind content = nullptr;
    Ref<obj_fakesanta> baddieID;
    bool spawn = true;
};

struct obj_fakesanta : obj_baddie {
    OBJECT(obj_fakesanta, obj_baddie)
    obj_fakesanta() {
        wear({.walk = spr_fakesanta_idle, .dead = spr_fakesanta_idle});
        untouchable = wallproof = crushproof = brave = true;
        use_collision = sees_stars = false;
        if (const Kind snowman = find_kind("obj_snowman")) content.waves = {{snowman}};
    }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("content", content);
    }

    void run_state() override {
        // Once seen he stays active, even out of view; before that no state runs.
        activated = activated || point_in_camera(x, y, view());
        if (!activated) return;
        if (state == walk) return float_above(player1());
        if (state != punch) return parent::run_state();
        hsp = vsp = 0;
        if (on_last_frame()) state = walk;
    }

    void float_above(const obj_player& player) {
        // The sprite marks the phase: the pause counts down only while he isn't dropping.
        if (sprite_index == spr_fakesanta_dropenemy)
            drop(player);
        else if (--random_buffer <= 0)
            reach_into_sack();

        // With a ceiling 200 above the player, high is -232 and he sways from 154 to 62 above;
        // without one, from 172 to 80.
        const double high = -height_above(player, 250);
        const double to_x = player.x + Wave(-swing, swing, 7, 0);
        const double to_y = player.y + player.vsp + Wave(high + lowest_above, high + 170, 1, 0);
        // He closes a share of the gap each step, so he trails behind: 100 pixels off, he moves 8,
        // then 7.36.
        x += (to_x - x) * 0.08;
        y += (to_y - y) * 0.04;
    }

    void reach_into_sack() {
        // Restarted before the checks, so a refusal also costs a full pause.
        random_buffer = drop_pause;
        // References to those who are gone must be cleared first, or the dead would count towards
        // the three.
        std::erase_if(dropped, [](const Ref<Instance>& each) { return !each; });
        if (double(dropped.size()) >= most_alive || content.waves.empty() || content.waves[0].empty()) return;
        show(*this, spr_fakesanta_dropenemy);
        shot = false;
    }

    void drop(const obj_player& player) {
        if (!shot && image_index >= drop_frame) {
            // Holds this frame until the line is clear, trying again each step; shot then prevents
            // a second present while the animation plays out.
            image_index = drop_frame;
            if (!can_drop_onto(*this, player)) return;
            shot = true;
            auto& present = make<obj_fakesantapresent>(0, 50);
            present.baddieID = *this;
            present.content =
                content.waves[0][std::size_t(irandom_range(0, int(content.waves[0].size()) - 1))];
        }
        if (!on_last_frame()) return;
        show(*this, spr_fakesanta_idle);
        random_buffer = drop_pause;
    }

    WaveList content;
    std::vector<Ref<Instance>> dropped;  // who came out of its presents

  private:
    double random_buffer = drop_pause;  // until the next
    bool activated = false, shot = false;
};

void obj_fakesantapresent::destroyed() {
    // An empty present creates nothing and so never counts towards the santa's limit.
    if (!spawn || !content) return;
    Instance& newcomer = instance_create(x, y, content);
    if (is_a<obj_spike>(newcomer)) {
        static_cast<obj_spike&>(newcomer).fake = true;
        newcomer.y -= 32;
    } else if (is_a<Actor>(newcomer)) {  // wider than its present, it would be stuck in a slope
        const Actor& actor = static_cast<Actor&>(newcomer);
        // Looks for the first free height, pixel by pixel: stuck 12 deep, it is raised by 12. If
        // the whole room's height is solid, it stays put.
        int up = 0;
        while (up < room::height() && scr_solid(actor, x, y - up)) ++up;
        if (up < room::height()) newcomer.y -= up;
    }
    // The santa may be gone before his present lands.
    if (baddieID) baddieID->dropped.push_back(newcomer);
}

struct obj_hardmode_ghost : Instance {
    OBJECT(obj_hardmode_ghost, Instance)
    obj_hardmode_ghost() { drawn_as(*this, spr_hardmode_ghost, -108); }

    void create() override {
        // The count includes this one, so a second ghost removes itself.
        if (instance_number<obj_hardmode_ghost>() > 1) return instance_destroy(*this);
        fake_y = y;
        random_buffer = 300 + irandom_range(-121, 120);
    }

    void step() override {
        const obj_player& player = player1();
        if (random_buffer > 0) --random_buffer;
        // While the way is blocked the timer rests at 0, so the drop comes in the first clear
        // step. The test uses the place from the step before.
        if (random_buffer <= 0 && can_drop_onto(*this, player)) drop();

        const double high = -height_above(player, 270);
        x = player.x + Wave(-swing, swing, 10, 0);
        y = player.y + player.vsp + Wave(high + lowest_above, high + 152, 1, 0);
        // Only the drawing uses fake_y, which follows by up to 5 pixels a step; tests and drops
        // use the real y.
        fake_y = Approach(fake_y, y, 5);
    }

    void drop() {
        const Kind kind = find_kind(chance.one_of(
            {"obj_cheeseslime", "obj_sausageman", "obj_pizzagoblin", "obj_pizzaboy", "obj_weenie",
             "obj_rancher", "obj_noisegoblin", "obj_forknight", "obj_badrat", "obj_pickle", "obj_minijohn"}));
        // The cast is unchecked, so each name listed above has to be a kind of obj_baddie.
        auto& enemy = static_cast<obj_baddie&>(instance_create(x, y, kind));
        enemy.important = true;
        enemy.state = stun;
        enemy.stunned = 50;
        const double level = global.heatmeter_threshold;
        // Level 0 gives 300 to 420 steps, level 2 gives 80 to 260. A result below 0 counts as run
        // out.
        random_buffer = 300 - 50 * level + irandom_range(int(-60 * level), int(120 - 30 * level));
    }

    void draw() override { draw::sprite(sprite_index, image_index, x, fake_y, {.alpha = 0.8}); }

  private:
    double random_buffer = 0, fake_y = 0;  // until the next; where it is drawn
};

}  // namespace

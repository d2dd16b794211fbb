// What the king ghost works: a knight with spikes, an anchor, a television and a pinball launcher

#include <cmath>

#include "game/combat/attacks.h"
#include "game/combat/projectiles.h"
#include "game/common/collision.h"
#include "game/common/sound.h"
#include "game/common/utilities.h"
#include "game/effects/effects.h"
#include "game/effects/shake.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/king_ghost.h"
#include "game/level_objects/launchers.h"
#include "game/player/moves.h"
#include "game/player/player_sounds.h"
#include "game/player/reach.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

using enum Character;
using enum actor_state;

namespace {

SPRITE(spr_kingghost_spike);
SPRITE(spr_kingghost_spike2);
SPRITE(spr_kingghost_spike3);
SPRITE(spr_kingghost_anchor);
SPRITE(spr_kingghost_anchor2);
SPRITE(spr_kingghost_tv);
SPRITE(spr_kingghost_tv2);
SPRITE(spr_kingghost_pinball);
SPRITE(spr_kingghost_pinball2);
SPRITE(spr_kingghost_pinball3);

// The knight sticks out its spikes, and in again.

constexpr double stabs_across = 200, stabs_down = 100, stab_lasts = 30, stab_rests = 50;

// The state punch marks a stab. be_driven() starts it, end_step() ends it after its time, and the
// touch handler hurts players while it lasts.
struct obj_knighttrap : obj_trap {
    OBJECT(obj_knighttrap, obj_trap)
    obj_knighttrap() : obj_trap(spr_kingghost_spike, spr_kingghost_spike2) {}
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("cooldown", cooldown);
    }
    void end_step() override;
    void be_driven(const obj_player1& player) override;
    // A stab that is under way is called off here, so the spikes stop hurting at once.
    void rest() override {
        parent::rest();
        state = normal;
    }

    double attackbuffer = 0, cooldown = 0;
};

void obj_knighttrap::be_driven(const obj_player1& player) {
    // During a stab the usual driving is skipped too, so it can't interfere with the spikes.
    if (state == punch) return;
    parent::be_driven(player);
    // The limits are exclusive: a player exactly 200 pixels across or 100 down isn't stabbed at.
    if (cooldown > 0 || std::abs(player.x - x) >= stabs_across || std::abs(player.y - y) >= stabs_down)
        return;
    state = punch;
    show(*this, spr_kingghost_spike3);
    attackbuffer = stab_lasts;
    cooldown = stab_rests;
}

void obj_knighttrap::end_step() {
    parent::end_step();
    if (state == punch) {
        // The cooldown stands still during the stab and starts to run afterwards. So 30 steps of
        // stabbing and 50 of rest make at least 80 from one stab to the next.
        if (--attackbuffer <= 0) state = normal;
    } else if (cooldown > 0) {
        --cooldown;
    }
}

const OnTouch<obj_knighttrap, obj_player> stabbed([](obj_knighttrap& knight, obj_player& player) {
    if (knight.state == punch) scr_hurtplayer(player, knight);
});

// The anchor drops on player 1, through what breaks, and is pulled up again.

constexpr double drops_across = 100, drops_down = 500, drop_speed = 10, rise_speed = 2;

// The states run from normal to fall, then jump on the way up, and back to normal. be_driven()
// only sets off the drop; end_step() sees to the rest of the round.
struct obj_anchortrap : obj_trap {
    OBJECT(obj_anchortrap, obj_trap)
    obj_anchortrap() : obj_trap(spr_kingghost_anchor, spr_kingghost_anchor2) {
        player_distance_threshold = 500;
        ghost_distance_threshold = 400;
    }
    void end_step() override;
    // Over a pit the anchor would never be grounded, so leaving the room below its start turns it
    // round as well. One that hangs above the room at its start isn't affected.
    void outside_room() override {
        if (y > ystart) state = jump;
    }
    void draw() override;
    void be_driven(const obj_player1& player) override;

  private:
    void drop();
};

void obj_anchortrap::be_driven(const obj_player1& player) {
    parent::be_driven(player);
    const double below = player.y - y;
    // The player must be strictly below, less than 500 pixels down and less than 100 to either
    // side. An anchor that is still falling or rising doesn't start another drop.
    if (state != normal || std::abs(player.x - x) >= drops_across || below <= 0 || below >= drops_down)
        return;
    state = fall;
    vsp = drop_speed;
}

void obj_anchortrap::end_step() {
    parent::end_step();
    // After landing, drop() has set jump, and the climb begins in the same step. At 2 pixels a
    // step a fall of 300 pixels takes 150 steps to undo, and the anchor can drop again once it is
    // exactly at its start.
    if (state == fall) drop();
    if (state == jump) y = Approach(y, ystart, rise_speed);
    if (state == jump && y == ystart) state = normal;
}

void obj_anchortrap::drop() {
    // What breaks must be gone before scr_collide(), or the anchor would land on it. The look
    // ahead is one pixel longer than the move, so blocks it would just come to rest on are cleared
    // too.
    scr_destroy_destructibles(*this, 0, vsp + 1);
    with_met<obj_metalblock>(*this, x, y + vsp + 1, [](obj_metalblock& block) { instance_destroy(block); });
    scr_collide(*this);
    if (!grounded) return;
    scr_soundeffect(sfx_groundpound);
    create_particle(x, y, particle_landcloud);
    camera_shake(5, 3);
    state = jump;
}

void obj_anchortrap::draw() {
    constexpr double ring = 40, link = 12;  // above its origin; pixels
    // The links are 12 pixels apart, 8 drawn and 4 left open. An anchor 30 pixels below its start
    // gets three, at 0, 12 and 24; the last ends at 32, and the anchor is drawn over it. At its
    // start it has none.
    for (double end = ystart - ring; end < y - ring; end += link)
        draw::line(x, end, x, end + link - 4, rgb(84, 92, 126), 5);
    draw_self();
}

// The anchor hurts on its way down; hanging or being pulled up, it can be touched without harm
// from this handler.
const OnTouch<obj_anchortrap, obj_player> crushed([](obj_anchortrap& anchor, obj_player& player) {
    if (anchor.state == fall) scr_hurtplayer(player, anchor);
});

// Once in the television, the ghost can't get out until somebody breaks it.

struct obj_tvtrap : obj_trap {
    OBJECT(obj_tvtrap, obj_trap)
    obj_tvtrap() : obj_trap(spr_kingghost_tv, spr_kingghost_tv2) {
        player_distance_threshold = 700;
        ghost_distance_threshold = 400;
    }
    void destroyed() override {
        for (int piece = 0; piece < 4; ++piece) create_debris(x, y, spr_tvdebris);
    }
    bool keeps_ghost() const override { return true; }
};

const OnTouch<obj_tvtrap, obj_player> smashed([](obj_tvtrap& tv, obj_player& player) {
    // For these two characters mach2 is enough. Others need a move with instakillmove set, or a
    // grabdash.
    const bool rams = player.state == mach2 && is_any(player.character, Q, V);
    if (!is_within_reach(player) || !(player.instakillmove || player.state == grabdash || rams)) return;
    scr_pummel(player);
    instance_destroy(tv);
});
const OnTouch<obj_tvtrap, obj_shotgunbullet> shot([](obj_tvtrap& tv, obj_shotgunbullet&) {
    instance_destroy(tv);
});

// The pinball launcher kicks only while the ghost is in it.

struct obj_pinballtrap : obj_trap {
    OBJECT(obj_pinballtrap, obj_trap)
    obj_pinballtrap() : obj_trap(spr_kingghost_pinball, spr_kingghost_pinball2) {
        player_distance_threshold = 700;
        ghost_distance_threshold = 400;
    }
    void room_start() override {
        // The offset follows the facing: a launcher with image_xscale -1 gets -32, one with 1 gets
        // 32.
        xoffset = 32 * image_xscale;
        yoffset = -16;
    }
    void be_driven(const obj_player1& player) override {
        // While the kick is shown, the usual driving waits for its last frame, so the animation
        // isn't cut short. keeps_ghost() answers yes for the same time.
        if (!kicks() || on_last_frame()) parent::be_driven(player);
    }
    bool keeps_ghost() const override { return kicks(); }

  private:
    // The sprite itself is the record of a kick. Changing it from elsewhere would end the kick and
    // free the ghost.
    bool kicks() const { return sprite_index == spr_kingghost_pinball3; }
};

const OnTouch<obj_pinballtrap, obj_player> kicked([](obj_pinballtrap& trap, obj_player& player) {
    // There may be no ghost in the room, and a ghost in some other trap doesn't count. Without one
    // inside, touching the launcher does nothing here.
    const auto* ghost = first<obj_trapghost>();
    if (ghost && ghost->is_in(trap)) kick_into_tumble(player, trap, spr_kingghost_pinball3);
});

}  // namespace

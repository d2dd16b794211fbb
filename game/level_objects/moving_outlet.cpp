// A live outlet that goes to and fro. Whoever wears something loses it; everybody else pays.

#include <algorithm>

#include "game/common/global.h"
#include "game/effects/effect_objects.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/explosives.h"
#include "game/player/moves.h"
#include "game/player/reach.h"
#include "game/progression/pickups.h"
#include "runtime/random.h"

using enum actor_state;

namespace {

SPRITE(spr_movingoutlet);

constexpr int turns_after = 70, hurt_lasts = 60, safe_after = 120;  // frames
constexpr double fine = 100;
constexpr int lost_pieces = 12;

struct obj_movingoutlet : Instance {
    OBJECT(obj_movingoutlet, Instance)
    obj_movingoutlet() { drawn_as(*this, spr_movingoutlet, 1); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("spd", spd);
        with.field("side", side);
    }
    void create() override { alarm[0] = turns_after; }
    // Turns every 70 frames. At the usual speed of 2 that makes a path of 140 pixels, walked from
    // one end to the other.
    void alarm_rings(int) override {
        alarm[0] = turns_after;
        spd = -spd;
    }
    void step() override {
        (side == 1 ? x : y) += spd;
        if (touches<obj_player>(*this))
            with<obj_player>([this](obj_player& player) {
                if (is_within_reach(player)) touch(player);
            });
    }

  private:
    template <class Piece>
    void strip(obj_player& player, int pieces) {
        // The number of the piece is also its frame, so 6 pieces show frames 0 to 5.
        for (int piece = 0; piece < pieces; ++piece)
            instance_create<Piece>(player.x, player.y).image_index = piece;
        knock_back(player);
    }

    // The first form that fits decides, and shock is left for those who wear none of them. A
    // knight in a cutscene stops at the inner test and isn't shocked instead.
    void touch(obj_player& player) {
        if (is_any(player.state, knightpep, knightpepattack, knightpepslopes)) {
            if (!player.cutscene) strip<obj_knightdebris>(player, 6);
        } else if (player.state == bombpep) {
            if (!player.hurted) instance_create<obj_bombexplosion>(player.x, player.y);
        } else if (player.state == boxxedpep) {
            strip<obj_boxxeddebris>(player, 5);
        } else if (is_any(player.state, cheesepep, cheesepepstick)) {
            player.grav = 0.5;
            strip<obj_slimedebris>(player, 8);
        } else if (!is_any(player.state, hurt, bump) && !player.hurted && !player.cutscene) {
            shock(player);
        }
    }

    void knock_back(obj_player& player) {
        // Away from the outlet's x. A player exactly on it goes to the right.
        player.hsp = player.x < x ? -5 : 5;
        player.vsp = -3;
        player.image_index = 0;
        player.flash = 1;
        player.state = bump;
    }

    void shock(obj_player& player) {
        ++global.hurtcounter;
        player.alarm[obj_player::hurt_ends] = hurt_lasts;
        // Runs for 60 frames longer than the hurt, counted from the same moment.
        player.alarm[obj_player::protection_ends] = safe_after;
        // touch looks at this flag, so the outlet can't shock him again while it is set.
        player.hurted = true;
        show(player, player.xscale == image_xscale ? player.spr_hurtjump : player.spr_hurt);
        player.movespeed = 8;
        player.vsp = -5;
        player.flash = 1;
        player.state = hurt;
        instance_create<obj_spikehurteffect>(player.x, player.y);
        // The score stops at 0. With 250 points he keeps 150 and pieces fly; with 100 or fewer he
        // ends at 0 and none do.
        global.collect = std::max(0.0, global.collect - fine);
        if (global.collect == 0) return;
        for (int piece = 0; piece < lost_pieces; ++piece) instance_create<obj_pizzaloss>(player.x, player.y);
    }

    double spd = 2, side = 1;  // 1: to the sides, else up and down
};

}  // namespace

// What goes round in circles: ghosts that make ghosts of players, and priests that turn them back.

#include "game/common/utilities.h"
#include "game/enemies/framework/corpse.h"
#include "game/player/moves.h"
#include "game/player/reach.h"
#include "game/progression/bonuses.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

SPRITE(spr_ghosthazard);

constexpr double body_flies_off = 3;

// Around where it was placed, counter-clockwise
template <class Parent>
struct Circling : Parent {
    void settings(Settings& with) override {
        Parent::settings(with);
        with.field("len", len);
        with.field("angle", angle);
        with.field("angle_dir", angle_dir);
        with.field("angle_spd", angle_spd);
    }
    void step() override {
        angle = cycle(angle + angle_dir * angle_spd, 0, 360);
        this->x = this->xstart + lengthdir_x(len, angle);
        this->y = this->ystart + lengthdir_y(len, angle);
    }

  private:
    double len = 96, angle = 0, angle_dir = 1, angle_spd = 2;  // pixels, degrees
};

struct obj_ghosthazard : Circling<Instance> {
    OBJECT(obj_ghosthazard, Instance)
    obj_ghosthazard() { drawn_as(*this, spr_ghosthazard); }
};

void leave_body(const obj_player& player) {
    auto& body = create_body(player, player.spr_dead);
    body.usepalette = true;
    body.hsp = body_flies_off * player.xscale;
    body.image_xscale = -player.xscale;
}

const OnTouch<obj_ghosthazard, obj_player> die([](obj_ghosthazard&, obj_player& player) {
    if (player.isrozudev || player.ghostbuffer > 0 || !is_within_reach(player) ||
        is_any(player.state, ghost, ghostpossess, parry))
        return;
    leave_body(player);
    player.state = ghost;
    player.movespeed = player.hsp;
    player.ghostdash = false;
    player.ghostpepper = 0;
    show(player, player.spr_ghostidle);
});

struct obj_priesthazard : Circling<obj_priest> {
    OBJECT(obj_priesthazard, obj_priest)
    obj_priesthazard() { collect = false; }
};

// It comes by itself, also to those who are in a tube or on their way out.
const OnTouch<obj_priesthazard, obj_player> turn_back([](obj_priesthazard& priest, obj_player& player) {
    if (is_within_reach(player)) priest.meet(player);
});

}  // namespace

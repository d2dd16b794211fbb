// The factory's gates shut behind whoever passes their sensor, until there is a graffiti on it.

#include "game/common/global.h"
#include "game/level_objects/gates.h"
#include "game/player/moves.h"
#include "game/progression/save/save_system.h"
#include "runtime/collision.h"

using enum actor_state;

namespace {

SPRITE(spr_factorysensor);

struct obj_factorygate : Shutter {
    OBJECT(obj_factorygate, Shutter)

  protected:
    // Called in every frame while the gate is shut; block() returns at once if the wall is there
    // already.
    void is_closed() override { block(); }
    void is_opened() override { unblock(); }
};

struct obj_factorysensor : Instance {
    OBJECT(obj_factorysensor, Instance)
    obj_factorysensor() { drawn_as(*this, spr_factorysensor); }

    void create() override { graffiti = story_flag("factorygraffiti"); }
    void step() override {
        const bool shut = !graffiti && somebody_has_passed();
        // close() and open() start their animation from frame 0, so they are called only on a
        // change. Called in each step, they would hold the gate at its first picture.
        if (shut == closed) return;
        closed = shut;
        with<obj_factorygate>([&](obj_factorygate& gate) { closed ? gate.close() : gate.open(); });
    }
    void draw() override {
        image_index = graffiti;
        draw_self();
    }

    void be_drawn_on(obj_player& player) {
        if (graffiti || player.state != taunting || !story_flag("graffiti")) return;
        // Spelt out because graffiti alone is the sensor's own bool in here.
        player.state = actor_state::graffiti;
        show(player, player.spr_victory);
        graffiti = true;
        set_story_flag("factorygraffiti");
    }

  private:
    // Whoever stands before it changes nothing.
    bool somebody_has_passed() const {
        // With the sensor from x 100 to 132, a player at 140 shuts the gates. Back at 120 he is
        // neither past nor before it, and they stay shut; at 90 they open, unless a partner is
        // still past it.
        bool passed = false, before = false;
        const auto look = [&](const obj_player& player) {
            passed |= player.x > bbox_right();
            before |= player.x < bbox_left();
        };
        look(player1());
        if (const auto* partner = first<obj_player2>(); partner && global.coop) look(*partner);
        return passed || (closed && !before);
    }

    bool closed = false;
    bool graffiti = false;  // it is off for good
};

const OnTouch<obj_factorysensor, obj_player> drawn_on([](obj_factorysensor& self, obj_player& player) {
    self.be_drawn_on(player);
});

}  // namespace

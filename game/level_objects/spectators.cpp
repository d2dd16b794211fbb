// Who stands behind the road, as large as a hall or as small as a bubble, and minds what happens on it

#include <algorithm>
#include <cmath>

#include "game/common/global.h"
#include "game/common/placed.h"
#include "game/common/utilities.h"
#include "game/player/obj_player.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/game.h"

namespace {

struct Spectator : Instance {
    OBJECT(Spectator, Instance)
    void room_start() override {  // or a runner would be gone before the next picture is there
        for (int frame = 0; frame < image_number(); ++frame) textures::prepare(sprite_index, frame);
    }

  protected:
    // From his first frame, 0, towards his last, 1
    void turn(double how_far, double frames_a_frame) {
        image_index = Approach(image_index, how_far * (image_number() - 1), frames_a_frame);
    }
};

// His frames go from how he looks at who comes to how he looks after who has gone on to the right.
struct obj_onlooker : Spectator {
    OBJECT(obj_onlooker, Spectator)
    obj_onlooker() {
        drawn_as(*this, {}, 201, 0);
        image_blend = rgb(216, 208, 228);  // who runs past stands out from him
    }
    void step() override {
        const double middle = x + facts(sprite_index).width / 2.0, sees = 460;  // pixels to either side
        turn(std::clamp(0.5 + (player1().x - middle) / (2 * sees), 0.0, 1.0), 0.6);
    }
};

// Minds players, or whatever his content is, in a part of the room, in pixels of that: he plays his frames
// once as one comes in, and keeps the last for a while after they have gone. With a speed he minds only
// players who are at least so fast, with patience only who stays for longer than so many frames.
struct obj_witness : Spectator {
    OBJECT(obj_witness, Spectator)
    obj_witness() { drawn_as(*this, {}, 201, 0); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("left", minds.left);
        with.field("top", minds.top);
        with.field("right", minds.right);
        with.field("bottom", minds.bottom);
        with.field("content", content);
        with.field("speed", speed);
        with.field("patience", patience);
    }
    void step() override {
        constexpr int keeps_on = 50;  // frames
        const bool disturbed = speed > 0 ? is_run_through() : any_in(minds, content);
        borne = disturbed ? borne + 1 : 0;
        if (borne > patience)
            annoyed = keeps_on;
        else if (annoyed > 0)
            --annoyed;
        turn(annoyed > 0, 0.35);
    }

  private:
    bool is_run_through() const {
        bool any = false;
        with<obj_player>([&](const obj_player& player) {
            any |= std::abs(player.hsp) >= speed && overlap(player.bbox(), minds);
        });
        return any;
    }

    Box minds{};
    Kind content = kind_of<obj_player>;
    double speed = 0;                          // pixels a frame
    int patience = 0, borne = 0, annoyed = 0;  // frames
};

// Changes his mood with the space blocks, and back with them.
struct obj_moodyface : Spectator {
    OBJECT(obj_moodyface, Spectator)
    obj_moodyface() {
        drawn_as(*this, {}, 203, 0);
        image_blend = rgb(200, 188, 208);
    }
    void step() override { turn(!global.spaceblockswitch, 0.5); }
};

}  // namespace

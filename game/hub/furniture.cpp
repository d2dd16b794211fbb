// An older hub had these: a gate that wants points, and signs for records that only older slots hold.

#include "game/common/global.h"
#include "game/common/terrain.h"
#include "game/common/utilities.h"
#include "game/hub/gates.h"
#include "game/player/obj_player.h"
#include "game/progression/save/save_system.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/files.h"
#include "runtime/room.h"

using enum actor_state;

namespace {

// Wants points before it lets anybody on, and keeps them

ROOM(hub_room2);

struct obj_zavududblock : obj_solid {
    OBJECT(obj_zavududblock, obj_solid)
    obj_zavududblock() { drawn_as(*this, spr_zavududblock); }
};

// The price is paid once and remembered: room_start reads what was paid, step clears the blocks
// once that covers maxscore, and take_points, called by the touch handler below, pays.
struct obj_zavududhub : Instance {
    OBJECT(obj_zavududhub, Instance)
    obj_zavududhub() { drawn_as(*this, spr_zavududhub); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("maxscore", maxscore);
    }
    void room_start() override {
        // Only hub_room2 has an entry of its own; a gate in any other room uses "world1".
        key = room::current() == hub_room2 ? "world2" : "world1";
        currentscore = global.snorvreduction = quick_ini_read_real("StickScore", key, 0);
    }
    // Tested every frame, so the blocks go right after paying as well as on coming back to a gate
    // already paid for. It destroys all blocks in the room.
    void step() override {
        if (currentscore >= maxscore) with<obj_zavududblock>(instance_destroy);
    }
    void draw() override {
        draw_self();
        if (touches<obj_player>(*this))
            draw::text(global.smallfont, x, y - 48, concat(currentscore), {.align = Align::center});
    }
    void take_points(const obj_player& player) {
        // All or nothing: with maxscore at 10000, a total of 9999 pays nothing. Once paid,
        // currentscore equals maxscore, so the first test keeps anybody from paying twice.
        if (currentscore >= maxscore || global.snorvtotal < maxscore || player.state != normal ||
            !player.grounded || !player.key_up2)
            return;
        currentscore = global.snorvreduction = maxscore;
        quick_ini_write_real("StickScore", key, maxscore);
    }

  private:
    double currentscore = 0, maxscore = 10000;
    // Points at one of the literals in room_start, so nothing else has to keep the text alive.
    std::string_view key;
};
const OnTouch<obj_zavududhub, obj_player> pays([](obj_zavududhub& gate, obj_player& player) {
    gate.take_points(player);
});

// Records that only older slots and settings hold

struct obj_Hranksign : obj_ranksign {
    OBJECT(obj_Hranksign, obj_ranksign)
    void room_start() override { show_rank("Time"); }
};

struct obj_donesign : Instance {
    OBJECT(obj_donesign, Instance)
    obj_donesign() { drawn_as(*this, spr_donesign); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("door", door);
    }
    void room_start() override {
        // Shown only if the value is exactly 1; any door other than "b1" reads "t2".
        visible = files::read_ini("saveData.ini").real("Treasure", door == "b1" ? "t1" : "t2", 0) == 1;
    }

    std::string door = "b1";
};

}  // namespace

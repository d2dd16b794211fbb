// Wobbles along. An elite dashes at whoever stands before it.

#include "game/enemies/framework/hitboxes.h"

namespace {

SPRITE(spr_slimemove);
SPRITE(spr_slimeidle);
SPRITE(spr_slimestun);
SPRITE(spr_slimescared);
SPRITE(spr_slimerage);

constexpr double dash_begins = 10, dash_speed = 8;  // after that frame of its rage; pixels a frame

struct obj_cheeseslime : obj_baddie {
    OBJECT(obj_cheeseslime, obj_baddie)
    obj_cheeseslime() {
        wear({.walk = spr_slimemove,
              .idle = spr_slimeidle,
              .stun = spr_slimestun,
              .scared = spr_slimescared,
              .rage = spr_slimerage,
              .dead = spr_slimedead});
        usepalette = elite_colors = true;
        is_controllable = true;
        rages = {.across = 200, .only_ahead = true};
    }

    void raging() override {
        hsp = 0;
        if (image_index > dash_begins) {
            hsp = dash_speed * image_xscale;
            if (!ragehitbox) make<obj_baddieragehitbox>().ID = *this;
            ragehitbox = true;
        }
        if (on_last_frame()) walk_on();
    }
};

}  // namespace

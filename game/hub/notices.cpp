// What hangs and stands about in the hub to be read or looked at

#include "game/common/global.h"
#include "game/hub/dialog/dialog.h"
#include "runtime/draw.h"

namespace {

SPRITE(spr_creditimages);

// A board on two legs: where something is shut, it says what that waits for.
struct obj_notice : obj_text {
    OBJECT(obj_notice, obj_text)
    obj_notice() { depth = 50; }
    void room_start() override { text = scr_separate_text(text, global.smallfont, widest); }

    void draw() override {
        constexpr Color wood = rgb(142, 86, 64), dark = rgb(62, 45, 95), paint = rgb(255, 246, 218);
        constexpr double above_floor = 92, margin = 10, rim = 3;
        const double half = global.smallfont.width(text) / 2.0 + margin;
        const double bottom = y - above_floor, top = bottom - global.smallfont.height(text) - 2 * margin;
        for (const double leg : {x - half * 0.7, x + half * 0.7})
            draw::rectangle(leg - rim, bottom, leg + rim, y, dark);
        draw::rectangle(x - half - rim, top - rim, x + half + rim, bottom + rim, dark);
        draw::rectangle(x - half, top, x + half, bottom, wood);
        draw::text(global.smallfont, x, top + margin, text, {.align = Align::center, .color = paint});
    }

  private:
    static constexpr int widest = 260;
};

// One picture of several, which the room chooses
struct obj_creditimages : Instance {
    OBJECT(obj_creditimages, Instance)
    obj_creditimages() { drawn_as(*this, spr_creditimages, 60, 0); }
};

}  // namespace

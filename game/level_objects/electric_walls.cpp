// Live as long as a wire wall with the same trigger stands

#include "game/combat/attacks.h"
#include "game/level_objects/themed_blocks.h"
#include "game/player/obj_player.h"
#include "runtime/collision.h"
#include "runtime/draw.h"

namespace {

SPRITE(spr_electricwall);

constexpr int cell = 32;

// A solid that hurts players beside it and removes itself in the first step that finds no reason
// to stay active.
struct obj_electricwall : obj_solid {
    OBJECT(obj_electricwall, obj_solid)
    obj_electricwall() { drawn_as(*this, spr_electricwall, 0, 0); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("trigger", trigger);
        with.field("independant", independant);
    }

    void step() override {
        bool active = independant;
        // One wire wall with an equal trigger is enough. An independant wall starts out true, and
        // the loop can't make it false.
        with<obj_wirewall>([&](const obj_wirewall& wire) { active |= wire.trigger == trigger; });
        image_index = active;
        if (!active) return instance_destroy(*this);
        // Players are kept out of a solid, so touching has to be looked for one pixel away on each
        // of the four sides.
        for (const Point side : {Point{1, 0}, Point{-1, 0}, Point{0, 1}, Point{0, -1}})
            if (auto* player = instance_place<obj_player>(*this, x + side.x, y + side.y))
                scr_hurtplayer(*player, *this);
    }
    void draw() override {
        const Box box = bbox();
        // A box of 64 by 96 pixels is filled with two columns and three rows, six sprites in all.
        for (int top = box.top; top < box.bottom; top += cell)
            for (int left = box.left; left < box.right; left += cell)
                draw::sprite(sprite_index, image_index, left, top, {});
    }

  private:
    double trigger = 1;
    bool independant = false;  // needs no wire wall
};

}  // namespace

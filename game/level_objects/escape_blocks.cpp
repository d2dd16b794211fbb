// Blocks that stand only in the escape. Before it they are ghosts of themselves: seen where they will stand,
// and nobody can touch them.

#include "game/combat/hitboxes.h"
#include "game/combat/projectiles.h"
#include "game/common/global.h"
#include "game/common/rooms.h"
#include "game/common/sound.h"
#include "game/enemies/framework/explosives.h"
#include "game/level_objects/breaking.h"
#include "game/level_objects/sounds.h"
#include "runtime/random.h"

namespace {

SPRITE(spr_destroyableescape);
SPRITE(spr_destroyable2escape);
SPRITE(spr_bigbreakableescape);
SPRITE(spr_destroyable3escape);
SPRITE(spr_destroyableescapedebris);
SPRITE(spr_destroyable3escapeeffect);
SPRITE(spr_destructible_goblinraid);
SPRITE(spr_explosive_goblinraid);
SPRITE(spr_solid_goblinraid);

constexpr double ghostly = 0.5;  // alpha

// Alpha and mask are worked out afresh in every step from global.panic, so a ghost becomes solid
// in the first step after the escape begins, without any signal to it.
struct EscapeBlock : obj_destructibles {
    OBJECT(EscapeBlock, obj_destructibles)
    explicit EscapeBlock(Sprite sprite = {}) { drawn_as(*this, sprite, 1); }
    // Named with its class, so that a step() overridden further down isn't run here. Without this
    // call a block would be fully visible and touchable until its first step.
    void create() override { EscapeBlock::step(); }
    void step() override {
        const bool stands = global.panic || room::current() == rm_editor;
        image_alpha = stands ? 1 : ghostly;
        // Fading alone would leave the block in the way: the null mask is what lets players
        // through.
        mask_index = stands ? Sprite() : spr_masknull;
    }
};

// Plain ones

struct obj_destroyableescape : EscapeBlock {
    OBJECT(obj_destroyableescape, EscapeBlock)
    obj_destroyableescape() : EscapeBlock(spr_destroyableescape) {}
    void create() override {
        parent::create();
        show_any_frame(*this);
    }
    void destroyed() override {
        parent::destroyed();
        remove_edited_decoration(*this);
    }

  protected:
    void broken() override {
        throw_debris(*this, {spr_destroyableescapedebris, 2, true});
        leave_smoke(*this, 1, spr_destroyable3escapeeffect);
        remove_decorations(*this);
        play_break_sound();
    }
};

struct obj_destroyable3escape : EscapeBlock {
    OBJECT(obj_destroyable3escape, EscapeBlock)
    obj_destroyable3escape() : EscapeBlock(spr_destroyable3escape) {}

  protected:
    void broken() override {
        throw_debris(*this, {spr_destroyableescapedebris, 5, true});
        leave_smoke(*this, 3, spr_destroyable3escapeeffect);
        remove_decorations(*this);
        play_break_sound();
    }
};

// Worth points, but not in the challenge: there they stand again on every visit.

struct EscapeScoreBlock : EscapeBlock {
    OBJECT(EscapeScoreBlock, EscapeBlock)
    explicit EscapeScoreBlock(Sprite sprite = {}, int puffs = 1, double points = 10)
        : EscapeBlock(sprite), puffs(puffs), points(points) {}
    void destroyed() override {
        // In the editor and the challenge the whole of the inherited destroyed() is left out, so
        // whatever it does to a broken block doesn't happen there. New effects that must happen
        // everywhere have to stand before this test.
        if (room::current() != rm_editor && !global.varnchallenge) parent::destroyed();
    }

  protected:
    void broken() override {
        throw_debris(*this, {spr_destroyableescapedebris, 5});
        leave_smoke(*this, puffs);
        give();
        remove_decorations(*this);
        play_break_sound();
    }
    virtual void give() {
        ring_anew(global.collectsfx);
        pay_for(*this, points, 10);
    }

  private:
    int puffs;
    double points;
};

struct obj_destroyable2escape : EscapeScoreBlock {
    OBJECT(obj_destroyable2escape, EscapeScoreBlock)
    obj_destroyable2escape() : EscapeScoreBlock(spr_destroyable2escape) {}
};

struct obj_destroyable2_bigescape : EscapeScoreBlock {
    OBJECT(obj_destroyable2_bigescape, EscapeScoreBlock)
    obj_destroyable2_bigescape() : EscapeScoreBlock(spr_bigbreakableescape, 3, 100) {}
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("content", content);
    }

    // Null unless the level sets it; a null one leaves the block paying its 100 points.
    Kind content = nullptr;  // comes out instead of points

  protected:
    // With content, the collect sound and the points both fall away, since parent::give() isn't
    // called. The content appears 32 to the right of the block's origin: a block at x 640 puts it
    // at 672.
    void give() override {
        if (content)
            instance_create(x + 32, y, content);
        else
            parent::give();
    }
};

// Nothing reads these constants: they are there for what their construction sets up, a block that
// breaks at the sword's hitbox.
const BrokenBy<obj_destroyableescape, obj_swordhitbox> cut1;
const BrokenBy<obj_destroyable2escape, obj_swordhitbox> cut2;
const BrokenBy<obj_destroyable2_bigescape, obj_swordhitbox> cut3;
const BrokenBy<obj_destroyable3escape, obj_swordhitbox> cut4;

// What the raid brings with it, and what it has torn down. Whoever is in the room when the escape begins sees
// that only on coming back.

void hide_until_escape(Instance& block, bool escape) {
    // Both fields are needed: the mask keeps the block from being touched, visible keeps it from
    // being seen. Nothing here turns them back when panic sets in.
    if (!escape || global.panic) return;
    block.mask_index = spr_masknull;
    block.visible = false;
}

struct obj_destructible_goblinraid : obj_destructibles {
    OBJECT(obj_destructible_goblinraid, obj_destructibles)
    obj_destructible_goblinraid() { drawn_as(*this, spr_destructible_goblinraid, 1); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("escape", escape);
    }
    void room_start() override { hide_until_escape(*this, escape); }
    // Doesn't call the parent, so what obj_destructibles does when destroyed is left out for this
    // block.
    void destroyed() override {}

    bool escape = false;
};

struct obj_explosive_goblinraid : obj_solid {
    OBJECT(obj_explosive_goblinraid, obj_solid)
    obj_explosive_goblinraid() { drawn_as(*this, spr_explosive_goblinraid, 1); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("escape", escape);
    }
    void room_start() override { hide_until_escape(*this, escape); }
    // Doesn't ask what destroyed the block: however it goes, it leaves an explosion at its place.
    void destroyed() override { instance_create<obj_canonexplosion>(x, y); }

    bool escape = false;
};
const BrokenBy<obj_explosive_goblinraid, obj_bombexplosion> set_off;

struct obj_solid_goblinraid : obj_solid {
    OBJECT(obj_solid_goblinraid, obj_solid)
    obj_solid_goblinraid() { drawn_as(*this, spr_solid_goblinraid, 1); }
    // The reverse of the two above: it stands before the escape and is removed when its room
    // starts during it.
    void room_start() override {
        if (global.panic) instance_destroy(*this);
    }
};

}  // namespace

/*
 * Holds the things in the hub that change as the story goes on. A block watches in its step for
 * what may break it and calls break_in_scene; its broken then sets a story flag, throws debris and
 * plays the sound. The rope and the laundry machine set flags when they are shot or used, and the
 * machine and the pizzamech also read flags to know whether they have power. The flags are the
 * only link between these pieces, so a flag's name must be spelled the same wherever it is set or
 * read.
 */
#include "game/hub/story_pieces.h"

#include "game/combat/projectiles.h"
#include "game/common/sound.h"
#include "game/effects/effects.h"
#include "game/enemies/framework/explosives.h"
#include "game/enemies/framework/projectiles.h"
#include "game/hub/sprites.h"
#include "game/level_objects/breaking.h"
#include "game/level_objects/meat_blocks.h"
#include "game/player/obj_player.h"
#include "game/player/used_with_up.h"
#include "game/progression/save/save_system.h"
#include "game/progression/sounds.h"
#include "runtime/collision.h"
#include "runtime/draw.h"
#include "runtime/room.h"

using enum actor_state;

namespace {

// Whoever breaks one takes a step of the story.
struct StoryBlock : ScenePiece {
    OBJECT(StoryBlock, ScenePiece)
    StoryBlock(Sprite sprite = {}, std::string_view flag = {}, Pieces pieces = {})
        : flag(flag), pieces(pieces) {
        drawn_as(*this, sprite);
    }

  protected:
    void broken() override {
        // The flag is what lasts; debris and sound are only for the moment.
        set_story_flag(flag);
        throw_debris(*this, pieces);
        play_break_sound();
    }

  private:
    // Only a view, so the text must outlive the block; the blocks here pass literals.
    std::string_view flag;
    Pieces pieces;
};

// Only a bomb that goes off on top of it breaks it.
struct BombedBlock : StoryBlock {
    OBJECT(BombedBlock, StoryBlock)
    using StoryBlock::StoryBlock;
    void step() override {
        // Tested one pixel higher, so an explosion that rests on the block without overlapping it
        // is found.
        if (place_meeting<obj_canonexplosion>(*this, x, y - 1)) break_in_scene();
    }
};

struct obj_dungeonblock : BombedBlock {
    OBJECT(obj_dungeonblock, BombedBlock)
    obj_dungeonblock() : BombedBlock(spr_dungeonblock, "ruin3", {spr_destroyabledebris, 4}) {}
    void step() override {  // V can't carry bombs, but has dynamite
        // Returning here keeps a bomb in the same frame from breaking the block a second time.
        if (place_meeting<obj_dynamiteexplosion>(*this, x, y - 1)) return break_in_scene();
        parent::step();
    }
};

struct obj_factoryblock : BombedBlock {
    OBJECT(obj_factoryblock, BombedBlock)
    obj_factoryblock() : BombedBlock(spr_factoryblock, "factoryblock", {spr_destroyabledebris, 4}) {}
};

// A wall of tyres, as high as it is stretched
struct obj_motorcycleblock : StoryBlock {
    OBJECT(obj_motorcycleblock, StoryBlock)
    obj_motorcycleblock() : StoryBlock(spr_motorcycleblock, "chieftain2", {spr_motorcycleblockdebris, 7}) {}
    void step() override {
        // The test looks where the player will be after this frame's hsp, since a solid wall would
        // stop him before he overlaps it. Comparing with this makes sure that only the wall he
        // hits breaks, if there are several.
        bool rammed = false;
        with<obj_player>([&](const obj_player& player) {
            rammed |= player.state == motorcycle &&
                      instance_place<obj_motorcycleblock>(player, player.x + player.hsp, player.y) == this;
        });
        if (rammed) break_in_scene();
    }
    void draw() override {
        const double high = facts(sprite_index).height;
        // Stacks whole pictures instead of stretching one. A part counts as a full one: at a scale
        // of 2.5 three are drawn.
        for (int i = 0; i < image_yscale; ++i)
            draw::sprite(sprite_index, image_index, x, y + i * high, {.xscale = image_xscale});
    }
};

// Who has won the war needs no ferry over it any more.
struct obj_trenchwire : obj_grindrail {
    OBJECT(obj_trenchwire, obj_grindrail)
    obj_trenchwire() { visible = true; }
    void draw() override {
        constexpr Color wood = rgb(90, 56, 58), cable = rgb(36, 22, 46);
        constexpr double post = 96, thick = 5;
        const double end = x + sprite_width();
        // The posts are centred 5 pixels in from each end and are 10 wide, so their outer edges
        // are flush with the cable's ends.
        for (const double at : {x + thick, end - thick})
            draw::rectangle(at - thick, y, at + thick, y + post, wood);
        draw::rectangle(x, y, end, y + thick, cable);
    }
};

// Laid over a hole once something has fallen into it
struct obj_footbridge : obj_platform {
    OBJECT(obj_footbridge, obj_platform)
    obj_footbridge() { visible = true; }
    void draw() override {
        constexpr Color wood = rgb(222, 138, 60), edge = rgb(36, 22, 46);
        constexpr double thick = 12, plank = 32, gap = 2;
        const double end = x + sprite_width();
        draw::rectangle(x, y, end, y + thick, edge);
        // Planks are 28 pixels wide and 32 apart, on a dark strip that shows between them. On a
        // width of 64 they cover 2 to 30 and 34 to 62, so widths in steps of 32 come out even.
        for (double left = x + gap; left < end; left += plank)
            draw::rectangle(left, y + gap, left + plank - 2 * gap, y + thick - gap, wood);
    }
};

// Holds a haystack until somebody shoots it down.
struct obj_haystackrope : Instance {
    OBJECT(obj_haystackrope, Instance)
    obj_haystackrope() { drawn_as(*this, spr_haystackrope); }
    void cut() {
        set_story_flag("vigilante3");
        // The haystack takes the rope's own position, so it has to be created before the rope is
        // destroyed.
        instance_create<obj_haystack>(x, y);
        instance_destroy(*this);
    }
};
const OnTouch<obj_haystackrope, obj_arcprojectile> shot_down([](obj_haystackrope& rope, obj_arcprojectile&) {
    rope.cut();
});

// Washes a hat, if it has power and doesn't stand under water.
struct obj_laundrymachine : Instance {
    OBJECT(obj_laundrymachine, Instance)
    obj_laundrymachine() { drawn_as(*this, spr_laundrymachine, 10, 0); }
    // The flag serves as the frame number: 0 without power, 1 with it.
    void step() override { image_index = story_flag("factory"); }  // its light is on

    bool has_work() const {
        // Washing sets "hat3", which makes this false from then on, so a hat is washed once and
        // the sound doesn't repeat while up is held.
        return story_flag("factory") && story_flag("hat2") && !story_flag("hat3") &&
               !touches<obj_hubwater>(*this);
    }
};
const UsedWithUp laundry(kind_of<obj_laundrymachine>,
                         [](const obj_player&) { return first<obj_laundrymachine>()->has_work(); });
const OnTouch<obj_laundrymachine, obj_player> washed([](obj_laundrymachine& machine, obj_player& player) {
    if (!player.key_up || !machine.has_work()) return;
    set_story_flag("hat3");
    scr_soundeffect(sfx_hubtreasure);
});

}  // namespace

obj_freezerblock::obj_freezerblock() { drawn_as(*this, spr_freezerblock); }
void obj_freezerblock::broken() {
    // Unlike the story blocks, this one sets no flag when it breaks.
    throw_debris(*this, {spr_icedebris, 4});
    play_break_sound();
}

obj_hubwater::obj_hubwater() { drawn_as(*this, spr_hubwater, -10); }
void obj_hubwater::draw() {
    const double wide = facts(sprite_index).width;
    // Repeated sideways but stretched downwards: image_xscale counts the pictures, image_yscale
    // sets their height.
    for (int i = 0; i < image_xscale; ++i)
        draw::sprite(sprite_index, image_index, x + i * wide, y, {.yscale = image_yscale});
}
// Each call lowers the surface by one pixel and takes one pixel off the height, so the bottom
// stays where it is. With a sprite 32 high at scale 2, that takes 64 calls until the water is
// gone.
void obj_hubwater::sink() {
    y += 1;
    image_yscale = image_yscale - 1.0 / facts(sprite_index).height;
    if (image_yscale <= 0) instance_destroy(*this);
}

obj_pizzamech::obj_pizzamech() {
    drawn_as(*this, spr_pizzamech);
    mask_index = spr_pizzamech;
    hmovespeed = 4;
    vmovespeed = 0;
    active = false;
}

// It waits where players come in, or comes to them.
void obj_pizzamech::room_start() {
    parent::room_start();
    poweredon = story_flag("ghostsoldier");
    // Without power it never starts out active. With power it does if player 1 is in the left
    // half: in a room 1920 wide, left of 960.
    active = poweredon && player1().x < room::width() / 2.0;
}

void obj_pizzamech::begin_step() {
    parent::begin_step();
    // Comes after the parent's step, so whatever that does to active, the mech stays off without
    // power.
    active &= poweredon;
}

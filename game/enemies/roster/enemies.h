#pragma once

#include "game/common/not_written.h"
#include "game/enemies/framework/baddie.h"

// Enemies that others know by name

struct obj_hamkuff : NotWritten<obj_baddie> {
    OBJECT(obj_hamkuff, obj_baddie)
    obj_hamkuff() { wear({.walk = spr_hamkuff}); }
    void draw_along(Color color) const override;  // its chain

    Ref<Instance> playerid;       // whom it holds, while its state is blockstance
    bool attract_player = false;  // pulls in this frame
};

struct obj_thug_red : NotWritten<obj_baddie> {
    OBJECT(obj_thug_red, obj_baddie)
    obj_thug_red() { wear({.walk = spr_thug_red}); }
    bool strikes_with_body() const override {
        return state == actor_state::punch && image_index > 8 && image_index < 12;
    }
};

struct obj_pepgoblin : NotWritten<obj_baddie> {
    OBJECT(obj_pepgoblin, obj_baddie)
    obj_pepgoblin() {
        wear({.walk = spr_pepgoblin});
        spr_palette = {};
    }
};

struct obj_rarividclone : NotWritten<obj_baddie> {
    OBJECT(obj_rarividclone, obj_baddie)
    obj_rarividclone() {
        wear({.walk = spr_rarividclone});
        spr_palette = spr_rarividclone_palette;
        recolor(1);
    }
};

// A meatball that waits for the ground to shake, then rolls on and on. It breaks rat blocks by the side.
struct obj_boulder : obj_baddie {
    OBJECT(obj_boulder, obj_baddie)
    obj_boulder();
    void create() override {}  // rolls where its maker sends it
    void room_start() override;
    void destroyed() override;

    void run_state() override;
    void look_for_trouble() override;

    bool active = false;       // has been woken
    double b_movespeed = 0;    // how fast it rolls
    bool stuntouched = false;  // a runner pushed it during this stun
};

#pragma once

#include "game/combat/hurtbox.h"
#include "game/enemies/framework/contact_box.h"

// What enemies hit with, and what goes along with them. Each ends with the move that made it.

// As large as its enemy, unless its maker gives it another sprite. The enemy says how long it strikes.
struct obj_forkhitbox : Instance {
    OBJECT(obj_forkhitbox, Instance)
    obj_forkhitbox() { visible = false; }
    void begin_step() override;
    void step() override;
    virtual void strike(obj_player& player);

    Ref<obj_baddie> ID;  // whose it is
};

obj_forkhitbox& strike_out(obj_baddie& enemy, Sprite shape = {},
                           KindOf<obj_forkhitbox> how = kind_of<obj_forkhitbox>);

// Before an enemy that dashes in its rage
struct obj_baddieragehitbox : obj_hurtbox {
    OBJECT(obj_baddieragehitbox, obj_hurtbox)
    obj_baddieragehitbox() {
        sprite_index = mask_index = spr_baddieragehitbox;
        visible = false;
    }
    void step() override;

    Ref<obj_baddie> ID;
};

struct obj_minijohn_hitbox : Instance {
    OBJECT(obj_minijohn_hitbox, Instance)
    obj_minijohn_hitbox() { visible = false; }
    void step() override;

    Ref<obj_baddie> ID;
};

// Sends whom it meets rolling.
struct obj_pepgoblin_kickhitbox : Instance {
    OBJECT(obj_pepgoblin_kickhitbox, Instance)
    obj_pepgoblin_kickhitbox() {
        sprite_index = mask_index = spr_baddieragehitbox;
        visible = false;
    }
    void begin_step() override;
    void step() override;

    Ref<obj_baddie> baddieID;
    double ahead = 50;  // of who kicks
    int kicked = 0;     // whom: 1, 2, or 3 for both
};

// What the stunned see
struct obj_enemybird : Instance {
    OBJECT(obj_enemybird, Instance)
    obj_enemybird() { drawn_as(*this, spr_enemybird, -10); }
    void begin_step() override;
    void step() override;
    void end_step() override;

    Ref<obj_baddie> ID;
};

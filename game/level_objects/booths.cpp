// Two booths: who enters one comes out of the other, on the rat or without it.

#include "game/common/global.h"
#include "game/common/palette.h"
#include "game/common/placed.h"
#include "game/effects/effects.h"
#include "game/level_objects/captive.h"
#include "game/player/moves.h"
#include "game/player/reach.h"
#include "game/transformations/rider.h"

using enum actor_state;

namespace {

SPRITE(spr_rarividswitch1);
SPRITE(spr_rarividswitch2);
SPRITE(spr_rozudevsign);
SPRITE(spr_rozudevswitch1);
SPRITE(spr_rozudevswitch2);
SPRITE(spr_pepsign);

// A swap involves two of these at once: the booth that was walked into shows its entered sprite,
// while the other one holds the hidden player until its opening animation or the room ends.
struct Booth : Instance {
    OBJECT(Booth, Instance)
    void create() override { global.switchbuffer = 0; }
    void step() override {
        if (occupied) occupied = touches<obj_player1>(*this);
        // Asked every frame, because held() drops a player whose state something else has changed;
        // from then on the booth no longer pulls him back to its own place.
        obj_player* player = captive.held();
        if (!player) return;
        player->x = double(x);  // or it would fall while nobody sees it
        player->y = double(y);
        player->hsp = player->vsp = 0;
    }
    void animation_end() override {
        if (sprite_index == opening) let_out();
    }
    void room_end() override { let_out(); }  // nobody stays unseen

    virtual Booth* other() const { return nullptr; }

    void enter(obj_player& player) {
        constexpr double swap = 200;
        Booth* exit = other();
        // A booth without a partner does nothing, and neither does one whose last passenger still
        // stands in it.
        if (!exit || occupied) return;
        create_particle(x, y, particle_genericpoof);
        show(*this, entered);
        player.x = double(exit->x);
        player.y = double(exit->y);
        player.hsp = player.vsp = 0;
        exit->captive.take(player, actor, player.sprite_index);
        hide(player);
        show(*exit, exit->opening);
        // Keeps both booths shut during the swap. let_out() overwrites whatever is left of the 200
        // with 100, so the shorter wait counts from the moment he comes out.
        global.switchbuffer = swap;
    }

    Sprite entered, opening, sign_after;

  protected:
    bool gives_rat = false;

  private:
    void let_out() {
        constexpr double pause = 100;
        // The sign changes even if nobody is held any more, so a captive who was taken away
        // meanwhile doesn't leave the booth on its opening sprite.
        if (sprite_index == opening) show(*this, sign_after);
        obj_player* player = captive.held();
        if (!player) return;
        player->visible = true;
        put_on_rat(*player, gives_rat);
        captive.put_down(gives_rat ? ratmount : normal);
        create_particle(x, y, particle_genericpoof);
        global.switchbuffer = pause;
        occupied = true;
    }

    Captive captive;
    bool occupied = false;  // by who came out of it and hasn't left it yet: it would only swap him back
};

// The rider's
struct obj_rozudevswitch : Booth {
    OBJECT(obj_rozudevswitch, Booth)
    obj_rozudevswitch() {
        drawn_as(*this, spr_rozudevswitch1, 50);
        entered = spr_rozudevswitch1;
        opening = spr_rozudevswitch2;
        sign_after = spr_pepsign;
        gives_rat = true;
    }
    Booth* other() const override;
};

struct obj_rarividswitch : Booth {
    OBJECT(obj_rarividswitch, Booth)
    obj_rarividswitch() {
        drawn_as(*this, spr_rarividswitch1, 50);
        entered = spr_rarividswitch1;
        opening = spr_rarividswitch2;
        sign_after = spr_rozudevsign;
    }
    // The signs follow how the player comes into the room: on foot, this booth shows
    // spr_rozudevsign; on the rat, the other one shows spr_pepsign, if there is one.
    void room_start() override {
        if (!player1().isrozudev)
            sprite_index = spr_rozudevsign;
        else if (Booth* riders = other())
            riders->sprite_index = spr_pepsign;
    }
    void step() override {
        parent::step();
        // Of the two kinds only this one counts the shared buffer down. If both did, a pair would
        // take two off each frame and halve the waits.
        if (global.switchbuffer > 0) --global.switchbuffer;
    }
    void draw() override {
        const auto& player = player1();
        palette_use(player.spr_palette, player.paletteselect);
        draw_self();
        palette_reset();
    }
    Booth* other() const override { return first<obj_rozudevswitch>(); }
};

// Defined down here because it names obj_rarividswitch, which is declared after the struct it
// belongs to.
Booth* obj_rozudevswitch::other() const { return first<obj_rarividswitch>(); }

const OnTouch<Booth, obj_player1> entered([](Booth& booth, obj_player1& player) {  // only he can ride
    // Steps of one from 200 or 100 land on 0 exactly, so comparing a double with 0 works here.
    if (global.switchbuffer == 0 && is_within_reach(player)) booth.enter(player);
});

}  // namespace

#pragma once

#include <optional>

#include "game/enemies/framework/baddie.h"
#include "game/level_objects/blocks.h"
#include "game/level_objects/captive.h"
#include "game/level_objects/sprites.h"

// Golf: a ball, a way to its goal, and blocks that stand in the way until it has got there

// To whoever strikes it, the ball is an enemy: punches, stomps and runs send it off. Who grabs it takes his
// stance over it, and the next press strikes it.
struct obj_pizzaball : obj_baddie {
    OBJECT(obj_pizzaball, obj_baddie)
    obj_pizzaball();
    void step() override;
    void end_step() override;
    void outside_room() override;
    void draw() override;
    void destroyed() override;

    void run_state() override;
    void stomped_by(const obj_player& player) override;

    void go_along_to(Point place);  // held by something, which has to say so in every frame

    bool sit = true;         // has not been struck yet, else it strolls about when it has come to rest
    Ref<obj_player> player;  // who stands over it
    double hitspeed = 0, jumpspeed = 0;
    bool bounced = false;
    actor_state substate = actor_state::thrown;  // of a flight; in the end it rolls out, in crouch
    double hitbuffer = 0;                        // nothing hits it for so many frames

  private:
    void take_its_golfer();

    Ref<Instance> pointerID;  // shows where it is while nobody sees it
};

// Off it goes: so fast, to the side of the sign, and up, by default at least as high as a golfer stands
void scr_pizzaball_go_to_thrown(obj_pizzaball& ball, double speed, double jump, bool raise = true);

struct GolfShot {
    double speed, jump;
};
// Before the feet of a golfer. In the moment of his blow it says where the ball flies: up and down aim.
std::optional<GolfShot> scr_pizzaball_golf(Actor& ball, const obj_player& player);

struct obj_ballgoal : Instance {
    OBJECT(obj_ballgoal, Instance)
    obj_ballgoal() { drawn_as(*this, spr_ballgoal, 100); }
};

// Closes the way until a ball is in its goal. A taunt beside it or on it opens it, too, and some players
// don't have to play.
struct obj_pizzaballblock : Block {
    OBJECT(obj_pizzaballblock, Block)
    obj_pizzaballblock() { drawn_as(*this, spr_pizzaballblock); }
    void step() override;

  protected:
    void broken() override;
};

// Only a ball breaks it.
struct obj_destroyablegolf : Block {
    OBJECT(obj_destroyablegolf, Block)
    obj_destroyablegolf() { drawn_as(*this, spr_destroyablegolf, 1); }
    void create() override;
    void step() override;
    void destroyed() override;

  protected:
    void broken() override;
};

// Stands there, and flings whoever touches it the way it looks: players and balls.
struct obj_bigcheese : obj_baddie {
    OBJECT(obj_bigcheese, obj_baddie)
    obj_bigcheese();
    void step() override;
    void end_step() override;
    void room_end() override { drop(); }
    void destroyed() override;

    void run_state() override;
    bool falls_to_golf_ball() const override { return false; }

    void grab(obj_player& player);
    void grab(obj_pizzaball& ball);

  private:
    void start_throw();
    void swing_round(Point hand);
    void fling();
    void drop();

    Captive captive;
    Ref<obj_pizzaball> golfid;
};

// An older ball: it takes no hits, only a grab. What throws players throws it, too.
struct obj_pizzaballOLD : Actor {
    OBJECT(obj_pizzaballOLD, Actor)
    obj_pizzaballOLD();
    void room_start() override;
    void step() override;
    void end_step() override;
    void outside_room() override;
    void draw() override;
    void destroyed() override;

    void be_taken_by(obj_player& golfer);
    void fly_off(double speed, double up);  // to the side to which it looks

    Ref<obj_player> player;  // who took it last, and gets what it pays
    bool kicked = false;     // rolls along the ground, under what is low

  private:
    void wait_for_blow();
    void roll();
    void bounce_or_slow_down();
    void break_blocks();

    double jspd = 0;         // of its next bounce
    bool thrown = false;     // flies, bounces, and breaks blocks
    bool important = false;  // is lost, and pays nothing
};

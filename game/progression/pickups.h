#pragma once

#include "game/common/actor.h"
#include "game/common/placed.h"
#include "game/progression/sprites.h"

struct obj_player;

// What players take by running through it. What has to be kicked, flushed or drawn on stands in bonuses.h,
// cages in toppins.h, treasures in treasures.h.

// What taking something gives
struct pickup_award {
    double points = 0;
    bool fixed = false;                  // else the heat raises the points
    double heattime = 0, combotime = 0;  // frames; both timers are full at 60
    double shake = 0;                    // of the score panel, in frames
};

double& score_of(const Instance& taker);               // a ball plays for player 1
double pay(const pickup_award& award, double& score);  // returns the points that were paid
void show_points(double x, double y, double points);
void feed_v(double health);  // the V character lives on what it takes
Sprite any_small_collectible();
void say_as_w();  // one of the W character's lines, unless it is saying one

// Gone for the rest of the run once it was taken
struct Pickup : Instance {
    OBJECT(Pickup, Instance)
    void room_start() override;
    void step() override;
    void destroyed() override;

    virtual void taken(const Instance& /*taker*/) {}
    void rolled_over(const Instance& ball);

  protected:
    virtual bool rolls_up() const { return false; }               // a ball that rolls over it takes it, too
    void give(const pickup_award& award, const Instance& taker);  // pays, shows it, and the pickup is gone
};

struct obj_collect : Pickup {
    OBJECT(obj_collect, Pickup)
    obj_collect() { drawn_as(*this, spr_collect, 11); }
    void create() override;
    void step() override;
    void destroyed() override;
    void taken(const Instance& taker) override;

    bool gotowardsplayer = false;
    double movespeed = 5;

  protected:
    bool rolls_up() const override { return true; }
    virtual bool is_free() const;  // flies to a player who comes close
};

struct obj_bigcollect : Pickup {
    OBJECT(obj_bigcollect, Pickup)
    obj_bigcollect() { drawn_as(*this, spr_bigcollect, 11); }
    void create() override;
    void destroyed() override;
    void taken(const Instance& taker) override;

  protected:
    bool rolls_up() const override { return true; }
};

// Only a golf ball takes these.

struct obj_collectgolf : Pickup {
    OBJECT(obj_collectgolf, Pickup)
    explicit obj_collectgolf(Sprite sprite = spr_collectgolf) { drawn_as(*this, sprite, 11); }
    void create() override;
    void room_start() override;
    void destroyed() override;
    void taken(const Instance& taker) override;

  protected:
    bool rolls_up() const override { return true; }
};

struct obj_bigcollectgolf : obj_collectgolf {
    OBJECT(obj_bigcollectgolf, obj_collectgolf)
    obj_bigcollectgolf() : obj_collectgolf(spr_bigcollectgolf) {}
    void create() override;
    void taken(const Instance& taker) override;
};

// Faint, and out of reach, until the escape begins
inline constexpr double faint = 0.35;

struct obj_escapecollect : obj_collect {
    OBJECT(obj_escapecollect, obj_collect)
    obj_escapecollect() { image_alpha = faint; }
    void create() override;
    void room_start() override;
    void destroyed() override;
    void taken(const Instance& taker) override;

  protected:
    bool is_free() const override;
};

struct obj_escapecollectbig : obj_bigcollect {
    OBJECT(obj_escapecollectbig, obj_bigcollect)
    obj_escapecollectbig() { image_alpha = faint; }
    void create() override;
    void room_start() override;
    void destroyed() override;
    void taken(const Instance& taker) override;
};

struct obj_giantcollect : Pickup {
    OBJECT(obj_giantcollect, Pickup)
    obj_giantcollect() { drawn_as(*this, spr_giantpizza, 11); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("secret", secret);
    }
    void create() override;
    void taken(const Instance& taker) override;

    double secret = 1;  // not 0: taking it leads out of a secret room
};

// Time for the escape, or points if there is plenty
struct obj_timecollect : Pickup {
    OBJECT(obj_timecollect, Pickup)
    obj_timecollect() { drawn_as(*this, spr_timecollect, 11); }
    void taken(const Instance& taker) override;
};

// These hop out of something and fall.

struct FallingPickup : Actor {
    OBJECT(FallingPickup, Actor)
    void create() override;
    void step() override;

    virtual void taken(const obj_player& /*taker*/) {}
};

struct obj_pizzaslice : FallingPickup {
    OBJECT(obj_pizzaslice, FallingPickup)
    obj_pizzaslice() { drawn_as(*this, spr_pizzaslice); }
    void room_start() override;
    void destroyed() override;
    void taken(const obj_player& taker) override;
};

struct obj_pizzacollectphy : obj_pizzaslice {
    OBJECT(obj_pizzacollectphy, obj_pizzaslice)
    void create() override;
    void step() override;
    void taken(const obj_player& taker) override;
};

struct obj_pizzacoin : FallingPickup {
    OBJECT(obj_pizzacoin, FallingPickup)
    obj_pizzacoin() { drawn_as(*this, spr_pizzacoin); }
    void step() override;
    void taken(const obj_player& taker) override;
};

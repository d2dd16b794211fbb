#pragma once

#include <deque>

#include "game/player/followers.h"
#include "game/progression/sprites.h"

// The five toppings of a level: caged, freed, and from then on behind the player. Cages may hold other
// things.

// Calls for help until a player touches it
struct obj_pizzaboxunopen : Instance {
    OBJECT(obj_pizzaboxunopen, Instance)
    obj_pizzaboxunopen() { drawn_as(*this, spr_pizzaboxunopen); }
    void settings(Settings& with) override;
    void create() override;
    void room_start() override;
    void step() override;
    void room_end() override;

    Kind content;  // a topping, the bomb that starts an escape, or an enemy

  private:
    void open();
    void free_toppin();
    void start_escape();
    void release_enemy();
    void call_for_help();

    double subimg = 0;
};

struct obj_pizzakinparent : obj_followcharacter {
    OBJECT(obj_pizzakinparent, obj_followcharacter)
    struct Looks {
        Sprite intro, idle, run, panic, taunt;
        Sprite xmas_intro;  // where it snows
    };
    explicit obj_pizzakinparent(const Looks& looks = {});
    void create() override;
    void room_start() override;
    void step() override;
    void end_step() override;

    void appear();  // out of its cage: it celebrates before it follows
    void pose();    // as player 1 does

  private:
    void follow_or_wait();
    void end_pose();

    Looks looks;
    bool posing = false, appearing = false;
    double xprev = 0;
};

struct obj_pizzakinshroom : obj_pizzakinparent {
    OBJECT(obj_pizzakinshroom, obj_pizzakinparent)
    obj_pizzakinshroom();
};
struct obj_pizzakincheese : obj_pizzakinparent {
    OBJECT(obj_pizzakincheese, obj_pizzakinparent)
    obj_pizzakincheese();
};
struct obj_pizzakintomato : obj_pizzakinparent {
    OBJECT(obj_pizzakintomato, obj_pizzakinparent)
    obj_pizzakintomato();
};
struct obj_pizzakinsausage : obj_pizzakinparent {
    OBJECT(obj_pizzakinsausage, obj_pizzakinparent)
    obj_pizzakinsausage();
};
struct obj_pizzakinpineapple : obj_pizzakinparent {
    OBJECT(obj_pizzakinpineapple, obj_pizzakinparent)
    obj_pizzakinpineapple();
};

bool& was_freed(Kind toppin);  // in this run

// Runs after the toppings, or after the player, while a miniboss is about
struct obj_noisebomb : Instance {
    OBJECT(obj_noisebomb, Instance)
    obj_noisebomb();
    void create() override;
    void step() override;

  private:
    void trail();

    std::deque<Point> way;
};

// Five more, who wait at buttons. Each saves its player once when the time is up.

struct obj_toppinwarriorbutton : Instance {
    OBJECT(obj_toppinwarriorbutton, Instance)
    obj_toppinwarriorbutton() { drawn_as(*this, spr_toppinwarriorbutton); }
    void settings(Settings& with) override;
    void room_start() override;
    void alarm_rings(int which) override;
    void step() override;
    void destroyed() override;

    int toppinwarrior = 1;
};

struct obj_toppinwarrior : obj_followcharacter {
    OBJECT(obj_toppinwarrior, obj_followcharacter)
    obj_toppinwarrior();
    void create() override;
    void room_start() override;
    void step() override;
    void end_step() override;
    void destroyed() override;

    int toppinwarrior = 1;  // 1 to 5

  private:
    void attack_if_due();

    double steppy = 20;       // frames to the next puff of dust
    double countdown = 1000;  // to its next attack
};

obj_toppinwarrior* next_warrior();  // the one who would be spent now; nullptr: nobody is left

// Flies straight ahead, through blocks and enemies, while the warrior itself is out of sight
struct obj_toppinwarriorattack : Instance {
    OBJECT(obj_toppinwarriorattack, Instance)
    obj_toppinwarriorattack();
    void alarm_rings(int which) override;
    void step() override;

    Ref<Instance> attackerID;
};

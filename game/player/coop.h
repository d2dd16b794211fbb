#pragma once

#include <deque>

#include "game/player/followers.h"
#include "game/player/obj_player.h"

// Two players. The second always exists. global.coop is on while somebody plays it: he joins where the
// characters are chosen.
//
// Whoever is left behind travels (the state gotoplayer): he flies to his partner, and rides along with him
// until he jumps off. Meanwhile he isn't present: nobody sees him, nothing touches him, the view doesn't care
// where he is, and scenes go on without him. Whatever gives him another state ends that: he stands there
// again.

bool check_player_coop(const obj_player& player);  // does somebody play it?
bool is_present(const obj_player& player);         // and stands it on its own feet?
obj_player* partner_of(const obj_player& player);
int number_of(const obj_player& player);  // 1 or 2

template <class Do>
void with_players(Do act) {  // who are present
    with<obj_player>([&](obj_player& player) {
        if (is_present(player)) act(player);
    });
}

template <class Test>
bool any_player(Test test) {  // of those who are present
    bool any = false;
    with_players([&](const obj_player& player) { any = any || test(player); });
    return any;
}
bool anybody_is(actor_state state);

// A page covers the picture, and player 1 works it, whoever has opened it: nobody runs about behind it.
void stand_behind_page();

void go_to_partner(obj_player& player);  // unless a scene or a way out has it
void end_travel();                       // where both have to stand on their own feet
void stand_beside(obj_player& player, const obj_player& partner);

constexpr double side_by_side = 40;  // pixels: right behind player 1 nobody would see player 2
void make_room_for_partner(obj_player& player);

void join_coop(obj_player& player);  // at the start of a room, while two play
void leave_coop();                   // every frame in which one plays

// Trails player 1 in the place of player 2, as long as he rides along, and moves as player 1 did
struct obj_coopplayerfollow : obj_followcharacter {
    OBJECT(obj_coopplayerfollow, obj_followcharacter)
    void create() override;
    void step() override;
    void end_step() override;
    void draw() override;

  private:
    struct Pose {
        Sprite sprite;
        double frame;
    };
    std::deque<Pose> spritequeue;
};

// Brings player 2 back when it is left behind
struct obj_cooppointer : Instance {
    OBJECT(obj_cooppointer, Instance)
    obj_cooppointer() { depth = -99; }
    void step() override;

    bool parted = false;  // the two, since they came into the room, or were put, at one place

  private:
    int unseen_for = 0;  // frames
};

// Shows for a while who leads, as a run begins
struct obj_coopflag : Instance {
    OBJECT(obj_coopflag, Instance)
    obj_coopflag();
    void room_start() override;
    void alarm_rings(int which) override;
    void step() override;
};

#pragma once

#include <array>
#include <vector>

#include "game/common/actor.h"
#include "game/common/placed.h"
#include "runtime/room.h"

// The haunted level. Four monsters roam its floors, one on each, whether anybody sees them or not. They wait
// in the dark until a noise or a guard wakes them, hunt by sight and sound, and throw whom they catch back
// into the room before. In the escape they wake again and again.

enum class monster_kind { robot, blob, puppet, hillbilly, pineapple };  // the last only wakes the others

struct obj_player;

struct obj_monster : Actor {
    OBJECT(obj_monster, Actor)
    obj_monster();
    void settings(Settings& with) override;
    void room_start() override;
    void outside_room() override;
    void draw() override;
    void draw_end() override;
    void destroyed() override;

    void wake();
    void wait_again();  // where it came in
    void touch(const obj_player& player);

    monster_kind monsterid = monster_kind::robot;  // whose face its victims see
    bool escape = false;                           // comes with the escape, and waits like any other
    bool fake = false;                             // gone when the pineapple's spell ends

  protected:
    struct Clothes {
        Sprite introidle, intro = {}, idle = {}, walk = {}, chase = {}, dead = {};
    };
    void wear(const Clothes& clothes);
    void lie_in_wait();  // and wind up, once it is awake
    void hunt();
    virtual bool catches() const { return state != actor_state::introidle; }

    Clothes wears;
};

// Everybody who waits in this room wakes, and its gates rise.
void scr_monster_activate();

// Only monsters walk on these, and nothing else stops one.
struct obj_monstersolid : Marker {
    OBJECT(obj_monstersolid, Marker)
};
struct obj_monsterslope : Marker {
    OBJECT(obj_monsterslope, Marker)
};
void lay_monster_floors();  // under all walls and slopes of the room, and around it

// A dark doorway. The tracker lets them in through those of a hallway, and those of a door have one in them
// already when players come.
struct MonsterDoorway : Marker {
    OBJECT(MonsterDoorway, Marker)
    MonsterDoorway();
    void draw() override;
};
struct obj_hallwaymonster : MonsterDoorway {
    OBJECT(obj_hallwaymonster, MonsterDoorway)
};
struct obj_doorMonster : MonsterDoorway {
    OBJECT(obj_doorMonster, MonsterDoorway)
};

// Wakes them when its picture has played
struct obj_pineapplemonster : Instance {
    OBJECT(obj_pineapplemonster, Instance)
    obj_pineapplemonster();
    void animation_end() override;

    void show_another();
};

// Fills the screen with a face while it holds the players. Nobody gets into another room meanwhile.
struct obj_jumpscare : Instance {
    OBJECT(obj_jumpscare, Instance)
    obj_jumpscare();
    void create() override;
    void alarm_rings(int which) override;
    void step() override;
    void draw_gui() override;

    monster_kind monsterid = monster_kind::robot;
    bool oktoberfest = false;  // a second picture over it

  private:
    void seize_players();
    void let_go();

    enum { before, shows_face, after } state = before;
    double yy = 540;  // the face's
    std::vector<Ref<obj_player>> victims;
};

// Knows in which room each monster is, moves it from room to room and lets it in where the players are
struct obj_monstertrackingrooms : Instance {
    OBJECT(obj_monstertrackingrooms, Instance)
    obj_monstertrackingrooms();
    void create() override;
    void room_start() override;
    void alarm_rings(int which) override;
    void step() override;
    void draw_gui() override;

    struct Cell {
        int x = -1, y = -1;  // the room's place on its floor, and the floor
        friend bool operator==(const Cell&, const Cell&) = default;
    };
    std::array<Cell, 4> monster_pos{{{3, 0}, {3, 1}, {3, 2}, {3, 3}}};
    std::array<int, 4> monster_dir{1, 0, 0, 0};  // where they go next; 0: nobody knows
    Cell sound_pos;                              // the last noise that hasn't been looked into

    void send_puppet_back();  // where it was before it heard something

    // A spell of the pineapple topping, and how long it still lasts. Nothing casts it yet.
    double pineapple_effect = 0, effect_buffer = 0;

  private:
    void walk(int which);
    void jump_to_noise();
    void wake_somebody();
    void show_pineapple();
    void end_spell();
    void listen();
    void let_in(int which, bool from_hallway);
    bool is_here(int which) const { return monster_pos[std::size_t(which)] == player_pos; }

    Cell last_puppet_pos{3, 2};
    Cell player_pos;  // nowhere, between the floors
};

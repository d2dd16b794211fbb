#pragma once

#include <string>
#include <string_view>

#include "game/common/actor.h"
#include "game/common/placed.h"
#include "game/common/rooms.h"
#include "game/progression/sprites.h"

struct obj_player;

// Ways to other rooms, and of those the doors, with what opens and blocks them. Each other kind of way has a
// header of its own.
//
// Each way writes on both players where they go and makes an obj_fadeout, which changes the room when all is
// dark. In the new room the players find their place by what was written.

// Where players arrive. A way that lies over one leads to the marker of the same letter in the other room.
struct DoorMarker : Marker {
    OBJECT(DoorMarker, Marker)
    DoorMarker() { sprite_index = spr_doormarker; }

    char letter() const { return kind()->name.back(); }
};
// clang-format off
struct obj_doorA : DoorMarker { OBJECT(obj_doorA, DoorMarker) };
struct obj_doorB : DoorMarker { OBJECT(obj_doorB, DoorMarker) };
struct obj_doorC : DoorMarker { OBJECT(obj_doorC, DoorMarker) };
struct obj_doorD : DoorMarker { OBJECT(obj_doorD, DoorMarker) };
struct obj_doorE : DoorMarker { OBJECT(obj_doorE, DoorMarker) };
struct obj_doorF : DoorMarker { OBJECT(obj_doorF, DoorMarker) };
struct obj_doorG : DoorMarker { OBJECT(obj_doorG, DoorMarker) };
struct obj_doorH : DoorMarker { OBJECT(obj_doorH, DoorMarker) };
struct obj_doorI : DoorMarker { OBJECT(obj_doorI, DoorMarker) };
struct obj_doorJ : DoorMarker { OBJECT(obj_doorJ, DoorMarker) };
struct obj_doorK : DoorMarker { OBJECT(obj_doorK, DoorMarker) };
// clang-format on

const Instance* marker_of(std::string_view letter);  // nullptr, if the room has none

struct Way : Instance {
    OBJECT(Way, Instance)
    void settings(Settings& with) override;

    Room targetRoom;
    std::string targetDoor = "A";
    bool visited = false;

    // Takes the letter of the marker that it lies over, if there is one: of several, the last that counts
    // here.
    void take_letter(char last = 'K', double dy = 0);

    // What kinds of ways do when a player takes them
    bool is_open() const;        // leads somewhere, and nobody is caught, or on the way to a room already
    void remember_room() const;  // as the one that the players came from
    void set_target() const;     // on both players
    void hold_players() const;   // until it is dark
    void bring_partner(const obj_player& player) const;
    void darken();
};

// Entered with up held

bool can_turn_to_door(const obj_player& player);  // and wants to

struct Door : Way {  // to walk into
    OBJECT(Door, Way)
    void walk_in(obj_player& player);

  protected:
    // Of doors that have to be opened once
    void cheer(obj_player& player);  // who has opened it
    void let_in_after_cheering();
    void enter_opened(obj_player& player);
};

struct obj_door : Door {
    OBJECT(obj_door, Door)
    obj_door() { drawn_as(*this, spr_door, 103); }
    void settings(Settings& with) override;
    void room_start() override;
    void step() override;
    void draw_gui() override;

    void enter(obj_player& player);
    bool is_blocked() const;  // by the escape

    bool locked = false;
    bool john = false;     // is blocked during the escape
    bool doorspr = false;  // looks the same before and after a visit
};

// Opened once with a key, then a door like any other
struct obj_keydoor : Door {
    OBJECT(obj_keydoor, Door)
    obj_keydoor() { drawn_as(*this, spr_doorkey, 103); }
    void room_start() override;
    void step() override;

    void enter(obj_player& player);

  private:
    bool is_locked() const;
    void unlock(obj_player& player);
};

struct obj_key : Actor {
    OBJECT(obj_key, Actor)
    obj_key() {
        drawn_as(*this, spr_key);
        grav = 0.4;
    }
    void room_start() override;
    void step() override;
    void destroyed() override;
};

// These two lead nowhere and only show that somebody arrived at them.

struct obj_door2 : Instance {
    OBJECT(obj_door2, Instance)
    obj_door2() { drawn_as(*this, spr_door, 103); }
    void room_start() override;

    bool visited = false;
};

// Whoever stands here when a fade has gone dark starts the whole game anew.
struct obj_goldendoor : Instance {
    OBJECT(obj_goldendoor, Instance)
    obj_goldendoor() { drawn_as(*this, spr_goldendoor, 103); }
    void room_start() override;

    bool visited = false;
};

struct obj_erasegamedoorrr : Instance {
    OBJECT(obj_erasegamedoorrr, Instance)
    obj_erasegamedoorrr() { drawn_as(*this, spr_erasedoor, 99); }
};

struct obj_optiondoor : Instance {
    OBJECT(obj_optiondoor, Instance)
    obj_optiondoor() { drawn_as(*this, spr_optiondoor, 99); }
};

struct obj_doorblocked : Instance {  // lies over a door, until the escape
    OBJECT(obj_doorblocked, Instance)
    obj_doorblocked() { drawn_as(*this, spr_doorblocked, 3); }
    void room_start() override;
    void step() override;
    void destroyed() override;
};

struct obj_breakabledoor : Instance {  // gives way to a sword
    OBJECT(obj_breakabledoor, Instance)
    obj_breakabledoor() { drawn_as(*this, spr_breakabledoor, -1); }
    void room_start() override;
    void destroyed() override;
};

// The janitor has its key.
struct obj_zavozodoor : Door {
    OBJECT(obj_zavozodoor, Door)
    obj_zavozodoor() { drawn_as(*this, spr_zavozodoor, 150, 0); }
    void room_start() override;
    void step() override;

    void enter(obj_player& player);

  private:
    void unlock(obj_player& player);
};

// Picks the save slot that is played next. Whoever brings a bomb deletes it.
struct obj_filedoor : Door {
    OBJECT(obj_filedoor, Door)
    obj_filedoor() {
        drawn_as(*this, spr_filedoor, 99);
        targetRoom = characterselect;
    }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("file", file);
    }

    void enter(obj_player& player);

    int file = 1;
};

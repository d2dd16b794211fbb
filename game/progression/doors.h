#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "game/common/actor.h"
#include "game/common/placed.h"
#include "game/common/rooms.h"
#include "game/progression/sprites.h"

struct obj_player;

// Doors, and what opens and blocks them. Ways from room to room that are taken by a touch stand in
// hallways.h.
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

// Takes players on board, and to another room once it has driven out of the picture
struct obj_taxi : Way {
    OBJECT(obj_taxi, Way)
    obj_taxi() { drawn_as(*this, spr_taxi, 10); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("escape", escape);
    }
    void room_start() override;
    void step() override;

    void board(obj_player& player);
    void drive_off();  // with everybody

    bool escape = false;  // there only during the escape, else only outside it

  private:
    void send_players();

    int dust = 0;
};

// Brings the players when they arrive by taxi
struct obj_taxidud : Instance {
    OBJECT(obj_taxidud, Instance)
    obj_taxidud() { drawn_as(*this, spr_taximove, 1); }
    void step() override;

    Ref<obj_player> playerid;

  private:
    int dust = 0;
};

// Portals

struct obj_secretportal : Way {
    OBJECT(obj_secretportal, Way)
    obj_secretportal() { drawn_as(*this, spr_secretportal_idle, 107); }
    void settings(Settings& with) override;
    void room_start() override;
    void step() override;

    void touch(obj_player& player);
    void close(bool at_once);  // until a rule of the level opens it

    bool active = true;
    double trigger = 0;  // the rule that opens it
    bool touched = false;
    Ref<obj_player> playerid;  // whom it swallows
    double secret = 0;         // not 0: the way back out of a secret room

  private:
    void shut();
    void swallow();
    void send_players();
    void let_players_out();
};

struct obj_secretportalstart : Instance {  // where players come out
    OBJECT(obj_secretportalstart, Instance)
    obj_secretportalstart() { drawn_as(*this, spr_secretportal_spawnopen); }
    void step() override;

    double waitbuffer = 80;
    bool drop = false;

  private:
    void hold(obj_player& player);
    void drop_out(obj_player& player);
    void let_grow(obj_player& player);
};

// Ghosts of the collectibles that were taken in this secret room. While it exists, the players are in one.
struct obj_ghostcollectibles : Instance {
    OBJECT(obj_ghostcollectibles, Instance)
    void step() override;
    void draw() override;

    struct Ghost {
        double x = 0, y = 0;
        Sprite sprite;
        double frame_speed = 0, alpha = 0.5, frame = 0;
    };
    std::vector<Ghost> collectiblelist;
};

// The way into a second lap, once in a run and only in the escape
struct obj_lapportal : Way {
    OBJECT(obj_lapportal, Way)
    obj_lapportal() { drawn_as(*this, spr_pizzaportal); }
    void create() override { targetRoom = room::current(); }
    void room_start() override;
    void step() override;
    void draw() override;

    Ref<obj_player> playerid;  // who is inside

  private:
    void swallow(obj_player& player);
    void send_players();
};

// Lets out who comes through a lap portal
struct obj_lapportalentrance : Instance {
    OBJECT(obj_lapportalentrance, Instance)
    obj_lapportalentrance() { drawn_as(*this, spr_pizzaportal_appear); }
    void room_start() override;
    void step() override;
    void animation_end() override;
    void draw() override;

    bool active = false;  // holds who arrives
};

// Back to where the treasure was taken, past all enemies once more
struct obj_portalend : Instance {
    OBJECT(obj_portalend, Instance)
    obj_portalend() { drawn_as(*this, spr_pizzaportal); }
    void step() override;
    void animation_end() override;
    void draw() override;

    void swallow();
};

struct obj_portalentrance : Instance {
    OBJECT(obj_portalentrance, Instance)
    obj_portalentrance() {
        drawn_as(*this, spr_pizzaportal);
        image_xscale = -1;
    }
    void create() override;
    void room_start() override;
    void step() override;
    void animation_end() override;
};

// Where a level begins and ends. It shuts behind whoever comes out of it, and opens with the escape.
struct obj_exitgate : Instance {
    OBJECT(obj_exitgate, Instance)
    obj_exitgate();
    void settings(Settings& with) override;
    void room_start() override;
    void step() override;
    void draw() override;
    void room_end() override;

    // In one level a hand brings it, when the escape runs and the player comes near.
    bool drop = false;
    double drop_y = y;  // where it lands
    double vsp = 0, grav = 0.5;
    actor_state dropstate = actor_state::normal;
    double hand_y = y - 1000, handindex = 0;
    Sprite handsprite;

  private:
    void shut_behind_players();
    void let_players_leave();
    void finish_level(obj_player& player);

    void come_down();
    void lower();
    void fall();
    void show_hand(Sprite sprite);
};

struct obj_stopsign : Instance {  // where a taxi lets players out
    OBJECT(obj_stopsign, Instance)
    obj_stopsign() { drawn_as(*this, spr_stopsign, 10); }
};

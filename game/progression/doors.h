#pragma once

#include <string>
#include <string_view>
#include <vector>

#include "game/actor.h"
#include "game/placed.h"
#include "game/progression/sprites.h"
#include "game/rooms/rooms.h"

struct obj_player;

// Ways from room to room. Each writes on the players where they go; a fade changes the room when all is
// black, and the players find their place in the new room by what was written.

// Where players arrive: the letter of a door stands for the marker that it overlaps.
struct DoorMarker : Marker {
    OBJECT(DoorMarker, Marker)
    DoorMarker() { sprite_index = spr_doormarker; }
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
std::string letter_at(const Instance& self);         // of the marker that self overlaps; else "A"

struct Way : Instance {
    OBJECT(Way, Instance)
    void settings(Settings& with) override;

    Room targetRoom;
    std::string targetDoor = "A";
    bool visited = false;
};

// Entered with up held

struct obj_door : Way {
    OBJECT(obj_door, Way)
    obj_door() { drawn_as(*this, spr_door, 103); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("locked", locked);
        with.field("john", john);
        with.field("doorspr", doorspr);
    }

    bool locked = false;
    bool john = false;     // blocked during the escape
    bool doorspr = false;  // looks the same before and after a visit
};

struct obj_keydoor : Way {
    OBJECT(obj_keydoor, Way)
    obj_keydoor() { drawn_as(*this, spr_doorkey, 103); }
};

struct obj_zavozodoor : Way {
    OBJECT(obj_zavozodoor, Way)
    obj_zavozodoor() { drawn_as(*this, spr_zavozodoor, 150, 0); }
};

struct obj_filedoor : Way {
    OBJECT(obj_filedoor, Way)
    obj_filedoor() { drawn_as(*this, spr_filedoor, 103); }
};

struct obj_optiondoor : Instance {
    OBJECT(obj_optiondoor, Instance)
    obj_optiondoor() { drawn_as(*this, spr_optiondoor, 99); }
};

struct obj_taxi : Way {
    OBJECT(obj_taxi, Way)
    obj_taxi() { drawn_as(*this, spr_taxi, 10); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("escape", escape);
    }

    Ref<obj_player> playerid;  // who boarded
    bool escape = false;       // there only during the escape, else only outside it
};

struct obj_doorblocked : Instance {  // lies over a door
    OBJECT(obj_doorblocked, Instance)
    obj_doorblocked() { drawn_as(*this, spr_doorblocked, 3); }
};

// Entered by a touch

struct obj_hallway : Way {
    OBJECT(obj_hallway, Way)
    obj_hallway() {
        sprite_index = spr_hallway;
        visible = false;
    }
};

struct obj_verticalhallway : Way {
    OBJECT(obj_verticalhallway, Way)
    obj_verticalhallway() {
        sprite_index = spr_hallway;
        visible = false;
    }
    void step() override;
};

struct obj_boxofpizza : Way {  // from above, or upside down from below
    OBJECT(obj_boxofpizza, Way)
    obj_boxofpizza() { drawn_as(*this, spr_boxofpizza, 104); }
};

// Portals

struct obj_secretportal : Way {
    OBJECT(obj_secretportal, Way)
    obj_secretportal() { drawn_as(*this, spr_secretportal, 107); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("trigger", trigger);
        with.field("secret", secret);
    }

    bool active = true;
    double trigger = 0;  // the secret that opens it
    bool touched = false;
    Ref<obj_player> playerid;
    double secret = 0;  // not 0: the way back out of a secret room
};

struct obj_secretportalstart : Instance {  // where players come out
    OBJECT(obj_secretportalstart, Instance)
    obj_secretportalstart() { drawn_as(*this, spr_secretportal); }

    double waitbuffer = 80;
    bool drop = false;
};

// The collectibles that were taken before a secret was entered, as ghosts
struct obj_ghostcollectibles : Instance {
    OBJECT(obj_ghostcollectibles, Instance)

    struct Ghost {
        double x = 0, y = 0;
        Sprite sprite;
        double frame_speed = 0, alpha = 0.5, frame = 0;
    };
    std::vector<Ghost> collectiblelist;
};

struct obj_lapportal : Way {
    OBJECT(obj_lapportal, Way)
    obj_lapportal() { drawn_as(*this, spr_pizzaportal); }

    Ref<obj_player> playerid;
};

struct obj_lapportalentrance : Instance {
    OBJECT(obj_lapportalentrance, Instance)
    obj_lapportalentrance() { drawn_as(*this, spr_pizzaportal); }

    bool active = false;  // holds who arrives
};

struct obj_portalentrance : Instance {
    OBJECT(obj_portalentrance, Instance)
    obj_portalentrance() { drawn_as(*this, spr_pizzaportal); }
};

// Where a level begins and ends
struct obj_exitgate : Instance {
    OBJECT(obj_exitgate, Instance)
    obj_exitgate() {
        drawn_as(*this, spr_exitgate, 50, 0);
        image_index = 1;  // open; 0 is shut
    }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("drop", drop);
        with.field("drop_y", drop_y);
    }

    bool drop = false;  // comes down from above in the escape
    double drop_y = y;
};

struct obj_stopsign : Instance {  // where a taxi lets players out
    OBJECT(obj_stopsign, Instance)
    obj_stopsign() { drawn_as(*this, spr_stopsign, 10); }
};

// Darkens the picture, changes the room and lights it again. At most one exists.
struct obj_fadeout : Instance {
    OBJECT(obj_fadeout, Instance)
    obj_fadeout() { persistent = true; }

    double fadealpha = 0;
    bool fadein = false;
    bool roomreset = false;  // this room begins anew, though the players stay in it
};

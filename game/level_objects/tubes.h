#pragma once

#include "game/common/actor_state.h"
#include "game/common/placed.h"
#include "game/level_objects/sprites.h"

struct obj_player;

// Tubes. An entrance shoots a player off, straight on and through walls, until a junction turns it or an exit
// lets it out. So whatever belongs together stands in one row or one column; who misses the next piece leaves
// the room. All are two cells wide and high.

// Lets out into a run
struct obj_tubeexitmach : Instance {
    OBJECT(obj_tubeexitmach, Instance)
    obj_tubeexitmach() { drawn_as(*this, spr_tubeexit, 0, 0); }
    void room_start() override;
    void step() override;
    void end_step() override;
    void draw() override;

    void take_in(obj_player& player);

    actor_state state = actor_state::normal;  // tube while it holds a player
    Ref<obj_player> playerid;

  protected:
    virtual bool takes(const obj_player& player) const;  // an exit only who comes through the tube
    virtual void let_out(obj_player& player);
    virtual void be_free_again();
    virtual double direction() const { return 0; }  // in which it is drawn
};

struct obj_tubeexitSjump : obj_tubeexitmach {  // up
    OBJECT(obj_tubeexitSjump, obj_tubeexitmach)

  protected:
    void let_out(obj_player& player) override;
    double direction() const override { return 90; }
};

struct obj_tubeexitdownexit : obj_tubeexitmach {  // down, as hard as a ground pound
    OBJECT(obj_tubeexitdownexit, obj_tubeexitmach)

  protected:
    void let_out(obj_player& player) override;
    double direction() const override { return 270; }
};

// Takes whoever touches it.
struct obj_tubeenter : obj_tubeexitmach {
    OBJECT(obj_tubeenter, obj_tubeexitmach)
    obj_tubeenter() { sprite_index = spr_tubeenter; }
    void step() override;
    void settings(Settings& with) override;

    double hsp = 0, vsp = 1;  // where to: one of them is 1 or -1, the other 0

    bool has_shot_off(const obj_player& player) const;

  protected:
    bool takes(const obj_player& player) const override;
    void be_free_again() override;
    double direction() const override;

  private:
    bool shot = false;
};

// Junctions: nobody sees them, and who touches one from outside is drawn into the tube.

struct obj_tuberight : Marker {
    OBJECT(obj_tuberight, Marker)
    explicit obj_tuberight(double hsp = 1, double vsp = 0) : hsp(hsp), vsp(vsp) {
        sprite_index = spr_tubejunction;
    }

    double hsp, vsp;
};

struct obj_tubeleft : obj_tuberight {
    OBJECT(obj_tubeleft, obj_tuberight)
    obj_tubeleft() : obj_tuberight(-1, 0) {}
};

struct obj_tubeup : obj_tuberight {
    OBJECT(obj_tubeup, obj_tuberight)
    obj_tubeup() : obj_tuberight(0, -1) {}
};

struct obj_tubedown : obj_tuberight {
    OBJECT(obj_tubedown, obj_tuberight)
    obj_tubedown() : obj_tuberight(0, 1) {}
};

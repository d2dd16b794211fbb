#pragma once

#include <string>

#include "game/common/actor.h"
#include "game/common/characters.h"
#include "game/common/placed.h"
#include "game/progression/sprites.h"

struct obj_player;

// How a level ends: the exit gate gives the run its rank, white light leads to the screen that shows it, and
// from there the players go back to the hub.

// The letter of the run, its sound, and what it adds to the level's record. Nothing of an earlier, better run
// is lost. The record is in the slot's text then, not yet on the disk.
void scr_savescore(const std::string& level, const obj_player& finisher);
// All of that, the save, and after so many frames the rank.
void go_to_rank(obj_player& finisher, int frames);
bool scr_is_p_rank();  // nothing was missed and no combo lost

void go_back_to_hub();  // to the door of the level that was played

// Covers the picture with white, and leads into the room of the rank
struct obj_endlevelfade : Instance {
    OBJECT(obj_endlevelfade, Instance)
    obj_endlevelfade();
    void alarm_rings(int which) override;
    void step() override;
    void draw() override;

  private:
    void prepare_rank();

    double fadealpha = 0;
    bool fadein = true;
    int waited = 0;  // frames in the room of the rank
};

struct obj_rank : Instance {
    OBJECT(obj_rank, Instance)
    obj_rank();
    void create() override;
    void alarm_rings(int which) override;
    void step() override;
    void draw() override;
};
Sprite rank_picture(const obj_player& player, const std::string& rank);

// The older end: a customer takes the pizza at the door.

struct obj_costumerdoor : Instance {
    OBJECT(obj_costumerdoor, Instance)
    obj_costumerdoor() { drawn_as(*this, spr_costumerdoor, 5, 0); }
};

struct obj_costumer : Instance {
    OBJECT(obj_costumer, Instance)
    obj_costumer() { drawn_as(*this, spr_costumer, -1, 0.45); }
    void step() override;

  private:
    void pay();

    double cutscenetimer = 50;
    int steps = 0;
};

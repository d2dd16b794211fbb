#pragma once

#include "game/progression/doors.h"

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

struct obj_stopsign : Instance {  // where a taxi lets players out
    OBJECT(obj_stopsign, Instance)
    obj_stopsign() { drawn_as(*this, spr_stopsign, 10); }
};

#pragma once

#include <string>
#include <string_view>

#include "game/common/input.h"
#include "game/hub/sprites.h"
#include "game/progression/doors.h"
#include "game/progression/sprites.h"
#include "runtime/draw.h"

// What players use in the hub, with up held

Sprite gate_of(std::string_view level);  // with its emblem, if it has one

// Leads into a level and shows what was achieved there. Its window opens onto the level as a player comes
// near.
struct obj_startgate : Way {
    OBJECT(obj_startgate, Way)
    obj_startgate() { drawn_as(*this, spr_gate, 6, 0); }
    void settings(Settings& with) override;
    void room_start() override;
    void step() override;
    void draw() override;
    void draw_gui() override;

    void meet(obj_player& by);  // he touches it

    std::string level;  // its key in the save
    Sprite spr_gateBG = spr_gatebg;

    double highscore = 0;
    std::string secret_count = "0", laps = "0";

  private:
    void enter(obj_player& player);
    void send_players();
    bool counts_secrets() const;
    bool shows_title() const;
    void draw_window();
    void draw_record() const;

    Surface bg_surf{1, 1};
    double alpha = 1;                 // of what covers the window
    double xx = 0, xx2 = 0, xx3 = 0;  // how far its three layers have scrolled
    double highscore_index = 0;
    bool drawing = false;
};

// One for each secret of the level, open if it was found. They circle the gate.
struct obj_startgate_eye : Instance {
    OBJECT(obj_startgate_eye, Instance)
    obj_startgate_eye() { drawn_as(*this, spr_eye_closed); }
    void create() override;
    void step() override;

    Ref<obj_startgate> startgateID;
    double spd = 3;  // seconds for a round

  private:
    int dir = 1, dir_y = 1;
};

// A topping that was freed in the level walks about at its gate.
struct obj_hubtoppin : Actor {
    OBJECT(obj_hubtoppin, Actor)
    obj_hubtoppin();
    void create() override;
    void step() override;

    Sprite idlespr = spr_toppinshroom, walkspr = spr_toppinshroom_run;

  private:
    void walk_about();
    void rest();

    int walkanim = 0, idleanim = 0;  // frames left of either
};

// Shows the best rank of a level
struct obj_ranksign : Instance {
    OBJECT(obj_ranksign, Instance)
    obj_ranksign() { drawn_as(*this, spr_ranksign, -1, 0); }
    void settings(Settings& with) override {
        parent::settings(with);
        with.field("levelsign", levelsign);
    }
    void room_start() override { show_rank("Ranks"); }

    std::string levelsign = "none";

  protected:
    void show_rank(std::string_view section);
};

// Other characters and clothes for player 1
struct obj_dresser : Instance {
    OBJECT(obj_dresser, Instance)
    obj_dresser() { drawn_as(*this, spr_dresser, 25); }
};

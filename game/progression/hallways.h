#pragma once

#include "game/progression/doors.h"

// Ways from room to room that are taken by a touch, without a break in the run

struct obj_hallway : Way {
    OBJECT(obj_hallway, Way)
    obj_hallway();
    void room_start() override;
    void draw() override;  // only what is shut
    void step() override { take_letter(); }

    void carry(obj_player& player);
};

double height_on_floor(const Way& way);  // where the y of a player is who stands in it

// Through the floor or, upside down, through the ceiling
struct obj_verticalhallway : Way {
    OBJECT(obj_verticalhallway, Way)
    obj_verticalhallway();
    void room_start() override;
    void draw() override;
    void step() override { take_letter(); }

    void carry(obj_player& player);
    double place_across(const obj_player& player) const;  // where in it the player's vertical_x is

  private:
    bool spares(obj_player& player) const;
};

// Whoever runs up a wall is against the wall on both sides of a vertical hallway.
void press_against_wall(obj_player& player);

struct obj_pitfall : Way {
    OBJECT(obj_pitfall, Way)
    obj_pitfall();
    void step() override;

    void carry(obj_player& player);
};

// Slid or slammed into from above, jumped into from below when it is upside down. It lies in the wall, which
// must be solid there.
struct obj_boxofpizza : Way {
    OBJECT(obj_boxofpizza, Way)
    obj_boxofpizza();
    void room_start() override;
    void step() override;

  private:
    bool opens_upward() const { return image_yscale > 0; }
    bool takes(const obj_player& player) const;
    void swallow(obj_player& player);
};

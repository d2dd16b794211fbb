#pragma once

#include <vector>

#include "game/stand_ins/art/motif.h"

namespace art {

// What the name of an enemy's sprite says that it is doing. How each looks is the same for all of them, so
// that players read an attack of somebody they have never met.
struct Act {
    explicit Act(const Moment& moment);

    bool dead, stunned, scared, air, sleeps;
    bool winds_up;  // ...start, ...prep: crouches, draws its arm back and goes red
    bool strikes;   // rage, charge, attack, dash, punch ...: throws itself ahead, red and with bared teeth
    bool throws;    // throw, shoot, spit ...: draws back and lets go
    bool walks;
    double effort;  // from 0 to 1 as it winds up; a throw lets go at 0.5
};

// Sprites that wind up and strike in one go, and the frame on which the blow begins. Without a row here a
// strike begins with its first frame, and a throw lets go half way. -1: there is no blow, it only runs.
struct Blow {
    std::string_view words;
    int frame;
};

// An outline in a space where the feet stand at 0,0 and a usual head ends at y = -52.
struct Silhouette {
    std::vector<Point> line;  // clockwise or not, it gets round corners
    Point face;               // between the eyes
    double eye;               // how large they are
    Point shoulder{};         // of the near arm
    double hips = 0;          // how far apart the feet are; 0: it has none
    double legs = 0;          // how long they are
    bool arms = true;
    bool hovers = false, rolls = false;
};

struct Enemy {
    // Behind the body, on it, and in the hand, which is then at 0,0 and points right
    using Piece = void (*)(Drawing&, const Enemy&, const Moment&);

    std::string_view words;
    const Silhouette& shape;
    Color skin, belly, accent;
    Piece behind = nullptr, over = nullptr, held = nullptr;
    Piece body = nullptr;  // in place of the outline filled with the skin's colour
};

Picture paint_enemy(const SpriteFacts& sprite, int frame);

namespace outline {
extern const Silhouette drop, pill, wedge, imp, ball, egg, crate, bell, fish, saucer;
}

// What they wear and hold; most take the colour from the accent.
namespace outfit {
void ears(Drawing&, const Enemy&, const Moment&);
void nose(Drawing&, const Enemy&, const Moment&);
void slices(Drawing&, const Enemy&, const Moment&);
void drips(Drawing&, const Enemy&, const Moment&);
void bowler(Drawing&, const Enemy&, const Moment&);
void moustache(Drawing&, const Enemy&, const Moment&);  // and a bowler
void comb(Drawing&, const Enemy&, const Moment&);       // and a beak
void tail(Drawing&, const Enemy&, const Moment&);       // of feathers
void helmet(Drawing&, const Enemy&, const Moment&);
void wizard_hat(Drawing&, const Enemy&, const Moment&);
void antenna(Drawing&, const Enemy&, const Moment&);
void treads(Drawing&, const Enemy&, const Moment&);
void fins(Drawing&, const Enemy&, const Moment&);
void fuse(Drawing&, const Enemy&, const Moment&);
void dome(Drawing&, const Enemy&, const Moment&);
void lamps(Drawing&, const Enemy&, const Moment&);
void leaves(Drawing&, const Enemy&, const Moment&);
void bandana(Drawing&, const Enemy&, const Moment&);
void army(Drawing&, const Enemy&, const Moment&);  // a soldier's cap
void horns(Drawing&, const Enemy&, const Moment&);

void bomb(Drawing&, const Enemy&, const Moment&);
void bow(Drawing&, const Enemy&, const Moment&);
void gun(Drawing&, const Enemy&, const Moment&);
void bazooka(Drawing&, const Enemy&, const Moment&);
void fork(Drawing&, const Enemy&, const Moment&);
void wand(Drawing&, const Enemy&, const Moment&);
void knife(Drawing&, const Enemy&, const Moment&);
void torch(Drawing&, const Enemy&, const Moment&);
}  // namespace outfit

}  // namespace art

#pragma once

struct obj_player;

// In a low passage everybody is drawn with his head pulled in: a little who ducks, a lot who can't, as V
// while he shoots. Q, who is small for walls but not to look at, does so also as he jumps at a ceiling, the
// nearer it is.
struct Stoop {
    double tall = 1, lower = 0;
};
Stoop stoop(const obj_player& player);

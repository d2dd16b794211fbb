#pragma once

#include "game/level_objects/blocks.h"
#include "game/level_objects/sprites.h"
#include "runtime/collision.h"

// For the files that say what a kind of block is like: what players see and hear when it breaks, and by whose
// touch it does.

struct obj_sausageman_dead;

Point middle_of(const Instance& block);

struct Pieces {
    Sprite sprite;
    int count = 2;
    bool animated = false;  // else each shows one frame
};
void throw_debris(const Instance& block, const Pieces& pieces);     // from anywhere within it
void drop_debris(const Instance& block, int count, Sprite sprite);  // out of its middle
void leave_smoke(const Instance& block, int puffs, Sprite smoke = spr_deadjohnsmoke);
obj_sausageman_dead& fly_off(const Instance& block, Sprite remains);  // in one piece
void remove_decorations(const Instance& block);                       // one for each of its cells
void remove_edited_decoration(const Instance& block);  // players' own levels are built anew from their parts
void play_break_sound();                               // many blocks that break at once sound like one
void add_break_sound();                                // one more among others

template <class Piece>
void drop_pieces(int count, double x, double y) {
    for (; count > 0; --count) instance_create<Piece>(x, y);
}

void show_any_frame(Instance& block);  // of those that look alike
// Points, which the heat raises, and time for it. The number rises that far from the block's left edge.
void pay_for(const Instance& block, double points, double time, double across = 16);
void gain_time(double frames);  // of the combo and the heat

// Does other stand right beside the block, or anywhere next to it?
bool beside(const Instance& block, const Instance& other);
bool next_to(const Instance& block, const Instance& other);

// Whoever is frozen, held or flying to the partner passes blocks without a scratch.
bool breaks_by_touch(const obj_player& player);

// Who rolls on a lid, a corpse or the rat doesn't stop at small things that want a tumble, either.
bool rolls_on_a_ride(const obj_player& player);

constexpr double metal_breaks_after = 10;          // frames of a ground pound
bool bounces_off_metal(const obj_player& player);  // M does, as player 1

// What breaks a kind of block by touching it:
//
//     const BrokenBy<obj_glassblock, obj_bombexplosion, obj_slaphitbox> glass;
template <class Breaks, class... Breakers>
struct BrokenBy {
    BrokenBy() {
        (OnTouch<Breaks, Breakers>([](Breaks& block, Breakers&) { instance_destroy(block); }), ...);
    }
};

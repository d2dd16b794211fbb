/*
 * Draws speech bubbles for characters. One table entry serves them all: the sprite's name picks
 * the row, and the row gives the words and where they go.
 */
#include <array>

#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"
#include "game/stand_ins/art/table.h"

// What everybody has to say to whoever comes back
namespace art {

namespace {

struct Remark {
    std::string_view name, words;
    Point bubble, mouth;
};

// The name is compared with the whole sprite name, spr_ included. A mouth at 4,4 puts the speaker
// above and left of the bubble; 394,80 puts him to the lower right.
constexpr std::array remarks{
    Remark{"spr_autumn_says_slime", "REMATCH?", {4, 4}, {394, 80}},
    Remark{"spr_autumn_says_burner", "BURNT OUT.", {4, 4}, {120, 116}},
    Remark{"spr_autumn_says_beaver", "OH YES. TIMBER!", {4, 4}, {556, 120}},
    Remark{"spr_autumn_says_scarecrow", "SCARED?", {44, 44}, {4, 4}},
    Remark{"spr_autumn_says_crow", "NO.", {4, 44}, {130, 4}},
    Remark{"spr_autumn_says_worm", "IT WAS ONE BITE!", {44, 44}, {4, 4}},
    Remark{"spr_autumn_says_milk", "FOUND ME!", {44, 44}, {4, 4}},
    Remark{"spr_autumn_says_sock", "FRESH AIR!", {64, 34}, {4, 4}},
    Remark{"spr_autumn_says_owl", "LIGHTS OUT!", {4, 4}, {420, 130}},
};

void remark(Drawing& d, const Moment& m) {
    const Remark& said = named(remarks, m.name);
    paint_speech(d, said.words, said.bubble, 40, said.mouth);
}

const Table<Motif> pictures{{"autumn_says", remark}};

}  // namespace

}  // namespace art

/*
 * Draws the coin machine's two pictures, the mouth that bites and the board that comments on it.
 * Both fit themselves to the width and height in the Moment.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A machine that takes coins, bites them, and gives them back. You are the coin.
namespace art {

namespace {

constexpr Color fur = rgb(132, 126, 158), gum = rgb(222, 104, 130);

// He hangs from the ceiling; one slides below his front teeth.
void bite(Drawing& d, const Moment& m) {
    const double w = m.width, chew = 3 * m.wave();
    d.box(0, -10, w, 128, fur, 26).depth(12);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.ellipse({w / 2 + side * 62, 42}, 38, 34, cream).depth(5);
        d.circle({w / 2 + side * 62 - 10, 56}, 13, ink).detail();
        d.line_to({w / 2 + side * 100, 2}, {w / 2 + side * 26, 14}, 6, shaded(fur, 0.5)).flat();
    }
    d.part();
    d.ellipse({w / 2, 88}, 22, 15, gum).depth(4);
    d.box(20, 112, w - 20, 138, shaded(gum, 0.3), 12).flat();
    // Four teeth, 64 apart, are centred on the mouth and span w / 2 - 125 to w / 2 + 125. Their
    // tops follow chew in full, but std::min lets the lower edge only rise: chew at 3 leaves it at
    // height - 3, and -3 lifts it to height - 6.
    for (int tooth = 0; tooth < 4; ++tooth) {
        d.part();
        const double x = w / 2 - 128 + tooth * 64;
        d.box(x + 3, 118 + chew, x + 61, m.height - 3 + std::min(chew, 0.0), tooth == 2 ? honey : cream, 9)
            .depth(6);
    }
}

void board(Drawing& d, const Moment& m) {
    d.box(3, 3, m.width - 3, m.height - 3, lemon, 12).depth(6);
    // One function serves all three boards in the table; the last text is for whatever is neither
    // bitten nor vault.
    paint_centred(d,
                  m.says("bitten")  ? "ARE YOU REAL?"
                  : m.says("vault") ? "VAULT. DON'T RUN"
                                    : "COIN RETURN",
                  {m.width / 2, 22}, 32, brick);
}

const Table<Motif> pictures{{"spr_sewerbite", bite},
                            {"spr_sewerboard_bitten spr_sewerboard_vault spr_sewerboard_back", board}};

}  // namespace

}  // namespace art

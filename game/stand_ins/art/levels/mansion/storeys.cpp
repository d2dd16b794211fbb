#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// Eighteen tenants above each other, each with a wallpaper of his own. What they have to say to who comes
// through the ceilings stands on the walls, as large as somebody needs who is in a hurry.
namespace art {

namespace {

void storey(Drawing& d, const Moment& m) {
    d.outline = 0;
    d.box(0, 0, m.width, m.height, rgb(236, 230, 222)).detail();
    for (double x = 0; x < m.width; x += 32) d.box(x, 0, x + 12, m.height, rgb(214, 206, 200)).detail();
    for (double x = 22; x < m.width; x += 32)
        for (double y = 12; y < m.height - 40; y += 26) d.circle({x, y}, 4, rgb(200, 190, 186)).detail();
    d.box(0, m.height - 30, m.width, m.height, rgb(186, 172, 168)).detail();
    d.box(0, m.height - 34, m.width, m.height - 29, rgb(250, 246, 238)).detail();
}

// The lift's plate, from the eighteenth floor down
void floor_number(Drawing& d, const Moment& m) {
    const std::string number = std::to_string(m.frames - m.frame);
    d.circle({64, 64}, 58, rgb(222, 170, 74)).depth(8);
    d.circle({64, 64}, 46, cream).flat();
    paint_centred(d, number, {64, 39}, 50, ink);
}

void to_the_neighbour(Drawing& d, const Moment& m) {
    constexpr const char* words[] = {"DEAR", "NEIGHBOUR",  "NEXT TIME", "PLEASE",
                                     "USE",  "THE STAIRS", "THANKS"};
    const char* const word = words[m.frame];
    d.outline = 5;
    paint_centred(d, word, {m.width / 2, 18}, 76, cream);
}

const Table<Motif> pictures{{"mansion_storey", storey},
                            {"mansion_storeynumber", floor_number, 128, 128},
                            {"mansion_neighbour", to_the_neighbour, 768, 112}};

}  // namespace

}  // namespace art

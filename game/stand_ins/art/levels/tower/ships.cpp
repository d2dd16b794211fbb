/*
 * Draws the hulls of two ships with one function, which works out the planks, portholes and rail
 * from five lengths of the deck. The ships differ only in those lengths, and the picture sizes in
 * the table are chosen to fit them, so they must change together.
 */
#include "game/stand_ins/art/ground.h"

// Two ships hang in the shaft of the cove, as in a bottle that somebody has turned over.
namespace art {

namespace {

constexpr Color planks = rgb(172, 106, 70), dark_planks = rgb(122, 70, 60);

// The deck, in cells: flat, gently down, flat, gently up, flat
struct Deck {
    double bow, down, waist, up, stern;
};

void hull(Drawing& d, const Deck& deck) {
    // Slopes are given by their height and take two cells across for each cell down or up. The
    // brig's 12, 7, 8, 6, 3 put the corners at x 13, 27, 35, 47 and 50, with the waist at y 8, the
    // stern at 2 and the keel at 12.6.
    const double a = 1 + deck.bow, b = a + 2 * deck.down, c = b + deck.waist, e = c + 2 * deck.up;
    const double end = e + deck.stern, low = 1 + deck.down, high = low - deck.up, keel = low + 4.6;
    const std::vector<Point> edge{at(1, 1), at(a, 1), at(b, low), at(c, low), at(e, high), at(end, high)};
    std::vector<Point> side = edge;
    for (const Point p : {at(end + 0.3, high + 4.4), at(c + deck.up * 0.8, keel),
                          at(b - deck.down * 0.9, keel), at(0.7, 5.6)})
        side.push_back(p);
    d.part();
    const Shape& wood = d.polygon(side, planks, 5).depth(26);
    for (double y = 3; y < keel; y += 1.3)
        d.line_to(at(0, y), at(end + 1, y), 1.6, dark_planks).detail().on(wood);
    for (double x = 5; x < end - 3; x += 5) {
        // The height of the deck above this porthole, so that the row follows the slopes: on the
        // brig, x 15 gives 1 + (15 - 13) / 2 = 2.
        const double top = x < a   ? 1
                           : x < b ? 1 + (x - a) / 2
                           : x < c ? low
                           : x < e ? low - (x - c) / 2
                                   : high;
        d.circle(at(x, top + 2.5), 19, honey).flat();
        d.circle(at(x, top + 2.5), 13, night).detail();
        // True for 5, 15, 25 and so on, which is every second porthole.
        if (int(x) % 10 == 5) {  // somebody looks who falls there
            d.circle(at(x - 0.14, top + 2.5), 3, cream).detail();
            d.circle(at(x + 0.16, top + 2.5), 3, cream).detail();
        }
    }
    std::vector<Point> rail;
    for (const Point p : edge) rail.push_back(p + Point{0, 7});
    d.part();
    d.stroke(rail, {7}, red).flat();
}

void brig(Drawing& d, const Moment&) { hull(d, {12, 7, 8, 6, 3}); }
void sloop(Drawing& d, const Moment&) { hull(d, {4, 8, 10, 5, 2}); }

const Table<Motif> pictures{{"spr_crumbling_brig", brig, 1632, 448},
                            {"spr_crumbling_sloop", sloop, 1408, 480}};

}  // namespace

}  // namespace art

/*
 * Paints what stands in a foggy stretch: a broken pair of spectacles on its cloth, a kettle with a
 * separately drawn handle, drifting steam and a slab. A painter gets a Drawing and the current
 * Moment and adds shapes from back to front, so the order of calls decides what covers what. The
 * large pictures are laid out in small cells that at() and cell turn into units, while the steam
 * and the slab work in units directly. The table at the end ties names to painters and sizes.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Whose fog it is in April: somebody wanted tea, and now can't see through his spectacles.
namespace art {

namespace {

using half::at, half::cell;

constexpr Color horn = rgb(120, 62, 48), enamel = rgb(212, 66, 58), breath = rgb(226, 232, 240);

// Expects points in cells and converts them itself, so points that went through at() must not be
// passed in. The stroke gets one pen width for each point.
void frame(Drawing& d, const std::vector<Point>& cells, double thick) {
    std::vector<Point> line;
    for (const Point p : cells) line.push_back(at(p.x, p.y));
    d.stroke(line, std::vector<double>(line.size(), thick * cell), horn).depth(5);
}

void spectacles(Drawing& d, const Moment&) {
    d.outline = 3;
    // They lie on the cloth that would clean them
    const Shape& cloth =
        d.polygon({at(0, 22),   at(7, 15),   at(37, 15), at(37, 22), at(57, 22),  at(57, 15),
                   at(81, 15),  at(93, 3),   at(99, 0),  at(109, 0), at(115, 3),  at(127, 15),
                   at(145, 15), at(149, 13), at(149, 4), at(153, 4), at(153, 20), at(179, 20),
                   at(183, 18), at(183, 4),  at(188, 4), at(206, 22)},
                  teal)
            .depth(8);
    // The stripes run across the whole drawing, even over the gap between 37 and 57 where the
    // cloth has no height, and leave it to on(cloth) to tie them to its outline.
    for (double x = 2; x < 206; x += 6)
        d.box(x * cell, 0, (x + 2) * cell, 22 * cell, lit(teal, 0.25)).detail().on(cloth);
    for (double y = 16; y < 22; y += 4)
        d.box(0, y * cell, 206 * cell, (y + 1.4) * cell, lit(teal, 0.35)).detail().on(cloth);

    d.part();
    // Kept in cells because it is used twice: converted here for the fogged glass, then handed to
    // frame(), which converts it again for itself. The first point is repeated at the end so that
    // the stroked rim closes.
    const std::vector<Point> rim{{81, 16},  {93.4, 4}, {99.3, 1}, {108.7, 1}, {114.6, 4},
                                 {127, 16}, {121, 21}, {87, 21},  {81, 16}};
    std::vector<Point> glass;
    for (const Point p : rim) glass.push_back(at(p.x, p.y));
    footing(d, glass, breath, 4).depth(10);
    for (const double x : {98.0, 104.0})
        d.line_to(at(x, 5), at(x, 7), 7, sea).detail();  // drawn with a finger
    d.stroke(curve({at(95, 9), at(98, 11.4), at(104, 11.4), at(107, 9)}), std::vector<double>(16, 6), sea)
        .detail();
    d.stroke({at(94, 14.6), at(91, 16.6), at(94, 18.6)}, {6, 6, 6}, sea).detail();
    d.line_to(at(91, 16.6), at(98, 16.6), 6, sea).detail();
    paint_text(d, "GATE", at(101, 14.8), 3.4 * cell, sea);
    frame(d, rim, 1);

    d.part();  // one glass is wiped, and everybody runs through it
    // Fills the dip that the cloth's outline leaves from 153 to 183, so a change to either needs
    // the other.
    d.box(153 * cell, 4 * cell, 183 * cell, 20 * cell, ice).detail().see_through(0.3);
    for (const double x : {158.0, 162.0})
        d.line_to(at(x + 7, 5.6), at(x, 14), 5, cream).detail().see_through(0.5);
    frame(d, {{127, 16}, {145, 16}, {150, 14}, {151, 5}}, 1);
    frame(d, {{151, 5}, {151, 20.6}, {180, 21}, {185, 19}, {185.6, 5}}, 1);
    frame(d, {{187, 5}, {204, 21.6}}, 0.9);
    frame(d, {{1, 21.6}, {7.4, 16}, {36, 16}}, 1);
    frame(d, {{58, 16}, {81, 16}}, 1);
    for (const double x : {35.0, 58.6}) d.circle(at(x, 16), 0.5 * cell, honey).flat();  // where it broke
}

void kettle(Drawing& d, const Moment&) {
    d.outline = 3;
    // The spout reaches to 51 and the pot starts at 50, so the pot, drawn later, hides the joint.
    const Shape& spout =
        footing(d, {at(0, 25), at(8, 21), at(26, 3), at(33, 3), at(33, 16), at(51, 16), at(51, 25)}, enamel,
                4)
            .depth(12);
    d.line_to(at(10, 21), at(27, 4.4), 5, lit(enamel, 0.5)).detail().on(spout);
    d.box(25 * cell, 3 * cell, 33 * cell, 4.6 * cell, steel, 3).on(spout);
    d.part();
    const Shape& pot =
        footing(d,
                {at(50, 25), at(50, 3), at(86, 3), at(86, 0), at(90, 0), at(90, 3), at(104, 3), at(104, 25)},
                enamel, 4)
            .depth(14);
    d.box(50 * cell, 3 * cell, 104 * cell, 4.8 * cell, steel).detail().on(pot);
    d.box(86 * cell, 0, 90 * cell, 3 * cell, ink, 4).flat();
    // Two rows of nine dots, above and below the label. For i = 12 the column is 3, which gives x
    // = 53 + 18 = 71 in the lower row.
    for (int i = 0; i < 18; ++i)
        d.circle(at(53 + i % 9 * 6, i < 9 ? 7.6 : 22.4), 0.8 * cell, cream).detail().on(pot);
    d.part();
    d.box(57 * cell, 10.4 * cell, 97 * cell, 19.4 * cell, cream, 8).depth(6);
    paint_text(d, "FOG AND SONS", at(59.6, 11.8), 3 * cell, brick);
    paint_text(d, "HOME MADE DAILY", at(60, 16), 2 * cell, brick);
}

void kettle_handle(Drawing& d, const Moment&) {  // arches over the lid, behind whoever runs there
    d.outline = 3;
    d.stroke(curve({at(2, 10), at(3, 4), at(9, 1.4), at(24, 1.4), at(30, 4), at(31, 10)}),
             std::vector<double>(26, 0.8 * cell), ink)
        .depth(4);
    d.part();
    d.stroke({at(10, 1.4), at(23, 1.4)}, {1.1 * cell, 1.1 * cell}, cocoa).depth(6);
}

void steam(Drawing& d, const Moment& m) {
    for (int i = 0; i < 4; ++i) {
        // The four puffs run a quarter of a beat apart, and fmod sends a puff back to the bottom
        // when it has finished. At beat 0.25 the puff with i = 2 has way 0.75: height 224 - 135 =
        // 89 and radius 36.5.
        const double way = std::fmod(m.beat + i / 4.0, 1);
        d.circle({128 - way * 70 + 16 * m.wave(1, i / 4.0), 224 - way * 180}, 14 + way * 30, cream)
            .detail()
            .see_through(0.8 - way * 0.75)
            .soft(6);
    }
}

// Takes its measure from m.width and m.height because its two table entries give no size.
void handle(Drawing& d, const Moment& m) {
    d.box(2, 6, m.width - 2, m.height - 6, m.says("pad") ? breath : ink, 14).depth(9);
    d.line_to({18, 18}, {m.width - 18, 18}, 3, m.says("pad") ? cream : slate).detail();
}

const Table<Motif> pictures{
    {"april_spectacles", spectacles, 3296, 352},
    {"april_kettle", kettle, 1664, 400},
    {"april_kettlehandle", kettle_handle, 528, 160},
    {"april_steam", steam, 256, 256},
    {"april_slab_pad", handle},
    {"april_slab_handle", handle},
};

}  // namespace

}  // namespace art

/*
 * Paints blocks of flats, single or piled up, out of one square flat that scales to any size.
 * Larger buildings are written as rows of digits, where a digit picks the wall colour and a blank
 * leaves a hole. Colours are dulled for what stays standing or is far away, and the flats that
 * break keep the full colour and show a frightened face.
 */
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A game of falling blocks of flats. Somebody lives in each of them.
namespace art {

namespace {

// The digits in the buildings and the frames of the single flat are indices into this list, so a
// new order repaints them all.
constexpr Color wall_colors[] = {sky, honey, orchid, leaf, rose, sea, orange};
constexpr Color evening = rgb(74, 84, 124);

// Those who look out are the ones whose flat can't stay.
enum class Window { dark, lit, frightened };

// Positions are fractions of the size, from 0 to 1, and look counts only for a frightened window.
// There, -1 or 1 moves the pupils by 0.02, which keeps them within the whites.
void flat(Drawing& d, Point corner, double size, Color color, Window window, double look = 0) {
    const auto place = [&](double x, double y) { return corner + Point{x, y} * size; };
    // The return type has to be spelled out: without it the lambda would return a copy, and the
    // depth or detail set on the result would be lost.
    const auto box = [&](double left, double top, double right, double bottom, Color fill) -> Shape& {
        const Point from = place(left, top), to = place(right, bottom);
        return d.box(from.x, from.y, to.x, to.y, fill, size * 0.04);
    };
    d.part();
    box(0.01, 0.01, 0.99, 0.99, color).depth(size * 0.08);
    box(0.08, 0.08, 0.92, 0.13, lit(color, 0.45)).detail();
    box(0.2, 0.24, 0.8, 0.78, window == Window::dark ? evening : rgb(255, 232, 160)).flat();
    if (window == Window::frightened) {
        d.ellipse(place(0.5, 0.62), size * 0.17, size * 0.2, skin).detail();
        for (const double side : {-0.07, 0.07}) {
            d.circle(place(0.5 + side, 0.55), size * 0.055, cream).detail();
            d.circle(place(0.5 + side + look * 0.02, 0.55), size * 0.025, ink).detail();
        }
        d.ellipse(place(0.5, 0.69), size * 0.04, size * 0.06, brick).detail();
    } else {
        box(0.48, 0.24, 0.52, 0.78, color).detail();
        box(0.2, 0.48, 0.8, 0.52, color).detail();
    }
    // Comes last, to cover the lower edge of the window at 0.78.
    box(0.15, 0.78, 0.85, 0.85, cream).detail();
}

Color quiet(Color color) { return mix(color, evening, 0.42); }

// Seven that break, and three that stay
void one_flat(Drawing& d, const Moment& m) {
    // Frames 0 to 6 use their own colour. Frames 7, 8 and 9 become 1, 2 and 3, so honey, orchid
    // and leaf, dulled.
    const bool breaks = m.frame < 7;
    flat(d, {}, 128, breaks ? wall_colors[m.frame] : quiet(wall_colors[m.frame % 7 + 1]),
         breaks ? Window::frightened : Window::lit, m.frame % 2 ? 1 : -1);
}

void long_flat(Drawing& d, const Moment&) {
    for (int i = 0; i < 4; ++i)
        flat(d, {i * 128.0, 0}, 128, sky, i == 2 ? Window::frightened : Window::lit, 1);
}

// A number is one of the colours.
void houses(Drawing& d, const std::vector<std::string_view>& rows) {
    // The first 1 of the estate is in column 4 of row 0, so it lands at (256, 0) in honey. Lit
    // windows depend on the place alone, not on the moment.
    for (size_t y = 0; y < rows.size(); ++y)
        for (size_t x = 0; x < rows[y].size(); ++x)
            if (rows[y][x] != ' ')
                flat(d, Point{double(x), double(y)} * 64, 64, quiet(wall_colors[rows[y][x] - '0']),
                     scatter(int(x), int(y)) < 0.4 ? Window::lit : Window::dark);
}

void estate(Drawing& d, const Moment&) {
    // Eight rows of eight at 64 pixels make the 512 by 512 of the table, which has to change with
    // them.
    houses(d,
           {"    1122", "00334122", "03344114", "05564114", "55664332", "51166332", "11002232", "10022222"});
}

void tower_block(Drawing& d, const Moment&) { houses(d, {"00", "04", "44", "43", "33", "13"}); }

void terrace(Drawing& d, const Moment&) { houses(d, {"55000", "15044", "11344", "21333", "22226", "00666"}); }

// Between the two wells; the room shows who comes next.
void next_flat(Drawing& d, const Moment&) {
    using half::at, half::cell;
    d.box(1, 1, 24 * cell - 1, 40 * cell - 1, evening, 10).depth(16);
    d.part();
    d.box(3 * cell, 10 * cell, 21 * cell, 28 * cell, rgb(20, 18, 44), 12);
    paint_text(d, "NEXT", at(6.4, 12), 44, lemon);
    d.part();
    paint_text(d, "LINES", at(4, 31), 30, cream);
    paint_text(d, "003", at(14.4, 31), 30, mint);
}

// Far away they fall all the time.
void falling_flats(Drawing& d, const Moment& m) {
    constexpr Point shapes[][4] = {{{0, 0}, {1, 0}, {1, 1}, {2, 1}}, {{0, 0}, {0, 1}, {1, 1}, {2, 1}}};
    for (int i = 0; i < 2; ++i)
        for (const Point part : shapes[i]) {
            // A round takes 768 / 64 = 12 frames, with the second shape half a round ahead. The
            // jump from 640 back to -128 stays unseen: the picture ends at 640, and a shape is
            // just 96 high.
            const double y = std::fmod(m.frame * 64.0 + i * 384, 768) - 128;
            flat(d, {part.x * 48 + i * 30.0, part.y * 48 + y}, 48, mix(wall_colors[i * 3 + 1], smoke, 0.5),
                 Window::lit);
        }
}

const Table<Motif> pictures{{"crossover_flat", one_flat, 128, 128},
                            {"crossover_longflat", long_flat, 512, 128},
                            {"crossover_estate", estate, 512, 512},
                            {"crossover_towerblock", tower_block, 128, 384},
                            {"crossover_terrace", terrace, 320, 384},
                            {"crossover_nextflat", next_flat, 384, 640},
                            {"crossover_fallingflats", falling_flats, 192, 640}};

}  // namespace

}  // namespace art

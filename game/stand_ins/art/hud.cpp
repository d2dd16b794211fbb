/*
 * Paints what is laid over the game: panels, meters, rank letters, arrows, big words and lights.
 * The table at the end ties lists of sprite names to painters, so one painter serves many sprites
 * and asks the Moment which word is in the name to choose colour, direction or text. Sizes aren't
 * fixed there, so the painters work everything out from the width and height they are given.
 * Movement comes from the beat or the wave, and nothing is remembered between calls.
 */
#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"
#include "game/stand_ins/art/rank_screen.h"

// What lies over the game: meters, panels, bubbles, ranks and hints.
namespace art {

namespace {

constexpr Color white = rgb(255, 255, 255);

void panel(Drawing& d, const Moment& m) {
    // Corners follow the shorter side, so a long, low panel keeps round ends: 200 by 50 gives a
    // radius of 12. The sheen covers the upper part and has smaller corners, as it lies further
    // in.
    const Shape& board = d.box(3, 3, m.width - 3, m.height - 3, night, std::min(m.width, m.height) * 0.24);
    d.box(6, 6, m.width - 6, m.height * 0.42, mix(night, orchid, 0.5), std::min(m.width, m.height) * 0.18)
        .detail()
        .on(board);
}

void meter_fill(Drawing& d, const Moment& m) {
    d.outline = 0;
    double w = m.width, h = m.height;
    const Shape& bar =
        d.box(-4, 0, w + 4, h, m.says("heat") ? red : orange).fade(m.says("heat") ? honey : lemon).detail();
    // The stripes repeat with the picture, since some bars are several of it in a row.
    int stripes = std::max(2, int(w / 29));
    // The stripes move by the fraction of the beat, and one gap is exactly the width divided by
    // their number, so after a whole beat each stands where its neighbour was. The extra one at -1
    // fills the left edge as they move right.
    for (int i = -1; i <= stripes; ++i) {
        double x = w * (i + std::fmod(m.beat, 1.0)) / stripes, wide = w / stripes * 0.45;
        d.polygon({{x, h}, {x + wide, h}, {x + wide + h * 0.4, 0}, {x + h * 0.4, 0}}, cream)
            .detail()
            .see_through(0.35)
            .on(bar);
    }
}

void rank_letter(Drawing& d, double width, double height, int rank, Color color) {
    // The letter is kept 10 smaller than the shorter side and counted as 0.8 of its size wide. In
    // 64 by 64 that is a size of 54, starting at x 10.4 and y 5.
    double size = std::min(width, height) - 10;
    d.outline = std::max(2.2, size * 0.05);
    d.inner_outline = 0;
    paint_letter(d, ranks[std::size_t(rank)], {width / 2 - size * 0.4, height / 2 - size / 2}, size,
                 size * 0.13, color);
}
void rank_badge(Drawing& d, const Moment& m) {
    // The frame is the index into both the letters and the colours, so it has to stay within 0 to
    // 5.
    int rank = std::clamp(m.frame, 0, 5);
    rank_letter(d, m.width, m.height, rank, m.says("fill") ? rank_colors[rank] : shaded(slate, 0.3));
}
void up_arrow(Drawing& d, const Moment& m) {
    double w = m.width, h = m.height, hop = h * 0.06 * m.wave();
    // The arrow is described once, pointing up, in shares of the picture. Down mirrors it, left
    // and right swap the axes, and only up and down hop.
    auto turn = [&](double x, double y) {
        return m.says("down")    ? Point{w * x, h * (1 - y) - hop}
               : m.says("left")  ? Point{h * y, w * x}
               : m.says("right") ? Point{w - h * y, w * x}
                                 : Point{w * x, h * y + hop};
    };
    d.polygon({turn(0.5, 0.12), turn(0.86, 0.52), turn(0.64, 0.52), turn(0.64, 0.86), turn(0.36, 0.86),
               turn(0.36, 0.52), turn(0.14, 0.52)},
              lemon, 1);
}

// Masks and hitboxes are sprites too, but nobody is to see them.
void nothing(Drawing&, const Moment&) {}

// Big words that slam across the screen, spelled in the sprite's own letters.
void shout(Drawing& d, const Moment& m) {
    std::string_view text = m.says("lap")       ? "LAP 2"
                            : m.says("timesup") ? "TIME'S UP!"
                            : m.says("warning") ? "LAST LAP!"
                                                : "RUN FOR IT!";
    // The size is the smaller of what the height and the length of the text allow. The start is
    // only an estimate of 0.68 a letter, since real widths are known once paint_letter returns
    // them.
    double size = std::min(m.height * 0.62, m.width / (double(text.size()) * 0.72)),
           x = (m.width - size * 0.68 * double(text.size())) / 2, thick = size * 0.14;
    d.inner_outline = 0;
    d.outline = 4;
    for (std::size_t i = 0; i < text.size(); ++i) {
        double hop = size * 0.07 * m.wave(1, double(i) * 0.13);
        // The apostrophe is a short line drawn here and doesn't go through paint_letter. It still
        // has to move x on, like the space.
        if (text[i] == '\'')
            d.line_to({x + thick, m.height / 2 - size * 0.4}, {x + thick, m.height / 2 - size * 0.3},
                      thick * 0.8, honey)
                .flat();
        x += text[i] == '\''  ? size * 0.3
             : text[i] == ' ' ? size * 0.4
                              : paint_letter(d, text[i], {x, m.height / 2 - size / 2 + hop}, size, thick,
                                             i % 2 ? honey : lemon) +
                                    size * 0.08;
    }
}

void test_card(Drawing& d, const Moment& m) {
    d.outline = 0;
    constexpr Color bars[] = {smoke, lemon, sky, leaf, orchid, red, sea};
    // Each bar is 1 wider than its share, so that no seam opens between neighbours when the width
    // doesn't divide by seven.
    for (int i = 0; i < 7; ++i)
        d.box(m.width * i / 7, -2, m.width * (i + 1) / 7 + 1, m.height + 2, mix(bars[i], night, 0.25))
            .detail();
    d.box(-2, m.height * 0.8, m.width + 2, m.height + 2, night).detail();
}

void spotlight(Drawing& d, const Moment& m) {
    d.outline = 0;
    const int rings = std::clamp(int(m.width / 8), 4, 64);
    for (int i = 0; i < rings; ++i) {
        const double size = 1 - double(i) / rings;
        d.ellipse({m.width / 2, m.height / 2}, m.width / 2 * size, m.height / 2 * size, white)
            .detail()
            .see_through(1.2 / rings);
    }
}

const Table<Motif> pictures{
    {"roomnamebg roomname panel inv inventory total snorvtotal icon file", panel},
    {"spr_heatmeter_fill spr_timer_barfill barfill meterfill fill spr_bosstimer_barfill", meter_fill},
    {"ranks_hud ranks_hudfill", rank_badge},
    {"uparrow downarrow arrowup spr_left spr_right arrow", up_arrow},
    {"mask masknull crouchmask hitbox bighitbox swordhitbox spr_null spr_hidden", nothing},
    {"lap2 lap2warning itspizzatime timesup", shout},
    {"technicaldifficulty_bg", test_card},
    {"gradient lightgradient light", spotlight},
};

}  // namespace

}  // namespace art

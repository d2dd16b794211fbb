/*
 * Paints a giant television in layers: the programme on its screen, the wooden case with props in
 * front, and a small pane of glass. The screen picks one of four programmes by frame, lets it fill
 * the whole picture, then lays lines and edge strips over it. The programmes share a caption band
 * and count from the screen's own corner, whereas the case and its props are placed in room cells.
 * The table at the end joins the names to the three outer layers.
 */
#include <tuple>

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What is on tonight, for who runs through the set
namespace art {

namespace {

using half::InRoom;

constexpr Color walnut = rgb(146, 90, 62), brie = rgb(250, 214, 110), thunder = rgb(112, 120, 152),
                board = rgb(196, 138, 92), mesa = rgb(206, 98, 60), cardboard = rgb(214, 178, 128);

void caption(Drawing& d, const Moment& m, std::string_view words, Color color) {
    // The band is measured from the bottom edge, so it keeps its distance when the height changes.
    // Each programme calls this last, to have the words on top of its picture.
    d.box(0, m.height - 176, m.width, m.height - 150, color, 0).detail();
    paint_text(d, words, {20, m.height - 170}, 15, cream);
}

void news(Drawing& d, const Moment& m) {
    d.box(0, 0, m.width, m.height, sea).fade(shaded(sea, 0.5)).detail();
    for (int i = 0; i < 6; ++i) {  // the world, as far as they know it
        d.blob({{40 + i * 84.0, 100 + 30 * scatter(i)},
                {80 + i * 84.0, 70 + 40 * scatter(i, 1)},
                {106 + i * 84.0, 120},
                {70 + i * 84.0, 170 + 30 * scatter(i, 2)}},
               lit(sea, 0.3))
            .detail();
    }
    d.part();  // the news is read by a cheese
    d.polygon({{340, 410}, {362, 236}, {470, 270}, {486, 410}}, brie, 10).depth(12);
    for (const double x : {392.0, 438.0}) {
        d.circle({x, 312}, 17, cream).flat();
        d.circle({x - 7, 316}, 7, ink).detail();
    }
    d.ellipse({414, 352}, 16, 12, brick).detail();
    // The corners are listed crosswise, so the outline crosses itself at {414, 383} and makes the
    // two triangles of a bow tie.
    d.polygon({{394, 374}, {434, 392}, {434, 374}, {394, 392}}, red, 2).flat();
    paint_text(d, "NEWS", {30, 30}, 52, cream);
    caption(d, m, "BREAKING: THERE IS SOMEBODY IN HERE", red);
}

void weather(Drawing& d, const Moment& m) {
    d.box(0, 0, m.width, m.height, rgb(150, 206, 150)).detail();
    d.blob({{40, 90}, {180, 40}, {330, 80}, {470, 50}, {500, 240}, {380, 330}, {200, 300}, {60, 330}},
           rgb(110, 176, 110))
        .detail();
    // Only the first entry spells out std::tuple: the list takes its type from that one, and the
    // others are converted to it.
    for (const auto& [x, y, degrees_there] :
         {std::tuple{60.0, 120.0, "12"}, {130.0, 210.0, "9"}, {430.0, 130.0, "942"}, {456.0, 230.0, "11"}}) {
        d.part();
        d.circle({x, y}, 24, lemon).flat();
        paint_centred(d, degrees_there, {x, y - 9}, 18, ink);
    }
    d.part();  // he points at it, from a safe distance
    d.blob({{44, 440}, {54, 330}, {92, 330}, {102, 440}}, grape).depth(8);
    d.line_to({88, 346}, {160, 312}, 6, grape).flat();
    d.circle({73, 306}, 26, skin).depth(5);
    for (const double x : {68.0, 84.0}) d.circle({x, 303}, 3.4, ink).detail();
    d.stroke(curve({{66, 316}, {76, 321}, {86, 315}}), {2}, ink).detail();
    caption(d, m, "TODAY: MOSTLY LOW CLOUD", grape);
}

void western(Drawing& d, const Moment& m) {
    d.box(0, 0, m.width, m.height, orange).fade(lemon).detail();
    d.circle({170, 190}, 76, lit(lemon, 0.4)).detail();
    // Each mesa is a left edge, a width at the top and a height above the bottom of the screen.
    // The foot is 20 wider on both sides, so the first one spans 0 to 160 below and 20 to 140 on
    // top.
    for (const auto& [x, wide, high] :
         {std::tuple{20.0, 120.0, 170.0}, {300.0, 90.0, 230.0}, {430.0, 130.0, 150.0}})
        d.polygon({{x - 20, m.height},
                   {x, m.height - high},
                   {x + wide, m.height - high},
                   {x + wide + 20, m.height}},
                  mesa, 6)
            .detail();
    d.part();  // only his hat has stayed
    d.ellipse({120, 416}, 46, 9, bark).flat();
    d.blob({{92, 414}, {98, 386}, {120, 392}, {142, 386}, {148, 414}}, bark).flat();
    caption(d, m, "THIS TOWN ISN'T WIDE ENOUGH", bark);
}

void film(Drawing& d, const Moment& m) {
    d.box(0, 0, m.width, m.height, ink).detail();
    // x, y and size each ask scatter for a number of their own; with the same one for all three,
    // the stars would fall on a line.
    for (int i = 0; i < 90; ++i)
        d.circle({scatter(i) * m.width, scatter(i, 1) * m.height}, 1 + 2 * scatter(i, 2), cream).detail();
    paint_text(d, "ROCKET 9", {36, 46}, 44, lemon);
    paint_text(d, "NOW WITH A REAL ONE", {40, 106}, 18, cream);
    caption(d, m, "SPOILER: IT HITS THE GLASS", shaded(slate, 0.4));
}

void panel(Drawing& d, const Moment& m) {
    constexpr void (*channels[])(Drawing&, const Moment&) = {news, weather, western, film};
    // The 4 has to match the number of programmes in the list above.
    channels[m.frame % 4](d, m);
    // Faint lines go across whichever programme was painted, 12 apart, and so must come after it.
    for (double y = 6; y < m.height; y += 12)
        d.line_to({0, y}, {m.width, y}, 1.4, ink).detail().see_through(0.1);
    // Each strip is 10 wide and centred on an edge, so half of it falls inside. Two panels side by
    // side make up one full strip between them.
    for (const double x : {0.0, m.width}) d.box(x - 5, 0, x + 5, m.height, smoke, 0).detail();  // zap
}

void set(Drawing& d, const Moment&) {
    constexpr InRoom in{147, 2};
    const auto wood = [&](double from_x, double from_y, double to_x, double to_y) {
        d.part();
        const Shape& side = in.box(d, from_x, from_y, to_x, to_y, walnut, 6).depth(10);
        for (double y = from_y + 1; y < to_y; y += 2.4)
            d.line_to(in(from_x, y), in(to_x, y + 0.6), 2, shaded(walnut, 0.2)).detail().on(side);
    };
    wood(149, 36, 293, 40);
    wood(149, 4, 293, 8);
    // The side posts are short on purpose of the shape: the left one ends at 12 and the right one
    // at 24, and the bottom beam starts at 36, so both ends stay open for running through.
    wood(149, 4, 153, 12);
    wood(289, 4, 293, 24);
    for (const double y : {10.4, 15.0}) {
        d.part();
        d.circle(in(291, y), 26, smoke).depth(5);
        // The pointer's angle comes from the knob's own height, which turns the two differently:
        // 270.4 degrees for the upper one and 390, the same as 30, for the lower.
        d.line_to(in(291, y), in(291, y) + towards(y * 26) * 20, 4, ink).detail();
    }
    paint_text(d, "HOLOLIVE", in(212, 5), 32, honey);
    paint_text(d, "PLEASE DON'T SIT SO CLOSE", in(160, 37.2), 24, honey);

    d.part();  // the news has a desk
    in.box(d, 177, 33, 181, 36, red, 4).depth(7);
    in.box(d, 177, 33, 181, 33.6, cream, 0).detail();
    paint_text(d, "9", in(178.6, 34), 26, cream);

    d.part();  // the weather comes down to a cell above the ground
    in.box(d, 199, 7.8, 209, 35, thunder, 20).depth(12);
    for (double y = 11; y < 32; y += 6)
        for (const double x : {200.4, 207.6}) d.circle(in(x, y), 36, thunder).flat().bare();
    for (const double x : {202.0, 206.0}) {
        d.part();
        d.circle(in(x, 30), 18, cream).flat();
        d.circle(in(x - 0.3, 30.5), 8, ink).detail();
        // The sign mirrors the brow. On both sides the end near the middle is at 29 and the outer
        // end at 28.2, which makes a scowl.
        const double frown = x < 204 ? 1 : -1;
        d.line_to(in(x - 1.3, 28.6 - frown * 0.4), in(x + 1.3, 28.6 + frown * 0.4), 5, shaded(thunder, 0.5))
            .detail();
    }
    d.stroke(curve({in(202.4, 33.4), in(204, 32.6), in(205.6, 33.4)}), {4}, ink).detail();

    d.part();  // the town consists of a front
    const Shape& front = in.box(d, 234, 27, 245, 36, board, 2).depth(7);
    for (int i = 1; i < 9; ++i)
        d.line_to(in(234, 27.0 + i), in(245, 27.0 + i), 1.6, shaded(board, 0.25)).detail().on(front);
    in.box(d, 235, 27.8, 244, 30, cream, 3).flat();
    paint_text(d, "SALOON", in(236.2, 28.3), 20, brick);
    in.box(d, 238, 31.4, 241, 36, ink, 0).flat();
    // The two door leaves hang at 32.4 to 34.6 inside an opening from 31.4 to 36, so the dark
    // shows above and below them.
    for (const double x : {238.0, 239.6}) in.box(d, x, 32.4, x + 1.4, 34.6, rust, 3).flat();

    // The string runs on to 17, one cell into the planet painted after it, so its end is hidden.
    d.line_to(in(282.5, 8), in(282.5, 17), 2, smoke).flat();  // a planet, by the best people in the trade
    d.part();
    const Shape& planet = in.box(d, 278, 16, 287, 29, cardboard, 5).depth(12);
    for (int i = 0; i < 9; ++i)
        d.circle(in(279.2 + scatter(i) * 6.6, 17.4 + scatter(i, 1) * 10), 8 + 9 * scatter(i, 2),
                 shaded(cardboard, 0.2))
            .detail()
            .on(planet);
    // From here on points count from this corner and are tilted with the label. Nothing below sets
    // the place back, so whatever is positioned with in() belongs above this line.
    d.place = Placement().at(in(279, 22)).turned(-8);
    d.box(0, 0, 122, 26, lemon, 2).flat();
    paint_text(d, "THIS SIDE UP", {9, 7}, 11, ink);
}

void glass(Drawing& d, const Moment&) {
    d.box(0, 0, 32, 32, ice).detail().see_through(0.55);
    d.line_to({6, 24}, {22, 6}, 2, cream).detail();
}

const Table<Motif> pictures{
    {"spacechannel_panel", panel}, {"spacechannel_set", set}, {"spacechannel_glass", glass}};

}  // namespace

}  // namespace art

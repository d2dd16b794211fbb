/*
 * Draws two sinking liners, an iceberg, a hat, a cloud and a gull, each by a function that takes a
 * Drawing and a Moment and is listed by name in the table at the end. For the liners a Ship is
 * made first; it holds the placement that flips the picture for the sister, and the helpers for
 * funnels, deck and bridge draw with d.place set to it. Lettering leaves that placement for a
 * moment and puts it back. Shapes go down from back to front, so the order of the calls decides
 * what covers what.
 */
#include <tuple>

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Two ships that can't sink, on their way down
namespace art {

namespace {

using half::InRoom;

constexpr Color hull = rgb(196, 62, 58), cabin = rgb(250, 236, 206), planks = rgb(206, 154, 104),
                frost = rgb(206, 238, 250), puff = rgb(238, 242, 252), straw = rgb(240, 206, 120);

// Turns the scene's coordinates into points of this picture. Offsets added to its result, such as
// foot + Point{-22, 0}, are already in the picture's own units, so the two kinds of number must
// not be mixed.
constexpr InRoom on_board{58, 22};
// The deck drops 1 for 2 across, and the angle with a tangent of 1/2 is about 26.57. Hull, bands,
// portholes and planks use the 1 in 2 directly, funnels and names use this angle, so a new slope
// has to change in both.
constexpr double list = 26.57;  // degrees, of the deck

// One goes down to the right, her sister to the left: the same ship, mirrored, but for what is written on
// her.
struct Ship {
    // For the sister, x becomes width - x: in a picture 1000 wide, 300 lands at 700. The placement
    // is built from sister and width, so both must stay declared before level, as members are
    // initialised in the order of their declaration.
    explicit Ship(const Moment& m)
        : sister(m.says("second")),
          width(m.width),
          level(sister ? Placement().at({width, 0}).scaled(-1, 1) : Placement()) {}

    // Letters can't go through the mirror, or they would read backwards. The text starts instead
    // where the mirror image of its far end falls: 100 wide from x = 300 without a slant, it ends
    // at 400, so on a sister 1000 wide it starts at 600 and fills 600 to 700. Callers give the
    // place as it is on the first ship.
    void write(Drawing& d, std::string_view words, Point top_left, double height, Color color,
               double slant = 0) const {
        const Point end = top_left + towards(90 - slant) * text_width(words, height);
        // A mirrored slope runs the other way, so the slant changes its sign along with the start.
        d.place = (sister ? Placement().at({width - end.x, end.y}) : Placement().at(top_left))
                      .turned(sister ? -slant : slant);
        paint_text(d, words, {0, 0}, height, color);
        // The helpers go on drawing shapes after a text and count on the ship's placement being
        // back.
        d.place = level;
    }
    void say(Drawing& d, std::string_view words, Point top_left, double height, Point mouth) const {
        // Speech is painted with no placement, so both points are mirrored by hand. The words keep
        // their width, which is why the left edge goes to width - x - text width, while the mouth
        // is a bare point and goes to width - x.
        d.place = {};
        if (sister) {
            top_left.x = width - top_left.x - text_width(words, height);
            mouth.x = width - mouth.x;
        }
        paint_speech(d, words, top_left, height, mouth);
        d.place = level;
    }

    bool sister;
    double width;
    Placement level;
};

void funnels(Drawing& d, const Ship& ship) {
    for (const auto& [x, y] : {std::pair{113.0, 52.0}, {138.0, 60.5}, {188.0, 77.5}}) {
        d.part();
        // With the origin at the funnel's foot and the frame turned with the deck, plain boxes
        // will do. The pipe goes 260 up from the foot and 20 below it, where the hull, drawn
        // later, covers the end.
        d.place = ship.level.at(on_board(x, y)).turned(list);
        const Shape& pipe = d.box(-44, -260, 44, 20, honey, 4).depth(12);
        d.box(-44, -260, 44, -200, ink, 0).detail().on(pipe);
        d.box(-44, -180, 44, -160, red, 0).detail().on(pipe);
        // Smoke does without the tilt, so that it rises by the scene and not by the deck. Its four
        // puffs grow from 34 to 64 as they drift back and up, while see_through falls from 0.8 to
        // 0.32.
        d.place = ship.level;
        for (int i = 0; i < 4; ++i) {
            const Point top = on_board(x + 8 - i * 1.6, y - 17 - i * 2.6);
            d.circle(top, 34 + i * 10, mix(smoke, slate, 0.4)).flat().bare().see_through(0.8 - i * 0.16);
        }
    }
}

// They have been told to go on.
void musicians(Drawing& d, const Ship& ship) {
    for (int i = 0; i < 3; ++i) {
        // Feet go 4 across and 2 down from one player to the next, so the three stay on the
        // sloping deck: 63.4, 65.4 and 67.4.
        const Point foot = on_board(144.5 + i * 4, 63.4 + i * 2);
        const Color coat = i == 1 ? grape : ink;
        d.part();
        d.blob({foot + Point{-22, 0}, foot + Point{-18, -56}, foot + Point{18, -56}, foot + Point{22, 0}},
               coat)
            .depth(5);
        d.part();
        d.circle(foot + Point{0, -74}, 21, skin).depth(4);
        d.box(foot.x - 16, foot.y - 100, foot.x + 16, foot.y - 86, ink, 3).flat();
        for (const double eye : {-7.0, 8.0}) d.circle(foot + Point{eye, -76}, 3, ink).detail();
        d.part();
        // The instrument grows with the player's number, from 12 by 9 to 20 by 15.
        d.ellipse(foot + Point{6, -40}, 12 + i * 4, 9 + i * 3, cocoa, -30).depth(3);
        d.line_to(foot + Point{-20, -56}, foot + Point{30, -26}, 2, cream).detail();
    }
    ship.say(d, "ANY\nREQUESTS?", on_board(144, 51), 24, on_board(145, 57));
}

// The boat hangs level, with its bottom at 70 over the flat piece of deck at 71. Its side is
// painted after the luggage and hides the lower end of the pile.
void lifeboat(Drawing& d, const Ship& ship) {
    d.line_to(on_board(170, 54), on_board(170, 42), 3, bark).flat();
    on_board.box(d, 165, 55.4, 175, 67, shaded(bark, 0.4), 2).flat();
    const Color trunks[] = {cocoa, teal, rose, honey, grape, cocoa, leaf};
    for (int i = 0; i < 7; ++i) {  // his luggage comes first
        // Trunks are 1.6 high but 1.5 apart, so neighbours overlap by 0.1 and no gap shows. The
        // seventh ends at 66.4, behind the boat's rim at 66. The list of colours needs an entry
        // for each turn of this loop.
        const double top = 55.8 + i * 1.5, inset = scatter(i) * 1.4;
        d.part();
        on_board.box(d, 165.2 + inset, top, 174.8 - scatter(i, 1) * 1.2, top + 1.6, trunks[i], 4).depth(5);
        on_board.box(d, 169, top + 0.4, 171, top + 0.8, cream, 1).detail();
    }
    d.part();
    d.polygon(on_board({{164.8, 66}, {175.2, 66}, {175.2, 70}, {165, 70}}), cream, 6).depth(8);
    on_board.box(d, 165, 67, 175, 67.6, red, 0).detail();
    ship.write(d, ship.sister ? "CAPTAIN ONLY" : "LUGGAGE ONLY", on_board(165.7, 68), 14, ink);
}

void bridge(Drawing& d, const Ship& ship) {
    d.part();
    const Shape& house = on_board.box(d, 206, 73, 218, 88, cabin, 3).depth(10);
    on_board.box(d, 206, 73, 218, 74, planks, 0).detail().on(house);
    d.part();
    on_board.box(d, 207, 75.4, 217, 80, sky, 5).flat();
    d.part();  // he looks out for it, behind the ship
    // A point on the lower edge of the window, 79.9 against 80. Coat, head, cap and telescope are
    // all measured from it, so they move together.
    const Point chin = on_board(212.4, 79.9);
    d.blob({chin + Point{-34, 0}, chin + Point{-26, -26}, chin + Point{26, -26}, chin + Point{34, 0}}, ink)
        .flat();
    d.circle(chin + Point{0, -38}, 20, skin).flat();
    d.box(chin.x - 22, chin.y - 66, chin.x + 20, chin.y - 50, cream, 4).flat();
    d.line_to(chin + Point{-8, -40}, chin + Point{-62, -44}, 6, honey).flat();
    ship.say(d, ship.sister ? "WHAT SHIP?" : "WHAT ICEBERG?", on_board(197, 64), 28, on_board(209, 75));
}

// The placement has to be set before a helper draws. Funnels and screw come before the hull, which
// covers the places where they join it; musicians, ice box, lifeboat and bridge come after it and
// stand in front.
void liner(Drawing& d, const Moment& m) {
    const Ship ship(m);
    d.place = ship.level;
    funnels(d, ship);
    d.part();
    for (const double angle : {20.0, 140.0, 260.0})  // its screw, up in the air
        d.ellipse(on_board(64.4, 58) + towards(angle) * 36, 15, 34, honey, -angle).depth(5);
    d.part();
    // Up to x = 206 the upper edge alternates level steps with slopes of 1 in 2. The planks
    // further down repeat these corners, so both have to change together.
    const Shape& side = footing(d,
                                on_board({{66, 34},
                                          {74, 34},
                                          {100, 47},
                                          {104, 47},
                                          {124, 57},
                                          {132, 57},
                                          {160, 71},
                                          {176, 71},
                                          {198, 82},
                                          {206, 82},
                                          {218, 85},
                                          {222, 85},
                                          {230, 89},
                                          {234, 89},
                                          {234, 112},
                                          {156, 112},
                                          {66, 66}}),
                                cabin, 3)
                            .depth(14);
    // The two numbers are depths below a line from 64, 34 to 236, 120, which drops 86 over 172.
    // The band starts and ends 2 beyond the hull, so that it reaches both edges, and on(side) ties
    // it to the hull.
    const auto along = [&](double from, double to, Color color) {  // a band that lists with the ship
        d.polygon(on_board({{64, 34 + from}, {236, 120 + from}, {236, 120 + to}, {64, 34 + to}}), color, 0)
            .detail()
            .on(side);
    };
    along(12, 22, hull);
    along(22, 24, cream);
    along(24, 40, shaded(hull, 0.35));
    for (int i = 0; i < 37; ++i) {
        // Portholes run 5.6 below that same line, in the strip above the first band, which begins
        // at 12. At x = 70 the line is at 37 and the window at 42.6.
        const Point at = on_board(70 + i * 4.4, 42.6 + i * 2.2);
        d.circle(at, 21, smoke).detail().on(side);
        // 7 * i divides by 5 only when i does, so windows 0, 5, 10 and on to 35 are lemon. Faces
        // show at 4, 10, 16, 22, 28 and 34, which makes number 10 both lit and occupied.
        d.circle(at, 15, (i * 7) % 5 ? sky : lemon).detail().on(side);
        if (i % 6 == 4) d.circle(at + Point{0, 5}, 8, skin).detail().on(side);  // somebody is seasick
    }
    for (const auto& [x, y, to] : {std::tuple{66.0, 34.0, 74.0},
                                   {100.0, 47.0, 104.0},
                                   {124.0, 57.0, 132.0},
                                   {160.0, 71.0, 176.0},
                                   {198.0, 82.0, 206.0}})
        on_board.box(d, x, y, to, y + 0.9, planks, 0).detail().on(side);
    for (const auto& [x, y, to] :
         {std::tuple{74.0, 34.0, 100.0}, {104.0, 47.0, 124.0}, {132.0, 57.0, 160.0}, {176.0, 71.0, 198.0}}) {
        // Half the way across is the drop, so each slope ends level with the next step: 34 + 26 /
        // 2 = 47.
        const double low = y + (to - x) / 2;
        d.polygon(on_board({{x, y}, {to, low}, {to, low + 1}, {x, y + 1}}), planks, 0).detail().on(side);
    }
    const std::string_view name = ship.sister ? "S.S. UNSINKABLE II" : "S.S. UNSINKABLE";
    // The sister's longer name starts 10 further back. Both starts lie 14.6 below the sloping
    // line, inside the band from 12 to 22: at x = 88 the line is at 46 and the name at 60.6.
    ship.write(d, name, on_board(ship.sister ? 78 : 88, ship.sister ? 55.6 : 60.6), 92, cream, list);
    // Both places are 2.4 below the edge of the deck, which is at 35 for x = 76 and at 58 for x =
    // 134.
    for (const auto& [x, y] : {std::pair{76.0, 37.4}, {134.0, 60.4}})  // and for who runs along the deck
        ship.write(d, name, on_board(x, y), ship.sister ? 30 : 36, hull, list);
    if (!ship.sister) musicians(d, ship);
    d.part();
    // On either ship the box fits on the level step from 124 to 132, with its bottom on the deck
    // at 57.
    const double ice_box = ship.sister ? 124 : 125;
    on_board.box(d, ice_box, 54, ice_box + 3, 57, frost, 4).depth(6);
    ship.write(d, "ICE", on_board(ice_box + (ship.sister ? 0.1 : 0.3), 54.9), 18, sea);
    lifeboat(d, ship);
    bridge(d, ship);
}

void iceberg(Drawing& d, const Moment& m) {
    constexpr InRoom in{232, 80};
    d.part();
    const Shape& block =
        footing(d, in({{248, 105}, {260, 99}, {282, 99}, {282, 114}, {244, 114}}), frost, 4).depth(14);
    // Both ends of a scratch use the same scatter values, so the scratches lie here and there but
    // all run 2 across and 1 up.
    for (int i = 0; i < 14; ++i)
        d.line_to(in(252 + scatter(i) * 28, 100 + scatter(i, 1) * 10),
                  in(254 + scatter(i) * 28, 99 + scatter(i, 1) * 10), 4, cream)
            .detail()
            .on(block);
    d.part();
    footing(d, in({{274, 99.4}, {274, 96}, {277, 96}, {277, 99.4}}), lit(frost), 3).depth(6);
    for (const double x : {264.0, 270.6}) {  // he looks anywhere but at the ship
        d.part();
        d.ellipse(in(x, 102), 26, 22, cream).flat();
        d.circle(in(x + 1 + 0.2 * m.wave(), 101.4), 9, ink).detail();
        // The brows tilt opposite ways, so that their inner ends are the higher ones: the left
        // goes from 100.4 to 99.6, the right from 99.6 to 100.4.
        const double worry = x < 267 ? 1 : -1;
        d.line_to(in(x - 1.6, 100 + worry * 0.4), in(x + 1.6, 100 - worry * 0.4), 4, sea).detail();
    }
    // y grows downward, so a middle at 104 between ends at 104.8 makes the mouth turn down.
    d.stroke(curve({in(265.6, 104.8), in(267.4, 104), in(269, 104.8)}), {4}, ink).detail();
    paint_speech(d, "IT WAS\nLIKE THAT\nWHEN I CAME", in(260, 90.6), 19, in(266, 99.4));
}

void hat(Drawing& d, const Moment&) {
    constexpr InRoom in{40, 3};
    d.part();
    const Shape& crown = in.box(d, 46, 5, 51, 10, straw, 6).depth(7);
    in.box(d, 46, 7.8, 51, 9, red, 0).detail().on(crown);
    d.part();
    in.box(d, 44, 9, 53, 11, straw, 8).depth(6);
    for (int i = 0; i < 7; ++i) d.line_to(in(45 + i * 1.2, 9.4), in(44.6 + i * 1.2, 10.6), 1.6, tan).detail();
    // The inner arc on each side starts 5.4 from the middle at 48.5, clear of the brim, which
    // reaches 4.5.
    for (const double side : {-1.0, 1.0})  // lifted to whoever comes by
        for (int i = 0; i < 2; ++i)
            d.stroke(curve({in(48.5 + side * (5.4 + i), 8.6), in(48.5 + side * (6 + i), 9.8),
                            in(48.5 + side * (5.4 + i), 11)}),
                     {2}, cream)
                .detail();
}

void cloud(Drawing& d, const Moment&) {
    constexpr InRoom in{0, 35};
    d.part();
    in.box(d, -2, 39, 66, 44.2, puff, 4).depth(10);
    for (int i = 0; i < 9; ++i) d.circle(in(3 + i * 7.6, 43), 44 + 14 * scatter(i), puff).depth(9);
    for (const double x : {22.0, 30.0}) {
        d.part();
        d.circle(in(x, 42.4), 13, ink).flat();
        d.circle(in(x + 0.3, 42), 4, cream).detail();
        // x < 25 tells the left eye from the right, so that the cheeks go outwards, to 20 and 32.
        d.ellipse(in(x + (x < 25 ? -2 : 2), 44), 16, 9, rose).detail().see_through(0.6);
    }
    d.stroke(curve({in(24, 43.6), in(26, 45), in(28, 43.6)}), {4}, ink).detail();
}

// It takes whatever comes by at the height of its beak.
void gull(Drawing& d, const Moment& m) {
    d.outline = 1.8;
    // One swing drives both wings: the tips move and the roots stay. With wing at 10 the near tip
    // rises from 22 to 12. The far wing is painted before the body and the near one after it,
    // which puts the bird between them.
    const double wing = 10 * m.wave();
    d.part();
    d.polygon({{40, 36}, {66, 34}, {84, 18 - wing}, {60, 16 - wing * 0.6}}, steel, 5).depth(3);
    d.part();
    d.ellipse({50, 46}, 30, 15, cream).depth(7);
    d.polygon({{78, 38}, {90, 34}, {90, 46}, {78, 48}}, steel, 3).flat();
    d.part();
    d.circle({24, 36}, 15, cream).depth(5);
    d.polygon({{14, 34}, {14, 46}, {4, 46}}, orange, 2).flat();
    d.circle({21, 32}, 5, lemon).detail();
    d.circle({20, 32}, 2.6, ink).detail();
    d.line_to({14, 24}, {28, 28}, 3, ink).detail();
    d.part();
    d.polygon({{34, 44}, {62, 44}, {58, 22 - wing}, {30, 18 - wing}}, lit(steel, 0.3), 6).depth(4);
    for (const double x : {50.0, 60.0}) d.line_to({x, 58}, {x + 8, 70}, 3, orange).flat();
}

void gull_says(Drawing& d, const Moment&) { paint_speech(d, "MINE!", {6, 4}, 26, {30, 60}); }

// A key can hold several names with a space between them. Both ships come to liner, and the Ship
// tells them apart by asking for "second".
const Table<Motif> pictures{{"spaceliner_ship spaceliner_second", liner},
                            {"spaceliner_berg", iceberg},
                            {"spaceliner_hat", hat},
                            {"spaceliner_cloud", cloud},
                            {"spaceliner_gull", gull},
                            {"spaceliner_gull_says", gull_says}};

}  // namespace

}  // namespace art

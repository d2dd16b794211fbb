/*
 * Draws the jokes of an underworld, from a jaw to walk on to a family at dinner, one function to a
 * picture. The table at the end pairs a name with the function that draws it. Such a function adds
 * shapes to the Drawing and asks the Moment for the frame, the progress or the word that chooses
 * between variants. Later shapes cover earlier ones, so the order of the calls is part of the
 * picture. Whatever moves d.place must put it back, because it stays in force for everything drawn
 * afterwards.
 */
#include <array>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What the dead keep to themselves: a jaw with gaps, a fingerprint, and a family dinner
namespace art {

namespace {

using half::InRoom;

// The diner's head and hand share bone with the teeth of the jaw, so a new shade changes both
// pictures.
constexpr Color bone = rgb(236, 228, 200), gum = rgb(206, 104, 118), suit = rgb(52, 46, 66);

void jaw(Drawing& d, const Moment&) {
    constexpr InRoom in{3, 24};
    // The first span names its type, from which the loop takes the type of the second. The jaw's
    // gap is what lies between them, from 18 to 26.
    for (const auto& [left, right] : {std::pair{3.0, 18.0}, {26.0, 59.0}}) {
        d.part();
        in.box(d, left, 28, right, 36, gum, 3).fade(shaded(gum, 0.4)).depth(6);
        // Rounding down makes a tooth at least 4 wide, and the division after it spreads the rest
        // evenly. The span from 3 to 18 gets 3 teeth of 5, the one from 26 to 59 gets 8 of 4.125.
        // A span needs a width of 4 to get any tooth.
        const int teeth = int((right - left) / 4);
        const double wide = (right - left) / teeth;
        for (int i = 0; i < teeth; ++i) {
            d.part();
            // Teeth come after the gum and reach down into it, to 30 and 29.2 by turns, while the
            // gum begins at 28.
            in.box(d, left + i * wide, 24, left + (i + 1) * wide, 30 - 0.8 * (i % 2), bone, 9).depth(7);
        }
    }
}

// How one travels here, and how one travels upwards
void instructions(Drawing& d, const Moment& m) {
    // One function serves two signs: a single panel for the way up, or three side by side. Panels
    // are 108 wide and 114 apart, which leaves a gap of 6.
    const bool upwards = m.says("upwards");
    constexpr std::array steps{"THROW", "DIE", "WAKE UP"};
    for (int i = 0; i < (upwards ? 1 : 3); ++i) {
        const double left = 3 + i * 114.0;
        const Point middle{left + 54, 66};
        d.part();
        const Shape& panel = d.box(left, 3, left + 108, 123, cream, 5).depth(4);
        paint_centred(d, upwards ? "THROW UP" : steps[i], {middle.x, 98}, upwards ? 15 : 17, brick);
        // Its points count from the middle of the stone's foot, so that it turns about the spot it
        // stands on. The old placement is put back at the end, or the hero and the next panel
        // would lean with it.
        const auto stone = [&](Point foot, double leans) {
            const Placement before = d.place;
            d.place = d.place.at(foot).turned(leans);
            d.blob({{-13, 0}, {-13, -26}, {0, -38}, {13, -26}, {13, 0}}, slate).flat().on(panel);
            d.line_to({0, -28}, {0, -10}, 2, smoke).detail();
            d.line_to({-6, -22}, {6, -22}, 2, smoke).detail();
            d.place = before;
        };
        const auto hero = [&](Point foot) {
            d.box(foot.x - 8, foot.y - 26, foot.x + 8, foot.y, red, 5).flat();
            d.circle(foot - Point{0, 34}, 11, skin).flat();
            for (const double side : {-4.0, 4.0}) d.circle(foot + Point{side, -35}, 1.8, ink).detail();
        };
        if (upwards) {
            // The stone hovers just above the head: the hero's feet are at 66 + 24 = 90, the top
            // of his head at 90 - 34 - 11 = 45, and the stone's foot at 44.
            hero(middle + Point{0, 24});
            stone(middle + Point{0, -22}, 0);
        } else if (i == 0) {
            hero(middle + Point{-28, 22});
            stone(middle + Point{24, -2}, 30);
        } else if (i == 1) {
            d.blob({{middle.x - 17, 82},
                    {middle.x - 16, 40},
                    {middle.x, 22},
                    {middle.x + 16, 40},
                    {middle.x + 17, 82},
                    {middle.x, 74}},
                   ice)
                .flat();
            for (const double side : {-6.0, 6.0}) d.circle({middle.x + side, 44}, 3, ink).detail();
            d.ellipse({middle.x, 58}, 4, 6, ink).detail();
        } else {
            stone(middle + Point{-22, 22}, 0);
            hero(middle + Point{14, 22});
        }
    }
}

// The text begins at a fixed spot, while the last point is measured from the far corner and so
// moves with the size of the picture.
void polite_words(Drawing& d, const Moment& m, const char* words) {
    paint_speech(d, words, {8, 6}, 21, {m.width - 40, m.height - 6});
}

void farewell(Drawing& d, const Moment& m) { polite_words(d, m, "SEE YOU SOON"); }

// The second undertaker looks for a gravestone on his side.
void question(Drawing& d, const Moment& m) { polite_words(d, m, m.frame ? "GOING UP?" : "NO GRAVE?"); }

// Points on a circle from one angle to the other, in steps of 4 degrees. The last angle is met
// only if the span divides by 4: 29 to 331 stops at 329, while -170 to 170 ends exactly. If from
// is larger than to, there are no points.
std::vector<Point> arc(Point middle, double radius, double from, double to) {
    std::vector<Point> points;
    for (double angle = from; angle <= to; angle += 4) points.push_back(middle + towards(angle) * radius);
    return points;
}

// Ridges between the lines that one flies
void fingerprint(Drawing& d, const Moment&) {
    constexpr double cell = half::cell;
    const Point middle = half::at(31, 26.5);
    struct Ridge {
        double radius, from, to;
    };
    // The openings lie on opposite sides by turns: 58 degrees around 0, then 20 around 180, then
    // 34 around 0. Radii are in cells, and with ridges 2.65 wide the ways between them are 4.95
    // and 4.55 cells.
    for (const auto& [radius, from, to] :
         {Ridge{25.2, 29, 331}, Ridge{17.6, -170, 170}, Ridge{10.4, 17, 343}}) {
        d.part();
        d.stroke(arc(middle, radius * cell, from, to), {2.65 * cell}, shaded(tan, 0.45)).flat();  // ink
        // The narrower stroke over the wider one leaves a dark rim of (2.65 - 1.9) / 2 = 0.375
        // cells on both sides.
        d.stroke(arc(middle, radius * cell, from, to), {1.9 * cell}, tan).depth(7);
        // The outer two lines still fit on the tan, which reaches 0.95 to either side. They stop 3
        // degrees short at both ends, to stay clear of the rim there.
        for (const double line : {-0.9, 0.0, 0.9})
            d.stroke(arc(middle, (radius + line) * cell, from + 3, to - 3), {2.6}, shaded(tan, 0.35))
                .detail();
    }
}

// Nobody is above suspicion until the lines end.
void verdict(Drawing& d, const Moment& m) {
    d.box(3, 3, m.width - 3, m.height - 4, cream, 6).depth(4);
    // The frame picks the line without a check, so it has to be from 0 to 4. A new line here needs
    // a frame of its own.
    constexpr std::array says{"WHO DID IT?", "THE COOK?", "THE BUTLER?", "THE CAT?", "INNOCENT"};
    paint_centred(d, says[m.frame], {m.width / 2, 18}, 24, brick);
}

// Who sits in a bowl is out of his sight.
void table(Drawing& d, const Moment&) {
    constexpr InRoom in{2, 10};
    constexpr double bowls[] = {30, 48, 64};
    // Where the next piece of cloth begins. The lambda below reads it by reference, so the loop
    // moves it on past a bowl after laying the piece before that bowl.
    double from = 2;
    const auto cloth = [&](double to) {
        d.part();
        const Shape& piece = in.box(d, from, 20, to, 24, cream, 2).depth(4);
        // Squares are counted from the room's zero and not from the piece's edge, so the pattern
        // goes on unbroken behind the bowls. For a piece from 36.6 the first square starts at 36,
        // and on(piece) ties it to the cloth.
        for (int x = int(from) / 2; x * 2 < to; ++x)
            for (int y = 0; y < 2; ++y)
                if ((x + y) % 2)
                    in.box(d, x * 2, 20 + y * 2, x * 2 + 2, 22 + y * 2, red, 0).detail().on(piece);
    };
    // A gap is 7.2 wide and a bowl 7, from left - 0.5 to left + 6.5. The pieces run from 2 to
    // 29.4, 36.6 to 47.4, 54.6 to 63.4 and 70.6 to 96.
    for (const double left : bowls) {
        cloth(left - 0.6);
        from = left + 6.6;
    }
    cloth(96);
    for (const double left : bowls) {
        d.part();
        d.stroke({in(left - 0.5, 20.2), in(left - 0.4, 22.4), in(left + 0.6, 23.6), in(left + 5.4, 23.6),
                  in(left + 6.4, 22.4), in(left + 6.5, 20.2)},
                 {9}, smoke)
            .depth(4);
        d.line_to(in(left, 23), in(left + 6, 23), 4, orange).flat();
    }
}

// His arm, and what he has drawn
void draws(Drawing& d, const Moment& m, Color sleeve) {
    // All points count from the collar, so this has to be called while the diner's placement
    // holds. The hand rises from (-70, 120) to (-88, 2) as progress goes from 0 to 1, and the
    // tool's tip keeps its distance to it.
    const Point hand = blend({-70, 120}, {-88, 2}, m.progress), tip = hand - Point{6, 58};
    d.part();
    d.stroke({{-52, 40}, blend({-52, 40}, hand, 0.6) + Point{-6, 12}, hand}, {13, 12, 9}, sleeve);
    d.part();
    d.line_to(hand + Point{2, 14}, tip, m.says("pencil") ? 6 : 4, m.says("pencil") ? honey : smoke);
    if (m.says("pencil"))
        d.polygon({tip + Point{-7, 2}, tip + Point{7, 0}, tip - Point{2, 16}}, ink, 1).flat();
    else if (m.says("fork"))
        for (const double prong : {-10.0, 0.0, 10.0})
            d.stroke({tip + Point{0, 6}, tip + Point{prong, 0}, tip + Point{prong, -22}}, {3}, smoke);
    else
        d.ellipse(tip - Point{0, 12}, 13, 19, smoke).depth(5);
    // The hand comes last, to close over the handle, whose end sticks out a little below it.
    d.part();
    d.circle(hand, 12, bone).depth(4);
}

// The family sleeps until one comes near, and draws: a spoon, a fork, and then who came.
void diner(Drawing& d, const Moment& m) {
    const bool elder = m.says("pencil"), awake = m.frame > 0;
    const Color color = elder ? suit : m.says("fork") ? brick : slate;
    const Point collar{300, 150};
    const Placement before = d.place;
    // The collar is the zero point of the figure, so the smaller ones shrink towards it and it
    // stays at (300, 150).
    d.place = d.place.at(collar).scaled(elder ? 1 : 0.8);
    d.part();
    d.blob({{-60, 130}, {-56, 20}, {-20, 0}, {20, 0}, {56, 20}, {60, 130}}, color).depth(12);
    d.polygon({{-14, 2}, {14, 2}, {0, 50}}, cream, 2).flat();
    d.part();
    d.ellipse({0, -38}, 34, 36, bone).depth(8);
    d.box(-18, -12, 18, 4, bone, 5).depth(3);
    for (double x = -12; x < 14; x += 8) d.line_to({x, -8}, {x, 3}, 1.2, ink).detail();
    // Asleep, an eye is just a bent line. Awake, both red pupils sit 4 to the left, on the side
    // where the arm comes up.
    for (const double side : {-13.0, 13.0}) {
        if (!awake) {
            paint_bend(d, {side, -38}, 9, 5, 3);
            continue;
        }
        d.ellipse({side, -38}, 10, 12, ink).flat();
        d.circle({side - 4, -37}, 4, red).detail();
    }
    d.part();
    d.box(-46, -66, 46, -58, shaded(color, 0.3), 4).flat();
    d.box(-28, -92, 28, -62, color, 9).depth(6);
    d.box(-28, -70, 28, -63, red, 0).detail();
    if (awake) draws(d, m, color);
    // The words are placed in the picture's own coordinates, so the collar's placement and scale
    // must be gone before they are painted.
    d.place = before;
    // Nothing is said until the arm is all the way up.
    if (m.progress < 1) return;
    const std::string_view says = elder ? "I DREW YOU!" : "DRAW!";
    // Taking off the width of the text makes both sentences end at 190. The size 20 has to be the
    // same in both calls for that.
    paint_speech(d, says, {190 - text_width(says, 20), 84}, 20, {262, 134});
}

// By his hand, and with a target: whoever wants to leave shoots himself.
void portrait(Drawing& d, const Moment& m) {
    const Shape& paper = d.box(2, 2, m.width - 2, m.height - 2, cream, 3).depth(4);
    // The figure is mirrored about x = 32, with fixed numbers: only the paper follows the size of
    // the picture.
    for (const double side : {-1.0, 1.0}) {
        d.line_to({32 + side * 8, 138}, {32 + side * 12, 178}, 3, sea).detail();
        d.line_to({32 + side * 10, 92}, {32 + side * 26, 76}, 3, skin).detail();
    }
    d.box(14, 84, 50, 142, teal, 6).detail().on(paper);
    d.circle({32, 54}, 20, skin).detail();
    d.stroke(curve({{10, 50}, {14, 26}, {32, 18}, {50, 26}, {54, 50}}), {7}, red).detail();
    d.circle({32, 14}, 7, red).detail();
    for (const double side : {-7.0, 7.0}) d.circle({32 + side, 52}, 3, ink).detail();
    paint_bend(d, {32, 62}, 8, 5, 2);
    // From the largest to the smallest, or the first would hide the others: radii 17, 12.5, 8 and
    // 3.5, in cream and red by turns.
    for (int ring = 0; ring < 4; ++ring)
        d.circle({32, 112}, 17 - ring * 4.5, ring % 2 ? red : cream).detail();
}

// It squeaks. So does he.
void ball(Drawing& d, const Moment& m) {
    const Shape& rubber = d.box(1, 1, m.width - 1, m.height - 1, red, 11).depth(9);
    d.stroke(curve({{0, 24}, {32, 36}, {64, 20}}), {5}, lemon).detail().on(rubber);
    for (const double x : {20.0, 44.0}) d.circle({x, 50}, 4, ink).detail();
}

// What it says in a box without a treasure
void box_says(Drawing& d, const Moment& m) {
    // Any frame but 1 says NOT.
    paint_centred(d, m.frame == 1 ? "NOR" : "NOT", {m.width / 2, 18}, 22, cream);
    paint_centred(d, "HERE", {m.width / 2, 52}, 22, cream);
}

void box(Drawing& d, const Moment& m) {
    d.box(3, 18, m.width - 3, m.height - 2, orchid, 4).depth(8);
    d.part();
    // The lid overlaps the body by 10, from 18 to 28, and hides its upper edge.
    d.box(1, 8, m.width - 1, 28, grape, 4).depth(4);
    paint_centred(d, "?", {m.width / 2, 38}, 42, lemon);
}

// The functions have to stand above this table, which takes them by name. No entry gives a size
// here, unlike in the tables of other levels.
const Table<Motif> pictures{{"cerberus_ball", ball},
                            {"spr_scrapyardbox", box},
                            {"spr_scrapyardbox_says", box_says},
                            {"deadmans_jaw", jaw},
                            {"deadmans_instructions", instructions},
                            {"deadmans_farewell", farewell},
                            {"deadmans_question", question},
                            {"spr_fingerprint", fingerprint},
                            {"spr_fingerprint_verdict", verdict},
                            {"godfather_table", table},
                            {"godfather_draws", diner},
                            {"godfather_portrait", portrait}};

}  // namespace

}  // namespace art

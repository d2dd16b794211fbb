// What names the places of the town behind the fair: everything there is hot, cold or wet.

#include "game/stand_ins/art/motif.h"

namespace art {

namespace {

// A tag over a tag over a tag, and a slice that smokes
void mural(Drawing& d, const Moment&) {
    // The outline is a setting of the drawing for the shapes that follow: the two washes of paint
    // have none, and it must be set again before the letters.
    d.outline = 0;
    d.blob({{20, 70},
            {120, 30},
            {260, 44},
            {400, 22},
            {494, 80},
            {480, 170},
            {330, 206},
            {170, 190},
            {40, 200}},
           teal)
        .detail()
        .see_through(0.55);
    d.blob({{60, 110}, {160, 60}, {300, 84}, {440, 60}, {450, 150}, {260, 184}, {90, 176}}, orchid)
        .detail()
        .see_through(0.6);
    d.outline = 2.2;
    constexpr Color letters[] = {honey, rose, lemon, sky};
    const std::vector<Point> shapes[] = {{{0, 90}, {6, 0}, {50, 10}, {46, 46}, {12, 52}},
                                         {{0, 2}, {12, 90}, {30, 44}, {48, 92}, {60, 0}},
                                         {{54, 4}, {4, 10}, {8, 46}, {48, 52}, {46, 88}, {0, 84}},
                                         {{6, 92}, {8, 0}, {56, 30}, {10, 50}, {60, 92}}};
    // Each letter is defined near its own origin and then moved: 74 further right per letter, with
    // the odd ones 12 lower. The origins are (70, 70), (144, 82), (218, 70) and (292, 82).
    for (int i = 0; i < 4; ++i) {
        std::vector<Point> line;
        for (const Point& point : shapes[i]) line.push_back(point + Point{70.0 + i * 74, 70.0 + i % 2 * 12});
        d.part();
        d.stroke(line, {10}, letters[i]).depth(5);
    }
    d.part();
    d.polygon({{384, 76}, {470, 92}, {414, 184}}, honey, 6).depth(5);
    d.line_to({382, 74}, {474, 92}, 8, tan);
    for (Point slice : {Point{412, 104}, Point{440, 112}}) d.circle(slice, 8, red).flat();
    d.line_to({418, 140}, {448, 148}, 3, cream);
    // The drips get longer to the right: they end at 205.5, 212.5 and 216.5.
    for (const double x : {110.0, 250.0, 330.0}) d.line_to({x, 176}, {x, 200 + x / 20}, 2, honey).detail();
}

void cafe_front(Drawing& d, const Moment& m) {
    d.box(20, 80, 396, 352, mix(bark, brick, 0.3), 3).depth(8);
    d.part();
    d.box(46, 196, 262, 316, night, 3);
    const Shape& window = d.box(54, 204, 254, 308, mix(honey, rust, 0.35)).flat();
    for (const double x : {90.0, 160.0, 226.0}) {  // who sits there has sat there yesterday
        d.circle({x, 262}, 14, shaded(rust, 0.6)).detail().on(window);
        d.ellipse({x, 306}, 24, 32, shaded(rust, 0.6)).detail().on(window);
    }
    d.part();
    d.box(292, 200, 366, 352, teal, 3).depth(5);
    d.box(304, 214, 354, 276, mix(honey, rust, 0.2), 2).flat();
    // The strips of the awning are set 41 apart and are 41 wide at the hem, so they touch there;
    // at the top they are only 38 wide and leave gaps of 3. With nine strips, both ends are red.
    for (int i = 0; i < 9; ++i) {
        d.part();
        const double x = 26 + i * 41;
        d.polygon({{x + 6, 150}, {x + 44, 150}, {x + 41, 186}, {x, 186}}, i % 2 ? cream : red, 2).depth(4);
    }
    d.part();
    // The sign dims in frame 2 alone, while the steam below changes colour with every frame, so
    // the flicker stands out from the regular rhythm.
    const Color neon = m.frame == 2 ? shaded(rose, 0.45) : rose;
    d.stroke({{168, 56}, {176, 110}, {232, 110}, {240, 56}, {168, 56}}, {4}, neon).flat();
    d.stroke(curve({{240, 66}, {264, 70}, {260, 94}, {234, 96}}), {4}, neon).flat();
    for (const double x : {188.0, 206.0, 224.0})
        d.stroke(curve({{x, 44}, {x + 6, 32}, {x - 4, 20}, {x + 2, 8}}), {2.4}, m.frame % 2 ? ice : sky)
            .flat();
}

void coffee_machine(Drawing& d, const Moment& m) {
    const Color copper = mix(rust, honey, 0.3);
    for (const double side : {-1.0, 1.0})
        for (int i = 0; i < 3; ++i) {
            // Three puffs share one path, a third of a beat apart; fmod brings a finished one back
            // to the start, as 0.5 + 2/3 becomes about 0.17. While rise goes from 0 to 1 the puff
            // climbs 66, drifts outwards and grows, and its see_through value falls to 0, which
            // hides the jump back.
            const double rise = std::fmod(m.beat + i / 3.0, 1.0);
            d.circle({144 + side * (66 + rise * 14), 74 - rise * 66}, 8 + rise * 10, smoke)
                .detail()
                .see_through(0.5 * (1 - rise));
        }
    d.part();
    d.blob({{62, 92}, {144, 58}, {226, 92}, {238, 180}, {218, 238}, {70, 238}, {50, 180}}, copper).depth(10);
    for (const double y : {112.0, 204.0}) d.line_to({54, y}, {234, y}, 4, honey).detail();
    d.part();
    d.polygon({{120, 62}, {144, 14}, {168, 62}}, honey, 4).depth(4);
    d.circle({144, 14}, 9, red);
    d.part();
    d.circle({144, 156}, 30, cream).depth(3);
    // The needle swings around 150 degrees, by 40 for a wave of 1.
    d.line_to({144, 156}, Point{144, 156} + towards(150 + 40 * m.wave()) * 22, 2.4, red).detail();
    // Spout and cup are placed from the same x, so they move together. The cups end at y 300,
    // exactly where the tray begins.
    for (const double x : {84.0, 204.0}) {
        d.part();
        d.stroke({{x, 214}, {x, 248}, {x + 8, 256}}, {6}, steel);
        d.blob({{x - 16, 272}, {x + 20, 272}, {x + 14, 300}, {x - 10, 300}}, cream).depth(3);
    }
    d.part();
    d.box(26, 300, 262, 320, bark, 3).depth(4);
}

void cog(Drawing& d, Point at, double size, int teeth, double turned, Color color) {
    d.part();
    std::vector<Point> rim;
    // A tooth is four rim points: share is an offset in tooth widths, out a part of the full
    // radius. With 12 teeth the first has its foot at -9.6 and 9.6 degrees and its top from -6 to
    // 6, before turned is added. The angles must keep rising from point to point, or the outline
    // would cross itself.
    for (int i = 0; i < teeth; ++i)
        for (const auto& [share, out] : {std::pair{-0.32, 0.84}, {-0.2, 1.0}, {0.2, 1.0}, {0.32, 0.84}})
            rim.push_back(at + towards((i + share) * 360 / teeth + turned) * (size * out));
    d.polygon(rim, color, 2).depth(7);
    d.circle(at, size * 0.5, shaded(color)).flat();
    d.circle(at, size * 0.2, honey).depth(3);
}

// The small cogs turn against the big one, and the speeds fit the teeth: 360 / 12 = 30 and 360 / 8
// = 45 degrees, so every cog moves on by one tooth per beat. They stay in step that way, and the
// picture after a whole beat equals the first. A new number of teeth needs a new speed; 22 and 8
// only set where the small ones start.
void big_cogs(Drawing& d, const Moment& m) {
    cog(d, {132, 190}, 120, 12, m.beat * 30, mix(slate, rust, 0.2));
    cog(d, {292, 100}, 76, 8, 22 - m.beat * 45, mix(steel, slate, 0.4));
    cog(d, {306, 250}, 66, 8, 8 - m.beat * 45, mix(slate, teal, 0.3));
}

void factory_front(Drawing& d, const Moment& m) {
    const Color wall = mix(slate, brick, 0.45);
    for (const auto& [x, top] : {std::pair{70.0, 70.0}, {140.0, 40.0}}) {
        for (int i = 0; i < 3; ++i) {
            // The share of x puts the chimneys out of step: 70 adds 0.14 and 140 adds 0.28, so
            // their puffs do not rise in pairs.
            const double rise = std::fmod(m.beat + i / 3.0 + x / 500, 1.0);
            d.circle({x + rise * 40, top - rise * 60}, 12 + rise * 12, steel)
                .detail()
                .see_through(0.6 * (1 - rise));
        }
        d.part();
        d.polygon({{x - 18, top}, {x + 18, top}, {x + 24, 200}, {x - 24, 200}}, wall).depth(6);
        d.box(x - 21, top - 4, x + 21, top + 12, red, 2).depth(3);
    }
    d.part();
    // The hall with its jagged roof comes after the chimneys because it has to cover their feet,
    // which reach down to y 200.
    d.polygon({{20, 384},
               {20, 180},
               {120, 130},
               {120, 180},
               {220, 130},
               {220, 180},
               {320, 130},
               {320, 180},
               {460, 180},
               {460, 384}},
              wall)
        .depth(9);
    for (const double x : {48.0, 116.0, 360.0, 414.0}) {
        d.part();
        // The remainder of x decides when a window brightens: 48, 116 and 360 leave 0 and light up
        // together, 414 leaves 2 and follows two frames later.
        d.box(x, 214, x + 34, 262, m.frame % 4 == int(x) % 4 ? lemon : honey, 2).flat();
        d.line_to({x + 17, 214}, {x + 17, 262}, 1.6, bark).detail();
    }
    d.part();
    d.polygon({{168, 384}, {168, 250}, {240, 216}, {312, 250}, {312, 384}}, night, 4).depth(4);
}

void washing_line(Drawing& d, const Moment& m) {
    d.stroke(curve({{0, 8}, {224, 26}, {448, 8}}), {2.2}, tan);
    // The cloth is taken by value because its points are moved in place before they are handed on.
    const auto hang = [&](double x, std::vector<Point> cloth, Color color) {
        // The position on the line shifts the phase, so the pieces do not swing in unison.
        const double sway = 3 * m.wave(1, x / 200);
        // The sway grows with the distance from the line: a point at y 0 stays under its peg, one
        // at 60 gets the full sway and a hem at 76 somewhat more.
        for (Point& point : cloth) point = point + Point{x + sway * point.y / 60, 20};
        d.part();
        d.polygon(std::move(cloth), color, 4).depth(5);
        for (const double peg : {6.0, 34.0}) d.line_to({x + peg, 14}, {x + peg, 28}, 2, honey).flat();
    };
    hang(30, {{0, 0}, {44, 0}, {44, 18}, {34, 18}, {34, 62}, {10, 62}, {10, 18}, {0, 18}}, rose);
    hang(106, {{4, 0}, {38, 0}, {44, 76}, {25, 76}, {21, 24}, {17, 76}, {-2, 76}}, sea);
    hang(186, {{0, 0}, {72, 0}, {72, 54}, {0, 54}}, cream);
    hang(290, {{8, 0}, {30, 0}, {30, 44}, {46, 56}, {40, 66}, {8, 58}}, lemon);
    hang(366, {{2, 0}, {42, 0}, {30, 30}, {14, 30}}, red);
}

// One coin, one look
void coin_scope(Drawing& d, const Moment&) {
    d.line_to({48, 70}, {48, 150}, 7, steel).depth(3);
    d.box(24, 148, 72, 160, slate, 3);
    d.part();
    // Post and foot are drawn before this, in picture coordinates. What follows is measured from
    // the head's centre at (48, 48) and tilted with it, so the order cannot be swapped.
    d.place = d.place.at({48, 48}).turned(-10);
    d.box(-26, -20, 24, 20, teal, 10).depth(5);
    for (const double y : {-9.0, 9.0}) d.circle({26, y}, 10, slate).depth(2);
    for (const double y : {-9.0, 9.0}) d.circle({28, y}, 6, ice).detail();
    d.box(-12, 22, 4, 30, honey, 1).flat();
}

// Made of crust. The last king ate the armrests.
void pizza_throne(Drawing& d, const Moment&) {
    d.polygon({{44, 40}, {244, 40}, {222, 250}, {66, 250}}, honey, 18).depth(8);
    d.stroke(curve({{36, 50}, {90, 20}, {144, 34}, {198, 20}, {252, 50}}), {18}, tan).depth(6);
    for (Point slice : {Point{100, 94}, Point{176, 86}, Point{138, 148}, Point{100, 196}, Point{184, 186}})
        d.circle(slice, 16, red).depth(4);
    d.part();
    // The seat comes after the back and covers its lower edge at y 250.
    d.box(50, 214, 238, 266, brick, 12).depth(6);
    for (const double x : {44.0, 244.0}) {
        d.part();
        // The uneven upper points, from 176 to 190, are the bitten edge.
        d.blob({{x - 20, 186}, {x - 4, 176}, {x + 4, 190}, {x + 18, 182}, {x + 20, 300}, {x - 20, 300}}, tan)
            .depth(6);
    }
    d.part();
    d.box(14, 292, 274, 320, grape, 4).depth(5);
    d.part();
    d.polygon({{106, 34}, {100, 10}, {122, 22}, {144, 5}, {166, 22}, {188, 10}, {182, 34}}, lemon, 1)
        .depth(3);
}

void frozen_dinner(Drawing& d, const Moment&) {
    const Shape& block = d.box(8, 24, 280, 192, sky, 16).fade(ice).depth(8).see_through(0.92);
    d.part();
    d.ellipse({144, 132}, 104, 26, cream).flat().see_through(0.8).on(block);
    d.blob({{84, 124}, {100, 82}, {152, 70}, {204, 90}, {214, 126}, {150, 138}}, tan)
        .flat()
        .see_through(0.8)
        .on(block);
    // The test against the middle, 144, sends each leg outwards: the left one ends at x 64 with
    // its knob at 60, the right one at 234 with its knob at 238.
    for (const double x : {90.0, 208.0}) {
        d.line_to({x, 112}, {x + (x < 144 ? -26 : 26), 84}, 7, tan).flat().see_through(0.8).on(block);
        d.circle({x + (x < 144 ? -30 : 30), 80}, 8, cream).flat().see_through(0.8).on(block);
    }
    d.polygon({{30, 130}, {92, 30}, {120, 30}, {44, 160}}, cream).detail().see_through(0.55).on(block);
    d.part();
    // Eight patches of frost, each 34 wide, join without gaps from x 10 to 282. The remainder by
    // 13 varies their peaks without chance: x 10, 44 and 78 give y 20, 15 and 10, the same in
    // every frame.
    for (double x = 10; x < 270; x += 34)
        d.blob({{x, 26}, {x + 16, 10 + std::fmod(x, 13)}, {x + 34, 26}, {x + 18, 40}}, smoke).flat();
}

const Table<Motif> pictures{
    {"spr_mural", mural, 512, 224},
    {"spr_cafefront", cafe_front, 416, 352},
    {"spr_coffeemachine", coffee_machine, 288, 320},
    {"spr_bigcogs", big_cogs, 384, 320},
    {"spr_factoryfront", factory_front, 480, 384},
    {"spr_washingline", washing_line, 448, 128},
    {"spr_coinscope", coin_scope, 96, 160},
    {"spr_pizzathrone", pizza_throne, 288, 320},
    {"spr_frozendinner", frozen_dinner, 288, 192},
};

}  // namespace

}  // namespace art

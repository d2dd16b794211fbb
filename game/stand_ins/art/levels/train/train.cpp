/*
 * Paints the train, what stands beside and inside it, the house it drives through, and the land
 * behind it. Pictures with a Moment are called through the tables, which join names to functions;
 * bogie(), roof(), wallpaper(), family_portrait() and the like are shared pieces that others call.
 * Things are laid over one another in the order of the calls, so that order matters throughout.
 * Movement comes from the Moment's beat, wave and frame, while scatter() gives irregular values
 * that depend on its numbers alone. compartments() serves both as a skyline and as part of
 * berths().
 */
#include <algorithm>
#include <cmath>

#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"
#include "game/stand_ins/art/skyline.h"

// A night express, its passengers, and the house that it drives through
namespace art {

namespace {

constexpr Color livery = rgb(188, 66, 48), lamplight = rgb(255, 216, 128), velvet = rgb(150, 44, 62),
                walnut = rgb(112, 66, 48), midnight = rgb(48, 56, 104);

// Wagons. One stands on their roofs, so nothing sticks out of them.

void bogie(Drawing& d, double x, double rail) {
    d.part();
    d.box(x - 50, rail - 46, x + 50, rail - 30, slate, 4);
    for (const double side : {-28.0, 28.0}) {
        d.part();
        d.circle({x + side, rail - 21}, 20, steel).depth(5);
        d.circle({x + side, rail - 21}, 7, slate).detail();
    }
}

// `y` lies at the hat, not at the head. With wagons() passing 62 the shoulders reach down to 62 +
// 34 + 18 = 114, past the window's edge at 108, and on(window) cuts them off there. `who` may be
// any number from 0 up, since it is taken modulo the four hats.
void passenger(Drawing& d, const Shape& window, double x, double y, int who) {
    const Color hats[] = {ink, velvet, moss, grape};
    d.ellipse({x, y + 34}, 20, 18, shaded(lamplight, 0.55)).detail().on(window);
    d.circle({x, y + 14}, 10, shaded(lamplight, 0.45)).detail().on(window);
    d.box(x - 12, y - 2, x + 12, y + 8, shaded(hats[who % 4], 0.2), 3).detail().on(window);
}

void wagons(Drawing& d, const Moment& m) {
    constexpr double usual = 640;
    // The number of coaches is rounded, and they then share the width evenly. A width of 1600
    // gives 2.5 + 0.5 = 3 coaches of about 533. A width of 300 would give 0, and the next line
    // would divide by it, hence the 1.
    const int coaches = std::max(1, int(m.width / usual + 0.5));
    const double length = m.width / coaches, rail = m.height;
    for (int i = 0; i < coaches; ++i) {
        const double left = i * length, right = left + length;
        const Color paint = i % 3 == 1 ? sea : i % 3 == 2 ? moss : livery;
        d.part();
        d.box(left + 8, 20, right - 8, rail - 42, paint, 10).depth(12);
        d.box(left + 12, rail - 84, right - 12, rail - 76, honey).detail();
        int seat = 0;
        // A window must end more than 30 before the coach does. In a coach of 640 they start at
        // 42, 128, 214, 300, 386 and 472; one at 558 would end at 618, beyond the 610 allowed.
        for (double x = left + 42; x + 60 < right - 30; x += 86, ++seat) {
            d.part();
            // No frame goes into this, so a window stays lit or dark throughout. Passengers sit at
            // odd seats alone, and behind lit windows.
            const bool awake = scatter(seat, i) > 0.35;
            const Shape& window = d.box(x, 48, x + 60, 108, awake ? lamplight : midnight, 8).flat();
            if (awake && seat % 2) passenger(d, window, x + 30, 62, seat + i);
        }
        bogie(d, left + 100, rail);
        bogie(d, right - 100, rail);
        d.part();
        // The roof comes last and covers the body's upper edge. It is wider than the body:
        // neighbouring roofs are 2 apart, the bodies 16, so there is hardly a gap to step over.
        d.box(left + 1, 2, right - 1, 28, slate, 8).depth(9);
        d.box(left + 10, 6, right - 10, 10, steel, 2).detail();
    }
}

// It has taken its track along: that is what one runs on.
void head_first(Drawing& d, const Moment& m) {
    constexpr double apart = 48, rail = 12, sleeper = 7;
    // From here on y is counted from the bottom edge upwards, so this must stand before wagons().
    // At a height of 200 the roof from 2 to 28 ends up at 172 to 198, and the wheels point
    // upwards. Letters drawn after this would be mirrored too.
    d.place = d.place.at({0, m.height}).scaled(1, -1);
    wagons(d, m);
    d.part();
    // Written as if the track lay below the wheels; the flip brings it to the top, where the rail
    // fills 4 to 12 and the sleepers 1 to 7.
    d.box(1, m.height - rail, m.width - 1, m.height - 4, steel, 2).depth(3);
    for (double x = apart / 2; x < m.width; x += apart) {
        d.part();
        d.box(x - 14, m.height - sleeper, x + 14, m.height - 1, walnut, 2);
    }
}

// What the other trains carry

void roof(Drawing& d, double left, double right, Color color) {
    // Has the same measures as the roof in wagons(), so a change to the height of one belongs in
    // the other as well. `left` and `right` are the wagon's full bounds; the roof itself stays 1
    // inside them.
    d.part();
    d.box(left + 1, 2, right - 1, 28, color, 8).depth(9);
}

// One passenger, as long as his train
void aquarium(Drawing& d, const Moment& m) {
    constexpr Color water = rgb(82, 158, 186), whale = rgb(58, 82, 130);
    const double w = m.width, rail = m.height, swim = 5 * m.wave();
    const Shape& tank = d.box(8, 20, w - 8, rail - 42, water, 10).fade(shaded(water, 0.35));
    // Some points have a fixed x and others hang on the width, so a longer train stretches the
    // whale between them, and the width has to stay well above 1400 for the outline to keep its
    // order. `swim` moves two points at the tail and, further down, the pupil.
    d.blob({{60, 60 + swim},
            {190, 92},
            {700, 34},
            {1400, 30},
            {w - 90, 66},
            {w - 60, 116},
            {w - 140, 168},
            {1300, 176},
            {600, 160},
            {180, 120},
            {40, 158 + swim},
            {96, 104}},
           whale)
        .depth(14)
        .on(tank);
    d.blob({{w - 76, 126}, {w - 150, 172}, {1300, 182}, {1000, 172}, {1300, 146}}, lit(whale, 0.6))
        .detail()
        .on(tank);
    const Point eye{w - 250, 92};
    d.circle(eye, 24, cream).flat().on(tank);
    d.circle(eye + Point{8, swim}, 11, ink).detail().on(tank);
    d.stroke(curve({{w - 190, 132}, {w - 140, 138}, {w - 78, 118}}, 5), {4}, ink).detail().on(tank);
    for (int i = 0; i < 12; ++i) {
        // Each bubble starts at another point of its way and wraps round at the top. With a
        // scatter of 0.7 and a beat of 0.5, fmod(1.2, 1) leaves 0.2, and the bubble is at 170 - 26
        // = 144.
        const double up = std::fmod(m.beat + scatter(i), 1);
        d.circle({40 + i * 158.0, 170 - up * 130}, 5 + 4 * scatter(i, 2), ice)
            .detail()
            .on(tank)
            .see_through(0.6);
    }
    // The wagons' posts, wheels and roofs come after the whale, so that it is seen as one body
    // behind all three of them.
    for (int i = 0; i < 3; ++i) {
        const double left = w * i / 3, right = w * (i + 1) / 3;
        for (const double x : {left + 8, right - 22}) {
            d.part();
            d.box(x, 20, x + 14, rail - 40, steel, 3).depth(3);
        }
        bogie(d, left + 100, rail);
        bogie(d, right - 100, rail);
        roof(d, left, right, steel);
    }
}

// Their drivers have agreed on what there is for breakfast.
void tankers(Drawing& d, const Moment& m, Color color, Color letters, const char* const (&words)[3]) {
    // The loop, the width and the list of words all count on three tanks; a list of four words
    // would not compile.
    const double length = m.width / 3, rail = m.height;
    for (int i = 0; i < 3; ++i) {
        const double left = i * length, right = left + length;
        d.part();
        d.box(left + 8, 22, right - 8, rail - 40, color, 62).depth(20);
        // The second band is 14 wide like the first and starts 104 before the end, so both keep a
        // distance of 90 from their end of the tank.
        for (const double x : {left + 90, right - 104})
            d.box(x, 24, x + 14, rail - 42, shaded(color, 0.3)).detail();
        paint_centred(d, words[i], {(left + right) / 2, 34}, 36, letters);  // above the clock
        bogie(d, left + 100, rail);
        bogie(d, right - 100, rail);
        roof(d, left, right, shaded(color, 0.45));
    }
}
void coffee(Drawing& d, const Moment& m) {
    tankers(d, m, rgb(150, 98, 66), cream, {"STRONG", "BLACK", "COFFEE"});
}
void milk(Drawing& d, const Moment& m) { tankers(d, m, rgb(222, 224, 236), ink, {"MILK", "OF", "A DROP"}); }
void sugar(Drawing& d, const Moment& m) { tankers(d, m, rgb(232, 156, 176), ink, {"NO", "SUGAR", "THANKS"}); }

// Somebody has left his toys on the track.
void toy_train(Drawing& d, const Moment& m) {
    constexpr Color paints[] = {rgb(222, 84, 74), rgb(240, 190, 78), rgb(88, 170, 112), rgb(80, 134, 200)};
    const double length = m.width / 4, rail = m.height;
    for (int i = 0; i < 4; ++i) {
        const double left = i * length, right = left + length;
        // The coupling is laid before both wagons that it joins. It is 40 long, but each body
        // covers 10 of it, and so 20 remain in the gap. The last wagon has nothing behind it,
        // hence the test.
        if (i < 3) d.line_to({right - 20, rail - 58}, {right + 20, rail - 58}, 6, tan);
        d.part();
        d.box(left + 10, 14, right - 10, rail - 40, paints[i], 16).depth(14);
        d.part();
        d.box(left + 150, 36, right - 150, rail - 56, cream, 12).depth(5);
        // Wagon i gets letter i. Four wagons, four letters and four paints belong together: for a
        // fifth, substr(4, 1) would be empty and paints[4] would lie past the end.
        paint_centred(d, std::string_view("CHOO").substr(std::size_t(i), 1), {(left + right) / 2, 56}, 90,
                      paints[i]);
        for (const double x : {left + 90, right - 90}) {
            d.part();
            d.circle({x, rail - 39}, 38, tan).depth(8);
            d.circle({x, rail - 39}, 9, cocoa).detail();
        }
        roof(d, left, right, shaded(paints[i], 0.2));
    }
}

// Signs: what hangs low is striped, what stands in the way has a lamp.

void stripes(Drawing& d, const Moment&) {
    const Shape& plate = d.box(0, 0, 32, 32, honey).detail();
    // The stripes repeat every 32, as wide as the tile, and lean by 32 over its height. So they
    // carry on from tile to tile, sideways as well as up and down. The one that starts at -32
    // fills the upper left corner.
    for (double x = -32; x < 48; x += 32)
        d.polygon({{x, 32}, {x + 16, 32}, {x + 48, 0}, {x + 32, 0}}, ink).detail().on(plate);
}

void stop_lamp(Drawing& d, const Moment& m) {
    d.box(2, 2, 62, 62, red, 8).depth(8);
    d.box(10, 26, 54, 38, cream, 2).detail();
    d.part();
    // The lamp switches with the sign of the wave and has no shades in between; tunnel() does the
    // same with its own.
    d.circle({32, 32}, 13, m.wave() > 0 ? lemon : brick);
}

// Where a train drives out of the room, seen from the side
void tunnel(Drawing& d, const Moment& m) {
    d.box(0, 0, m.width - 12, m.height, ink).detail().fade(shaded(slate, 0.5));
    // Six stones share the height, whatever it is. Odd ones begin 6 further left, which gives the
    // mouth its toothed edge.
    for (int i = 0; i < 6; ++i)
        d.box(m.width - 30 - 6 * (i % 2), i * m.height / 6, m.width - 2, (i + 1) * m.height / 6,
              i % 2 ? slate : steel, 4)
            .depth(4);
    d.part();
    d.circle({m.width - 52, 44}, 9, m.wave() > 0 ? lemon : brick);
}

// In the way of those trains there stands what goes with them.
void buoy(Drawing& d, const Moment& m) {
    d.box(2, 2, 62, 62, rgb(82, 158, 186), 6).depth(6);
    d.part();
    const Shape& ring = d.circle({32, 32}, 25, cream).depth(5);
    // Each band runs from the middle out to 30, while the ring ends at 25, so on(ring) trims it.
    // The dark disc that follows hides the place where they meet.
    for (int i = 0; i < 4; ++i)
        d.line_to({32, 32}, Point{32, 32} + towards(45 + i * 90) * 30, 7, red).detail().on(ring);
    d.circle({32, 32}, 11, rgb(58, 82, 130)).flat();
    d.circle({34, 30 + 2 * m.wave()}, 4, cream).detail();
}
void toy_block(Drawing& d, const Moment&) {
    d.box(2, 2, 62, 62, tan, 6).depth(8);
    d.box(10, 10, 54, 54, cream, 4).flat();
    paint_centred(d, "A", {32, 16}, 32, rgb(222, 84, 74));
}
void sugar_lump(Drawing& d, const Moment&) {
    d.box(2, 2, 62, 62, rgb(244, 242, 248), 9).depth(10);
    for (int i = 0; i < 9; ++i) d.circle({12 + i * 5.0, 12 + 38 * scatter(i, 7)}, 2, ice).detail();
    for (const double x : {22.0, 40.0}) d.circle({x, 28}, 3.5, ink).detail();
    d.line_to({26, 40}, {37, 40}, 2, ink).detail();
}

void trunk(Drawing& d, const Moment&) {
    d.box(2, 10, 62, 62, tan, 8).depth(8);
    for (const double x : {14.0, 44.0}) d.box(x, 10, x + 7, 62, cocoa).detail();
    d.circle({30, 30}, 7, sky).detail();
    d.box(26, 44, 42, 54, cream, 1).detail();
    d.part();
    d.stroke({{22, 10}, {24, 3}, {40, 3}, {42, 10}}, {2.5}, cocoa);
}

// Ropes over the track, before each low bridge: who feels them ducks
void telltale(Drawing& d, const Moment& m) {
    d.line_to({24, 30}, {24, 416}, 6, slate);
    d.line_to({16, 32}, {184, 32}, 5, slate);
    d.line_to({24, 76}, {70, 34}, 3, slate);
    for (int i = 0; i < 7; ++i) {
        // The second number given to wave() differs from rope to rope, so they swing one after
        // another. A rope's upper end stays on the beam, its middle moves by 0.3 of the sway and
        // its lower end by all of it, and the knot has to use the same value to stay on the rope.
        const double x = 62 + i * 19.0, sway = 7 * m.wave(1, i * 0.08);
        d.part();
        d.stroke(curve({{x, 34}, {x + sway * 0.3, 76}, {x + sway, 112}}, 4), {2.6}, i % 2 ? honey : cream);
        d.circle({x + sway, 114}, 5, red);
    }
}

void mast(Drawing& d, const Moment&) {
    d.line_to({16, 8}, {16, 416}, 7, slate);
    for (double y = 40; y < 416; y += 44) d.line_to({9, y}, {23, y}, 1.5, steel).detail();
}

void wrong_way(Drawing& d, const Moment& m) {
    d.line_to({96, 70}, {96, 190}, 5, slate);
    d.part();
    d.box(6, 8, 186, 80, sea, 8).depth(8);
    const double push = 4 * m.wave();
    // `push` is taken off every x, so the arrow slides to and fro without changing its shape.
    d.polygon({{150 - push, 34},
               {80 - push, 34},
               {80 - push, 20},
               {36 - push, 44},
               {80 - push, 68},
               {80 - push, 54},
               {150 - push, 54}},
              cream)
        .detail();
}

// The station

void station_clock(Drawing& d, const Moment& m) {
    d.line_to({64, 0}, {64, 40}, 4, slate);
    d.part();
    d.circle({64, 84}, 44, walnut).depth(8);
    d.circle({64, 84}, 35, cream).flat();
    for (int i = 0; i < 12; ++i) d.circle(Point{64, 84} + towards(i * 30) * 29, 2, ink).detail();
    // One full turn for each round of the beat, so the last frame leads back into the first. The
    // other hand stands still.
    d.line_to({64, 84}, Point{64, 84} + towards(180 - m.beat * 360) * 27, 2, red).detail();
    d.line_to({64, 84}, {82, 74}, 3, ink).detail();
}

void luggage(Drawing& d, const Moment&) {
    d.line_to({8, 150}, {216, 150}, 5, slate);
    d.line_to({212, 150}, {226, 84}, 4, slate);
    for (const double x : {44.0, 176.0}) d.circle({x, 162}, 13, steel);
    // Case i takes its values from the same place in all five lists, so a new case needs an entry
    // in each of them, and a higher count in the loop. The first three end at top + high = 146,
    // just above the trolley; the other two lie on them and so must come later.
    const Color colors[] = {tan, velvet, teal, honey, moss};
    const double left[] = {16, 92, 150, 34, 104}, top[] = {92, 100, 84, 44, 46},
                 wide[] = {72, 54, 56, 64, 74}, high[] = {54, 46, 62, 46, 36};
    for (int i = 0; i < 5; ++i) {
        d.part();
        d.box(left[i], top[i], left[i] + wide[i], top[i] + high[i], colors[i], 6).depth(6);
        d.box(left[i] + wide[i] / 2 - 8, top[i] + 4, left[i] + wide[i] / 2 + 8, top[i] + 10, cream, 2)
            .detail();
    }
}

void ticket_office(Drawing& d, const Moment&) {
    d.box(6, 24, 250, 250, walnut, 6).depth(12);
    d.part();
    d.box(0, 6, 256, 40, velvet, 4);
    d.part();
    const Shape& window = d.box(44, 70, 212, 160, lamplight, 40).flat();
    d.circle({128, 118}, 22, skin).on(window);  // asleep
    d.box(96, 88, 160, 104, sea, 6).on(window);
    d.line_to({116, 122}, {124, 122}, 1.5, ink).detail();
    d.line_to({134, 122}, {142, 122}, 1.5, ink).detail();
    // His body would reach down to 180, but on(window) cuts it at 160, where the counter begins.
    // The bars come at the very end, since they stand in front of him.
    d.ellipse({128, 160}, 50, 20, sea).on(window);
    d.part();
    d.box(30, 160, 226, 174, tan, 3);
    for (const double x : {84.0, 128.0, 172.0}) d.line_to({x, 70}, {x, 160}, 2, honey).detail();
}

// Who travels

void sleeper(Drawing& d, const Moment& m) {
    const double breath = m.wave();
    d.box(4, 96, 252, 124, walnut, 4).depth(6);
    for (const double x : {12.0, 236.0}) d.box(x, 20, x + 10, 150, walnut, 3);
    d.part();
    d.box(26, 74, 232, 100, cream, 8);
    d.part();
    d.ellipse({58, 66}, 24, 19, skin).depth(5);
    d.line_to({48, 62}, {58, 62}, 1.5, ink).detail();
    d.ellipse({70, 72}, 5 + 2 * breath, 4 + 3 * breath, brick).detail();
    d.polygon({{38, 58}, {30, 30}, {76, 50}}, sea, 5);
    d.circle({30, 28}, 6, cream);
    // Four of the points rise with the breath, the middle one most, while those along the mattress
    // stay put. The blanket swells and doesn't lift off the bed.
    d.part();
    d.blob({{82, 96},
            {92, 62 - 8 * breath},
            {140, 44 - 12 * breath},
            {196, 64 - 6 * breath},
            {232, 80},
            {234, 98}},
           midnight)
        .depth(8);
    for (int k = 0; k < 3; ++k) {
        // Three letters share one path, a third of it apart: at beat 0.5 they are at 0.5, 0.83 and
        // 0.17. On the way a letter rises by 40 and grows from 5 to 12, and its see_through()
        // value falls from 1 to 0 before it starts again at the pillow.
        const double z = std::fmod(m.beat + k / 3.0, 1), x = 84 + z * 50 + k * 4, y = 44 - z * 40,
                     s = 5 + z * 7;
        d.stroke({{x, y}, {x + s, y}, {x, y + s}, {x + s, y + s}}, {1.8}, cream).detail().see_through(1 - z);
    }
}

void snorer(Drawing& d, const Moment& m) {
    // Turns a wave between -1 and 1 into a breath between 0 and 1, so that the belly swells from
    // its resting shape and doesn't sink below it. Its highest point goes from 46 up to 16.
    const double breath = 0.5 + 0.5 * m.wave();
    d.box(0, 168, 330, 192, walnut, 5).depth(7);
    d.part();
    d.blob({{10, 170}, {20, 100 - 20 * breath}, {104, 46 - 30 * breath}, {196, 96 - 12 * breath}, {224, 170}},
           velvet)
        .depth(16);
    for (int i = 0; i < 4; ++i) d.circle({50.0 + i * 40, 120.0 + i % 2 * 24}, 8, lit(velvet, 0.3)).detail();
    d.part();
    d.ellipse({262, 128}, 50, 44, skin).depth(10);
    d.ellipse({292, 112}, 15 + 6 * breath, 13 + 8 * breath, brick).flat();  // the wind comes from there
    d.ellipse({262, 96}, 11, 9, rose).flat();
    for (const double x : {232.0, 250.0}) d.line_to({x, 108}, {x + 10, 112}, 2, ink).detail();
    d.stroke(curve({{246, 92}, {228, 78}, {216, 88}}, 4), {5, 4, 2}, cocoa);
    d.part();
    d.polygon({{214, 140}, {190, 76}, {244, 90}}, sea, 8);
    d.circle({190, 74}, 11, cream);
}

void velvet_seat(Drawing& d, const Moment&) {
    for (const double side : {0.0, 128.0}) {
        d.part();
        d.box(side + 8, 20, side + 120, 104, velvet, 20).depth(8);
        // i % 3 is the column and i / 3 the row. The division has to stay one of whole numbers, or
        // the buttons would slide down in a slant. Button 4 is in column 1 and row 1, at side + 64
        // and 74.
        for (int i = 0; i < 6; ++i)
            d.circle({side + 32 + i % 3 * 32.0, 44 + i / 3 * 30.0}, 3, lit(velvet, 0.4)).detail();
        d.part();
        d.box(side + 2, 96, side + 126, 126, shaded(velvet, 0.15), 10).depth(6);
        d.box(side + 8, 126, side + 120, 142, walnut, 3);
    }
}

void champagne(Drawing& d, const Moment& m) {
    d.box(2, 26, 62, 62, cream, 4).depth(8);
    d.polygon({{6, 28}, {20, 46}, {34, 28}}, smoke).detail();
    d.part();
    d.box(2, 2, 62, 30, steel, 4);
    d.line_to({22, 0}, {22, 12}, 4, moss);
    d.part();
    for (const double x : {42.0, 54.0}) {
        d.polygon({{x - 5, 12}, {x + 5, 12}, {x, 20}}, lemon, 1);
        d.circle({x, 8 - 4 * m.beat}, 1.5, lemon).detail();
    }
}

void ghost_seat(Drawing& d, const Moment& m) {
    d.box(8, 40, 120, 142, shaded(teal, 0.35), 14).depth(8);
    d.stroke({{20, 60}, {40, 84}, {30, 108}}, {2}, ink).detail();
    const double up = 8 * m.wave();
    d.part();
    // The upper points move with `up` and the hem doesn't, so the ghost stretches out of the seat.
    // Eyes and cap take the same `up` to stay with the head.
    d.blob(
         {{42, 110}, {42, 50 + up}, {66, 24 + up}, {92, 50 + up}, {92, 110}, {78, 100}, {66, 112}, {54, 100}},
         mint)
        .see_through(0.75);
    for (const double x : {58.0, 76.0}) d.ellipse({x, 54 + up}, 4, 7, ink).detail();
    d.box(44, 14 + up, 90, 30 + up, midnight, 3);  // the guard
    d.box(38, 28 + up, 96, 34 + up, midnight, 3);
}

// The mail

void pigeonholes(Drawing& d, const Moment&) {
    d.box(4, 4, 252, 188, walnut, 4).depth(8);
    // Four rows of seven. The last hole starts at 212 and 140 and ends at 240 and 176, within the
    // shelf.
    for (int i = 0; i < 28; ++i) {
        const double x = 14 + i % 7 * 33.0, y = 14 + i / 7 * 42.0;
        d.box(x, y, x + 28, y + 36, shaded(walnut, 0.5), 2).detail();
        // The number of letters is cut to a whole one: a scatter of 0.6 gives 2.4 and so 2
        // letters. A hole may stay empty. Their heights depend on the hole and the letter, not on
        // the frame, so the mail keeps still.
        for (int k = 0; k < int(4 * scatter(i)); ++k)
            d.box(x + 3 + k * 6, y + 10 + 8 * scatter(i, k), x + 7 + k * 6, y + 36, k % 2 ? cream : tan)
                .detail();
    }
}

void parcel(Drawing& d, const Moment&) {
    d.box(1, 1, 31, 31, tan, 2).depth(4);
    d.box(13, 1, 18, 31, cocoa).detail();
    d.box(1, 13, 31, 18, cocoa).detail();
    d.box(21, 4, 28, 11, cream).detail();
    d.circle({24.5, 7.5}, 2, red).detail();
}

void safe(Drawing& d, const Moment&) {
    d.box(2, 2, 94, 94, slate, 6).depth(12);
    d.box(14, 14, 80, 80, steel, 4).flat();
    d.part();
    d.circle({47, 47}, 17, honey).depth(4);
    // Three spokes go out to 22, beyond the dial's radius of 17, so their ends serve as handles.
    for (int i = 0; i < 3; ++i) d.line_to({47, 47}, Point{47, 47} + towards(i * 120) * 22, 3, honey);
}

// The fair, the guns, and places to fight in

void shells(Drawing& d, const Moment&) {
    for (int i = 0; i < 5; ++i) {
        const double x = 26 + i * 38.0;
        d.part();
        d.box(x - 14, 56, x + 14, 132, honey, 3).depth(6);
        d.blob({{x - 14, 58}, {x - 9, 26}, {x, 10}, {x + 9, 26}, {x + 14, 58}}, i % 2 ? red : steel);
    }
    d.part();
    // The crate comes after the shells and hides them from 88 downwards, so they seem to stand in
    // it.
    d.box(4, 88, 204, 142, moss, 4).depth(8);
    d.box(80, 104, 128, 124, cream, 2).detail();
    d.circle({104, 114}, 7, ink).detail();
}

void chandelier(Drawing& d, const Moment& m) {
    const double sway = 6 * m.wave();
    // The chain's upper end stays fixed. Everything below adds the same `sway`, which keeps the
    // candles on the arms: the first is at 16 and the last at 176, the two ends of the curve.
    d.line_to({96, 0}, {96 + sway, 60}, 3, honey);
    d.part();
    d.stroke(
        curve({{16 + sway, 64}, {50 + sway, 96}, {96 + sway, 76}, {142 + sway, 96}, {176 + sway, 64}}, 5),
        {5}, honey);
    for (int i = 0; i < 5; ++i) {
        const double x = 16 + i * 40 + sway;
        d.part();
        d.box(x - 4, 40, x + 4, 64, cream, 1);
        d.ellipse({x, 34}, 4, 8 + m.wave(2, i * 0.2), lemon);
    }
}

void laid_table(Drawing& d, const Moment&) {
    d.line_to({96, 60}, {96, 142}, 8, walnut);
    d.part();
    d.polygon({{4, 44}, {188, 44}, {176, 92}, {150, 76}, {122, 94}, {96, 78}, {70, 94}, {42, 76}, {16, 92}},
              cream, 4)
        .depth(6);
    d.part();
    d.ellipse({60, 42}, 30, 7, smoke);
    d.blob({{40, 40}, {50, 22}, {74, 20}, {84, 40}}, tan);  // the roast
    d.line_to({126, 42}, {126, 18}, 5, moss);
    d.circle({152, 34}, 7, red);
}

void slot_machine(Drawing& d, const Moment& m) {
    d.box(10, 20, 108, 190, orchid, 14).depth(12);
    d.part();
    d.box(6, 4, 112, 34, honey, 10);
    d.part();
    const Shape& reels = d.box(22, 56, 96, 100, cream, 4).flat();
    const Color fruit[] = {red, lemon, leaf};
    for (int i = 0; i < 3; ++i) {
        // The reels make 2, 3 and 4 whole turns in a beat, so all of them are back where they
        // began when it ends. At beat 0.5 the middle one has 1.5 + 0.3, of which 0.8 counts, and
        // its fruit is at 56 + 48 - 8 = 96.
        const double y = 56 + std::fmod(m.beat * (2 + i) + i * 0.3, 1) * 60 - 8;
        d.circle({35 + i * 24.0, y}, 9, fruit[i]).detail().on(reels);
        // A second fruit follows one turn of 60 below. When the first jumps from 108 back to 48,
        // this one arrives at 108, so no fruit vanishes at the edge.
        d.circle({35 + i * 24.0, y + 60}, 9, fruit[i]).detail().on(reels);
    }
    d.part();
    d.line_to({110, 110}, {124, 70}, 4, steel);
    d.circle({124, 64}, 9, red);
    d.box(32, 150, 86, 170, ink, 4);
}

void drivers_stand(Drawing& d, const Moment& m) {
    d.box(0, 30, 320, 256, shaded(slate, 0.25), 60).depth(18);
    d.part();
    const Shape& fire = d.ellipse({160, 190}, 58, 46, ink);
    for (int i = 0; i < 5; ++i)
        d.ellipse({122 + i * 19.0, 216}, 13, 24 + 9 * m.wave(1, i * 0.23), i % 2 ? orange : honey)
            .detail()
            .on(fire);
    for (int i = 0; i < 4; ++i) {
        // The two outer dials, 0 and 3, hang lower than the two between them.
        const Point dial{56 + i * 70.0, i % 3 ? 80.0 : 106.0};
        d.part();
        d.circle(dial, 25, honey);
        d.circle(dial, 19, cream).flat();
        d.line_to(dial, dial + towards(140 + 60 * m.wave(1, i * 0.3)) * 16, 2, red).detail();
    }
    d.part();
    d.line_to({286, 250}, {302, 130}, 5, steel);
    d.circle({302, 126}, 11, red);
}

void chimney(Drawing& d, const Moment& m) {
    d.box(60, 60, 320, 250, ink, 30).depth(20);
    for (const double x : {110.0, 190.0, 270.0}) d.box(x, 62, x + 10, 248, honey).detail();
    d.part();
    d.polygon({{78, 70}, {70, 0}, {150, 0}, {142, 70}}, shaded(slate, 0.4), 5).depth(10);
    for (const double x : {112.0, 196.0, 280.0}) {
        d.part();
        d.circle({x, 268}, 36, livery).depth(8);
        // In one beat the wheel turns by 60 degrees, the distance between two spokes. It then
        // looks as it did at the start, so the loop has no jerk. With another number of spokes
        // this angle has to change too.
        for (int k = 0; k < 6; ++k)
            d.line_to({x, 268}, Point{x, 268} + towards(k * 60 + m.beat * 60) * 30, 2.5, honey).detail();
    }
}

// Somebody's house

void wallpaper(Drawing& d, const Moment& m, Color paper, Color figure) {
    d.box(0, 0, m.width, m.height, paper).detail();
    for (double x = 0; x < m.width; x += 64) d.box(x, 0, x + 26, m.height, mix(paper, figure, 0.25)).detail();
    d.box(0, m.height - 46, m.width, m.height, mix(paper, walnut, 0.6)).detail();
    d.box(0, m.height - 54, m.width, m.height - 46, mix(paper, cream, 0.6)).detail();
}

// `at` is the middle of the picture and of the face. The shoulders reach to at.y + 58, while the
// canvas ends at at.y + 38, so on(canvas) is needed to keep them off the frame.
void family_portrait(Drawing& d, Point at, Color who) {
    d.part();
    d.box(at.x - 40, at.y - 48, at.x + 40, at.y + 48, honey, 4);
    const Shape& canvas = d.box(at.x - 30, at.y - 38, at.x + 30, at.y + 38, ice).flat();
    d.ellipse({at.x, at.y + 34}, 26, 24, who).detail().on(canvas);
    d.circle(at, 14, skin).detail().on(canvas);
}

void bathroom(Drawing& d, const Moment& m) {
    d.box(0, 0, m.width, m.height, mix(ice, teal, 0.3)).detail();
    for (double x = 0; x < m.width; x += 48) d.box(x, 0, x + 3, m.height, ice).detail();
    for (double y = 16; y < m.height; y += 48) d.box(0, y, m.width, y + 3, ice).detail();
    // As in the other rooms, heights are counted up from the bottom edge. A higher room gets more
    // wall, and the furniture stays on the ground.
    const double floor = m.height;
    d.part();
    d.blob({{560, floor - 96}, {556, floor - 150}, {580, floor - 190}, {604, floor - 150}, {600, floor - 96}},
           skin);
    for (const double x : {572.0, 590.0}) d.circle({x, floor - 158}, 5, cream).detail();
    for (const double x : {573.0, 589.0}) d.circle({x, floor - 158}, 2, ink).detail();
    d.ellipse({581, floor - 138}, 5, 8, brick).detail();
    d.ellipse({580, floor - 192}, 26, 14, rose);  // a bathing cap
    d.line_to({608, floor - 120}, {640, floor - 186}, 6, skin);
    d.line_to({640, floor - 210}, {640, floor - 174}, 5, tan);
    d.part();
    // The tub comes after the bather and covers everything of him below its rim. The foam follows,
    // centred 2 above that rim, so that it hides the edge.
    d.polygon({{480, floor - 104}, {720, floor - 104}, {696, floor - 18}, {504, floor - 18}}, cream, 20)
        .depth(14);
    for (int i = 0; i < 11; ++i) d.circle({492 + i * 21.0, floor - 106}, 14, lit(ice, 0.5));
    d.part();
    d.box(180, floor - 200, 300, floor - 80, ice, 50).flat();
    d.box(204, floor - 70, 276, floor - 50, cream, 8);
}

void dining_room(Drawing& d, const Moment& m) {
    wallpaper(d, m, mix(moss, cream, 0.45), leaf);
    family_portrait(d, {150, 120}, velvet);
    family_portrait(d, {280, 140}, sea);
    family_portrait(d, {800, 120}, grape);
    const double floor = m.height;
    const Color clothes[] = {velvet, honey, sea};
    for (int i = 0; i < 3; ++i) {  // grandmother goes on eating
        // The one in the middle stays down; she also gets grey hair, small eyes and no open mouth.
        // For the others `jump` lifts all but the two lowest points of the body, so they rise by
        // 14 without leaving their places.
        const double x = 380 + i * 130.0, jump = i == 1 ? 0 : 14;
        d.part();
        d.blob({{x - 30, floor - 20},
                {x - 26, floor - 100 - jump},
                {x, floor - 120 - jump},
                {x + 26, floor - 100 - jump},
                {x + 30, floor - 20}},
               clothes[i]);
        d.circle({x, floor - 142 - jump}, 25, skin).depth(5);
        d.ellipse({x, floor - 164 - jump}, 24, 13, i == 1 ? smoke : cocoa);
        for (const double side : {-9.0, 9.0})
            d.circle({x + side, floor - 144 - jump}, i == 1 ? 2 : 4, ink).detail();
        if (i != 1) d.ellipse({x, floor - 128 - jump}, 5, 7, brick).detail();
    }
}

void bedroom(Drawing& d, const Moment& m) {
    wallpaper(d, m, mix(sea, cream, 0.4), sky);
    const double floor = m.height;
    family_portrait(d, {180, 130}, moss);
    d.part();
    const Shape& window = d.box(640, 70, 800, 230, midnight, 6);
    d.circle({740, 120}, 24, lemon).detail().on(window);
    d.part();
    d.box(330, floor - 150, 360, floor, walnut, 6);
    d.box(330, floor - 70, 610, floor - 20, walnut, 6).depth(8);
    d.part();
    // The cover is laid over the bed before the head is drawn, and the nightcap goes over the
    // head. Turned round, the blanket would lie on the face.
    d.blob({{370, floor - 66}, {400, floor - 108}, {480, floor - 116}, {590, floor - 96}, {606, floor - 60}},
           rose)
        .depth(10);
    d.part();
    d.circle({390, floor - 104}, 24, skin);
    d.polygon({{372, floor - 118}, {352, floor - 164}, {410, floor - 124}}, cream, 6);
    for (const double x : {384.0, 400.0}) d.circle({x, floor - 106}, 4, ink).detail();
}

// They watch a film with a train in it.
void living_room(Drawing& d, const Moment& m) {
    wallpaper(d, m, mix(honey, cream, 0.5), orange);
    const double floor = m.height;
    family_portrait(d, {130, 120}, teal);
    d.part();
    d.box(640, floor - 70, 880, floor - 20, walnut, 4).depth(8);
    d.part();
    d.box(660, floor - 210, 860, floor - 70, slate, 12).depth(8);
    const Shape& screen = d.box(674, floor - 196, 826, floor - 84, ice, 10).flat();
    // The train in the film is drawn on(screen), so it can't spill over the set even if somebody
    // makes it longer.
    d.box(690, floor - 140, 790, floor - 106, livery, 4).detail().on(screen);
    d.box(790, floor - 156, 818, floor - 106, ink, 4).detail().on(screen);
    for (int i = 0; i < 5; ++i) d.circle({700 + i * 26.0, floor - 102}, 8, slate).detail().on(screen);
    d.part();
    d.box(240, floor - 150, 520, floor - 40, velvet, 24).depth(10);
    for (int i = 0; i < 3; ++i) {  // from behind
        d.part();
        // The heads come between the back of the sofa and its front, so the order of these three
        // parts has to stay. The one in the middle sits 16 lower.
        d.circle({300 + i * 80.0, floor - 160 + i % 2 * 16}, 28, i == 1 ? tan : cocoa).depth(6);
    }
    d.part();
    d.box(226, floor - 90, 534, floor - 20, shaded(velvet, 0.15), 18).depth(10);
}

// Occupied
void smallest_room(Drawing& d, const Moment& m) {
    wallpaper(d, m, mix(rose, cream, 0.6), rose);
    const double floor = m.height;
    d.part();
    d.box(560, floor - 330, 690, floor - 250, cream, 8).depth(6);
    d.line_to({672, floor - 250}, {672, floor - 190}, 2, slate);
    d.circle({672, floor - 184}, 7, honey);
    d.part();
    d.polygon({{540, floor - 110}, {690, floor - 110}, {660, floor - 18}, {570, floor - 18}}, cream, 12)
        .depth(8);
    d.part();
    d.blob(
        {{560, floor - 100}, {570, floor - 200}, {612, floor - 226}, {654, floor - 200}, {664, floor - 100}},
        sea);
    d.circle({606, floor - 246}, 30, skin).depth(6);
    d.stroke(curve({{584, floor - 236}, {600, floor - 228}, {622, floor - 236}}, 4), {5}, cocoa);
    for (const double x : {594.0, 614.0}) d.circle({x, floor - 254}, 5, cream).detail();
    for (const double x : {592.0, 612.0}) d.circle({x, floor - 254}, 2, ink).detail();
    d.part();
    d.line_to({574, floor - 106}, {520, floor - 100}, 13, skin);
    d.line_to({520, floor - 100}, {518, floor - 24}, 11, skin);
    d.part();
    // The newspaper comes after the body, the head and the leg, so that it is held in front of
    // them.
    d.polygon({{470, floor - 210}, {580, floor - 196}, {580, floor - 120}, {470, floor - 134}}, smoke, 2);
    for (int i = 0; i < 4; ++i)
        d.line_to({482, floor - 160 + i * 9.0}, {568, floor - 150 + i * 9.0}, 1.5, slate).detail();
    d.box(486, floor - 196, 540, floor - 172, livery, 3).detail();
    d.part();
    d.circle({200, floor - 170}, 22, cream);
    d.box(190, floor - 170, 212, floor - 110, cream, 2);
    d.circle({200, floor - 170}, 7, tan).detail();
}

// A pier of the viaduct, with half an arch to each side
void pier(Drawing& d, const Moment& m) {
    // The upper part is fixed down to y 180, and just the shaft below it grows with the height.
    // Both sides end at y 40, on the left at x 0 and on the right at 256, so piers set 256 apart
    // close to whole arches.
    d.polygon({{0, 0},
               {256, 0},
               {256, 40},
               {200, 60},
               {176, 110},
               {170, 180},
               {176, m.height},
               {80, m.height},
               {86, 180},
               {80, 110},
               {56, 60},
               {0, 40}},
              slate, 6)
        .depth(14);
    for (double y = 20; y < m.height - 20; y += 34)
        d.line_to({100 + std::fmod(y * 7, 40), y}, {126 + std::fmod(y * 7, 40), y}, 2, shaded(slate))
            .detail();
}

// What everybody has been after, and what is left of it when somebody has pulled too hard
void torn_brake(Drawing& d, const Moment&) {
    d.box(20, 230, 236, 256, slate, 4).depth(6);
    d.part();
    d.polygon({{90, 232}, {104, 170}, {152, 170}, {166, 232}}, steel, 6).depth(6);
    d.part();
    d.box(10, 16, 120, 86, honey, 6).depth(6);
    const Shape& plate = d.box(18, 24, 112, 78, cream, 4).flat();
    d.polygon({{65, 30}, {104, 74}, {26, 74}}, red, 3).detail().on(plate);
    d.box(61, 44, 69, 62, cream, 1).detail();
    d.circle({65, 68}, 3.5, cream).detail();
}

void brake(Drawing& d, const Moment& m) {
    // The whole brake is the torn one with a lever on top, so a change to the base or the sign
    // shows in both. Both entries in the table have the same size, which lets one picture stand in
    // for the other without a jump.
    torn_brake(d, m);
    d.part();
    // The lever starts at y 190, over the socket drawn before it. Lever and knob add the same
    // swing, so the knob stays on the end.
    d.line_to({128, 190}, {186 + 4 * m.wave(), 60}, 11, red);
    d.circle({190 + 4 * m.wave(), 50}, 24, red).depth(6);
}

// An entry with two numbers has a function with fixed coordinates, and the numbers are the size
// these are laid out for. Entries without them read the width, the height or both from the Moment.
// Whoever moves something beyond the old edge has to raise the numbers as well.
const Table<Motif> pictures{{"express_wagon", wagons},
                            {"express_headfirst", head_first},
                            {"express_aquarium", aquarium},
                            {"express_coffee", coffee},
                            {"express_milk", milk},
                            {"express_sugar", sugar},
                            {"express_toytrain", toy_train},
                            {"express_stripes", stripes, 32, 32},
                            {"express_stop", stop_lamp, 64, 64},
                            {"express_tunnel", tunnel},
                            {"express_buoy", buoy, 64, 64},
                            {"express_toyblock", toy_block, 64, 64},
                            {"express_sugarlump", sugar_lump, 64, 64},
                            {"express_trunk", trunk, 64, 64},
                            {"express_telltale", telltale, 192, 416},
                            {"express_mast", mast, 32, 416},
                            {"express_wrongway", wrong_way, 192, 192},
                            {"express_clock", station_clock, 128, 132},
                            {"express_luggage", luggage, 232, 176},
                            {"express_ticketoffice", ticket_office, 256, 256},
                            {"express_sleeper", sleeper, 256, 152},
                            {"express_snorer", snorer, 330, 194},
                            {"express_velvetseat", velvet_seat, 256, 144},
                            {"express_champagne", champagne, 64, 64},
                            {"express_ghostseat", ghost_seat, 128, 144},
                            {"express_pigeonholes", pigeonholes, 256, 192},
                            {"express_parcel", parcel, 32, 32},
                            {"express_safe", safe, 96, 96},
                            {"express_shells", shells, 208, 144},
                            {"express_chandelier", chandelier, 192, 112},
                            {"express_laidtable", laid_table, 192, 144},
                            {"express_slotmachine", slot_machine, 136, 192},
                            {"express_driversstand", drivers_stand, 320, 256},
                            {"express_chimney", chimney, 330, 306},
                            {"express_pier", pier},
                            {"express_brake", brake, 256, 256},
                            {"express_brake_torn", torn_brake, 256, 256},
                            {"express_livingroom", living_room},
                            {"express_smallestroom", smallest_room},
                            {"express_bathroom", bathroom},
                            {"express_diningroom", dining_room},
                            {"express_bedroom", bedroom}};

// What flies by: pale hills and trees, with some sky above them
void land(Drawing& d, const Moment& m) {
    d.box(0, 0, m.width, m.height, rgb(110, 128, 182)).fade(rgb(226, 176, 158)).detail();
    // A range of hills is a row of ellipses with a box of the same colour from `foot` down, which
    // hides their lower halves. Each is as wide as 1.5 times its share of the width: with 4 hills
    // on 1000 that is 375 for a share of 250, so neighbours run into each other. For a `high` of
    // 96 the scatter gives heights from about 67 to 115.
    const auto hills = [&](int count, double foot, double high, Color color) {
        row(d, m.width, foot, count, 1, [&](int i) {
            d.ellipse({0, 0}, m.width / count * 0.75, high * (0.7 + 0.5 * scatter(i, 3)), color).detail();
        });
        d.box(0, foot, m.width, m.height, color).detail();
    };
    // From far to near: each layer stands lower and is darker, and it covers the foot of the one
    // before.
    hills(4, m.height * 0.72, 96, rgb(142, 140, 182));
    hills(5, m.height * 0.84, 60, rgb(112, 118, 160));
    row(d, m.width, m.height * 0.9, 9, 1, [&](int i) {
        d.line_to({0, 0}, {0, -50}, 4, rgb(74, 80, 122)).detail();
        d.ellipse({0, -70}, 22, 34 + 16 * scatter(i, 5), rgb(84, 96, 134)).detail();
    });
}
const Table<Motif> landscape{{"express_land", land}};

// Wagons from within: all between the frames is window
void compartments(Drawing& d, double width, double height, bool near, Color color) {
    // Draws nothing unless it is asked for the near layer, so berths() has to pass true.
    if (!near) return;
    constexpr int windows = 6;
    // Both are measured from the bottom, so the windows stay 140 high in a picture of any height,
    // and extra height goes into the wall above them.
    const double apart = width / windows, sill = height - 96, top = height - 236;
    d.box(-9, sill, width + 9, height + 9, color).detail();
    d.box(-9, sill, width + 9, sill + 8, lit(color, 0.35)).detail();
    d.box(-9, -9, width + 9, top, color).detail();
    d.box(-9, top - 26, width + 9, top - 20, lit(color, 0.3)).detail();  // the luggage rack
    for (int i = 0; i < windows; ++i)
        around(d, width, [&] {
            const double x = apart * i;
            d.box(x - 16, top - 2, x + 16, sill + 2, color).detail();
            d.box(x - 3, top, x + 3, height, lit(color, 0.15)).detail();
            d.polygon({{x + 16, top}, {x + 44, top}, {x + 30, top + 60}, {x + 16, top + 96}},
                      mix(color, velvet, 0.5), 4)
                .detail();
            d.polygon({{x + apart - 16, top},
                       {x + apart - 44, top},
                       {x + apart - 30, top + 60},
                       {x + apart - 16, top + 96}},
                      mix(color, velvet, 0.5), 4)
                .detail();
            // Two pieces of luggage to a bay. Their lower edge is at top - 26, where the rack
            // begins, and the scatter changes their height alone.
            for (int k = 0; k < 2; ++k)
                d.box(x + 34 + k * 50, top - 52 - 10 * scatter(i, k), x + 74 + k * 50, top - 26,
                      mix(color, k ? teal : tan, 0.4), 4)
                    .detail();
        });
}
const Table<Skyline> skylines{{"compartments", compartments}};

// The same as a picture, for a wagon in a room that is something else besides
void berths(Drawing& d, const Moment& m) {
    // This is what shows through the windows, so it must come first: compartments() leaves the
    // space between its frames unpainted.
    d.box(-9, -9, m.width + 9, m.height + 9, rgb(124, 136, 186)).fade(rgb(176, 160, 186)).detail();
    compartments(d, m.width, m.height, true, rgb(74, 86, 132));
}
const Table<Motif> inside{{"express_berths", berths}};

}  // namespace

}  // namespace art

/*
 * Paints the things of the city level, from trams and furniture to whole house fronts, and lists
 * them by name in the table at the end. The painters share a few helpers for wheels, glass and
 * lettering and otherwise do not call each other. What changes comes from the Moment: its wave and
 * frame move things, its words choose the text of a board, the colour of a house or what is in a
 * window, and its width and height stretch the pictures that have no size in the table. Shapes are
 * painted from back to front, so moving a call can uncover ends that were meant to be hidden.
 */
#include <string>

#include "game/stand_ins/art/letters.h"
#include "game/stand_ins/art/motif.h"

// What stands in an older city, and who lives behind its walls
namespace art {

namespace {

constexpr Color plum = rgb(90, 72, 124), lilac = rgb(146, 124, 176), peach = rgb(255, 199, 168),
                green = rgb(76, 195, 138), iron = rgb(62, 66, 100), wood = rgb(158, 104, 92),
                window_glow = rgb(255, 224, 150);

// The places are the x of each hub, all at one height. Called before the body, as for the lorry,
// the wheels lie behind it; called after, as for the tram, they lie in front.
void wheels(Drawing& d, std::initializer_list<double> places, double y, double radius) {
    for (double x : places) {
        d.part();
        d.circle({x, y}, radius, iron);
        d.circle({x, y}, radius * 0.4, smoke).detail();
    }
}

void pane(Drawing& d, double left, double top, double right, double bottom, Color color = window_glow) {
    const Shape& glass = d.box(left, top, right, bottom, color, 3).flat();
    // The gleam keeps its distance from the left edge however wide the pane is. It reaches 24 to
    // the right, which just fits the narrowest panes here, the 26 of the phone box.
    d.polygon({{left + 6, bottom}, {left + 16, top}, {left + 24, top}, {left + 14, bottom}}, cream)
        .detail()
        .see_through(0.5)
        .on(glass);
}

// In capitals, as high as fits into the width
void write(Drawing& d, std::string_view text, double middle, double top, double height, double room,
           Color color) {
    // Measures and paints with the same steps, so that the two cannot disagree. It returns the
    // distance covered, including the gap of 2 after each letter; a space moves on by half the
    // size and gets no gap.
    const auto width_of = [&](Drawing& on, double left, double size) {
        double x = left;
        for (char c : text)
            x += c == ' ' ? size * 0.5 : paint_letter(on, c, {x, top}, size, size / 9, color) + 2;
        return x - left;
    };
    // Takes the letters that are painted merely to be measured.
    Drawing unseen(1, 1);
    // Text is made smaller but never larger: if it measures 360 at height 40 and there is room for
    // 180, the size becomes 20. An empty text measures 0, the division gives infinity, and the
    // height stays as it is.
    const double size = height * std::min(1.0, room / width_of(unseen, 0, height));
    // Measured again at the final size, since the gaps between letters do not shrink with it and
    // the old width cannot simply be scaled.
    width_of(d, middle - width_of(unseen, 0, size) / 2, size);
}

// On the street

void tram(Drawing& d, const Moment& m) {
    // The bow on the roof rides up and down with the wave while its feet stay at y 10, where the
    // body, painted next, covers them. The joints at 146 need the same wave in both lines, or the
    // bow comes apart.
    d.line_to({120, 10}, {146, 4 + m.wave()}, 2.4, iron);
    d.line_to({146, 4 + m.wave()}, {172, 10}, 2.4, iron);
    d.line_to({128, 3 + m.wave()}, {164, 3 + m.wave()}, 2, iron);
    d.part();
    d.box(1, 8, 287, 126, green, 7).depth(9);
    d.part();
    d.box(8, 20, 280, 26, shaded(green), 2).flat();
    d.box(8, 72, 280, 84, cream, 2).flat();
    for (int i = 0; i < 5; ++i) pane(d, 26 + i * 49, 36, 62 + i * 49, 66);
    for (double x : {16.0, 272.0}) d.circle({x, 94}, 6, lemon).flat();
    wheels(d, {60, 92, 196, 228}, 114, 12);
}

// High enough to slide under
void lorry(Drawing& d, const Moment&) {
    // The wheels stand near the ends, which leaves x 35 to 253 open below the box, whose underside
    // is at 95.
    wheels(d, {22, 266}, 114, 13);
    d.part();
    d.box(1, 1, 217, 95, rose, 4).depth(8);
    write(d, "PIANOS", 109, 26, 40, 180, cream);
    d.part();
    d.box(217, 1, 287, 95, plum, 5).depth(6);
    pane(d, 230, 30, 264, 56, ice);
    d.circle({278, 76}, 5, lemon).flat();
}

void lamp(Drawing& d, const Moment&) {
    d.line_to({32, 40}, {32, 156}, 4, iron);
    d.polygon({{16, 160}, {22, 142}, {42, 142}, {48, 160}}, iron, 2);
    d.part();
    d.polygon({{16, 14}, {48, 14}, {42, 42}, {22, 42}}, window_glow, 3).flat();
    d.polygon({{10, 16}, {32, 2}, {54, 16}}, iron, 2);
}

void kiosk(Drawing& d, const Moment&) {
    d.box(18, 44, 142, 160, plum, 3).depth(8);
    d.part();
    pane(d, 32, 60, 128, 100);
    d.box(26, 100, 134, 110, cream, 2);
    for (int i = 0; i < 4; ++i) {
        d.part();
        d.box(30 + i * 26, 118, 51 + i * 26, 146, i % 2 ? cream : rose, 1).flat();
        // Written as 34.0 because C++ does not let a whole number worked out from i turn into a
        // double inside braces. The same goes for the other sums with i in braces below.
        d.line_to({34.0 + i * 26, 126}, {47.0 + i * 26, 126}, 1.2, ink).detail();
        d.line_to({34.0 + i * 26, 132}, {44.0 + i * 26, 132}, 1.2, ink).detail();
    }
    d.part();
    d.polygon({{4, 48}, {20, 22}, {140, 22}, {156, 48}}, green, 4).depth(5);
    d.circle({80, 12}, 8, peach);
}

void bench(Drawing& d, const Moment&) {
    for (double x : {20.0, 108.0}) d.line_to({x, 30}, {x, 62}, 4, iron);
    d.part();
    for (double y : {8.0, 22.0, 38.0}) d.line_to({8, y}, {120, y}, 5, wood);
}

void plane_tree(Drawing& d, const Moment& m) {
    d.stroke({{80, 200}, {78, 120}, {84, 70}}, {9, 7, 5}, cocoa);
    d.part();
    // The first entry names its type so that the compiler can tell what the list holds; the bare
    // pairs after it could not say so themselves. The leaves sway together by 2 while the trunk
    // stands still.
    for (Point leaves : {Point{46, 70}, {112, 66}, {80, 40}, {60, 96}, {104, 98}})
        d.circle(leaves + Point{m.wave() * 2, 0}, 34, shaded(green, 0.15)).depth(8);
    d.part();
    // The tub is painted over the foot of the trunk, which ends at 200.
    d.box(50, 186, 110, 224, plum, 3).depth(5);
    d.box(44, 180, 116, 192, lilac, 2);
}

void wanted(Drawing& d, const Moment&) {
    d.box(4, 4, 92, 124, cream, 1).depth(3);
    // The line at 16 is the heading, thicker than the two below the portrait.
    for (double y : {16.0, 104.0, 113.0}) d.line_to({18, y}, {78, y}, y < 50 ? 4 : 2, bark).detail();
    d.part();
    d.circle({48, 62}, 24, skin).flat();
    d.polygon({{20, 54}, {30, 32}, {66, 32}, {76, 54}}, red, 6).flat();
    d.line_to({62, 54}, {84, 56}, 4, red).flat();
    for (double x : {42.0, 56.0}) d.circle({x, 62}, 3, ink).detail();
    d.stroke(curve({{38, 74}, {48, 80}, {62, 72}}), {1.6, 1.6}, ink).detail();
}

void tripod(Drawing& d, const Moment&) {
    // The three legs start at one point behind the camera, which is painted over it.
    for (double x : {8.0, 48.0, 88.0}) d.line_to({48, 58}, {x, 140}, 3, wood);
    d.part();
    d.box(18, 22, 76, 62, ink, 4).depth(5);
    d.circle({80, 42}, 12, iron);
    d.circle({82, 42}, 6, ice).flat();
    d.part();
    d.polygon({{24, 6}, {58, 6}, {50, 22}, {32, 22}}, smoke, 2);
}

// Underground

void train(Drawing& d, const Moment&) {
    d.box(4, 14, 380, 122, smoke, 16).depth(10);
    d.part();
    d.box(4, 84, 380, 98, green, 1).flat();
    // A window and a door repeat every 92. The last door ends at 376, just inside the train's end
    // at 380.
    for (int i = 0; i < 4; ++i) {
        pane(d, 22 + i * 92, 34, 66 + i * 92, 72);
        d.part();
        d.box(74 + i * 92, 32, 100 + i * 92, 118, steel, 2);
        d.line_to({87.0 + i * 92, 34}, {87.0 + i * 92, 116}, 1, ink).detail();
    }
    wheels(d, {50, 92, 292, 334}, 126, 12);
}

// The word by which a picture asks for the sign, and the two lines that it then shows. The views
// point to literals, which last as long as the program.
struct Sign {
    std::string_view word, above, below;
};
constexpr Sign signs[] = {{"lost", "LOST PROPERTY", "NOBODY ASKED"},
                          {"runner", "ONE RUNNER", "SLIGHTLY USED"},
                          {"post", "PNEUMATIC POST", "NO PETS"},
                          {"beds", "BEDS", "5TH FLOOR"},
                          {"party", "SURPRISE BRENDA", "SIX SHARP"},
                          {"trams", "ALL TRAMS", "ROOF"},
                          {"metro", "METRO", "JUMP IN"},
                          {"tickle", "DO NOT TICKLE", "IT HAS BEEN TRIED"},
                          {"arm", "ROOF: JUMP OFF", "METRO: RUN ON"},
                          {"knock", "CONDEMNED", "PLEASE KNOCK"},
                          {"rex", "PATIENT DOG", "SINCE APRIL"},
                          {"arrest", "HILL ARRESTED", "IT STOOD IN THE WAY"},
                          {"bobby", "SLEEPING POLICEMAN", "SLOW DOWN"},
                          {"evidence", "EVIDENCE", "DO NOT EAT"},
                          {"zebra", "ZEBRA CROSSING", "SINCE APRIL"},
                          {"peel", "CAUSE OF ACCIDENT", "FOUND"},
                          {"croc", "LOST CROCODILE", "IT WILL FIND YOU"},
                          {"hats", "HATS", "ONE SIZE"},
                          {"baths", "BATHROOMS", "DUCK INCLUDED"},
                          {"brass", "BRASS", "TRY IT INSIDE"},
                          {"royal", "TWENTY MATTRESSES", "SHE FELT IT"}};

void board(Drawing& d, const Moment& m) {
    for (double x : {40.0, 248.0}) d.line_to({x, 0}, {x, 40}, 3, iron);
    d.part();
    d.box(6, 30, 282, 110, night, 6).depth(4);
    d.part();
    // The search does not stop at a match, so two words that both apply would be written over each
    // other, and without a match the board stays blank. A new sign needs just a row in the table
    // above.
    for (const Sign& sign : signs)
        if (m.says(sign.word)) {
            write(d, sign.above, 144, 40, 28, 250, lemon);
            write(d, sign.below, 144, 78, 20, 250, peach);
        }
}

void turnstile(Drawing& d, const Moment&) {
    d.box(20, 24, 92, 112, steel, 6).depth(7);
    d.circle({56, 42}, 8, green).flat();
    d.part();
    // Three arms, 60 degrees apart, turn about one point. With a length of 34 they reach x 122 at
    // most, inside the width of 128.
    for (double angle : {60.0, 120.0, 180.0})
        d.line_to({88, 62}, Point{88, 62} + towards(angle) * 34, 4, smoke);
}

// Lost, found and sold

void lost_shelf(Drawing& d, const Moment&) {
    d.box(4, 4, 252, 192, shaded(wood, 0.2), 3).depth(6);
    // Three compartments, 62 apart and 52 high, so their floors are at 62, 124 and 186. The things
    // below are placed to stand on these, and the labels hang from the same heights.
    for (double y : {10.0, 72.0, 134.0}) d.box(12, y, 244, y + 52, shaded(wood, 0.6), 1).detail();
    d.part();
    for (int i = 0; i < 3; ++i) {  // umbrellas, and teeth
        const double x = 34 + i * 34;
        d.polygon({{x, 18}, {x + 10, 54}, {x - 10, 54}}, i % 2 ? rose : green, 2).flat();
        d.line_to({x, 54}, {x, 62}, 2, cream).flat();
    }
    d.box(152, 36, 226, 61, tan, 4).flat();
    d.line_to({180, 34}, {200, 34}, 3, bark).flat();
    d.part();
    d.ellipse({56, 112}, 28, 12, rose).flat();
    for (int i = 0; i < 5; ++i) d.box(38 + i * 8, 102, 45 + i * 8, 112, cream, 2).flat();
    d.circle({132, 104}, 19, peach).flat();
    d.box(120, 98, 144, 104, ink, 2).detail();
    d.polygon({{184, 124}, {196, 84}, {214, 84}, {226, 124}}, slate, 4).flat();
    d.part();
    d.stroke(curve({{40, 184}, {36, 160}, {56, 150}, {70, 164}, {100, 170}, {104, 184}}), {6, 6}, wood)
        .flat();
    d.box(138, 158, 232, 185, plum, 5).flat();
    for (double x : {150.0, 220.0}) d.circle({x, 171}, 5, honey).detail();
    for (double y : {62.0, 124.0, 186.0}) d.box(98, y, 132, y + 9, cream, 1).detail();  // labels
}

void mannequin(Drawing& d, const Moment&) {
    d.line_to({40, 94}, {40, 148}, 3, iron);
    d.ellipse({40, 152}, 24, 6, iron);
    d.part();
    d.blob({{18, 46}, {62, 46}, {54, 74}, {66, 118}, {14, 118}, {26, 74}}, green).depth(6);
    d.part();
    d.circle({40, 24}, 15, tan);
    d.polygon({{12, 16}, {28, 0}, {52, 0}, {68, 16}}, plum, 4);
}

void bargain(Drawing& d, const Moment&) {
    d.polygon({{8, 58}, {184, 58}, {170, 110}, {22, 110}}, wood, 4).depth(6);
    d.part();
    // The tips are at 34, 27 and 20 in turn. The colours run green, rose, peach, green, peach,
    // rose, so no two neighbours are alike. The feet at 60 reach just over the rim of the bin at
    // 58.
    for (int i = 0; i < 6; ++i)
        d.blob({{18.0 + i * 25, 60},
                {26.0 + i * 25, 34.0 - i % 3 * 7},
                {48.0 + i * 25, 40},
                {50.0 + i * 25, 60}},
               i % 3 ? i % 2 ? rose : peach : green);
    d.part();
    d.circle({96, 84}, 19, red).flat();
    // One dot at 88.8, 76 and the other at 103.2, 92, on either side of the stroke: a percent
    // sign.
    for (double y : {76.0, 92.0}) d.circle({96 + (y - 84) * 0.9, y}, 4, cream).detail();
    d.line_to({88, 94}, {104, 74}, 2, cream).detail();
}

// A house seen through its wall: wallpaper, and everybody's evening

void wallpaper(Drawing& d, const Moment& m) {
    d.outline = 0;
    constexpr Color paper = rgb(172, 122, 144);
    // Reaches 4 beyond each edge, so that the paper has no border of its own.
    d.box(-4, -4, m.width + 4, m.height + 4, paper).detail();
    for (double x = 16; x < m.width; x += 32) {
        d.line_to({x, 0}, {x, m.height}, 3, lit(paper, 0.12)).detail();
        // Stripes are 32 apart, so x / 32 numbers them, and each second column of dots drops by
        // 20, half the distance between dots. The drop can carry a dot below height - 30, but the
        // skirting is painted afterwards and covers it.
        for (double y = 22; y < m.height - 30; y += 40)
            d.circle({x + 16, y + (int(x) / 32 % 2) * 20}, 3.5, lit(paper, 0.25)).detail();
    }
    d.box(-4, m.height - 26, m.width + 4, m.height + 4, shaded(paper, 0.25)).detail();
    d.box(-4, m.height - 30, m.width + 4, m.height - 25, lit(paper, 0.3)).detail();
}

void bathtub(Drawing& d, const Moment& m) {
    d.stroke(curve({{160, 50}, {160, 6}, {124, 6}, {122, 22}}), {4, 4}, steel);
    d.part();
    d.circle({54, 44 + m.wave()}, 17, skin);
    d.polygon({{36, 36 + m.wave()}, {44, 16 + m.wave()}, {66, 16 + m.wave()}, {74, 36 + m.wave()}}, rose, 8);
    d.line_to({76, 62}, {92, 30 + m.wave() * 5}, 4, wood);  // a brush, for the back
    d.part();
    // Each bubble is a little later in the wave than its neighbour, so the foam ripples. The tub
    // comes next and hides the lower half of the bubbles, along with whatever of the bather is
    // under its rim at 62.
    for (int i = 0; i < 6; ++i) d.circle({32.0 + i * 20, 62 - m.wave(1, i * 0.2) * 2}, 12, cream);
    d.part();
    d.polygon({{10, 62}, {164, 62}, {148, 112}, {28, 112}}, smoke, 12).depth(8);
    for (double x : {42.0, 134.0}) d.circle({x, 116}, 7, honey);
}

void television(Drawing& d, const Moment& m) {
    d.blob({{4, 52}, {22, 36}, {104, 36}, {120, 56}, {118, 104}, {6, 104}}, rose).depth(8);
    d.part();
    d.circle({62, 30}, 16, skin);
    d.ellipse({62, 16}, 15, 7, honey);
    d.box(34, 46, 92, 82, plum, 8);
    d.part();
    d.box(176, 42, 246, 98, iron, 5).depth(5);
    // The screen flickers by changing colour with each frame.
    d.box(184, 50, 232, 90, m.frame % 2 ? ice : sky, 3).flat();
    for (double x : {184.0, 238.0}) d.line_to({x, 98}, {x, 110}, 3, iron);
    d.line_to({212, 42}, {196, 18}, 2, steel);
    d.line_to({212, 42}, {230, 18}, 2, steel);
}

// An office

void lift(Drawing& d, const Moment&) {
    d.box(4, 20, 124, 160, steel, 2).depth(5);
    d.box(16, 34, 112, 160, slate, 1);
    d.line_to({64, 36}, {64, 160}, 1.6, ink).detail();
    d.part();
    for (double x : {46.0, 64.0, 82.0}) d.circle({x, 12}, 5, x < 50 ? honey : iron);
}

// What is seen from a roof
void evening(Drawing& d, const Moment& m) {
    d.outline = 0;
    d.box(-4, -4, m.width + 4, m.height + 4, rgb(100, 88, 160)).detail().fade(peach);
    for (int i = 0; i < 3; ++i) {
        const double x = 60 + i * 190, y = 50 + i % 2 * 60;
        for (double puff : {0.0, 34.0, 68.0})
            d.ellipse({x + puff, y - (puff == 34 ? 8 : 0)}, 30, 13, rgb(240, 190, 190)).detail();
    }
    // Nine houses share the width, with gaps of 6, and are between 0.25 and 0.55 of the height.
    // Heights and lit windows come from the house number and the place, not from the frame, so the
    // skyline holds still.
    for (int i = 0; i < 9; ++i) {
        const double x = i * m.width / 9, high = m.height * (0.25 + 0.3 * scatter(i, 4));
        d.box(x, m.height - high, x + m.width / 9 - 6, m.height + 4, rgb(196, 138, 164)).detail();
        for (double y = m.height - high + 16; y < m.height - 20; y += 34)
            if (scatter(i, int(y)) > 0.4) d.box(x + 14, y, x + 24, y + 14, rgb(255, 214, 168)).detail();
    }
}

// Houses around a square, and in a courtyard. Pale, since everybody runs in front of them.

void house(Drawing& d, const Moment& m) {
    d.outline = 0;
    // Plum is asked first and wins if both words apply; without either, the house is pink.
    const Color wall = m.says("plum")   ? rgb(170, 130, 166)
                       : m.says("sand") ? rgb(226, 172, 160)
                                        : rgb(204, 148, 164);
    constexpr double roof = 90;
    d.polygon({{0, roof}, {30, 14}, {m.width - 30, 14}, {m.width, roof}}, shaded(wall, 0.22)).detail();
    d.box(m.width * 0.68, 0, m.width * 0.68 + 26, 40, shaded(wall, 0.3)).detail();
    d.box(8, roof, m.width - 8, m.height, wall).detail();
    // One round for each storey. The limit keeps the ledge, which ends at y + 98, above the
    // ground: a height of 512 gives storeys at 124, 252 and 380.
    for (double y = roof + 34; y < m.height - 100; y += 128) {
        d.box(4, y + 92, m.width - 4, y + 98, lit(wall, 0.25)).detail();
        for (int i = 0; i < 3; ++i) {
            // Spreads three windows with 34 left on both sides: at a width of 320 they start at
            // 34, 136 and 238, and the last ends at 286.
            const double x = 34 + i * (m.width - 116) / 2;
            // The width takes part too, so that houses of different widths need not have the same
            // people at home, yet nobody switches a light between frames.
            const bool at_home = scatter(i + int(y), int(m.width)) > 0.55;
            d.box(x - 6, y - 6, x + 54, y + 78, lit(wall, 0.2), 4).detail();
            d.box(x, y, x + 48, y + 72, at_home ? rgb(255, 226, 168) : shaded(wall, 0.16), 2).detail();
            d.line_to({x + 24, y}, {x + 24, y + 72}, 2, lit(wall, 0.2)).detail();
        }
    }
}

// A courtyard

void yard_window(Drawing& d, const Moment& m) {
    d.box(20, 14, 108, 120, lilac, 3).depth(4);
    pane(d, 30, 24, 98, 108);
    d.line_to({64, 24}, {64, 108}, 3, lilac).flat();
    d.line_to({30, 62}, {98, 62}, 3, lilac).flat();
    d.part();
    d.box(12, 116, 116, 128, lit(lilac), 2);
    if (m.says("flower"))
        for (int i = 0; i < 5; ++i) d.circle({24.0 + i * 20, 110.0 - i % 2 * 6}, 8, i % 2 ? rose : honey);
    // Independent of the flowers, so a window may have both. Face, hair and eyes share one wave
    // and have to keep sharing it, while the raised arm stays still.
    if (m.says("neighbour")) {  // who has called the police
        d.part();
        d.circle({64, 78 + m.wave() * 2}, 20, skin);
        d.ellipse({64, 60 + m.wave() * 2}, 20, 9, smoke);
        for (double x : {58.0, 74.0}) d.circle({x, 78 + m.wave() * 2}, 3, ink).detail();
        d.stroke({{36, 112}, {42, 92}, {48, 80}}, {6, 5, 5}, rose);
    }
}

void piano(Drawing& d, const Moment&) {
    d.box(10, 16, 198, 126, bark, 5).depth(9);
    d.box(4, 8, 204, 22, cocoa, 3);
    d.part();
    d.box(16, 66, 192, 84, cream, 2).flat();
    // Black keys sit on the joints between white ones, 10 apart. Leaving out 2 and 6 of each seven
    // gives the groups of two and three of a real keyboard.
    for (int i = 0; i < 17; ++i)
        if (i % 7 != 2 && i % 7 != 6) d.box(23 + i * 10, 66, 28 + i * 10, 77, ink).detail();
    d.part();
    d.polygon({{70, 62}, {76, 32}, {132, 32}, {138, 62}}, peach, 1).flat();
    wheels(d, {30, 178}, 130, 7);
}

// A party, which is for somebody else

void sofa(Drawing& d, const Moment&) {
    d.blob({{12, 20}, {130, 10}, {248, 20}, {250, 96}, {10, 96}}, rose).depth(10);
    d.part();
    for (double x : {4.0, 214.0}) d.box(x, 46, x + 42, 116, rose, 14).depth(6);
    d.part();
    d.box(40, 70, 130, 104, lit(rose), 9);
    d.box(130, 70, 220, 104, lit(rose), 9);
    for (double x : {24.0, 236.0}) d.line_to({x, 114}, {x, 126}, 5, wood);
}

void cake(Drawing& d, const Moment& m) {
    // The candles come before the cake, whose top at 34 hides their ends at 36. Each flame is a
    // step behind the one to its left.
    for (int i = 0; i < 5; ++i) {
        const double x = 46 + i * 25;
        d.line_to({x, 14}, {x, 36}, 3, i % 2 ? sky : rose);
        d.ellipse({x, 7}, 3, 6 + m.wave(1, i * 0.3) * 2, honey).flat();
    }
    d.part();
    d.box(30, 34, 162, 68, cream, 8).depth(5);
    d.box(10, 64, 182, 112, peach, 8).depth(7);
    d.part();
    for (int i = 0; i < 8; ++i) d.circle({22.0 + i * 21, 70}, 8, rose).flat();
}

void garland(Drawing& d, const Moment&) {
    d.stroke(curve({{0, 4}, {128, 30}, {256, 4}}), {1.8, 1.8}, cream);
    for (int i = 0; i < 9; ++i) {
        // Hangs the flags along the curve of the cord: y is 30 in the middle, at x 128, and about
        // 11 for the first flag, at x 16. If the points of the cord change, this sum has to
        // follow.
        const double x = 16 + i * 28, y = 30 - std::pow((x - 128) / 128, 2) * 25;
        d.part();
        d.polygon({{x - 11, y}, {x + 11, y}, {x, y + 26}}, i % 3 ? i % 2 ? rose : green : honey, 1).flat();
    }
}

// The level's treasure and secrets

void parking_ticket(Drawing& d, const Moment&) {
    d.box(6, 6, 954, 314, honey, 6).depth(14);
    d.part();
    d.box(38, 36, 922, 284, cream, 2).flat();
    d.box(38, 36, 922, 74, shaded(rose, 0.1), 2).flat();
    // Lines of print, long and short in turn. The longest ends at 540, clear of the car that
    // starts at 600.
    for (int i = 0; i < 5; ++i)
        d.line_to({70, 108.0 + i * 28}, {i % 2 ? 430.0 : 540.0, 108.0 + i * 28}, 4, lilac).detail();
    d.part();
    d.polygon(
         {{630, 190}, {662, 150}, {776, 150}, {808, 190}, {850, 196}, {850, 236}, {600, 236}, {600, 196}},
         red, 8)
        .depth(7);
    pane(d, 668, 158, 714, 188, ice);
    pane(d, 724, 158, 772, 188, ice);
    wheels(d, {650, 800}, 238, 20);
    d.part();
    d.line_to({720, 100}, {720, 150}, 4, iron);
    d.circle({720, 98}, 22, sea).flat();
    d.line_to({708, 98}, {732, 98}, 4, cream).detail();
}

void phone_box(Drawing& d, const Moment& m) {
    d.box(10, 16, 134, 220, red, 5).depth(8);
    d.box(4, 6, 140, 22, brick, 3);
    for (int row = 0; row < 4; ++row)
        for (int i = 0; i < 3; ++i) pane(d, 26 + i * 33, 36 + row * 42, 52 + i * 33, 70 + row * 42, ice);
    // Lit in odd frames, so the lamp blinks.
    if (m.frame % 2) d.circle({72, 14}, 5, lemon).flat();
}

// Wallpaper, house and evening have no size here, because they fill whatever width and height the
// Moment brings. For the others the numbers are the canvas that their fixed coordinates were laid
// out on.
const Table<Motif> pictures{{"city_tram", tram, 288, 128},
                            {"city_lamp", lamp, 64, 160},
                            {"city_lorry", lorry, 288, 128},
                            {"city_kiosk", kiosk, 160, 160},
                            {"city_bench", bench, 128, 64},
                            {"city_planetree", plane_tree, 160, 224},
                            {"city_wanted", wanted, 96, 128},
                            {"city_tripod", tripod, 96, 144},
                            {"city_train", train, 384, 140},
                            {"city_board", board, 288, 112},
                            {"city_turnstile", turnstile, 128, 112},
                            {"city_lostshelf", lost_shelf, 256, 196},
                            {"city_mannequin", mannequin, 80, 160},
                            {"city_bargain", bargain, 192, 112},
                            {"city_wallpaper", wallpaper},
                            {"city_bathtub", bathtub, 176, 124},
                            {"city_television", television, 256, 112},
                            {"city_liftdoor", lift, 128, 160},
                            {"city_house", house},
                            {"city_evening", evening},
                            {"city_yardwindow", yard_window, 128, 132},
                            {"city_piano", piano, 208, 138},
                            {"city_sofa", sofa, 260, 128},
                            {"city_cake", cake, 192, 116},
                            {"city_garland", garland, 256, 60},
                            {"city_parkingticket", parking_ticket, 960, 320},
                            {"city_phonebox", phone_box, 144, 224}};

}  // namespace

}  // namespace art

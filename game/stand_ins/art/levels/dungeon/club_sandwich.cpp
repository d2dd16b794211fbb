/*
 * Draws a toothless grandfather, the glass with his teeth, and one layer of the sandwich. The
 * frame ties the first two together: at 0 the teeth lie in the glass and he misses them, above 0
 * they are in his mouth and the glass holds a note, so both need the same frame. The teeth come
 * from dentures() in either place. For layer() the frame means something else: it chooses what the
 * layer is made of.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// A sandwich as tall as a house, who can't bite into it, and why. They find each other when the pillar
// breaks: the first frame is for quiet times, the others for the escape.
namespace art {

namespace {

using half::InRoom;

constexpr Color hide = rgb(168, 130, 164), gums = rgb(232, 124, 140), tooth = rgb(250, 246, 226);

// Two rows of teeth, so far apart, and so long
void dentures(Drawing& d, const InRoom& in, double x, double y, double wide, double open, double tall) {
    // Side -1 is the upper row, and y is the middle of the gap, which is twice open. In the glass,
    // y = 155, open = 0.7 and tall = 2.8 put the upper teeth from 151.5 to 154.3 and the lower
    // ones from 155.7 to 158.5.
    for (const double side : {-1.0, 1.0}) {
        const double bite = y + side * open, gum = bite + side * tall;
        d.part();
        d.blob(in({{x - wide - 0.5, gum - side * tall * 0.3},
                   {x - wide * 0.8, gum + side * tall * 0.3},
                   {x, gum + side * tall * 0.5},
                   {x + wide * 0.8, gum + side * tall * 0.3},
                   {x + wide + 0.5, gum - side * tall * 0.3},
                   {x, gum - side * tall * 0.4}}),
               gums)
            .depth(6);
        // Six teeth of wide / 3 fill the whole 2 * wide, less 0.05 on both sides of each. Another
        // number of teeth needs another divisor.
        for (int i = 0; i < 6; ++i) {
            const double left = x - wide + i * wide / 3;
            d.part();
            // The gum is above the bite in the upper row and below it in the lower one, so min and
            // max find the top edge.
            in.box(d, left + 0.05, std::min(gum, bite), left + wide / 3 - 0.05, std::max(gum, bite), tooth, 6)
                .depth(5);
        }
    }
}

void grandfather(Drawing& d, const Moment& m) {
    constexpr InRoom in{10, 5};
    const bool bites = m.frame > 0;
    // 0.8 in odd frames and 0 in even ones. It is added just to the lower points of head and
    // mouth, so the jaw drops and the skull keeps still.
    const double chews = bites ? m.frame % 2 * 0.8 : 0;
    d.part();  // his cardigan, and a napkin
    d.blob(in({{24, 47}, {24, 35}, {29, 30}, {39, 30}, {44, 35}, {44, 47}}), moss).depth(16);
    d.part();
    const Shape& napkin =
        d.polygon(in({{28.6, 29.6}, {39.4, 29.6}, {42, 38}, {34, 44}, {26, 38}}), cream, 6).depth(8);
    for (int row = 0; row < 5; ++row)
        for (int i = 0; i < 8; ++i)
            if ((row + i) % 2)
                in.box(d, 26 + i * 2, 31 + row * 2.4, 28 + i * 2, 33.4 + row * 2.4, rose, 0)
                    .detail()
                    .on(napkin);
    for (const double side : {-1.0, 1.0}) {
        d.part();  // ears
        d.blob(in({{34 + side * 7, 16}, {34 + side * 9.6, 14}, {34 + side * 9.4, 19}, {34 + side * 7, 21}}),
               hide)
            .depth(8);
        d.part();  // horns, one of them blunt
        d.polygon(in({{34 + side * 3.4, 11},
                      {34 + side * 7, 12.6},
                      {34 + side * 7.4, side > 0 ? 8.4 : 6},
                      {34 + side * 6.4, side > 0 ? 8.2 : 6}}),
                  tan, 6)
            .depth(8);
    }
    d.part();
    const Shape& head = d.blob(in({{27, 20},
                                   {27, 13.6},
                                   {30, 10.4},
                                   {38, 10.4},
                                   {41, 13.6},
                                   {41, 20},
                                   {40, 27 + chews},
                                   {37, 30.6 + chews},
                                   {31, 30.6 + chews},
                                   {28, 27 + chews}}),
                               hide)
                            .depth(18);
    for (const double y : {12.4, 13.4})
        d.stroke(curve({in(31, y), in(34, y - 0.4), in(37, y)}), {3}, shaded(hide)).detail().on(head);
    d.part();  // his mouth has nothing to bite with
    d.blob(in({{30, 24}, {34, 23}, {38, 24}, {37.4, 28.6 + chews}, {34, 29.4 + chews}, {30.6, 28.6 + chews}}),
           shaded(brick, 0.5))
        .flat();
    if (bites) {
        // Half the chewing goes into the middle and half into the gap, so the upper teeth stay at
        // 26.1 and the lower ones move: their edge is at 26.3 with chews = 0 and at 27.1 with 0.8.
        dentures(d, in, 34, 26.2 + chews / 2, 3, 0.1 + chews / 2, 1.5);
    } else {
        d.part();
        d.stroke(curve({in(31, 24.6), in(34, 24.2), in(37, 24.6)}), {16}, gums).flat();
        d.stroke(curve({in(31.4, 28.2), in(34, 28.8), in(36.6, 28.2)}), {16}, gums).flat();
    }
    for (const double side : {-1.0, 1.0}) {
        const double x = 34 + side * 3.2;
        d.part();
        d.circle(in(x, 17), 42, ice).depth(5);
        d.circle(in(x, 17), 33, cream).detail();
        d.circle(in(x + (bites ? 0 : -0.3), bites ? 17 : 18), 13, ink).detail();
        d.part();
        d.stroke(curve({in(x - side * 2.2, 13.4), in(x, bites ? 12.6 : 13.6),
                        in(x + side * 3, bites ? 13.6 : 15)}),
                 {8, 13, 9}, smoke)
            .depth(3);
    }
    d.part();
    d.ellipse(in(34, 20.8), 34, 28, lit(hide, 0.15)).depth(8);
    for (const double side : {-1.0, 1.0}) {  // fingers around the toast
        d.part();
        for (int finger = 0; finger < 3; ++finger)
            d.line_to(in(34 + side * 7 + finger - 1, 43), in(34 + side * 7 + finger - 1, 46.4), 13, hide)
                .depth(4);
    }
    if (bites)
        paint_speech(d, "DELICIOUS!", in(11.4, 9), 25, in(26, 15));
    else
        paint_speech(d, "MY TEETH?", in(11.4, 9), 26, in(26, 15));
}

// Where he has left them
void glass_of_teeth(Drawing& d, const Moment& m) {
    constexpr InRoom in{44, 143};
    d.part();
    const Shape& water =
        d.polygon(in({{47.2, 148}, {62.8, 148}, {61.6, 161.6}, {48.4, 161.6}}), rgb(112, 176, 196), 6).flat();
    // fmod sends a bubble back to 160 before it passes 149, just under the surface at 148. A sum
    // of 2.25 leaves 0.25, so y = 157.25. The sum mustn't be negative: fmod keeps the sign, and
    // the bubble would sink below 160.
    for (int i = 0; i < 12; ++i)
        d.circle(in(48.6 + scatter(i) * 12.6, 160 - std::fmod(m.beat + scatter(i, 2), 1.0) * 11),
                 3 + scatter(i, 3) * 5, ice)
            .detail()
            .on(water);
    if (m.frame == 0) {
        dentures(d, in, 55, 155, 5, 0.7, 2.8);
    } else {
        paint_centred(d, "BACK", in(55, 152), 30, cream);
        paint_centred(d, "SOON", in(55, 155.6), 30, cream);
    }
    d.part();
    d.stroke(in({{46.4, 145}, {48, 161.8}, {62, 161.8}, {63.6, 145}}), {7, 7, 7, 7}, ice).flat();
    d.line_to(in(49, 148), in(50, 158), 6, cream).see_through(0.6).flat();
}

// What is between two slices of toast: each goes on to both sides for as long as somebody eats.
void layer(Drawing& d, const Moment& m) {
    constexpr Color crumb = rgb(246, 214, 150), ham = rgb(238, 134, 140);
    // The layers paint their own edges, as ink under colour, so the drawing's outline is off.
    d.outline = 0;
    // Goes 9 past either side of the 64, so no end shows where tiles meet. The three boxes leave
    // an ink edge of 3 and a shadow of 6 at the bottom: 2 to 62 gives colour from 5 to 53. Bottom
    // minus top has to be more than 12.
    const auto slab = [&](double top, double bottom, Color color) {
        d.box(-9, top, 73, bottom, ink, 0).flat();
        d.box(-9, top + 3, 73, bottom - 3, shaded(color), 0).flat();
        d.box(-9, top + 3, 73, bottom - 9, color, 0).flat();
    };
    const auto spot = [&](Point at, double across, double down, Color color) {
        d.ellipse(at, across, down, color).flat();
    };
    switch (m.frame) {
        case 1:
            // The frills at 0 and 64 are cut in half, and the next tile completes them.
            for (const double x : {0.0, 32.0, 64.0}) {
                spot({x, 40}, 19, 21, ink);
                spot({x, 39}, 16, 18, lit(leaf, 0.25));
            }
            slab(2, 42, leaf);
            break;
        case 2:
            slab(2, 62, red);
            for (const double x : {16.0, 48.0}) spot({x, 30}, 11, 18, lit(red, 0.35));
            for (const double x : {12.0, 20.0, 44.0, 52.0}) spot({x, 31}, 2.4, 4, lemon);
            break;
        case 3:
            d.polygon({{0, 38}, {40, 38}, {20, 64}}, ink, 4).flat();
            slab(2, 46, honey);
            // Comes after the slab to hide its lower edge here, so that the corner hangs down in
            // one piece.
            d.polygon({{5, 30}, {35, 30}, {20, 59}}, honey, 4).flat();
            spot({46, 22}, 11, 9, shaded(honey, 0.3));
            spot({14, 16}, 6, 5, shaded(honey, 0.3));
            break;
        case 4:
            // From the bottom up, since each slice laps 6 over the one below: 20 to 44 covers the
            // start of 38 to 62.
            slab(38, 62, ham);
            slab(20, 44, lit(ham, 0.25));
            slab(2, 26, ham);
            for (const double y : {12.0, 30.0, 49.0})
                d.line_to({8 + y / 2, y}, {26 + y / 2, y}, 4, cream).flat();
            break;
        case 5:
            slab(28, 62, cream);
            spot({32, 25}, 25, 23, ink);
            spot({32, 25}, 22, 20, honey);
            spot({25, 17}, 6, 4, cream);
            break;
        // Bread, for frame 0 and for whatever number has no case.
        default:
            slab(2, 62, tan);
            d.box(-9, 14, 73, 48, crumb, 0).flat();
            for (int i = 0; i < 9; ++i)
                spot({6 + scatter(i, m.frame) * 52, 18 + scatter(i, 5) * 26}, 3, 2, tan);
    }
}

const Table<Motif> pictures{{"dungeon_grandfather", grandfather},
                            {"dungeon_glassofteeth", glass_of_teeth},
                            {"dungeon_club", layer, 64, 64}};

}  // namespace

}  // namespace art

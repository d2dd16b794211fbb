// What the post office has more of than it needs

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

namespace art {

namespace {

// He still has it, and it was urgent. His coat hangs on a hook, and he in it.
void late(Drawing& d, const Moment& m) {
    // The same offset goes into the hand, the letter it holds and the word on that letter, so the
    // three move as one while the arm's upper end stays at (206, 124). Leave it out of one of them
    // and that one comes off the others.
    const double swings = 3 * m.wave();
    d.line_to({128, 0}, {128, 22}, 6, steel);
    d.part();
    const Shape& coat =
        d.polygon({{96, 84}, {160, 84}, {214, 104}, {238, 190}, {18, 190}, {42, 104}}, sea, 8).depth(10);
    d.polygon({{104, 84}, {152, 84}, {146, 190}, {110, 190}}, night, 2).detail().on(coat);
    // Heights count downwards here, so a middle point at y - 5 between two ends at y + 4 gives a
    // rib that arches up.
    for (const double y : {106.0, 126.0, 146.0, 166.0}) {
        d.stroke(curve({{106, y + 4}, {128, y - 5}, {150, y + 4}}), {7}, cream).detail();
    }
    d.line_to({128, 90}, {128, 188}, 8, cream).detail();
    for (const double y : {116.0, 146.0, 174.0}) d.circle({168, y}, 4, honey).detail();
    d.part();
    d.blob({{88, 50}, {100, 24}, {156, 24}, {168, 50}, {156, 78}, {146, 92}, {110, 92}, {100, 78}}, cream)
        .depth(6);
    for (const double x : {112.0, 144.0}) d.ellipse({x, 56}, 11, 13, ink).detail();
    d.polygon({{128, 64}, {133, 74}, {123, 74}}, ink, 1).detail();
    for (const double x : {116.0, 124.0, 132.0, 140.0}) d.line_to({x, 80}, {x, 90}, 2.4, ink).detail();
    d.part();
    d.polygon({{84, 40}, {92, 16}, {164, 16}, {172, 40}}, sea, 6).depth(5);
    d.box(78, 36, 178, 45, night, 3);
    d.part();
    d.line_to({206, 124}, {200 + swings, 146}, 9, cream);
    d.part();
    d.box(152 + swings, 142, 248 + swings, 186, lit(tan, 0.6), 3).depth(4);
    paint_centred(d, "URGENT", {200 + swings, 155}, 18, red);
}

void rude_word(Drawing& d, const Moment&) {
    constexpr Color paints[] = {teal, honey, rose, moss};
    for (int i = 0; i < 4; ++i) {
        // Four tiles of 128 fill the 512 that the table below gives this picture, so a fifth would
        // need a wider entry there.
        const double x = i * 128;
        d.part();
        d.box(x + 1, 1, x + 127, 95, paints[i], 6).depth(8);
        d.box(x + 12, 9, x + 116, 87, lit(paints[i], 0.75), 4).detail();
        if (i == 0 || i == 3) {
            paint_centred(d, "P", {x + 64, 15}, 64, brick);
            continue;
        }
        d.circle({x + 64, 48}, 35, brick).detail();
        d.circle({x + 64, 48}, 25, cream).detail();
        // The pupil sits 8 beside the centre of its eye, to the right in tile 1 and to the left in
        // tile 2, so the two look at each other: at 200 next to 192, and at 312 next to 320.
        d.circle({x + (i == 1 ? 72 : 56), 52}, 11, ink).detail();
    }
}

// Whoever runs into it is on his way back.
void rubber_band(Drawing& d, const Moment& m) {
    for (const double y : {26.0, 454.0}) {
        d.part();
        d.box(60, y - 20, 127, y + 20, slate, 6).depth(6);
        d.circle({66, y}, 22, steel).depth(5);
    }
    d.part();
    const double swings = 5 * m.wave(2);
    // The offset is added at 150 and taken away at 330, which bends the band like an S, while its
    // ends stay at 26 and 454 in the middle of the two clamps. Both strands use the same signs and
    // so swing side by side, 20 apart at the ends and 30 in between.
    d.stroke(curve({{58, 26}, {52 + swings, 150}, {52 - swings, 330}, {58, 454}}), {13}, red);
    d.stroke(curve({{78, 26}, {82 + swings, 150}, {82 - swings, 330}, {78, 454}}), {13}, red);
    d.part();
    d.box(16, 206, 116, 262, cream, 5).depth(4);
    paint_centred(d, "RETURN", {66, 225}, 17, brick);
}

// Letters that died here, with what is known of them
void grave(Drawing& d, const Moment& m) {
    constexpr std::string_view epitaphs[][3] = {{"R.I.P.", "RETURN IF", "POSSIBLE"},
                                                {"A BILL", "NOBODY", "CRIED"},
                                                {"TO SANTA", "MOVED", "AWAY"},
                                                {"TO MUM", "NO STAMP", "NO CAKE"}};
    constexpr Color stone = rgb(150, 148, 170);
    d.polygon({{30, 286}, {30, 110}, {62, 46}, {128, 12}, {194, 46}, {226, 110}, {226, 286}}, stone, 8)
        .depth(14);
    d.box(8, 264, 248, 287, shaded(stone, 0.2), 4).depth(5);
    // The 4 is the number of rows in epitaphs and has to grow with them. Frame 5 comes round to
    // row 1, the bill.
    const auto& words = epitaphs[m.frame % 4];
    paint_centred(d, words[0], {128, 72}, 27, night);
    paint_centred(d, words[1], {128, 130}, 24, night);
    paint_centred(d, words[2], {128, 170}, 24, night);
    d.part();
    d.box(160, 214, 240, 266, cream, 2).depth(4);
    d.stroke({{162, 217}, {200, 244}, {238, 217}}, {2}, tan).detail();
}

// Rises with whoever is on his way up
void ghost(Drawing& d, const Moment& m) {
    // Goes only into the three lower tips. The points between them stand still, so the hem
    // flutters and the body does not.
    const double sways = 5 * m.wave();
    d.blob({{20, 30},
            {108, 30},
            {110, 92},
            {92 + sways, 122},
            {76, 100},
            {58 + sways, 126},
            {42, 100},
            {24 + sways, 120},
            {18, 92}},
           lit(ice, 0.5))
        .depth(6);
    d.stroke({{20, 32}, {64, 66}, {108, 32}}, {3}, slate).detail();
    for (const double x : {46.0, 82.0}) d.ellipse({x, 78}, 6, 9, ink).detail();
    d.ellipse({64, 94}, 7, 5 + m.wave(), ink).detail();
}

// The two numbers are the room for which a painter's fixed coordinates are made, so neither can
// change alone: the lower clamp of the rubber band ends at 474 of 480.
const Table<Motif> pictures{{"postgrave", grave, 256, 288},
                            {"postghost", ghost, 128, 128},
                            {"postlate", late, 256, 192},
                            {"postrudeword", rude_word, 512, 96},
                            {"postrubberband", rubber_band, 128, 480}};

}  // namespace

}  // namespace art

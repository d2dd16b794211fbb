// What comes by mail and never arrives, and who has to do with it

#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

namespace art {

namespace {

// He still has it, and it was urgent. His coat hangs on a hook, and he in it.
void late(Drawing& d, const Moment& m) {
    // One swing moves the string's lower end, the parcel and its label alike. The string's upper
    // end stays at the sleeve, so the parcel dangles while he hangs still.
    const double swings = 3 * m.wave();
    d.line_to({128, 0}, {128, 22}, 6, steel);
    d.part();
    // Kept by name because the dark lining is laid on it. The coat has to come before the ribs and
    // buttons, which would otherwise vanish beneath it.
    const Shape& coat =
        d.polygon({{96, 84}, {160, 84}, {214, 104}, {238, 190}, {18, 190}, {42, 104}}, sea, 8).depth(10);
    d.polygon({{104, 84}, {152, 84}, {146, 190}, {110, 190}}, night, 2).detail().on(coat);
    for (const double y : {106.0, 126.0, 146.0, 166.0}) {
        // The middle of a rib lies 9 higher than its ends, so it arches upwards.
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
    // The cap comes after the skull and hides its top and the lower end of the hook; the brim then
    // covers the cap's lower edge at 40.
    d.polygon({{84, 40}, {92, 16}, {164, 16}, {172, 40}}, sea, 6).depth(5);
    d.box(78, 36, 178, 45, night, 3);
    d.part();
    // The parcel's top is at 142 and the string ends at 146, so the box drawn over it hides the
    // end at any swing.
    d.line_to({206, 124}, {200 + swings, 146}, 9, cream);
    d.part();
    d.box(152 + swings, 142, 248 + swings, 186, lit(tan, 0.6), 3).depth(4);
    paint_centred(d, "URGENT", {200 + swings, 155}, 18, red);
}

// Four blocks, 128 apart with a gap of 2 between them, spell the word. The outer two carry the
// letter; the inner two are rings with a pupil in each, so that they read as letters and as eyes.
void rude_word(Drawing& d, const Moment&) {
    constexpr Color paints[] = {teal, honey, rose, moss};
    for (int i = 0; i < 4; ++i) {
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
        // The left pupil sits 8 to the right of its middle and the right one 8 to the left, so the
        // eyes squint at each other.
        d.circle({x + (i == 1 ? 72 : 56), 52}, 11, ink).detail();
    }
}

// Whoever runs into it is on his way back.
void rubber_band(Drawing& d, const Moment& m) {
    // The posts are 26 from either end of a picture 480 high, and the band's ends below use the
    // same two heights.
    for (const double y : {26.0, 454.0}) {
        d.part();
        d.box(60, y - 20, 127, y + 20, slate, 6).depth(6);
        d.circle({66, y}, 22, steel).depth(5);
    }
    d.part();
    const double swings = 5 * m.wave(2);
    // The upper bend goes one way while the lower goes the other: with a swing of 5 this strand
    // passes 57 above and 47 below. Its ends stay on the posts. Both strands use the same swing,
    // so the band keeps its width, and near the middle, where the label hangs, the two shifts
    // roughly cancel.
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
                                                {"SANTA", "MOVED", "AWAY"},
                                                {"TO MUM", "NO STAMP", "NO CAKE"}};
    constexpr Color stone = rgb(150, 148, 170);
    d.polygon({{30, 286}, {30, 110}, {62, 46}, {128, 12}, {194, 46}, {226, 110}, {226, 286}}, stone, 8)
        .depth(14);
    d.box(8, 264, 248, 287, shaded(stone, 0.2), 4).depth(5);
    // The frame picks a row of three lines and starts over after four: frame 6 gives row 2, about
    // Santa. A new epitaph needs all its three lines, and the 4 here has to grow with the table.
    const auto& words = epitaphs[m.frame % 4];
    paint_centred(d, words[0], {128, 72}, 27, night);
    paint_centred(d, words[1], {128, 130}, 24, night);
    paint_centred(d, words[2], {128, 170}, 24, night);
    d.part();
    d.box(160, 214, 240, 266, cream, 2).depth(4);
    // The flap's two ends start 2 inside the envelope and meet at 200, its middle.
    d.stroke({{162, 217}, {200, 244}, {238, 217}}, {2}, tan).detail();
}

// Rises with whoever is on his way up
void ghost(Drawing& d, const Moment& m) {
    // Only the three tips of the hem take the sway. Shoulders, notches and face stay where they
    // are, so it flutters without drifting sideways.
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

// The pillar has hit it. It isn't air mail any more.
void wreck(Drawing& d, const Moment& m) {
    const Color inside = mix(brick, night, 0.45);
    // The hull's uneven outline is kept by name for the stripes, which are long curves of their
    // own and are laid on it.
    const Shape& hull = d.polygon({{0, 420},
                                   {12, 210},
                                   {70, 96},
                                   {190, 40},
                                   {420, 70},
                                   {560, 20},
                                   {760, 64},
                                   {900, 30},
                                   {880, 110},
                                   {960, 150},
                                   {900, 220},
                                   {990, 290},
                                   {930, 420}},
                                  lit(cream, 0.3), 10)
                            .depth(20);
    for (const double y : {118.0, 150.0})
        d.stroke(curve({{30, y + 60}, {220, y - 20}, {470, y + 14}, {700, y - 16}, {930, y + 8}}), {7},
                 y < 130 ? red : sea)
            .detail()
            .on(hull);
    d.part();
    // The opening goes down to 421, one past the hull's foot at 420, so no strip of hull is left
    // as a sill.
    d.polygon({{60, 421}, {74, 300}, {150, 232}, {860, 226}, {900, 300}, {876, 421}}, inside, 10).detail();
    // Six ribs, from 170 to 820, each leaning 16 to the left on its way down.
    for (double x = 170; x < 870; x += 130)
        d.line_to({x, 230}, {x - 16, 421}, 9, mix(brick, night, 0.2)).detail();
    paint_centred(d, "MAIL", {600, 150}, 46, brick);
    d.part();
    for (const double x : {150.0, 290.0}) {
        d.circle({x, 170}, 30, cream).depth(4);
        d.line_to({x - 14, 158}, {x + 14, 184}, 6, ink).detail();
        d.line_to({x + 14, 158}, {x - 14, 184}, 6, ink).detail();
    }
    for (int i = 0; i < 4; ++i) {
        // Four puffs follow each other a quarter of a beat apart, and each starts over when it
        // reaches 1. Halfway, at 0.5, a puff is at 845,22 with a radius of 16 and passes 0.4 to
        // see_through. The division needs 4.0, or all four would lie on top of each other.
        const double rises = std::fmod(m.beat + i / 4.0, 1);
        d.circle({830 + 30 * rises, 40 - 36 * rises}, 8 + 16 * rises, smoke)
            .detail()
            .see_through(0.7 - 0.6 * rises);
    }
    d.part();  // a bulkhead hangs down, and one gets through below
    // Its lower edge at 384 leaves 36 above the hull's foot. It comes after the ribs and the
    // opening, so it hangs in front of them.
    d.box(400, 256, 592, 384, steel, 6).depth(8);
    paint_centred(d, "MIND YOUR", {496, 288}, 24, night);
    paint_centred(d, "HEAD", {496, 326}, 24, night);
}

// One block per letter, 64 apart. Each takes a single letter out of the word as a view, without a
// copy. The count of blocks must not outgrow the word, since substr throws when it starts beyond
// the end.
void fallen_air(Drawing& d, const Moment&) {
    for (int i = 0; i < 3; ++i) {
        d.part();
        d.box(i * 64.0 + 1, 1, i * 64.0 + 63, 63, lit(cream, 0.3), 5).depth(6);
        paint_centred(d, std::string_view("AIR").substr(i, 1), {i * 64.0 + 32, 12}, 40, brick);
    }
}

// He weighs whoever comes by, and there is always something to pay.
void clerk(Drawing& d, const Moment& m) {
    // This one answer decides pupils, mouth and words, so they change together. In here the name
    // hides the picture of the same name above.
    const bool late = m.says("late");  // for his tea
    constexpr Color skin = rgb(244, 196, 152);
    d.polygon({{40, 520}, {90, 350}, {260, 290}, {540, 290}, {710, 350}, {760, 520}}, sea, 20).depth(20);
    d.polygon({{340, 290}, {460, 290}, {400, 420}}, cream, 3).detail();
    d.polygon({{384, 316}, {416, 316}, {424, 420}, {400, 440}, {376, 420}}, red, 3).detail();
    d.part();
    d.blob({{250, 150}, {400, 96}, {550, 150}, {560, 250}, {400, 338}, {240, 250}}, skin).depth(16);
    d.part();
    d.polygon({{236, 150}, {262, 50}, {400, 20}, {538, 50}, {564, 150}}, sea, 14).depth(12);
    d.box(222, 134, 578, 162, night, 10).depth(5);
    paint_centred(d, "POST", {400, 74}, 42, honey);
    const double looks = 13 * m.wave();
    for (const double x : {332.0, 468.0}) {
        d.part();
        d.circle({x, 206}, 40, cream).depth(4);
        // Both pupils move by the same amount, so he looks one way with both eyes. Usually they
        // are large and 14 below the middle, looking down at whoever comes by; when he is late
        // they shrink from 14 to 9 and stare straight ahead. At a sideways swing of 13 a lowered
        // pupil still fits its eye: its far edge is about 33 from the middle, and the eye's radius
        // is 40.
        d.circle({x + looks, late ? 206.0 : 220.0}, late ? 9 : 14, ink).detail();
    }
    d.line_to({372, 202}, {428, 202}, 6, ink).detail();
    d.part();
    d.blob({{370, 226}, {400, 214}, {430, 226}, {424, 256}, {376, 256}}, lit(rose, 0.2)).depth(5);
    // The open mouth begins at 286 and goes before the moustache, which hangs over its upper edge.
    if (late) d.blob({{356, 286}, {444, 286}, {430, 326}, {370, 326}}, brick).flat();
    d.blob({{400, 254}, {470, 262}, {520, 292}, {440, 290}, {400, 276}, {360, 290}, {280, 292}, {330, 262}},
           cocoa)
        .depth(4);
    d.part();
    paint_speech(d, late ? "STILL 4.50!" : "4.50 TO PAY", {560, 20}, 30, {520, 290});
}

// A letter home is read in passing, and so is the answer: from right to left, on the way back.
void letter_line(Drawing& d, const Moment& m) {
    // The first four lines are the letter in reading order. The last four are the answer stored
    // backwards: coming back, one passes frames 7, 6, 5 and 4, and so reads the greeting first and
    // the love last. A line added to either half moves the 8 and the 4 used below.
    constexpr std::string_view lines[] = {"DEAR MUM,",     "I AM IN THE MAIL.", "SEND CHEESE.",
                                          "YOUR SON",      "LOVE, YOUR MUM",    "IT IS BEDTIME.",
                                          "STOP RUNNING.", "DEAR SON,"};
    // Paper and rules go 9 past either side, so that no paper edge shows at the left or right of a
    // piece.
    d.box(-9, 0, m.width + 9, m.height, lit(cream, 0.4)).detail();
    for (double y = 46; y < m.height; y += 62) d.box(-9, y, m.width + 9, y + 3, lit(sky, 0.4)).detail();
    paint_centred(d, lines[m.frame % 8], {m.width / 2, 52}, 54, m.frame < 4 ? sea : brick);
}

// Somebody has laid it into the pigeon's nest.
void cuckoo(Drawing& d, const Moment& m) {
    // The lower half of the wave is cut off, so the bird rests at 0 for that long and then comes
    // out by as much as 46.
    const double out = 46 * std::max(0.0, m.wave());
    d.box(66, 236, 446, 447, cocoa, 4).depth(18);
    for (const double y : {290.0, 344.0, 398.0})
        d.line_to({70, y}, {442, y}, 3, shaded(cocoa, 0.25)).detail();
    d.part();
    // The points go along the roof's lower edge and back along the upper one, which leaves a bent
    // beam and not a filled gable.
    footing(d, {{60, 262}, {256, 62}, {452, 262}, {452, 236}, {256, 40}, {60, 236}}, moss, 5).depth(8);
    d.part();
    d.circle({256, 330}, 78, cream).depth(8);
    for (int i = 0; i < 12; ++i) d.circle(Point{256, 330} + towards(i * 30) * 64, 4, ink).detail();
    for (const double side : {-1.0, 1.0}) {
        d.circle({256 + side * 26, 316}, 15, lit(sky, 0.7)).flat();
        d.circle({256 + side * 26 - 5, 319}, 6, ink).detail();
    }
    d.line_to({256, 352}, {222, 366}, 6, ink).detail();
    d.line_to({256, 352}, {290, 366}, 6, ink).detail();
    d.part();
    d.box(212, 142, 300, 232, night, 8).depth(4);
    d.part();
    // The spring's first point stays in the doorway, the second takes half of the way out and the
    // third all of it, so it stretches after the bird. It is drawn before the bird, which covers
    // its end.
    d.stroke(curve({{256, 214}, {250 - out * 0.5, 206}, {252 - out, 196}}), {7}, steel);
    d.part();
    d.circle({254 - out, 188}, 29, sky).depth(5);
    footing(d, {{230 - out, 180}, {196 - out, 190}, {230 - out, 200}}, orange, 2).depth(2);
    d.circle({246 - out, 180}, 5, ink).detail();
    // He calls once he is more than 20 out, which is when the wave passes about 0.43. The bubble
    // stays put, but its point follows the tip of the beak.
    if (out > 20) paint_speech(d, "MUM!", {2, 134}, 26, {196 - out, 190});
}

// Stands where a very long dog comes by, and has heard about it.
void hydrant(Drawing& d, const Moment& m) {
    // Odd and even frames lie 3 apart, which makes it tremble. All but the puddle take this shift,
    // so a part added to the hydrant needs it too, or it would stand still while the rest shakes.
    const double shakes = m.frame % 2 ? 1.5 : -1.5;
    d.ellipse({64, 93}, 58, 5, lit(sky, 0.3)).detail();
    d.part();
    for (const double x : {24.0, 104.0}) d.box(x - 9 + shakes, 50, x + 9 + shakes, 70, brick, 3).depth(3);
    d.part();
    d.box(34 + shakes, 34, 94 + shakes, 92, red, 5).depth(9);
    d.part();
    d.blob({{36 + shakes, 38}, {46 + shakes, 14}, {64 + shakes, 6}, {82 + shakes, 14}, {92 + shakes, 38}},
           red)
        .depth(6);
    // This rim reaches from 32 to 41 and covers the seam where the dome, ending at 38, overlaps
    // the body, which begins at 34.
    d.box(28 + shakes, 32, 100 + shakes, 41, brick, 3);
    d.part();
    for (const double x : {52.0, 76.0}) {
        d.circle({x + shakes, 54}, 10, cream).flat();
        d.circle({x + 4 + shakes, 54}, 4, ink).detail();
    }
    d.ellipse({64 + shakes, 76}, 8, 5, ink).detail();
}

// The sizes belong to the numbers in the functions: four blocks of 128 make 512, three of 64 make
// 192. The line of the letter has no size here and goes by the width and height of its Moment.
const Table<Motif> pictures{{"postlate", late, 256, 192},
                            {"postrudeword", rude_word, 512, 96},
                            {"postrubberband", rubber_band, 128, 480},
                            {"postgrave", grave, 256, 288},
                            {"postghost", ghost, 128, 128},
                            {"postwreck", wreck, 1000, 424},
                            {"postfallenair", fallen_air, 192, 64},
                            {"postclerk", clerk, 900, 520},
                            {"postline", letter_line},
                            {"postcuckoo", cuckoo, 512, 480},
                            {"posthydrant", hydrant, 128, 96}};

}  // namespace

}  // namespace art

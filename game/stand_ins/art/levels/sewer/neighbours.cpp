/*
 * Draws those who live in the sewer and what they leave lying about, one function to a picture,
 * and ties them to their names in pictures at the end. The Moment brings all change: wave sways
 * limbs, beat carries bubbles and notes upwards, frame picks a state or a character, and says
 * tells variants apart. Two things are shared: occupied_word, which occupied measures and word
 * writes, and crayons, which colours both the pipes in tangle and the scribble in crayon. Shapes
 * go in from back to front, so moving a block changes what covers what.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// What was flushed, has grown, and remembers.
namespace art {

namespace {

using half::InRoom;

constexpr Color gold = rgb(250, 142, 56), fin = rgb(255, 196, 92), rat = rgb(128, 122, 150),
                hippo = rgb(150, 128, 168), pink = rgb(236, 140, 160), enamel = rgb(240, 246, 246);

void goldfish(Drawing& d, const Moment& m) {
    constexpr InRoom in{42, 12};
    const double sway = m.wave();
    d.part();
    // The upper points take +sway and the lower ones -sway, so the tail fans open and shut instead
    // of wagging: its tips are 19 apart with sway at 1 and 23 apart at -1.
    d.blob(in({{86, 34}, {98, 24 + sway}, {104, 27 + sway}, {100, 34}, {105, 42 - sway}, {98, 45 - sway}}),
           fin)
        .depth(10);
    d.part();
    d.blob(in({{64, 22}, {74, 14}, {86, 20}, {84, 26}}), fin).depth(8);
    d.part();
    const Shape& body =
        d.blob(in({{50, 34}, {56, 25}, {70, 21}, {84, 26}, {92, 34}, {84, 43}, {70, 47}, {56, 43}}), gold)
            .depth(22);
    // Odd rows move right by 1.8, half the 3.6 between scales, so that each scale sits between two
    // of the row above.
    for (int row = 0; row < 5; ++row)
        for (int i = 0; i < 6; ++i) {
            const Point at = in(70 + i * 3.6 + row % 2 * 1.8, 27 + row * 3.4);
            d.stroke(curve({at + Point{0, -14}, at + Point{11, 0}, at + Point{0, 14}}), {2.4},
                     shaded(gold, 0.2))
                .detail()
                .on(body);
        }
    d.part();
    d.blob(in({{70, 38}, {80, 40 + sway}, {82, 46 + sway}, {73, 43}}), fin).depth(6);
    d.part();
    d.circle(in(59, 31), 48, cream).depth(6);
    d.circle(in(58, 31.8), 20, ink).detail();
    d.line_to(in(55.4, 27.4), in(62.6, 29.2), 8, shaded(gold, 0.4));
    d.part();
    d.blob(in({{50, 37}, {53, 35.8}, {56, 37.4}, {53, 39.4}}), red).depth(4);
    for (int i = 0; i < 3; ++i) {
        // Thirds of a beat keep the three bubbles evenly spread: at beat 0.5 they stand at 0.5,
        // 0.83 and 0.17 of their way. The value for see_through falls to 0 at the top, which hides
        // the jump back down. fmod keeps the sign of its argument, so this counts on a beat that
        // isn't negative.
        const double up = std::fmod(m.beat + i / 3.0, 1);
        d.circle(in(49 - i, 34 - up * 12), 6 + i * 3.0, ice).detail().see_through(0.7 - up * 0.7);
    }
    paint_speech(d, "REMEMBER ME?", in(48, 14.4), 36, in(54, 24));
}

// Shared so that the bubble always fits its word: occupied uses it for the width only and leaves
// the bubble empty, and word writes it as a picture of its own.
constexpr std::string_view occupied_word = "OCCUPIED";

void occupied(Drawing& d, const Moment& m) {
    constexpr InRoom in{36, 40};
    d.part();  // the cistern, and what one pulls
    in.box(d, 80, 42, 98, 55, enamel, 8).depth(10);
    d.line_to(in(96, 52), in(96, 62), 3, gold);
    d.circle(in(96, 63), 9, red).depth(3);
    d.part();
    d.polygon(in({{66, 72}, {97, 72}, {93, 80}, {88, 88}, {74, 88}, {71, 81}}), enamel, 10).depth(18);
    d.part();
    in.box(d, 64, 70.6, 98, 73, tan, 8).depth(6);
    d.part();  // her tail
    d.stroke(curve({in(92, 71), in(103, 74), in(99, 82), in(106, 87)}), {12, 9, 5}, pink).depth(4);
    d.part();
    d.blob(in({{72, 71}, {72, 58}, {80, 53}, {90, 56}, {94, 64}, {93, 71}}), rat).depth(20);
    d.part();
    d.stroke({in(76, 70), in(62, 70), in(60, 85)}, {36, 32, 25}, rat).depth(9);
    d.part();
    d.blob(in({{63.4, 84}, {58, 84}, {49, 86}, {49, 88}, {63.4, 88}}), pink).depth(6);
    for (const double x : {68.0, 83.0}) {
        d.part();
        d.circle(in(x, 45), 50, rat).depth(8);
        d.circle(in(x, 45.4), 31, pink).detail();
    }
    d.part();
    d.blob(in({{58, 55}, {66, 48}, {76, 45.6}, {85, 49}, {86, 56}, {78, 60.4}, {66, 59}}), rat).depth(14);
    d.circle(in(58.4, 54.8), 14, pink);
    for (const double x : {67.4, 74.4}) {
        d.part();
        // The cream disc is smaller than the gold one beneath it, and the rim that remains makes a
        // pair of glasses.
        d.circle(in(x, 52), 26, gold).flat();
        d.circle(in(x, 52), 21, cream).detail();
        d.circle(in(x - 0.8, 52.6 + m.wave() * 0.5), 8, ink).detail();
    }
    d.part();  // yesterday's news
    d.polygon(in({{44, 59}, {57, 61.4}, {69, 59}, {69, 73}, {57, 75.4}, {44, 73}}), cream, 2).depth(8);
    paint_text(d, "SMELL", in(45.4, 61.6), 24, ink);
    paint_text(d, "GAZETTE", in(58, 61.6), 19, ink);
    // Two columns of six lines, one on each side of the fold at 57: the left ends at 54.6 and the
    // right begins at 58.4.
    for (int i = 0; i < 6; ++i)
        for (const double x : {45.6, 58.4})
            d.line_to(in(x, 65 + i * 1.4), in(x + 9, 65 + i * 1.4), 1.8, slate).detail();
    // The arm has to follow the newspaper, because its hand at 68, 66 lies on the page.
    d.part();
    d.stroke(curve({in(80, 61), in(74, 68), in(68, 66)}), {18, 16, 13}, rat).depth(5);
    // The bubble grows with the word: its width is the text at size 38 plus 46 for the margins,
    // and its height is fixed at 84.
    const Point bubble = in(40, 43), end = bubble + Point{text_width(occupied_word, 38) + 46, 84};
    d.part();
    // The tail is fastened to the bubble's right end, so it shifts with the word while its tip
    // stays by her head. Its base lies 23 above the lower edge, where the box drawn next covers
    // it.
    d.polygon({{end.x - 57, end.y - 23}, {end.x - 19, end.y - 23}, in(62, 56)}, cream).flat();
    d.box(bubble.x, bubble.y, end.x, end.y, cream, 23).flat();
}

// What stands in her bubble, as sharp as what stands around it
void word(Drawing& d, const Moment&) { paint_text(d, occupied_word, {4, 4}, 99, ink); }

void shower(Drawing& d, const Moment& m) {
    constexpr InRoom in{104, 20};
    d.part();
    d.blob(in({{116, 70}, {114, 56}, {120, 46}, {138, 44}, {154, 47}, {160, 57}, {158, 70}}), hippo)
        .depth(26);
    d.part();
    d.blob(in({{120, 40}, {123, 30}, {137, 26}, {151, 30}, {154, 40}, {150, 50}, {137, 53}, {124, 50}}),
           hippo)
        .depth(18);
    d.part();
    d.blob(
         in({{121, 46}, {128, 42.4}, {137, 43.4}, {146, 42.4}, {153, 46}, {151, 53}, {137, 55.4}, {123, 53}}),
         lit(hippo, 0.15))
        .depth(12);
    for (const double side : {-1.0, 1.0}) {
        d.ellipse(in(137 + side * 6, 45.6), 13, 9, shaded(hippo, 0.5)).detail();
        const Point eye = in(137 + side * 7, 37.4);
        d.stroke(curve({eye + Point{-22, 0}, eye + Point{0, -15}, eye + Point{22, 0}}), {5}, ink).detail();
        d.part();
        // The second argument of wave differs from side to side, -0.25 and 0.25, so that the two
        // hands needn't rise together.
        d.stroke(curve({in(137 + side * 20, 54), in(137 + side * 26, 46),
                        in(137 + side * 17, 36 + m.wave(2, side * 0.25) * 1.4)}),
                 {28, 24, 20}, hippo)
            .depth(8);
    }
    d.part();  // singing
    // Despite its name this is how far the mouth opens up and down. It runs from 6 to 24 for a
    // wave between -1 and 1, so the mouth doesn't close entirely.
    const double wide = 15 + m.wave(3) * 9;
    d.ellipse(in(137, 51.6), 34, wide, brick).flat();
    d.part();
    d.blob(in({{121, 33}, {124, 24}, {137, 20.4}, {150, 24}, {153, 33}, {137, 31}}), mint).depth(9);
    for (int i = 0; i < 9; ++i) d.circle(in(124 + i * 3.3, 27 + i % 2 * 2.4), 7, pink).detail();
    d.part();
    in.box(d, 151, 31, 158, 34.4, gold, 6).depth(4);
    for (int i = 0; i < 5; ++i) d.line_to(in(152 + i * 1.2, 34.4), in(152 + i * 1.2, 36), 2, cream).detail();
    // Nothing in the foam depends on the Moment, so it holds still while she sings.
    for (int i = 0; i < 16; ++i) {
        d.part();
        d.circle(in(118 + scatter(i) * 39, 56 + scatter(i, 1) * 12), 12 + scatter(i, 2) * 16, cream)
            .detail()
            .see_through(0.75);
    }
    for (int i = 0; i < 3; ++i) {  // a note or two
        // As with the goldfish's bubbles, the notes are a third of a beat apart and have faded out
        // by the time they start again.
        const double up = std::fmod(m.beat + i / 3.0, 1);
        const Point head = in(158 + i * 3, 48 - up * 16);
        d.circle(head, 8, cream).detail().see_through(1 - up);
        d.line_to(head + Point{7, 0}, head + Point{7, -28}, 2.4, cream).detail().see_through(1 - up);
    }
}

// Three who are in the bath when somebody flies through: a rat, a crocodile, and a fish who only wanted air
void neighbour(Drawing& d, const Moment& m) {
    constexpr InRoom in{0, -6};
    constexpr Color skins[] = {rat, moss, gold};
    constexpr std::string_view says[] = {"HEY!", "A TOWEL!", "NOT AGAIN"};
    // frame chooses the bather and indexes both arrays, so it must be 0, 1 or 2: the rat, the
    // crocodile, the fish. A fourth needs an entry in each array, and a look at every test of the
    // frame below.
    const Color skin = skins[m.frame];
    const Point head = in(14.6, 10);
    d.part();  // shoulders, and a brush
    d.line_to(in(20.6, 13.4), in(23, 6), 5, tan);
    in.box(d, 21.6, 4.2, 24.4, 6, cream, 4).depth(3);
    d.part();
    d.blob(in({{8, 16}, {9.4, 12.8}, {14.6, 11.6}, {20, 12.8}, {21.4, 16}}), skin).depth(8);
    d.part();
    // The same two ellipses serve all three: large round ears for the rat, small bumps for the
    // others. The head comes afterwards and covers their inner halves.
    for (const double x : {-2.6, 2.6})
        d.ellipse(head + half::at(x, m.frame == 1 ? -2.4 : -2.6), m.frame == 0 ? 26 : 13,
                  m.frame == 0 ? 26 : 15, skin)
            .depth(4);
    d.part();
    d.ellipse(head, 50, 46, skin).depth(9);
    if (m.frame == 1) {
        d.part();
        in.box(d, 7.4, 10, 14.6, 12, skin, 10).depth(6);
        // Six teeth, each 1 wide, hang side by side from the snout's lower edge at 12.
        for (int i = 0; i < 6; ++i)
            d.polygon({in(8 + i, 12), in(8.5 + i, 12.9), in(9 + i, 12)}, cream).flat();
    } else {
        d.ellipse(head + half::at(0, 1.6), 17, 11, brick).flat();
        d.ellipse(head + half::at(0, 0.5), 9, 7, pink).depth(3);
    }
    paint_eyes(d, head + half::at(0, -0.9), 21, 14, {-0.8, -0.5});
    d.part();  // a shower cap
    d.blob({head + half::at(-3.1, -1.6), head + half::at(-2.4, -3.4), head + half::at(0, -4),
            head + half::at(2.4, -3.4), head + half::at(3.1, -1.6)},
           m.frame == 1 ? pink : mint)
        .depth(6);
    paint_speech(d, says[m.frame], in(m.frame == 2 ? 5 : 3, -1.5), 26, in(12, 6.6));
    // The foam hides where the shoulders end. It stands higher for the fish, at 12.9 instead of
    // 14.6, and passing the frame to scatter gives each bather a different edge.
    for (int i = 0; i < 16; ++i) {  // foam
        d.part();
        d.circle(in(3 + i * 1.4, (m.frame == 2 ? 12.9 : 14.6) + scatter(i, m.frame) * 0.8),
                 12 + scatter(i, 4) * 9, cream)
            .depth(3);
    }
}

// He practises. The bag is as long as the pit, and whoever falls on it comes out as a note.
void piper(Drawing& d, const Moment& m) {
    constexpr InRoom in{20, 14};
    // The bag and the cheeks further down use the same wave, so they swell together. One of the
    // bag's upper points moves the other way, which makes its back ripple rather than just rise.
    const double full = m.wave() * 0.5;
    d.part();
    const Shape& bag = d.blob(in({{20.6, 31.6},
                                  {21.4, 27 - full},
                                  {32, 25.4 - full},
                                  {46, 26 + full},
                                  {60, 25 - full},
                                  {67, 27.4},
                                  {68, 31.8},
                                  {44, 33}}),
                              brick)
                           .depth(14);
    // Upright stripes alternate between broad moss and thin honey. The four cross stripes share
    // the loop, so later uprights run over them; all are see-through, and the crossings show both.
    // They reach past the bag's outline, and on ties them to it.
    for (int i = 0; i < 17; ++i) {  // tartan
        d.line_to(in(21 + i * 3, 24), in(21 + i * 3, 33), i % 2 ? 10 : 3, i % 2 ? moss : honey)
            .detail()
            .see_through(0.6)
            .on(bag);
        if (i < 4)
            d.line_to(in(20, 26.4 + i * 1.8), in(69, 26.4 + i * 1.8), 4, moss)
                .detail()
                .see_through(0.7)
                .on(bag);
    }
    d.part();  // his tail, and himself
    d.stroke(curve({in(82, 31), in(85.6, 29), in(84, 25)}), {9, 7, 5}, pink);
    d.part();
    d.blob(in({{67.6, 32}, {68, 25}, {73, 20.6}, {80, 21.4}, {84, 27}, {84.4, 32}}), rat).depth(14);
    d.part();  // a kilt
    const Shape& kilt = d.polygon(in({{68, 28}, {83.6, 28}, {85.4, 32}, {66.6, 32}}), brick, 4).depth(7);
    for (int i = 0; i < 8; ++i)
        d.line_to(in(68 + i * 2.2, 28), in(67.4 + i * 2.3, 32), 4, i % 2 ? moss : honey).detail().on(kilt);
    d.part();
    for (const double x : {69.6, 79.0}) {
        d.circle(in(x, 16.6), 33, rat).depth(6);
        d.circle(in(x, 16.8), 19, pink).detail();
    }
    d.part();
    d.ellipse(in(74, 21), 76, 58, rat).depth(11);
    for (const double x : {70.0, 77.4})  // he blows
        d.circle(in(x, 22.8), 22 + m.wave() * 6, lit(rat, 0.15)).depth(5);
    paint_eyes(d, in(73.4, 19.2), 25, 16, {-0.9, -0.4});
    d.part();
    d.line_to(in(72.6, 23.4), in(65.6, 27.4), 7, bark);
    d.circle(in(73.2, 22.4), 11, pink).depth(3);
    // The arm comes last so that it lies on top of the bag it squeezes.
    d.part();  // an arm that presses
    d.stroke(curve({in(72, 26.4), in(66, 24.4), in(61.6, 26.2)}), {17, 15, 13}, rat).depth(5);
}

// He has come as fast as he could.
void late_towel(Drawing& d, const Moment& m) {
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.circle({176 + side * 30, 78}, 22, rat).depth(5);
        d.circle({176 + side * 30, 79}, 12, pink).detail();
    }
    d.part();
    d.polygon({{146, 138}, {206, 138}, {216, 222}, {136, 222}}, night, 10).depth(8);
    d.polygon({{166, 138}, {186, 138}, {176, 176}}, cream, 2).flat();
    d.part();
    d.ellipse({176, 110}, 44, 38, rat).depth(8);
    for (const double side : {-1.0, 1.0}) {
        d.circle({176 + side * 16, 104}, 10, cream).flat();
        // The pupils are centred on 172 and the eyes on 176, so he looks to the left, the side on
        // which he holds the towel.
        d.circle({172 + side * 16, 106}, 4, ink).detail();
    }
    d.ellipse({170, 124}, 8, 6, pink).flat();
    d.part();
    d.line_to({150, 160}, {104, 158}, 10, night);
    // Drawn after the arm, whose end at 104 disappears under the cloth.
    d.box(84, 150, 128, 212, cream, 5).depth(6);  // over his arm
    for (const double y : {192.0, 201.0}) d.line_to({86, y}, {126, y}, 2.4, red).detail();
    if (m.frame) paint_speech(d, "TOWEL?", {8, 8}, 26, {146, 120});
}

// What comes out of a pipe together with whoever was in it
void tone(Drawing& d, const Moment& m) {
    // Frame 0 is silence. From then on the word climbs 6 with each frame, to 28 and then 22, while
    // the note beside it stays where it is.
    if (!m.frame) return;
    const char* sound = m.says("low") ? "PARP!" : m.says("high") ? "MEEEP!" : "TOOT!";
    paint_text(d, sound, {8, 34 - m.frame * 6.0}, 34, lemon);
    d.part();
    d.line_to({176, 14}, {176, 46}, 2.5, ink);
    d.line_to({176, 14}, {194, 20}, 3, ink);
    d.ellipse({170, 48}, 9, 7, ink).flat();
}

// It has lived in the wardrobe since, and on what was in there.
void burp(Drawing& d, const Moment& m) {
    // In frame 0 there is only a pair of narrow eyes. Any other frame opens them, from 7 to 19 in
    // height, and adds the mouth and the word.
    for (const double x : {214.0, 262.0}) {
        d.ellipse({x, 84}, 17, m.frame ? 19 : 7, lemon).flat();
        d.circle({x - 5, 86}, m.frame ? 7 : 3, ink).detail();
    }
    if (!m.frame) return;
    d.part();
    d.ellipse({238, 124}, 22, 14, brick).flat();
    d.part();
    paint_speech(d, "BURP!", {6, 42}, 28, {212, 118});
}

// What it has left of the sweets
void wrappers(Drawing& d, const Moment& m) {
    constexpr Color papers[] = {lemon, rose, sky, orange};
    for (int i = 0; i < 11; ++i) {
        // The first part spreads the wrappers evenly and scatter shifts each by up to 2 steps of
        // the 10. For values from 0 to 1, x stays between 20 and width - 20: with a width of 440,
        // i = 5 and a scatter of 0.5 it is 20 + 5 * 40 = 220.
        const double x = 20 + (i * 0.8 + 2 * scatter(i, 2)) * (m.width - 40) / 10,
                     y = m.height - 10 - 6 * scatter(i), lean = 14 * scatter(i, 1) - 7;
        d.part();
        // The outline passes through the middle twice, which makes two triangles that meet there:
        // the twisted ends. lean lowers one and raises the other by the same amount, so the
        // wrapper tilts.
        d.polygon({{x - 17, y - 8 + lean},
                   {x, y},
                   {x + 17, y - 8 - lean},
                   {x + 17, y + 7 - lean},
                   {x, y},
                   {x - 17, y + 7 + lean}},
                  papers[i % 4], 1);
        d.ellipse({x, y}, 10, 7, papers[i % 4]).depth(2);
    }
}

// When he does
void alarm_clock(Drawing& d, const Moment& m) {
    // Bells, case and lettering all take shake, and the feet don't, so the clock rattles on the
    // spot.
    const double shake = 3 * m.wave(3);
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.line_to({100 + side * 40, 150}, {100 + side * 58, 178}, 7, slate);
        d.ellipse({100 + side * 46 + shake, 34}, 30, 20, honey, side * 35).depth(5);
    }
    d.part();
    d.circle({100 + shake, 102}, 70, red).depth(10);
    d.circle({100 + shake, 102}, 55, cream).flat();
    d.part();
    paint_centred(d, "3 AM", {100 + shake, 87}, 28, ink);
}

// He lives next door, and has been waiting for the last one.
void kept_awake(Drawing& d, const Moment& m) {
    // Frame 3 is the only quiet one. It closes his eyes, turns the bend of his mouth over and lays
    // the pillows down: they stood from 112 to 206 beside his ears and now lie from 186 to 222.
    const bool quiet = m.frame == 3;
    d.box(4, 60, 300, 236, bark, 8).depth(7);
    d.box(16, 72, 288, 224, rgb(62, 66, 104), 4).flat();
    d.part();
    d.ellipse({150, 164}, 70, 62, moss).depth(10);
    for (const double side : {-1.0, 1.0}) {
        if (quiet) {
            paint_bend(d, {150 + side * 28, 146}, 15, 8, 4);
        } else {
            d.circle({150 + side * 28, 146}, 17, cream).flat();
            d.circle({150 + side * 22, 150}, 6, brick).detail();
        }
    }
    paint_bend(d, {150, 188}, 26, quiet ? 12 : -12, 4);
    d.part();
    for (const double side : {-1.0, 1.0})  // a pillow, until it is quiet
        d.box(150 + side * 88 - 30, quiet ? 186 : 112, 150 + side * 88 + 30, quiet ? 222 : 206, cream, 16)
            .depth(7);
    paint_speech(d, quiet ? "FINALLY!" : "STOP IT!", {70, 4}, 26, {150, 108});
}

// Whoever slept in this bedroom has drawn all seven pipes, a crayon each, and put a mark at their ends.
constexpr Color crayons[] = {red, sky, leaf, orange, orchid, teal, grape};

void tangle(Drawing& d, const Moment&) {
    // Shrinks the pipes' coordinates to the paper. 832 and 512 are the smallest x and y among the
    // corners, so those land on the margins 20 and 14; the largest, 2368 and 1984, land near 304
    // and 248, inside the sheet. A pipe beyond these limits needs new divisors.
    const auto on_paper = [](double x, double y) {
        return Point{20 + (x - 832) / 5.4, 14 + (y - 512) / 6.3};
    };
    // The order matters: the pipe at index i is drawn in crayons[i], and crayon shows the same
    // colour for frame i. Both lists need seven entries for the loop below.
    const std::vector<Point> pipes[] = {
        {{1152, 1536}, {896, 1536}, {896, 704}, {1280, 704}, {1280, 832}},
        {{1152, 1344}, {960, 1344}, {960, 576}, {1792, 576}, {1792, 832}},
        {{1152, 960}, {1024, 960}, {1024, 640}, {1536, 640}, {1536, 832}},
        {{2112, 1440}, {2368, 1440}, {2368, 512}, {1408, 512}, {1408, 832}},
        {{2112, 1248}, {2240, 1248}, {2240, 704}, {1920, 704}, {1920, 832}},
        {{2112, 1056}, {2304, 1056}, {2304, 640}, {1664, 640}, {1664, 832}},
        {{1152, 1152}, {832, 1152}, {832, 1984}, {1280, 1984}},
    };
    d.box(3, 3, 325, 269, cream, 3).depth(4);
    for (int i = 0; i < 7; ++i) {
        std::vector<Point> line;
        for (const Point& corner : pipes[i]) line.push_back(on_paper(corner.x, corner.y));
        d.stroke(line, {3}, crayons[i]).detail();
        // The dot sits on the first corner, so a pipe's list mustn't be empty.
        d.circle(line.front(), 7, crayons[i]).detail();
    }
    // The last pipe ends near 103, 248 on the paper, right at this box's left side: it is the one
    // that leads to the sweets.
    d.box(104, 230, 134, 262, honey, 2);  // the wardrobe, and what is in it
    paint_text(d, "SWEETS", {144, 234}, 24, ink);
}

// What comes out of all other pipes, and isn't sweet
void not_sweets(Drawing& d, const Moment& m) {
    if (!m.frame) return;
    // Everything is placed around a point that falls 22 with each frame: 22, 44, then 66 in frame
    // 3. Nothing is drawn in frame 0.
    const auto at = [&](double x, double y) { return Point{128 + x, 22.0 * m.frame + y}; };
    if (m.says("socks")) {
        for (const double x : {-40.0, 8.0}) {
            d.part();
            const Shape& sock = d.polygon({at(x, -28), at(x + 18, -28), at(x + 18, 4), at(x + 36, 10),
                                           at(x + 36, 24), at(x, 24)},
                                          x < 0 ? pink : sky, 5)
                                    .depth(4);
            for (const double y : {-22.0, -12.0})
                d.line_to(at(x, y), at(x + 18, y), 4, cream).detail().on(sock);
        }
    } else if (m.says("homework")) {
        d.part();
        // box wants edges rather than corners, so only one coordinate is taken from each point; in
        // frame 3 the sheet spans 94 to 162 across and 40 to 92 down.
        d.box(at(-34, 0).x, at(0, -26).y, at(34, 0).x, at(0, 26).y, cream, 3).depth(5);
        paint_centred(d, "F", at(0, -20), 28, red);
        d.line_to(at(-22, 14), at(22, 14), 3, slate);
    } else {
        d.part();
        d.line_to(at(0, 4), at(0, 30), 18, leaf);
        // The middle crown is listed last so that it comes in front of the other two, and it sits
        // 18 higher.
        for (const double x : {-22.0, 22.0, 0.0}) {
            d.part();
            d.circle(at(x, x == 0 ? -18 : 0), 22, moss).depth(6);
        }
    }
    if (m.frame < 3) return;
    // The word waits for frame 3. Its choice repeats the one above, broccoli being whatever is
    // left over, so a new find has to be added in both places.
    const char* what = m.says("socks") ? "SOCKS!" : m.says("homework") ? "HOMEWORK!" : "BROCCOLI!";
    paint_centred(d, what, {128, 8}, 32, honey);
}

void crayon(Drawing& d, const Moment& m) {
    // The frame is the index of the pipe this crayon belongs to, and must stay within 0 to 6.
    d.stroke(curve({{8, 34}, {14, 12}, {26, 20}, {20, 36}, {32, 30}, {38, 10}}), {5}, crayons[m.frame])
        .detail();
    d.circle({24, 24}, 15, crayons[m.frame]).flat();
}

// Several names in one string share a function, as the three notes do, and tone then asks says
// which of them it is drawing.
const Table<Motif> pictures{{"sewer_tangle", tangle},
                            {"sewer_crayon", crayon},
                            {"sewer_not", not_sweets},
                            {"sewer_piper", piper},
                            {"sewer_notemid sewer_notehigh sewer_notelow", tone},
                            {"sewer_keptawake", kept_awake},
                            {"sewer_threeam", alarm_clock},
                            {"sewer_burp", burp},
                            {"sewer_wrappers", wrappers},
                            {"sewer_latetowel", late_towel},
                            {"sewer_neighbour", neighbour},
                            {"sewer_goldfish", goldfish},
                            {"sewer_occupied", occupied},
                            {"sewer_occupiedword", word},
                            {"sewer_shower", shower}};

}  // namespace

}  // namespace art

/*
 * Paints the sauna, the bath, the clothes and the birthday party, with one function for a picture
 * and a table at the end that finds it by name. What moves is worked out afresh from the Moment:
 * beat and wave drive what repeats, frame and progress what has happened so far. Nothing is
 * remembered between two calls, so a picture follows from its Moment alone. bather() is shared by
 * the sauna and by the one without a towel, with heat deciding how far gone he is.
 */
#include <cctype>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Where the devils of the dungeon have their evening off: a sauna, the bar, and somebody's birthday
namespace art {

namespace {

using half::InRoom;

// Sits on a bench, and melts
void bather(Drawing& d, const InRoom& in, double x, double floor, double heat, const Moment& m) {
    // heat runs from 0 to 1 and drives everything about him: the colour here, then the towel, the
    // bend of eyes and mouth, and the number of drops. floor is the height he sits on, and his
    // points are measured up from it.
    const Color hide = mix(rgb(244, 170, 150), rgb(206, 34, 40), heat);
    d.part();
    d.blob(in({{x - 5.4, floor},
               {x - 5, floor - 4.4},
               {x - 2.4, floor - 6.2},
               {x + 2.4, floor - 6.2},
               {x + 5, floor - 4.4},
               {x + 5.4, floor}}),
           hide)
        .depth(12);
    // Of the values passed in here, 0.1, 0.4 and 0.7 keep the towel, and 1 loses it.
    if (heat < 0.95) {  // the last one has none left
        d.part();
        d.blob(in({{x - 5.2, floor},
                   {x - 5, floor - 2.4},
                   {x, floor - 1.8},
                   {x + 5, floor - 2.4},
                   {x + 5.2, floor}}),
               cream)
            .depth(7);
        for (const double side : {-2.4, 0.0, 2.4})
            d.line_to(in(x + side, floor - 1.6), in(x + side, floor - 0.2), 3, sky).detail();
    }
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.polygon(
             in({{x + side * 1.4, floor - 9.4}, {x + side * 3.2, floor - 11.4}, {x + side * 3, floor - 8.6}}),
             cream, 4)
            .depth(4);
    }
    d.part();
    d.blob(in({{x - 3.2, floor - 7.6},
               {x - 2.6, floor - 9.6},
               {x, floor - 10.2},
               {x + 2.6, floor - 9.6},
               {x + 3.2, floor - 7.6},
               {x + 1.8, floor - 5.4},
               {x - 1.8, floor - 5.4}}),
           hide)
        .depth(8);
    // The eyes turn over above 0.6 and the mouth above 0.95, so the bather at 0.7 has tired eyes
    // and still the mouth of the cooler ones.
    for (const double side : {-1.0, 1.0})
        paint_bend(d, in(x + side * 1.3, floor - 8), 10, heat > 0.6 ? -6 : 5, 3);
    paint_bend(d, in(x, floor - 6.4), 12, heat > 0.95 ? -6 : 4, 3);
    // int() cuts off the fraction: a heat of 0.1 gives 3 drops, 0.4 gives 5, 0.7 gives 7 and 1
    // gives 9.
    for (int i = 0; i < 3 + int(heat * 6); ++i) {
        // A drop starts again after one whole beat. The floor goes into the scatter so that
        // bathers on different benches don't drip in step; on its way a drop sinks from floor - 9
        // towards floor - 1.
        const double way = std::fmod(m.beat + scatter(i, int(floor)), 1.0);
        d.ellipse(in(x - 4.6 + scatter(i, 2) * 9.2, floor - 9 + way * 8), 3.4, 5.4, ice).flat();
    }
}

void sauna(Drawing& d, const Moment& m) {
    constexpr InRoom in{1, 3};
    // The higher the bench, the hotter: y grows downwards, so floor 21 is the top one and gets
    // 0.7.
    bather(d, in, 27.4, 37, 0.1, m);
    bather(d, in, 6.6, 29, 0.4, m);
    bather(d, in, 27.4, 21, 0.7, m);
    d.part();
    in.box(d, 8.6, 36.2, 14.4, 38.6, cocoa, 4).depth(4);
    paint_centred(d, "FOUND", in(11.5, 36.8), 15, cream);
}

// He says something only to who has come up, gets it back, and it doesn't help.
void towelless(Drawing& d, const Moment& m) {
    constexpr InRoom in{1, 3};
    // The comparison is exact: a progress of 0.99 still leaves him without his towel.
    const bool has_it = m.progress == 1;
    bather(d, in, 7.4, 13, 1, m);
    if (has_it) {
        d.part();
        // The cloth is 2.2 wide, and his body reaches 5.4 to either side, which is 10.8.
        const Shape& cloth = in.box(d, 7.6, 9.8, 9.8, 12.8, cream, 2).depth(3);
        for (const double x : {8.2, 8.7, 9.2}) d.line_to(in(x, 9), in(x, 13), 1.4, sky).detail().on(cloth);
    }
    if (m.frame > 0) paint_speech(d, has_it ? "TOO SMALL!" : "MY TOWEL!", in(12, 4), 18, in(8.8, 6.7));
}

// No pain, and no gain: it has no floor.
void bath(Drawing& d, const Moment& m) {
    // One offset for body, head, beak and eye of the duck. A part without it would come loose as
    // the rest bobs.
    const double floats = 3 * m.wave();
    for (int i = 0; i < 5; ++i) {
        d.part();
        d.circle({14.0 + i * 17, 62 - 5.0 * (i % 2)}, 15, cream).depth(4);
    }
    d.part();
    // The water comes after the foam and hides its lower part, and before the duck, which stays in
    // front of both.
    d.box(0, 66, m.width, m.height, sky, 4).depth(4);
    paint_centred(d, "NICE", {m.width / 2, 78}, 19, cream);
    d.part();
    d.ellipse({50, 42 + floats}, 17, 10, lemon).depth(4);
    d.circle({38, 28 + floats}, 10, lemon).flat();
    d.ellipse({27, 30 + floats}, 6, 3, orange).flat();
    d.circle({36, 26 + floats}, 2, ink).detail();
}

// Who comes by takes it along. It isn't his.
void towel(Drawing& d, const Moment& m) {
    const Shape& cloth = d.box(4, 2, m.width - 4, m.height - 4, cream, 4).depth(9);
    // The stripes run the full height, past both ends of the cloth, so that none stops short of
    // its hem.
    for (const double x : {0.25, 0.5, 0.75})
        d.line_to({m.width * x, 0}, {m.width * x, m.height}, 6, sky).detail().on(cloth);
}

// Who sits on the way out. Some trousers burn.
void trousers(Drawing& d, const Moment& m) {
    // More than one of these might hold, and then the first in the chain wins, for the colour as
    // well as for the pattern below. Keep both chains in the same order.
    const bool knight = m.says("knight"), fireman = m.says("fireman"), swimmer = m.says("swimmer");
    const bool skirt = m.says("skirt");
    // Goes into the points from 78 downwards only. The waist stays put, so the seat sags instead
    // of sliding down as a whole.
    const double sinks = 2 * m.wave();
    const Shape& seat = d.blob({{28, 8},
                                {20, 48},
                                {26, 78 + sinks},
                                {45, 88 + sinks},
                                {64, 80 + sinks},
                                {83, 88 + sinks},
                                {102, 78 + sinks},
                                {108, 48},
                                {100, 8}},
                               knight    ? steel
                               : fireman ? honey
                               : swimmer ? sea
                               : skirt   ? rose
                                         : cream)
                            .depth(9);
    d.line_to({64, 44}, {64, 82 + sinks}, 2.4, ink).detail().on(seat);
    if (knight) {
        for (int i = 0; i < 10; ++i) d.circle({18.0 + i * 10.2, 22}, 2.4, ink).detail().on(seat);
        for (const double x : {36.0, 92.0}) d.line_to({x, 40}, {x - 8, 62}, 4, smoke).detail().on(seat);
    } else if (fireman) {
        for (const double y : {30.0, 44.0}) d.line_to({0, y}, {128, y}, 4.5, smoke).detail().on(seat);
        paint_centred(d, "FIREMAN", {64, 10}, 11, brick);
    } else if (swimmer) {
        // Steps of 0.37 set the drops apart: at beat 0 they are at 0, 0.37, 0.74, 0.11 and 0.48 of
        // their fall of 30. They aren't tied to the seat, so they can drip off below it.
        for (int i = 0; i < 5; ++i)
            d.ellipse({22.0 + i * 21, 62 + std::fmod(m.beat + i * 0.37, 1.0) * 30}, 3, 5, ice).flat();
        paint_centred(d, "WET", {64, 16}, 15, ice);
    } else {
        // Dots for the skirt and stripes for plain trousers share the count. The last stripe is at
        // 6 + 11 * 11 = 127, just inside the width of 128 from the table.
        for (int i = 0; i < 12; ++i)
            if (skirt)
                d.circle({10 + 108 * scatter(i, 3), 12 + 66 * scatter(i, 4)}, 5, cream).detail().on(seat);
            else
                d.line_to({6.0 + i * 11, 0}, {6.0 + i * 11, 96}, 2.4, sky).detail().on(seat);
    }
}

// What one reads before one knocks, and who has learned from it
void burning_question(Drawing& d, const Moment&) {
    d.box(3, 3, 301, 45, cream, 6).depth(4);
    // 152 is the middle of the board, halfway between 3 and 301.
    paint_centred(d, "WHOSE PANTS BURN?", {152, 14}, 18, brick);
}

void stands(Drawing& d, const Moment& m) {
    // Moves the shoulders and the head, while hips and hem keep their place: he nods without
    // leaving the ground.
    const double nod = 2 * m.wave();
    d.part();
    const Shape& pyjamas =
        d.blob({{70, 60 + nod}, {44, 110}, {52, 191}, {148, 191}, {156, 110}, {130, 60 + nod}}, cream)
            .depth(9);
    for (int i = 0; i < 12; ++i)
        d.line_to({41.0 + i * 11, 60}, {41.0 + i * 11, 191}, 2.4, sky).detail().on(pyjamas);
    d.circle({136, 156}, 15, ink).detail().on(pyjamas);  // still smoking
    for (int i = 0; i < 3; ++i) {
        // Three puffs, a third of a beat apart. Each climbs 60, from 150 to 90, and grows from 4
        // to 12; its see_through value reaches 0 at the end, where it jumps back to the start.
        const double way = std::fmod(m.beat + i / 3.0, 1.0);
        d.circle({158 + 8 * std::sin(way * 9), 150 - way * 60}, 4 + way * 8, smoke)
            .detail()
            .see_through(0.7 * (1 - way));
    }
    d.part();
    d.circle({100, 44 + nod}, 34, skin).depth(6);
    for (const double side : {-1.0, 1.0}) d.circle({100 + side * 13, 40 + nod}, 5, ink).flat();
    paint_bend(d, {100, 60 + nod}, 12, -4, 3);
    paint_speech(d, "I'LL STAND.", {150, 8}, 17, {128, 52});
}

// A tin of muffins, each nearer to the last: somebody has baked them
void muffin_tin(Drawing& d, const Moment&) {
    constexpr InRoom in{1, 12};
    // The gaps shrink by 2 each time: 18, 16, 14, 12, 10. A new cup has to keep that row going,
    // and whatever lies beyond 80 is taken for the big one.
    constexpr double cups[] = {12, 30, 46, 60, 72, 82};
    for (const double x : cups) {
        const double wide = x > 80 ? 4 : 2;
        d.part();
        const Shape& paper =
            footing(d, in({{x - 0.6, 25}, {x + wide + 0.6, 25}, {x + wide + 0.1, 30}, {x - 0.1, 30}}),
                    x > 80 ? sky : rose, 3)
                .depth(5);
        // Half a unit is exact in binary, so the sum doesn't drift: 4 folds on a cup of 2, and 8
        // on the one of 4.
        for (double fold = x; fold < x + wide; fold += 0.5)
            d.line_to(in(fold, 25.3), in(fold, 29.8), 1.6, cream).detail().on(paper);
    }
    d.part();  // one candle, in the last
    in.box(d, 85.4, 15.2, 86.2, 25, cream, 3).depth(3);
}

// Lit by whoever burns and flies past
void candle_flame(Drawing& d, const Moment& m) {
    // The centre stays 16 above the lower edge while the flame grows from 5 by 0 to 9 by 15.
    if (m.frame > 0)
        d.ellipse({m.width / 2, m.height - 16}, 5 + 4 * m.progress, 15 * m.progress, honey).flat();
}

void birthday_choir(Drawing& d, const Moment& m) {
    constexpr InRoom in{14, 5};
    struct Singer {
        double x;
        Color hide, hat;
    };
    // They move closer together to the right, with gaps of 16.4, 15, 13 and 11. The loop below
    // counts to five, so it has to change along with this list.
    constexpr Singer choir[] = {
        {22.6, red, sky}, {39, orchid, lemon}, {54, orange, leaf}, {67, rose, honey}, {78, red, mint}};
    for (int i = 0; i < 5; ++i) {
        const auto& [x, hide, hat] = choir[i];
        // Each singer is a fifth behind the one before, which sends the song along the row. The
        // lower half of the wave is cut off, so a mouth rests at 15 by 8 before it opens again,
        // towards 25 by 24. Dividing by 5.0 matters, as whole numbers would give 0 for all of
        // them.
        const double sings = std::max(0.0, m.wave(1, -i / 5.0)), y = 20 - sings * 0.6;
        d.part();
        d.blob(in({{x - 5, 31}, {x - 4.4, 25}, {x, 23.4}, {x + 4.4, 25}, {x + 5, 31}}), shaded(hat, 0.25))
            .depth(10);
        for (const double side : {-1.0, 1.0}) {
            d.part();
            d.polygon(in({{x + side * 2, y - 2.6}, {x + side * 4.4, y - 4.8}, {x + side * 3.6, y - 1}}),
                      cream, 3)
                .depth(4);
        }
        d.part();
        d.ellipse(in(x, y), 62, 60, hide).depth(11);
        d.part();
        const Shape& paper =
            d.polygon(in({{x - 1.8, y - 3}, {x + 0.3, y - 7.4}, {x + 1.8, y - 3}}), hat, 3).depth(5);
        d.line_to(in(x - 2, y - 4), in(x + 2, y - 5), 4, cream).detail().on(paper);
        for (const double side : {-1.0, 1.0}) paint_bend(d, in(x + side * 1.5, y - 0.9), 13, -8, 3.4);
        d.ellipse(in(x, y + 1.6), 15 + sings * 10, 8 + sings * 16, ink).flat();
    }
}

// One word each, for whoever comes by on fire
void birthday_word(Drawing& d, const Moment& m) {
    if (m.frame == 0) return;
    // Takes what follows the last underscore: a name ending in "_butt" gives "butt". Without an
    // underscore rfind returns npos, and npos + 1 wraps to 0, so the whole name would be the word.
    std::string word{m.name.substr(m.name.rfind('_') + 1)};
    for (char& letter : word) letter = static_cast<char>(std::toupper(letter));
    // Has to come before the width is measured below, or the bubble would be placed for the
    // shorter word.
    if (word == "BUTT") word += '!';
    const double middle = m.width / 2;
    // Half the width of the text and 13 more to the left of the middle: a text 60 wide starts 43
    // before it.
    paint_speech(d, word, {middle - text_width(word, 22) / 2 - 13, 3}, 22, {middle + 8, m.height - 3});
}

// The trousers are drawn in fixed numbers for 128 by 96, hence the size beside them.
const Table<Motif> pictures{{"dungeon_sauna", sauna},
                            {"dungeon_towel", towel},
                            {"dungeon_towelless", towelless},
                            {"dungeon_candleflame", candle_flame},
                            {"dungeon_bath", bath},
                            {"dungeon_birthdaychoir", birthday_choir},
                            {"dungeon_birthdayword", birthday_word},
                            {"dungeon_trousers", trousers, 128, 96},
                            {"dungeon_burningquestion", burning_question},
                            {"dungeon_stands", stands},
                            {"dungeon_muffintin", muffin_tin}};

}  // namespace

}  // namespace art

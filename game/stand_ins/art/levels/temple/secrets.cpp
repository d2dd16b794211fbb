/*
 * Paints the hidden corners of a temple: an abbot's head cut open into rooms, the sneeze that
 * follows, an unlit candle and its flame, three abbots in hiding, and an empty helmet. Each
 * picture is a function of a Drawing and a Moment; the Moment brings frame, progress and beat, and
 * nothing is kept between calls. The table at the end ties names to these functions. Large
 * pictures name points in cells of the room through an InRoom, which holds the cell where the
 * picture begins. Later shapes lie over earlier ones, so the order of calls matters.
 */
#include <tuple>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Small troubles of large monks: one has to sneeze, and one candle has gone out
namespace art {

namespace {

using half::InRoom;

constexpr Color flesh = rgb(236, 176, 140), cavity = rgb(206, 122, 128), pale = rgb(236, 178, 172),
                wax = rgb(250, 232, 190);

// An abbot from the side, cut open. He looks to the left, and is bald where it matters.
void sneeze(Drawing& d, const Moment&) {
    constexpr InRoom in{0, 0};
    const Shape& head = d.polygon(in({{3, 7},
                                      {12, 2},
                                      {32, 2},
                                      {42, 8},
                                      {43.4, 20},
                                      {43.4, 47},
                                      {6, 47},
                                      {2, 40},
                                      {0.4, 30},
                                      {2.4, 20}}),
                                  flesh, 34)
                            .depth(18);
    for (int i = 0; i < 9; ++i)  // what is left of his hair
        d.circle(in(42.6 - 0.1 * i, 9 + i * 2), 22, bark).detail().on(head);
    // Carves one floor into the head, from x = 4 to x = 40. The wavy strokes run from top + 1 to
    // top + 6, so a room must be more than six cells high to hold them; the lower two have eight.
    const auto room = [&](double top, double bottom) {
        d.part();
        const Shape& hollow = in.box(d, 4, top, 40, bottom, cavity, 4).flat();
        for (int i = 0; i < 12; ++i)
            d.stroke(curve({in(4 + i * 3.2, top + 1), in(5.4 + i * 3.2, top + 2.6),
                            in(4.4 + i * 3.2, top + 4.4), in(6 + i * 3.2, top + 6)}),
                     {7}, shaded(cavity, 0.1))
                .detail()
                .on(hollow);
    };
    room(8, 18), room(22, 30), room(34, 42);
    d.part();
    // A shaft is 4.1 deep while the flesh between two rooms is 4, so it reaches a little into the
    // room below and leaves no seam: 18 + 4.1 = 22.1, and that room begins at 22. The first entry
    // spells out std::pair so that the type of the list can be deduced; the next may then be bare
    // braces.
    for (const auto& [x, top] : {std::pair{10.0, 18.0}, {30.0, 30.0}}) {  // up through his nose
        in.box(d, x, top, x + 4, top + 4.1, shaded(cavity, 0.4), 0).detail();
        in.box(d, x, top, x + 4, top + 0.3, honey, 0).flat();  // what bears who has climbed up
    }
    // The heights put each label one cell below the ceiling of its room: 35 under 34, 23 under 22,
    // 9 under 8. Moving a room means moving its words.
    for (const auto& [words, x, y] : {std::tuple{"EAR", 21.6, 35.0},
                                      {"NOSE", 34.4, 35.0},
                                      {"OTHER EAR", 21.4, 23.0},
                                      {"NOSE AGAIN", 4.6, 23.0},
                                      {"BALD SPOT", 29.0, 9.0}})
        paint_text(d, words, in(x, y), 15, pale);
    d.part();
    for (const double x : {6.6, 7.8}) d.circle(in(x, 45), 5, shaded(flesh, 0.5)).detail();
    paint_text(d, "AH...", in(12, 43.7), 26, brick);  // it grows from floor to floor
    paint_text(d, "AAAH...", in(17, 30.9), 32, brick);
    paint_text(d, "AAAAAAH...", in(17, 18.7), 38, brick);
}

// It comes when one steps on what tickles him.
void tchoo(Drawing& d, const Moment& m) {
    if (m.frame == 0) return;
    const Point nose{300, 190};
    for (int i = 0; i < 26; ++i) {
        // scatter is asked by the number of the drop and not by the moment, while progress carries
        // the drop outwards. At progress 0 they all sit on the nose; at 0.5 a drop whose second
        // scatter is 0.4 has gone 300 * 0.5 * 0.4 = 60.
        const Point drop = nose + towards(110 + 140 * scatter(i)) * (300 * m.progress * scatter(i, 1));
        d.circle(drop, 4 + 7 * scatter(i, 2), ice).flat();
    }
    d.part();
    paint_centred(d, "TCHOO!", {300, 60}, 50 + 50 * m.progress, brick);
}

// The hair goes on first, as nine balls from -48 to 48, and an ellipse of skin is then laid over
// it, which leaves a ring around a bald spot. For i = 0 and i = 8 the remainder is 0, so the
// outermost two sit lower, at -10 rather than -24.
void abbots_head(Drawing& d, Point middle) {
    const auto at = [&](double x, double y) { return middle + Point{x, y}; };
    d.circle(middle, 52, skin).depth(9);
    for (int i = 0; i < 9; ++i) d.circle(at(i * 12.0 - 48, i % 8 == 0 ? -10.0 : -24), 11, bark).detail();
    d.ellipse(at(0, -30), 34, 18, skin).detail();
    for (const double side : {-1.0, 1.0}) {
        d.circle(at(side * 19, -2), 11, cream).flat();
        d.circle(at(side * 19 - 4, 0), 5, ink).detail();
    }
}

// His neighbour in the choir has brought a handkerchief, and ducks.
void bless_you(Drawing& d, const Moment& m) {
    // Moves all that follows down by what is left of 120: he starts 120 too low, is 60 too low at
    // progress 0.5 and in place at 1. It has to come before the first shape.
    d.place = d.place.at({0, 120 * (1 - m.progress)});
    d.blob({{50, 330}, {62, 200}, {128, 164}, {194, 200}, {206, 330}}, cocoa).depth(12);
    d.part();
    abbots_head(d, {128, 138});
    d.ellipse({128, 166}, 12, 7, brick).flat();
    d.part();
    d.stroke({{188, 236}, {246, 220}, {262, 172}}, {18, 15, 12}, cocoa).depth(5);
    d.polygon({{236, 110}, {318, 124}, {300, 196}, {268, 170}, {238, 190}}, cream, 6).depth(5);
    if (m.progress > 0.5) paint_speech(d, "BLESS YOU!", {20, 8}, 26, {132, 82});
}

// Somebody has let it go out, and so it has nothing to say.
void candle(Drawing& d, const Moment& m) {
    constexpr InRoom in{52, 5};
    const Shape& body =
        footing(d, in({{54, 31}, {54, 21}, {62, 21}, {62, 16}, {85, 16}, {85, 31}}), wax, 8).depth(14);
    // Runs of wax, given as x, top and length. The tops repeat the steps of the outline above, 21
    // as far as x = 62 and 16 beyond, so a change there has to be made here too. The first goes
    // from 21.6 to 24.4.
    for (const auto& [x, top, length] : {std::tuple{55.0, 21.0, 3.4},
                                         {57.6, 21.0, 5.2},
                                         {63.0, 16.0, 6.0},
                                         {66.0, 16.0, 3.0},
                                         {73.0, 16.0, 4.4},
                                         {79.0, 16.0, 6.4},
                                         {83.0, 16.0, 3.4}})
        d.line_to(in(x, top + 0.6), in(x, top + length), 9, lit(wax, 0.7)).detail().on(body);
    for (int i = 0; i < 3; ++i) {
        // Three puffs, a third of a turn apart; fmod sends each back to the start, which needs a
        // beat that isn't negative. With beat 0.5 the last gets 1.167, so up is 0.167 and it has
        // risen one cell from y = 12. The divisor is 3.0, since whole numbers would give 0 for all
        // three.
        const double up = std::fmod(m.beat + i / 3.0, 1);
        d.circle(in(66 - up, 12 - up * 6), 6 + up * 9, smoke).detail().see_through(0.6 - 0.5 * up);
    }
}

// Its face, from the cell 66,18 of the room: it looks up to its wick, until that burns.
void candles_face(Drawing& d, const Moment& m) {
    constexpr InRoom in{66, 18};
    for (const double x : {69.0, 76.0}) {
        d.part();
        d.circle(in(x, 21), 26, cream).flat();
        d.circle(in(x, 20.4), 10 + 3 * m.progress, ink).detail();
    }
    paint_bend(d, in(72.5, 25), 34, -10 + 26 * m.progress, 6);
}

void flame(Drawing& d, const Moment& m) {
    if (m.frame == 0) return;
    const double high = 290 * m.progress;
    // The width is fixed and only the height grows, from a foot at y = 300, the lower edge of the
    // picture. At progress 1 the orange tip stands at 300 - 290 = 10 and the lemon one at 300 -
    // 191.4 = 108.6. The lemon tongue is called second, as it lies inside the orange one.
    const auto tongue = [&](double wide, double share, Color color) {
        d.blob({{100, 300},
                {100 - wide, 300 - high * share * 0.3},
                {100 - wide * 0.5, 300 - high * share * 0.66},
                {104, 300 - high * share},
                {100 + wide * 0.6, 300 - high * share * 0.6},
                {100 + wide, 300 - high * share * 0.26}},
               color)
            .flat();
    };
    tongue(70, 1, orange);
    d.part();
    tongue(44, 0.66, lemon);
    d.part();
    if (m.progress > 0.6) paint_speech(d, "AH, WARMER!", {171, 60}, 26, {150, 230});
}

// He means well; and one of them knows what somebody with a fire in his mouth would like.
void choirboy(Drawing& d, const Moment& m) {
    // Added to each y of head, hair, eyes and mouth, so that they move as one while gown and
    // collar stay still. A new part of the face needs it as well.
    const double nod = 2 * m.wave();
    d.blob({{24, 158}, {30, 96}, {64, 78}, {98, 96}, {104, 158}}, cream).depth(8);
    d.part();
    d.polygon({{34, 96}, {64, 88}, {94, 96}, {64, 116}}, red, 6).flat();
    d.part();
    d.circle({64, 58 + nod}, 30, skin).depth(6);
    d.blob({{34, 54 + nod}, {40, 26 + nod}, {64, 20 + nod}, {88, 26 + nod}, {94, 54 + nod}, {64, 40 + nod}},
           honey);
    for (const double side : {-1.0, 1.0}) {
        d.circle({64 + side * 12, 58 + nod}, 7, cream).flat();
        d.circle({64 + side * 12, 61 + nod}, 3, ink).detail();
    }
    paint_bend(d, {64, 72 + nod}, 9, 4, 3);
    if (m.says("chiliboy")) {
        d.stroke(curve({{52, 150}, {64, 128}, {90, 118}}), {11, 9, 3}, red).depth(3);
        paint_speech(d, "CHILI?", {46, 2}, 17, {84, 40});
    } else {
        paint_speech(d, "MILK?", {62, 2}, 17, {84, 40});
    }
}

// One in his bath, one who reads, and one who has won so far
void in_hiding(Drawing& d, const Moment& m) {
    // A frame other than 0 and 1 gets the one behind the curtain. Tub, book and curtain are
    // painted after the body, since they cover part of it.
    const bool bathes = m.frame == 0, reads = m.frame == 1;
    d.blob({{66, 318}, {72, 200}, {128, 168}, {184, 200}, {190, 318}}, bathes  ? skin
                                                                       : reads ? cocoa
                                                                               : grape)
        .depth(12);
    d.part();
    abbots_head(d, {128, 138});
    d.ellipse({128, 166}, 9, m.frame == 2 ? 4 : 9, brick).flat();
    d.part();
    if (bathes) {
        d.polygon({{24, 226}, {232, 226}, {212, 318}, {44, 318}}, tan, 12).depth(10);
        for (int i = 0; i < 9; ++i) d.circle({38 + i * 22.6, 224 - i % 2 * 8.0}, 16, cream).flat();
    } else if (reads) {
        d.polygon({{66, 214}, {128, 228}, {190, 214}, {190, 278}, {128, 292}, {66, 278}}, cream, 3).depth(6);
        paint_centred(d, "HOW TO", {128, 240}, 14, brick);
        paint_centred(d, "HIDE", {128, 262}, 14, brick);
    } else {
        d.box(28, 190, 96, 318, brick, 4).depth(8);  // half behind a curtain
        for (const double x : {44.0, 62.0, 80.0}) d.line_to({x, 196}, {x, 314}, 2, shaded(brick)).detail();
    }
    paint_speech(d, bathes ? "DO YOU MIND?" : reads ? "NOT YET!" : "YOU WIN.", {20, 10}, 18, {128, 82});
}

// All that there is to see of them until their wall is gone
void in_the_dark(Drawing& d, const Moment& m) {
    if (m.frame == 0) return;
    d.box(0, 0, m.width, m.height, shaded(grape, 0.7)).flat();
    paint_eyes(d, {m.width / 2, 232}, 16, 11, {-0.4, 0});
}

// The last one took the first thing that came to hand.
void curtain(Drawing& d, const Moment&) {
    d.box(0, 0, 64, 64, brick).detail();
    // The folds are 16 apart, and 56 + 16 falls on 8 in the next tile of 64, so tiles set side by
    // side go on without a break. The lines run from -4 to 68 to keep their ends outside the tile.
    for (const double x : {8.0, 24.0, 40.0, 56.0}) {
        d.line_to({x, -4}, {x, 68}, 5, lit(brick, 0.16)).detail();
        d.line_to({x + 7, -4}, {x + 7, 68}, 2, shaded(brick, 0.4)).detail();
    }
}

// Its owner has gone out, and keeps his treasure where others keep their thoughts.
void helmet(Drawing& d, const Moment& m) {
    constexpr InRoom in{28, 2};
    d.polygon(in({{34, 2}, {54, 2}, {54, 18}, {34, 18}}), shaded(steel, 0.62)).flat();
    for (int i = 0; i < 7; ++i)  // it is padded
        d.line_to(in(35 + i * 3, 2), in(35 + i * 3, 18), 2, shaded(steel, 0.5)).detail();
    paint_centred(d, "BACK SOON", in(43, 7), 24, honey);
    paint_centred(d, "PLEASE GUARD YOURSELF", in(43, 9.6), 11, honey);
    d.part();
    d.polygon(in({{30, 6},
                  {33, 3},
                  {38, 2},
                  {47, 2},
                  {52, 4},
                  {54, 9},
                  {54, 18},
                  {52.4, 18},
                  {52.4, 9.6},
                  {50.6, 5.4},
                  {46, 3.8},
                  {39, 3.8},
                  {34, 6},
                  {34, 14},
                  {30, 14}}),
              steel, 3)
        .depth(12);
    in.box(d, 30, 8, 33, 9.4, ink, 2).detail();  // he looked out of here
    for (int i = 0; i < 4; ++i) d.circle(in(32, 10.4 + i), 4, ink).detail();
    d.part();  // his plume hangs over it
    // Only the two middle points sway; the ends are fixed, so the plume stays fastened at 33,3.
    d.stroke(curve({in(33, 3), in(31, 5 + 0.3 * m.wave()), in(29.4, 9 + 0.4 * m.wave()), in(30, 13)}),
             {12, 17, 13, 4}, brick);
}

void visor(Drawing& d, const Moment& m) {
    d.box(1, 1, m.width - 1, m.height - 1, steel, 4).depth(8);
    for (const double x : {18.0, 32.0, 46.0}) d.line_to({x, 14}, {x, 50}, 5, ink).detail();
}

// A size, where a row has one, is that for which the coordinates were laid out: tchoo centres its
// word on 300 of 600. A row may hold two names with a space between them; choirboy then asks the
// Moment which one is meant.
const Table<Motif> pictures{{"temple_abbotsinhiding", in_hiding},
                            {"temple_inthedark", in_the_dark},
                            {"templehelmet", helmet},
                            {"templevisor", visor},
                            {"temple_curtain", curtain, 64, 64},
                            {"temple_sneeze", sneeze},
                            {"temple_tchoo", tchoo, 600, 240},
                            {"temple_blessyou", bless_you, 340, 340},
                            {"temple_candle", candle},
                            {"temple_candlesface", candles_face},
                            {"temple_flame", flame, 440, 300},
                            {"temple_choirboy temple_chiliboy", choirboy, 160, 160}};

}  // namespace

}  // namespace art

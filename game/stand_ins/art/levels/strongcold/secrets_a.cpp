/*
 * Draws wrapped presents, those who sit in them or watch over them, a duck in a paddling pool, and
 * somebody whose tongue is frozen to a post. The presents come from present(), which ties its
 * ribbon with bow(); the rest are figures built from back to front in room coordinates. Two things
 * in the Moment choose what is seen: says() tells apart the variants that share a function, and
 * frame tells which stage one has reached. The wave and the beat add the small movements.
 */
#include <algorithm>
#include <array>
#include <cmath>

#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Three presents nobody asked for: one too well wrapped, one asleep, and the weather
namespace art {

namespace {

using half::InRoom;

constexpr Color paper = rgb(196, 62, 74), inner_paper = rgb(42, 132, 128), ribbon = rgb(250, 200, 92),
                rubber = rgb(74, 156, 214), snow = rgb(232, 240, 250);

// Everything is a multiple of size, measured from the knot, and side mirrors one loop into the
// other. Both loops begin at the knot itself, so the disc drawn last hides where they meet. For a
// size of 18 the loops reach about 16 above the knot and 31 to either side.
void bow(Drawing& d, Point knot, double size, Color color) {
    for (const double side : {-1.0, 1.0}) {
        d.part();
        d.blob({knot, knot + Point{side * size * 0.9, -size * 0.9},
                knot + Point{side * size * 1.7, -size * 0.5}, knot + Point{side * size * 1.5, size * 0.1}},
               color)
            .depth(size / 6);
        d.ellipse(knot + Point{side * size, -size * 0.42}, size * 0.4, size * 0.18, shaded(color), side * 22)
            .detail();
    }
    d.part();
    d.circle(knot, size * 0.3, lit(color, 0.2)).depth(3);
}

// Fills a square of the given size. The box leaves the upper 20 pixels free for the bow, whose
// knot sits on its top edge; at size 96 the box goes from 4 to 92 across and from 20 to 95 down,
// with the ribbon from 38.4 to 57.6. A bow much larger than 18 would stick out above the square.
void present(Drawing& d, Point top_left, double size, Color color) {
    d.part();
    const Shape& box =
        d.box(top_left.x + 4, top_left.y + 20, top_left.x + size - 4, top_left.y + size - 1, color, 6)
            .depth(12);
    d.box(top_left.x + size * 0.4, top_left.y, top_left.x + size * 0.6, top_left.y + size, ribbon, 0)
        .flat()
        .on(box);
    bow(d, top_left + Point{size / 2, 20}, 18, ribbon);
}

// Not to be opened yet; the large one says that it may.
void gift(Drawing& d, const Moment& m) {
    present(d, {0, 0}, m.width, m.says("you") ? inner_paper : grape);
    if (!m.says("you")) return;
    d.part();
    // The label's height is taken from m.height, but present() used the width for both directions,
    // so the label sits right on the box as long as the picture is square.
    d.box(m.width * 0.14, m.height * 0.5, m.width * 0.86, m.height * 0.76, cream, 5).depth(5);
    paint_centred(d, "OPEN ME!", {m.width / 2, m.height * 0.57}, 27, brick);
}

// Santa and his reindeer keep an eye on them. The second frame is for who couldn't wait.
void listener(Drawing& d, const Moment& m) {
    // The negative corner moves the figure 7 units to the right, which leaves room on the left for
    // what he says.
    constexpr InRoom in{-7, 0};
    // The first picks who it is, the second his mood. Minding turns the face redder, tilts the
    // brows, opens the mouth from 3 to 9 and changes the words; until then both say the same.
    const bool santa = m.says("santa"), minds = m.frame > 0;
    d.part();
    d.blob(in({{5, 14.2}, {5.6, 11}, {11, 9.4}, {16.4, 11}, {17, 14.2}}), santa ? red : cocoa).depth(10);
    if (!santa)
        for (const double side : {-1.0, 1.0}) {
            d.part();
            for (const double tine : {0.0, 1.6})
                d.stroke(curve({in(11 + side * (2 + tine), 4.4 - tine * 0.6),
                                in(11 + side * (4.4 + tine), 3.6 - tine * 0.6),
                                in(11 + side * (4.6 + tine), 1.4)}),
                         {5, 4.4, 3.6}, tan)
                    .depth(2);
            d.ellipse(in(11 + side * 4.2, 6), 18, 10, cocoa, side * 25).depth(4);
        }
    d.part();
    const Color face = santa ? skin : cocoa;
    d.ellipse(in(11, 7.4), 52, 54, minds ? mix(face, red, 0.4) : face).depth(9);
    if (santa) {
        d.part();
        // The beard has to come before the mouth, which lies on it at 10.4, and the brim of the
        // hat before the brows, which overlap it.
        d.blob(in({{7.6, 8}, {8, 11}, {11, 13}, {14, 11}, {14.4, 8}, {11, 9}}), snow).depth(7);
        d.part();
        d.blob(in({{7.4, 5.6}, {8.6, 2.6}, {12, 1.4}, {16, 4}, {14.4, 5.6}}), red).depth(6);
        in.box(d, 7.2, 4.8, 14.8, 6, snow, 8).flat();
        d.circle(in(16, 4.4), 12, snow).depth(3);
    }
    for (const double side : {-1.0, 1.0}) {
        d.circle(in(11 + side * 1.3, 7), 12, cream).flat();
        d.circle(in(11.2 + side * 1.3, 7.3), 5, ink).detail();
        const double tilt = minds ? 0.4 : 0;
        // With a tilt of 0.4 the outer end is at 5.6 and the inner at 6.4. As y grows downwards,
        // that makes a frown.
        d.line_to(in(11 + side * 2.1, 6 - tilt), in(11 + side * 0.6, 6 + tilt), 3, santa ? snow : ink)
            .detail();
    }
    d.circle(in(11, 8.6), santa ? 8 : 15, santa ? rose : red).depth(4);
    d.ellipse(in(11, 10.4), 11, minds ? 9 : 3, brick).flat();
    const char* words = minds ? (santa ? "NOT YET!" : "I'LL TELL SANTA!") : "DON'T OPEN!";
    paint_speech(d, words, {4, 104}, 15, in(10, 10.4));
}

// Who has made it herself, and would like to know
void knitter(Drawing& d, const Moment& m) {
    constexpr InRoom in{0, 0};
    d.part();
    d.blob(in({{8, 14.2}, {8.6, 11}, {13, 9.6}, {17.4, 11}, {18, 14.2}}), orchid).depth(10);
    d.part();
    d.blob(in({{8.6, 7}, {9.4, 3.4}, {13, 2}, {16.6, 3.4}, {17.4, 7}, {13, 9}}), smoke).depth(7);
    d.circle(in(13, 2), 17, smoke).depth(4);
    d.part();
    d.ellipse(in(13, 6.8), 46, 46, skin).depth(8);
    for (const double side : {-1.0, 1.0}) {
        d.circle(in(13 + side * 1.3, 6.4), 14, cream).flat();
        d.circle(in(12.8 + side * 1.3, 6.6), 5, ink).detail();
    }
    paint_bend(d, in(13, 8.6), 13, 7, 3);
    // Each foot reaches 1.2 to the left of its leg. The second begins at 5.2 - 1.2 = 4, just clear
    // of the first leg, which ends at 3.8.
    for (const double x : {1.6, 5.2}) {  // both for the left foot
        d.part();
        d.polygon(in({{x, 7.4},
                      {x + 2.2, 7.4},
                      {x + 2.2, 12},
                      {x + 1.6, 12},
                      {x - 1.2, 12},
                      {x - 1.2, 11.9},
                      {x, 11.2}}),
                  red, 9)
            .depth(6);
        for (const double y : {8.0, 9.6}) in.box(d, x + 0.1, y, x + 2.1, y + 0.7, snow, 0).detail();
    }
    paint_speech(d, m.frame ? "NO RETURNS!" : "DO THEY FIT?", in(1.2, 4.2), 15, in(11.6, 8.4));
}

void present_to_wake(Drawing& d, const Moment& m) {
    // Frames 0, 1 and 2 are the three papers, and there is no fourth. guest() uses the same
    // colours for the opened ones, so a change here belongs there as well.
    present(d, {0, 0}, m.width, std::array{grape, leaf, teal}[m.frame]);
}

// The block is its lowest part; above it there is room for what he says.
void snorer(Drawing& d, const Moment& m) {
    // The present is a square as wide as the picture and stands at its bottom; breathing moves it
    // between 0 and 6 pixels below the top of that square. Eyes and mouth are placed from top, so
    // they go along.
    const double top = m.height - m.width + 3 + 3 * m.wave(), mid = m.width / 2;
    present(d, {0, top}, m.width, rose);
    for (const double side : {-1.0, 1.0}) paint_bend(d, {mid + side * 24, top + 48}, 10, 7, 4);
    d.circle({mid, top + 70}, 6 + 3 * m.wave(), ink).detail();
    for (int i = 0; i < 3; ++i) {
        // Three letters, a third of a cycle apart. Each rises from height - width - 30 to 0 while
        // it grows from 14 to 30: in a picture of 96 by 160, halfway up, it is at y = 17 with size
        // 22. The height has to exceed the width by more than 30, or they would not rise.
        const double way = std::fmod(m.beat + i / 3.0, 1.0);
        paint_text(d, "Z", {mid + 4 + way * 14, (m.height - m.width - 30) * (1 - way)}, 14 + way * 16, cream);
    }
}

// Who is in the present that was opened instead; its last frame is for as long as nobody has.
void guest(Drawing& d, const Moment& m) {
    // Later frames stay empty.
    if (m.frame > 0) return;
    const bool gone = m.says("gone"), left = m.says("not"), middle = m.says("next");
    // The colour tells which present was opened: grape, leaf and teal as in present_to_wake(), or
    // rose as in snorer(). When he is gone, the open paper is drawn and nothing else.
    const Color paper_of_it = gone ? rose : left ? grape : middle ? leaf : teal;
    const double floor = m.height, top = floor - 92;
    d.part();
    d.box(3, top, 93, floor - 1, shaded(paper_of_it, 0.4), 4).flat();
    for (const double x : {0.0, 86.0}) d.box(x, top, x + 10, floor - 1, paper_of_it, 2).flat();
    if (gone) return;
    d.part();
    d.blob({{18, floor - 2}, {24, floor - 50}, {48, floor - 62}, {72, floor - 50}, {78, floor - 2}}, smoke)
        .depth(8);
    for (const double x : {38.0, 58.0}) {
        d.circle({x, floor - 40}, 9, cream).flat();
        d.circle({x, floor - 42}, 4, ink).detail();
    }
    const char* words = left ? "NOT ME!" : middle ? "NEXT DOOR!" : "I ONLY HUM!";
    paint_speech(d, words, {left || middle ? 4.0 : 96.0, 4}, 26, {48, top - 8});
}

// As long as somebody snores, a duck can't sleep. Then she can.
void pool_duck(Drawing& d, const Moment& m) {
    constexpr InRoom in{30, 4};
    const bool awake = m.frame > 0;
    d.part();
    d.blob(in({{40, 20}, {39.6, 14}, {44, 13}, {51, 14}, {54, 11.6}, {53, 20}}), honey).depth(14);
    d.part();
    d.circle(in(43, 10.4), 52, honey).depth(12);
    d.part();
    d.blob(in({{40.4, 10.6}, {37.4, 11}, {37.6, 12}, {40.8, 12.4}}), orange).depth(4);
    if (awake) {
        d.circle(in(41.8, 9.6), 11, cream).flat();
        d.circle(in(41.5, 9.7), 5, ink).detail();
        paint_bend(d, in(41.9, 10.6), 10, 5, 3);
    } else {
        paint_bend(d, in(41.8, 9.4), 10, 7, 4);
    }
    d.part();
    d.blob(in({{40.4, 8.2}, {43, 5}, {48, 6}, {46, 8.6}}), red).depth(6);
    d.circle(in(48, 6.4), 9, cream).flat();
    d.line_to(in(40.2, 8.4), in(46.2, 8.6), 8, cream).flat();
    // Returning the call is allowed here because it yields void too. It skips the letters below,
    // which belong to the sleeping duck; they stand still and grow towards the upper left, 16, 28
    // and 40.
    if (awake) return paint_speech(d, "I CAN'T SLEEP!", in(30.2, 9.2), 12, in(37.6, 11.6));
    for (int i = 0; i < 3; ++i) paint_text(d, "Z", in(36.4 - i * 2.2, 10.4 - i * 0.4), 16 + i * 12, cream);
}

void paddling_pool(Drawing& d, const Moment& m) {
    constexpr InRoom in{0, 4};
    const double bob = m.wave() * 0.25;
    d.part();
    const Shape& water =
        d.polygon(in({{9, 18.4}, {52, 18.4}, {50, 20}, {11, 20}}), sky).flat().see_through(0.5);
    for (double x = 11; x < 50; x += 4)
        d.line_to(in(x + bob * 3, 18.8), in(x + 1.6 + bob * 3, 18.8), 3, ice).detail().on(water);
    d.part();
    const Shape& bank =
        footing(d, in({{0, 16}, {7, 16}, {11, 20}, {50, 20}, {54, 16}, {60, 16}, {60, 22}, {0, 22}}), rubber,
                2)
            .depth(8);
    for (double x = 1; x < 60; x += 4)
        d.circle(in(x, x < 8 || x > 54 ? 18 : 21), 9, lit(rubber, 0.5)).detail().on(bank);
    d.line_to(in(0, 16.3), in(7, 16.3), 5, lit(rubber, 0.5)).detail().on(bank);
    d.line_to(in(54, 16.3), in(60, 16.3), 5, lit(rubber, 0.5)).detail().on(bank);
}

// He has licked the lamp post, as everybody does once.
void stuck(Drawing& d, const Moment& m) {
    constexpr InRoom in{0, 3};
    // Moves the head, mouth and eyes by up to 0.15 units, while the long tongue keeps its place
    // between 13 and the post at 42.
    const double pull = 0.15 * m.wave();
    d.part();
    in.box(d, 42, 6, 44, 18.2, slate, 2).depth(9);
    in.box(d, 41.4, 17, 44.6, 18.2, slate, 3).depth(5);
    d.part();  // his coat, and a mitten to climb on
    d.blob(in({{3, 18.4}, {4.4, 15}, {9, 14}, {13, 15.4}, {14, 18.4}}), inner_paper).depth(10);
    d.part();
    d.stroke(curve({in(12, 17.4), in(16, 17.2), in(18, 15.8)}), {15, 14, 13}, inner_paper).depth(6);
    in.box(d, 16, 15, 22, 16.4, paper, 9).depth(5);
    d.part();
    const Shape& tongue = d.stroke({in(13, 12.8), in(42, 12.8)}, {12.4, 12.4}, rose).depth(6);
    d.line_to(in(14, 12.9), in(41, 12.9), 2, shaded(rose, 0.25)).detail().on(tongue);
    d.part();
    d.circle(in(9 - pull, 10.6), 82, skin).depth(14);
    d.part();
    d.ellipse(in(12.4 - pull, 12.9), 24, 19, brick).flat();
    // The head has just covered the near end of the tongue. This short piece repeats it on top of
    // the mouth, so that the tongue comes out over the lip.
    d.stroke({in(12.6, 12.8), in(16, 12.8)}, {12, 12.4}, rose).detail();
    for (const double x : {8.4, 11.6}) {
        d.circle(in(x - pull, 9.6), 17, cream).flat();
        d.circle(in(x + 0.5 - pull, 9.8), 7, ink).detail();
    }
    d.part();
    d.blob(in({{3.6, 9}, {4.6, 5.6}, {9, 4.4}, {13, 5.6}, {14.2, 8.4}, {9, 7.6}}), paper).depth(9);
    d.circle(in(8.6, 4.4), 14, snow).depth(4);
    d.part();
    for (const double x : {38.6, 40.2, 41.4}) d.circle(in(x, 12.2), 10, ice).flat();
    paint_speech(d, "I'M THTUCK!", in(15.6, 5), 22, in(13.6, 11.6));
}

const Table<Motif> pictures{{"strongcold_gift", gift},          {"strongcold_listens", listener},
                            {"strongcold_knitter", knitter},    {"strongcold_paddlingpool", paddling_pool},
                            {"strongcold_poolduck", pool_duck}, {"strongcold_poolpresent", present_to_wake},
                            {"strongcold_guest", guest},        {"strongcold_snorer", snorer},
                            {"strongcold_thtuck", stuck}};

}  // namespace

}  // namespace art

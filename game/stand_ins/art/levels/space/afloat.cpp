/*
 * Paints people and things adrift in water, one function for each picture, and a table at the end
 * ties picture names to functions. Three hatted heads share a helper that lays down hair, skin,
 * eyes, cheeks and nose under a brim; its callers then add a mouth and put the hat on top. Two
 * larger figures are placed in room positions through an InRoom, while the others count from their
 * picture's own corner. Later shapes cover earlier ones, so the order of the calls is part of each
 * picture.
 */
#include <array>
#include <cmath>

#include "game/stand_ins/art/ground.h"
#include "game/stand_ins/art/letters.h"

// Its passengers, up to their necks in water
namespace art {

namespace {

using half::InRoom;

constexpr Color paper = rgb(240, 236, 220), stripes = rgb(60, 110, 170), navy = rgb(44, 52, 92),
                frost = rgb(206, 238, 250), beard = rgb(236, 236, 240);
constexpr std::array<Color, 4> faces{skin, tan, cocoa, lit(skin, 0.3)};

// A head whose hat is the ground: its brim begins at that corner.
void face(Drawing& d, Point brim, double wide, Color color, const Moment& m, Color hair) {
    // Everything on the face is measured from the brim's corner and the width. With brim {16, 48}
    // and wide 160 the middle is 96, and the eyes land at 72 and 120, both at height 82.
    const double middle = brim.x + wide / 2;
    d.part();
    // Hair and skin both run 10 past the lower edge, so no chin shows and the head seems to go on
    // under water.
    d.box(brim.x + wide * 0.1, brim.y + 6, brim.x + wide * 0.9, m.height + 10, hair, wide * 0.2).flat();
    d.part();
    d.box(brim.x + wide * 0.16, brim.y + 8, brim.x + wide * 0.84, m.height + 10, color, wide * 0.2).depth(8);
    for (const double side : {-1.0, 1.0}) {  // up, at whose feet those are
        const Point eye{middle + side * wide * 0.15, brim.y + 34};
        d.part();
        d.circle(eye, wide * 0.085, cream).flat();
        d.circle(eye + Point{side * -2, -wide * 0.035}, wide * 0.035, ink).detail();
        d.circle(eye + Point{side * 16, 22}, 8, rose).detail().see_through(0.5);
    }
    d.part();
    d.ellipse({middle, brim.y + 46}, 8, 7, shaded(color, 0.12)).flat();
}

void lady(Drawing& d, const Moment& m) {
    const Point brim{16, 48};
    face(d, brim, 160, skin, m, rust);
    d.ellipse({96, 112}, 13, 8, red).detail();
    for (int i = 0; i < 7; ++i) {
        const Point flower{30 + i * 22.0, 38 - 12 * scatter(i)};
        // The stems end at 52, inside the brim that starts at 48 and is painted last, so their
        // ends are covered.
        d.line_to(flower, {flower.x, 52}, 2.4, moss).flat();
        d.part();
        for (int petal = 0; petal < 5; ++petal)
            d.circle(flower + towards(petal * 72) * 8, 7, i % 2 ? rose : lemon).flat();
        d.circle(flower, 5, i % 2 ? lemon : orange).detail();
    }
    d.part();
    d.box(16, 48, 176, 64, orchid, 7).depth(5);
}

void gentleman(Drawing& d, const Moment& m) {
    const Point brim{16, 48};
    face(d, brim, 160, tan, m, bark);
    // Matched by hand to the right eye, which face() puts at {120, 82}; a new brim or width has to
    // move this too.
    d.circle({119, 82}, 20, honey).detail().see_through(0.35);  // a monocle
    d.stroke(curve({{66, 112}, {82, 104}, {96, 108}, {110, 104}, {126, 112}}), {3, 7, 5, 7, 3}, bark).flat();
    d.part();
    const Shape& bowler = d.box(46, 10, 146, 60, ink, 20).depth(7);
    d.box(46, 40, 146, 50, red, 0).detail().on(bowler);
    d.part();
    d.box(16, 48, 176, 64, ink, 7).depth(5);
}

// Each with what he can't play any more on his head
void musician(Drawing& d, const Moment& m) {
    const Point brim{16, 32};
    // One number chooses skin, metal and trimming, so faces and metal must both keep four entries.
    // Frame 5, for example, gives player 1, the rust one with strings.
    const int who = m.frame % 4;
    constexpr Color metal[] = {honey, rust, red, steel};
    face(d, brim, 128, faces[std::size_t(who)], m, ink);
    d.ellipse({80, 100}, 10, 12, brick).detail();  // they sing now
    d.part();
    d.box(16, 32, 144, 48, metal[who], 6).depth(5);
    for (int i = 0; i < 6; ++i) {
        const Point at{32 + i * 19.0, 40};
        // Player 1 gets six thin strings between 36 and 45, on a hat that spans 32 to 48. The
        // others get six dots, smaller ones for player 2.
        who == 1 ? d.line_to({20, 36 + i * 1.8}, {140, 36 + i * 1.8}, 0.6, cream).detail()
                 : d.circle(at, who == 2 ? 3 : 5, shaded(metal[who], 0.4)).detail();
    }
    d.part();
    const Point note{110.0, 12};
    d.line_to(note, note + Point{0, -10}, 1.4, ink).detail();
    d.ellipse(note + Point{-4, 2}, 6, 4, ink).detail();
}

void boat(Drawing& d, const Moment& m) {
    for (int i = 0; i < 6; ++i) {
        const Point head{42 + i * 34.0, 30 - 8 * scatter(i)};
        d.part();
        d.circle(head, 15, faces[std::size_t(i) % 4]).flat();
        for (const double eye : {-5.0, 6.0}) d.circle(head + Point{eye, -2}, 2.4, ink).detail();
        d.box(head.x - 13, head.y - 19, head.x + 13, head.y - 9, i % 2 ? navy : rose, 3).flat();
    }
    d.part();
    // The hull is painted after the heads and starts at 40, so whatever of them hangs below that
    // is hidden and they seem to sit inside.
    d.polygon({{16, 40}, {240, 40}, {226, m.height - 8}, {30, m.height - 8}}, cream, 6).depth(9);
    d.box(16, 40, 240, 50, cocoa, 3).flat();
    paint_centred(d, "FULL. SORRY.", {129, 64}, 18, brick);
}

// He has paid for the whole cruise.
void reader(Drawing& d, const Moment& m) {
    // Positions go through in as room cells, but radii and line widths are handed on as they are,
    // in the drawing's own units.
    constexpr InRoom in{78, 12};
    d.part();
    const Shape& body = in.box(d, 82, 47, 108, 56, stripes, 12).depth(10);
    for (int i = 0; i < 8; ++i) in.box(d, 84.6 + i * 3.0, 47, 86 + i * 3.0, 56, cream, 0).detail().on(body);
    d.part();
    in.box(d, 105, 47, 112, 54, skin, 18).depth(8);
    for (const double x : {107.4, 110.0}) {
        d.circle(in(x, 49), 11, cream).flat();
        d.circle(in(x - 0.2, 48.7), 4, ink).detail();
    }
    d.part();
    const Shape& sheet = in.box(d, 91, 18, 107, 46, paper, 2).depth(6);
    d.line_to(in(99, 18), in(99, 46), 1.6, shaded(paper, 0.3)).detail().on(sheet);
    paint_text(d, "THE DAILY", in(92, 19), 26, ink);
    paint_text(d, "CRUISE", in(92, 21.2), 46, ink);
    in.box(d, 92, 24.8, 106, 25, ink, 0).detail();
    paint_text(d, "ALL IS WELL", in(92, 25.8), 27, brick);
    in.box(d, 92, 28.6, 98.4, 33.6, sky, 0).detail();  // the ship, as it was
    d.polygon(in({{92.8, 31.6}, {97.8, 31.6}, {97, 33}, {93.4, 33}}), red, 1).flat();
    in.box(d, 94, 30, 96.6, 31.6, cream, 1).flat();
    for (int i = 0; i < 26; ++i) {
        // The first twelve lines fill the left column from 34.6, under the little picture that
        // ends at 33.6. The other fourteen start at 29 beside it, right of the fold at 99. The
        // last lines lie at 44.5 and 43.95, short of the sheet's end at 46.
        const bool left = i < 12;
        const double y = left ? 34.6 + i * 0.9 : 29 + (i - 12) * 1.15;
        in.box(d, left ? 92 : 99.8, y, (left ? 96.6 : 104.4) + 1.6 * scatter(i), y + 0.34, slate, 0).detail();
    }
    // The hands straddle the sheet's sides at 91 and 107 and come after it, so the fingers lie
    // over the paper.
    for (const double x : {90.6, 105.8}) {
        d.part();
        in.box(d, x, 39, x + 1.6, 42, skin, 8).depth(3);
        for (int finger = 0; finger < 3; ++finger)
            in.box(d, x - 0.2, 39.3 + finger * 0.9, x + 1.9, 40 + finger * 0.9, skin, 4).flat();
    }
    d.part();
    d.ellipse(in(84, 46.4 + 0.2 * m.wave()), 9, 12, skin).flat();  // a toe
}

// He goes down with his ship, as soon as somebody tells him how.
void captain(Drawing& d, const Moment& m) {
    constexpr InRoom in{156, 22};
    d.part();
    const Shape& coat = in.box(d, 168, 47, 178, 56, navy, 6).depth(9);
    for (const double x : {171.4, 174.6}) d.circle(in(x, 49.4), 6, honey).detail().on(coat);
    d.part();
    in.box(d, 168, 40, 178, 49, skin, 8).depth(10);
    d.part();
    d.blob(
         in({{168, 45}, {170.6, 46.4}, {175.4, 46.4}, {178, 45}, {177.4, 49.6}, {173, 51.4}, {168.6, 49.6}}),
         beard)
        .depth(7);
    d.ellipse(in(173, 47.6), 13, 7, brick).detail();
    for (const double x : {170.8, 175.2}) {
        d.part();
        d.circle(in(x, 43.4), 16, cream).flat();
        d.circle(in(x, 43 + 0.2 * m.wave()), 6, ink).detail();
        d.line_to(in(x - 1.2, 42), in(x + 1.2, 42), 5, beard).flat();
    }
    d.ellipse(in(173, 45), 14, 11, rose).flat();
    d.part();
    const Shape& cap = in.box(d, 168, 38, 178, 41.4, cream, 5).depth(6);
    in.box(d, 168, 40.2, 178, 41.4, ink, 0).detail().on(cap);
    d.circle(in(173, 39.4), 10, honey).flat();
    d.part();  // his pipe has got wet
    d.stroke(in({{174.6, 47.4}, {178.6, 47.8}, {180.4, 46.6}}), {4, 4, 5}, bark).flat();
    in.box(d, 179.4, 44.6, 181.8, 47, bark, 4).flat();
    for (int i = 0; i < 5; ++i) {
        // Five bubbles follow each other a fifth of a climb apart, and fmod sends each back to the
        // pipe when it would reach 1. At beat 0 the fifth has rise 0.8: 16 cells up, radius 16,
        // see_through 0.5. fmod keeps the sign of its input, so this counts on a beat that isn't
        // negative.
        const double rise = std::fmod(m.beat + i * 0.2, 1.0);
        d.circle(in(180.6 + m.wave(1, i * 0.3) * 0.8, 44 - rise * 20), 8 + 10 * rise, ice)
            .detail()
            .see_through(0.9 - rise * 0.5);
    }
    paint_speech(d, "IS THIS THE BAR?", in(157, 32), 26, in(171, 38));
}

void floe(Drawing& d, const Moment& m) {
    d.part();
    // The block starts 20 left of the picture, which keeps its rounded left corners out of sight;
    // the right end stops 2 short of the edge and shows.
    const Shape& block = d.box(-20, 0, m.width - 2, 220, frost, 6).depth(10);
    for (int i = 0; i < 12; ++i)
        d.line_to({scatter(i) * 360, 20 + scatter(i, 1) * 90},
                  {30 + scatter(i) * 360, 8 + scatter(i, 1) * 90}, 4, cream)
            .detail()
            .on(block);
}

void ring(Drawing& d, const Moment& m) {
    d.part();
    const Shape& side = d.box(1, 14, m.width - 1, m.height - 1, red, 14).depth(7);
    // The bands have fixed places while the side follows m.width, so another width would need new
    // numbers here.
    for (const double x : {16.0, 52.0}) d.box(x, 14, x + 13, m.height, cream, 0).detail().on(side);
}

const Table<Motif> pictures{{"spaceafloat_lady", lady},         {"spaceafloat_gentleman", gentleman},
                            {"spaceafloat_musician", musician}, {"spaceafloat_boat", boat},
                            {"spaceafloat_reader", reader},     {"spaceafloat_captain", captain},
                            {"spaceafloat_floe", floe},         {"spaceafloat_ring", ring}};

}  // namespace

}  // namespace art

/*
 * Draws a cow from outside and cut open, a heap of hay and a bottle on its side. Points of the cow
 * and the bottle are written in room coordinates and go through in_room or in_bottle before they
 * reach the Drawing. Both cows share udder, legs, tail and spots, and so depend on the same
 * in_room. The shared parts come first and the body over them, because it hides where they are
 * joined; spots need the finished body to lie on.
 */
#include "game/stand_ins/art/ground.h"

// She gives milk, cheese, and on the way home the shortest way through.
namespace art {

namespace {

constexpr Color hide = rgb(250, 246, 238), spot = rgb(74, 56, 78), flesh = rgb(232, 110, 120),
                hay = rgb(246, 206, 100);

constexpr half::InRoom in_room{12, 8}, in_bottle{114, 26};

void spots(Drawing& d, const Shape& body, std::initializer_list<Point> places) {
    // A spot is 6.4 wide and 5 high around its place and may reach past the edge, as the head's
    // first one does: 65 - 3.4 = 61.6, and the head begins at 62. Hence it is put on the body.
    for (const Point place : places)
        d.blob({in_room(place.x - 3.4, place.y), in_room(place.x - 1, place.y - 2.6),
                in_room(place.x + 3, place.y - 1.6), in_room(place.x + 2.6, place.y + 1.8),
                in_room(place.x - 1.6, place.y + 2.4)},
               spot)
            .detail()
            .on(body);
}

// Lifted is in the picture's units, not the room's, as it is added after the conversion. Call this
// before the body is drawn, which covers the tops of the legs.
void legs_and_tail(Drawing& d, const Moment& m, double lifted) {
    // The far legs, in shade, come before the tail and the near legs.
    for (double x : {36.0, 58.0}) {
        d.part();
        // A box wants four single numbers, so x and y are taken from separate conversions; the 0
        // is a mere filler.
        d.box(in_room(x, 0).x, in_room(0, 38).y, in_room(x + 4, 0).x, in_room(0, 46).y, shaded(hide, 0.22), 4)
            .depth(6);
    }
    d.part();
    const Point root = in_room(24.6, 25.4);
    d.stroke(
        curve({root, root + Point{-60, 10 - lifted}, root + Point{-86, 100 - lifted * 2 + m.wave() * 14}}),
        {9, 7, 5}, hide);
    d.circle(root + Point{-87, 112 - lifted * 2 + m.wave() * 15}, 17, spot);
    for (double x : {24.0, 64.0}) {
        d.part();
        // The hind leg is the broader one, 24 to 30; the front one goes from 64 to 68.
        const double wide = x < 30 ? 6 : 4;
        d.box(in_room(x, 0).x, in_room(0, 36).y, in_room(x + wide, 0).x, in_room(0, 44.4).y, hide, 3)
            .depth(10);
        // The hoof starts 0.2 above the end of the leg, which leaves no gap.
        d.box(in_room(x, 0).x, in_room(0, 44.2).y, in_room(x + wide, 0).x, in_room(0, 46).y, spot, 3)
            .depth(4);
    }
}

void udder(Drawing& d) {
    d.part();
    d.ellipse(in_room(47, 40.6), 84, 34, rose).depth(9);
    for (double x : {43.6, 47.0, 50.4}) d.line_to(in_room(x, 42), in_room(x, 44), 8, rose);
}

void dairy_cow(Drawing& d, const Moment& m) {
    // From back to front: udder, legs, body, then the head, which overlaps the body from 62 on.
    udder(d);
    legs_and_tail(d, m, 0);
    d.part();
    const Shape& body = d.polygon({in_room(24, 24), in_room(64, 24), in_room(66, 30), in_room(66, 40),
                                   in_room(62, 41), in_room(27, 41), in_room(24, 38)},
                                  hide, 4)
                            .depth(20);
    spots(d, body, {{31, 29}, {42, 36}, {51, 27}, {60, 35}});
    d.part();  // what flies drink
    d.box(in_room(40, 0).x, in_room(0, 22).y, in_room(42, 0).x, in_room(0, 24).y, steel, 3).depth(4);
    d.part();
    const Shape& head = d.polygon({in_room(62, 16), in_room(80, 16), in_room(80, 39), in_room(78, 41),
                                   in_room(68, 41), in_room(62, 32)},
                                  hide, 5)
                            .depth(16);
    spots(d, head, {{65, 20}, {78, 27}});
    for (double x : {64.0, 74.4}) {
        d.part();
        d.polygon({in_room(x, 16.4), in_room(x + 0.4, 13.6), in_room(x + 2.4, 16.4)}, honey, 4);
    }
    d.part();
    // Muzzle and nostrils take the same shift, or the nostrils would slide about on it.
    const double chew = m.wave() * 5;
    d.ellipse(in_room(73.6, 36) + Point{chew, 0}, 96, 66, rose).depth(9);
    for (double x : {71.0, 76.2}) d.ellipse(in_room(x, 34.4) + Point{chew, 0}, 11, 15, brick).detail();
    d.stroke(curve({in_room(69.6, 38.2), in_room(73.6, 39), in_room(77.4, 38.2)}), {3}, brick).detail();
    paint_eyes(d, in_room(71.6, 23), 74, 30, {0.3, 0.4});
    d.part();
    d.line_to(in_room(60.6, 36), in_room(66, 41), 5, brick);
    d.box(in_room(61, 0).x, in_room(0, 40).y, in_room(64.4, 0).x, in_room(0, 43.4).y, honey, 10).depth(7);
}

// What she ate, in the order in which she did
void dairy_cow_open(Drawing& d, const Moment& m) {
    udder(d);
    legs_and_tail(d, m, 46);
    d.part();
    const Shape& body =
        d.polygon({in_room(24, 24), in_room(66, 24), in_room(74, 27), in_room(80, 28), in_room(81, 33),
                   in_room(74, 33), in_room(74, 41), in_room(27, 41), in_room(24, 41)},
                  hide, 3)
            .depth(16);
    spots(d, body, {{31, 28}, {51, 27.4}, {63, 29}});
    // A little longer than the body at both ends, 23 to 75 against 24 to 74, and tied to it with
    // on(body). The ribs are tied to this one in turn.
    const Shape& inside =
        d.polygon({in_room(23, 33), in_room(75, 33), in_room(75, 39), in_room(23, 39)}, shaded(flesh, 0.12))
            .detail()
            .on(body);
    // Ribs are 4 apart. Their ends stay in place and only the middle sways, each 0.2 further along
    // in the wave than the one before, so the movement passes through her.
    for (int rib = 0; rib < 12; ++rib)
        d.stroke(curve({in_room(27 + rib * 4, 32.6), in_room(26 + rib * 4 + 0.3 * m.wave(1, rib * 0.2), 36),
                        in_room(27 + rib * 4, 39.4)}),
                 {4}, shaded(flesh, 0.3))
            .detail()
            .on(inside);
    d.part();
    d.box(in_room(56, 0).x, in_room(0, 32.6).y, in_room(60, 0).x, in_room(0, 38).y, flesh, 12).depth(7);
    // The same piece of steel, 2 by 2, that sits on her back in the other picture.
    d.box(in_room(46, 0).x, in_room(0, 37).y, in_room(48, 0).x, in_room(0, 39).y, steel, 3)
        .depth(4);  // so there it is
    d.part();
    // Four teeth, 1.2 wide and 0.3 apart.
    for (int tooth = 0; tooth < 4; ++tooth)
        d.box(in_room(74.4 + tooth * 1.5, 0).x, in_room(0, 32.6).y, in_room(75.6 + tooth * 1.5, 0).x,
              in_room(0, 34).y, cream, 3);
    d.ellipse(in_room(79.4, 30.4), 34, 32, rose).depth(6);
    d.ellipse(in_room(80, 29.6), 6, 8, brick).detail();
    for (double x : {70.0, 73.4}) {
        d.part();
        d.circle(in_room(x, 27.4), 23, cream).depth(4);
        d.circle(in_room(x + 0.5, 27.6), 7, ink).detail();
    }
    for (double x : {66.6, 71.0}) {
        d.part();
        d.polygon({in_room(x, 25.6), in_room(x + 0.2, 22.6), in_room(x + 2, 26)}, honey, 4);
    }
    for (int puff = 0; puff < 3; ++puff) {  // she is sorry
        // Goes from 0 to 1 and starts over, with the puffs a third apart: at beat 0.5 they are at
        // 0.5, 0.83 and 0.17. On its way a puff drifts 8 to the left, grows from 12 towards 30,
        // and its see_through value falls from 0.7 towards 0.1.
        const double gone = std::fmod(m.beat + puff / 3.0, 1);
        d.part();
        d.circle(in_room(22.6 - gone * 8, 36 + std::sin(puff * 2.0) * 1.4), 12 + gone * 18, leaf)
            .flat()
            .see_through(0.7 - gone * 0.6);
    }
}

void hay_heap(Drawing& d, const Moment&) {
    const Shape& heap = d.polygon({{32, 32}, {160, 32}, {384, 256}, {32, 256}}, hay, 4).depth(14);
    for (int stalk = 0; stalk < 60; ++stalk) {
        // Separate scatter numbers for across, down and slant keep the stalks out of line. The
        // rectangle they are strewn over includes the corner beyond the slope, so they are put on
        // the heap.
        const Point at = {40 + scatter(stalk) * 320, 40 + scatter(stalk, 1) * 210};
        d.line_to(at, at + Point{26, 16 - scatter(stalk, 2) * 32}, 2.2, shaded(hay)).detail().on(heap);
    }
}

// Empty, or nearly. The way out is where the milk came in.
void bottle_lying(Drawing& d, const Moment&) {
    // The glass gets its edges from the strokes in sea further down, which are left open at the
    // right end.
    d.outline = 0;
    const std::vector<Point> shape{in_bottle(162, 31), in_bottle(134, 31), in_bottle(126, 40),
                                   in_bottle(118, 40), in_bottle(118, 46), in_bottle(162, 46)};
    d.polygon(shape, ice, 3).detail().see_through(0.4);
    // The wall of the bottle, between an outer line at 30 and an inner one at 34. The next two
    // strokes trace these same points, so all three have to be changed together.
    d.polygon({in_bottle(124, 30), in_bottle(162, 30), in_bottle(162, 34), in_bottle(128, 34),
               in_bottle(128, 45), in_bottle(118, 45), in_bottle(118, 40), in_bottle(124, 40)},
              lit(ice, 0.5), 3)
        .flat();
    d.stroke({in_bottle(118, 40), in_bottle(124, 40), in_bottle(124, 30), in_bottle(163, 30)}, {3}, sea)
        .detail();
    d.stroke(
         {in_bottle(118, 40), in_bottle(118, 45), in_bottle(128, 45), in_bottle(128, 34), in_bottle(163, 34)},
         {3}, sea)
        .detail();
    d.box(in_bottle(117.4, 0).x, in_bottle(0, 39.4).y, in_bottle(119.4, 0).x, in_bottle(0, 45).y, sea, 4)
        .flat();
    d.stroke(curve({in_bottle(130, 32), in_bottle(146, 31.6), in_bottle(158, 32)}), {5}, cream).detail();
    // Drawn after the glass, so the milk lies over its lower edge at 46.
    d.blob({in_bottle(130, 46), in_bottle(134, 45.2), in_bottle(148, 45.4), in_bottle(162, 45),
            in_bottle(162, 47), in_bottle(134, 47)},
           cream)
        .flat();
    d.box(in_bottle(142, 0).x, in_bottle(0, 44).y, in_bottle(144, 0).x, in_bottle(0, 46).y, hay, 3).depth(5);
}

// The heap's points reach exactly to 384 and 256, the size given here. The two cows are drawn in
// the same room coordinates, so one can take the other's place.
const Table<Motif> pictures{
    {"autumn_dairycowopen", dairy_cow_open},
    {"autumn_dairycow", dairy_cow},
    {"autumn_hayheap", hay_heap, 384, 256},
    {"autumn_bottlelying", bottle_lying},
};

}  // namespace

}  // namespace art

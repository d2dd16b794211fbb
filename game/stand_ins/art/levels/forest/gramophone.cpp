/*
 * Paints a gramophone in two layers, with the notes that leave it and a neighbour in his bed. The
 * back layer holds the arm and the inside of the horn; the front layer holds the cabinet, the
 * record, the needle and the horn's lower lip, so that something can pass between them. Both place
 * their points through the same in, and the lip follows the lower edge of the bell behind it:
 * change one and the other must follow. The bed has a room of its own.
 */
#include "game/stand_ins/art/footing.h"
#include "game/stand_ins/art/ground.h"

// A gramophone that somebody has left in the wood: its record is run on, and its horn run through. At half
// its size
namespace art {

namespace {

constexpr half::InRoom in{40, 0};

constexpr Color cabinet = rgb(150, 88, 56), brass = rgb(238, 188, 84), horn_red = rgb(206, 72, 78),
                inside = rgb(150, 44, 62), vinyl = rgb(44, 40, 56);

void back(Drawing& d, const Moment&) {
    // The arm, from the needle to the horn
    d.stroke(curve({in(119.5, 27), in(118, 21), in(106, 20), in(92, 20), in(88, 20)}), {15, 15, 16, 17, 17},
             brass)
        .depth(9);
    d.part();
    const Shape& bell = d.polygon({in(87, 17), in(76, 15), in(64, 11), in(54, 5), in(45, 1), in(42, 9),
                                   in(41, 18), in(42.4, 27), in(46, 33), in(50, 33), in(66, 25), in(87, 25)},
                                  inside, 3)
                            .depth(10);
    // The stripes fan out from the throat to the mouth: their starts lie between 20.4 and 22.24,
    // their ends between 5 and 28. They also widen on the way, from 2 to 7.
    for (const double to : {5.0, 11.0, 17.0, 23.0, 28.0})
        d.stroke(curve({in(86, 20 + to * 0.08), in(68, 17 + to * 0.24), in(43, to)}), {2, 4, 7}, horn_red)
            .detail()
            .on(bell);
    d.part();
    d.stroke(curve({in(45, 1), in(42, 9), in(41, 18), in(42.4, 27), in(46, 33)}), {9, 10, 10, 10, 9}, brass)
        .depth(4);
    d.stroke(curve({in(45, 1), in(54, 5), in(64, 11), in(76, 15), in(87, 17)}), {9, 8, 8, 7, 7}, brass);
}

void front(Drawing& d, const Moment& m) {
    const Shape& box =
        footing(d, {in(86, 42), in(142, 42), in(142, 54.4), in(86, 54.4)}, cabinet, 2).depth(14);
    d.polygon({in(86, 42), in(142, 42), in(142, 43), in(86, 43)}, lit(cabinet, 0.3)).detail().on(box);
    for (const double x : {91.0, 102.0, 113.0, 124.0, 135.0}) {  // carved with hearts
        d.polygon({in(x - 3.6, 44.4), in(x + 3.6, 44.4), in(x + 3.6, 52.6), in(x - 3.6, 52.6)},
                  shaded(cabinet, 0.2), 6)
            .detail();
        for (const double side : {-1.0, 1.0}) d.circle(in(x + side * 1.1, 47.4), 20, horn_red).detail();
        d.polygon({in(x - 2.2, 48.1), in(x + 2.2, 48.1), in(x, 51)}, horn_red, 2).detail();
    }
    d.part();
    const Shape& record = footing(d, {in(96, 42), in(99, 39), in(135, 39), in(138, 42)}, vinyl, 1).depth(8);
    for (const double y : {39.7, 40.4, 41.1, 41.8})
        d.line_to(in(96, y), in(138, y), 1.6, lit(vinyl, 0.25)).detail().on(record);
    // Seen from the side, turning shows as a honey mark that slides over the label. While progress
    // goes from 0 to 1 it moves from 104 to 114, and its right edge ends at 116, where the label
    // ends too.
    const double label = 104 + 10 * m.progress;  // it turns
    d.polygon({in(102, 39), in(116, 39), in(116, 42), in(102, 42)}, horn_red).detail().on(record);
    d.polygon({in(label, 39), in(label + 2, 39), in(label + 2, 42), in(label, 42)}, honey)
        .detail()
        .on(record);
    d.part();
    footing(d, {in(108, 39), in(108, 36.4), in(109, 35.8), in(110, 36.4), in(110, 39)}, brass, 3).depth(5);
    d.part();
    // The tip stops at 38.9, a tenth above the record's top at 39, so the needle seems to touch
    // without cutting into it.
    footing(
        d,
        {in(118, 25), in(121, 25), in(121, 37.9), in(120, 38), in(119.5, 38.9), in(119, 38), in(118, 37.9)},
        brass, 3)
        .depth(7);  // the needle
    d.circle(in(119.5, 29), 17, horn_red).depth(4);
    d.part();
    const Shape& lip = footing(d,
                               {in(88, 24), in(66, 24), in(50, 32), in(46, 32), in(46, 34), in(51, 34),
                                in(67, 26), in(88, 26)},
                               brass, 1)
                           .depth(5);
    d.line_to(in(51, 33.2), in(66, 25.2), 2, shaded(brass)).detail().on(lip);
    footing(d, {in(86, 16), in(88, 16), in(88, 26), in(86, 26)}, brass, 2).depth(5);
    d.part();
    // Somebody has tried to stop it with a sock.
    const Shape& sock = footing(d,
                                {in(69, 0), in(72, 0), in(72, 18), in(72.2, 21), in(71.6, 23), in(66, 23),
                                 in(65, 21.6), in(66, 20), in(69, 18.4)},
                                cream, 8)
                            .depth(7);
    // Six stripes from 1 to 16, as high as the gaps between them; the last ends at 17.5, before
    // the foot begins. They are wider than the sock, 68 to 73 against 69 to 72, and on(sock) ties
    // them to it.
    for (double y = 1; y < 19; y += 3)
        d.polygon({in(68, y), in(73, y), in(73, y + 1.5), in(68, y + 1.5)}, horn_red).detail().on(sock);
    d.part();
    d.stroke({in(93, 42), in(93, 22), in(88, 22)}, {16, 16, 16}, brass).depth(9);  // up into the horn
    for (const double y : {27.0, 32.0, 37.0}) d.line_to(in(92, y), in(94, y), 3, shaded(brass)).detail();
    d.part();
    footing(d, {in(142, 54.3), in(142, 50.4), in(144, 51), in(148, 53), in(149, 54.3)}, horn_red, 6).depth(6);
    d.circle(in(143.6, 51.4), 15, cream).depth(4);  // whose slipper it is, nobody knows
}

void notes(Drawing& d, const Moment& m) {
    for (int note = 0; note < 4; ++note) {
        // The four notes share one path, a quarter of it apart, and fmod sends a note that has
        // finished back to the start. With progress 0, note 2 has way = 0.5 and stands 10 pixels
        // left of the middle. They drift from right to left and rise from 0.72 to 0.22 of the
        // height, swaying 10 pixels on the sine. The loop's bound must match the four colours
        // below.
        const double way = std::fmod(m.progress + note * 0.25, 1.0), x = m.width * (1 - way) - 10,
                     y = m.height * (0.72 - 0.5 * way) + 10 * std::sin(way * 12);
        const Color paint = std::array{honey, mint, rose, sky}[std::size_t(note)];
        d.line_to({x + 8, y}, {x + 8, y - 34}, 2.4, paint);
        d.line_to({x + 8, y - 34}, {x + 20, y - 26}, 3.4, paint);
        d.ellipse({x, y}, 10, 7.5, paint, -20);
        d.part();
    }
}

// The neighbour would like to sleep.
void badger(Drawing& d, const Moment& m) {
    constexpr half::InRoom bed{21, 44};
    // The snout shakes sideways and the pillow up and down, both by this one value. The points
    // where the head meets the bed leave it out, so he shakes his head without sliding about.
    const double shake = 0.12 * m.wave(2);
    footing(d, {bed(40.6, 46), bed(42, 46), bed(42, 54.2), bed(40.6, 54.2)}, cabinet, 4).depth(5);
    d.part();
    d.blob({bed(34.6, 51), bed(34.4 + shake, 48.4), bed(37.4 + shake, 46.4), bed(40.4, 48), bed(40.6, 51)},
           cream)
        .depth(6);
    for (const double y : {48.0, 49.8})
        d.stroke(curve({bed(34.8 + shake, y + 0.6), bed(37.4 + shake, y - 0.4), bed(40.2, y + 0.2)}),
                 {5, 6, 5}, slate)
            .detail();
    d.stroke({bed(36.2 + shake, 48.6), bed(37.2 + shake, 49), bed(36.2 + shake, 49.4)}, {2, 2, 2}, ink)
        .detail();
    d.circle(bed(34.4 + shake, 49.6), 7, ink).flat();
    d.part();
    d.blob({bed(36.4, 47.6 + shake), bed(36.8, 45.4 + shake), bed(41, 45 + shake), bed(41.4, 47.4 + shake)},
           sky)
        .depth(6);  // a pillow over his ears
    d.circle(bed(38.4, 46.8 + shake), 12, slate).depth(4);
    d.part();
    const Shape& quilt =
        footing(d, {bed(22, 51), bed(42, 51), bed(42, 53.4), bed(22, 53.4)}, horn_red, 3).depth(8);
    // Ten patches of 2 cover the quilt from 22 to 42 exactly. patch % 4 repeats the four colours,
    // so patches 0, 4 and 8 are honey.
    for (int patch = 0; patch < 10; ++patch)
        d.polygon({bed(22 + patch * 2, 51), bed(24 + patch * 2, 51), bed(24 + patch * 2, 53.4),
                   bed(22 + patch * 2, 53.4)},
                  std::array{honey, mint, horn_red, sky}[std::size_t(patch % 4)])
            .detail()
            .on(quilt);
    d.part();
    footing(d, {bed(21.6, 49.8), bed(22.8, 49.8), bed(22.8, 54.2), bed(21.6, 54.2)}, cabinet, 4).depth(4);
}

const Table<Motif> pictures{{"gnomewood_gramophoneback", back},
                            {"gnomewood_gramophonefront", front},
                            {"gnomewood_gramophonenotes", notes},
                            {"gnomewood_badgerbed", badger}};

}  // namespace

}  // namespace art

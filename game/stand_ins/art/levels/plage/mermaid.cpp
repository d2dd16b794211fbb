/*
 * Paints a mermaid, her long hair and a comb as three pictures. The hair runs level, drops, runs
 * level again and ends in a curl; its pieces overlap so that no join shows. The ripple in the
 * level stretches follows the beat, while the fall and her singing mouth follow the wave.
 */
#include "game/stand_ins/art/faces.h"
#include "game/stand_ins/art/ground.h"

// A mermaid washes her hair in the river, and a barrel goes down it: past her comb, and over both falls.
namespace art {

namespace {

using half::InRoom;

constexpr Color hair = rgb(236, 104, 84), face = rgb(150, 214, 190);

// Its upper edge, from left to right; every strand below follows it.
void strands(Drawing& d, const InRoom& in, const std::vector<Point>& top, double deep, const Moment& m) {
    // The x values must rise from point to point: they set the step below, and a stretch that ran
    // left would make it negative, so that the loop never ended.
    std::vector<Point> outline = top;
    for (std::size_t i = top.size(); i-- > 0;) outline.push_back(top[i] + Point{0, deep});
    const Shape& lock = d.polygon(in(outline), hair, 5).depth(9);
    // With a depth of 3.4 the strands lie at 0.7, 1.5, 2.3 and 3.1, two light ones above two dark.
    // The ripple of 0.18 keeps even the lowest inside the lock.
    for (double down = 0.7; down < deep; down += 0.8) {
        std::vector<Point> strand;
        for (std::size_t i = 1; i < top.size(); ++i)
            for (double way = 0; way < 1; way += 0.6 / (top[i].x - top[i - 1].x)) {
                const Point place = blend(top[i - 1], top[i], way);
                // Taking the beat away sends the ripple to the right, and a whole beat brings it
                // back to where it began.
                strand.push_back(in(
                    place.x, place.y + down + 0.18 * std::sin(place.x * 0.9 + down * 3 - m.beat * 2 * pi)));
            }
        d.stroke(strand, {2.2}, down > deep / 2 ? shaded(hair, 0.22) : lit(hair, 0.2)).detail().on(lock);
    }
}

void washes(Drawing& d, const Moment& m) {
    constexpr InRoom in{32, 14};
    // What hangs down the second fall curls up at its end.
    d.part();
    // Laid first, so that the lower stretch, which ends at 175.6, covers its thick start at 174.
    d.stroke(curve({in(174, 29.6), in(176.4, 34), in(175.4, 40), in(177, 45), in(180.4, 46.4), in(181, 43.6),
                    in(179, 43.4)}),
             {26, 25, 24, 23, 22, 21, 20, 19, 18, 17, 16, 15, 14, 14, 13, 13,
              12, 12, 11, 11, 10, 10, 9,  9,  8,  8,  7,  7,  6,  6,  5},
             hair)
        .depth(7);
    d.part();
    strands(d, in, {{34, 17}, {114.6, 17}}, 3.4, m);
    d.part();
    const Shape& fall =
        d.polygon(in({{111, 17}, {115.4, 17}, {118.4, 22}, {118.4, 32}, {113, 32}, {111, 21}}), hair, 10)
            .depth(8);
    for (double x = 0; x < 5; x += 1)
        d.stroke(
             curve({in(111.6 + x * 0.7, 17), in(112.4 + x * 1.2, 22 + 0.3 * m.wave()), in(113.6 + x, 32)}),
             {2.2}, x > 2 ? shaded(hair, 0.22) : lit(hair, 0.2))
            .detail()
            .on(fall);
    // Comes last and starts at 115, behind the fall's right edge at 118.4, so it covers the foot
    // of the fall.
    strands(d, in, {{115, 29}, {175.6, 29}}, 3.4, m);
}

// She leans in from behind, and sings.
void singer(Drawing& d, const Moment& m) {
    constexpr InRoom in{34, 4};
    d.part();
    // The hair behind her comes before the face and the fringe after it, which frames the face
    // from both sides.
    d.polygon(in({{37, 18}, {36.4, 9}, {39, 5.6}, {45, 4.8}, {50, 7}, {52, 12}, {57, 16}, {60, 18}}), hair,
              24)
        .depth(12);
    for (double x = 0; x < 4; x += 1)
        d.stroke(curve({in(50 - x, 8 + x * 0.6), in(51.4 - x * 0.6, 13 + x * 0.6), in(57 - x * 2.2, 17.6)}),
                 {2.4}, shaded(hair, 0.2))
            .detail();
    d.part();
    const Shape& head =
        d.blob(in({{38, 9.6}, {41, 7.6}, {46, 7.6}, {49, 10}, {48.4, 14}, {44, 16.6}, {39.4, 14.4}}), face)
            .depth(10);
    for (const double side : {-1.0, 1.0}) {
        // Cheeks, eyes and lashes are mirrored about x 43.6, which is also the middle of the
        // mouth.
        d.circle(in(43.6 + side * 3.4, 13), 12, rose).detail().on(head);
        paint_bend(d, in(43.6 + side * 2.4, 10.8), 17, 8, 3.4);
        for (const double lash : {-11.0, 0.0, 11.0})
            d.line_to(in(43.6 + side * 2.4, 11) + Point{lash, 7},
                      in(43.6 + side * 2.4, 11) + Point{lash * 1.4, 14}, 1.8, ink)
                .detail();
    }
    // The mouth opens with the wave: its second radius is 13 at 1 and 5 at -1.
    d.ellipse(in(43.6, 14), 12, 9 + 4 * m.wave(), brick).flat();
    d.part();
    d.polygon(in({{37, 12}, {37.4, 8}, {40, 6}, {46, 5.6}, {50, 9.4}, {45, 8}, {41, 8.6}}), hair, 10)
        .depth(5);
    d.part();  // a starfish behind her ear
    for (int arm = 0; arm < 5; ++arm)
        d.line_to(in(48.6, 8), in(48.6, 8) + towards(arm * 72 + 180) * 18, 6, honey).depth(2);
}

// They stick in her hair, and in the way.
void comb(Drawing& d, const Moment& m) {
    // Teeth are 6 wide with gaps of 5, and the limit keeps the last inside the picture: a width of
    // 60 gives five, the last ending at 57. They start at 20, under the back that is laid over
    // them down to 26.
    for (double x = 7; x < m.width - 6; x += 11) d.box(x, 20, x + 6, m.height + 8, cream, 2).flat();
    d.part();
    d.box(2, 2, m.width - 2, 26, orchid, 9).depth(5);
    d.circle({m.width / 2, 14}, 7, lemon).flat();
}

const Table<Motif> pictures{
    {"spr_plagemermaid", singer}, {"spr_plagemermaidhair", washes}, {"spr_plagecomb", comb}};

}  // namespace

}  // namespace art
